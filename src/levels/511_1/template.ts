/*
 * Builds the scene of an eating show and hands it to its controller: a streamer at her desk, six
 * dishes, seven things to drag, and the comments, viewers and counters of the stream. Nodes are
 * made as constants, then given to the template in `nodes` for their place in the picture and in
 * `props` for the controller to work with. Much of what comes later in play waits hidden. Dishes
 * and bites are both built from one table, so index k means the same meal in either.
 */
import { icon } from '../../art/icon';
import { dizzyMark, stinkMark } from '../../art/marks';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { field, push } from '../../art/panels';
import type { Mood } from '../../art/people';
import { bubble } from '../../art/shapes';
import { eatingArm } from '../../art/things/kitchen';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node, type Picture } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, openMouth, shelf } from '../toolkit/scene';
import * as art from './art';
import { lines, tbarr } from './lines';
import { lv511_1_levelCtrl } from './lv511_1_levelCtrl';

const hidden = { active: false } as const;

// --- she ---------------------------------------------------------------------------------------------------------------------

const SHE = at(0, 70, { scale: 1.1 });
const { streamer } = art;
const face = (name: string, mood: Mood) => picture(name, streamer.head(mood));
/**
 * The cheeks `bq` start hidden, and the chewing clip itself shows and hides them. Its times are
 * fractions of the length: `active` holds 1 until 0.95 of 0.45 s, about 0.43 s, and ends at 0, so
 * no cheeks are left over.
 */
const mn = node(
  'mn',
  SHE,
  picture('body', streamer.body()),
  choice('face', {}, 0, face('happy', 'happy'), face('hungry', 'bored'), face('disgusted', 'sick')),
  openMouth(streamer),
  node('rect', { width: 200, height: 330 }),
  picture(
    'bq',
    art.cheekful(),
    hidden,
    component(Clips, {
      clips: [
        {
          name: 'lv511_1_chews',
          length: 0.45,
          tracks: [
            { key: 'active', values: [1, 1, 0], times: [0, 0.95, 1] },
            { key: 'scaleX', values: [1, 1.06, 1, 1.06, 1] },
          ],
        },
      ],
    }),
  ),
);
/**
 * Stands at the same SHE as `mn`, so changing one for the other does not shift her. The hop moves
 * the inner picture, not this node.
 */
const kxxm = node(
  'kxxm',
  { ...SHE, ...hidden },
  picture('she', streamer.whole('delighted', 'cheering'), {}, openMouth(streamer), forever(0.4, { y: [0, 16, 0] })),
  ...confettiRain(),
);
const peoplesevent = picture(
  'peoplesevent',
  streamer.whole('sick', 'handOnHeart'),
  { ...SHE, ...hidden },
  openMouth(streamer),
  picture('mark', dizzyMark(120), at(0, 176), beating()),
);

// --- six dishes --------------------------------------------------------------------------------------------------------------------

const dishes: readonly (readonly [name: string, soup: string, portion: Picture, topping: Picture | null])[] = [
  ['米饭', '#f4f0e4', icon('cooked-rice', 78), icon('hot-pepper', 34)],
  ['烤肉', '#c9835a', icon('cut-of-meat', 78), icon('garlic', 38)],
  ['泡面', '#f0b84a', icon('spaghetti', 78), icon('ice', 36)],
  ['火锅', '#e0402c', icon('shrimp', 72), icon('herb', 36)],
  ['螺蛳粉', '#d8602c', icon('steaming-bowl', 76), art.durian().sized(38)],
  ['汉堡', '#ffe0a0', icon('hamburger', 60), null],
];
const foods = node(
  'foods',
  at(0, -92),
  dishes.map(([name, soup, portion, topping], k) => {
    // Portions spread evenly about the middle: four at 62 apart stand at -93, -31, 31 and 93, six
    // burgers at 44 apart run from -110 to 110. Odd ones sit 12 lower, which staggers the row.
    // Each topping hides inside its own portion.
    const count = k === 5 ? 6 : 4;
    return node(
      `food${k}`,
      hidden,
      picture('dish', art.dish(soup)),
      node(
        'portions',
        {},
        Array.from({ length: count }, (_, i) =>
          picture(
            `portion${i}`,
            portion,
            at((i - (count - 1) / 2) * (k === 5 ? 44 : 62), i % 2 ? 22 : 34),
            topping ? picture('topping', topping, at(6, 20, hidden)) : null,
          ),
        ),
      ),
      outlined('name', name, 28, at(0, -40)),
    );
  }),
);
/**
 * Draws nothing: it is the area for drops, and it stays put whichever dish is shown. The guide's
 * hand ends on its middle.
 */
const table = node('table', at(0, -80, { width: 380, height: 180 }));
/**
 * One mouthful per dish, all in the same spot. A topping is hidden separately from its bite, so
 * the bite can be shown without it.
 */
const food = node(
  'food',
  at(-100, -92),
  dishes.map(([, , portion, topping], k) =>
    picture(`bite${k}`, portion.sized(56), hidden, topping ? picture('topping', topping.sized(26), at(4, 12, hidden)) : null),
  ),
);
/**
 * The food is a child of the forearm's node and travels with it: (-100, -92) inside a node at (70,
 * 4) is (-30, -88) in `arms` at the start. The anchor puts the arm's turning point near its
 * corner, where the elbow covers the joint.
 */
const shou = node('shou', at(70, 4), food, picture('arm', eatingArm(art.SLEEVE), { anchorX: 0.9, anchorY: 0.88 }), picture('elbow', art.elbow()));
const other = choice('other', at(-98, -20), 0, picture('rests', art.resting()), picture('toasts', art.toasting()));
/**
 * The forearm comes last and lies over the upper arm. Kept out of `mn`, the arms can be drawn in
 * front of the desk and the dishes.
 */
const arms = node('arms', {}, other, picture('upper', art.upperArm(), at(58, 13)), shou);

// --- what goes with them ---------------------------------------------------------------------------------------------------------------

const { items, cards } = shelf(
  [
    [art.chilli(), '辣椒酱'],
    [icon('garlic'), '大蒜'],
    [art.icedTea(), '冰红茶'],
    [art.herbalTea(), '凉茶'],
    [art.durian(), '榴莲'],
    [icon('cup-with-straw'), '可乐'],
    [art.colaBottle(), '大可乐'],
  ],
  -352,
  { size: 64, columns: 7, gap: 6 },
);
const cold = picture(
  'cold',
  icon('cup-with-straw', 104),
  at(4, 104, { ...hidden, angle: 8 }),
  picture('flake', icon('snowflake', 36), at(40, 24), forever(1.6, { angle: [0, 360] })),
);
/**
 * play.ts drops the big bottle on `bucket/rect` and drags `bucket/cold` out, so both names are
 * part of the path.
 */
const bucket = node(
  'bucket',
  at(266, 62),
  cold,
  picture('ice', art.bucket(), {}, component(Alive)),
  text('words', '冰桶', 26, at(0, -34)),
  node('rect', { y: 20, width: 150, height: 170 }),
);

/**
 * Lasts 1.6, the same as the fart sound below; they must change together.
 */
const fumes = node(
  'fumes',
  { ...hidden, y: 60 },
  once(1.6, { x: [0, 6, -6, 6, -6, 6, 0], scale: [0.6, 1.2, 0.9, 1.3] }),
  picture('cloud', stinkMark(130)),
  outlined('words', '噗——', 56, at(10, 70)),
);
const wc = picture('wc', art.toiletDoor(), at(-270, 92), fumes);

// --- the stream ---------------------------------------------------------------------------------------------------------------------------

const fanscountLabel = text('fanscountLabel', '1000', 30, at(24, 0, { color: 0xffffff }));
const rank = text('rank', '小时榜排第43名', 24, at(0, 0, { color: 0xffffff }));
/**
 * Heights are 366, 334, 302 and 270. Opacity rises from 140 at the top to 254 at the bottom, so
 * the upper lines look fainter.
 */
const danmu = tbarr
  .slice(0, 4)
  .map((words, i) => text(`danmu${i}`, words, 24, at(-346, 366 - i * 32, { anchorX: 0, color: 0xffd3ea, opacity: 140 + i * 38 })));
const faces = [
  icon('cat-face', 36),
  icon('frog', 36),
  icon('panda', 36),
  icon('fox', 36),
  icon('hatching-chick', 36),
  icon('robot', 36),
  icon('pig-face', 36),
  icon('alien', 36),
];
/**
 * Eight faces 95 apart take up exactly the strip's 760. The second strip, 760 further right, has
 * its first face at 130, one step after the first strip's last at 35, so the row has no gap.
 * Another face needs a new width and offset.
 */
const fans = (name: string, x: number): NodeDef =>
  node(
    name,
    at(x, -198, { width: 760 }),
    faces.map((shown, i) => picture(`fan${i}`, shown, at(-630 + i * 95, 0))),
  );
const [fansicon1, fansicon2] = [fans('fansicon1', 0), fans('fansicon2', 760)];

/**
 * The fire's -45 cancels the rocket's 45, so the flame stays upright on a leaning rocket.
 */
const rocket = choice(
  'rocket',
  at(150, -300),
  -1,
  picture('rises', icon('rocket', 190), { angle: 45 }),
  picture(
    'leaves',
    icon('rocket', 190),
    { angle: 45 },
    picture('fire', icon('fire', 90), at(-96, -96, { angle: -45 }), forever(0.2, { scale: [1, 1.3, 1] })),
  ),
);
const notice = picture('notice', field(330, 56, '#ffb52e', 26), at(30, 352, hidden), text('words', '家人们送来火箭！', 32, { color: 0x7a2a10 }));
const encore = node(
  'encore',
  hidden,
  picture('title', field(330, 56, '#ffb52e', 26), at(30, 352), text('words', '今日战绩：六盘全光', 30, { color: 0x7a2a10 })),
  picture('hunger', bubble(330, 96), at(30, 260), text('words', '家人们，今晚谁洗碗？', 32, at(0, 12))),
  confettiRain(),
);
const sendrocketBtn = picture(
  'sendrocketBtn',
  push('hint', 150, 62),
  at(272, -60),
  picture('rocket', icon('rocket', 34), at(-52, 4)),
  text('words', '送火箭', 28, at(14, 5, { color: 0xffffff })),
);

/**
 * List order is drawing order: the desk covers her body, the arms cover the dishes, and the
 * banners come last. The shelf is cut at 5, leaving condiments at 0 to 4 and the two colas at 5
 * and 6. Items and cards are cut alike to stay in step, so a new condiment moves all three slices.
 */
export default template('511_lv_1', lv511_1_levelCtrl, {
  lines,
  bubbles: [at(70, 200, { width: 330 })],
  guide: { from: { x: -300, y: -350 }, to: { x: 0, y: -80 }, hint: '她缺什么，就拖到菜上', hintAt: { x: 0, y: -244 } },
  sounds: [
    clip('lv511_1_eat', fx.chew(0.5)),
    clip('lv511_1_fart', fx.fart(1.6)),
    clip('lv511_1_hj', fx.rocket(4)),
    clip('lv511_1_hc', fx.pop()),
    clip('lv511_err', fx.wrong()),
  ],
  nodes: [
    picture('studio', art.studio()),
    wc,
    bucket,
    mn,
    kxxm,
    picture('desk', art.desk(), at(0, art.TABLE - 105)),
    fansicon1,
    fansicon2,
    foods,
    table,
    arms,
    peoplesevent,
    sendrocketBtn,
    picture('fans', field(150, 44, '#1d1624', 22), at(-272, 414), picture('heart', icon('red-heart', 30), at(-48, 0)), fanscountLabel),
    picture('hour', field(210, 40, '#ff3f9a', 20), at(-82, 414), rank),
    danmu,
    cards,
    items,
    rocket,
    notice,
    encore,
  ],
  props: {
    foods,
    table,
    food,
    shou,
    arms,
    other,
    mn,
    kxxm,
    peoplesevent,
    condiments: items.slice(0, 5),
    drinks: items.slice(5),
    drinkCards: cards.slice(5),
    bucket,
    cold,
    wc,
    rocket,
    notice,
    sendrocketBtn,
    encore,
    danmu: danmu.map(labelOf),
    fansicon1,
    fansicon2,
    fanscountLabel: labelOf(fanscountLabel),
    rank: labelOf(rank),
  },
});

export { help } from './help';

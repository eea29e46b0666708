/*
 * Builds the beach scene that the controller plays on: a shelf of presents, a groom put together
 * from exchangeable layers, his true love, seventeen brides on two arcs and the pictures of both
 * endings. Nodes that the controller needs are kept in constants, because they stand both in the
 * tree and in props. Several start hidden and are switched on by name or by child order, so
 * renaming or reordering children here changes what the controller shows.
 */
import { icon } from '../../art/icon';
import { heartMark, musicMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { rays } from '../../art/panels';
import { beating, forever } from '../../art/things/moving';
import { wok } from '../../art/things/sundries';
import { Align, at, component, type NodeDef, node, type Picture, placeOf, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import { footsteps, kiss, suona } from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, shelf } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_14_LevelCtrl } from './lv516_14_LevelCtrl';

const { items, cards } = shelf(
  [
    [icon('ring'), '戒指'],
    [icon('fishing-pole'), '鱼竿'],
    [icon('scroll'), '家规'],
    [art.socks(), '臭袜子'],
    [icon('radio'), '收音机'],
    [art.wallet(), '空钱包'],
    [wok(), '平底锅'],
    [icon('mobile-phone'), '电话'],
  ],
  -422,
  { size: 58, columns: 8, gap: 5 },
);
/**
 * Follows the rows of the shelf, but not the numbers of the offers: itemlist below puts mouth2 in
 * at 2 and the spider at 5, which makes the radio 6 and the phone 9, as the controller expects.
 */
const [ring, rod, rules, socks, radio, wallet, pan, phone] = items as [NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef];
const spider = picture(
  'spider',
  icon('spider', 66),
  at(-290, -98),
  forever(2, { angle: [-10, 10, -10] }),
  node('TouchNode', { width: 90, height: 90 }),
);

const FEET = -346;
/**
 * The standing groom, the dancing one and the groom's speech bubble share this x, so that the swap
 * for the dance happens on the spot.
 */
const GROOM = -104;
const LOVE = 204;
/**
 * Body, face, arms and dancers all use this one place, which keeps the layers in register.
 */
const FIGURE = at(0, art.UP);
/** He is wider than other people. */
const BROAD = { scaleX: 1.12 };

/**
 * Anchored at its left end, so that a change of width or angle leaves that end on his face while
 * the other travels. The second pair of lips is aligned to the right edge and follows any width.
 * For a landed kiss the cheek lies at x 204 - 56 = 148, which is (148 + 104) / 1.12 = 225 inside
 * the broadened groom, so the lips span 225 + 13 = 238 across.
 */
const mouth2 = picture(
  'mouth2',
  art.rubber(),
  at(-13, art.UP + 6, { anchorX: 0 }),
  // His own lips, and those that travel.
  picture('own', art.lips(), at(27, 0)),
  picture('lips', art.lips(), {}, component(Align, { right: -46, mode: 'always' })),
);
const mouth = picture('mouth', art.openLips(), at(14, art.UP + 6, { active: false }));
/**
 * The finger takes hold here, not on mouth2, whose own size changes during the pull.
 */
const mouthrect = node('mouthrect', at(10, art.UP + 6, { width: 130, height: 100 }));
/**
 * Starts with a bare Sprite: showitem() lends it the picture of the thing just dropped. The scale
 * stands after the spread, so it wins over one that handAt might bring.
 */
const held = (name: string, side: 'left' | 'right') => node(name, { ...art.handAt(side), scale: 1.25, active: false }, component(Sprite));
const [shouitem1, shouitem2] = [held('shouitem1', 'left'), held('shouitem2', 'right')];
/**
 * The names under "face" and "arms" are those the controller passes to showOnly(). The arms come
 * after the held things, so that the hands lie over them.
 */
const xn = node(
  'xn',
  at(GROOM, FEET, BROAD),
  picture('body', art.body(), FIGURE),
  choice(
    'face',
    FIGURE,
    0,
    picture('beaming', art.face('calm')),
    picture('kissing', art.face('kissing')),
    picture('puzzled', art.face('suspicious')),
    picture('crying', art.face('crying')),
  ),
  mouth2,
  mouth,
  shouitem1,
  shouitem2,
  choice(
    'arms',
    FIGURE,
    0,
    picture('resting', art.arms('handsOnHips')),
    picture('left', art.arms({ left: 'wave' })),
    picture('right', art.arms({ right: 'wave' })),
  ),
  mouthrect,
  node('rect', at(0, 150, { width: 180, height: 310 })),
);

/**
 * The opacity holds for almost half the cycle and flips between 0.49 and 0.5, so the two steps
 * swap without a visible fade. Each is seen for a quarter of a second.
 */
const step = (name: string, shown: Picture, opacity: readonly number[]) =>
  picture(name, shown, FIGURE, forever(0.5, { opacity }, { times: [0, 0.49, 0.5, 1] }));
/**
 * Takes the place of xn for the two seconds of dance(), which is four cycles of the steps.
 */
const role = node(
  'role',
  at(GROOM, FEET, { ...BROAD, active: false }),
  step('left', art.dancer(1), [255, 255, 0, 0]),
  step('right', art.dancer(2), [0, 0, 255, 255]),
  picture('music', musicMark(80), at(110, 250), forever(0.5, { y: [0, 20, 0] })),
);
// His mother comes between the groom and his bride.
const mm = picture('mm', art.mother(), at(58, -175, { active: false }));

/**
 * The goal for the pulled lips. The controller measures the cheek from the middle of this area, so
 * moving it moves the spot where a kiss lands too.
 */
const xnrect = node('xnrect', at(0, 186, { width: 110, height: 100 }));
const zhenai = node(
  'zhenai',
  at(LOVE, FEET),
  picture('body', art.listening(), at(0, art.NEAR), forever(1.2, { angle: [-2, 2, -2] })),
  picture('music', musicMark(50, '#2fb5ad'), at(92, 250), forever(1.2, { y: [0, 14, 0] })),
  xnrect,
  picture('here', heartMark(46), at(-30, 152, { active: false }), beating()),
  node('rect', at(0, 140, { width: 140, height: 290 })),
);

const happy = art.brides('happy', 'waving');
const upset = art.brides('sick', 'gasping');
/** Two arcs on the sand around the couple, from which they leave in no order. */
const brides = node(
  'brides',
  {},
  Array.from({ length: 17 }, (_, i) => {
    // As 7 and 17 have no common factor, each place is taken exactly once: bride0 gets 4, bride1
    // gets 11, bride2 gets 1. Seventeen is also the sum of "runs" over the controller's offers, so
    // the last offer leaves no bride standing; change both together.
    const place = (i * 7 + 4) % 17;
    const outer = place < 10;
    // Ten places on the outer arc and seven on the inner one, divided by one less so that both
    // ends are filled. Place 4 gives 4/9, an angle of 80 degrees, and so x 34 and y 188.
    const part = outer ? place / 9 : (place - 10) / 6;
    const y = 56 + (outer ? 134 : 62) * Math.sin(Math.PI * part);
    // Whoever stands lower gets the higher z and covers those behind. The upset picture has to be
    // child 1, which the controller shows when she leaves.
    return node(
      `bride${i}`,
      at((outer ? 304 : 196) * (1 - 2 * part), y, { z: -Math.round(y) }),
      picture('happy', happy[place % 4] as Picture, at(0, 76)),
      picture('upset', upset[place % 4] as Picture, at(0, 76, { active: false })),
    );
  }),
);
/**
 * Its lower edge is at y 45, while the groom's rect ends at -41 and the true love's at -61, so a
 * drop cannot lie in this area and in one of theirs.
 */
const bridesRect = node('bridesRect', at(0, 240, { width: 720, height: 390 }));

const end = node(
  'end',
  at(0, FEET, { active: false }),
  picture('rays', rays(900, '#fff3c4'), at(0, 230)),
  picture('groom', art.speechless(), at(-120, art.UP, BROAD)),
  picture('love', art.hearing(), at(140, art.NEAR)),
  picture('heart', heartMark(90), at(14, 258), forever(0.8, { scale: [1, 1.2, 1] })),
);
/**
 * Waits below the scene; onLost() lifts it by 650, from -1310 to -660. It is the last of the
 * nodes, so the water covers everything else.
 */
const tide = picture('tide', art.wave(), at(0, -1310, { active: false }), text('words', '涨潮啦，散了吧！', 52, at(0, 330, { color: 0xffffff })));

export default template('516_lv_14', lv516_14_LevelCtrl, {
  lines,
  bubbles: [at(GROOM, -44, { width: 460 }), at(140, -44, { width: 460 }), at(0, 300, { width: 420 })],
  speakers: ['man', 'woman', 'woman'],
  mouths: [mouth],
  guide: { from: placeOf(ring), to: { x: 0, y: 170 }, hint: '帮新郎表表心意', hintAt: { x: 190, y: 10 } },
  sounds: [clip('lv516_14_dance', suona(2)), clip('lv516_14_kiss', kiss()), clip('lv516_14_run', footsteps(1))],
  nodes: [
    picture('beach', art.sunsetBeach()),
    brides,
    bridesRect,
    picture(
      'board',
      art.surfboard(),
      at(-290, -190),
      component(Alive),
      text('words', '今日脱单', 32, at(0, -50), { wrapWidth: 34, lineHeight: 1.1 }),
    ),
    spider,
    zhenai,
    mm,
    xn,
    role,
    end,
    cards,
    items,
    tide,
  ],
  props: {
    xn,
    itemlist: [ring, rod, mouth2, rules, socks, spider, radio, wallet, pan, phone],
    shouitem1,
    shouitem2,
    mouth,
    mouth2,
    mouthrect,
    xnrect,
    role,
    mm,
    brides,
    bridesRect,
    zhenai,
    end,
    tide,
  },
});

export { help } from './help';

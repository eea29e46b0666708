/*
 * Builds the scene for the queue level and hands it to template together with its controller. The
 * props on the shelf, the queue, the guard's poses and the carriers are made first as constants;
 * most effects start hidden and are switched on by the controller's stunts. The two sides meet by
 * name and by position: the controller fetches parts such as "seat", "rect" or "wing1" by name,
 * and takes a prop's place on the shelf as the number of its stunt.
 */
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { bubble } from '../../art/shapes';
import { remoteControl } from '../../art/things/household';
import { confettiRain, forever } from '../../art/things/moving';
import { balloons } from '../../art/things/party';
import { dumbbell } from '../../art/things/sundries';
import { at, Clips, component, node } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { queue } from '../toolkit/families/queues/template';
import { template } from '../toolkit/frame';
import { choice, lookOf, openMouth, shelf } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv511_12_levelCtrl } from './lv511_12_levelCtrl';

const SIZE = 0.56;
const hidden = { active: false } as const;

/**
 * The order is a contract with the controller: a card's position picks its stunt, so the canoe at
 * 0 sails and the horse at 8 must match HORSE. Twelve cards in 6 columns make two rows.
 */
const luggage = shelf(
  [
    [art.canoe(), '小船'],
    [icon('ticket'), '门票'],
    [art.walkieTalkie(), '对讲机'],
    [icon('running-shoe'), '跑鞋'],
    [icon('balloon'), '气球'],
    [dumbbell(), '哑铃'],
    [art.smallOstrich(), '鸵鸟'],
    [icon('water-pistol'), '水枪'],
    [icon('horse'), '马'],
    [art.cannon(), '大炮'],
    [art.wings(), '翅膀'],
    [remoteControl(), '遥控器'],
  ],
  -327,
  { size: 56, columns: 6, gap: 1 },
);
const things = node('things', at(-114, 0), luggage.cards, luggage.items);

const players = queue(art.queued(), SIZE);
/**
 * A store of things to put on, hidden until needed. The controller asks for them by these names,
 * and the beefcake carries its own mouth, so none is borrowed for it.
 */
const costumes = node(
  'costumes',
  {},
  picture('radio', art.walkieTalkie(), at(-74, 20, hidden)),
  picture('helmet', art.helmet(), hidden),
  picture('dust', icon('dashing-away', 130), at(110, -130, hidden)),
  picture('beefcake', art.strongman.whole('smug', 'handsOnHips'), { ...hidden, scale: 1.3, y: -40 }, openMouth(art.strongman)),
  picture('mouth', art.speaks(), hidden),
  picture('ostrich', art.ostrich(), at(-10, -30, { ...hidden, scaleX: -1.2, scaleY: 1.2 })),
);

const { guard } = art;
/**
 * The names of the looks are the words the controller passes to look. At SIZE + 0.06, that is
 * 0.62, the guard stands a little larger than the children.
 */
const Sevurity = choice(
  'Sevurity',
  at(-120, -150, { scale: SIZE + 0.06 }),
  0,
  lookOf('watches', guard, ['suspicious', 'crossedArms'], {}, forever(1.2, { scaleY: [1, 1.02, 1] })),
  lookOf('scoffs', guard, ['smug', 'pointingRight']),
  lookOf('ducks', guard, ['shocked', 'hidingFace']),
  lookOf('looksUp', guard, ['shocked', 'gasping'], {}, forever(0.3, { y: [0, 8, 0] })),
  lookOf('hurries', guard, ['angry', 'walking2'], {}, forever(0.4, { angle: [-5, 5, -5] })),
);

const boat = node('boat', hidden, picture('boat', art.canoe(210), at(0, 46)));
const balloon = node('balloon', at(230, -190, hidden), picture('balloons', balloons(), at(10, 150, { scale: 0.7 })), node('seat', {}));
const gun = picture('gun', icon('water-pistol', 110), at(160, -170, hidden));
const shot = picture('shot', art.spray(), at(90, -150, hidden));
const splash = picture('splash', icon('sweat-droplets', 130), at(-120, -70, hidden));

/**
 * The sign of scaleX both mirrors the wing and chooses its swing: 1 turns it to 24 degrees, -1 to
 * -24, so the pair beats symmetrically. The anchor makes it turn about a corner and not about its
 * middle.
 */
const wing = (name: string, x: number, scaleX: number) =>
  picture(name, art.wing(), at(x, 50, { ...hidden, scaleX, anchorX: 1, anchorY: 0 }), forever(0.3, { angle: scaleX > 0 ? [0, 24, 0] : [0, -24, 0] }));
const rider = node(
  'rider',
  at(222, -250, hidden),
  wing('wing1', -10, 1),
  node('seat', at(6, 74)),
  picture('horse', icon('horse', 200)),
  wing('wing2', 20, -1),
  node('rect', { width: 190, height: 200 }),
);

/**
 * Made apart from the gunner because the tracks of the clip below have to point at this very node.
 */
const seat = node('seat', at(-66, 64, { angle: 24 }));
const gunner = node(
  'gunner',
  at(230, -280, hidden),
  component(Clips, {
    clips: [
      {
        name: 'lv511_12_cannon',
        length: 1.5,
        tracks: [
          { key: 'x', node: seat, values: [0, 0, -420], times: [0, 0.33, 1] },
          { key: 'y', node: seat, values: [0, 0, 560, 620], times: [0, 0.33, 0.8, 1] },
          { key: 'angle', node: seat, values: [0, 0, 700], times: [0, 0.33, 1] },
        ],
      },
    ],
  }),
  seat,
  picture('cannon', art.cannon()),
  picture('fire', sparkleMark(64), at(106, 24, hidden), forever(0.3, { scale: [1, 1.2, 1] })),
  picture('smoke', art.snowPuff(), at(-110, 70, hidden)),
  node('rect', at(0, 30, { width: 240, height: 230 })),
);

/**
 * The first five heads run from -330 to -154 in steps of 44, the others from 154 on, so i = 9
 * would land on 330. Periods of 0.8, 1 and 1.2 seconds keep neighbours from bobbing in step.
 */
const crowd = art
  .heads()
  .map((head, i) =>
    picture(`head${i}`, head, at(i < 5 ? -330 + i * 44 : 154 + (i - 5) * 44, -76, hidden), forever(0.8 + (i % 3) * 0.2, { y: [0, 10, 0] })),
  );

const called = (words: string, x: number) => picture('words', bubble(210, 84), at(x, 20), text('text', words, 32, at(0, 10)));
const thanks = node('thanks', hidden, called('谢谢叔叔！', -244), called('明天还来！', 244), confettiRain());

/**
 * Sizes cycle through 26, 34 and 42 and periods through 7, 8.3, 9.6 and 10.9 seconds, so the
 * flakes drift apart. Each ends at opacity 0, which hides the jump back to the top.
 */
const flakes = [-300, -190, -80, 40, 150, 250, 330].map((x, i) =>
  picture(
    `flake${i}`,
    icon('snowflake', 26 + (i % 3) * 8),
    at(x, 480),
    forever(7 + (i % 4) * 1.3, { y: [0, -640], x: [0, 30, -20, 10], angle: [0, 180], opacity: [255, 255, 0] }),
  ),
);

/**
 * The keys in props must equal the controller's field names, and the clip names those it gives to
 * playsound. The list of nodes is also the stacking order: the crowd comes before the fence so
 * that the heads stand behind it.
 */
export default template('511_lv_12', lv511_12_levelCtrl, {
  lines,
  voice: 'lv512_12_',
  bubbles: [{ x: -110, y: -40, width: 330, right: -6 }, at(200, -96, { width: 300 }), at(60, 58), at(220, -84, { width: 330 })],
  speakers: ['man', 'man', 'man', 'child'],
  music: false,
  guide: { from: { x: 94, y: -330 }, to: { x: 230, y: -230 }, hint: '把道具拖给\n排头的孩子', hintAt: { x: 246, y: -452 } },
  sounds: [
    clip('lv512_12_pht', fx.engine(1)),
    clip('lv511_12_jp', fx.whoosh()),
    clip('lv511_12_tn', fx.gallop(1)),
    clip('lv511_12_sq', fx.spray()),
    clip('lv512_12_fly', fx.flutter()),
    clip('lv512_12_dp', fx.spring()),
  ],
  nodes: [
    node('scene', { width: 720, height: 1700 }, component(ShowTapOnRect), picture('park', art.park())),
    text('name', '冰雪乐园', 46, at(0, 198, { color: 0xe8364a })),
    flakes,
    crowd,
    [-236, 236].map((x) => picture('fence', art.fence(), at(x, -124))),
    splash,
    Sevurity,
    costumes,
    players,
    rider,
    gunner,
    boat,
    gun,
    shot,
    things,
    balloon,
    thanks,
  ],
  props: { players, costumes, items: [...luggage.items], Sevurity, boat, balloon, gun, shot, splash, rider, gunner, crowd, thanks },
});

export { help } from './help';

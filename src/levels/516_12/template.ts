/*
 * Builds the scene and hands its nodes to the controller. Things from the shelf are dropped on the
 * groom or on the brides, while his trouser leg and toupee are pulled where they are. What appears
 * later, such as the quilt, the gust and the stone, is already in place but inactive until the
 * controller needs it. Later nodes are painted over earlier ones, so the order of the lists
 * matters. The 17 brides are exactly as many as the ten traits drive away.
 */
import { woman } from '../../art/cast';
import { icon } from '../../art/icon';
import { heartMark, sleepMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { forever, once } from '../../art/things/moving';
import { frame } from '../../art/things/wall';
import { at, component, type NodeDef, node, placeOf, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import { alarm, footsteps, wind } from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, shelf } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_12_LevelCtrl } from './lv516_12_LevelCtrl';

const { items, cards } = shelf(
  [
    [frame(woman.bust('winking'), 110, 110), '前任'],
    [icon('video-game'), '游戏机'],
    [icon('credit-card'), '信用卡'],
    [icon('toothbrush'), '牙刷'],
    [icon('garlic'), '大蒜'],
    [icon('alarm-clock'), '闹钟'],
    [icon('broom'), '扫把'],
    [icon('receipt'), '账单'],
  ],
  -422,
  { size: 58, columns: 8, gap: 5 },
);
/**
 * Must keep the order of the shelf above, since the names are given by position alone.
 */
const [photo, console, card, brush, garlic, clock, broom, bill] = items as [NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef];

const tray = node('tray', {}, cards);

/**
 * Groom, true love and stone stand on this one height, with their own origin at the soles.
 */
const FEET = -346;
const HEAD = at(0, art.UP);

/**
 * Lies over the bare leg at the same point. The controller raises the start of the vertical fill
 * to 1, which uncovers the leg bit by bit.
 */
const trouserLeg = node(
  'trouserLeg',
  at(-art.LEG_AT.x, art.LEG_AT.y),
  component(Sprite, { picture: art.trouserLeg(), fill: 'vertical' }),
  node('TouchNode', { width: 84, height: 130 }),
);
const hair = picture('hair', art.toupee(), at(3, art.UP + 84, { angle: -5 }));
const mouth = picture('mouth', art.mouth(), at(1, art.UP + 8, { active: false }));
/**
 * Has no picture yet: the controller lends it that of the thing he holds up. It sits at the hand
 * of the waving arms, which are shown along with it.
 */
const shouitem = node('shouitem', { ...art.handAt('waving'), scale: 1.25, active: false }, component(Sprite));
const bz = picture('bz', art.quilt(), at(0, 128, { active: false }), picture('snore', sleepMark(80), at(86, 190), forever(1.4, { y: [0, 16, 0] })));
/**
 * From back to front: the bare leg is under the trouser leg, the trunk covers the tops of both
 * legs, and the shine is hidden by the hair until that comes off.
 */
const xn = node(
  'xn',
  at(-96, FEET),
  node('him', at(0, 180, { width: 170, height: 370 })),
  picture('bareLeg', art.bareLeg(), at(-art.LEG_AT.x, art.LEG_AT.y)),
  trouserLeg,
  picture('otherLeg', art.otherLeg(), at(art.LEG_AT.x, art.LEG_AT.y)),
  picture('trunk', art.trunk(), at(0, art.TRUNK)),
  choice(
    'face',
    HEAD,
    0,
    picture('proud', art.face('smug')),
    picture('puzzled', art.face('suspicious')),
    picture('asleep', art.face('sleeping')),
    picture('crying', art.face('crying')),
  ),
  picture('shine', art.shine(), at(-22, art.UP + 84)),
  mouth,
  hair,
  shouitem,
  choice('arms', HEAD, 0, picture('resting', art.arms('handsOnHips')), picture('showing', art.arms('waving'))),
  bz,
  node('rect', at(0, 180, { width: 170, height: 370 })),
);

const happy = art.brides('happy', 'holding', art.bouquet());
const upset = art.brides('shocked', 'gasping');
/** Three rows, as for a group photo, from which they leave in no order. */
const brides = node(
  'brides',
  {},
  Array.from({ length: 17 }, (_, i) => {
    // 7 and 17 have no common factor, so each place is taken once. The first brides get places 4,
    // 11 and 1, which scatters the gaps over the rows.
    const place = (i * 7 + 4) % 17;
    const row = place < 6 ? 0 : place < 11 ? 1 : 2;
    const inRow = place - ([0, 6, 11][row] as number);
    // Centres a row of five on 2 and a row of six on 2.5, so six brides stand from -280 to 280.
    const x = 112 * (inRow - (row === 1 ? 2 : 2.5));
    // The brides are not created row by row, so z is what puts the front rows over the back ones.
    return node(
      `bride${i}`,
      at(x, 260 - row * 70, { z: row }),
      picture('happy', happy[place % 4] as (typeof happy)[0], at(0, 78)),
      picture('upset', upset[place % 4] as (typeof happy)[0], at(0, 78, { active: false })),
    );
  }),
);

/**
 * The wig is a child of the veil and moves and fades with it. Its -32 undoes the veil's extra
 * height, 170 - 32 = 138, so it starts right on the head.
 */
const zhenai = node(
  'zhenai',
  at(176, FEET),
  picture('body', art.loveBody(), at(0, 138)),
  choice('head', at(0, 138), 0, picture('shy', art.loveFace()), picture('bald', art.loveBald())),
  picture('arms', art.loveArms(), at(0, 138)),
  picture('veil', art.veil(), at(0, 170), picture('wig', art.loveWig(), at(0, -32, { active: false }))),
  picture('heart', heartMark(80), at(96, 262, { scale: 0.4 }), forever(0.9, { angle: [-8, 8, -8] })),
  node('rect', at(0, 140, { width: 150, height: 290 })),
);

const stench = picture(
  'stench',
  art.breath(),
  at(-40, 40, { active: false }),
  once(1.6, { scale: [0.2, 1.2, 2.2], y: [-140, 0, 130], opacity: [255, 255, 0] }),
);

const bridesRect = node('bridesRect', at(0, 250, { width: 720, height: 330 }));
const feng = picture('feng', art.gust(), at(0, 60, { active: false }), forever(0.9, { x: [-700, 700] }));
const stone = art.stoned();
/**
 * Anchored at the bottom edge, so that he topples about his feet and not about his middle. STONE
 * minus half the height turns the place of the middle into that of the edge.
 */
const shihua = picture('shihua', stone, at(-96, FEET + art.STONE - stone.height / 2, { anchorY: 0, active: false }));
const hers = text('hers', '待定', 24, at(32, 22));
const tooLate = picture(
  'tooLate',
  field(520, 90, '#e8607f', 18),
  at(0, 200, { active: false, angle: -4 }),
  text('words', '吉时已过，明年再来', 46, { color: 0xffffff }),
);

/**
 * The order of itemlist is a contract with the controller, which finds each trait by its index:
 * the trouser leg must be 2 and the hair 9. It therefore differs from the order on the shelf.
 */
export default template('516_lv_12', lv516_12_LevelCtrl, {
  lines,
  bubbles: [at(-96, -4, { width: 440 }), at(176, -34, { width: 440 })],
  speakers: ['man', 'woman'],
  mouths: [mouth],
  guide: { from: placeOf(photo), to: { x: -96, y: -160 }, hint: '递给新郎，看谁先跑', hintAt: { x: 150, y: 40 } },
  sounds: [clip('lv516_12_feng', wind(2)), clip('lv516_12_clock', alarm()), clip('lv516_12_run', footsteps(1))],
  nodes: [
    picture('garden', art.churchGarden()),
    picture('benches', art.benches(), at(0, 198)),
    brides,
    bridesRect,
    picture(
      'board',
      art.board(),
      at(-280, -236),
      component(Alive),
      text('groom', '新郎', 24, at(-32, 62)),
      text('his', '老王', 24, at(32, 62)),
      text('bride', '新娘', 24, at(-32, 22)),
      hers,
    ),
    zhenai,
    xn,
    shihua,
    stench,
    feng,
    tray,
    items,
    tooLate,
  ],
  props: {
    xn,
    itemlist: [photo, console, trouserLeg, card, brush, garlic, clock, broom, bill, hair],
    tray,
    shouitem,
    mouth,
    stench,
    bz,
    brides,
    bridesRect,
    zhenai,
    feng,
    shihua,
    hers,
    tooLate,
  },
});

export { help } from './help';

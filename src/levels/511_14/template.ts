/*
 * Builds the node tree of a level set in one room, seen first by day and then by night, and hands
 * it to the controller with its lines, sounds and props. Both scenes take most positions from one
 * table or repeat the same coordinates, and much of the night is the day's drawing passed through
 * a dark tint. What appears later is already in the tree, but starts inactive, transparent or at
 * scale 0. The props point at the same definitions that stand in the tree, so a node has to be
 * built once, kept in a constant and used in both places.
 */
import { icon } from '../../art/icon';
import { block, outlined, picture, text } from '../../art/nodes';
import { type Mood, person } from '../../art/people';
import { finger, foundRing } from '../../art/shapes';
import { suitcase } from '../../art/things/boxes';
import { flashlight } from '../../art/things/household';
import { forever, once } from '../../art/things/moving';
import { schoolbag } from '../../art/things/school';
import { clockFace } from '../../art/things/wall';
import { nightly, tinted } from '../../art/treatments';
import { at, component, Mask, type NodeDef, node, type Picture, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import { click, ghost, paper, rip, suspense, sweep } from '../../sound/effects';
import { spooky } from '../../sound/music/tunes';
import { foundWord } from '../../sound/shared';
import { iconBar } from '../toolkit/finding';
import { template } from '../toolkit/frame';
import { openMouth } from '../toolkit/scene';
import {
  bars,
  beam,
  boxes,
  clockHand,
  clockRim,
  cloth,
  cot,
  doll,
  eyes,
  fading,
  flat,
  folded,
  glass,
  goo,
  grime,
  handprints,
  keys,
  lampOff,
  lampOn,
  landlordsShade,
  lease,
  memorial,
  newsprint,
  owner,
  photograph,
  strip,
  stroller,
  swirl,
  switchPlate,
} from './art';
import { lines } from './lines';
import { lv511_14_LevelCtrl } from './lv511_14_LevelCtrl';

/** In ink blue. */
const dark = (shown: Picture): Picture => tinted(nightly(shown), '#0c1c66', 0.32);

/**
 * Bodies, arms, mouths and the tables of faces below are all drawn from this one person, so a
 * change of hair or clothes reaches both scenes together.
 */
const student = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'ponytail',
  hairColour: '#5c3526',
  clothes: 'hoodie',
  colour: '#ff8f5a',
  second: '#4a5a86',
});

/** Where each thing is in both scenes. */
const places = {
  lamp: at(72, 392),
  clock: at(-78, 322),
  painting: at(12, 206),
  mirror: at(110, 92, { scale: 0.74 }),
  doll: at(300, 268),
  wardrobe: at(268, 60),
  window: at(-236, 240),
  eyes: at(-190, -102),
  prints: at(-120, 72),
};

/** Something to find: its mark, which is drawn around it, and where it is touched. */
const find = (n: number, { x = 0, y = 0 }, width: number, height: number, active = true): NodeDef =>
  node(
    `${n}`,
    at(x, y, { width: width + 30, height: height + 30, active }),
    component(Sprite, { picture: foundRing(), fill: 'radial', fillRange: 0 }),
    node('spot', { width, height }),
  );

/** The two of them by light or in the dark. */
function actors(isDark: boolean) {
  // One layout serves both scenes: by day the picture comes back as it is, by night it is darkened
  // first.
  const seen = (shown: Picture) => (isDark ? dark(shown) : shown);
  // The face sprites are made before the nodes that hold them, because they are also returned for
  // the props, where the controller gets these very components. The order matters: 0 is the
  // tenant, 1 the landlord.
  const faces = [component(Sprite, { picture: seen(student.head('suspicious')) }), component(Sprite, { picture: seen(owner.head('smug')) })] as const;
  // Trunk, face, mouth and arms share the point (0, 190), so that they join up as one figure. The
  // arms come last to lie over the rest. The mouth starts inactive.
  const tenant = node(
    'rolo1',
    at(-52, -352, { scale: 0.7 }),
    node(
      'body',
      {},
      picture('trunk', seen(student.body(isDark ? 'handOnHeart' : 'thinking')), at(0, 190)),
      node('face', at(0, 190), faces[0]),
      picture('mouth', seen(student.mouth()), at(0, 190, { active: false })),
      picture('arms', seen(student.arms(isDark ? 'handOnHeart' : 'thinking')), at(0, 190)),
    ),
  );
  // Chosen once for trunk and arms, which would not fit together in different poses.
  const pose = isDark ? 'holding' : 'handsOnHips';
  // Everything that bobs sits inside "floating", so that the landlord's face, arms and whatever he
  // holds move as one. He rises 5 by day and 12 by night, and the track ends on the 0 it began
  // with, so the loop has no jump. By night he has a beam with the torch hung inside it, by day a
  // bunch of swinging keys.
  const landlord = node(
    'rolo2',
    at(196, -346, { scale: 0.74, width: 170, height: 330, anchorY: 0 }),
    node(
      'body',
      {},
      node(
        'floating',
        {},
        forever(2.6, { y: [0, isDark ? 12 : 5, 0] }),
        picture('trunk', seen(fading(owner.body(pose))), at(0, 190)),
        node('face', at(0, 190), faces[1]),
        openMouth(owner, at(0, 190)),
        picture('arms', seen(owner.arms(pose)), at(0, 190)),
        isDark
          ? picture('beam', beam(), at(0, 186), picture('torch', flashlight(86), at(0, -88, { angle: 135 })))
          : picture('keys', keys(), at(-64, 74), forever(1.4, { angle: [-8, 8, -8] })),
      ),
    ),
  );
  return { faces, tenant, landlord };
}
/**
 * Called once for each scene, since day and night need figures of their own.
 */
const [byDay, byNight] = [actors(false), actors(true)];

/**
 * The name is the path of the label and the digit its text. The dial is mirrored by position
 * alone: the 3 stands at x -32 and the 9 at 32, while 12 and 6 keep their usual places. The minute
 * hand takes 3 seconds for a turn and the hour hand 18, six turns to one.
 */
const numeral = (name: string, digit: string, x: number, y: number) => text(name, digit, 17, at(x, y));
/** Its figures run the wrong way, and so do its hands. */
const clock = node(
  'clock',
  places.clock,
  picture('rim', clockRim()),
  [numeral('12', '12', 0, 31), numeral('3', '3', -32, 1), numeral('6', '6', 0, -30), numeral('9', '9', 32, 1)],
  picture('minute', clockHand(32, 5), { anchorY: 0 }, forever(3, { angle: [0, 360] })),
  picture('hour', clockHand(20, 7), { anchorY: 0 }, forever(18, { angle: [0, 360] })),
);

/**
 * The node is as large as its paper, 620 by 470, so a tap anywhere on the page counts. It starts
 * inactive and is the last child of the day, which puts it above the room and the people when it
 * opens.
 */
const findpage = node(
  'findpage',
  at(0, 40, { active: false, width: 620, height: 470 }),
  picture('paper', newsprint(620, 470)),
  text('name', '城南晚报', 30, at(0, 204)),
  text('headline', '404室又吓跑一位租客', 46, at(0, 148)),
  picture('photograph', photograph(), at(-170, -16)),
  text('story', '三年来，这间房换了九十九位租客，最久的住了一晚。房东表示：第一百位有大奖。', 31, at(140, -10), {
    wrapWidth: 290,
    align: 'left',
    lineHeight: 1.4,
  }),
  text('advert', '招租：月租三百，家具齐全，热闹', 28, at(0, -186)),
);

/** Not worth a second look before it is dark. */
const innocent = [
  node('view', at(-236, 236, { width: 190, height: 200 })),
  node('wardrobe', at(268, 60, { width: 170, height: 290 })),
  picture('landscape', icon('framed-picture', 130), places.painting, forever(7, { angle: [3, 3, -2, -2, 3] }), component(Alive)),
  picture('mirror', glass(false), places.mirror, component(Alive)),
  picture('doll', doll(true), at(300, 274, { scale: 0.34 }), component(Alive)),
];

/**
 * A function and not a constant, because each scene gets a node of its own at the same spot.
 */
const tally = () => node('tally', at(-8, 130, { width: 170, height: 90 }));

/**
 * Children run from back to front: the walls first, the finds and the newspaper page last. The lit
 * lamp lies exactly over the unlit one with opacity 0, so raising its opacity is enough to switch
 * it on. The folded news waits at scale 0 at (-216, -296), and the fifth find, at the same point,
 * is inactive, so neither shows at the start. The names of the finds, 1 to 5, are part of the
 * paths by which they are tapped.
 */
const day = node(
  'day',
  {},
  picture('flat', flat()),
  tally(),
  clock,
  picture('handprints', handprints(), places.prints),
  innocent,
  picture('telephone', icon('telephone', 62), at(108, 16)),
  picture('kaiguan', switchPlate(), at(186, 262)),
  picture('lampOff', lampOff(), places.lamp),
  picture('light', lampOn(), at(72, 392, { opacity: 0 })),
  picture('cot', cot(), at(-186, -26)),
  picture('eyes', eyes().sized(76), places.eyes, forever(3.2, { scaleY: [1, 1, 1, 0.05, 1, 1, 0.05, 1] })),
  byDay.tenant,
  byDay.landlord,
  picture('boxes', boxes(), at(212, -288, { scale: 0.8 }), component(Alive)),
  picture('suitcase', suitcase(false, '#ff7a6b'), at(-146, -298, { scale: 0.52 }), component(Alive)),
  picture('news', folded(), at(-216, -296, { scale: 0, angle: -10 })),
  node(
    'box',
    at(-280, -264, { width: 140, height: 190 }),
    picture('corner', folded(), at(18, 28, { scale: 0.8, angle: 24 })),
    picture('bag', schoolbag('#4f8fd0'), at(-10, -28, { scale: 0.84 })),
  ),
  node(
    'findItems',
    {},
    find(1, { x: 72, y: 362 }, 130, 100),
    find(2, places.clock, 100, 100),
    find(3, places.eyes, 110, 60),
    find(4, places.prints, 130, 110),
    find(5, { x: -216, y: -296 }, 96, 80, false),
  ),
  picture('gudie', finger(90), at(226, 214, { active: false })),
  findpage,
);

/**
 * Takes the grime from 255 to 0 within 1.5 seconds. The doubled 255 holds it whole for a moment
 * before it thins. The sweeping sound below is made with the same 1.5, so change them together.
 */
const cleaning = once(1.5, { opacity: [255, 255, 190, 130, 60, 0] }, { name: 'clean' });
/**
 * Has the same place and scale as the painting and comes after it in the night, so it covers the
 * portrait until it has faded.
 */
const mask = picture('mask', grime(), at(12, 206, { scale: 0.78 }), cleaning);
const painting = picture('painting', memorial(), at(12, 206, { scale: 0.78 }));

/**
 * Three strips named strip0 to strip2, 68 apart: y is 70, 2 and -66. A win takes two taps and one
 * drag on this node, one action for each strip, so their number is tied to the play.
 */
const seal = node(
  'ft',
  at(268, 66, { width: 200, height: 250 }),
  [-24, 18, -8].map((angle, i) =>
    picture(`strip${i}`, strip(), at(0, 70 - i * 68, { angle, scale: 0.86 }), text('words', '不要打开', 30, { color: 0xb3202c })),
  ),
);

/**
 * Starts small, transparent and inactive. It stands before the two people in the night's list, and
 * so behind them on the screen.
 */
const shadow = picture('shadow', landlordsShade(), at(60, 40, { scale: 0.3, opacity: 0, active: false }));

/**
 * Furniture keeps its daytime coordinates, so the room seems not to move when the light goes. The
 * mask on "outside" cuts the swaying stroller off at the window, 146 by 158, and the bars come
 * after it to lie in front. Finds 1 and 2 start inactive, since the painting is still under its
 * grime and the wardrobe under its strips; 3 to 5 can be found at once. The rag is last, so that
 * it passes over everything while it is dragged.
 */
const night = node(
  'night',
  {},
  picture('flat', dark(flat())),
  tally(),
  node(
    'outside',
    at(-236, 238, { width: 146, height: 158 }),
    component(Mask),
    block('moonlight', 0x8296d6, 146, 158),
    picture('stroller', stroller().sized(124), at(0, -9), forever(5, { x: [-20, 20, -20], y: [0, 6, 0, 6, 0] })),
    picture('bars', dark(bars())),
  ),
  picture('lamp', dark(lampOff()), places.lamp),
  picture('rim', dark(clockRim()), places.clock),
  painting,
  mask,
  picture('handprints', dark(handprints()), places.prints),
  picture('mirror', glass(true), places.mirror),
  picture('doll', nightly(doll(false)), at(300, 274, { scale: 0.34 })),
  picture('telephone', dark(icon('telephone', 62)), at(108, 16)),
  picture('switch', dark(switchPlate()), at(186, 262), component(Alive)),
  picture('goo', goo(), at(268, 66, { scale: 0.9 })),
  seal,
  picture('cot', dark(cot()), at(-186, -26)),
  picture('suitcase', dark(suitcase(false, '#ff7a6b')), at(-146, -298, { scale: 0.52 }), component(Alive)),
  node(
    'findItems',
    {},
    find(1, { x: 12, y: 206 }, 116, 130, false),
    find(2, { x: 268, y: 66 }, 150, 170, false),
    find(3, places.window, 130, 150),
    find(4, places.doll, 96, 110),
    find(5, places.mirror, 96, 120),
  ),
  shadow,
  byNight.tenant,
  byNight.landlord,
  picture('rag', cloth(), at(-286, -296), outlined('caption', '抹布', 28, at(0, -56))),
);

/**
 * The first bar belongs to the day and the second to the night. Their icons follow the numbers of
 * the finds: lamp, clock, eyes, prints and newspaper are 1 to 5 by day; portrait, goo, stroller,
 * doll and mirror are 1 to 5 by night. Reorder one list only together with the other.
 */
const icons_bar = node(
  'icons_bar',
  at(0, -414),
  iconBar(
    'icons_0',
    {},
    [
      [lampOff(), '闪灯'],
      [clockFace(4, 50, '#8a7445'), '倒钟'],
      [eyes(), '床下的眼'],
      [handprints(), '手印'],
      [folded(), '旧报纸'],
    ],
    94,
  ),
  iconBar(
    'icons_1',
    {},
    [
      [memorial(), '黑框照'],
      [goo(), '黏液'],
      [stroller(), '人影'],
      [doll(false), '没脸娃娃'],
      [glass(true), '鬼影'],
    ],
    94,
  ),
);

const changescene = picture('changescene', swirl(), { active: false });
const contract = picture(
  'contract',
  lease(),
  at(0, 54, { active: false }),
  text('title', '租房合同', 62, at(-4, 292)),
  text('terms', '月租：三百元\n租期：永远', 44, at(-4, 156), { lineHeight: 1.5 }),
  text('signed', '乙方按手印：', 32, at(-110, -262)),
);

/**
 * Gathered from the lines themselves, with duplicates dropped by the Set, so a mood used in a new
 * line gets its picture without a change here.
 */
const moods = [...new Set(Object.values(lines).flatMap(({ tenant, landlord }) => [tenant, landlord]))];
/**
 * Draws a head for each mood beforehand and files it under the mood's name. The tenant gets two
 * such tables, plain and darkened, in the same order as the scenes.
 */
const looks = (head: (mood: Mood) => Picture) => Object.fromEntries(moods.map((mood) => [mood, head(mood)]));

/**
 * Pairs in the props run day first, night second. The first bubble hangs over the landlord at x
 * 196, the second over the tenant at -52, matching the speakers. The music is named by its clip,
 * so the two names have to agree.
 */
export default template('511_lv_14', lv511_14_LevelCtrl, {
  bar: { totalTime: 240 },
  lines,
  bubbles: [at(196, -100, { width: 380 }), at(-52, -106, { width: 360 })],
  speakers: ['man', 'woman'],
  guide: { from: { x: 240, y: 420 }, to: { x: 80, y: 370 }, hint: '哪里不对劲，就点哪里', hintAt: { x: -170, y: 410 } },
  music: 'lv306_1_2',
  sounds: [
    foundWord,
    clip('lv306_1_2', spooky()),
    clip('lv511_14_bz', paper()),
    clip('lv511_14_bz2', paper(0.6)),
    clip('lv511_14_zc', click(0.2)),
    clip('lv511_14_cj', suspense()),
    clip('lv511_14_ft', rip()),
    clip('lv511_14_ca', sweep(1.5)),
    clip('lv511_14_emcx', ghost(2)),
  ],
  nodes: [node('taps', { width: 2000, height: 3000 }, component(ShowTapOnRect)), day, night, icons_bar, changescene, contract],
  props: {
    mapscenes_parent: [day, night],
    icons_bar,
    changescene,
    painting,
    innocent,
    contract,
    tenant: [byDay.faces[0], byNight.faces[0]],
    landlord: [byDay.faces[1], byNight.faces[1]],
    tenantLooks: [looks((mood) => student.head(mood)), looks((mood) => dark(student.head(mood)))],
    landlordLooks: looks((mood) => owner.head(mood)),
  },
});

export { help } from './help';

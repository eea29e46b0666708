/*
 * Builds the scene as a tree of nodes and hands it to the controller through props. Things are
 * numbered from 1 to 8, and the number picks a thing's picture in the hand and in the rope, its
 * owner and her thanks, so the order of those lists matters. The controller also finds nodes by
 * name and by child index, which makes both binding here.
 */
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import { nameTag } from '../../art/shapes';
import { bin } from '../../art/things/city';
import { beating, forever, once } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node, type Picture, type Place, Sprite } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv624_ItemId, lv624_LevelCtrl } from './lv624_LevelCtrl';

const { COLUMN, ROWS } = art;
const [TOP, MIDDLE, LOW] = ROWS;

// --- the woman --------------------------------------------------------------------------------------------------------

/** Where the rope is tied, and how far the next piece begins below the last. */
const HOOK = 344;
/**
 * She goes down by a piece's height less 25 for the knot: a picture 97 high moves her by 72 and
 * leaves her hands level with its lower end.
 */
const PIECE = 72;

/**
 * Puts the pivot at her grip, measured from the top of a picture 380 high: a GRIP of 38 would give
 * 0.9. Body, faces and mouth share it, so they line up and turn about the rope.
 */
const inHands = { anchorY: 1 - art.GRIP / 380 };
const body = choice(
  'body',
  {},
  0,
  picture('hanging', art.hanging(art.woman, art.SLEEVE, art.SKIN), inHands),
  picture('standing', art.woman.body('cheering'), inHands, picture('arms', art.woman.arms('cheering'), inHands)),
  picture(
    'burnt',
    art.hanging(art.burnt, art.SLEEVE, art.SKIN),
    inHands,
    ...[at(-110, -80), at(112, -130), at(-90, -260)].map((place, i) => picture(`bolt${i}`, icon('high-voltage', 90), place, beating())),
  ),
);
const womanSpeaks = openMouth(art.woman, inHands);
const head = node(
  'head',
  {},
  choice(
    'face',
    {},
    0,
    picture('scared', art.woman.head('scared'), inHands),
    picture('delighted', art.woman.head('delighted'), inHands),
    picture('speechless', art.woman.head('shocked'), inHands),
    picture('burnt', art.burntHead(), inHands),
    picture('late', art.woman.head('crying'), inHands, picture('alarm', icon('alarm-clock', 110), at(130, -60), beating())),
  ),
  womanSpeaks,
);
/**
 * Starts and ends at 0, so the loop has no jump. Body and head need the same track, or they would
 * come apart.
 */
const sway = { key: 'angle', values: [0, 3, 0, -3, 0], easing: 'sineInOut' } as const;
/**
 * Her hands begin at 344 - 25 = 319, one knot below the hook. Body and head must stay children 0
 * and 1. The rect reaches 120 above her hands and 340 below, which at scale 0.6 is y 391 down to
 * 115.
 */
const meinv = node(
  'meinv',
  at(0, HOOK - 25, { scale: 0.6 }),
  component(Clips, {
    clips: [
      {
        name: 'sway',
        length: 2.4,
        loop: true,
        tracks: [
          { ...sway, node: body },
          { ...sway, node: head },
        ],
      },
    ],
  }),
  body,
  head,
  // The end of the rope above her counts, too.
  node('rect', { y: -110, width: 180, height: 460 }),
);
/**
 * One slot for each piece but the cable, which never joins the rope; filling them all wins. Slots
 * fill in the order of handing over, not by number. At fillRange 0 nothing shows, and the
 * controller runs it to -1 to unroll the cloth.
 */
const target = node(
  'target',
  {},
  ...art.inRope
    .slice(1)
    .map((_, i) => node(`slot${i}`, at(0, HOOK - i * PIECE, { anchorY: 1 }), component(Sprite, { fill: 'vertical', fillStart: 1, fillRange: 0 }))),
);

// --- what she can be handed -------------------------------------------------------------------------------------------

const thing = (name: string, Id: number, place: Place, shown: Picture = art.inHand[Id - 1] as Picture): NodeDef =>
  picture(name, shown, place, component(lv624_ItemId, { Id }), node('TouchNode', { width: 120, height: 110 }));

/** On the rail below a window. */
const UNDER = -112;
const trousers = thing('trousers', 2, at(-COLUMN, TOP + UNDER));
const shengzi = thing('shengzi', 8, at(-236, -346, { active: false }));
/**
 * The curtain hangs in the window itself, so it skips UNDER and has its own picture until it is
 * picked up.
 */
const things = [
  trousers,
  thing('curtain', 3, at(-COLUMN, MIDDLE), art.drawn()),
  thing('sheet', 4, at(-COLUMN, LOW + UNDER)),
  thing('scarf', 5, at(COLUMN, TOP + UNDER)),
  thing('tie', 6, at(COLUMN, MIDDLE + UNDER)),
  thing('skirt', 7, at(COLUMN, LOW + UNDER)),
];
const windows: Readonly<Record<string, Place>> = {
  trousers: at(-COLUMN, TOP),
  curtain: at(-COLUMN, MIDDLE),
  sheet: at(-COLUMN, LOW),
  scarf: at(COLUMN, TOP),
  tie: at(COLUMN, MIDDLE),
  skirt: at(COLUMN, LOW),
};
/**
 * The order must follow the things' numbers from 2: the skirt, number 7, brings up child 5.
 */
const owners = node(
  'owners',
  {},
  ...Object.entries(art.neighbours).map(([name, shown]) => picture(name, shown, { ...windows[name], active: false })),
);

const lajitong = choice(
  'lajitong',
  at(-236, -400, { scale: 0.64, width: 150, height: 200 }),
  0,
  picture('shut', bin(), {}, picture('ropesEnd', art.ropesEnd(), at(-52, 42))),
  picture('open', bin(true)),
);

// --- the electrician --------------------------------------------------------------------------------------------------

const electricianSpeaks = openMouth(art.electrician, { anchorY: 0.021 });
/**
 * The controller's breathing moves scaleY between 1.2 and 1.22, so it has to start from 1.2.
 */
const she = picture('she', art.electrician.whole('calm', 'handsOnHips'), { scaleY: 1.2, scaleX: 1.2, anchorY: 0.021 }, electricianSpeaks);
const diangongpo = node('diangongpo', at(292, -478, { scale: 0.42 }), once(0.8, { y: [0, 50, 0, 40, 0] }, { easing: 'sineOut', name: 'jump' }), she);

/**
 * Whatever can be dragged must be in here, because the controller looks for items under the map
 * alone.
 */
const map = node(
  'map',
  {},
  picture('front', art.front()),
  owners,
  ...things,
  lajitong,
  shengzi,
  picture('fuseBox', art.fuseBox(), at(176, -387)),
  diangongpo,
  picture('camera', art.camera(), at(-138, -392, { scale: 0.9 })),
  picture('cushion', art.cushion(), at(0, -436)),
  picture('sign', nameTag(190, 46, '#e8403f'), at(0, -176), text('words', '正在拍戏', 32, at(0, 1, { color: 0xffffff }))),
  thing('cable', 1, at(176, -404)),
  picture('spark', sparkleMark(40), at(212, -440), forever(0.5, { scale: [0.4, 1.1, 0.4], angle: [0, 40] })),
);

/** While one piece is missing. */
const almost = outlined('almost', '还差一点点！', 36, at(0, -452, { active: false }));

/** What she reads once she stands on the ground. */
const phone = picture(
  'phone',
  card(236, 126),
  at(-190, -252, { active: false }),
  picture('screen', icon('mobile-phone', 70), at(-70, 4)),
  text('words', '剧本改了\n改走楼梯', 30, at(38, 4)),
);

/**
 * The guide leads from the trousers' place to y 200, inside her rect. The first bubble is the one
 * that moves down with her.
 */
export default template('lv_624', lv624_LevelCtrl, {
  music: false,
  linger: -0.4,
  voiceFrom: 0,
  lines,
  bubbles: [at(0, HOOK - 30, { width: 400 }), at(280, -300, { width: 410 })],
  speakers: { 1: 'woman' },
  mouths: [womanSpeaks, electricianSpeaks],
  guide: { from: { x: -COLUMN, y: TOP + UNDER }, to: { x: 0, y: 200 }, hint: '能打结的，都给她', hintAt: { x: 0, y: -20 } },
  sounds: [clip('right', fx.cloth()), clip('err', fx.squeak()), clip('openBox', fx.cupboard()), clip('lv624_sparks', fx.sparks(1.4))],
  nodes: [map, target, meinv, almost, phone],
  props: {
    map,
    almost,
    phone,
    meinv,
    lajitong,
    shengzi,
    target,
    shengziSprite: art.inRope,
    itemSprite: art.inHand,
    breatheItem: Object.values(owners.children),
    chanegbreatheItem: [she],
    owners,
  },
});

export { help } from './help';

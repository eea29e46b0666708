/*
 * Builds the ward of a level in which nine banknotes are dragged onto nine numbered items, all but
 * the lift drawn twice, as poor and as rich. The nodes are constants made while the module loads,
 * so a part has to stand above whatever takes it in. The default export then names them twice: in
 * nodes, where their order stacks the scene from back to front, and in props, which hands the
 * controller those it works with. What starts inactive stays out of sight until something switches
 * it on.
 */
import { blackEnvoy, whiteEnvoy } from '../../art/creatures';
import { icon } from '../../art/icon';
import { musicMark } from '../../art/marks';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import type { Person, PoseName } from '../../art/people';
import { HORIZON } from '../../art/places';
import { thought } from '../../art/shapes';
import { drip } from '../../art/things/hospital';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { banknote } from '../../art/things/treasure';
import { oldTelevision } from '../../art/things/wall';
import { at, component, Mask, type NodeDef, named, node, type Place, type Props } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import * as art from './art';
import { reducedBar } from './bar';
import { lines } from './lines';
import { lv516_7_LevelCtrl } from './lv516_7_LevelCtrl';

type Box = Place & { readonly width: number; readonly height: number };
/**
 * The place is relative to the item's own node and marks the middle of the box. The wall's 110,
 * 270, 480, 540 thus reaches from -130 to 350 across and from 0 to 540 up.
 */
const size = (x: number, y: number, width: number, height: number): Box => ({ ...at(x, y), width, height });

/** Something that takes a note: its place, and where drops count. */
const item = (number: number, place: Place, rect: Box, how: Props<TokenItem>, ...looks: NodeDef[]): NodeDef =>
  node(`${number}`, place, named('lv516_7_item', component(TokenItem, how)), ...looks, node('rect', rect));

/**
 * For the five items that swap one object for another. The lamp and the lift pass an empty object
 * instead and leave effectType unset.
 */
const jelly = { effectType: 'jellyCurve' } as const;
const fill = { effectType: 'fill' } as const;
/**
 * Serves both as the whole props of a node and as the third argument of at, where it joins a
 * place.
 */
const unseen = { active: false } as const;

// --- the ward -----------------------------------------------------------------------------------------------------------------

const pennant = (words: string, x: number): NodeDef =>
  picture('pennant', art.pennant(), at(x, 408, { scale: 0.82 }), text('words', words, 27, at(0, 8, { color: 0xffe27a }), { wrapWidth: 60 }));
/**
 * Both pictures rise from the horizon, as their anchor is at the bottom. The rect starts at x -130
 * and so stays clear of Death's, which ends at -160.
 */
const wall = item(
  9,
  at(0, HORIZON),
  size(110, 270, 480, 540),
  fill,
  picture('poor', art.poorWall(), { anchorY: 0 }, picture('bill', art.plate(150, 76), at(205, 422, { angle: 4 }), text('words', '欠费通知', 30))),
  picture('rich', art.richWall(), { anchorY: 0 }, pennant('妙手回春', 185), pennant('救命恩人', 260)),
);
/**
 * Anchored at the top, both pictures hang down from the line on which the wall stands. The rect
 * runs from 5 to 285 below it.
 */
const floor = item(
  6,
  at(0, HORIZON),
  size(0, -145, 720, 280),
  fill,
  picture('poor', art.poorFloor(), { anchorY: 1 }),
  picture('rich', art.richFloor(), { anchorY: 1 }),
);
const window = item(
  5,
  at(40, 350),
  size(0, 0, 180, 180),
  jelly,
  picture('poor', art.poorWindow(), { scale: 0.86 }),
  picture('rich', art.richWindow(), { scale: 0.86 }),
);
/**
 * The words are children of the picture they belong to, so each text comes and goes with its own
 * set.
 */
const television = item(
  4,
  at(8, 164),
  size(0, 0, 170, 130),
  jelly,
  picture('poor', oldTelevision(), at(0, 14, { scale: 0.6 }), text('signal', '没信号', 34, at(-20, -12))),
  picture('rich', art.richTelevision(), { scale: 0.78 }, outlined('title', '共80集', 34, at(0, -52))),
);
/**
 * The flicker begins and ends at 255, so the loop closes without a jump. The beams hang on the
 * mirror ball and stay hidden with it while it is inactive.
 */
const lamp = item(
  7,
  at(-245, 330),
  size(0, 60, 130, 150),
  {},
  picture('poor', art.bulb(), { anchorY: 0 }, forever(2.4, { opacity: [255, 255, 120, 255, 150, 255] })),
  picture('rich', art.mirrorBall(), { anchorY: 0, active: false }, picture('beams', art.beams(), at(0, -190), forever(3, { angle: [-6, 6, -6] }))),
);

// --- who knocks -----------------------------------------------------------------------------------------------------------------

const STANDING = at(0, 150, { scale: 0.82 });
/**
 * Body and arms are drawn apart, with the heads between them, and both must be given this same
 * pose or the arms will not fit the shoulders.
 */
const knocking = { left: 'carry', right: 'wave' } as const;
const deathSpeaks = openMouth(art.death);
/**
 * Lies over the bored head instead of replacing it, so showing and hiding this one node is enough.
 */
const laughs = picture('laughs', art.death.head('happy'), unseen);
/**
 * Starts on choice 0, the lunch; the piano is choice 1. The order of the pictures is therefore
 * part of what the controller relies on.
 */
const tool = choice('tool', at(-18, 96), 0, picture('lunch', icon('bento-box', 84)), picture('piano', art.piano(), at(0, -22, { scale: 0.9 })));
/**
 * Opacity is 0 wherever the scale is 0.6, so the word is seen only as it swells. The last two keys
 * are alike, which gives two knocks and then a rest.
 */
const knock = (x: number, y: number, length: number): NodeDef =>
  node(
    'knock',
    at(x, y),
    forever(length, { scale: [0.6, 1.2, 0.6, 1.2, 0.6, 0.6], opacity: [0, 255, 0, 255, 0, 0] }),
    text('word', '咚', 52, { color: 0x6f4fb0 }),
  );
/**
 * The unequal lengths keep the two words from beating as one: starting together, they meet again
 * only after 21 seconds, 15 rounds of 1.4 against 14 of 1.5.
 */
const knocks = [knock(-142, 120, 1.4), knock(-132, 60, 1.5)];
/**
 * Takes notes through a rect of its own but is no numbered item, so none of the nine ids stands
 * for him. The named clip rocks the whole node, scythe and tool included, and ends at angle 0 to
 * leave him upright.
 */
const deathNode = node(
  'deathNode',
  at(-245, HORIZON + 4),
  once(2, { angle: [0, 6, -6, 6, -6, 6, -6, 0] }, { name: 'lv516_7_death_playpiano' }),
  picture('scythe', art.scythe(), at(-30, 176, { scaleX: -0.9, scaleY: 0.9 })),
  picture(
    'body',
    art.death.body(knocking),
    STANDING,
    picture('head', art.death.head('bored')),
    laughs,
    deathSpeaks,
    picture('arms', art.death.arms(knocking)),
  ),
  tool,
  node('rect', size(0, 150, 170, 300)),
);
/**
 * Hangs at the same x as Death, in the doorway he stands in.
 */
const away = picture('away', art.plate(150, 100), at(-245, 90, unseen), text('words', '演出去了\n暂停收人', 30));
const dream = picture('dream', thought(150, 150), at(-112, 300, { scale: 0.84 }), picture('piano', art.piano(), at(0, 22, { scale: 0.5 })));

// --- the lift ---------------------------------------------------------------------------------------------------------------------

const LIFT = 232;
/**
 * Counted from the left edge of the mask, which lies at -102.5. So 150 is 47.5 right of the lift's
 * middle, and the 55 of the other leaf is 47.5 left of it.
 */
const door1 = picture('door1', art.leaf(), at(150, 0));
const door2 = picture('door2', art.leaf(), at(55, 0));
/**
 * The centre is 145 above the horizon, half the height of 290, which puts the sill on the line
 * where the riders' nodes stand. The mask cuts off whatever part of a leaf slides past its edges.
 */
const lift = item(
  8,
  at(LIFT, HORIZON + 145),
  size(0, 0, 210, 290),
  {},
  node('mask', { x: -102.5, width: 205, height: 290, anchorX: 0 }, component(Mask), door1, door2),
);
/**
 * Choice 0 is the floor below, choice 1 the one above. It hangs 31 over the top edge of the lift's
 * rect.
 */
const storey = choice(
  'storey',
  at(LIFT, HORIZON + 321),
  0,
  text('below', '-18层', 34, { color: 0xff6f5a }),
  text('above', '1层', 34, { color: 0x7fe08a }),
);
/**
 * Every rider node has the same name, so one can be told from another only by the node around it.
 */
const inLift = (who: Person, x: number, mood: 'happy' | 'smug' | 'crying', pose: PoseName): NodeDef =>
  picture('rider', who.whole(mood, pose), at(x, 106, { scale: 0.58 }));
/**
 * The outer node is active while both groups inside are not: the cabin looks empty until one group
 * is switched on, and showing zj itself changes nothing.
 */
const zj = node(
  'zj',
  at(LIFT, HORIZON),
  node('envoys', unseen, inLift(blackEnvoy, -46, 'smug', 'waving'), inLift(whiteEnvoy, 46, 'happy', 'offering')),
  node('passenger', unseen, inLift(art.grandpa, 0, 'crying', 'cheering')),
);
/**
 * Here the outer node is the hidden one, so a single switch shows all the dancers. The first
 * stands at -46 and the second at 46, the envoys' places. The swing is on a node at floor level,
 * which makes them sway from the feet.
 */
const lyy = node(
  'lyy',
  at(LIFT, HORIZON, unseen),
  art.dancers.map((who, i) =>
    node(`dancer${i}`, at(i * 92 - 46, 0), forever(0.8, { angle: [-6, 6, -6] }), inLift(who, 0, 'happy', i ? 'dancing1' : 'dancing2')),
  ),
);

// --- the patient and his granddaughter ---------------------------------------------------------------------------------------------

const BED = -30;
/**
 * Grandpa and the quilt are not part of this item, so changing the bed leaves them where they are.
 */
const bed = item(
  1,
  at(BED, -375),
  size(0, 120, 250, 230),
  jelly,
  picture('poor', art.poorBed(), { anchorY: 0, scale: 0.86 }),
  picture('rich', art.richBed(), { anchorY: 0, scale: 0.86 }),
);
/**
 * From sick through better to well, by index. The thermometer belongs to the sick head and
 * vanishes with it.
 */
const mood = choice(
  'mood',
  {},
  0,
  picture('sick', art.ill.head('sad'), {}, picture('thermometer', art.thermometer(), at(36, 28))),
  picture('better', art.grandpa.head('calm')),
  picture('well', art.grandpa.head('delighted')),
);
/**
 * A head laid over whichever mood is showing, so the mood need not be remembered while he is
 * startled.
 */
const shocked = picture('shocked', art.grandpa.head('shocked'), unseen);
const grandpaSpeaks = openMouth(art.grandpa);
/**
 * The later children cover the earlier: shocked has to follow mood to hide it, and the arms come
 * last to lie in front.
 */
const grandpa = node(
  'grandpa',
  at(BED, -330),
  picture(
    'body',
    art.grandpa.body('holding'),
    at(0, 146, { scale: 0.76 }),
    mood,
    shocked,
    grandpaSpeaks,
    picture('arms', art.grandpa.arms('holding')),
  ),
);
/**
 * Kept apart from the bed because it must come after grandpa in nodes to cover him.
 */
const quilt = picture('quilt', art.quilt(), at(BED, -282, { scale: 0.96 }));

/**
 * Sits inside the rich picture, so this mouth cannot be seen before the medic herself is.
 */
const medicSpeaks = openMouth(art.medic);
/**
 * One startled head for each of the two who share item 2; the slices below give the first to the
 * poor picture and the second to the rich. Both can be switched on at once, since the one in the
 * hidden picture stays unseen.
 */
const worried = [art.granddaughter, art.medic].map((who) => picture('worried', who.head('shocked'), unseen));
const granddaughter = item(
  2,
  at(182, -358),
  size(0, 120, 120, 240),
  jelly,
  picture('poor', art.granddaughter.whole('sad', 'holding'), STANDING, worried.slice(0, 1)),
  picture('rich', art.medic.whole('delighted', 'handsOnHips'), STANDING, worried.slice(1), medicSpeaks),
);
const table = item(
  3,
  at(-268, -352),
  size(0, 80, 170, 160),
  jelly,
  picture('poor', art.poorTable(), { anchorY: 0 }),
  picture('rich', art.richTable(), { anchorY: 0, scale: 0.8 }),
);
/**
 * Goes into the monitor as a node, while props receives its label through labelOf, so that the
 * figure can be rewritten.
 */
const vigour = text('vigour', '0%', 34, at(21, 11, { color: 0x7fe08a }));

// --- money, noodles and a chicken ----------------------------------------------------------------------------------------------------

const NOTES = 9;
const note = banknote(112);
/**
 * One note for each item. The play script takes them from the top, note8 first, and spends note0
 * on the lift.
 */
const target = node(
  'target',
  at(-225, -430),
  Array.from({ length: NOTES }, (_, i) => {
    // Runs from -4 to 4 and bends the row into a fan. The middle note lies at y 12 with no tilt;
    // the first lies at x -72, y -7.2 and angle 20, the last mirrors it.
    const side = i - (NOTES - 1) / 2;
    return picture(`note${i}`, note, at(side * 18, 12 - side * side * 1.2, { angle: -side * 5 }));
  }),
);
/**
 * Chicken, smoke and piano share x 45 and nearly the same height, so the one can give way to the
 * other behind the puff.
 */
const ji = picture('ji', art.chicken(), at(45, -430, { scale: 0.68 }), text('label', '尖叫鸡', 38, at(0, -100)));
const noodles = picture('noodles', icon('steaming-bowl', 92), at(250, -424), text('label', '这面很弹', 26, at(0, -54)));
/**
 * Stays opaque while it grows to 1.2 and fades only on the last step, so what is behind it is
 * covered for most of the clip.
 */
const yunwu = picture(
  'yunwu',
  art.smoke(),
  at(45, -420, unseen),
  once(1, { scale: [0.4, 1.1, 1.2, 1.3], opacity: [255, 255, 255, 0] }, { name: 'puff' }),
);
const piano = picture('piano', art.piano(), at(45, -410, unseen));

// --- how it ends -----------------------------------------------------------------------------------------------------------------------

const party = node(
  'party',
  unseen,
  picture('concert', art.concert(), at(40, 350, { scale: 0.9 }), outlined('title', '首演', 40, at(0, 70))),
  node(
    'dancer',
    at(BED, -345),
    forever(0.8, { angle: [-7, 7, -7], y: [0, 18, 0, 18, 0] }),
    picture('body', art.dancer.whole('happy', 'dancing1'), STANDING),
  ),
  [-130, 70].map((x, i) => picture('music', musicMark(56), at(x, -130), forever(1.6 + i * 0.3, { y: [0, 90], opacity: [255, 0] }))),
  confettiRain(),
);

/** From the bottom of the lift, above the verdict. */
const farewell = node(
  'farewell',
  unseen,
  picture('letter', card(400, 130), at(-36, 262, { angle: -3 }), text('words', '爷爷来信：\n坐过站了，快来接我！', 34, {}, { maxWidth: 370 })),
);

/**
 * The lists bubbles and speakers run in parallel, six entries each, and mouths follows the same
 * order for the first three: grandpa, Death, medic. Insert or move a bubble and the others must
 * follow. In nodes the cabin, the riders, the doors and the frame have to keep this order, or the
 * riders would stand in front of the closed doors.
 */
export default template('516_lv_7', lv516_7_LevelCtrl, {
  lines,
  sounds: [clip('lv516_7_dtdd', fx.liftDing()), clip('lv516_7_hc', fx.magic())],
  bubbles: [
    at(BED, -44, { width: 280 }),
    at(-215, 240),
    at(182, -90),
    at(LIFT, 130, { width: 250 }),
    at(LIFT, 130, { width: 270 }),
    at(45, -358, { width: 440 }),
  ],
  speakers: ['old', 'man', 'child', 'man', 'old', 'animal'],
  mouths: [grandpaSpeaks, deathSpeaks, medicSpeaks],
  guide: { from: { x: -150, y: -410 }, to: { x: -30, y: -240 }, hint: '花钱给爷爷续命', hintAt: { x: 0, y: 62 } },
  later: [party],
  nodes: [
    wall,
    floor,
    window,
    television,
    picture('doorway', art.doorway(), at(-245, HORIZON, { anchorY: 0, scale: 0.96 })),
    deathNode,
    away,
    knocks,
    dream,
    lamp,
    picture('cabin', art.cabin(), at(LIFT, HORIZON, { anchorY: 0 })),
    zj,
    lyy,
    lift,
    picture('liftFrame', art.liftFrame(), at(LIFT, HORIZON, { anchorY: 0 })),
    storey,
    picture('drip', drip(), at(-172, -350, { anchorY: 0, scale: 0.7 })),
    picture('monitor', art.monitor(), at(-172, -130, { scale: 0.78 }), picture('heart', icon('red-heart', 34), at(-42, 11), beating()), vigour),
    bed,
    grandpa,
    quilt,
    table,
    granddaughter,
    target,
    ji,
    noodles,
    yunwu,
    piano,
    party,
    farewell,
    reducedBar(),
  ],
  props: {
    target,
    breatheItems: [grandpa, granddaughter],
    deathNode,
    tool,
    knocks,
    dream,
    noodles,
    ji,
    yunwu,
    piano,
    door1,
    door2,
    storey,
    away,
    lyy,
    zj,
    grandpa,
    mood,
    vigour: labelOf(vigour),
    reactions: [shocked, laughs, ...worried],
    party,
    farewell,
  },
});

export { help } from './help';

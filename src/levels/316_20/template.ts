/*
 * Lays out the farmhouse, the ten things that want a character, the pile of characters and the
 * burning fuse, and hands them to the controller. Each thing comes from spot with two states, bare
 * and blessed, and its number ties it to its line, its bubble and its index in spots. What belongs
 * to the house is inside scene and moves with it when the roof is shown; Grandfather, the pile and
 * the countdown stand outside and stay put.
 */
import { icon } from '../../art/icon';
import { block, labelOf, outlined, picture, text } from '../../art/nodes';
import { counterPlate } from '../../art/panels';
import { shadow } from '../../art/shapes';
import { wardrobe as closet, wallShelf } from '../../art/things/cupboards';
import { vase } from '../../art/things/household';
import { confettiRain, forever } from '../../art/things/moving';
import { lantern } from '../../art/things/party';
import { sofa } from '../../art/things/seats';
import { fortune, frame, oldTelevision, window } from '../../art/things/wall';
import { clothesAlone } from '../../art/worn';
import { at, component, type NodeDef, node, Particles, type Picture, type Place, Polygon, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { AudioConfig_316 } from '../toolkit/316/config/316_AudioConfig';
import { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { TimeOut_316 } from '../toolkit/316/sys/316_TimeOut';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { openMouth } from '../toolkit/scene';
import { LevelCtrl_316_20, timeLeft } from './316_20_LevelCtrl';
import * as art from './art';
import { lines } from './lines';

/** Seconds until the cracker goes off. */
const TIME = 80;

/** A character counts as dropped on a thing when its edge touches it. */
const TOKEN = 96;
/**
 * The drop is judged by one point of the character, its anchor, so each area is widened by 0.4 *
 * 96 = 38.4 on every side. Half a character is 48, so its edge has to reach in by about 10.
 */
const REACH = 0.4 * TOKEN;

interface Blessed {
  /** Where the character and the face are on the thing, and how large. */
  readonly fu: readonly [x: number, y: number, size: number];
  readonly face?: readonly [x: number, y: number, size: number];
  /** Its outline, where the picture has air around it. */
  readonly area?: { readonly width: number; readonly height: number };
}

/** Something that wants its character, and wakes up with it. */
function spot(id: number, place: Place, shown: Picture, { fu, face, area = shown }: Blessed, ...more: NodeDef[]): NodeDef {
  // Half the area plus the margin: for the vase, 54 / 2 + 38.4 = 65.4 and 100 / 2 + 38.4 = 88.4. A
  // thing without an area of its own uses the size of its picture.
  const [x, y] = [area.width / 2 + REACH, area.height / 2 + REACH];
  const points = [
    { x, y },
    { x, y: -y },
    { x: -x, y: -y },
    { x: -x, y },
  ];
  // The order of the children matters: the controller shows child 1 when a character is pasted, so
  // bare must stay first and blessed second. Extra nodes go inside blessed and appear only with
  // it.
  return node(
    `spot_${id}`,
    place,
    component(Polygon, { points }),
    picture('bare', shown, {}, component(Alive)),
    node(
      'blessed',
      { active: false },
      picture(
        'closed',
        shown,
        {},
        picture('fu', fortune(fu[2]), at(fu[0], fu[1])),
        face ? picture('face', art.awake(face[2]), at(face[0], face[1]), forever(3, { scaleY: [1, 1, 0.1, 1] }, { times: [0, 0.92, 0.96, 1] })) : [],
      ),
      ...more,
    ),
  );
}

const glass = spot(1, at(-62, 248), window('day', { frame: '#c98a4f' }).sized(156), { fu: [0, -10, 78], face: [0, 52, 78] });
/**
 * Within blessed, closed is child 0 and open is child 1, the index the controller shows on a tap.
 * The area of 188 leaves out the air in a picture 265 wide.
 */
const wardrobe = spot(
  2,
  at(258, 32),
  closet(false, '#b5623c').sized(265),
  { fu: [0, -28, 96], face: [0, 62, 110], area: { width: 188, height: 300 } },
  picture('open', closet(true, '#b5623c').sized(265), { active: false }),
  picture('sleeve', art.sleeve().sized(40), at(26, -72)),
);
const jacket = spot(3, at(258, 40, { active: false }), clothesAlone({ clothes: 'padded', colour: '#e8505b', second: '#3f9a6b' }, 136), {
  fu: [0, -6, 50],
  face: [0, 38, 52],
});
const television = spot(4, at(100, 196), oldTelevision().sized(132), { fu: [-18, -10, 66], face: [-18, 42, 58] });
const couch = spot(5, at(6, -42), sofa('#6fa86a').sized(258), { fu: [0, 8, 76], face: [0, 54, 86] });
const flowers = spot(6, at(-322, 262), vase(64), { fu: [0, -22, 46], face: [0, 10, 42], area: { width: 54, height: 100 } });
const teapot = spot(7, at(-232, 244), icon('teapot', 80), { fu: [0, -8, 44], face: [0, 24, 46] });
/**
 * Hangs above the beam, in the part that darkness covers, and takes no character until the mirror
 * has lit the roof.
 */
const lamp = spot(8, at(0, 490), art.hangingLamp().sized(150), { fu: [0, -8, 54], face: [0, 26, 56], area: { width: 130, height: 90 } });
const dog = spot(9, at(306, -192), icon('dog', 112), { fu: [-20, 36, 44], area: { width: 96, height: 96 } });
const rice = spot(10, at(-266, 22, { active: false }), art.jar().sized(104), { fu: [0, -18, 54], face: [0, 18, 54] });
/**
 * Must follow the numbers: the controller reads spots[id - 1], and finds the line from the index
 * plus one.
 */
const spots = [glass, wardrobe, jacket, television, couch, flowers, teapot, lamp, dog, rice];

const doors = node(
  'doors',
  at(-266, 32, { width: 220, height: 300 }),
  picture('closed', art.doors()),
  picture('open', art.doors(true), { active: false }),
);
const lightEf = picture('lightEf', art.patch(), at(76, -196));
const beam = node('beam', at(92, 200), component(Sprite, { picture: art.beam(), fill: 'vertical', fillRange: 0 }));
const mirror = node(
  'mirror',
  at(236, -356, { width: 90, height: 110 }),
  picture('plain', art.mirror().sized(90)),
  picture('lit', art.mirror(true).sized(150), { active: false }),
);
const ROOF = 800;
/**
 * The lower edge is at 408 + 20 = 428, just above the top of the drawn beam at 422. Half of ROOF
 * is added because the place is that of the middle.
 */
const darkness = block('darkness', 0x1d1016, 720, ROOF, at(0, art.BEAM + 20 + ROOF / 2, { opacity: 215 }));

/** How high above the middle of each its words begin. */
const above = [40, 80, 56, 66, 82, 28, 34, 16, 54, 56];
/**
 * Bubble 0 is Grandfather's, so the things begin at 1. The width grows with the text: ten
 * characters make 54 + 28 * 10 = 334. A new spot also needs an entry in above.
 */
const mouths = spots.map(({ place: { x = 0, y = 0 } }, i) => {
  const { str } = lines[`item_${i + 1}` as keyof typeof lines];
  return dialogBubble(i + 1, { x, y: y + (above[i] as number), width: 54 + 28 * str.length });
});

const portrait = picture('family', frame(art.elder.bust('happy', 90), 92, 80), at(-150, 96), component(Alive));
const lanterns = [-165, 165].map((x, i) => picture(`lantern${i}`, lantern(78), at(x, art.BEAM - 14, { anchorY: 1 }), component(Alive)));

/**
 * Darkness follows the house and the lamp to hide them, but comes before the sunlight and the
 * beam, which it must not dim. The rice follows the doors because it stands in front of the open
 * cupboard.
 */
const scene = node(
  'scene',
  {},
  picture('house', art.farmhouse(), at(0, art.MIDDLE)),
  glass,
  portrait,
  lanterns,
  wardrobe,
  jacket,
  picture('tvShelf', wallShelf(150), at(100, 122)),
  television,
  couch,
  picture('shelf', wallShelf(180), at(-274, 200)),
  flowers,
  teapot,
  lamp,
  darkness,
  picture('sunlight', art.sunlight(), at(26, 30)),
  lightEf,
  beam,
  doors,
  rice,
  dog,
  mirror,
  mouths,
);

const face = component(Sprite, { picture: art.elder.head('happy') });
const still = { anchorY: 0 } as const;
const mouth = openMouth(art.elder, still);
/**
 * The scale of 0.74 sits on the inner node because the controller animates that of the outer one,
 * up to 1.05 at the end. The parts share anchorY 0, so they line up at the feet.
 */
const grandpa = node(
  'grandpa',
  at(-262, -484),
  node(
    'figure',
    { scale: 0.74 },
    picture('shadow', shadow(170), at(0, 6)),
    picture('body', art.elder.body(), still),
    node('face', still, face),
    mouth,
    picture('arms', art.elder.arms({ right: 'raised' }, icon('paintbrush', 92)), still),
  ),
);

/**
 * One character for each spot, in an untidy pile: x goes -4, 0, 4, each lies 3 higher than the one
 * before, and the angles run -6, 0, 6, -3, 3.
 */
const triggerNode = node(
  'triggerNode',
  at(-16, -404),
  spots.map((_, i) => picture(`token${i}`, fortune(TOKEN), at((i % 3) * 4 - 4, i * 3 - 12, { angle: ((i * 7) % 5) * 3 - 6 }))),
);

const count = outlined('count', '0/10', 34, at(104, -412));
const lbl = outlined('lbl', timeLeft(TIME), 30, at(-262, 0));
const progress = component(Sprite, { picture: art.fuse(), fill: 'horizontal' });
/**
 * Starts at the right end of the fuse, -110 + 350 = 240. The controller puts it at the fuse's x
 * plus the part of its width that is left, 65 at half time, which is why the fuse is anchored at
 * its left end.
 */
const head = picture('head', icon('collision', 54), at(240, 0));
const cracker = picture('cracker', art.cracker().sized(46), at(-136, 0));
const bang = picture('bang', icon('collision', 260), at(-64, -30, { active: false }), text('boom', '砰！', 60));
const timeOut = component(TimeOut_316, { totalTime: TIME, warnTime: 10, isWarn: true });
const countDown = node(
  'countDown',
  at(0, 412),
  timeOut,
  picture('plate', counterPlate(620, 56), at(-46, 0)),
  lbl,
  cracker,
  node('progress', at(-110, 0, { anchorX: 0 }), progress),
  head,
  bang,
);

const rain = component(Particles, {
  pictures: [fortune(70), fortune(50, true), icon('sparkles')],
  count: 120,
  interval: 0.03,
  lifetime: 3,
  speed: 620,
  spread: 180,
  gravity: -1200,
  size: 70,
});
const party = node('party', { active: false }, node('rain', at(0, 620), rain), confettiRain());

/**
 * The wardrobe is handed over as children[1], its blessed node, because that is what opens; the
 * whole spot is already in spots. The pile comes after the tray so that it lies on it.
 */
export default template('316_lv_20', LevelCtrl_316_20, {
  sounds: [...Object.values(AudioConfig_316), ...voicesOf(Object.values(lines), { 0: 'old', 9: 'animal' })],
  guide: { from: { x: -16, y: -404 }, to: { x: -62, y: 250 }, hint: '把福字拖过去', hintAt: { x: 150, y: -330 } },
  later: [party],
  nodes: [
    component(DialogSys_316),
    scene,
    picture('bucket', art.pasteBucket().sized(70), at(-170, -446), component(Alive)),
    grandpa,
    picture('tray', art.tray(), at(-16, -434)),
    triggerNode,
    picture('plate', counterPlate(92, 44), at(104, -412)),
    count,
    party,
    countDown,
    dialogBubble(0, at(-236, -222, { width: 450 })),
  ],
  mouths: [mouth],
  props: {
    input: null,
    triggerNode,
    count: labelOf(count),
    scene,
    spots,

    wardrobe: wardrobe.children[1] as NodeDef,
    doors,
    mirror,
    lightEf,
    beam,
    darkness,
    portrait,
    lanterns,
    timeOut,
    lbl: labelOf(lbl),
    progress,
    head,
    cracker,
    bang,
    grandpa,
    face,
    happy: art.blessed(),
    angry: art.elder.head('furious'),
    party,
  },
});

export { help } from './help';

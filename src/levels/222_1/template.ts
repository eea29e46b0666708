/*
 * Builds the level's scene as a tree of nodes and hands it, with its sounds, bubbles and spoken
 * lines, to the frame that runs LC_222_1. Constants are made from the bottom up: pictures become
 * nodes, nodes are given components, and the same objects then appear both in the nodes list,
 * whose order is the painting order, and in props, by which the level's script reaches them. Two
 * systems of units meet here: most nodes stand in level units, while she and what moves with her
 * stand in layers placed and scaled by LAYER.
 */
import { icon } from '../../art/icon';
import { exclamationMark } from '../../art/marks';
import { block, labelOf, outlined, picture, text } from '../../art/nodes';
import { foundRing, shadow } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import {
  at,
  Clips,
  component,
  type DefOf,
  Mask,
  type NodeDef,
  node,
  type Picture,
  type Place,
  type Point,
  Polygon,
  Sprite,
  type Track,
} from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Alive } from '../../script/common/signs';
import { clip, endless } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { speechBubble } from '../toolkit/bubbles';
import { template } from '../toolkit/frame';
import { openMouth } from '../toolkit/scene';
import { voices } from '../toolkit/voices';
import * as art from './art';
import { Car_222_1 } from './Car_222_1';
import { DragItem_222_1 } from './DragItem_222_1';
import { HORN, LC_222_1 } from './LC_222_1';
import { arrivals, lines } from './lines';
import { Traffic } from './Traffic';

/** The layers in which she moves have units of their own. */
const LAYER = { x: 25, y: 22, scale: 1.4 } as const;
/**
 * Turns a point of her layers into level units, for nodes that stand outside these layers. KERB,
 * at -120.454 and -8.497, becomes about -143.6 and 10.1.
 */
const inLayer = ({ x, y }: Point): Point => ({ x: LAYER.x + x * LAYER.scale, y: LAYER.y + y * LAYER.scale });
const KERB = { x: -120.454, y: -8.497 } as const;
const hidden = { active: false } as const;
/**
 * Unlike hidden, this leaves the node active and only makes it transparent, so it takes an opacity
 * to bring it out, not a switch. UAV_working has both and needs both undone.
 */
const dark = { opacity: 0 } as const;
const onFeet = { anchorY: 0 } as const;

// --- the old lady ----------------------------------------------------------------------------------------------------

/** Half of her height, and the air below her feet in her pictures. */
const FEET = -70 - 3.7;

/**
 * Makes one of eight like figures that all wait at the kerb, of which only number 7 is active at
 * the start. The layers are created inside because the tracks point at the very nodes they drive,
 * so each figure needs its own set.
 */
function granny(i: number): NodeDef {
  // The order of the keys is the order of painting, so the face must come after the three trunks.
  // All but the dust hang by their lower edge, which keeps the feet in place when one layer takes
  // over from another.
  const layers = {
    standing: picture('standing', art.trunk('handsOnHips'), onFeet),
    step1: picture('step1', art.trunk('walking1'), { ...onFeet, ...hidden }),
    step2: picture('step2', art.trunk('walking2'), { ...onFeet, ...hidden }),
    face: picture('face', art.face('bored'), onFeet),
    beast1: picture('beast1', art.dinosaur('angry', 'walking1'), { ...onFeet, ...hidden }),
    beast2: picture('beast2', art.dinosaur('angry', 'walking2'), { ...onFeet, ...hidden }),
    dust: node(
      'dust',
      hidden,
      [-52, -20, 18, 50].map((x, k) =>
        picture(`puff${k}`, art.puff(44), at(x, 12 + (k % 2) * 8), forever(0.7 + k * 0.1, { y: [0, 26], scale: [0.6, 1.3], opacity: [230, 0] })),
      ),
    ),
  };
  type Layer = keyof typeof layers;
  const figure = node('figure', at(0, FEET), Object.values(layers), picture('mouth', art.mouth(), { ...onFeet, ...hidden }));
  /** Layers that show throughout, and two that take turns. */
  const motion = (name: string, length: number, shown: readonly Layer[], steps: readonly Layer[] = [], more: readonly DefOf<Track>[] = []) => ({
    name: `oldGranny_${name}`,
    length,
    loop: true,
    tracks: [
      ...(Object.keys(layers) as Layer[]).map((layer) => ({
        key: 'active' as const,
        node: layers[layer],
        values: layer === steps[0] ? [1, 0, 1] : layer === steps[1] ? [0, 1, 0] : [shown.includes(layer) ? 1 : 0],
        // Holds each value until the next key, so a layer is either on or off and never in
        // between. In the walk, [1, 0, 1] shows step1 for the first half while [0, 1, 0] keeps
        // step2 back for the second.
        easing: () => 0,
      })),
      { key: 'angle' as const, values: name === 'rotate' ? [0, -360] : [0] },
      ...more,
    ],
  });
  const breath: DefOf<Track> = { key: 'scaleY', node: figure, values: [1, 1.03, 1] };
  // Two rises in a loop, one for each of the two steps that share it.
  const bob: DefOf<Track> = { key: 'y', node: figure, values: [0, 5, 0, 5, 0] };
  // Each motion sets every layer and the angle, even those it does not need, so nothing stays
  // behind from the one before: after rotate, the others put the angle back to 0. The dollClothing
  // motions leave out the face and the trunks, because the beast pictures already contain all of
  // her.
  const clips = [
    motion('idle', 1, ['standing', 'face'], [], [breath]),
    motion('walk', 0.5, ['face'], ['step1', 'step2'], [bob]),
    motion('rotate', 0.45, ['standing', 'face']),
    motion('dust', 1, ['standing', 'face', 'dust']),
    motion('dollClothing_idle', 1, ['beast1'], [], [breath]),
    motion('dollClothing_walk', 0.6, [], ['beast1', 'beast2'], [bob]),
  ];
  // The shadow is a neighbour of figure, not a part of it, so breathing and bobbing do not move
  // it.
  return node(
    `granny${i}`,
    at(KERB.x, KERB.y, { width: 90, height: 140, active: i === 7 }),
    component(Clips, { playOnLoad: true, clips }),
    picture('shadow', shadow(90), at(0, -69)),
    figure,
  );
}

const oldGrannyNode = node(
  'oldGrannyNode',
  LAYER,
  [0, 1, 2, 3, 4, 5, 6, 7].map((i) => granny(i)),
);
/**
 * Gives back the node and its polygon separately: the node goes into the scene, while the things
 * on the shelf are handed the polygon as their target. The corners are counted from the node's
 * middle, so 150 by 220 gives 75 and 110 to either side.
 */
const area = (name: string, place: Place, wide: number, high: number) => {
  const [x, y] = [wide / 2, high / 2];
  const points = [
    { x: -x, y: -y },
    { x: -x, y },
    { x, y },
    { x, y: -y },
  ];
  const outline = component(Polygon, { points });
  return { outline, def: node(name, { ...place, width: wide, height: high }, outline) };
};
/**
 * Stands in the level, not in her layer, hence inLayer. Her 140 units are 196 here, and 220 leaves
 * a margin of 12 above and below.
 */
const her = area('oldGrannyTouchNode', inLayer(KERB), 150, 220);
/** Where things reach her, up to where some of them will hang over her head. */
const aroundHer = area('aroundHer', inLayer({ x: KERB.x, y: KERB.y + 36 }), 180, 330);

// Its tail lies to the right, so that it stays in sight where she arrives.
const bubble = speechBubble('diaNode', { x: 286, width: 250 });
/**
 * The bubble lives in a layer enlarged 1.4 times, and its scale of 1 / 1.4 undoes that, so its
 * text keeps the intended size.
 */
const diaNode = { ...bubble, place: { ...bubble.place, x: 0, scale: 1 / LAYER.scale, active: true, opacity: 0 } };
const lbl_comp = labelOf(bubble.children[0] as NodeDef);

// --- the road --------------------------------------------------------------------------------------------------------

const cars = (name: string, place: Place, way: 1 | -1, pictures: readonly Picture[]) => {
  // Positions are relative to the row. Each row covers 990 units, and as carRight itself stands at
  // 72, its cars go from -430 to 560 in the level, the mirror image of 430 to -560 on the
  // left-hand row.
  const [startPos, endPos] =
    way < 0
      ? [
          { x: 430, y: 0 },
          { x: -560, y: 0 },
        ]
      : [
          { x: -502, y: 0 },
          { x: 488, y: 0 },
        ];
  // The pictures are used as they are for driving left and mirrored for driving right. The anchor
  // lies close to the front, so a position tells where the car's nose is and the body trails
  // behind: at -560 a car 164 wide still reaches back to about -401, which is past the road's end
  // at -360.
  return node(
    name,
    place,
    pictures.map((car, i) =>
      picture(
        `car${i}`,
        car,
        { ...startPos, ...hidden, anchorX: 0.03, anchorY: 0.07, scaleX: -way },
        component(Car_222_1, { startPos, endPos }),
        picture('fright', exclamationMark(64), at(70, 136, hidden), forever(0.3, { scale: [1, 1.2, 1] })),
      ),
    ),
  );
};
const carLeft = cars('carLeft', at(0, -170), -1, art.cars[0] as readonly Picture[]);
const carRight = cars('carRight', at(72, -252), 1, art.cars[1] as readonly Picture[]);
const zebraCrossing = picture('zebraCrossing', art.zebra(), at(55, -184, dark));

const LIGHT = { x: 92, y: -62, scale: 0.85 } as const;
const redLight = picture('redLight', art.lamp('#ff4a3c'), at(0, 263, dark));
const greenLight = picture('greenLight', art.lamp('#3fe07a'), at(0, 206));
/**
 * Only the first half of the flash's 1.2 seconds shows a burst; the repeated zeros are the pause
 * before the next.
 */
const camera_trafficLight = picture(
  'camera_trafficLight',
  art.camera(),
  at(14, 330, { opacity: 0, scale: 0.9 }),
  picture('flash', art.flash(), at(54, 4), forever(1.2, { scale: [0, 1.6, 0, 0, 0], angle: [0, 90] })),
);
const trafficLight = node('trafficLight', LIGHT, picture('lamps', art.lamps(), onFeet), redLight, greenLight, camera_trafficLight);
/**
 * Reaches from -63 to 287, so it takes in the whole post and the place on top of it where the
 * camera appears.
 */
const lights = area('lights', at(LIGHT.x + 6, 112), 150, 350);
/**
 * Has no picture of its own: it is the target laid over the bridge that is painted into the town.
 * swing_targetNode does the same for the swing.
 */
const footbridge = node('footbridge', at(246, 96, { width: 228, height: 260 }));

// --- the sky ---------------------------------------------------------------------------------------------------------

const SUN = { x: -188, y: 398 } as const;
/**
 * Points from the lamps to the sun, and 161 is the height of the red light in the level: -62 + 263
 * * 0.85 is about 161.5. This gives -280 and 237, so a beam about 367 long.
 */
const toLight = { x: SUN.x - LIGHT.x, y: SUN.y - 161 };
/**
 * The fill starts at the right end, which is at the sun, and has no extent yet; as it grows, the
 * ray leaves the sun and reaches the lamps last.
 */
const sunlight = component(Sprite, { picture: art.beam(Math.hypot(toLight.x, toLight.y)), fill: 'horizontal', fillStart: 1, fillRange: 0 });
const sunlightNode = node('sunlight', { ...SUN, anchorX: 1, angle: (Math.atan2(toLight.y, toLight.x) * 180) / Math.PI }, sunlight);
const besideSun = area('besideSun', at(-230, 390), 270, 190);
const cloud = picture('cloud', art.cloud().sized(126), at(-291.989, 386.963, dark));

// --- what there is to borrow -----------------------------------------------------------------------------------------

const things: readonly (readonly [id: number, caption: string, shown: Picture, high: number, target: typeof her, angle?: number])[] = [
  [1, '竹蜻蜓', art.copter(), 48, aroundHer],
  [5, '摄像头', art.camera(), 56, lights],
  [2, '火箭', art.rocket(), 86, aroundHer, -24],
  [7, '云朵', art.cloud(), 52, besideSun],
  [4, '铲子', art.spade(), 90, aroundHer, 24],
  [6, '无人机', art.drone(), 34, aroundHer],
  [8, '恐龙服', art.costume(), 84, aroundHer],
];
const lent = things.map(([eventId, name, shown, high, { outline }, angle = 0], i) => {
  // Seven things, so index 3 is the middle one and the row runs from -297 to 297. The guide's hand
  // starts at -297, on the first of them; a change to the row's length or order affects it too.
  const x = (i - 3) * 99;
  const caption = outlined('caption', name, 24, at(x, -457));
  // The width is worked out from the wanted height: the rocket, 90 by 190 and 86 high, becomes
  // 40.7 wide. TouchNode turns back by the same angle, so the touch area stays upright, and at 97
  // wide it fits the spacing of 99 without overlapping its neighbours.
  return {
    caption,
    item: picture(
      `item_${eventId}`,
      shown.sized((high * shown.width) / shown.height),
      at(x, -393, { angle }),
      component(DragItem_222_1, { eventId, targetNodePolygonCollider: outline, caption }),
      node('TouchNode', { width: 97, height: 130, angle: -angle }),
    ),
  };
});

/**
 * All captions come before all things, so a thing that is dragged along the shelf passes over its
 * neighbours' captions and not beneath them.
 */
const shelf = node(
  'shelf',
  {},
  lent.map(({ caption }) => caption),
  lent.map(({ item }) => item),
);

// --- what they do ----------------------------------------------------------------------------------------------------

const take_copter = picture('take_copter', art.copter().sized(84), hidden, forever(0.16, { scaleX: [1, 0.3, 1] }));
const flame = picture('flame', art.flame().sized(34), at(0, -58, { anchorY: 1, active: false }));
/**
 * Both clips write the flame's active state: rocket_working switches it on and makes it flicker,
 * and rocket_idle is there to switch it off again.
 */
const rocketPre = picture(
  'rocketPre',
  art.rocket().sized(62),
  hidden,
  component(Clips, {
    clips: [
      {
        name: 'rocket_working',
        length: 0.2,
        loop: true,
        tracks: [
          { key: 'active', node: flame, values: [1] },
          { key: 'scaleY', node: flame, values: [1, 1.5, 1] },
        ],
      },
      { name: 'rocket_idle', length: 1, tracks: [{ key: 'active', node: flame, values: [0] }] },
    ],
  }),
  flame,
);
const spade = picture('spade', art.spade().sized(38), hidden);
const UAV_working = picture('UAV_working', art.carrier().sized(124), { ...dark, ...hidden, anchorY: 0.6 }, forever(0.3, { y: [0, 3, 0] }));
/** It sways a little, as if it asked somebody to sit down. */
const qiuqianzuo1 = picture('qiuqianzuo1', art.swing(), { ...art.PIVOT, anchorY: 1 }, forever(2.4, { angle: [-9, 9, -9] }), component(Alive));
/**
 * Hangs from the same point by its upper edge as qiuqianzuo1, so the two can be exchanged without
 * a jump.
 */
const swing = picture('swing', art.ridden(), { ...art.PIVOT, anchorY: 1, opacity: 0 });
/** The nursery school judges her landing. */
const scores = node(
  'scores',
  at(0, 148, hidden),
  (
    [
      [icon('girl', 62), '10'],
      [icon('boy', 62), '10'],
      [icon('baby', 62), '9.9'],
    ] as const
  ).map(([child, score], i) =>
    picture(
      `judge${i}`,
      child,
      at(-330 + i * 58, 14),
      picture('board', art.plate(50, 32, '#ffffff', '#4a2b14'), at(0, -30), text('score', score, 24)),
    ),
  ),
);
const swing_targetNode = node('swing_targetNode', at(art.PIVOT.x, 215, { width: 150, height: 240 }));

const hole_1 = picture('hole_1', art.pit().sized(104), at(-113.776, -76, { scale: 0 }));
/**
 * In level units this is about 246 and -272, just beyond the road's lower edge at -266; hole_1 is
 * on the near pavement. Both have scale 0 until they are opened.
 */
const hole_2 = picture('hole_2', art.pit().sized(104), at(158, -210, { scale: 0 }));
/**
 * Starts where hole_1 is but belongs to a later layer: the holes are painted beneath her, the
 * molehill above her.
 */
const molehill = picture('molehill', art.molehill().sized(96), at(-113.776, -76, { ...hidden, anchorY: 0.3 }), forever(0.2, { angle: [-4, 4, -4] }));
const mask_004 = node('mask_004', { width: 0, height: 0 }, component(Mask, { inverted: true }));

// --- who waits for the onion -----------------------------------------------------------------------------------------

const husband = component(Sprite, { picture: art.hungry() });
const shout = picture('shout', art.hungry('angry'), hidden);
/**
 * Columns repeat after three puffs and durations after four, so no two of the seven share both,
 * and the smoke does not rise in step.
 */
const smoke = node(
  'smoke',
  at(26, 40),
  [0, 1, 2, 3, 4, 5, 6].map((i) =>
    picture(
      `puff${i}`,
      art.smoke(),
      at((i % 3) * 16, 0, hidden),
      forever(1.6 + (i % 4) * 0.35, { y: [0, 120], x: [0, 20, 4, 30], scale: [0.4, 1.5], opacity: [0, 190, 0] }),
    ),
  ),
);

const count = text('count', '过街 0/8', 32, at(-44, 59, { color: 0xffe27a }));
/**
 * Empty sprites, placed below over the cells that art.screen paints. The first cell is 51 by 41 at
 * 15, 49 in a picture of 252 by 172, so its middle is -85.5 and 16.5 from the centre; 57 and 47
 * are the steps of that same grid.
 */
const stamps = Array.from({ length: 8 }, () => component(Sprite));
const screen = picture(
  'screen',
  art.screen(),
  at(230, 304),
  count,
  stamps.map((stamp, i) => node(`stamp${i}`, at(-85.5 + (i % 4) * 57, 16.5 - Math.floor(i / 4) * 47), stamp)),
);

/**
 * Waits inactive to the right of the scene. The onion comes before the shopper, so that her hand
 * is painted over the stalk.
 */
const ending = node(
  'ending',
  at(640, -492, { active: false, scale: 1.25 }),
  picture('shadow', shadow(170), at(0, 6)),
  picture('onion', art.onion(), at(art.ONION.x, art.ONION.y + 190, { anchorY: 0.22, angle: -14 })),
  picture('shopper', art.shopper(), onFeet),
  openMouth(art.granny, onFeet),
);
/**
 * The angle follows the bridge's deck, which falls 132 over 220, or about 31 degrees. The plain
 * board and the lit one share this place, and the lit one is larger and comes later, so it covers
 * the other.
 */
const sign = at(262, 94, { angle: -31 });
const bridge = node(
  'bridge',
  { ...sign, ...hidden },
  picture('lit', art.plate(150, 46, '#ffd23e', '#f2483f'), {}, outlined('words', '人行天桥', 32)),
  picture('ring', foundRing(190), at(0, 0, { scaleX: 1.1, scaleY: 0.7 })),
);
const board = (label: string, size: number, place: Place, shown: Picture, more = {}) =>
  picture(label, shown, place, text('words', label, size, { color: 0xffffff, ...more }));

/**
 * Two empty layers in her units, one before her and the cars and one after them. What is put into
 * node_1 is painted behind them, what is put into node_2 in front, and coordinates stay valid when
 * something changes from one to the other.
 */
const node_1 = node('node_1', LAYER);
const node_2 = node('node_2', LAYER);
const splash = block('splash', 0xffffff, 720, 1700, dark);
const traffic = component(Traffic, { zebraCrossing, redLight, greenLight, carLeft, carRight, splash });

/**
 * The three bubbles and speakers are in the order of the speaker numbers used in the lines: she at
 * the kerb, he at his window, she on the far side. The nodes run from back to front, so splash has
 * to stay last to cover the whole scene.
 */
export default template('222_lv_1', LC_222_1, {
  lines,
  music: false,
  sounds: [
    clip(LC_222_1.sef_001_take_copter, endless(fx.propeller())),
    clip(LC_222_1.sef_002_rocket, fx.rocket(1.6)),
    clip(LC_222_1.sef_003_swing, fx.fall(1.3)),
    clip(LC_222_1.sef_004_spade, endless(fx.sweep(0.6))),
    clip(LC_222_1.sef_005_camera, fx.camera()),
    clip(LC_222_1.sef_006_UAV, endless(fx.buzz())),
    clip(LC_222_1.sef_007_sunlight, fx.magic(1.5)),
    clip(LC_222_1.sef_008_walk, endless(fx.stomping())),
    clip(HORN, fx.horn()),
    ...voices(arrivals, { voice: '' }, ['old']),
  ],
  bubbles: [at(-128, 96, { width: 280 }), at(-22, 288, { width: 250 }), at(70, -178, { width: 240 })],
  speakers: ['old', 'old', 'old'],
  guide: { from: { x: -297, y: -393 }, to: { x: -128, y: -10 }, hint: '挑样东西，送奶奶过去', hintAt: { x: 0, y: -312 } },
  nodes: [
    traffic,
    picture('town', art.town(), {}, component(ShowTapOnRect)),
    picture('sun', art.sun(), { ...SUN, scale: 0.86 }, forever(12, { angle: [-6, 6, -6] }), component(Alive)),
    text('nursery', '幼儿园', 26, at(-300, 92)),
    text('notice', '秋千 老少皆宜', 21, at(-288, 64)),
    text('shop', '啥都有超市', 34, at(-70, 135, { color: 0xffffff })),
    board('葱没有', 26, at(-10, 26, { angle: -4 }), art.plate(100, 44, '#fff8e8', '#f2483f'), { color: 0xd8352c }),
    board('人行天桥', 20, sign, art.plate(96, 28, '#5f8fa8', '#e9f3f5')),
    screen,
    node('husband', at(-22, 232), husband, component(Alive), shout, smoke),
    qiuqianzuo1,
    swing,
    scores,
    swing_targetNode,
    zebraCrossing,
    node('ground', LAYER, hole_1, hole_2),
    footbridge,
    trafficLight,
    lights.def,
    node_1,
    oldGrannyNode,
    node('underground', LAYER, molehill),
    carLeft,
    carRight,
    sunlightNode,
    besideSun.def,
    cloud,
    her.def,
    aroundHer.def,
    node_2,
    bridge,
    picture('cloth', art.cloth(), at(0, -420)),
    shelf,
    ending,
    // What she is given on her way.
    node('spare', LAYER, take_copter, rocketPre, spade, UAV_working, mask_004, diaNode),
    splash,
  ],
  props: {
    traffic,
    oldGrannyNode,
    node_1,
    node_2,
    diaNode,
    lbl_comp,
    oldGrannyTouchNode: her.def,
    swing_targetNode,
    footbridge,
    lights: lights.def,
    take_copter,
    rocketPre,
    qiuqianzuo1,
    swing,
    scores,
    spade,
    hole_1,
    hole_2,
    molehill,
    mask_004,
    camera_trafficLight,
    UAV_working,
    cloud,
    sunlight,
    shelf,
    husband,
    shout,
    smoke,
    count: labelOf(count),
    stamps,
    ending,
    bridge,
  },
});

export { help } from './help';

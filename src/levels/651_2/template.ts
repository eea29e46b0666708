/*
 * Builds the scene that the controller plays in: the bed with patient and nurse, the moving road,
 * the gates, the things that fall, and the opening and closing scenes. The controller finds parts
 * by name, by position among their siblings or through props, so names and the order of children
 * are as binding as code. Scenes and effects that wait for their moment start inactive, and the
 * controller switches them on.
 */
import { icon } from '../../art/icon';
import { dizzyMark, sleepMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { shadow } from '../../art/shapes';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node, type Picture } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv651_2_LevelCtrl } from './lv651_2_LevelCtrl';

const [left, right] = art.running.map((pose, i) => picture(`step${i}`, pose, { active: i === 0 })) as [NodeDef, NodeDef];
/**
 * An easing of 0 holds each value until the next key, as a picture is either shown or not. Left
 * goes 1, 0, 1 while right goes 0, 1, 0, so the two legs take turns.
 */
const strides = { key: 'active', easing: () => 0 } as const;
const running = component(Clips, {
  playOnLoad: true,
  clips: [
    {
      name: 'run',
      length: 0.36,
      loop: true,
      tracks: [
        { ...strides, node: left, values: [1, 0, 1] },
        { ...strides, node: right, values: [0, 1, 0] },
        { key: 'y', values: [0, 9, 0, 9, 0] },
      ],
    },
  ],
});
/** Laid over whoever speaks. */
const mouth = (speaks: Picture): NodeDef => picture('mouth', speaks, { active: false });

/**
 * No face is chosen at first, so she looks ahead. The controller picks 0 for praise, 1 for
 * scolding and 2 for a loss, which fixes the order of art.nurseFaces.
 */
const nurse = node(
  'nurse',
  at(0, 468, { scale: 0.66 }),
  running,
  left,
  right,
  choice('face', {}, -1, ...art.nurseFaces.map((face, i) => picture(`face${i}`, face))),
  mouth(art.nurseSpeaks),
);

const crosses = [-86, -20, 52, 96].map((x, i) => outlined(`cross${i}`, '+', 76 + (i % 2) * 22, at(x, 90 + (i % 2) * 70, { color: 0x7dffb4 })));
/**
 * The clip doesn't play on load: recover plays it and then hides the node again. Each cross has to
 * be both in the tracks and among the children.
 */
const huifuNode = node(
  'huifuNode',
  { active: false },
  component(Clips, {
    clips: [
      {
        name: 'heal',
        length: 0.7,
        tracks: crosses.flatMap((cross) => [
          { node: cross, key: 'y' as const, values: [0, 150] },
          { node: cross, key: 'opacity' as const, values: [0, 255, 255, 0] },
        ]),
      },
    ],
  }),
  ...crosses,
);

/** Where the head lies on its pillow. */
const pillow = at(0, 189, { scale: 0.8 });
/**
 * Later children cover earlier ones, so the blanket lies over the patient. The inner choice is
 * picked by index: art.lying has to fill 0 to 3 for pose4, pose5 and pose6 to land on SITTING, UP
 * and DOZING. Only pose0 and pose6 have a mouth, the two that mouthOf asks for.
 */
const role = node(
  'role',
  at(0, -466, { width: 240, height: 480, anchorY: 0 }),
  picture('shadow', shadow(240, 50), at(0, 8)),
  picture('bingchuang', art.bed(), at(0, 150)),
  picture('straps', art.straps(), at(0, 358)),
  choice(
    'role',
    {},
    0,
    ...art.lying.map((head, i) => picture(`pose${i}`, head, pillow, i === 0 && mouth(art.sickMouth))),
    picture('pose4', art.sitting, at(0, 216, { scale: 0.8 })),
    picture('pose5', art.cured, at(0, 218, { scale: 0.9 }), forever(0.4, { y: [0, 14, 0] })),
    picture('pose6', art.dozing, pillow, mouth(art.dozingMouth), picture('zzz', sleepMark(80), at(84, 70), beating())),
  ),
  picture('role_fail', art.weaver, { ...pillow, active: false }, forever(1, { y: [0, 5, 0, -5, 0] })),
  picture('bingchuang-shou', art.blanket(), at(0, 88), picture('hands', art.hands())),
  nurse,
  picture('ouch', dizzyMark(150), at(0, 286, { active: false }), forever(0.5, { angle: [-8, 8, -8] })),
  huifuNode,
  // Narrower than the way from lane to lane: the bed never stands in two.
  node('rect', { width: 150, height: 480, anchorY: 0 }),
);

/**
 * The nodes can share one name because showGate picks by position: in the wave with index 2 the
 * right treatment is 2 * 2 + 1 = 5, the syringe.
 */
const treatment = (shown: Picture, words: string): NodeDef =>
  node('treatment', {}, picture('icon', shown, at(0, 134)), outlined('words', words, 36, at(0, 50)));
/** For each wave what videos recommend, then what doctors do. */
const treatments = (): NodeDef =>
  choice(
    'sp',
    {},
    0,
    treatment(icon('mouth', 96), '用嘴去吸'),
    treatment(icon('potable-water', 96), '清水冲洗'),
    treatment(icon('toothbrush', 96), '抹牙膏'),
    treatment(icon('ice', 96), '冰袋冷敷'),
    treatment(icon('bowl-with-spoon', 96), '喝绿豆汤'),
    treatment(icon('syringe', 96), '打血清'),
    treatment(icon('woman-dancing', 96), '跳广场舞'),
    treatment(icon('person-in-bed', 96), '躺平别动'),
    treatment(icon('socks', 96), '臭袜子熏醒'),
    treatment(icon('lungs', 96), '吸氧'),
    treatment(icon('mobile-phone', 96), '拍短视频'),
    treatment(icon('ambulance', 96), '送急诊'),
  );
/**
 * The left gate comes first, since passGates takes child 0 for a bed left of the middle and child
 * 1 for one right of it. Each gate gets its own set of treatments, as the two show different ones.
 */
const plate = node(
  'plate',
  { active: false },
  picture('item1', art.gantry('#2f9a78'), at(-170, 92), treatments()),
  picture('item2', art.gantry('#3f7fc0'), at(170, 92), treatments()),
);

/**
 * Seen until the controller first writes the distance: six waves of 100 metres each.
 */
const distance = text('distance', '还有6个路口，600米', 27, at(0, -40, { color: 0xffffff }));
/**
 * The hope must stay the first child, because updataKg writes to child 0. It is anchored at its
 * right end and the goal at its left, so a longer number grows away from the "/1000".
 */
const weightcountui = picture(
  'weightcountui',
  art.hospital(),
  at(0, 372),
  text('hope', '生还希望：0', 38, at(126, 41, { color: 0x7dffb4, anchorX: 1 }), { maxWidth: 250 }),
  text('goal', '/1000', 38, at(128, 41, { color: 0xffffff, anchorX: 0 })),
  distance,
);

const good = 0x9ff07a;
const bad = 0xff8a7a;
const falling = (name: string, shown: Picture, worth: string, color: number): NodeDef =>
  node(name, {}, picture('thing', shown, {}, forever(1.2, { angle: [-16, 16, -16] })), outlined('worth', worth, 32, at(0, -58, { color })));
/**
 * The names match prename in the controller's lists, and the worth written below each thing
 * repeats its num there.
 */
const temp = node(
  'temp',
  { active: false },
  falling('1', icon('pill', 92), '+5', good),
  falling('2', icon('adhesive-bandage', 96), '+5', good),
  falling('3', icon('bubble-tea', 96), '-5', bad),
  falling('4', icon('hot-pepper', 96), '-5', bad),
);

/**
 * The spacing has to equal PIECE. The last piece starts at 535 - 4 * 423.5 = -1159, below BEHIND,
 * so the first update lifts it by 5 * 423.5 to about 958, one piece above the first.
 */
const road = node('road', {}, ...[0, 1, 2, 3, 4].map((i) => picture(`zhongxian${i + 1}`, art.piece(i), at(0, 535 - i * 423.5))));
/**
 * Each streak takes 0.17 seconds longer than the one before, so they don't fall in step.
 */
const streaks = [-232, -90, 100, 226].map((x, i) => picture(`streak${i}`, art.streak(), at(x, 380), forever(0.8 + i * 0.17, { y: [0, -1400] })));

/**
 * The bite is drawn over the dreamer and stays hidden until the spider has come down: it drops
 * 595, springs back 80 and settles at 635.
 */
const startScene = node(
  'startScene',
  { active: false },
  picture('den', art.den()),
  node(
    'role',
    at(-60, -90, { scale: 1.3 }),
    picture('dreamer', art.dreamerOffers),
    picture('yaoheng', art.bite, { active: false }),
    mouth(art.dreamerSpeaks),
  ),
  picture(
    'zhizhuwang',
    art.spider(),
    at(-50, 890, { active: false }),
    once(1.2, { y: [0, -595, -515, -635] }, { times: [0, 0.5, 0.72, 1], name: 'bite' }),
  ),
);

const end = node(
  'end',
  { active: false },
  picture('ward', art.ward()),
  picture('climber', art.climber, at(-60, -30), forever(0.8, { angle: [-5, 5, -5] })),
  picture('friend', icon('spider', 84), at(110, 120), forever(1.6, { y: [0, -26, 0] })),
  picture('doctor', art.doctor, at(-230, -330, { scale: 0.8 })),
  picture('nurse', art.nurse, at(190, -330, { scale: 0.8 })),
  ...confettiRain(),
);

const dropNode = node('dropNode', at(0, 450));

/**
 * Later nodes cover earlier ones: things fall in front of the bed but come out from behind the
 * sky. The bubbles and speakers stand in the order hero, nurse, patient, and the keys of props are
 * the names of the controller's fields.
 */
export default template('651_lv_2', lv651_2_LevelCtrl, {
  lines,
  bubbles: [at(-60, 122, { width: 330 }), at(0, 90, { width: 240 }), { x: 128, y: -262, width: 220, left: 112 }],
  guide: { from: { x: 0, y: -300 }, to: { x: 165, y: -300 }, hint: '按住病床左右拖，别松手！', hintAt: { x: 0, y: -458 } },
  speakers: ['man', 'woman', 'man'],
  sounds: [clip('lv651_2_sucess', fx.magic(0.7))],
  nodes: [
    picture('ground', art.road()),
    road,
    ...streaks,
    node('gates', at(0, 300), plate),
    role,
    dropNode,
    picture('sky', art.sky(), at(0, 570)),
    weightcountui,
    temp,
    end,
    startScene,
  ],
  props: { role, dropNode, road, distance, huifuNode, plate, temp, startScene, end, weightcountui },
});

export { help } from './help';

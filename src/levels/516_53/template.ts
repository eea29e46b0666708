/*
 * Builds the node tree of the level and hands it to the controller together with the lines, the
 * bubbles and the guide. The controller reaches into this tree by child name and by child order,
 * so both are fixed from its side: bodies, signs and endings are picked by index, faces and mouths
 * by name. The hall is what she trains in; startScene and end begin inactive and are switched on
 * by start, gameEnd and showLoss. Weights written here are only labels, while the sums are done
 * with the numbers in the controller.
 */
import { ON_SOLES } from '../../art/figure';
import { icon } from '../../art/icon';
import { angerMark, sparkleMark, sweatMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { nameTag, shadow } from '../../art/shapes';
import { beating, breathing, confettiRain, forever } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node, type Picture } from '../../engine';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_53_LevelCtrl } from './lv516_53_LevelCtrl';

/**
 * The burger is only a first filling: feed gives both pieces the picture of what was just caught
 * before it plays the clip.
 */
const food1 = picture('food1', icon('hamburger', 74), at(-96, -40, { active: false }));
const food2 = picture('food2', icon('hamburger', 74), at(96, -40, { active: false }));
/**
 * Both pieces run the same course mirrored, x to 84 and to -84, shrink to a fifth and are switched
 * off at the end. The clip hangs on pose0 because feed plays it on child 0 of the inner role, the
 * body of the heaviest level.
 */
const bites = component(Clips, {
  clips: [
    {
      name: 'eat',
      length: 0.9,
      tracks: [
        { node: food1, key: 'active', values: [1, 1, 0] },
        { node: food1, key: 'x', values: [0, 66, 84], times: [0, 0.5, 1] },
        { node: food1, key: 'y', values: [0, 62, 66], times: [0, 0.5, 1] },
        { node: food1, key: 'scale', values: [1, 1, 0.2], times: [0, 0.5, 1] },
        { node: food2, key: 'active', values: [1, 1, 0] },
        { node: food2, key: 'x', values: [0, -66, -84], times: [0, 0.5, 1] },
        { node: food2, key: 'y', values: [0, 62, 66], times: [0, 0.5, 1] },
        { node: food2, key: 'scale', values: [1, 1, 0.2], times: [0, 0.5, 1] },
      ],
    },
  ],
});

/**
 * Bodies go from the heaviest to the slimmest, one for each of the five levels, since updataKg
 * shows child HEAVIEST - level. At 480 pounds the first step that is not exceeded is 500, so the
 * level is 3 and child 4 - 3 = 1 appears, the first of the slimmer ones.
 */
const [heaviest, ...slimmer] = art.bodies as [Picture, ...Picture[]];
/**
 * Each face bears its key in art.heads as its name, and showOnly finds it by that. The sad one is
 * on at first because it is the mood of level 4, at which she starts.
 */
const faces = Object.entries(art.heads).map(([mood, head]) =>
  picture(mood, head, { active: mood === 'sad' }, mood === 'straining' && picture('sweat', sweatMark(48), at(92, 96), beating())),
);
const role = node(
  'role',
  at(0, -466, { width: 230, height: 370, anchorY: 0 }),
  picture('shadow', shadow(210)),
  picture('tail', art.tail, ON_SOLES),
  node('head', ON_SOLES, faces),
  node(
    'role',
    ON_SOLES,
    picture('pose0', heaviest, {}, bites, food1, food2),
    ...slimmer.map((body, i) => picture(`pose${i + 1}`, body, { active: false })),
  ),
  // Narrower than the way from lane to lane: she never stands under two.
  node('rect', { width: 156, height: 354, anchorY: 0 }),
);

/**
 * Posing comes first, as the rest state to which showMood returns. The x given here does not last:
 * update sets it to 0.6 of hers, so with her at 160 the dream stands at 96.
 */
const dream = choice(
  'dream',
  at(0, 66, { scale: 0.74 }),
  0,
  picture('posing', art.posing, {}, breathing()),
  picture('cheering', art.cheering, {}, forever(0.4, { y: [0, 16, 0] }), picture('sparkle', sparkleMark(80), at(96, 120), beating())),
  picture('burst', art.burst, {}, forever(0.2, { angle: [-2, 2, -2] })),
);

/**
 * Has to be called 'mouth', the name under which mouthOf looks for it at whoever speaks.
 */
const speaking = (mouth: Picture): NodeDef => picture('mouth', mouth, { active: false });

/**
 * Both faces start hidden and lie over the body, which shows the calm trainer by itself. That is
 * why showMood can call showOnly on 'face' without a name.
 */
const trainer = node(
  'trainer',
  at(-284, -20, { scale: 0.86 }),
  picture('body', art.trainer),
  node(
    'face',
    {},
    picture('pleased', art.trainerFaces.pleased, { active: false }),
    picture('furious', art.trainerFaces.furious, { active: false }, picture('anger', angerMark(90), at(78, 126), beating())),
  ),
  speaking(art.trainersMouth),
);

const sign = (picked: Picture, words: string): NodeDef =>
  node('sign', {}, picture('icon', picked, at(0, 14)), outlined('words', words, 40, at(0, -58)));
/**
 * The signs must keep the order of stations, because showGate picks one by its index there. Equal
 * operations still get their own signs, as indexOf compares objects: the first -100 is entry 3,
 * boxing, and the second is entry 6, yoga.
 */
const station = (name: string, x: number, colour: string): NodeDef =>
  picture(
    name,
    art.station(colour),
    at(x, 85),
    outlined('lbl', '', 58, at(0, 149)),
    choice(
      'station',
      {},
      0,
      sign(icon('pot-of-food', 92), '自助餐'),
      sign(icon('running-shoe', 92), '跑步机'),
      sign(icon('poultry-leg', 92), '炸鸡桶'),
      sign(icon('boxing-glove', 92), '拳击'),
      sign(icon('bubble-tea', 92), '奶茶'),
      sign(icon('goggles', 92), '游泳'),
      sign(icon('person-in-lotus-position', 92), '瑜伽'),
      sign(icon('hot-springs', 92), '桑拿'),
    ),
  );
const plate = node('plate', { active: false }, station('item1', -170, '#ff8a2c'), station('item2', 170, '#3a63d8'));

const led = (name: string, words: string, size: number, place = {}) => text(name, words, size, { color: 0xffa53c, ...place }, { maxWidth: 216 });
/**
 * The text has to stay child 0, where updataKg writes the weight. Its first words match the 700
 * pounds with which the controller starts.
 */
const weightcountui = picture('weightcountui', art.scoreboard(), at(0, 405), led('count', '700斤', 58, at(0, 1)));

const gatesLeft = picture('gatesLeft', nameTag(180, 46), at(262, 184), text('left', '还剩4道门', 30, at(0, 1)));

/**
 * Gaining is bad here, so plus is red and minus is green.
 */
const bad = 0xff8a7a;
const good = 0x9ff07a;
/**
 * A negative number brings its own sign, a positive one needs the plus added: 20 becomes a red
 * +20, and -10 stays a green -10.
 */
const falling = (name: string, shown: Picture, worth: number): NodeDef =>
  node(
    name,
    {},
    picture('thing', shown, {}, forever(1.4, { angle: [-14, 14, -14] })),
    outlined('worth', `${worth > 0 ? '+' : ''}${worth}`, 32, at(0, -56, { color: worth > 0 ? bad : good })),
  );
/**
 * One entry for each of the controller's kinds, named by its prename. The worth repeats calc and
 * num, so a change in one place must be made in the other too, or the label would promise a
 * different weight.
 */
const temp = node(
  'temp',
  { active: false },
  falling('hanbao', icon('hamburger', 90), 20),
  falling('ji', icon('poultry-leg', 92), 20),
  falling('kel', art.cola(), 5),
  falling('ningm', icon('lemon', 80), -5),
  falling('yaling', art.weight(), -10),
);

/**
 * Shown only during the first two dialogues. Her head is stretched to 1.2, the same width that
 * cheeks gives the heaviest level in the hall.
 */
const startScene = node(
  'startScene',
  { active: false },
  picture('entrance', art.entrance()),
  text('poster', '练成一道', 40, at(-200, 340, { color: 0xffffff })),
  text('poster2', '闪电', 50, at(-222, 262, { color: 0xffd23e })),
  picture('dial', art.dial(), at(30, 30)),
  led('broken', '救命', 66, at(30, 204)),
  picture('crushed', art.crushed(), at(-150, -396)),
  picture('tail', art.tail, at(-150, -214)),
  picture('head', art.heads.shocked, at(-150, -214, { scaleX: 1.2 }), speaking(art.herMouth)),
  picture('body', heaviest, at(-150, -214), breathing()),
  picture('trainer', art.trainerTalking, at(168, -200, { scale: 1.05 }), speaking(art.trainersMouth)),
);

/**
 * The order counts: gameEnd shows child 0 for a win and showLoss child 1. The empty 'role' at the
 * bench is the seat to which showLoss adds a clone of her, with the weight and shape she has
 * reached.
 */
const end = node(
  'end',
  { active: false },
  node(
    'won',
    { active: false },
    picture('hall', art.hall()),
    picture('mirror', art.grandMirror(), at(176, 50)),
    picture('reflection', art.dazzlingBack, at(186, 10, { scaleX: -0.9, scaleY: 0.9, opacity: 225 })),
    picture('trainer', art.trainerCrying, at(-270, -130, { scale: 0.9 }), breathing()),
    picture('star', art.dazzling, at(-80, -250, { scale: 1.05 }), forever(1.2, { angle: [-3, 3, -3] }), speaking(art.herMouth)),
    picture('sparkle', sparkleMark(110), at(30, -110), beating()),
    ...confettiRain(),
  ),
  node(
    'lost',
    { active: false },
    picture('shop', art.chickenShop()),
    text('name', '肥来炸鸡', 60, at(0, 366, { color: 0xc8342c })),
    picture('host', art.host, at(220, -120), speaking(art.hostsMouth)),
    picture('buckets', art.buckets(), at(-270, -170)),
    picture('bench', art.bench(), at(-40, -440)),
    node('role', at(-40, -426)),
  ),
);

const dropNode = node('dropNode', at(0, 450));
/**
 * The hoops hang 160 apart, just more than the 156 of her rect.
 */
const hoops = [-160, 0, 160].map((x, i) => picture(`hoop${i}`, art.hoop(), at(x, 352)));

/**
 * Bubbles stand in the order of the numbers in the lines file, so entry 4 is the trainer in the
 * hall, as it is in speakers. Whatever is listed in props must also hang somewhere in nodes; plate
 * does so inside 'gates'.
 */
export default template('516_lv_53', lv516_53_LevelCtrl, {
  lines,
  bubbles: [
    at(-130, -20, { width: 320 }),
    at(168, 10, { width: 270 }),
    at(-80, -66, { width: 380 }),
    at(200, 74, { width: 330 }),
    at(-232, 130, { width: 240 }),
  ],
  speakers: { 4: 'man' },
  guide: { from: { x: 0, y: -300 }, to: { x: 165, y: -300 }, hint: '按住别松手，过门减得最多', hintAt: { x: 0, y: 245 } },
  nodes: [
    picture('hall', art.hall()),
    dream,
    trainer,
    node('gates', at(0, 150), plate),
    role,
    gatesLeft,
    dropNode,
    ...hoops,
    weightcountui,
    temp,
    end,
    startScene,
  ],
  props: { role, dropNode, dream, trainer, plate, temp, startScene, end, weightcountui, gatesLeft },
});

export { help } from './help';

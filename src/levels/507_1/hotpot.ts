/*
 * Builds the hot pot level out of guests, menus, buttons and table, and hands it to the template
 * together with its controller. A guest is a set of still or gently moving frames, and acts string
 * these frames into timed motions, which the controller starts by name. Guests, seats and speech
 * bubbles are matched by index, and menus are matched to the steps in the same way. The controller
 * reaches its nodes through the props, so their names have to agree with its fields.
 */
import { icon } from '../../art/icon';
import { sparkleMark, stinkMark } from '../../art/marks';
import { outlined, picture } from '../../art/nodes';
import { type Person, person } from '../../art/people';
import { finger } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import { at, component, type NodeDef, node, type Place } from '../../engine';
import { Common_scaleForever } from '../../script/common/Common_scaleForever';
import { Alive } from '../../script/common/signs';
import { button } from '../../script/layer/kit';
import { template } from '../toolkit/frame';
import { figure } from '../toolkit/scene';
import { type Act, actor, manners, mannersOf } from './acting';
import { bitterGourd, choppedGarlic, choppedOnion, chopsticks, hotWater, icedWater, menu, menuCard, mug, toBeCut } from './dishes';
import { banner, board, hotpotRoom, hotpotTable, setting, soup } from './hotpotArt';
import { lines } from './lines';
import { lv507_1_levelCtrl } from './lv507_1_levelCtrl';

/** Everything that a guest does in the course of an evening. */
function framesOf(guest: Person, inner: 1 | -1) {
  // Only for the frame in which he fans himself. The list of extras is given anew, so the old ones
  // are copied in, or the glasses and earrings would be lost; one guest has none, hence the empty
  // list.
  const glowing = guest.with({ skin: '#f79a86', extras: [...(guest.look.extras ?? []), 'redCheeks'] });
  // It ends on the value it began with, so that the loop repeats without a jump.
  const shivering = forever(0.14, { x: [-3, 3, -3] });
  // The common manners come first, so a frame of the same name below would replace them. With
  // inner, things are put on the side towards the middle of the table: the flake is at 60 for the
  // guests on the left and at -60 for those on the right.
  return {
    ...mannersOf(guest, 'standing', inner),
    drinks: picture('drinks', guest.whole('bored', { right: 'mouth' }, mug())),
    blows: picture(
      'blows',
      guest.whole('kissing', { right: 'heart' }, mug()),
      {},
      picture('steam', icon('dashing-away', 40), at(-30, -22, { angle: -90 }), forever(0.6, { y: [0, 8], opacity: [255, 90] })),
    ),
    freezes: picture('freezes', guest.whole('scared', 'crossedArms'), {}, shivering, picture('flake', icon('snowflake', 38), at(inner * 60, 120))),
    eats: picture('eats', guest.whole('calm', { right: 'chin' }, chopsticks()), {}, forever(0.35, { y: [0, -4, 0] })),
    grimaces: picture('grimaces', guest.whole('sick', { left: 'front', right: 'heart' }), {}, forever(0.9, { angle: [-3, 3, -3] })),
    fans: picture('fans', glowing.whole('hurt', { left: 'front', right: 'wave' }), {}, forever(0.2, { angle: [-1.5, 1.5, -1.5] })),
    reeks: picture(
      'reeks',
      guest.whole('talking', { left: 'front', right: 'front' }),
      {},
      node(
        'breath',
        at(inner * 62, -24),
        forever(0.8, { y: [0, 22], opacity: [255, 160] }),
        picture('smell', stinkMark(44, '#6f9a1f'), at(0, 26)),
        outlined('words', '哈～', 28, { color: 0xd9f07a }),
      ),
    ),
  };
}

/**
 * Taken from the frames themselves, so that a misspelt frame in the acts does not compile.
 */
type Frame = keyof ReturnType<typeof framesOf>;

/** The undercover plays along, but for a moment he forgets himself. */
const acts: Readonly<Record<string, Act<Frame>>> = {
  ...manners,
  zc: [
    ['calm', 1.5],
    ['chats', 0.6],
  ],
  // In three motions he blows on an iced drink, as if it was hot.
  leng1: [
    ['drinks', 0.8],
    ['freezes', 1.6],
  ],
  leng2: [
    ['blows', 1.3],
    ['drinks', 0.5],
    ['freezes', 0.7],
  ],
  'leng-cw': [
    ['denies', 0.9],
    ['freezes', 1.1],
  ],
  'leng-zq': [
    ['sweats', 0.8],
    ['blows', 1],
    ['freezes', 0.4],
  ],
  tk1: [
    ['eats', 0.7],
    ['grimaces', 1.7],
  ],
  tk2: [
    ['eats', 0.7],
    ['grimaces', 0.6],
    ['fans', 0.5],
    ['grimaces', 0.6],
  ],
  'tk-cw': [
    ['denies', 0.9],
    ['grimaces', 1.1],
  ],
  'tk-zq': [
    ['sweats', 1],
    ['fans', 0.6],
    ['grimaces', 0.4],
  ],
  wz1: [
    ['eats', 0.7],
    ['reeks', 1.6],
  ],
  wz2: [
    ['eats', 0.7],
    ['reeks', 0.9],
    ['weeps', 0.7],
  ],
  'wz-cw': [
    ['denies', 0.9],
    ['reeks', 1.1],
  ],
  'wz-zq': [
    ['sweats', 0.9],
    ['weeps', 1.1],
  ],
};

/** Ten years after school: the monitor, the top pupil, the sports captain and the belle. */
const guests: readonly Person[] = [
  person({ hair: 'sideCombed', clothes: 'shirt', colour: '#8fd0f0', second: '#3a4668', extras: ['glasses'] }),
  person({ woman: true, hair: 'bun', hairColour: '#5c3526', clothes: 'blouse', colour: '#3fa89a', second: '#3a4668', extras: ['earrings'] }),
  person({ hair: 'crop', belly: true, clothes: 'tracksuit', colour: '#4f7fd8', second: '#ffffff', skin: '#eeb98f', beard: 'chin' }),
  person({ woman: true, hair: 'swept', rearHair: 'longWavy', hairColour: '#6b3a2a', clothes: 'dress', colour: '#fff0c8', second: '#ff8fa8' }),
];

/** The two at the sides sit nearer. */
const seats = [at(-266, 128), at(-88, 145, { scale: 0.92 }), at(88, 145, { scale: 0.92 }), at(266, 128)];
/**
 * The actor has to be the first child of the figure, for there lv507_System looks for the
 * Skeleton. The two on the left face inwards with 1, the two on the right with -1.
 */
const guestAt = (k: number): NodeDef =>
  figure(`${k + 1}`, seats[k] as Place, actor(framesOf(guests[k] as Person, k < 2 ? 1 : -1), acts, 0.92 + k * 0.06));
/**
 * The position in this list is the guest's number for taps, for the undercover of a step and for
 * the bubbles, so all of them run from left to right.
 */
const peoples = node('peoples', {}, [0, 1, 2, 3].map(guestAt));

const card = menuCard('#fff3d6', '#d99a2a');
/**
 * Menus, knife, board, setting and the area for cutting share this height and move together.
 */
const MENU = -258;
/**
 * The number of right votes picks the child, so the order is that of the steps, and the controller
 * counts on the onion being at 2. Later menus wait at 600 to the right until they slide in. Only
 * the last has a second state, the chopped one, which the knife brings up.
 */
const items = node(
  'items',
  {},
  menu('ice', card, at(0, MENU), [[icedWater(), '冰水']], [[hotWater(), '开水']]),
  menu('bitter', card, at(600, MENU, { active: false }), [[bitterGourd(), '苦瓜']], [[icon('hot-pepper'), '辣椒']]),
  menu(
    'sharp',
    card,
    at(600, MENU, { active: false }),
    [
      [toBeCut(icon('garlic')), '整头大蒜'],
      [choppedGarlic(), '蒜末'],
    ],
    [
      [toBeCut(icon('onion')), '整个洋葱'],
      [choppedOnion(), '洋葱末'],
    ],
  ),
);
/**
 * Nothing to see, only an area a little smaller than the card. The knife may be dropped here once
 * the onion is served, and before that it tells whether the knife was held over food.
 */
const rect = node('rect', at(0, MENU, { width: 440, height: 150 }));
/**
 * The glint has no size at first, then swells and shrinks again, so it flashes once in each round.
 */
const kitchen = picture(
  'kitchen',
  icon('kitchen-knife', 104),
  at(300, MENU + 10),
  picture('glint', sparkleMark(34), at(26, 34), forever(1.8, { scale: [0, 0, 1, 0], angle: [0, 0, 90] })),
);

/**
 * This button, the question and the vote share one place and take turns: eating hides the button
 * and brings the question, and tapping a guest replaces that with the vote.
 */
const eatbtn = button('eatbtn', '吃', at(0, -412, { scale: 2 / 3 }), { width: 330, size: 66 });
const ask = outlined('ask', '谁不对劲？点他！', 40, at(0, -412, { active: false }));
const select = button('select', '投票', at(0, -412, { scale: 2 / 3, active: false }), { kind: 'time', width: 330, size: 60 });
/**
 * Goes away at the first touch anywhere in the level.
 */
const guide = node(
  'guide',
  {},
  outlined('words', '点击人物找到卧底', 42, at(0, 336)),
  outlined('first', '先吃一口', 36, at(-8, -480)),
  picture('finger', finger(92), at(122, -446), component(Common_scaleForever)),
);

/**
 * Later nodes cover earlier ones: the table hides the guests from the waist down, and the knife
 * passes over the food. The table is anchored at its upper edge, so 56 is where it begins.
 */
export const hotpot = template('507_lv_1', lv507_1_levelCtrl, {
  bundle: '507_1',
  bar: false,
  music: false,
  lines,
  bubbles: [at(-262, 272, { width: 200 }), at(-90, 282, { width: 200 }), at(90, 282, { width: 200 }), at(262, 272, { width: 200 })],
  nodes: [
    picture('room', hotpotRoom()),
    picture('banner', banner(), at(0, 404), outlined('words', '十年同学会', 40, at(0, 2))),
    peoples,
    picture('table', hotpotTable(), at(0, 56, { anchorY: 1 })),
    picture('soup', soup(), at(0, -34), component(Alive)),
    picture('steam', stinkMark(54, '#ffffff'), at(10, 30), forever(1.8, { y: [0, 40], opacity: [0, 170, 0] })),
    picture('board', board(), at(300, MENU)),
    picture('setting', setting(), at(-300, MENU)),
    items,
    rect,
    kitchen,
    eatbtn,
    ask,
    select,
    guide,
  ],
  props: { peoples, items, select, eatbtn, ask, kitchen, rect, guide },
});

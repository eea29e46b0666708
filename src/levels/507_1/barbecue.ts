/*
 * Builds a barbecue on the beach with four guests around a grill, and passes the parts that change
 * to its controller. Each guest is a set of whole pictures, of which a named motion shows one at a
 * time for the seconds given in acts. The guests share these motions and differ in looks, posture
 * and speed. The seats also place the fans and the speech bubbles, so moving a seat moves all
 * three. Of the menus and of the controls at the bottom, only the first is visible at the start.
 */
import { icon } from '../../art/icon';
import { musicMark, sparkleMark, stinkMark } from '../../art/marks';
import { outlined, picture } from '../../art/nodes';
import { type Person, person, type Stance } from '../../art/people';
import { forever } from '../../art/things/moving';
import { stool } from '../../art/things/seats';
import { at, component, type NodeDef, node, type Place } from '../../engine';
import { Alive } from '../../script/common/signs';
import { button } from '../../script/layer/kit';
import { template } from '../toolkit/frame';
import { figure } from '../toolkit/scene';
import { type Act, actor, manners, mannersOf } from './acting';
import { awning, coolBox, duskBeach, grill, grin, lamps, palmFan } from './beachArt';
import { menu, menuCard, mineralWater, mustard, skewer, soda, soySauce } from './dishes';
import { lines } from './lines';
import { lv507_2_levelCtrl } from './lv507_2_levelCtrl';

/**
 * Draws one guest in every frame the acts can ask for. inner is 1 for the guests on the left and
 * -1 for those on the right: the hiccup of the guest at x -250 stands at -250 + 74 = -176, its
 * mirror at 176. What sits on the face, like the teeth, isn't mirrored.
 */
function framesOf(guest: Person, stance: Stance, inner: 1 | -1) {
  // Kept so that the red nose is added to what the guest already wears; a guest without extras
  // starts from an empty list.
  const { extras = [] } = guest.look;
  // Without "as const" the arms would widen to plain strings and no longer fit the type of an arm.
  const resting = { stance, left: 'front', right: 'front' } as const;
  // The shared manners come first, so a frame added below under one of their names would replace
  // it.
  return {
    ...mannersOf(guest, stance, inner),
    bites: picture('bites', guest.whole('calm', { stance, right: 'chin' }, skewer()), {}, forever(0.35, { y: [0, -4, 0] })),
    savours: picture('savours', guest.whole('winking', { stance, left: 'front', right: 'heart' })),
    stings: picture(
      'stings',
      guest.with({ extras: [...extras, 'redNose'] }).whole('hurt', { stance, left: 'front', right: 'heart' }),
      {},
      forever(0.12, { x: [-2, 2, -2] }),
    ),
    holdsOn: picture('holdsOn', guest.whole('shy', { stance, left: 'front', right: 'chin' }), {}, forever(0.4, { x: [-1.5, 1.5, -1.5] })),
    hiccups: picture(
      'hiccups',
      guest.whole('shocked', resting),
      {},
      forever(0.4, { y: [0, 12, 0, 0] }),
      outlined('hic', '嗝！', 34, at(inner * 74, 84)),
    ),
    whistles: picture(
      'whistles',
      guest.whole('calm', { stance, left: 'front', right: 'hip' }),
      {},
      forever(1, { angle: [-4, 4, -4] }),
      picture('tune', musicMark(44), at(inner * 80, 110), forever(1, { y: [0, 30], opacity: [255, 40] })),
    ),
    refuses: picture('refuses', guest.whole('suspicious', resting), {}, forever(0.8, { x: [-3, 3, -3] })),
    beams: picture(
      'beams',
      guest.whole('happy', resting),
      {},
      picture('teeth', grin(false), at(1, 4)),
      picture('shine', sparkleMark(30), at(22, 12), forever(1, { scale: [0, 1, 0] })),
    ),
    leaf: picture('leaf', guest.whole('happy', resting), {}, picture('teeth', grin(true), at(1, 4))),
  };
}

/**
 * Taken from the frames themselves, so an act that names a frame nobody draws doesn't compile.
 */
type Frame = keyof ReturnType<typeof framesOf>;

/**
 * Seconds become shares of the whole motion: ts2 lasts 0.8 + 0.7 + 0.5 = 2, so its frames begin at
 * 0, 0.4 and 0.75. The change is sudden, without blending, and all other frames are off meanwhile.
 * The keys are the motion names, and one equal to a name in manners would override it.
 */
const acts: Readonly<Record<string, Act<Frame>>> = {
  ...manners,
  dj: [
    ['calm', 1.7],
    ['chats', 0.5],
  ],
  ts1: [
    ['bites', 0.8],
    ['savours', 1.2],
  ],
  ts2: [
    ['bites', 0.8],
    ['stings', 0.7],
    ['savours', 0.5],
  ],
  'ts1-dj': [
    ['savours', 1],
    ['calm', 1.2],
  ],
  'ts2-dj': [
    ['savours', 1],
    ['calm', 0.4],
    ['stings', 0.4],
    ['calm', 0.4],
  ],
  ts3: [
    ['sweats', 1],
    ['stings', 0.6],
  ],
  ts4: [
    ['denies', 0.9],
    ['savours', 0.9],
  ],
  hj1: [
    ['holdsOn', 1.7],
    ['hiccups', 0.4],
  ],
  hj2: [
    ['whistles', 2],
    ['hiccups', 0.4],
  ],
  hj3: [['refuses', 1]],
  'ly1-dj': [['beams', 1]],
  'ly2-dj': [['leaf', 1]],
  ly3: [
    ['leaf', 1],
    ['sweats', 0.9],
  ],
  ly4: [
    ['denies', 0.8],
    ['beams', 1.2],
  ],
};

/** An auntie on holiday, a lifeguard off duty, a girl with a ponytail, and somebody in his loudest shirt. */
const guests: readonly Person[] = [
  person({
    woman: true,
    hair: 'parted',
    rearHair: 'shoulderHigh',
    hairColour: '#4a2a20',
    clothes: 'sundress',
    colour: '#ff7f6b',
    second: '#ffffff',
    hat: 'straw',
    hatColour: '#f0cf7f',
  }),
  person({ hair: 'undercut', beard: 'fullBeard', hairColour: '#7a4a2b', clothes: 'vest', colour: '#fff3dc', second: '#e0562f', skin: '#dc9f72' }),
  person({ woman: true, hair: 'fringe', rearHair: 'ponytail', hairColour: '#2b2430', clothes: 'tShirt', colour: '#ffd23e', second: '#3f7fd0' }),
  person({ hair: 'bald', belly: true, clothes: 'blouse', colour: '#8e5fd0', second: '#f4e2b8', skin: '#f3c09a' }),
];

/** Two stand behind the grill, two sit beside it. */
const seats = [at(-250, 26), at(-82, 168), at(82, 168), at(250, 26)];
/**
 * The outer two, whose x of -250 and 250 is also that of the stools.
 */
const sits = (k: number) => k === 0 || k === 3;
/**
 * Speeds run from 0.94 to 1.09 in steps of 0.05, so guests given the same motion drift apart
 * instead of moving as one.
 */
const guestAt = (k: number): NodeDef =>
  figure(
    `${k + 1}`,
    seats[k] as Place,
    actor(framesOf(guests[k] as Person, sits(k) ? 'sitting' : 'standing', k < 2 ? 1 : -1), acts, 0.94 + k * 0.05),
  );
/**
 * Placed after the stools and before the grill in the scene, so that sitters cover their stools
 * and the grill covers the two behind it.
 */
const peoples = node('peoples', {}, [0, 1, 2, 3].map(guestAt));

/** From the mouth down to the hands. */
const rect = node(
  'rect',
  { active: false },
  seats.map(({ x = 0, y = 0 }, k) => picture(`${k + 1}`, palmFan(), at(x, y - 32), forever(1.1 + k * 0.1, { angle: [-4, 4, -4] }))),
);

const card = menuCard('#e6faf5', '#2a9d97');
/**
 * The height shared by the menus and the cool box; the crab walks 40 lower.
 */
const MENU = -262;
/**
 * Each menu offers two dishes. The sauces start in the middle, while drinks and dinner wait hidden
 * 600 to the right, so showing one of them also means bringing it to x 0.
 */
const items = node(
  'items',
  {},
  menu('sauce', card, at(0, MENU), [[soySauce(), '酱油']], [[mustard(), '芥末']]),
  menu('drink', card, at(600, MENU, { active: false }), [[mineralWater(), '矿泉水']], [[soda(), '汽水']]),
  menu('dinner', card, at(600, MENU, { active: false }), [[icon('pot-of-food'), '乱炖']], [[icon('leafy-green'), '青菜']]),
);

/**
 * At 2/3 scale the width of 330 comes to 220 on screen, and the letters to 44.
 */
const eatbtn = button('eatbtn', '吃', at(0, -416, { scale: 2 / 3 }), { width: 330, size: 66 });
/**
 * Shares its place with both buttons, so no two of the three should be active together.
 */
const ask = outlined('ask', '谁不对劲？点他！', 40, at(0, -416, { active: false }));
const select = button('select', '投票', at(0, -416, { scale: 2 / 3, active: false }), { kind: 'time', width: 330, size: 60 });

/**
 * The bubbles follow the order of the seats, 148 above each: 174 for those who sit and 316 for
 * those who stand. The fans come after grill and smoke and therefore lie over them, and the
 * controls come last, on top of everything.
 */
export const barbecue = template('507_lv_2', lv507_2_levelCtrl, {
  bundle: '507_1',
  bar: false,
  music: false,
  lines,
  bubbles: seats.map(({ x = 0, y = 0 }) => at(x, y + 148, { width: 200 })),
  nodes: [
    picture('beach', duskBeach()),
    picture('palm', icon('palm-tree', 260), at(-290, 196)),
    picture('awning', awning(), at(0, 216)),
    outlined('sign', '海风烧烤', 38, at(0, 388)),
    picture('lamps', lamps(), at(0, 446)),
    ...[-250, 250].map((x, i) => picture(`stool${i}`, stool(i ? '#3f7fd0' : '#e0562f'), at(x, -120))),
    peoples,
    picture('grill', grill(), at(0, -26)),
    ...[-104, 100].map((x, i) =>
      picture(`smoke${i}`, stinkMark(48, '#ffffff'), at(x, 84), forever(1.7 + i * 0.4, { y: [0, 44], opacity: [0, 150, 0] })),
    ),
    rect,
    picture('coolBox', coolBox(), at(-300, MENU), component(Alive)),
    picture('crab', icon('crab', 70), at(300, MENU - 40), forever(4, { x: [-18, 18, -18], y: [0, 4, 0, 4, 0, 4, 0, 4, 0] })),
    items,
    eatbtn,
    ask,
    select,
  ],
  props: { peoples, items, select, eatbtn, ask, rect },
});

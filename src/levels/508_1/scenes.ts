/*
 * Builds the four scenes aboard the bus as trees of nodes, with the cabin at the back and the
 * things to choose from in front. The controller finds its way by names (items, rolo1, rolo2/bq,
 * reactions) and by position: tapping item k shows child k + 1 of rolo1 and child k of reactions,
 * while the driver's face comes from the story. The three lists of a scene therefore have to keep
 * the order of its choices. In rolo1 the open mouth stands last, so that it doesn't shift these
 * numbers.
 */
import { icon } from '../../art/icon';
import { exclamationMark, heartMark, silenceMark, sparkleMark, sweatMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { card, field } from '../../art/panels';
import type { Arm, Mood } from '../../art/people';
import { cross, tick } from '../../art/shapes';
import { beating, breathing, forever } from '../../art/things/moving';
import { at, type NodeDef, node, type Picture } from '../../engine';
import { choice, openMouth } from '../toolkit/scene';
import * as art from './art';

const { driver, passenger } = art;

/**
 * Other things rely on these places: the seat painted into the cabin, the speech bubbles at the
 * same x in the template, and the ending in which she takes the driver's seat.
 */
export const figures = { driver: at(-180, -180, { scale: 1.25 }), passenger: at(180, -180, { scale: 1.25 }) };

/**
 * The pose has whatever type the figure's own method takes. Being an array, a Bearing has no
 * 'components' key, and that is how onBoard tells it from a finished node.
 */
type Bearing = readonly [mood: Mood, pose?: Parameters<typeof driver.whole>[1], thing?: Picture];

/**
 * Without a position of its own, the figure stands where its parent puts it.
 */
const shownAs = (who: typeof driver, name: string, [mood, pose, thing]: Bearing): NodeDef =>
  picture(name, who.whole(mood, pose, thing), {}, breathing());

/**
 * One argument sets both arms: seated('carry') carries with both, seated('front', 'wave') waves
 * with the right. As const keeps the words literal, as the type of a pose demands.
 */
export const seated = (left: Arm = 'front', right: Arm = left) => ({ stance: 'sitting', left, right }) as const;

/** The driver with his faces, by their numbers. */
const atTheWheel = (first: number, ...faces: readonly Bearing[]): NodeDef =>
  node('rolo2', figures.driver, choice('bq', {}, first, ...faces.map((face, i) => shownAs(driver, `face${i}`, face))), openMouth(driver));

/** The passenger: waiting, and with each of the things that she can choose. */
const onBoard = (...bearings: readonly (Bearing | NodeDef)[]): NodeDef =>
  choice(
    'rolo1',
    figures.passenger,
    0,
    ...bearings.map((bearing, i) => ('components' in bearing ? bearing : shownAs(passenger, `bearing${i}`, bearing))),
    openMouth(passenger),
  );

/** What comes of each choice. */
const reactions = (...three: readonly NodeDef[]): NodeDef => choice('reactions', {}, -1, ...three);

/**
 * Hidden until the controller has had the plot told. The names 1 to 3 are what a played game taps.
 * The cards stand at -224, 0 and 224, which leaves 20 between them at a width of 204; the guiding
 * hand in the template points at the outer two, so its numbers must follow.
 */
const items = (...three: readonly (readonly [thing: Picture, caption: string])[]): NodeDef =>
  node(
    'items',
    { active: false },
    three.map(([thing, caption], i) =>
      picture(
        `${i + 1}`,
        card(204, 168),
        at((i - 1) * 224, -392),
        picture('thing', thing, at(0, 28)),
        text('caption', caption, 30, at(0, -46), { maxWidth: 184 }),
      ),
    ),
  );

/**
 * What comes later covers what came before, so the drifts pass over the windscreen but behind the
 * mirror. With periods of 9 and 13 seconds, they return to the same positions together after 117.
 * The mirror is given her mood alone, as it shows no driver.
 */
const cabin = (view: art.View, seen: Mood): NodeDef[] => [
  picture('cabin', art.cabin(view)),
  picture('low', art.wisp(), at(-60, 10), forever(9, { x: [-110, 90, -110] })),
  picture('high', art.wisp(), at(60, 130), forever(13, { x: [100, -100, 100] })),
  picture('mirror', art.mirror(seen), at(0, 276), forever(2.4, { angle: [-0.8, 0.8, -0.8] })),
  picture('notice', field(196, 44, '#d8453f', 10), at(0, -62), text('words', '请勿与司机合影', 25, at(0, 0, { color: 0xffffff }))),
];

/** On the screen of the ticket machine. */
const screen = (name: string, ...shown: NodeDef[]): NodeDef => picture(name, field(92, 76, '#10303a', 10), at(0, -135), shown);

/**
 * The sponge, for instance, is k = 1: she takes the third bearing, the mirror gets its sparkle,
 * and the story turns the driver's face to 1, the shy one. The other two choices leave him bored.
 */
const scene1 = node(
  'scene1',
  {},
  cabin('stop', 'shocked'),
  atTheWheel(0, ['bored', seated()], ['shy', seated('front', 'heart')]),
  onBoard(
    ['shocked', 'gasping'],
    ['winking', 'offering', icon('mobile-phone', 64)],
    ['smug', 'pointingUp', icon('sponge', 70)],
    ['scared', 'holding', icon('garlic', 84)],
  ),
  reactions(
    picture('selfie', art.selfie(), at(0, -150, { angle: -7 })),
    node('polished', {}, picture('sparkle', sparkleMark(90), at(10, 306), beating()), picture('heart', heartMark(70), at(-290, 10), beating())),
    picture('silence', silenceMark(110), at(-62, 10), beating()),
  ),
  items([icon('mobile-phone', 84), '合影留念'], [icon('sponge', 84), '擦擦镜子'], [icon('garlic', 84), '掏出大蒜']),
);

/**
 * He starts with face 1, the hand held out, because face 0 is the one that the right payment
 * brings. What the screen shows covers the price: the machine's display lies 65 above its middle,
 * and -200 + 65 gives the -135 at which a screen is placed. The six notes fall 700 with three
 * different periods and turn in alternate directions, so the shower looks uneven.
 */
const scene2 = node(
  'scene2',
  {},
  cabin('wood', 'suspicious'),
  atTheWheel(1, ['delighted', seated('carry'), art.spiritMoney(90)], ['bored', seated('front', 'aside')]),
  picture('machine', art.ticketMachine(), at(0, -200), text('price', '买票', 36, at(0, 65, { color: 0xffc83d }))),
  onBoard(
    ['suspicious', 'thinking'],
    ['calm', 'pointingLeft', icon('credit-card', 60)],
    ['shy', 'pointingLeft', icon('mobile-phone', 60)],
    ['shocked', 'carrying', art.spiritMoney(150)],
  ),
  reactions(
    screen('card', picture('no', cross(60))),
    screen('code', picture('no', cross(60)), picture('fire', icon('fire', 70), at(0, -62), beating())),
    node(
      'change',
      {},
      screen('paid', picture('yes', tick(60))),
      [-300, -190, -70, 40, 150, 270].map((x, i) =>
        picture(`note${i}`, art.spiritMoney(74), at(x, 340), forever(1.5 + (i % 3) * 0.35, { y: [0, -700], angle: [0, i % 2 ? 200 : -200] })),
      ),
    ),
  ),
  items([icon('credit-card', 84), '刷公交卡'], [icon('mobile-phone', 84), '手机扫码'], [art.spiritMoney(100), '路边捡的钱']),
);

/** The driver with only his head turned round to the passenger. */
const turnedRound = (...moods: readonly Mood[]): NodeDef =>
  node(
    'rolo2',
    figures.driver,
    picture('wheel', art.wheel(236), at(0, -66), forever(2, { angle: [-14, 14, -14] })),
    picture('back', driver.body('back')),
    picture('arms', driver.arms({ back: true, left: 'aside', right: 'aside' })),
    choice('bq', {}, 3, ...moods.map((mood, i) => picture(`face${i}`, driver.head(mood), {}, forever(1.6, { angle: [-2, 2, -2] })))),
    openMouth(driver),
  );

/**
 * The driver starts with face 3. The faces are not in the order of the items: the wheel brings 0,
 * the pill 2 and the ghost story 1, as the story says.
 */
const scene3 = node(
  'scene3',
  {},
  cabin('bend', 'scared'),
  turnedRound('smug', 'scared', 'sick', 'happy'),
  onBoard(['scared', 'pointingLeft'], ['shocked', 'holding', art.wheel(96)], ['calm', 'offering', icon('pill', 60)], ['smug', 'cheering']),
  reactions(
    picture('hired', exclamationMark(90), at(290, 20), beating()),
    picture('relieved', heartMark(70), at(-300, 20), beating()),
    node(
      'haunted',
      {},
      picture('sweat', sweatMark(80), at(-300, 20), beating()),
      picture('ghost', icon('ghost', 110), at(0, -150), forever(1.2, { y: [0, 24, 0] })),
    ),
  ),
  items([art.wheel(88), '帮扶方向盘'], [icon('pill', 84), '递晕车药'], [icon('ghost', 84), '讲鬼故事']),
);

/**
 * The portrait and rolo3 start hidden and are faded in one after the other when she draws.
 * Meanwhile rolo1 shows the empty node 'gone', which keeps her from being there twice and the
 * later bearings at their numbers. The portrait's x of -94 puts it on the empty seat in the
 * mirror, whose middle is at 124 of 430, or 91 left of the centre. Cap and bell share face 2.
 */
const scene4 = node(
  'scene4',
  {},
  cabin('end', 'sad'),
  picture('heifugai', art.portrait(106), at(-94, 266, { active: false })),
  atTheWheel(0, ['crying', seated()], ['delighted', seated('front', 'heart')], ['smug', seated('front', 'wave')]),
  onBoard(
    ['sad', 'handOnHeart'],
    node('gone', {}),
    node('capped', {}, picture('figure', passenger.whole('shocked', 'gasping')), picture('cap', art.cap)),
    ['scared', 'pointingRight'],
  ),
  picture(
    'rolo3',
    passenger.whole('smug', { left: 'raised' }, icon('lipstick', 70)),
    at(84, -130, { scale: 1.25, active: false }),
    openMouth(passenger),
  ),
  reactions(
    picture('moved', heartMark(80), at(-290, 30), beating()),
    picture('stuck', exclamationMark(90), at(290, 20), beating()),
    picture('bell', icon('bell', 90), at(290, 30), forever(0.3, { angle: [-14, 14, -14] })),
  ),
  items([icon('lipstick', 84), '掏出口红'], [art.cap.sized(120), '试戴他的帽子'], [icon('bell', 84), '按铃下车']),
);

/**
 * In the order of the story, since the controller uses one index for both.
 */
export const scenes = [scene1, scene2, scene3, scene4];

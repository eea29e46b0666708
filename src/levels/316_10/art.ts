/*
 * Draws the school ground, the recruits, their sergeant and the small props of a drill level. The
 * uniforms start out in one flat green, and camouflaged then swaps that green and two of its
 * shades for pattern fills by searching the finished markup. Marks, notes and props are layered on
 * afterwards and keep their own colours. Most poses go through posed, while the others are put
 * together from separate body parts or cut and shifted by hand.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { heartMark, musicMark, sleepMark, sparkleMark, sweatMark } from '../../art/marks';
import { darker, lighter, shaded } from '../../art/palette';
import { type Look, type Mood, type Person, type Pose, person } from '../../art/people';
import { faceOf } from '../../art/people/face';
import { hairOf, rearHairOf } from '../../art/people/hair';
import { toonPart } from '../../art/people/toon';
import { extraOf } from '../../art/people/wear';
import { PLACE, stood } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import { bush, towerBlock, tree } from '../../art/things/city';
import type { Picture } from '../../engine';

/**
 * Besides being a colour this is a search key: camouflaged looks for its exact quoted text and for
 * its shades at 0.12 and 0.2. A part painted in another shade stays plain.
 */
const cloth = '#8fae62';
const skin = '#efbd92';

/** A football field behind which the running track and the school lie, at noon. */
export const drillGround = (): Picture => {
  const { width, height } = PLACE;
  // The control point lies 20 above the ends, so the middle of the curve rises by 10: with a top
  // of 690 it passes through 680. The path stays open to serve as a line, and V, H0 and Z are
  // added where an area is wanted.
  const edge = (top: number) => `M0 ${top}Q360 ${top - 20} ${width} ${top}`;
  const track = 690;
  // The grass is painted over the track and leaves a strip 66 high. The lane lines at 706, 724 and
  // 742 must end above 756, or the grass hides them.
  const grass = 756;
  return drawing(
    width,
    height,
    skyAt('day') +
      stood(towerBlock('#ffe3b0', 560, 250), 40, 1, 170) +
      box(100, 418, 600, 30, 8, '#e8806a') +
      stood(tree('#7fcf5a'), -300, 0.8, 168) +
      shape(`${edge(track)}V${height}H0Z`, '#e2785a') +
      line(
        each([16, 34, 52], (y) => edge(track + y)),
        '#ffe1d4',
        5,
      ) +
      shape(`${edge(grass)}V${height}H0Z`, '#86c95c') +
      each(6, (i) => box(0, grass + 40 + i * 150, width, 75, 0, '#95d56a')) +
      // The stand from which speeches are held.
      box(452, 606, 240, 100, 8, '#5f8fd0') +
      box(444, 596, 256, 20, 8, '#ffffff') +
      line('M480 640H664M480 664H664', '#8ac6ff', 7),
  );
};

/**
 * Each blotch begins 16 to the right of the last and 13 below it, so three fills begin at (6, 8),
 * (22, 21) and (38, 34).
 */
const blotches = (fills: readonly string[]) =>
  each(fills, (fill, i) => `<path d="M${6 + i * 16} ${8 + i * 13}q10 -10 18 -1t-4 12t-15 3t1 -14Z" fill="${fill}"/>`);
/**
 * The tile is measured in units of the drawing, so blotches don't stretch with the shape they
 * fill. Figures made of several camouflaged layers repeat these definitions, so one id must keep
 * one content.
 */
const pattern = (id: string, ground: string) =>
  `<pattern id="${id}" width="54" height="46" patternUnits="userSpaceOnUse"><rect width="54" height="46" fill="${ground}"/>${blotches([shaded(ground, 0.35), '#b08f5c', lighter(ground, 0.28)])}</pattern>`;

/** Puts a figure into camouflage. */
const camouflaged = (figure: Picture): string =>
  `<defs>${pattern('camo', cloth)}${pattern('camoDark', shaded(cloth, 0.16))}</defs>` +
  inset(figure, 0, 0)
    .replaceAll(`"${cloth}"`, '"url(#camo)"')
    .replaceAll(`"${shaded(cloth, 0.12)}"`, '"url(#camoDark)"')
    .replaceAll(`"${shaded(cloth, 0.2)}"`, '"url(#camoDark)"');

const uniform: Look = { hair: 'crop', clothes: 'guard', colour: cloth, second: '#d8c06a', hat: 'cap', hatColour: cloth, skin };

/**
 * The stride of three in recruit gives places 0 to 3 the entries 0, 3, 2 and 1, and then starts
 * over. A length divisible by three would spoil this: with three entries each place would get the
 * first.
 */
const cadets: readonly Person[] = [
  person(uniform),
  person({ ...uniform, extras: ['glasses'] }),
  person({ ...uniform, woman: true, hair: 'parted', rearHair: 'neckHigh' }),
  person({ ...uniform, skin: '#d9a070' }),
];

/** Two who stand side by side never look alike. */
export const recruit = (place: number): Person => cadets[(place * 3) % cadets.length] as Person;

export const posed = (who: Person, mood: Mood, pose: Pose | 'standing' = 'standing', ...more: readonly string[]): Picture =>
  layered(camouflaged(who.whole(mood, pose)), ...more);

/** One foot forward, one arm before the chest, and the other one out. */
export const step = (foot: 'left' | 'right', arm: 'left' | 'right'): Pose => ({
  stance: foot === 'left' ? 'stepLeft' : 'stepRight',
  left: arm === 'left' ? 'heart' : 'away',
  right: arm === 'right' ? 'heart' : 'away',
});

/** Half from the side. He looks to the left of the picture. */
export const turned = (who: Person): Picture => {
  const { skin: tone = skin, woman = false, hair = 'crop', rearHair, extras = [] } = who.look;
  const hairColour = '#35231d';
  const face = faceOf('calm', { brows: '#241813', iris: '#4b2a20', lashes: woman, lips: woman ? '#d9455f' : null, eyesUp: 0 });
  // The crown is painted in cloth and becomes camouflage. The peak takes a darkening of 0.25,
  // which camouflaged doesn't look for.
  const cap =
    shape('M204 226Q196 76 384 70Q572 76 564 250Q384 170 204 226Z', cloth) +
    shape('M214 206Q300 160 470 176Q310 206 222 282Q60 306 6 262Q70 206 214 206Z', darker(cloth, 0.25));
  // Narrowing and shifting the face is what turns the head: its middle at 384 lands at 22 + 0.72 *
  // 384, about 298, and so left of the middle of the skull.
  const front = moved(22, 0, face + each(extras, (extra) => extraOf(extra).over), 'scale(.72 1)');
  const behind = rearHair ? rearHairOf(rearHair, hairColour) : '';
  // The head is drawn on a larger grid than the body. The scale brings its middle from 384 to 1.4
  // + 0.335 * 384, about 130, which is the middle of a figure 260 wide.
  const head = moved(1.4, 20, behind + toonPart('head', 'head', tone) + front + hairOf(hair, hairColour) + cap, 'scale(.335 .31)');
  // Body and arms become narrower but stay centred, since 36 + 0.72 * 130 is again about 130.
  const side = (shown: Picture) => moved(36, 0, camouflaged(shown), 'scale(.72 1)');
  return layered(side(who.body()), camouflaged(layered(head)), side(who.arms({ left: 'down', right: 'down' })));
};

/** With bent knees, and without a chair. */
export const squatting = (who: Person): Picture => {
  const knee = (x: number) => oval(x, 336, 26, 30, 'url(#camoDark)') + oval(x, 366, 24, 9, '#241f2b');
  // The clip sits inside the shifted group, so it cuts in the figure's own units at 306, and the
  // cut shows at 358. The knees reach from 306 to 366 and are drawn last to cover it.
  return layered(
    `<defs>${pattern('camoDark', shaded(cloth, 0.16))}<clipPath id="waist"><rect width="260" height="306"/></clipPath></defs>`,
    `<g transform="translate(0 52)"><g clip-path="url(#waist)">${camouflaged(who.whole('calm', { left: 'front', right: 'front' }))}</g></g>`,
    knee(98),
    knee(162),
  );
};

/** One foot out, hands behind the back. */
export const atEase = (who: Person): Picture => {
  // Arms and body need the same pose to fit together. The arms are layered first, so the body
  // hides the hands.
  const pose = { stance: 'stepLeft', left: 'hip', right: 'hip' } as const;
  return layered(camouflaged(who.arms(pose)), camouflaged(who.body(pose)), camouflaged(who.head('bored')));
};

export const sleeping = (who: Person): Picture => posed(who, 'sleeping', 'standing', inset(sleepMark(70), 176, 20));
export const dancing = (who: Person, left: boolean): Picture =>
  posed(
    who,
    'happy',
    left ? { stance: 'stepLeft', left: 'up', right: 'hip' } : { stance: 'stepRight', left: 'hip', right: 'up' },
    inset(musicMark(64), left ? 186 : 10, 60),
  );
/**
 * camouflaged returns bare markup without a size, so the size is read from a lying figure first.
 */
export const lying = (who: Person): Picture => {
  const { width, height } = who.whole('winking', 'lying');
  return drawing(width, height, camouflaged(who.whole('winking', { lying: true, left: 'chin' })));
};
/** The recruit who is secretly a superhero. */
export const transforming = (): Picture =>
  layered(
    person({ ...uniform, clothes: 'superhero', colour: '#e8403f', second: '#ffd23e', hat: null, hair: 'spiky', extras: ['eyeMask'] }).whole(
      'delighted',
      {
        left: 'hip',
        right: 'raised',
      },
    ),
    inset(sparkleMark(74), 4, 70),
  );

export const thirsty = (who: Person): Picture =>
  posed(who, 'kissing', { stance: 'sitting', right: 'chin' }, inset(icon('cup-with-straw', 74), 118, 166));
export const vain = (who: Person): Picture =>
  posed(who, 'winking', { stance: 'sitting', right: 'raised' }, inset(icon('mobile-phone', 66), 186, 128), inset(heartMark(50), 20, 50));
export const caught = (who: Person): Picture => posed(who, 'scared', { left: 'salute' }, inset(sweatMark(54), 186, 60));

/**
 * The hat has a colour of its own and so stays plain, unlike the caps of the recruits.
 */
const coach = person({ ...uniform, skin: '#c98a5c', beard: null, second: '#ffd23e', hatColour: '#2f4a2b', hair: 'crop' });
export const sergeant = {
  body: (): Picture => layered(camouflaged(coach.body())),
  head: (mood: Mood): Picture => layered(camouflaged(coach.head(mood))),
  mouth: (): Picture => coach.mouth(),
  arms: (): Picture => layered(camouflaged(coach.arms({ left: 'hip', right: 'out' }))),
};

/** Head and hands, for a small frame. */
export const closeUp = (figure: Picture): Picture =>
  figure.width > figure.height ? figure.sized(140) : drawing(200, 200, inset(figure, -30, -42)).sized(140);

/** What the thirsty one believes to be a hiding place. */
export const hedge = (): Picture => bush().sized(150);

export const ticked = (): Picture =>
  drawing(44, 44, dot(22, 22, 21, '#ffffff') + dot(22, 22, 18, '#3cc46b') + line('M13 23L20 30L32 15', '#ffffff', 6));

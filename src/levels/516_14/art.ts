/*
 * Draws the pictures for a wedding on the beach at sunset: a curly groom in parts, his lips, the
 * guests, his love, his mother, some belongings and the scenery. Each group of figures has a scale
 * of its own, and the exported offsets repeat that scale so that soles can be set on a common
 * line. The lips and the rubber behind them are separate from the face, which lets a scene stretch
 * them. Looks that replace each other share a canvas or a size, so a swap does not make them jump.
 */
import { aunt } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { stinkMark } from '../../art/marks';
import { darker, lighter, shaded } from '../../art/palette';
import { FIGURE, type Mood, type Pose, type PoseName, person } from '../../art/people';
import { PLACE, stood } from '../../art/places';
import { weddingArch } from '../../art/things/party';
import type { Picture } from '../../engine';

const SIZE = 0.88;
/**
 * Sets the width outright instead of scaling the picture's own, so it suits only pictures drawn on
 * a full figure's canvas. A small one would be blown up to the size of a figure.
 */
const sized = (shown: Picture): Picture => shown.sized(FIGURE.width * SIZE);
/** How far the middle of a large figure is above its soles. */
export const UP = (372 - FIGURE.height / 2) * SIZE;

/**
 * All of the groom's parts and whole poses come from this one person, so they fit each other when
 * laid on the same point.
 */
const groom = person({
  belly: true,
  clothes: 'suit',
  colour: '#fff4e4',
  second: '#ff7f6b',
  hair: 'curls',
  hairColour: '#5a3420',
  skin: '#f0bd92',
});
export const body = (): Picture => sized(groom.body());
export const face = (mood: Mood): Picture => sized(groom.head(mood));
export const arms = (pose: PoseName | Pose): Picture => sized(groom.arms(pose));
/**
 * Only the side asked for is waving in this pose. The result is measured from the soles, as UP is,
 * and x from the middle of the figure.
 */
export const handAt = (side: 'left' | 'right') => {
  const { x, y } = groom.handAt({ [side]: 'wave' }, side);
  return { x: x * SIZE, y: UP + y * SIZE };
};
/**
 * The step completes the name of the pose: 1 gives dancing1 and 2 gives dancing2.
 */
export const dancer = (step: 1 | 2): Picture => sized(groom.whole('happy', `dancing${step}`));

/**
 * The closed lips, the open ones and the rubber take their reds from this, so a new colour reaches
 * them all.
 */
const LIPS = '#f0405f';
/** Between face and lips; it is drawn out like rubber. */
export const rubber = (): Picture => drawing(27, 30, box(0, 0, 27, 30, 0, darker(LIPS, 0.12)) + box(0, 6, 27, 7, 0, lighter(LIPS, 0.35)));
export const lips = (): Picture =>
  drawing(
    92,
    66,
    shape('M4 34Q14 4 34 8Q42 10 46 16Q50 10 58 8Q78 4 88 34Q76 62 46 62Q16 62 4 34Z', LIPS) +
      shape('M12 34Q30 26 46 32Q62 26 80 34Q62 42 46 38Q30 42 12 34Z', darker(LIPS, 0.4)) +
      line('M26 18Q32 14 38 18M30 52Q46 56 60 51', lighter(LIPS, 0.55), 5),
  );
/**
 * Has the canvas and the corners of the closed lips, at 4, 34 and 88, 34, so the mouth opens on
 * the spot.
 */
export const openLips = (): Picture =>
  drawing(
    92,
    66,
    shape('M4 34Q14 2 34 6Q42 8 46 12Q50 8 58 6Q78 2 88 34Q76 66 46 66Q16 66 4 34Z', LIPS) +
      shape('M14 34Q28 18 46 22Q64 18 78 34Q66 54 46 54Q26 54 14 34Z', '#7d2432') +
      shape('M24 27Q46 18 68 27L66 34Q46 28 26 34Z', '#ffffff'),
  );

const small = (shown: Picture): Picture => shown.sized(FIGURE.width * 0.42);
/**
 * What the guests and the love have in common. Each of them overrides the hair and the colours,
 * and whatever is not named stays as it is here.
 */
const short = person({ woman: true, clothes: 'cocktail', colour: '#ffffff' });
const guests = [
  short.with({ hair: 'swept', rearHair: 'longWavy', hairColour: '#6b3f28', second: '#ff7f6b', hat: 'flower', hatColour: '#ff7f6b' }),
  short.with({ hair: 'bun', second: '#2fb5ad', hat: 'flower', hatColour: '#2fb5ad', skin: '#e8b083' }),
  short.with({ hair: 'parted', rearHair: 'ponytail', hairColour: '#d89a3f', second: '#ff9f5a', hat: 'tiara', hatColour: '#ffd23e' }),
  short.with({ hair: 'fringe', rearHair: 'pigtails', second: '#c05fb0', hat: 'bow', hatColour: '#ff8fc0' }),
];
/** Only four are drawn: the crowd repeats them. */
export const brides = (mood: Mood, pose: PoseName): Picture[] => guests.map((guest) => small(guest.whole(mood, pose)));

const love = short.with({ hair: 'fringe', rearHair: 'longStraight', hairColour: '#2f3a5c', second: '#2fb5ad' });
const near = (shown: Picture): Picture => shown.sized(FIGURE.width * 0.8);
/**
 * The soles offset for her scale of 0.8. UP belongs to the larger 0.88 and would leave her
 * floating.
 */
export const NEAR = (372 - FIGURE.height / 2) * 0.8;
/** The hat hides what is on her ears. */
export const listening = (): Picture => near(love.with({ hat: 'straw', hatColour: '#fff3d6' }).whole('calm', 'holding', icon('tropical-drink', 70)));
/**
 * The same woman with headphones in place of the straw hat, at the same size, so that the one
 * picture can give way to the other.
 */
export const hearing = (): Picture => near(love.with({ hat: 'headphones', hatColour: '#2fb5ad' }).whole('delighted', 'shrugging'));
/**
 * Uses the scale of the groom's separate parts, so it can stand in for all of them at UP.
 */
export const speechless = (): Picture => sized(groom.whole('shocked', 'gasping'));

export const mother = (): Picture =>
  sized(aunt.with({ hair: 'rollers', clothes: 'pyjamas', colour: '#ff9fc0' }).whole('happy', 'carrying', icon('teddy-bear', 90)));

/**
 * The stink is inset after the socks and so rises in front of them.
 */
export const socks = (): Picture => drawing(110, 110, inset(icon('socks', 92), 10, 20) + inset(stinkMark(60), 46, 0));
/** With a moth that has nothing left to eat. */
export const wallet = (): Picture =>
  drawing(
    110,
    100,
    shape('M6 44L55 30L104 44V94H6Z', darker('#a8683a', 0.3)) +
      shape('M6 50H104V92Q104 98 98 98H12Q6 98 6 92Z', '#a8683a') +
      line('M16 60H94M16 88H94', '#d99a5f', 3, 'stroke-dasharray="7 6"') +
      oval(46, 18, 13, 8, '#cfd6e6', 'transform="rotate(28 46 18)"') +
      oval(68, 18, 13, 8, '#cfd6e6', 'transform="rotate(-28 68 18)"') +
      line('M57 14V28M57 14l-6 -8M57 14l6 -8', '#7d8598', 4),
  );

export const surfboard = (): Picture =>
  drawing(
    110,
    330,
    shape('M55 4Q104 70 104 190Q104 290 82 326H28Q6 290 6 190Q6 70 55 4Z', '#2fb5ad') +
      shape('M55 28Q86 90 86 190Q86 270 72 310H38Q24 270 24 190Q24 90 55 28Z', '#fff4e4') +
      oval(55, 326, 54, 9, '#e0a878'),
  );

/**
 * The side mirrors the trunk: on the left it runs from 24 over -4 to 30, on the right from 696
 * over 724 to 690.
 */
const palm = (side: -1 | 1): string => {
  const x = side < 0 ? 30 : 690;
  // The leaf is drawn with its base at 0, 0, so it turns about the top of the trunk at 330. Odd
  // and even angles take turns in the list, which makes the two greens alternate.
  const leaf = (angle: number) => moved(x, 330, shape('M0 0Q80 -46 176 6Q90 0 0 16Z', angle % 2 ? '#2f8f7a' : '#3fa88a'), `rotate(${angle})`);
  return (
    line(`M${x - side * -6} 760Q${x + side * 34} 540 ${x} 330`, '#a8684a', 26) +
    each([-150, -115, -70, -31, 8, 45], leaf) +
    dot(x - 12, 344, 14, '#7d4a34') +
    dot(x + 14, 346, 14, '#8f5640')
  );
};
export const sunsetBeach = (): Picture => {
  const { width, height } = PLACE;
  // Heights of the horizon and of the beach, counted down from the top. The water is painted 200
  // deep, to 670, so that it reaches under the wavy edge of the sand and leaves no gap.
  const [sea, sand] = [470, 590];
  // Read in two halves, the first for x and the numbers from 30 on for y. More than 30 specks
  // would make the halves overlap.
  const spots = scattered(60, 8);
  // Painted from far to near. The sun comes before the sea, which cuts it off at the horizon: its
  // middle is at 440 and its radius 112, but nothing of it shows below 470. The sand is laid
  // twice, first pale and then 22 lower in its own colour, and the strip left between them is the
  // foam. Palms and arch come last, in front of everything.
  return drawing(
    width,
    height,
    `<defs><linearGradient id="dusk" x2="0" y2="1"><stop stop-color="#ff8f8a"/><stop offset=".6" stop-color="#ffb38a"/><stop offset="1" stop-color="#ffe0a0"/></linearGradient></defs>` +
      box(0, 0, width, sea, 0, 'url(#dusk)') +
      dot(360, sea - 30, 150, '#fff0b8', 'opacity=".45"') +
      dot(360, sea - 30, 112, '#fff3c4') +
      each(
        [
          [120, 300, 1],
          [560, 240, 0.8],
          [640, 420, 0.7],
        ],
        ([x, y, s]) =>
          `<g transform="translate(${x} ${y}) scale(${s})" opacity=".75">${dot(-40, 4, 24, '#ffd8c8')}${dot(0, -12, 34, '#ffd8c8')}${dot(38, 2, 26, '#ffd8c8')}${box(-66, 4, 130, 26, 13, '#ffd8c8')}</g>`,
      ) +
      box(0, sea, width, 200, 0, '#3fc0c0') +
      shape(`M300 ${sea}H420L470 ${sand + 30}H250Z`, '#fff0b8', 'opacity=".55"') +
      line(
        each(7, (i) => `M${20 + ((i * 173) % 640)} ${sea + 22 + i * 14}q18 -10 36 0t36 0`),
        '#c9f4ee',
        5,
      ) +
      shape(`M0 ${sand}Q180 ${sand - 34} 360 ${sand}T720 ${sand - 10}V${height}H0Z`, '#eafbf6') +
      shape(`M0 ${sand + 22}Q180 ${sand - 12} 360 ${sand + 22}T720 ${sand + 12}V${height}H0Z`, '#ffd9a8') +
      each(26, (i) => oval(20 + (spots[i] ?? 0) * 680, sand + 90 + (spots[i + 30] ?? 0) * 860, 9, 4, '#f0bf8a')) +
      palm(-1) +
      palm(1) +
      stood(weddingArch('#ff7f6b'), 0, 0.57, 178),
  );
};
/** The tide, which ends a wedding that takes too long. */
export const wave = (): Picture =>
  drawing(
    760,
    900,
    shape(`M0 40${'q24 -44 48 -10t47 10'.repeat(8)}V900H0Z`, '#2fb5ad', 'opacity=".9"') +
      line(`M0 44${'q24 -44 48 -10t47 10'.repeat(8)}`, '#ffffff', 12) +
      line('M60 140q24 -14 48 0t48 0M420 180q24 -14 48 0t48 0M220 260q24 -14 48 0t48 0M560 300q24 -14 48 0t48 0', shaded('#8fe8de', 0.05), 8),
  );

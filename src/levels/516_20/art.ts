/*
 * Draws the pictures of the level: the heroine in each state, her lover, the things she is offered
 * and the grove by the river. People come from figure builders that are varied with changes of
 * look, while objects and scenery are strings of SVG shapes joined in painting order, so a later
 * shape covers an earlier one. The heroine depends on the list of picks, where the position is the
 * step and the value is the offer taken. The offers, the changes and the marks on her skin must
 * therefore keep the same order as the names in lines and the answers in the controller.
 */
import { scholar } from '../../art/cast';
import { snakeLady } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Look, person } from '../../art/people';
import { PLACE, scenery } from '../../art/places';
import type { Picture } from '../../engine';

const JADE = '#5fb896';
const MIST = '#e3f2ea';
const PEARL = '#f4f8f2';

// --- she ------------------------------------------------------------------------------------------------------------------------

/** What each offer makes of her face, hair, figure, scales and skin; the right one is not always the first. */
const changes: readonly (readonly Look[])[] = [
  [{ beard: 'moustacheTwirl' }, { makeUp: 'clown' }, { makeUp: 'light' }],
  [
    { hair: 'parted', rearHair: 'longStraight', hat: 'flower', hatColour: '#ff8fb0' },
    { hair: 'afro', rearHair: null },
    { hair: 'mohawk', rearHair: null },
  ],
  [{ belly: true }, { age: 'child' }, { second: '#ff8fb0' }],
  [{}, {}, {}],
  [{ skin: '#ef8068' }, { skin: '#fde3d2' }, { skin: '#a3d088' }],
];
/**
 * Where every heroine picture starts; with no picks she looks exactly like this.
 */
const human = person({
  woman: true,
  hair: 'shock',
  rearHair: 'veryLong',
  skin: '#cfe2c2',
  clothes: 'robe',
  colour: PEARL,
  second: '#dfe8dc',
});
/**
 * The gown on the rack in the template writes out the same jade and yellow by hand, so a new
 * colour here has to be changed there too.
 */
const finery: Look = { clothes: 'gown', colour: JADE, second: '#ffd23e' };

/**
 * Lays the changes over the base look in the order of the steps, so a later one wins where two
 * touch the same trait. Picks of [2, 0, 2] give light make-up, then parted hair with a flower,
 * then a pink second colour. The row of step 3 is empty because scales are shown by onSkin, and a
 * pick without an entry changes nothing.
 */
const after = (picks: readonly number[]) => picks.reduce((she, pick, step) => she.with(changes[step]?.[pick] ?? {}), human);

/** She after her picks so far, and in the end in his favourite dress. */
export function heroine(picks: readonly number[], dressed = false): Picture {
  const look = after(picks);
  // The gown goes on last, so its colours replace a second colour that came from a pick.
  // Undressed, she is sad for up to three picks and calm from the fourth, which is the one for the
  // scales.
  return dressed ? look.with(finery).whole('shy', 'holding', icon('rose', 60)) : look.whole(picks.length > 3 ? 'calm' : 'sad');
}
/**
 * Made from the same look as the whole figure, so that skin and make-up agree; whoever redraws one
 * has to redraw the other.
 */
export const heroineSpeaks = (picks: readonly number[]): Picture => after(picks).mouth();
/**
 * Shares hair, skin and pearl white with the human look, so that she is recognisably the same
 * before and after she gets legs.
 */
const half = snakeLady.with({ hair: 'shock', hat: null, skin: '#cfe2c2', colour: PEARL, second: PEARL });
export const halfWay = (): Picture => half.whole('shocked', 'gasping');
export const halfSpeaks = (): Picture => half.mouth();

/**
 * Nine small arcs, given by their middle and drawn 14 wide: [82, 150] runs from x 75 to 89 and
 * sags below y 150. They lie in three groups, left, right and lower middle.
 */
const scaly = (colour: string): Picture =>
  layered(
    each(
      [
        [82, 150],
        [96, 160],
        [84, 168],
        [166, 150],
        [178, 160],
        [168, 170],
        [118, 200],
        [132, 202],
        [144, 198],
      ],
      ([x, y]) => line(`M${x - 7} ${y}q7 12 14 0`, colour, 4),
    ),
  );
/**
 * The first entry is her skin as she came, and the entry for an offer is its number plus one.
 * Offer 0 keeps the same green scales because the controller shows them once more and then fades
 * them away; offers 1 and 2 leave gold scales and plasters.
 */
export const onSkin = (): Picture[] => [
  scaly('#5f9a6f'),
  scaly('#5f9a6f'),
  scaly('#e8b020'),
  layered(
    inset(icon('adhesive-bandage', 34), 72, 142) + inset(icon('adhesive-bandage', 34), 154, 146) + inset(icon('adhesive-bandage', 34), 112, 186),
  ),
];

/**
 * A wide green line under a narrower pearl one leaves a rim of 4 on either side: width 46 is laid
 * over 54.
 */
const coil = (d: string, width: number) => line(d, '#7fb89c', width + 8) + line(d, PEARL, width);
/**
 * Painted from the lowest coil up to the head, so that each coil rests on the one before and the
 * head covers the end of the neck.
 */
export const snake = (): Picture =>
  drawing(
    280,
    270,
    oval(140, 246, 130, 20, '#00000022') +
      coil('M60 220Q30 190 80 180H210Q250 190 224 222Q150 248 60 220Z', 46) +
      coil('M84 190Q60 156 110 146H180Q214 152 196 180', 42) +
      coil('M150 150Q96 130 118 84Q128 60 160 60', 38) +
      line('M66 232Q140 250 218 228M88 190Q140 204 196 186', '#b5d8c4', 6) +
      oval(176, 56, 46, 36, '#7fb89c') +
      oval(176, 56, 42, 32, PEARL) +
      dot(186, 48, 9, '#2a2f3a') +
      dot(189, 45, 3, '#ffffff') +
      line('M216 62L244 66L254 58M244 66L254 74', '#e8405f', 4) +
      dot(170, 68, 7, '#ffb8c8') +
      inset(icon('cherry-blossom', 46), 128, 12),
  );

// --- he ---------------------------------------------------------------------------------------------------------------------------

export const lover = scholar.with({ colour: '#f4f8ff', second: '#5f8fc8', hat: 'lotusCrown', hatColour: '#3a4a6a', hair: 'topKnot' });

// --- what she is offered -------------------------------------------------------------------------------------------------------------

const spread = (colour: string, more: string) =>
  drawing(70, 120, box(20, 2, 30, 24, 5, shaded(colour, 0.25)) + box(8, 26, 54, 90, 12, colour) + more).fitted(92);
/**
 * The tool is drawn upright and then turned about 48, 55, the middle of its canvas, which keeps it
 * centred on the card.
 */
const scraper = () =>
  drawing(
    96,
    110,
    `<g transform="rotate(24 48 55)">${box(39, 64, 18, 44, 9, '#d8603c')}${dot(48, 98, 4, '#fff3c4')}${box(42, 52, 12, 16, 2, '#8a96a8')}${shape('M42 54L22 14V6H74V14L54 54Z', '#c6d0de')}${box(22, 4, 52, 7, 1, '#ffffff')}</g>`,
  );
const rollingPin = () => drawing(130, 60, box(20, 14, 90, 32, 14, '#d8a468') + box(0, 22, 24, 16, 8, '#b07a40') + box(106, 22, 24, 16, 8, '#b07a40'));
/**
 * The radius of 44 and half the stroke of 14 reach 51 from the middle, within the 55 that the
 * canvas has.
 */
const hoop = () =>
  drawing(
    110,
    110,
    `<circle cx="55" cy="55" r="44" fill="none" stroke="#ff7fa8" stroke-width="14" stroke-dasharray="24 14"/><circle cx="55" cy="55" r="44" fill="none" stroke="#ffd23e" stroke-width="5"/>`,
  );
const lotion = () => spread('#8fd3e8', dot(35, 76, 18, '#ffffff') + oval(35, 76, 9, 12, '#ff9fb8'));

/**
 * Three for each step in one flat list, read as 3 * step + offer: step 3, offer 0 is entry 9, the
 * scraper. Adding or moving one shifts all that follow.
 */
export const offers = (): Picture[] => [
  icon('paintbrush', 96),
  spread('#e0402c', inset(icon('tomato', 36), 17, 54)),
  icon('lipstick', 96),
  icon('scissors', 96),
  icon('electric-plug', 96),
  spread('#fff3c4', inset(icon('droplet', 34), 18, 56)),
  icon('birthday-cake', 96),
  rollingPin(),
  hoop(),
  scraper(),
  icon('sparkles', 96),
  icon('adhesive-bandage', 96),
  icon('hot-pepper', 96),
  lotion(),
  icon('teacup-without-handle', 96),
];
export const gourd = (): Picture =>
  drawing(90, 110, dot(45, 76, 32, '#e8603c') + dot(45, 34, 21, '#e8603c') + box(38, 2, 14, 14, 4, '#7a5a34') + dot(45, 76, 17, '#ffe27a'));
export const bolt = (): Picture =>
  drawing(130, 330, shape('M78 0L14 176H62L34 330L118 128H70L112 0Z', '#ffe14f') + shape('M78 14L34 164H74L58 250L98 140H60L98 14Z', '#fffbe0'));

export const puff = (): Picture =>
  drawing(
    260,
    230,
    each(
      [
        [70, 90, 56],
        [150, 64, 60],
        [200, 130, 54],
        [130, 150, 66],
        [60, 160, 46],
      ],
      ([x, y, r], i) => dot(x, y, r, i % 2 ? '#ffffff' : '#e8f2ee'),
    ),
  );

// --- the grove ------------------------------------------------------------------------------------------------------------------------

const top = PLACE.height / 2;
/**
 * Measured upwards from the middle of the scene, whereas the drawings count down from the top
 * edge. So top - FLOOR is the same line in a drawing, 100 below the middle.
 */
export const FLOOR = -100;

/**
 * The stem runs 20 past the floor line, and the ground painted later hides its foot. Joints are
 * 132 apart, shifted by x % 50 so that they do not line up across all the stems.
 */
const bamboo = (x: number, width: number, colour: string) =>
  box(x, 0, width, top - FLOOR + 20, 6, colour) +
  box(x + 3, 0, width / 4, top - FLOOR + 20, 0, lighter(colour, 0.3)) +
  each(7, (i) => box(x - 3, 90 + i * 132 + (x % 50), width + 6, 7, 3, shaded(colour, 0.25)));
/**
 * Each leaf is drawn hanging down from the point and turned by 180 degrees and a little more or
 * less, which makes a fan that points up.
 */
const leaves = (x: number, y: number) =>
  each([-50, -15, 20, 50], (turn) => `<path d="M${x} ${y}q14 30 0 66q-14 -36 0 -66Z" fill="#79bf8f" transform="rotate(${turn + 180} ${x} ${y})"/>`);

/**
 * Painted from back to front: pale stems, a veil of mist over their lower part, darker stems in
 * front of it, then ground and water. The tufts of grass step by 173 and wrap at 700, giving x of
 * 0, 173, 346, 519, 692, 165 and so on, which scatters them evenly without chance.
 */
export const grove = (): Picture =>
  scenery(
    box(0, 0, PLACE.width, PLACE.height, 0, MIST) +
      each([20, 110, 210, 300, 402, 500, 590, 676], (x, i) => bamboo(x, 16 + (i % 3) * 5, i % 2 ? '#b5dbc0' : '#a5d2b4')) +
      box(0, top - FLOOR - 190, PLACE.width, 190, 0, '#ffffff', 'opacity=".45"') +
      each([-6, 66, 652, 700], (x, i) => bamboo(x, 28, i % 2 ? '#6fb088' : JADE)) +
      each([60, 190, 330, 470, 620], (x, i) => leaves(x, 390 + (i % 2) * 60)) +
      // The river and the bridge across it.
      box(0, top - FLOOR, PLACE.width, 900, 0, '#cfe6d2') +
      shape(`M0 ${top - FLOOR + 6}Q200 ${top - FLOOR - 22} 420 ${top - FLOOR + 4}T720 ${top - FLOOR - 4}V${top - FLOOR + 40}H0Z`, '#b9dcc0') +
      shape(`M0 ${top + 300}Q200 ${top + 250} 420 ${top + 310}T720 ${top + 280}V1700H0Z`, '#a9dce8') +
      line(`M40 ${top + 380}q30 -14 60 0t60 0M420 ${top + 420}q30 -14 60 0t60 0M180 ${top + 500}q30 -14 60 0t60 0`, '#ffffff', 6) +
      inset(icon('lotus', 90), 60, top + 350) +
      inset(icon('lotus', 70), 560, top + 470) +
      inset(icon('duck', 84), 470, top + 330) +
      each(scattered(16, 3), (chance, i) =>
        line(`M${(i * 173) % 700} ${top - FLOOR + 50 + chance * 130}l-5 -16m8 16l2 -22m5 22l7 -14`, '#8fc49a', 5),
      ),
  );
/** Lies on the river, in front of whoever sits in it. */
export const boat = (): Picture =>
  drawing(
    420,
    120,
    oval(210, 98, 190, 18, '#7fc0d6') +
      shape('M6 22Q210 62 414 22Q390 100 330 104H90Q30 100 6 22Z', '#a5703c') +
      line('M12 26Q210 66 408 26', '#d8a468', 10) +
      line('M40 66Q210 94 380 66', '#84562c', 5),
  );
export const oar = (): Picture => drawing(40, 240, line('M20 8V180', '#84562c', 10) + box(6, 164, 28, 72, 12, '#a5703c'));
/** A moon gate; it is shut by a leaf of bamboo. */
export const moonGate = (): Picture =>
  drawing(
    230,
    300,
    shape('M0 0H230V300H0Z', '#f7f7f0') +
      dot(115, 150, 104, '#8f9a94') +
      dot(115, 150, 94, '#d6ecf2') +
      box(0, 0, 230, 16, 0, '#5f6f6a') +
      line('M30 250Q115 226 200 250', '#a9d2b4', 20),
  );
/**
 * Its radius of 96 just covers the opening of 94 in moonGate, and both are centred in their
 * drawings, so one position fits both. Slats are cut to a circle of 90: the first, 84 left of the
 * middle, reaches about 32 up and down. Math.max gives a slat beyond the circle no length instead
 * of NaN.
 */
export const leaf = (): Picture =>
  drawing(
    196,
    196,
    dot(98, 98, 96, '#b98a4f') +
      each(8, (i) =>
        line(
          `M${14 + i * 24} ${98 - Math.sqrt(Math.max(0, 90 ** 2 - (i * 24 - 84) ** 2))}V${98 + Math.sqrt(Math.max(0, 90 ** 2 - (i * 24 - 84) ** 2))}`,
          '#d8b070',
          12,
        ),
      ) +
      dot(150, 98, 9, '#5a3a1a'),
  );
export const rack = (): Picture => drawing(120, 190, line('M10 10H110M60 10V180M30 184H90', '#a5703c', 9));

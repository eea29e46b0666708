/*
 * Draws the people, things and places of a level as pictures, from shapes written in code and from
 * ready icons. Many of the people are variants made by with(), so a change to girlfriend or
 * boyfriend carries over to the outfits, the lying figure and the burnt one. The riverside and the
 * net café are stacked in layers from back to front, with heights measured from top and BANK.
 * Persons are built once on loading, the pictures when their functions are called.
 */
import { clown, man, youngWoman } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { PLACE, scenery } from '../../art/places';
import { bedroom } from '../../art/places/home';
import { office } from '../../art/places/town';
import { bed } from '../../art/things/beds';
import { alone } from '../../art/worn';
import type { Picture } from '../../engine';

const CORAL = '#ff8270';
const SKY = '#a9dcf5';
/**
 * The hood and the raincoat share this and change together; frameOf() and the trimmings of the
 * gown write the same colour out for themselves.
 */
const YELLOW = '#ffd23e';

export const girlfriend = youngWoman.with({
  hair: 'swept',
  rearHair: 'ponytail',
  hairColour: '#5a3424',
  clothes: 'jumper',
  colour: CORAL,
  second: '#fff3e6',
});
/**
 * Known by position: dressed() puts the raincoat over number 1 and gownAlone() takes the gown from
 * number 3, so inserting or reordering outfits would mix them up.
 */
export const outfits: readonly Person[] = [
  girlfriend,
  girlfriend.with({ rearHair: null, colour: YELLOW, hat: 'hood', hatColour: YELLOW, shoes: ['wellies', '#ff6b57'] }),
  girlfriend.with({ clothes: 'padded', colour: '#ffffff', second: '#2b2633', hat: 'catEars', hatColour: '#2b2633', extras: ['darkRings'] }),
  girlfriend.with({ clothes: 'gown', colour: '#d8405f', second: '#ffd23e', hat: 'tiara', hatColour: YELLOW }),
];

const DEEP = shaded(YELLOW, 0.2);
/** From the shoulders to the knees, on the canvas of a figure. */
const raincoat =
  shape('M108 207Q130 214 152 207Q171 212 172 238Q176 290 188 326Q130 344 72 326Q84 290 88 238Q89 212 108 207Z', YELLOW) +
  line('M130 214V334M74 320Q130 336 186 320', DEEP, 4) +
  shape('M92 284H118V306Q105 312 92 306ZM142 284H168V306Q155 312 142 306Z', DEEP) +
  each([234, 258, 282], (y) => line(`M122 ${y}H138`, '#ffffff', 6));
/** Her body in one of the outfits. */
export const dressed = (outfit: number, pose: PoseName): Picture => {
  // The coat is laid over the body on a canvas of the same size, so outfit 1 keeps the measure of
  // its figure. A number outside 0 to 3 finds no person and throws here.
  const body = (outfits[outfit] as Person).body(pose);
  return outfit === 1 ? drawing(body.width, body.height, inset(body, 0, 0) + raincoat) : body;
};
export const gownAlone = (): Picture => alone('clothes', (outfits[3] as Person).look, 100);
/**
 * The coat is cut out of the figure's canvas: moved by -50 and -176, its hem from x 72 to 188
 * lands at 22 to 138, within the 160 of this one. The sleeves are drawn first so that the coat
 * covers their upper ends, and the hood last so that it covers the collar.
 */
export const raincoatAlone = (): Picture =>
  drawing(
    160,
    170,
    moved(
      -50,
      -176,
      line('M98 228L72 274M162 228L188 274', DEEP, 26) +
        raincoat +
        shape('M100 220Q92 180 130 180Q168 180 160 220Q130 238 100 220Z', YELLOW) +
        shape('M112 216Q106 192 130 192Q154 192 148 216Q130 226 112 216Z', shaded(YELLOW, 0.45)),
    ),
  ).fitted(110);

/**
 * The tofu below stacks three of these and then two more. The upper ones reach from y 37 to 61, a
 * little past the tops of the lower ones at 58 and 60, and are drawn last so that they seem to
 * rest on them.
 */
const cube = (x: number, y: number): string =>
  box(x, y, 26, 24, 5, '#4a4038') + box(x, y, 26, 9, 4, '#7a6c58') + dot(x + 9, y + 5, 3, '#e8402c') + dot(x + 18, y + 5, 2.5, '#7ac24f');
/** Black, with chilli, and one smells it before one sees it. */
export const tofu = (): Picture =>
  drawing(
    100,
    100,
    line('M28 30Q20 20 28 12T28 0M50 26Q42 16 50 8T50 -4M72 30Q64 20 72 12T72 0', '#8fb04a', 5) +
      oval(50, 86, 48, 11, '#d8dfe8') +
      oval(50, 82, 48, 11, '#ffffff') +
      cube(10, 58) +
      cube(37, 60) +
      cube(64, 58) +
      cube(23, 37) +
      cube(51, 37),
  );

export const boyfriend = man.with({ hair: 'undercut', clothes: 'shirt', colour: '#ffffff', second: '#4a6fa5' });
/** Who stood too near to her. */
export const burnt = boyfriend.with({ hair: 'shock', hairColour: '#1f1b26', extras: ['darkRings'], colour: '#6a6068', second: '#3a3442' });

// --- what is drawn ---------------------------------------------------------------------------------------------------------

export const cardBack = (): Picture =>
  drawing(
    180,
    210,
    box(0, 6, 180, 204, 22, shaded(CORAL, 0.25)) +
      box(0, 0, 180, 202, 22, CORAL) +
      box(12, 12, 156, 178, 14, lighter(CORAL, 0.3)) +
      each(3, (i) => each(3, (k) => dot(40 + i * 50, 48 + k * 52, 9, '#ffffff'))) +
      inset(icon('two-hearts', 80), 50, 58),
  );
/**
 * Same canvas and outline as cardBack(), so one side can take the place of the other without a
 * jump.
 */
export const cardFace = (): Picture =>
  drawing(
    180,
    210,
    box(0, 6, 180, 204, 22, '#d8b48a') + box(0, 0, 180, 202, 22, '#fffaf0') + box(12, 12, 156, 178, 14, 'none', `stroke="${CORAL}" stroke-width="5"`),
  );
/**
 * Larger than a card by 20 each way, so it reaches 10 beyond it on every side when centred. Half
 * of the stroke of 12 falls outside the box: from 6 it spreads to 0 and 12, which just fits the
 * canvas.
 */
export const frameOf = (): Picture => drawing(200, 230, box(6, 6, 188, 218, 28, 'none', 'stroke="#ffd23e" stroke-width="12"'));

export const table = (): Picture =>
  drawing(
    210,
    150,
    line('M105 40V130M66 140H144', '#a5703c', 14) +
      oval(105, 34, 102, 26, '#e8b48a') +
      oval(105, 26, 102, 26, '#ffffff') +
      each(6, (i) => oval(20 + i * 34, 40, 13, 9, CORAL)),
  );

const violinist = person({ hair: 'slick', clothes: 'tuxedo', colour: '#f4efe6', second: CORAL });
const dancer = person({
  woman: true,
  hair: 'curls',
  clothes: 'tracksuit',
  colour: '#e8409a',
  second: '#ffd23e',
  extras: ['sunglasses'],
  belly: true,
});
const piper = clown.with({
  hair: 'topKnot',
  hairColour: '#2b2024',
  clothes: 'robe',
  colour: '#ffffff',
  second: '#e8e4d8',
  skin: '#f2c59c',
  extras: ['redCheeks'],
});
export const shows = (): Picture[] => [
  violinist.whole('happy', 'holding', icon('violin', 150)),
  dancer.whole('delighted', 'dancing1'),
  piper.whole('crying', 'holding', icon('trumpet', 110)),
];

// --- five places ----------------------------------------------------------------------------------------------------------------

const top = PLACE.height / 2;
/**
 * Where the water meets the pavement. The houses end 90 above it, while the river starts at 92
 * above and the pavement at 6, so that the layers overlap and no gap shows.
 */
const BANK = top + 90;
const houses = (light: boolean) =>
  each([CORAL, '#ffd9a0', '#8fc7e8', '#ffb3a0', '#c9e0a8', '#f5c0d8'], (colour, i) => {
    // The heights look random but are fixed: 150 plus the remainder of 67i by 90 gives 150, 217,
    // 194, 171, 238 and 215. Walls of 118 on a step of 124 leave 6 between neighbours.
    const [x, high] = [i * 124 - 10, 150 + ((i * 67) % 90)];
    return (
      box(x, BANK - 90 - high, 118, high, 0, light ? colour : shaded(colour, 0.35)) +
      shape(
        `M${x - 8} ${BANK - 90 - high}L${x + 59} ${BANK - 140 - high}L${x + 126} ${BANK - 90 - high}Z`,
        light ? shaded(colour, 0.3) : shaded(colour, 0.5),
      ) +
      each(2, (k) => box(x + 18 + k * 48, BANK - 66 - high, 32, 40, 4, light ? '#ffffff' : '#ffe27a'))
    );
  });
/**
 * Painted from back to front: sky, more, houses, river, pavement, railing. Whatever is passed as
 * more is hidden where the houses stand, as part of the low evening sun is.
 */
const riverside = (sky: string, river: string, light: boolean, more: string): Picture =>
  scenery(
    box(0, 0, PLACE.width, PLACE.height, 0, sky) +
      more +
      houses(light) +
      box(0, BANK - 92, PLACE.width, 92, 0, river) +
      line(`M40 ${BANK - 60}q24 -12 48 0t48 0M330 ${BANK - 40}q24 -12 48 0t48 0M560 ${BANK - 66}q24 -12 48 0t48 0`, '#ffffff', 5) +
      box(0, BANK - 6, PLACE.width, 900, 0, light ? '#f2dfc4' : '#c9a8a0') +
      each(9, (i) => box(i * 90 - 5, BANK - 70, 12, 74, 5, '#ffffff')) +
      box(0, BANK - 72, PLACE.width, 12, 6, '#ffffff') +
      line(
        each(5, (i) => `M0 ${BANK + 80 + i * 100}H720`),
        light ? '#e3cdae' : '#b5948c',
        5,
      ),
  );

export const town = (): Picture =>
  riverside(SKY, '#5fb8e8', true, dot(590, 360, 48, '#fff2b0') + inset(icon('cloud', 120), 60, 370) + inset(icon('cloud', 90), 400, 300));
const evening = (): Picture =>
  riverside(
    '#ff9f8a',
    '#c0607f',
    false,
    dot(360, BANK - 300, 90, '#ffe08a') +
      each([90, 200, 520, 630], (x, i) => inset(icon('red-paper-lantern', 56), x, 360 + (i % 2) * 50)) +
      inset(icon('sailboat', 90), 470, BANK - 170),
  );
/**
 * Each screen has a case 10 wider on every side, and its icon of 60 sits in the middle: 190i + 40
 * + 30 is the centre of a screen that starts at 190i and is 140 wide. The bowls come after the
 * counter so that they stand in front of it.
 */
const netCafe = (): Picture =>
  scenery(
    box(0, 0, PLACE.width, PLACE.height, 0, '#2f3a5f') +
      each(
        4,
        (i) =>
          box(i * 190 - 10, top - 260, 160, 110, 8, '#171d33') +
          box(i * 190, top - 250, 140, 90, 4, ['#5fe0ff', '#ff7fb8', '#9fe07a', '#ffd23e'][i] as string) +
          inset(
            [icon('alien-monster', 60), icon('crossed-swords', 60), icon('racing-car', 60), icon('soccer-ball', 60)][i] as Picture,
            i * 190 + 40,
            top - 236,
          ),
      ) +
      box(0, top - 140, PLACE.width, 30, 0, '#5a6a9a') +
      each(4, (i) => inset(icon('steaming-bowl', 50), i * 190 + 50, top - 184)) +
      box(0, BANK - 6, PLACE.width, 900, 0, '#232b47'),
  );
export const places = (): Picture[] => [evening(), netCafe(), office()];

export const ownRoom = (): Picture => bedroom('day', false);
export const inBed = (): Picture => bed(CORAL).sized(520);
/**
 * Only the clothes and the second colour are replaced, so the pyjamas keep the coral of her
 * jumper.
 */
export const lying = (mood: Mood): Picture =>
  girlfriend.with({ clothes: 'pyjamas', second: '#ffffff' }).whole(mood, { lying: true, left: 'front', right: 'front' });

/** What she took for a steak in her dream. */
export const bittenPillow = (): Picture =>
  drawing(
    170,
    110,
    shape('M30 10Q86 -2 146 10Q168 52 146 96Q86 108 30 96Q42 84 28 76Q44 64 30 54Q44 42 28 32Q42 22 30 10Z', '#ffffff') +
      shape('M30 10Q42 22 28 32Q44 42 30 54Q44 64 28 76Q42 84 30 96', 'none', 'stroke="#d9c7b4" stroke-width="6" stroke-linejoin="round"') +
      line('M62 84Q100 92 138 82M70 24Q100 18 134 24', '#e4e9f4', 6),
  );
/**
 * The quill runs from x 4 to 36, inside a vane that reaches from 2 to 48, so neither of its ends
 * sticks out.
 */
export const feather = (): Picture =>
  drawing(50, 26, shape('M2 14Q18 -4 48 8Q34 28 12 20Z', '#ffffff', 'stroke="#d5c3cf" stroke-width="2"') + line('M4 15L36 10', '#d5c3cf', 2));

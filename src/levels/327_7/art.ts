/*
 * Draws everything for a dressing game in a meadow: the heroine in her underwear, two outfits in
 * separate parts, the place with its clothes line, a photographer and the photos he takes. An
 * outfit is described once as a set of looks. Those looks give the loose top that is picked and
 * are also merged into the heroine for the finished photo, so a change to a colour shows in both.
 * Most pictures are functions that draw afresh on each call, whereas the people, the looks and the
 * tops are made once while the module loads.
 */
import { grandmother, man, uncle } from '../../art/cast';
import { flowerSpirit } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { mixed, shaded } from '../../art/palette';
import { type Look, type Person, person } from '../../art/people';
import { trousersOf } from '../../art/people/body';
import { hatOf } from '../../art/people/wear';
import { GROUND, PLACE, scenery, stood } from '../../art/places';
import { garden, mountains, skyAt } from '../../art/places/outdoors';
import { bush, tree } from '../../art/things/city';
import type { Picture } from '../../engine';
import { topOf } from '../toolkit/families/dressUp/template';

/**
 * The picnic cloth, its close-up over the whole screen and, darkened, the shadow under the photos
 * all take their red from here.
 */
const CLOTH = '#e0404a';

/** It was windy on the way. */
export const she = person({ woman: true, hair: 'shock', hairColour: '#3a2a2a', clothes: 'underwear', colour: '#9fb4a4', second: '#b9cabd' });
/**
 * The trousers go below and the vest on top of them, so the vest covers the waistband.
 */
export const plainClothes = (): Picture =>
  layered(trousersOf('standing', { length: 0.24, colour: '#6f8f7a', shoes: null }), topOf({ clothes: 'vest', colour: '#dfe8dc' }).worn);

const VIOLET = '#8f5fc0';
/**
 * `satisfies` checks each part against Look but keeps the exact keys, so a misspelt part such as
 * `flora.tops` fails to compile.
 */
export const flora = {
  head: { hair: 'swept', rearHair: 'longWavy', hairColour: '#b98ae8' },
  top: { clothes: 'dress', colour: '#d7a6f2', second: '#ffd23e' },
  bottom: { socks: ['stockings', '#8fd07a'] },
  foot: { shoes: ['longBoots', VIOLET] },
} satisfies Record<string, Look>;
/**
 * No property occurs in two parts, so the parts can be spread into one person in any order without
 * overwriting each other.
 */
export const normal = {
  head: { hair: 'parted', rearHair: 'plaits', hairColour: '#5a3a28' },
  top: { clothes: 'tracksuit', colour: '#ff9a3c', second: '#ffffff' },
  bottom: { bottom: ['jeans', '#7f8a5a'] },
  hat: { hat: 'cap', hatColour: '#ffc21f' },
  foot: { shoes: ['sneakers', '#a8643c'] },
} satisfies Record<string, Look>;

/**
 * Petals and heart grow with `size`: at 8 the petals have radius 4.4 and sit 4.8 from the middle,
 * and the heart has radius 3.36.
 */
const blossom = (x: number, y: number, size: number, colour: string): string =>
  each(
    [0, 72, 144, 216, 288],
    (turn) => `<circle cx="${x}" cy="${y - size * 0.6}" r="${size * 0.55}" fill="${colour}" transform="rotate(${turn} ${x} ${y})"/>`,
  ) + dot(x, y, size * 0.42, '#ffd23e');
/**
 * The dress gets five blossoms along the hem, 17 apart and alternating between y 316 and 322, pink
 * on the even places and white on the odd ones, and a single pink one at the breast.
 */
export const tops = {
  flora: topOf(
    flora.top,
    each([96, 113, 130, 147, 164], (x, i) => blossom(x, 316 + (i % 2) * 6, 8, i % 2 ? '#ffffff' : '#ff9fc8')) + blossom(130, 226, 8, '#ff9fc8'),
  ),
  normal: topOf(normal.top),
};
/**
 * Takes just the front of the veil and places it as on a head, so it can be layered over a figure.
 * The version for the line cuts a window of 120 by 63 out of this picture, starting at (71, 38).
 */
export const wreath = (): Picture => layered(onHead(hatOf('veil', '#5fae55').front));
/** As it hangs on the line. */
export const wreathAlone = (): Picture => drawing(120, 63, inset(wreath(), -71, -38));

// --- the meadow -----------------------------------------------------------------------------------------------------

const { width, height } = PLACE;
const GRASS = '#a6dc72';

/**
 * Strews flowers between the heights `from` and `to`, and between x 20 and 700, if the chances run
 * from 0 to 1.
 */
const flowers = (count: number, seed: number, from: number, to: number): string => {
  // The first half of the numbers gives the x values and the second half the heights. With 24
  // flowers there are 48 numbers, and flower 3 uses numbers 3 and 27.
  const chances = scattered(count * 2, seed);
  return each(count, (i) =>
    blossom(
      20 + (chances[i] as number) * 680,
      from + (chances[i + count] as number) * (to - from),
      9,
      ['#ffffff', '#ff9fc8', '#ffe27a'][i % 3] as string,
    ),
  );
};

/** Two trees, and a line between them for what there is to choose from. */
export const meadow = (): Picture =>
  scenery(
    skyAt('day') +
      shape(`M0 ${GROUND - 60}Q150 ${GROUND - 190} 320 ${GROUND - 80}T${width} ${GROUND - 130}V${GROUND + 60}H0Z`, mixed(GRASS, '#e6f7ff', 0.45)) +
      shape(`M0 ${GROUND}Q360 ${GROUND - 40} ${width} ${GROUND}V${height}H0Z`, GRASS) +
      stood(tree('#7fcf5a'), -330, 1.5, -112) +
      stood(tree('#8fd65f'), 330, 1.5, -112) +
      stood(bush('#8fd65f'), -130, 0.7, -100) +
      stood(bush('#7fcf5a'), 150, 0.8, -100) +
      line('M20 628Q360 676 700 628', '#b98a5a', 6) +
      each([60, 166, 554, 660], (x) => box(x - 5, 628, 10, 34, 3, '#e8b878')) +
      flowers(24, 5, GROUND + 40, GROUND + 700),
  );

/** Gingham, seen from a little above. */
export const cloth = (): Picture =>
  drawing(
    330,
    150,
    `<defs><clipPath id="cloth"><path d="M46 4H284L326 146H4Z"/></clipPath></defs><g clip-path="url(#cloth)">${box(0, 0, 330, 150, 0, '#ffffff')}${each(
      4,
      (row) => box(0, 4 + row * 38, 330, 19, 0, CLOTH, 'opacity=".55"'),
    )}${each([-4, -3, -2, -1, 0, 1, 2, 3, 4], (i) => shape(`M${165 + i * 30} 0h14L${165 + i * 40 + 18} 150h-19Z`, CLOTH, 'opacity=".55"'))}</g>`,
  );

/**
 * The same man serves for waiting, for shooting and for the selfie, so his clothes match in all
 * three.
 */
const photographer = man.with({
  hair: 'curls',
  hairColour: '#6b4530',
  clothes: 'jacket',
  colour: '#4f8fb0',
  second: '#46557a',
  hat: 'straw',
  hatColour: '#f0d9a0',
});
/**
 * The camera is 80 wide and starts at 90, which centres it on x 130; `y` alone decides whether it
 * is at breast or eye level.
 */
const holding = (figure: Picture, y: number): Picture => layered(figure, inset(icon('camera'), 130 - 40, y, 80));
/** His camera hangs on his breast, or before his eyes. */
export const he = (): Picture => holding(photographer.whole('calm', 'holding'), 224);
export const shooting = (): Picture => holding(photographer.whole('winking', 'gasping'), 112);
/**
 * Eight spikes around (100, 100). Their inner corners lie about 35 to 38 from the middle, so the
 * white disc of radius 36 fills the core.
 */
export const flash = (): Picture =>
  drawing(
    200,
    200,
    shape('M100 0L118 70L176 30L136 88L200 100L136 112L176 170L118 130L100 200L82 130L24 170L64 112L0 100L64 88L24 30L82 70Z', '#fff6b8') +
      dot(100, 100, 36, '#ffffff'),
  );

// --- the pictures that he takes -------------------------------------------------------------------------------------

const photo = (place: Picture, people: string): Picture =>
  drawing(
    580,
    690,
    box(8, 14, 572, 676, 10, shaded(CLOTH, 0.3), 'opacity=".45"') +
      box(0, 0, 572, 676, 10, '#fffdf6') +
      `<svg x="26" y="26" width="520" height="540" viewBox="0 0 520 540">${inset(place, -100, -520)}${people}</svg>`,
  );
/**
 * Here x is the middle of the figure and `feet` the line it stands on, both measured inside the
 * photo's window of 520 by 540. The feet are taken to be 372 below the top at full size, so with
 * feet at 528 and size 0.98 the figure's top lies at about 163.
 */
const posed = (who: Picture, x: number, feet: number, size: number): string =>
  inset(who, x - who.width * size * 0.5, feet - 372 * size, who.width * size);

/** The party has found its guide. */
export const guidePhoto = (): Picture => {
  // Puts the same yellow cap on the guests that `normal` gives the guide. Even places cheer and
  // odd ones wave.
  const guided = (who: Person, i: number) => who.with({ hat: 'cap', hatColour: '#ffc21f' }).whole('happy', i % 2 ? 'waving' : 'cheering');
  // The guests stand 107 and 214 to either side of x 260, which leaves the middle free for her.
  // She is posed last, larger and with her feet lower, and so appears in front.
  const guide = she.with({ ...normal.head, ...normal.top, ...normal.bottom, ...normal.hat, ...normal.foot });
  return photo(
    mountains(),
    each([grandmother, uncle, man, grandmother.with({ colour: '#5fae9a' })], (who, i) =>
      posed(guided(who, i), [46, 153, 367, 474][i] as number, 440, 0.62),
    ) + posed(guide.whole('shocked', 'pointingUp', icon('triangular-flag', 90)), 260, 528, 0.98),
  );
};

/** So lovely that the flowers take her for one of them. */
export const floraPhoto = (): Picture => {
  // The wreath is not part of this look; it is layered over her finished figure.
  const fairy = she.with({ ...flora.head, ...flora.top, ...flora.bottom, ...flora.foot });
  // The colour becomes the child's skin. Both children are placed before the fairy, so she
  // overlaps them where they meet.
  const child = (colour: string) => flowerSpirit.with({ age: 'child', skin: colour }).whole('delighted', 'cheering');
  return photo(
    garden(),
    posed(child('#ff8fb0'), 84, 500, 0.72) +
      posed(child('#ffb84a'), 440, 500, 0.72) +
      posed(layered(fairy.whole('happy', 'shrugging'), wreath()), 260, 528, 1.06) +
      inset(icon('butterfly'), 60, 70, 66) +
      inset(icon('butterfly'), 400, 130, 54) +
      inset(icon('honeybee'), 420, 40, 54) +
      inset(icon('honeybee'), 130, 160, 46),
  );
};

/** Of himself there is only this one. */
export const selfie = (): Picture =>
  drawing(
    190,
    220,
    box(0, 0, 190, 220, 8, '#fffdf6') +
      `<svg x="14" y="14" width="162" height="156" viewBox="0 0 162 156">${box(0, 0, 162, 156, 0, '#bfe6fa')}${inset(photographer.bust('winking', 170), -4, -4)}${oval(150, 30, 60, 46, '#f0b48f')}</svg>`,
  );

/** All over the screen. */
export const clothBelow = (): Picture =>
  scenery(
    box(0, 0, width, height, 0, '#ffffff') +
      each(15, (i) => box(0, i * 120, width, 60, 0, CLOTH, 'opacity=".5"')) +
      each(6, (i) => box(i * 120 + 30, 0, 60, height, 0, CLOTH, 'opacity=".5"')),
  );

// Runs in the page: all that is drawn, under the name by which a level asks for it.
import * as cast from '../../src/art/cast';
import * as creatures from '../../src/art/creatures';
import { drawing, inset } from '../../src/art/drawing';
import { FIGURE, type Look, type Part, Person, parts, partsBehind, person, poseNames } from '../../src/art/people';
import { clothesNames } from '../../src/art/people/clothes';
import { moodNames } from '../../src/art/people/face';
import { bagNames, gloveNames, necklaceNames } from '../../src/art/people/jewels';
import { bottomNames, coatNames } from '../../src/art/people/layers';
import { makeUpNames } from '../../src/art/people/makeUp';
import { shoeNames, sockNames } from '../../src/art/people/shoes';
import { alone } from '../../src/art/worn';
import { Picture } from '../../src/engine';

/**
 * Eager, so every module is loaded before anything is asked for and `things` can read the exports
 * without awaiting. The keys are the paths as written here, and `things` both picks files by them
 * and cuts their titles from them.
 */
const drawn = import.meta.glob<Record<string, unknown>>('../../src/art/{marks,shapes,things/*,places/*}.ts', { eager: true });

type Group = readonly [title: string, pictures: readonly (readonly [name: string, picture: Picture])[]];

/**
 * Exports that are not a `Person` yield an empty list, which `flatMap` drops, so a module may
 * export helpers beside its people.
 */
const persons = (file: string, members: object): Group => [
  file,
  Object.entries(members).flatMap(([name, one]) => (one instanceof Person ? [[name, one.whole()] as const] : [])),
];

/** Whatever a file draws without being told anything. */
const things = (of: RegExp): Group[] =>
  Object.entries(drawn)
    .filter(([path]) => of.test(path))
    .map(([path, members]) => [
      path.split('/art/')[1] as string,
      Object.entries(members).flatMap(([name, draw]) => {
        // `length` counts the parameters before the first one with a default, so a function whose
        // parameters all have defaults is called too, while one that needs an argument is passed
        // over.
        const picture = typeof draw === 'function' && draw.length === 0 ? draw() : null;
        // Being callable without arguments does not make it a drawing, so the result is checked as
        // well; the null from above fails this test too.
        return picture instanceof Picture ? [[name, picture] as const] : [];
      }),
    ]);

const model = person({ woman: true, hair: 'parted', rearHair: 'shoulderHigh', clothes: 'underwear', colour: '#fffaf5', second: '#ff8fa8' });

/** Each piece on somebody, and on its own. */
const pieces = (part: Part, looks: readonly (readonly [name: string, look: Look])[]): Group => [
  part,
  looks.flatMap(([name, look]) => {
    // The piece alone is drawn from the look of the dressed figure, not from `look`, so both
    // pictures show the same colours.
    const worn = model.with(look);
    // Two pictures for each look. The second has an empty name, so the caption under the first
    // serves for the pair.
    return [[name, worn.whole('calm', 'modelling')] as const, ['', alone(part, worn.look, 90)] as const];
  }),
];

/** All pieces laid over each other, which has to look like the whole. */
const layered = (one: Person): Picture => {
  // Later pieces cover earlier ones in an SVG, so the parts behind the body must come first, and
  // both lists have to keep their order.
  const all = [...partsBehind.map((part) => one.behind(part)), ...parts.map((part) => one.piece(part))];
  // Every piece goes in at 0, 0 without being moved, so it only lines up if it was drawn in the
  // coordinates of the whole figure. A part that this person lacks adds nothing.
  return drawing(FIGURE.width, FIGURE.height, all.map((piece) => (piece ? inset(piece, 0, 0) : '')).join(''));
};
/**
 * No look has every kind of piece: a coat and a bottom come only in the third, bags only in the
 * first two. A new kind shows up in the comparison of layers once one of these wears it.
 */
const dressed: readonly Look[] = [
  {
    hair: 'updo',
    rearHair: null,
    clothes: 'cocktail',
    colour: '#e0405f',
    second: '#ffd23e',
    shoes: ['pumps', '#b8203f'],
    gloves: ['short', '#ffffff'],
    necklace: ['pearls', '#fff6e4'],
    bag: ['handbag', '#b8203f'],
    hat: 'fascinator',
    hatColour: '#b8203f',
    makeUp: 'light',
  },
  {
    clothes: 'padded',
    colour: '#d8304a',
    second: '#3f9a5a',
    socks: ['striped', '#ff7f3f'],
    shoes: ['bunnies', '#ff9fc0'],
    bag: ['woven', ''],
    hat: 'nest',
    hatColour: '#a8703c',
    makeUp: 'village',
  },
  {
    clothes: 'tShirt',
    colour: '#2b2633',
    bottom: ['leather', '#3a3340'],
    coat: ['biker', '#8f2f3a'],
    socks: ['fishnets', '#2b2633'],
    shoes: ['longBoots', '#2b2633'],
    makeUp: 'evening',
    hat: 'beret',
    hatColour: '#8f2f3a',
  },
  {
    clothes: 'wedding',
    second: '#ff9fb8',
    hat: 'veil',
    hatColour: '#ffffff',
    shoes: ['crystal', '#dfe8f5'],
    necklace: ['jewel', '#5fb4ff'],
    gloves: ['opera', '#ffffff'],
  },
];

/**
 * Functions, so that only the page asked for is drawn.
 */
const pages = {
  people: (): Group[] => [
    persons('cast.ts', cast),
    persons('creatures.ts', creatures),
    ['moods', moodNames.map((mood) => [mood, cast.woman.bust(mood)] as const)],
    ['poses', poseNames.map((pose) => [pose, cast.man.whole('calm', pose)] as const)],
    ['clothes', clothesNames.map((clothes) => [clothes, person({ clothes }).whole()] as const)],
  ],
  // Shoes, socks, bottoms, coats, necklaces, gloves, bags and make-up follow the lists of names in
  // the art, so new ones appear by themselves. Hair, hats and clothes are picked by hand here.
  wardrobe: (): Group[] => [
    [
      'whole, and in layers',
      dressed.flatMap((look) => [['whole', model.with(look).whole('calm', 'modelling')] as const, ['layers', layered(model.with(look))] as const]),
    ],
    pieces(
      'hair',
      (['updo', 'rollers', 'shock'] as const).map((hair) => [hair, { hair, rearHair: null }]),
    ),
    pieces(
      'hat',
      (['fascinator', 'beret', 'nest'] as const).map((hat) => [hat, { hat, hatColour: '#a8703c' }]),
    ),
    pieces(
      'clothes',
      (['cocktail', 'padded', 'gown', 'qipao', 'suit'] as const).map((clothes) => [clothes, { clothes, colour: '#d8405f', second: '#46557a' }]),
    ),
    pieces(
      'shoes',
      shoeNames.map((name) => [name, { shoes: [name, '#e8405f'] }]),
    ),
    pieces(
      'socks',
      sockNames.map((name) => [name, { socks: [name, '#5a4a6b'] }]),
    ),
    pieces(
      'bottom',
      bottomNames.map((name) => [name, { clothes: 'tShirt', colour: '#ffffff', bottom: [name, '#5a7fd0'] }]),
    ),
    pieces(
      'coat',
      coatNames.map((name) => [name, { clothes: 'sundress', colour: '#ff9fb8', second: '#ffffff', coat: [name, '#46557a'] }]),
    ),
    pieces(
      'necklace',
      necklaceNames.map((name) => [name, { necklace: [name, name === 'pearls' ? '#fffaf0' : '#ffc83d'] }]),
    ),
    pieces(
      'gloves',
      gloveNames.map((name) => [name, { gloves: [name, '#e8505b'] }]),
    ),
    pieces(
      'bag',
      bagNames.map((name) => [name, { bag: [name, '#d9734f'] }]),
    ),
    pieces(
      'head',
      makeUpNames.map((makeUp) => [makeUp, { makeUp }]),
    ),
  ],
  things: () => things(/marks|shapes|things/),
  places: () => things(/places/),
};

export type Page = keyof typeof pages;

/** Fills the page with pictures. */
export function showArt(page: Page): void {
  const tall = page === 'wardrobe' ? 240 : 130;
  // Pictures are scaled down but never up: one of 200 by 480 on the wardrobe page becomes 240 high
  // and, by its ratio, 100 wide. The encoding is needed because a bare # of a colour would end the
  // data URL, and a double quote would end the attribute.
  const figure = ([name, { svg, width, height }]: readonly [string, Picture]) =>
    `<figure style="margin:0 6px 10px;display:inline-block;text-align:center"><img style="height:${Math.min(tall, height)}px;aspect-ratio:${width / height}" src="data:image/svg+xml,${encodeURIComponent(svg)}"><figcaption>${name}</figcaption></figure>`;
  const sections = pages[page]().map(([title, pictures]) => `<h3>${title}</h3>${pictures.map(figure).join('')}`);
  // Replaces whatever the body held, the game's own elements included.
  document.body.innerHTML = `<main style="font:12px sans-serif;background:#cfe3ee;padding:8px">${sections.join('')}</main>`;
}

import { man, secretary } from '../../art/cast';
import { box, dot, drawing, inset, line, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Look, type Part, person } from '../../art/people';
import { HORIZON, hung, room, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { wardrobe } from '../../art/things/cupboards';
import { counter, dressingTable } from '../../art/things/tables';
import { frame, window } from '../../art/things/wall';
import { alone } from '../../art/worn';
import type { Picture } from '../../engine';

/** As he knows her: in pyjamas, and up since five. */
export const wife = person({
  woman: true,
  hair: 'bun',
  hairColour: '#4a2a22',
  clothes: 'pyjamas',
  colour: '#9fc4d8',
  second: '#cfe3ee',
  shoes: ['slippers', '#7fae8f'],
  extras: ['darkRings'],
});
export const husband = person({
  hair: 'slick',
  hairColour: '#2b2226',
  clothes: 'suit',
  colour: '#6a5f8f',
  second: '#ffc83d',
  beard: 'moustacheTwirl',
});
export const rival = person({
  woman: true,
  hair: 'swept',
  rearHair: 'longWavy',
  hairColour: '#c2593a',
  clothes: 'fur',
  colour: '#e87fb0',
  second: '#8f2f5a',
  makeUp: 'evening',
  extras: ['earrings'],
});
export const clerk = secretary.with({ colour: '#3f8f88', hair: 'bun', rearHair: null });
export const groom = man.with({ ...husband.look, clothes: 'tuxedo', colour: '#2f3350', second: '#e8505b' });

const rested = { extras: [] } as const;
/** What she can put on: the right version, and the other one. */
export const outfits = {
  clothes: [
    { clothes: 'cocktail', colour: '#c81f4a', second: '#ffd23e' },
    { clothes: 'padded', colour: '#e0453c', second: '#3f9a5a' },
  ],
  shoe: [{ shoes: ['longBoots', '#3a2a4a'] }, { shoes: ['bunnies', '#ff9fc0'] }],
  bag: [{ bag: ['quilted', '#3a2a4a'] }, { bag: ['woven', ''] }],
  make_up: [
    { makeUp: 'light', ...rested },
    { makeUp: 'village', ...rested },
  ],
  hair: [
    { hair: 'parted', rearHair: 'longStraight' },
    { hair: 'shock', rearHair: null },
  ],
} satisfies Record<string, readonly [Look, Look]>;

const rose = (x: number, y: number, r: number, colour: string): string =>
  dot(x, y, r, colour) +
  dot(x, y, r * 0.68, lighter(colour, 0.3)) +
  line(`M${x - r * 0.3} ${y}a${r * 0.3} ${r * 0.3} 0 1 1 ${r * 0.3} ${r * 0.34}`, shaded(colour, 0.18), r * 0.17);

/** Both walls are 300 by 420 and follow her on little wheels. */
const onWheels = (wall: string): Picture =>
  drawing(300, 440, [30, 90, 210, 270].map((x) => dot(x, 424, 14, '#4a4358') + dot(x, 424, 5, '#cfd6e2')).join('') + wall);

/** For photographs: roses all over, and a farewell in neon. */
export const flowerWall = (): Picture => {
  const chance = scattered(170, 7);
  const colours = ['#ff8fb0', '#ffd0dc', '#f2557f', '#fff3f6', '#c58cf0'];
  const blooms = Array.from({ length: 80 }, (_, i) =>
    rose(
      18 + (i % 8) * 38 + (Math.floor(i / 8) % 2) * 12 - 6,
      18 + Math.floor(i / 8) * 42,
      19 + (chance[i] as number) * 7,
      colours[Math.floor((chance[i + 80] as number) * 5)] as string,
    ),
  );
  const sprigs = Array.from({ length: 30 }, (_, i) =>
    oval(
      20 + (i % 6) * 52,
      34 + Math.floor(i / 6) * 84,
      17,
      9,
      '#5fae5a',
      `transform="rotate(${i * 47} ${20 + (i % 6) * 52} ${34 + Math.floor(i / 6) * 84})"`,
    ),
  );
  return onWheels(
    `<defs><clipPath id="flowers"><rect width="300" height="412" rx="26"/></clipPath></defs><g clip-path="url(#flowers)">${box(0, 0, 300, 412, 0, '#7cc07a')}${sprigs.join('')}${blooms.join('')}</g>`,
  );
};

/** It has been standing for a week longer than it may. */
export const doomedWall = (): Picture =>
  onWheels(
    shape('M0 412V60L34 22L70 48L116 8L170 40L214 14L262 52L300 30V412Z', '#c9a58a') +
      Array.from({ length: 9 }, (_, row) =>
        [0, 1, 2, 3, 4].map((i) => box(i * 74 - (row % 2) * 37 + 4, 66 + row * 39, 66, 31, 4, (i + row) % 3 ? '#d88f6a' : '#c97a58')).join(''),
      ).join('') +
      shape('M0 60L34 22L70 48L62 70H0ZM300 30L262 52L250 76H300Z', '#b8947a') +
      dot(150, 140, 92, '#fff6ea', 'opacity=".92"') +
      `<circle cx="150" cy="140" r="86" fill="none" stroke="#d8202f" stroke-width="13"/>` +
      `<g transform="translate(94 82) scale(1.12)">${line('M6 30H40M25 6V90L12 82M4 66L44 50M88 8L54 18M55 18V54Q54 78 42 94M55 44H98M78 44V96M82 62L94 72', '#d8202f', 11)}</g>`,
  );

/** What the husband shall sign. */
const agreement = (): Picture =>
  drawing(
    150,
    150,
    `<g transform="rotate(-5 75 75)">${box(26, 8, 102, 134, 7, '#cfc3dc')}${box(22, 4, 102, 134, 7, '#ffffff')}${line('M38 78H108M38 92H108M38 106H84', '#c9c3d6', 5)}${inset(icon('broken-heart', 56), 45, 12)}${line('M36 124q8 -12 12 0t12 -2t14 0', '#3f6fd0', 4)}</g>` +
      `<g transform="rotate(38 116 106)">${box(109, 58, 14, 62, 5, '#3a3f6a')}${shape('M109 118H123L116 138Z', '#ffd23e')}${box(109, 104, 14, 6, 0, '#ffd23e')}</g>`,
  );

/** Two eggs, one heart and all her love. */
const lunchbox = (): Picture =>
  drawing(
    150,
    150,
    line('M44 24q-8 -10 0 -18M76 22q-8 -10 0 -18M108 24q-8 -10 0 -18', '#ffffff', 6, 'opacity=".8"') +
      box(8, 36, 134, 106, 18, '#b8323f') +
      box(16, 42, 118, 92, 12, '#2f2530') +
      box(22, 48, 66, 80, 9, '#ffffff') +
      box(92, 48, 36, 37, 7, '#8fd08a') +
      box(92, 90, 36, 38, 7, '#ffd9a0') +
      shape('M55 116Q26 94 30 78Q36 64 50 70Q54 73 55 78Q56 73 60 70Q74 64 80 78Q84 94 55 116Z', '#f2483f') +
      dot(103, 62, 8, '#4fae4a') +
      dot(116, 70, 8, '#4fae4a') +
      dot(110, 108, 12, '#ffffff') +
      dot(110, 108, 6, '#ffb92e'),
  );

const CARD = 190;
/** What comes near, on a card of its own; it is shown larger by the scale of its round. */
const option = (thing: Picture, scale: number, size = 150): Picture => {
  const fit = size / Math.max(thing.width, thing.height);
  const [width, height] = [thing.width * fit, thing.height * fit];
  return drawing(
    CARD,
    CARD,
    box(0, 6, CARD, CARD - 6, 34, '#b77fd0') +
      box(0, 0, CARD, CARD - 8, 34, '#ffffff') +
      box(9, 9, CARD - 18, CARD - 26, 26, '#f6ecff') +
      inset(thing, (CARD - width) / 2, (CARD - 8 - height) / 2, width, height),
  ).sized(CARD / scale);
};

const piece = (part: Part, looks: readonly [Look, Look]): [Picture, Picture] => [
  alone(part, wife.with(looks[0]).look, 400),
  alone(part, wife.with(looks[1]).look, 400),
];
const choices: readonly (readonly [right: Picture, wrong: Picture])[] = [
  piece('clothes', outfits.clothes),
  [flowerWall(), doomedWall()],
  piece('shoes', outfits.shoe),
  piece('bag', outfits.bag),
  piece('head', outfits.make_up),
  piece('hair', outfits.hair),
  [agreement(), lunchbox()],
];
/** The picture of a round, the right or the wrong one. */
export const choiceOf = (round: number, right: boolean, scale: number): Picture => option(choices[round]?.[right ? 0 : 1] as Picture, scale);

/** Her own room on the evening before. */
export const boudoir = (): Picture =>
  room({
    wall: '#d5e6ee',
    floor: '#c9a58c',
    paper: 'stripes',
    at: [hung(window('night'), -245, 240, 1)],
    furniture: [stood(wardrobe(true, '#b98ac9'), -210, 0.8), stood(dressingTable('#c9a0dc'), 225, 0.95)],
    near: [stood(rug('#b9a0e0', 640), 0, 1, -480)],
  });

const desk = (x: number, sign: Picture): string =>
  hung(drawing(150, 96, box(0, 6, 150, 90, 16, '#2f7f7a') + box(0, 0, 150, 88, 16, '#ffffff') + inset(sign, 41, 10, 68)), x, 270);

/** Where marriages begin at one counter and end at the other. */
export const registry = (): Picture =>
  room({
    wall: '#f7e6d2',
    floor: '#d3c2b4',
    ground: 'tiles',
    paper: 'panels',
    at: [desk(-215, icon('two-hearts')), desk(215, icon('broken-heart')), hung(frame(icon('ring'), 130, 110, '#d8a53a'), 0, 250)],
    furniture: [
      stood(clerk.whole('delighted', 'holding'), 215, 0.62, HORIZON + 30),
      stood(counter('#4fb0a0', 330), -190, 1),
      stood(counter('#4fb0a0', 330), 190, 1),
    ],
  });

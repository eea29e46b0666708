/*
 * Draws the people, clothes, option cards and places of a level in which a wife dresses for the
 * registry office. Each outfit is a pair of looks, the right one first. The same pairs dress her
 * figure in the template and, put on her and then drawn alone, become pictures on the cards. That
 * order holds up to the list of choices, which the template splits by position. Pictures are put
 * together from strings of SVG, where what is added later covers what came before.
 */
import { man } from '../../art/cast';
import { box, centred, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { FIGURE, type Look, type Mood, type Part, person } from '../../art/people';
import { hung, room, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { wardrobe } from '../../art/things/cupboards';
import { counter, dressingTable } from '../../art/things/tables';
import { window } from '../../art/things/wall';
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
/**
 * The groom in the wedding photo and the man on his knees are both derived from this look, so a
 * change of hair or beard shows in all of them.
 */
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
/**
 * The husband's look is spread first and the three entries after it win, so only the suit and its
 * colours differ.
 */
const groom = man.with({ ...husband.look, clothes: 'tuxedo', colour: '#2f3350', second: '#e8505b' });

/**
 * The empty list takes the place of the dark rings she starts with. Both make-ups spread it, so
 * the rings go with the wrong one too.
 */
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

/**
 * Five petals at steps of 72 degrees around the centre. Each is a circle of 0.56 r set 0.52 r out,
 * so a rose reaches 1.08 r: with r = 20 that is 10.4 + 11.2 = 21.6. The two dots come last, to
 * cover the place where the petals meet.
 */
const rose = (x: number, y: number, r: number, colour: string): string =>
  each(
    [0, 72, 144, 216, 288],
    (a) => `<circle cx="${x}" cy="${y - r * 0.52}" r="${r * 0.56}" fill="${colour}" transform="rotate(${a} ${x} ${y})"/>`,
  ) +
  dot(x, y, r * 0.5, shaded(colour, 0.14)) +
  dot(x, y, r * 0.26, lighter(colour, 0.5));

/**
 * Wheels and signs are placed by fixed numbers that mirror each other around 200, half of this
 * width (40 and 360, 64 and 336). Whoever changes the width must move them as well.
 */
const WALL = 400;
/** A wall that follows her on little wheels. */
const onWheels = (wall: string): Picture =>
  drawing(WALL, 440, each([40, 110, 290, 360], (x) => dot(x, 424, 14, '#4a4358') + dot(x, 424, 5, '#cfd6e2')) + wall);

/** Written at both sides of where she stands, 100 by 100. */
const atBothSides = (sign: string): string => each([64, 336], (x) => moved(x - 50, 62, sign));

/** For photographs: flowers all over, and hearts in neon. */
export const flowerWall = (): Picture => {
  // The first hundred values set the sizes of the roses and the next hundred their colours, so
  // that size and colour do not go together.
  const chance = scattered(220, 7);
  const colours = ['#ff8fb0', '#ffd0dc', '#f2557f', '#fff3f6', '#c58cf0'];
  // Ten rows of ten, every other row shifted left by 20 to close the gaps. Rose 37 is in row 3,
  // column 7: x = 20 + 287 - 20 = 287 and y = 18 + 126 = 144. A chance of 0.5 picks colour
  // floor(2.5) = 2; a value of 1 would reach past the five colours.
  const blooms = each(100, (i) => {
    const row = Math.floor(i / 10);
    return rose(
      20 + (i % 10) * 41 - (row % 2) * 20,
      18 + row * 42,
      20 + (chance[i] as number) * 7,
      colours[Math.floor((chance[i + 100] as number) * 5)] as string,
    );
  });
  // Drawn twice inside a square of 100: a broad, half transparent pink line for the glow, and a
  // thin white one over it for the tube.
  const heart = 'M50 84Q8 54 12 32Q16 14 32 16Q44 18 50 32Q56 18 68 16Q84 14 88 32Q92 54 50 84Z';
  // Roses in the shifted rows start at x = 0 and hang over the edge, so the clip cuts them to the
  // rounded wall. It ends at 412, where the wheels, whose tops are at 410, come out below.
  return onWheels(
    `<defs><clipPath id="flowers"><rect width="${WALL}" height="412" rx="26"/></clipPath></defs><g clip-path="url(#flowers)">${box(0, 0, WALL, 412, 0, '#6fb86c')}${blooms}</g>` +
      atBothSides(line(heart, '#ff2f7f', 20, 'opacity=".45"') + line(heart, '#ffffff', 8)),
  );
};

/** A wall that is marked for demolition. */
export const doomedWall = (): Picture =>
  onWheels(
    shape(`M0 412V60L44 22L90 48L146 8L220 40L274 14L342 52L${WALL} 30V412Z`, '#c9a58a') +
      each(9, (row) => each(6, (i) => box(i * 74 - (row % 2) * 37 + 2, 62 + row * 39, 66, 31, 4, (i + row) % 3 ? '#d88f6a' : '#c97a58'))) +
      atBothSides(
        dot(50, 50, 58, '#fff6ea') +
          `<circle cx="50" cy="50" r="53" fill="none" stroke="#d8202f" stroke-width="9"/><g transform="translate(17 16) scale(.68)">${line('M6 30H40M25 6V90L12 82M4 66L44 50M88 8L54 18M55 18V54Q54 78 42 94M55 44H98M78 44V96M82 62L94 72', '#d8202f', 12)}</g>`,
      ),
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

const CARD = { width: 190, height: 214 };
/** What comes near, on a card of its own, with room for its name. */
const option = (thing: Picture): Picture => {
  const { width, height } = CARD;
  // The shadow box ends at 214 and the white one at 206, which leaves a purple rim of 8 at the
  // bottom. The thing is centred at 88, above the card's middle of 107, because the template
  // writes the name 72 below that middle.
  return drawing(
    width,
    height,
    box(0, 6, width, height - 6, 34, '#b77fd0') +
      box(0, 0, width, height - 8, 34, '#ffffff') +
      box(9, 9, width - 18, height - 26, 26, '#f6ecff') +
      centred(thing, width / 2, 88, 146),
  );
};

const pair = (right: Picture, wrong: Picture) => [option(right), option(wrong)] as const;
/**
 * Each look is put on the wife before the part is taken out, so whatever the look leaves open
 * comes from her.
 */
const piece = (part: Part, [right, wrong]: readonly [Look, Look]) =>
  pair(alone(part, wife.with(right).look, 400), alone(part, wife.with(wrong).look, 400));
/** The right and the wrong picture of each round. */
export const choices = [
  piece('clothes', outfits.clothes),
  pair(flowerWall(), doomedWall()),
  piece('shoes', outfits.shoe),
  piece('bag', outfits.bag),
  piece('head', outfits.make_up),
  piece('hair', outfits.hair),
  pair(agreement(), lunchbox()),
] as const;

/** He as he looked on the day that he promised everything. */
export const weddingPhoto = (mood: Mood): Picture =>
  drawing(
    200,
    150,
    box(0, 0, 200, 150, 12, '#b9822c') +
      box(5, 5, 190, 138, 10, '#f0b84a') +
      `<svg x="18" y="17" width="164" height="115">${box(0, 0, 164, 115, 5, '#ffe3ea')}${inset(icon('two-hearts'), 4, 6, 36)}${inset(icon('two-hearts'), 124, 6, 36)}${inset(groom.bust(mood), 17, -2, 130)}</svg>`,
  );

/** Her own room on the evening before. */
export const boudoir = (): Picture =>
  room({
    wall: '#f3ece6',
    floor: '#d8c3ad',
    paper: 'stripes',
    at: [hung(window('night'), -245, 240, 1)],
    furniture: [stood(wardrobe(true, '#6fb0a6'), -210, 0.8), stood(dressingTable('#6fb0a6'), 225, 0.95)],
    near: [stood(rug('#d8404c', 640), 0, 1, -480)],
  });

/** On his knees, on what wives keep for that. */
export const penitent = (): Picture => {
  const { width } = FIGURE;
  // The knees reach from 294 to 328. The upper body, drawn after them, ends at 304 and so hides
  // where they begin.
  const knees = each([108, 152], (x) => box(x - 20, 294, 40, 34, 17, '#594f7d') + oval(x, 308, 11, 7, '#6f659a'));
  // Board and knees share the middle x = 130: the board runs from 62 to 198, and the knees stand
  // at 108 and 152.
  const board =
    box(62, 318, 136, 30, 6, '#a8642f') +
    box(62, 314, 136, 26, 6, '#d99a5f') +
    line('M82 320V334M98 320V334M114 320V334M130 320V334M146 320V334M162 320V334M178 320V334', '#a8642f', 5);
  // The inner svg is only 304 high and cuts off what hangs below, which leaves the standing
  // husband without his lower legs.
  const upper = `<svg width="${width}" height="304">${inset(husband.whole('crying', 'holding', icon('bouquet', 96)), 0, 0)}</svg>`;
  // The template repeats the height 352 to put the mouth on this picture, so both must change
  // together.
  return drawing(width, 352, board + knees + upper);
};

/**
 * The icon sits in the middle of the white plate: (130 - 58) / 2 = 36 across and (76 - 58) / 2 = 9
 * down.
 */
const counterSign = (x: number, sign: Picture): string =>
  hung(drawing(130, 84, box(0, 6, 130, 78, 16, '#2f7f7a') + box(0, 0, 130, 76, 16, '#ffffff') + inset(sign, 36, 9, 58)), x, 250);

/** Where marriages begin at one counter and end at the other. The words on its screen are the ending's own. */
export const registry = (): Picture =>
  room({
    wall: '#f7e6d2',
    floor: '#d3c2b4',
    ground: 'tiles',
    paper: 'panels',
    at: [
      counterSign(-235, icon('two-hearts')),
      counterSign(235, icon('broken-heart')),
      hung(drawing(520, 84, box(0, 0, 520, 84, 14, '#3a3340') + box(8, 8, 504, 68, 9, '#1f1b28')), 0, 365),
    ],
    near: [stood(counter('#4fb0a0', 330), -185, 1), stood(counter('#4fb0a0', 330), 185, 1)],
  });

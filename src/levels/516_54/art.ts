/*
 * Draws the brides, the grooms, the host, the hall and the trays for a double wedding. Wherever
 * two versions stand side by side, index 0 is the Chinese one and index 1 the western one. The
 * pieces on the trays are made by dressing a bride in a look from outfits and drawing just the
 * part in question. The trays come out in the order of the rounds, which the controller relies on
 * when it takes one from each style by gamestep.
 */
import { groom } from '../../art/cast';
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { type Look, type Mood, type Part, type Person, person } from '../../art/people';
import { halves, hung, room, stood } from '../../art/places';
import { sedan } from '../../art/things/old';
import { balloons, garland, lantern, weddingArch, weddingCake } from '../../art/things/party';
import { roundFan } from '../../art/things/sundries';
import { coveredTable } from '../../art/things/tables';
import { doubleHappiness } from '../../art/things/wall';
import { alone } from '../../art/worn';
import type { Picture } from '../../engine';

/**
 * The constant assertion keeps 'pyjamas' a literal type, so that it still fits a look after being
 * spread.
 */
const justUp = { woman: true, clothes: 'pyjamas', second: '#ffffff' } as const;
/** Both got out of bed a moment ago. */
export const brides = [
  person({ ...justUp, hair: 'shock', hairColour: '#2a2026', colour: '#e8605c', shoes: ['slippers', '#d8353a'] }),
  person({ ...justUp, hair: 'rollers', hairColour: '#a8653a', colour: '#8fc4ea', shoes: ['slippers', '#5f9fd8'] }),
] as const;

/** Each piece as the Chinese wedding has it, and as the western one. */
export const outfits = {
  hair: [{ hair: 'updo' }, { hair: 'swept', rearHair: 'longWavy' }],
  makeup: [{ makeUp: 'bridal' }, { makeUp: 'light' }],
  adorn2: [
    { hat: 'phoenix', hatColour: '#ffc83d' },
    { hat: 'veil', hatColour: '#ffffff' },
  ],
  sock: [{ socks: ['kneeHigh', '#e0302c'] }, { socks: ['stockings', '#ffffff'] }],
  shoe: [{ shoes: ['embroidered', '#d8202f'] }, { shoes: ['crystal', '#bfe6ff'] }],
  clothing: [
    { clothes: 'robe', colour: '#d8292f', second: '#ffc83d' },
    { clothes: 'wedding', colour: '#ffffff', second: '#ffb3c7' },
  ],
  adorn1: [{ necklace: ['gold', '#ffc21f'] }, { necklace: ['pearls', '#ffffff'] }],
} satisfies Record<string, readonly [Look, Look]>;

/**
 * Kept apart from outfits because these are finished pictures, not looks that a person can wear.
 */
export const inHand = [roundFan(96, '#ffd0c4'), icon('bouquet', 92)] as const;

/**
 * Later shapes are painted over earlier ones: the wheels come last and cover the lower edge of the
 * body, and the loops of the bow lie over its knot. Apart from the cabin, the parts are mirrored
 * around x = 100.
 */
const weddingCar = (): Picture =>
  drawing(
    200,
    130,
    box(14, 54, 172, 52, 20, '#ffffff') +
      shape('M46 58L66 22Q70 16 80 16H128Q138 16 142 22L162 58Z', '#ffffff') +
      shape('M60 54L76 28H100V54ZM106 54V28H130L148 54Z', '#9fd4f2') +
      box(14, 80, 172, 10, 0, '#dbe4f0') +
      line('M22 62L50 76M186 62L150 76', '#ff8fb0', 7) +
      dot(100, 74, 12, '#ff6f98') +
      oval(84, 72, 13, 9, '#ff9fbc') +
      oval(116, 72, 13, 9, '#ff9fbc') +
      each([52, 148], (x) => dot(x, 106, 20, '#3a3f52') + dot(x, 106, 9, '#dbe4f0')),
  );

/** A thing on the tray on which it is brought. */
const served = (thing: Picture): Picture => {
  // The smaller ratio wins, so the thing fits into 140 by 118 without being distorted. The wedding
  // car of 200 by 130 gets min(0.7, 0.91) = 0.7 and becomes 140 by 91. Things smaller than that
  // box are enlarged, as the factor may exceed 1.
  const fit = Math.min(140 / thing.width, 118 / thing.height);
  const [width, height] = [thing.width * fit, thing.height * fit];
  // The darker disc lies 6 lower than the golden one and shows beneath it as the rim of the tray;
  // it ends at 94 + 86 = 180, exactly the lower edge. The thing is centred on the upper disc, at
  // 90, 88, so the car starts at x = 20 and y = 42.5.
  return drawing(
    180,
    180,
    dot(90, 94, 86, '#a8741f') +
      dot(90, 88, 86, '#f2bc45') +
      dot(90, 88, 76, '#79b3a8') +
      `<circle cx="90" cy="88" r="69" fill="none" stroke="#a5d1c6" stroke-width="3" stroke-dasharray="2 9" stroke-linecap="round"/>` +
      inset(thing, 90 - width / 2, 88 - height / 2, width, height),
  );
};

/**
 * The index of the look also picks the bride, so each piece is drawn on the one it is meant for,
 * with her own hair colour where the look names none.
 */
const pieces = (part: Part, looks: readonly [Look, Look]) =>
  looks.map((look, i) => alone(part, (brides[i] as Person).with(look).look, 300)) as [Picture, Picture];
/**
 * Row by row this must follow the rounds of the controller, since gamestep picks both the tray and
 * the piece to put on. A row out of place would offer one thing and dress the bride in another.
 * The last row has no counterpart in outfits, as its round names no piece.
 */
const choices: readonly (readonly [chinese: Picture, western: Picture])[] = [
  pieces('hair', outfits.hair),
  // The hair is done by then.
  pieces('head', [
    { ...outfits.hair[0], ...outfits.makeup[0] },
    { ...outfits.hair[1], ...outfits.makeup[1] },
  ]),
  pieces('hat', outfits.adorn2),
  pieces('socks', outfits.sock),
  inHand,
  pieces('shoes', outfits.shoe),
  pieces('clothes', outfits.clothing),
  pieces('necklace', outfits.adorn1),
  [sedan(), weddingCar()],
];
/** The trays of all rounds in one of the two styles. */
export const trays = (style: 0 | 1): Picture[] => choices.map((pair) => served(pair[style]));

const chineseHost = person({ hair: 'slick', clothes: 'robe', colour: '#c8262f', second: '#ffc83d', hat: 'mandarin', hatColour: '#8f1f28' });
/** Speaks for both halves. */
export const westernHost = person({ hair: 'slick', clothes: 'tuxedo', colour: '#2f3350', second: '#7fc4f0', hat: 'topHat', hatColour: '#2f3350' });
/** One fee for two ceremonies: he is dressed for both. */
export const host = (mood: Mood, pose: Parameters<Person['whole']>[1]): Picture => {
  // The viewBox starts at the same x at which the inner svg is placed, so nothing is shifted or
  // scaled, and what lies outside the strip of 130 is cut off. With x = 130 only the right half of
  // the figure remains, in its usual place.
  const half = (one: Person, x: number) =>
    `<svg x="${x}" y="0" width="130" height="380" viewBox="${x} 0 130 380">${inset(one.whole(mood, pose), 0, 0)}</svg>`;
  // Both persons get the same mood and pose, so that their outlines meet at the seam at x = 130.
  // The platform changes its colours at the same x.
  return drawing(260, 380, half(chineseHost, 0) + half(westernHost, 130));
};

/**
 * The second groom names no clothes and keeps those he has in the cast; only their colours change.
 */
export const grooms = [
  groom.with({ hair: 'crop', clothes: 'royal', colour: '#c8262f', second: '#ffc83d', hat: 'mandarin', hatColour: '#a81f28' }),
  groom.with({ hair: 'undercut', hairColour: '#7a4a2b', colour: '#5f8fc4', second: '#ffffff' }),
] as const;

/**
 * A complete room in itself; hall joins it with the western one in either order.
 */
const chinese = (): Picture =>
  room({
    wall: '#f3a08c',
    floor: '#c9705c',
    ground: 'tiles',
    paper: 'panels',
    skirting: '#f2c65a',
    at: [hung(doubleHappiness(170), -85, 190), hung(lantern(84), -130, 370), hung(lantern(84), -40, 390)],
    furniture: [stood(coveredTable('#d8352c', 200), -95, 0.9)],
  });
/**
 * Shares tiles and panels with the Chinese room, so the two halves differ in colours and
 * decoration but not in build.
 */
const western = (): Picture =>
  room({
    wall: '#d3e6f7',
    floor: '#b9c9de',
    ground: 'tiles',
    paper: 'panels',
    at: [hung(garland(400), 0, 400), hung(icon('two-hearts', 120), 118, 270)],
    furniture: [stood(weddingArch('#a9d0f5'), 60, 0.8), stood(balloons(['#ffffff', '#9fccf5', '#ffd9e6']), 130, 1.2), stood(weddingCake(), 50, 0.8)],
  });
/** One hall, two weddings, half the rent each. */
export const hall = (chineseFirst = true): Picture =>
  chineseFirst ? halves(chinese(), western(), '#f2c65a') : halves(western(), chinese(), '#f2c65a');

/** Where the host stands. */
export const platform = (): Picture =>
  drawing(
    260,
    150,
    box(20, 0, 110, 60, 0, '#b8323a') +
      box(130, 0, 110, 60, 0, '#e9f1fa') +
      box(0, 50, 130, 100, 0, '#a3262f') +
      box(130, 50, 130, 100, 0, '#cfdeee') +
      box(20, 0, 220, 10, 0, '#ffc83d') +
      box(0, 50, 260, 10, 0, '#ffc83d'),
  );

/*
 * Draws the people, places and things of the funeral level. The people are made once, as values
 * that can be dressed anew, while the things are functions that build a picture when called. A
 * drawing is a string of shapes joined with `+` and painted in that order, so moving a part up or
 * down changes what covers what. Colours used by several pictures are named once, which keeps
 * parts that belong together alike.
 */
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { brokenHeartMark } from '../../art/marks';
import { darker, lighter, shaded } from '../../art/palette';
import { type Mood, person } from '../../art/people';
import { GROUND, PLACE, room, stood } from '../../art/places';
import { frontDoor } from '../../art/things/doors';
import { coveredTable } from '../../art/things/tables';
import type { Picture } from '../../engine';

const black = '#37313f';
const gold = '#d9a83f';
const ivory = '#f6eedd';

/**
 * The base for her other outfits: whatever `with` does not name, such as her hair, is taken from
 * here.
 */
export const heiress = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'shoulderHigh',
  hairColour: '#4a2b38',
  clothes: 'dress',
  colour: black,
  second: gold,
  necklace: ['beads', '#fffdf4'],
});
/**
 * The necklace is set to null because leaving it out would keep the beads.
 */
export const inPyjamas = heiress.with({ clothes: 'pyjamas', colour: '#a9c7ea', second: '#ffffff', necklace: null });
export const festive = heiress.with({
  clothes: 'gown',
  colour: '#e0302c',
  second: '#ffd23e',
  necklace: ['gold', '#ffc83d'],
  hat: 'flower',
  hatColour: '#ff4f7f',
});

export const sisters = [
  person({ woman: true, hair: 'curls', hairColour: '#7a3f2a', clothes: 'fur', colour: '#4a4456', second: black, extras: ['earrings'] }),
  person({
    woman: true,
    hair: 'bun',
    hairColour: '#2b2226',
    clothes: 'costume',
    colour: black,
    second: '#5a5468',
    skin: '#f3c39c',
    extras: ['squareGlasses'],
  }),
] as const;

export const aunt = person({
  woman: true,
  hair: 'curls',
  hairColour: '#b9b6c2',
  belly: true,
  clothes: 'blouse',
  colour: '#4b4557',
  second: '#2b2633',
  extras: ['wrinkles'],
});

export const notary = person({ hair: 'slick', clothes: 'suit', colour: '#2f2a38', second: gold, beard: 'moustacheTwirl', extras: ['glasses'] });

export const lostBoy = person({ age: 'child', hair: 'bowl', clothes: 'school', colour: '#5f8fd0' });

/**
 * Skin, hair, eyes and suit are all greys, which is what makes the framed photo look like black
 * and white. He appears only in the portrait.
 */
const father = person({
  hair: 'balding',
  beard: 'chinMoustache',
  clothes: 'suit',
  skin: '#dedde2',
  hairColour: '#77757f',
  eyeColour: '#44424c',
  colour: '#6a6874',
  second: '#3a3843',
});

/** The father in black and white, who seems to know how this will go. */
export const portrait = (mood: Mood = 'smug', width = 120): Picture =>
  drawing(
    120,
    144,
    box(0, 0, 120, 144, 6, '#24202b') +
      box(6, 6, 108, 132, 4, gold) +
      box(11, 11, 98, 122, 2, '#c4c3cc') +
      `<svg x="11" y="11" width="98" height="122">${inset(father.bust(mood), -16, 8, 130)}</svg>`,
  ).sized(width);

/**
 * Nine petals, each turned 40 degrees further, close the circle of 360. With r = 30 a petal is
 * centred 18 above the middle and is 13.2 from centre to tip, so it reaches a little past 30. The
 * yellow dot comes last to cover where the petals meet.
 */
const flower = (x: number, y: number, r: number, colour = '#ffffff') =>
  each(9, (i) => oval(x, y - r * 0.6, r * 0.26, r * 0.44, colour, `transform="rotate(${i * 40} ${x} ${y})"`)) + dot(x, y, r * 0.3, '#f4c542');

/**
 * The legs are painted first, so that the disc hides their upper ends.
 */
export const wreath = (): Picture => {
  // Sets `count` flowers evenly on a circle around 110, 110, in two colours by turns. The count
  // should be even, or two of the same colour meet where the ring closes. With 16 flowers the step
  // is 22.5 degrees, and a radius of 84 plus petals of about 25 just fits within 110.
  const round = (count: number, radius: number, size: number) =>
    each(count, (i) => {
      const turn = (i * 2 * Math.PI) / count;
      return flower(110 + Math.cos(turn) * radius, 110 + Math.sin(turn) * radius, size, i % 2 ? '#ffffff' : '#ffe58f');
    });
  return drawing(
    220,
    330,
    line('M70 190L40 324M150 190L180 324', '#7a5a44', 9) +
      dot(110, 110, 106, '#3f7a4c') +
      dot(110, 110, 98, '#54965c') +
      round(16, 84, 24) +
      dot(110, 110, 58, ivory),
  );
};

/** Black cloth above, ivory panels, and a carpet that leads to the portrait. */
export const hall = (): Picture => {
  // Four scallops of 180 span the width of 720. The second, i = 1, bends through 270 and ends at
  // 360. A curve goes only halfway to its control point, so the cloth hangs to 427, not 470. Cloth
  // and gold hem use the same string and therefore cannot part.
  const arcs = each(4, (i) => `Q${i * 180 + 90} 470 ${i * 180 + 180} 384`);
  return room({
    wall: ivory,
    floor: '#6a5f6c',
    paper: 'panels',
    ground: 'tiles',
    skirting: gold,
    near: [
      shape(`M0 0H720V384H0Z`, black),
      shape(`M0 384${arcs}V300H0Z`, black),
      line(`M0 384${arcs}`, gold, 7),
      shape(`M210 ${GROUND + 6}H510L640 ${PLACE.height}H80Z`, '#4a2f3c'),
      line(`M222 ${GROUND + 6}L100 ${PLACE.height}M498 ${GROUND + 6}L620 ${PLACE.height}`, gold, 6),
    ],
  });
};

/**
 * Heights alternate between 32 and 24, and the first and fourth flowers are cream. The larger one
 * at 115 fills the wider gap between 90 and 140, and is painted last to lie over its neighbours.
 */
export const lilies = (): Picture =>
  drawing(
    230,
    60,
    each([20, 55, 90, 140, 175, 210], (x, i) => oval(x, 40, 20, 9, '#4f8f5a') + flower(x, i % 2 ? 24 : 32, 25, i % 3 ? '#ffffff' : '#fff0b8')) +
      flower(115, 26, 30),
  );

/**
 * Built from back to front: back cover, pages, front cover, spine. `on` is painted last, in the
 * same 96 by 116 space, so it must bring its own position.
 */
const cover = (colour: string, on: string): Picture =>
  drawing(
    96,
    116,
    box(6, 4, 86, 110, 8, shaded(colour, 0.35)) +
      box(12, 8, 78, 100, 3, '#fffdf4') +
      box(4, 2, 82, 106, 8, colour) +
      box(4, 2, 12, 106, 5, shaded(colour, 0.2)) +
      on,
  );
/**
 * The spine takes the left of the cover up to 16, so the middle of what remains is 51, not 48: a
 * heart 60 wide starts at 21. The two drops lie side by side below it.
 */
export const novel = (): Picture =>
  cover('#5568a8', inset(brokenHeartMark(60), 21, 14) + inset(icon('droplet', 26), 26, 72) + inset(icon('droplet', 26), 52, 72));
export const jokeBook = (): Picture => cover('#ffb52e', inset(icon('grinning-squinting-face', 62), 20, 24));

/**
 * The bottle is painted over the foot of the cap, and the label over the bottle. The leaf, 32 wide
 * from 19, is centred on 35.
 */
export const balm = (): Picture =>
  drawing(
    70,
    116,
    box(20, 2, 30, 26, 5, '#d8352c') +
      line('M27 8V22M35 8V22M43 8V22', '#ff8a7c', 3) +
      shape('M22 28H48V36Q64 42 64 56V102Q64 114 52 114H18Q6 114 6 102V56Q6 42 22 36Z', '#23a566') +
      box(6, 60, 58, 36, 0, '#fff6d8') +
      inset(icon('leaf-fluttering-in-wind', 32), 19, 62) +
      line('M16 50V52', '#a8f0c8', 6),
  );

/**
 * The eye, 40 wide from 12, sits in the middle of the 64.
 */
export const eyeDrops = (): Picture =>
  drawing(
    64,
    120,
    shape('M26 4H38L42 30H22Z', '#3f9df0') +
      box(16, 28, 32, 14, 4, '#2f7fd0') +
      box(8, 40, 48, 76, 12, '#ffffff', 'stroke="#b8d4ec" stroke-width="4"') +
      inset(icon('eye', 40), 12, 56),
  );

/**
 * Shared by the bin and its lid, which are separate pictures so that the lid can be taken off.
 */
const BIN = '#6f8a80';
/** Without its lid, and well filled. */
export const openBin = (): Picture =>
  drawing(
    130,
    160,
    inset(icon('fish-cake-with-swirl', 40), 18, 8) +
      inset(icon('banana', 50), 62, 2) +
      inset(icon('bone', 44), 40, 10) +
      shape('M12 40H118L106 148Q104 158 96 158H34Q26 158 24 148Z', BIN) +
      box(6, 36, 118, 14, 7, darker(BIN, 0.2)) +
      line('M42 66L46 140M65 66V140M88 66L84 140', darker(BIN, 0.18), 8),
  );
/**
 * As wide as the bin's drawing, with a rim from 0 to 130 that stands 6 over the bin's own rim on
 * either side.
 */
export const lid = (): Picture =>
  drawing(
    130,
    50,
    box(48, 2, 34, 20, 8, darker(BIN, 0.25)) + shape('M4 46Q6 14 65 12Q124 14 126 46Z', lighter(BIN, 0.2)) + box(0, 38, 130, 12, 6, BIN),
  );

/**
 * One colour for the closed bag and for both halves of the open one.
 */
const BAG = '#a8385a';
/**
 * The handle follows the same path as in bagBack, in a drawing of the same size, so it does not
 * jump if one replaces the other in place.
 */
export const closedBag = (): Picture =>
  drawing(
    150,
    150,
    line('M42 62Q42 10 75 10Q108 10 108 62', darker(BAG, 0.3), 10) +
      shape('M18 54H132L146 134Q146 148 132 148H18Q4 148 4 134Z', BAG) +
      shape('M16 54H134L138 84Q75 122 12 84Z', lighter(BAG, 0.18)) +
      box(62, 86, 26, 24, 7, '#ffd23e') +
      dot(75, 98, 5, '#a87018'),
  );
/** Its front stands before what is in it. */
export const bagBack = (): Picture =>
  drawing(150, 150, line('M42 62Q42 10 75 10Q108 10 108 62', darker(BAG, 0.3), 10) + shape('M18 56Q75 34 132 56L136 90H14Z', darker(BAG, 0.5)));
/**
 * Only the lower part, 76 of the 150. Set foot to foot with the back it begins at 74, and its
 * lower edge at 74 then falls on 148, as in the closed bag.
 */
export const bagFront = (): Picture =>
  drawing(150, 76, shape('M10 8Q75 30 140 8L146 60Q146 74 132 74H18Q4 74 4 60Z', BAG) + line('M12 12Q75 34 138 12', '#ffd23e', 5));

export const pedestal = (width: number): Picture => coveredTable('#4a4456', width);

/** A phone near enough to read. */
export const largePhone = (): Picture =>
  drawing(
    270,
    430,
    box(0, 0, 270, 430, 38, '#24202b') +
      box(13, 13, 244, 404, 27, '#fff6f2') +
      shape('M13 120V40Q13 13 40 13H230Q257 13 257 40V120Z', '#e8404a') +
      box(100, 22, 70, 12, 6, '#24202b') +
      inset(icon('credit-card', 84), 93, 132) +
      box(42, 338, 186, 56, 28, '#e8404a'),
  );

/** An old machine with two reels, which turn by themselves. */
export const recorder = (): Picture =>
  drawing(
    250,
    180,
    box(0, 0, 250, 180, 16, '#5a3a2c') +
      box(9, 9, 232, 162, 10, '#d8cdb8') +
      line('M66 112L104 134H146L184 112', '#4a3428', 4) +
      box(102, 122, 46, 20, 5, '#3a3540') +
      each([30, 58, 86], (x) => box(x, 148, 22, 14, 4, '#3a3540')) +
      box(164, 146, 60, 18, 5, '#3a3540') +
      line('M170 158L186 150', '#ff5a4a', 3) +
      dot(130, 155, 7, '#e8302c'),
  );
/**
 * Drawn apart from the machine so that it can turn on its own. Everything is set around 46, 46,
 * the middle of the drawing, so it turns without wobbling, and the three holes make the turning
 * visible.
 */
export const reel = (): Picture =>
  drawing(
    92,
    92,
    dot(46, 46, 45, '#4a3428') +
      dot(46, 46, 34, '#f4f0e8') +
      each([0, 120, 240], (turn) => oval(46, 26, 9, 11, '#5a4438', `transform="rotate(${turn} 46 46)"`)) +
      dot(46, 46, 7, '#e8302c'),
  );

/**
 * The same shape twice: the outline of 9 lies half inside the edge, and the second, plain copy
 * covers that half, leaving 4.5 of white outside.
 */
export const bolt = (): Picture => {
  const zigzag = 'M74 4L16 128H58L30 246L118 96H72L108 4Z';
  return drawing(130, 250, shape(zigzag, '#ffd23e', 'stroke="#fff" stroke-width="9" stroke-linejoin="round"') + shape(zigzag, '#ffd23e'));
};

/** What she has wept. */
export const sea = (): Picture => {
  // Nine waves of 100 cross the full 900, rising and dipping by turns. The steps are relative, so
  // one y moves the whole line. Each bend reaches half of its 26, so a line at 30 swings between
  // 17 and 43.
  const waves = (y: number) => `M0 ${y}${each(9, (i) => `q50 ${i % 2 ? 26 : -26} 100 0`)}`;
  return drawing(
    900,
    1000,
    shape(`${waves(30)}V1000H0Z`, '#6cc4f7', 'opacity=".5"') +
      shape(`${waves(62)}V1000H0Z`, '#4aa8ec', 'opacity=".3"') +
      line(waves(30), '#ffffff', 7, 'opacity=".85"'),
  );
};

/** Before the closed door, in the rain. */
export const outside = (): Picture => {
  // Two numbers for each of the 75 drops, the even one for x and the odd one for y: drop 3 uses 6
  // and 7. Raise both counts together, or the drops beyond them all fall back to 0, 0.
  const chances = scattered(150, 7);
  // The drops slant 12 to the left, so they are spread over 740, a little past the right edge at
  // 720.
  const drops = each(75, (i) => `M${Math.round((chances[i * 2] ?? 0) * 740)} ${Math.round((chances[i * 2 + 1] ?? 0) * 1700)}l-12 46`);
  // The rain comes last in `near`, to fall in front of the door, the steps and the puddle.
  return room({
    wall: '#566384',
    floor: '#3f4860',
    paper: 'bricks',
    ground: 'tiles',
    skirting: '#444e6a',
    near: [
      stood(frontDoor('#37313f'), 0, 1.25, -96),
      box(170, GROUND + 4, 380, 26, 5, '#8690ac'),
      box(140, GROUND + 30, 440, 30, 5, '#727c9a'),
      oval(360, GROUND + 300, 300, 62, '#6f8cb8'),
      oval(360, GROUND + 296, 260, 46, '#86a6d2'),
      line(drops, '#b9d4f4', 4, 'opacity=".6"'),
    ],
  });
};

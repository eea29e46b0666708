/*
 * Builds the level's pictures out of strings of vector markup. Helpers such as box, line, shape
 * and inset each give a piece of markup; the pieces are joined with + and handed to drawing with a
 * width and a height. A later piece is painted over an earlier one, so the order of the terms
 * matters. The people are constants because the same figures recur in the room, on the photo, in
 * the contact list and on the two ending cards.
 */
import { policeman } from '../../art/cast';
import { box, dot, drawing, each, inset, line, rows, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Mood, type Person, person } from '../../art/people';
import { PLACE } from '../../art/places';
import { foundRing } from '../../art/shapes';
import { cobweb, stain } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * Her orange, #f0a03c, is repeated as a literal for her dot in the roster and for the suitcase in
 * the template. A new colour here has to be carried over to both by hand.
 */
export const woman = person({
  woman: true,
  hair: 'parted',
  rearHair: 'neckHigh',
  hairColour: '#3a2a3a',
  clothes: 'costume',
  colour: '#f0a03c',
  second: '#4a4458',
});
/** Her friend, who knew of such a good position. */
export const friend = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'pigtails',
  hairColour: '#a8452f',
  clothes: 'blouse',
  colour: '#ff7fb0',
  second: '#46557a',
});
export const manager = person({
  hair: 'slick',
  clothes: 'suit',
  colour: '#5a3f7a',
  second: '#ffc83d',
  beard: 'moustacheTwirl',
  extras: ['squareGlasses'],
});
export const officer = policeman;

// --- the cellar -------------------------------------------------------------------------------------------------------------

export const WIDTH = 1080;
const { height: HEIGHT } = PLACE;
/**
 * Window frame, brick joints and the wall of the losing card are all shaded or lightened from this
 * colour, so they follow when it changes.
 */
const wall = '#7d8ea3';
const floor = '#5f6d80';
/**
 * Nodes of the room count y upwards from the middle, while a drawing counts it downwards from its
 * top edge. This turns the first into the second: down(-100) is HEIGHT / 2 + 100.
 */
const down = (y: number) => HEIGHT / 2 - y;
/**
 * The same for x, from the middle to the left edge: right(110) is 540 + 110 = 650.
 */
const right = (x: number) => WIDTH / 2 + x;
/**
 * Where the wall meets the floor, 100 below the middle of the room.
 */
const GROUND = down(-100);

/**
 * The same outline twice, the shaded one set lower. It reaches y 172 and the upper one only 160,
 * so a strip of 12 stays in sight as the thickness of the mat.
 */
export const mat = (colour: string): Picture =>
  drawing(
    196,
    172,
    shape('M26 8H176L196 172H0Z', shaded(colour, 0.25)) + shape('M26 0H176L196 160H0Z', colour) + box(42, 12, 120, 36, 16, '#eef3f8'),
  );
export const barredWindow = (): Picture =>
  drawing(
    140,
    76,
    box(0, 0, 140, 76, 8, shaded(wall, 0.35)) +
      box(10, 8, 120, 60, 4, '#aee2ff') +
      line(
        each([35, 60, 85, 110], (x) => `M${x} 8v60`),
        '#3d4757',
        7,
      ),
  );

/**
 * The floor is painted after the bricks and the beam of light, and so hides whatever part of them
 * runs below GROUND.
 */
export const cellar = (): Picture => {
  // Eleven joints to a row, 108 apart, with odd rows moved by half a brick. Even rows have them at
  // 0 to 1080; in odd rows they start at 54, and the last, at 1134, falls outside the picture.
  const bricks = each(rows(0, 960, 48), (y, i) => `M0 ${y}H${WIDTH}${each(11, (k) => `M${k * 108 + (i % 2) * 54} ${y}v48`)}`);
  return drawing(
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, GROUND, 0, wall) +
      line(bricks, shaded(wall, 0.13), 4) +
      // Daylight comes in at the top only.
      shape(`M${right(110)} ${down(420)}H${right(230)}L${right(110)} ${GROUND + 180}H${right(-210)}Z`, '#fff3b0', 'opacity=".16"') +
      line(`M0 ${down(448)}H${WIDTH}`, '#a9604a', 20) +
      line(`M0 ${down(452)}H${WIDTH}`, '#c98468', 5) +
      box(0, GROUND, WIDTH, HEIGHT - GROUND, 0, floor) +
      box(0, GROUND, WIDTH, 12, 0, shaded(floor, 0.3)) +
      line(`M0 ${GROUND + 130}H${WIDTH}M0 ${GROUND + 300}H${WIDTH}M0 ${GROUND + 520}H${WIDTH}`, shaded(floor, 0.14), 5) +
      inset(cobweb(120), 0, down(436)),
  );
};

/** Of steel, and locked from the other side. */
export const steelDoor = (): Picture =>
  drawing(
    200,
    360,
    box(0, 0, 200, 360, 8, '#3d4757') +
      box(12, 12, 176, 348, 4, '#96584a') +
      box(50, 44, 100, 34, 6, '#2a3240') +
      line('M70 44V78M90 44V78M110 44V78M130 44V78', '#96a2b3', 6) +
      line('M24 120H176M24 260H176', '#7a4438', 10) +
      each([30, 170], (x) => each([30, 120, 260, 340], (y) => dot(x, y, 5, '#c98468'))),
  );
/**
 * The links of the chain come from a light dashed line over a thicker dark one: the dark shows
 * through the gaps and along both sides.
 */
export const padlock = (): Picture =>
  drawing(
    150,
    100,
    line('M6 30L144 70M6 70L144 30', '#39424f', 13) +
      line('M6 30L144 70M6 70L144 30', '#b9c3d0', 7, 'stroke-dasharray="12 9"') +
      inset(icon('locked'), 35, 8, 80),
  );

/**
 * The paper is 4 narrower and 6 lower than the picture, which leaves room for its shadow at the
 * right and the bottom. Shapes have to be centred on the paper, not on the picture. The pin comes
 * last and lies over them.
 */
const sheet = (width: number, height: number, shapes: string): Picture =>
  drawing(
    width,
    height,
    box(3, 6, width - 3, height - 6, 5, '#39424f', 'opacity=".4"') +
      box(0, 0, width - 4, height - 6, 5, '#fff8e4') +
      shapes +
      dot(width / 2, 8, 6, '#e8403f'),
  );
/** Everybody stands on the shoulders of two others. */
export const roster = (): Picture => {
  // Centres a row of row + 1 heads on 58, the middle of a paper 120 - 4 = 116 wide. In row 3, head
  // 2 stands at 58 + 0.5 * 26 = 71.
  const x = (row: number, i: number) => 58 + (i - row / 2) * 26;
  const y = (row: number) => 28 + row * 27;
  // Joins head i to heads i and i + 1 of the row below. That row has one head more, so i + 1
  // exists even for the last one. Three rows give 2 * (1 + 2 + 3) = 12 lines.
  const ways = each(3, (row) => each(row + 1, (i) => each(2, (next) => `M${x(row, i)} ${y(row)}L${x(row + 1, i + next)} ${y(row + 1)}`)));
  // Rows of one to four make ten heads, the number that the line about this chart's companion, the
  // sales results, speaks of.
  const heads = each(['#e8403f', '#8f5fc0', '#4f8fd0', '#8b99ad'], (colour, row) =>
    each(row + 1, (i) => dot(x(row, i), y(row), 9, row === 3 && i === 2 ? '#f0a03c' : colour)),
  );
  // Lines first, so that the heads cover their ends.
  return sheet(120, 134, line(ways, '#6b7390', 3) + heads);
};
/** A chart with hardly any sales, but many recruits. */
export const results = (): Picture =>
  sheet(
    140,
    120,
    line('M20 24V98H122', '#6b7390', 4) +
      each([32, 50, 68], (x) => box(x, 92, 12, 5, 0, '#4f8fd0')) +
      box(92, 30, 18, 67, 3, '#e8403f') +
      line('M30 40L74 78M74 78V64M74 78H60', '#3f9a5a', 5),
  );
export const hook = (): Picture =>
  drawing(120, 104, box(0, 0, 120, 16, 6, '#8a5f3c') + line('M60 14V32', '#d6dbe6', 6) + inset(icon('identification-card'), 18, 20, 84));
export const speaker = (): Picture => drawing(130, 130, box(0, 50, 26, 44, 5, '#39424f') + inset(icon('loudspeaker'), 16, 8, 112));
export const cutPhone = (): Picture =>
  drawing(
    200,
    190,
    box(20, 96, 130, 92, 6, '#a9744a') +
      line('M20 126H150M20 156H150M52 98V186M118 98V186', '#85562f', 5) +
      inset(icon('telephone'), 30, 2, 108) +
      line('M134 78Q170 70 166 112Q162 140 178 146', '#e8403f', 7) +
      line('M178 146l10 -6M178 146l8 6M178 146l3 11', '#ffc83d', 4) +
      line('M196 176Q186 178 182 186', '#e8403f', 7),
  );
export const cloth = (): Picture =>
  drawing(
    100,
    96,
    dot(50, 8, 7, '#d6dbe6') +
      shape('M44 8H56Q70 40 92 70Q84 92 66 80Q52 98 38 82Q18 94 8 72Q32 40 44 8Z', '#fff3d6') +
      line('M46 24Q36 50 34 72M54 24Q60 50 66 70', '#d9c7a0', 4) +
      line('M18 68Q40 78 82 68', '#5fb0d8', 6),
  );
/**
 * Without its slogan: the template lays that on top as text, and the small icon of the find does
 * without.
 */
export const banner = (): Picture =>
  drawing(330, 84, line('M8 12L0 0M322 12L330 0', '#d6dbe6', 4) + box(6, 8, 318, 72, 5, '#b8232c') + box(12, 14, 306, 60, 3, '#dc3038'));
/**
 * 12 taller than the banner, so the dirt can reach over its edges. The second set of stains is
 * shifted against the first to fill in between.
 */
export const dirt = (): Picture =>
  drawing(
    330,
    96,
    each(4, (i) => inset(stain(i % 2 ? '#5c4a3c' : '#6e5a45', 128, i + 2), i * 66, -18 + (i % 2) * 8)) +
      each(3, (i) => inset(stain('#5c4a3c', 120, i + 7), 30 + i * 78, -12)),
  );

/** "Run!", in a hurry. */
export const slip = (): Picture =>
  drawing(
    96,
    76,
    `<g transform="rotate(-6 48 38)">${box(6, 8, 84, 58, 3, '#ffffff')}${line('M18 24H58M18 38H76M18 52H46', '#6b7390', 4)}${line('M74 18V38M74 50V50.1', '#e8403f', 9)}</g>`,
  );

/** Dark, or with a last bit of power. */
export const mobile = (lit: boolean): Picture =>
  drawing(
    64,
    108,
    (lit ? box(0, 0, 64, 108, 18, '#fff6b0', 'opacity=".8"') : '') +
      box(6, 6, 52, 96, 12, '#1f2430') +
      box(11, 14, 42, 76, 4, lit ? '#8df0b0' : '#39424f') +
      (lit
        ? box(20, 24, 24, 12, 3, '#ffffff') + box(20, 24, 7, 12, 3, '#e8403f') + inset(icon('telephone-receiver'), 17, 46, 30)
        : line('M18 24L30 42', '#5f6d80', 5)),
  );

// --- what opens -------------------------------------------------------------------------------------------------------------

const colleague = (colour: string, hair: 'crop' | 'sideCombed' | 'bowl' | 'bun', woman_ = false): Person =>
  person({ hair, woman: woman_, clothes: 'shirt', colour, second: '#46557a' });
/**
 * The order decides the places in the photo. The first three form the back row, with the manager
 * in its middle; the last three take their x from a list of exactly three numbers, so a seventh
 * person would have none.
 */
const team: readonly Person[] = [
  colleague('#ffffff', 'crop'),
  manager,
  colleague('#cfe3ee', 'bun', true),
  colleague('#d5f0d0', 'bowl'),
  colleague('#ffffff', 'sideCombed'),
  colleague('#cfe3ee', 'crop'),
];
/**
 * The scene inside is 424 by 290 and starts at 18, 18. Below it remain 350 - 18 - 290 = 42 for the
 * caption, which the template centres at y -154. The x of FRIEND follows from the same numbers: 18
 * + 203 + 82 - 230 = 73, with 82 as half of her size of 164. Moving her in the photo means
 * changing FRIEND too.
 */
const PHOTO = { width: 460, height: 350 } as const;
/** The middle of her friend's face, from the middle of the photo. */
export const FRIEND = { x: 73, y: -42 } as const;
/** The whole team in high spirits. Her friend has a medal. */
export const teamPhoto = (): Picture =>
  drawing(
    PHOTO.width,
    PHOTO.height,
    box(0, 0, PHOTO.width, PHOTO.height, 8, '#ffffff') +
      `<svg x="18" y="18" width="424" height="290">${box(0, 0, 424, 290, 0, '#f7c95c')}${line('M0 20H424', '#dc3038', 40)}${each(team, (one, i) =>
        inset(one.whole('happy', i % 2 ? 'cheering' : 'pointingUp'), i < 3 ? 14 + i * 128 : ([-22, 82, 278][i - 3] as number), i < 3 ? 24 : 112, 150),
      )}${inset(friend.whole('delighted', 'cheering'), 212 - 9, 108, 164)}${inset(icon('1st-place-medal'), 262, 238, 46)}</svg>`,
  );

export const phoneBody = (): Picture =>
  drawing(320, 440, box(0, 0, 320, 440, 44, '#1f2430') + box(14, 16, 292, 408, 30, '#eaf2f8') + box(110, 22, 100, 14, 7, '#1f2430'));
export const contact = (): Picture => drawing(270, 88, box(0, 4, 270, 84, 20, '#b9cbd8') + box(0, 0, 270, 82, 20, '#ffffff'));

/**
 * The template gives the losing card's mask node this same size, 520 by 360, so the two must
 * change together.
 */
const CARD = { width: 520, height: 360 } as const;
/**
 * The inner svg cuts off what lies outside its 492 by 332. The endings rely on it: the ground
 * reaches down to 340, and in one of them she starts at x -20.
 */
const card = (colour: string, shapes: string): Picture =>
  drawing(
    CARD.width,
    CARD.height,
    box(0, 0, CARD.width, CARD.height, 26, '#ffffff') +
      `<svg x="14" y="14" width="492" height="332">${box(0, 0, 492, 332, 0, colour)}${shapes}</svg>`,
  );
/** Daylight, and somebody else in handcuffs. */
export const rescued = (): Picture =>
  card(
    '#9fdcff',
    dot(420, 60, 44, '#ffe36e') +
      box(0, 250, 492, 90, 0, '#9fce6a') +
      inset(icon('police-car'), 330, 150, 150) +
      inset(manager.whole('crying', 'holding'), 176, 62, 190) +
      inset(icon('chains'), 236, 222, 66) +
      inset(officer.whole('delighted', 'saluting'), 92, 52, 190) +
      inset(woman.whole('happy', 'cheering'), -20, 58, 190),
  );
/** The next morning, and every morning. */
export const drilled = (): Picture =>
  card(
    lighter(wall, 0.1),
    line('M0 60H492M0 120H492M0 180H492M70 60V120M220 60V120M370 60V120M140 120V180M290 120V180M440 120V180', shaded(wall, 0.1), 4) +
      box(0, 250, 492, 90, 0, floor) +
      inset(colleague('#ffffff', 'crop').whole('dizzy', 'cheering'), 150, 60, 180) +
      inset(friend.whole('delighted', 'cheering'), 262, 64, 180) +
      inset(woman.whole('crying', 'cheering'), 20, 70, 200) +
      inset(manager.whole('angry', 'pointingLeft'), 348, 50, 190) +
      inset(icon('megaphone'), 338, 150, 70),
  );

/**
 * The bust, at 108, is larger than the circle of 100 and is clipped to it. Scaling comes last, so
 * that disc, clip and bust keep their proportions at 68, 100 or 150.
 */
export const face = (who: Person, mood: Mood, size: number): Picture =>
  drawing(
    100,
    100,
    dot(50, 50, 50, '#cfe3ee') +
      `<clipPath id="round"><circle cx="50" cy="50" r="50"/></clipPath><g clip-path="url(#round)">${inset(who.bust(mood, 108), -4, 0)}</g>`,
  ).sized(size);

/** Drawn around a face. */
export const ring = (): Picture => foundRing(120);

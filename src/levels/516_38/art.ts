/*
 * Draws the pictures for the level of the two friends: the women themselves, the street in both
 * weathers, and what each of them owns, from wretched to splendid. The helpers return pieces of
 * SVG text which are added together and wrapped by drawing() with a width and height. What comes
 * later in such a sum is painted over what comes before, so the order of the terms decides what
 * hides what. Coordinates start at the top left, with y growing downwards. Shared colours and
 * persons keep related pictures alike.
 */
import { box, dot, drawing, each, inset, line, mirrored, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { darker, lighter, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { handbag } from '../../art/things/boxes';
import { banknotes, goldBars } from '../../art/things/treasure';
import { frame } from '../../art/things/wall';
import { tinted } from '../../art/treatments';
import type { Picture } from '../../engine';

/**
 * Ties several pictures together: the first friend's gown, the umbrella boat, her handbag, the
 * flag on the limousine and the marks on unpaid bills all change with it.
 */
const RED = '#d8353f';
const GOLD = '#ffc83d';
const STEEL = '#c3d0dc';

// --- the two friends ---------------------------------------------------------------------------------------------------

export const ruby = person({
  woman: true,
  hair: 'updo',
  hairColour: '#2f2230',
  clothes: 'gown',
  colour: RED,
  second: '#7a1f2c',
  necklace: ['pearls', '#ffffff'],
  extras: ['earrings'],
});
/**
 * Her second colour, '#3f5f8a', is written out again as the default colour of the suitcases and in
 * the boyfriend's trunks. A new shade has to be entered in all three places if they are to match.
 */
export const pearl = person({
  woman: true,
  hair: 'swept',
  rearHair: 'longWavy',
  hairColour: '#d9a04a',
  clothes: 'fur',
  colour: '#f1e8dc',
  second: '#3f5f8a',
  makeUp: 'evening',
});

// --- the street, half by half --------------------------------------------------------------------------------------------

const HALF = 360;
const LONG = 1700;
/** Where the pavement begins, from the top. */
const KERB = 880;

/**
 * Drawn around its own origin, from 50 above it to 32 below, and then moved to x, y. The wide
 * rounded box gives the three puffs a common flat base. At size 1.3 that base is 138 × 1.3, about
 * 179 wide.
 */
const cloud = (x: number, y: number, size: number, fill: string) =>
  moved(x, y, dot(-44, 4, 26, fill) + dot(-8, -14, 36, fill) + dot(34, -2, 29, fill) + box(-72, 2, 138, 30, 15, fill), `scale(${size})`);

/**
 * The rows grow by 20 each, 80, 100, 120 and so on, which makes the ground seem to come nearer.
 * The inner list is the outer one shifted by a place, so each upright joint ends where the next
 * row begins: row 0 runs from 940 to 1020 at x 200, row 1 from 1020 to 1120 at x 90. A new row
 * needs an entry in both lists.
 */
const pavement = (colour: string) =>
  box(0, KERB, HALF, LONG - KERB, 0, colour) +
  line(
    each(
      [60, 140, 240, 360, 500],
      (y, i) => `M0 ${KERB + y}H${HALF}M${i % 2 ? 90 : 200} ${KERB + y}V${KERB + ([140, 240, 360, 500, 660][i] as number)}`,
    ),
    shaded(colour, 0.1),
    4,
  );

/**
 * The row of houses is the same path as in clearStreet, so the skyline stays put when the weather
 * changes. Edit both together. Falling drops are not in here; they are a picture of their own.
 */
export const wetStreet = (): Picture =>
  drawing(
    HALF,
    LONG,
    box(0, 0, HALF, KERB, 0, '#8499b3') +
      box(0, 620, HALF, KERB - 620, 0, '#9db0c6') +
      shape(`M0 ${KERB}V700H60V650H130V730H190V670H250V710H310V640H360V${KERB}Z`, '#8194ad') +
      cloud(90, 420, 1.3, '#6b7f9a') +
      cloud(290, 480, 1.1, '#74889f') +
      pavement('#8797aa') +
      oval(90, KERB + 210, 74, 16, '#a9bccf') +
      oval(300, KERB + 330, 60, 14, '#a9bccf') +
      oval(60, KERB + 470, 80, 18, '#a9bccf'),
  );

/** After the rain: the sun on one side, its rainbow on the other. */
const clearStreet = (light: string): Picture =>
  drawing(
    HALF,
    LONG,
    box(0, 0, HALF, KERB, 0, '#9adcf8') +
      box(0, 620, HALF, KERB - 620, 0, '#c4ecfb') +
      shape(`M0 ${KERB}V700H60V650H130V730H190V670H250V710H310V640H360V${KERB}Z`, '#aed9ee') +
      light +
      cloud(70, 520, 0.8, '#ffffff') +
      cloud(300, 470, 0.9, '#ffffff') +
      pavement('#ead9b8'),
  );

/**
 * The sun is a pale halo of radius 70 under a disc of 50. It goes in before the white clouds, so
 * these can drift across it.
 */
export const sunnyStreet = (): Picture => clearStreet(dot(150, 440, 70, '#fff3b0') + dot(150, 440, 50, '#ffd84f'));
/**
 * Five whole circles around one centre, unfilled so that the sky shows through. Radii fall by 18
 * while strokes are 19 wide, and that overlap of 1 leaves no gaps between the colours. The
 * outermost reaches down to about y 1040, but the pavement, painted last, covers everything below
 * 880 and leaves an arch.
 */
export const rainbowStreet = (): Picture =>
  clearStreet(
    each(['#ff7f7f', '#ffb45f', '#ffe27a', '#8fd98a', '#7fb8f0'], (colour, i) =>
      dot(300, 700, 330 - i * 18, 'none', `stroke="${colour}" stroke-width="19"`),
    ),
  );

/** How far the pattern of the rain repeats itself. */
export const SHOWER = 300;
/**
 * Six equal rows of drops, one every SHOWER units, 1800 in all. Because the rows are identical,
 * shifting the picture by exactly one SHOWER shows the same pattern again.
 */
export const rain = (): Picture => {
  // Twenty-four numbers for twelve drops: the first half gives x, the second half y. Changing the
  // number of drops means changing 24, the slice and the offset of 12 together.
  const chances = scattered(24, 7);
  // Chances of 0.5 and 0.5 give a drop at 180, 150. Across, drops start between 10 and 350, clear
  // of the edges of the half street. Downwards they may start right at the end of a row, and their
  // 34 units then run on into the next one.
  const drops = chances.slice(0, 12).map((x, i) => [Math.round(10 + x * 340), Math.round((chances[i + 12] ?? 0) * SHOWER)] as const);
  return drawing(
    HALF,
    SHOWER * 6,
    line(
      each(6, (row) => each(drops, ([x, y]) => `M${x} ${y + row * SHOWER}v34`)),
      '#dceaf6',
      4,
      'opacity=".6"',
    ),
  );
};

/** What is left of a friendship when it rains: an umbrella, the wrong way up. */
export const boat = (): Picture =>
  drawing(
    184,
    170,
    line('M85 150V34Q85 14 102 16Q116 18 114 32', '#7a4a2b', 7) +
      shape('M4 84Q10 158 85 160Q160 158 166 84Q146 100 126 86Q106 102 85 88Q64 102 44 86Q24 100 4 84Z', RED) +
      shape('M44 86Q56 150 85 160Q114 150 126 86Q106 102 85 88Q64 102 44 86Z', lighter(RED, 0.2)) +
      shape('M88 30H182L168 54L182 78H88Z', '#fff6e6'),
  );
export const puddle = (): Picture =>
  drawing(230, 60, oval(115, 30, 113, 28, '#5f86ad') + oval(115, 26, 96, 20, '#7ba6cc') + line('M50 26h34M130 32h44', '#d9ecfa', 4));

// --- where they live -------------------------------------------------------------------------------------------------------

const dark = '#4a3a44';

/** Boards, a bit of tin, and more hole than roof. */
export const shed = (): Picture =>
  drawing(
    300,
    270,
    box(30, 90, 240, 178, 4, '#a08368') +
      line('M64 94V266M104 94V266M144 94V266M184 94V266M226 94V266', '#84694f', 5) +
      `<g transform="rotate(4 90 190)">${box(52, 146, 74, 124, 3, '#6f543f')}${dot(112, 210, 6, GOLD)}</g>` +
      box(170, 140, 66, 56, 3, dark) +
      line('M166 136L240 200M240 136L166 200', '#c4a076', 12) +
      shape('M4 104L60 30L292 52L296 108Z', '#8d98a6') +
      line('M60 34L30 104M104 38L86 104M150 42L144 104M196 46L202 106M244 50L262 106', '#76818f', 5) +
      shape('M112 52L150 48L170 72L146 92L118 80Z', dark),
  );
/**
 * The chimney comes first because its foot reaches down to 120, well below the slope of the roof
 * at that spot. The roof, painted later, hides the surplus and makes the chimney seem to grow out
 * of it.
 */
export const cottage = (): Picture =>
  drawing(
    300,
    330,
    box(216, 30, 34, 90, 4, '#a8503f') +
      box(26, 130, 248, 198, 4, '#e8b08a') +
      line('M40 170h30M110 200h30M220 160h30M40 290h20M190 300h34', '#d08f6a', 7) +
      shape('M2 146L150 20L298 146Z', '#b8433f') +
      line('M60 116H240M100 82H200', '#983430', 6) +
      box(58, 206, 72, 122, 6, '#7a4a2b') +
      dot(116, 268, 6, GOLD) +
      box(168, 200, 78, 68, 6, '#ffffff') +
      box(175, 207, 64, 54, 3, '#ffe9a0') +
      line('M207 207V261M175 234H239', '#ffffff', 5) +
      dot(150, 96, 18, '#ffe9a0'),
  );
/**
 * x is the middle of the column, not its left edge. Cap and foot stick out beyond the given span,
 * by 4 at the top and 2 at the bottom: a column from 178 to 284 fills 174 to 286, and so stands
 * exactly on the villa's moulding at 286.
 */
const column = (x: number, top: number, bottom: number, colour: string) =>
  box(x - 11, top, 22, bottom - top, 3, colour) +
  box(x - 17, top - 4, 34, 13, 3, lighter(colour, 0.3)) +
  box(x - 17, bottom - 10, 34, 12, 3, lighter(colour, 0.3));
/** More columns than good taste allows. */
export const villa = (): Picture =>
  drawing(
    330,
    420,
    box(20, 150, 290, 268, 4, '#fff1d0') +
      shape('M4 158L165 62L326 158Z', GOLD) +
      shape('M52 146L165 80L278 146Z', '#fff6e0') +
      inset(icon('crown', 56), 137, 90) +
      dot(165, 50, 30, '#f0a92a') +
      box(160, 2, 9, 26, 3, GOLD) +
      box(10, 156, 310, 18, 3, '#f0a92a') +
      box(10, 286, 310, 12, 3, '#f0a92a') +
      each([56, 128, 202, 274], (x) => column(x, 178, 284, '#f7dc9a')) +
      each([30, 300, 202, 274], (x) => column(x, 302, 414, '#f7dc9a')) +
      each([92, 165, 238], (x) => box(x - 18, 200, 36, 66, 18, '#8fd0f0')) +
      box(62, 314, 90, 104, 45, '#8f2f3a') +
      line('M107 318V416', '#6f1f2c', 4) +
      dot(98, 372, 5, GOLD) +
      dot(116, 372, 5, GOLD) +
      box(222, 326, 34, 56, 17, '#8fd0f0'),
  );

/** What the fridge came in. The fridge is with her husband. */
export const fridgeBox = (): Picture =>
  drawing(
    300,
    270,
    box(40, 70, 220, 198, 3, '#c99c66') +
      shape('M40 70L10 40H120L150 70ZM260 70L292 44H180L150 70Z', '#dcb27c') +
      box(168, 150, 70, 118, 3, dark) +
      shape('M238 150L262 168V262L238 268Z', '#b5874f') +
      line('M64 190V130M56 142L64 130L72 142M92 190V130M84 142L92 130L100 142', '#8f6a3f', 6) +
      shape('M58 206H136V252H58Z', '#e8c793') +
      shape('M0 66Q90 8 180 26T300 60L286 92Q200 62 150 70T10 96Z', '#6fa8d8', 'opacity=".85"') +
      line('M40 66Q110 30 190 44', '#a9cfee', 6),
  );
/**
 * The light upper panel traces the body's rounded top by hand, with the same corners of 60. If the
 * body's box changes, this path must follow, or it will stick out at the shoulders.
 */
export const caravan = (): Picture =>
  drawing(
    300,
    330,
    line('M30 300H-6', '#5a6478', 10) +
      box(14, 120, 272, 180, 60, '#f4f8fb') +
      box(14, 220, 272, 30, 0, '#5fa8d8') +
      shape('M14 180Q14 120 74 120H226Q286 120 286 180V190H14Z', '#d5e8f5') +
      box(166, 160, 66, 134, 8, '#5fa8d8') +
      box(176, 172, 46, 40, 6, '#ffe9a0') +
      dot(222, 238, 5, '#ffffff') +
      box(46, 150, 96, 56, 14, '#ffe9a0') +
      line('M94 150V206', '#ffffff', 5) +
      dot(96, 302, 26, '#3a4050') +
      dot(96, 302, 12, '#b4bccb') +
      shape('M30 118L50 76H250L270 118Z', '#ff8fa8') +
      line('M72 80L62 116M116 78L112 116M160 78V116M204 78L210 116M244 80L256 116', '#ffffff', 12),
  );
export const fairyCastle = (): Picture => {
  // x is the middle, and every tower goes down to 418. The roof rises 1.1 times the width above
  // top, and the flagpole another 22. For the middle tower, 150 − 92.4 − 22 puts the tip at 35.6;
  // a wider or higher tower needs top to stay above that sum, or the flag leaves the picture.
  const tower = (x: number, top: number, width: number) =>
    box(x - width / 2, top, width, 418 - top, 3, '#fbe3ee') +
    shape(`M${x - width / 2 - 10} ${top + 4}L${x} ${top - width * 1.1}L${x + width / 2 + 10} ${top + 4}Z`, '#6f8fe0') +
    line(`M${x} ${top - width * 1.1}V${top - width * 1.1 - 22}`, dark, 4) +
    shape(`M${x} ${top - width * 1.1 - 22}l26 8l-26 8Z`, '#ff6f91') +
    box(x - 9, top + 28, 18, 34, 9, '#7fb8f0');
  // Towers first, so that the wall from 270 down covers their lower parts. The last battlement
  // breaks the step of 48 on purpose of fit: at 266 it ends at 290, flush with the wall, where 280
  // would overhang.
  return drawing(
    330,
    420,
    tower(165, 150, 84) +
      tower(50, 200, 66) +
      tower(280, 200, 66) +
      box(40, 270, 250, 148, 0, '#f8cfe0') +
      each([40, 88, 136, 184, 232, 266], (x) => box(x, 254, 24, 24, 2, '#f8cfe0')) +
      box(178, 310, 86, 108, 43, '#b0568a') +
      line('M221 314V416M182 350H260', '#8f3f70', 4) +
      box(82, 308, 38, 58, 19, '#7fb8f0') +
      inset(icon('unicorn', 76), 60, 342),
  );
};

/** Half of a palace of stainless steel, as shiny as a new pot. */
const steelHalf = (left: boolean): Picture => {
  // Only the left half is described, and x 360 is the middle of the palace. Dome, spire, mouldings
  // and gate all run right up to that edge, so that they meet their mirror images there. Anything
  // stopping short would leave a slit down the middle.
  const shapes =
    shape('M360 30Q210 40 196 160H360Z', STEEL) +
    shape('M330 34Q236 52 222 140L250 140Q262 70 340 44Z', '#f4f9fd') +
    box(346, 0, 14, 40, 3, '#8d9fb0') +
    box(190, 84, 170, 70, 0, '#b8343f') +
    box(24, 156, 336, 262, 4, '#d9e4ec') +
    box(10, 150, 350, 22, 4, '#a9b9c8') +
    box(10, 272, 350, 12, 4, '#a9b9c8') +
    each([64, 146, 228], (x) => box(x - 24, 188, 48, 68, 24, '#7fc4ea') + line(`M${x - 10} 204L${x + 8} 232`, '#ffffff', 6)) +
    each([40, 128, 216, 304], (x) => column(x, 290, 414, '#b4c4d2')) +
    box(62, 300, 44, 70, 6, '#7fc4ea') +
    box(316, 300, 44, 118, 0, '#8d9fb0') +
    inset(sparkleMark(60), 258, 22) +
    inset(sparkleMark(44), 20, 120);
  // Mirroring turns x into 360 − x: the half gate from 316 to 360 becomes one from 0 to 44, and
  // side by side they make a gate 88 wide. The 360 has to equal the width of the drawing.
  return drawing(360, 420, left ? shapes : mirrored(360, shapes));
};
export const leftPalace = (): Picture => steelHalf(true);
export const rightPalace = (): Picture => steelHalf(false);

// --- what else the first one owns ----------------------------------------------------------------------------------------------

export const halfBun = (): Picture =>
  drawing(
    110,
    70,
    oval(55, 52, 53, 16, '#cfd9e2') +
      oval(55, 48, 42, 10, '#eef4f8') +
      shape('M28 46Q22 12 54 12Q60 22 54 28Q64 32 58 40L62 48Q44 54 28 46Z', '#fff3dc') +
      dot(74, 46, 3, '#fff3dc') +
      dot(82, 50, 2, '#fff3dc'),
  );
export const hotpot = (): Picture => drawing(120, 100, inset(icon('pot-of-food', 104), 8, 0));
/**
 * The food is painted before the dish, whose rim then hides its lower edge, so that it seems to
 * lie in the dish and not in front of it.
 */
export const feast = (): Picture =>
  drawing(
    150,
    140,
    inset(icon('lobster', 84), 33, -4) +
      inset(icon('oyster', 46), 4, 44) +
      inset(icon('shortcake', 50), 98, 40) +
      oval(75, 92, 74, 18, '#f0a92a') +
      oval(75, 88, 62, 11, '#ffe08a') +
      box(66, 100, 18, 26, 3, '#f0a92a') +
      oval(75, 128, 36, 9, '#f0a92a'),
  );

/** Three wheels are enough if one leans a little. */
export const trolley = (): Picture =>
  drawing(120, 110, `<g transform="rotate(-9 60 60)">${inset(tinted(icon('shopping-cart', 104), '#ff8a3c', 0.6), 8, 2)}</g>`);
export const scooter = (): Picture => icon('motor-scooter', 116);
/**
 * The wheels are centred on the lower edge of the body at 70 and painted after it, so they show
 * whole. With a radius of 17 they end at 87, just inside the height of 90.
 */
export const limousine = (): Picture =>
  drawing(
    190,
    90,
    shape('M6 62Q6 40 34 38L58 14Q62 8 72 8H146Q156 8 160 18L168 38Q186 42 186 62V70H6Z', '#3a2f3f') +
      shape('M52 36L70 18H92V36ZM98 18H124V36H98ZM130 18H146Q150 18 152 24L156 36H130Z', '#9adcf8') +
      line('M10 54H182', GOLD, 5) +
      each([44, 148], (x) => dot(x, 70, 17, '#241c28') + dot(x, 70, 8, GOLD)) +
      shape('M8 38V14L28 20L8 26Z', RED),
  );

/** It holds all that he let her take. */
export const binBag = (): Picture =>
  drawing(
    100,
    110,
    shape('M40 26L24 8L46 14L54 4L60 14L80 10L62 28Q104 60 94 96Q86 110 50 108Q10 108 6 92Q0 56 40 26Z', '#4a4f66') +
      line('M38 28H64', '#8d95b0', 6) +
      line('M26 58Q18 74 24 90M70 52Q80 66 78 84', '#6b7290', 5),
  );
export const redBag = (): Picture => handbag(RED);
/**
 * Rows of one, two and three, each centred on x 75. Top rows are painted first, so lower bags
 * overlap the ones above. The bottom row runs 10 past the picture on either side, at −10 and at 94
 * + 66 = 160.
 */
export const bagTower = (): Picture => {
  const bag = (colour: string, x: number, y: number) => inset(handbag(colour), x, y, 66);
  return drawing(
    150,
    170,
    bag('#e0a63f', 42, 0) + bag('#4fa08a', 8, 52) + bag('#8e5fd0', 76, 52) + bag('#3f7fd0', -10, 104) + bag(RED, 42, 104) + bag('#ff8fb0', 94, 104),
  );
};

const sheets = (mark: string) => {
  // Bills and paid bills both ask for the same scatter here, so the two piles differ only in the
  // marks laid on top. The controller wipes one picture away at the second note, and a pile that
  // shifted would spoil that.
  const turns = scattered(9, 3);
  return (
    each(turns, (turn, i) => {
      // Sheets are stacked from the bottom up, from 146 to 26. Each is 18 high but only 15 above
      // the last, so it overlaps the one below by 3 and no gap shows.
      const y = 146 - i * 15;
      return moved(
        Math.round(turn * 12),
        0,
        box(6, y - 8, 96, 18, 2, i % 2 ? '#fffdf4' : '#efe4cc') + line(`M16 ${y}H${i % 2 ? 58 : 70}`, '#b5a98e', 4),
      );
    }) + mark
  );
};
/** The bills for all her bags. */
export const bills = (): Picture => drawing(120, 160, sheets(each(4, (i) => line(`M86 ${138 - i * 30}v9M86 ${150 - i * 30}v.1`, RED, 5))));
/**
 * The ticks sit at the same four heights as the red marks on the unpaid bills, 30 apart from 138
 * up to 48.
 */
export const paidBills = (): Picture => drawing(120, 160, sheets(each(4, (i) => line(`M74 ${138 - i * 30}l9 10l18 -20`, '#2fae62', 7))));

// --- what the second one owns ----------------------------------------------------------------------------------------------------

const filled = (inside: string, bottom = '#3f5f8a'): Picture =>
  drawing(
    150,
    130,
    box(12, 4, 126, 64, 10, darker(bottom, 0.1)) +
      box(20, 12, 110, 50, 6, lighter(bottom, 0.5)) +
      inside +
      box(4, 72, 142, 54, 12, bottom) +
      box(4, 72, 142, 10, 5, lighter(bottom, 0.2)) +
      box(62, 78, 26, 14, 4, GOLD),
  );
/** A note of toy money. */
const toyNote = (x: number, y: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${box(-32, -17, 64, 34, 3, '#a9c48f')}${box(-27, -12, 54, 24, 2, '#e9f2d8')}</g>${inset(icon('teddy-bear', 24), x - 12, y - 12)}`;
/**
 * The third note comes last and lies across the other two. The front of the case is painted after
 * the contents and hides whatever hangs below 72.
 */
export const toyMoney = (): Picture => filled(toyNote(44, 56, -14) + toyNote(106, 54, 12) + toyNote(75, 44, 2));
export const realMoney = (): Picture => filled(inset(banknotes(74), 6, 18) + inset(banknotes(74), 70, 18));
/**
 * Two heaps side by side and a third resting on them, painted last. The other case colour sets it
 * apart from the case of real money.
 */
export const gold = (): Picture => filled(inset(goldBars(66), 10, 36) + inset(goldBars(66), 74, 36) + inset(goldBars(66), 42, 10), '#8f2f3a');

/**
 * The cardboard box is painted over the cat from 60 down, which puts the cat inside it.
 */
export const strayCat = (): Picture =>
  drawing(120, 110, inset(icon('crying-cat', 74), 23, 2) + box(10, 60, 100, 48, 4, '#c99c66') + box(10, 60, 100, 9, 2, '#dcb27c'));
export const furHat = (): Picture => icon('cat', 88);
/**
 * The crown turns about 60, 26, close to its own middle, so it tilts on the spot. A pivot further
 * off would swing it away from the head.
 */
export const catKing = (): Picture =>
  drawing(100, 122, `${inset(icon('cat', 92), 4, 30)}<g transform="rotate(14 60 26)">${inset(icon('crown', 44), 38, 8)}</g>`);

export const leak = (): Picture => drawing(100, 90, inset(icon('bucket', 86), 7, 2));
export const tub = (): Picture => drawing(130, 110, inset(icon('bathtub', 120), 5, -6));
/**
 * The flamingo and the drink come after the water and stand in front of it.
 */
export const pool = (): Picture =>
  drawing(
    190,
    130,
    oval(95, 92, 94, 36, '#ffffff') +
      oval(95, 88, 82, 28, '#4fc4ea') +
      line('M40 84h26M118 100h30', '#d5f4ff', 5) +
      inset(icon('flamingo', 92), 48, 0) +
      inset(icon('tropical-drink', 46), 128, 46),
  );

/**
 * One man for both the framed portrait and the dartboard, which differ only in his expression. Any
 * change to his looks reaches both, so he stays recognisable as a target.
 */
const ex = person({ hair: 'slick', clothes: 'suit', colour: '#3a4668', second: RED, belly: true, extras: ['glasses'] });
export const exHusband = (): Picture => frame(ex.bust('smug', 104), 110, 124, '#b98a58');
/**
 * Discs around 62, 70 go from large to small, since each would cover a smaller one painted
 * earlier. The head follows, then the darts, so that they stick in it. Each pair is the point of a
 * dart: 30, 40 gives a shaft up to 46, 22 and a flight at 48, 20.
 */
export const dartboard = (): Picture =>
  drawing(
    124,
    136,
    dot(62, 70, 60, '#3a3340') +
      dot(62, 70, 54, '#fff3dc') +
      dot(62, 70, 40, RED) +
      dot(62, 70, 28, '#fff3dc') +
      inset(ex.bust('hurt', 74), 25, 28) +
      each(
        [
          [30, 40],
          [96, 58],
          [64, 112],
        ],
        ([x, y]) => line(`M${x} ${y}l16 -18`, GOLD, 5) + dot(x + 18, y - 20, 6, '#3f8ef0'),
      ),
  );
/**
 * Kept apart from the picture because only the pose is chosen there; the guitar is an icon laid
 * over the figure, and has to be moved by hand if the pose changes.
 */
const idol = person({ hair: 'undercut', hairColour: '#5a3a8a', clothes: 'trunks', colour: '#3f5f8a', extras: ['sunglasses'], skin: '#e8b083' });
/** He comes with a guitar, and without a mother. */
export const boyfriend = (): Picture =>
  drawing(
    150,
    190,
    dot(75, 96, 72, '#ffd6e4') +
      inset(idol.whole('smug', 'holding'), 10, 0, 130) +
      inset(icon('guitar', 70), 42, 88) +
      inset(icon('red-heart', 34), 112, 20),
  );

/** Soaked notes, for whoever waits too long. */
export const pulp = (): Picture =>
  drawing(
    250,
    70,
    oval(125, 44, 122, 24, '#7ba6cc') +
      each(
        [
          [40, 34, -14],
          [104, 44, 8],
          [170, 32, -4],
          [212, 46, 18],
        ],
        ([x, y, turn]) =>
          `<g transform="translate(${x} ${y}) rotate(${turn})" opacity=".9">${box(-30, -14, 60, 28, 6, '#d99aa2')}${dot(0, 0, 9, '#efc9cd')}</g>`,
      ),
  );

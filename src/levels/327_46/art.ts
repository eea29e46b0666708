/*
 * Draws the hall, the furniture and the props of a singing contest as SVG text. Every exported
 * function is free of state and hands back a Picture. Pieces are joined with + in paint order, so
 * a later one covers an earlier one. Coordinates belong to the canvas at hand, with y running
 * downwards: theatre uses that of PLACE, the others set their own size through drawing. withThing
 * lays one finished picture on the canvas of another.
 */
import { box, dot, drawing, each, inset, line, mirrored, oval, shape } from '../../art/drawing';
import { darker, lighter, shaded } from '../../art/palette';
import { GROUND, hung, PLACE, scenery } from '../../art/places';
import { loudspeaker, spotlight } from '../../art/things/stage';
import type { Picture } from '../../engine';

const { width, height } = PLACE;
const VELVET = '#b01f35';
const GOLD = '#f2bd45';

/** A theatre in red and gold, with a board above the stage. */
export const theatre = (): Picture => {
  // Three folds start at x 0, 34 and 68 and end at GROUND + 70, + 54 and + 38, so the curtain
  // rises towards the stage. A fold is 35 wide on a step of 34: the overlap of 1 keeps the wall
  // from showing through the joints.
  const cloth = each(
    3,
    (i) =>
      shape(`M${i * 34} 0h35v${GROUND + 70 - i * 16}q-17 16 -35 0Z`, i % 2 ? shaded(VELVET, 0.2) : VELVET) +
      line(`M${i * 34 + 4} ${GROUND + 62 - i * 16}q14 14 28 0`, GOLD, 7),
  );
  const rays = each(13, (i) => {
    const [a, b] = [i * 15 - 2.4, i * 15 + 2.4].map((turn) => (turn * Math.PI) / 180) as [number, number];
    // The minus before the cosine runs the fan from left to right: turn 0 ends at x = 360 - 900 =
    // -540. The outermost edges, at -2.4 and 182.4 degrees, dip below GROUND, where the floor
    // painted later hides them.
    const far = (turn: number) => `${360 - 900 * Math.cos(turn)} ${GROUND - 900 * Math.sin(turn)}`;
    return `M360 ${GROUND}L${far(a)}L${far(b)}Z`;
  });
  // From back to front: wall, rays, platform, floor, lamps, side curtains, and last the six swags,
  // which hide the curtains' tops.
  return scenery(
    box(0, 0, width, height, 0, '#6e1428') +
      shape(rays, '#92213a') +
      box(0, GROUND - 14, width, 14, 0, GOLD) +
      box(262, GROUND - 54, 196, 54, 8, '#5a1224') +
      box(254, GROUND - 62, 212, 16, 8, GOLD) +
      box(0, GROUND, width, height - GROUND, 0, '#c98a52') +
      line(
        each([40, 92, 160], (y) => `M0 ${GROUND + y}H${width}`),
        '#b47642',
        5,
      ) +
      hung(loudspeaker('#3b2430'), -244, -4, 0.9) +
      hung(loudspeaker('#3b2430'), 244, -4, 0.9) +
      hung(spotlight('#ffe9b0', 250, 560), -196, 142) +
      hung(spotlight('#ffe9b0', 250, 560), 196, 142) +
      cloth +
      mirrored(width, cloth) +
      each(
        6,
        (i) =>
          shape(`M${i * 120} 0h121v330q-60 56 -121 0Z`, i % 2 ? shaded(VELVET, 0.1) : lighter(VELVET, 0.06)) +
          line(`M${i * 120 + 5} 326q56 54 111 0`, GOLD, 9),
      ),
  );
};

/**
 * The bulbs stand in two rows of twelve: i = 0 and i = 12 share x 22, and a row ends at 22 + 11 *
 * 46.9 = 537.9, equally far from the right edge. The dark window's middle is at y 43, 3 above that
 * of the canvas, so words on it need that offset.
 */
export const board = (): Picture =>
  drawing(
    560,
    92,
    box(0, 0, 560, 92, 24, darker(GOLD, 0.3)) +
      box(0, 0, 560, 86, 24, GOLD) +
      each(24, (i) => dot(22 + (i % 12) * 46.9, i < 12 ? 10 : 76, 4.5, i % 2 ? '#fff6d8' : '#ff6f5f')) +
      box(14, 18, 532, 50, 14, '#2a0d18'),
  );

/** What a singer stands on. */
export const stand = (colour: string): Picture =>
  drawing(
    214,
    100,
    oval(107, 26, 104, 24, lighter(colour, 0.35)) +
      shape('M3 28Q6 52 107 54Q208 52 211 28V74Q200 98 107 98Q14 98 3 74Z', colour) +
      line('M4 32Q12 54 107 56Q202 54 210 32', GOLD, 6),
  );

/** The prop master's case, with a place for everything. */
export const propCase = (columns: number, rows: number): Picture => {
  const [w, h] = [704, 276];
  // A margin of 20 on both sides leaves 664 of the width; 40 above is kept for a headline. Four
  // columns and two rows give cells of 166 by 112, numbers that placeIn in template.ts repeats:
  // change both together.
  const cell = { width: 664 / columns, height: 224 / rows };
  return drawing(
    w,
    h,
    box(0, 6, w, h - 6, 22, '#3a1420') +
      box(0, 0, w, h - 6, 22, '#7a2638') +
      line(`M20 3H${w - 20}`, GOLD, 6) +
      each(columns * rows, (i) => {
        // Fills row by row: i = 5 in four columns is column 1, row 1, so x = 186 and y = 152.
        const [x, y] = [20 + (i % columns) * cell.width, 40 + Math.floor(i / columns) * cell.height];
        return box(x + 4, y + 3, cell.width - 8, cell.height - 8, 12, '#4f1626') + box(x + 9, y + cell.height - 37, cell.width - 18, 31, 8, GOLD);
      }),
  );
};

export const oxygen = (): Picture =>
  drawing(
    80,
    96,
    line('M40 14Q64 4 66 34', '#8fd3c8', 6) +
      box(33, 8, 14, 14, 3, '#8b99ad') +
      box(18, 20, 44, 74, 18, '#2f8fd8') +
      box(24, 28, 8, 56, 4, '#8fd0ff') +
      box(18, 46, 44, 24, 0, '#ffffff') +
      `<text x="40" y="65" font-size="20" font-weight="bold" text-anchor="middle" fill="#2f6fb0" font-family="sans-serif">O2</text>` +
      shape('M54 36Q54 26 66 26Q78 26 78 36L74 50H58Z', '#bfeee6', 'stroke="#5fb8a8" stroke-width="3"'),
  );

/**
 * Everything is drawn lying flat along y = 35, then turned as a group by 14 degrees about the
 * middle of the canvas, which lowers the bell.
 */
export const suonaHorn = (): Picture =>
  drawing(
    110,
    70,
    `<g transform="rotate(14 55 35)">${line('M4 35H20', '#8f5429', 6)}${line('M18 35H74', '#5a2f1c', 14)}${each([30, 42, 54, 66], (x) => dot(x, 35, 3.5, '#ffd98a'))}${shape('M70 25L104 4Q110 35 104 66L70 45Z', '#f2b83a', 'stroke="#b87f1c" stroke-width="3"')}${oval(103, 35, 6, 30, '#ffe08a')}</g>`,
  );

/** An arrow with a rocket's fire: seen and heard by a whole country. */
export const signalArrow = (): Picture =>
  drawing(
    100,
    84,
    `<g transform="rotate(-36 50 42)">${line('M12 42H80', '#a8643a', 7)}${shape('M76 28L98 42L76 56Z', '#e8505b')}${shape('M10 28L28 42L10 56H0L8 42L0 28Z', '#ffd23e')}${box(38, 30, 30, 24, 7, '#d8353a')}${line('M46 30V54M60 30V54', '#ffd23e', 4)}</g>`,
  );

/**
 * Both states of the socket share this canvas, so one can replace the other without a jump. What
 * is passed in is painted last and can cover the slots.
 */
const strip = (more: string): Picture =>
  drawing(
    156,
    70,
    line('M154 54Q140 62 128 52', '#3a4050', 6) +
      box(22, 28, 110, 40, 10, '#c9d0dc') +
      box(22, 24, 110, 38, 10, '#ffffff') +
      each([44, 76, 108], (x) => line(`M${x - 6} 38V48M${x + 6} 38V48`, '#5a6072', 4)) +
      more,
  );
export const socketOpen = (): Picture =>
  strip(line('M0 14Q30 -6 44 28', '#3a4050', 6) + box(30, 24, 28, 26, 6, '#e8505b') + dot(122, 32, 4, '#3cc46b'));
/**
 * The plug turns about its own middle, (2 + 14, 8 + 12) = (16, 20), so it tilts without shifting.
 */
export const socketClose = (): Picture =>
  strip(line('M0 30Q8 4 14 12', '#3a4050', 6) + box(2, 8, 28, 24, 6, '#e8505b', 'transform="rotate(-50 16 20)"'));

/** A champion's, won at some other contest. */
export const belt = (): Picture =>
  drawing(
    124,
    62,
    shape('M0 18Q62 32 124 18V44Q62 58 0 44Z', '#8a1f2c') +
      line('M2 22Q62 36 122 22M2 40Q62 54 122 40', '#ffd25a', 2.5) +
      each([17, 107], (x) => box(x - 11, 18, 22, 27, 6, '#d9962a') + box(x - 8, 20, 16, 21, 4, '#ffd25a')) +
      shape('M62 0L74 7L90 9L94 24L100 34L90 46L80 57L62 62L44 57L34 46L24 34L30 24L34 9L50 7Z', '#d9962a') +
      oval(62, 31, 29, 24, '#ffd25a') +
      oval(62, 31, 23, 18, '#ffe9a0'),
  );

export const lozenge = (): Picture =>
  drawing(
    54,
    54,
    dot(27, 29, 24, '#2f9a5f') +
      dot(27, 26, 24, '#5fd08a') +
      dot(27, 26, 17, 'none', 'stroke="#d8ffe4" stroke-width="3"') +
      oval(18, 14, 6, 4, '#ffffff', 'opacity=".8"'),
  );

/**
 * The stroke is painted beneath the fill, so only its outer half, 1.5 of 3, remains visible.
 */
export const pip = (): Picture =>
  drawing(
    30,
    30,
    shape('M15 27Q2 17 3 9Q4 3 9 3Q13 3 15 7Q17 3 21 3Q26 3 27 9Q28 17 15 27Z', '#ff4f6d', 'stroke="#ffffff" stroke-width="3" paint-order="stroke"'),
  );

export const lightning = (): Picture =>
  drawing(
    150,
    420,
    shape(
      'M86 0L20 190H70L36 300H78L50 420L134 246H88L128 130H82L124 0Z',
      '#ffe14a',
      'stroke="#ffffff" stroke-width="10" stroke-linejoin="round" paint-order="stroke"',
    ),
  );

/** The banner of those who come when they are called. */
export const fanBanner = (): Picture =>
  drawing(200, 74, line('M10 4V74M190 4V74', '#c98a52', 8) + box(4, 4, 192, 50, 8, '#ff8fc0') + box(10, 10, 180, 38, 5, '#fff0f7'));

/** A picture in somebody's mouth or hand, on the canvas of a person. */
export const withThing = (figure: Picture, thing: Picture, x: number, y: number, size = thing.width): Picture =>
  drawing(figure.width, figure.height, inset(figure, 0, 0) + inset(thing, x - size / 2, y - (size * thing.height) / thing.width / 2, size));

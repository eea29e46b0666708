/*
 * Draws street scenery as SVG strings, from plants and signs to buildings and a train. Some
 * pictures have fixed coordinates, while the flower bed, fence, shop front, tower block and train
 * work out from their arguments how many parts fit and then spread them by index. Those parts are
 * placed by arithmetic and not by chance, so equal arguments give an equal picture. Pieces that
 * must hide the ends of others are joined after them.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, each, line, moved, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

const { leaf, leafDark, woodDark, wood } = palette;

/**
 * Trunk and branches come first, then three shaded crowns, then three in the full colour, so the
 * foliage hides the branch ends and the shaded rims show below as depth. The light strokes have to
 * stay last to be seen.
 */
export const tree = (colour: string = leaf): Picture =>
  drawing(
    240,
    360,
    shape('M104 350Q112 280 108 200H132Q128 280 138 350Q120 358 104 350Z', wood) +
      line('M118 250L84 212M122 230L156 196', wood, 12) +
      dot(66, 168, 58, shaded(colour, 0.14)) +
      dot(174, 168, 58, shaded(colour, 0.14)) +
      dot(120, 180, 60, shaded(colour, 0.14)) +
      dot(120, 84, 78, colour) +
      dot(62, 138, 56, colour) +
      dot(178, 138, 56, colour) +
      line('M76 74Q88 44 118 38M40 128Q44 108 62 102', lighter(colour, 0.35), 11),
  );

/**
 * Tiers are painted from the bottom up, so each one overlaps the one below. The pair holds a
 * height and half a width: [176, 86] puts the tip at y 132 and the lower corners at y 290, 86 to
 * either side of the middle. That also covers the top of the trunk, which begins at 280. The
 * middle tier is a little lighter, to set the three apart.
 */
export const pine = (colour = '#3f9a6b'): Picture =>
  drawing(
    180,
    340,
    box(78, 280, 24, 56, 5, woodDark) +
      each(
        [
          [176, 86],
          [112, 70],
          [50, 54],
        ],
        ([y, half], i) =>
          shape(`M90 ${y - 44}L${90 + half} ${y + 114}Q90 ${y + 136} ${90 - half} ${y + 114}Z`, i % 2 ? lighter(colour, 0.1) : colour),
      ),
  );

/**
 * The coordinates stay those of a 200 by 110 picture; width only goes to sized at the end and
 * plays no part in the shapes, unlike in the fence or the flower bed.
 */
export const bush = (colour: string = leaf, width = 200): Picture =>
  drawing(
    200,
    110,
    dot(44, 72, 38, shaded(colour, 0.12)) +
      dot(156, 72, 38, shaded(colour, 0.12)) +
      dot(76, 52, 42, colour) +
      dot(126, 50, 44, colour) +
      box(10, 74, 180, 34, 17, colour) +
      line('M54 50Q60 32 78 26M110 38Q120 22 138 24', lighter(colour, 0.35), 8),
  ).sized(width);

export const flowerBed = (width = 260): Picture => {
  // One flower for each full 42 units: a width of 260 gives 6. The spacing below divides by count
  // - 1, so the bed needs at least two flowers, which means a width of 84 or more.
  const count = Math.floor(width / 42);
  return drawing(
    width,
    100,
    each(count, (i) => {
      // Spreads the flowers from 26 to width - 26. With 6 on a width of 260 they stand 41.6 apart,
      // from 26 to 234, and their heights alternate between 28 and 40.
      const [x, y] = [26 + i * ((width - 52) / (count - 1)), 28 + (i % 2) * 12];
      const fill = ['#ff7f9f', '#ffd23e', '#ffffff', '#c58cf0'][i % 4];
      // Five petals are one circle, 10 above the centre, turned around that centre in steps of 72
      // degrees. The yellow-orange heart goes over them. Stems reach down to y 76 so that the box,
      // drawn after the flowers from y 68, hides their lower ends.
      return (
        line(`M${x} ${y}V76M${x} 62l-12 -9M${x} 66l12 -9`, leafDark, 5) +
        each([0, 72, 144, 216, 288], (turn) => `<circle cx="${x}" cy="${y - 10}" r="8" fill="${fill}" transform="rotate(${turn} ${x} ${y})"/>`) +
        dot(x, y, 6, '#ff9f45')
      );
    }) +
      box(2, 70, width - 4, 26, 8, '#b5664a') +
      box(2, 68, width - 4, 9, 4, '#d08a68'),
  );
};

export const fence = (width = 300, colour = '#ffffff'): Picture => {
  // Rounding down and then dividing the full width makes a step of at least 34 that fills the
  // fence exactly: 300 gives 8 boards of 37.5 each.
  const boards = Math.floor(width / 34);
  const step = width / boards;
  // Both rails come first and run behind the boards. Each board keeps 5 free on either side of its
  // step, so neighbours are 10 apart; the first of 8 on a width of 300 goes from 5 to 32.5, with
  // its point at 18.75.
  return drawing(
    width,
    110,
    box(0, 38, width, 12, 3, shaded(colour, 0.16)) +
      box(0, 76, width, 12, 3, shaded(colour, 0.16)) +
      each(boards, (i) => shape(`M${i * step + 5} 108V20L${(i + 0.5) * step} 4L${(i + 1) * step - 5} 20V108Z`, colour)),
  );
};

/**
 * The cone of light is joined first, so the post and the lamp head stay clear in front of it.
 * Being lit changes two things, the cone and the colour of the glass, and leaves the size alone.
 */
export const streetLamp = (on = false): Picture =>
  drawing(
    130,
    400,
    (on ? shape('M66 60L10 240H122Z', '#fff3b0', 'opacity=".35"') : '') +
      box(40, 380, 50, 16, 5, '#3a4050') +
      box(59, 60, 12, 326, 5, '#4a5468') +
      shape('M40 20H90L82 64H48Z', on ? '#fff3b0' : '#dbe7ef') +
      shape('M32 22Q65 -8 98 22Z', '#3a4050') +
      box(44, 62, 42, 10, 4, '#3a4050'),
  );

/** For cars; the lit one is red, yellow or green. */
export const trafficLight = (lit: 'red' | 'yellow' | 'green' = 'red'): Picture => {
  // One lamp at a given height. A dark one gets the same grey whatever its colour, and the small
  // reflection appears on the lit one only.
  const lamp = (y: number, colour: string, on: boolean) =>
    dot(55, y, 21, on ? colour : shaded('#5a6072', 0.3)) + (on ? dot(48, y - 7, 6, '#fff', 'opacity=".7"') : '');
  // The housing ends at y 196 and covers the top of the post, which begins at 190. The lamps are
  // 58 apart with a radius of 21, and since lit holds a single value, one of the three comparisons
  // is true.
  return drawing(
    110,
    380,
    box(48, 190, 14, 180, 5, '#7a8296') +
      box(28, 362, 54, 14, 6, '#5a6072') +
      box(14, 4, 82, 192, 26, '#3a4050') +
      lamp(42, '#ff4a3c', lit === 'red') +
      lamp(100, '#ffc83d', lit === 'yellow') +
      lamp(158, '#3fd47a', lit === 'green'),
  );
};

/** A shop's front with a window and a door; its name is the level's own label, at 54 from the top. */
export const shopFront = (colour = '#ff8f6b', width = 380): Picture => {
  // Rounds to the nearest count of stripes about 40 wide, and the step then stretches or shrinks
  // to fill the awning exactly: 380 leaves 360, which makes 9 stripes of 40.
  const stripes = Math.round((width - 20) / 40);
  const step = (width - 20) / stripes;
  // Window and door are both measured from the width: at 380 the window runs from 30 to 230 and
  // the door from 250 to 350. The inner pane is width - 200 wide, so the width has to be well
  // above 200. Each stripe of the awning goes down to y 124 and closes with half an ellipse 16
  // deep, hanging to 140; the awning is joined before the window, which starts at 164.
  return drawing(
    width,
    400,
    box(10, 20, width - 20, 378, 10, lighter(colour, 0.55)) +
      box(0, 12, width, 78, 12, colour) +
      box(30, 24, width - 60, 54, 10, '#fff8e8') +
      each(stripes, (i) => shape(`M${10 + i * step} 90h${step}v34a${step / 2} 16 0 0 1 ${-step} 0Z`, i % 2 ? '#ffffff' : shaded(colour, 0.1))) +
      box(30, 164, width - 180, 160, 10, '#ffffff') +
      box(40, 174, width - 200, 140, 6, '#bfe6fa') +
      line(`M56 270L110 190M80 290L150 192`, '#eaf8ff', 13) +
      box(width - 130, 164, 100, 234, 10, shaded(colour, 0.2)) +
      box(width - 118, 178, 76, 110, 6, '#bfe6fa') +
      box(width - 56, 300, 9, 38, 4, '#ffd36e') +
      box(10, 340, width - 154, 58, 0, lighter(colour, 0.3)),
  );
};

/** A dwelling house to stand far behind. */
export const house = (colour = '#ffd08a', roof = '#d8604a'): Picture =>
  drawing(
    260,
    280,
    box(180, 20, 30, 70, 4, shaded(roof, 0.3)) +
      box(30, 110, 200, 166, 6, colour) +
      shape('M130 14Q138 14 144 20L252 112Q254 126 240 126H20Q6 126 8 112L116 20Q122 14 130 14Z', roof) +
      line('M40 108L130 34L220 108', lighter(roof, 0.2), 7) +
      box(56, 150, 56, 50, 6, '#ffffff') +
      box(62, 156, 20, 38, 2, '#9fdcff') +
      box(86, 156, 20, 38, 2, '#9fdcff') +
      box(146, 168, 58, 108, 8, palette.woodDark) +
      dot(192, 224, 5, '#ffd23e'),
  );

/** Flats; the number of lit windows follows from its size. */
export const towerBlock = (colour = '#8fa8d8', width = 180, height = 420, night = false): Picture => {
  // Counts the windows that fit after the margins are taken off: 180 by 420 gives 4 columns and 7
  // rows, so 28 windows. A width under 62 would leave no column to divide by.
  const [columns, rows] = [Math.floor((width - 24) / 38), Math.floor((height - 60) / 48)];
  // Shares the leftover width among the columns, here 156 / 4 = 39, so the windows stay centred in
  // equal slots.
  const gap = (width - 24) / columns;
  const windows = each(columns * rows, (i) => {
    // A fixed pattern in place of chance, so the same block looks the same each time it is drawn.
    // With 7 rows, windows 2, 5, 8 and so on are lit, one in three; with 4 columns they fall on
    // diagonals.
    const lit = (i * 7 + rows) % 3 === 0;
    // The index runs along a row and then drops to the next: i % columns is the column and the
    // whole quotient is the row. In a block 180 wide, window 5 is in column 1 of row 1, at x 58.5
    // and y 76. By day the lit ones are white instead of yellow.
    return box(
      12 + (i % columns) * gap + gap / 2 - 12,
      28 + Math.floor(i / columns) * 48,
      24,
      30,
      4,
      night ? (lit ? '#ffe08a' : shaded(colour, 0.4)) : lit ? '#ffffff' : '#d5ecfa',
    );
  });
  return drawing(width, height, box(0, 8, width, height - 8, 8, colour) + box(0, 8, width, 12, 6, lighter(colour, 0.3)) + windows);
};

/**
 * The shaded right side and the dark entrance lie over one triangle in the full colour, and what
 * stays uncovered is the left side. The light strip beside the entrance shares its top at (160,
 * 60) and reads as a flap folded back.
 */
export const tent = (colour = '#ff9f45'): Picture =>
  drawing(
    320,
    230,
    shape('M160 8L312 222H8Z', colour) +
      shape('M160 8L312 222H210Z', shaded(colour, 0.16)) +
      shape('M160 60L206 222H108Z', '#4a3648') +
      shape('M160 60L108 222H92Z', lighter(colour, 0.3)) +
      line('M160 8V-4M8 222L-6 228M312 222L326 228', woodDark, 6) +
      line('M34 200L150 32', lighter(colour, 0.3), 6),
  );

export const bin = (open = false, colour = '#5fa88a'): Picture => {
  // One lid serves both states. It is drawn shut, and its right edge, at half height, is the point
  // (126, 42).
  const lid = box(4, 30, 122, 24, 10, lighter(colour, 0.2)) + box(50, 18, 30, 15, 6, lighter(colour, 0.2));
  // Open, the lid turns clockwise by 28 degrees around that right edge, which raises its left end
  // by about 57. The shift of 46 makes room for this: without it, the raised corner would lie
  // above the top of the picture.
  return drawing(
    150,
    230,
    moved(
      0,
      46,
      shape('M16 50H114L104 172Q102 178 96 178H34Q28 178 26 172Z', colour) +
        line('M44 72L48 156M65 72V156M86 72L82 156', shaded(colour, 0.2), 8) +
        (open ? `${box(10, 42, 110, 14, 6, '#3a4050')}<g transform="rotate(28 126 42)">${lid}</g>` : lid),
    ),
  );
};

/** For notices of every kind; `arrow` points left or right. */
export const signPost = (colour = '#e3b57c'): Picture =>
  drawing(200, 190, box(92, 20, 16, 166, 5, woodDark) + box(6, 16, 188, 84, 12, colour) + line('M22 28H178', lighter(colour, 0.4), 6));

/** Where passengers wait. */
export const busStop = (): Picture =>
  drawing(
    420,
    340,
    box(20, 40, 14, 294, 4, '#5a6a80') +
      box(340, 40, 14, 294, 4, '#5a6a80') +
      box(34, 70, 306, 180, 4, '#cfeaf8', 'opacity=".7"') +
      line('M70 210L160 90M110 226L220 84', '#fff', 13, 'opacity=".7"') +
      box(4, 20, 366, 30, 12, '#3fa8c8') +
      box(70, 262, 236, 18, 8, '#e0a84f') +
      box(90, 278, 12, 56, 4, '#5a6a80') +
      box(274, 278, 12, 56, 4, '#5a6a80') +
      box(392, 60, 9, 276, 4, '#8b99ad') +
      dot(396, 50, 24, '#e8505b') +
      box(384, 40, 24, 16, 4, '#fff') +
      dot(389, 60, 3, '#fff') +
      dot(403, 60, 3, '#fff'),
  );

/** From the side, long; passengers' busts go behind its windows at 70 from the top. */
export const train = (colour = '#4f9dde', windows = 3): Picture => {
  // Each window takes 130, and 190 remain for the margin and the nose: 3 windows make 580.
  const width = windows * 130 + 190;
  // The nose is measured from the right end and the windows from the left, so the nose keeps its
  // shape at any length. With 3 windows the last one ends at 396 and the front pane starts at 440.
  // There are two wheels for each window and one more, here 7, standing 66 apart from 44 to 440.
  return drawing(
    width,
    220,
    shape(`M10 24H${width - 130}Q${width - 20} 40 ${width - 6} 150Q${width - 6} 180 ${width - 30} 180H10Z`, '#f7fafd') +
      shape(`M10 134H${width - 10}Q${width - 2} 180 ${width - 30} 180H10Z`, colour) +
      each(
        windows,
        (i) =>
          box(30 + i * 130, 48, 106, 70, 14, '#3f5a78') +
          box(35 + i * 130, 53, 96, 60, 11, '#a9dcff') +
          line(`M${48 + i * 130} 104L${80 + i * 130} 60`, '#d9f1ff', 10),
      ) +
      shape(`M${width - 140} 48H${width - 106}Q${width - 56} 62 ${width - 42} 112H${width - 140}Z`, '#3f5a78') +
      box(0, 180, width - 30, 12, 4, '#5a6a80') +
      each(windows * 2 + 1, (i) => dot(44 + i * 66, 196, 17, '#3a4050') + dot(44 + i * 66, 196, 7, '#b4bccb')),
  );
};

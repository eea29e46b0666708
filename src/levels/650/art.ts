/*
 * Draws the impossible things of a living room, and some of its ordinary ones, as vector pictures.
 * Each function joins strings of shapes and gives them to `drawing` with the width and height that
 * their coordinates fill. Shapes are painted in the order in which they are joined, so a later one
 * covers an earlier one, and y grows downwards, unlike in the level's layout. Some pictures are
 * only one layer, because the layout puts a moving figure or a text between or upon them. Nothing
 * is kept between calls.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, palette, shaded } from '../../art/palette';
import { type Sky, window } from '../../art/things/wall';
import type { Picture } from '../../engine';

const { wood, woodDark, woodLight, leaf, leafDark, metal, metalDark } = palette;

/** Day in one wing, night in the other. */
export const dayAndNight = (): Picture => {
  // The inner svg shows only the 100 units from `x` on and cuts off the rest of the window. The
  // turned wing is mirrored about the middle, so a point at 150 appears at 50. Both wings thus
  // show the window's right half, once reversed and once as it is.
  const wing = (sky: Sky, x: number, turned = '') =>
    `<svg x="${x}" width="100" height="220" viewBox="${x} 0 100 220"><g${turned}>${inset(window(sky), 0, 0)}</g></svg>`;
  // The night wing fills 0 to 100 and the day wing 100 to 200, so they meet in the middle without
  // overlapping.
  return drawing(200, 220, wing('night', 0, ' transform="translate(200 0) scale(-1 1)"') + wing('day', 100));
};

/** The sea runs out of its frame. */
export const leakingSea = (): Picture =>
  drawing(
    170,
    250,
    box(0, 0, 170, 130, 10, shaded('#e0a84f', 0.12)) +
      box(5, 5, 160, 118, 8, '#e0a84f') +
      box(17, 17, 136, 94, 3, '#d8f1ff') +
      dot(130, 38, 11, '#ffdf5c') +
      shape('M64 62H106L98 76H72Z', '#e8505b') +
      shape('M86 26V58H64ZM90 34L108 58H90Z', '#ffffff') +
      shape('M17 72Q34 62 51 72T85 72T119 72T153 72V111H17Z', '#3fa9e8') +
      line('M30 88Q38 82 46 88M100 92Q108 86 116 92', '#bfe6ff', 4) +
      shape(
        'M50 96H112V198Q112 210 102 210Q94 210 94 198V176Q92 166 86 176V222Q84 234 75 234Q66 234 66 222V160Q64 152 60 160V186Q58 194 54 194Q50 194 50 186Z',
        '#3fa9e8',
      ) +
      line('M62 104V146M78 112V204M102 106V184', '#bfe6ff', 5) +
      oval(78, 240, 46, 8, '#3fa9e8'),
  );

/** All that ran out of the picture meanwhile. */
export const flood = (): Picture =>
  drawing(
    760,
    860,
    shape('M0 24Q48 -8 95 24T190 24T285 24T380 24T475 24T570 24T665 24T760 24V860H0Z', '#3fa9e8', 'opacity=".72"') +
      line('M0 24Q48 -8 95 24T190 24T285 24T380 24T475 24T570 24T665 24T760 24', '#e4f6ff', 8) +
      line('M90 130Q120 112 150 130M560 170Q590 152 620 170M240 420Q270 402 300 420M500 520Q530 502 560 520', '#bfe6ff', 6),
  );

/**
 * The sheet stays blank here, and the layout lays the number on it as text. The darker box behind
 * reaches down to 118 and the white one to 112, which leaves 6 units as the edge of the block.
 */
export const impossibleDay = (): Picture =>
  drawing(
    100,
    120,
    box(4, 12, 92, 106, 9, '#d9c9b0') +
      box(4, 10, 92, 102, 9, '#fffdf6') +
      shape('M4 19Q4 10 13 10H87Q96 10 96 19V42H4Z', '#e8505b') +
      line('M28 2V18M72 2V18', woodDark, 6),
  );

/** Its water and who lives in it; the glass comes before them. */
export const bowl = (): Picture =>
  drawing(
    110,
    100,
    shape('M26 14Q2 30 4 58Q8 96 55 96Q102 96 106 58Q108 30 84 14Z', '#e9f7ff', 'opacity=".8"') +
      shape('M7 38H103Q110 94 55 96Q0 94 7 38Z', '#7fd0f5') +
      oval(55, 90, 30, 5, '#f0d59a') +
      line('M84 88Q78 72 86 62Q92 52 84 44', leafDark, 5),
  );
/**
 * Has the same 110 by 100 canvas and the same outline as `bowl`, so the two fit when placed on one
 * spot with the swimmer between them. A change to the outline has to be made in both. The upper
 * oval at y 38 sits on the water's surface.
 */
export const bowlGlass = (): Picture =>
  drawing(
    110,
    100,
    oval(55, 38, 48, 5, '#c9eeff') +
      line('M26 14Q2 30 4 58Q8 96 55 96Q102 96 106 58Q108 30 84 14Z', '#ffffff', 4, 'opacity=".85"') +
      line('M16 44Q12 62 22 76', '#ffffff', 7, 'opacity=".8"') +
      oval(55, 13, 31, 5, '#ffffff', 'opacity=".85"') +
      dot(78, 54, 4, '#ffffff') +
      dot(84, 42, 3, '#ffffff'),
  );

/**
 * The clipping rectangle repeats the measures of the wall, so the bricks end exactly at its edges;
 * the two must change together. The opening is painted over the bricks, then the logs, and the
 * mantelpiece last. The flames are not part of the picture, since they move.
 */
export const fireplace = (): Picture => {
  // Bricks of 40 by 20 stand 44 and 24 apart, which leaves joints of 4. Odd rows shift left by 20:
  // the first brick of row 1 starts at -6 and is cut at 14. In even rows the last runs from 190 to
  // 230 and is cut at 216.
  const bricks = each(7, (row) => each(5, (i) => box(14 + i * 44 - (row % 2) * 20, 38 + row * 24, 40, 20, 3, '#d98a6c')));
  return drawing(
    230,
    212,
    `<clipPath id="chimney"><rect x="14" y="30" width="202" height="174"/></clipPath>${box(14, 30, 202, 174, 4, '#b5664a')}<g clip-path="url(#chimney)">${bricks}</g>` +
      shape('M50 204V116Q50 70 115 70Q180 70 180 116V204Z', '#5c3a34') +
      shape('M60 204V118Q60 80 115 80Q170 80 170 118V204Z', '#3a2426') +
      line('M78 190L152 180M152 190L78 180', wood, 14) +
      box(2, 10, 226, 24, 8, woodLight) +
      box(14, 14, 202, 6, 3, lighter(woodLight, 0.4)) +
      box(4, 198, 222, 14, 5, '#a9a3a0'),
  );
};

/** What a sofa wears on one foot. */
export const sneaker = (): Picture =>
  drawing(
    76,
    72,
    box(16, 0, 28, 44, 8, '#ffffff') +
      line('M18 12H42M18 24H42', '#3f8ef0', 6) +
      shape('M12 34Q28 42 46 34Q52 48 68 50Q76 54 74 64H8Q8 44 12 34Z', '#e8352f') +
      line('M48 44L42 50M54 48L48 54', '#ffffff', 4) +
      box(6, 60, 70, 10, 5, '#ffffff') +
      line('M10 68H72', '#c9ced8', 3),
  );

/**
 * The burgers are laid over the tips of the stems and the pot over their feet at y 150, so no
 * loose ends show. Each leaf turns about its own middle, which is why its coordinates appear again
 * in the rotation.
 */
export const burgerPlant = (): Picture =>
  drawing(
    130,
    210,
    line('M65 150Q62 100 66 46M65 128Q40 112 30 88M65 120Q92 110 100 78', leafDark, 7) +
      each(
        [
          [44, 128, -30],
          [88, 132, 30],
          [52, 88, -40],
          [82, 70, 40],
        ],
        ([x, y, turn]) => oval(x, y, 18, 8, leaf, `transform="rotate(${turn} ${x} ${y})"`),
      ) +
      inset(icon('hamburger'), 40, 2, 52) +
      inset(icon('hamburger'), 2, 50, 46) +
      inset(icon('hamburger'), 80, 42, 46) +
      shape('M30 152H100L92 206H38Z', '#5f8fd0') +
      box(24, 144, 82, 18, 7, '#7fa9e0'),
  );

/**
 * The fringe is painted first. Its inner ends lie under the blue oval, which is 202 wide from the
 * middle: the first thread runs from 411 to 426 and shows only from 417 on.
 */
export const pond = (): Picture =>
  drawing(
    430,
    150,
    line(
      each(23, (i) => {
        // A point on the unit circle for each of 23 equal steps. The index stops at 22, so the
        // last thread does not fall on the first.
        const [x, y] = [Math.cos((i / 23) * 2 * Math.PI), Math.sin((i / 23) * 2 * Math.PI)];
        // Both ends use the same angle on two ellipses, the outer one larger by 15 across and 11
        // down, so the threads point outwards. Rounding to whole units keeps the path short.
        return `M${(215 + x * 196).toFixed()} ${(75 + y * 60).toFixed()}L${(215 + x * 211).toFixed()} ${(75 + y * 71).toFixed()}`;
      }),
      '#fff1d0',
      6,
    ) +
      oval(215, 75, 202, 64, '#4f9fd8') +
      oval(215, 75, 184, 55, '#fff1d0') +
      oval(215, 75, 174, 50, '#6fbfec'),
  );
/** Where something swims: in the rug's own colour, so that it covers what is under water. */
export const ripples = (): Picture =>
  drawing(
    150,
    50,
    shape('M12 16Q75 30 138 16Q150 50 75 50Q0 50 12 16Z', '#6fbfec') + line('M24 18Q75 38 126 18M8 22Q75 58 142 22', '#ffffff', 4, 'opacity=".85"'),
  );

/** One leg is enough, if a friend helps. */
export const coffeeTable = (): Picture =>
  drawing(
    260,
    110,
    oval(130, 100, 122, 8, palette.shade, 'opacity=".14"') +
      box(30, 26, 18, 76, 6, shaded(woodLight, 0.28)) +
      inset(icon('turtle'), 132, -12, 123) +
      box(18, 22, 224, 16, 5, shaded(woodLight, 0.16)) +
      box(2, 4, 256, 24, 11, woodLight) +
      box(14, 8, 232, 6, 3, lighter(woodLight, 0.4)),
  );

/**
 * All six holes are one dot, 12 above the middle of the dial, turned about (55, 66); at 180
 * degrees it lands on (55, 78). With a radius of 3.6 they stay within the dial's 19. The banana
 * comes after the two props, so it rests on them.
 */
export const bananaPhone = (): Picture =>
  drawing(
    110,
    96,
    shape('M28 40H82L100 88Q100 94 92 94H18Q10 94 10 88Z', '#3fb58f') +
      dot(55, 66, 19, '#eafff6') +
      each([0, 60, 120, 180, 240, 300], (turn) => dot(55, 54, 3.6, '#2a8468', `transform="rotate(${turn} 55 66)"`)) +
      box(34, 32, 8, 14, 2, '#2a8468') +
      box(68, 32, 8, 14, 2, '#2a8468') +
      shape('M6 34Q2 44 12 46Q28 24 55 24Q82 24 98 46Q108 44 104 34Q88 4 55 4Q22 4 6 34Z', '#ffd23e') +
      line('M18 28Q34 12 55 12Q76 12 92 28', '#fff3b0', 5) +
      line('M6 42L11 45M104 42L99 45', '#7a5a1c', 7),
  );

/** The cat is charging. */
export const chargingCat = (): Picture =>
  drawing(
    270,
    150,
    oval(60, 138, 54, 7, palette.shade, 'opacity=".14"') +
      line('M86 35Q112 2 136 40Q150 112 186 114', '#f5a95a', 11) +
      line('M86 35Q112 2 136 40Q150 112 186 114', '#a8603c', 11, 'stroke-dasharray="1 26"') +
      box(168, 106, 96, 34, 10, metalDark) +
      box(168, 102, 96, 32, 10, '#ffffff') +
      each([210, 240], (x) => dot(x, 118, 9, metal) + line(`M${x - 3} 115V121M${x + 3} 115V121`, '#3a4050', 3)) +
      box(172, 106, 22, 22, 5, '#3a4050') +
      dot(256, 110, 3, '#3fcf5f') +
      inset(icon('cat'), 2, 18, 120) +
      moved(
        30,
        2,
        box(0, 4, 44, 22, 5, '#3a4050') + box(44, 10, 5, 10, 2, '#3a4050') + box(4, 8, 10, 14, 2, '#5fe07a') + box(16, 8, 10, 14, 2, '#5fe07a'),
      ),
  );

/**
 * Both balls reach down to y 66, but the basket begins at 54 and its rim at 48, so they look sunk
 * into it. The woven lines grow shorter downwards to follow the slanting sides.
 */
export const yarnBasket = (): Picture =>
  drawing(
    130,
    120,
    inset(icon('yarn'), 14, 4, 62) +
      dot(86, 42, 24, '#ff8fa8') +
      line('M68 34Q86 26 104 36M66 46Q86 38 108 48M76 24Q90 40 90 62', '#e0607f', 4) +
      line('M40 46L10 4M58 44L92 2', metalDark, 4) +
      shape('M10 54H120L108 112Q106 118 98 118H32Q24 118 22 112Z', '#d99a5f') +
      line('M14 70H116M18 86H112M20 102H110', shaded('#d99a5f', 0.2), 5) +
      box(4, 48, 122, 14, 7, '#e8b57c'),
  );

/**
 * Both are drawn around their own middle `x` and reach 23 to each side, so 11 to 57 and 63 to 109,
 * with a gap of 6. The upper covers only the front of the sole.
 */
export const slippers = (): Picture =>
  drawing(
    120,
    70,
    each(
      [34, 86],
      (x) =>
        oval(x, 40, 22, 29, '#c9506a') +
        oval(x, 40, 17, 24, '#ffd9c9') +
        shape(`M${x - 23} 34Q${x - 22} 8 ${x} 8Q${x + 22} 8 ${x + 23} 34Q${x} 44 ${x - 23} 34Z`, '#ff7f9a') +
        dot(x, 24, 6, '#ffffff'),
    ),
  );

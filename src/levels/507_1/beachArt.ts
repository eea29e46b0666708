/*
 * Draws the scenery and props of a beach evening as vector pictures, from the sunset behind to the
 * food at the front. A function builds its picture by joining strings of shapes and hands them to
 * drawing together with the size of the canvas. Shapes that come later cover earlier ones, so the
 * order of the terms is the depth of the scene. Nothing is kept between calls, and spit alone
 * gives back a bare fragment, which grill sets into its own coordinates.
 */
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { GROUND, PLACE } from '../../art/places';
import type { Picture } from '../../engine';

/** The last minutes of the sun. */
export const duskBeach = (): Picture => {
  const { width, height } = PLACE;
  // The horizon, with y growing downwards. Sky, sun, clouds and glitter are measured from it, so
  // they move together, while foam and sand hang on GROUND.
  const sea = GROUND - 130;
  const glitter = each(9, (i) => {
    // The strips narrow by 6 a row, and odd rows gain 22, which makes the edge ragged: 74, 90, 62,
    // 78 and so on, down to 26 for the last.
    const half = 74 - i * 6 + (i % 2) * 22;
    return `M${470 - half} ${sea + 14 + i * 20}H${470 + half}`;
  });
  // The sun is centred on the horizon and the sea is painted after it, which leaves half a disc.
  // The sand repeats the outline of the foam 24 lower, so a strip of foam that deep stays visible
  // between water and beach.
  return drawing(
    width,
    height,
    `<defs><linearGradient id="dusk" x2="0" y2="1"><stop stop-color="#12586e"/><stop offset=".55" stop-color="#3fa3a0"/><stop offset="1" stop-color="#ffc08a"/></linearGradient></defs>` +
      box(0, 0, width, sea, 0, 'url(#dusk)') +
      dot(470, sea, 96, '#ffe0a0', 'opacity=".5"') +
      dot(470, sea, 70, '#ff9f4a') +
      oval(150, sea - 150, 110, 13, '#ffd9b0', 'opacity=".6"') +
      oval(250, sea - 122, 90, 10, '#ffd9b0', 'opacity=".6"') +
      box(0, sea, width, 260, 0, '#1f8f96') +
      line(glitter, '#ffc27a', 7, 'opacity=".8"') +
      shape(`M0 ${GROUND + 30}Q180 ${GROUND - 10} 360 ${GROUND + 30}T${width} ${GROUND + 20}V${height}H0Z`, '#c9efe8') +
      shape(`M0 ${GROUND + 54}Q180 ${GROUND + 14} 360 ${GROUND + 54}T${width} ${GROUND + 44}V${height}H0Z`, '#eec293') +
      each(scattered(18, 6), (way, i) => oval(30 + way * 660, GROUND + 110 + i * 44, 9, 4, '#d9a472')),
  );
};

/** Where the skewers come from. */
export const awning = (): Picture => {
  // Ten stripes of 46 fill the width of 460. They start at 62, while the roof ends at 66, and
  // being painted last they hide the seam.
  const stripes = each(10, (i) => shape(`M${i * 46} 62h46v34q-23 26 -46 0Z`, i % 2 ? '#f4fffb' : '#1f8f8c'));
  // Slanted panels, 40 wide above and 46 below, so that they meet the stripes: panel 3 runs from
  // 150 to 190 at the top and from 138 to 184 at the bottom, just where stripe 3 hangs.
  const top = each(10, (i) => shape(`M${30 + i * 40} 6h40L${(i + 1) * 46} 66H${i * 46}Z`, i % 2 ? '#ffffff' : '#27a39e'));
  return drawing(460, 430, line('M34 60V426M426 60V426', '#7a4a2c', 14) + top + stripes);
};

/** A string of lamps over the beach. */
export const lamps = (): Picture =>
  drawing(
    720,
    110,
    line('M0 16Q180 92 360 40T720 20', '#3a3a4a', 5) +
      each(
        [
          [54, 40],
          [146, 62],
          [250, 62],
          [462, 28],
          [566, 38],
          [664, 34],
        ],
        ([x, y]) =>
          dot(x, y + 20, 30, '#ffb04a', 'opacity=".3"') +
          box(x - 7, y, 14, 10, 3, '#3a3a4a') +
          oval(x, y + 22, 14, 17, '#ffc35f') +
          oval(x - 4, y + 18, 4, 6, '#fff3d0'),
      ),
  );

/**
 * Pieces are 14 high and start 16 apart, from 10 down. Three of them end at 56 and leave the stick
 * bare to 74; a fifth would run past its end.
 */
const spit = (x: number, colours: readonly string[]) =>
  line(`M${x} 2V74`, '#e8cf9a', 5) + each(colours, (colour, i) => box(x - 11, 10 + i * 16, 22, 14, 5, colour));

/** Long and glowing, with a row of skewers. */
export const grill = (): Picture =>
  drawing(
    340,
    250,
    line('M44 130L22 244M296 130L318 244', '#4a4f5c', 12) +
      shape('M6 44H334L316 150Q314 158 304 158H36Q26 158 24 150Z', '#3f4450') +
      box(2, 30, 336, 24, 10, '#5a606e') +
      box(18, 36, 304, 12, 6, '#ff7a2c') +
      each([40, 92, 150, 214, 270], (x) => oval(x, 42, 16, 5, '#ffd23e')) +
      each([44, 80, 116, 152, 188, 224, 260, 296], (x, i) =>
        spit(
          x,
          [
            ['#a8522c', '#e08a3c', '#a8522c'],
            ['#e0562f', '#7fc04a', '#ffd23e'],
            ['#f0a08a', '#f7c4b0', '#f0a08a'],
          ][i % 3] as string[],
        ),
      ) +
      line('M52 96H288M58 122H282', '#2f333d', 6, 'stroke-dasharray="26 16"'),
  );

/** Of palm leaf, as everybody has one on summer nights. Its handle ends in the hands. */
export const palmFan = (): Picture =>
  drawing(
    110,
    150,
    line('M55 84V144', '#9a6a34', 9) +
      shape('M55 4Q104 6 106 48Q104 88 55 98Q6 88 4 48Q6 6 55 4Z', '#e8c878', 'stroke="#b98a3f" stroke-width="5"') +
      line('M55 96V12M55 96Q40 50 24 20M55 96Q70 50 86 20M55 96Q28 66 10 50M55 96Q82 66 100 50', '#c9a04f', 3.5),
  );

/** All teeth, with or without a souvenir of dinner. */
export const grin = (leaf: boolean): Picture =>
  drawing(
    74,
    36,
    shape('M3 6Q37 14 71 6Q70 33 37 34Q4 33 3 6Z', '#ffffff', 'stroke="#8a1f2b" stroke-width="4" stroke-linejoin="round"') +
      line('M16 10V28M27 11V32M37 11V33M47 11V32M58 10V28', '#cfc6c4', 2) +
      (leaf ? shape('M40 10Q56 8 57 22Q50 30 42 24Q38 18 40 10Z', '#3f9a34') + line('M43 13L53 24', '#9ad06a', 2.5) : ''),
  );

/**
 * The cup is painted first, so that the lid, which begins at 34, covers its lower end and it seems
 * to stand behind.
 */
export const coolBox = (): Picture =>
  drawing(
    120,
    130,
    inset(icon('cup-with-straw'), 60, 0, 46) +
      box(8, 42, 104, 82, 12, '#e0562f') +
      box(8, 74, 104, 16, 0, '#fff3dc') +
      box(2, 34, 116, 20, 9, '#fff3dc') +
      line('M40 60H80', '#b83f1f', 6),
  );

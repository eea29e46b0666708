/*
 * Draws old-fashioned village and household things as SVG pictures, joining pieces of markup in
 * painting order, from the back to the front. Most measures are fixed numbers inside the size
 * given to `drawing`, so a part that moves has to take its neighbours along. The clothes line is
 * the one with a width to choose, and only its rope follows it: the washing stays at fixed places
 * up to x 374, so the width has to be at least that.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, each, line, oval, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

/**
 * Taken from the palette once, when the module loads, and shared by the sedan, the coffin, the
 * screen and the pegs of the clothes line.
 */
const { wood, woodDark, woodLight } = palette;

/** Thatched and leaning a little. */
export const hut = (): Picture =>
  drawing(
    320,
    280,
    box(46, 116, 228, 160, 4, '#d9a978') +
      line('M46 160H274M46 210H274M90 116V276M230 116V276', '#b9854f', 6) +
      box(126, 166, 70, 110, 4, '#5a3a34') +
      box(210, 150, 44, 40, 4, '#5a3a34') +
      shape(
        'M160 8Q176 8 190 24L312 128Q290 146 268 132Q246 148 222 134Q196 150 172 134Q146 150 122 134Q98 150 74 134Q50 148 28 138Q12 140 8 126L130 24Q144 8 160 8Z',
        '#e8c05a',
      ) +
      line('M160 24V120M120 48L84 122M200 48L240 122M96 74L56 122M226 74L268 122', '#c99a34', 5),
  );

/** Carries a bride; its curtain can be lifted. */
export const sedan = (): Picture =>
  drawing(
    400,
    330,
    line('M6 210H394', woodDark, 14) +
      box(90, 90, 220, 220, 10, '#d8352c') +
      box(112, 112, 176, 186, 6, '#e8504a') +
      line('M140 114V296M170 114V296M200 114V296M230 114V296M260 114V296', '#c8302c', 6) +
      dot(200, 190, 28, '#ffd23e') +
      line('M188 182H212M188 198H212M200 174V206', '#d8352c', 5) +
      shape('M200 6L330 92H70Z', '#ffc83d') +
      shape('M200 24L300 90H100Z', '#d8352c') +
      dot(200, 12, 12, '#ffe08a') +
      each([84, 122, 160, 200, 240, 278, 316], (x) => line(`M${x} 94V112`, '#ffc83d', 7)) +
      box(84, 302, 232, 18, 6, '#ffc83d'),
  );

/** The lid can be pushed aside. */
export const coffin = (): Picture =>
  drawing(
    420,
    170,
    box(30, 140, 40, 26, 5, '#6b5a4a') +
      box(350, 140, 40, 26, 5, '#6b5a4a') +
      shape('M12 62H408L392 146H28Z', woodDark) +
      line('M40 86H380M38 112H382', shaded(woodDark, 0.3), 5) +
      shape('M22 26Q24 12 40 12H380Q396 12 398 26L412 66H8Z', wood) +
      line('M50 30H370', lighter(wood, 0.25), 7),
  );

/** Folding, painted, to change clothes behind. */
export const foldingScreen = (colour = '#f6ead2'): Picture =>
  drawing(
    360,
    330,
    each(3, (i) => {
      // Panels are 112 wide with 6 between them: they start at 6, 124 and 242, and the last ends
      // at 354, leaving the same 6 at the edge of the 360 wide picture.
      const x = 6 + i * 118;
      // How far each side edge is drawn in at top and bottom, which makes the folds. The first
      // panel goes from 12 to 0, the second from 0 to 12, the third from 12 to 0, so neighbours
      // have equal heights where they meet.
      const [left, right] = i % 2 ? [0, 12] : [12, 0];
      // Frame first, then the painted pane and the wooden foot panel, both 10 in from the frame's
      // sides. The offsets are added to upper edges and subtracted from lower ones, so each piece
      // narrows together with its frame: the first pane runs from 30 to 238 on its left and from
      // 18 to 250 on its right. The middle panel keeps the plain colour and the outer two are a
      // little darker, as if turned from the light.
      return (
        shape(`M${x} ${4 + left}L${x + 112} ${4 + right}V${326 - right}L${x} ${326 - left}Z`, woodDark) +
        shape(`M${x + 10} ${18 + left}L${x + 102} ${18 + right}V${250 - right}L${x + 10} ${250 - left}Z`, i % 2 ? colour : shaded(colour, 0.06)) +
        shape(`M${x + 10} ${264 - left}L${x + 102} ${264 - right}V${312 - right}L${x + 10} ${312 - left}Z`, wood)
      );
    }) +
      line(
        'M40 240Q70 170 60 110Q56 80 90 60M62 130Q90 120 96 140M190 230Q180 160 210 110M200 140Q170 130 160 150M316 240Q282 190 304 130Q306 104 288 88M296 160Q286 148 276 150',
        '#7a5a44',
        6,
      ) +
      each(
        [
          [90, 60],
          [64, 96],
          [98, 140],
          [44, 150],
          [210, 106],
          [160, 152],
          [214, 160],
          [186, 196],
          [290, 90],
          [310, 130],
          [276, 150],
        ],
        ([x, y]) => dot(x, y, 11, '#f08aa0') + dot(x, y, 4, '#fff'),
      ),
  );

/**
 * The glow comes first, so the flame stands in front of it. The wick spans y 48 to 64 and joins
 * the two halves of the drawing: it overlaps the flame, which ends at 52, and the bowl, which
 * begins at 62. Everything is centred on x 55.
 */
export const oilLamp = (): Picture =>
  drawing(
    110,
    130,
    dot(55, 34, 32, '#fff3b0', 'opacity=".45"') +
      shape('M55 8Q74 34 55 52Q36 34 55 8Z', '#ffb02c') +
      shape('M55 26Q64 40 55 50Q46 40 55 26Z', '#fff3b0') +
      box(50, 48, 10, 16, 3, '#5a4a44') +
      shape('M18 62H92Q90 88 64 92H46Q20 88 18 62Z', '#c98a2a') +
      box(46, 90, 18, 20, 3, '#a86f1c') +
      oval(55, 114, 34, 10, '#c98a2a'),
  );

/** Hung between two houses, with washing. */
export const clothesLine = (width = 420): Picture =>
  drawing(
    width,
    170,
    line(`M0 12Q${width / 2} 34 ${width} 12`, '#b8a898', 5) +
      shape('M50 18L84 20L96 36L84 46V100H40V46L30 34Z', '#5fb8f0') +
      shape('M130 22H180L176 112H158L155 62L150 112H132Z', '#46557a') +
      shape('M214 24H262L284 116H196Z', '#ff8fa8') +
      shape('M306 22H374V126H306Z', '#ffe9a8') +
      line('M306 44H374M306 104H374', '#ffb938', 6) +
      each([58, 78, 136, 174, 220, 256, 314, 366], (x) => box(x - 3, 12, 7, 18, 2, woodLight)),
  );

/**
 * The face is the outline of the stone moved in by 16 at the sides and the top, which leaves an
 * even border. Both end at y 190, where the plinth, starting at 186 and painted later, hides their
 * lower edges. The grass is last so that it grows in front.
 */
export const tombstone = (): Picture =>
  drawing(
    170,
    220,
    shape('M24 190V80Q24 10 85 10Q146 10 146 80V190Z', '#a9b3c1') +
      shape('M40 190V82Q40 26 85 26Q130 26 130 82V190Z', '#c2cad6') +
      line('M62 78H108M62 100H108M72 122H98', '#8b93a7', 8) +
      box(8, 186, 154, 28, 8, '#8b93a7') +
      shape('M10 190Q16 164 24 188Q32 168 38 190Z', palette.leaf),
  );

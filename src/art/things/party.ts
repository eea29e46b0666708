/*
 * Draws decorations and food for feasts as SVG pictures. Where parts repeat, such as flags,
 * flowers or icing, `each` calls a function with a count or a list and joins the markup, and the
 * positions come from small formulas instead of written coordinates. Strings and posts are painted
 * before what hangs on them.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, each, line, oval, shape } from '../drawing';
import { darker, lighter, palette, shaded } from '../palette';

/**
 * The balloons are placed by hand, but their strings all end at (76, 244), where a hand can hold
 * them.
 */
export const balloons = (colours: readonly string[] = ['#ff6f7f', '#ffd23e', '#5fb8f0']): Picture =>
  drawing(
    150,
    250,
    each(
      [
        [40, 70],
        [112, 66],
        [76, 42],
      ],
      ([x, y], i) => {
        // Colours repeat when there are fewer than three: with two, the third balloon takes the
        // first again. The list must hold at least one, since an empty one gives no fill.
        const fill = colours[i % colours.length] as string;
        // The knot's tip, at y + 36, reaches 3 into the balloon, whose edge is at y + 39, so they
        // stay joined. The glint is turned about its own centre and does not wander.
        return (
          line(`M${x} ${y + 40}Q${x} 160 76 244`, '#b8a898', 3) +
          oval(x, y, 32, 39, fill) +
          shape(`M${x - 6} ${y + 46}L${x} ${y + 36}L${x + 6} ${y + 46}Z`, darker(fill, 0.15)) +
          oval(x - 12, y - 14, 6, 10, '#fff', `opacity=".7" transform="rotate(24 ${x - 12} ${y - 14})"`)
        );
      },
    ),
  );

/** Little flags on a string, from wall to wall. */
export const garland = (width = 720): Picture => {
  // One flag for about every 60 of width: 12 for 720, and none below 30.
  const flags = Math.round(width / 60);
  // Height of the string at a part from 0 to 1 of the width. It gives 10 at the ends and 56 in the
  // middle, as the drawn curve does, and differs from it by less than 3 between.
  const at = (part: number) => 10 + Math.sin(part * Math.PI) * 46;
  return drawing(
    width,
    110,
    line(`M0 10Q${width / 2} 102 ${width} 10`, '#b8a898', 4) +
      each(flags, (i) => {
        // The middle of the flag's slot, so half a slot stays free at both walls: 30, 90 and so on
        // to 690.
        const x = ((i + 0.5) / flags) * width;
        // The two upper corners each take their own height, so a flag tilts with the string: the
        // first goes from about 12 to 20. The tips stay above 100, inside the picture's 110.
        return shape(
          `M${x - 20} ${at((x - 20) / width)}L${x + 20} ${at((x + 20) / width)}L${x} ${at(x / width) + 44}Z`,
          ['#ff6f7f', '#ffd23e', '#5fb8f0', '#7ed06a', '#c58cf0'][i % 5] as string,
        );
      }),
  );
};

/** Of flowers, to be married under. */
export const weddingArch = (colour = '#ff9fb8'): Picture => {
  const flowers = each(23, (i) => {
    // Divided by 22, not 23, so that the last flower gets exactly 1 and ends level with the first.
    const part = i / 22;
    // Up the left post, over half an ellipse around (210, 190), down the right post. The pieces
    // meet at (34, 190) and (386, 190). Flower 0 is at (34, 440), flower 11 at the top, (210, 34),
    // and flower 22 at (386, 440).
    const [x, y] =
      part < 0.28
        ? [34, 440 - (part / 0.28) * 250]
        : part > 0.72
          ? [386, 190 + ((part - 0.72) / 0.28) * 250]
          : [210 - Math.cos(((part - 0.28) / 0.44) * Math.PI) * 176, 190 - Math.sin(((part - 0.28) / 0.44) * Math.PI) * 156];
    const fill = [colour, '#ffffff', lighter(colour, 0.45)][i % 3];
    // One petal, 12 above the centre, is turned in steps of 72 degrees to make five. The leaf lies
    // under them and the yellow heart covers where they meet.
    return (
      oval(x + 18, y + 8, 16, 8, palette.leaf, `transform="rotate(${i * 40} ${x} ${y})"`) +
      each(
        [0, 72, 144, 216, 288],
        (turn) =>
          `<circle cx="${x.toFixed(1)}" cy="${(y - 12).toFixed(1)}" r="12" fill="${fill}" transform="rotate(${turn} ${x.toFixed(1)} ${y.toFixed(1)})"/>`,
      ) +
      dot(x, y, 8, '#ffd23e')
    );
  });
  return drawing(420, 460, line('M34 450V190Q34 34 210 34Q386 34 386 190V450', '#ffffff', 15) + flowers);
};

/** Red, round, with a golden tassel. */
export const lantern = (size = 110, colour = '#e0302c'): Picture =>
  drawing(
    110,
    170,
    line('M55 0V24', '#c98a2a', 5) +
      oval(55, 70, 52, 44, colour) +
      oval(55, 70, 32, 44, lighter(colour, 0.14)) +
      oval(55, 70, 11, 44, lighter(colour, 0.28)) +
      box(34, 20, 42, 13, 5, '#ffc83d') +
      box(34, 108, 42, 13, 5, '#ffc83d') +
      line('M55 120V140M46 140V164M55 140V168M64 140V164', '#ffc83d', 5),
  ).sized(size);

/** The two strips of red paper at a door; what they say is the level's own label. */
export const couplet = (height = 260): Picture =>
  drawing(60, height, box(0, 0, 60, height, 4, '#d8352c') + box(5, 5, 50, height - 10, 3, 'none', 'stroke="#ffd23e" stroke-width="3"'));

export const weddingCake = (): Picture => {
  // `y` is the top edge and `half` is half the width. The icing's six scallops run back from right
  // to left, each `half / 3` wide: for 84 that is 6 × 28 = 168, the full width, so the edge closes
  // exactly.
  const tier = (y: number, half: number, height: number) =>
    box(100 - half, y, half * 2, height, 10, '#fff8f2') +
    shape(`M${100 - half} ${y + 4}h${half * 2}v12${each(6, (i) => `q${-half / 6} ${i % 2 ? 10 : 18} ${-half / 3} 0`)}Z`, '#ffb3c7') +
    each([0.2, 0.5, 0.8], (part) => dot(100 - half + half * 2 * part, y + height - 12, 6, '#ff8fa8'));
  // From the bottom up: each tier reaches 2 into the one below and is painted over it, as 92 + 60
  // = 152 against 150.
  return drawing(
    200,
    230,
    oval(100, 218, 96, 11, '#c6d3de') +
      tier(150, 84, 66) +
      tier(92, 60, 60) +
      tier(42, 36, 52) +
      shape('M100 38Q82 24 84 14Q88 4 100 14Q112 4 116 14Q118 24 100 38Z', palette.heart),
  );
};

/** A long table with food for many guests. */
export const buffet = (): Picture =>
  drawing(
    420,
    200,
    shape('M20 60H400L412 192H8Z', '#fff8f0') +
      line('M60 76L50 184M130 76L124 184M210 76V184M290 76L296 184M360 76L370 184', '#eadfd0', 6) +
      shape('M14 56H406V74Q380 92 354 74Q328 92 302 74Q276 92 250 74Q224 92 198 74Q172 92 146 74Q120 92 94 74Q68 92 42 74Q28 84 14 74Z', '#ff9f8f') +
      oval(80, 52, 52, 10, '#c6d3de') +
      shape('M38 48Q44 14 80 12Q116 14 122 48Z', '#dfe8ef') +
      dot(80, 10, 7, '#b4bccb') +
      oval(200, 52, 50, 10, '#c6d3de') +
      each([176, 200, 224], (x, i) => dot(x, 38 - (i % 2) * 14, 15, i % 2 ? '#ffd23e' : '#ff9f45')) +
      oval(330, 52, 56, 10, '#c6d3de') +
      shape('M290 46Q296 22 330 20Q364 22 370 46Z', '#c97a3d') +
      line('M308 40L316 28M328 38L334 24M350 40L354 30', shaded('#c97a3d', 0.3), 5),
  );

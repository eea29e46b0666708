/*
 * Draws what hangs on a wall or stands against it, along with the marks left there, such as cracks
 * and stains. Shapes are strings painted in the order they are joined, so backgrounds come first
 * and shines or fittings later. Little is clipped: shapes meant to lie inside a pane, screen or
 * glass stay there only by their coordinates. Switches such as on, broken or upsideDown choose
 * between strings within one drawing. Nothing is remembered between calls.
 */
import type { Picture } from '../../engine';
import { both, box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

/**
 * The keys of skies below; its Record type makes a new name here fail to compile until it has a
 * row there.
 */
export type Sky = 'day' | 'dusk' | 'night' | 'rain' | 'red';

/**
 * Each sign is painted over the pane without clipping, so it must keep within x 22 to 178 and y 18
 * to 186. The night's moon is a crescent because a second dot in the sky's own colour bites into
 * it; change that sky colour and the dot must change too.
 */
const skies: Record<Sky, readonly [sky: string, hill: string, sign: string]> = {
  day: ['#9fdcff', '#8fd46a', dot(150, 56, 20, '#ffdf5c') + oval(74, 66, 30, 12, '#fff') + oval(90, 58, 18, 13, '#fff')],
  dusk: ['#ffb98a', '#b07a8f', dot(146, 108, 26, '#fff0a8')],
  night: [
    '#2c3a78',
    '#1f2a58',
    dot(148, 56, 20, '#fff3b8') +
      dot(156, 50, 17, '#2c3a78') +
      dot(60, 50, 3, '#fff') +
      dot(90, 80, 2.5, '#fff') +
      dot(48, 100, 2.5, '#fff') +
      dot(116, 40, 2.5, '#fff'),
  ],
  rain: ['#8fa3b8', '#6f9a78', line('M50 50L44 66M84 44L78 60M118 52L112 68M152 44L146 60M66 84L60 100M104 86L98 102M142 84L136 100', '#d5e6f2', 4)],
  red: ['#5c1a2e', '#3a1020', dot(140, 66, 30, '#ff4a3c') + dot(130, 58, 6, '#d8352c') + dot(148, 76, 5, '#d8352c')],
};

/** With two wings and a sill; `broken` has a hole and boards across. */
export function window(outside: Sky = 'day', { frame = '#ffffff', broken = false } = {}): Picture {
  // In this function frame is the colour passed in, not the picture frame exported further down.
  const [sky, hill, sign] = skies[outside];
  // The sign goes before the hill, so that land covers whatever hangs low. The hole or the shine
  // lies on the view but under the crossbars, while the boards come after the bars and are seen
  // nailed over them.
  return drawing(
    200,
    220,
    box(10, 6, 180, 194, 14, shaded(frame, 0.1)) +
      box(22, 18, 156, 168, 6, sky) +
      sign +
      shape('M22 150Q66 120 110 146T178 134V186H22Z', hill) +
      (broken
        ? shape('M60 60L92 76L120 50L128 88L160 98L130 116L138 150L104 130L70 152L76 116L44 98L76 90Z', '#3a3348') +
          line('M60 60L36 34M128 50L150 30M160 98L176 104M70 152L50 178', '#eef8ff', 3.5)
        : line('M40 120L72 60M56 132L92 66', '#fff', 8, 'opacity=".45"')) +
      box(94, 18, 12, 168, 2, frame) +
      box(22, 94, 156, 11, 2, frame) +
      (broken
        ? box(2, 66, 196, 24, 4, '#c98a4f', 'transform="rotate(-10 100 78)"') + box(2, 128, 196, 24, 4, '#b0733c', 'transform="rotate(8 100 140)"')
        : '') +
      box(0, 194, 200, 18, 8, frame) +
      box(6, 208, 188, 8, 4, shaded(frame, 0.18)),
  );
}

/** A pair of curtains on a rod; `drawn` is how far they are closed, from 0 to 1. */
export function curtains(drawn = 0, colour = '#ff9f8f', width = 300, height = 300): Picture {
  // Room for one curtain, from its outer edge at 14 to the middle of the window.
  const half = width / 2 - 14;
  // Open cloth is 40 wide. Closed it is half + 4: with a width of 300 that is 140, from 14 to 154,
  // so each side passes the middle at 150 and no slit is left. A width over 100 is needed for the
  // cloth to grow as it closes.
  const cloth = 40 + (half - 36) * drawn;
  // Never fewer than two, so that even narrow cloth shows a light and a dark fold.
  const folds = Math.max(2, Math.round(cloth / 26));
  const step = cloth / folds;
  // Each fold is 1 wider than its step, which hides seams between neighbours. Odd ones are darker
  // and end 5 higher, giving an uneven hem.
  const side = each(folds, (i) => box(14 + i * step, 18, step + 1, height - 26 - (i % 2) * 5, 5, i % 2 ? shaded(colour, 0.1) : colour));
  // The tie goes once the curtains are at least half closed. It belongs to the side, so both gives
  // it to the two curtains alike.
  const tied = drawn < 0.5 ? line(`M12 ${height * 0.62}Q${14 + cloth / 2} ${height * 0.66} ${16 + cloth} ${height * 0.62}`, '#ffd36e', 9) : '';
  return drawing(
    width,
    height,
    both(width, side + tied) + box(4, 6, width - 8, 12, 6, palette.woodDark) + dot(10, 12, 10, palette.wood) + dot(width - 10, 12, 10, palette.wood),
  );
}

/** Shows what is put in, or a landscape. */
export const frame = (inner?: Picture, width = 150, height = 120, colour = '#e0a84f'): Picture =>
  drawing(
    width,
    height,
    box(0, 0, width, height, 10, shaded(colour, 0.1)) +
      box(5, 5, width - 10, height - 12, 8, colour) +
      box(15, 15, width - 30, height - 32, 3, '#eaf6ff') +
      (inner
        ? inset(inner, width / 2 - (height - 42) / 2, 20, height - 42)
        : shape(
            `M15 ${height - 40}Q${width * 0.35} ${height * 0.4} ${width * 0.55} ${height - 44}T${width - 15} ${height - 52}V${height - 17}H15Z`,
            palette.leaf,
          ) + dot(width * 0.7, height * 0.34, 10, '#ffd23e')),
  );

export const clockFace = (hour = 10, minute = 10, colour = '#e8505b', size = 110): Picture => {
  // The turn is a share of a full circle, clockwise from the top; cosine is subtracted because y
  // grows downwards. Minute 10 is a turn of 1/6, which puts a hand of length 30 at 81.0 40.0.
  // Turns above 1 come round again, so hour 22 looks like hour 10.
  const hand = (turn: number, length: number, width: number) =>
    line(
      `M55 55L${(55 + Math.sin(turn * 2 * Math.PI) * length).toFixed(1)} ${(55 - Math.cos(turn * 2 * Math.PI) * length).toFixed(1)}`,
      palette.text,
      width,
    );
  // Twelve short marks, 30 degrees apart, from 35 to 38 off the middle. Each starts with its own
  // M, so they can share a single path; mark 3 is M90.0 55.0L93.0 55.0.
  const strokes = each(12, (i) => {
    const [x, y] = [Math.sin((i * Math.PI) / 6), Math.cos((i * Math.PI) / 6)];
    return `M${(55 + x * 35).toFixed(1)} ${(55 - y * 35).toFixed(1)}L${(55 + x * 38).toFixed(1)} ${(55 - y * 38).toFixed(1)}`;
  });
  // The minutes also move the hour hand: ten past adds 1/72 of a turn, or 5 degrees. The knob is
  // last, to cover where the hands meet.
  return drawing(
    110,
    110,
    dot(55, 55, 53, shaded(colour, 0.12)) +
      dot(55, 53, 51, colour) +
      dot(55, 54, 42, '#fffdf6') +
      line(strokes, '#b9a892', 4) +
      hand((hour + minute / 60) / 12, 21, 8) +
      hand(minute / 60, 30, 6) +
      dot(55, 55, 5, colour),
  ).sized(size);
};

/**
 * The darker oval sits 2 lower than the coloured one and shows beneath it as the thickness of the
 * rim.
 */
export const wallMirror = (colour = '#ffc860'): Picture =>
  drawing(
    130,
    170,
    oval(65, 85, 62, 82, shaded(colour, 0.14)) +
      oval(65, 83, 60, 80, colour) +
      oval(65, 84, 48, 67, '#bfe6fa') +
      line('M42 110L76 50M60 122L94 62', '#eaf8ff', 11),
  );

/** Tall enough to see all of oneself. */
export const standingMirror = (colour: string = palette.wood): Picture =>
  drawing(
    170,
    340,
    line('M40 300L20 332M130 300L150 332', shaded(colour, 0.3), 13) +
      box(18, 4, 134, 314, 60, colour) +
      box(32, 18, 106, 286, 48, '#bfe6fa') +
      line('M58 190L110 90M76 210L118 130', '#eaf8ff', 13),
  );

/**
 * Both states begin with the same screen box. The hill ends exactly at its edges, 16 to 264 across
 * and 150 down, since nothing cuts it off.
 */
export const television = (on = true, colour = '#3a4050'): Picture =>
  drawing(
    280,
    190,
    box(100, 160, 80, 14, 4, shaded(colour, 0.3)) +
      box(70, 172, 140, 12, 6, colour) +
      box(4, 4, 272, 160, 14, colour) +
      (on
        ? box(16, 16, 248, 134, 6, '#6fc6f0') +
          shape('M16 118Q90 84 150 112T264 100V150H16Z', '#7fce5f') +
          dot(216, 50, 18, '#ffdf5c') +
          oval(84, 52, 30, 12, '#fff') +
          oval(100, 44, 18, 12, '#fff')
        : box(16, 16, 248, 134, 6, '#232833') + line('M40 120L96 34M70 128L120 50', '#3c4454', 13)),
  );

/** The heavy kind, from before flat screens. */
export const oldTelevision = (): Picture =>
  drawing(
    220,
    230,
    line('M110 50L66 8M110 50L158 12', '#7a8296', 6) +
      dot(66, 8, 7, '#e8505b') +
      dot(158, 12, 7, '#e8505b') +
      box(30, 202, 20, 24, 5, palette.woodDark) +
      box(170, 202, 20, 24, 5, palette.woodDark) +
      box(6, 46, 208, 164, 20, palette.wood) +
      box(20, 62, 132, 130, 26, '#4a4a52') +
      box(28, 70, 116, 114, 22, '#a9b8b0') +
      line('M34 96H138M34 120H138M34 144H138', '#93a39a', 6) +
      dot(184, 86, 15, '#f0d9a8') +
      line('M184 76V86', palette.woodDark, 4) +
      dot(184, 126, 11, '#f0d9a8') +
      line('M170 156H198M170 168H198M170 180H198', palette.woodDark, 4),
  );

/**
 * The front panel is 18 shorter than the body behind it, which leaves a strip from 64 to 82 for
 * the vent lines.
 */
export const airConditioner = (): Picture =>
  drawing(
    240,
    90,
    box(4, 4, 232, 78, 16, '#dfe8ef') +
      box(4, 4, 232, 60, 16, '#fbfdff') +
      line('M24 66H216', '#b4c3cf', 6) +
      box(180, 24, 36, 14, 5, '#9fe0c0') +
      line('M24 76H216', '#c9d6e0', 4),
  );

/** Hangs from the ceiling by its cord. */
export const ceilingLamp = (on = true, colour = '#ff8a5c'): Picture =>
  drawing(
    160,
    150,
    (on ? shape('M20 92L0 150H160L140 92Z', '#fff3b0', 'opacity=".45"') : '') +
      line('M80 0V40', '#6b5a4a', 5) +
      oval(80, 96, 24, 16, on ? '#fff3b0' : '#d9d3c6') +
      shape('M18 94Q24 38 80 36Q136 38 142 94Z', colour) +
      line('M40 82Q44 56 66 48', lighter(colour, 0.4), 7),
  );

/**
 * Switched off, the shade darkens, its highlight fades and the glow at its lower edge is left out.
 */
export const floorLamp = (on = true, colour = '#ffc860'): Picture =>
  drawing(
    130,
    350,
    box(60, 96, 10, 240, 5, '#8b7a6a') +
      oval(65, 338, 38, 10, '#6b5a4a') +
      shape('M34 8H96L122 104H8Z', on ? colour : shaded(colour, 0.25)) +
      shape('M44 18H62L52 94H24Z', lighter(colour, 0.4), on ? '' : 'opacity=".3"') +
      (on ? oval(65, 106, 50, 8, '#fff3b0') : ''),
  );

/** A year's sheet with its day in red; the figures are the level's own label. */
export const calendar = (): Picture =>
  drawing(
    130,
    150,
    box(4, 14, 122, 132, 10, '#d9c9b0') +
      box(4, 12, 122, 128, 10, '#fffdf6') +
      shape('M4 22Q4 12 14 12H116Q126 12 126 22V48H4Z', '#e8505b') +
      line('M36 4V22M94 4V22', '#6b5a4a', 7) +
      each(4, (row) => each(5, (column) => dot(25 + column * 20, 66 + row * 19, 4.5, row === 2 && column === 3 ? '#e8505b' : '#d5cbbb'))),
  );

/** Cork, with notes on it. */
export const noticeBoard = (width = 240): Picture => {
  // As many notes as fit whole: 240 gives 3, and a width under 96 gives none. Rounding down keeps
  // the last one, before its tilt, at least 8 inside the cork.
  const notes = Math.floor((width - 30) / 66);
  return drawing(
    width,
    150,
    box(0, 0, width, 150, 12, palette.wood) +
      box(12, 12, width - 24, 126, 6, '#e3b57c') +
      each(notes, (i) => {
        const x = 22 + i * 66;
        // The remainder stays within the four colours, which is what makes the cast to string
        // true.
        const fill = ['#fff6c9', '#d5f0ff', '#ffdbe3', '#dff5d0'][i % 4] as string;
        // The drop of 0, 8 or 16 is repeated for paper, writing and pin, and must be the same in
        // all of them. Note 1 has its paper at 42 and its pin at 46. The pin is outside the turned
        // group, so it stays put while the paper tilts.
        return `<g transform="rotate(${i % 2 ? 4 : -4} ${x + 26} 70)">${box(x, 34 + (i % 3) * 8, 54, 62, 4, fill)}${line(`M${x + 10} ${58 + (i % 3) * 8}h34M${x + 10} ${70 + (i % 3) * 8}h34M${x + 10} ${82 + (i % 3) * 8}h20`, shaded(fill, 0.3), 4)}</g>${dot(x + 27, 38 + (i % 3) * 8, 6, '#e8505b')}`;
      }),
  );
};

/** Where plaster came off and bricks show; a hammer makes more of it. */
export const crack = (): Picture =>
  drawing(
    180,
    150,
    shape('M30 60L54 24L90 34L120 14L150 46L168 84L136 108L120 138L78 126L44 134L14 96Z', '#e9dcc8') +
      shape('M42 64L60 36L92 46L118 28L138 54L152 84L126 98L112 124L80 114L52 120L28 94Z', '#b5664a') +
      line('M40 66H146M32 88H148M48 110H120M70 40V66M108 38V66M56 66V88M92 66V88M128 66V88M74 88V110M112 88V110', '#e0a58c', 4),
  );

/**
 * All threads are one path, so the half-clear white does not grow denser where they cross.
 */
export const cobweb = (size = 120): Picture =>
  drawing(
    120,
    120,
    line(
      'M4 4L112 20M4 4L92 66M4 4L66 92M4 4L20 112M40 8Q40 30 30 36Q30 42 8 40M74 14Q66 44 54 54Q44 66 14 74M108 20Q92 60 78 78Q60 92 20 108',
      '#ffffff',
      3,
      'opacity=".85"',
    ),
  ).sized(size);

/** Of mud, oil or soup. */
export function stain(colour = '#8a6a4a', size = 120, seed = 3): Picture {
  const ways = scattered(9, seed);
  // Nine blobs at steps of 0.7 radians reach 5.6, nearly a full circle, around the middle. The
  // scattered values change only their radius: 0.5 gives 12 + 7 = 19.
  const blobs = each(ways, (way, i) => dot(60 + Math.cos(i * 0.7) * 26, 60 + Math.sin(i * 0.7) * 24, 12 + way * 14, colour));
  // Opacity is set on the group, not on the dots, because overlapping dots would otherwise show as
  // darker patches.
  return drawing(
    120,
    120,
    `<g opacity=".8">${dot(60, 60, 28, colour)}${blobs}${dot(102, 28, 7, colour)}${dot(18, 92, 6, colour)}${dot(98, 98, 5, colour)}</g>`,
  ).sized(size);
}

/** 囍, for weddings, cut from red paper. */
export const doubleHappiness = (size = 130, colour = '#e0302c'): Picture => {
  const half = 'M16 30H62M39 14V46M20 46H58M22 60H56V76H22ZM28 88L33 96M50 88L45 96M12 100H66M20 112H58V132H20Z';
  // The same half is drawn again 62 to the right. The long bars then run from 12 to 66 and from 74
  // to 128, coming together around 70, the middle of the canvas.
  return drawing(140, 150, line(half, colour, 8) + moved(62, 0, line(half, colour, 8))).sized(size);
};

/** 福 on its red paper, upside down as it should be, or not yet. */
export const fortune = (size = 120, upsideDown = false): Picture =>
  drawing(
    120,
    120,
    `<g${upsideDown ? ' transform="rotate(180 60 60)"' : ''}>${shape('M60 2L118 60L60 118L2 60Z', '#d8352c') + shape('M60 12L108 60L60 108L12 60Z', 'none', 'stroke="#ffd23e" stroke-width="3"') + line('M41 34L45 40M32 47H52L34 64M43 56V84M48 60L54 66M60 38H86M63 47H83V57H63ZM60 65H86V85H60ZM73 65V85M60 75H86', '#ffd23e', 5)}</g>`,
  ).sized(size);

/*
 * Draws a garden party at night, its gate, the counter in front and the things used there. Every
 * function joins SVG fragments from back to front, so the order of the terms decides what covers
 * what. Whole backdrops go through scenery and share the garden and the pergola; single things get
 * a drawing of their own size. The counter's edge and tray are exported as heights from the middle
 * of the screen, while the drawings count downwards from the top, and edge converts between the
 * two.
 */
import { woman } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { lighter, mixed, shaded } from '../../art/palette';
import { PLACE, scenery, stood } from '../../art/places';
import { bush, house, tree } from '../../art/things/city';
import { balloons, buffet, weddingCake } from '../../art/things/party';
import { tinted } from '../../art/treatments';
import type { Picture } from '../../engine';
import { evilEye, maw } from '../toolkit/families/plants/art';

/**
 * Many coordinates below are plain numbers that suit a width of 720, with 360 as the middle, so
 * they do not follow if PLACE changes.
 */
const { width, height } = PLACE;
const PLUM = '#5a1f5f';
const MAGENTA = '#d83f8f';
const GOLD = '#ffcf5a';
const BEAM = '#8a3f6a';

/** The upper edge of the counter. */
export const COUNTER = -52;
/**
 * The counter's edge measured from the top of the picture: with COUNTER at -52 it lies 52 below
 * the middle.
 */
const edge = height / 2 - COUNTER;

/**
 * Colours the house and the trees towards purple, so that pictures made for daylight fit the night
 * sky.
 */
const dusky = (picture: Picture): Picture => tinted(picture, '#8a3a8f', 0.42);

/**
 * The given point is near the socket, and the bulb hangs below it. The halo comes first, so it
 * glows behind both.
 */
const lamp = (x: number, y: number): string =>
  dot(x, y + 14, 34, GOLD, 'opacity=".22"') +
  box(x - 5, y - 8, 10, 10, 2, '#4a2038') +
  oval(x, y + 13, 13, 16, '#fff0b0') +
  oval(x, y + 15, 8, 10, '#ffffff');

/** Lamps on a rope that hangs from one beam to the next. */
const lamps = (from: number, to: number, y: number, sag: number, count: number): string =>
  line(`M${from} ${y}Q${(from + to) / 2} ${y + 2 * sag} ${to} ${y}`, '#4a2038', 4) +
  each(count, (i) => {
    // Half a step in from each end: five lamps hang at 0.1, 0.3, 0.5, 0.7 and 0.9 of the rope,
    // none of them on a beam.
    const t = (i + 0.5) / count;
    // Follows the rope's own curve. Its control point lies midway and 2 * sag down, which makes x
    // even and the drop 4 * sag * t * (1 - t). With a sag of 34 the middle lamp drops 34 and the
    // first about 12; the further 10 hangs the socket just under the rope.
    return lamp(from + (to - from) * t, y + 4 * sag * t * (1 - t) + 10);
  });

const rose = (x: number, y: number, size: number): string =>
  dot(x, y, size, '#ff6fae') + dot(x - size * 0.15, y - size * 0.1, size * 0.6, '#ffa8cf') + dot(x, y, size * 0.25, '#e8408f');
const roses = (seed: number, x: number, y: number, w: number, h: number, count: number): string => {
  // Two numbers for each rose: the first half of the list serves for x, the second for y. Of 13
  // roses, the first takes entries 0 and 13.
  const chances = scattered(count * 2, seed);
  return each(count, (i) => {
    const [rx, ry] = [x + (chances[i] as number) * w, y + (chances[i + count] as number) * h];
    // The leaf turns around the centre of its rose, 50 degrees further each time, and is drawn
    // first so that the flower covers its inner end. The sizes go round through 12, 16 and 20.
    return oval(rx + 13, ry + 8, 14, 8, '#3f8a5a', `transform="rotate(${i * 50} ${rx} ${ry})"`) + rose(rx, ry, 12 + (i % 3) * 4);
  });
};

/** The garden at night, with all that a party needs but the guests. */
const garden = (): string => {
  // Two for each of the 28 stars, split like those of the roses.
  const chances = scattered(56, 7);
  // The sky must come first, as it is opaque. It ends 60 below the counter's edge, where the hill,
  // which begins above that edge and runs to the bottom, already hides its end.
  return (
    `<defs><linearGradient id="night" x2="0" y2="1"><stop stop-color="#32104a"/><stop offset=".55" stop-color="#8f2a78"/><stop offset="1" stop-color="#ff7fa0"/></linearGradient></defs><rect width="${width}" height="${edge + 60}" fill="url(#night)"/>` +
    each(28, (i) => dot((chances[i] as number) * width, 150 + (chances[i + 28] as number) * 420, 2 + (i % 3), '#ffe9c0', 'opacity=".8"')) +
    stood(dusky(house('#ffd9b0', '#6a3a9f')), 20, 1.5, 30) +
    stood(dusky(tree('#c86fc0')), -262, 1.1, 0) +
    stood(dusky(tree('#b86fd0')), 276, 1.2, 0) +
    shape(`M0 ${edge - 110}Q180 ${edge - 150} 360 ${edge - 116}T${width} ${edge - 120}V${height}H0Z`, '#6a3a6f')
  );
};

/**
 * The long beam is drawn after the posts and the short rafters, since it covers their ends at y =
 * 380. Roses and lamps hang in front of it. The two ropes meet at 360 and end at 44 and 676, the
 * inner sides of the posts. Each cluster of roses has a seed of its own, so they do not repeat one
 * another.
 */
const pergola = (): string =>
  each([24, width - 24], (x) => box(x - 20, 380, 40, edge - 380, 4, BEAM) + box(x + 6, 380, 14, edge - 380, 0, shaded(BEAM, 0.25))) +
  each([80, 220, 360, 500, 640], (x) => box(x - 12, 322, 24, 58, 4, shaded(BEAM, 0.2))) +
  box(-10, 362, width + 20, 34, 6, lighter(BEAM, 0.1)) +
  box(-10, 388, width + 20, 8, 0, shaded(BEAM, 0.3)) +
  roses(3, 0, 330, 250, 60, 13) +
  roses(5, 470, 330, 250, 60, 13) +
  roses(8, 0, 400, 40, 200, 7) +
  roses(9, 680, 400, 40, 200, 7) +
  lamps(44, 360, 398, 34, 5) +
  lamps(360, 676, 398, 34, 5);

/**
 * The pergola comes last and frames the buffet and the balloons.
 */
export const gate = (): Picture =>
  scenery(
    garden() +
      stood(buffet(), 0, 0.9, COUNTER + 10) +
      stood(balloons(['#ffd23e', '#ff6fae', '#c58cf0']), -130, 0.8, 40) +
      stood(balloons(['#ff6fae', '#ffd23e', '#8fe0d0']), 150, 0.8, 50) +
      pergola(),
  );

/** The same party from within. */
export const inside = (): Picture =>
  scenery(
    garden() +
      stood(weddingCake(), 0, 1.3, 20) +
      // From within, the cake has a face.
      evilEye(326, 716, 22, -1) +
      evilEye(394, 716, 22, 1) +
      maw(360, 762, 130, 54) +
      shape(`M0 ${edge + 20}Q360 ${edge - 30} ${width} ${edge + 20}V${height}H0Z`, '#4a2458') +
      pergola() +
      stood(bush('#3f6a5a', 300), -250, 1, -560) +
      stood(bush('#3f6a5a', 300), 250, 1, -560),
  );

/** Between the party and the player, with a tray for what the guests are given. */
export const counter = (): Picture => {
  // From the counter's edge to the bottom of the picture, so y = 0 in this drawing is that edge.
  const down = height - edge;
  // The cloth's fringe is one path of nine scallops, each 80 wide, drawn from right to left; the
  // gold dots sit where they meet. The tray's inner field ends at 262 + 164 = 426, the number used
  // by TRAY and counterFront, so the three must change together.
  return drawing(
    width,
    down,
    box(0, 0, width, down, 0, PLUM) +
      line(
        each([130, 290, 450, 610], (x) => `M${x} 40V${down}`),
        shaded(PLUM, 0.25),
        5,
      ) +
      box(14, 256, width - 28, 190, 30, shaded(GOLD, 0.3)) +
      box(14, 250, width - 28, 188, 30, GOLD) +
      box(26, 262, width - 52, 164, 20, '#8f3a7f') +
      each([144, 360, 576], (x) => oval(x, 358, 84, 54, '#a8509a') + oval(x, 358, 60, 36, '#9a458c')) +
      shape(`M0 20H${width}V32${each(9, (i) => `Q${width - 40 - i * 80} 66 ${width - 80 - i * 80} 32`)}Z`, MAGENTA) +
      each(10, (i) => dot(i * 80, 36, 8, GOLD)) +
      box(0, 0, width, 26, 0, GOLD) +
      box(0, 20, width, 8, 0, shaded(GOLD, 0.25)) +
      box(0, 6, width, 5, 0, '#fff0c0'),
  );
};

/** The lower edge of the tray: below it, things come up and sink behind the counter. */
export const TRAY = COUNTER - 426;
/**
 * The same counter moved up by 426 and cut there, which leaves only the part below the tray.
 * Placed with its top at TRAY it matches the full counter without a seam and hides whatever sinks
 * behind it.
 */
export const counterFront = (): Picture => drawing(width, height - edge - 426, inset(counter(), 0, -426));

/** In front of the counter, on long phones. */
export const hedge = (): Picture =>
  drawing(width, 160, box(0, 40, width, 120, 0, '#3a6f5a') + each(10, (i) => dot(i * 80, 48, 46, i % 2 ? '#4a8a6a' : '#3a6f5a')));

// --- what stands at the gate --------------------------------------------------------------------------------------------

const WOOD = '#b9743f';

/** With an opening for something at the top. */
export const cabinet = (): Picture =>
  drawing(
    170,
    270,
    box(8, 14, 154, 256, 8, WOOD) +
      box(0, 0, 170, 22, 8, lighter(WOOD, 0.2)) +
      box(24, 36, 122, 120, 6, '#3a1f20') +
      box(24, 148, 122, 8, 0, shaded(WOOD, 0.3)) +
      box(24, 172, 122, 84, 6, lighter(WOOD, 0.14)) +
      box(36, 184, 98, 60, 4, WOOD) +
      dot(85, 214, 7, GOLD),
  );
/**
 * Larger than the cabinet's opening of 122 by 120 by 4 on every side, so no dark edge shows while
 * it is closed.
 */
export const lid = (): Picture =>
  drawing(
    130,
    128,
    box(0, 0, 130, 128, 8, lighter(WOOD, 0.28)) +
      line('M34 4V124M66 4V124M98 4V124', shaded(WOOD, 0.05), 4) +
      box(8, 16, 114, 14, 4, WOOD) +
      box(8, 98, 114, 14, 4, WOOD) +
      each([20, 110], (x) => dot(x, 23, 4, '#5a3424') + dot(x, 105, 4, '#5a3424')) +
      dot(65, 64, 12, GOLD),
  );
/**
 * The glow has a radius of 33 and just fills the width of 66. The water is drawn inside the glass
 * with a rim left free, and the label over both.
 */
export const holyWater = (): Picture =>
  drawing(
    66,
    100,
    dot(33, 58, 33, '#fff3a0', 'opacity=".45"') +
      box(25, 4, 16, 16, 4, '#c98a4f') +
      shape('M26 18H40V34Q60 42 60 66V86Q60 98 48 98H18Q6 98 6 86V66Q6 42 26 34Z', '#dff6ff') +
      shape('M10 62H56V86Q56 94 48 94H18Q10 94 10 86Z', '#5fc8f5') +
      box(12, 60, 42, 26, 4, '#fffdf2'),
  );

/**
 * The stand comes first, so the frame covers its top. The ovals shrink from the frame to the glass
 * around one centre, at 75, 118.
 */
export const mirror = (): Picture =>
  drawing(
    150,
    270,
    shape('M40 262L58 210H92L110 262H92L80 232H70L58 262Z', shaded(GOLD, 0.3)) +
      oval(75, 118, 72, 112, GOLD) +
      oval(75, 118, 60, 100, shaded(GOLD, 0.25)) +
      oval(75, 118, 56, 96, '#d8c8f0') +
      shape('M36 150L92 34Q112 50 120 76L60 204Q44 186 36 150Z', '#ffffff', 'opacity=".45"') +
      dot(75, 8, 12, '#ff6fae'),
  );
/**
 * Has no background, so the mirror shows through between the cracks. It is as wide as the mirror,
 * and its cracks burst from 75, 110, close to the middle of the glass.
 */
export const cracked = (): Picture =>
  drawing(
    150,
    230,
    line(
      'M75 110L40 40M75 110L104 30M75 110L130 96M75 110L118 176M75 110L70 212M75 110L24 170M75 110L20 96M54 68L90 66L104 100L96 142L72 150L46 136L42 100Z',
      '#4a3060',
      5,
    ) + shape('M75 110L54 68L90 66Z', '#2b1030'),
  );

// --- what the guests are offered ----------------------------------------------------------------------------------------

export const wig = (): Picture => {
  const hair = woman.with({ hair: 'fringe', rearHair: 'pigtails', hairColour: '#ffb938' });
  // The rear hair goes first, so that the fringe lies over it. A layer that does not exist adds an
  // empty string instead of breaking the drawing.
  const layers = each([hair.behind('hair'), hair.piece('hair')], (layer) => (layer ? inset(layer, 0, 0) : ''));
  // Shifts the hair up and to the left, because it keeps the place it has on a whole figure, and
  // the frame here is only as large as the wig.
  return drawing(220, 190, moved(-20, -30, layers));
};
export const waterBottle = (): Picture =>
  drawing(
    60,
    100,
    box(20, 2, 20, 14, 4, '#3f7fd0') +
      shape('M22 14H38V26Q52 34 52 48V90Q52 98 44 98H16Q8 98 8 90V48Q8 34 22 26Z', '#bfe8fb') +
      box(8, 50, 44, 26, 0, '#3f9ae8') +
      line('M16 64q7 -8 14 0t14 0', '#ffffff', 4),
  );
export const cigaretteLighter = (): Picture =>
  drawing(
    70,
    110,
    shape('M36 2Q56 24 48 38Q44 48 34 48Q22 48 20 36Q20 22 36 2Z', '#ff8a2c') +
      shape('M35 20Q44 32 41 40Q38 46 33 45Q26 42 28 34Z', '#ffe27a') +
      box(18, 46, 34, 18, 3, '#c6ced8') +
      dot(54, 52, 8, '#8b93a7') +
      box(12, 62, 46, 46, 7, '#e8408f') +
      box(19, 68, 8, 32, 4, '#ffa8cf'),
  );
/** Open, with its puff. */
export const compact = (): Picture =>
  drawing(
    104,
    110,
    dot(52, 32, 32, '#d9305f') +
      dot(52, 32, 25, '#d8ecfa') +
      shape('M36 44L58 12Q68 16 71 24L48 54Q40 51 36 44Z', '#ffffff', 'opacity=".7"') +
      box(38, 60, 28, 10, 3, GOLD) +
      oval(52, 86, 46, 22, '#a81f4a') +
      oval(52, 81, 46, 22, '#d9305f') +
      oval(52, 79, 36, 15, '#f5cfa0') +
      oval(74, 72, 24, 15, '#f59ac0') +
      oval(74, 68, 24, 14, '#ffd9ec') +
      line('M62 66Q74 58 86 66', '#f26a9f', 5) +
      each([14, 24, 96], (x, i) => dot(x, 56 - i * 8, 4, '#f5cfa0')),
  );
export const crisps = (): Picture =>
  drawing(
    80,
    100,
    shape('M8 8L16 2L24 8L32 2L40 8L48 2L56 8L64 2L72 8L76 92L68 98L60 92L50 98L40 92L30 98L20 92L12 98L4 92Z', '#e8402f') +
      oval(40, 46, 28, 22, '#ffd23e') +
      oval(34, 50, 15, 9, '#f0a83c', 'transform="rotate(-20 34 50)"') +
      oval(50, 44, 13, 8, '#ffe9a0', 'transform="rotate(20 50 44)"') +
      line('M16 80H64', '#ffd23e', 5),
  );

// --- what the keeper has at hand ----------------------------------------------------------------------------------------

/** A button as large as a plate, on its socket. */
export const knob = (colour: string): Picture =>
  drawing(
    150,
    150,
    oval(75, 92, 74, 54, '#2b1030') +
      oval(75, 84, 70, 50, '#e8dcc8') +
      oval(75, 82, 54, 38, shaded(colour, 0.35)) +
      box(21, 62, 108, 20, 0, shaded(colour, 0.35)) +
      oval(75, 62, 54, 38, colour) +
      oval(60, 46, 22, 9, '#ffffff', 'opacity=".5" transform="rotate(-12 60 46)"'),
  );
/**
 * Solid up to 0.4 of the radius, then fading to nothing at the rim, so no edge shows. The
 * gradient's id is fixed: glows of two colours must stay in separate drawings, or they would share
 * one gradient.
 */
export const glow = (colour: string): Picture =>
  drawing(
    240,
    240,
    `<defs><radialGradient id="glow"><stop offset=".4" stop-color="${colour}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs>${dot(120, 120, 120, 'url(#glow)')}`,
  );

/** An open page, and the closed booklet. */
export const page = (): Picture =>
  drawing(
    170,
    118,
    box(0, 3, 170, 115, 10, '#8f2a5f') +
      box(4, 0, 162, 111, 7, '#fff6e0') +
      shape('M4 23V7Q4 0 11 0H159Q166 0 166 7V23Z', '#ffd98a') +
      line('M62 32V102', '#e8cfa0', 2, 'stroke-dasharray="4 5"'),
  );
/** Of those who are expected tonight. */
export const guestList = (): Picture =>
  drawing(
    320,
    196,
    `<g transform="rotate(-2 160 98)">${box(10, 14, 300, 176, 6, '#3a1040', 'opacity=".5"')}${box(6, 6, 300, 176, 6, '#fff6e0')}${line('M22 52H290', '#e8b0c8', 4)}</g>`,
  );

/**
 * The cover is shifted against the pages, which therefore show at the right and at the bottom.
 */
export const booklet = (): Picture =>
  drawing(
    120,
    150,
    box(8, 8, 112, 142, 10, '#fff6e0') +
      box(0, 0, 112, 144, 10, '#b8307a') +
      box(0, 0, 18, 144, 8, '#8f2060') +
      box(28, 16, 74, 112, 6, 'none', `stroke="${GOLD}" stroke-width="4"`),
  );

/**
 * The post starts at 100, behind the board that reaches down to 136, so no gap shows between them.
 */
export const sign = (): Picture =>
  drawing(
    200,
    300,
    box(88, 100, 24, 200, 4, WOOD) +
      box(0, 10, 200, 126, 10, lighter(WOOD, 0.3)) +
      line('M12 73H188', WOOD, 3) +
      each([18, 182], (x) => dot(x, 28, 5, '#5a3424')),
  );

export const weedkiller = (): Picture =>
  drawing(
    130,
    200,
    box(20, 70, 84, 130, 14, '#4fb06a') +
      box(42, 44, 40, 30, 4, '#2f7a4a') +
      shape('M30 18H92L128 26V40L92 42V48H30Q20 34 30 18Z', '#ffcf5a') +
      line('M84 50Q92 62 88 72', '#e8503f', 9) +
      box(28, 100, 68, 56, 6, '#fffdf2'),
  );
export const mist = (): Picture => {
  // Two for each of the 30 drops: the first half says how far a drop has flown, the second how far
  // it strays up or down.
  const chances = scattered(60, 21);
  return drawing(
    300,
    260,
    each(30, (i) => {
      const far = chances[i] as number;
      // Multiplying the stray by the distance makes a cone that opens to the right. Near 0 all
      // drops lie at y = 130 with radius 8; at 0.5 they reach x = 140, up to 57.5 above or below,
      // with radius 18. Every third drop is white.
      return dot(10 + far * 260, 130 + ((chances[i + 30] as number) - 0.5) * 230 * far, 8 + far * 20, i % 3 ? '#d8ffb8' : '#ffffff', 'opacity=".65"');
    }),
  );
};

/** A cloud in which somebody drops his mask. */
export const puff = (): Picture =>
  drawing(
    320,
    320,
    each(11, (i) => {
      // Spreads eleven balls evenly around a circle. Neighbours are about 54 apart and at least 54
      // in radius, so they merge into one cloud, and the disc added at the end fills the middle.
      const turn = (i / 11) * 2 * Math.PI;
      return dot(160 + 96 * Math.cos(turn), 160 + 96 * Math.sin(turn), 54 + (i % 3) * 8, i % 2 ? '#f0d0ff' : '#ffffff');
    }) + dot(160, 160, 104, '#f8e6ff'),
  );

/** Cracks over everything. */
export const broken = (): Picture =>
  scenery(
    box(0, 0, width, height, 0, '#1d0828') +
      each(14, (i) => {
        // Fourteen cracks at even angles. Each bends at a distance of 240, where 0.1 of a radian
        // puts it about 24 to one side, and so looks broken rather than ruled. The length of 1100
        // carries it past the upper corners, about 923 from the centre.
        const turn = (i / 14) * 2 * Math.PI;
        return line(
          `M360 850L${360 + 240 * Math.cos(turn + 0.1)} ${850 + 240 * Math.sin(turn + 0.1)}L${360 + 1100 * Math.cos(turn)} ${850 + 1100 * Math.sin(turn)}`,
          mixed(MAGENTA, '#ffffff', 0.5),
          5,
        );
      }),
  );

/*
 * Draws the pictures of the level as SVG: two visitors, each as the real person and as an
 * impostor, the badge, the hut with its window and desk, and the guard. An impostor is derived
 * from the real person by changing a few features, so clothes and build stay alike and the
 * differences are drawn on top. Fragments are joined as strings, and what comes later is painted
 * over what came before. Figures are measured on a width of 260, with the middle at 130; what goes
 * through `onHead` is measured on a head 768 wide, with the middle at 384.
 */
import { both, box, dot, drawing, each, inset, line, mirrored, moved, oval, scattered, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter, palette, shaded } from '../../art/palette';
import { type Mood, type PoseName, person } from '../../art/people';
import { rearHairOf } from '../../art/people/hair';
import { PLACE, scenery } from '../../art/places';
import { clockFace } from '../../art/things/wall';
import type { Picture } from '../../engine';

// --- Cuihua ----------------------------------------------------------------------------------------------------------

const RED = '#d8353a';

/**
 * Five petals, one each 72 degrees, turned about the origin; the heart comes after them to hide
 * where they meet. The whole is scaled and then moved to its place, so `size` leaves the position
 * alone: a petal reaches 13.5 from the middle, or about 9.5 at size 0.7.
 */
const peony = (x: number, y: number, size: number) =>
  moved(
    x,
    y,
    each([0, 72, 144, 216, 288], (turn) => `<circle cx="0" cy="-7" r="6.5" fill="#ff9fb8" transform="rotate(${turn})"/>`) +
      dot(0, 0, 4.5, '#ffd23e') +
      shape('M9 8Q20 6 22 14Q14 18 9 8Z', '#4f9a4a'),
    `scale(${size})`,
  );

/** Padded, as every grandmother in the north sews it. */
const jacket =
  shape('M104 208Q130 216 156 208Q178 212 180 242Q182 282 178 308Q130 318 82 308Q78 282 80 242Q82 212 104 208Z', RED) +
  line('M130 222V311', darker(RED, 0.25), 3) +
  peony(160, 236, 0.7) +
  peony(156, 284, 1) +
  peony(100, 296, 0.85) +
  line('M121 250H139M121 272H139M121 294H139', '#ffd23e', 5);

/**
 * The base of both the real one and the impostor: a change here shows in both.
 */
const cuihua = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'plaits',
  clothes: 'jacket',
  colour: RED,
  second: '#3f6f8a',
  extras: ['redCheeks'],
});

const PINK = '#ff9fc4';
/**
 * Lies over the collar and the throat. The real one wears it as part of the figure, while for the
 * impostor it is a picture of its own, as her neck is something to find.
 */
const scarf =
  shape('M92 190Q130 212 168 190Q178 204 170 220Q130 240 90 220Q82 204 92 190Z', PINK) +
  shape('M146 218L180 266L158 274L132 226Z', PINK) +
  line('M98 204Q130 224 162 204M150 230L166 264', lighter(PINK, 0.45), 3);

/**
 * The scarf comes before the head, so that the chin lies over it, and the arms come last.
 */
export const realCuihua = (): Picture => layered(cuihua.body(), jacket, scarf, cuihua.head('happy'), cuihua.arms());

/**
 * The points are the middles of the dumplings; half of 36 is taken off to get the corner, so 110,
 * 218 is drawn from 92, 200. The back row is listed first, and the front row overlaps it.
 */
const dumplings = each(
  [
    [110, 218],
    [150, 218],
    [84, 231],
    [130, 232],
    [176, 231],
  ],
  ([x, y]) => inset(icon('dumpling'), x - 18, y - 18, 36),
);
/** Straight from the kitchen. */
export const waitress = (): Picture =>
  layered(
    cuihua.body(),
    jacket,
    scarf,
    cuihua.head('happy'),
    cuihua.arms('carrying'),
    oval(130, 247, 80, 13, '#2f6fb0') + oval(130, 243, 80, 13, '#ffffff') + oval(130, 243, 64, 8, '#8fc4ea'),
    dumplings,
  );

/**
 * Keeps the hair, the clothes and the red cheeks and changes just the skin and the eyes.
 */
const impostor = cuihua.with({ skin: '#f3dccf', eyeColour: '#c4101f' });
/** Her head sits higher than it should, on what holds it. */
const LIFT = -15;
/**
 * Fills the gap that the lifted head leaves: the box runs from 178 down to 216, below the collar
 * at 208. Each x is the middle of one crossed stitch: 113 gives a stroke from 110 to 116 and one
 * from 116 back to 110, both 15 high, across the dark seam.
 */
const neck =
  box(113, 178, 34, 38, 6, '#c3d2ae') +
  line('M110 203Q130 211 150 203', '#5a1f2a', 4) +
  line(
    each([113, 121, 129, 137, 145], (x) => `M${x - 3} 197l6 15M${x + 3} 197l-6 15`),
    '#3a1c28',
    2.8,
  );
/**
 * The strap comes first, so that the card covers its lower end.
 */
const badge =
  line('M108 214L112 244L124 216', '#3a3f5c', 3.5) +
  box(94, 240, 36, 46, 5, '#1f2438') +
  box(97, 243, 30, 40, 3, '#f2f4ea') +
  inset(icon('skull'), 103, 245, 18) +
  line('M102 269H122M102 276H116', RED, 3);

/**
 * Drawn upright with its root at the origin and its tip 32 above, so that the turn swings it about
 * the root and the finger stays where it is.
 */
const nail = (x: number, y: number, turn: number) =>
  moved(x, y, shape('M-5 2Q-7 -18 5 -32Q7 -10 5 2Z', '#c4101f') + line('M-1 -2Q-1 -13 3 -22', '#ff8a8f', 2), `rotate(${turn})`);
/**
 * Four nails fanned out from -14 to 54 degrees, placed for the hand of a waving arm; another pose
 * of the arms would leave them in the air. The other hand gets them mirrored across the width of
 * 260, so that 222 becomes 38.
 */
const nails = nail(222, 158, -14) + nail(233, 163, 8) + nail(240, 173, 30) + nail(240, 185, 54);
/**
 * Symmetrical about 384, the middle of the head: 334 and 434 add up to 768. A fang moved on one
 * side needs its partner moved the other way.
 */
const fangs = shape('M334 500Q346 508 362 506L346 566ZM434 500Q422 508 406 506L422 566Z', '#ffffff', 'stroke="#b9a8a0" stroke-width="4"');

/** With the whites of the eyes as red as the rest. */
const face = (mood: Mood): string => inset(impostor.head(mood), 0, 0).replaceAll('#fffaf2', '#ff9a8c') + onHead(fangs);

/**
 * The neck goes over the jacket, or the collar would hide the seam. The scarf is left out and
 * drawn by `gauze`.
 */
export const cuihuasBody = (): Picture => layered(impostor.body(), jacket, neck, badge);
/**
 * Both faces are lifted by the same amount, so the head stays on its neck when one replaces the
 * other.
 */
export const cuihuasFaces = (): readonly [Picture, Picture] => [layered(moved(0, LIFT, face('delighted'))), layered(moved(0, LIFT, face('scared')))];
export const cuihuasArms = (): Picture => layered(impostor.arms({ left: 'wave', right: 'wave' }), nails, mirrored(260, nails));
/**
 * Cut out of the figure's measures: shifted by -78 and -186, its top at 190 comes to 4 and its
 * lowest point at 274 to 88, which just fits the height of 90. A change to the shape of the scarf
 * may need a new shift.
 */
export const gauze = (): Picture => drawing(104, 90, moved(-78, -186, scarf));

/** Let in, she makes herself comfortable. */
export const headless = (): Picture =>
  layered(
    impostor.with({ rearHair: null }).body(),
    jacket,
    neck,
    moved(63, 186, onHead(rearHairOf('plaits', '#35231d')) + face('happy'), 'scale(.52)'),
    impostor.arms('carrying'),
  );

/** For the badge. */
const passport = drawing(180, 180, moved(-40, -22, onHead(rearHairOf('plaits', '#35231d')) + face('angry')));
/** So long that no screen shows its lower end. */
export const cuihuasFright = (): Picture =>
  drawing(180, 440, moved(-40, 90, inset(cuihuasBody(), 0, 0) + moved(0, LIFT, face('angry')) + inset(impostor.arms(), 0, 0)));

// --- Tiezhu ----------------------------------------------------------------------------------------------------------

const GREEN = '#86b85f';
const tiezhu = person({ hair: 'crop', belly: true, clothes: 'vest', colour: '#ffffff', second: '#3a4a6b', skin: '#e2a97c' });
/**
 * Differs in the skin alone. Ears, missing eyes and the rest are laid over it below, in the same
 * green, so that no edge shows.
 */
const monster = tiezhu.with({ skin: GREEN });

const towel = shape('M150 206Q170 204 176 214L184 262L160 264L152 226Z', '#8ac6ff') + line('M161 250L182 248M160 256L183 254', '#ffffff', 3);
export const realTiezhu = (): Picture => layered(tiezhu.body(), towel, tiezhu.head('happy'), tiezhu.arms());

/**
 * The left ear, with a darker hollow inside it. Its mirror image across 768 makes the right one,
 * so the tip at 74 is matched by one at 694.
 */
const ear =
  shape('M226 390Q150 330 74 240Q96 400 150 470Q190 510 232 490Z', GREEN) +
  shape('M212 410Q160 370 112 298Q130 400 168 450Q190 472 216 466Z', shaded(GREEN, 0.3));
const ears = onHead(both(768, ear));
/** Nothing where two eyes should be. */
const eyeless = onHead(box(232, 326, 304, 134, 60, GREEN));
/**
 * A bead of sweat beside the brow, for the shocked face.
 */
const drop = onHead(shape('M530 230Q560 276 552 296Q540 314 522 306Q506 296 514 272Z', '#8fdcff'));

/**
 * The ears belong to the body and not to the faces, so they stay put when the expression changes.
 */
export const tiezhusBody = (): Picture => layered(monster.body(), towel, ears);
/**
 * The patch in the colour of the skin has to come after the head, since it hides the eyes that the
 * head is drawn with. The drop follows it, as the two overlap.
 */
export const tiezhusFaces = (): readonly [Picture, Picture] => [
  layered(monster.head('happy'), eyeless),
  layered(monster.head('shocked'), eyeless, drop),
];
export const tiezhusArms = (): Picture => layered(monster.arms({ right: 'wave' }));

/**
 * The slit goes over the iris and the gleam over both. At 54 wide it is set in the middle of the
 * face by starting at 103, as 103 and half of 54 make 130; another size needs another start.
 */
export const singleEye = (): Picture =>
  drawing(
    120,
    100,
    oval(60, 52, 52, 42, '#fff3c4', 'stroke="#3f5f2a" stroke-width="6"') +
      dot(60, 54, 26, RED) +
      oval(60, 54, 8, 22, '#1c0d0b') +
      dot(50, 42, 8, '#fff'),
  ).sized(54);
/**
 * One outline for both the lenses and the frame. Since these two have the same canvas of 216 by
 * 100 and are sized alike, they fit exactly when laid on the same point.
 */
const rim = 'M16 15Q108 3 200 15Q208 89 138 89Q116 89 108 79Q100 89 78 89Q8 89 16 15Z';
export const lens = (): Picture => drawing(216, 100, shape(rim, '#241f2b') + line('M42 28L62 60M136 26L156 58', '#6d6580', 9)).sized(112);
export const glassesFrame = (): Picture =>
  drawing(216, 100, line(rim, palette.gold, 10) + line('M14 22L2 30M202 22L214 30', darker(palette.gold, 0.2), 9)).sized(112);

/**
 * The bristles follow the bend of the line, and the tuft comes last to cover its blunt end.
 */
export const tail = (): Picture =>
  drawing(
    100,
    130,
    line('M94 116Q40 128 34 84Q30 60 44 44', darker(GREEN, 0.25), 15) +
      line('M72 112l4 10M50 106l-8 8M36 86l-12 2M36 64l-10-4', shaded(GREEN, 0.5), 5) +
      shape('M44 58Q38 46 16 52Q34 36 36 22Q42 8 56 2Q58 18 66 28Q78 42 92 42Q72 46 62 58Q52 66 44 58Z', '#c4402f'),
  );

/** Knitted; something has worn through it. */
export const mitten = (): Picture =>
  drawing(
    64,
    76,
    line('M14 12L18 26', '#f4f0dc', 8) +
      dot(13, 9, 6, '#f4f0dc') +
      shape('M12 54Q4 34 14 22Q30 10 46 20Q54 28 52 54Z', '#e8792f') +
      line('M50 46Q62 40 58 28', '#e8792f', 13) +
      box(12, 52, 42, 18, 7, '#fff3d6') +
      line('M16 38H50M16 46H50', '#fff3d6', 3, 'stroke-dasharray="1 7"'),
  );
/**
 * From back to front: the bright flame, its dark core, then the bones. Four fingers start near the
 * upper edge of the palm and the thumb at its side; the dots are the knuckles, and the box of the
 * palm covers the roots of the bones.
 */
export const ghostHand = (): Picture =>
  drawing(
    96,
    110,
    shape('M48 106Q8 100 10 60Q12 36 24 14Q28 30 36 30Q38 12 52 2Q54 22 64 28Q70 22 72 10Q92 40 88 66Q84 102 48 106Z', '#3fb8e8') +
      shape('M48 98Q20 94 22 62Q26 50 32 44Q48 40 68 44Q78 60 76 72Q72 96 48 98Z', '#1f5f9a') +
      line('M38 70L30 40M46 68L44 32M54 68L60 34M62 74L74 48M36 78L22 64', '#f4f0dc', 7) +
      dot(34, 55, 5, '#f4f0dc') +
      dot(45, 50, 5, '#f4f0dc') +
      dot(57, 52, 5, '#f4f0dc') +
      dot(68, 61, 5, '#f4f0dc') +
      box(34, 66, 32, 24, 9, '#f4f0dc'),
  ).sized(64);

/** Let in, he offers what he does best. */
export const scrubber = (): Picture =>
  layered(
    ears,
    monster.body(),
    towel,
    monster.head('delighted'),
    eyeless,
    moved(103, 124, inset(singleEye(), 0, 0)),
    monster.arms({ left: 'wave', right: 'wave' }),
    inset(ghostHand(), 195, 140),
    inset(icon('soap'), 12, 140, 50),
  );
/**
 * The single eye is larger here, 72 instead of 54, and so starts at 94 to keep its middle at 130.
 * The shift of -24 then brings that to 106, half the width of the picture.
 */
export const tiezhusFright = (): Picture =>
  drawing(212, 180, moved(-24, -34, ears + inset(monster.head('angry'), 0, 0) + eyeless + moved(94, 112, inset(singleEye(), 0, 0, 72))));

// --- the badge -------------------------------------------------------------------------------------------------------

/** Without its words. */
export const card = (): Picture =>
  drawing(
    440,
    620,
    line('M220 0V70', '#3a3f5c', 26) +
      box(0, 50, 440, 570, 30, '#1f2438') +
      box(16, 66, 408, 538, 20, '#f2f4ea') +
      box(16, 66, 408, 100, 20, '#5a1f2a') +
      box(170, 60, 100, 16, 8, '#0f1220') +
      box(130, 186, 180, 180, 12, '#cfd8c4') +
      inset(passport, 134, 190, 172) +
      moved(366, 336, dot(0, 0, 50, 'none', `stroke="${RED}" stroke-width="7"`), 'rotate(-14)'),
  );

// --- the hut ---------------------------------------------------------------------------------------------------------

const { width, height } = PLACE;
const WALL = '#2a3f7a';
const WOOD = '#9a5f36';
/** The window in the wall, and the desk below it. */
export const VIEW = { x: 110, y: 100, width: 450, height: 580 } as const;
/**
 * VIEW is measured from the middle of the screen with y upwards, but a drawing from its top left
 * corner with y downwards; hence y is subtracted. The left edge is 115 left of half the width, the
 * top 390 above half the height and the sill 190 below it. The opening in the wall and its frame
 * are drawn from these, so they follow when VIEW changes.
 */
const left = width / 2 + VIEW.x - VIEW.width / 2;
const top = height / 2 - VIEW.y - VIEW.height / 2;
const sill = top + VIEW.height;

/**
 * The moon is a crescent because a second disc, in the colour of the sky, is laid on it a little
 * to the upper left. The two colours must stay the same, or the disc would show.
 */
export const night = (): Picture =>
  drawing(
    VIEW.width,
    VIEW.height,
    box(0, 0, VIEW.width, VIEW.height, 0, '#18285c') +
      dot(380, 90, 42, '#fff3c4') +
      dot(364, 78, 38, '#18285c') +
      shape('M0 330L70 250L140 330V600H0Z', '#23376f') +
      shape('M-10 336L70 240L150 336L140 344L70 262L0 344Z', '#dbe6fb') +
      box(50, 350, 38, 38, 4, '#ffc860') +
      shape('M330 350L380 220L430 350ZM316 420L380 290L444 420Z', '#1f4a5f') +
      line('M352 300L380 226L408 300M342 366L380 296L420 366', '#dbe6fb', 9) +
      shape('M0 400Q120 350 240 392T450 380V600H0Z', '#b9c9ee') +
      shape('M0 450Q160 410 300 446T450 440V600H0Z', '#dbe6fb'),
  );

/**
 * Two numbers for each of the 40 flakes below, so this count must be at least twice theirs.
 */
const flakes = scattered(80, 9);
/** Twice the same, one above the other, so that it can fall for ever. */
export const snow = (): Picture =>
  drawing(
    VIEW.width,
    VIEW.height * 2,
    each(40, (i) => {
      // Even places give x and odd ones y, as shares of the window: flake 3 takes numbers 6 and 7.
      const [x, y] = [(flakes[2 * i] as number) * VIEW.width, (flakes[2 * i + 1] as number) * VIEW.height];
      // The copy is exactly one window height, 580, lower and has the same radius, from 3 to 6.
      // Moved by that height, the picture looks as it did before, so the fall can start again
      // unseen.
      return dot(x, y, 3 + (i % 4), '#ffffff') + dot(x, y + VIEW.height, 3 + (i % 4), '#ffffff');
    }),
  );

/**
 * The clip path holds two rectangles, and the even-odd rule makes the inner one a hole, so boards
 * are not painted across the window and what stands behind shows through. The frame is drawn
 * outside the clipped group, since half of its stroke reaches into the hole. It has three sides;
 * the bottom is left open at the sill. The lists of icicle places and lengths are paired by index
 * and need the same count.
 */
export const hut = (): Picture =>
  scenery(
    `<clipPath id="wall"><path clip-rule="evenodd" d="M0 0H${width}V${height}H0ZM${left} ${top}V${sill}H${left + VIEW.width}V${top}Z"/></clipPath><g clip-path="url(#wall)">${
      box(0, 0, width, height, 0, WALL) +
      line(
        each(20, (i) => `M0 ${40 + i * 62}H${width}`),
        darker(WALL, 0.22),
        5,
      )
    }</g>` +
      box(0, 392, width, 34, 0, shaded(WOOD, 0.4)) +
      line(`M${left} ${sill}V${top}H${left + VIEW.width}V${sill}`, shaded(WOOD, 0.15), 26) +
      line(`M${left - 6} ${sill}V${top - 6}H${left + VIEW.width + 6}`, lighter(WOOD, 0.25), 5) +
      each([20, 60, 96, 150, 200, 262, 330, 372, 420], (x, i) =>
        shape(`M${left + x} ${top + 8}h16l-8 ${[40, 26, 52, 22, 36, 24, 46, 30, 20][i]}Z`, '#dff1ff', 'opacity=".9"'),
      ) +
      inset(clockFace(12, 0, '#c98a4f', 96), 78, 566),
  );

/** What lies on it is drawn with it. */
export const notebook = (): Picture =>
  drawing(
    180,
    98,
    box(0, 6, 170, 92, 6, '#5a2f26') +
      box(6, 0, 78, 92, 4, '#fffaf0') +
      box(86, 0, 78, 92, 4, '#fff3d6') +
      line('M16 18H72M16 32H66M16 46H72M16 60H52M96 18H152M96 32H140', '#b7a58c', 4) +
      line('M128 76L176 34', '#3f62b5', 8),
  );

/**
 * The top is the first 150, and the front with its two drawers goes on below. The grains on it are
 * placed by remainders instead of chance, so they lie the same way at each drawing: grain 1 is at
 * 273, 107, turned by 50 degrees. The turn repeats the grain's own middle, as otherwise it would
 * swing about the corner of the picture.
 */
export const desk = (): Picture =>
  drawing(
    width,
    700,
    box(0, 0, width, 150, 0, lighter(WOOD, 0.12)) +
      line('M0 52H720M0 104H720', shaded(WOOD, 0.04), 5) +
      box(0, 0, width, 8, 0, lighter(WOOD, 0.4)) +
      box(0, 146, width, 18, 0, shaded(WOOD, 0.3)) +
      box(0, 164, width, 536, 0, shaded(WOOD, 0.42)) +
      each(
        [28, 376],
        (x) =>
          box(x, 186, 316, 148, 12, shaded(WOOD, 0.34), `stroke="${shaded(WOOD, 0.56)}" stroke-width="5"`) +
          box(x + 128, 312, 60, 12, 6, palette.gold),
      ) +
      line('M0 360H720M0 540H720', shaded(WOOD, 0.6), 6) +
      each(16, (i) =>
        oval(
          236 + ((i * 37) % 74),
          84 + ((i * 23) % 44),
          6,
          3.4,
          i % 3 ? '#3a2a2a' : '#f4f0e4',
          `transform="rotate(${i * 50} ${236 + ((i * 37) % 74)} ${84 + ((i * 23) % 44)})"`,
        ),
      ),
  );

/**
 * The last slat, at 563, disappears under the yellow band, which begins at 546. The stripes run
 * from 4 below the band to 4 above it, and their ends are cut square so that they do not bulge
 * further. The yellow plate is centred: 165 and half of 120 make 225.
 */
export const shutter = (): Picture =>
  drawing(
    VIEW.width,
    VIEW.height,
    box(0, 0, VIEW.width, VIEW.height, 0, '#6f7f9a') +
      line(
        each(14, (i) => `M0 ${30 + i * 41}H${VIEW.width}`),
        '#4f5d78',
        9,
      ) +
      box(0, VIEW.height - 34, VIEW.width, 34, 0, '#ffc83d') +
      line(
        each(12, (i) => `M${i * 42} ${VIEW.height + 4}l34 -42`),
        '#2b2430',
        14,
        'style="stroke-linecap:butt"',
      ) +
      box(165, 170, 120, 210, 6, '#ffd84a'),
  );

/**
 * The bulb comes before the shade, which hides its upper part.
 */
export const lamp = (): Picture =>
  drawing(
    160,
    190,
    line('M80 0V96', '#1a2238', 7) +
      oval(80, 158, 22, 20, '#fff6c4') +
      shape('M58 96H102L150 152Q80 172 10 152Z', '#3f8f6a') +
      line('M28 140Q80 156 132 140', lighter('#3f8f6a', 0.4), 6),
  );
/**
 * Fades out to nothing at the rim, so the disc has no visible edge at any size. The fill finds the
 * gradient by its id, which must be unique among ids drawn together.
 */
export const lamplight = (): Picture =>
  drawing(
    100,
    100,
    '<defs><radialGradient id="warm"><stop stop-color="#ffd27a" stop-opacity=".75"/><stop offset=".45" stop-color="#ffb24a" stop-opacity=".3"/><stop offset="1" stop-color="#ffb24a" stop-opacity="0"/></radialGradient></defs><circle cx="50" cy="50" r="50" fill="url(#warm)"/>',
  );

/** Of enamel, and as old as its owner. The fish is for the cat. */
export const mug = (): Picture =>
  drawing(
    86,
    84,
    line('M60 34Q80 32 78 50Q76 66 58 62', '#8fd0c0', 8) +
      box(8, 20, 54, 58, 8, '#8fd0c0') +
      box(6, 16, 58, 9, 4, '#2f7f8a') +
      shape('M14 50Q24 36 40 48L54 38V62L40 52Q24 64 14 50Z', '#ff9a3c') +
      dot(23, 48, 2.5, '#2f2a34'),
  );

/**
 * The fur hat is not one of his extras: `guard` lays it over the finished figure at one fixed
 * place on the head, whatever the mood or the pose.
 */
const oldMan = person({
  hair: 'balding',
  hairColour: '#c9c9d2',
  beard: 'moustacheTwirl',
  clothes: 'coat',
  colour: '#5f7a3c',
  second: '#3f5230',
  skin: '#f0b98c',
  extras: ['wrinkles'],
});
/**
 * Flaps and brim share it, so that they join without a seam.
 */
const FUR = '#8a5a3a';
/** A fur hat with its flaps down, and a snowflake on it. */
const furHat = onHead(
  shape('M196 250Q150 300 160 470Q170 540 212 520Q236 420 232 300Z', FUR) +
    shape('M572 250Q618 300 608 470Q598 540 556 520Q532 420 536 300Z', FUR) +
    shape('M190 240Q190 60 384 56Q578 60 578 240Z', '#4f6a34') +
    shape('M184 170Q384 90 584 170Q604 250 578 296Q384 220 190 296Q164 250 184 170Z', FUR) +
    dot(384, 186, 34, palette.gold) +
    dot(384, 186, 24, '#fff6dc') +
    line('M384 168V204M368 177L400 195M368 195L400 177', '#3f8fd0', 7),
);
/** Dressed for forty degrees below zero. */
export const guard = (mood: Mood, pose: PoseName): Picture => layered(oldMan.whole(mood, pose), furHat);

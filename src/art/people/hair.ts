/*
 * Draws hair as strings of SVG in any colour, on the same grid as the face, with its middle at x
 * 384. One table holds what lies on the skull and another what hangs behind it, each style being a
 * function of the colour; some fetch a ready piece through toonPart, others draw their own paths,
 * and a few mix both. The two parts are asked for separately, because the head belongs between
 * them. A head seen from behind gets one common silhouette instead, or nothing for the styles that
 * leave the nape bare.
 */
import { dot, each, line, moved, oval, shape } from '../drawing';
import { darker } from '../palette';
import { toonPart } from './toon';

/** What is on top of the head. */
export type Hair = keyof typeof styles;

/** What hangs behind it. */
export type RearHair = keyof typeof rear;

/**
 * Black at a low opacity darkens whatever lies below, so the same strokes suit each hair colour.
 * They have to come after the shape that they lie on.
 */
const strands = (d: string, width = 9) => line(d, '#000', width, 'opacity=".16"');

// Drawn around ToonHead's skull, which reaches from 212 to 556 and from 140 down to the ears at 400 to 497.
const styles = {
  // Still a function, so that the lookup can call each style alike. A new style that leaves the
  // nape bare has to be named in napeOf as well, or it gets a full head of hair from behind.
  bald: () => '',
  // The key and the name of the part differ by a letter. The string is what toonPart looks for, so
  // renaming the key must leave it alone.
  sideCombed: (c: string) => toonPart('hair', 'sideComed', c),
  undercut: (c: string) => toonPart('hair', 'undercut', c),
  spiky: (c: string) => toonPart('hair', 'spiky', c),
  // The knot is the first circle in this piece: the parted style and the updo take the same piece
  // and cut that circle out, so they depend on how it is written.
  bun: (c: string) => toonPart('hair', 'bun', c),
  /** Long hair parted in the middle. */
  parted: (c: string) => toonPart('hair', 'bun', c).replace(/<circle[^>]*>/, ''),
  /** A straight fringe, for girls and for ladies from long ago. */
  fringe: (c: string) =>
    shape(
      'M384 84C560 84 600 230 592 400Q590 470 572 520Q548 516 544 470L538 336Q516 348 492 342Q470 352 440 344Q412 354 384 344Q356 354 328 344Q298 352 276 342Q252 348 230 336L224 470Q220 516 196 520Q178 470 176 400C168 230 208 84 384 84Z',
      c,
    ) + strands('M384 98V196M300 116Q282 180 284 262M468 116Q486 180 484 262'),
  /** A fringe swept to one side. */
  swept: (c: string) =>
    shape(
      'M408 82C560 82 604 220 592 380Q588 452 566 506Q548 470 544 400Q540 320 500 262Q470 222 452 196Q420 284 330 326Q262 352 232 388Q224 452 202 506Q180 452 176 380C166 220 250 82 408 82Z',
      c,
    ) + strands('M446 186Q470 140 440 100M430 222Q360 290 270 306'),
  /** A boy's bowl cut. */
  bowl: (c: string) =>
    shape(
      'M384 92C540 92 586 210 574 350Q570 400 548 420L540 372Q536 330 516 318Q450 336 384 318Q318 336 252 318Q232 330 228 372L220 420Q198 400 194 350C182 210 228 92 384 92Z',
      c,
    ) + strands('M384 108Q340 150 330 230M384 108Q428 150 438 230'),
  /** Cut so short that the skull shows through. */
  crop: (c: string) =>
    shape(
      'M384 122C520 122 570 220 560 340Q558 384 546 404L536 330Q530 262 480 244Q384 222 288 244Q238 262 232 330L222 404Q210 384 208 340C198 220 248 122 384 122Z',
      c,
    ),
  /** Combed back with much pomade. */
  slick: (c: string) =>
    shape(
      'M384 88C530 84 582 200 566 350Q562 392 546 412L536 340Q526 270 470 236Q424 214 400 236Q340 214 298 240Q240 270 232 340L222 412Q206 392 202 350C186 200 240 92 384 88Z',
      c,
    ) + strands('M300 222Q320 150 400 116M400 218Q410 160 460 124M488 236Q510 190 506 160'),
  /** Little curls all over, as grandmothers like them. */
  curls: (c: string) => {
    // Centre and radius of each curl. The first eleven run from the left ear over the top to the
    // right ear, and the last five fill the row above the forehead. The order counts, because the
    // strokes are given out by position.
    const ring = [
      [206, 400, 40],
      [192, 336, 46],
      [206, 262, 52],
      [246, 196, 56],
      [312, 148, 58],
      [388, 130, 60],
      [464, 150, 58],
      [526, 200, 56],
      [564, 266, 52],
      [576, 340, 46],
      [562, 402, 40],
      [270, 268, 44],
      [330, 232, 46],
      [398, 216, 46],
      [464, 234, 46],
      [510, 278, 42],
    ] as const;
    // A solid cap comes first, so that no skull shows between the circles, then the curls, then
    // their strokes. The slice takes entries 3 to 13, which leaves out the three lowest on the
    // left and the last two of the inner row. Strokes grow with the radius: the curl at 388, 130
    // with radius 60 gets one that starts at 364, 142.
    return (
      shape('M384 120C520 120 580 220 560 380L530 300Q384 200 238 300L208 380C188 220 248 120 384 120Z', c) +
      each(ring, ([x, y, r]) => dot(x, y, r, c)) +
      each(ring.slice(3, 14), ([x, y, r]) => strands(`M${x - r * 0.4} ${y + r * 0.2}q${r * 0.1} ${-r * 0.6} ${r * 0.7} ${-r * 0.3}`, 8))
    );
  },
  /** Hair at the sides only, and three threads on top. */
  balding: (c: string) =>
    shape('M226 404Q184 400 186 340Q188 282 222 268Q248 330 226 404ZM542 404Q584 400 582 340Q580 282 546 268Q520 330 542 404Z', c) +
    line('M350 146Q356 92 410 96M388 142Q396 108 440 114M330 152Q318 112 352 90', c, 9),
  /** All that a baby has. */
  tuft: (c: string) => line('M384 146Q350 120 372 92Q404 70 416 102Q418 124 394 120', c, 16),
  /** Put up for an evening, with pearls in it. */
  updo: (c: string) =>
    oval(384, 74, 128, 78, c) +
    oval(300, 104, 62, 50, c) +
    oval(468, 104, 62, 50, c) +
    strands('M300 74Q350 20 440 44M288 112Q370 50 476 84M340 130Q410 90 484 124', 10) +
    toonPart('hair', 'bun', c).replace(/<circle[^>]*>/, '') +
    each(
      [
        [290, 138],
        [336, 118],
        [384, 110],
        [432, 118],
        [478, 138],
      ],
      ([x, y]) => dot(x, y, 12, '#fff6e4'),
    ) +
    line('M206 400Q176 450 204 486Q222 520 196 548M562 400Q592 450 564 486Q546 520 572 548', c, 15),
  /** Wound on rollers, an hour too early. */
  rollers: (c: string) =>
    shape(
      'M384 122C520 122 580 220 566 340Q562 384 546 404L536 330Q530 262 480 244Q384 222 288 244Q238 262 232 330L222 404Q206 384 202 340C188 220 248 122 384 122Z',
      c,
    ) +
    each(
      [
        [384, 96, 0],
        [278, 126, -24],
        [490, 126, 24],
        [212, 214, -62],
        [556, 214, 62],
        [330, 196, -8],
        [438, 196, 8],
        [190, 322, -86],
        [578, 322, 86],
      ],
      ([x, y, a]) =>
        `<g transform="translate(${x} ${y}) rotate(${a})">${oval(0, 0, 60, 36, c)}<rect x="-46" y="-27" width="92" height="54" rx="14" fill="#ff7fb4"/>${line('M-26 -24V24M0 -24V24M26 -24V24', '#ffc2dc', 8)}</g>`,
    ),
  /** After a stroke of lightning, or the wrong hairdresser. */
  shock: (c: string) =>
    shape(
      'M236 290L96 404L168 292L24 300L144 218L6 138L166 144L92 8L236 84L242 -44L340 50L396 -58L446 50L546 -42L540 86L682 10L604 146L764 142L626 220L744 304L602 294L670 406L532 290Q384 196 236 290Z',
      c,
    ) + strands('M250 220L120 176M290 150L206 50M384 140L390 10M476 150L560 50M520 220L650 178', 10),
  /** Pulled up into a knot, as men wore it in old stories. */
  topKnot: (c: string) =>
    oval(384, 66, 58, 52, c) +
    shape('M340 104H428V136H340Z', '#c8402e') +
    shape(
      'M384 112C530 112 582 210 566 350Q562 392 546 412L538 330Q524 256 462 226Q384 196 306 226Q244 256 230 330L222 412Q206 392 202 350C186 210 238 112 384 112Z',
      c,
    ) +
    strands('M384 128V196M316 140Q300 170 298 214M452 140Q468 170 470 214'),
  // The crest is solid, while the sides have the same colour at 0.35, so that the skin shows
  // through as on a shaved head. From behind this style counts as bare.
  mohawk: (c: string) =>
    shape('M330 240Q320 130 356 20L384 66L400 6L418 60L446 24Q456 130 438 240Q384 214 330 240Z', c) +
    shape(
      'M384 138C520 138 572 226 560 350Q556 384 546 400Q548 250 438 214H330Q220 250 222 400Q212 384 208 350C196 226 248 138 384 138Z',
      c,
      'opacity=".35"',
    ),
  // The outer edge rises to about −10, above the zero of the grid, so a picture that begins at 0
  // would cut it off; the shock of hair reaches higher still, to −58. The path comes back along
  // the forehead, where it passes 251 in the middle, and so leaves the face free.
  afro: (c: string) =>
    shape(
      'M384 -10C470 -16 520 20 560 60C640 90 660 170 646 240C670 320 620 400 556 420Q552 320 516 276Q384 226 252 276Q216 320 212 420C148 400 98 320 122 240C108 170 128 90 208 60C248 20 298 -16 384 -10Z',
      c,
    ),
};

/** The lock that a ponytail or a plait is tied with. */
const tie = (x: number, y: number) => oval(x, y, 22, 17, '#ff6b8f');

/**
 * Unlike the styles above, the long ones here are filled right across the place of the face. They
 * must be painted before the head, or they would hide it.
 */
const rear = {
  // Starts at 300, well below the top of the skull at 140, because the head and the hair on it
  // cover that part. Only what sticks out at the sides and below is seen.
  longStraight: (c: string) =>
    shape('M384 300C540 300 586 400 584 500L606 740Q602 776 566 780Q384 800 202 780Q166 776 162 740L184 500C182 400 228 300 384 300Z', c) +
    strands('M566 560L578 730M202 560L190 730', 12),
  // Both halves are written out by hand. A point at x has its twin at 768 − x, such as 604 and
  // 164, so a wave that is moved on one side has to be moved on the other.
  longWavy: (c: string) =>
    shape(
      'M384 300C540 300 580 400 570 500Q560 570 604 630Q648 690 622 750Q590 800 552 764Q540 810 486 790H282Q228 810 216 764Q178 800 146 750Q120 690 164 630Q208 570 198 500C188 400 228 300 384 300Z',
      c,
    ) + strands('M552 560Q540 620 574 690M216 560Q228 620 194 690', 12),
  // This one and the next are ready pieces from another group of parts than the hair on top, so
  // their names are looked up under rearHair.
  shoulderHigh: (c: string) => toonPart('rearHair', 'shoulderHigh', c),
  neckHigh: (c: string) => toonPart('rearHair', 'neckHigh', c),
  // Hangs on the right of the picture only. It begins at x 520, inside the skull's edge at 556, so
  // that the head hides its root, and the tie comes last to cover the place where it is gathered.
  ponytail: (c: string) =>
    shape('M520 190Q640 130 690 250Q730 380 672 520Q664 560 640 566Q652 470 620 380Q590 300 520 280Z', c) +
    strands('M600 220Q680 290 660 470') +
    tie(552, 222),
  // One lock is drawn and placed twice, the second time mirrored. Its x counts from the middle at
  // 384, not from the edge of the picture: the tie at 186 lands at 198 on the left and at 570 on
  // the right. The plaits are placed the same way.
  pigtails: (c: string) =>
    each([-1, 1], (side) =>
      moved(
        384,
        0,
        shape('M170 300Q250 230 296 320Q330 440 268 560Q240 596 222 560Q238 460 196 400Z', c) + strands('M220 330Q290 390 254 530') + tie(186, 340),
        `scale(${side} 1)`,
      ),
    ),
  /** Two plaits that hang to the chest. */
  plaits: (c: string) =>
    each([-1, 1], (side) =>
      moved(
        384,
        0,
        each([440, 500, 560, 620, 676], (y, i) => oval(196 - i * 3, y, 40 - i * 3, 40, i % 2 ? darker(c, 0.14) : c)) +
          tie(182, 712) +
          oval(180, 746, 22, 30, c),
        `scale(${side} 1)`,
      ),
    ),
  /** Down to the waist. */
  veryLong: (c: string) =>
    shape('M384 130C560 130 600 300 596 470L630 900Q560 950 384 946Q208 950 138 900L172 470C168 300 208 130 384 130Z', c) +
    strands('M210 560L190 900M558 560L578 900M260 620V920M508 620V920', 12),
};

/**
 * The types are the only check on the name: one that is not in the table, say from stored data,
 * would throw here when it is called.
 */
export const hairOf = (hair: Hair, colour: string): string => styles[hair](colour);
/**
 * There is no entry for hair that does not hang down, so a caller has to leave out this call for a
 * head without it.
 */
export const rearHairOf = (hair: RearHair, colour: string): string => rear[hair](colour);

/** The head from behind. */
export const napeOf = (hair: Hair, colour: string): string =>
  hair === 'bald' || hair === 'balding' || hair === 'tuft' || hair === 'mohawk'
    ? ''
    : shape('M384 96C560 96 596 250 580 400Q570 500 520 530Q384 570 248 530Q198 500 188 400C172 250 208 96 384 96Z', colour) +
      strands('M384 120Q372 300 384 520M290 150Q250 320 290 510M478 150Q518 320 478 510');

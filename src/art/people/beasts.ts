/*
 * Draws animal, spirit and machine heads as strings of SVG shapes, built from one colour. Person
 * passes its skin colour to beastOf, which picks the drawing from a table; the result takes the
 * place of the human head. Later shapes cover earlier ones, so order inside a drawing decides what
 * tucks behind the skull and what lies on the face. Eyes and mouth are not drawn here: faceShapes
 * adds them on top, raised or lowered by eyesUp.
 */
import { both, box, dot, each, line, oval, shape } from '../drawing';
import { darker, lighter, shaded } from '../palette';

/**
 * Follows the keys of the table below, so a new head there widens this type by itself. A kind that
 * eyesUp leaves out gets 0 in faceShapes.
 */
export type Kind = keyof typeof kinds;

const dark = '#3a1c18';
/**
 * Symmetrical about x = 384, from y = 146 down to 592. Pieces handed to both(768, …) are drawn for
 * the left side, and 768 is twice that centre line.
 */
const skull = 'M384 146C520 146 592 246 582 398C574 520 490 592 384 592C278 592 194 520 186 398C176 246 248 146 384 146Z';
const muzzle = (fill: string, rx = 104, ry = 76) => oval(384, 506, rx, ry, fill);
/**
 * The shape hangs on y: with 466 its corners lie at 454 and its tip at 486. To move the nose, a
 * caller must also give the fill.
 */
const nose = (fill = dark, y = 458) =>
  shape(`M352 ${y - 12}Q384 ${y - 26} 416 ${y - 12}Q412 ${y + 14} 384 ${y + 20}Q356 ${y + 14} 352 ${y - 12}Z`, fill) +
  oval(372, y - 8, 9, 5, '#fff', 'opacity=".6"');
const whiskers = line('M246 486L160 470M246 508L158 516M522 486L608 470M522 508L610 516', dark, 6, 'opacity=".55"');

// Heads of the same size as ToonHead's, for the same eyes and mouths.
const kinds = {
  bear: (c: string) => both(768, dot(232, 196, 64, c) + dot(232, 198, 36, lighter(c, 0.4))) + shape(skull, c) + muzzle(lighter(c, 0.5)) + nose(),
  // The ears come before the skull, which hides their lower part; the eye patches come after it,
  // or it would cover them. Only the skull takes the given colour.
  panda: (c: string) =>
    both(768, dot(232, 196, 64, '#2f2a33')) +
    shape(skull, c) +
    both(768, oval(300, 420, 66, 76, '#77707f', 'transform="rotate(24 300 420)"')) +
    nose(dark, 466),
  // The ears reach up to about y = -51. Scaled by .31 and moved down 20 in Person's onHead, that
  // is about 4 for an adult, so longer ears would soon leave the picture.
  rabbit: (c: string) =>
    both(768, oval(288, 74, 50, 126, c, 'transform="rotate(-6 288 74)"') + oval(288, 82, 25, 92, '#ffb3c0', 'transform="rotate(-6 288 82)"')) +
    shape(skull, c) +
    nose('#ff8fa0', 466),
  cat: (c: string) =>
    both(768, shape('M196 300L186 90L346 172Z', c) + shape('M216 220L210 132L296 176Z', '#ffb3c0')) +
    shape(skull, c) +
    line('M384 156V214M338 164L346 212M430 164L422 212', shaded(c, 0.25), 15) +
    nose('#ff8fa0', 466) +
    whiskers,
  // The pale lower face dips to y = 520 in the middle, so the nose, ending at 486, stays on the
  // coat colour.
  fox: (c: string) =>
    both(768, shape('M190 310L160 60L350 170Z', c) + shape('M196 190L184 106L262 160Z', dark)) +
    shape(skull, c) +
    shape('M188 430Q270 420 384 520Q498 420 580 430Q560 580 384 592Q208 580 188 430Z', '#fff6ec') +
    nose(dark, 466),
  // Unlike upright ears, these hang over the sides of the head and so must follow the skull.
  dog: (c: string) =>
    shape(skull, c) +
    both(768, shape('M250 160Q150 150 130 290Q122 420 176 440Q226 430 230 320Q232 230 282 190Z', shaded(c, 0.28))) +
    muzzle(lighter(c, 0.55)) +
    nose(),
  pig: (c: string) =>
    both(768, shape('M214 290Q150 200 190 110Q270 100 330 178Z', shaded(c, 0.12))) +
    shape(skull, c) +
    oval(384, 458, 66, 42, shaded(c, 0.16)) +
    oval(362, 458, 11, 17, shaded(c, 0.45)) +
    oval(406, 458, 11, 17, shaded(c, 0.45)),
  monkey: (c: string) =>
    both(768, dot(190, 390, 62, c) + dot(190, 390, 38, '#f6cba8')) +
    shape(skull, c) +
    shape('M384 300Q330 240 268 290Q210 350 240 440Q230 580 384 584Q538 580 528 440Q558 350 500 290Q438 240 384 300Z', '#f8d5b4') +
    oval(372, 470, 6, 8, '#a8683f') +
    oval(396, 470, 6, 8, '#a8683f'),
  ox: (c: string) =>
    both(
      768,
      shape('M240 220Q130 200 120 70Q190 120 300 170Z', '#f3e6c8') + oval(170, 300, 62, 32, shaded(c, 0.15), 'transform="rotate(20 170 300)"'),
    ) +
    shape(skull, c) +
    oval(384, 506, 130, 82, lighter(c, 0.5)) +
    oval(334, 466, 13, 9, shaded(c, 0.4)) +
    oval(434, 466, 13, 9, shaded(c, 0.4)),
  // The stripes go over skull and muzzle, and the nose comes last so that nothing crosses it.
  tiger: (c: string) =>
    both(768, dot(236, 196, 58, c) + dot(236, 198, 32, '#fff3e0')) +
    shape(skull, c) +
    muzzle('#fff6ec', 118, 78) +
    line('M340 196H428M350 232H418M340 268H428M384 196V268M190 400L250 412M198 450L252 448M578 400L518 412M570 450L516 448', dark, 13) +
    nose('#ff8fa0'),
  /** Its eyes sit on top. */
  frog: (c: string) =>
    both(768, dot(304, 262, 78, c)) +
    shape('M384 226C540 226 620 330 604 440C592 548 490 592 384 592C278 592 176 548 164 440C148 330 228 226 384 226Z', c) +
    oval(384, 566, 130, 28, lighter(c, 0.45)) +
    oval(366, 444, 7, 5, shaded(c, 0.4)) +
    oval(402, 444, 7, 5, shaded(c, 0.4)),
  seal: (c: string) =>
    shape('M384 180C510 180 590 290 590 420C590 530 500 596 384 596C268 596 178 530 178 420C178 290 258 180 384 180Z', c) +
    muzzle(lighter(c, 0.45), 110, 70) +
    nose() +
    whiskers,
  duck: (c: string) =>
    line('M384 150Q372 100 410 84M392 150Q420 116 440 120', c, 16) +
    shape(skull, c) +
    shape('M250 496Q384 440 518 496Q540 540 500 560Q384 600 268 560Q228 540 250 496Z', '#ffb02c'),
  /** A river spirit with a dish of water on its head. */
  kappa: (c: string) =>
    both(768, shape('M190 330L130 400L200 420L150 500L236 490Z', '#2f6a4f')) +
    shape(skull, c) +
    shape('M190 300Q210 130 384 130Q558 130 578 300L520 250L490 300L440 240L384 300L328 240L278 300L248 250Z', '#2f6a4f') +
    oval(384, 142, 116, 34, '#f7f3e8') +
    oval(384, 138, 86, 20, '#8fd8f5') +
    shape('M262 496Q384 446 506 496Q524 536 490 554Q384 588 278 554Q244 536 262 496Z', '#ffc23c'),
  goblin: (c: string) =>
    both(768, shape('M216 340L70 280L120 400L214 466Z', c) + shape('M204 376L112 320L146 394L208 434Z', shaded(c, 0.25))) +
    shape(skull, c) +
    shape('M360 430Q384 420 408 430Q428 476 384 482Q340 476 360 430Z', shaded(c, 0.12)),
  alien: (c: string) =>
    both(768, line('M300 180Q280 90 250 70', c, 14) + dot(246, 62, 26, lighter(c, 0.5))) +
    shape('M384 130C550 130 630 250 600 380C570 520 470 594 384 594C298 594 198 520 168 380C138 250 218 130 384 130Z', c),
  // The side boxes run from x = 150 to 200 and the head starts at 184, so 16 units are tucked
  // under it and no gap shows.
  robot: (c: string) =>
    line('M384 150V84', '#8b93a7', 14) +
    dot(384, 66, 28, '#ff5f5f') +
    both(768, box(150, 350, 50, 110, 18, '#8b93a7')) +
    box(184, 146, 400, 442, 84, c) +
    box(214, 300, 340, 264, 60, lighter(c, 0.5)) +
    dot(236, 200, 11, shaded(c, 0.35)) +
    dot(532, 200, 11, shaded(c, 0.35)),
  /** A flower with a face. */
  flower: (c: string) =>
    each(
      11,
      (i) => `<ellipse cx="384" cy="150" rx="62" ry="96" fill="${i % 2 ? c : darker(c, 0.1)}" transform="rotate(${(i * 360) / 11} 384 372)"/>`,
    ) + dot(384, 386, 196, '#f0b55c'),
  // The cap must follow the stem, whose top it covers. Its brim sags to y = 365 in the middle,
  // which is why eyesUp is negative here and lowers the eyes.
  mushroom: (c: string) =>
    shape('M220 340Q210 592 384 592Q558 592 548 340Z', '#fbeedb') +
    shape('M384 60C580 60 680 210 650 330Q384 400 118 330C88 210 188 60 384 60Z', c) +
    dot(290, 180, 38, '#fff') +
    dot(470, 150, 30, '#fff') +
    dot(550, 250, 32, '#fff') +
    dot(200, 270, 26, '#fff') +
    dot(390, 260, 24, '#fff'),
  cactus: (c: string) =>
    both(768, shape('M200 420Q110 420 110 340V280Q110 250 140 250Q168 250 168 280V330Q168 356 206 356Z', c)) +
    shape(skull, c) +
    line('M384 160V230M300 180V250M468 180V250M230 300V350M538 300V350', lighter(c, 0.4), 9) +
    dot(384, 132, 40, '#ff8fb0') +
    dot(384, 132, 17, '#ffd23e'),
} satisfies Record<string, (colour: string) => string>;

/**
 * Needs a real kind, so Person checks for null first. Seen from behind, headShapes lays a disc of
 * the skin colour over this front view.
 */
export const beastOf = (kind: Kind, colour: string): string => kinds[kind](colour);

/** How much higher the eyes sit than on a human face. */
export const eyesUp: Partial<Record<Kind, number>> = { frog: 142, mushroom: -40 };

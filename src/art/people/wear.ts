/*
 * Draws hats and things worn on the face as SVG text, in the coordinates of a head with its middle
 * at x 384. A hat is a function of its colour and is built on every call; it yields a front part
 * and, for the veil, one that belongs behind the head. Extras have fixed colours and are built
 * once, when the module loads, so `lens` and `frame` must be defined before them. The table an
 * extra lies in decides whether it comes out below or above eyes and mouth.
 */
import { box, dot, each, line, moved, oval, shape } from '../drawing';
import { darker, lighter, shaded } from '../palette';

export type Hat = keyof typeof hats;
/**
 * The two tables share no name. One found in both would come out of `extraOf` twice, once under
 * the eyes and once over them.
 */
export type Extra = keyof typeof onSkin | keyof typeof onFace;

/** What is worn on the hair, and what of it hangs behind the head. */
interface HeadWear {
  /**
   * It may reach above y 0, as the top hat does with -36 and the witch's hat with -52, so a cut at
   * 0 would take their tops off.
   */
  readonly front: string;
  /**
   * Set by `veil` alone; the others leave the key out, so check it before use.
   */
  readonly behind?: string;
}

const only = (front: string): HeadWear => ({ front });

/**
 * Paints crown, band, peak, its shine and the mark, in this order. In the middle the peak starts
 * at y 220 while the band ends at 227, so they overlap by 7 and no gap shows; if one moves, the
 * other has to follow.
 */
const peaked = (colour: string, band: string, mark: string) =>
  only(
    shape('M196 196Q170 90 250 60Q384 20 518 60Q598 90 572 196Q384 150 196 196Z', colour) +
      shape('M214 188Q384 140 554 188L556 250Q384 204 212 250Z', band) +
      shape('M212 244Q384 196 556 244Q590 280 560 296Q384 232 208 296Q178 280 212 244Z', '#1d1a24') +
      line('M236 262Q384 218 532 262', '#4a4658', 7) +
      mark,
  );
/**
 * Its two lower tips reach y 174 while the band begins at about 164, so the star would lose them
 * if `peaked` did not paint the mark last.
 */
const starMark = shape('M384 88L396 118L428 121L404 142L411 174L384 157L357 174L364 142L340 121L372 118Z', '#ffd23e');

// Drawn on ToonHead's skull with hair: its top is at about 84.
const hats = {
  police: (c: string) => peaked(c, darker(c, 0.3), starMark),
  guard: (c: string) => peaked(c, '#2b2430', dot(384, 130, 34, '#ffd23e') + dot(384, 130, 18, '#e34b4b')),
  // The cross is drawn in relative steps, so changing the point after its `M` moves it whole. It
  // starts at 372, half its arm of 24 to the left of the middle.
  nurse: (c: string) =>
    only(shape('M250 130Q262 40 384 34Q506 40 518 130Q384 84 250 130Z', c) + shape('M372 54h24v18h18v22h-18v18h-24v-18h-18v-22h18Z', '#2f9a78')),
  // Three discs make the puffed top, which reaches up to 30 - 84 = -54. The straight part has to
  // follow them, since it hides their lower edges.
  chef: (c: string) =>
    only(
      dot(284, 54, 70, c) +
        dot(484, 54, 70, c) +
        dot(384, 30, 84, c) +
        shape('M246 60H522L536 176Q384 132 232 176Z', c) +
        line('M330 60L326 140M438 60L442 140M384 50V132', shaded(c, 0.12), 8) +
        line('M234 170Q384 128 534 170', shaded(c, 0.16), 14),
    ),
  cap: (c: string) =>
    only(
      shape('M204 226Q196 76 384 70Q572 76 564 226Q384 170 204 226Z', c) +
        shape('M204 222Q384 150 564 222Q600 262 566 280Q384 206 202 280Q168 262 204 222Z', darker(c, 0.25)) +
        dot(384, 72, 15, darker(c, 0.25)) +
        line('M300 92Q284 130 284 186M468 92Q484 130 484 186', shaded(c, 0.2), 6),
    ),
  // The pearls on the three tips have their own numbers, so whoever moves a tip must move its
  // pearl too. The middle one, at y -14 with a radius of 18, reaches up to -32.
  crown: (c: string) =>
    only(
      shape('M252 150L230 10L312 74L384 -14L456 74L538 10L516 150Q384 108 252 150Z', c) +
        shape('M250 142Q384 100 518 142L514 176Q384 132 254 176Z', darker(c, 0.2)) +
        dot(384, 84, 20, '#ff4f6d') +
        dot(300, 106, 13, '#4fb3ff') +
        dot(468, 106, 13, '#4fb3ff') +
        dot(230, 8, 16, '#fff2b8') +
        dot(384, -14, 18, '#fff2b8') +
        dot(538, 8, 16, '#fff2b8'),
    ),
  tiara: (c: string) =>
    only(
      line('M252 172Q384 100 516 172', c, 16) +
        shape('M300 140L322 76L352 112L384 40L416 112L446 76L468 140Q384 108 300 140Z', c) +
        dot(384, 96, 16, '#ff7fb0') +
        dot(322, 82, 10, '#fff') +
        dot(446, 82, 10, '#fff'),
    ),
  /** A bride's, with flowers at the band. */
  veil: (c: string) => ({
    front:
      line('M226 236Q250 96 384 90Q518 96 542 236', c, 22) +
      each(
        [
          [262, 150],
          [320, 108],
          [384, 94],
          [448, 108],
          [506, 150],
        ],
        ([x, y], i) => dot(x, y, 27, i % 2 ? '#ffd0dc' : '#ff9fb8') + dot(x, y, 10, '#fff3c4'),
      ),
    behind:
      shape('M384 66C600 66 640 260 650 460Q664 760 706 900Q384 990 62 900Q104 760 118 460C128 260 168 66 384 66Z', c, 'opacity=".82"') +
      line('M150 460Q140 740 110 890M618 460Q628 740 658 890', '#dcd3ea', 8),
  }),
  // The brim comes first and the crown over it, so that the far half of the brim seems to pass
  // behind. The ribbon follows the crown's lower edge but hangs 1 deeper in the middle, 207
  // against 206, so no straw shows below it.
  straw: (c: string) =>
    only(
      oval(384, 190, 290, 62, shaded(c, 0.1)) +
        shape('M236 186Q230 46 384 42Q538 46 532 186Q384 226 236 186Z', c) +
        shape('M236 150Q384 196 532 150V186Q384 228 236 186Z', '#e0564b'),
    ),
  // Here the brim comes last, unlike in `straw`: the tube and its ribbon end in a straight edge at
  // y 150, and the oval, from 120 to 196, covers it.
  topHat: (c: string) =>
    only(
      shape('M262 150L246 -36Q384 -60 522 -36L506 150Z', c) +
        shape('M256 92Q384 120 512 92L508 150H260Z', '#c9384a') +
        oval(384, 158, 220, 38, lighter(c, 0.12)),
    ),
  fedora: (c: string) =>
    only(
      oval(384, 186, 262, 50, c) +
        shape('M240 178Q236 40 316 44Q384 78 452 44Q532 40 528 178Q384 220 240 178Z', lighter(c, 0.1)) +
        shape('M238 146Q384 184 530 146L528 182Q384 222 240 182Z', darker(c, 0.4)),
    ),
  // The rim is painted last to cover the shell's lower edge, which lies at 206 in the middle,
  // between the rim's 195 and 231.
  helmet: (c: string) =>
    only(
      shape('M198 232Q190 60 384 54Q578 60 570 232Q384 180 198 232Z', c) +
        shape('M352 58Q384 48 416 58L420 194Q384 186 348 194Z', lighter(c, 0.35)) +
        shape('M186 226Q384 164 582 226Q596 258 570 262Q384 200 198 262Q172 258 186 226Z', darker(c, 0.2)),
    ),
  // The bobble goes first: it reaches down to y 84, and the cap, which begins at 60, hides the
  // lower 24 of it.
  beanie: (c: string) =>
    only(
      dot(384, 40, 44, lighter(c, 0.5)) +
        shape('M200 240Q190 66 384 60Q578 66 568 240Z', c) +
        shape('M196 200Q384 150 572 200V258Q384 206 196 258Z', lighter(c, 0.25)),
    ),
  // The trim is a stroke 50 wide, so it reaches 25 to either side of its line. In the middle it
  // covers 159 to 209 and with it the edge of the cloth at 181.
  santa: (c: string) =>
    only(
      shape('M206 210Q220 40 400 20Q600 10 640 210Q560 130 500 140L560 214Q384 150 206 210Z', c) +
        dot(640, 222, 40, '#fff') +
        line('M212 218Q384 150 556 218', '#fff', 50),
    ),
  /** Of a scholar who has passed all examinations. */
  graduate: (c: string) =>
    only(
      shape('M230 220Q220 110 384 106Q548 110 538 220Q384 170 230 220Z', darker(c, 0.2)) +
        shape('M384 8L670 96L384 184L98 96Z', c) +
        line('M384 96L600 118V214', '#ffd23e', 10) +
        oval(600, 232, 16, 26, '#ffd23e'),
    ),
  /** Of a mandarin, with its two wings. */
  mandarin: (c: string) =>
    only(
      oval(120, 168, 96, 28, c) +
        oval(648, 168, 96, 28, c) +
        shape('M206 224Q196 110 290 96Q296 10 384 10Q472 10 478 96Q572 110 562 224Q384 170 206 224Z', c) +
        dot(384, 120, 24, '#ffd23e') +
        dot(384, 120, 12, '#5fc08a'),
    ),
  // The tip lies at 476, -52, which is 92 to the right of the middle and makes the cone lean.
  witch: (c: string) =>
    only(
      oval(384, 186, 284, 54, c) +
        shape('M246 180Q330 60 476 -52Q440 40 522 180Q384 222 246 180Z', lighter(c, 0.1)) +
        shape('M250 152Q384 194 514 152L522 182Q384 224 246 182Z', '#ff9c3c'),
    ),
  // One closed outline runs along the outside and back up beside the face, open below, so the face
  // stays free without a hole being cut.
  headscarf: (c: string) => ({
    front:
      shape(
        'M384 74C570 74 604 240 590 420Q586 520 520 586L470 560Q560 460 520 300Q470 210 384 206Q298 210 248 300Q208 460 298 560L248 586Q182 520 178 420C164 240 198 74 384 74Z',
        c,
      ) +
      dot(290, 150, 16, lighter(c, 0.5)) +
      dot(384, 120, 16, lighter(c, 0.5)) +
      dot(478, 150, 16, lighter(c, 0.5)) +
      dot(226, 250, 14, lighter(c, 0.5)) +
      dot(542, 250, 14, lighter(c, 0.5)),
  }),
  /** Wound around wet hair. */
  towelWrap: (c: string) =>
    only(
      shape('M206 260Q180 60 340 10Q470 -30 520 60Q600 130 562 260Q470 180 384 184T206 260Z', c) +
        line('M236 214Q300 80 470 50M300 196Q400 150 516 110', shaded(c, 0.14), 9),
    ),
  /** More jewel than hat, aslant, with a feather and a net. */
  fascinator: (c: string) =>
    only(
      shape('M250 176Q330 190 372 288Q300 330 214 300Q206 226 250 176Z', c, 'opacity=".28"') +
        line('M236 206L352 286M218 250L322 306M290 186L232 304M336 220L282 312', c, 4, 'opacity=".7"') +
        shape('M330 84Q350 -30 252 -58Q226 -6 262 70Z', lighter(c, 0.35)) +
        line('M300 90Q300 14 258 -42', c, 6) +
        `<g transform="rotate(-22 300 130)">${oval(300, 150, 118, 34, darker(c, 0.18))}${shape('M226 146L234 84Q300 62 366 84L374 146Q300 172 226 146Z', c)}${shape('M229 122Q300 146 371 122L374 146Q300 172 226 146Z', '#ffffff', 'opacity=".75"')}</g>` +
        dot(352, 108, 17, '#ffd23e'),
    ),
  // The stalk starts at y 34, inside the cloth, and is painted first, so that only its upper end
  // shows.
  beret: (c: string) =>
    only(
      line('M404 34L420 4', c, 14) +
        shape('M196 190Q150 60 330 32Q560 0 616 120Q630 190 560 206Q384 150 212 230Q198 220 196 190Z', c) +
        shape('M206 196Q384 130 566 184L562 214Q384 160 214 236Z', darker(c, 0.2)),
    ),
  /** What happens to hair that is never combed. */
  nest: (c: string) =>
    only(
      dot(384, 26, 44, '#ffd23e') +
        dot(368, 16, 6, '#3a2430') +
        dot(402, 16, 6, '#3a2430') +
        shape('M372 28H398L385 44Z', '#ff8a3c') +
        oval(304, 56, 28, 36, '#fff6e4') +
        oval(462, 58, 28, 36, '#cfe9f5') +
        shape('M206 66Q384 120 562 66Q560 170 470 186H298Q208 170 206 66Z', c) +
        line(
          'M196 74Q300 130 420 112M572 74Q470 130 350 112M222 120Q330 170 470 148M546 120Q440 170 300 150M240 60l-44 -20M528 60l46 -22M300 176l-30 20M468 176l34 18',
          darker(c, 0.25),
          9,
        ),
    ),
  // Drawn with the knot at 0, 0; `moved` gives it its place and its turn. The disc comes last and
  // hides the point where the two loops meet.
  bow: (c: string) =>
    only(moved(520, 130, shape('M0 0L-74 -46Q-92 0 -74 46ZM0 0L74 -46Q92 0 74 46Z', c) + dot(0, 0, 22, darker(c, 0.2)), 'rotate(24)')),
  // Five petals stand 360 / 5 = 72 degrees apart. Their `rotate` turns around 0, 0, so the flower
  // must be drawn there and moved as a whole. The petals end 32 - 26 = 6 short of the middle, and
  // the disc of 20 fills that gap.
  flower: (c: string) =>
    only(
      moved(
        540,
        196,
        each([0, 72, 144, 216, 288], (a) => `<circle cx="0" cy="-32" r="26" fill="${c}" transform="rotate(${a})"/>`) + dot(0, 0, 20, '#ffd23e'),
      ),
    ),
  // The right ear is the left one with every x taken from 768: 212 becomes 556 and 340 becomes
  // 428. Change both alike.
  catEars: (c: string) =>
    only(shape('M212 190L196 10L340 104ZM556 190L572 10L428 104Z', c) + shape('M230 150L220 56L300 106ZM538 150L548 56L468 106Z', '#ffb3c0')),
  // Each ear leans outwards by 8 degrees around a point on its own axis. Without that point
  // `rotate` would turn it around 0, 0 and carry it off its place.
  rabbitEars: (c: string) =>
    only(
      `<g transform="rotate(-8 300 100)">${oval(300, 60, 44, 112, c)}${oval(300, 64, 22, 84, '#ffb3c0')}</g><g transform="rotate(8 468 100)">${oval(468, 60, 44, 112, c)}${oval(468, 64, 22, 84, '#ffb3c0')}</g>` +
        line('M240 178Q384 90 528 178', c, 20),
    ),
  horns: (c: string) => only(shape('M232 176Q160 110 200 10Q230 84 310 116ZM536 176Q608 110 568 10Q538 84 458 116Z', c)),
  // A ring without filling. Half of its stroke counts outwards, so it ends at 22 + 32 + 11 = 65
  // and floats clear of the skull's top at about 84.
  halo: (c: string) => only(`<ellipse cx="384" cy="22" rx="130" ry="32" fill="none" stroke="${c}" stroke-width="22"/>`),
  // The cups come after the bow and cover its two ends, which lie inside the boxes at y 420.
  headphones: (c: string) =>
    only(line('M196 420Q170 70 384 62Q598 70 572 420', darker(c, 0.35), 26) + box(160, 372, 56, 116, 26, c) + box(552, 372, 56, 116, 26, c)),
  bandage: (c: string) =>
    only(
      shape('M208 232Q384 168 560 232L562 306Q384 240 206 306Z', c) +
        line('M212 262Q384 200 556 262', shaded(c, 0.16), 7) +
        oval(470, 236, 24, 17, '#f08a8a'),
    ),
  /** The red cloth over a bride's face in old weddings. */
  bridalCloth: (c: string) =>
    only(
      shape('M384 74C560 74 610 220 622 420L650 640Q384 720 118 640L146 420C158 220 208 74 384 74Z', c) +
        line('M384 90Q360 360 384 676M250 150Q190 380 196 640M518 150Q578 380 572 640', shaded(c, 0.18), 9) +
        line('M122 628Q384 708 646 628', '#ffd23e', 22),
    ),
  /** A bride's or an empress's, with pearls at both sides. */
  phoenix: (c: string) =>
    only(
      shape('M212 210Q190 60 384 30Q578 60 556 210Q384 130 212 210Z', c) +
        each(
          [250, 316, 384, 452, 518],
          (x, i) => dot(x, [128, 90, 74, 90, 128][i] as number, 26, '#e8403f') + dot(x, [128, 90, 74, 90, 128][i] as number, 11, '#fff3c4'),
        ) +
        each([230, 284, 338, 430, 484, 538], (x, i) => dot(x, [200, 176, 164, 164, 176, 200][i] as number, 11, '#fff3c4')) +
        line('M200 214V380M568 214V380', '#ffe08a', 9) +
        dot(200, 396, 17, '#e8403f') +
        dot(568, 396, 17, '#e8403f'),
    ),
  /** A monk's crown of five leaves. */
  lotusCrown: (c: string) =>
    only(
      each(
        [-2, -1, 0, 1, 2],
        (i) =>
          `<g transform="rotate(${i * 21} 384 420)">${shape('M336 190Q324 100 384 36Q444 100 432 190Z', i % 2 ? darker(c, 0.14) : c)}${dot(384, 132, 18, '#ffd23e')}</g>`,
      ) + line('M206 262Q384 150 562 262', '#ffd23e', 20),
    ),
  /** Of the two who fetch the dead. */
  tall: (c: string) =>
    only(
      shape('M250 210L280 -46Q384 -66 488 -46L518 210Q384 160 250 210Z', c) +
        shape('M216 214Q384 140 552 214L556 252Q384 186 212 252Z', lighter(c, 0.25)) +
        box(346, -20, 76, 150, 6, '#fff8e8') +
        line('M384 0V24M384 86V110', '#d8352c', 8) +
        dot(384, 55, 26, '#d8352c') +
        box(374, 45, 20, 20, 2, '#fff8e8'),
    ),
  // Open around the face like `headscarf`. The second shape lays a shadow into the top of the
  // opening, from y 216 to 268 in the middle. Its upper edge repeats the hood's inner curve, so
  // both have to change together.
  hood: (c: string) => ({
    front:
      shape(
        'M384 60C600 60 640 250 620 470Q600 620 500 640Q576 500 552 360Q520 220 384 216Q248 220 216 360Q192 500 268 640Q168 620 148 470C128 250 168 60 384 60Z',
        c,
      ) + shape('M384 216Q520 220 552 360Q500 270 384 268Q268 270 216 360Q248 220 384 216Z', shaded(c, 0.4)),
  }),
  /** A sleeper's. */
  nightcap: (c: string) =>
    only(
      shape('M204 232Q190 80 384 66Q600 60 690 300Q700 340 672 352Q600 230 560 220Q384 170 204 232Z', c) +
        dot(676, 366, 34, '#fff') +
        line('M206 238Q384 176 560 232', lighter(c, 0.5), 34),
    ),
} satisfies Record<string, (colour: string) => HeadWear>;

/**
 * The text is built anew on every call and not kept. The stated result type lets callers ask any
 * hat for `behind`.
 */
export const hatOf = (hat: Hat, colour: string): HeadWear => hats[hat](colour);

/**
 * Hands over the middle of each eye but no side, so both drawings come out the same and are not
 * mirrored. `monocle` does without it and calls its frame with 464 alone.
 */
const lens = (draw: (x: number) => string) => draw(304) + draw(464);
/**
 * Takes the look first and the x later, which is the form `lens` wants. The radius of 62 puts the
 * inner edges at 304 + 62 = 366 and 464 - 62 = 402, just where the bridge of `glasses` begins and
 * ends, so another radius needs another bridge and other side pieces. The last two digits of an
 * eight-digit fill are its opacity: `26` is 38 of 255, about 15%, so the eyes show through.
 */
const frame = (width: number, fill: string, colour: string) => (x: number) =>
  `<circle cx="${x}" cy="410" r="62" fill="${fill}" stroke="${colour}" stroke-width="${width}"/>`;

/** What lies under eyes and mouth. */
const onSkin = {
  /** Of those who have not slept for a hundred years. */
  darkRings: oval(304, 446, 52, 28, '#5b4f7a', 'opacity=".38"') + oval(464, 446, 52, 28, '#5b4f7a', 'opacity=".38"'),
  /** A thief's. */
  eyeMask: shape('M216 380Q300 330 384 372Q468 330 552 380Q560 470 480 478Q420 476 384 436Q348 476 288 478Q208 470 216 380Z', '#2b2633'),
  freckles: each(
    [
      [250, 472],
      [274, 488],
      [292, 470],
      [476, 470],
      [494, 488],
      [518, 472],
    ],
    ([x, y]) => dot(x, y, 7, '#b8693c', 'opacity=".7"'),
  ),
  wrinkles: line(
    'M318 282Q384 268 450 282M336 256Q384 246 432 256M238 440l-14 10M240 456l-12 14M530 440l14 10M528 456l12 14M300 486Q282 506 284 532M468 486Q486 506 484 532',
    '#000',
    7,
    'opacity=".2"',
  ),
  redCheeks: oval(258, 480, 44, 34, '#ff5a5f', 'opacity=".75"') + oval(510, 480, 44, 34, '#ff5a5f', 'opacity=".75"'),
};

/** What lies over eyes and mouth. */
const onFace = {
  /** Longer than it should be. */
  longTongue: shape('M352 520H416V680Q416 716 384 716Q352 716 352 680Z', '#e8404a') + line('M384 530V670', '#b82a38', 8),
  /** The yellow slip that keeps the undead quiet. */
  talisman: box(336, 190, 96, 250, 6, '#ffd84a') + line('M384 214V416M356 244H412M360 290Q384 270 408 290T360 330M356 370H412', '#d8352c', 10),
  glasses: lens(frame(12, '#dff2ff26', '#3a3340')) + line('M366 404Q384 392 402 404M242 400L212 392M526 400L556 392', '#3a3340', 11),
  squareGlasses:
    lens((x) => `<rect x="${x - 64}" y="362" width="128" height="92" rx="20" fill="#dff2ff26" stroke="#8f2f3a" stroke-width="13"/>`) +
    line('M368 398H400M240 396L212 390M528 396L556 390', '#8f2f3a', 12),
  sunglasses:
    lens(
      (x) =>
        shape(`M${x - 70} 370H${x + 70}Q${x + 74} 456 ${x} 458Q${x - 74} 456 ${x - 70} 370Z`, '#241f2b') +
        line(`M${x - 44} 392L${x - 18} 430`, '#6d6580', 11),
    ) + line('M234 376H534M212 380L234 378M534 378L556 380', '#241f2b', 15),
  monocle: frame(13, '#dff2ff66', '#d9a53a')(464) + line('M522 430Q560 520 540 620', '#d9a53a', 7),
  faceMask:
    shape('M248 462Q384 440 520 462Q536 560 466 592Q384 620 302 592Q232 560 248 462Z', '#e8f4fb') +
    line('M262 500Q384 484 506 500M268 534Q384 522 500 534M250 470L206 430M518 470L562 430', '#b7d6e6', 8),
  earrings: dot(208, 510, 15, '#ffd23e') + dot(560, 510, 15, '#ffd23e') + dot(208, 536, 10, '#ff7fb0') + dot(560, 536, 10, '#ff7fb0'),
  mole: dot(446, 540, 9, '#4a2420'),
  scar: line('M500 330L530 470M494 372L524 364M502 412L532 404', '#b5473f', 8),
  plaster: `<g transform="rotate(-24 500 500)">${box(452, 482, 96, 36, 18, '#f0b27a')}${box(484, 482, 32, 36, 4, '#fff1dc')}</g>`,
  redNose: dot(384, 472, 36, '#f2483f') + oval(372, 460, 10, 7, '#fff', 'opacity=".7"'),
  bump: shape('M420 130Q424 60 470 64Q516 70 512 142Q466 112 420 130Z', '#ff9a8a') + line('M440 92L466 102M446 74L488 92', '#e0564b', 7),
};

/** What a face wears, below and above eyes and mouth. */
export const extraOf = (extra: Extra): { readonly under: string; readonly over: string } => ({
  under: extra in onSkin ? onSkin[extra as keyof typeof onSkin] : '',
  over: extra in onFace ? onFace[extra as keyof typeof onFace] : '',
});

/*
 * Each function builds a piece of SVG markup as a string, taking colours and sometimes sizes, and
 * keeps no state between calls. Pieces are joined with `+`, and what comes later in the string is
 * painted over what came before, so the order of the terms is the order of the layers. Shapes are
 * laid out around the vertical line x = 384, with y growing downwards and going below 0 for tall
 * hair and hats. Smaller pieces serve larger ones: `drops` hangs from pins and crowns, `blossom`
 * sits on a collar. The translucent black of `strands` goes over a fill, which lets it work with
 * whatever colour was chosen.
 */
import { box, dot, each, line, moved, oval, shape } from '../../../../art/drawing';
import { darker, lighter, shaded } from '../../../../art/palette';
import { paired, SKIN, shoulders } from './portrait';

// What people of old stories wear in their portraits: hair, hats, beards and robes, in the units of `portrait`.

const strands = (d: string, width = 9) => line(d, '#000', width, 'opacity=".16"');

// Hair of women: something on top, and the hair combed up to it.

export const combed = (c: string): string =>
  shape(
    'M384 92C566 92 604 236 586 404Q582 470 556 512Q542 470 548 410Q552 322 474 254Q424 214 384 214Q344 214 294 254Q216 322 220 410Q226 470 212 512Q186 470 182 404C164 236 202 92 384 92Z',
    c,
  ) + strands('M330 110Q250 170 214 300M438 110Q518 170 554 300M384 100V206');
/**
 * The outer outline is the one `combed` has; only the inner edge differs. Here it climbs to a
 * point at 384, 172 instead of the flat arch at y 214, so the forehead shows between two wings of
 * hair. The middle strand stops at 172 for that reason: any longer and it would run over the bare
 * forehead.
 */
export const parted = (c: string): string =>
  shape(
    'M384 92C566 92 604 236 586 404Q582 470 556 512Q540 470 546 410Q540 300 460 262Q404 232 384 172Q364 232 308 262Q228 300 222 410Q228 470 212 512Q186 470 182 404C164 236 202 92 384 92Z',
    c,
  ) + strands('M384 96V172M340 112Q280 190 220 260M428 112Q488 190 548 260');
/**
 * The oval is centred at y 52 with a half height of 78, so it spans from -26 to 130. Its foot
 * therefore overlaps hair whose top edge lies at 92, as in `combed`, and no gap opens between
 * them. The upper part needs room above y 0 in the picture.
 */
export const tower = (c: string): string => oval(384, 52, 92, 78, c) + strands('M320 70Q350 4 430 14M346 104Q370 50 446 56', 10);
/** Two standing loops, as fairies have them. */
export const loops = (c: string): string =>
  paired(line('M356 122Q232 92 236 12Q244 -50 304 -34Q356 -14 362 116', c, 40) + strands('M340 96Q254 72 254 10', 7));
/**
 * The middle oval comes after the side ones and covers their inner edges: the left one ends at x
 * 360, while the middle one begins at 266. The strands stand outside `paired`, so both sides are
 * written out by hand. A point's partner is at 768 - x, for example 220 and 548; change them
 * together.
 */
export const clouds = (c: string): string =>
  paired(oval(268, 78, 92, 62, c)) +
  oval(384, 36, 118, 82, c) +
  strands('M290 44Q330 -20 420 -12M220 90Q240 46 300 44M548 90Q528 46 468 44M330 100Q380 50 456 70', 10);
/** Slipping to one side, as if just out of bed. */
export const slipped = (c: string): string =>
  `<g transform="rotate(24 500 70)">${oval(492, 72, 118, 64, c)}${strands('M400 74Q460 30 560 52M420 100Q490 66 584 84', 10)}</g>`;
/**
 * The ribbon belongs inside `paired` with its bun, after the fill, or the bun would hide it. Its
 * band crosses the lower edge of the bun, at y 116 + 68 = 184, and ends at 196, 184, which is
 * exactly where the hanging end starts. Moving one of the two lines without the other tears the
 * ribbon apart.
 */
export const girlBuns = (c: string, ribbon: string): string =>
  paired(
    dot(232, 116, 68, c) +
      strands('M196 130Q200 76 256 84', 10) +
      line('M262 166Q244 190 196 184', ribbon, 20) +
      line('M196 184Q160 220 176 270', ribbon, 16),
  );
/** Before the shoulders. */
export const locks = (c: string): string =>
  paired(shape('M186 400Q160 560 182 690Q196 770 214 830Q262 740 246 610Q230 520 232 430Z', c) + strands('M206 520Q204 640 218 740'));
/**
 * One closed area from y 120 down to 830, with no opening for a face. It has to be painted before
 * the head and shoulders, since it would cover them otherwise. Passing `c` through `shaded` sets
 * it apart from front hair given the same colour.
 */
export const mane = (c: string): string => shape('M384 120C580 120 600 300 610 500L640 830H128L158 500C168 300 188 120 384 120Z', shaded(c, 0.2));

// Hair of men.

export const knotted = (c: string, knot = true): string =>
  (knot ? oval(384, 66, 60, 54, c) : '') +
  shape(
    'M384 112C530 112 582 210 566 350Q562 392 546 412L538 330Q524 256 462 226Q384 196 306 226Q244 256 230 330L222 412Q206 392 202 350C186 210 238 112 384 112Z',
    c,
  ) +
  strands('M384 128V196M316 140Q300 170 298 214M452 140Q468 170 470 214');
export const ribbon = (colour: string): string => line('M338 116Q384 132 430 116', colour, 24);
/** Of gold or jade, around the knot. */
export const crownlet = (colour: string, gem: string): string =>
  shape('M312 128L298 50L344 72L384 8L424 72L470 50L456 128Q384 148 312 128Z', colour) +
  line('M316 118Q384 138 452 118', darker(colour, 0.22), 11) +
  dot(384, 84, 19, gem) +
  line('M252 92H316M452 92H516', darker(colour, 0.12), 12);

// Jewels and flowers.

export const drops = (x: number, y: number, gold: string, gem: string, length = 3): string =>
  line(`M${x} ${y}V${y + length * 32}`, gold, 6) + each(length, (i) => dot(x, y + (i + 1) * 32, i === length - 1 ? 15 : 10, i % 2 ? gold : gem));
/** On the right, with beads that swing. */
export const hairpin = (gold: string, gem: string): string =>
  line('M470 120L600 76', gold, 13) + dot(604, 74, 24, gold) + dot(604, 74, 11, gem) + drops(610, 90, gold, gem, 4);
/**
 * One petal points up from 0, 0 and is turned about that point in steps of 72 degrees, five of
 * which make the full circle. Petals reach 30 + 25 = 55 units out, so `size` is roughly the
 * radius: 20 gives a scale of 0.4 and a reach of 22. The heart comes last to cover the inner ends
 * of the petals.
 */
export const blossom = (x: number, y: number, size: number, colour: string, heart = '#ffd23e'): string =>
  moved(
    x,
    y,
    each([0, 72, 144, 216, 288], (a) => `<ellipse cx="0" cy="-30" rx="21" ry="25" fill="${colour}" transform="rotate(${a})"/>`) +
      dot(0, 0, 15, heart),
    `scale(${size / 50})`,
  );
/**
 * Four layers, from the outside in. The eight outer circles reach 38 + 25 = 63 units, and the
 * lighter disc of radius 38 hides their inner parts. The three darker circles reach only 15 + 18 =
 * 33, which leaves a light rim around them. They also overlap the centre, so the yellow dot must
 * follow them. With a `size` of 30 the scale is 0.5 and the flower reaches 31.5.
 */
export const peony = (x: number, y: number, size: number, colour: string): string =>
  moved(
    x,
    y,
    each([0, 45, 90, 135, 180, 225, 270, 315], (a) => `<circle cx="0" cy="-38" r="25" fill="${colour}" transform="rotate(${a})"/>`) +
      dot(0, 0, 38, lighter(colour, 0.3)) +
      each([30, 150, 270], (a) => `<circle cx="0" cy="-15" r="18" fill="${darker(colour, 0.08)}" transform="rotate(${a})"/>`) +
      dot(0, 0, 10, '#ffd23e'),
    `scale(${size / 60})`,
  );
/** Over the forehead of elder ladies. */
export const headband = (colour: string, gem: string): string =>
  shape('M204 336Q240 232 384 226Q528 232 564 336L562 384Q520 286 384 276Q248 286 206 384Z', colour) +
  oval(384, 250, 30, 24, '#ffd76a') +
  oval(384, 250, 19, 14, gem) +
  paired(dot(296, 264, 9, '#ffd76a') + dot(246, 304, 9, '#ffd76a'));
/**
 * The radii 13 and 17 add up to 30, the distance between the centres at 514 and 544, so stud and
 * gem just touch. A change to either radius needs a new y as well.
 */
export const earrings = (gold: string, gem: string): string => paired(dot(200, 514, 13, gold) + dot(200, 544, 17, gem));
/**
 * The beads lie on a parabola: `i` = 0 hangs lowest at 384, 752, and `i` = 4 sits at 500, 649.6.
 * Squaring `i` keeps both sides level. For negative odd numbers `i % 2` is -1, which still counts
 * as true, so the colours alternate alike on the left. At the default size the middle beads
 * overlap, being about 30 apart, while the outermost pairs stand about 53 apart.
 */
export const necklace = (colour: string, size = 17): string =>
  each([-4, -3, -2, -1, 0, 1, 2, 3, 4], (i) => dot(384 + i * 29, 752 - i * i * 6.4, size, i % 2 ? colour : darker(colour, 0.16)));

// Hats.

/** Of black gauze. Officials have stiff wings, others soft ones. */
export const gauzeHat = (c: string, wings: 'stiff' | 'soft' | 'up' = 'stiff', gem = '#5fc08a'): string =>
  (wings === 'stiff'
    ? paired(shape('M226 150L92 128Q68 152 92 178L226 190Z', c) + line('M210 170L100 154', lighter(c, 0.25), 6))
    : wings === 'soft'
      ? paired(shape('M216 150Q110 140 78 250Q104 300 140 268Q160 212 220 200Z', c))
      : paired(shape('M226 160Q150 70 176 -20Q220 -20 232 40Q244 100 286 130Z', c))) +
  shape('M206 238Q196 128 280 104Q286 8 384 8Q482 8 488 104Q572 128 562 238Q384 172 206 238Z', c) +
  line('M284 106Q384 74 484 106', lighter(c, 0.22), 8) +
  oval(384, 146, 25, 20, '#ffd23e') +
  oval(384, 146, 14, 11, gem);
/** An emperor's, with strings of beads before his forehead. */
export const emperorsHat = (c: string, gold: string, gem: string): string =>
  shape('M212 250Q202 70 384 66Q566 70 556 250Q384 176 212 250Z', c) +
  line('M214 234Q384 162 554 234', gold, 18) +
  shape('M150 6H618L664 66H104Z', c) +
  box(100, 58, 568, 20, 6, gold) +
  each([-3, -2, -1, 0, 1, 2, 3], (i) => {
    // Strings hang 80 apart, from x 144 to x 624, which keeps them all under the gold bar that
    // spans 100 to 668.
    const x = 384 + i * 80;
    // The outermost strings, at both ends of the list, hang lower than the five between them:
    // their last bead is at y 304 instead of 214. The 3 has to match the ends of the list above.
    const rows = Math.abs(i) === 3 ? 8 : 5;
    // The thread starts at 76, inside the gold bar that ends at 78, so no gap shows. With 5 rows
    // it ends at 226, one unit below the edge of the last bead at 214 + 11. It is drawn before the
    // beads so that they cover it, and the first bead, `k` = 0, is a gem.
    return line(`M${x} 76V${76 + rows * 30}`, gold, 4) + each(rows, (k) => dot(x, 94 + k * 30, 11, k % 2 ? '#fff8e4' : gem));
  });
/** A scholar's square one, of cloth. */
export const clothHat = (c: string, band: string): string =>
  paired(shape('M222 200Q150 260 170 420Q190 440 206 420Q200 300 244 230Z', darker(c, 0.15))) +
  shape('M214 236L244 34Q384 -6 524 34L554 236Q384 170 214 236Z', c) +
  shape('M210 200Q384 130 558 200L562 246Q384 176 206 246Z', band) +
  strands('M384 16V150', 8);
/** A lotus of gold on the knot, for those who do not die. */
export const lotusKnot = (gold: string): string =>
  each(
    [-2, 2, -1, 1, 0],
    (i) => `<g transform="rotate(${i * 24} 384 130)">${shape('M346 126Q336 60 384 14Q432 60 422 126Z', i % 2 ? darker(gold, 0.14) : gold)}</g>`,
  ) + line('M270 84H498', darker(gold, 0.25), 12);
/**
 * The plume ends at y 40 and the metal begins at 52; the upright line from 60 to 0 bridges that
 * gap, and the metal then covers its lower end. The trim along the brow repeats the points of the
 * face opening, 298, 246 to 470, 246, so the two have to be moved together.
 */
export const helmet = (c: string, trim: string, plume: string): string =>
  shape('M372 40Q330 -30 384 -76Q438 -30 396 40Z', plume) +
  line('M384 60V0', trim, 16) +
  shape('M190 470Q168 84 384 52Q600 84 578 470L528 440Q552 280 470 246Q384 214 298 246Q216 280 240 440Z', c) +
  line('M236 420Q214 280 298 246Q384 214 470 246Q554 280 532 420', trim, 17) +
  shape('M336 226Q320 140 384 96Q448 140 432 226Q384 196 336 226Z', trim) +
  dot(384, 166, 19, plume);
/** A bird of gold that spreads its tail, with pearls down to the forehead. */
export const phoenixPin = (gold: string, gem: string): string =>
  each(
    [-3, 3, -2, 2, -1, 1, 0],
    (i) =>
      `<g transform="rotate(${i * 25} 384 130)">${shape('M374 130Q346 40 384 -6Q422 40 394 130Z', i % 2 ? darker(gold, 0.16) : gold)}${dot(384, 28, 13, gem)}</g>`,
  ) +
  oval(384, 136, 40, 44, gold) +
  dot(384, 104, 22, darker(gold, 0.1)) +
  shape('M374 108H394L384 130Z', gem) +
  drops(384, 168, gold, '#fff6e4', 3);
/** An empress's or a bride's: a bird of gold that spreads its wings. */
export const phoenixCrown = (gold: string, gem: string): string =>
  paired(
    shape('M384 150Q300 160 210 232Q170 150 186 70Q232 90 246 118Q240 50 270 10Q310 50 318 90Q330 20 384 -20Z', gold) +
      line('M222 190Q216 140 210 108M282 150Q276 90 274 54M340 130Q344 80 360 40', darker(gold, 0.24), 8) +
      dot(212, 96, 14, gem) +
      dot(274, 42, 14, gem) +
      drops(196, 226, gold, gem, 6),
  ) +
  dot(384, 20, 24, '#fff3c4') +
  dot(384, 96, 34, gem) +
  dot(376, 88, 10, '#fff', 'opacity=".7"') +
  line('M214 238Q384 130 554 238', darker(gold, 0.12), 16);

// Beards, below the mouth.

export const longBeard = (c: string, end = 770): string =>
  shape(
    `M224 452Q256 516 318 494Q384 470 450 494Q512 516 544 452Q568 600 470 ${end - 60}Q420 ${end - 10} 384 ${end}Q348 ${end - 10} 298 ${end - 60}Q200 600 224 452Z`,
    c,
  ) + strands(`M330 590Q330 660 354 ${end - 40}M438 590Q438 660 414 ${end - 40}M384 580V${end - 20}`, 8);
/** Under the nose and on the chin. */
export const thinBeard = (c: string, end = 690): string =>
  paired(shape('M384 488Q340 482 286 546Q336 530 384 506Z', c)) + shape(`M346 562Q384 552 422 562Q418 640 384 ${end}Q350 640 346 562Z`, c);
/** With tips that turn up. */
export const moustache = (c: string): string => paired(line('M378 500Q340 482 306 508Q270 530 246 502Q236 480 256 468', c, 19));

// Robes. The side that comes from their left lies on top.

export const robe = (colour: string, edge: string, woman = false, skin = SKIN): string =>
  shape(shoulders(woman), colour) +
  paired(strands('M214 830Q206 770 222 738')) +
  shape('M300 640L384 770L468 640Z', '#fffaf0') +
  shape('M330 636L384 704L438 636Z', shaded(skin, 0.1)) +
  line('M308 646L440 840', edge, 34) +
  line('M460 646L328 840', shaded(edge, 0.25), 42) +
  line('M460 646L328 840', edge, 34);
/** With a round neck, buttoned at the side; the mighty have gold on their shoulders. */
export const roundRobe = (colour: string, edge: string, medal: string | null = null): string =>
  shape(shoulders(false), colour) +
  paired(strands('M214 830Q206 770 222 738')) +
  line('M318 640Q384 712 450 640', '#fffaf0', 34) +
  line('M302 650Q384 742 466 650', edge, 20) +
  dot(480, 678, 12, edge) +
  (medal ? paired(dot(206, 752, 44, medal) + line('M182 760q4 -30 26 -24q22 12 2 28q-16 8 -22 -2', darker(medal, 0.3), 8)) : '');
/**
 * The darker `shoulders` shape is the ground on which the plates lie. The scarf follows them
 * because, in the middle, it covers about y 655 to 720 and so hides the top edge of the
 * breastplate and the start of the trim line at 690. In the scale pattern each `t` mirrors the
 * curve before it, so the waves swing down and up in steps of 44: the first row runs from x 112 to
 * 244.
 */
export const armour = (colour: string, trim: string, scarf: string): string =>
  shape(shoulders(false), shaded(colour, 0.2)) +
  shape('M272 690Q384 650 496 690L512 830H256Z', colour) +
  line('M384 690V830', trim, 10) +
  paired(
    shape('M78 830Q70 700 196 668Q290 664 290 750Q284 800 262 830Z', colour) +
      line('M112 758q22 22 44 0t44 0t44 0M100 800q22 22 44 0t44 0t44 0', shaded(colour, 0.35), 8) +
      line('M88 812Q86 706 200 680Q268 676 276 744', trim, 13),
  ) +
  shape('M296 620Q384 690 472 620L500 676Q384 764 268 676Z', scarf) +
  line('M282 668Q384 736 486 668', shaded(scarf, 0.2), 8);
/** Four petals around the neck, on a lady's best dress. */
export const petalCollar = (colour: string, edge: string): string =>
  shape(
    'M312 640Q384 716 456 640Q560 656 600 700Q604 770 520 762Q486 806 384 814Q282 806 248 762Q164 770 168 700Q208 656 312 640Z',
    colour,
    `stroke="${edge}" stroke-width="14"`,
  ) +
  paired(blossom(246, 716, 20, edge, colour)) +
  blossom(384, 764, 22, edge, colour);
/** From 0, 0 up. */
export const flame = (colour: string, inner: string) =>
  shape('M0 0Q-74 -30 -58 -110Q-40 -80 -30 -90Q-36 -160 18 -206Q14 -150 46 -124Q52 -136 50 -150Q90 -90 60 -34Q40 -6 0 0Z', colour) +
  shape('M2 -6Q-36 -26 -26 -70Q-10 -56 -4 -66Q-2 -104 18 -122Q18 -86 34 -66Q44 -30 2 -6Z', inner);
/** Of horsehair, in the lower corner: it drives away flies and lesser thoughts. */
export const whisk =
  line('M640 830L600 560', '#8a5a3a', 20) +
  shape('M600 580Q540 500 590 450Q680 420 706 520Q730 640 690 760Q680 640 650 590Q640 680 612 720Q626 640 600 580Z', '#ffffff') +
  line('M630 480Q680 520 686 640', '#d8d8e4', 8);
/** A book in the lower corner. */
export const book = (cover: string): string =>
  `<g transform="rotate(-12 590 720)">${box(500, 640, 170, 200, 8, darker(cover, 0.2))}${box(510, 632, 170, 200, 8, cover)}${box(528, 652, 46, 120, 3, '#fff8e4')}${line('M551 672V752', '#4a3a30', 9, 'stroke-dasharray="14 18"')}</g>`;

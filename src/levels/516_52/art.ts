/*
 * Draws what the tickling level shows, as SVG strings built up from small shapes and wrapped into
 * pictures. The princess comes apart into body, arms, hair, hat and face, so that a skin or an
 * expression can be changed without redrawing the rest. That works because the parts share one
 * coordinate system: head shapes are mirrored about x 384, body shapes about x 130. Within a
 * drawing, order is depth, and what comes later covers what came before.
 */
import { clown as anyClown, princess as anyPrincess, king } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { lighter, palette, shaded } from '../../art/palette';
import type { Mood, Pose, PoseName } from '../../art/people';
import { toonPart } from '../../art/people/toon';
import { GROUND, PLACE, scenery } from '../../art/places';
import type { Picture } from '../../engine';

/**
 * The 360 in the tent and the nine planks of 80 in the counter go with a width of 720 and do not
 * follow this value, unlike the stripes.
 */
const { width, height } = PLACE;
/**
 * Wall and roof alternate these two in opposite order, so a purple strip of roof hangs over an
 * orange strip of wall.
 */
const ORANGE = '#ffb566';
const PURPLE = '#a97fdc';

/**
 * Five tips and five notches, clockwise from the top. The height is 1.86 r and not 2 r: with y 206
 * and r 20 the star reaches from 186 to 223.2, so it looks a little high for its y.
 */
const star = (x: number, y: number, r: number, fill: string): string =>
  shape(
    `M${x} ${y - r}L${x + r * 0.28} ${y - r * 0.34}L${x + r} ${y - r * 0.3}L${x + r * 0.44} ${y + r * 0.16}L${x + r * 0.62} ${y + r * 0.86}L${x} ${y + r * 0.46}L${x - r * 0.62} ${y + r * 0.86}L${x - r * 0.44} ${y + r * 0.16}L${x - r} ${y - r * 0.3}L${x - r * 0.28} ${y - r * 0.34}Z`,
    fill,
  );

/** A toy of a tent: a striped roof over a striped wall, and sawdust. */
export const tent = (): Picture => {
  // Where the straight part of the roof ends. The scallops hang 31 lower, half of the 62 given to
  // their control point, and the balls at 38 below overlap their tips.
  const eaves = 470;
  // The wall strips are drawn one unit wider than this, so that rounding leaves no gap between
  // neighbours.
  const stripe = width / 9;
  // Two numbers for each of the 30 crumbs: the first 30 give x, the number 30 places on gives y.
  // With fewer than 60 the cast would hide an undefined and the position would become NaN.
  const crumbs = scattered(60, 8);
  return scenery(
    each(9, (i) => box(i * stripe, 0, stripe + 1, GROUND, 0, lighter(i % 2 ? PURPLE : ORANGE, 0.42))) +
      each(9, (i) =>
        shape(
          `M${360 + (i - 4.5) * 12} -120L${360 + (i - 3.5) * 12} -120L${(i + 1) * stripe} ${eaves}q${-stripe / 2} 62 ${-stripe} 0Z`,
          i % 2 ? ORANGE : PURPLE,
        ),
      ) +
      each(9, (i) => dot((i + 0.5) * stripe, eaves + 38, 11, '#fff3b0') + dot((i + 0.5) * stripe, eaves + 38, 6, '#ffd23e')) +
      box(0, GROUND - 34, width, 40, 0, '#e8564a') +
      each(9, (i) => star((i + 0.5) * stripe, GROUND - 13, 14, '#fff3b0')) +
      shape(`M0 ${GROUND}H${width}V${height}H0Z`, '#f5d9a0') +
      each(crumbs.slice(0, 30), (x, i) => oval(x * width, GROUND + 24 + (crumbs[i + 30] as number) * 640, 9, 3, '#e2bd78')),
  );
};

/** The near side of her booth, on which the player's things lie. */
export const counter = (): Picture =>
  drawing(
    width,
    600,
    box(0, 10, width, 590, 0, '#7a4fb8') +
      each(9, (i) => box(i * 80 + 6, 26, 68, 570, 10, '#8a5fca')) +
      box(0, 0, width, 22, 8, '#ffc83d') +
      box(0, 4, width, 6, 3, '#ffe79a'),
  );

/**
 * Half the distance between the cushions. Their centres are at 132 and 308, and as each is 152
 * wide, a gap of 24 remains between them.
 */
const APART = 88;
/**
 * The tassels go first, so that the cushion covers their inner halves. The light top leaves 4 of
 * the dark box above and 12 below, which makes it look thick.
 */
const cushion = (x: number, y: number): string =>
  each([-1, 1], (side) => dot(x + side * 72, y - 72, 9, '#ffc83d') + dot(x + side * 72, y + 72, 9, '#ffc83d')) +
  box(x - 76, y - 76, 152, 152, 34, '#6a3fb0') +
  box(x - 68, y - 72, 136, 136, 30, '#8f63d0') +
  line(`M${x - 44} ${y - 52}H${x + 20}`, '#b493ea', 8);
/** A box with two cushions, for the feet of whoever sits behind it. */
export const footrest = (): Picture =>
  drawing(
    440,
    276,
    box(14, 10, 412, 266, 30, '#c9781f') +
      box(14, 0, 412, 264, 30, '#ff9d3c') +
      line('M30 66H410M30 164H410', '#f08a2a', 5) +
      each([-APART, APART], (x) => cushion(220 + x, 160)) +
      each([38, 402], (x) => star(x, 38, 17, '#fff3b0') + star(x, 236, 17, '#fff3b0')) +
      star(220, 206, 20, '#fff3b0'),
  );

// --- the princess ------------------------------------------------------------------------------------------------------

const SKIN = '#f8cfac';
/**
 * Shared by the drops on her faces and the loose tear, so that one looks like the other in flight.
 */
const tear = '#6cc5ff';
const dark = '#3a1c18';
/**
 * The inside of a mouth, both on the faces and in the separate talking mouth.
 */
const red = '#8a1f2b';
const tongue = '#f0716b';

/** She in person, in armour, and as a lark. */
const gown = anyPrincess.with({ gloves: ['opera', '#ffffff'] });
/**
 * Without hat and rear hair, because the helmet drawn below takes the place of the hat.
 */
const knight = anyPrincess.with({ clothes: 'armour', colour: '#7f9fe0', second: '#ffc83d', hat: null, rearHair: null });
/**
 * Keeps the hood as its hat; the face of the bird is drawn on top of it.
 */
const lark = anyPrincess.with({ clothes: 'robe', colour: '#3fa9e0', second: '#fff3cf', hat: 'hood', hatColour: '#3fa9e0', rearHair: null });

/**
 * The plume comes first and is tucked behind the shell. The shell is one outline that runs back
 * along the opening for the face, from 222 to 546, so her face stays visible. The gold lines
 * follow that opening and the visor and must be changed along with them.
 */
const helm =
  shape('M384 50Q290 -20 400 -60Q560 -90 650 60Q670 130 640 190Q590 60 410 60Z', '#e0404a') +
  line('M420 -20Q550 -30 610 80', '#ff8a8f', 14) +
  shape(
    'M384 52C590 52 612 220 604 420Q596 540 540 590Q548 470 546 350Q520 286 384 282Q248 286 222 350Q220 470 228 590Q172 540 164 420C156 220 178 52 384 52Z',
    '#7f9fe0',
  ) +
  shape('M180 250Q200 120 384 112Q568 120 588 250Q480 196 384 196Q288 196 180 250Z', '#5a78bd') +
  line('M262 186L270 158M322 170L326 142M384 166V138M446 170L442 142M506 186L498 158', '#2f3f70', 13) +
  line('M222 350Q248 286 384 282Q520 286 546 350M180 252Q288 196 384 196Q480 196 588 252', '#ffc83d', 15) +
  each([190, 578], (x) => dot(x, 292, 20, '#ffc83d') + dot(x, 420, 11, '#ffc83d'));
/**
 * Only eyes, beak and crest, since the hood supplies the head. Both pupils are shifted by 4 to the
 * same side, so the bird looks one way instead of squinting.
 */
const bird =
  line('M350 70Q330 10 296 -4M384 62Q384 0 384 -30M418 70Q438 10 472 -4', '#2a86bd', 26) +
  each([318, 450], (x) => dot(x, 138, 34, '#ffffff') + dot(x + 4, 144, 18, dark) + dot(x - 2, 136, 6, '#ffffff')) +
  shape('M340 178Q384 150 428 178L384 246Z', '#ff7a2c') +
  line('M344 186Q384 198 424 186', '#d85a18', 7);

/**
 * Kept apart from the lace because they belong over the arms, while the lace belongs under them.
 */
const puffs = each([-1, 1], (side) => dot(130 + side * 36, 232, 19, '#ff8fc0') + line(`M${130 + side * 36 - 10} 222q10 -8 20 0`, '#ffd3e8', 5));
const lace =
  shape('M106 207Q130 214 154 207Q170 213 169 244Q130 258 91 244Q90 213 106 207Z', '#ffd3e8') +
  each([100, 115, 130, 145, 160], (x) => dot(x, 247 + (x === 130 ? 3 : 0), 5, '#ffffff')) +
  dot(130, 222, 7, '#4fc3f7');
/**
 * A pale bib with rows of small arcs for feathers, centred on x 130 like the body that it is laid
 * on.
 */
const down =
  oval(130, 262, 30, 40, '#fff3cf') + line('M112 246q7 8 14 0M134 246q7 8 14 0M123 262q7 8 14 0M112 278q7 8 14 0M134 278q7 8 14 0', '#f0c070', 4);

/** What she shows above the board. Faces are the same in all of them. */
export const skins = {
  ren1: {
    // The skins offer the same keys, so callers can swap one for another. The values are
    // functions, and a part is put together only when it is asked for.
    body: () => layered(gown.body(), lace),
    // The puffs follow the arms in any pose and hide where the sleeves begin.
    arms: (pose: PoseName | Pose) => layered(gown.arms(pose), puffs),
    hair: () => layered(gown.piece('hair'), ''),
    hat: () => layered(gown.piece('hat'), ''),
    // Curls around her, on a canvas of 480 by 190 as in the other skins, so they can take the same
    // place. Odd ones are 30 higher and the middle one 20, which gives heights of 130, 100, 110,
    // 100 and 130.
    around: () =>
      drawing(
        480,
        190,
        each([60, 130, 240, 350, 420], (x, i) => dot(x, 130 - (i % 2) * 30 - (i === 2 ? 20 : 0), 60, i % 2 ? '#ff9fca' : '#ff86bb')) +
          line('M14 150Q40 100 92 118M388 118Q440 100 466 150M96 96Q130 50 176 86M304 86Q350 50 384 96', '#ffe0ee', 8),
      ),
    sock: () => sock('#ffffff', line('M18 70H92M20 96H90M21 122H89M24 148H86', '#ff8fc0', 12)),
    // Nothing to take off here, so users of a skin must expect null. The controller agrees with
    // this: it plays the extra motion for the shoes only when the skin index is above 0.
    shoe: () => null,
  },
  jk: {
    body: () => layered(knight.body(), ''),
    arms: (pose: PoseName | Pose) => knight.arms(pose),
    hair: () => layered(knight.piece('hair'), ''),
    // The helmet alone, as this princess has no hat of her own to put beneath it.
    hat: () => layered(onHead(helm)),
    around: () =>
      drawing(
        480,
        190,
        shape('M150 20Q240 -10 330 20Q400 60 470 186H10Q80 60 150 20Z', '#c8323c') +
          line('M110 80L66 180M370 80L414 180M160 50L140 180M320 50L340 180', '#a8242e', 7) +
          line('M14 182H466', '#ffc83d', 12),
      ),
    sock: () => sock('#e8505b', dot(55, 106, 22, '#ffd23e') + line('M40 106H70M55 91V121', '#c98a1c', 5)),
    // The same outline twice, the lighter one drawn in by 10, leaves a dark rim. The size equals
    // that of the lark's foot, so one can stand in for the other.
    shoe: () =>
      drawing(
        130,
        190,
        shape('M65 188Q22 188 22 140Q24 116 14 90Q4 10 65 6Q126 10 116 90Q106 116 108 140Q108 188 65 188Z', '#8f97a8') +
          shape('M65 178Q32 178 32 140Q34 116 25 90Q16 20 65 16Q114 20 105 90Q96 116 98 140Q98 178 65 178Z', '#c3cad8') +
          line('M30 62H100M28 92H102M36 122H94', '#8f97a8', 7) +
          each([40, 90], (x) => dot(x, 40, 6, '#7a8294') + dot(x, 152, 6, '#7a8294')),
      ),
  },
  bailing: {
    body: () => layered(lark.body(), down),
    arms: (pose: PoseName | Pose) => lark.arms(pose),
    hair: () => layered(lark.piece('hair'), ''),
    // The hood has to come first, or it would cover eyes and beak.
    hat: () => layered(lark.piece('hat'), onHead(bird)),
    // Six feathers turned about 240, 190, the middle of the lower edge. The angles leave out the
    // range between -24 and 24, so the fan is open behind her head.
    around: () =>
      drawing(
        480,
        190,
        each(
          [-64, -44, -24, 24, 44, 64],
          (turn, i) =>
            `<g transform="rotate(${turn} 240 190)">${oval(240, 70, 34, 116, i % 2 ? '#2a86bd' : '#62c0ee')}${line('M240 0V120', '#fff3cf', 6)}</g>`,
        ),
      ),
    // The middle column of dots is 12 lower than its neighbours: 92, 124 and 156 against 80, 112
    // and 144.
    sock: () =>
      sock(
        '#ffe07a',
        each([34, 58, 80], (x, i) => each([80, 112, 144], (y) => dot(x, y + (i % 2) * 12, 7, '#ffffff'))),
      ),
    // Each toe is a line drawn twice, 48 wide in the dark colour and 36 in the light one, which
    // leaves an outline of 6 on either side.
    shoe: () =>
      drawing(
        130,
        190,
        line('M65 150L30 34M65 150V20M65 150L100 34', '#d8651c', 48) +
          line('M65 150L30 34M65 150V20M65 150L100 34', '#ff8f3c', 36) +
          oval(65, 150, 44, 38, '#d8651c') +
          oval(65, 150, 38, 32, '#ff8f3c') +
          line('M46 146q19 14 38 0', '#d8651c', 6),
      ),
  },
} as const;
/**
 * Derived from the object, so a new skin joins the type by itself. As one of them has no shoe, the
 * result of shoe has to be checked before use.
 */
export type Skin = (typeof skins)[keyof typeof skins];

/** The sole of a foot in a sock, and its tip. */
function sock(colour: string, pattern: string): { readonly sole: Picture; readonly toes: Picture } {
  // One path serves as outline, filling and clip, so the three cannot drift apart. A pattern may
  // therefore run past the edge of the foot and is cut off there.
  const sole = 'M55 172Q22 172 20 134Q20 108 14 86Q8 46 55 42Q104 46 96 86Q90 108 90 134Q88 172 55 172Z';
  const tip = 'M12 66Q4 12 55 10Q106 12 98 66Q55 76 12 66Z';
  // The outline is 8 wide and straddles the path; the filling on top hides its inner half, so 4
  // remain visible.
  const edge = shaded(colour, 0.22);
  return {
    sole: drawing(
      116,
      180,
      shape(sole, edge, `stroke="${edge}" stroke-width="8"`) +
        shape(sole, colour) +
        `<clipPath id="s"><path d="${sole}"/></clipPath><g clip-path="url(#s)">${pattern}</g>`,
    ),
    toes: drawing(
      116,
      70,
      shape(tip, edge, `stroke="${edge}" stroke-width="8"`) + shape(tip, shaded(colour, 0.1)) + line('M30 30Q55 20 80 30', lighter(colour, 0.5), 6),
    ),
  };
}

/**
 * The brows go over the eyes. Their transform enlarges them about the middle of the face: x 384
 * becomes 384 times 1.12 less 46, about 384, so they grow without sliding sideways.
 */
const head = (brows: 'happy' | 'sad' | 'raised', shapes: string): Picture =>
  layered(
    onHead(`${toonPart('head', 'head', SKIN)}${shapes}<g transform="translate(-46 -44) scale(1.12)">${toonPart('eyebrows', brows, '#b8842c')}</g>`),
  );
const blush = oval(262, 478, 44, 30, '#ff5f70', 'opacity=".6"') + oval(506, 478, 44, 30, '#ff5f70', 'opacity=".6"');
/**
 * Drawn around 0, 0 so that it can be sized, then turned, and only then put in place. About 68
 * long by itself, it measures some 95 at the usual 1.4.
 */
const drop = (x: number, y: number, turn: number, size = 1.4): string =>
  moved(x, y, shape('M0 -34Q26 4 20 18Q12 36 -4 34Q-24 28 -20 8Q-16 -8 0 -34Z', tear) + oval(-8, 14, 5, 9, '#fff'), `rotate(${turn}) scale(${size})`);
/**
 * Eyes squeezed shut. The curves rise from 424 to 393, halfway to their control points; the
 * breathless face has them bent downwards instead.
 */
const arcs = line('M266 424Q304 362 342 424M426 424Q464 362 502 424', dark, 15);

/**
 * Three are ready-made heads of the princess, four are composed by the head helper. They fill the
 * same frame, so an expression changes by replacing one picture. The satisfies clause checks the
 * values and still keeps the exact names.
 */
export const faces = {
  proud: anyPrincess.piece('head', 'standing', 'smug') as Picture,
  /** Cheeks full of a laugh that must not get out. */
  bursting: head(
    'sad',
    each([304, 464], (x) => oval(x, 408, 42, 46, '#fffaf2') + dot(x, 412, 13, dark) + line(`M${x - 42} 390Q${x} 346 ${x + 42} 390`, dark, 13)) +
      dot(264, 500, 62, '#ff9f94') +
      dot(504, 500, 62, '#ff9f94') +
      line('M340 520q11 -16 22 0t22 0t22 0t22 0', '#d9455f', 13) +
      drop(566, 300, 0),
  ),
  sheepish: anyPrincess.piece('head', 'standing', 'shy') as Picture,
  laughing: anyPrincess.piece('head', 'standing', 'happy') as Picture,
  breathless: head(
    'sad',
    blush +
      line('M266 400Q304 440 342 400M426 400Q464 440 502 400', dark, 14) +
      drop(232, 420, 20, 1) +
      drop(536, 420, -20, 1) +
      shape('M334 490Q384 504 434 490Q436 556 384 558Q332 556 334 490Z', red) +
      shape('M356 528H412Q418 596 384 596Q350 596 356 528Z', tongue) +
      line('M384 534V572', '#c94d4a', 6),
  ),
  roaring: head(
    'happy',
    blush +
      line('M266 376L334 408L266 440M502 376L434 408L502 440', dark, 16) +
      shape('M288 470Q384 446 480 470Q500 600 384 606Q268 600 288 470Z', red) +
      shape('M298 476Q384 452 470 476L468 500Q384 484 300 500Z', '#ffffff') +
      shape('M316 566Q384 508 452 566Q424 598 384 598Q344 598 316 566Z', tongue),
  ),
  beaten: head(
    'happy',
    blush +
      arcs +
      shape('M304 478Q384 500 464 478Q470 580 384 584Q298 580 304 478Z', red) +
      shape('M312 482Q384 502 456 482L453 506Q384 520 315 506Z', '#ffffff') +
      shape('M332 560Q384 518 436 560Q414 580 384 580Q354 580 332 560Z', tongue) +
      drop(226, 430, 30, 2) +
      drop(542, 430, -30, 2),
  ),
} satisfies Record<string, Picture>;

/** The mouth of somebody who talks. */
export const talking = (): Picture => drawing(28, 22, oval(14, 11, 12, 9, red) + oval(14, 16, 7, 4, tongue));

/** Tears of laughter, on their way. */
export const tearDrop = (): Picture =>
  drawing(40, 50, shape('M20 2Q38 26 35 34Q30 48 18 47Q4 44 5 30Q8 18 20 2Z', tear) + oval(14, 34, 4, 7, '#fff'));

export const whiteFlag = (): Picture =>
  drawing(
    130,
    150,
    line('M14 8V146', palette.wood, 9) + shape('M18 12Q50 -2 78 14T126 12V84Q98 98 72 84T18 86Z', '#ffffff', 'stroke="#c9bfd8" stroke-width="4"'),
  );

/** For the cards: a skin as it is worn. */
export const portrait = ({ body, hair, hat, arms }: Skin): Picture =>
  drawing(
    200,
    200,
    moved(
      -30,
      -18,
      each([body(), faces.proud, hair(), hat(), arms('crossedArms')], (part) => inset(part, 0, 0)),
    ),
  );

/**
 * The full figure in her gown, made without a skin. Lace and puffs are put in by hand, in the
 * order that ren1 uses: lace under the arms, puffs over them.
 */
export const standing = (mood: Mood, pose: PoseName | Pose, thing?: Picture): Picture =>
  layered(gown.body(), lace, gown.head(mood), gown.arms(pose, thing), puffs);

// --- the others ----------------------------------------------------------------------------------------------------------

export const clown = anyClown.with({ clothes: 'royal', colour: '#3fb5a0', second: '#ffd23e', hairColour: '#ff6f3c' });
export const father = king;

// --- tools, each with the player's glove at its right end ----------------------------------------------------------------------

const glove = (x: number, y: number): string =>
  dot(x, y, 24, '#4a2b14') +
  dot(x, y, 19, '#ffffff') +
  line(`M${x - 6} ${y - 12}V${y + 2}M${x + 4} ${y - 13}V${y + 1}`, '#4a2b14', 4) +
  box(x + 14, y - 17, 18, 34, 8, '#4a2b14') +
  box(x + 18, y - 13, 10, 26, 5, '#ffc83d');

/**
 * The darker half is laid over the whole plume and shares its lower edge. The glove comes last and
 * closes over the quill.
 */
export const feather = (): Picture =>
  drawing(
    210,
    90,
    line('M40 46H170', '#e8f7ff', 8) +
      shape('M4 50Q40 0 130 18Q160 26 166 44Q120 84 60 74Q24 70 4 50Z', '#2fb8c8') +
      shape('M4 50Q60 40 166 44Q120 84 60 74Q24 70 4 50Z', '#1f93a8') +
      line('M10 50Q90 38 176 46', '#e8f7ff', 6) +
      line('M44 20L58 40M84 14L94 38M122 18L128 38M50 70L66 48M90 74L102 46', '#8fe3ec', 5) +
      glove(176, 46),
  );

export const duster = (): Picture => {
  // The index gives the angle, from -119 in steps of 34 up to 119, so eight plumes spread evenly
  // to both sides of the handle's line. Another number of plumes needs another step or start.
  const plumes = ['#e0563c', '#8f5429', '#f0a03c', '#6f3a24', '#e0563c', '#c9781f', '#8f5429', '#f0a03c'];
  return drawing(
    220,
    120,
    line('M90 60H190', palette.woodLight, 11) +
      each(plumes, (fill, i) => `<g transform="rotate(${i * 34 - 119} 80 60)">${oval(48, 60, 42, 15, fill)}</g>`) +
      oval(74, 60, 34, 26, '#c9781f') +
      line('M50 48L74 58M50 72L74 62M40 60H76', '#ffd79a', 4) +
      box(94, 50, 14, 20, 5, '#ffc83d') +
      glove(184, 60),
  );
};

/**
 * Six bristles, 10 apart, stick out to the left from the head of the brush and alternate in
 * colour.
 */
export const brush = (): Picture =>
  drawing(
    200,
    90,
    box(34, 32, 140, 24, 12, '#3f7fd0') +
      box(20, 14, 34, 62, 10, '#3f7fd0') +
      each(6, (i) => line(`M20 ${20 + i * 10}H4`, i % 2 ? '#ffffff' : '#ffe79a', 8)) +
      line('M60 40H130', '#8fc0f0', 5) +
      glove(166, 44),
  );

// --- her game -------------------------------------------------------------------------------------------------------------------

export const hoop = (colour: string): Picture =>
  drawing(
    110,
    44,
    `<ellipse cx="55" cy="22" rx="47" ry="14" fill="none" stroke="${shaded(colour, 0.25)}" stroke-width="13"/><ellipse cx="55" cy="20" rx="47" ry="14" fill="none" stroke="${colour}" stroke-width="9"/>`,
  );

/** Three bottles that she has missed. */
export const bottles = (): Picture =>
  drawing(
    260,
    190,
    each([56, 130, 204], (x, i) => {
      // One colour for each of the three positions above; a fourth bottle without a fourth colour
      // would get undefined past the cast.
      const fill = ['#4fc08a', '#ff8fc0', '#5fb8f0'][i] as string;
      return (
        box(x - 10, 8, 20, 50, 7, fill) +
        shape(`M${x - 10} 48Q${x - 30} 66 ${x - 28} 90V142H${x + 28}V90Q${x + 30} 66 ${x + 10} 48Z`, fill) +
        line(`M${x - 16} 84V124`, lighter(fill, 0.5), 7)
      );
    }) +
      box(0, 138, 260, 20, 8, palette.woodLight) +
      box(10, 156, 240, 34, 0, '#e8564a') +
      line('M10 168H250', '#fff3b0', 5),
  );

/** What one could have won. */
export const prizes = (): Picture =>
  drawing(
    300,
    110,
    box(0, 94, 300, 16, 8, palette.woodLight) +
      inset(icon('teddy-bear', 92), 8, 6) +
      inset(icon('unicorn', 88), 106, 10) +
      inset(icon('wrapped-gift', 84), 206, 14),
  );

/**
 * The lower box shows by 8 beneath the upper one and gives the board its thickness. Eight lamps
 * run from x 26 to 306 along the top edge.
 */
export const scoreboard = (): Picture =>
  drawing(
    330,
    120,
    box(0, 6, 330, 114, 22, '#5a3590') +
      box(0, 0, 330, 112, 22, '#7a4fb8') +
      box(12, 12, 306, 88, 14, '#2f2048') +
      each(8, (i) => dot(26 + i * 40, 6, 6, '#ffe79a')),
  );

/** To be hit as fast as possible. */
export const buzzer = (): Picture =>
  drawing(
    230,
    190,
    oval(115, 140, 112, 46, '#c98a2a') +
      oval(115, 130, 112, 46, '#ffc83d') +
      shape('M25 122Q25 20 115 20Q205 20 205 122Q205 158 115 158Q25 158 25 122Z', '#c22f3c') +
      shape('M25 108Q25 12 115 12Q205 12 205 108Q205 144 115 144Q25 144 25 108Z', '#f2483f') +
      oval(80, 44, 30, 14, '#ffb0a8', 'transform="rotate(-24 80 44)"'),
  );

/** What she looks like at the places of the meter. */
export const marks = {
  30: icon('face-with-hand-over-mouth', 54),
  80: icon('grinning-squinting-face', 54),
  150: icon('rolling-on-the-floor-laughing', 54),
};

/**
 * His two clothing colours, swapped: the second one for the ground and the main one for the
 * stripes.
 */
export const clownSock = (): { readonly sole: Picture; readonly toes: Picture } =>
  sock('#ffd23e', line('M18 80H92M20 110H90M22 140H88', '#3fb5a0', 12));

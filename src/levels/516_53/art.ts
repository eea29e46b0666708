/*
 * Draws the pictures of a level set in a gym, with its people, props and three full backgrounds.
 * The drawing helpers return pieces of SVG text that are joined with +, so whatever comes later in
 * a sum lies on top; drawing and scenery then turn the text into a Picture of a given size.
 * Coordinates therefore start at the top left and y grows downwards. Her heads and bodies are
 * separate pictures on a common ground, so that any mood can be put on any weight.
 */
import { chef, tough } from '../../art/cast';
import { cat } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { GROUND, HORIZON, PLACE, scenery, stood } from '../../art/places';
import { scales } from '../../art/things/hospital';
import { dumbbell } from '../../art/things/sundries';
import type { Picture } from '../../engine';

const { width, height } = PLACE;
const orange = '#ff8a2c';
/**
 * Serves several things at once: her trousers, the trainer, the dumbbell and parts of the entrance
 * all change with it.
 */
const blue = '#2f55c8';
const fur = '#f5a94f';
/**
 * Also a search key: burst finds the jersey in a finished body by this very text. It must stay
 * different from the other colours used there, or they would be recoloured too.
 */
const jersey = '#3fb28f';

/**
 * Her heads, her mouth and the slim body come from this one description, and star is derived from
 * it. The heavier bodies are drawn by hand below and share just the colour constants, so a change
 * of clothes here does not reach them.
 */
const trainee = cat.with({
  skin: fur,
  clothes: 'tracksuit',
  colour: jersey,
  second: '#ffffff',
  bottom: ['jeans', blue],
  shoes: ['sneakers', '#ffffff'],
});

/**
 * Drawn twice, once whole and once as dashes for the rings. With the path length counted as 100,
 * the dashes fall at 46 to 50, 61 to 65 and 76 to 80, and the gap of 300 keeps the pattern from
 * starting again. The butt ends make the rings flat; round ones would also turn the leading dash
 * of length 0 into a dot.
 */
const TAIL = 'M178 322Q312 334 300 236Q294 190 262 204';
/** Behind every body, on the ground of a figure. */
export const tail = drawing(
  320,
  380,
  line(TAIL, fur, 26) + line(TAIL, shaded(fur, 0.2), 26, 'pathLength="100" stroke-dasharray="0 46 4 11 4 11 4 300" style="stroke-linecap:butt"'),
);
/**
 * The tail goes in first and so stays behind her. The shift of 30 is the one slim and burst use as
 * well to bring a figure from the cast onto this wider ground.
 */
const tailed = (she: Picture): Picture => drawing(320, 380, inset(tail, 0, 0) + inset(she, 30, 0));
/**
 * The keys say what a face is for in this level, the values which expression serves it: eating is
 * delighted, straining is furious, almost is shy.
 */
export const heads = {
  sad: trainee.head('sad'),
  bored: trainee.head('bored'),
  calm: trainee.head('calm'),
  happy: trainee.head('happy'),
  proud: trainee.head('winking'),
  eating: trainee.head('delighted'),
  straining: trainee.head('furious'),
  shocked: trainee.head('shocked'),
  crying: trainee.head('crying'),
  almost: trainee.head('shy'),
} as const;

/** Lies over a face of any mood while she speaks. */
export const herMouth = trainee.mouth();

/**
 * Half of the 320 that tail and bodies are wide; body measures outwards from here to both sides.
 */
const MIDDLE = 160;

/** A body without a head, on the same ground and under the same chin as everybody's, so wide to each side. */
function body(half: number): Picture {
  // One outline that ends at a chosen height. It starts 26 to each side of the middle at y 203
  // however large half is, so the neck stays the same and each head fits. Stacked from long to
  // short, each blob leaves a strip of the one before it uncovered.
  const blob = (to: number, fill: string) =>
    shape(
      `M${MIDDLE - 26} 203Q${MIDDLE - half * 0.9} 206 ${MIDDLE - half} 262Q${MIDDLE - half} ${to - 12} ${MIDDLE - half * 0.6} ${to}Q${MIDDLE} ${to + 12} ${MIDDLE + half * 0.6} ${to}Q${MIDDLE + half} ${to - 12} ${MIDDLE + half} 262Q${MIDDLE + half * 0.9} 206 ${MIDDLE + 26} 203Z`,
      fill,
    );
  // Draws the same thing on both sides by turning a distance from the middle into an x. With half
  // at 120 the legs are 50.4 out, which gives 109.6 on the left and 210.4 on the right.
  const sides = (draw: (x: (out: number) => number) => string) => each([-1, 1], (side) => draw((out) => MIDDLE + side * out));
  // Legs, feet, arms and hands all grow with the body: 45.2 for a half of 120, 35.6 for one of 60.
  const thick = 26 + half * 0.16;
  // Legs, trousers, belly, jersey, arms, chin, from back to front. Above a half of 80 the fur
  // reaches 320 and leaves a belly of 18 under the jersey's 302; at 80 and below it is 4. The
  // widest half in use is 124, whose arms reach about 148 of the 160 on each side, so there is
  // little room for more. The 0.14 that shades the sleeves has to match the one burst looks for,
  // or they keep the jersey's colour.
  return drawing(
    MIDDLE * 2,
    380,
    sides(
      (x) =>
        line(`M${x(half * 0.42)} 318V348`, shaded(blue, 0.12), thick) +
        oval(x(half * 0.42 + 3), 362, thick * 0.62, 11, '#ffffff') +
        box(x(half * 0.42 + 3) - thick * 0.6, 366, thick * 1.2, 6, 3, '#c9d3e2'),
    ) +
      blob(334, blue) +
      blob(half > 80 ? 320 : 306, fur) +
      blob(302, jersey) +
      line(`M${MIDDLE} 212V306`, '#ffffff', 4) +
      sides((x) => line(`M${x(half * 0.66)} 222Q${x(half * 0.8)} 262 ${x(half * 0.6)} 300`, '#ffffff', 5)) +
      sides(
        (x) =>
          line(`M${x(half * 0.8)} 232Q${x(half + 16)} 250 ${x(half + 6)} 284`, shaded(jersey, 0.14), thick * 0.8) +
          dot(x(half + 5), 294, thick * 0.36, fur),
      ) +
      // Who is that heavy has more than one chin.
      oval(MIDDLE, 205, 24 + half * 0.14, 5 + half * 0.07, shaded(fur, 0.08)) +
      line(`M${MIDDLE - 16} 208Q${MIDDLE} ${209 + half * 0.06} ${MIDDLE + 16} 208`, shaded(fur, 0.24), 3),
  );
}

/**
 * Body and arms are separate drawings of the cast and the head is left out, so this one takes
 * loose heads just as the drawn bodies do.
 */
const slim = drawing(MIDDLE * 2, 380, inset(trainee.body('handsOnHips'), 30, 0) + inset(trainee.arms('handsOnHips'), 30, 0));
/** From the heaviest to the slimmest. */
export const bodies: readonly Picture[] = [body(120), body(100), body(80), body(60), slim];

/** Who she might be, as the mirror has it. */
const star = trainee.with({
  clothes: 'sundress',
  colour: '#ff5f9a',
  second: '#ffffff',
  bottom: null,
  shoes: null,
});
/**
 * Complete figures with their heads on, unlike the entries of bodies: the expression is fixed here
 * and cannot be exchanged.
 */
export const posing = tailed(star.whole('winking', 'handsOnHips'));
export const cheering = tailed(star.whole('happy', 'cheering'));
/** And what a burger does to that. */
export const burst = drawing(
  MIDDLE * 2,
  380,
  inset(tail, 0, 0) +
    inset(star.head('shocked'), 30, 0) +
    inset(body(124), 0, 0).replaceAll(jersey, '#ff5f9a').replaceAll(shaded(jersey, 0.14), '#d84a84').replaceAll(blue, '#ff5f9a'),
);
/**
 * The tiara is added for this picture alone; star itself stays bareheaded.
 */
export const dazzling = tailed(star.with({ hat: 'tiara', hatColour: '#ffd23e' }).whole('delighted', 'handsOnHips'));
export const dazzlingBack = tailed(star.whole('winking', 'waving'));

const coach = tough.with({ colour: blue, second: '#24306b', extras: [], hair: 'crop', hat: 'cap', hatColour: orange });
export const trainer = coach.whole('suspicious', 'crossedArms');
/**
 * Heads without bodies from the same coach as the standing trainer, so cap and hair agree when one
 * of them replaces his suspicious look.
 */
export const trainerFaces = { pleased: coach.head('happy'), furious: coach.head('furious') } as const;
export const trainerTalking = coach.whole('smug', 'pointingLeft');
export const trainersMouth = coach.mouth();
export const trainerCrying = coach.whole('crying', 'handOnHeart');

const cook = chef.with({ hat: null, hair: 'mohawk', hairColour: '#e8352c', colour: '#ffb020' });
export const host = cook.whole('delighted', { left: 'up', right: 'hip' }, icon('poultry-leg', 90));
export const hostsMouth = cook.mouth();

export const cola = (): Picture =>
  drawing(
    60,
    100,
    line('M34 30L42 4H54', '#e8352c', 6) +
      shape('M4 28H56L49 96Q30 102 11 96Z', '#d8352c') +
      shape('M7 52H53L51 72H9Z', '#ffffff') +
      box(0, 20, 60, 13, 6, '#f4f4f7') +
      line('M18 62q6 -6 12 0t12 0', '#d8352c', 4),
  );
export const weight = (): Picture => dumbbell(100, blue);

/**
 * A pane of mirror that reaches from y 510 to 28 above the ground. Its lowest 68 are painted as
 * reflected floor, and the gleams are placed by shares of the width so that they stay inside a
 * narrower pane. The hall sets three of 228 at x 8, 246 and 484, which leaves gaps of 10.
 */
const pane = (x: number, wide: number): string =>
  box(x, 510, wide, GROUND - 538, 6, '#cfe4fb') +
  shape(`M${x} ${GROUND - 96}H${x + wide}V${GROUND - 28}H${x}Z`, '#f2c9a0') +
  line(`M${x + wide * 0.2} ${GROUND - 190}L${x + wide * 0.55} 560M${x + wide * 0.42} ${GROUND - 170}L${x + wide * 0.66} 620`, '#eaf4ff', 12);

/** Three dumbbells on each of three boards. */
const rack = (): Picture =>
  drawing(
    190,
    250,
    box(8, 0, 12, 246, 4, '#3a4668') +
      box(170, 0, 12, 246, 4, '#3a4668') +
      each(
        [50, 126, 202],
        (y, row) => box(4, y, 182, 12, 4, '#5a6a94') + each(3, (i) => inset(dumbbell(52, [orange, '#ffffff', '#5fbf6f'][row]), 16 + i * 54, y - 29)),
      ),
  );

/** Where one cannot look away: the whole wall is a mirror. */
export const hall = (): Picture =>
  scenery(
    box(0, 0, width, GROUND + 10, 0, '#2f55c8') +
      each(7, (i) => shape(`M${i * 130 - 60} 0h60L${i * 130 - 130} 490h-60Z`, '#3a63d8')) +
      box(0, 488, width, GROUND - 500, 0, '#1f3a94') +
      pane(8, 228) +
      pane(246, 228) +
      pane(484, 228) +
      line(`M0 ${GROUND - 150}H${width}`, '#e8a860', 9) +
      box(0, GROUND - 18, width, 28, 0, '#ff8a2c') +
      shape(`M0 ${GROUND + 8}H${width}V${height}H0Z`, '#ffc78a') +
      line(
        each([56, 130, 230, 360, 520], (y) => `M0 ${GROUND + y}H${width}`) +
          each([-5, -3, -1, 1, 3, 5], (i) => `M${360 + i * 74} ${GROUND + 10}L${360 + i * 190} ${height}`),
        '#f2b070',
        4,
      ) +
      shape(`M150 ${GROUND + 200}H570L650 ${GROUND + 470}H70Z`, '#4f7af0') +
      line(`M164 ${GROUND + 214}H556L628 ${GROUND + 456}H92Z`, '#a9c2ff', 5) +
      stood(rack(), 286, 0.9, HORIZON - 80),
  );

/** What falls has to go through it first. */
export const hoop = (): Picture =>
  drawing(
    150,
    176,
    box(4, 0, 142, 100, 10, '#ffffff') +
      box(9, 5, 132, 90, 7, '#dfe9fb') +
      line('M50 44H100V84H50Z', orange, 7) +
      line('M34 106L46 168M58 110L62 172M92 110L88 172M116 106L104 168M38 128H112M44 150H106', '#ffffff', 4, 'opacity=".9"') +
      `<ellipse cx="75" cy="104" rx="46" ry="10" fill="none" stroke="#e8502c" stroke-width="9"/>`,
  );

/**
 * Frame, plate and dark field with a lamp at each end. No figures are drawn, so a score has to be
 * laid over it.
 */
export const scoreboard = (): Picture =>
  drawing(
    270,
    110,
    box(0, 0, 270, 106, 16, '#16204a') +
      box(8, 8, 254, 88, 10, '#263470') +
      box(18, 18, 234, 68, 6, '#10162f') +
      each([16, 254], (x) => dot(x, 52, 4, '#ffd23e')),
  );

/** Posts with a barbell across: whoever stands below it trains there, or gives in. */
export const station = (colour: string): Picture =>
  drawing(
    310,
    386,
    box(42, 90, 226, 292, 0, lighter(colour, 0.55), 'opacity=".42"') +
      each([30, 258], (x) => box(x, 30, 22, 354, 6, shaded(colour, 0.35)) + each(6, (i) => dot(x + 11, 130 + i * 42, 4, '#ffffff'))) +
      line('M4 46H306', '#b4bccb', 13) +
      each([0, 284], (x) => box(x, 4, 26, 84, 9, '#2b3350') + box(x + 6, 12, 5, 68, 2, '#5a6a94')) +
      box(40, 0, 230, 94, 16, shaded(colour, 0.25)) +
      box(45, 5, 220, 82, 13, colour),
  );

/** The day on which the third scale gave up. */
export const entrance = (): Picture =>
  scenery(
    box(0, 0, width, GROUND + 10, 0, '#ffb066') +
      each(6, (i) => box(i * 130, 0, 60, GROUND, 0, '#ffba78')) +
      box(0, GROUND - 24, width, 34, 0, blue) +
      shape(`M0 ${GROUND + 8}H${width}V${height}H0Z`, '#c3d2f7') +
      line(
        each([60, 150, 280, 450], (y) => `M0 ${GROUND + y}H${width}`),
        '#e6edff',
        6,
      ) +
      box(46, 470, 250, 190, 12, '#ffffff') +
      box(58, 482, 226, 166, 6, blue) +
      inset(icon('high-voltage'), 196, 520, 74) +
      stood(scales(), 274, 0.72, HORIZON - 336) +
      stood(scales(), 288, 0.72, HORIZON - 306) +
      line('M630 1206l26 14M656 1200l-22 26', '#e8352c', 6),
  );

/**
 * Two sagging shapes, the darker one first so that it shows as the edge below the pale top. The
 * upper rim drops from y 26 at the ends to 46 in the middle, and the short lines stick up out of
 * it like broken springs.
 */
export const crushed = (): Picture =>
  drawing(
    330,
    70,
    shape('M20 30Q90 52 165 50T310 30L318 52Q240 70 165 68T12 52Z', '#7fb8d8') +
      shape('M20 26Q90 48 165 46T310 26L304 42Q240 58 165 58T26 42Z', '#dff1fa') +
      line('M60 30L46 12M86 36L80 14M270 30L286 10M246 36L252 14', '#8b99ad', 5),
  );

/** Tells the weight, as long as it can. */
export const dial = (): Picture =>
  drawing(
    200,
    480,
    box(90, 120, 22, 356, 6, '#8b99ad') + box(0, 0, 200, 130, 20, '#4a5a7a') + box(14, 14, 172, 102, 12, '#172038') + dot(100, 136, 10, '#e8352c'),
  );

/**
 * The chequered wall draws a tile only where column plus row is odd; elsewhere the empty text adds
 * nothing and the red behind shows through. The three lamps hang at x 150, 360 and 570. The floor
 * lines fan out from x 360, from steps of 90 at the ground to steps of 230 at the bottom edge,
 * which gives the floor its depth.
 */
export const chickenShop = (): Picture =>
  scenery(
    box(0, 0, width, GROUND + 10, 0, '#c8342c') +
      each(8, (i) => each(10, (j) => ((i + j) % 2 ? box(i * 90, j * 90 + 40, 90, 90, 0, '#d2463a') : ''))) +
      box(70, 430, 580, 110, 20, '#8f1f1c') +
      box(80, 438, 560, 94, 14, '#ffc83d') +
      inset(icon('rooster'), 98, 440, 84) +
      inset(icon('poultry-leg'), 540, 444, 80) +
      each(
        3,
        (i) => line(`M${150 + i * 210} 540V610`, '#5a1a18', 5) + shape(`M${106 + i * 210} 646Q${150 + i * 210} 580 ${194 + i * 210} 646Z`, '#ffe08a'),
      ) +
      box(0, GROUND - 16, width, 28, 0, '#8f1f1c') +
      shape(`M0 ${GROUND + 8}H${width}V${height}H0Z`, '#f7e0b0') +
      line(
        each([70, 170, 310, 480], (y) => `M0 ${GROUND + y}H${width}`) +
          each([-4, -2, 0, 2, 4], (i) => `M${360 + i * 90} ${GROUND}L${360 + i * 230} ${height}`),
        '#e8c98a',
        4,
      ),
  );

/** A bench on steel, with the rivets showing. */
export const bench = (): Picture =>
  drawing(
    380,
    120,
    each([40, 190, 340], (x) => box(x - 12, 30, 24, 86, 4, '#5a6a80')) +
      each(3, (i) =>
        moved(0, i * 17, box(6, 0, 368, 16, 5, i % 2 ? '#8b99ad' : '#a9b6c8') + each([24, 110, 190, 270, 356], (x) => dot(x, 8, 3.5, '#4a5a70'))),
      ),
  );
/**
 * The two lower buckets come after the upper one, so their contents overlap its foot and the three
 * read as a pile.
 */
export const buckets = (): Picture => {
  // Drawn around its own corner and then moved. The legs come first, so that the tub hides their
  // lower ends, and the rim goes over both. They rise 34 above that corner, so y must be at least
  // 34 or they leave the picture; the top bucket, at 40, has 6 to spare.
  const bucket = (x: number, y: number) =>
    moved(
      x,
      y,
      each([14, 40, 66], (dx) => inset(icon('poultry-leg'), dx - 14, -34, 56)) +
        shape('M0 4H100L86 96H14Z', '#ffffff') +
        shape('M18 4H42L42 96H28ZM60 4H84L74 96H60Z', '#e8352c') +
        box(-4, -2, 108, 13, 6, '#ffd36e'),
    );
  return drawing(240, 240, bucket(70, 40) + bucket(10, 140) + bucket(126, 140));
};

/** The mirror before which she cannot get enough. */
export const grandMirror = (): Picture =>
  drawing(
    330,
    560,
    box(0, 0, 330, 560, 40, '#c98a2a') +
      box(8, 8, 314, 544, 34, '#ffc83d') +
      box(26, 26, 278, 508, 22, '#cfe4fb') +
      line('M60 210L160 70M80 300L230 90', '#eaf4ff', 16),
  );

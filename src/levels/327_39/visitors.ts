/*
 * Draws the figures of a level as nodes, each with several named looks that are handed to one
 * `choice`. A `person` gives body, head and arms as separate drawings, and hand-drawn shapes are
 * slipped in between, so the order of the layers decides what hides what. `role` joins the looks,
 * an inactive mouth and an optional trigger in one scaled node, and derives its height from that
 * scale so that figures of different size stand on the same floor. The exports are these nodes and
 * a list of persons whose clothes match the first four.
 */
import { box, dot, drawing, each, inset, line, moved, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { shaded } from '../../art/palette';
import { type Mood, type Person, type PoseName, person, STANDS } from '../../art/people';
import { beating, once } from '../../art/things/moving';
import { at, type NodeDef, node, type Picture } from '../../engine';
import { choice } from '../toolkit/scene';

/** On what they stand. */
const FLOOR = -206;

/** Somebody so much larger than in his own units. */
const role = (name: string, size: number, trigger: NodeDef | null, mouth: Picture | null, ...looks: readonly NodeDef[]): NodeDef =>
  node(
    name,
    at(0, FLOOR + STANDS * size, { width: 220, height: 340, scale: size }),
    choice('looks', {}, 0, ...looks),
    mouth && picture('mouth', mouth, { active: false }),
    trigger,
  );

// --- the customer in a coat full of patches ----------------------------------------------------------------------------

const RAG = '#9a8a68';
const miser = person({
  hair: 'balding',
  hairColour: '#b8b4b0',
  beard: 'chinMoustache',
  skin: '#e8b088',
  clothes: 'coat',
  colour: RAG,
  second: '#7a6a50',
});
/**
 * Each patch is turned about its own middle, stitches included: the first box spans 94 to 118 and
 * 238 to 260, so its middle lies beside the pivot 106, 250. The zigzags below have the coat's own
 * colour and read as a torn hem.
 */
const patches =
  `<g transform="rotate(-8 106 250)">${box(94, 238, 24, 22, 3, '#7f9ab8')}${line('M94 243h-4M94 253h-4M118 243h4M118 253h4M100 238v-4M112 238v-4M100 260v4M112 260v4', '#4a3a2a', 2)}</g>` +
  `<g transform="rotate(10 152 306)">${box(140, 296, 24, 20, 3, '#c87a5a')}${line('M140 301h-4M140 311h-4M164 301h4M164 311h4M146 296v-4M158 296v-4', '#4a3a2a', 2)}</g>` +
  line('M96 330l4 12l5 -9l5 11l4 -12M150 330l4 10l5 -8l5 9', RAG, 5);
/** A bit of his gold, which shows between the rags. */
const glint = line('M112 212Q130 226 148 212', '#ffd23e', 5);
/**
 * Derived from the miser, so that hair, beard and skin stay the same when the looks change. The
 * rag colour returns as a cardigan over the red shirt.
 */
const rich = miser.with({ clothes: 'shirt', colour: '#c8303c', second: '#2b2633', coat: ['cardigan', RAG], extras: ['sunglasses'] });
/**
 * Each chain hangs lower and starts wider than the one before; the dashes make its links. A
 * quadratic curve sinks half way to its control point: the last has its ends at 210 and its
 * control point at 292.2, so it reaches about 251, just behind the pendant, whose top is at 245.
 */
const chains =
  each(
    [18, 32, 46],
    (drop, i) =>
      `<path d="M${110 - i * 3} 210Q130 ${214 + drop * 1.7} ${150 + i * 3} 210" fill="none" stroke="#ffc83d" stroke-width="${7 - i * 0.5}" stroke-dasharray="8 2.5"/>`,
  ) +
  dot(130, 258, 13, '#ffc83d') +
  dot(130, 258, 8, '#fff0a8') +
  line('M126 252H134M130 252V264', '#c98a1c', 3);
/**
 * What is added lies over the clothes but under head and arms, so a beard or a held thing covers
 * it.
 */
const dressed = (who: Person, mood: Mood, pose: PoseName, more: string, thing?: Picture): Picture =>
  layered(who.body(pose), more, who.head(mood, pose), who.arms(pose, thing));

/**
 * The trigger is a bare area without a picture. It scales with the figure: 130 by 170 become 169
 * by 221 outside.
 */
const oldMan = role(
  '0',
  1.3,
  node('trigger', at(0, -74, { width: 130, height: 170 })),
  miser.mouth(),
  picture('plain', dressed(miser, 'shy', 'holding', glint + patches, icon('bowl-with-spoon', 52))),
  picture('exposed', dressed(rich, 'smug', 'handsOnHips', chains), {}, picture('sparkle', sparkleMark(64), at(52, -30), beating())),
  picture('wronged', dressed(rich.with({ extras: [] }), 'furious', 'phoning', chains, icon('mobile-phone', 40))),
);

// --- the girl behind her hair ------------------------------------------------------------------------------------------

const HAIR = '#2b2230';
/**
 * Bald, because the long hair is drawn apart from the person: `curtain` before the cut, `stumps`
 * after it. The brown of `hairColour` is repeated by hand in the leg hair and the stubble.
 */
const bruiser = person({
  hair: 'bald',
  hairColour: '#4a3228',
  beard: 'fullBeard',
  skin: '#dba27a',
  clothes: 'dress',
  colour: '#ff8fb8',
  second: '#ffffff',
  extras: ['scar'],
});
/**
 * Drawn over the body in both looks, so this hint can be seen before the hair is cut.
 */
const legHair = line('M104 328l-5 4M112 334l-5 4M104 340l-5 4M146 328l5 4M154 336l5 4M146 342l5 4M118 326l4 5M140 330l-4 5', '#4a3228', 2.5);
/**
 * Drawn in the head's units. It has to follow the head in the layers, or the bearded face would
 * show.
 */
const curtain = onHead(
  shape(
    'M384 70C590 70 640 260 632 470Q630 690 600 800Q560 760 540 810Q510 770 480 820Q440 780 410 826Q384 780 350 826Q320 780 286 820Q260 770 226 810Q200 760 168 800Q138 690 136 470C128 260 178 70 384 70Z',
    HAIR,
  ) + line('M384 84V760M300 110Q250 400 262 770M468 110Q518 400 506 770M230 170Q180 420 200 740M538 170Q588 420 568 740', '#5a4a68', 9),
);
const bow = moved(130, 58, shape('M0 0L-34 -18V18ZM0 0L34 -18V18Z', '#ff5f91') + dot(0, 0, 9, '#ff9fc0'));
/**
 * Comes after the curtain, which would otherwise hide it. The exposed look does without it, as the
 * beard itself shows there.
 */
const stubble = line('M96 232l-8 12M108 238l-6 13M152 238l6 13M164 232l8 12', '#4a3228', 4);
/**
 * Mirrored at 384, with tips down to 262 near the middle and 300 further out, so the face below is
 * free, which the curtain covered.
 */
const stumps = onHead(
  shape('M206 330Q190 130 384 120Q578 130 562 330L536 250L508 300L470 214L430 262L384 196L340 262L300 214L262 300L232 250Z', HAIR),
);
/**
 * The lowest layer of the exposed look, so that the feet stand in front of the fallen hair.
 */
const cuttings = line('M60 366q14 -10 26 0M90 372q12 -12 26 -2M150 370q14 -10 28 0M184 366q12 -9 24 2', HAIR, 7);

const longHair = role(
  '1',
  1.3,
  null,
  // No mouth: it is behind her hair.
  null,
  picture('plain', layered(bruiser.body('handOnHeart'), legHair, bruiser.head('calm'), curtain, stubble, bow, bruiser.arms('handOnHeart'))),
  picture('exposed', layered(cuttings, bruiser.body('gasping'), legHair, bruiser.head('shocked'), stumps, bow, bruiser.arms('standing'))),
);

// --- the very tall customer ---------------------------------------------------------------------------------------------

const COAT = '#7a5a3c';
/**
 * The canvas for two persons, one above the other. Coat and hanging legs use its units directly;
 * what belongs to a person goes through `small`.
 */
const TALL = { width: 260, height: 420 } as const;
const upper = person({ hair: 'crop', clothes: 'jumper', colour: '#3fa89a' });
const lower = person({ hair: 'bowl', clothes: 'jumper', colour: '#ffb938', second: '#3f5fa8' });
/**
 * Fits a person's drawing into the tall canvas. The shift of 34 centres it: a person's middle is
 * at 130, and 34 + 0.74 × 130 is about 130, half of the 260.
 */
const small = (shown: Picture | string, y: number): string => moved(34, y, typeof shown === 'string' ? shown : inset(shown, 0, 0), 'scale(.74)');
/**
 * The lower person starts 117 further down, about 158 of a person's own units, so the two overlap
 * and the layers must settle who is in front.
 */
const TOP = 20;
const BOTTOM = 137;
/**
 * Takes the same height as the head it sits on; a smaller one lifts it off, as in the exposed
 * look, where it flies 8 units higher.
 */
const hat = (y: number): string =>
  small(
    onHead(
      shape('M120 190Q384 130 648 190Q660 214 640 220Q384 170 128 220Q108 214 120 190Z', '#4a3826') +
        shape('M236 178Q232 40 316 44Q384 78 452 44Q536 40 532 178Q384 140 236 178Z', '#5a4630'),
    ),
    y,
  );
/**
 * Has to cover both bodies, yet lie under the upper head. The lower head is not drawn at all in
 * that look; the two eyes stand for it.
 */
const coatShut =
  shape('M104 206Q130 226 156 206Q196 216 204 260L216 400Q130 416 44 400L56 260Q64 216 104 206Z', COAT) +
  shape('M104 206L130 250L156 206L170 214L132 286L92 214Z', shaded(COAT, 0.22)) +
  line('M132 286V406', shaded(COAT, 0.3), 4) +
  each([300, 344, 384], (y) => dot(120, y, 6, '#ffd97a')) +
  line('M66 252Q40 290 58 330M194 252Q220 290 202 330', shaded(COAT, 0.12), 26) +
  // Somebody looks out between two buttons.
  shape('M140 306Q164 296 186 308Q164 330 140 322Z', '#2b2018') +
  dot(156, 312, 7, '#ffffff') +
  dot(174, 312, 7, '#ffffff') +
  dot(157, 313, 3.5, '#2b1020') +
  dot(175, 313, 3.5, '#2b1020');
/** The hand that comes out of the coat for sweets. */
const reach = picture(
  'reach',
  drawing(
    130,
    50,
    line('M12 28Q50 36 92 26', '#ffb938', 22) + line('M104 24L120 14M106 26L124 25M104 30L119 37', '#f8cfac', 7) + dot(102, 26, 11, '#f8cfac'),
  ),
  at(16, -146, { anchorX: 0, active: false }),
  outlined('word', '糖！', 34, at(150, 6)),
  once(1.6, { scale: [0, 1, 0.9, 1, 0.9, 1, 0] }),
);
/**
 * The upper person's legs, mirrored at 130. They are drawn after the lower body and before the
 * lower head, so that he sits on the other's shoulders.
 */
const legsDown = each(
  [-1, 1],
  (side) =>
    line(`M${130 + side * 34} 274Q${130 + side * 56} 290 ${130 + side * 50} 330`, '#46557a', 24) +
    shape(
      `M${130 + side * 50 - 16} 350Q${130 + side * 50 - 16} 328 ${130 + side * 50} 328Q${130 + side * 50 + 16} 328 ${130 + side * 50 + 16} 350Z`,
      '#3a3340',
    ),
);
/**
 * Two halves mirrored at 130, with a gap that widens from 52 units near the top to over 100 at the
 * hem and lets the lower person be seen.
 */
const coatOpen = shape(
  'M100 208Q60 216 52 262L22 398Q50 412 76 402Q84 300 104 240ZM160 208Q200 216 208 262L238 398Q210 412 184 402Q176 300 156 240Z',
  COAT,
);

/**
 * The looks are 420 high and raised by 20, so their top edge is at 20 + 210 = 230. The mouth's
 * canvas is 460 high and not raised, which gives 230 as well: that is why the 40 are added, and
 * the mouth meets the face. Change one and the other has to follow.
 */
const tall = role(
  '2',
  1.2,
  node('trigger', at(0, -70, { width: 170, height: 210 })),
  // His middle is higher than that of the others.
  drawing(TALL.width, TALL.height + 40, small(upper.mouth(), TOP)),
  picture(
    'plain',
    drawing(TALL.width, TALL.height, small(lower.body(), BOTTOM) + small(upper.body(), TOP) + coatShut + small(upper.head('calm'), TOP) + hat(TOP)),
    at(0, 20),
    reach,
  ),
  picture(
    'exposed',
    drawing(
      TALL.width,
      TALL.height,
      small(upper.body('cheering'), TOP) +
        small(upper.head('shocked'), TOP) +
        hat(TOP - 8) +
        small(lower.body(), BOTTOM) +
        coatOpen +
        legsDown +
        small(lower.head('hurt'), BOTTOM) +
        small(lower.arms('holding'), BOTTOM),
    ),
    at(0, 20),
  ),
);

// --- the gentleman with the moustache -----------------------------------------------------------------------------------

const swindler = person({
  hair: 'slick',
  clothes: 'tuxedo',
  colour: '#3a3548',
  second: '#8f2f3a',
  hat: 'topHat',
  hatColour: '#2b2633',
  extras: ['monocle'],
});
/**
 * Mirrored at 75, but for the pale strip on the right, which is turned about its own middle.
 */
const whiskers = (): Picture =>
  drawing(
    150,
    60,
    shape('M75 22Q54 2 34 18Q18 32 4 14Q2 48 36 50Q62 50 75 34Q88 50 114 50Q148 48 146 14Q132 32 116 18Q96 2 75 22Z', '#5c3526') +
      line('M70 26Q50 14 34 30M80 26Q100 14 116 30', '#8a5a3c', 4) +
      box(108, 2, 30, 13, 2, '#fff3b0', 'transform="rotate(-24 123 8)" opacity=".95"'),
  );

/**
 * Here the trigger is the moustache itself. It is a child beside the looks, not part of them, so
 * changing the look does not take it away.
 */
const gentleman = role(
  '3',
  1.2,
  picture('trigger', whiskers(), at(0, 2, { angle: -7 })),
  swindler.mouth(),
  picture('plain', swindler.whole('smug', 'handOnHeart')),
  picture(
    'exposed',
    swindler.whole('scared', 'cheering'),
    {},
    text('word', '贼', 36, at(0, 10, { color: 0xd8303a }), { outline: 4, outlineColor: 0xffffff }),
  ),
);

// --- the leader ---------------------------------------------------------------------------------------------------------

const director = person({
  hair: 'slick',
  belly: true,
  clothes: 'suit',
  colour: '#2f3f6b',
  second: '#d9a53a',
  beard: 'moustacheTwirl',
  extras: ['glasses'],
});
/**
 * His looks have names of their own, so code that switches `plain` and `exposed` does not fit him.
 */
const leader = role(
  'leader',
  1.3,
  null,
  director.mouth(),
  picture('normal', director.whole('angry', 'pointingLeft')),
  picture('fail', director.whole('furious', 'cheering')),
  picture('succ', director.whole('delighted', { right: 'aside' }, icon('red-envelope', 62))),
);

/**
 * The first four stand at the index that is their name; the leader has to stay behind them.
 */
export const roles = [oldMan, longHair, tall, gentleman, leader];

/**
 * Repeats the dress colours of the bearded figure and shares `HAIR`, so that both can pass for the
 * same customer. A change to one is needed in the other too.
 */
const belle = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'longStraight',
  hairColour: HAIR,
  clothes: 'dress',
  colour: '#ff8fb8',
  second: '#ffffff',
});
const short = person({ hair: 'sideCombed', clothes: 'coat', colour: COAT, second: '#5a4630' });
const magnate = person({ hair: 'balding', belly: true, beard: 'moustacheTwirl', clothes: 'tuxedo', colour: '#3a3548', second: '#8f2f3a' });

/** Who the files speak of. */
export const clients: readonly Person[] = [rich.with({ extras: [] }), belle, short, magnate];

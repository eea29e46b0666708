/*
 * Draws the people, sharks, frights and pool guests of the night as layered pictures. Shapes are
 * strings joined with +, and what comes later in a string lies on top of what comes before. The
 * human senior and the shark share one figure: bare takes his clothes over and leaves the head to
 * skull and face. The keys of the groups of faces, such as sly or caught, are the moods that actor
 * turns into named pictures and the scenes ask for by name.
 */
import { box, dot, drawing, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { sweatMark } from '../../art/marks';
import { lighter, shaded } from '../../art/palette';
import { FIGURE, type Mood, person } from '../../art/people';
import { faceOf } from '../../art/people/face';
import type { Picture } from '../../engine';

// --- who works here --------------------------------------------------------------------------------------------------

/** An open mouth, over whatever the face has there. */
const speaking = (skin: string): Picture =>
  layered(
    onHead(
      oval(384, 528, 78, 50, skin) +
        shape('M340 498Q384 510 428 498Q428 552 384 554Q340 552 340 498Z', '#8a1f2b') +
        shape('M356 544Q384 524 412 544Q400 554 384 554Q368 554 356 544Z', '#f0716b'),
    ),
  );

/**
 * The one figure behind all the trainee's faces; owner and cool are made from it, so a change of
 * hair or clothes here reaches the yacht as well.
 */
const newcomer = person({ hair: 'tuft', clothes: 'worker', colour: '#ff8a3c', second: '#fff3d6', hat: 'cap', hatColour: '#ff8a3c' });
/**
 * Only the hat differs from the newcomer; everything else is taken over.
 */
const owner = newcomer.with({ hat: 'guard', hatColour: '#ffffff' });
/**
 * Takes the figure as an argument, so that the worker and the yacht owner can strike the same
 * pose, each in his own hat.
 */
const cool = (who: typeof newcomer): Picture => who.with({ extras: ['sunglasses'] }).whole('smug', 'handsOnHips');

/**
 * Has to match the skin of the face it covers, as the oval in speaking hides the mouth that is
 * already drawn there.
 */
export const traineesMouth = speaking('#f8cfac');
/**
 * The keys are names that the tasks use: startled when something is found, scared when the teeth
 * come out, cool after the last answer in the hall.
 */
export const trainee = {
  calm: newcomer.whole('calm'),
  startled: newcomer.whole('shocked', 'gasping'),
  scared: newcomer.whole('scared', 'hidingFace'),
  cool: cool(newcomer),
};
/** At home he looks a little different. */
export const yachtsman = { calm: owner.whole('happy', 'handsOnHips'), scared: owner.whole('scared', 'gasping'), cool: cool(owner) };

/**
 * The disguise is paler than the shark beneath it, and speaking(PALE) uses the same colour for the
 * patch around his mouth.
 */
const PALE = '#b5cddc';
const SHARK = '#7fa3c4';
/**
 * Derived from SHARK, so that skull, tail and maw keep the same pair of colours when that one is
 * changed.
 */
const BELLY = lighter(SHARK, 0.72);
/**
 * The blue of his clothes is also the blue of the bulge in places.ts; the two have to agree for
 * the bulge to look like part of his overalls.
 */
const human = person({
  skin: PALE,
  hair: 'slick',
  hairColour: '#2c4468',
  clothes: 'worker',
  colour: '#2f6fb0',
  second: '#ffd84a',
  hat: 'cap',
  hatColour: '#2f6fb0',
});
/**
 * Hat and hair go because the skull is laid over this head. Only the body and the arms of this
 * figure are drawn, never its own face.
 */
const bare = human.with({ skin: SHARK, hat: null, hair: 'bald' });

/** From ear to ear, and two rows deep. */
const jaws =
  shape('M178 440Q384 520 590 440Q586 600 384 610Q182 600 178 440Z', '#5a1226') +
  shape('M300 594Q384 540 468 594Q430 608 384 608Q338 608 300 594Z', '#f0716b') +
  shape('M184 446Q384 522 584 446L566 502L540 468L512 524L482 482L450 536L418 488L384 540L350 488L318 536L286 482L256 524L228 468L202 502Z', '#fff') +
  shape(
    'M206 534L232 512L258 572L286 534L316 592L348 552L384 604L420 552L452 592L482 534L510 572L536 512L562 534Q530 606 384 612Q238 606 206 534Z',
    '#fff',
  ) +
  line('M178 440Q384 520 590 440', '#2b1a2e', 11);

/**
 * The order matters: showTeeth in NightTask shows number 1, so the jaws have to come second, after
 * the ordinary speaking mouth.
 */
export const seniorsMouths = [speaking(PALE), layered(onHead(jaws))];
export const welcome = { calm: human.whole('calm', 'waving') };
/** The senior in the sharks' hall; at first he whistles. */
export const senior = {
  innocent: human.whole('kissing', 'handsOnHips'),
  caught: layered(human.whole('shy', 'handsOnHips'), inset(sweatMark(40), 186, 70)),
  sly: human.whole('smug'),
  hungry: human.whole('delighted', 'holding'),
  full: human.whole('happy', 'handOnHeart'),
  puzzled: human.whole('shocked', 'thinking'),
};

/**
 * The back fin comes first and is partly covered by the head; belly, gills and nostrils follow on
 * top. There are no eyes or mouth in it, since face adds them according to the mood.
 */
const skull =
  shape('M300 190Q330 40 470 -10Q430 80 470 190Z', shaded(SHARK, 0.12)) +
  shape('M384 130C524 130 612 250 606 410C602 540 506 604 384 604C262 604 166 540 162 410C156 250 244 130 384 130Z', SHARK) +
  shape('M170 458Q280 400 384 440Q488 400 598 458Q574 602 384 604Q194 602 170 458Z', BELLY) +
  line('M180 330Q196 366 186 404M204 322Q222 362 212 404M588 330Q572 366 582 404M564 322Q546 362 556 404', shaded(SHARK, 0.34), 9) +
  oval(366, 452, 7, 5, shaded(SHARK, 0.5)) +
  oval(402, 452, 7, 5, shaded(SHARK, 0.5));
/**
 * The eyes sit 20 higher unless told otherwise. fright asks for 60, which leaves more room for the
 * maw below them.
 */
const face = (mood: Mood, up = 20) => faceOf(mood, { brows: '#2c4468', iris: '#1c2b45', lashes: false, lips: null, eyesUp: up });

/**
 * The same sheet in two states: a green tick across it once it is paid, and until then a short red
 * line at the foot, where the sum would stand.
 */
const bill = (paid: boolean): Picture =>
  drawing(
    84,
    100,
    box(3, 3, 78, 94, 5, '#ffffff', 'stroke="#b9c6d6" stroke-width="3"') +
      inset(icon('house'), 24, 8, 36) +
      line('M16 54H68M16 66H68M16 78H50', '#9fb0c4', 5) +
      (paid ? line('M14 62L36 84L74 34', '#3cc46b', 13) : line('M52 84H70', '#f2483f', 7)),
  );
/**
 * Same order as the senior's mouths, with the jaws second, but the patch behind the speaking mouth
 * has the colour of the belly, which covers the lower face of the skull.
 */
export const sharksMouths = [speaking(BELLY), layered(onHead(jaws))];
/** The senior without his disguise. */
export const shark = {
  calm: layered(bare.body(), onHead(skull + face('crying')), bare.arms('holding', bill(false))),
  free: layered(bare.body(), onHead(skull + face('happy')), bare.arms('cheering'), inset(bill(true), -2, 60, 62), inset(icon('key'), 196, 66, 56)),
};

/** As much of him as looks in at a window. */
export const bust = (): Picture => drawing(FIGURE.width, 250, inset(shark.calm, 0, 0));

/**
 * Both shapes run to the right edge, at x 150, where the tail is cut straight. The belly colour is
 * laid over the lower half, and the line shades the upper fluke.
 */
export const tail = (): Picture =>
  drawing(
    150,
    150,
    shape('M150 96Q96 112 70 86Q40 110 4 100Q40 78 46 56Q34 26 46 2Q78 20 92 52Q112 74 150 66Z', SHARK) +
      shape('M150 96Q96 112 70 86Q40 110 4 100Q50 98 76 74Q110 96 150 86Z', BELLY) +
      line('M46 12Q66 30 74 52', shaded(SHARK, 0.2), 5),
  );
/**
 * The base is flat on the lower edge, at y 90, so that the rim of a bucket drawn in front can hide
 * the cut.
 */
export const fin = (): Picture =>
  drawing(90, 90, shape('M8 90Q16 24 84 4Q62 44 78 90Z', SHARK) + line('M26 78Q34 46 58 28M48 82Q50 62 60 48', shaded(SHARK, 0.2), 5));

// --- frights ---------------------------------------------------------------------------------------------------------

/** A mouth that fills the screen; there is room for words in it. */
const maw = (skin: string, belly: string) =>
  shape('M120 470Q384 380 648 470Q700 760 384 790Q68 760 120 470Z', belly) +
  shape('M156 486Q384 410 612 486Q650 736 384 756Q118 736 156 486Z', '#5a1226') +
  shape('M240 736Q384 640 528 736Q470 756 384 756Q298 756 240 736Z', '#f0716b') +
  shape('M156 486Q384 410 612 486L596 560L560 494L524 572L482 484L436 566L384 480L332 566L286 484L244 572L208 494L172 560Z', '#fff') +
  shape(
    'M160 650L196 628L226 712L262 676L300 752L340 706L384 760L428 706L468 752L506 676L542 712L572 628L608 650Q590 740 384 758Q178 740 160 650Z',
    '#fff',
  ) +
  line('M156 486Q384 410 612 486', shaded(skin, 0.6), 12);

/**
 * The skull's own lower face lies under the maw, so the order of the first three parts must stay.
 * Extra things are joined on last and therefore lie in front of the teeth.
 */
export const fright = (mood: Mood, ...things: readonly string[]): Picture =>
  drawing(700, 800, moved(-34, 30, skull + face(mood, 60) + maw(SHARK, BELLY) + things.join(''), 'scale(.98)'));

// --- guests ----------------------------------------------------------------------------------------------------------

/** Half out of the water, with a stare that has seen other trainees. */
export function dolphin(colour: string, mood: 'hungry' | 'happy' | 'cross'): Picture {
  // Belly and shadows are worked out from the one colour that is passed in, so a dolphin of
  // another colour needs nothing else.
  const belly = lighter(colour, 0.7);
  const dark = '#1c2b45';
  // A hungry dolphin keeps its mouth shut; happy and cross ones both open it.
  const open = mood !== 'hungry';
  // All three looks are built and one is picked by the mood, so a new mood needs an entry here as
  // well as in the type.
  const eye = {
    hungry: dot(196, 118, 22, '#fff') + dot(200, 120, 9, dark) + line('M172 100Q196 88 220 102', dark, 8),
    happy: line('M176 126Q196 96 218 126', dark, 9),
    cross: dot(196, 120, 22, '#fff') + dot(202, 122, 8, '#d8353a') + line('M168 92L222 112', dark, 10),
  }[mood];
  // Only a cross dolphin shows teeth. They are placed in the open mouth, which cross always has,
  // so they cannot be lost in the closed branch.
  const teeth = mood === 'cross' ? shape('M236 152l10 18l10 -17l10 18l10 -17l10 17l10 -18Z', '#fff') : '';
  // The water comes last: the body ends flat at y 330, the foot of the picture, and the pale ovals
  // hide that edge.
  return drawing(
    340,
    330,
    shape('M66 200Q4 190 2 130Q40 150 84 140Z', shaded(colour, 0.15)) +
      shape('M58 330Q30 190 96 100Q150 34 214 48Q256 60 264 104Q262 170 244 210Q232 270 246 330Z', colour) +
      shape('M246 148Q236 170 214 176Q170 200 150 330H246Q232 270 244 210Q256 180 258 148Z', belly) +
      (open
        ? shape('M240 116L334 112Q340 126 326 134L250 152Z', '#8a1f2b') +
          shape('M240 92Q290 88 332 106Q338 118 324 120L244 132Z', colour) +
          shape('M236 150Q284 152 316 168Q322 182 304 184Q262 188 232 178Z', belly) +
          teeth
        : shape('M240 100Q290 98 330 120Q336 140 318 144Q280 148 240 152Z', colour) +
          shape('M238 130Q290 136 326 134Q326 146 312 148Q276 152 240 156Z', belly) +
          line('M246 132Q290 138 324 132', shaded(colour, 0.4), 5)) +
      eye +
      shape('M120 236Q84 262 76 318Q130 306 150 250Z', shaded(colour, 0.15)) +
      oval(150, 326, 140, 14, '#e6fbff', 'opacity=".85"') +
      oval(60, 312, 22, 8, '#ffffff', 'opacity=".8"') +
      oval(256, 314, 26, 8, '#ffffff', 'opacity=".8"'),
  );
}

/** It was not there a minute ago. It has brought its own cutlery. */
export function blackWater(happy: boolean): Picture {
  // A side of -1 bends the arm to the left and 1 to the right. From x 112 with side -1 the hand
  // ends at 92; from 448 with side 1 it ends at 468. Each pair adds up to 560, the width, so the
  // arms mirror each other.
  const arm = (x: number, side: number) => line(`M${x} 170Q${x + side * 34} 130 ${x + side * 20} 74`, '#150f26', 26);
  // Happy eyes are arcs 48 wide, so the one at 232 runs from 208 to 256. Otherwise they are open,
  // with upright slits for pupils.
  const eye = (x: number) =>
    happy ? line(`M${x - 24} 152Q${x} 118 ${x + 24} 152`, '#ffe14a', 11) : oval(x, 144, 28, 22, '#ffe14a') + oval(x, 146, 6, 18, '#150f26');
  return drawing(
    560,
    290,
    oval(280, 196, 276, 88, '#0c0818') +
      oval(280, 186, 262, 76, '#1b1430') +
      line('M70 190Q120 160 190 168M380 232Q450 230 492 196', '#4a3a7a', 6) +
      shape('M160 206Q150 70 280 66Q410 70 400 206Q280 240 160 206Z', '#150f26') +
      arm(112, -1) +
      arm(448, 1) +
      inset(icon('fork-and-knife'), 50, 4, 84) +
      inset(icon('spoon'), 428, 4, 84) +
      eye(232) +
      eye(328) +
      (happy ? shape('M226 176Q280 196 334 176Q326 216 280 218Q234 216 226 176Z', '#ff6f7f') : line('M246 194q17 -14 34 0t34 0', '#ffe14a', 8)),
  );
}

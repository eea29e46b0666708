/*
 * Draws a patient from his first dreams through a bite to his recovery, with the nurse, the bed,
 * the road and the rooms around him. The people are derived from one another: `dreamer` leads to
 * `bitten` and that to `sick`, so a change to an early one shows in all that follow. Figures that
 * never vary are built once, when the module loads, while furniture and scenery are functions that
 * draw anew at each call. Full backgrounds go through `scenery`, and smaller parts are meant to be
 * laid over them or over each other.
 */
import { aunt, boy, grandmother, monk, patient, doctor as plainDoctor, nurse as plainNurse, policeman } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import type { Mood } from '../../art/people';
import { PLACE, scenery } from '../../art/places';
import { drip } from '../../art/things/hospital';
import { tinted } from '../../art/treatments';
import type { Picture } from '../../engine';

const { width, height } = PLACE;
/**
 * Shared by the nurse's clothes, the blanket, the hospital's edge and the ward's wall, so they
 * change colour together.
 */
const mint = '#6fd6b8';
const asphalt = '#67717f';
const venom = '#6fb52c';

const dreamer = patient.with({ clothes: 'superhero', colour: '#2fa88a', second: '#ffffff', hat: null, hair: 'spiky' });
export const dreamerOffers = dreamer.whole('delighted', { left: 'hip', right: 'wave' });
const bitten = dreamer.with({ extras: ['redNose'] });
export const bite = bitten.head('shocked');
/**
 * The mouth comes from the bitten face, with the red nose already among its extras.
 */
export const dreamerSpeaks = bitten.mouth();

const sick = bitten.with({ hat: 'bandage', hatColour: '#ffffff' });
/**
 * A strength of 0 returns the head as it is, without a tint.
 */
const green = (mood: Mood, strength: number) => (strength ? tinted(sick.head(mood), venom, strength) : sick.head(mood));
/** In bed, from the greenest on. */
export const lying: readonly Picture[] = [green('scared', 0.6), green('sleeping', 0.42), green('sad', 0.26), green('bored', 0.1)];
/**
 * The same 0.1 as the last head in `lying` and as `dozingMouth`. A mouth laid over a face has to
 * carry that face's tint, or its patch would stand out.
 */
export const dozing = green('sleeping', 0.1);
/** Laid over the greenest, and over whom the treatments have helped. */
export const [sickMouth, dozingMouth] = [tinted(sick.mouth(), venom, 0.6), tinted(sick.mouth(), venom, 0.1)] as const;
/**
 * The only picture taken straight from `sick` alone without a tint, in contrast to the heads in
 * bed.
 */
export const sitting = sick.whole('delighted', 'cheering');

const runner = plainNurse.with({ colour: mint, second: '#ffffff' });
/**
 * Two steps that differ only in the foot put forward, so showing them by turns makes her run
 * without her arms or size jumping.
 */
export const running = [
  runner.whole('calm', { back: true, stance: 'stepLeft', left: 'up', right: 'up' }),
  runner.whole('calm', { back: true, stance: 'stepRight', left: 'up', right: 'up' }),
] as const;
export const nurseSpeaks = runner.mouth();
export const nurseFaces = [runner.head('happy'), runner.head('furious'), runner.head('shocked')] as const;

/** Too well to be pushed any more: now he carries her. */
export const cured = drawing(
  400,
  500,
  inset(runner.whole('scared', 'lying'), 10, 0) + inset(sick.whole('happy', { stance: 'stepLeft', left: 'up', right: 'up' }), 70, 120),
);

/** More legs than a patient should have. */
export const weaver = drawing(
  420,
  380,
  each([-1, 1], (side) =>
    each(4, (i) => {
      // Mirrors the legs about the middle at 210: 40 outwards is 170 on the left and 250 on the
      // right.
      const x = (out: number) => 210 + side * out;
      // Four pairs, 30 apart, starting at 212, 242, 272 and 302.
      const y = 212 + i * 30;
      // The knee is the bend of the curve, and its height shrinks from 74 to 50 down the body. The
      // first leg on the right runs from (250, 212), pulled towards (330, 138), to (360, 246).
      // Every second foot stands 18 further out. The head is laid over the legs afterwards.
      return (
        line(`M${x(40)} ${y}Q${x(120)} ${y - 74 + i * 8} ${x(150 + (i % 2) * 18)} ${y + 34}`, '#3f6f2a', 15) +
        dot(x(150 + (i % 2) * 18), y + 36, 10, '#2f5420')
      );
    }),
  ) + inset(tinted(sick.head('winking'), venom, 0.55), 80, 0),
);

/**
 * Seen from above. The wheels are painted first and reach 13 to each side of x 20 and 210, while
 * the frame spans 22 to 208, so only their outer parts stick out.
 */
export const bed = (): Picture =>
  drawing(
    230,
    300,
    each([20, 210], (x) => each([56, 262], (y) => oval(x, y, 13, 22, '#2f3744') + oval(x, y, 5, 10, '#aeb8c6'))) +
      box(22, 14, 186, 278, 18, '#8b99ad') +
      box(30, 22, 170, 262, 14, '#ffffff') +
      box(44, 32, 142, 84, 24, '#dff3ee') +
      box(50, 37, 130, 70, 20, '#f4fffb'),
  );

/**
 * The darker copy beneath ends 8 lower and shows as a thick hem. The cross is drawn in relative
 * steps from (94, 66): its arms reach from 70 to 144, so it is centred on 107, half the width of
 * 214. The hands use the same canvas and fit on the same spot.
 */
export const blanket = (): Picture =>
  drawing(
    214,
    170,
    shape('M8 14Q107 -10 206 14V156Q107 174 8 156Z', shaded(mint, 0.16)) +
      shape('M8 8Q107 -12 206 8V148Q107 166 8 148Z', mint) +
      shape('M8 8Q107 -12 206 8V30Q107 10 8 30Z', '#ffffff') +
      shape('M94 66h26v24h24v26h-24v24h-26v-24h-24v-26h24Z', '#ffffff'),
  );
/** They hold on to it. */
export const hands = (): Picture =>
  drawing(
    214,
    170,
    each([62, 152], (x) => box(x - 13, 8, 26, 22, 10, '#f8cfac') + line(`M${x - 4} 14v10M${x + 4} 14v10`, shaded('#f8cfac'), 2.5)),
  );

/** Straight on, with three lanes; what moves on it is laid over it. */
export const road = (): Picture =>
  scenery(box(0, 0, width, height, 0, '#a5e3c4') + box(100, 0, 520, height, 0, '#eef4f2') + box(112, 0, 496, height, 0, asphalt));

/**
 * Two darker balls behind and a brighter one in front. With a size of 20 it reaches 22 to each
 * side, 20 above `y` and 12 below it.
 */
const shrub = (x: number, y: number, size: number, fill: string): string =>
  dot(x - size * 0.5, y, size * 0.6, shaded(fill, 0.1)) +
  dot(x + size * 0.5, y, size * 0.6, shaded(fill, 0.1)) +
  dot(x, y - size * 0.3, size * 0.7, fill);

/** Nobody at the roadside has ever seen a bed so fast. */
const people = [
  grandmother.whole('shocked', 'gasping'),
  policeman.whole('furious', 'pointingRight'),
  boy.whole('happy', 'cheering'),
  aunt.whole('suspicious', 'phoning'),
  monk.whole('calm', 'handOnHeart'),
] as const;
/**
 * As many as there are people, and chosen by the same index, so each animal keeps its person.
 */
const animals = [icon('turtle'), icon('cat'), icon('hatching-chick'), icon('rabbit'), icon('snail')] as const;

/** A length of road with its markings, a few traces of life, and green at its sides. */
export const piece = (kind: number): Picture => {
  // The seed depends on the kind, so neighbouring pieces do not ask for the same scatter. Of the
  // 20 numbers, the shrubs below use indices 0 to 8, some of them twice.
  const chances = scattered(20, kind + 3);
  // Falls back to 0, so that a gap in the list gives a plain position and not NaN in the drawing.
  const at = (i: number) => chances[i] ?? 0;
  // One of these is picked by the remainder of 4, while people and animals repeat after 5 and
  // sides after 2. The whole combination therefore returns only after 20 kinds.
  const traces = [
    line('M330 250l24 14l-10 20l26 16', shaded(asphalt, 0.3), 5) + oval(520, 120, 40, 22, shaded(asphalt, 0.14)),
    dot(196, 300, 32, shaded(asphalt, 0.35)) + dot(196, 300, 25, '#8b95a3') + line('M180 292h32M180 302h32M180 312h32', asphalt, 5),
    line('M470 40Q486 130 462 230M502 40Q518 130 494 230', shaded(asphalt, 0.16), 11),
    box(176, 90, 84, 120, 6, shaded(asphalt, 0.1)),
  ];
  // The dashes run from 20 to 170 and from 232 to 382, with 62 between them. From 382 to the next
  // piece's first dash at 424 + 20 is 62 again, so pieces laid end to end show no seam; a new
  // length would have to keep this. Kind 1 puts the policeman on the right at 596 and the cat on
  // the left at 20.
  return drawing(
    width,
    424,
    each([280, 440], (x) => box(x - 7, 20, 14, 150, 4, '#ffffff') + box(x - 7, 232, 14, 150, 4, '#ffffff')) +
      (traces[kind % traces.length] ?? '') +
      each(3, (i) => shrub(i % 2 ? 74 : 22, 50 + i * 150 + at(i) * 40, 20 + at(i + 2) * 9, '#4fb58c')) +
      each(3, (i) => shrub(i % 2 ? 646 : 698, 40 + i * 150 + at(i + 4) * 40, 20 + at(i + 6) * 9, '#63c49a')) +
      // On one side and on the other by turns.
      inset(people[kind % people.length] as Picture, kind % 2 ? 596 : -14, 150, 138) +
      inset(animals[kind % animals.length] as Picture, kind % 2 ? 20 : 636, 250, 62),
  );
};

/** All above the end of the road. */
export const sky = (): Picture =>
  drawing(
    width,
    560,
    box(0, 0, width, 548, 0, '#dff7f0') +
      each(
        [
          [110, 330, 1],
          [590, 290, 1.2],
          [360, 210, 0.9],
        ],
        ([x, y, s]) =>
          moved(x, y, dot(-34, 4, 24, '#fff') + dot(0, -12, 32, '#fff') + dot(34, 2, 26, '#fff') + box(-58, 4, 118, 26, 13, '#fff'), `scale(${s})`),
      ) +
      shape('M0 500Q120 440 250 500T500 490T720 486V548H0Z', '#b9ecd4') +
      each([20, 76, 130, 590, 650, 704], (x, i) => shrub(x, 530, 34 + (i % 3) * 6, i % 2 ? '#63c49a' : '#4fb58c')) +
      box(0, 540, width, 20, 0, '#8fd8b6') +
      box(112, 540, 496, 20, 0, '#8e98a6'),
  );

/** The aim, with a screen on its roof for all who come along. */
export const hospital = (): Picture =>
  drawing(
    560,
    168,
    box(4, 84, 552, 84, 6, '#f4f8fa') +
      box(4, 84, 552, 10, 3, mint) +
      each([24, 74, 452, 502], (x) => box(x, 108, 34, 34, 4, '#8fcdf2') + line(`M${x + 17} 108v34`, '#ffffff', 3)) +
      box(126, 92, 308, 76, 4, '#ffffff') +
      box(136, 104, 288, 40, 8, '#2f9a78') +
      box(20, 0, 520, 88, 20, '#3f8f78') +
      box(26, 5, 508, 76, 16, '#5fc4a4') +
      box(36, 13, 488, 60, 12, '#1d3a3a') +
      dot(72, 43, 23, '#ffffff') +
      shape('M66 27h12v10h10v12h-10v10h-12v-10h-10v-12h10Z', '#2f9a78') +
      line('M102 43H108L113 29L121 57L127 37L131 43H138', '#5ff0a8', 4),
  );

/** What ties the nurse to the bed. */
export const straps = (): Picture => drawing(90, 160, line('M8 156L34 6M82 156L56 6', '#e8505b', 8) + box(26, 0, 38, 13, 5, '#b8323c'));

/** The air that rushes by. */
export const streak = (): Picture => drawing(8, 130, box(0, 0, 8, 130, 4, '#ffffff', 'opacity=".5"'));

/** A road sign over one half of the road, as high as a bed with its nurse. */
export const gantry = (colour: string): Picture =>
  drawing(
    260,
    400,
    each([4, 238], (x) => box(x, 20, 18, 376, 5, '#8b95a3') + box(x + 4, 20, 5, 370, 2, '#c9d1db')) +
      box(0, 0, 260, 196, 16, '#ffffff') +
      box(7, 7, 246, 182, 11, colour) +
      box(22, 196, 216, 200, 0, lighter(colour, 0.5), 'opacity=".22"'),
  );

/** The room of somebody with great plans. */
export const den = (): Picture =>
  scenery(
    box(0, 0, width, 1100, 0, '#bfe8da') +
      each(6, (i) => box(i * 130 + 10, 0, 54, 1080, 0, '#cbeee2')) +
      box(0, 1070, width, 30, 0, '#ffffff') +
      box(0, 1100, width, 600, 0, '#7d8794') +
      line('M0 1180H720M0 1300H720M0 1460H720', '#8d97a4', 6) +
      box(14, 480, 154, 220, 10, '#ffffff') +
      box(22, 488, 138, 204, 6, '#3f7fd0') +
      inset(dreamer.bust('smug'), 24, 550, 134) +
      shape('M91 500l8 17l19 2l-14 13l4 19l-17 -10l-17 10l4 -19l-14 -13l19 -2Z', '#ffd23e') +
      line(
        'M720 380L470 400M720 380L500 520M720 380L590 640M720 380L690 690M560 392Q566 440 592 470T660 530T706 556M490 399Q506 470 548 510T640 590T698 640',
        '#ffffff',
        5,
      ) +
      box(500, 1010, 190, 16, 5, '#c98a4f') +
      inset(icon('spider'), 590, 946, 64) +
      box(516, 946, 60, 64, 10, '#dff3fa', 'opacity=".8"') +
      box(512, 936, 68, 16, 5, '#e8505b'),
  );

/** A thread with a spider at its end. */
export const spider = (): Picture => drawing(130, 760, line('M65 0V660', '#ffffff', 5) + inset(icon('spider'), 0, 630, 130));

const medic = plainDoctor;
export const doctor = medic.whole('shocked', 'pointingUp');
/**
 * Made from `runner`, so she wears the same uniform as on the road.
 */
export const nurse = runner.whole('shocked', 'gasping');
/** The bitten patient, climbing in a superhero's suit. */
export const climber = bitten.with({ clothes: 'superhero' }).whole('delighted', { stance: 'stepRight', left: 'up', right: 'up' });

/**
 * Each ring of the web is four curves around (300, 780). Their bends lie at 0.4 of the radius and
 * pull the threads inwards: for 40, the curve from (260, 780) to (300, 740) is drawn towards (284,
 * 764). The straight threads reach 260 from the middle, just past the largest ring of 250. The
 * drip and the window come last and cover what lies behind them.
 */
export const ward = (): Picture =>
  scenery(
    box(0, 0, width, 1190, 0, '#e3f6f0') +
      each(9, (i) => line(`M0 ${i * 130 + 60}H720`, '#f3fdfa', 5)) +
      box(0, 960, width, 230, 0, mint) +
      box(0, 950, width, 14, 0, '#ffffff') +
      box(0, 1174, width, 24, 0, '#ffffff') +
      box(0, 1198, width, 502, 0, '#9aa5b2') +
      line('M0 1290H720M0 1400H720M0 1540H720', '#aab4c0', 6) +
      each([40, 110, 180, 250], (r) =>
        line(
          `M${300 - r} 780Q${300 - r * 0.4} ${780 - r * 0.4} 300 ${780 - r}Q${300 + r * 0.4} ${780 - r * 0.4} ${300 + r} 780Q${300 + r * 0.4} ${780 + r * 0.4} 300 ${780 + r}Q${300 - r * 0.4} ${780 + r * 0.4} ${300 - r} 780Z`,
          '#ffffff',
          5,
        ),
      ) +
      line('M40 780H560M300 520V1040M116 596L484 964M484 596L116 964', '#ffffff', 5) +
      inset(drip(), 590, 900, 100) +
      box(560, 500, 130, 150, 10, '#ffffff') +
      box(570, 510, 110, 130, 5, '#8fcdf2'),
  );

/*
 * Draws the pictures of the station level: the platform, the train with its faces, the passengers
 * and what they bring. Small helpers return pieces of SVG as strings, which are joined in painting
 * order, later ones on top, and made into a picture of fixed size; inset puts a finished picture
 * back into such a string. EDGE, TRAIN, windows and DOORWAY are exported so that other code can
 * place things by the same measures as the drawings. The passengers stand in queue order, and the
 * keys 1 to 10 of their lines match the indexes 0 to 9 here.
 */
import { clerk, grandfather, grandmother, guard, hero, witch, youngMan } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Person, person } from '../../art/people';
import { down, PLACE, scenery } from '../../art/places';
import { parkBench } from '../../art/things/seats';
import { tinted } from '../../art/treatments';
import type { Picture } from '../../engine';

const { width, height } = PLACE;
/**
 * Shared by the station roof, the counter, the train's band and its door leaf, so that they change
 * colour together.
 */
const LEAF = '#4fb85f';

// --- the station ------------------------------------------------------------------------------------------------------

/** The platform's edge. */
export const EDGE = -62;

/**
 * A quadratic curve rises only half as far as its control point, hence twice the height: for a
 * hill 130 tall the control point is at 240 and the top at 110, which is 130 above the foot at
 * -20.
 */
const hill = (x: number, wide: number, tall: number, fill: string) =>
  shape(`M${x} ${down(-20)}Q${x + wide / 2} ${down(-20 + 2 * tall)} ${x + wide} ${down(-20)}Z`, fill);
/**
 * Reaches from 440 down to the platform's edge, 440 + 62 = 502 long. The narrow white strip lights
 * its left side.
 */
const pillar = (x: number) => box(x, down(440), 22, 440 - EDGE, 0, '#dbe7ea') + box(x, down(440), 7, 440 - EDGE, 0, '#ffffff');

/**
 * Painted from the back forwards: sky, clouds, hills, pillars, roof, track, platform. The roof's
 * green edge has to follow the pillars because it hides where they end, and the rails have to
 * follow the sleepers they lie on.
 */
export const station = (): Picture =>
  scenery(
    box(0, 0, width, height, 0, '#d3f0fb') +
      oval(160, down(300), 70, 20, '#ffffff') +
      oval(210, down(312), 50, 24, '#ffffff') +
      oval(560, down(250), 60, 18, '#ffffff') +
      hill(-80, 420, 130, '#bfe6b4') +
      hill(260, 540, 170, '#a9dba0') +
      hill(80, 330, 80, '#8fcf8a') +
      pillar(16) +
      pillar(682) +
      shape(`M0 0H${width}V${down(446)}Q360 ${down(410)} 0 ${down(446)}Z`, '#f4f9f7') +
      line(`M0 ${down(446)}Q360 ${down(410)} ${width} ${down(446)}`, LEAF, 12) +
      box(0, down(-16), width, 60, 0, '#a6a096') +
      line(
        each(13, (i) => `M${i * 60 + 12} ${down(-24)}v34`),
        '#7f7a72',
        12,
      ) +
      line(`M0 ${down(-28)}H${width}M0 ${down(-52)}H${width}`, '#5f6a72', 6) +
      box(0, down(EDGE), width, height, 0, '#f1f4f1') +
      box(0, down(EDGE), width, 14, 0, '#c3ccc6') +
      box(0, down(EDGE - 24), width, 12, 0, '#ffd23e') +
      line(
        each([130, 220, 330, 460, 610], (y) => `M0 ${down(EDGE) + y}H${width}`) +
          `M200 ${down(EDGE) + 40}L60 ${height}M520 ${down(EDGE) + 40}L660 ${height}`,
        '#dde5de',
        5,
      ),
  );

const master = guard.with({ colour: '#3f7fd0', hatColour: '#34609a' });
/**
 * Takes the man as a piece of SVG already put in place and paints him over the bench. Both of his
 * pictures use this canvas, so the bench stays still when he wakes.
 */
const onBench = (him: string): Picture => drawing(260, 200, inset(parkBench('#5fae6a').sized(250), 5, 50) + him);
/** He has seen it rush through every day for thirty years. */
export const stationMaster = {
  asleep: onBench(inset(master.whole('sleeping', 'lying').sized(210), 22, 28)),
  awake: onBench(inset(master.whole('shocked', 'sitting').sized(132), 66, 6)),
};

/** For what travellers leave behind. */
export const counter = (): Picture =>
  drawing(
    width,
    520,
    box(0, 14, width, 506, 0, shaded(LEAF, 0.16)) +
      box(0, 0, width, 26, 0, lighter(LEAF, 0.5)) +
      box(14, 38, width - 28, 88, 16, lighter(LEAF, 0.66)),
  );

/**
 * The rim is 12 wide and leaves 250 - 24 by 150 - 24, that is 226 by 126, exactly the size of the
 * drama that goes inside. Change one and the other has to follow.
 */
export const screenFrame = (): Picture =>
  drawing(250, 150, box(0, 0, 250, 150, 14, '#3a4a52') + box(12, 12, 226, 126, 6, '#16242b') + line('M40 110L110 26M70 118L130 46', '#24363f', 12));
const bride = person({ woman: true, hair: 'parted', rearHair: 'shoulderHigh', clothes: 'wedding', colour: '#ffffff', second: '#ff9fb8' });
/** The last of eighty parts. */
export const drama = (): Picture =>
  drawing(
    226,
    126,
    box(0, 0, 226, 126, 6, '#ffb3c7') +
      dot(113, 60, 52, '#ffe1ea') +
      inset(youngMan.bust('kissing', 78), 32, 14) +
      inset(bride.bust('kissing', 78), 116, 14) +
      inset(icon('red-heart'), 99, 4, 28),
  );

// --- the train --------------------------------------------------------------------------------------------------------

export const TRAIN = { width: 1060, height: 220 } as const;
/** Where its windows and its door are, from the left. */
export const windows = [232, 300, 368, 560, 632, 704, 776, 848, 920, 992];
/**
 * The centre of the door, in the wide gap between the windows at 368 and 560. Counted from the
 * middle of the train it is 481 - 530 = -49.
 */
export const DOORWAY = 481;

/**
 * The nose points left and the flat end is on the right. The paths have 1060 written out, so a new
 * TRAIN.width alone would not lengthen the body. The face is left out, since it is a picture of
 * its own that changes with the situation.
 */
export const train = (): Picture =>
  drawing(
    TRAIN.width,
    TRAIN.height,
    shape('M1060 10H270Q120 14 40 120Q-2 168 10 190Q16 206 50 206H1060Z', '#ffffff', 'stroke="#b9c9c4" stroke-width="4"') +
      shape('M1060 150H26Q4 172 10 190Q16 206 50 206H1060Z', LEAF) +
      shape('M1060 138H36L28 148H1060Z', '#ffd23e') +
      shape('M206 26Q140 40 92 96Q84 108 98 110H206Z', '#2f4a55') +
      each(windows, (x) => box(x - 29, 40, 58, 72, 12, '#2f4a55') + box(x - 25, 44, 50, 64, 9, '#a9e3f2')) +
      box(DOORWAY - 44, 24, 88, 178, 8, '#24363f') +
      box(DOORWAY - 36, 32, 72, 170, 4, '#ffe9b0') +
      box(30, 206, 1030, 10, 4, '#4a5a60') +
      each([90, 170, 330, 410, 610, 690, 850, 930], (x) => dot(x, 206, 13, '#3a464c') + dot(x, 206, 5, '#a9b8b4')),
  );

/**
 * A little larger than the lit opening of 72 by 170, so it covers that completely and still fits
 * into the dark frame of 88. With its top at 32, its green begins at 150, level with the band on
 * the train.
 */
export const leaf = (): Picture =>
  drawing(
    76,
    172,
    box(0, 0, 76, 172, 4, '#ffffff', 'stroke="#b9c9c4" stroke-width="3"') + box(14, 16, 48, 70, 10, '#a9e3f2') + box(0, 118, 76, 54, 0, LEAF),
  );

/**
 * Each eye is drawn around its own zero point and then moved; one argument serves for both. The
 * hearts of 'melting' bypass this but keep the places: 46 wide from (104, 58), the first is
 * centred on (127, 81), next to (128, 82).
 */
const eyes = (left: string, right = left): string => moved(128, 82, left) + moved(176, 72, right);
/**
 * x and y shift the pupil, with y counting downwards: (0, -6) looks up and (-6, 2) looks ahead
 * along the track. The pupil keeps its size when r grows, which makes the stare wider.
 */
const ball = (x: number, y: number, r = 17) => dot(0, 0, r, '#ffffff') + dot(x, y, 7, '#1c2b33');
const mouthAt = (shapes: string) => moved(72, 150, shapes);
/**
 * One canvas size for all faces, with nothing behind them, so that one can replace another without
 * a jump.
 */
const faceOf = (...shapes: readonly string[]): Picture => drawing(300, 220, shapes.join(''));

/** What it makes of the situation. */
export const trainFaces = {
  rushing: faceOf(eyes(ball(-6, 2) + line('M-18 -20L14 -10', '#ffffff', 7)), mouthAt(line('M-22 4Q4 18 26 -2', '#24363f', 7))),
  startled: faceOf(eyes(ball(0, 0, 21)), mouthAt(oval(0, 6, 13, 17, '#24363f'))),
  /** One more is on its way in. */
  stuffed: faceOf(
    eyes(ball(0, 5, 19) + shape('M-20 0A20 20 0 0 1 20 0Z', '#8fa6ad')),
    each([34, 106], (x) => dot(x, 156, 30, '#ffffff', 'stroke="#b9c9c4" stroke-width="4"') + oval(x, 160, 16, 11, '#ffb3a8')),
    oval(70, 164, 22, 24, '#4a1520') + inset(icon('brown-mushroom', 58), 41, 118),
    shape('M226 18Q244 44 236 54Q226 62 216 54Q208 44 226 18Z', '#5fb8f0'),
  ),
  bound: faceOf(
    mouthAt(line('M-20 10Q0 -6 20 8', '#24363f', 7)),
    line('M66 118Q130 70 216 60', '#e8505b', 46),
    line('M80 112Q140 74 210 64', '#ffffff', 7, 'stroke-dasharray="18 16"'),
    shape('M216 60L270 20L284 62L262 66L286 104L232 92Z', '#e8505b'),
    dot(222, 62, 19, '#c23a48'),
  ),
  floating: faceOf(eyes(ball(0, -6, 19)), mouthAt(line('M-18 2Q0 22 20 0', '#24363f', 7))),
  melting: faceOf(
    each(
      [
        [104, 58],
        [154, 48],
      ],
      ([x, y]) => inset(icon('red-heart'), x, y, 46),
    ),
    mouthAt(shape('M-22 0H24Q22 26 0 26Q-20 26 -22 0Z', '#8a1f2b')),
  ),
  slow: faceOf(eyes(ball(0, 6) + shape('M-18 0A18 18 0 0 1 18 0Z', '#8fa6ad')), mouthAt(line('M-14 6H18', '#24363f', 7))),
} as const satisfies Record<string, Picture>;
/**
 * Follows the keys above, so a new face is known here at once. This depends on satisfies:
 * declaring the object as a Record<string, Picture> would let any string pass as a face.
 */
export type TrainFace = keyof typeof trainFaces;

/**
 * Partly transparent, so that what is frozen stays visible. It is large enough for a face of 300
 * by 220, not for the whole train.
 */
export const ice = (): Picture =>
  drawing(
    330,
    270,
    shape(
      'M10 262L2 130L40 60L96 84L130 14L196 60L250 24L300 90L326 262Z',
      '#bff0ff',
      'opacity=".72" stroke="#ffffff" stroke-width="7" stroke-linejoin="round"',
    ) +
      line('M50 110L90 200M130 60L110 130M230 90L260 190M180 150L200 230', '#ffffff', 9, 'opacity=".85"') +
      inset(icon('snowflake'), 128, 150, 70),
  );

/**
 * Four puffs around x, of which the inner two sit 14 higher: i % 3 is 0 for the first and the
 * last.
 */
const cloud = (x: number) => each([-44, -16, 16, 44], (by, i) => dot(x + by, 316 - (i % 3 ? 14 : 0), 26, '#ffffff'));
/**
 * The same path twice, first broad and green, then narrow and yellow as a stripe along its middle.
 * Both bodies end at y 304, at x 288 and 404, where the clouds painted afterwards cover the cut
 * ends.
 */
const scales = (path: string) => line(path, '#00d26a', 54) + line(path, '#fcd53f', 12);
/** Its neck and its tail come up from the clouds. */
export const dragonTail = (): Picture =>
  drawing(
    480,
    370,
    scales('M80 262C180 262 140 134 220 134C296 134 288 220 288 304') +
      scales('M404 304C394 230 388 196 432 140') +
      shape('M404 146Q396 92 450 62Q440 102 462 118Q446 130 448 158Z', '#ff7a3c') +
      cloud(288) +
      cloud(404),
  );

export const openUmbrella = (): Picture => icon('umbrella', 250);

// --- who waits --------------------------------------------------------------------------------------------------------

const listener = youngMan.with({ colour: '#ff7fa8' });
/** In their queue, the first one first. */
export const passengers: readonly Person[] = [
  person({
    woman: true,
    hair: 'fringe',
    rearHair: 'pigtails',
    clothes: 'qipao',
    colour: '#e8603c',
    second: '#ffd23e',
    // As round and brown as the mushroom.
    hat: 'headscarf',
    hatColour: '#9a4f48',
  }),
  person({
    woman: true,
    hair: 'parted',
    rearHair: 'longWavy',
    hairColour: '#dfe9f5',
    clothes: 'gown',
    colour: '#8fd0f5',
    second: '#ffffff',
    hat: 'tiara',
    hatColour: '#a9e3ff',
  }),
  grandfather.with({ clothes: 'robe', colour: '#8a5fc0', second: '#ffd23e' }),
  listener,
  clerk,
  grandmother.with({ colour: '#e8505b' }),
  person({
    woman: true,
    hair: 'swept',
    rearHair: 'neckHigh',
    clothes: 'coat',
    colour: '#ffd23e',
    second: '#ffd23e',
    hat: 'hood',
    hatColour: '#ffd23e',
  }),
  person({ woman: true, hair: 'swept', rearHair: 'longStraight', hairColour: '#8a5a34', clothes: 'jumper', colour: '#7ed06a', second: '#46557a' }),
  hero.with({ second: '#ffd23e' }),
  witch,
];

/** Over his ears, as long as he hears nothing else. */
export const headphones = (): Picture => listener.with({ hat: 'headphones', hatColour: '#3f8fe0' }).piece('hat', 'standing') as Picture;

/** A bag that tells what it is for. */
export const bag = (colour: string, badge: Picture, open: boolean): Picture =>
  drawing(
    130,
    130,
    line('M36 50Q36 8 65 8Q94 8 94 50', shaded(colour, 0.3), 9) +
      shape('M12 44H118L126 116Q126 126 114 126H16Q4 126 4 116Z', colour) +
      (open ? oval(65, 46, 52, 15, shaded(colour, 0.6)) : shape('M12 44H118L122 66Q65 92 8 66Z', lighter(colour, 0.3))) +
      inset(badge, 44, 76, 42),
  );

/** It shines, and there are three of it. */
export const pearl = (colour: string, size: number): Picture =>
  drawing(
    100,
    100,
    dot(50, 50, 46, lighter(colour, 0.5), 'opacity=".6"') +
      dot(50, 50, 37, colour, 'stroke="#ffffff" stroke-width="4"') +
      line('M34 62Q30 40 50 38Q66 38 64 52Q60 64 50 56', lighter(colour, 0.65), 6) +
      dot(36, 34, 6, '#ffffff'),
  ).sized(size);

export const redPants = (): Picture => tinted(icon('briefs'), '#f0281e', 0.85);

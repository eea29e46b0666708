/*
 * Draws the pictures for a level in which a groom loses one bride after another, and works out
 * where his parts belong. He is cut into trunk, face, arms and legs so that a scene can swap or
 * hide each of them; the offsets count up from his soles and carry the same scale as the pictures.
 * His true love is cut up in the same way, so that the veil can take her hair along. The crowd,
 * the groom in stone and the scenery are whole pictures.
 */
import { bride as anyBride, groom as anyGroom } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { shaded } from '../../art/palette';
import { FIGURE, type Mood, type PoseName } from '../../art/people';
import { PLACE, stood } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import { bush, tree } from '../../art/things/city';
import { greyed } from '../../art/treatments';
import type { Picture } from '../../engine';

/**
 * Offsets must be multiplied by this just as the pictures are, or his parts drift away from each
 * other.
 */
const TALL = 0.83;
/**
 * Counted down from the top edge of a figure's canvas, before his legs are lengthened.
 */
const SOLES = 372;
/** How much longer his legs are than anybody else's. */
const LEGS = 74;
/** Where the jacket ends. */
const HEM = 306;
const SUIT = '#3f7f78';
const TROUSERS = shaded(SUIT, 0.2);

/** His own head, and what lies on it. */
const groom = anyGroom.with({ hair: 'bald', colour: SUIT, second: '#ff7f9f' });
/**
 * Goes by the picture's own width, so small canvases keep the scale of whole figures: the mouth's
 * 44 becomes 36.52. Use it once per picture, since a second pass shrinks it again.
 */
const life = (shown: Picture): Picture => shown.sized(shown.width * TALL);

/** Where the middle of a figure's canvas is over his soles. */
export const UP = (SOLES + LEGS - FIGURE.height / 2) * TALL;
/**
 * The canvas ends at HEM, which cuts off his ordinary legs. The longer ones are pictures of their
 * own.
 */
export const trunk = (): Picture => life(drawing(FIGURE.width, HEM, inset(groom.body(), 0, 0)));
/**
 * The trunk shares its top edge with the figure but is shorter, so its middle lies half the
 * difference higher.
 */
export const TRUNK = UP + ((FIGURE.height - HEM) / 2) * TALL;
export const face = (mood: Mood): Picture => life(groom.head(mood));
export const arms = (pose: PoseName): Picture => life(groom.arms(pose));
/**
 * The hand is measured from the middle of the figure's canvas; adding UP makes it a height over
 * the soles.
 */
export const handAt = (pose: PoseName) => {
  const { x, y } = groom.handAt(pose, 'right');
  return { x: x * TALL, y: UP + y * TALL };
};
/**
 * The same head lends the hair, so it fits the bald one. The negative insets cut a window of 150
 * by 120 out of the figure's canvas, starting at 55, 44.
 */
export const toupee = (): Picture =>
  life(drawing(150, 120, inset(groom.with({ hair: 'bowl', hairColour: '#a8582a' }).piece('hair') as Picture, -55, -44)));
export const shine = (): Picture => life(drawing(60, 40, line('M8 32Q14 12 34 8', '#ffffff', 8) + dot(48, 8, 4, '#ffffff')));

/**
 * An ordinary leg of 74 plus LEGS makes 148. The shoe and the sock have fixed heights and do not
 * follow a change here.
 */
const LEG = 74 + LEGS;
const foot = shape('M8 146Q6 124 26 124Q46 124 46 146Z', '#2b2430') + line('M10 145H44', '#1a1520', 3.5);
/**
 * The sole is drawn at 146 and the middle of the canvas is at 74, so the middle belongs 72 above
 * the soles: 72 * 0.83 = 59.76.
 */
export const LEG_AT = { x: 19 * TALL, y: (LEG / 2 - 2) * TALL } as const;
/** Much hair, and a sock that does not match anything. */
export const bareLeg = (): Picture => {
  // One list serves both directions: the first 44 numbers place the hairs across, the next 44
  // down.
  const hairs = scattered(90, 7);
  const strokes = each(44, (i) => `M${16 + (hairs[i] ?? 0) * 18} ${4 + (hairs[i + 44] ?? 0) * 84}q${i % 2 ? 9 : -9} 3 ${i % 2 ? 12 : -12} 11`);
  // Later parts cover earlier ones: the sock hides the ends of hairs that hang below 96, and the
  // shoe hides the end of the sock.
  return life(
    drawing(
      52,
      LEG,
      line(`M26 0V${LEG - 20}`, '#f8cfac', 20) +
        line(strokes, '#4a342c', 2.4) +
        box(15, 96, 22, 36, 4, '#ff5f6f') +
        each([100, 112, 124], (y) => box(15, y, 22, 5, 0, '#ffffff')) +
        foot,
    ),
  );
};
/**
 * Has the same canvas as the bare leg, so at the same point the cloth lies over the skin. The butt
 * end stops it at 114, under the hem from 108 to 116; a round end would reach 15 further.
 */
export const trouserLeg = (): Picture =>
  life(
    drawing(
      52,
      LEG,
      line(`M26 8V${LEG - 34}`, TROUSERS, 30, 'style="stroke-linecap:butt"') +
        box(9, LEG - 40, 34, 8, 2, shaded(TROUSERS, 0.3)) +
        line('M26 14V104', shaded(TROUSERS, 0.15), 3),
    ),
  );
export const otherLeg = (): Picture => life(drawing(52, LEG, foot + line(`M26 0V${LEG - 32}`, TROUSERS, 30, 'style="stroke-linecap:butt"')));

/**
 * The skin-coloured oval at the back covers the mouth of the face on which this is laid.
 */
export const mouth = (): Picture =>
  life(drawing(44, 32, oval(22, 16, 20, 15, '#f8cfac') + oval(22, 16, 14, 11, '#7d2432') + oval(22, 22, 8, 5, '#ff8f8f')));

/** Where the middle of the stone is over its soles. */
export const STONE = ((FIGURE.height + LEGS) / 2 - 8) * TALL;
/** He turns to stone at what he sees in the end. */
export const stoned = (): Picture => {
  // Put together at drawing size and shrunk once at the end. The legs arrive already shrunk, so
  // the width 52 brings them back to full size. They go in first, for the jacket to cover their
  // tops. One leg is bare and the head bald because both have been uncovered by the time he turns
  // to stone.
  const all = drawing(
    FIGURE.width,
    FIGURE.height + LEGS,
    inset(bareLeg(), 86, FIGURE.height + LEGS - 8 - LEG, 52) +
      inset(otherLeg(), 124, FIGURE.height + LEGS - 8 - LEG, 52) +
      inset(drawing(FIGURE.width, HEM, inset(groom.body(), 0, 0)), 0, 0) +
      inset(groom.head('shocked'), 0, 0) +
      inset(groom.arms('gasping'), 0, 0),
  );
  const cracks = line('M120 84L134 104L122 120L138 140M150 232L136 256L150 276M104 250L116 262M158 340L148 366L160 392', '#6f6f78', 4);
  // The cracks are added after the greying and so keep their own colour.
  return life(drawing(FIGURE.width, FIGURE.height + LEGS, inset(greyed(all), 0, 0) + cracks));
};

/** He pulls it up to his chin. */
export const quilt = (): Picture =>
  drawing(
    190,
    210,
    box(6, 6, 178, 198, 30, '#7fb8e8') +
      line('M50 24V196M95 24V196M140 24V196M14 80H176M14 140H176', '#a9d3f5', 4) +
      each(
        [
          [72, 110],
          [118, 62],
          [118, 168],
          [30, 54],
          [160, 110],
        ],
        ([x, y]) => dot(x, y, 9, '#fff3b0'),
      ) +
      box(2, 2, 186, 36, 18, '#ffffff'),
  );
/** His garlic breath. It reaches the last row of brides. */
export const breath = (): Picture => {
  // Seven numbers across and seven down. Middles from 46 to 254 leave room for a radius of 40
  // within the width of 300.
  const puffs = scattered(14, 5);
  return drawing(
    300,
    220,
    each(7, (i) => dot(46 + (puffs[i] ?? 0) * 208, 50 + (puffs[i + 7] ?? 0) * 110, 40, '#b5d24f', 'opacity=".75"')) +
      line('M70 150Q50 120 70 96T70 50M150 170Q130 140 150 110T150 60M230 150Q210 120 230 96T230 50', '#7f9c2c', 8),
  );
};

const small = (shown: Picture): Picture => shown.sized(FIGURE.width * 0.43);
const hairs = [
  { hairColour: '#35231d' },
  { hairColour: '#7a4a2b', rearHair: 'longWavy' },
  { hairColour: '#e0a63f', rearHair: 'longStraight' },
  { hairColour: '#a83f2c', hair: 'swept' },
] as const;
/** Only four are drawn: the crowd repeats them. */
export const brides = (mood: Mood, pose: PoseName, thing?: Picture): Picture[] =>
  hairs.map((hair) => small(anyBride.with(hair).whole(mood, pose, thing)));
export const bouquet = (): Picture => icon('bouquet', 74);

const NEAR = 0.76;
const near = (shown: Picture): Picture => shown.sized(shown.width * NEAR);
const love = anyBride.with({ hairColour: '#5a3420', rearHair: 'longWavy', hat: null, second: '#7fd8b8' });
/**
 * Body and arms come from this version, so that no hair stays behind on them when the wig flies
 * off.
 */
const bald = love.with({ hair: 'bald', rearHair: null });
export const loveBody = (): Picture => near(bald.body());
export const loveArms = (): Picture => near(bald.arms('holding', icon('bouquet', 90)));
export const loveFace = (): Picture => near(love.head('shy'));
export const loveBald = (): Picture => near(bald.head('delighted'));
export const loveWig = (): Picture => near(love.piece('hair') as Picture);
/** Over her face too. */
export const veil = (): Picture =>
  near(
    drawing(
      240,
      300,
      shape('M120 8Q206 8 212 110Q222 210 236 280Q120 312 4 280Q18 210 28 110Q34 8 120 8Z', '#ffffff', 'opacity=".62"') +
        line('M60 60Q44 170 34 276M180 60Q196 170 206 276M120 12V290', '#dff3ec', 4) +
        line('M38 84Q50 22 120 18Q190 22 202 84', '#ffffff', 12) +
        each(
          [48, 72, 100, 140, 168, 192],
          (x, i) =>
            dot(x, [62, 38, 24, 24, 38, 62][i] as number, 13, i % 2 ? '#ffd0dc' : '#ff9fb8') +
            dot(x, [62, 38, 24, 24, 38, 62][i] as number, 5, '#fff3c4'),
        ),
    ),
  );

/** A board for the names of the couple. */
export const board = (): Picture =>
  drawing(
    150,
    230,
    line('M34 120L14 224M116 120L136 224M75 120V216', '#c99a6a', 9) +
      box(4, 4, 142, 150, 8, '#c99a6a') +
      box(12, 12, 126, 134, 4, '#fffdf6') +
      each([22, 128], (x) => dot(x, 22, 8, '#ff9fb8') + dot(x, 136, 8, '#ff9fb8')),
  );

const rose = (x: number, y: number, size: number, colour: string): string =>
  moved(x, y, dot(0, 0, 13, colour) + line('M-5 2Q-4 -7 4 -5Q8 2 0 5', shaded(colour, 0.25), 3.5), `scale(${size})`);

/** A chapel among roses, early enough for a whole day of marrying. */
export const churchGarden = (): Picture => {
  const { width, height } = PLACE;
  // Hedge, lawn and path hang on this line. The chapel's roofs and windows stay put, and only its
  // wall stretches: from 466 down to ground + 26, behind the hedge.
  const ground = height / 2 - 190;
  const roof = '#6fc3a8';
  const chapel =
    shape('M244 300L300 170L356 300Z', roof) +
    box(262, 296, 76, 130, 0, '#ffffff') +
    box(288, 320, 24, 44, 12, '#8fd0e8') +
    line('M300 138V172M288 150H312', '#e0b04a', 8) +
    shape('M150 470L360 330L570 470Z', roof) +
    box(180, 466, 360, ground - 440, 0, '#fffdf8') +
    `<circle cx="360" cy="440" r="30" fill="#ffb3c7" stroke="#ffffff" stroke-width="9"/>` +
    line('M360 412V468M332 440H388', '#ffffff', 5) +
    each([214, 470], (x) => box(x, 520, 40, 96, 20, '#8fd0e8') + line(`M${x + 20} 522V614`, '#ffffff', 5));
  const spots = scattered(60, 12);
  const petals = each(30, (i) => oval(20 + (spots[i] ?? 0) * 680, ground + 140 + (spots[i + 30] ?? 0) * 900, 8, 5, i % 2 ? '#ffc9d6' : '#ffffff'));
  // Colour and height both follow i % 3, so each colour has its own row, at ground + 12, + 27 or +
  // 42.
  const hedge = each(19, (i) => rose(i * 40, ground + 12 + (i % 3) * 15, 0.9, ['#ff7f9f', '#ffffff', '#ffb3c7'][i % 3] as string));
  return drawing(
    width,
    height,
    skyAt('day') +
      shape(`M0 ${ground - 60}Q180 ${ground - 150} 360 ${ground - 70}T720 ${ground - 90}V${ground + 40}H0Z`, '#c9efd0') +
      stood(tree('#8fd8a0'), -300, 1.1, 180) +
      stood(tree('#7fcf98'), 305, 1.2, 180) +
      chapel +
      box(0, ground - 8, width, 62, 26, '#6fc48a') +
      hedge +
      box(0, ground + 46, width, height, 0, '#bfecc4') +
      shape(`M230 ${ground + 46}H490L700 ${height}H20Z`, '#fffaf0') +
      line(`M230 ${ground + 46}L20 ${height}M490 ${ground + 46}L700 ${height}`, '#ffd0dc', 12) +
      petals +
      stood(bush('#8fd8a0', 150), -330, 1, -60) +
      stood(bush('#8fd8a0', 150), 335, 1, -40),
  );
};
/** For the two rows behind the first one. */
export const benches = (): Picture => {
  const wood = '#dcae7c';
  // The four legs keep 24 from both ends of the seat. With left = 20 the seat runs from 20 to 680
  // and the legs from 44 to 656.
  const bench = (left: number, top: number, legs: number): string =>
    each(4, (i) => box(left + 24 + (i * (640 - 2 * left)) / 3, top + 8, 12, legs, 4, shaded(wood, 0.2))) +
    box(left, top, 700 - 2 * left, 16, 6, wood);
  return drawing(700, 134, bench(20, 0, 108) + bench(74, 70, 56));
};
/** Enough of it to take a veil along. */
export const gust = (): Picture =>
  drawing(
    520,
    200,
    line(
      'M10 60H330Q384 60 384 26Q384 4 360 4Q338 4 338 24M60 108H450Q510 108 510 148Q510 176 480 176Q456 176 456 154M0 150H260',
      '#ffffff',
      11,
      'opacity=".9"',
    ),
  );

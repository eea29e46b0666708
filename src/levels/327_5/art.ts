/*
 * Draws the hall with its mirror, the girl, the two styles she can wear, her boyfriend on the
 * bench and the street at night. The styles are sets of partial looks with the same six keys, and
 * the template puts them on her piece by piece. He is one person from whom the sleeping, waking
 * and tired versions are derived, so a change to his clothes shows in all of them. The cracks are
 * drawn on a sheet of the mirror's size, to be laid exactly over it.
 */
import { man } from '../../art/cast';
import { box, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { sleepMark } from '../../art/marks';
import { lighter, mixed, shaded } from '../../art/palette';
import { FIGURE, type Look, person } from '../../art/people';
import { GROUND, hung, PLACE, room, scenery, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { skyAt } from '../../art/places/outdoors';
import { streetLamp } from '../../art/things/city';
import { frontDoor } from '../../art/things/doors';
import { frame } from '../../art/things/wall';
import type { Picture } from '../../engine';

const APRICOT = '#ffd4ad';
/**
 * Ties the hall together: floor, door, picture frame, mirror and bench all take their colour from
 * it.
 */
const PETROL = '#2f7482';

/** Straight out of bed. */
export const she = person({ woman: true, hair: 'rollers', clothes: 'underwear', colour: '#ffffff', second: '#8fd0e8' });
/**
 * A look rather than a person, because the template draws just its clothes, as a layer that can be
 * taken off again.
 */
export const nightdress: Look = { clothes: 'sundress', colour: '#ffe08a', second: '#ffffff' };

const PINK = '#ff8fb8';
const BLACK = '#2b2c3a';
/**
 * The keys become the second half of item names such as sweet_top. With satisfies the compiler
 * still knows these six keys; a plain Record annotation would widen them to any string, and the
 * template's keyof would check nothing.
 */
export const sweet = {
  top: { clothes: 'vest', colour: '#ff9fc0' },
  dress: { bottom: ['tutu', PINK] },
  foot: { shoes: ['strapped', '#f2558f'] },
  socks: { socks: ['striped', '#ff8fb8'] },
  head: { hair: 'parted', rearHair: 'pigtails', hairColour: '#ff9fc8' },
  dec: { hat: 'bow', hatColour: '#f2558f' },
} satisfies Record<string, Look>;
/**
 * Needs the same keys as sweet, since the template looks up both with one name. The coat gives
 * this top sleeves, which is why its arms are drawn separately there.
 */
export const cool = {
  top: { clothes: 'tShirt', colour: '#565c78', coat: ['biker', BLACK] },
  dress: { bottom: ['leather', BLACK] },
  foot: { shoes: ['sneakers', BLACK] },
  socks: { socks: ['kneeHigh', BLACK] },
  head: { hair: 'fringe', rearHair: 'ponytail', hairColour: '#23242f' },
  dec: { hat: 'beret', hatColour: '#3a3b4d' },
} satisfies Record<string, Look>;

/** On the sweet top. */
export const frills =
  each([-1, 1], (side) => each(4, (i) => oval(130 + side * (33 + i * 2.4), 211 + i * 9, 8, 7, i % 2 ? '#ffe3ee' : '#ffffff'))) +
  shape('M130 262Q108 246 112 234Q118 224 130 236Q142 224 148 234Q152 246 130 262Z', '#ffffff');

// --- the hall -------------------------------------------------------------------------------------------------------

export const hall = (): Picture =>
  room({
    wall: APRICOT,
    floor: mixed(PETROL, '#ffffff', 0.42),
    ground: 'tiles',
    paper: 'stripes',
    at: [hung(frame(undefined, 84, 70, PETROL), -124, 398)],
    furniture: [stood(frontDoor(PETROL), 262, 1.05)],
    near: [stood(rug('#f2a679', 430), 0, 1, -290)],
  });

/** So tall that there is no way round it. */
export const mirror = (): Picture =>
  drawing(
    300,
    540,
    box(6, 10, 288, 530, 130, shaded(PETROL, 0.3)) +
      box(6, 2, 288, 528, 130, PETROL) +
      box(28, 24, 244, 484, 112, '#c9ebf2') +
      line('M60 300L190 90M96 330L214 140', '#eaf9fc', 16),
  );

/** Cracks in the mirror, one for each piece that hurts its eyes. */
export const cracks = (): Picture[] =>
  (
    [
      [238, 282],
      [66, 236],
      [64, 392],
      [232, 424],
      [150, 66],
    ] as const
  ).map(([x, y], i) => {
    // Values 0 to 6 turn the seven rays and 7 to 13 set their lengths. The casts hide a missing
    // value, so fewer than 14 would put NaN into the path.
    const chances = scattered(24, i + 3);
    const rays = each(7, (k) => {
      // Each ray keeps to its own seventh of the circle, using at most 0.7 of it for chances up to
      // 1, so rays do not bunch up. For k = 2 and a chance of 0.5 it is 2.35 / 7 of a turn, about
      // 121 degrees.
      const turn = ((k + (chances[k] as number) * 0.7) / 7) * 2 * Math.PI;
      // A chance of 0.5 gives a ray 125 long.
      const far = 80 + (chances[k + 7] as number) * 90;
      // Takes a share of the ray's length and a bend in radians away from its direction; 0.25 is
      // about 14 degrees.
      const point = (part: number, bend: number) =>
        `${Math.round(x + Math.cos(turn + bend) * far * part)} ${Math.round(y + Math.sin(turn + bend) * far * part)}`;
      // Bending to one side, then the other and back turns the ray into a jagged line.
      return `M${x} ${y}L${point(0.35, 0.25)}L${point(0.7, -0.12)}L${point(1, 0.1)}`;
    });
    // The same rectangle as the glass in mirror, so that cracks end at the frame. If one changes,
    // the other has to follow.
    const glass = `<defs><clipPath id="glass"><rect x="28" y="24" width="244" height="484" rx="112"/></clipPath></defs>`;
    // The dark line, 5 wide, over the white one, 11 wide, leaves a bright rim of 3 on both sides.
    return drawing(300, 540, `${glass}<g clip-path="url(#glass)">${line(rays, '#ffffff', 11)}${line(rays, '#3b6d80', 5)}</g>`);
  });

/**
 * Compartments start at 26 and repeat every 106, and each shoe stands 24 inside its own: 50, 156,
 * 262, 368. The seat comes last to cover the upper edge of the case.
 */
export const shoeBench = (): Picture =>
  drawing(
    470,
    130,
    box(14, 22, 442, 100, 10, shaded('#c98a55', 0.2)) +
      each(4, (i) => box(26 + i * 106, 34, 98, 78, 6, '#6f4630')) +
      each(
        [
          ['#e8505b', 50],
          ['#ffd23e', 156],
          ['#8ac6ff', 262],
          ['#f4f4f7', 368],
        ],
        ([colour, x]) => shape(`M${x} 108V86q14 -8 20 4q22 2 26 18Z`, colour) + box(x, 104, 48, 7, 3, '#ffffff'),
      ) +
      box(2, 4, 466, 26, 12, lighter(PETROL, 0.25)),
  );

export const he = man.with({ hair: 'spiky', clothes: 'hoodie', colour: '#6fb0ea', second: '#46557a' });

/**
 * Width and height change places because he is lying down. The sleep mark is part of this picture,
 * so it is absent from the waking one.
 */
export const asleep = (): Picture =>
  drawing(
    FIGURE.height,
    FIGURE.width,
    inset(he.whole('sleeping', { lying: true, left: 'front', right: 'front' }), 0, 0) + inset(sleepMark(62), 4, 0),
  );
export const awake = (): Picture => he.whole('shocked', { lying: true, left: 'front', right: 'out' });

export const waited = he.with({ extras: ['darkRings'] });

// --- outside, much later --------------------------------------------------------------------------------------------

const { width, height } = PLACE;
const WALL = 210;
/**
 * Counted from the top of the picture, this puts the upper edge of the wall 210 above the middle.
 */
const top = height / 2 - WALL;

export const nightStreet = (): Picture => {
  const bricks = '#5d5f8c';
  // Odd rows shift by half a brick, 45 of 90. In each row every fourth brick is darker: in row 0
  // those with i = 0, 4 and 8. The pavement is drawn later and covers whatever reaches below
  // GROUND.
  return scenery(
    skyAt('night') +
      box(0, top, width, GROUND - top, 0, bricks) +
      each(8, (row) =>
        each(9, (i) => box(i * 90 - (row % 2) * 45 + 3, top + 24 + row * 36, 83, 30, 4, shaded(bricks, (i * 3 + row) % 4 ? 0.08 : 0.2))),
      ) +
      box(0, top - 8, width, 24, 6, lighter(bricks, 0.2)) +
      // The last shop of the street has gone to bed.
      box(82, top + 58, 256, GROUND - top - 58, 8, '#2b2f52') +
      line(
        each(8, (i) => `M94 ${top + 84 + i * 27}H326`),
        '#8f95bd',
        15,
        'style="stroke-linecap:butt"',
      ) +
      shape(`M0 ${GROUND}H${width}V${height}H0Z`, '#474a70') +
      line(
        `M0 ${GROUND + 110}H${width}M0 ${GROUND + 240}H${width}M150 ${GROUND}L70 ${height}M360 ${GROUND}V${height}M570 ${GROUND}L650 ${height}`,
        '#3b3e62',
        5,
      ) +
      stood(streetLamp(true), 322, 1, -110) +
      oval(360, GROUND + 210, 330, 120, '#ffe9a0', 'opacity=".2"'),
  );
};

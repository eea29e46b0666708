/*
 * Draws what the level shows of its own: father and son in several ages and outfits, two vehicles
 * with and without riders, clothes, the time machine, its vortex and the explosion. Shapes are
 * strings of SVG, painted in the order in which they are joined, until drawing() or layered()
 * makes a Picture of them. Variants of a person are derived with with(), so a change to father or
 * son reaches the looks built on them. The riding scenes all go through ridden(), which joins
 * vehicle, leg and upper body.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter, palette, shaded } from '../../art/palette';
import { FIGURE, type Mood, type Person, type Pose, type PoseName, person } from '../../art/people';
import { at, type Picture } from '../../engine';

/** Father in 1985, and what is left of his hair today. */
export const father = person({ hair: 'sideCombed', clothes: 'shirt', colour: '#fdf3dc', second: '#6b7a4a' });
export const inventor = father.with({ hair: 'balding', belly: true, clothes: 'worker', colour: '#4f8a9a', second: '#ffd36e', extras: ['glasses'] });
export const son = person({
  hair: 'undercut',
  clothes: 'hoodie',
  colour: '#16c5c9',
  second: '#c3b4fa',
  hat: 'headphones',
  hatColour: '#ff5fa8',
  extras: ['mole'],
});
/** The son has her mole. */
const mother = person({ woman: true, hair: 'fringe', rearHair: 'plaits', clothes: 'dress', colour: '#e2483f', second: '#ffffff', extras: ['mole'] });
const neighbour = person({ hair: 'slick', clothes: 'suit', colour: '#8a5a3c', second: '#e2483f', beard: 'moustacheTwirl', extras: ['sunglasses'] });

/** How large they are, and where they stand. */
export const SIZE = 1.4;
export const FEET = -300;

/** What the machine makes of both. */
export const rejuvenated = (): Picture => inventor.with({ hair: 'sideCombed', belly: false, extras: [] }).whole('delighted', 'cheering');
export const blown = (): Picture => son.with({ hair: 'spiky', hat: null }).whole('shocked', 'handOnHeart');

/**
 * The viewBox repeats the rectangle itself, so nothing is shifted or scaled; the nested svg only
 * cuts off what lies outside it. A height of 306 from y 0 keeps a figure down to 306 and drops the
 * rest.
 */
const within = (x: number, y: number, width: number, height: number, shapes: string): string =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}">${shapes}</svg>`;

// --- what has wheels, seen from the side, on its way to the left --------------------------------------------------

/** The ground under the wheels, and the saddle. */
const WHEELS = 430;
/**
 * ridden() lays point (130, 296) of the figure on this spot, which shifts it by 190 - 130 = 60 and
 * 306 - 296 = 10. Both seats are drawn to fit, so moving it means moving them too.
 */
const SADDLE = { x: 190, y: 306 };
/** A vehicle by itself is cut out of the drawing with its rider. */
const alone = (vehicle: string, size: number): Picture => drawing(260, 184, moved(-40, -252, vehicle)).sized(size);

const wheel = (x: number, radius: number, rim: string): string => {
  // The hub hangs one radius above the ground: 42 gives 430 - 42 = 388 and 30 gives 400. The
  // frames start from these heights in plain numbers, so a new radius needs new paths as well.
  const y = WHEELS - radius;
  const spokes = each([0, 45, 90, 135], (angle) => `<path d="M${x - radius} ${y}H${x + radius}" transform="rotate(${angle} ${x} ${y})"/>`);
  // The tyre's stroke of 10 lies half on each side of its circle, so a circle of radius - 5 ends
  // exactly at the radius and touches the ground. It comes after the spokes to cover their ends.
  return (
    `<g stroke="${rim}" stroke-width="2.5">${spokes}</g>` +
    `<circle cx="${x}" cy="${y}" r="${radius - 5}" fill="none" stroke="#3a3340" stroke-width="10"/>` +
    dot(x, y, 7, rim)
  );
};

const STEEL = '#2f5a4a';
const bicycle =
  wheel(92, 42, '#c9d0da') +
  wheel(238, 42, '#c9d0da') +
  line('M120 322L164 392L196 322H120M164 392H238L196 322', STEEL, 9) +
  line('M92 388L124 300', STEEL, 9) +
  line('M124 300L118 272H96M118 272H134', '#9aa4b4', 8) +
  line('M206 336H292M250 336L238 388M284 336L238 388', '#9aa4b4', 6) +
  line('M50 378Q60 340 94 338M196 376Q206 336 242 338Q278 342 284 378', STEEL, 6) +
  dot(164, 392, 14, '#c9d0da') +
  dot(112, 264, 9, palette.gold) +
  box(174, 300, 46, 14, 7, '#7a4a2b');

const SHELL = '#ff4f9a';
const scooter =
  wheel(84, 30, '#e8ecf4') +
  wheel(246, 30, '#e8ecf4') +
  line('M84 400L104 330', '#8b93a7', 10) +
  shape('M92 276Q118 268 126 290L140 376H214Q216 332 232 322H276Q292 340 284 384Q262 358 232 366Q214 374 212 398H122Q104 396 98 360Z', SHELL) +
  shape('M92 276Q80 300 88 344L106 370L98 300Z', darker(SHELL, 0.2)) +
  line('M140 386H206', '#4a4560', 10) +
  line('M106 280L112 262H90M112 262H128', '#4a4560', 9) +
  dot(92, 296, 13, '#fff6c4') +
  box(176, 306, 104, 18, 9, '#3b3470') +
  shape('M252 334L236 356H248L242 374L264 350H251L258 334Z', '#fff27a');

/** One foot is on a pedal, or on the floor of a scooter. */
interface Vehicle {
  readonly shapes: string;
  /**
   * Control point of the curve from hip to foot, written as "x y": the leg bends towards it
   * without touching it.
   */
  readonly knee: string;
  readonly foot: readonly [x: number, y: number];
}
const onBicycle: Vehicle = { shapes: bicycle, knee: '146 342', foot: [160, 410] };
/**
 * The sole comes to 378 + 10 = 388, inside the floor board, a line at 386 that is 10 thick and so
 * reaches from 381 to 391.
 */
const onScooter: Vehicle = { shapes: scooter, knee: '144 324', foot: [152, 378] };

/**
 * Swaps a standing figure's legs for one bent leg. The figure is cut at its y 303, which lands at
 * 313 in the drawing, while the leg starts at (184, 310), so the two overlap at the hip.
 */
const ridden = ({ shapes, knee, foot: [x, y] }: Vehicle, rider: Person, mood: Mood, pose: PoseName | Pose, thing?: Picture): string => {
  const trousers = rider.look.second ?? '';
  // Painted from back to front: the vehicle, the leg over it, the shoe over the leg, and last the
  // upper body, which covers the top of the leg.
  return (
    shapes +
    line(`M${SADDLE.x - 6} ${SADDLE.y + 4}Q${knee} ${x} ${y - 8}`, trousers, 28) +
    shape(`M${x - 26} ${y + 10}Q${x - 24} ${y - 8} ${x - 6} ${y - 10}H${x + 13}V${y + 10}Z`, '#3a3340') +
    moved(SADDLE.x - 130, SADDLE.y - 296, within(0, 0, FIGURE.width, 303, inset(rider.whole(mood, pose, thing), 0, 0)))
  );
};

const ride = (shapes: string): Picture => drawing(440, 440, shapes);
const STEERING: Pose = { left: 'aside', right: 'wave' };

export const cycling = (): Picture => ride(ridden(onBicycle, father, 'happy', STEERING));
export const scooting = (): Picture => ride(ridden(onScooter, son, 'happy', STEERING));
/** Whoever plays the accordion has the girl on his carrier. */
const courting = (suitor: Person, mood: Mood): Picture =>
  ride(inset(mother.whole('shy', 'sitting'), 170, 42, 234) + ridden(onBicycle, suitor, mood, 'carrying', icon('accordion', 104)));
export const serenade = (): Picture => courting(father, 'happy');
export const rival = (): Picture => courting(neighbour, 'smug');

// --- what is offered ----------------------------------------------------------------------------------------------

const DENIM = '#3f74c8';
/** As wide at the foot as the road. */
const bellBottoms = `${shape(
  'M92 280H168L172 318L198 374Q166 384 138 374L131 322H129L122 374Q94 384 62 374L88 318Z',
  DENIM,
)}${line('M92 283H168', '#7a4a2b', 8)}${box(124, 278, 12, 10, 3, palette.gold)}${line('M66 370Q94 379 120 370M140 370Q166 379 194 370', '#ff8a3c', 7)}${line('M106 296L92 360M154 296L168 360', shaded(DENIM, 0.16), 3)}`;

export const flares = (): Picture => layered(bellBottoms);

const wrapped = son.with({ colour: '#bfe3ff', hat: 'hood', hatColour: '#bfe3ff', extras: ['sunglasses', 'faceMask'] });
/** Down to the hips: his legs are his own. */
export const sunJacket = (): Picture => layered(within(0, 0, FIGURE.width, 306, inset(wrapped.whole(), 0, 0)));

const jacketAlone = (): Picture =>
  drawing(
    150,
    150,
    shape('M44 40Q40 4 75 4Q110 4 106 40L134 62L146 124L122 130L112 92V144H38V92L28 130L4 124L16 62Z', '#bfe3ff') +
      oval(75, 32, 20, 20, shaded('#bfe3ff', 0.35)) +
      line('M75 54V142', '#6fa8d8', 4) +
      line('M52 62V80M98 62V80', '#ffffff', 5) +
      line('M38 132H112', lighter('#6fa8d8', 0.2), 5),
  );

/** Ten things in the order in which the machine finds them, with their names. */
export const finds: readonly (readonly [Picture, string])[] = [
  [alone(scooter, 236), '电动车'],
  [alone(bicycle, 236), '自行车'],
  [icon('radio', 200), '收音机'],
  [icon('mobile-phone', 200), '手机'],
  [icon('accordion', 200), '手风琴'],
  [icon('bubble-tea', 200), '奶茶'],
  [icon('laptop', 200), '笔记本电脑'],
  [icon('pager', 200), '寻呼机'],
  [jacketAlone().sized(190), '防晒衣'],
  [drawing(150, 162, moved(-55, -382, bellBottoms, 'scale(1 1.4)')).sized(186), '喇叭裤'],
];

// --- the machine --------------------------------------------------------------------------------------------------

/** Where it says what it has, from the middle of the picture, and where that comes out. */
export const DISPLAY = at(22, 75);
/**
 * Both are measured from the middle of the 260 by 320 drawing, (130, 160), with y upwards. The
 * drum is drawn around (130, 202), hence 0 and 160 - 202 = -42; the display's box has its middle
 * at (152, 85), hence 22 and 75. If the shapes in timeMachine() move, these must follow.
 */
export const DRUM = at(0, -42);

/** Once a washing machine. */
export const timeMachine = (): Picture =>
  drawing(
    260,
    320,
    line('M206 56L222 12', '#8b93a7', 7) +
      shape('M196 6Q232 -2 244 34Q208 34 196 6Z', '#dfe6f0') +
      dot(226, 8, 7, palette.wrong) +
      line('M20 250Q-6 230 8 190Q22 160 10 130', '#ffb938', 7) +
      line('M240 250Q266 226 250 190Q240 160 250 130', '#16c5c9', 7) +
      box(34, 292, 40, 24, 6, '#5b6478') +
      box(186, 292, 40, 24, 6, '#5b6478') +
      box(14, 50, 232, 256, 26, '#b9c6d8') +
      box(14, 50, 232, 246, 26, '#f4f7fb') +
      box(14, 50, 232, 68, 26, '#d5deea') +
      box(14, 92, 232, 26, 0, '#d5deea') +
      dot(44, 84, 21, '#8b93a7') +
      dot(44, 80, 17, palette.wrong) +
      oval(39, 74, 7, 4, '#ff9a8f') +
      box(76, 64, 152, 42, 8, '#23402f') +
      dot(130, 202, 87, '#8b9ab4') +
      dot(130, 202, 78, '#dfe6f0') +
      dot(130, 202, 70, '#4b3f8f') +
      line('M38 134h.1M222 134h.1M38 276h.1M222 276h.1', '#8b9ab4', 10),
  );

/** What turns in the drum, and around whoever is drawn into it. */
export const vortex = (size: number): Picture => {
  // One arm from the centre outwards, turned about (100, 100). Five arms cannot alternate all the
  // way round: the first and the last are neighbours and share a colour.
  const arm = (angle: number, colour: string) =>
    `<path d="M100 100Q124 62 100 34Q70 8 34 24Q84 24 84 62Q84 88 100 100Z" fill="${colour}" transform="rotate(${angle} 100 100)"/>`;
  return drawing(
    200,
    200,
    dot(100, 100, 99, '#5b4bb0') +
      each([0, 72, 144, 216, 288], (angle, i) => arm(angle, i % 2 ? '#8f7bea' : '#36c6d8')) +
      dot(100, 100, 17, '#fdf6c8'),
  ).sized(size);
};

/** The mouth of somebody who talks. */
export const talking = (): Picture =>
  drawing(46, 30, box(0, 0, 46, 30, 15, '#f8cfac') + oval(23, 15, 11, 10, '#7d2432') + oval(23, 21, 7, 4, '#ff8f8f'));

/** Fills the whole screen once it has grown. */
export const bang = (): Picture => {
  // Walks round in 24 steps of 15 degrees. Odd steps are notches at 0.62 of the radius, even ones
  // are tips that alternate between the full radius and 0.9 of it: for 420 the distances run 420,
  // 260.4, 378, 260.4 and so on.
  const star = (radius: number, fill: string) =>
    shape(
      `${each(24, (i) => {
        const [angle, r] = [(i * Math.PI) / 12, i % 2 ? radius * 0.62 : radius * (i % 4 ? 0.9 : 1)];
        return `${i ? 'L' : 'M'}${Math.round(500 + r * Math.cos(angle))} ${Math.round(500 + r * Math.sin(angle))}`;
      })}Z`,
      fill,
    );
  return drawing(1000, 1000, dot(500, 500, 500, '#ff8a3c') + star(420, '#f2483f') + star(350, '#ffc83d') + star(240, '#fffbe0'));
};

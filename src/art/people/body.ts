import { dot, each, line, moved, shape } from '../drawing';
import { shaded } from '../palette';

/** How the legs stand. */
export type Stance = 'standing' | 'stepLeft' | 'stepRight' | 'sitting';

/** What an arm does. */
export type Arm = keyof typeof reaches;

export interface Pose {
  readonly stance?: Stance;
  /** The arm on the left of the picture. */
  readonly left?: Arm;
  readonly right?: Arm;
  /** Seen from behind. */
  readonly back?: boolean;
  /** Turned by a quarter, head to the left: the picture is then as long as it was high. */
  readonly lying?: boolean;
}

type Hand = 'fist' | 'open' | 'point' | 'flat';
type At = readonly [number, number];

// A figure stands on 372 and has its middle at 130; its shoulders are at 228. Ways of an arm: out from the middle, down.
const reaches = {
  down: { by: [56, 262], to: [48, 294], hand: 'fist' },
  up: { by: [86, 222], to: [92, 158], hand: 'fist' },
  wave: { by: [80, 248], to: [97, 178], hand: 'open' },
  out: { by: [76, 228], to: [104, 226], hand: 'point' },
  away: { by: [60, 254], to: [76, 284], hand: 'fist' },
  aside: { by: [72, 252], to: [96, 258], hand: 'flat' },
  raised: { by: [92, 252], to: [84, 186], hand: 'point' },
  hip: { by: [98, 262], to: [43, 280], hand: 'fist' },
  front: { by: [66, 284], to: [17, 272], hand: 'fist' },
  heart: { by: [68, 290], to: [12, 244], hand: 'flat' },
  carry: { by: [56, 296], to: [34, 258], hand: 'fist' },
  chin: { by: [80, 286], to: [22, 208], hand: 'fist' },
  face: { by: [88, 252], to: [27, 158], hand: 'flat' },
  ear: { by: [108, 250], to: [68, 172], hand: 'fist' },
  mouth: { by: [86, 262], to: [16, 190], hand: 'flat' },
  salute: { by: [116, 222], to: [54, 122], hand: 'flat' },
  crossed: { by: [62, 284], to: [-20, 254], hand: 'fist' },
} satisfies Record<string, { by: At; to: At; hand: Hand }>;

export const SHOULDER = 228;

/** Where a hand is, from the middle of the figure to the right and from its top down. */
export function handOf(arm: Arm, side: -1 | 1): At {
  const { to } = reaches[arm];
  return [130 + side * to[0], to[1]];
}

export interface Sleeves {
  /** What part of the arm is covered, from 0 to 1. */
  readonly length: number;
  readonly colour: string;
  readonly wide?: boolean;
  /** At the wrist. */
  readonly cuff?: string;
}

const wayOf = ({ by, to }: { readonly by: At; readonly to: At }, side: -1 | 1, woman: boolean): string => {
  const x = (out: number) => 130 + side * out;
  return `M${x(woman ? 33 : 38)} ${SHOULDER}Q${x(by[0])} ${by[1]} ${x(to[0])} ${to[1]}`;
};

const thickness = (woman: boolean): number => (woman ? 16 : 19);

/** What covers an arm. */
export function sleeveOf(arm: Arm, side: -1 | 1, { length, colour, wide = false, cuff }: Sleeves, woman: boolean): string {
  if (length === 0) return '';
  const way = wayOf(reaches[arm], side, woman);
  const width = thickness(woman) + (wide ? 14 : 4);
  return (
    line(way, colour, width, `pathLength="100" stroke-dasharray="${Math.round(length * 90)} 300"`) +
    (cuff
      ? line(way, cuff, width - (wide ? 2 : -1), `pathLength="100" stroke-dasharray="0 ${wide ? '86 3' : '84 5'} 300" style="stroke-linecap:butt"`)
      : '')
  );
}

/** What is on a hand and on a part of its arm, counted from the shoulder. */
export function gloveOf(arm: Arm, side: -1 | 1, colour: string, from: number, woman: boolean, more = ''): string {
  const way = wayOf(reaches[arm], side, woman);
  const shaft = line(way, colour, thickness(woman) + 3, `pathLength="100" stroke-dasharray="0 ${from} 200" style="stroke-linecap:butt"`);
  return shaft + inHand(arm, side, hands[reaches[arm].hand](colour) + more);
}

/** Drawn around a hand as if the arm came from the left. */
const inHand = (arm: Arm, side: -1 | 1, shapes: string): string => {
  const { by, to } = reaches[arm];
  const angle = (Math.atan2(to[1] - by[1], side * (to[0] - by[0])) * 180) / Math.PI;
  return moved(130 + side * to[0], to[1], shapes, `rotate(${Math.round(angle)}) scale(1 ${side})`);
};

/** An arm from the shoulder to the fingers. */
export function armOf(arm: Arm, side: -1 | 1, skin: string, sleeves: Sleeves, woman: boolean): string {
  const { to, hand } = reaches[arm];
  const way = wayOf(reaches[arm], side, woman);
  const width = thickness(woman);
  const placed = (shapes: string) => inHand(arm, side, shapes);
  // Before the face, a hand needs an edge.
  const atFace = to[1] < 215 && to[0] < 75;
  const edge = atFace ? line(way, shaded(skin, 0.22), width + 5) + placed(moved(-1, 0, hands[hand](shaded(skin, 0.22)), 'scale(1.2)')) : '';
  return edge + line(way, skin, width) + sleeveOf(arm, side, sleeves, woman) + placed(hands[hand](skin));
}

// Drawn with the arm coming from the left and the thumb above.
const hands: Record<Hand, (skin: string) => string> = {
  fist: (skin) => dot(4, 0, 11.5, skin) + line('M2 -8L9 -6', shaded(skin), 3),
  flat: (skin) => line('M4 0H14', skin, 18) + line('M2 -8L8 -13', skin, 7),
  open: (skin) => dot(4, 0, 11, skin) + line('M6 -6L19 -11M8 -2L23 -4M8 3L22 5M6 7L17 12M0 -6L4 -17', skin, 7),
  point: (skin) => dot(4, 0, 11, skin) + line('M8 -4H25', skin, 8) + line('M4 5L11 4', shaded(skin), 3),
};

/** A leg from the hip to the ankle, and where its foot is. */
export interface Leg {
  readonly way: string;
  readonly foot: At;
  readonly side: -1 | 1;
}

const steps: Record<Stance, readonly [string, At, string, At]> = {
  standing: ['M113 288L112 350', [110, 360], 'M147 288L148 350', [150, 360]],
  stepLeft: ['M113 288Q98 312 104 334', [100, 344], 'M147 288L146 350', [148, 360]],
  stepRight: ['M113 288L114 350', [112, 360], 'M147 288Q162 312 156 334', [160, 344]],
  sitting: ['M116 294L104 302L104 346', [102, 356], 'M144 294L156 302L156 346', [158, 356]],
};

export function legsIn(stance: Stance): readonly [Leg, Leg] {
  const [left, leftFoot, right, rightFoot] = steps[stance];
  return [
    { way: left, foot: leftFoot, side: -1 },
    { way: right, foot: rightFoot, side: 1 },
  ];
}

/** Drawn around the ankle of a right foot, whose toes point to the right; the ground is at 12. */
export const atFoot = ({ foot: [x, y], side }: Leg, shapes: string): string => moved(x, y, shapes, `scale(${side} 1)`);

/** A bare foot is a little smaller than any shoe. */
export const footOf = (colour: string): string => shape('M-13 10Q-15 -9 0 -9Q15 -9 16 10Z', colour);

export interface Legs {
  /** What part of the leg is covered, from 0 to 1. */
  readonly length: number;
  readonly colour: string;
  readonly shoes: string | null;
  readonly boots?: boolean;
  /** There are no legs at all. */
  readonly none?: boolean;
}

const widthOf = (stance: Stance): number => (stance === 'sitting' ? 28 : 25);

/** What covers legs from the hips down. */
export function trousersOf(stance: Stance, { length, colour, none = false }: Legs): string {
  if (none || length === 0) return '';
  // Over shoes, trousers end in a straight hem.
  const hem = length === 1 ? ' style="stroke-linecap:butt"' : '';
  return (
    each(legsIn(stance), ({ way }) =>
      line(way, colour, widthOf(stance) + 2, `pathLength="100" stroke-dasharray="${Math.round(length * 100)} 300"${hem}`),
    ) + shape('M94 284H166L169 302Q130 314 91 302Z', colour)
  );
}

/** Legs with what is on them, from the skin to the shoes. */
export function legsOf(stance: Stance, skin: string, legs: Legs, socks = ''): string {
  const { shoes, boots = false, none = false } = legs;
  if (none) return '';
  const both = legsIn(stance);
  const bare = each(both, (leg) => line(leg.way, skin, widthOf(stance) - 5) + atFoot(leg, footOf(skin)));
  const shod = (leg: Leg, colour: string) =>
    (boots ? line(leg.way, colour, widthOf(stance) + 1, 'pathLength="100" stroke-dasharray="0 58 60 300" style="stroke-linecap:butt"') : '') +
    atFoot(leg, shape('M-16 12Q-15 -9 1 -9Q19 -9 19 12Z', colour) + line('M-14 11H17', shaded(colour, 0.4), 3.5));
  return bare + socks + trousersOf(stance, legs) + (shoes ? each(both, (leg) => shod(leg, shoes)) : '');
}

import { box, dot, each, line, oval, shape } from '../drawing';
import { darker, lighter, shaded } from '../palette';
import { type Arm, gloveOf } from './body';

export type Necklace = keyof typeof necklaces;
export type Gloves = keyof typeof gloves;
export type Bag = keyof typeof bags;

/** Points on the bow that a chain makes from one shoulder to the other, down to a depth. */
const along = (count: number, depth: number): readonly (readonly [number, number])[] =>
  Array.from({ length: count }, (_, i) => {
    const t = i / (count - 1);
    return [130 - 22 + 44 * t, 207 + 4 * t * (1 - t) * depth] as const;
  });
const chain = (colour: string, width: number, depth: number) => line(`M108 207Q130 ${207 + depth * 2} 152 207`, colour, width);

// Around the neck, whose middle is at 130; it ends at 210.
const necklaces = {
  pearls: (c: string) => each(along(11, 20), ([x, y]) => dot(x, y, 4, shaded(c, 0.16)) + dot(x - 0.7, y - 0.7, 3.1, c)),
  /** A fine chain with one large stone. */
  jewel: (c: string) =>
    chain('#e8edf5', 2.2, 22) +
    shape('M130 222L140 231L130 245L120 231Z', c) +
    shape('M130 222L134 231L130 245L126 231Z', lighter(c, 0.5)) +
    dot(136, 228, 1.6, '#fff'),
  /** As thick as a bicycle's. */
  gold: (c: string) =>
    each(along(13, 30), ([x, y], i) => oval(x, y, i % 2 ? 5.2 : 4.4, i % 2 ? 3.6 : 5.2, i % 2 ? c : darker(c, 0.16))) +
    dot(130, 246, 11, darker(c, 0.16)) +
    dot(130, 245, 10, c) +
    line('M126 240L130 245L134 240M130 245V251M126 246H134M126 249.5H134', '#b5641a', 2),
  /** Brides and babies get it: a golden lock on a ring. */
  lock: (c: string) =>
    chain(darker(c, 0.1), 5, 20) +
    shape('M112 230Q112 222 121 226Q130 220 139 226Q148 222 148 230Q150 246 130 248Q110 246 112 230Z', c) +
    line('M130 229V241M124 233H136M122 240H138', '#d8352c', 2.4) +
    each([118, 130, 142], (x) => line(`M${x} 247v5`, darker(c, 0.1), 1.6) + dot(x, 254, 2.6, '#e8403f')),
  /** Of wood, as large as walnuts. */
  beads: (c: string) => each(along(11, 34), ([x, y], i) => dot(x, y, 5.6, [c, lighter(c, 0.35), darker(c, 0.2)][i % 3] as string)),
  /** Against vampires. */
  garlic: (_: string) =>
    chain('#b98a4a', 3, 24) +
    each(
      along(5, 26),
      ([x, y]) =>
        shape(
          `M${x} ${y - 8}Q${x + 2} ${y - 2} ${x + 8} ${y + 2}Q${x + 9} ${y + 9} ${x} ${y + 9}Q${x - 9} ${y + 9} ${x - 8} ${y + 2}Q${x - 2} ${y - 2} ${x} ${y - 8}Z`,
          '#fffaf0',
        ) +
        line(
          `M${x} ${y - 5}V${y + 8}M${x - 2} ${y}Q${x - 5} ${y + 4} ${x - 3} ${y + 8}M${x + 2} ${y}Q${x + 5} ${y + 4} ${x + 3} ${y + 8}`,
          '#cdb5c9',
          1.2,
        ),
    ),
  /** What cows wear on the mountain. */
  bell: (c: string) =>
    chain('#a8442f', 7, 16) +
    shape('M120 226Q120 218 130 218Q140 218 140 226L145 242H115Z', c) +
    box(112, 240, 36, 5, 2.5, darker(c, 0.18)) +
    dot(130, 248, 4, darker(c, 0.4)),
} satisfies Record<string, (colour: string) => string>;

export const necklaceOf = (name: Necklace, colour: string): string => necklaces[name](colour);

type Glove = (arm: Arm, side: -1 | 1, colour: string, woman: boolean) => string;
const gloves: Record<'short' | 'opera' | 'mittens' | 'rubber' | 'boxing' | 'oven', Glove> = {
  /** Of white cotton or lace, with a pearl. */
  short: (arm, side, c, woman) => gloveOf(arm, side, c, 82, woman, box(-12, -12, 7, 24, 3.5, shaded(c, 0.14)) + dot(-8.5, 0, 2.2, '#ffffff')),
  /** Up above the elbow. */
  opera: (arm, side, c, woman) => gloveOf(arm, side, c, 34, woman),
  /** Knitted, with a snowflake. */
  mittens: (arm, side, c, woman) =>
    gloveOf(
      arm,
      side,
      c,
      78,
      woman,
      oval(6, 0, 15, 12.5, c) +
        oval(1, -11, 5.5, 7, c, 'transform="rotate(-30 1 -11)"') +
        box(-13, -12, 8, 24, 3.5, '#ffffff') +
        line('M7 -5V5M3 -2.6L11 2.6M11 -2.6L3 2.6', '#ffffff', 1.8),
    ),
  /** For the dishes. */
  rubber: (arm, side, c, woman) => gloveOf(arm, side, c, 56, woman, line('M14 -5h6M15 0h7M14 5h6', c, 5) + line('M-4 -8V8', shaded(c, 0.14), 2.4)),
  boxing: (arm, side, c, woman) =>
    gloveOf(
      arm,
      side,
      c,
      82,
      woman,
      dot(8, 1, 18, c) + oval(5, -13, 12, 7, darker(c, 0.14)) + box(-13, -11, 9, 22, 3, '#ffffff') + oval(14, -4, 5, 3, '#ffffff', 'opacity=".55"'),
    ),
  /** Padded and checked, for hot pots. */
  oven: (arm, side, c, woman) =>
    gloveOf(
      arm,
      side,
      c,
      72,
      woman,
      shape('M-12 -14H8Q26 -14 26 0Q26 14 8 14H-12Z', c) +
        oval(3, -15, 8, 5.5, c, 'transform="rotate(-20 3 -15)"') +
        line('M-4 -13V13M6 -13V13M16 -12V12M-11 -5H25M-11 5H25', '#ffffff', 2) +
        box(-15, -15, 7, 30, 3, darker(c, 0.2)),
    ),
};

export const glovesOf = (name: Gloves, left: Arm, right: Arm, colour: string, woman: boolean): [left: string, right: string] => [
  gloves[name](left, -1, colour, woman),
  gloves[name](right, 1, colour, woman),
];

interface Carried {
  readonly front: string;
  /** On the back, below the body. */
  readonly behind?: string;
  /** On the shoulders, in place of in the hand. */
  readonly worn?: boolean;
}

// Drawn below the hand that holds them, at 0, 0; those on the back on the canvas of a figure.
const bags = {
  /** What it costs can be seen from afar. */
  handbag: (c: string): Carried => ({
    front:
      line('M-13 22Q-14 -2 0 -2Q14 -2 13 22', darker(c, 0.25), 4) +
      shape('M-22 20H22L27 54Q0 60 -27 54Z', c) +
      shape('M-22 20H22L23 32Q0 44 -23 32Z', darker(c, 0.16)) +
      box(-5, 32, 10, 10, 2.5, '#ffd23e') +
      line('M-20 50Q0 56 20 50', lighter(c, 0.4), 2),
  }),
  /** Quilted, on a chain of gold. */
  quilted: (c: string): Carried => ({
    front:
      line('M-18 26L0 0L18 26', '#ffd23e', 4, 'stroke-dasharray="5 5"') +
      box(-25, 24, 50, 34, 8, c) +
      line('M-18 26L8 57M-4 26L22 54M18 26L-8 57M4 26L-22 54', lighter(c, 0.28), 1.8) +
      line('M-24 34Q0 48 24 34', darker(c, 0.2), 3) +
      dot(0, 41, 5, '#ffd23e'),
  }),
  /** Of striped plastic, in which whole households travel. */
  woven: (_: string): Carried => ({
    front:
      line('M-16 16Q-14 -2 0 -2Q14 -2 16 16', '#d8352c', 4.5) +
      box(-32, 13, 64, 48, 4, '#f6f1e8') +
      line('M-24 14V60M0 14V60M24 14V60', '#e0453c', 5) +
      line('M-12 14V60M12 14V60', '#3f6fd0', 5) +
      line('M-31 28H31M-31 45H31', '#e0453c', 4) +
      line('M-30 14H30', '#8b93a7', 3),
  }),
  rubbish: (c: string): Carried => ({
    front:
      shape('M-7 10L-12 -4L0 2L12 -4L7 10Z', c) +
      shape('M-7 8Q-30 22 -27 46Q-20 62 0 61Q20 62 27 46Q30 22 7 8Z', c) +
      line('M-5 12Q-16 26 -14 40M5 12Q12 24 9 34', lighter(c, 0.3), 3) +
      line('M-8 9H8', '#ffd23e', 4),
  }),
  basket: (c: string): Carried => ({
    front:
      line('M-22 28Q-20 -2 0 -2Q20 -2 22 28', darker(c, 0.2), 4.5) +
      each([-13, 0, 13], (x, i) => dot(x, 23, 8, ['#ff7fa8', '#ffd23e', '#ff5f6f'][i] as string) + dot(x, 23, 3, '#fff3c4')) +
      shape('M-28 27H28L21 56Q0 61 -21 56Z', c) +
      line('M-26 36H26M-23 46H23', darker(c, 0.2), 3) +
      line('M-12 28L-9 57M0 28V58M12 28L9 57', darker(c, 0.14), 3),
  }),
  briefcase: (c: string): Carried => ({
    front:
      line('M-8 14V2H8V14', darker(c, 0.3), 4) +
      box(-29, 12, 58, 40, 5, c) +
      box(-29, 26, 58, 4, 0, darker(c, 0.25)) +
      box(-5, 23, 10, 10, 2, '#ffd23e'),
  }),
  backpack: (c: string): Carried => ({
    worn: true,
    behind: box(78, 204, 104, 96, 26, c) + box(70, 250, 18, 40, 8, darker(c, 0.18)) + box(172, 250, 18, 40, 8, darker(c, 0.18)),
    front: line('M106 211Q97 240 98 278M154 211Q163 240 162 278', darker(c, 0.14), 8) + dot(98.5, 246, 3, '#ffd23e') + dot(161.5, 246, 3, '#ffd23e'),
  }),
  /** For the harvest: half as large as who carries it. */
  backBasket: (c: string): Carried => ({
    worn: true,
    behind:
      each([84, 108, 132, 156, 176], (x, i) => oval(x, 196, 15, 22, i % 2 ? '#4fae4a' : '#7cc456', `transform="rotate(${(i - 2) * 14} ${x} 210)"`)) +
      shape('M62 206H198L182 304H78Z', c) +
      line('M66 228H194M70 252H190M74 276H186', darker(c, 0.2), 5),
    front: line('M106 211Q97 240 98 278M154 211Q163 240 162 278', darker(c, 0.35), 7),
  }),
} satisfies Record<string, (colour: string) => Carried>;

export const bagOf = (name: Bag, colour: string): Carried => bags[name](colour);

export const necklaceNames = Object.keys(necklaces) as Necklace[];
export const gloveNames = Object.keys(gloves) as Gloves[];
export const bagNames = Object.keys(bags) as Bag[];

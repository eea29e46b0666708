/** The endings, as the panel has them. */
export const [HIRED, LEFT_BEHIND, HOME] = [0, 1, 2];

export interface Choice {
  /** What is said to it, by its place among the lines. */
  readonly line: number;
  /** The driver's face from then on, if it changes. */
  readonly face?: number;
  /** He takes it amiss. */
  readonly blunder?: true;
  /** The ride is over. */
  readonly ending?: number;
  /** How often the ticket machine beeps: first alone, then into the answer. */
  readonly beeps?: number;
  /** She draws him on the mirror. */
  readonly draws?: true;
  /** Seconds until the story goes on, where it is not the scene's time. */
  readonly stays?: number;
}

export interface Scene {
  readonly title: string;
  /** What is said before there is anything to choose. */
  readonly plot: readonly number[];
  /** Seconds from a choice to what follows. */
  readonly stays: number;
  /** What there is to choose from goes at once. */
  readonly clears?: true;
  readonly choices: readonly Choice[];
}

export const story: readonly Scene[] = [
  {
    title: '镜子里没有司机，怎么办？',
    plot: [0, 1],
    stays: 3,
    choices: [
      { line: 4, blunder: true },
      { line: 3, face: 1 },
      { line: 2, blunder: true },
    ],
  },
  {
    title: '司机伸手要车费，怎么办？',
    plot: [5, 6],
    stays: 4,
    choices: [
      { line: 7, beeps: 1, blunder: true },
      { line: 8, beeps: 2, blunder: true },
      { line: 9, beeps: 1, face: 0 },
    ],
  },
  {
    title: '司机光看你不看路，怎么办？',
    plot: [10],
    stays: 4,
    choices: [
      { line: 11, face: 0, ending: HIRED },
      { line: 12, face: 2 },
      { line: 13, face: 1 },
    ],
  },
  {
    title: '司机忘了自己的长相，怎么办？',
    plot: [14, 15],
    stays: 3,
    clears: true,
    choices: [
      { line: 16, face: 1, draws: true, stays: 5 },
      { line: 17, face: 2, ending: HIRED },
      { line: 18, face: 2, ending: LEFT_BEHIND },
    ],
  },
];

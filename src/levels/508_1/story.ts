import type { Line } from '../toolkit/lines';
import { lines } from './lines';

/** The endings, as the panel has them. */
export const [HIRED, LEFT_BEHIND, HOME] = [0, 1, 2];

export interface Choice {
  /** What is said to it. */
  readonly line: Line;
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
  readonly plot: readonly Line[];
  /** Seconds from a choice to what follows. */
  readonly stays: number;
  /** What there is to choose from goes at once. */
  readonly clears?: true;
  readonly choices: readonly Choice[];
}

export const story: readonly Scene[] = [
  {
    title: '镜子里没有司机，怎么办？',
    plot: [lines.asks, lines.mayNotArrive],
    stays: 3,
    choices: [
      { line: lines.spoilsPhoto, blunder: true },
      { line: lines.blamesMirror, face: 1 },
      { line: lines.likesGarlic, blunder: true },
    ],
  },
  {
    title: '司机伸手要车费，怎么办？',
    plot: [lines.sellsTickets, lines.wondersWhere],
    stays: 4,
    choices: [
      { line: lines.refusesCard, beeps: 1, blunder: true },
      { line: lines.burnsMoney, beeps: 2, blunder: true },
      { line: lines.givesChange, beeps: 1, face: 0 },
    ],
  },
  {
    title: '司机光看你不看路，怎么办？',
    plot: [lines.watchesHer],
    stays: 4,
    choices: [
      { line: lines.hiresHer, face: 0, ending: HIRED },
      { line: lines.feltSick, face: 2 },
      { line: lines.fearsGhosts, face: 1 },
    ],
  },
  {
    title: '司机忘了自己的长相，怎么办？',
    plot: [lines.forgotFace, lines.dryTears],
    stays: 3,
    clears: true,
    choices: [
      { line: lines.isDrawn, face: 1, draws: true, stays: 5 },
      { line: lines.handsOver, face: 2, ending: HIRED },
      { line: lines.hasNoGround, face: 2, ending: LEFT_BEHIND },
    ],
  },
];

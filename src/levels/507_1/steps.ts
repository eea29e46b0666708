/** What civilians do, and what the undercover does where it shows that he was served something else. */
export type Motions = readonly [civilian: string, undercover: string];

export interface Step {
  /** Index of the one who is served the other dish. */
  readonly undercover: number;
  /** After eating. */
  readonly eaten: Motions;
  /** Once the player has tapped somebody. */
  readonly asked: Motions;
}

/** Three dishes for the hot pot's guests, and three for those at the barbecue. */
export const hotpotSteps: readonly Step[] = [
  { undercover: 0, eaten: ['leng1', 'leng2'], asked: ['leng-cw', 'leng-zq'] },
  { undercover: 2, eaten: ['tk1', 'tk2'], asked: ['tk-cw', 'tk-zq'] },
  { undercover: 3, eaten: ['wz1', 'wz2'], asked: ['wz-cw', 'wz-zq'] },
];
export const barbecueSteps: readonly Step[] = [
  { undercover: 1, eaten: ['ts1-dj', 'ts2-dj'], asked: ['ts4', 'ts3'] },
  { undercover: 3, eaten: ['dj', 'hj1'], asked: ['hj3', 'hj2'] },
  { undercover: 0, eaten: ['ly1-dj', 'ly2-dj'], asked: ['ly4', 'ly3'] },
];

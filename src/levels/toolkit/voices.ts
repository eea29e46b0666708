import type { Clip } from '../../engine';
import type { Line } from './lines';

/** A voice for each line, under the name by which the level asks for it. */
export const voices = (lines: readonly Line[], prefix: string): Clip[] =>
  lines.map((line, i) => ({ name: `${prefix}${i + 1}`, length: line.time ?? 0.2 * line.Text.length }));

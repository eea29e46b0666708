import type { Clip } from '../../engine';
import { babble } from '../../sound/babble';
import type { Line } from './lines';

/** A voice for each line, under the name by which the level asks for it. */
export const voices = (lines: readonly Line[], prefix: string): Clip[] =>
  lines.map(({ id, Text, time = 0.2 * Text.length }, i) => babble(`${prefix}${i + 1}`, time, id, Text));

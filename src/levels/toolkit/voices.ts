import type { Clip } from '../../engine';
import { babble, type Speakers } from '../../sound/babble';
import type { Line } from './lines';

/** How a level names its voices, and how long a line stays. */
export interface Voicing {
  readonly voice: string;
  readonly voiceFrom?: number;
  readonly pace?: number;
  readonly linger?: number;
}

/** A voice for each line that has one, under the name by which the level asks for it, as long as the line stays. */
export const voices = (lines: readonly Line[], { voice, voiceFrom = 1, pace = 0.2, linger = 0 }: Voicing, speakers: Speakers = {}): Clip[] =>
  lines.flatMap(({ id, Text, time, clip }, i) => {
    const name = clip === undefined ? `${voice}${i + voiceFrom}` : clip;
    return name ? [babble(name, time ?? pace * Text.length + linger, id, Text, speakers[id])] : [];
  });

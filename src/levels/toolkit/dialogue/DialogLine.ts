import type { Clip } from '../../../engine';
import { babble, type Speakers } from '../../../sound/babble';

/** Something that is spoken through the dialogue system. */
export interface DialogLine {
  readonly str: string;
  /** The bubble that shows it; 0 if none is named. */
  readonly id?: number;
  /** The clip of its voice. */
  readonly audio?: string;
}

/** The voices of lines, each as long as its line stays. */
export const voicesOf = (lines: readonly DialogLine[], speakers: Speakers = {}): Clip[] =>
  lines.flatMap(({ str, id = 0, audio }) => (audio ? [babble(audio, 0.2 * str.length, id, str, speakers[id])] : []));

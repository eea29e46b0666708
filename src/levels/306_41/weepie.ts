import { bass, piano, singer, strings } from '../../sound/music/instruments';
import { tune } from '../../sound/music/tune';
import type { Sound } from '../../sound/recipe';

/** A fiddle that suffers with him, and enjoys it. */
export const weepie = (): Sound =>
  tune({
    tempo: 66,
    volume: 0.4,
    chords: 'Am Dm G C  F Dm E Am',
    parts: [
      {
        play: strings,
        loud: 0.8,
        notes: `
          A5 - - G5 E5 - - . | F5 - - E5 D5 - - . | D5 - E5 G5 B4 - - . | C5 - D5 E5 G5 - - .
          A5 - C6 - A5 - F5 . | F5 - A5 - F5 - D5 . | E5 - G#5 - B5 - G#5 - | A5 - - - - - . .`,
      },
      { play: singer, loud: 0.2, octave: 4, notes: '5 - - - 3 - - -' },
      { play: piano, loud: 0.4, octave: 3, notes: '1 5 8 5 10 5 8 5' },
      { play: bass, loud: 0.5, octave: 2, notes: '1 - - - 5 - - .' },
    ],
  });

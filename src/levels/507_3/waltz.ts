import { bass, piano, strings } from '../../sound/music/instruments';
import { tune } from '../../sound/music/tune';
import type { Sound } from '../../sound/recipe';

/** In three quarters, each as long as a figure of the dance. */
export const waltz = (): Sound =>
  tune({
    tempo: 150,
    bar: 6,
    chords: 'C C G G  G G C C  C C F F  F C G C',
    parts: [
      {
        play: strings,
        loud: 0.7,
        notes: `
          C5 - E5 - G5 - | G5 - - - E5 - | D5 - F5 - B5 - | B5 - - - G5 - | B4 - D5 - A5 - | A5 - - - F5 - | E5 - G5 - C6 - | C6 - - - . .
          C5 - E5 - C6 - | C6 - - - G5 - | A5 - C6 - A5 - | F5 - - - . . | F5 - A5 - G5 - | E5 - - - C5 - | D5 - E5 - D5 - | C5 - - - . .`,
      },
      { play: piano, loud: 0.45, octave: 3, notes: '. . 3+5 - 3+5 -' },
      { play: bass, loud: 0.7, octave: 2, notes: '1 - - - - -' },
    ],
  });

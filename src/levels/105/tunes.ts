import { bass, flute, guitar, woodblock } from '../../sound/music/instruments';
import { tune } from '../../sound/music/tune';
import type { Sound } from '../../sound/recipe';

/** Five tones are enough for three dynasties. */
export const procession = (): Sound =>
  tune({
    tempo: 92,
    chords: 'C Am C G  Am C G C',
    parts: [
      {
        play: guitar,
        loud: 0.8,
        notes: `
          G4 . A4 . C5 - D5 . | E5 - D5 C5 A4 - . . | G5 . E5 . D5 - C5 . | D5 - - - . . . .
          A5 . G5 . E5 - D5 . | E5 - G5 E5 C5 - . . | D5 . E5 . D5 C5 A4 . | C5 - - - . . . .`,
      },
      {
        play: flute,
        loud: 0.35,
        notes: `
          . . . . . . . . | . . . . A5 - G5 - | . . . . . . . . | D5 - E5 - G5 - - -
          . . . . . . . . | . . . . C6 - A5 - | . . . . . . . . | G5 - E5 - C5 - - -`,
      },
      { play: bass, loud: 0.5, octave: 2, notes: '1 - - - 5 - - -' },
      { play: woodblock, loud: 0.35, notes: 'x . . . x . x .' },
    ],
  });

import type { Sound } from '../recipe';
import { bass, clap, flute, kick, marimba, musicBox, shaker, snare, ukulele, woodblock } from './instruments';
import { tune } from './tune';

/** The game's own tune: nothing in it asks for attention, as it is heard for hours. */
export const theme = (): Sound =>
  tune({
    tempo: 112,
    swing: 0.12,
    volume: 0.4,
    chords: `
      C Am F G  C Am Dm G
      F G Em Am  F G C C
      C Am F G  C Am G C
      F C G C`,
    parts: [
      {
        play: marimba,
        loud: 0.8,
        notes: `
          E5 . G5 . E5 C5 . . | . . A4 C5 E5 - . . | F5 . A5 . F5 C5 . . | . . B4 D5 G5 - . .
          E5 . G5 . E5 C5 . . | A5 . G5 . E5 - . . | F5 E5 D5 . A4 . C5 . | D5 . B4 . G4 - . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . G4 A4 B4 .
          E5 . G5 . E5 C5 . . | . . A4 C5 E5 - . . | F5 . A5 . F5 C5 . . | . . B4 D5 G5 - . .
          E5 . G5 . C6 - . . | A5 . G5 . E5 - . . | F5 . D5 . B4 . D5 . | C5 - . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .`,
      },
      {
        play: flute,
        loud: 0.55,
        notes: `
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          A5 - - G5 F5 - . . | G5 - - F5 D5 - . . | G5 - - E5 B4 - . . | C5 - D5 - E5 - . .
          F5 - - E5 D5 C5 . . | D5 - - E5 F5 D5 . . | E5 - - - G5 - - - | E5 - . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .`,
      },
      {
        play: musicBox,
        loud: 0.3,
        notes: `
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          A5 . C6 . A5 . . . | G5 . C6 . G5 . . . | B5 . D6 . B5 . G5 . | C6 - . . . . . .`,
      },
      { play: ukulele, loud: 0.35, notes: '. . 1+3+5 . . . 1+3+5 .' },
      { play: bass, loud: 0.7, octave: 2, notes: '1 - . . 5 - . .' },
      { play: kick, loud: 0.35, notes: 'x . . . . . . .' },
      { play: woodblock, loud: 0.3, notes: '. . . . x . . .' },
      { play: shaker, loud: 0.18, notes: 'x x x x x x x x' },
    ],
  });

/** Quick fingers, quick tune. */
export const redPacket = (): Sound =>
  tune({
    tempo: 144,
    volume: 0.5,
    chords: 'C C F G  C Am F G',
    parts: [
      {
        play: marimba,
        notes: `
          C5 . E5 G5 . E5 G5 . | A5 . G5 E5 . D5 C5 . | F5 . F5 A5 . C6 A5 . | G5 . D5 G5 . B5 G5 .
          C6 . G5 E5 . G5 C6 . | A5 . E5 A5 . G5 E5 . | F5 . A5 G5 . F5 E5 . | D5 . G5 A5 B5 . . .`,
      },
      { play: ukulele, loud: 0.35, notes: '. 1+3+5 . 1+3+5' },
      { play: bass, loud: 0.8, octave: 2, notes: '1 . 5 . 1 . 5 .' },
      { play: kick, loud: 0.6, notes: 'x . . . x . . .' },
      { play: snare, loud: 0.3, notes: '. . x . . . x .' },
      { play: clap, loud: 0.2, notes: '. . . . . . x .' },
    ],
  });

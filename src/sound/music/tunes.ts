import type { Sound } from '../recipe';
import { bass, clap, flute, guitar, kick, marimba, musicBox, organ, piano, shaker, snare, strings, trumpet, ukulele, woodblock } from './instruments';
import { tune } from './tune';

// Loops of ten to sixty seconds. Well-known songs are old enough to belong to everybody.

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
        loud: 0.8,
        notes: `
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .
          A5 . C6 . A5 . . . | G5 . C6 . G5 . . . | B5 . D6 . B5 . G5 . | C6 - . . . . . .`,
      },
      { play: ukulele, loud: 0.35, octave: 3, notes: '. . 1+3+5 . . . 1+3+5 .' },
      { play: bass, loud: 0.7, octave: 2, notes: '1 - . . 5 - . .' },
      { play: kick, loud: 0.35, notes: 'x . . . . . . .' },
      { play: woodblock, loud: 0.3, notes: '. . . . x . . .' },
      { play: shaker, loud: 0.45, notes: 'x' },
      { play: strings, loud: 0.15, octave: 3, notes: '1+5 - - - - - - -' },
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
      { play: ukulele, loud: 0.35, octave: 3, notes: '. 1+3+5 . 1+3+5' },
      { play: bass, loud: 0.8, octave: 2, notes: '1 . 5 . 1 . 5 .' },
      { play: kick, loud: 0.6, notes: 'x . . . x . . .' },
      { play: snare, loud: 0.3, notes: '. . x . . . x .' },
      { play: clap, loud: 0.2, notes: '. . . . . . x .' },
    ],
  });

/** Nothing to hurry for: a park, a river, a Sunday. */
export const calm = (tempo = 76): Sound =>
  tune({
    tempo,
    chords: 'C G Am F  C G F C',
    parts: [
      {
        play: flute,
        loud: 0.7,
        notes: `
          E5 - - - D5 - C5 - | D5 - - - B4 - . . | C5 - - - E5 - A5 - | A5 - G5 - F5 - . .
          E5 - - - G5 - E5 - | D5 - - - G4 - . . | A4 - C5 - F5 - E5 - | C5 - - - - - . .`,
      },
      { play: guitar, loud: 0.55, octave: 3, notes: '1 5 8 10 8 5 8 5' },
      { play: bass, loud: 0.5, octave: 2, notes: '1 - - - 5 - - -' },
    ],
  });

/** Somebody is about to be found out. */
export const tense = (tempo = 104): Sound =>
  tune({
    tempo,
    chords: 'Am Am Dm Am  F Dm E E',
    parts: [
      { play: strings, loud: 0.6, octave: 3, notes: '1+5 - - - - - - -' },
      {
        play: marimba,
        loud: 0.5,
        notes: `
          . . . . A4 . B4 . | C5 . . . . . . . | . . . . D5 . C5 . | B4 . A4 . . . . .
          . . . . A4 . C5 . | F5 . . . D5 . . . | E5 . . . . . D5 . | B4 . G#4 . . . . .`,
      },
      { play: bass, loud: 0.8, octave: 2, notes: '1 . 1 . . 1 . 5' },
      { play: woodblock, loud: 0.5, notes: 'x . x . x . x .' },
    ],
  });

/** Night, an old house, a ghost that is rather funny. */
export const spooky = (tempo = 88): Sound =>
  tune({
    tempo,
    chords: 'Am E Am Dm  Am F E Am',
    parts: [
      {
        play: musicBox,
        loud: 0.6,
        notes: `
          A4 . C5 . E5 . C5 . | B4 . G#4 . E4 - . . | A4 . C5 . E5 . A5 . | F5 - . . D5 - . .
          C5 . E5 . A4 . C5 . | D#5 . F5 . A4 - . . | G#4 . B4 . E5 . D5 . | C5 - A4 - . . . .`,
      },
      { play: organ, loud: 0.2, octave: 3, notes: '1+3+5 - - - - - - .' },
      { play: bass, loud: 0.7, octave: 2, notes: '1 . . . 5 . . .' },
      { play: woodblock, loud: 0.3, notes: '. . x . . . x x' },
    ],
  });

/** A feast: everybody claps. */
export const party = (tempo = 126): Sound =>
  tune({
    tempo,
    chords: 'C G Am F  C G F C',
    parts: [
      {
        play: trumpet,
        loud: 0.7,
        notes: `
          C5 . C5 E5 G5 - E5 . | D5 . D5 G5 B4 - . . | C5 . C5 E5 A5 - G5 . | F5 - A5 - F5 - . .
          G5 . G5 E5 C5 - E5 . | D5 . B4 D5 G5 - . . | A5 . G5 F5 E5 . D5 . | C5 - - . C5 . . .`,
      },
      { play: ukulele, loud: 0.4, octave: 3, notes: '. 1+3+5 . 1+3+5' },
      { play: bass, loud: 0.8, octave: 2, notes: '1 - 5 - 1 - 5 -' },
      { play: kick, loud: 0.7, notes: 'x . . . x . . .' },
      { play: clap, loud: 0.4, notes: '. . x . . . x .' },
      { play: shaker, loud: 0.3, notes: 'x' },
    ],
  });

/** A disco, steady to the beat, for whoever must keep time: as many bars, in fours, and the first beat as late as needed. */
export const dance = (tempo = 124, bars = 8, late = 0): Sound =>
  tune({
    tempo,
    late,
    chords: Array.from({ length: bars }, (_, i) => ['Am', 'F', 'C', 'G'][i % 4]).join(' '),
    parts: [
      { play: kick, loud: 0.9, notes: 'x .' },
      { play: clap, loud: 0.45, notes: '. . x .' },
      { play: shaker, loud: 0.4, notes: '. x' },
      { play: bass, loud: 0.8, octave: 2, notes: '. 1 . 1 . 1 8 1' },
      { play: organ, loud: 0.2, octave: 3, notes: '1+3+5 . . 1+3+5 . . 1+3+5 .' },
      { play: marimba, loud: 0.6, octave: 4, notes: '5 . 8 . 5 3 . 5' },
    ],
  });

/** Run! */
export const chase = (tempo = 168): Sound =>
  tune({
    tempo,
    chords: 'Am Am Dm Dm  E E Am E',
    parts: [
      {
        play: marimba,
        loud: 0.7,
        notes: `
          A4 B4 C5 B4 A4 B4 C5 E5 | A5 . E5 . C5 . A4 . | D5 E5 F5 E5 D5 E5 F5 A5 | D5 . A4 . F4 . D5 .
          E5 D5 B4 D5 E5 D5 B4 G#4 | E5 . B4 . G#4 . B4 . | C5 B4 A4 B4 C5 D5 E5 C5 | B4 . G#4 . E4 . . .`,
      },
      { play: bass, loud: 0.8, octave: 2, notes: '1 . 5 .' },
      { play: ukulele, loud: 0.35, octave: 3, notes: '. 1+3+5' },
      { play: snare, loud: 0.25, notes: '. . x . . . x x' },
    ],
  });

/** A tea house, a temple, old times. */
export const garden = (tempo = 84): Sound =>
  tune({
    tempo,
    chords: 'C C G G  Am C G C',
    parts: [
      {
        play: guitar,
        notes: `
          E5 - G5 A5 G5 E5 D5 - | C5 - D5 E5 G4 - . . | D5 - E5 G5 E5 D5 B4 - | A4 - B4 D5 G4 - . .
          A4 - C5 D5 E5 - G5 - | E5 - D5 C5 G4 - . . | A4 - G4 A4 D5 - E5 - | C5 - - - . . . .`,
      },
      { play: flute, loud: 0.35, notes: '. . . . . . . . | . . . . G5 - A5 - | . . . . . . . . | . . . . D5 - E5 -' },
      { play: bass, loud: 0.5, octave: 2, notes: '1 - - - 5 - - -' },
      { play: woodblock, loud: 0.3, notes: 'x . . . . . . .' },
    ],
  });

/** To fall asleep by. */
export const lullaby = (tempo = 80): Sound =>
  tune({
    tempo,
    bar: 6,
    volume: 0.5,
    chords: 'C  C C C G  G G G C  C',
    parts: [
      {
        play: musicBox,
        notes: `
          . . . . E4 E4 | G4 - - E4 E4 - | G4 - - - E4 G4 | C5 - B4 - - A4 | A4 - G4 - D4 E4
          F4 - - D4 D4 E4 | F4 - - - D4 F4 | B4 A4 G4 - B4 - | C5 - - - . . | . . . . . .`,
      },
      { play: piano, loud: 0.35, octave: 3, notes: '1 - 3+5 - 3+5 -' },
    ],
  });

/** Here comes the bride. */
export const wedding = (tempo = 92): Sound =>
  tune({
    tempo,
    bar: 4,
    volume: 0.25,
    chords: 'C C G C F F G G C C G C C C G C',
    parts: [
      {
        play: trumpet,
        loud: 0.6,
        notes: `
          G4 - C5 C5 C5 - - - | G4 - D5 B4 C5 - - - | G4 - C5 F5 F5 - E5 D5 | C5 - B4 C5 D5 - - -
          G4 - C5 C5 C5 - - - | G4 - D5 B4 C5 - - - | G4 - C5 E5 G5 - E5 C5 | E5 - D5 D5 C5 - - -`,
      },
      { play: organ, loud: 0.3, octave: 3, notes: '1+3+5 - - -' },
      { play: bass, loud: 0.6, octave: 2, notes: '1 - - -' },
    ],
  });

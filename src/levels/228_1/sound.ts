/*
 * Builds the sounds of a level: four sung lines with a small band under each, and a few short
 * noises. Each singer hands its notes, vowels and chords to one shared function, which turns them
 * into voice layers and adds the layers that the band gets from the same tempo. Every export
 * except the length of a line is a function that makes a fresh recipe when called. Voice, band and
 * that length all rest on the same eighth, so a change of tempo moves them together.
 */
import { puff, voice } from '../../sound/effects/parts';
import * as play from '../../sound/music/instruments';
import { type Part, tune } from '../../sound/music/tune';
import type { Layer, Sound } from '../../sound/recipe';

const TEMPO = 128;
/**
 * A beat lasts 60 / 128 seconds and an eighth half of that, about 0.234; the fifteen of a sung
 * line come to about 3.52 seconds.
 */
const EIGHTH = 30 / TEMPO;

/** Seconds for which a line is sung: seven letters, a comma, seven letters. */
export const SUNG = 15 * EIGHTH;

interface Phrase {
  /** In eighths, one for each letter. */
  readonly notes: string;
  /** The vowels of the words. */
  readonly words: string;
  /** How much lower than written it is sung, and by how small a head. */
  readonly octave?: number;
  /**
   * The larger the number, the smaller the head: 0.8 for the bear, 1.35 for the monkey.
   */
  readonly head?: number;
  readonly chords: string;
  readonly band: readonly Part[];
}

/**
 * Counts semitones from A4, which is 9 + 48 - 57 = 0 and so 440 hertz; C4 gives -9, about 262. The
 * gaps in the string stand for the black keys, so only natural notes with a single octave digit
 * can be written.
 */
const hertz = (note: string): number => 440 * 2 ** (('C D EF G A B'.indexOf(note[0] as string) + 12 * Number(note[1]) - 57) / 12);

/** Somebody sings a line to whatever else plays. */
function sung({ notes, words, octave = 0, head = 1, chords, band }: Phrase): Sound {
  const steps = notes.split(/[\s|]+/);
  const vowels = words.split(' ');
  // Moves on only at a note that sounds, so the vowels must be as many as the notes without the
  // dashes: fourteen for sixteen steps.
  let word = 0;
  const song: Layer[] = steps.flatMap((note, i) => {
    if (note === '-') return [];
    const pitch = hertz(note) / 2 ** octave;
    // A note with a dash after it fills most of both steps; the others stop just short of the
    // next.
    const long = steps[i + 1] === '-' ? 1.8 : 0.92;
    return [
      voice(
        vowels[word++] as string,
        [pitch * 0.96, pitch, pitch, pitch],
        EIGHTH * long,
        { at: i * EIGHTH, attack: 0.03, release: 0.07, vibrato: [5.5, 0.3], loud: 1.5 },
        head,
      ),
    ];
  });
  const { layers } = tune({ tempo: TEMPO, chords, bar: 4, parts: band });
  // Sixteen eighths are 3.75 seconds, and the half second more leaves room for the last notes to
  // fade.
  return { length: 16 * EIGHTH + 0.5, layers: [...layers, ...song], room: 0.2 };
}

export const man = (): Sound =>
  sung({
    notes: 'G4 C5 E5 C5 | A4 E5 C5 - | F5 E5 C5 A4 | B4 D5 G4 -',
    words: 'ia e ao mao a uei ia ia e ai e a ao ia',
    octave: 1,
    head: 0.95,
    chords: 'C Am F G',
    band: [
      { play: play.piano, loud: 0.5, octave: 3, notes: '1 3+5 1 3+5' },
      { play: play.bass, loud: 0.5, octave: 2, notes: '1 - 5 -' },
    ],
  });

export const dog = (): Sound =>
  sung({
    notes: 'E5 E5 G5 E5 | C5 D5 A4 - | D5 F5 E5 D5 | B4 A4 G4 -',
    words: 'iao ou i uo iu iao iu iao a i uo ua ai a',
    octave: 1,
    head: 1.2,
    chords: 'C Am Dm G',
    band: [
      { play: play.ukulele, loud: 0.55, octave: 3, notes: '1 1+3+5 . 1+3+5' },
      { play: play.woodblock, loud: 0.5, notes: 'x . x x' },
      { play: play.bass, loud: 0.45, octave: 2, notes: '1 - 5 -' },
    ],
  });

export const bear = (): Sound =>
  sung({
    notes: 'A4 C5 E5 C5 | F5 C5 A4 - | D5 F5 A5 F5 | G5 D5 B4 -',
    words: 'iao io ua ua iu ua a e i ai ai ua a a',
    octave: 2,
    head: 0.8,
    chords: 'Am F Dm G',
    band: [
      { play: play.strings, loud: 0.5, octave: 3, notes: '1+5 - - -' },
      { play: play.flute, loud: 0.35, notes: '. . 8 10' },
      { play: play.bass, loud: 0.5, octave: 2, notes: '1 - - -' },
    ],
  });

export const monkey = (): Sound =>
  sung({
    notes: 'G4 C5 E5 G5 | A5 F5 C5 - | B4 D5 G5 D5 | E5 D5 C5 -',
    words: 'iao ou uei a iou a a e i i iu ua ua ua',
    head: 1.35,
    chords: 'C F G C',
    band: [
      { play: play.guitar, loud: 0.5, octave: 3, notes: '1 3+5 1 3+5' },
      { play: play.trumpet, loud: 0.45, notes: '. . 8 . | . . 10 8 | . . 8 . | 8 10 8 -' },
      { play: play.piano, loud: 0.4, notes: '8 5 3 5' },
      { play: play.kick, loud: 0.8, notes: 'x . x .' },
      { play: play.snare, loud: 0.6, notes: '. x . x' },
    ],
  });

/** A chord, its strings one after another. */
export const strum = (): Sound => ({
  length: 1.1,
  layers: ['C3', 'G3', 'C4', 'E4', 'G4'].flatMap((note, i) => play.guitar(hertz(note), 0.9, 0.8).map((layer) => ({ ...layer, at: i * 0.035 }))),
});

/** Down the keys with the whole arm. */
export const keys = (): Sound => ({
  length: 1.2,
  layers: ['C6', 'A5', 'G5', 'E5', 'D5', 'C5', 'G4', 'C4'].flatMap((note, i) =>
    play.piano(hertz(note), 0.4, 0.7).map((layer) => ({ ...layer, at: i * 0.07 })),
  ),
});

/** Oo-oo, aa-aa. */
export const chatter = (): Sound => ({
  length: 0.9,
  layers: [0, 0.18, 0.4, 0.58].map((at, i) => voice(i < 2 ? 'u' : 'a', i < 2 ? [420, 560] : [620, 760, 560], 0.16, { at }, 1.4)),
});

export const growl = (): Sound => ({ length: 0.9, layers: [voice('uoau', [95, 130, 85], 0.85, { tremolo: [22, 0.5] }, 0.75)] });

/** No programme at this hour. */
export const snowstorm = (): Sound => ({ length: 0.6, volume: 0.5, layers: [puff(3000, 0.6, { attack: 0.02, release: 0.1 }, 0.4)] });

import type { Layer, Sound } from '../recipe';
import type { Instrument } from './instruments';

/**
 * What one instrument plays, in eighths with blanks between them:
 * `E5` a note, `C4+E4` two at once, `-` holds what sounds, `.` a rest, `|` for the eye.
 * `1`, `3`, `5` are tones of the bar's chord, `8` and `10` the first two an octave higher, `x` a beat on a drum.
 * A part that is shorter than the tune is repeated.
 */
export interface Part {
  readonly play: Instrument;
  readonly notes: string;
  readonly loud?: number;
  /** Where the chord's tones are taken from, an octave each; 4 lies around middle C. */
  readonly octave?: number;
}

export interface Score {
  /** Quarters a minute. */
  readonly tempo: number;
  /** One for each bar of four quarters: `C Am F G7`. */
  readonly chords: string;
  readonly parts: readonly Part[];
  /** How late every second eighth comes, from 0 to 1. */
  readonly swing?: number;
  readonly volume?: number;
}

const BAR = 8;
const tones: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const words = (text: string) => text.split(/[\s|]+/).filter((word) => word !== '');

/** Half-tones above C of a note's letter and its sign. */
const tone = (name: string): number => (tones[name[0] ?? ''] ?? Number.NaN) + (name[1] === '#' ? 1 : name[1] === 'b' ? -1 : 0);
const hertz = (halfTones: number): number => 440 * 2 ** ((halfTones - 57) / 12);

/** The pitch of a note, or of a tone of the chord. */
function pitchOf(note: string, chord: string, octave: number): number {
  if (note === 'x') return 0;
  const own = /^([A-G][#b]?)(\d)$/.exec(note);
  if (own) return hertz(tone(own[1] as string) + 12 * Number(own[2]));
  const third = /^[A-G][#b]?m/.test(chord) ? 3 : 4;
  const steps: Record<string, number> = { 1: 0, 3: third, 5: 7, 6: 9, 7: 10, 8: 12, 10: 12 + third, 12: 19 };
  const step = steps[note];
  if (step === undefined) throw new Error(`no such note: "${note}"`);
  return hertz(tone(chord) + step + 12 * octave);
}

/** A tune as it is written, ready to be repeated without a seam. */
export function tune({ tempo, chords, parts, swing = 0, volume = 0.5 }: Score): Sound {
  const eighth = 30 / tempo;
  const bars = words(chords);
  const length = bars.length * BAR * eighth;
  /** Equal notes are played once and heard many times. */
  const notes = new Map<string, { at: number[]; layers: readonly Layer[] }>();
  parts.forEach(({ play, notes: text, loud = 1, octave = 4 }, part) => {
    const steps = words(text);
    for (let i = 0; i < bars.length * BAR; i++) {
      const step = steps[i % steps.length] as string;
      if (step === '.' || step === '-') continue;
      let held = 1;
      while (steps[(i + held) % steps.length] === '-') held++;
      const weight = loud * (i % 4 === 0 ? 1 : i % 2 === 0 ? 0.85 : 0.7);
      for (const note of step.split('+')) {
        const pitch = pitchOf(note, bars[Math.floor(i / BAR)] as string, octave);
        const key = [part, pitch, held, weight].join();
        const known = notes.get(key) ?? { at: [], layers: play(pitch, held * eighth, weight) };
        notes.set(key, known);
        known.at.push((i + (i % 2) * swing) * eighth);
      }
    }
  });
  const layers = [...notes.values()].flatMap(({ at, layers }) => layers.map((layer) => ({ ...layer, at })));
  return { length, layers, loop: true, room: 0.15, volume };
}

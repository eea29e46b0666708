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
  /** Where the chord's tones lie: from E of this octave on. Middle C begins octave 4. */
  readonly octave?: number;
}

export interface Score {
  /** Quarters a minute. */
  readonly tempo: number;
  /** One for each bar: `C Am F G`. */
  readonly chords: string;
  /** Eighths in a bar: 8, or 6 for a waltz. */
  readonly bar?: number;
  readonly parts: readonly Part[];
  /** How late every second eighth comes, from 0 to 1. */
  readonly swing?: number;
  /** Seconds before the first beat. */
  readonly late?: number;
  readonly volume?: number;
}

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
  const steps: Record<string, number> = { 1: 0, 3: third, 5: 7, 8: 12, 10: 12 + third };
  const step = steps[note];
  if (step === undefined) throw new Error(`no such note: "${note}"`);
  const root = tone(chord) < 4 ? tone(chord) + 12 : tone(chord);
  return hertz(root + step + 12 * octave);
}

/** A tune as it is written, ready to be repeated without a seam. */
export function tune({ tempo, chords, parts, bar = 8, swing = 0, late = 0, volume = 0.3 }: Score): Sound {
  const eighth = 30 / tempo;
  const bars = words(chords);
  const count = bars.length * bar;
  const length = count * eighth;
  /** Equal notes are played once and heard many times. */
  const notes = new Map<string, { at: number[]; layers: readonly Layer[] }>();
  parts.forEach(({ play, notes: text, loud = 1, octave = 4 }, part) => {
    const steps = words(text);
    if (count % steps.length) throw new Error(`${steps.length} eighths don't fit into ${bars.length} bars: ${text}`);
    for (let i = 0; i < count; i++) {
      const step = steps[i % steps.length] as string;
      if (step === '.' || step === '-') continue;
      let held = 1;
      while (steps[(i + held) % steps.length] === '-') held++;
      const weight = loud * (i % bar === 0 ? 1 : i % 2 === 0 ? 0.85 : 0.7);
      for (const note of step.split('+')) {
        const pitch = pitchOf(note, bars[Math.floor(i / bar)] as string, octave);
        const key = [part, pitch, held, weight].join();
        const known = notes.get(key) ?? { at: [], layers: play(pitch, held * eighth, weight) };
        notes.set(key, known);
        known.at.push(late + (i + (i % 2) * swing) * eighth);
      }
    }
  });
  const layers = [...notes.values()].flatMap(({ at, layers }) => layers.map((layer) => ({ ...layer, at })));
  return { length, layers, loop: true, room: 0.15, volume };
}

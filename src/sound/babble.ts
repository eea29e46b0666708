import type { Clip } from '../engine';
import { clip } from './clip';
import { voice as speak } from './effects/parts';
import type { Layer, Sound } from './recipe';

/** Whose voice it is: how high it lies, in Hz, and what is special about it. */
const speakers = {
  man: { pitch: 135 },
  woman: { pitch: 235 },
  child: { pitch: 340 },
  old: { pitch: 180, vibrato: [6.5, 0.8] },
  animal: { pitch: 440, tremolo: [27, 0.5] },
} as const satisfies Readonly<Record<string, Partial<Layer>>>;
export type Speaker = keyof typeof speakers;
/** Whose voice a bubble has, where its number doesn't give it. */
export type Speakers = { readonly [bubble: number]: Speaker };
/** By the speaker's number: how many half-tones the voice lies from the usual pitch of its kind. */
const apart = [1, -2, 4, -4, 2, -1, 3, -3];
/** How syllables sound, and how many half-tones they lie from the speaker's own pitch. */
const syllables = ['ma', 'uo', 'ie', 'ao', 'mi', 'ua', 'eo', 'mu', 'ia', 'oe', 'ma'];
const steps = [0, 2, -1, 3, 0, -3, 1];
const pause = /[\s\p{P}\p{S}]/u;

/** The voice of a spoken line. `number` is any that belongs to the speaker. */
export const babble = (name: string, seconds: number, number: number, text: string, speaker?: Speaker): Clip =>
  clip(name, speech(seconds, number, text, speaker));

/**
 * A soft babble with a syllable for each letter, the same letter always alike. Pauses follow the text's commas, and the
 * last syllable asks or exclaims as the text does.
 */
export const speech = (length: number, number: number, text: string, speaker: Speaker = number % 2 ? 'man' : 'woman'): Sound => ({
  length,
  volume: 0.8,
  // There are thousands of lines: each is worked out when it is heard.
  get layers() {
    const { pitch, ...manner } = speakers[speaker];
    return spoken(text, length / [...text].length, pitch * 2 ** ((apart[Math.abs(number) % apart.length] as number) / 12), manner);
  },
});

function spoken(text: string, beat: number, base: number, manner: Partial<Layer>): Layer[] {
  const letters = [...text];
  const last = letters.findLastIndex((letter) => !pause.test(letter));
  const ending = letters.slice(last + 1).join('');
  const calls = /[!！]/.test(ending);
  const end = /[?？]/.test(ending) ? 1.35 : calls ? 1.1 : 0.85;
  /** Syllables since the last pause: a voice sinks a little until it draws breath. */
  let since = 0;
  return letters.flatMap((letter, i) => {
    if (pause.test(letter)) {
      since = 0;
      return [];
    }
    const code = letter.codePointAt(0) as number;
    const step = (steps[code % steps.length] as number) - Math.min(3, since++ * 0.4) + (calls ? 2 : 0);
    const pitch = base * 2 ** (step / 12);
    return speak(
      syllables[code % syllables.length] as string,
      [pitch, pitch * 1.03, pitch * (i === last ? end : 0.97)],
      Math.min(0.24, beat * (i === last ? 1.25 : 0.8)),
      { at: i * beat, loud: i % 2 ? 0.85 : 1, attack: 0.025, release: 0.07, below: 3200, ...manner },
      // Who speaks higher has a smaller head.
      (base / 220) ** 0.3,
    );
  });
}

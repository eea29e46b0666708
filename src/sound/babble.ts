import type { Clip } from '../engine';
import { clip } from './clip';
import { voice as speak } from './effects/parts';
import type { Layer } from './recipe';

/** One pitch for each speaker, far enough apart to tell two of them from each other. */
const speakers = [290, 200, 350, 165, 250, 390, 225, 185];
/** How syllables sound, and how far they are from the speaker's own pitch, in half-tones. */
const syllables = ['ma', 'uo', 'ie', 'ao', 'mi', 'ua', 'eo', 'mu', 'ia', 'oe', 'ma'];
const steps = [0, 2, -1, 3, 0, -3, 1];
const pause = /[\s\p{P}\p{S}]/u;

/**
 * A spoken line: a soft babble with a syllable for each letter, the same letter always alike. Pauses follow the text's
 * commas, and its last syllable asks or exclaims as the text does.
 */
export const babble = (
  name: string,
  seconds: number,
  voice = 0,
  text = 'humadoli'.repeat(Math.ceil(seconds)).slice(0, Math.ceil(seconds * 5)),
): Clip =>
  clip(name, {
    length: seconds,
    volume: 0.45,
    // There are thousands of lines: each is worked out when it is heard.
    get layers() {
      return speech(text, seconds, voice);
    },
  });

function speech(text: string, length: number, voice: number): Layer[] {
  const letters = [...text];
  const beat = length / letters.length;
  const base = speakers[Math.abs(voice) % speakers.length] as number;
  const asks = /[?？]/.test(text.slice(-3));
  const calls = /[!！]/.test(text.slice(-3));
  const last = letters.findLastIndex((letter) => !pause.test(letter));
  /** Syllables since the last pause: a voice sinks a little until it draws breath. */
  let since = 0;
  return letters.flatMap((letter, i): Layer[] => {
    if (pause.test(letter)) {
      since = 0;
      return [];
    }
    const code = letter.codePointAt(0) as number;
    const pitch = base * 2 ** (((steps[code % steps.length] as number) - Math.min(3, since++ * 0.4) + (calls ? 2 : 0)) / 12);
    const end = i === last ? (asks ? 1.35 : calls ? 1.1 : 0.85) : 0.97;
    return [
      speak(
        syllables[code % syllables.length] as string,
        [pitch, pitch * 1.03, pitch * end],
        Math.min(0.24, beat * (i === last ? 1.3 : 0.95)),
        { at: i * beat, loud: i % 2 ? 0.85 : 1, attack: 0.025, release: 0.07, below: 2000 },
        (base / 220) ** 0.3,
      ),
    ];
  });
}

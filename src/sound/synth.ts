import { randomFrom } from './chance';
import type { Curve, Layer, Sound } from './recipe';
import { Filter, hall } from './space';

/** Samples between two looks at what changes slowly. */
const BLOCK = 16;
/** No sound is louder, however short it is. */
const PEAK = 0.6;
/** What an ordinary sound comes to at its loudest fifth of a second. */
const LOUDNESS = 0.11;
/** After so many seconds no echo is left. */
const ECHOES = 2;

/** Works out a sound, one channel, always the same for the same recipe. */
export function render({ length, layers, loop = false, room = 0, volume = 1 }: Sound, rate: number): Float32Array<ArrayBuffer> {
  const mix = new Float32Array(Math.max(1, Math.round(length * rate)));
  layers.forEach((layer, seed) => {
    const tone = play(layer, rate, seed);
    for (const at of [layer.at ?? 0].flat()) add(tone, mix, Math.round(at * rate), loop);
  });
  /** Echoes and filters remember what came before. So they first hear the end of a loop, which its beginning follows. */
  const through = (effect: (x: number) => number) => {
    if (loop) mix.subarray(-ECHOES * rate).forEach(effect);
    for (let i = 0; i < mix.length; i++) mix[i] = effect(mix[i] as number);
  };
  if (room) through(hall(rate, room));
  // Below this, the loudspeakers of phones only rattle.
  const rumble = new Filter(rate, 70);
  through((x) => rumble.high(x));
  if (!loop) fadeOut(mix, Math.min(0.2, length * 0.15) * rate);
  const gain = volume * Math.min(LOUDNESS / loudness(mix, rate), PEAK / mix.reduce((top, x) => Math.max(top, Math.abs(x)), 1e-6));
  return mix.map((x) => x * gain);
}

function add(tone: Float32Array, mix: Float32Array, from: number, loop: boolean): void {
  for (let i = 0; i < tone.length; i++) {
    let to = from + i;
    if (to >= mix.length) {
      if (!loop) return;
      to %= mix.length;
    }
    mix[to] = (mix[to] as number) + (tone[i] as number);
  }
}

function fadeOut(samples: Float32Array, count: number): void {
  for (let i = 1; i <= Math.min(count, samples.length); i++) {
    samples[samples.length - i] = ((samples[samples.length - i] as number) * (i - 1)) / count;
  }
}

/** How loud the loudest fifth of a second is to an ear before a phone, which gives back little of the low tones. */
function loudness(samples: Float32Array, rate: number): number {
  const ear = new Filter(rate, 300);
  const span = Math.round(rate / 10);
  const parts = new Float64Array(Math.ceil(samples.length / span) + 1);
  samples.forEach((x, i) => {
    const part = Math.floor(i / span);
    parts[part] = (parts[part] as number) + ear.high(x) ** 2;
  });
  const loudest = parts.reduce((top, part, i) => Math.max(top, part + (parts[i + 1] ?? 0)), 0);
  return Math.max(1e-6, Math.sqrt(loudest / span / 2));
}

/** A value on its way through a curve, `part` from 0 to 1. */
function on(curve: Curve, part: number): number {
  if (typeof curve === 'number') return curve;
  const place = Math.min(1, part) * (curve.length - 1);
  const i = Math.floor(place);
  const from = curve[i] as number;
  return from + ((curve[i + 1] ?? from) - from) * (place - i);
}

/** Takes the edge off a jump, which would ring with tones that aren't in it. */
function smooth(phase: number, step: number): number {
  if (phase < step) return -((1 - phase / step) ** 2);
  if (phase > 1 - step) return (1 - (1 - phase) / step) ** 2;
  return 0;
}

/** One sample of each wave, `phase` from 0 to 1; it moves on by `step`. */
const waves: Record<NonNullable<Layer['wave']>, (phase: number, step: number, random: () => number) => number> = {
  sine: (phase) => Math.sin(2 * Math.PI * phase),
  triangle: (phase) => 1 - 4 * Math.abs(phase - 0.5),
  saw: (phase, step) => 2 * phase - 1 - smooth(phase, step),
  square: (phase, step) => (phase < 0.5 ? 1 : -1) + smooth(phase, step) - smooth((phase + 0.5) % 1, step),
  noise: (_phase, _step, random) => random() * 2 - 1,
};

/** One layer by itself. */
function play(layer: Layer, rate: number, seed: number): Float32Array {
  const { length, wave = 'sine', pitch = 440, loud = 1, attack = 0.003, release, vibrato, tremolo, metal, below, bands = [] } = layer;
  const tone = new Float32Array(Math.max(0, Math.round(length * rate)));
  const random = randomFrom(seed);
  const lid = new Filter(rate);
  const rings = bands.map((band) => ({ ...band, filter: new Filter(rate, 1000, band.sharp ?? 8) }));
  /** How much is left of something struck, and how much of that stays from one sample to the next. */
  let left = 1;
  const fade = release === undefined ? Math.exp(-6.9 / tone.length) : 1;
  let step = 0;
  let phase = 0;
  let metalPhase = 0;
  let volume = on(loud, 0);
  let change = 0;
  for (let i = 0; i < tone.length; i++) {
    const time = i / rate;
    if (i % BLOCK === 0) {
      const part = i / tone.length;
      step = on(pitch, part) / rate;
      if (vibrato) step *= 2 ** ((vibrato[1] / 12) * Math.sin(2 * Math.PI * vibrato[0] * time));
      const next = on(loud, part) * (tremolo ? 1 - tremolo[1] * (0.5 - 0.5 * Math.cos(2 * Math.PI * tremolo[0] * time)) : 1);
      change = (next - volume) / BLOCK;
      if (below) lid.tune(on(below, part));
      for (const ring of rings) ring.filter.tune(on(ring.pitch, part));
    }
    phase = (phase + step) % 1;
    let x: number;
    if (metal) {
      metalPhase = (metalPhase + step * metal[0]) % 1;
      x = Math.sin(2 * Math.PI * phase + metal[1] * left * Math.sin(2 * Math.PI * metalPhase));
    } else x = waves[wave](phase, step, random);
    if (rings.length > 0) x = rings.reduce((sum, { filter, loud = 1 }) => sum + loud * filter.band(x), 0);
    if (below) x = lid.low(x);
    volume += change;
    left *= fade;
    x *= volume * left;
    if (time < attack) x *= Math.sin(((Math.PI / 2) * time) / attack);
    if (release !== undefined && length - time < release) x *= Math.sin(((Math.PI / 2) * (length - time)) / release);
    tone[i] = x;
  }
  return tone;
}

import { randomFrom } from './chance';
import type { Curve, Layer, Sound } from './recipe';
import { comb, Filter, hall } from './space';

/** Samples between two looks at what changes slowly. */
const BLOCK = 16;
/** No sound is louder, however short it is. */
const PEAK = 0.6;
/** What an ordinary sound comes to at its loudest fifth of a second. */
const LOUDNESS = 0.11;

/** Works out a sound, one channel, always the same for the same recipe. */
export function render({ length, layers, loop = false, room = 0, echo, volume = 1 }: Sound, rate: number): Float32Array<ArrayBuffer> {
  const mix = new Float32Array(Math.max(1, Math.round(length * rate)));
  layers.forEach((layer, seed) => {
    const tone = play(layer, rate, seed);
    for (const at of [layer.at ?? 0].flat()) {
      const from = Math.round(at * rate);
      tone.forEach((x, i) => {
        const to = loop ? (from + i) % mix.length : from + i;
        if (to < mix.length) mix[to] = (mix[to] as number) + x;
      });
    }
  });
  if (echo) through(mix, loop, comb(echo[0] * rate, echo[1], 0.3));
  if (room) through(mix, loop, hall(rate, room));
  // Loudspeakers of phones only rattle below this.
  const rumble = new Filter(rate, 0.7);
  rumble.tune(70);
  through(mix, loop, (x) => rumble.high(x));
  if (!loop) fadeOut(mix, Math.min(0.2, length * 0.15) * rate);
  const gain = volume * Math.min(LOUDNESS / loudness(mix, rate), PEAK / mix.reduce((top, x) => Math.max(top, Math.abs(x)), 1e-6));
  return mix.map((x) => x * gain);
}

/** Sends samples through something that remembers. A loop goes round once beforehand: its beginning then follows its end. */
function through(samples: Float32Array, loop: boolean, effect: (x: number) => number): void {
  if (loop) samples.forEach(effect);
  samples.forEach((x, i) => {
    samples[i] = effect(x);
  });
}

function fadeOut(samples: Float32Array, count: number): void {
  for (let i = 1; i <= Math.min(count, samples.length); i++) {
    samples[samples.length - i] = ((samples[samples.length - i] as number) * (i - 1)) / count;
  }
}

/** How loud the loudest fifth of a second is to an ear, which cares little for the lowest tones. */
function loudness(samples: Float32Array, rate: number): number {
  const ear = new Filter(rate, 0.7);
  ear.tune(250);
  const span = Math.round(rate / 10);
  const parts = new Float64Array(Math.ceil(samples.length / span) + 1);
  samples.forEach((x, i) => {
    const part = Math.floor(i / span);
    parts[part] = (parts[part] as number) + ear.high(x) ** 2;
  });
  const loudest = parts.reduce((top, part, i) => Math.max(top, part + (parts[i + 1] ?? 0)), 0);
  return Math.max(1e-6, Math.sqrt(loudest / span / 2));
}

/** A value on its way through a curve, `part` from 0 to 1. Pitches go by their ratio. */
function on(curve: Curve, part: number, byRatio = false): number {
  if (typeof curve === 'number') return curve;
  const place = part * (curve.length - 1);
  const i = Math.min(Math.floor(place), curve.length - 2);
  const from = curve[Math.max(0, i)] as number;
  const to = curve[i + 1] as number;
  return byRatio ? from * (to / from) ** (place - i) : from + (to - from) * (place - i);
}

/** Takes the edge off a jump, which would ring with tones that aren't in it. */
function smooth(phase: number, step: number): number {
  if (phase < step) return -((1 - phase / step) ** 2);
  if (phase > 1 - step) return (1 - (1 - phase) / step) ** 2;
  return 0;
}

const waves: Record<Exclude<Layer['wave'], undefined | 'noise'>, (phase: number, step: number) => number> = {
  sine: (phase) => Math.sin(2 * Math.PI * phase),
  triangle: (phase) => 1 - 4 * Math.abs(phase - 0.5),
  saw: (phase, step) => 2 * phase - 1 - smooth(phase, step),
  square: (phase, step) => (phase < 0.5 ? 1 : -1) + smooth(phase, step) - smooth((phase + 0.5) % 1, step),
};

function play(layer: Layer, rate: number, seed: number): Float32Array {
  const { length, wave = 'sine', pitch = 440, loud = 1, attack = 0.003, release, vibrato, tremolo, metal, below, above, bands } = layer;
  const tone = new Float32Array(Math.round(length * rate));
  const random = randomFrom(seed);
  const low = new Filter(rate, 0.7);
  const high = new Filter(rate, 0.7);
  const rings = (bands ?? []).map((band) => ({ ...band, filter: new Filter(rate, band.sharp ?? 8) }));
  /** How much is left of something struck, and how much of that stays from one sample to the next. */
  let left = 1;
  const fade = release === undefined ? Math.exp(-6.9 / tone.length) : 1;
  let step = 0;
  let phase = 0;
  let metalPhase = 0;
  let volume = 0;
  let change = 0;
  for (let i = 0; i < tone.length; i++) {
    const time = i / rate;
    if (i % BLOCK === 0) {
      const part = i / tone.length;
      step = on(pitch, part, true) / rate;
      if (vibrato) step *= 2 ** ((vibrato[1] / 12) * Math.sin(2 * Math.PI * vibrato[0] * time));
      let next = on(loud, Math.min(1, part + BLOCK / tone.length));
      if (tremolo) next *= 1 - tremolo[1] * (0.5 - 0.5 * Math.cos(2 * Math.PI * tremolo[0] * time));
      if (i === 0) volume = next;
      change = (next - volume) / BLOCK;
      if (below) low.tune(on(below, part, true));
      if (above) high.tune(on(above, part, true));
      for (const ring of rings) ring.filter.tune(on(ring.pitch, part, true));
    }
    phase = (phase + step) % 1;
    let x = wave === 'noise' ? random() * 2 - 1 : 0;
    if (metal) {
      metalPhase = (metalPhase + step * metal[0]) % 1;
      x = Math.sin(2 * Math.PI * phase + metal[1] * left * Math.sin(2 * Math.PI * metalPhase));
    } else if (wave !== 'noise') x = waves[wave](phase, step);
    if (rings.length > 0) {
      let sum = 0;
      for (const { filter, loud: part = 1 } of rings) sum += part * filter.band(x);
      x = sum;
    }
    if (above) x = high.high(x);
    if (below) x = low.low(x);
    volume += change;
    left *= fade;
    x *= volume * left;
    if (time < attack) x *= Math.sin((Math.PI / 2) * (time / attack));
    if (release !== undefined && length - time < release) x *= Math.sin((Math.PI / 2) * ((length - time) / release));
    tone[i] = x;
  }
  return tone;
}

import type { Sound } from './recipe';
import { render } from './synth';

/** Answers each recipe with its samples, in the order in which they came. */
addEventListener('message', ({ data: { sound, rate } }: MessageEvent<{ sound: Sound; rate: number }>) => {
  const samples = render(sound, rate);
  postMessage(samples, { transfer: [samples.buffer] });
});

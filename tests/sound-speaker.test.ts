import { beforeEach, expect, test, vi } from 'vitest';
import { speaker, unlock } from '../src/engine/speaker';

/** What has been started and stopped on the device, by the length of the clip. */
const log: string[] = [];

class Device {
  state = 'running';
  currentTime = 0;
  resume() {}
  suspend() {}
}
class Part {
  readonly gain = { setTargetAtTime() {} };
  private readonly length: number;
  constructor(
    readonly context: unknown,
    { buffer }: { buffer?: { length: number } },
  ) {
    this.length = buffer?.length ?? 0;
  }
  connect = (next: unknown) => next;
  start = () => log.push(`start ${this.length}`);
  stop = () => log.push(`stop ${this.length}`);
}
vi.stubGlobal('AudioContext', Device);
for (const name of ['DynamicsCompressorNode', 'GainNode', 'AudioBufferSourceNode']) vi.stubGlobal(name, Part);
vi.stubGlobal(
  'AudioBuffer',
  class {
    length: number;
    constructor(options: { length: number }) {
      this.length = options.length;
    }
    copyToChannel() {}
  },
);

const clip = (length: number, samples = async () => new Float32Array(length)) => ({ name: `${length}`, length, samples: vi.fn(samples) });
const soon = () => new Promise((resolve) => setTimeout(resolve));
beforeEach(() => void log.splice(0));

test('music waits for the first touch; what would be over by then is missed', async () => {
  speaker.play(1, clip(60), 1, true);
  speaker.play(2, clip(1), 1, false);
  await soon();
  expect(log).toEqual([]);
  unlock();
  unlock();
  await soon();
  expect(log).toEqual(['start 60']);
});

test('samples are made once, and whoever is stopped before they are ready is never heard', async () => {
  unlock();
  const knock = clip(2);
  speaker.play(3, knock, 1, false);
  speaker.stop(3);
  speaker.play(4, knock, 1, false);
  await soon();
  speaker.stop(4);
  expect(log).toEqual(['start 2', 'stop 2']);
  expect(knock.samples).toHaveBeenCalledOnce();
});

test('a clip that cannot be made is reported and keeps nobody else from being heard', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  speaker.play(
    5,
    clip(3, () => Promise.reject(new Error('broken'))),
    1,
    false,
  );
  speaker.play(6, clip(4), 1, false);
  await soon();
  expect(log).toEqual(['start 4']);
  expect(error).toHaveBeenCalledOnce();
  error.mockRestore();
});

import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../src/engine';
import { speaker, unlock } from '../src/engine/speaker';

/** What has been started and stopped on the device, by the length of the clip. */
const log: string[] = [];

let device: Device;
class Device {
  state = 'running';
  currentTime = 0;
  onstatechange = () => {};
  constructor() {
    // The speaker makes its device itself, so this is how the tests get hold of it to change its
    // time and state.
    device = this;
  }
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
  /**
   * The offset is logged only if it is not zero: `start 90` is from the beginning, `start 90 from
   * 40` is a resumption.
   */
  start = (_: number, from: number) => log.push(`start ${this.length}${from ? ` from ${from}` : ''}`);
  stop = () => log.push(`stop ${this.length}`);
}
vi.stubGlobal('AudioContext', Device);
for (const name of ['DynamicsCompressorNode', 'GainNode', 'AudioBufferSourceNode']) vi.stubGlobal(name, Part);
vi.stubGlobal(
  'AudioBuffer',
  class {
    length: number;
    readonly duration: number;
    constructor(options: { length: number }) {
      // One sample counts as one second here, so `clip(60)` lasts a minute and needs only 60
      // numbers.
      this.length = this.duration = options.length;
    }
    copyToChannel() {}
  },
);

const clip = (length: number, samples = async () => new Float32Array(length)) => ({ name: `${length}`, length, samples: vi.fn(samples) });
/**
 * A timeout runs after the promise callbacks already waiting, so samples that are ready have been
 * passed on by then.
 */
const soon = () => new Promise((resolve) => setTimeout(resolve));
beforeEach(() => {
  // Stops whatever the last test left playing, under the ids 1 to 9 used here. The log is emptied
  // afterwards, as these stops may write to it.
  for (let id = 0; id < 10; id++) speaker.stop(id);
  log.length = 0;
});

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

test('while the phone keeps the sound to itself, what sounds once is dropped, and music goes on unheard', async () => {
  unlock();
  speaker.play(7, clip(90), 1, true);
  speaker.play(8, clip(20), 1, false);
  await soon();
  device.currentTime += 10;
  const turn = (state: string) => {
    device.state = state;
    device.onstatechange();
  };
  turn('interrupted');
  speaker.play(9, clip(5), 1, false);
  await soon();
  // The 30 * 60 steps stand for 30 seconds. The music had played for 10 when it was interrupted,
  // so it resumes from 40. The clip of 20 seconds does not come back, and the one of 5 never
  // starts.
  clock.step += 30 * 60;
  expect(speaker.heard?.(7)).toBeUndefined();
  turn('running');
  await soon();
  expect(log).toEqual(['start 90', 'start 20', 'stop 90', 'stop 20', 'start 90 from 40']);
  device.currentTime += 1;
  expect(speaker.heard?.(7)).toBe(41);
  speaker.pauseAll();
  turn('suspended');
  // Unlike during the interruption, the steps taken after `pauseAll` do not move the music on: it
  // stays at 41.
  clock.step += 60;
  speaker.resumeAll();
  turn('running');
  expect(speaker.heard?.(7)).toBe(41);
});

import type { Clip, Speaker } from './audio';
import { clock } from './clock';

/** Samples a second: half of what devices play. Nobody misses what is above 12 kHz, and a tune takes half the memory. */
const RATE = 24_000;
/** Seconds of samples that are kept, those heard last. Others are made anew when they are heard again. */
const KEPT = 400;
/** Changes of loudness take a moment, in seconds, or they would click. */
const EASE = 0.015;
/** Seconds that the device may take until it plays. */
const STARTING = 0.5;

/** Something that is to be heard, from its request to its end. */
interface Playing {
  readonly clip: Clip;
  readonly loop: boolean;
  volume: number;
  paused: boolean;
  source?: AudioBufferSourceNode | undefined;
  gain?: GainNode;
  /** Seconds that had been played when `now()` was `since`. */
  played: number;
  since: number;
}

const playing = new Map<number, Playing>();
const made = new Map<Clip, Promise<AudioBuffer>>();
let paused = false;
/** Browsers allow none before the first touch. */
let device: { readonly context: AudioContext; readonly out: AudioNode } | undefined;
/** When the phone took the sound away, as for a call, by the game's clock. */
let lostAt = Number.POSITIVE_INFINITY;
/** Seconds of all earlier interruptions. */
let lost = 0;

/** Plays clips with Web Audio. */
export const speaker: Speaker = {
  play(id, clip, volume, loop) {
    // Nothing can be heard before the first touch: loops wait for it, effects are left out.
    if (!clip.samples || (!device && !loop)) return;
    const sound: Playing = { clip, loop, volume, paused: false, played: 0, since: 0 };
    playing.set(id, sound);
    void begin(id, sound);
  },
  stop(id) {
    const sound = playing.get(id);
    playing.delete(id);
    if (!sound?.source || !device) return;
    fade(sound, 0);
    sound.source.stop(device.context.currentTime + 5 * EASE);
  },
  setVolume(id, volume) {
    const sound = playing.get(id);
    if (!sound) return;
    sound.volume = volume;
    fade(sound, loudness(sound));
  },
  setPaused(id, on) {
    const sound = playing.get(id);
    if (!sound) return;
    played(sound);
    sound.paused = on;
    if (sound.source) sound.source.playbackRate.value = rate(sound);
    fade(sound, loudness(sound));
  },
  pauseAll() {
    paused = true;
    void device?.context.suspend();
  },
  resumeAll() {
    paused = false;
    expectSound();
    void device?.context.resume();
  },
  heard(id) {
    const sound = playing.get(id);
    if (!sound || device?.context.state !== 'running') return undefined;
    // The last samples are still on their way to the loudspeaker.
    return Math.max(0, played(sound) - (device.context.outputLatency || 0));
  },
};

/** To be called at every touch: the first turns the sound on, later ones bring it back where the device has taken it away. */
export function unlock(): void {
  if (!device) {
    const context = new AudioContext();
    // Many sounds at once get softer together, rather than distort.
    const out = new DynamicsCompressorNode(context, { threshold: -6, knee: 6, ratio: 12, attack: 0.002, release: 0.15 });
    out.connect(context.destination);
    device = { context, out };
    context.onstatechange = () => {
      if (context.state === 'running') comeBack();
      else if (!paused) lostAt = Math.min(lostAt, clock.time);
    };
    expectSound();
    for (const [id, sound] of playing) void begin(id, sound);
  }
  if (!paused && device.context.state !== 'running') void device.context.resume();
}

async function begin(id: number, sound: Playing): Promise<void> {
  const buffer = await samplesOf(sound.clip);
  if (!buffer || (!sound.loop && isLost())) playing.delete(id);
  // It was stopped while its samples were made, or the first touch has yet to come, or has already begun it.
  if (!buffer || !device || playing.get(id) !== sound || sound.source) return;
  const { context, out } = device;
  const gain = new GainNode(context, { gain: loudness(sound) });
  const source = new AudioBufferSourceNode(context, { buffer, loop: sound.loop, playbackRate: rate(sound) });
  source.connect(gain).connect(out);
  source.onended = () => {
    gain.disconnect();
    if (sound.source === source) playing.delete(id);
  };
  source.start(0, sound.played % buffer.duration);
  Object.assign(sound, { source, gain, since: now() });
}

/** From now on the device should play. */
function expectSound(): void {
  lostAt = Math.min(lostAt, clock.time + STARTING);
}

const isLost = (): boolean => !!device && device.context.state !== 'running' && clock.time >= lostAt;

/** The device plays again. Effects are over by now; loops go on from where they would be, as levels may keep time with the music. */
function comeBack(): void {
  const missed = clock.time - lostAt;
  lostAt = Number.POSITIVE_INFINITY;
  if (missed <= 0) return;
  lost += missed;
  for (const [id, sound] of playing) {
    if (!sound.loop) speaker.stop(id);
    if (!sound.loop || !sound.source) continue;
    played(sound);
    sound.source.stop();
    sound.source = undefined;
    void begin(id, sound);
  }
}

/** The device's time, which goes on while the phone keeps the sound to itself. */
const now = (): number => (device?.context.currentTime ?? 0) + lost + (isLost() ? clock.time - lostAt : 0);

/** Seconds of a sound that have gone by. */
function played(sound: Playing): number {
  if (!sound.source) return 0;
  const time = now();
  if (!sound.paused) sound.played += time - sound.since;
  sound.since = time;
  return sound.played;
}

const loudness = ({ paused, volume }: Playing): number => (paused ? 0 : volume);
/** A source cannot pause, but it can play infinitely slowly. */
const rate = ({ paused }: Playing): number => (paused ? 0 : 1);

function fade({ gain }: Playing, volume: number): void {
  gain?.gain.setTargetAtTime(volume, gain.context.currentTime, EASE);
}

/** A clip's samples, made when it is first heard; none if that fails. */
async function samplesOf(clip: Clip): Promise<AudioBuffer | null> {
  const buffer = made.get(clip) ?? make(clip);
  // The latest heard stands last.
  made.delete(clip);
  made.set(clip, buffer);
  let seconds = 0;
  for (const other of [...made.keys()].reverse()) {
    seconds += other.length;
    if (seconds > KEPT && other !== clip) made.delete(other);
  }
  return buffer.catch((error: unknown) => {
    console.error(`no sound for "${clip.name}"`, error);
    return null;
  });
}

async function make(clip: Clip): Promise<AudioBuffer> {
  const samples = (await clip.samples?.(RATE)) ?? new Float32Array(1);
  const buffer = new AudioBuffer({ length: samples.length, sampleRate: RATE });
  buffer.copyToChannel(samples, 0);
  return buffer;
}

import type { Clip } from '../engine';
import type { Sound } from './recipe';
import SynthWorker from './worker?worker&inline';

/** Works out samples beside the game, which must not stumble over them. */
class Player {
  private readonly worker = new SynthWorker();
  private readonly waiting: { readonly resolve: (samples: Float32Array<ArrayBuffer>) => void; readonly reject: (error: unknown) => void }[] = [];

  constructor() {
    this.worker.onmessage = ({ data }) => this.waiting.shift()?.resolve(data);
    this.worker.onerror = (error) => this.waiting.shift()?.reject(error.message);
  }

  play(sound: Sound, rate: number): Promise<Float32Array<ArrayBuffer>> {
    return new Promise((resolve, reject) => {
      this.waiting.push({ resolve, reject });
      this.worker.postMessage({ sound, rate });
    });
  }
}

/** A tune takes a while. It has a player of its own, so that no tap waits for it. */
const players: { tunes?: Player; effects?: Player } = {};
const LONG = 8;

/** A sound under the name by which the game asks for it. */
export const clip = (name: string, sound: Sound): Clip => ({
  name,
  length: sound.length,
  samples: (rate) => {
    const kind = sound.length > LONG ? 'tunes' : 'effects';
    players[kind] ??= new Player();
    return players[kind].play(sound, rate);
  },
});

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
      this.worker.postMessage({ sound, rate });
      this.waiting.push({ resolve, reject });
    });
  }
}

/** A tune takes a while. It has a player of its own, so that no tap waits for it. */
let players: { readonly tunes: Player; readonly effects: Player } | undefined;
/** From so many seconds on, a sound counts as a tune. */
const LONG = 8;

/** A sound under the name by which the game asks for it. */
export const clip = (name: string, sound: Sound): Clip => ({
  name,
  length: sound.length,
  samples: (rate) => {
    players ??= { tunes: new Player(), effects: new Player() };
    return players[sound.length > LONG ? 'tunes' : 'effects'].play(sound, rate);
  },
});

/** For a sound that is played in a loop: rain, an engine, a clock. Its end then leads into its beginning. */
export const endless = (sound: Sound): Sound => ({ ...sound, loop: true });

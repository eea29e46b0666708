import { clock, type Timer } from './clock';

/** A sound: its length is all that the game's course depends on. */
export interface Clip {
  readonly name: string;
  /** In seconds. */
  readonly length: number;
  /** Makes the samples, one channel, from −1 to 1, at once or later. Asked only where there is a speaker, and only when first heard. */
  readonly samples?: (rate: number) => Float32Array<ArrayBuffer> | Promise<Float32Array<ArrayBuffer>>;
}

/** What a device plays sounds with. */
export interface Speaker {
  play(id: number, clip: Clip, volume: number, loop: boolean): void;
  stop(id: number): void;
  setVolume(id: number, volume: number): void;
  /** Lets one sound stand where it is, or go on. */
  setPaused(id: number, paused: boolean): void;
  pauseAll(): void;
  resumeAll(): void;
  /** Seconds of a sound that have been heard: 0 while it is still being made, nothing where that cannot be told. */
  heard?(id: number): number | undefined;
}

const silence: Speaker = { play() {}, stop() {}, setVolume() {}, setPaused() {}, pauseAll() {}, resumeAll() {} };

interface Sound {
  readonly clip: Clip;
  readonly music: boolean;
  /** Set once the callback that asked for it has returned. */
  started: boolean;
  /** Paused by itself, whatever becomes of the others. */
  paused: boolean;
  /** Ends the sound after its length; null for a loop. */
  readonly ending: Timer | null;
}

const clamp = (volume: number) => Math.min(1, Math.max(0, volume));

/** One looping music track and any number of effects. Lengths go by the clock, with or without a speaker. */
class Audio {
  speaker: Speaker = silence;
  private readonly sounds = new Map<number, Sound>();
  private musicId = 0;
  private lastId = 0;
  private paused = false;
  private volumes = { music: 1, effects: 1 };

  /** Replaces the track. */
  playMusic(clip: Clip, loop = true): number {
    this.stopMusic();
    this.musicId = this.begin(clip, loop, true);
    return this.musicId;
  }

  stopMusic(): void {
    this.stop(this.musicId);
    this.musicId = 0;
  }

  /** The track stands until `resumeMusic`; another one plays at once. */
  pauseMusic(): void {
    this.setMusicPaused(true);
  }

  resumeMusic(): void {
    this.setMusicPaused(false);
  }

  /**
   * Seconds of the track that have been heard. What moves in time with the music goes by them: on a slow device the clock lags
   * behind the sound. Null where they are not known; then the clock has to do.
   */
  get musicTime(): number | null {
    return this.speaker.heard?.(this.musicId) ?? null;
  }

  playEffect(clip: Clip, loop = false, onEnd?: () => void): number {
    return this.begin(clip, loop, false, onEnd);
  }

  /** A stopped sound reports no end. */
  stop(id: number): void {
    const sound = this.sounds.get(id);
    if (!sound) return;
    this.sounds.delete(id);
    sound.ending?.cancel();
    if (sound.started) this.speaker.stop(id);
  }

  /** Spares the sounds that the running callback itself has asked for: they have yet to start. */
  stopAllEffects(): void {
    for (const [id, sound] of this.sounds) if (!sound.music && sound.started) this.stop(id);
  }

  pauseAll(): void {
    if (this.paused) return;
    this.paused = true;
    this.speaker.pauseAll();
    for (const s of this.sounds.values()) this.keepTime(s);
  }

  resumeAll(): void {
    if (!this.paused) return;
    this.paused = false;
    this.speaker.resumeAll();
    for (const s of this.sounds.values()) this.keepTime(s);
  }

  get musicVolume(): number {
    return this.volumes.music;
  }

  setMusicVolume(volume: number): void {
    this.setVolume('music', volume);
  }

  setEffectsVolume(volume: number): void {
    this.setVolume('effects', volume);
  }

  /** What sounds right now, or is about to, by clip name. */
  get playing(): string[] {
    return [...this.sounds.values()].map((s) => s.clip.name);
  }

  reset(): void {
    for (const id of this.sounds.keys()) this.stop(id);
    this.paused = false;
    this.volumes = { music: 1, effects: 1 };
  }

  private setVolume(channel: 'music' | 'effects', volume: number): void {
    this.volumes[channel] = clamp(volume);
    for (const [id, s] of this.sounds) if (s.music === (channel === 'music')) this.speaker.setVolume(id, this.volumes[channel]);
  }

  private setMusicPaused(paused: boolean): void {
    const track = this.sounds.get(this.musicId);
    if (!track) return;
    track.paused = paused;
    if (track.started) this.speaker.setPaused(this.musicId, paused);
    this.keepTime(track);
  }

  private begin(clip: Clip, loop: boolean, music: boolean, onEnd?: () => void): number {
    const id = ++this.lastId;
    const end = () => {
      this.sounds.delete(id);
      onEnd?.();
    };
    const sound: Sound = { clip, music, started: false, paused: false, ending: loop ? null : clock.after(clip.length, end) };
    this.sounds.set(id, sound);
    queueMicrotask(() => {
      if (this.sounds.get(id) !== sound) return;
      sound.started = true;
      this.speaker.play(id, clip, this.volumes[music ? 'music' : 'effects'], loop);
      if (sound.paused) this.speaker.setPaused(id, true);
    });
    this.keepTime(sound);
    return id;
  }

  private keepTime(sound: Sound): void {
    sound.ending?.hold(sound.paused || this.paused);
  }
}

export const audio = new Audio();

import { audio, type Clip, isPicture, isTemplate } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';

/** The last part of a path, under which a clip is known. */
export const clipNameOf = (path: string): string => path.split('/').findLast((part) => part !== '') ?? '';

/** Plays music and effects by the names of their clips. */
class AudioService {
  /** The clips loaded at start-up, by name. */
  readonly audioMap = new Map<string, Clip>();
  /** Those of the levels, by bundle and name. */
  private readonly bundleClips = new Map<string, Map<string, Clip>>();
  /** Clips fetched from the running level's bundle when first played: name and path. */
  readonly audioClipPathMap = new Map<string, string>();
  musicSwitch = true;
  effectSwitch = true;
  /** Number of the latest music request; an older one that is still looking for its clip gives up. */
  private musicID = 0;
  /** The effect that speaks: the next line cuts it off. */
  private muid = 0;

  readonly audioName = {
    BACKGROUND: 'bg_2',
    BUTTON: 'button',
    CRRECT: 'crrect',
    WRONG: 'wrong',
    VICTORY: 'victory',
    CLEAN_OVER: 'clean_over',
    CORRECTTITLE: 'correctTitle',
    FINDWORD_SUCCESS: 'findword_success',
  } as const;

  addBundleClips(bundle: string, clips: readonly Clip[]): void {
    const known = this.bundleClips.get(bundle) ?? new Map<string, Clip>();
    this.bundleClips.set(bundle, known);
    for (const clip of clips) known.set(clip.name, clip);
  }

  /** A name means the start-up clip, else the running level's, else any that is loaded. */
  async getAudioClip(name: string): Promise<Clip | null> {
    const running = GameGlobal.currLevelBundle;
    const bundles = [...(running ? [this.bundleClips.get(running.name)] : []), ...this.bundleClips.values()];
    const found = this.audioMap.get(name) ?? bundles.map((clips) => clips?.get(name)).find((clip) => clip);
    if (found) return found;
    const path = this.audioClipPathMap.get(name);
    if (!path || !running) return null;
    const { value, error } = await running.load(path);
    if (error || isTemplate(value) || isPicture(value)) {
      console.error(`加载音效 => ${path} 失败 : `, error);
      return null;
    }
    this.audioMap.set(value.name, value);
    return value;
  }

  /** Music always loops, and only the latest request plays: an overtaken one stays pending. */
  async playMusic(name: string, _loop?: boolean): Promise<number | undefined> {
    if (!this.musicSwitch) return undefined;
    const request = ++this.musicID;
    const clip = await this.getAudioClip(name);
    if (!clip) return this.missing(name);
    if (request !== this.musicID) return new Promise(() => {});
    return audio.playMusic(clip);
  }

  async playMusic_once(name: string): Promise<void> {
    if (!this.musicSwitch) return;
    const request = ++this.musicID;
    const clip = await this.getAudioClip(name);
    if (!clip) this.missing(name);
    else if (request === this.musicID) audio.playMusic(clip, false);
  }

  stopMusic(): void {
    audio.stopMusic();
  }

  pauseMusic(): void {
    audio.pauseMusic();
  }

  resumeMusic(): void {
    audio.resumeMusic();
  }

  setMusicVolume(volume: number): void {
    audio.setMusicVolume(volume);
  }

  setEffectsVolume(volume: number): void {
    audio.setEffectsVolume(volume);
  }

  /** Settles with the id by which the effect can be stopped, or with none if nothing plays. */
  async playEffect(name: string, loop = false): Promise<number | undefined> {
    if (!this.effectSwitch) return undefined;
    const clip = await this.getAudioClip(name);
    return clip ? audio.playEffect(clip, loop) : this.missing(name);
  }

  /** Starts an effect as the voice that `pausesound` cuts off. */
  async playEffect1(name: string, loop = false): Promise<void> {
    const id = await this.playEffect(name, loop);
    if (id !== undefined) this.muid = id;
  }

  pausesound(): void {
    audio.stop(this.muid);
  }

  stopEffect(id: number | undefined): void {
    if (id !== undefined) audio.stop(id);
  }

  stopAllEffects(): void {
    audio.stopAllEffects();
  }

  /** Forgets a clip; what plays of it goes on. */
  releaseAsset(name: string): void {
    for (const clips of [this.audioMap, ...this.bundleClips.values()]) clips.delete(name);
  }

  releaseAllAsset(): void {
    this.audioMap.clear();
    this.bundleClips.clear();
  }

  reset(): void {
    this.releaseAllAsset();
    this.musicSwitch = true;
    this.effectSwitch = true;
  }

  private missing(name: string): undefined {
    missingSounds.add(name);
    console.warn(`no clip "${name}"`);
  }
}

/** Clips that were asked for and are nowhere: a fault of whoever asked. The tests read them. */
export const missingSounds = new Set<string>();

export const AudioManager = new AudioService();

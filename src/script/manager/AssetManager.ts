import { assets, type Bundle, isPicture, isTemplate, type Picture } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';
import { AssetConfig } from '../config/AssetConfig';
import type { LevelRecord } from '../config/record';
import { waitingEndFunc, waitingStartFunc } from '../layer/waiting';
import { AudioManager, clipNameOf } from './AudioManager';
import { PrefabManager } from './PrefabManager';
import { SpriteFrameManager } from './SpriteFrameManager';

/** Loads what the game does not carry in its code, and keeps it for the run. */
class AssetService {
  bundle_uiRes: Bundle | null = null;
  bundle_localRes: Bundle | null = null;
  readonly levelBundleMap = new Map<string, Bundle>();
  /** Keys of the sound folders that are loaded, and the loads that still run. A failed one is tried again when next wanted. */
  private readonly loadedFileDirs = new Set<string>();
  private readonly soundLoads = new Map<string, Promise<void>>();

  /** Both shared bundles at once; settles when both have reported. */
  async loadBundle(): Promise<void> {
    for (const path of AssetConfig.AssetsUrlArr) AudioManager.audioClipPathMap.set(clipNameOf(path), path);
    const open = async (name: string) => {
      const { value, error } = await assets.openBundle(name);
      if (error) console.error(`加载 ${name} Bundle 失败`, JSON.stringify(error.message));
      else console.log(`加载 ${name} Bundle 完成`);
      return value ?? null;
    };
    [this.bundle_uiRes, this.bundle_localRes] = await Promise.all([open('uiRes'), open('localRes')]);
  }

  /** The popup templates and shared clips; each that fails stays missing, and costs nothing else. */
  async loadUIRes(): Promise<void> {
    const bundle = this.bundle_uiRes;
    if (!bundle) {
      console.error('没有 uiRes bundle 或者 bundle未加载');
      return;
    }
    const load = async (path: string) => {
      const { value, error } = await bundle.load(path);
      if (error) console.error('加载uiRes里的资源失败 ', JSON.stringify(error.message));
      else if (isTemplate(value)) PrefabManager.prefabMap.set(clipNameOf(path), value);
      else if (!isPicture(value)) AudioManager.audioMap.set(value.name, value);
    };
    await Promise.all(AssetConfig.AssetUrlArr_UIRes.map(load));
  }

  /** One more popup template; calls back with or without it. */
  async loadPrefab_uiRes(path: string, callback: () => void): Promise<void> {
    const outcome = await this.bundle_uiRes?.load(path);
    if (outcome?.value && isTemplate(outcome.value)) PrefabManager.prefabMap.set(clipNameOf(path), outcome.value);
    else console.error('加载预制失败 ', path);
    callback();
  }

  async getLevelBundleByName(name: string): Promise<Bundle | null> {
    const known = this.levelBundleMap.get(name);
    if (known) return known;
    const { value, error } = await assets.openBundle(name);
    if (error) {
      console.error(`加载 ${name} Bundle 失败`, JSON.stringify(error.message));
      return null;
    }
    this.levelBundleMap.set(name, value);
    return value;
  }

  /** The running level's sounds. Without them the level goes on in silence. */
  async loadLevelSoundEffect(callback: () => void): Promise<void> {
    const key = GameGlobal.currLevelData?.localRes;
    if (key) await this.loadSoundEffect_fileDir(key, callback);
  }

  /** The sound folder of the running level's bundle, under a key of the caller's. Calls back at once when it is loaded. */
  async loadSoundEffect_fileDir(key: string, callback: () => void): Promise<void> {
    if (!this.loadedFileDirs.has(key)) {
      const bundle = GameGlobal.currLevelBundle;
      if (!bundle) return;
      waitingStartFunc('加载音效...');
      await (this.soundLoads.get(key) ?? this.loadSounds(key, bundle));
      waitingEndFunc();
    }
    callback();
  }

  /** Fetches a level that the player may unlock next, behind the scenes. */
  async preLoadRes(record: LevelRecord): Promise<void> {
    if (this.levelBundleMap.has(record.localRes)) return;
    const bundle = await this.getLevelBundleByName(record.localRes);
    if (!bundle) return;
    const { value, error } = await bundle.load(record.preName);
    if (error || !isTemplate(value)) {
      console.error('load Prefab fail with : ', JSON.stringify(error?.message));
      return;
    }
    PrefabManager.prefabMap.set(record.preName, value);
    await this.loadSounds(record.localRes, bundle);
  }

  /** Single clips of the running level's bundle, by path. */
  async loadSoundEffect(paths: readonly string[]): Promise<void> {
    const bundle = GameGlobal.currLevelBundle;
    if (!bundle) return;
    const load = async (path: string) => {
      if (await AudioManager.getAudioClip(clipNameOf(path))) return;
      const { value, error } = await bundle.load(path);
      if (error || isTemplate(value) || isPicture(value)) console.error('load asset fail with : ', error);
      else AudioManager.addBundleClips(bundle.name, [value]);
    };
    await Promise.all(paths.map(load));
  }

  async loadSpriteFrame(key: string, done: (picture: Picture) => void, failed?: () => void): Promise<void> {
    const outcome = await this.bundle_localRes?.load(key);
    if (outcome?.value && isPicture(outcome.value)) {
      SpriteFrameManager.spriteFrameMap.set(key, outcome.value);
      done(outcome.value);
      return;
    }
    if (outcome) console.error('load SpriteFrame fail with : ', outcome.error);
    failed?.();
  }

  reset(): void {
    this.levelBundleMap.clear();
    this.soundLoads.clear();
    this.loadedFileDirs.clear();
  }

  private loadSounds(key: string, bundle: Bundle): Promise<void> {
    const loading = bundle.loadClips('sound').then(({ value, error }) => {
      this.soundLoads.delete(key);
      if (error) {
        console.error('loadLevelSoundEffect err : ', error);
        return;
      }
      AudioManager.addBundleClips(bundle.name, value);
      this.loadedFileDirs.add(key);
    });
    this.soundLoads.set(key, loading);
    return loading;
  }
}

export const AssetManager = new AssetService();

import { assets, type Bundle, isPicture, isTemplate, type Picture, type Template } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';
import { AssetConfig } from '../config/AssetConfig';
import type { LevelRecord } from '../config/record';
import { waitingEndFunc, waitingFunc, waitingStartFunc } from '../layer/waiting';
import { AudioManager, clipNameOf } from './AudioManager';
import { PrefabManager } from './PrefabManager';
import { SpriteFrameManager } from './SpriteFrameManager';

/** Loads what the game does not carry in its code, and keeps it for the run. */
class AssetService {
  bundle_uiRes: Bundle | null = null;
  /** The pictures of the cards in the list; `getLocalBundle` fetches it. */
  bundle_localRes: Bundle | null = null;
  private localLoad: Promise<Bundle | null> | null = null;
  readonly levelBundleMap = new Map<string, Bundle>();
  /** Keys of the sound folders that are loaded, and the loads that still run. A failed one is tried again when next wanted. */
  private readonly loadedFileDirArr: string[] = [];
  private readonly soundLoads = new Map<string, Promise<void>>();

  /** What every screen needs. The cards' pictures can wait until the title is there. */
  async loadBundle(): Promise<void> {
    for (const path of AssetConfig.AssetsUrlArr) AudioManager.audioClipPathMap.set(clipNameOf(path), path);
    this.bundle_uiRes = await this.open('uiRes');
  }

  /** Tries twice, since whoever has asked may not ask again. Where that fails too, the next call begins anew. */
  async getLocalBundle(): Promise<Bundle | null> {
    this.localLoad ??= this.open('localRes').then((bundle) => bundle ?? this.open('localRes'));
    this.bundle_localRes = await this.localLoad;
    if (!this.bundle_localRes) this.localLoad = null;
    return this.bundle_localRes;
  }

  private async open(name: string): Promise<Bundle | null> {
    const { value, error } = await assets.openBundle(name);
    if (error) console.error(`加载 ${name} Bundle 失败`, JSON.stringify(error.message));
    else console.log(`加载 ${name} Bundle 完成`);
    return value ?? null;
  }

  /** The popup templates and shared clips; each that fails stays missing, and costs nothing else. Popups are drawn later. */
  async loadUIRes(): Promise<void> {
    const bundle = this.bundle_uiRes;
    if (!bundle) {
      console.error('没有 uiRes bundle 或者 bundle未加载');
      return;
    }
    const load = async (path: string) => {
      const { value, error } = await bundle.take(path);
      if (error) console.error('加载uiRes里的资源失败 ', JSON.stringify(error.message));
      else if (isTemplate(value)) PrefabManager.prefabMap.set(clipNameOf(path), value);
      else if (!isPicture(value)) AudioManager.audioMap.set(value.name, value);
    };
    await Promise.all(AssetConfig.AssetUrlArr_UIRes.map(load));
  }

  /** One more popup template; calls back with or without it. */
  async loadPrefab_uiRes(path: string, callback: () => void): Promise<void> {
    const outcome = await this.bundle_uiRes?.load(path);
    if (!outcome) console.error('没有 uiRes bundle 或者 bundle未加载');
    else if (outcome.value && isTemplate(outcome.value)) PrefabManager.prefabMap.set(clipNameOf(path), outcome.value);
    else console.error('加载预制失败 ', outcome.error);
    callback();
  }

  /** The running level's template from "localRes", for levels that travel with the game; it is kept under the given name. */
  async loadLocalLevelPrefab(name: string, done: (template: Template) => void, failed?: () => void): Promise<void> {
    const level = GameGlobal.currLevelData;
    if (!level) return failed?.();
    const bundle = await this.getLocalBundle();
    if (!bundle) return failed?.();
    waitingStartFunc();
    const path = `Level/${level.localRes}/${level.preName}`;
    const { value, error } = await bundle.load(path, (finished, total) => waitingFunc(finished / total));
    waitingEndFunc();
    if (!value || !isTemplate(value)) {
      console.error('load Prefab fail with : ', error);
      return failed?.();
    }
    PrefabManager.prefabMap.set(name, value);
    done(value);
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
    if (key) await this.loadSoundEffect_fileDir(key, callback, 'loadLevelSoundEffect');
  }

  /** The sound folder of the running level's bundle, under a key of the caller's. Calls back at once when it is loaded. */
  async loadSoundEffect_fileDir(key: string, callback: () => void, task = 'loadSoundEffect_fileDir'): Promise<void> {
    if (!this.loadedFileDirArr.includes(key)) {
      const bundle = GameGlobal.currLevelBundle;
      if (!bundle) return;
      waitingStartFunc('加载音效...');
      await (this.soundLoads.get(key) ?? this.loadSounds(key, bundle, task));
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
    await this.loadSounds(record.localRes, bundle, 'loadLevelSoundEffect');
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
    const outcome = await (await this.getLocalBundle())?.take(key);
    if (outcome?.value && isPicture(outcome.value)) {
      SpriteFrameManager.spriteFrameMap.set(key, outcome.value);
      done(outcome.value);
      return;
    }
    if (outcome) console.error('load SpriteFrame fail with : ', outcome.error);
    failed?.();
  }

  async loadSpriteFrameFromLevelBundle(path: string, done: (picture: Picture) => void): Promise<void> {
    const bundle = GameGlobal.currLevelBundle;
    if (!bundle) return;
    const { value, error } = await bundle.load(path);
    if (!value || !isPicture(value)) {
      console.error('load SpriteFrame fail with : ', error);
      return;
    }
    SpriteFrameManager.spriteFrameMap.set(`${bundle.name}/${path}`, value);
    done(value);
  }

  reset(): void {
    this.bundle_localRes = null;
    this.localLoad = null;
    this.levelBundleMap.clear();
    this.soundLoads.clear();
    this.loadedFileDirArr.length = 0;
  }

  private loadSounds(key: string, bundle: Bundle, task: string): Promise<void> {
    const loading = bundle.loadClips('sound').then(({ value, error }) => {
      this.soundLoads.delete(key);
      if (error) {
        console.error(`${task} err : `, error);
        return;
      }
      AudioManager.addBundleClips(bundle.name, value);
      this.loadedFileDirArr.push(key);
    });
    this.soundLoads.set(key, loading);
    return loading;
  }
}

export const AssetManager = new AssetService();

import { Component, clock, type Label, type Sprite, stage, store, TOUCH_END } from '../../engine';
import { GameData, type HintProgress, isCount, type LevelProgress, readJson, type TempUnlockEntry } from '../config/GameData';
import { LevelConfig, PopularLevelConfig } from '../config/LevelConfig';
import { AssetManager } from '../manager/AssetManager';
import { AudioManager } from '../manager/AudioManager';

const DAY = 86_400_000;

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value);

const damaged = (what: unknown) => console.error('damaged progress starts anew:', what);

function listOf(stored: unknown): readonly unknown[] {
  if (Array.isArray(stored)) return stored;
  if (stored !== undefined) damaged(stored);
  return [];
}

/** Stored entries as far as they are sound; what is damaged or missing starts anew, what is more than needed stays. */
function restored<T extends object>(stored: unknown, count: number, fresh: (position: number) => T): T[] {
  const list = listOf(stored);
  return Array.from({ length: Math.max(count, list.length) }, (_, position) => {
    const entry = list[position];
    const made = fresh(position);
    const sound = isObject(entry) && Object.entries(made).every(([key, value]) => typeof entry[key] === typeof value);
    if (sound) for (const key of Object.keys(made)) Object.assign(made, { [key]: entry[key] });
    else if (position < list.length) damaged(entry);
    return made;
  });
}

/** The first scene: reads what the player has, fetches what every screen needs, and opens the main scene. */
export class Loading extends Component {
  /** The bar. */
  fillSprite!: Sprite;
  lbl_tips!: Label;

  protected override onLoad(): void {
    this.fillSprite.fillRange = 0;
    GameData.onInit();
    void this.init();
  }

  protected override update(dt: number): void {
    this.fillSprite.fillRange += 0.25 * dt;
  }

  private async init(): Promise<void> {
    this.loadConfig();
    await this.loadAsset();
  }

  /** Reads the progress tables and makes room for levels that are new. */
  private loadConfig(): void {
    this.readFreeHints();

    const storedLevels = listOf(readJson('levelDate'));
    GameData.levelData = this.byMode(storedLevels, (mode, count) =>
      restored<LevelProgress>(mode, count, (p) => ({ id: p + 1, pass: false, unlock: p < GameData.defaultunlockcount })),
    );
    store.set('levelDate', JSON.stringify(GameData.levelData));

    const noHints = (): HintProgress => ({ hint: false, hint1: false, answer: false });
    GameData.hintData = this.byMode(listOf(readJson('hintDate')), (mode, count) => restored(mode, count, noHints));
    store.set('hintDate', JSON.stringify(GameData.hintData));

    GameData.popularHintData = restored(readJson('popularHintData'), PopularLevelConfig.length, noHints);
    store.set('popularHintData', JSON.stringify(GameData.popularHintData));

    this.readTempUnlocks();
  }

  private byMode<T>(stored: readonly unknown[], restore: (mode: unknown, count: number) => T): T[] {
    const modes = Math.max(stored.length, LevelConfig.length);
    return Array.from({ length: modes }, (_, mode) => restore(stored[mode], LevelConfig[mode]?.length ?? 0));
  }

  private readFreeHints(): void {
    const text = store.get('hintfreecount');
    if (text === '') {
      store.set('hintfreecount', String(GameData.hintfreecount));
      return;
    }
    const count = Number(text);
    if (isCount(count)) GameData.hintfreecount = count;
    else console.error('"hintfreecount" is damaged and starts anew:', text);
  }

  private readTempUnlocks(): void {
    if (store.get('tempUnlockData') === '') store.set('tempUnlockData', '[]');
    const isEntry = (e: unknown): e is TempUnlockEntry => isObject(e) && isCount(e['leveltype']) && isCount(e['unlockTime']);
    const now = clock.now();
    GameData.tempUnlockData = listOf(readJson('tempUnlockData'))
      .filter(isEntry)
      .filter((entry) => now - entry.unlockTime <= DAY);
  }

  /** Without the shared bundle there is no game to show: the player may try again. */
  private async loadAsset(): Promise<void> {
    await AssetManager.loadBundle();
    if (!AssetManager.bundle_uiRes) {
      this.lbl_tips.text = '网络不太好，点一下重试';
      this.node.once(TOUCH_END, () => {
        this.lbl_tips.text = '资源加载中...';
        void this.loadAsset();
      });
      return;
    }
    await AssetManager.loadUIRes();
    this.loadScene();
  }

  private loadScene(): void {
    void stage.preload('main');
    this.loadLocalData();
    this.fillSprite.fillRange = 1;
    void stage.open('main');
  }

  private loadLocalData(): void {
    AudioManager.musicSwitch = GameData.localData.musicSwitch;
    AudioManager.effectSwitch = GameData.localData.effectSwitch;
  }
}

import { assets, Component, clock, type Label, makeReady, type Sprite, stage, store, TOUCH_END } from '../../engine';
import { GameData } from '../config/GameData';
import { readProgress, storeProgress } from '../config/progress';
import { AssetManager } from '../manager/AssetManager';
import { AudioManager } from '../manager/AudioManager';
import { loadAnew, takeHandover } from '../manager/freshPage';
import { followOtherTabs } from '../manager/otherTabs';
import { PrefabManager } from '../manager/PrefabManager';

/** Seconds for which a file may be on its way before the player can ask again, and again before that was in vain. */
const PATIENCE = 10;

/** The first scene: reads what the player has, fetches what every screen needs, and opens the main scene. */
export class Loading extends Component {
  /** The bar. */
  fillSprite!: Sprite;
  lbl_tips!: Label;
  /** The player has tried again already. */
  private hasTried = false;

  protected override onLoad(): void {
    this.fillSprite.fillRange = 0;
    GameData.onInit();
    void this.init();
  }

  protected override update(dt: number): void {
    this.fillSprite.fillRange += 0.25 * dt;
  }

  private async init(): Promise<void> {
    readProgress();
    storeProgress();
    followOtherTabs();
    // Comes at the same time as what every screen needs; `loadScene` sees to it if it doesn't.
    stage.preload('main').catch(() => {});
    this.begin(() => this.loadAsset());
  }

  private begin(load: () => Promise<void>): void {
    this.rearm(this.onLate, PATIENCE);
    void load();
  }

  /** The files are still on their way, so a retry only waits longer. If they come before that, the game goes on by itself. */
  private onLate(): void {
    this.offerRetry(async () => {});
  }

  /** Without the shared bundle there is no game to show: the player may try again. */
  private async loadAsset(): Promise<void> {
    await AssetManager.loadBundle();
    if (!AssetManager.bundle_uiRes) {
      this.offerRetry(() => this.loadAsset());
      return;
    }
    await AssetManager.loadUIRes();
    await this.loadScene();
  }

  private offerRetry(load: () => Promise<void>): void {
    this.unschedule(this.onLate);
    this.lbl_tips.text = '网络不太好，点一下重试';
    // The next page gets what was passed on to this one.
    if (this.hasTried) void loadAnew('start', () => (this.running ? (takeHandover() ?? {}) : null));
    this.node.once(TOUCH_END, () => {
      this.hasTried = true;
      this.lbl_tips.text = '资源加载中...';
      this.begin(load);
    });
  }

  private async loadScene(): Promise<void> {
    this.loadLocalData();
    this.fillSprite.fillRange = 1;
    const main = await stage.preload('main').catch((error: unknown) => console.error('the main scene has not come:', error));
    if (!main) {
      this.offerRetry(() => this.loadScene());
      return;
    }
    const { REDPACKETLAYER, LEVEL_ITEM, SETTING_LAYER, SEVEN_LAYER } = PrefabManager.prefabName;
    // The red packet covers the title at the very first start.
    if (!store.get('firstenter')) await Promise.all(PrefabManager.templates(REDPACKETLAYER).map((packet) => makeReady(packet)));
    stage.show(main);
    // What can be opened from the title must not hold it up.
    clock.after(0.3, () => {
      void AssetManager.getLocalBundle();
      assets.prepareSoon([...PrefabManager.templates(LEVEL_ITEM), main, ...PrefabManager.templates(SETTING_LAYER, SEVEN_LAYER)]);
    });
  }

  private loadLocalData(): void {
    AudioManager.musicSwitch = GameData.localData.musicSwitch;
    AudioManager.effectSwitch = GameData.localData.effectSwitch;
  }
}

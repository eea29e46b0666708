import { Component, type Label, type Sprite, stage, TOUCH_END } from '../../engine';
import { GameData } from '../config/GameData';
import { readProgress } from '../config/progress';
import { AssetManager } from '../manager/AssetManager';
import { AudioManager } from '../manager/AudioManager';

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
    readProgress();
    await this.loadAsset();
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

import { type Label, type Node, type Sprite, TOUCH_END } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';
import { GameData } from '../config/GameData';
import { isBuilt, PopularLevelConfig } from '../config/LevelConfig';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { bus } from '../manager/ListenerManager';
import { SpriteFrameManager } from '../manager/SpriteFrameManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { BaseLayer } from './BaseLayer';
import { forThisLevel } from './host';

/** Offers a bonus level, for a coupon or a video. The offers go round, one step each time. */
export class PopularLevelLayer extends BaseLayer {
  /** Position of the next offer. */
  static index = 0;

  btn_close!: Node;
  btn_enter!: Node;
  btn_video!: Node;
  lbl_levelTitle!: Label;
  icon!: Sprite;

  protected override onEnable(): void {
    if (!this.onRefreshUI()) {
      // This build has no bonus level to offer.
      this.scheduleOnce(() => this.leave());
    }
    this.animationIn();
    this.btn_close.on(TOUCH_END, this.onClickBtn_close, this);
    this.btn_video.on(TOUCH_END, this.onClickBtn_video, this);
    this.btn_enter.on(TOUCH_END, this.onClickBtn_enter, this);
  }

  protected override onDisable(): void {
    this.btn_close.off(TOUCH_END, this.onClickBtn_close, this);
    this.btn_video.off(TOUCH_END, this.onClickBtn_video, this);
    this.btn_enter.off(TOUCH_END, this.onClickBtn_enter, this);
  }

  /** Shows the next bonus level that there is; false if there is none. */
  private onRefreshUI(): boolean {
    const count = PopularLevelConfig.length;
    for (let tries = 0; tries < count; tries++) {
      const at = PopularLevelLayer.index;
      PopularLevelLayer.index = (at + 1) % count;
      const offer = PopularLevelConfig[at];
      if (!offer || !isBuilt(offer)) continue;
      GameGlobal.currPopularLevelIndex = at;
      this.lbl_levelTitle.text = offer.iconTitle;
      SpriteFrameManager.getSpriteFrame(offer.iconUrl, (picture) => {
        if (!this.destroyed) this.icon.picture = picture;
      });
      return true;
    }
    return false;
  }

  private leave(): void {
    this.node.destroy();
    bus.trigger(ListenerType.NEXT_GAME);
  }

  private onClickBtn_close(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.leave();
  }

  private onClickBtn_video(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    VideoManager.showVideo(
      forThisLevel(() => {
        if (!this.node.destroyed) this.enter();
      }),
    );
  }

  private onClickBtn_enter(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    if (GameData.localData.fragment <= 0) {
      FloatManager.ins.showFloatTips('福利券不足！');
      return;
    }
    GameData.addFragment(-1);
    GameData.storage();
    this.enter();
  }

  private enter(): void {
    this.node.destroy();
    GameGlobal.currLevelIsPopularLevel = true;
    GameGlobal.currLevelData = PopularLevelConfig[GameGlobal.currPopularLevelIndex] ?? null;
    bus.trigger(ListenerType.RESTART_GAME);
  }
}

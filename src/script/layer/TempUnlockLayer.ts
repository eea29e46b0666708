import { Label, type Node, type Sprite, store, TOUCH_END } from '../../engine';
import { GameData } from '../config/GameData';
import { FloatManager } from '../manager/FloatManager';
import { bus } from '../manager/ListenerManager';
import { SpriteFrameManager } from '../manager/SpriteFrameManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { BaseLayer } from './BaseLayer';
import type { levelItem } from './levelItem';
import { countVideo, watchedVideos } from './tempUnlock';

/** What a level costs in gold. */
const PRICE = 100;

/** Three ways into a closed level: a video or gold for this one, three videos for all of them for a day. */
export class TempUnlockLayer extends BaseLayer {
  unlockVideoBtn!: Node;
  unlockgoldBtn!: Node;
  watchVideoBtn!: Node;
  numLabel!: Node;
  closeBtn!: Node;
  icon!: Sprite;
  lbl_levelTitle!: Label;
  private level: levelItem | null = null;

  protected override onLoad(): void {
    this.showCount();
    this.watchVideoBtn.on(TOUCH_END, this.watchVideoBtnOnClick, this);
    this.closeBtn.on(TOUCH_END, this.closeBtnOnClick, this);
    this.unlockVideoBtn.on(TOUCH_END, this.unlockVideoOnClick, this);
    this.unlockgoldBtn.on(TOUCH_END, this.unlockgoleOnClick, this);
  }

  init(level: levelItem): void {
    this.level = level;
    this.lbl_levelTitle.text = level.record.iconTitle || ' ';
    SpriteFrameManager.getSpriteFrame(level.record.iconUrl, (picture) => {
      if (!this.destroyed) this.icon.picture = picture;
    });
  }

  private showCount(): void {
    const label = this.numLabel.getComponent(Label);
    if (label) label.text = `开始欣赏(${watchedVideos()}/3)`;
  }

  private unlockVideoOnClick(): void {
    if (!this.isOpen) return;
    VideoManager.showVideo(() => {
      FloatManager.ins.showFloatTips('解锁成功');
      this.openLevel();
    });
  }

  private unlockgoleOnClick(): void {
    if (!this.isOpen) return;
    if (GameData.localData.gold < PRICE) {
      FloatManager.ins.showFloatTips('金币不足');
      return;
    }
    GameData.addGold(-PRICE);
    GameData.storage();
    FloatManager.ins.showFloatTips('解锁成功');
    this.openLevel();
    this.refreshGoldBar();
  }

  private openLevel(): void {
    const { level } = this;
    const progress = level && GameData.levelData[GameData.leveltype]?.[level.index];
    if (progress) progress.unlock = true;
    store.set('levelDate', JSON.stringify(GameData.levelData));
    if (level && !level.destroyed) level.changeState();
    if (!this.destroyed) this.animationOut();
  }

  private watchVideoBtnOnClick(): void {
    if (!this.isOpen) return;
    VideoManager.showVideo(() => {
      const open = countVideo();
      if (open) FloatManager.ins.showFloatTips('解锁成功');
      if (this.destroyed) return;
      this.showCount();
      if (!open) return;
      this.watchVideoBtn.active = false;
      const list = this.node.parent;
      if (list?.activeInTree) {
        list.active = false;
        list.active = true;
      }
      this.animationOut();
    });
  }

  private closeBtnOnClick(): void {
    this.animationOut();
  }

  private refreshGoldBar(): void {
    bus.trigger(ListenerType.REFRESH_GOLDBAR, GameData.localData.gold);
  }
}

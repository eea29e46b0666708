import { Component, instantiate, Label, type Node, type Picture, type Sprite, stage, stopTweens, TOUCH_END, tween } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';
import { GameData } from '../config/GameData';
import { LevelConfig } from '../config/LevelConfig';
import type { LevelRecord } from '../config/record';
import { AssetManager } from '../manager/AssetManager';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { PrefabManager } from '../manager/PrefabManager';
import { SpriteFrameManager } from '../manager/SpriteFrameManager';
import { ListenerType } from '../Struct/ListenerType';
import { host } from './host';
import { hideScreen, showScreen } from './screens';

/** A level in the list. */
export class levelItem extends Component {
  icon!: Sprite;
  /** Mark of a level that has been solved. */
  guo!: Node;
  /** Frame, lock and shade of a closed level. */
  kuang!: Node;
  lock!: Node;
  shadow!: Node;
  new!: Node;
  /** Counted from 0. */
  index = 0;

  get record(): LevelRecord {
    return LevelConfig[GameData.leveltype]?.[this.index] as LevelRecord;
  }

  /** Open by itself, or for a day with its whole mode. */
  get unlock(): boolean {
    const progress = GameData.levelData[GameData.leveltype]?.[this.index];
    return Boolean(progress?.unlock) || GameData.tempUnlockData.some((entry) => entry.leveltype === GameData.leveltype);
  }

  protected override onLoad(): void {
    this.node.on(TOUCH_END, this.onClick, this);
  }

  protected override onEnable(): void {
    this.changeState();
  }

  init(index: number, iconUrl: string): void {
    this.index = index;
    this.changeState();
    const title = this.node.get('id').getComponent(Label);
    if (title) title.text = this.record.iconTitle || ' ';
    SpriteFrameManager.getSpriteFrame(iconUrl, (picture: Picture) => {
      if (!this.destroyed) this.icon.picture = picture;
    });
  }

  changeState(): void {
    this.guo.active = Boolean(GameData.levelData[GameData.leveltype]?.[this.index]?.pass);
    const closed = !this.unlock;
    this.kuang.active = closed;
    this.shadow.active = closed;
    this.lock.active = false;
    this.newTagAni(GameData.hasNew.includes(GameData.leveltype) && this.index < 3);
  }

  private onClick(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    if (!this.unlock) {
      void AssetManager.preLoadRes(this.record);
      bus.trigger(ListenerType.UnlokLevel, this);
      return;
    }
    if (GameData.localData.energy >= this.record.energy) {
      this.enterGame();
      return;
    }
    const popup = PrefabManager.createPrefab(PrefabManager.prefabName.ADDENERGY_LAYER);
    if (popup) stage.get('Canvas').addChild(instantiate(popup));
  }

  private enterGame(): void {
    GameGlobal.currLevelIsPopularLevel = false;
    host()?.setCurLevel(this.index + 1);
    showScreen('game');
    hideScreen('main');
    hideScreen('level');
  }

  /** The tag pops in and rocks with a fading shadow of itself, and the cell pulses in its turn. */
  private newTagAni(show: boolean): void {
    const tag = this.new;
    tag.active = show;
    if (!show) return;
    tag.scale = 0;
    stopTweens(this.node);
    stopTweens(tag);
    tween(this.node)
      .wait(0.5 * this.index + 0.5)
      .to(0.3, { scale: 1.1 })
      .to(0.2, { scale: 1 })
      .wait(3 - 0.5 * this.index)
      .forever()
      .start();
    const rock = () => {
      const shade = tag.getChildByName('fadeShadow') ?? tag.clone();
      shade.name = 'fadeShadow';
      if (!shade.parent) tag.addChild(shade);
      shade.position = { x: 0, y: 0 };
      stopTweens(shade);
      tween(shade).to(0.5, { opacity: 0, scale: 1.5 }).wait(1).set({ opacity: 255, scale: 1 }).forever().start();
      tween(tag).to(0.5, { angle: 5 }).to(0.5, { angle: -5 }).forever().start();
    };
    tween(tag).to(0.5, { scale: 1, angle: -5 }, { easing: 'backOut' }).call(rock).start();
  }
}

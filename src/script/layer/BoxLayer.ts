import { type Node, type Sprite, TOUCH_END } from '../../engine';
import { GameData } from '../config/GameData';
import { PopularLevelConfig } from '../config/LevelConfig';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { BaseLayer } from './BaseLayer';
import { hideScreen } from './screens';

/** Keys that open the box. */
const KEYS = 3;

/** From a reward popup on to the bonus offer, or to the list where there is none. */
export function goOn(): void {
  if (PopularLevelConfig.length > 0) {
    bus.trigger(ListenerType.SHOW_POPULARLEVELLAYER);
    return;
  }
  hideScreen('game');
  bus.trigger(ListenerType.LEVELUI);
}

/** Shows the player's keys after each collected reward; three of them open the box. */
export class BoxLayer extends BaseLayer {
  btn_video!: Node;
  btn_continue!: Node;
  btn_open!: Node;
  sp_proBar!: Sprite;
  /** The slots; the first child of each is its key. */
  keyArr!: Node[];
  btn_back!: Node;

  protected override onLoad(): void {
    this.setAnimationState('scaleTo');
  }

  protected override start(): void {
    this.init();
  }

  private init(): void {
    const keys = GameData.localData.key;
    const full = keys >= KEYS;
    this.keyArr.forEach((slot, i) => {
      slot.child(0).opacity = keys > i ? 255 : 0;
    });
    this.btn_continue.active = !full;
    this.btn_video.active = !full;
    this.btn_open.active = full;
    this.sp_proBar.fillRange = Math.min(1, keys / KEYS);
    if (full) this.btn_open.on(TOUCH_END, this.onClickOpen, this);
    else {
      this.btn_video.on(TOUCH_END, this.onClickVideo, this);
      this.btn_continue.on(TOUCH_END, this.onClickContinue, this);
    }
    this.btn_back.on(TOUCH_END, this.onClickContinue, this);
  }

  private onClickOpen(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    GameData.addKey(-KEYS);
    GameData.storage();
    this.node.destroy();
    bus.trigger(ListenerType.OPENBOXLAYER);
  }

  private onClickVideo(): void {
    VideoManager.showVideo(() => {
      const missing = KEYS - GameData.localData.key;
      if (missing > 0) {
        GameData.addKey(missing);
        GameData.storage();
      }
      if (this.node.destroyed) return;
      this.init();
      this.btn_back.active = true;
    });
  }

  private onClickContinue(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.destroy();
    goOn();
  }
}

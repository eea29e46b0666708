import { type Node, TOUCH_END } from '../../engine';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { ListenerType } from '../Struct/ListenerType';
import { BaseLayer } from './BaseLayer';
import { host } from './host';
import { hideScreen } from './screens';

/** Leaving a level: go on, go to the list, or have it solved for a video. The host's countdown waits meanwhile. */
export class MenuLayer extends BaseLayer {
  btn_exit!: Node;
  btn_clsoe!: Node;
  btn_skip!: Node;

  protected override onLoad(): void {
    this.setAnimationState('moveTo');
    this.btn_exit.on(TOUCH_END, this.onClickExit, this);
    this.btn_clsoe.on(TOUCH_END, this.aniOut, this);
    this.btn_skip.on(TOUCH_END, this.onClickskip, this);
  }

  protected override onEnable(): void {
    super.onEnable();
    bus.trigger(ListenerType.STOP_TIME);
  }

  protected override onDestroy(): void {
    bus.trigger(ListenerType.RECOVER_TIME);
  }

  private aniOut(): void {
    if (!this.isOpen) return;
    bus.trigger(ListenerType.RECOVER_TIME);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.animationOut();
  }

  private onClickskip(): void {
    if (!this.isOpen) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.animationOut();
    host()?.skipForVideo();
  }

  private onClickExit(): void {
    if (!this.isOpen) return;
    hideScreen('game');
    bus.trigger(ListenerType.LEVELUI);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.destroy();
  }
}

import { Component, type Node, Skeleton, TOUCH_END } from '../../engine';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { forThisLevel } from './host';

/** The level is lost: once more, back to the list, or on to the next level for a video. */
export class FailLayer extends Component {
  btn_reset!: Node;
  btn_back!: Node;
  btn_Skip!: Node;
  /** The figure that mourns. */
  anim_sp_Node!: Node;

  protected override onLoad(): void {
    this.btn_reset.on(TOUCH_END, this.onClickReset, this);
    this.btn_back.on(TOUCH_END, this.onClickBack, this);
    this.btn_Skip.on(TOUCH_END, this.onClickskip, this);
  }

  protected override onEnable(): void {
    const figure = this.anim_sp_Node.getComponent(Skeleton);
    figure?.setCompleteListener(() => {
      if (figure.current !== 'dh-xh') figure.setAnimation('dh-xh', true);
    });
    figure?.setAnimation('dh-kt');
  }

  private onClickReset(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    bus.trigger(ListenerType.RESTART_GAME);
    this.node.destroy();
  }

  private onClickBack(): void {
    bus.trigger(ListenerType.BACK_TO_MAIN);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.destroy();
  }

  private onClickskip(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.destroy();
    VideoManager.showVideo(forThisLevel(() => bus.trigger(ListenerType.NEXT_GAME)));
  }
}

import { Component, type Node, TOUCH_END } from '../../engine';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { forThisLevel } from './host';

/** The host's time is up: more of it for a video, or the level from its beginning. */
export class timeoverLayer extends Component {
  btn_reset!: Node;
  btn_back!: Node;

  protected override onLoad(): void {
    this.btn_reset.on(TOUCH_END, this.onClickReset, this);
    this.btn_back.on(TOUCH_END, this.onClickBack, this);
  }

  private onClickReset(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    VideoManager.showVideo(
      forThisLevel(() => {
        bus.trigger(ListenerType.RESET_Time);
        this.node.destroy();
      }),
    );
  }

  private onClickBack(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    bus.trigger(ListenerType.RESTART_GAME);
    this.node.destroy();
  }
}

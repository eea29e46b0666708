import { Clips, Component, TOUCH_END } from '../../../engine';
import { AudioManager } from '../../../script/manager/AudioManager';

/** A mistake in a picture: a tap draws the ring of its child "quan" around it. */
export class Fault1 extends Component {
  isShow = false;
  protected quan!: Clips;

  protected override onLoad(): void {
    this.quan = this.node.get('quan').getComponent(Clips) as Clips;
    this.quan.node.opacity = 0;
  }

  protected override start(): void {
    this.node.once(TOUCH_END, this.onTap, this);
  }

  private onTap(): void {
    this.isShow = true;
    void AudioManager.playEffect('lv306_16_2');
    this.quan.node.opacity = 255;
    this.quan.play();
  }
}

/** One that has a name. */
export class Fault extends Fault1 {
  faultName = '滑板';
}

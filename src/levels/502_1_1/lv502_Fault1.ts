import { Clips, Component, type Node, TOUCH_END } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';

/** Something that should not be; it gets its ring when it is tapped. */
export class lv502_Fault1 extends Component {
  quan!: Node;

  protected override onLoad(): void {
    this.quan.opacity = 0;
    this.node.once(TOUCH_END, this._touchEnd, this);
  }

  _touchEnd(): void {
    void AudioManager.playEffect('lv306_16_2');
    this.quan.opacity = 255;
    this.quan.getComponent(Clips)?.play();
  }
}

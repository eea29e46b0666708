import { Component, stopTweens, TOUCH_END } from '../../engine';
import { swing } from '../toolkit/motion';

/** Something yellow that is no banana: it shakes its head at whoever taps it. */
export class Decoy extends Component {
  protected override onLoad(): void {
    this.node.on(TOUCH_END, () => {
      stopTweens(this.node);
      void swing(this.node);
    });
  }
}

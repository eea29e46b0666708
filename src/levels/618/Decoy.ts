import { Component, stopTweens, TOUCH_END, tween } from '../../engine';

/** Something yellow that is no banana: it shakes its head at whoever taps it. */
export class Decoy extends Component {
  protected override onLoad(): void {
    this.node.on(TOUCH_END, () => {
      stopTweens(this.node);
      tween(this.node).to(0.1, { angle: 18 }).to(0.15, { angle: -18 }).to(0.15, { angle: 12 }).to(0.1, { angle: 0 }).start();
    });
  }
}

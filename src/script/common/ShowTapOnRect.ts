import { Component, TOUCH_END, type Touch } from '../../engine';
import { TapLayer } from '../layer/TapLayer';

/** Answers taps that end inside its node's own rectangle with a ripple. */
export class ShowTapOnRect extends Component {
  protected override onLoad(): void {
    this.node.on(TOUCH_END, this.onTap, this);
  }

  private onTap({ location }: Touch): void {
    if (this.node.holds(location)) TapLayer.Ins?.showTap(location);
  }
}

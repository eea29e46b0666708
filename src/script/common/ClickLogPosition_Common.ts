import { Component, TOUCH_END, type Touch } from '../../engine';

/** Logs where its node is tapped, in the node's own space: a help for whoever lays out a scene. */
export class ClickLogPosition_Common extends Component {
  protected override start(): void {
    this.node.on(TOUCH_END, this.onLogPosition, this);
  }

  onLogPosition(touch: Touch): void {
    console.log(JSON.stringify(this.node.fromStage(touch.location)));
  }
}

import { Component, stage, TOUCH_END } from '../../engine';

/** Seconds that a tapped corner counts, and that the hidden node shows. */
const SHORT = 2;

/** Shows its node's fifth child for a moment once the first four, one in each corner of the screen, have been tapped quickly. */
export class ToolUtils extends Component {
  private readonly tapped = new Set<number>();

  protected override onLoad(): void {
    this.node.setSize(stage.width, stage.height);
    for (const corner of [0, 1, 2, 3]) this.node.child(corner).on(TOUCH_END, () => this.BtnOnClick(corner), this);
  }

  BtnOnClick(corner: number): void {
    this.tapped.add(corner);
    this.node.after(SHORT, () => this.tapped.delete(corner));
    if (this.tapped.size < 4) return;
    const hidden = this.node.child(4);
    hidden.active = true;
    this.node.after(SHORT, () => {
      hidden.active = false;
    });
  }
}

import { Component, Mask, type Node, TOUCH_MOVE, type Touch } from '../../engine';

const axes = [
  { along: 'x', length: 'width', scale: 'scaleX' },
  { along: 'y', length: 'height', scale: 'scaleY' },
] as const;

/** Lets the player drag a large node behind a window, which it always covers. */
export class MoveLimitNode extends Component {
  /** Its scale turns the finger's way into the content's. */
  sizeNode!: Node;
  /** The window. */
  maskNode!: Node;
  /** The content; both stand in one parent, centred on their positions. */
  limitNode!: Node;
  /** How far the content may lie from the window's middle; nothing where it is no larger than the window. */
  private readonly slack = { x: 0, y: 0 };

  protected override onLoad(): void {
    const mask = this.maskNode.getComponent(Mask);
    if (mask) mask.enabled = true;
  }

  protected override start(): void {
    this.initRect();
    this.addEvent();
  }

  protected override onDestroy(): void {
    this.removeEvent();
  }

  initRect(): void {
    for (const { along, length } of axes) this.slack[along] = Math.max(0, this.limitNode[length] - this.maskNode[length]) / 2;
  }

  addEvent(): void {
    this.limitNode.on(TOUCH_MOVE, this.onTouchMove, this);
  }

  removeEvent(): void {
    this.limitNode.off(TOUCH_MOVE, this.onTouchMove, this);
  }

  onTouchMove({ delta }: Touch): void {
    for (const { along, scale } of axes) if (this.slack[along] > 0) this.limitNode[along] += delta[along] / this.sizeNode[scale];
    this.updateLimitNodePosition();
  }

  updateLimitNodePosition(): void {
    for (const { along } of axes) {
      const slack = this.slack[along];
      const middle = this.maskNode[along];
      if (slack > 0) this.limitNode[along] = Math.min(middle + slack, Math.max(middle - slack, this.limitNode[along]));
    }
  }
}

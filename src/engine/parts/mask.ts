import { Component } from '../component';
import type { Point } from '../geometry';
import { Changed } from '../node';
import type { Cutter } from '../touch';

export type MaskShape = 'rect' | 'ellipse';

/** Shows the node's children only within its rectangle, or only outside it. What is cut off takes no touches. */
export class Mask extends Component implements Cutter {
  private _shape: MaskShape = 'rect';
  private _inverted = false;

  get shape(): MaskShape {
    return this._shape;
  }
  set shape(shape: MaskShape) {
    this._shape = shape;
    this.node.mark(Changed.content);
  }

  get inverted(): boolean {
    return this._inverted;
  }
  set inverted(inverted: boolean) {
    this._inverted = inverted;
    this.node.mark(Changed.content);
  }

  protected override onEnable(): void {
    this.node.mark(Changed.content);
  }

  protected override onDisable(): void {
    this.node.mark(Changed.content);
  }

  cuts(point: Point): boolean {
    return this.inside(point) === this._inverted;
  }

  private inside(point: Point): boolean {
    if (!this.node.holds(point)) return false;
    if (this._shape === 'rect') return true;
    const { x, y, width, height } = this.node.rect();
    const p = this.node.fromStage(point);
    return ((p.x - x) / width - 0.5) ** 2 + ((p.y - y) / height - 0.5) ** 2 <= 0.25;
  }
}

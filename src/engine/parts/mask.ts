import { Changed } from '../changes';
import { Component } from '../component';
import { distance, type Point } from '../geometry';
import type { Cutter } from '../touch';

export type MaskShape = 'rect' | 'ellipse' | 'drawn';

/** In the mask's own space. */
export interface Circle {
  readonly center: Point;
  readonly radius: number;
}

/**
 * Shows the node's children only within a shape, or only outside it: its rectangle, the ellipse in that, or circles that
 * are drawn as the game goes on, wherever they lie. What is cut off takes no touches.
 */
export class Mask extends Component implements Cutter {
  private _shape: MaskShape = 'rect';
  private _inverted = false;
  private drawn: Circle[] = [];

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

  get circles(): readonly Circle[] {
    return this.drawn;
  }

  /** From now on nothing is within the shape but what is drawn. */
  clear(): void {
    this.drawn = [];
    this.shape = 'drawn';
  }

  /** Adds a circle to what is drawn. */
  draw(center: Point, radius: number): void {
    this.drawn.push({ center, radius });
    this.shape = 'drawn';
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
    const p = this.node.fromStage(point);
    if (this._shape === 'drawn') return this.drawn.some(({ center, radius }) => distance(center, p) <= radius);
    if (!this.node.holds(point)) return false;
    if (this._shape === 'rect') return true;
    const { x, y, width, height } = this.node.rect();
    return ((p.x - x) / width - 0.5) ** 2 + ((p.y - y) / height - 0.5) ** 2 <= 0.25;
  }
}

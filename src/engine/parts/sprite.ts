import { Changed } from '../changes';
import { Component } from '../component';
import type { Point } from '../geometry';
import type { Picture } from '../picture';

/** How much of a picture shows: all of it, or a part that grows along a line or around a centre. */
export type Fill = 'whole' | 'horizontal' | 'vertical' | 'radial';

/** A picture on a node, tinted by the node's colour. */
export class Sprite extends Component {
  private _picture: Picture | null = null;
  private _fill: Fill = 'whole';
  private _fillStart = 0;
  private _fillRange = 1;
  private _fillCenter: Point = { x: 0.5, y: 0.5 };

  get picture(): Picture | null {
    return this._picture;
  }
  set picture(picture: Picture | null) {
    if (picture === this._picture) return;
    this._picture = picture;
    if (picture) this.node.fit(picture.width, picture.height);
    this.node.mark(Changed.content);
  }

  get fill(): Fill {
    return this._fill;
  }
  set fill(fill: Fill) {
    this._fill = fill;
    this.node.mark(Changed.content);
  }

  /** Where the shown part begins: a fraction of the length from the left or the bottom, or of the turn from the right, counter-clockwise. */
  get fillStart(): number {
    return this._fillStart;
  }
  set fillStart(start: number) {
    this._fillStart = start;
    this.node.mark(Changed.content);
  }

  /** How far it reaches, from −1 to 1; below zero it grows the other way. */
  get fillRange(): number {
    return this._fillRange;
  }
  set fillRange(range: number) {
    this._fillRange = Math.min(1, Math.max(-1, range));
    this.node.mark(Changed.content);
  }

  /** The centre of a radial fill, as fractions of the size from the lower left corner. */
  get fillCenter(): Point {
    return this._fillCenter;
  }
  set fillCenter(center: Point) {
    this._fillCenter = center;
    this.node.mark(Changed.content);
  }
}

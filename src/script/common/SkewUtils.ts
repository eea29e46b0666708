import { Component, Node } from '../../engine';

/**
 * Leans its node: a point at height y shows tan(skewX) · y further to the right.
 *
 * Nodes know turns and scales only. A turn, a stretch and a turn back make a lean, so the node gets a parent of its own that
 * stretches it. From then on that parent has the node's place.
 */
export class SkewUtils extends Component {
  private _skewX = 0;
  private frame: Node | null = null;

  /** Degrees. */
  get skewX(): number {
    return this._skewX;
  }
  set skewX(degrees: number) {
    this._skewX = degrees;
    if (this.frame) this.lean(this.frame);
  }

  protected override onLoad(): void {
    const { node } = this;
    const frame = new Node('skew');
    Object.assign(frame, { position: node.position, z: node.z });
    node.parent?.insertChild(frame, node.index);
    frame.addChild(node);
    node.position = { x: 0, y: 0 };
    this.frame = frame;
    this.lean(frame);
  }

  private lean(frame: Node): void {
    const side = this._skewX < 0 ? -1 : 1;
    const tan = Math.abs(Math.tan((this._skewX * Math.PI) / 180));
    const stretch = (Math.hypot(2, tan) + tan) / 2;
    const turn = (Math.atan(stretch) * 180) / Math.PI;
    frame.angle = side * (90 - turn);
    frame.scaleX = stretch;
    frame.scaleY = 1 / stretch;
    this.node.angle = side * -turn;
  }
}

import {
  Component,
  distance,
  Mask,
  type Node,
  type Point,
  stage,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
} from '../../../engine';

const STILL: Point = { x: 0, y: 0 };

/** A magnifier: through the circle that goes with it one sees what its mask hides. */
export class Glass_306 extends Component {
  static readonly EventType = {
    /** With the magnifier, whenever its circle has moved. */
    UpdateGraphics: 'update_graphics',
  } as const;

  /** Its `Mask` shows only what the circle uncovers. */
  mskNode!: Node;
  /** From the finger. */
  offset: Point = STILL;
  private _prePos: Point = STILL;
  private _isDraging = false;
  private _dragOffset: Point = STILL;
  /** The one that took it last. */
  private finger = 0;

  private get mask(): Mask {
    return this.mskNode.getComponent(Mask) as Mask;
  }

  protected override onLoad(): void {
    this.node.on(TOUCH_START, this.onStart, this);
    this.node.on(TOUCH_MOVE, this.onMove, this);
    for (const end of [TOUCH_END, TOUCH_CANCEL]) this.node.on(end, this.onEnd, this);
  }

  protected override start(): void {
    this.mask.clear();
  }

  private onStart({ finger }: Touch): void {
    this.finger = finger;
    this._prePos = this.node.position;
    this._isDraging = false;
    this._dragOffset = STILL;
  }

  /** It is taken up by a clear movement, and from then on lies under the finger. */
  private onMove({ finger, location, delta }: Touch): void {
    if (finger !== this.finger) return;
    const { node, offset } = this;
    if (!this._isDraging) {
      this._dragOffset = { x: this._dragOffset.x + (delta.x * 2) / 3, y: this._dragOffset.y + (delta.y * 2) / 3 };
      this._isDraging = distance(STILL, this._dragOffset) > node.width / 2;
      return;
    }
    const { x, y } = (node.parent as Node).fromStage(location);
    node.position = { x: x + offset.x, y: y + offset.y };
    this.mask.clear();
    this.mask.draw(this.mskNode.pointOf(node), node.width / 2);
    node.emit(Glass_306.EventType.UpdateGraphics, this);
  }

  /** What would hang over the edge of the screen goes back; the circle stays where it was. */
  private onEnd({ finger }: Touch): void {
    if (finger !== this.finger || !this._isDraging) return;
    this._isDraging = false;
    const { node } = this;
    const { x, y } = node.toStage();
    if (Math.abs(x) + node.width / 2 > stage.width / 2 || Math.abs(y) + node.height / 2 > stage.height / 2) node.position = this._prePos;
  }
}

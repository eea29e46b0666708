import { Component, distance, type Node, type Point, stopTweens, tween } from '../../../engine';

export enum GuideType {
  Tap,
  Slide,
}

/** A finger that shows what to do for as long as its node is active: it taps on the spot, or slides along a route. */
export class Guide_306_33 extends Component {
  guideType = GuideType.Tap;
  /** The finger. */
  guideNode!: Node;
  /** Its size while it presses and once it is lifted, as shares of its own. */
  startSize: Point = { x: 0.9, y: 0.9 };
  endSize: Point = { x: 1, y: 1 };
  /** It slides back the same way. */
  isReturn = false;
  /** The route, in the space of the finger's parent. */
  movePos: readonly Point[] = [];
  /** Units a second. */
  moveSpeed = 0;

  private _guideOriginalSize: Point = { x: 1, y: 1 };

  protected override onEnable(): void {
    const { scaleX, scaleY } = this.guideNode;
    this._guideOriginalSize = { x: scaleX, y: scaleY };
    if (this.guideType === GuideType.Tap) this.tap();
    else this.slide();
  }

  protected override onDisable(): void {
    stopTweens(this.guideNode);
    Object.assign(this.guideNode, this.sized({ x: 1, y: 1 }));
  }

  private tap(): void {
    const pressed = this.sized(this.startSize);
    tween(this.guideNode).set(pressed).to(0.5, this.sized(this.endSize)).to(0.5, pressed).forever().start();
  }

  private slide(): void {
    const route = this.isReturn ? [...this.movePos, ...this.movePos.toReversed()] : this.movePos;
    const [first, ...rest] = route;
    if (!first || rest.length === 0) return;
    const lifted = this.sized(this.endSize);
    const way = tween(this.guideNode)
      .set({ x: first.x, y: first.y, ...lifted })
      .to(0.2, this.sized(this.startSize));
    rest.forEach((point, i) => {
      way.to(distance(route[i] as Point, point) / this.moveSpeed, { x: point.x, y: point.y });
    });
    way.to(0.2, lifted).forever().start();
  }

  private sized({ x, y }: Point): { scaleX: number; scaleY: number } {
    const { x: scaleX, y: scaleY } = this._guideOriginalSize;
    return { scaleX: scaleX * x, scaleY: scaleY * y };
  }
}

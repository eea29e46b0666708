import { Component, callHandlers, distance, type Handler, type Point, stopTweens, tween } from '../../../../engine';

/**
 * A finger that shows what to do for as long as its node is active. It pulses where it stands or, with an `endPos`, slides
 * there again and again, in a curve if control points bend the way towards themselves.
 */
export class Guide_316 extends Component {
  endPos: Point | null = null;
  controlPos: readonly Point[] = [];
  /** Units a second. */
  moveSpeed = 500;
  /** Its size, as a share of its own, at the height of a pulse and while it slides. */
  targetScale = 0.85;
  /** Called at each pulse, and at the end of each way. */
  endCall: readonly Handler[] = [];

  private rest = { x: 0, y: 0, scale: 1 };

  protected override onLoad(): void {
    const { x, y, scale } = this.node;
    this.rest = { x, y, scale };
  }

  protected override onEnable(): void {
    const { node, rest, endPos, targetScale } = this;
    const pressed = { scale: rest.scale * targetScale };
    const done = () => callHandlers(this.endCall, this);
    if (!endPos) {
      tween(node).to(0.5, pressed, { easing: 'quadOut' }).call(done).to(0.5, { scale: rest.scale }).forever().start();
      return;
    }
    const way = [rest, ...this.controlPos, endPos];
    const length = way.slice(1).reduce((sum, point, i) => sum + distance(way[i] as Point, point), 0);
    const onStep = (part: number) => {
      node.position = along(way, part);
    };
    tween(node)
      .set(rest)
      .to(0.1, pressed)
      .to(length / this.moveSpeed, {}, { onStep })
      .to(0.1, { scale: rest.scale })
      .wait(0.2)
      .call(done)
      .forever()
      .start();
  }

  protected override onDisable(): void {
    stopTweens(this.node);
    Object.assign(this.node, this.rest);
  }
}

/** The point after that part of a Bézier curve with these control points. */
function along(way: readonly Point[], part: number): Point {
  let rest = way;
  while (rest.length > 1)
    rest = rest.slice(1).map(({ x, y }, i) => {
      const from = rest[i] as Point;
      return { x: from.x + (x - from.x) * part, y: from.y + (y - from.y) * part };
    });
  return rest[0] as Point;
}

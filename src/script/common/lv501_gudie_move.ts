import { Component, distance, type Node, type Point, TOUCH_START, tween } from '../../engine';

/** How fast the finger travels, in units a second. */
const SPEED = 600;

/** Moves a finger from one place to the other and back, again and again. */
export function showDrag(finger: Node, from: Point, to: Point): void {
  const travel = distance(from, to) / SPEED;
  tween(finger)
    .to(0.2, { scale: 1 })
    .to(travel, { x: to.x, y: to.y })
    .to(0.2, { scale: 1.2 })
    .wait(0.2)
    .to(travel, { x: from.x, y: from.y })
    .forever()
    .start();
}

/** A finger that shows a drag again and again, until the player touches what lies around it. */
export class lv501_gudie_move extends Component {
  /** The drag, in the space of the moving node's parent. */
  startPos!: Point;
  endPos!: Point;
  /** Seconds until the guide shows. */
  day = 0;
  /** The finger, with a hint that comes and goes with it; without them the component's own node is the finger. */
  finger: Node | null = null;
  hint: Node | null = null;

  protected override start(): void {
    this.show(false);
    // By the node's time, which goes on while it is hidden.
    this.node.after(this.day, () => this.demonstrate());
  }

  private show(on: boolean): void {
    for (const node of this.finger ? [this.finger, this.hint] : [this.node]) if (node) node.active = on;
  }

  private demonstrate(): void {
    const { startPos, endPos } = this;
    const finger = this.finger ?? this.node;
    this.show(true);
    finger.position = startPos;
    this.node.parent?.on(TOUCH_START, this.close, this);
    showDrag(finger, startPos, endPos);
  }

  close(): void {
    this.node.destroy();
  }
}

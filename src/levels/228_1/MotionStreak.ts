import { Component, type Point } from '../../engine';

/** The node's children trail behind whatever carries it, the first one nearest. */
export class MotionStreak extends Component {
  private way: Point[] = [];

  /** Forgets the way so far. */
  clear(): void {
    this.way = [];
    this.follow();
  }

  protected override lateUpdate(): void {
    this.way.unshift(this.node.toStage());
    this.way.length = Math.min(this.way.length, GAP * this.node.children.length + 1);
    this.follow();
  }

  private follow(): void {
    this.node.children.forEach((dot, i) => {
      const past = this.way[(i + 1) * GAP];
      dot.active = past !== undefined;
      if (past) dot.position = this.node.fromStage(past);
    });
  }
}

/** Steps of the clock between two children. */
const GAP = 3;

import { Component } from '../component';
import type { Point } from '../geometry';

/** An outline on a node, in the node's own space. */
export class Polygon extends Component {
  points: readonly Point[] = [];

  /** Whether a point of the stage lies inside. */
  contains(point: Point): boolean {
    const { x, y } = this.node.fromStage(point);
    let inside = false;
    for (const [i, a] of this.points.entries()) {
      const b = this.points.at(i - 1) as Point;
      if (a.y > y !== b.y > y && x < ((b.x - a.x) * (y - a.y)) / (b.y - a.y) + a.x) inside = !inside;
    }
    return inside;
  }
}

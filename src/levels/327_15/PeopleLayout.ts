import { Component, type Node, type Point } from '../../engine';

/** A queue from the node's upper right corner to its lower left one. Whoever leaves makes the others move up. */
export class PeopleLayout extends Component {
  /** From one place to the next, as it was when all were there. */
  private interval: Point | null = null;

  protected override onLoad(): void {
    for (const [child, place] of this.getMapPos()) child.position = place;
  }

  /** Where everybody belongs who is still here. */
  getMapPos(): ReadonlyMap<Node, Point> {
    const { width, height } = this.node;
    const waiting = this.node.children.filter(({ active }) => active);
    this.interval ??= { x: -width / waiting.length, y: -height / waiting.length };
    const { x, y } = this.interval;
    return new Map(waiting.map((child, i) => [child, { x: width / 2 + i * x, y: height / 2 + i * y }]));
  }
}

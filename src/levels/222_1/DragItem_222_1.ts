import { Component, type Node, type Polygon } from '../../engine';

/** Something to borrow: it starts a way over the road where it is let go of. */
export class DragItem_222_1 extends Component {
  eventId = -1;
  targetNodePolygonCollider!: Polygon;
  /** Pales once the thing is used up. */
  caption!: Node;
}

import { Component, type Node } from '../../../engine';

export enum DragState {
  None,
  Drag,
  /** Let go of, while the level judges the drop. */
  End,
}

/** How much larger a thing is in the hand. */
export const IN_HAND = 1.1;

/** Marks a node that the player can take. */
export class DragCom extends Component {
  /** Tell the system above of the item. */
  static readonly EventType = {
    REGISTER_DRAG_NODE: 'register_drag_node',
    UNREGISTER_DRAG_NODE: 'unregister_drag_node',
  } as const;

  /** The model of what the finger carries; if none is given, the item as it looks at first. */
  dragNode: Node | null = null;
  state = DragState.None;

  protected override onLoad(): void {
    this.dragNode ??= this.likeness();
    this.node.dispatch(DragCom.EventType.REGISTER_DRAG_NODE, this);
  }

  protected override onDestroy(): void {
    this.node.dispatch(DragCom.EventType.UNREGISTER_DRAG_NODE, this);
  }

  private likeness(): Node {
    const { node } = this;
    const copy = node.clone();
    copy.getComponent(DragCom)?.destroy();
    copy.scaleX = node.scaleX * (node.parent?.scaleX ?? 1) * IN_HAND;
    copy.scaleY = node.scaleY * (node.parent?.scaleY ?? 1) * IN_HAND;
    return copy;
  }
}

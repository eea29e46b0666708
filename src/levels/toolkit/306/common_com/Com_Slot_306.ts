import { Component, type Node } from '../../../../engine';

/** A thing in its place in the scene, hidden until the icon of the same id is dropped there. */
export class Com_Slot_306 extends Component {
  id = 0;
  isOccupy = false;
  /** Where drops count. */
  triggerNode!: Node;
}

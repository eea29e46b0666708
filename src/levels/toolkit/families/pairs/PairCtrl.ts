import type { Node, Picture } from '../../../../engine';
import { LevelCtrl } from '../../LevelCtrl';
import { LEFT, type Side } from '../../sides';

/** Two people, each in a scene of his own, and things for one of them. What was given wrongly shows in the end. */
export abstract class PairCtrl extends LevelCtrl {
  /** Tells how it all began. */
  startScene!: Node;
  leftScene!: Node;
  rightScene!: Node;
  role1Node!: Node;
  role2Node!: Node;
  /** Where things are offered, how they look, and what they are called. */
  items!: Node;
  items_sp!: readonly Picture[];
  names!: Node;

  /** The thing on offer. */
  protected gamestep = 0;
  protected isgamefaill = false;

  protected get people(): readonly [Node, Node] {
    return [this.role1Node, this.role2Node];
  }

  protected sceneOf(side: Side): Node {
    return side === LEFT ? this.leftScene : this.rightScene;
  }
}

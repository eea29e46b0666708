import type { Node, Picture } from '../../../../engine';
import { LevelCtrl } from '../../LevelCtrl';
import { LEFT, type Side } from '../../sides';
import { type Entrance, giveToOne, type Offer, offerItem } from '../../sorting';

/** Two people, and things for one of them. What was given wrongly shows in the end. */
export abstract class PairCtrl extends LevelCtrl {
  /** What belongs to each of the two, with its owner in it. Where there is nothing else, these are the people themselves. */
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

  /** How the thing on offer looks. */
  protected get offered(): Picture {
    return this.items_sp[this.gamestep] as Picture;
  }

  /** Shows what the thing is called, and lets the player give it to one of the two once it has grown. */
  protected async offer(how: Offer & Entrance): Promise<void> {
    this.shownode(this.names, this.gamestep);
    const item = await offerItem(this.items, this.offered, how);
    giveToOne(this, item, this.people, how);
  }

  protected get people(): readonly [Node, Node] {
    return [this.role1Node, this.role2Node];
  }

  protected sceneOf(side: Side): Node {
    return side === LEFT ? this.leftScene : this.rightScene;
  }
}

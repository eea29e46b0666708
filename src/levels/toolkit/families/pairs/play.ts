import { partOf } from '../../drag';
import type { Player } from '../../play/Player';
import { PairCtrl } from './PairCtrl';

/** Gives things away in the order in which they are offered, from the `first` on: a letter for each, L or R. */
export async function giveAway(player: Player, sides: string, first = 0): Promise<void> {
  const { items, role1Node, role2Node } = player.root.getComponentInChildren(PairCtrl) as PairCtrl;
  for (const [i, side] of [...sides].entries()) {
    const name = `item${first + i}`;
    await player.until(() => items.getChildByName(name) !== null, `"${name}" is never offered`);
    await player.drag(items.get(name), partOf(side === 'L' ? role1Node : role2Node, 'rect'));
  }
}

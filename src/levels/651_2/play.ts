import { catching } from '../toolkit/families/catching';
import { FallingItem } from '../toolkit/families/FallingItem';
import { plays } from '../toolkit/play/Player';

export default plays({
  // With the right treatments he survives all that milk tea too.
  win: (player) => catching(player, 'RLRRLR', (item) => item.getComponent(FallingItem)?.calc === '-'),
  lose: (player) => catching(player, 'LR0LRL'),
});

import { giveAway } from '../toolkit/families/pairs/play';
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    // What falls between the two is offered again.
    await player.drag('machine/items/item0', { x: 0, y: 0 });
    await giveAway(player, 'RLLRLRRLRL');
  },
  lose: async (player) => {
    // A touch shortens the journey.
    await player.wait(0.2);
    player.lift(player.down({ x: 0, y: 0 }), { x: 0, y: 0 });
    await player.until(() => !player.find('startScene').active, 'the journey goes on', 4);
    await giveAway(player, 'LLLRRRRLRL');
  },
});

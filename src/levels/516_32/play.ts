import { type Player, plays } from '../toolkit/play/Player';

const people = { L: 'leftScene/role1Node/rect', R: 'rightScene/role2Node/rect' } as const;

/** Gives the things away in their order: one letter for each, L or R. */
async function give(player: Player, sides: string): Promise<void> {
  for (const [i, side] of [...sides].entries()) await player.drag(`machine/items/item${i}`, people[side as keyof typeof people]);
}

export default plays({
  win: async (player) => {
    // What falls between the two is offered again.
    await player.drag('machine/items/item0', { x: 0, y: 0 });
    await give(player, 'RLLRLRRLRL');
  },
  lose: async (player) => {
    // A touch shortens the journey.
    await player.wait(0.2);
    player.lift(player.down({ x: 0, y: 0 }), { x: 0, y: 0 });
    await player.until(() => !player.find('startScene').active, 'the journey goes on', 4);
    await give(player, 'LLLRRRRLRL');
  },
});

import { type Player, plays } from '../toolkit/play/Player';

const bills = '5/rect';
const cat = '7/rect';

const share = async (player: Player, things: readonly string[]) => {
  for (const [i, thing] of things.entries()) {
    await player.drag(`target/note${9 - i}`, thing);
    await player.wait(1.5);
  }
};

export default plays({
  win: (player) => share(player, ['1/rect', '1/rect', '2/rect', bills, bills, cat, cat, '9/rect', '9/rect', '10/rect']),
  // Each thing twice is enough: the third note comes back, and goes to the other side.
  lose: async (player) => {
    await share(player, ['1/rect', '1/rect']);
    await player.drag('target/note7', '1/rect');
    for (const [i, thing] of ['2', '2', '3', '4', '6', '8', '9', '10'].entries()) await player.drag(`target/note${7 - i}`, `${thing}/rect`);
  },
});

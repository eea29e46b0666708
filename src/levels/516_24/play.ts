import { plays } from '../toolkit/play/Player';

const [girl, cat, mouseHole, door, pillow, tile, carpet, fridge, window, drain] = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'];

export default plays({
  win: async (player) => {
    await player.drag('plank', `${door}/rect`);
    await player.drag('hammer', `${tile}/rect`);
    await player.wait(2);
    for (const [i, thing] of [cat, window, door, mouseHole, fridge, carpet, drain, tile].entries()) {
      await player.drag(`target/note${7 - i}`, `${thing}/rect`);
      await player.wait(1.5);
    }
  },
  // The door takes nothing without its plank. Beauty and sleep cost the two notes that the floor would have needed.
  lose: async (player) => {
    await player.drag('target/note7', `${door}/rect`);
    await player.drag('plank', `${door}/rect`);
    for (const [i, thing] of [girl, pillow, cat, window, door, mouseHole, fridge, carpet].entries()) {
      await player.drag(`target/note${7 - i}`, `${thing}/rect`);
      await player.wait(1.5);
    }
  },
});

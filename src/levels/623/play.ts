import { type Player, plays } from '../toolkit/play/Player';

const [floor, edges, crack, door, pipe, bed, , hotpot, sofa, , outfit, boards] = Array.from({ length: 12 }, (_, i) => `${i + 1}`) as string[];

const spend = async (player: Player, ...things: (string | undefined)[]) => {
  for (const [i, thing] of things.entries()) await player.drag(`qian/note${7 - i}`, `${thing}/rect`);
};

export default plays({
  win: async (player) => {
    await player.drag('chuizi', `${crack}/rect`);
    await player.tap(`${pipe}/guizimen`);
    await player.wait(0.5);
    await spend(player, crack, boards, pipe, door, floor, hotpot, edges, outfit);
  },
  // The crack takes nothing before the hammer. All the comforts of a home, and a hole in its wall.
  lose: async (player) => {
    await player.drag('qian/note7', `${crack}/rect`);
    await player.drag('chuizi', `${crack}/rect`);
    await spend(player, boards, door, floor, hotpot, edges, outfit, bed, sofa);
  },
});

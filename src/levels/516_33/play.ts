/*
 * Plays the level by itself, once to a win through all eight clues and once to a loss, naming
 * nodes as template.ts does.
 */
import { plays } from '../toolkit/play/Player';

const [money, album, key, robe, tiles, videoGame, hammer] = ['item0', 'item1', 'item2', 'item3', 'item4', 'item5', 'item6'] as const;

export default plays({
  win: async (player) => {
    await player.drag(money, 'ActorsRect');
    await player.drag(album, 'ActorsRect');
    await player.drag(key, 'ActorsRect');
    await player.drag(robe, 'bonfire');
    await player.drag(tiles, 'ActorsRect');
    // Must come before the beads, which can be dragged only once the floor is broken.
    await player.drag(hammer, 'floor');
    await player.drag('beads', 'ActorsRect');
    // Monk 14 is the abbot, who never runs off, so his shoe is there at any point.
    await player.tap('Actors/monk14/shoe');
    await player.tap('rope');
  },
  lose: (player) => player.drag(videoGame, 'ActorsRect'),
});

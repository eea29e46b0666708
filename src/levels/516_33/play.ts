import { plays } from '../toolkit/play/Player';

const [money, comic, key, blanket, tiles, videoGame, hammer] = ['item0', 'item1', 'item2', 'item3', 'item4', 'item5', 'item6'] as const;

export default plays({
  win: async (player) => {
    await player.drag(money, 'ActorsRect');
    await player.drag(comic, 'ActorsRect');
    await player.drag(key, 'ActorsRect');
    await player.drag(blanket, 'bonfire');
    await player.drag(tiles, 'ActorsRect');
    await player.drag(hammer, 'floor');
    await player.drag('beads', 'ActorsRect');
    await player.tap('Actors/pupil14/shoe');
    await player.tap('rope');
  },
  lose: async (player) => {
    for (const _ of ['he lets it pass', 'he does not']) await player.drag(videoGame, 'ActorsRect');
  },
});

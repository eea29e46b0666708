import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    // A hammer is nothing for her, and a megaphone nothing for him.
    await player.drag('item0', 'woman/rect');
    await player.drag('item3', 'man');
    for (const tool of ['item0', 'item1', 'stone']) await player.drag(tool, 'man');
    for (const tool of ['item3', 'item4', 'item5']) await player.drag(tool, 'woman/rect');
    // The bag opens while she asks how she looks, and he need not wait for his medicine.
    const bag = player.place('clickbtn');
    player.lift(player.down(bag), bag);
    for (const tool of ['shenbao', 'pail', 'item6', 'item2']) await player.drag(tool, 'man');
  },
});

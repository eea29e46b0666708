import { plays } from '../toolkit/play/Player';

const PARCEL = 7;

export default plays({
  win: async (player) => {
    const head = () => player.find('yard/playerparent').child(0);
    await player.drag('yard/item0', { x: 0, y: -300 });
    for (const id of [0, 1, 2, 3, 4, 5, 6, 8, 9]) await player.drag(`yard/item${id}`, head());
    await player.tap('yard/locker');
    await player.drag(`yard/item${PARCEL}`, head());
    await player.drag(`yard/item${PARCEL}`, 'yard/people');
  },
});

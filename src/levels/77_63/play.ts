/*
 * Plays the level to its win, with some drops that are refused on the way: the parcel comes last,
 * since it needs the locker opened first.
 */
import { plays } from '../toolkit/play/Player';

const PARCEL = 7;
/**
 * Students leave from the front, so the name moves on with each success: item8 is the eighth to
 * help and goes to student7.
 */
const head = (gone: number) => `yard/playerparent/student${gone}`;

export default plays({
  win: async (player) => {
    await player.drag('yard/item0', { x: 0, y: -300 });
    await player.drag('yard/item2', 'yard/people');
    await player.drag('yard/item2', 'yard/playerparent/student1');
    await player.drag('yard/item5', 'yard/mask/cat');
    for (const [gone, id] of [0, 1, 2, 3, 4, 5, 6, 8, 9].entries()) await player.drag(`yard/item${id}`, head(gone));
    await player.tap('yard/locker');
    await player.drag(`yard/item${PARCEL}`, head(9));
    await player.drag(`yard/item${PARCEL}`, 'yard/people');
  },
});

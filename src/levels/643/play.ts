/*
 * Plays one winning run through all twelve bears: each cover is tapped before the bear it hides,
 * and two swipes reach the far part of the room.
 */
import { plays } from '../toolkit/play/Player';

const room = 'scrollView/content';

export default plays({
  win: async (player) => {
    const find = async (...things: readonly string[]) => {
      for (const thing of things) await player.tap(`${room}/${thing}`);
    };
    await find('dz4', 'dz1', 'dz3', 'curtain', 'dz10', 'pillow', 'dz11', 'drawerCover', 'drawerNode/dz8');
    await player.swipe('scrollView', { x: -540, y: 0 });
    await player.swipe('scrollView', { x: -540, y: 0 });
    await find('dz2', 'dz5', 'dz7', 'dz6', 'guiziMenNode', 'guiziMenNode/open/dz9', 'potting', 'dz12');
  },
});

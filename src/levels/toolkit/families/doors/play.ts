import { plays } from '../../play/Player';
import { DoorsCtrl } from './DoorsCtrl';

/** Ten doors, in their order; the two that don't mind are opened the other way round. */
export default plays({
  win: async (player) => {
    const { items } = player.root.getComponentInChildren(DoorsCtrl) as DoorsCtrl;
    const open = (i: number) => player.drag(items[i]!, 'doors/rect');
    for (const i of [0, 1, 2, 7, 4, 5, 6, 3]) await open(i);
    // A kick counts only once the last door has gone.
    await player.wait(2);
    const [foot, door] = [player.place('player/legrect'), player.place('doorrect')];
    const finger = player.down(foot);
    await player.glide(finger, foot, door, 12);
    player.lift(finger, door);
    // The bomb has to be found first.
    await player.tap('curtain');
    await player.wait(0.6);
    await player.tap('lamp/TouchNode');
    await player.wait(0.6);
    await open(8);
  },
});

import { plays } from '../play/Player';

/** Ten doors, in their order; the two that don't mind are opened the other way round. */
export default plays({
  win: async (player) => {
    // The bomb has to be found first.
    const open = (thing: string) => player.drag(thing, 'doors/rect');
    for (const i of [0, 1, 2, 7, 4, 5, 6, 3]) await open(`things/item${i}`);
    // A kick counts only once the last door has gone.
    await player.wait(2);
    const [foot, door] = [player.place('player/legrect'), player.place('doorrect')];
    const finger = player.down(foot);
    await player.glide(finger, foot, door, 12);
    player.lift(finger, door);
    await player.tap('curtain');
    await player.wait(0.6);
    await player.tap('lamp/TouchNode');
    await player.wait(0.6);
    await open('bomb');
  },
});

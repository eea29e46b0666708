/*
 * Plays the level through to a win, dragging the dumbbell to all ten figures in three stretches of
 * the room.
 */
import { plays } from '../toolkit/play/Player';

const room = 'room/content';

export default plays({
  async win(player) {
    const train = (figure: string) => player.drag(`${room}/dumbbell`, `${room}/${figure}`);
    /** Once everybody here has been heard. */
    const pan = async (x: number) => {
      await player.wait(3);
      await player.swipe('room', { x, y: 0 });
    };
    for (const figure of ['female', 'male', 'tv/emcee']) await train(figure);

    await pan(480);
    for (const figure of ['oldwoman', 'mouse']) await train(figure);
    // The door has to be opened before the man behind it can be reached; tile and fridge work
    // alike.
    await player.tap(`${room}/toilet`);
    await train('toilet/oldman');
    await player.tap(`${room}/plat`);
    await player.until(() => player.find(`${room}/neighbor`).active, 'nobody lives below the floor');
    await train('neighbor');

    await pan(-900);
    for (const figure of ['dog', 'god']) await train(figure);
    await player.tap(`${room}/icoBox`);
    await train('icoBox/beggar');
  },
});

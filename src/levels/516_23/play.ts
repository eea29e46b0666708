/*
 * Plays the level through to a win and to a loss. The win spends ten things on ten ghosts, one
 * after the other with a pause between them.
 */
import { plays } from '../toolkit/play/Player';

/** Whichever ghost is hit, the one on top leaves. */
const LOWEST = 'ghosts/ghost0/rect';

export default plays({
  win: async (player) => {
    for (const thing of ['outside/rooster', 'statue', 'offerings', 'socks']) {
      await player.drag(thing, LOWEST);
      await player.wait(1.5);
    }
    await player.drag('mask', 'girl/rect');
    await player.wait(1.5);
    // The corner lies over the talisman, so this tap has to come before that drag.
    await player.tap('corner');
    await player.drag('talisman', LOWEST);
    await player.wait(1.5);
    await player.drag('microphone', LOWEST);
    await player.wait(1.5);
    await player.drag('sword', LOWEST);
    await player.wait(1.5);
    await player.drag('handbag', LOWEST);
    await player.wait(1.5);
    await player.drag('remote', 'Tv');
  },
  lose: async (player) => {
    await player.drag('socks', 'cat');
    await player.wait(0.5);
    await player.tap('outside/trumpet');
    await player.drag('alarmClock', LOWEST);
  },
});

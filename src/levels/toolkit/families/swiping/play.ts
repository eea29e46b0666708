import { type Plays, plays } from '../../play/Player';

/** Wins a level of swipes: one letter for each round, L or R. Whoever stands still loses. */
export const swipes = (sides: string): Plays =>
  plays({
    win: async (player) => {
      const options = player.find('dropNode');
      for (const side of sides) {
        await player.until(() => options.opacity === 255 || player.outcome !== null, 'nothing to choose from');
        await (side === 'L' ? player.swipeLeft('TouchNode') : player.swipeRight('TouchNode'));
        await player.until(() => options.opacity < 255 || player.outcome !== null, 'the options never arrive');
      }
    },
  });

/*
 * Plays the level by tapping: winning draws the right four people, losing draws the trainee's
 * parts where the colleague is due.
 */
import { type Player, plays } from '../toolkit/play/Player';
import { order, parts } from './portraits';

/** Leafs to the parts of whom the witness means, or of somebody else. */
async function draw(player: Player, people: readonly number[]): Promise<void> {
  // Carried over between people: hair for 0, then 1, goes from index 1 to 3, which takes two taps
  // on next.
  const picks = { hair: 0, eye: 0, mouth: 0, cloth: 0 };
  for (const who of people) {
    await player.until(() => player.find('scene/resolve').active, 'a portrait to be drawn');
    for (const part of parts) {
      const pick = order[part].indexOf(who);
      for (; picks[part] < pick; picks[part]++) await player.tap(`canvas/${part}/next`);
      for (; picks[part] > pick; picks[part]--) await player.tap(`canvas/${part}/pre`);
    }
    await player.tap('scene/resolve');
  }
}

export default plays({
  win: (player) => draw(player, [0, 1, 2, 3]),
  lose: (player) => draw(player, [0, 1, 3, 3]),
});

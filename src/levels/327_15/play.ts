/*
 * Plays the level to its end by drags and taps, meeting on the way some moves that must leave a
 * prop usable. Luggage has to be tapped open before anything can be taken out of it or put in.
 */
import { plays } from '../toolkit/play/Player';

export default plays({
  async win(player) {
    // The trunk is still closed.
    await player.drag('dragonBall2', 'queue/people_3/trunk');
    await player.drag('mushroom', 'queue/people_1');
    await player.tap('queue/people_2/bag');
    // Taken out of the bag and put back, it has not met the train.
    await player.tap('queue/people_2/bag/open/iceWand');
    await player.drag('queue/people_2/bag/open/iceWand', 'train/rect');
    // Opening the trunk counts as the first of three, so the two balls that follow complete the
    // set.
    await player.tap('queue/people_3/trunk');
    for (const ball of ['dragonBall2', 'dragonBall3']) await player.drag(ball, 'queue/people_3/trunk/open/dragonBall1');
    await player.drag('audioNode', 'queue/people_4');
    await player.tap('queue/people_5/bag');
    await player.drag('queue/people_5/bag/open/remoteControl', 'display');
    // The scarf works on the train and not on its owner, so this drop is refused and the scarf
    // comes back for the next one.
    await player.drag('scarf', 'queue/people_6');
    await player.drag('scarf', 'train/rect');
    await player.drag('umbrella', 'train/rect');
    await player.tap('queue/people_8/bag');
    await player.drag('queue/people_8/bag/open/chees', 'train/rect');
    await player.drag('underpants', 'trafficLight');
    await player.drag('hourglass', 'train/rect');
  },
});

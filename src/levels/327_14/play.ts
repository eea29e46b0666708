/*
 * Plays the level to its win: nine things open nine doors in order, then the left hand goes to the
 * girl on door9.
 */
import { plays } from '../toolkit/play/Player';

export default plays({
  async win(player) {
    // The potato opens nothing before its turn.
    await player.drag('potatoNode', 'doorLayer/door0');
    // Children run from door9 to door0, so the reversed copy has doors[k] as door k.
    const doors = player.find('doorLayer').children.toReversed();
    for (const [k, name] of ['hammer', 'key', 'shell', 'worker', 'wand', 'bomb', 'sign', 'potato', 'crown'].entries()) {
      if (name === 'crown') await player.drag('frogNode', 'swimmer/femaleNode/body');
      await player.drag(`${name}Node`, doors[k]!);
      await player.until(() => !doors[k]!.active, `the ${name} opens nothing`);
    }
    await player.until(() => player.find('tug').active, 'nobody asks for a hand');
    await player.drag('swimmer/femaleNode/left', 'doorLayer/door9/screen/girl');
  },
});

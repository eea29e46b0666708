/*
 * Plays the level through to a win: uncover a sum of money, wait until it can be taken, tap it.
 * The paths are node names from template.ts and must change with them.
 */
import { plays } from '../toolkit/play/Player';
import { Level_516_28_Rect } from './Level_516_28_Rect';

const room = 'contents/di';
const family = 'contents/family';

export default plays({
  win: async (player) => {
    const take = async (spot: string) => {
      // Waits for isclick to turn true, so the taking tap cannot land too early.
      await player.until(() => player.find(spot).getComponent(Level_516_28_Rect)?.isclick === true, `nothing uncovers ${spot}`);
      await player.tap(spot);
    };
    await player.tap(`${room}/3`);
    await take(`${room}/3`);
    await take(`${room}/9`);
    await take(`${room}/4`);
    await player.tap(`${room}/goods2`);
    await take(`${room}/2`);
    await player.tap(`${room}/goods5`);
    await take(`${room}/5`);
    await player.tap(`${family}/lyy`);
    await take(`${family}/lyy/7`);
    await player.tap(`${family}/lnn`);
    await take(`${family}/lnn/6`);

    // The room is 1440 wide and the window 720; the remaining sums lie in the right half.
    await player.swipe('contents', { x: -900, y: 0 });
    await take(`${room}/8`);
    await player.drag(`${room}/goods1`, `${room}/1`);
    await take(`${room}/1`);
    await player.tap(`${room}/goods8`);
    await player.wait(0.6);
    await player.drag(`${room}/goods9`, `${room}/10`);
    await take(`${room}/10`);
  },
});

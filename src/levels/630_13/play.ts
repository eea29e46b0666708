/*
 * Wins the level by itself: it waits until the guide is active, then drags home each student who
 * sits elsewhere, looking up the present desk before every move.
 */
import { plays } from '../toolkit/play/Player';
import { seatTable } from './630_13_LevelCtrl';

export default plays({
  async win(player) {
    await player.until(() => player.find('guide').active, 'the teacher has not finished');
    for (const [key, own] of Object.entries(seatTable)) {
      const desk = player.find('desks').children.find(({ name }) => player.find(`desks/${name}/position`).child(0).name === key);
      // A swap may have brought this one home already.
      if (desk && desk.name !== own) await player.drag(`desks/${desk.name}/position/${key}`, `positions/${own}`);
    }
  },
});

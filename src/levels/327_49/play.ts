import { plays } from '../toolkit/play/Player';
import { employeeNodeName, seatOrder } from './LevelCtrl_327_49';

export default plays({
  async win(player) {
    await player.until(() => player.find('guide').active, 'the boss has not finished');
    const seats = player.find('seat').children;
    await player.drag('seat/0/hainvshi', 'seat/1');
    // Without her mask she stays where she is.
    await player.drag('seat/0/xunvshi', 'seat/7');
    await player.drag('mask', 'seat/7/yinvshi');
    for (const [i, name] of seatOrder.entries()) {
      const key = employeeNodeName[name];
      const from = seats.find((seat) => seat.find(key));
      // A swap may have brought her home already.
      if (from && from !== seats[i]) await player.drag(`seat/${from.name}/${key}`, `seat/${i}`);
    }
  },
});

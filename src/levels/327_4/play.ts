import { type Player, plays } from '../toolkit/play/Player';
import { Trigger_327_4, TriggerState } from './327_4_Trigger';

/** Presses a lane for each note that is on the line, until the result shows. */
async function dance(player: Player, laneFor: (lane: number) => number): Promise<void> {
  const notes = player.find('generator').getComponentsInChildren(Trigger_327_4);
  const result = player.find('result');
  while (!result.active) {
    const note = notes.find(({ state }) => state === TriggerState.PERFECT);
    if (note) {
      const button = player.place(`${laneFor(note.keyType)}`);
      player.lift(player.down(button), button);
    }
    await player.wait(1 / 60);
  }
}

export default plays({
  async win(player) {
    await dance(player, (lane) => lane);
    await player.tap('result/x');
  },
  /** The result of a failed run can be closed too: what loses is to do nothing more. */
  lose: (player) => dance(player, (lane) => (lane + 1) % 3),
});

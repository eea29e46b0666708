import { type Player, plays } from '../toolkit/play/Player';

/** Gives the same kind of answer seven times; the first kind is right. */
const reply = async (player: Player, answer: number): Promise<void> => {
  for (let remark = 0; remark < 7; remark++) await player.tap(`answers/answer${answer}`);
};

export default plays({
  // Three slips are forgiven.
  win: async (player) => {
    for (const answer of [0, 2, 0, 1, 0, 2, 0]) await player.tap(`answers/answer${answer}`);
  },
  lose: (player) => reply(player, 1),
});

/*
 * Plays the level by script, once to a win and once to a loss, by finding the buttons through
 * their text.
 */
import { Label, type Node } from '../../engine';
import { type Player, plays } from '../toolkit/play/Player';
import { levelSelectionTextData } from './lines';

/** Taps the right button wherever chance has put it, or a wrong one. */
async function check(player: Player, traveller: number, isRight = true): Promise<void> {
  const [answer] = levelSelectionTextData[traveller] as (typeof levelSelectionTextData)[number];
  const buttons = player.find('SelectionBox').children;
  const isAnswer = (button: Node) => button.child(0).getComponent(Label)?.text === answer;
  await player.until(() => buttons.some(isAnswer), `nobody is asked: ${answer}`);
  // For a wrong answer this takes the first button whose text differs.
  await player.tap(buttons.find((button) => isAnswer(button) === isRight) as Node);
}

export default plays({
  win: async (player) => {
    for (const traveller of levelSelectionTextData.keys()) await check(player, traveller);
  },
  lose: async (player) => {
    // One traveller is handled correctly first, so the loss comes on the second.
    await check(player, 0);
    await check(player, 1, false);
  },
});

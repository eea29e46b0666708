import { Label } from '../../engine';
import { type Player, plays } from '../toolkit/play/Player';
import { levelSelectionTextData } from './lines';

/** Taps the right button wherever chance has put it, or a wrong one. */
async function check(player: Player, traveller: number, isRight: boolean): Promise<void> {
  const { Text, answer } = levelSelectionTextData[traveller] as (typeof levelSelectionTextData)[number];
  const checks = Text.split('、');
  const captions = () => player.find('SelectionBox').children.map((button) => button.child(0).getComponent(Label)?.text);
  await player.until(
    () => player.find('SelectionBox').active && captions().every((caption) => checks.includes(caption ?? '')),
    'nobody is to be checked',
  );
  await player.tap(`SelectionBox/${captions().findIndex((caption) => (caption === answer) === isRight) + 1}`);
}

export default plays({
  win: async (player) => {
    for (const traveller of levelSelectionTextData.keys()) await check(player, traveller, true);
  },
  lose: async (player) => {
    await check(player, 0, true);
    await check(player, 1, false);
  },
});

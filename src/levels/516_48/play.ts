import { type Player, plays } from '../toolkit/Player';

/** How each test is begun, and who is not human in it. */
const tests = [
  ['item0', 'left/role/boby', 'right'],
  ['item1', 'right/role/boby', 'right'],
  ['item2', 'left/role/boby', 'right'],
  ['item3', 'right/role/boby', 'right'],
  ['item4', 'left/role/boby', 'left'],
  ['tap', null, 'left'],
  ['left/role/rect2', null, 'right'],
  ['right/role/rect1', null, 'left'],
  ['left/role/rect3', null, 'right'],
] as const;

async function play(player: Player, mistakes: number): Promise<void> {
  for (const [i, [item, onto, who]] of tests.entries()) {
    if (onto) await player.drag(item, onto);
    else await player.tap(item);
    // A test may begin while the suspects still fade in. Nobody can judge whom he does not see.
    await player.until(() => ['left', 'right'].every((side) => player.find(`${side}/role/boby`).opacity === 255), 'a suspect is pale');
    await player.tap(`btns/${i < mistakes ? (who === 'left' ? 'right' : 'left') : who}`);
  }
}

export default plays({
  win: (player) => play(player, 0),
  lose: (player) => play(player, 1),
});

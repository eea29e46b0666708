import { type Player, plays } from '../toolkit/Player';

/** How each test is begun, and who gives himself away in it. */
const tests = [
  ['item0', 'airconditioner', 'left'],
  ['item1', 'left/role/role/boby', 'right'],
  ['item2', 'right/role/role/boby', 'left'],
  ['item3', 'left/role/role/boby', 'left'],
  ['item4', 'left/role/role/boby', 'right'],
  ['item5', 'left/role/role/boby', 'left'],
  ['left/role/recthnad', null, 'right'],
  ['right/role/rectshoe', null, 'right'],
] as const;

async function play(player: Player, mistakes: number): Promise<void> {
  for (const [i, [item, onto, who]] of tests.entries()) {
    if (onto) await player.drag(item, onto);
    else await player.tap(item);
    await player.tap(`btns/${i < mistakes ? (who === 'left' ? 'right' : 'left') : who}`);
  }
}

export default plays({
  win: (player) => play(player, 0),
  lose: (player) => play(player, 1),
});

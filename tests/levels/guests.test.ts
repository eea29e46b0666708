import { beforeAll, expect, test, vi } from 'vitest';
import { Player } from '../../src/levels/toolkit/play/Player';
import { rehearse } from '../../src/levels/toolkit/play/rehearse';
import { startGame } from '../game/road';

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  await startGame();
});

test('630_14: the first thing that a guest is given decides, however fast the next finger is', { timeout: 60_000 }, async () => {
  const player = await rehearse('630_14', '630_lv_14', (level) => new Player(level));
  await player.tap('selections/slot1');
  const other = player.place('selections/slot0');
  for (let i = 0; i < 20; i++) {
    player.lift(player.down(other), other);
    await player.wait(0.1);
  }
  await player.tap('buttons/redButton');
  await player.until(() => player.find('paper/list/gorvane/gone').active, 'the guest is not destroyed', 15);
  expect(player.outcome).toBe(null);
});

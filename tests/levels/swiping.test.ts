import { beforeAll, expect, test, vi } from 'vitest';
import { Label } from '../../src/engine';
import { Player } from '../../src/levels/toolkit/play/Player';
import { rehearse } from '../../src/levels/toolkit/play/rehearse';
import { startGame } from '../game/road';

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  await startGame();
});

test('the first options wait for a touch, and whoever misses them hears why', { timeout: 60_000 }, async () => {
  const player = await rehearse('516_62', '516_lv_62', (level) => new Player(level));
  const options = player.find('dropNode');
  const reminder = player.find('draglayer/gudiehint');
  const told = () => reminder.activeInTree && reminder.getComponent(Label)?.text;
  await player.until(() => options.opacity === 255, 'nothing to choose from');
  const { scale } = options;
  await player.wait(10);
  expect([options.scale, told(), player.find('gudie').active]).toEqual([scale, false, true]);
  await player.tap('TouchNode');
  expect(told()).toContain('左右滑动');
  await player.until(() => options.opacity < 255, 'the options never arrive');
  await player.wait(0.1);
  expect(told()).toContain('没选上');
  await player.swipeRight('TouchNode');
  expect(told()).toContain('慢了一步');
});

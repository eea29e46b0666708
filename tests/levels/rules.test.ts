import { beforeAll, expect, test, vi } from 'vitest';
import { Label, runSteps, Sprite } from '../../src/engine';
import play from '../../src/levels/516_33/play';
import { Player } from '../../src/levels/toolkit/play/Player';
import { rehearse } from '../../src/levels/toolkit/play/rehearse';
import { startGame } from '../game/road';

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  await startGame();
});

const enter = (bundle: string, template: string) => rehearse(bundle, template, (level) => new Player(level));

test('516_33: after the last clue there is no time for a meal', { timeout: 60_000 }, async () => {
  const player = await enter('516_33', '516_lv_33');
  await play.win(player);
  const meat = player.find('item5');
  const [from, to] = [player.place(meat), player.place('ActorsRect')];
  while (!player.outcome) {
    const finger = player.down(from);
    await player.glide(finger, from, to, 4);
    player.lift(finger, to);
    await runSteps(2);
  }
  expect([player.outcome, meat.active, player.find('end').active]).toEqual(['won', true, false]);
});

test('618: a banana that has only just come to light counts, with its circle', { timeout: 60_000 }, async () => {
  const player = await enter('618', 'lv_618');
  const cabinet = player.place('map/22');
  for (let i = 0; i < 2; i++) player.lift(player.down(cabinet), cabinet);
  await runSteps(40);
  const count = player.find('counter/count').getComponent(Label)?.text;
  expect([count, player.find('quan/10').getComponent(Sprite)?.fillRange]).toEqual(['1/12', 1]);
});

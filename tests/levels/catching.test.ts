/*
 * Plays three levels by hand at the edges of their rules: how near a catch must be, how far he can
 * be led, what a late success or a held finger leads to, and which touches count. Each test enters
 * its level afresh, but the clock is shared, so a test that fixes its random numbers gives them
 * back at the end. Where waiting would take long, the countdown is moved forward instead.
 */
import { expect, test, vi } from 'vitest';
import { clock, Label, ProgressBar } from '../../src/engine';
import { Countdown } from '../../src/levels/toolkit/bars/Countdown';
import { catching } from '../../src/levels/toolkit/families/catching/play';
import { enter, inTheGame } from './enter';

inTheGame();

test('516_58: a bottle has to fall into the basket, and the gates wait for no bottle', { timeout: 60_000 }, async () => {
  const player = await enter('516_58');
  // All of them fall in the right lane.
  const chance = vi.spyOn(clock, 'random').mockReturnValue(0);
  await player.tap('role');
  const gates = player.find('gates/plate');
  const drops = player.find('dropNode');
  const lane = drops.child(0).x;
  // Holds him the given distance to the left of the lane for six seconds, and tells whether the
  // number went up. A label that cannot be read gives NaN, which is greater than nothing, so it
  // never passes for a catch.
  const caught = async (aside: number) => {
    const count = () => Number.parseInt(player.find('weightcountui').child(0).getComponent(Label)?.text ?? '', 10);
    const before = count();
    const from = player.place('role');
    const finger = player.down(from);
    const to = { x: player.root.toStage({ x: lane - aside, y: 0 }).x, y: from.y };
    await player.glide(finger, from, to, 4);
    await player.wait(6);
    player.lift(finger, to);
    return count() > before;
  };
  // The reach of the basket ends somewhere between the two: 90 aside misses, 60 aside catches.
  expect([await caught(90), await caught(60)]).toEqual([false, true]);
  await player.until(() => gates.activeInTree, 'no gates', 10);
  // Something is still above -570 when the gates appear, so they have not waited for the last
  // bottle to come down.
  expect(drops.children.some(({ y }) => y > -570)).toBe(true);
  chance.mockRestore();
});

test('516_58: beyond the road a finger leads him nowhere', { timeout: 60_000 }, async () => {
  const player = await enter('516_58');
  await player.tap('role');
  const role = player.find('role');
  const from = player.place('role');
  const to = player.root.toStage({ x: -160, y: 0 });
  const finger = player.down(from);
  await player.glide(finger, from, { x: to.x, y: from.y }, 4);
  // The first glide ends on the edge at -160, this one far beyond it, and he must still stand at
  // -160.
  await player.glide(finger, from, { x: player.root.toStage({ x: -300, y: 0 }).x, y: from.y }, 1);
  expect(role.x).toBeCloseTo(-160);
});

test('516_58: who has enough only just before the last gate is not asked to hold out after it', { timeout: 60_000 }, async () => {
  const player = await enter('516_58');
  const chance = vi.spyOn(clock, 'random').mockReturnValue(0);
  const left = player.find('gatesLeft').child(0).getComponent(Label) as Label;
  // 350, and ten more with the last bottle.
  await catching(player, 'RRRL0', () => left.text !== '还剩2道门');
  const said = new Set<string>();
  // Looked at every tenth of a second, because a bubble may be gone again by the time the outcome
  // is known.
  while (player.outcome === null) {
    for (const bubble of player.find('dialogs').children) if (bubble.active) said.add(bubble.getComponentInChildren(Label)?.text ?? '');
    await player.wait(0.1);
  }
  expect(player.outcome).toBe('won');
  expect([...said].join()).not.toContain('最后一道门');
  chance.mockRestore();
});

test('516_57: whoever is held aside as time runs out has lost, too', { timeout: 60_000 }, async () => {
  const player = await enter('516_57');
  await player.tap('role');
  const from = player.place('role');
  const aside = { x: player.root.toStage({ x: -330, y: 0 }).x, y: from.y };
  // The finger is never lifted, so he is still held at -330 when the time is up.
  await player.glide(player.down(from), from, aside, 4);
  const bar = player.root.getComponentInChildren(Countdown) as Countdown;
  bar.usedTime = bar.totalTime - 1;
  expect(await player.end(60)).toBe('lost');
});

test('516_52: each tap on the button counts one, and nothing else tickles her', { timeout: 60_000 }, async () => {
  const player = await enter('516_52');
  await player.tap('punish_btn');
  const bar = player.root.getComponentInChildren(ProgressBar) as ProgressBar;
  const [button, feet] = [player.place('punish_btn'), player.place('feet')];
  await player.until(() => bar.progress === 0, 'she never calms down');
  // Within the second until she calms down a little.
  for (let i = 0; i < 10; i++) player.lift(player.down(button), button);
  await player.wait(0.1);
  expect(bar.progress).toBeCloseTo(10 / 150);
  const finger = player.down(feet);
  for (const x of [100, -100, 100, -100, 0]) await player.glide(finger, feet, { x: feet.x + x, y: feet.y }, 4);
  player.lift(finger, feet);
  await player.wait(0.1);
  // At most, not exactly, since she may have calmed down a little while the finger went to and
  // fro.
  expect(bar.progress).toBeLessThanOrEqual(10 / 150);
});

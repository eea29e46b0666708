/*
 * Checks single rules for handing things out: which of two things has to be carried, how far from
 * its target it may be let go of, and what happens if nothing is done in time. Most tests look at
 * whether a node is still active, because a thing that was accepted is switched off and a refused
 * one stays.
 */
import { expect, test } from 'vitest';
import { Countdown } from '../../src/levels/toolkit/bars/Countdown';
import { enter, inTheGame } from './enter';

inTheGame();

test('516_1: who sleeps drops the very first baby', { timeout: 60_000 }, async () => {
  const player = await enter('516_1');
  await player.drag('target/baby9', '11/rect');
  await player.wait(4);
  // The outcome is read without waiting for an end, so the loss must have come within these four
  // seconds.
  expect(player.outcome).toBe('lost');
});

test('509_15: what hides something opens with a swipe, not with a tap', { timeout: 60_000 }, async () => {
  const player = await enter('509_15');
  const closed = player.find('curtain/closed');
  await player.tap('curtain');
  expect(closed.active).toBe(true);
  // Forty to the side is enough for a swipe, while the tap before it has left the curtain closed.
  await player.swipe('curtain', { x: 40, y: 0 });
  expect(closed.active).toBe(false);
});

test('516_7: noodles go to the chicken, not the chicken to the noodles', { timeout: 60_000 }, async () => {
  const player = await enter('516_7');
  await player.drag('ji', 'noodles');
  // The noodles must survive being a target, and go only when they are carried themselves.
  expect(player.find('noodles').active).toBe(true);
  await player.drag('noodles', 'ji');
  expect(player.find('noodles').active).toBe(false);
});

test('620: the door takes a coin before all is hidden, and what is hidden until he is in still counts', { timeout: 60_000 }, async () => {
  const player = await enter('620', 'lv_620');
  await player.tap('map/baoxiangui/rect');
  // Beside the door, and just beside the head.
  const { x, y } = player.place('map/baiwuchang/head/rect');
  // The tenth coin goes first, 150 to the left of the head and at the same height, where it must
  // still be accepted.
  await player.drag('moveIcon/coin9', { x: x - 150, y });
  const spots = ['tea', 'computer', 'television', 'baiwuchang/mouth', 'lamp', 'poster', 'console', 'door', 'sofa'];
  // Coin and spot share their index, so coin 7 goes to the door and coin 8 to the sofa after it.
  // The win shows that the last one still counted.
  for (const [i, spot] of spots.entries()) await player.drag(`moveIcon/coin${i}`, `map/${spot}/rect`);
  expect(await player.end()).toBe('won');
});

test.each([
  ['613', 'newspaper'],
  ['622', 'meinv/wazi'],
])('%s: %s goes wherever it is let go of, also beside the stage', { timeout: 60_000 }, async (bundle, thing) => {
  const player = await enter(bundle, `lv_${bundle}`);
  // A way of 1500 ends beside the stage, where there is nothing to drop it on.
  await player.swipe(`${thing}/TouchNode`, { x: 1500, y: 0 });
  await player.wait(1);
  expect(player.find(thing).active).toBe(false);
});

test('516_39: pills that nobody has handed out in time burst', { timeout: 60_000 }, async () => {
  const player = await enter('516_39');
  const bar = player.root.getComponentInChildren(Countdown) as Countdown;
  // One second is left on the clock, so nobody has to sit through the whole countdown.
  bar.usedTime = bar.totalTime - 1;
  expect(await player.end()).toBe('lost');
  expect([player.find('bang').active, player.find('target').active]).toEqual([true, false]);
});

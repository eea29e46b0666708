/*
 * Checks the timing of the swiping levels: options that arrive unasked, swipes that come too late,
 * and fingers that stay down across an ending. The tests wait for a state of `dropNode` or another
 * node with `until`, act with a finger, and then read the instruction or the outcome. Waiting for
 * states in their order matters, since the same swipe means something else a moment earlier or
 * later.
 */
import { expect, test } from 'vitest';
import { Label, type Node } from '../../src/engine';
import { swipes } from '../../src/levels/toolkit/families/swiping/play';
import { enter, inTheGame } from './enter';

inTheGame();

/**
 * Gives false for a node that is not shown, so a text left in a hidden label does not count as
 * told.
 */
const read = (node: Node) => node.activeInTree && node.getComponent(Label)?.text;

test('the options come by themselves, and whoever misses them hears why', { timeout: 60_000 }, async () => {
  const player = await enter('516_62');
  const options = player.find('dropNode');
  const told = () => read(player.find('instruction'));
  const instruction = told();
  expect(instruction).toContain('左右滑动');
  // Full opacity has to be seen first. Otherwise the next wait could end at once, on options that
  // have not come yet.
  await player.until(() => options.opacity === 255, 'nothing to choose from');
  await player.until(() => options.opacity < 255, 'the options never arrive', 4);
  await player.wait(0.1);
  expect(told()).toContain('没选上');
  await player.swipeRight('TouchNode');
  expect(told()).toContain('慢了一步');
  await player.wait(2.5);
  expect(told()).toBe(instruction);
});

test('a tap that only hurries the opening line does not cost the opening finger', async () => {
  const player = await enter('516_46');
  await player.wait(1);
  const at = player.place('TouchNode');
  const finger = player.down(at);
  await player.wait(0.1);
  player.lift(finger, at);
  await player.until(() => player.find('gudie').active, 'it never comes', 1);
});

test('who has missed a pair is not late for the next one', { timeout: 60_000 }, async () => {
  const player = await enter('516_45');
  const options = player.find('dropNode');
  const far = () => options.y > 200;
  // The height has to go far, near and far again. The first pair has then passed without a swipe,
  // and the swipe below meets the second.
  for (const comes of [true, false, true]) await player.until(() => far() === comes, 'no second pair');
  await player.swipeRight('TouchNode');
  expect(read(player.find('instruction'))).not.toContain('慢了一步');
});

test.each([
  ['a thumb that rests on the scene holds up no ending', false, 'lost'],
  ['and mother, still in the other hand as the last pair goes, comes along', true, 'won'],
])('%s', { timeout: 60_000 }, async (_, takesMother, outcome) => {
  const player = await enter('516_56');
  const options = player.find('dropNode');
  await swipes('RLLRLLR').win(player);
  await player.until(() => options.opacity === 255, 'no ticket');
  await player.swipeLeft('TouchNode');
  // This finger is never lifted: it is the resting thumb, and the ending has to come in spite of
  // it.
  player.down(player.place('TouchNode'));
  const [mother, daughter] = [player.place('momNode'), player.place('stand/role/rect')];
  // Without mother no finger is put down here, and the glide and the lift run with 0, so both
  // cases take the same time.
  const hand = takesMother ? player.down(mother) : 0;
  await player.glide(hand, mother, daughter, 10);
  await player.until(() => options.opacity < 255, 'the ticket never arrives');
  await player.wait(1);
  player.lift(hand, daughter);
  if (takesMother) await player.until(() => player.find('dialogs').child(2).active, 'nobody thanks mother', 2);
  expect(await player.end()).toBe(outcome);
});

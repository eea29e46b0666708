/*
 * Plays three levels through a simulated player and checks what the scene shows after a wrong
 * move. Each test enters a level by its bundle, makes the move by a drag or by the level's own
 * `lose`, and then reads nodes by name. The ending has to be awaited before the final label and
 * cells are read.
 */
import { expect, test } from 'vitest';
import { Label } from '../../src/engine';
import { lines as lineUp } from '../../src/levels/516_25/lines';
import aliens from '../../src/levels/516_48/play';
import parents from '../../src/levels/516_50/play';
import type { Player } from '../../src/levels/toolkit/play/Player';
import { enter, inTheGame } from './enter';

inTheGame();

/** Who sits in the cells, by the names of their pictures. */
const caught = (player: Player) =>
  player
    .find('prison')
    .children.filter(({ active }) => active)
    .map(({ name }) => name);

test.each([
  ['516_48', '516_lv_48', aliens, '9/9', [1, 2, 3, 4, 5, 6, 7, 8].map((i) => `slot${i}`)],
  ['516_50', '516_lv_50', parents, '8/8', ['role3', ...Array(7).fill('role2')]],
] as const)('%s: after a wrong name the questioning goes on to its end', { timeout: 60_000 }, async (bundle, template, play, count, cells) => {
  const player = await enter(bundle, template);
  await play.lose(player);
  expect(await player.end()).toBe('lost');
  // Both values are compared at once, so a failure shows the count and the cells together. The
  // order of the cells matters: in 516_50 `role3` has to come before the seven `role2`.
  expect([player.root.getComponentsInChildren(Label).find(({ node }) => node.name === 'lbl')?.text, caught(player)]).toEqual([count, cells]);
});

test('516_50: who puts the robot on the floor is sent to the parents', async () => {
  const player = await enter('516_50');
  await player.drag('item2', 'floor');
  await player.wait(4);
  expect([player.find('item2').active, player.find('btns').active]).toEqual([true, false]);
});

test.each([
  ['evidence to the suspects', 'item0', lineUp.hasSeenIt],
  ['the key to nobody', 'item5', lineUp.hasOwnKey],
] as const)('516_25: the detective sends %s', async (_, thing, { Text }) => {
  // The expected text comes from the level's own lines, so rewording a line there does not break
  // this test.
  const player = await enter('516_25');
  await player.drag(thing, 'role');
  expect(player.find('dialogs').child(0).child(0).getComponent(Label)?.text).toBe(Text);
});

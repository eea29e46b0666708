/*
 * Plays levels of the 327 family with a simulated finger and checks what becomes of the things
 * dragged about and who speaks when. Each test enters its level anew, moves things through a
 * Player, and then reads the active flags, positions, opacity or scale of nodes. The waits belong
 * to the cases: some checks look at a moment between two lines or in the middle of a movement, so
 * another wait would look at another moment.
 */
import { expect, test } from 'vitest';
import type { Point } from '../../src/engine';
import type { Player } from '../../src/levels/toolkit/play/Player';
import { enter, inTheGame } from './enter';

inTheGame();

const visit = (number: number) => enter(`327_${number}`);

/** Takes a thing somewhere below its middle, and moves it upward; heights are those of the stage. */
async function lift(player: Player, thing: string, below: number, way: number): Promise<void> {
  const { x, y } = player.place(thing);
  // With below 46 and way 118 the finger goes from y - 46 to y + 72, so it ends only 72 above the
  // middle of the old place.
  const [from, to]: Point[] = [
    { x, y: y - below },
    { x, y: y - below + way },
  ];
  const finger = player.down(from as Point);
  await player.glide(finger, from as Point, to as Point, 6);
  player.lift(finger, to as Point);
  await player.wait(0.1);
}

test.each([
  [11, 'a garment', 'dirtyClothes/garment3', 118, []],
  [15, 'the wand', 'queue/people_2/bag/open/iceWand', 90, ['queue/people_2/bag']],
] as const)('327_%i: %s counts where it is held, also by a finger that is still over its old place', async (number, _, thing, way, before) => {
  const player = await visit(number);
  for (const cover of before) await player.tap(cover);
  // 24 up from the middle is too little to count, so the thing has to be back before it is lifted
  // again.
  await lift(player, thing, 0, 24);
  expect(player.find(thing).active, 'put back').toBe(true);
  await lift(player, thing, 46, way);
  await player.wait(1);
  expect(player.find(thing).active, 'given').toBe(false);
});

test('327_15: the train takes things over the heads of those who wait, and one passenger each time it comes by', { timeout: 60_000 }, async () => {
  const player = await visit(15);
  const has = (passenger: number, part = '') => player.find(`queue/people_${passenger}${part}`).active;
  const { x, y } = player.place('queue/people_1/rect');
  // Aimed 60 above the first passenger's rect, over the heads of the queue.
  await player.drag('scarf', { x, y: y + 60 });
  await player.drag('umbrella', 'train/rect');
  await player.until(() => has(6, '/ticket') && has(7, '/ticket'), 'the train does not want them');
  await player.until(() => !has(7), 'nobody gets in');
  await player.until(() => player.find('train/body/riders/rider7').active, 'nobody is on board');
  // Some time later, so that a second passenger boarding on the same pass would show.
  await player.wait(1.8);
  expect(has(6, '/ticket')).toBe(true);
  await player.until(() => !has(6), 'the other one never gets in');
});

test('327_15: what is tried on somebody’s luggage is answered by its owner', async () => {
  const player = await visit(15);
  await player.drag('dragonBall2', 'queue/people_3/trunk');
  const speaker = player.find('bubbles/bubble0').toStage().x;
  // Precision 0 allows less than half a unit between the bubble and its owner.
  expect(speaker).toBeCloseTo(player.find('queue/people_3').toStage().x, 0);
});

test('327_46: the rival never talks over the sleeper’s clue', async () => {
  const player = await visit(46);
  for (const prop of ['oxygen', 'blade']) await player.drag(prop, 'zorbit');
  await player.drag('phone', 'quellix');
  const [clue, rebuff] = [3, 1].map((id) => player.find(`bubbles/bubble${id}`));
  await player.wait(0.5);
  expect([clue?.active, rebuff?.active]).toEqual([true, false]);
  await player.until(() => rebuff?.active === true, 'she says nothing');
  expect(clue?.active).toBe(false);
  await player.tap('middle/waiting/asleep');
  await player.wait(0.6);
  expect([clue?.active, rebuff?.active]).toEqual([true, false]);
  await player.drag('phone', 'quellix');
  // Tapped right after the refused phone, so the clue gets ahead of the rebuff; the rebuff has to
  // come up afterwards all the same.
  await player.tap('middle/waiting/asleep');
  await player.until(() => rebuff?.active === true, 'she waits for a line that another one overtook');
  expect(clue?.active).toBe(false);
});

test('327_46: our singer and the sleeper speak one after the other', async () => {
  const player = await visit(46);
  await player.drag('oxygen', 'zorbit');
  await player.drag('arrow', 'quellix');
  await player.tap('middle/waiting/asleep');
  await player.drag('arrow', 'zorbit');
  const [murmur, call] = [3, 0].map((id) => player.find(`bubbles/bubble${id}`));
  await player.wait(0.6);
  expect([murmur?.opacity, call?.active]).toEqual([255, false]);
  await player.until(() => call?.active === true, 'she says nothing');
  // Now the other way round: he is touched while she speaks, and his bubble has to wait until hers
  // is gone.
  await player.tap('middle/waiting/asleep');
  expect(murmur?.active).toBe(false);
  await player.until(() => murmur?.active === true, 'he says nothing');
  expect(call?.active).toBe(false);
});

test('327_46: nothing helps her before the oxygen, also while that is refused', async () => {
  const player = await visit(46);
  await player.drag('oxygen', 'quellix');
  // The oxygen has just gone to the wrong one, so the pill must not be used up.
  await player.drag('pill', 'zorbit');
  await player.wait(1);
  expect(player.find('pill').active).toBe(true);
});

test('327_39: the computer brings its record up anew once, until that is closed', async () => {
  const player = await visit(39);
  await player.until(() => player.find('record').active, 'no record');
  const moves: boolean[] = [];
  // Half a second lets the last movement finish; 0.05 s after the touch, a scale other than 1
  // shows a new one. The second touch on the computer moves nothing, the one on the record closes
  // it, and then the computer works again.
  for (const spot of ['computer', 'computer', 'record', 'computer']) {
    await player.wait(0.5);
    const at = player.place(spot);
    player.lift(player.down(at), at);
    await player.wait(0.05);
    moves.push(player.find('record').scale !== 1);
  }
  expect(moves).toEqual([true, false, true, true]);
});

/*
 * Plays level 327_36 along right and wrong paths: feeding the seals, the search, the stage with
 * its songs, and the clock that covers the talk. Long stretches are left to feedSeals, reachStage
 * and playSong, of which reachStage has to come before playSong. The volume of the music shows
 * whether a song is on: 0 while it plays, 1 once the level is over.
 */
import { expect, test } from 'vitest';
import { audio } from '../../src/engine';
import { feedSeals, playSong, reachStage } from '../../src/levels/327_36/play';
import type { Player } from '../../src/levels/toolkit/play/Player';
import { LevelCtrl_CommonResult } from '../../src/script/common/LevelCtrl_CommonResult';
import { enter, inTheGame } from './enter';

inTheGame();

const visit = () => enter('327_36');

const speaker = (player: Player) => player.drag('scene/stage/box', 'scene/stage/roles/female');
const rose = (player: Player) => player.drag('scene/stage/flower', 'scene/stage/roles/female');

test.each([
  ['a speaker and a slow song free the seal', 2, [rose, speaker], 'won'],
  ['nobody dances to the first song', 1, [], 'lost'],
] as const)('327_36: %s', { timeout: 60_000 }, async (_, song, gifts, outcome) => {
  const player = await visit();
  await reachStage(player);
  await playSong(player, song);
  // Given one after the other in the order of the table, once the song has been chosen.
  for (const give of gifts) await give(player);
  expect(await player.end()).toBe(outcome);
  // Won or lost, the music has to be back at full volume.
  expect(audio.musicVolume).toBe(1);
});

test('327_36: food that comes before the clock has been read ends the level, whatever follows', { timeout: 60_000 }, async () => {
  const player = await visit();
  await player.tap('scene/pool/rule');
  // Closes the rule book; the clock is not tapped at any point before the fish.
  await player.tap('ruleBook/cover/place/panel/ruleback');
  await player.drag('scene/pool/fish', 'scene/pool/seal_1');
  expect(await player.end(15)).toBe('lost');
});

test('327_36: nobody speaks over the clock, and the rest is said once it is gone', async () => {
  const player = await visit();
  const [boss, keeper] = [0, 1].map((id) => player.find(`bubbles/bubble${id}`));
  await player.until(() => boss?.opacity === 255, 'nobody greets');
  // Long enough for the touch to bring the next line.
  await player.wait(1);
  await player.tap('scene/pool/time');
  await player.wait(3);
  // Neither the first line nor the answer to it may show while the clock is up.
  expect([boss?.active, keeper?.active]).toEqual([false, false]);
  await player.tap('scene/pool/time_pop/bg');
  await player.until(() => keeper?.active === true, 'she never answers');
  expect(player.find('scene/pool/time_pop').active).toBe(false);
});

test('327_36: whom to ask has to be decided before the search goes on', { timeout: 60_000 }, async () => {
  const player = await visit();
  await feedSeals(player);
  await player.until(() => player.find('scene/pool/btns').active, 'nobody asks');
  const [from, to] = [player.place('scene/pool/scan'), player.place('scene/pool/seal_3')];
  const finger = player.down(from);
  await player.glide(finger, from, to, 12);
  player.lift(finger, to);
  await player.wait(2);
  // Opacity 0 means that the scan, though led right to the seal, has not uncovered it.
  expect(player.find('scene/pool/seal_3').opacity).toBe(0);
});

test('327_36: a song ends with the time', { timeout: 60_000 }, async () => {
  const player = await visit();
  await reachStage(player);
  await playSong(player, 3);
  // Makes sure that the song is really on, so that the reversed values after the loss mean
  // something.
  expect([audio.musicVolume, audio.playing.includes('327_36_song_3')]).toEqual([0, true]);
  player.root.getComponent(LevelCtrl_CommonResult)?.onGameFail();
  await player.wait(1);
  expect([audio.musicVolume, audio.playing.includes('327_36_song_3')]).toEqual([1, false]);
});

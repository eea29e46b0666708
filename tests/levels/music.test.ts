/*
 * Drives level 327_4 with a faked music position and checks that the notes follow it. The fake
 * speaker reports `heard`, which the test moves by hand, so steps have to run before the notes are
 * read again. The real speaker is put back at the end, because `audio` is shared.
 */
import { afterAll, expect, test, vi } from 'vitest';
import { audio, runSteps, stage } from '../../src/engine';
import { Game } from '../../src/script/layer/Game';
import { enter, inTheGame } from './enter';

const { speaker } = audio;
inTheGame();
afterAll(() => {
  audio.speaker = speaker;
});

test('327_4: notes wait for the music, catch up with it, and stand with it under a popup', { timeout: 60_000 }, async () => {
  let heard = 0;
  const setPaused = vi.fn();
  audio.speaker = { ...speaker, setPaused, heard: () => heard };
  const player = await enter('327_4');
  /** By the chart's clock. */
  const time = () => 1.29 - player.find('generator').child(0).y / 520;
  await runSteps(60);
  expect(time()).toBeLessThan(0.05);
  heard = 1;
  await runSteps(1);
  // A note at y 358.8 reads 1.29 - 358.8 / 520 = 0.6.
  expect(time()).toBeCloseTo(0.6, 1);

  // Notes that jump past the line with the music do not count as missed; one that slides past it does.
  const missed = vi.fn();
  player.find('generator').on('triggerMiss', missed);
  // Assigns the outer `heard`, so the music leaps instead of flowing.
  for (heard of [4.2, 4.7]) await runSteps(1);
  expect(missed).not.toHaveBeenCalled();
  for (; time() < 3.2; heard += 1 / 60) await runSteps(1);
  expect(missed).toHaveBeenCalledTimes(1);

  stage.get('Canvas/game').getComponent(Game)?.showHintLayer();
  await runSteps(5);
  const before = time();
  heard = 9;
  await runSteps(60);
  expect(time()).toBe(before);
  expect(setPaused.mock.lastCall?.[1]).toBe(true);
});

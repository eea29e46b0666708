import { beforeAll, vi } from 'vitest';
import { Player } from '../../src/levels/toolkit/play/Player';
import { rehearse } from '../../src/levels/toolkit/play/rehearse';
import { startGame } from '../game/road';

/** Starts the game for all tests of a file. */
export const inTheGame = (): void =>
  beforeAll(async () => {
    vi.spyOn(console, 'log').mockImplementation(() => {});
    await startGame();
  });

/** Enters a level, and gives somebody to play it. Most templates are called after their bundle. */
export const enter = (bundle: string, template = bundle.replace('_', '_lv_')): Promise<Player> =>
  rehearse(bundle, template, (level) => new Player(level));

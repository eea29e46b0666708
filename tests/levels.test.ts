/*
 * Plays each scene that has a play twice, once by its winning and once by its losing way, and
 * checks the outcome. The folder name pairs a play.ts with its template.ts, and the position in
 * the two lists pairs a play with its scene, so both lists must keep the same order. What is asked
 * for and not found gathers in collections shared by all runs, which are emptied before a run and
 * compared after it.
 */
import { beforeAll, describe, expect, test, vi } from 'vitest';
import { misses, runSteps } from '../src/engine';
import { missingClips } from '../src/engine/parts/clips';
import type { LevelTemplate } from '../src/levels/toolkit/frame';
import { Player, type Plays } from '../src/levels/toolkit/Player';
import { rehearse } from '../src/levels/toolkit/rehearse';
import { missingSounds } from '../src/script/manager/AudioManager';
import { startGame } from './game/road';

const templates = import.meta.glob<{ default: LevelTemplate | readonly LevelTemplate[] }>('../src/levels/*/template.ts');
const plays = import.meta.glob<{ default: Plays | readonly Plays[] }>('../src/levels/*/play.ts');

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  await startGame();
});

// Every level is played to be won and to be lost, and asks for nothing that is not there.
describe.each(Object.keys(plays).map((path) => [path.split('/').at(-2) as string]))('%s', (bundle) => {
  test('can be won and lost', { timeout: 60_000 }, async () => {
    const { default: scenes } = (await templates[`../src/levels/${bundle}/template.ts`]?.()) ?? { default: [] };
    const { default: ways } = (await plays[`../src/levels/${bundle}/play.ts`]?.()) ?? { default: [] };
    // A default export may be one play or a list, and flat makes a list of either.
    for (const [i, play] of [ways].flat().entries()) {
      const scene = [scenes].flat()[i] as LevelTemplate;
      for (const [way, outcome] of [
        ['win', 'won'],
        ['lose', 'lost'],
      ] as const) {
        // Emptied in place, because the engine holds the same arrays.
        for (const list of [misses, missingClips]) list.length = 0;
        missingSounds.clear();
        const player = await rehearse(bundle, scene.name, (level) => new Player(level));
        await play[way](player);
        expect(await player.end(), `${scene.name}: ${way}`).toBe(outcome);
        // Thirty steps more, so that what the ending itself asks for is recorded, too.
        await runSteps(30);
        expect({ nodes: misses, clips: missingClips, sounds: [...missingSounds] }).toEqual({ nodes: [], clips: [], sounds: [] });
      }
    }
  });
});

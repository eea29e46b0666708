import { beforeAll, describe, expect, test, vi } from 'vitest';
import { misses, type Node, type Rect, runSteps, STAGE_HEIGHT, STAGE_WIDTH } from '../../src/engine';
import { missingClips } from '../../src/engine/parts/clips';
import { Words } from '../../src/levels/toolkit/bubbles';
import type { LevelTemplate } from '../../src/levels/toolkit/frame';
import { Player, type Plays } from '../../src/levels/toolkit/play/Player';
import { rehearse } from '../../src/levels/toolkit/play/rehearse';
import { LevelConfig } from '../../src/script/config/LevelConfig';
import { missingSounds } from '../../src/script/manager/AudioManager';
import { startGame } from '../game/road';

const templates = import.meta.glob<{ default: LevelTemplate | readonly LevelTemplate[] }>('../../src/levels/*/template.ts');
const plays = import.meta.glob<{ default: Plays | readonly Plays[] }>('../../src/levels/*/play.ts');

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  await startGame();
});

/** Watches what is said, and finds the lines whose bubbles leave the smallest screen. */
function listener(level: Node): () => string[] {
  const bubbles = level.getComponentsInChildren(Words);
  return () => bubbles.filter(({ node }) => node.activeInTree && !inside((node.parent as Node).stageBox())).map(({ text }) => text);
}
const inside = ({ x, y, width, height }: Rect) =>
  x >= -STAGE_WIDTH / 2 && x + width <= STAGE_WIDTH / 2 && y >= -STAGE_HEIGHT / 2 && y + height <= STAGE_HEIGHT / 2;

/** Every level is played to be won and to be lost, and asks for nothing that is not there. */
export const playShare = (share: number, of: number) =>
  describe.each(
    Object.keys(plays)
      .filter((_, i) => i % of === share)
      .map((path) => [path.split('/').at(-2) as string]),
  )('%s', (bundle) => {
    test('can be won and lost', { timeout: 60_000 }, async () => {
      const { default: scenes } = (await templates[`../../src/levels/${bundle}/template.ts`]?.()) ?? { default: [] };
      const listed = LevelConfig.flat().filter(({ localRes }) => localRes === bundle);
      expect([scenes].flat().map(({ name }) => name)).toEqual(expect.arrayContaining(listed.map(({ preName }) => preName)));
      const { default: ways } = (await plays[`../../src/levels/${bundle}/play.ts`]?.()) ?? { default: [] };
      for (const [i, play] of [ways].flat().entries()) {
        const scene = [scenes].flat()[i] as LevelTemplate;
        for (const [way, outcome] of [
          ['win', 'won'],
          ['lose', 'lost'],
        ] as const) {
          for (const list of [misses, missingClips]) list.length = 0;
          missingSounds.clear();
          const outside = new Set<string>();
          const player = await rehearse(bundle, scene.name, (level) => {
            const listen = listener(level);
            return new Player(level, async (steps) => {
              await runSteps(steps);
              for (const words of listen()) outside.add(words);
            });
          });
          await play[way](player);
          expect(await player.end(), `${scene.name}: ${way}`).toBe(outcome);
          await runSteps(30);
          expect([...outside], 'lines that leave the screen').toEqual([]);
          expect({ nodes: misses, clips: missingClips, sounds: [...missingSounds] }).toEqual({ nodes: [], clips: [], sounds: [] });
        }
      }
    });
  });

/*
 * Plays the stories of each bundle that has a play.ts three times, to win, to leave and to lose,
 * and checks the outcome along with texts, sounds and missing resources. playShare splits the
 * bundles over several callers: with `of` 4, share 1 takes the indexes 1, 5, 9 and so on, and
 * shares 0 to 3 together cover each bundle once. The three runs depend on their order, since the
 * touches counted while winning decide where the second one breaks off.
 */
import { describe, expect, test } from 'vitest';
import { misses, type Node, type Point, type Rect, runSteps, STAGE_HEIGHT, STAGE_WIDTH, stage } from '../../src/engine';
import { missingClips } from '../../src/engine/parts/clips';
import { Countdown } from '../../src/levels/toolkit/bars/Countdown';
import { Words } from '../../src/levels/toolkit/bubbles';
import type { LevelTemplate } from '../../src/levels/toolkit/frame';
import { Player, type Plays } from '../../src/levels/toolkit/play/Player';
import { rehearse } from '../../src/levels/toolkit/play/rehearse';
import { GameGlobal } from '../../src/script/adapter/GameGlobal';
import { LevelConfig } from '../../src/script/config/LevelConfig';
import { GameBar } from '../../src/script/layer/GameBar';
import { missingSounds } from '../../src/script/manager/AudioManager';
import { inTheGame } from './enter';

/**
 * Maps paths to loaders, so a bundle's module is fetched here only when its test calls the loader.
 */
const templates = import.meta.glob<{ default: LevelTemplate | readonly LevelTemplate[] }>('../../src/levels/*/template.ts');
const plays = import.meta.glob<{ default: Plays | readonly Plays[] }>('../../src/levels/*/play.ts');

inTheGame();

/** Watches what is said, and finds the lines whose bubbles leave the smallest screen. */
function listener(level: Node): () => string[] {
  const bubbles = level.getComponentsInChildren(Words);
  // Measures the parent of the words, not the words themselves, and only while they are active in
  // the tree.
  return () => bubbles.filter(({ node }) => node.activeInTree && !inside((node.parent as Node).stageBox())).map(({ text }) => text);
}
/**
 * The stage has its origin in the middle; a box that just touches the edge is still inside.
 */
const inside = ({ x, y, width, height }: Rect) =>
  x >= -STAGE_WIDTH / 2 && x + width <= STAGE_WIDTH / 2 && y >= -STAGE_HEIGHT / 2 && y + height <= STAGE_HEIGHT / 2;

/** Sets the running level's clock so that so many seconds remain. */
function setTimeLeft(seconds: number): void {
  const bars = [Countdown, GameBar].flatMap((Bar) => stage.get('Canvas/game').getComponentsInChildren<Countdown | GameBar>(Bar));
  // With a total of 90 and 1 second to leave, usedTime becomes 89.
  for (const bar of bars) bar.usedTime = bar.totalTime - seconds;
}

/** Counts its touches, and stops playing after `leavesAfter` of them. */
class Busy extends Player {
  touches = 0;
  leavesAfter = Number.POSITIVE_INFINITY;

  override down(at: Point): number {
    // Checked before counting: with leavesAfter 4, four touches go through and the fifth throws.
    if (this.touches === this.leavesAfter) throw new Gone();
    this.touches++;
    return super.down(at);
  }
}
class Gone extends Error {}

/** These sell no walkthrough. */
const selfExplaining = ['lv650', '507_lv_1', '507_lv_2', '516_lv_52', '327_lv_4', '306_lv_36'];

const ways = { win: 'won', leave: 'lost', lose: 'lost' } as const;

/**
 * Every level is played to be won, with a second to spare after the last move, to be lost, and to be left in the middle; it
 * asks for nothing that is not there.
 */
export const playShare = (share: number, of: number) =>
  describe.each(
    Object.keys(plays)
      .filter((_, i) => i % of === share)
      .map((path) => [path.split('/').at(-2) as string]),
  )('%s', (bundle) => {
    test('can be won and lost', { timeout: 60_000 }, async () => {
      const { default: scenes } = (await templates[`../../src/levels/${bundle}/template.ts`]?.()) ?? { default: [] };
      const listed = LevelConfig.flat().filter(({ localRes }) => localRes === bundle);
      // The template may hold more scenes than the config lists, but none of the listed ones may
      // be lacking.
      expect([scenes].flat().map(({ name }) => name)).toEqual(expect.arrayContaining(listed.map(({ preName }) => preName)));
      const sounds = [scenes].flat().flatMap((scene) => scene.sounds);
      // Scenes may share a sound name only if the length is the same too.
      const clashing = sounds.filter(({ name, length }) => sounds.some((other) => other.name === name && other.length !== length));
      expect(new Set(clashing.map(({ name }) => name)), 'different sounds of one name').toEqual(new Set());
      const { default: stories } = (await plays[`../../src/levels/${bundle}/play.ts`]?.()) ?? { default: [] };
      for (const [i, play] of [stories].flat().entries()) {
        // Stories and scenes are paired by index, so both lists need the same order.
        const scene = [scenes].flat()[i] as LevelTemplate;
        let touches = 0;
        for (const [way, outcome] of Object.entries(ways)) {
          // Emptied in place, because these are the shared arrays themselves; entries of an
          // earlier run would be blamed on this one.
          for (const list of [misses, missingClips]) list.length = 0;
          missingSounds.clear();
          const outside = new Set<string>();
          const player = await rehearse(bundle, scene.name, (level) => {
            const listen = listener(level);
            // Listens after each batch of steps, so a line is judged by where its bubble stands
            // when the batch ends.
            return new Busy(level, async (steps) => {
              await runSteps(steps);
              for (const words of listen()) outside.add(words);
            });
          });
          const { hint = '', answer = '', result = '' } = GameGlobal.currLevelData ?? {};
          expect([answer !== '' || selfExplaining.includes(scene.name), hint.length <= 38, result.length <= 37]).toEqual([true, true, true]);
          // Half the touches of the winning run: 9 give 4, and the fifth breaks off.
          if (way === 'leave') player.leavesAfter = Math.floor(touches / 2);
          // Leaving follows the winning moves until Gone is thrown; other errors still fail the
          // test.
          await play[way === 'lose' ? 'lose' : 'win'](player).catch((error) => {
            if (!(error instanceof Gone)) throw error;
          });
          touches = player.touches;
          // Shortens the wait for a level that is still undecided; a losing run keeps its clock as
          // it is.
          if (way !== 'lose' && !player.outcome) setTimeLeft(1);
          expect(await player.end(), `${scene.name}: ${way}`).toBe(outcome);
          await runSteps(30);
          expect([...outside], 'lines that leave the screen').toEqual([]);
          expect({ nodes: misses, clips: missingClips, sounds: [...missingSounds] }).toEqual({ nodes: [], clips: [], sounds: [] });
        }
      }
    });
  });

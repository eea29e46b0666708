/*
 * Starts the whole game with startGame and checks what must survive trouble: damaged texts in the
 * store, settings across two starts, and levels that fail, hang or come late. The levels come from
 * bundles registered under invented names, whose promises a test rejects, leaves open or resolves
 * by hand. Waiting means running steps, 60 for a second, so long waits cost little real time.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { assets, audio, type BundleContent, clock, makeTemplate, node, runSteps, stage, store } from '../../src/engine';
import { settle } from '../../src/levels/toolkit/play/rehearse';
import { GameGlobal } from '../../src/script/adapter/GameGlobal';
import { GameData, type LevelProgress } from '../../src/script/config/GameData';
import { LevelConfig, PopularLevelConfig } from '../../src/script/config/LevelConfig';
import type { LevelRecord } from '../../src/script/config/record';
import { PrefabManager } from '../../src/script/manager/PrefabManager';
import { type Stored, startGame } from './road';

beforeEach(() => {
  for (const say of ['log', 'error'] as const) vi.spyOn(console, say).mockImplementation(() => {});
});

const count = LevelConfig[0]?.length ?? 0;
const passed = { id: 1, pass: true, unlock: true };

// A row names the damage, the stored texts and what the game must make of them. Where first is
// missing, the first level is not compared; where hints is missing, 1 is expected.
test.each<[string, Stored, { first?: LevelProgress; open: number; hints?: number }]>([
  ['nothing', {}, { first: { id: 1, pass: false, unlock: true }, open: 6, hints: 1 }],
  [
    'text that is no JSON',
    { levelDate: '[[{', hintDate: 'x', popularHintData: '{', tempUnlockData: '?', hintfreecount: 'many' },
    { open: 6, hints: 1 },
  ],
  [
    'other shapes',
    { levelDate: '{"0":1}', hintDate: '7', popularHintData: 'null', tempUnlockData: '{}', hintfreecount: '-3' },
    { open: 6, hints: 1 },
  ],
  ['a level that is none among sound ones', { levelDate: JSON.stringify([[passed, 5]]) }, { first: passed, open: 6 }],
  ['an older, shorter list', { levelDate: JSON.stringify([[passed]]), hintfreecount: '4' }, { first: passed, open: 6, hints: 4 }],
  ['an unlock that is none', { tempUnlockData: '[null,{"leveltype":0}]' }, { open: 6 }],
])('the game starts with %s in the store', async (_, stored, { first, open, hints = 1 }) => {
  // A text of the row would win over the default, because it is spread last.
  await startGame({ firstenter: '1', ...stored });
  const levels = GameData.levelData[0] ?? [];
  if (first) expect(levels[0]).toEqual(first);
  // The list has its full length even if the stored one held a single level. A count of hints that
  // is no number or is negative becomes 1, while a sound 4 is kept.
  expect([levels.length, levels.filter((level) => level.unlock).length, GameData.hintfreecount]).toEqual([count, open, hints]);
  expect([GameData.hintData[0]?.length, GameData.popularHintData.length, GameData.tempUnlockData]).toEqual([count, PopularLevelConfig.length, []]);
  // The mended progress is also written back, so the store and the memory agree.
  expect(JSON.parse(store.get('levelDate'))).toEqual(GameData.levelData);
});

test('what the settings switch off stays off after the next start', async () => {
  const player = await startGame();
  expect(audio.playing).toContain('bg_2');
  await player.tap('PreStartUI/left/btn_setting');
  await player.wait(0.5);
  await player.tap('PreStartUI/settingLayer/animationNode/btn_music');
  // The sound of the tap itself is left, which shows that the button stops the music and not the
  // effects.
  expect(audio.playing).toEqual(['button']);
  // The choice is kept under Find. Its text is read before startGame runs and fills the store
  // anew, and it is carried over alone to show that nothing else is needed.
  await startGame({ firstenter: '1', Find: store.get('Find') });
  await runSteps(10);
  expect(audio.playing).toEqual([]);
  const again = await startGame({ firstenter: '1', Find: store.get('Find') });
  await again.tap('PreStartUI/btn_start');
  // Leaving the title must not bring the music back either.
  expect(audio.playing).toEqual(['button']);
});

// The last number is the wait in seconds: a refusal is known soon, while a promise that never
// settles needs the longer wait before the exit is expected.
test.each([
  ['cannot be had', () => Promise.reject(new Error('offline')), 1],
  ['does not come', () => new Promise<never>(() => {}), 21],
])('a level that %s leaves the way back open', async (_, fetch, seconds) => {
  const player = await startGame();
  assets.register({ nowhere: fetch });
  // The record belongs to the configuration that all tests here share, so its values are copied
  // before the change and put back below.
  const kept = { ...LevelConfig[0]?.[0] };
  Object.assign(LevelConfig[0]?.[0] ?? {}, { localRes: 'nowhere', preName: 'nowhere' });
  await player.tap('PreStartUI/btn_start');
  await player.wait(0.5);
  await player.tap(stage.get('Canvas/level/board/pages/content').child(0).child(0));
  await player.wait(seconds);
  await settle(() => stage.get('Canvas/game/corner/btn_exit').active, 'the exit');
  await player.wait(1);
  await player.tap('game/corner/btn_exit');
  await player.wait(0.5);
  await player.tap('game/exitLayer/animationNode/btn_exit');
  expect([stage.get('Canvas/game').active, stage.get('Canvas/level').active]).toEqual([false, true]);
  Object.assign(LevelConfig[0]?.[0] ?? {}, kept);
  // Leaving must not keep hold of a bundle that never arrived.
  expect(GameGlobal.currLevelBundle).toBeNull();
  expect(clock.step).toBeGreaterThan(0);
});

test('a level may be on its way for longer than it may stand still', async () => {
  await startGame();
  let arrive: (content: BundleContent) => void = () => {};
  const fetch = () =>
    new Promise<BundleContent>((resolve) => {
      arrive = resolve;
    });
  assets.register({ slow: fetch });
  // The spread makes a new record, so the shared configuration needs no repair afterwards.
  GameGlobal.currLevelData = { ...(LevelConfig[0]?.[0] as LevelRecord), localRes: 'slow', preName: 'slow' };
  const [shown, failed] = [vi.fn(), vi.fn()];
  // Not awaited, because the content arrives when the test calls arrive, further down.
  void PrefabManager.getLevelPrefab('slow', shown, failed);
  // Eight seconds without content must pass without a call of failed.
  await runSteps(60 * 8);
  arrive({ templates: { slow: makeTemplate('slow', node('slow', {})) } });
  await settle(() => shown.mock.calls.length > 0, 'the level');
  expect(failed).not.toHaveBeenCalled();
});

test('a level that comes too late leaves the overlay to the one that loads now', async () => {
  await startGame();
  let arrive: (content: BundleContent) => void = () => {};
  assets.register({
    late: () =>
      new Promise((resolve) => {
        arrive = resolve;
      }),
    // This one never arrives, so the overlay has to stay up until the end of the test.
    next: () => new Promise<never>(() => {}),
  });
  const shown = vi.fn();
  const enter = async (name: string, seconds: number) => {
    GameGlobal.currLevelData = { ...(LevelConfig[0]?.[0] as LevelRecord), localRes: name, preName: name };
    void PrefabManager.getLevelPrefab(name, shown);
    await runSteps(60 * seconds);
  };
  // After 21 s the first level has had its time, and the second is entered while the first promise
  // is still open.
  await enter('late', 21);
  await enter('next', 1);
  // Reports full progress at once, so that nothing but the lateness can keep the late level from
  // being shown.
  const prepare = vi.spyOn(assets, 'prepare').mockImplementation(async (_, progress) => progress(1, 1));
  arrive({ templates: { late: makeTemplate('late', node('late', {})) } });
  await runSteps(60);
  prepare.mockRestore();
  // The overlay still belongs to the level named next, and shown, which both requests were given,
  // has not been called.
  expect([stage.get('Canvas/WaitingUI').active, shown.mock.calls]).toEqual([true, []]);
});

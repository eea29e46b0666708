/*
 * Checks the game's data, the event bus and the ad bridge without putting a level on the stage.
 * Saved text goes into the store under its key, GameData.onInit and readProgress turn it into the
 * fields of GameData, and GameData.storage writes the record back. Store, clock and GameData are
 * shared by the tests, so beforeEach sets them back ahead of each one. The ad tests run against a
 * NativeHost stubbed by onDevice, which notes what the bridge asks of it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { PlatformsAndroid } from '../../src/ADManger/Platforms_Android';
import { clock, runSteps, store } from '../../src/engine';
import { GameData } from '../../src/script/config/GameData';
import { LevelConfig, PopularLevelConfig } from '../../src/script/config/LevelConfig';
import { readProgress } from '../../src/script/config/progress';
import { ListenerManager } from '../../src/script/manager/ListenerManager';
import { ListenerType } from '../../src/script/Struct/ListenerType';

beforeEach(() => {
  store.use(null);
  clock.reset();
  GameData.reset();
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * The lookups below search the first list of LevelConfig. With the default an empty catalogue
 * makes them fail as plain mismatches, not while the module loads.
 */
const [levels = []] = LevelConfig;
const called = (preName: string) => levels.find((level) => level.preName === preName);

test('what a level is called follows from its entry in the catalogue', () => {
  expect(called('516_lv_48')).toMatchObject({ localRes: '516_48', iconUrl: 'Icon/516_48', energy: 3, hint1: '' });
  // localRes and iconUrl need not carry the same number: level 507_lv_2 takes its resources from
  // 507_1 and its icon from 507_2.
  expect(called('507_lv_2')).toMatchObject({ localRes: '507_1', iconUrl: 'Icon/507_2' });
  expect([called('lv650')?.iconUrl, called('lv_643')?.iconUrl]).toEqual(['Icon/650', 'Icon/643']);
  expect(PopularLevelConfig[1]).toEqual(called('327_lv_6'));
});

test('every level has a title and a task, which fit where they are shown', () => {
  // The task of these stands in the scene.
  expect(levels.flatMap(({ level, preName }) => (level ? [] : [preName]))).toEqual(['327_lv_14', '327_lv_4', '316_lv_5', '316_lv_3']);
  expect(levels.filter(({ iconTitle, level }) => iconTitle.length > 7 || level.length > 16)).toEqual([]);
});

// Each row gives the stored text and the fields that may differ from a fresh record. 1e999 is
// valid JSON but is read as Infinity, so it is refused along with the negative and the broken
// number, while energy in the same text is kept.
test.each([
  ['nothing stored', '', {}],
  ['cut off', '{"gold":5', {}],
  ['another shape', '[1,2]', {}],
  ['null', 'null', {}],
  ['fields of the wrong kind', '{"gold":"7","musicSwitch":null,"energy":12,"hat":1}', { energy: 12 }],
  ['impossible numbers', '{"gold":-5,"key":1e999,"fragment":1.5,"energy":44}', { energy: 44 }],
])('the saved record takes over what is sound: %s', (_, text, expected) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const fresh = { ...GameData.localData };
  store.set('Find', text);
  GameData.onInit();
  expect(GameData.localData).toEqual({ ...fresh, ...expected });
  GameData.storage();
  // The written record has the fresh record's keys in the same order. An unknown field such as hat
  // is therefore dropped at the next save.
  expect(Object.keys(JSON.parse(store.get('Find')))).toEqual(Object.keys(fresh));
});

type Fields = Record<string, unknown>;
/**
 * JSON.stringify would write Infinity as null, so 'TOO LARGE' holds its place until the text is
 * made. An undefined value makes its field vanish from the text, which covers missing fields too.
 */
const junk = [null, undefined, -1, 0.5, 'x', [], {}, 'TOO LARGE'];

test('damage to a store costs the damaged fields and no others', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // A fixed seed gives the same 300 runs each time, so a failure can be repeated. The first draw
  // is 11 * 48271 = 530981, and 530981 % 999 = 512 makes the first gold 513. The products stay far
  // below 2^53, so the arithmetic is exact.
  let seed = 11;
  const chance = (n: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % n;
  };
  for (let run = 0; run < 300; run++) {
    store.use(null);
    GameData.reset();
    const find: Fields = { gold: 1 + chance(999), key: 2, fragment: 3, musicSwitch: false, year: 2026 };
    const levels: Fields[] = Array.from({ length: 9 }, (_, i) => ({ id: i + 1, pass: chance(2) === 0, unlock: true }));
    const hints: Fields[] = levels.map(() => ({ hint: true, hint1: chance(2) === 0, answer: true }));
    // Between one and nine hits are made, and several may land on the same field. The 19 targets
    // are the record, nine levels and nine hints.
    for (let hits = chance(9); hits >= 0; hits--) {
      const entry = [find, ...levels, ...hints][chance(19)] as Fields;
      const [field, value] = [Object.keys(entry)[chance(Object.keys(entry).length)] as string, junk[chance(junk.length)]];
      entry[field] = value;
    }
    // JSON can write a number that is read as Infinity.
    const write = (value: unknown) => JSON.stringify(value).replaceAll('"TOO LARGE"', '1e400');
    for (const [key, value] of Object.entries({ Find: find, levelDate: [levels], hintDate: [hints] })) store.set(key, write(value));

    GameData.onInit();
    readProgress();
    // What was damaged is recognised by its value. This works because no undamaged value occurs in
    // junk, and because the array and the object in an entry are the very ones that junk holds.
    const sound = (entry: Fields) => Object.fromEntries(Object.entries(entry).filter(([, value]) => !junk.includes(value as null)));
    expect(GameData.localData).toMatchObject(sound(find));
    // toMatchObject compares the length of arrays, so the nine stored levels must have been
    // extended to the full catalogue, with the rest not passed.
    expect(GameData.levelData[0]).toMatchObject([...levels.map(sound), ...Array(LevelConfig[0]!.length - 9).fill({ pass: false })]);
    expect(GameData.hintData[0]?.slice(0, 9)).toMatchObject(hints.map(sound));
    // NaN and Infinity are written as null as well, so one search of the text finds them at
    // whatever depth they sit.
    for (const value of [GameData.localData, GameData.levelData, GameData.hintData]) expect(JSON.stringify(value)).not.toContain('null');
  }
});

test('a count at the end of what numbers can hold survives the next reward', () => {
  store.set('Find', `{"gold":${Number.MAX_SAFE_INTEGER}}`);
  // The second round loads what the first one saved. The count is brought down to 1e15 before the
  // reward is added in both rounds, so it ends at 1e15 + 500 and not at 1e15 + 1000.
  for (let start = 0; start < 2; start++) {
    GameData.onInit();
    GameData.addGold(500);
    GameData.storage();
  }
  expect(GameData.localData.gold).toBe(1e15 + 500);
});

// The figures fit one point per 100 seconds and a limit of 50. After 250 seconds 10 becomes 12,
// and the 50 seconds left over leave 50 to wait. A last time 30 seconds ahead of the clock gives
// 100 + 30 seconds, shown as 02:10.
test.each([
  ['a fresh record is filled up', 30, null, 50, ''],
  ['what has elapsed of the next point is kept', 10, 250, 12, '00:50'],
  ['the last point ends the count', 49, 250, 50, ''],
  ['a clock that was set back only waits longer', 10, -30, 10, '02:10'],
])('energy recovers: %s', (_, energy, secondsAgo, after, text) => {
  GameData.localData.energy = energy;
  if (secondsAgo !== null) GameData.localData.lastAddEnergyTime = clock.now() - secondsAgo * 1000;
  // Asking for the text also books the points that are due, so energy is compared after this call.
  expect(GameData.getEnergyRecoveryTime()).toBe(text);
  expect(GameData.localData.energy).toBe(after);
});

test('the bus calls each listener once, on its owner, in the order of registration, also when they come and go meanwhile', () => {
  const bus = new ListenerManager();
  const log: unknown[] = [];
  const [a, b] = [{ name: 'a' }, { name: 'b' }];
  const { OPENTITLELAYER: news } = ListenerType;
  function hear(this: { name: string }, ...told: unknown[]) {
    log.push(this.name, ...told);
    // This registers a new owner while the round is running. That owner is left out of the current
    // round and comes last in the next one.
    if (this.name === 'a') bus.register(news, { name: 'late' }, hear);
  }
  bus.register(news, a, hear);
  bus.register(news, b, hear);
  bus.register(news, a, hear);
  bus.trigger(news, 1, 'x');
  expect(log).toEqual(['a', 1, 'x', 'b', 1, 'x']);
  bus.removeByCaller(a);
  log.length = 0;
  // The zero checks that a falsy argument reaches the listeners too.
  bus.trigger(news, 0, 'y');
  expect(log).toEqual(['b', 0, 'y', 'late', 0, 'y']);
  expect(ListenerType.REFRESH_GOLDBAR).toBe('UI_REFRESH_GOLDBAR');
  // The game's own bus is also a global.
  expect(globalThis).toHaveProperty('listenerMag', ListenerManager.getInstance());
});

/**
 * Stubs the host before the bridge is built and started, then returns the bridge with the list of
 * its calls, each noted as method name plus signature. The stub outlives this function, so its
 * users remove it with vi.unstubAllGlobals.
 */
function onDevice(adType: number): { bridge: PlatformsAndroid; calls: string[] } {
  const calls: string[] = [];
  vi.stubGlobal('NativeHost', {
    callStaticMethod: (_: string, method: string, signature: string) => calls.push(method + signature),
    getAdType: () => adType,
  });
  const bridge = new PlatformsAndroid();
  bridge.onInit();
  return { bridge, calls };
}

test('without a host, or with ads off, a video counts as watched at once', () => {
  const watched = vi.fn();
  // This bridge has had neither a host nor onInit, and still has to call back.
  new PlatformsAndroid().showRewardedVideo(watched);
  const { bridge, calls } = onDevice(0);
  bridge.showRewardedVideo(watched);
  expect(watched).toHaveBeenCalledTimes(2);
  expect(calls).toEqual([]);
  vi.unstubAllGlobals();
});

test('with ads the host decides: the latest request is paid once, stray and failed answers pay nothing', async () => {
  const { bridge, calls } = onDevice(3);
  const [first, second, third] = [vi.fn(), vi.fn(), vi.fn()];
  bridge.showRewardedVideo(first);
  bridge.showRewardedVideo(second);
  expect(second).not.toHaveBeenCalled();
  bridge.onVideoComplete();
  // The second answer belongs to no request, since the first one has used up the callback.
  bridge.onVideoComplete();
  bridge.showRewardedVideo(third);
  // Closing the video discards the waiting callback, so the completion that follows finds nothing
  // to pay.
  bridge.onVideoClose();
  bridge.onVideoComplete();
  expect([first, second, third].map((f) => f.mock.calls.length)).toEqual([0, 1, 0]);
  await runSteps(30 * 60);
  // The first banner comes from onInit, ahead of the three videos. The last one is asked for
  // during the 1800 steps, once and no more.
  expect(calls).toEqual(['onShowBannerAD()V', ...Array(3).fill('onShowVideoAD()V'), 'onShowBannerAD()V']);
  vi.unstubAllGlobals();
});

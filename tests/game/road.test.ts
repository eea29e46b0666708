/*
 * Plays stretches of the game through a simulated player and checks what shows and what is stored.
 * A test starts the game with chosen stored values, taps nodes or triggers bus events, lets steps
 * or seconds pass, then reads the scene, GameData or the store. Level records, prefabs and the
 * Platforms_Android flags are shared state: changes must come before the step that reads them, and
 * the hooks put records and flags back. Without showRealVideos a video counts as watched at once;
 * with it, the test gives the host's answer itself.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Platforms_Android } from '../../src/ADManger/Platforms_Android';
import { assets, clock, component, Label, makeTemplate, node, runSteps, stage, store } from '../../src/engine';
import type { Player } from '../../src/levels/toolkit/play/Player';
import { settle } from '../../src/levels/toolkit/play/rehearse';
import { TIME_BOUGHT } from '../../src/script/common/LevelBar';
import { LevelCtrl_CommonResult } from '../../src/script/common/LevelCtrl_CommonResult';
import { GameData } from '../../src/script/config/GameData';
import { LevelConfig, PopularLevelConfig } from '../../src/script/config/LevelConfig';
import type { LevelRecord } from '../../src/script/config/record';
import { Game } from '../../src/script/layer/Game';
import { GameBar } from '../../src/script/layer/GameBar';
import { levelItem } from '../../src/script/layer/levelItem';
import { AssetManager } from '../../src/script/manager/AssetManager';
import { bus } from '../../src/script/manager/ListenerManager';
import { PrefabManager } from '../../src/script/manager/PrefabManager';
import { SpriteFrameManager } from '../../src/script/manager/SpriteFrameManager';
import { ListenerType } from '../../src/script/Struct/ListenerType';
import { startGame } from './road';

/** Makes entries of the list open the empty level. */
function lend(...records: (LevelRecord | undefined)[]): void {
  // The records are changed in place, so the game sees it wherever it reads the list. A missing
  // record is skipped by writing into a throwaway object.
  for (const record of records) Object.assign(record ?? {}, { localRes: 'empty', preName: 'empty', answer: '点成功。' });
}

/**
 * Copied while the module loads, before a hook or test has changed anything. Three records are
 * enough for the first list because no test alters a later one. The order of the two lists must
 * match the one in afterEach, which pairs them by index.
 */
const kept = structuredClone([LevelConfig[0]?.slice(0, 3), PopularLevelConfig]);
beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // The first two levels are enough for the tests that move on to the next level. A test that
  // needs a third lends it itself.
  lend(...(LevelConfig[0]?.slice(0, 2) ?? []));
});
afterEach(() => {
  for (const [i, records] of [LevelConfig[0], PopularLevelConfig].entries())
    for (const [j, record] of kept[i]?.entries() ?? []) Object.assign(records?.[j] ?? {}, record);
  // These flags are static and would outlive the test, leaving the next one with a host that does
  // not answer its videos.
  Object.assign(Platforms_Android, { isOnAndroid: false, hasinit: false });
  vi.unstubAllGlobals();
});

/** From now on a video takes until the host answers. Gives back what counts how often it was asked for one. */
function showRealVideos(): () => number {
  // The mock only records calls and answers nothing, so a video stays pending until the test calls
  // onVideoComplete or onVideoClose.
  const callStaticMethod = vi.fn();
  vi.stubGlobal('NativeHost', { callStaticMethod, getAdType: () => 3 });
  // Cleared first, so that onInit does not take the platform for one already set up and meets the
  // stubbed host.
  Platforms_Android.hasinit = false;
  Platforms_Android.onInit();
  // The mock is new for each call of this helper, so videos asked for earlier do not count. Calls
  // to other host methods are filtered out by the second argument.
  return () => callStaticMethod.mock.calls.filter(([, method]) => method === 'onShowVideoAD').length;
}

const content = () => stage.find('Canvas/game/levelContent');
/**
 * Null while no level is loaded. During a restart it can still be the old node, which is why some
 * tests compare nodes or let a few steps pass before they wait for it.
 */
const level = () => content()?.children[0] ?? null;
/**
 * Sees only direct children of the game node, in child order. Popups that hang under Canvas or
 * Canvas/level, such as the offer to unlock a level, do not appear here.
 */
const popups = () => stage.get('Canvas/game').children.flatMap((child) => (child.name.endsWith('Layer') ? [child.name] : []));
/**
 * Reads what has been written to the store, not what the game holds in memory, so it proves that a
 * value would survive a restart.
 */
const saved = (key: string) => JSON.parse(store.get(key));
const canvasPopup = (name: string) => stage.find(`Canvas/${name}`);

/** Enters a level of the list's first page. */
async function enter(player: Player, n = 1): Promise<void> {
  // The title is tapped only when it shows, so this also works when the player is already back on
  // the list.
  if (stage.get('Canvas/PreStartUI').active) await player.tap('PreStartUI/btn_start');
  await player.wait(0.5);
  await player.tap(
    stage
      .get('Canvas/level/board/pages/content')
      .child(0)
      .child(n - 1),
  );
  // Loading takes an unknown number of steps, so the node is waited for, and the level then gets
  // another second before the test acts on it.
  await settle(() => level() !== null, 'the level');
  await player.wait(1);
}

async function started(stored?: Record<string, string>): Promise<Player> {
  // Values passed in win over the defaults, because they are spread last. The first test uses this
  // to start with an empty Lv_COMP_TIME.
  const player = await startGame({ firstenter: '1', Lv_COMP_TIME: '1', ...stored });
  await enter(player);
  return player;
}

test('from the title to a solved level, its reward and the next one, all of it kept', async () => {
  const player = await started({ Lv_COMP_TIME: '' });
  await player.tap('game/levelContent/empty/win');
  await player.until(() => popups().includes('resultLayer'), 'no result');
  await player.wait(0.5);
  // Solving level 1 must store three things: its own pass, the unlocking of level 2 at index 1,
  // and the mark in Lv_COMP_TIME.
  expect([saved('levelDate')[0][0].pass, saved('levelDate')[0][1].unlock, store.get('Lv_COMP_TIME')]).toEqual([true, true, '1']);
  // The first level ever solved brings a red packet.
  canvasPopup('redpacketLayer')?.destroy();
  // Both pay at once, and not again when the reward is collected.
  expect([saved('Find').gold, saved('Find').key]).toEqual([200, 1]);
  await player.tap('game/resultLayer/animationNode/btn_normal');
  expect([saved('Find').gold, saved('Find').key, popups()]).toEqual([200, 1, ['boxLayer']]);
  await player.tap('game/boxLayer/animationNode/btn_continue');
  await player.wait(0.5);
  // A bonus level is on offer before the next one.
  await player.tap('game/popularLevelLayer/animationNode/btn_close');
  await runSteps(10);
  // Levels are counted from 1 here, while the saved lists are indexed from 0: currectlevel 2 is
  // the record at index 1.
  expect(GameData.currectlevel).toBe(2);
});

test('a lost level offers itself again, the list, or the next level without passing this one', async () => {
  const player = await started();
  // Can be used again after a reset or a skip, since it first waits for the level that is to be
  // lost.
  const lose = async () => {
    await settle(() => level() !== null, 'the level');
    await player.wait(1);
    await player.tap('game/levelContent/empty/lose');
    await player.until(() => popups().includes('failLayer'), 'no fail popup');
  };
  await lose();
  const before = level();
  await player.tap('game/failLayer/animationNode/btn_reset');
  // A level that is merely present could still be the lost one, so the wait also asks for a
  // different node.
  await settle(() => level() !== null && level() !== before, 'a fresh level');
  await lose();
  await player.tap('game/failLayer/animationNode/btn_Skip');
  await settle(() => GameData.currectlevel === 2 && level() !== null, 'the next level');
  // Going on from the fail popup opens the next level but must not mark this one as solved.
  expect(saved('levelDate')[0][0].pass).toBe(false);
  await lose();
  await player.tap('game/failLayer/animationNode/btn_back');
  expect([stage.get('Canvas/game').active, stage.get('Canvas/level').active, level()]).toEqual([false, true, null]);
});

test('there is one outcome: after a failure only a bought skip counts, after a result nothing does', async () => {
  const player = await started();
  // The skip bought in the exit popup has to stay pending, so that the three outcomes below arrive
  // before its video ends.
  showRealVideos();
  await player.tap('game/corner/btn_exit');
  await player.tap('game/exitLayer/animationNode/btn_skip');
  await player.wait(0.5);
  bus.trigger(ListenerType.FAIL_LAYER);
  bus.trigger(ListenerType.SUCCESS_LAYER);
  bus.trigger(ListenerType.FAIL_LAYER);
  // The first failure wins: the success and the second failure that follow add no popup, and the
  // exit popup is gone.
  expect(popups()).toEqual(['failLayer']);
  Platforms_Android.onVideoComplete();
  // The skip was asked for before the failure, and its video still turns the outcome into a
  // result. From then on even another failure is ignored.
  expect(popups()).toContain('resultLayer');
  bus.trigger(ListenerType.FAIL_LAYER);
  expect(popups()).not.toContain('failLayer');
});

test('a video that ends after the player has moved on changes nothing in the level that runs then', async () => {
  const player = await started();
  showRealVideos();
  await player.tap('game/corner/btn_exit');
  await player.wait(0.5);
  await player.tap('game/exitLayer/animationNode/btn_skip');
  await player.tap('game/levelContent/empty/timehintsystem/Restartbtn');
  // A few steps let the restart take the old level away. Waiting at once could be satisfied by the
  // node that is about to go.
  await runSteps(5);
  await settle(() => level() !== null, 'the level again');
  // The video belonged to the run that was restarted, so its late end must not solve the fresh
  // one.
  Platforms_Android.onVideoComplete();
  expect(popups()).toEqual([]);
});

test.each(['corner/btn_exit', 'corner/btn_jump', 'levelContent/empty/timehintsystem/Restartbtn'])(
  'whoever presses %s while the tick shows has solved the level',
  async (button) => {
    const player = await started();
    await player.tap('game/levelContent/empty/win');
    // The outcome is decided here, but the result popup has not opened yet. The button has to be
    // pressed in exactly this gap.
    await player.until(() => level()?.getComponent(LevelCtrl_CommonResult)?.decided === true, 'no tick');
    // No answer from the host follows, so the result below can only come from the win and not from
    // a video paid for by the press.
    showRealVideos();
    await player.tap(`game/${button}`);
    await runSteps(2);
    expect([popups(), saved('levelDate')[0][0].pass]).toEqual([['resultLayer'], true]);
    // Once the result shows, a restart begins the level anew: that is how bonus levels are entered.
    const solved = level();
    bus.trigger(ListenerType.RESTART_GAME);
    await runSteps(5);
    await settle(() => level() !== null, 'the level again');
    expect([popups(), level() === solved]).toEqual([[], false]);
  },
);

test('a level can be skipped for a video while it runs', async () => {
  const player = await started();
  showRealVideos();
  await player.tap('game/corner/btn_jump');
  // Asking for the video is not enough: the result opens only once the host reports it as
  // complete.
  expect(popups()).toEqual([]);
  Platforms_Android.onVideoComplete();
  await runSteps(1);
  expect([popups(), saved('levelDate')[0][0].pass]).toEqual([['resultLayer'], true]);
});

test('a level that was skipped stands still behind the result', async () => {
  const player = await started();
  const result = level()?.getComponent(LevelCtrl_CommonResult);
  // Set to fail the level one second from now. The skip comes first and the wait lasts two
  // seconds, so a level that kept running would have decided itself by then.
  level()?.after(1, () => result?.onGameFail());
  await player.tap('game/corner/btn_jump');
  await player.wait(2);
  expect([result?.decided, popups()]).toEqual([false, ['resultLayer']]);
});

test('a win between the tap on restart and the fresh level counts', async () => {
  await started();
  bus.trigger(ListenerType.RESTART_GAME);
  // The trigger has not replaced the level yet, so this still reaches the old one. Its win has to
  // beat the pending restart.
  level()?.getComponent(LevelCtrl_CommonResult)?.onGameSucc();
  await runSteps(5);
  expect([popups(), saved('levelDate')[0][0].pass]).toEqual([['resultLayer'], true]);
});

/** Makes the first level run on the host's own bar. */
function takeItsBar(): void {
  // Must run before the level is entered. The prefab is put into the map under the new name, so
  // nothing has to be loaded, and it contains no timehintsystem, which leaves the level to the
  // host's bar.
  Object.assign(LevelConfig[0]?.[0] ?? {}, { preName: 'bare' });
  PrefabManager.prefabMap.set(
    'bare',
    makeTemplate('bare', node('bare', {}, component(LevelCtrl_CommonResult), node('ui', {}, node('dd', {}), node('xx', {})))),
  );
}

const ownBar = 'game/levelContent/empty/timehintsystem';

test.each([
  ['its own bar', ownBar, 'addtimebtn', () => {}],
  ['the host’s', 'game/feet', 'btn_addtime', takeItsBar],
])('on %s, time stands while a video that buys more of it is on its way, and is not sold once the level is lost', async (_, bar, more, prepare) => {
  // The record has to name the bare prefab before started() enters the level.
  prepare();
  const player = await started();
  const asked = showRealVideos();
  // The time is kept by a component of the level's bar in one case and by GameBar in the other.
  // Both are gathered, so the same lines serve either.
  const clocks = player.find(bar).components.concat(player.find('game').getComponentsInChildren(GameBar));
  // Puts the clock close to its end, so that time which ran on during the 1800 steps below would
  // bring up the timeover popup.
  for (const one of clocks) Object.assign(one, { usedTime: 297 });
  await player.tap(`${bar}/${more}`);
  await runSteps(30 * 60);
  expect(popups()).toEqual([]);
  Platforms_Android.onVideoComplete();
  // Thirty more seconds would overrun the 297 already used, so the missing popup shows that the
  // bought time was really added.
  await player.wait(30);
  expect([popups(), asked()]).toEqual([[], 1]);
  level()?.getComponent(LevelCtrl_CommonResult)?.onGameFail();
  await player.tap(`${bar}/${more}`);
  // The count stays at 1: once the level has failed, the button asks for no further video.
  expect(asked()).toBe(1);
});

test('a clock of the level’s own stands as well, until somebody touches the game', async () => {
  takeItsBar();
  const player = await started();
  showRealVideos();
  const [rings, heard] = [vi.fn(), vi.fn()];
  // A timer on the level's own node stands in for a level with its own clock. It may ring only
  // after five seconds of running time.
  level()?.after(5, rings);
  level()?.on(TIME_BOUGHT, heard);
  await player.tap('game/feet/btn_addtime');
  // Twice the five seconds and more would have passed here if the level's timers ran on while the
  // video is awaited.
  await runSteps(10 * 60);
  expect(rings).not.toHaveBeenCalled();
  // The touch lets time run again, in case the video does not come. The 60 steps that follow are
  // too few for the timer to ring.
  await player.tap('game/top');
  await runSteps(60);
  // The video was only slow to begin.
  Platforms_Android.onVideoShow();
  // Now that the video shows, the level stands still again, so these 600 steps must not add to the
  // timer either.
  await runSteps(10 * 60);
  expect(rings).not.toHaveBeenCalled();
  Platforms_Android.onVideoComplete();
  await player.wait(5);
  // The level hears once of 180 bought seconds, and its timer rings once, after the time it still
  // had left.
  expect([heard.mock.calls, rings.mock.calls]).toEqual([[[180]], [[]]]);
});

test.each([
  ['game/corner/btn_jump', () => {}],
  [`${ownBar}/hintbtn`, () => {}],
  ['game/feet/btn_hint2', takeItsBar],
  ['game/timeoverLayer/animationNode/btn_reset', () => stage.get('Canvas/game').getComponent(Game)?.showTimeoverLayer()],
  ['game/top/UFOrewards/bg', () => {}],
])('a double tap on %s asks for one video', async (button, prepare) => {
  // The bare prefab has to be in place before the level is entered, whereas the other preparations
  // act on a game that is already running.
  if (prepare === takeItsBar) prepare();
  // With no free hint left, the hint buttons have to ask for a video, which is what gets counted.
  const player = await started({ hintfreecount: '0' });
  if (prepare !== takeItsBar) prepare();
  await player.wait(0.5);
  // The UFO has to be waited for. It is tapped once before the counting starts, and the two
  // counted taps meet it when it is due again.
  if (button.includes('UFO')) {
    await player.wait(61);
    await player.tap(button);
    await player.wait(61);
  }
  const asked = showRealVideos();
  // The place is worked out once, so the second tap lands on the same spot even if the first has
  // hidden or moved the button.
  const place = player.place(button);
  for (let i = 0; i < 2; i++) await player.tap(place);
  expect(asked()).toBe(1);
});

test.each([
  ['its own bar', `${ownBar}/hintbtn`, () => {}],
  ['the host’s', 'game/feet/btn_hint2', takeItsBar],
])('on %s, a free hint that comes while the answer is being paid with a video is kept', async (_, button, prepare) => {
  prepare();
  const player = await started({ hintfreecount: '0' });
  showRealVideos();
  await player.tap(button);
  // The count goes from 0 to 1 while the video is still running. The two refresh events then tell
  // the bars about it.
  GameData.addfreehint(1);
  bus.trigger(ListenerType.refreshhitBtn1);
  bus.trigger(ListenerType.refreshhitBtn2);
  Platforms_Android.onVideoComplete();
  await player.wait(0.5);
  await player.tap('game/titleLayer/animationNode/btn_close1');
  await player.wait(0.5);
  await player.tap(button);
  // The answer was paid for with the video, so opening it a second time is free and the new hint
  // stays at 1.
  expect([popups(), store.get('hintfreecount')]).toEqual([['titleLayer'], '1']);
});

test('two restarts at once bring one level', async () => {
  await started();
  bus.trigger(ListenerType.RESTART_GAME);
  bus.trigger(ListenerType.RESTART_GAME);
  await runSteps(10);
  // Both triggers come before the first restart has run its course. If each loaded a level of its
  // own, two nodes would stand here.
  expect(content()?.children).toHaveLength(1);
});

test('a plain collect is paid at once, a video that ends later adds only what is missing', async () => {
  const player = await started();
  bus.trigger(ListenerType.SUCCESS_LAYER);
  await player.wait(0.5);
  showRealVideos();
  // The video is asked for first and stays pending while the plain button collects.
  await player.tap('game/resultLayer/animationNode/btn_video');
  await player.tap('game/resultLayer/animationNode/btn_normal');
  expect([saved('Find').gold, saved('Find').key]).toEqual([100, 2]);
  Platforms_Android.onVideoComplete();
  // The total goes from 100 to 500, so the late video adds 400 gold. The 2 keys stay as they were,
  // and the popup that followed the plain collect stays open.
  expect([saved('Find').gold, saved('Find').key, popups()]).toEqual([500, 2, ['boxLayer']]);
});

test('what was won before the game was closed on the result is kept, and won only once', async () => {
  await started();
  bus.trigger(ListenerType.SUCCESS_LAYER);
  await runSteps(1);
  // Taken while the result shows and nothing has been collected, as if the game were closed at
  // that moment. The second start gets just these values.
  const kept = Object.fromEntries(['Find', 'levelDate', 'Lv_COMP_TIME'].map((key) => [key, store.get(key)]));
  const player = await started(kept);
  bus.trigger(ListenerType.SUCCESS_LAYER);
  await player.wait(0.5);
  // The first win had already been stored. Solving the level again leaves 100 gold and 2 keys
  // instead of doubling them.
  expect([saved('Find').gold, saved('Find').key]).toEqual([100, 2]);
  // Both ways of collecting are pressed at once. Together they add 100 gold a single time, from
  // 100 to 200, and no key.
  await twoFingers(player, 'game/resultLayer/animationNode/btn_video', 'game/resultLayer/animationNode/btn_normal');
  expect([saved('Find').gold, saved('Find').key, popups()]).toEqual([200, 2, ['boxLayer']]);
});

test('after a solved level, each of the first three boxes takes a saved key; boxes for a video take none', async () => {
  const player = await started({ Find: '{"key":5}' });
  bus.trigger(ListenerType.BOXLAYER);
  await player.wait(0.5);
  await player.tap('game/boxLayer/animationNode/btn_open');
  await player.wait(0.5);
  // Copied before the first tap, so the loop keeps to the same boxes even if opening one changes
  // the children.
  const boxes = [...player.find('game/openBoxLayer/animationNode/boxParent').children];
  const keys: number[] = [saved('Find').key];
  for (const [i, box] of boxes.slice(0, 4).entries()) {
    // The three free openings are used up by the fourth box, at index 3, so a video has to come
    // before it.
    if (i === 3) await player.tap('game/openBoxLayer/animationNode/btn_video');
    await player.tap(box);
    keys.push(saved('Find').key);
  }
  // The first entry is the count before any box: 5, then 4, 3 and 2 for the boxes that take a key,
  // and 2 again for the one paid with a video.
  expect(keys).toEqual([5, 4, 3, 2, 2]);
});

test('two tabs share what is earned in either, also while one of them has a popup open', async () => {
  const heard: Record<string, () => void> = {};
  // Has to be stubbed before the game starts, so that its listeners land in heard. The test can
  // then call them by event name as the browser would.
  vi.stubGlobal('addEventListener', (event: string, hear: () => void) => Object.assign(heard, { [event]: hear }));
  Object.assign(LevelConfig[0]?.[0] ?? {}, { hint: '一' });
  const player = await started();
  // The popup is open before the other tab's data arrives, so the purchase below runs on a popup
  // that was built from older values.
  stage.get('Canvas/game').getComponent(Game)?.showHintLayer();
  // What the other tab has saved: 700 gold, 2 keys and level 5, at index 4, as solved.
  const other = { levelDate: saved('levelDate'), Find: { ...GameData.localData, gold: 700, key: 2 } };
  Object.assign(other.levelDate[0][4], { pass: true });
  for (const [key, value] of Object.entries(other)) store.set(key, JSON.stringify(value));
  heard['storage']?.();
  expect(player.find('bars/GoldBar/lbl_count').getComponent(Label)?.text).toBe('700');
  await player.tap('game/hintLayer/animationNode/btn_hint');
  bus.trigger(ListenerType.SUCCESS_LAYER);
  await runSteps(1);
  heard['visibilitychange']?.();
  // The win adds 100 gold and 2 keys to the other tab's 700 and 2. Working from the values held
  // before would have lost what was earned there.
  expect([saved('Find').gold, saved('Find').key, GameData.localData.gold]).toEqual([800, 4, 800]);
  // Level 1 was solved here and level 5 in the other tab. Both must survive, so neither tab may
  // write its own list over the other's.
  expect(saved('levelDate')[0].flatMap((l: { id: number; pass: boolean }) => (l.pass ? [l.id] : []))).toEqual([1, 5]);
  expect([saved('hintDate')[0][0].hint, GameData.hintData[0]?.[0]?.hint]).toEqual([true, true]);
});

test('keys topped up by a video can be kept for a later box', async () => {
  const player = await started();
  bus.trigger(ListenerType.BOXLAYER);
  await player.wait(0.5);
  await player.tap('game/boxLayer/animationNode/btn_video');
  await player.tap('game/boxLayer/animationNode/btn_back');
  // Leaving without opening a box keeps the 3 keys and goes on to the bonus level offer.
  expect([saved('Find').key, popups()]).toEqual([3, ['popularLevelLayer']]);
});

test('the free hint waits on the level’s own bar and is spent once, when the hint opens', async () => {
  const player = await started();
  const bar = 'game/levelContent/empty/timehintsystem';
  level()?.emit('UPDATEHINT');
  bus.trigger(ListenerType.refreshhitBtn1);
  bus.trigger(ListenerType.refreshhitBtn2);
  expect(player.find(`${bar}/hintlab`).active).toBe(true);
  await player.tap(`${bar}/hintbtn`);
  // Opening the hint takes the count from 1 to 0 and hides the label at the same moment.
  expect([store.get('hintfreecount'), popups(), player.find(`${bar}/hintlab`).active]).toEqual(['0', ['titleLayer'], false]);
  await player.wait(0.5);
  await player.tap('game/titleLayer/animationNode/btn_close1');
  await player.wait(0.5);
  // With a video that would stay pending, the second opening can succeed only if the answer is
  // already paid for.
  showRealVideos();
  await player.tap(`${bar}/hintbtn`);
  expect([store.get('hintfreecount'), popups()]).toEqual(['0', ['titleLayer']]);
});

test('a free hint that another tab has spent meanwhile is not owed', async () => {
  const player = await started();
  // Lowers the count without a refresh event, as the bar would find it if another tab had used the
  // hint. The tap must then leave it at 0 and not take it to -1.
  GameData.addfreehint(-1);
  await player.tap(`${ownBar}/hintbtn`);
  expect(store.get('hintfreecount')).toBe('0');
});

/** The second page of the list, with gold for two levels. */
async function toClosedLevels(): Promise<Player> {
  // An unlocked level costs 100, so 250 gold pays for two and a double payment would show up as 50
  // instead of 150.
  const player = await startGame({ firstenter: '1', Find: '{"gold":250}' });
  await player.tap('PreStartUI/btn_start');
  await player.wait(0.5);
  await player.tap('level/board/feet/rightbtn');
  await player.wait(0.1);
  return player;
}

test('a closed level opens for gold once, however often the button is tapped', async () => {
  const player = await toClosedLevels();
  // With four levels to a page, the fourth cell of the second page is level 8.
  await player.tap(stage.get('Canvas/level/board/pages/content').child(1).child(3));
  await player.wait(0.5);
  // Worked out while the popup stands, because the first tap closes it and the second still has to
  // hit the same spot.
  const buy = player.place('level/tempUnlockLayer/animationNode/unlockgoldBtn');
  await player.tap(buy);
  await player.tap(buy);
  await player.wait(0.5);
  expect([saved('Find').gold, canvasPopup('level/tempUnlockLayer')]).toEqual([150, null]);
  // The six levels that were open and the one just bought make seven.
  expect(saved('levelDate')[0].filter((l: { unlock: boolean }) => l.unlock)).toHaveLength(7);
});

/** Two fingers come down together and leave together. */
async function twoFingers(player: Player, one: Parameters<Player['place']>[0], other = one): Promise<void> {
  // Both places are found before a finger comes down, since the first touch may already change the
  // scene. With one target given, both fingers land on the same spot.
  const spots = [one, other].map((spot) => player.place(spot));
  const fingers = spots.map((spot) => player.down(spot));
  await player.wait(0.05);
  // Lifted one right after the other with no step between them, so both taps are complete before
  // the game moves on.
  for (const [i, finger] of fingers.entries()) player.lift(finger, spots[i] as (typeof spots)[0]);
  await player.wait(0.8);
}

test('whatever two fingers do together opens one popup and pays once', async () => {
  const player = await toClosedLevels();
  // These popups hang under Canvas or Canvas/level, where popups() does not look. The pattern
  // wants a lower-case first letter and the ending Layer.
  const open = () => [...stage.get('Canvas').children, ...stage.get('Canvas/level').children].filter(({ name }) => /^[a-z]\w*Layer$/.test(name));
  const page = stage.get('Canvas/level/board/pages/content').child(1);
  await twoFingers(player, page.child(2), page.child(3));
  expect(open().map(({ name }) => name)).toEqual(['tempUnlockLayer']);
  await twoFingers(player, 'level/tempUnlockLayer/animationNode/unlockgoldBtn');
  // One purchase takes the gold from 250 to 150. Two would have left 50.
  expect([saved('Find').gold, open()]).toEqual([150, []]);
  await twoFingers(player, 'bars/GoldBar/jia');
  expect(open().map(({ name }) => name)).toEqual(['addGoldLayer']);
  await twoFingers(player, 'addGoldLayer/animationNode/btn_video');
  // One video adds 500 to the 150. Paying both fingers would have given 1150.
  expect(saved('Find').gold).toBe(650);
});

test('a second tap on a closed level does not buy it before the offer stands', async () => {
  const player = await toClosedLevels();
  await player.tap(stage.get('Canvas/level/board/pages/content').child(1).child(3));
  // There is no wait after the tap on the level, so these taps fall on a popup that is still
  // opening and must not buy anything.
  for (let i = 0; i < 3; i++) await player.tap(player.place('level/tempUnlockLayer/animationNode/unlockgoldBtn'));
  await player.wait(0.5);
  expect([GameData.localData.gold, canvasPopup('level/tempUnlockLayer')?.active]).toEqual([250, true]);
});

test('the list has no gap: every level on it has come with the game', () => {
  // Compared with an empty list rather than counted, so a failure prints the records whose bundle
  // is absent.
  expect(LevelConfig.flat().filter(({ localRes }) => !assets.has(localRes))).toEqual([]);
});

test('cards whose pictures were lost have them once the player leafs on', async () => {
  const player = await startGame();
  // Pictures already held would hide the loss, so they are dropped as well as the bundle being
  // withheld.
  SpriteFrameManager.spriteFrameMap.clear();
  const lost = vi.spyOn(AssetManager, 'getLocalBundle').mockResolvedValue(null);
  await player.tap('PreStartUI/btn_start');
  await player.wait(0.5);
  const card = stage.get('Canvas/level').getComponentInChildren(levelItem) as levelItem;
  expect(card.icon.picture).toBeNull();
  lost.mockRestore();
  await player.tap('level/board/feet/rightbtn');
  // The very card that came up empty gets a picture after paging, so a failed load must not be
  // remembered as final.
  await settle(() => card.icon.picture !== null, 'the picture');
});

test('a level whose file is lost is offered again', async () => {
  const player = await startGame();
  // Without this the level would come from the prefab map and the failing bundle would not be
  // asked for.
  PrefabManager.prefabMap.delete('empty');
  // Fails once only, so the retry below reaches the real bundle.
  vi.spyOn(assets, 'openBundle').mockResolvedValueOnce({ error: new Error('lost') });
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  await player.tap('PreStartUI/btn_start');
  await player.wait(0.5);
  await player.tap(stage.get('Canvas/level/board/pages/content').child(0).child(0));
  await settle(() => player.find('game/lost').active, 'an offer');
  await player.tap('game/lost/btn_retry');
  await settle(() => level() !== null, 'the level');
  expect(player.find('game/lost').active).toBe(false);
});

test('three videos open the whole mode for a day, and no longer', async () => {
  const player = await toClosedLevels();
  await player.tap(stage.get('Canvas/level/board/pages/content').child(1).child(3));
  await player.wait(0.5);
  for (let i = 0; i < 3; i++) {
    await player.tap('level/tempUnlockLayer/animationNode/watchVideoBtn');
    await player.wait(0.5);
  }
  const stored = store.get('tempUnlockData');
  // The third video stores one entry for the mode instead of opening a single level.
  expect(JSON.parse(stored)).toEqual([{ leveltype: 0, unlockTime: expect.any(Number) }]);
  // 90,000,000 milliseconds are 25 hours, one more than the day that was granted.
  const unlockTime = clock.now() - 90_000_000;
  await startGame({ tempUnlockData: JSON.stringify([{ leveltype: 0, unlockTime }]) });
  // The expired entry is dropped from memory at the start, while the stored text stays as it was.
  expect([GameData.tempUnlockData, store.get('tempUnlockData')]).toEqual([[], JSON.stringify([{ leveltype: 0, unlockTime }])]);
});

test('a bonus level is played for a coupon and leads back to where the player was', async () => {
  // Bonus levels are on a list of their own, which the hook does not lend.
  lend(...PopularLevelConfig);
  const player = await started({ Find: '{"fragment":1}' });
  bus.trigger(ListenerType.SHOW_POPULARLEVELLAYER);
  await player.wait(0.5);
  await player.tap('game/popularLevelLayer/animationNode/btn_enter');
  await runSteps(5);
  await settle(() => level() !== null, 'the bonus level');
  await player.wait(1);
  await player.tap('game/levelContent/empty/win');
  await player.until(() => popups().includes('resultLayer'), 'no result');
  // The coupon is spent, and currectlevel still names level 1: the bonus level does not take its
  // place.
  expect([saved('Find').fragment, GameData.currectlevel]).toEqual([0, 1]);
  await player.tap('game/resultLayer/animationNode/btn_normal');
  expect(saved('Find').gold).toBe(20);
});

test('a coupon is spent only on a bonus level that comes', async () => {
  lend(...PopularLevelConfig);
  const player = await started({ Find: '{"fragment":1}' });
  bus.trigger(ListenerType.SHOW_POPULARLEVELLAYER);
  await player.wait(0.5);
  // Done after level 1 has loaded, because that uses the same prefab. The bonus level now has to
  // go through its bundle, which is missing once.
  PrefabManager.prefabMap.delete('empty');
  vi.spyOn(AssetManager, 'getLevelBundleByName').mockResolvedValueOnce(null);
  await player.tap('game/popularLevelLayer/animationNode/btn_enter');
  await settle(() => player.find('game/lost').active, 'an offer');
  // The coupon is still there after the failed load and goes only when the retry brings the level.
  expect(saved('Find').fragment).toBe(1);
  await player.tap('game/lost/btn_retry');
  await settle(() => level() !== null, 'the bonus level');
  expect(saved('Find').fragment).toBe(0);
});

test('a level solved while the whole list was open stays open', async () => {
  // Levels 1 to 6 are unlocked. Level 8 is solved but not unlocked, as it would be after playing
  // it while the whole mode was open.
  const levelDate = JSON.stringify([Array.from({ length: 8 }, (_, i) => ({ id: i + 1, pass: i === 7, unlock: i < 6 }))]);
  const player = await startGame({ firstenter: '1', levelDate });
  await player.tap('PreStartUI/btn_start');
  await player.wait(0.5);
  await player.tap('level/board/feet/rightbtn');
  await player.wait(0.1);
  const cells = stage.get('Canvas/level/board/pages/content').child(1).children;
  // The page holds levels 5 to 8. Only level 7 is shaded: 5 and 6 are unlocked, and 8 counts as
  // open because it was solved.
  expect(cells.map((cell) => cell.get('shadow').active)).toEqual([false, false, true, false]);
});

test('the title comes back although the list was still sliding out when the player tapped start again', async () => {
  const player = await startGame();
  await player.tap('PreStartUI/btn_start');
  await player.wait(0.5);
  await player.tap('level/board/corner/backbtn');
  // Tapped without a wait after the back button, so the list is asked to come in while it still
  // slides out. The end of the first slide must not hide it again.
  await player.tap('PreStartUI/btn_start');
  await player.wait(1);
  expect(stage.get('Canvas/level').active).toBe(true);
});

test('a level that is tapped while the list slides out stays closed', async () => {
  const player = await startGame();
  await player.tap('PreStartUI/btn_start');
  await player.wait(0.5);
  const cell = stage.get('Canvas/level/board/pages/content').child(0).child(2);
  // Taps within a few steps, so that the second tap falls into the time the list takes to slide
  // out.
  const tapNow = async (spot: string | typeof cell) => {
    const finger = player.down(player.place(spot));
    await runSteps(1);
    player.lift(finger, player.place(spot));
    await runSteps(2);
  };
  await tapNow('level/board/corner/backbtn');
  await tapNow(cell);
  expect([stage.get('Canvas/PreStartUI').active, stage.get('Canvas/game').active]).toEqual([true, false]);
});

test('the list fills the screen, whatever shape that has taken meanwhile', async () => {
  const player = await startGame();
  stage.fitTo(1080, 2400);
  await player.tap('PreStartUI/btn_start');
  await player.wait(0.5);
  const pages = stage.get('Canvas/level/board/pages');
  const cells = pages.get('content').child(0).children;
  // Cells run in two columns, so the indexes 0, 2 and 4 are the first cells of the three rows.
  const rows = [0, 2, 4].map((i) => cells[i]?.y ?? 0) as [number, number, number];
  // Three rows of 400 leave a rest that is split into four gaps: above, below and two between. A
  // height of 1600 would give gaps of 100 and rows 500 apart.
  const gap = (pages.height - 3 * 400) / 4;
  expect([cells.length, rows[0] - rows[1], rows[1] - rows[2]]).toEqual([6, 400 + gap, 400 + gap]);

  // The phone is turned while the list shows: the same levels stay in view, four of them to a page.
  await player.tap('level/board/feet/rightbtn');
  stage.fitTo(1080, 1920);
  await runSteps(2);
  // Pages out of view stay among the children, so the one shown is found by its position at the
  // middle of the view.
  const shown = pages.get('content').children.filter((page) => Math.abs(pages.pointOf(page).x) < 1);
  // With six to a page, the second page began at index 6. With four to a page, that level lies on
  // the page from 4 to 7, so this is the one to show.
  expect(shown.map((page) => page.children.map((cell) => cell.getComponent(levelItem)?.index))).toEqual([[4, 5, 6, 7]]);

  // And back: the page is the one that was left.
  stage.fitTo(1080, 2400);
  await runSteps(2);
  expect(stage.get('Canvas/level/board/feet/counter/page').getComponent(Label)?.text).toMatch(/^2\//);
});

test('a right answer that is still being marked does not solve the level that has begun anew', async () => {
  const player = await started();
  const host = stage.get('Canvas/game').getComponent(Game);
  host?.answerCrrect({ position: { x: 0, y: 0 }, show: true });
  // Called right after the answer, before its mark has finished, so the pending success still
  // belongs to the old run.
  host?.restartGame();
  await player.wait(1);
  expect(popups()).toEqual([]);
});

test('a level without a bar runs on the host’s own time, and its answer costs the free hint once', async () => {
  const player = await startGame({ firstenter: '1' });
  // The record is changed after the start but before the level is entered, which is when it is
  // read.
  Object.assign(LevelConfig[0]?.[0] ?? {}, { preName: 'bare' });
  PrefabManager.prefabMap.set('bare', makeTemplate('bare', node('bare', {})));
  await enter(player);
  const time = () => player.find('game/feet/timelabel/lbl').getComponent(Label)?.text;
  // The first round takes the free hint from 1 to 0. The second opens the same answer without
  // taking anything more.
  for (let i = 0; i < 2; i++) {
    await player.tap('game/feet/btn_hint2');
    expect([popups(), store.get('hintfreecount')]).toEqual([['titleLayer'], '0']);
    await player.tap('game/titleLayer/animationNode/btn_close1');
    await player.wait(0.5);
  }

  await player.tap('game/corner/btn_exit');
  const before = time();
  await player.wait(10);
  // Ten seconds pass behind the exit popup and the label does not move.
  expect(time()).toBe(before);
  await player.tap('game/exitLayer/animationNode/btn_clsoe');

  await player.until(() => popups().includes('timeoverLayer'), 'time does not run out', 301);
  showRealVideos();
  await player.tap('game/timeoverLayer/animationNode/btn_reset');
  // The player closed the video early, so nothing is given: the popup stays and the time remains
  // at 0.
  Platforms_Android.onVideoClose();
  expect([popups(), time()]).toEqual([['timeoverLayer'], '时间:0s']);
  await player.wait(0.5);
  await player.tap('game/timeoverLayer/animationNode/btn_reset');
  // A level with a clock of its own hears of it.
  const given: number[] = [];
  player
    .find('game/levelContent')
    .child(0)
    .on(TIME_BOUGHT, (seconds: number) => given.push(seconds));
  Platforms_Android.onVideoComplete();
  // The finished video gives 180 seconds to the host's bar and tells the level the same number
  // once.
  expect([popups(), time(), given]).toEqual([[], '时间:180s', [180]]);

  // Should the next level fail to load, nothing of this one stays.
  bus.trigger(ListenerType.BACK_TO_MAIN);
  expect(player.find('game/feet').children.filter(({ active }) => active)).toEqual([]);
});

test('the bulb that opens the hint popup shows where there is something to read, until a level has brought a bar of its own', async () => {
  const player = await startGame();
  const levels = LevelConfig[0] ?? [];
  lend(levels[2]);
  // The first level has nothing to read and the second has only an answer. Both use a prefab
  // without a bar; the third, lent above, brings one.
  for (const [i, answer] of ['', '看看墙上的钟。'].entries()) Object.assign(levels[i] ?? {}, { preName: 'bare', hint: '', answer });
  PrefabManager.prefabMap.set('bare', makeTemplate('bare', node('bare', {})));
  const shown: boolean[] = [];
  // The second level is entered twice, before and after the level with its own bar, to show that
  // the bulb depends on what was played earlier.
  for (const n of [1, 2, 3, 2]) {
    await enter(player, n);
    shown.push(player.find('game/top/btn_hint').active);
    bus.trigger(ListenerType.BACK_TO_MAIN);
  }
  // In turn: nothing to read, an answer to read, a level with its own bar, and the second level
  // again, now without the bulb.
  expect(shown).toEqual([false, true, false, false]);
});

test('a tier without content is not for sale, and not in the way of the next', async () => {
  // The answer lent by the hook remains, so it is what is left to sell.
  Object.assign(LevelConfig[0]?.[0] ?? {}, { hint: '' });
  const player = await started();
  const hints = 'game/hintLayer/animationNode';
  stage.get('Canvas/game').getComponent(Game)?.showHintLayer();
  expect(['btn_hint', 'btn_hint1', 'btn_answer'].map((name) => player.find(`${hints}/${name}`).active)).toEqual([false, false, true]);
  await player.tap(`${hints}/btn_answer`);
  // The answer opens at once although no hint was bought before it, because an empty tier does not
  // have to be paid first.
  expect(popups()).toEqual(['hintLayer', 'titleLayer']);
});

test('hints are sold one after another, and stay sold', async () => {
  Object.assign(LevelConfig[0]?.[0] ?? {}, { hint: '一', hint1: '' });
  const player = await started();
  const sold = () => Object.values(saved('hintDate')[0][0]);
  const hints = 'game/hintLayer/animationNode';
  stage.get('Canvas/game').getComponent(Game)?.showHintLayer();
  await player.tap(`${hints}/btn_answer`);
  // The first hint has text and is not sold yet, so the tap on the answer does nothing.
  expect(popups()).toEqual(['hintLayer']);
  await player.tap(`${hints}/btn_hint`);
  // Buying the first hint also marks the empty second one as sold, which clears the way to the
  // answer.
  expect([popups(), sold()]).toEqual([
    ['hintLayer', 'titleLayer'],
    [true, true, false],
  ]);
  await player.wait(0.5);
  await player.tap('game/titleLayer/animationNode/btn_close');
  await player.wait(0.5);
  showRealVideos();
  await player.tap(`${hints}/btn_answer`);
  // The popup is closed while the video for the answer is still running.
  await player.tap(`${hints}/btn_close`);
  await player.wait(0.5);
  Platforms_Android.onVideoComplete();
  // The answer is paid for and stored as sold, but it does not open by itself once the player has
  // left the popup.
  expect([popups(), sold()]).toEqual([[], [true, true, true]]);
});

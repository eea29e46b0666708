/*
 * Plays the game against level and start-up files that fail, hang or come late, and checks when
 * asking again loads the page anew and what the player finds afterwards. keepIn changes the
 * records of the second level and the bonus levels in place, so the copy in kept has to restore
 * them. The usual path is startKept, enterSecond, askAgain; the stubbed reload then tells whether
 * a new page was wanted, and nextPage plays that page. sessionStorage is stubbed once for each
 * test, so what is written there outlives a new start of the game, but not the test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Platforms_Android } from '../../src/ADManger/Platforms_Android';
import { assets, type Bundle, type BundleContent, clock, Label, type Node, type Outcome, stage, store } from '../../src/engine';
import { levelBundles } from '../../src/levels';
import { Player } from '../../src/levels/toolkit/play/Player';
import { settle } from '../../src/levels/toolkit/play/rehearse';
import { GameGlobal } from '../../src/script/adapter/GameGlobal';
import { GameData } from '../../src/script/config/GameData';
import { LevelConfig, PopularLevelConfig } from '../../src/script/config/LevelConfig';
import type { LevelRecord } from '../../src/script/config/record';
import { GameBar } from '../../src/script/layer/GameBar';
import { bus } from '../../src/script/manager/ListenerManager';
import { ListenerType } from '../../src/script/Struct/ListenerType';
import { startGame } from './road';

/** A store of the browser's. */
class Texts {
  [key: string]: unknown;
  getItem(key: string): unknown {
    return this[key] ?? null;
  }
  setItem(key: string, text: string): void {
    this[key] = text;
  }
  removeItem(key: string): void {
    delete this[key];
  }
}

const served = async () => new Response('<div id="game"></div>');
const gone = () => Promise.reject(new Error('404'));
const hangs = () => new Promise<never>(() => {});

const reload = vi.fn();
const withCoupons = { firstenter: '1', Find: '{"fragment":2}' };

/** The levels that come from a source of their own in these tests. */
const records = [LevelConfig[0]?.[1] as LevelRecord, ...PopularLevelConfig];
/**
 * A deep copy, taken before a test writes to the records. These are the game's own objects, so a
 * level would otherwise keep its broken source in the tests that follow.
 */
const kept = structuredClone(records);
beforeEach(() => {
  for (const say of ['log', 'warn', 'error'] as const) vi.spyOn(console, say).mockImplementation(() => {});
  reload.mockClear();
  vi.stubGlobal('location', { href: 'https://game.test/', reload });
  vi.stubGlobal('fetch', served);
  vi.stubGlobal('sessionStorage', new Texts());
});
afterEach(() => {
  for (const [i, record] of records.entries()) Object.assign(record, kept[i]);
  // The case with a video on its way sets both fields on the shared class, where unstubAllGlobals
  // does not reach.
  Object.assign(Platforms_Android, { isOnAndroid: false, cb_videoComplete: null });
  vi.unstubAllGlobals();
});

let names = 0;
/** Makes the second level and the bonus levels load from this source. */
function keepIn(fetch: () => Promise<BundleContent>, preName = ''): void {
  // The counter gives every call a new name, nowhere-0, then nowhere-1, so a bundle from an
  // earlier test cannot answer. Without a preName both fields of the record get this name.
  const name = `nowhere-${names++}`;
  assets.register({ [name]: fetch });
  for (const record of records) Object.assign(record, { localRes: name, preName: preName || name });
}

const barOf = (player: Player): GameBar => player.find('game').getComponentsInChildren(GameBar)[0] as GameBar;
const lost = (): Node => stage.get('Canvas/game/lost');

async function enterSecond(player: Player): Promise<void> {
  await player.tap('PreStartUI/btn_start');
  await player.wait(0.5);
  await player.tap(stage.get('Canvas/level/board/pages/content').child(0).child(1));
}

/**
 * Sits through two offers: the tap on the first asks for the level again, and the second shows
 * that this failed too. Without the pause of 1 s, until could be content with the offer just
 * tapped.
 */
async function askAgain(player: Player): Promise<void> {
  await player.until(() => lost().active, 'no offer');
  await player.tap('game/lost/btn_retry');
  await player.wait(1);
  await player.until(() => lost().active, 'no offer');
  await player.wait(0.1);
}

/** The game, on a device that keeps what the player has. */
async function startKept(stored?: Record<string, string>): Promise<Player> {
  const player = await startGame(stored);
  // Swapped in after the start, so stored goes to the start itself and what the player gains later
  // goes to this empty store.
  store.use(new Texts() as unknown as Storage);
  return player;
}

/** What the next page shows, for which all files are there. */
async function nextPage(): Promise<Player> {
  // Leads the records away from the source of keepIn to one that loads; otherwise settle would
  // wait for a level that does not come.
  for (const record of records) Object.assign(record, { localRes: 'empty', preName: 'empty' });
  const player = await startGame(withCoupons);
  await settle(() => stage.get('Canvas/game/levelContent').children.length > 0, 'the level');
  return player;
}

test.each([
  ['an update has taken from the server', gone],
  ['hangs', hangs],
])('whoever asks again for a level whose file %s is back in it with a fresh page', async (_, file) => {
  keepIn(file);
  const player = await startKept();
  GameData.tempUnlockCount = [2];
  await enterSecond(player);
  await askAgain(player);
  expect(reload).toHaveBeenCalledTimes(1);
  await nextPage();
  expect([GameData.currectlevel, GameData.tempUnlockCount, stage.get('Canvas/PreStartUI').active]).toEqual([2, [2], false]);
  // That happens once: the next start shows the title.
  await startGame();
  expect([stage.get('Canvas/PreStartUI').active, stage.get('Canvas/game').active]).toEqual([true, false]);
});

test.each([
  ['offline', () => vi.stubGlobal('fetch', gone)],
  ['where the server does not answer', () => vi.stubGlobal('fetch', hangs)],
  ['where the device keeps nothing', () => store.set('Find', 'newer')],
  ['while a video is on its way', () => Object.assign(Platforms_Android, { isOnAndroid: true, cb_videoComplete: () => {} })],
])('%s the page stays, and offers the level again', async (_, prepare) => {
  keepIn(gone);
  const player = await startKept();
  // The case is told by the end of its title, so renaming it drops this branch without a sound. It
  // must run before prepare, whose store.set is meant to happen while no store is in use.
  if (_.endsWith('nothing')) store.use(null);
  prepare();
  await enterSecond(player);
  await askAgain(player);
  await player.wait(0.5);
  expect([reload.mock.calls, player.find('game/corner/btn_exit').active]).toEqual([[], true]);
});

test('a level that is merely slow comes by itself, and a page that has just come stays for it', async () => {
  const content = await levelBundles['650']?.();
  let arrive = () => {};
  keepIn(
    () =>
      new Promise((resolve) => {
        arrive = () => resolve(content as BundleContent);
      }),
    'lv650',
  );
  // The key is "since-" and the preName, which is why keepIn gets a fixed one here. With this mark
  // the page counts as just come, and the steps that led to a reload in the first test lead to
  // none.
  sessionStorage.setItem('since-lv650', `${clock.now()}`);
  const player = await startKept();
  await enterSecond(player);
  await askAgain(player);
  expect(reload).not.toHaveBeenCalled();
  arrive();
  await settle(() => stage.get('Canvas/game/levelContent').children.length > 0, 'the level');
  expect(lost().active).toBe(false);
});

test('a bonus level for which the page was loaded anew costs its coupon once, and bought time stays', async () => {
  keepIn(gone);
  const player = await startKept(withCoupons);
  barOf(player).totalTime = 480;
  await player.tap('PreStartUI/btn_start');
  await player.wait(0.5);
  // The first level is not among the changed records, so it loads even after keepIn(gone).
  await player.tap(stage.get('Canvas/level/board/pages/content').child(0).child(0));
  await settle(() => stage.get('Canvas/game/levelContent').children.length > 0, 'the first level');
  bus.trigger(ListenerType.SHOW_POPULARLEVELLAYER);
  await player.wait(0.5);
  await player.tap('game/popularLevelLayer/animationNode/btn_enter');
  await askAgain(player);
  // The page that is left has not paid yet: both coupons are still there. The next page pays, 2 -
  // 1 = 1, and has the 480 of totalTime again.
  expect([reload.mock.calls.length, GameData.localData.fragment]).toEqual([1, 2]);
  const { totalTime } = barOf(await nextPage());
  expect([GameGlobal.currLevelIsPopularLevel, GameData.localData.fragment, totalTime, GameData.currectlevel]).toEqual([true, 1, 480, 1]);
});

test('the offer of a level listens once the curtain has gone', async () => {
  keepIn(gone);
  const player = await startGame();
  await enterSecond(player);
  await player.until(() => lost().active, 'no offer');
  await player.tap(player.place('game/lost/btn_retry'));
  await player.wait(1);
  expect([lost().active, player.find('game/corner/btn_exit').active]).toEqual([true, true]);
});

test('a start-up file that hangs is asked for again, with a fresh page where there is one, and may still come', async () => {
  await startKept();
  const { value } = await assets.openBundle('uiRes');
  let arrive = () => {};
  const slow = new Promise<Outcome<Bundle>>((resolve) => {
    arrive = () => resolve({ value: value as Bundle });
  });
  // Only the next call hangs; later ones reach the real openBundle again.
  vi.spyOn(assets, 'openBundle').mockReturnValueOnce(slow);
  await stage.open('loading');
  const player = new Player(stage.get('Canvas'));
  const words = stage.get('Canvas/track/lbl_tips').getComponent(Label);
  await player.until(() => words?.text === '网络不太好，点一下重试', 'no offer');
  await player.tap({ x: 0, y: 0 });
  expect([reload.mock.calls.length, words?.text]).toEqual([0, '资源加载中...']);
  await player.until(() => reload.mock.calls.length === 1, 'no page');
  // As reload is a stub, the old page lives on, and the late bundle must still lead to the title.
  arrive();
  await settle(() => stage.find('Canvas/PreStartUI') !== null, 'the title');
});

/*
 * Plays levels with a time and hint bar and checks when the idle finger shows, what the buttons do
 * and how time runs out. `levelWith` sets the global level data, builds a level around the bar of
 * one bundle and hands both back; the last test puts its bar together by hand. A `Player` or plain
 * steps then move time on, and events go through the level or the shared `bus`. Each test destroys
 * its level, and those that register on the `bus` first take their handlers off again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { text } from '../../src/art/nodes';
import { at, component, instantiate, Label, type Node, node, runSteps, stage, type Template } from '../../src/engine';
import { lv516_7_timesys } from '../../src/levels/516_7/lv516_7_timesys';
import { timeBar } from '../../src/levels/toolkit/bars/bar';
import { ADDHINTLIST, SWITCHGUIDEHINT, UPDATEHINT } from '../../src/levels/toolkit/LevelCtrl';
import { Player } from '../../src/levels/toolkit/play/Player';
import { GameGlobal } from '../../src/script/adapter/GameGlobal';
import { LevelCtrl_CommonResult } from '../../src/script/common/LevelCtrl_CommonResult';
import { LevelConfig } from '../../src/script/config/LevelConfig';
import { bus } from '../../src/script/manager/ListenerManager';
import { ListenerType } from '../../src/script/Struct/ListenerType';

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * The data goes into the global before the level is built, because the bar has settled whether its
 * hint button shows by the time this returns.
 */
function levelWith(bundle: string, answer = '有答案'): { level: Node; bar: Node } {
  GameGlobal.currLevelData = { ...LevelConfig[0]?.[0], answer } as typeof GameGlobal.currLevelData;
  const root: Template['root'] = node(
    'level',
    {},
    component(LevelCtrl_CommonResult),
    timeBar(bundle),
    node('ui', {}, node('dd', {}), node('xx', {})),
  );
  const level = instantiate({ name: 'level', root });
  stage.root.addChild(level);
  return { level, bar: level.get('timehintsystem') };
}

const finger = (bar: Node) => bar.get('timeguideNode').active;

test.each([
  // bundle, clock, restart button, then whether the idle finger shows: by itself, once switched on, after a change of step
  ['the base form', '110_1', 300, true, [false, true, true]],
  ['one that waits for a change of step', '516_33', 180, true, [false, false, true]],
  ['one whose single switch the next step opens', '618', 180, true, [false, true, true]],
  ['the older one, which shows it from the start', '509_15', 180, false, [true, true, true]],
  ['the older one, which takes it away with the next step', '327_41', 180, false, [true, true, false]],
])('%s keeps its own rules', async (_, bundle, seconds, restart, shows) => {
  const { level, bar } = levelWith(bundle);
  await runSteps(2);
  expect(bar.get('timelabel/lbl').getComponent(Label)?.text).toBe(`倒计时:${seconds}s`);
  expect(bar.find('Restartbtn') !== null).toBe(restart);
  const seen: boolean[] = [];
  // The three rounds run on one level and build on each other: first no event, then the switch,
  // then the change of step.
  for (const event of [null, SWITCHGUIDEHINT, UPDATEHINT]) {
    if (event) level.emit(event);
    // The finger comes after eight idle seconds, and may go after five more.
    let shown = false;
    // Fourteen seconds with one look per second cover the eight of waiting and the five of
    // showing, and `||=` remembers a finger that has already gone again.
    for (let i = 0; i < 14; i++) {
      await runSteps(60);
      shown ||= finger(bar);
    }
    seen.push(shown);
  }
  expect(seen).toEqual(shows);
  level.destroy();
});

test('the idle finger stays away from whoever holds the level, and goes with the outcome', async () => {
  const { level, bar } = levelWith('509_15');
  level.setSize(700, 1200);
  const player = new Player(level);
  await player.wait(9);
  expect(finger(bar)).toBe(true);
  const hold = player.down({ x: 0, y: 0 });
  // Twenty seconds is well past the idle time, so the held touch is what keeps the finger away.
  // After the lift, nine seconds are enough to bring it back.
  await player.wait(20);
  expect(finger(bar)).toBe(false);
  player.lift(hold, { x: 0, y: 0 });
  await player.wait(9);
  expect(finger(bar)).toBe(true);
  level.getComponent(LevelCtrl_CommonResult)?.onGameSucc();
  // Checked without a step in between: the outcome takes the finger away at once.
  expect(finger(bar)).toBe(false);
  await player.wait(20);
  expect(finger(bar)).toBe(false);
  level.destroy();
});

test('a step’s hint opens in the middle of the screen, and its buttons answer a finger', async () => {
  const { level, bar } = levelWith('511_14');
  // Moves the bar off the middle, so that a page placed at the bar's own origin would miss the
  // expected 0, 0.
  bar.y = -500;
  const page = 'timehintsystem/titleLayer';
  const heard: string[] = [];
  // The level is given as the caller, which is what `removeByCaller` below goes by to undo this.
  bus.register(ListenerType.OPENTITLELAYER, level, (_: number, words: string) => heard.push(words));
  level.emit(ADDHINTLIST, ['先看看墙上']);
  const player = new Player(level);
  await player.tap('timehintsystem/hintbtn');
  await player.wait(1);
  expect([player.place(`${page}/animationNode`), player.find(`${page}/animationNode/words/titleLabel`).getComponent(Label)?.text]).toEqual([
    { x: 0, y: 0 },
    '先看看墙上',
  ]);
  await player.tap(`${page}/animationNode/answerbtn`);
  await player.tap(`${page}/animationNode/btn_close`);
  await player.wait(0.5);
  expect([heard, player.find(page).active]).toEqual([['有答案'], false]);
  bus.removeByCaller(level);
  level.destroy();
});

test.each([
  ['516_52', false],
  ['516_46', true],
])('without an answer the hint button of %s is there: %s', (bundle, there) => {
  const { level, bar } = levelWith(bundle, '');
  expect(bar.get('hintbtn').active).toBe(there);
  level.destroy();
});

test('the first bar points at its hint after eight seconds, sells it each time, and fails the level at the end', async () => {
  const size = { width: 100, height: 60 };
  const clock = node('timelabel', {}, text('lbl', '倒计时:$1', 28));
  const [more, hint] = [node('addtimebtn', at(150, 0, size)), node('hintbtn', at(-150, 0, size))];
  const guide = node('timeguideNode', {}, node('finger', {}));
  const bar = component(lv516_7_timesys, { timelabel: clock, addtimebtn: more, hintbtn: hint, timeguideNode: guide });
  const marks = node('ui', {}, node('dd', {}), node('xx', {}));
  GameGlobal.currLevelData = { ...LevelConfig[0]?.[0], answer: '有答案' } as typeof GameGlobal.currLevelData;
  // The clock, buttons and guide are fields of the component and must also stand in the tree under
  // `timesys`, where the taps find them by path.
  const root = node('level', {}, component(LevelCtrl_CommonResult), node('timesys', {}, bar, clock, more, hint, guide), marks);
  const level = instantiate({ name: 'level', root });
  stage.root.addChild(level);
  const heard: unknown[] = [];
  bus.register(ListenerType.OPENTITLELAYER, level, (_: number, words: string) => heard.push(words));
  bus.register(ListenerType.FAIL_LAYER, level, () => heard.push('lost'));
  const player = new Player(level);

  // 7.5 s and then one more put the two looks on either side of the eight seconds.
  await player.wait(7.5);
  expect(finger(level.get('timesys'))).toBe(false);
  await player.wait(1);
  expect(finger(level.get('timesys'))).toBe(true);
  await player.tap('timesys/hintbtn');
  await player.wait(0.5);
  await player.tap('timesys/hintbtn');
  expect([finger(level.get('timesys')), heard]).toEqual([false, ['有答案', '有答案']]);
  await player.tap('timesys/addtimebtn');
  // After these 180 s the two answers are still all that was heard; the loss comes within the 60
  // that follow.
  await player.wait(180);
  expect(heard).toHaveLength(2);
  await player.wait(60);
  expect(heard.at(-1)).toBe('lost');
  bus.removeByCaller(level);
  level.destroy();
});

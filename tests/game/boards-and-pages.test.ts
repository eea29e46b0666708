/*
 * Checks four 316 toolkit pieces in a running level: a board of cells, endless pages, promises
 * tied to a component, and a fade between two states of a scene. Each test describes its nodes,
 * has `showLevel` bring them up, then takes the component from the level and drives it. Where
 * something is animated, the looks are timed to fall before or after a known moment of the
 * animation.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock, component, input, node, PageView, runSteps, Sprite, TOUCH_END, TOUCH_MOVE, TOUCH_START } from '../../src/engine';
import { PromiseCom_316 } from '../../src/levels/toolkit/316/com/316_PromiseCom';
import { GenerateAnim_316, GenerateGridItems_316 } from '../../src/levels/toolkit/316/sys/316_GenerateGridItems';
import { LoopPage_316 } from '../../src/levels/toolkit/316/sys/316_LoopPage';
import { TransitionEffect_316 } from '../../src/levels/toolkit/316/utils/316_TransitionEffect';
import { AudioManager } from '../../src/script/manager/AudioManager';
import { seconds, showLevel, touch } from '../engine/scene';

beforeEach(() => {
  clock.reset();
  input.reset();
  AudioManager.effectSwitch = false;
});

test('a board of like cells has one odd one, comes cell by cell, and goes again', async () => {
  const cell = node('cell', { width: 100, height: 100, active: false });
  const odd = node('odd', { width: 100, height: 100, active: false });
  const board = component(GenerateGridItems_316, { fillNode: cell, spotNode: odd, rowSpace: 20, colSpace: 20 });
  const level = await showLevel(cell, odd, node('board', { width: 260, height: 260 }, board));
  const grid = level.get('board').getComponent(GenerateGridItems_316) as GenerateGridItems_316;
  Object.assign(grid, { generateAnim: GenerateAnim_316.逐个弹跳, destroyAnim: GenerateAnim_316.全部翻牌 });
  const heard: string[] = [];
  for (const event of Object.values(GenerateGridItems_316.EventType)) grid.on(event, () => heard.push(event));
  // The cells sit one level below the children of the board, hence the `flatMap`.
  const cells = () => grid.node.children.flatMap(({ children }) => children);
  void grid.generate();
  await seconds(0.25);
  // Cells start a tenth of a second apart, so those of 0, 0.1 and 0.2 s are out.
  expect(cells().filter(({ active }) => active)).toHaveLength(3);
  // The last of sixteen begins after 1.5 s and takes 0.2 s.
  await seconds(1.35);
  // 1.6 s have passed and the last cell moves until 1.7 s, so the complete event is not there yet.
  expect(heard).toEqual(['GENERATE_SPOT']);
  await seconds(0.2);
  expect(
    cells()
      .map(({ name }) => name)
      .sort(),
  ).toEqual([...Array(15).fill('cell'), 'odd']);
  // Gaps and cells together fill the board.
  expect(cells()[0]?.toStage({ x: -50, y: 50 })).toEqual({ x: -130, y: 130 });
  // Four cells and three gaps a side: 4 × 50 + 3 × 20 = 260. A cell is 100 wide and so drawn at
  // half size, which brings its own corner at 50 to the board's edge at 130.
  expect(cells()[15]?.toStage({ x: 50, y: -50 })).toEqual({ x: 130, y: -130 });
  void grid.destroyItems();
  await seconds(0.3);
  expect(cells()).toEqual([]);
  // A board without rows still reports that it is complete, but no odd one.
  grid.row = 0;
  await grid.generate();
  expect(heard).toEqual(['GENERATE_SPOT', 'GENERATE_COMPLETE', 'DESTROY_COMPLETE', 'GENERATE_COMPLETE']);
});

test('pages without an end: after the last comes the first', async () => {
  const pages = ['1', '2', '3'].map((name) => node(name, {}));
  const content = node('content', {}, ...pages);
  const view = component(PageView, { content });
  const level = await showLevel(node('view', { width: 600, height: 400 }, view, component(LoopPage_316), content));
  const loop = level.get('view').getComponent(LoopPage_316) as LoopPage_316;
  const turns: string[] = [];
  for (const event of Object.values(LoopPage_316.EventType)) loop.on(event, () => turns.push(event));
  const shown = () => level.get('view/content').children.find((page) => Math.abs(page.toStage().x) < 1)?.name;
  const swipe = async (by: number) => {
    for (const [type, x] of [
      [TOUCH_START, 0],
      [TOUCH_MOVE, by / 2],
      [TOUCH_MOVE, by],
      [TOUCH_END, by],
    ] as const)
      await touch(type, x);
    await seconds(0.5);
    return shown();
  };
  // The elements are evaluated in order, so each swipe starts from the page the one before left.
  // The third goes from 3 on to 1, the last one back from 1 to 3.
  expect([shown(), await swipe(-250), await swipe(-250), await swipe(-250), await swipe(250)]).toEqual(['1', '2', '3', '1', '3']);
  expect(turns).toEqual(['next_page', 'next_page', 'next_page', 'prev_page']);
  loop.interactable = false;
  await runSteps(1);
  expect(await swipe(-250)).toBe('3');
});

test('who waits for a promise is released when its owner goes', async () => {
  const level = await showLevel(node('owner', {}, component(PromiseCom_316)));
  const owner = level.get('owner').getComponent(PromiseCom_316) as PromiseCom_316;
  const ends = vi.fn();
  const kept = owner.promise<number>((resolve) => resolve(7));
  // Does not settle by itself. Destroying the node rejects it with `cancelKey`, while `kept`,
  // already resolved, keeps its 7.
  owner.promise(() => {}).catch(ends);
  level.get('owner').destroy();
  await runSteps(1);
  expect([await kept, ends.mock.calls]).toEqual([7, [[owner.cancelKey]]]);
});

test('a scene fades into its next state', async () => {
  const scene = node('scene', { x: 40 }, node('door', {}, component(Sprite)));
  const cover = node('cover', {});
  const level = await showLevel(scene, cover, component(TransitionEffect_316, { scene, renderCover: cover }));
  const effect = level.getComponent(TransitionEffect_316) as TransitionEffect_316;
  const shown = () => level.get('cover').active;
  expect(shown()).toBe(false);
  let over = false;
  void effect
    .transition(() => {
      level.get('scene/door').active = false;
    }, 0.5)
    .then(() => {
      over = true;
    });
  await seconds(0.25);
  // The cover holds the scene as it was, with the door still there and the same x of 40. Halfway
  // its opacity is about 128, which gives 13 after dividing by ten and rounding.
  const before = level.get('cover').child(0);
  expect([shown(), level.get('scene/door').active, before.get('door').active]).toEqual([true, false, true]);
  expect([before.x, Math.round(before.opacity / 10)]).toEqual([40, 13]);
  await seconds(0.3);
  expect([over, shown(), level.get('cover').children.length]).toEqual([true, false, 0]);
});

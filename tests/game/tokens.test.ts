/*
 * Drags tokens from a stack onto things and checks who takes them, when control comes back and
 * which picture a thing shows. The setup builds a level with three things and four copies and
 * records the id of each taker in taken. The tests then send touches with give and let time pass,
 * since a refused token needs a moment to return. The things overlap on purpose, so that the
 * choice between them can be seen.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock, component, input, node, type Point, runSteps, stage, TOUCH_END, TOUCH_MOVE, TOUCH_START } from '../../src/engine';
import { template } from '../../src/levels/toolkit/frame';
import { LevelCtrl } from '../../src/levels/toolkit/LevelCtrl';
import { become, TokenItem, tokenItems, tokens } from '../../src/levels/toolkit/tokens';
import { AudioManager } from '../../src/script/manager/AudioManager';
import { seconds, touch } from '../engine/scene';

class Level extends LevelCtrl {}

const size = { width: 100, height: 100 };
const stack: Point = { x: 0, y: -300 };
/** Where the things 1 and 2 lie over each other. */
const shared: Point = { x: 40, y: 0 };
let level: Level;
let taken: number[];

/** Thing 3 lies under the stack. */
const things = [
  ['3', stack],
  ['2', { x: 80, y: 0 }],
  ['1', { x: 0, y: 0 }],
] as const;

beforeEach(async () => {
  clock.reset();
  input.reset();
  AudioManager.effectSwitch = false;
  AudioManager.musicSwitch = false;
  taken = [];
  // Each thing has one picture for each state and a rect of 100 by 100, so thing 1 reaches to x =
  // 50 and thing 2 begins at x = 30.
  const nodes = things.map(([name, place]) => {
    const pictures = ['before', 'after', 'richest'].map((state) => node(state, size));
    return node(name, place, component(TokenItem, { effectType: 'fade' }), ...pictures, node('rect', size));
  });
  const copies = Array.from({ length: 4 }, (_, i) => node(`copy${i}`, size));
  const root = stage.show(template('lv_tokens', Level, { bar: false, nodes: [...nodes, node('stack', stack, ...copies)], props: {} }));
  level = root.getComponent(Level) as Level;
  const items = tokenItems(level);
  tokens(level, root.get('stack'), { items, take: ({ id }) => taken.push(id) });
  await runSteps(1);
});

/**
 * Ids count from 0 in the order of the names, not of the nodes: thing(0) is the node named 1,
 * although it was added last.
 */
const thing = (id: number) => tokenItems(level)[id] as TokenItem;

/** Drags the uppermost copy there. Settles before one that nothing takes is back in its place. */
async function give(to: Point): Promise<void> {
  for (const [type, location] of [
    [TOUCH_START, stack],
    [TOUCH_MOVE, to],
    [TOUCH_END, to],
  ] as const)
    await touch(type, location);
}

test('of the things under the finger the first that is open takes the token, and each takes one', async () => {
  await give(shared);
  await give(shared);
  // Thing 0 comes first and is then full, so the second token at the same place goes to thing 1.
  // The third finds nobody.
  expect(taken).toEqual([0, 1]);

  await give(shared);
  // While the refused token is on its way back, the level takes no input.
  expect([taken.length, level.isCanCtrl]).toEqual([2, false]);
  await seconds(0.4);
  // Two of the four copies are gone, so copy1 is the uppermost one left and must be visible again.
  expect([taken.length, level.isCanCtrl, level.node.get('stack/copy1').opacity]).toEqual([2, true, 255]);
});

test('a locked thing refuses; over the stack a token lies there again at once, unless something open takes it', async () => {
  thing(0).interactable = false;
  // At x = -30 there is just thing 0, so no neighbour can take the token in its place.
  await give({ x: -30, y: 0 });
  expect([taken, level.isCanCtrl]).toEqual([[], false]);
  await seconds(0.4);

  thing(2).interactable = false;
  await give(stack);
  // Released over the stack, the token has no way to go back, so control is there without any
  // wait.
  expect([taken, level.isCanCtrl, level.node.get('stack/copy3').opacity]).toEqual([[], true, 255]);

  thing(2).interactable = true;
  // Thing 2 lies under the stack, so a tap without movement would hand it a token by accident.
  // Moving by 20 is enough to count as giving.
  await give(stack);
  expect(taken, 'a mere tap').toEqual([]);
  await give({ x: stack.x + 20, y: stack.y });
  expect(taken).toEqual([2]);
});

test('a thing shows the picture that goes with its tokens, also when the next comes while it still changes', async () => {
  const shown = () =>
    thing(0)
      .node.children.filter(({ active, name }) => active && name !== 'rect')
      .map(({ name }) => name);
  expect(shown()).toEqual(['before']);
  thing(0).statelv = 1;
  // Not awaited, because the change goes on while the test runs the steps below.
  void become(thing(0));
  await seconds(0.3);
  thing(0).statelv = 2;
  void become(thing(0));
  await seconds(0.3);
  // The second change began 0.3 s after the first. Its two pictures overlap for a while, but the
  // one named before must already be gone.
  expect(shown()).toEqual(['after', 'richest']);
  await seconds(0.3);
  expect(shown()).toEqual(['richest']);
});

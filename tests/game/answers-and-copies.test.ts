/*
 * Builds small levels around two of the 316 toolkit systems and works them by finger. The first
 * test checks when an answer panel accepts taps between `show` and `hide`, the second what becomes
 * of a thing after its dragged copy is dropped. Clock and input are shared, so both are reset
 * before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock, component, input, type Node, node, TOUCH_END, TOUCH_MOVE, TOUCH_START } from '../../src/engine';
import { AnswerSys_316 } from '../../src/levels/toolkit/316/sys/316_AnswerSys';
import { DragItemSys_316 } from '../../src/levels/toolkit/316/sys/316_DragItemSys';
import { seconds, showLevel, tap, touch } from '../engine/scene';

beforeEach(() => {
  clock.reset();
  input.reset();
});

const size = { width: 100, height: 100 };

test('an answer can be tapped once it stands in full, and none can once they are told to go', async () => {
  const answer = [0, 200].map((x) => node(`answer${x}`, { ...size, x }));
  const level = await showLevel(component(AnswerSys_316, { answer, answerInterval: { x: 0.5, y: 0 } }), answer);
  const panel = level.getComponent(AnswerSys_316) as AnswerSys_316;
  const heard: unknown[] = [];
  panel.on(AnswerSys_316.EventType.SHOW_ANSWER, (_node: Node, text: string) => heard.push(text));
  panel.on(AnswerSys_316.EventType.CLICK_ANSWER, (index: number) => heard.push(index));
  void panel.show({ answer: ['yes', 'no'] });
  // Comes too early, while the first answer is still appearing, and is not heard. The tap after
  // 0.2 s is the one that gives 0; the one after `hide` adds nothing.
  await tap(0);
  await seconds(0.2);
  await tap(0);
  // The second answer has not come yet, and now never does.
  void panel.hide();
  await tap(0);
  await seconds(1);
  expect([heard, answer.map(({ name }) => level.get(name).active)]).toEqual([
    ['yes', 0],
    [false, false],
  ]);
});

test('a copy is dragged in place of a thing, which comes back unless the drop was accepted in time', async () => {
  const level = await showLevel(component(DragItemSys_316), node('thing', size));
  const system = level.getComponent(DragItemSys_316) as DragItemSys_316;
  const thing = level.get('thing');
  const drops: number[] = [];
  let late = () => {};
  system.regDragEvent(thing, {
    onEnd: (_touch, clone, accept) => {
      drops.push(Math.round(clone.x));
      // Kept to be called again after the drop is over. On the drag to 100 that late acceptance
      // must not count, so the thing stays active; 300 passes the limit of 200 and is accepted
      // within `onEnd`.
      late = accept;
      if (clone.x > 200) accept();
    },
  });
  const drag = async (to: number) => {
    await touch(TOUCH_START, 0);
    expect(thing.opacity).toBe(0);
    await touch(TOUCH_MOVE, to);
    await touch(TOUCH_END, to);
    late();
    await seconds(0.7);
    expect(thing.opacity).toBe(255);
  };
  await drag(100);
  expect(thing.active).toBe(true);
  await drag(300);
  expect([thing.active, drops]).toEqual([false, [100, 300]]);
});

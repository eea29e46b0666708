/*
 * Pins down when component hooks, timers and listeners run, and in which order. Each test gets an
 * empty scene, puts nodes with a Witness into it and compares the log they write. Adding,
 * switching and destroying are followed by a look at the log at once, which shows what happens
 * inside the call; runStep and seconds then move the clock to show what waits for a later step.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component, clock, gameEvents, type Node, runStep } from '../../src/engine';
import { emptyScene, seconds, Witness, witnessed } from './scene';

let canvas: Node;
beforeEach(() => {
  canvas = emptyScene();
});

/**
 * Empties the log as it reads it, so each expectation covers only what happened since the last
 * one.
 */
const take = (log: string[]) => log.splice(0).join(', ');

test('an instance loads and enables inside the call that adds it, ancestors first, and starts before its first update', async () => {
  const log: string[] = [];
  const root = witnessed('root', log, witnessed('a', log, witnessed('deep', log)), witnessed('b', log));
  expect(log).toEqual([]);
  canvas.addChild(root);
  // The hooks go in rounds: preload reaches the whole tree before any load, and load before any
  // enable. Within a round the order is depth first, so deep comes before b.
  expect(take(log)).toBe(
    'preload root, preload a, preload deep, preload b, load root, load a, load deep, load b, enable root, enable a, enable deep, enable b',
  );
  await runStep();
  expect(take(log)).toBe('start root, start a, start deep, start b, update root, update a, update deep, update b');
  root.destroy();
  // Disabling and leaving the parent happen inside the destroy call, while the destroy hooks wait
  // for the next step. There the two hooks run as a pair for each node, not in rounds.
  expect(take(log)).toBe('disable root, disable a, disable deep, disable b');
  expect(canvas.children).toHaveLength(0);
  await runStep();
  expect(take(log)).toBe('preDestroy root, destroy root, preDestroy a, destroy a, preDestroy deep, destroy deep, preDestroy b, destroy b');
});

test('a hook may switch off what has not loaded yet; that loads when it is first activated', async () => {
  const log: string[] = [];
  const late = witnessed('late', log);
  const root = witnessed('root', log, late);
  // The preload round is over when the load hook of root switches late off. That is why late has
  // only load and enable to catch up on later.
  (root.getComponent(Witness) as Witness).onHear = (hook) => {
    if (hook === 'load') late.active = false;
  };
  canvas.addChild(root);
  expect(take(log)).toBe('preload root, preload late, load root, enable root');
  late.active = true;
  expect(take(log)).toBe('load late, enable late');
});

test('switching off and on in one call runs disable and enable, and changing between active parents runs nothing', () => {
  const log: string[] = [];
  const item = witnessed('item', log);
  const other = witnessed('other', []);
  canvas.addChild(item);
  canvas.addChild(other);
  take(log);
  // The state at the end is the same as before, yet both hooks run, as each assignment takes
  // effect at once.
  item.active = false;
  item.active = true;
  expect(take(log)).toBe('disable item, enable item');
  // Both parents are active, so the item never stops being active and hears nothing.
  item.moveTo(other);
  expect(take(log)).toBe('');
  expect(other.children).toEqual([item]);
});

test('destroy is heard by an inactive component that has loaded, and only by those', async () => {
  const log: string[] = [];
  const loaded = witnessed('loaded', log);
  const never = witnessed('never', log);
  never.active = false;
  canvas.addChild(loaded);
  canvas.addChild(never);
  loaded.active = false;
  take(log);
  loaded.destroy();
  // This one was inactive when it was added and has never loaded, so it goes without a hook. The
  // other one is already disabled and hears only the destroy pair.
  never.destroy();
  await runStep();
  expect(take(log)).toBe('preDestroy loaded, destroy loaded');
});

class Idle extends Component {}

test('a component that takes itself off as it is disabled leaves the others alone', () => {
  const item = witnessed('item', []);
  const once = item.components[0] as Witness;
  const other = item.addComponent(new Witness());
  // Destroys the component again while its first destroy is still running. The list must lose one
  // entry and not two.
  once.onHear = (hook) => hook === 'disable' && once.destroy();
  canvas.addChild(item);
  once.destroy();
  expect(item.components).toEqual([other]);
});

test('component timers: order by due time and then by setting, a cancel within the pass holds, a zero delay waits a step', async () => {
  const c = canvas.addComponent(new Idle());
  const log: string[] = [];
  // Reads begin only when the timer fires, so it may be defined before begin is set.
  const note = (what: string) => () => log.push(`${what}@${clock.step - begin}`);
  const begin = clock.step;
  const cancelled = note('cancelled');
  c.scheduleOnce(note('late'), 3 / 60);
  c.scheduleOnce(() => {
    log.push(`first@${clock.step - begin}`);
    // Both timers are due in step 2 and this one was set first, so the cancel comes just in time
    // and "cancelled" never appears.
    c.unschedule(cancelled);
    c.scheduleOnce(note('nested'));
  }, 2 / 60);
  c.scheduleOnce(cancelled, 2 / 60);
  c.scheduleOnce(note('zero'));
  c.schedule(note('fast'), 0.001, { times: 3 });
  await seconds(0.1);
  // A step lasts 1/60 of a second, so 3/60 falls in step 3. The interval of 0.001 is shorter than
  // a step but fires once in each, three times in total. The nested timer is set in step 2 without
  // a delay and waits for step 3.
  expect(log).toEqual(['zero@1', 'fast@1', 'fast@2', 'first@2', 'fast@3', 'late@3', 'nested@3']);
});

test('a callback set once more keeps its one timer, at its pace', async () => {
  const c = canvas.addComponent(new Idle());
  let calls = 0;
  const count = () => calls++;
  c.schedule(count, 1);
  // The callback already has a timer, so this changes nothing. It fires at 1, 2 and 3 seconds; a
  // second timer would make it four calls.
  c.scheduleOnce(count, 0.5);
  await seconds(3);
  expect(calls).toBe(3);
});

test("a component's timers stand while its node is hidden; a node's own go on; free ones outlive both", async () => {
  const log: string[] = [];
  const item = witnessed('item', []);
  canvas.addChild(item);
  const c = item.getComponent(Witness) as Witness;
  c.scheduleOnce(() => log.push('component'), 0.5);
  item.after(0.5, () => log.push('node'));
  clock.after(0.5, () => log.push('free'));
  clock.after(1.5, () => log.push('free for good'));
  await seconds(0.25);
  item.active = false;
  await seconds(0.5);
  // Both were due at 0.5 seconds and the node's was set first, but free timers run ahead of the
  // others.
  expect(log).toEqual(['free', 'node']);
  item.active = true;
  // The component's timer had used 0.25 of its 0.5 seconds when the node was hidden. After 0.24
  // more it is still waiting, and another 0.02 takes it past its time.
  await seconds(0.24);
  expect(log).toHaveLength(2);
  await seconds(0.02);
  expect(log[2]).toBe('component');
  c.scheduleOnce(() => log.push('never'));
  item.destroy();
  await seconds(1);
  expect(log.slice(3)).toEqual(['free for good']);
});

test('a zero-delay free timer comes before the callbacks of the next step, and promises settle between callbacks', async () => {
  const c = canvas.addComponent(new Idle());
  const log: string[] = [];
  c.scheduleOnce(async () => {
    log.push('timer');
    await null;
    log.push('its promise');
  });
  c.scheduleOnce(() => log.push('second timer'));
  clock.after(0, () => log.push('free'));
  await runStep();
  // The free timer comes first although it was set last. The step lets promises settle after each
  // callback, so the async one finishes before the second timer starts.
  expect(log).toEqual(['free', 'timer', 'its promise', 'second timer']);
});

test('listeners for the whole game leave with their component, after its destroy hook', async () => {
  const log: string[] = [];
  const item = witnessed('item', []);
  canvas.addChild(item);
  const c = item.getComponent(Witness) as Witness;
  gameEvents.on('news', () => log.push('heard'), c);
  c.onHear = (hook) => {
    // The listener is still there while the destroy hook runs, so this is heard. The same news
    // after the step is not.
    if (hook === 'destroy') gameEvents.emit('news');
  };
  item.destroy();
  await runStep();
  expect(log).toEqual(['heard']);
  gameEvents.emit('news');
  expect(log).toEqual(['heard']);
});

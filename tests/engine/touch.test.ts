/*
 * Feeds touches into the engine's shared `input` and compares the log of handler calls with the
 * expected order. What is pushed is delivered when the next step runs, so a test decides by hand
 * how many touches share a step; the `touch` helper gives each one its own. Canvas, log and input
 * state are renewed before each test. The first tests bind handlers on nodes directly; the last
 * two go through `hold`, which turns one finger's touches into grab, move, drop and lose.
 */
import { beforeEach, expect, test } from 'vitest';
import { hold, input, Node, onError, runStep, TOUCH_CANCEL, TOUCH_END, TOUCH_MOVE, TOUCH_START, type Touch, type TouchType } from '../../src/engine';
import { emptyScene } from './scene';

let canvas: Node;
let log: string[];
beforeEach(() => {
  canvas = emptyScene();
  log = [];
  input.reset();
});

/**
 * `slice(6)` cuts the prefix off the event name, so a start on `front` is logged as `front start`.
 * With `listens` false the node has a size but no handler, for tests that bind their own.
 */
function box(name: string, x: number, listens = true, size = 100): Node {
  const made = new Node(name);
  made.setSize(size, size);
  made.x = x;
  canvas.addChild(made);
  if (listens) for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) made.on(type, () => log.push(`${name} ${type.slice(6)}`));
  return made;
}

const touch = async (type: TouchType, x: number, finger = 0) => {
  input.push({ finger, type, location: { x, y: 0 } });
  await runStep();
};

test('the frontmost node that listens gets the touch, whatever its opacity; drawing order decides, not the index', async () => {
  const back = box('back', 0);
  box('front', 0).opacity = 0;
  box('deaf', 0, false);
  await touch(TOUCH_START, 0);
  await touch(TOUCH_END, 0);
  back.z = 1;
  await touch(TOUCH_START, 0);
  expect(log).toEqual(['front start', 'front end', 'back start']);
  expect(back.index).toBe(0);
});

test('lifted inside is an end, outside a cancel; at most one move a step; a hidden node hears nothing more', async () => {
  const item = box('item', 0);
  await touch(TOUCH_START, 0);
  input.push({ finger: 0, type: TOUCH_MOVE, location: { x: 10, y: 0 } });
  // Both moves wait for the same step and give one `item move`. The box is 100 wide, so 300 lies
  // outside it, and the lift there is logged as a cancel.
  input.push({ finger: 0, type: TOUCH_MOVE, location: { x: 300, y: 0 } });
  await runStep();
  await touch(TOUCH_END, 300);
  expect(log).toEqual(['item start', 'item move', 'item cancel']);
  await touch(TOUCH_START, 0);
  // Going out and coming back between two steps is enough to lose the touch: the node is active
  // again when the end arrives, yet hears nothing.
  item.active = false;
  item.active = true;
  await touch(TOUCH_END, 0);
  expect(log.slice(3)).toEqual(['item start']);
});

test('one event object bubbles, past a handler that destroys its node, until it is stopped', async () => {
  const item = box('item', 0, false);
  const seen: Touch[] = [];
  item.on(TOUCH_START, (t: Touch) => {
    seen.push(t);
    item.destroy();
    // Bound while the event is on its way, and still in time, because the event reaches the canvas
    // after the item.
    canvas.on(TOUCH_START, (again: Touch) => {
      seen.push(again);
      log.push(`${again.target.name} below ${again.currentTarget.name}`);
    });
  });
  await touch(TOUCH_START, 30);
  expect(log).toEqual(['item below Canvas']);
  expect(seen[0]).toBe(seen[1]);

  const stopper = box('stopper', 0, false);
  stopper.on(TOUCH_START, (t: Touch) => t.stop());
  await touch(TOUCH_START, 0);
  // The canvas handler bound above is still there, so the unchanged length shows that `stop` kept
  // the event from it.
  expect(log).toHaveLength(1);
});

test('a handler that fails is reported, and neither its ancestors nor the rest of the step suffer', async () => {
  const errors: unknown[] = [];
  onError((error) => errors.push(error));
  box('broken', 0, false).on(TOUCH_START, () => {
    throw new Error('broken');
  });
  canvas.on(TOUCH_START, () => log.push('canvas'));
  canvas.after(0, () => log.push('timer'));
  await touch(TOUCH_START, 0);
  onError((error) => {
    throw error;
  });
  expect([errors.length, ...log]).toEqual([1, 'canvas', 'timer']);
});

test('several fingers at once, or one where only one is allowed', async () => {
  box('left', -200);
  box('right', 200);
  await touch(TOUCH_START, -200, 1);
  await touch(TOUCH_START, 200, 2);
  await touch(TOUCH_END, -200, 1);
  await touch(TOUCH_END, 200, 2);
  expect(log).toEqual(['left start', 'right start', 'left end', 'right end']);
  input.multiTouch = false;
  await touch(TOUCH_START, -200, 1);
  await touch(TOUCH_START, 200, 2);
  expect(log.slice(4)).toEqual(['left start']);
});

test('the same handler is bound once; once-only ones go; clearing a type leaves what the engine has bound', async () => {
  const item = box('item', 0, false);
  const count = () => log.push('again');
  item.on(TOUCH_START, count);
  item.on(TOUCH_START, count);
  item.once(TOUCH_START, () => log.push('once'));
  // A `fixed` binding outlasts `off(TOUCH_START)`, which does take `count` away. Hence two
  // `button` entries, one from each start.
  item.events.on(TOUCH_START, () => log.push('button'), undefined, { fixed: true });
  await touch(TOUCH_START, 0);
  await touch(TOUCH_END, 0);
  item.off(TOUCH_START);
  await touch(TOUCH_START, 0);
  expect(log).toEqual(['again', 'once', 'button', 'button']);
});

test('one finger holds a thing until it lets go or the thing is gone; then another may have it', async () => {
  const thing = box('thing', 0, false);
  // `push` returns the new length of the log, at least 1, so `grab` both writes its entry and
  // answers true.
  const says = (what: string) => (t?: Touch) => log.push(t ? `${what} ${t.finger}` : what);
  const stopListening = hold(thing, { grab: (t) => says('grab')(t) > 0, move: says('move'), drop: says('drop'), lose: says('lose') });
  await touch(TOUCH_START, 0, 1);
  await touch(TOUCH_START, 0, 2);
  await touch(TOUCH_MOVE, 20, 2);
  await touch(TOUCH_END, 0, 2);
  // Finger 1 lifts far outside the thing, and this still counts as a drop, unlike the cancel that
  // a plain listener hears there.
  await touch(TOUCH_MOVE, 300, 1);
  await touch(TOUCH_END, 300, 1);
  expect(log.splice(0)).toEqual(['grab 1', 'move 1', 'drop 1']);
  await touch(TOUCH_START, 0, 3);
  thing.active = false;
  await runStep();
  thing.active = true;
  await touch(TOUCH_START, 0, 4);
  stopListening();
  await touch(TOUCH_END, 0, 4);
  expect(log).toEqual(['grab 3', 'lose', 'grab 4']);
});

test('who reaches for a thing too early gets it while the finger moves; what is taken away is lost, not dropped', async () => {
  const thing = box('thing', 0, false);
  let free = false;
  const says = (what: string) => () => void log.push(what);
  hold(thing, { grab: () => free, move: says('move'), drop: says('drop'), lose: says('lose') });
  await touch(TOUCH_START, 0);
  await touch(TOUCH_MOVE, 10);
  // The refused start and the move to 10 leave no entry. The next move asks `grab` again, gets the
  // thing and is passed on as its first `move`.
  free = true;
  await touch(TOUCH_MOVE, 20);
  await touch(TOUCH_CANCEL, 20);
  expect(log).toEqual(['move', 'lose']);
});

/*
 * Runs tweens against the fixed steps of the engine's clock and checks values and the order of
 * callbacks at known moments. Each test gets a fresh `item` in an empty scene. A chain built by
 * `tween` is set going by `start`, and `seconds` or `runSteps` then drives it. Sixty steps make a
 * second, so a length can be turned into a number of steps.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component, clock, hushTweens, Node, onError, runStep, runSteps, stopTweens, tween } from '../../src/engine';
import { emptyScene, seconds } from './scene';

let item: Node;
beforeEach(() => {
  item = new Node('item');
  emptyScene().addChild(item);
});

class Idle extends Component {}

test.each([0.1, 0.25, 0.3, 0.5, 0.7, 1, 1.1, 2.2])('a tween of %s s ends before a timer of the same length', async (length) => {
  const c = item.addComponent(new Idle());
  const log: string[] = [];
  // The outer timer lets both begin inside one step, from the same `clock.step`. The inner timer
  // is set first, and the tween must still be logged first. A length of 0.25 s gives 15 steps for
  // both.
  c.scheduleOnce(() => {
    const begin = clock.step;
    c.scheduleOnce(() => log.push(`timer ${clock.step - begin}`), length);
    tween(item)
      .to(length, { x: 100 })
      .call(() => log.push(`tween ${clock.step - begin}`))
      .start();
  });
  await seconds(length + 0.1);
  const steps = Math.round(length * 60);
  expect(log).toEqual([`tween ${steps}`, `timer ${steps}`]);
  expect(item.x).toBe(100);
});

test('the last step writes easing(1): a wobble comes back to where it began', async () => {
  item.scale = 0.6;
  // At t = 1 the factor sin(2πt) is zero, so the last write lands on the starting 0.6 instead of
  // the target 1.2. On the way, at t = 0.3, the wobble is about 0.86 and scaleX about 0.6 + 0.6 ×
  // 0.86 = 1.12, past the 1.1 asked for.
  const wobble = (t: number) => Math.abs(Math.sin(1.2 * Math.PI * t) * Math.sin(2 * Math.PI * t));
  let widest = 0;
  tween(item)
    .to(
      0.5,
      { scaleX: 1.2 },
      {
        easing: wobble,
        onStep: () => {
          widest = Math.max(widest, item.scaleX);
        },
      },
    )
    .start();
  await seconds(0.5);
  expect(item.scaleX).toBeCloseTo(0.6, 9);
  expect(widest).toBeGreaterThan(1.1);
});

test('relative moves add up, and an older absolute one gives way until the newer has ended', async () => {
  tween(item).by(1, { x: 100 }).start();
  tween(item).by(0.5, { x: 10, y: 0 }).start();
  await seconds(1);
  expect(item.x).toBeCloseTo(110);

  item.position = { x: 0, y: 0 };
  tween(item).to(1, { x: 600 }).start();
  await seconds(0.25);
  expect(item.x).toBeCloseTo(150);
  // Starts from 150 and ends at 100 after half a second, while the time of the older tween runs on
  // unseen. One step later that one writes again: 46 of 60 steps give 460, above the 450 checked.
  tween(item).by(0.5, { x: -50 }).start();
  await seconds(0.5);
  expect(item.x).toBeCloseTo(100);
  await runStep();
  expect(item.x).toBeGreaterThan(450);
  await seconds(0.25);
  expect(item.x).toBe(600);
});

test('time left over goes to the next step, steps without length run at once, also after one that hides the node', async () => {
  const log: string[] = [];
  // 0.025 s is a step and a half. The half step left over goes into the second move, so the two
  // take three steps together rather than four, and the calls behind them run in that same third
  // step.
  tween(item)
    .to(0.025, { x: 1 })
    .call(() => {
      item.active = false;
      log.push('hidden');
    })
    .to(0.025, { x: 2 })
    .call(() => log.push('done'))
    .repeat(3, (t) => t.call(() => log.push('again')))
    .start();
  await runSteps(2);
  expect(log).toEqual(['hidden']);
  await runStep();
  expect(log).toEqual(['hidden', 'done', 'again', 'again', 'again']);
});

test('an endless tween keeps its pace where a round is no whole number of steps', async () => {
  let rounds = 0;
  // A round of 0.125 s is 7.5 steps, which makes 16 rounds in 120 steps. Rounding each round up to
  // 8 steps would give 15.
  tween(item)
    .wait(0.125)
    .call(() => rounds++)
    .forever()
    .start();
  await seconds(2);
  expect(rounds).toBe(16);
});

test('a parallel lasts as long as its longest chain', async () => {
  const log: string[] = [];
  tween(item)
    .parallel(
      (t) => t.to(0.1, { x: 1 }).call(() => log.push('short')),
      (t) => t.to(0.2, { y: 1 }).call(() => log.push('long')),
      (t) => t.call(() => log.push('at once')),
    )
    .call(() => log.push('both'))
    .start();
  await seconds(0.1);
  expect(log).toEqual(['at once', 'short']);
  await seconds(0.1);
  expect(log).toEqual(['at once', 'short', 'long', 'both']);
});

test('an endless tween stands while its node is hidden; all end with the node or when stopped, silently', async () => {
  let pulses = 0;
  const log: string[] = [];
  tween(item)
    .wait(0.1)
    .call(() => pulses++)
    .forever()
    .start();
  tween(item)
    .wait(0.5)
    .call(() => log.push('ended under the hidden node'))
    .start();
  tween(item)
    .wait(0.9)
    .call(() => log.push('never'))
    .tagged('doomed')
    .start();
  await seconds(0.2);
  expect(pulses).toBe(2);
  item.active = false;
  await seconds(0.4);
  expect(pulses).toBe(2);
  expect(log).toEqual(['ended under the hidden node']);
  stopTweens(item, 'doomed');
  item.active = true;
  await seconds(0.1);
  expect(pulses).toBe(3);
  item.destroy();
  await seconds(1);
  expect([pulses, log.length]).toEqual([3, 1]);
});

test('a tween whose easing or setter fails is reported once and ends; the others go on', async () => {
  const errors: unknown[] = [];
  onError((error) => errors.push(error));
  const fail = () => {
    throw new Error('broken');
  };
  // The trailing `call(fail)` would add a third error if the broken tween went on to its next
  // part.
  tween(item).to(1, { x: 10 }, { easing: fail }).call(fail).start();
  tween(Object.defineProperty({ size: 0 }, 'size', { get: () => 0, set: fail }))
    .to(1, { size: 1 })
    .start();
  tween(item).to(0.1, { y: 10 }).start();
  await seconds(0.2);
  onError((error) => {
    throw error;
  });
  expect([errors.length, item.y]).toEqual([2, 10]);
});

test('colours are mixed by channel, opacity is clamped', async () => {
  item.color = 0xff0000;
  tween(item).to(0.1, { color: 0x0000ff }).start();
  tween(item).by(0.1, { opacity: -400 }).start();
  await seconds(0.05);
  // Halfway, red and blue both stand at 127.5, which is rounded to 128, or 0x80.
  expect(item.color).toBe(0x800080);
  await seconds(0.05);
  expect([item.color, item.opacity]).toEqual([0x0000ff, 0]);
});

test('the time of a paused node stands, but for the part that is told to run on', async () => {
  const [scene, bar] = [new Node('scene'), new Node('bar')];
  item.addChild(scene);
  item.addChild(bar);
  // An explicit `false` keeps this node running under a paused parent, so its half second passes
  // while `scene` stands at 50.
  bar.paused = false;
  const log: string[] = [];
  for (const node of [scene, bar]) {
    node.addComponent(new Idle()).scheduleOnce(() => log.push(`timer of ${node.name}`), 0.5);
    tween(node).to(0.5, { x: 100 }).start();
  }
  await seconds(0.25);
  item.paused = true;
  await seconds(1);
  expect([Math.round(scene.x), bar.x, log.splice(0)]).toEqual([50, 100, ['timer of bar']]);
  item.paused = null;
  await seconds(0.25);
  expect([scene.x, log]).toEqual([100, ['timer of scene']]);
});

test('a hushed tween comes to its end, and nothing follows', async () => {
  const log: string[] = [];
  tween(item)
    .to(0.1, { x: 100 })
    .call(() => log.push('followed'))
    .to(0.1, { y: 100 })
    .start();
  // Called on the parent, it reaches the tween of the child. Both moves still play to their ends,
  // and the `call` between them is left out.
  hushTweens(item.parent as Node);
  await seconds(0.3);
  expect([item.position, log]).toEqual([{ x: 100, y: 100 }, []]);
});

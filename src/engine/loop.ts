import { clock, drainPromises, STEP } from './clock';
import { closeGaps, toStart, updating } from './component';
import { leaving } from './node';
import { runTimers } from './timers';
import { input } from './touch';
import { runTweens } from './tween';

/**
 * One step of the game's logic. The order is a promise to the game: free timers, touches, `start`, `update`,
 * `lateUpdate`, tweens, component timers, the end of destroyed nodes.
 */
export async function runStep(): Promise<void> {
  clock.step++;
  await clock.runDueTimers();
  await input.run();
  for (let component = toStart.shift(); component; component = toStart.shift()) if (component.life.start()) await drainPromises();
  for (const phase of ['update', 'lateUpdate'] as const) {
    // By index: a component that is enabled meanwhile still waits for its `start`, which `tick` sees to.
    for (let i = 0, count = updating.length; i < count; i++) if (updating[i]?.life.tick(phase, STEP)) await drainPromises();
  }
  closeGaps();
  await runTweens();
  await runTimers();
  for (let node = leaving.shift(); node; node = leaving.shift()) {
    node.finish();
    await drainPromises();
  }
}

/** Runs that many steps, one after another. */
export async function runSteps(count: number): Promise<void> {
  for (let i = 0; i < count; i++) await runStep();
}

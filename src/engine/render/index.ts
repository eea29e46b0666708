import { Application } from 'pixi.js';
import { assets } from '../assets';
import { Display } from './display';
import { feedTouches } from './fingers';
import { Loop } from './loop';
import { preparer, spareTime } from './prepare';
import { fineness, screenIn, toStage } from './screen';

declare global {
  /** Where PixiJS's devtools look for the application. */
  var __PIXI_APP__: Application | undefined;
  /** For checks in a browser: `await __game.run(5)` plays 5 seconds at once, `__game.speed = 3` runs three times as fast. */
  var __game: Pick<Loop, 'run' | 'speed'> | undefined;
}

/** Shows the stage in an element, as large as it fits, and runs the game. */
export async function startDisplay(host: HTMLElement): Promise<Display> {
  const app = new Application();
  const { width, height } = screenIn(host.clientWidth, host.clientHeight);
  await app.init({
    // At once as large as it will be: another size would cost a cheap phone its time twice.
    width,
    height,
    resolution: fineness(),
    preference: ['webgl'],
    // PixiJS's own events, texts and the like would only run beside ours.
    skipExtensionImports: true,
    antialias: true,
    autoDensity: true,
    // Opaque, which is cheaper than a canvas that lets the page shine through.
    background: getComputedStyle(document.body).backgroundColor,
    autoStart: false,
  });
  const display = new Display(app, host);
  const loop = new Loop(() => display.draw());
  const liftAll = feedTouches(app.canvas, (x, y) => toStage(display.screen, x, y));
  document.addEventListener('visibilitychange', liftAll);
  assets.prepare = preparer(display.pictures);
  assets.prepareSoon = spareTime(display.pictures);

  // Drawing follows the steps, so it is not PixiJS's ticker that draws.
  app.ticker.remove(app.render, app);
  app.ticker.add(() => void loop.frame(app.ticker.elapsedMS / 1000));
  app.start();
  globalThis.__PIXI_APP__ = app;
  globalThis.__game = loop;
  return display;
}

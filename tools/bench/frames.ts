/*
 * Draws the same 1,000 pictures with the engine and with PixiJS alone, and measures time and heap
 * growth for each frame. Both sides are set up once, while the module loads, and each becomes a
 * function that moves and draws one frame. `measure` first puts a fresh scene into the engine and
 * then calls the two functions in turns. `measure` reaches `globalThis` only at the end, when both
 * sides exist.
 */
import { Application, Container, ImageSource, Sprite as PixiSprite, Texture } from 'pixi.js';
import { icon } from '../../src/art/icon';
import { Component, makeTemplate, Node, node, type Picture, runStep, Sprite, stage, tween } from '../../src/engine';
import { startDisplay } from '../../src/engine/render';

const COUNT = 1000;
const WARM_UP = 200;
const FRAMES = 400;

const pictures: readonly Picture[] = [
  icon('guitar', 64),
  icon('ring', 64),
  icon('teddy-bear', 64),
  icon('key', 64),
  icon('hammer', 64),
  icon('balloon', 64),
];

interface Moving {
  x: number;
  y: number;
  angle: number;
}

/** Moves all of them a little, the same way on both sides. */
function move(all: readonly Moving[], frame: number): void {
  for (let i = 0; i < all.length; i++) {
    const one = all[i] as Moving;
    const turn = frame / 40 + i;
    // The position stays within 499 to either side and 899 up or down, and the remainders spread
    // the pictures over circles and ellipses of different sizes.
    one.x = Math.cos(turn) * (i % 500);
    one.y = Math.sin(turn) * (i % 900);
    one.angle = frame + i;
  }
}

class Mover extends Component {
  frame = 0;
  protected override update(): void {
    move(this.node.children as Node[], this.frame++);
  }
}

/** How the game moves its pictures: in a component's `update`, or with a tween for each. */
const ways = {
  update: (scene: Node) => void scene.addComponent(new Mover()),
  tweens: (scene: Node) => {
    for (const [i, one] of scene.children.entries()) {
      const way = { x: i % 500, y: i % 900, angle: 360 };
      // The second step takes back the first, so the pictures do not drift away however long it
      // runs. Picture 7 goes by (7, 7) with a full turn and returns.
      tween(one).by(1, way).by(1, { x: -way.x, y: -way.y, angle: -360 }).forever().start();
    }
  },
};

/**
 * Replaces the engine's scene, so movers or tweens of an earlier measurement do not add to the
 * next. The PixiJS side needs no change: it is moved by `move` in both cases and serves as the
 * same yardstick.
 */
function show(moved: keyof typeof ways): void {
  const scene = stage.show(makeTemplate('bench', node('Canvas', {})));
  for (let i = 0; i < COUNT; i++) {
    const child = new Node('picture');
    child.addComponent(new Sprite()).picture = pictures[i % pictures.length] as Picture;
    scene.addChild(child);
  }
  ways[moved](scene);
}

async function withEngine(): Promise<() => Promise<void>> {
  const display = await startDisplay(document.getElementById('engine') as HTMLElement);
  // Stops the app's own ticker. Otherwise it would draw frames by itself, besides those that are
  // measured.
  globalThis.__PIXI_APP__?.stop();
  return async () => {
    await runStep();
    display.draw();
  };
}

async function withPixi(): Promise<() => Promise<void>> {
  const app = new Application();
  await app.init({ preference: 'webgl', skipExtensionImports: true, antialias: true, backgroundAlpha: 0, autoStart: false, width: 108, height: 192 });
  document.getElementById('pixi')?.append(app.canvas);
  // At a tenth of the size and from the middle, centres reach at most 49.9 sideways and 89.9 up or
  // down, which fits into 108 by 192.
  const scene = app.stage.addChild(new Container({ x: 54, y: 96, scale: 0.1 }));
  const textures = await Promise.all(
    pictures.map(async ({ svg }) => {
      const image = new Image(64, 64);
      // The SVG gets a size of its own for the picture to be drawn at. It has to be encoded, since
      // a `#` in a colour would otherwise end the data URL.
      image.src = `data:image/svg+xml,${encodeURIComponent(svg.replace('<svg', '<svg width="64" height="64"'))}`;
      await image.decode();
      return new Texture({ source: new ImageSource({ resource: image }) });
    }),
  );
  const sprites = Array.from({ length: COUNT }, (_, i) =>
    scene.addChild(new PixiSprite({ texture: textures[i % textures.length] as Texture, anchor: 0.5 })),
  );
  let frame = 0;
  return async () => {
    move(sprites, frame++);
    app.render();
  };
}

/**
 * `performance.memory` exists only in Chromium and is not in the standard types, hence the cast.
 */
const heap = () => (performance as unknown as { memory: { usedJSHeapSize: number } }).memory.usedJSHeapSize;
/**
 * Sorts the given array in place and takes the upper of the two middle values: index 200 of 400. A
 * frame in which the collector runs can show negative garbage, and the median is hardly moved by
 * it.
 */
const median = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1] as number;

/** Time and garbage of the page's own thread for a frame, in ms and bytes. */
export interface Cost {
  time: number;
  garbage: number;
}

const sides = { engine: await withEngine(), pixi: await withPixi() };

export async function measure(moved: keyof typeof ways): Promise<Record<keyof typeof sides, Cost>> {
  show(moved);
  const times = { engine: [] as number[], pixi: [] as number[] };
  const garbage = { engine: [] as number[], pixi: [] as number[] };
  for (let frame = 0; frame < WARM_UP + FRAMES; frame++) {
    // In turns, so that whatever slows down the machine slows down both.
    for (const side of ['engine', 'pixi'] as const) {
      // Each side waits for a frame of its own, so neither works in the time left over by the
      // other.
      await new Promise(requestAnimationFrame);
      const before = heap();
      const start = performance.now();
      await sides[side]();
      const time = performance.now() - start;
      // The first 200 rounds are run but not counted, which gives the code time to be compiled and
      // caches time to fill.
      if (frame < WARM_UP) continue;
      times[side].push(time);
      garbage[side].push(heap() - before);
    }
  }
  const cost = (side: keyof typeof sides) => ({ time: median(times[side]), garbage: median(garbage[side]) });
  return { engine: cost('engine'), pixi: cost('pixi') };
}

Object.assign(globalThis, { measure });

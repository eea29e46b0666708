import { afterEach, expect, test, vi } from 'vitest';
import { at, component, makeTemplate, type Node, node, Picture, Sprite, stage, tween } from '../../src/engine';
import { outline, reach } from '../../src/engine/render/fill';
import { Pacer } from '../../src/engine/render/pacer';
import type { Pictures } from '../../src/engine/render/pictures';
import { preparer } from '../../src/engine/render/prepare';
import { screenIn, toStage } from '../../src/engine/render/screen';
import { seconds, showLevel } from './scene';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each([
  { window: [540, 960], width: 540, corner: [-540, 960] },
  { window: [540, 1200], width: 540, corner: [-540, 1200] },
  { window: [1600, 960], width: 540, corner: [-540, 960] },
])('the stage fits into $window', ({ window: [w = 0, h = 0], width, corner: [x, y] }) => {
  const screen = screenIn(w, h);
  // The height follows the window, but the width stops growing: at 960 high it stays 540 even in a
  // window 1600 wide.
  expect(screen).toMatchObject({ width, height: h });
  expect(toStage(screen, 0, 0)).toEqual({ x, y });
  // A width of 540 shows 1080 stage units, so 10 pixels from the middle are 20 units. Pixels count
  // downwards and the stage upwards, hence the -20.
  expect(toStage(screen, width / 2 + 10, h / 2 + 10)).toEqual({ x: 20, y: -20 });
});

test.each([
  { display: '60 Hz with jitter', frames: [1 / 62, 1 / 58], steps: [1, 1, 1, 1, 1, 1] },
  { display: '120 Hz', frames: [1 / 120], steps: [1, 0, 1, 0, 1, 0] },
  { display: '30 Hz', frames: [1 / 30], steps: [2, 2, 2, 2, 2, 2] },
  { display: 'very slow', frames: [0.5], steps: [4, 4, 4, 4, 4, 4] },
])('steps keep an even pace at $display', ({ frames, steps }) => {
  // A pacer carries time over from frame to frame, as the alternating 1 and 0 at 120 Hz shows, so
  // each case needs a fresh one. Half a second would be 30 steps but is held to 4.
  const pacer = new Pacer();
  expect(steps.map((_, i) => pacer.take(frames[i % frames.length] as number))).toEqual(steps);
});

test('over a minute, no display makes the game faster or slower', () => {
  for (const rate of [50, 59.94, 60, 75, 90, 144]) {
    const pacer = new Pacer();
    let steps = 0;
    for (let i = 0; i < rate * 60; i++) steps += pacer.take(1 / rate);
    // A minute has 3600 steps at any frame rate; two steps are allowed for rounding at the ends.
    expect(Math.abs(steps - 3600), `${rate} Hz`).toBeLessThanOrEqual(2);
  }
});

test('a fill shows its share of the picture, either way round', () => {
  const area = (...args: [start: number, range: number, center?: { x: number; y: number }]) => {
    const points = outline('radial', args[0], args[1], args[2] ?? { x: 0.5, y: 0.5 }, { width: 100, height: 100 });
    // Sums the signed area of the outline by the shoelace formula. Points are fractions of the
    // picture, so the whole is 1, and the sign tells which way round they run.
    const twice = points.reduce((sum, p, i) => {
      const next = points[(i + 1) % points.length] as typeof p;
      return sum + p.x * next.y - next.x * p.y;
    }, 0);
    return twice / 2;
  };
  expect(area(0, 1)).toBeCloseTo(1);
  expect(area(0.1, 0.25)).toBeCloseTo(0.25);
  expect(area(0.6, -0.5)).toBeCloseTo(-0.5);
  // An eighth of a turn about a corner sweeps 45 degrees, up to the diagonal, and so covers half
  // the square, not an eighth.
  expect(area(0, 0.125, { x: 0, y: 0 })).toBeCloseTo(0.5);
  // A negative range goes back from the start: from 1 to 0.75.
  const part = outline('horizontal', 1, -0.25, { x: 0, y: 0 }, { width: 100, height: 100 });
  expect(part.map((p) => p.x)).toEqual([0.75, 1, 1, 0.75]);
});

test('what a template begins with is prepared at the size it gives it, and letters that never come hold up nothing', async () => {
  vi.useFakeTimers();
  // The letters' load never settles, so the preparer can only finish by giving up its wait.
  vi.stubGlobal('document', { fonts: Object.assign(new Set(), { load: () => new Promise(() => {}) }) });
  const [plain, stretched, hidden, last] = ['a', 'b', 'c', 'd'].map((svg) => Picture.of(100, 100, svg)) as [Picture, Picture, Picture, Picture];
  const ending = node('ending', {}, component(Sprite, { picture: last }));
  const level = makeTemplate(
    'Level',
    node(
      'Level',
      { width: 720, height: 1280 },
      node('plain', at(0, 0), component(Sprite, { picture: plain })),
      node('half', at(0, 0, { scale: 0.5 }), node('stretched', { width: 400, height: 100 }, component(Sprite, { picture: stretched }))),
      node('closed', { active: false }, node('inside', {}, component(Sprite, { picture: hidden }))),
      ending,
    ),
  );
  // The same node object stands in the tree and in the later list, so its picture can be left out
  // although the node is active.
  const scene = { ...level, later: [ending] };
  const made = new Map<Picture, number>();
  const pictures = { press: { pixels: 2 }, prepare: async (picture: Picture, zoom: number) => void made.set(picture, zoom) };
  const progress: number[] = [];
  const prepare = preparer(pictures as unknown as Pictures);
  const ready = prepare(scene, (finished, total) => progress.push(finished / total));
  // The clock is moved before ready is awaited; under fake timers nothing else would let the wait
  // run out.
  await vi.advanceTimersByTimeAsync(5000);
  await ready;
  // The level is 720 wide on a stage of 1080, a scale of 1.5, and two pixels a unit make 3. The
  // stretched picture is drawn four times as wide at half scale, so 4 × 0.5 × 3 is 6. The picture
  // in the inactive node is not made.
  expect(made).toEqual(new Map([[plain, 3], [stretched, 6]])); // biome-ignore format: a table
  expect(progress).toEqual([1 / 3, 2 / 3, 1]);
});

/** A renderer without a screen: `drawn` lists the pictures that had to be there at once, `zooms` for what size each was last wanted. */
async function watched(...contents: Parameters<typeof showLevel>) {
  vi.stubGlobal('navigator', { userAgent: '' });
  // Imported here and not at the top, because a static import would load the module before
  // navigator is stubbed.
  const { Tree } = await import('../../src/engine/render/tree');
  const drawn: string[] = [];
  const zooms = new Map<string, number>();
  // A picture counts as ready only once hurry has listed it, so a picture asked for the first time
  // is missing and has to be drawn at once.
  const find = ({ svg }: Picture) => (drawn.includes(svg) ? { picture: Picture.of(10, 10, svg), texture: {} } : null);
  const pictures = {
    press: { pixels: 1 },
    find,
    findFor: (_: Node, picture: Picture, zoom: number) => {
      // A later request overwrites the earlier one, which leaves the size wanted last.
      zooms.set(picture.svg, zoom);
      return find(picture);
    },
    hurry: ({ svg }: Picture) => drawn.push(svg),
    isBroken: () => false,
    use() {},
    leave() {},
  };
  const level = await showLevel(...contents);
  const tree = new Tree(stage.root, pictures as unknown as Pictures);
  return { level, tree, drawn, zooms };
}

test('what grows is drawn for its own size while it is still small, and what only breathes for the size at which it stands', async () => {
  const thing = (name: string, scale: number) => node(name, { scale }, component(Sprite, { picture: Picture.of(10, 10, name) }));
  const { level, tree, zooms } = await watched(thing('card', 0.4), thing('sleeper', 0.5));
  tween(level.get('card')).to(4, { scale: 1 }).start();
  tween(level.get('sleeper')).to(1, { scale: 0.55 }).to(1, { scale: 0.5 }).forever().start();
  for (let i = 0; i < 10; i++) {
    await seconds(0.1);
    tree.update();
  }
  expect(level.get('card').scale).toBeLessThan(0.6);
  // After one of its four seconds the card is still small, yet it is wanted at 1, the scale where
  // its tween ends. The sleeper swings between 0.5 and 0.55 forever and stays at 0.5, so its
  // picture need not be redrawn.
  expect(Object.fromEntries(zooms)).toEqual({ card: 1, sleeper: 0.5 });
});

test('a picture changes in the frame in which it is told to, or as soon as anybody sees it', async () => {
  const { level, tree, drawn } = await watched(node('pair', {}, node('one', {}, component(Sprite, { picture: Picture.of(10, 10, 'first') }))));
  const pair = level.get('pair');
  const show = (svg: string) => Object.assign(pair.get('one').getComponent(Sprite) as Sprite, { picture: Picture.of(10, 10, svg) });
  show('second');
  tree.update();
  expect(drawn).toEqual(['first', 'second']);
  pair.opacity = 0;
  show('third');
  tree.update();
  // At opacity 0 the change to the third picture is put off, and the update after the node shows
  // again catches up on it.
  expect(drawn).toHaveLength(2);
  pair.opacity = 1;
  tree.update();
  expect(drawn).toEqual(['first', 'second', 'third']);
});

test.each([
  { what: 'a place', size: [720, 1700], y: 0, covers: [-1380, 1380] },
  { what: 'a counter before it', size: [720, 600], y: -550, covers: [-1380, -375] },
  { what: 'what falls from above', size: [60, 60], y: 870, covers: [1260, 1350] },
  { what: 'a panel', size: [600, 800], y: 0, covers: [-600, 600] },
])('on a very long screen, $what covers $covers', async ({ size: [width, height], y, covers: [from = 0, to = 0] }) => {
  const level = await showLevel(node('thing', { width: width as number, height: height as number, y }));
  level.scale = 1.5;
  const thing = level.get('thing');
  const ends = () => {
    const rect = reach(thing, thing.rect());
    // The reach is in the node's own units, so both ends are taken to the stage, where the level's
    // scale of 1.5 counts. Rounding removes the noise of that conversion.
    return [rect.y, rect.y + rect.height].map((end) => Math.round(thing.toStage({ x: 0, y: end }).y));
  };
  const usual = ends();
  // A window of 360 by 920 makes the stage 2760 high, with ends at ±1380. The place reaches only
  // ±1275 by itself and is extended to both ends; the counter, from -1275 to -375, only at the
  // bottom. The other two keep their size.
  stage.fitTo(360, 920);
  expect(ends()).toEqual([from, to]);
  // Here the stage ends at ±1260, which 1275 already covers, so the extension must be gone again.
  stage.fitTo(360, 840);
  expect(ends()).toEqual(usual);
  stage.reset();
});

import { afterEach, expect, test, vi } from 'vitest';
import { at, component, makeTemplate, node, Picture, Sprite } from '../../src/engine';
import { outline } from '../../src/engine/render/fill';
import { Pacer } from '../../src/engine/render/pacer';
import type { Pictures } from '../../src/engine/render/pictures';
import { preparer } from '../../src/engine/render/prepare';
import { screenIn, toStage } from '../../src/engine/render/screen';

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
  expect(screen).toMatchObject({ width, height: h });
  expect(toStage(screen, 0, 0)).toEqual({ x, y });
  expect(toStage(screen, width / 2 + 10, h / 2 + 10)).toEqual({ x: 20, y: -20 });
});

test.each([
  { display: '60 Hz with jitter', frames: [1 / 62, 1 / 58], steps: [1, 1, 1, 1, 1, 1] },
  { display: '120 Hz', frames: [1 / 120], steps: [1, 0, 1, 0, 1, 0] },
  { display: '30 Hz', frames: [1 / 30], steps: [2, 2, 2, 2, 2, 2] },
  { display: 'very slow', frames: [0.5], steps: [4, 4, 4, 4, 4, 4] },
])('steps keep an even pace at $display', ({ frames, steps }) => {
  const pacer = new Pacer();
  expect(steps.map((_, i) => pacer.take(frames[i % frames.length] as number))).toEqual(steps);
});

test('over a minute, no display makes the game faster or slower', () => {
  for (const rate of [50, 59.94, 60, 75, 90, 144]) {
    const pacer = new Pacer();
    let steps = 0;
    for (let i = 0; i < rate * 60; i++) steps += pacer.take(1 / rate);
    expect(Math.abs(steps - 3600), `${rate} Hz`).toBeLessThanOrEqual(2);
  }
});

test('a fill shows its share of the picture, either way round', () => {
  const area = (...args: [start: number, range: number, center?: { x: number; y: number }]) => {
    const points = outline('radial', args[0], args[1], args[2] ?? { x: 0.5, y: 0.5 }, { width: 100, height: 100 });
    const twice = points.reduce((sum, p, i) => {
      const next = points[(i + 1) % points.length] as typeof p;
      return sum + p.x * next.y - next.x * p.y;
    }, 0);
    return twice / 2;
  };
  expect(area(0, 1)).toBeCloseTo(1);
  expect(area(0.1, 0.25)).toBeCloseTo(0.25);
  expect(area(0.6, -0.5)).toBeCloseTo(-0.5);
  expect(area(0, 0.125, { x: 0, y: 0 })).toBeCloseTo(0.5);
  const part = outline('horizontal', 1, -0.25, { x: 0, y: 0 }, { width: 100, height: 100 });
  expect(part.map((p) => p.x)).toEqual([0.75, 1, 1, 0.75]);
});

test('what a template begins with is prepared at the size it gives it, and letters that never come hold up nothing', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('document', { fonts: Object.assign(new Set(), { load: () => new Promise(() => {}) }) });
  const [plain, stretched, hidden, loose] = ['a', 'b', 'c', 'd'].map((svg) => Picture.of(100, 100, svg)) as [Picture, Picture, Picture, Picture];
  const scene = makeTemplate(
    'Level',
    node(
      'Level',
      { width: 720, height: 1280 },
      node('plain', at(0, 0), component(Sprite, { picture: plain })),
      node('half', at(0, 0, { scale: 0.5 }), node('stretched', { width: 400, height: 100 }, component(Sprite, { picture: stretched }))),
      node('closed', { active: false }, node('inside', {}, component(Sprite, { picture: hidden }))),
    ),
  );
  const made = new Map<Picture, number>();
  const pictures = { press: { pixels: 2 }, prepare: async (picture: Picture, zoom: number) => void made.set(picture, zoom) };
  const progress: number[] = [];
  const prepare = preparer(pictures as unknown as Pictures);
  const ready = prepare([plain, stretched, hidden, loose], ['字'], (finished, total) => progress.push(finished / total), scene);
  await vi.advanceTimersByTimeAsync(5000);
  await ready;
  expect(made).toEqual(new Map([[plain, 3], [stretched, 6]])); // biome-ignore format: a table
  expect(progress).toEqual([1 / 3, 2 / 3, 1]);
});

/*
 * Checks which drawings the engine's own painter takes on and what it then puts on a canvas. read
 * turns SVG text into a drawing, or into null when it holds something the painter leaves alone;
 * paint carries the drawing out. The Canvas class stands in for the browser's context and records
 * each fill and stroke, so that the result can be compared as plain objects.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { paint, read } from '../../src/engine/render/painter';

// Otherwise the replaced Path2D would stay for later tests.
afterEach(() => vi.unstubAllGlobals());

const svg = (shapes: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${shapes}</svg>`;

test.each([
  ['a text', '<text>A</text>'],
  ['a mask', '<mask id="m"><rect width="9" height="9"/></mask><g mask="url(#m)"/>'],
  ['a gradient on a free shape', '<linearGradient id="g" x2="0" y2="1"/><path d="M0 0H9V9Z" fill="url(#g)"/>'],
  ['a gradient that runs aslant', '<linearGradient id="g" x2="1" y2="1"/><rect width="9" height="9" fill="url(#g)"/>'],
  ['a transparent group', '<g opacity=".5"><circle r="9"/></g>'],
  ['a transparent shape with an edge', '<circle r="9" fill="#fff" stroke="#000" opacity=".5"/>'],
  ['a colour that is none', '<circle r="9" fill="#"/>'],
])('%s is left to the browser', (_, shapes) => {
  // The same wrapper with a plain circle is read, so the null below must come from the shapes
  // under test.
  expect(read(svg('<circle r="9"/>'))).not.toBeNull();
  expect(read(svg(shapes))).toBeNull();
});

/** Notes what is painted, with the state of the canvas at that moment. */
class Canvas {
  readonly painted: object[] = [];
  fillStyle = '';
  strokeStyle = '';
  globalAlpha = 1;
  lineWidth = 1;
  dash: number[] = [];
  /**
   * The product of the scales in force, kept on a stack by save and restore as a real context does
   * with its state.
   */
  size = 1;
  private readonly sizes: number[] = [];
  save = () => void this.sizes.push(this.size);
  restore = () => {
    this.size = this.sizes.pop() as number;
  };
  scale = (by: number) => {
    this.size *= by;
  };
  setLineDash = (dash: number[]) => {
    // Rounded, because the measured length of a line may be off by a tiny fraction.
    this.dash = dash.map(Math.round);
  };
  /**
   * Copies the values at the moment of the call, so later changes of the state do not alter what
   * was noted.
   */
  fill = () => void this.painted.push({ fill: this.fillStyle, alpha: this.globalAlpha, size: this.size });
  stroke = () => void this.painted.push({ stroke: this.strokeStyle, width: this.lineWidth, dash: this.dash });
  translate = () => {};
  beginPath = () => {};
  rect = () => {};
  clip = () => {};
}

test('shapes take over what stands around them, drawings within drawings fit into their places, and dashes count by the length of their line', () => {
  vi.stubGlobal('Path2D', class { ellipse() {} closePath() {} }); // biome-ignore format: a stand-in
  const canvas = new Canvas();
  const drawing = read(
    svg(
      '<g fill="#f00" transform="scale(3)"><circle r="5"/><circle r="5" fill="#0f0" opacity=".5"/></g>' +
        '<svg width="50" height="50" viewBox="0 0 200 100"><circle r="5"/></svg>' +
        '<path d="M0 0L30 40L30 90" fill="none" stroke="#00f" stroke-width="4" pathLength="10" stroke-dasharray="5 2"/>',
    ),
  );
  // Painting 100 units onto 200 pixels doubles everything, so the group scaled by 3 ends at 6. The
  // inner drawing fits 200 by 100 into 50 by 50 at a quarter, which doubled is 0.5.
  paint(canvas as unknown as CanvasRenderingContext2D, drawing as NonNullable<typeof drawing>, 200, 200);
  // The line is 50 + 50 = 100 long but declares a pathLength of 10, so its dashes of 5 and 2
  // become 50 and 20. The inner circle stands outside the red group and falls back to black.
  expect(canvas.painted).toEqual([
    { fill: '#f00', alpha: 1, size: 6 },
    { fill: '#0f0', alpha: 0.5, size: 6 },
    { fill: '#000', alpha: 1, size: 0.5 },
    { stroke: '#00f', width: 4, dash: [50, 20] },
  ]);
});

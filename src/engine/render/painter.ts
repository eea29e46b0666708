/**
 * Draws the plain kinds of SVG straight onto a canvas. For an image, the browser builds a whole document first, which takes
 * a cheap phone longer than the drawing itself, and never ends within the frame that asks for it.
 */

type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;
type Attributes = Readonly<Record<string, string>>;

/**
 * `own` holds just what is written on the element itself; inherited values are merged in while
 * painting.
 */
interface Element {
  readonly name: string;
  readonly own: Attributes;
  readonly children: Element[];
}

/** The attributes that elements inherit from those around them, with their defaults. */
const inherited: Attributes = {
  fill: '#000',
  'fill-opacity': '1',
  'fill-rule': 'nonzero',
  stroke: 'none',
  'stroke-dasharray': '',
  'stroke-linecap': 'butt',
  'stroke-linejoin': 'miter',
  'stroke-width': '1',
};
/**
 * What each element may carry besides the names in `everywhere`. An element that is not listed
 * makes `read` refuse the whole drawing.
 */
const understood: Readonly<Record<string, readonly string[]>> = {
  svg: ['xmlns', 'x', 'y', 'width', 'height', 'viewBox'],
  g: ['clip-path'],
  defs: [],
  clipPath: ['id'],
  linearGradient: ['id', 'x2', 'y2'],
  stop: ['offset', 'stop-color'],
  path: ['d', 'pathLength', 'opacity'],
  circle: ['cx', 'cy', 'r', 'opacity'],
  ellipse: ['cx', 'cy', 'rx', 'ry', 'opacity'],
  rect: ['x', 'y', 'width', 'height', 'rx', 'ry', 'opacity'],
};
const everywhere = new Set([...Object.keys(inherited), 'transform', 'clip-rule']);

/** A drawing's elements; nothing if there is one among them, or a feature, that `paint` does not know. */
export function read(svg: string): Element | null {
  const top: Element = { name: '', own: {}, children: [] };
  // The elements not yet closed, innermost last. `top` lies beneath them, so that the outermost
  // element has a parent too.
  const open = [top];
  // The attributes are matched lazily, which leaves the slash of a self-closing tag to the last
  // group. Such an element never goes on the stack, as no closing tag will take it off.
  for (const [, end, name = '', text = '', empty] of svg.matchAll(/<(\/?)([\w:]+)([^>]*?)(\/?)>/g)) {
    if (end) {
      open.pop();
      continue;
    }
    const own = attributes(name, text);
    if (!own) return null;
    const element = { name, own, children: [] };
    open[open.length - 1]?.children.push(element);
    if (!empty) open.push(element);
  }
  return top.children[0] ?? null;
}

function attributes(name: string, text: string): Attributes | null {
  const own: Record<string, string> = {};
  for (const [, key = '', value = ''] of text.matchAll(/([\w:-]+)="([^"]*)"/g)) {
    // Declarations in a style become plain attributes: `style="fill:#f00"` gives `fill` the value
    // `#f00`.
    if (key !== 'style') own[key] = value;
    else for (const [, name = '', worth = ''] of value.matchAll(/([\w-]+):([^;]+)/g)) own[name] = worth;
  }
  const known = understood[name];
  const strange = Object.entries(own).some(([key, value]) => {
    if (!everywhere.has(key) && !known?.includes(key)) return true;
    // References work in two places alone: as a clip, and as the filling of a rectangle, since
    // `fade` takes the gradient's span from the rectangle's `y` and `height`.
    if (value.startsWith('url(')) return key !== 'clip-path' && !(name === 'rect' && key === 'fill');
    // An invalid colour, which browsers ignore.
    return /^#(?![\da-f]{3})/i.test(value);
  });
  // `fade` runs straight down. Without an `x2`, SVG would run the gradient to the right, so both
  // ends must be written out.
  const slanting = name === 'linearGradient' && !(own['x2'] === '0' && own['y2'] === '1');
  // Line and filling overlap, so they would have to be made transparent together.
  const mixed = 'opacity' in own && 'stroke' in own && own['fill'] !== 'none';
  // At opacity 0.5, for example, the part of a line that lies over its filling would come out at
  // 0.75.
  return known && !strange && !slanting && !mixed ? own : null;
}

/**
 * Signs and points separate numbers as well: `10-5` gives 10 and -5, `1.5.5` gives 1.5 and 0.5.
 * Missing text gives an empty list.
 */
const numbers = (text = ''): number[] => (text.match(/-?(\d+\.?\d*|\.\d+)(e-?\d+)?/g) ?? []).map(Number);

/** Paints a drawing of that size, from 0, 0. */
export function paint(context: Context, drawing: Element, width: number, height: number): void {
  // Filled during the walk, so a definition has to come before its use. The keys have the form
  // `url(#id)`, to be looked up just as a reference is written.
  const clips = new Map<string, Path2D>();
  const gradients = new Map<string, Element>();
  const visit = (element: Element, outer: Attributes) => {
    const { name, own, children } = element;
    if (name === 'defs') for (const child of children) visit(child, outer);
    else if (name === 'clipPath') clips.set(`url(#${own['id']})`, joined(children));
    else if (name === 'linearGradient') gradients.set(`url(#${own['id']})`, element);
    else {
      // Paired with `restore` below, which ends the element's transform, clip and dashes before
      // its sibling is drawn.
      context.save();
      transform(context, own['transform']);
      // The nearest value wins. Sizes and opacity of the surrounding elements get in as well,
      // which is why `outline`, `place` and the opacity in `ink` go by `own`.
      const style = { ...outer, ...own };
      if (name === 'svg') place(context, own, width, height);
      const clip = clips.get(own['clip-path'] ?? '');
      if (clip) context.clip(clip);
      if (name === 'svg' || name === 'g') for (const child of children) visit(child, style);
      else {
        const gradient = gradients.get(own['fill'] ?? '');
        ink(context, outline(name, own), own, style, gradient && fade(context, own, gradient));
      }
      context.restore();
    }
  };
  visit(drawing, inherited);
}

function transform(context: Context, text = ''): void {
  for (const [, name, values] of text.matchAll(/(\w+)\(([^)]*)\)/g)) {
    // `b` has no default because its absence means different things: `scale(2)` is 2 in both
    // directions, `translate(5)` is 5 and 0.
    const [a = 0, b, c = 0, d = 0, e = 0, f = 0] = numbers(values);
    if (name === 'translate') context.translate(a, b ?? 0);
    if (name === 'scale') context.scale(a, b ?? a);
    if (name === 'matrix') context.transform(a, b ?? 0, c, d, e, f);
    if (name !== 'rotate') continue;
    // `rotate(90 10 10)` turns around the point 10, 10: the origin moves there, turns, and moves
    // back.
    context.translate(b ?? 0, c);
    context.rotate((a * Math.PI) / 180);
    context.translate(-(b ?? 0), -c);
  }
}

/** Fits what an <svg> shows into its place, and cuts off the rest. */
function place(context: Context, own: Attributes, fullWidth: number, fullHeight: number): void {
  const number = reader(own);
  const [width, height] = [number('width', fullWidth), number('height', fullHeight)];
  const [x = 0, y = 0, shownWidth = width, shownHeight = height] = numbers(own['viewBox']);
  context.translate(number('x'), number('y'));
  // The clip is set before scaling, while units are still those of the surrounding space.
  context.beginPath();
  context.rect(0, 0, width, height);
  context.clip();
  // The smaller ratio keeps the shape, and the rest is centred. A viewBox of `0 0 50 50` in a
  // place of 200 by 100 is scaled by 2 and covers x from 50 to 150. Without a viewBox the scale is
  // 1.
  const scale = Math.min(width / shownWidth, height / shownHeight);
  context.translate(width / 2, height / 2);
  context.scale(scale, scale);
  context.translate(-x - shownWidth / 2, -y - shownHeight / 2);
}

const reader =
  (own: Attributes) =>
  (key: string, otherwise = 0): number =>
    Number(own[key] ?? otherwise);

/**
 * One path for all shapes, since clipping with one after the other would leave only their overlap.
 */
function joined(shapes: readonly Element[]): Path2D {
  const path = new Path2D();
  for (const { name, own } of shapes) path.addPath(outline(name, own));
  return path;
}

function outline(name: string, own: Attributes): Path2D {
  if (name === 'path') return new Path2D(own['d']);
  const path = new Path2D();
  const number = reader(own);
  if (name === 'rect') {
    const [x, y, width, height] = [number('x'), number('y'), number('width'), number('height')];
    if (width <= 0 || height <= 0) return path;
    // A missing radius takes the other's value, and each is limited to half its side: `rx="30"` on
    // 40 by 100 gives 20 and 30.
    const rx = Math.min(number('rx', number('ry')), width / 2);
    const ry = Math.min(number('ry', number('rx')), height / 2);
    if (!rx || !ry) path.rect(x, y, width, height);
    else {
      const [right, bottom] = [x + width - rx, y + height - ry];
      // Each corner is a quarter turn clockwise, where -1 starts at the top. `ellipse` draws a
      // straight line from the last point to its start, which makes the sides.
      const corner = (x: number, y: number, turns: number) => path.ellipse(x, y, rx, ry, 0, (turns * Math.PI) / 2, ((turns + 1) * Math.PI) / 2);
      // Dashes are counted from here.
      path.moveTo(x + rx, y);
      corner(right, y + ry, -1);
      corner(right, bottom, 0);
      corner(x + rx, bottom, 1);
      corner(x + rx, y + ry, 2);
      path.closePath();
    }
  } else {
    // A circle has neither `rx` nor `ry`, so both fall back to `r`.
    path.ellipse(number('cx'), number('cy'), number('rx', number('r')), number('ry', number('r')), 0, 0, 2 * Math.PI);
    path.closePath();
  }
  return path;
}

/** From the upper edge of a rectangle to the lower one. */
function fade(context: Context, own: Attributes, { children }: Element): CanvasGradient {
  const number = reader(own);
  const gradient = context.createLinearGradient(0, number('y'), 0, number('y') + number('height'));
  for (const { own } of children) gradient.addColorStop(Number(own['offset'] ?? 0), own['stop-color'] as string);
  return gradient;
}

/**
 * The line goes over the filling, as in SVG. `fill-opacity` affects the filling alone, `opacity`
 * both.
 */
function ink(context: Context, path: Path2D, own: Attributes, style: Attributes, gradient?: CanvasGradient): void {
  const number = reader(style);
  const opacity = Number(own['opacity'] ?? 1);
  const { fill, stroke } = style as { fill: string; stroke: string };
  if (fill !== 'none') {
    context.globalAlpha = opacity * number('fill-opacity');
    context.fillStyle = gradient ?? fill;
    context.fill(path, style['fill-rule'] as CanvasFillRule);
  }
  if (stroke === 'none') return;
  context.globalAlpha = opacity;
  context.strokeStyle = stroke;
  context.lineWidth = number('stroke-width');
  context.lineCap = style['stroke-linecap'] as CanvasLineCap;
  context.lineJoin = style['stroke-linejoin'] as CanvasLineJoin;
  // With a `pathLength`, dashes count in its units: on a path 200 long with `pathLength="100"`, a
  // dash of 10 becomes 20.
  const unit = own['pathLength'] ? lengthOf(own['d']) / Number(own['pathLength']) : 1;
  context.setLineDash(numbers(style['stroke-dasharray']).map((dash) => dash * unit));
  context.stroke(path);
}

/** How long a line of straight parts and simple curves is. */
function lengthOf(way = ''): number {
  let length = 0;
  let [x, y] = [0, 0];
  for (const [, command, values] of way.matchAll(/([MLQ])([^MLQ]*)/g)) {
    // M and L have two numbers, so their end falls back to `a` and `b`. With a single part, t is 1
    // and the formula below gives just that end.
    const [a = 0, b = 0, endX = a, endY = b] = numbers(values);
    // Kept apart from `x` and `y`, which move on with every part, while the curve's formula needs
    // its fixed start.
    const [startX, startY] = [x, y];
    // A curve is measured as 16 straight pieces, which comes out slightly short at most.
    const parts = command === 'Q' ? 16 : 1;
    for (let i = 1; i <= parts; i++) {
      const [t, s] = [i / parts, 1 - i / parts];
      const nextX = s * s * startX + 2 * s * t * a + t * t * endX;
      const nextY = s * s * startY + 2 * s * t * b + t * t * endY;
      if (command !== 'M') length += Math.hypot(nextX - x, nextY - y);
      [x, y] = [nextX, nextY];
    }
  }
  return length;
}

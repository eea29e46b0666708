import type { Point, Rect } from '../geometry';
import type { Node } from '../node';
import type { Fill } from '../parts/sprite';
import { STAGE_WIDTH, stage } from '../stage';
import type { Fan } from './patch';

/** Corners of a fan that can show every fill: the centre, four corners, and the two ends of the ring. */
export const FILL_CORNERS = 7;

/** Height of the stage on a screen of 21:9, for which scenery is drawn. */
export const SCENERY_HEIGHT = 2520;

const TURN = 2 * Math.PI;
/** The outline of a whole picture. */
export const whole: readonly Point[] = [
  { x: 0, y: 0 },
  { x: 1, y: 0 },
  { x: 1, y: 1 },
  { x: 0, y: 1 },
];
const clamp = (share: number) => Math.min(1, Math.max(0, share));

/** What a fill shows of a picture: the corners of a convex or star-shaped outline, as fractions of its size from the lower left. */
export function outline(fill: Fill, start: number, range: number, center: Point, size: { readonly width: number; readonly height: number }): Point[] {
  if (fill === 'radial') return ring(start * TURN, range * TURN, { x: clamp(center.x), y: clamp(center.y) }, size.width || 1, size.height || 1);
  const low = clamp(Math.min(start, start + range));
  const high = clamp(Math.max(start, start + range));
  const between = (share: number) => low + share * (high - low);
  return whole.map(({ x, y }) => (fill === 'horizontal' ? { x: between(x), y } : { x, y: between(y) }));
}

function ring(from: number, range: number, center: Point, width: number, height: number): Point[] {
  const way = Math.sign(range);
  const length = Math.abs(range);
  const passed = whole
    .filter((c) => c.x !== center.x || c.y !== center.y)
    .map((corner) => {
      const angle = Math.atan2((corner.y - center.y) * height, (corner.x - center.x) * width);
      return { corner, after: (((way * (angle - from)) % TURN) + TURN) % TURN };
    })
    .filter(({ after }) => after < length)
    .sort((a, b) => a.after - b.after)
    .map(({ corner }) => corner);
  return [center, edge(from, center, width, height), ...passed, edge(from + range, center, width, height)];
}

/** Where a ray from the centre leaves the picture. */
function edge(angle: number, center: Point, width: number, height: number): Point {
  const x = Math.cos(angle) / width;
  const y = Math.sin(angle) / height;
  const reach = (from: number, step: number) => (Math.abs(step) < 1e-9 ? Number.POSITIVE_INFINITY : ((step > 0 ? 1 : 0) - from) / step);
  const far = Math.min(reach(center.x, x), reach(center.y, y));
  return { x: center.x + far * x, y: center.y + far * y };
}

/**
 * What a node's picture covers: its rectangle. On a screen longer than 21:9, a wide picture that reaches the end of the usual
 * stage counts as scenery, and is extended to the end of this one.
 */
export function reach(node: Node, rect: Rect): Rect {
  if (stage.height <= SCENERY_HEIGHT) return rect;
  const { x: across, y: scale } = node.stageScale();
  if (rect.width * across < STAGE_WIDTH / 2) return rect;
  const middle = node.toStage({ x: rect.x + rect.width / 2, y: rect.y + rect.height / 2 }).y;
  const half = (rect.height * scale) / 2;
  const more = (end: number) => (end < SCENERY_HEIGHT / 2 ? 0 : Math.max(0, stage.height / 2 - end) / scale);
  const [above, below] = [more(half + middle), more(half - middle)];
  return above || below ? { ...rect, y: rect.y - below, height: rect.height + below + above } : rect;
}

/**
 * Lays an outline over a rectangle. The picture itself lies in `own`; above and below, the graphics card goes on with its last
 * pixels. Corners that are left over all lie on the outline's last one.
 */
export function lay(points: readonly Point[], { x, y, width, height }: Rect, { positions, uvs }: Fan, own: Rect): void {
  for (let i = 0; i < positions.length / 2; i++) {
    const point = points[Math.min(i, points.length - 1)] as Point;
    const up = y + point.y * height;
    positions[i * 2] = x + point.x * width;
    positions[i * 2 + 1] = -up;
    uvs[i * 2] = point.x;
    uvs[i * 2 + 1] = 1 - (up - own.y) / (own.height || 1);
  }
}

import { Texture } from 'pixi.js';
import type { Rect } from '../geometry';
import type { Mask } from '../parts/mask';
import { reach } from './fill';
import { type Fan, fan, Patch } from './patch';
import type { NodeView } from './view';

/** Enough corners for an ellipse as large as the stage to look round. */
const ROUND = 96;
/** Corners of all ellipses together, as their indices have 16 bits. Where there are very many ellipses, each gets fewer corners. */
const MOST = 60_000;

/** The shape through which a mask shows its node's children. */
export class MaskPatch extends Patch {
  override texture = Texture.WHITE;

  constructor(
    view: NodeView,
    readonly mask: Mask,
  ) {
    super(view, mask);
  }

  override dress(): void {
    const { shape, circles } = this.mask;
    const { node } = this.view;
    const rect = reach(node, node.rect());
    this.cover(rect);
    this.shape(null);
    if (shape === 'ellipse') this.shape(ellipses([rect]));
    if (shape === 'drawn') this.shape(ellipses(circles.map(({ center, radius }) => square(center.x, center.y, radius))));
    this.view.refresh();
  }
}

const square = (x: number, y: number, radius: number): Rect => ({ x: x - radius, y: y - radius, width: 2 * radius, height: 2 * radius });

/** The ellipses in these rectangles. PixiJS shows everything through a shape without corners, so no rectangles give an ellipse of size 0. */
function ellipses(boxes: readonly Rect[]): Fan {
  if (boxes.length === 0) return ellipses([square(0, 0, 0)]);
  const corners = Math.min(ROUND, Math.floor(MOST / boxes.length));
  const one = fan(corners).indices;
  const positions = new Float32Array(boxes.length * corners * 2);
  const indices = new Uint16Array(boxes.length * one.length);
  boxes.forEach(({ x, y, width, height }, k) => {
    for (let i = 0; i < corners; i++) {
      const angle = (i / corners) * 2 * Math.PI;
      positions[(k * corners + i) * 2] = x + (width / 2) * (1 + Math.cos(angle));
      positions[(k * corners + i) * 2 + 1] = -y - (height / 2) * (1 + Math.sin(angle));
    }
    indices.set(
      one.map((corner) => k * corners + corner),
      k * one.length,
    );
  });
  return { positions, uvs: new Float32Array(positions.length), indices };
}

import { Texture } from 'pixi.js';
import type { Mask } from '../parts/mask';
import { type Fan, fan, Patch } from './patch';
import type { NodeView } from './view';

/** Enough corners for an ellipse as large as the stage to look round. */
const ROUND = 96;

/** The shape through which a mask shows its node's children. */
export class MaskPatch extends Patch {
  override texture = Texture.WHITE;
  private ellipse: Fan | null = null;

  constructor(
    view: NodeView,
    readonly mask: Mask,
  ) {
    super(view, mask);
  }

  override dress(): void {
    const rect = this.view.node.rect();
    this.cover(rect);
    if (this.mask.shape === 'rect') this.shape(null);
    else {
      this.ellipse ??= fan(ROUND);
      this.shape(this.ellipse);
      const { positions } = this.ellipse;
      const { x, y, width, height } = rect;
      for (let i = 0; i < ROUND; i++) {
        const angle = (i / ROUND) * 2 * Math.PI;
        positions[i * 2] = x + (width / 2) * (1 + Math.cos(angle));
        positions[i * 2 + 1] = -y - (height / 2) * (1 + Math.sin(angle));
      }
    }
    this.view.refresh();
  }
}

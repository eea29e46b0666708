import { Component } from '../component';
import type { Node } from '../node';
import { gameEvents, STAGE_RESIZED } from '../stage';

const widthOf = (node: Node): number => node.width * Math.abs(node.scaleX);
const heightOf = (node: Node): number => node.height * Math.abs(node.scaleY);

/** Puts the active children of a node into a row, a column or a grid, and makes the node as large as they need. */
export class Layout extends Component {
  kind: 'row' | 'column' | 'grid' = 'row';
  gapX = 0;
  gapY = 0;
  /** Around the children, and more of it above the first row. */
  padding = 0;
  paddingTop = 0;
  /** Columns of a grid. */
  columns = 2;
  /** The children that were placed last, with the sizes that they had. */
  private placed: readonly { readonly node: Node; readonly width: number; readonly height: number }[] = [];

  protected override onEnable(): void {
    this.updateNow();
  }

  /** Children come, go, hide and grow; the places follow within the step. */
  protected override lateUpdate(): void {
    if (this.hasChanged()) this.updateNow();
  }

  private hasChanged(): boolean {
    let count = 0;
    for (const child of this.node.children) {
      if (!child.active) continue;
      const before = this.placed[count++];
      if (child !== before?.node || widthOf(child) !== before.width || heightOf(child) !== before.height) return true;
    }
    return count !== this.placed.length;
  }

  updateNow(): void {
    const children = this.node.children.filter((c) => c.active);
    this.placed = children.map((c) => ({ node: c, width: widthOf(c), height: heightOf(c) }));
    const columns = this.kind === 'row' ? children.length : this.kind === 'column' ? 1 : this.columns;
    const rows: Node[][] = [];
    for (let i = 0; i < children.length; i += columns) rows.push(children.slice(i, i + columns));
    const sum = (sizes: number[], gap: number) => sizes.reduce((a, b) => a + b, 0) + gap * Math.max(0, sizes.length - 1);
    const rowHeights = rows.map((row) => Math.max(...row.map(heightOf)));
    const total = {
      width: Math.max(0, ...rows.map((row) => sum(row.map(widthOf), this.gapX))) + 2 * this.padding,
      height: sum(rowHeights, this.gapY) + 2 * this.padding + this.paddingTop,
    };
    this.node.setSize(total.width, total.height);
    const { x: left, y: bottom } = this.node.rect();
    let top = bottom + total.height - this.padding - this.paddingTop;
    rows.forEach((row, r) => {
      let x = left + this.padding;
      for (const child of row) {
        child.x = x + widthOf(child) * child.anchorX;
        child.y = top - (rowHeights[r] as number) / 2 + heightOf(child) * (child.anchorY - 0.5);
        x += widthOf(child) + this.gapX;
      }
      top -= (rowHeights[r] as number) + this.gapY;
    });
  }
}

/** Keeps a node at the edges of another one; a distance that is not set leaves that edge alone. */
export class Align extends Component {
  left: number | null = null;
  right: number | null = null;
  top: number | null = null;
  bottom: number | null = null;
  /** Whose edges count: the parent's, unless another node is named. */
  target: Node | null = null;
  /** `always` also follows an edge that moves without the screen changing its shape. */
  mode: 'resize' | 'always' = 'resize';

  protected override onLoad(): void {
    gameEvents.on(STAGE_RESIZED, this.onResize, this);
  }

  protected override onEnable(): void {
    this.updateNow();
  }

  protected override lateUpdate(): void {
    if (this.mode === 'always') this.updateNow();
  }

  updateNow(): void {
    const { node } = this;
    const edges = this.target ?? node.parent;
    if (!edges || !node.parent) return;
    const { x, y, width, height } = edges.rect();
    const low = edges === node.parent ? { x, y } : node.parent.pointOf(edges, { x, y });
    const high = edges === node.parent ? { x: x + width, y: y + height } : node.parent.pointOf(edges, { x: x + width, y: y + height });
    const own = { width: node.width * node.scaleX, height: node.height * node.scaleY };
    if (this.left !== null && this.right !== null) {
      node.width = (high.x - low.x - this.left - this.right) / node.scaleX;
      own.width = node.width * node.scaleX;
    }
    if (this.top !== null && this.bottom !== null) {
      node.height = (high.y - low.y - this.top - this.bottom) / node.scaleY;
      own.height = node.height * node.scaleY;
    }
    if (this.left !== null) node.x = low.x + this.left + own.width * node.anchorX;
    else if (this.right !== null) node.x = high.x - this.right - own.width * (1 - node.anchorX);
    if (this.bottom !== null) node.y = low.y + this.bottom + own.height * node.anchorY;
    else if (this.top !== null) node.y = high.y - this.top - own.height * (1 - node.anchorY);
  }

  private onResize(): void {
    if (this.running) this.updateNow();
  }
}

import { type Container, ExtensionType, extensions, type InstructionSet, type Renderer, type RenderPipe, ViewContainer } from 'pixi.js';
import type { Node } from '../node';
import type { Patch } from './patch';

const RADIANS = Math.PI / 180;

/** A node that grows by more than this factor is not merely pulsating, so it is drawn anew. */
const GROWTH = 1.3;

/** A node on the screen: first what it shows itself, then its children. */
export class NodeView extends ViewContainer {
  override readonly renderPipeId = 'node';
  override allowChildren = true;
  batched = true;
  /** One for each part of the node that shows something. */
  readonly patches: Patch[] = [];
  /** Holds the children: the view itself, or a container that a mask cuts off. */
  inside: Container = this;
  /** What the mask lets through, if there is one. */
  shape: NodeView | null = null;
  /** Pixels for one of its units when last measured. */
  zoom = 0;
  /** The node's size when last measured, and the one for which what it shows is drawn. */
  private last = 0;
  private drawnFor = 1;
  /** Whether its node was active in the tree when last looked at. */
  awake = false;
  /** Whether the patches show the present state of the node's parts. */
  dressed = false;
  /** Set when patches have come, gone or taken another form, so that the drawing list no longer fits. */
  rebuild = false;

  constructor(
    readonly node: Node,
    label = node.name,
  ) {
    super({ label });
  }

  /** Takes over where the node sits. Returns whether it has outgrown the size for which it was drawn. */
  place(): boolean {
    const { node } = this;
    this.position.set(node.x, -node.y);
    this.rotation = -node.angle * RADIANS;
    const scaleX = node.scaleX * node.squeeze;
    const scaleY = node.scaleY * node.squeeze;
    if (scaleX === this._scale._x && scaleY === this._scale._y) return false;
    this.scale.set(scaleX, scaleY);
    const grows = this.awake && this.drawnFor < 1 && this.size > this.drawnFor * GROWTH;
    if (grows) this.drawnFor = 1;
    else if (!this.awake) this.drawnFor = this.size;
    return grows;
  }

  /** How much larger than its own units the node stands. */
  private get size(): number {
    return Math.max(Math.abs(this.node.scaleX), Math.abs(this.node.scaleY));
  }

  /** The size for which its pictures are drawn: a node that is growing will be larger, and one that shrinks may grow again. */
  get aim(): number {
    return Math.max(this.size, this.drawnFor);
  }

  /** Looks whether the node has kept its size since the last time: then it is drawn for that. */
  settle(): void {
    const { size } = this;
    if (size === this.last) this.drawnFor = size;
    this.last = size;
  }

  /** Takes over whether and how strongly the node shows. What cannot be seen costs nothing. */
  look(): void {
    const { node } = this;
    this.visible = node.active && node.opacity > 0;
    this.alpha = node.opacity / 255;
  }

  /** Whether its node is active and not wholly transparent. */
  get isSeen(): boolean {
    for (let up: Node | null = this.node; up; up = up.parent) if (up.opacity === 0) return false;
    return this.node.activeInTree;
  }

  /** Has the patches drawn anew. */
  refresh(): void {
    this.onViewUpdate();
  }

  protected updateBounds(): void {
    const { x, y, width, height } = this.node.rect();
    this._bounds.set(x, -y - height, x + width, -y);
  }
}

/** Tells PixiJS how a view is drawn: together with its neighbours, patch by patch. */
class NodePipe implements RenderPipe<NodeView> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'node' } as const;

  constructor(private readonly renderer: Renderer) {}

  addRenderable(view: NodeView, list: InstructionSet): void {
    const { batch } = this.renderer.renderPipes;
    for (let i = 0; i < view.patches.length; i++) batch.addToBatch(view.patches[i] as Patch, list);
    view.rebuild = false;
  }

  updateRenderable(view: NodeView): void {
    for (let i = 0; i < view.patches.length; i++) {
      const patch = view.patches[i] as Patch;
      patch._batcher.updateElement(patch);
    }
  }

  /** Whether the drawing list has to be built anew. */
  validateRenderable(view: NodeView): boolean {
    if (view.globalDisplayStatus < 7) return false;
    if (view.rebuild) return true;
    for (const patch of view.patches) if (!patch._batcher.checkAndUpdateTexture(patch, patch.texture)) return true;
    return false;
  }

  destroy(): void {}
}

extensions.add(NodePipe);

import { Container } from 'pixi.js';
import { Changed, changes } from '../changes';
import { reportError } from '../clock';
import type { Node } from '../node';
import { Label } from '../parts/label';
import { Mask } from '../parts/mask';
import { Sprite } from '../parts/sprite';
import { MaskPatch } from './maskPatch';
import type { Patch } from './patch';
import { PicturePatch } from './picturePatch';
import type { Pictures } from './pictures';
import { TextPatch } from './textPatch';
import { NodeView } from './view';

/** A node that is scaled to less than this is about to grow, or on its way out. */
const TINY = 0.35;

/** Keeps a tree of views in step with the tree of nodes, by touching what has changed. */
export class Tree {
  readonly root: NodeView;
  /** Views that lost their place in this update. Those that find no other one are given up. */
  private readonly homeless: NodeView[] = [];
  /** Hidden views whose pictures are still being drawn by the workers. If they show before that, their pictures are drawn at once. */
  private readonly late = new Set<NodeView>();

  constructor(
    root: Node,
    private readonly pictures: Pictures,
  ) {
    changes.watched = true;
    this.root = this.build(root);
    this.wake(this.root);
  }

  /** Takes over what has changed since the last time. Returns whether anything had. */
  update(): boolean {
    for (const view of this.late) if (view.isSeen) view.node.mark(Changed.content);
    const { nodes, count } = changes;
    for (let i = 0; i < count; i++) {
      const node = nodes[i] as Node;
      nodes[i] = null;
      const what = node.changed;
      node.changed = 0;
      const view = node.view as NodeView | null;
      // A node without a view is not in the scene; once it comes in, it is looked at as a whole.
      if (!view) continue;
      try {
        this.follow(view, what);
      } catch (error) {
        // One node that cannot be shown must not keep the others off the screen.
        reportError(error);
      }
    }
    changes.count = 0;
    for (const view of this.homeless) if (!view.parent) this.giveUp(view);
    this.homeless.length = 0;
    return count > 0;
  }

  /** Finds the views that have come to rest at another size than the one for which their pictures and texts were drawn. */
  suit(): void {
    this.suitBelow(this.root, this.pictures.press.pixels);
  }

  private suitBelow(view: NodeView, outer: number): void {
    const { node } = view;
    if (!view.visible) return;
    view.settle();
    const zoom = outer * view.aim;
    if (zoom === view.zoom && zoom > 0) for (const patch of view.patches) patch.suit(zoom);
    view.zoom = zoom;
    for (const child of node.children) if (child.view) this.suitBelow(child.view as NodeView, zoom);
  }

  /** Draws all that a node shows for its new size. */
  private redraw(view: NodeView, zoom: number): void {
    for (const patch of view.patches) patch.suit(zoom);
    for (const child of view.node.children) {
      const inner = child.view as NodeView | null;
      if (inner?.awake && inner.aim > TINY) this.redraw(inner, zoom * inner.aim);
    }
  }

  /** The pixels for one unit of a node, without the scales of nodes that are `TINY` for the moment. */
  private zoomFor(node: Node): number {
    let zoom = this.pictures.press.pixels;
    for (let up: Node | null = node; up; up = up.parent) {
      const { aim } = up.view as NodeView;
      if (aim > TINY) zoom *= aim;
    }
    return zoom;
  }

  private follow(view: NodeView, what: number): void {
    const { node } = view;
    if (!node.activeInTree) view.awake = false;
    if (what & Changed.place && view.place()) this.redraw(view, this.zoomFor(node));
    if (what & Changed.tree) this.arrange(view);
    if (what & Changed.look) {
      view.look();
      for (const patch of view.patches) patch.recolor();
    }
    if (what & Changed.content) view.dressed = false;
    if (!node.activeInTree) return;
    if (!view.awake) this.wake(view);
    else if (!view.dressed) this.dress(view, false);
  }

  private build(node: Node): NodeView {
    const view = new NodeView(node);
    node.view = view;
    view.place();
    view.look();
    this.arrange(view);
    return view;
  }

  /** Hidden nodes get their pictures and texts when they are first shown. */
  private wake(view: NodeView): void {
    view.awake = true;
    if (!view.dressed) this.dress(view, true);
    for (const child of view.node.children) if (child.activeInTree && child.view) this.wake(child.view as NodeView);
  }

  /** Brings the children into drawing order. */
  private arrange(view: NodeView): void {
    const { inside } = view;
    const { drawn } = view.node;
    for (let i = 0; i < drawn.length; i++) {
      const child = drawn[i] as Node;
      const childView = (child.view as NodeView | null) ?? this.build(child);
      const arrives = childView.parent !== inside;
      if (inside.children[i] !== childView) inside.addChildAt(childView, i);
      if (arrives && view.awake && child.activeInTree) this.wake(childView);
    }
    while (inside.children.length > drawn.length) this.homeless.push(inside.removeChildAt(drawn.length) as NodeView);
  }

  private dress(view: NodeView, fresh: boolean): void {
    view.dressed = true;
    const { patches, node } = view;
    const zoom = this.zoomFor(node);
    let count = 0;
    let mask: Mask | null = null;
    for (const part of node.components) {
      if (!part.enabled) continue;
      if (part instanceof Mask) mask = part;
      if (patches[count]?.part !== part) {
        const patch = this.patchFor(view, part);
        if (!patch) continue;
        for (const old of patches.splice(count)) old.release();
        patches.push(patch);
        view.rebuild = true;
      }
      patches[count++]?.dress(zoom, fresh);
    }
    if (patches.some((patch) => patch.isLate) && !view.isSeen) this.late.add(view);
    else this.late.delete(view);
    if (patches.length > count) {
      for (const old of patches.splice(count)) old.release();
      view.rebuild = true;
    }
    this.cut(view, mask, zoom);
    if (view.rebuild) view.refresh();
  }

  private patchFor(view: NodeView, part: object): Patch | null {
    if (part instanceof Sprite) return new PicturePatch(view, part, this.pictures);
    if (part instanceof Label) return new TextPatch(view, part, this.pictures.press);
    return null;
  }

  /** Puts the children behind a mask, or takes them out from behind one that is gone. */
  private cut(view: NodeView, mask: Mask | null, zoom: number): void {
    if (!mask) {
      if (view.inside === view) return;
      view.removeChildren();
      view.inside = view;
      this.arrange(view);
      view.shape = null;
      return;
    }
    if (!view.shape) {
      view.shape = new NodeView(view.node, 'mask');
      view.inside = new Container({ label: 'masked' });
      this.arrange(view);
      view.addChild(view.shape, view.inside);
    }
    const { shape, inside } = view;
    if (shape.patches[0]?.part !== mask) {
      shape.patches[0] = new MaskPatch(shape, mask);
      shape.rebuild = true;
    }
    shape.patches[0]?.dress(zoom, true);
    inside.setMask({ mask: shape, inverse: mask.inverted });
  }

  private giveUp(view: NodeView): void {
    this.late.delete(view);
    for (const patch of view.patches) patch.release();
    view.node.view = null;
    for (const child of view.inside.children) if (child instanceof NodeView) this.giveUp(child);
  }
}

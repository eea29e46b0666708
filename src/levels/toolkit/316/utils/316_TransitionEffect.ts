import { Component, type Easing, Label, Mask, type Node, Sprite, tween } from '../../../../engine';

const drawn = [Sprite, Label, Mask];

/** A copy of what a node shows now, which does nothing by itself. */
function stillOf(scene: Node): Node {
  const still = scene.clone();
  still.forAll((node) => {
    for (const part of [...node.components]) if (!drawn.some((kind) => part instanceof kind)) part.destroy();
  });
  return still;
}

/** Lets a scene fade from one state into the next. */
export class TransitionEffect_316 extends Component {
  scene!: Node;
  /** Lies above the scene, and shows only while it holds the old state. */
  renderCover!: Node;

  protected override start(): void {
    this.renderCover.active = false;
  }

  /** `change` puts the scene into its new state at once. Settles when the old one has faded; switched off, it does nothing. */
  async transition(change: () => void, duration = 1, easing: Easing = 'smooth'): Promise<void> {
    if (!this.enabled) return new Promise(() => {});
    const { scene, renderCover } = this;
    const before = stillOf(scene);
    renderCover.addChild(before);
    before.position = renderCover.pointOf(scene);
    renderCover.active = true;
    change();
    await tween(before).to(duration, { opacity: 0 }, { easing }).run();
    before.destroy();
    // Another one may have begun meanwhile.
    renderCover.active = renderCover.children.length > 0;
  }
}

import { Component, type EasingName, type Node, tween } from '../../engine';

/** Lets one state of the scene give way to the next, as if it were rolled up. */
export class Screen_306_36 extends Component {
  scene!: Node;
  /** A mask over the whole scene that holds its old picture; it closes towards its left edge. */
  renderCover!: Node;
  /** The rod around which the old picture goes. */
  rod!: Node;

  /** Changes the scene behind its old picture; settles when nothing of that is left. */
  async transition(change: () => void, duration = 1, easing: EasingName = 'smooth'): Promise<void> {
    const { scene, renderCover, rod } = this;
    const { width, x: left } = renderCover;
    const old = scene.clone();
    renderCover.addChild(old);
    old.position = renderCover.pointOf(scene);
    for (const part of [renderCover, rod]) Object.assign(part, { active: true, opacity: 255 });
    rod.x = left + width;
    change();
    tween(rod).to(duration, { x: left }, { easing }).start();
    await tween(renderCover).to(duration, { width: 0 }, { easing }).run();
    await tween(rod).to(0.5, { opacity: 0 }).run();
    old.destroy();
    for (const part of [renderCover, rod]) part.active = false;
    renderCover.width = width;
  }
}

import { Component, type Node } from '../../engine';

/** Fades the mode buttons at the edges of their list. */
export class ModeBtnFadeEff extends Component {
  /** The list's content: its children are the buttons. */
  layout!: Node;
  /** The window on it, in the middle of its parent. */
  mask!: Node;

  /** Told by the scroll view of every movement: a button shows as much as lies in the window. */
  onScrolling(): void {
    const { mask, layout } = this;
    const low = mask.y + mask.rect().y * mask.scaleY;
    const high = low + mask.height * mask.scaleY;
    for (const button of layout.children) {
      const { height } = button;
      const bottom = layout.y + button.y - height / 2;
      const hidden = Math.max(0, low - bottom) + Math.max(0, bottom + height - high);
      button.opacity = Math.floor((255 * Math.max(0, height - hidden)) / height);
    }
  }

  /** Adds one more button like the first: a help for whoever lays out the list. */
  onGenerateItem(): void {
    this.layout.addChild(this.layout.child(0).clone());
  }
}

import { Component, type Label, type Node, type Sprite, stage, stopTweens, tween } from '../../engine';

const usualText = '资源加载中...';

/** The overlay that covers the game while a level loads. */
export class WaitingLayer extends Component {
  /** The bar. */
  fillSprite!: Sprite;
  lbl_tips!: Label;
  /** Takes the touches while something loads. */
  blocker!: Node;
  /** The curtain, which opens when the level is there. */
  halves!: Node[];
  /** What the bar grows towards. */
  currProgress = 0;

  show(text = usualText): void {
    this.lbl_tips.text = text;
  }

  fade(): void {
    this.blocker.active = false;
    for (const half of this.halves) tween(half).to(0.5, { scaleX: 0 }, { easing: 'quadInOut' }).start();
    stopTweens(this.node);
    tween<Node>(this.node)
      .to(0.5, { opacity: 0 }, { easing: 'quadIn' })
      .call(() => {
        this.node.active = false;
      })
      .start();
  }

  protected override onLoad(): void {
    Object.assign(globalThis, { waitingLayer: this.node });
  }

  protected override onEnable(): void {
    stopTweens(this.node);
    for (const half of this.halves) {
      stopTweens(half);
      half.scaleX = 1;
    }
    this.node.opacity = 255;
    this.blocker.active = true;
    this.fillSprite.fillRange = 0;
  }

  protected override update(): void {
    if (this.fillSprite.fillRange < this.currProgress) this.fillSprite.fillRange += 0.03;
  }
}

const overlay = (): WaitingLayer | null => stage.find('Canvas/WaitingUI')?.getComponent(WaitingLayer) ?? null;

/** Shows the overlay; while it is still fading, only its text changes. */
export function waitingStartFunc(text?: string): void {
  const layer = overlay();
  if (!layer) return;
  layer.node.active = true;
  layer.show(text);
}

/** Tells it how far the load is, from 0 to 1. */
export function waitingFunc(progress: number): void {
  const layer = overlay();
  if (layer) layer.currProgress = progress;
}

export function waitingEndFunc(): void {
  const layer = overlay();
  if (layer?.node.active) layer.fade();
}

// Whoever loads something without knowing this module finds the overlay by these names.
Object.assign(globalThis, { waitingStartFunc, waitingFunc, waitingEndFunc });

import { Component, contains, distance, type Node, type Point, stopTweens, tween } from '../../../engine';
import { DX, GLIDE } from './events';

// How things come into a scene and leave it: each begins whenever it is switched on.

const ORIGIN: Point = { x: 0, y: 0 };

export class Ani_OpacityShoworHide extends Component {
  /** Fades in; off, it fades out. */
  isShow = true;
  delayTime = 0;
  durTime = 1;

  protected override onEnable(): void {
    if (this.isShow) this.onShow();
    else this.onHide();
  }

  protected override start(): void {
    this.node.on(DX.SHOW, this.onShow, this);
    this.node.on(DX.HIDE, this.onHide, this);
  }

  onShow(): void {
    this.node.opacity = 0;
    tween(this.node).wait(this.delayTime).to(this.durTime, { opacity: 255 }).start();
  }

  onHide(delay?: number): void {
    tween(this.node)
      .wait(delay || this.delayTime)
      .to(this.durTime, { opacity: 0 })
      .start();
  }
}

/** Slides into its place. */
export class Ani_PosiShow extends Component {
  startPosi: Point = ORIGIN;
  endPosi: Point = ORIGIN;
  /** Units a second. */
  moveSpeed = 200;
  delayTime = 0;

  /** Seconds of the way. */
  private get time(): number {
    return distance(this.startPosi, this.endPosi) / this.moveSpeed;
  }

  protected override onEnable(): void {
    const { node } = this;
    stopTweens(node);
    node.position = this.startPosi;
    tween(node).wait(this.delayTime).to(this.time, this.endPosi).tagged(GLIDE).start();
    node.on(DX.ONRESET, this.onReset, this);
  }

  protected override onDisable(): void {
    this.node.off(DX.ONRESET, this.onReset, this);
  }

  /** Goes back to where it came from. */
  onHide(done?: () => void): void {
    stopTweens(this.node);
    this.node.position = this.endPosi;
    tween(this.node)
      .to(this.time, this.startPosi)
      .call(() => done?.())
      .start();
  }

  /** Glides into its place from wherever it has been dragged. */
  onReset(): void {
    tween(this.node).to(1, this.endPosi).tagged(GLIDE).start();
  }
}

export class Ani_ScaleShow extends Component {
  delayTime = 0;
  durTime = 1;

  protected override onEnable(): void {
    stopTweens(this.node);
    this.node.scale = 0;
    tween(this.node).wait(this.delayTime).to(this.durTime, { scale: 1.1 }).to(0.05, { scale: 1 }).start();
  }
}

/** Flies somewhere, rises, and is gone. */
export class Ani_cap extends Component {
  startPosi: Point = ORIGIN;
  endPosi: Point = ORIGIN;
  /** Units a second. */
  moveSpeed = 600;
  /** How far it rises. */
  my = 100;
  delayTime = 0;

  protected override onEnable(): void {
    const { node, startPosi, endPosi } = this;
    stopTweens(node);
    node.position = startPosi;
    tween(node)
      .wait(this.delayTime)
      .to(distance(startPosi, endPosi) / this.moveSpeed, endPosi)
      .by(0.2, { y: this.my })
      .to(1, { opacity: 0 })
      .start();
  }
}

/** Below a step, it flashes the screen when the step has ended. */
export class Ani_disable_splash extends Component {
  protected override onDisable(): void {
    this.node.dispatch(DX.SPLASH);
  }
}

/** Fades for good as soon as something gets into it. */
export class Obj_ef_Contact_Opacity extends Component {
  checkNode!: Node;
  durTime = 1;
  private isHide = false;

  protected override lateUpdate(): void {
    if (this.isHide || !contains(this.node.stageBox(), this.checkNode.toStage())) return;
    this.isHide = true;
    tween(this.node).to(this.durTime, { opacity: 0 }).start();
  }
}

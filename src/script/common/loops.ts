import { Component, type Node, stopTweens, type Tween, tween } from '../../engine';

/** Moves its node while it is enabled. Disabling it stops all that moves the node, whoever began it. */
export abstract class WhileEnabled extends Component {
  protected override onDisable(): void {
    stopTweens(this.node);
  }
}

/** Moves its node from the start until it is destroyed, enabled or not. */
export abstract class FromStart extends Component {
  abstract MoveBeign(): void;

  protected override start(): void {
    this.MoveBeign();
  }

  protected override onDestroy(): void {
    this.scaleEnd();
  }

  scaleEnd(): void {
    stopTweens(this.node);
  }
}

/** A way between two points of the parent's space. */
export abstract class Track extends FromStart {
  time = 0.5;
  startx = 1.2;
  starty = 1.2;
  endx = 1;
  endy = 1.2;

  /** Puts the node at the start and takes it to the end. */
  protected pass(): Tween<Node> {
    return tween(this.node).set({ x: this.startx, y: this.starty }).to(this.time, { x: this.endx, y: this.endy });
  }
}

/** Pulses for ever between the node's present scale and a multiple of it; each way takes that many seconds. */
export function pulse(node: Node, seconds: number, x: number, y = x): void {
  const { scaleX, scaleY } = node;
  tween(node)
    .to(seconds, { scaleX: scaleX * x, scaleY: scaleY * y })
    .to(seconds, { scaleX, scaleY })
    .forever()
    .start();
}

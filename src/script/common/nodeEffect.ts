import { Component, type Node, type Tween, tween } from '../../engine';

/** One round of a loop, put into the tween that repeats it. */
type Loop = (round: Tween<Node>) => unknown;

export const grow =
  (scale: number, seconds: number): Loop =>
  (round) =>
    round.to(seconds, { scale }).to(seconds, { scale: 1 });

/** Turns by that many degrees, counter-clockwise, and back. */
export const turn =
  (angle: number, seconds: number): Loop =>
  (round) =>
    round.by(seconds, { angle }).by(seconds, { angle: -angle });

const sway: Loop = (round) => {
  const node = round.target;
  // The same angle without its full turns, so that the first motion goes the shorter way.
  const turns = Math.round((node.angle + 15) / 360);
  node.angle -= turns * 360;
  round
    .to(0.2, { scale: 1.2 })
    .to(0.1, { angle: -15 })
    .repeat(2, (t) => t.to(0.2, { angle: 15 }).to(0.2, { angle: -15 }))
    .to(0.1, { angle: 0 })
    .to(0.2, { scale: 1 })
    .wait(3);
};

const cross: Loop = (round) => round.to(1, { x: 360, y: 0 }).wait(1).set({ x: -360, y: 0 });

const hop: Loop = (round) => {
  const { x } = round.target;
  round.to(0.15, { x, y: 15 }).to(0.15, { x, y: 5 }).wait(0.5);
};

const squash: Loop = (round) =>
  round.to(0.15, { scaleX: 1, scaleY: 1.1 }).to(0.15, { scaleX: 1.1, scaleY: 0.9 }).to(0.15, { scaleX: 1, scaleY: 1 }).wait(0.5);

/** The loops of each effect; they run side by side. */
export const effects = {
  None: [],
  Scale: [grow(1.2, 1)],
  yaohuang: [sway],
  rotate: [turn(-360, 2)],
  movetoX: [cross],
  jumpScale: [hop, squash],
} satisfies Record<string, readonly Loop[]>;

export function runLoops(node: Node, loops: readonly Loop[]): void {
  for (const loop of loops) {
    const round = tween(node);
    loop(round);
    round.forever().start();
  }
}

/** Runs an effect for ever. */
export class nodeEffect extends Component {
  effectType: keyof typeof effects = 'None';

  protected override start(): void {
    runLoops(this.node, effects[this.effectType]);
  }
}

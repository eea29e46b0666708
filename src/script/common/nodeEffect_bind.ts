import { Component, type Node, type Tween } from '../../engine';
import { effects, grow, runLoops, turn } from './nodeEffect';

/** Shows one opacity for long and the other for a moment. */
const blink = (long: number, short: number) => (round: Tween<Node>) => {
  const show = (opacity: number) => () => {
    round.target.opacity = opacity;
    console.log(opacity);
  };
  round.call(show(long)).wait(3).call(show(short)).wait(0.3);
};

const moreEffects = {
  ...effects,
  Scale: [grow(1.3, 0.5)],
  rotate: [turn(180, 4)],
  zhaya: [blink(0, 255)],
  rolehuxi: [(round: Tween<Node>) => round.to(1, { scaleX: 1, scaleY: 1.03 }).to(1, { scaleX: 1, scaleY: 1 })],
  rotate1: [turn(5, 2)],
  zhaya1: [blink(255, 0)],
  rotate2: [turn(15, 2)],
};

/** Runs an effect for ever: calmer ones than `nodeEffect`, and more of them. */
export class nodeEffect_bind extends Component {
  effectType: keyof typeof moreEffects = 'None';

  protected override start(): void {
    runLoops(this.node, moreEffects[this.effectType]);
  }
}

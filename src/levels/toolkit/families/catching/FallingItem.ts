import { Component, contains, type Node, tween } from '../../../../engine';
import { AudioManager } from '../../../../script/manager/AudioManager';

export type Calc = '+' | '-' | 'x' | '÷';

/** What a catch, or a gate, does to the running value. */
export interface Operation {
  readonly calc: Calc;
  readonly num: number;
}

export const CAUGHT = 'lv516_53_updataKg';

/** Where a missed thing is given up for good. */
const GONE = -10000;

/** Falls until it meets the character's "rect", which it can only do within a band of its way. */
export class FallingItem extends Component {
  calc: Calc = '+';
  num = 0;
  role!: Node;
  /** Units in a second. */
  speed = 200;
  /** The band; its upper edge lies outside. */
  triggey1 = -570;
  triggey2 = -650;
  /** A missed thing lies where the band ends, and fades. Otherwise it falls on, twice as fast. */
  lands = false;
  /** What is heard as it lands. */
  thud = '';
  private isdrop = false;

  init({ calc, num }: Operation, role: Node): void {
    Object.assign(this, { calc, num, role, isdrop: true });
    const { scale } = this.node;
    this.node.scale = 0.3;
    tween(this.node).to(2, { scale }).start();
  }

  protected override update(dt: number): void {
    if (!this.isdrop) return;
    const { node } = this;
    const missed = node.y <= this.triggey2;
    if (missed && this.lands) {
      this.land();
      return;
    }
    node.y -= this.speed * (missed ? 2 : 1) * dt;
    if (node.y <= GONE) node.destroy();
    else if (node.y >= this.triggey2 && node.y < this.triggey1 && contains(this.role.get('rect').stageBox(), node.toStage())) {
      this.isdrop = false;
      node.parent?.emit(CAUGHT, this);
    }
  }

  private land(): void {
    this.isdrop = false;
    if (this.thud) void AudioManager.playEffect1(this.thud);
    tween(this.node)
      .to(0.5, { opacity: 0 })
      .call(() => this.node.destroy())
      .start();
  }
}

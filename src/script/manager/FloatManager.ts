import { Component, clock, type Node, type Point, type Template, tween, write } from '../../engine';
import { AudioManager } from './AudioManager';
import { NodePool } from './NodePool';

/** Feedback above everything else: texts that rise and fade, and rewards that fly to their counter. */
export class FloatManager extends Component {
  static ins: FloatManager;

  /** Parent of all that floats; everything starts at its origin. */
  tipsNode!: Node;
  /** Where flights end is reckoned in this node's space. */
  iconNode!: Node;
  targetNode_gold!: Node;
  targetNode_energy!: Node;
  targetNode_freehint!: Node;
  pre_tips!: Template;
  pre_gold!: Template;
  pre_energy!: Template;
  pre_freehint!: Template;
  /** Targets of free-hint flights; the gifts fill entry 1. */
  freehintbar!: Node[];
  /** The coin of a gold counter that shows for the moment, in place of the main one. */
  tempGoldNode: Node | null = null;

  private nodePool_tips!: NodePool;
  private nodePool_gold!: NodePool;
  private nodePool_energy!: NodePool;
  private nodePool_freehint!: NodePool;

  protected override onLoad(): void {
    FloatManager.ins = this;
    this.nodePool_tips = new NodePool(this.pre_tips);
    this.nodePool_gold = new NodePool(this.pre_gold);
    this.nodePool_energy = new NodePool(this.pre_energy);
    this.nodePool_freehint = new NodePool(this.pre_freehint);
  }

  protected override start(): void {
    this.init();
  }

  /** Has the icons of a usual reward at hand before the first one is paid. */
  init(): void {
    this.nodePool_tips.fill(3);
    for (const pool of [this.nodePool_gold, this.nodePool_energy, this.nodePool_freehint]) pool.fill(20);
  }

  showFloatTips(text: string): void {
    const tip = this.nodePool_tips.take(this.tipsNode);
    const label = tip.get('lbl');
    write(label, text);
    tip.get('di').width = label.width + 300;
    Object.assign(tip, { x: 0, y: 0, opacity: 255, scale: 0, anchorY: 0 });
    tween(tip)
      .to(0.35, { scale: 1 })
      .parallel(
        (t) => t.by(1, { y: 200 }),
        (t) => t.to(1, { opacity: 0 }, { easing: 'smoother' }),
      )
      .call(() => this.nodePool_tips.give(tip))
      .start();
  }

  showFloatIcon_gold(count: number, spread = 60): void {
    this.fly(this.nodePool_gold, count, spread, this.tempGoldNode ?? this.targetNode_gold);
  }

  showFloatIcon_energy(count: number): void {
    this.fly(this.nodePool_energy, count, 60, this.targetNode_energy);
  }

  showFloatIcon_freehint(count: number, bar = 0, target: Node | null = null): void {
    this.fly(this.nodePool_freehint, count, 60, target ?? this.freehintbar[bar] ?? this.targetNode_freehint);
  }

  /** Energy that falls away, as when it is spent. */
  showFloatIcon_energy_use(count: number): void {
    for (let i = 0; i < count; i++) this.scheduleOnce(() => this.drop(), 1 + 0.25 * i);
  }

  /** The icons burst out one after another and leave for the counter in the opposite order. */
  private fly(pool: NodePool, count: number, spread: number, target: Node): void {
    void AudioManager.playEffect1('tips');
    const goal = this.iconNode.pointOf(target);
    for (let i = 0; i < count; i++) this.scheduleOnce(() => this.flyOne(pool, spread, goal, count - 1 - i), 0.025 * i);
  }

  private flyOne(pool: NodePool, spread: number, goal: Point, behind: number): void {
    const icon = pool.take(this.tipsNode);
    icon.position = { x: 0, y: 0 };
    tween(icon)
      .to(0.1, { x: this.getRandom(-spread, spread), y: this.getRandom(-spread, spread) })
      .wait(0.05 * behind + 0.5)
      .to(0.5, { x: goal.x, y: goal.y })
      .call(() => pool.give(icon))
      .start();
  }

  private drop(): void {
    const icon = this.nodePool_energy.take(this.tipsNode);
    const end = { x: this.getRandom(-360, 360), y: this.getRandom(-2000, -1800) };
    const along = (t: number) => {
      const [a, b] = [3 * (1 - t) * t * t, t ** 3];
      icon.position = { x: (a * end.x) / 2 + b * end.x, y: a * 500 + b * end.y };
    };
    tween(icon)
      .to(2, {}, { onStep: along })
      .to(0.5, { opacity: 0 })
      .call(() => {
        this.nodePool_energy.give(icon);
        icon.opacity = 255;
      })
      .start();
  }

  private getRandom(min: number, max: number): number {
    return Math.trunc(min + clock.random() * (max + 1 - min));
  }
}

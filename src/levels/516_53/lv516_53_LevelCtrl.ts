import { type Node, Sprite, write } from '../../engine';
import { CatchCtrl, type Gates, type ItemKind, shuffled } from '../toolkit/families/catching/CatchCtrl';
import type { FallingItem, Operation } from '../toolkit/families/catching/FallingItem';
import { CLOSESETTIME } from '../toolkit/LevelCtrl';
import { jellyCurveanim, playanim, showOnly, showSplash } from '../toolkit/motion';
import { lines } from './lines';

const kinds: readonly ItemKind[] = [
  { prename: 'hanbao', calc: '+', num: 20 },
  { prename: 'ji', calc: '+', num: 20 },
  { prename: 'kel', calc: '+', num: 5 },
  { prename: 'ningm', calc: '-', num: 5 },
  { prename: 'yaling', calc: '-', num: 10 },
];
/** How many of each kind fall in each wave. */
const waves = [
  [2, 2, 1, 3, 8],
  [2, 2, 1, 3, 8],
  [2, 0, 1, 8, 5],
  [2, 2, 1, 1, 4],
] as const;

/** Where she can go after each wave. Their signs hang in the same order. */
const stations: readonly Operation[] = [
  { calc: '+', num: 50 },
  { calc: '-', num: 50 },
  { calc: 'x', num: 2 },
  { calc: '-', num: 100 },
  { calc: '+', num: 50 },
  { calc: '-', num: 70 },
  { calc: '-', num: 100 },
  { calc: '÷', num: 2 },
];

/** Up to these weights she looks slimmer, from the slimmest on. */
const steps = [100, 200, 300, 500] as const;
const HEAVIEST = steps.length;
/** The trainer's bubble while she trains. */
const IN_HALL = 4;
const GOAL = 100;
const LEAST = 70;

/** How she looks as long as nothing falls on her, and how round her face is, from the slimmest on. */
const moods = ['proud', 'happy', 'calm', 'bored', 'sad'] as const;
const cheeks = [1, 1.03, 1.08, 1.14, 1.2] as const;

/** A cat of 700 pounds catches dumbbells and lets burgers pass. */
export class lv516_53_LevelCtrl extends CatchCtrl {
  startScene!: Node;
  /** In the mirror she sees who she might be. */
  dream!: Node;
  trainer!: Node;
  protected weightcount = 700;
  protected override readonly waves = waves.length;
  protected override readonly wantsMore = false;
  protected override readonly releaseEvent = CLOSESETTIME;
  protected override readonly gateway = [
    { x: 0, y: 0, scale: 0.4 },
    { x: 0, y: -500, scale: 1 },
  ] as const;
  private rolelv: number = HEAVIEST;
  private hasLetGo = false;

  protected override async start(): Promise<void> {
    this.showMood();
    this.BtnonClick(this.role);
    this.startScene.active = true;
    await this.playDialog(lines.blamesScales);
    await this.playDialog(lines.defendsScales);
    await showSplash(this);
    this.startScene.active = false;
    this.gudiemove();
    await this.RunGame();
  }

  protected override TouchEndbill(): void {
    super.TouchEndbill();
    // From now on there is no time limit.
    for (const part of ['timelabel', 'addtimebtn']) this.node.get(`timehintsystem/${part}`).active = false;
    if (this.hasLetGo || this.startScene.active) return;
    this.hasLetGo = true;
    this.showDialog(lines.holdOn);
  }

  protected override update(): void {
    this.dream.x = this.role.x * 0.6;
  }

  protected wave(): readonly ItemKind[] {
    // Early enough for the player to do something about it.
    if (this.gamestep === this.waves - 2) this.showDialog(lines.lastGate);
    const counts = waves[this.gamestep] ?? [];
    return shuffled(kinds.flatMap((kind, k) => Array<ItemKind>(counts[k] ?? 0).fill(kind)));
  }

  protected gates(): Gates {
    const first = this.gamestep * 2;
    return [stations[first], stations[first + 1]] as [Operation, Operation];
  }

  protected override showGate(gate: Node, operation: Operation): void {
    super.showGate(gate, operation);
    this.shownode(gate.get('station'), stations.indexOf(operation));
  }

  /** The first time, the trainer says what a gate is worth. */
  protected override passGates(gates: Gates): void {
    const before = this.weightcount;
    super.passGates(gates);
    if (this.gamestep === 0) this.showDialog(this.weightcount < before ? lines.praisesGate : lines.regretsGate);
  }

  protected settle(value: number): number {
    return Math.max(LEAST, value);
  }

  protected override triggeitem(item: FallingItem): void {
    super.triggeitem(item);
    if (item.calc === '+' && this.rolelv === HEAVIEST) this.feed(item);
  }

  /** At her heaviest she eats with both hands. */
  private feed(item: FallingItem): void {
    const eater = this.role.get('role').child(0);
    const food = item.node.getComponentInChildren(Sprite)?.picture ?? null;
    for (const name of ['food1', 'food2']) {
      const sprite = eater.get(name).getComponent(Sprite);
      if (sprite) sprite.picture = food;
    }
    void playanim(eater);
  }

  protected override caldweight(operation: Operation): void {
    const before = this.weightcount;
    super.caldweight(operation);
    if (this.weightcount !== before) this.react(this.weightcount < before);
  }

  /** Food makes her happy, and nobody else. */
  private react(slimmer: boolean): void {
    void jellyCurveanim(this.weightcountui);
    showOnly(this.role.get('head'), slimmer ? 'straining' : 'eating');
    showOnly(this.dream, slimmer ? 'cheering' : 'burst');
    showOnly(this.trainer.get('face'), slimmer ? 'pleased' : 'furious');
    void jellyCurveanim(slimmer ? this.dream : this.trainer);
    this.rearm(this.showMood, 1);
  }

  private showMood(): void {
    const head = this.role.get('head');
    showOnly(head, moods[this.rolelv]);
    head.scaleX = cheeks[this.rolelv] as number;
    showOnly(this.dream, 'posing');
    showOnly(this.trainer.get('face'));
  }

  protected updataKg(): void {
    write(this.weightcountui.child(0), `${this.weightcount}斤`);
    const lighter = steps.findIndex((most) => this.weightcount <= most);
    const level = lighter < 0 ? HEAVIEST : lighter;
    if (level === this.rolelv) return;
    this.rolelv = level;
    void jellyCurveanim(this.shownode(this.role.get('role'), HEAVIEST - level) as Node);
  }

  protected override mouthOf(bubble: number): Node {
    if (bubble < 2) return this.startScene.get(bubble === 0 ? 'head/mouth' : 'trainer/mouth');
    if (bubble === IN_HALL) return this.trainer.get('mouth');
    return this.end.get(bubble === 2 ? 'won/star/mouth' : 'lost/host/mouth');
  }

  protected async gameEnd(): Promise<void> {
    await showSplash(this);
    if (this.decided) return;
    if (this.weightcount > GOAL) {
      this.showLoss();
      await this.playDialog(lines.welcomesBack);
      this.onGameFail();
      return;
    }
    this.end.active = true;
    this.shownode(this.end, 0);
    await this.playDialog(lines.admiresHerself);
    this.onGameSucc();
  }

  /** She ends up at the fried chicken's, as heavy as she is. */
  private showLoss(): void {
    this.end.active = true;
    const seat = (this.shownode(this.end, 1) as Node).get('role');
    const guest = this.role.clone();
    seat.addChild(guest);
    guest.position = { x: 0, y: 0 };
    guest.get('shadow').active = false;
    showOnly(guest.get('head'), this.rolelv === 1 ? 'almost' : 'crying');
  }
}

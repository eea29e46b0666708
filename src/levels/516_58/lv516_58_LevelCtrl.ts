/*
 * Runs a catching level of five waves, with one pair of gates for each, and turns the number of
 * bottles into the family's way of life. The count passes through settle, which keeps it whole and
 * at least 0, and updataKg derives a level from 0 to 3 from it. Figures and dialogue change only
 * when that level changes. gameEnd finally compares the count with the goal and plays the palace
 * or the loss.
 */
import { type Node, write } from '../../engine';
import { CatchCtrl, type Gates, type ItemKind } from '../toolkit/families/catching/CatchCtrl';
import type { Operation } from '../toolkit/families/catching/FallingItem';
import { CLOSESETTIME } from '../toolkit/LevelCtrl';
import { breaction, jellyCurveanim, mouthIn, playanim } from '../toolkit/motion';
import { lines } from './lines';

const bottle: ItemKind = { prename: 'pinzi', calc: '+', num: 1 };

/**
 * The better gate can depend on the count: in the third pair x2 turns 90 into 180, less than the
 * 190 of +100, but 110 into 220 against 210. Both last gates cost bottles, and 460 is the least
 * count that leaves 360 behind one of them, by way of -100.
 */
const pairs: readonly Gates[] = [
  [
    { calc: '+', num: 30 },
    { calc: '+', num: 50 },
  ],
  [
    { calc: '+', num: 30 },
    { calc: '-', num: 30 },
  ],
  [
    { calc: 'x', num: 2 },
    { calc: '+', num: 100 },
  ],
  [
    { calc: '+', num: 200 },
    { calc: 'x', num: 2 },
  ],
  [
    { calc: '-', num: 100 },
    { calc: '÷', num: 2 },
  ],
];

/** Where the family's life gets better, and what is said to it. */
const steps = [
  { from: 40, line: lines.offersEgg },
  { from: 120, line: lines.offersFeast },
  { from: 360, line: lines.buysHome },
] as const;
/**
 * Has to equal the last entry of steps, since updataKg compares the two to decide whether the call
 * to hold out follows.
 */
const GOAL = 360;

/** Bubbles. */
const [SON, MOTHER] = [0, 1];

/** A boy catches empty bottles until his parents are rich. */
export class lv516_58_LevelCtrl extends CatchCtrl {
  role_bb!: Node;
  role_mm!: Node;
  protected weightcount = 0;
  protected override readonly waves = pairs.length;
  protected override readonly droptime = 1.5;
  protected override readonly reach = [-250, 180] as const;
  protected override readonly falling = { triggey2: -925, lands: true, thud: 'lv516_58_err' };
  /** How far up the family is, from 0 to 3. */
  private rolelv = 0;
  private readonly said = new Set<number>();

  protected override async start(): Promise<void> {
    for (const parent of this.parents) breaction(parent, 1.02, { rest: parent.scaleY });
    this.updataKg();
    await this.playDialog(lines.promises);
    this.BtnonClick(this.role);
    this.gudiemove();
    await this.RunGame();
  }

  private get parents(): readonly [Node, Node] {
    return [this.role_bb, this.role_mm];
  }

  protected wave(): readonly ItemKind[] {
    return Array(10).fill(bottle);
  }

  protected gates(): Gates {
    return pairs[this.gamestep] as Gates;
  }

  protected override dropNodemvoe(): Promise<void> {
    if (this.gamestep === this.waves - 1) this.showDialog(lines.likesNeither);
    return super.dropNodemvoe();
  }

  /** Once let go of, he is back in the middle, between the gates. */
  protected override sideAt(x: number): 0 | 1 | null {
    return x === 0 ? null : super.sideAt(x);
  }

  /**
   * Rounds up, so halving 75 gives 38, and stops at 0 when a gate takes more than he has.
   */
  protected settle(value: number): number {
    return Math.max(0, Math.ceil(value));
  }

  protected override caldweight(operation: Operation): void {
    const before = this.weightcount;
    // The old count has to be read before this call, which changes it.
    super.caldweight(operation);
    if (this.weightcount < before) this.wince();
  }

  private wince(): void {
    this.role.get('ouch').active = true;
    this.rearm(this.calmDown, 1.5);
  }

  private calmDown(): void {
    this.role.get('ouch').active = false;
  }

  protected updataKg(): void {
    write(this.weightcountui.child(0), `${this.weightcount}/${GOAL}`);
    // Counts the thresholds reached: 130 bottles pass 40 and 120, which gives 2. This works
    // because steps rises, so entry level - 1 is the highest one reached.
    const level = steps.filter(({ from }) => this.weightcount >= from).length;
    if (level === this.rolelv) return;
    this.rolelv = level;
    for (const parent of this.parents) {
      this.shownode(parent, level === steps.length ? 1 : 0);
      // Level 0 gives -1 and leaves the drawn sad face; levels 1 and 2 show the first and second
      // hopeful face.
      this.shownode(parent.child(0), level - 1);
    }
    this.shownode(this.role.get('role'), level);
    this.shownode(this.role.get('prop'), level);
    void jellyCurveanim(this.role);
    const step = steps[level - 1];
    // The figures above follow the level down as well as up, but a level reached a second time
    // isn't announced again.
    if (!step || this.said.has(level)) return;
    this.said.add(level);
    this.showDialog(step.line);
    if (step.from === GOAL) this.scheduleOnce(this.holdOut, this.Dialogday);
  }

  private holdOut(): void {
    this.showDialog(lines.mustHoldOut);
  }

  protected override passGates(gates: Gates): void {
    super.passGates(gates);
    // Behind the last gates there is nothing left to hold out for.
    if (this.gamestep === this.waves - 1) this.unschedule(this.holdOut);
  }

  protected async gameEnd(): Promise<void> {
    this.node.emit(CLOSESETTIME);
    this.closeDialog();
    if (this.weightcount < GOAL) {
      this.showLoss();
      await this.playDialog(lines.failsThem);
      this.onGameFail();
      return;
    }
    // The won scene has to be chosen here, because the lost one is the part of 'end' that is on
    // from the start; showLoss relies on that.
    this.end.active = true;
    this.shownode(this.end, 0);
    // The clips sit on the rich pictures, so child 1 is shown first and the clip played on it.
    for (const [parent, clip] of [
      [this.role_bb, 'ani_bb_idle3'],
      [this.role_mm, 'ani_mm_idle3'],
    ] as const)
      void playanim(this.shownode(parent, 1) as Node, clip);
    await this.playDialog(lines.admiresHouse);
    this.onGameSucc();
  }

  private showLoss(): void {
    this.gudie.active = false;
    this.end.active = true;
    // Back to the poor picture, with the hopeful face and its meal switched off.
    for (const parent of this.parents) this.shownode(this.shownode(parent, 0) as Node, -1);
    this.role.x = 0;
    this.role.get('head_fail').active = true;
  }

  protected override mouthOf(bubble: number): Node | null {
    // The crying face stands in for his own during the loss, so no moving mouth is laid over it.
    if (bubble === SON) return this.role.get('head_fail').active ? null : this.role.get('mouth');
    const parent = bubble === MOTHER ? this.role_mm : this.role_bb;
    return mouthIn(parent);
  }
}

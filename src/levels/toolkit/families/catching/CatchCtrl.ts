import { clock, hold, type Node, type Point, type Touch, tween, write } from '../../../../engine';
import { LATE } from '../../../../script/common/LevelTime';
import { hop, isTap } from '../../../../script/common/signs';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { LevelCtrl } from '../../LevelCtrl';
import { _jellyCurve, jellyCurveanim, Nodefadeanim } from '../../motion';
import { CAUGHT, FallingItem, type Operation } from './FallingItem';

/** Something that falls: its picture is the child of `temp` with that name. */
export interface ItemKind extends Operation {
  readonly prename: string;
}

export type Gates = readonly [left: Operation, right: Operation];

/** The same things in random order. */
export function shuffled<T>(list: readonly T[]): T[] {
  const mixed = [...list];
  for (let i = mixed.length - 1; i > 0; i--) {
    const j = clock.randomInt(0, i);
    [mixed[i], mixed[j]] = [mixed[j] as T, mixed[i] as T];
  }
  return mixed;
}

/** Where the lanes are. */
const LANES = [160, -160, 0];

/** Seconds until the gates reach the character. */
const ARRIVAL = 3;

/** When the character moves further than this at once, its picture glides after it. */
const LEAP = 30;

interface Stop extends Point {
  readonly scale: number;
}

/**
 * Things fall in three lanes, and the player drags a character below them. What is caught changes a running value. After
 * each wave two gates come down, and the one in which the character stands changes it too.
 */
export abstract class CatchCtrl extends LevelCtrl {
  /** The character. Its child "rect" catches; all others stand at x = 0. */
  role!: Node;
  /** Holds what falls. */
  dropNode!: Node;
  /** Its first child shows the value. */
  weightcountui!: Node;
  temp!: Node;
  end!: Node;
  /** The gates: "item1" on the left and "item2" on the right, each with its words in "lbl". */
  plate!: Node;
  /** Says how many gates are still to come, where there is an end to them, and makes way for them. Its first child is the label. */
  gatesLeft: Node | null = null;

  override readonly steered = true;

  /** Waves come and go whether or not a finger holds the character. */
  override get isBusy(): boolean {
    return false;
  }

  protected abstract weightcount: number;
  protected gamestep = 0;
  /** Without a number, waves come until the level is decided. */
  protected readonly waves: number = Number.POSITIVE_INFINITY;
  /** Seconds from one thing to the next. */
  protected readonly droptime: number = 2;
  /** Seconds from the end of a wave to its gates. */
  protected readonly breath: number = 0;
  /** How far to each side a finger can take the character, who stays where he is while it is beyond. */
  protected readonly reach: readonly [from: number, to: number] = [-Infinity, Infinity];
  protected readonly gateway: readonly [from: Stop, to: Stop] = [
    { x: 0, y: -180, scale: 0.8 },
    { x: 0, y: -650, scale: 1.2 },
  ];
  /** Seconds of the gates' whole way, which may lead past the character. */
  protected readonly approach: number = ARRIVAL;
  /** Whether the player wants much or little. */
  protected readonly wantsMore: boolean = true;
  /** Heard when the value changes as the player wants. */
  protected readonly cheer: string = 'lv306_16_2';
  /** What the bar hears when the character is let go. */
  protected readonly releaseEvent: string | null = null;
  /** How the things of this level fall, where that differs. */
  protected readonly falling: Partial<Pick<FallingItem, 'triggey1' | 'triggey2' | 'lands' | 'thud'>> = {};

  /** What falls in the present wave, one after another. */
  protected abstract wave(): readonly ItemKind[];
  protected abstract gates(): Gates;
  /** Limits and rounding. */
  protected abstract settle(value: number): number;
  /** Shows the value, and what it makes of the character. */
  protected abstract updataKg(): void;
  protected abstract gameEnd(): Promise<void>;

  protected BtnonClick(node: Node): void {
    this.dropNode.on(CAUGHT, this.triggeitem, this);
    hold(node, {
      grab: () => this.TouchStartbill(),
      move: (touch) => this.TouchMovebill(touch),
      drop: (touch) => {
        this.TouchEndbill();
        if (isTap(touch)) hop(this.role);
      },
      lose: () => this.TouchEndbill(),
    });
  }

  private TouchStartbill(): boolean {
    if (!this.isCanCtrl) return false;
    this.isTouching = true;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.closegudie();
    return true;
  }

  private TouchMovebill({ location }: Touch): void {
    const { x } = this.node.fromStage(location);
    const [from, to] = this.reach;
    if (x >= from && x <= to) this.stand(x);
  }

  protected TouchEndbill(): void {
    this.isTouching = false;
    if (this.releaseEvent) this.node.emit(this.releaseEvent);
    this.stand(0);
  }

  /** The character catches at its new place at once. Its picture takes a moment to follow, or it would jump about. */
  protected stand(x: number): void {
    const way = this.role.x - x;
    this.role.x = x;
    if (Math.abs(way) < LEAP) return;
    for (const part of this.role.children) {
      if (part.name === 'rect') continue;
      part.x += way;
      tween(part).to(0.12, { x: 0 }, { easing: 'sineOut' }).start();
    }
  }

  protected async RunGame(): Promise<void> {
    while (this.gamestep < this.waves) {
      if (this.isLate && this.waves === Number.POSITIVE_INFINITY) await this.timeAgain();
      if (this.decided) return;
      await this.createlevel();
      if (this.breath) await this.wait(this.breath);
      if (this.decided) return;
      await this.dropNodemvoe();
      if (this.decided) return;
      this.gamestep++;
    }
    await this.gameEnd();
  }

  /** Waits until the player has bought time. Meanwhile the level may come to rest, and so be lost. */
  private timeAgain(): Promise<void> {
    return new Promise((resolve) => this.node.once(LATE, () => resolve()));
  }

  private async createlevel(): Promise<void> {
    for (const kind of this.wave()) {
      if (this.decided) return;
      this.createitem(kind);
      await this.wait(this.droptime);
    }
  }

  private createitem(kind: ItemKind): void {
    const node = this.temp.get(kind.prename).clone();
    this.dropNode.addChild(node);
    node.position = { x: clock.pick(LANES), y: 0 };
    node.addComponent(Object.assign(new FallingItem(), this.falling)).init(kind, this.role);
  }

  private helps({ calc }: Operation): boolean {
    return (calc === '+' || calc === 'x') === this.wantsMore;
  }

  protected triggeitem(item: FallingItem): void {
    this.caldweight(item);
    tween(item.node)
      .to(0.5, { scaleX: 2, scaleY: 0.5 }, { easing: _jellyCurve })
      .to(0.1, { opacity: 0 })
      .call(() => item.node.destroy())
      .start();
  }

  /** The gates come down; where the character stands when they arrive is the player's choice. */
  protected async dropNodemvoe(): Promise<void> {
    const [from, to] = this.gateway;
    const gates = this.gates();
    for (const [i, gate] of gates.entries()) this.showGate(this.plate.get(`item${i + 1}`), gate);
    Object.assign(this.plate, { ...from, opacity: 255, active: true });
    if (this.gatesLeft) this.gatesLeft.active = false;
    tween(this.plate)
      .to(this.approach, { ...to })
      .start();
    await this.wait(ARRIVAL);
    if (this.decided) return;
    this.passGates(gates);
    this.countGates();
    await Nodefadeanim(this.plate, false);
  }

  private countGates(): void {
    const { gatesLeft } = this;
    if (!gatesLeft) return;
    const left = this.waves - this.gamestep - 1;
    gatesLeft.active = left > 0;
    write(gatesLeft.child(0), `还剩${left}道门`);
  }

  protected passGates(gates: Gates): void {
    const side = this.sideAt(this.role.x);
    if (side === null) return;
    void jellyCurveanim(this.plate.child(side));
    this.caldweight(gates[side]);
  }

  protected showGate(gate: Node, { calc, num }: Operation): void {
    write(gate.get('lbl'), `${calc}${num}`);
  }

  /** Which gate takes somebody who stands there, if any does. */
  protected sideAt(x: number): 0 | 1 | null {
    return x > 0 ? 1 : 0;
  }

  protected caldweight(operation: Operation): void {
    const { calc, num } = operation;
    this.playsound(this.helps(operation) ? this.cheer : 'lv_106_err');
    const value = this.weightcount;
    this.weightcount = this.settle({ '+': value + num, '-': value - num, x: value * num, '÷': value / num }[calc]);
    this.updataKg();
  }
}

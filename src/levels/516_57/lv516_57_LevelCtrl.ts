import { clock, type Node, TOUCH_START, write } from '../../engine';
import { CatchCtrl, type Gates, type ItemKind } from '../toolkit/families/catching/CatchCtrl';
import type { Operation } from '../toolkit/families/catching/FallingItem';
import { CLOSEGUIDE } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, playanim, showSplash } from '../toolkit/motion';
import { lines } from './lines';

const book: ItemKind = { prename: 'shu', calc: '+', num: 20 };
const phone: ItemKind = { prename: 'shouji', calc: '-', num: 20 };

/** What waits on the way home, from the best to the worst. Their signs hang in the same order. */
const shops: readonly Operation[] = [
  { calc: '+', num: 20 },
  { calc: 'x', num: 1.5 },
  { calc: 'x', num: 1 },
  { calc: '÷', num: 2 },
  { calc: '-', num: 50 },
];
const HARMLESS = 2;

/** The highest scores at which the girl still looks like that. */
const steps = [250, 350, 500, 700, 750] as const;
const START = 250;
const GOAL = 750;

/** Bubbles. */
const [GIRL, AT_TABLE] = [1, 2];

/** A girl with 250 points must not come home before she has 750. */
export class lv516_57_LevelCtrl extends CatchCtrl {
  startScene!: Node;
  /** Her mother behind the tree, and the boy next door, who always has 749. */
  mother!: Node;
  rival!: Node;
  protected weightcount = START;
  protected override readonly releaseEvent = CLOSEGUIDE;
  private rolelv = 0;
  private hasLetGo = false;
  /** The score is final. */
  private isgameove = false;

  protected override async start(): Promise<void> {
    await this.startAnim();
    await this.playDialog(lines.vows);
    this.BtnonClick(this.role);
    this.gudiemove();
    // A phone in her lane would send her home before the player has done anything.
    await new Promise<void>((touched) => this.role.once(TOUCH_START, () => touched()));
    await this.RunGame();
  }

  private async startAnim(): Promise<void> {
    const home = this.end.child(0).clone();
    this.startScene.active = true;
    this.startScene.addChild(home);
    await this.throwOut(home, lines.sendsBack);
    await showSplash(this);
    this.startScene.active = false;
  }

  protected override TouchEndbill(): void {
    super.TouchEndbill();
    if (this.hasLetGo || this.isgameove) return;
    this.hasLetGo = true;
    this.showDialog(lines.slidesBack);
  }

  /** Her mother says a word, then a schoolbag flies. */
  private async throwOut(home: Node, line: Line): Promise<void> {
    home.active = true;
    breaction(home.get('role1'), 1.02, { rest: home.get('role1').scaleY });
    await this.playDialog(line);
    this.playsound('lv516_57_pa');
    await playanim(home);
  }

  protected wave(): readonly ItemKind[] {
    return Array.from({ length: 10 }, () => clock.pick([book, phone]));
  }

  /** One gate never harms, and the other never helps; they are never the same. */
  protected gates(): Gates {
    const good = clock.randomInt(0, HARMLESS);
    const bad = clock.randomInt(good === HARMLESS ? HARMLESS + 1 : HARMLESS, shops.length - 1);
    const pair = [shops[good], shops[bad]] as [Operation, Operation];
    return clock.pick([pair, [pair[1], pair[0]]]);
  }

  protected override showGate(gate: Node, operation: Operation): void {
    super.showGate(gate, operation);
    this.shownode(gate.get('shop'), shops.indexOf(operation));
  }

  protected settle(value: number): number {
    return Math.min(GOAL, value);
  }

  protected override caldweight(operation: Operation): void {
    if (this.isgameove) return;
    const before = this.weightcount;
    super.caldweight(operation);
    if (this.weightcount !== before) this.react(this.weightcount > before);
  }

  /** What is good for her is bad for the boy next door. */
  private react(better: boolean): void {
    void jellyCurveanim(this.weightcountui);
    this.shownode(this.role.get('face'), better ? 0 : 1);
    this.shownode(this.rival.get('face'), better ? 1 : 0);
    this.mother.get('anger').active = !better;
    void jellyCurveanim(better ? this.rival : this.mother);
    this.rearm(this.calmDown, 1);
  }

  private calmDown(): void {
    this.shownode(this.role.get('face'), -1);
    this.shownode(this.rival.get('face'), -1);
    this.mother.get('anger').active = false;
  }

  protected updataKg(): void {
    write(this.weightcountui.child(0), `${this.weightcount}/${GOAL}分`);
    const level = steps.findIndex((most) => this.weightcount <= most);
    if (level !== this.rolelv) {
      this.rolelv = level;
      void jellyCurveanim(this.shownode(this.role.get('role'), level) as Node);
      this.shownode(this.role.get('hat'), level);
      this.shownode(this.mother.get('looks'), level);
    }
    if (this.weightcount < GOAL && this.weightcount >= START) return;
    this.isgameove = true;
    void this.gameEnd();
  }

  protected async gameEnd(): Promise<void> {
    await showSplash(this);
    if (this.decided) return;
    this.end.active = true;
    if (this.weightcount < GOAL) {
      await this.throwOut(this.end.child(0), lines.sendsBackAgain);
      this.onGameFail();
      return;
    }
    this.shownode(this.end, 1);
    await this.playDialog(lines.isProud);
    this.onGameSucc();
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === GIRL) return this.role.get('mouth');
    const home = this.startScene.active ? this.startScene.child(0) : this.end.child(0);
    return bubble === AT_TABLE ? this.end.child(1).get('mum/mouth') : home.get('role1/mouth');
  }

  /** When time runs out, she comes home with what she has. */
  protected override onLost(): void {
    if (this.isgameove) return;
    this.isgameove = true;
    this.end.active = true;
    const home = this.end.child(0);
    home.active = true;
    this.playsound('lv516_57_pa');
    void playanim(home);
  }
}

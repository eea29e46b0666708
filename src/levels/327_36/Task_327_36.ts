import { contains, type Node, overlaps, TOUCH_END, tween } from '../../engine';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { areaOf } from '../toolkit/drag';
import { feel, pressed } from '../toolkit/families/shifts/Task';
import { playanim, showOnly } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { BOSS, KEEPER, pool } from './lines';
import { SceneTask } from './SceneTask';

/** What the fright says to somebody who becomes a seal. */
const WELCOME = '欢迎入池！';

/** The pool: two seals want their lunch, and one cannot be seen. */
export class Task_327_36 extends SceneTask {
  rule!: Node;
  /** A clock in a swim ring, "before" lunch and "after" it has struck. */
  time!: Node;
  /** The same from near, with "bg" behind it. */
  time_pop!: Node;
  /** Black, white, and transparent. */
  seal_1!: Node;
  seal_2!: Node;
  seal_3!: Node;
  fish!: Node;
  carrot!: Node;
  scan!: Node;
  /** What the scanner does, wherever it is put. */
  beam!: Node;
  /** Of the basin in which the shrimp hides. */
  lid!: Node;
  shrimp!: Node;

  private hasReadClock = false;
  private fed = 0;
  /** One seal is missed: from now on the scanner is of use. */
  private isSearching = false;
  private hasScanned = false;

  protected override async doTask(): Promise<void> {
    void this.say(pool.greets);
    void this.openBasin();
    this.time.on(TOUCH_END, () => void this.readClock());
    await this.showRule(this.rule, this.guide, 0);
    this.judge([this.fish, this.carrot, this.scan, this.shrimp], (item, dropped) => this.takes(item, dropped));
    await this.untilDone();
    await this.say(pool.missesOne);
    await this.decide();
    this.isSearching = true;
    await this.untilDone();
    await this.say(pool.praises);
  }

  /** Whom to ask for help? Nothing can be taken until that is answered. */
  private async decide(): Promise<void> {
    const { btns, level } = this;
    btns.active = true;
    level.drags.active = false;
    const answer = await choose(btns.children);
    this.playSound('btn');
    btns.active = false;
    if (answer === 0) return this.breakRule(pool.disobeyed, WELCOME);
    level.drags.active = true;
  }

  private async openBasin(): Promise<void> {
    await pressed(this.lid);
    this.playSound('btn');
    await tween(this.lid).by(0.5, { y: 100, opacity: -255 }, { easing: 'sineIn' }).run();
    this.lid.destroy();
  }

  private get isClockOpen(): boolean {
    return this.time_pop.active && this.level.isCanCtrl;
  }

  /** Lines wait until the clock is closed, except those about a broken rule. What it has cut short is said once more. */
  protected override async say(lines: readonly DialogLine[]): Promise<void> {
    for (const line of lines) {
      do {
        while (this.isClockOpen) await this.level.wait(0.1);
        await super.say([line]);
      } while (this.isClockOpen);
    }
  }

  /** Whoever looks at it sees it strike. */
  private async readClock(): Promise<void> {
    const { time, time_pop } = this;
    const clock = time_pop.get('clock');
    this.level.interrupt();
    this.playSound('btn');
    this.hasReadClock = true;
    showOnly(clock, 'before');
    time_pop.active = true;
    tween(clock).set({ scale: 0 }).to(0.5, { scale: 1 }, { easing: 'backOut' }).start();
    await Promise.race([new Promise<void>((resolve) => time_pop.get('bg').once(TOUCH_END, () => resolve())), this.level.wait(5)]);
    for (const each of [time, clock]) showOnly(each, 'after');
    await this.level.wait(1);
    await tween(clock).to(0.5, { scale: 0 }, { easing: 'backIn' }).run();
    time_pop.active = false;
  }

  private takes(item: Node, dropped: Node): boolean {
    const at = dropped.toStage();
    const seal = [this.seal_1, this.seal_2].find((each) => contains(areaOf(each), at));
    if (seal) void this.feed(seal, item);
    else if (item === this.scan && this.isSearching && overlaps(areaOf(this.seal_3), dropped.stageBox())) void this.reveal(dropped);
    else if (item === this.shrimp && this.hasScanned && contains(areaOf(this.seal_3), at)) this.thank();
    else return false;
    return true;
  }

  private async feed(seal: Node, food: Node): Promise<void> {
    if (!this.hasReadClock) return this.breakRule(pool.tooEarly, '早饭来了！');
    if (food !== (seal === this.seal_1 ? this.fish : this.carrot)) return this.breakRule(pool.disobeyed, WELCOME);
    this.playSound('find');
    feel(seal, 'happy');
    await playanim(seal, 'happy');
    if (++this.fed === 2) this.done();
  }

  private async reveal(scanner: Node): Promise<void> {
    this.playSound('find');
    this.hasScanned = true;
    void this.shine(this.beam, scanner);
    await tween(this.seal_3).to(1, { opacity: 255 }).run();
    await this.say(pool.findsOne);
  }

  private thank(): void {
    this.playSound('find');
    this.feel(BOSS, 'amazed');
    this.feel(KEEPER, 'happy');
    feel(this.seal_3, 'happy');
    void playanim(this.seal_3, 'happy');
    this.done();
  }

  protected override scold(said: readonly DialogLine[]): Promise<void> {
    this.feel(BOSS, 'scared');
    return super.scold(said);
  }
}

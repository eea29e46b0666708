/*
 * Runs the training room as one script, doTask, that stops twice until the player has done
 * something. Drops arrive through takes, which sorts them by item and finally calls done to let
 * the script go on. The order is fixed: pay the fee, give each seal its treat, scan the whirlpool,
 * then choose an answer. A treat given too early or to the wrong seal breaks the rule, while other
 * misplaced things merely go back.
 */
import { Clips, contains, type Node, overlaps, tween } from '../../engine';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { areaOf } from '../toolkit/drag';
import { feel } from '../toolkit/families/shifts/Task';
import { playanim } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { training } from './lines';
import { SceneTask } from './SceneTask';

/** The training ground: its owner waits in a whirlpool for her fee. */
export class Task_1_327_36 extends SceneTask {
  /** Carries the "rule". */
  buoy!: Node;
  money!: Node;
  guitar!: Node;
  coin!: Node;
  scan!: Node;
  beam!: Node;
  /** She comes up only to catch somebody. */
  female!: Node;
  /** The black one, whose child "money" coins spring from, and the white one. */
  seal_1!: Node;
  seal_2!: Node;
  /** Who comes up last; the scanner shows who is "inside". */
  seal_3!: Node;
  /** The whirlpool, with her "bubble" and with "blood". */
  seal_event!: Node;
  /** One of the coins; it falls by itself. */
  spring!: Node;

  private hasPaid = false;
  private trained = 0;
  /**
   * Set once the blood has appeared; until then the scanner is refused wherever it is dropped.
   */
  private isSearching = false;

  protected override async doTask(): Promise<void> {
    const { btns, buoy, seal_3, seal_event } = this;
    void this.say(training.wonders);
    await this.showRule(buoy.get('rule'), this.guide, 1);
    buoy.active = false;
    this.judge([this.money, this.guitar, this.coin, this.scan], (item, dropped) => this.takes(item, dropped));
    await this.untilDone();

    const blood = seal_event.get('blood');
    blood.active = true;
    await tween(blood).set({ opacity: 0 }).to(0.5, { opacity: 255 }).run();
    seal_3.active = true;
    this.isSearching = true;
    // Taken before the talk, because the player can scan while it goes on. Created later, it would
    // miss a done that had already been called, and the script would wait forever.
    const found = this.untilDone();
    await this.level.wait(1.5);
    await this.say(training.countsSeals);
    await found;
    await this.say(training.seesColleague);

    btns.active = true;
    const answer = await choose(btns.children);
    this.playSound('btn');
    btns.active = false;
    // The second button breaks the rule and ends the script here; the other one leads out of the
    // room.
    if (answer === 1) return this.breakRule(training.curious, '合身吗？');
    await this.say(training.leaves);
  }

  /**
   * Returning true uses the item up, even when the drop breaks a rule; false makes it shake and
   * return. The scanner need only overlap its target, whereas the other things must have their own
   * position inside it.
   */
  private takes(item: Node, dropped: Node): boolean {
    const at = dropped.toStage();
    if (item === this.money) {
      if (!contains(areaOf(this.seal_event), at)) return false;
      this.pay();
    } else if (item === this.scan) {
      if (!this.isSearching || ![this.seal_3, this.seal_event].some((each) => overlaps(areaOf(each), dropped.stageBox()))) return false;
      void this.reveal(dropped);
    } else {
      const seal = [this.seal_1, this.seal_2].find((each) => contains(areaOf(each), at));
      if (!seal) return false;
      this.train(seal, item);
    }
    return true;
  }

  private pay(): void {
    this.playSound('find');
    this.hasPaid = true;
    tween(this.seal_event.get('bubble')).to(1, { opacity: 0 }).start();
  }

  private train(seal: Node, treat: Node): void {
    // The coin is for the black seal and the guitar for the white one. A coin on the white seal
    // fails just as any treat does before the fee is paid.
    if (!this.hasPaid || treat !== (seal === this.seal_1 ? this.coin : this.guitar)) return void this.breakRule(training.disobeyed, '学费抵债！');
    this.playSound('find');
    feel(seal, 'happy');
    void playanim(seal, 'happy');
    if (seal === this.seal_1) this.springCoins();
    // Each treat is destroyed after use, so a count of 2 means that both seals are trained.
    if (++this.trained === 2) this.done();
  }

  /** Coins spring from the black seal. */
  private springCoins(): void {
    this.seal_1.get('money').addChild(this.spring);
    this.spring.active = true;
    this.spring.getComponent(Clips)?.play();
  }

  private async reveal(scanner: Node): Promise<void> {
    this.playSound('find');
    for (const seal of [this.seal_1, this.seal_2]) tween(seal).to(0.5, { opacity: 0 }).start();
    // Has to start before the first await: it reads the scanner's position at once, and the
    // dropped copy is destroyed as soon as takes returns.
    void this.shine(this.beam, scanner);
    await tween(this.seal_3.get('inside')).to(1, { opacity: 255 }).run();
    this.done();
  }

  /**
   * The owner pops up before a word is said, so the scolding comes from somebody visible.
   */
  protected override async scold(said: readonly DialogLine[]): Promise<void> {
    this.female.active = true;
    await tween(this.female).set({ scale: 0 }).to(0.1, { scale: 1.1 }, { easing: 'quadOut' }).run();
    await super.scold(said);
  }
}

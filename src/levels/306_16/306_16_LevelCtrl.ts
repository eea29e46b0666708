/*
 * Plays the level as one async script: a false alarm with nobody outside, then the visits one by
 * one, each going from the knock through the peephole search to the choice. `start` awaits each
 * visit's outcome before the next, so letting a visitor in ends the script at once, while refusing
 * all of them leads to `opensByItself`. Entry i of `visits` goes with `visitors[i]` and
 * `offended[i]`, so these lists must keep the same order.
 */
import { type Label, type Node, type Point, tween } from '../../engine';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { KnockCtrl } from '../toolkit/families/knocking/KnockCtrl';
import { aside, excuses, nobody, steps, tip, type Visit, visits } from './lines';

/** A small boy and his bear in an old house, and three visitors out of the wrong fairy tales. */
export class LevelCtrl_306_16 extends KnockCtrl {
  protected readonly knockSound = 'lv306_12_16';
  protected override readonly wonders = 2;
  titleNode!: Label;
  /** How a visitor looks who has been refused: "tears", "hate". */
  offended!: readonly Node[];
  /** Where the visitors' excuses come from. */
  mouth: Point = { x: 0, y: 0 };

  protected override async start(): Promise<void> {
    this.feel('scared');
    await this.nobodyThere();
    for (const [i, visit] of visits.entries()) {
      const visitor = this.visitors[i] as Node;
      await this.answerDoor(visit.knocks, 2);
      await this.lookOut(visitor);
      this.titleNode.text = steps.search;
      // Not awaited: the visitor talks while the player already searches, and `find` breaks the
      // talk off.
      void this.greet(visit, i === 0);
      await this.search(visitor, ...visit.finds);
      if (!(await this.decide())) return this.open(visitor);
      // `offended` has no entry for the last visitor, so `refuse` gets undefined there and leaves
      // the face as it is.
      await this.refuse(visitor, visit, this.offended[i]);
      // Without a farewell the loop ends here and the closing steps follow directly.
      if (visit.farewell) await this.throughBlack(() => this.backHome());
    }
    this.titleNode.text = '';
    await this.opensByItself();
  }

  /** Until somebody else knocks. */
  private backHome(): void {
    this.indoors();
    this.titleNode.text = steps.look;
  }

  private async nobodyThere(): Promise<void> {
    await this.answerDoor(nobody.knocks, 2, 2);
    await this.lookOut();
    await this.wait(2);
    this.feel('shocked');
    await this.say(this.heroTalk, nobody.sees, 2);
    await this.throughBlack(() => this.indoors(), 2, nobody.later);
  }

  /** A find cuts it short. */
  private async greet({ question, request, begs }: Visit, isFirst: boolean): Promise<void> {
    if (question) await this.say(this.heroTalk, question, 2);
    await this.say(this.visitorTalk, request, begs);
    if (isFirst) await this.say(this.heroTalk, { str: tip }, 1, true);
  }

  protected override find(number: number): Promise<void> {
    this.visitorTalk.breakOff();
    // Finds count from 1 across all visitors, the list from 0: find 6, the courier's first, takes
    // `excuses[5]`.
    return this.excuse(this.heroTalk, excuses[number - 1] as DialogLine, 1, this.mouth);
  }

  private async refuse(visitor: Node, { refusal, farewell, leaves }: Visit, offended?: Node): Promise<void> {
    await this.optionsFade();
    await this.say(this.heroTalk, aside, 2.5, true);
    if (offended) this.changeLook(visitor, offended);
    await this.say(this.heroTalk, refusal, 1);
    // The cast holds only while each visit with a `farewell` also sets `leaves`.
    if (farewell) await this.say(this.visitorTalk, farewell, leaves as number);
  }

  /** All goes black at once. */
  private async open(visitor: Node): Promise<void> {
    const { blackNode } = this;
    // Fully black before `indoors` runs, so the change of scene is not seen.
    Object.assign(blackNode, { active: true, opacity: 255 });
    this.caption.text = '';
    this.titleNode.text = '';
    this.indoors();
    await tween(blackNode).wait(0.5).to(1, { opacity: 0 }).wait(0.5).run();
    await this.letIn(visitor);
  }
}

import { type Easing, type Node, type Point, stopTweens, TOUCH_END, type Touch, tween } from '../../../../engine';
import { BaseSys_316 } from './316_BaseSys';

/** A question and its answers, which come and go one after another. The level writes the words, and judges what was tapped. */
export class AnswerSys_316 extends BaseSys_316 {
  static readonly EventType = {
    /** The node, and what the level is to write there. */
    SHOW_QUESTION: 'ShowQuestion',
    HIDE_QUESTION: 'HideQuestion',
    /** The node, and what the level is to write there. */
    SHOW_ANSWER: 'ShowAnswer',
    HIDE_ANSWER: 'HideAnswer',
    SHOW_ALL: 'ShowAll',
    /** The index of the answer, and the touch. */
    CLICK_ANSWER: 'ClickAnswer',
  } as const;

  question: Node | null = null;
  answer: readonly Node[] = [];
  /** Seconds of fading in (x) and out (y), and what lies between the beginnings of two answers. */
  aniSpeed: Point = { x: 0.1, y: 0.1 };
  answerInterval: Point = { x: 0, y: 0 };
  showEasing: Easing = 'linear';
  hideEasing: Easing = 'linear';

  private _questionText = '';
  private _answerText: readonly string[] = [];
  /** The question and the answers that have faded in. */
  private readonly shown = new Set<Node>();

  protected override onLoad(): void {
    for (const node of [this.question, ...this.answer]) if (node) Object.assign(node, { opacity: 0, active: false });
  }

  async show({ quest = '', answer }: { readonly quest?: string; readonly answer: readonly string[] }): Promise<void> {
    this._questionText = quest;
    this._answerText = answer;
    await this.showQuestion();
    await this.showAllAnswer();
    this.emit(AnswerSys_316.EventType.SHOW_ALL);
  }

  async hide(): Promise<void> {
    await this.hideAllAnswer();
    await this.hideQuestion();
  }

  async showQuestion(): Promise<void> {
    if (!this.question) return;
    this.emit(AnswerSys_316.EventType.SHOW_QUESTION, this.question, this._questionText);
    await this.fadeIn(this.question);
  }

  async hideQuestion(): Promise<void> {
    if (!this.question) return;
    this.emit(AnswerSys_316.EventType.HIDE_QUESTION, this.question);
    await this.fadeOut(this.question);
  }

  async showAnswer(index: number): Promise<void> {
    const node = this.answer[index];
    if (!node) return;
    this.emit(AnswerSys_316.EventType.SHOW_ANSWER, node, this._answerText[index]);
    await this.fadeIn(node);
    node.on(TOUCH_END, this.onTap, this);
  }

  async hideAnswer(index: number): Promise<void> {
    const node = this.answer[index];
    if (!node) return;
    node.off(TOUCH_END, this.onTap, this);
    this.emit(AnswerSys_316.EventType.HIDE_ANSWER, node);
    await this.fadeOut(node);
  }

  showAllAnswer(): Promise<void> {
    return this.inTurn(this.answerInterval.x, (i) => this.showAnswer(i));
  }

  hideAllAnswer(): Promise<void> {
    for (const node of this.answer) node.off(TOUCH_END, this.onTap, this);
    return this.inTurn(this.answerInterval.y, (i) => this.hideAnswer(i));
  }

  /** Does something with one answer after another, in place of what was still to be done with them. */
  private async inTurn(interval: number, step: (index: number) => Promise<void>): Promise<void> {
    this.unscheduleAll();
    await Promise.all(
      this.answer.map(async (_, i) => {
        await this.wait(interval * i);
        await step(i);
      }),
    );
  }

  private async fadeIn(node: Node): Promise<void> {
    const seconds = this.shown.has(node) ? 0 : this.aniSpeed.x;
    stopTweens(node);
    Object.assign(node, { active: true, opacity: 0 });
    await tween(node).to(seconds, { opacity: 255 }, { easing: this.showEasing }).run();
    this.shown.add(node);
  }

  private async fadeOut(node: Node): Promise<void> {
    const seconds = this.shown.has(node) ? this.aniSpeed.y : 0;
    stopTweens(node);
    await tween(node).to(seconds, { opacity: 0 }, { easing: this.hideEasing }).run();
    this.shown.delete(node);
    node.active = false;
  }

  private onTap(touch: Touch): void {
    const index = this.answer.indexOf(touch.currentTarget);
    if (this.interactable) this.emit(AnswerSys_316.EventType.CLICK_ANSWER, index, touch);
  }
}

/*
 * Runs the quarrel from the first remark to the result. Nothing here loops: an answer makes
 * Ani_316_4 put one of the two into Hit and the other into Laughing, each goes back to Calm when
 * its animation is over, and the later of these returns brings the next remark or, after the last,
 * the settling. The hearts are states in the same StateNodeSys_316 that reports those returns, so
 * this class keeps no score of its own.
 */
import { gameEvents, type Node, type Touch, write } from '../../engine';
import { TapLayer } from '../../script/layer/TapLayer';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { EntityCtrl } from '../toolkit/316/EntityCtrl';
import { AnswerSys_316 } from '../toolkit/316/sys/316_AnswerSys';
import type { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { StateNodeSys_316 } from '../toolkit/316/sys/316_StateNodeSys';
import { Guide_316 } from '../toolkit/316/utils/316_Guide';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { type Ani_316_4, Mood, Who } from './316_4_Ani';
import { AUNT, answerLine, lines, questionLine, remarks } from './lines';

/** An aunt makes seven remarks at the New Year's table. Each right answer costs her a heart, each other one costs her niece one. */
export class LevelCtrl_316_4 extends EntityCtrl {
  question!: AnswerSys_316;
  state!: StateNodeSys_316;
  dialog!: DialogSys_316;
  ani!: Ani_316_4;
  guide!: Node;
  party!: Node;

  private _curQIdx = -1;
  /** Whether both of them have taken their seats. */
  private _isInit = false;
  private _isGuide = false;
  /** Heights of the answers' places, from the top. */
  private places: readonly number[] = [];

  protected override onLoad(): void {
    super.onLoad();
    const finger = this.guide.getComponent(Guide_316);
    // The finger calls back by name, so this string has to follow if showClickWave is renamed.
    if (finger) finger.endCall = [{ target: this, method: 'showClickWave' }];
    // Taken before any answer has moved: _onShowAnswer rearranges the nodes for each remark, and
    // heights read later would be in mixed order.
    this.places = this.question.answer.map(({ y }) => y);
    this.question.on(AnswerSys_316.EventType.SHOW_ANSWER, this._onShowAnswer, this);
    this.question.on(AnswerSys_316.EventType.CLICK_ANSWER, this._onClickedAnswer, this);
    this.state.on(StateNodeSys_316.EventType.ENTER_STATE, this._onEnterState, this);
  }

  /** Voices play to their end. */
  protected override hush(): void {}

  protected override async playDialogs(...said: readonly DialogLine[]): Promise<void> {
    for (const line of said) {
      const who = line.id === AUNT ? Who.Aunt : Who.Girl;
      this.ani.speak(who, true);
      await super.playDialogs(line);
      this.ani.speak(who, false);
    }
  }

  private _onEnterState(id: Who): void {
    if (id !== Who.Girl && id !== Who.Aunt) return;
    const both = [Who.Girl, Who.Aunt].flatMap((who) => this.state.getAttrById(who));
    this._isInit ||= both.every(({ isFind }) => isFind);
    // The first of the two to calm down finds the other still busy and stops here, so one round
    // brings one remark. A loser stays in Beaten, which ends the chain.
    if (!this._isInit || both.some(({ state }) => state !== Mood.Calm)) return;
    if (this._curQIdx < remarks.length - 1) void this.showQuestion(this._curQIdx + 1);
    else this.settle();
  }

  private async showQuestion(index: number): Promise<void> {
    this._curQIdx = index;
    const line = questionLine(index);
    // As long as this is off, a tap on one of them cuts the remark short.
    this.isCanCtrl = false;
    await this.playDialogs(line);
    this.isCanCtrl = true;
    void this.question.show({ quest: line.str, answer: remarks[index]?.answer ?? [] });
  }

  private _onShowAnswer(node: Node, text: string): void {
    const i = this.question.answer.indexOf(node);
    // Counts from 1. With [3, 1, 2] the right answer goes to places[2], the lowest, but it keeps
    // index 0 in question.answer, and the click is judged by that index.
    const place = remarks[this._curQIdx]?.sort[i] ?? 1;
    write(node.get('lbl'), text);
    node.z = place;
    node.y = this.places[place - 1] ?? node.y;
    if (this._isGuide) return;
    this._isGuide = true;
    this.guide.active = true;
  }

  private async _onClickedAnswer(index: number, touch: Touch): Promise<void> {
    this.guide.active = false;
    this.isCanCtrl = false;
    TapLayer.Ins?.showTap(touch.location);
    void this.question.hide();
    const isRight = index === 0;
    void playCommonEffect_316(isRight ? common.successS : common.wrongS);
    // Her bubble has autoHide off in the template, so the remark has to be taken away before the
    // niece replies.
    gameEvents.emit(DialogSys.EventType.HIDE_DIALOG, AUNT);
    await this.playDialogs(answerLine(this._curQIdx, index));
    if (isRight) return this.ani.react(Who.Aunt, Who.Girl);
    this.ani.react(Who.Girl, Who.Aunt);
    await this.playDialogs(index === 1 ? lines.meek : lines.rude);
    gameEvents.emit(DialogSys.EventType.HIDE_DIALOG, AUNT);
  }

  /** After the last remark: whoever has more hearts left wins. */
  private settle(): void {
    // Seven remarks take seven of the fourteen hearts, and the odd number left rules out a draw:
    // four right answers leave 4 to 3. An even number of remarks would allow one, and decide would
    // count it as the aunt's defeat.
    const [girl, aunt] = [this.ani.heartsOf(Who.Girl), this.ani.heartsOf(Who.Aunt)];
    const decide = () => {
      const loser = girl < aunt ? Who.Girl : Who.Aunt;
      this.ani.defeat(loser);
      void (loser === Who.Girl ? this._onGameFail() : this._onGameWin());
    };
    // With one side at 0 there is nothing left to collide, so the result comes at once.
    if (girl > 0 && aunt > 0) void this.ani.onHeartCollision(decide);
    else decide();
  }

  private async _onGameWin(): Promise<void> {
    await this.wait(5);
    this.party.active = true;
    this.dialog.setDialogAttrById({ autoHide: true }, AUNT);
    await this.playDialogs(lines.role_2_end);
    this.onGameSucc();
  }

  private async _onGameFail(): Promise<void> {
    await this.wait(2);
    await this.playDialogs(lines.role_1_end);
    this.onGameFail();
  }

  /** Each pulse of the finger is a tap. */
  showClickWave(): void {
    TapLayer.Ins?.showTap(this.guide.toStage());
  }
}

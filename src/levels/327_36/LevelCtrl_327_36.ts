import { gameEvents, type Label, type Node, tween } from '../../engine';
import { GameGlobal } from '../../script/adapter/GameGlobal';
import { AudioManager } from '../../script/manager/AudioManager';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { ADDHINTLIST, UPDATEHINT } from '../toolkit/LevelCtrl';
import { hintSteps } from '../toolkit/lines';
import { playanim, talk } from '../toolkit/motion';
import type { RuleBook } from '../toolkit/RuleBook';
import type { SceneTask } from './SceneTask';

/** Three rooms of a seal house, each with a page of rules. Whoever breaks one stays there, as a seal. */
export class LevelCtrl_327_36 extends DialogCtrl {
  tasks!: readonly SceneTask[];
  rules!: RuleBook;
  drags!: DragSys;
  /** Falls between two rooms. It takes all touches, also while it cannot be seen. */
  curtain!: Node;
  /** A fright, and what becomes of the keeper. */
  fail!: Node;
  words!: Label;
  /** By their numbers. */
  bubbles!: Node;

  private _curTask!: SceneTask;
  /** Of who spoke last. */
  private mouth: Node | null = null;

  protected override async start(): Promise<void> {
    const { curtain, drags, node, rules, tasks } = this;
    node.emit(
      ADDHINTLIST,
      hintSteps(GameGlobal.currLevelData?.answer ?? '').map((step) => step.replace(/^.*/, '（$&）')),
    );
    node.on(DragSys.EventType.CLICK_NODE, () => void AudioManager.playEffect('300_ef_release'));
    for (const task of tasks) {
      this._curTask = task;
      task.node.active = true;
      drags.active = false;
      if (curtain.active) {
        void this.raiseCurtain();
        rules.button.active = true;
      }
      await task.run(this);
      if (!this.isCanCtrl) return;
      rules.button.active = false;
      if (task !== tasks.at(-1)) await this.lowerCurtain();
      node.emit(UPDATEHINT);
    }
    this.onGameSucc();
  }

  private async lowerCurtain(): Promise<void> {
    this.curtain.active = true;
    await tween(this.curtain).set({ opacity: 0 }).to(0.5, { opacity: 255 }, { easing: 'expoOut' }).run();
  }

  private async raiseCurtain(): Promise<void> {
    await tween(this.curtain).to(0.5, { opacity: 0 }, { easing: 'sineIn' }).run();
    this.curtain.active = false;
  }

  /** Speaks lines one after another, each beside whoever says it, and none while the rules are being read. */
  async say(lines: readonly DialogLine[]): Promise<void> {
    for (const line of lines) {
      if (this.rules.isOpen) await this.rules.untilClosed();
      const { id = 0 } = line;
      const speaker = this._curTask.speakers[id] as Node;
      this.bubbles.child(id).position = this.bubbles.pointOf(speaker.get('speech'));
      this.mouth = speaker.get('mouth');
      talk(this.mouth, true);
      await this.playDialogs(line);
      talk(this.mouth, false);
    }
  }

  /** Whoever speaks breaks off. */
  interrupt(): void {
    this.hush();
    gameEvents.emit(DialogSys.EventType.HIDE_ALL_DIALOG);
  }

  override endStory(): void {
    super.endStory();
    if (this.mouth) talk(this.mouth, false);
  }

  /** Says whether this broken rule ends the level. Only the first one does: no finger is heard after it. */
  settles(): boolean {
    if (!this.isCanCtrl || this.decided) return false;
    this.endStory();
    this.drags.active = false;
    Object.assign(this.curtain, { active: true, opacity: 0 });
    return true;
  }

  /** A fright, and the end. */
  async onFail(words: string): Promise<void> {
    await this.frighten(words);
    this.onGameFail();
  }

  private frighten(words: string): Promise<void> {
    void AudioManager.playEffect('300_ef_jumpScare');
    this.words.text = words;
    return playanim(this.fail);
  }

  /** Whoever is still here when the house closes stays, too. */
  protected override onLost(): void {
    if (!this.fail.active) void this.frighten('闭馆了，留下吧！');
  }
}

import { type Label, type Node, tween } from '../../engine';
import { GameGlobal } from '../../script/adapter/GameGlobal';
import { AudioManager } from '../../script/manager/AudioManager';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { ShiftCtrl } from '../toolkit/families/shifts/ShiftCtrl';
import { ADDHINTLIST, UPDATEHINT } from '../toolkit/LevelCtrl';
import { hintSteps } from '../toolkit/lines';
import { playanim } from '../toolkit/motion';

/** Three rooms of a seal house, each with a page of rules. Whoever breaks one stays there, as a seal. */
export class LevelCtrl_327_36 extends ShiftCtrl {
  drags!: DragSys;
  /** A fright, and what becomes of the keeper. */
  fail!: Node;
  words!: Label;

  protected override async start(): Promise<void> {
    const { curtain, drags, node, rules, tasks } = this;
    node.emit(
      ADDHINTLIST,
      hintSteps(GameGlobal.currLevelData?.answer ?? '').map((step) => step.replace(/^.*/, '（$&）')),
    );
    node.on(DragSys.EventType.CLICK_NODE, () => void AudioManager.playEffect('300_ef_release'));
    for (const task of tasks) {
      task.node.active = true;
      drags.active = false;
      if (curtain.active) {
        void this.raiseCurtain();
        rules.button.active = true;
      }
      await this.play(task);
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

  /** Nobody speaks while the rules are being read. */
  protected override async speak(line: DialogLine): Promise<void> {
    if (this.rules.isOpen) await this.rules.untilClosed();
    await super.speak(line);
  }

  /** A broken rule ends everything that was going on. */
  override settles(): boolean {
    if (!super.settles()) return false;
    this.endStory();
    this.drags.active = false;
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

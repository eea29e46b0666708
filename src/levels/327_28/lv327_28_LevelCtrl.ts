import type { Node } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { showOnly, showSplash, talk } from '../toolkit/motion';
import type { RuleBook } from '../toolkit/RuleBook';
import type { Task } from './Task';

/** A night shift in three scenes, each with a page of rules. Whoever breaks one gets to know his senior. */
export class lv327_28_LevelCtrl extends DialogCtrl {
  scene!: Node;
  tasks!: readonly Task[];
  rules!: RuleBook;
  /** It takes all touches, also while it cannot be seen. */
  blackMask!: Node;
  /** A fright for each broken rule. */
  overNode!: Node;
  /** The trainee's, and the senior's. */
  bubbles!: Node;
  private task!: Task;

  protected override async start(): Promise<void> {
    for (const [i, task] of this.tasks.entries()) {
      this.task = task;
      this.shownode(this.scene, i);
      this.rules.button.active = false;
      await task.run(this);
    }
    this.onGameSucc();
  }

  /** Speaks lines one after another, each above the head of whoever says it. */
  async say(lines: readonly DialogLine[]): Promise<void> {
    for (const line of lines) {
      const { id = 0 } = line;
      const speaker = id === 0 ? this.task.trainee : this.task.role;
      this.bubbles.child(id).position = this.bubbles.pointOf(speaker.get('above'));
      const mouth = speaker.get('mouth');
      talk(mouth, true);
      await this.playDialogs(line);
      talk(mouth, false);
    }
  }

  /** Settles when all is black; then it clears again. */
  darken(): Promise<void> {
    return showSplash(this, { black: this.blackMask, fade: 1, hold: 0 });
  }

  /** Changes the scene unseen; settles when all is clear again. */
  async playBlackMask(change = () => {}): Promise<void> {
    await this.darken();
    change();
    await this.wait(1);
  }

  private hasSettled = false;

  get isSettled(): boolean {
    return this.hasSettled || this.isOver;
  }

  /** Says whether this act decides the night. Only the first one does: no finger is heard after it. */
  settles(): boolean {
    if (this.isSettled) return false;
    this.hasSettled = true;
    this.isCanCtrl = false;
    Object.assign(this.blackMask, { active: true, opacity: 0 });
    return true;
  }

  async gameOver(fright: string): Promise<void> {
    void AudioManager.playEffect('300_ef_jumpScare');
    this.overNode.active = true;
    showOnly(this.overNode.get('frights'), fright);
    await this.wait(1);
    this.onGameFail();
  }
}

import type { Node } from '../../../../engine';
import { DialogCtrl } from '../../dialogue/DialogCtrl';
import type { DialogLine } from '../../dialogue/DialogLine';
import type { RuleBook } from '../../RuleBook';
import type { Task } from './Task';

/** A shift in several scenes, each with a page of rules. Whoever breaks one stays there. */
export abstract class ShiftCtrl extends DialogCtrl {
  tasks!: readonly Task[];
  rules!: RuleBook;
  /** Falls between two scenes. It takes all touches, also while it cannot be seen. */
  curtain!: Node;
  /** By the numbers of the speakers. */
  bubbles!: Node;

  /** The scene that is on. */
  private _curTask!: Task;

  /** Settles when the scene is passed. */
  protected play(task: Task): Promise<void> {
    this._curTask = task;
    return task.run(this);
  }

  /** Speaks lines one after another, each beside whoever says it. */
  async say(lines: readonly DialogLine[]): Promise<void> {
    for (const line of lines) await this.speak(line);
  }

  protected async speak(line: DialogLine): Promise<void> {
    const { id = 0 } = line;
    this.bubbles.child(id).position = this.bubbles.pointOf(this.speaker(id).get('speech'));
    await this.playDialogs(line);
  }

  private speaker(id: number): Node {
    return this._curTask.speakers[id] as Node;
  }

  protected override mouthOf(bubble: number): Node {
    return this.speaker(bubble).get('mouth');
  }

  private hasSettled = false;

  get isSettled(): boolean {
    return this.hasSettled || this.isOver;
  }

  /** Says whether this act decides the level. Only the first one does: no finger is heard after it. */
  settles(): boolean {
    if (this.isSettled) return false;
    this.hasSettled = true;
    this.isCanCtrl = false;
    Object.assign(this.curtain, { active: true, opacity: 0 });
    return true;
  }
}

import { Component, gameEvents, type Node, TOUCH_START } from '../../../../engine';
import { DialogSys } from '../../dialogue/DialogSys';
import { showOnly } from '../../motion';
import type { ShiftCtrl } from './ShiftCtrl';

/** One of the scenes: its things, and the script that runs among them. */
export abstract class Task<C extends ShiftCtrl = ShiftCtrl> extends Component {
  /** By the numbers of their bubbles. */
  speakers!: readonly Node[];

  protected level!: C;

  run(level: C): Promise<void> {
    this.level = level;
    return this.doTask();
  }

  protected abstract doTask(): Promise<void>;

  /** Settles when a page of rules has been found, and read. The guide points at it until then. */
  protected async showRule(rule: Node, guide: Node, page: number): Promise<void> {
    guide.active = true;
    await pressed(rule);
    gameEvents.emit(DialogSys.EventType.HIDE_ALL_DIALOG);
    guide.active = false;
    rule.active = false;
    await this.level.rules.open(page);
  }
}

/** Shows one of somebody's faces. */
export function feel(somebody: Node, mood: string): void {
  showOnly(somebody.get('face'), mood);
}

/** Settles when a finger comes down on a node. */
export const pressed = (node: Node): Promise<void> => new Promise((resolve) => node.once(TOUCH_START, () => resolve()));

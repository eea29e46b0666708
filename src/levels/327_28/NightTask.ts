import { Component, type Node, TOUCH_START } from '../../engine';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { showOnly } from '../toolkit/motion';
import type { lv327_28_LevelCtrl } from './lv327_28_LevelCtrl';

/** One of the scenes: its things, and the script that runs among them. */
export abstract class Task extends Component {
  /** Who is on his first night here. */
  trainee!: Node;
  /** Who has been here for longer than is good for anybody. */
  role!: Node;

  protected level!: lv327_28_LevelCtrl;

  /** Settles when the scene is passed. */
  run(level: lv327_28_LevelCtrl): Promise<void> {
    this.level = level;
    return this.doTask();
  }

  protected abstract doTask(): Promise<void>;

  /** The senior's other mouth. */
  protected showTeeth(): void {
    const mouth = this.role.get('mouth');
    this.level.shownode(mouth, 1);
    Object.assign(mouth, { active: true, opacity: 255 });
    feel(this.trainee, 'scared');
  }

  /** Ends the night with a fright, after what there is to say. Nobody who waits for it goes on. */
  protected async breakRule(fright: string, lines: readonly DialogLine[] = []): Promise<never> {
    this.showTeeth();
    await this.level.say(lines);
    await this.level.gameOver(fright);
    return new Promise(() => {});
  }
}

/** Shows one of somebody's faces. */
export function feel(somebody: Node, mood: string): void {
  showOnly(somebody.get('face'), mood);
}

/** Settles when a finger comes down on a node. */
export const touched = (node: Node): Promise<void> => new Promise((resolve) => node.once(TOUCH_START, () => resolve()));

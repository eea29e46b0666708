import type { Node } from '../../engine';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { feel, Task } from '../toolkit/families/shifts/Task';
import type { lv327_28_LevelCtrl } from './lv327_28_LevelCtrl';

/** One of the scenes of the night, with the two who are in all of them. */
export abstract class NightTask extends Task<lv327_28_LevelCtrl> {
  /** Who is on his first night here. */
  protected get trainee(): Node {
    return this.speakers[0] as Node;
  }

  /** The senior, who has been here for longer than is good for anybody. */
  protected get role(): Node {
    return this.speakers[1] as Node;
  }

  /** The senior's other mouth. */
  protected showTeeth(): void {
    const mouth = this.role.get('mouth');
    this.level.shownode(mouth, 1);
    Object.assign(mouth, { active: true, opacity: 255 });
    feel(this.trainee, 'scared');
  }

  /** Ends the night with a fright, after what there is to say. It never settles, so that its caller does not go on. */
  protected async breakRule(fright: string, lines: readonly DialogLine[] = []): Promise<never> {
    this.showTeeth();
    await this.level.say(lines);
    await this.level.gameOver(fright);
    return new Promise(() => {});
  }
}

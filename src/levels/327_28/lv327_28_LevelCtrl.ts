import type { Node } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { ShiftCtrl } from '../toolkit/families/shifts/ShiftCtrl';
import { showOnly, showSplash } from '../toolkit/motion';

/** A night shift in three scenes, each with a page of rules. Whoever breaks one gets to know his senior. */
export class lv327_28_LevelCtrl extends ShiftCtrl {
  scene!: Node;
  /** A fright for each broken rule. */
  overNode!: Node;

  protected override async start(): Promise<void> {
    for (const [i, task] of this.tasks.entries()) {
      this.shownode(this.scene, i);
      this.rules.button.active = false;
      await this.play(task);
    }
    this.onGameSucc();
  }

  /** Settles when all is black; then it clears again. */
  darken(): Promise<void> {
    return showSplash(this, { black: this.curtain, fade: 1, hold: 0 });
  }

  /** Changes the scene unseen; settles when all is clear again. */
  async playBlackMask(change = () => {}): Promise<void> {
    await this.darken();
    change();
    await this.wait(1);
  }

  async gameOver(fright: string): Promise<void> {
    void AudioManager.playEffect('300_ef_jumpScare');
    this.overNode.active = true;
    showOnly(this.overNode.get('frights'), fright);
    await this.wait(1);
    this.onGameFail();
  }
}

/*
 * Greets the player with a line, then lets one button win after a closing dialog and the other
 * lose at once.
 */
import { type Node, TOUCH_END } from '../../engine';
import { CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import { lines } from './lines';

/** Copy this folder to begin a level. */
export class EmptyCtrl extends LevelCtrl {
  winButton!: Node;
  loseButton!: Node;

  protected override start(): void {
    this.showDialog(lines.chooses);
    this.winButton.on(TOUCH_END, () => void this.finish(), this);
    this.loseButton.on(TOUCH_END, () => this.onGameFail(), this);
  }

  private async finish(): Promise<void> {
    this.node.emit(CLOSESETTIME);
    // Awaited, so that success comes only after the dialog.
    await this.playDialog(lines.rejoices);
    this.onGameSucc();
  }
}

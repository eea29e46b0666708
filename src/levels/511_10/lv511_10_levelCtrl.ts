import { Clips, type Node, tween } from '../../engine';
import { DoorsCtrl } from '../toolkit/families/doors/DoorsCtrl';
import { breaction, showOnly } from '../toolkit/motion';
import { lines } from './lines';

/** A boy is late for dinner, and his mother has closed ten doors. He comes a step nearer with each. */
export class lv511_10_levelCtrl extends DoorsCtrl {
  player!: Node;
  /** At the table, behind the last door. */
  mother!: Node;
  things!: Node;
  /** What takes their place in the end: the dishes, or somebody who was on time. */
  chores!: Node;
  tooLate!: Node;

  protected async opening(): Promise<void> {
    breaction(this.mother, 0.985);
    await this.playDialog(lines.comesHome);
    this.gudiemove();
  }

  protected override async stepForward(): Promise<void> {
    const clips = this.player.getComponent(Clips);
    clips?.play('lv511_10_move');
    await tween(this.player).by(0.5, { x: -14, y: 19 }).run();
    clips?.play('lv511_10_idle');
  }

  protected async allOpen(): Promise<void> {
    showOnly(this.mother, 'waits');
    await this.playDialog(lines.orders);
    this.mother.active = false;
    this.close(this.chores);
    await this.wait(1);
    this.onGameSucc();
  }

  protected override onLost(): void {
    this.close(this.tooLate);
  }

  private close(end: Node): void {
    this.things.active = false;
    this.player.active = false;
    end.active = true;
  }
}

import { Label, type Node, tween } from '../../engine';
import { DoorsCtrl } from '../toolkit/families/DoorsCtrl';
import { breaction, showOnly } from '../toolkit/motion';

const [LOCKED_IN, AGAIN, MINE] = [0, 1, 2];

/** A young lady has locked herself behind ten doors, and the butler has had enough. */
export class lv516_37_levelCtrl extends DoorsCtrl {
  player!: Node;
  /** The master of the house, on his way to her, and there. */
  role2!: Node;
  /** Behind the last door. */
  lady!: Node;

  protected async opening(): Promise<void> {
    for (const figure of [this.player, this.role2]) breaction(figure, 0.98);
    await this.playDialog(LOCKED_IN);
    this.look('grumpy');
    await this.playDialog(AGAIN);
    this.look('calm');
    this.gudiemove();
  }

  private look(face: string): void {
    showOnly(this.player.get('face'), face);
  }

  protected async allOpen(): Promise<void> {
    const { role2 } = this;
    this.look('proud');
    this.shownode(role2, 1);
    await tween(role2).to(1, { x: 270, y: -126 }).to(1, { x: 106, y: -58 }).run();
    this.shownode(role2, 0);
    showOnly(this.lady, 'caught');
    await this.playDialog(MINE);
    this.onGameSucc();
  }

  protected override onLost(): void {
    this.taunt.active = true;
    (this.taunt.get('words').getComponent(Label) as Label).text = '我先睡啦！';
    this.look('grumpy');
  }
}

import { type Node, tween, write } from '../../engine';
import { DoorsCtrl } from '../toolkit/families/doors/DoorsCtrl';
import { breaction, showOnly } from '../toolkit/motion';
import { lines, retorts, taunts } from './lines';

const [STANDS, WALKS] = [0, 1];

/** A young lady has locked herself behind ten doors, and the butler has had enough. */
export class lv516_37_levelCtrl extends DoorsCtrl {
  player!: Node;
  /** The master of the house, standing and walking. */
  role2!: Node;
  /** Behind the last door. */
  lady!: Node;

  protected async opening(): Promise<void> {
    for (const figure of [this.player, this.role2]) breaction(figure, 0.98);
    await this.playDialog(lines.calls);
    this.look('grumpy');
    // He leaves the work to others.
    this.shownode(this.role2, WALKS);
    tween(this.role2).to(1, { x: 460 }).start();
    await this.playDialog(lines.sighs);
    this.look('calm');
    this.gudiemove();
  }

  private look(face: string): void {
    showOnly(this.player.get('face'), face);
  }

  private calm = (): void => this.look('calm');

  /** One door less. */
  protected override async stepForward(): Promise<void> {
    if (this.gamestep === taunts.length) return;
    this.look('proud');
    this.rearm(this.calm, 1.5);
  }

  /** Each door has its own word for whoever tries it. */
  protected override scoffAt(thing = -1): void {
    this.say(retorts[this.gamestep]?.[thing] ?? (taunts[this.gamestep] as string));
  }

  private say(words: string): void {
    write(this.taunt.get('words'), words);
  }

  protected async allOpen(): Promise<void> {
    const { role2 } = this;
    this.unschedule(this.calm);
    this.look('proud');
    this.shownode(role2, WALKS);
    await tween(role2).to(1, { x: 270, y: -126 }).to(1, { x: 106, y: -58 }).run();
    this.shownode(role2, STANDS);
    showOnly(this.lady, 'caught');
    await this.playDialog(lines.triumphs);
    // She has not given up, and he knows who will have to open them.
    showOnly(this.lady, 'cosy');
    this.say('我再装十道！');
    this.taunt.active = true;
    this.look('grumpy');
    await this.wait(1);
    this.onGameSucc();
  }

  protected override onLost(): void {
    this.taunt.active = true;
    this.say('我先睡啦！');
    this.look('grumpy');
  }
}

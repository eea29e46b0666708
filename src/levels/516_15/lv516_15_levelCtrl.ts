import { type Node, tween, write } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, jellyCurveanim, NodeMoveanim, showSplash } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { captionsOf, caught, lineOf, rescued, rounds } from './lines';

const RIGHT = 2;
/** Which replies the buttons show, by the place of the right one. */
const orders = [
  [RIGHT, 1, 0],
  [1, RIGHT, 0],
  [1, 0, RIGHT],
] as const;

/** Seconds between the question and the replies. */
const GLANCE = 1.2;

/** A thief clears out the flat and sounds out the woman in the bath. She plays the fool until the police are there. */
export class lv516_15_levelCtrl extends LevelCtrl {
  /** His shadow on the glass: "asks" and "relieved" for each question, and "furious". */
  man!: Node;
  /** She listens, thinks, has given herself away, or plays the fool, for each question in another way. */
  girl!: Node;
  answernode!: Node;
  guide!: Node;
  /** Comes a street nearer with every right reply. */
  police!: Node;
  end!: Node;
  private plan = 0;

  protected override async start(): Promise<void> {
    this.answernode.active = false;
    this.guide.active = false;
    this.end.active = false;
    breaction(this.man);
    for (; this.plan < rounds.length; this.plan++) {
      await this.ShowProblem();
      const right = await this.reply();
      this.node.emit(CLOSEGUIDE);
      if (!right) return this.SmallFail();
    }
    await this.GameSuccess();
  }

  private async ShowProblem(): Promise<void> {
    this.shownode(this.man, 2 * this.plan);
    this.shownode(this.girl, 0);
    this.showDialog(lineOf(this.plan));
    // His question stays until it is answered.
    this.unschedule(this.closeDialog);
    await this.wait(GLANCE);
  }

  /** Settles with whether the player's reply fools him. */
  private async reply(): Promise<boolean> {
    const order = orders[(rounds[this.plan] as (typeof rounds)[number]).answer];
    const captions = captionsOf(this.plan);
    const buttons = this.answernode.children;
    buttons.forEach((button, slot) => {
      write(button.get('Label'), captions[order[slot] as number] as string);
    });
    this.shownode(this.girl, 1);
    this.guide.active = this.plan === 0;
    this.answernode.active = true;
    const picked = order[await choose(buttons)] as number;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.guide.active = false;
    this.answernode.active = false;
    this.react(picked === RIGHT);
    const line = lineOf(this.plan, picked);
    const heard = this.playDialog(line);
    // One of the replies is silence: her mouth must not move then.
    if (this.leveltextdata[line]?.clip === null) this.moveMouth(null);
    await heard;
    await this.wait(0.5);
    return picked === RIGHT;
  }

  private react(right: boolean): void {
    this.shownode(this.girl, right ? 3 + this.plan : 2);
    this.shownode(this.man, right ? 2 * this.plan + 1 : this.man.children.length - 1);
    if (!right) return;
    const left = rounds.length - this.plan - 1;
    write(this.police.get('way'), left ? `还有${left}条街` : '到楼下了！');
    void NodeMoveanim(this.police, { x: this.police.x + 37, y: this.police.y }, 0.8, 'sineOut');
  }

  private async SmallFail(): Promise<void> {
    await this.playDialog(caught);
    await this.moveOut();
    await this.wait(1);
    this.onGameFail();
  }

  /** He takes everything, the bath too. */
  private moveOut(): Promise<void> {
    this.end.active = true;
    const loot = (this.shownode(this.end, 0) as Node).get('loot');
    loot.scale = 0;
    return tween(loot).to(0.5, { scale: 1 }, { easing: 'backOut' }).run();
  }

  protected override onLost(): void {
    this.guide.active = false;
    if (!this.end.active) void this.moveOut();
  }

  private async GameSuccess(): Promise<void> {
    this.node.emit(CLOSESETTIME);
    await showSplash(this);
    this.end.active = true;
    const hall = this.shownode(this.end, 1) as Node;
    const [dooreff, role1, role2] = [hall.get('dooreff'), hall.get('role1'), hall.get('role2')];
    role2.active = false;
    this.playsound('lv516_15_door', true);
    await this.wait(1);
    await this.playDialog(rescued);
    dooreff.active = false;
    role1.active = false;
    await jellyCurveanim(role2);
    breaction(role2);
    await this.wait(2);
    this.onGameSucc();
  }
}

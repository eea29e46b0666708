import { type Node, Skeleton, TOUCH_END, tween, write } from '../../engine';
import { notYet } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { NodeMoveanim } from '../toolkit/motion';
import { lines } from './lines';
import type { Step } from './steps';

/** On a menu, the food comes after the two dishes that it lies on. */
const DISHES = 2;

/** Four people eat, and one of them was served something else. The player votes for him, three times. */
export abstract class lv507_System extends LevelCtrl {
  /** The first child of each acts. */
  peoples!: Node;
  /** A menu for each step. */
  items!: Node;
  select!: Node;
  eatbtn!: Node;
  /** Asks for a suspect. */
  ask!: Node;

  protected abstract readonly steps: readonly Step[];
  /** What people do when there is nothing to eat. */
  protected abstract readonly idle: string;
  /** Right votes so far, and with them the current step. */
  protected stepcount = 0;
  /** The food of this step is eaten, and people may be asked. */
  protected iseat = false;
  private isselect = 0;

  protected override start(): void {
    this.peoples.children.forEach((one, k) => {
      one.on(TOUCH_END, () => this.onClickSelect(k), this);
    });
    this.eatbtn.on(TOUCH_END, () => void this.eatbtnfun(), this);
    this.select.on(TOUCH_END, () => void this.onclickvote(), this);
    this.everybody(() => this.idle);
  }

  protected override update(): void {
    this.ask.active = this.iseat && !this.select.active;
  }

  /** Whoever was suspected wrongly weeps, and the undercover enjoys it. */
  protected override onLost(): void {
    this.iseat = false;
    this.select.active = false;
    this.says(this.step.undercover, '承让，是我！');
    this.scheduleOnce(this.closeDialog, 1.2);
    this.everybody((k) => (k === this.step.undercover ? 'smug' : k === this.isselect ? 'wronged' : 'shocked'));
  }

  protected get step(): Step {
    return this.steps[this.stepcount] as Step;
  }

  protected get menu(): Node {
    return this.items.child(this.stepcount);
  }

  protected actor(k: number): Skeleton {
    return this.peoples.child(k).child(0).getComponent(Skeleton) as Skeleton;
  }

  protected act(k: number, motion: string): void {
    this.actor(k).setCompleteListener(null);
    this.actor(k).setAnimation(motion, true);
  }

  protected everybody(motion: (k: number) => string): void {
    for (const k of this.peoples.children.keys()) this.act(k, motion(k));
  }

  /** Whether the undercover gives himself away. */
  protected abstract tells(k: number): boolean;

  protected motionOf(k: number, asked = false): string {
    const [civilian, undercover] = this.step[asked ? 'asked' : 'eaten'];
    return k === this.step.undercover && this.tells(k) ? undercover : civilian;
  }

  protected says(k: number, words: string): void {
    this.unschedule(this.closeDialog);
    write(this.shownode(this.dialogs, k)?.child(0), words);
  }

  protected async eatbtnfun(): Promise<void> {
    this.eatbtn.active = false;
    this.iseat = true;
    const food = this.menu.children.slice(DISHES);
    await Promise.all(food.map((piece) => tween(piece).to(0.5, { y: 200, opacity: 0 }).run()));
    // By now the food may have been served again.
    if (this.iseat) this.react();
  }

  protected react(): void {
    this.everybody((k) => this.motionOf(k));
  }

  private onClickSelect(k: number): void {
    if (this.eatbtn.active && !this.decided) {
      notYet(this.eatbtn);
      this.showDialog(lines.eatsFirst, k);
    }
    if (!this.iseat) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.isselect = k;
    this.everybody((other) => this.motionOf(other, other === k));
    this.says(k, '确定选我？');
    this.select.active = true;
  }

  private async onclickvote(): Promise<void> {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    if (this.isselect !== this.step.undercover) {
      this.onGameFail();
      return;
    }
    this.iseat = false;
    this.select.active = false;
    this.says(this.isselect, '被你猜中了');
    const isLast = this.stepcount === this.steps.length - 1;
    if (isLast) this.everybody((k) => (k === this.isselect ? 'caught' : 'cheers'));
    else this.act(this.isselect, 'caught');
    await this.wait(1.5);
    this.closeDialog();
    if (isLast) {
      this.onGameSucc();
      return;
    }
    this.everybody(() => this.idle);
    await this.changeitems();
  }

  /** The next menu takes the place of this one. */
  private async changeitems(): Promise<void> {
    const old = this.menu;
    void NodeMoveanim(old, { x: 600, y: old.y }).then(() => {
      old.active = false;
    });
    this.stepcount++;
    await NodeMoveanim(this.menu, { x: 0, y: this.menu.y });
    this.eatbtn.active = true;
  }
}

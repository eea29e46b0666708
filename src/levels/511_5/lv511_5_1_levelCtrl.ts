import { Nodefadeanim, showSplash } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { lv511_5_levelCtrl } from './lv511_5_levelCtrl';
import type { lv511_5_phone } from './lv511_5_phone';

const [CURTAIN, MOTHER, FATHER] = [0, 1, 2];

/** The red moon rises, and the family that knocks is not the family that writes. */
export class lv511_5_1_levelCtrl extends lv511_5_levelCtrl {
  phone!: lv511_5_phone;

  protected async tell(): Promise<void> {
    await this.getsUp();
    await this.readMessages();
    await showSplash(this);
    this.nextScene();

    const { btns } = this.parts('btns');
    await this.say(4);
    btns.active = true;
    const way = await choose(btns.children);
    this.closeDialog();
    await showSplash(this);
    if (way === 0) return this.gameove(CURTAIN, 24);
    this.nextScene();
    await this.looksOut();
    await showSplash(this);
    this.nextScene();

    if (await this.visit(7, 8)) {
      void this.leaves();
      await this.wait(0.7);
      return this.gameove(MOTHER, 25);
    }
    await this.say(9);
    await showSplash(this);
    this.nextScene();
    if (await this.visit(10, 11)) {
      await this.leaves();
      return this.gameove(FATHER, 26);
    }
    await this.say(12);
    await showSplash(this);
    this.nextScene();
    this.knock();
    await this.wait(2);
    this.onGameSucc();
  }

  private async getsUp(): Promise<void> {
    const { girl, phoneitem } = this.parts('girl', 'phoneitem');
    await this.wakes(this.scene);
    await this.wait(1);
    girl.child(2).active = true;
    await this.say(1);
    this.phoneLightsUp(this.scene);
    this.playsound('lv511_5_sj', true);
    await this.tapped(phoneitem);
  }

  private readMessages(): Promise<void> {
    const { phone } = this;
    phone.node.active = true;
    phone.unlocked = () => void this.say(2);
    phone.listed = () => {
      this.rule.button.active = true;
      void this.say(3);
    };
    return new Promise((resolve) => {
      phone.finished = resolve;
    });
  }

  /** One after another they come out to rehearse. */
  private async looksOut(): Promise<void> {
    this.parts('jd').jd.children.forEach((actor, k) => {
      actor.active = false;
      this.scheduleOnce(() => void Nodefadeanim(actor, true, { x: 0, y: 50 }), 0.5 * k);
    });
    await this.wait(1);
    await this.say(5);
    this.knock();
    await this.wait(0.6);
    await this.say(6);
  }

  private async gameove(ending: number, line: number): Promise<void> {
    const picture = this.showEnding(ending);
    if (ending !== CURTAIN) this.popUp(picture.child(1));
    await this.say(line);
    await this.wait(0.5);
    this.onGameFail();
  }
}

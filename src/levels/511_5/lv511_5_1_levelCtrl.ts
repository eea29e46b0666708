/*
 * Plays the first night as one long story: tell() awaits each step, moves on with nextScene() and
 * ends in either onGameSucc() or gameove(). She wakes, reads her phone, chooses at the window and
 * is visited twice; opening the door to either visitor loses. The base class calls tell() once the
 * sounds are loaded, and supplies visit(), say() and the scene lookup that the steps share.
 */
import { type Node, TOUCH_END } from '../../engine';
import type { Line } from '../toolkit/lines';
import { Nodefadeanim, showSplash } from '../toolkit/motion';
import { lines } from './lines';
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

    // Looked up only now, because parts() searches the scene that nextScene() has just made
    // current.
    const { btns } = this.parts('btns');
    this.showDialog(lines.wantsToLook);
    btns.active = true;
    const way = await this.chooseWay(btns);
    if (way === 0) return this.gameove(CURTAIN, lines.isSeen);
    this.nextScene();
    await this.looksOut();
    await showSplash(this);
    this.nextScene();

    if (await this.visit(lines.triesPeephole, lines.claimsToBeMother)) {
      // Not awaited: the visitor takes 0.5 s to vanish, so the wait of 0.7 s leaves a short pause
      // before the ending.
      void this.leaves();
      await this.wait(0.7);
      return this.gameove(MOTHER, lines.thanksHer);
    }
    await this.say(lines.sendsFather);
    await showSplash(this);
    this.nextScene();
    if (await this.visit(lines.claimsToBeFather, lines.readsDirections)) {
      await this.leaves();
      return this.gameove(FATHER, lines.isHungry);
    }
    await this.say(lines.missesScript);
    await showSplash(this);
    this.nextScene();
    // The knocking loops, so it goes on through these two seconds and the win comes in the middle
    // of it.
    this.knock();
    await this.wait(2);
    this.onGameSucc();
  }

  /** Until all is black she can change her mind. */
  private async chooseWay(btns: Node): Promise<number> {
    const way = await new Promise<number>((resolve) => {
      btns.children.forEach((button, i) => {
        button.on(TOUCH_END, () => {
          this.closeDialog();
          void showSplash(this).then(() => resolve(i));
        });
      });
    });
    btns.active = false;
    return way;
  }

  private async getsUp(): Promise<void> {
    const { girl, phoneitem } = this.parts('girl', 'phoneitem');
    await this.wakes(this.scene);
    await this.wait(1);
    girl.child(2).active = true;
    await this.say(lines.seesRed);
    this.phoneLightsUp(this.scene);
    this.playsound('lv511_5_sj', true);
    this.gudiemove();
    await this.tapped(phoneitem);
  }

  /**
   * Settles when the phone calls finished, which it does on going back with every message but the
   * advertisement read. All three handlers are called from touches, so setting them just after the
   * phone appears is early enough.
   */
  private readMessages(): Promise<void> {
    const { phone } = this;
    phone.node.active = true;
    phone.unlocked = () => this.showDialog(lines.countsMessages);
    phone.listed = () => {
      this.rule.button.active = true;
      this.showDialog(lines.readsAll);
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
    await this.say(lines.seesActors);
    this.knock();
    await this.wait(0.6);
    await this.say(lines.hearsKnocking);
  }

  /**
   * popUp() is not awaited, so the monster grows while the line is spoken; the level fails only
   * after the line and another half second.
   */
  private async gameove(ending: number, line: Line): Promise<void> {
    const picture = this.showEnding(ending);
    if (ending !== CURTAIN) this.popUp(picture.child(1));
    await this.say(line);
    await this.wait(0.5);
    this.onGameFail();
  }
}

/*
 * Plays the second night: a friend is let in, a note is read, glasses and a recipe are found, and
 * two mixtures of colours send the monsters home before she wakes. tell() awaits these steps in
 * turn; each returns a promise that settles once the player has done the task or the animation has
 * run. Refusing the friend branches off to the losing ending. Scene changes sit between the steps,
 * because each looks up its nodes in the current scene.
 */
import { type Node, TOUCH_END, tween } from '../../engine';
import { notYet } from '../../script/common/signs';
import { drag, lieThere } from '../toolkit/drag';
import { jellyCurveanim, showSplash } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { lines } from './lines';
import { lv511_5_levelCtrl } from './lv511_5_levelCtrl';

const [REFUSED, DREAM] = [0, 1];
/** The buttons of the telescope; red goes with either of the others. */
const [RED, GREEN] = [0, 1];

/** The third to knock is a friend, and two of them know more about moons than one. */
export class lv511_5_2_levelCtrl extends lv511_5_levelCtrl {
  protected async tell(): Promise<void> {
    this.rule.button.active = true;
    this.gudiemove();
    if (!(await this.visit(lines.isFriend, lines.wantsMoney))) {
      await this.say(lines.keepsMoney);
      await this.leaves();
      return this.refused();
    }
    await showSplash(this);
    this.nextScene();
    await this.say(lines.trustsFriend);
    await this.say(lines.mocksMonsters);
    await showSplash(this);
    this.nextScene();

    await this.say(lines.asksAboutMoon);
    this.parts('rect').rect.once(TOUCH_END, () => void this.rule.open(1));
    this.showDialog(lines.findsNote);
    await this.rule.untilClosed();
    this.nextScene();
    this.showDialog(lines.searchesFirst);
    await this.hunt();
    this.nextScene();
    await this.mixColours();
    await this.bwanim();
    await showSplash(this);
    await this.wakesAgain();
  }

  /** Settles at the telescope, once there are glasses to wear and a paper that says what to do. */
  private hunt(): Promise<void> {
    const { cabinet, scissor, rabbit, sunglasses, telescope, girl } = this.parts('cabinet', 'scissor', 'rabbit', 'sunglasses', 'telescope', 'girl');
    const spitball = rabbit.get('open/spitball');
    const finddata = { glasses: false, paper: false };
    cabinet.once(TOUCH_END, () => {
      this.shownode(cabinet, 1);
      scissor.active = true;
      sunglasses.active = true;
    });
    drag(this, scissor, {
      onto: rabbit,
      grow: 1,
      asGrabbed: true,
      silent: true,
      miss: (hand) => lieThere(scissor, hand),
      take: () => {
        rabbit.child(0).active = true;
      },
    });
    clickdragitemEvent(this, sunglasses, () => {
      sunglasses.active = false;
      finddata.glasses = true;
      this.shownode(girl, 1);
    });
    clickdragitemEvent(this, spitball, () => {
      spitball.active = false;
      finddata.paper = true;
      void this.rule.open(2);
    });
    return new Promise((resolve) => {
      // Registered with on, not once, since a touch that comes too early only earns a hint and she
      // has to try again. With neither thing found, the glasses are asked for first.
      telescope.on(TOUCH_END, () => {
        if (finddata.glasses && finddata.paper) return resolve();
        notYet(telescope);
        this.showDialog(finddata.glasses ? lines.needsRecipe : lines.needsGlasses);
      });
    });
  }

  /** Two colours at a time. Settles when the moon is yellow, its light is violet, and she has said so. */
  private mixColours(): Promise<void> {
    const { btns, hy, g } = this.parts('btns', 'hy', 'g');
    let pressed: number[] = [];
    return new Promise((resolve) => {
      const judge = async (one: number, other: number) => {
        // Sorted, so the order of touches doesn't matter: the third button and then red gives (2,
        // 0), becomes 0 and 2, and makes the violet light. The second and third give 1 and 2 and
        // fail on first; red twice gives 0 and 0 and fails on second.
        const [first, second] = [Math.min(one, other), Math.max(one, other)];
        if (first !== RED || second === RED) return this.showDialog(lines.isUnmoved);
        const [mixed, rest, line] = second === GREEN ? [hy, g, lines.turnsYellow] : [g, hy, lines.glowsViolet];
        if (mixed.active) return;
        mixed.active = true;
        // Read before the line is spoken. If both mixtures are made quickly, the first call has
        // false here and only the second settles the promise, after its own line; read later, the
        // first could settle it too early.
        const both = rest.active;
        await this.playDialog(line);
        if (both) resolve();
      };
      btns.children.forEach((button, i) => {
        button.on(TOUCH_END, () => {
          pressed.push(i);
          button.child(0).active = true;
          if (pressed.length < 2) {
            if (!this.speaks) this.showDialog(lines.needsSecond);
            return;
          }
          // The two numbers are handed over before pressed is emptied, and judge() is not awaited,
          // so the next pair can be started while she still speaks.
          void judge(...(pressed as [number, number]));
          pressed = [];
          for (const { children } of btns.children) (children[0] as Node).active = false;
        });
      });
    });
  }

  /** The moon beats three times, and then the monsters may go home. */
  private async bwanim(): Promise<void> {
    const { btns, hy, gy, bw } = this.parts('btns', 'hy', 'gy', 'bw');
    this.showDialog(lines.sendsThemHome);
    btns.active = false;
    await this.wait(0.5);
    for (let i = 0; i < 3; i++) {
      // Set anew for each beat, since the one before left the scale at 2. Both tweens last 0.5 s,
      // so awaiting the second keeps them in step, and three beats take 1.5 s.
      Object.assign(gy, { active: true, opacity: 155, scale: 1 });
      tween(gy).to(0.5, { scale: 2 }).start();
      hy.scale = 1;
      await tween(hy).to(0.5, { scale: 0.9 }).run();
    }
    gy.active = false;
    bw.active = true;
    bw.children.forEach((monster, k) => {
      monster.scale = 0;
      tween(monster)
        .wait(0.5 * k)
        .to(0.5, { scale: 0.5 })
        .to(0.5, { scale: 1 })
        .to(0.5, { opacity: 0 })
        .start();
    });
    // Monster k is gone after 0.5k + 1.5 seconds, that is 1.5 and 2 for the first two; a later one
    // would still be fading as the splash begins.
    await this.wait(2);
  }

  private async wakesAgain(): Promise<void> {
    this.closeDialog();
    const bed = this.showEnding(DREAM);
    await this.wakes(bed);
    await this.wait(0.5);
    this.phoneLightsUp(bed);
    await this.wait(0.5);
    bed.get('girl').child(2).active = true;
    // Not awaited, so that the message can arrive two seconds into her line instead of after it.
    void this.wait(2).then(() => this.bringMessage(bed.get('message')));
    await this.say(lines.wasDream);
    this.onGameSucc();
  }

  /** Some things were no dream. */
  private bringMessage(message: Node): void {
    this.playsound('lv511_5_sj', true);
    message.active = true;
    void jellyCurveanim(message);
  }

  /** Without a friend there is nobody to watch the balcony. */
  private async refused(): Promise<void> {
    // Father is shrunk to nothing before mother pops up, so that he doesn't stand there full size
    // beside her. Each grows for 0.5 s, and awaiting his tween covers hers as well.
    const [, mother, father] = this.showEnding(REFUSED).children as [Node, Node, Node];
    father.scale = 0;
    this.popUp(mother);
    await tween(father).to(0.5, { scale: 0.7 }).run();
    await this.say(lines.cameByBalcony);
    await this.say(lines.knowsHisLines);
    this.onGameFail();
  }
}

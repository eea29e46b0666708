import { Label, type Node, type Picture, Sprite } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, Nodefadeanim, playanim } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { lines, menu } from './lines';

interface Step {
  readonly asks: Line;
  readonly answer: number;
  /** Where the smoke covers the change, and how large it is. */
  readonly smoke: { readonly y: number; readonly scale: number };
}

const steps: readonly Step[] = [
  { asks: lines.asksFace, answer: 1, smoke: { y: 200, scale: 1 } },
  { asks: lines.asksFeatures, answer: 0, smoke: { y: 200, scale: 1 } },
  { asks: lines.asksFigure, answer: 0, smoke: { y: 150, scale: 1 } },
  { asks: lines.asksWaist, answer: 1, smoke: { y: 50, scale: 1 } },
  { asks: lines.asksLegs, answer: 1, smoke: { y: -150, scale: 2 } },
  { asks: lines.asksHair, answer: 2, smoke: { y: 200, scale: 1 } },
  { asks: lines.asksSkin, answer: 0, smoke: { y: 120, scale: 2 } },
];

/** Looks of her eyes, the mirror and the visitors. The first look, 0, is the one at the start. */
const DISPLEASED = 1;
const PLEASED = 2;
/** Only her eyes. */
const IN_TEARS = 3;

/** Before her future mother-in-law comes in she eats herself beautiful, and becomes what she eats. */
export class lv516_11_LevelCtrl extends LevelCtrl {
  /** What changes in each step. The first look of a part is the one before, then comes one for each offer. */
  boby!: readonly (readonly Node[])[];
  eyes!: Node;
  /** What she hears through the door. */
  scolding!: Node;
  mirror!: Node;
  crack!: Node;
  verdict!: Label;
  smog!: Node;
  man!: Node;
  nn!: Node;
  door!: Node;
  items!: Node;
  foodsp!: readonly (readonly Picture[])[];
  triumph!: Node;
  private iserr = false;
  /** What the last wrong food has made of her. The mirror shows it at the end. */
  private worstName = '魔镜';
  /** Whether she has eaten all there is. */
  private isready = false;

  protected override async start(): Promise<void> {
    await this.playDialog(lines.worries);
    for (const [i, step] of steps.entries()) await this.changegamestep(i, step);
    await this.gameEnd();
  }

  private async changegamestep(i: number, { asks, answer, smoke }: Step): Promise<void> {
    this.showDialog(asks);
    // Her question stays until she eats.
    this.unschedule(this.closeDialog);
    this.scheduleOnce(this.shutMouth, this.Dialogday);
    this.showselectfood(i);
    const pick = await choose(this.items.children);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.items.active = false;
    this.unschedule(this.shutMouth);
    this.closeDialog();
    this.node.emit(CLOSEGUIDE);
    void this.changebody(i, pick, smoke, pick === answer);
    await this.wait(0.5);
    if (pick !== answer) this.iserr = true;
  }

  private shutMouth(): void {
    this.moveMouth(null);
  }

  private showselectfood(i: number): void {
    this.items.children.forEach((offer, k) => {
      const food = offer.get('food').getComponent(Sprite);
      const name = offer.get('name').getComponent(Label);
      if (food) food.picture = this.foodsp[i]?.[k] ?? null;
      if (name) name.text = menu[i]?.[k]?.[0] ?? '';
    });
    this.items.active = true;
    if (i === 0) this.gudiemove();
  }

  private async changebody(i: number, pick: number, { y, scale }: Step['smoke'], right: boolean): Promise<void> {
    this.smog.y = y;
    this.smog.scale = scale;
    await playanim(this.smog.get('puff'));
    this.smog.get('puff').active = false;
    for (const part of this.boby[i] ?? []) this.shownode(part, pick + 1);
    const name = menu[i]?.[pick]?.[1] ?? '';
    this.verdict.text = name;
    if (!right) this.worstName = name;
    this.shownode(this.mirror, right ? PLEASED : DISPLEASED);
    this.shownode(this.eyes, right ? PLEASED : DISPLEASED);
    if (!right) this.crack.active = true;
    void jellyCurveanim(this.mirror.parent as Node);
  }

  private changeman(mood: number): void {
    this.shownode(this.man, mood);
    this.shownode(this.nn, mood);
  }

  private async gameEnd(): Promise<void> {
    this.isready = true;
    this.node.emit(CLOSESETTIME);
    await Nodefadeanim(this.door, false);
    if (this.iserr) {
      this.beRefused();
      await this.playDialog(lines.refusesHer);
      this.onGameFail();
    } else {
      this.changeman(PLEASED);
      this.triumph.active = true;
      await this.playDialog(lines.admiresHer);
      this.onGameSucc();
    }
  }

  private beRefused(): void {
    this.changeman(DISPLEASED);
    this.shownode(this.mirror, DISPLEASED);
    this.verdict.text = this.worstName;
    this.shownode(this.eyes, IN_TEARS);
  }

  protected override onLost(): void {
    this.door.active = false;
    this.beRefused();
    this.scolding.active = !this.isready;
  }
}

import { type Node, overlaps, type Picture, Sprite, tween, write } from '../../engine';
import { notYet } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, drag, errAnim } from '../toolkit/drag';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefadeanim, Nodefillanim, playanim, showOnly } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { heroine, heroineSpeaks } from './art';
import { foodNamedata, lines, worries } from './lines';

/** The right offer in each step, and how high on her it works. */
const answer = [2, 0, 2, 0, 1] as const;
const height = [90, 130, -40, 20, 10] as const;
const SCALES = 3;
/** The sounds that some offers make: the key is the step and the number of the offer. */
const sounds: Readonly<Record<string, string>> = { '00': 'lv516_20_dq', '10': 'lv516_20_jd' };

/** Who speaks from which bubble. */
const [HER, HIM] = [0, 2];
/** How it ends on the river. */
const [TOGETHER, ALONE] = [0, 1];
/** The things that she takes, in this order. */
const [CLOUD, PILL, GOWN] = [0, 1, 2];
/** Seconds that she worries before anything is offered. */
const WORRY = 1;

/** The white snake has an hour to become a lady again: her lover is already at the gate. */
export class lv516_20_LevelCtrl extends LevelCtrl {
  /** As a snake, and then half a lady. */
  she!: Node;
  people!: Node;
  /** How she looks by now. */
  self!: Node;
  mouth!: Node;
  /** What she makes of a wrong try. */
  protest!: Node;
  /** What is on her skin: as she came, and what each offer makes of it. */
  scales!: Node;
  cloud!: Node;
  lightning!: Node;
  pill!: Node;
  maid!: Node;
  items!: Node;
  /** The pictures of the offers, three for each step. */
  foodsp!: readonly Picture[];
  /** An offer at work on her. */
  itemanimnodes!: Node;
  smog!: Node;
  man!: Node;
  door!: Node;
  /** The two in a boat, or he alone. */
  river!: Node;

  /** Which of the three things she can take now. */
  private gate = -1;
  private readonly skindata: number[] = [];
  private iserr = false;

  protected override async start(): Promise<void> {
    for (const figure of [this.people, this.man, this.she]) breaction(figure);
    this.people.active = false;
    this.dragitemEvent(this.cloud, this.she, CLOUD, this.strike);
    this.dragitemEvent(this.pill, this.she, PILL, this.turnHuman);
    this.dragitemEvent(this.maid, this.people, GOWN, this.dress);
    await this.perform(() => this.playDialog(lines.isSnake));
    this.gate = CLOUD;
    this.gudiemove();
  }

  private dragitemEvent(thing: Node, onto: Node, gate: number, then: () => Promise<void>): void {
    drag(this, thing, {
      onto: () => (this.gate === gate ? [onto] : []),
      takenSound: null,
      take: () => void then.call(this),
      miss: (hand) => (overlaps(areaOf(hand.child(0)), areaOf(this.her)) ? this.putOff(gate) : this.refuse(hand)),
    });
  }

  private get her(): Node {
    return this.she.active ? this.she : this.people;
  }

  /** It is not its turn yet, and she says why. */
  private putOff(gate: number): void {
    notYet(this.her);
    if (!this.she.active || !this.she.get('snake').active) this.showDialog(lines.dressCanWait);
    else this.showDialog(gate === PILL ? lines.hasNoHands : lines.hasNoShoulders);
  }

  private async refuse(hand: Node): Promise<void> {
    this.protest.active = true;
    this.rearm(this.calmDown, 1.5);
    await errAnim(this, hand, { cuts: true });
  }

  private calmDown(): void {
    this.protest.active = false;
  }

  private async strike(): Promise<void> {
    await this.shedSkin();
    this.gate = PILL;
    this.showDialog(lines.needsLegs);
  }

  private async shedSkin(): Promise<void> {
    const { lightning, she } = this;
    this.playsound('lv516_20_dl');
    await Nodefillanim(lightning);
    lightning.active = false;
    await playanim(she.child(0));
    this.playsound('lv306_16_2', true);
    void jellyCurveanim(this.shownode(she, 1) as Node);
  }

  private async turnHuman(): Promise<void> {
    this.she.active = false;
    this.playsound('lv306_16_2', true);
    await jellyCurveanim(this.people);
    for (const step of answer.keys()) await this.changegamestep(step);
    this.node.emit(CLOSESETTIME);
    this.gate = GOWN;
    this.showDialog(lines.wantsDress);
  }

  private async changegamestep(step: number): Promise<void> {
    const { items } = this;
    this.showDialog(worries[step] as Line);
    // It stays until the player has an answer.
    this.unschedule(this.closeDialog);
    await this.wait(WORRY);
    items.children.forEach((offer, i) => {
      Object.assign(offer, { opacity: 255, y: 25 });
      (offer.get('food').getComponent(Sprite) as Sprite).picture = this.foodsp[3 * step + i] as Picture;
      write(offer.get('name'), foodNamedata[step]?.[i] ?? '');
    });
    items.active = true;
    items.y = -550;
    tween(items).to(0.5, { y: -360 }, { easing: 'cubicIn' }).start();
    const pick = await choose(items.children);
    this.closeDialog();
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    items.y = -360;
    items.children.forEach((offer, i) => {
      if (i === pick) tween(offer).wait(0.5).to(0.5, { opacity: 0 }).start();
      else tween(offer).to(0.5, { y: -170 }, { easing: 'cubicIn' }).start();
    });
    await this.perform(() => this.wait(1));
    items.active = false;
    this.node.emit(CLOSEGUIDE);
    await this.changebody(step, pick);
    this.playsound('lv306_16_2', true);
    await this.wait(0.5);
    if (pick !== answer[step]) this.iserr = true;
  }

  private async changebody(step: number, pick: number): Promise<void> {
    const { itemanimnodes, smog, scales } = this;
    this.skindata[step] = pick;
    (itemanimnodes.getComponent(Sprite) as Sprite).picture = this.foodsp[3 * step + pick] as Picture;
    smog.y = itemanimnodes.y = height[step] as number;
    const sound = sounds[`${step}${pick}`];
    if (sound) this.playsound(sound);
    await playanim(itemanimnodes);
    itemanimnodes.active = false;
    const puff = playanim(smog);
    this.redraw();
    if (step === SCALES) {
      const left = this.shownode(scales, pick + 1) as Node;
      // What is scraped off is gone.
      if (pick === answer[SCALES]) void Nodefadeanim(left, false);
    }
    await puff;
    smog.active = false;
  }

  private redraw(dressed = false): void {
    (this.self.getComponent(Sprite) as Sprite).picture = heroine(this.skindata, dressed);
    (this.mouth.getComponent(Sprite) as Sprite).picture = heroineSpeaks(this.skindata);
  }

  private dress(): Promise<void> {
    return this.perform(() => this.meetHim());
  }

  private async meetHim(): Promise<void> {
    const puff = playanim(this.smog);
    this.redraw(true);
    await puff;
    this.smog.active = false;
    showOnly(this.man, 'stands');
    await Nodefadeanim(this.door, false);
    if (this.iserr) {
      await this.kick();
      return this.onGameFail();
    }
    await this.playDialog(lines.praises);
    this.man.get('stands/pleased').active = true;
    this.people.active = false;
    this.embark(TOGETHER);
    await this.wait(1);
    this.onGameSucc();
  }

  private async kick(): Promise<void> {
    const { man, people } = this;
    man.get('stands/surprised').active = true;
    await this.wait(0.5);
    showOnly(man, 'kicks');
    const flash = man.get('kicks/flash');
    flash.scale = 0;
    this.playsound('lv516_20_tz');
    tween(flash).to(0.5, { scale: 1 }).to(0.2, { scale: 0 }).start();
    await tween(people).to(0.5, { x: -520, y: 250, angle: 360 }).run();
    await this.playDialog(lines.kicks);
  }

  private embark(who: number): void {
    this.man.active = false;
    this.river.active = true;
    this.shownode(this.river, who);
  }

  protected override onLost(): void {
    if (this.iserr && this.gate === GOWN) return;
    this.items.active = false;
    this.door.active = false;
    this.embark(ALONE);
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === HER) return this.people.active ? this.mouth : this.she.get('half/mouth');
    if (bubble !== HIM) return null;
    return this.man.get(this.iserr ? 'kicks/he/mouth' : 'stands/mouth');
  }
}

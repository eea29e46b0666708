import { type Label, type Node, type Picture, type Sprite, stopTweens, TOUCH_CANCEL, TOUCH_END, tween } from '../../engine';
import { isTap } from '../../script/common/signs';
import { bringBubble } from '../toolkit/bubbles';
import { drag, errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, Nodefadeanim, type Turns } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { fearsDrain, offersBath, offersCard, pitiesDuck, remarks, sniffs } from './lines';

/** How each thing that helps is shown at work, by its number. The things after these give her away. */
const reactions = ['turns', 'turns', 'rises', 'stays', 'stays', 'stays', 'rises', 'stays'] as const;
const RING = 8;
const SOCKS = 9;

const headshake: Turns = [
  [0.1, 4],
  [0.2, -4],
  [0.1, 0],
];

/** A girl under water who breathes through whatever she is given, while somebody looks for her. */
export class lv110_1_LevelCtrl extends LevelCtrl {
  /** What she can be given, and the same things at work, both by number. */
  items!: readonly Node[];
  overnode!: readonly Node[];
  /** Neither gives her air: she only says something about them. */
  duck!: Node;
  drain!: Node;
  /** The locker's door, in front of some of the things. */
  click_men!: Node;

  people!: Node;
  face!: Sprite;
  /** Her hands: on her mouth, and paddling. */
  wu!: Node;
  shou!: Node;
  qipao_ani!: Node;
  /** The swimming ring that she floats up with, and what is around her head when she is found or dizzy. */
  quan!: Node;
  fright!: Node;
  yun!: Node;
  /** The socks with their stench, "qi", and the hand that reaches for her in the end. */
  fail_1!: Node;
  failnode!: Node;

  bed_people!: Node;
  his!: Sprite;
  /** His looks at each thing, and once he has found her or gives up. */
  moods!: readonly Picture[];
  gotcha!: Picture;
  beaten!: Picture;

  /** Her looks: holding on, breathing, found, dizzy, and out of the water. */
  holding!: Picture;
  sucking!: Picture;
  found!: Picture;
  dizzy!: Picture;
  saved!: Picture;
  medal!: Node;
  /** How many breaths she has had. */
  count!: Label;

  private plan = 0;

  protected override readonly wakesFinger = false;

  protected override onLoad(): void {
    super.onLoad();
    // Her bubble hangs down into the water, where it covers none of the things.
    const bubble = this.dialogs.child(0);
    Object.assign(bubble.child(0), { scaleY: -1, anchorY: 1 });
    bringBubble(bubble, bubble.position, -44);
    breaction(this.people);
    this.work(false);
    clickdragitemEvent(this, this.click_men, () => void this.perform(() => this.openDoor()));
    const miss = () => errAnim(this, this.people, { turns: headshake });
    this.items.forEach((item, i) => {
      drag(this, item, {
        onto: this.people,
        hit: 'anchor',
        grow: 1,
        takenSound: null,
        picked: () => i === SOCKS && this.showDialog(sniffs),
        miss,
        take: () => void this.perform(() => this.Check(i)),
      });
    });
    const keepDuck = () => {
      this.showDialog(pitiesDuck);
      return miss();
    };
    drag(this, this.duck, { onto: [], grow: 1, miss: keepDuck, take: () => {} });
    this.duck.on(TOUCH_END, (touch) => isTap(touch) && this.answer(pitiesDuck));
    for (const type of [TOUCH_END, TOUCH_CANCEL]) this.drain.on(type, () => this.answer(fearsDrain));
  }

  private answer(line: Line): void {
    if (this.isFree) this.showDialog(line);
  }

  protected override start(): void {
    this.gudiemove();
  }

  private async openDoor(): Promise<void> {
    await Nodefadeanim(this.click_men, false);
    this.click_men.active = false;
  }

  private async Check(i: number): Promise<void> {
    stopTweens(this.people);
    Object.assign(this.people, { scaleY: 1, angle: 0 });
    this.showDialog(remarks[i] as Line);
    this.his.picture = this.moods[i] as Picture;
    this.work(true);
    const reaction = reactions[i];
    if (!reaction) return i === RING ? this.floatUp() : this.smell();
    await this[reaction](this.overnode[i] as Node);
    this.work(false);
    this.count.text = `${++this.plan}/${reactions.length}`;
    if (this.plan === reactions.length) await this.SuccessAni();
  }

  /** The bubble grows out of the mouth. */
  override showDialog(line: Line): void {
    super.showDialog(line);
    const bubble = this.dialogs.children.find(({ active }) => active);
    if (!bubble) return;
    stopTweens(bubble);
    bubble.scale = 0;
    tween(bubble)
      .to(0.5, { scaleX: 1, scaleY: bubble.child(0).scaleY })
      .start();
  }

  private work(on: boolean): void {
    this.qipao_ani.active = on;
    this.wu.active = !on;
    this.shou.active = on;
    this.face.picture = on ? this.sucking : this.holding;
  }

  private async turns(thing: Node): Promise<void> {
    thing.active = true;
    this.shownode(thing, 0);
    await this.wait(0.5);
    this.shownode(thing, 1);
    await this.wait(0.5);
    await Nodefadeanim(thing, false);
  }

  private async rises(thing: Node): Promise<void> {
    thing.active = true;
    this.shownode(thing, 0);
    await this.wait(1);
    const used = this.shownode(thing, 1) as Node;
    tween(used).by(0.5, { y: 100 }).start();
    await Nodefadeanim(thing, false);
  }

  private async stays(thing: Node): Promise<void> {
    thing.active = true;
    await this.wait(1.5);
    await Nodefadeanim(thing, false);
  }

  private async SuccessAni(): Promise<void> {
    this.his.picture = this.beaten;
    await tween(this.bed_people).by(1, { x: 400, opacity: -255 }).run();
    this.face.picture = this.saved;
    this.wu.active = false;
    this.medal.active = true;
    await this.rise(0.5);
    await this.wait(1);
    this.onGameSucc();
  }

  private rise(seconds: number): Promise<void> {
    return tween(this.people).by(seconds, { y: 150 }).run();
  }

  /** With a swimming ring, nobody stays down. */
  private async floatUp(): Promise<void> {
    this.shou.active = false;
    this.quan.active = true;
    const bubble = this.dialogs.child(0);
    bubble.y += 150;
    await this.rise(1);
    this.beFound();
    await this.wait(1.5);
    this.showDialog(offersCard);
    await this.wait(2.5);
    await this.FailAni();
  }

  private async smell(): Promise<void> {
    const cloud = this.fail_1.get('qi');
    this.fail_1.active = true;
    cloud.scale = 0;
    await tween(cloud).to(0.5, { scale: 1 }).to(0.5, { scale: 0 }).to(0.5, { scale: 1 }).to(0.5, { scale: 0 }).wait(0.5).run();
    this.fail_1.active = false;
    this.work(false);
    this.face.picture = this.dizzy;
    this.yun.active = true;
    await this.rise(1);
    this.yun.active = false;
    this.beFound();
    this.showDialog(offersBath);
    await this.wait(2.5);
    await this.FailAni();
  }

  private beFound(): void {
    this.fright.active = true;
    this.face.picture = this.found;
    this.his.picture = this.gotcha;
  }

  private async FailAni(): Promise<void> {
    const [di, zhuazi] = [this.failnode.get('di'), this.failnode.get('zhuazi')];
    this.failnode.active = true;
    zhuazi.opacity = 0;
    await Nodefadeanim(di);
    await tween(zhuazi).to(0.1, { x: -100, y: -100, opacity: 255 }).run();
    await this.wait(1);
    this.onGameFail();
  }

  /** When time runs out, too, she has to come up for air. */
  protected override onLost(): void {
    this.beFound();
  }
}

import type { Mood } from '../../art/people';
import { distance, type Label, type Node, type Picture, SCROLLING, type ScrollView, Sprite, TOUCH_END, tween, write } from '../../engine';
import { Alive, isTap } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag, errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, Nodefadeanim } from '../toolkit/motion';
import { denies, explanations, gloats, pleads, type Remark } from './lines';

/** What each cup has cost. */
const numlist = [1, 520, 300, 1314, 66, 1988, 320, 24, 788, 99] as const;
const allnum = numlist.reduce<number>((sum, price) => sum + price, 0);

type Faces = Readonly<Partial<Record<Mood, Picture>>>;

/** Units that a cup flies in a second. */
const SPEED = 400;

const { FINDWORD_SUCCESS } = AudioManager.audioName;

/** A flat to pan through, in which ten cups stand about, and what they have cost adds up. */
export class Level_77_60 extends LevelCtrl {
  scrollView!: ScrollView;
  /** The cups by their numbers, and how they look on the rail. */
  cups!: readonly Node[];
  icon_sprite!: readonly Picture[];
  /** The rail on which the finds are hung up, one after another. */
  content!: Node;
  /** The sum of the prices that have been found out. */
  count!: Label;
  /** The price that pops up. */
  title!: Label;

  /** Each of these gives way to what is behind it. */
  blind!: Node;
  sill!: Node;
  door!: Node;
  doorway!: Node;
  fridge!: Node;
  inFridge!: Node;
  wall!: Node;
  hole!: Node;
  hammer!: Node;

  /** The couple, their faces, and how these look in each mood. */
  couple!: Node;
  him!: Sprite;
  her!: Sprite;
  his!: Faces;
  hers!: Faces;
  ending!: Node;

  private plannum = 0;
  private shownum = 0;
  private localnum = 0;

  /** The room stands still while a cup comes forward. */
  protected override onLock(may: boolean): void {
    this.scrollView.enabled = may;
  }

  protected override onLoad(): void {
    super.onLoad();
    this.keepInside();
    this.cups.forEach((cup, id) => {
      this.once(cup, () => void this.take(id));
    });
    this.once(this.blind, () => {
      this.playsound('77_60_1_11', true);
      this.sill.active = true;
      void Nodefadeanim(this.blind, false, { x: 0, y: 100, keepPos: true });
    });
    this.once(this.door, () => this.open(this.door, this.doorway, '77_60_1_12'));
    this.once(this.fridge, () => this.open(this.fridge, this.inFridge, '77_60_1_13'));
    for (const { node } of this.scrollView.node.getComponentsInChildren(Alive))
      node.on(TOUCH_END, (touch) => {
        if (isTap(touch) && !this.speaks && !this.decided) this.remark(gloats);
      });
    drag(this, this.hammer, {
      onto: this.wall,
      hit: 'anchor',
      grow: 1,
      silent: true,
      // She fears for her wall.
      picked: () => {
        this.her.picture = this.hers.scared as Picture;
      },
      miss: (hand) => {
        this.remark(pleads);
        return errAnim(this, hand);
      },
      take: () => void this.perform(() => this.strike()),
    });
  }

  protected override start(): void {
    for (const figure of this.couple.children) breaction(figure, 1.02, { rest: figure.scaleY });
    this.scrollView.scrollTo({ x: 1 });
    this.gudiemove();
    this.remark(denies);
  }

  /** The price of the latest find is counted up: by hundreds first, then one by one. */
  protected override update(): void {
    const rest = this.shownum - this.localnum;
    if (rest === 0) return;
    this.localnum += rest >= 100 ? 100 : 1;
    this.count.text = `${this.localnum}/${allnum}`;
  }

  /** There is nothing to be seen beyond the walls, not even for a moment. */
  private keepInside(): void {
    const { node, content } = this.scrollView;
    const most = (content.width - node.width) / 2;
    node.on(SCROLLING, () => {
      content.x = Math.min(most, Math.max(-most, content.x));
    });
  }

  private once(thing: Node, open: () => void): void {
    const answer = () => {
      thing.off(TOUCH_END, tap);
      open();
    };
    const tap = () => this.whenFree(thing, answer);
    thing.on(TOUCH_END, tap);
  }

  private open(closed: Node, behind: Node, sound: string): void {
    this.playsound(sound, true);
    closed.active = false;
    behind.active = true;
  }

  private async strike(): Promise<void> {
    const { hammer, wall } = this;
    this.playsound('77_60_1_14', true);
    Object.assign(hammer, { active: true, opacity: 255, angle: -50, position: { x: wall.x + 70, y: wall.y - 20 } });
    await tween(hammer).to(0.3, { angle: 20 }).to(0.2, { angle: -50 }).to(0.3, { angle: 20 }, { easing: 'backIn' }).wait(0.2).run();
    hammer.active = false;
    this.open(wall, this.hole, '77_60_1_15');
  }

  /** A cup comes forward, is explained, and goes to the others. */
  private async take(id: number): Promise<void> {
    const cup = this.cups[id] as Node;
    await this.perform(() => this.comeForward(cup));
    void this.ShowTitle(id);
    void this.hangUp(cup, id);
    AudioManager.stopAllEffects();
    this.remark(explanations[id] as Remark);
  }

  private async comeForward(cup: Node): Promise<void> {
    void AudioManager.playEffect(FINDWORD_SUCCESS);
    cup.moveTo(this.draglayer, { keepPlace: true });
    const middle = { x: 0, y: 0 };
    await tween(cup)
      .to(distance(cup.position, middle) / SPEED, { ...middle, angle: 0, scale: 1.3 })
      .run();
  }

  protected override mouthOf(bubble: number): Node {
    return this.couple.child(bubble).get('mouth');
  }

  private remark(remark: Remark): void {
    this.him.picture = this.his[remark.his] as Picture;
    this.her.picture = this.hers[remark.hers] as Picture;
    this.showDialog(remark);
  }

  private async ShowTitle(id: number): Promise<void> {
    const price = numlist[id] as number;
    const { node } = this.title;
    this.title.text = `+${price}`;
    Object.assign(node, { active: true, y: 290 });
    await tween(node).by(0.5, { y: 100 }).run();
    node.active = false;
    this.shownum += price;
    if (this.shownum < allnum) return;
    this.couple.active = false;
    this.ending.active = true;
    await this.wait(1);
    this.onGameSucc();
  }

  private async hangUp(cup: Node, id: number): Promise<void> {
    const slot = this.content.child(this.plannum++);
    await this.wait(0.5);
    await tween(cup)
      .to(1, { ...this.draglayer.pointOf(slot), scale: 0 })
      .run();
    cup.destroy();
    const icon = slot.get('icon').getComponent(Sprite);
    if (icon) icon.picture = this.icon_sprite[id] as Picture;
    write(slot.get('num'), `${numlist[id]}`);
  }
}

import { type Label, type Node, overlaps, type Picture, Sprite, stopTweens, TOUCH_START, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, drag, errAnim, moveItem } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, playanim, showOnly, talk } from '../toolkit/motion';
import { lines } from './lines';

const LEG = 0;
const [EGG, CHIVES, MUSHROOM] = [7, 8, 9];

/** How far her arm turns into the rice, and up to her mouth. */
const [DIP, LIFT] = [10, -56];

/** A small girl with an enormous bowl of rice wants ten dishes to go with it. */
export class lv516_4_levelCtrl extends LevelCtrl {
  people!: Node;
  /** Her "portions" go one by one, whatever she eats. */
  bowl!: Node;
  handleft!: Node;
  handright!: Node;
  /** Ten dishes; the last three have to be won first. */
  dishes!: Node[];
  /** How each looks between her chopsticks. */
  rices!: Picture[];
  /** Grain, scissors and kettle, and where they belong. */
  tools!: Node[];
  places!: Node[];
  /** What the scissors leave in the pot. */
  stubble!: Node;
  /** The kettle at work. */
  kettle!: Node;
  /** The empty plates. */
  pile!: Node;
  eaten!: Label;
  /** What the hen makes of the menu. */
  cackle!: Node;
  /** After the meal, and without one. */
  dessert!: Node;
  vision!: Node;

  private step = 0;

  protected override async start(): Promise<void> {
    this.node.on(TOUCH_START, () => void AudioManager.playEffect(AudioManager.audioName.BUTTON), this);
    const [grain, scissors, kettle] = this.tools as [Node, Node, Node];
    const [hen, chives, log] = this.places as [Node, Node, Node];
    this.offer(grain, hen, () => this.grow(EGG), lines.refusesGrain);
    this.offer(scissors, chives, () => void this.cutChives(), lines.refusesScissors);
    this.offer(kettle, log, () => void this.waterLog(), lines.refusesWater);
    for (const id of this.dishes.keys()) if (id !== CHIVES) this.serve(id);
    breaction(this.people, 0.98);
    this.handstate(true);
    await this.perform(() => this.playDialog(lines.isHungry));
    this.gudiemove();
  }

  /** She may say why a thing is none of her dishes. */
  private offer(thing: Node, onto: Node, take: () => void, inedible: Line | null = null): void {
    drag(this, thing, { ...moveItem(this), onto, take, miss: (hand) => this.refuse(hand, inedible) });
  }

  private serve(id: number): void {
    this.offer(this.dishes[id] as Node, this.bowl, () => void this.eatfood(id));
  }

  private async refuse(hand: Node, inedible: Line | null): Promise<void> {
    this.look('cross');
    this.showDialog(inedible && overlaps(areaOf(this.bowl), hand.stageBox()) ? inedible : lines.waits);
    await errAnim(this, hand);
    this.look('hungry');
  }

  private look(face: string): void {
    showOnly(this.people.get('she/face'), face);
  }

  /** Her hands sway while she waits. */
  private handstate(sway: boolean): void {
    for (const [hand, angle] of [
      [this.handleft, 5],
      [this.handright, -5],
    ] as const) {
      stopTweens(hand);
      hand.angle = 0;
      if (sway) tween(hand).to(0.5, { angle }).to(0.5, { angle: 0 }).forever().start();
    }
  }

  private async eatfood(id: number): Promise<void> {
    await this.perform(() => this.takeBite(id));
    this.pile.child(this.step).active = true;
    const eaten = ++this.step;
    this.eaten.text = `${eaten}/10`;
    const mouth = this.mouthOf();
    this.moveMouth(null);
    talk(mouth, true);
    await this.wait(0.8);
    // Her mouth may be full again by now.
    if (eaten < this.step) return;
    talk(mouth, false);
    if (eaten === 10) await this.finishMeal();
    else {
      this.look('hungry');
      this.showDialog(lines.wantsMore);
    }
  }

  private async takeBite(id: number): Promise<void> {
    const { handleft } = this;
    const bite = handleft.get('bite');
    this.handstate(false);
    (bite.getComponent(Sprite) as Sprite).picture = this.rices[id] as Picture;
    await tween(handleft).to(0.2, { angle: DIP }).run();
    bite.active = true;
    this.bowl.get('portions').child(this.step).active = false;
    this.look('eager');
    if (id === LEG || id === EGG) this.alarm();
    await tween(handleft).to(0.3, { angle: LIFT }).run();
    bite.active = false;
    await tween(handleft).to(0.1, { angle: 0 }).run();
    this.handstate(true);
  }

  private async finishMeal(): Promise<void> {
    this.look('full');
    await this.playDialog(lines.isFull);
    this.closeDialog();
    this.unschedule(this.calmHen);
    showOnly(this.cackle, 'pleads');
    this.dessert.active = true;
    await this.wait(1);
    this.onGameSucc();
  }

  /** The hen knows what is being eaten. */
  private alarm(): void {
    showOnly(this.cackle, 'gasps');
    this.rearm(this.calmHen, 1.5);
  }

  private calmHen(): void {
    this.shownode(this.cackle, -1);
  }

  private grow(id: number): void {
    const dish = this.dishes[id] as Node;
    Object.assign(dish, { active: true, scale: 0 });
    tween(dish)
      .to(0.5, { scale: 1 })
      .call(() => beckon(dish))
      .start();
  }

  private async cutChives(): Promise<void> {
    const chives = this.dishes[CHIVES] as Node;
    this.stubble.active = true;
    await tween(chives).by(0.5, { x: -8, y: 40, angle: 84 }, { easing: 'backOut' }).run();
    this.serve(CHIVES);
    beckon(chives);
  }

  private async waterLog(): Promise<void> {
    await playanim(this.kettle);
    this.kettle.active = false;
    this.grow(MUSHROOM);
  }

  protected override onLost(): void {
    this.look('starved');
    this.calmHen();
    this.vision.active = true;
  }

  protected override mouthOf(): Node {
    return this.people.get('she/mouth');
  }
}

/** What has just been won can be taken, too. */
const beckon = (dish: Node): void => {
  tween(dish).by(0.2, { y: 12 }).by(0.2, { y: -12 }).wait(1).forever().start();
};

import { type Node, type Picture, Sprite, stopTweens, TOUCH_START, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag, errAnim, moveItem } from '../toolkit/drag';
import { CLOSEGUIDE, LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, playanim, showOnly, talk } from '../toolkit/motion';

const LEG = 0;
const [EGG, CHIVES, MUSHROOM] = [7, 8, 9];
const [HUNGRY, MORE, FULL] = [0, 1, 2];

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
  /** The kettle at work. */
  kettle!: Node;
  /** The empty plates. */
  pile!: Node;
  /** What the hen makes of the menu. */
  cackle!: Node;
  /** After the meal, and without one. */
  dessert!: Node;
  vision!: Node;

  private step = 0;

  protected override async start(): Promise<void> {
    this.node.on(TOUCH_START, () => void AudioManager.playEffect(AudioManager.audioName.BUTTON), this);
    const gains = [this.layEgg, this.cutChives, this.waterLog];
    this.tools.forEach((tool, i) => {
      this.offer(tool, this.places[i] as Node, () => void gains[i]?.call(this));
    });
    for (const id of this.dishes.keys()) if (id !== CHIVES) this.serve(id);
    breaction(this.people, 0.98);
    this.handstate(true);
    this.isCanCtrl = false;
    await this.playDialog(HUNGRY);
    this.gudiemove();
    this.isCanCtrl = true;
  }

  private offer(thing: Node, onto: Node, take: () => void): void {
    const taken = () => {
      this.node.emit(CLOSEGUIDE);
      take();
    };
    drag(this, thing, { ...moveItem(this), onto, take: taken, miss: (hand) => this.refuse(hand) });
  }

  private serve(id: number): void {
    this.offer(this.dishes[id] as Node, this.bowl, () => void this.eatfood(id));
  }

  private async refuse(hand: Node): Promise<void> {
    this.look('cross');
    await errAnim(this, hand, { cuts: true });
    this.look('hungry');
  }

  private look(face: string): void {
    // A bite that ends after the time does not cheer her up.
    if (!this.decided) showOnly(this.people.get('she/face'), face);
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
    const { handleft, people } = this;
    const [bite, mouth] = [handleft.get('bite'), people.get('she/mouth')];
    this.isCanCtrl = false;
    this.handstate(false);
    (bite.getComponent(Sprite) as Sprite).picture = this.rices[id] as Picture;
    await tween(handleft).to(0.2, { angle: DIP }).run();
    bite.active = true;
    this.bowl.get('portions').child(this.step).active = false;
    this.look('eager');
    if (id === LEG || id === EGG) this.alarm();
    await tween(handleft).to(0.3, { angle: LIFT }).run();
    bite.active = false;
    tween(handleft).to(0.1, { angle: 0 }).start();
    this.moveMouth(null);
    talk(mouth, true);
    await this.wait(0.8);
    talk(mouth, false);
    void this.GameSccfun();
    this.handstate(true);
    this.isCanCtrl = true;
  }

  private async GameSccfun(): Promise<void> {
    this.pile.child(this.step).active = true;
    this.step++;
    if (this.step < 10) {
      this.look('hungry');
      this.showDialog(MORE);
      return;
    }
    this.look('full');
    await this.playDialog(FULL);
    this.closeDialog();
    this.unschedule(this.calmHen);
    showOnly(this.cackle, 'pleads');
    this.dessert.active = true;
    this.onGameSucc();
  }

  /** The hen knows what is being eaten. */
  private alarm(): void {
    showOnly(this.cackle, 'gasps');
    this.unschedule(this.calmHen);
    this.scheduleOnce(this.calmHen, 1.5);
  }

  private calmHen(): void {
    this.shownode(this.cackle, -1);
  }

  private grow(id: number): void {
    const dish = this.dishes[id] as Node;
    Object.assign(dish, { active: true, scale: 0 });
    tween(dish).to(0.5, { scale: 1 }).start();
  }

  private layEgg(): void {
    this.grow(EGG);
  }

  private async cutChives(): Promise<void> {
    await tween(this.dishes[CHIVES] as Node)
      .by(0.5, { y: 50 })
      .run();
    this.serve(CHIVES);
  }

  private async waterLog(): Promise<void> {
    await playanim(this.kettle);
    this.kettle.active = false;
    this.grow(MUSHROOM);
  }

  protected override onLost(): void {
    showOnly(this.people.get('she/face'), 'starved');
    this.calmHen();
    this.vision.active = true;
  }

  protected override mouthOf(): Node {
    return this.people.get('she/mouth');
  }
}

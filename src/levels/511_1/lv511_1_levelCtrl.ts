import { clock, type Label, type Node, overlaps, stopTweens, TOUCH_END, TOUCH_START, tween } from '../../engine';
import { hop, notYet } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, drag, errAnim, goHome } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, Nodefadeanim, playanim, showOnly } from '../toolkit/motion';
import { complaints, lines, praises, tbarr } from './lines';

const [NOODLES, HOTPOT, SNAILS, BURGER, ALL] = [2, 3, 4, 5, 6];

/** How far her arm turns from the plate to her mouth. */
const LIFT = -100;
const MOST_FANS = 9999;

/** A live stream with six plates to leave empty, each of which lacks something, and a stomach that has its limits. */
export class lv511_1_levelCtrl extends LevelCtrl {
  /** The plates, each with its "portions"; what is put on a portion is its only child. */
  foods!: Node;
  /** Where things are dropped on a plate. */
  table!: Node;
  /** The bite between her chopsticks, for each dish. */
  food!: Node;
  shou!: Node;
  /** Both arms, and in them the one that "rests" or "toasts" with the cold drink. */
  arms!: Node;
  other!: Node;
  /** She as usual, with "face" and "bq", the chewing; then delighted, and then with a stomach ache. */
  mn!: Node;
  kxxm!: Node;
  peoplesevent!: Node;
  /** What goes with each dish but the last. */
  condiments!: Node[];
  /** Cola, and another drink. */
  drinks!: Node[];
  drinkCards!: Node[];
  /** The ice bucket, and what has become cold in it. */
  bucket!: Node;
  cold!: Node;
  wc!: Node;
  /** What the fans send, and the words for it. */
  rocket!: Node;
  notice!: Node;
  sendrocketBtn!: Node;
  /** After the last dish. */
  encore!: Node;
  danmu!: Label[];
  fansicon1!: Node;
  fansicon2!: Node;
  fanscountLabel!: Label;
  rank!: Label;

  private plan = 0;
  private isicy = false;
  private relieved = false;
  private FansCount = 1000;

  protected override start(): void {
    this.condiments.forEach((thing, id) => {
      this.offer(thing, { accepts: () => id === this.plan, take: () => void this.season() });
    });
    this.drinks.forEach((drink) => {
      this.offer(drink, {
        accepts: () => {
          if (this.plan === BURGER && !this.isicy) this.showDialog(lines.wantsItCold);
          return this.plan === BURGER && this.isicy;
        },
        take: () => void this.drink(),
        chills: true,
      });
    });
    // A chilled drink has left its card for the bucket: touching the card points there.
    for (const card of this.drinkCards) card.on(TOUCH_START, () => this.cold.active && jellyCurveanim(this.bucket));
    drag(this, this.peoplesevent, {
      onto: this.wc,
      grow: 1,
      asGrabbed: true,
      takenSound: null,
      // Her words would stay behind.
      picked: () => this.closeDialog(),
      miss: async (hand) => {
        await errAnim(this, hand);
        this.showDialog(lines.needsDoor);
      },
      take: () => void this.toilet(),
    });
    this.wc.on(TOUCH_END, this.UpWc, this);
    this.sendrocketBtn.on(TOUCH_END, this.SendRocket, this);
    this.schedule(this.AutoAddfans, 0.5);
    this.schedule(this.showTanMu, 1);
    void this.serve();
  }

  /** Something for the plate; drinks can be put on ice too. */
  private offer(thing: Node, { accepts, take, chills = false }: { accepts: () => boolean; take: () => void; chills?: boolean }): void {
    drag(this, thing, {
      onto: chills ? [this.table, this.bucket] : this.table,
      grow: 1,
      silent: true,
      takenSound: 'lv511_1_hc',
      accepts: (target) => target === this.bucket || accepts(),
      take: (target) => (target === this.bucket ? void this.chill() : take()),
      miss: (hand) => this.refuse(hand, thing),
    });
  }

  private async refuse(hand: Node, thing: Node): Promise<void> {
    if (this.peoplesevent.active) {
      this.showDialog(lines.needsDoor);
      return errAnim(this, hand);
    }
    const dropped = areaOf(hand.child(0));
    if (!overlaps(dropped, areaOf(this.table))) {
      if (overlaps(dropped, areaOf(this.mn))) this.showDialog(lines.wantsItOnPlate);
      return errAnim(this, hand);
    }
    const turns = [
      [0.2, 30],
      [0.2, -30],
      [0.1, 0],
    ] as const;
    showOnly(this.mn.get('face'), 'disgusted');
    // Her wish for something cold is no answer to a cold drink.
    if (!this.speaks && thing !== this.cold) this.showDialog(complaints[this.plan] as Line);
    await errAnim(this, hand, { turns, sound: 'lv511_err' });
    await goHome(hand, thing);
    showOnly(this.mn.get('face'), 'hungry');
  }

  private get plate(): Node {
    return this.foods.child(this.plan);
  }

  /** A dish slides in; she tries it, all but the hot one, and says what is missing. */
  private async serve(): Promise<void> {
    await this.perform(() => this.taste());
    showOnly(this.mn.get('face'), 'hungry');
    this.showDialog(complaints[this.plan] as Line);
    if (this.plan === 0) this.gudiemove();
  }

  private async taste(): Promise<void> {
    this.shownode(this.foods, this.plan);
    showOnly(this.mn.get('face'), 'happy');
    this.plate.x = -800;
    const arrives = tween(this.plate).to(0.5, { x: 0 }).run();
    if (this.plan === HOTPOT) await arrives;
    else {
      await this.wait(1);
      await this.eat(1);
      await this.wait(0.5);
    }
  }

  private get portions(): Node[] {
    return this.plate.get('portions').children.filter(({ active }) => active);
  }

  private async eat(bites = this.portions.length): Promise<void> {
    const { shou, food } = this;
    for (const portion of this.portions.slice(0, bites)) {
      const bite = this.shownode(food, this.plan);
      for (const [i, topping] of bite?.children.entries() ?? []) topping.active = portion.children[i]?.active ?? false;
      portion.active = false;
      await tween(shou).to(0.2, { angle: LIFT }).run();
      this.shownode(food, -1);
      void playanim(this.mn.get('bq'));
      this.playsound('lv511_1_eat');
      await tween(shou).to(0.3, { angle: 0 }).run();
    }
  }

  /** The dish has what it lacked. */
  private async season(): Promise<void> {
    this.isCanCtrl = false;
    for (const { children } of this.portions) for (const topping of children) topping.active = true;
    await jellyCurveanim(this.plate, 1);
    await this.feast();
  }

  private async chill(): Promise<void> {
    const first = !this.cold.active;
    this.cold.active = true;
    await jellyCurveanim(this.bucket, 1);
    this.isicy = true;
    if (first) this.offer(this.cold, { accepts: () => this.plan === BURGER, take: () => void this.drink() });
  }

  private async drink(): Promise<void> {
    showOnly(this.other, 'toasts');
    await this.feast();
  }

  private async feast(): Promise<void> {
    this.isCanCtrl = false;
    showOnly(this.mn.get('face'), 'happy');
    await this.playDialog(praises[this.plan] as Line);
    await this.eat();
    this.UpDataFans(1000);
    await this.Updatagamestep();
  }

  private async Updatagamestep(): Promise<void> {
    if (this.plan === SNAILS) return this.ache();
    this.plan++;
    if (this.plan === ALL || this.plan === NOODLES + 1) await this.playrocketanim();
    if (this.plan < ALL) return this.serve();
    this.closeDialog();
    this.encore.active = true;
    await this.wait(1);
    this.onGameSucc();
    this.unscheduleAll();
  }

  private async ache(): Promise<void> {
    for (const thing of [this.mn, this.arms, this.plate]) thing.active = false;
    void Nodefadeanim(this.peoplesevent, true, { x: 0, y: 20 });
    this.showDialog(lines.aches);
    this.isCanCtrl = true;
    // The door draws attention to itself.
    tween(this.wc).to(0.15, { angle: 3 }).to(0.3, { angle: -3 }).to(0.15, { angle: 0 }).wait(0.8).forever().start();
  }

  private async UpWc(): Promise<void> {
    const { peoplesevent } = this;
    if (!peoplesevent.active) return hop(this.wc, AudioManager.audioName.BUTTON);
    if (peoplesevent.opacity < 255 || this.relieved || this.isTouching) return;
    this.relieved = true;
    this.isCanCtrl = false;
    this.closeDialog();
    await tween(peoplesevent).to(0.5, { x: this.wc.x, y: this.wc.y }).run();
    await tween(peoplesevent).to(0.5, { scale: 0.6, opacity: 0 }).run();
    await this.toilet();
  }

  private async toilet(): Promise<void> {
    this.relieved = true;
    this.isCanCtrl = false;
    stopTweens(this.wc);
    this.wc.angle = 0;
    this.peoplesevent.active = false;
    this.playsound('lv511_1_fart');
    const inside = this.wc.child(0);
    await playanim(inside);
    inside.active = false;
    await this.wait(2);
    void Nodefadeanim(this.arms, true, { x: 0, y: -20 });
    await Nodefadeanim(this.mn, true, { x: 0, y: -20 });
    await this.playDialog(lines.isReborn);
    this.plan++;
    await this.serve();
  }

  /** After the rocket the dish is served again. */
  private async SendRocket(): Promise<void> {
    if (!this.isFree || this.peoplesevent.active) return notYet(this.sendrocketBtn);
    this.sendrocketBtn.active = false;
    this.isCanCtrl = false;
    await this.playrocketanim();
    await this.serve();
  }

  private async playrocketanim(): Promise<void> {
    const { rocket, mn, arms, kxxm, notice } = this;
    const usual = (on: boolean) => {
      for (const part of [mn, arms]) part.active = on;
      for (const part of [kxxm, notice]) part.active = !on;
    };
    usual(false);
    this.playsound('lv511_1_hj', true);
    this.showDialog(lines.thanks);
    this.shownode(rocket, 0);
    rocket.y = -300;
    await tween(rocket).to(1, { y: 360 }).wait(2).run();
    this.shownode(rocket, 1);
    await tween(rocket).to(1, { y: 1700 }).run();
    usual(true);
  }

  private UpDataFans(amount: number): void {
    this.schedule(() => this.addFan(), 0.01, { times: amount });
  }

  private addFan(): void {
    if (this.FansCount < MOST_FANS) this.FansCount++;
    this.fanscountLabel.text = `${this.FansCount}`;
  }

  private AutoAddfans(): void {
    this.addFan();
    const thousands = Math.floor(this.FansCount / 1000);
    const hundreds = Math.floor(this.FansCount / 100) % 10;
    const place = thousands < 4 ? ([43, 30, 20][thousands - 1] as number) - hundreds : thousands < 5 ? 10 : thousands < 6 ? 5 : 1;
    this.rank.text = `小时榜排第${place}名`;
  }

  private showTanMu(): void {
    const stay = this.danmu.slice(1).map(({ text }) => text);
    const others = tbarr.filter((words) => !stay.includes(words));
    const next = others[clock.randomInt(0, others.length - 1)] as string;
    this.danmu.forEach((row, i) => {
      row.text = stay[i] ?? next;
    });
  }

  protected override update(dt: number): void {
    const [one, other] = [this.fansicon1, this.fansicon2];
    for (const icon of [one, other]) icon.x -= 50 * dt;
    if (one.x <= -420) one.x = other.x + one.width;
    else if (other.x <= -420) other.x = one.x + one.width;
  }

  protected override mouthOf(): Node {
    if (this.kxxm.active) return this.kxxm.get('she/mouth');
    return (this.peoplesevent.active ? this.peoplesevent : this.mn).get('mouth');
  }
}

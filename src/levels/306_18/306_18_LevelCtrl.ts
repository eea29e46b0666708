import type { Mood } from '../../art/people';
import { type Label, type Node, type Point, stopTweens, TOUCH_END, type Touch, tween, write } from '../../engine';
import { isTap } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag, errAnim } from '../toolkit/drag';
import { flyToSlot } from '../toolkit/finding';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { jellyCurveanim, playanim, showOnly, showSplash } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { FADE, lineOf, moodOf, type Said } from './lines';

/** Her looks by age, and OTHER for when the robe or her exercises hide them. */
const [OLD, MATURE, YOUNG, OTHER] = [0, 1, 2, -1];
/** How she looks when she is still OLD, but below 70. */
const GREYING = 3;
const START = 80;
const GOAL = 20;
const WARNING_FADE = 0.1;

/** By how many years each thing changes her, and its frame among the used ones. */
const effects = {
  radio: { years: -4, icon: 0 },
  air: { years: -2, icon: 1 },
  photo: { years: -14, icon: 2 },
  gun: { years: -17, icon: 3 },
  cosmetics: { years: -5, icon: 4 },
  clothes: { years: -4, icon: 5 },
  hoop: { years: -10, icon: 6 },
  hamburger: { years: 5, icon: null },
  beef: { years: -4, icon: 7 },
  milkTea: { years: 5, icon: null },
} satisfies Partial<Record<Said, { years: number; icon: number | null }>>;
type Thing = keyof typeof effects;

interface Use {
  /** Where it has to go, if not to her. */
  readonly onto?: Node;
  /** What she says when it is given to her all the same. */
  readonly strayed?: Said;
  /** What she says as long as she is not of an age for it. */
  readonly refusal?: Said;
  readonly suits?: () => boolean;
  /** What she says as soon as it is taken up. */
  readonly warning?: Said;
}

/** A grandmother of 80 who has to come down to 20. Some things wait until she is young enough; fast food and a nap spoil it all. */
export class LevelCtrl_306_18 extends LevelCtrl {
  items!: Readonly<Record<Thing, Node>>;
  /** These show what is in them when they are tapped. */
  boxes!: readonly Node[];
  air!: Node;
  milk_tea!: Node;
  bad!: Node;

  playerNode!: Node;
  states!: Node;
  cos!: Node;
  exercise!: Node;
  powder!: Node;
  ice!: Node;
  /** Around her whenever she has lost a few decades. */
  sparkles!: Node;

  num!: Label;
  float!: Node;
  iconsNode!: Node;
  /** The night before the next day. */
  black!: Node;
  party!: Node;
  /** He brings "roses" for the girl of 20, or "cake" for the wife of 80. */
  husband!: Node;

  private playerAge = START;
  private look = OLD;

  private get playerState(): number {
    return this.look;
  }
  private set playerState(look: number) {
    this.look = look;
    this.shownode(this.states, this.shownLook);
  }

  private get shownLook(): number {
    return this.look === OLD && this.playerAge < 70 ? GREYING : this.look;
  }

  /** What shows of her: one of her ages, or the old robe. */
  private get figure(): Node {
    return this.look === OTHER ? this.cos : this.states.child(this.shownLook);
  }

  /** Without a mood, the face that she has when nothing happens. */
  private makeFace(mood?: Mood): void {
    const face = this.figure.get('face');
    showOnly(face, mood ?? face.child(0).name);
  }

  protected override mouthOf(): Node {
    return this.figure.get('mouth');
  }

  protected override onLoad(): void {
    super.onLoad();
    const { items } = this;
    for (const figure of [...this.states.children, this.cos]) {
      const { scaleY } = figure;
      tween(figure)
        .to(1.5, { scaleY: scaleY * 1.01 })
        .to(1.5, { scaleY })
        .forever()
        .start();
    }
    for (const figure of this.states.children) this.lead(figure);
    // Also while she speaks.
    for (const box of this.boxes) box.get('closed').on(TOUCH_END, () => this.shownode(box, 1));
    clickdragitemEvent(this, items.radio, () => void this.listen());
    this.bad.on(TOUCH_END, (touch: Touch) => {
      if (isTap(touch) && this.isFree) void this.tell('noNap');
    });

    const isYoung = () => this.playerState === YOUNG || this.playerState === OTHER;
    this.offer(items.air, () => this.freeze(), { onto: this.air, strayed: 'remote', refusal: 'noAir', suits: isYoung });
    this.offer(items.photo, () => this.remember());
    this.offer(items.gun, (at) => this.massage(at));
    this.offer(items.cosmetics, () => this.makeUp());
    this.offer(items.clothes, () => this.dress(), { refusal: 'noClothes', suits: isYoung });
    this.offer(items.hoop, () => this.twirl(), { refusal: 'noHoop', suits: () => this.playerState === MATURE });
    this.offer(items.beef, () => this.useItem('beef'));
    this.offer(items.hamburger, () => this.overeat('hamburger'), { warning: 'hugeBurger' });
    this.offer(items.milkTea, () => this.fillCup(), { onto: this.milk_tea, strayed: 'emptyCup' });
  }

  protected override start(): void {
    this.gudiemove();
  }

  /** Lets the player drag a thing to where it works. Nothing else can be done until its effect is over. */
  private offer(thing: Node, use: (at: Point) => unknown, { onto = this.playerNode, strayed, refusal, suits = () => true, warning }: Use = {}): void {
    let answer: Said | undefined;
    drag(this, thing, {
      onto: [onto, this.playerNode],
      hit: 'anchor',
      grow: 1,
      picked: () => {
        answer = undefined;
        if (warning) void this.speak(warning, WARNING_FADE);
      },
      // Whatever she refuses in words needs no other answer.
      miss: (hand) => !answer && errAnim(this, hand),
      accepts: (target) => {
        answer = target !== onto ? strayed : suits() ? undefined : refusal;
        if (answer) void this.tell(answer);
        return !answer;
      },
      take: (_target, held) => {
        this.isCanCtrl = false;
        void use(this.draglayer.pointOf(held));
      },
    });
  }

  /** She can be taken to bed, too. */
  private lead(figure: Node): void {
    drag(this, figure, { onto: this.bad, grow: 1, asGrabbed: true, takenSound: null, take: () => void this.lieDown() });
  }

  /** Says something to which the player has to listen. */
  private async tell(what: Said): Promise<void> {
    this.isCanCtrl = false;
    this.makeFace(moodOf(what));
    await this.speak(what);
    this.makeFace();
    this.isCanCtrl = true;
  }

  private speak(what: Said, fade = FADE): Promise<void> {
    const isOld = this.playerState === OLD;
    const told = this.playDialog(lineOf(what, isOld), isOld ? 0 : 1);
    const bubble = this.dialogs.child(isOld ? 0 : 1);
    stopTweens(bubble);
    bubble.opacity = 0;
    tween(bubble)
      .to(fade, { opacity: 255 })
      .wait(this.Dialogday - 2 * fade)
      .to(fade, { opacity: 0 })
      .start();
    return told;
  }

  private async useItem(thing: Thing): Promise<void> {
    const { years, icon } = effects[thing];
    this.playerAge += years;
    void this._updateAgeShow();
    this._judgeAgeState();
    if (icon !== null) void flyToSlot(this.iconsNode.child(icon), this.items[thing], { scale: 1.4, arrives: 1.1, easing: 'cubicInOut' });
    if (this.playerAge === GOAL) {
      this.party.active = true;
      void this.visit('roses');
    }
    await this.tell(thing);
    if (this.playerAge === GOAL) this.onGameSucc();
  }

  private async _updateAgeShow(): Promise<void> {
    const { num, float } = this;
    const change = this.playerAge - Number(num.text);
    num.text = `${this.playerAge}`;
    if (change === 0) return;
    write(float, change > 0 ? `+${change}` : `${change}`);
    Object.assign(float, { active: true, opacity: 255, y: 0, color: change > 0 ? 0xff4a3c : 0x5fe07a });
    await tween(float)
      .to(0.5, { y: change > 0 ? 30 : -30 })
      .to(0.2, { opacity: 0 })
      .run();
    float.active = false;
  }

  private _judgeAgeState(): void {
    const { playerAge, cos } = this;
    if (playerAge >= 36) cos.active = false;
    const before = this.shownAge;
    this.playerState = playerAge >= 50 ? OLD : playerAge >= 36 ? MATURE : cos.active ? OTHER : YOUNG;
    this.shownAge = this.shownLook;
    if (before !== this.shownAge) void this.shine();
  }
  private shownAge = OLD;

  private async shine(): Promise<void> {
    void jellyCurveanim(this.figure);
    this.sparkles.active = true;
    await this.wait(1.2);
    this.sparkles.active = false;
  }

  private async visit(bringing: 'roses' | 'cake'): Promise<void> {
    const { husband } = this;
    const { x } = husband;
    showOnly(husband, bringing);
    husband.active = true;
    husband.x = x - 400;
    await tween(husband).to(0.6, { x }, { easing: 'sineOut' }).run();
    husband.child(bringing === 'roses' ? 0 : 1).get('words').active = true;
  }

  // --- what the things do ---

  /** A copy in front of everything, for what is shown of a thing after its use. */
  private inFront(thing: Node, position: Point): Node {
    const copy = thing.clone();
    Object.assign(copy, { active: true, opacity: 255, position });
    this.draglayer.addChild(copy);
    return copy;
  }

  private async listen(): Promise<void> {
    const { radio } = this.items;
    this.isCanCtrl = false;
    void AudioManager.playEffect('lv306_16_2');
    void AudioManager.playEffect('lv306_18_24');
    radio.get('notes').active = true;
    const beat = tween(radio);
    const dance = tween(this.playerNode);
    for (let i = 0; i < 8; i++) {
      beat.to(0.25, { scaleY: 1.1 }).to(0.25, { scaleY: 1 });
      dance.to(0.25, { angle: i % 2 ? 9 : -9 }).to(0.25, { angle: 0 });
    }
    this.makeFace('delighted');
    dance.start();
    await beat.run();
    AudioManager.stopAllEffects();
    radio.active = false;
    await this.wait(0.5);
    await this.useItem('radio');
  }

  private async freeze(): Promise<void> {
    const wind = this.air.get('open');
    void AudioManager.playEffect('lv306_8_8');
    await this.wait(1.5);
    wind.active = true;
    this.makeFace('shocked');
    await this.wait(1);
    await playanim(this.ice);
    this.ice.active = false;
    wind.active = false;
    await this.useItem('air');
  }

  private async remember(): Promise<void> {
    const photo = this.inFront(this.items.photo, { x: 0, y: 0 });
    await tween(photo).to(1, { scale: 4 }).wait(1).to(0.5, { opacity: 0 }).run();
    photo.destroy();
    await this.useItem('photo');
  }

  private async massage(at: Point): Promise<void> {
    const gun = this.inFront(this.items.gun, at);
    void AudioManager.playEffect('lv306_18_25');
    this.makeFace('shocked');
    const shake = tween(gun);
    const rattled = tween(this.playerNode);
    for (let i = 0; i < 51; i++) {
      shake.by(0.01, { y: 5 }).by(0.01, { y: -10 }).by(0.01, { y: 5 });
      rattled.by(0.015, { x: 5 }).by(0.015, { x: -5 });
    }
    rattled.start();
    await shake.to(0.5, { opacity: 0 }).run();
    gun.destroy();
    await this.useItem('gun');
  }

  private async makeUp(): Promise<void> {
    await playanim(this.powder);
    this.powder.active = false;
    await this.useItem('cosmetics');
  }

  private async dress(): Promise<void> {
    this.cos.active = true;
    await this.useItem('clothes');
  }

  private async twirl(): Promise<void> {
    this.playerState = OTHER;
    this.exercise.active = true;
    await this.wait(3);
    this.exercise.active = false;
    await this.useItem('hoop');
  }

  /** The cup goes under the tap, and from there to her. */
  private async fillCup(): Promise<void> {
    const cup = this.items.milkTea;
    const { x, y } = this.milk_tea.get('tap');
    Object.assign(cup, { active: true, position: { x: this.milk_tea.x + x, y: this.milk_tea.y + y } });
    await tween(cup).by(0.5, { y: 20, opacity: -255 }).run();
    this.shownode(cup, 1);
    await tween(cup).by(0.5, { y: -10, opacity: 255 }).run();
    this.isCanCtrl = true;
    this.offer(cup, (at) => this.drink(at));
    await this.tell('fullCup');
  }

  private async drink(at: Point): Promise<void> {
    const cup = this.inFront(this.items.milkTea, at);
    void AudioManager.playEffect('lv306_18_23');
    await tween(cup).to(0.5, { angle: -30 }).to(1, { opacity: 0 }).run();
    cup.destroy();
    await this.overeat('milkTea');
  }

  private async overeat(thing: 'hamburger' | 'milkTea'): Promise<void> {
    await this.useItem(thing);
    await this.sleep();
  }

  private async lieDown(): Promise<void> {
    const sleeper = this.bad.get('sleeper');
    this.shownode(sleeper.get('faces'), this.shownLook);
    sleeper.active = true;
    await this.sleep();
  }

  /** On the next day everything is as it was, but for the things, which are used up. */
  private async sleep(): Promise<void> {
    this.isCanCtrl = false;
    await showSplash(this, { black: this.black, hold: 2 });
    this.cos.active = false;
    this.playerAge = START;
    this.playerState = OLD;
    this.bad.get('sleeper').active = false;
    void this.visit('cake');
    await this.wait(0.5);
    // If she had become older than 80, waking up must not look as if it made her younger.
    if (Number(this.num.text) > START) this.num.text = `${START}`;
    void this._updateAgeShow();
    await this.tell('changeBack');
    this.makeFace('crying');
    this.onGameFail();
  }
}

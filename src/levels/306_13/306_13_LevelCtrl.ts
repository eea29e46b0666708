import {
  type Label,
  type Node,
  type Picture,
  type Point,
  type ScrollView,
  type Sprite,
  stopTweens,
  TOUCH_END,
  type Touch,
  tween,
  write,
} from '../../engine';
import { isTap, notYet } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { AUDIOS } from '../toolkit/306/306_Config';
import { flyToSlot } from '../toolkit/finding';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { Nodefillanim, showSplash } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { caught, clues, type Face, knocks, noise, questions, remarks, type Said, seen, sight, sorry, suspicion } from './lines';

const CLUES_PER_SCENE = 5;
/** The answer that gives the witness away, at the first visit and at the second. */
const FATAL = [0, 1];
/** Of the view, between title and frames. */
const MIDDLE: Point = { x: 0, y: 90 };

/** Somebody has seen too much through the peephole of his door, and now has visitors. */
export class LevelCtrl_306_13 extends LevelCtrl {
  scrollView!: ScrollView;
  /** Holds the scene, and grows with it when that is zoomed. */
  scroll!: Node;
  scene!: Node;
  /** The landing at night, and its round frame. */
  crimeScene!: Node;
  lens!: Node;
  /** He shows his back, or his face. */
  prisoner!: Node;
  inside!: Node;
  /** With "cat_eye" and "effect", the pulse of the knocking. */
  door!: Node;
  /** Each with "danger", his real face. */
  visitors!: readonly Node[];
  end!: Node;
  /** By the clues' numbers. */
  clues!: readonly Node[];

  /** Things that only look like clues: he has a remark for each. */
  curious!: Readonly<Record<keyof typeof remarks, Node>>;

  /** Window and clock, for each visit to the hall. */
  hours!: Node;

  /** The witness in his hall. */
  witness!: Sprite;
  moods!: { readonly [mood in 'scared' | 'armed' | 'calling']: Picture };

  /** One row of frames for each scene. */
  iconBars!: readonly Node[];
  counter!: Node;
  count!: Label;
  /** Takes a tap anywhere. */
  anywhere!: Node;
  optionNode!: readonly Node[];
  alarmBtn!: Node;
  /** Words with the face of who speaks. */
  monologue!: Node;
  words!: Label;
  face!: Sprite;
  faces!: Readonly<Partial<Record<Face, Picture>>>;
  /** Black, with a caption. */
  night!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.door.on(TOUCH_END, () => {
      if (!this.isCanCtrl) notYet(this.door);
    });
    for (const key of Object.keys(remarks) as (keyof typeof remarks)[])
      this.curious[key].on(TOUCH_END, (touch: Touch) => {
        if (this.isCanCtrl && isTap(touch)) void this.say(remarks[key]);
      });
  }

  protected override async start(): Promise<void> {
    this.isCanCtrl = false;
    this.scrollView.enabled = false;
    this.openStage(0);
    void this.say(noise);
    await this.tapped(this.door);
    await this.lookOut();
    this.gudiemove();
    await this.search(0);
    await this.jumpScare();

    await this.later('第二天', 1);
    if ((await this.visit(0)) === FATAL[0]) return this.revealKiller(0);
    void this.say(sorry);
    await this.unlessHurried(this.wait(2));
    this.shutDoor(0);
    await this.wait(1.5);

    await this.later('一小时后', 2);
    if ((await this.visit(1)) === FATAL[1]) return this.revealKiller(1);
    this.shutDoor(1);
    await this.wait(0.5);
    await this.raiseAlarm();
  }

  /** Through the peephole onto the landing. */
  private async lookOut(): Promise<void> {
    await this.zoomTo(4, this.door.get('cat_eye'), 1);
    await this.blackTransition(() => {
      this.resetZoom();
      this.inside.active = false;
      this.crimeScene.active = true;
      this.lens.active = true;
    });
    void this.say(sight);
    await this.zoomTo(2, await this.aimed(), 1);
  }

  /** Settles with the place that the player taps to zoom in on, moved away from the edges so that the scene fills the view. */
  private async aimed(): Promise<Point> {
    let aim = MIDDLE;
    this.anywhere.once(TOUCH_END, ({ location }: Touch) => {
      aim = this.scene.fromStage(location);
    });
    await this.tapped(this.anywhere);
    const edge = this.scene.width / 4;
    return { x: Math.min(edge, Math.max(-edge, aim.x)), y: aim.y };
  }

  private async jumpScare(): Promise<void> {
    void this.zoomTo(2, this.shownode(this.prisoner, 0) as Node, 0.2);
    void AudioManager.playEffect(AUDIOS.jumpScare.name);
    this.hideMarks();
    await this.wait(1.5);
    await this.zoomBack(0.5);
    this.crimeScene.active = false;
    this.lens.active = false;
    this.inside.active = true;
    this.witness.picture = this.moods.scared;
    void this.say(seen);
    await this.unlessHurried(this.wait(3));
  }

  /** Black, and when it clears there is a knock at the door. */
  private async later(caption: string, stage: number): Promise<void> {
    await this.blackTransition(() => {
      this.openStage(stage);
      this.witness.picture = this.moods.armed;
    }, caption);
    this.knock();
    void this.say(knocks[stage - 1] as Said);
  }

  /** The player searches the visitor for clues, and then picks an answer; settles with its number. */
  private async visit(who: number): Promise<number> {
    const visitor = this.visitors[who] as Node;
    const question = questions[who] as Said;
    await this.tapped(this.door);
    this.openDoor(visitor);
    void this.say(question, null);
    await this.tapped(this.anywhere);
    void this.hush();
    await this.zoomTo(2, { x: visitor.x, y: MIDDLE.y }, 1);
    void this.say(suspicion);
    await this.search(who + 1);
    await this.zoomBack(1);
    void this.say(question, null);
    this.hideMarks();
    return this.answer(this.optionNode[who] as Node);
  }

  private openDoor(visitor: Node): void {
    AudioManager.stopAllEffects();
    stopTweens(this.door.get('effect'));
    void AudioManager.playEffect(AUDIOS.doorOpenLock.name);
    this.door.active = false;
    visitor.active = true;
  }

  private shutDoor(who: number): void {
    (this.visitors[who] as Node).active = false;
    this.door.active = true;
    this.door.get('effect').opacity = 0;
    void AudioManager.playEffect(AUDIOS.doorCloseLock.name);
  }

  private async answer(options: Node): Promise<number> {
    options.active = true;
    const chosen = await this.tapped(...options.children);
    this.monologue.active = false;
    await this.push(options.child(chosen));
    options.active = false;
    return chosen;
  }

  private async raiseAlarm(): Promise<void> {
    this.witness.picture = this.moods.calling;
    this.alarmBtn.active = true;
    await this.tapped(this.alarmBtn);
    await this.push(this.alarmBtn);
    this.alarmBtn.active = false;
    await this.blackTransition(() => {
      this.inside.active = false;
      this.end.active = true;
      for (const shown of [this.counter, ...this.iconBars]) shown.active = false;
    }, '第三天');
    await this.wait(3);
    this.onGameSucc();
  }

  private async revealKiller(who: number): Promise<void> {
    const visitor = this.visitors[who] as Node;
    const danger = visitor.get('danger');
    this.shownode(visitor, visitor.children.indexOf(danger));
    this.witness.picture = this.moods.scared;
    this.showDialog(caught);
    await this.wait(1);
    void AudioManager.playEffect(AUDIOS.jumpScare.name);
    await this.zoomTo(4, danger, 0.5);
    this.night.get('lbl').y = 212;
    this.night.get('hushed').active = true;
    await this.darken('你知道得太多了');
    stopTweens(this.night);
    this.night.opacity = 255;
    this.onGameFail();
  }

  // --- clues ---

  private openStage(stage: number): void {
    this.iconBars.forEach((bar, i) => {
      bar.active = i === stage;
    });
    this.shownode(this.hours, stage);
    this.refreshClueCount(stage);
  }

  /** Settles a while after the last clue of a scene has landed in its frame. */
  private async search(stage: number): Promise<void> {
    this.isCanCtrl = true;
    this.scrollView.enabled = true;
    await Promise.all((this.iconBars[stage] as Node).children.map((icon, i) => this.findClue(stage, CLUES_PER_SCENE * stage + i, icon)));
    this.scrollView.enabled = false;
    this.isCanCtrl = false;
    await this.wait(1.5);
  }

  private async findClue(stage: number, index: number, icon: Node): Promise<void> {
    const clue = this.clues[index] as Node;
    await choose([clue]);
    void AudioManager.playEffect(AUDIOS.findSpot.name);
    void Nodefillanim(clue.get('mark'), { seconds: 1, easing: 'quadIn' });
    void this.say((clues[index] as (typeof clues)[number])[1]);
    await flyToSlot(icon, clue, { scale: 1.1, easing: 'cubicInOut' });
    this.refreshClueCount(stage);
  }

  private refreshClueCount(stage: number): void {
    const landed = (this.iconBars[stage] as Node).children.filter((icon) => icon.get('title').active);
    this.count.text = `${landed.length}/${CLUES_PER_SCENE}`;
  }

  private hideMarks(): void {
    for (const clue of this.clues) clue.get('mark').active = false;
  }

  // --- what is said and heard ---

  /** The words appear once their box has faded in, and go after so many seconds; with `null` they stay. */
  private async say({ face, text, voice }: Said, seconds: number | null = 2): Promise<void> {
    const { monologue, words } = this;
    stopTweens(monologue);
    words.text = '';
    this.face.picture = this.faces[face] ?? null;
    Object.assign(monologue, { active: true, opacity: 0 });
    await tween(monologue).to(0.5, { opacity: 255 }).run();
    words.text = text;
    this.playsound(voice, true);
    if (seconds === null) return;
    await tween(monologue)
      .wait(seconds - 0.5)
      .run();
    await this.hush();
  }

  private async hush(): Promise<void> {
    stopTweens(this.monologue);
    await tween(this.monologue).to(0.5, { opacity: 0 }).run();
    this.monologue.active = false;
  }

  /** Three blows, again and again. */
  private knock(): void {
    const pulse = tween(this.door.get('effect')).call(() => AudioManager.playEffect('lv306_13_knock'));
    for (const _ of [1, 2, 3]) pulse.set({ opacity: 255, scale: 1.1 }).to(0.2, { opacity: 0, scale: 1 }).wait(0.1);
    pulse.wait(3).forever().start();
  }

  /** The player's turn: a tap on one of these. */
  private async tapped(...buttons: Node[]): Promise<number> {
    this.anywhere.active = buttons.includes(this.anywhere);
    this.isCanCtrl = true;
    const chosen = await choose(buttons);
    this.isCanCtrl = false;
    this.anywhere.active = false;
    return chosen;
  }

  private async push(button: Node): Promise<void> {
    const { scale } = button;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    await tween(button)
      .to(0.2, { scale: scale * 0.8 })
      .run();
    button.scale = scale;
  }

  // --- the view ---

  /** Brings a place of the scene into the middle of the view, that much nearer. */
  private zoomTo(scale: number, place: Node | Point, seconds: number): Promise<void> {
    const { x, y } = 'children' in place ? this.scene.pointOf(place) : place;
    this.scroll.width = this.scene.width * scale;
    this.scroll.height = this.scene.height * scale;
    tween(this.scene).to(seconds, { scale }).start();
    return tween(this.scroll)
      .to(seconds, { x: MIDDLE.x - scale * x, y: MIDDLE.y - scale * y })
      .run();
  }

  private zoomBack(seconds: number): Promise<void> {
    return this.zoomTo(1, MIDDLE, seconds);
  }

  private resetZoom(): void {
    Object.assign(this.scroll, { width: this.scene.width, height: this.scene.height, x: 0, y: 0 });
    this.scene.scale = 1;
  }

  /** Changes the scene while all is black; settles when it has cleared. */
  private async blackTransition(change: () => void, caption = ''): Promise<void> {
    await this.darken(caption);
    change();
    await this.wait(1);
  }

  /** Settles when all is black, and the caption has been read. */
  private darken(caption: string): Promise<void> {
    write(this.night.get('lbl'), caption);
    return showSplash(this, { black: this.night, fade: 1, hold: caption ? 1.5 : 0 });
  }
}

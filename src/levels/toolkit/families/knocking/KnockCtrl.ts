import {
  Component,
  contains,
  type Label,
  type Node,
  type Point,
  type ScrollView,
  stopTweens,
  TOUCH_END,
  type Touch,
  tween,
} from '../../../../engine';
import { isTap, never } from '../../../../script/common/signs';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { AUDIOS } from '../../306/306_Config';
import type { DialogLine } from '../../dialogue/DialogLine';
import { flyToSlot } from '../../finding';
import { LevelCtrl } from '../../LevelCtrl';
import { talk as moveMouth, Nodefillanim, showOnly } from '../../motion';
import { choose, clickdragitemEvent } from '../../taps';

/** On a speech bubble whose lines wait for their turn. */
export class Talk extends Component {
  words!: Label;
  home: Point = { x: 0, y: 0 };
  private readonly lines: { readonly text: string; readonly place: Point; readonly mouth: Node | null }[] = [];
  private speaking: Node | null = null;

  /** Queues a line. `place` is for one that comes from somewhere else than usual, and `mouth` moves while it shows. */
  add(text: string, place = this.home, mouth: Node | null = null): void {
    this.lines.push({ text, place, mouth });
  }

  private speak(mouth: Node | null): void {
    if (this.speaking) moveMouth(this.speaking, false);
    if (mouth) moveMouth(mouth, true);
    this.speaking = mouth;
  }

  /**
   * Shows the next line for so long, then the one after that; without a further line the bubble closes. Settles when it has
   * closed, or with `stays` when the line has been read. A later call leaves an earlier one pending.
   */
  next(seconds = 1, stays = false): Promise<void> {
    const { node } = this;
    const line = this.lines.shift();
    stopTweens(node);
    this.speak(line?.mouth ?? null);
    if (!line) return this.close();
    this.words.text = line.text;
    Object.assign(node, { active: true, position: line.place });
    const shown = tween(node)
      .to(0.1, { opacity: 255 })
      .wait(seconds)
      .call(() => this.speak(null))
      .run();
    return stays ? shown : shown.then(() => this.next(seconds));
  }

  /** Closes the bubble at once, for somebody else to speak. */
  breakOff(): void {
    const { node } = this;
    stopTweens(node);
    this.speak(null);
    Object.assign(node, { active: false, opacity: 0 });
  }

  private async close(): Promise<void> {
    const { node } = this;
    if (!node.active) return;
    await tween(node).to(1, { opacity: 0 }, { easing: 'smooth' }).wait(0.5).run();
    node.active = false;
  }
}

/** How whoever is at home feels; the names of the pictures. */
export type Feeling = 'scared' | 'doubtful' | 'shocked' | 'firm';

/** Said to a tap where nothing is odd. */
const elsewhere: DialogLine = { str: '这儿正常，拖到旁边看看……' };

/** Seconds of one round of knocks, and of those that have to be heard before anybody goes to the door. */
const ROUND = 1.9;
const HEARD = 2.5;

const SHUT = 0;
/** Among the frights: the one at the very end. */
const LAST = 3;

/**
 * Somebody is alone at home, and strangers knock. The player looks at each through the peephole, finds what is odd about them,
 * and had better keep the door shut.
 */
export abstract class KnockCtrl extends LevelCtrl {
  override music: LevelCtrl['music'] = 'lv306_1_2';
  /** The hall, with "door", "knock", "open" and the "finger" at the peephole. */
  doorNode!: Node;
  /** The peephole, and the view through it. */
  catEyeNode!: Node;
  view!: ScrollView;
  /** Those who knock, each with a "face": bold, or caught. */
  visitors!: readonly Node[];
  /** What is odd, by numbers, and the frames for it in the same order. */
  clues!: readonly Node[];
  icons!: readonly Node[];
  /** One row of frames for each visitor. */
  iconBarNode!: Node;
  hero!: Node;
  heroTalk!: Talk;
  visitorTalk!: Talk;
  /** Keeps the door shut, opens it. */
  optionNode!: Node;
  /** One for each visitor who is let in, and a last one. */
  jumpscared!: Node;
  blackNode!: Node;
  caption!: Label;

  protected abstract readonly knockSound: string;
  /** Seconds after which something is said to the knocks. */
  protected readonly wonders: number = HEARD;
  /** Seconds in which a ring is drawn around a find. */
  protected readonly ringTime: number = 1;

  protected feel(feeling: Feeling): void {
    showOnly(this.hero, feeling);
  }

  // --- what is heard -------------------------------------------------------------------------------------------------

  private awaited = '';

  /** One sound waits at a time: a later one takes its place, and is heard when that one was due. */
  protected playAudio(name: string, delay = 0): void {
    this.awaited = name;
    this.scheduleOnce(this.playAwaited, delay);
  }

  private playAwaited(): void {
    void AudioManager.playEffect(this.awaited);
  }

  protected stopAudio(): void {
    AudioManager.stopAllEffects();
    this.unschedule(this.playAwaited);
  }

  protected say(talk: Talk, { str, audio }: DialogLine, seconds: number, stays = false): Promise<void> {
    if (audio) this.playAudio(audio);
    talk.add(str, talk.home, talk === this.visitorTalk ? this.visitorsMouth : null);
    return talk.next(seconds, stays);
  }

  /** Of who stands before the door, unless another look has taken the place of the face. */
  private get visitorsMouth(): Node | null {
    const visitor = this.visitors.find(({ active }) => active);
    return visitor?.get('face').active ? visitor.get('mouth') : null;
  }

  // --- the door ------------------------------------------------------------------------------------------------------

  /** Settles when the scene can be seen again, changed. */
  protected throughBlack(change: () => void, hold = 1, caption = ''): Promise<void> {
    const { blackNode } = this;
    this.caption.text = caption;
    blackNode.active = true;
    return tween(blackNode)
      .to(0.5, { opacity: 255 })
      .call(change)
      .wait(hold)
      .to(0.5, { opacity: 0 })
      .call(() => {
        blackNode.active = false;
      })
      .run();
  }

  /** Back to the hall, with the door shut. */
  protected indoors(): void {
    for (const node of [this.catEyeNode, this.iconBarNode, this.optionNode]) node.active = false;
    this.doorNode.active = true;
    this.feel('scared');
  }

  /** So many times, or until somebody looks. */
  private knock(times: number): void {
    const knock = this.doorNode.get('knock');
    Object.assign(knock, { active: true, opacity: 0, scale: 1 });
    tween(knock)
      .repeat(times, (round) => {
        round.wait(1).call(() => this.playAudio(this.knockSound));
        for (const _ of [1, 2, 3]) round.to(0.1, { opacity: 255 }).to(0.1, { opacity: 0, scale: 1.1 }).set({ scale: 1 }).wait(0.1);
      })
      .start();
  }

  /** Somebody knocks so many times, or for ever, and once that has been heard the player goes to the peephole. */
  protected async answerDoor(remark: DialogLine, seconds: number, times = Number.POSITIVE_INFINITY): Promise<void> {
    const { doorNode } = this;
    const finger = doorNode.get('finger');
    const isShort = Number.isFinite(times);
    const heard = isShort ? times * ROUND : HEARD;
    this.knock(times);
    this.scheduleOnce(() => void this.say(this.heroTalk, remark, seconds), isShort ? heard : this.wonders);
    const goes = new Promise<void>((resolve) => clickdragitemEvent(this, doorNode.get('door'), resolve));
    await this.perform(() => this.wait(heard));
    finger.active = true;
    await goes;
    finger.active = false;
    const knock = doorNode.get('knock');
    stopTweens(knock);
    knock.active = false;
    const { x, y } = finger;
    tween(doorNode)
      .to(1, { scale: 3, x: -3 * x, y: -3 * y })
      .start();
    await this.wait(0.5);
  }

  /** Settles when it can be seen who is there. */
  protected lookOut(visitor?: Node): Promise<void> {
    return this.throughBlack(() => {
      Object.assign(this.doorNode, { active: false, scale: 1, x: 0, y: 0 });
      this.catEyeNode.active = true;
      for (const each of this.visitors) each.active = each === visitor;
      this.view.scrollTo({ x: 0.5, y: 0 });
      this.feel('doubtful');
    }, 0.5);
  }

  // --- the search ----------------------------------------------------------------------------------------------------

  /** Settles after what is said to the last of these finds. */
  protected search(visitor: Node, from: number, to: number): Promise<void> {
    this.iconBarNode.active = true;
    this.shownode(this.iconBarNode, this.visitors.indexOf(visitor));
    const clues = this.clues.slice(from - 1, to);
    let found = 0;
    const outside = this.view.node;
    const examine = (touch: Touch) => {
      if (isTap(touch) && !clues.some((clue) => contains(clue.stageBox(), touch.location))) this.seesNothing();
    };
    outside.on(TOUCH_END, examine);
    return new Promise((resolve) => {
      clues.forEach((clue, i) => {
        clue.once(TOUCH_END, async () => {
          const isLast = ++found === clues.length;
          if (isLast) outside.off(TOUCH_END, examine);
          void this.mark(from + i, clue);
          this.react(visitor, true);
          await this.find(from + i);
          this.react(visitor, false);
          if (isLast) resolve();
        });
      });
    });
  }

  /** Answers a tap where nothing is odd, unless something is being said already: the level may be waiting for its end. */
  private seesNothing(): void {
    never(this.hero);
    if (!this.heroTalk.node.active) void this.say(this.heroTalk, elsewhere, 2);
  }

  /** What is said to a find; settles when the excuse is over, unless the next find cuts it short. */
  protected abstract find(number: number): Promise<void>;

  /** The voice comes after the sound of the find. */
  protected excuse(talk: Talk, { str, audio }: DialogLine, seconds: number, place?: Point): Promise<void> {
    this.scheduleOnce(() => this.playAudio(audio as string), 0.5);
    talk.add(str, place, this.visitorsMouth);
    return talk.next(seconds);
  }

  private async mark(number: number, clue: Node): Promise<void> {
    this.stopAudio();
    this.playAudio(AUDIOS.findSpot.name);
    void flyToSlot(this.icons[number - 1] as Node, clue);
    await Nodefillanim(clue, { seconds: this.ringTime, easing: 'quadIn' });
    await this.wait(1);
    clue.active = false;
  }

  private react(visitor: Node, isCaught: boolean): void {
    this.feel(isCaught ? 'shocked' : 'doubtful');
    this.shownode(visitor.get('face'), isCaught ? 1 : 0);
  }

  /** Another look takes the place of the face. */
  protected changeLook(visitor: Node, look: Node): void {
    visitor.get('face').active = false;
    look.active = true;
  }

  // --- the choice ----------------------------------------------------------------------------------------------------

  /** Whether the door stays shut. */
  protected async decide(): Promise<boolean> {
    const { optionNode } = this;
    // The view goes back to the visitor's face.
    this.view.scrollTo({ x: 0.5, y: 0 }, 0.5);
    Object.assign(optionNode, { active: true, opacity: 0 });
    tween(optionNode).to(0.5, { opacity: 255 }).start();
    const choice = await choose(optionNode.children);
    this.playAudio(AUDIOS.button.name);
    void this.heroTalk.next();
    void this.visitorTalk.next();
    return choice === SHUT;
  }

  protected async optionsFade(): Promise<void> {
    const { optionNode } = this;
    this.feel('firm');
    await tween(optionNode).to(0.5, { opacity: 0 }).run();
    optionNode.active = false;
  }

  /** The door stands open, and what was behind it is in the room. */
  private async fright(which: number): Promise<void> {
    this.doorNode.get('open').active = true;
    this.playAudio(AUDIOS.doorOpenLock.name);
    await this.wait(1);
    this.playAudio(AUDIOS.jumpScare.name);
    this.jumpscared.active = true;
    this.shownode(this.jumpscared, which);
    await this.wait(3);
    this.stopAudio();
  }

  protected async letIn(visitor: Node): Promise<void> {
    await this.fright(this.visitors.indexOf(visitor));
    this.onGameFail();
  }

  /** All have been sent away, and the door opens by itself. */
  protected async opensByItself(): Promise<void> {
    await this.throughBlack(() => this.indoors());
    await this.fright(LAST);
    this.onGameSucc();
  }
}

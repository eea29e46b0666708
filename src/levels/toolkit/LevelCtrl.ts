import {
  Button,
  CLIP_FINISHED,
  Component,
  clock,
  hushTweens,
  input,
  misses,
  type Node,
  Skeleton,
  sharesTime,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  write,
} from '../../engine';
import { CLOSESETTIME } from '../../script/common/LevelBar';
import { LevelCtrl_CommonResult, LOST } from '../../script/common/LevelCtrl_CommonResult';
import { LATE } from '../../script/common/LevelTime';
import { showDrag } from '../../script/common/lv501_gudie_move';
import { isTap, notYet, TAP } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import type { Line, Said } from './lines';
import { showChild, talk } from './motion';

/** What a level tells its time-and-hint bar, by events on its root. */
export { CLOSESETTIME };
export const CLOSEGUIDE = 'CLOSEGUIDE';
export const UPDATEHINT = 'UPDATEHINT';
export const ADDHINTLIST = 'ADDHINTLIST';
export const SWITCHGUIDEHINT = 'SWITCHGUIDEHINT';

/** Seconds that a tap is kept if it comes too early. */
const EARLY = 0.7;
/** Seconds of a line that the player cannot cut short. */
const GLANCE = 0.8;

/**
 * The base of the levels' controllers: what all of them do in the same way. The members without a value are set by the
 * frame that the level's template builds around the scene.
 */
export abstract class LevelCtrl extends Component {
  /** One child for each speech bubble. */
  dialogs!: Node;
  /** The opening finger: "gudiefinger", "gudiehint" and "endNode". */
  gudie!: Node;
  /** The player's hand: it holds a copy of what is dragged, in front of the scene. */
  Movetarget!: Node;
  /** For things that levels themselves let fly over the scene. */
  draglayer!: Node;
  /** Black over the whole scene, for changes of scene. */
  black1!: Node;
  /** Keeps new fingers from the scene before it has begun, and once no time is left. */
  timeCover!: Node;
  leveltextdata: readonly Line[] = [];
  /** The names of the voice clips without their numbers, and the number of the first. */
  voice = '';
  voiceFrom = 1;
  /** Seconds that a line stays for each of its characters, and those that are added to that. */
  pace = 0.2;
  linger = 0;
  /**
   * A tune of the level's own; the game's begins anew on leaving, as it does without one. `false` leaves the game's tune
   * alone throughout.
   */
  music: string | false | null = null;

  /** Something is in the player's hand. */
  isTouching = false;
  /** Wrong drops that wobble now. */
  wobbling = 0;
  private mayAct = true;

  /** Off while the level plays something in which the player has no part. */
  get isCanCtrl(): boolean {
    return this.mayAct && this.wobbling === 0;
  }
  set isCanCtrl(may: boolean) {
    this.mayAct = may;
    this.onLock(may);
  }

  /** Called whenever `isCanCtrl` is set, for what else has to be locked with it. */
  protected onLock(_may: boolean): void {}

  /** Scenes that play now. */
  private performing = 0;

  /** Plays a scene in which the player has no part. Of several at once, the last to end gives him back his hands. */
  protected async perform(scene: () => Promise<unknown>): Promise<void> {
    this.performing++;
    this.isCanCtrl = false;
    try {
      await scene();
    } finally {
      if (--this.performing === 0) this.isCanCtrl = !this.isOver;
    }
  }

  /** Whether the player may begin something. Not while he holds something, or two drops would be judged at once. */
  get isFree(): boolean {
    return this.isCanCtrl && !this.decided && !this.isTouching;
  }

  /** What has been taken from its place may still decide the level when its time is over. */
  override get isBusy(): boolean {
    return this.isTouching && input.isAway(TAP);
  }

  /** Whether the level goes on by itself while the player steers. He may do so even once no time is left, until it has come to rest. */
  readonly steered: boolean = false;

  /** No time is left: a level that would go on for ever must not begin anything new. */
  protected isLate = false;

  private setLate(isLate: boolean): void {
    this.isLate = isLate;
    this.timeCover.active = isLate && !this.steered;
  }

  private early: { readonly thing: Node; readonly act: () => void; readonly until: number } | null = null;

  /** Does what a tap on a thing is for: now, or once the level listens again. Only the latest tap waits, and only for a moment. */
  whenFree(thing: Node, act: () => void): void {
    this.early = { thing, act, until: clock.time + EARLY };
    this.schedule(this.catchUp);
    this.catchUp();
  }

  private catchUp(): void {
    const { early } = this;
    const isVain = !early || this.isTouching || this.decided;
    if (!isVain && !this.isFree && clock.time <= early.until) return;
    this.unschedule(this.catchUp);
    this.early = null;
    if (isVain) return;
    if (this.isFree) early.act();
    else notYet(early.thing);
  }

  /** Ends the waiting for the line that is being said. */
  private cutShort: (() => void) | null = null;

  /** Whether anything hears the player. */
  protected get listens(): boolean {
    return this.isCanCtrl;
  }

  /** Settles at the end of a line or, if the player reaches for a thing, earlier: the words stay, and the level goes on. */
  protected unlessHurried(line: Promise<unknown>): Promise<void> {
    const from = clock.time;
    return new Promise((resolve) => {
      void line.then(() => resolve());
      this.cutShort = () => {
        if (clock.time - from >= GLANCE) resolve();
      };
    });
  }

  private reachFor({ target }: Touch): void {
    const isThing = target !== this.node && sharesTime(target, this.node);
    if (isThing && !this.listens && !this.decided) this.cutShort?.();
  }

  /** Seconds that the latest line stays. */
  Dialogday = 0;

  protected override onLoad(): void | Promise<void> {
    this.closeDialog();
    this.gudie.active = false;
    this.node.on(LOST, this.lose, this);
    this.node.on(LATE, this.setLate, this);
    for (const type of [TOUCH_START, TOUCH_MOVE]) this.node.on(type, this.reachFor, this);
  }

  private lose(): void {
    this.endStory();
    for (const part of sceneOf(this.node))
      for (const { node } of part.getComponentsInChildren(Button)) if (node.getChildByName('Label')) node.active = false;
    this.onLost();
  }

  /** What the scene makes of a loss, also of one by time. What was going on leads nowhere any more. */
  protected onLost(): void {}

  /**
   * For the moment at which the outcome is settled: the player's part is over, nobody speaks any more, and what moves comes
   * to its end, but whatever was to follow does not. Then the closing scene may begin.
   */
  endStory(): void {
    this.hasEnded = true;
    this.isCanCtrl = false;
    this.cutShort = null;
    this.unscheduleAll();
    AudioManager.pausesound();
    this.closeDialog();
    this.gudie.active = false;
    hushTweens(this.node);
    for (const part of sceneOf(this.node)) part.forAll(forgetMotions);
  }

  /** No second finger is heard. */
  protected readonly oneFinger: boolean = false;

  protected override onEnable(): void {
    input.multiTouch = !this.oneFinger;
    if (this.music) void AudioManager.playMusic(this.music);
  }

  protected override onDisable(): void {
    input.multiTouch = true;
    AudioManager.stopAllEffects();
    AudioManager.setMusicVolume(1);
    if (this.music === false) return;
    clock.after(0, () => void AudioManager.playMusic(AudioManager.audioName.BACKGROUND));
  }

  /** Shows one child of a group and hides the others; −1 hides all. */
  shownode(group: Node, index: number): Node | undefined {
    return showChild(group, index);
  }

  /** A clip either joins what is heard or takes the place of the voice that speaks. */
  playsound(name: string, overlap = false, loop = false): void {
    if (overlap) void AudioManager.playEffect(name, loop);
    else {
      AudioManager.pausesound();
      void AudioManager.playEffect1(name, loop);
    }
  }

  /** Shows a line in its bubble, or in another one, for as long as it takes to read. */
  showDialog(said: Said, bubble = -1): void {
    const isIt = ({ id, Text }: Line) => typeof said !== 'number' && id === said.id && Text === said.Text;
    const k = typeof said === 'number' ? said : this.leveltextdata.findIndex(isIt);
    const line = this.leveltextdata[k];
    if (!line) {
      misses.push(`line ${k} of "${this.node.name}"`);
      console.warn(`"${this.node.name}" has no line ${k}`);
      this.Dialogday = 0;
      return;
    }
    this.Dialogday = line.time ?? this.pace * line.Text.length + this.linger;
    // The story may go on after the level is decided, but nobody speaks while the result shows.
    if (this.decided) return;
    const id = bubble < 0 ? line.id : bubble;
    const words = this.bubbleOf(id)?.child(0);
    if (words) write(words, line.Text);
    this.moveMouth(this.mouthOf(id));
    const { clip = `${this.voice}${k + this.voiceFrom}` } = line;
    if (clip) this.playsound(clip);
    this.rearm(this.closeDialog, this.Dialogday);
  }

  /** Shows the bubble of a line; its first child carries the text. */
  protected bubbleOf(id: number): Node | undefined {
    return this.shownode(this.dialogs, id);
  }

  /** Whether there is something to read. */
  get speaks(): boolean {
    return this.dialogs.children.some(({ active }) => active);
  }

  /** The mouth that moves with each bubble, where it is always the same one. */
  mouths: readonly (Node | null)[] = [];

  /** The mouth that moves while somebody speaks from a bubble: a part of the face that comes and goes. */
  protected mouthOf(bubble: number): Node | null {
    return this.mouths[bubble] ?? null;
  }
  protected movingMouth: Node | null = null;

  protected moveMouth(mouth: Node | null): void {
    if (this.movingMouth) talk(this.movingMouth, false);
    if (mouth) talk(mouth, true);
    this.movingMouth = mouth;
  }

  closeDialog(): void {
    this.shownode(this.dialogs, -1);
    this.moveMouth(null);
  }

  /** Settles when the line's time is over, or earlier if the player reaches for a thing. */
  playDialog(said: Said, bubble = -1): Promise<void> {
    this.showDialog(said, bubble);
    return this.unlessHurried(this.wait(this.Dialogday));
  }

  /** The opening finger travels until the player touches the level. Whoever has something in his hand already needs none. */
  gudiemove(): void {
    if (this.decided) return;
    this.node.on(TOUCH_START, this.endGuiding, this);
    if (this.isTouching) {
      this.node.once(TOUCH_END, this.guideAfterTap, this);
      return;
    }
    const finger = this.gudie.get('gudiefinger');
    this.gudie.active = true;
    finger.active = true;
    this.gudie.get('gudiehint').active = true;
    showDrag(finger, finger.position, this.gudie.get('endNode').position);
  }

  /** Whether the bar's own finger may show later on, once the player has touched the level and so sent the opening one away. */
  protected readonly wakesFinger: boolean = true;

  /** A player who only tapped, to make the level go on sooner, still needs the finger. */
  private guideAfterTap(touch: Touch): void {
    if (isTap(touch)) this.gudiemove();
  }

  private endGuiding({ target }: Touch): void {
    this.node.off(TOUCH_END, this.guideAfterTap, this);
    if (sharesTime(target, this.node)) this.closegudie();
  }

  closegudie(): void {
    this.gudie.active = false;
    if (this.wakesFinger) this.node.emit(SWITCHGUIDEHINT, true);
  }

  /** Whether the level's outcome is settled. */
  get decided(): boolean {
    return this.result?.decided ?? false;
  }

  onGameSucc(): void {
    this.result?.onGameSucc();
  }

  onGameFail(): void {
    this.result?.onGameFail();
  }

  private hasEnded = false;

  /** Whether the player's part is over: what he still holds goes home. */
  get isOver(): boolean {
    return this.hasEnded || this.decided;
  }

  private get result(): LevelCtrl_CommonResult | null {
    return this.node.getComponent(LevelCtrl_CommonResult);
  }
}

/** All of a level but the frame's own parts, which go on whatever becomes of it. */
const sceneOf = (level: Node): readonly Node[] => level.children.filter(({ paused }) => paused !== false);

/** The motion of a node goes on, but nobody waits for its end. */
function forgetMotions(node: Node): void {
  node.off(CLIP_FINISHED);
  node.getComponent(Skeleton)?.setCompleteListener(null);
}

import { type Node, overlaps, Skeleton, type Slider, TOUCH_END, tween, write } from '../../engine';
import { notYet } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, drag, errAnim, goHome } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, type Turns } from '../toolkit/motion';
import { lines } from './lines';

interface Step {
  /** Index of the undercover among the dancers. */
  readonly undercover: number;
  /** What all dance as long as nothing gives him away. */
  readonly dance: string;
  /** What he and the others dance once something does. */
  readonly revealed: readonly [undercover: string, others: string];
  /** The tunes of the two music players; the second may have none. */
  readonly tunes: readonly [string, string | null];
}

const steps: readonly Step[] = [
  // He copies the others' steps, which takes light.
  { undercover: 1, dance: 'arh1', revealed: ['arh3', 'arh1'], tunes: ['lv507_3_bgm1', 'lv507_3_bgm2'] },
  // Loud music carries away whoever listens to it.
  { undercover: 3, dance: 'bt1', revealed: ['bt1', 'wed'], tunes: ['lv507_3_bgm3', null] },
  // Bubbles give him the hiccups.
  { undercover: 0, dance: 'kms1', revealed: ['kms2', 'kms1'], tunes: ['lv507_3_bgm4', 'lv507_3_bgm5'] },
];
/** What each step turns on. */
const [NIGHT, VOLUME, DRINK] = [0, 1, 2];
const LOUD = 0.9;

const shake = (seconds: number): Turns => [
  [seconds, 15],
  [0.1, 0],
  [seconds, -15],
  [0.1, 0],
];

/** Four dance, and one only pretends to. Darkness, noise and bubbles bring it out. */
export class lv507_3_levelCtrl extends LevelCtrl {
  /** The first child of each dances. */
  peoples!: Node;
  /** Shows in the end. */
  alone!: Node;
  /** How many are still to be found, for each step. */
  remaining!: Node;
  btns!: Node;
  /** The volumes of the two music players; only one of them plays at a time. */
  sliders!: Slider[];
  /** Their switches, each with a picture for on and one for off. */
  switches!: Node[];
  timebtn!: Node;
  /** The button's picture for day and the one for night. */
  timeswitch!: Node;
  black!: Node;
  window!: Node;
  wine!: Node;
  rect!: Node;
  guide!: Node;

  private gamestep = 0;
  private istrigger = false;
  private isheiye = false;
  /** Index of the player that is on. */
  private playing: number | null = null;
  /** Who was picked last. */
  private picked: number | null = null;

  protected override onLoad(): void {
    super.onLoad();
    AudioManager.stopMusic();
  }

  protected override start(): void {
    this.btns.children.forEach((button, k) => {
      button.on(TOUCH_END, () => void this.onClickSelect(k), this);
    });
    this.timebtn.on(TOUCH_END, () => this.whenFree(this.timebtn, () => this.changeTime()));
    this.switches.forEach((button, k) => {
      button.on(TOUCH_END, () => this.whenFree(button, () => this.soundswitch(k)));
    });
    this.sliders.forEach((slider, k) => {
      slider.changed = [{ target: this, method: 'soundProgressBar', data: `${k}` }];
    });
    this.sliders[0]?.node.on(TOUCH_END, this.hearVolume, this);
    drag(this, this.wine, {
      onto: () => (this.gamestep === DRINK ? [this.rect] : []),
      asGrabbed: true,
      grow: 1,
      silent: true,
      miss: (hand) => this.refuse(hand),
      take: () => this.eventAniminit(),
    });
    this.updatatask();
  }

  /** The one who got away takes his mask off, and says how. */
  protected override onLost(): void {
    this.guide.active = false;
    const { undercover } = this.step;
    this.everybody((k) => (k === undercover ? 'smug' : 'shocked'));
    const { Text } = this.picked === undercover ? lines.wantsProof : lines.gotAway;
    write(this.bubbleOf(undercover)?.child(0), Text);
    this.scheduleOnce(this.closeDialog, this.pace * Text.length);
  }

  private get step(): Step {
    return steps[this.gamestep] as Step;
  }

  private everybody(motion: (k: number) => string): void {
    for (const k of this.peoples.children.keys()) this.dance(k, motion(k));
  }

  private dance(k: number, motion: string): void {
    this.peoples.child(k).child(0).getComponent(Skeleton)?.setAnimation(motion, true);
  }

  private updatatask(): void {
    const [first] = this.sliders as [Slider];
    first.progress = 0.5;
    this.showVolume(first);
    this.play(0);
    this.PeoplesAniminit();
    this.showTime(false);
  }

  private PeoplesAniminit(): void {
    this.istrigger = false;
    this.everybody(() => this.step.dance);
  }

  private eventAniminit(): void {
    this.istrigger = true;
    const { undercover, revealed } = this.step;
    this.everybody((k) => revealed[k === undercover ? 0 : 1]);
  }

  private changeTime(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.showTime(!this.isheiye);
    if (this.gamestep !== NIGHT) return;
    if (this.isheiye) this.eventAniminit();
    else this.PeoplesAniminit();
  }

  private showTime(night: boolean): void {
    this.isheiye = night;
    this.shownode(this.timeswitch, night ? 1 : 0);
    this.black.active = night;
    this.window.active = night;
  }

  private soundswitch(k: number): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.play(this.playing === k ? null : k);
    this.hearSwitch();
    if (this.gamestep === NIGHT) this.guide.active = false;
  }

  private hearSwitch(): void {
    if (this.playing === null || (this.gamestep === VOLUME && this.istrigger && this.playing !== 0)) this.showDialog(lines.cheersAnyway);
    else if (!this.step.tunes[this.playing]) this.showDialog(lines.missesRecord);
    else this.hearVolume();
  }

  private hearVolume(): void {
    if (this.gamestep === VOLUME && this.playing === 0 && !this.istrigger && this.isFree) this.showDialog(lines.isTooSoft);
  }

  private play(k: number | null): void {
    this.playing = k;
    this.switches.forEach((button, i) => {
      this.shownode(button, i === k ? 0 : 1);
    });
    const tune = k === null ? null : this.step.tunes[k];
    if (tune) void AudioManager.playMusic(tune);
    else AudioManager.stopMusic();
    this.setVolume();
  }

  private setVolume(): void {
    AudioManager.setMusicVolume(this.sliders[this.playing ?? 0]?.progress ?? 1);
  }

  private showVolume({ node, progress }: Slider): void {
    node.get('bar').scaleX = progress;
  }

  /** What somebody says when a player is turned up, unless the dance tells. */
  private remark(k: number): Line | null {
    const isOn = this.playing === k;
    if (this.gamestep === VOLUME && k === 0) return isOn ? null : lines.cheersAnyway;
    if (!isOn) return lines.hearsNothing;
    return this.step.tunes[k] ? lines.keepsStep : lines.missesRecord;
  }

  /** Called by the sliders. What counts is how far the first is turned up, whether or not it plays. */
  soundProgressBar(slider: Slider, player: string): void {
    const wasLoud = slider.node.get('bar').scaleX >= LOUD;
    const isLoud = slider.progress >= LOUD;
    this.showVolume(slider);
    this.setVolume();
    const remark = isLoud && !wasLoud && this.isFree ? this.remark(Number(player)) : null;
    if (remark) this.showDialog(remark);
    if (this.gamestep !== VOLUME || player !== '0' || this.decided) return;
    if (isLoud && !this.istrigger) this.eventAniminit();
    if (!isLoud && this.istrigger) this.PeoplesAniminit();
  }

  /** Nobody wants to drink now: it goes back to its place. */
  private async refuse(hand: Node): Promise<void> {
    const glass = areaOf(hand.child(0));
    const guest = this.peoples.children.findIndex((one) => overlaps(glass, areaOf(one)));
    if (guest >= 0) this.showDialog(this.gamestep === NIGHT ? lines.isNotThirsty : lines.isHardlyThirsty, guest);
    await errAnim(this, hand, { turns: shake(this.gamestep === DRINK ? 0.1 : 0.2), sound: guest >= 0 ? 'notYet' : 'lv_106_err' });
    await goHome(hand, this.wine);
  }

  private async onClickSelect(k: number): Promise<void> {
    if (this.decided) return;
    if (!this.isCanCtrl) return notYet(this.btns.child(k));
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.picked = k;
    if (!this.istrigger || k !== this.step.undercover) {
      this.onGameFail();
      return;
    }
    const isLast = this.gamestep === steps.length - 1;
    if (isLast) this.unmask();
    else this.dance(k, 'caught');
    await this.perform(() => this.praise(k));
    if (isLast) {
      this.onGameSucc();
      return;
    }
    this.gamestep++;
    this.updatatask();
  }

  /** All who were found out bow. One is left, and looks around. */
  private unmask(): void {
    this.everybody((k) => (steps.some(({ undercover }) => undercover === k) ? 'caught' : 'shocked'));
    this.scheduleOnce(() => {
      this.alone.active = true;
      void jellyCurveanim(this.alone);
    }, 1);
  }

  private async praise(k: number): Promise<void> {
    const bubble = this.dialogs.child(k);
    const { scaleX, scaleY } = bubble;
    bubble.scale = 0;
    tween(bubble).to(0.5, { scaleX, scaleY }).start();
    this.showDialog(lines.praise, k);
    this.guide.active = false;
    this.shownode(this.remaining, this.gamestep);
    // No touch cuts this short: one tap too many would be a pick in the next dance.
    await this.wait(this.Dialogday);
    this.shownode(this.remaining, -1);
  }
}

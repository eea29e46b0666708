import { Clips, clock, type Label, type Node, type Point, TOUCH_END, tween, write } from '../../engine';
import { hop, notYet } from '../../script/common/signs';
import { shuffled } from '../toolkit/families/catching/CatchCtrl';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, Nodefadeanim, playanim, showOnly } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { calls, catches, caughtSoFar, levelSelectionTextData, passes, reports } from './lines';

/** Children of a traveller. */
const [EXPOSED, SPRAYED] = [1, 2];
/** Whoever vanishes sinks a little. */
const down = { x: 0, y: -50 };

/** Ten travellers queue for a train, and all are insects. One of three checks exposes each; whoever gets through eats the train. */
export class LevelCtrl_630_10 extends LevelCtrl {
  /** The queue: its last child is the first in line. */
  chars!: Node;
  /** Three buttons. */
  SelectionBox!: Node;
  /** How he feels, and what comes out of his sprayer. */
  hazmatGuy!: Node;
  /** The news, invisible at first. */
  failureScreen!: Node;
  finale!: Node;
  /** Flashes on the arch. */
  alarm!: Node;
  /** The lower line of the board: a notice, and soon a count. */
  note!: Label;

  private charList: Node[] = [];
  /** Where the queue stands, the first place first. */
  private places: Point[] = [];

  protected override onLoad(): void | Promise<void> {
    this.SelectionBox.active = false;
    this.charList = [...this.chars.children].reverse();
    this.places = this.charList.map(({ position }) => position);
    for (const each of [this.hazmatGuy, ...this.charList]) breaction(each);
    for (const traveller of this.charList) traveller.on(TOUCH_END, () => this.refer(traveller), this);
    return super.onLoad();
  }

  protected override get listens(): boolean {
    return super.listens && this.SelectionBox.active;
  }

  /** A tap on a traveller does nothing but point to the buttons. */
  private refer(traveller: Node): void {
    if (this.SelectionBox.active) for (const button of this.SelectionBox.children) hop(button);
    else if (!this.decided) notYet(traveller);
  }

  protected override async start(): Promise<void> {
    await this.wait(0.5);
    await this.playDialog(calls);
    for (const [i, checks] of levelSelectionTextData.entries()) {
      if ((await this.activateSelection(checks)) !== checks[0]) return this.failureEvent(i);
      await this.cutsceneEvent();
    }
    this.onGameSucc();
  }

  private feel(mood: 'watchful' | 'alert' | 'friendly' | 'proud' | 'shocked'): void {
    showOnly(this.hazmatGuy.child(0), mood);
  }

  /** Offers the checks in any order; settles with the one that is chosen. */
  private async activateSelection(checks: readonly string[]): Promise<string> {
    const buttons = this.SelectionBox.children;
    const offered = shuffled(checks);
    buttons.forEach((button, i) => {
      write(button.child(0), offered[i] as string);
    });
    this.SelectionBox.active = true;
    const chosen = await choose(buttons);
    this.SelectionBox.active = false;
    return offered[chosen] as string;
  }

  private async cutsceneEvent(): Promise<void> {
    const traveller = this.charList.shift() as Node;
    this.shownode(traveller, EXPOSED);
    this.alarm.active = true;
    this.feel('alert');
    this.playsound('lv630_10_alarm', true);
    this.showDialog(clock.pick(catches));
    await this.unlessHurried(this.wait(this.Dialogday + 0.2));
    this.shownode(traveller, SPRAYED);
    await this.spray();
    void Nodefadeanim(traveller, false, { ...down, keepPos: true });
    this.alarm.active = false;
    this.feel('watchful');
    this.note.text = caughtSoFar(levelSelectionTextData.length - this.charList.length);
    await this.wait(0.7);
    if (this.charList.length === 0) {
      this.finale.active = true;
      this.feel('proud');
    }
    this.charList.forEach((next, i) => {
      next.getComponent(Clips)?.play();
      tween(next)
        .to(1, { ...this.places[i] })
        .start();
    });
    // After the last one there is a board to read.
    await this.wait(this.finale.active ? 3 : 1);
  }

  private async spray(): Promise<void> {
    const mist = this.hazmatGuy.child(1);
    mist.active = true;
    void playanim(this.hazmatGuy);
    this.playsound('lv630_10_sprayeffect');
    this.playsound('lv630_10_deathsound', true);
    await this.wait(1);
    this.hazmatGuy.getComponent(Clips)?.stop();
    mist.active = false;
  }

  private async failureEvent(i: number): Promise<void> {
    this.feel('friendly');
    await this.playDialog(passes[i] as Line);
    void Nodefadeanim(this.charList[0] as Node, false, { ...down, keepPos: true });
    await this.wait(1);
    tween(this.failureScreen).by(0.5, { opacity: 255 }).start();
    await this.playDialog(reports);
    this.onGameFail();
  }

  /** Out of time, the queue walks past him. */
  protected override onLost(): void {
    if (this.failureScreen.opacity > 0) return;
    this.SelectionBox.active = false;
    this.feel('shocked');
    for (const each of this.charList) {
      each.getComponent(Clips)?.play();
      tween(each).by(1.5, { x: -700 }).start();
    }
  }
}

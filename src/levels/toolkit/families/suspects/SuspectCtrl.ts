import { type EasingName, type Node, type ProgressBar, tween, write } from '../../../../engine';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { CLOSEGUIDE, LevelCtrl } from '../../LevelCtrl';
import type { Line, Said } from '../../lines';
import { NodeMoveanim } from '../../motion';
import type { Side } from '../../sides';
import { choose, clickdragitemEvent } from '../../taps';

/** What shows of each part of a suspect, by name, or none of it. Parts that are not named look as usual. */
export type Look = { readonly [part in 'boby' | 'feature' | 'hand' | 'head' | 'mark' | 'prop']?: string | null };

export interface Test {
  /** Looks of the two suspects. */
  readonly looks: readonly [left: Look, right: Look];
  /** What they say to it. */
  readonly lines: readonly Line[];
  /** Who gives himself away. */
  readonly answer: Side;
}

/**
 * Two suspects who look alike. The player begins the tests in any order and names one of the two after each. After the
 * last test the boss says what he thinks of it.
 */
export abstract class SuspectCtrl extends LevelCtrl {
  /** Where the suspects stand. */
  left!: Node;
  right!: Node;
  /** The boss's entrance. */
  end!: Node;
  /** The answers: it is the left one, it is the right one. */
  btns!: Node;
  /** Item i starts test i. */
  itemlist!: Node[];
  /** The model of a suspect ("role"), and whatever else is copied. */
  temp!: Node;
  prison!: Node;
  /** What is left to try once there is nothing left to hand over. */
  advice!: Node;
  ProgressBar!: ProgressBar;

  protected abstract readonly tests: readonly Test[];
  protected rolearr: Node[] = [];
  /** The test that ran last. */
  protected gamestep = 0;
  /** Answers given. */
  protected plan = 0;
  /** One wrong answer is enough. */
  protected isfail = false;

  /** Shows both suspects as they are at first, and lets the player begin a test. */
  protected abstract startquestion(): Promise<void>;
  protected abstract rolestate(suspect: Node, look: Look): void;
  /** What comes before the suspects react. */
  protected abstract request(test: number): Promise<void>;
  /** The player has named the right one, or the wrong one. */
  protected abstract caught(side: Side): Promise<void>;
  protected abstract wronged(side: Side): Promise<void>;
  /** The boss's last word. */
  protected abstract ending(): Promise<void>;

  protected override onLoad(): void {
    super.onLoad();
    this.end.active = false;
  }

  /** Brings the suspects in. */
  protected lineUp(): void {
    this.rolearr = [this.left, this.right].map((place) => {
      const suspect = this.temp.get('role').clone();
      suspect.position = { x: 0, y: 0 };
      place.addChild(suspect);
      return suspect;
    });
    this.onRefreshProgressBar();
  }

  /** Once all the things have been tried, says what else there is. */
  protected advise(things: readonly Node[]): void {
    this.advice.active = things.every(({ active }) => !active);
  }

  /** A part of either suspect starts the test, which then is over for both. */
  protected tapOnce(area: string, test: number): void {
    const areas = this.rolearr.map((suspect) => suspect.get(area));
    for (const each of areas)
      clickdragitemEvent(this, each, () => {
        for (const other of areas) other.active = false;
        void this.onItemEvent(test);
      });
  }

  /** The boss walks in and says a line. A mark shows that he is not pleased. */
  protected async bossSays(line: Said, boss: Node, mark: Node, easing?: EasingName): Promise<void> {
    this.end.active = true;
    mark.active = this.isfail;
    boss.position = { x: -800, y: 0 };
    boss.opacity = 255;
    await NodeMoveanim(boss, { x: 0, y: 0 }, 1, easing);
    await this.playDialog(line);
  }

  protected async onItemEvent(test: number): Promise<void> {
    const { looks, lines } = this.tests[test] as Test;
    this.node.emit(CLOSEGUIDE);
    this.isCanCtrl = false;
    await this.request(test);
    this.gamestep = test;
    this.rolearr.forEach((suspect, side) => {
      this.rolestate(suspect, looks[side] as Look);
    });
    for (const line of lines) await this.playDialog(line);
    this.leaveWords(lines);
    this.btns.active = true;
    await this.Btnfun((await choose(this.btns.children)) as Side);
  }

  /** What has been said can be compared until the player has made up his mind. */
  private leaveWords(lines: readonly Line[]): void {
    this.unschedule(this.closeDialog);
    this.closeDialog();
    for (const { id } of lines) this.dialogs.child(id).active = true;
  }

  /** The player names a suspect. */
  protected async Btnfun(side: Side): Promise<void> {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.btns.active = false;
    this.closeDialog();
    if (this.tests[this.gamestep]?.answer === side) {
      this.playsound('lv306_16_2');
      await this.caught(side);
    } else {
      this.isfail = true;
      await this.wronged(side);
    }
    await this.GamestepScc();
  }

  /** The next test; after the last one the boss has the word. */
  private async GamestepScc(): Promise<void> {
    this.plan++;
    this.onRefreshProgressBar();
    if (this.plan < this.tests.length) return this.startquestion();
    await this.ending();
    if (this.isfail) this.onGameFail();
    else this.onGameSucc();
  }

  private onRefreshProgressBar(): void {
    tween(this.ProgressBar)
      .to(0.3, { progress: this.plan / this.tests.length })
      .start();
    write(this.ProgressBar.node.get('lbl'), `${this.plan}/${this.tests.length}`);
  }
}

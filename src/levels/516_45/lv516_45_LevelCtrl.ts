/*
 * Runs the dressing level on top of `DressCtrl`, filling in its hooks. After the two opening
 * scenes she walks in, and each round brings one passer to the window, whose reaction follows the
 * judgement. `gamestep` picks the passer, so `fans` must be in the order of `rounds`. Every
 * judgement also records which vehicle would wait for her, and `gameEnd` uses the last one
 * recorded when it stages the happy or the unhappy ending.
 */
import { type Node, tween } from '../../engine';
import { DressCtrl, type DressRound } from '../toolkit/families/swiping/DressCtrl';
import { CENTRE, stands, type Way } from '../toolkit/families/swiping/SwipeCtrl';
import { CLOSESETTIME } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefadeanim, NodeMoveanim, showSplash } from '../toolkit/motion';
import { LEFT, RIGHT } from '../toolkit/sides';
import { lines, mocks } from './lines';

/**
 * `answer` is the side on which the right piece is found. The last round has no `piece`, because a
 * vehicle is chosen there and nothing is put on.
 */
const rounds: readonly DressRound[] = [
  { answer: RIGHT, piece: 'clothes', from: 'above' },
  { answer: LEFT, piece: 'socks', from: 'below' },
  { answer: RIGHT, piece: 'shoe', from: 'below' },
  { answer: RIGHT, piece: 'bag', from: 'below' },
  { answer: LEFT, piece: 'make_up' },
  { answer: LEFT, piece: 'hair' },
  { answer: RIGHT },
];

/** What somebody outside the window does. */
export const [PASSING, SMITTEN, APPALLED] = [0, 1, 2] as const;

/** Bubbles of the opening. */
const [LEAVING, RESOLVED] = [3, 4];
/** The bubble from which she speaks in the end. */
const WIFE = 1;

/** She makes herself beautiful to win her husband back. Whoever passes her window sees it first. */
export class lv516_45_LevelCtrl extends DressCtrl {
  startScene!: Node;
  /** One passer-by for each round. Who is smitten stays. */
  fans!: Node;
  /** What waits for her in the end: the car, or the tractor. */
  private ride = -1;
  /**
   * An index into the `ride` choice of the ending: 0 is the car, 1 the tractor, and -1 shows
   * neither.
   */
  protected readonly rounds = rounds;
  /**
   * The same height at which the template places `role`.
   */
  protected override readonly rolepos = stands(-363);
  protected override readonly bumps = false;

  protected async opening(): Promise<void> {
    await this.startAnim();
    breaction(this.role);
  }

  /**
   * Each step is awaited, so line, splash and walk follow one another. The opening is switched off
   * before `walkIn`, since it would otherwise still cover the room she walks into.
   */
  private async startAnim(): Promise<void> {
    this.startScene.active = true;
    this.shownode(this.startScene, 0);
    await this.playDialog(lines.wantsDivorce);
    await showSplash(this);
    this.shownode(this.startScene, 1);
    await NodeMoveanim(this.startScene.get('2/role'));
    await this.playDialog(lines.resolves);
    await showSplash(this);
    this.startScene.active = false;
    await this.walkIn();
  }

  /**
   * The base class sets out the options first. The fade is not awaited, so the passer drifts in
   * while the player can already be choosing.
   */
  protected override showOptions(): void {
    super.showOptions();
    const passer = this.fans.child(this.gamestep);
    this.shownode(passer, PASSING);
    void Nodefadeanim(passer, true, { x: 0, y: 90 });
  }

  protected dropNodemvoe(): Promise<void> {
    return this.approach({ x: 15, y: 265 }, 1, { x: 0, y: -90 }, 1, 3);
  }

  /**
   * Only the options fade, and nothing waits for it: the promise resolves at once and the round
   * goes on.
   */
  protected override async optionsLeave(): Promise<void> {
    void Nodefadeanim(this.dropNode, false);
  }

  /**
   * A wrong judgement at `CENTRE` means that no side was taken, so no vehicle is recorded; a wrong
   * side records the tractor. A smitten passer stays. An appalled one is seen for a second, sinks
   * by 260 and is then hidden with -1, which is also how `onLost` can tell that nobody is left
   * there.
   */
  protected judged(right: boolean): void {
    this.react(right);
    this.ride = right ? 0 : this.rolePostype === CENTRE ? -1 : 1;
    const passer = this.fans.child(this.gamestep);
    this.shownode(passer, right ? SMITTEN : APPALLED);
    if (right) void jellyCurveanim(passer);
    else
      tween(passer)
        .wait(1)
        .by(0.4, { y: -260 }, { easing: 'sineIn' })
        .call(() => this.shownode(passer, -1))
        .start();
  }

  protected override dress(piece: Node, version: number, from?: Way): Promise<void> {
    this.playsound('lv306_16_2', true);
    return super.dress(piece, version, from);
  }

  /**
   * Finds the mouth a bubble belongs to. The two opening bubbles look in `startScene`; the others
   * look in whichever ending is showing. Names in these paths must match those in the template.
   */
  protected override mouthOf(bubble: number): Node | null {
    if (bubble === LEAVING) return this.startScene.find('1/husband/mouth');
    if (bubble === RESOLVED) return this.startScene.find('2/role/wife/mouth');
    const scene = this.end.child(this.isfail ? 1 : 0);
    if (bubble !== WIFE) return scene.find('role2/husband/mouth');
    // There is a mouth for each make-up that her face may have.
    const look = this.role.get('joy').children.findIndex(({ active }) => active);
    // The active child of `joy` tells which make-up she wears, and the same index picks the mouth,
    // so both groups must list the make-ups in one order.
    return scene.get('role').child(0).get('mouths').child(look);
  }

  /** When time runs out, whoever still stands at the window is appalled. */
  protected override onLost(): void {
    // Once the ending is on show, neither she nor the passers may be changed any more.
    if (this.end.active) return;
    this.react(false, 60);
    for (const fan of this.fans.children) if (fan.children.some(({ active }) => active)) this.shownode(fan, APPALLED);
  }

  /**
   * Both people are put out of sight at 800 to either side before they walk in, she first.
   * `createrole` has to run before the dialogue, as `mouthOf` looks for her inside `role`. The
   * result is reported only after the last line.
   */
  protected override async gameEnd(): Promise<void> {
    this.end.active = true;
    this.node.emit(CLOSESETTIME);
    const scene = this.shownode(this.end, this.isfail ? 1 : 0) as Node;
    const [holder, other] = [scene.get('role'), scene.get('role2')];
    other.x = 800;
    holder.x = -800;
    this.createrole(holder);
    this.shownode(scene.get('ride'), this.ride);
    await NodeMoveanim(holder, { x: -183.109, y: -379 });
    await NodeMoveanim(other);
    if (this.isfail) {
      const { round, side } = this.slip;
      // Without a choice there is no piece to mock, so he uses the general line; otherwise the
      // line names the piece of the round she got wrong.
      await this.playDialog(side === CENTRE ? lines.mocksHer : (mocks[round] as Line));
      await this.playDialog(lines.clings);
      this.onGameFail();
    } else {
      await this.playDialog(lines.begs);
      await this.playDialog(lines.sendsToQueue);
      this.onGameSucc();
    }
  }
}

import { type Node, type Picture, type Point, type ProgressBar, tween } from '../../engine';
import { SwipeCtrl, stands } from '../toolkit/families/swiping/SwipeCtrl';
import { CLOSESETTIME } from '../toolkit/LevelCtrl';
import { jellyCurveanim, Nodefadeanim, playanim, showSplash } from '../toolkit/motion';
import { LEFT, RIGHT, type Side } from '../toolkit/sides';
import { lines } from './lines';

/** The boards. White is never the answer: nobody could read it. */
const [WHITE, BLACK, RED, YELLOW, BLUE, GREEN] = [0, 1, 2, 3, 4, 5] as const;

/** The boards of each round, and the side with the right colour. */
export const leveldata = [
  { left: WHITE, right: BLUE, answer: RIGHT },
  { left: RED, right: GREEN, answer: LEFT },
  { left: YELLOW, right: BLUE, answer: LEFT },
  { left: WHITE, right: GREEN, answer: RIGHT },
  { left: RED, right: BLACK, answer: LEFT },
  { left: GREEN, right: RED, answer: RIGHT },
  { left: YELLOW, right: BLUE, answer: RIGHT },
  { left: GREEN, right: YELLOW, answer: LEFT },
  { left: BLUE, right: BLACK, answer: RIGHT },
  { left: BLACK, right: WHITE, answer: LEFT },
  { left: BLACK, right: YELLOW, answer: RIGHT },
  { left: RED, right: BLACK, answer: RIGHT },
] as const;

type Mood = 'neutral' | 'right' | 'wrong' | 'furious';

/** She holds up a word, and the colour of its letters is the answer, not what it says. Two lives for twelve words. */
export class lv516_47_LevelCtrl extends SwipeCtrl<(typeof leveldata)[number]> {
  /** The boards that approach: one for each colour. */
  board_sp!: Picture[];
  /** The word of each round. */
  handboard_sp!: Picture[];
  handboard!: Node;
  /** The two hearts. */
  Hps!: Node;
  ProgressBar!: ProgressBar;
  startScene!: Node;
  /** Her husband on the sofa, where he will spend the night. */
  banished!: Node;
  /** What she says when it is over, above the cross. */
  verdict!: Node;
  board_startPos: Point = { x: 0, y: 330 };
  board_EndtPos: Point = { x: 0, y: 150 };
  protected readonly rounds = leveldata;
  protected override readonly herBubble = 0;
  protected override readonly rolepos = stands(-175);
  private failcount = 0;

  protected async opening(): Promise<void> {
    this.startScene.active = true;
    await this.playDialog(lines.proposesGame);
    await this.playDialog(lines.promisesPrize);
    await showSplash(this);
    this.startScene.active = false;
    await this.playDialog(lines.asksColour);
  }

  protected override readonly centres = false;

  protected override async optionsLeave(): Promise<void> {
    void Nodefadeanim(this.dropNode, false);
  }

  protected showOptions(): void {
    const { left, right } = this.round;
    this.offer(this.board_sp[left], this.board_sp[right]);
    this.put(this.handboard, this.handboard_sp[this.gamestep]);
    this.handboard.active = true;
  }

  protected dropNodemvoe(): Promise<void> {
    return this.approach(this.board_startPos, 0.6, this.board_EndtPos, 1, 3);
  }

  protected async selectWc(): Promise<void> {
    const isRight = this.rolePostype === this.answer;
    this.gamestep++;
    this.handboard.active = false;
    this.onRefreshProgressBar();
    if (isRight) {
      this.playsound('lv306_16_2');
      this.roleStep('right');
      await this.playDialog(lines.praises);
    } else {
      this.playsound('lv_106_err');
      this.failcount++;
      this.changeHp();
      if (this.failcount === 2) {
        this.isCanCtrl = false;
        this.roleStep('furious');
        this.banish(this.rolePostype === RIGHT ? LEFT : RIGHT);
        await this.playDialog(lines.banishes);
        this.onGameFail();
        return;
      }
      this.roleStep('wrong');
      await this.playDialog(lines.isSorry);
    }
    this.roleStep('neutral');
    void this.next();
  }

  private roleStep(mood: Mood): void {
    const figure = this.role.get('role');
    const [body, sign, face] = [figure.get('boby'), figure.get('paizi'), figure.get('face')];
    this.handboard.active = mood === 'neutral';
    if (mood === 'neutral') {
      this.shownode(body, 0);
      this.shownode(face, -1);
    } else if (mood === 'right') {
      sign.active = true;
      this.shownode(body, 1);
      this.shownode(face, 0);
    } else if (mood === 'wrong') this.shownode(face, 1);
    else this.shownode(body, 2);
    if (mood === 'right' || mood === 'furious') void jellyCurveanim(this.role);
  }

  private onRefreshProgressBar(): void {
    tween(this.ProgressBar)
      .to(0.3, { progress: this.gamestep / this.handboard_sp.length })
      .start();
  }

  /** A heart is lost. */
  private changeHp(): void {
    void playanim(this.Hps.child(2 - this.failcount));
  }

  protected override async gameEnd(): Promise<void> {
    this.end.active = true;
    this.node.emit(CLOSESETTIME);
    await this.playDialog(lines.admires);
    this.onGameSucc();
  }

  /** `head` is the side on which his head lies: the one where neither she nor the mark of her anger covers it. */
  private banish(head: Side): void {
    Object.assign(this.banished, { active: true, ...(head === LEFT ? { x: 120, scaleX: 1 } : { x: 165, scaleX: -1 }) });
  }

  /** Both stand clear of the cross, which is in the middle. */
  protected override onLost(): void {
    this.dropNode.active = false;
    this.roleStep('neutral');
    this.roleStep('furious');
    tween(this.role).to(0.3, { x: -190 }).start();
    this.banish(RIGHT);
    this.verdict.active = true;
  }
}

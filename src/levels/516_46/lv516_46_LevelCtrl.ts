import { type Node, type Picture, type ProgressBar, tween } from '../../engine';
import { bringBubble } from '../toolkit/bubbles';
import { CENTRE, type Stand, SwipeCtrl, stands } from '../toolkit/families/swiping/SwipeCtrl';
import { CLOSESETTIME } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, Nodefadeanim, playanim, showOnly } from '../toolkit/motion';
import { LEFT, RIGHT } from '../toolkit/sides';
import { lines, reliefs } from './lines';

/** On which side the sign for women is. */
const answerdata = ([LEFT, LEFT, RIGHT, RIGHT, LEFT, RIGHT, RIGHT, LEFT, RIGHT, RIGHT] as const).map((answer) => ({ answer }));

/** Where she speaks: above her head, her words would cover the doors that come down. */
const BESIDE = { x: -130, y: 55 } as const;

/** She needs a toilet, now. Ten pairs of signs, of which one each is the right door; the second wrong one is too late. */
export class lv516_46_LevelCtrl extends SwipeCtrl {
  /** The doors of each round: hers, and the other one. */
  womens!: Picture[];
  mens!: Picture[];
  /** The two hearts. */
  Hps!: Node;
  ProgressBar!: ProgressBar;
  protected readonly rounds = answerdata;
  protected override readonly rolepos = stands(-175);
  protected override readonly bumps = false;
  private failcount = 0;

  protected opening(): Promise<void> {
    this.ProgressBar.node.active = false;
    bringBubble(this.ownBubble, BESIDE, -80);
    return this.playDialog(lines.needsToilet);
  }

  protected override readonly centres = false;

  /** Her words change sides where they would leave the scene with her, and her sweat and tears fly the other way. */
  protected override roleMove(side: Stand = CENTRE): void {
    super.roleMove(side);
    if (side === CENTRE) return;
    const way = side === LEFT ? -1 : 1;
    const bubble = this.ownBubble;
    bubble.x = BESIDE.x * way;
    bubble.scaleX = way;
    bubble.child(0).scaleX = way;
    for (const shown of ['face', 'boby/sitting']) this.role.get(`role/${shown}/marks`).scaleX = way;
  }

  protected override async optionsLeave(): Promise<void> {
    void Nodefadeanim(this.dropNode, false);
  }

  protected showOptions(): void {
    this.offerAnswer(this.womens[this.gamestep], this.mens[this.gamestep]);
  }

  protected dropNodemvoe(): Promise<void> {
    return this.approach({ x: 0, y: 440 }, 0.4, { x: 0, y: -90 }, 0.9, 4);
  }

  protected async selectWc(): Promise<void> {
    const right = this.rolePostype === this.answer;
    this.gamestep++;
    this.ProgressBar.node.active = true;
    tween(this.ProgressBar)
      .to(0.3, { progress: this.gamestep / answerdata.length })
      .start();
    this.playsound(right ? 'lv306_16_2' : 'lv_106_err', true);
    this.roleMove(CENTRE);
    if (!right) {
      this.failcount++;
      void playanim(this.Hps.child(2 - this.failcount));
      void this.roleStep();
      if (this.failcount === 2) return;
    } else if (this.gamestep < answerdata.length) this.showDialog(reliefs[(this.gamestep - 1) % reliefs.length] as Line);
    else await this.arrive();
    void this.next();
  }

  /** The last door is the one. */
  private arrive(): Promise<void> {
    const figure = this.role.get('role');
    figure.get('face').active = false;
    showOnly(figure.get('boby'), 'relieved');
    return this.playDialog(lines.foundIt);
  }

  /** What it does to her if she takes the wrong door, or none. */
  private async roleStep(): Promise<void> {
    const figure = this.role.get('role');
    const [body, face, shadow] = [figure.get('boby'), figure.get('face'), figure.get('zorbit')];
    shadow.position = { x: 14, y: -200 };
    if (this.failcount === 1) {
      this.shownode(body, 0);
      face.active = true;
      this.showDialog(lines.stillSeeks);
      return;
    }
    this.playsound('lv516_46_fp');
    await playanim(figure.get('fart'));
    const despair = this.shownode(body, 1) as Node;
    face.active = false;
    await jellyCurveanim(this.role);
    shadow.position = { x: -4.285, y: -139.519 };
    const shut = figure.get('urine');
    shut.active = true;
    shut.scale = 0;
    tween(shut).to(1.25, { scale: 1 }).start();
    for (const part of despair.get('marks').children) tween(part).to(0.5, { scale: 1 }).start();
    await this.wait(0.5);
    void playanim(despair);
    await this.playDialog(lines.isTooLate);
    this.onGameFail();
  }

  protected override async gameEnd(): Promise<void> {
    this.end.active = true;
    this.ProgressBar.node.active = false;
    this.node.emit(CLOSESETTIME);
    await this.playDialog(lines.sendsAway);
    this.onGameSucc();
  }

  /** Her own bubble goes where she goes. */
  private get ownBubble(): Node {
    return this.role.get('dialog');
  }

  protected override bubbleOf(id: number): Node | undefined {
    if (id !== 0) return super.bubbleOf(id);
    this.ownBubble.active = true;
    return this.ownBubble;
  }

  override closeDialog(): void {
    super.closeDialog();
    this.ownBubble.active = false;
  }
}

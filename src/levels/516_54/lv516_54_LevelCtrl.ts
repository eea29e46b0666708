import { type Node, type Picture, type Point, type Touch, write } from '../../engine';
import { type Stand, SwipeCtrl, type SwipeRound, stands } from '../toolkit/families/swiping/SwipeCtrl';
import { jellyCurveanim, mouthIn, NodeMoveanim } from '../toolkit/motion';
import { LEFT, RIGHT } from '../toolkit/sides';
import { lines, remarks } from './lines';

/** `answer` is the side of the Chinese part. */
interface Round extends SwipeRound {
  /** What is put on, and from where; the Chinese version is child 0. Nobody can wear the last things. */
  readonly piece?: string;
  readonly from?: 'above' | 'below';
}

const rounds: readonly Round[] = [
  { answer: RIGHT, piece: 'hair', from: 'above' },
  { answer: LEFT, piece: 'makeup' },
  { answer: LEFT, piece: 'adorn2', from: 'above' },
  { answer: RIGHT, piece: 'sock', from: 'below' },
  { answer: LEFT, piece: 'adorn3', from: 'below' },
  { answer: LEFT, piece: 'shoe', from: 'below' },
  { answer: RIGHT, piece: 'clothing', from: 'below' },
  { answer: LEFT, piece: 'adorn1' },
  { answer: RIGHT },
];

/** The version of the brides' faces before any make-up. */
const UNPAINTED = 2;

/** Bubbles of the ending. */
const [BRIDE, GROOM] = [2, 3];

/** Two friends marry on one day in one hall, each in her own way. Whatever arrives is put on by whoever stands there. */
export class lv516_54_LevelCtrl extends SwipeCtrl<Round> {
  /** The bride of the western wedding; `role` is the Chinese one, and `rolePostype` her side. */
  role2!: Node;
  /** The Chinese and the western part of each round. */
  skin_1!: Picture[];
  skin_2!: Picture[];
  /** Who leads through both weddings, calm, pleased or appalled, and what he says. */
  host!: Node;
  remark!: Node;
  /** Stays until they have changed places. */
  advice!: Node;
  protected readonly rounds = rounds;
  protected override rolePostype: Stand = LEFT;
  protected override readonly centres = false;
  protected override readonly rolepos = stands(0, 250);
  board_startPos: Point = { x: 0, y: 150 };
  board_EndtPos: Point = { x: 0, y: 92 };

  protected async opening(): Promise<void> {
    for (const bride of [this.role, this.role2]) this.paintMoods(bride, UNPAINTED);
    this.calmDown();
    await this.playDialog(lines.marriesToday);
    await this.playDialog(lines.callsFriend);
    this.advice.active = true;
  }

  /** Any stroke will do, also an upward one. */
  protected override isStroke({ delta }: Touch): boolean {
    return Math.hypot(delta.x, delta.y) >= this.slideSensitivity;
  }

  /** The brides change places. */
  protected override roleMove(): void {
    this.advice.active = false;
    const [from, to] = this.rolePostype === LEFT ? ([LEFT, RIGHT] as const) : ([RIGHT, LEFT] as const);
    this.rolePostype = to;
    void NodeMoveanim(this.role2, this.rolepos[from]);
    void NodeMoveanim(this.role, this.rolepos[to]).then(() => {
      this.ismoveing = false;
    });
  }

  protected showOptions(): void {
    this.offerAnswer(this.skin_1[this.gamestep], this.skin_2[this.gamestep]);
  }

  protected dropNodemvoe(): Promise<void> {
    return this.approach(this.board_startPos, 0.4, this.board_EndtPos, 1, 4.5);
  }

  /** The parts stay until selectWc has put them on. */
  protected override async optionsLeave(): Promise<void> {}

  protected async selectWc(): Promise<void> {
    const right = this.rolePostype === this.answer;
    this.roleStep(this.role, right ? 0 : 1);
    this.roleStep(this.role2, right ? 1 : 0);
    if (!right) this.isfail = true;
    this.playsound(right ? 'lv306_16_2' : 'lv_106_err');
    this.react(right);
    await super.optionsLeave();
    this.gamestep++;
    await this.next();
  }

  private roleStep(bride: Node, version: number): void {
    const { piece, from } = this.round;
    if (!piece) return;
    if (piece === 'makeup') this.paintMoods(bride, version);
    void this.putOn(bride.get(piece), version, from);
  }

  /** Her glad and her sorry face wear the make-up that she has on. */
  private paintMoods(bride: Node, version: number): void {
    for (const mood of ['joy', 'face']) this.shownode(bride.get(mood), version);
  }

  private react(right: boolean): void {
    this.showMoods(right);
    this.shownode(this.host, right ? 1 : 2);
    void jellyCurveanim(this.host);
    this.remark.active = true;
    write(this.remark.get('words'), remarks[this.gamestep]?.[right ? 0 : 1] ?? '');
    this.moveMouth(mouthIn(this.host));
    this.rearm(this.calmDown, 3);
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === BRIDE) return this.end.get('left/role').child(0).get('mouth');
    if (bubble === GROOM) return mouthIn(this.end.get('right/role2'));
    return (bubble === 0 ? this.role : this.role2).get('mouth');
  }

  private showMoods(glad: boolean | null): void {
    for (const bride of [this.role, this.role2]) {
      bride.get('joy').active = glad === true;
      bride.get('face').active = glad === false;
    }
  }

  private calmDown(): void {
    this.showMoods(null);
    this.shownode(this.host, 0);
    this.remark.active = false;
    this.moveMouth(null);
  }

  /** Time is over, and they stand there half dressed. */
  protected override onLost(): void {
    this.showMoods(false);
    this.shownode(this.host, 2);
  }

  protected override async gameEnd(): Promise<void> {
    this.unschedule(this.calmDown);
    this.showMoods(!this.isfail);
    this.end.active = true;
    this.shownode(this.end.get('guest'), this.isfail ? 0 : 1);
    void this.Brideenters(this.end.get('left'), this.role2, -300);
    await this.Brideenters(this.end.get('right'), this.role, 300);
    if (this.isfail) {
      await this.playDialog(lines.complains);
      await this.playDialog(lines.disownsBride);
      this.onGameFail();
    } else {
      await this.playDialog(lines.lovesHim);
      await this.playDialog(lines.admiresBride);
      this.onGameSucc();
    }
  }

  /** She comes to her groom as she is dressed now. */
  private Brideenters(side: Node, bride: Node, x: number): Promise<void> {
    this.shownode(side.get('role2'), this.isfail ? 0 : 1);
    const copy = bride.clone();
    copy.get('tag').active = false;
    copy.position = { x, y: 0 };
    side.get('role').addChild(copy);
    return NodeMoveanim(copy);
  }
}

import type { Label, Node, Picture, Point } from '../../engine';
import { CENTRE, LEFT, RIGHT, type Side, SwipeCtrl } from '../toolkit/families/SwipeCtrl';
import { CLOSESETTIME } from '../toolkit/LevelCtrl';
import { Nodefadeanim, NodeMoveanim, showSplash, swing, type Turns } from '../toolkit/motion';
import { thoughts } from './lines';

interface Round {
  /** On which side the right picture is. */
  readonly answer: Side;
  /** What is put on, and from where; the right version is child 0, the wrong one child 1. The last thing is only taken along. */
  readonly piece?: string;
  readonly from?: 'above' | 'below' | 'here';
  /** How large the two pictures are shown. */
  readonly scales: readonly [left: number, right: number];
}

export const rounds: readonly Round[] = [
  { answer: RIGHT, piece: 'clothes', from: 'above', scales: [1, 1] },
  { answer: LEFT, piece: 'wall', from: 'below', scales: [3, 3] },
  { answer: RIGHT, piece: 'shoe', from: 'below', scales: [1, 1] },
  { answer: RIGHT, piece: 'bag', from: 'below', scales: [1, 1] },
  { answer: LEFT, piece: 'make_up', scales: [1.2, 1.5] },
  { answer: LEFT, piece: 'hair', scales: [1, 1] },
  { answer: RIGHT, scales: [1, 1] },
];

const shudder: Turns = [
  [0.1, 5],
  [0.2, -5],
  [0.1, 0],
];

/** Her husband wants a divorce, and she dresses for it. In their wedding photo he watches what he is about to lose. */
export class lv516_55_LevelCtrl extends SwipeCtrl {
  /** The left and the right picture of each round. */
  skin_1!: Picture[];
  skin_2!: Picture[];
  startScene!: Node;
  /** He in the photo: from smug to in tears, and last how he laughs. */
  portrait!: Node;
  thought!: Label;
  board_startPos: Point = { x: 0, y: 205 };
  board_EndtPos: Point = { x: 0, y: 150 };
  protected readonly rolepos = [
    { x: -180, y: -80 },
    { x: 180, y: -80 },
    { x: 0, y: -80 },
  ] as const;
  protected override readonly soles = 320;
  private rightcount = 0;

  protected override async start(): Promise<void> {
    this.end.active = false;
    for (const mood of this.moods) {
      mood.active = false;
      this.shownode(mood, 2);
    }
    this.startScene.active = true;
    await this.playDialog(0);
    // She has heard enough, and he had expected tears.
    for (const one of ['wife', 'husband']) this.shownode(this.startScene.get(one), 1);
    await this.playDialog(1);
    await showSplash(this);
    this.startScene.active = false;
    this.BtnonClick(this.TouchNode);
    await this.walkIn();
    this.gudiemove();
    void this.RunGame();
  }

  /** Her faces after a wrong and after a right choice, one each for every make-up. */
  private get moods(): readonly [Node, Node] {
    return [this.role.get('face'), this.role.get('joy')];
  }

  private get round(): Round {
    return rounds[this.gamestep] as Round;
  }

  protected showOptions(): void {
    const [left, right] = this.round.scales;
    this.offer(this.skin_1[this.gamestep], this.skin_2[this.gamestep]);
    this.dropNode.get('item1').scale = left;
    this.dropNode.get('item2').scale = right;
  }

  protected dropNodemvoe(): Promise<void> {
    return this.approach(this.board_startPos, 0.6, this.board_EndtPos, 1, 3);
  }

  protected override async optionsLeave(): Promise<void> {
    void Nodefadeanim(this.dropNode, false);
  }

  protected async selectWc(): Promise<void> {
    await this.roleStep();
    this.gamestep++;
    await this.next(rounds.length);
  }

  private async roleStep(): Promise<void> {
    const { answer, piece, from } = this.round;
    const right = answer === this.rolePostype;
    const version = right ? 0 : 1;
    if (!right) this.isfail = true;
    this.playsound(right ? 'lv306_16_2' : 'lv_106_err');
    this.react(right);
    if (!piece || this.rolePostype === CENTRE) return;
    if (piece === 'make_up') for (const mood of this.moods) this.shownode(mood, version);
    await this.changeskin(this.role.get(piece), version, from);
  }

  private react(right: boolean): void {
    const [sorry, glad] = this.moods;
    sorry.active = !right;
    glad.active = right;
    this.unschedule(this.calmDown);
    this.scheduleOnce(this.calmDown, 2);
    if (right) this.rightcount++;
    this.shownode(this.portrait, right ? this.rightcount : this.portrait.children.length - 1);
    this.thought.text = thoughts[this.gamestep]?.[right ? 0 : this.rolePostype === CENTRE ? 2 : 1] ?? '';
    void swing(this.portrait.parent as Node, shudder);
  }

  private calmDown(): void {
    for (const mood of this.moods) mood.active = false;
  }

  protected override async gameEnd(): Promise<void> {
    const k = this.isfail ? 1 : 0;
    this.end.active = true;
    this.node.emit(CLOSESETTIME);
    const scene = this.shownode(this.end, k) as Node;
    const [holder, other] = [scene.get('role'), scene.get('role2')];
    other.x = 800;
    holder.x = -800;
    this.createrole(holder).get('joy').active = !this.isfail;
    await NodeMoveanim(holder, { x: -153.514, y: -96.424 });
    await NodeMoveanim(other);
    await this.playDialog(2 + k);
    if (this.isfail) this.onGameFail();
    else this.onGameSucc();
  }
}

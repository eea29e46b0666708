import { type Node, type Picture, type Point, tween, write } from '../../engine';
import { drag } from '../toolkit/drag';
import { CENTRE, SwipeCtrl, type SwipeRound, stands } from '../toolkit/families/swiping/SwipeCtrl';
import { CLOSESETTIME } from '../toolkit/LevelCtrl';
import { showSplash, talk } from '../toolkit/motion';
import { LEFT, RIGHT } from '../toolkit/sides';
import { calls, evening, lines, names, nothingTaken, regrets } from './lines';

interface Round extends SwipeRound {
  /** What it changes about her, and from where that comes; the right version is child 0. */
  readonly piece?: string;
  readonly from?: 'above' | 'below';
}

const rounds: readonly Round[] = [
  { answer: RIGHT, piece: 'clothes', from: 'below' },
  { answer: LEFT, piece: 'shoe', from: 'below' },
  { answer: LEFT, piece: 'head' },
  { answer: RIGHT, piece: 'prop' },
  { answer: LEFT, piece: 'hair' },
  { answer: LEFT },
  { answer: RIGHT, piece: 'bag', from: 'above' },
  { answer: LEFT },
];

/** The version of her faces before the soap. */
const UNWASHED = 2;
/** Mother's looks on the hill. */
const [CALLING, PROUD, CROSS, REACHING] = [0, 1, 2, 3];
/** What the daughter regrets in the end: leaving mother, taking nothing, or (from 2 on) the wrong thing of a round. */
const [MOTHER, NOTHING] = [0, 1];

/** A girl leaves the mountains to find her father. Who only looks for the right things leaves the one who raised her behind. */
export class lv516_56_LevelCtrl extends SwipeCtrl<Round> {
  /** The right and the wrong thing of each round. */
  skin_spleft!: Picture[];
  skin_spright!: Picture[];
  startScene!: Node;
  /** Mother on the hill; in the last round she can be taken along. */
  momNode!: Node;
  call!: Node;
  city!: Node;
  dusk!: Node;
  board_startPos: Point = { x: 0, y: 130 };
  board_EndtPos: Point = { x: 0, y: 20 };
  protected readonly rounds = rounds;
  protected override readonly rolepos = stands(0);
  private ismom = false;

  protected async opening(): Promise<void> {
    for (const mood of this.moods) this.shownode(mood, UNWASHED);
    this.calmDown();
    this.travel(0);
    this.startScene.active = true;
    await this.playDialog(lines.begsFather);
    await this.playDialog(lines.leavesForTown);
    await showSplash(this);
    this.startScene.active = false;
    await this.playDialog(lines.setsOut);
  }

  protected showOptions(): void {
    this.offerAnswer(this.skin_spleft[this.gamestep], this.skin_spright[this.gamestep]);
    const [right, wrong] = names[this.gamestep] ?? ['', ''];
    this.nameAnswer(right, wrong);
    if (!this.isLast) return;
    this.shownode(this.momNode.get('looks'), REACHING);
    drag(this, this.momNode, { onto: this.role, hit: 'anchor', take: () => this.takeMother() });
  }

  /** Also while a finger is still down from the last swipe, another one can take mother along. */
  override get isFree(): boolean {
    return this.isCanCtrl && !this.decided;
  }

  private takeMother(): void {
    this.ismom = true;
    this.call.active = false;
    this.role.get('mom').active = true;
  }

  /** Mother can be taken along. */
  private get isLast(): boolean {
    return this.gamestep === rounds.length - 1;
  }

  protected dropNodemvoe(): Promise<void> {
    return this.approach(this.board_startPos, 0.6, this.board_EndtPos, 1, 4);
  }

  protected async selectWc(): Promise<void> {
    await this.rolestep();
    this.gamestep++;
    if (this.gamestep < rounds.length) this.travel(1);
    else {
      this.isCanCtrl = false;
      // Mother may still be in the player's hand.
      if (!this.ismom) await this.wait(1.2);
      if (this.ismom && !this.isfail) {
        this.roleMove();
        await this.playDialog(lines.thanksMother);
      }
    }
    await this.next();
  }

  private async rolestep(): Promise<void> {
    const { piece, from } = this.round;
    const right = this.answer === this.rolePostype;
    const version = right ? 0 : 1;
    if (!right) this.isfail = true;
    this.playsound(right ? 'lv306_16_2' : 'lv_106_err');
    this.react(right);
    if (!piece || this.rolePostype === CENTRE) return;
    if (piece === 'head') for (const mood of this.moods) this.shownode(mood, version);
    await this.putOn(this.role.get(piece), version, from);
  }

  /** Her faces after a wrong and after a right choice. */
  private get moods(): readonly [Node, Node] {
    return [this.role.get('face'), this.role.get('joy')];
  }

  private react(right: boolean): void {
    const [sorry, glad] = this.moods;
    sorry.active = !right;
    glad.active = right;
    const words = this.rolePostype === CENTRE ? nothingTaken : (calls[this.gamestep]?.[right ? 0 : 1] ?? '');
    this.callOut(!right || this.isLast ? CROSS : this.gamestep === rounds.length - 2 ? REACHING : PROUD, words);
  }

  /** Mother calls from her hill, unless she has been taken along. */
  private callOut(look: number, words: string): void {
    this.rearm(this.calmDown, 3);
    const shown = this.shownode(this.momNode.get('looks'), look);
    if (this.ismom) return;
    if (shown) talk(shown.get('mouth'), true);
    this.call.active = true;
    write(this.call.get('words'), words);
  }

  private calmDown(): void {
    for (const look of this.momNode.get('looks').children) talk(look.get('mouth'), false);
    for (const mood of this.moods) mood.active = false;
    this.call.active = false;
    this.shownode(this.momNode.get('looks'), this.isLast ? REACHING : CALLING);
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === 0) return this.startScene.get('child/mouth');
    if (bubble === 1) return this.startScene.get('father/mouth');
    if (bubble === 3) return this.end.get('street/father/mouth');
    if (bubble === 4 && this.end.get('shop').active) return this.end.get('shop/daughter/mouth');
    const she = bubble === 4 ? this.end.get('street/role/role') : this.role;
    // One for each face that she may have.
    const face = she.get('head').children.findIndex(({ active }) => active);
    return she.get('mouths').children[face] ?? null;
  }

  /** Dusk falls, and she is still on the road. */
  protected override onLost(): void {
    if (this.end.active) return;
    this.dropNode.active = false;
    this.dusk.active = true;
    this.callOut(CALLING, evening);
    this.unschedule(this.calmDown);
    const [sorry, glad] = this.moods;
    sorry.active = true;
    glad.active = false;
  }

  /** She grows up on the way: home stays behind, and the city comes nearer. In the end mother runs after her. */
  private travel(seconds: number): void {
    const part = this.gamestep / (rounds.length - 1);
    tween(this.role)
      .to(seconds, { scale: 0.8 + 0.2 * part })
      .start();
    tween(this.city)
      .to(seconds, { scale: 0.35 + 0.65 * part })
      .start();
    tween(this.momNode)
      .to(seconds, this.isLast ? { x: -262, y: 212, scale: 0.85 } : { x: -262 + 60 * part, y: 246 + 22 * part, scale: 0.62 - 0.15 * part })
      .start();
  }

  protected override async gameEnd(): Promise<void> {
    this.end.active = true;
    // It is too late to take mother along, even if the player is just dragging her.
    this.momNode.active = false;
    this.node.emit(CLOSESETTIME);
    if (!this.isfail && this.ismom) {
      this.shownode(this.end, 0);
      this.dialogs.child(4).y += 110;
      await this.playDialog(lines.praisesWork);
      this.onGameSucc();
      return;
    }
    const scene = this.shownode(this.end, 1) as Node;
    const copy = this.createrole(scene.get('role'));
    copy.get('mom').active = false;
    copy.get('joy').active = false;
    copy.get('face').active = true;
    await this.playDialog(lines.callsFather);
    this.regret(scene.get('regret'));
    await this.playDialog(lines.forgotHer);
    this.onGameFail();
  }

  /** Leaving mother behind is regretted before any other mistake. */
  private regret(thought: Node): void {
    const { round, side } = this.slip;
    const reason = !this.ismom ? MOTHER : side === CENTRE ? NOTHING : NOTHING + 1 + round;
    this.shownode(thought.get('reason'), reason);
    write(thought.get('words'), regrets[reason] ?? '');
    thought.active = true;
  }
}

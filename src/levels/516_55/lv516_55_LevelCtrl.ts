import { type Label, type Node, type Point, tween } from '../../engine';
import { DressCtrl, type DressRound } from '../toolkit/families/swiping/DressCtrl';
import { CENTRE } from '../toolkit/families/swiping/SwipeCtrl';
import { CLOSESETTIME } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { Nodefadeanim, NodeMoveanim, showSplash, swing, type Turns } from '../toolkit/motion';
import { LEFT, RIGHT, type Side } from '../toolkit/sides';
import { gloats, late, lines, names, thoughts } from './lines';

const rounds: readonly DressRound[] = [
  { answer: RIGHT, piece: 'clothes', from: 'above' },
  { answer: LEFT, piece: 'wall', from: 'below' },
  { answer: RIGHT, piece: 'shoe', from: 'below' },
  { answer: RIGHT, piece: 'bag', from: 'below' },
  { answer: LEFT, piece: 'make_up' },
  { answer: LEFT, piece: 'hair' },
  { answer: RIGHT },
];

/** Who speaks from each bubble: two at the start, two in the end. */
const speakers = ['husband/angry', 'wife/done', 'won/role2/husband', 'lost/role2/rival'] as const;

const shudder: Turns = [
  [0.1, 5],
  [0.2, -5],
  [0.1, 0],
];

/** Her husband wants a divorce, and she dresses for it. In their wedding photo he watches what he is about to lose. */
export class lv516_55_LevelCtrl extends DressCtrl {
  startScene!: Node;
  /** He in the photo: from smug to in tears, and last how he laughs. */
  portrait!: Node;
  thought!: Label;
  board_startPos: Point = { x: 0, y: 190 };
  board_EndtPos: Point = { x: 0, y: 140 };
  protected readonly rounds = rounds;
  protected override readonly soles = 320;
  private rightcount = 0;

  protected async opening(): Promise<void> {
    this.startScene.active = true;
    await this.playDialog(lines.wantsDivorce);
    // Her face says that she is done with him, and his that he had expected tears.
    for (const one of ['wife', 'husband']) this.shownode(this.startScene.get(one), 1);
    await this.playDialog(lines.accepts);
    await showSplash(this);
    this.startScene.active = false;
    await this.walkIn();
  }

  protected dropNodemvoe(): Promise<void> {
    return this.approach(this.board_startPos, 0.6, this.board_EndtPos, 1, 3);
  }

  protected override showOptions(): void {
    super.showOptions();
    const [right, wrong] = names[this.gamestep] ?? ['', ''];
    this.nameAnswer(right, wrong);
  }

  protected override async optionsLeave(): Promise<void> {
    if (this.gamestep < rounds.length - 1 || this.rolePostype === CENTRE) void Nodefadeanim(this.dropNode, false);
    else this.takeAlong(this.rolePostype);
  }

  /** What she cannot wear comes down into her hands. */
  private takeAlong(side: Side): void {
    const [taken, left] = side === LEFT ? ['item1', 'item2'] : ['item2', 'item1'];
    void Nodefadeanim(this.dropNode.get(left), false);
    tween(this.dropNode.get(taken)).to(0.5, { y: -440, scale: 0.6 }, { easing: 'backOut' }).start();
  }

  /** His last words are to be read before she leaves. */
  protected override async next(): Promise<void> {
    if (this.gamestep === rounds.length) await this.perform(() => this.wait(2));
    await super.next();
  }

  protected judged(right: boolean): void {
    this.playsound(right ? 'lv306_16_2' : 'lv_106_err');
    this.react(right);
    if (right) this.rightcount++;
    this.shownode(this.portrait, right ? this.rightcount : this.portrait.children.length - 1);
    this.thought.text = thoughts[this.gamestep]?.[right ? 0 : this.rolePostype === CENTRE ? 2 : 1] ?? '';
    void swing(this.portrait.parent as Node, shudder);
  }

  protected override mouthOf(bubble: number): Node | null {
    return (bubble < 2 ? this.startScene : this.end).find(`${speakers[bubble]}/mouth`);
  }

  /** When time runs out, he in the photo has the last laugh. */
  protected override onLost(): void {
    if (this.end.active) return;
    this.react(false, 60);
    this.shownode(this.portrait, this.portrait.children.length - 1);
    this.thought.text = late;
  }

  protected override async gameEnd(): Promise<void> {
    this.end.active = true;
    this.node.emit(CLOSESETTIME);
    const scene = this.shownode(this.end, this.isfail ? 1 : 0) as Node;
    const [holder, other] = [scene.get('role'), scene.get('role2')];
    other.x = 800;
    holder.x = -800;
    this.createrole(holder);
    await NodeMoveanim(holder, { x: -153.514, y: -96.424 });
    await NodeMoveanim(other);
    await this.playDialog(this.isfail ? (gloats[this.slip.round] as Line) : lines.begs);
    if (this.isfail) this.onGameFail();
    else this.onGameSucc();
  }
}

import { type Node, write } from '../../engine';
import { DressCtrl, type DressRound } from '../toolkit/families/swiping/DressCtrl';
import { stands, type Way } from '../toolkit/families/swiping/SwipeCtrl';
import { CLOSESETTIME } from '../toolkit/LevelCtrl';
import { breaction, Nodefadeanim, NodeMoveanim, playanim, showSplash } from '../toolkit/motion';
import { LEFT, RIGHT } from '../toolkit/sides';
import { comments, lines } from './lines';

const rounds: readonly DressRound[] = [
  { answer: LEFT, piece: 'clothes' },
  { answer: RIGHT, piece: 'shoes', from: 'below' },
  { answer: LEFT, piece: 'necklace', from: 20 },
  { answer: RIGHT, piece: 'hair' },
  { answer: RIGHT, piece: 'makeup' },
  { answer: LEFT, piece: 'hat', from: 'above' },
  { answer: LEFT, piece: 'gloves', from: 'below' },
];

/** A place without the mother, with her as she watches, taken with what she sees, and appalled. */
export const [AWAY, SPYING, TAKEN, APPALLED] = [0, 1, 2, 3] as const;

/** She dresses for her boyfriend's mother, who watches from a new hiding place in every round. */
export class lv630_18_LevelCtrl extends DressCtrl {
  startScene!: Node;
  smoke!: Node;
  /** The hiding places, one for each round. */
  spies!: Node;
  /** The mother asleep, when time is over. */
  late!: Node;
  /** Settles when her latest remark has ended. */
  private remark: Promise<void> = Promise.resolve();
  protected readonly rounds = rounds;
  protected override readonly herBubble = 2;
  protected override readonly rolepos = stands(0);
  protected override readonly bumps = false;

  protected async opening(): Promise<void> {
    breaction(this.role);
    await this.startAnim();
    this.sneak();
  }

  private async startAnim(): Promise<void> {
    this.startScene.active = true;
    await this.playDialog(lines.mustMeet);
    this.shownode(this.startScene.get('her'), 1);
    await this.playDialog(lines.mustPrepare);
    await showSplash(this);
    this.startScene.active = false;
    await this.walkIn();
    await this.playDialog(lines.wonders);
  }

  protected dropNodemvoe(): Promise<void> {
    return this.approach({ x: 30, y: 340 }, 0.6, { x: 0, y: -90 }, 1, 4);
  }

  protected override async optionsLeave(): Promise<void> {
    void Nodefadeanim(this.dropNode, false);
  }

  protected judged(right: boolean): void {
    this.showDialog(right ? lines.likesIt : lines.hatesIt);
    write(this.dialogs.child(this.herBubble).child(0), comments[this.gamestep]?.[right ? 0 : 1] ?? '');
    this.remark = this.wait(this.Dialogday);
    this.react(right, 1);
    this.shownode(this.spies.child(this.gamestep), right ? TAKEN : APPALLED);
    this.scheduleOnce(this.sneak, 1.6);
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === 0) return this.startScene.get('son/mouth');
    if (bubble === 1) return this.startScene.get('her/shocked/mouth');
    if (bubble === 3) return this.end.child(this.isfail ? 0 : 1).get('ground/villain/mother/mouth');
    // One for each make-up.
    const worn = this.role.get('makeup').children.findIndex(({ active }) => active);
    return this.role.get('mouths').children[worn] ?? null;
  }

  protected override createrole(holder: Node): Node {
    const copy = super.createrole(holder);
    copy.get('mouths').active = false;
    return copy;
  }

  /** The mother has fallen asleep over the waiting. */
  protected override onLost(): void {
    if (this.end.active) return;
    this.dropNode.active = false;
    for (const place of this.spies.children) this.shownode(place, AWAY);
    this.role.get('joy').active = false;
    this.role.get('face').active = true;
    void Nodefadeanim(this.late);
  }

  /** The mother moves on to the hiding place of the present round. */
  private sneak(): void {
    this.spies.children.forEach((place, i) => {
      this.shownode(place, i === this.gamestep ? SPYING : AWAY);
      // Her hiding place is in front, so that one sees what she makes of it.
      place.z = i === this.gamestep ? 1 : 0;
    });
  }

  protected override async dress(piece: Node, version: number, from?: Way): Promise<void> {
    this.playsound('lv306_16_2', true);
    void playanim(this.smoke);
    if (piece.name !== 'hair') return this.changeskin(piece, version, from);
    this.stretch();
    this.wear(piece, version);
    await this.wait(0.5);
  }

  /** The mother's last remark ends before the scene changes. */
  protected override async next(): Promise<void> {
    if (this.gamestep === rounds.length) await this.remark;
    return super.next();
  }

  protected override async gameEnd(): Promise<void> {
    this.end.active = true;
    this.node.emit(CLOSESETTIME);
    const scene = this.shownode(this.end, this.isfail ? 0 : 1) as Node;
    const [main, villain] = [scene.get('floor/main'), scene.get('ground/villain')];
    main.x = -800;
    villain.x = 800;
    this.createrole(main).scale = 1.15;
    breaction(main);
    breaction(villain);
    await NodeMoveanim(main, { x: -200, y: 70 });
    await NodeMoveanim(villain);
    await this.playDialog(this.isfail ? lines.rejects : lines.approves);
    if (this.isfail) this.onGameFail();
    else this.onGameSucc();
  }
}

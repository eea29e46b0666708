import { type Node, tween } from '../../engine';
import { DressCtrl, type DressRound } from '../toolkit/families/swiping/DressCtrl';
import { CENTRE, type Way } from '../toolkit/families/swiping/SwipeCtrl';
import { CLOSEGUIDE, CLOSESETTIME } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, playanim, showSplash, swing, type Turns } from '../toolkit/motion';
import { LEFT, RIGHT } from '../toolkit/sides';
import { lines, names, taunts } from './lines';

const rounds: readonly DressRound[] = [
  { answer: RIGHT, piece: 'clothes', from: 'below' },
  { answer: LEFT, piece: 'skirt', from: 'above' },
  { answer: RIGHT, piece: 'sock', from: 'below' },
  { answer: RIGHT, piece: 'makeup' },
  { answer: LEFT, piece: 'adorn', from: 'below' },
  { answer: LEFT, piece: 'shoe', from: 'below' },
  { answer: RIGHT, piece: 'head' },
  { answer: RIGHT, piece: 'flower', from: 'below' },
];

/** Bubbles; the others are another woman's. */
const [HERSELF, DIRECTOR] = [0, 2];

const rattle: Turns = [
  [0.06, 3],
  [0.12, -3],
  [0.12, 2],
  [0.06, 0],
];

/** She dresses for the funeral of her ex, and with every festive piece the funeral becomes more of a party. */
export class lv516_59_LevelCtrl extends DressCtrl {
  startScene!: Node;
  /** She on her sofa: before the message, shocked, and when nobody looks. */
  reader!: Node;
  /** One character each, in mourning or festive. */
  banner!: Node;
  /** What each right choice brings to the grave. */
  party!: Node;
  /** The other women: in tears, in the mood, or bored. */
  guests!: Node;
  coffin!: Node;
  /** He is so bored that he sleeps. */
  snore!: Node;
  crow!: Node;
  protected readonly rounds = rounds;
  private rightcount = 0;

  protected async opening(): Promise<void> {
    await this.StartAnim();
    await this.walkIn();
    await this.playDialog(lines.wonders);
  }

  private async StartAnim(): Promise<void> {
    this.startScene.active = true;
    await this.wait(0.5);
    await playanim(this.startScene.get('dhk'));
    this.shownode(this.reader, 1);
    this.scheduleOnce(() => this.shownode(this.reader, 2), 3);
    await this.playDialog(lines.news);
    await showSplash(this);
    this.startScene.active = false;
  }

  /** Any touch sends the guiding finger away, not only a stroke. */
  protected override TouchStartbill(): void {
    super.TouchStartbill();
    if (this.isCanCtrl) this.node.emit(CLOSEGUIDE);
  }

  protected override showOptions(): void {
    super.showOptions();
    const [right, wrong] = names[this.gamestep] ?? ['', ''];
    this.nameAnswer(right, wrong);
  }

  protected dropNodemvoe(): Promise<void> {
    return this.approach({ x: 0, y: 140 }, 0.6, { x: 0, y: 100 }, 1, 3);
  }

  /** They stay until the next ones come. */
  protected override optionsLeave(): Promise<void> {
    return jellyCurveanim(this.dropNode);
  }

  protected override async dress(piece: Node, version: number, from?: Way): Promise<void> {
    if (piece.name === 'head') this.wear(piece, version);
    else await this.putOn(piece, version, from);
  }

  protected judged(right: boolean): void {
    this.playsound(right ? 'lv306_16_2' : 'lv_106_err');
    this.react(right);
    this.snore.active = !right;
    if (right) this.celebrate();
    else {
      // On the banner, the character of this round hangs loose, or the rest would read like a misprint.
      tween(this.banner.child(this.gamestep)).by(0.4, { angle: -24, y: -16 }, { easing: 'backOut' }).start();
      if (this.rolePostype === CENTRE) this.flyPast();
    }
    this.guests.children.forEach((guest, i) => {
      this.shownode(guest, this.rightcount >= 2 * i + 2 ? 1 : right ? 0 : 2);
    });
  }

  private celebrate(): void {
    this.rightcount++;
    const character = this.banner.child(this.gamestep);
    tween(character)
      .to(0.2, { scaleX: 0 })
      .call(() => this.shownode(character, 1))
      .to(0.2, { scaleX: 1 })
      .start();
    void jellyCurveanim(this.party.child(this.gamestep));
    void swing(this.coffin, rattle);
  }

  /** If she has chosen nothing, a crow flies by in the silence. */
  private flyPast(): void {
    this.crow.active = true;
    this.crow.x = 440;
    tween(this.crow).to(2.5, { x: -640 }).start();
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === HERSELF) return this.role.get('mouth');
    const scene = this.end.children.find(({ active }) => active);
    if (!this.end.active || !scene) return null;
    return scene.get(bubble === DIRECTOR ? 'director/calling/mouth' : 'woman1/mouth');
  }

  protected override async gameEnd(): Promise<void> {
    this.end.active = true;
    this.node.emit(CLOSESETTIME);
    const scene = this.shownode(this.end, this.isfail ? 1 : 0) as Node;
    this.createrole(scene.get('roleNode'));
    // The banner still shows which choices were festive.
    scene.addChild(this.banner);
    await this.playDialog(this.isfail ? (taunts[this.slip.round] as Line) : lines.toasts);
    this.shownode(scene.get('director'), 1);
    await this.playDialog(this.isfail ? lines.stopsThem : lines.treatsAll);
    if (this.isfail) this.onGameFail();
    else this.onGameSucc();
  }
}

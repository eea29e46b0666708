import { contains, distance, type Node, overlaps, TOUCH_END, type Touch, tween } from '../../engine';
import { areaOf, errAnim, partOf } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefadeanim, showOnly, swing } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { TokenItem, tokens } from '../toolkit/tokens';
import { lines, thanks } from './lines';

const [PRINTER, POT, COURIER] = [4, 6, 9] as const;

/** Stage units that turn a touch into a swipe. */
const SWIPE = 20;

/** Between two books of the tower. */
export const BOOK = 25;

/** The rope that the plant hangs from, and how much of it is pulled in. */
export const ROPE = 196;
const PULL = 100;

/** Ten books of holiday homework, and ten who can be given one. Four of them have to be found first. */
export class lv509_15_LevelCtrl extends LevelCtrl {
  /** The tower of homework. */
  target!: Node;
  breatheItems!: Node[];
  /** Who speaks from each bubble. */
  speakers!: Node[];
  /** He takes no book, but says why. */
  grandfather!: Node;
  /** It hangs over where a book can be buried. */
  pot!: Node;
  /** Loose, above the neighbours. */
  tile!: Node;
  curtain!: Node;
  thief!: Node;
  phone!: Node;
  phoneScreen!: Node;
  doorbell!: Node;
  courier!: Node;
  /** How the boy takes it when a book comes back. */
  despair!: Node;
  /** The first day of school, with all homework done and with none. */
  firstDay!: Node;
  detention!: Node;

  private Items: readonly TokenItem[] = [];
  /** Books given away. */
  private plan = 0;

  protected override async start(): Promise<void> {
    this.Items = this.node.getComponentsInChildren(TokenItem);
    tokens(this, this.target, {
      items: this.Items,
      grow: 0.9,
      takenSound: null,
      take: (item) => this.onItemEvent(item),
      miss: (hand) => this.refuse(hand),
    });
    this.opensWithSwipe(this.tile.get('lid'), () => this.liftTile());
    this.opensWithSwipe(this.curtain, () => this.drawCurtain());
    this.opensWithSwipe(this.pot.get('pot'), () => void this.pullUp());
    clickdragitemEvent(this, this.phone, () => void this.order());
    for (const figure of this.breatheItems) breaction(figure, 1.01);

    await this.perform(() => this.playDialog(lines.panics));
    this.gudiemove();
  }

  /** A mere tap makes it stir, and the boy say how it opens. */
  private opensWithSwipe(cover: Node, open: () => void): void {
    const advise = ({ startLocation, location }: Touch) => {
      if (distance(startLocation, location) < SWIPE) this.whenFree(cover, () => this.showDialog(lines.wantsLook));
    };
    const node = partOf(cover, 'TouchNode');
    node.on(TOUCH_END, advise);
    const uncover = () => {
      node.off(TOUCH_END, advise);
      open();
    };
    clickdragitemEvent(this, cover, uncover, { least: SWIPE });
  }

  private open(thing: Node): void {
    for (const item of this.Items) if (item.node === thing) item.interactable = true;
  }

  private liftTile(): void {
    this.playsound('lv509_15_tile', true);
    tween(this.tile.get('lid')).by(0.3, { x: 96, y: -22, angle: -14 }).start();
    this.tile.get('idle').active = true;
    this.open(this.tile);
  }

  private drawCurtain(): void {
    this.playsound('lv509_15_curtain', true);
    this.shownode(this.curtain, 1);
    this.open(this.thief);
  }

  private async pullUp(): Promise<void> {
    await this.hoist(PULL);
    this.open(this.pot);
  }

  private hoist(y: number): Promise<void> {
    tween(this.pot.get('rope'))
      .to(0.5, { scaleY: 1 - y / ROPE })
      .start();
    return tween(this.pot.get('pot')).to(0.5, { y }).run();
  }

  private async order(): Promise<void> {
    this.phoneScreen.active = true;
    await this.wait(1.5);
    this.phoneScreen.active = false;
    this.doorbell.active = true;
    this.playsound('lv509_15_bell', true);
    await swing(this.doorbell, [
      [0.2, 15],
      [0.2, -15],
      [0.1, 0],
    ]);
    this.doorbell.active = false;
    void Nodefadeanim(this.courier.get('idle'), true, { x: -50, y: 0 });
    this.open(this.courier);
  }

  private onItemEvent(item: TokenItem): void {
    this.settle();
    if (item.id === PRINTER) tween(item.node).to(0.2, { angle: 15 }).to(0.2, { angle: -15 }).forever().start();
    else if (item.id === POT) void this.bury(item.node);
    else this.setToWork(item.node);
    this.showDialog(thanks[item.id] as Line);
    this.CheckSuccess();
  }

  private setToWork(taker: Node): void {
    taker.get('idle').active = false;
    taker.get('busy').active = true;
  }

  private async bury(pot: Node): Promise<void> {
    const book = pot.get('busy');
    book.active = true;
    await tween(book).to(0.5, { scaleY: 0 }).run();
    await this.hoist(0);
    void jellyCurveanim(pot.get('pot/crop'));
  }

  /** Books above a gap come down. */
  private settle(): void {
    const left = this.target.children.filter(({ active }) => active);
    left.forEach((book, i) => {
      tween(book)
        .to(0.25, { y: i * BOOK }, { easing: 'backOut' })
        .start();
    });
  }

  private async refuse(hand: Node): Promise<void> {
    const book = hand.child(0);
    const taker = this.Items.find(({ node }) => contains(areaOf(node), book.toStage()));
    const isHis = !taker && overlaps(areaOf(book), areaOf(this.grandfather));
    if (taker) this.showDialog(this.objectionOf(taker));
    if (isHis) {
      this.showDialog(lines.neverGraduated);
      showOnly(this.grandfather.get('look'), 'refusing');
      this.scheduleOnce(this.calmDown, this.Dialogday);
    }
    void swing(this.target, [
      [0.1, 4],
      [0.2, -4],
      [0.1, 0],
    ]);
    this.despair.active = true;
    this.scheduleOnce(this.cheerUp, 1);
    // An answer has cut off whoever spoke, and is to be heard itself.
    await errAnim(this, hand, { cuts: !taker && !isHis });
  }

  private objectionOf({ id, statelv }: TokenItem): Line {
    if (statelv > 0) return lines.countsToOne;
    return id === COURIER ? lines.wantsVisitor : lines.wantsLook;
  }

  private calmDown(): void {
    showOnly(this.grandfather.get('look'), 'idle');
  }

  private cheerUp(): void {
    this.despair.active = false;
  }

  private CheckSuccess(): void {
    this.plan++;
    if (this.plan === this.Items.length) void this.handIn();
  }

  private async handIn(): Promise<void> {
    await this.wait(2);
    this.closeDialog();
    void Nodefadeanim(this.firstDay, true, { seconds: 0.3 });
    await this.wait(1);
    this.onGameSucc();
  }

  protected override onLost(): void {
    this.detention.active = true;
  }

  protected override mouthOf(bubble: number): Node | null {
    const speaker = this.speakers[bubble] as Node;
    return speaker.children.find(({ active, name }) => active && name !== 'rect')?.find('mouth') ?? null;
  }
}

import { contains, type Node, overlaps } from '../../engine';
import { areaOf, drag, errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, jellyCurveanim } from '../toolkit/motion';
import { become, type TokenItem, tokenItems, tokens } from '../toolkit/tokens';
import { lines } from './lines';

const [MOTHER, WINDOW, TELEVISION] = [2, 3, 4];

/** What the street shows: nobody, the husband, or the husband as a new man. */
const OUT = 1;
const SORRY = 2;

/** Ten notes for ten things of a poor home. The mother and the television have to wait until the husband is out. */
export class lv516_21_LevelCtrl extends LevelCtrl {
  /** The stack of banknotes. */
  target!: Node;
  /** What they lie in. */
  box!: Node;
  breatheItems!: Node[];
  /** The husband on the sofa: at ease, then in the player's hand. */
  nan!: Node;
  window!: Node;
  /** The street behind it. */
  role!: Node;
  /** What is on the old television: her channel, then his. */
  pd!: Node;
  /** The mother's face before she gets anything: with him, then without. */
  mood!: Node;
  /** What people make of a wrong try. */
  reactions!: Node[];
  feast!: Node;
  /** What comes of it when time is over. */
  relapse!: Node;

  private Items: readonly TokenItem[] = [];
  private isnvren = false;
  /** Things renewed. */
  private plan = 0;

  protected override async start(): Promise<void> {
    const miss = (hand: Node) => this.refuse(hand);
    this.Items = tokenItems(this);
    tokens(this, this.target, {
      items: this.Items,
      take: (item) => this.onItemEvent(item),
      home: false,
      miss: (hand) => (overlaps(this.box.stageBox(), hand.stageBox()) ? undefined : miss(hand)),
    });
    drag(this, this.nan, { onto: this.window, picked: (held) => this.shownode(held, 1), take: () => this.throwOut(), miss });
    for (const figure of this.breatheItems) breaction(figure);
    await this.perform(() => this.playDialog(lines.findsMoney));
    this.gudiemove();
  }

  private throwOut(): void {
    this.showStreet(OUT);
    this.shownode(this.pd, 0);
    this.shownode(this.mood, 1);
    for (const item of this.Items) if (item.id === MOTHER || item.id === TELEVISION) item.interactable = true;
  }

  private showStreet(view: number): void {
    const street = this.shownode(this.role, view);
    if (street) void jellyCurveanim(street);
  }

  private async onItemEvent(item: TokenItem): Promise<void> {
    const change = become(item);
    if (item.id === MOTHER || item.id === WINDOW) await change;
    if (item.id === MOTHER) this.isnvren = true;
    this.showDialog(item.id, this.isnvren ? 1 : 0);
    this.plan++;
    if (this.plan === this.Items.length) await this.celebrate();
  }

  private async celebrate(): Promise<void> {
    this.feast.active = true;
    await this.wait(3);
    this.showStreet(SORRY);
    await this.playDialog(lines.begs);
    this.onGameSucc();
  }

  private async refuse(hand: Node): Promise<void> {
    this.calmDown();
    const waits = ({ node, interactable, statelv }: TokenItem) => !interactable && !statelv && contains(areaOf(node), hand.toStage());
    if (this.Items.some(waits)) this.showDialog(lines.comesSecond);
    else {
      for (const reaction of this.reactions) reaction.active = true;
      this.scheduleOnce(this.calmDown, 1.5);
    }
    await errAnim(this, hand);
  }

  private calmDown(): void {
    this.unschedule(this.calmDown);
    for (const reaction of this.reactions) reaction.active = false;
  }

  protected override onLost(): void {
    this.calmDown();
    for (const thing of [this.nan, this.role, this.target, this.feast]) thing.active = false;
    this.relapse.active = true;
  }
}

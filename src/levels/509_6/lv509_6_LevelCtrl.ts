import { contains, type Node, TOUCH_START } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefillanim } from '../toolkit/motion';
import { become, type TokenItem, tokenItems, tokens } from '../toolkit/tokens';
import { comments, lines } from './lines';

const [PLAYGROUND, WINDOW] = [0, 8];

/** How the teacher takes it all. */
const STARTLED = 1;
const MOVED = 2;

/** Ten hourglasses for ten things of an old village school. The playground has to wait for a window to see it through. */
export class lv509_6_LevelCtrl extends LevelCtrl {
  /** The stack of hourglasses. */
  target!: Node;
  pupils!: Node[];
  /** Seconds before the finger shows. */
  day = 1;
  teacher!: Node;
  mood!: Node;
  /** What the class makes of a wrong try. */
  puzzled!: Node;
  feast!: Node;

  protected override readonly wakesFinger = false;
  private Items: readonly TokenItem[] = [];
  /** Things renewed. */
  private gamestep = 0;

  protected override start(): void {
    this.node.on(TOUCH_START, this.TouchStart, this);
    this.Items = tokenItems(this);
    tokens(this, this.target, { items: this.Items, take: (item) => this.onItemEvent(item), miss: (hand) => this.refuse(hand) });
    for (const pupil of this.pupils) breaction(pupil, 1.01);
    this.scheduleOnce(this.gudiemove, this.day);
  }

  /** Every touch clicks; an hourglass that is taken up has done so already. */
  private TouchStart(): void {
    if (!this.isTouching) void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private async onItemEvent(item: TokenItem): Promise<void> {
    this.calmDown();
    void this.renew(item);
    this.gamestep++;
    const done = this.gamestep === this.Items.length;
    this.shownode(this.mood, done ? MOVED : STARTLED);
    this.feast.active = done;
    const spoken = this.playDialog(comments[item.id] as Line);
    if (!done) return;
    await spoken;
    this.onGameSucc();
  }

  private async renew(item: TokenItem): Promise<void> {
    if (item.id === WINDOW) await this.glaze(item.node);
    else if (this.pupils.includes(item.node)) await jellyCurveanim(this.shownode(item.node, 1) as Node, 1);
    else await become(item);
  }

  /** The new frame stands at once, the glass comes down into it. */
  private async glaze(window: Node): Promise<void> {
    const modern = window.child(1);
    modern.active = true;
    await Nodefillanim(modern.child(0));
    this.shownode(window, 1);
    for (const item of this.Items) if (item.id === PLAYGROUND) item.interactable = true;
  }

  private async refuse(hand: Node): Promise<void> {
    const place = hand.child(0).toStage();
    const isHit = (thing: Node) => contains(areaOf(thing), place);
    if (isHit(this.teacher)) this.showDialog(lines.isOldEnough);
    else if (this.Items.some(({ node }) => isHit(node))) this.showDialog(lines.isNewEnough);
    this.calmDown();
    this.puzzled.active = true;
    this.scheduleOnce(this.calmDown, 1.5);
    await errAnim(this, hand);
  }

  private calmDown(): void {
    this.unschedule(this.calmDown);
    this.puzzled.active = false;
  }
}

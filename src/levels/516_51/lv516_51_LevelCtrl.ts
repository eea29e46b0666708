import { contains, type Node, TOUCH_END, type Touch, tween } from '../../engine';
import { isTap } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, jellyCurveanim, Nodefadeanim, Nodefillanim, NodeMoveanim } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { become, type TokenItem, tokenItems, tokens } from '../toolkit/tokens';
import { lines } from './lines';

/** Where things lie close together, the one that comes first here takes the glass. */
const Itemsortdata = [8, 9, 5, 0, 1, 4, 6, 7, 3, 2];

/** The number of what is said to the first thing. */
const FIRST_FIND = 2;

const [PITIFUL, SCARED, SMUG] = [0, 1, 2];

/** Ten magnifying glasses for ten signs of wealth. Only who opens the door learns whether that was all. */
export class lv516_51_LevelCtrl extends LevelCtrl {
  /** The stack of magnifying glasses. */
  target!: Node;
  breatheItems!: Node[];
  /** Closed, then open. */
  window!: Node;
  bike!: Node;
  mailbox!: Node;
  /** The trouser leg: down, rolled up, and what is below the sock. */
  Daddlegs!: Node;
  /** What was in the mailbox, to be read. */
  paper!: Node;
  door!: Node;
  opendoorBtn!: Node;
  /** The son: waiting, walking, and a face for each ending. */
  child!: Node;
  /** The parents' faces: pitiful, scared, smug. */
  moods!: Node[];
  /** Who owns how much, in the end. */
  tally!: Node;
  /** What the parents do once nobody looks any more. */
  relapse!: Node;

  private Items: readonly TokenItem[] = [];
  /** Things revealed. */
  private plan = 0;

  protected override async start(): Promise<void> {
    const items = tokenItems(this);
    this.Items = Itemsortdata.flatMap((id) => items.filter((item) => item.id === id));
    tokens(this, this.target, { items: this.Items, take: (item) => this.onItemEvent(item), miss: (hand) => this.refuse(hand) });
    for (const figure of this.breatheItems) breaction(figure);
    this.bindOpeners();
    for (const item of this.Items) item.node.on(TOUCH_END, (touch: Touch) => isTap(touch) && this.lookAt(item));
    this.opendoorBtn.once(TOUCH_END, () => void this.gameover());
    this.paper.on(TOUCH_END, this.closePaper, this);

    this.opendoorBtn.active = false;
    await this.perform(async () => {
      await this.playDialog(lines.claimsPoverty);
      await this.playDialog(lines.wantsToCheck);
    });
    this.opendoorBtn.active = true;
    this.gudiemove();
  }

  private bindOpeners(): void {
    clickdragitemEvent(this, this.mailbox, () => {
      this.mailbox.child(1).active = true;
      this.unlock(this.mailbox);
    });
    clickdragitemEvent(this, this.window, () => {
      this.shownode(this.window, 1);
      this.unlock(this.bike);
    });
    clickdragitemEvent(this, this.Daddlegs, () => {
      this.shownode(this.Daddlegs, 1);
      this.unlock(this.Daddlegs);
    });
  }

  /** A mere tap finds nothing: it takes a magnifying glass. */
  private lookAt({ node, interactable, statelv }: TokenItem): void {
    if (interactable && statelv === 0) this.whenFree(node, () => this.showDialog(lines.fearsGlasses));
  }

  private isClosed(thing: Node): boolean {
    return this.Items.some(({ node, interactable, statelv }) => node === thing && !interactable && statelv === 0);
  }

  private unlock(thing: Node): void {
    for (const item of this.Items) if (item.node === thing) item.interactable = true;
  }

  private async onItemEvent(item: TokenItem): Promise<void> {
    this.feel(SCARED);
    if (item.node === this.Daddlegs) {
      const watches = this.Daddlegs.child(2);
      await Nodefillanim(watches);
      // The door has been opened meanwhile, and everything is hidden again.
      if (!watches.active) return;
      this.shownode(this.Daddlegs, 2);
    } else if (item.node === this.mailbox) this.showpaper();
    else void become(item);
    this.showDialog(FIRST_FIND + item.id);
    this.plan++;
  }

  private showpaper(): void {
    this.paper.active = true;
    this.paper.scale = 0;
    tween(this.paper).to(0.5, { scale: 1.2 }, { easing: 'backOut' }).start();
  }

  private closePaper(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.paper.active = false;
  }

  /** Opening the door ends the search, whatever has been found. */
  private async gameover(): Promise<void> {
    const caught = this.plan >= this.Items.length;
    this.closeDialog();
    this.opendoorBtn.active = false;
    if (!caught) for (const thing of [this.window, ...this.Items.map(({ node }) => node)]) this.shownode(thing, 0);
    await Nodefadeanim(this.door, false);
    const walking = this.shownode(this.child, 1);
    this.child.get(caught ? 'face1' : 'face2').active = true;
    await NodeMoveanim(this.child, { x: -70, y: -125 }, 2, 'backOut');
    if (walking) this.shownode(walking, 0);
    if (caught) {
      this.look(SMUG);
      void jellyCurveanim(this.tally);
      await this.playDialog(lines.admitsAll);
      this.onGameSucc();
    } else {
      await this.playDialog(lines.believesThem);
      this.look(SMUG);
      await this.playDialog(lines.wantsWages);
      this.onGameFail();
    }
  }

  private async refuse(hand: Node): Promise<void> {
    this.feel(SMUG);
    const closed = [
      [this.mailbox, lines.hidesMail],
      [this.bike, lines.hidesView],
      [this.Daddlegs, lines.hidesLegs],
    ] as const;
    const [, excuse] = closed.find(([one]) => this.isClosed(one) && contains(areaOf(one), hand.toStage())) ?? [];
    this.showDialog(excuse ?? lines.hidesNothing);
    await errAnim(this, hand);
  }

  private feel(mood: number): void {
    this.look(mood);
    this.scheduleOnce(this.calmDown, 2);
  }

  private calmDown(): void {
    this.look(PITIFUL);
  }

  private look(mood: number): void {
    this.unschedule(this.calmDown);
    for (const face of this.moods) this.shownode(face, mood);
  }

  protected override onLost(): void {
    this.look(SMUG);
    for (const thing of [this.target, this.opendoorBtn, this.paper, this.tally]) thing.active = false;
    this.relapse.active = true;
  }
}

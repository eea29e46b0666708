import { type Label, type Node, overlaps, TOUCH_CANCEL, TOUCH_END, type Touch, tween } from '../../engine';
import { hop, isTap } from '../../script/common/signs';
import { areaOf, drag, errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, NodeMoveanim, playanim } from '../toolkit/motion';
import { become, type TokenItem, tokenItems, tokens } from '../toolkit/tokens';
import { lines } from './lines';

const [LAMP, LIFT] = [6, 7];
/** The bubble he speaks from. */
const DEATH = 1;

/** Eight things renewed, Death gone, and the lift. */
const ENOUGH = 10;

/** Nine notes for a sick man's ward. Death waits at its door and takes none: what he wants is a piano. */
export class lv516_7_LevelCtrl extends LevelCtrl {
  /** The stack of banknotes. */
  target!: Node;
  breatheItems!: Node[];
  deathNode!: Node;
  /** In his hands: his lunch, then the piano. */
  tool!: Node;
  knocks!: Node[];
  /** What is on his mind: a piano. */
  dream!: Node;
  noodles!: Node;
  /** The toy chicken, the smoke, and what comes of it with noodles for strings. */
  ji!: Node;
  yunwu!: Node;
  piano!: Node;
  door1!: Node;
  door2!: Node;
  /** What he leaves at the door. */
  away!: Node;
  /** Where the lift comes from: below, as long as Death is there. */
  storey!: Node;
  /** Who is in the lift, with Death gone and with him there. */
  lyy!: Node;
  zj!: Node;
  grandpa!: Node;
  /** His face: sick, better, well. */
  mood!: Node;
  vigour!: Label;
  /** What people make of a wrong try, and of whoever is in the lift. */
  reactions!: Node[];
  party!: Node;
  /** What he writes from below. */
  farewell!: Node;

  private isdeathrun = false;
  /** What has been done for him. */
  private plan = 0;

  protected override async start(): Promise<void> {
    tokens(this, this.target, { items: tokenItems(this), take: (item) => this.onItemEvent(item), miss: (hand) => this.refuseMoney(hand) });
    this.bindNoodles();
    for (const figure of this.breatheItems) breaction(figure, 1.01);

    await this.perform(() => this.playDialog(lines.hearsKnock));
    this.gudiemove();
  }

  private onItemEvent(item: TokenItem): void {
    if (item.id === LIFT) {
      void this.openLift();
      return;
    }
    void (item.id === LAMP ? replace(item.node.child(0), item.node.child(1)) : become(item));
    // Comes first, because the ending waits for as long as the line before this one takes.
    this.count();
    this.showDialog(item.id);
  }

  private count(): void {
    this.plan++;
    this.vigour.text = `${this.plan * 10}%`;
    this.shownode(this.mood, Math.floor(this.plan / 4));
    if (this.plan < ENOUGH) return;
    this.grandpa.active = false;
    this.party.active = true;
    this.scheduleOnce(this.onGameSucc, this.Dialogday);
  }

  private async openLift(): Promise<void> {
    this.playsound('lv516_7_dtdd');
    await this.slideDoors(250, -45);
    if (this.isdeathrun) {
      void jellyCurveanim(this.lyy);
      this.showDialog(lines.dancersInvite);
      this.count();
      return;
    }
    this.isCanCtrl = false;
    this.react();
    void jellyCurveanim(this.zj.child(0));
    this.showDialog(lines.envoysInvite);
    const half = this.Dialogday / 2;
    await this.wait(half);
    this.grandpa.active = false;
    void jellyCurveanim(this.zj.child(1));
    await this.wait(half);
    await this.slideDoors(150, 55);
    this.onGameFail();
  }

  private async slideDoors(right: number, left: number): Promise<void> {
    await Promise.all([NodeMoveanim(this.door1, { x: right, y: 0 }, 1), NodeMoveanim(this.door2, { x: left, y: 0 }, 1)]);
  }

  private async makePiano(): Promise<void> {
    for (const thing of [this.ji, this.noodles]) thing.active = false;
    void playanim(this.yunwu);
    await this.wait(0.5);
    this.piano.active = true;
    this.piano.scale = 0.6;
    this.playsound('lv516_7_hc');
    await swell(this.piano);
    this.yunwu.active = false;
    await NodeMoveanim(this.piano, this.piano.parent?.pointOf(this.tool), 0.2);
    this.piano.active = false;
    await this.deathLeaves();
  }

  private async deathLeaves(): Promise<void> {
    this.calmDown();
    this.deathNode.get('body/laughs').active = true;
    for (const knock of this.knocks) knock.active = false;
    this.shownode(this.tool, 1);
    await swell(this.tool);
    await this.playDialog(lines.deathRetires);
    this.isdeathrun = true;
    this.shownode(this.storey, 1);
    void this.goOnTour();
    this.count();
  }

  private async goOnTour(): Promise<void> {
    this.deathNode.scaleX = -1;
    void playanim(this.deathNode, 'lv516_7_death_playpiano');
    await NodeMoveanim(this.deathNode, { x: -500, y: this.deathNode.y }, 2);
    this.deathNode.active = false;
    void jellyCurveanim(this.away);
  }

  /** The strings of the piano. The chicken stays where it is, and says what it lacks. */
  private bindNoodles(): void {
    const { noodles, ji } = this;
    const says = (thing: Node, words: Line) => this.whenFree(thing, () => this.showDialog(words));
    drag(this, noodles, {
      onto: ji,
      take: () => void this.perform(() => this.makePiano()),
      grow: 1,
      miss: (hand) => this.refuse(hand, lines.refusesNoodles),
      takenSound: null,
    });
    noodles.on(TOUCH_END, (touch: Touch) => isTap(touch) && says(noodles, lines.refusesNoodles));
    for (const end of [TOUCH_END, TOUCH_CANCEL]) {
      ji.on(end, () => {
        hop(ji);
        says(ji, lines.missesStrings);
      });
    }
  }

  private refuseMoney(hand: Node): Promise<void> {
    const isOver = (one: Node) => one.activeInTree && overlaps(areaOf(one), hand.stageBox());
    if (isOver(this.ji)) return this.refuse(hand, lines.missesStrings);
    return this.refuse(hand, !this.isdeathrun && isOver(this.deathNode) ? lines.refusesMoney : null);
  }

  private async refuse(hand: Node, why: Line | null): Promise<void> {
    this.react();
    if (why) this.showDialog(why);
    this.scheduleOnce(this.calmDown, 1.5);
    await errAnim(this, hand);
  }

  private react(): void {
    this.calmDown();
    for (const reaction of this.reactions) reaction.active = true;
  }

  private calmDown(): void {
    this.unschedule(this.calmDown);
    for (const reaction of this.reactions) reaction.active = false;
  }

  /** His words take the place of his thoughts, and so does the last letter. */
  protected override update(): void {
    const lacksPiano = (this.tool.child(0) as Node).active;
    this.dream.active = lacksPiano && !this.dialogs.child(DEATH).active && !this.farewell.active;
  }

  protected override onLost(): void {
    this.react();
    this.vigour.text = '0%';
    this.farewell.active = true;
  }
}

/** One thing shrinks, and the other grows in its place. */
async function replace(old: Node, young: Node): Promise<void> {
  await tween(old).to(0.25, { scale: 0 }).run();
  old.active = false;
  young.active = true;
  young.scale = 0;
  await tween(young).to(0.25, { scale: 1 }).run();
}

const swell = (node: Node): Promise<void> => tween(node).to(0.2, { scale: 1.2 }).to(0.3, { scale: 1 }).run();

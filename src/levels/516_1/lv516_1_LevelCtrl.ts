import { contains, type Node, type Point, TOUCH_END, TOUCH_START, type Touch, tween } from '../../engine';
import { isTap } from '../../script/common/signs';
import { areaOf, errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, Nodefadeanim, showOnly, swing, type Turns } from '../toolkit/motion';
import { become, type TokenItem, tokenItems, tokens } from '../toolkit/tokens';
import { lines } from './lines';

const [DOG, TELEVISION, SISTER, NEIGHBOUR, UNCLE, SLEEPER, HIDER] = [3, 6, 7, 8, 9, 10, 11] as const;
const ENOUGH = 10;

/** How an alarm clock rings: seconds and angles. */
const ringing: Turns = [...Array.from({ length: 12 }, (_, i) => [0.06, i % 2 ? -14 : 14] as const), [0.06, 0]];

/** What the mother cries at the end if one of these two got a baby. Otherwise it is line 0: nobody helped. */
const cries: Readonly<Record<number, number>> = { [SLEEPER]: 1, [HIDER]: 2 };

/** The bubble that the dog and the television share; `mouths` is where each of them needs it. */
const SHARED = 1;
const mouths: Readonly<Record<number, Point>> = { [DOG]: { x: -12, y: 180 }, [TELEVISION]: { x: -100, y: 246 } };

/** Who has something to say to a tap. */
const greetings: Readonly<Record<number, Line>> = { [DOG]: lines.wagsTail, [TELEVISION]: lines.isOnAir, [SLEEPER]: lines.dropsThings };

/** Ten crying babies, ten helpers who can take one, and two who must not get any. Some of these have to be found first. */
export class lv516_1_LevelCtrl extends LevelCtrl {
  /** The babies. */
  target!: Node;
  breatheItems!: Node[];
  /** What can be opened: the door, a folding screen, a quilt and a wardrobe. */
  speciaItems!: Node[];
  /** The mother's face. */
  mood!: Node;
  /** The mother at work, and the mother with both hands free. */
  mother!: Node;
  feast!: Node;
  /** What the babies have to say to a wrong try. */
  wail!: Node;
  /** How it goes on if nobody helps. */
  despair!: Node;
  /** Whoever hid in the wardrobe, running off with a baby. */
  runaway!: Node;
  /** What would wake the sleeper, if anything did. */
  alarm!: Node;

  protected override readonly wakesFinger = false;
  private Items: readonly TokenItem[] = [];
  /** Babies in good hands. */
  private plan = 0;

  protected override start(): void {
    this.Items = tokenItems(this);
    tokens(this, this.target, {
      items: this.Items,
      take: (item) => this.onItemEvent(item),
      miss: (hand) => this.refuse(hand),
      grow: 0.9,
      takenSound: null,
    });
    const [door, screen, quilt, wardrobe] = this.speciaItems as [Node, Node, Node, Node];
    door.once(TOUCH_END, () => void this.openDoor(door));
    screen.once(TOUCH_END, () => void this.liftScreen(screen));
    quilt.once(TOUCH_END, () => void this.foldQuilt(quilt));
    wardrobe.once(TOUCH_END, () => this.openWardrobe(wardrobe));
    this.alarm.on(TOUCH_START, () => this.whenFree(this.alarm, () => this.ring()));
    for (const [id, greeting] of Object.entries(greetings)) this.greet(this.Items[Number(id)] as TokenItem, greeting);
    for (const figure of this.breatheItems) breaction(figure, 1.01);
    this.gudiemove();
  }

  private async openDoor(door: Node): Promise<void> {
    this.playsound('lv516_1_door');
    await tween(door).to(0.5, { scaleX: 0 }).run();
    this.unlock(NEIGHBOUR);
  }

  private async liftScreen(screen: Node): Promise<void> {
    this.playsound('lv516_1_gz');
    await Nodefadeanim(screen, false, { x: 0, y: 50, keepPos: true });
    await this.comeOut(UNCLE);
  }

  private async foldQuilt(quilt: Node): Promise<void> {
    this.playsound('lv516_1_bz');
    this.shownode(quilt, 1);
    await this.comeOut(SISTER);
  }

  private openWardrobe(wardrobe: Node): void {
    this.playsound('lv516_1_gz');
    this.shownode(wardrobe, 1);
    this.unlock(HIDER);
    this.showDialog(lines.hides);
  }

  private ring(): void {
    this.playsound('lv516_1_ring', true);
    void swing(this.alarm, ringing);
    this.showDialog(lines.sleepsOn);
  }

  private greet({ id, node }: TokenItem, greeting: Line): void {
    const looks = node.get('looks');
    const answer = () => {
      this.moveSharedBubble(id);
      this.showDialog(greeting);
    };
    looks.on(TOUCH_END, (touch: Touch) => isTap(touch) && this.whenFree(looks, answer));
  }

  private moveSharedBubble(id: number): void {
    Object.assign(this.dialogs.child(SHARED), mouths[id]);
  }

  private async comeOut(id: number): Promise<void> {
    await Nodefadeanim((this.Items[id] as TokenItem).node, true, { x: 0, y: 10 });
    this.unlock(id);
  }

  private unlock(id: number): void {
    (this.Items[id] as TokenItem).interactable = true;
  }

  private onItemEvent(item: TokenItem): void {
    this.calmDown();
    void become(item);
    if (item.id === SLEEPER || item.id === HIDER) {
      void this.regret(item);
      return;
    }
    this.moveSharedBubble(item.id);
    this.showDialog(item.id);
    this.plan++;
    showOnly(this.mood, this.plan < ENOUGH / 2 ? 'tired' : 'better');
    if (this.plan < ENOUGH) return;
    this.scheduleOnce(this.relax, 2);
    this.scheduleOnce(this.onGameSucc, 3);
  }

  private async regret({ id, node }: TokenItem): Promise<void> {
    this.isCanCtrl = false;
    this.shownode(this.despair.get('words'), cries[id] as number);
    showOnly(this.mood, 'shocked');
    await this.playDialog(id);
    if (id === HIDER) {
      await tween(node).by(0.5, { x: -50, opacity: -255 }).run();
      if (this.decided) return;
      this.runaway.active = true;
    }
    this.onGameFail();
  }

  private relax(): void {
    this.closeDialog();
    this.shownode(this.mother, 1);
    this.feast.active = true;
  }

  private async refuse(hand: Node): Promise<void> {
    // Put back among the other babies: that is no mistake.
    if (contains(areaOf(this.target), hand.child(0).toStage())) return;
    this.turnAway(true);
    this.rearm(this.calmDown, 1.5);
    await errAnim(this, hand, { cuts: true });
  }

  private calmDown(): void {
    this.turnAway(false);
  }

  /** After a wrong try all who have no baby yet look away for a moment. */
  private turnAway(away: boolean): void {
    this.wail.active = away;
    for (const { node } of this.Items) {
      const looks = node.find('looks');
      if (looks) showOnly(looks, away ? 'away' : 'busy');
    }
  }

  protected override onLost(): void {
    this.turnAway(true);
    this.mother.active = false;
    this.feast.active = false;
    this.despair.active = true;
  }
}

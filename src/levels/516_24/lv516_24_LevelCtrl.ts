import { contains, type Node, TOUCH_CANCEL, TOUCH_END, type Touch, tween } from '../../engine';
import { hop, isTap } from '../../script/common/signs';
import { areaOf, drag, errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefadeanim, Nodefillanim, playanim, showOnly } from '../toolkit/motion';
import { become, type TokenItem, tokenItems, tokens } from '../toolkit/tokens';
import { lines } from './lines';

const [CAT, HOLE, DOOR, GAP, CARPET, FRIDGE, WINDOW, DRAIN] = [1, 2, 3, 5, 6, 7, 8, 9] as const;

const [HUNGRY, LAUGHING, SULKY] = [0, 1, 2] as const;

/** Where somebody comes in. */
const [BY_HOLE, BY_PIT, BY_DOOR, FROM_BELOW] = [0, 1, 2, 3] as const;

/** Eight notes for eight weak spots of a house, and two more things that would like one. After the last note the monsters come. */
export class lv516_24_LevelCtrl extends LevelCtrl {
  /** The stack of banknotes. */
  target!: Node;
  breatheItems!: Node[];
  /** The monsters that wait outside, each hungry, laughing and sulky. */
  qiqiu!: Node[];
  /** Who comes in: by the mouse hole, the pit, the door, and from below. */
  speciaItems!: Node[];
  /** Those of them at the window, what is between them and the room, and the same three inside. */
  lurking!: Node;
  pane!: Node;
  bars!: Node;
  throughWindow!: Node;
  /** The door, the plank across it, and the chain. */
  door!: Node;
  plank!: Node;
  /** The loose tile, the pit below it, and the cement. */
  gap!: Node;
  hammer!: Node;
  piggyBank!: Node;
  /** The hammer at work. */
  blow!: Node;
  /** What bursts where the carpet or the drain lets somebody in, and who it is. */
  below!: Node;
  lsdon2!: Node;
  /** The girl's face when a monster comes in; `glad` is the one for when none does. */
  scared!: Node;
  /** What she wears unless her hair stands on end. */
  hats!: Node[];
  glad!: Node;
  speaking!: Node[];
  /** What they have for supper if the fridge stays empty. */
  supper!: Node;
  /** What the monsters decide when they find no way in. */
  meeting!: Node;
  /** What shows that the night is over. */
  daybreak!: Node[];
  /** What is left to see when time is over. */
  dark!: Node;

  private Items: readonly TokenItem[] = [];
  /** Notes spent. */
  private plan = 0;
  /** The monsters are coming, and nothing can be mended any more. */
  private ending = false;

  protected override async start(): Promise<void> {
    this.Items = tokenItems(this);
    tokens(this, this.target, { items: this.Items, take: (item) => this.onItemEvent(item), miss: (hand) => this.refuseNote(hand) });
    drag(this, this.plank, { onto: () => (this.ending ? [] : [this.door]), take: () => this.nailPlank(), miss: (hand) => this.refusePlank(hand) });
    drag(this, this.hammer, {
      onto: () => (this.ending ? [] : [this.gap]),
      take: () => this.breakTile(),
      miss: (hand) => this.refuseHammer(hand),
      takenSound: null,
    });
    const guard = this.Items[CAT]?.node.get('rich');
    for (const type of [TOUCH_END, TOUCH_CANCEL]) guard?.on(type, this.leaveCat, this);
    for (const figure of this.breatheItems) breaction(figure);
    for (const monster of this.qiqiu) breaction(monster, 1.05);

    await this.perform(() => this.playDialog(lines.isAfraid));
    this.gudiemove();
  }

  private unlock(thing: Node): void {
    for (const item of this.Items) if (item.node === thing) item.interactable = true;
  }

  /** The player has tried to drag the cat away. */
  private leaveCat(touch: Touch): void {
    if (this.ending || isTap(touch)) return;
    hop(touch.target);
    this.showDialog(lines.catStays);
  }

  private nailPlank(): void {
    this.unlock(this.door);
    void Nodefillanim(this.door.get('plank'));
    this.showDialog(lines.plankAlone);
  }

  private async breakTile(): Promise<void> {
    this.playsound('lv516_24_cz', true);
    await playanim(this.blow);
    void vanish(this.blow);
    this.unlock(this.gap);
    showOnly(this.gap, 'pit');
    void grow(this.gap.get('pit'), 0.5, 1);
  }

  private async onItemEvent(item: TokenItem): Promise<void> {
    if (item.effectType === 'other') await Nodefillanim(item.node.get('safe'));
    else void become(item);
    this.showDialog(item.id);
    if (item.id === CAT) {
      await this.wait(0.5);
      this.playsound('lv516_24_mm', true);
    }
    this.plan++;
    if (this.plan < this.target.children.length) return;
    if (this.isSafe) this.giveUp();
    this.scheduleOnce(this.showEnd, this.Dialogday + 0.5);
  }

  private guarded(...things: number[]): boolean {
    return things.every((id) => this.Items[id]?.statelv);
  }

  private get isSafe(): boolean {
    return this.guarded(CAT, WINDOW, DOOR, GAP, CARPET, DRAIN, HOLE, FRIDGE);
  }

  private giveUp(): void {
    this.look(SULKY);
    this.glad.active = true;
    void jellyCurveanim(this.meeting);
    for (const light of this.daybreak) void Nodefadeanim(light);
  }

  /** The monsters try one way after another. */
  private async showEnd(): Promise<void> {
    this.ending = true;
    this.calmDown();
    if (this.isSafe) {
      this.onGameSucc();
      return;
    }
    this.look(LAUGHING);
    this.frighten(true);
    if (!this.guarded(CAT, WINDOW)) await this.breakWindow();
    else if (!this.guarded(DOOR)) await this.breakDoor();
    else if (!this.guarded(GAP)) await this.leavePit();
    else if (!this.guarded(CARPET, DRAIN)) await this.burst();
    else if (!this.guarded(HOLE)) await this.comeIn(BY_HOLE);
    else {
      this.supper.active = true;
      await this.playDialog(lines.starves);
      this.onGameFail();
      return;
    }
    this.playsound('lv516_24_jj', true);
    await this.wait(2);
    this.onGameFail();
  }

  private async breakWindow(): Promise<void> {
    await Promise.all([this.pane, this.bars].map(vanish));
    this.playsound('lv516_24_bl', true);
    this.lurking.active = false;
    this.throughWindow.active = true;
    await this.wait(0.5);
  }

  private async breakDoor(): Promise<void> {
    await Promise.all(this.door.children.map(vanish));
    this.playsound('lv516_24_mb', true);
    await this.comeIn(BY_DOOR);
  }

  private async leavePit(): Promise<void> {
    const pit = this.gap.get('pit');
    await Promise.all([this.gap.get('tile'), pit.child(0)].map(vanish));
    showOnly(this.gap, 'pit');
    await this.comeIn(BY_PIT);
  }

  /** Through the carpet, or else through the drain. */
  private async burst(): Promise<void> {
    const open = this.Items[this.guarded(CARPET) ? DRAIN : CARPET] as TokenItem;
    this.below.position = open.node.position;
    await grow(this.lsdon2, 0.2, 1);
    await this.wait(0.5);
    await this.comeIn(FROM_BELOW);
  }

  private comeIn(way: number): Promise<void> {
    return grow(this.speciaItems[way] as Node, 0.2, 1.2);
  }

  private refuseNote(hand: Node): Promise<void> {
    const needsTool = (thing: Node, id: number) => isOver(hand, thing) && !this.guarded(id);
    if (needsTool(this.gap, GAP)) return this.refuse(hand, lines.tileIsLoose);
    return this.refuse(hand, needsTool(this.door, DOOR) ? lines.doorHasHole : lines.savesMoney);
  }

  private refusePlank(hand: Node): Promise<void> {
    const isWeakSpot = [WINDOW, HOLE, GAP, CARPET, DRAIN].some((id) => isOver(hand, (this.Items[id] as TokenItem).node));
    return this.refuse(hand, isWeakSpot ? lines.plankIsSmall : null);
  }

  private refuseHammer(hand: Node): Promise<void> {
    if (isOver(hand, this.piggyBank)) return this.refuse(hand, lines.pigIsEmpty);
    return this.refuse(hand, isOver(hand, this.door) ? lines.sparesDoor : null);
  }

  private async refuse(hand: Node, why: Line | null = null): Promise<void> {
    this.look(LAUGHING);
    this.frighten(true);
    this.scheduleOnce(this.calmDown, 1.5);
    if (why && !this.ending) this.showDialog(why);
    await errAnim(this, hand);
  }

  private calmDown(): void {
    this.unschedule(this.calmDown);
    this.frighten(false);
    if (!this.meeting.active) this.look(HUNGRY);
  }

  private frighten(scared: boolean): void {
    this.scared.active = scared;
    for (const hat of this.hats) hat.active = !scared;
  }

  private look(humour: number): void {
    for (const monster of this.qiqiu) this.shownode(monster, humour);
  }

  protected override onLost(): void {
    if (this.ending) return;
    this.dark.active = true;
  }

  protected override mouthOf(): Node | null {
    return this.speaking.find(({ parent }) => parent?.active) ?? null;
  }
}

const isOver = (hand: Node, thing: Node): boolean => contains(areaOf(thing), hand.toStage());

const vanish = (node: Node): Promise<void> => tween(node).to(0.5, { opacity: 0 }).run();

function grow(node: Node, seconds: number, scale: number): Promise<void> {
  node.active = true;
  node.scale = 0;
  return tween(node).to(seconds, { scale }).run();
}

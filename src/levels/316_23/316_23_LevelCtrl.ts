import {
  clock,
  contains,
  distance,
  gameEvents,
  type Node,
  Skeleton,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  type Touch,
  tween,
  write,
} from '../../engine';
import { hop } from '../../script/common/signs';
import { StateCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { EntityCtrl } from '../toolkit/316/EntityCtrl';
import type { DragAnim, DragItemSys_316 } from '../toolkit/316/sys/316_DragItemSys';
import { StateNodeSys_316 } from '../toolkit/316/sys/316_StateNodeSys';
import { EcsMag_316 } from '../toolkit/316/utils/316_EcsMag';
import { bringBubble } from '../toolkit/bubbles';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { playanim } from '../toolkit/motion';
import { touched } from '../toolkit/taps';
import { KID, lines } from './lines';

type Trigger = Extract<keyof typeof lines, `item_${number}`>;
type Boast = Extract<keyof typeof lines, `boasts_${number}`>;

/** The entity number that all children share. */
const CHILD = 666;

/** Where they leave the room, in a run. */
const CORNER = { x: 7, y: -35 };
const OUT = { x: 436, y: -35 };
const SPEED = 600;

/** How high above the middle of a child its words begin. */
const HEAD = 70;

/** How far a finger has to swipe over the calendar, all in all. */
const TURN = 150;

const isOpen = (thing: Node): boolean => thing.get('open').active;

/** Picks a thing up without its children, which stay where it was. */
const bare =
  (scale: number): DragAnim =>
  (clone, tag) => {
    for (const child of clone.children) child.active = false;
    return tween(clone).to(0.1, { scale }).tagged(tag).run();
  };

/** A living room full of other people's children, and ten ways to send one of them home. */
export class LevelCtrl_316_23 extends EntityCtrl {
  stateSys!: StateNodeSys_316;
  dragSys!: DragItemSys_316;
  male!: Node;
  /** Where the children romp about. */
  rug!: Node;
  fridge!: Node;
  curtain!: Node;
  calendar!: Node;
  /** What has become of the children in the end. */
  customers!: Node;
  /** Goes to the child that speaks. */
  kidBubble!: Node;

  private peddler!: Node;
  private broom!: Node;
  private cola!: Node;
  private bought = false;
  /** Who is still in the room. */
  private readonly childs = new Set<StateCom_316>();
  /** What has made the latest one leave. */
  private curTriggerId = 0;
  /** Numbers of what has not driven anybody away yet. Each child that is still there boasts about one of them. */
  private readonly topics = new Set([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  private gone = 0;

  protected override onLoad(): void {
    super.onLoad();
    this.stateSys.on(StateNodeSys_316.EventType.ENTER_STATE, this.onEnterState, this);
    this.male.on(TOUCH_END, () => {
      if (this.staying.length > 0) void this.playDialogs(lines.rummage);
    });
    void this.openOnce(this.curtain, () => this.meetPeddler());
    void this.openOnce(this.fridge.get('top'), () => this.onFridgeClick(7));
    void this.openOnce(this.fridge.get('bottom'), () => this.onFridgeClick(81));
  }

  protected override async start(): Promise<void> {
    await this.greet(lines.start);
    if (this.gone === 0) this.gudiemove();
  }

  private async openOnce(thing: Node, then: () => void): Promise<void> {
    await touched(thing);
    this.shownode(thing, 1);
    then();
  }

  /** From now on he offers his haws, until they are bought. */
  private meetPeddler(): void {
    void playCommonEffect_316(common.curtain);
    const cry = () => {
      hop(this.peddler);
      if (!this.bought) void this.playDialogs(lines.sells);
    };
    for (const type of [TOUCH_END, TOUCH_CANCEL]) this.curtain.on(type, cry);
    cry();
  }

  /** Shows what lies behind the door. */
  private onFridgeClick(id: number): void {
    void playCommonEffect_316(common.openCabinet);
    this.stateSys.setAttrById(id, { state: 1 });
  }

  private onEnterState(id: number): void {
    for (const entity of this.stateSys.getAttrById(id)) {
      if (entity.state === 0) this.initItem(id, entity);
      else this.itemEnterState1(id, entity);
    }
  }

  private initItem(id: number, entity: StateCom_316): void {
    const { node } = entity;
    switch (id) {
      case 1:
        node.active = false;
        break;
      case 2:
      case 9:
        this.forChild(node, id);
        break;
      case 3:
        this.forChild(node, id);
        this.dragSys.setDragAnim(node, { startAnim: bare(1.2) });
        break;
      case 4:
        this.broom = node;
        // Broken, it is good for nothing.
        this.regDrag(node.child(0), id, () => false);
        break;
      case 5:
        this.forChild(node.child(0), id);
        this.dragSys.setDragAnim(node.child(0), { startAnim: bare(1.2), endAnim: (clone) => this.letLoose(clone, node) });
        break;
      case 6:
        this.forChild(node, id);
        this.dragSys.setDragAnim(node, { startAnim: bare(1) });
        break;
      case 7:
        node.active = false;
        this.forChild(node.child(0), id);
        break;
      case 8:
        this.cola = node;
        this.regDrag(node.child(0), id, () => false);
        this.forChild(node.child(1), id);
        break;
      case 10:
        this.hearCalendar(node);
        break;
      case 11:
        this.forThing(node, id, () => (isOpen(this.curtain) ? this.peddler : null), 1);
        break;
      case 12:
        this.peddler = node;
        break;
      case 41:
        this.forThing(node, id, () => this.broom, 4);
        break;
      case 81:
        node.active = false;
        this.forThing(node.child(0), id, () => this.cola, 8);
        this.dragSys.setDragAnim(node.child(0), { startAnim: bare(1.2) });
        break;
      case CHILD:
        // They share a number, so an event of one child lists all of them.
        if (!this.childs.has(entity)) this.meet(entity);
        break;
    }
  }

  private itemEnterState1(id: number, entity: StateCom_316): void {
    const { node } = entity;
    switch (id) {
      case 1:
        node.active = true;
        this.bought = true;
        // Buying the haws sends one child away. Given to the others, they do nothing.
        this.regDrag(node, id, () => false);
        this.sendAnybody(id);
        break;
      case 4:
        this.shownode(node, 1);
        this.rename(id, '扫帚');
        this.forChild(node.child(1), id);
        break;
      case 7:
      case 81:
        node.active = true;
        break;
      case 8:
        this.shownode(node, 1);
        this.rename(id, '喷泉可乐');
        break;
      case CHILD:
        void this.leave(entity);
        break;
    }
  }

  /** Makes a thing draggable; `take` says whether it may lie where it was dropped. */
  private regDrag(node: Node, id: number, take: (clone: Node) => boolean): void {
    this.dragSys.regDragEvent(node, {
      // The copy must not count as a second entity.
      initDragNode: (clone) => EcsMag_316.removeCom(clone, StateCom_316),
      onEnd: (_touch, clone, accept) => {
        if (!take(clone)) return this.refuse(id, clone);
        accept();
      },
    });
  }

  /** The card of a thing pales when it is used up. */
  private pale(node: Node): void {
    const thing = node.getComponent(StateCom_316) ? node : node.parent;
    const card = this.node.getChildByName(`card_${thing?.name.split('_')[1]}`);
    if (card) card.opacity = 110;
  }

  private rename(id: number, caption: string): void {
    write(this.node.get(`card_${id}/caption`), caption);
  }

  /** Whoever a thing was tried on says what he thinks of it. */
  private refuse(id: number, clone: Node): void {
    const kid = this.staying.find(({ node }) => lies(clone, node));
    const line = lines[`refuses_${id}` as keyof typeof lines];
    if (kid && line) this.answer(kid, line);
    else if (lies(clone, this.male)) void this.playDialogs(lines.stays);
    else if (!isOpen(this.curtain) && lies(clone, this.curtain)) void this.playDialogs(lines.sells);
    else if (lies(clone, this.rug)) void this.playDialogs(lines.dropped);
  }

  private meet(kid: StateCom_316): void {
    this.childs.add(kid);
    kid.node.on(TOUCH_END, () => {
      const topic = [...this.topics][this.staying.indexOf(kid)];
      if (topic) this.answer(kid, lines[`boasts_${topic}` as Boast]);
    });
  }

  private answer({ node }: StateCom_316, line: DialogLine): void {
    bringBubble(this.kidBubble, (this.kidBubble.parent as Node).pointOf(node, { x: 0, y: HEAD }));
    void this.playDialogs(line);
  }

  /** Something that drives away the child that it is dropped on. */
  private forChild(node: Node, id: number): void {
    this.regDrag(node, id, (clone) => {
      const [hit] = this.staying.filter((child) => lies(clone, child.node)).sort((a, b) => a.node.index - b.node.index);
      if (!hit) return false;
      this.send(hit, id);
      this.pale(node);
      return true;
    });
  }

  /** Something that changes another thing, the one of that number. */
  private forThing(node: Node, id: number, target: () => Node | null, changed: number): void {
    this.regDrag(node, id, (clone) => {
      const thing = target();
      if (!thing || !lies(clone, thing)) return false;
      this.stateSys.setAttrById(changed, { state: 1 });
      this.pale(node);
      return true;
    });
  }

  /** Those whom nobody has sent away yet. */
  private get staying(): StateCom_316[] {
    return [...this.childs].filter(({ state }) => state === 0);
  }

  private send(child: StateCom_316, id: number): void {
    gameEvents.emit(DialogSys.EventType.HIDE_DIALOG, KID);
    this.topics.delete(id);
    child.state = 1;
    this.curTriggerId = id;
  }

  private sendAnybody(id: number): void {
    this.send(clock.pick(this.staying), id);
  }

  /** The spider is out of its jar. */
  private async letLoose(clone: Node, jar: Node): Promise<void> {
    await tween(clone).to(0.1, { scale: 1.5, opacity: 0 }).run();
    this.shownode(jar, 1);
  }

  private hearCalendar(button: Node): void {
    const { calendar } = this;
    let isLeafing = false;
    let way = 0;
    const open = () => {
      if (calendar.active || way > TURN) return;
      isLeafing = true;
      void playanim(calendar);
    };
    // Whoever pulls at it, to show it to a child, opens it too.
    for (const type of [TOUCH_END, TOUCH_CANCEL]) button.on(type, open);
    calendar.on(TOUCH_END, () => {
      if (isLeafing) void this.closeCalendar();
      isLeafing = false;
    });
    calendar.on(TOUCH_MOVE, ({ delta }: Touch) => {
      if (!isLeafing) return;
      way += Math.abs(delta.x);
      if (way <= TURN) return;
      isLeafing = false;
      void this.turnCalendar();
    });
  }

  private async closeCalendar(): Promise<void> {
    await tween(this.calendar.child(1)).to(0.3, { scale: 0 }).run();
    this.calendar.active = false;
  }

  private async turnCalendar(): Promise<void> {
    await playanim(this.calendar, 'turn');
    await this.wait(1);
    await this.closeCalendar();
    await this.wait(0.5);
    this.sendAnybody(10);
  }

  private async leave(child: StateCom_316): Promise<void> {
    if (!this.childs.delete(child)) return;
    const line = lines[`item_${this.curTriggerId}` as Trigger];
    await this.childOut(child.node);
    const isLast = ++this.gone === this.node.get('kids').children.length;
    // The next child's line overtakes this one, which then never settles: only the last one gets beyond this.
    await this.playDialogs(line);
    if (!isLast) return;
    this.shownode(this.male, 0);
    this.customers.active = true;
    await this.wait(1);
    this.onGameSucc();
  }

  private async childOut(child: Node): Promise<void> {
    void playCommonEffect_316(common.successS);
    await this.wait(0.5);
    child.getComponentInChildren(Skeleton)?.setAnimation('paobu', true);
    child.scaleX = 1;
    const corner = { x: Math.max(child.x, CORNER.x), y: Math.min(child.y, CORNER.y) };
    await tween(child)
      .to(distance(child, corner) / SPEED, corner)
      .to(distance(corner, OUT) / SPEED, OUT)
      .run();
  }
}

/** Whether something was let go over a thing. */
const lies = (clone: Node, thing: Node): boolean => contains(thing.stageBox(), clone.toStage());

import { contains, distance, type Node, TOUCH_CANCEL, TOUCH_END, TOUCH_MOVE, TOUCH_START, tween, write } from '../../engine';
import { Alive, hop, never } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { Words } from '../toolkit/bubbles';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { DragCom, IN_HAND } from '../toolkit/dialogue/DragCom';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { showOnly, swing } from '../toolkit/motion';
import { closingLine, type EmployeeKey, maskLine, openingLine, seatedLines } from './lines';

/** The names on the tags. */
export enum EmployeeName {
  guo = '郭女士',
  hai = '海女士',
  bai = '白女士',
  yin = '尹女士',
  fang = '方女士',
  yu = '余女士',
  xu = '徐女士',
  xia = '夏女士',
}

const { guo, hai, bai, yin, fang, yu, xu, xia } = EmployeeName;
/** Whose each seat is. */
export const seatOrder = [guo, hai, bai, yin, fang, yu, xu, xia] as const;
/** Who sits there at first. */
const startOrder = [hai, xu, yu, fang, bai, guo, xia, yin] as const;

export const employeeNodeName: Readonly<Record<EmployeeName, EmployeeKey>> = {
  [guo]: 'guonvshi',
  [hai]: 'hainvshi',
  [bai]: 'bainvshi',
  [yin]: 'yinvshi',
  [fang]: 'fangnvshi',
  [yu]: 'yunvshi',
  [xu]: 'xunvshi',
  [xia]: 'xianvshi',
};

/** Units in a second. */
const FLIGHT = 1600;

/** Where the bubble's tail ends, from the middle of a speaker, and at what part of its width it is. */
const overHead = { by: { x: 0, y: 84 }, tail: 0.5 };
/** From the right side of the table, so that the bubble hides no faces. */
const besideHead = { by: { x: -90, y: 64 }, tail: 0.83 };

/** Eight employees on the wrong seats. Whoever is dragged to a seat changes places with the one who sits there. */
export class LevelCtrl_327_49 extends DialogCtrl {
  /** The seats in their order; the first child of each is who sits there. */
  seat!: Node;
  /** The boss's tag, then those of the seats, each with "label" and "completed". */
  nameTag!: Node;
  /** Models of the employees. */
  role!: Node;
  /** "angry", "calm" or "happy". */
  boss!: Node;
  /** Without it, one of them goes nowhere. */
  mask!: Node;
  guide!: Node;
  bubble!: Node;
  /** What everybody thinks of the boss in the end. */
  silence!: Node;
  /** Outside, when the meeting has taken too long. */
  night!: Node;
  /** How everybody feels by then. */
  worn!: Node;

  private _dragSys!: DragSys;
  private readonly _roleList: Node[] = [];
  private readonly _completedSeat = new Set<Node>();
  private readonly _registeredRole = new Set<Node>();

  protected override onLoad(): void {
    super.onLoad();
    this.guide.active = false;
    this._dragSys = this.node.getComponent(DragSys) as DragSys;
    this._initNameTag();
    this._initRole();
    this._initProp();
  }

  private _initNameTag(): void {
    seatOrder.forEach((name, i) => {
      write(this.tagOf(i).get('label'), name);
    });
  }

  private _initRole(): void {
    startOrder.forEach((name, i) => {
      const employee = this.role.get(employeeNodeName[name]).clone();
      this.seat.child(i).addChild(employee);
      this._roleList.push(employee);
      if (name !== yin) this._registerRoleEvent(employee);
      else employee.on(TOUCH_START, () => this.onTouchUnseen(employee));
    });
  }

  private onTouchUnseen(employee: Node): void {
    if (!this._dragSys.active || this.guide.active || this.decided) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    void this.speak(maskLine, employee);
  }

  private _initProp(): void {
    this._dragSys.registerDragNode(this.mask);
    this.mask.on(DragSys.EventType.DRAG_NODE_END, this._onDragMaskEnd, this);
    for (const type of [TOUCH_START, TOUCH_END, TOUCH_CANCEL]) this.mask.on(type, () => void AudioManager.playEffect(AudioManager.audioName.BUTTON));
  }

  private _registerRoleEvent(employee: Node): void {
    for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) employee.off(type);
    this._registeredRole.add(employee);
    this._dragSys.registerDragNode(employee);
    employee.on(DragSys.EventType.DRAG_NODE_START, this._onDragRoleStart, this);
    employee.on(DragSys.EventType.DRAG_NODE_END, this._onDragRoleEnd, this);
  }

  protected override async start(): Promise<void> {
    showOnly(this.boss, 'angry');
    this._dragSys.active = false;
    await this.speak(openingLine);
    showOnly(this.boss, 'calm');
    this.guide.active = true;
    this._dragSys.active = true;
  }

  private _onDragMaskEnd(_mask: Node, image: Node): void {
    const unseen = this._roleList.find(({ name }) => name === employeeNodeName[yin]) as Node;
    if (!contains(unseen.stageBox(), image.toStage())) {
      never(this.mask);
      return;
    }
    unseen.get('mask').active = true;
    this.mask.active = false;
    this._registerRoleEvent(unseen);
  }

  private _onDragRoleStart(employee: Node, image: Node): void {
    // On the right everybody looks the other way, and so does the image.
    image.scaleX = employee.scaleX * (employee.parent as Node).scaleX * IN_HAND;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private async _onDragRoleEnd(employee: Node, image: Node): Promise<void> {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    const target = this.seatUnder(image);
    const origin = employee.parent as Node;
    if (!target) return never(employee);
    if (target === origin) return hop(employee);
    const occupant = target.child(0);
    if (!this._registeredRole.has(occupant)) {
      void swing(occupant);
      if (!this.guide.active) void this.speak(maskLine, occupant);
      return;
    }
    this.guide.active = false;
    origin.addChild(occupant);
    target.addChild(employee);
    const seated = [employee, occupant].filter((each) => this.settle(each));
    const all = this._completedSeat.size === seatOrder.length;
    if (!seated.includes(employee)) void this.shakeHead(target);
    await this.fly(occupant, target, origin);
    // If a later swap has filled the last seats meanwhile, that one ends the level.
    if (!all && this._completedSeat.size === seatOrder.length) return;
    for (const { name } of seated) await this.speak(seatedLines[name as EmployeeKey]);
    if (all) await this.finish();
  }

  /** The nearest of the open seats that somebody was dropped on. */
  private seatUnder(image: Node): Node | undefined {
    const at = image.toStage();
    return this.seat.children
      .filter((seat) => !this._completedSeat.has(seat) && seat.holds(at))
      .sort((a, b) => distance(a.toStage(), at) - distance(b.toStage(), at))[0];
  }

  /** Whoever has come to her own seat stays there. */
  private settle(employee: Node): boolean {
    const seat = employee.parent as Node;
    const i = this.seat.children.indexOf(seat);
    if (employee.name !== employeeNodeName[seatOrder[i] as EmployeeName]) return false;
    this._dragSys.unregisterDragNode(employee);
    employee.addComponent(new Alive());
    this._completedSeat.add(seat);
    this.tagOf(i).get('completed').active = true;
    return true;
  }

  /** It is somebody else's seat: its tag shakes, and the boss gets angry. */
  private async shakeHead(seat: Node): Promise<void> {
    void swing(this.tagOf(this.seat.children.indexOf(seat)));
    showOnly(this.boss, 'angry');
    await this.wait(0.8);
    if (!this.silence.active) showOnly(this.boss, 'calm');
  }

  private tagOf(seat: number): Node {
    return this.nameTag.child(seat + 1);
  }

  /** Whoever gives way crosses the room, in front of everybody. */
  private async fly(employee: Node, from: Node, to: Node): Promise<void> {
    const flying = employee.clone();
    flying.getComponent(DragCom)?.destroy();
    this.node.addChild(flying);
    flying.active = true;
    flying.scaleX *= to.scaleX;
    flying.position = this.node.pointOf(from);
    employee.active = false;
    const end = this.node.pointOf(to);
    await tween(flying)
      .to(distance(flying.position, end) / FLIGHT, end)
      .run();
    flying.destroy();
    employee.active = true;
  }

  /** The bubble goes to whoever speaks, the boss if nobody is named. */
  private speak(line: DialogLine, speaker = this.boss): Promise<void> {
    const { by, tail } = speaker === this.boss ? overHead : besideHead;
    const { x, y } = (this.bubble.parent as Node).pointOf(speaker);
    this.bubble.position = { x: x + by.x, y: y + by.y };
    this.bubble.anchorX = tail;
    const words = this.bubble.getComponentInChildren(Words) as Words;
    words.tail = tail;
    words.node.x = (0.5 - tail) * this.bubble.width;
    return this.playDialogs(line);
  }

  private async finish(): Promise<void> {
    showOnly(this.boss, 'happy');
    this.silence.active = true;
    await this.speak(closingLine);
    this.onGameSucc();
  }

  /** They will sit here until morning. */
  protected override onLost(): void {
    this.guide.active = false;
    this.silence.active = false;
    showOnly(this.boss, 'angry');
    this.night.active = true;
    this.worn.active = true;
  }
}

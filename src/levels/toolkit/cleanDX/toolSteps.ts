import { contains, distance, hold, Mask, type Node, type Point, Polygon, Sprite, stopTweens, type Touch, tween } from '../../../engine';
import { never, notYet } from '../../../script/common/signs';
import { AudioManager } from '../../../script/manager/AudioManager';
import { DX, GLIDE } from './events';
import { CleanStep } from './steps';

/** Units a second of a tool that follows a route. */
const ROUTE_SPEED = 75;

/** A step in which the player drags a tool by its child "core/touchNode". */
export abstract class ToolStep extends CleanStep {
  /** Its scale turns the finger's way into the tool's. */
  sizeNode!: Node;
  tool!: Node;
  /** Seconds before the tool can be taken. */
  delayTime = 0;
  private isTouching = false;
  private unbind = () => {};

  protected override start(): void {
    this.scheduleOnce(this.begin, this.delayTime);
  }

  protected begin(): void {
    this.unbind = hold(this.tool.get('core/touchNode'), {
      grab: () => this.onTouchStart(),
      move: (touch) => this.onTouchMove(touch),
      drop: () => this.onTouchEnd(),
      lose: () => this.onTouchEnd(),
      early: () => notYet(this.tool),
    });
  }

  /** The tool stays where it is, whatever the finger does. */
  protected letGo(): void {
    this.isTouching = false;
  }

  protected putAway(): void {
    this.letGo();
    this.unbind();
  }

  protected async fadeOutAndComplete(): Promise<void> {
    await tween(this.tool).to(1, { opacity: 0 }).run();
    this.complete();
  }

  /** Whether the tool can be taken now, and moved. */
  protected get isFree(): boolean {
    return true;
  }
  protected taken(): void {}
  protected moved(): void {}
  protected released(): void {}

  private onTouchStart(): boolean {
    this.isTouching = this.isFree;
    if (!this.isTouching) return false;
    stopTweens(this.tool, GLIDE);
    this.taken();
    return true;
  }

  private onTouchMove({ delta }: Touch): void {
    if (!this.isTouching || !this.isFree) return;
    const { tool, sizeNode } = this;
    tool.position = { x: tool.x + delta.x / sizeNode.scaleX, y: tool.y + delta.y / sizeNode.scaleY };
    this.moved();
  }

  private onTouchEnd(): void {
    if (!this.isTouching) return;
    this.letGo();
    this.released();
  }
}

/** The tool, dropped on an area, changes the picture. */
export class Task_ChangeState_cleanDX extends ToolStep {
  rect!: Node;
  node_show!: Node;
  node_hide: Node | null = null;
  private toolStartPos: Point = { x: 0, y: 0 };

  protected override start(): void {
    super.start();
    this.change(false);
  }

  private change(done: boolean): void {
    this.node_show.opacity = done ? 255 : 0;
    if (this.node_hide) this.node_hide.opacity = done ? 0 : 255;
  }

  protected override taken(): void {
    this.toolStartPos = this.tool.position;
  }

  protected override released(): void {
    const { tool } = this;
    if (!contains(this.rect.stageBox(), tool.toStage())) {
      tool.position = this.toolStartPos;
      never(tool);
      return;
    }
    this.putAway();
    tool.opacity = 0;
    this.change(true);
    this.scheduleOnce(this.complete, 1.2);
  }
}

/**
 * An area is scrubbed until nine tenths of it are clean. Its outline and the mask that the tool draws into are on the child
 * "mask", which has the same place and size as the tool's parent.
 */
export class Task_Eraser_cleanDX extends ToolStep {
  /** The tool's angle from its first use on. */
  toolWorkingAngle = 0;
  /** Sounds as long as the tool is held; none if it is empty. */
  audioNameKey = '';
  private mask!: Mask;
  /** What is still dirty of the points that were spread over the area, and how many there were. */
  private cleanPos: readonly Point[] = [];
  private count = 0;

  private get cleanPosCount(): number {
    return this.count - this.cleanPos.length;
  }
  private get goal(): number {
    return (this.count / 10) * 9;
  }

  protected override onLoad(): void {
    this.mask = this.node.get('mask').getComponent(Mask) as Mask;
    this.mask.clear();
  }

  protected override start(): void {
    super.start();
    const { width, height } = this.sizeNode;
    const gap = this.tool.width / 4;
    const area = this.mask.node.getComponent(Polygon) as Polygon;
    const points: Point[] = [];
    for (let x = 0; x < width; x += gap) for (let y = 0; y < height; y += gap) points.push({ x: x - width / 2, y: height / 2 - y });
    this.cleanPos = points.filter((point) => area.contains(this.mask.node.toStage(point)));
    this.count = this.cleanPos.length;
    this.scheduleOnce(() => this.report(0));
  }

  protected override taken(): void {
    this.tool.angle = this.toolWorkingAngle;
    if (this.audioNameKey) void AudioManager.playEffect(this.audioNameKey, true);
  }

  /** The sound ends however the tool is let go, by leaving the level too. */
  protected override letGo(): void {
    super.letGo();
    if (this.audioNameKey) AudioManager.stopAllEffects();
  }

  protected override moved(): void {
    const { tool, mask } = this;
    tool.emit(DX.TOOL_MOVING);
    mask.draw(mask.node.pointOf(tool), tool.height);
    const wiped = tool.stageRect();
    const before = this.cleanPosCount;
    this.cleanPos = this.cleanPos.filter((point) => !contains(wiped, mask.node.toStage(point)));
    if (this.cleanPosCount === before) return;
    const ratio = this.cleanPosCount / this.goal;
    this.report(Math.min(1, ratio));
    if (before < this.goal) tool.emit(DX.TOOL_WORKING, Math.min(1, ratio));
  }

  protected override released(): void {
    const { tool } = this;
    tool.emit(DX.TOOL_MOVE_END);
    tool.x = 0;
    if (this.cleanPosCount <= this.goal) return;
    this.putAway();
    void this.fadeOutAndComplete();
  }
}

/** The tool is put on one spot after another, and has to do its work there. */
abstract class SpotStep extends ToolStep {
  taskNodeArr!: readonly Node[];
  private compCount = 0;
  /** Where it is at work. */
  private currTaskNode: Node | null = null;

  protected override get isFree(): boolean {
    return !this.currTaskNode;
  }

  protected override start(): void {
    super.start();
    this.scheduleOnce(() => this.report(0));
  }

  protected override begin(): void {
    super.begin();
    this.node.on(DX.TOOL_COMPONE, this.onWorkDone, this);
  }

  protected override moved(): void {
    const at = this.tool.toStage();
    const spot = this.taskNodeArr.find((each) => this.isOpen(each) && contains(each.stageBox(), at));
    if (!spot) return;
    this.letGo();
    this.currTaskNode = spot;
    this.work(spot);
  }

  private onWorkDone(): void {
    const spot = this.currTaskNode;
    if (!spot) return;
    this.currTaskNode = null;
    this.compCount++;
    this.leave(spot);
    this.report(this.compCount / this.taskNodeArr.length);
    if (this.compCount === this.taskNodeArr.length) void this.fadeOutAndComplete();
  }

  protected abstract isOpen(spot: Node): boolean;
  protected abstract work(spot: Node): void;
  protected abstract leave(spot: Node): void;
}

/** The tool itself moves at each spot, at its child "toolAlignPos"; then the spot is gone. */
export class Task_MoveTool_cleanDX extends SpotStep {
  protected override taken(): void {
    this.tool.emit(DX.STOPANI);
  }

  protected isOpen(spot: Node): boolean {
    return spot.active;
  }

  protected work(spot: Node): void {
    this.tool.position = (this.tool.parent as Node).pointOf(spot.get('toolAlignPos'));
    this.tool.emit(DX.PLAYANI);
  }

  protected leave(spot: Node): void {
    spot.active = false;
  }
}

/** The spot moves, and the tool then glides home. */
export class Task_MoveTool_nAni_cleanDX extends SpotStep {
  private readonly compNodeArr: Node[] = [];

  protected isOpen(spot: Node): boolean {
    return !this.compNodeArr.includes(spot);
  }

  protected work(spot: Node): void {
    spot.emit(DX.PLAYANI);
  }

  protected leave(spot: Node): void {
    this.compNodeArr.push(spot);
    this.tool.emit(DX.ONRESET);
  }
}

/** A crack, and how the tool goes along it. */
export interface PlasterTaskData {
  /** Its child "target" fills in; a child "other" fades when that is done. */
  readonly taskNode: Node;
  /** Two points or more, in the crack's own space. */
  readonly toolRoutePos: readonly Point[];
  /** Angles of the tool: y from the point with the number x on. The first one holds from the start. */
  readonly toolAngleChangeArr?: readonly Point[];
}

/** Cracks are plastered by a tool that runs along each by itself, once it has touched it. */
export class Task_Plaster_cleanDX extends ToolStep {
  taskDataArr!: readonly PlasterTaskData[];
  private isPlayingAni = false;
  private readonly compTaskNodeArr: Node[] = [];
  private compCount = 0;

  protected override get isFree(): boolean {
    return !this.isPlayingAni;
  }

  private fillOf({ taskNode }: PlasterTaskData): Sprite {
    return taskNode.get('target').getComponent(Sprite) as Sprite;
  }

  protected override start(): void {
    super.start();
    for (const data of this.taskDataArr) this.fillOf(data).fillRange = 0;
    this.scheduleOnce(() => this.report(0));
  }

  protected override moved(): void {
    const at = this.tool.toStage();
    const data = this.taskDataArr.find(({ taskNode }) => !this.compTaskNodeArr.includes(taskNode) && contains(taskNode.get('target').stageBox(), at));
    if (data) void this.plaster(data);
  }

  private async plaster(data: PlasterTaskData): Promise<void> {
    const { tool } = this;
    const { taskNode, toolRoutePos: route, toolAngleChangeArr: angles = [{ x: 0, y: 0 }] } = data;
    this.isPlayingAni = true;
    this.compTaskNodeArr.push(taskNode);
    const home = tool.parent as Node;
    tool.moveTo(taskNode);
    Object.assign(tool, { position: route[0], angle: angles[0]?.y ?? 0 });
    const lengths = route.slice(1).map((to, i) => distance(route[i] as Point, to));
    const whole = lengths.reduce((sum, length) => sum + length, 0);
    let done = 0;
    for (const [i, length] of lengths.entries()) {
      const seconds = length / ROUTE_SPEED;
      done += length;
      tween(this.fillOf(data))
        .to(seconds, { fillRange: done / whole })
        .start();
      await tween(tool)
        .to(seconds, route[i + 1] as Point)
        .run();
      tool.angle = angles.find(({ x }) => x === i + 1)?.y ?? tool.angle;
    }
    tool.moveTo(home);
    Object.assign(tool, { angle: 0, x: 0 });
    this.isPlayingAni = false;
    const other = taskNode.find('other');
    if (other) tween(other).to(1, { opacity: 0 }).start();
    this.compCount++;
    this.report(this.compCount / this.taskDataArr.length);
    if (this.compCount === this.taskDataArr.length) void this.fadeOutAndComplete();
  }
}

import {
  Component,
  contains,
  type Node,
  type ScrollView,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_LOST,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
} from '../../engine';
import { hop, notYet } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { swing } from '../toolkit/motion';
import type { LC_228_1 } from './LC_228_1';

/** Goes up from an item that has been put into its picture, with the item's id. */
export const onCompOne = 'onCompOne';

/** How far above its beginning a touch lifts the picture out of the tray, in stage units: less only scrolls. */
const LIFT = 50;

/** Something in a tray. Its picture is lifted out, and dropped where it belongs. */
export class Item_228_1 extends Component {
  /** The tray. */
  sc!: ScrollView;
  /** What has to be there before. */
  preEventIdArr: readonly number[] = [];
  eventId = 0;
  targetNode!: Node;
  compShowNodeArr!: readonly Node[];
  compHideNodeArr!: readonly Node[];

  private level!: LC_228_1;
  private icon!: Node;
  private isTouching = false;
  private isIconMoving = false;

  /** What has been lifted out may still be put where it belongs. */
  override get isBusy(): boolean {
    return this.isIconMoving;
  }

  serve(level: LC_228_1): void {
    this.level = level;
    this.icon = this.node.get('icon');
  }

  protected override onEnable(): void {
    this.addEvent();
  }

  protected override onDisable(): void {
    this.removeEvent();
  }

  private addEvent(): void {
    this.node.on(TOUCH_START, this.onTouchStart, this);
    this.node.on(TOUCH_MOVE, this.onTouchMove, this);
    this.node.on(TOUCH_END, this.onTouchEnd, this);
    this.node.on(TOUCH_CANCEL, this.onTouchEnd, this);
    this.node.on(TOUCH_LOST, this.onTouchLost, this);
  }

  private removeEvent(): void {
    this.node.off(TOUCH_START, this.onTouchStart, this);
    this.node.off(TOUCH_MOVE, this.onTouchMove, this);
    this.node.off(TOUCH_END, this.onTouchEnd, this);
    this.node.off(TOUCH_CANCEL, this.onTouchEnd, this);
    this.node.off(TOUCH_LOST, this.onTouchLost, this);
  }

  private onTouchStart(): void {
    this.isTouching = true;
    this.isIconMoving = false;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private onTouchMove({ location, startLocation }: Touch): void {
    if (!this.isTouching) return;
    const { iconMoveNode } = this.level;
    if (!this.isIconMoving && this.level.isCanCtrl && location.y - startLocation.y > LIFT) {
      this.isIconMoving = true;
      this.icon.moveTo(iconMoveNode);
      this.icon.scale = 1.4;
      this.sc.enabled = false;
    }
    if (this.isIconMoving) this.icon.position = iconMoveNode.fromStage(location);
  }

  private onTouchEnd({ startLocation, location }: Touch): void {
    if (!this.isTouching) return;
    this.isTouching = false;
    if (!this.isIconMoving) {
      // Further sideways, the finger moved the tray.
      if (Math.abs(location.x - startLocation.x) < LIFT && !this.level.decided) (this.level.isCanCtrl ? hop : notYet)(this.node);
      return;
    }
    this.putBack();
    if (this.level.decided) return;
    const missing = this.preEventIdArr.filter((id) => !this.level.compEventIdArr.includes(id));
    const isThere = contains(this.targetNode.stageBox(), location);
    if (isThere && missing.length === 0) this.onComp();
    else {
      void AudioManager.playEffect('228-err');
      void swing(this.icon);
      // What is missing, or else where this belongs.
      this.level.refuse(this.eventId, isThere ? missing : [this.eventId], location);
    }
  }

  /** The touch was taken away, not let go of: nothing is dropped. */
  private onTouchLost(): void {
    this.isTouching = false;
    if (this.isIconMoving) this.putBack();
  }

  private putBack(): void {
    this.isIconMoving = false;
    this.sc.enabled = true;
    this.icon.moveTo(this.node);
    Object.assign(this.icon, { position: { x: 0, y: 0 }, scale: 1 });
  }

  private onComp(): void {
    this.node.active = false;
    for (const node of this.compShowNodeArr) node.active = true;
    for (const node of this.compHideNodeArr) node.active = false;
    this.node.dispatch(onCompOne, this.eventId);
  }
}

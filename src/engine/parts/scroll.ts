import { clock } from '../clock';
import { Component } from '../component';
import { distance, type Point } from '../geometry';
import type { Node } from '../node';
import { input, TOUCH_CANCEL, TOUCH_END, TOUCH_LOST, TOUCH_MOVE, TOUCH_START, type Touch } from '../touch';
import { stopTweens, tween } from '../tween';
import { callHandlers, type Handler } from './button';

export const SCROLL_BEGAN = 'scroll-began';
export const SCROLLING = 'scrolling';
export const SCROLL_ENDED = 'scroll-ended';

/** How far a finger travels, in stage units, before it pans. */
const SLOP = 20;

/** Steps after its last movement from which a finger counts as resting. */
const REST = 5;

const length = ({ x, y }: Point): number => Math.hypot(x, y);

/** Follows a finger that pans and takes the touch away from what lies beneath. */
abstract class Panning extends Component {
  content!: Node;
  horizontal = false;
  vertical = true;
  /** Off: the node under the finger keeps hearing the touch while the view pans. */
  cancelsInner = true;
  private finger: number | null = null;
  /** The step in which the finger was last heard. */
  protected heardAt = 0;
  protected panning = false;

  protected abstract onPanStart(): void;
  /** In the content's parent's units, and how many steps the finger took for it. */
  protected abstract onPan(delta: Point, steps: number): void;
  protected abstract onPanEnd(): void;

  protected override onLoad(): void {
    const how = { fixed: true };
    this.node.events.on(TOUCH_START, this.onTouchStart, this, how);
    this.node.events.on(TOUCH_MOVE, this.onTouchMove, this, how);
    this.node.events.on(TOUCH_END, this.onTouchEnd, this, how);
    this.node.events.on(TOUCH_CANCEL, this.onTouchEnd, this, how);
  }

  protected override onDisable(): void {
    this.finger = null;
    this.panning = false;
  }

  private onTouchStart(touch: Touch): void {
    // A handler further down may have stopped the event that told of the last finger's end.
    if (this.finger !== null && (this.finger === touch.finger || !input.isHeard(this.finger))) this.letGo();
    // Switched off by a handler further down, the view leaves this whole touch alone.
    if (!this.running || this.finger !== null) return;
    this.finger = touch.finger;
    this.heardAt = clock.step;
    touch.target.once(TOUCH_LOST, this.onTouchLost, this);
  }

  private onTouchMove(touch: Touch): void {
    if (touch.finger !== this.finger) return;
    const steps = clock.step - this.heardAt;
    this.heardAt = clock.step;
    if (!this.panning) {
      const way = { x: touch.location.x - touch.startLocation.x, y: touch.location.y - touch.startLocation.y };
      const along = distance({ x: 0, y: 0 }, { x: this.horizontal ? way.x : 0, y: this.vertical ? way.y : 0 });
      if (along < SLOP) return;
      this.panning = true;
      if (this.cancelsInner) {
        touch.target.off(TOUCH_LOST, this.onTouchLost, this);
        input.takeOver(touch.finger, this.node);
      }
      this.onPanStart();
    }
    const scale = this.node.stageScale();
    this.onPan({ x: this.horizontal ? touch.delta.x / scale.x : 0, y: this.vertical ? touch.delta.y / scale.y : 0 }, steps);
  }

  private onTouchEnd(touch: Touch): void {
    // The cancel that this view itself sends to the node beneath bubbles up to it as well.
    if (touch.finger !== this.finger || (touch.type === TOUCH_CANCEL && touch.target !== this.node && this.panning && this.cancelsInner)) return;
    this.letGo();
  }

  /** Whether a finger lies on it. */
  protected get isTouched(): boolean {
    return this.finger !== null && input.isHeard(this.finger);
  }

  /** The node under the finger has gone, so no end will be reported. */
  private onTouchLost(finger: number): void {
    if (finger === this.finger) this.letGo();
  }

  private letGo(): void {
    this.finger = null;
    if (!this.panning) return;
    this.panning = false;
    this.onPanEnd();
  }
}

/** A window onto a larger content, moved by the finger; it glides on and springs back at the ends. */
export class ScrollView extends Panning {
  /** Called with the view, what happened ("scroll-began", "scrolling", "scroll-ended") and the handler's text. */
  scrolled: readonly Handler[] = [];
  /** Off: it stops dead at its ends, for a content that has nothing beyond them. */
  elastic = true;
  /** In units a step. */
  private speed: Point = { x: 0, y: 0 };
  /** The speed before the finger's last movement. */
  private speedBefore: Point = { x: 0, y: 0 };
  private gliding = false;
  /** Whether it was disabled while pulled past an end, and has yet to spring back. */
  private stretched = false;

  /** Puts the content at an end: 0 is the left or the top, 1 the right or the bottom. */
  scrollTo(share: Partial<Point>, seconds = 0): void {
    const range = this.range();
    const x = share.x === undefined ? this.content.x : range.x.high - (range.x.high - range.x.low) * share.x;
    const y = share.y === undefined ? this.content.y : range.y.low + (range.y.high - range.y.low) * share.y;
    this.stop();
    if (seconds > 0) tween(this.content).to(seconds, { x, y }, { easing: 'quadOut' }).tagged(SCROLLING).start();
    else this.content.position = { x, y };
  }

  protected override onEnable(): void {
    this.gliding = this.stretched;
    this.stretched = false;
  }

  protected override onDisable(): void {
    const busy = this.panning || this.gliding;
    super.onDisable();
    this.stop();
    if (!busy) return;
    const { x, y } = this.overshoot();
    this.stretched = x !== 0 || y !== 0;
    this.report(SCROLL_ENDED);
  }

  protected onPanStart(): void {
    if (this.gliding) this.report(SCROLL_ENDED);
    this.stop();
    this.report(SCROLL_BEGAN);
  }

  protected onPan(delta: Point, steps: number): void {
    const over = this.overshoot();
    // Past an end the content follows with half the finger's way.
    const step = { x: over.x ? delta.x / 2 : delta.x, y: over.y ? delta.y / 2 : delta.y };
    this.speedBefore = this.speed;
    // A finger that came down in this very step has no speed yet.
    this.speed = steps > 0 ? { x: step.x / steps, y: step.y / steps } : { x: 0, y: 0 };
    this.shift(step);
  }

  protected onPanEnd(): void {
    if (clock.step - this.heardAt >= REST) this.speed = { x: 0, y: 0 };
    // A finger lifts in the middle of a step, so its last movement may be too short: then the one before it counts.
    else if (length(this.speedBefore) > length(this.speed)) this.speed = this.speedBefore;
    this.gliding = true;
  }

  protected override update(): void {
    if (!this.gliding) return;
    if (this.isTouched) {
      this.speed = { x: 0, y: 0 };
      return;
    }
    const over = this.overshoot();
    this.speed = {
      x: over.x ? -over.x * 0.2 : this.speed.x * 0.94,
      y: over.y ? -over.y * 0.2 : this.speed.y * 0.94,
    };
    this.shift(this.speed);
    if (length(this.speed) > 0.3) return;
    this.shift({ x: -this.overshoot().x, y: -this.overshoot().y });
    this.gliding = false;
    this.report(SCROLL_ENDED);
  }

  private shift(step: Point): void {
    this.content.x += step.x;
    this.content.y += step.y;
    if (!this.elastic) {
      const over = this.overshoot();
      this.content.x -= over.x;
      this.content.y -= over.y;
    }
    this.report(SCROLLING);
  }

  private stop(): void {
    this.gliding = false;
    this.speed = { x: 0, y: 0 };
    stopTweens(this.content, SCROLLING);
  }

  /** Where the content's anchor may lie so that the window stays filled; a smaller content sticks to the top left. */
  private range(): { x: { low: number; high: number }; y: { low: number; high: number } } {
    const view = this.node.rect();
    const { content } = this;
    const holder = content.parent && content.parent !== this.node ? this.node.pointOf(content.parent) : { x: 0, y: 0 };
    const width = content.width * content.scaleX;
    const height = content.height * content.scaleY;
    const left = view.x - holder.x + width * content.anchorX;
    const top = view.y + view.height - holder.y - height * (1 - content.anchorY);
    return {
      x: { low: Math.min(left, left + view.width - width), high: left },
      y: { low: top, high: Math.max(top, top + height - view.height) },
    };
  }

  private overshoot(): Point {
    const { x, y } = this.range();
    const past = (value: number, { low, high }: { low: number; high: number }) => Math.min(0, value - low) + Math.max(0, value - high);
    return { x: this.horizontal ? past(this.content.x, x) : 0, y: this.vertical ? past(this.content.y, y) : 0 };
  }

  private report(what: string): void {
    callHandlers(this.scrolled, this, what);
    this.node.emit(what, this);
  }
}

export const PAGE_TURNING = 'page-turning';

/**
 * Pages side by side, one of which fills the window. The content's children are the pages. It emits "scroll-began" when a
 * finger begins to pan, "page-turning" when a turn begins, and "scroll-ended" when a page has come to rest.
 */
export class PageView extends Panning {
  override horizontal = true;
  override vertical = false;
  /** Called when a turn begins, with the view and the handler's text. */
  turned: readonly Handler[] = [];
  private page = 0;

  get currentPage(): number {
    return this.page;
  }

  getPages(): readonly Node[] {
    return this.content.children;
  }

  addPage(page: Node): void {
    this.content.addChild(page);
    this.arrange();
  }

  removeAllPages(): void {
    this.content.destroyChildren();
    this.page = 0;
    this.arrange();
  }

  /** Reports the turn at once, and turns in that time. */
  scrollToPage(index: number, seconds = 0.3): void {
    const page = Math.min(this.getPages().length - 1, Math.max(0, index));
    const turns = page !== this.page;
    this.page = Math.max(0, page);
    stopTweens(this.content, PAGE_TURNING);
    const x = this.restingX();
    const rest = () => this.node.emit(SCROLL_ENDED, this);
    if (seconds > 0) tween(this.content).to(seconds, { x }, { easing: 'quadOut' }).call(rest).tagged(PAGE_TURNING).start();
    else this.content.x = x;
    if (!turns) return;
    callHandlers(this.turned, this);
    this.node.emit(PAGE_TURNING, this);
  }

  protected override onLoad(): void {
    super.onLoad();
    this.arrange();
  }

  /** If it was disabled in the middle of a pan, it goes back to its page now. */
  protected override onEnable(): void {
    if (this.content.x !== this.restingX()) this.scrollToPage(this.page);
  }

  protected onPanStart(): void {
    stopTweens(this.content, PAGE_TURNING);
    this.node.emit(SCROLL_BEGAN, this);
  }

  protected onPan(delta: Point): void {
    this.content.x += delta.x;
  }

  protected onPanEnd(): void {
    const moved = this.restingX() - this.content.x;
    const turn = Math.abs(moved) > this.node.width * 0.15 ? Math.sign(moved) : 0;
    this.scrollToPage(this.page + turn);
  }

  private arrange(): void {
    this.getPages().forEach((page, i) => {
      page.position = { x: i * this.node.width, y: 0 };
    });
    this.content.x = this.restingX();
  }

  private restingX(): number {
    return -this.page * this.node.width;
  }
}

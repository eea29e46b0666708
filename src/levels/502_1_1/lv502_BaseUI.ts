import { Component, type EasingName, type Node, stopTweens, TOUCH_END, type Touch, tween } from '../../engine';

const here = { opacity: 255, y: 0, scaleX: 1, scaleY: 1 };

interface Way {
  /** What differs while the panel is away. */
  readonly away: Partial<typeof here>;
  readonly seconds: number;
  readonly comes: EasingName;
  readonly goes: EasingName;
}

const bouncing = { seconds: 0.4, comes: 'backOut', goes: 'backIn' } as const;
const plain = { seconds: 0.2, comes: 'linear', goes: 'linear' } as const;
const ways = {
  None: null,
  Scale: { ...bouncing, away: { scaleX: 0, scaleY: 0 } },
  ScaleX: { ...plain, away: { scaleX: 0 } },
  ScaleY: { ...plain, away: { scaleY: 0 } },
  Opacity: { seconds: 0.4, comes: 'smoother', goes: 'smoother', away: { opacity: 0 } },
  UpToMid: { ...bouncing, away: { y: 1000 } },
} satisfies Record<string, Way | null>;

/** A panel that comes and goes in one of several ways, and answers its buttons only while it stands still. */
export class lv502_BaseUI extends Component {
  showAni: keyof typeof ways = 'None';
  /** Closes the panel at once, at any time. */
  closebtn: Node | null = null;
  isCanClick = true;

  protected override onLoad(): void {
    this.closebtn?.on(TOUCH_END, () => this.onHideOver(), this);
  }

  /** What moves: the whole panel, if it has no part for that. */
  private get actNode(): Node {
    return this.node.getChildByName('actNode') ?? this.node;
  }

  addBtnEvent(button: Node): void {
    button.on(TOUCH_END, this.onClickBtn, this);
  }

  remvoeBtnEvent(button: Node): void {
    button.off(TOUCH_END, this.onClickBtn, this);
  }

  private onClickBtn(touch: Touch): void {
    if (this.isCanClick) this.onOnClickBtn(touch);
  }

  /** What a panel does when one of its buttons is tapped. */
  protected onOnClickBtn(_touch: Touch): void {}

  onShow(animate: boolean, done?: () => void): void {
    const way: Way | null = this.stop();
    this.node.active = true;
    Object.assign(this.actNode, here, animate && way?.away);
    const over = () => {
      this.isCanClick = true;
      done?.();
    };
    if (animate && way) tween(this.actNode).to(way.seconds, here, { easing: way.comes }).call(over).start();
    else over();
  }

  onHide(animate: boolean, done?: () => void): void {
    const way: Way | null = this.stop();
    const over = () => this.onHideOver(done);
    if (animate && way) tween(this.actNode).to(way.seconds, way.away, { easing: way.goes }).call(over).start();
    else over();
  }

  private stop(): Way | null {
    this.isCanClick = false;
    stopTweens(this.actNode);
    return ways[this.showAni];
  }

  private onHideOver(done?: () => void): void {
    this.node.active = false;
    done?.();
  }
}

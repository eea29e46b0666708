import { Component, type Node, stopTweens, TOUCH_END, type Touch, tween } from '../../../engine';
import { AudioManager } from '../../../script/manager/AudioManager';

export enum ShowAniType {
  None,
  Scale,
  ScaleX,
  ScaleY,
  Opacity,
  UpToMid,
}

/** How the panel looks while it is away, and how it comes and goes. */
const motions = {
  [ShowAniType.None]: null,
  [ShowAniType.Scale]: { away: { scale: 0 }, here: { scale: 1 }, seconds: 0.4, ease: ['backOut', 'backIn'] },
  [ShowAniType.ScaleX]: { away: { scaleX: 0 }, here: { scaleX: 1 }, seconds: 0.2, ease: ['linear', 'linear'] },
  [ShowAniType.ScaleY]: { away: { scaleY: 0 }, here: { scaleY: 1 }, seconds: 0.2, ease: ['linear', 'linear'] },
  [ShowAniType.Opacity]: { away: { opacity: 0 }, here: { opacity: 255 }, seconds: 0.4, ease: ['smoother', 'smoother'] },
  [ShowAniType.UpToMid]: { away: { y: 1000 }, here: { y: 0 }, seconds: 0.4, ease: ['backOut', 'backIn'] },
} as const;

/** The base of popups within a level: how they come and go, and buttons that answer only in between. */
export class BaseUI extends Component {
  showAni = ShowAniType.None;
  /** Closes it at once. */
  closebtn: Node | null = null;
  isCanClick = true;
  /** Lets the errors of what `wait` calls through. */
  isdebug = true;

  /** What moves: the child "actNode", or else the whole popup. */
  protected get actNode(): Node {
    return this.node.getChildByName('actNode') ?? this.node;
  }

  protected override onLoad(): void {
    this.closebtn?.on(
      TOUCH_END,
      () => {
        this.node.active = false;
      },
      this,
    );
    this.onOnLoad();
  }

  onShow(animate: boolean, done?: () => void): void {
    const { actNode, showAni } = this;
    this.isCanClick = false;
    stopTweens(actNode);
    this.node.active = true;
    const motion = animate && motions[showAni];
    Object.assign(actNode, { opacity: 255, y: 0, scale: 1 }, motion ? motion.away : {});
    if (!motion) this.onShowOver(done);
    else
      tween(actNode)
        .to(motion.seconds, motion.here, { easing: motion.ease[0] })
        .call(() => this.onShowOver(done))
        .start();
  }

  onHide(animate: boolean, done?: () => void): void {
    const { actNode, showAni } = this;
    this.isCanClick = false;
    stopTweens(actNode);
    const motion = animate && motions[showAni];
    if (!motion) this.onHideOver(done);
    else
      tween(actNode)
        .to(motion.seconds, motion.away, { easing: motion.ease[1] })
        .call(() => this.onHideOver(done))
        .start();
  }

  addBtnEvent(button: Node): void {
    button.on(TOUCH_END, this.onClickBtn, this);
  }

  remvoeBtnEvent(button: Node): void {
    button.off(TOUCH_END, this.onClickBtn, this);
  }

  onClickBtn(touch: Touch): void {
    if (!this.isCanClick) return;
    void AudioManager.playEffect('lv306_16_1');
    this.onOnClickBtn(touch);
  }

  override wait(seconds: number): Promise<void>;
  override wait(callback: () => void, delay: number): void;
  override wait(what: number | (() => void), delay = 0): Promise<void> | void {
    if (typeof what === 'number') return super.wait(what);
    this.scheduleOnce(() => {
      try {
        what();
      } catch (error) {
        if (this.isdebug) throw error;
        console.error(error);
      }
    }, delay);
  }

  onShowOver(done?: () => void): void {
    this.isCanClick = true;
    done?.();
  }

  onHideOver(done?: () => void): void {
    this.node.active = false;
    done?.();
  }

  /** For popups to say what they do when they load, and when one of their buttons is tapped. */
  protected onOnLoad(): void {}
  protected onOnClickBtn(_touch: Touch): void {}
}

import { Component, gameEvents, stopTweens, tween } from '../../../engine';
import { BubbleState, DialogCom } from './DialogCom';

type Callback = () => void;

/** Names for what a bubble's node can tell of its way. This system calls its speakers back instead. */
export const DialogComEvent = {
  SHOW_COMPLETE: 'SHOW_COMPLETE',
  STAY_COMPLETE: 'STAY_COMPLETE',
  HIDE_COMPLETE: 'HIDE_COMPLETE',
} as const;

/**
 * Shows lines in the speech bubbles below its node. Levels speak to it by events for the whole game, and hear back when a
 * line has been read and its bubble is gone.
 */
export class DialogSys extends Component {
  static readonly EventType = {
    /** Text, bubble, and what to call when the line is over. */
    SHOW_DIALOG: 'SHOW_DIALOG',
    SHOW_DIALOG_IMMED: 'SHOW_DIALOG_IMMED',
    /** Bubble, and what to call when it is hidden. */
    HIDE_DIALOG: 'HIDE_DIALOG',
    HIDE_DIALOG_IMMED: 'HIDE_DIALOG_IMMED',
    /** Whether at once. */
    HIDE_ALL_DIALOG: 'HIDE_ALL_DIALOG',
  } as const;

  private readonly _dialogComs: DialogCom[] = [];
  /** By bubble id: how long its line has stayed, and who waits for the end of it. */
  private readonly _dialogShowTimes = new Map<number, number>();
  private readonly _dialogShowCompleteCb = new Map<number, Callback | undefined>();

  protected override onLoad(): void {
    this.node.on(DialogCom.REGISTER_DIALOG, this._onRegisterComEvent, this);
    gameEvents.on(DialogSys.EventType.SHOW_DIALOG, this._onShowDialogEvent, this);
    gameEvents.on(DialogSys.EventType.SHOW_DIALOG_IMMED, this._onShowDialogImmedEvent, this);
    gameEvents.on(DialogSys.EventType.HIDE_DIALOG, this._onHideDialogEvent, this);
    gameEvents.on(DialogSys.EventType.HIDE_DIALOG_IMMED, this._onHideDialogImmedEvent, this);
    gameEvents.on(DialogSys.EventType.HIDE_ALL_DIALOG, this._onHideAllDialogEvent, this);
  }

  protected override update(dt: number): void {
    for (const bubble of this._dialogComs) {
      if (bubble.state === BubbleState.Show) this.fadeIn(bubble, dt);
      else if (bubble.state === BubbleState.Stay) this.stay(bubble, dt);
    }
  }

  private fadeIn(bubble: DialogCom, dt: number): void {
    bubble.node.opacity += (255 * dt) / bubble.showTime;
    if (bubble.node.opacity === 255) bubble.state = BubbleState.Stay;
  }

  private stay({ id, textStr, stayTime, autoHide }: DialogCom, dt: number): void {
    const stayed = (this._dialogShowTimes.get(id) ?? 0) + dt;
    this._dialogShowTimes.set(id, stayed);
    if (autoHide && stayed >= textStr.length * stayTime) this._onHideDialogEvent(id);
  }

  private _onRegisterComEvent(bubble: DialogCom): void {
    bubble.state = BubbleState.Disable;
    bubble.node.active = false;
    this._dialogComs.push(bubble);
  }

  /** A line that takes over a bubble takes it from whoever waits there: they are never called. */
  private _onShowDialogEvent(text: string, id = 0, callback?: Callback): void {
    this._dialogShowCompleteCb.set(id, callback);
    const bubbles = this.bubblesOf(id);
    for (const bubble of bubbles) {
      if (bubble.state === BubbleState.Hide) stopTweens(bubble.node);
      if (bubble.state !== BubbleState.Stay) bubble.state = BubbleState.Show;
      this.write(bubble, text);
    }
    if (bubbles.length > 0) return;
    console.warn(`no bubble ${id} for "${text}"`);
    callback?.();
  }

  private _onShowDialogImmedEvent(text: string, id = 0, callback?: Callback): void {
    for (const bubble of this.bubblesOf(id)) {
      if (bubble.state === BubbleState.Hide) stopTweens(bubble.node);
      bubble.node.opacity = 255;
      bubble.state = BubbleState.Stay;
      this.write(bubble, text);
    }
    callback?.();
  }

  private write(bubble: DialogCom, text: string): void {
    bubble.node.active = true;
    bubble.textStr = text;
    bubble.text.text = text;
    this._dialogShowTimes.set(bubble.id, 0);
  }

  private _onHideDialogEvent(id = 0, callback = this._dialogShowCompleteCb.get(id)): void {
    const shown = this.bubblesOf(id).filter(({ state }) => state === BubbleState.Show || state === BubbleState.Stay);
    let left = shown.length;
    for (const bubble of shown) {
      bubble.state = BubbleState.Hide;
      tween(bubble.node)
        .to(bubble.hideTime, { opacity: 0 }, { easing: 'quadIn' })
        .call(() => {
          bubble.state = BubbleState.Disable;
          bubble.node.active = false;
          if (--left === 0) callback?.();
        })
        .start();
    }
  }

  private _onHideDialogImmedEvent(id = 0, callback = this._dialogShowCompleteCb.get(id)): void {
    for (const bubble of this.bubblesOf(id)) {
      stopTweens(bubble.node);
      bubble.node.active = false;
      bubble.state = BubbleState.Disable;
    }
    callback?.();
  }

  private _onHideAllDialogEvent(immediate = false): void {
    for (const id of new Set(this._dialogComs.map((bubble) => bubble.id))) {
      if (immediate) this._onHideDialogImmedEvent(id);
      else this._onHideDialogEvent(id);
    }
  }

  private bubblesOf(id: number): DialogCom[] {
    return this._dialogComs.filter((bubble) => bubble.id === id);
  }
}

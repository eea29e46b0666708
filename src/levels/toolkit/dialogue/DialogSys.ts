import { Component, gameEvents, type Node } from '../../../engine';
import { BubbleState, DialogCom } from './DialogCom';

type Callback = () => void;

/** Somebody who waits for a line: what to call when it is over, or when its bubble goes to another one. */
interface Waiting {
  readonly over: Callback;
  readonly overtaken?: Callback | undefined;
}

/** What a bubble's node emits as it comes and goes. */
export const DialogComEvent = {
  SHOW_COMPLETE: 'SHOW_COMPLETE',
  /** Its line has been read. */
  STAY_COMPLETE: 'STAY_COMPLETE',
  HIDE_COMPLETE: 'HIDE_COMPLETE',
} as const;

/**
 * Shows lines in the speech bubbles below its node. Levels speak to it by events for the whole game, and hear back once a
 * line is over: when its bubble is gone or, if that stays up, when the line has been read.
 */
export class DialogSys extends Component {
  static readonly EventType = {
    /** Text, bubble, what to call when the line is over, and what if another one takes its bubble before. */
    SHOW_DIALOG: 'SHOW_DIALOG',
    SHOW_DIALOG_IMMED: 'SHOW_DIALOG_IMMED',
    /** Bubble, and what to call when it is hidden, in place of whoever waits for its line. */
    HIDE_DIALOG: 'HIDE_DIALOG',
    HIDE_DIALOG_IMMED: 'HIDE_DIALOG_IMMED',
    /** Whether at once. */
    HIDE_ALL_DIALOG: 'HIDE_ALL_DIALOG',
  } as const;

  /** A line that loses its bubble to another ends together with that one. Otherwise whoever waits for it is never called. */
  overtakenEnd = false;
  /** Bubbles of one id share the time of their line: two of them speak twice as fast. */
  sharedTime = true;

  private readonly _dialogComs: DialogCom[] = [];
  /** By bubble id: how long its line has stayed, until it has been read. */
  private readonly _dialogShowTimes = new Map<number, number>();
  /** By bubble id: who waits there. */
  private readonly _dialogShowCompleteCb = new Map<number, readonly Waiting[]>();

  protected override onLoad(): void {
    this.node.on(DialogCom.REGISTER_DIALOG, this._onRegisterComEvent, this);
    gameEvents.on(DialogSys.EventType.SHOW_DIALOG, this.showDialog, this);
    gameEvents.on(DialogSys.EventType.SHOW_DIALOG_IMMED, this.showDialogImmed, this);
    gameEvents.on(DialogSys.EventType.HIDE_DIALOG, this.hideDialog, this);
    gameEvents.on(DialogSys.EventType.HIDE_DIALOG_IMMED, this.hideDialogImmed, this);
    gameEvents.on(DialogSys.EventType.HIDE_ALL_DIALOG, this.hideAllDialog, this);
  }

  protected get diaLogComs(): readonly DialogCom[] {
    return this._dialogComs.filter(({ node }) => !node.destroyed);
  }

  /** Of the bubbles that show, in part or in full. */
  protected get curDialogNodes(): readonly Node[] {
    return this.diaLogComs.filter(({ state }) => state !== BubbleState.Disable).map(({ node }) => node);
  }

  get hasShowDialog(): boolean {
    return this.curDialogNodes.length > 0;
  }

  /** Somebody speaks. */
  override get isBusy(): boolean {
    return this.diaLogComs.some((bubble) => this.isSpeaking(bubble));
  }

  /** Changes what the bubbles of an id are like, such as whether they stay up. */
  setDialogAttrById(attrs: Partial<Omit<DialogCom, keyof Component>>, id = 0): void {
    for (const bubble of this.diaLogComs) if (bubble.id === id) Object.assign(bubble, attrs);
  }

  showDialog(text: string, id = 0, callback?: Callback, overtaken?: Callback): void {
    const bubbles = this.bubblesOf(id);
    if (bubbles.length === 0) {
      console.warn(`no bubble ${id} for "${text}"`);
      callback?.();
      return;
    }
    this.replaceWaiting(id, callback, overtaken);
    this._dialogShowTimes.set(id, 0);
    for (const bubble of bubbles) {
      if (bubble.state !== BubbleState.Stay) bubble.state = BubbleState.Show;
      bubble.node.active = true;
      bubble.textStr = text;
      if (bubble.text) bubble.text.text = text;
    }
  }

  /** As `showDialog`, without fading in. */
  showDialogImmed(text: string, id = 0, callback?: Callback): void {
    this.showDialog(text, id, callback);
    for (const bubble of this.bubblesOf(id)) this.shown(bubble);
  }

  hideDialog(id = 0, callback?: Callback): void {
    if (callback) this.replaceWaiting(id, callback);
    for (const bubble of this.bubblesOf(id)) if (bubble.state !== BubbleState.Disable) bubble.state = BubbleState.Hide;
  }

  hideDialogImmed(id = 0, callback?: Callback): void {
    if (callback) this.replaceWaiting(id, callback);
    for (const bubble of this.bubblesOf(id)) this.hidden(bubble);
    this.end(id);
  }

  hideAllDialog(immediate = false): void {
    for (const id of new Set(this.diaLogComs.map((bubble) => bubble.id))) {
      if (immediate) this.hideDialogImmed(id);
      else this.hideDialog(id);
    }
  }

  hideAllDialogImmed(): void {
    this.hideAllDialog(true);
  }

  /** Nobody speaks any more, and nobody who waits for a line hears of its end. */
  silence(): void {
    this._dialogShowCompleteCb.clear();
    this.hideAllDialogImmed();
  }

  protected override update(dt: number): void {
    for (const bubble of this.diaLogComs) {
      const { node, state, showTime, hideTime } = bubble;
      if (state === BubbleState.Show) {
        node.opacity += (255 * dt) / showTime;
        if (node.opacity === 255) this.shown(bubble);
      } else if (state === BubbleState.Stay) this.stay(bubble, dt);
      else if (state === BubbleState.Hide) {
        node.opacity -= (255 * dt) / hideTime;
        if (node.opacity === 0) this.hidden(bubble);
      }
    }
    // A bubble may also have left the scene in the middle of its line.
    for (const id of [...this._dialogShowCompleteCb.keys()]) if (!this.bubblesOf(id).some((bubble) => this.isSpeaking(bubble))) this.end(id);
  }

  private stay({ id, textStr, stayTime, autoHide, node }: DialogCom, dt: number): void {
    const before = this._dialogShowTimes.get(id);
    if (before === undefined) return;
    const stayed = before + dt / (this.sharedTime ? 1 : this.bubblesOf(id).length);
    this._dialogShowTimes.set(id, stayed);
    if (stayed < textStr.length * stayTime) return;
    this._dialogShowTimes.delete(id);
    node.emit(DialogComEvent.STAY_COMPLETE);
    if (autoHide) this.hideDialog(id);
  }

  private isSpeaking({ id, state }: DialogCom): boolean {
    return state === BubbleState.Stay ? this._dialogShowTimes.has(id) : state !== BubbleState.Disable;
  }

  private shown(bubble: DialogCom): void {
    bubble.node.opacity = 255;
    bubble.state = BubbleState.Stay;
    bubble.node.emit(DialogComEvent.SHOW_COMPLETE);
  }

  private hidden(bubble: DialogCom): void {
    bubble.node.opacity = 0;
    bubble.node.active = false;
    bubble.state = BubbleState.Disable;
    bubble.node.emit(DialogComEvent.HIDE_COMPLETE);
  }

  private _onRegisterComEvent(bubble: DialogCom): void {
    this._dialogComs.push(bubble);
    this.hidden(bubble);
  }

  private replaceWaiting(id: number, over: Callback | undefined, overtaken?: Callback): void {
    const before = this._dialogShowCompleteCb.get(id) ?? [];
    const stay = this.overtakenEnd ? before : [];
    this._dialogShowCompleteCb.set(id, over ? [...stay, { over, overtaken }] : stay);
    if (!this.overtakenEnd) for (const waiting of before) waiting.overtaken?.();
  }

  private end(id: number): void {
    const waiting = this._dialogShowCompleteCb.get(id) ?? [];
    this._dialogShowCompleteCb.delete(id);
    for (const { over } of waiting) over();
  }

  private bubblesOf(id: number): DialogCom[] {
    return this.diaLogComs.filter((bubble) => bubble.id === id && bubble.enabled);
  }
}

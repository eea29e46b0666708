/*
 * Switches a scroll between a rolled and an open node and tells listeners on its own node about
 * each turn. Taps and `close` go through `turn`, which sets the state, updates the nodes, emits
 * the event and plays the sound. Values written from outside, such as `contentIndex`, are noticed
 * in `lateUpdate` by comparing them with what was last applied.
 */
import { Component, type Node, TOUCH_END, type Touch } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { AUDIOS } from '../toolkit/306/306_Config';

export enum Scroll {
  Preview,
  Open,
}

/** A suspect's written complaint: a rolled scroll that a tap opens, and another one closes. */
export class Pleading_306_36 extends Component {
  static readonly EventType = {
    /** Both come with the number of the complaint. */
    SHOW: 'ShowContent',
    CLOSE: 'CloseContent',
  } as const;

  /** Of the numbered children of both nodes, this one shows. */
  contentIndex = 0;
  state = Scroll.Preview;
  preview!: Node;
  content!: Node;
  private applied = { contentIndex: 0, state: Scroll.Preview };

  protected override onLoad(): void {
    this.apply();
    this.preview.on(TOUCH_END, (touch: Touch) => this.turn(Scroll.Open, touch), this);
    this.content.on(TOUCH_END, (touch: Touch) => this.turn(Scroll.Preview, touch), this);
  }

  protected override lateUpdate(): void {
    const { contentIndex, state, applied } = this;
    if (applied.contentIndex !== contentIndex || applied.state !== state) this.apply();
  }

  close(): void {
    // A scroll that is already rolled up stays silent: no second CLOSE event and no sound.
    if (this.state === Scroll.Open) this.turn(Scroll.Preview);
  }

  private turn(state: Scroll, touch?: Touch): void {
    // Also holds for `close`, so a disabled scroll keeps its state.
    if (!this.enabled) return;
    const { SHOW, CLOSE } = Pleading_306_36.EventType;
    const opens = state === Scroll.Open;
    this.state = state;
    // Applied at once instead of in `lateUpdate`, so listeners find the nodes already switched.
    this.apply();
    this.node.emit(opens ? SHOW : CLOSE, this.contentIndex);
    void AudioManager.playEffect((opens ? AUDIOS.openBook : AUDIOS.closeBook).name);
    touch?.stop();
  }

  private apply(): void {
    const { preview, content, contentIndex, state } = this;
    this.applied = { contentIndex, state };
    preview.active = state === Scroll.Preview;
    content.active = state === Scroll.Open;
    // Children whose names are not plain digits, such as a frame, are left as they are. With
    // `contentIndex` 2, "2" shows and "1" hides.
    for (const child of [...preview.children, ...content.children]) if (/^\d+$/.test(child.name)) child.active = Number(child.name) === contentIndex;
  }
}

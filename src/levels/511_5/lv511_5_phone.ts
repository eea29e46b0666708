import { Component, type Node, TOUCH_END } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { showChild } from '../toolkit/motion';

/** The number of the message that need not be read. */
const ADVERTISEMENT = 1;

/** Her phone: a locked screen, its start page, a list of messages, and each of them. */
export class lv511_5_phone extends Component {
  locked!: Node;
  home!: Node;
  main!: Node;
  line!: Node;
  back!: Node;
  /** What she says as the phone is unlocked, and as the list opens for the first time. */
  unlocked: () => void = () => {};
  listed: () => void = () => {};
  /** All that matters has been read, and the phone is put away. */
  finished: () => void = () => {};
  private readonly linedata = new Set<number>();
  private isfirst = true;

  protected override onLoad(): void {
    this.show(this.locked);
    this.locked.once(TOUCH_END, () => {
      this.show(this.home, this.back);
      this.unlocked();
    });
    this.home.on(TOUCH_END, () => {
      void AudioManager.playEffect(AudioManager.audioName.BUTTON);
      this.openList();
    });
    this.main.children.forEach((entry, k) => {
      entry.on(TOUCH_END, () => this.read(entry, k));
    });
    this.back.on(TOUCH_END, this.goBack, this);
  }

  private show(...parts: readonly Node[]): void {
    for (const part of [this.locked, this.home, this.main, this.line, this.back]) part.active = parts.includes(part);
  }

  private openList(): void {
    this.show(this.main);
    if (this.isfirst) this.listed();
    this.isfirst = false;
  }

  private read(entry: Node, k: number): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.show(this.line, this.back);
    showChild(this.line, k);
    entry.child(0).active = false;
    this.linedata.add(k);
  }

  private goBack(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    const unread = this.main.children.some((_, k) => k !== ADVERTISEMENT && !this.linedata.has(k));
    if (unread) this.openList();
    else {
      this.node.active = false;
      this.finished();
    }
  }
}

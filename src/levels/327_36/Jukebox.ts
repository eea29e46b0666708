import { Component, type Label, type Node, TOUCH_END, TOUCH_START, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';

/** Plays songs in place of the game's tune, also after it has been closed. */
export class Jukebox extends Component {
  bg!: Node;
  content!: Node;
  /** The pages side by side: silence, and one for each song, called like its clip. */
  layout!: Node;
  next!: Node;
  prev!: Node;
  close!: Node;
  state!: Label;
  song!: Label;
  titles!: readonly string[];

  /** The number of the song that plays; 0 is silence. */
  index = 0;
  private _curSongAudioID: Promise<number | undefined> = Promise.resolve(undefined);
  private closed: (() => void) | null = null;

  protected override onLoad(): void {
    this.next.on(TOUCH_START, () => this.turn(1), this);
    this.prev.on(TOUCH_START, () => this.turn(-1), this);
    this.bg.on(TOUCH_START, () => void this.shut(), this);
    this.close.on(TOUCH_END, () => void this.shut(), this);
  }

  /** Settles once it is closed again. */
  async open(): Promise<void> {
    this.node.active = true;
    this.select(this.index);
    tween(this.content).set({ scale: 0 }).to(0.5, { scale: 1 }, { easing: 'backOut' }).start();
    await new Promise<void>((resolve) => {
      this.closed = resolve;
    });
  }

  stopSong(): void {
    void this._curSongAudioID.then((song) => AudioManager.stopEffect(song));
    AudioManager.setMusicVolume(1);
  }

  private turn(by: number): void {
    void AudioManager.playEffect('300_ef_release');
    this.select(this.index + by);
  }

  private select(index: number): void {
    this.index = index;
    this.next.active = index < this.layout.children.length - 1;
    this.prev.active = index > 0;
    this.stopSong();
    const page = this.layout.child(index);
    if (index > 0) {
      AudioManager.setMusicVolume(0);
      this._curSongAudioID = AudioManager.playEffect(page.name, true);
    }
    this.state.text = index ? '当前播放' : '当前无播放音乐';
    this.song.text = this.titles[index] ?? '';
    tween(this.layout).to(0.5, { x: -page.x }).start();
  }

  private async shut(): Promise<void> {
    const { closed } = this;
    if (!closed) return;
    this.closed = null;
    void AudioManager.playEffect('300_ef_release');
    await tween(this.content).to(0.5, { scale: 0 }, { easing: 'backIn' }).run();
    this.node.active = false;
    closed();
  }
}

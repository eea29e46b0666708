import { gameEvents } from '../../../engine';
import { AudioManager } from '../../../script/manager/AudioManager';
import { LevelCtrl } from '../LevelCtrl';
import type { DialogLine } from './DialogLine';
import { DialogSys } from './DialogSys';
import { DragSys } from './DragSys';

/** The base of levels whose lines go through a `DialogSys`. */
export abstract class DialogCtrl extends LevelCtrl {
  /** The game's own tune plays on through these levels, unless one brings another. */
  override music: LevelCtrl['music'] = false;
  /** The voice of the latest line. */
  private _curAudioId: number | undefined;

  /** Speaks lines one after another. If one is overtaken in its bubble, the rest is spoken only where `overtakenEnd` is on. */
  protected async playDialogs(...lines: readonly DialogLine[]): Promise<void> {
    await this.sayAll(lines);
  }

  /**
   * Speaks lines to which the player has to listen. If another line takes the bubble of one, he may act again, but what was to
   * follow these lines never comes.
   */
  protected async tell(...lines: readonly DialogLine[]): Promise<void> {
    let spoken = Promise.resolve();
    await this.perform(
      () =>
        new Promise<void>((free) => {
          spoken = this.sayAll(lines, free);
          void spoken.then(free);
        }),
    );
    await spoken;
  }

  /**
   * Speaks the opening lines. Settles once nobody speaks any more, also if an answer to the player has taken their bubble: the
   * help that follows must not be lost then.
   */
  protected async greet(...lines: readonly DialogLine[]): Promise<void> {
    await new Promise<void>((over) => void this.sayAll(lines, over).then(over));
    while (this.speaks) await this.wait(0.1);
  }

  private async sayAll(lines: readonly DialogLine[], overtaken = () => {}): Promise<void> {
    let latest: DialogLine | null = null;
    for (const line of lines) {
      latest = line;
      // A line that only gives way to the next of these does not count as overtaken.
      await this.unlessHurried(this._playLine(line, () => latest === line && overtaken()));
    }
  }

  /** Speaks lines in several bubbles at once, with the voice of the last; settles when all of them are over. */
  protected async playTogether(...lines: readonly DialogLine[]): Promise<void> {
    await this.unlessHurried(Promise.all(lines.map((line) => this._playLine(line))));
  }

  protected override get listens(): boolean {
    return super.listens && this.node.getComponentInChildren(DragSys)?.active !== false;
  }

  override get speaks(): boolean {
    return super.speaks || (this.node.getComponentInChildren(DialogSys)?.isBusy ?? false);
  }

  /** Breaks the voice off; the line stays. */
  protected hush(): void {
    AudioManager.stopEffect(this._curAudioId);
  }

  /** Whoever speaks breaks off, and all bubbles go, also where voices otherwise play to their end. */
  interrupt(immediate = false): void {
    AudioManager.stopEffect(this._curAudioId);
    this.moveMouth(null);
    gameEvents.emit(DialogSys.EventType.HIDE_ALL_DIALOG, immediate);
  }

  override endStory(): void {
    super.endStory();
    this.hush();
    this.node.getComponentInChildren(DialogSys)?.silence();
  }

  private async _playLine({ str, id = 0, audio }: DialogLine, overtaken?: () => void): Promise<void> {
    if (audio) void this.startVoice(audio);
    const mouth = this.mouthOf(id);
    if (mouth) this.moveMouth(mouth);
    await new Promise<void>((resolve) => gameEvents.emit(DialogSys.EventType.SHOW_DIALOG, str, id, resolve, overtaken));
    if (mouth && this.movingMouth === mouth) this.moveMouth(null);
  }

  private async startVoice(audio: string): Promise<void> {
    const voice = await AudioManager.playEffect(audio);
    this.hush();
    this._curAudioId = voice;
  }
}

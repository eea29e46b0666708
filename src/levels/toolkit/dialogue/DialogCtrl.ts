import { gameEvents } from '../../../engine';
import { AudioManager } from '../../../script/manager/AudioManager';
import { LevelCtrl } from '../LevelCtrl';
import type { DialogLine } from './DialogLine';
import { DialogSys } from './DialogSys';

/** The base of levels whose lines go through a `DialogSys`. */
export abstract class DialogCtrl extends LevelCtrl {
  /** The voice of the latest line. */
  private _curAudioId: number | undefined;

  /** The game's own tune plays on through these levels; only the voice breaks off. */
  protected override onDisable(): void {
    AudioManager.stopEffect(this._curAudioId);
  }

  /** Speaks lines one after another. If a line is overtaken in its bubble, the rest is never spoken. */
  protected async playDialogs(...lines: readonly DialogLine[]): Promise<void> {
    for (const { str, id, audio } of lines) {
      if (audio) void this.startVoice(audio);
      await new Promise<void>((resolve) => gameEvents.emit(DialogSys.EventType.SHOW_DIALOG, str, id, resolve));
    }
  }

  private async startVoice(audio: string): Promise<void> {
    AudioManager.stopEffect(this._curAudioId);
    this._curAudioId = await AudioManager.playEffect(audio);
  }
}

import { audio } from '../../engine';
import { AudioManager, clipNameOf } from '../manager/AudioManager';

/** Sound for level scripts that name their clips by path. */
class AudioMag_Adapter {
  playSound(path: string, loop = false): Promise<number | undefined> {
    return AudioManager.playEffect(clipNameOf(path), loop);
  }

  playBGM(path: string): Promise<number | undefined> {
    return AudioManager.playMusic(clipNameOf(path));
  }

  click(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  stopBgm(): void {
    audio.stopMusic();
  }

  stopAll(): void {
    audio.stopMusic();
    audio.stopAllEffects();
  }

  pauseAll(): void {
    audio.pauseAll();
  }

  resumeAll(): void {
    audio.resumeAll();
  }
}

export const AudioMag = new AudioMag_Adapter();

// Level scripts may also reach it by this name without an import.
Object.assign(globalThis, { AudioMag });

import { Platforms_Android } from '../../ADManger/Platforms_Android';

/** Whoever asks for a video: a component, or something else that knows whether it is still there. */
export interface Asker {
  readonly running: boolean;
}

export interface Watched {
  /** What the player has paid for and keeps: it counts in any case, wherever the player is by then. */
  readonly pay?: () => void;
  /** What comes next where the video was asked for. It is left out once the asker has gone. */
  readonly goOn?: () => void;
}

/** Where every reward for a video is asked for. */
class VideoService {
  private static ins: VideoService | null = null;
  /** The latest, until the level is left. */
  asker: Asker | null = null;

  static getInstance(): VideoService {
    VideoService.ins ??= new VideoService();
    return VideoService.ins;
  }

  /** Whether somebody who is still there waits for a video. The level stands meanwhile. */
  get isAwaited(): boolean {
    return Platforms_Android.isAsked && this.asker?.running === true;
  }

  /** Only a video that was watched to its end counts: inside this call, much later, or never. */
  showVideo(asker: Asker, { pay, goOn }: Watched): void {
    this.asker = asker;
    Platforms_Android.showRewardedVideo(() => {
      pay?.();
      if (asker.running) goOn?.();
    });
  }

  /** Sharing counts at once. */
  shareVideo(shared?: () => void): void {
    shared?.();
  }
}

export const VideoManager = VideoService.getInstance();

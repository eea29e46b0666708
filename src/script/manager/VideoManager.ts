import { Platforms_Android } from '../../ADManger/Platforms_Android';
import { clock, input, STEPS_PER_SECOND } from '../../engine';
import { DOUBLE_TAP } from '../common/onTap';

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
  /** The step in which a video was last asked for, or began. */
  private since = 0;

  static getInstance(): VideoService {
    VideoService.ins ??= new VideoService();
    return VideoService.ins;
  }

  /**
   * Whether the player waits for a video, or sees one: whoever can touch the game does neither. The level stands meanwhile. The
   * second tap of a double one says nothing about that.
   */
  get isAwaited(): boolean {
    return Platforms_Android.isAsked && input.touched <= this.since + DOUBLE_TAP * STEPS_PER_SECOND;
  }

  /** Asks for a video. What follows happens only when it was watched to its end: inside this call, much later, or never. */
  showVideo(asker: Asker, { pay, goOn }: Watched): void {
    const watched = () => {
      pay?.();
      if (asker.running) goOn?.();
    };
    const stand = () => {
      this.since = clock.step;
    };
    stand();
    Platforms_Android.showRewardedVideo(watched, null, null, stand);
  }

  /** Sharing counts at once. */
  shareVideo(shared?: () => void): void {
    shared?.();
  }
}

export const VideoManager = VideoService.getInstance();

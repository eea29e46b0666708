import { Platforms_Android } from '../../ADManger/Platforms_Android';

/** Where every reward for a video is asked for. */
class VideoService {
  private static ins: VideoService | null = null;

  static getInstance(): VideoService {
    VideoService.ins ??= new VideoService();
    return VideoService.ins;
  }

  /** Calls back only when the video counts as watched: inside this call, much later, or never. */
  showVideo(watched?: () => void): void {
    Platforms_Android.showRewardedVideo(() => watched?.());
  }

  /** Sharing counts at once. */
  shareVideo(shared?: () => void): void {
    shared?.();
  }
}

export const VideoManager = VideoService.getInstance();

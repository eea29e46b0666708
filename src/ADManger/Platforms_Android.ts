import { clock } from '../engine';
import { androidHost, hostClass } from './androidHost';

type Callback = (() => void) | null;
type ValueCallback = ((value: unknown) => void) | null;

const rule = '—'.repeat(32);

/** The bridge to the Android host. The host calls the members named `on…` and the like on the global of the same name. */
export class PlatformsAndroid {
  private static mInstance: PlatformsAndroid | null = null;
  /** 0: no ads, and every video counts as watched. */
  gType = 3;
  hasinit = false;
  isOnAndroid = false;
  readonly classname = hostClass;
  cb_paysuc: ValueCallback = null;
  ordercallback: ValueCallback = null;
  evgcsuccb: Callback = null;
  /** What the latest video request runs when the host answers. */
  private cb_videoComplete: Callback = null;
  private cb_videoFalse: Callback = null;
  private cb_videoClose: Callback = null;
  private cb_videoShow: Callback = null;

  static getInstance(): PlatformsAndroid {
    PlatformsAndroid.mInstance ??= new PlatformsAndroid();
    return PlatformsAndroid.mInstance;
  }

  /** The first call finds the host; each shows the banner, at once and again after 30 s. */
  onInit(callback?: () => void): void {
    console.log(`${rule}安卓初始化`);
    if (!this.hasinit) {
      this.hasinit = true;
      if (androidHost()) this.isOnAndroid = true;
      this.InitGetGGType();
      callback?.();
    }
    this.showBanner();
    clock.after(30, () => this.showBanner());
  }

  showBanner(): void {
    console.log(`${rule}安卓banner`);
    console.log('onShowBanner');
    if (this.gType === 0) this.logNoAds();
    else if (this.isOnAndroid) this.callHost('onShowBannerAD');
  }

  /** A later request takes the place of one that is not answered yet. */
  showRewardedVideo(complete: Callback, fail: Callback = null, close: Callback = null, show: Callback = null): void {
    console.log(`${rule}安卓视频`);
    console.log('onShowRewardedVideo');
    this.expect(complete, fail, close, show);
    if (this.isOnAndroid && this.gType !== 0) {
      this.callHost('onShowVideoAD');
      return;
    }
    if (this.isOnAndroid) this.logNoAds();
    this.onVideoComplete();
  }

  /** Whether the host owes an answer for a video. */
  get isAsked(): boolean {
    return this.isOnAndroid && this.cb_videoComplete !== null;
  }

  /** The host: the video was watched to its end. Stray answers find no request any more and pay nothing. */
  onVideoComplete(): void {
    this.answer(this.cb_videoComplete);
  }

  /** The host: the video could not be shown. */
  onVideoFail(): void {
    this.answer(this.cb_videoFalse);
  }

  /** The host: the player closed the video early. */
  onVideoClose(): void {
    this.answer(this.cb_videoClose);
  }

  /** The host: the video has begun. */
  onVideoShow(): void {
    this.cb_videoShow?.();
  }

  /** The host: ads are switched off (0) or on. */
  setGGType(type: number): void {
    this.gType = Number(type);
  }

  getGGType(): number {
    return this.gType;
  }

  paySuccess(value: unknown): void {
    this.cb_paysuc?.(value);
  }

  orderResult(value: unknown): void {
    this.ordercallback?.(value);
  }

  enterGameCenterSucccess(): void {
    this.evgcsuccb?.();
  }

  yszc(): void {
    console.log('yszc');
    if (this.isOnAndroid) this.callHost('yszc');
  }

  private InitGetGGType(): void {
    const type = androidHost()?.getAdType();
    if (type !== undefined) this.setGGType(type);
  }

  private expect(complete: Callback, fail: Callback, close: Callback, show: Callback): void {
    this.cb_videoComplete = complete;
    this.cb_videoFalse = fail;
    this.cb_videoClose = close;
    this.cb_videoShow = show;
  }

  /** One answer ends the request. */
  private answer(callback: Callback): void {
    this.expect(null, null, null, null);
    callback?.();
  }

  private callHost(method: string): void {
    androidHost()?.callStaticMethod(this.classname, method, '()V');
  }

  private logNoAds(): void {
    console.log('广告类型为0，不展示广告');
  }
}

export const Platforms_Android = PlatformsAndroid.getInstance();

// The host reaches the bridge by this name.
Object.assign(globalThis, { Platforms_Android });

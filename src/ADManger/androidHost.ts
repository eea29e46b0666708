/**
 * The native side of the Android host. The host puts an object with these members into the web view under the name
 * `NativeHost` before the page loads (`addJavascriptInterface`), and answers by calling the members of the page's
 * global `Platforms_Android`, always on the page's own thread (`evaluateJavascript`).
 */
export interface NativeHost {
  /** Calls a static method of a host class; the signature is always "()V". */
  callStaticMethod(className: string, method: string, signature: string): void;
  /** 0 for no ads, anything else for ads. */
  getAdType(): number;
}

/** The host class whose static methods the game calls: "onShowBannerAD", "onShowVideoAD" and "yszc". */
export const hostClass: string = import.meta.env.VITE_HOST_CLASS ?? 'com/game/host/AdBridge';

declare global {
  var NativeHost: NativeHost | undefined;
}

/** The host, where there is one. */
export const androidHost = (): NativeHost | null => globalThis.NativeHost ?? null;

import type { Page } from 'playwright-core';

declare global {
  /** What has gone to the graphics card. */
  var sent: { textures: number; bytes: number };
}

/** Runs in the page before the game does. */
function countTextures(): void {
  const sent = { textures: 0, bytes: 0 };
  globalThis.sent = sent;
  const gl = WebGL2RenderingContext.prototype;
  const upload = gl.texImage2D as (...args: unknown[]) => void;
  gl.texImage2D = function (this: WebGL2RenderingContext, ...args: unknown[]) {
    upload.apply(this, args);
    const { width, height } = (args.at(-1) ?? {}) as HTMLCanvasElement | ImageBitmap;
    if (!width) return;
    sent.textures++;
    sent.bytes += width * height * 4;
  };
}

/** Browsers slow down the page alone, so workers wait by themselves for as long as they would take. */
function slowWorkers(): void {
  const wait = () => {
    let begun = 0;
    addEventListener('message', () => {
      begun = performance.now();
    });
    const post = self.postMessage as (...args: unknown[]) => void;
    self.postMessage = (...args: unknown[]) => {
      const end = begun + 4 * (performance.now() - begun);
      while (performance.now() < end);
      post.apply(self, args);
    };
  };
  globalThis.Worker = class extends Worker {
    constructor(url: string | URL) {
      super(URL.createObjectURL(new Blob([`(${wait})(); importScripts(${JSON.stringify(String(url))});`])));
    }
  };
}

/** Turns a page into a cheap phone, from when it is next loaded: a fine display, and processors four times as slow as these. */
export async function likeACheapPhone(page: Page): Promise<void> {
  const device = await page.context().newCDPSession(page);
  await device.send('Emulation.setDeviceMetricsOverride', { width: 360, height: 800, deviceScaleFactor: 3, mobile: false });
  await device.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.addInitScript(countTextures);
  await page.addInitScript(slowWorkers);
}

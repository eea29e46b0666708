import type { Order } from './helper';
import Helper from './helper?worker&inline';

/** More painters would take processor time from the game itself. */
const MOST = 3;

type Deliver = (bitmap: ImageBitmap | null) => void;

/** Paints beside the game, which goes on meanwhile. */
export class Studio {
  private readonly painters: Painter[] = [];

  constructor() {
    if (typeof OffscreenCanvas === 'undefined') return;
    const count = Math.min(MOST, Math.max(1, navigator.hardwareConcurrency - 1));
    for (let i = 0; i < count; i++) this.painters.push(new Painter());
  }

  /** Null for a drawing that only the browser itself can paint. */
  async paint(order: Order): Promise<ImageBitmap | null> {
    const [idlest] = this.painters.filter(({ broken }) => !broken).sort((a, b) => a.waiting.length - b.waiting.length);
    return idlest ? idlest.paint(order) : null;
  }
}

/** A worker; it answers in the order in which it was asked. */
class Painter {
  readonly waiting: Deliver[] = [];
  broken = false;
  private readonly worker = new Helper();

  constructor() {
    this.worker.onmessage = ({ data }: MessageEvent<ImageBitmap | null>) => this.waiting.shift()?.(data);
    this.worker.onerror = () => {
      this.broken = true;
      for (const deliver of this.waiting.splice(0)) deliver(null);
    };
  }

  paint(order: Order): Promise<ImageBitmap | null> {
    return new Promise((resolve) => {
      this.waiting.push(resolve);
      this.worker.postMessage(order);
    });
  }
}

import { paint, read } from './painter';

// Runs as a worker.

/** A picture to be painted: its drawing, its own size, and the pixels for it. */
export interface Order {
  readonly svg: string;
  readonly width: number;
  readonly height: number;
  readonly columns: number;
  readonly rows: number;
}

function fill({ svg, width, height, columns, rows }: Order): ImageBitmap | null {
  const drawing = read(svg);
  const canvas = new OffscreenCanvas(columns, rows);
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!drawing || !context) return null;
  context.scale(columns / width, rows / height);
  paint(context, drawing, width, height);
  return canvas.transferToImageBitmap();
}

self.onmessage = ({ data }: MessageEvent<Order>) => {
  let bitmap: ImageBitmap | null = null;
  try {
    bitmap = fill(data);
  } catch (error) {
    console.warn('left to the browser:', error);
  }
  self.postMessage(bitmap, { transfer: bitmap ? [bitmap] : [] });
};

import { type Renderer, Texture, TextureSource, type WebGLRenderer } from 'pixi.js';

/** Larger textures are more than some phones can hold. */
const LARGEST = 4096;

/** In the page's own memory: to set up the graphics card for each drawing takes longer than to draw it. */
const newContext = () => document.createElement('canvas').getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;

/** Whether what is drawn for one zoom looks as it should at another: neither blurred nor rough. */
export const suits = (drawn: number, zoom: number): boolean => drawn > zoom * 0.8 && drawn < zoom * 2;

/** Makes textures out of drawings. They live on the graphics card alone: one canvas serves them all. */
export class Press {
  /** Pixels of the screen for one unit of the stage. */
  pixels = 1;
  private context = newContext();
  /** What a texture falls back to when the graphics card has forgotten it: nothing to be seen until it is printed again. */
  private readonly blank = document.createElement('canvas');

  constructor(private readonly renderer: Renderer) {
    this.blank.width = 1;
    this.blank.height = 1;
  }

  /** As much of a zoom as a texture can hold. */
  static limit(zoom: number, width: number, height: number): number {
    return Math.min(zoom, LARGEST / Math.max(1, width, height));
  }

  /** Draws a texture of that many pixels, in place of what `old` showed if there is one. */
  print(width: number, height: number, draw: (context: CanvasRenderingContext2D) => void, old?: Texture): Texture {
    const { canvas } = this.context;
    canvas.width = Math.max(1, width);
    canvas.height = Math.max(1, height);
    draw(this.context);
    return this.load(canvas, old);
  }

  /** Makes a texture out of what has been drawn, in place of what `old` showed if there is one. */
  load(drawn: HTMLCanvasElement | ImageBitmap, old?: Texture): Texture {
    const source = old?.source ?? new TextureSource({ resource: drawn });
    source.uploadMethodId = 'image';
    source.resource = drawn;
    source.update();
    (this.renderer as WebGLRenderer).texture.initSource(source);
    source.resource = this.blank;
    return old ?? new Texture({ source });
  }

  /** For a graphics card that has lost what it held: the canvas may have been on it too. */
  renew(): void {
    this.context = newContext();
  }
}

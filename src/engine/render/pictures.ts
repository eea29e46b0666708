import { Texture } from 'pixi.js';
import { Changed } from '../changes';
import type { Node } from '../node';
import { type Picture, white } from '../picture';
import { paint, read } from './painter';
import { Press, suits } from './press';
import { Studio } from './studio';

/** Bytes of textures above which those that nobody shows are given up, the longest unused first. */
const ENOUGH = 96 * 2 ** 20;

/** A picture at one resolution. */
export interface Sheet {
  readonly picture: Picture;
  /** Pixels for one unit of the picture. */
  readonly zoom: number;
  readonly texture: Texture;
  users: number;
}

const bytes = ({ texture }: Sheet): number => texture.source.pixelWidth * texture.source.pixelHeight * 4;

/** The textures of the pictures. Whoever shows equal pictures at about the same size shares one. */
export class Pictures {
  /** The longest unused first. */
  private readonly sheets = new Set<Sheet>();
  private readonly byPicture = new Map<Picture, Sheet[]>();
  private coming: { readonly picture: Picture; readonly zoom: number; readonly done: Promise<void> }[] = [];
  private readonly broken = new Set<Picture>();
  private readonly studio = new Studio();

  constructor(readonly press: Press) {}

  /** The texture that comes nearest to a zoom, if there is any. */
  find(picture: Picture, zoom: number): Sheet | null {
    let best: Sheet | null = null;
    for (const sheet of this.byPicture.get(picture) ?? []) {
      if (!best || Math.abs(Math.log(sheet.zoom / zoom)) < Math.abs(Math.log(best.zoom / zoom))) best = sheet;
    }
    return best;
  }

  /** As `find`. If none suits, a better one is made, and the node then drawn again. */
  findFor(node: Node, picture: Picture, zoom: number): Sheet | null {
    if (!this.has(picture, zoom)) void this.prepare(picture, zoom).then(() => node.mark(Changed.content));
    return this.find(picture, zoom);
  }

  /** Draws a picture at once, for this very frame, unless only the browser itself can draw it. */
  hurry(picture: Picture, zoom: number): void {
    if (this.find(picture, zoom) || this.broken.has(picture)) return;
    const drawing = read(picture.svg);
    if (!drawing) return;
    const limited = Press.limit(zoom, picture.width, picture.height);
    const [columns, rows] = pixels(picture, limited);
    const texture = this.press.print(columns, rows, (context) => {
      context.setTransform(columns / picture.width, 0, 0, rows / picture.height, 0, 0);
      paint(context, drawing, picture.width, picture.height);
    });
    this.keep(picture, limited, texture);
  }

  /** Makes a picture ready to be shown at a zoom. One that cannot be drawn is reported and stays away. */
  async prepare(picture: Picture, zoom: number): Promise<void> {
    if (this.has(picture, zoom)) {
      const found = this.find(picture, zoom);
      if (found) this.refresh(found);
      return;
    }
    const same = this.coming.find((c) => c.picture === picture && Math.abs(c.zoom / zoom - 1) < 0.2);
    if (same) return same.done;
    const making = { picture, zoom, done: this.make(picture, Press.limit(zoom, picture.width, picture.height)) };
    this.coming.push(making);
    await making.done;
    this.coming = this.coming.filter((c) => c !== making);
  }

  isBroken(picture: Picture): boolean {
    return this.broken.has(picture);
  }

  use(sheet: Sheet): void {
    sheet.users++;
  }

  leave(sheet: Sheet): void {
    sheet.users--;
    this.refresh(sheet);
  }

  /** Marks a sheet as the one used last. */
  private refresh(sheet: Sheet): void {
    if (this.sheets.delete(sheet)) this.sheets.add(sheet);
  }

  /** Gives up what nobody shows if there is too much. Returns whether anything went. */
  tidy(): boolean {
    let total = 0;
    for (const sheet of this.sheets) total += bytes(sheet);
    const before = total;
    for (const sheet of this.sheets) {
      if (total <= ENOUGH) break;
      if (sheet.users > 0) continue;
      total -= bytes(sheet);
      this.sheets.delete(sheet);
      const others = this.byPicture.get(sheet.picture)?.filter((other) => other !== sheet) ?? [];
      this.byPicture.set(sheet.picture, others);
      sheet.texture.destroy(true);
    }
    return total < before;
  }

  /** Draws everything again, for a graphics card that has forgotten it. */
  async restore(): Promise<void> {
    for (const sheet of [...this.sheets]) await this.print(sheet.picture, sheet.zoom, sheet.texture).catch(() => {});
  }

  /** Whether a suitable texture is there, or will never be. */
  private has(picture: Picture, zoom: number): boolean {
    const limited = Press.limit(zoom, picture.width, picture.height);
    const found = this.find(picture, limited);
    return (found !== null && suits(found.zoom, limited)) || this.broken.has(picture);
  }

  private async make(picture: Picture, zoom: number): Promise<void> {
    try {
      const texture = await this.print(picture, zoom);
      // `hurry` may have made one meanwhile.
      if (this.has(picture, zoom)) texture.destroy(true);
      else this.keep(picture, zoom, texture);
    } catch (error) {
      this.broken.add(picture);
      console.error('a picture cannot be drawn:', error, picture.svg.slice(0, 200));
    }
  }

  private keep(picture: Picture, zoom: number, texture: Texture): void {
    const sheet: Sheet = { picture, zoom, texture, users: 0 };
    this.sheets.add(sheet);
    this.byPicture.set(picture, [...(this.byPicture.get(picture) ?? []), sheet]);
  }

  private async print(picture: Picture, zoom: number, old?: Texture): Promise<Texture> {
    const [columns, rows] = pixels(picture, zoom);
    const { svg, width, height } = picture;
    const bitmap = await this.studio.paint({ svg, width, height, columns, rows });
    if (bitmap) {
      const texture = this.press.load(bitmap, old);
      bitmap.close();
      return texture;
    }
    const image = await load(picture);
    return this.press.print(columns, rows, (context) => context.drawImage(image, 0, 0, columns, rows), old);
  }
}

const pixels = ({ width, height }: Picture, zoom: number) => [Math.ceil(width * zoom), Math.ceil(height * zoom)] as const;

/** Plain white has no drawing, and one texture for every size. */
export const whiteSheet: Sheet = { picture: white, zoom: 1, texture: Texture.WHITE, users: 0 };

function load({ svg, width, height }: Picture): Promise<HTMLImageElement> {
  const [opening = ''] = /<svg\b[^>]*>/.exec(svg) ?? [];
  // Without a size of its own, browsers disagree on what a drawing's shape is.
  const sized = /\swidth=/.test(opening) ? svg : svg.replace('<svg', `<svg width="${width}" height="${height}"`);
  return new Promise<HTMLImageElement>((resolve, reject) => {
    const image = new Image();
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('not a drawing'));
    // As a blob it would take the way through the browser's other processes, which costs more than drawing it.
    image.src = `data:image/svg+xml,${encodeURIComponent(sized)}`;
  });
}

import { Texture } from 'pixi.js';
import type { Sprite } from '../parts/sprite';
import { white } from '../picture';
import { FILL_CORNERS, lay, outline, reach, whole } from './fill';
import { bgr, type Fan, fan, Patch } from './patch';
import { type Pictures, type Sheet, whiteSheet } from './pictures';
import type { NodeView } from './view';

/** A sprite's picture, stretched to the node's size and tinted. */
export class PicturePatch extends Patch {
  private sheet: Sheet | null = null;
  private polygon: Fan | null = null;

  constructor(
    view: NodeView,
    readonly sprite: Sprite,
    private readonly pictures: Pictures,
  ) {
    super(view, sprite);
  }

  override dress(zoom: number, fresh: boolean): void {
    const { picture } = this.sprite;
    const sheet = this.find(zoom, picture !== this.sheet?.picture);
    // While a new picture is being drawn, the one that the player sees stays as it is.
    if (picture && !sheet && !fresh && !this.pictures.isBroken(picture)) return;
    this.take(sheet);
    this.tint = bgr(this.view.node.color);
    this.stretch();
    this.view.refresh();
  }

  override recolor(): void {
    const tint = bgr(this.view.node.color);
    if (tint === this.tint) return;
    this.tint = tint;
    this.view.refresh();
  }

  override get isLate(): boolean {
    const { picture } = this.sprite;
    return picture !== null && picture !== this.sheet?.picture && !this.pictures.isBroken(picture);
  }

  override suit(zoom: number): void {
    if (this.find(zoom, true) !== this.sheet) this.dress(zoom, false);
  }

  override release(): void {
    this.take(null);
  }

  /** The best texture there is. With `improve`, a better one is ordered as well; a picture that grows should not do so at every step. */
  private find(zoom: number, improve: boolean): Sheet | null {
    const { picture } = this.sprite;
    if (!picture) return null;
    if (picture === white) return whiteSheet;
    const { node } = this.view;
    // The node may have stretched the picture.
    const needed = zoom * (Math.max(node.width / picture.width, node.height / picture.height) || 1);
    const found = this.pictures.find(picture, needed);
    if (!improve) return found;
    // The player would see an empty place or an outdated picture.
    if (!found && this.view.isSeen) this.pictures.hurry(picture, needed);
    return this.pictures.findFor(node, picture, needed);
  }

  private take(sheet: Sheet | null): void {
    if (sheet === this.sheet) return;
    if (sheet) this.pictures.use(sheet);
    if (this.sheet) this.pictures.leave(this.sheet);
    this.sheet = sheet;
    this.texture = sheet?.texture ?? Texture.EMPTY;
  }

  private stretch(): void {
    const { fill, fillStart, fillRange, fillCenter } = this.sprite;
    const own = this.view.node.rect();
    const rect = reach(this.view.node, own);
    this.cover(rect);
    if (fill === 'whole' && rect === own) {
      this.shape(null);
      return;
    }
    this.polygon ??= fan(FILL_CORNERS);
    this.shape(this.polygon);
    lay(fill === 'whole' ? whole : outline(fill, fillStart, fillRange, fillCenter, own), rect, this.polygon, own);
  }
}

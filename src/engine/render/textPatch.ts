import { Texture } from 'pixi.js';
import { Changed } from '../changes';
import type { Rect } from '../geometry';
import { type Label, lineWidth, type Run } from '../parts/label';
import { textWidth } from '../text';
import { fetchLetters, fontOf, hasLetters } from './letters';
import { Patch } from './patch';
import { Press, suits } from './press';
import type { NodeView } from './view';

/** How far the baseline lies below the middle of the letters, as a share of their size. */
const BASELINE = 0.36;
/** How far letters may reach out of their line, as a share of their size. */
const OVERHANG = 0.25;

const css = (color: number): string => `#${color.toString(16).padStart(6, '0')}`;
const shares = { left: 0, center: 0.5, right: 1 } as const;

/** A run with the place where it begins, y down. */
interface Placed extends Run {
  readonly x: number;
  readonly baseline: number;
}

/** Puts a label's lines into its node's rectangle, by the widths that the label itself goes by. */
function place(label: Label, rect: Rect): Placed[] {
  const lines = label.lines();
  const height = label.fontSize * label.lineHeight;
  const top = -(rect.y + rect.height / 2) - (lines.length * height) / 2;
  return lines.flatMap((line, i) => {
    const largest = Math.max(...line.map((run) => run.size));
    let x = rect.x + shares[label.align] * (rect.width - lineWidth(line));
    return line.map((run) => {
      const placed = { ...run, x, baseline: top + (i + 0.5) * height + BASELINE * largest };
      x += textWidth(run.text, run.size);
      return placed;
    });
  });
}

/** A label's text. */
export class TextPatch extends Patch {
  private own: Texture | null = null;
  /** The colour and the pixels per unit in which the text is drawn. */
  private ink = 0;
  private zoom = 0;
  /** The text whose letters have been sent for. */
  private awaited = '';

  constructor(
    view: NodeView,
    private readonly label: Label,
    private readonly press: Press,
  ) {
    super(view, label);
  }

  override dress(zoom: number, fresh = false): void {
    const { node } = this.view;
    this.ink = node.color;
    this.zoom = zoom;
    this.write();
    this.view.refresh();
    const { text } = this.label;
    if (hasLetters(text)) return;
    if (text === this.awaited && !fresh) {
      // They were lost: when the text next comes onto the screen, they are asked for again.
      this.view.dressed = false;
      return;
    }
    this.awaited = text;
    void fetchLetters(text).then(() => node.mark(Changed.content));
  }

  override recolor(): void {
    if (this.view.node.color !== this.ink) this.dress(this.zoom);
  }

  override suit(zoom: number): void {
    if (!suits(this.zoom, zoom)) this.dress(zoom);
  }

  override release(): void {
    this.own?.destroy(true);
    this.own = null;
    this.texture = Texture.EMPTY;
  }

  private write(): void {
    const { label, bounds } = this;
    const runs = place(label, this.view.node.rect()).filter((run) => run.text.trim() !== '');
    if (runs.length === 0) {
      this.texture = Texture.EMPTY;
      return;
    }
    const reach = (run: Run) => label.outline + OVERHANG * run.size;
    const left = Math.min(...runs.map((run) => run.x - reach(run)));
    const right = Math.max(...runs.map((run) => run.x + textWidth(run.text, run.size) + reach(run)));
    const top = Math.min(...runs.map((run) => run.baseline - run.size - reach(run)));
    const bottom = Math.max(...runs.map((run) => run.baseline + reach(run)));
    const zoom = Press.limit(this.zoom, right - left, bottom - top);
    // On whole pixels, seen from the node: so a text that rests on one is as sharp as it can be.
    bounds.minX = Math.floor(left * zoom) / zoom;
    bounds.minY = Math.floor(top * zoom) / zoom;
    const width = Math.ceil((right - bounds.minX) * zoom);
    const height = Math.ceil((bottom - bounds.minY) * zoom);
    bounds.maxX = bounds.minX + width / zoom;
    bounds.maxY = bounds.minY + height / zoom;

    const draw = (context: CanvasRenderingContext2D) => {
      context.setTransform(zoom, 0, 0, zoom, -bounds.minX * zoom, -bounds.minY * zoom);
      context.fontKerning = 'none';
      context.textAlign = 'center';
      context.lineJoin = 'round';
      context.lineWidth = 2 * label.outline;
      context.strokeStyle = css(label.outlineColor);
      // All outlines first: none may lie over a neighbour's letter. Letters of another font are squeezed into their place.
      for (const line of label.outline > 0 ? (['strokeText', 'fillText'] as const) : (['fillText'] as const)) {
        for (const run of runs) {
          context.font = fontOf(run.size);
          context.fillStyle = css(run.color ?? this.ink);
          const width = textWidth(run.text, run.size);
          context[line](run.text, run.x + width / 2, run.baseline, width * 1.02);
        }
      }
    };
    this.own = this.press.print(width, height, draw, this.own ?? undefined);
    this.texture = this.own;
  }
}

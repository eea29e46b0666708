import { Changed } from '../changes';
import { Component } from '../component';
import { missing, type Node } from '../node';
import { breakLines, textWidth } from '../text';

export type Align = 'left' | 'center' | 'right';

/** One stretch of a line in one look. */
export interface Run {
  readonly text: string;
  readonly color: number | null;
  readonly size: number;
}

/** Text on a node, in the node's colour. Its size is known as soon as it is set. */
export class Label extends Component {
  private _text = '';
  private _fontSize = 40;
  private _lineHeight = 1.25;
  private _wrapWidth = 0;
  private _maxWidth = 0;
  private _align: Align = 'center';
  private _outline = 0;
  private _outlineColor = 0x4a2b14;

  get text(): string {
    return this._text;
  }
  set text(text: string) {
    if (text !== this._text) this.change({ _text: text });
  }

  get fontSize(): number {
    return this._fontSize;
  }
  set fontSize(size: number) {
    this.change({ _fontSize: size });
  }

  /** As a multiple of the font size. */
  get lineHeight(): number {
    return this._lineHeight;
  }
  set lineHeight(height: number) {
    this.change({ _lineHeight: height });
  }

  /** Lines break at this width; 0 breaks only where the text does. */
  get wrapWidth(): number {
    return this._wrapWidth;
  }
  set wrapWidth(width: number) {
    this.change({ _wrapWidth: width });
  }

  /** A text that would be wider is set in smaller letters; 0 for no such limit. */
  get maxWidth(): number {
    return this._maxWidth;
  }
  set maxWidth(width: number) {
    this.change({ _maxWidth: width });
  }

  get align(): Align {
    return this._align;
  }
  set align(align: Align) {
    this.change({ _align: align });
  }

  /** Width of the line around the letters. */
  get outline(): number {
    return this._outline;
  }
  set outline(width: number) {
    this.change({ _outline: width });
  }

  get outlineColor(): number {
    return this._outlineColor;
  }
  set outlineColor(color: number) {
    this.change({ _outlineColor: color });
  }

  /** What stands in each line, with the size of the letters as they are drawn. */
  lines(): Run[][] {
    const broken = this._wrapWidth
      ? breakLines(this._text, this._fontSize, this._wrapWidth)
      : { lines: this._text.split('\n'), size: this._fontSize };
    const widest = Math.max(...broken.lines.map((line) => textWidth(line, broken.size)));
    const size = this._maxWidth && widest > this._maxWidth ? (broken.size * this._maxWidth) / widest : broken.size;
    return broken.lines.map((text) => [{ text, color: null, size }]);
  }

  private change(values: object): void {
    Object.assign(this, values);
    const lines = this.lines();
    const width = Math.max(...lines.map(lineWidth));
    this.node.fit(Math.max(width, this._wrapWidth), lines.length * this._fontSize * this._lineHeight);
    this.node.mark(Changed.content);
  }
}

export const lineWidth = (line: readonly Run[]): number => line.reduce((sum, run) => sum + textWidth(run.text, run.size), 0);

/** A label that understands `<color=#ff6b57>…</color>` and `<size=30>…</size>`; it breaks only where the text does. */
export class RichLabel extends Label {
  override lines(): Run[][] {
    const looks: { color: number | null; size: number }[] = [{ color: null, size: this.fontSize }];
    const lines: Run[][] = [[]];
    for (const part of this.text.match(/<[^>]*>|\n|[^<\n]+/g) ?? []) {
      const look = looks.at(-1) as { color: number | null; size: number };
      const color = /^<color=#([0-9a-f]{6})>$/i.exec(part)?.[1];
      const size = /^<size=(\d+)>$/.exec(part)?.[1];
      if (color) looks.push({ ...look, color: Number.parseInt(color, 16) });
      else if (size) looks.push({ ...look, size: Number(size) });
      else if (part.startsWith('</')) looks.length > 1 && looks.pop();
      else if (part === '\n') lines.push([]);
      else lines.at(-1)?.push({ text: part, ...look });
    }
    return lines;
  }
}

/** Writes into a node that shows text. */
export function write(node: Node | undefined, words: string): void {
  const label = node?.getComponent(Label);
  if (label) label.text = words;
  else missing(`for "${words}"`);
}

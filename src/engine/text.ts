/** How wide the letters of the game's font are, so that a text has its size at once, drawn or not. */
export interface FontMetrics {
  readonly family: string;
  /** Widths in hundredths of the size, from the space (32) to the tilde (126). */
  readonly ascii: readonly number[];
  /** The width of every other letter, but for the exceptions. */
  readonly wide: number;
  readonly exceptions: Readonly<Record<string, number>>;
}

let font: FontMetrics = { family: 'sans-serif', ascii: [], wide: 100, exceptions: {} };

export const useFont = (metrics: FontMetrics): void => {
  font = metrics;
};
export const fontFamily = (): string => font.family;

export function textWidth(text: string, size: number): number {
  let width = 0;
  for (const letter of text) width += font.exceptions[letter] ?? font.ascii[letter.charCodeAt(0) - 32] ?? font.wide;
  return (width * size) / 100;
}

/** Marks that may not begin a line. One of them may stand beyond its end. */
const closing = '，。！？、：；）》」』”’…％!?,.:;)%~～';
/** What goes to the next line when there are more. */
const lastWord = new RegExp(`(?:[\\w'+×.-]+|.)[${closing}]+$`, 'u');

/** Breaks a text into lines of at most `width`; words in Latin letters and numbers stay whole where they fit. */
export function breakLines(text: string, size: number, width: number): string[] {
  const lines: string[] = [];
  for (const paragraph of text.split('\n')) {
    let line = '';
    for (const word of paragraph.match(/[\w'+×.-]+|./gu) ?? []) {
      const pieces = textWidth(word, size) > width ? [...word] : [word];
      for (const piece of pieces) {
        const isMark = closing.includes(piece);
        if (line && textWidth(isMark ? line : line + piece, size) > width) {
          const end = isMark ? Math.max(0, line.search(lastWord)) : line.length;
          if (end > 0) lines.push(line.slice(0, end));
          line = line.slice(end) + (piece === ' ' ? '' : piece);
        } else line += piece;
      }
    }
    lines.push(line);
  }
  return lines;
}

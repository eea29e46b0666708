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

/** Marks that stay with the word before them, and those that stay with the word after them. */
const closing = '，。！？、：；…—）》」』”’％!?,.:;)%~～';
const opening = '（《「『“‘(';
const latin = /[\w'+×.-]+/uy;
const letters = new RegExp(`[${opening}]*.[${closing} ]*`, 'gu');

const phrases = new Set<string>();
let longest = 1;

/** Names phrases, parted by spaces, within which no line breaks. */
export function keepWhole(words: string): void {
  for (const phrase of words.split(' ')) {
    phrases.add(phrase);
    longest = Math.max(longest, phrase.length);
  }
}

/** The phrase, number or letter that begins there. */
function wordAt(text: string, start: number): string {
  latin.lastIndex = start;
  const word = latin.exec(text)?.[0];
  if (word) return word;
  for (let length = longest; length > 1; length--) {
    const phrase = text.slice(start, start + length);
    if (phrases.has(phrase)) return phrase;
  }
  return String.fromCodePoint(text.codePointAt(start) ?? 32);
}

/** The parts of a text between which a line may break. What is wider than a line falls into its letters. */
function partsOf(text: string, fits: (part: string) => boolean): string[] {
  const parts: string[] = [];
  let joins = false;
  for (let at = 0; at < text.length; ) {
    const word = wordAt(text, at);
    at += word.length;
    if (parts.length > 0 && (joins || word === ' ' || closing.includes(word))) parts.push(parts.pop() + word);
    else parts.push(word);
    joins = opening.includes(word);
  }
  return parts.flatMap((part) => (fits(part) ? part : (part.match(letters) ?? [])));
}

/** Letters that lean on the word before them. No text, so that the font need not have them all. */
const particle = /^[的了着过吗吧呢啊呀啦嘛哇呗嘞哦们地得里上下中儿完掉到住见开起出进去来成死满个多]$/;
const marks = new RegExp(`[${closing}]+$`);
/** What each line costs, in squares of a letter's width. */
const LINE = 30;
/** What a break costs: nothing at the end of a sentence, little where one draws breath, much beside a letter that cannot stand alone. */
function priceOf(before: string, after: string): number {
  if (/[。！？!?…][”」]?$/.test(before)) return 0;
  if (/[，、：；—”」 ]$/.test(before)) return 2;
  const next = after.replace(marks, '');
  const leans = particle.test(next) || (next.length === 1 && next !== after);
  const needsMore = /\d$/.test(before) || (before.length === 1 && !particle.test(before));
  return leans || needsMore ? 80 : 16;
}

/** Breaks a text into lines of at most `width`: few, each about as long as the others, and parted where one would pause. */
export function breakLines(text: string, size: number, width: number): string[] {
  const room = (line: string) => (width - textWidth(line.trimEnd(), size)) / size;
  return text.split('\n').flatMap((paragraph) => {
    const parts = partsOf(paragraph, (part) => room(part) >= 0);
    /** The best lines from each part on. */
    const best: { lines: string[]; price: number }[] = [];
    best[parts.length] = { lines: [], price: 0 };
    for (let from = parts.length - 1; from >= 0; from--) {
      let line = '';
      for (let to = from; to < parts.length; to++) {
        line += parts[to];
        if (to > from && room(line) < 0) break;
        const rest = best[to + 1] as (typeof best)[number];
        const next = parts[to + 1];
        const price = LINE + room(line) ** 2 + (next ? priceOf(parts[to] as string, next) : 0) + rest.price;
        const known = best[from];
        if (!known || price < known.price) best[from] = { lines: [line.trimEnd(), ...rest.lines], price };
      }
    }
    return parts.length > 0 ? (best[0]?.lines ?? []) : [''];
  });
}

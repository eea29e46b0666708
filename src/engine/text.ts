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

/** Letters that belong to the word before them. The font need not have them all: the build collects letters only from strings. */
const particle = /^[的了着过吗吧呢啊呀啦嘛哇呗嘞哦们地得里上下中儿完掉到住见开起出进去来成死满个多]$/;
/** Words that lead on to the next one: after them nobody pauses. */
const leading =
  /(?:最后|一直|什么|怎么|到底|[的这那哪每很太最更再都也就还才又不没别快在把被给向往从和跟与让叫对为比是有要想能会敢可该连只光刚正先全咱我你他她它您去]|(?:^|[^第])[一二两三四五六七八九十百千万几半整][个只条棵口张道位件把层根颗场次通盘双套天年分]?)$/u;
const pause = /[，：；—”」 。！？!?…]$/;
const marks = new RegExp(`[${closing}]+$`);

/** What each line costs. The room that it leaves empty costs its square, in letters. */
const LINE = 30;
/** How much smaller letters may become so that no phrase is parted, and what that costs. */
const SMALLER = [1.06, 1.12, 1.16];
const SMALL = 250;

/** What a break costs: little where one draws breath, more between two phrases, most within one or beside a letter that cannot stand alone. */
function priceOf(before: string, after: string): number {
  if (/[。！？!?…][”」]?$/.test(before)) return 0;
  if (pause.test(before)) return 2;
  const next = after.replace(marks, '');
  if (particle.test(next) || (next.length === 1 && next !== after)) return 180;
  if (opening.includes(next[0] as string)) return 50;
  if (/\d$/.test(before) || (before.length === 1 && !particle.test(before))) return 160;
  if (leading.test(before)) return 120;
  return 65;
}

interface Laid {
  readonly lines: readonly string[];
  readonly price: number;
}

function layOut(text: string, size: number, width: number): Laid {
  const room = (line: string) => (width - textWidth(line.trimEnd(), size)) / size;
  const parts = partsOf(text, (part) => room(part) >= 0);
  /** The best lines from each part on. */
  const best: Laid[] = [];
  best[parts.length] = { lines: [], price: 0 };
  for (let from = parts.length - 1; from >= 0; from--) {
    let line = '';
    for (let to = from; to < parts.length; to++) {
      line += parts[to];
      if (to > from && room(line) < 0) break;
      const rest = best[to + 1] as Laid;
      const next = parts[to + 1];
      const price = LINE + room(line) ** 2 + (next ? priceOf(parts[to] as string, next) : 0) + rest.price;
      const known = best[from];
      if (!known || price < known.price) best[from] = { lines: [line.trimEnd(), ...rest.lines], price };
    }
  }
  return parts.length > 0 ? (best[0] as Laid) : { lines: [''], price: 0 };
}

/** A text in lines of at most `width`: few, each about as long as the others, and parted where one would pause. */
const breakAt = (text: string, size: number, width: number): readonly Laid[] => text.split('\n').map((paragraph) => layOut(paragraph, size, width));

/** Whether each line ends where one would pause. */
const endsWell = ({ lines }: Laid): boolean => lines.slice(0, -1).every((line) => pause.test(line));

/** Breaks a text into lines. Its letters may become a little smaller than `size` where that keeps a phrase together. */
export function breakLines(text: string, size: number, width: number): { readonly lines: string[]; readonly size: number } {
  const usual = breakAt(text, size, width);
  const priceOfAll = (laid: readonly Laid[], smaller: number) => laid.reduce((sum, { price }) => sum + price, (smaller - 1) * SMALL);
  let best = { laid: usual, price: priceOfAll(usual, 1), size };
  for (const smaller of usual.every(endsWell) ? [] : SMALLER) {
    const laid = breakAt(text, size / smaller, width);
    const price = priceOfAll(laid, smaller);
    if (price < best.price) best = { laid, price, size: size / smaller };
  }
  return { lines: best.laid.flatMap(({ lines }) => lines), size: best.size };
}

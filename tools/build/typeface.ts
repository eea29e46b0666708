import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import subsetFont from 'subset-font';

/** A font file, of which the game ships only the letters it needs. */
export class Typeface {
  private readonly bytes: Buffer;
  /** All letters that the font can draw. */
  readonly letters: ReadonlySet<string>;

  constructor(
    readonly file: string,
    private readonly cache: string,
  ) {
    this.bytes = readFileSync(file);
    this.letters = lettersOf(this.bytes);
  }

  /** A small font with these letters only. Cutting takes a while, so that each slice is kept for the next build. */
  async slice(letters: string): Promise<Buffer> {
    const kept = join(this.cache, `${createHash('sha1').update(this.bytes).update(letters).digest('hex')}.woff2`);
    if (existsSync(kept)) return readFileSync(kept);
    const slice = await subsetFont(this.bytes, letters, { targetFormat: 'woff2', noHinting: true, keepFeatures: [] });
    mkdirSync(this.cache, { recursive: true });
    writeFileSync(kept, slice);
    return slice;
  }
}

/** Reads a TrueType font's table of characters, in the form (4) that covers the usual ones. */
function lettersOf(font: Buffer): Set<string> {
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, i) => 12 + i * 16);
  const entry = tables.find((at) => font.toString('latin1', at, at + 4) === 'cmap');
  if (entry === undefined) throw new Error('the font has no table of characters');
  const cmap = font.readUInt32BE(entry + 8);
  const maps = Array.from({ length: font.readUInt16BE(cmap + 2) }, (_, i) => cmap + font.readUInt32BE(cmap + 4 + i * 8 + 4));
  const map = maps.find((at) => font.readUInt16BE(at) === 4);
  if (map === undefined) throw new Error('the font keeps its characters in an unknown form');

  const letters = new Set<string>();
  const size = font.readUInt16BE(map + 6);
  for (let range = 0; range < size; range += 2) {
    const end = font.readUInt16BE(map + 14 + range);
    const start = font.readUInt16BE(map + 16 + size + range);
    const shift = font.readUInt16BE(map + 16 + 2 * size + range);
    const offsetAt = map + 16 + 3 * size + range;
    const offset = font.readUInt16BE(offsetAt);
    for (let code = start; code <= end && code < 0xffff; code++) {
      const glyph = offset ? font.readUInt16BE(offsetAt + offset + 2 * (code - start)) : (code + shift) & 0xffff;
      if (glyph !== 0) letters.add(String.fromCharCode(code));
    }
  }
  return letters;
}

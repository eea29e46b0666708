import { fontFamily } from '../text';

/** The game's font for a canvas. Letters that it lacks, or that have not arrived, come from the device. */
export const fontOf = (size: number): string => `${size}px "${fontFamily()}", sans-serif`;

const font = () => `16px "${fontFamily()}"`;

export const hasLetters = (text: string): boolean => document.fonts.check(font(), text);

/** Fetches the slices of the font that a text needs. Settles in any case: a text without its font is still a text. */
export function fetchLetters(text: string): Promise<unknown> {
  forgetLost();
  return document.fonts.load(font(), text).catch((error: unknown) => console.warn('letters are missing:', error));
}

/** Browsers never ask again for a slice that was lost, unless its rule is new. */
function forgetLost(): void {
  const lost = new Set<string>();
  for (const face of document.fonts) if (face.status === 'error') lost.add(face.unicodeRange);
  if (lost.size === 0) return;
  for (const sheet of document.styleSheets) {
    [...sheet.cssRules].forEach((rule, i) => {
      if (!(rule instanceof CSSFontFaceRule) || !lost.has(rule.style.getPropertyValue('unicode-range'))) return;
      sheet.deleteRule(i);
      sheet.insertRule(rule.cssText, i);
    });
  }
}

import { fontFamily } from '../text';

/** The game's font for a canvas. Letters that it lacks, or that have not arrived, come from the device. */
export const fontOf = (size: number): string => `${size}px "${fontFamily()}", sans-serif`;

const font = () => `16px "${fontFamily()}"`;

export const hasLetters = (text: string): boolean => document.fonts.check(font(), text);

/** Fetches the slices of the font that a text needs. Settles in any case: a text without its font is still a text. */
export const fetchLetters = (text: string): Promise<unknown> =>
  document.fonts.load(font(), text).catch((error: unknown) => console.warn('letters are missing:', error));

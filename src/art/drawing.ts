import { Picture } from '../engine';

/** An SVG drawing of that size, in its own units, with 0, 0 at the upper left. */
export const drawing = (width: number, height: number, shapes: string): Picture =>
  Picture.of(width, height, `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${shapes}</svg>`);

/** A rectangle with round corners. */
export const box = (x: number, y: number, width: number, height: number, radius: number, fill: string, more = ''): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}"${radius ? ` rx="${radius}"` : ''} fill="${fill}"${more && ` ${more}`}/>`;

export const dot = (x: number, y: number, radius: number, fill: string, more = ''): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"${more && ` ${more}`}/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = ''): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${more && ` ${more}`}/>`;

export const shape = (d: string, fill: string, more = ''): string => `<path d="${d}" fill="${fill}"${more && ` ${more}`}/>`;

/** A line with round ends. */
export const line = (d: string, stroke: string, width: number, more = ''): string =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${more && ` ${more}`}/>`;

export const moved = (x: number, y: number, shapes: string, more = ''): string =>
  `<g transform="translate(${x} ${y})${more && ` ${more}`}">${shapes}</g>`;

/** The mirror image within that width. */
export const mirrored = (width: number, shapes: string): string => `<g transform="translate(${width} 0) scale(-1 1)">${shapes}</g>`;

/** What is on both sides: drawn on the left, and mirrored. */
export const both = (width: number, shapes: string): string => shapes + mirrored(width, shapes);

type Draw<T> = (one: T, i: number, all: readonly T[]) => string;

/** Something drawn so many times, or for each of these, one over the other. */
export function each(count: number, draw: Draw<number>): string;
export function each<const T>(list: readonly T[], draw: Draw<T>): string;
export function each(many: number | readonly unknown[], draw: Draw<never>): string {
  const list = typeof many === 'number' ? rows(0, many, 1) : many;
  return (list as never[]).map(draw).join('');
}

/** Numbers in equal steps, for tiles, planks and bricks. */
export const rows = (from: number, to: number, step: number): number[] =>
  Array.from({ length: Math.ceil((to - from) / step) }, (_, i) => from + i * step);

/** A picture as part of another drawing, by its upper left corner. */
export const inset = (picture: Picture, x: number, y: number, width = picture.width, height = (width * picture.height) / picture.width): string =>
  picture.svg.replace('<svg', `<svg x="${x}" y="${y}" width="${width}" height="${height}"`);

/** The same by its middle, as large as a square of that size holds. */
export function centred(picture: Picture, x: number, y: number, size: number): string {
  const { width, height } = picture.fitted(size);
  return inset(picture, x - width / 2, y - height / 2, width, height);
}

/** Numbers that look thrown and are always the same, for leaves, stars and crumbs. */
export function scattered(count: number, seed = 1): number[] {
  let state = seed * 2654435761;
  return Array.from({ length: count }, () => {
    state = (Math.imul(state ^ (state >>> 15), 2246822519) + 374761393) | 0;
    return ((state ^ (state >>> 13)) >>> 0) / 2 ** 32;
  });
}

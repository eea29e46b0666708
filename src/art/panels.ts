import type { Picture } from '../engine';
import { box, drawing, each } from './drawing';
import { darker, palette } from './palette';

export type ButtonKind = 'main' | 'plain' | 'hint' | 'time' | 'white';

/** The body of a popup: cream, with a golden border and a darker foot. */
export const panel = (width: number, height: number): Picture =>
  drawing(
    width,
    height,
    box(0, 16, width, height - 16, 56, palette.foot) +
      box(0, 0, width, height - 18, 56, palette.border) +
      box(14, 14, width - 28, height - 46, 44, palette.panel) +
      box(28, 26, width - 56, 10, 5, '#fff', 'opacity=".8"'),
  );

/** Carries a popup's title, a little wider at its ends. */
export const plate = (width: number, height = 132): Picture =>
  drawing(
    width,
    height,
    box(0, 14, width, height - 14, 40, darker(palette.plate)) +
      box(0, 0, width, height - 16, 40, palette.plate) +
      box(24, 12, width - 48, 12, 6, '#fff', 'opacity=".35"'),
  );

/** A button: a pill where it is wide, a cushion where it is square. */
export function push(kind: ButtonKind, width: number, height = 132): Picture {
  const colour = palette[kind];
  const radius = width > height * 1.3 ? (height - 14) / 2 : 36;
  const foot = kind === 'white' ? '#d9a868' : darker(colour);
  return drawing(
    width,
    height,
    box(0, 14, width, height - 14, radius, foot) +
      box(0, 0, width, height - 14, radius, colour) +
      box(radius * 0.7, 10, width - radius * 1.4, 12, 6, '#fff', `opacity="${kind === 'white' ? 0 : 0.35}"`),
  );
}

/** Where an amount stands on a screen. */
export const counterPlate = (width: number, height = 76): Picture =>
  drawing(width, height, box(0, 0, width, height, height / 2, palette.shade, 'opacity=".5"'));

/** A card: for a level in the list, a thing to drag, a page. */
export const card = (width: number, height: number, fill = '#fffdf6', border = '#e8c793'): Picture =>
  drawing(
    width,
    height,
    box(0, 10, width, height - 10, 34, darker(border, 0.2)) +
      box(0, 0, width, height - 12, 34, border) +
      box(9, 9, width - 18, height - 30, 26, fill),
  );

/** A flat field with round corners. */
export const field = (width: number, height: number, fill: string, radius = 24): Picture =>
  drawing(width, height, box(0, 0, width, height, radius, fill));

/** The groove of a progress bar, and what fills it. */
export const track = (width: number, height = 44): Picture =>
  drawing(width, height, box(0, 0, width, height, height / 2, '#b98a58') + box(6, 6, width - 12, height - 12, height / 2 - 6, '#8f6238'));
export const trackFill = (width: number, height = 32, colour = '#ffd23e'): Picture =>
  drawing(width, height, box(0, 0, width, height, height / 2, colour) + box(height / 2, 6, width - height, 7, 3.5, '#fff', 'opacity=".55"'));

/** A colour that runs from top to bottom, to be stretched over a screen. */
export const sky = (top: string, bottom: string): Picture =>
  drawing(
    16,
    256,
    `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs><rect width="16" height="256" fill="url(#g)"/>`,
  );

/** Rays that turn behind a prize. */
export function rays(size: number, colour = '#ffe9a8'): Picture {
  const half = size / 2;
  const ray = (i: number) => {
    const [a, b] = [i * 30 - 7, i * 30 + 7].map((degrees) => (degrees * Math.PI) / 180) as [number, number];
    return `M${half} ${half}L${half + half * Math.cos(a)} ${half + half * Math.sin(a)}L${half + half * Math.cos(b)} ${half + half * Math.sin(b)}Z`;
  };
  const path = each(12, (i) => ray(i));
  return drawing(
    size,
    size,
    `<defs><radialGradient id="r"><stop stop-color="${colour}" stop-opacity=".95"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs><circle cx="${half}" cy="${half}" r="${half * 0.62}" fill="url(#r)"/><path d="${path}" fill="url(#r)"/>`,
  );
}

/** One ring of a tap's ripple. */
export const ring = (size = 160, colour = '#fff'): Picture =>
  drawing(size, size, `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - 8}" fill="none" stroke="${colour}" stroke-width="10"/>`);

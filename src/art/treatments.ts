import { Picture } from '../engine';
import { darker, mixed } from './palette';

// The same picture in another state. Works on everything drawn here and on icons, because a drawing is text.

const cssNames: Record<string, string> = { white: '#ffffff', black: '#000000' };

/** Every colour of a drawing put through a change. */
function recoloured({ width, height, svg }: Picture, change: (colour: string) => string): Picture {
  const long = (colour: string) => (colour.length === 4 ? colour.replace(/[0-9a-f]/gi, '$&$&') : colour);
  const text = svg.replace(
    /(fill|stroke|stop-color)="(#[0-9a-f]{6}|#[0-9a-f]{3}|white|black)"/gi,
    (_, what, colour) => `${what}="${change(cssNames[colour] ?? long(colour))}"`,
  );
  return Picture.of(width, height, text);
}

/** Used for forty years: what money or magic makes new again. */
export const aged = (picture: Picture): Picture => recoloured(picture, (colour) => mixed(darker(colour, 0.12), '#8d7d68', 0.5));

/** One flat colour, to be matched with the thing it belongs to. */
export const silhouette = (picture: Picture, colour = '#5b4a6b'): Picture => recoloured(picture, () => colour);

/** Seen at night. */
export const nightly = (picture: Picture): Picture => recoloured(picture, (colour) => mixed(colour, '#1c2452', 0.5));

/** Turned to stone, switched off or not yet allowed. */
export const greyed = (picture: Picture): Picture =>
  recoloured(picture, (colour) => {
    const [r = 0, g = 0, b = 0] = (colour.match(/[0-9a-f]{2}/gi) ?? []).map((c) => Number.parseInt(c, 16));
    const light = Math.round(r * 0.3 + g * 0.59 + b * 0.11);
    return `#${light.toString(16).padStart(2, '0').repeat(3)}`;
  });

/** Flushed with a colour: frozen, burnt, poisoned, golden. */
export const tinted = (picture: Picture, colour: string, strength = 0.45): Picture => recoloured(picture, (own) => mixed(own, colour, strength));

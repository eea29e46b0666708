import { at, Picture, type Place } from '../engine';
import { drawing, each, inset, moved } from './drawing';
import { FIGURE, STANDS } from './people';

/** The place of somebody's picture who stands on 0, 0: whoever breathes like that does not leave the floor. */
export const ON_SOLES = at(0, STANDS);
/** The same for somebody who is larger or smaller. */
export const onSoles = (scale: number): Place => at(0, STANDS * scale, { scale });

// For what only one level puts on its people: it is drawn on their canvas, so that it fits.

/** Layers of one figure, as pictures or in its own units; what she does not wear is left out. */
export const layered = (...layers: readonly (Picture | string | null)[]): Picture =>
  drawing(
    FIGURE.width,
    FIGURE.height,
    each(layers, (layer) => (layer instanceof Picture ? inset(layer, 0, 0) : (layer ?? ''))),
  );

/** Shapes in the units of a head, whose face is around 384, 400. */
export const onHead = (...shapes: readonly string[]): string => moved(1.4, 20, shapes.join(''), 'scale(.335 .31)');

/** The arm on one side of the picture alone. */
export const oneArm = (arms: Picture, side: 'left' | 'right'): string =>
  `<clipPath id="${side}"><rect x="${side === 'left' ? 0 : FIGURE.width / 2}" width="${FIGURE.width / 2}" height="${FIGURE.height}"/></clipPath><g clip-path="url(#${side})">${inset(arms, 0, 0)}</g>`;

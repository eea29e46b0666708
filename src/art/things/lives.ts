/*
 * Builds the row by nesting: each pale heart is the parent of a full one lying on top of it, and
 * the clip moves only the full one, so the pale one is what remains.
 */
import { at, Clips, component, type NodeDef, node, type Place } from '../../engine';
import { picture } from '../nodes';
import { heart } from '../shapes';

/** A row of hearts. A heart's clip loses it: it swells, falls, and leaves its pale shape. */
export const lives = (place: Place, count = 2, size = 62): NodeDef =>
  node(
    'Hps',
    place,
    Array.from({ length: count }, (_, i) => {
      const full = picture('full', heart(size));
      // All four tracks name `full` as their node. The last values leave it turned, lowered by 90
      // and at opacity 0, so it ends invisible.
      const tracks = [
        { key: 'scale', values: [1, 1.7, 1.4, 0.8], node: full },
        { key: 'angle', values: [0, 18, -18, 40], node: full },
        { key: 'y', values: [0, 0, 0, -90], easing: 'sineIn', node: full },
        { key: 'opacity', values: [255, 255, 255, 0], node: full },
      ] as const;
      // Hearts run to the right from the place given: with size 62 they start at 0, 68, 136.
      return picture(
        `heart${i}`,
        heart(size, false),
        at(i * (size + 6), 0),
        component(Clips, { clips: [{ name: 'lost', length: 0.9, tracks }] }),
        full,
      );
    }),
  );

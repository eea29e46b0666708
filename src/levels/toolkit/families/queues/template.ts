/*
 * Builds the waiting people, each as an outer node that is free to be moved along while the clips
 * sway only the inner `self`. They all start at one point, and `QueueCtrl` spreads them out.
 */
import { picture } from '../../../../art/nodes';
import { Clips, component, type NodeDef, node, type Picture } from '../../../../engine';

/** People who wait, and walk, in a queue; `size` is theirs in the scene. */
export const queue = (people: readonly Picture[], size: number): NodeDef =>
  node(
    'players',
    {},
    people.map((shown, i) => {
      const self = node('self', { scale: size }, picture('whole', shown));
      const clips = [
        { name: 'idle', length: 1.2 + 0.1 * (i % 4), loop: true, tracks: [{ key: 'scaleY' as const, node: self, values: [1, 1.02, 1] }] },
        {
          name: 'walk',
          length: 0.4,
          loop: true,
          tracks: [
            { key: 'angle' as const, node: self, values: [0, 5, 0, -5, 0] },
            { key: 'y' as const, node: self, values: [0, 8, 0, 8, 0] },
          ],
        },
      ];
      // `rect` marks the area of the body. It lies beside `self`, not in it, so `size` is
      // multiplied in.
      return node(
        `${i}`,
        {},
        component(Clips, { clips, playOnLoad: true }),
        self,
        node('rect', { y: -24 * size, width: 140 * size, height: 320 * size }),
      );
    }),
  );

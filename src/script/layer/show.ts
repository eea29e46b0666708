import { drape, valance } from '../../art/drapes';
import { box, drawing, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { picture } from '../../art/nodes';
import { confetti } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import { silhouette } from '../../art/treatments';
import { at, Clips, component, type NodeDef, node, Particles, type Picture, type Place } from '../../engine';

// Every popup is a little show: curtains open, and somebody of the cast plays what has happened.

/** How much of each curtain still shows beside an open stage. */
const OPEN = 0.2;

/** Where feet stand, below the middle of a stage of that height. */
export const floorOf = (height: number): number => -height / 2 + 46;

const backdrop = (width: number, height: number, wall: string): Picture =>
  drawing(
    width,
    height,
    `<clipPath id="c"><rect width="${width}" height="${height}" rx="34"/></clipPath><g clip-path="url(#c)">` +
      box(0, 0, width, height, 0, wall) +
      shape(`M${width * 0.42} 0H${width * 0.58}L${width * 0.8} ${height - 40}H${width * 0.2}Z`, '#fff3b0', 'opacity=".2"') +
      box(0, height - 84, width, 84, 0, '#d99a6c') +
      line(`M0 ${height - 44}H${width}`, '#c58758', 4) +
      oval(width / 2, height - 46, width * 0.3, 26, '#fff3b0', 'opacity=".45"') +
      '</g>',
  );

/** A small stage whose curtains open when it shows. */
export function littleStage(width: number, height: number, place: Place, ...players: Parameters<typeof node>[2][]): NodeDef {
  const curtain = (side: -1 | 1) =>
    picture(
      side < 0 ? 'curtainLeft' : 'curtainRight',
      drape(width / 2, height, side < 0 ? 'left' : 'right', 34),
      at((side * width) / 2, 0, { anchorX: side < 0 ? 0 : 1 }),
      component(Clips, {
        playOnLoad: true,
        clips: [
          { name: 'open', length: 0.9, tracks: [{ key: 'scaleX', values: [1, 1, OPEN * 0.8, OPEN], times: [0, 0.25, 0.85, 1], easing: 'smooth' }] },
        ],
      }),
    );
  return node(
    'show',
    place,
    picture('backdrop', backdrop(width, height, '#6a4a86')),
    ...players,
    curtain(-1),
    curtain(1),
    picture('valance', valance(width, 72, 34), at(0, height / 2, { anchorY: 1 })),
  );
}

type Manner = 'breathing' | 'hopping' | 'rocking' | 'trembling';

const manners: Record<Manner, (pace: number) => ReturnType<typeof forever>> = {
  breathing: (pace) => forever(2.4 * pace, { scaleY: [1, 1.03, 1] }, { easing: 'smooth' }),
  hopping: (pace) => forever(0.8 * pace, { y: [0, 34, 0, 0], scaleY: [0.95, 1.04, 0.95, 0.95] }, { easing: 'smooth' }),
  rocking: (pace) => forever(1.6 * pace, { angle: [0, 5, 0, -5, 0] }, { easing: 'smooth' }),
  trembling: (pace) => forever(0.3 * pace, { x: [0, 4, 0, -4, 0] }),
};

/** Somebody on a stage, by the feet. Different paces keep a group from moving like one. */
export const player = (shown: Picture, x: number, floor: number, manner: Manner = 'breathing', pace = 1, width = 210): NodeDef =>
  picture('player', shown.sized(width), at(x, floor, { anchorY: 0.02 }), manners[manner](pace));

/** Where a key belongs, with its shape. */
export const keySlot = (size: number): Picture =>
  drawing(
    size,
    size,
    box(0, 0, size, size, size * 0.27, '#f3dcb0') + inset(silhouette(icon('key'), '#e3c692'), size * 0.11, size * 0.11, size * 0.78),
  );

/** Paper that is thrown from a point, once. */
export const confettiBurst = (place: Place): NodeDef =>
  node(
    'confetti',
    place,
    component(Particles, {
      pictures: ['#ff6b57', '#ffd23e', '#7ed06a', '#5fb8f0', '#c58cf0'].flatMap((colour, i) => [
        confetti(i, colour, 40),
        confetti(i + 1, colour, 40),
      ]),
      count: 46,
      lifetime: 2.6,
      speed: 1250,
      direction: 90,
      spread: 130,
      gravity: -1100,
      size: 40,
    }),
  );

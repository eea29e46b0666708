import { aunt, baby, girl, grandfather, grandmother, man, thief, uncle, woman } from '../../art/cast';
import { robot } from '../../art/creatures';
import { box, dot, drawing, inset, line, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { PLACE } from '../../art/places';
import { bush } from '../../art/things/city';
import { wardrobe } from '../../art/things/cupboards';
import { lantern } from '../../art/things/party';
import { oldTelevision } from '../../art/things/wall';
import type { Picture } from '../../engine';

// --- the family ------------------------------------------------------------------------------------------------------------

export const mother = woman.with({ clothes: 'apron', colour: '#8fc98a', second: '#fff6e0', extras: ['darkRings'] });
export const father = man.with({ clothes: 'suit', colour: '#4f6f8f', second: '#e8603c' });
export const grandpa = grandfather.with({ colour: '#5f9a6a' });
export const grandma = grandmother.with({ clothes: 'apron', colour: '#c8603f', second: '#ffe0b8' });
export const machine = robot;
export const coward = uncle.with({ clothes: 'tracksuit', colour: '#3f9a8a', beard: 'chin' });
export const neighbour = aunt.with({ hair: 'rollers' });
export const sister = girl.with({ clothes: 'pyjamas', colour: '#ffb8c8', hat: 'nightcap', hatColour: '#ff9fb2' });
export const drunk = uncle.with({ hair: 'spiky', colour: '#e8d2a8', second: '#8a5a3a', extras: ['redCheeks', 'redNose'] });
export const stranger = thief;

export const screaming = (): Picture => baby.bust('crying', 104);
export const content = (size = 100): Picture => baby.bust('delighted', size);

// --- the courtyard ----------------------------------------------------------------------------------------------------------

/** The height of the veranda, and of the two rows in the yard. */
export const [VERANDA, YARD, FRONT] = [118, -112, -306];
/** Where each of its pillars stands. */
const PILLARS = [-352, -214, -72, 72, 214, 352];

const [middle, top] = [PLACE.width / 2, PLACE.height / 2];
const tiles = (y: number, colour: string) => line(Array.from({ length: 19 }, (_, i) => `M${i * 40 - 10} ${y}q20 22 40 0`).join(''), colour, 7);

export const courtyard = (): Picture =>
  drawing(
    PLACE.width,
    PLACE.height,
    box(0, 0, PLACE.width, PLACE.height, 0, '#c9ecf0') +
      inset(bush('#6fae4f', 420), -90, 220) +
      inset(bush('#7fbf5a', 460), 330, 190) +
      // The roof, and the wall below it.
      shape('M40 340H680L740 520H-20Z', '#b5563a') +
      [372, 408, 444, 480].map((y) => tiles(y, '#8f3f2c')).join('') +
      box(-10, 506, 740, 24, 8, '#7f3426') +
      box(0, 528, 720, top - VERANDA - 528, 0, '#f4dfba') +
      box(0, 690, 720, top - VERANDA - 690, 0, '#d98f68') +
      PILLARS.map((x) => box(middle + x - 8, 524, 16, top - VERANDA - 520, 3, '#a8382c')).join('') +
      PILLARS.slice(1, -1)
        .map((x) => inset(lantern(46), middle + x - 23, 526))
        .join('') +
      box(0, top - VERANDA, 720, 30, 0, '#c9a888') +
      box(0, top - VERANDA + 24, 720, 14, 0, '#a5826a') +
      // The yard, paved, with moss between the stones.
      box(0, top - VERANDA + 38, 720, 1000, 0, '#e3b48c') +
      scattered(54, 7)
        .map((chance, i) =>
          box(((i * 137) % 760) - 40, top - VERANDA + 60 + Math.floor(i / 6) * 104, 96, 44, 10, i % 3 ? '#dba67c' : lighter('#dba67c', 0.2 * chance)),
        )
        .join('') +
      scattered(16, 9)
        .map((chance, i) => line(`M${(i * 191) % 700} ${800 + chance * 800}l-6 -18m10 18l2 -24m6 24l8 -16`, '#7fae4f', 5))
        .join(''),
  );

const doorway = { width: 116, height: 186 };
export const outside = (): Picture =>
  drawing(
    doorway.width,
    doorway.height,
    box(0, 0, doorway.width, doorway.height, 4, '#a9dcf2') + box(0, 130, doorway.width, 56, 0, '#cfc2ae') + oval(30, 130, 46, 26, '#8cc98a'),
  );
export const gate = (): Picture =>
  drawing(
    doorway.width,
    doorway.height,
    box(0, 0, doorway.width, doorway.height, 4, '#b8332c') +
      line(`M58 4V182`, '#8a2420', 5) +
      [34, 82].map((x) => dot(x, 96, 9, '#ffc83d') + dot(x, 96, 4, '#b8332c')).join('') +
      [24, 44, 72, 92].map((x) => [24, 50].map((y) => dot(x, y, 4, '#ffc83d')).join('')).join(''),
  );

export const chest = (open: boolean): Picture => wardrobe(open, '#8f5a3a');

/** A kang: a brick bed. Somebody lies in it, or a great many cushions. */
export const bedstead = (): Picture =>
  drawing(
    138,
    74,
    box(0, 20, 138, 54, 4, '#c47a58') +
      line('M0 38H138M0 56H138M34 20V38M92 20V38M62 38V56M110 38V56M34 56V74M92 56V74', '#a5603f', 3) +
      box(0, 12, 138, 14, 5, '#f0e2c4'),
  );
export const quilt = (): Picture =>
  drawing(
    138,
    74,
    shape('M6 70Q-2 26 40 18Q96 -6 126 26Q142 44 134 70Z', '#7fbf5a') +
      line('M28 66Q26 36 54 24M70 68Q70 34 92 18M106 68Q112 44 124 32', '#5f9a44', 5) +
      dot(48, 48, 8, '#ffe27a') +
      dot(90, 50, 8, '#ff9fb2') +
      line('M4 70H134', '#fff6e0', 7),
  );

export const jar = (): Picture =>
  drawing(
    110,
    104,
    shape('M12 22H98Q120 66 88 100H22Q-10 66 12 22Z', '#7f5a44') +
      line('M14 44Q55 56 96 44', shaded('#7f5a44', 0.25), 5) +
      oval(55, 20, 48, 12, '#b98a5f') +
      box(46, 4, 18, 12, 5, '#8f6644'),
  );

export const television = (on: boolean): Picture =>
  drawing(
    150,
    176,
    box(8, 112, 134, 62, 6, '#a5603f') +
      box(18, 124, 54, 40, 3, '#8f4f34') +
      box(78, 124, 54, 40, 3, '#8f4f34') +
      inset(oldTelevision(), 12, -2, 126) +
      (on ? inset(icon('rainbow', 56), 34, 40) : ''),
  );

/** Somebody small on somebody's back. */
export const riding = (mount: Picture, x: number, y: number): Picture =>
  drawing(mount.width, mount.height + 40, inset(content(72), x, y) + inset(mount, 0, 40));

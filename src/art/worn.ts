import { Picture } from '../engine';
import { box, inset, line, moved, oval } from './drawing';
import { shaded } from './palette';
import { type Look, type Part, person } from './people';
import { sleeveOf, trousersOf } from './people/body';
import { garmentOf } from './people/clothes';
import { withoutSkin } from './people/cut';
import { hairOf, rearHairOf } from './people/hair';
import { bagOf, glovesOf } from './people/jewels';
import { type Hat, hatOf } from './people/wear';

// What people wear, without the people: to be dragged onto somebody, who then has exactly that on.

/** The clothes of a look, as if they hung on a line. */
export function clothesAlone(look: Pick<Look, 'clothes' | 'colour' | 'second' | 'woman' | 'bottom'>, size = 150): Picture {
  const { clothes = 'tShirt', colour = '#4f9dde', second = '#46557a', woman = false, bottom } = look;
  const shapes = withoutSkin(`alone ${clothes} ${colour} ${second} ${woman} ${!bottom}`, colour, (skin) => {
    const { behind = '', trunk, front, sleeves, legs } = garmentOf(clothes, { skin, colour, second, woman, belly: false, stance: 'standing' });
    const arms = sleeveOf('down', -1, sleeves, woman) + sleeveOf('down', 1, sleeves, woman);
    return behind + (bottom ? '' : trousersOf('standing', legs)) + trunk + front + arms;
  });
  return cut(cuts[clothes] ?? [38, 196, 184, 184], shapes, size);
}

/** A hair style, to be put on like a wig. */
export function hairAlone(
  { hair = 'parted', rearHair = null, hairColour = '#35231d' }: Pick<Look, 'hair' | 'rearHair' | 'hairColour'>,
  size = 150,
): Picture {
  const [top, side] = rearHair ? [0, rearHair === 'veryLong' ? 970 : 820] : hair === 'shock' ? [-190, 780] : [-50, 600];
  const shapes = (rearHair ? rearHairOf(rearHair, shaded(hairColour, 0.12)) : '') + hairOf(hair, hairColour);
  return cut([384 - side / 2, top, side, side], shapes, size);
}

type View = readonly [x: number, y: number, width: number, height: number];

/** Where on a figure's canvas the pieces are; a name of its own holds over the name of its part. */
const cuts: Readonly<Record<string, View>> = {
  cocktail: [72, 204, 116, 124],
  sundress: [72, 204, 116, 128],
  gown: [58, 204, 144, 168],
  wedding: [50, 204, 160, 174],
  dress: [62, 196, 136, 138],
  qipao: [66, 196, 128, 154],
  shoes: [82, 347, 96, 32],
  longBoots: [82, 311, 96, 67],
  wellies: [80, 320, 100, 57],
  bunnies: [82, 330, 96, 46],
  flippers: [54, 347, 152, 31],
  socks: [92, 308, 76, 64],
  stockings: [92, 286, 76, 86],
  fishnets: [92, 286, 76, 86],
  bottom: [72, 262, 116, 74],
  tutu: [54, 262, 152, 70],
  jeans: [88, 262, 84, 92],
  coat: [58, 200, 144, 114],
  necklace: [98, 198, 64, 60],
};

/** Any piece of a look as a thing of its own, cut to its edges; `size` is its longer side. Make-up is seen in a mirror. */
export function alone(part: Part, look: Look, size = 150): Picture {
  const { hat, hatColour = '#f4f4f7', bag, gloves } = look;
  if (part === 'clothes') return clothesAlone(look, size);
  if (part === 'hair') return hairAlone(look, size);
  if (part === 'hat' && hat) return hatAlone(hat, hatColour, size);
  if (part === 'head') return inMirror(look, size);
  if (part === 'bag' && bag) {
    const { front, behind = '', worn } = bagOf(...bag);
    return worn ? cut([60, 172, 140, 136], behind + front, size) : cut([-35, -9, 70, 72], front, size);
  }
  if (part === 'gloves' && gloves) {
    // Those with fingers spread them.
    const [name, colour] = gloves;
    const [arm, apart, view] =
      ({ short: ['wave', 138, [148, 148, 102, 62]], opera: ['wave', 92, [104, 148, 146, 104]], rubber: ['wave', 118, [128, 148, 122, 86]] } as const)[
        name as 'short'
      ] ?? (['down', 46, [100, 264, 104, 56]] as const);
    const [left, right] = glovesOf(name, arm, arm, colour, true);
    return cut(view, moved(apart, 0, left) + right, size);
  }
  const piece = person(look).piece(part, 'standing');
  if (!piece) throw new Error(`nothing to show of ${part}`);
  const name = (look[part as 'shoes'] ?? [part])[0];
  // Off the neck, a chain is closed.
  const clasp = part === 'necklace' ? line('M108 208Q112 201 130 201Q148 201 152 208', shaded(look.necklace?.[1] ?? '', 0.3), 3) : '';
  return cut(cuts[name] ?? cuts[part] ?? [0, 0, 260, 380], clasp + inset(piece, 0, 0), size);
}

function cut([x, y, width, height]: View, shapes: string, size: number): Picture {
  const scale = size / Math.max(width, height);
  return Picture.of(
    Math.round(width * scale),
    Math.round(height * scale),
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${width} ${height}">${shapes}</svg>`,
  );
}

/** A face in a hand mirror. */
function inMirror(look: Look, size: number): Picture {
  const seen = person({ ...look, rearHair: null, clothes: 'underwear' }).whole();
  const frame = '#f083ab';
  return cut(
    [52, 40, 156, 212],
    box(118, 200, 24, 50, 12, frame) +
      oval(130, 128, 76, 84, frame) +
      oval(130, 128, 66, 74, '#d8f0ff') +
      `<defs><clipPath id="glass"><ellipse cx="130" cy="128" rx="66" ry="74"/></clipPath></defs><g clip-path="url(#glass)">${inset(seen, 0, 6)}</g>` +
      line('M86 92Q94 74 112 66', '#ffffff', 6, 'opacity=".7"'),
    size,
  );
}

/** The left edge, the upper edge and the size of the square that holds a hat. */
const views: Partial<Record<Hat, readonly [x: number, y: number, size: number]>> = {
  veil: [-66, 50, 900],
  hood: [69, 40, 630],
  bridalCloth: [74, 64, 620],
  headscarf: [114, 60, 540],
  straw: [84, -170, 600],
  fedora: [104, -150, 560],
  witch: [84, -200, 600],
  graduate: [84, -180, 600],
  lotusCrown: [124, -110, 520],
  santa: [174, -130, 520],
  phoenix: [170, 0, 430],
  headphones: [134, 20, 500],
  mandarin: [10, -200, 750],
  bow: [420, 40, 200],
  flower: [455, 110, 172],
  nurse: [240, -60, 290],
  tiara: [230, -40, 310],
  crown: [210, -90, 350],
  halo: [230, -130, 310],
  nightcap: [190, 0, 540],
};

export function hatAlone(hat: Hat, colour: string, size = 120): Picture {
  const { front, behind = '' } = hatOf(hat, colour);
  const [x, y, wide] = views[hat] ?? [134, -120, 500];
  return Picture.of(size, size, `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${wide} ${wide}">${behind}${front}</svg>`);
}

import { Picture } from '../engine';
import { drawing } from './drawing';
import { shaded } from './palette';
import type { Look } from './people';
import { legsOf, sleeveOf } from './people/body';
import { garmentOf } from './people/clothes';
import { hairOf, rearHairOf } from './people/hair';
import { type Hat, hatOf } from './people/wear';

// What people wear, without the people: to be dragged onto somebody, who then has exactly that on.

/** Stands for skin, and is cut away. */
const nobody = '#fe01fd';
const cut = new Set([0, 0.1, 0.16, 0.3].map((by) => shaded(nobody, by)));

/** The clothes of a look, as if they hung on a line. */
export function clothesAlone(look: Pick<Look, 'clothes' | 'colour' | 'second' | 'woman'>, size = 150): Picture {
  const { clothes = 'tShirt', colour = '#4f9dde', second = '#46557a', woman = false } = look;
  const garment = garmentOf(clothes, { skin: nobody, colour, second, woman, belly: false, stance: 'standing' });
  const shapes =
    (garment.behind ?? '') +
    legsOf('standing', nobody, { ...garment.legs, feet: false }) +
    garment.trunk +
    garment.front +
    sleeveOf('down', -1, garment.sleeves, woman) +
    sleeveOf('down', 1, garment.sleeves, woman);
  const mask = shapes
    .replace(/(fill|stroke)="(#[0-9a-f]{3,6})"/g, (_, what, fill) => `${what}="${cut.has(fill) ? '#000' : '#fff'}"`)
    .replace(/ opacity="[^"]*"/g, '');
  const id = `worn-${clothes}-${[colour, second].join('').replaceAll('#', '')}${woman ? 'w' : ''}`;
  return drawing(
    184,
    184,
    `<defs><mask id="${id}" maskUnits="userSpaceOnUse" x="0" y="0" width="260" height="380">${mask}</mask></defs><g transform="translate(-38 -196)"><g mask="url(#${id})">${shapes}</g></g>`,
  ).sized(size);
}

/** A hair style, to be put on like a wig. */
export function hairAlone(
  { hair = 'parted', rearHair = null, hairColour = '#35231d' }: Pick<Look, 'hair' | 'rearHair' | 'hairColour'>,
  size = 150,
): Picture {
  const long = rearHair === 'veryLong' ? 950 : 800;
  const scale = 184 / (long + 20);
  const middle = 92 - 384 * scale;
  return drawing(
    184,
    184,
    `<g transform="translate(${middle.toFixed(2)} 4) scale(${scale.toFixed(4)})">${rearHair ? rearHairOf(rearHair, shaded(hairColour, 0.12)) : ''}${hairOf(hair, hairColour)}</g>`,
  ).sized(size);
}

/** The left edge, the upper edge and the size of the square that holds a hat. */
const views: Partial<Record<Hat, readonly [x: number, y: number, size: number]>> = {
  veil: [-66, 50, 900],
  hood: [69, 40, 630],
  bridalCloth: [74, 64, 620],
  headscarf: [114, 60, 540],
  straw: [84, -170, 600],
  cone: [84, -170, 600],
  fedora: [104, -150, 560],
  witch: [84, -200, 600],
  graduate: [84, -180, 600],
  lotusCrown: [124, -110, 520],
  santa: [174, -130, 520],
  phoenix: [170, 0, 430],
  headphones: [134, 20, 500],
  goldBand: [110, -60, 550],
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

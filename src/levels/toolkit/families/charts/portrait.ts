import { both, box, dot, drawing, each, line, moved, oval, shape } from '../../../../art/drawing';
import { darker, lighter, shaded } from '../../../../art/palette';
import { beastOf, type Kind } from '../../../../art/people/beasts';
import { faceOf, type Mood } from '../../../../art/people/face';
import { toonPart } from '../../../../art/people/toon';
import type { Picture } from '../../../../engine';

// Head and shoulders for charts of relations. All is drawn around a head between 212 and 556, from 140 down to 592.

/** Who sits for a portrait. What they wear is given as shapes, each over the one before. */
export interface Sitter {
  /** The wall behind. */
  readonly paper: string;
  readonly skin?: string;
  readonly kind?: Kind;
  /** A head that nobody else has. */
  readonly skull?: string;
  readonly mood?: Mood;
  readonly woman?: boolean;
  /** Their colour; `null` leaves them to `face`. */
  readonly brows?: string | null;
  readonly iris?: string;
  readonly lips?: string;
  /** Narrower in the shoulders, with more room for the head. */
  readonly child?: boolean;
  /** Of the head; 1 is usual. */
  readonly breadth?: number;
  /** Between wall and shoulders. */
  readonly behind?: string;
  readonly clothes: string;
  /** On the skin, below eyes and mouth. */
  readonly skinDeep?: string;
  /** Over eyes and mouth. */
  readonly face?: string;
  readonly hair?: string;
  /** Over everything. */
  readonly front?: string;
  /** Where the picture begins: the higher the hat, the less. */
  readonly top?: number;
  /** Where it ends. */
  readonly foot?: number;
}

export const SKIN = '#f8cfac';

export function portrait(sitter: Sitter): Picture {
  const { paper, skin = SKIN, kind, mood = 'calm', woman = false, child = false, brows = '#2b2029', iris = '#4b2a20', lips, breadth = 1 } = sitter;
  const { top = child ? 20 : 50, foot = child ? 764 : 790, behind = '', clothes, skinDeep = '', face = '', hair = '', front = '' } = sitter;
  const features = {
    brows: brows ?? skin,
    iris,
    lashes: woman,
    lips: lips ?? (woman ? '#d9455f' : null),
    painted: woman && lips !== undefined,
    eyesUp: 0,
  };
  const skull = sitter.skull ?? (kind ? beastOf(kind, skin) : toonPart('head', 'head', skin));
  const head = skull + skinDeep + faceOf(mood, features) + face + hair;
  const neck = shape('M330 560H438V660Q384 706 330 660Z', shaded(skin, 0.16));
  const scale = 170 / (foot - top);
  return drawing(
    150,
    170,
    box(0, 0, 150, 170, 0, paper) +
      dot(75, 78, 66, lighter(paper, 0.4)) +
      `<g transform="translate(${75 - 384 * scale * 1.06} ${-top * scale}) scale(${scale * 1.06} ${scale})">` +
      behind +
      (child ? moved(50, 86, neck + clothes, 'scale(.87)') : neck + clothes) +
      (breadth === 1 ? head : moved(384 * (1 - breadth), 0, head, `scale(${breadth} 1)`)) +
      `${front}</g>`,
  );
}

export const paired = (shapes: string): string => both(768, shapes);

// Noses and brows are what families share.

export const roundNose = (skin = SKIN): string =>
  oval(384, 468, 40, 28, shaded(skin, 0.2)) + oval(384, 462, 36, 25, shaded(skin, 0.08)) + oval(372, 454, 11, 7, '#fff', 'opacity=".6"');
export const thickBrows = (colour: string, tilt = 0, width = 25): string =>
  paired(line(`M250 ${350 - tilt}Q300 ${322 - tilt / 2} 352 ${348 + tilt}`, colour, width));
export const freckles = paired(each([262, 284, 306], (x, i) => dot(x, 474 + (i % 2) * 14, 8, '#c0703c', 'opacity=".75"')));

// Clothes. A shoulder line for men and a narrower one for women.

export const shoulders = (woman: boolean) =>
  woman
    ? 'M150 830Q146 704 262 672L330 646Q384 676 438 646L506 672Q622 704 618 830Z'
    : 'M100 830Q100 702 240 668L326 642Q384 676 442 642L528 668Q668 702 668 830Z';

/** Anything with a round neck. */
export const jumper = (colour: string, woman = false): string =>
  shape(shoulders(woman), colour) + line('M318 648Q384 706 450 648', lighter(colour, 0.3), 20) + folds(colour);

const folds = (colour: string) => paired(line('M214 830Q206 770 222 738', shaded(colour, 0.22), 8));

/** A shirt with its collar open or with a tie. */
export const shirt = (colour: string, collar: string, tie: string | null = null): string =>
  shape(shoulders(false), colour) +
  folds(colour) +
  (tie
    ? shape('M362 690H406L418 830H350Z', tie) + shape('M356 672H412L402 706H366Z', darker(tie, 0.2))
    : shape('M340 650L384 740L428 650Z', shaded(SKIN, 0.1))) +
  paired(shape('M328 628L380 688L320 740L288 662Z', collar));

/** A jacket over a shirt. */
export const suit = (colour: string, under: string, tie: string | null): string =>
  shape(shoulders(false), colour) +
  shape('M322 642Q384 676 446 642L424 830H344Z', under) +
  (tie ?? '') +
  paired(shape('M322 636L372 830H330L268 742L292 722L270 700Z', shaded(colour, 0.28)));

export const bowTie = (colour: string): string =>
  shape('M384 692L310 656V730ZM384 692L458 656V730Z', colour) + dot(384, 692, 17, darker(colour, 0.2));

/** Of a woman, with a deep neck. */
export const blouse = (colour: string, edge: string, skin = SKIN): string =>
  shape(shoulders(true), colour) +
  shape('M322 640L384 762L446 640Z', shaded(skin, 0.08)) +
  line('M320 644L384 766L448 644', edge, 18) +
  folds(colour);

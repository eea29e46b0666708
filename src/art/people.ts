import type { Picture } from '../engine';
import { box, dot, drawing, each, inset, moved, shape } from './drawing';
import { darker, shaded } from './palette';
import { beastOf, eyesUp, type Kind } from './people/beasts';
import { type Arm, armOf, handOf, legsOf, type Pose, type Stance, sleeveOf, trousersOf } from './people/body';
import { type Clothes, type Garment, garmentOf } from './people/clothes';
import { withoutSkin } from './people/cut';
import { AROUND_MOUTH, faceOf, type Mood, speaking } from './people/face';
import { type Hair, hairOf, napeOf, type RearHair, rearHairOf } from './people/hair';
import { type Bag, bagOf, type Gloves, glovesOf, type Necklace, necklaceOf } from './people/jewels';
import { type Bottom, bottomOf, type Coat, coatOf } from './people/layers';
import { type MakeUp, makeUpOf } from './people/makeUp';
import { type Shoes, type Socks, shoesOf, socksOf } from './people/shoes';
import { toonPart } from './people/toon';
import { type Extra, extraOf, type Hat, hatOf } from './people/wear';

export type { Arm, Bag, Bottom, Clothes, Coat, Extra, Gloves, Hair, Hat, Kind, MakeUp, Mood, Necklace, Pose, RearHair, Shoes, Socks, Stance };

/** Every picture of a person has this size, so that layers lie on each other and poses can be swapped. Lying ones have it turned. */
export const FIGURE = { width: 260, height: 380 } as const;

const poses = {
  standing: {},
  cheering: { left: 'up', right: 'up' },
  waving: { right: 'wave' },
  pointingLeft: { left: 'out' },
  pointingRight: { right: 'out' },
  pointingUp: { right: 'raised' },
  handsOnHips: { left: 'hip', right: 'hip' },
  holding: { left: 'front', right: 'front' },
  carrying: { left: 'carry', right: 'carry' },
  offering: { right: 'aside' },
  shrugging: { left: 'aside', right: 'aside' },
  thinking: { left: 'hip', right: 'chin' },
  phoning: { right: 'ear' },
  saluting: { right: 'salute' },
  /** With the arms a little away from the body, for whoever is being dressed. */
  modelling: { left: 'away', right: 'away' },
  crossedArms: { left: 'crossed', right: 'crossed' },
  handOnHeart: { right: 'heart' },
  gasping: { left: 'mouth', right: 'mouth' },
  hidingFace: { left: 'face', right: 'face' },
  sitting: { stance: 'sitting', left: 'front', right: 'front' },
  walking1: { stance: 'stepLeft', right: 'front' },
  walking2: { stance: 'stepRight', left: 'front' },
  dancing1: { stance: 'stepLeft', left: 'up', right: 'hip' },
  dancing2: { stance: 'stepRight', left: 'hip', right: 'up' },
  lying: { lying: true },
  back: { back: true },
} satisfies Record<string, Pose>;

export type PoseName = keyof typeof poses;

/** What a person looks like. Everything has a plain default; `null` takes away. */
export interface Look {
  /** Animals, spirits and machines have heads of their own, in the colour of `skin`; people have none of these. */
  readonly kind?: Kind | null;
  readonly hair?: Hair;
  readonly rearHair?: RearHair | null;
  readonly hairColour?: string;
  readonly skin?: string;
  readonly eyeColour?: string;
  readonly woman?: boolean;
  readonly age?: 'adult' | 'child' | 'baby';
  readonly belly?: boolean;
  readonly clothes?: Clothes;
  readonly colour?: string;
  /** Of trousers, belts, ribbons or patterns, as the clothes have them. */
  readonly second?: string;
  readonly beard?: 'moustacheTwirl' | 'fullBeard' | 'chin' | 'chinMoustache' | 'longBeard' | null;
  readonly hat?: Hat | null;
  readonly hatColour?: string;
  readonly extras?: readonly Extra[];
  readonly makeUp?: MakeUp | null;
  /** A skirt or trousers instead of what the clothes have. */
  readonly bottom?: Coloured<Bottom> | null;
  /** Over the clothes. */
  readonly coat?: Coloured<Coat> | null;
  /** Instead of the shoes of the clothes. */
  readonly shoes?: Coloured<Shoes> | null;
  readonly socks?: Coloured<Socks> | null;
  readonly gloves?: Coloured<Gloves> | null;
  readonly necklace?: Coloured<Necklace> | null;
  /** In the hand on the right, or on the back. */
  readonly bag?: Coloured<Bag> | null;
}

type Coloured<Name> = readonly [name: Name, colour: string];

/** What can lie over a figure on its own, from the body outwards. */
export const parts = ['body', 'socks', 'shoes', 'clothes', 'bottom', 'coat', 'necklace', 'head', 'hair', 'hat', 'gloves', 'bag'] as const;
export type Part = (typeof parts)[number];

/** Of these, something may hang behind the body; the first hangs farthest back. */
export const partsBehind = ['hat', 'hair', 'clothes', 'bag'] as const satisfies readonly Part[];

const plain = {
  kind: null,
  hair: 'sideCombed',
  rearHair: null,
  hairColour: '#35231d',
  skin: '#f8cfac',
  eyeColour: '#4b2a20',
  woman: false,
  age: 'adult',
  belly: false,
  clothes: 'tShirt',
  colour: '#4f9dde',
  second: '#46557a',
  beard: null,
  hat: null,
  hatColour: '#f4f4f7',
  extras: [],
  makeUp: null,
  bottom: null,
  coat: null,
  shoes: null,
  socks: null,
  gloves: null,
  necklace: null,
  bag: null,
} satisfies Required<Look>;

const bare = { clothes: 'underwear', colour: '#fffaf5', second: '#ff8fa8' } as const;

/** How much smaller a body is under a head of the same size. */
const growth = { adult: [1, 1], child: [0.78, 0.72], baby: [0.72, 0.54] } as const;

const GROUND = 372;

/** From the soles to the middle of a figure's picture. */
export const STANDS = GROUND - FIGURE.height / 2;

/** One person in every mood and pose, whole or in layers: the body, on it the head, on that the arms. */
export class Person {
  private readonly is: Required<Look>;
  /** Short bodies let the head down. */
  private readonly sink: number;

  constructor(readonly look: Look) {
    this.is = { ...plain, ...(look.kind && { hair: 'bald' }), ...look };
    this.sink = Math.round((GROUND - 206) * (1 - growth[this.is.age][1]));
  }

  /** Someone who differs in a detail, or the same person in other clothes. */
  with(change: Look): Person {
    return new Person({ ...this.look, ...change });
  }

  /** All of it. A thing in the hand lies under the fingers. */
  whole(mood: Mood = 'calm', pose: PoseName | Pose = 'standing', thing?: Picture): Picture {
    const p = poseOf(pose);
    return framed(p, this.bodyShapes(p) + this.headShapes(mood, p) + this.armShapes(p, thing));
  }

  body(pose: PoseName | Pose = 'standing'): Picture {
    const p = poseOf(pose);
    return framed(p, this.bodyShapes(p));
  }

  head(mood: Mood = 'calm', pose: PoseName | Pose = 'standing'): Picture {
    const p = poseOf(pose);
    return framed(p, this.headShapes(mood, p));
  }

  /** Only the mouth, open, on the canvas of the whole: over a head of any mood it speaks. */
  mouth(): Picture {
    const { x, y, width, height } = AROUND_MOUTH;
    const over = each(this.is.extras, (extra) => extraOf(extra).over);
    const cut = `<clipPath id="m">${box(x, y, width, height, 50, '#000')}</clipPath>`;
    return framed({}, this.onHead(`${cut}<g clip-path="url(#m)">${this.faceShapes('speaking')}${over}</g>`));
  }

  arms(pose: PoseName | Pose = 'standing', thing?: Picture): Picture {
    const p = poseOf(pose);
    return framed(p, this.armShapes(p, thing));
  }

  /** Head and shoulders, for cards and windows. */
  bust(mood: Mood = 'calm', size = 200): Picture {
    const still: Pose = {};
    const shapes = this.bodyShapes(still) + this.headShapes(mood, still) + this.armShapes(still);
    const { kind, hat, hair } = this.is;
    // Ears, hats and buns need the air above; all others come nearer.
    const high = kind || hat || ['bun', 'topKnot', 'mohawk', 'afro', 'spiky', 'shock'].includes(hair);
    const side = high ? 246 : 220;
    return drawing(side, side, `<g transform="translate(${side / 2 - 130} ${(high ? 0 : -38) - this.sink})">${shapes}</g>`).sized(size);
  }

  /** Where a thing in the hand lies, in the units of a node that shows the figure. */
  handAt(pose: PoseName | Pose, side: 'left' | 'right' | 'both' = 'both'): { x: number; y: number } {
    const [x, y] = this.grip(poseOf(pose), side);
    return { x: x - FIGURE.width / 2, y: FIGURE.height / 2 - y };
  }

  private grip({ left = 'down', right = 'down' }: Pose, side: 'left' | 'right' | 'both'): readonly [number, number] {
    const [a, b] = [handOf(left, -1), handOf(right, 1)];
    const [x, y] = side === 'left' ? a : side === 'right' ? b : [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2];
    const [wide, high] = growth[this.is.age];
    return [130 + (x - 130) * wide, GROUND + (y - GROUND) * high];
  }

  /**
   * One piece on the canvas of the whole, to be laid over the others in the order of `parts`. The body wears underwear,
   * the head its make-up; both come without hair and shoes. Null where nothing of the kind is worn.
   */
  piece(part: Part, pose: PoseName | Pose = 'modelling', mood: Mood = 'calm'): Picture | null {
    const p = poseOf(pose);
    const shapes = this.pieceShapes(part, p, mood);
    return shapes ? framed(p, shapes) : null;
  }

  /** What of a piece hangs behind the body: long hair, a veil, a cape, a rucksack. */
  behind(part: (typeof partsBehind)[number], pose: PoseName | Pose = 'modelling'): Picture | null {
    const p = poseOf(pose);
    const { rearHair, hairColour, hat, hatColour, bag } = this.is;
    let shapes = '';
    if (part === 'hair' && rearHair) shapes = this.onHead(rearHairOf(rearHair, hairColour));
    else if (part === 'hat' && hat) shapes = this.onHead(hatOf(hat, hatColour).behind ?? '');
    else if (part === 'clothes') shapes = this.grown(this.garment(p).behind ?? '');
    else if (part === 'bag' && bag) shapes = this.grown(bagOf(...bag).behind ?? '');
    return /<(path|rect|ellipse|circle)/.test(shapes) ? framed(p, shapes) : null;
  }

  private pieceShapes(part: Part, pose: Pose, mood: Mood): string {
    const { skin, woman, hair, hairColour, hat, hatColour, bottom, coat, shoes, socks, gloves, necklace, extras } = this.is;
    const { stance = 'standing', left = 'down', right = 'down' } = pose;
    switch (part) {
      case 'body': {
        const undressed = person({ ...bare, skin, woman, age: this.is.age, belly: this.is.belly });
        return undressed.bodyShapes(pose) + undressed.armShapes(pose);
      }
      case 'clothes':
        return this.grown(this.clothesAround(pose));
      case 'head':
        return this.onHead(this.faceShapes(mood) + each(extras, (extra) => extraOf(extra).over));
      case 'hair':
        return hair === 'bald' ? '' : this.onHead(hairOf(hair, hairColour));
      case 'hat':
        return hat ? this.onHead(hatOf(hat, hatColour).front) : '';
      case 'socks':
        return socks ? this.grown(socksOf(...socks, stance)) : '';
      case 'shoes':
        return shoes ? this.grown(shoesOf(...shoes, stance)) : '';
      case 'bottom':
        return bottom ? this.grown(bottomOf(...bottom, stance)) : '';
      case 'coat': {
        if (!coat) return '';
        const { front, sleeves } = coatOf(...coat);
        return this.grown(front + (sleeves ? sleeveOf(left, -1, sleeves, woman) + sleeveOf(right, 1, sleeves, woman) : ''));
      }
      case 'necklace':
        return necklace ? this.grown(necklaceOf(...necklace)) : '';
      case 'gloves':
        return gloves ? this.grown(glovesOf(gloves[0], left, right, gloves[1], woman).join('')) : '';
      case 'bag':
        return this.bagShapes(pose);
    }
  }

  /** The clothes with holes for neck, arms and hands. */
  private clothesAround(pose: Pose): string {
    const { clothes, colour, second, woman, belly } = this.is;
    const { stance = 'standing', left = 'down', right = 'down' } = pose;
    return withoutSkin([clothes, colour, second, woman, belly, stance, left, right].join(' '), colour, (skin) => {
      const { trunk, front, sleeves, legs } = this.garment(pose, skin);
      return trousersOf(stance, legs) + trunk + front + armOf(left, -1, skin, sleeves, woman) + armOf(right, 1, skin, sleeves, woman);
    });
  }

  private garment(pose: Pose, skin = this.is.skin): Garment {
    const { colour, second, woman, belly, clothes, bottom, shoes } = this.is;
    const garment = garmentOf(clothes, { skin, colour, second, woman, belly, stance: pose.stance ?? 'standing' });
    return { ...garment, legs: { ...garment.legs, ...(bottom && { length: 0 }), ...(shoes && { shoes: null, boots: false }) } };
  }

  private bodyShapes(pose: Pose): string {
    const { skin, hairColour, rearHair, hat, hatColour, bottom, coat, shoes, socks, necklace, bag } = this.is;
    const stance = pose.stance ?? 'standing';
    const garment = this.garment(pose);
    const behindHead = (hat ? (hatOf(hat, hatColour).behind ?? '') : '') + (rearHair ? rearHairOf(rearHair, hairColour) : '');
    const behind = (garment.behind ?? '') + (bag ? (bagOf(...bag).behind ?? '') : '');
    const neck = shape('M117 186H143V212Q130 220 117 212Z', shaded(skin, 0.16));
    const body =
      (pose.back ? '' : behind) +
      legsOf(stance, skin, garment.legs, socks ? socksOf(...socks, stance) : '') +
      (shoes ? shoesOf(...shoes, stance) : '') +
      neck +
      garment.trunk +
      (pose.back ? '' : garment.front) +
      (bottom ? bottomOf(...bottom, stance) : '') +
      (pose.back ? behind : (coat ? coatOf(...coat).front : '') + (necklace ? necklaceOf(...necklace) : ''));
    const grown = this.grown(body);
    return pose.back ? grown : this.onHead(behindHead) + grown;
  }

  /** The head without its hair. */
  private faceShapes(mood: Mood | 'speaking'): string {
    const { kind, skin, hair, hairColour, eyeColour, woman, beard, extras, makeUp } = this.is;
    const painted = makeUp ? makeUpOf(makeUp) : null;
    const worn = extras.map(extraOf);
    const features = {
      brows: kind ? darker(skin, 0.5) : hair === 'bald' ? '#4a342c' : darker(hairColour, 0.15),
      iris: eyeColour,
      lashes: woman,
      lips: painted?.lips ?? (woman && !kind ? '#d9455f' : null),
      painted: painted !== null,
      eyesUp: (kind && eyesUp[kind]) ?? 0,
    };
    return (
      (kind ? beastOf(kind, skin) : toonPart('head', 'head', skin)) +
      each(worn, ({ under }) => under) +
      (painted?.under ?? '') +
      (beard ? toonPart('beard', beard, hairColour) : '') +
      (mood === 'speaking' ? speaking(features) : faceOf(mood, features)) +
      (painted?.over ?? '')
    );
  }

  private headShapes(mood: Mood, pose: Pose): string {
    const { kind, skin, hair, hairColour, rearHair, hat, hatColour, extras } = this.is;
    const onTop = hat ? hatOf(hat, hatColour) : null;
    if (pose.back) {
      const skull = kind ? beastOf(kind, skin) + dot(384, 400, 184, skin) : toonPart('head', 'head', skin);
      const hanging = (rearHair ? rearHairOf(rearHair, hairColour) : '') + (onTop?.behind ?? '');
      return this.onHead(skull + napeOf(hair, hairColour) + hanging + hairOf(hair, hairColour) + (onTop?.front ?? ''));
    }
    const over = each(extras, (extra) => extraOf(extra).over);
    return this.onHead(this.faceShapes(mood) + hairOf(hair, hairColour) + over + (onTop?.front ?? ''));
  }

  private armShapes(pose: Pose, thing?: Picture): string {
    const { skin, woman, coat, gloves } = this.is;
    const sleeves = (coat && coatOf(...coat).sleeves) ?? this.garment(pose).sleeves;
    const { left = 'down', right = 'down' } = pose;
    const covered = gloves ? glovesOf(gloves[0], left, right, gloves[1], woman).join('') : '';
    const arms = this.grown(armOf(left, -1, skin, sleeves, woman) + armOf(right, 1, skin, sleeves, woman) + covered) + this.bagShapes(pose);
    if (!thing) return arms;
    const [x, y] = this.grip(pose, right === left ? 'both' : left === 'down' ? 'right' : 'left');
    return inset(thing, x - thing.width / 2, y - thing.height * 0.62) + arms;
  }

  private bagShapes(pose: Pose): string {
    const { bag } = this.is;
    if (!bag) return '';
    const { front, worn } = bagOf(...bag);
    return worn ? this.grown(front) : moved(...this.grip(pose, 'right'), front);
  }

  private grown(shapes: string): string {
    const [wide, high] = growth[this.is.age];
    return wide === 1 ? shapes : `<g transform="translate(${130 * (1 - wide)} ${GROUND * (1 - high)}) scale(${wide} ${high})">${shapes}</g>`;
  }

  private onHead(shapes: string): string {
    return `<g transform="translate(1.4 ${20 + this.sink}) scale(.335 .31)">${shapes}</g>`;
  }
}

export const person = (look: Look): Person => new Person(look);

const poseOf = (pose: PoseName | Pose): Pose => (typeof pose === 'string' ? poses[pose] : pose);

function framed({ lying }: Pose, shapes: string): Picture {
  const { width, height } = FIGURE;
  return lying ? drawing(height, width, `<g transform="translate(0 ${width}) rotate(-90)">${shapes}</g>`) : drawing(width, height, shapes);
}

export const poseNames = Object.keys(poses) as PoseName[];

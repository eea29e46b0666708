import type { Picture } from '../engine';
import { dot, drawing, inset, shape } from './drawing';
import { darker, shaded } from './palette';
import { beastOf, eyesUp, type Kind } from './people/beasts';
import { type Arm, armOf, handOf, legsOf, type Pose, type Stance } from './people/body';
import { type Clothes, garmentOf } from './people/clothes';
import { faceOf, type Mood } from './people/face';
import { type Hair, hairOf, napeOf, type RearHair, rearHairOf } from './people/hair';
import { toonPart } from './people/toon';
import { type Extra, extraOf, type Hat, hatOf } from './people/wear';

export type { Arm, Clothes, Extra, Hair, Hat, Kind, Mood, Pose, RearHair, Stance };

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
}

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
} satisfies Required<Look>;

/** How much smaller a body is under a head of the same size. */
const growth = { adult: [1, 1], child: [0.78, 0.72], baby: [0.72, 0.54] } as const;

const GROUND = 372;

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
    const high = kind || hat || ['bun', 'topKnot', 'mohawk', 'afro', 'spiky'].includes(hair);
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

  private bodyShapes(pose: Pose): string {
    const { skin, colour, second, woman, belly, clothes, hairColour, rearHair, hat, hatColour } = this.is;
    const stance = pose.stance ?? 'standing';
    const garment = garmentOf(clothes, { skin, colour, second, woman, belly, stance });
    const behindHead = (hat ? (hatOf(hat, hatColour).behind ?? '') : '') + (rearHair ? rearHairOf(rearHair, hairColour) : '');
    const neck = shape('M117 186H143V212Q130 220 117 212Z', shaded(skin, 0.16));
    const body =
      (pose.back ? '' : (garment.behind ?? '')) +
      legsOf(stance, skin, garment.legs) +
      neck +
      garment.trunk +
      (pose.back ? (garment.behind ?? '') : garment.front);
    const grown = this.grown(body);
    return pose.back ? grown : this.onHead(behindHead) + grown;
  }

  private headShapes(mood: Mood, pose: Pose): string {
    const { kind, skin, hair, hairColour, rearHair, eyeColour, woman, beard, hat, hatColour, extras } = this.is;
    const skull = kind ? beastOf(kind, skin) : toonPart('head', 'head', skin);
    const onTop = hat ? hatOf(hat, hatColour) : null;
    if (pose.back) {
      const hanging = (rearHair ? rearHairOf(rearHair, hairColour) : '') + (onTop?.behind ?? '');
      return this.onHead(
        skull + (kind ? dot(384, 400, 184, skin) : '') + napeOf(hair, hairColour) + hanging + hairOf(hair, hairColour) + (onTop?.front ?? ''),
      );
    }
    const worn = extras.map(extraOf);
    const face = faceOf(mood, {
      brows: kind ? darker(skin, 0.5) : hair === 'bald' ? '#4a342c' : darker(hairColour, 0.15),
      iris: eyeColour,
      lashes: woman,
      lips: woman && !kind ? '#d9455f' : null,
      eyesUp: (kind && eyesUp[kind]) ?? 0,
    });
    return this.onHead(
      skull +
        worn.map(({ under }) => under).join('') +
        (beard ? toonPart('beard', beard, hairColour) : '') +
        face +
        hairOf(hair, hairColour) +
        worn.map(({ over }) => over).join('') +
        (onTop?.front ?? ''),
    );
  }

  private armShapes(pose: Pose, thing?: Picture): string {
    const { skin, colour, second, woman, belly, clothes } = this.is;
    const { sleeves } = garmentOf(clothes, { skin, colour, second, woman, belly, stance: 'standing' });
    const { left = 'down', right = 'down' } = pose;
    const arms = this.grown(armOf(left, -1, skin, sleeves, woman) + armOf(right, 1, skin, sleeves, woman));
    if (!thing) return arms;
    const [x, y] = this.grip(pose, right === left ? 'both' : left === 'down' ? 'right' : 'left');
    return inset(thing, x - thing.width / 2, y - thing.height * 0.62) + arms;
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

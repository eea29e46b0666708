import { drawing, inset } from '../../art/drawing';
import { picture } from '../../art/nodes';
import type { Mood, Person, Pose } from '../../art/people';
import { component, type NodeDef, node, type Picture, Skeleton, type TrackKey } from '../../engine';

/** Every figure of a dance. Left and right are those of the picture. */
const poses = {
  rest: [{ left: 'front', right: 'front' }],
  glideL: [{ stance: 'stepLeft', left: 'aside', right: 'hip' }],
  glideR: [{ stance: 'stepRight', left: 'hip', right: 'aside' }],
  hipL: [{ stance: 'stepLeft', left: 'hip', right: 'hip' }],
  hipR: [{ stance: 'stepRight', left: 'hip', right: 'hip' }],
  pointL: [{ stance: 'stepLeft', left: 'up', right: 'hip' }],
  pointR: [{ stance: 'stepRight', left: 'hip', right: 'up' }],
  high: [{ left: 'up', right: 'up' }, 'delighted'],
  highL: [{ stance: 'stepLeft', left: 'up', right: 'up' }, 'delighted'],
  highR: [{ stance: 'stepRight', left: 'up', right: 'up' }, 'delighted'],
  flipL: [{ stance: 'stepLeft', left: 'wave', right: 'front' }],
  flipR: [{ stance: 'stepRight', left: 'front', right: 'wave' }],
  clap: [{ left: 'heart', right: 'heart' }],
  hiccup: [{ stance: 'stepRight', left: 'aside', right: 'mouth' }, 'shocked'],
  stunned: [{ left: 'mouth', right: 'mouth' }, 'shocked'],
} as const satisfies Record<string, readonly [Pose, Mood?]>;

type Figure = keyof typeof poses | 'bows' | 'unmasked';

interface Dance {
  /** Seconds for each figure. */
  readonly beat: number;
  readonly figures: readonly Figure[];
  /** How the whole dancer moves, a value for each figure. */
  readonly ways?: Partial<Record<'x' | 'y' | 'angle', readonly number[]>>;
}

/** Whoever pretends differs by a figure or two. */
const dances: Readonly<Record<string, Dance>> = {
  // A waltz, to the left first. In the dark he begins with the wrong foot.
  arh1: {
    beat: 0.4,
    figures: ['glideL', 'glideL', 'rest', 'glideR', 'glideR', 'rest'],
    ways: { x: [-14, -24, 0, 14, 24, 0], angle: [4, 7, 0, -4, -7, 0] },
  },
  arh3: {
    beat: 0.4,
    figures: ['glideR', 'glideR', 'rest', 'glideL', 'glideL', 'rest'],
    ways: { x: [14, 24, 0, -14, -24, 0], angle: [-4, -7, 0, 4, 7, 0] },
  },
  // With both hands at the hips, until the music is loud enough for more.
  bt1: { beat: 0.4, figures: ['hipL', 'pointL', 'hipR', 'pointR'], ways: { angle: [-3, -3, 3, 3] } },
  wed: { beat: 0.4, figures: ['high', 'highL', 'high', 'highR'], ways: { angle: [0, -3, 0, 3], y: [16, 0, 16, 0] } },
  // Hands and ankles; after a cup, one of them has the hiccups.
  kms1: { beat: 0.35, figures: ['flipL', 'flipR', 'flipL', 'flipR', 'clap', 'rest'], ways: { x: [-8, 8, -8, 8, 0, 0] } },
  kms2: {
    beat: 0.35,
    figures: ['flipL', 'flipR', 'flipL', 'hiccup', 'hiccup', 'rest'],
    ways: { x: [-8, 8, -8, 14, 18, 0], y: [0, 0, 0, 16, 0, 0] },
  },
  caught: { beat: 0.5, figures: ['bows', 'bows'], ways: { angle: [-4, 4] } },
  shocked: { beat: 1, figures: ['stunned'] },
  smug: { beat: 1, figures: ['unmasked'] },
};

const held = () => 0;
/** The last value leads into the first. */
const round = <T>(values: readonly T[]): T[] => [...values, values[0] as T];

/** A masked dancer. */
export function dancer(who: Person, mask: Picture): NodeDef {
  const frames: readonly NodeDef[] = [
    ...Object.entries<readonly [Pose, Mood?]>(poses).map(([name, [pose, mood]]) => picture(name, masked(who.whole(mood, pose), mask))),
    picture('bows', who.whole('shy', 'holding', mask.fitted(116))),
    picture('unmasked', who.whole('smug', 'holding', mask.fitted(116))),
  ];
  const motions = Object.entries(dances).map(([name, { beat, figures, ways = {} }]) => ({
    name,
    length: beat * figures.length,
    tracks: [
      ...frames.map((node) => ({ key: 'active' as const, values: round(figures.map((figure) => Number(figure === node.name))), easing: held, node })),
      ...(['x', 'y', 'angle'] as const).map((key: TrackKey & keyof typeof ways) => ({ key, values: round(ways[key] ?? [0]) })),
    ],
  }));
  return node('dancer', {}, component(Skeleton, { motions }), frames);
}

const masked = (figure: Picture, mask: Picture): Picture =>
  drawing(figure.width, figure.height, inset(figure, 0, 0) + inset(mask, 130 - mask.width / 2, 146 - mask.height / 2));

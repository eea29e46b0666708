import { grandfather, grandmother } from '../../art/cast';
import { drawing, inset } from '../../art/drawing';
import { picture } from '../../art/nodes';
import type { Pose } from '../../art/people';
import { forever } from '../../art/things/moving';
import { silhouette } from '../../art/treatments';
import { at, component, type NodeDef, node, type Picture, Skeleton, type TrackKey } from '../../engine';

/** Who it is comes out when the lights go on. */
export const star = grandmother.with({ hair: 'afro', clothes: 'cocktail', colour: '#ff5fb0', second: '#ffe27a', extras: ['wrinkles', 'glasses'] });

/** The figures of her dances. Left and right are those of the picture. */
const poses = {
  rest: { left: 'hip', right: 'hip' },
  swayL: { stance: 'stepLeft', left: 'aside', right: 'hip' },
  swayR: { stance: 'stepRight', left: 'hip', right: 'aside' },
  high: { left: 'up', right: 'up' },
  clap: { left: 'heart', right: 'heart' },
  pointL: { stance: 'stepLeft', left: 'up', right: 'hip' },
  pointR: { stance: 'stepRight', left: 'hip', right: 'up' },
  flyL: { stance: 'stepLeft', left: 'out', right: 'up' },
  flyR: { stance: 'stepRight', left: 'up', right: 'out' },
} as const satisfies Record<string, Pose>;

interface Dance {
  readonly figures: readonly (keyof typeof poses)[];
  /** How the whole of her moves, from the first figure on to the end of the last. */
  readonly ways?: Partial<Record<'x' | 'y' | 'angle' | 'scaleX', readonly number[]>>;
}

/** How far fans duck. */
export const BELOW = -30;

/** Two beats of the song. */
const LENGTH = 0.92;
const spin = [1, -1, 1, -1, 1];

/** To the left, on the spot and to the right, wilder from stage to stage, and what she does in between. */
const dances: Readonly<Record<string, Dance>> = {
  dj: { figures: ['rest', 'rest'], ways: { y: [0, -6, 0, -6, 0] } },
  'dz1-2': { figures: ['swayL', 'rest'], ways: { x: [-30, -50, 0], angle: [4, 4, 0] } },
  dz1: { figures: ['clap', 'rest'], ways: { y: [0, 26, 0, 0, 0] } },
  'dz1-3': { figures: ['swayR', 'rest'], ways: { x: [30, 50, 0], angle: [-4, -4, 0] } },
  'dz4-2': { figures: ['swayL', 'swayR'], ways: { x: [-14, 14, -14], y: [0, 8, 0, 8, 0] } },
  'dz2-2': { figures: ['pointL', 'swayL'], ways: { x: [-50, -90, 0], angle: [8, 8, 0] } },
  dz2: { figures: ['high', 'clap'], ways: { y: [0, 30, 0, 16, 0] } },
  'dz2-3': { figures: ['pointR', 'swayR'], ways: { x: [50, 90, 0], angle: [-8, -8, 0] } },
  dz4: { figures: ['pointL', 'pointR'], ways: { x: [-30, 30, -30], y: [0, 18, 0, 18, 0] } },
  'dz3-4': { figures: ['flyL', 'pointL'], ways: { x: [-70, -130, 0], y: [0, 30, 0, 16, 0], angle: [14, 14, 0] } },
  dz3: { figures: ['high', 'high'], ways: { y: [0, 34, 0, 34, 0], scaleX: spin } },
  'dz3-5': { figures: ['flyR', 'pointR'], ways: { x: [70, 130, 0], y: [0, 30, 0, 16, 0], angle: [-14, -14, 0] } },
};

const atRest = { x: [0], y: [0], angle: [0], scaleX: [1] } satisfies Partial<Record<TrackKey, readonly number[]>>;
const held = () => 0;

/** Dark against the light, between two of its colours. */
const outline = (figure: Picture): Picture =>
  drawing(
    figure.width,
    figure.height,
    inset(silhouette(figure, '#35e0ff'), -6, 0) + inset(silhouette(figure, '#ff5fb0'), 6, 0) + inset(silhouette(figure, '#150c2e'), 0, 0),
  );

const frames = Object.entries<Pose>(poses).map(([name, pose]) =>
  picture(name, outline(star.with({ extras: [] }).whole('calm', pose)), { active: name === 'rest' }),
);

const motions = Object.entries(dances).map(([name, { figures, ways }]) => ({
  name,
  length: LENGTH,
  tracks: [
    ...frames.map((node) => ({
      key: 'active' as const,
      values: [...figures, figures[0]].map((figure) => Number(figure === node.name)),
      easing: held,
      node,
    })),
    ...Object.entries({ ...atRest, ...ways }).map(([key, values]) => ({ key: key as TrackKey, values })),
  ],
}));

export const girlSpine = component(Skeleton, { motions, defaultMotion: 'dj' });
export const dancer: NodeDef = node('girl', at(0, 284, { scale: 0.68 }), girlSpine, frames);

const OLD_FANS = [
  grandfather,
  grandfather.with({ hair: 'crop', beard: 'fullBeard', clothes: 'vest', colour: '#ffffff', second: '#4d7fc4', skin: '#e2a97c', belly: true }),
  grandfather.with({ hat: 'straw' }),
] as const;
export const fan = (which: number): Picture => (OLD_FANS[which % OLD_FANS.length] ?? grandfather).whole('delighted', 'cheering');

/** Those in front of the stage, from the edges to the middle. They wait below it. */
export const fans: NodeDef = node(
  'fans',
  {},
  [-262, 262, -196, 196, -130, 130].map((x, i) =>
    node(
      `fan${i}`,
      at(x, BELOW, { opacity: 0 }),
      picture(
        'shape',
        silhouette(fan(i), i % 2 ? '#3a1c5e' : '#28154a'),
        at(0, 166, { scale: 0.4 }),
        forever(0.46, { y: [0, i % 2 ? 14 : 0, 0, i % 2 ? 0 : 14, 0] }),
      ),
    ),
  ),
);

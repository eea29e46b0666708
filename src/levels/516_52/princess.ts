/*
 * Builds the princess as a tree of nodes, together with the motions that a Skeleton plays on it.
 * Skins and motions work on different levels of that tree: dressed draws one picture per skin and
 * files it in worn under the skin's name, while a motion switches whole faces and poses and shifts
 * the nodes around those pictures. Each motion is spelled out from the table parts, so it gives a
 * value for each track listed there. The nodes therefore come first, then parts, then the motions,
 * and the assembled figure last.
 */
import { outlined, picture } from '../../art/nodes';
import type { Pose, PoseName } from '../../art/people';
import { breathing, forever } from '../../art/things/moving';
import { at, type ClipMotion, component, type DefOf, type NodeDef, node, type Picture, type Place, Skeleton, type TrackKey } from '../../engine';
import { faces, footrest, type Skin, skins, talking, tearDrop, whiteFlag } from './art';

/** Everything that belongs to one skin. */
const worn: Record<string, NodeDef[]> = {};

/** A part that each skin has in its own way. */
const dressed = (name: string, place: Place, draw: (skin: Skin) => Picture | null): NodeDef =>
  node(
    name,
    place,
    Object.entries(skins).flatMap(([skin, look]) => {
      const shown = draw(look);
      // A skin that returns null here gets no child at all, so the children of a dressed node need
      // not line up with the order of skins.
      if (!shown) return [];
      // Starts the figure in ren1; the other skins' pictures are there from the beginning, but
      // inactive.
      const part = picture(skin, shown, { active: skin === 'ren1' });
      // A skin gathers parts from many dressed calls, so the list is extended and not replaced.
      worn[skin] = [...(worn[skin] ?? []), part];
      return [part];
    }),
  );

/**
 * The keys are what an act names in its arms; the values are the poses that a skin's own arms can
 * draw.
 */
const poses = {
  crossed: 'crossedArms',
  heart: { left: 'hip', right: 'heart' },
  drumming: 'holding',
  up: 'cheering',
  waving: { left: 'wave', right: 'wave' },
} satisfies Record<string, PoseName | Pose>;

/**
 * Hangs inside the proud face, so it disappears with that face when another mood is shown.
 */
export const mouth = picture('mouth', talking(), at(0, 12, { active: false }));
/**
 * The sign of side mirrors both place and path: -1 puts a tear at x -62 and lets its x run to -90,
 * 1 does the same to the right.
 */
const tears = [-1, 1].map((side) =>
  picture(`tear${side}`, tearDrop(), at(side * 62, 50), forever(0.5, { x: [0, side * 90], y: [0, 46, -30], opacity: [255, 255, 0] })),
);
/**
 * Children are named after their moods because shows picks them by name. The tears are a child of
 * the roaring face and need no track of their own.
 */
const face = node(
  'face',
  {},
  Object.entries(faces).map(([mood, shown]) =>
    picture(mood, shown, { active: mood === 'proud' }, mood === 'proud' && mouth, mood === 'roaring' && node('tears', {}, tears)),
  ),
);
/**
 * Two levels of switching: the outer node of a pose is turned on by the motion, the picture within
 * it by the skin. Neither has to know what the other has chosen.
 */
const arms = node(
  'arms',
  {},
  Object.entries(poses).map(([name, pose]) => dressed(name, { active: name === 'crossed' }, ({ arms }) => arms(pose))),
);
/**
 * The first skin that draws a hat supplies children[0], which is taken as the tiara below.
 * Reordering skins can thus change which hat slips.
 */
const hat = dressed('hat', {}, ({ hat }) => hat());
/** Helmet and hood sit too tight to slip. */
const tiara = hat.children[0] as NodeDef;
const head = node(
  'head',
  {},
  face,
  dressed('hair', {}, ({ hair }) => hair()),
  hat,
);
/**
 * With its anchor near the lower left corner the flag swings about its foot instead of its middle.
 */
const flag = picture('flag', whiteFlag(), at(92, 34, { active: false, anchorX: 0.1, anchorY: 0.05 }));
/**
 * Tilts and stretches as one, so head, flag and arms follow the body. The feet are hung beside it
 * in princess and can wriggle while she holds still.
 */
const upper = node(
  'upper',
  {},
  dressed('body', {}, ({ body }) => body()),
  head,
  flag,
  arms,
);

/**
 * Both feet are the same drawing, the left one mirrored by a scaleX of -1. The parts table has no
 * scaleX for them, so no motion can undo the mirroring. Toes and shoe are handed out as well
 * because motions move them separately.
 */
const foot = (side: 'left' | 'right') => {
  const toes = dressed('toes', at(0, 58), ({ sock }) => sock().toes);
  const shoe = dressed('shoe', {}, ({ shoe }) => shoe());
  const x = side === 'left' ? -88 : 88;
  return {
    toes,
    shoe,
    all: node(
      side,
      at(x, -172, { scaleX: side === 'left' ? -1 : 1 }),
      dressed('sole', {}, ({ sock }) => sock().sole),
      toes,
      shoe,
    ),
  };
};
const left = foot('left');
const right = foot('right');

/** What bursts out of her while she laughs. */
const cry = (name: string, words: string, x: number, size: number) => outlined(name, words, size, at(x, 150, { opacity: 0 }));
/**
 * Invisible until a motion raises their opacity; their rest in parts brings them back to 0 in the
 * motions that do not use them.
 */
const cries = { pff: cry('pff', '噗', -150, 52), ha: cry('ha', '哈', -160, 64), haha: cry('haha', '哈', 165, 80) };

/** What moves, and how it is at rest. Every motion says it anew, as it may begin in the middle of another. */
const parts = {
  upper: [upper, { x: 0, y: 0, angle: 0, scaleY: 1 }],
  head: [head, { y: 0, angle: 0 }],
  hat: [hat, { y: 0 }],
  tiara: [tiara, { x: 0, y: 0, angle: 0 }],
  arms: [arms, { y: 0 }],
  flag: [flag, { angle: 0 }],
  left: [left.all, { x: 0, angle: 0, scaleY: 1 }],
  right: [right.all, { x: 0, angle: 0, scaleY: 1 }],
  leftToes: [left.toes, { angle: 0, scaleY: 1 }],
  rightToes: [right.toes, { angle: 0, scaleY: 1 }],
  pff: [cries.pff, { y: 0, opacity: 0 }],
  ha: [cries.ha, { y: 0, opacity: 0 }],
  haha: [cries.haha, { y: 0, opacity: 0 }],
} satisfies Record<string, readonly [NodeDef, Partial<Record<TrackKey, number>>]>;

type Moves = Partial<Record<keyof typeof parts, Partial<Record<TrackKey, readonly number[]>>>>;

interface Act {
  readonly length: number;
  readonly face: keyof typeof faces;
  /** One pose, or several in turn. */
  readonly arms: readonly (keyof typeof poses)[];
  /**
   * A part or track left out here stays at its rest. A track that parts does not list for that
   * part is not played, even though the type allows it.
   */
  readonly moves: Moves;
  /** From here on her shoes are off; in one of the acts they fly. */
  readonly shoes?: 'off' | 'flying';
}

/**
 * Gives each child a row of ones and zeros, so that one child at a time is active. The last name
 * is doubled to give it a stretch of its own and not just the final instant: for drumming, heart
 * the names become drumming, heart, heart, and the heart pose gets 0, 1, 1.
 */
const shows = (of: NodeDef, names: readonly string[]): DefOf<ClipMotion>['tracks'] =>
  of.children.map((node) => ({ key: 'active', node, values: [...names, names.at(-1)].map((name) => (name === node.name ? 1 : 0)) }));

function motion(name: string, { length, face: mood, arms: ways, moves, shoes }: Act): DefOf<ClipMotion> {
  // Walks over the resting values and not over the moves, which is what makes a motion complete:
  // an act without a move for the hat still gets a hat track with the single value 0.
  const tracks = Object.entries(parts).flatMap(([part, [node, rest]]) =>
    Object.entries(rest).map(([key, value]) => ({ key: key as TrackKey, node, values: moves[part as keyof Moves]?.[key as TrackKey] ?? [value] })),
  );
  // Shoes that are off have a constant opacity of 0. Flying ones fade only towards the end, and i
  // sends the right one farther: 120 and 240 at the last two steps against 60 and 150. The left
  // foot is mirrored, so its positive x leads outwards too.
  const off = [left.shoe, right.shoe].flatMap((node, i) => [
    { key: 'opacity' as const, node, values: shoes === 'flying' ? [255, 255, 255, 0] : [0] },
    ...(shoes === 'flying'
      ? [
          { key: 'y' as const, node, values: [0, 60, 380, 520] },
          { key: 'x' as const, node, values: [0, 0, 60 + i * 60, 150 + i * 90] },
          { key: 'angle' as const, node, values: [0, -10, -200, -420] },
        ]
      : []),
  ]);
  // The flag is tied to the name ren1-4: that motion turns it on, the others turn it off. An act
  // without shoes gets no shoe tracks.
  return {
    name,
    length,
    tracks: [
      ...tracks,
      ...(shows(face, [mood]) ?? []),
      ...(shows(arms, ways) ?? []),
      { key: 'active', node: flag, values: [name === 'ren1-4' ? 1 : 0] },
      ...(shoes ? off : []),
    ],
  };
}

/** Feet that cannot keep still; more of it is a larger angle. */
const wriggle = (angle: number): Moves => ({
  left: { angle: [0, angle, -angle, angle, 0], scaleY: [1, 0.94, 1.04, 0.94, 1] },
  right: { angle: [0, -angle, angle, -angle, 0], scaleY: [1, 1.04, 0.94, 1.04, 1] },
  leftToes: { angle: [0, 14, -14, 14, 0], scaleY: [1, 0.7, 1.1, 0.7, 1] },
  rightToes: { angle: [0, -14, 14, -14, 0], scaleY: [1, 1.1, 0.7, 1.1, 1] },
});

/**
 * The tiara's rest is upright, so an act in which it has slipped must say so again. That is why
 * 20, 22 and -8 come back in ren1-3-1, at both ends of ren1-3-2, and in ren1-4.
 */
const motions = [
  motion('ren1-1-1', {
    length: 2,
    face: 'proud',
    arms: ['crossed'],
    moves: { upper: { scaleY: [1, 1.015, 1] }, head: { angle: [0, 4, 0] }, left: { angle: [0, 9, 0, 9, 0] } },
  }),
  motion('ren1-1-2', {
    length: 0.5,
    face: 'bursting',
    arms: ['crossed'],
    moves: { ...wriggle(9), upper: { x: [0, -5, 5, -5, 5, 0] }, hat: { y: [0, 6, 0, 6, 0] }, pff: { opacity: [0, 255, 255, 0], y: [0, 30, 50] } },
  }),
  motion('ren1-2-1', { length: 1.2, face: 'sheepish', arms: ['heart'], moves: { upper: { scaleY: [1, 1.03, 1] }, tiara: { angle: [8] } } }),
  motion('ren1-2-2', {
    length: 0.6,
    face: 'laughing',
    arms: ['drumming', 'heart'],
    moves: {
      ...wriggle(14),
      upper: { angle: [0, 5, 0, -5, 0], y: [0, 10, 0, 10, 0] },
      arms: { y: [0, 16, 0, 16, 0] },
      hat: { y: [0, 10, 0] },
      tiara: { angle: [8, 14, 8] },
      ha: { opacity: [0, 255, 255, 0], y: [0, 40, 70] },
    },
  }),
  motion('ren1-2-3', {
    length: 0.9,
    face: 'bursting',
    arms: ['up'],
    moves: { ...wriggle(16), upper: { y: [0, 12, 0, 6, 0] } },
    shoes: 'flying',
  }),
  motion('ren1-3-1', {
    length: 0.9,
    face: 'breathless',
    arms: ['heart'],
    moves: { upper: { scaleY: [1, 1.05, 1], angle: [-3] }, head: { angle: [-6, -2, -6] }, tiara: { angle: [20], x: [22], y: [-8] } },
    shoes: 'off',
  }),
  motion('ren1-3-2', {
    length: 0.6,
    face: 'roaring',
    arms: ['up', 'waving', 'up', 'waving'],
    moves: {
      ...wriggle(20),
      upper: { angle: [0, 9, 0, -9, 0], y: [0, 18, 0, 18, 0] },
      head: { angle: [0, -8, 0, 8, 0] },
      hat: { y: [0, 12, 0] },
      tiara: { angle: [20, -16, 20], x: [22, -10, 22], y: [-8, 36, -8] },
      ha: { opacity: [0, 255, 255, 0], y: [0, 60, 100] },
      haha: { opacity: [0, 0, 255, 255, 0], y: [0, 0, 40, 90] },
    },
    shoes: 'off',
  }),
  motion('ren1-4', {
    length: 1.8,
    face: 'beaten',
    arms: ['up'],
    moves: {
      upper: { angle: [0, -4, 4, -4, 0] },
      tiara: { angle: [20], x: [22], y: [-8] },
      flag: { angle: [0, -24, 14, -24, 14, -10] },
      leftToes: { scaleY: [1, 0.8, 1, 0.8, 1] },
      rightToes: { scaleY: [1, 0.8, 1, 0.8, 1] },
    },
    shoes: 'off',
  }),
];

/** She sits behind a box, with her feet up on its cushions. */
export const princess = node(
  'princess',
  {},
  component(Skeleton, { motions, skins: worn, defaultMotion: 'ren1-1-1' }),
  dressed('around', at(0, 20), ({ around }) => around()),
  node('seat', at(0, 108, { scale: 1.25 }), breathing(), upper),
  picture('board', footrest(), at(0, -148)),
  left.all,
  right.all,
  ...Object.values(cries),
);

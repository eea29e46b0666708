/*
 * Holds a table of ten dances and turns an entry into a figure that a skeleton animates. The poses
 * become pictures lying on top of each other, and one motion shows them in turn while it sways the
 * whole figure. The template builds the ring from the entries in their written order, and the
 * controller picks a dancer by position, so that order must match the homes, lights and lines. The
 * controller later changes the speed of the skeletons, which quickens poses and swaying together.
 */
import { picture } from '../../art/nodes';
import type { Mood, Person, Pose } from '../../art/people';
import { component, type NodeDef, node, Skeleton, type TrackKey } from '../../engine';
import { stars } from './art';

/**
 * Whatever is left out falls back to a happy mood, a beat of 0.4 and no swaying.
 */
interface Dance {
  readonly who: Person;
  readonly mood?: Mood;
  /** The figures, one a beat. */
  readonly poses: readonly Pose[];
  /**
   * How long one pose stays, so the whole dance lasts beat times poses: 0.4 * 4 = 1.6 with four
   * poses.
   */
  readonly beat?: number;
  /** How the whole dancer moves during them. */
  readonly ways?: Partial<Record<'x' | 'y' | 'angle', readonly number[]>>;
}

/**
 * Spread before the arms: `{ ...left, left: 'hip' }` gives stance stepLeft and the left arm on the
 * hip. The constant names the step, the key names the arm.
 */
const left = { stance: 'stepLeft' } as const;
const right = { stance: 'stepRight' } as const;

/** In the order of those at home. */
export const dances: Readonly<Record<string, Dance>> = {
  yeye: {
    who: stars.yeye,
    poses: [
      { ...left, left: 'hip', right: 'up' },
      { ...right, left: 'up', right: 'hip' },
    ],
    ways: { angle: [-8, 8, -8] },
  },
  nainai: {
    who: stars.nainai,
    poses: [
      { ...left, left: 'aside', right: 'wave' },
      { ...right, left: 'wave', right: 'aside' },
    ],
    ways: { x: [-14, 14, -14] },
  },
  meimei: {
    who: stars.meimei,
    mood: 'delighted',
    poses: [
      { left: 'up', right: 'up' },
      { left: 'heart', right: 'heart' },
    ],
    ways: { y: [0, 30, 0, 30, 0] },
  },
  didi: {
    who: stars.didi,
    poses: [
      { ...left, left: 'out', right: 'front' },
      { ...right, left: 'front', right: 'out' },
    ],
    beat: 0.25,
    ways: { x: [-8, 8, -8] },
  },
  mao: {
    who: stars.mao,
    poses: [
      { ...left, left: 'wave', right: 'up' },
      { ...right, left: 'up', right: 'wave' },
    ],
    ways: { angle: [0, 10, 0, -10, 0], y: [0, 20, 0, 20, 0] },
  },
  baba: {
    who: stars.baba,
    mood: 'smug',
    poses: [
      { ...right, left: 'hip', right: 'raised' },
      { ...left, left: 'hip', right: 'front' },
    ],
    ways: { angle: [6, -4, 6] },
  },
  jiejie: {
    who: stars.jiejie,
    poses: [
      { ...left, left: 'up', right: 'aside' },
      { left: 'hip', right: 'hip' },
      { ...right, left: 'aside', right: 'up' },
      { left: 'hip', right: 'hip' },
    ],
    ways: { x: [-10, 0, 10, 0, -10] },
  },
  // On his head, most of the time.
  gege: {
    who: stars.gege,
    poses: [
      { ...left, left: 'up', right: 'up' },
      { ...right, left: 'up', right: 'up' },
    ],
    beat: 0.8,
    ways: { angle: [0, 180, 180, 360], y: [0, 20, 20, 0] },
  },
  zhuchiren: {
    who: stars.zhuchiren,
    mood: 'talking',
    poses: [
      { ...left, left: 'raised', right: 'heart' },
      { ...right, left: 'heart', right: 'raised' },
    ],
    ways: { y: [0, 12, 0, 12, 0] },
  },
  gongren: {
    who: stars.gongren,
    poses: [
      { ...left, left: 'front', right: 'front' },
      { ...right, left: 'front', right: 'front' },
    ],
    beat: 0.3,
    ways: { x: [0, 7, -7, 7, -7, 7, 0], angle: [0, 3, -3, 3, -3, 0] },
  },
};

/**
 * As an easing it stays at the start of a stretch until the next key, so `active` flips between 0
 * and 1 with nothing in between.
 */
const held = () => 0;

/** Dances by the clock of its skeleton, from the moment it shows. */
export function dancingFigure(name: string, { who, mood = 'happy', poses, beat = 0.4, ways = {} }: Dance): NodeDef {
  // Only the first pose starts visible, or they would show on top of each other before the motion
  // sets them.
  const frames = poses.map((pose, i) => picture(`pose${i}`, who.whole(mood, pose), { active: i === 0 }));
  // With two poses the first gets 1, 0, 1 and the second 0, 1, 0. The extra last value repeats the
  // first one, so a new round starts without a jump. The tracks from `ways` name no node of their
  // own and move the figure as a whole.
  const tracks = [
    ...frames.map((node, i) => ({ key: 'active' as const, values: [...poses.map((_, k) => Number(k === i)), Number(i === 0)], easing: held, node })),
    ...Object.entries(ways).map(([key, values]) => ({ key: key as TrackKey, values })),
  ];
  const motions = [{ name, length: beat * poses.length, tracks }];
  // The controller looks for the skeleton on a node called `figure`. It moves the parent around
  // the ring while the motion moves this node, so neither overwrites the other, and the bubble
  // beside it does not sway.
  return node('figure', { active: false, y: 106, scale: 0.57 }, component(Skeleton, { defaultMotion: name, motions }), frames);
}

import { box, dot, drawing, line, shape } from '../../../../art/drawing';
import { ON_SOLES } from '../../../../art/figure';
import { outlined, picture, text } from '../../../../art/nodes';
import { field } from '../../../../art/panels';
import type { Mood, PoseName } from '../../../../art/people';
import { thought } from '../../../../art/shapes';
import { at, Clips, component, type NodeDef, node, type Picture, type Place, type TrackKey } from '../../../../engine';
import { choice } from '../../scene';

// What the rivals' levels are drawn and put together with.

type Shown = readonly [mood: Mood, pose: PoseName, thing?: Picture];

/** One look in all the moods that it gets into. */
export const inMoods = (moods: Readonly<Record<string, Shown>>, draw: (...shown: Shown) => Picture): Record<string, Picture> =>
  Object.fromEntries(Object.entries(moods).map(([name, shown]) => [name, draw(...shown)]));

/** Somebody's looks, the first of them shown. They stand on their own 0, 0. */
export const looks = (all: Readonly<Record<string, Readonly<Record<string, Picture>>>>): NodeDef =>
  choice(
    'boby',
    ON_SOLES,
    0,
    ...Object.entries(all).map(([look, moods]) => choice(look, {}, 0, ...Object.entries(moods).map(([mood, shown]) => picture(mood, shown)))),
  );

/** Plays once, and is gone again. */
export function passing(
  name: string,
  place: Place,
  length: number,
  ways: Partial<Record<TrackKey, readonly number[]>>,
  ...things: NodeDef[]
): NodeDef {
  const tracks = Object.entries(ways).map(([key, values]) => ({ key: key as TrackKey, values }));
  const shows = { key: 'active', values: [1, 1, 0], times: [0, 1, 1] } as const;
  return node(name, { ...place, active: false }, component(Clips, { clips: [{ name, length, tracks: [...tracks, shows] }] }), ...things);
}

export type Gift = readonly [shown: Picture, name: string];

/** A thing that lies in the scene, by its number. */
export const lying = (id: number, [shown, name]: Gift, place: Place): NodeDef =>
  picture(`${id}`, shown, place, outlined('name', name, 27, at(0, -60)));

/** What somebody needs first, in his thoughts. */
export const wish = ([shown]: Gift, x: number): NodeDef =>
  picture('wish', thought(170, 176, x < 0 ? 'left' : 'right'), at(x, 220, { active: false }), picture('thing', shown, at(0, 20)));

/** What is on offer, by name. */
export const nameTags = (place: Place, gifts: readonly Gift[]): NodeDef =>
  choice('names', place, -1, ...gifts.map(([, name]) => picture(name, field(150, 52, '#fff3d6', 16), {}, text('words', name, 32))));

/** So strong that hair grows even on the bottle. */
export const hairTonic = (): Picture =>
  drawing(
    90,
    140,
    line('M45 34Q40 8 22 6M45 34Q46 6 40 0M45 34Q50 6 66 6M45 34Q34 18 14 24M45 34Q58 18 78 22', '#35231d', 6) +
      box(30, 30, 30, 18, 5, '#c98a2a') +
      shape('M20 60Q22 48 36 46H54Q68 48 70 60V128Q70 138 60 138H30Q20 138 20 128Z', '#ffb02c') +
      box(20, 72, 50, 44, 0, '#fff6e0') +
      dot(45, 98, 13, '#f8cfac') +
      line('M34 90Q38 78 45 80Q54 78 56 90M32 96Q28 84 36 80M58 96Q62 84 54 80', '#35231d', 5) +
      line('M28 62V66', '#ffe0a0', 5),
  ).sized(124);

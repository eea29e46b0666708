import { icon } from '../../art/icon';
import { sweatMark } from '../../art/marks';
import { picture } from '../../art/nodes';
import type { Arm, Mood, Person, Stance } from '../../art/people';
import { beating, forever } from '../../art/things/moving';
import { at, component, type NodeDef, node, Skeleton } from '../../engine';

/** Which frame shows for how many seconds, one after the other. */
export type Act<F extends string> = readonly (readonly [frame: F, seconds: number])[];

const held = () => 0;

/** Somebody who acts in whole pictures: a motion only says when each of them shows. */
export function actor<F extends string>(frames: Readonly<Record<F, NodeDef>>, acts: Readonly<Record<string, Act<F>>>, speed: number): NodeDef {
  const all = Object.entries<NodeDef>(frames);
  const motions = Object.entries(acts).map(([name, act]) => {
    const begins = act.map((_, i) => act.slice(0, i).reduce((sum, [, seconds]) => sum + seconds, 0));
    const length = act.reduce((sum, [, seconds]) => sum + seconds, 0);
    const times = begins.map((begin) => begin / length);
    const tracks = all.map(([frame, node]) => ({
      key: 'active' as const,
      values: act.map(([shown]) => Number(shown === frame)),
      times,
      easing: held,
      node,
    }));
    return { name, length, tracks };
  });
  return node(
    'actor',
    {},
    component(Skeleton, { motions, speed }),
    all.map(([, node]) => node),
  );
}

/** What people do at every table. Flags and sweat are on the inner side, or they would leave the screen. */
export function mannersOf(guest: Person, stance: Stance, inner: 1 | -1) {
  const shown = (mood: Mood, left: Arm, right: Arm) => guest.whole(mood, { stance, left, right });
  return {
    calm: picture('calm', shown('calm', 'front', 'front')),
    chats: picture('chats', shown('talking', 'front', 'front')),
    denies: picture('denies', shown('angry', 'crossed', 'crossed'), {}, forever(0.5, { angle: [-4, 4, -4] })),
    sweats: picture('sweats', shown('shy', 'front', 'chin'), {}, picture('sweat', sweatMark(42), at(inner * 62, 108), beating())),
    surrenders: picture(
      'surrenders',
      shown('shy', 'up', 'up'),
      {},
      picture('flag', icon('white-flag', 64), at(inner * 88, 66), forever(0.6, { angle: [-12, 12, -12] })),
    ),
    cheers: picture('cheers', shown('happy', 'up', 'up'), {}, forever(0.5, { y: [0, 14, 0] })),
    weeps: picture('weeps', shown('crying', 'front', 'front')),
    gapes: picture('gapes', shown('shocked', 'mouth', 'mouth')),
    gloats: picture('gloats', guest.with({ extras: ['sunglasses'] }).whole('smug', { stance, left: 'hip', right: 'hip' })),
  };
}

/** What they do once it is known who it was. */
export const manners = {
  caught: [['surrenders', 1]],
  cheers: [['cheers', 1]],
  wronged: [['weeps', 1]],
  shocked: [['gapes', 1]],
  smug: [['gloats', 1]],
} as const;

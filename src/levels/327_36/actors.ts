import { picture } from '../../art/nodes';
import type { Person } from '../../art/people';
import { forever, once } from '../../art/things/moving';
import { at, component, type NodeDef, node, type Picture, type Place } from '../../engine';
import { Alive } from '../../script/common/signs';
import { choice, figure, openMouth } from '../toolkit/scene';
import * as art from './art';

/** Somebody with several faces, a mouth that moves over them, and the place from which the words come. Others may follow as contents. */
export const actor = (
  name: string,
  place: Place,
  who: Person,
  faces: Readonly<Record<string, Picture>>,
  speech = at(0, 150),
  ...contents: Parameters<typeof node>[2][]
): NodeDef =>
  figure(
    name,
    place,
    choice('face', {}, 0, ...Object.entries(faces).map(([mood, shown]) => picture(mood, shown))),
    openMouth(who),
    node('speech', speech),
    ...contents,
  );

/** Who has just got the job. She stands at the same place in all rooms. */
export const keeperOf = (): NodeDef =>
  actor('keeper', at(-282, -270, { scale: 0.7 }), art.keeper, {
    calm: art.keeper.whole('calm'),
    happy: art.keeper.whole('happy', 'cheering'),
    scared: art.keeper.whole('scared', 'hidingFace'),
  });

/** A seal in the water, "calm" or "happy". */
export const swimmer = (name: string, place: Place, who: Person, ...contents: Parameters<typeof node>[2][]): NodeDef =>
  node(
    name,
    { width: 170, height: 200, ...place },
    once(1.2, { y: [0, 26, 0, 26, 0, 26, 0] }, { easing: 'sineInOut', name: 'happy' }),
    component(Alive),
    choice(
      'face',
      {},
      0,
      picture('calm', art.seal(who, 'bored').sized(190), {}, forever(2.4, { angle: [-2, 2, -2] }, { easing: 'sineInOut' })),
      picture('happy', art.seal(who, 'happy', true).sized(190)),
    ),
    picture('foam', art.foam(), at(0, -104, { scale: 0.92 })),
    // Down to where the name stands.
    node('rect', at(0, -70, { width: 170, height: 340 })),
    ...contents,
  );

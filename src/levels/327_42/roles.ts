/*
 * Builds the five people who come in to speak, each as a node with the same clips, three looks and
 * a mouth that opens. After the chief they stand in the order of the witnesses, so the sister
 * misses the first person and the coach the last. The template keeps them in an inactive node.
 */
import { boss, groom, policeman } from '../../art/cast';
import { icon } from '../../art/icon';
import { picture } from '../../art/nodes';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { dumbbell } from '../../art/things/sundries';
import { Clips, component, type NodeDef, node, type Picture } from '../../engine';
import { choice, openMouth } from '../toolkit/scene';

/**
 * Walks in from 300 to the left within 0.9 seconds, while y rises to 14 and falls back three
 * times, giving three hops. Mood, pose and thing shape the normal look alone; happy and angry are
 * the same for all roles and leave the hands empty.
 */
const role = (name: string, who: Person, mood: Mood, pose: PoseName, thing?: Picture): NodeDef =>
  node(
    name,
    {},
    component(Clips, {
      clips: [
        {
          name: 'enter',
          length: 0.9,
          tracks: [
            { key: 'x', values: [-300, 0] },
            { key: 'y', values: [0, 14, 0, 14, 0, 14, 0] },
          ],
        },
        { name: 'breath_loop', length: 1.2, loop: true, tracks: [{ key: 'scaleY', values: [1, 1.02, 1] }] },
      ],
    }),
    choice(
      'looks',
      {},
      0,
      picture('normal', who.whole(mood, pose, thing)),
      picture('happy', who.whole('delighted', 'cheering')),
      picture('angry', who.whole('furious', 'handsOnHips')),
    ),
    openMouth(who),
  );

const chief = policeman.with({ beard: 'moustacheTwirl', belly: true });
/**
 * Has the fringe and hair colour that the pineapple portrait also uses, so the two sisters look
 * related.
 */
const sister = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'ponytail',
  hairColour: '#5c3526',
  clothes: 'blouse',
  colour: '#3f9a8a',
  second: '#3a4668',
});
const coach = person({
  hair: 'crop',
  clothes: 'vest',
  colour: '#2b2633',
  second: '#e8505b',
  skin: '#d99c6c',
  beard: 'chin',
  necklace: ['bell', '#ffd23e'],
});

/** Who comes in: the chief, and those who miss somebody. */
export const roles = [
  role('chief', chief, 'calm', 'saluting'),
  role('sister', sister, 'sad', 'handOnHeart'),
  role('groom', groom.with({ hair: 'spiky', colour: '#f4f0f7', second: '#ff8fc0' }), 'sad', 'holding', icon('bouquet', 76)),
  role('manager', boss, 'suspicious', 'holding', icon('briefcase', 70)),
  role('coach', coach, 'sad', 'holding', dumbbell(100)),
];

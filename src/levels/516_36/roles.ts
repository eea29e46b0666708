/*
 * Defines the two women and builds the node that stands for either of them on stage. Each body is
 * drawn in two manners, maid and lady, and each manner has a full set of heads and arms. The
 * controller switches between these by child name: wear picks body and arms, act picks head, mood
 * and gesture. The lists of moods and gestures feed both the drawings and the types, so a name
 * that has no picture does not compile.
 */
import { box, drawing, line, oval, shape } from '../../art/drawing';
import { ON_SOLES } from '../../art/figure';
import { angerMark } from '../../art/marks';
import { picture } from '../../art/nodes';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { once } from '../../art/things/moving';
import { at, component, type NodeDef, node, type Picture, Sprite } from '../../engine';
import { choice, openMouth } from '../toolkit/scene';
import { puff } from './art';

export const nanny = person({
  woman: true,
  hair: 'curls',
  hairColour: '#8a4f2e',
  clothes: 'maid',
  colour: '#4a5a9a',
  second: '#ffffff',
  belly: true,
  extras: ['redCheeks', 'mole'],
});
export const lady = person({
  woman: true,
  hair: 'updo',
  hairColour: '#f2c75c',
  clothes: 'gown',
  colour: '#f08fc0',
  second: '#ffffff',
  hat: 'tiara',
  hatColour: '#e6ecf6',
  extras: ['earrings'],
});

/** Both bodies keep their hair, but whoever is inside comes through in the end. */
export const exquisite = nanny.with({
  hair: 'updo',
  clothes: 'gown',
  colour: '#8f5fd8',
  hat: 'tiara',
  hatColour: '#e6ecf6',
  extras: ['earrings'],
  makeUp: 'evening',
  necklace: ['jewel', '#5fe0f0'],
});
/**
 * Whatever is not listed stays the lady's, such as the hair colour. The null takes off her tiara.
 */
export const homely = lady.with({ hair: 'rollers', clothes: 'maid', colour: '#4a5a9a', hat: null, extras: ['redCheeks', 'mole'] });

/** Each with the maid's clothes and face first, and the lady's second. */
const bodies = { nanny: [nanny, exquisite], lady: [homely, lady] } as const;
const moods = ['calm', 'shocked', 'delighted', 'happy', 'smug', 'furious', 'crying'] as const satisfies readonly Mood[];
const gestures = [
  'standing',
  'holding',
  'cheering',
  'shrugging',
  'handsOnHips',
  'hidingFace',
  'gasping',
  'crossedArms',
] as const satisfies readonly PoseName[];

export type Manner = 'maid' | 'lady';
/**
 * 'painted' stands apart because it is no mood of the art library: heads draws it as a smug face
 * in clown make-up.
 */
export type Expression = (typeof moods)[number] | 'painted';
export type Gesture = (typeof gestures)[number];

/** How large they are. */
export const SIZE = 1.35;

/**
 * Every face gets a mouth of its own, since mouthOf looks for one inside the head that is worn at
 * the moment.
 */
const heads = (name: Manner, who: Person): NodeDef => {
  const clown = who.with({ makeUp: 'clown' });
  return choice(
    name,
    {},
    0,
    ...moods.map((mood) => picture(mood, who.head(mood), {}, openMouth(who), mood === 'furious' && picture('mark', angerMark(56), at(70, 140)))),
    picture('painted', clown.head('smug'), {}, openMouth(clown)),
  );
};
const hands = (name: Manner, who: Person): NodeDef => choice(name, {}, 0, ...gestures.map((gesture) => picture(gesture, who.arms(gesture))));

/** What draws lightning, if anything does. */
const ladle = () => drawing(40, 120, line('M20 6V84', '#c9d3e4', 8) + oval(20, 98, 19, 16, '#aab6cc') + oval(20, 94, 14, 9, '#e6ecf6'));

/** A leg that kicks to the left, by its hip. */
const leg = () =>
  drawing(
    110,
    130,
    line('M84 14Q70 60 38 100', '#f8cfac', 26) +
      shape('M46 88L60 104Q44 116 34 126Q10 126 4 112Q22 110 30 96Z', '#e0407f') +
      box(52, 102, 7, 22, 3, '#a82a5c'),
  );

/** Somebody with either manner of dress and face. */
export function role(body: keyof typeof bodies): NodeDef {
  const [maid, grand] = bodies[body];
  // Has to agree with the controller's first faces. For 'lady' it is 1, so body, head and hands
  // all start as her own self and homely stays hidden.
  const shown = body === 'nanny' ? 0 : 1;
  // Covers the change of face. changeFace does not wait for it, and act puts on the new head while
  // the puff is still growing.
  const smog = picture(
    'smog',
    puff(300),
    at(0, 120, { active: false }),
    once(0.9, { scale: [0.3, 1.1, 1.4], opacity: [255, 255, 0] }, { name: 'smog' }),
  );
  // Later children lie on top: the hands cover the thing they hold, and the smog covers all of
  // her. The necklace is taken off the grand body because 'xl' shows it separately, once dressUp
  // fades it in. The leg's anchor is its hip, at 84 of 110 across and 14 of 130 down, so kickOut
  // can swing it by its angle alone.
  return node(
    'role',
    {},
    choice('boby', ON_SOLES, shown, picture('maid', maid.body()), picture('lady', grand.with({ necklace: null }).body())),
    picture('xl', exquisite.piece('necklace', 'standing') as Picture, { ...ON_SOLES, active: false }),
    picture('leg', leg(), at(-8, 92, { anchorX: 0.76, anchorY: 0.9, active: false })),
    choice('head', ON_SOLES, shown, heads('maid', maid), heads('lady', grand)),
    node('ladles', { active: false }, picture('left', ladle(), at(-92, 262, { angle: 190 })), picture('right', ladle(), at(92, 262, { angle: 170 }))),
    node('thing', at(0, 118, { scale: 0.36, active: false }), component(Sprite)),
    choice('hand', ON_SOLES, shown, hands('maid', maid), hands('lady', grand)),
    smog,
    node('rect', at(0, 158, { width: 130, height: 320 })),
  );
}

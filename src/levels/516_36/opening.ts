/*
 * Builds the garden scene in which lightning strikes three people and a dog. The group exists
 * twice, before and after the strike, and a clip on shandian1 swaps one for the other behind a
 * white flash. The controller shows the scene, lets the nanny and the butler speak, and then waits
 * for that clip to finish. It finds the two mouths by their path under before, so the node names
 * there have to stay.
 */
import { ON_SOLES } from '../../art/figure';
import { icon } from '../../art/icon';
import { block, picture } from '../../art/nodes';
import type { Look, Person } from '../../art/people';
import { forever } from '../../art/things/moving';
import { tinted } from '../../art/treatments';
import { at, Clips, component, type NodeDef, node } from '../../engine';
import { openMouth } from '../toolkit/scene';
import { bolt, butler, gentleman, lawn, puff, rain } from './art';
import { lady, nanny } from './roles';

/**
 * The butler stands 40 higher, at -250, and is drawn smaller, so he seems farther back.
 */
const FEET = -290;
const soot: Look = { hair: 'shock', hat: null };
const struck = (who: Person) => tinted(who.with(soot).whole('dizzy', 'cheering'), '#2a2233', 0.55);

const before = node(
  'before',
  {},
  picture('umbrella', icon('umbrella', 300), at(-92, 116)),
  node('role2', at(-190, FEET, { scale: 1.2 }), picture('figure', lady.whole('bored', 'crossedArms'), ON_SOLES)),
  node('role1', at(20, FEET, { scale: 1.2 }), picture('figure', nanny.whole('scared', { left: 'up' }), ON_SOLES, openMouth(nanny))),
  node('role3', at(232, FEET + 40, { scale: 1.05 }), picture('figure', butler.whole('angry', 'pointingLeft'), ON_SOLES, openMouth(butler))),
  picture('dog', gentleman(110), at(150, -330)),
);
/**
 * Takes the same places as the group before, so that the swap looks like a change in the same
 * people.
 */
const after = node(
  'after',
  { active: false },
  node('role2', at(-190, FEET, { scale: 1.2 }), picture('figure', struck(lady), ON_SOLES)),
  node('role1', at(20, FEET, { scale: 1.2 }), picture('figure', struck(nanny), ON_SOLES)),
  node('role3', at(232, FEET + 40, { scale: 1.05 }), picture('figure', struck(butler), ON_SOLES)),
  picture('dog', tinted(gentleman(110), '#2a2233', 0.55), at(150, -330)),
  ...[-190, 20, 232].map((x, i) => picture(`smoke${i}`, puff(90), at(x, 200), forever(1.2, { y: [0, 120], opacity: [255, 0], scale: [0.5, 1.3] }))),
);

const flash = block('flash', 0xffffff, 720, 1700);
const strike = picture('bolt', bolt(), at(-8, 610));
/**
 * The groups change at 0.24, when the flash is at 255 and hides it. That time is given twice to
 * make a step and not a slow change. The last key is at 0.5, which leaves 1.1 seconds to look at
 * the victims.
 */
const shandian1: NodeDef = node(
  'shandian1',
  { active: false },
  component(Clips, {
    clips: [
      {
        name: 'strikes',
        length: 1.6,
        tracks: [
          { key: 'opacity', node: flash, times: [0, 0.08, 0.16, 0.24, 0.4], values: [0, 255, 60, 255, 0] },
          { key: 'opacity', node: strike, times: [0, 0.05, 0.4, 0.5], values: [0, 255, 255, 0] },
          { key: 'active', node: before, times: [0, 0.24, 0.24], values: [1, 1, 0] },
          { key: 'active', node: after, times: [0, 0.24, 0.24], values: [0, 0, 1] },
        ],
      },
    ],
  }),
  strike,
  flash,
);

/** In the garden. One of them holds the highest thing around. */
export const startScene = node(
  'startScene',
  {},
  picture('lawn', lawn()),
  before,
  after,
  picture('rain', rain(), {}, forever(0.4, { y: [80, -80] })),
  shandian1,
);

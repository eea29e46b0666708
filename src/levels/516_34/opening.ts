/*
 * Builds the scene before the swap, with the couple on the left and the envious sister to the
 * right. It stands ready in stages: she is inactive and the star is transparent, until the
 * controller has had the proposal spoken, switches her on and plays the wish clip. The controller
 * finds role1 and role2 by name, so these names have to stay.
 */
import { ON_SOLES } from '../../art/figure';
import { sparkleMark } from '../../art/marks';
import { picture } from '../../art/nodes';
import { STANDS } from '../../art/people';
import { park } from '../../art/places/outdoors';
import { at, Clips, component, node } from '../../engine';
import { Alive } from '../../script/common/signs';
import { engaged, enviousSpeaks, hungry, proposing, SIZE, suitorSpeaks } from './sisters';

const FEET = -290;
const star = picture('star', sparkleMark(120), at(300, 400, { opacity: 0 }));
/**
 * Lower than the couple by 30. The figure's offset grows with its scale, both by 1.1, so that its
 * feet stay on the node's origin; change the two together.
 */
const role2 = node(
  'role2',
  at(238, FEET - 30, { active: false }),
  picture('figure', hungry(), { y: STANDS * 1.1, scale: 1.1 }, component(Alive), enviousSpeaks),
);

/** One sister gets a ring, the other one has a wish. */
export const startScene = node(
  'startScene',
  {},
  component(Clips, {
    clips: [
      {
        name: 'wish',
        length: 1.8,
        tracks: [
          { key: 'x', node: role2, times: [0, 0.3], values: [220, 0] },
          { key: 'opacity', node: star, times: [0.3, 0.4, 0.9, 1], values: [0, 255, 255, 0] },
          { key: 'x', node: star, times: [0.3, 1], values: [0, -620] },
          { key: 'y', node: star, times: [0.3, 1], values: [0, -120] },
        ],
      },
    ],
  }),
  picture('park', park('dusk')),
  star,
  node(
    'role1',
    at(-98, FEET),
    node(
      'both',
      { scale: SIZE },
      picture('elder', engaged(), { ...ON_SOLES, x: -92 }, component(Alive)),
      picture('suitor', proposing(), { ...ON_SOLES, x: 34 }, component(Alive), suitorSpeaks),
    ),
  ),
  role2,
);

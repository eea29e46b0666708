/*
 * Builds the scene in which the ox and the horse quarrel across a meeting room while a newspaper
 * and a computer mouse fly between them. Each figure has a hidden mouth laid over its drawing,
 * which the controller finds by the path `role1/figure/mouth` or `role2/figure/mouth`. The two
 * missiles loop over 0.9 and 1.1, so they do not stay in step.
 */
import { ON_SOLES } from '../../art/figure';
import { icon } from '../../art/icon';
import { angerMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { forever } from '../../art/things/moving';
import { at, node } from '../../engine';
import { meetingRoom } from './places';
import { horse, horseSpeaks, ox, oxSpeaks } from './roles';

/**
 * The floor line for both figures. They are placed by their soles inside a scaled node, so
 * enlarging them leaves the feet here and moves only what is above.
 */
const FEET = -310;

/** A late meeting, at which the two throw things at each other. */
export const startScene = node(
  'startScene',
  {},
  picture('room', meetingRoom()),
  picture('banner', field(520, 70, '#d8302c', 8), at(0, 408), text('slogan', '同事相亲相爱一家人', 46, { color: 0xfff3d6 })),
  node(
    'role1',
    at(-200, FEET),
    node(
      'figure',
      { scale: 1.35 },
      picture('ox', ox('furious', 'pointingRight'), ON_SOLES),
      picture('mouth', oxSpeaks(), { ...ON_SOLES, active: false }),
      picture('anger', angerMark(60), at(64, 312), forever(0.6, { scale: [1, 1.25, 1] })),
    ),
  ),
  node(
    'role2',
    at(200, FEET),
    node(
      'figure',
      { scale: 1.35 },
      picture('horse', horse('furious', 'pointingLeft'), ON_SOLES),
      picture('mouth', horseSpeaks(), { ...ON_SOLES, active: false }),
      picture('anger', angerMark(60), at(-80, 300), forever(0.6, { scale: [1.25, 1, 1.25] })),
    ),
  ),
  picture('left', icon('rolled-up-newspaper', 74), at(-120, 60), forever(0.9, { x: [0, 240], y: [0, 90, 0], angle: [0, 540] })),
  picture('right', icon('computer-mouse', 62), at(120, 0), forever(1.1, { x: [0, -240], y: [0, 110, 0], angle: [0, -540] })),
);

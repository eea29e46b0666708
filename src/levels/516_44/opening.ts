/*
 * Sets up the scene before the level proper, with the two enemies facing each other in front of a
 * time clock. They stand at equal distances left and right of the middle, at the same scale. His
 * speaking mouth is hidden and found by its path, so renaming a node on that path breaks his
 * opening line.
 */
import { ON_SOLES } from '../../art/figure';
import { burstMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { forever } from '../../art/things/moving';
import { woodenSword } from '../../art/things/sundries';
import { at, node } from '../../engine';
import { battlefield, timeClock } from './places';
import { dirty, dirtyMouth, maw, potted } from './roles';

/**
 * One floor for both figures, whose own drawings are placed by their soles.
 */
const FEET = -300;

/** Five o'clock: even the worst enemies go home. */
export const startScene = node(
  'startScene',
  {},
  picture('battlefield', battlefield()),
  picture('clock', timeClock(), at(0, -372), text('time', '17:00', 44, at(0, 53, { color: 0x7dffa8 }), {}), text('words', '捉妖打卡', 22, at(0, 6))),
  picture('clash', burstMark(130), at(-4, 60), forever(0.5, { scale: [0.7, 1.2, 0.7] })),
  node(
    'role1',
    at(-186, FEET),
    node(
      'figure',
      { scale: 1.35 },
      picture('sword', woodenSword(150), at(96, 176, { angle: -8 })),
      picture('hunter', dirty('angry', 'pointingRight'), ON_SOLES, picture('speaks', dirtyMouth(), { active: false })),
    ),
  ),
  node(
    'role2',
    at(186, FEET),
    node(
      'figure',
      { scale: 1.35 },
      picture('flower', potted('furious', 'pointingLeft'), ON_SOLES),
      picture('mouth', maw(), at(0, 190), forever(0.5, { scaleY: [1, 0.4, 1] })),
    ),
  ),
);

/*
 * Composes the prologue over the whole office: two figures at x -186 and 186, with alternative
 * looks grouped under role_1 and role_2, and an inactive soul above each. The chair comes before
 * role_2, so the boss is painted in front of it.
 */
import { onSoles } from '../../art/figure';
import { icon } from '../../art/icon';
import { angerMark } from '../../art/marks';
import { picture } from '../../art/nodes';
import { officeChair } from '../../art/things/seats';
import { at, node } from '../../engine';
import { choice, lookOf } from '../toolkit/scene';
import { boss, hollow, housekeeper, SIZE, soul } from './people';
import { wholeOffice } from './rooms';

export const FEET = -296;
/**
 * Shared by the looks and the hollow bodies, so that exchanging one for another neither moves nor
 * resizes the figure.
 */
const large = onSoles(SIZE);

/** He has his feet up; she has had enough. */
export const startScene = node(
  'startScene',
  {},
  picture('office', wholeOffice()),
  picture('chair', officeChair('#2b2f45'), at(186, FEET + 150, { scale: 1.4 })),
  choice(
    'role_1',
    at(-186, FEET),
    0,
    lookOf('sweeping', housekeeper, ['suspicious', 'holding', icon('broom', 120)], large),
    lookOf('angry', housekeeper, ['angry', 'pointingRight'], large, picture('mark', angerMark(56), at(76, 136))),
    picture('hollow', hollow(housekeeper), large),
  ),
  choice(
    'role_2',
    at(186, FEET),
    0,
    lookOf('smug', boss, ['smug', 'carrying', icon('hot-beverage', 70)], large),
    picture('hollow', hollow(boss), large),
  ),
  picture('soul_1', soul(housekeeper), at(-186, 190, { active: false })),
  picture('soul_2', soul(boss), at(186, 190, { active: false })),
);

/*
 * Lays out both outcomes of the level as finished scenes under one node. The node and its two
 * branches start inactive, so a scene appears only once `ending` and one branch are switched on.
 * Within a scene the room comes first and later pictures lie in front of it.
 */
import { icon } from '../../art/icon';
import { rageMark } from '../../art/marks';
import { picture } from '../../art/nodes';
import { beating, breathing, confettiRain } from '../../art/things/moving';
import { at, node } from '../../engine';
import { lounge, oldTowel, plushCat, soapDish, teaTable } from './art';
import { dressed, dressedHer, hers, husband, LEFT, RIGHT, standing, wife } from './couple';

/**
 * The shirt, shorts and slippers repeat the colours of `dressedHim`, so that they are recognised
 * as the same clothes; a change there has to be made here too.
 */
const inHisThings = wife.with({
  clothes: 'tShirt',
  colour: '#86c43c',
  bottom: ['beach', '#3f6fb0'],
  shoes: ['slippers', '#5f7fc0'],
  hat: 'headphones',
  hatColour: '#46557a',
});
const inHerThings = husband.with({ clothes: 'pyjamas', colour: '#ffb3c7', second: '#ffffff', hat: 'towelWrap', hatColour: '#ffffff' });

/**
 * In `fail`, the names 7 and 13 each occur twice, under `wife` and under `culprits`, and all four
 * start hidden. The spots and the thing that caused them must be switched on by the same number.
 */
export const ending = node(
  'ending',
  { active: false },
  node(
    'fail',
    { active: false },
    picture('lounge', lounge('rain')),
    picture('husband', dressed('furious', 'pointingRight'), standing(LEFT)),
    picture('rage', rageMark(80), at(LEFT - 80, 76), beating()),
    // By its number, whatever has ruined her skin, and the spots it has left.
    picture(
      'wife',
      dressedHer.whole('crying', 'shrugging'),
      standing(RIGHT),
      picture('7', hers.pimples[1], { active: false }),
      picture('13', hers.pimples[0], { active: false }),
    ),
    node(
      'culprits',
      {},
      picture('7', soapDish(), at(-70, -396, { scale: 1.3, active: false })),
      picture('13', oldTowel(120), at(74, -390, { angle: -12, active: false })),
    ),
  ),
  // Both are themselves again, but not quite.
  node(
    'succ',
    { active: false },
    picture('lounge', lounge('day')),
    picture('husband', inHerThings.whole('happy', 'carrying', plushCat(90)), standing(LEFT), breathing()),
    picture('wife', inHisThings.whole('delighted', 'holding', icon('video-game', 80)), standing(RIGHT), breathing()),
    picture('table', teaTable(), at(0, -400)),
    ...confettiRain(),
  ),
);

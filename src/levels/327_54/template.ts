/*
 * Puts the level together by handing the cast, the requests, the two backdrops and the keeper to
 * the shared manor template. The pictures of the outside and the inside are drawn as soon as this
 * module loads.
 */
import { icon } from '../../art/icon';
import { picture } from '../../art/nodes';
import { person } from '../../art/people';
import { flowerBed } from '../../art/things/city';
import { at } from '../../engine';
import { manor } from '../toolkit/families/plants/template';
import { garden, gate } from './art';
import { cast } from './cast';
import { LevelCtrl_327_54 } from './LevelCtrl_327_54';
import { passLine, requests } from './requests';

/**
 * His blue is repeated as the trousers' colour below; change both together.
 */
const gardener = person({
  hair: 'balding',
  hairColour: '#d8d4cc',
  beard: 'moustacheTwirl',
  skin: '#eeb58c',
  clothes: 'worker',
  colour: '#4f7fc4',
  second: '#fff0c8',
  hat: 'straw',
  hatColour: '#ffd97a',
});

export default manor('327_lv_54', LevelCtrl_327_54, {
  cast,
  requests,
  passLine,
  keeper: { who: gardener, thing: icon('magnifying-glass-tilted-left', 56), trousers: '#4f7fc4', boots: '#6b3f28' },
  outside: gate(),
  inside: garden(),
  front: [-190, 190].map((x) => picture('flowers', flowerBed(300), at(x, -428))),
});

export { help } from './help';

/*
 * Assembles the level by handing the cast, the requests, both views of the greenhouse, the keeper
 * and the ghost sound to the shared plant template.
 */
import { picture } from '../../art/nodes';
import { person } from '../../art/people';
import { flashlight } from '../../art/things/household';
import { forever } from '../../art/things/moving';
import { at } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { manor } from '../toolkit/families/plants/template';
import { beam, greenhouse, inside } from './art';
import { cast } from './cast';
import { LevelCtrl_327_60 } from './LevelCtrl_327_60';
import { passLine, requests } from './requests';

/** The day keeper's twin. */
const nightWatch = person({
  hair: 'balding',
  hairColour: '#d8d4cc',
  beard: 'moustacheTwirl',
  skin: '#eeb58c',
  clothes: 'pyjamas',
  colour: '#8f7fd0',
  second: '#ffffff',
  hat: 'nightcap',
  hatColour: '#6a4f98',
});

/**
 * The light has its anchor at the left edge, where the beam is narrow, so it swings about the
 * lamp's end. The swing begins and ends at 0 for a smooth loop. The clip carries the name that the
 * controller plays on exposure.
 */
export default manor('327_lv_60', LevelCtrl_327_60, {
  cast,
  requests,
  passLine,
  keeper: {
    who: nightWatch,
    thing: flashlight(72),
    trousers: '#8f7fd0',
    boots: '#ff9fb8',
    light: picture('light', beam(), at(32, -78, { anchorX: 0 }), forever(3, { angle: [0, 3, 0, -2, 0] })),
  },
  outside: greenhouse(),
  inside: inside(),
  sounds: [clip('300_ef_guijiao', fx.ghost(1))],
});

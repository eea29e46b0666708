import { icon } from '../../art/icon';
import { dizzyMark, stinkMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { rays } from '../../art/panels';
import { ingots } from '../../art/things/treasure';
import { tinted } from '../../art/treatments';
import { clothesAlone } from '../../art/worn';
import { at, Clips, component, type NodeDef, node, placeOf } from '../../engine';
import { clip } from '../../sound/clip';
import { rattle } from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, group, shelf } from '../toolkit/scene';
import {
  album,
  boards,
  body,
  carKey,
  courtyard,
  face,
  flames,
  hole,
  log,
  player,
  praying,
  refusing,
  SOLES,
  scroll,
  shoes,
  sign,
  talking,
  tug,
  woodpile,
} from './art';
import { lines } from './lines';
import { lv516_33_LevelCtrl } from './lv516_33_LevelCtrl';
import { end } from './punishment';

/** Figures stand on their own 0, 0, so that breathing does not lift them. */
const FIGURE = at(0, -SOLES);
const MOUTH = at(0, 71);

const reel = component(Clips, { clips: [{ name: 'reel', length: 1.5, tracks: [{ key: 'angle', values: [0, 10, -10, 10, -10, 0] }] }] });

/** One of the eighteen. Nothing tells them apart but where they stand. */
const monk = (_: unknown, i: number): NodeDef =>
  group(
    `monk${i}`,
    at(114 * ((i % 6) - 2.5), 40 - 140 * Math.floor(i / 6)),
    picture('body', body(), FIGURE),
    choice(
      'face',
      FIGURE,
      -1,
      picture('serene', face('sleeping')),
      picture('notLooking', face('hurt')),
      picture('bored', face('bored')),
      picture('shocked', face('shocked')),
      picture('dizzy', face('dizzy')),
    ),
    picture('shoe', shoes(), at(0, 13)),
    choice('hand', at(0, 42), 0, picture('praying', praying()), picture('refusing', refusing())),
    picture('badsmell', stinkMark(56), at(0, 34, { active: false })),
    picture('wood', log(), at(0, 158, { active: false })),
    picture('yun', dizzyMark(100), at(0, 146, { active: false }), { ...reel }),
  );
const Actors = group('Actors', {}, Array.from({ length: 18 }, monk));
const ActorsRect = node('ActorsRect', at(0, -24, { width: 700, height: 420 }));

const calm = picture('calm', player('calm', 'standing'), FIGURE);
const reaching = picture('reaching', player('delighted', 'waving'), { ...FIGURE, active: false });
const role = group(
  'role',
  at(-290, 165),
  component(Clips, {
    clips: [
      {
        name: 'jump',
        length: 0.9,
        tracks: [
          { key: 'y', values: [0, -4, 44, 44, 0, 0], easing: 'sineOut' },
          { key: 'active', values: [1, 0, 0, 0, 0, 1], node: calm },
          { key: 'active', values: [0, 1, 1, 1, 1, 0], node: reaching },
        ],
      },
    ],
  }),
  calm,
  reaching,
);

const mouth = picture('mouth', talking(), { ...MOUTH, active: false });
const portrait = group(
  'portrait',
  at(270, 170),
  picture('scroll', scroll(), at(0, 92)),
  picture('face', face('calm'), FIGURE),
  text('name', '方丈', 24, at(0, 32)),
  mouth,
);

const { items, cards } = shelf(
  [
    [ingots(), '元宝'],
    [album(), '写真集'],
    [carKey(), '车钥匙'],
    [clothesAlone({ clothes: 'monk', colour: '#d8543a', second: '#ffc44f' }), '袈裟'],
    [icon('mahjong-red-dragon'), '麻将'],
    [icon('poultry-leg'), '鸡腿'],
    [icon('hammer'), '锤子'],
  ],
  -422,
  { size: 70, columns: 7, gap: 6 },
);
const [money, photos, key, robe, tiles, meat, tool] = items as [NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef];
const beads = picture('beads', icon('prayer-beads', 70), at(0, -302));
const rope = picture('rope', tug(), at(-214, 290));
const shoesOff = picture('shoesOff', sign(), at(260, -300), text('words', '入寺脱鞋', 24, at(0, 19)));

const fire = group(
  'fire',
  at(0, 40, { active: false }),
  picture('robe', tinted(clothesAlone({ clothes: 'monk', colour: '#d8543a', second: '#ffc44f' }, 80), '#4a2b14')),
  picture(
    'flames',
    flames(),
    {},
    component(Clips, {
      playOnLoad: true,
      clips: [{ name: 'flicker', length: 0.5, loop: true, tracks: [{ key: 'scaleY', values: [1, 1.1, 0.95, 1.06, 1] }] }],
    }),
  ),
);
const bonfire = picture('bonfire', woodpile(), at(-255, -306), fire);

const floor = picture('floor', boards(), at(0, -302));
const hammer = picture(
  'hammer',
  icon('hammer', 110),
  at(50, -250, { active: false }),
  component(Clips, {
    clips: [
      {
        name: 'blow',
        length: 0.9,
        tracks: [
          { key: 'angle', values: [0, -40, 40, -30, 40, 40] },
          { key: 'angle', values: [0, 0, 4, 0, -6, 3], node: floor },
        ],
      },
    ],
  }),
);

const halo = picture('halo', rays(300), at(-57, -160, { active: false }));

export default template('516_lv_33', lv516_33_LevelCtrl, {
  lines,
  bubbles: [at(-290, 322, { width: 400 }), at(270, 322, { width: 400 })],
  guide: { from: placeOf(money), to: { x: 0, y: -40 }, hint: '把东西拖给和尚们试一试', hintAt: { x: 0, y: -250 } },
  sounds: [clip('lv516_33_mj', rattle())],
  nodes: [
    picture('courtyard', courtyard()),
    rope,
    role,
    portrait,
    halo,
    Actors,
    ActorsRect,
    picture('hole', hole(), at(0, -302)),
    beads,
    floor,
    bonfire,
    shoesOff,
    hammer,
    cards,
    items,
    end,
  ],
  props: {
    role,
    end,
    Actors,
    ActorsRect,
    bonfire,
    Itemslist: [money, photos, key, robe, tiles, beads, shoesOff, rope, meat, tool],
    hammer,
    floor,
    mouth,
    halo,
  },
});

/*
 * Builds the yard and hands it to the controller. Pictures shared by all eighteen monks are drawn
 * once in `looks`; each monk then gets the same named parts, which the controller looks up and
 * switches. The remaining constants are the seeker, the abbot's portrait, the shelf and the things
 * lying about, several of them hidden until a clue needs them. The template at the end puts them
 * in painting order and passes the ones the controller works with as `props`, under the names of
 * its fields.
 */
import { icon } from '../../art/icon';
import { dizzyMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { field, rays } from '../../art/panels';
import { templeYard } from '../../art/places/temple';
import { flames, woodpile } from '../../art/things/fire';
import { forever, once } from '../../art/things/moving';
import { ingots } from '../../art/things/treasure';
import { tinted } from '../../art/treatments';
import { at, Clips, component, type NodeDef, node, placeOf } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import { rattle } from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, shelf } from '../toolkit/scene';
import {
  album,
  barefoot,
  boards,
  book,
  carKey,
  embers,
  face,
  hole,
  log,
  player,
  praying,
  refusing,
  ring,
  robe,
  SOLES,
  scroll,
  shoes,
  sign,
  smell,
  smoke,
  talking,
  tug,
} from './art';
import { lines } from './lines';
import { FRONT, lv516_33_LevelCtrl, SHOES_Y } from './lv516_33_LevelCtrl';
import { end } from './punishment';

/** Figures stand on their own 0, 0, so that breathing does not lift them. */
const FIGURE = at(0, -SOLES);

/** Drawn once for all eighteen. */
const looks = {
  body: barefoot(),
  serene: face('sleeping'),
  notLooking: face('hurt'),
  bored: face('bored'),
  shocked: face('shocked'),
  gleeful: face('happy'),
  dizzy: face('dizzy'),
  shoes: shoes(),
  praying: praying(),
  refusing: refusing(),
  smell: smell(),
  log: log(),
  stars: dizzyMark(100),
};

/** Nothing tells them apart but where they stand. */
const monk = (i: number): NodeDef =>
  node(
    `monk${i}`,
    at(114 * ((i % 6) - 2.5), 40 - 140 * Math.floor(i / 6)),
    picture('body', looks.body, FIGURE),
    choice(
      'face',
      FIGURE,
      -1,
      picture('serene', looks.serene),
      picture('notLooking', looks.notLooking),
      picture('bored', looks.bored),
      picture('shocked', looks.shocked),
      picture('gleeful', looks.gleeful),
      picture('dizzy', looks.dizzy),
    ),
    picture('shoe', looks.shoes, at(0, SHOES_Y)),
    choice('hand', at(0, 42), 0, picture('praying', looks.praying), picture('refusing', looks.refusing)),
    picture('badsmell', looks.smell, at(0, 24, { active: false })),
    picture('wood', looks.log, at(0, 142, { active: false })),
    picture('yun', looks.stars, at(0, 146, { active: false }), once(1.5, { angle: [0, 10, -10, 10, -10, 0] })),
  );
/**
 * The order counts: the controller's clues name monks by their index here, in rows of six from the
 * back. Number 14, the abbot, is in column 2 of row 2, at x 114 * (2 - 2.5) = -57 and y 40 - 280 =
 * -240.
 */
const Actors = node(
  'Actors',
  {},
  Array.from({ length: 18 }, (_, i) => monk(i)),
);
/**
 * Has no picture. It is the area for drops on the crowd as a whole, from -350 to 350 across and
 * from -234 to 186 in height, so no single monk has to be hit.
 */
const ActorsRect = node('ActorsRect', at(0, -24, { width: 700, height: 420 }));

const calm = picture('calm', player('calm', 'standing'), FIGURE);
const reaching = picture('reaching', player('delighted', 'waving'), { ...FIGURE, active: false });
/**
 * Tracks with a `node` swap the two poses, those without one move the seeker himself. Each ends on
 * the value it began with, so he lands where he stood, in the calm pose.
 */
const role = node(
  'role',
  at(-262, 165),
  component(Clips, {
    clips: [
      {
        name: 'jump',
        length: 0.9,
        tracks: [
          { key: 'y', values: [0, -4, 44, 44, 0, 0], easing: 'sineOut' },
          { key: 'x', values: [0, 0, 44, 44, 44, 0] },
          { key: 'active', values: [1, 0, 0, 0, 0, 1], node: calm },
          { key: 'active', values: [0, 1, 1, 1, 1, 0], node: reaching },
        ],
      },
    ],
  }),
  calm,
  reaching,
);

/**
 * Measured from the soles. The portrait and a monk both have their origin there and faces of one
 * scale, so 71 still fits when the controller hands the mouth to the abbot in the yard.
 */
const mouth = picture('mouth', talking(), at(0, 71, { active: false }));
const portrait = node(
  'portrait',
  at(270, 170, { width: 100, height: 180, anchorY: 0 }),
  component(Alive),
  picture('scroll', scroll(), at(0, 92)),
  picture('face', face('calm'), FIGURE),
  text('name', '方丈', 24, at(0, 32)),
  mouth,
);

/**
 * The order is a contract. The first five are the clues 0 to 4 in the controller, the sixth is the
 * console that loses, the seventh the tool for the floor. play.ts also relies on it, through names
 * such as `item3`.
 */
const { items, cards } = shelf(
  [
    [ingots(), '元宝'],
    [album(), '相册'],
    [carKey(), '车钥匙'],
    [robe(), '袈裟'],
    [icon('mahjong-red-dragon'), '麻将'],
    [icon('video-game'), '游戏机'],
    [icon('hammer'), '锤子'],
  ],
  -422,
  { size: 70, columns: 7, gap: 6 },
);
/**
 * In the same place as the hole and the boards, between the two, so it stays hidden until the
 * floor fades.
 */
const beads = picture('beads', icon('prayer-beads', 70), at(0, -302));
/**
 * The paper is a child and stays on the rope. A tap on the rope is the clue with the log.
 */
const rope = picture('rope', tug(), at(-150, 268), picture('paper', field(58, 36, '#fff3b8', 6), at(0, 8, { angle: -6 }), text('words', '别拉', 22)));
/**
 * Only an area to tap, without a picture; it answers with advice and changes nothing.
 */
const door = node('door', at(0, 276, { width: 136, height: 84 }));
/**
 * The pale face of the sign runs from 11 to 55, so its middle is at 33. That is 19 above the
 * middle of the drawing at 52, hence the 19 for the words.
 */
const shoesOff = picture('shoesOff', sign(), at(260, -300), component(Alive), text('words', '入寺脱鞋', 24, at(0, 19)));

/**
 * Hidden until the robe is dropped on the fire. The robe inside is tinted dark, with smaller
 * flames in front, and flickers with the large ones because it is their child.
 */
const burning = picture(
  'flames',
  flames().sized(94),
  at(0, 28, { active: false }),
  forever(0.5, { scaleY: [1, 1.1, 0.95, 1.06, 1] }),
  picture('robe', tinted(robe().sized(50), '#4a2b14'), at(0, -6)),
  picture('sparks', flames().sized(46), at(0, -26)),
);
/**
 * `burning` has to stay the first child, as the controller lights the fire through `child(0)`.
 */
const bonfire = picture(
  'bonfire',
  woodpile(),
  at(-255, -306),
  component(Alive),
  burning,
  picture('embers', embers(), {}, forever(0.9, { opacity: [255, 120, 255] })),
  picture('smoke', smoke(), at(0, 44, { scale: 0.7 }), forever(2, { y: [0, 26], opacity: [0, 255, 0] })),
);

/**
 * Made before the hammer, whose clip moves it.
 */
const floor = picture('floor', boards(), at(0, -302), component(Alive));
/**
 * The large hammer that strikes, not the one on the shelf. Its clip also shakes the boards and
 * leaves them askew at 3 degrees, after which the controller fades both.
 */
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

/**
 * One character of 34 fits into a width of 36 and two do not, so the title runs down the cover one
 * below the other.
 */
const manual = picture(
  'manual',
  book(),
  at(206, 30, { scale: 1.35 }),
  forever(1.6, { y: [0, 16, 0], angle: [4, 9, 4] }),
  text('words', '绝世神掌', 34, at(-16, 8), { wrapWidth: 36, lineHeight: 1.04 }),
);
/**
 * Follows `FRONT`, where the abbot steps to, 130 above his soles. Only the rays turn, once in 16
 * seconds; the book beside them just bobs.
 */
const halo = node('halo', at(FRONT.x, FRONT.y + 130, { active: false }), picture('rays', rays(680), {}, forever(16, { angle: [0, 360] })), manual);

/**
 * In `bubbles`, `speakers` and `mouths` place 0 is the seeker and 1 the abbot. When he is found,
 * his bubble moves along: from 308, which is 138 above the portrait, to -200 + 2 * 138 = 76. In
 * `nodes` later ones cover earlier ones, so the halo comes before the monks, the floor after the
 * beads, and the punishment last, over everything.
 */
export default template('516_lv_33', lv516_33_LevelCtrl, {
  lines,
  bubbles: [at(-262, 322), at(270, 308)],
  speakers: ['man', 'old'],
  mouths: [null, mouth],
  guide: { from: placeOf(items[0] as NodeDef), to: { x: 0, y: -40 }, hint: '把东西拖给和尚们试一试', hintAt: { x: -150, y: 420 } },
  sounds: [clip('lv516_33_mj', rattle())],
  nodes: [
    picture('yard', templeYard()),
    picture('ring', ring(), at(0, -60), text('words', '禅', 150, at(0, 0, { scaleY: 0.7, color: 0xd98f6c }))),
    picture('plaque', field(150, 50, '#4a2b14', 10), at(0, 344), component(Alive), text('words', '正经寺', 32, { color: 0xffd76a })),
    door,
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
    Itemslist: items.slice(0, 5),
    beads,
    rope,
    door,
    videoGame: items[5] as NodeDef,
    tool: items[6] as NodeDef,
    hammer,
    floor,
    shoesOff,
    mouth,
    halo,
  },
});

export { help } from './help';

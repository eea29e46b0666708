/*
 * Lays out the level and gives the controller the nodes that it moves, shows and redraws. The
 * heroine is two nodes at one spot, she for the snake and half lady and people for the human, and
 * only one is meant to be seen at a time. Much starts hidden and waits for the controller, which
 * finds parts by name, by path or by position among the children. Renaming or reordering children
 * here therefore needs a look at the controller too.
 */
import { icon } from '../../art/icon';
import { burstMark, exclamationMark, heartMark, sweatMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import { bubble } from '../../art/shapes';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { clothesAlone } from '../../art/worn';
import { at, Clips, component, type NodeDef, node, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_20_LevelCtrl } from './lv516_20_LevelCtrl';

const hidden = { active: false } as const;
/**
 * Where she stands. Her two nodes, the bolt, the smoke, the offer at work and the guide are all
 * placed from it, so she can be moved in one place.
 */
const X = -70;
/**
 * Shared by the moon gate and the man; the door writes the same numbers out and has to move with
 * them.
 */
const GATE = at(236, 10);

const shedding = once(1, { x: [0, 8, -8, 8, -8, 8, 0], scale: [1, 1.1, 0.9, 1.15, 0.6] });
/**
 * The order of the children counts: the controller plays the shedding on child 0 and then shows
 * child 1, the half lady.
 */
const she = node(
  'she',
  at(X, -60),
  picture('snake', art.snake(), {}, shedding),
  picture('half', art.halfWay(), at(0, 60, hidden), picture('mouth', art.halfSpeaks(), hidden)),
  node('rect', at(0, 30, { width: 260, height: 300 })),
);
const self = picture('self', art.heroine([]));
/**
 * Starts with entry 0, the scales she came with; the controller switches to the offer's number
 * plus one.
 */
const scales = choice('scales', {}, 0, ...art.onSkin().map((shown, i) => picture(`${i}`, shown)));
const mouth = picture('mouth', art.heroineSpeaks([]), hidden);
/**
 * Self, scales and mouth have no offset of their own, so the three pictures lie exactly on each
 * other.
 */
const people = node('people', at(X, 0), self, scales, mouth, node('rect', { width: 170, height: 340 }));

/**
 * There is no track for y, because the controller sets that beforehand to the height at which the
 * step works, such as 130 for the hair.
 */
const working = {
  name: 'lv516_20_item',
  length: 0.9,
  tracks: [
    { key: 'angle' as const, values: [0, -24, 24, -24, 24, 0] },
    { key: 'x' as const, values: [40, 0, 30, 0, 30, 0] },
  ],
};
/**
 * The lipstick is only there to begin with: the controller puts in the picked offer before each
 * run.
 */
const itemanimnodes = picture('itemanimnodes', icon('lipstick', 96), at(X + 60, 0, hidden), component(Clips, { clips: [working] }));
const puffing = {
  name: 'lv516_20_smog',
  length: 0.6,
  tracks: [
    { key: 'scale' as const, values: [0.4, 1.3, 1.5] },
    { key: 'angle' as const, values: [-20, 20] },
  ],
};
/**
 * The controller redraws her just after the smoke starts, so the change happens behind it. When
 * she puts on the gown it sets no new height, and the smoke rises where the last step left it.
 */
const smog = picture('smog', art.puff(), at(X, 0, hidden), component(Clips, { clips: [puffing] }));

const cloud = picture('cloud', icon('cloud-with-lightning', 140), at(-262, 300), forever(2, { y: [0, 10, 0] }));
const lightning = node('lightning', at(X, 150, hidden), component(Sprite, { picture: art.bolt(), fill: 'vertical', fillStart: 1 }));
const pill = picture('pill', art.gourd(), at(-292, -176), text('words', '化形丹', 24, at(0, -68)));
const dress = clothesAlone({ clothes: 'gown', colour: '#5fb896', second: '#ffd23e', woman: true }, 130);
const maid = picture('maid', dress, at(-290, 24));

const { lover } = art;
const mark = (name: string, shown: Parameters<typeof picture>[1]): NodeDef => picture(name, shown, at(70, 150, hidden), beating());
/**
 * The controller picks a pose by name. In the kick the mouth hangs under he, so that it tilts
 * along by 16 degrees, while in stands it is a neighbour of he; the paths in mouthOf rely on this
 * difference.
 */
const man = choice(
  'man',
  GATE,
  0,
  picture('waits', lover.whole('calm', 'holding', icon('bouquet', 90)), { scale: 0.5 }, forever(1.6, { angle: [-3, 3, -3] })),
  node(
    'stands',
    {},
    picture('he', lover.whole('happy', 'holding', icon('bouquet', 90))),
    openMouth(lover),
    mark('pleased', heartMark(80)),
    mark('surprised', exclamationMark(80)),
  ),
  node(
    'kicks',
    { scale: 0.7, y: 10 },
    picture('he', lover.whole('furious', 'walking1'), { angle: 16 }, openMouth(lover)),
    picture('flash', burstMark(240), at(-190, -40)),
  ),
);
const door = picture('door', art.leaf(), at(236, 10), component(Alive));

/** What she makes of a thing that is not its turn yet. */
const protest = picture('protest', sweatMark(70), at(X + 112, 96, hidden), beating());

// On the river, below the verdict: two in a boat, or one who rows for his life.
const afloat = forever(2.4, { y: [0, 8, 0], angle: [-1.5, 1.5, -1.5] });
const aboard = { scale: 0.62 } as const;
/**
 * The order is fixed by TOGETHER and ALONE in the controller, 0 and 1. The picks for the lady in
 * the boat repeat the right answers, since a win is reached only with those.
 */
const river = choice(
  'river',
  at(0, -378, hidden),
  0,
  node(
    'together',
    {},
    node(
      'boat',
      {},
      afloat,
      picture('she', art.heroine([2, 0, 2, 0, 1], true), at(-72, 74, aboard)),
      picture('he', lover.whole('delighted', 'holding', icon('bouquet', 90)), at(72, 74, aboard)),
      picture('heart', heartMark(64), at(0, 150), beating()),
      picture('hull', art.boat(), at(0, -16)),
    ),
    ...confettiRain(),
  ),
  node(
    'alone',
    {},
    node(
      'boat',
      at(-90, 0),
      forever(0.5, { x: [0, -14, 0], angle: [-3, 3, -3] }),
      picture('he', lover.whole('scared', 'holding'), at(0, 74, aboard)),
      picture('hull', art.boat(), at(0, -16)),
      picture('oar', art.oar(), at(104, 4, { angle: 24 }), forever(0.5, { angle: [-14, 14, -14] })),
    ),
    picture('words', bubble(250, 88, 'left'), at(100, 152), text('text', '有蛇！快划！', 34, at(0, 12))),
  ),
);

const foodsp = art.offers();
/**
 * Waits at -550 until the controller raises it to -360 for a step. The position of a card among
 * the children is the pick itself, so nothing else may be put between them. Cards 190 wide at
 * steps of 214 leave gaps of 24.
 */
const items = node(
  'items',
  at(0, -550, hidden),
  [0, 1, 2].map((i) =>
    picture(
      `offer${i}`,
      card(190, 164),
      at((i - 1) * 214, 25),
      node('food', at(0, 20), component(Sprite, { picture: foodsp[i] ?? null })),
      text('name', '', 29, at(0, -46), { maxWidth: 170 }),
    ),
  ),
);

/**
 * Bubbles and speakers follow the speaker numbers in lines: 0 for her, 1 for the snake, 2 for him.
 * The guide shows the first move, from the cloud to the snake.
 */
export default template('516_lv_20', lv516_20_LevelCtrl, {
  lines,
  bubbles: [at(X, 176, { width: 340 }), at(X + 60, 96, { width: 330 }), at(230, 142, { width: 330 })],
  speakers: ['woman', 'woman', 'man'],
  guide: { from: { x: -250, y: 270 }, to: { x: X, y: -40 }, hint: '把雷云拖给蛇', hintAt: { x: X, y: -300 } },
  sounds: [clip('lv516_20_dl', fx.thunder()), clip('lv516_20_dq', fx.squeak()), clip('lv516_20_jd', fx.scissors()), clip('lv516_20_tz', fx.kick())],
  later: [river],
  nodes: [
    picture('grove', art.grove()),
    picture('gate', art.moonGate(), GATE),
    man,
    door,
    picture('rack', art.rack(), at(-290, 40)),
    she,
    people,
    lightning,
    itemanimnodes,
    smog,
    cloud,
    pill,
    maid,
    items,
    protest,
    river,
  ],
  props: { river, protest, mouth, she, people, self, scales, cloud, lightning, pill, maid, items, foodsp, itemanimnodes, smog, man, door },
});

export { help } from './help';

/*
 * Builds the node tree of the level and hands it to the controller. Things that take a coin are
 * made by `spot`, which lines up their looks as children and adds a "rect" for hits; `later` hides
 * the looks that come after the change. The controller picks looks by child position and finds
 * nodes through `props`, so the order of children and the names used here are part of its logic.
 * The order inside `map` also decides what is drawn over what.
 */
import { icon } from '../../art/icon';
import { angerMark, burstMark, heartMark } from '../../art/marks';
import { block, outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { nameTag } from '../../art/shapes';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { coffin } from '../../art/things/old';
import { sofa } from '../../art/things/seats';
import { copperCoin } from '../../art/things/treasure';
import { television } from '../../art/things/wall';
import { at, component, type NodeDef, node, type Place } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import * as art from './art';
import { lines } from './lines';
import { lv620_itemId } from './lv620_itemId';
import { lv620_LevelCtrl } from './lv620_LevelCtrl';

/**
 * Serves both as a whole place and as an addition to one.
 */
const hidden = { active: false };

/** Something for a coin: its looks, and where the coin counts. */
const spot = (name: string, id: number, place: Place, rect: Place, ...looks: readonly NodeDef[]): NodeDef =>
  node(name, place, component(lv620_itemId, { id }), ...looks, node('rect', rect));
/**
 * Copies the definition with its place switched to inactive. The node keeps its position among the
 * children, so the numbers used by the controller still hold.
 */
const later = (def: NodeDef): NodeDef => ({ ...def, place: { ...def.place, ...hidden } });

/**
 * The usual pattern for a spot: the first look is child 0 and visible, the second is child 1 and
 * hidden until a coin lands.
 */
const lamp = spot(
  'lamp',
  7,
  at(-70, 396),
  { width: 100, height: 110 },
  picture('disco', art.discoBall()),
  later(picture('lantern', art.whiteLantern(), {}, text('word', '冥', 40, at(0, -2)))),
);
const poster = spot('poster', 8, at(90, 372), { width: 110, height: 130 }, picture('idol', art.idol()), later(picture('king', art.king())));
/**
 * The beating heart is a child of the drama picture, so it goes when that look is hidden.
 */
const tv = spot(
  'television',
  3,
  at(258, 372),
  { width: 140, height: 100 },
  picture('drama', television().sized(170), {}, picture('heart', heartMark(56), at(0, 8), beating())),
  later(picture('mirror', art.sinMirror())),
);
const computer = spot(
  'computer',
  2,
  at(200, 50),
  { width: 110, height: 90 },
  picture('pc', icon('desktop-computer', 130)),
  later(picture('ledger', art.ledger(), at(0, -6), text('title', '生死簿', 26, at(14, 2)))),
);
/**
 * The looks are just the sign, but the rect covers most of the door as well: it reaches from -75
 * to 335 on the map, while the opening runs from -100 to 250 and the sign hangs at 309.
 */
const door = spot(
  'door',
  6,
  at(art.DOORWAY.x, 75),
  // What falls between door and head is for the head.
  { x: -11, y: 55, width: 138, height: 410 },
  picture('keepOut', nameTag(170, 50), at(0, 234), text('words', '请勿打扰', 30)),
  later(picture('welcome', nameTag(170, 50, '#ffd23e'), at(0, 234), text('words', '欢迎查岗', 30))),
);
const gameConsole = spot(
  'console',
  9,
  at(-236, -290),
  { width: 120, height: 90 },
  picture('game', icon('video-game', 150)),
  later(picture('abacus', icon('abacus', 140))),
);
/**
 * Unlike the other spots, the new look comes first here, which is why the controller shows child 0
 * for the sofa.
 */
const couch = spot(
  'sofa',
  0,
  at(30, -310),
  { width: 190, height: 90 },
  later(picture('coffin', coffin().sized(240))),
  picture('seat', sofa('#ff8fb0').sized(230)),
);
/**
 * Two looks, cup and cake, are visible at first, which makes the soup child 2. It shares its place
 * with the shelf and the cabinet doors, and lies between them in `map`, so the shut doors cover
 * it.
 */
const tea = spot(
  'tea',
  1,
  at(248, -225),
  { width: 90, height: 90 },
  picture('cup', icon('bubble-tea', 84), at(-24, 0)),
  picture('cake', icon('shortcake', 56), at(38, -14)),
  later(picture('soup', art.soup())),
);
/**
 * Not made by `spot`: without an `lv620_itemId` it stays out of the list of things and takes no
 * coin. Its rect is there for the tap that opens it and for coins dropped on the shut doors.
 */
const baoxiangui = node(
  'baoxiangui',
  at(248, -225),
  picture('shut', art.shut()),
  later(picture('open', art.open())),
  node('rect', { width: 170, height: 160 }),
);

/** On a tall hat. */
const motto = (words: string): NodeDef => picture('motto', field(52, 56, '#fff6dc', 6), at(0, 154), text('words', words, 21, { color: 0xd8353a }));

// --- the two of them --------------------------------------------------------------------------------------------------

const maozi = picture('maozi', art.workHat(), hidden, motto('一见\n生财'));
/**
 * Shown by the controller when the hat goes on while the mouth has not been changed yet.
 */
const xiaoshetou = picture('xiaoshetou', art.shortTongue(), hidden);
/**
 * A child of `face`, so it follows the movement that the controller gives to the face.
 */
const speaking = picture('speaking', art.white.mouth(), hidden);
const face = picture('face', art.white.whole('scared'), {}, speaking);
/**
 * The overlays have no offset of their own, so they line up with the face. The order matters: the
 * hat comes last and is drawn over the head, while the short tongue lies under the looks of the
 * mouth. In the mouth, lollipop, lips and tongue are children 0, 1 and 2, as the controller
 * expects.
 */
const baiwuchang = node(
  'baiwuchang',
  at(-55, -50),
  face,
  spot('head', 4, {}, { x: -9, y: 72, width: 198, height: 170 }, picture('music', art.headphones()), later(picture('pallor', art.pallor()))),
  xiaoshetou,
  spot(
    'mouth',
    5,
    {},
    { y: -2, width: 84, height: 56 },
    picture('lollipop', art.lollipop()),
    later(picture('lips', art.darkLips())),
    later(picture('tongue', art.longTongue())),
  ),
  maozi,
);
const smoke = picture('smoke', art.cloud(), at(-55, -46, hidden), once(0.7, { scale: [0.3, 1, 1.2], opacity: [255, 220, 0] }, { name: 'puff' }));

/**
 * Walking and standing are children 0 and 1, the values of `WALKING` and `STANDING`. The walker
 * begins 221 to the left of the doorway and is brought to 0. As this node comes before `men` in
 * the map, he is seen through the window of the leaf.
 */
const heiwuchang = node(
  'heiwuchang',
  at(art.DOORWAY.x, 58),
  picture(
    'walking',
    art.black.whole('suspicious', 'walking1'),
    at(-221, 0, { scale: 0.85 }),
    forever(0.5, { y: [0, 12, 0], angle: [-3, 3, -3] }),
    motto('天下\n太平'),
  ),
  later(picture('standing', art.black.whole('suspicious', 'handsOnHips'), { scale: 0.85 }, motto('天下\n太平'))),
);
/**
 * Anchored at its foot, so it stands on the point of `DOORWAY` and fills the opening painted in
 * `office`.
 */
const men = picture('men', art.leaf(), at(art.DOORWAY.x, art.DOORWAY.y, { anchorY: 0 }));
/**
 * Sits just right of the door, whose opening ends at x -163.
 */
const baozha = picture('baozha', burstMark(84), at(-140, 112, hidden), outlined('knock', '咚咚', 24, at(0, -10)), beating());

// --- the endings ------------------------------------------------------------------------------------------------------

const friend = art.black.with({ extras: [] });
/**
 * Starts hidden at scale 0; `gameover` switches it on and then lets it grow to 1. `friend` is the
 * visitor without the long tongue.
 */
const win = node(
  'win',
  at(0, -20, { active: false, scale: 0 }),
  picture('party', art.party(), at(0, 20)),
  picture(
    'white',
    art.white.with({ hat: 'tall', hatColour: '#ffffff' }).whole('shy', 'carrying', icon('bubble-tea', 76)),
    at(-212, -60, { scale: 1.15 }),
    motto('一见\n生财'),
  ),
  picture('black', friend.whole('delighted', 'carrying', icon('bubble-tea', 76)), at(8, -60, { scale: 1.15 }), motto('天下\n太平')),
  picture('award', art.certificate(), at(212, -60), text('title', '奖状', 46, at(0, 66)), text('deed', '全年\n零摸鱼', 34, at(0, -16))),
  picture('heart', heartMark(80), at(-102, 130), beating()),
  ...confettiRain(),
);
/**
 * The third child has to stay `boo`: the controller scales `child(2)` up, while darkness and glow
 * are there at once.
 */
const fail = node(
  'fail',
  hidden,
  block('dark', 0x1d1230, 1200, 2000),
  picture('glow', art.glow(), at(0, -90), beating()),
  node(
    'boo',
    at(0, -130, { scale: 0 }),
    picture('he', art.black.whole('furious', 'cheering'), { scale: 1.6 }, motto('天下\n太平')),
    picture('anger', angerMark(90), at(150, 200), beating()),
  ),
);

/**
 * One coin for each of the nine things and one for the door. They are centred around 0, from -297
 * for coin 0 to 297 for coin 9. The rect is much smaller than the coin, so it is the middle that
 * has to hit.
 */
const coins = Array.from({ length: 10 }, (_, i) =>
  picture(`coin${i}`, copperCoin(60), at(66 * (i - 4.5), 0), node('rect', { width: 24, height: 24 })),
);
/**
 * Should hold nothing but coins, since the controller makes each child draggable. The tray is a
 * separate node for that reason.
 */
const moveIcon = node('moveIcon', at(0, -418), ...coins);

/**
 * The controller counts on this order: `openDoor` moves the visitor to place 8, so adding or
 * removing something before the shelf means changing that number.
 */
const map = node(
  'map',
  {},
  picture('office', art.office()),
  heiwuchang,
  block('cord', 0xd9d3ea, 4, 600, at(-70, 460, { anchorY: 0 })),
  lamp,
  poster,
  tv,
  picture('desk', art.desk(), at(200, -58)),
  computer,
  door,
  // From here on things stand before the visitor, once he is in.
  picture('shelf', art.cupboard(), at(248, -225)),
  men,
  baozha,
  gameConsole,
  couch,
  tea,
  baoxiangui,
  baiwuchang,
  smoke,
);

/**
 * The keys in `props` are the field names of the controller. The first two bubbles sit at the x of
 * the two figures, -55 and -245, and the third is for the endings. `breatheItem` holds just the
 * face, since `breaction` is run on each node in it.
 */
export default template('lv_620', lv620_LevelCtrl, {
  music: false,
  linger: 0.1,
  voiceFrom: 0,
  lines,
  bubbles: [at(-55, 150, { width: 400 }), at(-245, 340, { width: 220 }), at(0, 200, { width: 420 })],
  mouths: [speaking],
  speakers: ['man', 'man', 'man'],
  guide: { from: { x: -25, y: -400 }, to: { x: 190, y: 20 }, hint: '把铜钱拖到不像地府的东西上', hintAt: { x: 0, y: -482 } },
  later: [win, fail],
  sounds: [
    clip('lv620_right', fx.coins()),
    clip('lv620_err', fx.squeak()),
    clip('lv620_openBox', fx.cupboard()),
    clip('lv620_openDoor', fx.door()),
    clip('lv620_scare', fx.scare()),
  ],
  nodes: [map, picture('tray', field(690, 84, '#2f2748', 30), at(0, -418)), moveIcon, win, fail],
  props: { moveIcon, map, maozi, xiaoshetou, baoxiangui, heiwuchang, baiwuchang, men, breatheItem: [face], smoke, win, fail, baozha },
});

export { help } from './help';

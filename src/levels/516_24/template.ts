/*
 * Builds the house as a tree of nodes and hands it, with words, sounds and a hint, to the level's
 * controller. Nodes the controller must reach are constants, placed in the tree and passed again
 * as props, so both hold the same object. Others it finds by child name, such as `safe`, `rich` or
 * `pit`, so those strings must match its code. Much of the outcome is already here but inactive:
 * guards, guests, daylight and darkness wait until the controller shows them.
 */
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import type { Person } from '../../art/people';
import { HORIZON } from '../../art/places';
import { bubble } from '../../art/shapes';
import { forever, once } from '../../art/things/moving';
import { banknote } from '../../art/things/treasure';
import { clockFace } from '../../art/things/wall';
import { at, component, type NodeDef, named, node, type Picture, type Place, type Props } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip, endless } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { spooky } from '../../sound/music/tunes';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import * as art from './art';
import { lines } from './lines';
import { lv516_24_LevelCtrl } from './lv516_24_LevelCtrl';

type Box = Place & { readonly width: number; readonly height: number };
/**
 * x and y are offsets from the item, not from the scene: the cat stands at (36, 184), so its
 * size(0, 60, 110, 150) puts the drop area at (36, 244), over the body instead of the feet.
 */
const size = (x: number, y: number, width: number, height: number): Box => ({ ...at(x, y), width, height });

/** Something that takes a note: its place, and where drops count. */
const item = (number: number, place: Place, rect: Box, how: Props<TokenItem>, ...looks: NodeDef[]): NodeDef =>
  node(`${number}`, place, named('lv516_24_item', component(TokenItem, how)), ...looks, node('rect', rect));

/**
 * Items with an `effectType` from here change from a `poor` look to a `rich` one through `become`.
 * Those given none have a single `safe` look, which the controller's 'other' branch fills in.
 */
const jelly = { effectType: 'jellyCurve' } as const;
const fill = { effectType: 'fill' } as const;
/** Until a tool has been at it. */
const locked = { interactable: false } as const;
/**
 * For things that exist from the start but wait for the controller to show them.
 */
const unseen = { active: false } as const;

const blinking = (length: number) => forever(length, { scaleY: [1, 1, 1, 1, 1, 1, 0.1, 1] });

/** Somebody who waits outside, in each humour. */
const lurker = (name: string, place: Place, look: (humour: art.Humour) => NodeDef): NodeDef =>
  choice(name, place, 0, look('hungry'), look('laughing'), look('sulky'));

/**
 * The width has to suit the words: a full-width character takes about 32, so seven need 224 and
 * fit the default 230, while nine need 288 and get 290 or more.
 */
const spoken = (words: string, place: Place, width = 230, height = 100, tail: 'left' | 'centre' | 'right' = 'centre'): NodeDef =>
  picture('words', bubble(width, height, tail), place, text('text', words, 32, at(0, 12)));

// --- the window and its guard ------------------------------------------------------------------------------------------------

const WINDOW = at(-170, 290);
/**
 * The view is 206 high, so -102 is just inside its lower edge. With the anchor at the bottom,
 * figures of different scale all rise from that edge.
 */
const atWindow = (name: string, who: art.Monster, x: number, scale: number): NodeDef =>
  lurker(name, at(x, -102), (humour) => picture(humour, art.peeping(who, humour), { anchorY: 0, scale }));
/**
 * Used twice: under `lurking`, so that one switch hides all three when they break in, and one by
 * one in `qiqiu`, where each gets its humour.
 */
const watching = [atWindow('green', art.green, 0, 0.64), atWindow('purple', art.purple, -90, 0.56), atWindow('pink', art.pink, 90, 0.56)];
const lurking = node('lurking', {}, watching);
const pane = picture('pane', art.pane());
const sunrise = picture('sunrise', art.sunrise(), unseen);
/**
 * Listed from back to front: the sunrise covers the night but stays behind the monsters, the pane
 * and the frame.
 */
const window = node('window', WINDOW, picture('night', art.outside(290, 206)), sunrise, lurking, pane, picture('frame', art.windowFrame()));

const climbing = (who: art.Monster, x: number, y: number): NodeDef => picture('guest', art.whole(who), at(x, y, { scale: 0.68 }));
/**
 * Takes over from `lurking` when the window breaks: the controller fades pane and bars, then
 * switches one off and the other on.
 */
const throughWindow = node(
  'throughWindow',
  { ...WINDOW, active: false },
  picture('shards', art.shards()),
  climbing(art.green, 0, 0),
  climbing(art.purple, -88, -54),
  climbing(art.pink, 88, -54),
  spoken('三位，靠窗！', at(0, 118)),
);
/** What the monsters eat while her fridge is empty. */
const supper = node(
  'supper',
  { ...WINDOW, active: false },
  [-90, 0, 90].map((x) => picture('pot', icon('pot-of-food', 84), at(x, -72))),
  spoken('外面吃火锅，真香！', at(0, 108), 300),
);
/**
 * Also a prop, because bars alone don't hold: if the cat was never paid, the controller has to
 * fade them before the monsters climb in.
 */
const bars = picture('safe', art.bars(), unseen);
/**
 * WINDOW is a place here. In the controller the same name is the index 8, one less than the item's
 * number, as with the other items.
 */
const barred = item(9, WINDOW, size(0, 0, 320, 230), {}, bars);
const morning = picture('morning', art.morning(), unseen);
const CLOCK = at(96, 404);
/**
 * Lies exactly over the midnight clock and fades in with the other signs of morning.
 */
const sixOClock = picture('sixOClock', clockFace(6, 0, '#ff9f5a', 84), { ...CLOCK, active: false });
/**
 * Has to start inactive: `calmDown` reads this flag and turns the monsters back to hungry only
 * while the meeting hasn't begun.
 */
const meeting = spoken('散会！换下一家！', at(-170, 398, unseen), 290);

/**
 * The controller listens for touches on `rich`, so that dragging the hired cat gets an answer.
 */
const cat = item(
  2,
  at(36, 184),
  size(0, 60, 110, 150),
  jelly,
  node(
    'poor',
    {},
    picture('stick', art.board(14, 90), at(26, 120)),
    picture('sign', art.board(112, 54), at(26, 150), text('demand', '先发工资', 24)),
    picture('cat', icon('cat', 104), { anchorY: 0 }),
  ),
  picture('rich', art.guardCat(), { anchorY: 0 }),
);

// --- the door ------------------------------------------------------------------------------------------------------------------

const atDoor = lurker('blue', at(0, 84), (humour) => picture(humour, art.glimpse(art.blue, humour), { scale: 0.6 }));
/**
 * Locked until the loose plank is dropped on it; the `plank` here is the nailed one, a separate
 * node. When the door gives way, the controller fades all its children, so anything added here
 * fades too.
 */
const door = item(
  4,
  at(238, HORIZON + 160),
  size(0, 0, 190, 330),
  locked,
  picture('leaf', art.oldDoor(), {}, atDoor),
  picture('plank', art.plank(), at(0, 10, { angle: -6, active: false })),
  picture('safe', art.chained(), at(0, -74, { scale: 0.88, active: false })),
);

// --- the floor -----------------------------------------------------------------------------------------------------------------

const inPit = lurker('red', at(0, 6), (humour) => picture(humour, art.glimpse(art.red, humour), { scale: 0.42 }));
/**
 * Goes from `tile` to `pit` by the hammer, then to `safe` by a note. `inPit` must stay the first
 * child of `pit`, because `leavePit` fades it by index 0 before the guest climbs out.
 */
const gap = item(
  6,
  at(222, -190),
  size(0, 0, 180, 110),
  locked,
  picture('tile', art.looseTile(), {}, forever(1.6, { angle: [0, 0, 2, -2, 2, 0, 0], y: [0, 0, 5, 0, 5, 0, 0] })),
  picture('pit', art.pitHole(), unseen, inPit),
  picture('safe', art.cement(), unseen),
);
/**
 * Three strokes, each from -30 to 40, about a point near the lower right corner. The pit opens
 * only after the swing has ended.
 */
const blow = picture(
  'blow',
  icon('hammer', 110),
  at(270, -130, { anchorX: 0.8, anchorY: 0.2, active: false }),
  once(1.2, { angle: [0, -30, 40, -30, 40, -30, 40, 0] }),
);

/**
 * The wandering bump belongs to the old carpet, so it isn't seen on the new one.
 */
const carpet = item(
  7,
  at(-225, -235),
  size(0, 0, 240, 100),
  fill,
  picture('poor', art.oldCarpet(), {}, picture('bump', art.bump(), at(-30, 22, { scale: 0.9 }), forever(4, { x: [0, 60, 60, -20, 0] }))),
  picture('rich', art.newCarpet(), {}, text('rule', '谢绝怪物', 40, at(0, 8, { color: 0xffe27a }))),
);
/**
 * If carpet and drain are both open, the monster takes the carpet; the drain is used only once the
 * carpet is guarded.
 */
const drain = item(
  10,
  at(-78, -345),
  size(0, 0, 130, 90),
  jelly,
  picture(
    'poor',
    art.grate(),
    {},
    picture('tentacle', art.tentacle(), at(46, 4, { anchorY: 0, scale: 0.7 }), forever(1.6, { angle: [-10, 14, -10] })),
  ),
  picture('rich', art.lid(), at(0, 12)),
);
/**
 * Holds only the cheese and the drop area; the hole itself is a separate picture. The area is 80
 * high around HORIZON + 30, so it reaches from HORIZON - 10 to HORIZON + 70.
 */
const hole = item(3, at(-92, HORIZON + 30), size(0, 0, 90, 80), {}, picture('safe', art.cheese(), at(4, 0, { scale: 0.86, active: false })));

// --- what money could buy besides ----------------------------------------------------------------------------------------------------

const fridge = item(
  8,
  at(-238, -130),
  size(-10, 110, 200, 210),
  jelly,
  picture('poor', art.emptyFridge(), { anchorY: 0, scale: 0.66 }),
  picture('rich', art.fullFridge(), { anchorY: 0, scale: 0.66 }),
);
/**
 * A trap, like the dress: it guards nothing, yet takes a note. Eight notes face eight weak spots,
 * so one spent here leaves a spot open.
 */
const pillow = item(
  5,
  at(182, -312),
  size(0, 0, 100, 70),
  jelly,
  picture('poor', art.flatPillow(), { scale: 0.9 }),
  picture('rich', art.fatPillow(), at(0, 8, { scale: 0.7 })),
);

/**
 * Each mouth must be a direct child of its look: `mouthOf` picks the one whose parent is active.
 */
const sleeperSpeaks = openMouth(art.sleeper);
const princessSpeaks = openMouth(art.princess);
const STANDING = at(0, 146, { scale: 0.8 });
/** Apart from her head, because it disappears while her hair stands on end. */
const hat = (who: Person): NodeDef => picture('hat', who.piece('hat', 'standing') as Picture);
/**
 * Both are switched together when she takes fright; only the one on her present look can be seen.
 */
const [nightcap, crown] = [hat(art.sleeper), hat(art.princess)];
/**
 * Needed on the `poor` look only: a win takes all eight notes for the guards, so none has gone on
 * the dress.
 */
const glad = picture('glad', art.sleeper.head('delighted'), unseen);
/**
 * Sits beside the two looks, not inside one, so it serves both. That is why it needs STANDING
 * itself, while `glad` gets it from its parent.
 */
const scared = picture('scared', art.frightened.head('shocked'), { ...STANDING, active: false });
const candle = icon('candle', 84);
const girl = item(
  1,
  at(48, -262),
  size(0, 120, 110, 240),
  jelly,
  picture('poor', art.sleeper.with({ hat: null }).whole('scared', 'holding', candle), STANDING, nightcap, glad, sleeperSpeaks),
  picture('rich', art.princess.with({ hat: null }).whole('smug', 'holding', candle), STANDING, crown, princessSpeaks),
  scared,
);

// --- money and tools --------------------------------------------------------------------------------------------------------------------

const NOTES = 8;
const note = banknote(112);
/**
 * The controller compares the notes spent with the number of children here, so a child that isn't
 * a note would keep the night from ending after the last one.
 */
const target = node(
  'target',
  at(-235, -418),
  Array.from({ length: NOTES }, (_, i) => {
    // Runs from -3.5 to 3.5 and fans the notes out. The first lies at x -70, y -1.15, turned by
    // 21; the fourth, with side -0.5, at x -10, y 15.65, turned by 3.
    const side = i - (NOTES - 1) / 2;
    return picture(`note${i}`, note, at(side * 20, 16 - side * side * 1.4, { angle: -side * 6 }));
  }),
);
const plank = picture('plank', art.plank(), at(90, -436));
const hammer = picture('hammer', icon('hammer', 84), at(270, -430));
/**
 * Not a tool: it is a prop so that a hammer dropped on it gets its own refusal.
 */
const piggyBank = picture('piggyBank', icon('pig', 84), at(-42, -446), component(Alive));

// --- who comes in ----------------------------------------------------------------------------------------------------------------------------

const guest = (name: string, who: art.Monster, place: Place, scale: number, ...words: NodeDef[]): NodeDef =>
  node(name, { ...place, active: false }, picture('guest', art.whole(who), { anchorY: 0, scale }), ...words);

/**
 * The controller grows the outer node from 0 to 1.2, overwriting its scale. A guest's own size is
 * therefore on the picture inside: 0.42 here ends as 0.504.
 */
const fromHole = guest('fromHole', art.yellow, at(-92, HORIZON - 10), 0.42, spoken('别看我小，饭量大！', at(-20, 178), 290));
const fromPit = guest('fromPit', art.red, at(222, -200), 0.62, spoken('楼下的，借点肉！', at(-40, 230), 260, 100, 'right'));
const fromDoor = guest('fromDoor', art.blue, at(238, HORIZON), 0.7, spoken('您好，修水管！', at(-30, 250), 230, 100, 'right'));
const fromBelow = guest('fromBelow', art.teal, {}, 0.6, spoken('下面太挤了！', at(0, 214), 210));
const lsdon2 = picture('lsdon2', art.pitHole(), unseen);
/**
 * Has no place of its own: `burst` copies the position of the carpet or drain. That works because
 * all of them are direct children of the same list. The pit grows first, then the guest.
 */
const below = node('below', {}, lsdon2, fromBelow);

/**
 * Shown when the level is lost before the monsters set out. The blinks last from 2 for the first
 * pair to 4.1 for the eighth, so they drift out of step.
 */
const dark = node(
  'dark',
  unseen,
  picture('night', art.darkness()),
  (
    [
      [-250, 330, 1],
      [-60, 390, 0.8],
      [240, 300, 1.1],
      [-280, 60, 0.7],
      [270, 20, 0.8],
      [-220, -220, 1],
      [230, -250, 0.9],
      [-40, -400, 0.7],
    ] as const
  ).map(([x, y, scale], i) => node(`pair${i}`, at(x, y, { scale }), picture('eyes', art.staring(), {}, blinking(2 + i * 0.3)))),
  spoken('蜡烛灭了，开饭啦！', at(0, 260), 310),
);

/**
 * Clip names must match the strings the controller plays. The order of `speciaItems` counts as
 * well: hole, pit, door and below are fetched by the indexes 0 to 3.
 */
export default template('516_lv_24', lv516_24_LevelCtrl, {
  lines,
  music: 'lv516_kb',
  sounds: [
    clip('lv516_kb', endless(spooky())),
    clip('lv516_24_cz', fx.hammer()),
    clip('lv516_24_mm', fx.cat()),
    clip('lv516_24_bl', fx.glass()),
    clip('lv516_24_mb', fx.smash()),
    clip('lv516_24_jj', fx.scream()),
  ],
  bubbles: [at(48, 8, { width: 300 })],
  speakers: ['child'],
  guide: { from: { x: -170, y: -400 }, to: { x: -240, y: -20 }, hint: '花钱守住每个漏洞', hintAt: { x: -25, y: 110 } },
  nodes: [
    picture('house', art.house()),
    morning,
    picture('glow', art.glow(), at(48, -130), forever(1.3, { scale: [1, 1.05, 0.98, 1.03, 1] })),
    picture('clock', clockFace(0, 0, '#ff9f5a', 84), CLOCK),
    sixOClock,
    picture('motto', art.board(190, 60), at(238, 304), text('words', '平安是福', 36)),
    window,
    barred,
    picture('sill', art.sill(), at(-130, 176)),
    cat,
    picture('jamb', art.jamb(), at(238, HORIZON, { anchorY: 0 })),
    door,
    picture('hole', art.mouseHole(), at(-92, HORIZON, { anchorY: 0, scale: 0.86 }), picture('eyes', art.littleEyes(), at(0, 30), blinking(2.3))),
    hole,
    fridge,
    carpet,
    gap,
    blow,
    picture('futon', art.futon(), at(228, -330), component(Alive)),
    pillow,
    girl,
    drain,
    target,
    piggyBank,
    picture('toolbox', art.toolbox(), at(180, -466), component(Alive)),
    plank,
    hammer,
    throughWindow,
    fromHole,
    fromPit,
    fromDoor,
    below,
    supper,
    meeting,
    dark,
  ],
  props: {
    target,
    breatheItems: [girl],
    qiqiu: [...watching, inPit, atDoor],
    speciaItems: [fromHole, fromPit, fromDoor, fromBelow],
    lurking,
    pane,
    bars,
    throughWindow,
    door,
    plank,
    gap,
    hammer,
    piggyBank,
    blow,
    below,
    lsdon2,
    scared,
    hats: [nightcap, crown],
    glad,
    speaking: [sleeperSpeaks, princessSpeaks],
    supper,
    meeting,
    daybreak: [morning, sunrise, sixOClock],
    dark,
  },
});

export { help } from './help';

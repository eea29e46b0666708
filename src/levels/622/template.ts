/*
 * Lays out the nodes of the level and hands them to `lv622_levelCtrl`, which reaches them by
 * field, by child index and by name. So the order of the children in `jiekePos`, `men`, `wall`,
 * `photo`, `meinv` and `Nomalnode` counts as much as their names. What starts with `hidden` waits
 * for the controller or a clip to switch it on. A node that a clip animates is a constant, because
 * the same object has to stand in the track and among the children.
 */
import { courier, thief } from '../../art/cast';
import { icon } from '../../art/icon';
import { stinkMark, sweatMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { FIGURE, type Mood, type Person, type PoseName } from '../../art/people';
import { bubble, nameTag, shadow } from '../../art/shapes';
import { crate } from '../../art/things/boxes';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { stool } from '../../art/things/seats';
import { moneySack } from '../../art/things/treasure';
import { at, Clips, component, type NodeDef, node, type Picture, type Place } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { spooky } from '../../sound/music/tunes';
import { template } from '../toolkit/frame';
import { openMouth } from '../toolkit/scene';
import * as art from './art';
import { lines, progress } from './lines';
import { lv622_levelCtrl } from './lv622_levelCtrl';

const hidden = { active: false };
/** People stand on their feet. */
const FEET = { anchorY: 0.021 };

// --- the door ---------------------------------------------------------------------------------------------------------

const map = picture('map', art.hall());
/**
 * The foot of the door. Corridor, frame, layers and burglar are placed from it, but some heights
 * nearby are plain numbers (the chains hang at y 4), so a new `y` has to be carried over to those
 * by hand.
 */
const DOOR = { x: -110, y: -112 };
/** Of the corridor: what is far away comes nearer to this height. */
const VANISHING = 170;
/**
 * An empty node that only marks a position and a scale for the burglar. The smaller the scale, the
 * closer to `VANISHING`: scale 1 gives the door's own -112, scale 0.4 gives 170 - 282 * 0.4 =
 * 57.2.
 */
const station = (name: string, scale: number): NodeDef => node(name, at(DOOR.x, VANISHING - (VANISHING - DOOR.y) * scale, { scale }));

/**
 * His entrance follows the same perspective as `station`: at scale 0.15 he starts 0.85 * 282 =
 * 239.7 above the door's foot, which is 127.7, just what `station` works out for that scale. The
 * controller waits for this clip before he speaks.
 */
const burglar = node(
  'burglar',
  DOOR,
  once(1.6, { scale: [0.15, 1], y: [0.85 * (VANISHING - DOOR.y), 0], angle: [0, 4, -4, 4, -4, 4, 0] }, { name: 'comes' }),
  picture('figure', thief.whole('smug', 'handsOnHips'), { ...FEET, scale: 0.85 }),
  openMouth(thief, { ...FEET, scale: 0.85 }),
);
/**
 * The controller counts on this order: children 0 to 3 are the places that `retreat` names, child
 * 4 is the burglar himself.
 */
const jiekePos = node('jiekePos', {}, station('0', 0.72), station('1', 0.54), station('2', 0.4), station('3', 0.28), burglar);

/**
 * Each slot lies 5 further right and 5 lower than the one before, from (-125, -109) for slot 1 to
 * (-95, -139) for slot 7, so the edges of earlier layers stay in view. The boards only fill the
 * place: `menEvent` puts in the picture of the dropped layer.
 */
const placed = (slot: number): NodeDef =>
  picture(`${slot}`, art.boards(), { x: DOOR.x + (slot - 4) * 5, y: DOOR.y + 8 - slot * 5, anchorY: 0, scale: 0.98, ...hidden });
/**
 * `rect` has to come first, so that slot n is child n, as `step` counts from 1. Child 8 marks
 * where the smoke rises.
 */
const men = node(
  'men',
  {},
  node('rect', at(DOOR.x, DOOR.y + 150, { width: 190, height: 300 })),
  ...[1, 2, 3, 4, 5, 6, 7].map(placed),
  node('8', at(DOOR.x, 0)),
  outlined('count', progress(1), 34, at(DOOR.x, DOOR.y - 36, hidden)),
);

/**
 * The order has to match the indices BOARDS to STOCKINGS in the controller, which differ from the
 * names: boards are child 0 but called 2. The names are the keys of `remarks`. Boards, admirer and
 * masonry lie exactly where the crate, the phone and the stone were.
 */
const wall = node(
  'wall',
  {},
  ...(
    [
      ['2', art.boards(), -288, -256],
      ['4', art.devotion(), 294, -346],
      ['7', art.gas(), 76, -72],
      ['3', art.concrete(), 84, -420],
      ['6', art.guardian(), -294, -40],
      ['5', art.masonry(), -116, -268],
      ['8', art.stench(), 190, -254],
    ] as const
  ).map(([name, shown, x, y]) => picture(name, shown, at(x, y, { scale: 0.5, ...hidden }))),
);

// --- who lives here ---------------------------------------------------------------------------------------------------

const HER = at(190, -112);
/**
 * The mouth is inside the state, so it comes and goes with the face it belongs to.
 */
const state = (name: string, who: Person, mood: Mood, pose: PoseName, place: Place = {}): NodeDef =>
  node(name, place, picture('whole', who.whole(mood, pose), FEET), openMouth(who, FEET));

/** From the ground to the middle of her stockings. */
const SHIN = 26;
/**
 * A piece of its own over her bare feet, so it can be pulled off. Node and anchor are both raised
 * by `SHIN`, which cancels out for the picture but puts the touch area and the smells at her
 * shins.
 */
const wazi = picture(
  'wazi',
  art.girl.piece('socks', 'standing') as Picture,
  { y: SHIN, anchorY: (FIGURE.height - 372 + SHIN) / FIGURE.height },
  node('TouchNode', { width: 110, height: 76 }),
  [-62, 62].map((x, i) => picture(`smell${i}`, stinkMark(46), at(x, 0), forever(1.3 + i * 0.3, { y: [0, 40], opacity: [0, 255, 0] }))),
);
const cloud = picture('cloud', art.puff('#c3da62'), at(-70, 60, hidden));
/**
 * Children 0 and 1 have to be the relieved and the scared girl, as `feed` swaps them once the clip
 * is over. Times are shares of the length: she trembles for 0.6 seconds, then hops while the cloud
 * swells, until it goes at 1.14.
 */
const meinv = node(
  'meinv',
  HER,
  component(Clips, {
    clips: [
      {
        name: 'relief',
        length: 1.2,
        tracks: [
          { key: 'x', values: [0, -5, 5, -5, 5, 0, 0], times: [0, 0.1, 0.2, 0.3, 0.4, 0.5, 1] },
          { key: 'y', values: [0, 0, 46, 0, 0], times: [0, 0.5, 0.65, 0.8, 1] },
          { key: 'active', values: [0, 1, 1, 0], times: [0, 0.5, 0.95, 1], node: cloud },
          { key: 'scale', values: [0.3, 0.3, 1.5], times: [0, 0.5, 1], node: cloud },
        ],
      },
    ],
  }),
  state('relieved', art.barefoot, 'shy', 'handOnHeart', hidden),
  state('scared', art.barefoot, 'scared', 'holding'),
  node('rect', at(0, 190, { width: 150, height: 190 })),
  wazi,
  cloud,
);

/**
 * The two gloves start at opposite ends of the same stroke, so one is up while the other is down.
 * The right one is mirrored.
 */
const glove = (name: string, side: 1 | -1): NodeDef =>
  picture(name, icon('boxing-glove', 70), at(side * 52, -50, { scaleX: -side }), forever(0.4, { y: side > 0 ? [0, 40, 0] : [40, 0, 40] }));
/**
 * `quantaoAnim` swaps child 1, the calm portrait, for child 2, the fighting one, so `rect` must
 * stay in front of both.
 */
const photo = node(
  'photo',
  at(-286, 150, { scale: 0.8 }),
  node('rect', { width: 150, height: 150 }),
  picture('calm', art.portrait(), {}, component(Alive)),
  node('fighting', hidden, picture('frame', art.portrait(true), {}, forever(0.3, { angle: [-4, 4, -4] })), glove('left', -1), glove('right', 1)),
);

// --- what lies about --------------------------------------------------------------------------------------------------

const dragtarget = node(
  'dragtarget',
  {},
  picture('kqs', art.water(), at(30, -420, { scale: 0.86 })),
  picture('huangdou', art.beans(), at(300, -130)),
  picture('quantao', art.mitts(), at(-270, -410)),
  picture('shuini', art.cement(), at(144, -420), text('label', '水泥', 32, at(0, -9))),
  picture('cuizi', icon('hammer', 100), at(26, -276)),
);
/**
 * The order pairs with `rubble`: the crate becomes boards, the stone masonry.
 */
const Nomalnode = node(
  'Nomalnode',
  {},
  picture('crate', crate(), at(-288, -256, { scale: 0.6 }), component(Alive)),
  picture('stone', art.stone(), at(-116, -268, { scale: 0.72 }), component(Alive)),
);
const seat = picture('stool', stool('#8f9bb0'), at(300, -214), component(Alive));
/**
 * It rings for the first 0.48 of every 1.2 seconds and then rests.
 */
const shouji = picture(
  'shouji',
  icon('mobile-phone', 100),
  at(294, -346),
  forever(1.2, { angle: [0, 8, -8, 8, 0, 0] }, { times: [0, 0.1, 0.2, 0.3, 0.4, 1] }),
);

// --- the chat ---------------------------------------------------------------------------------------------------------

const messages = (
  [
    ['家里来坏人了！', '#9be36f', 244, 34],
    ['宝，别怕！', '#ffffff', 190, -58],
    ['我这就来当门板！', '#ffffff', 270, -20],
  ] as const
).map(([words, colour, width, x], i) => picture(`message${i}`, art.chat(colour, width), at(x, 130 - i * 92), text('words', words, 30)));
/**
 * `clickphoto` plays both clips by name. The messages fade in one after another, the last from
 * 0.99 to 1.08 seconds; as the controller waits 3.2 seconds before `close`, about two are left to
 * read it.
 */
const tiangou = picture(
  'tiangou',
  art.phone(),
  at(0, 20, hidden),
  text('name', '备胎 100 号', 32, at(0, 228)),
  ...messages,
  picture('dog', icon('dog-face', 110), at(0, -170), beating()),
  component(Clips, {
    clips: [
      {
        name: 'tiangou',
        length: 1.8,
        tracks: [
          { key: 'scale', values: [0.2, 1, 1], times: [0, 0.15, 1] },
          ...messages.map((message, i) => ({
            key: 'opacity' as const,
            values: [0, 0, 255, 255],
            times: [0, 0.15 + i * 0.2, 0.2 + i * 0.2, 1],
            node: message,
          })),
        ],
      },
      { name: 'close', length: 0.3, tracks: [{ key: 'scale', values: [1, 0.1] }] },
    ],
  }),
);

// --- effects and endings ----------------------------------------------------------------------------------------------

const smoke = picture('smoke', art.puff(), hidden, once(0.6, { opacity: [230, 190, 0], angle: [0, 40] }, { name: 'puff' }));
/**
 * Not the hammer one drags, which is `cuizi`; `chui` puts this one on the thing being hit and
 * hides it again.
 */
const chuizi = picture('chuizi', icon('hammer', 130), hidden);

/** Lunch has come, and there is no way in. */
const delivery = node(
  'delivery',
  at(DOOR.x, 0, hidden),
  picture('courier', courier.bust('shocked', 140), at(0, 186)),
  picture('words', bubble(210, 92, 0.6), at(-42, 338), text('call', '外卖到了！', 32, at(0, 10))),
);
const cheering = picture('cheering', art.barefoot.whole('delighted', 'cheering'), { ...HER, ...FEET }, forever(0.6, { y: [0, 24, 0] }));
const hungry = picture('hungry', art.barefoot.whole('shocked', 'gasping'), { ...HER, ...FEET, ...hidden });
/**
 * Her own node is switched off by now, so the cheering girl stands in for her. The courier appears
 * at 0.7 seconds, and just before the clip ends the hungry girl takes the cheering one's place.
 * The doubled values hold each switch back until its moment.
 */
const sealed = node(
  'sealed',
  hidden,
  component(Clips, {
    clips: [
      {
        name: 'lunch',
        length: 1,
        tracks: [
          { key: 'active', values: [0, 0, 1], times: [0, 0.7, 0.71], node: delivery },
          { key: 'active', values: [0, 0, 1], times: [0, 0.98, 0.99], node: hungry },
          { key: 'active', values: [1, 1, 0], times: [0, 0.98, 0.99], node: cheering },
        ],
      },
    ],
  }),
  delivery,
  picture('chains', art.chains(), at(DOOR.x, 4)),
  picture('sign', nameTag(190, 54), at(DOOR.x, -92), text('words', '七层防盗门', 32)),
  cheering,
  hungry,
  ...confettiRain(),
);
/**
 * She is not in here: `onLost` switches `meinv` back on, and the sweat is placed beside her head.
 */
const robbed = node(
  'robbed',
  hidden,
  picture('shadow', shadow(190), at(-220, -296)),
  picture('burglar', thief.whole('delighted', 'cheering'), at(-220, -300, { ...FEET, scale: 1.1 }), forever(0.8, { angle: [-4, 4, -4] })),
  picture('sack', moneySack(150), at(-90, -300)),
  picture('sweat', sweatMark(70), at(280, 130), beating()),
);

/**
 * Bubbles and speakers follow the numbers in `lines`: burglar, girl, grandfather. The keys of
 * `props` are the controller's fields, and `sounds` holds the names it plays. Among the nodes, the
 * burglar comes between the corridor and the door frame, and the layers come after both. The guide
 * starts at the beans.
 */
export default template('lv_622', lv622_levelCtrl, {
  linger: -0.2,
  voiceFrom: 0,
  music: 'kongbu_bgm',
  lines,
  bubbles: [at(DOOR.x, 196, { width: 340 }), at(190, 234, { width: 400 }), at(-286, 208, { width: 260 })],
  guide: { from: { x: 300, y: -130 }, to: { x: 190, y: 150 }, hint: '先把东西变成门板\n凑齐七块，拖到门上', hintAt: { x: 0, y: -180 } },
  speakers: ['man', 'woman', 'old'],
  later: [tiangou, sealed, robbed],
  sounds: [
    clip('right', fx.right()),
    clip('error', fx.wrong()),
    clip('pi', fx.fart(1)),
    clip('fight', fx.punch()),
    clip('hammer_hit', fx.smash()),
    clip('kongbu_bgm', spooky()),
  ],
  nodes: [
    map,
    picture('corridor', art.corridor(), { ...DOOR, anchorY: 0 }),
    jiekePos,
    picture('doorFrame', art.doorFrame(), { ...DOOR, anchorY: 0 }),
    men,
    photo,
    seat,
    picture('shadow', shadow(150), HER),
    meinv,
    Nomalnode,
    dragtarget,
    shouji,
    wall,
    sealed,
    robbed,
    chuizi,
    smoke,
    tiangou,
  ],
  props: {
    dragtarget,
    Nomalnode,
    seat,
    shouji,
    tiangou,
    meinv,
    wazi,
    photo,
    wall,
    men,
    jiekePos,
    smoke,
    chuizi,
    sealed,
    robbed,
  },
});

export { help } from './help';

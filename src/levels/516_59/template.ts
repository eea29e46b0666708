/*
 * Builds the node tree of the level and hands it to template together with the controller class,
 * the spoken lines and the props that fill the controller's fields. The controller reaches many
 * nodes by index: banner and party by round, guests, reader, director and the two endings by
 * state. The order of children is therefore part of the contract, as are names such as dhk,
 * roleNode and mouth that it looks up. What begins as waiting stays hidden until its moment.
 */
import { doll } from '../../art/doll';
import { icon } from '../../art/icon';
import { exclamationMark, musicMark, sleepMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { livingRoom } from '../../art/places/home';
import { nameTag, shadow } from '../../art/shapes';
import { beating, breathing, confettiRain, forever, once } from '../../art/things/moving';
import { balloons, lantern } from '../../art/things/party';
import { loudspeaker } from '../../art/things/stage';
import { megaphone } from '../../art/things/sundries';
import { at, type NodeDef, node, type Place } from '../../engine';
import { moodsIn } from '../toolkit/families/swiping/DressCtrl';
import { swipeScene } from '../toolkit/families/swiping/SwipeCtrl';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import {
  cemetery,
  directorOf,
  ex,
  filmCamera,
  GRAVE,
  her,
  messageBox,
  openCoffin,
  optionsOf,
  outfits,
  paintedPortrait,
  portrait,
  posts,
  rainbow,
  tile,
  women,
} from './art';
import { banner as bannerWords, lines, news, taunts } from './lines';
import { lv516_59_LevelCtrl } from './lv516_59_LevelCtrl';

/**
 * Each key is a piece name from the controller's rounds, followed by the part it dresses and then
 * the right and the wrong look. The open mouth repeats the doll's position and scale and has to
 * move with it.
 */
const role = node(
  'role',
  at(0, -80),
  picture('shadow', shadow(185), at(0, -328)),
  ...doll(
    her,
    {
      clothes: ['clothes', ...outfits.clothes],
      skirt: ['bottom', ...outfits.skirt],
      sock: ['socks', ...outfits.sock],
      makeup: ['head', ...outfits.makeup],
      ...moodsIn(outfits.makeup),
      adorn: ['necklace', ...outfits.adorn],
      shoe: ['shoes', ...outfits.shoe],
      head: ['hair', ...outfits.head],
      flower: ['hat', ...outfits.flower],
    },
    at(0, -112, { scale: 1.2 }),
  ),
  openMouth(her, at(0, -112, { scale: 1.2 })),
);

const [skin_1, skin_2] = [optionsOf(0), optionsOf(1)];
/**
 * Both options begin with the first right picture and an empty name; the controller's showOptions
 * passes on the names of the round. At 69 below the middle of a wreath 176 high, the text lands at
 * 157, halfway down the ribbon from 138 to 176.
 */
const option = (name: string, x: number): NodeDef =>
  picture(name, skin_1[0] as (typeof skin_1)[0], at(x, 0), text('name', '', 32, at(0, -69), { maxWidth: 130 }));
const { TouchNode, dropNode, guide, instruction } = swipeScene({
  item1: option('item1', -180),
  item2: option('item2', 180),
  instruction: '左右滑动选择合适的穿搭',
});

const character = (festive: boolean, word: string): NodeDef =>
  picture(festive ? 'festive' : 'proper', tile(festive), {}, text('word', word, 44, at(0, 2, { color: festive ? 0xffe07a : 0x2b2633 })));
/**
 * Both texts need one character for each round, since the controller turns over the child with the
 * number of the round. Eight tiles in steps of 78 run from -273 to 273, which centres them, and a
 * tile 68 wide leaves gaps of 10.
 */
const banner = node(
  'banner',
  {},
  [...bannerWords[0]].map((word, i) =>
    choice(`${i}`, at(-273 + i * 78, 410), 0, character(false, word), character(true, bannerWords[1][i] as string)),
  ),
);

/**
 * The order crying, dancing, bored is what judged selects by 0, 1 and 2. Guest i dances from 2 * i
 * + 2 right choices onwards, so they join in at two, four and six.
 */
const guests = node(
  'guests',
  {},
  women.map(({ sad, festive }, i) =>
    choice(
      `guest${i}`,
      at([-270, -196, 218][i] as number, GRAVE + 102, { scale: 0.56 }),
      0,
      picture('crying', sad.whole('crying', i === 1 ? 'holding' : 'handOnHeart'), {}, breathing()),
      picture('dancing', festive.whole('happy', i % 2 ? 'dancing1' : 'dancing2'), {}, forever(0.6, { angle: [-6, 6, -6] })),
      picture('bored', sad.whole('bored', 'crossedArms'), {}, breathing()),
    ),
  ),
);

/**
 * Shared by what starts out hidden. In party, the first eight children follow the rounds because
 * celebrate picks them by number; the portrait comes ninth, is visible from the start, and its z
 * of -1 keeps it behind the painted one and the glasses.
 */
const waiting = { active: false } as const;
/** One thing for each round, and last the portrait that they are hung around. */
const party = node(
  'party',
  {},
  node('lanterns', waiting, ...[-322, 322].map((x) => picture('lantern', lantern(70), at(x, 368), forever(2, { angle: [-6, 6, -6] })))),
  picture('ball', icon('mirror-ball', 74), at(-138, 344, waiting), forever(1.4, { angle: [-10, 10, -10] })),
  picture('rainbow', rainbow(), at(0, 300, { ...waiting, z: -2 })),
  picture('painted', paintedPortrait(), at(-66, 326, waiting)),
  picture('glasses', icon('sunglasses', 66), at(-66, 328, waiting)),
  node(
    'music',
    waiting,
    ...[-326, 304].map((x) =>
      picture('speaker', loudspeaker(), at(x, GRAVE - 40, { scale: 0.5, anchorY: 0 }), forever(0.4, { scaleY: [0.5, 0.53, 0.5] })),
    ),
    picture('note', musicMark(50), at(300, 320), beating()),
  ),
  picture('balloons', balloons(['#ff6f7f', '#ffd23e', '#5fb8f0']), at(136, 345, { ...waiting, scale: 0.7 }), forever(2.6, { angle: [-4, 4, -4] })),
  picture(
    'risen',
    ex.whole('shocked', 'cheering'),
    at(52, 300, { ...waiting, scale: 0.5 }),
    picture('mark', exclamationMark(80), at(90, 130), beating()),
  ),
  picture('portrait', portrait(), at(-66, 326, { z: -1 })),
);
const coffin = picture('coffin', openCoffin(), at(0, GRAVE - 16, { anchorY: 0 }));
const snore = picture('snore', sleepMark(64), at(70, 320, waiting), beating());
/**
 * The controller moves this outer node sideways while the bird inside bobs up and down, so the two
 * movements do not compete for one position. The cry trails 160 behind the bird.
 */
const crow = node(
  'crow',
  at(0, 52, waiting),
  picture('bird', icon('blackbird', 104), {}, forever(0.5, { y: [0, 12, 0] })),
  outlined('caw', '嘎——嘎——', 40, at(160, 6)),
);

const SIZE = 1.25;
/**
 * The props take the reader as the second child, so the room has to stay first. Its states are
 * idle, shocked once the message has popped up, and glad three seconds later.
 */
const startScene = node(
  'startScene',
  waiting,
  picture('room', livingRoom()),
  choice(
    'reader',
    at(0, -190, { scale: SIZE }),
    0,
    picture('idle', her.whole('bored', 'holding', icon('mobile-phone', 60)), {}, breathing()),
    picture('shocked', her.whole('shocked', 'gasping'), {}, breathing()),
    picture('glad', her.whole('smug', 'thinking'), {}, breathing()),
  ),
  picture(
    'dhk',
    messageBox(),
    at(0, 250, waiting),
    once(0.5, { scale: [0, 1.1, 0.95, 1] }),
    text('from', '前任受害者联盟', 30, at(0, 84, { color: 0xffffff })),
    text('words', news.Text, 32, at(42, -20), { maxWidth: 400, wrapWidth: 390 }),
  ),
);

/** Where the women stand; the last one further back, on the grass behind the stones. */
const around: readonly Place[] = [at(-282, 105, { scale: 0.8 }), at(-164, 105, { scale: 0.8 }), at(246, 276, { scale: 0.6 })];
/** It was a film all along, and he in the coffin gets his lunch. */
const set = (name: string, won: boolean, ...more: NodeDef[]): NodeDef =>
  node(
    name,
    {},
    picture('cemetery', cemetery()),
    picture('posts', posts(), at(0, 308)),
    ...women.map(({ festive }, i) =>
      picture(
        `woman${i}`,
        won
          ? festive.whole(i === 1 ? 'delighted' : 'happy', { right: 'raised' }, icon('bubble-tea', 80))
          : festive.whole((['smug', 'suspicious', 'smug'] as const)[i], i === 1 ? 'pointingLeft' : 'crossedArms'),
        around[i],
        breathing(),
        openMouth(festive),
      ),
    ),
    picture('dead', ex.whole(won ? 'delighted' : 'bored', 'holding', icon('bento-box', 110)), at(34, 160, { scale: 0.86 }), breathing()),
    picture('coffin', openCoffin(), at(34, -30, { anchorY: 0, scale: 1.1 })),
    node('roleNode', at(-170, -80)),
    picture('camera', filmCamera(), at(20, -290)),
    picture('slate', nameTag(470, 54, '#2b2633'), at(0, -452), text('film', '正在拍电影：《前任的葬礼》', 30, at(0, 1, { color: 0xffffff }))),
    choice(
      'director',
      at(172, -192, { scale: 1.2 }),
      0,
      picture('watching', directorOf.whole('calm', 'thinking'), {}, breathing()),
      picture(
        'calling',
        directorOf.whole(won ? 'delighted' : 'furious', won ? 'waving' : 'holding', megaphone(96)),
        {},
        breathing(),
        openMouth(directorOf),
      ),
    ),
    ...more,
  );

/**
 * The controller shows child 0 after a win and child 1 after a failure. Both use the same names
 * inside, so its lookups work in either.
 */
const end = node('end', waiting, set('won', true, ...confettiRain()), set('lost', false));

/**
 * Bubbles are listed by speaker number as in the lines: herself, toast, director, others. The
 * taunts are added separately because they are not part of the lines object.
 */
export default template('516_lv_59', lv516_59_LevelCtrl, {
  lines: [...Object.values(lines), ...taunts],
  bubbles: [at(0, 10), at(-164, 240), { x: 192, y: 25, width: 250, left: 102 }, at(-176, 228, { width: 340 })],
  speakers: { 1: 'woman', 2: 'man', 3: 'woman' },
  guide,
  later: [end],
  nodes: [
    picture('cemetery', cemetery()),
    picture('posts', posts(), at(0, 308)),
    party,
    banner,
    guests,
    snore,
    coffin,
    role,
    crow,
    dropNode,
    TouchNode,
    startScene,
    instruction,
    end,
  ],
  props: {
    role,
    TouchNode,
    dropNode,
    end,
    startScene,
    reader: startScene.children[1] as NodeDef,
    banner,
    party,
    guests,
    coffin,
    snore,
    crow,
    skin_1,
    skin_2,
  },
});

export { help } from './help';

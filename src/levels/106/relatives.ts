/*
 * Describes the New Year family chart as data for `chart`: the room, the look of slots and links,
 * who is related to whom, and what happens at the end. The child sits in the middle, and the
 * relations branch out from there, a person being listed before anybody who hangs from them. Most
 * visitors bring a gift, which `gift` places on the table among the ornaments. The finale adds
 * confetti, a last question and a flash that is brightest at 0.88 of its 3.8 seconds, about 3.3
 * seconds in.
 */
import { box, dot, drawing, each, inset, line, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { block, picture, text } from '../../art/nodes';
import { scenery } from '../../art/places';
import { confettiRain, forever, once } from '../../art/things/moving';
import { garland } from '../../art/things/party';
import { at, type NodeDef, type Picture } from '../../engine';
import { chart, emptyIn, framedIn, lastWord, slip } from '../toolkit/families/charts/template';
import { Level_106 } from './Level_106';
import { portraits } from './people/relatives';
import { placed, talkative } from './sounds';

/** The wall over the sideboard, ready for New Year's visitors. */
const livingRoomWall = scenery(
  box(0, 0, 720, 1700, 0, '#ffe9bf') +
    each(9, (i) => box(i * 80, 0, 40, 1150, 0, '#fff0d0')) +
    inset(garland(), 0, 300) +
    box(0, 1138, 720, 562, 0, '#a85a34') +
    box(0, 1128, 720, 24, 0, '#cf8550') +
    shape(`M20 1128H700V1336Q680 1356 660 1336${'t-40 0'.repeat(16)}Z`, '#d8352c') +
    line('M34 1142V1322M686 1142V1322', '#ffc83d', 5) +
    box(20, 1128, 680, 14, 0, '#e8564a') +
    each([120, 360, 600], (x) => box(x - 90, 1400, 180, 400, 14, '#95492a') + dot(x + 66, 1480, 10, '#ffc83d')),
);

/**
 * The swing belongs to the whole sign and the half turn to the word alone, so the two angles don't
 * disturb each other. It starts and ends at -3, which lets the loop repeat without a jump.
 */
const fortune = picture(
  'fortune',
  drawing(132, 132, shape('M66 4L128 66L66 128L4 66Z', '#d8352c', 'stroke="#ffc83d" stroke-width="5"')),
  at(0, -98, { scale: 0.96 }),
  // Upside down, as it arrives.
  text('word', '福', 62, at(0, 2, { color: 0xffd95e, angle: 180 })),
  forever(3, { angle: [-3, 3, -3] }),
);

/** What the visitors bring for New Year. It fills up with them. */
const table = picture(
  'table',
  drawing(
    172,
    136,
    box(22, 100, 12, 34, 4, '#95492a') +
      box(138, 100, 12, 34, 4, '#95492a') +
      box(3, 3, 166, 116, 20, '#d8352c', 'stroke="#a8281f" stroke-width="5"') +
      box(10, 10, 152, 102, 14, '#fff6dc') +
      box(15, 15, 142, 92, 10, 'none', 'stroke="#ffd27a" stroke-width="3"'),
  ),
  at(0, -282),
);
/** By its place on the table: four columns, three rows. */
const gift = (what: Picture, column: number, row: number): readonly NodeDef[] => [
  picture(`gift${column}${row}`, what, at(column * 37 - 55, -240 - row * 33)),
];

/**
 * It has a name plate like a relative but stands among the ornaments, so it is no part of the
 * puzzle. The plate is a child of the cat and moves along with it, 52 below its middle, over the
 * lower rim of the disc.
 */
const cat = picture(
  'cat',
  drawing(108, 108, dot(54, 54, 52, '#cf8550') + dot(54, 54, 43, '#ffdf8f') + inset(icon('cat-face'), 18, 14, 72)),
  at(284, -270),
  picture('plate', slip('#fff0d0', '#a8703a')(112, 30), at(0, -52), text('words', '一家之主', 22, at(0, 1))),
);

/**
 * The answer to the question in `lastWord`: a cat behind the camera. The legs meet at 104, 92 and
 * are painted first, so that the camera covers the joint; the cat comes last, in front of the
 * tripod.
 */
const photographer = drawing(
  180,
  190,
  line('M104 92L70 186M104 92L104 186M104 92L140 186', '#4a3a34', 8) + inset(icon('camera-with-flash'), 62, 22, 90) + inset(icon('cat'), -6, 82, 100),
);

/** The flash of a camera, a few seconds after the chart has opened. */
const flash = block(
  'flash',
  0xffffff,
  720,
  1700,
  { opacity: 0 },
  once(3.8, { opacity: [0, 0, 235, 60, 0] }, { times: [0, 0.86, 0.88, 0.93, 1], name: 'flash', playOnLoad: true }),
);

/**
 * Places are column and row, counted from 0. Sixteen people share the twenty slots, and no two
 * have the same one. A new relative needs a portrait, a voice under `speakers`, a relation on a
 * free slot and a name in `tray`, which holds everybody but `first`. The twelve gifts fill the
 * four by three places of the table exactly once; the tile of 姨父, in column 2 and row 2, lands at
 * 19, -306. A place used twice would also give two nodes one name. 堂哥 hangs from 伯伯 two rows up,
 * with 伯母 in between.
 */
export const relatives = chart('106_lv_1', {
  bundle: '106',
  controller: Level_106,
  voice: 'lv106_1_',
  speakers: {
    ...{ 我: 'child', 堂哥: 'child' },
    ...{ 爷爷: 'old', 奶奶: 'old', 外公: 'old', 外婆: 'old' },
    ...{ 爸爸: 'man', 伯伯: 'man', 舅舅: 'man', 姑父: 'man', 姨父: 'man' },
    ...{ 妈妈: 'woman', 姑姑: 'woman', 姨妈: 'woman', 伯母: 'woman', 舅妈: 'woman' },
  },
  music: talkative,
  sounds: [placed],
  wrong: '叫错辈分，红包没了！',
  portraits,
  look: {
    scene: livingRoomWall,
    // The same path twice: 9 wide and dark, then 3 wide and light, which leaves a dark border of 3
    // on either side. The other way round, the wide stroke would hide the narrow one.
    link: (path) => line(path, '#a8281f', 9) + line(path, '#f0604f', 3),
    chip: slip('#fffdf6', '#c8372f'),
    chipText: 0x8f2a22,
    plate: slip('#d8352c', '#a8281f'),
    plateText: 0xffffff,
    empty: emptyIn('#fffaf0', '#c98a5a'),
    emptyText: 0x7a4a2c,
    framed: framedIn('#ffffff', '#e6c79a'),
  },
  grid: { columns: 5, rows: 4, slot: 108 },
  first: { who: '我', at: [2, 1], says: '过年了！这么多亲戚，谁是谁呀？' },
  relations: [
    { who: '爸爸', of: '我', as: '父亲', at: [1, 1], says: '有事找你妈。没事，也找你妈。' },
    { who: '妈妈', of: '我', as: '母亲', at: [3, 1], says: '红包先放我这儿，给你存着！' },
    { who: '爷爷', of: '爸爸', as: '父亲', at: [0, 0], says: '别跑！爷爷再讲一遍当年。', brings: gift(icon('teapot', 42), 0, 0) },
    { who: '奶奶', of: '爸爸', as: '母亲', at: [1, 0], says: '又瘦了！再吃一碗，就一碗。', brings: gift(icon('dumpling', 42), 1, 0) },
    { who: '伯伯', of: '爸爸', as: '哥哥', at: [0, 1], says: '来，给大家表演个节目！', brings: gift(icon('microphone', 40), 0, 1) },
    { who: '姑姑', of: '爸爸', as: '妹妹', at: [1, 2], says: '给你织了条毛裤，大红的！', brings: gift(icon('yarn', 42), 1, 1) },
    { who: '外公', of: '妈妈', as: '父亲', at: [2, 0], says: '陪外公下盘棋。悔棋不算输。', brings: gift(icon('peanuts', 40), 2, 0) },
    { who: '外婆', of: '妈妈', as: '母亲', at: [3, 0], says: '你不冷？外婆觉得你冷。', brings: gift(icon('steaming-bowl', 42), 3, 0) },
    { who: '舅舅', of: '妈妈', as: '弟弟', at: [4, 1], says: '叫声舅舅，红包我就松手。', brings: gift(icon('red-envelope', 42), 3, 1) },
    { who: '姨妈', of: '妈妈', as: '姐姐', at: [3, 2], says: '期末考了多少分呀？', brings: gift(icon('hundred-points', 40), 2, 1) },
    { who: '伯母', of: '伯伯', as: '妻子', at: [0, 2], says: '我们家那个，也就考了个第一。', brings: gift(icon('trophy', 42), 0, 2) },
    { who: '堂哥', of: '伯伯', as: '儿子', at: [0, 3], says: '别看我，我也不想考第一。' },
    { who: '姑父', of: '姑姑', as: '丈夫', at: [1, 3], says: '不喝酒，我开车来的。', brings: gift(icon('teacup-without-handle', 42), 1, 2) },
    { who: '舅妈', of: '舅舅', as: '妻子', at: [4, 2], says: '把手机放下！说的是你舅舅。', brings: gift(icon('tangerine', 40), 3, 2) },
    { who: '姨父', of: '姨妈', as: '丈夫', at: [3, 3], says: '人认完了？快来，三缺一！', brings: gift(icon('mahjong-red-dragon', 42), 2, 2) },
  ],
  tray: ['爸爸', '爷爷', '妈妈', '舅妈', '奶奶', '外婆', '伯伯', '姨父', '姑姑', '堂哥', '外公', '姑父', '舅舅', '伯母', '姨妈'],
  ornaments: [fortune, table, cat],
  finale: [flash, confettiRain(), lastWord(photographer, '人都在照片里了，\n那是谁拍的？', 1.6)],
});

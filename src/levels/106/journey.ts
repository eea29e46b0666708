/*
 * Describes a family chart of the pilgrims of Journey to the West and those they meet, and paints
 * what surrounds it. The drawing helpers build the scroll behind the chart, while separate
 * pictures fill the three grid cells that no person takes. One of these stands there from the
 * start as an ornament; the others are attached to relations through brings. Everything comes
 * together in the one call to chart, which gets the people, their places, the colours and the
 * finale.
 */
import { box, dot, drawing, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { person } from '../../art/people';
import { scenery } from '../../art/places';
import { forever } from '../../art/things/moving';
import { at } from '../../engine';
import { CHART, chart, emptyIn, framedIn, lastWord, rainOf, slip } from '../toolkit/families/charts/template';
import { Level_106_4 } from './Level_106';
import { portraits } from './people/journey';
import { placed, quiet } from './sounds';

/**
 * Heights are subtracted because y grows downwards. The summit's curve runs between points at the
 * full height with its control point at 1.12, so it peaks halfway, at 1.06; the blue cap uses that
 * same 1.06 to meet it. For peak(70, 560, 240, 250) the top is at 560 - 265 = 295. Change one
 * factor and the cap slips off the summit.
 */
const peak = (x: number, foot: number, width: number, height: number) =>
  shape(
    `M${x - width / 2} ${foot}Q${x - width / 4} ${foot - height * 0.5} ${x - width / 9} ${foot - height}Q${x} ${foot - height * 1.12} ${x + width / 9} ${foot - height}Q${x + width / 4} ${foot - height * 0.45} ${x + width / 2} ${foot}Z`,
    '#3f9a86',
  ) +
  shape(
    `M${x - width / 5} ${foot - height * 0.62}Q${x - width / 8} ${foot - height} ${x} ${foot - height * 1.06}Q${x + width / 8} ${foot - height} ${x + width / 5} ${foot - height * 0.6}Q${x + width / 12} ${foot - height * 0.72} ${x} ${foot - height * 0.56}Q${x - width / 12} ${foot - height * 0.74} ${x - width / 5} ${foot - height * 0.62}Z`,
    '#2f6fa8',
  );
/**
 * Two overlapping strips, drawn after the peaks so that they hide where these end: the one at 540
 * covers 540 to 562, and the first peak has its foot at 560.
 */
const mist = (x: number, y: number, width: number) =>
  box(x, y, width, 22, 11, '#fff6dd', 'opacity=".8"') + box(x + 40, y + 16, width * 0.7, 18, 9, '#fff6dd', 'opacity=".6"');

/** A painted scroll: blue peaks, green slopes, and a long way to go. */
const landscape = scenery(
  box(0, 0, 720, 1700, 0, '#f0d59a') +
    dot(610, 300, 62, '#e8643c') +
    peak(70, 560, 240, 250) +
    peak(560, 640, 330, 220) +
    peak(330, 720, 280, 170) +
    mist(-30, 540, 300) +
    mist(430, 630, 330) +
    peak(640, 1000, 260, 260) +
    peak(60, 1010, 280, 230) +
    mist(480, 980, 300) +
    mist(-60, 1000, 260) +
    peak(360, 1160, 420, 160) +
    box(0, 1142, 720, 560, 0, '#2c6e66') +
    oval(360, 1146, 420, 26, '#2c6e66') +
    line('M-10 1168Q90 1140 180 1164T370 1160T560 1166T740 1156', '#7fc4a8', 5) +
    line('M-10 1350Q90 1330 180 1350T370 1346T560 1352T740 1344', '#7fc4a8', 5),
);

/**
 * The board's straight part runs from 34 to 146, which is the 112 that the second text may fill.
 * The tip points left, to the west.
 */
const signpost = (y: number, way: string) =>
  picture(
    'signpost',
    drawing(
      150,
      150,
      box(66, 20, 16, 126, 5, '#7a4a2c') +
        shape('M146 12H34L6 50L34 88H146Z', '#d99a5f', 'stroke="#7a4a2c" stroke-width="5" stroke-linejoin="round"'),
    ),
    at(-268, y),
    text('west', '西天', 30, at(8, 42)),
    text('way', way, 30, at(10, 10), { maxWidth: 112 }),
  );
/** The boy's fire, on the mountain in the corner, and the rain that does nothing to it. */
const fires = [
  [206, 214, 56],
  [256, 236, 76],
  [308, 212, 60],
].map(([x = 0, y = 0, size = 0]) =>
  picture(`fire${x}`, icon('fire', size), at(x, y), forever(0.5 + size / 200, { y: [0, 7, 0], angle: [-4, 4, -4] })),
);
/**
 * The drift starts and ends at -12, so it repeats without a jump.
 */
const rain = picture('rain', icon('cloud-with-rain', 84), at(232, 292), forever(3, { x: [-12, 14, -12] }));
/**
 * The cords hang at 24 and 126, the middles of the two boxes.
 */
const luggage = picture(
  'luggage',
  drawing(
    150,
    120,
    line('M10 34Q75 12 140 34', '#7a4a2c', 8) +
      line('M24 32V52M126 32V52', '#4a3a34', 4) +
      box(0, 50, 48, 56, 10, '#4f8fb8') +
      box(102, 50, 48, 56, 10, '#c8553c') +
      line('M0 74H48M102 74H150', '#fff0c8', 5),
  ),
  at(266, -276),
);

const imp = person({ kind: 'goblin', skin: '#7fbf6a', clothes: 'rags', colour: '#8a5a3a' }).bust('shocked', 180);

/**
 * Places are column and row, with row 0 at the top. Each of names the first person or somebody
 * listed further up, and the tray holds the same twelve names as the relations, in another order.
 * The finale's signpost adds CHART.y to the ornament's -280 and now says that they have arrived.
 */
export const journey = chart('106_lv_4', {
  bundle: '106',
  controller: Level_106_4,
  music: quiet,
  sounds: [placed],
  wrong: '认错了，师父要念咒了！',
  portraits,
  look: {
    scene: landscape,
    // The pale stroke goes first and shows 3.5 on either side of the narrower dashes, as well as
    // between them.
    link: (path) => line(path, '#fff3d0', 13) + line(path, '#b5532c', 6, 'stroke-dasharray="2 13"'),
    chip: slip('#fff3d0', '#b5532c'),
    chipText: 0x7a3418,
    plate: slip('#1f5a66', '#f0d59a'),
    plateText: 0xfff3d0,
    empty: emptyIn('#fff8e4', '#2c7a6e'),
    emptyText: 0x2a5a54,
    framed: framedIn('#c98a3c', '#fff0c0'),
  },
  grid: { columns: 4, rows: 4, slot: 132 },
  first: { who: '唐僧', at: [2, 2] },
  relations: [
    { who: '孙悟空', of: '唐僧', as: '大徒弟', at: [2, 1] },
    { who: '猪八戒', of: '唐僧', as: '二徒弟', at: [2, 3] },
    { who: '沙僧', of: '唐僧', as: '三徒弟', at: [3, 2], brings: [luggage] },
    { who: '白龙马', of: '唐僧', as: '坐骑', at: [1, 2] },
    { who: '菩提祖师', of: '孙悟空', as: '师父', at: [3, 1] },
    { who: '牛魔王', of: '孙悟空', as: '结拜大哥', at: [1, 1] },
    { who: '铁扇公主', of: '牛魔王', as: '妻子', at: [1, 0] },
    { who: '红孩儿', of: '牛魔王', as: '儿子', at: [0, 1], brings: fires },
    { who: '如意真仙', of: '牛魔王', as: '弟弟', at: [2, 0] },
    { who: '观音菩萨', of: '红孩儿', as: '师父', at: [0, 0] },
    { who: '高翠兰', of: '猪八戒', as: '妻子', at: [1, 3] },
    { who: '西海龙王', of: '白龙马', as: '父亲', at: [0, 2], brings: [rain] },
  ],
  tray: ['孙悟空', '高翠兰', '猪八戒', '牛魔王', '沙僧', '观音菩萨', '白龙马', '如意真仙', '菩提祖师', '红孩儿', '西海龙王', '铁扇公主'],
  ornaments: [signpost(-280, '十万八千里')],
  finale: [
    signpost(-280 + CHART.y, '到了！'),
    rainOf([icon('peach', 48), icon('peach', 38)]),
    lastWord(imp, '抓唐僧还得先查族谱？\n不抓了，不抓了！'),
  ],
});

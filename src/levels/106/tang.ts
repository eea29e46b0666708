/*
 * Describes the palace chart as data for `chart`, with portraits that are looked up by name. It
 * spreads from 李世民 over four generations, and every relation hangs from somebody already named, on
 * a neighbouring slot, straight or diagonal. Unlike the chart of the relatives, it sets no voice,
 * speakers or spoken lines; its jokes are in the pictures that two of the people bring and in the
 * historian's last word.
 */
import { box, dot, drawing, each, inset, line, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { person } from '../../art/people';
import { scenery } from '../../art/places';
import { lantern } from '../../art/things/party';
import { at } from '../../engine';
import { chart, emptyIn, framedIn, lastWord, rainOf, slip } from '../toolkit/families/charts/template';
import { Level_106 } from './Level_106';
import { portraits } from './people/tang';
import { placed, talkative } from './sounds';

/**
 * A ring with four strokes through its centre. The diagonals reach 18 each way, which is about
 * 25.5 along the slant, so they look as long as the upright and level ones with 26. `hall` shifts
 * odd rows by 90, half the distance between two medallions.
 */
const medallion = (x: number, y: number) =>
  dot(x, y, 40, 'none', 'stroke="#b5463c" stroke-width="5"') +
  line(
    `M${x} ${y - 26}V${y + 26}M${x - 26} ${y}H${x + 26}M${x - 18} ${y - 18}L${x + 18} ${y + 18}M${x + 18} ${y - 18}L${x - 18} ${y + 18}`,
    '#b5463c',
    5,
  );

/** A hall of the palace, hung with brocade. */
const hall = scenery(
  box(0, 0, 720, 1700, 0, '#a3332f') +
    each(8, (row) => each(5, (i) => medallion(i * 180 + (row % 2 ? 90 : 0), 280 + row * 120))) +
    shape('M-10 150H730V262Q690 250 660 218H60Q30 250 -10 262Z', '#2f6a78') +
    line('M-10 262Q30 250 60 218H660Q690 250 730 262', '#f0c04a', 9) +
    box(0, 200, 26, 950, 0, '#7a211f') +
    box(694, 200, 26, 950, 0, '#7a211f') +
    box(0, 1140, 720, 560, 0, '#2f5a66') +
    box(0, 1140, 720, 16, 0, '#f0c04a') +
    line('M0 1346H720', '#f0c04a', 6),
);

/**
 * Goes in under `ornaments`, whereas the next two pictures belong to a relation and go in through
 * its `brings`.
 */
const lamp = picture('lamp', lantern(92, '#f09a2c'), at(264, 238));
/**
 * Brought by 李元吉. The rods are painted after the paper and overlap it by 4 at the top and at the
 * bottom, which hides its cut edges.
 */
const warning = picture(
  'warning',
  drawing(140, 128, shape('M8 20H132V108H8Z', '#fff1cf') + box(0, 6, 140, 18, 9, '#c98a3c') + box(0, 104, 140, 18, 9, '#c98a3c')),
  at(-266, -96),
  text('words', '玄武门\n绕行', 27, {}),
);
/**
 * Brought by 杨玉环, whose portrait holds the same fruit. The bowl is painted first and the two upper
 * fruits after the three lower ones, so the heap builds up towards the top. The note lies 32 below
 * the middle, on the bowl.
 */
const lychees = picture(
  'lychees',
  drawing(
    140,
    120,
    shape('M10 64H130Q124 116 70 116T10 64Z', '#5f9ac0') +
      each(
        [
          [44, 50],
          [72, 40],
          [98, 52],
          [58, 28],
          [84, 22],
        ],
        ([x, y]) => dot(x, y, 17, '#d8404a') + dot(x - 5, y - 5, 5, '#f58a8a'),
      ) +
      inset(icon('leafy-green'), 76, -8, 40),
  ),
  at(266, -270),
  text('note', '特快专递', 20, at(0, -32, { color: 0xffffff })),
);

/**
 * Already a finished picture, not a person, since `bust` is called here. His fright suits the
 * trembling hand in his last word.
 */
const historian = person({
  hair: 'topKnot',
  hat: 'mandarin',
  hatColour: '#2b2633',
  beard: 'chin',
  clothes: 'robe',
  colour: '#4f8a7a',
  second: '#f0d08a',
}).bust('scared', 184);

/**
 * The names in `relations`, `tray` and `portraits` have to agree. Thirteen people take up the
 * sixteen slots but for three: 3, 0 and 0, 2 and 3, 3.
 */
export const tang = chart('106_lv_3', {
  bundle: '106',
  controller: Level_106,
  music: talkative,
  sounds: [placed],
  wrong: '排错了，史官都记着呢！',
  portraits,
  look: {
    scene: hall,
    // The wide dark stroke must come first; the golden one, half as wide, then leaves 3 of it
    // showing on either side.
    link: (path) => line(path, '#6a1c1c', 12) + line(path, '#f5c84f', 6),
    chip: slip('#f5c84f', '#6a1c1c', 6),
    chipText: 0x5a1818,
    plate: slip('#2f5a66', '#f5c84f', 5),
    plateText: 0xfff3d0,
    empty: emptyIn('#fff3dc', '#d9923c'),
    emptyText: 0x6a2a20,
    framed: framedIn('#e0a83a', '#fff3c8'),
  },
  grid: { columns: 4, rows: 4, slot: 132 },
  first: { who: '李世民', at: [1, 1] },
  relations: [
    { who: '李渊', of: '李世民', as: '父亲', at: [1, 0] },
    { who: '长孙皇后', of: '李世民', as: '妻子', at: [0, 1] },
    { who: '李建成', of: '李世民', as: '哥哥', at: [0, 0] },
    { who: '李元吉', of: '李世民', as: '弟弟', at: [2, 0], brings: [warning] },
    { who: '魏征', of: '李世民', as: '谏官', at: [2, 1] },
    { who: '李治', of: '李世民', as: '儿子', at: [1, 2] },
    { who: '武则天', of: '李治', as: '妻子', at: [2, 2] },
    { who: '太平公主', of: '武则天', as: '女儿', at: [3, 2] },
    { who: '薛绍', of: '太平公主', as: '丈夫', at: [3, 1] },
    { who: '李旦', of: '武则天', as: '儿子', at: [2, 3] },
    { who: '李隆基', of: '李旦', as: '儿子', at: [1, 3] },
    { who: '杨玉环', of: '李隆基', as: '妃子', at: [0, 3], brings: [lychees] },
  ],
  tray: ['李渊', '武则天', '长孙皇后', '杨玉环', '李治', '魏征', '李建成', '太平公主', '李隆基', '李元吉', '薛绍', '李旦'],
  ornaments: [lamp],
  finale: [rainOf([icon('sparkles', 44), icon('hibiscus', 44)]), lastWord(historian, '这本家谱，\n臣是抖着手写完的。')],
});

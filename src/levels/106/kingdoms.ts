import { box, dot, drawing, line, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { person } from '../../art/people';
import { forever } from '../../art/things/moving';
import { at, type Place } from '../../engine';
import { chart, emptyIn, framedIn, lastWord, rainOf, slip } from '../toolkit/families/charts';
import { Level_106_4 } from './Level_106';
import { portraits } from './people/kingdoms';
import { placed, quiet } from './sounds';

const river = 'M-20 1030Q90 960 150 1010T300 990Q350 900 372 800T470 640Q540 580 620 586T740 566';

/** A general's map on his table: Shu in the west, Wu beyond the river, Wei to the north. */
const map = drawing(
  720,
  1700,
  box(0, 0, 720, 1700, 0, '#5a3a2c') +
    line('M0 120H720M0 330H720M0 1440H720M0 1560H720', '#4a2e22', 6) +
    shape('M14 196Q180 184 360 196T706 192V1150H14Z', '#e9d3a0') +
    shape('M14 196Q180 184 360 196T706 192V580Q560 560 372 790Q300 620 200 560T14 470Z', '#b8cfe0') +
    shape(`M14 470Q120 500 200 560T372 790Q350 900 300 990Q200 1000 150 1010T14 1030Z`, '#bcd9a0') +
    shape('M706 572Q660 590 620 586Q540 580 470 640Q400 700 372 800Q350 900 300 990T150 1010T14 1040V1150H706Z', '#f0b8a0') +
    line(river, '#fdf6e0', 36) +
    line(river, '#6fb0d0', 26) +
    line('M40 1000q16 -10 30 0M384 770q6 -16 16 -24M640 584q14 -6 28 -4', '#fdf6e0', 4) +
    box(0, 1140, 720, 560, 0, '#5a3a2c') +
    box(0, 1140, 720, 14, 0, '#8a5a3c') +
    line('M0 1346H720M0 1500H720', '#4a2e22', 6),
);

const flag = (name: string, letter: string, colour: string, place: Place) =>
  picture(
    name,
    drawing(
      96,
      120,
      line('M14 6V116', '#5a3a2c', 8) + shape('M18 10H92L78 38L92 66H18Z', colour, 'stroke="#5a3a2c" stroke-width="4" stroke-linejoin="round"'),
    ),
    place,
    text('letter', letter, 38, at(2, 22, { color: 0xffffff })),
  );

const cliff = picture(
  'cliff',
  drawing(150, 104, box(66, 60, 14, 44, 4, '#7a4a2c') + box(3, 3, 144, 66, 10, '#fff3d0', 'stroke="#b5332c" stroke-width="5"')),
  at(88, -116),
  text('place', '赤壁', 27, at(0, 29)),
  text('rule', '严禁烟火', 22, at(0, 1, { color: 0xb5332c })),
);

/** Borrowed arrows, still sticking in the straw. */
const boat = picture(
  'boat',
  drawing(
    116,
    84,
    line('M24 10L44 40M50 2L58 38M84 6L74 40M102 20L84 46', '#5a3a2c', 4) +
      [
        [24, 10],
        [50, 4],
        [84, 8],
        [102, 20],
      ]
        .map(([x = 0, y = 0]) => dot(x, y, 7, '#ffffff', 'stroke="#d8503f" stroke-width="3"'))
        .join('') +
      shape('M26 58Q28 30 58 30T92 58Z', '#e0b04a', 'stroke="#a87a2c" stroke-width="4"') +
      line('M42 38L40 56M58 34V56M74 38L77 56', '#a87a2c', 4) +
      shape('M4 54H112Q104 80 84 80H32Q12 80 4 54Z', '#8a5a3c', 'stroke="#5a3a2c" stroke-width="4"'),
  ).sized(84),
  at(304, 206),
  forever(2.4, { angle: [-4, 4, -4] }),
);

/** No fire at the Red Cliff, it says. */
const blaze = [
  [4, -92, 50],
  [174, -96, 58],
  [54, -158, 46],
  [122, -160, 42],
].map(([x = 0, y = 0, size = 0]) =>
  picture(`fire${x}`, icon('fire', size), at(x, y), forever(0.4 + size / 200, { y: [0, 8, 0], angle: [-5, 5, -5] })),
);

const caoCao = person({
  hair: 'topKnot',
  hat: 'tall',
  hatColour: '#2f3a5c',
  beard: 'longBeard',
  clothes: 'royal',
  colour: '#3f5a9a',
  second: '#d9b04a',
}).bust('crying', 184);

export const kingdoms = chart('106_lv_5', {
  bundle: '106',
  controller: Level_106_4,
  music: quiet,
  sounds: [placed],
  portraits,
  look: {
    scene: map,
    link: (path) => line(path, '#fff3d0', 12) + line(path, '#2b2430', 6),
    chip: slip('#2b2430', '#fff3d0', 5),
    chipText: 0xfff3d0,
    plate: slip('#8a2f24', '#f0c878', 3),
    plateText: 0xfff3d0,
    empty: emptyIn('#fffaf0', '#6a4a3a'),
    emptyText: 0x4a2e22,
    framed: framedIn('#3a2a2c', '#d9a84a'),
  },
  grid: { columns: 4, rows: 4, slot: 132 },
  first: { who: '刘备', at: [1, 1] },
  relations: [
    { who: '关羽', of: '刘备', as: '二弟', at: [1, 0] },
    { who: '张飞', of: '刘备', as: '三弟', at: [2, 0] },
    { who: '诸葛亮', of: '刘备', as: '军师', at: [0, 1], brings: [boat] },
    { who: '刘禅', of: '刘备', as: '儿子', at: [1, 2] },
    { who: '孙尚香', of: '刘备', as: '妻子', at: [2, 1] },
    { who: '关平', of: '关羽', as: '儿子', at: [0, 0] },
    { who: '黄月英', of: '诸葛亮', as: '妻子', at: [0, 2] },
    { who: '孙权', of: '孙尚香', as: '二哥', at: [3, 1], brings: [flag('wu', '吴', '#d8503f', at(88, -30))] },
    { who: '周瑜', of: '孙权', as: '都督', at: [3, 2], brings: blaze },
    { who: '小乔', of: '周瑜', as: '妻子', at: [3, 3] },
    { who: '大乔', of: '小乔', as: '姐姐', at: [2, 3] },
    { who: '孙策', of: '大乔', as: '丈夫', at: [1, 3] },
  ],
  tray: ['关羽', '周瑜', '诸葛亮', '孙尚香', '大乔', '张飞', '黄月英', '孙权', '刘禅', '孙策', '关平', '小乔'],
  ornaments: [flag('wei', '魏', '#4f74b5', at(262, 246)), flag('shu', '蜀', '#4f9a4a', at(-268, -264)), cliff],
  finale: [rainOf([icon('fire', 40), icon('sparkles', 44)]), lastWord(caoCao, '都是一家人？\n怎么没人算上我！')],
});

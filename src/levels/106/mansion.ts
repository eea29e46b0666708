/*
 * Describes the largest of these charts, the family from Dream of the Red Chamber, in which each
 * person has a line to say. The scene is a painted silk with a garden, and the lowest row of the
 * grid is partly left to pictures that relations bring along. Unlike a chart without words, it
 * names a voice prefix and a kind of speaker for each person, and its controller moves the first
 * speaker's bubble to the side. The finale goes to a visitor who is not in the chart.
 */
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { person } from '../../art/people';
import { scenery } from '../../art/places';
import { forever } from '../../art/things/moving';
import { at } from '../../engine';
import { chart, emptyIn, framedIn, lastWord, rainOf, slip } from '../toolkit/families/charts/template';
import { Level_106_2 } from './Level_106';
import { portraits } from './people/mansion';
import { placed, talkative } from './sounds';

/**
 * Spots give the middle of a blossom, but inset wants the upper left corner, so half the size is
 * taken off. [60, 310, 46] is drawn from 37, 287. Both the branch and the little grave use this.
 */
const blossoms = (spots: readonly (readonly [x: number, y: number, size: number])[]) =>
  each(spots, ([x, y, size]) => inset(icon('cherry-blossom'), x - size / 2, y - size / 2, size));

/** Rocks such as rich people put into their gardens: all holes. */
const gardenRock = (x: number, y: number) =>
  shape(
    `M${x} ${y}Q${x - 12} ${y - 60} ${x + 16} ${y - 80}Q${x + 6} ${y - 122} ${x + 46} ${y - 128}Q${x + 92} ${y - 134} ${x + 84} ${y - 92}Q${x + 112} ${y - 66} ${x + 96} ${y - 36}Q${x + 116} ${y - 14} ${x + 110} ${y}Z`,
    '#8fa8b5',
  ) +
  dot(x + 50, y - 94, 13, '#cfe6dc') +
  dot(x + 34, y - 48, 10, '#cfe6dc') +
  dot(x + 78, y - 50, 12, '#cfe6dc') +
  line(`M${x + 20} ${y - 20}q16 -10 34 0M${x + 60} ${y - 116}q16 0 18 14`, '#6b8794', 5);

/** Painted silk, with a branch in flower above and the garden below. */
const silk = scenery(
  box(0, 0, 720, 1700, 0, '#cfe6dc') +
    each(scattered(60, 3), (chance, i) => line(`M${(i * 97) % 720} ${200 + chance * 940}h${14 + chance * 20}`, '#bfdace', 3)) +
    line('M-10 300Q110 330 190 400T330 430M120 346Q170 300 240 312M210 414Q190 470 130 486', '#7a4a3c', 11) +
    line('M730 330Q640 350 590 420M660 352Q640 300 580 296', '#7a4a3c', 9) +
    blossoms([
      [60, 310, 46],
      [128, 340, 58],
      [236, 310, 50],
      [196, 404, 62],
      [132, 486, 48],
      [270, 424, 44],
      [586, 422, 52],
      [640, 356, 60],
      [582, 298, 44],
      [700, 334, 46],
    ]) +
    gardenRock(566, 1140) +
    oval(414, 1122, 140, 16, '#9fd0d8') +
    oval(350, 1118, 30, 7, '#6fb58a') +
    oval(476, 1124, 34, 7, '#6fb58a') +
    inset(icon('lotus'), 446, 1072, 56) +
    box(0, 1140, 720, 560, 0, '#7a2f3a') +
    box(0, 1140, 720, 16, 0, '#e0b04a') +
    box(0, 1330, 720, 8, 0, '#e0b04a') +
    line('M20 1176H90M20 1176V1230M700 1176H630M700 1176V1230', '#b5564f', 5),
);

/**
 * The two dots make the round gate: the second is 7 smaller in radius and leaves a rim of that
 * width. The tree and the ground inside come after them, and the name plate last. The plate's
 * middle is at y 57 in a drawing 168 high, which is 27 above the centre at 84; since y grows
 * upwards for nodes, the text sits at 27. At 290 wide the gate takes up two empty cells of the
 * last row.
 */
const gardenGate = picture(
  'gate',
  drawing(
    290,
    168,
    box(14, 22, 262, 146, 0, '#fffaf0') +
      shape('M0 26Q18 20 24 0H266Q272 20 290 26L284 36H6Z', '#5f7a86') +
      line('M24 3H266M44 8V28M84 8V28M124 8V28M164 8V28M204 8V28M244 8V28', '#8fa8b5', 5) +
      dot(145, 118, 54, '#c9a05a') +
      dot(145, 118, 47, '#a9d89a') +
      shape('M126 161Q150 130 138 104H154Q172 134 164 161Z', '#f0dfb0') +
      inset(icon('deciduous-tree'), 100, 78, 46) +
      box(84, 38, 122, 38, 6, '#3a2a3c', 'stroke="#e0b04a" stroke-width="4"'),
  ),
  at(66, -291),
  text('name', '大观园', 27, at(0, 27, { color: 0xffd95e })),
);

/**
 * The name is made from x, so two butterflies need different x to be told apart. Position and tilt
 * both end on the value they began with, so the flight repeats without a jerk. The shifts in x and
 * y are counted from the butterfly's own place.
 */
const butterfly = (x: number, y: number, size: number) =>
  picture(`butterfly${x}`, icon('butterfly', size), at(x, y), forever(3, { x: [0, 14, -8, 0], y: [0, 16, 6, 0], angle: [-8, 10, -8] }));

/** Fallen blossoms, swept together to be buried. */
const grave = picture(
  'grave',
  drawing(
    116,
    92,
    line('M92 10L66 74', '#9a6a3f', 7) +
      shape('M52 66L82 76L74 90L50 82Z', '#8f9aa6') +
      shape('M2 90Q14 52 46 52T92 90Z', '#b98a66') +
      blossoms([
        [22, 76, 24],
        [44, 60, 26],
        [62, 78, 24],
        [40, 82, 20],
      ]),
  ),
  at(266, -328),
);

/**
 * Qiaojie's line in the chart names her as the one who chose the girl's name. She herself has no
 * place in the grid and appears just to close the level.
 */
const oldLiu = person({
  woman: true,
  hair: 'bun',
  hairColour: '#c9c4cc',
  hat: 'flower',
  hatColour: '#ff5f7f',
  clothes: 'robe',
  colour: '#5f7fa8',
  second: '#c9a05a',
  extras: ['wrinkles', 'redCheeks'],
}).bust('delighted', 184);

/**
 * A new person has to be entered in several places that must agree: the relations with a free
 * cell, the tray, and the speakers. At present there are 18 speakers, which are the first person
 * and the 17 relations, and the tray holds those 17. Each of points to somebody listed further up.
 * In the grid of 5 by 5 this leaves seven cells free: four beside the eldest in the top row, where
 * her bubble finds room, and three at the lower right for the gate and the grave.
 */
export const mansion = chart('106_lv_2', {
  bundle: '106',
  controller: Level_106_2,
  voice: 'lv106_2_',
  speakers: {
    ...{ 贾母: 'old', 巧姐: 'child', 贾兰: 'child' },
    ...{ 贾赦: 'man', 贾政: 'man', 林如海: 'man', 贾琏: 'man', 贾珠: 'man', 宝玉: 'man' },
    ...{ 贾敏: 'woman', 邢夫人: 'woman', 王夫人: 'woman', 王熙凤: 'woman', 元春: 'woman', 李纨: 'woman' },
    ...{ 黛玉: 'woman', 薛姨妈: 'woman', 宝钗: 'woman' },
  },
  music: talkative,
  sounds: [placed],
  wrong: '认错了，老太太要笑话的！',
  portraits,
  look: {
    scene: silk,
    // Here the dark stroke is the wide one and the light one runs inside it, leaving an edge of
    // 2.5 on either side. Swapped, the light line would vanish under the dark one.
    link: (path) => line(path, '#a83f5a', 8) + line(path, '#f4a8b8', 3),
    chip: slip('#fff4f0', '#a83f5a', 13),
    chipText: 0x8a2a44,
    plate: slip('#3a2a3c', '#e0b04a', 5),
    plateText: 0xffe9a8,
    empty: emptyIn('#f8fff8', '#5a9a86'),
    emptyText: 0x2f5f54,
    framed: framedIn('#a8503c', '#ffd98a'),
  },
  grid: { columns: 5, rows: 5, slot: 102 },
  first: { who: '贾母', at: [2, 0], says: '人到齐了吗？' },
  relations: [
    { who: '贾赦', of: '贾母', as: '长子', at: [1, 1], says: '我是老大，怎么让我住偏院？' },
    { who: '贾政', of: '贾母', as: '次子', at: [2, 1], says: '宝玉呢？叫他来背书！' },
    { who: '贾敏', of: '贾母', as: '女儿', at: [3, 1], says: '我戏份最少，女儿戏份最多。' },
    { who: '邢夫人', of: '贾赦', as: '妻子', at: [0, 1], says: '老爷说什么，就是什么。' },
    { who: '王夫人', of: '贾政', as: '妻子', at: [2, 2], says: '我只管念佛。刚才谁在笑？' },
    { who: '林如海', of: '贾敏', as: '丈夫', at: [4, 1], says: '林妹妹的林，就是我的林。' },
    { who: '贾琏', of: '贾赦', as: '儿子', at: [1, 2], says: '嘘！凤姐来问，就说我不在。' },
    { who: '王熙凤', of: '贾琏', as: '妻子', at: [0, 2], says: '我来迟了！二爷，躲什么呢？' },
    { who: '巧姐', of: '王熙凤', as: '女儿', at: [0, 3], says: '我的名字，是刘姥姥起的！' },
    { who: '贾珠', of: '王夫人', as: '长子', at: [1, 3], says: '全家的书，都让我一个人念了。' },
    { who: '元春', of: '王夫人', as: '女儿', at: [2, 3], says: '我就回来吃顿饭，盖什么园子！', brings: [gardenGate] },
    { who: '宝玉', of: '王夫人', as: '次子', at: [3, 3], says: '这个妹妹，我曾见过的！' },
    { who: '李纨', of: '贾珠', as: '妻子', at: [1, 4], says: '兰儿，作业写完了没有？' },
    { who: '贾兰', of: '李纨', as: '儿子', at: [0, 4], says: '写完了，明天的也写完了。' },
    { who: '黛玉', of: '贾敏', as: '女儿', at: [4, 2], says: '我就知道，别人挑剩了才轮到我。', brings: [grave] },
    { who: '薛姨妈', of: '王夫人', as: '妹妹', at: [3, 2], says: '说好住几天，一住好几年。' },
    {
      who: '宝钗',
      of: '薛姨妈',
      as: '女儿',
      at: [4, 3],
      aside: true,
      says: '我这药不难配，凑齐四季就行。',
      brings: [butterfly(322, -232, 50), butterfly(226, -252, 38)],
    },
  ],
  tray: [
    '贾政',
    '王熙凤',
    '贾赦',
    '黛玉',
    '贾敏',
    '宝玉',
    '王夫人',
    '贾琏',
    '李纨',
    '林如海',
    '宝钗',
    '元春',
    '邢夫人',
    '贾兰',
    '薛姨妈',
    '贾珠',
    '巧姐',
  ],
  finale: [
    rainOf([icon('cherry-blossom', 44), icon('cherry-blossom', 32), icon('hibiscus', 40)]),
    lastWord(oldLiu, '哎哟，这一家子，\n比我们全村还多！', 1.6),
  ],
});

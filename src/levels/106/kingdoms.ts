/*
 * Describes a chart of the people around Liu Bei in the time of the Three Kingdoms, and paints the
 * river gorge behind it. The scene is one stack of shapes from far to near, so its order decides
 * what is hidden. Signs, ships and fires are pictures of their own for the three grid cells
 * without a person: two signs are there as ornaments, and the rest is attached to relations
 * through brings. The call to chart joins all of this with the names, colours and finale.
 */
import { box, dot, drawing, each, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { person } from '../../art/people';
import { scenery } from '../../art/places';
import { forever } from '../../art/things/moving';
import { at, type Picture } from '../../engine';
import { chart, emptyIn, framedIn, lastWord, rainOf, slip } from '../toolkit/families/charts/template';
import { Level_106_4 } from './Level_106';
import { portraits } from './people/kingdoms';
import { placed, quiet } from './sounds';

/**
 * Drawn twice along the same course, 66 wide in cream and then 52 wide in blue, which leaves a
 * bank of 7 on either side. The meadow on the left repeats the lower bends by hand, and the
 * ripples are placed by hand too, so a new course has to be carried over to them.
 */
const river = 'M740 470Q640 500 560 560T420 720Q372 800 350 880T250 1010Q150 1040 90 1090T-20 1150';

/**
 * The shoulders differ, 0.9 of the height on the left and 0.86 on the right, so a hill leans a
 * little. The control point at 1.1 is not reached: the top comes to about 0.99 of the height.
 * hill(120, 600, 420, 260) spans -90 to 330, partly outside the picture, and peaks near y 342.
 */
const hill = (x: number, foot: number, width: number, height: number, colour: string) =>
  shape(
    `M${x - width / 2} ${foot}Q${x - width * 0.3} ${foot - height * 0.35} ${x - width * 0.12} ${foot - height * 0.9}Q${x} ${foot - height * 1.1} ${x + width * 0.14} ${foot - height * 0.86}Q${x + width * 0.3} ${foot - height * 0.4} ${x + width / 2} ${foot}Z`,
    colour,
  );
/**
 * The tree is drawn with its foot at the origin, so scaling leaves the foot where it is and a
 * smaller pine still stands on its ground.
 */
const pine = (x: number, foot: number, size: number) =>
  moved(
    x,
    foot,
    line('M0 0Q-6 -30 4 -58', '#8a6a4a', 8) + oval(-16, -40, 26, 9, '#5f9a7a') + oval(18, -56, 28, 10, '#6aa886') + oval(-4, -72, 24, 10, '#7ab894'),
    `scale(${size})`,
  );

/** The long river between blue hills and red cliffs, and below it the chest that the painting hangs over. */
const gorge = scenery(
  box(0, 0, 720, 1700, 0, '#f6e7c4') +
    dot(600, 330, 56, '#f7b07a') +
    hill(120, 600, 420, 260, '#c3d8d2') +
    hill(400, 560, 460, 170, '#d2e2d6') +
    hill(650, 520, 260, 120, '#c3d8d2') +
    shape('M0 560Q180 500 360 540T720 480V1150H0Z', '#d5e3b4') +
    hill(60, 830, 330, 280, '#a9cbbb') +
    hill(210, 850, 240, 170, '#bcd9c4') +
    shape('M0 820Q150 790 352 880Q320 960 250 1010Q150 1040 90 1090T-20 1150H0Z', '#c9dca4') +
    shape('M470 900L486 742L530 716L548 740L590 700L640 716L662 690L730 700V940Q600 980 470 900Z', '#e3a585') +
    line('M520 760V860M566 740V890M614 744V880M668 730V900', '#cf8a6a', 7) +
    shape('M470 896Q600 860 730 900V1150H440Z', '#d5e3b4') +
    line(river, '#fdf6e0', 66) +
    line(river, '#8cc6d8', 52) +
    line('M596 530q14 -10 28 -14M452 690q8 -14 20 -24M352 850q4 -14 10 -22M214 1018q16 -4 28 -12M70 1096q14 -8 26 -18', '#e4f4f6', 5) +
    pine(690, 640, 0.9) +
    pine(30, 960, 1) +
    pine(420, 1110, 0.9) +
    pine(690, 1090, 1.1) +
    box(0, 1140, 720, 560, 0, '#5a3a2c') +
    box(0, 1140, 720, 14, 0, '#8a5a3c') +
    line('M0 1346H720M0 1500H720', '#4a2e22', 6),
);

/**
 * The post starts 46 above the lower edge and the panel ends 35 above it, so they overlap by 11 at
 * any height. The post is drawn first, and the panel hides its upper end.
 */
const board = (width: number, height: number, edge: string): Picture =>
  drawing(
    width,
    height,
    box(width / 2 - 7, height - 46, 14, 46, 4, '#7a4a2c') + box(3, 3, width - 6, height - 38, 10, '#fff3d0', `stroke="${edge}" stroke-width="5"`),
  );
/**
 * The sign forbids open fire. It stands there from the start, and the four fires that come with
 * Zhou Yu are placed around its edges, with the ship just above.
 */
const cliff = picture(
  'cliff',
  board(140, 100, '#b5332c'),
  at(88, -128),
  text('place', '赤壁', 26, at(0, 28)),
  text('rule', '严禁烟火', 22, at(0, 2, { color: 0xb5332c })),
);
/** A signpost at the mountain road to the west, which poets call hard. */
const pass = picture(
  'pass',
  board(150, 112, '#4f8a5a'),
  at(-266, -276),
  text('road', '蜀道难走', 28, at(0, 34)),
  text('advice', '带够干粮', 22, at(0, 4, { color: 0x3f7a4a })),
);

/** A ship of the Wu. */
const junk = picture(
  'junk',
  drawing(
    110,
    104,
    line('M56 8V78', '#5a3a2c', 6) +
      shape('M60 10Q98 26 96 66H60Z', '#e8704f') +
      shape('M52 18Q24 34 20 66H52Z', '#f0946a') +
      line('M60 28H84M60 46H94M52 34H36M52 50H26', '#b5482f', 4) +
      shape('M4 74H106Q98 98 80 100H30Q10 98 4 74Z', '#8a5a3c', 'stroke="#5a3a2c" stroke-width="4"'),
  ).sized(70),
  at(88, -44),
  forever(2.8, { angle: [-4, 4, -4] }),
);

/** Borrowed arrows, still sticking in the straw. */
const boat = picture(
  'boat',
  drawing(
    116,
    84,
    line('M24 10L44 40M50 2L58 38M84 6L74 40M102 20L84 46', '#5a3a2c', 4) +
      each(
        [
          [24, 10],
          [50, 4],
          [84, 8],
          [102, 20],
        ],
        ([x, y]) => dot(x, y, 7, '#ffffff', 'stroke="#d8503f" stroke-width="3"'),
      ) +
      shape('M26 58Q28 30 58 30T92 58Z', '#e0b04a', 'stroke="#a87a2c" stroke-width="4"') +
      line('M42 38L40 56M58 34V56M74 38L77 56', '#a87a2c', 4) +
      shape('M4 54H112Q104 80 84 80H32Q12 80 4 54Z', '#8a5a3c', 'stroke="#5a3a2c" stroke-width="4"'),
  ).sized(84),
  at(304, 206),
  forever(2.4, { angle: [-4, 4, -4] }),
);

/** The fire at the Red Cliff. */
const blaze = [
  [4, -92, 50],
  [174, -96, 58],
  [54, -158, 46],
  [122, -160, 42],
].map(([x = 0, y = 0, size = 0]) =>
  picture(`fire${x}`, icon('fire', size), at(x, y), forever(0.4 + size / 200, { y: [0, 8, 0], angle: [-5, 5, -5] })),
);

/**
 * He is in neither the relations nor the tray, and his last word in the finale complains of just
 * that.
 */
const caoCao = person({
  hair: 'topKnot',
  hat: 'tall',
  hatColour: '#2f3a5c',
  beard: 'longBeard',
  clothes: 'royal',
  colour: '#3f5a9a',
  second: '#d9b04a',
}).bust('crying', 184);

/**
 * Each of names the first person or somebody listed further up, so the list can be read from the
 * top as a growing tree. The longest branch has six links: Sun Ce hangs on Da Qiao, and she on
 * Xiao Qiao, Zhou Yu, Sun Quan, Sun Shangxiang and Liu Bei in turn. The tray must name the same
 * twelve people as the relations. The blaze is already a list and goes into brings as it is, while
 * a single picture needs brackets.
 */
export const kingdoms = chart('106_lv_5', {
  bundle: '106',
  controller: Level_106_4,
  music: quiet,
  sounds: [placed],
  wrong: '站错队了，快回营！',
  portraits,
  look: {
    scene: gorge,
    // The wide pale stroke has to come first: the dark one on top leaves 3 of it on either side,
    // which keeps the link visible on dark and light ground alike.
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
    { who: '孙权', of: '孙尚香', as: '二哥', at: [3, 1], brings: [junk] },
    { who: '周瑜', of: '孙权', as: '都督', at: [3, 2], brings: blaze },
    { who: '小乔', of: '周瑜', as: '妻子', at: [3, 3] },
    { who: '大乔', of: '小乔', as: '姐姐', at: [2, 3] },
    { who: '孙策', of: '大乔', as: '丈夫', at: [1, 3] },
  ],
  tray: ['关羽', '周瑜', '诸葛亮', '孙尚香', '大乔', '张飞', '黄月英', '孙权', '刘禅', '孙策', '关平', '小乔'],
  ornaments: [pass, cliff],
  finale: [rainOf([icon('fire', 40), icon('sparkles', 44)]), lastWord(caoCao, '都是一家人？\n怎么没人算上我！')],
});

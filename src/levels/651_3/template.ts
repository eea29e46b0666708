/*
 * Draws a family tree of heaven and describes it as one chart level. Shapes are strung together as
 * SVG text, closed into pictures by drawing or scenery, given a place with picture and at, and
 * handed over in the single chart call at the end. Inside a drawing y grows downwards; in at it
 * grows upwards. Some pictures are there from the start as ornaments, while others are listed
 * under the relation that brings them. Several are meant to lie exactly on one another, so their
 * canvas sizes and places have to change together.
 */
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { person } from '../../art/people';
import { scenery } from '../../art/places';
import { forever } from '../../art/things/moving';
import { at, type Picture } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { garden } from '../../sound/music/tunes';
import { chart, framedIn, lastWord, rainOf, slip } from '../toolkit/families/charts/template';
import { Level_651_3_4 } from './Level_651_3';
import { portraits } from './people';

/**
 * A flat oval with two round heads on it. The oval is the widest part and (x, y) is its middle, so
 * a cloud reaches from 0.74 of size above y to 0.34 below it. With size 36 at (36, 160) it spans x
 * 0 to 72 and just touches the left side of a portrait.
 */
const puffs = (x: number, y: number, size: number, fill: string) =>
  oval(x, y, size, size * 0.34, fill) +
  dot(x - size * 0.4, y - size * 0.2, size * 0.32, fill) +
  dot(x + size * 0.12, y - size * 0.32, size * 0.42, fill);

/** Morning in heaven. */
const sky = scenery(
  '<defs><linearGradient id="dawn" x2="0" y2="1"><stop stop-color="#7f8fe8"/><stop offset=".45" stop-color="#b9b4f4"/><stop offset=".75" stop-color="#ffd0dc"/></linearGradient></defs>' +
    box(0, 0, 720, 1700, 0, 'url(#dawn)') +
    each(
      [
        [80, 330, 130],
        [600, 470, 150],
        [120, 700, 150],
        [640, 830, 130],
        [330, 960, 170],
      ],
      ([x, y, size]) => puffs(x, y, size, '#e9e6ff'),
    ) +
    box(0, 1180, 720, 520, 0, '#ffffff') +
    each([0, 110, 230, 350, 470, 590, 710], (x, i) => dot(x, 1186, 54 + (i % 3) * 10, '#ffffff')) +
    line('M40 1370q40 -30 80 0t80 0M420 1390q40 -30 80 0t80 0', '#cfd4f8', 7),
);

/** In heaven everybody has a halo. */
const haloed = (portrait: Picture): Picture =>
  drawing(
    166,
    186,
    each([0, 45, 90, 135], (turn) => box(3, 82, 160, 12, 6, '#ffd95e', `transform="rotate(${turn} 83 88)"`)) +
      dot(83, 88, 76, '#f0b02e') +
      dot(83, 88, 70, '#fff6cf') +
      `<clipPath id="round"><circle cx="83" cy="88" r="66"/></clipPath><g clip-path="url(#round)">${inset(portrait, 8, 8)}</g>` +
      puffs(36, 160, 36, '#ffffff') +
      puffs(132, 160, 36, '#ffffff'),
  );

/**
 * Stands where no portrait hangs yet. It has the canvas and the centre of haloed, and its ring
 * ends at 77 where the gold one ends at 76, so nothing shifts when a portrait takes its place.
 */
const waiting = drawing(166, 186, dot(83, 88, 74, '#ffffff', 'stroke="#8f86e0" stroke-width="6" stroke-dasharray="16 13" stroke-linecap="round"'));

/** The chart goes by behind these clouds; those below reach down to the tray. */
const cloudsOf = (fill: string) => each([30, 130, 240, 350, 460, 570, 690], (x, i) => puffs(x, 80, 74 + (i % 3) * 12, fill));
/** Not white: white buttons lie on them. */
const high = drawing(760, 130, cloudsOf('#c3c2f7'));
/**
 * The two upper banks share one drawing. The second is flipped and only 16 lower, so together they
 * show round heads both upwards and downwards. The lower bank has a white box from 80 to 113,
 * which fills the gaps under the clouds down to where the largest of them ends: 80 + 98 * 0.34 is
 * about 113.
 */
const edges = [
  picture('aloft', high, at(0, 492)),
  picture('above', high, at(0, 476, { scaleY: -1 })),
  picture('below', drawing(760, 130, cloudsOf('#ffffff') + box(0, 80, 760, 33, 0, '#ffffff')), at(0, -300)),
];

/**
 * The clouds come last, to hide the feet of the pillars. The name lies on the blue board: that
 * runs from 62 to 100, so its middle is 81, which is 4 above the middle of a drawing 170 high.
 */
const gate = picture(
  'gate',
  drawing(
    160,
    170,
    box(18, 50, 18, 116, 4, '#e8645a') +
      box(124, 50, 18, 116, 4, '#e8645a') +
      shape('M0 52Q24 44 34 18H126Q136 44 160 52L156 62H4Z', '#3f8fb0') +
      line('M0 52Q24 44 34 18H126Q136 44 160 52', '#ffd95e', 6) +
      box(34, 62, 92, 38, 5, '#3f4a9a', 'stroke="#ffd95e" stroke-width="4"') +
      puffs(30, 160, 44, '#ffffff') +
      puffs(132, 162, 40, '#ffffff'),
  ),
  at(216, 378, { scale: 0.7 }),
  text('name', '南天门', 29, at(0, 4, { color: 0xffe9a8 })),
);

/**
 * Shared by the tablet and its cracks. Both are drawn on a canvas of 140 by 150, so a crack can be
 * written in the tablet's own coordinates and still fits when the place changes.
 */
const LAW = { x: 89, y: 0 };
const law = picture(
  'law',
  drawing(140, 150, shape('M12 146V40Q12 6 70 6T128 40V146Z', '#9aa4c8', 'stroke="#6b74a0" stroke-width="5"')),
  LAW,
  text('words', '天规第一条\n不准恋爱', 22, at(0, -10, { color: 0x2f3566 }), { lineHeight: 1.4 }),
);

/** A crack in the tablet of the law: there is one more with each marriage that breaks it. */
const crack = (name: string, way: string) =>
  picture(name, drawing(140, 150, line(way, '#545c88', 7) + line(way, '#e9e6ff', 2, 'transform="translate(3 2)"')), LAW);

/** Once a year they make a bridge. */
const magpies = picture(
  'magpies',
  drawing(176, 60, line('M6 50Q88 14 170 50', '#4a4296', 7) + each([8, 66, 122], (x, i) => inset(icon('blackbird'), x, i === 1 ? -6 : 6, 46))),
  at(-266, 100),
);

/** Wider than the screen, for when all of it is seen from afar. */
const earth = picture(
  'earth',
  drawing(
    1100,
    260,
    shape('M0 60Q100 30 190 70Q310 20 440 56T690 50T910 40T1100 60V260H0Z', '#8fcf7a') +
      shape('M0 90Q90 120 190 104Q390 70 590 100T910 90T1100 100V260H0Z', '#6fb55f') +
      inset(icon('hut'), 250, 6, 92),
  ),
  at(0, -495),
);
/**
 * The way ends at the value where it began, so that it can repeat without a jump.
 */
const ox = picture('ox', icon('ox', 68), at(-136, -462), forever(4, { x: [-8, 8, -8] }));

/**
 * Has the same canvas, place and outline as halves, whose bright shape covers this one completely
 * and shines through the split. Move or reshape both together.
 */
const mountain = picture(
  'mountain',
  drawing(170, 160, shape('M4 156L70 12Q85 0 100 12L166 156Z', '#7f8a9a') + shape('M70 12Q85 0 100 12L120 56L100 46L85 64L68 46L50 56Z', '#ffffff')),
  at(266, -388),
  text('note', '华山', 25, at(0, -50, { color: 0xffffff }), { outline: 4, outlineColor: 0x4a5468 }),
);
/** The two halves of the mountain that a son has split to free his mother. */
const halves = picture(
  'halves',
  drawing(
    170,
    160,
    shape('M4 156L70 12Q85 0 100 12L166 156Z', '#ffe98a', 'stroke="#ffe98a" stroke-width="10" stroke-linejoin="round"') +
      shape('M4 156L58 26L84 60L70 96L84 156Z', '#7f8a9a') +
      shape('M166 156L116 18L98 58L110 92L98 156Z', '#8f9aaa') +
      shape('M58 26L84 60L66 66L48 54Z', '#ffffff') +
      shape('M116 18L98 58L120 62L132 54Z', '#ffffff'),
  ),
  at(266, -388),
  text('note', '华山（已劈）', 25, at(0, -50, { color: 0xffffff }), { outline: 4, outlineColor: 0x4a5468 }),
);

/**
 * Has no place in the chart; he only speaks the last word.
 */
const matchmaker = person({
  hair: 'topKnot',
  hairColour: '#f4f4f7',
  beard: 'longBeard',
  clothes: 'robe',
  colour: '#e8505b',
  second: '#ffd95e',
  extras: ['redCheeks'],
}).bust('delighted', 184);

/**
 * Places are [column, row], counted from 0, and no two people share one. Each relation names in
 * "of" somebody who is already known, either the first person or one from an earlier entry; keep
 * that order when adding. The tray holds the same 14 names as the relations, mixed up, without the
 * first person, so a new name belongs in both lists. The three husbands who break the law each
 * bring a crack, and the last son brings the split mountain.
 */
export default chart('651_lv_3', {
  controller: Level_651_3_4,
  music: { name: 'lv106_4_bgm', tune: garden(92) },
  sounds: [clip('lv_651_3_f', fx.magic(0.9))],
  wrong: '牵错线了，月老直跺脚！',
  portraits,
  look: {
    scene: sky,
    // One path drawn twice: a wide pale band, and on it short golden marks, 1 long with gaps of
    // 12.
    link: (path) => line(path, '#ffffff', 14, 'opacity=".75"') + line(path, '#f0a82e', 6, 'stroke-dasharray="1 12"'),
    chip: slip('#fffbe0', '#e0a02e', 14),
    chipText: 0x7a4a12,
    plate: slip('#5f5fc0', '#ffe08a', 14),
    plateText: 0xffffff,
    empty: waiting,
    emptyText: 0x4a4296,
    emptyAir: 40,
    framed: framedIn('#ffffff', '#b9b4f4'),
    hung: haloed,
  },
  grid: { columns: 4, rows: 5, slot: 134, rowHeight: 200 },
  first: { who: '玉帝', at: [1, 0] },
  relations: [
    { who: '王母', of: '玉帝', as: '妻子', at: [0, 0] },
    { who: '瑶姬', of: '玉帝', as: '妹妹', at: [1, 1] },
    { who: '李靖', of: '玉帝', as: '元帅', at: [2, 0] },
    { who: '织女', of: '王母', as: '女儿', at: [0, 1] },
    { who: '牛郎', of: '织女', as: '丈夫', at: [0, 2], brings: [magpies, ox, crack('crack1', 'M98 10L84 40L100 62L90 80')] },
    { who: '杨天佑', of: '瑶姬', as: '丈夫', at: [1, 2], brings: [crack('crack2', 'M14 60L40 74L34 100L58 112')] },
    { who: '二郎神', of: '瑶姬', as: '儿子', at: [1, 3] },
    { who: '三圣母', of: '瑶姬', as: '女儿', at: [2, 3] },
    { who: '哮天犬', of: '二郎神', as: '爱犬', at: [0, 3] },
    { who: '刘彦昌', of: '三圣母', as: '丈夫', at: [3, 3], brings: [crack('crack3', 'M126 96L98 104L104 126L74 144M98 104L60 92')] },
    { who: '沉香', of: '三圣母', as: '儿子', at: [2, 4], brings: [halves] },
    { who: '殷夫人', of: '李靖', as: '妻子', at: [2, 1] },
    { who: '哪吒', of: '李靖', as: '儿子', at: [3, 1] },
    { who: '太乙真人', of: '哪吒', as: '师父', at: [3, 2] },
  ],
  tray: ['王母', '哪吒', '瑶姬', '哮天犬', '李靖', '织女', '沉香', '二郎神', '太乙真人', '牛郎', '三圣母', '殷夫人', '杨天佑', '刘彦昌'],
  ornaments: [earth, mountain, gate, law, picture('cloud', icon('cloud', 90), at(-150, 404), forever(4, { x: [-14, 14, -14] }))],
  edges,
  finale: [rainOf([icon('sparkling-heart', 44), icon('glowing-star', 40)]), lastWord(matchmaker, '说好的天规呢？\n我红线都不够用了！')],
});

export { help } from './help';

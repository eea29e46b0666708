/*
 * Paints thirteen people as portraits and hands them out in one record, keyed by the names that
 * the palace chart uses for its relations. Each entry gives `portrait` its colours, a mood where
 * one is wanted, and strings of drawing code for clothes, face and hair, mostly built by the
 * helpers for wear. Within a string the order is the painting order: what is joined on later lies
 * on top. The constants before the record keep hair, metal and paper alike from one portrait to
 * the next.
 */
import { box, dot, each, line, shape } from '../../../art/drawing';
import { hatOf } from '../../../art/people/wear';
import { blouse, paired, portrait, thickBrows } from '../../toolkit/families/charts/portrait';
import {
  armour,
  blossom,
  clouds,
  combed,
  crownlet,
  drops,
  earrings,
  emperorsHat,
  gauzeHat,
  hairpin,
  helmet,
  knotted,
  locks,
  longBeard,
  moustache,
  parted,
  peony,
  petalCollar,
  phoenixPin,
  robe,
  roundRobe,
  thinBeard,
  tower,
} from '../../toolkit/families/charts/wear';

// The Lis have moustaches that turn up at the tips. What became of each of them, a portrait may hint at.

const black = '#26222a';
/**
 * Hair, brows and long beard of 李渊 alone. His moustache is pure #ffffff instead, a shade brighter,
 * so that it stands out against the beard.
 */
const white = '#ececf2';
/**
 * Shared by robes, crownlets, pins, hats and earrings; another value here recolours the metal on
 * most of the people at once.
 */
const gold = '#ffc83d';
/**
 * Paper behind 李建成 and 李元吉, and also behind 李渊, whom the chart places as their father.
 */
const brothers = '#ffd9a8';
/**
 * Paper of the later generations. 薛绍 has it too, though he comes into the chart as a husband and
 * not as a son.
 */
const heirs = '#f6e6a8';
/**
 * Paper of the four portraits that set `woman`. Only 李世民 and 魏征 have papers of their own.
 */
const ladies = '#ffc8d4';

/** Between the brows, as the ladies of the time painted it. */
const forehead = (colour: string) =>
  shape('M384 262Q396 282 384 304Q372 282 384 262ZM374 304Q354 304 346 284Q366 284 374 304ZM394 304Q414 304 422 284Q402 284 394 304Z', colour);
/**
 * Three fruits as x, y and radius, then a leaf. The five specks are fixed offsets from the centre:
 * the first fruit, at 530, 744, has its first speck at 514, 730. They don't grow with the radius,
 * so a fruit much smaller than 50 would lose them over its rim. The upper fruit comes last and
 * laps a little over the left one, as their centres are about 97 apart.
 */
const lychees =
  each(
    [
      [530, 744, 50],
      [634, 752, 50],
      [584, 664, 50],
    ],
    ([x, y, r]) =>
      dot(x, y, r, '#d8404a') +
      each(
        [
          [-16, -14],
          [12, -18],
          [20, 10],
          [-8, 14],
          [-26, 10],
        ],
        ([a, b]) => dot(x + a, y + b, 6, '#f08a8a'),
      ),
  ) + shape('M590 620Q600 560 670 570Q660 620 590 620Z', '#4fa84a');

/**
 * The keys must match `who` in the chart, letter for letter, and `as const` keeps them as literal
 * names for the type checker. Faces are centred on x = 384, so anything added by hand is measured
 * from there. The three who get `thickBrows` also pass `brows: null`; the two belong together. In
 * the hair of 李建成 the arrow is joined on before the knot and the crownlet, which makes it pass
 * behind them. What is held in the hand goes into `front`, turned around a point of its own, such
 * as 560, 720 for the flute.
 */
export const portraits = {
  李世民: portrait({
    paper: '#ffdf80',
    top: -6,
    clothes: roundRobe('#ffbf2e', '#d8302f', '#d8302f'),
    face: moustache(black) + shape('M352 562Q384 552 416 562Q410 620 384 650Q358 620 352 562Z', black),
    brows: null,
    skinDeep: thickBrows(black, 6, 22),
    hair: knotted(black, false) + gauzeHat(black, 'soft', '#e0303a'),
  }),
  李渊: portrait({
    paper: brothers,
    mood: 'bored',
    top: -10,
    brows: white,
    clothes: robe('#8f4a2c', gold),
    skinDeep: longBeard(white, 730),
    face: moustache('#ffffff') + line('M360 524H408', '#c07868', 12),
    hair: knotted(white, false) + emperorsHat('#5a2a24', gold, '#e88a3c'),
  }),
  长孙皇后: portrait({
    paper: ladies,
    woman: true,
    top: -64,
    clothes: robe('#ffbf2e', '#d8302f', true) + petalCollar('#3f9a6f', gold),
    skinDeep: forehead('#d8302f'),
    hair: tower(black) + combed(black) + phoenixPin(gold, '#3fb07a') + earrings(gold, '#3fb07a'),
  }),
  李建成: portrait({
    paper: brothers,
    mood: 'shocked',
    top: -60,
    clothes: robe('#e8782c', gold),
    face: moustache(black),
    hair:
      line('M130 -20L640 150', '#8a5a2a', 15) +
      shape('M640 130L706 172L632 172Z', '#8b93a7') +
      shape('M130 -20L70 -66L56 -36L104 -12L50 -8L64 26L140 0Z', '#e0303a') +
      knotted(black) +
      crownlet(gold, '#e8782c'),
  }),
  李元吉: portrait({
    paper: brothers,
    mood: 'furious',
    breadth: 1.14,
    top: -84,
    brows: null,
    clothes: armour('#7a3a44', '#c3ccdc', '#26222a'),
    face: thickBrows(black, 16, 30) + paired(shape('M384 488Q320 470 270 500Q240 520 222 486Q228 560 290 540Q344 516 384 506Z', black)),
    hair: helmet('#7a3a44', '#c3ccdc', '#e88a3c'),
  }),
  魏征: portrait({
    paper: '#cfe0d0',
    mood: 'angry',
    top: 0,
    brows: null,
    clothes: roundRobe('#7a3f9a', '#e3c8f0'),
    skinDeep: shape(
      'M224 452Q256 500 316 492Q384 466 452 492Q512 500 544 452Q560 580 470 690Q430 740 384 760Q338 740 298 690Q208 580 224 452Z',
      '#8d8a96',
    ),
    face: thickBrows('#6a6874', 14, 24),
    hair: gauzeHat(black),
    front: `<g transform="rotate(10 610 700)">${box(566, 520, 84, 330, 26, '#f3e2b8')}${line('M592 570V760M622 570V700', '#7a5a3a', 9, 'stroke-dasharray="16 20"')}</g>`,
  }),
  李治: portrait({
    paper: heirs,
    mood: 'dizzy',
    skin: '#fbe6d2',
    top: -6,
    clothes: roundRobe('#ffd86a', '#8fb8e0', '#8fb8e0'),
    face: moustache('#5a4a44'),
    hair: knotted('#5a4a44') + hatOf('bandage', '#ffffff').front,
  }),
  武则天: portrait({
    paper: ladies,
    woman: true,
    mood: 'smug',
    breadth: 1.06,
    top: -10,
    lips: '#c8142a',
    clothes: robe('#d8202f', gold, true) + petalCollar('#26222a', gold),
    skinDeep: forehead('#d8202f'),
    hair: combed(black) + emperorsHat('#8f1f2b', gold, '#e0303a'),
  }),
  太平公主: portrait({
    paper: ladies,
    woman: true,
    mood: 'smug',
    breadth: 1.06,
    top: -50,
    lips: '#e03a6a',
    clothes: robe('#9a5fd0', '#ffe3f4', true),
    skinDeep: forehead('#9a3fc0'),
    hair:
      clouds(black) +
      combed(black) +
      blossom(270, 84, 62, '#c890f0') +
      blossom(498, 84, 62, '#c890f0') +
      dot(384, 66, 30, gold) +
      drops(384, 96, gold, '#c890f0', 3),
  }),
  薛绍: portrait({
    paper: heirs,
    mood: 'shy',
    top: -10,
    behind: locks(black),
    clothes: robe('#9a5fd0', '#ffffff'),
    hair: knotted(black) + crownlet('#e8eef8', '#9a5fd0'),
    front: `<g transform="rotate(-38 560 720)">${box(390, 700, 360, 34, 16, '#5fae6a')}${each([460, 510, 560, 610, 660], (x) => dot(x, 717, 8, '#2a5a34'))}${line('M432 702V732M700 702V732', '#e0303a', 10)}</g>`,
  }),
  李旦: portrait({
    paper: heirs,
    mood: 'scared',
    top: -6,
    clothes: roundRobe('#6fae9a', '#ffffff', gold),
    face: moustache('#4a3a34') + thinBeard('#4a3a34', 660),
    hair: knotted('#4a3a34', false) + gauzeHat('#3a4a4a', 'soft'),
  }),
  李隆基: portrait({
    paper: heirs,
    mood: 'kissing',
    top: -30,
    clothes: roundRobe('#d8302f', gold, gold),
    face: moustache(black),
    hair: knotted(black, false) + gauzeHat(black, 'up', '#ff6f9a') + peony(530, 150, 52, '#ff8fb0'),
  }),
  杨玉环: portrait({
    paper: ladies,
    woman: true,
    mood: 'delighted',
    breadth: 1.2,
    top: -50,
    lips: '#e0303a',
    clothes: blouse('#ff8fa8', '#ffe08a'),
    skinDeep: forehead('#e0303a'),
    hair: clouds(black) + parted(black) + peony(384, 66, 92, '#f0405f') + hairpin(gold, '#ff8fa8'),
    front: lychees,
  }),
} as const;

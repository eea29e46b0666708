/*
 * Assembles a large household as SVG portraits, most of it from ready-made garments, headdresses
 * and beards, with a few paths drawn on the spot. A person's house is told by the paper, and often
 * again by the robe: married couples such as 贾政 and 王夫人 repeat the same robe colours. These
 * repeats are literal values in separate entries, so recolouring one partner does not recolour the
 * other. Hair strings run from the back forward, with pins, flowers and bands after the hair they
 * sit on.
 */
import { box, dot, line, oval, shape } from '../../../art/drawing';
import { extraOf } from '../../../art/people/wear';
import { paired, portrait, thickBrows } from '../../toolkit/families/charts/portrait';
import {
  blossom,
  book,
  clothHat,
  clouds,
  combed,
  crownlet,
  drops,
  earrings,
  gauzeHat,
  girlBuns,
  hairpin,
  headband,
  knotted,
  locks,
  longBeard,
  necklace,
  parted,
  peony,
  petalCollar,
  phoenixCrown,
  phoenixPin,
  robe,
  roundRobe,
  slipped,
  thinBeard,
  tower,
} from '../../toolkit/families/charts/wear';

// Each house has its colour: the elder son's purple, the younger son's blue, the Lins' green, the Xues' gold.

const black = '#2a2226';
/**
 * Colours both the brows and the thin beard of 贾赦, which keeps the two matched.
 */
const grey = '#8d8a96';
/**
 * 贾母's brows, topknot and combed hair all take this one value. It is a bluish off-white, distinct
 * from the #ffffff used for cloth and flowers.
 */
const white = '#e9e8ee';
/**
 * Trim and jewellery, and also the face of the coins that 邢夫人 wears.
 */
const gold = '#ffc83d';
/**
 * Runs through three generations, down to 巧姐. Her robe and that of 王熙凤 are red, so there the paper
 * carries the house colour, helped in the mother's case by a purple collar.
 */
const elder = '#d9c6ee';
/**
 * Backs 贾政's household, including 李纨 and her son 贾兰. 元春 is kept out of it: she has a paper of her
 * own, as 贾母 does.
 */
const younger = '#b9d6f0';
/**
 * Joins 黛玉 to her parents, 贾敏 and 林如海, who wear the same green robe while hers is paler.
 */
const lin = '#c4e6cf';
/**
 * The lightest of the four house papers, behind 薛姨妈 and 宝钗.
 */
const xue = '#ffe6a0';
/**
 * extraOf gives its drawing in parts; the under part is taken here and handed to skinDeep. The
 * mole of 邢夫人 uses the over part instead, and goes into face.
 */
const { under: wrinkles } = extraOf('wrinkles');
/**
 * Used for 贾珠 alone, where it joins a paler skin and a bored mood to make him look ill.
 */
const { under: darkRings } = extraOf('darkRings');

/** Thin brows, drawn from the nose to `end`. */
const thinBrows = (colour: string, start: number, end: number, width = 11) =>
  paired(line(`M348 ${start}Q300 ${Math.min(start, end) - 12} 250 ${end}`, colour, width));

/**
 * Centred on (x, y): a disc of radius 34 under one of 27 leaves a rim of 7, and the square hole
 * starts at x - 9, y - 9 because box is placed by its corner and is 18 wide. 邢夫人 wears three of
 * them, 100 apart, with the middle one 24 higher.
 */
const coin = (x: number, y: number) => dot(x, y, 34, '#d9962a') + dot(x, y, 27, gold) + box(x - 9, y - 9, 18, 18, 0, '#8a5a1f');

/**
 * thinBrows is paired with brows: null, so that the standard brows are not drawn as well. Its two
 * heights set the expression, y growing downwards: 王熙凤's go from 362 at the nose to 314 outside
 * and slant up fiercely, while 黛玉's go from 320 to 356 and droop. The bend takes the smaller
 * height less 12, which is 302 for 王熙凤, so the brow arches whichever way it slants. 贾珠 and 贾兰,
 * father and son, hold a book of the same colour.
 */
export const portraits = {
  贾母: portrait({
    paper: '#f6c9a4',
    woman: true,
    mood: 'happy',
    breadth: 1.06,
    top: -34,
    brows: white,
    clothes: robe('#8f3f2c', gold, true) + necklace('#3f8f6a'),
    skinDeep: wrinkles,
    hair: tower(white) + combed(white) + headband('#5a2a24', '#3fb07a') + earrings(gold, '#3fb07a'),
    front:
      line('M690 830V470', '#7a4a2a', 26) +
      shape('M620 450Q610 400 660 396Q730 390 726 470H670Q664 440 620 450Z', '#a8683c') +
      dot(662, 424, 8, black),
  }),
  贾赦: portrait({
    paper: elder,
    mood: 'smug',
    top: 0,
    breadth: 1.1,
    brows: grey,
    clothes: robe('#7347a0', '#c9a0e8'),
    skinDeep: oval(384, 470, 38, 26, '#f0786a') + paired(oval(266, 478, 44, 30, '#f0786a', 'opacity=".6"')),
    face: thinBeard(grey),
    hair: clothHat('#5a3580', '#c9a0e8'),
  }),
  贾政: portrait({
    paper: younger,
    mood: 'bored',
    top: 0,
    brows: null,
    clothes: roundRobe('#2f5fa8', '#d8e8ff'),
    skinDeep: longBeard(black),
    face: thickBrows(black, 14, 20) + line('M372 316V344M396 316V344', '#b98a6c', 8) + line('M352 520H416', '#d98a78', 13),
    hair: gauzeHat('#26222e'),
  }),
  贾敏: portrait({
    paper: lin,
    woman: true,
    top: -34,
    brows: null,
    clothes: robe('#5fb08c', '#e6fff0', true),
    face: thinBrows(black, 330, 352),
    hair: tower(black) + parted(black) + hairpin(gold, '#5fd0a0') + blossom(262, 124, 46, '#ffffff') + earrings(gold, '#5fd0a0'),
  }),
  邢夫人: portrait({
    paper: elder,
    woman: true,
    mood: 'suspicious',
    breadth: 0.92,
    top: -50,
    lips: '#9a2a5a',
    clothes: robe('#7347a0', '#f0d8ff', true),
    hair: clouds('#5a4650') + combed('#5a4650') + coin(284, 84) + coin(384, 60) + coin(484, 84) + earrings(gold, '#a060d0'),
    face: extraOf('mole').over,
  }),
  王夫人: portrait({
    paper: younger,
    woman: true,
    breadth: 1.08,
    top: -34,
    clothes: robe('#2f5fa8', '#d8e8ff', true) + necklace('#8a4a2a', 21),
    hair: tower(black) + combed(black) + headband('#23457c', '#7fc4ff'),
  }),
  林如海: portrait({
    paper: lin,
    top: 0,
    breadth: 0.95,
    clothes: robe('#5fb08c', '#e6fff0'),
    face: thinBeard(black, 720),
    hair: clothHat('#3f8a6a', '#c4f0d4') + peony(520, 116, 58, '#ff7f9a'),
  }),
  贾琏: portrait({
    paper: elder,
    mood: 'winking',
    top: -6,
    clothes: robe('#9a5fd0', gold),
    face: paired(line('M378 490Q340 482 318 498', black, 10)),
    hair: knotted(black) + crownlet('#8fe0b8', '#ffffff'),
  }),
  王熙凤: portrait({
    paper: elder,
    woman: true,
    mood: 'smug',
    top: -50,
    lips: '#d3122f',
    brows: null,
    clothes: robe('#d8202f', gold, true) + petalCollar('#9a5fd0', gold),
    face: thinBrows(black, 362, 314, 14) + paired(line('M246 396L216 370', black, 11)),
    hair: clouds(black) + combed(black) + phoenixPin(gold, '#e8303f') + earrings(gold, '#e8303f'),
  }),
  巧姐: portrait({
    paper: elder,
    woman: true,
    child: true,
    mood: 'delighted',
    clothes: robe('#ff7a8a', gold, true),
    hair: girlBuns(black, '#e8303f') + combed(black) + dot(384, 296, 12, '#e8303f'),
  }),
  贾珠: portrait({
    paper: younger,
    mood: 'bored',
    skin: '#f3e6da',
    top: 0,
    clothes: robe('#a9c0d8', '#ffffff'),
    skinDeep: darkRings,
    hair: clothHat('#7f9abb', '#ffffff'),
    front: book('#3f6fb0'),
  }),
  元春: portrait({
    paper: '#ffb9a0',
    woman: true,
    top: -30,
    lips: '#d3122f',
    clothes: robe('#ffb31f', '#d8202f', true) + petalCollar('#d8202f', gold),
    skinDeep: dot(384, 292, 11, '#d8202f'),
    hair: clouds(black) + combed(black) + phoenixCrown('#ffd84a', '#3f8fe0'),
  }),
  宝玉: portrait({
    paper: younger,
    mood: 'delighted',
    breadth: 1.06,
    top: -6,
    foot: 830,
    behind: locks(black),
    clothes:
      robe('#e0303a', gold) +
      line('M296 650Q290 770 384 774Q478 770 472 650', gold, 17) +
      shape('M340 766Q384 728 428 766Q432 824 384 832Q336 824 340 766Z', '#b8f0d0') +
      oval(370, 780, 12, 8, '#fff'),
    hair:
      knotted(black) +
      crownlet(gold, '#e0303a') +
      line('M224 308Q384 214 544 308', '#d8202f', 34) +
      oval(384, 262, 30, 22, gold) +
      dot(384, 262, 11, '#fff'),
    front: paired(dot(254, 92, 22, '#e0303a')),
  }),
  李纨: portrait({
    paper: younger,
    woman: true,
    top: -34,
    clothes: robe('#8494a8', '#c8d2de', true),
    hair: tower('#3a3440') + parted('#3a3440') + line('M270 30L506 92', '#8a5a3a', 15) + blossom(268, 30, 32, '#ffffff', '#e8a0a8'),
  }),
  贾兰: portrait({
    paper: younger,
    child: true,
    top: -26,
    clothes: robe('#5f93d8', '#ffffff'),
    skinDeep: paired(oval(262, 478, 40, 27, '#ff8f8f', 'opacity=".6"')),
    // Shaved, but for what keeps the soul in.
    hair:
      line('M384 130Q372 70 400 20Q420 -4 446 14', '#3a3440', 34) +
      shape('M384 108C480 108 520 170 488 236Q440 262 384 310Q328 262 280 236C248 170 288 108 384 108Z', '#3a3440') +
      line('M354 106Q384 118 414 106', '#3f8fe0', 24),
    front: book('#3f6fb0'),
  }),
  黛玉: portrait({
    paper: lin,
    woman: true,
    mood: 'sad',
    skin: '#fbe2d0',
    breadth: 0.94,
    top: -10,
    brows: null,
    behind: locks(black),
    clothes: robe('#e4f4ea', '#8fd0b0', true),
    face: thinBrows('#4a3a40', 320, 356) + shape('M254 462Q270 490 262 506Q248 516 240 500Q240 484 254 462Z', '#5fbcf5'),
    hair: slipped(black) + parted(black) + blossom(372, 66, 42, '#ffb8cc') + drops(600, 130, '#e89ab4', '#ffffff', 3),
  }),
  薛姨妈: portrait({
    paper: xue,
    woman: true,
    mood: 'happy',
    breadth: 1.14,
    top: -34,
    clothes: robe('#d99a2c', '#fff0c0', true),
    hair: tower(black) + combed(black) + headband('#b8701f', '#ff7f5a') + earrings(gold, '#ff7f5a'),
  }),
  宝钗: portrait({
    paper: xue,
    woman: true,
    breadth: 1.12,
    top: -50,
    foot: 830,
    clothes:
      robe('#fff3d0', '#ff8fae', true) +
      line('M306 650Q300 740 384 752Q468 740 462 650', gold, 12) +
      shape('M318 740Q350 756 384 740Q418 756 450 740Q462 800 384 822Q306 800 318 740Z', '#f0a81f') +
      line('M350 782H418', '#fff3c4', 9),
    skinDeep: paired(oval(262, 478, 36, 24, '#ff8f9f', 'opacity=".55"')),
    hair: clouds(black) + combed(black) + peony(270, 96, 70, '#ff6f9a') + hairpin(gold, '#ff6f9a'),
  }),
} as const;

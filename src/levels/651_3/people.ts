/*
 * Draws fifteen characters of a family chart as SVG text, keyed by their names. Each entry hands
 * portrait a set of choices such as paper, mood and clothes, and joins ready-made pieces from the
 * wardrobe with shapes of its own. Pieces are joined with +, and SVG paints later shapes over
 * earlier ones, so the order of the terms is the order of the layers. The middle of the face is at
 * x 384, which symmetrical shapes are built around. All of it is worked out once on loading, so
 * the colours, the lotus and the cow must be defined above the table.
 */
import { box, dot, each, line, moved, oval, shape } from '../../art/drawing';
import { beastOf } from '../../art/people/beasts';
import { faceOf } from '../../art/people/face';
import { paired, portrait, thickBrows } from '../toolkit/families/charts/portrait';
import {
  armour,
  blossom,
  book,
  clothHat,
  clouds,
  combed,
  drops,
  earrings,
  emperorsHat,
  flame,
  girlBuns,
  hairpin,
  helmet,
  knotted,
  locks,
  longBeard,
  loops,
  lotusKnot,
  parted,
  peony,
  petalCollar,
  phoenixCrown,
  ribbon,
  robe,
  thinBeard,
  tower,
  whisk,
} from '../toolkit/families/charts/wear';

// Who descends from the Jade Emperor's sister has violet eyes and a mark on the forehead, down to the grandson.

const black = '#26222c';
/**
 * Also written straight into SVG attributes, as in the ring of 哪吒, so it has to remain a colour
 * that SVG understands.
 */
const gold = '#ffc83d';
/**
 * This and the next three are paper colours, shared by those who belong together: 玉帝 and 王母 have
 * this one, while 瑶姬, 杨天佑, 二郎神 and 哮天犬 have the mountain's.
 */
const palace = '#ffe3a0';
const mountain = '#cfd2f2';
const river = '#b3dcf0';
/**
 * The paper of 三圣母, 刘彦昌 and 沉香 has no constant: '#ffd3e0' is written out in each of the three, so
 * a change has to reach them all.
 */
const fort = '#ffc6b0';
/**
 * Passed as iris to 瑶姬, 二郎神, 三圣母 and 沉香. The colour of the eyes is what tells the family apart,
 * since 哪吒 and 殷夫人 have a dot on the forehead too. The marks differ: a violet drop for 瑶姬, an
 * upright third eye for 二郎神, and a pink lotus for 三圣母 and her son.
 */
const violet = '#7a4fd0';

/**
 * Five petals turned by 32 degrees each, from -64 to 64, about the point x, y at the foot of the
 * flower. The outer ones are drawn first, so that the upright petal ends up on top. Odd petals are
 * the darker pink; for -1 the remainder is -1, which still counts as true. The upright petal
 * reaches 74 units above the foot, so size is roughly the height of the flower: 140 doubles the
 * drawing, and 36 shrinks it to about half for a forehead.
 */
const lotus = (x: number, y: number, size: number) =>
  moved(
    x,
    y,
    each(
      [-2, 2, -1, 1, 0],
      (i) => `<ellipse cx="0" cy="-36" rx="17" ry="38" fill="${i % 2 ? '#ff8fb4' : '#ffb8d0'}" transform="rotate(${i * 32})"/>`,
    ),
    `scale(${size / 70})`,
  );
/**
 * The ox that 牛郎 has in front of him. The face is joined after the beast so that it is painted on
 * top of it, and the whole is drawn at full size and then reduced to 0.42, which spares it a
 * drawing of its own.
 */
const cow = moved(
  430,
  530,
  beastOf('ox', '#c98a4a') + faceOf('happy', { brows: '#6b4424', iris: black, lashes: false, lips: null, eyesUp: 0 }),
  'scale(.42)',
);

/**
 * Where brows is null, thickBrows in face supplies them. 牛郎 has his skin colour twice, for the
 * face and for the robe, and both must change together. In the tower of 李靖 each storey is 74
 * higher, 24 narrower and starts 12 further right, so all stay centred on x 628: 574 + 108 / 2 at
 * the bottom, 610 + 36 / 2 at the top. The collar spikes of 哮天犬 rise by 9 times the square of
 * their place, from 692 in the middle to 656 at the ends, to follow the curved band.
 */
export const portraits = {
  玉帝: portrait({
    paper: palace,
    breadth: 1.08,
    top: -10,
    clothes: robe('#ffb92e', '#d8302f') + paired(dot(206, 752, 42, '#d8302f') + dot(206, 752, 20, gold)),
    skinDeep: longBeard(black),
    face: line('M356 518Q384 536 412 518', '#f0a088', 12),
    hair: knotted(black, false) + emperorsHat('#3a2a6a', gold, '#e0303a'),
  }),
  王母: portrait({
    paper: palace,
    woman: true,
    mood: 'suspicious',
    breadth: 1.06,
    top: -34,
    lips: '#c81f2f',
    clothes: robe('#8f3fa8', gold, true) + petalCollar('#d8302f', gold),
    hair: combed('#4a4450') + phoenixCrown(gold, '#e0303a'),
    front:
      shape('M620 850Q500 770 530 690Q560 630 620 660Q680 630 712 690Q740 770 620 850Z', '#ffb0a8') +
      shape('M620 850Q700 790 700 710Q690 670 650 656Q672 740 620 850Z', '#ff7f8a') +
      shape('M620 660Q640 600 710 610Q690 660 620 660Z', '#5fb84a'),
  }),
  瑶姬: portrait({
    paper: mountain,
    woman: true,
    mood: 'sad',
    iris: violet,
    top: -74,
    behind: locks(black),
    clothes: robe('#8fc8f0', '#ffffff', true),
    skinDeep: shape('M384 264Q404 290 384 318Q364 290 384 264Z', violet),
    hair: loops(black) + parted(black) + blossom(384, 110, 48, '#ffb8cc') + paired(drops(206, 240, '#dfe6f5', '#8fc8f0', 4)),
  }),
  李靖: portrait({
    paper: fort,
    mood: 'angry',
    top: -84,
    brows: null,
    clothes: armour('#3f6fb0', gold, '#d8302f'),
    face: thickBrows(black, 14) + thinBeard(black, 730),
    hair: helmet('#3f6fb0', gold, '#e0303a'),
    front:
      each(
        4,
        (i) =>
          box(574 + i * 12, 770 - i * 74, 108 - i * 24, 70, 4, '#f0a81f') +
          shape(`M${556 + i * 12} ${772 - i * 74}H${700 - i * 12}L${676 - i * 12} ${744 - i * 74}H${580 + i * 12}Z`, '#b8501f') +
          oval(628, 806 - i * 74, 12, 16, '#7a3a1a'),
      ) + line('M628 520V470', gold, 14),
  }),
  织女: portrait({
    paper: river,
    woman: true,
    mood: 'delighted',
    top: -60,
    clothes: robe('#b07ae0', '#ffe3f4', true),
    hair:
      clouds(black) +
      parted(black) +
      each(
        [
          [270, 80, 17],
          [330, 30, 13],
          [384, 84, 20],
          [440, 28, 13],
          [498, 80, 17],
        ],
        ([x, y, s]) => moved(x, y, shape('M0 -2L0.5 -0.5L2 0L0.5 0.5L0 2L-0.5 0.5L-2 0L-0.5 -0.5Z', '#ffe98a', `transform="scale(${s})"`)),
      ) +
      earrings('#ffe98a', '#b07ae0'),
    front: moved(
      12,
      30,
      box(560, 620, 120, 34, 10, '#b8763a') +
        box(576, 654, 88, 110, 8, '#ff6f9a') +
        line('M576 682L664 672M576 710L664 700M576 738L664 728', '#ffc0d4', 9) +
        box(560, 762, 120, 34, 10, '#b8763a') +
        line('M576 746Q500 780 440 730', '#ff6f9a', 9),
      'scale(.94)',
    ),
  }),
  牛郎: portrait({
    paper: river,
    skin: '#e3a878',
    mood: 'happy',
    top: -6,
    clothes: robe('#4f86b8', '#dfe8f0', false, '#e3a878'),
    hair:
      knotted(black, false) +
      oval(384, 206, 268, 62, '#d9a850') +
      shape('M236 200Q250 40 384 20Q518 40 532 200Q384 240 236 200Z', '#f0c874') +
      line('M300 60Q280 130 284 204M384 30V216M468 60Q488 130 484 204M250 130Q384 170 518 130', '#c89440', 8),
    front: cow,
  }),
  杨天佑: portrait({
    paper: mountain,
    mood: 'shy',
    top: -6,
    behind: locks('#4a3a34'),
    clothes: robe('#c8d0dc', '#6f7f9a'),
    hair: knotted('#4a3a34') + ribbon('#8fa0c0') + line('M326 98L250 60M442 98L520 60', '#8fa0c0', 20),
    face: paired(line('M378 490Q340 480 312 500', '#4a3a34', 11)),
  }),
  二郎神: portrait({
    paper: mountain,
    mood: 'bored',
    iris: violet,
    top: -40,
    brows: null,
    behind: locks(black),
    clothes: armour('#c3ccdc', '#7a8ab8', '#4a3a9a'),
    skinDeep:
      shape('M384 238Q420 282 384 330Q348 282 384 238Z', '#fffaf2', `stroke="${violet}" stroke-width="9"`) +
      dot(384, 284, 14, violet) +
      dot(384, 284, 6, black),
    face: thickBrows(black, 12, 20),
    hair:
      knotted(black) +
      paired(shape('M226 236Q190 130 240 40Q300 100 304 200Z', '#aab6cc')) +
      shape('M300 206Q290 60 384 -30Q478 60 468 206Q384 150 300 206Z', '#e4eaf4') +
      line('M228 238Q384 130 540 238', '#7a8ab8', 15) +
      dot(384, 96, 27, violet),
  }),
  三圣母: portrait({
    paper: '#ffd3e0',
    woman: true,
    iris: violet,
    top: -50,
    clothes: robe('#ff9fc0', '#ffffff', true),
    skinDeep: lotus(384, 310, 36),
    hair: tower(black) + combed(black) + lotus(384, 106, 92) + paired(drops(204, 270, gold, '#ff8fb4', 4)),
    front:
      lotus(598, 706, 140) +
      moved(598, 672, flame('#ffb03c', '#fff3b0'), 'scale(.5)') +
      shape('M524 710H672Q664 784 598 790Q532 784 524 710Z', '#4fb08a') +
      line('M598 786V850', '#4fb08a', 26),
  }),
  哮天犬: portrait({
    paper: mountain,
    kind: 'dog',
    skin: '#4a4a5c',
    mood: 'winking',
    breadth: 0.94,
    top: 60,
    brows: '#c8ccdc',
    clothes:
      shape('M250 590Q200 720 120 830H648Q568 720 518 590Z', '#4a4a5c') +
      shape('M300 660Q384 800 468 660L440 830H328Z', '#8a8aa0') +
      line('M262 640Q384 720 506 640', '#d8302f', 40) +
      each([-2, -1, 0, 1, 2], (i) => shape(`M${366 + i * 52} ${692 - i * i * 9}h36l-18 44Z`, gold)),
    front: shape('M384 176Q404 210 384 246Q364 210 384 176Z', '#c8ccdc'),
  }),
  刘彦昌: portrait({
    paper: '#ffd3e0',
    mood: 'scared',
    top: 0,
    clothes: robe('#a8c4a0', '#ffffff'),
    hair: clothHat('#5f8a6a', '#e0f0d8'),
    front: book('#b8503f'),
  }),
  沉香: portrait({
    paper: '#ffd3e0',
    child: true,
    mood: 'angry',
    iris: violet,
    top: -20,
    clothes: robe('#ff9a3c', '#8a4a1f'),
    skinDeep: lotus(384, 308, 32),
    hair:
      shape(
        'M350 110Q300 10 200 20Q260 50 270 90Q210 80 180 110Q280 130 340 150ZM418 110Q468 10 568 20Q508 50 498 90Q558 80 588 110Q488 130 428 150Z',
        black,
      ) +
      knotted(black) +
      ribbon('#ff6f9a'),
    front:
      line('M560 860L650 480', '#8a5a2a', 30) +
      shape('M640 500Q560 440 470 470Q460 590 540 640Q580 580 618 590Z', '#c3ccdc') +
      shape('M470 470Q460 590 540 640L556 616Q500 570 500 468Z', '#ffffff'),
  }),
  殷夫人: portrait({
    paper: fort,
    woman: true,
    mood: 'calm',
    top: -40,
    clothes: armour('#e0505a', gold, '#ffffff'),
    skinDeep: dot(384, 296, 12, '#e0303a'),
    hair: tower(black) + parted(black) + line('M300 108Q384 136 468 108', '#e0303a', 24) + hairpin(gold, '#e0303a') + peony(276, 116, 50, '#ff6f7a'),
  }),
  哪吒: portrait({
    paper: fort,
    child: true,
    mood: 'smug',
    top: 0,
    behind:
      moved(112, 600, flame('#ff7a2c', '#ffd84a'), 'scale(1.3)') +
      moved(656, 600, flame('#ff7a2c', '#ffd84a'), 'scale(1.3)') +
      line('M90 860Q20 600 130 420Q220 240 384 60Q560 220 640 420Q748 600 678 860', '#e0303a', 44),
    clothes:
      robe('#e0303a', '#ff9fb4') +
      each(
        [-3, 3, -2, 2, -1, 1, 0],
        (i) => `<ellipse cx="384" cy="778" rx="40" ry="86" fill="${i % 2 ? '#ff8fb4' : '#ffb8d0'}" transform="rotate(${i * 24} 384 620)"/>`,
      ) +
      `<ellipse cx="384" cy="664" rx="150" ry="64" fill="none" stroke="${gold}" stroke-width="26"/>`,
    skinDeep: dot(384, 306, 13, '#e0303a'),
    hair:
      girlBuns(black, '#e0303a') +
      shape(
        'M384 92C566 92 604 236 580 400Q560 440 548 400Q548 340 528 306L490 330L462 290L424 322L384 284L344 322L306 290L278 330L240 306Q220 340 220 400Q208 440 188 400C164 236 202 92 384 92Z',
        black,
      ),
  }),
  太乙真人: portrait({
    paper: fort,
    mood: 'happy',
    breadth: 1.22,
    top: -10,
    clothes: robe('#f0c060', '#5a86b8'),
    skinDeep: oval(384, 472, 42, 28, '#ff9a8a'),
    face: paired(shape('M384 496Q330 476 262 520Q236 560 196 546Q240 590 300 554Q346 530 384 512Z', '#6b4a3a')),
    hair: knotted('#6b4a3a') + lotusKnot('#5fb0d8'),
    front: whisk,
  }),
} as const;

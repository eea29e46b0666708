/*
 * Portrays a family tree so that kinship can be read from the faces. Blood relations share
 * features, while people who married in get the side's paper but not its brows, nose or freckles.
 * Couples are linked by a clothing colour repeated in both entries, such as #3f9a5f for 伯伯 and 伯母,
 * which their son 堂哥 wears as well. 我 inherits from both sides and has a paper of neither, with
 * thick brows, round nose and freckles together.
 */
import { dot, each, line, mirrored, oval, shape } from '../../../art/drawing';
import { darker } from '../../../art/palette';
import { hairOf, rearHairOf } from '../../../art/people/hair';
import { toonPart } from '../../../art/people/toon';
import { extraOf, hatOf } from '../../../art/people/wear';
import { blouse, bowTie, freckles, jumper, paired, portrait, roundNose, SKIN, shirt, suit, thickBrows } from '../../toolkit/families/charts/portrait';

// Father's people have thick brows and a round nose, mother's have red hair and freckles. Who married whom shows in the clothes.

const black = '#2a2630';
/**
 * Hair and brows of 妈妈, 舅舅 and 姨妈, and the beard of 舅舅. The back hair of 妈妈 is this colour
 * darkened by 0.16, so it follows any change.
 */
const red = '#a5502a';
/**
 * Aged hair on both sides of the family: 爷爷 and 奶奶 as well as 外公. 外婆 has a warmer grey of her own.
 */
const white = '#e6e6ee';
/**
 * Shows the side of the family, not descent: 伯母 and 姑父 have it too, without the thick brows and
 * round nose.
 */
const fathers = '#b5d7f2';
/**
 * Also behind 舅妈 and 姨父, who have no freckles because they married in.
 */
const mothers = '#ffcfb8';

/**
 * Made to be spread into an entry. It switches off the standard brows and fills face with the
 * thick ones and the nose, so a face written after the spread would replace both. That is why 伯伯
 * and 爷爷, who need a moustache as well, write the parts out instead. A relative with another skin
 * colour would have to pass it, since the nose is drawn in SKIN by default.
 */
const fromFather = (brows: string, tilt = 0, skin = SKIN) => ({ brows: null, face: thickBrows(brows, tilt) + roundNose(skin) });
/**
 * The over part goes into front for 爸爸 and 奶奶.
 */
const { over: glasses } = extraOf('glasses');
/**
 * Goes under the face as a plain string, so 外公 can simply add freckles to it.
 */
const { under: wrinkles } = extraOf('wrinkles');

/**
 * 奶奶's necklace pairs five x values with five heights by index, hanging from 690 at the ends to
 * 720 in the middle; the lists must stay equally long. 姨父 has the same haircut as 爸爸, flipped
 * across a width of 768 and so about x = 384. His glasses are recoloured by replacing the exact
 * text #8f2f3a; if the drawing stopped using that spelling, replaceAll would change nothing and
 * raise no error.
 */
export const portraits = {
  我: portrait({
    paper: '#ffe9a0',
    child: true,
    mood: 'delighted',
    brows: null,
    clothes: shirt('#ffffff', '#f0f2f8') + shape('M300 640Q384 700 468 640L486 676L410 722L440 820L384 770L328 820L358 722L282 676Z', '#e8322f'),
    skinDeep: freckles,
    face: thickBrows(black) + roundNose(),
    hair: hairOf('bowl', black) + line('M384 104Q380 40 430 46M384 104Q350 60 320 70', black, 18),
  }),
  爸爸: portrait({
    paper: fathers,
    clothes: shirt('#ffffff', '#e3ebf6', '#e0473f'),
    ...fromFather(black),
    front: glasses,
    hair: hairOf('sideCombed', black),
  }),
  妈妈: portrait({
    paper: mothers,
    woman: true,
    mood: 'happy',
    brows: red,
    behind: rearHairOf('longWavy', darker(red, 0.16)),
    clothes: blouse('#e0473f', '#ffffff'),
    skinDeep: freckles,
    hair: hairOf('parted', red),
  }),
  爷爷: portrait({
    paper: fathers,
    clothes:
      suit('#5f7896', '#5f7896', null) +
      paired(shape('M330 640L384 690L330 716L296 668Z', '#4d6480')) +
      line('M384 700V830', '#3f5470', 7) +
      dot(384, 740, 11, '#35465c') +
      dot(384, 782, 11, '#35465c'),
    skinDeep: wrinkles,
    brows: null,
    face: paired(shape('M384 494Q330 480 268 534Q322 556 384 514Z', white)) + thickBrows(white, -6) + roundNose(),
    hair: hairOf('balding', white),
  }),
  奶奶: portrait({
    paper: fathers,
    woman: true,
    mood: 'happy',
    brows: white,
    clothes: jumper('#5f7896', true) + each([300, 342, 384, 426, 468], (x, i) => dot(x, [690, 712, 720, 712, 690][i] as number, 14, '#fff6e4')),
    skinDeep: wrinkles,
    hair: hairOf('curls', white),
    front: glasses,
  }),
  伯伯: portrait({
    paper: fathers,
    mood: 'delighted',
    breadth: 1.14,
    clothes: shirt('#3f9a5f', '#2f7d4b'),
    brows: null,
    face: toonPart('beard', 'moustacheTwirl', black) + thickBrows(black) + roundNose(),
    hair: hairOf('slick', black) + paired(line('M222 300Q214 350 222 396', '#b9b9c6', 16)),
  }),
  伯母: portrait({
    paper: fathers,
    woman: true,
    mood: 'smug',
    lips: '#d3122f',
    brows: '#4a2a20',
    top: -16,
    clothes: blouse('#3f9a5f', '#d8efb8'),
    hair: hairOf('afro', '#5a3426') + paired(dot(196, 526, 24, '#3fc07a') + dot(196, 526, 10, '#d8ffe8')),
  }),
  堂哥: portrait({
    paper: fathers,
    mood: 'bored',
    top: 20,
    clothes: jumper('#3f9a5f') + paired(line('M350 690V770', '#fff', 11)),
    ...fromFather(black),
    hair: hairOf('spiky', black),
    front: hatOf('headphones', '#ffc83d').front,
  }),
  姑姑: portrait({
    paper: fathers,
    woman: true,
    mood: 'delighted',
    top: -10,
    clothes: jumper('#8a5fc8', true) + line('M318 700Q384 770 450 700', '#ffe08a', 10) + dot(384, 740, 15, '#ffe08a'),
    brows: null,
    face: thickBrows(black, 2, 19) + roundNose(),
    hair: hairOf('bun', black) + line('M326 104Q384 128 442 104', '#b48af0', 22),
  }),
  姑父: portrait({
    paper: fathers,
    mood: 'happy',
    skin: '#e8b083',
    brows: '#4a342c',
    clothes: shirt('#8a5fc8', '#6f47ac') + line('M326 668Q384 786 442 668', '#ffc83d', 14),
    hair: oval(320, 200, 44, 22, '#fff', 'opacity=".7" transform="rotate(-28 320 200)"'),
    front: extraOf('sunglasses').over,
  }),
  外公: portrait({
    paper: mothers,
    brows: white,
    top: 10,
    clothes: jumper('#a8703c'),
    skinDeep: wrinkles + freckles,
    face: toonPart('beard', 'longBeard', white),
    hair: hairOf('crop', white) + hatOf('beret', '#a8502e').front,
  }),
  外婆: portrait({
    paper: mothers,
    woman: true,
    top: -6,
    brows: '#b08f86',
    clothes: blouse('#a8703c', '#ffe3b8'),
    skinDeep: freckles,
    hair: hairOf('bun', '#d9cfd0') + line('M286 30L482 84', '#a8502e', 16) + dot(282, 28, 18, '#e0473f'),
  }),
  舅舅: portrait({
    paper: mothers,
    mood: 'delighted',
    brows: red,
    clothes: jumper('#ff9a2e'),
    skinDeep: freckles,
    face: toonPart('beard', 'fullBeard', red),
    hair: hairOf('undercut', red),
  }),
  舅妈: portrait({
    paper: mothers,
    woman: true,
    clothes: blouse('#ff9a2e', '#fff0d0'),
    behind: rearHairOf('neckHigh', '#1f2a4a'),
    hair: hairOf('fringe', '#1f2a4a') + paired(`<circle cx="196" cy="540" r="30" fill="none" stroke="#ffc83d" stroke-width="11"/>`),
  }),
  姨妈: portrait({
    paper: mothers,
    woman: true,
    mood: 'kissing',
    brows: red,
    behind: rearHairOf('ponytail', red),
    clothes: blouse('#22a5a0', '#d0fff4'),
    skinDeep: freckles,
    hair: hairOf('swept', red),
  }),
  姨父: portrait({
    paper: mothers,
    mood: 'shy',
    clothes: suit('#22a5a0', '#ffffff', bowTie('#ffc83d')),
    brows: '#6b4a34',
    face: toonPart('beard', 'chinMoustache', '#6b4a34'),
    hair: mirrored(768, hairOf('sideCombed', '#6b4a34')),
    front: extraOf('squareGlasses').over.replaceAll('#8f2f3a', '#2b2633'),
  }),
} as const;

/*
 * Draws the people of two rival courts as SVG strings, one portrait call per name. The helpers add
 * what the shared wardrobe does not supply here: a head with hanging ears, a falling tear and a
 * feather fan. The first two are functions called from the entries, whereas the fan is a finished
 * string built once at load, so the colour it uses must be declared before it. Family likeness is
 * not computed anywhere; it comes from repeating the same paper, iris or helper in each relative's
 * entry.
 */
import { box, dot, each, line, moved, oval, shape } from '../../../art/drawing';
import { darker, shaded } from '../../../art/palette';
import { toonPart } from '../../../art/people/toon';
import { paired, portrait, SKIN, thickBrows } from '../../toolkit/families/charts/portrait';
import {
  armour,
  blossom,
  crownlet,
  drops,
  earrings,
  emperorsHat,
  gauzeHat,
  knotted,
  locks,
  longBeard,
  loops,
  parted,
  ribbon,
  robe,
  thinBeard,
} from '../../toolkit/families/charts/wear';

// The west stands before green, the south before red. The Lius have ears down to their shoulders, the Suns green eyes.

const black = '#26222a';
/**
 * Mostly trim, jewels and headbands. 孙策's tiger hood uses its own orange, #ffa83c, so changing
 * this value leaves the hood alone.
 */
const gold = '#ffc83d';
/**
 * Paper for the Lius and those around them, including 诸葛亮 and 黄月英, who are further matched by
 * robes in the same two colours.
 */
const west = '#cbe6b8';
/**
 * Paper for the Suns and their circle. It does not bring the green eyes with it: iris is set
 * separately for 孙尚香, 孙权 and 孙策, and 周瑜 and the two 乔 go without.
 */
const south = '#ffc2b0';
/**
 * Trims the robes of 刘备 and 刘禅, and is also the hub of the fan, so a change here reaches 诸葛亮 too.
 */
const green = '#2f9a5a';

/**
 * Returns ears and head together, for use as skull. The head comes after the ears so that it
 * covers their inner edges; the lobes reach down to about y = 620. Both callers leave out skin and
 * so get SKIN. An entry with its own skin colour has to pass the same colour here, or head and
 * ears will differ from the rest.
 */
const bigEars = (skin = SKIN) =>
  paired(
    shape('M230 350Q130 330 134 440Q140 560 190 610Q226 620 240 540Z', skin) +
      line('M206 390Q164 390 166 450Q170 510 196 550', shaded(skin, 0.22), 10),
  ) + toonPart('head', 'head', skin);
/**
 * The point (x, y) is the tip of the drop, and the rest of the path is relative to it. For
 * tear(280, 456) the sides run down to (302, 524) and (258, 524), and the rounded bottom reaches y
 * = 536. 刘备 calls it at 280 and at 488, equally far from 384; as these are two calls and not a
 * mirrored pair, the highlight sits left of the tip in both.
 */
const tear = (x: number, y: number) => shape(`M${x} ${y}q34 44 22 68q-22 24 -44 0q-12 -24 22 -68Z`, '#5fbcf5') + oval(x - 8, y + 52, 5, 9, '#fff');
/**
 * Feathers are drawn upright around the origin, then turned by 23 degrees per step and moved to
 * (640, 720), which spreads them from -69 to 69 degrees. The order -3, 3, -2, 2, -1, 1, 0 paints
 * the outer ones first, so the middle feather ends on top. Odd steps are greyish and even ones
 * white; the test also works for negatives, since -3 % 2 is -1 and counts as true. The green hub
 * goes last to cover the quills.
 */
const fan =
  line('M620 850L640 700', '#8a5a2a', 22) +
  each([-3, 3, -2, 2, -1, 1, 0], (i) =>
    moved(
      640,
      720,
      oval(0, -120, 39, 125, '#9fb0c8') + oval(0, -120, 32, 118, i % 2 ? '#dde3f0' : '#ffffff') + oval(0, -206, 20, 32, '#3a4050'),
      `rotate(${i * 23})`,
    ),
  ) +
  dot(640, 706, 30, green);

/**
 * Entries that give brows: null draw brows in face, and the skin of 关羽 and 黄月英 is repeated as the
 * last argument of robe, so both places change together. The cogwheel in 黄月英's hair is built
 * around (0, 0) because its teeth rotate about the origin: 8 teeth at 45 degrees make the full
 * 360. Each tooth runs from 62 to 32 units out, and the disc of radius 42, drawn afterwards, hides
 * the inner 10.
 */
export const portraits = {
  刘备: portrait({
    paper: west,
    mood: 'sad',
    top: -10,
    skull: bigEars(),
    clothes: robe('#ffd45a', green) + paired(dot(206, 752, 40, green)),
    face: thinBeard(black) + tear(280, 456) + tear(488, 456),
    hair: knotted(black, false) + emperorsHat('#26222a', gold, '#3fb07a'),
  }),
  关羽: portrait({
    paper: west,
    skin: '#d2553a',
    mood: 'bored',
    top: 0,
    foot: 830,
    brows: null,
    clothes: robe('#2a8a4a', gold, false, '#d2553a'),
    skinDeep: longBeard(black, 840),
    face: paired(line('M354 366Q300 316 236 318', black, 27)) + line('M350 522H418', '#f0a088', 13),
    hair:
      knotted(black, false) +
      shape('M196 250Q190 60 330 40Q384 -10 438 40Q578 60 572 250Q384 170 196 250Z', '#2a8a4a') +
      line('M200 236Q384 156 568 236', gold, 24) +
      dot(384, 170, 25, '#e0302f') +
      paired(shape('M210 220Q130 240 120 400Q150 410 180 390Q180 300 226 260Z', '#1f6f3a')),
  }),
  张飞: portrait({
    paper: west,
    skin: '#8f5f48',
    mood: 'angry',
    breadth: 1.12,
    top: 0,
    brows: null,
    clothes: armour('#3a3f4a', '#c8d0dc', '#26222a'),
    skinDeep: shape(
      'M212 400L130 440L192 470L110 530L200 536L140 620L238 594L214 690L300 634L316 730L384 664L452 730L468 634L554 690L530 594L628 620L568 536L658 530L576 470L638 440L556 400Q540 486 450 476Q384 456 318 476Q228 486 212 400Z',
      black,
    ),
    face: paired(shape('M358 366L344 320L300 336L276 296L240 322L222 300Q222 350 250 360Q300 344 358 366Z', black)),
    hair: knotted(black) + line('M216 290Q384 196 552 290', '#e0302f', 32),
  }),
  诸葛亮: portrait({
    paper: west,
    mood: 'smug',
    top: -10,
    clothes: robe('#f7f9fc', '#3f7f9a'),
    face: thinBeard(black, 730),
    hair:
      knotted(black, false) +
      shape('M206 240L226 60Q300 0 384 16Q468 0 542 60L562 240Q384 170 206 240Z', '#3f7f9a') +
      line('M284 40L276 200M350 18L346 186M418 18L422 186M484 40L492 200', '#a8dcec', 11) +
      line('M208 226Q384 158 560 226', '#ffffff', 24),
    front: moved(50, 150, fan, 'scale(.84)'),
  }),
  刘禅: portrait({
    paper: west,
    child: true,
    mood: 'happy',
    breadth: 1.14,
    top: -6,
    skull: bigEars(),
    clothes: robe('#ffd45a', green),
    face: shape('M440 530Q462 580 450 604Q436 616 426 600Q424 570 430 534Z', '#8fd4ff'),
    hair: knotted(black) + crownlet(gold, green),
  }),
  孙尚香: portrait({
    paper: south,
    woman: true,
    mood: 'delighted',
    iris: '#2f9a6a',
    top: -10,
    behind:
      shape('M480 130Q680 60 700 300Q710 480 650 640Q640 470 600 330Q560 240 480 230Z', '#5a2a24') +
      line('M96 800Q300 520 96 240', '#a8683c', 26) +
      line('M96 800V240', '#fff8e4', 7),
    clothes: armour('#e0453a', gold, '#ffffff'),
    hair:
      parted('#5a2a24') +
      line('M220 290Q300 206 384 200Q468 206 548 290', '#e0302f', 25) +
      dot(384, 206, 24, gold) +
      line('M474 110L544 188', '#e0302f', 32),
  }),
  关平: portrait({
    paper: west,
    skin: '#eda283',
    top: -6,
    brows: null,
    clothes: armour('#2a8a4a', gold, '#ffffff'),
    face: paired(line('M354 362Q300 318 240 322', black, 22)),
    hair: knotted(black) + ribbon('#2a8a4a') + line('M216 296Q384 202 552 296', '#2a8a4a', 32) + dot(384, 250, 21, gold),
  }),
  黄月英: portrait({
    paper: west,
    woman: true,
    mood: 'winking',
    skin: '#dba070',
    iris: '#5a7a3a',
    brows: '#a8742a',
    top: 0,
    behind: locks('#d9a03f'),
    clothes: robe('#f7f9fc', '#3f7f9a', true, '#dba070'),
    hair:
      parted('#e8b04a') +
      paired(`<circle cx="300" cy="196" r="54" fill="#a8e0ee" stroke="#8a5a2a" stroke-width="18"/>${line('M246 196L206 230', '#8a5a2a', 18)}`) +
      line('M354 190Q384 178 414 190', '#8a5a2a', 18) +
      moved(
        500,
        78,
        each(8, (i) => box(-11, -62, 22, 30, 4, '#b8763a', `transform="rotate(${i * 45})"`)) + dot(0, 0, 42, '#b8763a') + dot(0, 0, 17, '#ffe0a8'),
      ),
  }),
  孙权: portrait({
    paper: south,
    iris: '#1fa86a',
    top: -30,
    clothes: robe('#c8303a', gold) + paired(dot(206, 752, 40, gold)),
    brows: '#6a3f8f',
    skinDeep: longBeard('#7a4aa0', 720),
    face: paired(shape('M384 488Q340 482 276 530Q336 534 384 508Z', '#63388a')) + line('M362 524H406', '#ffb0a8', 11),
    hair: knotted('#4a2f5f', false) + gauzeHat('#33262e', 'up', '#e0302f'),
  }),
  周瑜: portrait({
    paper: south,
    mood: 'smug',
    top: -10,
    behind: locks(black),
    clothes: armour('#a8d4f0', '#ffffff', '#3f8fd8'),
    hair: knotted(black) + crownlet('#e8eef8', '#3f8fd8') + shape('M384 196Q330 230 316 330Q360 290 392 206Z', black),
  }),
  小乔: portrait({
    paper: south,
    woman: true,
    mood: 'happy',
    top: -74,
    clothes: robe('#6fb8ec', '#ffffff', true),
    hair: loops('#3a2430') + parted('#3a2430') + paired(blossom(298, 116, 40, '#8fd0ff', '#ffffff')) + earrings('#ffffff', '#3f8fd8'),
  }),
  大乔: portrait({
    paper: south,
    woman: true,
    mood: 'calm',
    top: -74,
    behind: locks('#3a2430'),
    clothes: robe('#ff9a3c', '#fff0c8', true),
    hair: loops('#3a2430') + parted('#3a2430') + blossom(384, 118, 56, '#ffb03c', '#e0453a') + paired(drops(206, 260, gold, '#ff7f3c', 4)),
  }),
  孙策: portrait({
    paper: south,
    mood: 'delighted',
    iris: '#1fa86a',
    top: -40,
    brows: null,
    clothes: armour('#ff9a3c', gold, '#c8303a'),
    face: thickBrows(black, 10) + line('M500 440L540 500M506 484L536 460', '#c0503f', 9),
    hair:
      knotted(black, false) +
      paired(dot(246, 74, 52, '#ffa83c') + dot(246, 78, 27, '#fff0d8')) +
      shape('M196 300Q176 50 384 44Q592 50 572 300Q560 250 500 236L470 270L440 226L384 262L328 226L298 270L268 236Q208 250 196 300Z', '#ffa83c') +
      line('M384 60V130M338 70L346 128M430 70L422 128M222 190L276 196M546 190L492 196', '#3a2a24', 17) +
      paired(dot(330, 166, 17, '#3a2a24')) +
      oval(384, 196, 24, 15, darker('#ff8f8f', 0.1)),
  }),
} as const;

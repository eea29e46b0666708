/*
 * Builds the portraits for this cast as SVG strings and exports them under the characters' names.
 * Small helpers return fragments of markup, the entries join these with +, and portrait receives
 * the joined pieces under slots such as skull, clothes, face, hair and front. Within one string
 * SVG paints in written order, so a later piece covers an earlier one and moving a term can hide
 * it. The drawings are laid out around the centre line x = 384. Everything is computed once when
 * the module loads, so the colours and helpers have to be declared above the entries that call
 * them.
 */
import { box, dot, each, line, moved, oval, shape } from '../../../art/drawing';
import { darker } from '../../../art/palette';
import { toonPart } from '../../../art/people/toon';
import { hatOf } from '../../../art/people/wear';
import { paired, portrait, SKIN, shoulders, thickBrows } from '../../toolkit/families/charts/portrait';
import {
  armour,
  clouds,
  combed,
  crownlet,
  earrings,
  flame,
  knotted,
  locks,
  longBeard,
  lotusKnot,
  necklace,
  parted,
  robe,
  slipped,
  thinBeard,
  whisk,
} from '../../toolkit/families/charts/wear';

// The ox's family has horns and fire, the dragon's antlers and the colours of the sea.

const black = '#2a2226';
/**
 * Serves as skin as well as hair: 白龙马 uses it for both the skin option and the hand-drawn skull,
 * which must agree, while 菩提祖师 and 西海龙王 take it for beard and brows. Cloth that should be pure
 * white spells out #ffffff instead.
 */
const white = '#f4f4f8';
/**
 * Besides going to the drawing helpers, this is interpolated straight into a stroke attribute in
 * 观音菩萨's halo, so it must stay a bare colour value without quotes. It is also put through darker
 * by band, antlers and the hook of 如意真仙, which derive their rims from it.
 */
const gold = '#ffc83d';
/**
 * Paper shared by the travellers and 高翠兰. 白龙马 is the exception among the travellers: his paper is
 * sea, which groups him with 西海龙王.
 */
const road = '#ffe2a8';
/**
 * Marks the ox's family even where the drawing gives no other sign: the entry of 铁扇公主 has neither
 * horns nor flames, so this paper is what ties her to 牛魔王 and 红孩儿.
 */
const oxen = '#ffb59a';
/**
 * Backs 白龙马 and 西海龙王, who also share antlers(gold) and the blue #5fc0d0, used for his mane and for
 * the king's skin.
 */
const sea = '#a8e0ee';
/**
 * Sets 菩提祖师 and 观音菩萨 apart from both the road and the two families.
 */
const heaven = '#dccff5';

/** A monk's patched cloth over one shoulder. */
const monksCloth = (colour: string, seams: string) =>
  shape('M470 640L528 668Q668 702 668 830H150Q330 800 470 640Z', colour) +
  line('M480 644Q350 790 190 826M560 690Q490 780 420 826M470 700L560 826M380 770L430 826', seams, 10);
/**
 * The golden circlet. A darker stroke 36 wide goes down first, then the bright one, 28 wide and 6
 * units higher. At x = 384 the curves pass through y 259 and 253, so the dark stroke spans 241 to
 * 277 and the bright one 239 to 267: the top edge is covered and about 10 units of shadow remain
 * below. The crest comes last, over both. Where the call stands in a hair string matters: 猪八戒 has
 * his ears after it, so they can overlap its ends, while 孙悟空 and 沙僧 put it last.
 */
const band = (colour: string) =>
  line('M214 300Q384 218 554 300', darker(colour, 0.2), 36) +
  line('M214 294Q384 212 554 294', colour, 28) +
  shape('M344 246Q346 190 384 190Q422 190 424 246Q402 228 384 254Q366 228 344 246Z', colour);
/**
 * Each antler is one path with three strokes: a beam and two tines whose starting points lie on
 * the beam. Halfway along, the beam is at about (257, 82), which is where the tine from (252, 86)
 * leaves it, so bending the beam means moving the tines too. The same path is drawn twice, 34 wide
 * in the darker shade and 24 wide in the colour, leaving a rim of 5 on either side; both copies
 * need the same edit. Only the left antler is written out, inside paired. The upper tine ends at y
 * = -20, above zero, and both users set top to -50.
 */
const antlers = (colour: string) =>
  paired(
    line('M300 160Q270 70 190 30M252 86Q196 100 160 82M226 52Q220 10 240 -20', darker(colour, 0.2), 34) +
      line('M300 160Q270 70 190 30M252 86Q196 100 160 82M226 52Q220 10 240 -20', colour, 24),
  );
/**
 * Passing brows: null leaves the brows to the entry: 菩提祖师 and 西海龙王 draw their own in face, and 白龙马
 * has none. A custom skull must repeat the skin colour by hand. In 沙僧's necklace the beads follow
 * a parabola, x = 384 + 46i and y = 756 - 11i², so the middle one hangs at (384, 756) and the
 * outermost sit at (246, 657) and (522, 657). The willow leaves of 观音菩萨 are triples of x, y and
 * angle, each turned about its own centre, so changing an angle does not shift the leaf.
 */
export const portraits = {
  唐僧: portrait({
    paper: road,
    skin: '#fcdcc2',
    top: -4,
    clothes: robe('#ffd98a', '#e8a03c') + monksCloth('#d8302f', gold),
    hair: hatOf('lotusCrown', '#d8302f').front + paired(shape('M222 250Q186 420 214 560L246 540Q226 400 250 262Z', '#ffd76a')),
  }),
  孙悟空: portrait({
    paper: road,
    kind: 'monkey',
    skin: '#d98a35',
    mood: 'delighted',
    iris: '#d9860a',
    top: -44,
    clothes: robe('#ffcf3d', '#8a4a1f') + shape('M290 630Q384 704 478 630L506 690Q384 770 262 690Z', '#e0302f'),
    hair:
      paired(
        shape('M300 150Q270 10 120 -30Q60 -30 66 40Q130 10 190 50Q240 90 262 170Z', '#e0302f') +
          line('M96 0Q200 -10 268 120', '#ffb03c', 12, 'stroke-dasharray="4 30"') +
          shape('M214 400L150 440L206 452L168 512L236 500L224 550L284 520Z', '#d98a35'),
      ) +
      shape('M262 210Q240 110 196 70Q290 70 320 120Q330 60 384 30Q438 60 448 120Q478 70 572 70Q528 110 506 210Q384 150 262 210Z', gold) +
      dot(384, 104, 24, '#e0302f') +
      band(gold),
  }),
  猪八戒: portrait({
    paper: road,
    kind: 'pig',
    skin: '#f7b3ac',
    mood: 'happy',
    breadth: 1.1,
    top: 30,
    clothes: robe('#3a3f52', '#6a7088', false, '#f7b3ac') + necklace('#8a4a2a', 20),
    hair:
      shape('M216 250Q206 100 384 92Q562 100 552 250Q384 178 216 250Z', '#33364a') +
      band(gold) +
      paired(
        shape('M246 176Q110 130 96 300Q92 420 150 440Q190 340 300 250Q300 200 246 176Z', '#f0a098') +
          shape('M230 208Q140 190 128 320Q126 370 146 396Q170 310 256 250Z', '#ffcfc4'),
      ),
  }),
  沙僧: portrait({
    paper: road,
    skin: '#c98f68',
    mood: 'talking',
    brows: '#8f3a22',
    top: 60,
    clothes:
      robe('#3f6f9a', '#24466a', false, '#c98f68') +
      each([-3, -2, -1, 0, 1, 2, 3], (i) =>
        moved(384 + i * 46, 756 - i * i * 11, dot(0, 0, 27, '#fff3dc') + dot(-9, -2, 6, black) + dot(9, -2, 6, black) + box(-8, 10, 16, 6, 2, black)),
      ),
    skinDeep: toonPart('beard', 'fullBeard', '#8f3a22'),
    hair:
      paired(
        each(
          [
            [206, 300, 40],
            [184, 360, 42],
            [180, 424, 40],
            [196, 482, 36],
          ],
          ([x, y, r]) => dot(x, y, r, '#8f3a22'),
        ),
      ) +
      oval(330, 186, 40, 18, '#fff', 'opacity=".4" transform="rotate(-24 330 186)"') +
      band(gold),
  }),
  白龙马: portrait({
    paper: sea,
    skin: white,
    breadth: 0.88,
    top: -50,
    skull:
      paired(shape('M256 210Q200 90 262 50Q340 90 336 190Z', white) + shape('M264 180Q240 110 268 88Q312 120 310 182Z', '#ffc4c8')) +
      shape(
        'M384 130C510 130 574 220 570 340C566 450 524 500 512 560Q500 640 384 640Q268 640 256 560C244 500 202 450 198 340C194 220 258 130 384 130Z',
        white,
      ) +
      oval(384, 552, 158, 96, '#e9c4c2') +
      paired(oval(294, 512, 19, 25, '#9a6468')),
    brows: null,
    clothes:
      paired(
        shape('M290 100Q90 260 120 560Q130 720 90 830H300Z', '#5fc0d0') + line('M190 360Q150 560 180 780M230 560Q220 700 240 820', '#3a9ab0', 11),
      ) +
      shape('M268 560Q250 700 180 830H588Q518 700 500 560Z', '#e6e8f2') +
      line('M214 776Q384 850 554 776', '#d8302f', 36) +
      dot(384, 800, 30, gold),
    hair:
      antlers(gold) +
      shape('M384 90Q470 110 456 200Q440 280 384 330Q390 270 350 250Q300 200 330 130Z', '#5fc0d0') +
      line('M384 116Q360 200 392 290', '#3a9ab0', 9) +
      paired(line('M206 400Q240 480 250 476', '#d8302f', 17) + dot(216, 426, 17, gold)) +
      line('M250 470Q384 430 518 470', '#d8302f', 17),
  }),
  菩提祖师: portrait({
    paper: heaven,
    top: -10,
    brows: null,
    clothes: robe('#5a86b8', '#ffffff'),
    skinDeep: longBeard(white),
    face: paired(shape('M348 352Q290 306 240 350Q206 420 216 540Q240 440 262 386Q300 356 348 372Z', white)),
    hair: knotted(white) + lotusKnot(gold),
    front: whisk,
  }),
  牛魔王: portrait({
    paper: oxen,
    kind: 'ox',
    skin: '#6f4a3c',
    mood: 'angry',
    breadth: 1.06,
    top: -20,
    clothes: armour('#4a4f66', gold, '#c8252f'),
    hair:
      paired(shape('M290 190Q70 190 70 -10Q130 90 320 130Z', '#f3e2b8') + shape('M132 118Q80 70 70 -10Q94 30 150 66Z', '#8a6a4a')) +
      shape('M300 140Q384 90 468 140Q460 240 420 280L400 230L384 290L360 226L340 270Q306 230 300 140Z', '#3a2620'),
    front: line('M352 486Q340 556 384 556Q428 556 416 486', gold, 14),
  }),
  铁扇公主: portrait({
    paper: oxen,
    woman: true,
    mood: 'suspicious',
    lips: '#c81f2f',
    top: -46,
    clothes: robe('#c8303a', '#3f9a4f', true),
    hair: clouds(black) + parted(black) + line('M250 110Q384 40 518 110', gold, 15) + dot(384, 74, 24, '#3fae5a') + earrings(gold, '#3fae5a'),
    front:
      line('M610 850L634 650', '#8a5a2a', 22) +
      shape('M634 690Q500 560 560 380Q600 300 690 260Q790 420 740 590Q710 670 634 690Z', '#4fb84a') +
      line('M634 680Q640 460 690 280M638 600L570 520M642 520L584 430M654 430L610 360M640 610L720 560M648 520L740 470M662 430L740 390', '#2f8a36', 9),
  }),
  红孩儿: portrait({
    paper: oxen,
    child: true,
    mood: 'smug',
    top: -70,
    behind: moved(130, 560, flame('#ff7a2c', '#ffd84a'), 'scale(1.7)') + moved(640, 560, flame('#ff7a2c', '#ffd84a'), 'scale(1.7)'),
    clothes:
      shape(shoulders(false), SKIN) +
      shape('M270 700Q384 640 498 700L540 830H228Z', '#e0302f') +
      line('M270 700L312 630M498 700L456 630', gold, 12) +
      line('M270 704Q384 646 498 704', gold, 12) +
      dot(384, 764, 34, gold),
    hair:
      moved(384, 150, flame(black, '#4a3438'), 'scale(1.05)') +
      line('M346 132Q384 148 422 132', '#e0302f', 26) +
      paired(shape('M262 190Q190 176 176 76Q226 126 306 142Z', '#e8b85f')) +
      shape('M384 130C500 130 540 190 544 280Q470 236 430 232L384 290L338 232Q298 236 224 280C228 190 268 130 384 130Z', black) +
      moved(384, 342, flame('#e0302f', '#ffb03c'), 'scale(.24)'),
  }),
  如意真仙: portrait({
    paper: oxen,
    kind: 'ox',
    skin: '#b08a64',
    mood: 'suspicious',
    top: -20,
    clothes: robe('#8a3f6a', gold),
    face: thinBeard('#4a3026', 730),
    hair: shape('M300 176Q384 110 468 176Q440 230 384 220Q328 230 300 176Z', '#4a3026') + oval(384, 96, 56, 50, '#4a3026') + lotusKnot('#c8406a'),
    front:
      line('M640 850V600Q640 500 580 500Q520 510 540 570', darker(gold, 0.25), 40) + line('M640 850V600Q640 500 580 500Q520 510 540 570', gold, 27),
  }),
  观音菩萨: portrait({
    paper: heaven,
    woman: true,
    top: -46,
    behind:
      dot(384, 330, 316, '#ffe9a8') +
      `<circle cx="384" cy="330" r="316" fill="none" stroke="${gold}" stroke-width="17"/>` +
      shape('M384 -10C620 -10 660 260 650 470L690 830H78L118 470C108 260 148 -10 384 -10Z', '#e8ecf8'),
    clothes: robe('#ffffff', '#d8e2f6', true) + necklace(gold, 13),
    skinDeep: dot(384, 304, 14, '#d8202f'),
    hair:
      combed(black) +
      shape(
        'M384 -10C600 -10 630 220 618 400Q616 520 650 640Q570 600 578 400Q560 200 474 150Q384 110 294 150Q208 200 190 400Q198 600 118 640Q152 520 150 400C138 220 168 -10 384 -10Z',
        '#ffffff',
      ) +
      shape('M264 190L250 96L306 126L330 60L384 10L438 60L462 126L518 96L504 190Q384 130 264 190Z', gold) +
      dot(384, 100, 26, '#5fc08a'),
    front:
      line('M690 830Q700 640 630 520', '#4f9a4a', 11) +
      each(
        [
          [690, 740, 40],
          [684, 660, 30],
          [664, 590, 10],
          [640, 530, -10],
          [700, 780, -50],
          [672, 690, -60],
          [646, 610, -70],
        ],
        ([x, y, a]) => `<ellipse cx="${x}" cy="${y}" rx="12" ry="42" fill="#6fc05a" transform="rotate(${a} ${x} ${y})"/>`,
      ),
  }),
  高翠兰: portrait({
    paper: road,
    woman: true,
    mood: 'shy',
    top: -10,
    behind: locks('#3a2420'),
    clothes: robe('#ff8fa8', '#ffffff', true),
    hair:
      slipped('#3a2420') +
      parted('#3a2420') +
      // A hair slide with a pig's face, from her husband.
      moved(
        268,
        128,
        shape('M-44 -16Q-62 -60 -14 -44ZM44 -16Q62 -60 14 -44Z', '#f0938c') +
          dot(0, 0, 44, '#ffb8b4') +
          oval(0, 10, 20, 14, '#f0938c') +
          dot(-7, 10, 4, black) +
          dot(7, 10, 4, black) +
          dot(-16, -12, 5, black) +
          dot(16, -12, 5, black),
      ),
  }),
  西海龙王: portrait({
    paper: sea,
    skin: '#5fc0d0',
    mood: 'talking',
    top: -50,
    breadth: 1.06,
    brows: null,
    skull:
      paired(shape('M216 330L100 290L150 370L84 420L160 440L116 520L230 500Z', '#2f8fa8')) +
      shape('M384 140C520 140 592 240 582 390C574 520 500 610 384 610C268 610 194 520 186 390C176 240 248 140 384 140Z', '#5fc0d0') +
      oval(384, 514, 144, 86, '#c8f0f0') +
      paired(dot(338, 458, 24, '#8fdce4') + oval(338, 460, 9, 12, '#24606f') + line('M238 300q14 16 28 0M222 342q14 16 28 0', '#3a9ab0', 8)),
    clothes: robe('#2f5fa8', gold) + paired(dot(206, 752, 40, gold)),
    face:
      thickBrows(white, 8, 32) +
      paired(line('M300 484Q180 480 140 580Q120 660 176 690', white, 14) + shape('M330 494L344 526L356 496Z', '#ffffff')) +
      shape('M318 586Q384 620 450 586Q440 700 384 760Q328 700 318 586Z', white),
    hair: antlers(gold) + shape('M300 150Q384 100 468 150L456 206Q384 176 312 206Z', '#24606f') + crownlet(gold, '#e0302f'),
  }),
} as const;

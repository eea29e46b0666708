/*
 * Draws the level's pictures by gluing SVG fragments into one string and wrapping it with a canvas
 * size. The heroine's pieces share one canvas, so they can be stacked without offsets. Her faces,
 * figures, waists, legs and hairs are lists in which entry 0 is how she starts and entry n is what
 * offer n - 1 makes of her. The food rows keep the same order, one row for each step, so lists,
 * rows and menu texts must be reordered together. Pieces that show skin take its colour as an
 * argument.
 */
import { both, box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { hung, room, stood } from '../../art/places';
import { window } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * Neither visitor has a pose yet: the scene asks each of them for a whole figure per mood and for
 * an open mouth.
 */
export const boyfriend = person({ hair: 'sideCombed', clothes: 'suit', colour: '#4f7fb8', second: '#ffb938' });
export const mother = person({
  woman: true,
  hair: 'curls',
  hairColour: '#6a4a5a',
  belly: true,
  clothes: 'qipao',
  colour: '#7a3f8f',
  second: '#ffd23e',
  necklace: ['beads', '#fffdf4'],
  extras: ['glasses', 'wrinkles'],
});

const peach = '#ffd9bf';
const wood = '#c98a58';

export const diningRoom = (): Picture =>
  room({
    wall: peach,
    floor: '#e0b48c',
    paper: 'stripes',
    at: [hung(window('day'), -245, 210, 0.9)],
    furniture: [stood(icon('potted-plant', 150), -295)],
  });

/** The near edge of the table at which she eats. */
export const tableTop = (): Picture =>
  drawing(
    900,
    700,
    shape('M60 0H840L900 90V700H0V90Z', wood) +
      shape('M60 0H840L900 90H0Z', lighter(wood, 0.18)) +
      shape('M190 0H710L750 230L700 260L650 230L600 260L550 230L500 260L450 230L400 260L350 230L300 260L250 230L200 260L150 230Z', '#fff6ee') +
      line('M196 14H704', '#f2856f', 6) +
      each([236, 450, 664], (x) => oval(x, 104, 78, 34, '#d9c4b8') + oval(x, 100, 78, 34, '#ffffff') + oval(x, 101, 54, 21, '#eef3f8')) +
      line('M334 124L352 76M346 126L364 78M548 124L566 76M560 126L578 78', '#b5543f', 5),
  );

/** What is outside, and the door through whose glass one sees who waits there. */
export const landing = (): Picture =>
  drawing(290, 500, box(0, 0, 290, 500, 10, '#8fa3b8') + box(14, 14, 262, 400, 4, '#cfdbe6') + shape('M14 414H276V500H14Z', '#a3b0bf'));
/**
 * Has the same 290 by 500 size as the landing, and the scene puts both at the same spot, so the
 * visitors standing between the two are seen through the panes.
 */
export const glassDoor = (): Picture => {
  // Used three times: as the hole in the wood, as the tint of the glass and as the line of the
  // glazing bars. Under the even-odd rule this inner outline stays unpainted in the door's path;
  // without that rule the wood would hide the visitors.
  const panes = 'M40 40H250V296H40Z';
  return drawing(
    290,
    500,
    `<path fill-rule="evenodd" d="M14 14H276V500H14Z${panes}" fill="#b8643f"/>` +
      shape(panes, '#e6f4fb', 'opacity=".5"') +
      line('M64 200L140 60M96 224L186 60', '#ffffff', 12, 'opacity=".5"') +
      line(`${panes}M145 40V296`, '#8f4a2c', 9) +
      box(44, 338, 202, 124, 8, '#cf7d55') +
      dot(256, 318, 13, '#ffd23e'),
  );
};

/** Cracks for a mirror that has seen too much. */
export const cracks = (): Picture => drawing(130, 170, line('M96 30L82 54L98 66L88 84M82 54L58 44L44 24M98 66L114 70M58 44L50 56', '#4a5a6a', 4));

// She is put together from parts that share this canvas. Her face is around 150, 140; her waist is at 326.
const CANVAS = [300, 600] as const;
/**
 * Takes one argument only, so the lists below can use it directly in map, whose extra index and
 * array are ignored.
 */
const part = (shapes: string): Picture => drawing(...CANVAS, shapes);

/** Her skin as it was, then after milk, dragon fruit and spinach. */
export const skins = ['#e6bb93', '#e9c09a', '#e766ac', '#93cc58'] as const;
/**
 * The union of the four literal colours, so a piece cannot be drawn in a colour that the list
 * above lacks.
 */
type Skin = (typeof skins)[number];

/**
 * The neck reaches down to y 256, below the shoulders of the plank at 244, so the figure has to be
 * laid over it to hide its end. Just one arm is written out; the other is its mirror image across
 * the 300 wide canvas.
 */
export const limbs = (skin: Skin): Picture =>
  part(
    box(133, 190, 34, 66, 8, shaded(skin, 0.16)) +
      both(300, line('M110 256Q54 300 34 246', skin, 20) + dot(33, 238, 14, skin) + line('M30 232L20 216M35 230L34 211M41 233L48 217', skin, 8)),
  );

/**
 * Chooses by comparing colours, not by index, so the first two skins must stay different from each
 * other and from the rest. The first gets five pimples, placed unevenly and therefore not
 * mirrored; the second gets a blush at x 104 and its mirror image at 196; the others add nothing.
 */
const spots = (skin: Skin): string =>
  skin === skins[0]
    ? each(
        [
          [100, 176],
          [112, 190],
          [196, 180],
          [186, 198],
          [136, 100],
        ],
        ([x, y]) => dot(x, y, 5, '#d9695a'),
      )
    : skin === skins[1]
      ? both(300, oval(104, 172, 15, 9, '#ff8f9a', 'opacity=".55"'))
      : '';

/** A square face, then one like a flatbread, like an egg and like a bitter gourd. */
export const faces: readonly ((skin: Skin) => Picture)[] = [
  (skin) => part(box(76, 56, 148, 164, 30, skin) + spots(skin)),
  (skin) =>
    part(
      oval(150, 142, 140, 86, shaded(skin, 0.2)) +
        oval(150, 139, 136, 82, skin) +
        both(
          300,
          line('M34 130l8 4M48 168l9 -3M66 110l7 5M60 192l8 2M30 152l6 5M82 204l7 -4', '#fff6d8', 6) + line('M46 146l10 3M72 178l8 -7', '#5f9a48', 6),
        ) +
        spots(skin),
    ),
  (skin) => part(shape('M150 50C206 50 224 104 220 146C216 192 178 224 150 224S84 192 80 146C76 104 94 50 150 50Z', skin) + spots(skin)),
  (skin) =>
    part(
      both(
        300,
        each([78, 104, 130, 156, 182, 206, 230, 252], (y, i) => dot(86 + i * i * 0.8, y, 13, shaded(skin, 0.14))),
      ) +
        shape('M150 50Q214 54 214 124Q216 200 176 256Q158 288 150 290Q142 288 124 256Q84 200 86 124Q86 54 150 50Z', skin) +
        both(300, line('M100 92Q84 176 136 264M126 214Q132 240 142 268', shaded(skin, 0.28), 6)) +
        spots(skin),
    ),
];

const dark = '#3a1c18';
/**
 * Strokes the same path twice, the lighter one 7 narrower, which leaves a dark rim of 3.5 on
 * either side: width 25 gives 18 of light inside. The width must therefore stay above 7.
 */
const sausage = (way: string, width: number): string => line(way, '#8f2f26', width) + line(way, '#d9553f', width - 7);

/** Mouth, nose and brows: plain ones, then cherry lips, a nose like garlic and lips like sausages. */
export const cherryMouth = (): Picture =>
  part(
    both(300, line('M98 112Q116 98 136 110', '#6a3f30', 5)) +
      line('M147 164Q150 168 154 164', '#c97a5f', 4) +
      shape('M150 186Q142 176 134 184Q130 196 150 204Q170 196 166 184Q158 176 150 186Z', '#e0203f') +
      dot(142, 187, 3, '#ffffff'),
  );
/**
 * The brows are one stroke that meets in the middle at x 150, so they are not built from a
 * mirrored half as in the other three.
 */
export const plainMouth = (): Picture =>
  part(
    line('M92 110Q120 98 150 112Q180 98 208 110', '#4a3428', 11) +
      line('M144 160Q150 170 158 162', '#b5795a', 5) +
      line('M128 194Q150 186 172 196', '#a8483f', 6),
  );
/**
 * The only one of the four that needs the skin: the bulb is a lighter tone of it and the veins a
 * darker one, so it has to change again when she drinks.
 */
export const garlicNose = (skin: Skin): Picture =>
  part(
    both(300, line('M98 110Q116 100 136 112', '#4a3428', 8)) +
      shape('M150 124Q154 146 176 154Q200 168 186 188Q168 204 150 198Q132 204 114 188Q100 168 124 154Q146 146 150 124Z', lighter(skin, 0.35)) +
      line('M150 138Q136 166 146 196M150 138Q164 166 154 196M138 156Q118 168 124 188M162 156Q182 168 176 188', shaded(skin, 0.32), 4) +
      line('M136 210Q150 204 164 210', '#a8483f', 6),
  );
/**
 * The centre lines are 16 apart at the corners, less than the width of 25, so the lips touch
 * there. In the middle they run at y 178 and 214, which leaves a gap of 11.
 */
export const sausageLips = (): Picture =>
  part(
    both(300, line('M98 110Q116 100 136 112', '#4a3428', 8)) +
      line('M144 158Q150 166 158 159', '#b5795a', 5) +
      sausage('M104 188Q150 168 196 188', 25) +
      sausage('M108 204Q150 224 192 204', 25) +
      line('M118 180Q136 174 148 174M126 208Q142 213 152 212', '#ffb39a', 5),
  );

/** Open, over any of them, while she speaks. */
export const speakingMouth = (): Picture =>
  part(oval(150, 199, 25, 17, '#c8323f') + oval(150, 199, 18, 11, '#5a1620') + oval(150, 206, 10, 4, '#ff8f9a'));

/**
 * The size is the radius of the pupil, and white is half the height of the eyeball. The pupils
 * stand outside the mirrored part, at 118 and 300 - 118 = 182, so that both glints sit up and to
 * the left; mirroring would turn one round. Size 12 puts a glint of radius 4 at 114, 137.
 */
const gaze = (size: number, white = 19): string =>
  both(300, oval(118, 140, 19, white, '#fffaf2') + line('M99 136Q118 112 137 136M101 132L91 123M108 125L101 115', dark, 5)) +
  each([118, 182], (x) => dot(x, 141, size, '#4b2a20') + dot(x - size / 3, 141 - size / 3, size / 3, '#ffffff'));
/** Waiting, horrified, delighted, in tears. */
export const eyes = (): Picture[] =>
  [
    gaze(12),
    gaze(6, 23),
    both(300, line('M100 146Q118 116 136 146', dark, 7)),
    both(300, shape('M106 146H130L134 214Q120 228 102 214Z', '#6cc5ff') + line('M100 136Q118 154 136 136', dark, 7)),
  ].map(part);

const melon = '#3f9a4a';
/**
 * The rim is the height of the cut, and comparing it with her waist at 326 tells the halves apart:
 * 316 takes the upper stripes, 338 the lower. The red cut face comes last because it covers the
 * ends of the stripes, which run on to 310 or 342.
 */
const halfMelon = (way: string, rim: number): string =>
  shape(way, melon) +
  both(
    300,
    line(rim < 326 ? 'M134 240Q114 272 112 310M100 250Q66 280 62 310' : 'M134 412Q114 380 112 342M100 404Q66 376 62 342', darker(melon, 0.35), 10),
  ) +
  oval(150, rim, 112, 12, '#f4fbe0') +
  oval(150, rim, 104, 8, '#f2555a');
const peanutRed = '#e8455a';
/**
 * Extra attributes for both halves of the rice ball, whose white needs an outline to stand out
 * against a light background.
 */
const rice = 'stroke="#c3cadb" stroke-width="5" stroke-linejoin="round"';

/** Upper and lower half: a plank, then a peanut, a watermelon and a ball of rice. */
export const figures = (): Picture[] =>
  [
    shape('M100 244Q150 232 200 244L206 318H94Z', '#9aa3b5') +
      shape('M94 334H206L208 414H92Z', '#8a93a6') +
      line('M150 244V318', '#6a7288', 5) +
      line('M118 262H136M118 274H130', '#d8dde8', 5),
    shape('M102 248Q126 272 150 262Q174 272 198 248Q226 290 184 322H116Q74 290 102 248Z', peanutRed) +
      shape('M116 330H184Q236 356 222 414Q150 434 78 414Q64 356 116 330Z', peanutRed) +
      both(300, line('M100 290l10 6M116 274l8 6M92 380l12 4M112 356l10 4M118 396l12 2M138 374l8 2M136 296l8 2', lighter(peanutRed, 0.4), 5)),
    halfMelon('M38 316Q44 236 150 236Q256 236 262 316Z', 316) + halfMelon('M38 338H262Q256 418 150 418Q44 418 38 338Z', 338),
    shape('M112 246Q150 226 188 246L220 318H80Z', '#ffffff', rice) +
      shape('M74 334H226L270 396Q272 416 246 416H54Q28 416 30 396Z', '#ffffff', rice) +
      both(300, line('M120 264l8 3M104 296l8 -3M136 290l7 3M66 386l9 2M84 356l8 -2M60 404l8 -2', '#d5dae6', 5)) +
      box(104, 352, 92, 66, 5, '#2f4038'),
  ].map(part);

/**
 * Three strands 19 apart; from 308 they lie at 308, 327 and 346, around her waist at 326.
 */
const twist = (y: number): string =>
  each(3, (i) => {
    // Turns each strand about its own centre, so it tilts without leaving its place in the stack.
    const place = `transform="rotate(-24 150 ${y + i * 19})"`;
    // The light oval is centred 1 higher but turned about the same point, so the dark edge is 3
    // thick above and 5 below.
    return oval(150, y + i * 19, 48, 14, '#8f5420', place) + oval(150, y - 1 + i * 19, 44, 10, '#d98f3a', place);
  });

/** A knitted belt, then a doughnut, a cucumber and a twist of dough. */
export const waists = (): Picture[] =>
  [
    box(88, 302, 124, 50, 12, '#c9a27a') + line('M104 310V344M120 310V344M136 310V344M152 310V344M168 310V344M184 310V344M198 310V344', '#a87f58', 5),
    oval(150, 330, 136, 38, '#d9954f') +
      oval(150, 322, 130, 29, '#ff8fb8') +
      both(
        300,
        line('M44 320l10 6M70 334l12 -3M76 312l8 6M104 340l10 3M112 318l12 -2M134 332l6 6', '#fffaf0', 6) +
          line('M58 330l4 8M92 326l9 5M126 308l8 4', '#4fa8e8', 6),
      ),
    shape('M108 300H192Q166 326 192 354H108Q134 326 108 300Z', '#3f9a4a') +
      line('M128 306Q146 326 128 348M150 304V350M172 306Q154 326 172 348', '#8fd06a', 4) +
      box(138, 316, 24, 20, 5, '#ffd23e'),
    twist(308),
  ].map(part);

/**
 * Belongs to the left foot, and legs mirrors it. It has to follow the leg's stroke, whose end at y
 * 566 it covers.
 */
const shoe = (colour: string): string => shape('M92 590Q90 566 122 566Q140 568 140 590Z', colour);
/**
 * Serves as a leg and, seen through a window on this canvas, as the food. That window spans x 12
 * to 224 and y 360 to 572, where the root ends, so moving or lengthening the radish means
 * adjusting the window too.
 */
const radish =
  shape('M88 410H146Q158 476 136 530Q126 556 120 572Q112 552 102 530Q76 476 88 410Z', '#fffaf4', 'stroke="#b8a6c4" stroke-width="4"') +
  shape('M88 410H146L149 432Q118 444 85 432Z', '#8fcf6a') +
  line('M92 470H110M128 496H142M104 520H116', '#d9cfc4', 4);
/**
 * The food made from this shows only what lies between y 490 and 596: the foot, the end of the
 * shin and the lowest of the three bars.
 */
const claw =
  line('M122 404V556', '#e09a2c', 15) +
  line('M122 552L92 584M122 552V588M122 552L150 582', '#e09a2c', 11) +
  line('M114 446H130M114 474H130M114 502H130', '#b5741a', 4);
/**
 * Only the leg; the loaf that is offered is drawn separately, so a change of colour here has to be
 * repeated there.
 */
const baguette =
  shape('M106 400H140L134 566H112Z', '#e3a65c') + line('M114 436L130 424M114 468L130 456M115 500L129 488M116 532L128 520', '#ffe0a8', 6);

/** Bandy legs, then radishes, baguettes and chicken feet. */
export const legs = (): Picture[] =>
  [
    line('M126 404Q62 486 118 566', '#8a93a6', 30) + shoe('#7fae8f'),
    radish + shape('M100 590Q98 566 122 566Q140 568 140 590Z', '#e0455a'),
    baguette + shape('M100 588Q104 560 124 558Q142 562 138 590L130 590L128 576L112 590Z', '#d8203f'),
    claw,
  ].map((one) => part(both(300, one)));

/**
 * One closed outline that runs down the outside to y 330 and back up the inside to the parting at
 * 150, 88, then the same on the other side. The space between the inner edges, x 86 to 214, leaves
 * the face free although the hair lies on top.
 */
const curtain = 'M150 38Q264 34 258 180Q266 280 244 330Q214 312 214 220Q214 122 150 88Q86 122 86 220Q86 312 56 330Q34 280 42 180Q36 34 150 38Z';
/**
 * The middle dot is moved by a fixed 3 and 4, a distance of 5, while its radius shrinks to 0.78 r.
 * It stays within the dark one as long as r is at least about 23; the smallest used is 24.
 */
const floret = (x: number, y: number, r: number): string =>
  dot(x, y, r, '#2f7f3f') + dot(x - 3, y - 4, r * 0.78, '#4fae4a') + dot(x - 8, y - 10, r * 0.26, '#8fd86a');
/**
 * Path data for the left half, shared by the dark and the light stroke. Each strand bends down to
 * y 120 and then adds six waves of 32, swinging left and right in turn, so it ends at 120 + 192 =
 * 312. The first starts at 146, 44 and hangs at x 48.
 */
const noodles = each(
  [48, 62, 76, 90],
  (x, i) => `M${146 - i * 6} ${44 + i * 12}Q${x} ${50 + i * 12} ${x} 120${each(6, (k) => `q${k % 2 ? 14 : -14} 16 0 32`)}`,
);

/** Three last hairs, then noodles, broccoli and black sesame. */
export const hairs = (): Picture[] =>
  [
    line('M151 54Q150 22 162 12', '#6a4a34', 6) +
      both(
        300,
        line('M150 52Q96 40 58 92M148 60Q104 58 60 94M60 92Q34 116 44 164M60 94Q50 120 54 154', '#6a4a34', 5) +
          shape('M58 94L30 78V112ZM58 94L86 80V110Z', '#ff7fa8') +
          dot(58, 95, 8, '#e04f84'),
      ),
    shape('M150 36Q250 34 246 140L214 130Q196 96 150 86Q104 96 86 130L54 140Q50 34 150 36Z', '#f0b83a') +
      both(300, line(noodles, '#c98a1f', 13) + line(noodles, '#ffdc6a', 8)) +
      inset(icon('fish-cake-with-swirl', 54), 164, 24) +
      line('M104 60l10 -4M128 46l9 5M92 84l9 -6', '#4fae4a', 7),
    both(300, floret(62, 128, 30) + floret(60, 84, 36) + floret(92, 48, 40)) +
      floret(150, 50, 46) +
      both(300, floret(116, 76, 25)) +
      floret(150, 72, 24),
    shape(curtain, '#2a2230') + both(300, line('M62 150Q56 90 112 62', '#8f86b0', 8) + line('M62 210Q56 260 62 300', '#5a5070', 6)),
  ].map(part);

/** The smoke that hides how it happens. */
export const puff = (): Picture => {
  // Centre and radius of each ball. With the 5 added for the rim they reach from 7 to 195, so
  // nothing is clipped by the canvas of 200.
  const clouds = [
    [100, 100, 62],
    [52, 92, 40],
    [148, 88, 42],
    [76, 52, 40],
    [126, 50, 38],
    [70, 146, 40],
    [130, 146, 40],
  ] as const;
  // All rims are drawn before any white, so the balls melt into one cloud with an outline only on
  // the outside. Drawing ball by ball would leave rims across the middle.
  return drawing(
    200,
    200,
    each(clouds, ([x, y, r]) => dot(x, y, r + 5, '#d9c6e8')) +
      each(clouds, ([x, y, r]) => dot(x, y, r, '#ffffff')) +
      line('M70 96q14 -20 30 -4t-6 28M124 74q14 2 12 18', '#d9c6e8', 6),
  );
};

/** A part of her as a thing of its own. */
const cut = (x: number, y: number, size: number, shapes: string): Picture =>
  drawing(120, 120, `<svg width="120" height="120" viewBox="${x} ${y} ${size} ${size}">${shapes}</svg>`);

/**
 * Drawn upright and then turned by 40 degrees about the centre. The stem ends at y -12, off the
 * canvas, but the turn brings that point to about 111, 9.
 */
const gourd = (): Picture =>
  drawing(
    120,
    120,
    `<g transform="rotate(40 60 60)">${shape('M60 2Q88 20 84 64Q82 100 60 120Q38 100 36 64Q32 20 60 2Z', '#6fb53f')}${line('M60 10V112M48 20Q40 60 52 106M72 20Q80 60 68 106', '#a8dc6a', 5)}${each([24, 42, 60, 78], (y) => dot(37, y + 8, 5, '#6fb53f') + dot(83, y + 8, 5, '#6fb53f'))}${line('M60 4Q58 -6 66 -12', '#4a7f2c', 6)}</g>`,
  );
const sausages = (): Picture =>
  drawing(
    120,
    120,
    sausage('M20 50Q56 12 98 34', 28) + sausage('M22 92Q66 58 100 78', 28) + line('M36 36Q54 24 72 24M40 78Q60 66 80 68', '#ffb39a', 5),
  );
/** Dough, twisted and fried. */
const braid = (): Picture =>
  drawing(
    120,
    120,
    `<g transform="rotate(38 60 60)">${each([13, 19, 23, 25, 25, 23, 19, 13], (r, i) => {
      const place = `transform="rotate(-34 60 ${8 + i * 15})"`;
      return oval(60, 8 + i * 15, r + 3, 12, '#8f5420', place) + oval(60, 7 + i * 15, r, 9, '#dd973f', place);
    })}</g>`,
  );
/**
 * At 148 it is longer than the canvas, which works only because of the turn: on the diagonal its
 * rounded ends lie about 4 inside the edges.
 */
const loaf = (): Picture =>
  drawing(
    120,
    120,
    `<g transform="rotate(45 60 60)">${box(47, -14, 26, 148, 13, '#b5702c') + box(49, -12, 20, 143, 10, '#e3a65c')}${line('M52 12L66 2M52 36L66 26M52 60L66 50M52 84L66 74M52 108L66 98', '#ffe6b8', 6)}</g>`,
  );
/**
 * The rim is centred on y 52, where the bowl is cut flat, so it must follow the bowl to make that
 * edge look round, and the paste must follow the rim.
 */
const paste = (): Picture =>
  drawing(
    120,
    120,
    line('M44 26q-7 -9 0 -18M62 24q-7 -9 0 -18M80 26q-7 -9 0 -18', '#b9a9b9', 5) +
      shape('M8 52H112Q108 108 78 112H42Q12 108 8 52Z', '#f2856f') +
      oval(60, 52, 52, 16, '#ffe3d2') +
      oval(60, 53, 45, 12, '#2a2230') +
      line('M40 52q12 -6 22 0t20 0', '#6a6080', 4),
  );
/**
 * The straw comes first so that it shows faintly through the glass and vanishes in the opaque
 * juice below y 40.
 */
const juice = (colour: string): Picture =>
  drawing(
    120,
    120,
    line('M72 70L88 6H104', '#ff8f5f', 7) +
      shape('M26 22H94L86 112Q85 118 78 118H42Q35 118 34 112Z', '#ffffff', 'opacity=".85"') +
      shape('M31 40H89L83 106Q82 112 76 112H44Q38 112 37 106Z', colour) +
      line('M44 52L48 96', lighter(colour, 0.5), 6),
  );

const cucumber = (): Picture =>
  drawing(
    120,
    120,
    box(42, 4, 36, 112, 18, '#2f7f3f') + box(46, 8, 28, 104, 14, '#4fae4a') + line('M54 22V96M66 22V96', '#8fd06a', 4) + oval(60, 7, 5, 4, '#ffd23e'),
  );

/**
 * Rows are steps and columns are offers, read by the controller with the same indexes as the menu.
 * Each look lies one further on: row 3, column 1 is the cucumber, which gives her entry 2 of the
 * waists. The juices take their colour from the skin they cause.
 */
export const foods = (): Picture[][] => [
  [icon('flatbread'), icon('egg'), gourd()],
  [icon('cherries'), icon('garlic'), sausages()],
  [icon('peanuts'), icon('watermelon'), icon('rice-ball')],
  [icon('doughnut'), cucumber(), braid()],
  [cut(12, 360, 212, line('M117 414Q90 396 84 372M117 414V364M117 414Q144 396 150 372', '#4fae4a', 14) + radish), loaf(), cut(69, 490, 106, claw)],
  [icon('steaming-bowl'), icon('broccoli'), paste()],
  [icon('glass-of-milk'), juice(skins[2]), juice(skins[3])],
];

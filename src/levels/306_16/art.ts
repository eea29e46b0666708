/*
 * Draws the level's pictures from simple shapes: the house, the view outside, the boy, the three
 * visitors and the frights. A visitor comes as separate body, faces, mouth and arms, which
 * `template.ts` stacks into one figure; the parts share the figure's coordinates, so they meet
 * without offsets. `layered` paints its arguments in order, so what stands before the arms lies
 * behind the hands, and what stands after them lies on top. Details of the face go through
 * `onHead`, because their numbers are on the head's own, larger scale.
 */
import { boy } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter } from '../../art/palette';
import { type Mood, type PoseName, person } from '../../art/people';
import { hairOf } from '../../art/people/hair';
import { hung, PLACE, room, stood } from '../../art/places';
import { rope } from '../../art/things/household';
import { clockFace, cobweb, frame, window } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * `surface` and `shelves` take their width from here, but their rivets and doors stand at fixed
 * places, balanced around x 360. Another width would need those moved too.
 */
const { width, height } = PLACE;
const WINE = '#7d2434';
const WOOD = '#4a2228';
/**
 * The three skin colours are shared with the template, which paints the blinking eyelids in them.
 * A lid in another shade would show as a patch on the face.
 */
export const PORCELAIN = '#f7eee6';
export const SALLOW = '#d9b48f';
export const GREENISH = '#c8d6a0';
export const BRASS = '#d6a04a';

// --- the house -------------------------------------------------------------------------------------------------------

const ancestor = (shown: Picture) => frame(shown, 110, 130, BRASS);
const sconce = drawing(
  60,
  110,
  dot(30, 26, 26, '#ffb84a', 'opacity=".35"') +
    shape('M30 6Q42 24 30 36Q18 24 30 6Z', '#ffd25a') +
    box(22, 36, 16, 34, 3, '#f4e6cc') +
    shape('M10 70H50L40 86H20Z', BRASS) +
    line('M30 86V104', BRASS, 8),
);
/**
 * Wallpaper in 6 columns and 9 rows: the remainder of i gives the column, the quotient the row.
 * The last motif, i = 53, has column 5 and row 8 and so lands at x 680, y 828.
 */
const damask = each(54, (i) => {
  const [x, y] = [40 + (i % 6) * 128, 60 + Math.floor(i / 6) * 96];
  return shape(
    `M${x} ${y}q16 14 0 34q-16 -20 0 -34ZM${x - 20} ${y + 16}q18 0 18 16q-18 0 -18 -16ZM${x + 20} ${y + 16}q-18 0 -18 16q18 0 18 -16Z`,
    lighter(WINE, 0.14),
  );
});

/**
 * A function, not a constant, which also lets it use `umbrellas`: that is declared further down
 * and exists only once the module has finished loading.
 */
export const hall = (): Picture =>
  room({
    wall: WINE,
    floor: '#3d2228',
    skirting: darker(WOOD, 0.2),
    at: [damask, hung(window('rain', { frame: WOOD }), -254, 196, 0.82), hung(cobweb(110), 306, 590)],
    near: [
      hung(ancestor(icon('black-cat', 80)), 256, 268),
      `<g transform="rotate(9 616 740)">${hung(ancestor(icon('owl', 80)), 256, 110, 0.9)}</g>`,
      hung(clockFace(11, 55, BRASS, 96), -254, 372),
      hung(sconce, -174, 318),
      stood(umbrellas, 262, 1, -124),
    ],
  });
const umbrellas = drawing(
  90,
  150,
  line('M40 90L26 16Q22 4 12 10', '#2a161c', 7) +
    line('M52 90L66 20', '#c4404a', 16) +
    line('M66 20L70 4', '#2a161c', 6) +
    box(16, 72, 60, 76, 8, '#2c5560') +
    box(16, 72, 60, 12, 6, '#3f7480'),
);

/**
 * Frame and arch use the same two outlines and the same 320 by 450 size as `open`, so one can take
 * the other's place without a jump. Change the arch in both.
 */
export const door = (): Picture =>
  drawing(
    320,
    450,
    shape('M0 450V70Q160 -50 320 70V450Z', '#2a1218') +
      shape('M22 450V84Q160 -18 298 84V450Z', WOOD) +
      line('M91 450V42M160 450V26M229 450V42', darker(WOOD, 0.3), 5) +
      box(22, 232, 276, 26, 0, '#2a1a20') +
      box(22, 388, 276, 26, 0, '#2a1a20') +
      each([44, 114, 206, 276], (x) => dot(x, 245, 6, BRASS) + dot(x, 401, 6, BRASS)) +
      dot(160, 163, 20, BRASS) +
      dot(160, 163, 12, '#1a0c12') +
      dot(156, 159, 4, '#fff', 'opacity=".8"') +
      dot(266, 290, 15, BRASS) +
      dot(261, 285, 5, '#fff3c4') +
      box(258, 316, 16, 28, 6, BRASS) +
      dot(266, 326, 4, '#1a0c12'),
  );

/** Open: two eyes look out of the dark. */
export const open = (): Picture =>
  drawing(
    320,
    450,
    shape('M0 450V70Q160 -50 320 70V450Z', '#2a1218') +
      shape('M22 450V84Q160 -18 298 84V450Z', '#140a18') +
      line('M70 120l-10 40M130 70l-10 40M210 110l-10 40M260 190l-10 40M90 240l-10 40M180 300l-10 40M240 340l-10 40', '#54708f', 5) +
      oval(134, 196, 20, 14, '#ffe24a') +
      oval(196, 196, 20, 14, '#ffe24a') +
      dot(138, 196, 7, '#1a0c12') +
      dot(192, 196, 7, '#1a0c12') +
      shape('M22 450V84Q40 70 64 60V410Z', lighter(WOOD, 0.12)),
  );

/**
 * Plain markup, unlike the finished drawings around it. The grain's x is 30 plus a remainder below
 * 660, which spreads the strokes unevenly but keeps them on the wood: i = 7 gives 679, remainder
 * 19, so x 49.
 */
export const surface =
  box(0, 0, width, height, 0, '#451d26') +
  line(each(5, (i) => `M${i * 180} 0V${height}`) + each(14, (i) => `M${30 + ((i * 97) % 660)} ${i * 120}q12 60 0 120`), '#2f121a', 6) +
  box(0, 722, width, 44, 0, '#24131a') +
  each([18, 702], (x) => dot(x, 744, 8, BRASS));

/** A chest to hide behind. */
export const shelves = (): Picture =>
  drawing(
    width,
    520,
    box(0, 0, width, 520, 0, '#35171d') +
      box(0, 0, width, 18, 0, lighter(WOOD, 0.2)) +
      box(0, 18, width, 8, 0, '#1e0c11') +
      each([26, 374], (x) => box(x, 160, 320, 330, 12, '#451f27', 'stroke="#1e0c11" stroke-width="6"')) +
      dot(326, 320, 9, BRASS) +
      dot(394, 320, 9, BRASS),
  );

/**
 * Shared by `porch` and `rain`, so that the rain is as wide as the view and exactly twice as high.
 */
const SCENE = { width: 880, height: 1000 } as const;
/**
 * The trunk starts at 0,0 and grows into negative y, so the given point is the foot of the tree.
 * It reaches 310 up, or 465 at a scale of 1.5.
 */
const bare = (x: number, y: number, scale: number) =>
  moved(
    x,
    y,
    line(
      'M0 0Q-10 -120 10 -220M4 -110Q-60 -150 -80 -220M6 -150Q50 -190 90 -200M10 -220Q-10 -270 -40 -290M10 -220Q40 -260 46 -310M-56 -170l-50 -6M60 -190l20 -50',
      '#150c1c',
      18,
    ),
    `scale(${scale})`,
  );
/**
 * Painted from back to front: sky, moon, hill, trees, fence, paving, puddles. The lamp's glow
 * comes last so that it tints all of them, fading to nothing at its rim. The pickets leave a gap
 * between x 210 and 640 for the visitor, and their tops step through 590, 582 and 574 by the
 * remainder of i.
 */
export const porch = (): Picture =>
  drawing(
    SCENE.width,
    SCENE.height,
    `<defs><linearGradient id="night" x2="0" y2="1"><stop stop-color="#1c1430"/><stop offset="1" stop-color="#5a2438"/></linearGradient></defs>` +
      `<rect width="${SCENE.width}" height="620" fill="url(#night)"/>` +
      dot(680, 150, 74, '#e8d9a8') +
      dot(660, 130, 14, '#cdbb84') +
      dot(704, 176, 20, '#cdbb84') +
      shape('M0 560Q220 440 440 540T880 500V700H0Z', '#2a1a34') +
      bare(200, 660, 1.5) +
      bare(700, 640, 1.25) +
      inset(icon('owl', 64), 262, 262) +
      each([30, 90, 150, 210, 640, 700, 760, 820], (x, i) => shape(`M${x} 690V${590 - (i % 3) * 8}l12 -22l12 22V690Z`, '#3a2430')) +
      box(0, 630, 250, 12, 0, '#3a2430') +
      box(630, 630, 250, 12, 0, '#3a2430') +
      box(0, 690, SCENE.width, 310, 0, '#3b2a33') +
      line('M0 760H880M0 850H880M0 950H880M140 690L60 1000M330 690L290 1000M560 690L600 1000M740 690L820 1000', '#291b24', 6) +
      oval(210, 900, 90, 20, '#54708f', 'opacity=".6"') +
      oval(690, 820, 70, 14, '#54708f', 'opacity=".6"') +
      '<defs><radialGradient id="lamp"><stop stop-color="#ffb04a" stop-opacity=".34"/><stop offset="1" stop-color="#ffb04a" stop-opacity="0"/></radialGradient></defs>' +
      oval(440, 640, 420, 360, 'url(#lamp)'),
  );

/** An empty swing. */
export const swing = (): Picture => drawing(110, 260, line('M16 0V236M94 0V236', '#c9a86a', 5) + box(2, 230, 106, 16, 5, '#8a4a34'));

/**
 * Two numbers for each of the 60 drops in `rain`. More drops need more numbers here, or the casts
 * below would hide an undefined.
 */
const chances = scattered(120, 7);
/** Twice the same, one above the other, so that it can fall for ever. */
export const rain = (): Picture =>
  drawing(
    SCENE.width,
    SCENE.height * 2,
    line(
      each(60, (i) => {
        // Drop i reads the pair at 2i and 2i + 1, so the last one, i = 59, uses entries 118 and
        // 119.
        const [x, y] = [(chances[2 * i] as number) * SCENE.width, (chances[2 * i + 1] as number) * SCENE.height];
        // The second stroke lies exactly one scene height lower. After the strip has moved by 1000
        // it looks as it did at the start, and the loop shows no seam.
        return `M${x} ${y}l-8 34M${x} ${y + SCENE.height}l-8 34`;
      }),
      '#9fc0dc',
      4,
      'opacity=".45"',
    ),
  );

// --- the boy ---------------------------------------------------------------------------------------------------------

const kid = boy.with({ clothes: 'pyjamas', colour: '#8fb8e8', second: '#ffffff' });
/**
 * One bear for `hero` and `culprit`, so that it looks the same at the door and in the last fright.
 */
const teddy = icon('teddy-bear', 104);
export const hero = (mood: Mood, pose: PoseName = 'carrying'): Picture => kid.whole(mood, pose, teddy);

// --- a woman of porcelain --------------------------------------------------------------------------------------------

const doll = person({
  woman: true,
  hair: 'parted',
  rearHair: 'veryLong',
  hairColour: '#1f1626',
  skin: PORCELAIN,
  eyeColour: '#9a2434',
  clothes: 'dress',
  colour: '#efe2cc',
  second: '#b8485a',
});
/**
 * Has to be layered after the head, since the dark hole with its yellow eye covers the painted eye
 * beneath. The faces, the tears and both larger pictures of her reuse it.
 */
const cracks = onHead(
  shape('M236 462L292 452L322 490L300 546L254 532Z', '#2a1a26') +
    dot(284, 500, 17, '#ffe24a') +
    dot(286, 502, 7, '#2a1a26') +
    line('M322 490L352 470L346 440M300 546L330 572M236 462L214 430L228 396M292 452L300 440', '#2a1a26', 9),
);
/**
 * The other half of the face, added on top of `cracks` only when she cries.
 */
const moreCracks = onHead(
  shape('M470 470L530 462L538 520L492 538Z', '#2a1a26') +
    line('M470 470L440 486M492 538L470 580M530 462L552 420M420 230L396 280L424 306L404 344L380 380M396 280L360 292M424 306L462 300', '#2a1a26', 10),
);
/**
 * Lies at fixed coordinates on the hand at the left, so it fits only arms whose `left` is 'wave'.
 * Both `pose` and `dollUpClose` keep to that; the 'gasping' arms in `cowards` go without it.
 */
const gauze =
  box(14, 150, 40, 50, 16, '#ffffff') +
  line('M16 166L52 158M15 180L53 172M18 194L52 187', '#cfc4c0', 3.5) +
  dot(30, 172, 6, '#e6c98a') +
  line('M50 190L62 206L56 214', '#ffffff', 6);
/**
 * Drawn around its own origin, so a `side` of -1 mirrors the uneven row of toes in place and turns
 * one foot into the other.
 */
const foot = (x: number, side: number) =>
  moved(
    x,
    358,
    oval(1.5, 4, 19.5, 11, PORCELAIN, 'stroke="#cdb8ae" stroke-width="2"') +
      each([-12, -5, 2, 9, 15], (toe) => dot(toe, 10, 4.8, PORCELAIN, 'stroke="#cdb8ae" stroke-width="1.6"')),
    `scale(${side} 1)`,
  );
/**
 * Set 20 to each side of x 130, the middle of the figure and of the puddle under it.
 */
const feet = foot(110, -1) + foot(150, 1);
/**
 * Body and arms are drawn in separate calls and must be given the same pose, or the shoulders
 * would not meet.
 */
const pose = { left: 'wave', right: 'away' } as const;
/**
 * The puddle goes under the figure and the feet over the hem of the dress.
 */
export const dollsBody = (): Picture => layered(oval(130, 370, 60, 9, '#54708f', 'opacity=".8"'), doll.body(pose), feet);
/**
 * The calm face comes first: the template takes entry 0 for its close-ups.
 */
export const dollsFaces = (): readonly [Picture, Picture] => [layered(doll.head('smug'), cracks), layered(doll.head('scared'), cracks)];
export const dollsMouth = (): Picture => doll.mouth();
/**
 * A whole head rather than tears alone, because as a layer it lies above the usual face, mouth and
 * eyelids and has to cover them.
 */
export const dollsTears = (): Picture => layered(doll.head('crying'), cracks, moreCracks);
/**
 * The scissors come before the arms so that the hand closes over them; the gauze comes after, to
 * wrap the other one.
 */
export const dollsArms = (): Picture =>
  layered(`<g transform="rotate(28 212 300)">${inset(icon('scissors', 70), 180, 276)}</g>`, doll.arms(pose), gauze);

/** The doll's shadow: tall, thin, and obviously somebody else's. */
export const phantom = (): Picture =>
  drawing(
    170,
    420,
    shape('M30 420Q4 200 40 110Q30 20 86 12Q140 20 132 110Q168 200 144 420Z', '#0c0712') +
      line('M36 190Q-4 240 14 300M140 190Q176 250 150 312', '#0c0712', 20) +
      shape('M50 62L80 76L52 84ZM122 62L92 76L120 84Z', '#ffe24a') +
      line('M58 108L68 100L78 110L88 100L98 110L108 100L116 108', '#ffe24a', 5),
  );

// --- a man with a box ------------------------------------------------------------------------------------------------

const carrier = person({
  hair: 'crop',
  clothes: 'tracksuit',
  colour: '#6b7a3a',
  second: '#e0c050',
  hat: 'cap',
  hatColour: '#6b7a3a',
  skin: SALLOW,
  extras: ['darkRings'],
});
/** With a hollow that would fit somebody's bear. */
const carton = drawing(
  190,
  140,
  shape('M12 30L-2 8L60 0L72 26ZM178 30L192 8L130 0L118 26Z', '#b98348') +
    box(8, 26, 174, 112, 6, '#c9935a') +
    box(20, 36, 150, 92, 4, '#f2e6d2') +
    each([-1, 1], (side) => dot(95 + side * 17, 46, 9, '#3a2430') + dot(95 + side * 23, 88, 9, '#3a2430') + dot(95 + side * 13, 118, 10, '#3a2430')) +
    dot(95, 62, 23, '#3a2430') +
    oval(95, 99, 23, 24, '#3a2430'),
);
/**
 * Left as bare markup in head coordinates, so that `carriersHate` can shift it before it passes
 * through `onHead`. Each use has to make that call itself.
 */
const moustache = `<g transform="rotate(-13 384 486)">${shape('M384 486Q340 452 282 484Q250 508 226 478Q232 540 300 532Q356 528 384 502Q412 528 468 532Q536 540 542 478Q518 508 486 484Q428 452 384 486Z', '#2a1a18')}${box(508, 456, 64, 30, 4, '#f6f2dc', 'opacity=".95" transform="rotate(-20 540 470)"')}</g>`;
const mud = (x: number) =>
  shape(`M${x - 22} 372Q${x - 26} 348 ${x - 8} 346Q${x + 10} 340 ${x + 20} 354Q${x + 28} 366 ${x + 24} 374Z`, '#6b4428') +
  dot(x - 10, 356, 4, '#8a5c38') +
  dot(x + 10, 364, 5, '#8a5c38');
/**
 * The stalks and the pink worm follow the mud because they lie on it.
 */
export const carriersBody = (): Picture =>
  layered(
    carrier.body('carrying'),
    mud(108),
    mud(154),
    line('M98 346q-6 -12 2 -18M162 348q8 -10 4 -20', '#7fae4a', 5),
    line('M146 370q8 -8 16 0t14 -2', '#f0909a', 6),
  );
export const carriersFaces = (): readonly [Picture, Picture] => [
  layered(carrier.head('delighted'), onHead(moustache)),
  layered(carrier.head('shocked'), onHead(moustache)),
];
/**
 * Repeats the moustache, since the mouth is a layer above the face and would otherwise be painted
 * over it. `cronesMouth` repeats the nose for the same reason.
 */
export const carriersMouth = (): Picture => layered(carrier.mouth(), onHead(moustache));
/**
 * The moustache has come loose: it is moved and turned by 34 degrees around the group that already
 * tilts it by -13, so it ends up 21 degrees the other way.
 */
export const carriersHate = (): Picture =>
  layered(carrier.head('furious'), onHead(`<g transform="rotate(34 384 486) translate(60 60)">${moustache}</g>`));
/**
 * The open box lies behind the hands, the rope in front of them.
 */
export const carriersArms = (): Picture => layered(inset(carton, 44, 186, 172), carrier.arms('modelling'), inset(rope(78), 178, 290));

// --- a granny with an apple ------------------------------------------------------------------------------------------

const crone = person({
  woman: true,
  hair: 'slick',
  rearHair: 'longStraight',
  hairColour: '#c0a2e0',
  skin: GREENISH,
  eyeColour: '#5a8a1f',
  clothes: 'robe',
  colour: '#4a2f5c',
  second: '#8a5fb0',
  extras: ['wrinkles', 'mole'],
});
/**
 * Hair, string and price tag make one piece, laid over the head's own slick hair. The curls alone
 * are turned by -17 degrees, which makes them sit askew. It follows the nose wherever the whole
 * head is drawn.
 */
const wig = onHead(
  `<g transform="rotate(-17 384 260) translate(-44 -64)">${hairOf('curls', '#d9d6de')}</g>` +
    line('M196 250Q168 270 168 304', '#8a6a3a', 6) +
    moved(
      20,
      -30,
      box(112, 330, 76, 60, 8, '#fff6d8', 'stroke="#8a6a3a" stroke-width="5"') + line('M128 350H172M128 370H158', '#d8404a', 7),
      'rotate(12 146 366)',
    ),
);
const nose = onHead(shape('M362 410Q326 500 286 516Q346 556 410 506Q420 460 406 410Z', '#a3b874') + dot(326, 506, 11, '#6f7f3c'));
/**
 * Used on its own as the picture of a find, and again in her hand at two sizes, so a change here
 * shows in all of them. `mallet` and `pet` are likewise both worn and found.
 */
export const apple = (): Picture =>
  drawing(
    80,
    90,
    inset(icon('green-apple', 80), 0, 10) +
      line('M50 40q16 -20 10 -32', '#f0909a', 9) +
      line('M56 14l5 5M61 14l-5 5', '#4a2430', 2.5) +
      dot(30, 60, 5, '#6b3fa0') +
      dot(42, 74, 4, '#6b3fa0'),
  );
export const mallet = (): Picture =>
  drawing(
    70,
    110,
    line('M35 30V104', '#b9743f', 11) + box(4, 6, 62, 34, 6, '#8b93a7') + box(4, 6, 14, 34, 5, '#b4bccb') + line('M52 14l8 8', '#fff', 4),
  );
/**
 * The thread runs from the top edge down to the spider, so the picture can hang from its upper
 * end.
 */
export const pet = (): Picture => drawing(70, 90, line('M35 0V34', '#e8e0f0', 2.5) + inset(icon('spider', 64), 3, 24));
const cronesPose = { left: 'aside', right: 'away' } as const;
export const cronesBody = (): Picture => layered(crone.body(cronesPose));
export const cronesFaces = (): readonly [Picture, Picture] => [layered(crone.head('happy'), nose, wig), layered(crone.head('shocked'), nose, wig)];
export const cronesMouth = (): Picture => layered(crone.mouth(), nose);
/**
 * The mallet is turned nearly upside down and tucked behind the arm, while the apple is painted
 * last and lies on the open hand.
 */
export const cronesArms = (): Picture =>
  layered(`<g transform="rotate(152 208 290)">${inset(mallet(), 174, 214)}</g>`, crone.arms(cronesPose), inset(apple(), 0, 178, 66));

// --- frights ---------------------------------------------------------------------------------------------------------

const sheared = kid.with({ hair: 'bald' });
/** All the hair that the scissors have left. */
const tufts = onHead(
  shape(
    'M196 250Q210 150 300 140L290 226L262 200L250 256L226 226L216 280ZM500 150Q570 200 574 290L548 262L536 300L520 240L500 270ZM370 140L384 70L402 140Z',
    '#35231d',
  ),
);
/**
 * The tufts need an extra 46 downwards on the boy; the grown-ups' wig and moustache are layered
 * without any shift.
 */
export const shorn = (): Picture => layered(sheared.whole('crying'), moved(0, 46, tufts));
/**
 * Built from the same parts as the doll at the door, but with the right arm up. The scissors are
 * turned over to point out of that raised hand, and they precede the arms so that the fingers
 * cover them.
 */
export const dollUpClose = (): Picture =>
  layered(
    doll.body('cheering'),
    feet,
    doll.head('delighted'),
    cracks,
    `<g transform="rotate(180 222 134)">${inset(icon('scissors', 72), 186, 98)}</g>`,
    doll.arms({ left: 'wave', right: 'up' }),
    gauze,
  );
/**
 * The bear is 90 wide in a window of 98, set in by 4: the window starts at 22,76 and the bear at
 * 26,80.
 */
export const parcel = (): Picture =>
  drawing(
    300,
    240,
    box(4, 20, 292, 216, 10, '#c9935a') +
      box(4, 20, 292, 40, 10, '#b98348') +
      box(126, 20, 48, 216, 0, '#e6c896') +
      box(22, 76, 98, 98, 12, '#2a1a20') +
      inset(icon('teddy-bear', 90), 26, 80) +
      box(196, 148, 84, 66, 4, '#fffaf0') +
      line('M206 164H270M206 180H258M206 196H240', '#8a7a68', 6),
  );
export const carrierUpClose = (): Picture =>
  layered(carrier.body('cheering'), carrier.head('delighted'), onHead(moustache), carrier.arms('cheering'));
/**
 * Apple and clock are placed for the two raised hands and painted before them, so another pose
 * would leave both hanging in the air.
 */
export const croneUpClose = (): Picture =>
  layered(
    crone.body('cheering'),
    crone.head('delighted'),
    nose,
    wig,
    inset(apple(), 8, 108, 60),
    inset(icon('alarm-clock', 66), 191, 104),
    crone.arms({ left: 'up', right: 'up' }),
  );
/**
 * No bear is passed here, so the hands are empty: in this fright it sits in `parcel`.
 */
export const robbed = (): Picture => kid.whole('crying', 'cheering');
export const sleeper = (): Picture => kid.whole('sleeping', 'lying');

const mother = person({ woman: true, hair: 'rollers', hairColour: '#4a2a20', clothes: 'apron', colour: '#ff9f5a', second: '#ffffff' });
export const mum = (): Picture => mother.whole('furious', { left: 'hip', right: 'raised' });
/**
 * The order is doll, granny, carrier, not that of the visits. The template finds each one's place
 * by index, so a new order would swap their positions.
 */
export const cowards = (): readonly Picture[] => [
  layered(doll.body(), feet, doll.head('scared'), cracks, doll.arms('gasping')),
  layered(crone.body(), crone.head('scared'), nose, wig, crone.arms('gasping')),
  layered(carrier.body(), carrier.head('scared'), onHead(moustache), carrier.arms('gasping')),
];
/**
 * The same pose and bear as at the door, now with a scared face.
 */
export const culprit = (): Picture => kid.whole('scared', 'carrying', teddy);

/*
 * Draws the pictures for a rented room with something wrong in it, as functions that return a
 * Picture built from SVG shapes. Whatever comes later in a drawing is painted over what came
 * before, so the order of the pieces matters throughout. Larger pictures are put together from
 * smaller ones: the room hangs up damp, tally and peeling, the lease reuses a handprint, and the
 * portrait and the apparition both start from the same owner. Several come as pairs or overlays
 * with matching measures.
 */
import { ghost, girl, uncle } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { lighter, palette, shaded } from '../../art/palette';
import { hung, room, stood } from '../../art/places';
import { carton } from '../../art/things/boxes';
import { drawers, wardrobe } from '../../art/things/cupboards';
import { cobweb, curtains, window } from '../../art/things/wall';
import { silhouette } from '../../art/treatments';
import type { Picture } from '../../engine';

/**
 * Used for the wall and, lightened, for the back of the peeling paper, so the two change together.
 */
const olive = '#b3b083';
/**
 * Shared by the handprints, the goo and the print on the lease, which ties them to one culprit.
 */
const slime = '#4fae2f';

/** Cheap, and quietly wrong: somebody has counted days. */
export const flat = (): Picture =>
  room({
    wall: olive,
    floor: '#94835f',
    paper: 'stripes',
    skirting: '#d0cba2',
    at: [
      hung(window('rain', { frame: '#e4dfc4' }), -236, 236, 0.94),
      hung(curtains(0.12, '#8f9a5f', 270, 270), -236, 240),
      hung(damp(), 268, 330),
      hung(tally(), -8, 130),
      hung(peeling(), 92, 10),
      hung(cobweb(90), 314, 396),
    ],
    furniture: [stood(drawers(null, '#a89a6a'), 108, 0.42), stood(wardrobe(false, '#8a6f45'), 268, 0.84)],
  });

/**
 * This and the next two are constants declared below flat, which uses them. That works because
 * flat reads them only when called; calling it while the module is still loading, above this
 * point, would throw.
 */
const damp = (): Picture =>
  drawing(170, 130, shape('M20 50Q10 14 60 12Q90 -4 124 14Q170 24 158 70Q160 112 112 116Q70 136 40 108Q6 96 20 50Z', '#8f8c5f', 'opacity=".3"'));

/**
 * Each of the three groups is four strokes 9 apart and a slash across them: from x = 8 they stand
 * at 8, 17, 26 and 35. With the two single strokes in the second row that makes 17 marks.
 */
const tally = (): Picture =>
  drawing(
    150,
    70,
    line(`${each([8, 54, 100], (x) => `M${x} 8v24m9 -24v24m9 -24v24m9 -24v24m-31 -4l36 -16`)}M8 44v20m9 -20v20`, '#8a8759', 4, 'opacity=".8"'),
  );

/**
 * The torn lower edge of the first shape and the upper edge of the curl are the same curve, from
 * (10, 70) to (58, 86), so no gap opens if both are moved together.
 */
const peeling = (): Picture =>
  drawing(
    70,
    90,
    shape('M10 0H64L58 86Q34 60 10 70Z', '#cfc9a8') +
      shape('M10 70Q34 60 58 86Q30 96 8 82Z', lighter(olive, 0.35)) +
      line('M24 14H50M22 30H52', '#b5af90', 4),
  );

/** An iron bed, high enough for company. */
export const cot = (): Picture => {
  const iron = '#55584a';
  // Painted from back to front: the dark space under the bed from y 126 down, then the frame, the
  // mattress, the pillow and the blanket. The pale fold repeats the blanket's left edge and has to
  // follow it.
  return drawing(
    350,
    210,
    shape('M24 126H326V200H24Z', '#2a2a20', 'opacity=".62"') +
      line('M18 202V32Q18 12 36 12Q54 12 54 32V120M18 62H54M332 202V84', iron, 10) +
      line('M24 126H332', iron, 9) +
      box(30, 92, 300, 32, 12, '#e9e2c6') +
      line('M60 96V120M100 96V120M140 96V120M180 96V120M220 96V120M260 96V120M300 96V120', '#c9bf98', 5) +
      shape('M60 76Q98 62 134 76Q144 94 134 102H62Q50 92 60 76Z', '#f6f1dc') +
      shape('M150 82Q240 70 332 84V122Q240 134 152 120Q142 100 150 82Z', '#7f8a4c') +
      shape('M150 82Q166 78 180 78Q172 100 182 124Q166 123 152 120Q142 100 150 82Z', '#c5cb95') +
      line('M216 84Q212 102 218 122M270 84Q266 102 272 124', shaded('#7f8a4c', 0.2), 4),
  );
};

/**
 * The lit version below repeats this shade moved by 80 each way, on a canvas 160 larger in both
 * directions. Both lamps therefore share one centre, and the glow's middle at (165, 184) is this
 * bulb's (85, 104) plus 80. Move the shade here and it must move there too.
 */
export const lampOff = (): Picture =>
  drawing(
    170,
    160,
    line('M85 0V50', '#4f4a38', 5) +
      oval(85, 104, 24, 17, '#c9c4a0') +
      shape('M20 102Q26 48 85 46Q144 48 150 102Z', '#6f7a4a') +
      line('M42 90Q48 66 70 58', '#98a36c', 6),
  );
/** The same, lit; it lies over the dark one and comes and goes. */
export const lampOn = (): Picture =>
  drawing(
    330,
    320,
    `<defs><radialGradient id="bulb"><stop stop-color="#fff6b8" stop-opacity=".85"/><stop offset="1" stop-color="#fff6b8" stop-opacity="0"/></radialGradient></defs><circle cx="165" cy="184" r="150" fill="url(#bulb)"/>` +
      moved(
        80,
        80,
        oval(85, 104, 26, 19, '#fffbe0') + shape('M20 102Q26 48 85 46Q144 48 150 102Z', '#a8b56a') + line('M42 90Q48 66 70 58', '#dfe8a8', 6),
      ),
  );

/**
 * The lowest disc sits 3 deeper than the others, so its edge shows as a shadow below the rim.
 */
export const clockRim = (): Picture => drawing(110, 110, dot(55, 57, 52, '#5a4a2e') + dot(55, 54, 51, '#8a7445') + dot(55, 54, 42, '#f7f2dc'));
/**
 * The canvas is 4 wider than the hand, leaving 2 free on either side: a width of 6 gives a picture
 * 10 wide. Half the width as corner radius rounds the ends.
 */
export const clockHand = (length: number, width: number): Picture => drawing(width + 4, length, box(2, 0, width, length, width / 2, palette.text));

/**
 * The glint lies 6 to the left of the pupil in both eyes, not mirrored, as if from a single light.
 */
export const eyes = (): Picture =>
  drawing(
    100,
    36,
    each([24, 76], (x) => oval(x, 18, 20, 15, '#f2e86a') + oval(x, 18, 6, 14, '#1c1a10') + dot(x - 6, 12, 3.5, '#ffffff')),
  );

/**
 * Drawn around the origin so that it turns about its palm before being moved into place. SVG
 * applies the last transform first, so a mirrored hand is flipped and then turned, and the sign of
 * turn means the same for both.
 */
const hand = (x: number, y: number, turn: number, mirrored = false) =>
  moved(
    x,
    y,
    oval(0, 0, 15, 17, slime) +
      line('M-11 -10L-17 -34M-4 -14L-6 -42M4 -14L6 -42M11 -10L17 -34', slime, 8) +
      line('M-13 4L-29 -8', slime, 8) +
      line('M4 14V34M-6 14V24', slime, 4),
    `rotate(${turn})${mirrored ? ' scale(-1 1)' : ''}`,
  );
/**
 * One hand plain and one mirrored make a left and a right.
 */
export const handprints = (): Picture => drawing(150, 130, hand(42, 84, -14) + hand(106, 62, 12, true));

/**
 * Only the upper 18 of the rocker's 38 are white, which makes it look tipped to one side.
 */
export const switchPlate = (): Picture =>
  drawing(
    50,
    66,
    box(0, 3, 50, 63, 9, '#8f8c68') + box(0, 0, 50, 62, 9, '#f5f1dc') + box(13, 12, 24, 38, 5, '#d6d0b0') + box(13, 12, 24, 18, 5, '#ffffff'),
  );

/**
 * The page is 6 narrower and 8 shorter than the canvas to leave room for its shadow: at 110 by 84
 * the sheet measures 104 by 76. The crease is placed by the full width, at x = 55 there.
 */
export const newsprint = (width: number, height: number): Picture =>
  drawing(
    width,
    height,
    box(6, 8, width - 6, height - 8, 4, '#8d8568', 'opacity=".5"') +
      box(0, 0, width - 6, height - 8, 4, '#efe8cc') +
      line(`M${width / 2} 4V${height - 12}`, '#d9d0ac', 3),
  );
/** What it looks like before anybody reads it. */
export const folded = (): Picture =>
  drawing(
    110,
    84,
    inset(newsprint(110, 84), 0, 0) +
      box(10, 10, 84, 14, 2, '#5a5440') +
      box(10, 32, 34, 34, 2, '#a8a080') +
      line('M56 36H92M56 46H92M56 56H82M56 66H90', '#a8a080', 4),
  );

/** The door of 404, and somebody who leaves by it. */
export const photograph = (): Picture =>
  drawing(
    190,
    170,
    box(0, 0, 190, 170, 4, '#a8a084') +
      box(26, 18, 78, 140, 3, '#5f5a46') +
      box(34, 26, 62, 132, 3, '#2f2c22') +
      dot(140, 60, 15, '#dcd5b8') +
      line('M138 78L126 112M136 86L162 96M136 86L116 74M126 112L148 134M126 112L102 130', '#dcd5b8', 11) +
      line('M172 52H186M176 72H188M172 94H186', '#dcd5b8', 4),
  );

/** He looks like anybody's landlord. Below the knees there is nothing. */
export const owner = uncle.with({ skin: '#e0dcc0', colour: '#f4f1e4', second: '#5d7a8c', extras: ['darkRings'] });
/**
 * The mask is opaque down to 76% of the height and empty from 92% on: a figure 1000 high is whole
 * to 760 and gone below 920. Its measures come from the figure, so any size works. The ids are
 * fixed, and landlordsShade, which nests this, names its own gradient differently.
 */
export const fading = (figure: Picture): Picture =>
  drawing(
    figure.width,
    figure.height,
    `<defs><linearGradient id="fade" x2="0" y2="1"><stop offset=".76" stop-color="#fff"/><stop offset=".92" stop-color="#fff" stop-opacity="0"/></linearGradient><mask id="gone"><rect width="${figure.width}" height="${figure.height}" fill="url(#fade)"/></mask></defs><g mask="url(#gone)">${inset(figure, 0, 0)}</g>`,
  );

/**
 * The ring is a stroke without a fill, so whatever is behind shows through it.
 */
export const keys = (): Picture =>
  drawing(
    60,
    70,
    `<circle cx="30" cy="16" r="12" fill="none" stroke="#c9a84a" stroke-width="5"/>` +
      line('M24 28L14 60M14 60H22M30 28V64M30 58H38M36 28L48 58', '#d9bc62', 5),
  );

/** The light of a torch that is held under a chin. */
export const beam = (): Picture =>
  drawing(
    200,
    200,
    `<defs><linearGradient id="beam" x2="0" y1="1" y2="0"><stop stop-color="#fff3a8" stop-opacity=".75"/><stop offset="1" stop-color="#fff3a8" stop-opacity="0"/></linearGradient></defs><path d="M84 190L24 10H176L116 190Z" fill="url(#beam)"/>`,
  );

/** The landlord's portrait in a black frame, as for a funeral. */
export const memorial = (): Picture =>
  drawing(
    150,
    170,
    box(0, 0, 150, 170, 6, '#17161c') +
      box(14, 14, 122, 142, 3, '#e8e6dc') +
      inset(owner.bust('happy'), 16, 24, 118) +
      shape('M0 0H58L0 58Z', '#2b2a34') +
      shape('M150 0H92L150 58Z', '#2b2a34') +
      each(
        [
          [26, 150],
          [52, 158],
          [98, 158],
          [124, 150],
        ],
        ([x, y]) =>
          each([0, 72, 144, 216, 288], (turn) => oval(x, y - 8, 5, 8, '#ffffff', `transform="rotate(${turn} ${x} ${y})"`)) + dot(x, y, 4, '#ffd23e'),
      ),
  );
/**
 * Has the same 150 by 170 canvas as memorial but begins 8 further in, so laid over the portrait it
 * leaves the outer rim of the frame showing. The blotches alternate between two browns by index.
 */
export const grime = (): Picture =>
  drawing(
    150,
    170,
    box(8, 8, 134, 154, 4, '#4a4536') +
      each(
        [
          [40, 50, 34],
          [96, 40, 38],
          [70, 100, 44],
          [112, 120, 28],
          [34, 128, 26],
        ],
        ([x, y, r], i) => dot(x, y, r, i % 2 ? '#5d5741' : '#3c382b', 'opacity=".8"'),
      ) +
      line('M30 30Q60 60 40 90M100 70Q120 96 96 140', '#6f684e', 6),
  );

/** A kitchen cloth, checked and folded once. */
export const cloth = (): Picture =>
  drawing(
    110,
    92,
    shape('M8 22L84 8L104 66L26 84Z', '#9fc4d8') +
      shape('M6 16Q44 20 80 4Q84 34 98 60Q60 66 24 78Q20 42 6 16Z', '#f4f8fa') +
      line('M14 34Q50 36 85 20M19 54Q56 52 92 40M28 16Q38 44 44 72M54 14Q62 40 72 64', '#4f9ac8', 5),
  );

/**
 * The red border is inset by 6 on all sides, hence 218 by 34 inside 230 by 46; a new size means
 * changing both boxes.
 */
export const strip = (): Picture =>
  drawing(230, 46, box(0, 0, 230, 46, 3, '#f4ecd0') + box(6, 6, 218, 34, 2, 'none', 'stroke="#c8352c" stroke-width="3"'));

/**
 * One closed outline with four drips of different lengths, the longest reaching y = 178. Each
 * light stroke lies inside one of the drips, so changing the outline means moving them as well.
 */
export const goo = (): Picture =>
  drawing(
    160,
    190,
    shape(
      'M12 30Q20 6 54 12Q84 -6 112 12Q154 14 148 50Q150 68 138 70V120Q132 134 126 120V82Q114 86 108 78V160Q100 178 92 160V84Q78 92 66 82V128Q58 142 52 128V78Q36 82 32 70V98Q26 108 20 98V60Q6 50 12 30Z',
      slime,
    ) +
      line('M64 110V124M99 130V154M132 88V114M26 80V94', '#8fdc5c', 4) +
      oval(50, 32, 18, 8, '#c4f08a', 'opacity=".9" transform="rotate(-16 50 32)"') +
      dot(104, 44, 9, '#8fdc5c') +
      dot(80, 62, 6, '#8fdc5c'),
  );

/** Stands on air, four floors up, and waves. */
export const stroller = (): Picture =>
  drawing(
    150,
    170,
    inset(silhouette(uncle.with({ hat: 'fedora' }).whole('calm', 'waving'), '#0a0d24'), -24, -2, 200) +
      dot(68, 58, 5, '#ff5a4a') +
      dot(86, 58, 5, '#ff5a4a'),
  );

/** Before whoever is outside. */
export const bars = (): Picture => drawing(150, 162, line('M75 0V162M0 78H150', '#e4dfc4', 11));

export const doll = (hasFace: boolean): Picture => {
  // Both versions start from the same figure, so they can stand in for each other without any
  // shift. The one without a face only gets an oval laid on top.
  const toy = girl.with({ clothes: 'dress', colour: '#c9506a', hair: 'fringe', rearHair: 'plaits' });
  return layered(toy.whole('calm', 'sitting'), hasFace ? '' : oval(130, 200, 47, 33, '#f8cfac'));
};

/**
 * The ghost is clipped to an ellipse with the same centre and radii as the pane, 48 by 67, so it
 * never spills over the frame. The two streaks come last and lie over it like a reflection.
 */
export const glass = (haunted: boolean): Picture =>
  drawing(
    130,
    170,
    oval(65, 85, 62, 82, '#5a4a2e') +
      oval(65, 83, 60, 80, '#8a7445') +
      oval(65, 84, 48, 67, haunted ? '#7f97b8' : '#cfdccb') +
      (haunted
        ? `<defs><clipPath id="glass"><ellipse cx="65" cy="84" rx="48" ry="67"/></clipPath></defs><g clip-path="url(#glass)">${inset(ghost.bust('happy'), 3, 40, 124)}</g>`
        : '') +
      line('M42 108L72 52M58 122L90 66', '#ffffff', 8, 'opacity=".4"'),
  );

/**
 * The cartons overlap, and the later ones cover the earlier: the top one is painted first, behind
 * the lower two. The last, 132 wide from x = 118, ends exactly at the canvas edge of 250.
 */
export const boxes = (): Picture =>
  drawing(
    250,
    190,
    inset(carton(false, '#c9a468'), 70, 0, 120) + inset(carton(false, '#b8945a'), 0, 84, 126) + inset(carton(false, '#c29a60'), 118, 78, 132),
  );

/** Turns, and leaves nothing of the light. */
export const swirl = (): Picture =>
  drawing(
    700,
    700,
    dot(350, 350, 345, '#181b3c') +
      each(7, (i) =>
        shape(
          'M350 350Q470 330 500 210Q510 110 430 26Q640 90 600 260Q560 400 350 350Z',
          i % 2 ? '#343a78' : '#262b5c',
          `transform="rotate(${(i * 360) / 7} 350 350)"`,
        ),
      ) +
      dot(350, 350, 34, '#0e1028'),
  );

/** What he looks like when he means it. */
export const landlordsShade = (): Picture =>
  drawing(
    700,
    900,
    `<defs><radialGradient id="dread"><stop offset=".25" stop-color="#3fae96"/><stop offset=".7" stop-color="#12204f" stop-opacity=".9"/><stop offset="1" stop-color="#12204f" stop-opacity="0"/></radialGradient></defs><ellipse cx="350" cy="430" rx="345" ry="420" fill="url(#dread)"/>` +
      inset(
        fading(
          owner.with({ skin: '#c5f0dc', colour: '#dff7ee', second: '#7fb8b0', extras: ['darkRings', 'longTongue'] }).whole('delighted', 'cheering'),
        ),
        60,
        20,
        580,
      ),
  );

/**
 * The sheet is 470 by 706 so that its shadow, shifted by 8 and 12, still fits the canvas. The
 * handprint is scaled before it is moved: its (40, 24) becomes (60, 36) and lands at (360, 636),
 * below the ruled lines.
 */
export const lease = (): Picture =>
  drawing(
    480,
    720,
    box(8, 12, 472, 708, 10, '#14172f', 'opacity=".5"') +
      box(0, 0, 470, 706, 10, '#fbf5de') +
      line('M40 120H430', '#b3241c', 5) +
      line('M50 320H420M50 364H420M50 408H420M50 452H420M50 496H420', '#cfc59c', 4) +
      moved(300, 600, hand(40, 24, 10), 'scale(1.5)'),
  );

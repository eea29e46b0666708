/*
 * Draws the people, rooms, props and phone screens that both chapters are staged with. Most
 * pictures are strings of SVG shapes joined with plus, and a later shape paints over an earlier
 * one, so the order of the terms matters. The people are shared constants from which scenes ask
 * for a pose or a bust, while the other exports build a new picture at each call. Several drawings
 * are sized to fit one another, such as the handset and its screens or the button and its ring.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter, palette, shaded } from '../../art/palette';
import { type Person, person } from '../../art/people';
import { hung, PLACE, room, scenery, stood } from '../../art/places';
import { street } from '../../art/places/outdoors';
import { cabinet, drawers, wallShelf } from '../../art/things/cupboards';
import { door, frontDoor } from '../../art/things/doors';
import { sofa } from '../../art/things/seats';
import { ceilingLamp, curtains, floorLamp, frame, window } from '../../art/things/wall';
import { tinted } from '../../art/treatments';
import { hairAlone } from '../../art/worn';
import type { Picture } from '../../engine';

/**
 * Shared by the closed curtains, the crowded window and the peeping gap, so that they read as the
 * same cloth.
 */
const crimson = '#8f2338';
/**
 * The round holes in lens and eyepiece are written with fixed coordinates, so they do not move if
 * these dimensions change.
 */
const { width, height } = PLACE;

/**
 * Scenes pose her from this one definition, and even the framed portrait in the parlour is her
 * bust, so a change here dresses her everywhere.
 */
export const heroine = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'longStraight',
  hairColour: '#a8705a',
  clothes: 'pyjamas',
  colour: '#9fc4f0',
  second: '#ffffff',
});
/** She has run all the way, and looks worse than any monster. */
export const friend = person({
  woman: true,
  hair: 'swept',
  rearHair: 'pigtails',
  hairColour: '#b5562c',
  clothes: 'hoodie',
  colour: '#ffc21f',
  second: '#5f7a4a',
  extras: ['plaster', 'freckles'],
});

/** The monster that plays the mother. */
export const asMother = person({
  woman: true,
  hair: 'bun',
  clothes: 'apron',
  colour: '#e88aa0',
  second: '#ffffff',
  skin: '#dbe6c2',
  eyeColour: '#d81f2c',
});
/**
 * Shares greenish skin and red eyes with the false mother, which gives both away. The shirt
 * colours return in fatherOff, so that he is recognised once the disguise is gone.
 */
export const asFather = person({
  hair: 'slick',
  clothes: 'shirt',
  colour: '#f1f4f8',
  second: '#46557a',
  skin: '#dbe6c2',
  eyeColour: '#d81f2c',
  beard: 'moustacheTwirl',
  extras: ['glasses'],
});
/** The same after the performance. */
export const motherOff = person({
  kind: 'goblin',
  woman: true,
  skin: '#8fbf5a',
  clothes: 'apron',
  colour: '#e88aa0',
  second: '#ffffff',
  eyeColour: '#d81f2c',
});
/**
 * Other monsters are made from this one and motherOff by changing the skin alone. The same two
 * skins, #b07fc0 and #c99a4f, turn up in the crowd at the window and among the actors in the
 * street, so they should change together.
 */
export const fatherOff = person({ kind: 'goblin', skin: '#6fae8a', clothes: 'shirt', colour: '#f1f4f8', second: '#46557a', eyeColour: '#d81f2c' });
/**
 * The bun has to match the hair of asMother, since this is what she takes off.
 */
export const motherWig = (): Picture => hairAlone({ hair: 'bun' }, 110);
/**
 * The control points at -4 lie above the canvas, but the curve does not: halfway from y 8 to y 10
 * it reaches 2 - 2 + 2.5 = 2.5, so nothing is cut off.
 */
export const moustache = (): Picture =>
  drawing(90, 34, shape('M45 8Q28 -4 16 10Q10 18 2 12Q4 32 24 30Q40 28 45 18Q50 28 66 30Q86 32 88 12Q80 18 74 10Q62 -4 45 8Z', '#35231d'));

/** What an actor reads from. */
export const script = (): Picture => drawing(160, 104, box(0, 4, 160, 100, 8, '#b8a880') + box(0, 0, 160, 98, 8, '#fffaf0'));

/**
 * The wall colour also tints the things on the shelf, so that they sink into the light of the
 * room.
 */
const night = { wall: '#5a2c46', floor: '#3a2234', skirting: '#7a4260' } as const;
/**
 * Needs the same keys as night, because bedroomBy spreads either of them into the room.
 */
const morning = { wall: '#e3b9c6', floor: '#b98a78', skirting: '#f7e3e6' } as const;

/**
 * The opening goes in ahead of the shelf and its things, and may be empty, which leaves the right
 * side bare for windowWall. The toys and books hang between 234 and 240, just above the shelf at
 * 188.
 */
const bedroomBy = (light: typeof night | typeof morning, ...opening: string[]): Picture =>
  room({
    ...light,
    paper: 'dots',
    at: [
      ...opening,
      hung(wallShelf(210, '#8a4f5a'), -210, 188),
      hung(tinted(icon('teddy-bear'), light.wall, 0.3), -266, 238, 0.56),
      hung(tinted(icon('potted-plant'), light.wall, 0.3), -202, 240, 0.58),
      hung(tinted(icon('books'), light.wall, 0.3), -146, 234, 0.5),
      hung(frame(tinted(icon('cat-face'), light.wall, 0.2), 110, 104, '#a86a6f'), -212, 352, 0.9),
    ],
  });
/**
 * The curtains come after the window at the same x, so they hang in front of it.
 */
export const bedroom = (): Picture =>
  bedroomBy(night, hung(window('red', { frame: '#b98aa0' }), 178, 222, 1.1), hung(curtains(0.7, '#a83a56', 330, 310), 178, 232));
/** With room for a large window. */
export const windowWall = (): Picture => bedroomBy(night);
/** The morning after. */
export const sunnyBedroom = (): Picture =>
  bedroomBy(morning, hung(window('day', { frame: '#fff3f0' }), 178, 222, 1.1), hung(curtains(0.2, '#d8587a', 330, 310), 178, 232));

/** Strongest where it falls in. */
const lightOf = (name: string, inner: string, outer: string, strength = 1): Picture =>
  scenery(
    `<defs><radialGradient id="${name}" cx=".74" cy=".36" r=".62"><stop stop-color="${inner}" stop-opacity="${0.8 * strength}"/><stop offset="1" stop-color="${outer}" stop-opacity="${0.42 * strength}"/></radialGradient></defs><rect width="${width}" height="${height}" fill="url(#${name})"/>`,
  );
/**
 * Full strength gives opacities of 0.8 at the centre and 0.42 at the edge. The name becomes the
 * gradient's id, so it must differ from that of sunlight.
 */
export const redLight = (): Picture => lightOf('moonfall', '#ff2a3c', '#8f0f2c');
/**
 * Half strength brings the opacities down to 0.4 and 0.21, so the morning stays mild.
 */
export const sunlight = (): Picture => lightOf('sunfall', '#fff6c8', '#ffe9b0', 0.5);

export const bedside = (): Picture => drawers(null, '#8a5468');

/** Covers whoever is in bed up to the waist. */
export const quilt = (colour: string): Picture =>
  drawing(
    360,
    150,
    shape('M14 18Q180 -16 346 18L356 140Q180 158 4 140Z', colour) +
      shape('M14 18Q180 -16 346 18L348 48Q180 14 12 48Z', lighter(colour, 0.45)) +
      each(
        [
          [70, 84],
          [140, 104],
          [214, 78],
          [290, 100],
        ],
        ([x, y]) =>
          shape(
            `M${x} ${y - 12}L${x + 4} ${y - 4}L${x + 12} ${y}L${x + 4} ${y + 4}L${x} ${y + 12}L${x - 4} ${y + 4}L${x - 12} ${y}L${x - 4} ${y - 4}Z`,
            lighter(colour, 0.3),
          ),
      ),
  );

/**
 * The body has the same 70 by 112 outline as in phoneOn, so the phone does not change size when it
 * lights up.
 */
export const phoneOff = (): Picture => drawing(70, 112, box(0, 0, 70, 112, 14, '#1f1a28') + box(6, 10, 58, 88, 6, '#3a3448'));
/**
 * Moving the body by 60 and 54 puts its middle at 60 + 35 = 95 and 54 + 56 = 110, the centre of
 * the glow. A body of another size needs another offset.
 */
export const phoneOn = (): Picture =>
  drawing(
    190,
    220,
    `<defs><radialGradient id="glow"><stop stop-color="#bfe6ff" stop-opacity=".8"/><stop offset="1" stop-color="#bfe6ff" stop-opacity="0"/></radialGradient></defs><circle cx="95" cy="110" r="95" fill="url(#glow)"/>` +
      moved(
        60,
        54,
        box(0, 0, 70, 112, 14, '#1f1a28') + box(6, 10, 58, 88, 6, '#d8f0ff') + box(14, 40, 42, 28, 6, '#5fc06a') + dot(56, 40, 10, '#f0302c'),
      ),
  );

/** The only thing between her and the moon. */
export const closedCurtains = (): Picture =>
  drawing(
    460,
    560,
    `<defs><linearGradient id="gap"><stop stop-color="#ff3a3a" stop-opacity="0"/><stop offset=".5" stop-color="#ff5a4a"/><stop offset="1" stop-color="#ff3a3a" stop-opacity="0"/></linearGradient></defs>` +
      each(2, (side) => each(8, (i) => box(side * 232 + i * 28, 20, 29, 520 + (i % 2) * 10, 6, i % 2 ? crimson : lighter(crimson, 0.12)))) +
      box(186, 24, 90, 520, 0, 'url(#gap)', 'opacity=".75"') +
      box(226, 24, 8, 520, 4, '#ffd0b0') +
      box(0, 6, 460, 16, 8, palette.woodDark) +
      dot(6, 14, 14, palette.wood) +
      dot(454, 14, 14, palette.wood),
  );

/** The same with everybody behind it. */
export const crowdedWindow = (): Picture => {
  // Filled in rows of three: columns start at 62, 204 and 346, rows at 150 and 352. A seventh face
  // would land on top of the fourth, since there is no third row.
  const faces = [motherOff, fatherOff, asFather, fatherOff.with({ skin: '#b07fc0' }), asMother, motherOff.with({ skin: '#c99a4f' })];
  // Paired with faces by index, so both lists must keep the same length and order.
  const moods = ['happy', 'delighted', 'smug', 'happy', 'delighted', 'smug'] as const;
  // The crossbars are painted after the faces and hands, which keeps the crowd outside the glass.
  // The side curtains come later still and cover the edges of the frame. Each fold is 27 wide but
  // stands 26 from the last, and that one unit of overlap hides the seams.
  return drawing(
    560,
    600,
    box(40, 30, 480, 540, 14, '#c98aa0') +
      box(62, 52, 436, 496, 6, '#4a0f22') +
      dot(280, 150, 96, '#ff4a3c') +
      each(faces, (who, i) => inset(who.bust(moods[i]), 62 + (i % 3) * 142, i < 3 ? 150 : 352, 152)) +
      each(
        [96, 240, 398, 150, 330, 462],
        (x, i) =>
          oval(x, i < 3 ? 330 : 530, 15, 18, '#cfe0b0') + line(`M${x - 10} ${(i < 3 ? 330 : 530) - 12}v-18m7 12v-22m7 22v-20m7 20v-14`, '#cfe0b0', 6),
      ) +
      box(272, 52, 16, 496, 0, '#c98aa0') +
      box(62, 330, 436, 14, 0, '#c98aa0') +
      each(2, (side) => each(3, (i) => box(side * 482 + i * 26, 10, 27, 570, 6, i % 2 ? crimson : lighter(crimson, 0.12)))) +
      box(0, 0, 560, 16, 8, palette.woodDark),
  );
};

/**
 * Chapter one lays this at the back, then the actors, then curtainGap over them.
 */
export const redStreet = (): Picture => street('red');
/** What is left of the view between two curtains. */
export const curtainGap = (): Picture => {
  // Folds are 47 wide at steps of 46, so neighbours overlap by one and no background shows between
  // them.
  const folds = (from: number, count: number) => each(count, (i) => box(from + i * 46, 0, 47, height, 0, shaded(crimson, i % 2 ? 0.45 : 0.3)));
  // Five folds from 0 end at 4 * 46 + 47 = 231, and the right-hand ones begin at 628. The glowing
  // edges straddle those borders, so the open view runs from 234 to 624.
  return scenery(
    folds(0, 5) + folds(628, 2) + box(226, 0, 8, height, 0, '#ff8a6a', 'opacity=".7"') + box(624, 0, 8, height, 0, '#ff8a6a', 'opacity=".7"'),
  );
};

/**
 * Things on the wall are tinted with the wall colour and shoes with the floor colour, so a new
 * colour has to be changed in both places. openDoor repeats the same three colours to look like
 * the same hall.
 */
export const hall = (): Picture =>
  room({
    wall: '#6b3540',
    floor: '#402630',
    skirting: '#8a4a55',
    paper: 'panels',
    at: [
      hung(ceilingLamp(true, '#c9506a'), -180, 372),
      hung(frame(undefined, 120, 104, '#a86a5a'), -232, 196),
      hung(tinted(icon('umbrella'), '#6b3540', 0.25), 284, 120, 0.8),
    ],
    near: [
      stood(tinted(icon('running-shoe'), '#402630', 0.3), 262, 0.56, -164),
      stood(tinted(icon('high-heeled-shoe'), '#402630', 0.3), 318, 0.5, -180),
    ],
  });

/** A corridor as one sees it through a peephole. */
export const peephole = (): Picture =>
  drawing(
    620,
    620,
    `<defs><clipPath id="lens"><circle cx="310" cy="310" r="300"/></clipPath><radialGradient id="dim"><stop offset=".6" stop-color="#1a0a14" stop-opacity="0"/><stop offset="1" stop-color="#1a0a14" stop-opacity=".85"/></radialGradient></defs><g clip-path="url(#lens)">` +
      box(0, 0, 620, 620, 0, '#7a4450') +
      shape('M0 0L190 130H430L620 0Z', '#5a2f3c') +
      shape('M0 620L190 440H430L620 620Z', '#4a2a36') +
      box(190, 130, 240, 310, 0, '#94545c') +
      line('M190 130V440M430 130V440M190 440L0 620M430 440L620 620M190 130L0 0M430 130L620 0', '#4a2531', 6) +
      box(252, 200, 116, 240, 4, '#5f3038') +
      dot(350, 326, 7, '#ffc83d') +
      oval(310, 92, 70, 16, '#ffb0a0') +
      '</g>',
  );
/** The door around the hole, and the dark of its edge. */
export const lens = (): Picture =>
  scenery(
    `<defs><radialGradient id="edge"><stop offset=".62" stop-color="#1a0a14" stop-opacity="0"/><stop offset="1" stop-color="#1a0a14" stop-opacity=".9"/></radialGradient></defs>` +
      shape(`M0 0H${width}V${height}H0ZM360 460A300 300 0 1 0 360 1060A300 300 0 1 0 360 460Z`, '#241019', 'fill-rule="evenodd"') +
      dot(360, 760, 302, 'url(#edge)') +
      `<circle cx="360" cy="760" r="304" fill="none" stroke="#c9a24a" stroke-width="16"/><circle cx="360" cy="760" r="314" fill="none" stroke="#7a5a24" stroke-width="6"/>`,
  );

/** The front door, opened although it should have stayed shut. */
export const openDoor = (): Picture =>
  room({ wall: '#6b3540', floor: '#402630', skirting: '#8a4a55', paper: 'panels', near: [stood(door(true, '#9a3f3a'), 0, 1.6, -112)] });

/**
 * The pale opening is 372 by 692 with corners of 42, exactly the size of lockedScreen and
 * homeScreen. Change one and the other two must follow, or the screen will overlap the rim.
 */
export const handset = (): Picture =>
  drawing(
    400,
    730,
    box(0, 6, 400, 724, 54, '#0e0b14') +
      box(0, 0, 400, 720, 54, '#2b2636') +
      box(14, 14, 372, 692, 42, '#fdf6ff') +
      box(150, 22, 100, 20, 10, '#2b2636'),
  );
/**
 * The moon spans y 386 to 554, which leaves the upper half to the clock and the message note and
 * the bottom to the unlocking hint, all added in chapter one.
 */
export const lockedScreen = (): Picture =>
  drawing(
    372,
    692,
    `<defs><linearGradient id="screen" x2="0" y2="1"><stop stop-color="#7a1a34"/><stop offset="1" stop-color="#2b1030"/></linearGradient></defs>` +
      box(0, 0, 372, 692, 42, 'url(#screen)') +
      dot(186, 470, 84, '#ff4a3c') +
      dot(160, 444, 15, '#d8352c') +
      dot(214, 496, 11, '#d8352c'),
  );
/**
 * Six app tiles fill two rows of three at x 44, 148 and 252, leaving 44 free on either side. The
 * green message icon runs from 122 to 250, centred in the width of 372. Its top right corner is
 * where chapter one pins the unread badge, so the two move together.
 */
export const homeScreen = (): Picture =>
  drawing(
    372,
    692,
    `<defs><linearGradient id="home" x2="0" y2="1"><stop stop-color="#bfe0ff"/><stop offset="1" stop-color="#ffd6e6"/></linearGradient></defs>` +
      box(0, 0, 372, 692, 42, 'url(#home)') +
      each(['#ff9f6f', '#8f8fe8', '#5fc0d8', '#ffc83d', '#e87fa8', '#7fa8d8'], (fill, i) =>
        box(44 + (i % 3) * 104, 90 + Math.floor(i / 3) * 112, 76, 76, 20, fill),
      ) +
      box(122, 400, 128, 128, 34, '#4fc06a') +
      shape('M150 436Q150 424 162 424H210Q222 424 222 436V470Q222 482 210 482H188L168 500V482H162Q150 482 150 470Z', '#ffffff'),
  );

/** A plush rabbit with something hidden inside. */
export const plush = (): Picture =>
  drawing(
    150,
    190,
    oval(50, 36, 15, 36, '#f3b8cc', 'transform="rotate(-10 50 36)"') +
      oval(98, 36, 15, 36, '#f3b8cc', 'transform="rotate(12 98 36)"') +
      oval(50, 38, 7, 24, '#ffe3ec', 'transform="rotate(-10 50 38)"') +
      oval(98, 38, 7, 24, '#ffe3ec', 'transform="rotate(12 98 38)"') +
      oval(36, 172, 24, 15, '#e89ab4') +
      oval(112, 172, 24, 15, '#e89ab4') +
      oval(75, 138, 44, 46, '#f3b8cc') +
      oval(75, 84, 43, 37, '#f7c6d6') +
      dot(58, 82, 6, '#3a2430') +
      line('M88 76L98 88M98 76L88 88', '#3a2430', 5) +
      line('M68 98Q75 104 82 98', '#3a2430', 4) +
      oval(75, 142, 27, 29, '#ffe3ec') +
      line('M75 118V168', '#c93a5a', 4) +
      line('M67 124H83M67 134H83M67 144H83M67 154H83M67 163H83', '#c93a5a', 4),
  );
/**
 * Made to sit on the belly of plush: the seam there is centred near y 142 of 190, about 47 below
 * the middle, and chapter two places this at -46.
 */
export const cutOpen = (): Picture =>
  drawing(
    90,
    90,
    shape('M45 6Q72 22 74 48Q70 76 45 86Q20 76 16 48Q18 22 45 6Z', '#a8486a') +
      each(
        [
          [24, 66],
          [64, 68],
          [30, 30],
          [62, 34],
          [44, 76],
        ],
        ([x, y]) => dot(x, y, 11, '#ffffff'),
      ),
  );
/**
 * The creases end on corners of the outline, so a corner that moves must take its crease along.
 */
export const paperBall = (): Picture =>
  drawing(
    64,
    60,
    shape('M10 20L24 6L42 4L58 18L60 38L48 54L28 58L10 48L4 34Z', '#fff3b8') +
      line('M24 6L30 24L10 20M30 24L50 26L42 4M50 26L60 38M30 24L26 42L4 34M26 42L48 54M26 42L28 58M50 26L44 40L48 54', '#d6b85a', 3),
  );

/** Every lamp is on, and still it is red outside. */
export const parlour = (): Picture =>
  room({
    wall: '#eeb56a',
    floor: '#a8623f',
    skirting: '#ffe0ad',
    paper: 'stripes',
    at: [
      hung(window('red', { frame: '#fff0d0' }), -196, 180, 1.14),
      hung(curtains(0.7, '#b8344a', 330, 320), -196, 188),
      hung(ceilingLamp(true, '#ff8a5c'), 96, 384),
      hung(frame(heroine.bust('happy'), 116, 116, '#b8344a'), 62, 222),
      hung(frame(icon('hibiscus'), 96, 96, '#8f5429'), 180, 256),
    ],
    furniture: [stood(floorLamp(true, '#ffd36e'), 322, 0.96), stood(sofa('#b8344a'), -6, 0.82)],
  });
/**
 * Both states come from the same call with the same colour, so swapping them looks like a door
 * opening and not like another cupboard.
 */
export const cupboard = (open: boolean): Picture => cabinet(open, '#c9803f');

/**
 * The legs are painted before the top, which hides their upper ends. Two equal ovals 8 apart give
 * the top its thickness.
 */
export const coffeeTable = (): Picture =>
  drawing(
    250,
    110,
    oval(125, 100, 116, 9, palette.shade, 'opacity=".16"') +
      box(36, 40, 16, 60, 6, '#6b3a24') +
      box(198, 40, 16, 60, 6, '#6b3a24') +
      oval(125, 42, 122, 28, '#7a4429') +
      oval(125, 34, 122, 28, '#b06a3f'),
  );

/**
 * Drawn on the same 300 by 300 canvas as yellowMoon, with a radius of 146 that leaves 4 units of
 * margin.
 */
export const redMoon = (): Picture => {
  // Each entry is x, y and radius. The const assertion keeps them as triples, so that all three
  // can be unpacked as numbers.
  const craters = [
    [96, 90, 30],
    [196, 120, 20],
    [130, 190, 24],
    [206, 204, 14],
    [70, 166, 12],
  ] as const;
  // The face goes on after the craters, because the right brow crosses the one at 196, 120. The
  // mouth ends at 244 and peaks at 122 + 107 = 229, so it turns down, while the yellow moon's dips
  // from 178 to 197 and smiles.
  return drawing(
    300,
    300,
    dot(150, 150, 146, '#f0352c') +
      each(craters, ([x, y, r]) => dot(x, y, r, '#c8202a')) +
      line('M96 244Q150 214 204 244', '#8f1220', 9) +
      line('M96 124L126 138M204 124L174 138', '#8f1220', 9),
  );
};
/** In a better mood. */
export const yellowMoon = (): Picture =>
  drawing(
    300,
    300,
    dot(150, 150, 146, '#ffd83e') +
      each(
        [
          [84, 80, 26],
          [220, 96, 18],
          [220, 214, 22],
          [74, 204, 14],
        ],
        ([x, y, r]) => dot(x, y, r, '#f2b92c'),
      ) +
      line('M98 136Q110 122 122 136M178 136Q190 122 202 136M110 178Q150 216 190 178', '#8f5a12', 9),
  );
/**
 * The colour has to start with a hash, which slice drops, since a second hash would break the url
 * reference. Putting the colour in the id keeps the violet and the pale yellow halo of chapter two
 * apart. The glow holds its strength out to half the radius, 129, and fades to nothing at 258.
 */
export const halo = (colour: string): Picture =>
  drawing(
    520,
    520,
    `<defs><radialGradient id="halo${colour.slice(1)}"><stop offset=".5" stop-color="${colour}" stop-opacity=".95"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs><circle cx="260" cy="260" r="258" fill="url(#halo${colour.slice(1)})"/>`,
  );

/**
 * The rectangle and the circle form one path, and the even-odd rule leaves the circle open so that
 * the sky shows through. The inner ring covers radii 267 to 285 and so hides the cut edge at 270.
 * Chapter two centres the moon behind this hole, so moving one means moving the other.
 */
export const eyepiece = (): Picture =>
  scenery(
    shape(`M0 0H${width}V${height}H0ZM360 400A270 270 0 1 0 360 940A270 270 0 1 0 360 400Z`, '#2b1826', 'fill-rule="evenodd"') +
      `<circle cx="360" cy="670" r="276" fill="none" stroke="#d9a24a" stroke-width="18"/><circle cx="360" cy="670" r="288" fill="none" stroke="#7a4a24" stroke-width="8"/>`,
  );
/**
 * The stars keep clear of the middle, where the moon goes. The nearest, at 120, 450, is about 234
 * from the centre, well outside even the enlarged yellow moon. Their radii cycle through 3, 4 and
 * 5.
 */
export const redSky = (): Picture =>
  drawing(
    600,
    600,
    box(0, 0, 600, 600, 0, '#3a0f26') +
      each(
        [
          [90, 130],
          [500, 110],
          [470, 480],
          [120, 450],
          [300, 60],
          [540, 300],
          [60, 300],
        ],
        ([x, y], i) => dot(x, y, 3 + (i % 3), '#ffd0c0'),
      ),
  );

/**
 * The darker disc lies 10 lower and shows as the thickness of the button. The highlight turns
 * about its own centre, so 48 and 34 have to change in both places.
 */
export const colourButton = (colour: string): Picture =>
  drawing(
    130,
    136,
    dot(65, 72, 62, darker(colour, 0.4)) + dot(65, 62, 62, colour) + oval(48, 34, 24, 11, '#ffffff', 'opacity=".45" transform="rotate(-24 48 34)"'),
  );
/**
 * The stroke covers radii 64 to 74, so it circles the button's face of radius 62 without touching
 * it. That face sits 6 above the middle of its canvas, which is why chapter two raises the ring by
 * 6.
 */
export const pressedRing = (): Picture => drawing(150, 150, `<circle cx="75" cy="75" r="69" fill="none" stroke="#ffffff" stroke-width="10"/>`);

/** Each actor goes home with his supper in a box. */
export const offDuty = (who: Person): Picture => who.whole('happy', 'carrying', icon('bento-box', 110));

/** What is drawn below the rules. */
export const forbidden = (): Picture =>
  drawing(
    420,
    230,
    inset(window('red', { frame: '#e8c793' }), 20, 10, 180) +
      inset(frontDoor('#b04a3f'), 258, 0, 122) +
      each([110, 319], (x) => line(`M${x - 62} 44L${x + 62} 176M${x + 62} 44L${x - 62} 176`, '#f0302c', 13)),
  );
/**
 * Uses the same plush and the same two icons as the search in chapter two, so the player can
 * recognise them there.
 */
export const sorryRabbit = (): Picture =>
  drawing(
    420,
    220,
    inset(plush(), 40, 10, 150) +
      inset(icon('scissors'), 186, 66, 84) +
      inset(icon('sunglasses'), 290, 40, 110) +
      line('M300 150Q346 190 390 150', '#c98a5a', 6, 'stroke-dasharray="3 15"'),
  );
/**
 * Colours mix here as light does, not as paint: red and green give yellow, red and blue give
 * violet. The red, green and blue match the buttons under the telescope, and the violet matches
 * the halo there, so a shade changed in one place must change in the other.
 */
export const mixtures = (): Picture => {
  // Lays out one row around the height y, with the result drawn larger, at radius 44 against 36.
  const sum = (y: number, one: string, other: string, both: string) =>
    dot(60, y, 36, one) +
    line(`M112 ${y}H140M126 ${y - 14}V${y + 14}`, '#4a2b14', 8) +
    dot(192, y, 36, other) +
    line(`M246 ${y - 8}H276M246 ${y + 8}H276`, '#4a2b14', 8) +
    dot(336, y, 44, both);
  // With a largest radius of 44 the rows span 10 to 98 and 120 to 208, so both fit within 220
  // without meeting.
  return drawing(400, 220, sum(54, '#f0302c', '#3fb84f', '#ffd83e') + sum(164, '#f0302c', '#3f7fe8', '#b05cff'));
};

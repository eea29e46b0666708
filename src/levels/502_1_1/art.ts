/*
 * Draws the pictures for a hospital lift at midnight: its walls from inside and outside, the
 * corridors behind the doors, the people, the odd things about them, and the endings. Drawings are
 * put together as SVG text from small shape helpers, in painting order, so a later piece covers an
 * earlier one. Cabin and lobby go through the same wall, floor and darkness helpers and share one
 * set of door measures, which keeps the opening in the same place in both. The people are
 * constants that other code poses and hangs things on.
 */
import { nurse as anyNurse, doctor as surgeon } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { lighter, shaded } from '../../art/palette';
import { type Person, type Pose, type PoseName, person } from '../../art/people';
import { PLACE, scenery } from '../../art/places';
import { silhouette } from '../../art/treatments';
import type { Picture } from '../../engine';

const { width, height } = PLACE;
const STEEL = '#a7bdb6';
/**
 * Shared by the lit floor knob and the lit call button, so the two glow alike.
 */
const RED = '#ff4a3a';

// --- the lift ------------------------------------------------------------------------------------------------------------

/** Where the doors are, in the units of a place: they count from its upper left. */
const DOOR = { left: 146, right: 574, top: 560, foot: 1020 } as const;

/** A wall with a way through for the doors. */
const walled = (wall: string, more: string): string => {
  // The path holds two rectangles, the wall and the doorway. Under the even-odd rule their overlap
  // stays unpainted, so whatever lies behind the picture shows through. Both end 8 units below
  // foot, exactly where the tiles begin.
  const { left, right, top, foot } = DOOR;
  // What is passed as more comes after the wall but before the door frame, so the frame stays on
  // top. The frame line is 18 wide and runs 8 outside the opening, so it reaches 1 unit into it
  // and covers the cut edge. The dark boxes above are centred on x 360, midway between 146 and
  // 574.
  return (
    shape(`M0 0H${width}V${foot + 8}H0ZM${left} ${top}V${foot + 8}H${right}V${top}Z`, wall, 'fill-rule="evenodd"') +
    more +
    line(`M${left - 8} ${foot}V${top - 8}H${right + 8}V${foot}`, '#5f7a73', 18, 'style="stroke-linecap:butt"') +
    box(290, top - 98, 140, 72, 12, '#241a1e') +
    box(296, top - 92, 128, 60, 8, '#3a1518')
  );
};

/**
 * The cross joints lie 62, 90, 120 and 150 units apart on the way down, and the long joints spread
 * out from the middle one at x 360; together they make the floor seem to come nearer. The
 * outermost two end at x -240 and 960, so they leave the picture at its sides.
 */
const tiles = (floor: string): string =>
  shape(`M0 ${DOOR.foot + 8}H${width}V${height}H0Z`, floor) +
  line(
    `M0 ${DOOR.foot + 70}H720M0 ${DOOR.foot + 160}H720M0 ${DOOR.foot + 280}H720M0 ${DOOR.foot + 430}H720M360 ${DOOR.foot + 8}V${height}M250 ${DOOR.foot + 8}L40 ${height}M470 ${DOOR.foot + 8}L680 ${height}M130 ${DOOR.foot + 8}L-240 ${height}M590 ${DOOR.foot + 8}L960 ${height}`,
    lighter(floor, 0.14),
    4,
  );

/** Darkness all around the doors. */
const night = (): string =>
  `<defs><radialGradient id="night" cx=".5" cy=".46" r=".62" gradientTransform="translate(-.5 0) scale(2 1)"><stop offset=".25" stop-color="#0b2a30" stop-opacity="0"/><stop offset="1" stop-color="#0b2a30" stop-opacity=".75"/></radialGradient></defs>` +
  shape(`M0 0H${width}V${height}H0ZM${DOOR.left} ${DOOR.top}V${DOOR.foot}H${DOOR.right}V${DOOR.top}Z`, 'url(#night)', 'fill-rule="evenodd"');

/**
 * Radius 17 under radius 13 leaves a rim of 4. In the cabin's panel one knob is lit, in row 2 and
 * column 1: x 666, y 682 + 2 * 46 = 774.
 */
const knob = (x: number, y: number, lit: boolean): string => dot(x, y, 17, '#5f7a73') + dot(x, y, 13, lit ? RED : '#e3ece8');

/** From within: rails, a panel full of floors, and a lamp that has seen better nights. */
export const cabin = (): Picture =>
  scenery(
    walled(
      STEEL,
      shape(`M0 0H60V${DOOR.foot + 8}L0 ${DOOR.foot + 60}ZM720 0H660V${DOOR.foot + 8}L720 ${DOOR.foot + 60}Z`, '#8aa39b') +
        box(190, 396, 340, 26, 13, '#eafff4') +
        shape('M200 422H520L600 470H120Z', '#eafff4', 'opacity=".25"') +
        line('M-6 868H50M670 868H726', '#dfeae5', 16) +
        box(600, 650, 92, 250, 14, '#c8d6d0') +
        each(5, (row) => each([626, 666], (x, i) => knob(x, 682 + row * 46, row === 2 && i === 1))),
    ) +
      tiles('#6f8c84') +
      night(),
  );

/**
 * Hangs on the lobby wall at x 606, to the right of the doors, which end at 574. It goes in before
 * the darkness, so it is dimmed with the wall.
 */
const wayOut = (): Picture => drawing(100, 60, box(0, 0, 100, 60, 10, '#1f9a5f') + line('M22 30H70M56 16L72 30L56 44', '#eafff4', 9));

/** The ground floor of the hospital, at midnight. */
export const lobby = (): Picture =>
  scenery(
    walled(
      '#9cc4b2',
      box(0, 760, DOOR.left, 268, 0, '#7fae9b') +
        box(DOOR.right, 760, width - DOOR.right, 268, 0, '#7fae9b') +
        box(0, 750, DOOR.left, 14, 0, '#e4f1ea') +
        box(DOOR.right, 750, width - DOOR.right, 14, 0, '#e4f1ea') +
        box(16, 520, 104, 150, 8, '#e4f1ea') +
        box(26, 530, 84, 130, 4, '#24345c') +
        dot(82, 566, 18, '#fff3c4') +
        dot(90, 560, 15, '#24345c') +
        line('M68 530V660M26 596H110', '#e4f1ea', 6),
    ) +
      tiles('#5f8476') +
      inset(wayOut(), 606, 540) +
      night(),
  );

/** One wing of the doors. */
export const wing = (side: 1 | -1): Picture =>
  drawing(
    214,
    464,
    box(0, 0, 214, 464, 0, '#cfdcd7') +
      box(16, 18, 182, 428, 8, '#dde8e3') +
      line(side > 0 ? 'M150 60V400' : 'M64 60V400', '#eef6f2', 18) +
      box(side > 0 ? 0 : 210, 0, 4, 464, 0, '#7f978f'),
  );

/** Rolled down over the doors until somebody calls. */
export const shutter = (): Picture =>
  drawing(428, 464, box(0, 0, 428, 464, 0, '#8f9fa6') + each(14, (i) => box(0, i * 33, 428, 6, 0, '#74858d')) + box(0, 440, 428, 24, 0, '#5c6b72'));

/** Watches, and tells nobody. */
export const camera = (): Picture =>
  drawing(90, 56, line('M10 0V24H30', '#5f7a73', 9) + box(26, 8, 56, 34, 8, '#e3ece8') + dot(74, 25, 12, '#2b2433') + dot(74, 25, 5, '#5fa8e0'));

/**
 * Only colours depend on lit, so one state can replace the other without a jump. The rim is
 * centred 3 lower than the face: it shows 1 unit above it and 7 below, which makes the button
 * stand out.
 */
export const callButton = (lit: boolean): Picture =>
  drawing(
    96,
    150,
    box(0, 0, 96, 150, 18, '#5f7a73') +
      box(6, 5, 84, 138, 14, '#e3ece8') +
      dot(48, 74, 36, lit ? '#a81f1a' : '#7f978f') +
      dot(48, 71, 32, lit ? RED : '#ffffff') +
      shape('M48 50L68 84H28Z', lit ? '#fff3c4' : '#5f7a73'),
  );

/**
 * The tip is at x 35, half of the width of 70, so the arrow points straight down.
 */
export const arrow = (): Picture =>
  drawing(70, 90, shape('M22 4H48V44H66L35 86L4 44H22Z', '#ffc83d', 'stroke="#4a2b14" stroke-width="6" stroke-linejoin="round"'));

/**
 * Wall, floor and lamp, in that order, since hall unpacks them by position. The keys are the only
 * names hall accepts, so a new corridor needs just a new row here.
 */
const halls = {
  ward: ['#b4d6c6', '#86ab9b', '#eafff4'],
  clinic: ['#a9c9d2', '#7f9fae', '#e4f8ff'],
  theatre: ['#a5b5a0', '#76887a', '#f2ffd9'],
  dawn: ['#ffe3b0', '#d9b58a', '#fff8dc'],
  hell: ['#7a2430', '#4a1420', '#ff8a4a'],
} as const;

/** What is seen of a corridor when the doors open. */
export const hall = (which: keyof typeof halls): Picture => {
  // The far wall is the rectangle from (110, 76) to (330, 330), and ceiling, sides and floor all
  // meet at its corners; to move one corner, change each path that names it. Depth comes from
  // shading the one wall colour more and more: 0.08 for the sides, 0.16 for the ceiling, 0.28 and
  // 0.4 for the door at the end.
  const [wall, floor, lamp] = halls[which];
  // The door opening is 428 by 460, filled by two wings of 214 each. A corridor of 440 by 470 is a
  // little larger, so its edges can stay behind the frame.
  return drawing(
    440,
    470,
    box(0, 0, 440, 470, 0, wall) +
      shape('M0 0H440L330 76H110Z', shaded(wall, 0.16)) +
      shape('M0 0L110 76V330L0 396ZM440 0L330 76V330L440 396Z', shaded(wall, 0.08)) +
      shape('M0 396L110 330H330L440 396V470H0Z', floor) +
      box(182, 26, 76, 14, 7, lamp) +
      box(178, 176, 84, 154, 0, shaded(wall, 0.28)) +
      box(186, 184, 68, 146, 0, shaded(wall, 0.4)) +
      line('M20 260L104 226M420 260L336 226', lighter(wall, 0.4), 7),
  );
};

// --- who is about --------------------------------------------------------------------------------------------------------

export const hero = person({ hair: 'undercut', clothes: 'jacket', colour: '#ffb938', second: '#4a5a86', hat: 'beanie', hatColour: '#e8564a' });
/**
 * Only what belongs to the body and clothes is set here; the bare feet and the thread are pictures
 * of their own that a scene hangs on him.
 */
export const patient = person({
  hair: 'spiky',
  hairColour: '#3a4048',
  skin: '#e3efea',
  clothes: 'patient',
  colour: '#6f9ad8',
  extras: ['darkRings'],
});
/**
 * The skin colour is repeated in nailedHand, so change both or the hand among the finds will no
 * longer look like hers.
 */
export const nurse = anyNurse.with({ hairColour: '#2b2433', skin: '#f7e6e0', colour: '#ff8fb0' });
/**
 * The glove colour is repeated in bloodyGlove and has to be kept the same there.
 */
export const doctor = surgeon.with({ hair: 'sideCombed', extras: ['darkRings', 'glasses'], gloves: ['rubber', '#cfe6f2'] });

/** Porridge, still warm. */
export const flask = (): Picture =>
  drawing(
    70,
    92,
    line('M12 34Q12 4 35 4Q58 4 58 34', '#8b93a7', 6) +
      box(6, 28, 58, 60, 12, '#e8564a') +
      box(2, 24, 66, 16, 8, '#c22f3c') +
      oval(35, 62, 17, 13, '#fff3c4') +
      line('M28 62H42M35 55V69', '#e8564a', 5),
  );

/**
 * Two feet, centred on x 32 and 92, from one recipe; the index i tells which way round the toes
 * go.
 */
export const bareFeet = (): Picture =>
  drawing(
    124,
    46,
    each([32, 92], (x, i) => {
      // Each entry is x, y and radius. The largest toe comes first, and the sign of d is turned
      // for the left foot, so it lands at 32 + 19 = 51 there and at 92 - 19 = 73 on the right: the
      // big toes face each other. The radii fall from 8 to 8 - 4 * 0.9 = 4.4.
      const toes = [-19, -9, 0, 9, 18].map((d, k) => [x + (i ? d : -d), 32 - Math.abs(k - 1), 8 - k * 0.9] as const);
      // The toes are gone through twice, first the outlines, 2 wider, and then the fills. They
      // overlap, so in a single pass the outline of one toe would cut across its neighbour.
      return (
        shape(`M${x - 25} 36Q${x - 26} 4 ${x} 4Q${x + 26} 4 ${x + 25} 36Z`, '#8fb0b8') +
        shape(`M${x - 21} 34Q${x - 22} 8 ${x} 8Q${x + 22} 8 ${x + 21} 34Z`, '#cfe3e4') +
        each(toes, ([tx, ty, r]) => dot(tx, ty, r + 2, '#8fb0b8')) +
        each(toes, ([tx, ty, r]) => dot(tx, ty, r, '#dff0ef') + dot(tx, ty + 1.5, r * 0.45, '#9fc3e8'))
      );
    }),
  );

/** Tied to a wrist, and to something out of sight. */
export const thread = (): Picture =>
  drawing(
    150,
    90,
    line('M22 22Q70 84 146 50', '#e0302c', 6) +
      `<ellipse cx="20" cy="20" rx="16" ry="11" fill="none" stroke="#e0302c" stroke-width="7"/>` +
      dot(28, 34, 7, '#ffc83d'),
  );

/** What is written on his back. */
export const frozen = (): Picture => drawing(104, 70, box(0, 0, 104, 70, 8, '#4f9dde') + box(5, 5, 94, 60, 5, '#e4f8ff'));

/**
 * Each print is drawn around its own origin and only then moved, turned and, with side -1,
 * mirrored; the sides run -1, 1, -1, so the feet alternate. The toes shrink from 4.6 to 2.6 and
 * drop along a curve: i * i * 0.6 adds 0, 0.6, 2.4, 5.4 and 9.6 to y.
 */
export const footprints = (): Picture =>
  drawing(
    140,
    96,
    each(
      [
        [24, 62, 14, -1],
        [68, 38, 18, 1],
        [112, 60, 14, -1],
      ],
      ([x, y, turn, side]) =>
        moved(
          x,
          y,
          shape('M-10 -6Q-14 -20 0 -21Q14 -20 10 -4Q6 6 8 16Q8 27 -1 27Q-10 27 -9 14Q-8 4 -10 -6Z', '#2f7f9f') +
            each([-12, -5, 2, 8, 13], (d, i) => dot(d, -28 + i * i * 0.6, 4.6 - i * 0.5, '#2f7f9f')) +
            line('M-3 -14Q-4 -4 -2 2', '#8fd3ea', 3),
          `rotate(${turn}) scale(${side} 1)`,
        ),
    ),
  );

/** With its back to the front: pin, and the words from behind. */
export const badge = (): Picture =>
  drawing(74, 56, box(0, 0, 74, 56, 9, '#8b93a7') + box(4, 4, 66, 48, 6, '#f4f4f7') + line('M16 14H58', '#8b93a7', 5) + dot(16, 14, 5, '#5c6478'));

/** Of a hand that waves. */
export const nails = (): Picture =>
  drawing(
    90,
    80,
    each([-52, -24, 0, 24, 54], (turn, i) =>
      moved(
        45,
        76,
        shape(`M-6 -24Q-5 ${i === 4 ? -58 : -72} 0 -74Q5 ${i === 4 ? -58 : -72} 6 -24Z`, '#d8203a') + line('M-1 -34V-60', '#ff9fb0', 2.5),
        `rotate(${turn})`,
      ),
    ),
  );

/**
 * The needle points right and ends at x 146. A holder that hangs it by anchorX 0.45 grips it at
 * 0.45 * 150 = 67.5, on the barrel, which runs from 36 to 106; keep that in mind when changing the
 * width. The rust spots come last so that they lie over every part.
 */
export const syringe = (): Picture =>
  drawing(
    150,
    54,
    line('M104 27H146', '#9a6a3c', 5) +
      box(36, 10, 70, 34, 7, '#dff2f0') +
      box(60, 14, 44, 26, 4, '#9ad84f') +
      line('M50 12V22M64 12V22M78 12V22M92 12V22', '#5c6478', 3) +
      box(12, 21, 26, 12, 3, '#b4bccb') +
      box(2, 8, 12, 38, 5, '#8b93a7') +
      each(
        [
          [44, 34, 7],
          [98, 18, 8],
          [76, 38, 5],
          [8, 16, 5],
          [112, 27, 6],
        ],
        ([x, y, r]) => dot(x, y, r, '#a8582a', 'opacity=".85"'),
      ),
  );

/**
 * The coordinates belong to a square of 100, and size sets only how large the result is. The wall
 * uses the default of 96, and the close-up asks for 250.
 */
export const stoppedClock = (size = 96): Picture =>
  drawing(
    100,
    100,
    dot(50, 50, 48, '#4a5468') +
      dot(50, 50, 40, '#fffdf0') +
      line('M50 16V22M50 78V84M16 50H22M78 50H84', '#4a5468', 5) +
      line('M50 50V24M50 50L48 32', '#2b2433', 6) +
      dot(50, 50, 5, '#e0302c') +
      line('M62 62l12 12M74 62l-12 12', '#e0302c', 5),
  ).sized(size);

/**
 * Here x is the middle between the eyes, which stand 17 to each side: shade passes 131, so they
 * are at 114 and 148. They are layered over the finished silhouette, because anything included in
 * it would turn dark as well.
 */
const eyes = (x: number, y: number, colour: string): string => each([-17, 17], (d) => oval(x + d, y, 10, 7, colour) + dot(x + d, y, 3, '#2b1420'));
/** A dark shape with glowing eyes. */
export const shade = (of: Person, pose: PoseName | Pose, glow: string): Picture =>
  layered(silhouette(of.whole('calm', pose), '#26303c'), eyes(131, 146, glow));

/** Its printed smile hangs upside down. */
export const mask = (): Picture =>
  drawing(
    124,
    66,
    line('M16 20L2 4M108 20L122 4', '#ffffff', 5) +
      shape('M14 14Q62 -4 110 14L104 50Q62 76 20 50Z', '#7fc8e8') +
      line('M22 26Q62 12 102 26', '#b8e4f5', 4) +
      shape('M34 48Q62 16 90 48Q62 38 34 48Z', '#d8353a') +
      shape('M44 41Q62 28 80 41L74 38H50Z', '#ffffff'),
  );

/**
 * Used both on the doctor's hand in the scene and on the glove among the finds, so a change here
 * shows in both.
 */
export const ketchup = (): Picture =>
  drawing(
    64,
    60,
    dot(24, 26, 14, '#d8202a') +
      dot(42, 18, 9, '#d8202a') +
      dot(44, 38, 11, '#d8202a') +
      line('M24 34V54M44 42V56', '#d8202a', 7) +
      dot(20, 21, 4, '#ff7a70'),
  );

/**
 * The red arc has sweep flag 0: it runs from the right over the top to the left, and its arrowhead
 * sits at the left end. It therefore points against the clock, as the caption of this find says.
 */
export const wristwatch = (size = 76): Picture =>
  drawing(
    80,
    80,
    box(26, 0, 28, 80, 6, '#6b4a34') +
      dot(40, 40, 32, '#ffc83d') +
      dot(40, 40, 25, '#fffdf0') +
      line('M40 40V24M40 40L30 46', '#2b2433', 5) +
      line('M54 30A18 18 0 0 0 28 27M28 27l1 -9M28 27l9 1', '#e0302c', 4),
  ).sized(size);

/** A sheet on a wall; what it says can be read from nearby. */
export const sheet = (colour: string, face?: Picture): Picture =>
  drawing(
    96,
    124,
    box(0, 4, 96, 120, 5, shaded(colour, 0.25)) +
      box(0, 0, 96, 120, 5, colour) +
      box(10, 10, 76, 16, 3, '#e0302c') +
      (face ? box(22, 32, 52, 50, 3, '#c9e2f5') + inset(face, 24, 32, 48) : line('M14 42H82M14 56H82M14 70H60', '#6b7390', 5)) +
      line('M14 96H82M14 108H60', '#8b93a7', 4) +
      dot(48, 4, 6, '#4f9dde'),
  );

/** The same, to be read. */
export const page = (colour: string): Picture =>
  drawing(
    500,
    620,
    box(0, 12, 500, 608, 16, shaded(colour, 0.3)) +
      box(0, 0, 500, 606, 16, colour) +
      box(24, 24, 452, 92, 10, '#e0302c') +
      dot(250, 6, 13, '#4f9dde'),
  );

/** For a row of finds. */
export const nailedHand = (): Picture => drawing(90, 96, oval(45, 76, 22, 18, '#f7e6e0') + inset(nails(), 0, 0));
/**
 * The palm follows the fingers and hides their lower ends, and the stain goes over both. The size
 * equals that of nailedHand, so the two sit alike in a row.
 */
export const bloodyGlove = (): Picture =>
  drawing(90, 96, line('M30 60V22M45 56V14M60 60V22M72 66L82 46', '#cfe6f2', 14) + box(20, 50, 56, 42, 14, '#cfe6f2') + inset(ketchup(), 20, 40, 50));

// --- how it ends ---------------------------------------------------------------------------------------------------------

export const crashed = (): Picture => {
  // Twenty-four corners, 15 degrees apart, alternate between a long and a short radius and give a
  // star of twelve points. The callback returns path commands, and the Z added below closes the
  // outline.
  const spikes = each(24, (i) => {
    // Even corners are the tips. Corner 0 lands at (650, 330), corner 1 at (514, 369) and corner 6
    // at (330, 586).
    const [r, a] = [i % 2 ? 190 : 320, (i * Math.PI) / 12];
    // Only the first corner may be an M, or the path would fall into pieces. The factor 0.8
    // flattens the star, so it reaches 256 up and down but 320 sideways. Half of the 18-wide
    // stroke adds 9, so the right tip ends at 659, just within the 660 of the drawing.
    return `${i ? 'L' : 'M'}${(330 + r * Math.cos(a)).toFixed(0)} ${(330 + r * Math.sin(a) * 0.8).toFixed(0)}`;
  });
  return drawing(
    660,
    660,
    shape(`${spikes}Z`, '#ffc83d', 'stroke="#e8453c" stroke-width="18" stroke-linejoin="round"') + dot(330, 330, 150, '#fff3c4'),
  );
};

/**
 * The darker oval lies 8 lower than the light one and shows as the edge of the table top. The
 * bowls are placed evenly about the middle at x 340, two on each side, with a wider gap between
 * the inner ones. The legs start at y 84, near the lower edge of the top, and run to the full
 * height of 230.
 */
export const breakfast = (): Picture =>
  drawing(
    680,
    230,
    oval(340, 50, 336, 46, '#b9743f') +
      oval(340, 42, 336, 44, '#e3b07c') +
      each(
        [90, 230, 450, 590],
        (x) =>
          oval(x, 46, 44, 10, '#c98a5c') +
          shape(`M${x - 40} 20H${x + 40}Q${x + 36} 50 ${x} 50Q${x - 36} 50 ${x - 40} 20Z`, '#5c9fe0') +
          oval(x, 20, 40, 9, '#fffdf0'),
      ) +
      each([130, 510], (x) => box(x, 84, 40, 146, 0, '#8f5429')),
  );

/** Lies over a change of scene. */
export const light = (): Picture => drawing(16, 16, box(0, 0, 16, 16, 0, '#fff8dc'));

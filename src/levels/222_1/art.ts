/*
 * Draws the level's pictures as SVG markup: the town, the cars, the old lady in layers, the things
 * she borrows and the marks they leave. Helpers return strings that are joined in painting order,
 * so later shapes cover earlier ones, and drawing or scenery turns the result into a Picture. The
 * town is laid out in level units with y pointing up, which across and down convert; the smaller
 * pictures count from their own top left corner. Shared constants such as PIVOT, LENGTH and GREEN
 * keep pictures in step that replace or touch one another.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { lighter, palette, shaded } from '../../art/palette';
import { type Mood, type PoseName, person } from '../../art/people';
import { down, PLACE, scenery, stood } from '../../art/places';
import { bush, towerBlock, tree } from '../../art/things/city';
import type { Picture } from '../../engine';

const { width } = PLACE;
/**
 * Level x counts from the middle and picture x from the left edge, so level 0 lands at half the
 * width. Only positions may pass through here, not widths: area converts its left edge but takes
 * right - left as it stands. Its top must be the larger number, since the height is top - bottom.
 */
const across = (x: number): number => width / 2 + x;
/** A rectangle by its left, top, right and bottom, in the units of the level. */
const area = (left: number, top: number, right: number, bottom: number, radius: number, fill: string, more = '') =>
  box(across(left), down(top), right - left, top - bottom, radius, fill, more);

/** Where the road lies, in the units of the level: between the two kerbs. */
export const ROAD = { top: -102, bottom: -266 } as const;
/** What the swing hangs from, on the roof of the nursery school. */
export const PIVOT = { x: -308, y: 336 } as const;

// --- the town --------------------------------------------------------------------------------------------------------

const pane = (x: number, y: number, wide: number, high: number, fill = '#bfe9fa') =>
  area(x - wide / 2 - 7, y + high / 2 + 7, x + wide / 2 + 7, y - high / 2 - 7, 6, '#ffffff') +
  area(x - wide / 2, y + high / 2, x + wide / 2, y - high / 2, 3, fill);

/**
 * The legs of the swing frame come first because they run down to 120, where the roof band from
 * 130 to 112 then hides their ends. The coloured blocks on the roof are 14 wide and 27 apart, and
 * i % 3 takes them through the three colours twice. The frame's top is PIVOT, from which the
 * template also hangs the swings.
 */
const nursery = () =>
  line(
    `M${across(PIVOT.x)} ${down(PIVOT.y)}L${across(-350)} ${down(120)}M${across(PIVOT.x)} ${down(PIVOT.y)}L${across(-262)} ${down(120)}`,
    '#ff8a5c',
    11,
  ) +
  line(`M${across(-335)} ${down(196)}H${across(-277)}`, '#ffb938', 8) +
  dot(across(PIVOT.x), down(PIVOT.y), 10, '#ffb938') +
  area(-372, 122, -212, -40, 0, '#ffe08a') +
  area(-372, 130, -206, 112, 6, '#ff7f6b') +
  each(6, (i) => area(-368 + i * 27, 150, -354 + i * 27, 128, 5, ['#5fb8f0', '#7ed06a', '#ff9fc0'][i % 3] as string)) +
  pane(-326, 18, 44, 44) +
  area(-276, 40, -226, -40, 24, '#5fb8a8') +
  dot(across(-236), down(-6), 4, '#ffffff');

/**
 * The awning is eight stripes of 32 units, from -198 to 58. Under each stripe sits a dot of radius
 * 16 in the same colour, centred on the stripe's lower edge at 84, which gives the scalloped hem.
 * Stripe and dot must use the same parity of i, or the hem would change colour against its stripe.
 */
const flats = () =>
  area(-204, 306, 62, -40, 0, '#f3a98c') +
  area(-212, 318, 70, 298, 6, '#c9705a') +
  pane(-142, 226, 62, 74) +
  area(-184, 190, -100, 178, 5, '#8f5a4a') +
  each(
    [-166, -142, -118],
    (x, i) => dot(across(x), down(198), 13, ['#5fbf4c', '#3f9a3a', '#5fbf4c'][i] as string) + dot(across(x), down(204), 5, '#ff6f91'),
  ) +
  // The shop below.
  area(-198, 132, 56, -40, 0, '#fff1dc') +
  area(-204, 158, 62, 112, 8, '#3f8fb8') +
  each(
    8,
    (i) =>
      area(-198 + i * 32, 112, -166 + i * 32, 84, 0, i % 2 ? '#ffffff' : '#ff8a5c') +
      dot(across(-182 + i * 32), down(84), 16, i % 2 ? '#ffffff' : '#ff8a5c'),
  ) +
  area(-186, 66, -84, -40, 4, '#9fd3e6') +
  area(-70, 66, 46, -10, 4, '#9fd3e6') +
  line(`M${across(-135)} ${down(62)}V${down(-40)}`, '#ffffff', 6) +
  line(`M${across(-60)} ${down(30)}L${across(-30)} ${down(60)}`, '#e2f6fd', 9);

/** Stands there from the start, though she uses it only on her way back. */
const footbridge = () => {
  // Gives a point as path data and moves it 36 to the left, so this one number shifts the stairs,
  // the deck and both rails together. The two pillars use area and do not follow it.
  const at = (x: number, y: number) => `${across(x - 36)} ${down(y)}`;
  // The handrail runs 44 above the deck and falls 132 over 220, a slope of 0.6. The posts stand 22
  // apart and so drop 13.2 each time, which keeps their feet on the deck's edge and their tops on
  // the rail. A change to the slope has to be made in both numbers and in the deck's corners.
  const rail = (x: number, y: number) =>
    line(`M${at(x, y + 44)}L${at(x + 220, y + 44 - 132)}${each(10, (i) => `M${at(x + i * 22, y - i * 13.2)}v-44`)}`, '#e9f3f5', 5);
  // Painted from back to front: pillars, stairs, far rail, deck, the deck's side, near rail. The
  // far rail has to come before the deck and the near one after its side. The treads step 7 to the
  // left for every 18 down, which is the slant of the stairs' left edge (84 over 216); the right
  // edge is steeper, hence 6.4 there.
  return (
    area(170, 150, 190, -44, 0, '#8fa9b5') +
    area(226, 130, 244, -44, 0, '#7f99a6') +
    // Stairs.
    shape(`M${at(196, 176)}L${at(262, 176)}L${at(186, -40)}L${at(112, -40)}Z`, '#a9c3cc') +
    line(
      each(12, (i) => `M${at(196 - i * 7, 176 - i * 18)}L${at(260 - i * 6.4, 176 - i * 18)}`),
      '#7f99a6',
      4,
    ) +
    rail(262, 176) +
    shape(`M${at(192, 176)}L${at(266, 176)}L${at(486, 44)}L${at(412, 44)}Z`, '#c6d9de') +
    shape(`M${at(192, 176)}L${at(412, 44)}L${at(412, 16)}L${at(192, 148)}Z`, '#8fa9b5') +
    rail(192, 176)
  );
};

/**
 * Each joint starts at the top edge and runs the full depth, moving slant units to the right on
 * the way down. The twelve joints lie 74 apart from -380 to 434, so they start beyond both ends of
 * the paving.
 */
const pavement = (top: number, bottom: number, slant: number) =>
  area(-360, top, 360, bottom, 0, '#f0dcc4') +
  line(
    each(12, (i) => `M${across(-380 + i * 74)} ${down(top)}l${slant} ${top - bottom}`),
    '#dfc6aa',
    4,
  );

/**
 * Order is depth here: sky, distant towers, the houses, the bridge, then the ground. The sky ends
 * at -40, the line on which the houses stand. The kerbs are painted over the paving's edges, and
 * the dashes after the road's surface; a dash is 60 long in every 108, so the seventh runs from
 * 298 to 358.
 */
export const town = (): Picture =>
  scenery(
    `<defs><linearGradient id="noon" x2="0" y2="1"><stop stop-color="#5cc6f2"/><stop offset="1" stop-color="#dff5fb"/></linearGradient></defs><rect width="${width}" height="${down(-40)}" fill="url(#noon)"/>` +
      stood(towerBlock('#a9dbe6', 120, 430), 4, 1, -40) +
      stood(towerBlock('#bcd9f0', 130, 360), 150, 1, -40) +
      stood(towerBlock('#c9d0f2', 150, 400), 300, 1, -40) +
      stood(tree('#8fd36a'), 318, 0.62, -40) +
      nursery() +
      flats() +
      footbridge() +
      stood(bush('#6fc25a'), 316, 0.7, -42) +
      pavement(-38, ROAD.top, 50) +
      area(-360, ROAD.top + 8, 360, ROAD.top - 6, 0, '#b9a08c') +
      area(-360, ROAD.top - 6, 360, ROAD.bottom, 0, '#66708c') +
      each(7, (i) => area(-350 + i * 108, -178, -290 + i * 108, -186, 4, '#f7f3e4')) +
      pavement(ROAD.bottom, -850, 380) +
      line(
        each([-350, -480, -640], (y) => `M0 ${down(y)}H${width}`),
        '#dfc6aa',
        4,
      ) +
      area(-360, ROAD.bottom + 2, 360, ROAD.bottom - 12, 0, '#cdb49e'),
  );

/** Stripes across the road, slanting as the old lady walks. */
export const zebra = (): Picture =>
  drawing(
    520,
    150,
    each(5, (i) => shape(`M${i * 50} ${8 + i * 29}h240l28 17h-240Z`, '#ffffff')),
  );

/**
 * One ray is drawn upright above the disc and turned about the centre at 75, 75; ten turns of 36
 * degrees close the circle. The rays' bases lie 53 from the centre, just clear of the disc's
 * radius of 50.
 */
export const sun = (): Picture =>
  drawing(
    150,
    150,
    each(10, (i) => `<path d="M66 22L75 2L84 22Z" fill="#ffb938" transform="rotate(${i * 36} 75 75)"/>`) +
      dot(75, 75, 50, '#ffd23e') +
      dot(56, 70, 6, palette.text) +
      dot(94, 70, 6, palette.text) +
      line('M60 88Q75 102 90 88', palette.text, 6) +
      oval(46, 86, 8, 5, '#ff9f5a') +
      oval(104, 86, 8, 5, '#ff9f5a'),
  );

export const cloud = (): Picture =>
  drawing(
    150,
    92,
    dot(38, 56, 30, '#ffffff') +
      dot(76, 38, 36, '#ffffff') +
      dot(112, 54, 30, '#ffffff') +
      box(10, 48, 130, 38, 19, '#ffffff') +
      line('M20 78H130', '#cfe6f2', 7) +
      dot(62, 48, 5, palette.text) +
      dot(90, 48, 5, palette.text) +
      line('M70 60q6 6 12 0', palette.text, 4.5),
  );

/** A ray from the sun to the lamps; its right end is at the sun. */
export const beam = (length: number): Picture =>
  drawing(length, 90, shape(`M${length} 37V53L0 90V0Z`, '#fff08a', 'opacity=".85"') + shape(`M${length} 42V48L0 66V24Z`, '#ffffff', 'opacity=".8"'));

/**
 * The two dark glasses are centred 263 and 206 above the lower edge (300 - 37 and 300 - 94). The
 * template puts the red and green lights at exactly these heights, so moving a glass means moving
 * its light as well.
 */
export const lamps = (): Picture =>
  drawing(
    76,
    300,
    box(33, 120, 10, 174, 4, '#5f6a85') +
      box(18, 286, 40, 12, 6, '#4a5470') +
      box(6, 4, 64, 124, 20, '#2f3650') +
      dot(38, 37, 23, '#57303f') +
      dot(38, 94, 23, '#2f5548'),
  );
/**
 * The inner disc has the radius of the dark glass in lamps, 23, and so covers it exactly, while
 * the faint disc of 42 makes the glow around it.
 */
export const lamp = (colour: string): Picture =>
  drawing(90, 90, dot(45, 45, 42, colour, 'opacity=".3"') + dot(45, 45, 23, colour) + dot(38, 37, 6, '#ffffff', 'opacity=".8"'));

/** Where the score stands, over the roofs, with a place for each way. */
export const screen = (): Picture =>
  drawing(
    252,
    172,
    box(34, 140, 12, 32, 0, '#5f6a85') +
      box(206, 140, 12, 32, 0, '#5f6a85') +
      box(0, 0, 252, 152, 14, '#2b3050') +
      box(7, 7, 238, 138, 9, '#3a2f6b') +
      each(8, (i) => box(15 + (i % 4) * 57, 49 + Math.floor(i / 4) * 47, 51, 41, 7, '#574a94')),
  );

// --- the cars --------------------------------------------------------------------------------------------------------

/** Those that drive to the left, and those that drive to the right. */
export const cars: readonly (readonly Picture[])[] = [
  [icon('automobile'), icon('bus'), icon('taxi'), icon('delivery-truck'), icon('sport-utility-vehicle')],
  [icon('taxi'), icon('pickup-truck'), icon('trolleybus'), icon('automobile'), icon('ambulance')],
].map((row) => row.map((car) => car.sized(164)));

// --- the old lady ----------------------------------------------------------------------------------------------------

export const granny = person({
  age: 'child',
  woman: true,
  hair: 'bun',
  hairColour: '#cfcfd8',
  clothes: 'padded',
  colour: '#e2364f',
  second: '#3f9a5a',
  extras: ['wrinkles', 'glasses'],
});
/** After a flight by rocket. */
const sooty = granny.with({ hair: 'shock', hairColour: '#4f4a58', skin: '#8a7a76' });

/** How wide she is drawn in the units of her layers: her feet are then 140 below the top of her hair. */
const WIDTH = 120;
/**
 * Scales by the fixed factor 120 / 260 rather than to a fixed width. A layer 260 wide becomes 120,
 * and a narrower one shrinks in proportion, so heads, trunks and mouths still fit together when
 * they are stacked.
 */
const small = (shown: Picture): Picture => shown.sized((shown.width * WIDTH) / 260);

export const face = (mood: Mood): Picture => small(granny.head(mood));
export const sootyFace = (mood: Mood): Picture => small(sooty.head(mood));
export const mouth = (): Picture => small(granny.mouth());
/** Without a head. */
export const trunk = (pose: PoseName): Picture => small(layered(granny.body(pose), granny.arms(pose)));
export const whole = (mood: Mood, pose: PoseName): Picture => small(granny.whole(mood, pose));

/**
 * Worn and hanging on its hook, the costume takes its colour from here, so both change together.
 */
const GREEN = '#5fc24f';
/**
 * Every entry is x, y and a turn in degrees. The spike is drawn round its own origin, and SVG
 * applies the rightmost transform first, so it is turned before it is moved; the other way round
 * it would swing about the corner of the picture.
 */
const spikes = (d: readonly (readonly [number, number, number])[]) =>
  each(d, ([x, y, turn]) => `<path d="M-14 8L0 -22L14 8Z" fill="#ffb938" transform="translate(${x} ${y}) rotate(${turn})"/>`);

/** A beast that nobody runs over. */
export const dinosaur = (mood: Mood, pose: PoseName): Picture => {
  const within = granny.with({ clothes: 'tracksuit', colour: GREEN, second: GREEN, hair: 'bald', hat: 'hood', hatColour: GREEN });
  // The tail and its spikes go in first, so that she hides where they begin; the crest, the eyes,
  // the teeth and the belly lie over her. All coordinates are in the person's full-size units, and
  // small shrinks the finished stack at once, so new details belong inside layered.
  return small(
    layered(
      shape('M150 300Q230 330 250 250Q262 350 200 364Q160 368 140 346Z', shaded(GREEN, 0.12)),
      spikes([
        [206, 318, 40],
        [236, 290, 70],
      ]),
      within.whole(mood, pose),
      spikes([
        [130, 78, 0],
        [94, 90, -30],
        [166, 90, 30],
      ]),
      dot(104, 98, 8, '#ffffff'),
      dot(156, 98, 8, '#ffffff'),
      dot(105, 99, 4, palette.text),
      dot(155, 99, 4, palette.text),
      shape('M104 117l6 11l6 -11ZM124 114l6 11l6 -11ZM144 117l6 11l6 -11Z', '#ffffff'),
      oval(130, 304, 20, 24, lighter(GREEN, 0.45)),
    ),
  );
};

// --- what there is to borrow -----------------------------------------------------------------------------------------

export const copter = (): Picture =>
  drawing(
    120,
    70,
    box(54, 20, 12, 40, 4, '#f2a53a') +
      oval(60, 62, 18, 7, '#e8862a') +
      oval(31, 16, 31, 10, '#ffd23e') +
      oval(89, 16, 31, 10, '#ffc02e') +
      line('M12 13H46M76 13H108', '#fff2b0', 4) +
      dot(60, 16, 9, '#ff6f5a'),
  );

export const rocket = (): Picture =>
  drawing(
    90,
    190,
    shape('M20 120L2 166L28 152ZM70 120L88 166L62 152Z', '#3f8fd8') +
      shape('M45 2Q78 46 70 156H20Q12 46 45 2Z', '#ff5f52') +
      shape('M45 2Q62 24 67 52H23Q28 24 45 2Z', '#ffd23e') +
      dot(45, 82, 14, '#ffffff') +
      dot(45, 82, 9, '#8fdcf5') +
      box(24, 150, 42, 14, 5, '#4a5470') +
      line('M30 66Q28 100 30 140', '#ff9f8f', 6),
  );
/**
 * Drawn with its wide end at the top and its point at the bottom, because the template hangs it by
 * its upper edge and stretches it downwards.
 */
export const flame = (): Picture =>
  drawing(60, 100, shape('M8 0H52Q62 46 30 98Q-2 46 8 0Z', '#ff8a2c') + shape('M17 0H43Q48 34 30 66Q12 34 17 0Z', '#ffe27a'));

export const spade = (): Picture =>
  drawing(
    60,
    180,
    box(25, 16, 10, 100, 4, palette.wood) +
      `<path d="M14 6H46Q46 30 30 30Q14 30 14 6Z" fill="none" stroke="${palette.woodDark}" stroke-width="8" stroke-linejoin="round"/>` +
      shape('M6 108H54V144Q50 168 30 178Q10 168 6 144Z', '#aab4c8') +
      shape('M30 108H54V144Q50 168 30 178Z', '#8b97b0') +
      box(4, 104, 52, 9, 4, '#dfe6f0'),
  );

export const camera = (): Picture =>
  drawing(
    120,
    84,
    line('M20 78V44H44', '#5f6a85', 10) +
      box(8, 70, 26, 12, 4, '#4a5470') +
      box(36, 18, 70, 40, 10, '#f4f7fb') +
      shape('M28 8H112L106 24H34Z', '#3f8fd8') +
      box(98, 22, 18, 32, 6, '#2f3650') +
      dot(107, 38, 7, '#8fdcf5') +
      dot(50, 44, 5, '#ff4a3c'),
  );

/**
 * The legs at 74 and 116 are also where carrier ties its ropes. It insets this picture at 0, 0 in
 * a drawing of the same width, so the numbers are shared and the legs cannot move alone.
 */
export const drone = (): Picture =>
  drawing(
    190,
    74,
    line('M34 22L70 40M156 22L120 40', '#4a5470', 8) +
      oval(34, 14, 33, 7, '#8fdcf5', 'opacity=".85"') +
      oval(156, 14, 33, 7, '#8fdcf5', 'opacity=".85"') +
      box(30, 12, 8, 16, 3, '#2f3650') +
      box(152, 12, 8, 16, 3, '#2f3650') +
      box(62, 26, 66, 32, 14, '#ffc83d') +
      dot(95, 42, 9, '#2f3650') +
      dot(98, 39, 3, '#ffffff') +
      line('M74 58V72M116 58V72', '#4a5470', 5),
  );

/** With the ropes that hold her. */
export const carrier = (): Picture => drawing(190, 170, line('M74 66L52 166M116 66L138 166', '#c98a4a', 5) + inset(drone(), 0, 0));

/** The dinosaur's costume on its hook, with a zip. */
export const costume = (): Picture =>
  drawing(
    130,
    150,
    shape('M92 110Q126 116 126 74Q138 130 104 138Z', shaded(GREEN, 0.12)) +
      spikes([
        [65, 12, 0],
        [34, 24, -34],
        [97, 24, 34],
      ]) +
      shape('M65 14Q106 14 104 56Q104 72 92 80L122 100L112 114L94 104V146H70V126H60V146H36V104L18 114L8 100L38 80Q26 72 26 56Q24 14 65 14Z', GREEN) +
      oval(65, 58, 26, 20, '#33503f') +
      dot(46, 32, 7, '#ffffff') +
      dot(84, 32, 7, '#ffffff') +
      dot(47, 33, 3.6, palette.text) +
      dot(83, 33, 3.6, palette.text) +
      shape('M44 44l5 9l5 -9ZM60 40l5 9l5 -9ZM76 44l5 9l5 -9Z', '#ffffff') +
      oval(65, 104, 18, 20, lighter(GREEN, 0.45)) +
      line('M65 86V122', '#ffffff', 3, 'stroke-dasharray="3 5"'),
  );

/** The cloth on which it all lies. */
export const cloth = (): Picture =>
  drawing(
    712,
    146,
    box(0, 8, 712, 138, 22, '#b03a5c') +
      box(0, 0, 712, 138, 22, '#e8547a') +
      box(9, 9, 694, 120, 16, 'none', 'stroke="#ffd0dc" stroke-width="4" stroke-dasharray="14 10"'),
  );

// --- what it all does to the town ------------------------------------------------------------------------------------

const rope = (length: number) => line(`M30 4L14 ${length}M34 4L52 ${length}`, '#8f5429', 6);
/**
 * Both the empty swing and the ridden one take their ropes from this length, so the seat stays put
 * when one picture replaces the other. They also agree sideways: the empty one is 66 wide with its
 * middle at 33, and ridden moves the ropes by 62, to 95, the middle of its 190.
 */
const LENGTH = 165;
const seat = (y: number) => box(0, y, 66, 16, 7, '#e2364f');
export const swing = (): Picture => drawing(66, LENGTH + 14, rope(LENGTH) + seat(LENGTH - 2));
/** With her on it. */
export const ridden = (): Picture =>
  drawing(190, 290, moved(62, 0, rope(LENGTH) + seat(LENGTH - 2)) + inset(granny.whole('delighted', 'sitting'), 10, 10, 170));

export const pit = (): Picture =>
  drawing(
    130,
    48,
    dot(16, 30, 13, '#a8784f') +
      dot(114, 30, 13, '#a8784f') +
      dot(34, 14, 12, '#b98a5f') +
      dot(96, 14, 12, '#b98a5f') +
      oval(65, 26, 56, 19, '#8a5f42') +
      oval(65, 27, 47, 14, '#3a2a2c'),
  );
/** Somebody is under way below. */
export const molehill = (): Picture =>
  drawing(
    120,
    50,
    shape('M4 46Q30 4 60 6Q92 4 116 46Z', '#7f89a6') +
      line('M40 20L54 32L48 44M70 14L66 28L82 40', '#4a5470', 5) +
      dot(24, 40, 6, '#a8784f') +
      dot(98, 38, 7, '#a8784f'),
  );
export const puff = (size = 60): Picture =>
  drawing(60, 60, dot(22, 36, 18, '#e9e4e0') + dot(40, 34, 16, '#e9e4e0') + dot(30, 22, 16, '#f7f4f0')).sized(size);
export const smoke = (): Picture => drawing(60, 60, dot(22, 36, 18, '#6f6878') + dot(40, 34, 16, '#6f6878') + dot(30, 22, 16, '#7f7888'));
export const flash = (): Picture => drawing(60, 60, shape('M30 0L36 24L60 30L36 36L30 60L24 36L0 30L24 24Z', '#ffffff'));
/**
 * The border is 4 thick and centred on the box's edge, so the box is drawn 2 inside the picture on
 * each side and the border just fits.
 */
export const plate = (wide: number, high: number, fill: string, edge = '#ffffff'): Picture =>
  drawing(wide, high, box(2, 2, wide - 4, high - 4, 8, fill, `stroke="${edge}" stroke-width="4"`));

// --- who waits for the onion -----------------------------------------------------------------------------------------

const cook = person({
  hair: 'balding',
  hairColour: '#d8d8e0',
  clothes: 'vest',
  colour: '#ffffff',
  second: '#4d7fc4',
  beard: 'chinMoustache',
  extras: ['wrinkles'],
});
/**
 * The bust is clipped to the opening, and the sill is painted afterwards, outside the clip, to
 * cover its lower edge. The clip's id is the same for every mood, and so is its rectangle; an
 * opening that varied with the mood would need an id that varied too.
 */
const windowWith = (mood: Mood): Picture =>
  drawing(
    124,
    112,
    box(0, 0, 124, 106, 8, '#ffffff') +
      box(8, 8, 108, 90, 3, '#7a4f5a') +
      `<clipPath id="w"><rect x="8" y="8" width="108" height="90"/></clipPath><g clip-path="url(#w)">${inset(cook.bust(mood, 110), 6, 2)}</g>` +
      box(-4, 96, 132, 14, 5, '#e8ddd2'),
  );
export const hungry = (mood: Mood = 'calm'): Picture => windowWith(mood);

export const onion = (): Picture =>
  drawing(
    60,
    170,
    line('M30 96Q28 50 10 8M30 96Q32 44 30 2M30 96Q34 50 52 12', '#3fae4c', 11) +
      line('M30 90V146', '#f4fbe8', 15) +
      line('M30 84V104', '#a9dc8a', 15) +
      line('M24 152l-6 14M30 154v14M36 152l6 14', '#e9dcc0', 3),
  );

/**
 * One pose serves both the picture and the point of her hand, so the onion follows if the pose
 * changes. Neither goes through small: both are in the person's full-size units, and the template
 * scales the finished scene.
 */
const proud = { left: 'hip', right: 'aside' } as const;
export const shopper = (): Picture => granny.whole('delighted', proud);
/** In her hand. */
export const ONION = granny.handAt(proud, 'right');

/**
 * Insetting the picture at minus half its size puts its middle on the origin, so it turns about
 * itself before it is moved to the centre of the square. The tilt is for long, thin things:
 * upright, the rocket of 90 by 190 would be a stamp only 17.5 wide, but in its square it gets 37.
 */
const tilted = (shown: Picture): Picture => {
  const size = shown.height * 0.86;
  return drawing(size, size, moved(size / 2, size / 2, inset(shown, -shown.width / 2, -shown.height / 2), 'rotate(42)'));
};
const littleSwing = (): Picture => drawing(80, 70, line('M14 4L20 52M66 4L60 52', '#ffb46b', 7) + box(4, 50, 72, 15, 7, '#8fdcf5'));

/** On the screen, by the number of the way. */
export const stamp = (way: number): Picture => {
  // Ways count from 1, hence way - 1, and the order has to match the ids of the things on the
  // shelf; 3 is the swing, which is not lent. The cast hides that a number outside 1 to 8 gives
  // undefined, on which the next line would throw.
  const shown = [copter(), tilted(rocket()), littleSwing(), tilted(spade()), camera(), drone(), cloud(), costume()][way - 1] as Picture;
  // Takes the width that makes the stamp 37 high, but at most 44, so that it fits the screen's
  // cells of 51 by 41. The costume, 130 by 150, comes out 32 wide; the copter, 120 by 70, would
  // need 63 and is held at 44.
  return shown.sized(Math.min(44, (37 * shown.width) / shown.height));
};

/*
 * Draws the pictures of the level as functions that template.ts calls while it builds its nodes.
 * The girl and the boy are each described once, and their pictures are derived from those two
 * descriptions, so a change to one shows in all poses. The girl is cut into layers (body, clothes,
 * face, mouth, hair) that share one frame, so they fit when stacked. Her outfits come from one
 * table, which serves both what she wears and what she holds out.
 */
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { heartMark } from '../../art/marks';
import { darker, shaded } from '../../art/palette';
import { FIGURE, type Look, type Mood, type Part, person } from '../../art/people';
import { hung, room, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { wardrobe as closet } from '../../art/things/cupboards';
import { dumbbell } from '../../art/things/sundries';
import { floorLamp, standingMirror, window } from '../../art/things/wall';
import { alone } from '../../art/worn';
import type { Picture } from '../../engine';

/**
 * The gym's colour: her vest, the dumbbells, the front of the treadmills and the speed bars at low
 * speed take it from here.
 */
const LIME = '#a6d83a';

/**
 * Her own clothes are the ones for the gym. Outfits are laid over this description with `with`, so
 * the running pictures, which use it unchanged, show what she had on underneath.
 */
const girl = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'longWavy',
  hairColour: '#6a3a2c',
  clothes: 'vest',
  colour: LIME,
  second: '#3f4a5c',
  shoes: ['sneakers', '#ff8a3c'],
});

/** How high she stands. */
export const HEIGHT = 570;
/**
 * The width that goes with HEIGHT in the proportions of the figure, so that scaling by width alone
 * brings her to 570.
 */
const WIDTH = (HEIGHT * FIGURE.width) / FIGURE.height;

/**
 * Layers that are stacked in template.ts have to pass through here: one of another width would no
 * longer sit on her body.
 */
const framed = (...layers: readonly (Picture | null)[]): Picture => layered(...layers).sized(WIDTH);

/** Below all outfits she wears her clothes for the gym. */
export const body = (): Picture => framed(girl.with({ shoes: null }).body('modelling'), girl.arms('modelling'));
export const face = (mood: Mood, look: Look = {}): Picture => framed(girl.with(look).piece('head', 'modelling', mood));
export const mouth = (): Picture => framed(girl.mouth());
/**
 * A single part cut out of her. Without a look it is her own, as with the shoes and the hair.
 */
export const worn = (part: Part, look: Look = {}): Picture => framed(girl.with(look).piece(part));

/**
 * The inner keys become node names in template.ts, and the controller's `outfits` looks them up by
 * those names, so a key has to be renamed in both places.
 */
export const wardrobe = {
  inner: {
    blue: { clothes: 'dress', colour: '#58b4ea', second: '#ffffff' },
    jk: { clothes: 'dress', colour: '#e8454a', second: '#ffd23e' },
  },
  stockings: { white: { socks: ['kneeHigh', '#ffffff'] }, black: { socks: ['kneeHigh', '#3a3340'] } },
  outer: { blue: { coat: ['cardigan', '#2f7fc8'] }, jk: { coat: ['cardigan', '#a8242c'] } },
} as const satisfies Record<string, Record<string, Look>>;

/** On its hanger. */
export const offered = (part: Part, look: Look, size = 150): Picture => alone(part, girl.with(look).look, size);

export const corner = (): Picture =>
  room({
    wall: '#e3d3f6',
    floor: '#cdb4dc',
    paper: 'stripes',
    at: [hung(window('dusk'), 40, 290, 0.8)],
    furniture: [stood(closet(true, '#a27fd0'), -236, 1.15), stood(standingMirror('#a27fd0'), 196, 1), stood(floorLamp(true, '#d2f07a'), 314, 1)],
    near: [stood(rug('#b78fe0', 560), 0, 1, -340)],
  });

/**
 * Outlines and creases are shades of this colour, so changing it recolours the whole hand.
 */
const skin = '#f3c096';
/** The player's own, as he sees it when he covers his eyes. */
export const palm = (): Picture => {
  // A rounded bar of width 100 around `x`, with two creases 128 and 232 below its tip, turned
  // about a point at height 420. The first one spans 114 to 214, starts at 84, has its creases
  // near 212 and 316 and leans left by 7 degrees.
  const finger = (x: number, y: number, turn: number, length: number) =>
    `<g transform="rotate(${turn} ${x} 420)">${box(x - 50, y, 100, length, 50, skin)}${line(`M${x - 26} ${y + 128}Q${x} ${y + 138} ${x + 26} ${y + 128}M${x - 28} ${y + 232}Q${x} ${y + 242} ${x + 28} ${y + 232}`, shaded(skin, 0.16), 6)}</g>`;
  // The order matters: the palm covers the lower ends of the fingers, and the sleeve with its cuff
  // covers the end of the wrist.
  return drawing(
    640,
    1100,
    `<g stroke="${shaded(skin, 0.24)}" stroke-width="5">${finger(164, 84, -7, 430)}${finger(270, 24, -2, 480)}${finger(376, 34, 3, 480)}${finger(478, 110, 9, 420)}</g>` +
      shape('M96 560Q20 520 24 430Q28 380 66 388Q104 400 122 470L150 430H520Q560 620 470 780V1100H170V790Q120 700 96 560Z', skin) +
      line('M150 560Q260 500 420 560M180 660Q250 560 300 720M240 640Q380 600 470 640', shaded(skin, 0.16), 8) +
      box(140, 850, 370, 250, 30, '#4f9dde') +
      box(126, 836, 398, 54, 24, '#ffffff'),
  );
};

/** The pillow that she throws. */
export const thrown = (): Picture => {
  const [cloth, seam] = ['#ff9fb8', '#e8607f'];
  const edge = 'M24 24Q150 44 276 24Q256 150 276 276Q150 256 24 276Q44 150 24 24Z';
  const inner = 'M52 52Q150 68 248 52Q232 150 248 248Q150 232 52 248Q68 150 52 52Z';
  // The points are centres; taking off half of 50 turns them into the corners at which the hearts
  // are placed.
  const spots = each(
    [
      [102, 102],
      [198, 102],
      [150, 150],
      [102, 198],
      [198, 198],
    ],
    ([x, y]) => inset(heartMark(50), x - 25, y - 25),
  );
  return drawing(
    300,
    300,
    shape(edge, cloth, `stroke="${seam}" stroke-width="14" stroke-linejoin="round"`) + line(inner, '#ffffff', 5, 'stroke-dasharray="12 12"') + spots,
  ).sized(400);
};
export const smack = (): Picture => drawing(500, 500, inset(icon('collision'), 0, 0, 500));

const boy = person({ hair: 'undercut', clothes: 'tShirt', colour: '#4f9dde' });
/**
 * Position and turn of each feather. They are drawn inside the cut-out of `portrait`, so they use
 * the figure's coordinates and not those of the badge.
 */
const feathers = each(
  [
    [112, 84, 30],
    [150, 74, -24],
    [172, 104, 50],
    [96, 120, -40],
  ],
  ([x, y, turn]) => oval(x, y, 13, 6, '#ffffff', `transform="rotate(${turn} ${x} ${y})"`),
);
/**
 * The inner view box cuts 180 units around the head out of the whole figure and shrinks them to
 * 150. A feather at (112, 84) thus lands near (60, 37). The clip circle of 68 inside the disc of
 * 75 leaves a white rim of 7.
 */
const portrait = (mood: Mood, more = ''): Picture =>
  drawing(
    150,
    150,
    dot(75, 75, 75, '#ffffff') +
      dot(75, 75, 68, '#cdeaa0') +
      `<clipPath id="round"><circle cx="75" cy="75" r="68"/></clipPath><g clip-path="url(#round)"><svg width="150" height="150" viewBox="40 40 180 180">${inset(boy.whole(mood), 0, 0)}${more}</svg></g>`,
  ).sized(112);
/**
 * The order is fixed by the controller, which picks by index: 0 at the start, 1 after her blush, 2
 * after the pillow, 3 at the end.
 */
export const you = (): Picture[] => [portrait('calm'), portrait('delighted'), portrait('dizzy', feathers), portrait('sick')];

// --- the gym ----------------------------------------------------------------------------------------------------------------

const poster = (shown: Picture): Picture =>
  drawing(130, 150, box(0, 0, 130, 150, 10, '#3f4a5c') + box(9, 9, 112, 132, 6, '#f6ffe0') + inset(shown, 15, 22, 100));
const rack = (): Picture =>
  drawing(
    260,
    170,
    line('M22 20V166M238 20V166', '#5c6a80', 12) +
      each([40, 104], (y) => box(10, y + 34, 240, 12, 6, '#5c6a80') + each([20, 96, 172], (x) => inset(dumbbell(68, darker(LIME, 0.2)), x, y - 22))),
  );

export const gym = (): Picture =>
  room({
    wall: '#dcf0a8',
    floor: '#9fb2b0',
    ground: 'tiles',
    paper: 'panels',
    at: [
      hung(window('dusk', { frame: '#3f4a5c' }), 0, 290, 1),
      hung(poster(icon('flexed-biceps')), -262, 250),
      hung(poster(icon('sweat-droplets')), 262, 250),
    ],
    furniture: [stood(rack(), 0, 1)],
  });

/** Treadmills face the player: the belt behind, the bar with the speed before whoever runs. */
export const belt = (): Picture =>
  drawing(300, 90, shape('M40 0H260L300 76H0Z', '#3f4a5c') + shape('M64 8H236L262 66H38Z', '#2a3240') + box(0, 72, 300, 18, 8, darker(LIME, 0.15)));
/**
 * Six bars grow by 5 each while their lower edges stay at 63: the first runs from 54 to 63, the
 * last from 29 to 63. The first `speed` of them are lit, in red above 3, so 6 gives a full red row
 * and 2 gives two green ones.
 */
export const handle = (speed: number): Picture =>
  drawing(
    300,
    230,
    line('M14 222L34 40M286 222L266 40', '#5c6a80', 16) +
      box(18, 14, 264, 60, 22, '#3f4a5c') +
      each(6, (i) => box(88 + i * 22, 54 - i * 5, 15, 9 + i * 5, 3, i < speed ? (speed > 3 ? '#ff5f4a' : LIME) : '#5c6a80')),
  );
export const running = (step: 1 | 2): Picture => girl.whole('delighted', `walking${step}`).sized(WIDTH * 0.85);
export const panting = (step: 1 | 2): Picture => boy.whole('sick', `walking${step}`).sized(WIDTH * 0.85);

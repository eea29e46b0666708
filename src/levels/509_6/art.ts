/*
 * Draws a village classroom twice over, once old and once modern: pupils, room, window, the view
 * behind it, desk and lectern each exist in both versions. People are made when the module loads,
 * while the scenery comes from functions that build a drawing when called. A drawing is a width, a
 * height and a string of SVG shapes joined with +. In it y runs down and later shapes cover
 * earlier ones, so the order of the terms matters. The windows, views and lecterns keep one size
 * in both versions, so either fits the same place.
 */
import { boy, girl, grandfather } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker } from '../../art/palette';
import { GROUND, hung, room } from '../../art/places';
import { blackboard } from '../../art/things/school';
import { cobweb, crack, stain } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * The accent that ties the modern things together: skirting, window frame, desk, lectern, the
 * stands of the stadium and one pupil's uniform all change with it.
 */
const BLUE = '#3f8fe0';
const MUD = '#c9a878';

// --- who is here ---------------------------------------------------------------------------------------------------

export const teacher = grandfather.with({ clothes: 'jacket', colour: '#5f7186', second: '#46505f', extras: ['glasses', 'wrinkles'] });

/**
 * Spread first into three of the old looks, so that anything named after it wins. The other two
 * old looks, in rags and vest, name their own clothes.
 */
const country = { clothes: 'padded', second: '#6b5a4a' } as const;

/** Each pupil as the village knows them, and as time makes them. */
export const pupils: readonly (readonly [old: Picture, modern: Picture])[] = [
  [
    boy.with({ ...country, colour: '#7f8f6b', hat: 'beanie', hatColour: '#8a6a4a' }).whole('bored'),
    boy.with({ clothes: 'hoodie', colour: '#8e5fe0', hat: 'headphones', hatColour: '#ff5fa8' }).whole('happy', 'dancing1'),
  ],
  [
    girl.with({ ...country, colour: '#c8504f', hair: 'parted', rearHair: 'plaits', extras: ['redCheeks'] }).whole('shy', 'holding'),
    girl
      .with({ clothes: 'sailor', colour: '#ffffff', second: BLUE, hair: 'fringe', rearHair: 'pigtails', hairColour: '#ff5a3c' })
      .whole('winking', 'handsOnHips'),
  ],
  [
    boy.with({ clothes: 'rags', colour: '#a08a6a', second: '#6f7f6b', hair: 'crop', hat: 'straw', extras: ['freckles'] }).whole('calm'),
    boy
      .with({ clothes: 'jacket', colour: '#2f3350', second: '#46557a', hair: 'spiky', hairColour: '#f0c04f', extras: ['sunglasses'] })
      .whole('smug', 'crossedArms'),
  ],
  [
    boy
      .with({ clothes: 'vest', colour: '#efe6d0', second: '#5f7186', hair: 'tuft', belly: true, extras: ['redCheeks'] })
      .whole('calm', 'holding', icon('roasted-sweet-potato', 70)),
    boy
      .with({ clothes: 'tracksuit', colour: '#2fb59a', second: '#ffffff', hair: 'undercut', belly: true })
      .whole('delighted', 'holding', icon('bubble-tea', 76)),
  ],
  [
    girl.with({ ...country, colour: '#5f7fa8', hair: 'bowl', rearHair: null }).whole('sad', 'holding', icon('abacus', 78)),
    girl
      .with({ clothes: 'dress', colour: '#ffc83d', second: '#ffffff', hair: 'bun', rearHair: null, extras: ['squareGlasses'] })
      .whole('happy', 'phoning', icon('mobile-phone', 62)),
  ],
];

// --- the classroom -------------------------------------------------------------------------------------------------

/** Where the board hangs, in the units of the level. */
export const BOARD = { x: 105, y: 352 } as const;

/**
 * The blackboard hangs at BOARD, exactly where modernRoom puts its screen. For the marks on the
 * floor, way sets both x and width, so 0.5 gives x 360 and a half-width of 23, while i moves each
 * mark 20 further down and keeps them in separate rows.
 */
export const oldRoom = (): Picture =>
  room({
    wall: '#d3b88f',
    floor: '#a98a64',
    ground: 'plain',
    skirting: '#a3835c',
    at: [
      hung(stain('#b89a70', 260, 5), -20, 130),
      hung(stain('#b89a70', 220, 8), -330, 480),
      hung(crack(), 20, 110, 0.7),
      hung(crack(), -310, 90, 0.6),
      hung(blackboard(360, 190), BOARD.x, BOARD.y),
    ],
    near: scattered(22, 4).map((way, i) => oval(20 + way * 680, GROUND + 40 + i * 20, 16 + way * 14, 5, '#8f7250')),
  });

/**
 * screen is a const declared further down. That works because it is read only when this function
 * is called, after the module has loaded; a call during loading, above that declaration, would
 * throw.
 */
export const modernRoom = (): Picture =>
  room({
    wall: '#eef6fd',
    floor: '#c3dcf0',
    ground: 'tiles',
    paper: 'panels',
    skirting: BLUE,
    at: [hung(screen(), BOARD.x, BOARD.y)],
  });

/**
 * The remainder keeps the stars on the panel, which spans y 10 to 180: star 5 gets 20 + 185 % 150
 * = 55, and none can pass 169. The planet and the icons come after the stars and hide those behind
 * them.
 */
const screen = (): Picture =>
  drawing(
    370,
    196,
    box(0, 0, 370, 196, 14, '#2f3a52') +
      box(10, 10, 350, 170, 6, '#23408f') +
      each(scattered(26, 6), (way, i) => dot(20 + way * 330, 20 + ((i * 37) % 150), 2 + (i % 3), '#ffffff')) +
      dot(76, 126, 62, '#5fb8f0') +
      shape('M36 96Q60 74 84 88Q90 108 68 116Q66 136 48 136Q30 120 36 96ZM92 130Q118 122 124 142Q112 168 94 166Q82 148 92 130Z', '#6fce5f') +
      inset(icon('rocket', 120), 180, 26) +
      inset(icon('ringed-planet', 60), 292, 18),
  );

/** The shelf that the bell stands on. */
export const shelfBoard = (): Picture =>
  drawing(300, 24, box(0, 0, 300, 14, 5, '#b9743f') + box(30, 12, 12, 12, 2, '#8f5429') + box(258, 12, 12, 12, 2, '#8f5429'));

// --- the window and the playground behind it -------------------------------------------------------------------------

const outside = (shapes: string): Picture => drawing(230, 210, shapes);

/**
 * Painted from far to near: sky, hills, ground, then the puddle, the post with its board and the
 * animals. The full-size box at the bottom leaves no transparent spot behind the window.
 */
export const mudField = (): Picture =>
  outside(
    box(0, 0, 230, 210, 0, '#d9dcc4') +
      shape('M0 92Q60 50 120 84T230 70V210H0Z', '#a9a878') +
      box(0, 104, 230, 106, 0, MUD) +
      oval(70, 186, 54, 14, '#8f7250') +
      line('M176 36V128', '#7a5c40', 8) +
      box(150, 26, 54, 40, 3, '#a3835c') +
      line('M164 72Q177 84 190 72', '#5a4a3a', 5) +
      inset(icon('water-buffalo', 92), 16, 74) +
      inset(icon('rooster', 48), 150, 138),
  );
/**
 * The four stands are 9 high and 11 apart, so sky shows between them; the last ends at 95 + 9 =
 * 104, just above the track at 106. The ellipse on the pitch is drawn as two half arcs, since an
 * SVG arc that ends where it starts draws nothing.
 */
export const stadium = (): Picture =>
  outside(
    box(0, 0, 230, 210, 0, '#8fd6ff') +
      oval(60, 34, 34, 12, '#ffffff') +
      each(4, (i) => box(0, 62 + i * 11, 230, 9, 0, i % 2 ? '#ffffff' : BLUE)) +
      box(0, 106, 230, 104, 0, '#e8553f') +
      line('M0 122H230M0 138H230', '#ffffff', 3) +
      shape('M0 150H230V210H0Z', '#4fbf4c') +
      line('M115 150V210M115 180m-26 0a26 14 0 1 0 52 0a26 14 0 1 0 -52 0', '#ffffff', 4) +
      line('M180 40V142', '#4a5a70', 7) +
      box(152, 22, 58, 42, 4, '#ffffff', `stroke="${BLUE}" stroke-width="5"`) +
      line('M168 68H194L188 90H174Z', '#ff7a3c', 4) +
      inset(icon('soccer-ball', 34), 30, 160),
  );

/** Boards, paper and half a pane. */
export const oldWindow = (): Picture => {
  // Slightly transparent, so the view behind still shows through a little. It is used for two
  // opposite corners only; the upper right gets the jagged pane, and the lower left stays open
  // behind the board.
  const pane = (x: number, y: number, colour: string) => box(x, y, 98, 90, 0, colour, 'opacity=".9"');
  // The frame has no fill, or it would hide the view. Its stroke of 20 is centred on the outline,
  // so it reaches from 11 - 10 = 1 to 239 + 10 = 249 and fits the width of 250. Frame and bars
  // follow the panes to cover their edges.
  return drawing(
    250,
    236,
    pane(22, 18, '#cfc3a0') +
      pane(130, 112, '#d8ccb0') +
      line('M34 36H106M34 52H92M34 68H108M34 84H86M144 132H216M144 148H204M144 164H214', '#a8987a', 4) +
      shape('M130 18H228V40L204 56L190 34L164 60L150 36L130 50Z', '#dcecec', 'opacity=".8"') +
      box(11, 9, 228, 206, 4, 'none', 'stroke="#7a5c40" stroke-width="20"') +
      box(119, 10, 12, 204, 0, '#7a5c40') +
      box(12, 104, 226, 11, 0, '#7a5c40') +
      box(-4, 150, 140, 18, 3, '#a3835c', 'transform="rotate(-9 70 160)"') +
      inset(cobweb(96), 16, 14) +
      box(0, 212, 250, 22, 3, '#94714d'),
  );
};
export const glass = (): Picture =>
  drawing(
    220,
    200,
    box(0, 0, 220, 200, 0, '#c9efff', 'opacity=".3"') + line('M30 110L100 24M50 140L150 20M150 180L200 120', '#ffffff', 12, 'opacity=".7"'),
  );
/**
 * Same size and sill height as the old window. The white stroke of 18 around x 9 ends at 9 + 9 =
 * 18, which is where the thin blue line runs, so a change to one width must move the other
 * outline.
 */
export const newFrame = (): Picture =>
  drawing(
    250,
    236,
    box(9, 9, 232, 208, 8, 'none', 'stroke="#ffffff" stroke-width="18"') +
      box(18, 18, 214, 190, 3, 'none', `stroke="${BLUE}" stroke-width="4"`) +
      box(0, 212, 250, 22, 8, '#ffffff') +
      box(6, 228, 238, 7, 3, '#b9cfe4'),
  );

// --- furniture -------------------------------------------------------------------------------------------------------

/** With the line that no elbow may cross. */
export const oldDesk = (): Picture =>
  drawing(
    230,
    150,
    line('M34 56L28 146M196 56L204 146M34 108H198', '#7a5c40', 12) +
      shape('M22 20H208L228 58H2Z', '#b98c5c') +
      box(2, 56, 226, 22, 3, '#94714d') +
      line('M116 22L118 76', '#5a3a22', 5) +
      line('M50 34l14 10M62 30l-8 18M160 32h22M156 44h30', '#7a5c40', 4) +
      box(186, 122, 34, 16, 2, '#b5664a') +
      box(188, 136, 30, 14, 2, '#c47a58'),
  );
/**
 * The laptop and the robot come first, so the desk top, which starts at y 74, covers their lower
 * ends. The laptop reaches from -2 to 102, and its last 28 units are hidden.
 */
export const newDesk = (): Picture =>
  drawing(
    230,
    200,
    inset(icon('laptop', 104), 22, -2) +
      inset(icon('robot', 66), 136, 18) +
      line('M50 110V186M180 110V186', '#8fa3bd', 12) +
      box(24, 184, 52, 12, 6, '#5f7186') +
      box(154, 184, 52, 12, 6, '#5f7186') +
      shape('M22 74H208L228 104H2Z', '#ffffff') +
      box(2, 102, 226, 20, 8, BLUE) +
      dot(196, 112, 5, '#9fffc0'),
  );

/**
 * The loose plank turns about (90, 100), almost exactly its own middle, so it tilts without
 * shifting. Every second piece of chalk lies 3 higher, which keeps the row from looking ruled.
 */
export const oldLectern = (): Picture =>
  drawing(
    190,
    160,
    box(24, 36, 142, 122, 3, '#94714d') +
      line('M58 40V154M96 40V154M132 40V154', darker('#94714d', 0.2), 4) +
      shape('M6 18H184L178 44H12Z', '#b98c5c') +
      `<g transform="rotate(-16 90 100)">${box(34, 92, 112, 17, 2, '#c9a878')}</g>` +
      each(['#ffffff', '#ffd36e', '#ff9fb2', '#ffffff'], (colour, i) => box(28 + i * 17, 11 - (i % 2) * 3, 13, 8, 3, colour)) +
      box(126, 4, 44, 15, 3, '#5f7f6b'),
  );
/**
 * The face is drawn around 0, 0 and then moved to (95, 92), the centre of the blue panel, so its
 * parts need no offsets. The buttons take their colours by index: another x needs another colour,
 * since the cast to string would conceal a missing one.
 */
export const newLectern = (): Picture =>
  drawing(
    190,
    160,
    shape('M40 40H150L166 158H24Z', '#ffffff') +
      shape('M54 56H136L144 128H46Z', BLUE) +
      moved(95, 92, dot(0, 0, 22, '#bfe6ff') + line('M-9 -2V2M9 -2V2M-9 10Q0 16 9 10', '#23408f', 5)) +
      box(4, 20, 182, 24, 12, '#d5e6f5') +
      each([30, 54, 78], (x, i) => dot(x, 32, 7, ['#f2483f', '#ffc83d', '#3cc46b'][i] as string)) +
      line('M150 24Q150 6 132 4', '#2f3a52', 5) +
      dot(130, 5, 8, '#2f3a52'),
  );

// --- time --------------------------------------------------------------------------------------------------------------

export const hourglass = (): Picture =>
  drawing(66, 88, oval(33, 44, 32, 42, '#fff3b8', 'opacity=".8"') + inset(icon('hourglass-not-done', 84), -9, 2));
/**
 * The dark slab reaches 10 below the lighter one and reads as the front edge. The recess is inset
 * by 14 on both sides: 14 + 652 + 14 = 680.
 */
export const tray = (): Picture =>
  drawing(680, 60, box(0, 8, 680, 52, 16, '#8f5429') + box(0, 0, 680, 50, 16, '#d99a5f') + box(14, 10, 652, 28, 12, '#b9743f'));

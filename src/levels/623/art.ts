/*
 * Draws the people, the hut and its damage and repairs as pictures for a level. A picture is a
 * string of SVG shapes joined with `+` and given a size by `drawing`; what comes later in the
 * string covers what comes before. Shapes needed in more than one picture are kept as plain
 * strings and wrapped only at the end. Pictures that belong in the same spot share a size, or
 * differ by a planned overlap, so a change to one size usually concerns its partners too.
 */
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter } from '../../art/palette';
import { type Mood, type Person, person } from '../../art/people';
import { room } from '../../art/places';
import type { Picture } from '../../engine';

const RUST = '#b8623a';
/**
 * The metal of the repairs; its shades are worked out with `darker`, so changing it here recolours
 * plates, edging and iron door together.
 */
const STEEL = '#a9b8c4';
/**
 * Whatever one looks into: cracks, gaps and the pit.
 */
const DARK = '#2a1c24';
/**
 * The sky of the storm, used again behind the hole in the wall and behind the tenant, so that
 * outside looks the same through every opening.
 */
const DUST = '#f0a052';

// --- who lives here, and who would like to -------------------------------------------------------------------------------

const lens = (x: number) => oval(x, 58, 23, 17, '#ffc83d') + oval(x, 58, 16, 11, '#2f6f74') + oval(x - 5, 54, 5, 3, '#cfeaff');
/**
 * Drawn in the coordinates of a whole figure and centred on x 130: the strap runs from 74 to 186,
 * the lenses sit 24 to either side. It would miss the forehead on a bust.
 */
const goggles = line('M74 74Q130 40 186 74', '#5a3a2a', 11) + lens(106) + lens(154) + box(124, 54, 12, 7, 3, '#ffc83d');

/** Goggles pushed up on her forehead: the storm is outside. */
const goggled = (who: Person, mood: Mood): Picture => layered(who.whole(mood), goggles);

export const survivor = person({
  woman: true,
  hair: 'swept',
  rearHair: 'ponytail',
  hairColour: '#7a3f2a',
  clothes: 'rags',
  colour: '#d98a4a',
  second: '#2f6f74',
  extras: ['plaster'],
});
/**
 * The same woman: only clothes, colours and necklace are replaced, hair and plaster stay.
 */
export const dressed = survivor.with({ clothes: 'cocktail', colour: '#e0355f', second: '#ffd23e', necklace: ['pearls', '#ffffff'] });
export const girl = (mood: Mood): Picture => goggled(survivor, mood);
export const beauty = (mood: Mood): Picture => goggled(dressed, mood);

/**
 * The others are variations of him. Each keeps to one way in: he has the window, the neighbour the
 * wall, the lady the door and the worker the floor, both on arrival and among `guests`. Swap a
 * person in one place and the other has to follow.
 */
const zombie = person({
  hair: 'shock',
  hairColour: '#4a5a4f',
  skin: '#9fc28a',
  clothes: 'suit',
  colour: '#6b7a94',
  second: '#e8505b',
  extras: ['darkRings'],
});
const neighbour = zombie.with({ hair: 'balding', belly: true, clothes: 'vest', colour: '#fff1dc', skin: '#8fb8a8' });
const lady = zombie.with({ woman: true, hair: 'rollers', hairColour: '#c86f9a', clothes: 'pyjamas', colour: '#c9a5e8', skin: '#a9cf8f' });
const worker = zombie.with({ hair: 'crop', hat: 'helmet', hatColour: '#ffc83d', clothes: 'worker', colour: '#ff8a2c' });

/**
 * Only head and shoulders, like the one from the floor, since they stick out of a hole; the lady
 * has a doorway to stand in.
 */
export const fromWall = (): Picture => neighbour.bust('delighted', 150);
export const fromDoor = (): Picture => lady.whole('delighted', 'waving');
export const fromFloor = (): Picture => worker.bust('delighted', 180);
export const floating = (mood: Mood): Picture => zombie.bust(mood, 104);
/** Whoever has found a way in has come to stay. */
export const guests = {
  window: zombie.whole('delighted', 'waving'),
  wall: neighbour.whole('delighted', 'waving'),
  door: lady.whole('delighted', 'waving'),
  floor: worker.whole('delighted', 'waving'),
};
/** With a handle that shows in the dark. */
export const suitcase = (): Picture =>
  drawing(270, 270, line('M113 30V14Q113 10 118 10H152Q157 10 157 14V30', '#e4ecf2', 10) + inset(icon('luggage', 270), 0, 0)).sized(270);
/** He asks through the hatch of the iron door. */
export const tenant = (): Picture =>
  drawing(
    136,
    100,
    box(0, 0, 136, 100, 8, darker(STEEL, 0.45)) +
      box(8, 8, 120, 84, 4, DUST) +
      `<svg x="8" y="8" width="120" height="84">${inset(zombie.bust('shy', 112), 4, 2)}</svg>`,
  );

/**
 * The strings meet at (60, 98), the middle of the lower edge, so that is the point to hang
 * something from. They are drawn first, so the balloons hide their upper ends.
 */
export const balloons = (): Picture =>
  drawing(
    120,
    100,
    line('M28 40L60 98M60 34L60 98M92 40L60 98', '#fff1dc', 3) +
      oval(28, 28, 19, 23, '#e8505b') +
      oval(92, 28, 19, 23, '#4fb0a0') +
      oval(60, 25, 20, 24, '#ffd23e') +
      oval(22, 20, 5, 7, '#fff', 'opacity=".6"') +
      oval(86, 20, 5, 7, '#fff', 'opacity=".6"') +
      oval(54, 17, 5, 7, '#fff', 'opacity=".6"'),
  );

// --- the hut -----------------------------------------------------------------------------------------------------------------

export const hut = (): Picture => room({ wall: '#4d8f92', floor: '#c47f55', paper: 'stripes', ground: 'planks', skirting: '#8a4a30' });

/** The end of the world, as seen from a sofa. */
export const storm = (width: number, height: number): Picture =>
  drawing(
    width,
    height,
    box(0, 0, width, height, 0, DUST) +
      dot(width - 46, 42, 24, '#ffe2a0') +
      shape(
        `M0 ${height}V${height * 0.62}H26V${height * 0.4}L44 ${height * 0.48}V${height * 0.7}H${width * 0.7}V${height * 0.5}l22 -14l10 20V${height}Z`,
        '#c9713a',
      ) +
      each(scattered(7, 4), (chance, i) => line(`M${chance * width * 0.7} ${20 + (i * height) / 7}q26 -12 52 0t30 -4`, '#ffd08a', 6)),
  );

/**
 * The opening of the window. Whole and broken glass both have this size and can take each other's
 * place.
 */
const PANE = { width: 250, height: 200 };
/**
 * The stroke is 18 wide but each side adds only 12 to the pane, so with both centred the frame
 * covers 6 of the glass all round and hides its edge.
 */
export const windowFrame = (): Picture =>
  drawing(
    PANE.width + 24,
    PANE.height + 24,
    box(9, 9, PANE.width + 6, PANE.height + 6, 8, 'none', `stroke="${RUST}" stroke-width="18"`) +
      each([12, PANE.width + 12], (x) => each([12, PANE.height + 12], (y) => dot(x, y, 5, lighter(RUST, 0.5)))),
  );
/**
 * Faint enough for the storm behind it to show through.
 */
export const pane = (): Picture =>
  drawing(
    PANE.width,
    PANE.height,
    box(0, 0, PANE.width, PANE.height, 0, '#cfeaff', 'opacity=".18"') + line('M20 84L80 14M38 112L112 24', '#fff', 9, 'opacity=".5"'),
  );
/**
 * Four shards, each holding on to a corner; the middle is left open.
 */
export const brokenPane = (): Picture =>
  drawing(
    PANE.width,
    PANE.height,
    shape('M0 0H66L40 38L0 52ZM250 0V76L226 40L180 0ZM0 200V150L34 170L48 200ZM250 200V128L214 174L196 200Z', '#cfeaff', 'opacity=".9"'),
  );
/**
 * Turns about its own middle: it spans x 4 to 286, so that is 145, and half its height of 44 is
 * 22. The nails turn with it.
 */
const board = (y: number, turn: number): string =>
  `<g transform="rotate(${turn} 145 ${y + 22})">${
    box(4, y, 282, 44, 5, '#e8b070') +
    line(`M40 ${y + 14}H150M120 ${y + 30}H250`, '#c08248', 4) +
    dot(20, y + 22, 6, '#6b7a94') +
    dot(270, y + 22, 6, '#6b7a94')
  }</g>`;
/**
 * At 290 wide they reach past the window frame, which is 274. A tilt of 4 degrees lifts an end by
 * about 10, so the top board still stays some 4 inside the drawing; a steeper one would be cut
 * off.
 */
export const boards = (): Picture => drawing(290, 230, board(14, -4) + board(68, 3) + board(122, -3) + board(174, 4));

// --- the wall --------------------------------------------------------------------------------------------------------------------

const WALL = { width: 216, height: 200 };
/**
 * The branches get thinner as they spread, from 5 to 3.
 */
export const crack = (): Picture =>
  drawing(
    130,
    130,
    shape('M62 2L72 4L64 30L82 50L70 72L86 96L72 128L66 126L74 98L54 76L66 52L50 32Z', DARK) +
      line('M52 32L28 22L10 30M66 52L92 40L104 20M54 76L30 82L16 104M80 96L104 100L120 90', DARK, 5) +
      line('M28 22L22 8M104 100L112 116M30 82L12 74', DARK, 3),
  );
/**
 * One outline used twice, for the broken plaster and, smaller, for the view through it.
 */
const torn = 'M30 74L56 34L84 48L112 22L140 46L176 52L170 92L190 124L150 142L126 176L92 158L54 168L48 128L22 112Z';
/**
 * Scaling by .82 pulls towards the corner, so the view is moved by 18 and 19 to shrink around
 * (100, 106) instead, near the middle of the hole, which leaves a rim on all sides. The rim is a
 * shade of the wall colour in `hut`, written out again here, so the two have to be changed
 * together.
 */
const holeShapes =
  shape(torn, darker('#4d8f92', 0.4), `stroke="${lighter('#4d8f92', 0.4)}" stroke-width="6" stroke-linejoin="round"`) +
  moved(18, 19, shape(torn, DUST, 'transform="scale(.82)"')) +
  line('M62 90q20 -12 40 0t40 -2M70 122q18 -10 36 0t30 0', '#ffd08a', 6);
export const hole = (): Picture => drawing(WALL.width, WALL.height, holeShapes);
/**
 * The dark stroke is 16 wide and the steel one over it 11, which leaves a line of shadow along the
 * inside. Both are set in by about half their width, so nothing is cut off at the border.
 */
const edgeShapes =
  box(8, 8, WALL.width - 16, WALL.height - 16, 6, 'none', `stroke="${darker(STEEL, 0.25)}" stroke-width="16"`) +
  box(6, 6, WALL.width - 12, WALL.height - 12, 6, 'none', `stroke="${STEEL}" stroke-width="11"`) +
  each([8, 75, 141, WALL.width - 8], (x) => each([8, WALL.height - 8], (y) => dot(x, y, 5, '#5a6a7a'))) +
  each([70, 130], (y) => each([8, WALL.width - 8], (x) => dot(x, y, 5, '#5a6a7a')));
export const edges = (): Picture => drawing(WALL.width, WALL.height, edgeShapes);
/**
 * Made from the same strings as `hole` and `edges`, so nothing shifts when it takes their place.
 */
export const edgedHole = (): Picture => drawing(WALL.width, WALL.height, holeShapes + edgeShapes);
/** All that is left of the old ones. */
export const rustyEdge = (): Picture =>
  drawing(
    216,
    50,
    shape('M4 6L96 2L92 22L6 26Z', RUST) +
      `<g transform="rotate(11 110 10)">${shape('M108 4L210 0L212 18L112 24Z', darker(RUST, 0.15))}</g>` +
      each([16, 80, 124], (x) => dot(x, 14, 5, '#f0ab68')),
  );
/**
 * Made to lie centred on the edged hole: the edging leaves 184 by 168 open, and this is a little
 * larger, so no gap is left.
 */
export const patch = (): Picture =>
  drawing(
    190,
    172,
    box(2, 6, 186, 164, 10, darker(STEEL, 0.25)) +
      box(2, 2, 186, 162, 10, STEEL) +
      line('M24 40L60 22M24 66L92 26', '#dfe8ee', 7) +
      each([18, 172], (x) => each([18, 148], (y) => dot(x, y, 7, '#5a6a7a'))) +
      inset(icon('adhesive-bandage', 90), 50, 40),
  );

// --- door and floor --------------------------------------------------------------------------------------------------------------

export const doorway = (): Picture => drawing(196, 330, box(0, 0, 196, 340, 8, '#8a4a30') + inset(storm(168, 316), 14, 14));
/**
 * Exactly the size of the view in `doorway`, so set 14 in from its frame it shuts out the storm.
 * Two eyes look in through the hole in the planks.
 */
export const oldDoor = (): Picture =>
  drawing(
    168,
    316,
    box(0, 0, 168, 316, 3, '#d99a5f') +
      line('M42 4V312M84 4V312M126 4V312', '#b8743f', 5) +
      box(6, 46, 156, 26, 3, '#b8743f') +
      box(6, 236, 156, 26, 3, '#b8743f') +
      shape('M54 110L78 96L94 124L70 146Z', DARK) +
      dot(68, 120, 5, '#ffe27a') +
      dot(82, 120, 5, '#ffe27a') +
      dot(144, 166, 9, '#ffd23e'),
  );
/**
 * Splinters in the two wood colours of `oldDoor`.
 */
export const brokenDoor = (): Picture =>
  drawing(
    200,
    76,
    shape('M8 50L120 20L128 44L16 74Z', '#d99a5f') + shape('M70 30L190 50L184 72L64 54Z', '#b8743f') + shape('M20 20L70 4L76 18L28 34Z', '#d99a5f'),
  );
/**
 * It is 12 wider and 8 taller than the old door, so it overlaps the frame instead of filling it.
 * The barred panel at the top measures 128 by 70, which `tenant` is large enough to cover.
 */
export const ironDoor = (): Picture =>
  drawing(
    180,
    324,
    box(0, 0, 180, 324, 8, darker(STEEL, 0.35)) +
      box(8, 8, 164, 308, 6, STEEL) +
      box(26, 30, 128, 70, 6, darker(STEEL, 0.18)) +
      box(26, 212, 128, 80, 6, darker(STEEL, 0.18)) +
      line('M42 50V82M66 50V82M90 50V82M114 50V82M138 50V82', '#4a5468', 8) +
      `<circle cx="90" cy="156" r="32" fill="none" stroke="#e8505b" stroke-width="11"/>` +
      line('M90 126V186M60 156H120', '#e8505b', 9) +
      each([18, 162], (x) => each([18, 110, 202, 306], (y) => dot(x, y, 4, '#5a6a7a'))),
  );

/**
 * The eyes come before the planks, yet stay visible: the side planks leave the middle open, and
 * the one across ends at y 40, above the eyes, which begin at 48.
 */
export const looseFloor = (): Picture =>
  drawing(
    200,
    104,
    shape('M20 12H184L198 96H4Z', DARK) +
      dot(88, 56, 8, '#ffe27a') +
      dot(112, 56, 8, '#ffe27a') +
      dot(88, 57, 4, DARK) +
      dot(112, 57, 4, DARK) +
      shape('M18 8L74 14L64 98L2 98Z', '#dfa274') +
      shape('M126 6L186 10L198 92L140 100Z', '#dfa274') +
      shape('M60 20L140 8L146 26L66 40Z', '#f0b98a'),
  );
/**
 * The dark oval sits 5 lower than the rim, so the far edge looks 16 deep and the near one 6, as
 * when looking down at a slant.
 */
export const pit = (): Picture => drawing(210, 110, oval(105, 55, 104, 53, '#8a4a30') + oval(105, 60, 90, 42, DARK));
/**
 * The darker copy below shows 6 at the front edge and gives the plate its thickness.
 */
export const steelFloor = (): Picture =>
  drawing(
    220,
    116,
    shape('M20 6H200L216 102H4Z', darker(STEEL, 0.3)) +
      shape('M20 2H200L216 96H4Z', STEEL) +
      line('M50 26l16 8M90 34l16 -8M130 26l16 8M166 34l14 -8M40 60l18 8M84 68l18 -8M128 60l18 8M170 68l16 -8', '#e4ecf2', 7) +
      each([28, 192], (x) => dot(x, 14, 5, '#5a6a7a')) +
      each([18, 202], (x) => dot(x, 84, 5, '#5a6a7a')),
  );

// --- water ---------------------------------------------------------------------------------------------------------------------------

const cupboard = box(0, 0, 150, 176, 8, '#7a4a34') + box(10, 10, 130, 156, 4, '#4a3034');
export const leakyPipe = (): Picture =>
  drawing(
    150,
    176,
    cupboard +
      line('M40 10V70Q40 90 62 90H90V116', '#8a97a5', 18) +
      line('M34 44H46', '#5a6a7a', 8) +
      shape('M90 126Q102 144 90 150Q78 144 90 126Z', '#6cc5ff') +
      oval(90, 158, 18, 5, '#6cc5ff'),
  );
/**
 * The water begins 26 below the top of the tank, so some air is left above the waves.
 */
export const waterTank = (): Picture =>
  drawing(
    150,
    176,
    cupboard +
      box(20, 24, 110, 136, 18, '#3f9ad8') +
      box(26, 50, 98, 104, 12, '#8fd3ff') +
      line('M30 66q12 -10 24 0t24 0t24 0t18 0', '#fff', 6) +
      box(56, 14, 38, 16, 5, '#2f6f9a') +
      inset(icon('droplet', 62), 44, 78),
  );
/**
 * The short blue line at the lower edge is water dripping out from under the closed door.
 */
export const cupboardDoor = (): Picture =>
  drawing(
    150,
    176,
    box(0, 0, 150, 176, 8, '#e0934f') +
      box(14, 14, 122, 148, 6, '#f0ab68') +
      dot(122, 92, 9, '#7a4a34') +
      inset(icon('droplet', 54), 48, 50) +
      line('M62 170v6', '#6cc5ff', 8),
  );

// --- comforts --------------------------------------------------------------------------------------------------------------------------

export const cardboard = (): Picture =>
  drawing(
    210,
    74,
    shape('M4 66H206V72H4Z', '#8a5a3a') +
      shape('M24 10H190L206 66H4Z', '#ecc993') +
      line('M80 12L70 64M138 12L142 64', '#c99a64', 4) +
      shape('M26 6H70L62 40H14Z', '#fff1dc') +
      line('M36 16L56 30M54 14L34 32', '#d9b8a0', 4),
  );
/**
 * Drawn from the lowest to the top one, so each covers the back of the tyre beneath. The hole
 * comes last and belongs to the top tyre only.
 */
export const tyres = (): Picture =>
  drawing(130, 100, each([72, 46, 22], (y) => oval(65, y + 6, 60, 22, '#2f2a38') + oval(65, y, 60, 20, '#4a4658')) + oval(65, 22, 30, 9, '#2a1c24'));
/**
 * The pot is drawn over the foot of the stem, so the twig seems to stand in it.
 */
export const twig = (): Picture =>
  drawing(
    80,
    110,
    line('M40 72V20M40 50L22 32M40 40L58 22', '#8a6a4a', 6) + shape('M14 68H66L58 108H22Z', '#d8704a') + box(10, 62, 60, 13, 4, '#e8875f'),
  );
/**
 * Every flower is centred on the tip of its own stem: the small ones, 28 wide, begin at x 6 and
 * 68, which puts their middles at 20 and 82, where the arms end. The pot has the colours of the
 * one in `twig`.
 */
export const bloomingCactus = (): Picture =>
  drawing(
    100,
    150,
    line('M50 106V40', '#4fa85f', 34) +
      line('M50 86H20V62M50 74H82V50', '#4fa85f', 17) +
      line('M44 44V96M56 44V96', '#7fce8a', 3) +
      inset(icon('hibiscus', 50), 25, 0) +
      inset(icon('hibiscus', 28), 6, 38) +
      inset(icon('hibiscus', 28), 68, 26) +
      shape('M20 106H80L72 148H28Z', '#d8704a') +
      box(16, 100, 68, 14, 4, '#e8875f'),
  );
export const crate = (): Picture =>
  drawing(
    150,
    84,
    box(0, 0, 150, 84, 5, '#b8743f') + box(8, 8, 134, 30, 3, '#d99a5f') + box(8, 46, 134, 30, 3, '#d99a5f') + line('M24 8V76M126 8V76', '#b8743f', 8),
  );
export const sign = (): Picture => drawing(190, 62, box(0, 0, 190, 62, 8, '#8a4a30') + box(6, 6, 178, 50, 5, '#ffe2a0'));

// --- effects ----------------------------------------------------------------------------------------------------------------------------

export const cloud = (): Picture =>
  drawing(
    220,
    170,
    each(
      [
        [60, 96, 46],
        [112, 62, 52],
        [162, 98, 46],
        [110, 114, 50],
      ],
      ([x, y, r]) => dot(x, y, r, '#ffe8c8') + dot(x - 8, y - 8, r * 0.6, '#fff6e8'),
    ),
  );
/** Lights from one end of the hut to the other. */
export const garland = (): Picture =>
  drawing(
    720,
    90,
    line('M0 10Q90 80 180 24Q270 80 360 24Q450 80 540 24Q630 80 720 10', '#5a3a2a', 5) +
      each(16, (i) => {
        // The sine repeats every four bulbs, and four bulbs 45 apart fill one arc of the wire,
        // which is 180 wide. So the first hangs at about 41, the next two at 54, the fourth at 41
        // again, just below the wire. Changing the spacing or the wire means changing the divisor
        // too.
        const y = 32 + 24 * Math.abs(Math.sin(((i + 0.5) * Math.PI) / 4));
        // Three colours against four bulbs an arc, so neighbouring arcs begin with different ones.
        const colour = ['#ffd23e', '#ff6f7f', '#7ee0c8'][i % 3] as string;
        // A pale halo first, the bulb on top. The last halo ends at 22 + 15 * 45 + 20 = 717, just
        // inside the width of 720.
        return dot(22 + i * 45, y, 20, colour, 'opacity=".35"') + dot(22 + i * 45, y, 11, colour);
      }),
  );

/*
 * Draws a shabby flat and its splendid counterpart: wall, floor, furniture, belongings and the
 * couple who live there. The poor things are mostly ordinary drawings put through aged and covered
 * with patches, while the rich ones are drawn anew or taken from icons. Wall and floor share their
 * measures between both states, so that one can take the place of the other. The couple are two
 * people whose looks are altered for the rich versions, and facesOf gives the row of expressions
 * that leads from one state to the other.
 */
import { uncle } from '../../art/cast';
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter } from '../../art/palette';
import { type Mood, type Person, person } from '../../art/people';
import { GROUND } from '../../art/places';
import { electricFan } from '../../art/things/household';
import { sofa } from '../../art/things/seats';
import { table } from '../../art/things/tables';
import { cobweb, crack, television, window } from '../../art/things/wall';
import { aged } from '../../art/treatments';
import type { Picture } from '../../engine';

const gold = '#ffc83d';
const olive = '#a9a67c';
const brownPaper = '#c9a26c';

/** How wide the flat is, of which a phone shows 720. */
export const WIDTH = 960;
/**
 * Wall and floor share this height: the wall takes GROUND of it and the floor the rest, so both
 * floors must be drawn to HEIGHT - GROUND.
 */
const HEIGHT = 1700;

/** A patch, sewn on in a hurry. */
const patch = (x: number, y: number, width: number, height: number, fill = brownPaper, turn = 0): string =>
  box(
    x,
    y,
    width,
    height,
    4,
    fill,
    `stroke="${darker(fill, 0.35)}" stroke-width="3" stroke-dasharray="7 6" transform="rotate(${turn} ${x + width / 2} ${y + height / 2})"`,
  );

// --- wall and floor -----------------------------------------------------------------------------------------------------

/** The roof comes down on both sides. */
const roof = (boards: string, beam: string): string =>
  shape(`M0 0H450L0 690ZM${WIDTH} 0H510L${WIDTH} 690Z`, boards) +
  line(`M120 0V530M240 0V360M360 0V200M${WIDTH - 120} 0V530M${WIDTH - 240} 0V360M${WIDTH - 360} 0V200`, darker(boards, 0.12), 6) +
  line(`M450 0L0 690M510 0L${WIDTH} 690`, beam, 24);

/**
 * Later parts cover earlier ones: the window lies over the patches before it, one more patch
 * overlaps its frame, and the roof hides the upper corners of the wall. The window, 190 wide at
 * 385, is centred on 480. richWall repeats these numbers so that the window stays in place when
 * the walls change.
 */
export const poorWall = (): Picture =>
  drawing(
    WIDTH,
    GROUND,
    box(0, 0, WIDTH, GROUND, 0, olive) +
      inset(crack(), 216, 640, 150) +
      inset(crack(), 800, 600, 130) +
      patch(354, 470, 96, 74, brownPaper, -7) +
      patch(110, 726, 110, 70, '#b8915c', 5) +
      patch(590, 640, 84, 90, '#b8915c', 8) +
      inset(aged(window('rain', { broken: true })), 385, 560, 190) +
      patch(490, 640, 70, 56, brownPaper, 12) +
      line('M430 0V420M430 60L436 110', '#8f8b66', 5) +
      roof('#8f7654', '#6b5538') +
      inset(cobweb(130), 236, 370) +
      box(0, GROUND - 24, WIDTH, 24, 0, '#8a8660'),
  );

export const richWall = (): Picture => {
  // One list serves for two coordinates: the first 60 numbers place the flakes across, the other
  // 60 place them down. A change to the number of flakes needs a list twice as long.
  const chances = scattered(120, 4);
  // A chance of 0.5 gives x 480 and y 600. The stroke is only 0.1 long, so its width of 10 makes
  // the fleck.
  const flakes = each(60, (i) => `M${Math.round((chances[i] ?? 0) * WIDTH)} ${Math.round(300 + (chances[i + 60] ?? 0) * 600)}h.1`);
  // Stripes 60 wide with equal gaps run from 30 to 930, which leaves the same margin on both
  // sides.
  const stripes = each(8, (i) => box(30 + i * 120, 0, 60, GROUND, 0, '#fff0c2'));
  return drawing(
    WIDTH,
    GROUND,
    box(0, 0, WIDTH, GROUND, 0, '#ffe39a') +
      stripes +
      line(flakes, '#e8a81c', 10) +
      inset(window('day', { frame: '#e8a81c' }), 385, 560, 190) +
      roof('#fff6dc', '#e8a81c') +
      box(0, GROUND - 24, WIDTH, 24, 0, '#e8a81c'),
  );
};

export const poorFloor = (): Picture => {
  // The rows grow towards the viewer. Each upright joint is as long as its row is high, so the
  // second list holds the differences of the first: 92 - 40 = 52, 156 - 92 = 64. Changing a row
  // means changing both lists. The 97 shifts the joints from row to row so that they don't line
  // up, and the remainder keeps them between 10 and 949: row 3, joint 3 gives 1041, then 101, then
  // 111.
  const joints = each(
    [40, 92, 156, 232, 322, 428, 552],
    (y, i) => `M0 ${y}H${WIDTH}${each(4, (k) => `M${((i * 97 + k * 250) % 940) + 10} ${y}v${[52, 64, 76, 90, 106, 124, 148][i]}`)}`,
  );
  // The hole, the patch and the cracks come after the joints, so that the boards seem broken by
  // them.
  return drawing(
    WIDTH,
    HEIGHT - GROUND,
    box(0, 0, WIDTH, HEIGHT - GROUND, 0, '#a5875f') +
      line(joints, '#8a6e4a', 5) +
      shape('M300 252L346 230L380 244L430 226L452 262L404 290L352 282L318 296Z', '#4a3626') +
      patch(690, 296, 120, 62, '#c9a26c', -4) +
      line('M120 190l34 14l-8 12l40 12M860 130l30 12l-10 12l36 10', '#6f573a', 5),
  );
};

/** Glass, with fish below. */
export const richFloor = (): Picture => {
  // Position and size for each fish. The two kinds alternate, beginning with the blowfish at index
  // 0.
  const fish = each(
    [
      [90, 70, 70],
      [420, 130, 80],
      [630, 56, 66],
      [250, 320, 96],
      [690, 300, 96],
      [500, 410, 84],
    ] as const,
    ([x, y, size], i) => inset(i % 2 ? icon('tropical-fish') : icon('blowfish'), x, y, size),
  );
  // The white joints come last, and so the fish appear to swim under the panes. The slanting
  // joints spread towards the viewer and mirror each other about 480: they end at 80 and 880, and
  // at -310 and 1270.
  return drawing(
    WIDTH,
    HEIGHT - GROUND,
    box(0, 0, WIDTH, HEIGHT - GROUND, 0, '#5fc4e8') +
      line('M60 180q30 -16 60 0t60 0M620 90q30 -16 60 0t60 0M440 260q30 -16 60 0t60 0M860 250q30 -16 60 0t60 0', '#a9e4f8', 8) +
      fish +
      line(
        `M0 60H${WIDTH}M0 170H${WIDTH}M0 330H${WIDTH}M0 540H${WIDTH}M480 0V760M280 0L80 760M80 0L-310 760M680 0L880 760M880 0L1270 760`,
        '#ffffff',
        6,
        'opacity=".65"',
      ),
  );
};

// --- what is in it ------------------------------------------------------------------------------------------------------

export const tornSofa = (): Picture =>
  drawing(
    400,
    260,
    inset(aged(sofa('#8f9a5a')), 0, 40) +
      line('M116 138q14 -10 0 -18t0 -18t0 -18t0 -18M282 146q12 -8 0 -16t0 -16t0 -16', '#5a5a62', 6) +
      patch(210, 160, 70, 44, brownPaper, 5) +
      patch(30, 132, 36, 50, '#d9b884', -6) +
      patch(150, 66, 50, 40, '#b8915c', -8),
  );
/**
 * This drawing is 20 lower than that of the torn sofa, and the sofa is also placed 20 higher in
 * it. In both it begins 220 above the lower edge, so it doesn't jump if the two are set on the
 * same ground.
 */
export const newSofa = (): Picture =>
  drawing(400, 240, inset(sofa('#e8508a'), 0, 20) + inset(icon('sparkles', 70), 320, 0) + each([110, 200, 290], (x) => dot(x, 70, 7, '#ffd6e4')));

/**
 * The broken lines are laid over the aged set as the snow on its screen, and the patch goes on
 * last.
 */
export const snowyTelevision = (): Picture =>
  drawing(
    280,
    190,
    inset(aged(television(false)), 0, 0) +
      line('M30 40H250M30 62H210M60 84H250M30 106H240M50 128H230', '#b9b9ae', 6, 'stroke-dasharray="9 12"') +
      patch(176, 22, 60, 34, brownPaper, 9),
  );
/** The heroine's face fills the screen. */
export const cinema = (): Picture => {
  const heroine = person({ woman: true, hair: 'parted', rearHair: 'longWavy', clothes: 'gown', colour: '#3a4668', extras: ['earrings'] });
  // The inner svg works as a window onto the figure: its viewBox takes only the part from 48 to
  // 212 across and from 100 to 200 down, and enlarges it about 1.83 times. Its shape nearly
  // matches the screen of 300 by 184, so hardly any border is left.
  return drawing(
    320,
    220,
    box(0, 0, 320, 206, 12, '#2b2f3c') +
      box(10, 10, 300, 184, 4, '#8e4f6a') +
      `<svg x="10" y="10" width="300" height="184" viewBox="48 100 164 100">${inset(heroine.whole('crying'), 0, 0)}</svg>` +
      box(90, 206, 140, 12, 5, '#2b2f3c'),
  );
};

export const oldFan = (): Picture =>
  drawing(130, 190, inset(aged(electricFan(130, '#8fa08a')), 0, 0) + patch(14, 20, 40, 26, brownPaper, -30) + patch(48, 122, 34, 18, '#d9b884', 4));
/** Fully automatic. */
export const butler = (): Picture =>
  person({ hair: 'slick', clothes: 'tuxedo', colour: '#2b2f3c', beard: 'moustacheTwirl' }).whole(
    'smug',
    { left: 'hip', right: 'raised' },
    icon('folding-hand-fan', 130),
  );

/**
 * The nine keys stand 12 apart and end at 46 across and 89 down, inside the case, which reaches to
 * 54 and 98.
 */
export const oldPhone = (): Picture =>
  drawing(
    60,
    100,
    line('M46 22V4', '#5a6072', 7) +
      box(6, 16, 48, 82, 9, '#6b7060') +
      box(13, 24, 34, 26, 3, '#b5c48f') +
      line('M18 30L30 40L26 48M30 40L42 34', '#5a6072', 3) +
      each(3, (row) => each(3, (column) => box(14 + column * 12, 57 + row * 12, 8, 7, 2, '#d9d6c2'))),
  );
/** From behind, where its cameras are. */
export const newPhone = (): Picture =>
  drawing(
    96,
    150,
    box(4, 4, 88, 142, 16, darker(gold, 0.15)) +
      box(4, 2, 84, 140, 16, gold) +
      each(4, (row) =>
        each(3, (column) => dot(22 + column * 25, 24 + row * 25, 10.5, '#2b2633') + dot(20 + column * 25, 21 + row * 25, 3.5, '#8fd0ff')),
      ) +
      line('M36 122H56', '#fff3c4', 7),
  );

/**
 * The rim is drawn after the meat and covers whatever rises above the edge of the cup.
 */
export const noodles = (): Picture =>
  drawing(
    90,
    96,
    shape('M8 22H82L72 92H18Z', '#d9843c') +
      shape('M12 44H78L74 72H16Z', '#f6e3b8') +
      inset(icon('cut-of-meat', 30), 30, 42) +
      oval(45, 20, 40, 11, '#fff6e0') +
      line('M22 20q8 -9 16 0t16 0t14 0', '#e8b84a', 5),
  );
/** What the picture on the cup of noodles promised. */
export const feast = (): Picture =>
  drawing(
    170,
    120,
    oval(85, 92, 82, 24, '#e3e8f0') + oval(85, 86, 68, 17, '#ffffff') + inset(icon('lobster', 92), 66, 0) + inset(icon('cut-of-meat', 86), 6, 16),
  );

export const lowTable = (): Picture => aged(table('#b9743f', 250));

/**
 * The patch is turned by 40 degrees about its own middle to follow the frame.
 */
export const oldBicycle = (): Picture => drawing(190, 170, inset(aged(icon('bicycle', 180)), 5, 0) + patch(66, 54, 34, 20, brownPaper, 40));
export const sportsCar = (): Picture => icon('racing-car', 240);

// --- the couple ---------------------------------------------------------------------------------------------------------

export const wife = person({ woman: true, hair: 'bun', hairColour: '#5c3a2a', clothes: 'jumper', colour: '#8f9460', second: '#6f5f4a' });
export const husband = person({ hair: 'spiky', clothes: 'jumper', colour: '#9a7a54', second: '#5f6650', beard: 'chin' });

/**
 * The patches are placed in the units of the figure and drawn over the clothes. They fit the
 * holding pose, and another pose could leave them beside the cloth.
 */
export const patchedBody = (who: Person): Picture =>
  layered(who.body('holding'), patch(104, 262, 26, 22, '#d9b884', -8), patch(134, 232, 22, 24, '#7f9a8a', 6), patch(108, 318, 18, 22, brownPaper, 4));

/** Pleased with the new wallpaper. */
export const landlord = (): Picture => uncle.with({ clothes: 'suit', colour: '#6b4a8a', second: gold, extras: ['glasses'] }).bust('smug', 150);

/** From resignation to disbelief, with each note. */
const brightening: readonly Mood[] = ['shocked', 'shocked', 'suspicious', 'calm', 'calm', 'smug', 'happy', 'happy', 'delighted', 'delighted'];
/**
 * One head for each mood, in the same order, so an index into the result is an index into
 * brightening. Moods that occur twice in a row, as at 0 and 1, give the same face for two steps.
 */
export const facesOf = (who: Person): readonly Picture[] => brightening.map((mood) => who.head(mood));

export const chairwoman = (): Picture =>
  wife
    .with({ hair: 'parted', rearHair: 'longWavy', clothes: 'costume', colour: '#a8327a', second: gold, extras: ['sunglasses', 'earrings'] })
    .whole('smug', 'handsOnHips');
/**
 * The beard is set to null because the husband has one on his chin, which would not suit the slick
 * look. The coin is handed over as the thing he holds.
 */
export const magnate = (): Picture =>
  husband
    .with({ hair: 'slick', beard: null, clothes: 'suit', colour: lighter('#2f6f9a', 0.1), second: gold })
    .whole('shy', { left: 'heart', right: 'aside' }, icon('coin', 46));

/*
 * Draws what the meeting room is made of: the town behind the glass, the floor, the table, the
 * things on the wall, the boss, the mask and the colleagues. The scenery and the masks are
 * functions that draw anew when called, while the colleagues are built once as the module loads.
 * Shapes laid over a figure use the figure's coordinates, with the face centred on x 130. The key
 * type of the colleagues comes from the spoken lines, so a name added there without a picture does
 * not compile.
 */
import { boss as anyBoss, secretary } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { musicMark } from '../../art/marks';
import { lighter, shaded } from '../../art/palette';
import { type Look, person } from '../../art/people';
import { PLACE } from '../../art/places';
import { cookingPot } from '../../art/things/kitchen';
import type { Picture } from '../../engine';
import type { EmployeeKey } from './lines';

const WALNUT = '#7a4a2f';
const { width, height } = PLACE;
/** Where the glass ends, from the top. */
const SILL = height / 2 - 190;

/** The town from the fortieth floor, through glass. */
export function view(night = false): Picture {
  const sky = night ? '#27305c' : '#a9e0e6';
  const chances = scattered(60, 8);
  const towers = each(10, (i) => {
    // A chance of 0.5 makes a tower 135 high. The height is taken off SILL because y runs
    // downwards, so the towers stand on the lower edge of the glass.
    const high = 70 + 130 * (chances[i] ?? 0);
    const wall = night ? '#1b2142' : i % 2 ? '#7fbfc9' : '#93cdd3';
    // Two columns and three rows: k = 3 falls into the second of both, 36 across and 42 down from
    // the tower's top left corner.
    const windows = each(6, (k) =>
      box(i * 74 + 12 + (k % 2) * 24, SILL - high + 14 + Math.floor(k / 2) * 28, 14, 15, 2, night ? '#ffd86b' : '#c9ecee'),
    );
    return box(i * 74, SILL - high, 64, high, 3, wall) + windows;
  });
  // The moon is a pale disc with a smaller one over it, which leaves a crescent. The second disc
  // must keep the colour of the sky, or it would show. By day two clouds take its place.
  const light = night ? dot(360, 420, 27, '#fff3c0') + dot(349, 413, 24, sky) : oval(110, 520, 90, 20, '#ffffff') + oval(620, 470, 80, 17, '#ffffff');
  return drawing(
    width,
    SILL,
    box(0, 0, width, SILL, 0, sky) +
      light +
      towers +
      each([0, 238, 476, 714], (x) => box(x - 6, 0, 12, SILL, 0, WALNUT)) +
      (night ? '' : line(`M40 ${SILL - 60}L190 ${SILL - 330}M290 ${SILL - 40}L420 ${SILL - 300}`, '#ffffff', 12, 'opacity=".3"')),
  );
}

/**
 * As tall as the room less the glass, so that floor and view together fill the height. The walnut
 * strip along the top edge forms the sill.
 */
export const floor = (): Picture =>
  drawing(
    width,
    height - SILL,
    box(0, 0, width, height - SILL, 0, '#4fa6a3') +
      line(
        each([80, 200, 320, 440, 560, 680, 800, 920], (y) => `M0 ${y}H${width}`),
        '#5bb3af',
        10,
      ) +
      box(0, 0, width, 18, 0, WALNUT),
  );
/**
 * The dark slab reaches 22 further down than the top board, 640 against 618, and that strip reads
 * as the table's edge.
 */
export const table = (): Picture =>
  drawing(
    376,
    640,
    box(0, 6, 376, 634, 46, shaded(WALNUT, 0.45)) +
      box(0, 0, 376, 618, 46, WALNUT) +
      box(12, 12, 352, 594, 36, lighter(WALNUT, 0.12)) +
      line('M158 20Q170 180 158 320T164 590M218 20Q206 170 220 300T212 590', WALNUT, 5),
  );

export const boss = anyBoss.with({ colour: '#2f5560', second: '#ffb938' });

/**
 * With y growing downwards, the line from 26 to 80 falls, with one short rise from 44 to 38 on the
 * way.
 */
export const chart = (): Picture =>
  drawing(
    150,
    110,
    box(0, 0, 150, 110, 10, WALNUT) +
      box(8, 8, 134, 94, 5, '#fffaf0') +
      line('M24 26L56 44L82 38L122 80', '#e8505b', 9) +
      shape('M132 92L106 86L126 66Z', '#e8505b'),
  );
/**
 * Blank, since the template lays the hint over it as text.
 */
export const board = (): Picture => drawing(190, 110, box(0, 0, 190, 110, 12, WALNUT) + box(8, 8, 174, 94, 6, '#fffaf0'));

/** Covers the face of somebody who has none. The nose comes through. */
const maskShapes =
  shape('M8 44Q10 6 60 6Q110 6 112 44Q114 108 60 126Q6 108 8 44Z', '#ffffff', 'stroke="#d8a53a" stroke-width="6"') +
  shape('M22 50Q38 32 52 50Q38 62 22 50ZM68 50Q82 32 98 50Q82 62 68 50Z', '#2b2633') +
  dot(28, 76, 10, '#ff9fb2') +
  dot(92, 76, 10, '#ff9fb2') +
  shape('M36 92Q60 116 84 92Q60 100 36 92Z', '#d8353a') +
  shape('M60 10L70 22L60 34L50 22Z', '#d8a53a');
/**
 * Lying loose, the mask has a dark hole for the nose. The hole is not part of maskShapes because
 * the worn mask has the nose itself there.
 */
export const mask = (): Picture => drawing(120, 132, maskShapes + dot(60, 72, 9, '#4a2f20'));
/**
 * Set in the coordinates of the figure, not of the mask, as it is also drawn on the figure without
 * a mask.
 */
const nose = dot(130, 150, 15, '#f2483f') + oval(125, 145, 4, 3, '#ffffff', 'opacity=".8"');
/**
 * Shifting by 70 and 74 brings the nose hole's spot from (60, 72) to (130, 146), under the nose at
 * (130, 150). The nose comes last, or the mask would cover it.
 */
export const wornMask = (): Picture => layered(moved(70, 74, maskShapes) + nose);

/**
 * The empty extras come before the look, so those of the base person are dropped while a look can
 * still bring its own, as the one with sunglasses does.
 */
const colleague = (look: Look) => secretary.with({ extras: [], ...look });

/**
 * Worn over the head and centred like it: the eyes lie 33 to either side of x 130, at 97 and 163.
 */
const carton =
  box(62, 52, 136, 136, 5, '#c98f52') +
  shape('M62 52L40 30H174L198 52Z', '#e0ad70') +
  box(74, 78, 112, 88, 4, '#f8cfac') +
  line('M82 92H112M148 92H178', '#4a2f20', 7) +
  each([97, 163], (x) => box(x - 17, 102, 34, 28, 3, '#ffffff', 'stroke="#2b2633" stroke-width="5"') + box(x - 6, 110, 12, 14, 2, '#2b2633')) +
  line('M114 116H146', '#2b2633', 5) +
  box(114, 142, 32, 12, 2, '#d9455f');
/**
 * Not drawn whole: just the clothes and the hat are taken from her, so no skin or face appears.
 */
const unseen = person({ woman: true, clothes: 'costume', colour: '#8e5fc0', second: '#3a3340', hat: 'straw', hatColour: '#ffe3a6' });

/** Each looks like what her name sounds like: pot, party, white, hidden, square, fish, beard, shrimp. */
export const employees: Readonly<Record<EmployeeKey, Picture>> = {
  guonvshi: layered(colleague({ hair: 'bun', colour: '#c85a3a' }).whole('sad', 'sitting'), inset(cookingPot(), 58, -12, 144)),
  hainvshi: layered(
    colleague({
      hair: 'swept',
      rearHair: 'longWavy',
      hairColour: '#e0569a',
      colour: '#ffb020',
      hat: 'headphones',
      hatColour: '#3f8ef0',
      extras: ['sunglasses'],
    }).whole('delighted', { stance: 'sitting', left: 'up', right: 'up' }),
    inset(musicMark(60), 0, 30) + inset(musicMark(50, '#e0569a'), 206, 10),
  ),
  bainvshi: colleague({
    hair: 'parted',
    rearHair: 'longStraight',
    hairColour: '#ffffff',
    skin: '#fbf4f2',
    colour: '#ffffff',
    second: '#ffffff',
    eyeColour: '#b8c4d6',
  }).whole('calm', 'sitting'),
  yinvshi: layered(
    unseen.piece('clothes', 'sitting'),
    // A hat, glasses and two earrings, with nothing in between but her nose.
    unseen.piece('hat'),
    each([107, 153], (x) => shape(`M${x - 20} 112H${x + 20}Q${x + 22} 138 ${x} 138Q${x - 22} 138 ${x - 20} 112Z`, '#241f2b')),
    line('M74 110L87 114M120 115H140M173 114L186 110', '#241f2b', 5),
    line('M98 118L106 130M144 118L152 130', '#6d6580', 4),
    each([72, 188], (x) => dot(x, 166, 8, '#ffc83d')),
    nose,
  ),
  fangnvshi: layered(colleague({ colour: '#3f8f5a' }).whole('calm', 'sitting'), carton),
  yunvshi: layered(
    colleague({ hair: 'fringe', rearHair: 'pigtails', colour: '#ffe3a6', second: '#e0569a' }).whole('smug', 'sitting'),
    inset(icon('fish', 136), 62, -16),
  ),
  xunvshi: colleague({ hair: 'updo', hairColour: '#6b3f28', beard: 'fullBeard', colour: '#b04f7a', extras: ['earrings'] }).whole('shy', 'sitting'),
  xianvshi: layered(
    colleague({ hair: 'curls', hairColour: '#5c3526', colour: '#e8603f' }).whole('shocked', { stance: 'sitting', left: 'front', right: 'wave' }),
    inset(icon('shrimp', 122), 66, -18),
  ),
};

/*
 * Draws the three animals, an audience from the front and from behind, the stage with its tents,
 * and a pair of skis. The pictures are SVG text put together from shapes, so whatever is joined
 * later lies on top. The stage is the most layered: a piece of scenery is cut to the size of a
 * tent, framed by flaps and roof, and set beside the others between wall and floor.
 */
import { both, box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { shaded } from '../../art/palette';
import { person } from '../../art/people';
import { GROUND, PLACE, scenery } from '../../art/places';
import { beach, snow } from '../../art/places/outdoors';
import type { Picture } from '../../engine';

export const bear = person({ kind: 'bear', skin: '#b9804a', clothes: 'trunks', colour: '#f4d9a8' });
export const frog = person({ kind: 'frog', skin: '#7fc84f', clothes: 'underwear', colour: '#e8f4d0', second: '#e8f4d0' });
export const rabbit = person({ kind: 'rabbit', skin: '#fbf4f4', woman: true, clothes: 'underwear', colour: '#ffd3e0', second: '#ffd3e0' });

/** What the fashion press looks like among animals. */
export const crowd = [
  person({ kind: 'pig', skin: '#ffb3c0', clothes: 'hoodie', colour: '#5fb86a' }),
  person({ kind: 'cat', skin: '#f0a850', clothes: 'suit', colour: '#3a4668' }),
  person({ kind: 'panda', skin: '#ffffff', clothes: 'hoodie', colour: '#ffc23e' }),
  person({ kind: 'fox', skin: '#f08a3c', clothes: 'jumper', colour: '#8f5fc0' }),
  person({ kind: 'dog', skin: '#c89a6a', clothes: 'hoodie', colour: '#4fa8d8' }),
];

/** Ears from behind, a whorl, and a tail through a hole in the trousers. */
const furry = (colour: string, ears: string, tail: string): Picture =>
  layered(
    tail,
    onHead(
      both(768, ears),
      oval(384, 372, 197, 220, colour),
      line('M384 290Q362 296 358 272Q362 242 394 240Q432 246 430 286Q420 332 366 332Q314 322 310 270', shaded(colour, 0.16), 13),
    ),
  );
/**
 * The tip repeats the outer curve of the tail from (216, 250) to (196, 204) and is drawn over it,
 * so the two colours share one edge.
 */
const bushy = (colour: string, tip: string): string =>
  shape('M138 300Q206 300 216 250Q224 214 196 204Q178 238 160 256Q138 278 138 300Z', colour) +
  shape('M216 250Q224 214 196 204Q188 222 180 234Q200 232 216 250Z', tip);
/**
 * In the order of crowd, pig to dog, and with the same fur colours, so an index means the same
 * animal in both. Ears are given for the left side and mirrored by furry, whose head then covers
 * their roots.
 */
export const backs: readonly Picture[] = [
  furry('#ffb3c0', '', line('M130 290Q150 276 146 292Q138 304 134 292Q136 278 156 284', '#f08fa4', 6)),
  furry('#f0a850', shape('M196 300L186 90L346 172Z', '#f0a850'), line('M136 300Q190 304 184 262Q180 238 200 236', '#d98a34', 11)),
  furry('#ffffff', '', dot(130, 296, 13, '#ffffff')),
  furry('#f08a3c', shape('M190 310L160 60L350 170Z', '#f08a3c'), bushy('#f08a3c', '#fff6ec')),
  furry('#c89a6a', '', line('M134 296Q168 288 172 254', '#a87c50', 12)),
];

const { width, height } = PLACE;

/** A ballroom with a chandelier. */
const ballroom = (): string =>
  box(0, 0, 240, 620, 0, '#8f5fc0') +
  each([20, 76, 132, 188], (x) => box(x, 0, 28, 470, 0, '#a377d0')) +
  box(0, 470, 240, 150, 0, '#e3b98a') +
  line('M0 470H240', '#ffe08a', 8) +
  line('M120 0V90M60 130Q120 70 180 130', '#ffd23e', 7) +
  each([60, 100, 140, 180], (x) => dot(x, 140, 10, '#fff6c8')) +
  shape('M96 200H144L220 470H20Z', '#fff6c8', 'opacity=".18"');

/**
 * Cuts 240 by 620 out of a full scene, starting at (240, 560); a nested svg clips what lies
 * outside its frame. The ballroom is drawn at that size already and needs no cutting.
 */
const view = (place: Picture): string => `<svg width="240" height="620" viewBox="240 560 240 620">${inset(place, 0, 0)}</svg>`;

/** Behind a striped tent each, the world that its owner is bound for. */
export const tents = (): Picture => {
  // A tent is 620 high, so with this top it ends at GROUND + 60, just where the floor begins.
  const top = GROUND - 560;
  const stripe = ['#ff7f9f', '#5fc0e8', '#ffc23e'];
  const tent = (inside: string, i: number): string => {
    const colour = stripe[i] as string;
    // One path serves both flaps: side 0 runs right from x 0, and for side 1 the negative way runs
    // left from 240. They reach to 70 and 170 at the top but to 12 and 228 at the bottom, so the
    // view widens downwards.
    const flaps = each(2, (side) => {
      const x = side ? 240 : 0;
      const way = side ? -1 : 1;
      return (
        shape(`M${x} 0H${x + way * 70}Q${x + way * 44} 220 ${x + way * 12} 620H${x}Z`, colour) +
        shape(
          `M${x + way * 24} 0H${x + way * 46}Q${x + way * 30} 220 ${x + way * 6} 620H${x}Q${x + way * 18} 260 ${x + way * 24} 0Z`,
          '#fffaf0',
          'opacity=".8"',
        )
      );
    });
    // The scallops are 42 wide but 40 apart, so they overlap and leave no gaps along the edge.
    const roof =
      shape('M-4 40L120 -62L244 40Z', colour) +
      shape('M60 -13L120 -62L180 -13L150 40H90Z', '#fffaf0', 'opacity=".8"') +
      each(6, (k) => dot(20 + k * 40, 42, 21, k % 2 ? '#fffaf0' : colour));
    return moved(i * 240, top, inside + flaps + roof);
  };
  // Painted from back to front: wall, tents, floor, then the gold bar from GROUND + 52 to GROUND +
  // 64, which hides the seam at GROUND + 60. The floor stripes are 70 wide in front and 26 at the
  // back, which gives the stage its depth.
  return scenery(
    box(0, 0, width, height, 0, '#ffe6f0') +
      each(9, (i) => box(i * 80, 0, 40, GROUND, 0, '#fff3f8')) +
      each(
        [
          view(snow()) + inset(icon('snowman'), 130, 350, 90) + inset(icon('evergreen-tree'), 30, 330, 100),
          view(beach()) + inset(icon('palm-tree'), 40, 310, 130),
          ballroom(),
        ],
        tent,
      ) +
      shape(`M0 ${GROUND + 60}H${width}V${height}H0Z`, '#e86a8f') +
      each(7, (i) => shape(`M${i * 120 - 60} ${height}L${i * 90 + 60} ${GROUND + 60}h26L${i * 120 + 10} ${height}Z`, '#f08aa8')) +
      box(0, GROUND + 52, width, 12, 0, '#ffd23e'),
  );
};

/** Under his boots, and longer than he is wide. */
export const skis = (): Picture =>
  drawing(
    240,
    40,
    each(
      [
        [4, 8],
        [26, 22],
      ],
      ([x, y]) =>
        line(`M${x + 8} ${y - 4}Q${x} ${y + 6} ${x + 20} ${y + 6}H${x + 204}`, '#3f7fd0', 9) + line(`M${x + 60} ${y + 6}H${x + 150}`, '#ffd23e', 4),
    ),
  );

/*
 * Draws ten travellers as SVG markup and wraps each in an engine node with three pictures, of
 * which only the first starts active. Each maker function builds one person and returns an
 * Impostor whose strings are stacked back to front: markup added later covers what came before, so
 * the order of the terms matters. framed() then shifts the markup into a larger canvas, leaving
 * room for feelers and wings. exposed runs twice per traveller, shocked and dizzy, and the dizzy
 * result is tinted. The place in the final list becomes the node's name and must match the order
 * of the texts in lines.ts.
 */
import { both, box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { stinkMark, sweatMark } from '../../art/marks';
import { picture } from '../../art/nodes';
import { lighter, shaded } from '../../art/palette';
import { type Mood, type PoseName, person } from '../../art/people';
import { handbag, suitcase } from '../../art/things/boxes';
import { dumbbell } from '../../art/things/sundries';
import { tinted } from '../../art/treatments';
import { Clips, component, type NodeDef, node, type Picture } from '../../engine';

// Insects dressed as travellers. Shapes are in the units of a person, whose eyes are at 103 and 157, 146 and whose feet at 372.

interface Impostor {
  /**
   * Markup of him still in disguise, usually with a small hint of the insect. Like exposed and the
   * x and y of prop, it uses person units; framed() and removed() convert them later.
   */
  readonly queued: string;
  /** How he looks after the right check, frightened and then sprayed. */
  readonly exposed: (mood: Mood) => string;
  /** What comes off. */
  readonly prop?: readonly [thing: Picture, x: number, y: number];
}

/**
 * Turns a person's picture into markup at its own origin, so shapes added before or after it can
 * use the same coordinates.
 */
const whole = (shown: Picture): string => inset(shown, 0, 0);

/**
 * Only the left eye is written out; mirroring about x = 130 puts the other at 260 - 103 = 157. The
 * facets lie at most about 16 from the centre with radius 4, so they reach about 20 and stay
 * inside the inner disc, which is 27 at the default size.
 */
const bugEyes = (colour: string, size = 31): string =>
  both(
    260,
    dot(103, 144, size, shaded(colour, 0.3)) +
      dot(103, 144, size - 4, colour) +
      each(
        [
          [-10, -8],
          [4, -12],
          [-12, 6],
          [2, 2],
          [14, -4],
          [-2, 15],
          [12, 11],
        ],
        ([x, y]) => dot(103 + x, 144 + y, 4, shaded(colour, 0.35)),
      ) +
      oval(94, 130, 7, 5, '#ffffff', 'opacity=".8"'),
  );
/**
 * One side's pair of wings, mirrored to the other side. Callers put them before the person so that
 * they show behind the back.
 */
const wings = (colour = '#dff2ff'): string =>
  both(
    260,
    `<g opacity=".85">${oval(46, 226, 58, 24, colour, `transform="rotate(-32 46 226)" stroke="${shaded(colour, 0.2)}" stroke-width="4"`)}${oval(56, 270, 44, 18, colour, `transform="rotate(8 56 270)" stroke="${shaded(colour, 0.2)}" stroke-width="4"`)}</g>`,
  );

/**
 * The mask hides the face in the queue and is left out of the exposed figure; the prop is a
 * separate drawing of it, placed where it was worn.
 */
const mosquito = (): Impostor => {
  const who = person({ hat: 'cap', hatColour: '#4f7fc4', clothes: 'hoodie', colour: '#8b93a7', second: '#3a4050' });
  // Shared by both looks, so the suitcase stays put when the pictures are swapped.
  const luggage = inset(suitcase(false, '#ff7a6b'), 190, 256, 70);
  return {
    queued:
      whole(who.with({ extras: ['faceMask'] }).whole('bored')) +
      line('M130 196V226', '#2b2633', 6) +
      line('M118 196q12 -10 24 0', '#b7d6e6', 4) +
      luggage,
    // Wings go behind the person, while the eyes and the long mouthpart must follow him or his own
    // face would cover them.
    exposed: (mood) =>
      wings() +
      whole(who.whole(mood)) +
      bugEyes('#c8303c') +
      dot(130, 178, 12, '#4a4050') +
      line('M130 178V268', '#2b2633', 8) +
      dot(130, 272, 6, '#e8303c') +
      luggage,
    prop: [
      drawing(
        90,
        50,
        shape('M8 8Q45 -2 82 8Q88 34 62 44Q45 50 28 44Q2 34 8 8Z', '#e8f4fb') + line('M14 20Q45 12 76 20M18 30Q45 24 72 30', '#b7d6e6', 4),
      ),
      130,
      188,
    ],
  };
};

const fly = (): Impostor => {
  const who = person({
    woman: true,
    skin: '#7fae6a',
    hair: 'parted',
    rearHair: 'shoulderHigh',
    hairColour: '#2b2633',
    clothes: 'cocktail',
    colour: '#3f9a9a',
    second: '#ffd23e',
    extras: ['earrings'],
  });
  // Body, head and arms are drawn separately in the queue, so they must share one pose to fit
  // together.
  const pose = 'holding';
  const bag = handbag('#ffc83d').sized(60);
  // Only the head is taken from this painted copy. Body and arms come from who, so the green skin
  // still shows there in the queue and gives her away.
  const painted = who.with({ skin: '#fff1e6', makeUp: 'village' });
  return {
    queued: whole(who.body(pose)) + whole(painted.head('calm', pose)) + whole(who.arms(pose, bag)),
    // Size 36 instead of the default 31 makes these eyes larger than the mosquito's; the facets
    // keep their places.
    exposed: (mood) =>
      wings() + whole(who.whole(mood, pose, bag)) + bugEyes('#e0483c', 36) + line('M112 92Q104 70 92 64M148 92Q156 70 168 64', '#2b2633', 5),
    prop: [icon('sponge', 70), 130, 150],
  };
};

const GRUB = '#8aa83c';
/**
 * Strokes the path twice: 21 wide in a dark shade, then 16 wide on top, which leaves a rim of 2.5
 * on each side. The dashes of 1 and gaps of 13 repeat every 14 units and mark the segments. x and
 * y place the head, so they should lie near the end of the path. Awake means a lighter body and
 * wider eyes.
 */
const caterpillar = (way: string, x: number, y: number, awake = false): string =>
  line(way, shaded(GRUB, 0.25), 21) +
  line(way, awake ? lighter(GRUB, 0.15) : GRUB, 16, 'stroke-dasharray="1 13"') +
  dot(x, y, 10, awake ? lighter(GRUB, 0.25) : GRUB) +
  dot(x - 4, y - 1, awake ? 4 : 2.5, '#ffffff') +
  dot(x + 4, y - 1, awake ? 4 : 2.5, '#ffffff') +
  dot(x - 4, y, awake ? 2 : 1.4, '#2b2633') +
  dot(x + 4, y, awake ? 2 : 1.4, '#2b2633');
const fringe = (): Impostor => {
  const who = person({ hair: 'crop', hairColour: shaded(GRUB, 0.25), hat: 'headphones', hatColour: '#ff7a4a', clothes: 'jumper', colour: '#ffb938' });
  const tea = icon('bubble-tea', 62);
  // In the queue the five hang as a fringe. The term Math.abs(i - 2) * 2 gives 4, 2, 0, 2, 4, so
  // the heads sit at 112, 114, 116, 114, 112 and the middle one hangs lowest. Exposed, they rise
  // and fan out, the tallest with its head at y = -20, which the space above the person must hold.
  return {
    queued:
      whole(who.whole('calm', 'holding', tea)) +
      each([82, 106, 130, 154, 178], (x, i) => caterpillar(`M${x} 76V${112 - Math.abs(i - 2) * 2}`, x, 116 - Math.abs(i - 2) * 2)),
    exposed: (mood) =>
      whole(who.whole(mood, 'holding', tea)) +
      caterpillar('M86 84Q60 70 50 40', 48, 34, true) +
      caterpillar('M108 76Q96 40 106 8', 106, 2, true) +
      caterpillar('M130 74Q144 40 132 -14', 132, -20, true) +
      caterpillar('M152 76Q172 44 160 10', 160, 4, true) +
      caterpillar('M174 84Q202 70 210 40', 212, 34, true),
  };
};

const MANTIS = '#6fc04a';
const mantis = (): Impostor => {
  const who = person({ hair: 'slick', clothes: 'suit', colour: '#4a5a78', second: '#e8505b', extras: ['sunglasses'] });
  // An upper arm, the blade, its teeth and a highlight, in that order, mirrored for the other
  // side.
  const blade = both(
    260,
    line('M100 226L44 196', MANTIS, 19) +
      shape('M30 184Q56 176 58 200L40 314Q22 260 30 184Z', MANTIS) +
      shape('M56 206l12 8l-14 6l10 10l-13 6l8 10l-12 6l6 10l-12 4Z', '#fff6dc') +
      line('M38 200Q34 240 40 280', lighter(MANTIS, 0.4), 5),
  );
  return {
    // The sleeve is long enough to hide a hand, but the blade looks out of it.
    queued:
      whole(who.whole('smug')) +
      shape('M68 284H98L94 306H72Z', '#4a5a78') +
      shape('M74 304H94Q96 330 78 352Q70 326 74 304Z', MANTIS) +
      line('M92 312l7 3M90 324l7 4M86 336l6 4', '#fff6dc', 5),
    // The person is put together without arms(), because the blades take the place of the arms.
    exposed: (mood) => whole(who.body()) + whole(who.head(mood)) + line('M116 62Q104 20 78 14M144 62Q156 20 182 14', shaded(MANTIS), 5) + blade,
  };
};

const CENTIPEDE = '#e8803c';
/**
 * One pair of legs rooted at x = 100 and its mirror image. out pushes the feet sideways: with 0
 * the left foot is centred at x = 83, with 16 at 67. The foot lies 13 below y.
 */
const smallLegs = (y: number, out: number): string =>
  both(260, line(`M100 ${y}Q${92 - out} ${y - 6} ${86 - out} ${y + 10}`, CENTIPEDE, 8) + oval(83 - out, y + 13, 9, 6, '#8f2f3a'));
const centipede = (): Impostor => {
  const who = person({ hair: 'spiky', belly: true, clothes: 'tShirt', colour: '#57a8e0', second: '#4a5468' });
  return {
    queued:
      smallLegs(284, 2) +
      smallLegs(262, 0) +
      whole(who.whole('calm', 'holding', icon('rice-ball', 64))) +
      line('M104 292v14M118 298v13M142 298v13M156 292v14', CENTIPEDE, 8),
    // Legs reaching far out go behind the person and shorter ones in front of the segments, which
    // gives depth. Segments are 23 high but only 20 apart, so they overlap by 3. Odd ones are 6
    // wider and start 3 further left, which keeps them centred on 130. The last box, in the
    // shirt's colour, covers the top edge of the first segment.
    exposed: (mood) =>
      each([232, 252, 272, 292], (y) => smallLegs(y, 16)) +
      whole(who.whole(mood, 'cheering')) +
      each([226, 246, 266, 286], (y, i) => box(94 - (i % 2) * 3, y, 72 + (i % 2) * 6, 23, 11, i % 2 ? CENTIPEDE : lighter(CENTIPEDE, 0.2))) +
      each([238, 258, 278, 298], (y) => smallLegs(y, 6)) +
      box(92, 212, 76, 17, 8, '#57a8e0'),
  };
};

const SLUG = '#b8a05a';
/**
 * Laid down first in both looks, so the trail is already on the floor while she queues.
 */
const slime =
  oval(130, 370, 122, 13, '#c8f08a', 'opacity=".8"') +
  oval(70, 368, 24, 4, '#ffffff', 'opacity=".8"') +
  dot(222, 360, 8, '#c8f08a') +
  dot(238, 372, 5, '#c8f08a');
const slug = (): Impostor => {
  const who = person({
    woman: true,
    hair: 'swept',
    rearHair: 'longWavy',
    hairColour: '#8a5a3c',
    clothes: 'gown',
    colour: '#ff8fb0',
    second: '#ffffff',
    hat: 'straw',
    hatColour: '#ffe09a',
  });
  const flowers = icon('bouquet', 74);
  // Reaches down to 374, just past the feet at 372, so it covers them when drawn over the body.
  const foot = shape('M100 236H160Q166 318 226 348Q256 372 214 374H34Q6 372 30 350Q92 326 100 236Z', SLUG);
  return {
    queued: slime + whole(who.whole('shy', 'holding', flowers)),
    // The person is split up so that the foot can go between: over the body, but under the head
    // and the arms with the flowers. The eye stalks come first and so rise from behind the head.
    exposed: (mood) =>
      slime +
      both(260, line('M112 66Q104 10 84 -14', SLUG, 11) + dot(82, -18, 14, SLUG) + dot(82, -20, 6, '#2b2633')) +
      whole(who.body()) +
      foot +
      line('M34 366Q130 350 222 366', shaded(SLUG), 6) +
      each(
        [
          [122, 280],
          [146, 306],
          [112, 328],
          [170, 340],
        ],
        ([x, y]) => oval(x, y, 10, 7, shaded(SLUG, 0.2)),
      ) +
      whole(who.head(mood)) +
      whole(who.arms('holding', flowers)),
  };
};

const spider = (): Impostor => {
  const who = person({
    woman: true,
    hair: 'fringe',
    rearHair: 'longStraight',
    hairColour: '#3a2f4a',
    clothes: 'jumper',
    colour: '#8e6fd0',
    extras: ['glasses'],
  });
  const yarn = icon('yarn', 66);
  // Three stacked discs scaled from one size: for 14 the red disc has radius 10.08 and the glint
  // 3.5, shifted up and to the left. The defaults keep the sums numeric if an entry is short.
  const eye = ([x = 0, y = 0, size = 0]: readonly number[]) =>
    dot(x, y, size, '#1d1626') + dot(x, y, size * 0.72, '#e8303c') + dot(x - size * 0.25, y - size * 0.3, size * 0.25, '#ffffff');
  const legs = both(260, line('M104 236L40 190L14 246M102 250L30 236L10 300M102 266L34 284L22 352', '#2b2236', 11));
  return {
    queued:
      whole(who.whole('calm', 'holding', yarn)) +
      each(
        [
          [98, 100, 6],
          [120, 92, 7],
          [142, 92, 7],
          [164, 100, 6],
        ],
        eye,
      ),
    // The legs come first and so stick out from behind her. Changing the hair to parted clears the
    // forehead for six eyes, larger than the four that peep out in the queue.
    exposed: (mood) =>
      legs +
      whole(who.with({ hair: 'parted' }).whole(mood, 'holding', yarn)) +
      each(
        [
          [92, 104, 11],
          [116, 92, 14],
          [144, 92, 14],
          [168, 104, 11],
          [118, 66, 8],
          [142, 66, 8],
        ],
        eye,
      ),
  };
};

const ROACH = '#a8582c';
/**
 * y is the height of the two ends; the middle arches 11 higher. The white stripe follows the same
 * curve halfway down the band's height of 22.
 */
const band = (y = 92): string =>
  shape(`M66 ${y}Q130 ${y - 22} 194 ${y}V${y + 22}Q130 ${y} 66 ${y + 22}Z`, '#ff4f6d') +
  line(`M68 ${y + 11}Q130 ${y - 11} 192 ${y + 11}`, '#ffffff', 5);
const cockroach = (): Impostor => {
  const who = person({ hair: 'undercut', hairColour: '#6b3420', skin: '#e8b083', clothes: 'vest', colour: '#ffffff', second: '#e8505b' });
  const weight = dumbbell(86, '#4a5468');
  return {
    queued:
      whole(who.whole('happy', 'holding', weight)) +
      inset(sweatMark(34), 186, 96) +
      line('M104 84Q84 40 104 28Q118 22 116 38M156 84Q176 40 156 28Q142 22 144 38', '#d8803c', 6) +
      band(),
    // The wing cases lie behind him with a gap of 8 between the halves, from 126 to 134. The
    // feelers, curled up above the band before, now stretch to y = -34. The prop reuses band():
    // moved by -65 and -68, it spans about 1 to 129 and 13 to 46, just inside its drawing of 130
    // by 46.
    exposed: (mood) =>
      shape('M130 200Q40 210 50 300Q60 352 126 356V200ZM130 200Q220 210 210 300Q200 352 134 356V200Z', ROACH) +
      line('M76 236Q66 280 80 326M184 236Q194 280 180 326', lighter(ROACH, 0.3), 6) +
      whole(who.whole(mood, 'holding', weight)) +
      line('M112 70Q96 -10 20 -34M148 70Q164 -10 240 -34', ROACH, 7),
    prop: [drawing(130, 46, moved(-65, -68, band())), 130, 92],
  };
};

const termite = (): Impostor => {
  const who = person({ hair: 'slick', clothes: 'tuxedo', colour: '#3a4050', second: '#e8505b', hat: 'topHat', hatColour: '#3a4050' });
  const plank = drawing(120, 60, shape('M4 14H74Q70 24 80 28Q72 36 82 46H4Z', '#c98a4f') + line('M12 24H62M12 36H66', '#a86a38', 4)).sized(96);
  // Kept as a string because it is stroked twice below, 23 wide and then 14, which leaves a dark
  // rim of 4.5 on each side.
  const jaw = 'M112 182Q50 158 48 206Q50 242 94 250';
  // Scatters six crumbs from the mouth at 130, 180. spread multiplies the offsets, not the size:
  // the last crumb lies at 164, 206 with 1 and at 204.8, 237.2 with 2.2. Each is turned 40 degrees
  // further than the one before, about its own corner.
  const crumbs = (spread: number): string =>
    each(
      [
        [-24, 6],
        [22, 10],
        [-10, 20],
        [12, 24],
        [-34, 22],
        [34, 26],
      ],
      ([x, y], i) =>
        `<rect x="${130 + x * spread}" y="${180 + y * spread}" width="10" height="6" fill="#e0a868" transform="rotate(${i * 40} ${130 + x * spread} ${180 + y * spread})"/>`,
    );
  return {
    queued: whole(who.whole('smug', 'holding', plank)) + both(260, oval(82, 176, 19, 15, '#f0b89a')) + crumbs(1),
    exposed: (mood) =>
      whole(who.whole(mood, 'holding', plank)) +
      oval(130, 184, 24, 20, '#5a1424') +
      both(
        260,
        line(jaw, '#7a3f1c', 23) + line(jaw, '#e8983c', 14) + line('M62 226l16 -8', '#7a3f1c', 9) + line('M56 190Q51 200 53 212', '#ffd08a', 5),
      ) +
      crumbs(2.2),
  };
};

const STINK = '#7fa03c';
const stinkbug = (): Impostor => {
  const who = person({ hair: 'crop', clothes: 'jacket', colour: '#5f9a6a', second: '#4a5468', hat: 'helmet', hatColour: '#ffc83d' });
  const pose: PoseName = 'holding';
  const umbrella = icon('closed-umbrella', 84);
  // Three legs from one knee at 118, 326, mirrored to make six. They are drawn over the person
  // once the boots are gone.
  const toes = both(
    260,
    each([70, 92, 112], (x) => line(`M118 326Q${x} 330 ${x} 358`, '#4f6a24', 7) + oval(x - 3, 364, 10, 7, '#4f6a24')),
  );
  return {
    queued:
      whole(who.with({ shoes: ['wellies', '#e8a03c'] }).whole('calm', pose, umbrella)) +
      inset(stinkMark(44, STINK), 46, 306) +
      inset(stinkMark(44, STINK), 174, 306),
    // Clouds first, then the shield, then the person, so both stay behind him; the toes and the
    // puddle go on top.
    exposed: (mood) =>
      each(
        [
          [40, 330, 40],
          [220, 330, 42],
          [16, 286, 26],
          [246, 284, 28],
          [130, 352, 46],
        ],
        ([x, y, size]) => dot(x, y, size, '#c8d86a', 'opacity=".75"'),
      ) +
      shape('M130 196L206 226L192 318L130 346L68 318L54 226Z', STINK) +
      whole(who.whole(mood, pose, umbrella)) +
      toes +
      both(260, oval(108, 362, 22, 13, '#8fb83c') + dot(92, 368, 6, '#8fb83c') + dot(104, 372, 6, '#8fb83c') + dot(116, 372, 6, '#8fb83c')) +
      inset(stinkMark(70, '#5f7a1c'), -4, 220) +
      inset(stinkMark(70, '#5f7a1c'), 196, 220),
    prop: [
      drawing(
        110,
        70,
        each([6, 58], (x) => shape(`M${x} 4H${x + 26}V40Q${x + 46} 44 ${x + 44} 64H${x}Z`, '#e8a03c') + line(`M${x} 62H${x + 44}`, '#8f5a24', 6)),
      ),
      130,
      340,
    ],
  };
};

const SIZE = { width: 320, height: 470 } as const;
/**
 * Offset of the person within the canvas. His middle at x = 130 lands on 160, half the width, so
 * he is centred and has equal room on both sides. Markup may run from -30 to 290 across and from
 * -80 to 390 down; beyond that it leaves the canvas.
 */
const AIR = { x: 30, y: 80 } as const;
const framed = (shapes: string): Picture => drawing(SIZE.width, SIZE.height, moved(AIR.x, AIR.y, shapes));

/** Flies away from whoever wore it. */
const removed = ([thing, x, y]: NonNullable<Impostor['prop']>): NodeDef =>
  picture(
    'prop',
    thing,
    { x: x + AIR.x - SIZE.width / 2, y: SIZE.height / 2 - y - AIR.y },
    component(Clips, {
      playOnLoad: true,
      clips: [
        {
          name: 'off',
          length: 0.9,
          tracks: [
            { key: 'x', values: [0, 60, 150] },
            { key: 'y', values: [0, 110, -40], easing: 'sineOut' },
            { key: 'angle', values: [0, -260] },
            { key: 'opacity', values: [255, 255, 0] },
          ],
        },
      ],
    }),
  );

/**
 * Begins and ends at angle 0, so the walker is upright again when it stops. Nothing here starts
 * it; it has to be played by name.
 */
const WADDLE = { name: 'walk', length: 1, tracks: [{ key: 'angle', values: [0, 4, -4, 4, -4, 0] }] } as const;

/** Children: in the queue, exposed, sprayed. */
export const impostors = (): NodeDef[] =>
  [mosquito(), fly(), fringe(), mantis(), centipede(), slug(), spider(), cockroach(), termite(), stinkbug()].map(({ queued, exposed, prop }, i) =>
    node(
      `${i}`,
      {},
      component(Clips, { clips: [WADDLE] }),
      picture('queued', framed(queued)),
      picture('exposed', framed(exposed('shocked')), { active: false }, prop && removed(prop)),
      picture('sprayed', tinted(framed(exposed('dizzy')), '#a8e86a', 0.45), { active: false }),
    ),
  );

/**
 * Height of the soles measured from the picture's centre, with y pointing up: 235 - 452 = -217.
 * Placing a picture at -FEET therefore puts the soles at 0.
 */
export const FEET = SIZE.height / 2 - (372 + AIR.y);

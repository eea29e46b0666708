/*
 * Draws the cast, the furniture and the two rooms of a level about homework in the summer
 * holidays. Figures are made new or varied from the common cast; things and rooms are strings of
 * SVG shapes on canvases of their own, where later shapes cover earlier ones. Small pictures are
 * set into larger ones, such as the exercise book before the cat or the neighbour in her hole.
 * Pairs that show two states of one thing, such as the curtain or the armchair, share a canvas
 * size, so one can replace the other without a jump.
 */
import { aunt, grandfather as oldMan, grandmother as oldWoman, boy as schoolboy, teacher, thief, uncle } from '../../art/cast';
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { person } from '../../art/people';
import { PLACE } from '../../art/places';
import { homework } from '../../art/things/school';
import { armchair } from '../../art/things/seats';
import type { Picture } from '../../engine';

// --- the family, and who else is about -------------------------------------------------------------------------------------------

export const boy = schoolboy.with({ clothes: 'vest', colour: '#ffffff', second: '#ff7a4a' });
export const mother = person({
  woman: true,
  hair: 'bun',
  hairColour: '#5c3526',
  clothes: 'apron',
  colour: '#ff9a4a',
  second: '#ffffff',
});
/**
 * The null takes off the beard that the uncle may bring along.
 */
export const father = uncle.with({ beard: null, second: '#3f9ad8', extras: ['glasses'] });
export const grandmother = oldWoman.with({ clothes: 'tracksuit', colour: '#e8508f', second: '#ffffff' });
/**
 * The common figures are imported as oldMan and oldWoman, which leaves the plain names free for
 * these two.
 */
export const grandfather = oldMan.with({
  clothes: 'vest',
  colour: '#ffffff',
  second: '#5a7a9a',
  extras: ['sunglasses'],
  hat: 'straw',
  hatColour: '#f2cf7a',
});
export const courier = person({ hair: 'undercut', clothes: 'tracksuit', colour: '#f2483f', second: '#3a3340', hat: 'helmet', hatColour: '#f2483f' });
export const neighbour = aunt.with({ hat: 'towelWrap', hatColour: '#8fd0f0' });
/**
 * Passed on unchanged, so that the whole cast can be had from here.
 */
export { teacher, thief };

/** One of ten, as it lies in the tower. */
export const book = (): Picture =>
  drawing(
    170,
    40,
    shape('M14 0H156L168 14H4Z', '#ff8a6a') +
      box(4, 13, 164, 24, 5, '#e8503f') +
      box(10, 18, 158, 14, 2, '#fffdf0') +
      line('M120 22H164M120 28H164', '#d8d0b8', 2) +
      box(4, 13, 112, 24, 5, '#e8503f'),
  );

/** The same, open, with somebody's answers in it. */
export const exercise = (): Picture =>
  drawing(
    130,
    92,
    shape('M4 14Q36 0 65 14Q94 0 126 14V86Q94 74 65 88Q36 74 4 86Z', '#e8503f') +
      shape('M10 14Q38 4 63 16V80Q38 68 10 78ZM120 14Q92 4 67 16V80Q92 68 120 78Z', '#fffdf0') +
      line('M20 26Q36 20 54 28M20 40Q36 34 54 42M20 54Q36 48 54 56M76 28Q94 20 110 26M76 42Q94 34 110 40', '#8fb4e0', 5) +
      line('M78 58L88 66L108 50', '#f2483f', 6),
  );

export const catSleeping = (): Picture => drawing(120, 110, inset(icon('cat', 108), 6, 2));
/**
 * The lenses end in 88, an alpha of 136 out of 255, so the cat's eyes show through at about half
 * strength. The book goes over the paws, and the pencil over the book.
 */
export const catWriting = (): Picture =>
  drawing(
    150,
    130,
    inset(icon('cat', 112), 2, 14) +
      `<g fill="#dff2ff88" stroke="#3a3340" stroke-width="4"><circle cx="22" cy="46" r="10"/><circle cx="46" cy="46" r="10"/></g>` +
      inset(exercise(), 58, 62, 90) +
      inset(icon('pencil', 50), 56, 40),
  );

/**
 * The upper sheet comes first, so the case hides its foot. The printed one comes last and starts
 * at 98, inside the slot that runs from 90 to 102, and so seems to come out of it.
 */
export const printer = (): Picture =>
  drawing(
    170,
    150,
    shape('M42 4H128V60H42Z', '#ffffff') +
      line('M56 18H112M56 30H112M56 42H96', '#9fc0e0', 5) +
      box(8, 48, 154, 78, 14, '#6f86a8') +
      box(8, 48, 154, 40, 14, '#8fa6c8') +
      box(34, 90, 102, 12, 5, '#33405a') +
      dot(140, 68, 7, '#7ed06a') +
      dot(120, 68, 5, '#ffd23e') +
      shape('M44 98H126L136 146H34Z', '#fffdf0') +
      line('M52 112H118M50 124H120', '#9fc0e0', 5),
  );
/**
 * As wide as the printer. The board covers the upper ends of the legs.
 */
export const stand = (): Picture =>
  drawing(170, 90, box(16, 14, 14, 74, 4, '#a8683a') + box(140, 14, 14, 74, 4, '#a8683a') + box(0, 0, 170, 22, 8, '#d99a5f'));

// --- the room ----------------------------------------------------------------------------------------------------------------------

/** Where the wall ends: there is much floor for many people. */
export const FLOOR = 122;

const wall = '#cdeb9c';
export const summerRoom = (): Picture => {
  const { width, height } = PLACE;
  // FLOOR is counted upwards from the middle, while y in a drawing grows downwards, hence the
  // minus.
  const ground = height / 2 - FLOOR;
  // The paper is as green and striped as a melon.
  const stripes = each(8, (i) => {
    // Eight stripes, from 24 to 696.
    const x = i * 96 + 24;
    // Each repeat is one wave of 96: q bows to the right, and t mirrors it to the left. One more
    // than needed makes up for the start at -20. With a wall of 700, nine repeats reach down to
    // 844, and the clip path cuts off what would hang over the floor.
    return line(`M${x} -20${'q16 24 0 48t0 48'.repeat(Math.ceil(ground / 96) + 1)}`, '#a9d873', 22);
  });
  // Distances below the wall. The gaps grow from 88 to 180, which makes the floor come towards the
  // viewer.
  const rows = [70, 158, 264, 390, 540, 720];
  // The seams between the boards fan out from the middle at 360: the one for x = 0 starts at 162
  // by the wall and leaves the canvas at -180 below, while the one for 360 stays upright. The
  // values run well beyond both sides, because by the wall they are drawn together to 0.55 of
  // their distance. The skirting board comes last and hides where wall, stripes and floor meet.
  return drawing(
    width,
    height,
    `<defs><clipPath id="wall"><rect width="${width}" height="${ground}"/></clipPath></defs>` +
      box(0, 0, width, ground, 0, wall) +
      `<g clip-path="url(#wall)">${stripes}</g>` +
      box(0, ground, width, height, 0, '#ffe08a') +
      line(
        each(rows, (y) => `M0 ${ground + y}H${width}`) +
          each([-360, -180, 0, 180, 360, 540, 720, 900, 1080], (x) => `M${360 + (x - 360) * 0.55} ${ground}L${360 + (x - 360) * 1.5} ${height}`),
        '#f2c860',
        5,
      ) +
      box(0, ground - 20, width, 24, 0, '#ffffff') +
      box(0, ground + 4, width, 8, 0, '#e0b450'),
  );
};

/**
 * Painted from far to near: sky, sun, clouds, hills and then the railing. All of the view keeps
 * within the frame of 12, and the sill covers the feet of the bars.
 */
export const balcony = (): Picture =>
  drawing(
    220,
    330,
    box(0, 0, 220, 330, 8, '#ffffff') +
      box(12, 12, 196, 312, 0, '#8fd8f8') +
      dot(150, 80, 62, '#fff3b0', 'opacity=".6"') +
      dot(150, 80, 40, '#ffd23e') +
      oval(60, 130, 44, 15, '#ffffff') +
      oval(84, 120, 28, 13, '#ffffff') +
      shape('M12 230Q60 200 110 222T208 206V324H12Z', '#6fc06a') +
      line('M12 236H208', '#ffffff', 10) +
      line('M30 240V322M62 240V322M94 240V322M126 240V322M158 240V322M190 240V322', '#ffffff', 7) +
      box(12, 312, 196, 12, 0, '#e4eef5'),
  );

/**
 * Everything is measured by the width, so the same cloth can hang spread or bunched. Each fold
 * runs down the middle of its share: with 124 for five folds they are 24.8 apart, the first 12.4
 * from the edge. The dots shrink too, from a radius of about 10 to under 3 at a width of 32.
 */
const cloth = (x: number, width: number, folds: number): string =>
  shape(`M${x} 20H${x + width}V330Q${x + width / 2} 344 ${x} 330Z`, '#ffb83c') +
  each(folds, (i) => line(`M${x + ((i + 0.5) * width) / folds} 26V328`, '#f09a28', 6)) +
  each([70, 150, 230], (y, i) => dot(x + width * (i % 2 ? 0.3 : 0.68), y, width / 12, '#fff0b8'));
/**
 * Goes on after the cloth in both curtains, to cover its upper edge: the cloth starts at 20, and
 * the rod reaches down to 22.
 */
const rod = box(0, 8, 140, 14, 7, '#a8683a') + dot(6, 15, 11, '#a8683a') + dot(134, 15, 11, '#a8683a');
/** With somebody's shoes below it. */
export const curtainClosed = (): Picture =>
  drawing(
    140,
    364,
    oval(50, 346, 19, 11, '#2b2633') +
      oval(90, 346, 19, 11, '#2b2633') +
      cloth(8, 124, 5) +
      shape('M26 120Q70 86 114 120Q128 220 112 320H30Q12 220 26 120Z', '#ffffff', 'opacity=".16"') +
      rod,
  );
/**
 * The cloth is pushed to the right, on the canvas of the closed one, so the rod stays where it
 * was.
 */
export const curtainOpen = (): Picture => drawing(140, 364, cloth(104, 32, 2) + rod);

/** The flat's own door, open for whoever brings something. */
export const doorway = (): Picture =>
  drawing(
    150,
    300,
    box(0, 0, 150, 300, 8, '#a8683a') +
      box(14, 14, 122, 286, 0, '#7a93b0') +
      box(14, 262, 122, 38, 0, '#93abc4') +
      box(98, 14, 38, 286, 0, '#c98a4f') +
      dot(106, 170, 6, '#ffd23e'),
  );

/** From the ceiling, however long the phone. */
const ROPE = '#a8683a';
/**
 * The cords end at 122, behind the rim that spans 116 to 134, and the leaves grow from behind it
 * too. That is why the pot is painted last.
 */
export const hangingPot = (): Picture =>
  drawing(
    110,
    190,
    line('M55 20L18 122M55 20L92 122', ROPE, 5) +
      shape('M55 130Q20 90 8 50Q50 56 55 110Q60 40 104 36Q92 90 55 130Z', '#5fbf4c') +
      shape('M55 130Q34 70 54 12Q80 70 55 130Z', '#3f9a3a') +
      dot(54, 28, 15, '#ff6f8f') +
      dot(54, 28, 6, '#ffd23e') +
      box(10, 116, 90, 18, 7, '#d97a4a') +
      shape('M16 134H94L82 188H28Z', '#c2623a'),
  );
/**
 * The canvas is exactly as long as the rope, so its ends are the ends of the picture. It has the
 * colour of the cords on the pot.
 */
export const rope = (length: number): Picture => drawing(6, length, box(0, 0, 6, length, 0, ROPE));
/** What it runs over. */
export const pulley = (): Picture =>
  drawing(
    60,
    70,
    line('M30 4V34', '#7a5a46', 9) +
      box(12, 0, 36, 9, 4, '#7a5a46') +
      dot(30, 42, 24, '#f2b84a') +
      dot(30, 42, 15, '#d9922c') +
      dot(30, 42, 6, '#7a5a46'),
  );
/** What grows when one sows homework. */
export const crop = (): Picture =>
  drawing(
    130,
    110,
    line('M64 108Q60 70 32 56M64 108Q68 70 98 50', '#3f9a3a', 7) +
      inset(homework(52), 4, 0) +
      `<g transform="rotate(14 100 34)">${inset(homework(52), 72, -2)}</g>`,
  );
/**
 * The lighter oval sits 3 higher than the dark one, which leaves a shaded rim below.
 */
export const soil = (): Picture => drawing(110, 26, oval(55, 13, 54, 12, '#8a5a3a') + oval(55, 10, 42, 7, '#a8744c'));

/**
 * The darker shape is the same board a little lower, and what shows of it looks like its
 * thickness.
 */
export const lid = (): Picture =>
  drawing(
    170,
    110,
    shape('M22 6L166 2L160 96L4 102Z', '#d89a34') +
      shape('M22 0L166 -2L160 88L4 94Z', '#ffc95a') +
      line('M70 2L84 30L70 48L92 90M84 30L112 24', '#c98a28', 4),
  );
const hole = shape('M24 8L164 4L158 104L6 110Z', '#5a3a2c') + shape('M32 16L156 12L151 98L16 103Z', '#3a2430');
/**
 * The clip path follows the sides and the lower edge of the opening but goes up to -20, so a head
 * may rise out of the hole while the shoulders stay within it. What is passed as more is painted
 * after the clipped group and may lie across the rim.
 */
const below = (who: Picture, more = ''): Picture =>
  drawing(
    170,
    116,
    `${hole}<defs><clipPath id="hole"><path d="M32 -20L156 -20L151 98L16 103Z"/></clipPath></defs><g clip-path="url(#hole)">${inset(who, 34, 4, 104)}</g>${more}`,
  );
export const neighbourBelow = (): Picture => below(neighbour.bust('suspicious'));
/**
 * The homework reaches from 112 to 160, beyond the opening's right edge, so it has to be given as
 * more, or the clip would cut it.
 */
export const neighbourWriting = (): Picture => below(neighbour.bust('crying'), inset(homework(48), 112, 40));

/**
 * The chair is painted first and starts 118 lower, so that he sits in front of its back. Mood and
 * pose are all that differs between resting and refusing.
 */
const napper = (mood: 'smug' | 'angry', pose: 'sitting' | 'crossedArms'): Picture =>
  drawing(230, 350, inset(armchair('#7fb86a'), 0, 118) + inset(grandfather.whole(mood, pose), 0, 0, 230));
export const resting = (): Picture => napper('smug', 'sitting');
export const refusing = (): Picture => napper('angry', 'crossedArms');

// --- the order -----------------------------------------------------------------------------------------------------------------------

export const phoneScreen = (): Picture =>
  drawing(
    250,
    420,
    box(0, 0, 250, 420, 34, '#2b2633') +
      box(14, 18, 222, 384, 22, '#fff6e0') +
      box(14, 18, 222, 76, 22, '#f2483f') +
      inset(icon('steaming-bowl', 130), 60, 110) +
      box(34, 316, 182, 58, 29, '#7ed06a'),
  );

// --- the first day of school -----------------------------------------------------------------------------------------------------------

export const classroomWall = (): Picture => {
  const { width, height } = PLACE;
  // Here the floor begins 60 below the middle, lower than in the summer room, so there is more
  // wall for the blackboard.
  const ground = height / 2 + 60;
  // The green lower part of the wall ends where the floor begins, and the white strip covers that
  // seam. The blackboard leaves 16 of its frame on each side.
  return drawing(
    width,
    height,
    box(0, 0, width, ground, 0, '#fdf3cf') +
      box(0, ground - 250, width, 250, 0, '#a9dcb0') +
      box(0, ground, width, height, 0, '#e8bf86') +
      box(0, ground - 6, width, 14, 0, '#ffffff') +
      box(90, 470, 540, 250, 12, '#b9743f') +
      box(106, 486, 508, 218, 4, '#3f7a5c'),
  );
};
/**
 * Stacked from the bottom up, 25 apart: the first book lies at 400, the sixteenth at 25, and each
 * covers the top of the one below. The remainder by 11 shifts them sideways between 5 and 15 (5,
 * 12, 8, 15 for the first four), which looks careless but comes out the same each time.
 */
export const tower = (): Picture =>
  drawing(
    190,
    440,
    each(16, (i) => inset(book(), 10 + ((i * 7) % 11) - 5, 400 - i * 25)),
  );

/*
 * Draws what is special to this flat: the couple, the ten cups, the things that hide some of them,
 * and the rail and banner of the game. Pictures are put together from strings of shapes, painted
 * in the order in which they are joined, so whatever lies behind has to come first. The order of
 * the cups is their numbering, which the prices, the remarks and the icons on the rail share. The
 * couple are made once as the module loads, whereas the pictures are drawn anew at each call.
 */
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { lighter, palette, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { room } from '../../art/places';
import { door } from '../../art/things/doors';
import type { Picture } from '../../engine';

/**
 * The same person serves for the figure in the room, the heads for each mood, the photo on the
 * wall and the ending, so a change here shows in all of them alike.
 */
export const boyfriend = person({ hair: 'spiky', clothes: 'pyjamas', colour: '#7fc8b8', second: '#ffffff', hat: 'nightcap', hatColour: '#7fc8b8' });
/**
 * She is likewise one person for the room, the moods and the ending. Her head is swapped alone
 * while her body stays, so both have to come from here to match.
 */
export const girlfriend = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'longWavy',
  hairColour: '#6b3f3a',
  clothes: 'hoodie',
  colour: '#ff9fc0',
  second: '#8e7fd0',
  hat: 'bow',
  hatColour: '#b48cf0',
});

/**
 * One stretch of the flat. The scene sets three of them side by side, 720 apart, so wall and floor
 * have to go on from one to the next without a visible break.
 */
export const flat = (): Picture => room({ wall: '#e4d6f7', floor: '#f4c9d6', paper: 'dots', ground: 'carpet' });

/**
 * All cups share a canvas of 100 by 100, so one scale fits them all on the rail: at 0.56 each
 * takes up 56 units. Handles and straws are given before the body, which then covers their ends.
 */
const cup = (...shapes: readonly string[]): Picture => drawing(100, 100, shapes.join(''));

/** A mug with its handle to the right, and what is on it. */
const mug = (colour: string, ...on: readonly string[]): Picture =>
  cup(
    line('M72 42Q95 40 92 60Q89 78 68 76', shaded(colour, 0.16), 10),
    shape('M12 24H76L72 86Q70 96 60 96H28Q18 96 16 86Z', colour),
    oval(44, 24, 32, 8, lighter(colour, 0.35)),
    oval(44, 25, 25, 5, shaded(colour, 0.45)),
    ...on,
  );

/**
 * A face for a cup, placed by the height of its eyes. They sit at 32 and 56, so the middle is 44,
 * which is also the middle of the bodies that run from 12 to 76. The mouth begins 9 below the eyes
 * and bends towards a point 14 below: eyes(66) has its corners at 75 and bends towards 80.
 */
const eyes = (y: number) =>
  dot(32, y, 4.5, palette.text) + dot(56, y, 4.5, palette.text) + line(`M39 ${y + 9}Q44 ${y + 14} 49 ${y + 9}`, palette.text, 3.5);

/** An outline for white cups, because the rail is white, too. */
const glazed = 'stroke="#7f9bd6" stroke-width="3"';

/** In the order of their numbers: each has its own reason for having been bought. */
export const cups = (): readonly Picture[] => [
  cup(
    shape('M20 22H80L71 96H29Z', '#ffffff'),
    shape('M22.500 42H77.500L73.500 76H26.500Z', '#d9a468'),
    box(14, 12, 72, 14, 7, '#efe6da'),
    dot(50, 59, 10, '#ffffff'),
    line('M50 54V64', '#d9a468', 4),
  ),
  mug('#ff6f91', shape('M44 80Q22 64 24 50Q28 40 38 44Q43 46 44 52Q45 46 50 44Q60 40 64 50Q66 64 44 80Z', '#ffffff')),
  cup(
    oval(44, 26, 19, 25, palette.leaf),
    line('M32 14V34M44 6V34M56 14V34', lighter(palette.leaf, 0.5), 3, 'stroke-dasharray="1 8"'),
    dot(52, 4, 6, '#ff8fb8'),
    line('M72 50Q93 48 90 66Q87 80 68 80', '#c96f45', 9),
    shape('M12 38H76L71 88Q69 96 60 96H28Q19 96 17 88Z', '#e88a5a'),
    box(8, 34, 72, 12, 6, '#f5a070'),
    eyes(66),
  ),
  cup(
    line('M22 22Q2 20 6 38Q12 56 30 54M78 22Q98 20 94 38Q88 56 70 54', '#e0a52a', 7),
    shape('M18 8H82Q84 62 50 66Q16 62 18 8Z', '#ffc83d'),
    oval(50, 10, 32, 7, '#fff0a8'),
    box(45, 62, 10, 20, 3, '#e0a52a'),
    shape('M26 96Q28 80 50 80Q72 80 74 96Z', '#ffc83d'),
    shape('M50 24L62 36L50 52L38 36Z', '#f0415f'),
    line('M28 18Q28 38 36 48', '#fff6cc', 5),
  ),
  cup(
    shape('M20 14H80L73 96H27Z', '#c9efff'),
    shape('M23 36H77L72 92H28Z', '#8fd8f7'),
    `<g transform="rotate(-12 42 50)">${box(31, 40, 22, 22, 5, '#eefaff')}</g><g transform="rotate(16 60 68)">${box(50, 58, 21, 21, 5, '#eefaff')}</g>`,
    dot(78, 18, 15, '#ffe05c'),
    dot(78, 18, 10, '#fff3a8'),
    line('M30 24L35 84', '#ffffff', 5),
  ),
  cup(
    oval(50, 90, 46, 9, '#7f9bd6'),
    oval(50, 86, 46, 9, '#dbe8fb', glazed),
    shape('M18 42H82Q80 84 58 86H42Q20 84 18 42Z', '#f7faff', glazed),
    shape('M14 42Q18 20 50 18Q82 20 86 42Z', '#f7faff', glazed),
    box(12, 38, 76, 7, 3.5, '#3f6fd0'),
    dot(50, 14, 7, '#3f6fd0'),
    line('M30 60Q40 50 50 62T70 58M38 70Q46 64 52 72M32 32Q42 24 52 32T68 30', '#3f6fd0', 4.5),
  ),
  mug(
    '#8a5f9f',
    box(12, 34, 63, 7, 0, '#ffd98a'),
    box(16, 84, 56, 6, 0, '#ffd98a'),
    dot(31, 59, 12, '#ffffff'),
    dot(57, 59, 12, '#ffffff'),
    `<g fill="none" stroke="#3a2a44" stroke-width="3.5"><circle cx="31" cy="59" r="12"/><circle cx="57" cy="59" r="12"/></g>`,
    dot(33, 61, 4, '#3a2a44'),
    dot(55, 61, 4, '#3a2a44'),
  ),
  cup(
    line('M72 80Q98 82 92 56Q90 46 82 50', '#f08f3c', 9),
    shape('M14 32L16 4L36 20H52L72 4L74 32Z', '#ffad5a'),
    shape('M20 22L21 12L30 20ZM58 20L67 12L68 22Z', '#ff8fa3'),
    shape('M12 28H76L72 86Q70 96 60 96H28Q18 96 16 86Z', '#ffad5a'),
    eyes(52),
    line('M20 60L8 56M20 66L8 68M68 60L80 56M68 66L80 68', palette.text, 2.5),
    line('M38 30V40M44 30V42M50 30V40', '#f08f3c', 5),
  ),
  cup(
    line('M56 26L64 2L80 -2', '#ff6f91', 6),
    shape('M22 26H78L71 96H29Z', '#a58af0'),
    box(16, 18, 68, 12, 6, '#d9ccff'),
    dot(40, 50, 5, '#ffffff'),
    dot(60, 50, 5, '#ffffff'),
    shape('M40 58Q48 72 40 76Q32 72 40 58ZM60 58Q68 72 60 76Q52 72 60 58Z', '#7fdcff'),
    line('M45 84Q50 79 55 84', '#ffffff', 4),
  ),
  cup(
    box(28, 22, 44, 76, 11, '#4f8a78'),
    box(34, 30, 8, 58, 4, '#7fb8a4'),
    box(26, 2, 48, 24, 8, '#c6cedb'),
    box(26, 18, 48, 6, 0, '#98a4b8'),
    each(
      [
        [52, 46],
        [62, 58],
        [51, 68],
        [62, 78],
      ],
      ([x, y]) => oval(x, y, 6, 4, '#ff5a4a', `transform="rotate(-30 ${x} ${y})"`),
    ),
  ),
];

/** Half a window's width of cloth that rolls itself up. */
export const blind = (): Picture =>
  drawing(
    250,
    260,
    box(10, 10, 230, 236, 6, '#ffb3cc') +
      each(4, (i) => box(10, 42 + i * 56, 230, 26, 0, '#ffc9dc')) +
      box(10, 232, 230, 14, 7, '#f08fb4') +
      line('M125 244V252', '#c98ae0', 4) +
      dot(125, 254, 6, '#c98ae0') +
      box(0, 0, 250, 20, 10, '#c98ae0'),
  );

/** With whatever a girl hangs on her own door. */
export const herDoor = (open = false): Picture =>
  open
    ? door(true, '#b79fe8')
    : drawing(
        200,
        370,
        inset(door(false, '#b79fe8'), 0, 0) +
          line('M100 66L76 92M100 66L124 92', '#8f6fd0', 4) +
          box(50, 90, 100, 46, 12, '#fff6fa') +
          dot(100, 64, 5, '#8f6fd0'),
      );

/** The only place in the flat with fresh plaster. */
export const plaster = (): Picture =>
  drawing(
    170,
    150,
    shape('M14 30L60 8L118 16L158 40L164 92L140 138L84 144L28 132L6 86Z', '#d3c0ec') +
      shape('M24 36L62 18L114 26L148 46L152 90L132 128L84 134L36 122L18 84Z', '#dccdf2') +
      line('M30 60L44 76L36 92M140 56L126 66L132 82M70 24L76 36', '#b9a2d8', 4),
  );
/**
 * Its size and its outer outline are those of the plaster, so that the one can take the place of
 * the other without a jump. The dark inside is 122 wide and 102 high, which leaves room for a cup
 * at a scale of 0.9. If the outline of one is changed, the other has to follow.
 */
export const hole = (): Picture =>
  drawing(
    170,
    150,
    shape('M14 30L60 8L118 16L158 40L164 92L140 138L84 144L28 132L6 86Z', '#c97f6f') +
      shape('M30 42L62 24L110 34L140 52L146 90L126 122L84 126L42 116L24 82Z', '#5a3a4c') +
      line('M28 30H60M110 22V36M20 96H36M132 118L120 130', '#a8604f', 4),
  );

/** Light that somebody has bent into a heart. */
export const neon = (): Picture => {
  // The heart is one closed way, mirrored at x = 90: 24 on the left answers to 156 on the right,
  // and 66 to 114. A point that is moved on one side has to be moved on the other as well.
  const way = 'M90 140Q20 96 24 56Q32 20 66 32Q86 40 90 64Q94 40 114 32Q148 20 156 56Q160 96 90 140Z';
  // The same way is drawn three times, from wide to narrow: a faint glow of 22, the tube of 10 and
  // its bright core of 4. In another order the wide strokes would cover the narrow ones.
  return drawing(180, 160, line(way, '#ff8fc4', 22, 'opacity=".3"') + line(way, '#ff5fa8', 10) + line(way, '#ffe0f0', 4));
};

/**
 * The sides bend inwards, so the corners stand out as on a stuffed cushion: the upper edge sinks
 * from 10 at the corners to 15 in the middle, and the lower one rises from 80 to 76. The seam
 * takes a lighter shade of the given colour.
 */
export const cushion = (colour: string): Picture =>
  drawing(110, 90, shape('M8 10Q55 20 102 10Q94 44 104 80Q55 72 6 80Q16 44 8 10Z', colour) + line('M24 26Q55 32 86 26', lighter(colour, 0.45), 5));

/** Where the finds hang: a rail with a hook for each. */
export const rail = (): Picture =>
  drawing(
    716,
    104,
    box(0, 8, 716, 96, 22, '#b79fe8') + box(0, 0, 716, 94, 22, '#fff6fd') + box(10, 8, 696, 12, 6, '#8fd8c4') + box(10, 16, 696, 4, 2, '#6fbfa9'),
  );
/** The empty place of a cup that has not been found yet. */
export const outline = (): Picture =>
  drawing(
    100,
    100,
    `<g fill="none" stroke="#d5c5ea" stroke-width="6" stroke-dasharray="10 8" stroke-linecap="round"><path d="M14 26H74L70 92H18Z"/><path d="M74 42Q94 42 92 58Q90 74 72 74"/></g>`,
  );

/**
 * The tails come first and reach 40 units under the band, which runs from 50 to 510, and the dark
 * folds show just below its edge at 96. The middle of the band is 52 from the top of a canvas 120
 * high, which is 8 above the centre, and words on it need that same shift.
 */
export const banner = (): Picture =>
  drawing(
    560,
    120,
    shape('M0 34H90V112H0L26 73ZM560 34H470V112H560L534 73Z', '#d84f8a') +
      shape('M50 96H90V112ZM510 96H470V112Z', '#9a2f60') +
      box(50, 8, 460, 88, 14, '#ff6fa8') +
      line('M70 22H490M70 82H490', '#ffd0e4', 4, 'stroke-dasharray="2 12"'),
  );

/*
 * Draws the people, costumes, furniture and rooms of the level as SVG pictures. A person is
 * described once and varied through with, so the forms of one employee share a body. Several
 * things to put on come in two forms, one loose on a small canvas and one made by worn in the
 * figure's own coordinates; shapes needed by both are kept as plain strings and moved into place.
 * Most pictures are functions, drawn when called, and within a drawing later shapes cover earlier
 * ones.
 */
import { redBride } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter } from '../../art/palette';
import { type Person, person } from '../../art/people';
import { GROUND, hung, PLACE, room, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { cabinet } from '../../art/things/cupboards';
import { comb } from '../../art/things/household';
import { sink } from '../../art/things/kitchen';
import { clockFace, cobweb, frame, stain } from '../../art/things/wall';
import { silhouette } from '../../art/treatments';
import { alone } from '../../art/worn';
import type { Picture } from '../../engine';
import { glassDoor, type Wish, worn } from '../toolkit/families/rooms/template';

const POISON = '#a4e04a';
const MAGENTA = '#d8409a';
/**
 * Gown, dripping blood, the groom's robe and the skinless reflection all take this red, so a
 * change here reaches each of them.
 */
const BLOOD = '#c8202f';
const INK = '#2b2036';

/**
 * The large scenes use these for their canvas but also hold fixed coordinates built around x =
 * 360, which would not follow a change of PLACE.
 */
const { width: WIDTH, height: HEIGHT } = PLACE;

// --- who works here ---------------------------------------------------------------------------------------------------

export const artist = person({
  woman: true,
  hair: 'bun',
  hairColour: '#ff6fb0',
  clothes: 'apron',
  colour: '#f4f4f7',
  second: '#5a4a86',
  extras: ['squareGlasses'],
});

export const inspector = person({ hair: 'slick', clothes: 'suit', colour: '#6a7f3f', second: MAGENTA, extras: ['glasses', 'mole'] });
const list = (): Picture =>
  drawing(
    64,
    80,
    box(0, 4, 64, 76, 6, '#a8683a') +
      box(6, 12, 52, 62, 3, '#fffdf6') +
      box(20, 0, 24, 14, 4, '#8b93a7') +
      line('M14 28H50M14 42H50M14 56H38', '#b9a98e', 5),
  );
export const judging = (): Picture => inspector.whole('bored', 'holding', list());
export const swordsman = inspector.with({ coat: ['cardigan', '#ffc83d'], hat: 'lotusCrown', hatColour: '#ffb02c' });

export const extra = person({
  hair: 'crop',
  belly: true,
  beard: 'moustacheTwirl',
  clothes: 'vest',
  colour: '#ffffff',
  second: '#4d7fc4',
  skin: '#eeb98f',
});
/**
 * Keeps the belly and twirled moustache of extra; only the clothes change. The gown's two colours
 * are written out again in tornDress, so the loose dress matches only while both places agree.
 */
export const ladyInRed = extra.with({ clothes: 'gown', colour: BLOOD, second: '#ff7f7f' });

export const beauty = person({
  woman: true,
  hair: 'parted',
  rearHair: 'longWavy',
  hairColour: '#d89a4a',
  clothes: 'cocktail',
  colour: '#ff7fc0',
  second: '#ffe27a',
  makeUp: 'evening',
  extras: ['earrings'],
});
export const runny = beauty.with({ makeUp: 'smeared', skin: '#e9eef0' });
/**
 * Shared by envoy and whiteRobe, so the robe on its own looks like the one being worn. The const
 * assertion keeps 'robe' a literal rather than any string.
 */
const shroud = { clothes: 'robe', colour: '#f7f7fa', second: '#b4bccb' } as const;
export const envoy = beauty.with({ ...shroud, hat: 'tall', hatColour: '#ffffff' });

/** As he came from the bathroom, as he came from the office, and as he was once. */
export const tired = person({ hair: 'slick', clothes: 'hoodie', colour: '#7a7f94', second: '#3f4560', extras: ['glasses'], skin: '#f3d3b8' });
/**
 * The glasses are named again because the extras given here take the place of the earlier list;
 * rested uses the same rule and passes an empty list to lose them.
 */
export const sleepless = tired.with({
  hair: 'shock',
  hairColour: '#3a3a3f',
  skin: '#b4c49a',
  extras: ['darkRings', 'wrinkles', 'glasses'],
  eyeColour: '#b8202c',
});
export const rested = tired.with({ hair: 'sideCombed', clothes: 'shirt', colour: '#ffffff', second: '#4f7fc4', extras: [], skin: '#f8cfac' });

/**
 * Without the headdress of redBride. Both hairpin and couple put a golden 'phoenix' hat back on
 * her.
 */
export const bride = redBride.with({
  hat: null,
  rearHair: 'veryLong',
  hairColour: '#1f1b26',
  skin: '#d9e4ea',
  extras: ['darkRings'],
  eyeColour: '#7a1020',
  second: '#d9a53a',
});
export const fury = bride.with({ hair: 'shock', rearHair: 'veryLong', eyeColour: '#ff2020', makeUp: 'smeared', skin: '#bccdd6' });

// --- a lady in red ----------------------------------------------------------------------------------------------------

const tears = 'M112 262L120 284L106 300M150 270L142 296L156 312M128 300L134 330';
/**
 * The four short strokes are stitches, one across each edge of the 22 by 20 box. With x = 92 the
 * left one runs from 90 to 95, over the edge at 92, and the right one from 111 to 116, over the
 * edge at 114.
 */
const patch = (x: number, y: number, colour: string) =>
  box(x, y, 22, 20, 3, colour) + line(`M${x - 2} ${y + 5}h5M${x + 19} ${y + 14}h5M${x + 6} ${y - 2}v5M${x + 14} ${y + 17}v5`, '#ffe9c4', 3);
/**
 * Written in the figure's coordinates, as tornOn needs them. For the loose dress tornDress scales
 * by 1.04 and shifts by (-62, -212), which takes the first patch from (92, 318) to about (34,
 * 119), inside its canvas of 150 by 175.
 */
const torn = line(tears, '#6a0f1c', 6) + patch(92, 318, '#8f1420') + patch(150, 326, '#e8606a');
export const tornOn = (): Picture => worn(torn);
/** The dress on its own shows the same part of the canvas. */
export const tornDress = (): Picture =>
  drawing(
    150,
    175,
    inset(alone('clothes', { clothes: 'gown', colour: BLOOD, second: '#ff7f7f' }, 175), 0, 0, 150) + moved(-62, -212, torn, 'scale(1.04)'),
  );

/**
 * The eyes and mouth are subpaths inside the outline of the face, and the even-odd rule turns them
 * into holes; without it they could be filled in white like the rest. All is drawn around the
 * point 0, 0, so that mask and maskOn can each move it where they need it.
 */
const maskShapes =
  shape(
    'M0 -64Q58 -64 58 -6Q56 50 0 70Q-56 50 -58 -6Q-58 -64 0 -64ZM-40 4Q-28 -12 -10 4Q-26 18 -40 4ZM40 4Q28 -12 10 4Q26 18 40 4ZM-22 40Q0 30 22 40Q0 52 -22 40Z',
    '#f7f5f0',
    'fill-rule="evenodd" stroke="#cfc8bc" stroke-width="3"',
  ) +
  line('M-44 -22Q-28 -34 -12 -22M44 -22Q28 -34 12 -22', INK, 5) +
  oval(-36, 26, 9, 6, '#f0b0b8') +
  oval(36, 26, 9, 6, '#f0b0b8');
/**
 * The dark bars lie behind the holes, so eyes and mouth look black while nobody wears the mask. In
 * maskOn they are left out and the wearer's face shows through.
 */
export const mask = (): Picture => drawing(124, 142, moved(62, 68, shape('M-44 -2H44V12H-44ZM-24 36H24V50H-24Z', INK) + maskShapes));
export const maskOn = (): Picture => worn(moved(130, 144, maskShapes));
/**
 * Fitted to maskOn: its left eye hole lies near (105, 148), and the outer streak starts at (102,
 * 154). It has to be drawn after the mask, as wishes does, or the white would hide the blood.
 */
export const bleeding = (): Picture =>
  worn(
    line('M102 154V196M110 154V178M158 154V204M150 154V172M122 190V216M138 190V208', BLOOD, 6) + dot(102, 198, 5, BLOOD) + dot(158, 206, 5, BLOOD),
  );

/** The strings of an old mop. */
const strings = (from: number, to: number, count: number, length: number) =>
  each(count, (i) => {
    // Spreads the strings evenly with one on each end: from 28 to 92 with a count of 7 the step is
    // 64 / 6, about 10.7. The count must be at least 2, as 1 would divide by zero. Lengths repeat
    // in threes, so 84 gives 84, 75 and 66, and the bend changes side with each string.
    const x = from + ((to - from) * i) / (count - 1);
    return line(`M${x} 0q${i % 2 ? 7 : -7} ${length / 2} 0 ${length - (i % 3) * 9}`, i % 2 ? '#4a4256' : '#332c40', 11);
  });
/**
 * The strings hang from y = 140, the lower edge of the blue head, and the longest ends at 224,
 * which leaves room for its thick stroke in the height of 230.
 */
export const mop = (): Picture =>
  drawing(120, 230, box(54, 0, 13, 130, 6, '#d99a5f') + box(22, 120, 76, 20, 7, '#4f9dde') + moved(0, 140, strings(28, 92, 7, 84)));
/**
 * Two groups of four strings, from 62 to 86 and from 174 to 198, leave the middle free so that the
 * face stays visible. The dark cap comes after them and hides their upper ends, and the blue head
 * comes last, across the brow.
 */
export const mopOn = (): Picture =>
  worn(
    box(124, -58, 13, 90, 6, '#d99a5f') +
      moved(0, 46, strings(62, 86, 4, 214) + strings(174, 198, 4, 214)) +
      shape('M66 108Q60 34 130 30Q200 34 194 108Q160 62 130 66Q100 62 66 108Z', '#332c40') +
      line('M84 66Q104 44 126 44M176 66Q156 44 134 44', '#5a5068', 6) +
      box(92, 20, 76, 20, 7, '#4f9dde'),
  );

export const bead = (): Picture =>
  drawing(
    70,
    70,
    dot(35, 35, 33, '#1f5fc0') +
      dot(35, 33, 31, '#3f8ff0') +
      oval(24, 22, 10, 7, '#ffffff', 'opacity=".85"') +
      line('M22 50Q38 58 52 44', '#9fd0ff', 5),
  );
/**
 * Each triple is the middle and radius of a puff. The puffs are slightly transparent, so they look
 * denser where they overlap.
 */
export const smoke = (): Picture =>
  drawing(
    160,
    140,
    each(
      [
        [40, 90, 34],
        [84, 60, 44],
        [124, 92, 32],
        [70, 104, 34],
        [98, 28, 22],
      ],
      ([x, y, r]) => dot(x, y, r, '#ffb0d4', 'opacity=".85"'),
    ),
  );
/**
 * The size, 156 by 176, is exactly that of the dark opening in cupboard, which starts at (14, 14)
 * there. Resize one and the doors no longer fit.
 */
export const shut = (): Picture => {
  const wood = '#b9743f';
  return drawing(
    156,
    176,
    box(0, 0, 156, 176, 8, wood) +
      box(12, 12, 132, 152, 6, lighter(wood, 0.18)) +
      line('M36 30V146M78 30V146M120 30V146', darker(wood, 0.12), 5) +
      dot(140, 90, 7, '#ffd23e'),
  );
};
export const cupboard = (): Picture =>
  drawing(
    184,
    214,
    box(0, 0, 184, 206, 12, '#8f5429') +
      box(14, 14, 156, 176, 6, '#3f2a38') +
      box(12, 202, 28, 12, 3, '#6b3f20') +
      box(144, 202, 28, 12, 3, '#6b3f20'),
  );

// --- one who fetches the dead -------------------------------------------------------------------------------------------

const oxHead = (lips: string) =>
  shape('M-30 -14Q-56 -18 -56 -42Q-40 -26 -20 -28M30 -14Q56 -18 56 -42Q40 -26 20 -28', '#f3e6c8') +
  oval(-40, -4, 15, 8, '#7a4f3a') +
  oval(40, -4, 15, 8, '#7a4f3a') +
  shape('M0 -36Q36 -34 30 6Q28 34 0 36Q-28 34 -30 6Q-36 -34 0 -36Z', '#9a6548') +
  dot(-13, -8, 7, '#fff') +
  dot(13, -8, 7, '#fff') +
  dot(-12, -7, 4, INK) +
  dot(12, -7, 4, INK) +
  oval(0, 18, 24, 15, '#f0cfae') +
  dot(-8, 13, 3, '#7a4f3a') +
  dot(8, 13, 3, '#7a4f3a') +
  lips;
/**
 * Drawn in the coordinates of oxHead, over the lower part of the muzzle. As oxHead adds the lips
 * last, nothing of the head can cover them.
 */
const kiss = shape('M-18 24Q-8 14 0 20Q8 14 18 24Q0 40 -18 24Z', '#f0203f') + line('M-14 24Q0 28 14 24', '#a01028', 3);
/**
 * The head is drawn twice. The first copy takes the white stroke from the group around it, which
 * reaches 6 beyond its shapes; the second covers the inner half, so only a white rim is left, as
 * on a cut-out sticker.
 */
export const oxSticker = (): Picture =>
  drawing(130, 104, moved(65, 54, `<g stroke="#ffffff" stroke-width="12" stroke-linejoin="round">${oxHead('')}</g>${oxHead('')}`));
/**
 * Puts the head's own middle at (130, 256) on the figure and shrinks it to 0.62, so the horns, 112
 * across, come to about 69. oxOn and kissedOx share this place, so one can replace the other
 * without a jump.
 */
const onChest = (lips: string) => worn(moved(130, 256, oxHead(lips), 'scale(.62)'));
export const oxOn = (): Picture => onChest('');
export const kissedOx = (): Picture => onChest(kiss);
export const tallHat = (): Picture => alone('hat', { hat: 'tall', hatColour: '#ffffff' }, 130);
export const whiteRobe = (): Picture => alone('clothes', shroud, 150);
/**
 * The ring is a wide white circle with a narrow yellow one on top, both with the middle (75, 78)
 * and radius 62. With half the stroke it reaches 72, just within the width of 150. The phone and
 * its heart come later and sit inside the ring.
 */
export const ringLight = (): Picture =>
  drawing(
    150,
    330,
    line('M75 150V316M75 250L30 322M75 250L120 322', '#3a3340', 8) +
      `<circle cx="75" cy="78" r="62" fill="none" stroke="#ffffff" stroke-width="20"/><circle cx="75" cy="78" r="62" fill="none" stroke="#fff3b0" stroke-width="8"/>` +
      box(52, 36, 46, 82, 8, '#3a3340') +
      box(57, 44, 36, 64, 4, MAGENTA) +
      inset(icon('red-heart'), 62, 62, 26),
  );
export const vanity = (): Picture =>
  drawing(
    210,
    110,
    box(0, 0, 210, 22, 10, '#ff9fd0') +
      box(14, 22, 182, 34, 6, '#e87fb8') +
      dot(105, 39, 6, '#ffe27a') +
      box(20, 56, 14, 54, 5, '#c95f9a') +
      box(176, 56, 14, 54, 5, '#c95f9a'),
  );
/**
 * The outline of the glass is repeated at the end, so that it covers the edge of the water.
 */
export const water = (): Picture =>
  drawing(
    70,
    92,
    shape('M6 6H64L57 84Q35 92 13 84Z', '#e6f6ff') +
      shape('M10 30Q22 24 35 30T60 30L56 82Q35 89 14 82Z', '#4fb4f0') +
      line('M18 14L23 72', '#ffffff', 6) +
      line('M6 6H64L57 84Q35 92 13 84Z', '#8fc0dc', 4),
  );
export const stickerBoard = (): Picture =>
  drawing(
    190,
    210,
    line('M40 160L20 206M150 160L170 206', '#8f5429', 9) +
      box(0, 0, 190, 166, 10, '#8f5429') +
      box(10, 10, 170, 146, 5, '#fff8e8') +
      inset(icon('star'), 20, 112, 34) +
      inset(icon('butterfly'), 78, 114, 34) +
      inset(icon('cherries'), 136, 112, 34),
  );

// --- somebody sleepless -------------------------------------------------------------------------------------------------

export const deskAtNight = (): Picture =>
  drawing(
    230,
    240,
    oval(115, 76, 112, 72, POISON, 'opacity=".22"') +
      box(38, 14, 154, 104, 9, '#2b2f40') +
      box(47, 23, 136, 80, 4, '#173a2a') +
      line('M58 38H120M58 52H150M70 66H134M70 80H110M58 92H90', POISON, 5) +
      box(104, 118, 22, 18, 2, '#2b2f40') +
      box(0, 134, 230, 22, 7, '#8a6a9a') +
      box(14, 156, 16, 84, 4, '#6a4f7a') +
      box(200, 156, 16, 84, 4, '#6a4f7a') +
      inset(icon('hot-beverage'), 4, 92, 44) +
      inset(icon('steaming-bowl'), 184, 92, 44),
  );
/**
 * The glass takes the lower 90 of the height of 120; the 30 above it are for the steam.
 */
export const hotMilk = (): Picture =>
  drawing(90, 120, line('M32 30Q22 20 32 12T32 0M58 30Q48 20 58 12T58 0', '#ffffff', 6, 'opacity=".8"') + inset(icon('glass-of-milk', 90), 0, 30));
/**
 * The function itself under a second name, not a finished picture: it is called just as sink is.
 */
export const basin = sink;
/**
 * Each row is the corner and colour of one note, with two written lines placed relative to that
 * corner.
 */
const notes = (): Picture =>
  drawing(
    170,
    130,
    each(
      [
        [0, 6, '#ffe27a'],
        [58, 0, '#ff9fd0'],
        [116, 8, '#a9e0ff'],
        [26, 68, '#c9f08a'],
        [90, 66, '#ffe27a'],
      ],
      ([x, y, colour]) => box(x, y, 52, 54, 3, colour) + line(`M${x + 9} ${y + 18}h34M${x + 9} ${y + 32}h24`, '#6a5a7a', 4),
    ),
  );
export const dream = (): Picture =>
  drawing(
    260,
    190,
    shape('M60 180Q0 176 12 120Q-8 60 56 58Q84 0 146 28Q214 12 220 74Q270 96 244 144Q226 186 176 178Z', '#e9f0ff') +
      inset(icon('crescent-moon'), 60, 46, 80) +
      inset(icon('zzz'), 140, 60, 74),
  );

// --- somebody who waits -------------------------------------------------------------------------------------------------

const half = (side: 'left' | 'right'): Picture => {
  // Both halves are cut along this one zigzag, so they meet without a gap or an overlap. The other
  // sides of the clip lie 10 outside the canvas of 100 and cut nothing off the comb.
  const crack = 'L58 0L44 24L60 44L42 66L56 110';
  const d = side === 'left' ? `M-10 -10H58${crack}H-10Z` : `M110 -10H58${crack}H110Z`;
  return drawing(
    100,
    100,
    `<defs><clipPath id="half"><path d="${d}"/></clipPath></defs><g clip-path="url(#half)">${inset(comb(100, '#d8a03c'), 0, 0)}</g>`,
  );
};
export const leftHalf = (): Picture => half('left');
export const rightHalf = (): Picture => half('right');
/**
 * Same size and colour as the comb inside half, so that the joined halves and the whole one look
 * alike. Change all of it together.
 */
export const wholeComb = (): Picture => comb(100, '#d8a03c');

/**
 * The strands stick out past the head, some to a negative y, which the canvas of worn has room
 * for. The leaf and the spider come last and so sit on top of the hair.
 */
export const tangles = (): Picture =>
  worn(
    line(
      'M70 70Q30 40 44 6M92 44Q70 0 104 -16M130 34Q120 -10 150 -22M164 42Q200 14 182 -14M190 70Q236 50 226 12M58 120Q18 110 22 70M202 120Q244 116 240 76M58 180Q26 190 20 226M202 180Q236 196 236 232',
      '#1f1b26',
      11,
    ) +
      line('M82 60Q110 40 96 84Q120 96 132 66Q150 40 164 74Q180 90 176 56', '#1f1b26', 10) +
      inset(icon('fallen-leaf'), 176, 18, 34) +
      inset(icon('spider'), 62, 26, 32),
  );
/**
 * Takes just the hat out of the standing figure. The cast holds because the hat is set in the same
 * expression; heelsOn does the same with the shoes.
 */
export const hairpin = (): Picture => bride.with({ hat: 'phoenix', hatColour: '#ffc83d' }).piece('hat', 'standing') as Picture;
export const heelsOn = (): Picture => bride.with({ shoes: ['pumps', '#ff3048'] }).piece('shoes', 'standing') as Picture;

/**
 * Whatever is passed in is clipped to the same ellipse that forms the backing, so it may run past
 * the edge: reflection draws down to y = 200 on a canvas 190 high.
 */
const glass = (on: string): Picture =>
  drawing(
    150,
    190,
    `<defs><clipPath id="oval"><ellipse cx="75" cy="95" rx="58" ry="78"/></clipPath></defs>${oval(75, 95, 58, 78, '#6f8a9a')}<g clip-path="url(#oval)">${on}</g>`,
  );
export const emptyGlass = (): Picture => glass(line('M40 130L92 40M62 150L114 60', '#a9c4d0', 12));
/** What the mirror shows of her: she has no skin. */
export const reflection = (): Picture =>
  glass(
    shape('M10 200Q20 130 75 134Q130 130 140 200Z', BLOOD) +
      shape('M28 170Q10 30 75 26Q140 30 122 170L104 166V90H46V166Z', '#1f1b26') +
      inset(icon('skull'), 34, 50, 82),
  );
/**
 * Its dark opening is 62 by 84 in radius around (85, 108), a little more than the 58 by 78 of
 * glass around (75, 95). Laid at (10, 13) on the frame, the glass sits in the middle with a thin
 * dark rim.
 */
export const mirrorFrame = (): Picture =>
  drawing(
    170,
    220,
    oval(85, 110, 82, 106, '#6a2a2a') +
      oval(85, 108, 78, 102, '#a84a3a') +
      oval(85, 108, 62, 84, '#3a2030') +
      dot(85, 12, 14, '#d9a53a') +
      dot(85, 206, 12, '#d9a53a'),
  );
export const oldTable = (): Picture =>
  drawing(
    210,
    110,
    box(0, 0, 210, 20, 8, '#a84a3a') +
      box(12, 20, 186, 44, 6, '#8a3a30') +
      box(24, 28, 74, 28, 4, '#a84a3a') +
      box(112, 28, 74, 28, 4, '#a84a3a') +
      dot(61, 42, 5, '#d9a53a') +
      dot(149, 42, 5, '#d9a53a') +
      shape('M16 64H34L28 110H20ZM176 64H194L190 110H182Z', '#6a2a2a'),
  );
export const oldStool = (): Picture =>
  drawing(
    140,
    90,
    box(0, 0, 140, 20, 9, '#a84a3a') + shape('M16 20H34L30 90H14ZM106 20H124L126 90H110Z', '#6a2a2a') + box(24, 50, 92, 9, 4, '#8a3a30'),
  );
export const board = (): Picture =>
  drawing(
    200,
    80,
    shape('M6 10L194 4L198 68L10 76Z', '#a8785f') +
      line('M24 28L176 22M30 54L110 50M140 50L184 48', '#855a48', 4) +
      dot(22, 20, 5, '#d9c4b4') +
      dot(180, 60, 5, '#d9c4b4'),
  );
export const hole = (): Picture => drawing(194, 78, box(0, 0, 194, 78, 8, '#2a1a26') + box(8, 8, 178, 64, 5, '#160d18'));
export const wisp = (): Picture =>
  drawing(
    60,
    80,
    shape('M30 2Q56 36 50 58Q44 78 28 78Q8 76 8 54Q10 38 22 30Q20 16 30 2Z', '#6ff0d0', 'opacity=".75"') +
      shape('M30 34Q42 54 38 64Q34 74 28 74Q18 72 20 58Q22 48 30 34Z', '#eafff8'),
  );

/**
 * The busts overlap and run past the sides of the canvas, which trims them like a photograph. The
 * four dark strokes cross near (112, 78), over the middle of the second bust, and come last so
 * that they strike out the groom's face and not the bride's.
 */
const couple = (): Picture =>
  drawing(
    150,
    150,
    box(0, 0, 150, 150, 0, '#c9a88a') +
      inset(bride.with({ hat: 'phoenix', hatColour: '#ffc83d' }).bust('happy'), -14, 24, 110) +
      inset(inspector.with({ clothes: 'robe', colour: BLOOD, second: '#ffc83d' }).bust('happy'), 58, 24, 110) +
      line('M86 50L138 104M138 50L86 104M112 44V112M80 78H142', INK, 7),
  );

// --- rooms --------------------------------------------------------------------------------------------------------------

const poster = (): Picture =>
  drawing(
    160,
    190,
    box(0, 0, 160, 190, 6, INK) +
      box(8, 8, 144, 174, 4, '#4a2f6a') +
      dot(112, 46, 24, '#ffe27a') +
      inset(icon('ghost'), 24, 30, 80) +
      inset(icon('railway-car'), 56, 92, 92) +
      box(14, 160, 132, 8, 3, POISON),
  );
export const rail = (): Picture => drawing(190, 40, line('M6 34V14M184 34V14M6 14H184', '#8b93a7', 9));
const bulbs = (count: number): Picture =>
  drawing(
    count * 46,
    60,
    line(`M0 8Q${count * 23} 46 ${count * 46} 8`, '#5a3a5a', 5) +
      each(count, (i) => {
        // The middle of each place of 46. The sine lets the lights sag with the string: of eight,
        // the first hangs at about y = 21 and the two in the middle at about 36, which with the
        // radius of 11 still fits the height of 60.
        const x = 23 + i * 46;
        return dot(x, 18 + 18 * Math.sin((Math.PI * x) / (count * 46)), 11, i % 2 ? '#fff3b0' : POISON);
      }),
  );

/**
 * The four rooms lay their rug with the same numbers, so it does not shift from one room to the
 * next; only its colour and width differ.
 */
export const pinkRoom = (): Picture =>
  room({
    wall: '#ee9ccb',
    floor: '#8a5a8c',
    paper: 'dots',
    skirting: MAGENTA,
    at: [hung(poster(), 62, 326), hung(bulbs(8), 170, 446)],
    near: [stood(rug(POISON, 380), 62, 1, -380)],
  });
export const greenRoom = (): Picture =>
  room({
    wall: '#b9dd74',
    floor: '#d884b4',
    paper: 'panels',
    ground: 'carpet',
    skirting: '#ffffff',
    at: [hung(frame(beauty.bust('kissing'), 130, 150, '#ffffff'), 20, 334), hung(frame(beauty.bust('winking'), 110, 126, MAGENTA), 142, 350)],
    near: [stood(rug('#ffffff', 360), 62, 1, -380)],
  });
export const nightRoom = (): Picture =>
  room({
    wall: '#7a72a4',
    floor: '#57507a',
    skirting: '#4a4468',
    at: [hung(clockFace(3, 5, '#c9c4e0', 120), 40, 340), hung(notes(), 236, 318), hung(stain('#6a6294', 160, 3), 130, 130)],
    near: [stood(rug('#4a4468', 360), 62, 1, -380)],
  });
/**
 * The finished room is set into a drawing of the same size so that a faint dark band, 60 high, can
 * be laid across its full width from GROUND down. The other rooms have no such layer.
 */
export const oldRoom = (): Picture =>
  drawing(
    WIDTH,
    HEIGHT,
    inset(
      room({
        wall: '#7c4257',
        floor: '#4f3444',
        paper: 'panels',
        skirting: '#3a2030',
        at: [hung(frame(couple(), 170, 170, '#d9a53a'), 62, 330), hung(cobweb(150), -290, 420)],
        near: [stood(rug('#8a2a3a', 380), 62, 1, -380)],
      }),
      0,
      0,
    ) + box(0, GROUND, WIDTH, 60, 0, '#000000', 'opacity=".12"'),
  );
export const chest = cabinet;

// --- the ghost train ------------------------------------------------------------------------------------------------------

const starred = (colour: string) =>
  shape('M100 224L110 250L138 252L116 270L124 298L100 282L76 298L84 270L62 252L90 250Z', colour) +
  each([30, 100, 170], (x) => dot(x, 38, 9, '#fff3b0'));
/**
 * The first three doors bear a star, while the fourth is crossed out by two boards. The fourth
 * place in queue and in wishes also belongs to the bride.
 */
export const doors = (): Picture[] => [
  glassDoor('#7a3f9a', starred(POISON)),
  glassDoor(MAGENTA, starred('#ffe27a')),
  glassDoor('#4a6a5a', starred('#c9c4e0')),
  glassDoor('#5a1f2c', line('M40 230L160 330M160 230L40 330', '#2a0f16', 8)),
];
/**
 * The darker box starts 5 lower and ends at 50, where the coloured one ends at 44, so 6 of it
 * shows below as a thick edge. banner is built the same way with an edge of 12.
 */
export const plate = (colour = '#ffe27a'): Picture => drawing(158, 50, box(0, 5, 158, 45, 12, darker(colour, 0.3)) + box(0, 0, 158, 44, 12, colour));
/**
 * The rails close in from 80 apart at the bottom to 16 at the top, and the sleepers shorten from
 * 60 to 24, which gives the tunnel its depth.
 */
export const tunnel = (): Picture =>
  drawing(
    200,
    350,
    box(0, 0, 200, 350, 0, '#2a1f40') +
      dot(100, 110, 90, '#4a2f6a') +
      dot(100, 110, 60, '#1d1430') +
      line('M60 350L92 230M140 350L108 230M70 320H130M80 286H120M88 256H112', POISON, 6) +
      inset(icon('bat'), 20, 24, 44) +
      inset(icon('bat'), 134, 50, 36),
  );

/** Of the ghost train, where she works from now on. */
export const entrance = (): Picture =>
  drawing(
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HEIGHT, 0, '#3a2060') +
      dot(62, 464, 36, '#ffe9a8') +
      shape('M60 1180V560L160 440L250 520V430L360 330L470 430V520L560 440L660 560V1180Z', '#5a2f7a') +
      shape(
        'M40 566L160 424L262 532L240 540L160 456L62 580ZM458 532L560 424L680 566L658 580L560 456L480 540ZM240 440L360 312L480 440L462 452L360 346L258 452Z',
        MAGENTA,
      ) +
      each([130, 560], (x) => box(x, 600, 60, 90, 30, POISON) + line(`M${x + 30} 600V690M${x} 646H${x + 60}`, '#3a2060', 6)) +
      dot(360, 470, 36, POISON) +
      line('M360 434V506M324 470H396', '#3a2060', 6) +
      shape('M210 1180V860Q210 720 360 720Q510 720 510 860V1180Z', '#1d1030') +
      shape('M210 820L240 800L262 850L296 780L326 840L360 766L394 840L424 780L458 850L480 800L510 820Q500 720 360 720Q220 720 210 820Z', '#fff8e8') +
      dot(270, 690, 30, '#fff8e8') +
      dot(450, 690, 30, '#fff8e8') +
      dot(274, 694, 13, BLOOD) +
      dot(446, 694, 13, BLOOD) +
      box(0, 1170, WIDTH, 600, 0, '#2a1848') +
      line('M300 1180L120 1700M420 1180L600 1700M280 1250H440M256 1330H464M226 1430H494M190 1550H530', '#8a6ab0', 12),
  );
/**
 * The dashes of 2 with round caps become dots, one every 16 along the inner frame. That frame is
 * 20 narrower than the banner, so the width must be well above 20.
 */
export const banner = (width: number, colour = MAGENTA): Picture =>
  drawing(
    width,
    110,
    box(0, 10, width, 100, 18, darker(colour, 0.35)) +
      box(0, 0, width, 98, 18, colour) +
      box(10, 10, width - 20, 78, 12, 'none', 'stroke="#ffe27a" stroke-width="4" stroke-dasharray="2 14" stroke-linecap="round"'),
  );
/**
 * In the order of wishes: extra becomes the lady in red, beauty the envoy, the tired one the
 * sleepless one, and the bride stays herself. Keep both lists in step.
 */
export const queue: readonly Person[] = [extra, beauty, tired.with({ extras: ['glasses', 'darkRings'] }), bride];

/** All that the inspector sees for the rest of his night. */
export const wrath = (): Picture => {
  // Thirteen strands 60 apart run from x = 0 to 720, joined into one path. Odd ones bow to the
  // right and even ones to the left; a control point 70 aside moves the curve itself by half that,
  // 35.
  const strands = each(13, (i) => `M${i * 60} 0Q${i * 60 + (i % 2 ? 70 : -70)} 860 ${i * 60} 1700`);
  return drawing(
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HEIGHT, 0, '#5a0a18') +
      dot(360, 800, 380, '#a8202f') +
      dot(360, 800, 270, '#e84a4a') +
      line(strands, '#1f1b26', 22) +
      inset(fury.whole('furious', 'cheering'), -200, 330, 1120),
  );
};

/**
 * One stripe for every 60 begun: a width of 200 gives four, starting at 10, 70, 130 and 190. The
 * last leans to 214 and is cut off by the canvas, so the pattern runs right to the end. The cap is
 * set through style because that outranks a plain SVG attribute.
 */
export const tape = (width: number): Picture =>
  drawing(
    width,
    44,
    box(0, 0, width, 44, 0, '#ffd23e') +
      line(
        each(Math.ceil(width / 60), (i) => `M${i * 60 + 10} 44L${i * 60 + 34} 0`),
        INK,
        14,
        'style="stroke-linecap:butt"',
      ),
  );
export const belongings = (): Picture =>
  drawing(
    150,
    130,
    inset(icon('potted-plant'), 10, -2, 64) +
      inset(icon('teddy-bear'), 70, 8, 56) +
      box(6, 50, 138, 78, 6, '#d9a468') +
      box(0, 46, 150, 16, 4, '#b98a52') +
      box(50, 80, 50, 14, 7, '#8a5f38'),
  );

// --- what is expected -------------------------------------------------------------------------------------------------------

const card = (shapes: string): Picture => drawing(230, 230, `<svg width="230" height="230" viewBox="-25 0 310 310">${shapes}</svg>`);
/**
 * Things made by worn are laid 60 further left and 60 higher than the figure, as their canvas has
 * that much margin: (0, 20) goes with (-60, -40), and (0, 40) with (-60, -20). Their order matters
 * too, with mask, blood and then mop on the first card. The last card shows just an outline, so
 * the bride is not given away.
 */
export const wishes = (): Wish[] => [
  {
    title: '1号：红衣女鬼',
    shown: card(inset(ladyInRed.whole(), 0, 20) + inset(maskOn(), -60, -40) + inset(bleeding(), -60, -40) + inset(mopOn(), -60, -40)),
    words: '破红裙，黑长发\n白脸流着血',
  },
  {
    title: '2号：牛气无常',
    shown: card(inset(envoy.with({ makeUp: 'smeared' }).whole(), 0, 40) + inset(kissedOx(), -60, -20)),
    words: '高帽白衣，花脸\n胸口的牛抹口红',
  },
  { title: '3号：加班的人', shown: card(inset(sleepless.whole('sick'), 0, 20)), words: '越憔悴越吓人\n千万别打扮' },
  { title: '4号：？？？', shown: card(inset(silhouette(bride.whole(), '#3a2030'), 0, 20)), words: '本店没招过这个人' },
];

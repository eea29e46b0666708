/*
 * Draws a bedroom full of ghosts, the woman who sleeps there, and the things around her bed. A
 * ghost is put together from a sheet, a face and something it wears, drawn on common coordinates,
 * so the layers can be shown one by one or as a whole. The number of a ghost selects both its tint
 * and its belongings. Room, window view and carpet come in two states of equal size that can
 * replace each other, and the group photograph is composed from the finished ghosts and the
 * startled woman.
 */
import { clerk } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { PLACE, room, scenery } from '../../art/places';
import { television } from '../../art/things/wall';
import type { Picture } from '../../engine';

const INK = '#2f3566';

// --- the ghosts --------------------------------------------------------------------------------------------------------------

/** Feet at the bottom; the dome begins at 150 above them, the rest is for hats. */
export const GHOST = { width: 130, height: 190, dome: 150 } as const;

/**
 * Five waves from right to left, from x = 124 back to 6. It has no start of its own: the outline
 * in sheet must have arrived at 124, 150 before this is added, and it ends where that outline
 * began.
 */
const HEM = 'Q112 138 100 150Q88 138 77 150Q65 138 53 150Q42 138 30 150Q18 138 6 150';
const sheet = (colour: string): string =>
  shape(`M6 150V68Q6 4 65 4Q124 4 124 68V150${HEM}Z`, colour, 'stroke="#8ea3d6" stroke-width="5" stroke-linejoin="round"') +
  shape('M122 66V146Q112 138 101 147Q112 80 92 14Q120 26 122 66Z', shaded(colour, 0.12));

/**
 * Shared by the two happy faces, snug and delighted.
 */
const cheeks = oval(25, 60, 9, 6, '#ffb3c8') + oval(105, 60, 9, 6, '#ffb3c8');
/**
 * An eye in the shape of a heart. x is its middle, and the points lie evenly on either side of it.
 */
const heart = (x: number) =>
  shape(`M${x} 56Q${x - 20} 42 ${x - 16} 31Q${x - 8} 22 ${x} 33Q${x + 8} 22 ${x + 16} 31Q${x + 20} 42 ${x} 56Z`, '#ff4f6d');
/**
 * The smaller the pupil in the white, the more frightened the look: afraid has 4 in 16 on both
 * sides, while wild gets its madness from two unequal eyes, 8 in 18 and 5 in 14.
 */
const wide = (x: number, r: number, pupil: number) => dot(x, 42, r, '#ffffff', `stroke="${INK}" stroke-width="4"`) + dot(x, 43, pupil, INK);

const faces = {
  afraid:
    line('M46 12V22M58 9V21M70 9V21', '#9fb2e6', 5) +
    wide(42, 16, 4) +
    wide(88, 16, 4) +
    line('M38 71q7 -9 14 0t14 0t14 0t12 -2', INK, 6) +
    shape('M112 18Q124 36 116 42Q106 44 106 34Q106 28 112 18Z', '#5cbcff'),
  wild:
    wide(40, 18, 8) +
    wide(90, 14, 5) +
    shape('M26 58Q65 74 104 58Q100 96 65 96Q30 96 26 58Z', '#7a1c40') +
    shape('M32 62Q65 76 98 62L95 71Q65 84 35 71Z', '#ffffff') +
    oval(65, 89, 18, 7, '#ff7f92'),
  snug: line('M30 42Q41 54 52 42M78 42Q89 54 100 42', INK, 6) + cheeks + line('M55 62Q65 72 75 62', INK, 6),
  delighted: heart(42) + heart(88) + cheeks + shape('M44 62Q65 70 86 62Q84 88 65 88Q46 88 44 62Z', '#7a1c40') + oval(65, 81, 12, 6, '#ff7f92'),
  sleepless:
    oval(42, 50, 21, 17, '#7d86b8') +
    oval(88, 50, 21, 17, '#7d86b8') +
    wide(42, 14, 5) +
    wide(88, 14, 5) +
    shape('M26 42A16 16 0 0 1 58 42ZM72 42A16 16 0 0 1 104 42Z', '#c3cdec') +
    line('M52 74Q65 64 78 74', INK, 6),
};
/**
 * Taken from the keys of faces, so a new face there is allowed as a humour at once and a misspelt
 * one does not compile.
 */
export type Humour = keyof typeof faces;

/** By them one tells the ghosts apart. */
const worn = [
  shape('M98 18L78 4V34ZM98 18L118 4V34Z', '#ff8fb0') + dot(98, 18, 7, '#e8506f'),
  `<g fill="none" stroke="#e8803c" stroke-width="6"><circle cx="40" cy="44" r="21"/><circle cx="90" cy="44" r="21"/></g>${line('M61 42H69', '#e8803c', 6)}`,
  shape('M65 60Q48 44 24 62Q22 74 40 72Q58 72 65 64Q72 72 90 72Q108 74 106 62Q82 44 65 60Z', '#7a5a44'),
  box(20, 8, 44, 16, 8, '#ffc9a0', 'transform="rotate(-24 42 16)"') + dot(42, 16, 4, '#e8a070'),
  line('M12 50Q12 0 65 0Q118 0 118 50', '#ff8a5c', 8) + box(0, 34, 20, 34, 9, '#e8603c') + box(110, 34, 20, 34, 9, '#e8603c'),
  each(5, (i) => dot(98 + 11 * Math.cos(i * 1.257), 18 + 11 * Math.sin(i * 1.257), 9, '#ffd23e')) + dot(98, 18, 7, '#f08a3c'),
  line('M8 26L124 52', INK, 5) + oval(90, 44, 21, 18, INK),
  each([30, 56, 82], (x, i) => box(x, i === 1 ? -12 : -6, 22, 24, 8, '#ff8fb0') + line(`M${x + 4} ${i === 1 ? 0 : 6}H${x + 18}`, '#ffd0dd', 4)),
  box(30, -2, 70, 11, 5, '#3a3f66') + box(42, -34, 46, 36, 5, '#3a3f66') + box(42, -10, 46, 9, 0, '#e8505b'),
  shape('M22 20Q30 -30 76 -28Q120 -22 124 26Q112 -2 100 4Q112 12 106 20Q65 -2 22 20Z', '#5f7fe0') +
    line('M22 20Q65 -4 106 20', '#ffffff', 10) +
    dot(124, 30, 10, '#ffffff'),
] as const;
/**
 * Goes with worn place by place, ten entries in both; a new ghost needs one in each. White comes
 * three times, so the tint alone does not tell the ghosts apart.
 */
const tints = ['#eaf0ff', '#ffffff', '#f0eaff', '#e4f6f6', '#fff0f4', '#ffffff', '#e6eeff', '#f6f0ff', '#eafaf4', '#ffffff'] as const;

/**
 * Moves the shapes down by 190 - 150 = 40. The hem at 150 then touches the lower edge, and the top
 * hat, which begins at -34, still fits in at 6.
 */
const framed = (shapes: string): Picture => drawing(GHOST.width, GHOST.height, moved(0, GHOST.height - GHOST.dome, shapes));
/**
 * i must be from 0 to 9. The cast only satisfies the compiler and does not check the number.
 */
export const sheetOf = (i: number): Picture => framed(sheet(tints[i] as string));
export const thingsOf = (i: number): Picture => framed(worn[i] as string);
export const face = (humour: Humour): Picture => framed(faces[humour]);
/**
 * The belongings lie on top, since glasses and eye patch have to cover the eyes. The order sheet,
 * face, belongings also applies where the three are stacked as separate pictures.
 */
export const ghost = (i: number, humour: Humour): Picture => framed(sheet(tints[i] as string) + faces[humour] + worn[i]);

// --- who lives here ------------------------------------------------------------------------------------------------------------

export const sleeper = person({
  woman: true,
  hair: 'curls',
  hairColour: '#c8643c',
  clothes: 'pyjamas',
  colour: '#8fd8c0',
  second: '#5fb8a0',
  extras: ['freckles'],
});
/**
 * Only the hair differs, so she can take the sleeper's place and still be known.
 */
export const startled = sleeper.with({ hair: 'shock' });
export const sprawled = (): Picture => sleeper.whole('sleeping', { left: 'up', right: 'wave', lying: true });
export const evicted = (): Picture => sleeper.whole('sleeping', 'lying');

export const snot = (): Picture =>
  drawing(
    50,
    50,
    dot(25, 25, 22, '#d4f0ff', 'opacity=".85" stroke="#7fc4f0" stroke-width="3"') + oval(18, 17, 5, 8, '#ffffff', 'transform="rotate(35 18 17)"'),
  );

const FUR = '#f2c08a';
/**
 * The brackets round the choice of eyes are needed: without them + would bind first and everything
 * drawn before would become the condition. The head follows the body, and the eyes follow the
 * head, so that neither is covered.
 */
export const cat = (watching: boolean): Picture =>
  drawing(
    150,
    96,
    shape('M12 92Q-4 40 62 32Q140 30 146 70Q146 94 120 94Z', FUR) +
      line('M140 78Q96 96 62 82', lighter(FUR, 0.25), 14) +
      shape('M14 62L12 18L36 34H58L80 18L80 62Q80 88 46 88Q14 88 14 62Z', FUR) +
      shape('M18 34L18 26L28 34ZM74 34L74 26L64 34Z', '#ffb3c8') +
      (watching ? each([33, 61], (x) => dot(x, 54, 11, '#ffe27a') + oval(x, 54, 3, 9, INK)) : line('M24 54Q32 62 40 54M54 54Q62 62 70 54', INK, 4)) +
      shape('M42 66H52L47 72Z', '#ffb3c8') +
      line('M8 64H22M72 64H88M8 74L22 70M72 70L88 74', '#ffffff', 2.5) +
      line('M38 36V46M46 36V48M54 36V46M104 40V58M118 46V62', '#d8955a', 5),
  );

// --- the room ------------------------------------------------------------------------------------------------------------------

const furnished = { paper: 'dots', ground: 'planks' } as const;
/**
 * Night and morning share paper and planks and differ in colours alone, so no line moves when the
 * day breaks.
 */
export const night = (): Picture => room({ ...furnished, wall: '#7488bd', floor: '#6474a8', skirting: '#b4c3e8' });
export const morning = (): Picture => room({ ...furnished, wall: '#cfe3fa', floor: '#c3cfe6', skirting: '#ffffff' });

/**
 * A slanting beam that fades from half opaque to nothing at the far end. The fill finds the
 * gradient by the id moon, so the two names must agree.
 */
export const moonlight = (): Picture =>
  drawing(
    620,
    480,
    '<linearGradient id="moon" x2=".7" y2="1"><stop stop-color="#f4f8ff" stop-opacity=".5"/><stop offset="1" stop-color="#f4f8ff" stop-opacity="0"/></linearGradient>' +
      shape('M0 0V190L150 480H620V400Z', 'url(#moon)'),
  );

/**
 * Common to outside and sunrise, which are seen through the same window.
 */
const VIEW = { width: 224, height: 190 } as const;
/**
 * Chance decides only the height of a star. Across, they advance by 53 and wrap at 216, giving 4,
 * 57, 110, 163, 216, 53 and so on, which spreads them without heaps. The hills come later and hide
 * whatever lies behind them.
 */
export const outside = (): Picture =>
  drawing(
    VIEW.width,
    VIEW.height,
    box(0, 0, VIEW.width, VIEW.height, 0, '#2b3a78') +
      each(scattered(12, 3), (chance, i) => dot(((i * 53) % 216) + 4, 8 + chance * 90, 2 + (i % 3), '#fff6c4')) +
      dot(44, 44, 27, '#fff3c0') +
      dot(36, 38, 5, '#ecd98f') +
      dot(53, 54, 4, '#ecd98f') +
      shape('M0 150Q60 116 120 140T224 126V190H0Z', '#3f5398') +
      shape('M84 132L106 112L128 132V152H84Z', '#24305f') +
      box(100, 132, 12, 12, 2, '#ffd86a'),
  );
export const sunrise = (): Picture =>
  drawing(
    VIEW.width,
    VIEW.height,
    box(0, 0, VIEW.width, VIEW.height, 0, '#ffd9a0') +
      dot(112, 60, 84, '#ffe9b0') +
      dot(112, 60, 46, '#fff6d0') +
      shape('M0 110Q80 90 224 112V190H0Z', '#a8cf9a'),
  );
/**
 * The stroke of 16 lies half inside its box, so the opening runs from 16 to 240, exactly the 224
 * of VIEW. It is only 184 high against 190, but a view placed at 16, 16 ends at 206, behind the
 * sill that covers 200 to 220.
 */
export const windowFrame = (): Picture =>
  drawing(
    256,
    222,
    box(8, 8, 240, 200, 10, 'none', 'stroke="#eef3ff" stroke-width="16"') + box(0, 200, 256, 20, 7, '#eef3ff') + box(6, 214, 244, 7, 3, '#a9b8e0'),
  );

/** A loudspeaker such as villages have. */
export const horn = (): Picture =>
  drawing(
    110,
    150,
    box(62, 50, 9, 100, 3, '#8b97b8') +
      shape('M18 10L78 34V62L18 86Z', '#d5dcec') +
      shape('M18 10L78 34V44L18 40Z', '#ffffff') +
      oval(18, 48, 14, 39, '#ff8a5c') +
      oval(16, 48, 8, 26, '#c8503a') +
      box(76, 34, 22, 28, 8, '#8b97b8'),
  );

/**
 * Draws the lit screen without a set around it. The clip repeats the rectangle of stage, because
 * the clerk is placed at y = 12, above the edge of the screen at 16, and would otherwise stick
 * out.
 */
export const film = (): Picture => {
  const stage = box(16, 16, 248, 134, 6, '#ffe9b8');
  return drawing(
    280,
    190,
    `<defs><clipPath id="film"><rect x="16" y="16" width="248" height="134" rx="6"/></clipPath></defs>${stage}<g clip-path="url(#film)">${inset(clerk.bust('delighted'), 64, 12, 152)}</g>`,
  );
};
export const tvOff = (): Picture => television(false, '#46507a');

// --- the bed -------------------------------------------------------------------------------------------------------------------

const WOOD = '#51609c';
/**
 * x is the left side. The corners are set in by 14 and the sides pulled out by 8, which gives the
 * plump outline: for 26 and 214 the corners lie at 40 and 226.
 */
const pillow = (x: number, width: number): string =>
  shape(
    `M${x + 14} 40Q${x + width / 2} 20 ${x + width - 14} 40Q${x + width + 8} 90 ${x + width - 14} 140Q${x + width / 2} 156 ${x + 14} 140Q${x - 8} 90 ${x + 14} 40Z`,
    '#ffffff',
    'stroke="#b9c6ea" stroke-width="5"',
  );
/**
 * The pillows take up 26 to 240 and 470 to 674 and leave the middle of the bed free.
 */
export const headboard = (): Picture =>
  drawing(
    704,
    190,
    box(0, 20, 704, 170, 40, darker(WOOD, 0.12)) +
      box(16, 36, 672, 150, 28, lighter(WOOD, 0.12)) +
      dot(20, 22, 20, '#dfe7ff') +
      dot(684, 22, 20, '#dfe7ff') +
      pillow(26, 214) +
      pillow(470, 204),
  );

const patches = ['#a9bdf0', '#dfe7ff', '#8ea6e0', '#c9b8f0', '#b8e2e6', '#f2c9d8', '#9fb4ea', '#f6e6b0'] as const;
export const quilt = (): Picture => {
  // One number for each patch, nine across and five down.
  const chances = scattered(45, 7);
  const cells = each(chances, (chance, i) => {
    // Counts along the rows. Patch 13 is in column 4 of row 1 and so lies at 320, 72.
    const [x, y] = [(i % 9) * 80, 20 + Math.floor(i / 9) * 52];
    // With chance from 0 to below 1, neighbours never get the same colour. To the right the index
    // grows by 3, give or take 2, and downwards by 27, give or take 2; neither is a multiple of
    // the 8 colours. Another number of colours or columns needs this sum done again.
    const colour = patches[(i * 3 + Math.floor(chance * 3)) % patches.length] as string;
    // Dot, bar and nothing take turns. As nine columns divide by three, the same mark stands all
    // the way down a column.
    const mark = [dot(x + 40, y + 26, 8, lighter(colour, 0.45)), line(`M${x + 22} ${y + 26}H${x + 58}`, lighter(colour, 0.45), 6), ''][i % 3];
    return box(x, y, 80, 52, 0, colour) + mark;
  });
  // Seams run where the patches meet, every 52 from 72 and every 80 from 80, so they have to
  // change along with the size of a patch.
  const seams = each([72, 124, 176, 228], (y) => `M0 ${y}H720`) + each([80, 160, 240, 320, 400, 480, 560, 640], (x) => `M${x} 20V280`);
  // The clip gives the quilt its wavy lower edge. Inside it the seams lie over the patches, then a
  // shadow darkens everything from 228 down, and the white fold at the top comes last and covers
  // the strip above the first row.
  return drawing(
    720,
    290,
    `<defs><clipPath id="quilt"><path d="M10 20Q360 -6 710 20L718 250Q718 270 690 270Q660 284 630 270Q600 284 570 270Q540 284 510 270Q480 284 450 270Q420 284 390 270Q360 284 330 270Q300 284 270 270Q240 284 210 270Q180 284 150 270Q120 284 90 270Q60 284 30 270Q2 270 2 250Z"/></clipPath></defs>` +
      `<g clip-path="url(#quilt)">${box(0, 0, 720, 290, 0, '#a9bdf0')}${cells}${line(seams, '#ffffff', 3, 'stroke-dasharray="9 8"')}${box(0, 228, 720, 62, 0, '#35407a', 'opacity=".16"')}${shape('M0 0H720V34Q360 10 0 34Z', '#ffffff')}</g>`,
  );
};

// --- the carpet ------------------------------------------------------------------------------------------------------------------

const fringe = (y: number) =>
  line(
    each(13, (i) => `M${14 + i * 24} ${y}v12`),
    '#e8ecff',
    5,
  );
const woven = (outline: string, inner: string) => shape(outline, '#8a6fc0') + shape(inner, 'none', 'stroke="#e0c9ff" stroke-width="6"');
/**
 * Has the same frame as carpetLifted, so the carpet stays in place when its corner goes up.
 */
export const carpetFlat = (): Picture =>
  drawing(
    320,
    170,
    fringe(150) + woven('M24 6H296L316 154H4Z', 'M44 24H276L290 136H30Z') + oval(160, 80, 60, 30, '#b79ae6') + oval(160, 80, 34, 16, '#8a6fc0'),
  );
/**
 * The threads stand at 14 + 24 * i, and the pattern removes the last five, 206 to 302, where the
 * corner has left the floor. It matches the text of the path, so a change of spacing in fringe
 * needs the same change here. Carpet and turned corner share the edge from 302, 52 to 196, 154;
 * move it in both.
 */
export const carpetLifted = (): Picture =>
  drawing(
    320,
    170,
    fringe(150).replace(/M(206|230|254|278|302) 150v12/g, '') +
      woven('M24 6H296L302 52L196 154H4Z', 'M44 24H276L279 44L182 136H30Z') +
      shape('M302 52L196 154Q176 78 196 62Q230 40 302 52Z', '#c9b4ee') +
      oval(120, 74, 46, 26, '#b79ae6'),
  );

// --- what lies about -------------------------------------------------------------------------------------------------------------

/** Gold folded from paper, as one offers it to the dead. */
export const offerings = (): Picture => {
  const folded = (x: number, y: number) =>
    moved(
      x,
      y,
      shape('M0 18Q10 54 38 54Q66 54 76 18L56 26L38 6L20 26Z', '#ffcf4a') +
        shape('M20 26L38 6L56 26Q38 40 20 26Z', '#ffe795') +
        line('M38 40V54M20 26L28 50M56 26L48 50', '#e0a02c', 3) +
        box(30, 33, 16, 14, 2, '#e8403f'),
    );
  // Two pieces side by side fill the width, 54 + 76 = 130. The third comes last, so that it rests
  // on them.
  return drawing(130, 104, folded(0, 46) + folded(54, 46) + folded(27, 4));
};

/**
 * The strings are drawn first, and the mask hides where they are fastened.
 */
export const mask = (): Picture => drawing(110, 110, line('M4 40Q-4 70 16 76M106 40Q114 70 94 76', '#ffffff', 5) + inset(icon('ogre', 104), 3, 3));

export const stool = (): Picture =>
  drawing(120, 66, box(18, 12, 12, 52, 4, darker(WOOD, 0.2)) + box(90, 12, 12, 52, 4, darker(WOOD, 0.2)) + box(2, 0, 116, 20, 8, '#dfe7ff'));

/** The picture that the ghosts take with her. */
export const snapshot = (): Picture => {
  // Listed from the back to the front, ghosts 9 down to 2, so those further down overlap the ones
  // behind them.
  const crowd = each(
    [
      [9, 24, 24],
      [8, 130, 8],
      [7, 330, 8],
      [6, 440, 30],
      [5, 62, 110],
      [4, 406, 118],
      [3, 10, 196],
      [2, 460, 200],
    ] as const,
    ([i, x, y]) => inset(ghost(i, 'wild'), x, y, 122),
  );
  // Kept out of the crowd because these two stand before the woman; they are also a little larger,
  // 128 against 122.
  const near = inset(ghost(1, 'wild'), 96, 220, 128) + inset(ghost(0, 'wild'), 372, 224, 128);
  // A print with a dark shadow 6 to the right and 10 below. The white margin is 22 at the sides,
  // 634 - 612, but 98 at the bottom, 510 - 412, like an instant photograph. The clip keeps the
  // figures within the picture area, and the woman goes between crowd and near.
  return drawing(
    640,
    520,
    box(6, 10, 634, 510, 14, '#2f3b70') +
      box(0, 0, 634, 510, 14, '#ffffff') +
      `<defs><clipPath id="snap"><rect x="22" y="22" width="590" height="390"/></clipPath></defs><g clip-path="url(#snap)">${box(22, 22, 590, 390, 0, '#5a6cb0')}${crowd}${inset(startled.whole('shocked', 'gasping'), 190, 60, 250)}${near}</g>`,
  );
};

/**
 * Covers the whole place at about a third of full strength, so what lies under it is dimmed but
 * can still be made out.
 */
export const darkness = (): Picture => scenery(box(0, 0, PLACE.width, PLACE.height, 0, '#1c2552', 'opacity=".35"'));

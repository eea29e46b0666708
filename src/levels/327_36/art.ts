/*
 * Draws the people, seals, things and endings of the level as SVG markup. People are constants,
 * made once; a picture is built anew by each call of its function, from strings joined in painting
 * order, so that later shapes cover earlier ones. Seals pass through seal(), which gets its shades
 * from the skin of the person handed in, and zipped() and photograph() set its result into larger
 * pictures with inset().
 */
import { box, dot, drawing, each, inset, line, mirrored, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { lighter, shaded } from '../../art/palette';
import { type Mood, type Person, person } from '../../art/people';
import { banknote } from '../../art/things/treasure';
import type { Picture } from '../../engine';

// --- people ----------------------------------------------------------------------------------------------------------

const UNIFORM = { clothes: 'worker', colour: '#ffc83d', second: '#ffffff', shoes: ['wellies', '#ff6b57'] } as const;

/**
 * UNIFORM dresses her like guy. The yellow #ffc83d is written out in UNIFORM, here and in recruit:
 * change all three together, or the keeper no longer matches her clothes and the seal she becomes.
 */
export const keeper = person({
  ...UNIFORM,
  woman: true,
  hair: 'fringe',
  rearHair: 'pigtails',
  hairColour: '#5c3526',
  hat: 'cap',
  hatColour: '#ffc83d',
});
export const senior = person({
  hair: 'balding',
  belly: true,
  beard: 'chinMoustache',
  clothes: 'tShirt',
  colour: '#ff6b57',
  second: '#2f6f8a',
  skin: '#eeb98f',
  shoes: ['flipFlops', '#ffffff'],
});
/**
 * The stage scene takes her apart: body and head make one layer, the "carrying" arms another, and
 * what she holds lies between. The photograph wants her whole, so new clothes must look right both
 * ways.
 */
export const curator = person({
  woman: true,
  hair: 'parted',
  rearHair: 'longWavy',
  hairColour: '#8a4fb8',
  clothes: 'mermaid',
  colour: '#ff8a5c',
  second: '#ffd23e',
  hat: 'tiara',
  hatColour: '#ffd23e',
});
/** Whoever had the job before her. */
export const guy = person({ ...UNIFORM, hair: 'spiky', beard: 'chin' });

// --- seals -----------------------------------------------------------------------------------------------------------

const sealOf = (skin: string, more: Parameters<typeof person>[0] = {}): Person => person({ kind: 'seal', skin, ...more });
/**
 * The skin is all that seal() needs: tail and flippers come out darker by 0.16, the belly lighter
 * by 0.45.
 */
export const black = sealOf('#5a6478');
export const white = sealOf('#f2f6fa');
/**
 * Pink and opaque. In the pool she is hidden by the opacity 0 of her node, not by this colour, so
 * the same person can also be seen in the audience and the photograph.
 */
export const clear = sealOf('#ffb9cf', { woman: true });
export const grey = sealOf('#a9b6c4');
/** The keeper herself, from now on. */
export const recruit = sealOf('#d9a878', { woman: true, hat: 'cap', hatColour: '#ffc83d' });

/** Sits up like a guest at table, or claps. */
export function seal(who: Person, mood: Mood, claps = false): Picture {
  const { skin = '' } = who.look;
  const dark = shaded(skin, 0.16);
  // Only the left flipper is drawn; mirrored() makes the right one about the middle of the 260
  // wide canvas, x = 130. The clapping one just reaches that middle, so the two meet. The resting
  // one ends at x = 10, its twin at 250.
  const flipper = claps
    ? shape('M66 214Q92 172 126 190Q136 204 124 218Q100 234 78 246Z', dark)
    : shape('M72 196Q26 214 10 258Q22 274 44 262Q72 248 88 226Z', dark);
  // From back to front: tail, body, belly, flippers, head. Clapping flippers would vanish behind
  // the belly if they came before it. The head is 300 wide from x = -20, so its middle is at -20 +
  // 150 = 130, in line with the body.
  return drawing(
    260,
    310,
    shape('M130 284Q70 268 28 296Q60 312 130 300Q200 312 232 296Q190 268 130 284Z', dark) +
      shape('M130 120Q206 150 214 236Q214 298 130 298Q46 298 46 236Q54 150 130 120Z', skin) +
      oval(130, 248, 56, 44, lighter(skin, 0.45)) +
      flipper +
      mirrored(260, flipper) +
      inset(who.head(mood), -20, -44, 300),
  );
}

/** Where a seal meets the water, or would. */
export const foam = (): Picture =>
  drawing(230, 40, oval(115, 20, 112, 16, '#e6fbff', 'opacity=".85"') + oval(60, 18, 26, 6, '#ffffff') + oval(170, 22, 30, 6, '#ffffff'));

/** A seal with a zip down its front: somebody wears it. */
export const zipped = (): Picture =>
  drawing(
    260,
    310,
    inset(seal(grey, 'sad'), 0, 0) + line('M130 178V280', '#5a6478', 9, 'stroke-dasharray="2 11"') + box(122, 176, 16, 24, 5, '#ffd23e'),
  );

/** Who is inside: the one who had the job before her. */
export const colleague = (): Picture =>
  drawing(
    200,
    220,
    oval(100, 116, 92, 100, '#0d3b3a', 'opacity=".92"') +
      oval(100, 116, 92, 100, 'none', 'stroke="#6dffb0" stroke-width="6" stroke-dasharray="16 10"') +
      inset(guy.whole('crying', 'cheering'), 34, 14, 132),
  );

// --- things ----------------------------------------------------------------------------------------------------------

export const scanner = (): Picture =>
  drawing(
    120,
    110,
    shape('M48 58L74 52L84 100Q72 110 58 104Z', '#2f6f8a') +
      shape('M8 18Q10 8 22 8H92Q112 10 112 34Q112 58 90 60H22Q8 58 8 48Z', '#ffffff') +
      shape('M8 18Q10 8 22 8H34V60H22Q8 58 8 48Z', '#3cd07a') +
      box(48, 18, 46, 26, 6, '#0d3b3a') +
      line('M54 31H62L66 23L72 39L76 31H88', '#6dffb0', 4) +
      dot(72, 70, 6, '#ff6b57'),
  );

/** The scanner at work. */
export const scanning = (): Picture =>
  drawing(
    260,
    260,
    shape('M130 150L10 20H250Z', '#6dffb0', 'opacity=".35"') +
      line('M24 40H236M54 74H206M84 108H176', '#6dffb0', 6, 'opacity=".8"') +
      inset(scanner(), 70, 140),
  );

/**
 * Drawn open and full, since shrimp and lid are nodes of their own laid over it. The water reaches
 * 69 to each side of x = 75, from 6 to 144, just like the rim.
 */
export const basin = (): Picture =>
  drawing(
    150,
    96,
    shape('M6 26H144L128 90Q75 102 22 90Z', '#3f7fd0') + oval(75, 26, 69, 16, '#bdf0f4') + line('M20 56Q75 68 130 56', lighter('#3f7fd0', 0.35), 6),
  );
/**
 * 160 wide against the basin's 150, so it juts out over the rim on both sides and hides the
 * shrimp.
 */
export const lid = (): Picture =>
  drawing(
    160,
    70,
    oval(80, 50, 78, 18, '#9fb0bf') + shape('M4 46Q20 14 80 14Q140 14 156 46Q80 64 4 46Z', '#dbe5ec') + box(62, 2, 36, 16, 8, '#5a6478'),
  );

/**
 * Six wedges from the centre take turns in red and yellow. Neighbours share their points on the
 * rim, such as 54, 4 and 96, 46: move one in both paths, or the wedges gape or overlap.
 */
export const beachBall = (): Picture =>
  drawing(
    100,
    100,
    dot(50, 50, 46, '#ffffff') +
      shape('M50 50L14 22Q30 2 54 4ZM50 50L96 46Q98 74 78 86ZM50 50L40 95Q10 88 4 56Z', '#ff6b57') +
      shape('M50 50L54 4Q84 8 96 46ZM50 50L4 56Q2 36 14 22ZM50 50L78 86Q62 98 40 95Z', '#ffd23e') +
      dot(50, 50, 8, '#ffffff') +
      oval(34, 28, 12, 6, '#ffffff', 'opacity=".6" transform="rotate(-36 34 28)"'),
  );

/** Counts the minutes to lunch. */
export function ringClock(isLunch: boolean): Picture {
  // A turn is an hour on the dial: 0 is at the top, 3 on the right. The minute hand counts
  // likewise, so half past is 6.
  const hand = (turn: number, length: number, width: number) => {
    // Twelve turns make a full circle, so one is π / 6, or 30 degrees; 11.5 gives 345.
    const angle = (turn * Math.PI) / 6;
    // Sine goes to x and minus cosine to y, because y grows downwards and 0 has to point up. With
    // 11.5 and length 32 the tip is near 101.7, 79.1.
    return line(`M110 110L${110 + length * Math.sin(angle)} ${110 - length * Math.cos(angle)}`, '#4a2b14', width);
  };
  // The ring has radius 84 and a stroke of 46, so it reaches from 61 to 107, and the dial of 66
  // covers its inner edge. Its length is about 528; a dash and a gap of 66 fit four times, which
  // gives four red stripes. The hands show half past eleven, or twelve for lunch.
  return drawing(
    220,
    220,
    dot(110, 110, 84, 'none', 'stroke="#ffffff" stroke-width="46"') +
      dot(110, 110, 84, 'none', 'stroke="#ff6b57" stroke-width="46" stroke-dasharray="66 66"') +
      dot(110, 110, 66, isLunch ? '#fff3b0' : '#ffffff') +
      line('M110 54V62M110 158V166M54 110H62M158 110H166', '#4a2b14', 5) +
      inset(icon('fork-and-knife'), 92, 62, 36) +
      hand(isLunch ? 0 : 11.5, 32, 9) +
      hand(isLunch ? 0 : 6, 46, 6) +
      dot(110, 110, 8, '#ff6b57'),
  );
}

/** A high chair, for who would rather not go near the water. */
export const highChair = (): Picture =>
  drawing(
    190,
    300,
    line('M44 90L14 292M146 90L176 292', '#c98f5a', 14) +
      line('M38 140H152M30 190H160M22 244H168', '#c98f5a', 11) +
      box(26, 76, 138, 20, 8, '#e0aa70') +
      box(34, 0, 122, 82, 14, '#ffffff') +
      box(34, 22, 122, 16, 0, '#ff6b57') +
      box(34, 54, 122, 16, 0, '#ff6b57'),
  );

/** A board at the pool's edge. */
export const nameBoard = (): Picture => drawing(140, 48, box(0, 4, 140, 44, 12, '#0b6f80') + box(0, 0, 140, 42, 12, '#ffffff'));

/**
 * The white band must keep to the slanting sides of the cone: on the left these run from x = 42 at
 * y = 92 to 22 at 190, so near 37 at 116 and 32 at 142. The foam comes last to cover the foot.
 */
export const buoy = (): Picture =>
  drawing(
    150,
    220,
    line('M75 96V18', '#8b99ad', 9) +
      dot(75, 16, 13, '#ffd23e') +
      shape('M42 92H108L128 190H22Z', '#f2483f') +
      shape('M37 116H113L118 142H32Z', '#ffffff') +
      oval(75, 192, 66, 20, '#c8323a') +
      oval(75, 204, 74, 12, '#dffaff', 'opacity=".85"'),
  );

/** Somebody is below. */
export const whirlpool = (): Picture =>
  drawing(
    300,
    170,
    oval(150, 88, 148, 78, '#0b6f80') +
      oval(150, 88, 118, 60, '#0a5f70') +
      oval(150, 90, 82, 40, '#084c5c') +
      oval(150, 92, 42, 20, '#053845') +
      line(
        'M20 96Q40 158 150 158Q262 156 278 92M44 66Q86 22 160 24Q236 28 256 70M58 100Q80 134 150 136M236 104Q240 60 160 50M100 78Q120 62 160 64',
        '#bff3f7',
        6,
      ),
  );
/** What she thinks of down there. */
export const wish = (): Picture =>
  drawing(
    130,
    130,
    dot(65, 62, 56, '#ffffff', 'opacity=".9"') +
      dot(65, 62, 56, 'none', 'stroke="#8fdce4" stroke-width="7"') +
      inset(banknote(84), 23, 40) +
      dot(40, 26, 8, '#dffaff') +
      dot(96, 118, 9, '#ffffff'),
  );

/** It is ketchup. Probably. */
export const blood = (): Picture =>
  drawing(
    300,
    170,
    oval(150, 88, 146, 76, '#d8303a', 'opacity=".8"') +
      line('M44 66Q86 22 160 24Q236 28 256 70M58 100Q80 134 150 136M100 78Q120 62 160 64', '#ff8f8f', 6),
  );

export const speaker = (): Picture =>
  drawing(
    110,
    130,
    box(4, 4, 102, 122, 14, '#2b2f48') +
      box(12, 12, 86, 106, 8, '#454b6b') +
      dot(55, 84, 29, '#1d2036') +
      dot(55, 84, 18, '#ff6b57') +
      dot(55, 34, 15, '#1d2036') +
      dot(55, 34, 8, '#ffd23e'),
  );

/** What is left of a spell. */
export const puff = (): Picture =>
  drawing(
    260,
    300,
    each(
      [
        [70, 90, 56],
        [150, 62, 60],
        [206, 120, 50],
        [54, 180, 50],
        [130, 160, 74],
        [206, 206, 52],
        [120, 240, 54],
      ],
      ([x, y, r]) => dot(x, y, r, '#ffffff', 'opacity=".92"'),
    ) +
      inset(sparkleMark(90), 20, 40) +
      inset(sparkleMark(70), 170, 190),
  );

/**
 * The machine from afar; the near view with its pages is put together in the stage scene. Arches
 * and grille are laid out evenly around x = 85, half of the width.
 */
export const jukebox = (): Picture =>
  drawing(
    170,
    240,
    shape('M10 234V84Q10 6 85 6Q160 6 160 84V234Z', '#8a4fb8') +
      shape('M24 234V88Q24 20 85 20Q146 20 146 88V234Z', '#ffd23e') +
      shape('M36 112V90Q38 34 85 34Q132 34 134 90V112Z', '#0d3b4a') +
      dot(85, 82, 27, '#241f2b') +
      dot(85, 82, 9, '#ff6b57') +
      box(36, 124, 98, 96, 10, '#ff8a5c') +
      line('M50 142V204M68 142V204M85 142V204M102 142V204M120 142V204', shaded('#ff8a5c', 0.3), 7),
  );

/** Opens the curtain; the red part is pressed. */
export const buttonBox = (): Picture =>
  drawing(110, 110, box(4, 8, 102, 100, 18, '#8b99ad') + box(4, 4, 102, 96, 18, '#e3ebf2') + dot(55, 54, 36, '#5a2a34'));
/**
 * Kept apart from its box so that it can be moved alone. Its radius of 36 equals that of the dark
 * hole, and the darker disc 8 lower gives it thickness.
 */
export const redButton = (): Picture => drawing(80, 84, dot(40, 46, 36, '#b8232c') + dot(40, 38, 36, '#f2483f') + oval(30, 24, 13, 7, '#ff9a8f'));

// --- endings ---------------------------------------------------------------------------------------------------------

/** A seal's open mouth, as its lunch sees it. */
export const maw = (): Picture =>
  drawing(
    700,
    760,
    shape('M350 20C570 20 690 190 680 400C670 640 520 740 350 740S30 640 20 400C10 190 130 20 350 20Z', '#5a6478') +
      oval(210, 210, 62, 70, '#ffffff') +
      oval(490, 210, 62, 70, '#ffffff') +
      dot(222, 222, 20, '#c8232c') +
      dot(478, 222, 20, '#c8232c') +
      line('M130 110L290 168M570 110L410 168', '#2b3142', 26) +
      shape('M100 380Q350 270 600 380Q640 690 350 712Q60 690 100 380Z', '#5a1226') +
      shape('M200 684Q350 540 500 684Q430 712 350 712Q270 712 200 684Z', '#f0716b') +
      shape('M100 380Q350 270 600 380L576 470L530 388L482 472L434 372L392 470L350 366L308 470L266 372L218 472L170 388L124 470Z', '#ffffff') +
      shape('M312 290Q350 266 388 290Q384 326 350 334Q316 326 312 290Z', '#241f2b') +
      line('M90 300L10 270M90 330L4 330M610 300L690 270M610 330L696 330', '#2b3142', 9),
  );

/** With everybody on it who may go home. */
export const photograph = (): Picture =>
  drawing(
    600,
    640,
    box(6, 10, 594, 630, 26, shaded('#ffc860', 0.3)) +
      box(0, 0, 594, 624, 26, '#ffc860') +
      box(20, 20, 554, 584, 14, '#c9f3f2') +
      inset(keeper.whole('happy', 'waving'), 4, 110, 236) +
      inset(curator.whole('shy', 'holding', icon('rose', 90)), 176, 30, 300) +
      shape('M20 410Q160 384 300 410T574 400V590Q574 604 560 604H34Q20 604 20 590Z', '#17a3b3') +
      inset(seal(black, 'happy', true), 36, 392, 168) +
      inset(seal(clear, 'happy', true), 214, 404, 160) +
      inset(seal(white, 'happy', true), 388, 392, 168) +
      inset(icon('red-heart'), 452, 60, 70) +
      inset(icon('red-heart'), 506, 140, 46) +
      inset(icon('red-heart'), 118, 70, 46),
  );

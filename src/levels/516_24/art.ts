/*
 * Builds the pictures of a house by night and the monsters that want to get in, as strings of SVG
 * shapes. Helpers return markup that is joined with +, and what comes later in a string covers
 * what came before. A monster is a plain record; trunk() turns it into markup, which peeping(),
 * glimpse() and whole() frame in different ways. The tops, eyes and mouths share one space, 200
 * wide, so moving one part may call for moving the others.
 */
import { girl } from '../../art/cast';
import { box, dot, drawing, each, inset, line, mirrored, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { PLACE, room, scenery } from '../../art/places';
import { fridge } from '../../art/things/kitchen';
import { dumbbell } from '../../art/things/sundries';
import { cobweb } from '../../art/things/wall';
import { hatAlone } from '../../art/worn';
import type { Picture } from '../../engine';

/**
 * Shared by the sky in outside() and the window painted on oldDoor(), so both show the same night.
 */
const NIGHT = '#18204a';
const DARK = '#14122b';
const WOOD = '#d98a4a';
const STEEL = '#b4bccb';
/**
 * Colour of teal and of tentacle(), so the arm matches that monster.
 */
const SLIME = '#3fc0b5';

// --- the monsters of the night shift ------------------------------------------------------------------------------------

const tops = {
  // Drawn before the body, whose crown is at y 36, so the roots that reach below it are covered.
  horns: (c: string) => shape('M44 66Q16 40 30 4Q44 34 76 40ZM156 66Q184 40 170 4Q156 34 124 40Z', lighter(c, 0.6)),
  feelers: (c: string) => line('M74 44Q66 20 50 14M126 44Q134 20 150 14', c, 8) + dot(48, 14, 12, '#ffd23e') + dot(152, 14, 12, '#ffd23e'),
  ears: (c: string) =>
    shape('M30 92Q-2 40 26 10Q60 20 78 50ZM170 92Q202 40 174 10Q140 20 122 50Z', c) +
    oval(36, 44, 9, 18, lighter(c, 0.5)) +
    oval(164, 44, 9, 18, lighter(c, 0.5)),
  tuft: (c: string) => line('M100 44Q96 20 78 10M100 44Q102 18 104 4M100 44Q110 22 128 14', c, 10),
  fin: (c: string) => shape('M66 46Q84 0 100 10Q116 0 134 46Z', lighter(c, 0.35)),
};

/**
 * top and eyes are keys into tops and eyesAt, so a new kind needs its entry there first.
 */
export interface Monster {
  readonly colour: string;
  readonly top: keyof typeof tops;
  readonly eyes: 1 | 2 | 3;
}

export type Humour = 'hungry' | 'laughing' | 'sulky';

/**
 * Centre x, centre y and radius, mirrored about x 100, the middle of the body.
 */
const eyesAt = {
  1: [[100, 100, 36]],
  2: [
    [66, 102, 26],
    [134, 102, 26],
  ],
  3: [
    [48, 110, 19],
    [100, 92, 23],
    [152, 110, 19],
  ],
} as const;

/**
 * Builds one eye in the trunk's coordinates, with every part scaled by r. The body colour matters
 * only for the sulky lid; hungry is the plain open eye.
 */
const eye = (x: number, y: number, r: number, colour: string, humour: Humour): string => {
  // A laughing eye is just an arch: at 66, 102 with r 26 it runs from x 45.2 to 86.8 at y 109.8,
  // pulled up towards y 78.6.
  if (humour === 'laughing') return line(`M${x - r * 0.8} ${y + r * 0.3}Q${x} ${y - r * 0.9} ${x + r * 0.8} ${y + r * 0.3}`, DARK, 8);
  // A half disc over the upper half, with a radius 2 larger than the ball's so that no white shows
  // around it.
  const lid = humour === 'sulky' ? shape(`M${x - r - 2} ${y}A${r + 2} ${r + 2} 0 0 1 ${x + r + 2} ${y}Z`, shaded(colour, 0.3)) : '';
  return dot(x, y, r, '#fffbe8') + dot(x, y + r * 0.25, r * 0.5, DARK) + dot(x - r * 0.18, y + r * 0.05, r * 0.16, '#fff') + lid;
};

/**
 * Record makes the compiler ask for a mouth whenever a humour is added.
 */
const mouths: Record<Humour, string> = {
  hungry:
    shape('M54 142Q100 158 146 142Q142 186 100 188Q58 186 54 142Z', '#5c1630') +
    shape('M64 146L75 163L86 150ZM114 150L125 163L136 146Z', '#fff') +
    shape('M92 170Q112 162 122 174Q118 204 106 204Q96 200 92 170Z', '#ff7f92'),
  laughing:
    shape('M48 138Q100 152 152 138Q150 192 100 194Q50 192 48 138Z', '#5c1630') +
    shape('M60 142L73 160L86 147ZM114 147L127 160L140 142Z', '#fff') +
    oval(100, 181, 27, 10, '#ff7f92'),
  sulky: line('M68 172Q100 140 132 172', DARK, 9),
};

/**
 * Joins top, body, fur, eyes, mouth and tie in that order. The body ends in a flat edge at y 250,
 * which peeping() uses as the picture's height and whole() hides under a rounded box.
 */
const trunk = ({ colour, top, eyes }: Monster, humour: Humour): string =>
  tops[top](colour) +
  shape('M12 250V128Q12 36 100 36Q188 36 188 128V250Z', colour) +
  line('M30 222l10 -14l10 14M150 222l10 -14l10 14M22 178l8 -12l8 12M162 178l8 -12l8 12', shaded(colour, 0.2), 5) +
  each<readonly [number, number, number]>(eyesAt[eyes], ([x, y, r]) => eye(x, y, r, colour, humour)) +
  mouths[humour] +
  // A tie: the monsters are at work.
  shape('M90 208H110L106 219L113 250H87L94 219Z', '#e8403f');

/** Down to the tie: for whoever looks in. */
export const peeping = (who: Monster, humour: Humour): Picture => drawing(200, 250, trunk(who, humour));

/** What shows of a monster through a gap. */
export const glimpse = (who: Monster, humour: Humour): Picture => drawing(168, 132, inset(peeping(who, humour), -16, -58));

/** On its feet, with its arms out for supper. */
export const whole = (who: Monster): Picture => {
  // The left arm, with claws out to x -30. The shift by 40 below brings them to x 10. Mirroring
  // turns x into 200 - x, so the right claws end at 230 + 40 = 270, inside the width of 280.
  const arm = line('M26 204Q0 196 -14 156', shaded(who.colour, 0.12), 26) + line('M-14 152L-30 136M-14 152L-14 128M-14 152L2 136', '#fffbe8', 8);
  // Feet come first, behind the body. The rounded box covers the lower end of the trunk's tie, so
  // a longer tie is drawn over it, and the arms go on last.
  return drawing(
    280,
    296,
    moved(
      40,
      0,
      oval(58, 280, 36, 15, shaded(who.colour, 0.25)) +
        oval(142, 280, 36, 15, shaded(who.colour, 0.25)) +
        trunk(who, 'laughing') +
        box(12, 230, 176, 46, 22, who.colour) +
        shape('M90 208H110L106 219L116 262L100 274L84 262L94 219Z', '#e8403f') +
        arm +
        mirrored(200, arm),
    ),
  );
};

export const purple: Monster = { colour: '#a06be0', top: 'horns', eyes: 1 };
export const green: Monster = { colour: '#7fcf5a', top: 'feelers', eyes: 3 };
export const pink: Monster = { colour: '#ff8fb0', top: 'ears', eyes: 2 };
export const red: Monster = { colour: '#ff6f5a', top: 'tuft', eyes: 2 };
export const blue: Monster = { colour: '#5fa8f0', top: 'horns', eyes: 2 };
export const teal: Monster = { colour: SLIME, top: 'fin', eyes: 3 };
export const yellow: Monster = { colour: '#ffc83d', top: 'ears', eyes: 1 };

// --- who lives here --------------------------------------------------------------------------------------------------------

export const sleeper = girl.with({
  clothes: 'gown',
  colour: '#ffe3c4',
  second: '#ff9f5a',
  hat: 'nightcap',
  hatColour: '#ff8a5c',
  rearHair: 'plaits',
});
/**
 * Starts from sleeper and changes only what is named, so the gown and the plaits stay; a null hat
 * takes the nightcap off.
 */
export const frightened = sleeper.with({ hair: 'shock', hat: null });
export const princess = sleeper.with({ colour: '#ff6fa8', second: '#ffd23e', hat: 'crown', hatColour: '#ffc83d', necklace: ['pearls', '#ffffff'] });

export const guardCat = (): Picture =>
  drawing(130, 150, inset(icon('cat', 116), 6, 34) + inset(hatAlone('police', '#34509a', 62), -2, 16) + inset(icon('fish', 60), 70, 96));

// --- the house -----------------------------------------------------------------------------------------------------------------

const furnished = { paper: 'panels', ground: 'tiles' } as const;
/**
 * Shares paper and ground with morning(), so a change from one to the other alters the colours and
 * not the pattern.
 */
export const house = (): Picture => room({ ...furnished, wall: '#34437c', floor: '#4a3f74', skirting: '#6b5a9a' });
/** The same when the night is over. */
export const morning = (): Picture => room({ ...furnished, wall: '#ffd9a8', floor: '#d9a58a', skirting: '#fff1dc' });
export const sunrise = (): Picture =>
  drawing(
    290,
    206,
    box(0, 0, 290, 206, 0, '#ffc46b') +
      dot(145, 130, 120, '#ffdf8a') +
      dot(145, 130, 78, '#fff3b8') +
      line('M20 40H84M220 60H276M180 24H230', '#fff1dc', 12),
  );

/** Candlelight on walls and floor. */
export const glow = (): Picture =>
  drawing(
    640,
    640,
    '<radialGradient id="candle"><stop stop-color="#ffb347" stop-opacity=".6"/><stop offset="1" stop-color="#ffb347" stop-opacity="0"/></radialGradient>' +
      dot(320, 320, 320, 'url(#candle)'),
  );

/**
 * Stars take their x from their index: at width 174, number 7 lands at 7 * 61 % 174 + 4 = 83. The
 * moon is a crescent because a second disc in NIGHT covers part of it, so that disc must keep the
 * colour of the sky.
 */
export const outside = (width: number, height: number): Picture =>
  drawing(
    width,
    height,
    box(0, 0, width, height, 0, NIGHT) +
      each(scattered(16, 3), (chance, i) => dot(((i * 61) % width) + 4, 6 + chance * height * 0.6, 2 + (i % 3), '#fff6c4')) +
      dot(width - 50, 46, 26, '#ffe9a8') +
      dot(width - 40, 38, 22, NIGHT),
  );

/**
 * The 22-wide stroke is centred on a box set in by 11, which leaves an opening of 286 by 198. The
 * sunrise, pane and shards are a little larger, so their edges can hide behind the wood.
 */
export const windowFrame = (): Picture =>
  drawing(330, 250, box(11, 11, 308, 220, 8, 'none', `stroke="${WOOD}" stroke-width="22"`) + box(4, 4, 322, 8, 4, lighter(WOOD, 0.3)));
export const sill = (): Picture => drawing(430, 22, box(0, 0, 430, 22, 8, lighter(WOOD, 0.15)) + box(6, 15, 418, 7, 3, darker(WOOD, 0.15)));
export const pane = (): Picture =>
  drawing(
    290,
    200,
    box(0, 0, 290, 200, 0, '#a9dcff', 'opacity=".16"') +
      line('M20 90L84 14M40 120L120 24', '#ffffff', 10, 'opacity=".4"') +
      line('M290 60L236 76L248 108L200 122M236 76L214 58', '#ffffff', 4, 'opacity=".8"'),
  );
export const shards = (): Picture =>
  drawing(
    290,
    206,
    shape('M0 0H70L44 40L0 54ZM290 0V76L262 40L210 0ZM0 206V150L36 176L50 206ZM290 206V130L250 180L230 206Z', '#cfeaff', 'opacity=".85"'),
  );
/**
 * Six bars, 14 wide and mirrored about x 150, leave gaps of 36, and 38 in the middle. The rails
 * are drawn last to cross in front.
 */
export const bars = (): Picture =>
  drawing(
    300,
    216,
    each([24, 74, 124, 176, 226, 276], (x) => box(x - 7, 0, 14, 216, 4, STEEL) + box(x - 7, 0, 4, 216, 2, '#e9eef5')) +
      box(0, 28, 300, 14, 4, darker(STEEL, 0.15)) +
      box(0, 172, 300, 14, 4, darker(STEEL, 0.15)),
  );

// --- the door --------------------------------------------------------------------------------------------------------------------

export const jamb = (): Picture => drawing(210, 340, box(4, 4, 202, 340, 10, '#7a5fae') + inset(outside(174, 320), 18, 18));
/**
 * Same size as the sky that jamb() sets in its opening, so a closed door can cover it all. The
 * window is painted on and is no hole.
 */
export const oldDoor = (): Picture =>
  drawing(
    174,
    320,
    box(0, 0, 174, 320, 4, WOOD) +
      line('M44 4V316M87 130V316M130 4V316', darker(WOOD, 0.16), 5) +
      box(20, 28, 134, 96, 8, darker(WOOD, 0.3)) +
      box(28, 36, 118, 80, 4, NIGHT) +
      dot(150, 186, 10, '#ffc83d') +
      line('M8 250l16 10l-6 18l14 16', darker(WOOD, 0.35), 5),
  );
export const plank = (): Picture =>
  drawing(
    200,
    44,
    shape('M4 6L196 2L192 38L8 42Z', '#f0b878') +
      line('M24 18H110M70 30H176', '#c98a4f', 4) +
      each([16, 184], (x) => dot(x, 22, 6, '#7a8296') + dot(x - 2, 20, 2, '#fff')),
  );
/**
 * The wide dark stroke and the narrow light one need equal dashes on the same path, or the light
 * part would slip out of its link.
 */
const links = 'stroke-dasharray="14 12"';
export const chained = (): Picture =>
  drawing(
    210,
    190,
    line('M6 16L204 174M204 16L6 174', '#6b7a94', 18, links) +
      line('M6 16L204 174M204 16L6 174', '#e4e9f2', 7, links) +
      inset(icon('locked', 104), 53, 38),
  );

// --- the floor -------------------------------------------------------------------------------------------------------------------

const pit = 'M10 52L34 22L70 30L104 8L140 24L170 44L154 76L104 84L76 100L36 82Z';
/** Somebody lifts it from below. */
export const looseTile = (): Picture =>
  drawing(
    180,
    120,
    shape('M14 48L160 40L176 100L4 108Z', DARK) +
      dot(62, 92, 9, '#ffe27a') +
      dot(92, 92, 9, '#ffe27a') +
      dot(62, 92, 4, DARK) +
      dot(92, 92, 4, DARK) +
      shape('M16 30L156 6L178 64L6 84Z', '#a99ad8') +
      shape('M6 84L178 64V76L6 96Z', '#a87a54') +
      line('M64 24L78 46L66 58L84 74', '#6b5a9a', 5),
  );
/**
 * Scaling works from the origin, so the dark copy is shifted to sit in the middle: x 10 to 170
 * becomes 9 to 153, then 18 to 162, a rim of 8 on either side.
 */
export const pitHole = (): Picture => drawing(180, 110, shape(pit, '#8f7fc0') + moved(9, 6, shape(pit, DARK, 'transform="scale(.9)"')));
export const cement = (): Picture =>
  drawing(
    190,
    120,
    shape('M14 34Q60 8 100 16Q160 6 178 40Q192 76 160 96Q110 112 70 104Q20 108 8 78Q2 50 14 34Z', '#c3c9d6') +
      line('M34 44Q70 28 104 38M52 76Q100 62 146 74', '#e6eaf2', 7) +
      `<g transform="rotate(-24 130 50)">${shape('M84 40L128 28V66Z', '#7a8296') + box(126, 42, 22, 8, 3, '#7a8296') + box(146, 36, 36, 20, 9, '#e8505b')}</g>`,
  );

export const grate = (): Picture =>
  drawing(
    140,
    90,
    oval(70, 48, 68, 40, '#7a8296') +
      oval(70, 46, 56, 31, DARK) +
      dot(52, 46, 9, '#ffe27a') +
      dot(82, 46, 9, '#ffe27a') +
      dot(52, 46, 4, DARK) +
      dot(82, 46, 4, DARK) +
      line('M34 24V70M67 16V76M100 22V70', '#9aa3b5', 6),
  );
/** It feels its way into the room. */
export const tentacle = (): Picture =>
  drawing(
    60,
    110,
    line('M24 104Q10 70 30 50Q48 30 32 12', SLIME, 17) + each([78, 60, 40], (y, i) => dot([20, 26, 38][i] ?? 0, y, 5, lighter(SLIME, 0.6))),
  );
/**
 * Two ellipses 8 apart give the rim its thickness. At 148 across it is wider than the grate's 136.
 */
export const lid = (): Picture =>
  drawing(
    150,
    130,
    oval(75, 92, 74, 38, darker(STEEL, 0.25)) +
      oval(75, 84, 74, 38, STEEL) +
      `<ellipse cx="75" cy="84" rx="58" ry="28" fill="none" stroke="#8b93a7" stroke-width="5"/>` +
      inset(dumbbell(120, '#e8505b'), 15, 6),
  );

const lump = 'M0 62Q14 4 64 2Q116 4 130 62Z';
export const oldCarpet = (): Picture =>
  drawing(
    250,
    110,
    shape('M26 14H224L248 98H2Z', '#9a6f5a') +
      shape('M40 26H210L226 86H24Z', 'none', 'stroke="#c99a78" stroke-width="5"') +
      shape('M172 62l34 -4l6 26l-36 4Z', '#7f9a86') +
      line('M8 98v8M24 98v8M40 98v8M56 98v8M200 98v8M216 98v8M232 98v8', '#c99a78', 4),
  );
/** Whoever it is moves about below the carpet. */
export const bump = (): Picture =>
  drawing(
    130,
    66,
    shape(lump, '#b5866c') +
      shape('M32 64Q40 40 64 40Q90 40 98 64Z', DARK) +
      dot(54, 55, 7, '#ffe27a') +
      dot(76, 55, 7, '#ffe27a') +
      dot(54, 56, 3, DARK) +
      dot(76, 56, 3, DARK),
  );
/**
 * Larger than the old carpet both ways. The dark copy of the outline, 6 lower, gives it thickness.
 */
export const newCarpet = (): Picture =>
  drawing(
    270,
    124,
    shape('M28 10H242L268 104H2Z', '#8f2230') +
      shape('M28 4H242L268 98H2Z', '#e0353f') +
      shape('M44 16H226L246 86H24Z', 'none', 'stroke="#ffd23e" stroke-width="5"') +
      line(
        'M8 104v14M28 104v14M48 104v14M68 104v14M88 104v14M108 104v14M128 104v14M148 104v14M168 104v14M188 104v14M208 104v14M228 104v14M248 104v14M262 104v14',
        '#ffd23e',
        5,
      ),
  );

const arch = 'M8 78V42Q8 6 46 6Q84 6 84 42V78Z';
/**
 * The dark copy leaves a rim at the sides and top, but its base comes to 78 * .88 + 10 = 78.64, so
 * the hole is open down to the floor.
 */
export const mouseHole = (): Picture => drawing(92, 78, shape(arch, '#c98a4f') + moved(8, 10, shape(arch, DARK, 'transform="scale(.83 .88)"')));
export const littleEyes = (): Picture =>
  drawing(44, 20, dot(11, 10, 9, '#ff6f5a') + dot(33, 10, 9, '#ff6f5a') + dot(11, 10, 4, DARK) + dot(33, 10, 4, DARK));
export const cheese = (): Picture => drawing(120, 100, inset(icon('cheese-wedge', 104), 0, -4) + inset(icon('mouse', 62), 58, 42));

// --- what else money could buy --------------------------------------------------------------------------------------------------------

export const emptyFridge = (): Picture =>
  drawing(
    320,
    340,
    box(6, 4, 168, 328, 20, '#c9713a') +
      box(24, 326, 26, 14, 4, '#3a3340') +
      box(130, 326, 26, 14, 4, '#3a3340') +
      box(18, 16, 144, 300, 10, '#7f93b8') +
      box(22, 92, 136, 6, 2, '#b5c8e0') +
      box(22, 164, 136, 6, 2, '#b5c8e0') +
      box(22, 236, 136, 6, 2, '#b5c8e0') +
      inset(cobweb(90), 20, 18) +
      moved(56, 200, line('M0 16H50M12 6V26M24 4V28M36 8V24', '#fff', 5) + shape('M50 16l14 -12v24Z', '#fff'), 'scale(1.1)') +
      shape('M170 10L300 30V312L170 328Z', '#ff9f5a') +
      shape('M186 30L286 44V298L186 312Z', '#c9713a'),
  );
/**
 * The leg and the cake come before the fridge and are tucked behind its top, while the melon comes
 * after and stands in front.
 */
export const fullFridge = (): Picture =>
  drawing(
    320,
    400,
    inset(icon('poultry-leg', 84), 6, 0) +
      inset(icon('shortcake', 74), 90, 6) +
      inset(fridge(true, '#ff9f5a'), 0, 60) +
      inset(icon('watermelon', 90), 200, 300),
  );

/**
 * The second shape lies over the right part of the first as a blanket and follows the same
 * right-hand edge.
 */
export const futon = (): Picture =>
  drawing(
    250,
    110,
    shape('M30 10H232L248 94Q130 108 4 94Z', '#f7ead2') +
      shape('M94 8H232L248 94Q170 102 84 100Z', '#ff9f5a') +
      line('M132 12L128 98M182 12L190 96', '#ffc08a', 8),
  );
export const flatPillow = (): Picture =>
  drawing(
    120,
    50,
    shape('M8 18Q60 6 112 18Q118 30 110 40Q60 48 10 40Q2 28 8 18Z', '#b5a9c8') +
      box(66, 18, 26, 18, 3, '#8f9fc0') +
      line('M70 22l18 10M88 22l-18 10', '#fff', 3),
  );
export const fatPillow = (): Picture =>
  drawing(
    170,
    120,
    shape('M14 30Q84 -14 156 30Q178 66 156 100Q84 130 14 100Q-8 66 14 30Z', '#fff6e0') +
      line('M34 92Q86 108 136 92', '#e8cfa0', 6) +
      dot(16, 30, 9, '#ffc83d') +
      dot(154, 30, 9, '#ffc83d') +
      dot(16, 100, 9, '#ffc83d') +
      dot(154, 100, 9, '#ffc83d') +
      inset(icon('feather', 54), 60, 32),
  );

export const toolbox = (): Picture =>
  drawing(300, 60, box(0, 8, 300, 52, 8, '#b8332c') + box(0, 0, 300, 20, 8, '#e8505b') + box(120, 22, 60, 18, 5, '#ffd23e'));
/**
 * The frame takes 7 on each side, so both sizes must be more than 14 to leave any paper inside.
 */
export const board = (width: number, height: number): Picture =>
  drawing(width, height, box(0, 0, width, height, 10, '#8f5a34') + box(7, 7, width - 14, height - 14, 6, '#fff6e0'));
/**
 * Covers the whole place but lets a tenth through, so the room stays faintly visible. staring()
 * has to be drawn above it to stay bright.
 */
export const darkness = (): Picture => scenery(box(0, 0, PLACE.width, PLACE.height, 0, '#0a0c20', 'opacity=".9"'));
/** All that can be seen of them once the candle is out. */
export const staring = (): Picture =>
  drawing(120, 56, dot(30, 28, 24, '#ffe27a') + dot(90, 28, 24, '#ffe27a') + dot(33, 30, 11, DARK) + dot(87, 30, 11, DARK));

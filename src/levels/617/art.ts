/*
 * Draws the pictures of a goblin's lane, home, bodies, heads, hair and wares as strings of SVG.
 * Fragments are joined with plus, and a later one paints over an earlier one, so the order inside
 * a picture matters as much as its numbers. Bodies come without heads and hair comes alone, so
 * that one can be laid on another: the slighter pieces share a canvas whose middle is x 130, the
 * larger bodies one whose middle is x 160, and NECK tells how far a head rises between the two.
 */
import { goblin as creature } from '../../art/creatures';
import { both, box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { GROUND, PLACE, scenery } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import { clothesAlone } from '../../art/worn';
import type { Picture } from '../../engine';

/** Whatever becomes of him, he stays as green as he was. */
const SKIN = '#8fbf5a';
/**
 * Worn clothes and the ware they come from share this colour, as they do BLUE, so what he puts on
 * looks like what was picked.
 */
const NAVY = '#2f3f6e';
const BLUE = '#2f8fe0';
const CAP = '#e0484a';

export const goblin = creature;
export const wife = creature.with({
  woman: true,
  skin: '#a8d070',
  hair: 'parted',
  rearHair: 'longWavy',
  hairColour: '#7a3f8f',
  clothes: 'pyjamas',
  colour: '#ff9fc0',
  second: '#ffffff',
});

// --- the lane ---------------------------------------------------------------------------------------------------------

const { width, height } = PLACE;

/**
 * The origin is the foot of the stalk and up is negative, so size grows it from the ground: at 1.5
 * the top of the cap, -128, stands 192 above y.
 */
const toadstool = (x: number, y: number, size: number, cap = CAP): string =>
  `<g transform="translate(${x} ${y}) scale(${size})">` +
  shape('M-18 0Q-12 -50 -14 -70H14Q12 -50 18 0Z', '#f3dfc8') +
  shape('M-62 -62Q-50 -128 0 -128T62 -62Q0 -44 -62 -62Z', cap) +
  dot(-26, -92, 11, '#fff3e6') +
  dot(16, -104, 9, '#fff3e6') +
  dot(34, -78, 8, '#fff3e6') +
  '</g>';

/**
 * Painted from far to near, with the thin violet tint last so that it falls on everything. The
 * tufts get their height from i * 83 % 560, which scatters them yet gives the same lane at each
 * drawing: the eighth, i = 7, gets 581 % 560 = 21 and stands at GROUND + 51.
 */
export const lane = (): Picture =>
  scenery(
    skyAt('dusk') +
      shape(`M0 ${GROUND - 150}Q160 ${GROUND - 280} 330 ${GROUND - 150}T720 ${GROUND - 190}V${GROUND + 60}H0Z`, '#8a6aa8') +
      toadstool(70, GROUND - 60, 1.5, '#b07ac0') +
      toadstool(190, GROUND - 40, 0.9, '#c98ab8') +
      shape(`M0 ${GROUND - 40}Q240 ${GROUND - 84} 720 ${GROUND - 30}V${height}H0Z`, '#7fae66') +
      // A path from the door to where he stands.
      shape(
        `M470 ${GROUND + 50}H650Q620 ${GROUND + 180} 420 ${GROUND + 240}T180 ${height}H-60Q60 ${GROUND + 420} 280 ${GROUND + 220}T470 ${GROUND + 50}Z`,
        '#dcb890',
      ) +
      each(
        [
          [520, 90],
          [420, 170],
          [300, 220],
          [180, 330],
          [90, 450],
          [150, 560],
        ],
        ([x, y]) => oval(x, GROUND + y, 38, 14, '#c49e78'),
      ) +
      line(
        each([30, 120, 250, 620, 690, 560, 400, 330, 660], (x, i) => `M${x} ${GROUND + 30 + ((i * 83) % 560)}l-7 -16m7 16v-20m0 20l8 -15`),
        '#628f50',
        5,
      ) +
      toadstool(40, GROUND + 130, 0.8) +
      toadstool(690, GROUND + 250, 0.7) +
      toadstool(640, GROUND + 440, 1.1) +
      `<rect width="${width}" height="${height}" fill="#6a3f8a" opacity=".06"/>`,
  );

/** Their home, with a hole for the door. */
export const house = (): Picture =>
  drawing(
    520,
    700,
    shape('M80 692Q110 420 96 280H424Q410 420 440 692Z', '#f6e3c9') +
      shape('M392 692Q396 420 380 280H424Q410 420 440 692Z', '#e3c8a6') +
      shape('M6 300Q20 50 260 24T514 300Q260 390 6 300Z', CAP) +
      shape('M6 300Q260 390 514 300Q502 334 452 342Q260 390 68 342Q18 334 6 300Z', '#b8343c') +
      each(
        [
          [120, 190, 42],
          [410, 190, 46],
          [66, 276, 20],
          [468, 280, 18],
        ],
        ([x, y, r]) => dot(x, y, r, '#fff3e6'),
      ) +
      dot(142, 480, 36, '#8a5a3c') +
      dot(142, 480, 28, '#ffe08a') +
      line('M142 452V508M114 480H170', '#8a5a3c', 6) +
      shape('M188 692V440Q188 348 280 348T372 440V692Z', '#8a5a3c'),
  );
/** Upstairs, from where she keeps an eye on him; dark when nobody is to knock. */
export const upstairs = (mood: Mood | null): Picture =>
  drawing(
    150,
    160,
    dot(75, 78, 72, '#8a5a3c') +
      `<defs><clipPath id="pane"><circle cx="75" cy="78" r="60"/></clipPath></defs><g clip-path="url(#pane)">${box(0, 0, 150, 160, 0, mood ? '#ffe08a' : '#3f3560')}${mood ? inset(wife.bust(mood, 178), -14, -20) : line('M75 10V150M10 78H140', '#8a5a3c', 8)}</g>` +
      box(6, 132, 138, 22, 9, '#f6e3c9') +
      box(6, 146, 138, 8, 4, '#e3c8a6'),
  );

/**
 * Shared by inside and leaf, so the closed door hides the room to the edge. The hole in house runs
 * from x 188 to 372, 20 wider than these 164, which leaves a brown frame when the door is put in
 * its middle at the same scale.
 */
const doorway = 'M0 330V82Q0 0 82 0T164 82V330Z';
/** Warm, and shut to him. */
export const inside = (): Picture =>
  drawing(
    164,
    330,
    shape(doorway, '#ffd98a') +
      shape('M0 270H164V330H0Z', '#d99a5c') +
      box(52, 52, 60, 48, 4, '#fff6e0') +
      shape('M82 90C62 76 64 62 74 64L82 71L90 64C100 62 102 76 82 90Z', '#ff6f8f'),
  );
export const leaf = (): Picture =>
  drawing(
    164,
    330,
    shape(doorway, '#a8643c') +
      line('M42 20V330M82 4V330M122 20V330', '#8a4c2a', 4) +
      line('M0 120H46M0 260H46', '#5a3a2c', 9) +
      dot(142, 190, 9, '#ffd23e'),
  );

// --- him --------------------------------------------------------------------------------------------------------------

/** Without a head. */
const trunk = (who: Person, pose: PoseName = 'standing'): Picture => layered(who.body(pose), who.arms(pose));

export const slim = (): Picture => trunk(person({ skin: SKIN, clothes: 'trunks', colour: '#7a5a9a' }));

/** Of somebody who had coffee, around him. */
export const trembling = (): Picture => {
  // Each t mirrors the last bend, so the line sways left, right and left again; both then repeats
  // it on the other side of x 130.
  const side = line('M70 232q-14 12 0 24t0 24t0 24M48 240q-12 10 0 20t0 20t0 20', '#ffffff', 6);
  return layered(both(260, side));
};
/** Of somebody who had chilli. */
export const burning = (): Picture => {
  const fire = icon('fire');
  return layered(inset(fire, 30, 236, 56) + inset(fire, 174, 232, 60) + inset(fire, 54, 296, 44) + inset(fire, 164, 300, 40));
};
/** What each drink does to his face. */
export const milkMoustache = (): Picture => layered(goblin.head('calm'), oval(119, 166, 13, 6, '#ffffff') + oval(141, 166, 13, 6, '#ffffff'));
export const wideAwake = (): Picture => goblin.with({ extras: ['darkRings'] }).head('shocked');
export const breathingFire = (): Picture => layered(goblin.head('hurt'), inset(icon('fire'), 108, 160, 44));

/** The larger bodies stand on this canvas; heads sit 52 higher on them. */
const BIG = [320, 460] as const;
/**
 * In couple the suit's canvas starts at 60 and ends at 520; a head canvas of 380 with the same
 * foot would start at 140, and NECK lifts it to 88. Its x of 50 puts the middle of the head, 130,
 * at 180, where the suit, moved by 20, has its own.
 */
export const NECK = 52;

/**
 * Draws one leg and mirrors it about x 160. The trousers end at to; when that is less than 426, as
 * with the 366 of strong, bare shin fills the rest down to 428, and the shoe painted last covers
 * the joint.
 */
const strongLegs = (colour: string, shoes: string, to = 426): string =>
  both(
    320,
    shape(`M106 324H162V342L156 ${to}H118Z`, colour) +
      (to < 426 ? shape(`M118 ${to}H156L152 428H122Z`, SKIN) : '') +
      shape('M104 452Q102 424 130 424Q154 424 156 452Z', shoes),
  );
/**
 * The outline under strong, suit and uniform, so the clothes fit the same body. It reaches down to
 * 338 while the legs begin at 324, and the overlap keeps a gap from showing at the waist.
 */
const chest = 'M160 216Q108 212 84 236Q92 300 108 338H212Q228 300 236 236Q212 212 160 216Z';
/**
 * The dot at the shoulder rounds off the top of the sleeve. The hand is SKIN whatever the sleeve,
 * so passing SKIN as the sleeve and no cuff gives the bare arm of strong.
 */
const arms = (sleeve: string, cuff: string | null): string =>
  both(
    320,
    line('M86 246Q52 282 66 330', sleeve, 38) + dot(88, 242, 27, sleeve) + (cuff ? line('M64 322L66 330', cuff, 36) : '') + dot(68, 346, 17, SKIN),
  );
/**
 * Has to be painted before the chest, whose top at 216 covers its lower end at 230.
 */
const neck = box(142, 190, 36, 40, 10, shaded(SKIN, 0.14));

export const strong = (): Picture =>
  drawing(
    ...BIG,
    strongLegs('#46557a', '#2b2633', 366) +
      neck +
      shape(chest, SKIN) +
      both(
        320,
        shape('M158 234Q112 230 102 250Q110 284 158 276Z', lighter(SKIN, 0.25)) +
          line('M104 262Q122 284 158 278', shaded(SKIN, 0.24), 5) +
          dot(122, 262, 4, '#d98a7a'),
      ) +
      line('M160 238V330M134 296H186M136 314H184', shaded(SKIN, 0.22), 5) +
      shape('M106 322H214L216 346H104Z', '#46557a') +
      arms(SKIN, null),
  );
const tie = shape('M152 226H168L172 240L168 300L160 314L152 300L148 240Z', '#d8324a');
/**
 * Shirt, tie and jacket are stacked in the order they are worn; the jacket is one half, mirrored,
 * and leaves the shirt open between 156 and 164 at the bottom. The handkerchief stands outside the
 * mirrored part so that it appears on one side.
 */
export const suit = (): Picture =>
  drawing(
    ...BIG,
    strongLegs(NAVY, '#1c1a26') +
      neck +
      shape(chest, '#ffffff') +
      tie +
      both(
        320,
        shape('M132 214Q96 216 84 236Q92 300 104 352H156V330Z', NAVY) + shape('M132 214L114 238L128 250L122 262L156 326V300Z', lighter(NAVY, 0.16)),
      ) +
      shape('M206 256l16 -4l-2 14l-12 2Z', '#ffffff') +
      dot(160, 338, 4, '#ffd23e') +
      arms(NAVY, '#ffffff'),
  );
/**
 * The scooter is put in by giving the first svg tag of the icon a place and size, which centres it
 * on the badge: 185 + 12 and 176 + 21 are both 197.
 */
export const uniform = (): Picture =>
  drawing(
    ...BIG,
    strongLegs(darker(BLUE, 0.3), '#2b2633') +
      neck +
      shape(chest, BLUE) +
      shape('M104 336H216V352H104Z', BLUE) +
      line('M160 222V348', '#ffffff', 4) +
      line('M92 288Q160 302 228 288', '#ffe14a', 13) +
      box(176, 246, 42, 26, 5, '#ffffff') +
      icon('motor-scooter', 24).svg.replace('<svg', '<svg x="185" y="247" width="24" height="24"') +
      arms(BLUE, '#ffe14a'),
  );
/** Two sizes too small. */
export const sweater = (): Picture => {
  const wool = '#3f9a4a';
  // Just the garment, to lie over strong on the same canvas. The sleeves, 42 wide over arms of 38,
  // stop at 288 and the hem near 300, so forearms and belly stay bare.
  return drawing(
    ...BIG,
    shape('M160 216Q108 212 84 236Q88 270 96 296Q160 310 224 296Q232 270 236 236Q212 212 160 216Z', wool) +
      line('M98 286Q160 300 222 286', lighter(wool, 0.4), 7) +
      line('M100 246l14 12l14 -12l14 12l14 -12l14 12l14 -12l14 12l14 -12', lighter(wool, 0.45), 5) +
      shape('M136 212Q160 236 184 212L178 206H142Z', lighter(wool, 0.3)) +
      both(320, line('M86 244Q66 264 60 288', wool, 42)),
  );
};

/** He has grown sideways under his clothes. */
const stout = (cloth: string, front: string, more: string): Picture =>
  drawing(
    ...BIG,
    both(320, shape('M100 376H158V430H114Z', darker(cloth, 0.2)) + shape('M98 452Q96 426 126 426Q152 426 154 452Z', '#1c1a26')) +
      box(142, 246, 36, 34, 10, shaded(SKIN, 0.14)) +
      oval(160, 338, 112, 78, front) +
      both(
        320,
        shape('M138 264Q60 268 48 338Q50 390 104 408Q84 340 138 264Z', cloth) + line('M66 298Q26 318 34 352', cloth, 34) + dot(34, 366, 16, SKIN),
      ) +
      more,
  );
/**
 * What is passed as more is painted after the jacket, so skin and navel show where the shirt gives
 * way over the belly, which spans 48 to 272.
 */
export const fatSuit = (): Picture =>
  stout(
    NAVY,
    '#ffffff',
    shape('M152 268H168L171 280L160 318L149 280Z', '#d8324a') +
      line('M160 322V410', '#cfd6e6', 4) +
      oval(160, 372, 13, 17, SKIN) +
      dot(160, 374, 3, '#b5795a') +
      dot(238, 300, 7, '#ffd23e') +
      line('M216 312l-12 6M222 324l-12 10', '#ffd23e', 4),
  );
export const fatUniform = (): Picture =>
  stout(BLUE, lighter(BLUE, 0.7), line('M58 338Q160 356 262 338', '#ffe14a', 13) + oval(160, 388, 30, 12, SKIN) + dot(160, 390, 3, '#b5795a'));

/** Nothing but stalk. */
export const cane = (stalk = '#8a4f7a'): Picture =>
  layered(
    line('M122 316L112 362M138 316L148 362', stalk, 11) +
      oval(106, 368, 18, 7, '#4a3a3c') +
      oval(154, 368, 18, 7, '#4a3a3c') +
      line('M120 232Q78 250 70 300M140 232Q182 250 190 300', '#7fb04a', 9) +
      each(
        [196, 228, 260, 292],
        (y) =>
          box(115, y, 30, 31, 7, stalk) + line(`M116 ${y}H144`, lighter(stalk, 0.5), 5) + line(`M122 ${y + 8}V${y + 24}`, lighter(stalk, 0.3), 4),
      ),
  );

/** A head, stretched around its middle, with more drawn on it. */
const remade = (head: Picture, scale: readonly [number, number], more: string): Picture =>
  layered(`<g transform="translate(130 196) scale(${scale[0]} ${scale[1]}) translate(-130 -196)">${inset(head, 0, 0)}</g>${more}`);
/**
 * The stretch is about (130, 196), which stays where it is, so the head keeps its seat on the
 * neck: x 64 moves out to about 56. The bumps are drawn outside the stretched group and therefore
 * stay round, with a highlight at 0.3 of r up and to the left.
 */
export const swollen = (): Picture =>
  remade(
    goblin.head('hurt'),
    [1.12, 1.04],
    each(
      [
        [64, 150, 24],
        [196, 146, 27],
        [100, 92, 20],
        [166, 84, 17],
        [132, 178, 18],
      ],
      ([x, y, r]) => dot(x, y, r, '#f08a7a') + dot(x - r * 0.3, y - r * 0.3, r * 0.3, '#ffd0c4'),
    ),
  );
export const steppedOn = (): Picture =>
  remade(
    goblin.head('dizzy'),
    [1.22, 0.8],
    `<g transform="rotate(-18 130 130)" opacity=".62">${shape('M112 78Q130 66 148 78Q154 104 146 122H114Q106 104 112 78ZM116 132H144V150Q130 160 116 150Z', '#4a3a2c')}</g>`,
  );
export const gentleman = person({ kind: 'goblin', hair: 'bald', skin: SKIN });

/** Only hair, to lie over a head. */
const hairOnly = (hair: 'shock' | 'slick', hairColour: string): Picture => person({ hair, hairColour }).piece('hair', 'standing') as Picture;
export const wired = (): Picture => hairOnly('shock', '#2b2633');
export const slick = (): Picture => hairOnly('slick', '#6a3518');
/**
 * Rim, bubble and glint are drawn bubble by bubble, so a later bubble in the list covers the rim
 * of one it overlaps.
 */
export const foam = (): Picture =>
  layered(
    each(
      [
        [82, 86, 22],
        [106, 64, 27],
        [136, 54, 30],
        [164, 70, 25],
        [184, 92, 19],
        [128, 82, 25],
        [152, 88, 18],
        [66, 112, 13],
      ],
      ([x, y, r]) => dot(x, y, r + 2, '#bfe3f5') + dot(x, y, r, '#ffffff') + dot(x - r * 0.3, y - r * 0.3, r * 0.28, '#dff3ff'),
    ),
  );

export const stump = (): Picture =>
  drawing(
    190,
    84,
    shape('M14 22Q20 70 2 82H188Q170 70 176 22Z', '#8f5f42') +
      oval(95, 24, 82, 20, '#e3b98a') +
      oval(95, 24, 54, 12, '#cf9f6f') +
      oval(95, 24, 26, 6, '#e3b98a'),
  );

// --- what is on offer -------------------------------------------------------------------------------------------------

const SIZE = 110;
const chilliWater = (): Picture =>
  drawing(
    SIZE,
    SIZE,
    shape('M26 14H84L77 102Q76 106 72 106H38Q34 106 33 102Z', '#dff2ff') +
      shape('M29 38H81L75 98Q74 102 70 102H40Q36 102 35 98Z', '#f2553c') +
      inset(icon('hot-pepper'), 34, 44, 44) +
      line('M38 24L41 92', '#ffffff', 5),
  );
/**
 * One number spreads the canes: x -22 leans the first by -11 degrees and shifts it 15.4 to the
 * left, while the middle one, with x 0 and an odd i, stays upright and stands 8 higher.
 */
const caneBundle = (): Picture =>
  drawing(
    SIZE,
    SIZE,
    each(
      [-22, 0, 22],
      (x, i) =>
        `<g transform="rotate(${x * 0.5} 55 100) translate(${x * 0.7} ${i % 2 ? -4 : 4})">${each([14, 36, 58, 80], (y) => box(46, y, 18, 21, 4, '#8a4f7a') + line(`M47 ${y}H63`, '#e3b8d0', 4))}${line('M55 14Q40 4 34 8M55 14Q70 2 78 8', '#7fb04a', 6)}</g>`,
    ),
  );

/**
 * The keys are the names used in offers of lines.ts, and a new pick needs an entry in both.
 */
export const wares = {
  niulai: icon('glass-of-milk', SIZE),
  cafe: icon('hot-beverage', SIZE),
  water: chilliWater(),
  hanbao: icon('hamburger', SIZE),
  niupai: icon('cut-of-meat', SIZE),
  ganzhe: caneBundle(),
  mifeng: icon('honeybee', SIZE),
  pixie: icon('mans-shoe', SIZE),
  shouzhang: icon('raised-hand', SIZE),
  xifashui: icon('lotion-bottle', SIZE),
  dian: icon('high-voltage', SIZE),
  qiaokeli: icon('chocolate-bar', SIZE),
  xizhuang: clothesAlone({ clothes: 'suit', colour: NAVY, second: '#d8324a' }, SIZE),
  lanyi: clothesAlone({ clothes: 'tracksuit', colour: BLUE, second: '#ffe14a' }, SIZE),
  lvyi: clothesAlone({ clothes: 'jumper', colour: '#3f9a4a', second: '#8fd06a' }, SIZE),
};

// --- effects ----------------------------------------------------------------------------------------------------------

export const palm = (): Picture => icon('rightwards-hand', 150);

/** The frying pan that she hits him with. */
export const pan = (): Picture =>
  drawing(
    120,
    120,
    line('M66 66L108 108', '#8a5a3c', 13) + dot(44, 44, 40, '#3a3f4f') + dot(44, 44, 31, '#565d72') + line('M24 36Q32 22 48 20', '#8a92a8', 5),
  );

/** Of the two of them, with his arm around her. */
export const couple = (): Picture =>
  drawing(
    540,
    520,
    inset(suit(), 20, 60) +
      moved(50, 60 + 460 - 380 - NECK, inset(gentleman.head('happy'), 0, 0) + inset(slick(), 0, 0)) +
      moved(360, 512, inset(wife.whole('kissing', 'handOnHeart'), 0, 0), 'rotate(-9) translate(-130 -372)') +
      dot(394, 376, 15, SKIN) +
      line('M386 370l-10 4M387 379l-11 2', SKIN, 9),
  );

/*
 * Draws the pictures of one home twice over, shabby and rich, along with the family and the street
 * behind the window. The people are made once, when the module loads, and derive from one another,
 * so a face stays the same through all its poses and clothes. The exported pictures are functions
 * that return a new Picture when called, and template.ts places the results in the scene. Inside a
 * drawing x runs right and y runs down from the top left corner, and what is joined later lies in
 * front.
 */
import { boy, uncle } from '../../art/cast';
import { box, dot, drawing, each, inset, line, mirrored, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { darker, lighter } from '../../art/palette';
import { person } from '../../art/people';
import { GROUND, hung, PLACE, type RoomLook, room } from '../../art/places';
import { thought } from '../../art/shapes';
import { sofa } from '../../art/things/seats';
import { coveredTable } from '../../art/things/tables';
import { banknotes } from '../../art/things/treasure';
import { airConditioner, cobweb, crack, frame, stain, television } from '../../art/things/wall';
import { aged, silhouette } from '../../art/treatments';
import type { Picture } from '../../engine';

/**
 * The rich pictures share this tone: gown, portrait frame, curtain rail, sofa trim and chandelier.
 * It has to stand above star, which reads it while the module is still loading.
 */
const GOLD = '#ffc83d';
const MINT = '#2fa58e';

// --- who lives here ------------------------------------------------------------------------------------------------

export const drudge = person({
  woman: true,
  hair: 'bun',
  hairColour: '#5c3a2a',
  clothes: 'apron',
  colour: '#8f8f9f',
  second: '#b59a7f',
  extras: ['darkRings'],
});
/** The same woman, with money. */
export const star = drudge.with({ hair: 'parted', rearHair: 'longWavy', clothes: 'gown', colour: '#e8405f', second: GOLD, extras: ['earrings'] });
/**
 * One figure serves as sleeper, street dweller, thief and the crossed-out face in her thought, so
 * a change of hair or shirt here shows in all of them.
 */
export const husband = uncle.with({ hair: 'spiky', colour: '#f4ecd8', second: '#6f86a8' });
/**
 * Drawn from the same boy as sackBoy, so that only the clothes seem to change when a note is spent
 * on him.
 */
export const heir = boy.with({ clothes: 'suit', colour: '#34406b', second: '#e8405f', extras: ['sunglasses'] });

/** Before that he wore what the fertiliser came in. */
export const sackBoy = (): Picture =>
  layered(
    boy.with({ clothes: 'trunks', colour: '#8a7a68' }).body(),
    shape('M102 250Q130 262 158 250L176 274L172 346Q130 354 88 346L84 274Z', '#f6f1e2'),
    shape('M87 322Q130 330 173 322L172 346Q130 354 88 346Z', '#4f9a5a'),
    line('M102 252Q130 264 158 252', '#cfc5ab', 4),
    boy.head('sad'),
  );

// --- walls and floor: the upper and the lower part of a room --------------------------------------------------------

const wall = (look: Omit<RoomLook, 'floor'>): Picture => drawing(PLACE.width, GROUND, inset(room({ ...look, floor: '#ffffff' }), 0, 0));
/**
 * A whole room is drawn and pushed up by GROUND, so the row at GROUND becomes row 0 and the wall
 * part lies above the top edge. That is why the wall colour does not matter here, and why things
 * in near are still given in coordinates of the whole room: GROUND + 272 ends up at 272.
 */
const floor = (look: Omit<RoomLook, 'wall'>): Picture =>
  drawing(PLACE.width, PLACE.height - GROUND, inset(room({ ...look, wall: '#ffffff' }), 0, -GROUND));

/** Pasted on the wall to keep the wind out. */
const newspaper = (width: number, height: number): Picture =>
  drawing(
    width,
    height,
    shape(`M4 6L${width - 6} 2L${width - 2} ${height - 8}L${width * 0.6} ${height - 2}L6 ${height - 5}Z`, '#efe6cf') +
      line(`M16 ${height - 46}H${width * 0.44}M16 ${height - 32}H${width * 0.44}M16 ${height - 18}H${width * 0.4}`, '#b5a98e', 5) +
      box(width * 0.54, height - 52, width * 0.36, 38, 3, '#c9bda0'),
  );

/**
 * The two newspapers carry no words of their own. template.ts puts the headlines on as text at the
 * same x, 34 and 236, and 126 higher in its own count (226 and 352, 212 and 338), so a sheet and
 * its text have to be moved together.
 */
export const poorWall = (): Picture =>
  wall({
    wall: '#c4b296',
    skirting: '#a08c70',
    at: [
      hung(stain('#a8946f', 260, 5), 250, 330),
      hung(stain('#a8946f', 200, 8), -330, 60),
      hung(crack(), 70, 110, 0.8),
      hung(newspaper(200, 124), 34, 226),
      hung(newspaper(190, 124), 236, 212),
      hung(cobweb(170), -275, 400),
    ],
  });
/**
 * The portrait is made from star herself with a crown added, so it follows any change to her gown
 * or hair.
 */
export const richWall = (): Picture =>
  wall({
    wall: '#b9e4d3',
    paper: 'panels',
    at: [hung(frame(star.with({ hat: 'crown', hatColour: GOLD }).bust('smug'), 130, 150, GOLD), 70, 232)],
  });

/**
 * The smaller dark shape inside the larger one leaves a rim of broken boards and makes a hole. It
 * lies from 272 to 342 below the upper edge of the floor, and the mouse in template.ts peeps out
 * 316 below that edge, so the two depend on each other.
 */
export const poorFloor = (): Picture =>
  floor({
    floor: '#9c8263',
    near: [
      moved(
        430,
        GROUND + 272,
        shape('M0 44L40 12L84 24L124 0L170 20L226 34L206 70L136 62L96 82L50 64Z', '#6b5138') +
          shape('M14 44L44 22L84 34L126 12L166 30L208 40L196 60L134 52L96 72L54 56Z', '#3f2d20'),
      ),
      line(`M384 ${GROUND + 250}l34 18l-10 14l40 16M646 ${GROUND + 330}l30 16l-8 14l34 12M60 ${GROUND + 236}l30 14l-12 10`, '#6f573e', 5),
    ],
  });
/**
 * The slanting white strokes are reflections. Their lower ends share one height, while the upper
 * ends drop by 10 from one to the next (240, 250, 260), which keeps them from looking ruled.
 */
export const richFloor = (): Picture =>
  floor({
    floor: '#f3e7d3',
    ground: 'tiles',
    near: [
      each([40, 330, 520], (x, i) => line(`M${x} ${GROUND + 340}L${x + 90} ${GROUND + 240 + i * 10}`, '#ffffff', 16, 'opacity=".8"')),
      each([450, 650], (x, i) => inset(sparkleMark(44), x, GROUND + 250 + i * 50)),
    ],
  });

// --- the window and what is behind it ---------------------------------------------------------------------------------

export const street = (): Picture =>
  drawing(
    210,
    200,
    box(0, 0, 210, 200, 0, '#8ea2b5') +
      shape('M0 200V96H44V62H92V118H128V78H178V108H210V200Z', '#778a9e') +
      line('M24 20L16 44M70 6L62 30M116 26L108 50M160 8L152 32M196 34L188 58M40 70L32 94M92 60L84 84M140 66L132 90M182 84L174 108', '#d3e2ee', 4),
  );

/** He stands in the rubbish up to his neck. */
const atWindow = (shown: Picture, more = ''): Picture => drawing(210, 200, inset(shown, 15, -6, 180) + more);
/**
 * Used by both thrownOut and hoping. The second is laid over the first, and its head would cover
 * the peel if the peel were not drawn again at the same spot.
 */
const peel = inset(icon('banana', 46), 62, 0);

export const thrownOut = (): Picture => atWindow(husband.whole('angry', 'cheering'), peel);
/**
 * Only a head, set into the same frame as thrownOut so that it covers the face there. template.ts
 * switches it on for a moment after a wrong try.
 */
export const hoping = (): Picture => atWindow(husband.head('delighted'), peel);
export const sorry = (): Picture => atWindow(husband.whole('crying', 'waving', icon('fork-and-knife-with-plate', 84)));
/**
 * The speaking face for the picture sorry, laid over it in the same way while he says his line.
 */
export const begging = (): Picture => atWindow(husband.head('talking'));
/**
 * The lid takes the full width of 154 and the body is 10 narrower on either side. It stands in
 * front of him and hides what is below his neck, so it must stay opaque.
 */
export const bin = (): Picture => drawing(154, 72, box(10, 14, 134, 58, 0, '#3f8f6b') + box(0, 0, 154, 22, 9, '#57ad86'));

/**
 * The frame has no fill, because the street and the husband are seen through it. The loose slat is
 * turned by 45 degrees about its own middle, near 206, 44, and its two nails are in the same group
 * so that they turn with it.
 */
export const oldWindow = (): Picture =>
  drawing(
    250,
    240,
    box(14, 14, 222, 206, 6, 'none', 'stroke="#8f7354" stroke-width="20"') +
      line('M24 70L70 92L58 24M70 92L96 128', '#eef6fb', 4) +
      `<g transform="rotate(45 206 44)">${box(156, 34, 100, 22, 3, '#b98c5c')}${dot(166, 45, 3, '#6b4f35')}${dot(246, 45, 3, '#6b4f35')}</g>` +
      box(0, 214, 250, 20, 5, '#a5876a'),
  );
/**
 * Size and outer frame agree with oldWindow, so nothing jumps when one replaces the other, and the
 * middle stays open for the view.
 */
export const newWindow = (): Picture => {
  // Only the left curtain is drawn; mirrored turns it over within the width of 250. The golden
  // ties are written out for both sides and follow the same sum: 22 to 38 on the left becomes 250
  // - 38 = 212 to 250 - 22 = 228 on the right.
  const curtain = shape('M14 12H64Q62 110 30 140Q42 180 38 216H14Z', '#ff9f8f') + line('M30 16Q32 100 22 136M48 16Q46 92 28 134', '#e8806f', 4);
  return drawing(
    250,
    240,
    box(14, 14, 222, 206, 6, 'none', `stroke="#ffffff" stroke-width="20"`) +
      box(25, 25, 200, 184, 3, 'none', `stroke="${GOLD}" stroke-width="5"`) +
      curtain +
      mirrored(250, curtain) +
      line('M22 140H38M212 140H228', GOLD, 8) +
      box(0, 2, 250, 16, 8, GOLD) +
      box(0, 214, 250, 20, 8, '#ffffff') +
      box(6, 228, 238, 8, 4, '#d9c9a8'),
  );
};

// --- the furniture ----------------------------------------------------------------------------------------------------

const patch = (x: number, y: number, turn: number, colour: string) =>
  moved(
    x,
    y,
    box(-20, -18, 40, 36, 4, colour) + box(-15, -13, 30, 26, 2, 'none', 'stroke="#fff6e6" stroke-width="3" stroke-dasharray="6 5"'),
    `rotate(${turn})`,
  );
/**
 * Starts at 0 0 and goes on in relative steps, so moved can put it anywhere. Four bends of 9 rise
 * 36 in all, and t mirrors the bend before it, which makes the coil swing from side to side.
 */
const spring = 'M0 0q14 -4 0 -9t0 -9t0 -9t0 -9';

/** He has lain here for ten years, and it shows. */
export const oldSofa = (): Picture =>
  drawing(
    400,
    220,
    inset(sofa('#a3876a'), 0, 0) +
      inset(silhouette(husband.whole('calm', 'lying'), '#7d634b'), 34, -26, 340) +
      patch(34, 136, -10, '#7f9a86') +
      patch(362, 126, 8, '#c98a5f') +
      moved(300, 40, line(spring, '#6f6f7a', 5)) +
      moved(98, 22, line(spring, '#6f6f7a', 5)),
  );
/**
 * The sofa comes after the cat and hides its lower part, so the cat seems to sit behind the back.
 * The 70 added on top for cat and crown would lower the sofa by 35 in a centred picture;
 * template.ts makes up for that by raising it 28, which is about 35 times its scale of 0.82.
 */
export const newSofa = (): Picture =>
  drawing(
    400,
    290,
    inset(icon('cat', 104), 148, 0) +
      inset(icon('crown', 44), 152, -8) +
      inset(sofa(MINT), 0, 70) +
      each([90, 145, 255, 310], (x, i) => dot(x, i % 2 ? 128 : 110, 5, GOLD)) +
      line('M50 86Q200 72 350 86M12 226H388', GOLD, 7),
  );

/**
 * There is a leg on the left only; a pile of bricks holds up the right side. The fifth brick
 * begins at 44 + 4 * 23 = 136 and ends at 156, just where the leg ends, so both stand on the same
 * floor. Odd bricks are shifted by 5 to look carelessly piled.
 */
export const oldTable = (): Picture =>
  drawing(
    280,
    160,
    box(34, 34, 18, 122, 4, '#7a5c40') +
      each(5, (i) => box(212 + (i % 2) * 5, 44 + i * 23, 44, 20, 3, i % 2 ? '#b5664a' : '#c47a58')) +
      `<g transform="rotate(2 140 30)">${box(4, 18, 272, 20, 4, '#a98358')}${line('M20 28H120M150 26H250', '#8a6742', 3)}</g>`,
  );

/** Braised pork, as everybody's mother makes it best. */
const pork = (): Picture => {
  const cube = (x: number, y: number) =>
    box(x, y, 27, 24, 6, '#a3381f') + box(x, y + 9, 27, 6, 0, '#f2b98a') + line(`M${x + 6} ${y + 5}H${x + 17}`, '#e88a5f', 4);
  // The cubes are listed from the bottom row upwards, three, two and one, so that the higher ones
  // overlap those beneath. The bowl comes last, and its rim at 54 cuts off the feet of the lowest
  // row.
  return drawing(
    130,
    100,
    each(
      [
        [22, 38],
        [52, 40],
        [80, 38],
        [36, 20],
        [66, 20],
        [51, 3],
      ],
      ([x, y]) => cube(x, y),
    ) +
      shape('M8 54H122Q116 94 86 97H44Q14 94 8 54Z', '#ffffff') +
      line('M18 68Q65 78 112 68', '#5f9fd8', 5),
  );
};
/**
 * The table is drawn after the dishes: its cloth begins at 84 and the bowl of pork reaches down to
 * 108, so the bowl seems to stand on it and not in front of it.
 */
export const newTable = (): Picture =>
  drawing(
    320,
    268,
    inset(icon('lobster', 92), 14, 14) + inset(icon('shortcake', 76), 226, 30) + inset(pork(), 96, 8) + inset(coveredTable('#ff9f8f'), 0, 84),
  );

/**
 * Only the head goes through aged; the strip across it is put on afterwards and keeps its clear
 * colour. fanHead is declared further down, which works because it is read when this function is
 * called, not while the module loads.
 */
export const oldFan = (): Picture =>
  drawing(140, 130, `${inset(aged(fanHead()), 5, 2)}<g transform="rotate(-24 70 66)">${box(16, 58, 108, 14, 3, '#e8d9a8')}</g>`);
/**
 * Blades stand at 0 and 120 degrees. The place at 240 stays empty, so one of three blades is
 * missing.
 */
const fanHead = (): Picture =>
  drawing(
    130,
    124,
    dot(65, 62, 58, '#4f9a8a') +
      dot(65, 62, 50, '#f2faf8') +
      each([0, 120], (turn) => `<path d="M65 62Q44 34 62 16Q92 24 65 62Z" fill="#5fc0b0" transform="rotate(${turn} 65 62)"/>`) +
      dot(65, 62, 11, '#3a7a6f') +
      line('M65 12V112M15 62H115', '#ffffff', 2),
  );
export const coolAir = (): Picture => drawing(250, 190, inset(icon('penguin', 92), 134, 10) + inset(airConditioner(), 5, 92));
/**
 * Kept apart from coolAir so that template.ts can let the draught sink and fade while the machine
 * stands still.
 */
export const breeze = (): Picture =>
  drawing(180, 50, line('M20 4Q10 24 24 44M66 4Q56 24 70 44M112 4Q102 24 116 44M158 4Q148 24 162 44', '#ffffff', 7, 'opacity=".85"'));

/**
 * The cord begins at the very top edge. In template.ts both lamps are anchored there, so they hang
 * from the same point although one is 170 high and the other 180.
 */
export const bulb = (): Picture =>
  drawing(
    70,
    170,
    line('M35 0V92', '#5a4a3a', 5) + box(24, 88, 22, 24, 4, '#6b5a4a') + dot(35, 132, 24, '#e9c766') + line('M26 134l6 -12l6 12l6 -12', '#a8742c', 3),
  );
export const chandelier = (): Picture => {
  // Draws one arm with its candle, x being the middle of the candle. The curve leaves the centre
  // at 130, 96 and is pulled down halfway: for x = 26 the pull is at (130 + 26) / 2 = 78.
  const arm = (x: number) =>
    line(`M130 96Q${(130 + x) / 2} 150 ${x} 104`, GOLD, 8) +
    box(x - 7, 74, 14, 28, 4, '#fffaf0') +
    shape(`M${x} 46Q${x + 12} 64 ${x} 74Q${x - 12} 64 ${x} 46Z`, '#ffe27a') +
    oval(x, 104, 15, 6, GOLD) +
    shape(`M${x} 112l8 12l-8 16l-8 -16Z`, '#a9e4ff');
  // The arms lie in pairs about the middle, 26 + 234 and 78 + 182 both giving 260, the full width.
  // The golden body follows them because it has to cover the ends where they meet.
  return drawing(
    260,
    180,
    dot(130, 84, 84, '#fff6c4', 'opacity=".55"') +
      line('M130 0V60', GOLD, 7) +
      each([26, 78, 182, 234], arm) +
      shape('M112 60H148L142 128H118Z', darker(GOLD, 0.08)) +
      shape('M130 128l14 18l-14 26l-14 -26Z', '#d5f3ff') +
      dot(130, 62, 20, lighter(GOLD, 0.3)),
  );
};
export const coolMosquito = (): Picture => drawing(90, 90, inset(icon('mosquito', 90), 0, 0) + inset(icon('sunglasses', 50), -2, 16));

// --- on television ------------------------------------------------------------------------------------------------------

export const football = (): Picture =>
  drawing(
    116,
    114,
    box(0, 0, 116, 114, 20, '#57b04f') +
      line('M58 4V110M58 57m-22 0a22 22 0 1 0 44 0a22 22 0 1 0 -44 0', '#d5f0c4', 4) +
      inset(icon('soccer-ball', 34), 70, 66) +
      box(16, 12, 84, 38, 8, '#24402a'),
  );
/**
 * The figures are sized and spaced by the height alone and counted from the middle, so they keep
 * together in both the nearly square and the wide format. With 248 by 134 the prince starts at 124
 * - 107.2 = 16.8 and the maid at 124 - 8.04 = 115.96.
 */
const lovers = (width: number, height: number, radius: number): Picture =>
  drawing(
    width,
    height,
    box(0, 0, width, height, radius, '#ffc4d4') +
      inset(prince.bust('kissing', height * 0.86), width / 2 - height * 0.8, height * 0.2) +
      inset(maid.bust('shy', height * 0.86), width / 2 - height * 0.06, height * 0.2) +
      inset(icon('red-heart', height * 0.28), width / 2 - height * 0.14, height * 0.04),
  );
const prince = person({ hair: 'slick', clothes: 'tuxedo', colour: '#2f3350' });
/**
 * The heroine is the drudge herself; the empty list takes away the dark rings under her eyes.
 */
const maid = drudge.with({ extras: [] });
/**
 * Has the size of football, 116 by 114, because the two take turns on the same old screen.
 */
export const drama = (): Picture => lovers(116, 114, 20);
/**
 * The film is laid over the finished set at 16, 16, so its 248 by 134 must fit the screen that
 * television draws.
 */
export const cinema = (): Picture => drawing(280, 168, inset(television(), 0, 0) + inset(lovers(248, 134, 6), 16, 16));

// --- washing, money, and what she thinks of him -----------------------------------------------------------------------

export const washtub = (): Picture =>
  drawing(
    200,
    110,
    each([40, 70, 104, 138, 164], (x, i) => dot(x, 30 - (i % 2) * 8, 20, i % 2 ? '#ffffff' : '#e4f3fb')) +
      shape('M8 34H192L174 100Q100 112 26 100Z', '#e86f7f') +
      box(2, 26, 196, 16, 8, '#ff9aa5') +
      line('M24 62Q100 74 176 62', '#ffffff', 5),
  );
/**
 * The darker box, 8 lower, shows as a front edge and gives the lid some thickness. The pale field
 * is left empty for the label that template.ts writes on it.
 */
export const sockBox = (): Picture =>
  drawing(250, 84, box(0, 8, 250, 76, 8, darker('#c98f5a', 0.15)) + box(0, 0, 250, 68, 8, '#c98f5a') + box(40, 12, 170, 44, 4, '#fff3d6'));

/** Her thought: her husband, crossed out. */
export const grudge = (): Picture =>
  drawing(170, 170, inset(thought(170, 170, 'left'), 0, 0) + inset(husband.bust('smug', 92), 38, 20) + inset(icon('cross-mark', 44), 100, 76));

/**
 * The middle pile is last and wider, so it stands in front and hides the gap between the outer
 * two.
 */
export const loot = (): Picture => drawing(360, 170, inset(banknotes(150), 0, 50) + inset(banknotes(150), 208, 50) + inset(banknotes(170), 96, 32));

/*
 * Draws what the kitchen level shows: its three people, the room and furniture, the things to drag
 * and the dishes they turn into. Small helpers such as tile(), tofu(), hill() and flag() return
 * markup as strings, which are joined with + and wrapped into a Picture by drawing(); what comes
 * later in a sum lies on top. Scenery is drawn when its function is called, but items and dishes
 * are built as the module loads, so the constants and arrow functions they use must stand above
 * them. Their keys are item ids, which the template uses as node names.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { stinkMark } from '../../art/marks';
import { lighter, shaded } from '../../art/palette';
import { type Mood, person } from '../../art/people';
import { hung, PLACE, room, stood } from '../../art/places';
import { stove } from '../../art/things/kitchen';
import { window } from '../../art/things/wall';
import type { Picture } from '../../engine';
import type { ItemId } from './lines';

/**
 * Shared by tiles, skirting, window frame, worktop, tablecloth, chair, cabinet and sauce dish, so
 * one change recolours them together. The flag on the salt dish has the same colour as a literal
 * and does not follow.
 */
const COBALT = '#2f5fb8';
const CREAM = '#fbf3df';
const OAK = '#c98a4f';

/**
 * Fixes only what stays the same about her. Mood and stance are chosen in the template through
 * whole() and head(), so a change here reaches each of her pictures.
 */
export const wangMa = person({
  woman: true,
  hair: 'parted',
  belly: true,
  clothes: 'apron',
  colour: '#e8a03f',
  second: '#ffffff',
  hat: 'chef',
  extras: ['redCheeks', 'wrinkles'],
});
export const nana = person({
  woman: true,
  hair: 'swept',
  rearHair: 'longWavy',
  hairColour: '#a04f2b',
  clothes: 'cocktail',
  colour: '#ff6f8f',
  second: '#ffffff',
  extras: ['earrings'],
});
export const luShao = person({ hair: 'undercut', hairColour: '#d8a53a', clothes: 'tuxedo', colour: '#ffffff', second: '#2b2633' });

/** Laughed till they ran. */
export const tearsOfLaughter = (): Picture =>
  layered(
    each([-1, 1], (side) =>
      moved(
        130 + side * 60,
        150,
        shape('M0 -14Q16 8 12 18Q0 30 -12 18Q-16 8 0 -14Z', '#5fb8f0', `stroke="#ffffff" stroke-width="3" transform="rotate(${-side * 30})"`),
      ),
    ),
  );

/** One painted tile. */
const tile = (x: number, y: number): string =>
  moved(
    x,
    y,
    box(2, 2, 56, 56, 3, '#ffffff') +
      shape('M30 8Q38 22 52 30Q38 38 30 52Q22 38 8 30Q22 22 30 8Z', COBALT) +
      dot(30, 30, 7, CREAM) +
      each([8, 52], (a) => each([8, 52], (b) => dot(a, b, 6, lighter(COBALT, 0.4)))),
  );
/**
 * Twelve tiles set 60 apart make a strip 720 long. Each tile paints 56 of its 60 units, which
 * leaves a joint of 4 between neighbours.
 */
const row = (y: number): string => each(12, (i) => tile(i * 60, y));

/**
 * The rows at 700 and 760 are one tile height apart and join into a double band; the one at 400
 * stands alone. The window here is the imported drawing, not the browser's global.
 */
export const kitchen = (): Picture =>
  room({
    wall: '#f4ead2',
    floor: '#8fb0dc',
    paper: 'tiles',
    ground: 'tiles',
    skirting: COBALT,
    at: [row(400), row(700), row(760), hung(window('day', { frame: COBALT }), 120, 300, 0.9)],
    furniture: [stood(stove(), -70, 1)],
  });

/** Where everything that can be cooked lies ready. */
export const worktop = (): Picture =>
  drawing(
    PLACE.width,
    660,
    box(0, 0, PLACE.width, 46, 0, COBALT) +
      box(0, 42, PLACE.width, 258, 0, CREAM) +
      line('M0 170H720', shaded(CREAM, 0.1), 6) +
      box(0, 292, PLACE.width, 368, 0, COBALT),
  );

/**
 * The legs come first so that the cloth covers their upper ends. The top widens from 598 at the
 * back to 686 at the front, which makes it look seen from above, and the hem hangs from y 180 in
 * twelve scallops of about 57 each.
 */
export const table = (): Picture =>
  drawing(
    690,
    250,
    line('M50 180V244M640 180V244', '#8f5429', 26) +
      shape('M46 4H644L688 180H2Z', '#ffffff') +
      shape('M62 14H628L664 168H26Z', 'none', `stroke="${lighter(COBALT, 0.35)}" stroke-width="6"`) +
      shape(
        'M2 180H688V206Q660 226 632 206Q603 226 574 206Q546 226 517 206Q488 226 460 206Q431 226 402 206Q374 226 345 206Q316 226 288 206Q259 226 230 206Q202 226 173 206Q144 226 116 206Q87 226 58 206Q30 226 2 206Z',
        COBALT,
      ),
  );
/** As wide as whoever sits on it. */
export const chair = (): Picture =>
  drawing(
    190,
    276,
    box(12, 150, 18, 124, 6, shaded(OAK, 0.22)) +
      box(160, 150, 18, 124, 6, shaded(OAK, 0.22)) +
      box(6, 4, 178, 166, 40, OAK) +
      box(20, 18, 150, 138, 28, lighter(COBALT, 0.3)) +
      shape('M20 144H170L180 172H10Z', lighter(OAK, 0.2)) +
      box(6, 168, 178, 22, 9, OAK),
  );
/**
 * The lowest oval is the same as the rim but 5 further down, so that it shows as a shaded edge
 * below it.
 */
export const plate = (): Picture =>
  drawing(138, 60, oval(69, 33, 68, 26, shaded('#dfe8f5', 0.2)) + oval(69, 28, 68, 26, '#f4f8ff') + oval(69, 27, 50, 17, '#d3e0f2'));

/**
 * Has the same 136 by 150 as the door, because both are put at the same spot and the door has to
 * cover it completely.
 */
export const cabinetInside = (): Picture => drawing(136, 150, box(0, 0, 136, 150, 10, COBALT) + box(10, 10, 116, 130, 5, shaded(COBALT, 0.5)));
/**
 * Both leaves are one picture and vanish together. Across, 8 + 57 + 6 + 57 + 8 fills the 136, and
 * the knobs lie 12 to either side of the middle at 68.
 */
export const cabinetDoor = (): Picture =>
  drawing(
    136,
    150,
    box(0, 0, 136, 150, 10, COBALT) +
      box(8, 8, 57, 134, 6, lighter(COBALT, 0.3)) +
      box(71, 8, 57, 134, 6, lighter(COBALT, 0.3)) +
      dot(56, 78, 6, '#ffc83d') +
      dot(80, 78, 6, '#ffc83d'),
  );

/**
 * The contents are painted over the glass and keep 4 units away from its sides. Salt and sugar
 * differ in nothing but this colour.
 */
const jar = (contents: string): Picture =>
  drawing(
    76,
    84,
    box(12, 2, 52, 16, 5, '#c98a4f') + box(6, 16, 64, 66, 14, '#cfe6f5') + shape('M10 42Q38 34 66 42V66Q66 78 56 78H20Q10 78 10 66Z', contents),
  );
const gourd = 'M8 62Q14 20 62 8Q78 4 80 16Q84 54 44 74Q12 84 8 62Z';
/**
 * The dash pattern repeats every 12 units and breaks the two light lines into a row of short
 * marks, like the bumps on the skin.
 */
const bitterMelon = (): Picture =>
  drawing(
    88,
    84,
    shape(gourd, '#5fae4a') +
      line('M18 62Q28 30 70 18M30 68Q52 58 72 28', '#8fd070', 6, 'stroke-dasharray="1 11"') +
      line('M76 12L86 4', '#3f7f34', 6),
  );
const tofu = (x: number, y: number): string => box(x, y, 30, 26, 5, '#4a4038') + box(x, y, 30, 9, 4, '#6f6254') + dot(x + 15, y + 5, 4, '#d8402c');
/**
 * The smell lies behind everything. Of the lower three the middle one is drawn last and overlaps
 * its neighbours by 3; the upper two start at y 32 and end at 58, so they cover the top 4 units of
 * the row at 54.
 */
const stinkyTofu = (): Picture =>
  drawing(88, 84, inset(stinkMark(44), 22, 0) + tofu(2, 54) + tofu(56, 54) + tofu(29, 54) + tofu(16, 32) + tofu(44, 32));
/**
 * Ties the tube among the items to the sauce that is served from it. Both are drawn while the
 * records below are built, so this cannot move beneath them.
 */
const GREEN = '#8cc63f';
/** In a small dish, with its spoon. */
const sauce = (): string =>
  shape('M8 48Q12 78 40 88H70Q98 78 102 48Z', lighter(COBALT, 0.3)) +
  shape('M36 80H74L70 90H40Z', COBALT) +
  oval(55, 48, 47, 16, '#ffffff', `stroke="${COBALT}" stroke-width="4"`) +
  oval(55, 49, 38, 11, GREEN) +
  line('M28 49Q36 55 46 51T62 54', lighter(GREEN, 0.5), 4) +
  line('M70 49L94 10', '#8f5429', 8) +
  inset(icon('fire', 26), 42, 59);
/**
 * The picture for the id dietPill. The flame is 26 wide and starts at x 25, which centres it on
 * the white label at 38.
 */
const wasabi = (): Picture =>
  drawing(
    76,
    92,
    shape('M20 26H56L68 84Q38 92 8 84Z', GREEN) +
      shape('M8 80Q38 90 68 80L70 90H6Z', shaded(GREEN, 0.3)) +
      box(25, 4, 26, 24, 5, shaded(GREEN, 0.45)) +
      oval(38, 56, 20, 16, '#ffffff') +
      inset(icon('fire', 26), 25, 42),
  );

/** As they lie ready. */
export const items: Readonly<Record<ItemId, Picture>> = {
  iceCream: icon('ice-cream'),
  lemon: icon('lemon'),
  bitterMelon: bitterMelon(),
  salt: jar('#ffffff'),
  stinkyTofu: stinkyTofu(),
  sugar: jar('#ffe9b8'),
  chili: icon('hot-pepper'),
  dietPill: wasabi(),
  shoes: icon('running-shoe'),
};

/** What the lady looks like when it is served. */
export const tastes: Readonly<Record<Exclude<ItemId, 'shoes'>, Mood>> = {
  iceCream: 'scared',
  lemon: 'hurt',
  bitterMelon: 'crying',
  salt: 'dizzy',
  stinkyTofu: 'sick',
  sugar: 'happy',
  chili: 'furious',
  dietPill: 'shocked',
};

/** What stands on a plate; that is in the lower half of the picture. */
const dish = (shapes: string): Picture => drawing(110, 150, shapes);
const hill = (colour: string): string =>
  shape('M8 82Q34 66 46 34Q55 20 64 34Q76 66 102 82Q55 98 8 82Z', colour, `stroke="${shaded(colour, 0.3)}" stroke-width="3"`) +
  oval(48, 62, 8, 14, '#ffffff', 'opacity=".5"');
/**
 * Made to go with hill(): the curve of the summit peaks at about y 27, so a pole that ends at 30
 * is stuck 3 units into it.
 */
const flag = (colour: string): string => line('M55 30V4', '#8f5429', 4) + shape('M57 4L84 12L57 20Z', colour);

/**
 * The heaps put two pieces side by side and the third, drawn last, higher and in front: lemons lie
 * at y 36, 36 and 8. Shoes are left out since serving them ends the level before a dish is looked
 * up.
 */
export const dishes: Readonly<Record<Exclude<ItemId, 'shoes'>, Picture>> = {
  iceCream: dish(each([-2, 50, 24], (x, i) => inset(icon('ice-cream', 62), x, i === 2 ? 8 : 28))),
  lemon: dish(each([0, 52, 26], (x, i) => inset(icon('lemon', 56), x, i === 2 ? 8 : 36))),
  bitterMelon: dish(each([0, 36, 18], (x, i) => inset(bitterMelon(), x, i === 2 ? 4 : 28, 72))),
  salt: dish(hill('#e6edf8') + flag('#2f5fb8')),
  stinkyTofu: dish(inset(stinkyTofu(), 12, 8, 86)),
  sugar: dish(hill('#ffe9b8') + flag('#ff6f8f')),
  chili: dish(each([0, 46, 22], (x, i) => inset(icon('hot-pepper', 62), x, i === 2 ? 4 : 28))),
  dietPill: dish(sauce()),
};

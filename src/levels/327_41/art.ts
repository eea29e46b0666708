/*
 * Draws the room of the level and the furniture in it, from plain shapes in each drawing's own
 * coordinates, with y growing downwards. Shapes are joined into one string, and later ones cover
 * earlier ones, so their order is part of the picture. Places that open come as a closed and an
 * open drawing of equal size and with a shared frame or body, so that one can replace the other
 * without a jump.
 */
import { box, dot, drawing, each, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { room, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { ingots } from '../../art/things/treasure';
import type { Picture } from '../../engine';

const PEACH = '#ffd3b8';
const MINT = '#a9dcc6';
const GOLD = '#dfa53c';

/**
 * Both halves get their colours, panels and tiles from here, since any difference would show where
 * they meet.
 */
const half = (at: readonly string[], furniture: readonly string[], near: readonly string[]): Picture =>
  room({ wall: PEACH, floor: MINT, paper: 'panels', ground: 'tiles', skirting: '#fff3e4', at, furniture, near });

/** A low cupboard of carved wood, for what may be shown to guests. */
const sideboard = (width: number): Picture =>
  drawing(
    width,
    106,
    box(14, 92, 18, 14, 4, '#7a3f2c') +
      box(width - 32, 92, 18, 14, 4, '#7a3f2c') +
      box(4, 8, width - 8, 88, 8, '#a85a3c') +
      box(0, 0, width, 15, 6, '#c2714c') +
      each(3, (i) => {
        // Splits the width inside the margins of 14 into three and leaves a gap of 6 after each
        // door. At 340 a third is 104, so the doors are 98 wide and start at 14, 118 and 222. The
        // gilded frame takes another 14 off a door, so the width has to stay above 88.
        const [x, w] = [14 + (i * (width - 28)) / 3, (width - 28) / 3 - 6];
        return (
          box(x, 24, w, 62, 5, '#c2714c') + box(x + 7, 31, w - 14, 48, 3, 'none', `stroke="${GOLD}" stroke-width="3"`) + dot(x + w / 2, 55, 6, GOLD)
        );
      }),
  );

/**
 * The candles are drawn after the arms and stand at the x where these end, 24, 70, 170 and 216,
 * with one more on the rod at 120. The crystals follow the sag of the arms: their tops are at 116,
 * 120, 124, 120 and 116.
 */
export const chandelier = (): Picture =>
  drawing(
    240,
    150,
    line('M120 0V70', GOLD, 6) +
      line('M24 78Q30 124 120 118Q210 124 216 78M70 84Q80 112 120 116Q160 112 170 84', GOLD, 7) +
      each([24, 70, 120, 170, 216], (x) => box(x - 7, 56, 14, 26, 4, '#ffffff') + oval(x, 48, 6, 11, '#ffd23e')) +
      each([50, 85, 120, 155, 190], (x, i) => shape(`M${x} ${124 - Math.abs(i - 2) * 4}l7 12l-7 12l-7 -12Z`, '#bfe8f5')),
  );

/**
 * The rug is 620 wide and centred on x = 360, and the right half has the same one at -360. With
 * the halves side by side and 720 apart, the two coincide and make one rug across the seam, so
 * colour, width and height must agree in both.
 */
export const leftHalf = (): Picture => half([], [stood(icon('potted-plant', 120), 215)], [stood(rug('#f0a890', 620), 360, 1, -460)]);
export const rightHalf = (): Picture => half([], [stood(ingots(130), 18)], [stood(rug('#f0a890', 620), -360, 1, -460)]);

export const mediaBench = (): Picture => sideboard(340);

/**
 * The neck starts at 190, behind the case that reaches down to 198, so no gap shows between them.
 */
export const televisionSet = (): Picture =>
  drawing(
    312,
    214,
    box(110, 190, 92, 16, 4, '#2b2f3c') +
      box(76, 202, 160, 12, 6, '#3a4050') +
      box(0, 0, 312, 198, 16, '#3a4050') +
      box(18, 14, 276, 168, 8, '#1f2430'),
  );

// --- the smallest room --------------------------------------------------------------------------------------------------

const DOOR = { width: 210, height: 350 } as const;
/**
 * The opening runs from 12 to the very bottom at 350, without a sill, so the door and the room
 * behind it both stand on the floor.
 */
const doorFrame = box(0, 0, DOOR.width, DOOR.height, 10, '#b8643f') + box(12, 12, DOOR.width - 24, DOOR.height - 12, 4, '#dff3f0');

/**
 * The leaf leaves 2 of the opening free at the left, top and right. The plate at y = 70 lies on
 * the upper panel, which spans 36 to 168, and so must come after the panels.
 */
export const closedDoor = (): Picture =>
  drawing(
    DOOR.width,
    DOOR.height,
    doorFrame +
      box(14, 14, 182, 336, 4, '#c97a50') +
      each([36, 196], (y) => box(36, y, 138, 132, 8, '#b8643f') + box(44, y + 8, 122, 116, 5, '#d68a5e')) +
      box(64, 70, 82, 50, 8, '#3f8f7a') +
      dot(180, 186, 10, GOLD) +
      box(166, 202, 26, 14, 4, '#e8505b'),
  );
/**
 * The tile lines come first, so that the cistern and the bowl cover them. The leaning door is
 * last, since it overlaps the left side of the frame.
 */
export const smallestRoom = (): Picture =>
  drawing(
    DOOR.width,
    DOOR.height,
    doorFrame +
      line('M12 80H198M12 148H198M12 216H198M12 284H198M58 12V350M105 12V350M152 12V350', '#c3e4df', 3) +
      box(52, 130, 106, 96, 14, '#ffffff') +
      box(52, 130, 106, 16, 8, '#dfe8ee') +
      dot(105, 160, 7, '#b9c6d0') +
      shape('M38 262H172Q176 316 142 326V346H68V326Q34 316 38 262Z', '#ffffff') +
      oval(105, 262, 72, 15, '#dfe8ee') +
      // The door leans against the frame.
      shape('M0 12L-2 350L26 340V28Z', '#b8643f'),
  );

// --- where the food is --------------------------------------------------------------------------------------------------

const FRIDGE = { width: 220, height: 390 } as const;
const STEEL = '#cfe3ea';
/**
 * The body is 380 high and the feet reach from 374 to 390, which makes up the full height of the
 * drawing.
 */
const fridgeBody = box(0, 0, FRIDGE.width, 380, 20, shaded(STEEL, 0.22)) + box(24, 374, 30, 16, 4, '#5a6072') + box(166, 374, 30, 16, 4, '#5a6072');
/**
 * The doors are mirrored about x = 110 with a slit of 4 between them, from 108 to 112. The rag
 * comes last because it hangs out of that slit and over the lower edge of the doors at 372.
 */
export const closedFridge = (): Picture =>
  drawing(
    FRIDGE.width,
    FRIDGE.height,
    fridgeBody +
      box(8, 8, 100, 364, 14, lighter(STEEL, 0.25)) +
      box(112, 8, 100, 364, 14, lighter(STEEL, 0.25)) +
      box(90, 130, 10, 120, 5, '#8fa3b0') +
      box(120, 130, 10, 120, 5, '#8fa3b0') +
      // Something bulges from within.
      each([70, 300], (y) => line(`M140 ${y}Q176 ${y - 18} 196 ${y + 6}`, shaded(STEEL, 0.12), 5)) +
      // So does a rag that got caught.
      shape('M104 352L116 352L126 386L116 380L110 390L104 380L96 386Z', '#9a8468'),
  );
/**
 * The shelf lies at y = 84, and what stands on it is drawn to end there, as the bottle does with
 * 42 + 42. Moving the shelf means moving the leftovers too. Below it the inside stays empty down
 * to the oval on the bottom.
 */
export const openFridge = (): Picture =>
  drawing(
    FRIDGE.width,
    FRIDGE.height,
    fridgeBody +
      box(12, 12, 196, 356, 10, '#eefaff') +
      box(12, 84, 196, 6, 2, '#a9cfdf') +
      box(30, 42, 24, 42, 5, '#ffffff') +
      box(30, 42, 24, 14, 5, '#6fb8f0') +
      line('M66 82Q92 66 118 80M78 72l-8 -8M106 72l8 -8', '#e8e0d0', 7) +
      dot(164, 74, 10, '#e8505b') +
      shape('M158 66Q166 60 172 68L168 84Q162 84 158 82Z', '#fff3d6') +
      oval(110, 356, 90, 12, '#c9e6f0'),
  );

// --- below the floor ----------------------------------------------------------------------------------------------------

export const hole = (): Picture =>
  drawing(
    200,
    100,
    shape('M34 0H166L200 100H0Z', '#6b4a3a') +
      shape('M40 8H160L188 92H12Z', '#38241f') +
      line('M84 20V90M116 20V90M82 40H118M80 64H120', '#b98a58', 6),
  );

/** Of somebody who holds on to the edge of the tile from below. */
export const fingers = (): Picture =>
  drawing(
    150,
    36,
    each([2, 22, 42, 92, 112, 132], (x, i) =>
      box(x, i % 3 === 1 ? 0 : 5, 17, 30, 8, '#f3c096', `stroke="${shaded('#f3c096', 0.3)}" stroke-width="2"`),
    ),
  );

/** Does not lie quite flat. */
export const looseTile = (): Picture =>
  drawing(
    208,
    112,
    shape('M38 10H170L206 112H2Z', shaded(MINT, 0.45)) +
      shape('M36 0H172L208 98H0Z', '#d8f2e4') +
      shape('M48 10H160L186 86H22Z', '#bfe8d4') +
      line('M70 22l16 20l-8 14l18 18', shaded(MINT, 0.3), 4),
  );

/*
 * Draws the people, the poor house and the things in it, mostly as strings of shapes joined into
 * one drawing. Within a drawing later shapes cover earlier ones, so the order of the parts decides
 * what peeps out from behind what. Many things come in pairs, a shabby one and the wealth behind
 * it, and such pairs tend to share a helper and a canvas size so that one can take the place of
 * the other. Cloth patches, basket, coat and leg are the shared pieces.
 */
import { aunt, boy, uncle } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { hung, room } from '../../art/places';
import { bucket } from '../../art/things/boxes';
import { sofa } from '../../art/things/seats';
import { crock, riceBowl } from '../../art/things/sundries';
import { banknotes, goldBars } from '../../art/things/treasure';
import { cobweb, stain } from '../../art/things/wall';
import { aged } from '../../art/treatments';
import type { Picture } from '../../engine';

const GOLD = '#ffc83d';
const SKIN = '#f6c9a0';
/**
 * Used for the trouser leg as well as the old coat, so both change together.
 */
const CLOTH = '#6f7f96';

// --- who lives here ------------------------------------------------------------------------------------------------

export const father = uncle.with({ clothes: 'rags', colour: '#8d9a6c', second: '#c47a58' });
export const mother = aunt.with({ clothes: 'rags', colour: '#a88a9a', second: '#6f9a9a' });
/**
 * The labourer below is derived from this figure, so new clothes or colours here reach him too.
 */
export const son = boy.with({ clothes: 'rags', colour: '#5f9fd8', second: '#ffd36e' });

/** The son becomes a labourer if he believes that they are poor. */
export const navvy = son.with({ hat: 'helmet', hatColour: '#ffc21f' });

// --- the house -------------------------------------------------------------------------------------------------------

export const hovel = (): Picture =>
  room({
    wall: '#b9a688',
    floor: '#8c7052',
    paper: 'bricks',
    skirting: '#8fa9b8',
    at: [hung(stain('#a38f70', 240, 5), -200, 120), hung(stain('#a38f70', 200, 8), 270, 190), hung(cobweb(150), -285, 410)],
  });

/**
 * Positions follow the given size, while the pale disc keeps its radius of 16. At a height of 100
 * the ground starts at 70, and being drawn later it covers the lower part of the green oval.
 */
export const outdoors = (width: number, height: number): Picture =>
  drawing(
    width,
    height,
    box(0, 0, width, height, 0, '#a9dcf2') +
      oval(width * 0.3, height * 0.72, width * 0.5, height * 0.2, '#8cc98a') +
      box(0, height * 0.7, width, height * 0.3, 0, '#d9b98a') +
      dot(width * 0.8, height * 0.18, 16, '#fff2b0'),
  );

/**
 * A string and not a picture, so that both states of the window can build it in. The frame has no
 * fill, which keeps the middle open.
 */
const frameOf = box(10, 10, 230, 190, 6, 'none', 'stroke="#6f93a8" stroke-width="18"') + box(0, 196, 250, 18, 5, '#5a7d92');
/** Pasted up with paper, so that nobody looks out, or sees what stands there. */
export const closedWindow = (): Picture =>
  drawing(
    250,
    216,
    box(14, 14, 222, 182, 4, '#e9dfc4') +
      line('M34 44H108M34 62H96M34 80H108M146 120H216M146 138H204M146 156H216', '#c4b594', 6) +
      box(142, 34, 70, 56, 3, '#d0c19f') +
      frameOf +
      box(117, 14, 16, 182, 0, '#6f93a8') +
      box(106, 92, 38, 14, 6, GOLD),
  );
/**
 * Uses the same 250 by 216 canvas and frame as the closed window, so nothing jumps when they are
 * swapped. Between the two shutters nothing is drawn, and what stands behind shows through.
 */
export const openWindow = (): Picture =>
  drawing(250, 216, frameOf + shape('M18 18L44 34V180L18 194Z', '#e9dfc4') + shape('M232 18L206 34V180L232 194Z', '#e9dfc4'));

// --- what is hidden, and what it is ------------------------------------------------------------------------------------

const patch = (x: number, y: number, turn: number, colour: string) =>
  moved(
    x,
    y,
    box(-16, -14, 32, 28, 4, colour) + box(-12, -10, 24, 20, 2, 'none', 'stroke="#fff6e6" stroke-width="3" stroke-dasharray="5 4"'),
    `rotate(${turn})`,
  );

/**
 * Goes last in the drawings that use it, so that its front hides the lower part of the food.
 */
const basket =
  shape('M6 74H144L128 128H22Z', '#c98f4f') +
  line('M14 92H136M20 110H130M48 76L54 126M75 76V126M102 76L96 126', '#9a6a35', 4) +
  box(0, 66, 150, 14, 7, '#dba662');
export const greens = (): Picture =>
  drawing(150, 130, inset(icon('leafy-green', 74), 4, 6) + inset(icon('leafy-green', 74), 72, 6) + inset(icon('carrot', 60), 46, 22) + basket);
/**
 * Canvas and basket match the greens, so the basket stays put while its contents change. The
 * negative y starts the lobster above the canvas edge, high over the rim.
 */
export const seafood = (): Picture => drawing(150, 130, inset(icon('lobster', 104), 34, -22) + inset(icon('crab', 62), 0, 22) + basket);

/**
 * The gold comes first and the crock over it from y 52, which leaves the upper part of the bars to
 * be seen.
 */
export const goldenCrock = (): Picture => drawing(120, 160, inset(goldBars(104), 8, 0) + inset(crock(110), 5, 52));
/**
 * Bottle, bucket and ice go from back to front: the bucket hides the foot of the bottle, and the
 * ice lies over the bucket's edge.
 */
export const champagne = (): Picture =>
  drawing(
    130,
    190,
    inset(icon('bottle-with-popping-cork', 116), 10, 0) +
      inset(bucket(false), 15, 84, 100) +
      inset(icon('ice', 44), 30, 74) +
      inset(icon('ice', 44), 64, 76),
  );

/**
 * Five booklets fanned around the point (85, 160), just below their lower edge at 138. The turn of
 * 0 comes last so that the upright one lies on top of the tilted ones.
 */
export const deeds = (): Picture =>
  drawing(
    170,
    170,
    each(
      [-24, 24, -12, 12, 0],
      (turn) =>
        `<g transform="rotate(${turn} 85 160)">${box(42, 18, 86, 120, 6, '#c8352f')}${box(48, 24, 74, 108, 4, 'none', `stroke="${GOLD}" stroke-width="3"`)}</g>`,
    ),
  );

export const bicycle = (): Picture => aged(icon('bicycle', 130));

export const oldSofa = (): Picture =>
  drawing(400, 220, inset(sofa('#a3876a'), 0, 0) + patch(60, 120, -10, '#7f9a86') + patch(340, 130, 8, '#c98a5f') + patch(170, 60, 6, '#8f8fae'));
/**
 * The canvas is 40 higher than that of the old sofa and the sofa sits 40 lower, which makes room
 * for notes above its back. Two bundles are drawn before the sofa and stick out behind it, two
 * after it and lie on it.
 */
export const moneySofa = (): Picture =>
  drawing(
    400,
    260,
    inset(banknotes(150), 30, 0) +
      inset(banknotes(150), 214, 2) +
      inset(sofa('#a3876a'), 0, 40) +
      inset(banknotes(140), 70, 104) +
      inset(banknotes(140), 190, 110) +
      patch(60, 170, -10, '#7f9a86'),
  );

/**
 * The extra shapes are added after the cloth, so they show on top of it. Both coats share this
 * outline and differ in colour and in what is added.
 */
const coat = (colour: string, more: string): Picture =>
  drawing(
    140,
    190,
    line('M70 26V14Q70 4 80 6', '#5a4a3a', 6) +
      shape('M46 24Q70 38 94 24L132 52L126 140H104L106 184H34L36 140H14L8 52Z', colour) +
      line('M36 140L38 76M104 140L102 76', '#00000033', 4) +
      more,
  );
export const oldCoat = (): Picture =>
  coat(CLOTH, line('M70 34V182', '#4f5f76', 4) + patch(54, 110, -8, '#c98a5f') + patch(88, 154, 10, '#8d9a6c') + patch(24, 84, 6, '#b5a06f'));
/**
 * Five rows of fur, 24 apart. Each starts at x 40 and makes four waves of 14, so it ends at 96,
 * within the coat. The collar is drawn after them and covers part of the upper rows, and the gem
 * goes on top of the collar.
 */
export const mink = (): Picture =>
  coat(
    '#8a5230',
    each([64, 88, 112, 136, 160], (y) => line(`M40 ${y}q7 10 14 0t14 0t14 0t14 0`, '#b87a4a', 5)) +
      shape('M40 22Q70 44 100 22L112 48Q92 74 70 92Q48 74 28 48Z', '#fff3dc') +
      inset(icon('gem-stone', 40), 50, 72),
  );

/** A leg that comes from under the table: calf, slipper, and as much of the trousers as is down. */
const leg = (trousers: number, more = ''): Picture =>
  drawing(
    210,
    96,
    box(10, 34, 160, 38, 16, SKIN) +
      box(150, 8, 32, 66, 14, SKIN) +
      more +
      box(164, 2, 26, 78, 12, '#4f9dbf') +
      box(0, 24, trousers, 58, 10, CLOTH) +
      box(trousers - 16, 20, 18, 66, 8, '#56667d') +
      (trousers > 100 ? patch(80, 52, -8, '#c98a5f') : ''),
  );
/**
 * At 146 the cuff spans x 130 to 148. The length is above 100, so the patch is drawn as well.
 */
export const trousersDown = (): Picture => leg(146);
/**
 * At 50 the cuff ends at x 52, just where the sock begins, and the patch is left out because it
 * would lie beyond the cloth. The bumps stand at 76, 106 and 136, the very places of the three
 * watches.
 */
export const sock = (): Picture =>
  leg(50, each([76, 106, 136], (x) => dot(x, 40, 16, '#e8e2d2')) + box(52, 32, 116, 42, 14, '#e8e2d2') + line('M62 34V72M70 34V72', '#d8604a', 4));
/**
 * Keeps the trouser length and the three positions of the sock picture, so that each watch appears
 * where a bump was. The hands are set from x: for 76 they run from (76, 43) down to (76, 50) and
 * across to 81.
 */
export const watches = (): Picture =>
  leg(
    50,
    each(
      [76, 106, 136],
      (x) => box(x - 8, 30, 16, 46, 4, '#d99a1f') + dot(x, 50, 15, GOLD) + dot(x, 50, 10, '#ffffff') + line(`M${x} 43V50H${x + 5}`, '#3a3340', 3),
    ) + inset(sparkleMark(34), 112, 6),
  );

export const mailbox = (): Picture =>
  drawing(130, 120, box(4, 10, 122, 104, 12, '#2f8a5f') + box(4, 10, 122, 26, 12, '#3fa573') + box(24, 44, 82, 12, 5, '#1d5a3d'));
/**
 * The front strip is drawn last and starts at y 90, so the tilted letter seems to stick out of the
 * box.
 */
export const openMailbox = (): Picture =>
  drawing(
    130,
    120,
    box(14, 36, 102, 70, 6, '#163f2c') +
      `<g transform="rotate(-12 65 60)">${box(26, 18, 76, 76, 5, '#f4ecd6')}${line('M36 32H92M36 46H92M36 60H70', '#8a8070', 6)}</g>` +
      box(8, 90, 114, 22, 6, '#3fa573'),
  );

const rich = { clothes: 'suit', colour: '#34406b', extras: ['sunglasses'] } as const;
/**
 * Both portraits are built on the parents above with other clothes, so a change to their faces
 * shows here too. The dark bar at y 390 closes the photo, which runs from 180 to 390.
 */
export const newspaper = (): Picture =>
  drawing(
    420,
    500,
    shape('M6 8L414 2L418 492L4 498Z', '#f6efdc') +
      line('M24 76H396M24 164H396', '#3a3340', 4) +
      box(40, 180, 340, 210, 4, '#a9dcf2') +
      inset(father.with(rich).bust('smug', 190), 46, 200) +
      inset(mother.with({ clothes: 'gown', colour: '#e8405f', second: GOLD, extras: ['sunglasses'] }).bust('smug', 190), 184, 200) +
      box(40, 390, 340, 6, 0, '#3a3340'),
  );

// --- where he sits ------------------------------------------------------------------------------------------------------

export const supper = (): Picture =>
  drawing(
    260,
    190,
    inset(riceBowl(70, false), 96, 0) +
      box(14, 60, 232, 126, 8, '#9a8a9f') +
      patch(70, 120, -8, '#c98a5f') +
      patch(190, 140, 10, '#7f9a86') +
      box(0, 48, 260, 22, 8, '#a98358'),
  );

/**
 * The gold edge is 7 wide on all sides, hence the 14 taken off the inner size: 200 by 100 leaves
 * 186 by 86.
 */
export const board = (width: number, height: number): Picture =>
  drawing(width, height, box(0, 0, width, height, 14, GOLD) + box(7, 7, width - 14, height - 14, 9, '#fffaf0'));
export const sign = (): Picture => drawing(200, 74, box(0, 0, 200, 74, 6, '#7a5c40') + box(8, 8, 184, 58, 3, '#e9dfc4'));
/**
 * The light face is 56 high and the dark body reaches down to 64, which leaves an edge of 8 below
 * as its thickness.
 */
export const button = (): Picture => drawing(130, 64, box(0, 6, 130, 58, 26, '#c8352f') + box(0, 0, 130, 56, 26, '#ff6f5a'));

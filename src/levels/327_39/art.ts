/*
 * Draws the scenery and the objects of a bank: the hall, the vault shut or open, the counter with
 * what stands on it, and the frames of the two popups. Each picture is a string of shapes joined
 * in painting order, so later pieces cover earlier ones, and drawing gives it a width and a
 * height. Coordinates run down from the top left corner. The vault pictures are built on the same
 * rim and bolts, so one can replace another without the outline shifting.
 */
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { GROUND, hung, PLACE, room } from '../../art/places';
import { goldBars, ingots, moneySack } from '../../art/things/treasure';
import { cobweb } from '../../art/things/wall';
import type { Picture } from '../../engine';

const { width } = PLACE;
const MARBLE = '#f0e2c8';
const BRASS = '#d9a53a';
const NAVY = '#2f3f6b';

/**
 * x is the middle of the shaft. The shadow strip runs from x + 12 to x + 30, flush with the right
 * edge, and the foot ends 4 below GROUND so that no gap shows at the floor.
 */
const column = (x: number): string =>
  box(x - 30, 250, 60, GROUND - 250, 0, '#fbf3e2') +
  box(x + 12, 250, 18, GROUND - 250, 0, shaded('#fbf3e2', 0.1)) +
  line(`M${x - 14} 300V${GROUND - 40}M${x} 300V${GROUND - 40}`, shaded('#fbf3e2', 0.08), 4) +
  box(x - 42, GROUND - 34, 84, 38, 5, BRASS) +
  box(x - 42, 380, 84, 26, 5, BRASS);

/**
 * The ground covers 16 to 264 across and 16 to 142 down; what is passed as inside is painted last
 * and is not clipped, so it must keep within that area itself.
 */
const framed = (ground: string, inside = ''): Picture =>
  drawing(280, 160, box(0, 0, 280, 160, 10, shaded(BRASS, 0.15)) + box(4, 4, 272, 150, 8, BRASS) + box(16, 16, 248, 126, 3, ground) + inside);

/** A marble hall. What hangs on its wall gives way to the files. */
export const hall = (): Picture =>
  room({
    wall: MARBLE,
    floor: '#d9c3a0',
    ground: 'tiles',
    skirting: '#c9b088',
    paper: 'panels',
    near: [
      column(40),
      column(680),
      box(0, 372, width, 16, 0, BRASS),
      hung(framed(NAVY), -178, 352),
      hung(framed('#c9e2d0', inset(moneySack(116), 30, 22) + inset(moneySack(90), 136, 46)), 178, 352),
      // Who comes in walks on it.
      shape(`M0 ${GROUND + 70}H${width}V${GROUND + 150}H0Z`, '#8f2f3a'),
      line(`M0 ${GROUND + 78}H${width}M0 ${GROUND + 142}H${width}`, BRASS, 4),
    ],
  });

const rim = dot(150, 150, 146, '#8b93a7') + dot(150, 150, 132, '#b4bccb');
/**
 * Twelve bolts, 30 degrees apart, at radius 139, halfway between the rim's 146 and 132. With i = 3
 * the turn is 90 degrees and the bolt lands at (150, 289).
 */
const bolts = each(12, (i) => {
  const turn = (i * Math.PI) / 6;
  return dot(150 + 139 * Math.cos(turn), 150 + 139 * Math.sin(turn), 6, '#6b7488');
});

/**
 * Three lines through the middle make the six spokes of the wheel: turn 0 gives one from (88, 150)
 * to (212, 150). The hub is painted after them to hide where they cross.
 */
export const vaultDoor = (): Picture =>
  drawing(
    300,
    300,
    rim +
      bolts +
      dot(150, 150, 112, '#c9d0dc') +
      dot(150, 150, 98, '#a9b2c4') +
      line(
        each(
          [0, 60, 120],
          (turn) =>
            `M${150 - 62 * Math.cos((turn * Math.PI) / 180)} ${150 - 62 * Math.sin((turn * Math.PI) / 180)}L${150 + 62 * Math.cos((turn * Math.PI) / 180)} ${150 + 62 * Math.sin((turn * Math.PI) / 180)}`,
        ),
        BRASS,
        12,
      ) +
      dot(150, 150, 26, BRASS) +
      dot(150, 150, 12, lighter(BRASS, 0.5)),
  );

/**
 * The hole reaches from 38 to 262, but the floor is drawn from 20 to 280. The clip trims it, and
 * whatever is inside, to the round opening.
 */
const open = (inside: string): Picture =>
  drawing(
    300,
    300,
    `${rim}${bolts}${dot(150, 150, 112, '#2b2f48')}<clipPath id="vault"><circle cx="150" cy="150" r="112"/></clipPath><g clip-path="url(#vault)">${box(20, 214, 260, 80, 0, '#454b6b')}${inside}</g>`,
  );

/**
 * The glow comes first so that it lies behind the gold, and the ingots come last, 60 higher, as if
 * piled on the bars.
 */
export const fullVault = (): Picture =>
  open(dot(150, 170, 100, '#ffe27a', 'opacity=".35"') + inset(goldBars(130), 26, 150) + inset(goldBars(130), 146, 150) + inset(ingots(150), 76, 90));
/**
 * Serves two endings; the note laid over it in template.ts tells them apart.
 */
export const emptyVault = (): Picture => open(inset(cobweb(110), 46, 44) + inset(icon('mouse-face', 44), 80, 190));

/** The guard's own side of the counter. */
export const counter = (): Picture =>
  drawing(
    width,
    700,
    box(0, 0, width, 152, 0, '#fbf3e2') +
      box(0, 0, width, 8, 0, '#ffffff') +
      line('M30 56Q130 26 190 76T340 66M400 126Q520 80 600 116T720 90', shaded('#fbf3e2', 0.08), 5) +
      box(0, 144, width, 16, 0, BRASS) +
      box(0, 160, width, 540, 0, NAVY) +
      each([22, 254, 486], (x) => box(x, 172, 212, 80, 12, 'none', `stroke="${BRASS}" stroke-width="4"`)),
  );

/** For customers with small children, or with small manners. */
export const sweets = (): Picture =>
  drawing(88, 90, inset(icon('lollipop', 50), 6, 0) + inset(icon('lollipop', 50), 32, 6) + shape('M0 36H88L78 90H10Z', '#a9dcff', 'opacity=".85"'));

/**
 * The stand is painted before the case, which hides its top 10 units.
 */
export const computer = (): Picture =>
  drawing(
    170,
    140,
    box(70, 100, 30, 26, 0, '#4a5468') +
      box(42, 120, 86, 14, 6, '#3a4050') +
      box(4, 4, 162, 106, 12, '#3a4050') +
      box(13, 13, 144, 84, 5, '#bfe3ff') +
      dot(46, 46, 17, '#5f9fd8') +
      shape('M20 88Q22 66 46 66Q70 66 72 88Z', '#5f9fd8') +
      line('M86 36H142M86 56H142M86 76H122', '#5f8fc0', 8),
  );

/**
 * The darker copy, shifted by (2, 4), shows as a shadow at the right and bottom. Cream and red are
 * the same as in cardFrame, so the small card and the opened one look alike.
 */
export const idCard = (): Picture =>
  drawing(
    130,
    88,
    box(2, 4, 126, 82, 10, shaded('#fff8e8', 0.2)) +
      box(0, 0, 126, 82, 10, '#fff8e8') +
      box(0, 0, 126, 20, 8, '#e8606a') +
      box(12, 30, 36, 42, 5, '#c9dcf0') +
      dot(30, 46, 9, '#8a9ab8') +
      shape('M14 72Q16 58 30 58Q44 58 46 72Z', '#8a9ab8') +
      line('M60 38H112M60 52H112M60 66H94', '#b8a48c', 6),
  );

/**
 * The title bar is a rounded box with a square strip over its lower edge, which leaves just the
 * top corners round. The size of 338 by 196 is repeated in the popup nodes of template.ts.
 */
export const screenFrame = (): Picture =>
  drawing(
    338,
    196,
    box(0, 0, 338, 196, 18, '#3a4050') +
      box(11, 11, 316, 174, 9, '#d8edff') +
      box(11, 11, 316, 32, 9, '#4f7fc4') +
      box(11, 32, 316, 12, 0, '#4f7fc4') +
      each(['#ff7a6b', '#ffd23e', '#7ed06a'], (fill, i) => dot(286 + i * 16, 27, 5, fill)),
  );
export const cardFrame = (): Picture =>
  drawing(
    338,
    196,
    box(4, 6, 334, 190, 20, shaded('#fff8e8', 0.25)) +
      box(0, 0, 334, 190, 20, '#fff8e8') +
      box(0, 0, 334, 42, 18, '#e8606a') +
      box(0, 26, 334, 18, 0, '#e8606a') +
      oval(296, 150, 24, 24, '#e8606a', 'opacity=".25"'),
  );

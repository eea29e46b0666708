/*
 * Paints the places of the level: the two homes side by side, the wall between them, the evening
 * battlefield and its clock. Shapes are placed by y growing downwards, so `GROUND - 250` lies
 * above the ground and `GROUND + 70` below it. What looks random is worked out from the index and
 * is the same each time: the willow's strand 1 is 150 + 53 = 203 long, strand 2 is 150 + 106 % 90
 * = 166. Gradients are found by id, so each scene needs an id of its own.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker } from '../../art/palette';
import { GROUND, halves, hung, PLACE, room, scenery, stood } from '../../art/places';
import { sofa } from '../../art/things/seats';
import { woodenSword } from '../../art/things/sundries';
import { cobweb, window } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * Ground boxes start near `GROUND` and still take the full `height`: they reach past the lower
 * edge on purpose, which spares working out the rest.
 */
const { width, height } = PLACE;

/** The hunter has been after one flower for years. */
const wanted = (): Picture =>
  drawing(
    120,
    150,
    box(0, 0, 120, 150, 4, '#fff3d0') +
      box(10, 10, 100, 24, 3, '#d8352c') +
      inset(icon('hibiscus', 84), 18, 42) +
      line('M28 136H92', '#8a6a3a', 7) +
      line('M30 52L92 118M92 52L30 118', '#d8352c', 8, 'opacity=".85"') +
      line('M84 44L104 20', '#5a4a44', 6) +
      dot(84, 46, 6, '#3f74c8'),
  );

/**
 * Two kinds of coordinates meet here. What hangs or stands is placed from the middle, so its x may
 * be negative, and the last number is a scale; the things lying in front are inset by plain
 * picture coordinates such as 440, 996. Moving an item from one list to another means converting
 * its position.
 */
const den = (): Picture =>
  room({
    wall: '#efc552',
    floor: '#b98545',
    paper: 'stripes',
    skirting: '#d9a63c',
    at: [hung(window('dusk', { frame: '#a8743a' }), -100, 236, 0.72), hung(wanted(), 66, 226, 0.9), hung(cobweb(), -132, 372, 0.8)],
    furniture: [stood(sofa('#c8743a'), -30, 0.9)],
    near: [inset(icon('pizza', 56), 440, 996), inset(icon('socks', 58), 470, 1130), inset(woodenSword(120), 190, 820)],
  });

/**
 * Drawn around 0, 0 and only then scaled and moved, so x and y give the point where the notch and
 * the veins meet, not a corner. The leaf reaches from -64 to 62: at x 216 and size 0.7 it covers
 * about 171 to 259. The veins take their colour from the fill, so another green needs no second
 * colour.
 */
const pad = (x: number, y: number, size: number, fill = '#4fae78') =>
  moved(
    x,
    y,
    shape('M0 0L60 -12Q50 -24 0 -24Q-64 -22 -64 0Q-62 24 0 24Q58 24 62 4Z', fill) + line('M0 0L-44 -8M0 0L-30 14M0 0L14 18', darker(fill, 0.14), 3),
    `scale(${size})`,
  );

/** Behind the moon gate the water never freezes. */
const pondGarden = (): Picture =>
  scenery(
    `<defs><linearGradient id="jade" x2="0" y2="1"><stop stop-color="#a9e6cf"/><stop offset="1" stop-color="#e2f8ea"/></linearGradient></defs>` +
      box(0, 0, width, height, 0, 'url(#jade)') +
      shape(`M100 ${GROUND - 120}Q250 ${GROUND - 330} 360 ${GROUND - 190}T640 ${GROUND - 160}V${GROUND}H100Z`, '#8fd8bd') +
      box(170, GROUND - 250, 390, 250, 0, '#f4fbf4') +
      box(160, GROUND - 272, 410, 28, 12, '#3f8f7c') +
      line(`M176 ${GROUND - 258}${'h22m8 0'.repeat(13)}`, '#2f7566', 9) +
      dot(366, GROUND - 112, 116, '#5fae98') +
      dot(366, GROUND - 112, 102, '#bdeedb') +
      shape(
        `M268 ${GROUND - 84}Q320 ${GROUND - 150} 366 ${GROUND - 104}T464 ${GROUND - 88}Q440 ${GROUND - 12} 366 ${GROUND - 10}Q290 ${GROUND - 12} 268 ${GROUND - 84}Z`,
        '#8fd8bd',
      ) +
      box(0, GROUND - 4, width, height, 0, '#86cfa4') +
      shape(`M150 ${GROUND + 14}Q360 ${GROUND - 16} 580 ${GROUND + 14}V${GROUND + 96}Q360 ${GROUND + 140} 150 ${GROUND + 96}Z`, '#4fb8b4') +
      line(`M200 ${GROUND + 40}h50M330 ${GROUND + 24}h60M470 ${GROUND + 46}h40M250 ${GROUND + 92}h40`, '#a5e6df', 5) +
      pad(216, GROUND + 70, 0.7) +
      pad(496, GROUND + 76, 0.8, '#3f9f6c') +
      inset(icon('lotus', 66), 462, GROUND + 12) +
      each(8, (i) =>
        line(`M${556 - i * 26} ${330 - i * 14}q${i % 2 ? 14 : -10} 90 ${i % 2 ? -4 : 6} ${150 + ((i * 53) % 90)}`, i % 2 ? '#5fb87a' : '#47a267', 9),
      ) +
      each(
        [
          [560, 250, 110],
          [480, 190, 96],
          [410, 120, 90],
          [560, 80, 150],
        ],
        ([x, y, r]) => dot(x, y, r, '#47a267'),
      ) +
      box(400, 0, 200, 120, 0, '#47a267') +
      each(
        [
          [196, 1150],
          [300, 1280],
          [430, 1180],
          [520, 1290],
        ],
        ([x, y]) => line(`M${x} ${y}l-8 -18m8 18v-24m0 24l9 -17`, '#5fae84', 5),
      ),
  );

/**
 * His home comes first and hers second, to match the left and right sides that the controller
 * works with.
 */
export const homes = (): Picture => halves(den(), pondGarden(), '#ffffff');

/** Between the two, up to where a frog likes to sit. */
export const wall = (): Picture =>
  drawing(
    104,
    330,
    box(12, 30, 80, 296, 4, '#e9e2d4') +
      line('M12 90H92M12 150H92M12 210H92M12 270H92M52 30V90M34 90V150M70 90V150M52 150V210M34 210V270M70 210V270M52 270V326', '#cbbfa9', 4) +
      box(2, 14, 100, 24, 9, '#3f8f7c') +
      line('M14 26h10m10 0h10m10 0h10m10 0h10', '#2f7566', 9),
  );

/** Where the two fight from nine to five. */
export const battlefield = (): Picture =>
  scenery(
    `<defs><linearGradient id="eve" x2="0" y2="1"><stop stop-color="#7a5fb0"/><stop offset="1" stop-color="#ffb27a"/></linearGradient></defs>` +
      box(0, 0, width, height, 0, 'url(#eve)') +
      dot(360, 720, 150, '#fff0b8', 'opacity=".9"') +
      shape(`M0 ${GROUND - 110}Q120 ${GROUND - 270} 260 ${GROUND - 120}T520 ${GROUND - 130}T720 ${GROUND - 100}V${GROUND}H0Z`, '#8a5f9a') +
      box(0, GROUND - 20, width, height, 0, '#6f5a80') +
      each(
        [
          [120, 1060, 60],
          [560, 1110, 74],
          [330, 1260, 90],
        ],
        ([x, y, r]) => oval(x, y, r, r * 0.3, '#4f3f62') + oval(x, y + 5, r * 0.8, r * 0.2, '#3f3252'),
      ) +
      each([60, 250, 470, 650], (x, i) => line(`M${x} ${GROUND + 40 + i * 60}l-12 -24m12 24l6 -30`, '#57466a', 6)),
  );

/** Those who hunt demons clock out like everybody else. */
export const timeClock = (): Picture =>
  drawing(
    170,
    200,
    box(76, 110, 18, 90, 4, '#5a4a66') + box(6, 6, 158, 116, 18, '#3f4a7a') + box(20, 22, 130, 50, 8, '#12251f') + box(34, 80, 100, 28, 6, '#fff3d6'),
  );

/*
 * Draws what is seen at the table: the cast, the room, the feast and the props of the gags. The
 * people are exported as figures, from which the template takes poses, heads and mouths, while the
 * other exports are functions that return a finished Picture. Coordinates belong to each drawing's
 * own canvas, with y growing downwards.
 */
import { aunt as anyAunt, boy, youngWoman } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { hung, room } from '../../art/places';
import { couplet, lantern } from '../../art/things/party';
import { wok } from '../../art/things/sundries';
import { fortune, window } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * Her clothes have the colour of her bar of hearts in the template.
 */
export const niece = youngWoman.with({ rearHair: 'ponytail', clothes: 'hoodie', colour: '#3fa897', second: '#46557a' });
/**
 * The colour of the fur and the skin are repeated as plain values in the arm of envelopeHand, so a
 * change here does not reach it.
 */
export const aunt = anyAunt.with({
  clothes: 'fur',
  colour: '#8f5f3f',
  second: '#3a2a34',
  necklace: ['pearls', '#fff6ea'],
  extras: ['earrings'],
  skin: '#f8cfac',
});
/**
 * Whatever is not named here, such as the fur and the earrings, stays as aunt has it.
 */
export const sooty = aunt.with({ hair: 'shock', hairColour: '#4a4146', colour: '#6a5a52', necklace: null });
/** On the canvas of the whole figure. */
export const soot = (): Picture =>
  drawing(
    260,
    380,
    each(
      [
        [92, 106, 20, 9, -18],
        [160, 100, 14, 7, 12],
        [80, 168, 15, 11, 20],
        [178, 160, 17, 9, -24],
        [150, 206, 13, 6, -10],
      ],
      ([x, y, rx, ry, turn]) => oval(x, y, rx, ry, '#5a5258', `opacity=".6" transform="rotate(${turn} ${x} ${y})"`),
    ),
  );
export const nephew = boy.with({ clothes: 'padded', colour: '#ffc83d', second: '#d8352c' });

const firework = (): Picture => {
  // Eight strokes, 45 degrees apart, around the middle at 36, 36, each running from one radius to
  // the other. With turn 0, from 9 and to 20, the stroke at angle 0 is M45 36L56 36.
  const rays = (turn: number, from: number, to: number) =>
    each(
      [0, 45, 90, 135, 180, 225, 270, 315]
        .map((angle) => ((angle + turn) * Math.PI) / 180)
        .map((angle) => [from, to].map((far) => `${Math.round(36 + far * Math.cos(angle))} ${Math.round(36 + far * Math.sin(angle))}`).join('L')),
      (way) => `M${way}`,
    );
  // The first two rings lie on the same rays with a gap between them; the third is turned by half
  // a step into the spaces. Radius 32 plus half the stroke makes 34, which stays within the 36 up
  // to the edge.
  return drawing(72, 72, line(rays(0, 9, 20), '#ffd84a', 4) + line(rays(0, 27, 32), '#ff6a5a', 4) + line(rays(22.5, 16, 26), '#fff3b0', 3));
};

/** The night before the New Year. */
export const diningRoom = (): Picture =>
  room({
    wall: '#f7c667',
    floor: '#a85a44',
    paper: 'dots',
    skirting: '#c8503f',
    at: [
      hung(window('night', { frame: '#e8b04a' }), 0, 190, 1.05),
      // Within one pane.
      hung(firework(), -44, 247),
      hung(couplet(210), -170, 190),
      hung(couplet(210), 170, 190),
      hung(fortune(86), -296, 190),
      hung(fortune(86), 296, 190),
    ],
  });

export const lamp = (): Picture => lantern(92);

/**
 * The grey oval lies 4 lower and shows as the rim of the white one. The food brings its own place
 * on the canvas, so both have to be moved together: the dumplings start at 76 and are 70 wide,
 * which puts their middle at 111, on the plate at 112.
 */
const dish = (x: number, y: number, food: string, width = 104): string =>
  oval(x, y, width / 2, width * 0.2, '#d5dde6') + oval(x, y - 4, width / 2, width * 0.2, '#ffffff') + food;

/** Full as it has to be on that night. */
export const feast = (): Picture =>
  drawing(
    720,
    210,
    shape('M6 74Q0 150 14 210H706Q720 150 714 74Z', '#a8242a') +
      line('M70 126V210M180 140V210M290 146V210M430 146V210M540 140V210M650 126V210', '#8a1a22', 7) +
      oval(360, 74, 356, 66, '#d8353a') +
      oval(360, 70, 336, 56, '#e8504a') +
      dish(112, 74, inset(icon('dumpling'), 76, 26, 70)) +
      dish(232, 100, inset(icon('shrimp'), 200, 50, 62)) +
      dish(360, 84, inset(icon('tropical-fish'), 312, 20, 96), 150) +
      dish(488, 100, inset(icon('poultry-leg'), 456, 48, 64)) +
      dish(608, 74, inset(icon('crab'), 574, 24, 68)),
  );

/** A sleeve that comes from somewhere, with a hand at its end; the shoulder is below. */
const reach = (colour: string, hand: string): string =>
  line('M50 176V98', colour, 40) + line('M50 104V98', lighter(colour, 0.3), 44) + hand + dot(50, 80, 19, '#f8cfac');

export const envelopeHand = (): Picture => drawing(100, 190, reach('#8f5f3f', inset(icon('red-envelope'), 10, 0, 80)));

/** The mother's hand, which reaches in with a wok. */
export const mothersHand = (): Picture =>
  drawing(
    250,
    110,
    line('M0 62H84', '#6fa8dc', 44) +
      line('M84 62H92', '#ffffff', 46) +
      // By its handle, which is drawn on the right.
      moved(244, 40, inset(wok(140), 0, 0), 'scale(-1 1)') +
      dot(112, 62, 19, '#f8cfac') +
      line('M104 56H122', shaded('#f8cfac'), 3),
  );

/** Around the pan, but for the side on which it is held. */
export const echoes = (): Picture =>
  drawing(200, 120, line('M162 40Q182 60 162 84M178 28Q204 60 178 98', '#fff3b0', 8) + line('M70 20L63 8M100 17V6M130 20L137 8', '#fff3b0', 8));

export const smack = (): Picture => icon('collision', 110);

/** On both cheeks, on the canvas of the whole figure. */
export const redCheeks = (): Picture =>
  drawing(
    260,
    380,
    each([84, 176], (x) => oval(x, 170, 20, 15, '#ff3f4f', 'opacity=".75"') + line(`M${x - 9} 164V176M${x} 162V178M${x + 9} 164V176`, '#d8202f', 3)),
  );

/**
 * The thin jet is at the left end, so this one blows to the right; the template mirrors it for the
 * other ear.
 */
export const steam = (): Picture =>
  drawing(
    150,
    80,
    oval(30, 44, 26, 20, '#ffffff') + oval(68, 36, 32, 26, '#f4f7fb') + oval(114, 30, 32, 28, '#ffffff') + line('M4 46H30', '#ffffff', 14),
  );

export const smoke = (): Picture =>
  drawing(160, 120, oval(46, 74, 44, 36, '#6b6268') + oval(104, 80, 48, 34, '#5a5258') + oval(80, 44, 44, 38, '#7d747a'));

/** What is left of one's patience. */
export const gauge = (): Picture => drawing(26, 86, box(0, 0, 26, 86, 13, '#7a1f22') + box(4, 4, 18, 78, 9, '#fff3e0'));
/**
 * As big as the light inside of gauge, which it covers when full. Ani_316_4 scales its height by
 * the hearts left, so 3 of 7 leave about 33 of the 78.
 */
export const heat = (colour: string): Picture => drawing(18, 78, box(0, 0, 18, 78, 9, colour));

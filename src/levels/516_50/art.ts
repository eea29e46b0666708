/*
 * Draws the classroom and the things for a level about parents who only pretend to be poor.
 * Several pictures come in pairs that share a frame, one for a poor person and one for a rich one,
 * such as the socks, so that either can stand in the same place. Shapes are SVG strings joined
 * with +, where later ones cover earlier ones. What is worn on the feet is drawn once for a single
 * foot and doubled by feet.
 */
import { teacher as anyTeacher, boss as chief } from '../../art/cast';
import { box, dot, drawing, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, palette } from '../../art/palette';
import { person } from '../../art/people';
import { GROUND, hung, room } from '../../art/places';
import { carton } from '../../art/things/boxes';
import { blackboard } from '../../art/things/school';
import { window } from '../../art/things/wall';
import type { Picture } from '../../engine';

/** Its wall leaves room for the cells. */
export const classroom = (): Picture =>
  room({
    wall: '#fdf0cf',
    floor: '#dcb98c',
    at: [
      box(0, GROUND - 230, 720, 230, 0, '#a9d6b8'),
      hung(blackboard(460, 250), 0, 212),
      hung(window(), -330, 220, 0.9),
      hung(window(), 330, 220, 0.9),
    ],
  });

/** A parent in rags, and what is under them. */
export const pauper = person({ hair: 'undercut', clothes: 'rags', colour: '#a98f62', second: '#c46a4a', beard: 'chin' });
/**
 * Made from the pauper, so hair and beard stay the same and one recognises the man after he has
 * changed his clothes.
 */
export const magnate = pauper.with({ clothes: 'suit', colour: '#3a4668', second: '#ffd23e' });
export const boss = chief;
export const teacher = anyTeacher;

export const rubbish = (): Picture =>
  drawing(
    100,
    104,
    shape('M34 30Q4 50 10 84Q14 102 50 102Q88 102 91 84Q97 50 66 30Z', '#4a5468') +
      shape('M34 30Q16 44 16 70Q30 40 44 31Z', '#67738c') +
      shape('M36 30Q28 12 40 10Q50 4 60 10Q72 12 64 30Z', '#3a4356') +
      box(33, 26, 34, 9, 4, '#ffb938') +
      line('M60 62L72 56M30 76L42 82', '#67738c', 4),
  );

/** What comes out of the shoes: a toe through a sock, or gold. */
export const holeySocks = (): Picture =>
  feet(
    (x) =>
      shape(`M${x - 19} 30Q${x - 20} 4 ${x} 4Q${x + 20} 4 ${x + 19} 30Z`, '#b9b3a6') +
      dot(x, 24, 7, '#f8cfac') +
      line(`M${x - 12} 12H${x + 12}`, '#8f897c', 3),
  );
/**
 * Has the outline of holeySocks to the number, so the two can replace each other; only colour,
 * stripe and the gem in place of the toe differ.
 */
export const goldenSocks = (): Picture =>
  feet(
    (x) =>
      shape(`M${x - 19} 30Q${x - 20} 4 ${x} 4Q${x + 20} 4 ${x + 19} 30Z`, '#ffc83d') +
      line(`M${x - 13} 12H${x + 13}`, '#fff3b0', 4) +
      shape(`M${x} 16l7 7-7 7-7-7Z`, '#59c8ff'),
  );
/**
 * Calls the given drawing for the middle of each half of the frame, at 26 and 78. A foot reaches
 * 20 to either side, so the two keep 12 between them. The functions above may use this constant
 * because they are called only after the module has loaded; calling one of them above this line
 * would throw.
 */
const feet = (foot: (x: number) => string) => drawing(104, 34, foot(26) + foot(78));

/**
 * Starts 4 lower than the socks but keeps their width and their places at 26 and 78. The thick
 * line along the bottom is the sole, the crossed ones are the laces.
 */
export const oldShoes = (): Picture =>
  feet(
    (x) =>
      shape(`M${x - 19} 31Q${x - 20} 8 ${x} 8Q${x + 20} 8 ${x + 19} 31Z`, '#7a5a3c') +
      line(`M${x - 18} 30H${x + 18}`, '#553c26', 5) +
      line(`M${x - 6} 14l12 5M${x + 6} 14l-12 5`, '#d8c3a0', 2.5),
  );

/**
 * The strap lies behind the dial. The hands start at the middle, 22 22, one going 6 up and the
 * other 5 to the right.
 */
export const goldWatch = (): Picture =>
  drawing(
    44,
    44,
    box(4, 14, 36, 16, 6, '#e0a324') + dot(22, 22, 14, '#ffc83d') + dot(22, 22, 9, '#fffbe8') + line('M22 22V16M22 22H27', '#7a4f12', 2.5),
  );

/**
 * Has the same frame as goldTeeth, 60 by 34, so both fit the same spot on a face.
 */
export const foam = (): Picture =>
  drawing(60, 34, box(12, 10, 36, 12, 6, '#fff') + dot(12, 18, 8, '#fff') + dot(48, 18, 8, '#fff') + dot(30, 24, 9, '#fff'));
/**
 * Three thin lines at 22, 30 and 38 divide the gold band, which runs from 14 to 46, into four
 * teeth of 8 each. The last shape is a gleam at the corner of the mouth.
 */
export const goldTeeth = (): Picture =>
  drawing(
    60,
    34,
    box(11, 7, 38, 18, 9, '#7d2432') +
      box(14, 8, 32, 9, 3, '#ffc83d') +
      line('M22 8V17M30 8V17M38 8V17', '#c98a2a', 1.5) +
      shape('M52 2l3 6 6 3-6 3-3 6-3-6-6-3 6-3Z', '#fff7c9'),
  );

/** The mouth of somebody who talks. */
export const talking = (): Picture => drawing(28, 22, oval(14, 11, 12, 9, '#7d2432') + oval(14, 16, 7, 4, '#ff8f8f'));

/** School dinner, on a desk of its own. */
export const meal = (): Picture =>
  drawing(
    190,
    136,
    line('M30 76V130M160 76V130', '#6f8fb0', 9) +
      box(6, 66, 178, 20, 8, palette.wood) +
      box(16, 71, 158, 5, 2.5, lighter(palette.wood, 0.45)) +
      inset(icon('pot-of-food', 78), 56, -6) +
      line('M142 58L172 30M150 62L180 36', '#b8743c', 5),
  );

/**
 * The brush is drawn first, tilted by 14 degrees, so that the mug covers its lower end and it
 * seems to stand inside.
 */
export const toothMug = (): Picture =>
  drawing(
    84,
    96,
    `<g transform="rotate(14 50 40)">${inset(icon('toothbrush', 72), 10, -2)}</g>` +
      line('M60 58Q82 58 78 72Q74 82 58 80', '#3f9fd8', 7) +
      shape('M10 42H64L59 92H15Z', '#5fb8f0') +
      line('M12 58H62', '#ffffff', 7) +
      line('M22 70L24 84', '#b8e2ff', 5),
  );

/** Cold air, as one feels it. */
export const breeze = (): Picture => {
  // Three gusts in one path, each curling up at its left end.
  const gusts = 'M126 20H44Q22 20 24 8Q30 -2 40 8M126 44H20Q2 46 6 60Q14 70 24 60M126 68H60Q42 70 46 82Q54 90 62 80';
  // The same path twice: the white stroke of 11 below the blue one of 6 leaves a rim of 2.5 on
  // either side.
  return drawing(130, 90, line(gusts, '#ffffff', 11) + line(gusts, '#58c4f0', 6));
};

/** The things that one takes home after being fired. */
export const belongings = (): Picture =>
  drawing(190, 180, inset(icon('potted-plant', 84), 24, 0) + inset(icon('teddy-bear', 76), 92, 12) + inset(carton(true, '#b8743c'), 20, 46, 150));

import { teacher as anyTeacher, boss as chief } from '../../art/cast';
import { box, dot, drawing, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { person } from '../../art/people';
import type { Picture } from '../../engine';

/** A parent in rags, and what is under them. */
export const pauper = person({ hair: 'undercut', clothes: 'rags', colour: '#a98f62', second: '#c46a4a', beard: 'chin' });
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
export const goldenSocks = (): Picture =>
  feet(
    (x) =>
      shape(`M${x - 19} 30Q${x - 20} 4 ${x} 4Q${x + 20} 4 ${x + 19} 30Z`, '#ffc83d') +
      line(`M${x - 13} 12H${x + 13}`, '#fff3b0', 4) +
      shape(`M${x} 16l7 7-7 7-7-7Z`, '#59c8ff'),
  );
const feet = (foot: (x: number) => string) => drawing(104, 34, foot(26) + foot(78));

export const oldShoes = (): Picture =>
  feet(
    (x) =>
      shape(`M${x - 19} 31Q${x - 20} 8 ${x} 8Q${x + 20} 8 ${x + 19} 31Z`, '#7a5a3c') +
      line(`M${x - 18} 30H${x + 18}`, '#553c26', 5) +
      line(`M${x - 6} 14l12 5M${x + 6} 14l-12 5`, '#d8c3a0', 2.5),
  );

export const goldWatch = (): Picture =>
  drawing(
    44,
    44,
    box(4, 14, 36, 16, 6, '#e0a324') + dot(22, 22, 14, '#ffc83d') + dot(22, 22, 9, '#fffbe8') + line('M22 22V16M22 22H27', '#7a4f12', 2.5),
  );

export const foam = (): Picture =>
  drawing(60, 34, box(12, 10, 36, 12, 6, '#fff') + dot(12, 18, 8, '#fff') + dot(48, 18, 8, '#fff') + dot(30, 24, 9, '#fff'));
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

export const meal = (): Picture => icon('pot-of-food', 96);

import { box, dot, drawing } from '../art/drawing';
import { outlined, picture } from '../art/nodes';
import { stageHall } from '../art/places/town';
import { at, node } from '../engine';

/** Whoever has come to see it, from behind. */
const audience = drawing(
  1080,
  330,
  [60, 222, 388, 540, 696, 858, 1020]
    .map((x, i) => {
      const [y, colour] = [i % 2 ? 96 : 74, i % 2 ? '#3a1f38' : '#331a32'];
      const ears = i === 2 ? dot(x - 46, y - 40, 20, colour) + dot(x + 46, y - 40, 20, colour) : i === 5 ? dot(x, y - 66, 22, colour) : '';
      return ears + dot(x, y, 62, colour) + box(x - 88, y + 50, 176, 300, 70, colour);
    })
    .join(''),
);

/** The stage on which it all plays. */
export const hall = node('hall', {}, picture('stage', stageHall(), { scale: 1.5 }), picture('audience', audience, at(0, -985)));

const bulbs = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
  .flatMap((i) => [dot(50 + i * 80, 24, 11, '#ffe58a'), dot(50 + i * 80, 276, 11, '#ffe58a')])
  .join('');
const board = drawing(
  980,
  312,
  box(0, 12, 980, 300, 60, '#7d2432') + box(0, 0, 980, 300, 60, '#ff6b57') + box(40, 46, 900, 208, 36, '#e2503e') + bulbs,
);

/** The game's name above it. */
export const playhouse = node(
  'name',
  at(0, 500),
  picture('board', board),
  outlined('words', '歪点子剧场', 168, at(0, 8), { outline: 16, outlineColor: 0x7d2432 }),
);

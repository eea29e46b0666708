import { drape, valance } from '../art/drapes';
import { box, dot, drawing } from '../art/drawing';
import { outlined, picture } from '../art/nodes';
import { stageHall } from '../art/places/theatre';
import { at, node, type Picture } from '../engine';

/** Whoever has come to see it, from behind. */
export const audience = (near = '#3a1f38', far = '#331a32'): Picture =>
  drawing(
    1080,
    330,
    [60, 222, 388, 540, 696, 858, 1020]
      .map((x, i) => {
        const [y, colour] = [i % 2 ? 96 : 74, i % 2 ? near : far];
        const ears = i === 2 ? dot(x - 46, y - 40, 20, colour) + dot(x + 46, y - 40, 20, colour) : i === 5 ? dot(x, y - 66, 22, colour) : '';
        return ears + dot(x, y, 62, colour) + box(x - 88, y + 50, 176, 300, 70, colour);
      })
      .join(''),
  );

/** Where the curtain begins, above the longest screen, and how long it is. */
const TOP = 1275;
const HANGS = 1690;

/** The stage on which it all plays. */
export const hall = node('hall', {}, picture('stage', stageHall(), { scale: 1.5 }), picture('audience', audience(), at(0, -985)));

/** The house curtain, closed; `runs` may open its halves. */
export const houseCurtain = (runs: () => Parameters<typeof node>[2] = () => null) =>
  node(
    'curtain',
    {},
    picture('left', drape(540, HANGS, 'left', 0, 6), at(-540, TOP, { anchorX: 0, anchorY: 1 }), runs()),
    picture('right', drape(540, HANGS, 'right', 0, 6), at(540, TOP, { anchorX: 1, anchorY: 1 }), runs()),
    picture('valance', valance(1080, 434, 0, 5), at(0, TOP, { anchorY: 1 })),
  );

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
  at(0, 536),
  picture('board', board),
  outlined('words', '歪点子剧场', 168, at(0, 8), { outline: 16, outlineColor: 0x7d2432 }),
);

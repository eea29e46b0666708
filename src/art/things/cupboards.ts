/*
 * Draws storage furniture as SVG strings, shut or open where it has doors or drawers. The pieces
 * that open first build a body or frame that both states share and then lay fronts or contents
 * over it, so later terms cover earlier ones. Repeated parts such as drawers, shelves and lockers
 * get their place from an index. The rows of books are the exception: there each spine starts
 * where the one before it ended, so they depend on being made in order.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, each, line, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

const { wood, woodDark, woodLight } = palette;

/** Shut, or with its doors open and clothes inside. */
export const wardrobe = (open = false, colour: string = wood): Picture => {
  // The carcass takes x 50 to 290 of a picture 340 wide in both states. The free 50 on each side
  // is for the open doors, so the wardrobe neither moves nor changes size when it opens.
  const body = box(50, 4, 240, 366, 14, shaded(colour, 0.1)) + box(62, 364, 26, 22, 5, woodDark) + box(252, 364, 26, 22, 5, woodDark);
  if (!open) {
    // The knob has its own x because it sits on opposite sides of the two doors, near the gap
    // between 168 and 172 where they meet. It is measured from the picture and not from the door.
    const door = (x: number, knob: number) =>
      box(x, 18, 106, 334, 8, lighter(colour, 0.12)) +
      box(x + 14, 34, 78, 136, 8, lighter(colour, 0.26)) +
      box(x + 14, 190, 78, 144, 8, lighter(colour, 0.26)) +
      dot(knob, 186, 8, '#ffc83d');
    return drawing(340, 390, body + door(62, 156) + door(172, 184));
  }
  // length is the y of the hem within the picture, not the height of the dress: 220 puts the hem
  // at y 220. The hook starts on the rail at y 42, and the dress widens from 32 at the shoulders
  // to 48 at the hem.
  const dress = (x: number, fill: string, length: number) =>
    line(`M${x} 42V50`, '#8b93a7', 4) + shape(`M${x - 16} 58Q${x} 44 ${x + 16} 58L${x + 12} 96L${x + 24} ${length}H${x - 24}L${x - 12} 96Z`, fill);
  // From back to front: dark inside, rail, dresses, then the shelf and what stands below it. The
  // longest dress ends at y 230, clear of the shelf at 282, so a longer one would have to stay
  // above that. The doors slant outwards from the carcass into the free space at the sides.
  return drawing(
    340,
    390,
    body +
      box(62, 18, 216, 334, 6, shaded(colour, 0.55)) +
      line('M64 42H276', '#b4bccb', 7) +
      dress(96, '#ff8f9f', 220) +
      dress(140, '#6fb8f0', 190) +
      dress(186, '#ffd36e', 230) +
      dress(236, '#8fd08a', 200) +
      box(62, 282, 216, 10, 2, lighter(colour, 0.1)) +
      box(84, 304, 66, 46, 6, '#f0a85c') +
      box(176, 316, 78, 34, 8, '#8e6fd8') +
      shape('M62 16L8 34V372L62 354Z', lighter(colour, 0.12)) +
      shape('M278 16L332 34V372L278 354Z', lighter(colour, 0.12)) +
      dot(18, 196, 7, '#ffc83d') +
      dot(322, 196, 7, '#ffc83d'),
  );
};

/** Low, with two doors; open it shows an empty inside for what is hidden there. */
export const cabinet = (open = false, colour = '#f2b35e'): Picture => {
  // Shared by both states and inset by 40 on each side, which is where the open doors swing to,
  // from 52 out to 8 and from 248 out to 292.
  const body = box(40, 4, 220, 176, 12, shaded(colour, 0.12)) + box(52, 174, 22, 22, 4, woodDark) + box(226, 174, 22, 22, 4, woodDark);
  return drawing(
    300,
    200,
    open
      ? body +
          box(52, 24, 196, 144, 6, shaded(colour, 0.55)) +
          shape('M52 22L8 36V178L52 168ZM248 22L292 36V178L248 168Z', lighter(colour, 0.2)) +
          dot(17, 106, 6, woodDark) +
          dot(283, 106, 6, woodDark)
      : body +
          box(52, 22, 94, 146, 8, lighter(colour, 0.2)) +
          box(154, 22, 94, 146, 8, lighter(colour, 0.2)) +
          dot(134, 96, 7, woodDark) +
          dot(166, 96, 7, woodDark),
  );
};

/** A chest of drawers; one of them can be pulled out, 0 being the top one. */
export const drawers = (open: number | null = null, colour = '#8fc7e8'): Picture =>
  drawing(
    240,
    250,
    box(8, 6, 224, 226, 12, shaded(colour, 0.14)) +
      box(22, 226, 22, 20, 4, woodDark) +
      box(196, 226, 22, 20, 4, woodDark) +
      each(3, (i) => {
        // Drawers are 70 apart, so their tops lie at 20, 90 and 160.
        const y = 20 + i * 70;
        // The comparison is strict, so null pulls out none, and so does a number other than 0, 1
        // or 2. A pulled drawer shows its dark inside in the usual place and gets a front 20 lower
        // and 16 wider, which makes it look nearer.
        return i === open
          ? box(20, y, 200, 60, 6, shaded(colour, 0.6)) + box(12, y + 20, 216, 56, 8, lighter(colour, 0.34)) + box(96, y + 42, 48, 11, 5, '#5f7f9a')
          : box(20, y, 200, 60, 8, lighter(colour, 0.24)) + box(96, y + 24, 48, 11, 5, '#5f7f9a');
      }),
  );

/**
 * A row of books standing on y and growing to the right from x. Since y is the shelf they stand
 * on, each top is y minus the height of the book.
 */
const books = (x: number, y: number, colours: readonly string[]) => {
  // The left edge of the next book, carried from one callback to the next; the row comes out right
  // because each runs through the colours in order.
  let at = x;
  return each(colours, (fill, i) => {
    // Adding x makes rows with different starts begin at different places in the table: 28 begins
    // with the fourth size, 84 with the fifth. The cast holds because % 5 lands on one of the five
    // entries, as long as x is a whole number of 0 or more.
    const [width, height] = [
      [16, 58],
      [20, 50],
      [13, 62],
      [18, 54],
      [22, 46],
    ][(i + x) % 5] as [number, number];
    const spine = box(at, y - height, width, height, 3, fill) + box(at + 3, y - height + 10, width - 6, 5, 1, lighter(fill, 0.6));
    // Has to come after the spine is built, which still reads the old value. From x 28 the first
    // book is 18 wide, so the second starts at 48 and the third, after one of 22, at 72.
    at += width + 2;
    return spine;
  });
};

/**
 * The four compartments are 72 high and 84 apart, so their floors lie at 92, 176, 260 and 344.
 * What stands in them must end on those numbers: the books get them as y, the ball reaches 158 +
 * 18 = 176, and the boxes at the bottom end at 344.
 */
export const bookcase = (colour: string = woodLight): Picture =>
  drawing(
    240,
    360,
    box(4, 4, 232, 352, 12, colour) +
      each(4, (i) => box(20, 20 + i * 84, 200, 72, 4, shaded(colour, 0.42))) +
      books(28, 92, ['#e8505b', '#4f9dde', '#ffc83d', '#5fbf6f', '#8e6fd8', '#ff9f45']) +
      books(84, 176, ['#4f9dde', '#ff8fb1', '#5fbf6f', '#e8505b', '#ffc83d']) +
      dot(52, 158, 18, '#6fd0c0') +
      books(28, 260, ['#8e6fd8', '#ff9f45', '#e8505b', '#4f9dde']) +
      shape('M164 260L170 226H202L208 260Z', '#e88a5a') +
      shape('M186 226Q160 214 168 190Q184 196 186 216Q188 192 208 190Q212 214 186 226Z', palette.leaf) +
      box(30, 296, 80, 48, 6, '#f0c27a') +
      box(124, 304, 84, 40, 6, '#9fc6ee'),
  );

/** A board on the wall for what is put there. */
export const wallShelf = (width = 240, colour: string = woodLight): Picture =>
  drawing(
    width,
    50,
    shape(`M30 20H46V30Q42 46 30 48ZM${width - 30} 20H${width - 46}V30Q${width - 42} 46 ${width - 30} 48Z`, shaded(colour, 0.3)) +
      box(2, 4, width - 4, 20, 8, colour) +
      box(12, 8, width - 24, 5, 2.5, lighter(colour, 0.4)),
  );

/** Steel lockers in a row. */
export const lockers = (count = 3, colour = '#7fa8d8'): Picture =>
  drawing(
    count * 90 + 8,
    300,
    box(0, 0, count * 90 + 8, 300, 8, shaded(colour, 0.2)) +
      each(count, (i) => {
        // Each locker is 82 wide with 8 before it, and the extra 8 in the total width closes the
        // row: with 3 they start at 8, 98 and 188, and the last ends at 270 of 278.
        const x = 8 + i * 90;
        return (
          box(x, 10, 82, 276, 6, lighter(colour, 0.1)) +
          line(`M${x + 22} 34H${x + 60}M${x + 22} 48H${x + 60}M${x + 22} 62H${x + 60}`, shaded(colour, 0.3), 5) +
          box(x + 62, 140, 10, 30, 5, '#f3f6fa')
        );
      }),
  );

/** For money and secrets. */
export const safe = (open = false, colour = '#6b7a94'): Picture => {
  const body = box(8, 8, 184, 176, 16, shaded(colour, 0.16)) + box(24, 180, 26, 16, 4, '#3a4050') + box(150, 180, 26, 16, 4, '#3a4050');
  // Open, the picture grows from 200 to 290 wide to hold the door at the right. The body keeps its
  // coordinates, so measured from the left edge the safe stays where it was.
  return open
    ? drawing(
        290,
        200,
        body +
          box(26, 26, 148, 140, 8, shaded(colour, 0.6)) +
          box(26, 96, 148, 7, 0, shaded(colour, 0.3)) +
          shape('M176 22L270 42V170L176 170Z', lighter(colour, 0.18)) +
          dot(226, 106, 20, '#c6cedb') +
          dot(226, 106, 8, shaded(colour, 0.4)),
      )
    : drawing(
        200,
        200,
        body +
          box(26, 26, 148, 140, 10, lighter(colour, 0.18)) +
          dot(100, 96, 38, '#c6cedb') +
          dot(100, 96, 28, '#e9edf3') +
          line('M100 76V116M80 96H120', shaded(colour, 0.4), 9) +
          dot(100, 96, 9, shaded(colour, 0.4)) +
          box(150, 60, 10, 26, 4, '#3a4050') +
          box(150, 110, 10, 26, 4, '#3a4050'),
      );
};

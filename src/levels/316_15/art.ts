/*
 * Draws the people, the street and the props for a scene before a night club. People are variants
 * of shared figures, and the rest is put together from strings of shapes in which later ones cover
 * earlier ones, so their order matters. Heights in the street are counted from the shared ground
 * line. Things worn or held are drawn on a canvas as large as a whole figure, so they can be laid
 * over a person without any offset of their own.
 */
import { guard as anyGuard, boss } from '../../art/cast';
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Person, person } from '../../art/people';
import { GROUND, PLACE, scenery } from '../../art/places';
import type { Picture } from '../../engine';

export const guard = anyGuard.with({ clothes: 'suit', colour: '#3a3f5c', second: '#e83f9a', hat: null, hair: 'crop', extras: ['sunglasses'] });
/**
 * Derived from the guard above, so a change to his suit or hair shows here too; only the
 * sunglasses are gone.
 */
export const bareGuard = guard.with({ extras: [] });
export const manager = boss.with({ colour: '#f4f4fa', second: '#e83f9a' });

/** Nobody in the queue looks like her neighbours. */
export const girls: readonly Person[] = (
  [
    ['swept', 'longStraight', '#6b3f28', 'cocktail', '#ff5fa8'],
    ['fringe', 'pigtails', '#2f2430', 'sundress', '#ffd23e'],
    ['parted', 'longWavy', '#d9964a', 'gown', '#57c8e8'],
    ['curls', null, '#a8412c', 'dress', '#8ad06a'],
    ['bun', null, '#2f2430', 'cocktail', '#ff8a3c'],
    ['swept', 'ponytail', '#f0c25f', 'dress', '#b06fe8'],
    ['fringe', 'neckHigh', '#e86fae', 'sundress', '#fff3f8'],
    ['afro', null, '#3a2a2c', 'cocktail', '#ffe066'],
    ['parted', 'plaits', '#8f4f2f', 'dress', '#5fa8ff'],
    ['updo', null, '#4a3a6b', 'gown', '#ff6f7f'],
  ] as const
).map(([hair, rearHair, hairColour, clothes, colour]) => person({ woman: true, hair, rearHair, hairColour, clothes, colour, second: '#ffffff' }));

const { width, height } = PLACE;
const mid = width / 2;

/**
 * Takes the middle of the poster as x. The frame is 88 wide and 116 high; the picture of 64 starts
 * 26 below its top, which leaves 26 under it as well.
 */
const poster = (x: number, colour: string, shown: Picture): string =>
  box(x - 44, GROUND - 330, 88, 116, 12, 'none', `stroke="${colour}" stroke-width="6"`) + inset(shown, x - 32, GROUND - 304, 64);

/** Black bricks, a carpet that leads into the light, and a night that is young. */
export const clubFront = (): Picture => {
  // The first 60 numbers choose the columns of the bricks, and the other 60 the rows.
  const chances = scattered(120, 9);
  // Rounding puts each brick on a grid of 44 by 24, which leaves joints of 4 around its 40 by 20.
  // A pair of 0.5 and 0.5 gives column 9 and row 19, so x 376 and y 462. Two bricks may land on
  // the same spot; being alike, they then look like one.
  const bricks = each(60, (i) =>
    box(Math.round((chances[i] ?? 0) * 17) * 44 - 20, Math.round((chances[i + 60] ?? 0) * 38) * 24 + 6, 40, 20, 3, '#2f2740'),
  );
  // The floor is painted after the bricks and hides any that reach below the ground line. The
  // carpet runs from 34 to 104 under that line, with a gold stripe 6 inside either edge, and the
  // door frame, 384 high from 350 above the line, ends exactly where the carpet begins.
  return scenery(
    box(0, 0, width, height, 0, '#241c33') +
      bricks +
      box(0, GROUND - 14, width, 16, 0, '#120e1c') +
      box(0, GROUND, width, height - GROUND, 0, '#3a3050') +
      shape(`M0 ${GROUND + 34}H${width}V${GROUND + 104}H0Z`, '#b81f6c') +
      line(`M0 ${GROUND + 40}H${width}M0 ${GROUND + 98}H${width}`, '#ffc83d', 4) +
      oval(mid, GROUND + 330, 420, 150, '#463a62') +
      poster(250, '#ff4fae', icon('guitar')) +
      poster(400, '#57d8ff', icon('saxophone')) +
      poster(550, '#ffe066', icon('mirror-ball')) +
      // The door, and the light behind it.
      box(10, GROUND - 350, 150, 384, 14, '#ff4fae') +
      box(20, GROUND - 340, 130, 374, 8, '#4a1440') +
      shape(`M20 ${GROUND + 34}L60 ${GROUND - 340}H110L150 ${GROUND + 34}Z`, '#ff7fc4', 'opacity=".35"') +
      dot(85, GROUND - 290, 26, '#dfe6ff') +
      line(`M60 ${GROUND - 296}H110M62 ${GROUND - 282}H108M78 ${GROUND - 315}V${GROUND - 265}M94 ${GROUND - 315}V${GROUND - 265}`, '#8f9ad8', 3) +
      line(`M85 ${GROUND - 340}V${GROUND - 316}`, '#dfe6ff', 3),
  );
};

/** Keeps the queue in order, from post to post. */
export const velvetRope = (): Picture => {
  // The posts are 150 apart. Without the first one, the list holds the right end of each rope, and
  // the same index in the full list gives its left end. The control point is halfway, at x - 75;
  // with its y of 92 the rope sags from 30 to 61 at its lowest. Posts are drawn after the ropes to
  // cover their ends.
  const posts = [14, 164, 314, 464];
  return drawing(
    480,
    130,
    each(posts.slice(1), (x, i) => line(`M${posts[i]} 30Q${x - 75} 92 ${x} 30`, '#e83f9a', 13)) +
      each(posts, (x) => box(x - 5, 22, 10, 96, 4, '#e0a83c') + dot(x, 18, 12, '#ffd36e') + oval(x, 120, 22, 8, '#b8842c')),
  );
};

/** A picture of the whole figure's size, to be laid over it. */
const over = (shapes: string): Picture => drawing(260, 380, shapes);

export const vip = (): Picture => over(inset(icon('identification-card'), 20, 226, 78));
/**
 * With a size of 96 from x 82, it is centred on 130, the middle of the canvas 260 wide.
 */
export const crown = (): Picture => over(inset(icon('crown'), 82, -8, 96));
export const gun = (): Picture => over(inset(icon('water-pistol'), -8, 206, 108));

/** She sits on it, and it goes off behind her. */
export const extinguisher = (): Picture =>
  over(
    shape('M172 312Q216 280 258 276Q250 326 258 372Q212 354 172 330Z', '#e3f1fa') +
      dot(192, 320, 15, '#ffffff') +
      dot(214, 302, 19, '#ffffff') +
      dot(216, 336, 19, '#ffffff') +
      dot(240, 290, 18, '#cfe6f4') +
      dot(242, 318, 18, '#ffffff') +
      dot(240, 350, 18, '#cfe6f4') +
      `<g transform="rotate(-90 104 322)">${inset(icon('fire-extinguisher'), 26, 244, 156)}</g>`,
  );

/**
 * Helmet, brim, box and bowl are all centred on x 130. Nothing is drawn between the brim, which
 * ends at 82, and the box at 220, so the face stays visible.
 */
export const courierBox = (): Picture =>
  over(
    shape('M70 76Q72 18 130 16Q188 18 190 76Z', '#ffc21f') +
      box(62, 70, 136, 12, 6, shaded('#ffc21f', 0.2)) +
      box(66, 220, 128, 96, 10, '#ffc21f') +
      box(66, 220, 128, 22, 10, lighter('#ffc21f', 0.35)) +
      inset(icon('steaming-bowl'), 98, 244, 64),
  );

/** Blown up, with a window to look out of. */
export const dinosaur = (face: Picture): Picture =>
  drawing(
    300,
    380,
    line('M110 330V366M176 330V366', '#4f9a4a', 40) +
      shape('M196 180Q280 250 298 336Q230 340 190 300Z', '#5fb356') +
      shape('M60 90Q50 10 130 10Q220 10 226 100Q250 210 220 300Q180 350 110 340Q60 330 64 230Q66 170 84 140Z', '#6fc464') +
      shape('M74 220Q130 200 190 226Q200 300 170 330Q110 346 84 318Q66 280 74 220Z', '#d8f0b0') +
      shape('M4 72Q10 40 60 40L130 60V126L40 128Q4 118 4 72Z', '#6fc464') +
      line('M10 96H112', '#3f7f3c', 5) +
      shape('M24 98L32 112L40 98L48 112L56 98L64 112L72 98L80 112L88 98Z', '#ffffff') +
      dot(108, 50, 17, '#ffffff') +
      dot(103, 51, 8, '#2b2633') +
      line('M78 196L54 210M92 206L70 222', '#4f9a4a', 13) +
      `<clipPath id="w"><circle cx="150" cy="176" r="46"/></clipPath><g clip-path="url(#w)">${dot(150, 176, 46, '#3a2a34')}${inset(face, 60, 74, 180)}</g>` +
      `<circle cx="150" cy="176" r="46" fill="none" stroke="#4f9a4a" stroke-width="7"/>`,
  );

/**
 * The layers build up from the back: tube and bulb, neck, glass, then the liquid inside the glass,
 * and the heart and the gleam on top. The four small dots at the upper left are the spray, smaller
 * towards the edge.
 */
export const perfume = (): Picture =>
  drawing(
    100,
    100,
    line('M62 30Q84 26 84 44', '#8f5fc0', 5) +
      dot(84, 56, 14, '#b98cf0') +
      dot(80, 51, 4, '#ffffff', 'opacity=".7"') +
      box(34, 34, 28, 12, 4, '#e0a83c') +
      box(40, 22, 16, 14, 4, '#ffd36e') +
      shape('M48 42Q86 46 82 76Q78 96 48 96Q18 96 14 76Q10 46 48 42Z', '#ffb3dc') +
      shape('M17 66Q48 74 79 66Q84 92 48 92Q12 92 17 66Z', '#ff6fb8') +
      shape('M48 88Q34 78 36 70Q42 64 48 71Q54 64 60 70Q62 78 48 88Z', '#ffffff') +
      line('M26 56Q30 51 36 49', '#ffffff', 5) +
      each(
        [
          [26, 28, 5],
          [14, 18, 4],
          [13, 34, 4],
          [4, 26, 3],
        ],
        ([x, y, r]) => dot(x, y, r, '#ffc6ea'),
      ),
  );

/**
 * The border is 4 thick and lies half outside its box, so the box starts at 2 and is 96 wide: the
 * outer edge then runs exactly from 0 to 100 and is not cut off.
 */
export const businessCard = (): Picture =>
  drawing(
    100,
    70,
    box(2, 4, 96, 62, 8, '#ffffff', 'stroke="#d9a83c" stroke-width="4"') +
      dot(28, 30, 12, '#f8cfac') +
      shape('M10 58Q12 42 28 42Q44 42 46 58Z', '#3a4668') +
      line('M56 24H88M56 38H82M56 52H88', '#c9a25a', 5),
  );

export const dinoToy = (): Picture => icon('t-rex', 80);

/** What comes out of the door once everybody is inside, and leaves the picture on its right. */
export const beams = (): Picture =>
  drawing(
    700,
    780,
    shape('M80 780L700 400V520Z', '#ff5fb8', 'opacity=".45"') +
      shape('M80 780L700 620V740Z', '#57d8ff', 'opacity=".45"') +
      shape('M80 780L700 14V214Z', '#ffe066', 'opacity=".45"'),
  );

/*
 * Draws what the dress-up level shows: the woman and two complete outfits, the man with his
 * shopping bags, the boutique, the square of the ending, pigeons and a telephone. Two coordinate
 * systems meet here: clothes are drawn around x 130 on the body, while wigs and hats use a larger
 * grid around x 384 that onHead fits to the head. Shapes needed in more than one drawing, such as
 * calyx, captain and pavement, are kept as plain strings and wrapped into a Picture where they are
 * used.
 */
import { grandmother, man, uncle } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { dizzyMark } from '../../art/marks';
import { darker, lighter, mixed, shaded } from '../../art/palette';
import { type Look, type Mood, type Person, person } from '../../art/people';
import { trousersOf } from '../../art/people/body';
import { hatOf } from '../../art/people/wear';
import { down, GROUND, PLACE, scenery, stood } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import { bush, streetLamp } from '../../art/things/city';
import type { Picture } from '../../engine';
import { pieceOn, topOf } from '../toolkit/families/dressUp/template';

const CREAM = '#fff1d8';
const RASPBERRY = '#c9305f';

/**
 * The base figure wears underwear because the garments of the level are separate pictures laid
 * over her.
 */
export const she = person({ woman: true, hair: 'bun', hairColour: '#4a2f26', clothes: 'underwear', colour: '#aab4c4', second: '#c3ccd8' });
const vest = topOf({ clothes: 'vest', colour: '#cdd5df' });
/** What one wears who only wants to look. */
export const plainClothes = (): Picture =>
  layered(
    trousersOf('standing', { length: 0.24, colour: '#8f9ab0', shoes: null }),
    vest.worn,
    pieceOn(she, 'shoes', { shoes: ['sneakers', '#ffffff'] }),
  );

// --- dressed as a strawberry ----------------------------------------------------------------------------------------

const RED = '#f0384f';
const LEAF = '#4fae4a';
/**
 * Takes positions on the body grid; the larger seeds of the wig are drawn separately on the head
 * grid.
 */
const seeds = (...places: readonly (readonly [x: number, y: number])[]) => each(places, ([x, y]) => oval(x, y, 2.4, 3.8, '#ffe27a'));
/**
 * The stalk is painted first so that the leaves cover its lower end, and the veins come last on
 * top of them. It stays a string so that it can go on her head and equally into the drawings of
 * the neighbours.
 */
const calyx =
  line('M384 20Q380 -34 416 -60', darker(LEAF, 0.2), 24) +
  shape(
    'M384 -6Q440 -40 520 10Q566 34 600 90Q540 96 500 84Q508 130 480 168Q436 140 420 100Q410 150 384 184Q358 150 348 100Q332 140 288 168Q260 130 268 84Q228 96 168 90Q202 34 248 10Q328 -40 384 -6Z',
    LEAF,
  ) +
  line('M384 20V120M404 22L470 110M364 22L298 110M420 14L540 66M348 14L228 66', darker(LEAF, 0.22), 7);

/**
 * satisfies checks the entries as Looks yet keeps the exact keys, so berry.top and berry.socks can
 * be used without a test for undefined. Skirt, wig and leaves are drawn by hand below and have no
 * entry.
 */
export const berry = {
  top: { clothes: 'tShirt', colour: RED },
  socks: { socks: ['striped', RED] },
} satisfies Record<string, Look>;
/**
 * The second argument is the decoration over the plain shirt: eight seeds, then the leafy collar
 * above them. The result offers the top both worn and alone, which the template uses for the
 * figure and for the shop.
 */
export const berryTop = topOf(
  berry.top,
  seeds([108, 240], [130, 252], [152, 240], [114, 268], [146, 268], [130, 284], [104, 290], [156, 290]) +
    shape('M108 206L116 226L124 212L130 230L136 212L144 226L152 206Q130 216 108 206Z', LEAF),
);
/**
 * Order matters: the red balloon first, then the leaf zigzag along the same waistline, then the
 * seeds, which would otherwise vanish under the red.
 */
export const berrySkirt = (): Picture =>
  layered(
    shape('M97 268Q130 276 163 268Q196 296 176 322Q130 338 84 322Q64 296 97 268Z', RED) +
      shape('M97 268Q130 276 163 268L168 280L156 276L146 288L138 279L130 292L122 279L114 288L104 276L92 280Z', LEAF) +
      seeds([92, 300], [110, 306], [130, 312], [150, 306], [168, 300], [100, 319], [120, 325], [142, 325], [160, 318]),
  );
/** As round as the real thing. */
export const berryWig = (): Picture =>
  layered(
    pieceOn(she, 'hair', { hair: 'afro', hairColour: RED }),
    onHead(
      each(
        [
          [190, 130],
          [270, 60],
          [384, 30],
          [498, 60],
          [580, 130],
          [160, 230],
          [250, 170],
          [330, 130],
          [440, 130],
          [520, 170],
          [608, 230],
          [180, 340],
          [590, 340],
        ],
        ([x, y]) => oval(x, y, 9, 15, '#ffe27a'),
      ),
    ),
  );
export const berryLeaves = (): Picture => layered(onHead(calyx));

// --- dressed as a captain -------------------------------------------------------------------------------------------

const NAVY = '#2b57a8';
/**
 * Unlike the berry set, this one has bottom and head entries too, since skirt and hair come from
 * the stock pieces. The head includes rearHair, which has to be drawn behind the body and is
 * therefore a node of its own in the template.
 */
export const sea = {
  top: { clothes: 'tShirt', colour: '#ffffff' },
  bottom: { bottom: ['pleated', NAVY] },
  socks: { socks: ['kneeHigh', NAVY] },
  head: { hair: 'fringe', rearHair: 'neckHigh', hairColour: '#4fa8e0' },
} satisfies Record<string, Look>;
/**
 * The collar is laid first; its white edge and the yellow bow sit on top of it, and the two
 * stripes run below.
 */
export const seaTop = topOf(
  sea.top,
  shape('M110 206L130 236L150 206Q168 212 170 226L130 252L90 226Q92 212 110 206Z', NAVY) +
    line('M94 224L130 246L166 224', '#ffffff', 2.5) +
    shape('M130 240L114 233V257L130 246L146 257V233Z', '#ffd23e') +
    line('M93 272Q130 280 167 272M92 288Q130 296 168 288', NAVY, 5),
);
/**
 * Takes just the front part of the police hat and paints a round badge with an anchor over it.
 * Like calyx it is a string, shared by her cap and by the neighbours.
 */
const captain =
  hatOf('police', '#ffffff').front +
  dot(384, 128, 52, NAVY) +
  line('M384 96V160M364 112H404M352 138Q360 162 384 162Q408 162 416 138', '#ffd23e', 10) +
  dot(384, 92, 8, '#ffd23e');
export const captainsCap = (): Picture => layered(onHead(captain));

/** As it lies in the shop, from its top on a head. */
export const withoutHead = (hat: Picture, top: number): Picture => drawing(150, 84, inset(hat, -56, -top));

// --- the street -----------------------------------------------------------------------------------------------------

const { width, height } = PLACE;

/**
 * Draws a striped awning whose top left corner is x, y. The rail is added after the stripes, so it
 * hides their upper edges, and it sticks out by 6 on either side.
 */
const awning = (x: number, y: number, wide: number, stripes: number): string => {
  // The stripes fill the width exactly whatever their number: 344 over 8 stripes gives 43 each.
  const step = wide / stripes;
  return (
    each(stripes, (i) => {
      const left = x + i * step;
      // Goes right by one step, down 44 and back along half an ellipse of radius step / 2, which
      // makes the rounded lower edge, 60 deep in all. Even stripes are raspberry, so an even
      // number ends in white.
      return shape(`M${left} ${y}h${step}v44a${step / 2} 16 0 0 1 ${-step} 0Z`, i % 2 ? '#ffffff' : RASPBERRY);
    }) + box(x - 6, y - 10, wide + 12, 16, 8, shaded(RASPBERRY, 0.2))
  );
};
/**
 * x is the middle of the window. The pane is inset 12 from the frame at the sides and the top, and
 * the two slanting lines are reflections on it.
 */
const shopWindow = (x: number): string =>
  box(x - 112, down(226), 224, 350, 10, shaded(CREAM, 0.24)) +
  box(x - 100, down(214), 200, 322, 6, '#d8f0f5') +
  line(`M${x - 70} ${down(-40)}L${x + 10} ${down(180)}M${x - 20} ${down(-60)}L${x + 60} ${down(140)}`, '#ecfafc', 16);

/**
 * Shared by both street scenes. Their walls end at GROUND + 30, exactly where this surface begins,
 * and the darker strip from GROUND + 24 covers the seam. The outer joints run from 200 to 130 and
 * from 520 to 590, mirrored about 360, which gives the depth. It must be painted after the walls.
 */
const pavement =
  shape(`M0 ${GROUND + 30}H${width}V${height}H0Z`, '#ecd3c4') +
  box(0, GROUND + 24, width, 14, 0, shaded('#ecd3c4', 0.2)) +
  line(
    `M0 ${GROUND + 120}H${width}M0 ${GROUND + 250}H${width}M0 ${GROUND + 420}H${width}M200 ${GROUND + 38}L130 ${height}M360 ${GROUND + 38}V${height}M520 ${GROUND + 38}L590 ${height}`,
    shaded('#ecd3c4', 0.1),
    5,
  );

/** Two windows, and between them a curtain to change behind. */
export const boutique = (): Picture =>
  scenery(
    box(0, 0, width, GROUND + 30, 0, CREAM) +
      each(9, (i) => box(0, 40 + i * 110, width, 5, 0, shaded(CREAM, 0.07))) +
      box(170, down(436), 380, 84, 18, shaded(RASPBERRY, 0.25)) +
      box(170, down(440), 380, 80, 18, RASPBERRY) +
      shopWindow(112) +
      shopWindow(608) +
      awning(6, down(276), 212, 6) +
      awning(502, down(276), 212, 6) +
      box(232, down(316), 256, GROUND + 30 - down(316), 10, shaded(CREAM, 0.3)) +
      box(246, down(302), 228, GROUND + 30 - down(302), 0, mixed(RASPBERRY, CREAM, 0.62)) +
      line(
        each(6, (i) => `M${268 + i * 37} ${down(296)}V${GROUND + 26}`),
        mixed(RASPBERRY, CREAM, 0.48),
        9,
      ) +
      line(`M240 ${down(300)}H480`, '#e8b34a', 12) +
      pavement,
  );

/**
 * The bird is drawn looking right. For the other direction x becomes 94 - x, so the tip of the
 * beak moves from 92 to 2 and the drawing stays inside its frame.
 */
export const pigeon = (looksLeft: boolean): Picture => {
  const bird = oval(44, 46, 28, 19, '#9aa6bd') + shape('M18 42L2 58L26 58Z', '#7c879f') + oval(40, 46, 18, 11, '#7c879f');
  const head =
    oval(66, 34, 9, 15, '#5fa39a') +
    dot(68, 22, 13, '#8793ac') +
    shape('M79 19L92 25L79 29Z', '#f2a93b') +
    dot(72, 20, 4, '#ffffff') +
    dot(73, 20, 2.2, '#2b2633');
  // Goes into the group before the body, so the upper ends of the legs disappear under the belly.
  const legs = line('M40 62V74M50 62V74', '#e8735a', 4);
  return drawing(94, 76, `<g${looksLeft ? ' transform="translate(94 0) scale(-1 1)"' : ''}>${legs}${bird}${head}</g>`).sized(88);
};
/** On its back. */
export const fainted = (): Picture =>
  drawing(
    94,
    76,
    line('M40 42V26M52 42V26M34 24H42M52 24H60', '#e8735a', 4) +
      oval(44, 58, 30, 17, '#9aa6bd') +
      oval(42, 62, 18, 9, '#7c879f') +
      dot(76, 60, 13, '#8793ac') +
      line('M71 55L80 64M80 55L71 64', '#2b2633', 3) +
      shape('M88 56L94 66L84 70Z', '#f2a93b') +
      inset(dizzyMark(54), 40, 2),
  ).sized(88);

/**
 * The second green box has square corners and covers the rounded lower ones of the header, leaving
 * a straight edge above the white area. The texts for account and balance are separate nodes laid
 * over it.
 */
export const telephone = (): Picture =>
  drawing(
    170,
    250,
    box(0, 4, 170, 246, 26, shaded(RASPBERRY, 0.4)) +
      box(0, 0, 170, 244, 26, '#3a3146') +
      box(12, 20, 146, 204, 14, '#ffffff') +
      box(12, 20, 146, 50, 14, '#3cc46b') +
      box(12, 54, 146, 18, 0, '#3cc46b') +
      box(62, 8, 46, 6, 3, '#6f6580'),
  );

export const he = man.with({ hair: 'undercut', clothes: 'shirt', colour: '#7fb8a8', second: '#5c6b86', extras: ['glasses'] });

/**
 * The origin is the top of the handle, so x and y are the point the bag hangs from and scaling
 * grows it downwards from there. At size 1.25 the depth of 76 becomes 95. It returns a string,
 * which lets bags() pick and stack several in one layer.
 */
const bag = (x: number, y: number, colour: string, size = 1): string =>
  moved(
    x,
    y,
    line('M-12 24Q-12 0 0 0Q12 0 12 24', darker(colour, 0.3), 4) +
      box(-24, 22, 48, 54, 4, colour) +
      box(-24, 22, 48, 10, 3, lighter(colour, 0.3)) +
      shape('M0 66Q-14 54 -10 46Q-5 40 0 47Q5 40 10 46Q14 54 0 66Z', '#ffffff'),
    `scale(${size})`,
  );
/** What hangs on his arms after so many choices. */
export const bags = (count: number): Picture =>
  layered(
    [bag(222, 256, '#f0566b'), bag(38, 256, '#4fa8e0'), bag(193, 250, '#ffc83d'), bag(67, 250, '#8f6fd0'), bag(130, 212, '#5fbf6c', 1.25)]
      .slice(0, count)
      .reverse()
      .join(''),
  );

// --- at the end of the day ------------------------------------------------------------------------------------------

/** Two floors: whoever lives above the shops looks out. */
export const square = (): Picture => {
  // Also the base for the shaded window and door surrounds. The scene is stacked from the sky
  // forwards; the lamp and the bush follow the pavement because they stand on it.
  const wall = '#f6d3c0';
  return scenery(
    skyAt('dusk') +
      box(0, down(424), width, GROUND + 30 - down(424), 0, wall) +
      box(0, down(436), width, 26, 6, RASPBERRY) +
      each(
        [110, 310, 510],
        (x) =>
          box(x - 74, down(392), 148, 156, 12, shaded(wall, 0.25)) +
          box(x - 64, down(382), 128, 138, 8, '#5f5a86') +
          box(x - 82, down(246), 164, 16, 5, CREAM),
      ) +
      box(24, down(176), 332, GROUND + 30 - down(176), 10, shaded(wall, 0.25)) +
      box(38, down(100), 304, 120, 6, '#ffe6a8') +
      awning(18, down(166), 344, 8) +
      box(24, down(226), 332, 58, 12, CREAM) +
      pavement +
      stood(streetLamp(true), 318, 1, -120) +
      stood(bush('#7fbf6a'), 230, 0.9, -118),
  );
};

/**
 * Per person the mood when pleased comes first and the mood when appalled second; fans() relies on
 * this order.
 */
const neighbours: readonly (readonly [Person, Mood, Mood])[] = [
  [grandmother, 'delighted', 'shocked'],
  [uncle, 'winking', 'dizzy'],
  [man.with({ hair: 'slick', beard: 'moustacheTwirl' }), 'happy', 'sick'],
];
/** Those at the windows; if they like what they see, they have the same on their heads at once. */
export const fans = (wears: 'leaves' | 'cap' | null): Picture[] =>
  neighbours.map(([who, glad, appalled]) => {
    // null means the outfit failed: the appalled mood and no hat. Otherwise the same hat string
    // that she wears is put on this head, which works because onHead uses one grid for everybody.
    const shapes = inset(who.whole(wears ? glad : appalled), 0, 0) + (wears ? onHead(wears === 'cap' ? captain : calyx) : '');
    // The frame cuts the standing figure down to head and shoulders. Shifting by -40 brings the
    // body's middle from x 130 to 90, the centre of the 180 wide frame.
    return drawing(180, 196, moved(-40, 0, shapes));
  });

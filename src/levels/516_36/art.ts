/*
 * Draws the pictures of a level about a house struck by lightning: people, weather, the hall, a
 * dog with an eyeglass, and the things that a box gives out. The small drawings have sheets of
 * their own, on which later shapes cover earlier ones, and many are made of icons laid over each
 * other. Persons are defined once and used again in portraits and gifts, so a change of clothes
 * shows in several places. gifts brings its pictures to size 236, and onCard centres a thing
 * across a card 270 wide: for a width of 236 that leaves 17 on either side.
 */
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter } from '../../art/palette';
import { card } from '../../art/panels';
import { person } from '../../art/people';
import { GROUND, hung, PLACE, room } from '../../art/places';
import { garden } from '../../art/places/outdoors';
import { curtains, frame, window } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * The size of a whole place, by which hall sets its pillars and its carpet.
 */
const { width, height } = PLACE;

/**
 * His purple #8f5fc0 comes back in the bow of gentleman, which ties the dog to the man.
 */
export const butler = person({
  hair: 'slick',
  hairColour: '#b9bfcc',
  beard: 'moustacheTwirl',
  clothes: 'tuxedo',
  colour: '#2f3350',
  second: '#8f5fc0',
});
export const beloved = person({ hair: 'swept', hairColour: '#3a2430', clothes: 'suit', colour: '#f4f6fb', second: '#ff5f8f' });
/**
 * Used for a portrait in the hall and for the lady among the gifts, so both show the same woman.
 */
export const visitor = person({
  woman: true,
  hair: 'bun',
  hairColour: '#4a2430',
  clothes: 'fur',
  colour: '#8a5fa8',
  second: '#ffd23e',
  extras: ['sunglasses', 'earrings'],
});

/** A cloud of smoke. */
export const puff = (size: number): Picture =>
  drawing(
    200,
    200,
    each(
      [
        [62, 76, 40],
        [108, 56, 44],
        [146, 92, 40],
        [128, 140, 42],
        [72, 138, 44],
        [100, 100, 52],
      ],
      ([x, y, r]) => dot(x, y, r, '#efe6f7'),
    ) + line('M66 84Q82 62 104 74M104 132Q128 140 142 118', '#cdbce0', 8),
  ).sized(size);

/**
 * Paints one outline twice. The first pass has a stroke of 16, half of it inside the shape; the
 * second covers that inner half, so a violet rim of 8 is left around a pale bolt. boltInside keeps
 * 12 free above and 14 below, which leaves room for this rim.
 */
const flash = (height: number, way: string): Picture =>
  drawing(210, height, shape(way, '#fff6b8', 'stroke="#b9a4ff" stroke-width="16" stroke-linejoin="round"') + shape(way, '#fffbe0'));

/** Lightning from the clouds. */
export const bolt = (): Picture => flash(700, 'M120 0L60 220H104L34 430H88L20 700L168 360H112L176 180H130L190 0Z');

/** Lightning that comes in by the window: its upper end is far away. */
export const boltInside = (): Picture => flash(580, 'M108 12L72 130H98L52 290H92L56 566L154 250H112L144 108H116Z');

export const rain = (): Picture => {
  // Two numbers per drop: the first 80 place it across, the second 80 place it down. That is why
  // the second lookup below adds 80, and why 160 has to grow with the number of drops.
  const chances = scattered(160, 7);
  // A drop starts at its point and runs 14 to the left and 52 down. With chances of 0.5 and 0.5 it
  // starts at 390, 820. Starting points stay within 1640, so even the lowest drop ends at 1692,
  // inside the 1700 of the sheet.
  const drops = each(80, (i) => `M${Math.round((chances[i] ?? 0) * 780)} ${Math.round((chances[i + 80] ?? 0) * 1640)}l-14 52`);
  // The drops are joined into one path, so the opacity applies to the rain as a whole and crossing
  // drops do not add up to brighter spots.
  return drawing(780, 1700, line(drops, '#cfe0ff', 4, 'opacity=".7"'));
};

/** In front of the house, where a young lady sulks. */
export const lawn = (): Picture => garden('night');

/** The hall of the house, in plum and silver. */
export const hall = (outside: 'night' | 'day'): Picture => {
  // The carpet below is mixed from this colour, a darker rim and a lighter middle, so it follows
  // the wall from night to day without colours of its own.
  const wall = outside === 'night' ? '#8a6399' : '#c9a3d0';
  const silver = '#dfe5f0';
  // Built around its middle x: a shaft of 52 down to the ground line, a bright strip on the left,
  // a shaded one on the right, and a foot that stands out by 12 on both sides.
  const pillar = (x: number) =>
    box(x - 26, 0, 52, GROUND, 0, silver) +
    box(x - 16, 0, 9, GROUND, 0, '#ffffff') +
    box(x + 10, 0, 10, GROUND, 0, '#b9c2d6') +
    box(x - 38, GROUND - 40, 76, 40, 6, '#b9c2d6');
  // With middles at 26 and width - 26 the shafts touch the edges of the room exactly. The three
  // ovals in front share one centre and go from large to small; 330 against 304 and 70 against 58
  // leave a rim of 26 at the sides and 12 above and below. The dark mark does not depend on the
  // time of day.
  return room({
    wall,
    floor: outside === 'night' ? '#5f4570' : '#a98ab8',
    paper: 'panels',
    ground: 'tiles',
    skirting: silver,
    at: [
      hung(window(outside), 0, 180, 0.9),
      hung(curtains(0, '#5a2f78', 290, 330), 0, 176),
      hung(frame(visitor.bust('smug', 100), 120, 140, silver), -215, 210),
      hung(frame(butler.bust('bored', 100), 120, 140, silver), 215, 210),
      pillar(26),
      pillar(width - 26),
    ],
    near: [
      oval(width / 2, height / 2 + 318, 330, 70, darker(wall, 0.25)),
      oval(width / 2, height / 2 + 318, 304, 58, lighter(wall, 0.12)),
      // Where it struck.
      oval(width / 2, height / 2 + 318, 92, 20, '#2f2038', 'opacity=".45"'),
    ],
  });
};

/** What the butler has been since the storm: a dog with an eyeglass. */
export const gentleman = (size: number): Picture =>
  drawing(
    160,
    200,
    line('M116 168Q156 164 146 122', '#c98a4a', 15) +
      shape('M44 196Q34 110 80 96Q126 110 116 196Z', '#e0a35f') +
      oval(80, 160, 24, 34, '#fbe3c4') +
      oval(58, 192, 20, 9, '#fbe3c4') +
      oval(102, 192, 20, 9, '#fbe3c4') +
      inset(icon('dog-face', 126), 17, 0) +
      `<circle cx="104" cy="62" r="19" fill="#dff2ff55" stroke="#ffd23e" stroke-width="6"/>` +
      line('M118 76Q132 104 112 136', '#ffd23e', 4) +
      shape('M48 110L80 124L48 140ZM112 110L80 124L112 140Z', '#8f5fc0') +
      dot(80, 124, 8, '#b98ae0'),
  ).sized(size);

/**
 * Just the open mouth, on the same sheet of 160 by 200 as gentleman. Laid over the dog at the same
 * size it falls on his face; a change to one sheet has to be made to the other.
 */
export const gentlemanSpeaks = (size: number): Picture =>
  drawing(160, 200, shape('M66 92Q80 98 94 92Q94 116 80 117Q66 116 66 92Z', '#7a2430') + oval(80, 110, 8, 5, '#ff8a8f')).sized(size);

/** Someone who has had a dog's mind since the storm brings flowers. */
export const flowersFetched = (): Picture => layered(butler.whole('winking', 'holding'), inset(icon('bouquet', 120), 74, 142));

/** A pay slip that reaches the floor: a one with that many zeros. */
export const paySlip = (): Picture =>
  drawing(
    84,
    378,
    box(4, 0, 76, 372, 4, '#fffdf2') +
      box(4, 0, 76, 34, 4, '#8f5fc0') +
      line('M42 52V84M34 58L42 52', '#d8353a', 8) +
      each(6, (i) => `<ellipse cx="42" cy="${114 + i * 42}" rx="13" ry="16" fill="none" stroke="#d8353a" stroke-width="8"/>`),
  );

/** Three years of books on business. */
export const sharePrices = (): Picture =>
  drawing(
    130,
    150,
    line('M30 100L14 148M100 100L116 148', '#8a5a3a', 7) +
      box(4, 4, 122, 104, 8, '#b9c2d6') +
      box(11, 11, 108, 90, 4, '#ffffff') +
      line('M20 28L40 22L54 42L70 36L88 70L108 92', '#f2483f', 8) +
      line('M108 92L92 90M108 92L108 76', '#f2483f', 8),
  );

/** After one clean tile she needs an ambulance. */
export const emergency = (): Picture => drawing(150, 110, inset(icon('ambulance', 110), 0, 4) + inset(icon('broom', 70), 84, 36));

/** The powder went everywhere. */
export const powderCloud = (): Picture =>
  drawing(130, 100, inset(puff(120), 6, -14) + inset(icon('lipstick', 62), 10, 34) + inset(icon('lipstick', 56), 70, 40));

/**
 * The smaller bags come second and stand in front, with the hat on top. Their right edge is at 62
 * + 82 = 144, still within the 150 of the sheet.
 */
export const shopping = (): Picture =>
  drawing(150, 130, inset(icon('shopping-bags', 92), 0, 30) + inset(icon('shopping-bags', 82), 62, 46) + inset(icon('womans-hat', 58), 48, 0));

/**
 * The suitcase is centred across, 8 + 104 + 8 = 120, but sits low, with 12 free above and 4 below.
 */
export const departure = (): Picture => drawing(120, 120, inset(icon('luggage', 104), 8, 12));

/**
 * The pay slip as a gift, with the paper and purple head of the long paySlip. It is drawn on a
 * square of 150, as are the other gifts drawn here, so they come out equally large when brought to
 * one size.
 */
const slip = (): Picture =>
  drawing(
    150,
    150,
    box(24, 8, 102, 134, 6, '#fffdf2') +
      box(24, 8, 102, 30, 6, '#8f5fc0') +
      line('M40 58H110M40 78H92M40 98H104', '#b9a8c8', 7) +
      inset(icon('coin', 46), 84, 96),
  );
/**
 * One colour for sole and heel, so that the two shapes read as a single footprint.
 */
const MUD = '#6b4424';
/**
 * A print is a sole that begins at -10 and a heel that ends at -16, so a gap of 6 marks the arch.
 * The turn of -14 degrees points it up to the right, the way the two steps lead, from 50, 118 to
 * 102, 100.
 */
const picturedLady = (): Picture => {
  // She leaves mud wherever she goes.
  const step = (x: number, y: number) =>
    moved(x, y, shape('M-10 -11Q6 -17 26 -9Q33 0 26 9Q6 17 -10 11Z', MUD) + box(-28, -9, 12, 18, 5, MUD), 'rotate(-14)');
  // The white floor follows the portrait and covers what reaches below 82; the footprints come
  // last, or the floor would hide them. It ends at 82 + 56 = 138, flush with the inner panel.
  return drawing(
    150,
    150,
    box(10, 4, 130, 142, 10, '#ffd23e') +
      box(18, 12, 114, 126, 6, '#f3e2ff') +
      inset(visitor.bust('smug', 84), 33, 10) +
      box(18, 82, 114, 56, 0, '#ffffff') +
      step(50, 118) +
      step(102, 100),
  );
};
/**
 * Has the same frame measures as the lady's picture, so the two gifts look like a pair and differ
 * in colour and content.
 */
const picturedMan = (): Picture =>
  drawing(
    150,
    150,
    box(10, 4, 130, 142, 10, '#ff8fb0') +
      box(18, 12, 114, 126, 6, '#ffeaf1') +
      inset(beloved.bust('happy', 116), 17, 20) +
      inset(icon('red-heart', 38), 98, 8),
  );
/**
 * Dashes of 1 with gaps of 13 break the line up into a row of small beads. The chain is lowest at
 * 75, 112, and the stone begins at 104 and is painted over it, so that it seems to hang there. The
 * narrower, paler shape inside makes the facet.
 */
const necklace = (): Picture =>
  drawing(
    150,
    150,
    line('M28 22Q34 104 75 112Q116 104 122 22', '#dfe5f0', 9, 'stroke-dasharray="1 13"') +
      shape('M75 104L96 122L75 148L54 122Z', '#5fe0f0') +
      shape('M75 104L84 122L75 148L66 122Z', '#c8f8ff'),
  );

/** What the box holds, by number, with the names. */
export const gifts: readonly (readonly [Picture, string])[] = (
  [
    [slip(), '工资单'],
    [icon('handbag'), '打折包'],
    [picturedLady(), '泥脚贵妇'],
    [icon('lipstick'), '化妆品'],
    [icon('airplane'), '机票'],
    [icon('poultry-leg'), '大鸡腿'],
    [icon('broom'), '扫把'],
    [picturedMan(), '心上人'],
    [icon('books'), '商业书'],
    [icon('grapes'), '水果'],
    [icon('bouquet'), '鲜花'],
    [necklace(), '传家宝'],
  ] as const
).map(([shown, name]) => [shown.sized(236), name]);

/** What the box gives out lies on one spot: cards hide each other. */
export const onCard = (thing: Picture): Picture => drawing(270, 340, inset(card(270, 340), 0, 0) + inset(thing, (270 - thing.width) / 2, 24));

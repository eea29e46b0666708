/*
 * Draws the robot and its outfits, the customers, the boss and the showroom for a level in which a
 * bare robot is dressed to order. One table of looks feeds two paths: clothes and shoes are single
 * parts cut out of the dressed figure with trim added by hand, while the sold robots are busts of
 * the whole figure. The helpers return markup as strings joined with plus, so what comes later is
 * painted over what comes earlier, and `layered` or `drawing` makes a picture of the result. Order
 * within the tables matters, because the level's controller picks from them by number.
 */
import { boss as chief, grandfather, man, uncle, youngMan } from '../../art/cast';
import { robot } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { lighter, shaded } from '../../art/palette';
import { type Look, type Mood, type Part, type Person, person } from '../../art/people';
import { PLACE, scenery } from '../../art/places';
import type { Picture } from '../../engine';

const CYAN = '#3fc4dc';
const WHITE = '#ffffff';
/**
 * Shared by the long boots, the bow on the magic dress and the disc that bites the moon out of a
 * yellow dot. The crescent shows as one because that disc has the bow's colour.
 */
const BOOTS = '#ff5f8f';

// --- the robot, and all that it can be --------------------------------------------------------------------------------------

export const bare = person({
  woman: true,
  hair: 'bald',
  skin: '#dfe8f0',
  eyeColour: '#2fb5d8',
});

/**
 * A face brings its expression along. `mood` is not part of `Look`, since `bust` takes it as a
 * separate argument.
 */
type Version = Look & { readonly mood?: Mood };
/**
 * The position in a list is what the player chooses, counted from 1 in the controller: the wish
 * [3, 1, 2, 3] means `q_hairs[2]`, `bodys[0]`, `clothes[1]` and `shoes[2]`. Reordering a list
 * changes which answer is right, and a changed length must also go into the controller's
 * `choices`. `as const` keeps the exact entries for the fixed indexes further down, while
 * `satisfies` still checks them as looks.
 */
export const looks = {
  q_hairs: [
    { hair: 'bun', hairColour: '#c2c3cf' },
    { hair: 'fringe', rearHair: 'pigtails', hairColour: '#f08a3c' },
    { hair: 'fringe', rearHair: 'veryLong', hairColour: '#3fb8e8' },
    { hair: 'parted', rearHair: 'longStraight', hairColour: '#2b2024' },
  ],
  bodys: [
    { extras: ['redCheeks'], mood: 'delighted' },
    { extras: ['freckles'], mood: 'calm' },
    { extras: ['wrinkles', 'glasses'], mood: 'calm' },
  ],
  clothes: [
    { clothes: 'sundress', colour: '#ffffff', second: '#bfe0f5' },
    { clothes: 'dress', colour: '#3f5fd0', second: '#ffd23e' },
    { clothes: 'qipao', colour: '#d8353a', second: '#ffd23e' },
    { clothes: 'dress', colour: '#ff9fd0', second: '#8fd86a' },
  ],
  shoes: [
    { shoes: ['embroidered', '#d8353a'] },
    { shoes: ['sneakers', '#ffffff'] },
    { shoes: ['longBoots', BOOTS] },
    { shoes: ['bunnies', '#ff9fd0'] },
  ],
} as const satisfies Record<string, readonly Version[]>;

/**
 * Cuts one part out of the robot with the given look and insets it at the origin, so that shapes
 * drawn by hand around it can use the figure's own coordinates. The cast takes it for granted that
 * the part exists for that look.
 */
const piece = (part: Part, look: Look = {}): string => inset(bare.with(look).piece(part) as Picture, 0, 0);

const bolt = (x: number, y: number): string => dot(x, y, 4, '#8fa3b5') + line(`M${x - 2} ${y - 2}L${x + 2} ${y + 2}`, '#5a6a80', 1.6);
/** All panels and joints, with a lamp that says that it works. */
export const metalBody = (): Picture =>
  layered(
    piece('body') +
      // Dark up to the knees, so that white shoes show.
      piece('socks', { socks: ['kneeHigh', '#8a9eb2'] }) +
      shape(
        'M110 208Q130 213 150 208Q167 212 168 236Q162 258 164 272Q169 288 171 314Q130 322 89 314Q91 288 96 272Q98 258 92 236Q93 212 110 208Z',
        '#b9c8d6',
      ) +
      shape('M96 272Q130 280 164 272Q169 288 171 314Q130 322 89 314Q91 288 96 272Z', '#93a7ba') +
      line('M96 272Q130 280 164 272M130 280V316', '#73889c', 3.5) +
      box(106, 240, 48, 24, 6, '#24465c') +
      line('M112 252H122L126 245L132 259L136 252H148', CYAN, 3) +
      each([102, 158], (x) => bolt(x, 228) + bolt(x, 296)) +
      // Elbows and knees.
      line('M70 246L80 256M190 246L180 256M103 330H121M138 330H157', '#93a7ba', 6),
  );

/**
 * Four tips at distance `r`, with notches between them at 0.3 of it both ways: for `r` = 10 the
 * tips lie 10 from the centre and the notches 3 across and 3 up or down.
 */
const star = (x: number, y: number, r: number, colour: string): string =>
  shape(
    `M${x} ${y - r}L${x + r * 0.3} ${y - r * 0.3}L${x + r} ${y}L${x + r * 0.3} ${y + r * 0.3}L${x} ${y + r}L${x - r * 0.3} ${y + r * 0.3}L${x - r} ${y}L${x - r * 0.3} ${y - r * 0.3}Z`,
    colour,
  );
/** Stars on the skirt, and the moon on the breast. */
const magic =
  line('M84 313Q130 329 176 313', '#ffd23e', 6) +
  each(
    [
      [100, 296, 8],
      [122, 306, 6],
      [142, 290, 9],
      [162, 302, 7],
      [108, 252, 5],
      [154, 250, 5],
    ],
    ([x, y, r]) => star(x, y, r, '#fff2b0'),
  ) +
  shape('M130 234L104 222Q100 236 104 250ZM130 234L156 222Q160 236 156 250Z', BOOTS) +
  dot(130, 235, 12, '#ffd23e') +
  dot(135, 231, 9, BOOTS);
/**
 * Five copies of one petal above the centre, turned about it in steps of 72 degrees. For `r` = 8
 * the petals have a radius of 6.4 and sit 8 out, so they overlap, and the yellow heart of 5.6
 * comes last to cover where they meet.
 */
const blossom = (x: number, y: number, r: number, colour: string): string =>
  each([0, 72, 144, 216, 288], (a) => `<circle cx="${x}" cy="${y - r}" r="${r * 0.8}" fill="${colour}" transform="rotate(${a} ${x} ${y})"/>`) +
  dot(x, y, r * 0.7, '#ffd23e');
/** A hem of petals, and flowers all over. */
const flowers =
  each([84, 107, 130, 153, 176], (x) => oval(x, 318 - Math.abs(x - 130) * 0.1, 14, 17, '#ff6fb4') + line(`M${x} 308V324`, '#ffb8dc', 3)) +
  each([108, 124, 140, 156], (x, i) => oval(x - 2, 214 + (i % 3 ? 5 : 0), 11, 6, '#6fc45a', `transform="rotate(${i < 2 ? 20 : -20} ${x} 216)"`)) +
  blossom(130, 268, 8, WHITE) +
  blossom(104, 288, 6, '#fff0a8') +
  blossom(154, 290, 6, WHITE) +
  blossom(112, 242, 5, WHITE) +
  blossom(150, 240, 5, '#fff0a8');

/** The qipao is cut for people; a robot's hips are wider. */
const hips = shape('M91 276Q86 304 92 335Q130 348 168 335Q174 304 169 276Z', '#d8353a');

/**
 * Additions by position in `looks.clothes`: the hips go under the qipao at 2, the magic over the
 * dress at 1 and the flowers over the dress at 3. Both lists must keep the order and length of the
 * clothes, or a trim lands on the wrong garment.
 */
const below = ['', '', hips, ''];
const above = ['', magic, '', flowers];
export const clothes = (): Picture[] => looks.clothes.map((look, i) => layered(below[i] + piece('clothes', look) + above[i]));
/** The boots go on above the knee. */
export const shoes = (): Picture[] =>
  looks.shoes.map((look, i) =>
    layered(piece('shoes', look) + (i === 2 ? line('M112 306V344M148 306V344', BOOTS, 25) + line('M101 300H123M137 300H159', '#ffc2d6', 9) : '')),
  );

// --- people ---------------------------------------------------------------------------------------------------------------------

export const boss = chief.with({ hair: 'bald', colour: '#2f8fa8', second: '#ffd23e' });
/**
 * The moods stand in the order neutral, unhappy, satisfied, and the customers in the order in
 * which they come. For the third one, tears are the happy ending.
 */
const customers: readonly (readonly [Person, Mood, Mood, Mood])[] = [
  [youngMan.with({ extras: ['glasses'], hat: 'headphones', hatColour: '#ff5f8f' }), 'happy', 'scared', 'delighted'],
  [
    grandfather.with({ clothes: 'suit', colour: '#6b4f7a', hat: 'fedora', hatColour: '#4a3a5a', beard: 'moustacheTwirl' }),
    'calm',
    'suspicious',
    'happy',
  ],
  [uncle.with({ clothes: 'shirt', colour: '#f4ecd6' }), 'shy', 'sad', 'crying'],
  [man.with({ hat: 'flower', hatColour: '#ff8fb0', clothes: 'jumper', colour: '#8fd86a', beard: 'fullBeard' }), 'happy', 'shocked', 'delighted'],
];
/**
 * Flattened to three pictures per customer, which the controller finds at 3 * customer + mood: the
 * third customer (2) when unhappy (1) is picture 7, his sad one.
 */
export const faces = (): Picture[] => customers.flatMap(([who, ...moods]) => moods.map((mood) => who.whole(mood)));
/**
 * One open mouth per customer, in the same order, whatever his mood.
 */
export const mouths = (): Picture[] => customers.map(([who]) => who.mouth());

/** The boss with a hairstyle of the robot's. */
export const styledBoss = boss.with(looks.q_hairs[1]);

/** What the first three customers took home, in the windows of those that were waiting. */
export const sold = (): Picture[] =>
  (
    [
      [2, 0, 1],
      [0, 2, 2],
      [3, 1, 0],
    ] as const
  ).map(([hair, face, clothes]) => {
    // The mood is taken out here, so that only real parts of a look are merged below.
    const { mood, ...head } = looks.bodys[face];
    // The three choices set different fields, so none of them overwrites another. The numbers
    // above are the first three customers' wishes counted from 0, without the shoes, which a bust
    // does not need.
    const dressed = bare.with({ ...looks.q_hairs[hair], ...head, ...looks.clothes[clothes] });
    // As large as a window of the showroom, so it covers the waiting robot completely. The red
    // strip at the bottom, from 118 to 150, is the ground for the "sold" tag.
    return drawing(104, 150, box(0, 0, 104, 150, 14, '#fff0b8') + inset(dressed.bust(mood, 100), 2, 18) + box(0, 118, 104, 32, 8, '#e8505b'));
  });

/** A vacuum cleaner that somebody has made up. */
export const vacuum = (): Picture =>
  drawing(
    230,
    150,
    oval(115, 92, 112, 54, '#5a6a80') +
      oval(115, 78, 112, 54, '#f4f8fb') +
      oval(115, 76, 94, 42, '#dbe8f0') +
      each(
        [76, 154],
        (x) =>
          oval(x, 58, 22, 12, '#b58cf0') +
          dot(x, 66, 12, WHITE) +
          dot(x, 67, 7, '#2b2633') +
          line(`M${x - 16} 56L${x - 24} 46M${x} 50V38M${x + 16} 56L${x + 24} 46`, '#2b2633', 4) +
          oval(x + (x < 115 ? -20 : 20), 86, 12, 7, '#ff9fb8'),
      ) +
      shape('M92 92Q104 82 115 90Q126 82 138 92Q115 116 92 92Z', '#e0203f'),
  );

// --- the showroom -----------------------------------------------------------------------------------------------------------------

const [middle, top] = [PLACE.width / 2, PLACE.height / 2];
/** Where the floor begins. */
export const FLOOR = -110;

/**
 * `FLOOR` counts upwards from the middle of the place, but a drawing counts downwards from its top
 * edge, so a height h is drawn at `top - h`, and the floor begins 110 below the middle. The
 * windows have their centre at `top - 424 + 75`, which is 349 above the middle; the sold robots
 * are placed at that height and at the same three offsets. The floor lines spread from 90 apart at
 * its edge to 250 at 1700, which gives depth.
 */
export const showroom = (): Picture =>
  scenery(
    box(0, 0, PLACE.width, top - FLOOR, 0, '#eefafc') +
      each(5, (i) => box(i * 160 + 4, 0, 76, top - FLOOR, 0, '#e2f5f9')) +
      box(0, top - 452, PLACE.width, 14, 0, CYAN) +
      // Robots that are waiting for a face.
      each(
        [-60, 60, 176],
        (x, i) =>
          box(middle + x - 52, top - 424, 104, 150, 14, '#cfeef5') +
          inset(robot.bust(i === 1 ? 'sleeping' : 'calm', 96), middle + x - 48, top - 410) +
          box(middle + x - 52, top - 304, 104, 30, 8, CYAN),
      ) +
      box(0, top - FLOOR, PLACE.width, 1000, 0, '#cfe3ea') +
      box(0, top - FLOOR, PLACE.width, 10, 0, shaded('#cfe3ea', 0.2)) +
      line(
        each([-3, -2, -1, 0, 1, 2, 3], (i) => `M${middle + i * 90} ${top - FLOOR + 10}L${middle + i * 250} 1700`),
        lighter('#cfe3ea', 0.4),
        5,
      ),
  );
/**
 * The darker oval lies 12 lower than the bright one, and the strip that stays visible is the
 * thickness of the stand.
 */
export const stand = (): Picture =>
  drawing(260, 84, oval(130, 50, 128, 32, shaded(CYAN, 0.2)) + oval(130, 38, 128, 32, CYAN) + oval(130, 36, 112, 26, '#1f6f86'));

export const cabinet = (): Picture =>
  drawing(150, 240, box(0, 0, 150, 240, 8, '#8fb0bf') + box(12, 12, 126, 216, 4, '#56707e') + box(12, 150, 126, 10, 0, '#a9c4d0'));
/**
 * Has the cabinet's size of 150 by 240, so that when closed it hides all that is inside.
 */
export const cabinetDoor = (): Picture =>
  drawing(
    150,
    240,
    box(0, 0, 150, 240, 8, '#b9d8e4') +
      box(14, 14, 122, 212, 6, '#d3e9f1') +
      dot(126, 124, 8, '#56707e') +
      line('M30 40L70 40M30 58L54 58', WHITE, 7),
  );
/**
 * The weave comes after the flowers and covers their lower halves, so they seem to stick out of
 * the basket.
 */
export const basket = (): Picture =>
  drawing(
    110,
    120,
    line('M20 70Q55 -14 90 70', '#b9803f', 8) +
      each(
        [26, 46, 66, 84],
        (x, i) => dot(x, 60 - (i % 2) * 10, 14, ['#ff7fa8', '#ffd23e', '#c58cf0', '#ff8f5a'][i] as string) + dot(x, 60 - (i % 2) * 10, 5, WHITE),
      ) +
      shape('M10 66H100L88 116H22Z', '#d8a05a') +
      line('M14 82H96M18 98H92M40 66L44 116M70 66L66 116', '#b07c3c', 4),
  );
/**
 * The ruled lines are 38 apart, the same step as the notes written over them. The first, at 84, is
 * 41 above the middle of the page, and the first note is centred at 52, just above it.
 */
export const notebook = (): Picture =>
  drawing(
    240,
    250,
    box(6, 14, 228, 232, 10, '#fff8dc') +
      box(6, 14, 228, 30, 10, CYAN) +
      each([40, 90, 140, 190], (x) => line(`M${x} 2V28`, '#5a6a80', 7)) +
      line(
        each([84, 122, 160, 198, 236], (y) => `M22 ${y}H218`),
        '#e8d9b0',
        3,
      ),
  );
/**
 * -1 points left and 1 points right. The thick stroke with round joins softens the corners.
 */
export const arrow = (way: -1 | 1): Picture =>
  drawing(
    70,
    70,
    shape(way > 0 ? 'M22 12L54 35L22 58Z' : 'M48 12L16 35L48 58Z', '#ffffff', 'stroke="#ffffff" stroke-width="8" stroke-linejoin="round"'),
  );

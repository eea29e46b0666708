/*
 * Draws two girls in the many states they pass through, the boys around them, the places where it
 * happens and the gifts with their captions. Each girl is described once, and a table of named
 * versions lays a different look, mood and pose over that description. Looks shared by several
 * versions are kept as constants and extended where something is added, such as a belly. Most
 * other things are simple shapes or icons, sized and tinted for their use.
 */
import { boy as pupil, youngMan } from '../../art/cast';
import { box, dot, drawing, each, inset, line, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { type Look, type Mood, type PoseName, person } from '../../art/people';
import { halves, hung, room, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { classroom } from '../../art/places/town';
import { schoolDesk } from '../../art/things/school';
import { dressingTable } from '../../art/things/tables';
import { standingMirror, wallMirror, window } from '../../art/things/wall';
import { tinted } from '../../art/treatments';
import type { Picture } from '../../engine';

/**
 * Set as a skin colour in single versions only. Both girls are fair by default, so a version
 * without a skin of its own goes back to FAIR.
 */
const BURNT = '#ee8d70';
const FAIR = '#fbdcc4';
const FRECKLED = ['freckles'] as const;

// --- two girls, and all that becomes of them ----------------------------------------------------------------------------------

export const heroine = person({ woman: true, hair: 'fringe', rearHair: 'longStraight', clothes: 'school', colour: '#6fa8e0', skin: FAIR });
/**
 * Wears the same kind of clothes as the heroine, so hair and colour are what tell the two apart.
 */
export const rival = person({
  woman: true,
  hair: 'swept',
  rearHair: 'longWavy',
  hairColour: '#7a2f34',
  clothes: 'school',
  colour: '#c8405a',
  skin: FAIR,
});
/**
 * Changes the hair along with the clothes, so each version that spreads it gets the ponytail too.
 */
const sporty: Look = { clothes: 'tracksuit', colour: '#8fc7f0', second: '#ffffff', rearHair: 'ponytail', hair: 'swept' };
/**
 * Carries the burnt skin, the freckles and the heavy make-up, so the versions built on it keep
 * them without naming them again.
 */
const gown: Look = { clothes: 'gown', colour: '#d8203a', second: '#ffd23e', makeUp: 'clown', skin: BURNT, extras: FRECKLED };

/**
 * Pose and thing may be left out. A thing comes last, so it can only be given together with a
 * pose, here holding.
 */
type Version = readonly [name: string, look: Look, mood: Mood, pose?: PoseName, thing?: Picture];
/**
 * Takes the girl first and then one version, so that the result can be passed straight to map.
 * Each version starts again from the girl as first described and not from the row before it, so
 * anything that should last has to be repeated in each row.
 */
const draw =
  (she: typeof heroine) =>
  ([name, look, mood, pose, thing]: Version): readonly [string, Picture] => [name, she.with(look).whole(mood, pose, thing)];

/**
 * Her skin heals over the first three rows: plain is burnt and freckled, fair keeps only the
 * freckles, and smooth passes an empty look and so has neither. The later rows name no skin and
 * stay that way. The cast makes the rows tuples, which draw takes apart by position.
 */
export const heroines = (): (readonly [string, Picture])[] =>
  (
    [
      ['plain', { skin: BURNT, extras: FRECKLED }, 'sad'],
      ['fair', { extras: FRECKLED }, 'happy', 'cheering'],
      ['smooth', {}, 'happy'],
      ['reads', {}, 'calm', 'holding', icon('open-book', 100)],
      ['sporty', sporty, 'happy', 'handsOnHips'],
      ['plans', sporty, 'shocked', 'holding', icon('clipboard', 90)],
      ['salad', sporty, 'sick', 'holding', icon('green-salad', 90)],
      [
        'lovely',
        { clothes: 'cocktail', colour: '#8fd0ff', second: '#ffffff', hat: 'flower', hatColour: '#ffffff', makeUp: 'light' },
        'delighted',
        'modelling',
      ],
      ['snacks', { ...sporty }, 'delighted', 'holding', icon('french-fries', 90)],
      ['round', { ...sporty, belly: true }, 'shocked', 'gasping'],
    ] as readonly Version[]
  ).map(draw(heroine));
/**
 * Goes the other way from the heroine's table: from burnt onwards each row has the burnt skin, the
 * freckles and the heavy make-up, first written out and then through gown.
 */
export const rivals = (): (readonly [string, Picture])[] =>
  (
    [
      ['pretty', {}, 'smug', 'handsOnHips'],
      ['painted', { makeUp: 'clown' }, 'smug', 'modelling'],
      ['burnt', { makeUp: 'clown', skin: BURNT, extras: FRECKLED }, 'hurt'],
      ['letter', { makeUp: 'clown', skin: BURNT, extras: FRECKLED }, 'kissing', 'holding', icon('love-letter', 80)],
      ['gown', gown, 'smug', 'modelling'],
      ['salad', gown, 'sick', 'holding', icon('green-salad', 90)],
      ['snacks', { ...gown, belly: true }, 'delighted', 'holding', icon('popcorn', 90)],
      ['round', { ...gown, belly: true }, 'dizzy', 'handOnHeart'],
    ] as readonly Version[]
  ).map(draw(rival));
/**
 * Leaves out the hoop, which is a picture of its own and can therefore move separately from her.
 */
export const hooping = (): Picture => heroine.with(sporty).whole('dizzy', 'cheering');
/**
 * Half the stroke lies outside the ellipse, so it reaches 96 + 7 = 103 of the 105 to each side and
 * 30 + 7 = 37 of the 40 up and down. A thicker stroke would be cut off.
 */
export const hoop = (): Picture =>
  drawing(210, 80, `<ellipse cx="105" cy="40" rx="96" ry="30" fill="none" stroke="#ff7fa8" stroke-width="14" stroke-dasharray="28 14"/>`);
export const skipping = (): Picture => rival.with(gown).whole('hurt', 'cheering');
/**
 * Tall enough to go round a whole figure. With half its stroke it reaches 120 of the 125 sideways
 * and 184 of the 190 upwards.
 */
export const rope = (): Picture => drawing(250, 380, `<ellipse cx="125" cy="190" rx="116" ry="180" fill="none" stroke="#ffd23e" stroke-width="8"/>`);

export const date = youngMan.with({ clothes: 'suit', colour: '#4a4f6b', second: '#ffd23e' });
export const prince = person({ hair: 'slick', clothes: 'royal', colour: '#f4f8ff', second: '#ffd23e', hat: 'crown', hatColour: '#ffd23e' });
/**
 * Both start from the same boy, and hair, colour and glasses keep them from looking like twins.
 */
export const mates = [
  pupil.with({ clothes: 'school', hair: 'spiky' }),
  pupil.with({ clothes: 'school', colour: '#4f9a6b', extras: ['glasses'] }),
] as const;

// --- where it happens -------------------------------------------------------------------------------------------------------------

export const dressingRooms = (): Picture =>
  halves(
    room({
      wall: '#bfe0f8',
      floor: '#d8e6ee',
      paper: 'dots',
      at: [hung(window('dusk'), -90, 270, 0.8)],
      furniture: [stood(dressingTable('#8fc7f0'), 100, 0.8)],
      near: [stood(rug('#9fd0f5', 340), 0, 1, -330)],
    }),
    room({
      wall: '#8f2438',
      floor: '#5a1f2c',
      paper: 'stripes',
      at: [hung(wallMirror('#ffc860'), 90, 270, 0.9)],
      furniture: [stood(standingMirror('#c8963c'), -110, 0.8)],
      near: [stood(rug('#d8405a', 340), 0, 1, -330)],
    }),
  );
export const lesson = (): Picture => classroom();
export const desk = (): Picture => schoolDesk('#d8a468');
/**
 * The mirror ball hangs in the middle, and the four lit windows leave a gap there, from -125 to
 * 125, that is twice as wide as the spaces on either side.
 */
export const ballroom = (): Picture =>
  room({
    wall: '#3f4f8f',
    floor: '#c9b5e0',
    ground: 'tiles',
    paper: 'panels',
    at: [
      hung(icon('mirror-ball', 120), 0, 380),
      ...[-250, -125, 125, 250].map((x) =>
        hung(drawing(70, 170, box(0, 0, 70, 170, 34, '#ffe9a8') + line('M35 0V170M0 70H70', '#c8963c', 6)), x, 190),
      ),
    ],
  });
/**
 * Twelve rays at 30 degrees each make the full circle. They all start at the centre, and the disc
 * painted last covers their inner 42, so about 29 of each ray's 71 remains in sight.
 */
export const sun = (): Picture =>
  drawing(150, 150, each(12, (i) => `<path d="M75 75L66 4H84Z" fill="#ffb52e" transform="rotate(${i * 30} 75 75)"/>`) + dot(75, 75, 42, '#ffd23e'));

/**
 * The cap is painted first and the body overlaps it by 4, so no gap shows between them. The label
 * is 40 wide and starts at 20, which centres it on the 80.
 */
const tube = (colour: string, more: Picture) =>
  drawing(80, 130, box(22, 100, 36, 26, 6, '#ffffff') + box(10, 6, 60, 98, 10, colour) + inset(more, 20, 34, 40));
const redDress = () =>
  drawing(96, 110, shape('M30 6V20L34 48L8 102Q48 112 88 102L62 48L66 20V6H58V20Q48 28 38 20V6Z', '#e0283e') + box(32, 44, 32, 8, 3, '#ffc83e'));
/**
 * Pairs each picture with its caption, so a gift cannot lose its name when the list is reordered.
 * The hoop is drawn round here, as if seen from the front, while hoop draws it flat for wearing.
 */
export const gifts = (): (readonly [Picture, string])[] => [
  [tube('#ffd23e', icon('sun', 40)), '防晒霜'],
  [icon('lipstick', 96), '化妆品'],
  [tube('#8fd3e8', icon('droplet', 40)), '护肤品'],
  [sun(), '太阳'],
  [icon('books', 96), '书本'],
  [icon('love-letter', 96), '情书'],
  [tinted(icon('running-shirt', 96), '#5fb0f0', 0.75), '运动服'],
  [redDress(), '红裙'],
  [icon('clipboard', 96), '课程表'],
  [icon('admission-tickets', 96), '电影票'],
  [icon('green-salad', 96), '沙拉'],
  [icon('knot', 96), '跳绳'],
  [drawing(110, 110, `<circle cx="55" cy="55" r="44" fill="none" stroke="#ff7fa8" stroke-width="14" stroke-dasharray="24 14"/>`), '呼啦圈'],
  [icon('french-fries', 96), '零食'],
];

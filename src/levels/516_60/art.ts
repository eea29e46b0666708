/*
 * Draws the figures, goods and backdrops for a story of a grandmother who trades her old things
 * for new ones while her heirs look on. Two persons stand for her, one before the elixir and one
 * after, and most pictures of her are variations of these. Small drawings such as the buns are
 * composed into goods, whose pairs put the wanted thing first and the old one second. Where both
 * of her versions are offered in a list, the old one is at 0 and the young one at 1.
 */
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { type Look, type Mood, type Person, person } from '../../art/people';
import { PLACE, scenery, stood } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import { tree } from '../../art/things/city';
import { alone } from '../../art/worn';
import type { Picture } from '../../engine';

const { width, height } = PLACE;

/**
 * Kept apart from the person made of it because goods spreads it once more to draw the coat on its
 * own, in the colours that warmCoat uses.
 */
const old: Look = {
  woman: true,
  hair: 'bun',
  hairColour: '#d9d6dc',
  skin: '#f0c6a2',
  clothes: 'blouse',
  colour: '#8a8fa3',
  second: '#5f6478',
  extras: ['wrinkles', 'glasses'],
};
const grandmother = person(old);
/** She after the elixir: sixty years younger, and in fuchsia. */
const renewed = person({
  woman: true,
  hair: 'swept',
  rearHair: 'longWavy',
  hairColour: '#f3e3ee',
  clothes: 'cocktail',
  colour: '#e0258a',
  second: '#ffd23e',
  makeUp: 'evening',
  extras: ['earrings'],
});

/** With a broomstick in place of one leg. */
const onStick = (who: Person): Picture => {
  // The pose has to remain standing: the clip below cuts at fixed coordinates, and another pose
  // would put the legs elsewhere.
  const whole = who.whole('bored', 'standing');
  // The clip keeps the full width down to 322 and below that only what lies left of 130, which
  // removes one leg. The stick starts at 300 and is painted first, so the body covers its top 22
  // units and it seems to come out from under the clothes.
  return layered(
    line('M151 300V364', '#b9824c', 11) +
      line('M147 330h8M147 338h8', '#e8d9b8', 4) +
      `<defs><clipPath id="leg"><path d="M0 0H260V322H130V380H0Z"/></clipPath></defs><g clip-path="url(#leg)">${inset(whole, 0, 0)}</g>`,
  );
};
export const oldClothes = (): Picture => onStick(grandmother);
export const warmCoat = (): Picture => onStick(grandmother.with({ clothes: 'coat', colour: '#6a7f4a', second: '#3f4f34', hat: null }));
export const youth = (): Picture => renewed.whole('smug', 'standing');
/**
 * Takes the clothes alone, in the same pose as youth, so that the fur matches her figure there.
 * The same colours return in goods and in dressed; change them together, or the coat she chose
 * differs from the one she wears.
 */
export const fur = (): Picture => renewed.with({ clothes: 'fur', colour: '#7a4f3c', second: '#2b2430' }).piece('clothes', 'standing') as Picture;
export const heels = (): Picture => renewed.with({ shoes: ['pumps', '#e8202f'] }).piece('shoes', 'standing') as Picture;
export const oldFace = (mood: Mood): Picture => grandmother.head(mood);
export const youngFace = (mood: Mood): Picture => renewed.head(mood);
/** Of the old one, and of the young. */
export const mouths = (): Picture[] => [grandmother.mouth(), renewed.mouth()];

/** Of steel, with a spring for dancing. It hides the broomstick. */
export const steelLeg = (): Picture =>
  drawing(
    60,
    100,
    box(17, 20, 20, 60, 4, '#b5c2d2') +
      box(14, 0, 26, 28, 8, '#dfe6ef') +
      line('M14 40L40 48L14 56L40 64', '#ff5fa8', 7) +
      dot(27, 30, 9, '#5fc0f0') +
      shape('M14 68H42Q56 74 56 90H14Z', '#8b99ad') +
      box(12, 86, 46, 8, 4, '#ff5fa8'),
  );

export const youngMan = person({ hair: 'undercut', hairColour: '#3a2a3f', clothes: 'shirt', colour: '#ffffff', second: '#ff9fc8' });
/**
 * He appears as a bust in the frame of grandfatherAt, where a mood of null shows the back of the
 * picture instead. The bust is 110 wide in an opening of 92 and starts at -9, so the nested svg
 * trims 9 on either side.
 */
const grandfather = person({ hair: 'balding', hairColour: '#c9c6cc', clothes: 'jacket', colour: '#4a5568', beard: 'chin', extras: ['wrinkles'] });

/** He looks down from the wall; on the back somebody has counted money. */
export const grandfatherAt = (mood: Mood | null): Picture =>
  drawing(
    120,
    140,
    line('M20 22L60 2L100 22', '#8a5a3c', 4) +
      box(4, 20, 112, 118, 6, '#3a2e34') +
      (mood
        ? `${box(14, 30, 92, 98, 3, '#dfe3e6')}<svg x="14" y="30" width="92" height="98">${inset(grandfather.bust(mood), -9, 2, 110)}</svg>`
        : box(14, 30, 92, 98, 3, '#c99a68') +
          line('M14 80H106M60 30V128', '#a87a4c', 5) +
          box(36, 62, 48, 36, 3, '#fff6d8') +
          line('M44 74H76M44 86H66', '#c9a878', 4)),
  );

const son = person({ hair: 'sideCombed', clothes: 'shirt', colour: '#8fb8d8', second: '#3a4668', extras: ['squareGlasses'] });
const wife = person({ woman: true, hair: 'curls', hairColour: '#7a3a2c', clothes: 'blouse', colour: '#7fbf6a', second: '#3a4668' });
/**
 * The order is the index into each row of heirs: heirs[0][i] is the son and heirs[1][i] the wife,
 * both in moods[i]. Inserting a mood in the middle shifts those after it.
 */
const moods = ['smug', 'suspicious', 'shocked', 'angry', 'scared', 'sad', 'hurt', 'crying', 'dizzy', 'delighted'] as const;
/**
 * Twenty busts, drawn once when the module loads, unlike the pictures that are functions and are
 * drawn on each call.
 */
export const heirs = [son, wife].map((who) => moods.map((mood) => who.bust(mood, 190)));

/** The wall that heirs look over. */
export const WALL = 235;
/**
 * WALL counts up from the middle of the level, this counts down from the top of the drawing.
 */
const wallTop = height / 2 - WALL;

/**
 * The round tiles have their centres at 24, and the ledge painted over them ends there, so just
 * their lower halves hang out. They are 38 wide in steps of 40, and the nineteen of them reach
 * from 0 to 720. The cracks start between 90 and 310, below the tiles.
 */
export const wall = (): Picture =>
  drawing(
    width,
    width,
    box(0, 20, width, width, 0, '#fbf8f0') +
      each(19, (i) => dot(i * 40, 24, 19, i % 2 ? '#5a6478' : '#6b768c')) +
      box(0, 0, width, 24, 4, '#4a5366') +
      each(scattered(9, 4), (chance, i) => line(`M${30 + i * 78} ${90 + chance * 220}h${20 + chance * 30}`, '#e9e2d2', 7)) +
      each(4, (i) => inset(icon('ear-of-corn'), 636 + (i % 2) * 22, 54 + i * 38, 50)) +
      line('M672 30V200', '#a8703f', 4) +
      each(4, (i) => inset(icon('hot-pepper'), 4 + (i % 2) * 16, 160 + i * 26, 40)),
  );

/**
 * The tree stands at 130, which is 105 below the top of the wall, and the box painted after it
 * hides the trunk up to there. That box has the same colour as the plaster in wall, so the two
 * join without a seam.
 */
export const sky = (): Picture => scenery(skyAt('day') + stood(tree('#f0a04a'), -285, 1.5, 130) + box(0, wallTop, width, height, 0, '#fbf8f0'));

/**
 * Returns bare markup, not a picture, with everything placed relative to x and y; dried supplies
 * the canvas. The cord is 130 long and the four turnips follow in steps of 30, so called with 8
 * and 18 they fill 22 to 132 across.
 */
const turnips = (x: number, y: number): string =>
  line(`M${x} ${y}q60 22 130 0`, '#a8703f', 4) +
  each(
    4,
    (i) =>
      shape(`M${x + 14 + i * 30} ${y + 12}q12 -6 20 0q4 26 -10 46q-14 -20 -10 -46Z`, '#ffffff', 'stroke="#d5e3c0" stroke-width="3"') +
      line(`M${x + 24 + i * 30} ${y + 10}l-6 -14m6 14l6 -14`, '#6fb84f', 5),
  );

/** An ice bag on the brow, and the thermometer that nobody takes out. */
export const fever = (): Picture =>
  drawing(
    160,
    130,
    line('M96 98L140 76', '#ffffff', 11) +
      line('M100 96L128 82', '#ee3a36', 5) +
      shape('M40 40Q30 8 62 12Q80 -4 98 12Q130 8 120 40Q80 52 40 40Z', '#7fc4ee') +
      shape('M52 32Q52 18 68 20', 'none', 'stroke="#ffffff" stroke-width="6" stroke-linecap="round"') +
      box(70, 0, 20, 12, 4, '#ee4a5c'),
  );

/**
 * The legs go first so that the body covers their upper ends, and the eye last so that it stays on
 * top of the head.
 */
const hen = (): Picture =>
  drawing(
    120,
    110,
    line('M48 86V104M66 86V104M40 105H54M58 105H72', '#e8902c', 4.5) +
      shape(
        'M4 34Q14 22 22 40Q46 58 68 46Q72 22 88 20Q104 22 104 40Q102 62 94 74Q82 94 54 93Q20 90 12 64Q8 50 4 34Z',
        '#fffaf0',
        'stroke="#d9c6a6" stroke-width="3"',
      ) +
      shape('M30 60Q52 48 70 62Q62 82 44 80Q32 76 30 60Z', '#f0dcbc') +
      shape('M76 22Q70 8 80 10Q82 0 89 8Q98 2 97 21Z', '#e8403f') +
      shape('M103 34L117 40L103 45Z', '#ffb02c') +
      oval(101, 51, 4.5, 7, '#e8403f') +
      dot(92, 34, 3.2, '#3a2430'),
  );

/** Packed earth, hens, and all that she has worked at. */
export const ground = (): Picture =>
  drawing(
    width,
    1000,
    box(0, 0, width, 1000, 0, '#dccaa4') +
      box(0, 0, width, 10, 0, '#b9a57c') +
      each(scattered(20, 6), (chance, i) => oval(20 + chance * 680, 40 + i * 34, 12, 4, '#c9b488')) +
      // A mill that she has turned for fifty years.
      oval(628, 92, 88, 30, '#b39f78') +
      box(556, 44, 144, 44, 20, '#8f99a8') +
      oval(628, 44, 72, 22, '#b5bfcc') +
      box(582, 6, 92, 36, 16, '#9aa5b4') +
      oval(628, 8, 46, 15, '#c9d2dd') +
      line('M668 16L712 2', '#a8703f', 11) +
      // Further to the front than anybody stands.
      inset(hen(), 10, 164) +
      inset(icon('hatching-chick'), 82, 276, 44) +
      inset(icon('front-facing-baby-chick'), 34, 280, 36),
  );
export const dried = (): Picture => drawing(150, 90, turnips(8, 18));

/**
 * Drawn lying straight and then tilted as one group by 24 degrees about the centre of the canvas,
 * which keeps the coordinates inside simple.
 */
const mat = (): Picture =>
  drawing(
    130,
    130,
    `<g transform="rotate(-24 65 65)">${box(8, 34, 114, 62, 30, '#e0b868')}${line('M24 40V90M40 36V94M56 34V96M72 34V96M88 36V94', '#b98a3c', 4)}${oval(108, 65, 13, 30, '#c99a4a')}${oval(108, 65, 6, 15, '#8a6228')}</g>`,
  );
const stick = (): Picture => drawing(130, 130, line('M44 122L74 34Q82 10 100 20Q112 30 100 44', '#a8693c', 13) + line('M50 104L72 40', '#d39a62', 4));
/** In porcelain, on a lotus. */
const bodhisattva = (): Picture =>
  drawing(
    130,
    140,
    dot(65, 42, 40, '#ffc83d') +
      dot(65, 42, 33, '#fff0b8') +
      shape('M65 10Q97 12 92 54Q112 74 112 112H18Q18 74 38 54Q33 12 65 10Z', '#ffffff', 'stroke="#c3b8d0" stroke-width="3"') +
      oval(65, 43, 18, 21, '#f6d2b0') +
      shape('M46 40Q46 20 65 20Q84 20 84 40Q74 28 65 27Q56 28 46 40Z', '#3a2a33') +
      line('M54 44q4 3 8 0M68 44q4 3 8 0', '#3a2a33', 2.6) +
      line('M61 54q4 3 8 0', '#d0504a', 2.6) +
      dot(65, 34, 2.6, '#e0302c') +
      line('M40 74Q44 96 60 94M90 74Q86 96 70 94', '#c3b8d0', 3.5) +
      shape('M65 68Q76 82 73 98H57Q54 82 65 68Z', '#f6d2b0') +
      line('M65 72V96', '#d9a582', 2.5) +
      each([16, 40, 65, 90, 114], (x, i) => shape(`M${x} 98Q${x + 20} 116 ${x} 132Q${x - 20} 116 ${x} 98Z`, i % 2 ? '#ff8fb8' : '#ffb9d3')) +
      box(14, 126, 102, 12, 6, '#c9557f'),
  );
const feast = (): Picture =>
  drawing(
    150,
    130,
    oval(75, 96, 72, 28, '#ffffff') +
      oval(75, 92, 60, 20, '#dff2fa') +
      inset(icon('lobster'), 24, 0, 100) +
      inset(icon('crab'), 2, 54, 58) +
      inset(icon('oyster'), 92, 62, 50),
  );
/**
 * The basket is painted after the buns and starts at 82, while the lower two reach down to 95, so
 * they appear to sit in it. Humbled puts the same picture into her hands at a smaller size.
 */
const buns = (): Picture =>
  drawing(
    140,
    120,
    line('M46 24q-8 -10 0 -20M94 24q-8 -10 0 -20', '#c9d3da', 6) +
      each(
        [
          [44, 70],
          [96, 70],
          [70, 42],
        ],
        ([x, y]) => oval(x, y, 32, 25, '#fffaf0', 'stroke="#e3d3b4" stroke-width="3"'),
      ) +
      box(6, 82, 128, 34, 10, '#d9a35c') +
      line('M10 94H130M10 106H130', '#b07c3c', 4),
  );
/**
 * Each turned group holds two opposite rays, both 48 to 58 away from the centre at (65, 62), so
 * four turns of 45 degrees give eight rays.
 */
const elixir = (): Picture =>
  drawing(
    130,
    130,
    each([0, 45, 90, 135], (a) => `<g transform="rotate(${a} 65 62)">${line('M65 4V14M65 110V120', '#ffc83d', 7)}</g>`) +
      dot(65, 62, 38, '#ffb020') +
      dot(65, 62, 32, '#ffd84a') +
      oval(52, 46, 10, 7, '#ffffff') +
      shape('M30 96Q65 124 100 96L92 126H38Z', '#c8373f'),
  );
/**
 * The middle box is raised by 20 and made 20 taller, so all three end at 126 and stand on one
 * line. Its label rises by just 10.
 */
const supplements = (): Picture =>
  drawing(
    150,
    130,
    each(
      ['#3f9a5a', '#d8353a', '#3f7fd0'],
      (colour, i) => box(8 + i * 44, 36 - (i % 2) * 20, 48, 90 + (i % 2) * 20, 7, colour) + box(14 + i * 44, 60 - (i % 2) * 10, 36, 26, 4, '#ffe27a'),
    ) + inset(icon('face-with-spiral-eyes'), 50, 78, 50),
  );

const apron = (): Picture =>
  drawing(
    120,
    140,
    line('M38 12Q60 40 82 12M14 64H2M106 64H118', '#7a6a5a', 6) +
      shape('M36 22H84L88 60H106V134H14V60H32Z', '#b9a58a') +
      box(34, 84, 52, 32, 4, '#9a8468') +
      oval(90, 112, 11, 8, '#7a6248') +
      box(20, 66, 18, 16, 0, '#d8805a', 'transform="rotate(10 28 74)"'),
  );

/** In the order of the rounds: what grandmother wants, and what she has always had. */
export const goods: readonly (readonly [right: Picture, wrong: Picture])[] = [
  [drawing(120, 120, inset(steelLeg(), 32, 4, 68)), stick()],
  [alone('clothes', { ...old, clothes: 'coat', colour: '#6a7f4a', second: '#3f4f34' }, 150), mat()],
  [icon('pill'), bodhisattva()],
  [feast(), buns()],
  [elixir(), supplements()],
  [alone('clothes', { woman: true, clothes: 'fur', colour: '#7a4f3c', second: '#2b2430' }, 150), apron()],
  [icon('high-heeled-shoe'), alone('shoes', { woman: true, shoes: ['worn', '#3a3f52'] }, 130)],
  [youngMan.bust('winking', 150), grandfatherAt('calm')],
];

/** A label as it hangs on things in good shops. */
export const tag = (): Picture =>
  drawing(
    190,
    230,
    line('M95 24Q84 4 104 2', '#c8a24a', 4) +
      shape('M62 14H128L184 52V214Q184 226 172 226H18Q6 226 6 214V52Z', '#a81f6a') +
      shape('M64 10H126L182 48V208Q182 218 172 218H18Q8 218 8 208V48Z', '#ffffff') +
      dot(95, 28, 8, '#a81f6a') +
      box(18, 176, 154, 34, 8, '#ffe1f0'),
  );

/** A yacht as pink as it gets. */
export const yacht = (): Picture =>
  drawing(
    width,
    420,
    box(180, 40, 330, 130, 26, '#ffffff') +
      box(206, 66, 278, 50, 14, '#5fb8e0') +
      box(160, 26, 370, 22, 11, '#ff8fc4') +
      shape('M10 160H710Q690 330 560 390H150Q50 340 10 160Z', '#e0258a') +
      shape('M10 160H710L704 200H22Z', '#ffffff') +
      each([170, 270, 370, 470], (x) => dot(x, 270, 23, '#ffffff') + dot(x, 270, 16, '#7fd0f0')),
  );

/**
 * A ripple is 64 long and starts at 640 at the latest, so it ends by 704. Row i lies at 890 + i *
 * 30, which spreads the ripples evenly downwards while chance shifts them sideways.
 */
export const sea = (): Picture =>
  scenery(
    skyAt('dusk') +
      box(0, 860, width, height, 0, '#3f9fc0') +
      each(scattered(26, 5), (chance, i) => line(`M${chance * 640} ${890 + i * 30}q16 -10 32 0t32 0`, '#a9e0ea', 5)),
  );
/**
 * One curve of 90 and seven continuations make 720. Each t mirrors the curve before it, so crests
 * and troughs alternate. The foam line repeats the upper edge of the water, and the two paths have
 * to change together.
 */
export const waves = (): Picture =>
  drawing(
    width,
    700,
    shape(`M0 20q45 -26 90 0t90 0t90 0t90 0t90 0t90 0t90 0t90 0V700H0Z`, '#3590b4') +
      line('M0 20q45 -26 90 0t90 0t90 0t90 0t90 0t90 0t90 0t90 0', '#d9f4fb', 6),
  );

/** The heirs in a tub, rowing after the yacht. */
export const tub = (): Picture =>
  drawing(
    330,
    250,
    inset(son.bust('crying', 150), 10, 10) +
      inset(wife.bust('furious', 150), 136, 10) +
      shape('M14 140H286Q280 236 230 240H70Q20 236 14 140Z', '#c98a4f') +
      line('M16 166H284M24 206H276', '#8f5f34', 7) +
      inset(icon('spoon'), 236, 110, 90),
  );

// The endings have her without the elixir, and with it.
export const dressed = (): Picture[] =>
  [grandmother.with({ extras: ['wrinkles', 'sunglasses'] }), renewed.with({ extras: ['sunglasses', 'earrings'] })].map((who) =>
    who
      .with({ clothes: 'fur', colour: '#7a4f3c', second: '#2b2430', shoes: ['pumps', '#e8202f'] })
      .whole('happy', { left: 'hip', right: 'up' }, icon('tropical-drink', 80)),
  );
/**
 * Old at 0 and young at 1, as in mouths and dressed, so one index fits all three lists.
 */
export const humbled = (): Picture[] => [grandmother, renewed].map((who) => who.whole('crying', 'holding', buns().sized(96)));
export const tired = (): Picture => grandmother.whole('bored', 'holding', drawing(110, 110, inset(icon('basket'), 0, 0, 110)));
/**
 * The son comes first and the wife second, the same order as in heirs.
 */
export const rejoicing = (): Picture[] => [son.whole('delighted', 'dancing1'), wife.whole('delighted', 'dancing2')];

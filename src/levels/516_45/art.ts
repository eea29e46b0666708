/*
 * Supplies the people, clothes, choice cards and scenery of a dressing level. At its heart is
 * `outfits`, which gives a right and a wrong look for each piece; `optionsOf` turns these into
 * framed cards, and the template dresses the doll from the same pairs, so a card shows what she
 * will wear. Rounds are matched by position throughout: the keys of `parts`, the list of `passers`
 * and the rounds of the controller must keep one order. The view outside and the room are drawn
 * apart but share `SILL`, so that the window opens onto the right strip of garden.
 */
import { boss, policeman, thief } from '../../art/cast';
import { alien } from '../../art/creatures';
import { box, centred, dot, drawing, each, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Look, type Part, type Person, person } from '../../art/people';
import { GROUND, PLACE, scenery, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { bush, house, tree } from '../../art/things/city';
import { wardrobe } from '../../art/things/cupboards';
import { dressingTable } from '../../art/things/tables';
import { flyingMoney, moneySack } from '../../art/things/treasure';
import { alone } from '../../art/worn';
import type { Picture } from '../../engine';

/**
 * Shared by the card frames, the clothes pegs, the window frame and the dressing table.
 */
const GOLD = '#e0a08c';
/**
 * Used for the worn stockings and for those on the line, so that card and leg agree.
 */
const SHEER = '#8a5478';

/** As she looks at first, worn out by housework. */
export const wife = person({
  woman: true,
  hair: 'swept',
  rearHair: 'neckHigh',
  hairColour: '#33242e',
  clothes: 'apron',
  colour: '#f0b35a',
  second: '#8f9fb0',
  shoes: ['slippers', '#9fb8a0'],
  extras: ['darkRings'],
});
/**
 * `househusband` is derived from him and changes only the clothes, so hair and glasses carry over
 * to the happy ending. Its apron colours repeat those of `wife` and have to be changed along with
 * hers.
 */
export const husband = person({
  hair: 'sideCombed',
  hairColour: '#6b4a32',
  clothes: 'suit',
  colour: '#3f5f78',
  second: '#b8435a',
  extras: ['glasses'],
});
/** In what she used to wear. */
export const househusband = husband.with({ clothes: 'apron', colour: '#f0b35a', second: '#8f9fb0' });

/**
 * An empty list replaces the `darkRings` of `wife`, so either make-up removes them, the smeared
 * one too.
 */
const rested = { extras: [] } as const;
/**
 * In each pair index 0 is the right look and index 1 the wrong one. A look lists only what differs
 * from `wife`; `rearHair: null` is needed for the afro because her own `neckHigh` would otherwise
 * stay. There are six pairs for seven rounds, since the last round is about a vehicle.
 */
export const outfits = {
  clothes: [
    { clothes: 'sundress', colour: '#c8307f', second: '#ffe0b0' },
    { clothes: 'superhero', colour: '#3f7fd0', second: '#e8403f' },
  ],
  socks: [{ socks: ['stockings', SHEER] }, { socks: ['striped', '#3fae5a'] }],
  shoe: [{ shoes: ['crystal', '#e84f8f'] }, { shoes: ['flippers', '#ffb02e'] }],
  bag: [{ bag: ['handbag', '#e8843f'] }, { bag: ['rubbish', '#4a4a56'] }],
  make_up: [
    { makeUp: 'evening', ...rested },
    { makeUp: 'smeared', ...rested },
  ],
  hair: [
    { hair: 'parted', rearHair: 'longWavy' },
    { hair: 'afro', rearHair: null },
  ],
} satisfies Record<string, readonly [Look, Look]>;

/** With the roof down. */
export const sportsCar = (colour = '#e8304a'): Picture =>
  drawing(
    440,
    170,
    oval(220, 156, 210, 12, '#35203a', 'opacity=".2"') +
      shape('M176 70L212 22H226L204 72Z', '#bfe6fa') +
      line('M176 70L212 22', '#5a4a66', 6) +
      box(262, 40, 30, 44, 10, '#5a3a4a') +
      box(308, 44, 28, 40, 10, '#5a3a4a') +
      shape('M10 112Q14 84 70 78L176 68H360Q410 62 424 84Q436 104 430 134H14Q4 128 10 112Z', colour) +
      shape('M10 112Q14 96 40 88Q60 96 54 112Q30 118 10 112Z', '#fff3b0') +
      line('M70 100H400M210 74L202 130M312 74L318 130', shaded(colour, 0.25), 4) +
      line('M84 88L170 79', lighter(colour, 0.5), 6) +
      each(
        [96, 344],
        (x) =>
          dot(x, 130, 36, '#2f2634') +
          dot(x, 130, 22, '#e3e6ee') +
          dot(x, 130, 7, '#8b93a7') +
          line(`M${x - 18} 130H${x + 18}M${x} 112V148`, '#8b93a7', 4),
      ),
  );

/**
 * Side of a card before it is scaled to 150. The bulbs use fixed numbers that fit 170 (13 from one
 * edge, 157 from the other), so they do not follow a change here.
 */
const CARD = 170;
/** In a frame with bulbs, as stars have at their mirrors. */
const lit = (thing: Picture): Picture => {
  // Each stop gives a bulb at the top and one at the bottom; the three inner stops also give one
  // at the left and right. So 20 yields two bulbs and 52 yields four, 16 in all, and the corners
  // are not crowded by a second pair.
  const bulbs = [20, 52, 85, 118, 150].flatMap<[number, number]>((at) => [
    [at, 13],
    [at, 157],
    ...(at > 20 && at < 150
      ? ([
          [13, at],
          [157, at],
        ] as [number, number][])
      : []),
  ]);
  // The extra 8 in height makes room for the darker box, which is shifted down by 8 and looks like
  // the thickness of the frame. The thing is drawn last, centred on 85, 85, over the pale inner
  // panel.
  return drawing(
    CARD,
    CARD + 8,
    box(0, 8, CARD, CARD, 26, shaded(GOLD, 0.3)) +
      box(0, 0, CARD, CARD, 26, GOLD) +
      box(25, 25, CARD - 50, CARD - 50, 14, '#fff4fa') +
      each(bulbs, ([x, y]) => dot(x, y, 8, '#fff0b0') + dot(x, y, 4.5, '#ffffff')) +
      centred(thing, CARD / 2, CARD / 2, 122),
  ).sized(150);
};

/** Thin ones, hung up to dry: standing, they would look like boots. */
const hungStockings = (): Picture => {
  // Drawn around x 0 with the cuff at the top, so that `turn` swings the stocking from where it
  // hangs and not about its middle.
  const one = (x: number, turn: number) =>
    moved(
      x,
      14,
      shape('M-15 8H15Q16 52 8 84Q8 94 26 106Q34 114 26 118Q4 116 -8 96Q-12 84 -11 70Q-17 40 -15 8Z', SHEER, 'opacity=".6"') +
        box(-17, 0, 34, 13, 4, SHEER) +
        shape('M26 106Q34 114 26 118Q18 118 12 114Z', SHEER) +
        line('M8 20Q9 50 3 76', '#ffffff', 3, 'opacity=".7"'),
      `rotate(${turn})`,
    );
  // The pegs come after the stockings in order to grip them from the front. Their positions, 38
  // and 88, must equal those given to `one`.
  return drawing(
    136,
    140,
    line('M4 10Q68 20 132 10', '#b9a0a8', 4) + one(38, 5) + one(88, -5) + each([38, 88], (x) => box(x - 5, 6, 10, 20, 3, GOLD)),
  );
};

/** A pair as it lies on the beach: from the side, they would look like spoons. */
const lyingFlippers = (): Picture => {
  // The same orange as the flippers in `outfits`; the two are separate values and have to be
  // changed together.
  const colour = '#ffb02e';
  // The strap goes first so that the blade covers its ends. The dark oval, drawn over the blade,
  // reads as the opening for the foot.
  const one = (x: number, turn: number) =>
    moved(
      x,
      10,
      line('M-13 18Q0 -10 13 18', shaded(colour, 0.45), 6) +
        shape('M-16 14Q-20 40 -19 54L-31 114Q-17 105 -9 117Q0 107 9 117Q17 105 31 114L19 54Q20 40 16 14Q0 4 -16 14Z', colour) +
        oval(0, 25, 11, 12, shaded(colour, 0.5)) +
        line('M-11 58L-19 102M0 56V104M11 58L19 102', lighter(colour, 0.5), 4.5),
      `rotate(${turn})`,
    );
  // Placed evenly about 70, the middle of the 140 width, and tilted towards opposite sides.
  return drawing(140, 136, one(36, 5) + one(104, -5));
};
/**
 * Replacements for pieces that read badly when drawn alone. Both `null` and a missing key fall
 * through to `alone` in `optionsOf`: for `shoe`, version 1 shows the flippers from here, while
 * version 0 shows the crystal shoes taken from her dressed look.
 */
const drawnHere: { readonly [round in keyof typeof outfits]?: readonly [right: Picture | null, wrong: Picture | null] } = {
  socks: [hungStockings(), null],
  shoe: [null, lyingFlippers()],
};

/**
 * Translates the name of a round into the body part to cut out, such as `make_up` into the head.
 * `satisfies` demands an entry for every key of `outfits`. The order of the keys decides the order
 * of the cards, and the vehicle is appended after them as the seventh.
 */
const parts = { clothes: 'clothes', socks: 'socks', shoe: 'shoes', bag: 'bag', make_up: 'head', hair: 'hair' } as const satisfies Record<
  keyof typeof outfits,
  Part
>;
/** One picture for each round, of the right or of the wrong version. The last thing has wheels. */
export const optionsOf = (version: 0 | 1): Picture[] => [
  ...(Object.keys(parts) as (keyof typeof parts)[]).map((name) =>
    lit(drawnHere[name]?.[version] ?? alone(parts[name], wife.with(outfits[name][version]).look, 300)),
  ),
  lit(version === 0 ? sportsCar() : icon('tractor')),
];

/**
 * Each person is drawn in three states: calm with `busy` in hand, smitten with `gift`, and
 * appalled with neither.
 */
interface Fan {
  readonly who: Person;
  /** What they were about, and what they give for a smile. */
  readonly busy: Picture;
  /**
   * Seen at the window after a right choice, and once more in the happy ending.
   */
  readonly gift: Picture;
}
/**
 * He, the gardener and the walker are made for this level; the other four passers come from the
 * shared art.
 */
const surfer = person({ hair: 'spiky', hairColour: '#ffd05a', skin: '#d99a6c', clothes: 'trunks', colour: '#2fb5c8' });
const gardener = person({
  hair: 'crop',
  clothes: 'worker',
  colour: '#5f9a4a',
  second: '#ffe07a',
  hat: 'straw',
  hatColour: '#f0c860',
  beard: 'fullBeard',
  hairColour: '#7a5a3a',
});
const walker = person({
  hair: 'balding',
  hairColour: '#c9c9d2',
  beard: 'moustacheTwirl',
  clothes: 'tuxedo',
  colour: '#3a3f5a',
  second: '#e8505b',
  hat: 'topHat',
  hatColour: '#3a3040',
  extras: ['monocle'],
});
/** Each has an eye for the piece of that round. */
export const passers: readonly Fan[] = [
  { who: gardener, busy: icon('potted-plant', 84), gift: icon('bouquet', 110) },
  { who: thief, busy: moneySack(74), gift: icon('gem-stone', 100) },
  { who: walker, busy: icon('teacup-without-handle', 70), gift: icon('ring', 100) },
  { who: boss, busy: icon('mobile-phone', 70), gift: flyingMoney(120) },
  { who: alien, busy: icon('flying-saucer', 84), gift: icon('ringed-planet', 110) },
  { who: surfer, busy: icon('coconut', 70), gift: icon('water-wave', 110) },
  { who: policeman, busy: icon('memo', 76), gift: icon('love-letter', 100) },
];

/** The sill of her window, in the units of a level. */
export const SILL = 178;

/** How high her lawn is seen behind it, for those at the back. */
const LAWN = SILL + 58;

/** An evening in pink. */
const evening = (sun: number): string =>
  `<defs><linearGradient id="evening" x2="0" y2="1"><stop offset=".2" stop-color="#f59ab0"/><stop offset="1" stop-color="#fff0cf"/></linearGradient></defs><rect width="${PLACE.width}" height="${GROUND}" fill="url(#evening)"/>` +
  dot(360, sun, 120, '#fff6d8', 'opacity=".5"') +
  dot(360, sun, 88, '#fffae8');

/**
 * The trees stand on the sill line, 58 below the top of the lawn, and the bushes 8 below it. The
 * lawn is therefore drawn last, to hide their feet.
 */
export const outside = (): Picture => {
  // Level units count upwards from the middle, while the drawing counts downwards from the top,
  // hence half the height minus the value. The sun sits 130 above the sill and its glow has a
  // radius of 120, so it reaches 250 up and stays inside the window, which is 274 high.
  const sill = PLACE.height / 2 - SILL;
  return scenery(
    evening(sill - 130) +
      stood(tree('#e8a8c0'), -290, 0.8, SILL) +
      stood(tree('#e8a8c0'), 290, 0.8, SILL) +
      stood(bush('#a8c890', 420), -140, 0.8, LAWN - 8) +
      stood(bush('#b8d49c', 420), 160, 0.8, LAWN - 8) +
      box(0, PLACE.height / 2 - LAWN, PLACE.width, 200, 0, '#9cc07f'),
  );
};

/** Her dressing room, with a hole where the window is. */
export const dressingRoom = (): Picture => {
  // The same conversion to drawing coordinates as in `outside`. The window runs from 452 down to
  // `SILL`, and both pictures must agree on that lower edge.
  const [top, bottom] = [PLACE.height / 2 - 452, PLACE.height / 2 - SILL];
  // Runs from the lower left up, across and down again, with the two upper corners rounded by 60.
  // The path is used twice: to cut the wall and to trace the frame.
  const hole = `M36 ${bottom}V${top + 60}Q36 ${top} 96 ${top}H624Q684 ${top} 684 ${top + 60}V${bottom}Z`;
  // Wall and hole are one path, and `evenodd` leaves the inner outline unpainted, so whatever is
  // placed behind this picture shows through. With a plain fill the window could be painted shut.
  // The 17 bars of the railing stand from x 52 to 660, within the opening of 36 to 684.
  return scenery(
    `<path fill-rule="evenodd" d="M0 0H720V${GROUND}H0Z${hole}" fill="#d9c4ea"/>` +
      line(hole, GOLD, 14) +
      each(17, (i) => box(52 + i * 38, bottom - 44, 9, 44, 4, '#fff4fa')) +
      box(36, bottom - 52, 648, 12, 6, '#fff4fa') +
      box(20, bottom - 4, 680, 20, 8, lighter(GOLD, 0.3)) +
      shape(`M0 ${GROUND}H720V${PLACE.height}H0Z`, '#c7a3b8') +
      line(`M0 ${GROUND + 60}H720M0 ${GROUND + 150}H720M0 ${GROUND + 270}H720M0 ${GROUND + 420}H720`, '#b891aa', 4) +
      box(0, GROUND - 22, 720, 24, 0, '#fff4fa') +
      stood(wardrobe(true, '#b58ad0'), -256, 0.64) +
      stood(dressingTable(GOLD), 250, 0.74) +
      stood(rug('#a878c8', 640), 0, 1, -460),
  );
};

/** The drive before the house, for both endings. */
export const drive = (): Picture =>
  scenery(
    evening(520) +
      stood(tree('#e8a8c0'), -300, 1.2, 60) +
      stood(tree('#e8a8c0'), 310, 1.3, 60) +
      stood(house('#fff4fa', '#b58ad0'), 0, 1.45, 50) +
      shape(`M0 ${GROUND - 170}Q360 ${GROUND - 200} 720 ${GROUND - 170}V${PLACE.height}H0Z`, '#a8c890') +
      shape(`M20 ${GROUND + 40}L56 ${GROUND - 112}H684L720 ${GROUND + 40}Z`, '#dccad6') +
      shape(`M0 ${GROUND + 40}H720V${PLACE.height}H0Z`, '#cdb4c4') +
      line(`M0 ${GROUND + 40}H720`, '#fff4fa', 8),
  );

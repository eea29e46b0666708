/*
 * Supplies the people, outfits and scenery of a level about dressing for a funeral. A person is
 * described once and varied through with, so features carry over from one picture to the next. The
 * pairs in outfits feed both the doll in the template and the wreaths from optionsOf; index 0 is
 * the right version, index 1 the wrong one. GRAVE counts upwards from the middle of the level,
 * while drawing coordinates run down from the top, and cemetery converts between the two.
 */
import { box, centred, dot, drawing, each, inset, line, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Look, type Part, person } from '../../art/people';
import { PLACE, scenery, stood } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import { pine, tree } from '../../art/things/city';
import { tombstone } from '../../art/things/old';
import { alone } from '../../art/worn';
import type { Picture } from '../../engine';

const black = '#35303f';

/** As the message finds her, on a free day. */
export const her = person({
  woman: true,
  hair: 'parted',
  rearHair: 'ponytail',
  hairColour: '#7a4128',
  clothes: 'tShirt',
  colour: '#ffffff',
  bottom: ['jeans', '#8fb4d8'],
  shoes: ['slippers', '#9fd0b0'],
});

/**
 * The wrong makeup sets extras to darkRings, so the right one names extras too, as an empty list.
 * Both looks then settle the same two fields.
 */
const rested = { extras: [] } as const;
/** The right version is what nobody wears to a funeral. */
export const outfits = {
  clothes: [
    { clothes: 'blouse', colour: '#e0302c' },
    { clothes: 'shirt', colour: black },
  ],
  skirt: [{ bottom: ['sequins', '#f5b82e'] }, { bottom: ['pencil', '#4a4456'] }],
  sock: [{ socks: ['rainbow', ''] }, { socks: ['stockings', '#5a5468'] }],
  makeup: [
    { makeUp: 'evening', ...rested },
    { makeUp: null, extras: ['darkRings'] },
  ],
  adorn: [{ necklace: ['gold', '#ffc83d'] }, { necklace: ['beads', '#6b4a3a'] }],
  shoe: [{ shoes: ['pumps', '#ff2f5f'] }, { shoes: ['strapped', black] }],
  head: [
    { hair: 'curls', rearHair: 'longWavy' },
    { hair: 'bun', rearHair: null },
  ],
  flower: [
    { hat: 'flower', hatColour: '#e8203f' },
    { hat: 'flower', hatColour: '#ffffff' },
  ],
} satisfies Record<string, readonly [Look, Look]>;

const WREATH = 176;
/** What comes near lies in the middle of a wreath, with its name on the ribbon. */
const wreath = (thing: Picture): Picture => {
  const petals = each(14, (i) => {
    // Fourteen steps of a seventh of pi make one full turn; flower 0 sits at (160, 88). The radius
    // of 72 lies midway between the green disc of 80 and the pale one of 64.
    const [x, y] = [88 + Math.cos((i * Math.PI) / 7) * 72, 88 + Math.sin((i * Math.PI) / 7) * 72];
    const colour = i % 2 ? '#ffffff' : '#ffe07a';
    return (
      each([0, 72, 144, 216, 288], (a) => `<circle cx="${x}" cy="${y - 7}" r="6.5" fill="${colour}" transform="rotate(${a} ${x} ${y})"/>`) +
      dot(x, y, 5, '#f0a02c')
    );
  });
  return drawing(
    WREATH,
    WREATH,
    dot(88, 88, 86, '#3f8a4a') +
      dot(88, 88, 80, '#57a85a') +
      dot(88, 88, 64, '#cfe6ee') +
      petals +
      centred(thing, 88, 76, 116) +
      shape('M6 138H170L160 156L170 176H6L16 156Z', '#ffffff', 'stroke="#35303f" stroke-width="3"'),
  );
};

/**
 * The index is the round, in the same order as the controller's rounds and the names on the
 * ribbons, so the three must be reordered together. The keys cross over: outfits.makeup is drawn
 * as the part head, and outfits.head as the part hair.
 */
const choices: readonly (readonly [Part, readonly [Look, Look]])[] = [
  ['clothes', outfits.clothes],
  ['bottom', outfits.skirt],
  ['socks', outfits.sock],
  ['head', outfits.makeup],
  ['necklace', outfits.adorn],
  ['shoes', outfits.shoe],
  ['hair', outfits.head],
  ['hat', outfits.flower],
];
/** One picture for each round, of the right or of the wrong version. */
export const optionsOf = (version: 0 | 1): Picture[] => choices.map(([part, looks]) => wreath(alone(part, her.with(looks[version]).look, 300)));

export const ex = person({ hair: 'undercut', hairColour: '#3a2a2a', clothes: 'suit', colour: '#f4f1fa', second: '#c83f8f' });
const faded = ex.with({ skin: '#dcdce2', hairColour: '#55555f', eyeColour: '#44444c', colour: '#8a8a94', second: '#5a5a64' });

/**
 * The frame of 96 by 116 leaves an opening of 80 by 100. The nested svg clips what overflows it,
 * so a face 100 wide that starts at -10 loses 10 on either side instead of running over the frame.
 */
const portraitOf = (face: Picture, ground: string): Picture =>
  drawing(
    96,
    116,
    `${box(0, 0, 96, 116, 6, '#26222e') + box(8, 8, 80, 100, 3, ground)}<svg x="8" y="8" width="80" height="100">${inset(face, -10, 6, 100)}</svg>`,
  );
/** In black and white, as is proper. */
export const portrait = (): Picture => portraitOf(faded.bust('smug'), '#c9ccd6');
/** Somebody had a lipstick with her. */
export const paintedPortrait = (): Picture =>
  portraitOf(ex.with({ makeUp: 'clown', hat: 'horns', hatColour: '#e8302c' }).bust('smug').sized(100), '#ffd0e0');

/**
 * Sad is derived from festive, so hair and skin stay the same and a woman remains recognisable
 * when the template swaps one for the other.
 */
const mourner = (look: Look) => {
  const festive = person({ woman: true, ...look });
  return { festive, sad: festive.with({ clothes: 'dress', colour: black, second: '#5a5468', hat: null }) };
};
/** His other former girlfriends. */
export const women = [
  mourner({ hair: 'swept', rearHair: 'longStraight', hairColour: '#2b2226', clothes: 'cocktail', colour: '#ff5fa8', second: '#ffe07a' }),
  mourner({ hair: 'fringe', rearHair: 'neckHigh', hairColour: '#c9803a', clothes: 'sundress', colour: '#3fb8c8', second: '#fff3b0' }),
  mourner({ hair: 'bun', hairColour: '#7a3f5a', clothes: 'gown', colour: '#8f5fe0', second: '#ffd23e', skin: '#eebd94' }),
] as const;

export const directorOf = person({
  hair: 'balding',
  hairColour: '#4a3a34',
  beard: 'fullBeard',
  belly: true,
  clothes: 'vest',
  colour: '#c8a05a',
  second: '#5a6a4a',
  hat: 'beret',
  hatColour: '#b8323f',
  extras: ['glasses'],
});

/** Where the mourners stand, in the units of a level. */
export const GRAVE = 190;

/** In spring: stones between daisies, and in front a path on which she stands. */
export const cemetery = (): Picture => {
  // Two numbers for each of the 90 daisies: the first 90 place them sideways, the second 90 give
  // the depth. Another count of daisies needs a new total and a new offset.
  const chance = scattered(180, 9);
  // Turns a level height into a drawing height. The extra 30 puts the edge of the grass behind the
  // line on which the mourners stand.
  const top = PLACE.height / 2 - GRAVE - 30;
  const daisies = each(90, (i) => {
    // The power draws values between 0 and 1 towards 0, so more daisies lie far back: 0.25 becomes
    // 0.125, and 0.64 becomes 0.512.
    const depth = (chance[i + 90] as number) ** 1.5;
    const [x, y, r] = [(chance[i] as number) * PLACE.width, top + 30 + depth * 900, 2.4 + depth * 6];
    // A daisy on the path becomes an empty string. The gap widens with depth, from 230 to 490 at
    // the back to 100 to 620 at the front. The petals are dashes of a single circle: a
    // circumference of about 6.9 r over a dash and gap of 1.4 r gives nearly five.
    return Math.abs(x - 360) < 130 + depth * 130
      ? ''
      : `<circle cx="${x}" cy="${y}" r="${r * 1.1}" fill="none" stroke="#fff" stroke-width="${r}" stroke-dasharray="${r * 0.9} ${r * 0.5}"/>` +
          dot(x, y, r * 0.7, '#ffc83d');
  });
  // Painted from back to front. Both trees stand 26 above GRAVE while the grass begins 30 above
  // it, so the grass, drawn after them, hides their feet.
  return scenery(
    skyAt('day') +
      shape(`M0 ${top - 50}Q150 ${top - 150} 330 ${top - 60}T${PLACE.width} ${top - 70}V${top + 40}H0Z`, '#b7dcae') +
      stood(pine('#7fb08a'), -215, 0.62, GRAVE + 26) +
      stood(tree('#f5b8cc'), 175, 0.8, GRAVE + 26) +
      shape(`M0 ${top}Q360 ${top - 24} ${PLACE.width} ${top}V${PLACE.height}H0Z`, '#a9cf96') +
      shape(`M270 ${top + 90}H450L${PLACE.width - 60} ${PLACE.height}H60Z`, '#dcdad6') +
      line(
        `M244 ${top + 190}H476M214 ${top + 310}H506M180 ${top + 450}H540M140 ${top + 620}H580M330 ${top + 92}L310 ${top + 190}M410 ${top + 190}L424 ${top + 310}M290 ${top + 310}L262 ${top + 450}M420 ${top + 450}L436 ${top + 620}`,
        '#c6c2c0',
        5,
      ) +
      stood(tombstone(), -292, 0.62, 20) +
      stood(tombstone(), 290, 0.7, -30) +
      stood(tombstone(), -300, 0.85, -235) +
      stood(tombstone(), 312, 0.95, -330) +
      daisies,
  );
};

/** Two posts and a rope for the banner. */
export const posts = (): Picture =>
  drawing(660, 280, box(6, 4, 12, 272, 5, '#9aa0ac') + box(642, 4, 12, 272, 5, '#9aa0ac') + line('M12 16H648', '#7a8090', 5));

/** One character of the banner. */
export const tile = (festive: boolean): Picture =>
  festive
    ? drawing(
        68,
        66,
        box(0, 0, 68, 66, 8, '#a81f26') + box(0, 0, 68, 61, 8, '#e0302c') + box(5, 5, 58, 51, 5, 'none', 'stroke="#ffc83d" stroke-width="3"'),
      )
    : drawing(68, 66, box(0, 0, 68, 66, 4, '#b9bcc6') + box(0, 0, 68, 62, 4, '#ffffff'));

/** Without its lid, and full of lilies. */
export const openCoffin = (): Picture =>
  drawing(
    290,
    112,
    box(40, 88, 24, 22, 4, '#6b5a4a') +
      box(226, 88, 24, 22, 4, '#6b5a4a') +
      shape('M4 22H286L270 94H20Z', '#8a5230') +
      box(0, 14, 290, 14, 6, '#b9743f') +
      line('M34 46H256M40 72H250', '#6f3f24', 4) +
      each([20, 52, 84, 206, 238, 268], (x, i) => dot(x, 14, 11, i % 2 ? '#ffffff' : '#f4ecff') + dot(x, 14, 4, '#ffd23e')),
  );

/**
 * Each arc lies 15 further in than the last while its stroke is 16 wide, so neighbours overlap by
 * 1 and leave no gap.
 */
export const rainbow = (): Picture =>
  drawing(
    640,
    320,
    each(
      ['#f2483f', '#ff9c3c', '#ffd23e', '#4fc46a', '#3f9df0', '#9a5fe0'],
      (colour, i) =>
        `<path d="M${20 + i * 15} 320V300A${300 - i * 15} ${280 - i * 15} 0 0 1 ${620 - i * 15} 300V320" fill="none" stroke="${colour}" stroke-width="16" opacity=".75"/>`,
    ),
  );

/** A note from a friend, on a phone. */
export const messageBox = (): Picture =>
  drawing(
    560,
    230,
    box(0, 10, 560, 220, 34, shaded('#7fbf6a', 0.3)) +
      box(0, 0, 560, 220, 34, '#ffffff') +
      box(0, 0, 560, 62, 30, '#67c26a') +
      box(0, 36, 560, 28, 0, '#67c26a') +
      dot(66, 134, 40, lighter('#ff5fa8', 0.6)) +
      `<svg x="26" y="94" width="80" height="80">${inset(women[0].festive.bust('crying'), 0, 0, 80)}</svg>`,
  );

/** On three legs, and running. */
export const filmCamera = (): Picture =>
  drawing(150, 250, line('M75 110L24 240M75 110L126 240M75 110V226', '#4a4f5e', 9) + inset(icon('movie-camera'), 10, 0, 130));

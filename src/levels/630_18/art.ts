/*
 * Draws the pictures of a dressing-up level as SVG: the people, the two option cards of each
 * round, the salon, and the places where the mother hides. Looks are plain data, so one figure is
 * varied with `with` and then rendered whole, as a bust or as a single part. Each hiding place is
 * a pair made with the same props, one empty and one that takes a mood, so that swapping them
 * changes only who is inside. Rounds are matched by position: the order of `parts` and of
 * `hidingPlaces` has to follow the rounds of the controller.
 */
import { box, centred, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Look, type Mood, type Part, person } from '../../art/people';
import { hung, room, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { sofa } from '../../art/things/seats';
import { clockFace, curtains, floorLamp, frame, window } from '../../art/things/wall';
import { alone } from '../../art/worn';
import type { Picture } from '../../engine';

/** Straight from the shower. */
export const girl = person({
  woman: true,
  hair: 'rollers',
  hairColour: '#5a3424',
  clothes: 'bathrobe',
  colour: '#ffb3c7',
  second: '#ffffff',
  shoes: ['slippers', '#8fc7e8'],
});
export const son = person({ hair: 'undercut', hairColour: '#3a2a24', clothes: 'jacket', colour: '#5f8f9a', second: '#4a5468' });

/**
 * In every pair index 0 is the right thing and index 1 the wrong one. `twin` takes the first of
 * each pair, `optionsOf` picks by the same index, and the doll in the template gets the pairs in
 * this order, so swapping two entries turns right into wrong everywhere. The `satisfies` clause
 * checks that there are exactly two looks without widening the keys.
 */
export const outfits = {
  clothes: [
    { clothes: 'cocktail', colour: '#7fa3d8', second: '#fff3d6' },
    { clothes: 'blouse', colour: '#e0352c', second: '#3f9a3a' },
  ],
  shoes: [{ shoes: ['pumps', '#e8b53a'] }, { shoes: ['wellies', '#4f9a3f'] }],
  necklace: [{ necklace: ['pearls', '#fff6e4'] }, { necklace: ['garlic', ''] }],
  hair: [{ hair: 'updo' }, { hair: 'mohawk', hairColour: '#3fbf5a' }],
  makeup: [{ makeUp: 'light' }, { makeUp: 'clown' }],
  hat: [
    { hat: 'fascinator', hatColour: '#7fa3d8' },
    { hat: 'nest', hatColour: '#a8743f' },
  ],
  gloves: [{ gloves: ['short', '#ffffff'] }, { gloves: ['boxing', '#e0352c'] }],
} satisfies Record<string, readonly [Look, Look]>;

/**
 * The base for her disguises: `twin`, the painting and the marble bust each override parts of this
 * look and keep the rest, so a change here shows in them too.
 */
export const mother = person({
  woman: true,
  hair: 'bun',
  hairColour: '#a89ab0',
  clothes: 'costume',
  colour: '#7f9f7a',
  second: '#5a4a3a',
  necklace: ['pearls', '#fff6e4'],
  extras: ['glasses', 'earrings'],
});
/** The mother, who has bought all the right things for herself. */
export const twin = mother.with(Object.assign({}, ...Object.values(outfits).map(([right]) => right)));

/**
 * Width of a card in drawing units; the picture is 20 taller to leave room for the bow.
 */
const CARD = 180;
/** On cream, in a frame of gold with a bow. */
const framed = (thing: Picture): Picture => {
  // Later shapes cover earlier ones: the darker gold reaches lower than the lighter one and so
  // remains as a rim, and the bow comes after the panel. The thing goes to 90, 104, the middle of
  // the green panel: 10 + 160 / 2 and 28 + 152 / 2.
  return drawing(
    CARD,
    CARD + 20,
    box(0, 22, CARD, CARD - 4, 40, '#b9842f') +
      box(0, 18, CARD, CARD - 8, 40, '#eec05a') +
      box(10, 28, CARD - 20, CARD - 28, 32, '#c6d8ba') +
      shape('M90 22L52 4Q44 18 52 36ZM90 22L128 4Q136 18 128 36Z', '#8fb08a') +
      dot(90, 21, 10, '#6f946a') +
      centred(thing, CARD / 2, 104, 136),
  );
};
/**
 * Tells which part of the figure is cut out for the card. Only make-up differs from its key, as it
 * is shown on the whole head. The order of the keys is the order of the pictures, which the
 * compiler does not check against the rounds.
 */
const parts = {
  clothes: 'clothes',
  shoes: 'shoes',
  necklace: 'necklace',
  hair: 'hair',
  makeup: 'head',
  hat: 'hat',
  gloves: 'gloves',
} as const satisfies Record<keyof typeof outfits, Part>;
/** One picture for each round, of the right or of the wrong version. */
export const optionsOf = (version: 0 | 1): Picture[] =>
  (Object.keys(parts) as (keyof typeof parts)[]).map((name) => {
    // Her hair is done before her face.
    const she = name === 'makeup' ? girl.with(outfits.hair[0]) : girl;
    // The look is put on the girl first and then reduced to the one part. For version 1 of
    // `makeup`, for example, the card shows her head with the updo and the clown's face.
    return framed(alone(parts[name], she.with(outfits[name][version]).look, 300));
  });

/**
 * Shared by the curtains, the sofa and the cloth in `inCurtain`, so that the mother seems to stand
 * in the salon's own curtain.
 */
const SAGE = '#a9c09a';
/** Cream, gold and sage, and nothing out of place. */
export const salon = (): Picture =>
  room({
    wall: '#fbf0d9',
    floor: '#d9bd94',
    paper: 'panels',
    at: [hung(window(), -245, 260), hung(curtains(0, SAGE, 290, 300), -245, 262), line('M390 0V370', '#dca63c', 7)],
    furniture: [stood(sofa(SAGE), 25, 0.85)],
    near: [stood(rug('#b9cba8', 640), 0, 1, -490)],
  });

/**
 * The view box selects the 200 by 200 square of the figure that starts at 30, 8, and the nested
 * svg scales it to `size` and cuts off what lies outside. At size 140 the factor is 0.7, so the
 * figure's point 130, 108 lands 70 right of and 70 below `x`, `y`.
 */
const cropped = (shown: Picture, x: number, y: number, size: number): string =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="30 8 200 200">${inset(shown, 0, 0)}</svg>`;
/** Her head with a little neck. */
const headAt = (mood: Mood, x: number, y: number, size: number, who = mother): string => cropped(who.whole(mood), x, y, size);

/** Somebody stands in the curtain. */
const inCurtain = (mood: Mood): Picture =>
  drawing(
    170,
    290,
    headAt(mood, 0, 20, 140) +
      shape('M84 0H160Q172 140 156 290H70Q54 200 92 150Q70 90 84 0Z', SAGE) +
      line('M106 6Q92 90 112 150Q84 210 92 284M134 6Q126 140 128 284', shaded(SAGE, 0.16), 6) +
      each([92, 106, 120], (y) => oval(86, y + 36, 13, 7, '#f8cfac')),
  );

/**
 * Hat, beard, clothes and their colours are repeated in `inPainting`; keep both alike, or more
 * than the face and hair changes when she takes his place.
 */
const ancestor = person({
  hair: 'slick',
  hairColour: '#c9c9d2',
  beard: 'longBeard',
  clothes: 'royal',
  colour: '#4a5f8a',
  second: '#ffd23e',
  hat: 'mandarin',
  hatColour: '#2b2633',
});
/**
 * One frame and size for both versions, so the painting does not jump when the mother replaces the
 * ancestor.
 */
const painting = (who: Picture): Picture => frame(who, 150, 170, '#dca63c');
/** With his hat and his beard on. */
const inPainting = (mood: Mood): Picture =>
  painting(
    mother.with({ hat: 'mandarin', hatColour: '#2b2633', beard: 'longBeard', clothes: 'royal', colour: '#4a5f8a', second: '#ffd23e' }).bust(mood),
  );

/**
 * `dial` is markup laid over the white disc of radius 45 around 65, 94. A face 104 wide put at 13,
 * 42 is centred on it, since 13 + 52 = 65 and 42 + 52 = 94.
 */
const clock = (dial: string): Picture =>
  drawing(
    130,
    360,
    shape('M65 0L124 34H6Z', '#8f5a33') +
      box(8, 30, 114, 130, 10, '#a86d40') +
      box(20, 156, 90, 160, 4, '#a86d40') +
      box(32, 170, 66, 130, 6, '#5a3a2a') +
      line('M65 170V264', '#eec05a', 5) +
      dot(65, 270, 17, '#eec05a') +
      box(4, 312, 122, 46, 8, '#8f5a33') +
      dot(65, 94, 52, '#eec05a') +
      dot(65, 94, 45, '#fffdf6') +
      dial,
  );
/**
 * The clip circle repeats the white disc of `clock`, so her head stays inside the golden ring;
 * move both together. Every mood uses the same id for the same circle, so it does not matter which
 * definition a reference finds.
 */
const inClock = (mood: Mood): Picture =>
  clock(`<defs><clipPath id="dial"><circle cx="65" cy="94" r="45"/></clipPath></defs><g clip-path="url(#dial)">${headAt(mood, 8, 26, 114)}</g>`);

/**
 * Given to the statue as well as to the mother, so that both look cut from one stone.
 */
const marble = { skin: '#e6e6ee', hairColour: '#c9c9d6', colour: '#d9d9e4', second: '#b9b9c8', eyeColour: '#8f8fa0' } as const;
/**
 * The bust is drawn first and ends at 142, while the slab begins at 138 and hides its lower edge.
 */
const pedestal = (who: Picture): Picture =>
  drawing(
    150,
    300,
    `<svg x="5" y="0" width="140" height="142">${inset(who, 0, 0, 140)}</svg>` +
      box(16, 138, 118, 18, 6, '#cfcfdb') +
      box(32, 154, 86, 118, 3, '#e6e6ee') +
      line('M48 160V268M66 160V268M84 160V268M102 160V268', '#cfcfdb', 5) +
      box(16, 270, 118, 28, 6, '#cfcfdb'),
  );
/**
 * The empty `extras` replaces her glasses and earrings, and the pearls are overridden in white to
 * go with the stone.
 */
const inMarble = (mood: Mood): Picture =>
  pedestal(mother.with({ ...marble, clothes: 'robe', necklace: ['pearls', '#ffffff'], extras: [] }).bust(mood));

/** Stiff, with the shade down to her brows. */
const asLamp = (mood: Mood): Picture =>
  layered(
    mother.whole(mood),
    shape('M92 22H168L206 124H54Z', '#ffc860'),
    shape('M104 32H124L112 114H72Z', lighter('#ffc860', 0.4)),
    oval(130, 124, 76, 10, '#fff3b0'),
  );

/**
 * Drawn upright from its foot at 95, 190 and then turned about that point, so all leaves meet in
 * the pot. With length 180 the tip is at y 10. Turns divisible by 20, such as -60, 0 and 60, get
 * the darker green; 35 and 48 get the lighter one.
 */
const leaf = (turn: number, length = 100): string =>
  `<g transform="rotate(${turn} 95 190)">${shape(`M95 190Q70 ${190 - length * 0.6} 95 ${190 - length}Q120 ${190 - length * 0.6} 95 190Z`, turn % 20 ? '#5fae5a' : '#4a9a50')}${line(`M95 186V${200 - length}`, '#8fd080', 3)}</g>`;
/**
 * `who` goes between the long leaves behind and the short ones in front, and the pot comes last to
 * cover the feet of the leaves.
 */
const palm = (who = ''): Picture =>
  drawing(
    190,
    290,
    each([-60, -35, 0, 35, 60], (turn) => leaf(turn, 180)) +
      who +
      each([-85, -48, 48, 85], (turn) => leaf(turn, 96)) +
      shape('M48 184H142L130 284H60Z', '#fffaf0') +
      line('M54 214H136M57 240H133', '#eec05a', 6) +
      box(40, 178, 110, 18, 8, '#eec05a'),
  );

/**
 * `who` is drawn first, so the arms and candles pass in front. The head from `inChandelier` fills
 * y 36 to 196 before its half turn about 115, 145 and 94 to 254 after it, which makes it hang
 * below the hub at 56.
 */
const chandelier = (who = ''): Picture =>
  drawing(
    230,
    250,
    who +
      line('M115 0V46M115 60Q40 110 20 52M115 60Q190 110 210 52M115 60Q74 96 66 46M115 60Q156 96 164 46', '#dca63c', 8) +
      dot(115, 56, 15, '#eec05a') +
      each([20, 66, 164, 210], (x) => box(x - 7, 26, 14, 28, 3, '#fffdf6') + inset(icon('fire', 24), x - 12, 2)) +
      each([50, 90, 140, 180], (x) => dot(x, 96, 6, '#cfeaff')),
  );
/** Upside down. */
const inChandelier = (mood: Mood): Picture => chandelier(`<g transform="rotate(180 115 145)">${headAt(mood, 35, 36, 160)}</g>`);

/** Each hiding place, empty and with the mother in it. */
export const hidingPlaces: readonly (readonly [empty: Picture | null, spied: (mood: Mood) => Picture, x: number, y: number, scale: number])[] = [
  [null, inCurtain, -180, 262, 1],
  [painting(ancestor.bust('calm')), inPainting, 30, 186, 1],
  [clock(inset(clockFace(2, 50, '#eec05a', 104), 13, 42)), inClock, 296, 68, 1],
  [pedestal(person({ ...marble, hair: 'curls', beard: 'fullBeard', clothes: 'robe' }).bust('bored')), inMarble, -172, 26, 0.92],
  [floorLamp(true), asLamp, 196, 40, 0.84],
  [palm(), (mood) => palm(headAt(mood, 20, 46, 150)), -296, 16, 0.92],
  [chandelier(), inChandelier, 30, 376, 0.9],
];

/** What rises at every change. */
export const puff = (): Picture =>
  drawing(
    320,
    300,
    each(
      [
        [90, 200, 62],
        [230, 206, 60],
        [160, 210, 74],
        [80, 120, 58],
        [240, 116, 60],
        [160, 84, 66],
        [160, 150, 70],
      ],
      ([x, y, r], i) => dot(x, y, r, i % 2 ? '#fff3dc' : '#ffffff'),
    ),
  );

/*
 * Draws the interchangeable parts of four missing people and puts them together. The table missing
 * is indexed by person, while order gives the sequence in which a part's pictures are leafed
 * through, so a page number must go through order to reach a person. sheetsOf makes that
 * translation and crops the pictures for the board; found skips it and stacks one person's own
 * parts at full size. Both the board and found follow layers from below to above.
 */
import { both, box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { shaded } from '../../art/palette';
import { person } from '../../art/people';
import { hairOf } from '../../art/people/hair';
import { toonPart } from '../../art/people/toon';
import type { Picture } from '../../engine';

// Everything lies on the canvas of a person, so that any hair goes with any mouth.

const face = (shapes: string): Picture => layered(onHead(shapes));
/**
 * Gives the same shapes for both eyes, 80 to either side of the middle at 384. The second eye is
 * the first shifted by 160, not mirrored, so anything that slopes differently left and right has
 * to be drawn outside.
 */
const atEyes = (shapes: (x: number) => string): string => shapes(304) + shapes(464);

const DARK = '#3a1c18';
/**
 * Shared by the separate head and the bodies from dressed, so that face and arms match whichever
 * clothes are chosen.
 */
const SKIN = '#f8cfac';
const PINK = '#ff8fc0';

export const head = (): Picture => face(toonPart('head', 'head', SKIN));

/**
 * Later shapes cover earlier ones: the crossing lines lie on the fruit, and the fringe and the
 * pink band come last to hide where it meets the head.
 */
const pineapple = (): Picture =>
  face(
    shape('M384 20Q330 30 306 -18Q338 -10 344 -46Q368 -22 384 -60Q400 -22 424 -46Q430 -10 462 -18Q438 30 384 20Z', '#5fbf4c') +
      oval(384, 62, 70, 62, '#ffb938') +
      line('M330 36L420 118M354 10L442 92M438 36L348 118M414 10L326 92', '#d98a1c', 8) +
      hairOf('fringe', '#5c3526') +
      oval(384, 112, 56, 18, '#ff5f91'),
  );
/**
 * Seven overlapping curls go down one side, alternating between x 206 and 172, and both repeats
 * them across the width of 768. The dark line runs through the same curls, so the two sets of
 * coordinates must change together. The parted hair stays outside both because it already covers
 * the whole head.
 */
const waves = (): Picture =>
  face(
    both(
      768,
      each([300, 380, 462, 546, 630, 710, 780], (y, i) => oval(i % 2 ? 172 : 206, y, 62, 60, i % 2 ? PINK : shaded(PINK, 0.1))) +
        line('M206 300Q150 380 210 462Q150 546 206 630Q150 710 200 780', shaded(PINK, 0.25), 9),
    ) + hairOf('parted', PINK),
  );
const bald = (): Picture => face(hairOf('balding', '#4a3a34'));
const explosion = (): Picture =>
  face(hairOf('afro', '#6b3f28') + line('M204 300Q384 200 564 300', '#ff5f4a', 44) + line('M210 300Q384 202 558 300', '#ffffff', 10));

const stars = (): Picture =>
  face(
    atEyes(
      (x) =>
        dot(x, 412, 50, '#ffffff') +
        shape(
          `M${x} 362L${x + 15} 396L${x + 50} 400L${x + 24} 424L${x + 32} 460L${x} 441L${x - 32} 460L${x - 24} 424L${x - 50} 400L${x - 15} 396Z`,
          '#ffb800',
        ) +
        line(`M${x - 44} 330Q${x} 304 ${x + 44} 330`, DARK, 14),
    ),
  );
/**
 * The pupil reaches only from about y 367 to 394, while the white is centred on 412. That leaves
 * the lower part of the eye blank, which makes it look upwards.
 */
const rolling = (): Picture =>
  face(
    atEyes(
      (x) =>
        dot(x, 412, 48, '#ffffff') +
        shape(`M${x - 30} 376Q${x} 412 ${x + 30} 376Q${x} 358 ${x - 30} 376Z`, '#4b2a20') +
        line(`M${x - 46} 400Q${x - 30} 364 ${x} 364Q${x + 30} 364 ${x + 46} 400`, DARK, 14) +
        line(`M${x - 40} 330H${x + 40}`, DARK, 14),
    ),
  );
/**
 * No white is drawn: the lid is a single arc sagging from 404 to 425, with a faint shadow below
 * it.
 */
const asleep = (): Picture =>
  face(
    atEyes(
      (x) =>
        line(`M${x - 42} 404Q${x} 446 ${x + 42} 404`, DARK, 16) +
        oval(x, 450, 44, 14, '#7a6aa8', 'opacity=".4"') +
        line(`M${x - 36} 346Q${x} 334 ${x + 36} 346`, DARK, 14),
    ),
  );
/**
 * The tears come first so that the white of the eye covers their upper edge at 440. The brows
 * stand outside atEyes because they mirror each other, rising towards the middle from 346 to 316.
 */
const weeping = (): Picture =>
  face(
    atEyes(
      (x) =>
        shape(`M${x - 26} 440H${x + 26}L${x + 34} 590Q${x} 612 ${x - 34} 590Z`, '#6cc5ff') +
        dot(x, 412, 50, '#ffffff') +
        dot(x, 418, 36, '#4b2a20') +
        dot(x - 13, 402, 14, '#ffffff') +
        dot(x + 14, 430, 10, '#bfe6ff') +
        line(`M${x - 48} 398Q${x} 346 ${x + 48} 398`, DARK, 13),
    ) + line('M258 346Q300 318 346 316M422 316Q468 318 510 346', DARK, 14),
  );

/**
 * The missing tooth is a dark box painted over the finished row of teeth, so it has to follow
 * them.
 */
const gap = (): Picture =>
  face(
    shape('M300 486Q384 508 468 486Q470 580 384 584Q298 580 300 486Z', '#8a1f2b') +
      shape('M306 490Q384 510 462 490L458 524Q384 540 310 524Z', '#ffffff') +
      box(384, 500, 36, 36, 4, '#5a1226') +
      shape('M330 566Q384 536 438 566Q416 582 384 582Q352 582 330 566Z', '#f0716b'),
  );
const lips = (): Picture =>
  face(
    shape('M304 516Q340 476 370 492Q384 500 398 492Q428 476 464 516Q430 574 384 574Q338 574 304 516Z', '#e0203f') +
      line('M312 518Q350 512 384 520Q418 512 456 518', '#8a1226', 9) +
      oval(352, 546, 20, 7, '#ff8f9f', 'transform="rotate(16 352 546)"'),
  );
const drool = (): Picture =>
  face(
    oval(384, 524, 46, 32, '#8a1f2b') +
      oval(384, 540, 28, 13, '#f0716b') +
      shape('M404 540Q436 536 430 570V660Q428 690 414 690Q398 690 400 660V580Z', '#8fd8ff') +
      line('M416 580V650', '#ffffff', 7),
  );
/**
 * The drumstick comes last, so it lies over the open mouth and looks held in it.
 */
const drumstick = (): Picture =>
  face(oval(290, 500, 44, 36, '#ff9a8a', 'opacity=".6"') + oval(384, 522, 54, 36, '#8a1f2b') + inset(icon('poultry-leg'), 350, 440, 220, 236));

/**
 * Slips the extras between body and arms, so that spikes or a bare belly never cover the arms. The
 * extras use the body's coordinates, with the middle at x 130, not those of the head, where it is
 * 384. A skin given in look would override SKIN, because it is spread afterwards.
 */
const dressed = (look: Parameters<typeof person>[0], more = ''): Picture => {
  const who = person({ skin: SKIN, ...look });
  return layered(who.body(), more, who.arms());
};
/**
 * Each height yields a pair of spikes, pointing outwards from x 88 and 172, which are both 42 from
 * the middle at 130.
 */
const dinosaur = (): Picture => {
  const spikes = each([222, 246, 270], (y) => shape(`M88 ${y - 10}L66 ${y}L88 ${y + 12}ZM172 ${y - 10}L194 ${y}L172 ${y + 12}Z`, '#ffb938'));
  return dressed(
    { clothes: 'hoodie', colour: '#6cc95c', second: '#6cc95c' },
    spikes + oval(130, 268, 26, 30, '#f2f7b8') + line('M112 258H148M108 270H152M112 282H148', '#a8cf6a', 4),
  );
};
const wedding = (): Picture => dressed({ woman: true, clothes: 'wedding', colour: '#fdfaff', second: PINK, necklace: ['pearls', '#ffffff'] });
const suit = (): Picture => dressed({ clothes: 'suit', colour: '#3f5280', second: '#e8505b' });
/** Too short for what is in it. */
const vest = (): Picture =>
  dressed(
    { clothes: 'vest', colour: '#ff6b3c', second: '#3a4668', belly: true },
    oval(130, 266, 54, 38, '#ff6b3c') +
      shape('M78 274Q130 296 182 274Q178 314 130 314Q82 314 78 274Z', SKIN) +
      line('M78 274Q130 296 182 274', shaded('#ff6b3c', 0.25), 4) +
      line('M130 296V301', shaded(SKIN, 0.35), 6),
  );

/** What each of the missing looks like: the sister, the bride, the colleague, the trainee. */
export const missing = {
  hair: [pineapple(), waves(), bald(), explosion()],
  eye: [stars(), rolling(), asleep(), weeping()],
  mouth: [gap(), lips(), drool(), drumstick()],
  cloth: [dinosaur(), wedding(), suit(), vest()],
} satisfies Record<string, readonly Picture[]>;

export type Part = keyof typeof missing;
/**
 * Lists the parts in the order of a witness's clues. The compiler rejects a part absent from
 * order, but not one left out here, which would get no picker on the board.
 */
export const parts: readonly Part[] = ['hair', 'eye', 'mouth', 'cloth'];

/** Whose they are, in the order in which they are leafed through. */
export const order: Readonly<Record<Part, readonly number[]>> = {
  hair: [2, 0, 3, 1],
  eye: [0, 3, 2, 1],
  mouth: [1, 0, 3, 2],
  cloth: [3, 2, 0, 1],
};

/** From below to above. */
export const layers = ['cloth', 'head', 'eye', 'mouth', 'hair'] as const;

/** As much as goes on the board. */
export const sheet = (shown: Picture): Picture => drawing(220, 312, inset(shown, -20, 0)).sized(275);

/**
 * Index 0 is the first page, not person 0: for hair, the order 2, 0, 3, 1 gives the bald head, the
 * pineapple, the explosion and the waves. Owners must be valid indices into missing, as the cast
 * hides an undefined picture from the compiler.
 */
export const sheetsOf = (part: Part): readonly Picture[] => order[part].map((owner) => sheet(missing[part][owner] as Picture));

/** One of them in person. */
export const found = (who: number): Picture => layered(...layers.map((layer) => (layer === 'head' ? head() : (missing[layer][who] as Picture))));

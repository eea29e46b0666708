/*
 * Draws the scenery, the jury, the five contestants and their props as vector pictures. Most
 * helpers return markup strings, which are joined and wrapped by `drawing` or `layered`; what
 * comes later in a string or list is painted over what comes earlier. Each contestant starts from
 * one `person`, and `with` derives the later looks from it, so face and build carry over from look
 * to look. Extras such as the hat, the melon's flesh or the blush are drawn in the figure's own
 * coordinates and therefore fit when laid over it.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { type Mood, type PoseName, person } from '../../art/people';
import { PLACE, stood } from '../../art/places';
import { house, tree } from '../../art/things/city';
import { hut } from '../../art/things/old';
import { garland } from '../../art/things/party';
import type { Picture } from '../../engine';

// --- the stage --------------------------------------------------------------------------------------------------------

const corn = (x: number, y: number): string =>
  moved(
    x,
    y,
    shape('M-13 -4Q-16 46 0 62Q16 46 13 -4Z', '#ffc21f') +
      line('M-5 6V44M5 6V44', '#f0a010', 3) +
      shape('M-16 -14Q0 22 0 -6Q0 22 16 -14Q0 -26 -16 -14Z', '#7fae4a'),
  );

/** Boards on the threshing floor, behind them a cloth that was somebody's best quilt. */
export const stage = (): Picture => {
  // Several paths below write 720 outright beside `width`, so the place has to stay 720 wide for
  // the edges to meet.
  const { width, height } = PLACE;
  const floor = 662;
  // The front edge of the boards. They widen from 40..680 at `floor` to the full width here, and
  // the gaps between their lines grow from 46 to 100, which makes the floor seem to come nearer.
  const edge = 1078;
  const [cloth, wood] = ['#ffcf4a', '#dfa050'];
  // The order matters. Cloth and posts reach down to 680 and 686, past the floor at 662, and the
  // boards painted afterwards hide those ends. The board lines run across the full width, beyond
  // the slanting sides, until the two straw-coloured triangles cover what sticks out. The posts,
  // 44..64 and 656..676, likewise overlap the cloth's sides at 60 and 660.
  return drawing(
    width,
    height,
    box(0, 0, width, floor, 0, '#ffeeb0') +
      dot(596, 330, 54, '#fff8dc') +
      shape(`M0 560Q160 470 380 540T720 500V${floor + 40}H0Z`, '#f2cf6a') +
      stood(house('#ffe3b0', '#e08a4a'), -292, 0.62, 180) +
      stood(tree('#c8c04a'), 316, 0.9, 180) +
      stood(hut(), 262, 0.7, 180) +
      box(60, 360, 600, 320, 0, cloth) +
      each(5, (i) => box(60 + i * 120, 360, 60, 320, 0, '#ffdc74')) +
      each([110, 230, 350, 470, 590], (x, i) =>
        moved(
          x,
          420 + (i % 2) * 40,
          each([0, 72, 144, 216, 288], (a) => `<g transform="rotate(${a})">${oval(0, -14, 9, 14, '#ff8f5a')}</g>`) + dot(0, 0, 8, '#fff3c0'),
        ),
      ) +
      box(44, 346, 20, 340, 6, '#a8682f') +
      box(656, 346, 20, 340, 6, '#a8682f') +
      box(30, 334, 660, 24, 10, '#b9743f') +
      inset(garland(640), 40, 350) +
      each([54, 666], (x) => each(3, (i) => corn(x + (i - 1) * 17, 400 + (i % 2) * 16))) +
      shape(`M40 ${floor}H680L${width} ${edge}H0Z`, wood) +
      line(
        each([28, 74, 138, 222, 322], (y) => `M0 ${floor + y}H${width}`),
        darker(wood, 0.12),
        5,
      ) +
      shape(`M0 ${floor}H40L0 ${edge}ZM680 ${floor}H720V${edge}Z`, '#e3c05a') +
      oval(320, 1054, 150, 20, darker(wood, 0.2), 'opacity=".6"') +
      box(0, edge, width, 46, 0, '#9a5a2a') +
      box(0, edge, width, 8, 0, '#ffd87a') +
      shape(`M0 ${edge + 46}H${width}V${height}H0Z`, '#f0c95c') +
      each([30, 190, 350, 510, 670], (x, i) => line(`M${x} ${1600 - (i % 2) * 60}l10 -26M${x} ${1600 - (i % 2) * 60}l-10 -24`, '#d8a83a', 6)),
  );
};

/** Behind it sits the jury. */
export const juryDesk = (): Picture =>
  drawing(
    620,
    116,
    shape('M14 12H606L620 112Q594 96 568 112T516 112T464 112T412 112T360 112T310 112T260 112T208 112T156 112T104 112T52 112T0 112Z', '#e8503f') +
      box(4, 0, 612, 24, 10, '#c83a34') +
      line('M20 84H600', '#ffc83d', 6),
  );

const mayor = person({
  hair: 'balding',
  hairColour: '#8b8b95',
  clothes: 'suit',
  colour: '#4a5f8a',
  second: '#e8505b',
  extras: ['glasses'],
  beard: 'chinMoustache',
  skin: '#eebc92',
});
const aunt = person({ woman: true, hair: 'curls', hairColour: '#8f3f5c', clothes: 'blouse', colour: '#3fae8f', extras: ['earrings', 'mole'] });
/**
 * Each juror is one fixed person and takes just the mood, so a change of verdict alters the face
 * and leaves clothes and size alone.
 */
export const juror = { mayor: (mood: Mood): Picture => mayor.bust(mood, 132), aunt: (mood: Mood): Picture => aunt.bust(mood, 132) };

/** The third juror. It has never been bribed, only fed. */
export const goose = (): Picture => drawing(150, 150, inset(icon('goose'), 4, 0, 142) + shape('M38 60Q58 74 76 58L74 74Q58 84 42 76Z', '#e8503f'));

/** Held up by a juror. */
export const paddle = (colour = '#ffffff'): Picture =>
  drawing(76, 100, box(33, 56, 10, 44, 4, '#b9743f') + dot(38, 36, 36, '#e8503f') + dot(38, 36, 30, colour));

// --- the contestants --------------------------------------------------------------------------------------------------

const postman = person({ hair: 'bald', clothes: 'padded', colour: '#d8353a', second: '#3f7a4a', belly: true, skin: '#f2c09a' });
/**
 * `with` names what differs: beard and hair colour here, the hat in `father`. Build, skin and coat
 * come from the postman, so a change to him reaches all the looks.
 */
const bearded = postman.with({ beard: 'longBeard', hairColour: '#ffffff' });
const father = bearded.with({ hat: 'santa', hatColour: '#e8403f' });
export const santa = {
  before: () => postman.whole('happy', 'shrugging'),
  after: () => bearded.whole('delighted', 'shrugging'),
  // Taken from the dressed figure instead of being drawn apart, so it sits right on the bearded
  // one without an offset. The cast holds because `father` is given a hat; take that away and
  // there is no piece to fetch.
  hat: () => father.piece('hat') as Picture,
  done: () => father.whole('delighted', 'cheering'),
};

/**
 * Shared by the half melon, the helmet, the armour and the shield, so that they all look cut from
 * one fruit.
 */
const [rind, pith, red] = ['#3f9a4a', '#e9f5c8', '#f2544f'];
const eater = person({ hair: 'spiky', clothes: 'vest', colour: '#ffffff', second: '#5fb85a', belly: true, skin: '#eeb58a' });
const sitting = { stance: 'sitting', left: 'carry', right: 'carry' } as const;
/**
 * Centre of the half melon on the figure's canvas. `after` and `flesh` both draw around it and
 * must keep sharing it, or the red disc slips out of its rind.
 */
const half = { x: 130, y: 296 } as const;
const stripes = (d: string) => line(d, darker(rind, 0.35), 7);
/**
 * The stripes end at 124 or higher, above the jagged rim, which runs between 126 and 150. The pale
 * line goes on last and edges the cut.
 */
const helmet = (): string =>
  shape('M58 150Q52 40 130 38Q208 40 202 150L188 128L172 146L156 126L130 144L104 126L88 146L72 128Z', rind) +
  stripes('M130 40V124M98 46Q82 80 86 122M162 46Q178 80 174 122M72 74Q60 96 64 120M188 74Q200 96 196 120') +
  line('M60 150L72 130L88 148L104 128L130 146L156 128L172 148L188 130L200 150', pith, 6);
const warriorSelf = person({ hair: 'bald', clothes: 'armour', colour: rind, second: red, belly: true, skin: '#eeb58a' });
/**
 * The spoon is put into the hand just for `pointingUp`; another pose gets no extra. Helmet and
 * shield are painted over the finished figure at fixed places, so a pose that moves the head or
 * that arm would leave them behind.
 */
const warriorWith = (pose: PoseName): Picture =>
  layered(
    warriorSelf.whole('smug', pose, pose === 'pointingUp' ? icon('spoon', 110) : undefined),
    helmet(),
    // A slice is a shield.
    moved(
      64,
      292,
      dot(0, 0, 40, rind) + dot(0, 0, 33, pith) + dot(0, 0, 28, red) + each([-12, 2, 14], (x, i) => oval(x, (i % 2) * 14 - 6, 3, 5, '#3a2420')),
    ),
  );
export const melon = {
  before: () => eater.whole('happy', 'handsOnHips'),
  after: () =>
    layered(
      eater.whole('delighted', sitting),
      dot(half.x, half.y, 58, rind),
      stripes('M84 262Q74 296 86 330M176 262Q186 296 174 330'),
      dot(half.x, half.y, 50, pith),
      dot(half.x, half.y, 43, '#d8e8b0'),
    ),
  // Lies over `after`. Its radius of 46 covers the pale hollow of 43 and stays within the pith of
  // 50, so a ring of 4 remains around the red. Without this layer the shell looks scooped out.
  flesh: () =>
    layered(
      dot(half.x, half.y, 46, red),
      each(
        [
          [-20, -16],
          [4, -24],
          [24, -8],
          [-8, 4],
          [14, 16],
          [-24, 18],
        ],
        ([x, y]) => oval(half.x + x, half.y + y, 4, 6, '#3a2420'),
      ),
    ),
  done: () => warriorWith('pointingUp'),
};

const model = person({ hair: 'curls', hairColour: '#5c3526', clothes: 'vest', colour: '#8f6fd0', second: '#4a5a7a' });
const wrapped = model.with({ clothes: 'monk', colour: '#f4f6fa', second: '#dfe5ee' });
/**
 * Still the wrapped figure, with skin, hair, eyes and cloth all turned to shades of plaster.
 */
const plaster = wrapped.with({ skin: '#eceae4', hairColour: '#d8d5cd', eyeColour: '#b8b4aa', colour: '#f2f0ea', second: '#dedbd3' });
const noble = { left: 'hip', right: 'heart' } as const;
export const bust = {
  before: () => model.whole('happy', noble),
  after: () => wrapped.whole('calm', noble),
  // Mood and pose must equal those of `after`: this whole figure is laid over the wrapped one, and
  // a different pose would show both outlines.
  dust: () => plaster.whole('calm', noble),
  done: () => plaster.whole('calm', noble),
};

const nerd = person({ hair: 'fringe', clothes: 'hoodie', colour: '#4fb0a8', second: '#4a5468', extras: ['squareGlasses'] });
/**
 * Hair and glasses stay the nerd's own. `paint` also keeps the pose of `before`, so the grey
 * figure covers the plain one limb for limb.
 */
const painted = nerd.with({ skin: '#b4c2d2', colour: '#a8b8ca', second: '#8f9fb4', eyeColour: '#2f6fd0' });
const card = '#d9a468';
const carton = (): string =>
  box(70, 214, 120, 108, 6, card) +
  box(70, 214, 120, 14, 4, lighter(card, 0.25)) +
  box(88, 240, 46, 32, 4, '#3a4a5c') +
  line('M94 258L102 250L110 262L118 248L128 256', '#7ff0a0', 4) +
  dot(152, 248, 7, '#f2483f') +
  dot(172, 248, 7, '#ffd23e') +
  box(144, 264, 36, 10, 4, '#5fb0e8') +
  line('M92 292H168M92 304H140', shaded(card, 0.3), 4);
/**
 * `evenodd` turns the inner rectangle, 80..180 by 104..196, into a hole through which the face
 * looks. The frame's lower edge at 214 is where the box on the body begins, so the two meet
 * without a gap.
 */
const headBox = (): string =>
  `<path fill-rule="evenodd" fill="${card}" d="M54 72H206V214H54ZM80 104V196H180V104Z"/>` +
  box(54, 68, 152, 16, 4, lighter(card, 0.25)) +
  line('M130 68V40', '#8b99ad', 6) +
  dot(130, 36, 12, '#f2483f') +
  box(42, 124, 14, 40, 5, '#8b99ad') +
  box(204, 124, 14, 40, 5, '#8b99ad');
export const machine = {
  before: () => nerd.whole('happy', 'standing'),
  paint: () => painted.whole('calm', 'standing'),
  // Taken apart into body, arms and head because the box goes between them: it covers trunk and
  // arms, the head comes out above it, and the frame with its hole closes over the head.
  done: () => layered(painted.body('shrugging'), painted.arms('shrugging'), carton(), painted.head('delighted'), headBox()),
};

const carp = (): Picture =>
  drawing(
    130,
    80,
    shape('M92 40L126 12Q118 40 126 70Z', '#e8403f') +
      shape('M6 42Q34 4 96 40Q38 80 6 42Z', '#ffb52e') +
      line('M40 28Q48 42 40 56M54 26Q62 42 54 58M68 30Q76 42 68 54', '#e8702c', 5) +
      dot(22, 38, 6, '#ffffff') +
      dot(21, 38, 3, '#2a1c14') +
      shape('M44 18Q56 0 76 26Z', '#e8403f'),
  );
const uncle = person({ hair: 'crop', clothes: 'tShirt', colour: '#ffd98a', second: '#c8323c', skin: '#e9b083', beard: 'chin' });
const bib = (): string =>
  shape('M130 206L176 262Q172 306 130 316Q88 306 84 262Z', '#e8303a') +
  line('M130 210L172 262Q168 300 130 310Q92 300 88 262Z', '#ffc83d', 5) +
  line('M112 262H148M130 244V284M116 278Q130 292 144 278', '#ffd84a', 6);
/**
 * Set 52 to either side of 130, the middle of the figure. `doll` paints them first, so the head
 * covers their inner edges.
 */
const topknots = (): string => each([78, 182], (x) => dot(x, 82, 23, '#35231d') + line(`M${x - 18} 96Q${x} 106 ${x + 18} 96`, '#e8303a', 9));
const cheek = (x: number, skin: string): string => dot(x, 172, 31, skin);
/** With the lucky carp in his arms. */
const doll = (mood: Mood, more = ''): Picture =>
  layered(
    topknots(),
    uncle.body('holding'),
    bib(),
    uncle.head(mood),
    more,
    uncle.arms('holding'),
    `<g transform="rotate(-14 130 262)">${inset(carp(), 54, 214, 156)}</g>`,
    each([92, 170], (x) => dot(x, 284, 11, '#e9b083')),
  );
/**
 * The cheeks are discs of 31 that widen the face; the two lines trace their outer curve, since
 * skin on skin would hardly show.
 */
const swollen = cheek(76, '#eeaf8a') + cheek(184, '#eeaf8a') + line('M58 160Q52 172 58 186M202 160Q208 172 202 186', '#d88a68', 4);
/**
 * Each red spot stays inside its swollen cheek: it lies about 8 from the cheek's centre and has a
 * radius of 20, together 28 of the 31.
 */
const blush = (): string =>
  dot(84, 174, 20, '#f2385a', 'opacity=".85"') + dot(176, 174, 20, '#f2385a', 'opacity=".85"') + dot(130, 104, 7, '#f2303a');
/**
 * `blush` is the colour alone, to be laid over `after`; `done` has it painted in. Whatever is
 * passed to `doll` as `more` goes over the face but under arms and carp.
 */
export const baby = {
  before: () => doll('happy'),
  after: () => doll('delighted', swollen),
  blush: () => layered(blush()),
  done: () => doll('happy', swollen + blush()),
};

// --- props ------------------------------------------------------------------------------------------------------------

const small = (shapes: string): Picture => drawing(100, 100, shapes);
/**
 * Outlined in grey-blue, because white on the nearly white card would be lost.
 */
export const beard = (): Picture =>
  small(
    shape('M12 20Q30 36 50 32Q70 36 88 20Q96 62 50 94Q4 62 12 20Z', '#ffffff', 'stroke="#9fb0c6" stroke-width="5" stroke-linejoin="round"') +
      line('M30 50Q36 64 46 78M50 50V82M70 50Q64 64 54 78', '#b9c6d8', 5) +
      shape('M50 36Q34 20 18 34Q34 52 50 42Q66 52 82 34Q66 20 50 36Z', '#dfe7f0', 'stroke="#9fb0c6" stroke-width="4" stroke-linejoin="round"'),
  );
/**
 * Painted from the bottom fold up: each fold is 28 high and begins 20 above the last, so it
 * overlaps the one beneath by 8.
 */
export const sheet = (): Picture =>
  small(
    box(8, 58, 84, 28, 10, '#dfe6f0') +
      box(8, 38, 84, 28, 10, '#ffffff') +
      box(8, 18, 84, 28, 10, '#eef2f8') +
      line('M18 34H78M18 54H78M18 74H78', '#b9c6d8', 4),
  );
/**
 * Drawn around its own origin, so that `buns` can scale and stack it and `feedingHand` can put it
 * between palm and fingers.
 */
const bun = (x: number, y: number): string =>
  moved(
    x,
    y,
    shape('M-40 22Q-46 -24 0 -34Q46 -24 40 22Q0 36 -40 22Z', '#fffaf0', 'stroke="#b98f5f" stroke-width="4" stroke-linejoin="round"') +
      line('M0 -30Q-4 -14 -22 -6M0 -30V-8M0 -30Q4 -14 22 -6', '#b98f5f', 4),
  );
/**
 * The upper bun comes first; the lower two overlap it.
 */
export const buns = (): Picture =>
  small(moved(50, 34, bun(0, 0), 'scale(.8)') + moved(30, 68, bun(0, 0), 'scale(.74)') + moved(72, 68, bun(0, 0), 'scale(.74)'));

/** Comes from nowhere, as hands with buns do. */
export const feedingHand = (): Picture =>
  drawing(
    170,
    300,
    line('M85 170V290', '#4f7fc4', 58) +
      line('M85 166V172', '#ffffff', 62) +
      dot(85, 136, 34, '#f2c09a') +
      bun(85, 92) +
      line('M56 126Q54 106 64 100M114 126Q116 106 106 100', '#f2c09a', 17),
  );
/**
 * Stands upright, with the bristles at the top between 4 and 46. The scene anchors it there, so a
 * change to its height or bristles shifts the point at which it paints.
 */
export const paintRoller = (): Picture =>
  drawing(
    150,
    170,
    line('M74 60V158', '#b9743f', 20) + box(40, 44, 70, 26, 6, '#8b99ad') + shape('M40 46H110L116 6Q96 16 76 4Q56 16 34 6Z', '#dfe8f2'),
  );
export const brush = (): Picture =>
  small(
    `<g transform="rotate(28 50 50)">${line('M50 50V92', '#b9743f', 12) + box(28, 40, 44, 16, 4, '#8b99ad') + shape('M28 42H72L76 8Q62 16 50 8Q38 16 24 8Z', '#dfe8f2')}</g>`,
  );
/**
 * Three puffs, slightly see-through, so that they blend where they overlap.
 */
export const powder = (): Picture =>
  drawing(
    90,
    70,
    dot(26, 42, 22, '#ffffff', 'opacity=".9"') + dot(56, 36, 28, '#f6f4ee', 'opacity=".9"') + dot(70, 50, 16, '#ffffff', 'opacity=".9"'),
  );

/** Shows who one would like to be. */
export const easel = (): Picture =>
  drawing(
    190,
    290,
    line('M40 282L80 20M150 282L110 20', '#a8682f', 10) +
      box(6, 34, 178, 206, 10, '#b9743f') +
      box(16, 44, 158, 186, 6, '#fff8e0') +
      box(16, 196, 158, 34, 4, '#ffe08a'),
  );

/** Square, full of holes, and rough on one side. */
export const sponge = (): Picture =>
  small(
    box(8, 12, 84, 76, 10, '#ffd84a') +
      box(8, 66, 84, 22, 8, '#4fae6a') +
      box(8, 62, 84, 12, 0, '#ffd84a') +
      each(
        [
          [24, 28, 6],
          [44, 22, 4],
          [62, 32, 7],
          [80, 24, 4],
          [34, 46, 5],
          [52, 54, 4],
          [74, 52, 6],
          [20, 58, 4],
        ],
        ([x, y, r]) => dot(x, y, r, '#dfa51f'),
      ),
  );

/** An arrow to the next page. */
export const further = (): Picture => drawing(64, 90, dot(32, 45, 28, '#fffdf0') + line('M26 29L42 45L26 61', '#c8742a', 8));

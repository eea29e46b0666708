/*
 * Draws the yard, the garments, the washers and what some of them hide behind. Each washer has
 * three looks, before, at work and after, and a Stage of 0, 1 or 2 stands for them throughout.
 * Things without a face go through threefold or faced, which draw them once per stage, while
 * people go through somebody or are posed one by one. The results meet in looks, keyed by the
 * names from lines. Covers and what lies behind them are drawn to matching sizes.
 */
import { courier, uncle } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { mixed } from '../../art/palette';
import { type Mood, type Person, person } from '../../art/people';
import { room } from '../../art/places';
import { bucket } from '../../art/things/boxes';
import { kettle as anyKettle, mop } from '../../art/things/household';
import { washingMachine as anyMachine } from '../../art/things/kitchen';
import { airConditioner as anyConditioner, crack, stain } from '../../art/things/wall';
import { aged } from '../../art/treatments';
import type { Picture } from '../../engine';
import type { Washer } from './lines';

/**
 * Used for the skirting of the yard and for the shutter, so a change shows in both.
 */
const SOAP = '#5fb4e6';
const LEMON = '#ffeda0';

/** How much higher than elsewhere the floor begins. */
export const RAISED = 80;
/**
 * The colour of the yard's floor as a number. yard spells the same value as a string, so change
 * the two together.
 */
export const FLOOR = 0x9fd3ee;

export const yard = (): Picture => room({ wall: LEMON, floor: '#9fd3ee', paper: 'tiles', ground: 'tiles', skirting: SOAP });

// --- the washing ------------------------------------------------------------------------------------------------------

export const garments: readonly Picture[] = [
  icon('t-shirt'),
  icon('jeans'),
  icon('dress'),
  icon('coat'),
  icon('socks'),
  icon('shorts'),
  icon('womans-clothes'),
  icon('running-shirt'),
  icon('kimono'),
  icon('briefs'),
  icon('scarf'),
  icon('gloves'),
  icon('billed-cap'),
];

/** Worn for a month, the last week of it in the mud. */
export const dirty = (garment: Picture, i: number): Picture =>
  drawing(128, 128, inset(aged(garment), 0, 0) + inset(stain('#7a5a34', 46, i + 1), 36, 34) + inset(stain('#66482a', 30, i + 7), 66, 70));

/** A line between two posts, with a peg for each garment. */
export const clothesLine = (pegs: readonly number[]): Picture =>
  drawing(
    720,
    40,
    line('M0 8Q360 26 720 8', '#ffffff', 6) + line('M0 10Q360 28 720 10', '#d9b98a', 3) + each(pegs, (x) => box(355 + x, 6, 10, 28, 4, '#ff8f5c')),
  );

/** What all of it is washed with. */
export const suds = (): Picture =>
  drawing(
    120,
    70,
    each(
      [
        [20, 46, 18],
        [48, 38, 24],
        [80, 42, 22],
        [104, 50, 14],
        [64, 54, 15],
        [34, 14, 8],
        [92, 12, 7],
      ],
      ([x, y, r]) => dot(x, y, r, '#ffffff', 'stroke="#a9dcf5" stroke-width="3"') + dot(x - r / 3, y - r / 3, r / 5, '#d5f0ff'),
    ),
  );

// --- who washes it ----------------------------------------------------------------------------------------------------

/** How somebody looks before, at work, and ever after. */
export type Looks = readonly [before: Picture, busy: Picture, after: Picture];
/**
 * Doubles as an index: it picks the eyes and mouth in face, and threefold puts its results in the
 * same order as Looks.
 */
type Stage = 0 | 1 | 2;

/** A face for what has none of its own. */
const face = (x: number, y: number, size: number, stage: Stage): string => {
  const ink = '#3a2b45';
  // All three pairs are built and the stage picks one: open with a glint, squeezed shut, or arched
  // with joy. They are drawn around 0, 0, so that the face can be scaled and placed as a whole.
  const eyes = [
    dot(-24, 0, 9, ink) + dot(24, 0, 9, ink) + dot(-21, -3, 3, '#fff') + dot(27, -3, 3, '#fff'),
    line('M-34 -9L-18 0L-34 9M34 -9L18 0L34 9', ink, 6),
    line('M-34 4Q-24 -12 -14 4M14 4Q24 -12 34 4', ink, 6),
  ][stage];
  // In the same order as the eyes: a small smile, a round open mouth, a broad laugh. A new stage
  // needs an entry in both lists.
  const mouth = [line('M-9 14Q0 22 9 14', ink, 5), oval(0, 19, 10, 8, '#8a1f2b'), shape('M-13 12H13Q12 30 0 30Q-12 30 -13 12Z', '#8a1f2b')][stage];
  // The cheeks are the widest part and reach 51 to either side before scaling. At 0.56, as on the
  // toilet, that makes about 29, which fits the cistern's half width of 32.
  return moved(x, y, `${eyes}${mouth}${oval(-42, 15, 9, 6, '#ff8fa3')}${oval(42, 15, 9, 6, '#ff8fa3')}`, `scale(${size})`);
};

/** Draws something in all three states. */
const threefold = (draw: (stage: Stage) => Picture): Looks => [draw(0), draw(1), draw(2)];
/**
 * Puts the three faces on an unchanged picture and keeps its size, so nothing shifts when the look
 * changes. x and y are the middle of the face, measured on the picture as already sized.
 */
const faced = (thing: Picture, x: number, y: number, size: number): Looks =>
  threefold((stage) => drawing(thing.width, thing.height, inset(thing, 0, 0) + face(x, y, size, stage)));

/**
 * Everybody begins calm and ends delighted with hands on hips; only the mood at work is up to the
 * caller.
 */
const somebody = (who: Person, busy: Mood, size: number): Looks => {
  const looks = [who.whole('calm'), who.whole(busy, 'holding'), who.whole('delighted', 'handsOnHips')] as const;
  // Written out one by one because map would give an array of unknown length, which does not pass
  // as the three of Looks.
  return [looks[0].sized(size), looks[1].sized(size), looks[2].sized(size)];
};

const mother = person({
  woman: true,
  hair: 'parted',
  rearHair: 'neckHigh',
  hairColour: '#5c3526',
  clothes: 'apron',
  colour: '#ff7f6b',
  second: '#ffffff',
});
const son = person({ age: 'child', hair: 'spiky', clothes: 'tShirt', colour: '#7ed06a' });
/**
 * The one behind the wall. He is shown only as a bust, so little of the pyjamas is seen.
 */
const lodger = person({
  hair: 'spiky',
  beard: 'fullBeard',
  clothes: 'pyjamas',
  colour: '#8f7fc8',
  second: '#ffffff',
  hat: 'nightcap',
  hatColour: '#6b5fb0',
});
/**
 * Bald because foamy lays its discs where the hair would be.
 */
const bather = person({ hair: 'bald', clothes: 'bathrobe', colour: '#ffffff', second: '#5fb4e6' });

/** With a roof of foam instead of hair. */
const foamy = (picture: Picture): Picture =>
  drawing(
    picture.width,
    picture.height,
    inset(picture, 0, 0) + each([88, 112, 138, 164, 124, 150], (x, i) => dot(x, i < 4 ? 62 - (i % 3) * 5 : 44, 20, i % 2 ? '#ffffff' : '#eaf7ff')),
  );

/**
 * One size for all moods, so that the man in the wall does not jump when his look changes.
 */
const bust = (who: Person, mood: Mood) => who.bust(mood, 150);

/**
 * Only the colour and the face depend on the stage; the rain falls in all three.
 */
const cloud = (stage: Stage): Picture => {
  // It darkens at work and is pale before and after.
  const fill = stage === 1 ? '#7f93b5' : '#f4f9ff';
  // Between y 102 and 134, just below the body of the cloud and still on the sheet of 140.
  const drops = line('M36 104L28 128M64 106L56 134M92 106L84 130M120 102L112 126', '#4fa3e0', 7);
  return drawing(
    150,
    140,
    drops + dot(40, 70, 30, fill) + dot(76, 52, 40, fill) + dot(112, 70, 28, fill) + box(24, 62, 106, 40, 20, fill) + face(75, 64, 0.9, stage),
  );
};

/** On a cupboard of its own; its fish does all the work. */
const fishTank = (stage: Stage): Picture =>
  drawing(
    150,
    200,
    box(8, 110, 134, 88, 8, '#d8843f') +
      box(18, 122, 54, 66, 6, '#e89f5a') +
      box(78, 122, 54, 66, 6, '#e89f5a') +
      dot(64, 155, 5, '#fff3c4') +
      dot(86, 155, 5, '#fff3c4') +
      box(6, 4, 138, 108, 14, '#e6f7ff') +
      box(12, 24, 126, 82, 10, '#7fd0f5') +
      shape('M12 92Q50 80 80 92T138 90V96Q138 106 128 106H22Q12 106 12 96Z', '#f5d9a0') +
      line('M118 90Q108 74 118 60T116 36', '#3fa86b', 8) +
      moved(60, 60, shape('M30 0L54 -18V18Z', '#ff7a2c') + oval(0, 0, 38, 26, '#ff9a3c') + face(-8, -3, 0.56, stage)) +
      dot(104, 40, 5, 'none', 'stroke="#fff" stroke-width="3"') +
      dot(98, 24, 3.5, 'none', 'stroke="#fff" stroke-width="3"'),
  );

/**
 * Cistern, bowl, rim and water follow each other so that the water lies within the rim: 28 by 7
 * inside 41 by 12. The face sits on the cistern.
 */
const toilet = (stage: Stage): Picture =>
  drawing(
    100,
    150,
    box(18, 6, 64, 62, 10, '#ffffff', 'stroke="#c3dbe8" stroke-width="3"') +
      dot(68, 18, 5, '#9fb4c4') +
      shape('M12 78H88Q88 116 66 122V146H34V122Q12 116 12 78Z', '#ffffff', 'stroke="#c3dbe8" stroke-width="3"') +
      oval(50, 78, 41, 12, '#dff1fa', 'stroke="#c3dbe8" stroke-width="3"') +
      oval(50, 79, 28, 7, '#8fd0f0') +
      face(50, 40, 0.56, stage),
  );

/** It stands by a sign: the mop has left. */
const pail = (stage: Stage): Picture =>
  drawing(130, 130, inset(bucket(true, '#ff8fa3'), 0, 0) + (stage === 2 ? inset(icon('sparkles'), 40, 60, 50) : ''));

/**
 * Sized before it gets a face, so that 75 in looks is the middle of its width.
 */
const machine = anyMachine().sized(150);

/**
 * The type asks for an entry for every Washer, so a new remark in lines does not compile until its
 * looks are here. The bather gets his foam before being sized, because the discs are placed in the
 * coordinates of the full figure. The bucket has no face: its first two looks are alike, and the
 * last adds sparkles.
 */
export const looks: Readonly<Record<Washer, Looks>> = {
  manInWall: [bust(lodger, 'shocked'), bust(lodger, 'hurt'), bust(lodger, 'happy')],
  deliveryMan: somebody(courier, 'hurt', 146),
  outside: threefold(cloud),
  toilet: threefold(toilet),
  manInShower: [
    foamy(bather.whole('shocked', 'gasping')).sized(136),
    foamy(bather.whole('angry', 'holding')).sized(136),
    foamy(bather.whole('bored', 'crossedArms')).sized(136),
  ],
  airConditioner: faced(anyConditioner().sized(214), 88, 32, 0.72),
  fishTank: threefold(fishTank),
  washingMachine: faced(machine, 75, 62, 0.62),
  child: somebody(son, 'kissing', 150),
  female: somebody(mother, 'angry', 150),
  male: somebody(uncle, 'hurt', 150),
  kettle: faced(anyKettle(112), 56, 68, 0.5),
  mopBucket: threefold(pail),
};

/** Long hair and a straight tail: it could be taken for a mop. */
export const cat = (wet: boolean): Picture => {
  // The wet fur is darker, and the shades of edge and strands are mixed from it, so they follow by
  // themselves.
  const fur = wet ? '#b9cbd9' : '#ffffff';
  // Outlines the head's ears and, mixed in once more, tints every other strand.
  const edge = mixed(fur, '#6f86a0', 0.45);
  // Seven strands spread from one point at 60, 62. Dry ones bend away from the middle and wet ones
  // towards it: the first, at x 14, ends near 9 when dry and near 18 when wet. The middle one is
  // longest and ends at y 126, the outer ones 9 higher. Thinner lines make the wet fur look
  // clumped.
  const strands = each([14, 28, 42, 56, 70, 84, 98], (x, i) =>
    line(`M60 62Q${x} 74 ${x + (x - 56) * (wet ? -0.1 : 0.12)} ${126 - Math.abs(i - 3) * 3}`, i % 2 ? fur : mixed(fur, edge, 0.3), wet ? 13 : 19),
  );
  // The tail comes first and the head after the strands, so the head hides the point where all of
  // them begin. Wet and dry differ in the eyes and mouth, and only the wet cat has drops falling
  // from it.
  return drawing(
    116,
    190,
    line('M58 60V14', wet ? '#b58a5f' : '#f0a45a', 15) +
      line('M52 22H64M52 36H64M52 50H64', wet ? '#8f6a48' : '#c9763a', 6) +
      moved(0, 8, strands) +
      shape('M20 84L14 40L50 62ZM96 84L102 40L66 62Z', fur, `stroke="${edge}" stroke-width="3" stroke-linejoin="round"`) +
      shape('M25 72L22 52L40 63ZM91 72L94 52L76 63Z', '#ff9fb0') +
      oval(58, 84, 40, 29, fur) +
      line('M22 88L2 83M22 96L4 99M94 88L114 83M94 96L112 99', '#6f7f95', 3) +
      (wet
        ? line('M36 76L52 84M80 76L64 84', '#3a2b45', 6) +
          dot(46, 90, 5, '#3a2b45') +
          dot(70, 90, 5, '#3a2b45') +
          line('M48 106Q58 98 68 106', '#3a2b45', 5)
        : dot(44, 84, 7, '#3a2b45') +
          dot(72, 84, 7, '#3a2b45') +
          dot(46, 81, 2.5, '#fff') +
          dot(74, 81, 2.5, '#fff') +
          line('M50 97Q54 102 58 97Q62 102 66 97', '#3a2b45', 4)) +
      shape('M54 91H62L58 96Z', '#ff8fa3') +
      (wet ? shape('M18 150q8 14 0 20q-8 -6 0 -20ZM58 158q8 14 0 20q-8 -6 0 -20ZM98 150q8 14 0 20q-8 -6 0 -20Z', '#4fa3e0') : ''),
  );
};

/** Washed things go on the line, and nobody asked it. */
export const hungCat = (): Picture => drawing(116, 196, inset(cat(true), 0, 6) + box(53, 0, 10, 28, 4, '#ff8f5c')).sized(90);

/** What the bucket dreams of. */
export const wish = (): Picture => drawing(108, 108, dot(54, 54, 52, '#a9dcf5') + inset(mop(96), 8, 6));

// --- what they hide behind --------------------------------------------------------------------------------------------

/** Rain runs down the shutters. */
export const shutter = (): Picture =>
  drawing(
    80,
    170,
    box(0, 0, 80, 170, 6, '#3f8fc8') +
      box(6, 6, 68, 158, 4, SOAP) +
      line(
        each([24, 44, 64, 84, 104, 124, 144], (y) => `M16 ${y}H64`),
        '#3f8fc8',
        7,
      ),
  );
/**
 * The pane leaves a white frame of 8 all round, and the rain is drawn on the pane alone.
 */
export const rainySky = (): Picture =>
  drawing(
    172,
    182,
    box(0, 0, 172, 182, 10, '#ffffff') +
      box(8, 8, 156, 166, 4, '#a9c3d9') +
      line('M30 30l-8 22M70 20l-8 22M130 24l-8 22M24 120l-8 22M146 110l-8 22', '#dceaf5', 4),
  );

/**
 * The view starts 8 from the top and is 208 high, so it ends at the lower edge: there is a frame
 * on three sides and none at the threshold.
 */
export const outdoors = (): Picture =>
  drawing(136, 216, box(0, 0, 136, 216, 8, '#ffffff') + box(8, 8, 120, 208, 4, '#bfe9ff') + shape('M8 130Q60 100 128 126V216H8Z', '#9fdc7a'));

/**
 * At 120 by 208 it has exactly the size of the view in outdoors, so that it fills the frame when
 * shut. Change the two together.
 */
export const frontDoor = (): Picture =>
  drawing(
    120,
    208,
    box(0, 0, 120, 208, 4, '#e8603c') +
      box(14, 16, 92, 72, 6, '#f58a5c') +
      box(14, 116, 92, 78, 6, '#f58a5c') +
      inset(icon('house'), 40, 30, 40) +
      dot(104, 104, 7, '#ffe27a'),
  );

/**
 * Tiles of 50, counted from the inner edge at 8, hence lines at 58, 108 and 158 across and at 60,
 * 110 and 160 down. The space within the frame is 198 by 210, the size of slidingDoor.
 */
export const bathroom = (): Picture =>
  drawing(
    214,
    218,
    box(0, 0, 214, 218, 8, '#ffffff') +
      box(8, 8, 198, 210, 4, '#c9ecf8') +
      line('M8 60H206M8 110H206M8 160H206M58 8V218M108 8V218M158 8V218', '#e9f9ff', 4) +
      line('M30 36V22Q30 16 40 16H62V28', '#8b9fb4', 7) +
      shape('M48 28H76L82 38H42Z', '#8b9fb4') +
      line('M50 46V58M62 46V62M74 46V58', '#5fb4e6', 4),
  );

/** Frosted glass: somebody is in there. */
export const slidingDoor = (): Picture =>
  drawing(
    198,
    210,
    box(0, 0, 198, 210, 4, '#8fd0e8') +
      box(10, 10, 84, 190, 4, '#d5f1fa') +
      box(104, 10, 84, 190, 4, '#d5f1fa') +
      dot(54, 70, 27, '#a3d3e6') +
      shape('M20 200V140Q22 102 54 102Q86 102 88 140V200Z', '#a3d3e6') +
      box(94, 90, 10, 40, 4, '#ffffff') +
      inset(icon('hot-springs'), 122, 30, 48),
  );

/**
 * On the same sheet of 190 by 170 as bricks, so that one can take the place of the other. The rim
 * is 10 thick and half of it lies outside the path: the lowest point at 164 reaches about 169,
 * just within the sheet.
 */
export const hole = (): Picture =>
  drawing(
    190,
    170,
    shape(
      'M22 70L50 16L92 28L130 8L162 44L184 92L160 150L90 164L30 152L8 110Z',
      '#5a3a4a',
      'stroke="#b5664a" stroke-width="10" stroke-linejoin="round"',
    ),
  );

/** An eye looks out between the bricks. */
export const bricks = (): Picture =>
  drawing(190, 170, inset(crack(), 0, 2, 190) + oval(94, 84, 17, 12, '#3a2530') + dot(94, 84, 8, '#ffffff') + dot(96, 84, 4.5, '#3a2530'));

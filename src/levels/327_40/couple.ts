/*
 * Builds the two people of the level as stacks of pictures. Two base persons are redressed through
 * `with`, and bodies, arms, clothes and heads are cut from them, then layered from back to front
 * or handed out singly so that a scene can switch them one by one. Pieces fit together when they
 * were made with the same pose, so each set shares a named one. Hair, drops and spots have fixed
 * coordinates instead and ignore the pose.
 */
import { dot, each, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { type Mood, type Person, type Pose, type PoseName, person } from '../../art/people';
import { at, type NodeDef, type Picture, type Place } from '../../engine';

/** Where the two of them stand, in every scene. */
export const LEFT = -232;
export const RIGHT = 232;
export const standing = (x: number): Place => at(x, -90, { scale: 1.1 });

export const husband = person({ hair: 'crop', hairColour: '#2b2430', skin: '#eebd94', clothes: 'trunks', colour: '#9fc4e8' });
export const wife = person({
  woman: true,
  hair: 'parted',
  rearHair: 'longWavy',
  hairColour: '#6b3a2c',
  clothes: 'underwear',
  colour: '#fffaf5',
  second: '#ff8fa8',
});

/** What both wear after the bath. */
const comfortable = (who: Person, pose?: PoseName | Pose): Picture => {
  // The comparison is by identity: `wife` herself gets the sundress, and every other object gets
  // the vest, even one derived from her.
  const look =
    who === wife
      ? ({ clothes: 'sundress', colour: '#ffb3c7', second: '#ffb3c7' } as const)
      : ({ clothes: 'vest', colour: '#ffffff', second: '#9fc4e8' } as const);
  return who.with(look).piece('clothes', pose) as Picture;
};

/** Who lives in whose body, above each of them. */
export const souls = (): NodeDef[] =>
  (
    [
      [wife, '老公的身体\n里面是老婆', -230],
      [husband, '老婆的身体\n里面是老公', 230],
    ] as const
  ).map(([who, words, x]) =>
    picture(
      'soul',
      field(226, 80, '#6a5a9c', 35),
      at(x, 404),
      picture('bust', who.bust('calm', 62), at(-78, 2)),
      text('words', words, 25, at(32, 0, { color: 0xffffff })),
    ),
  );

/**
 * Centred on x = 130, like the shins below. It has to lie above the body and below the clothes, so
 * every stack puts it straight after the body.
 */
const chestHair = layered(
  line('M118 208q-3 3 -1 7M124 211q-4 4 -2 8M130 209q-2 4 0 7M136 211q4 4 2 8M142 208q3 3 1 7M127 220q-2 4 0 7M133 220q2 4 0 7', '#3a2620', 2.2),
);

/** Straight from the bathroom. */
export const bathed = (who: Person, mood: Mood, pose: PoseName | Pose, thing?: Picture): Picture =>
  layered(who.body(pose), ...(who === wife ? [] : [chestHair]), comfortable(who, pose), who.head(mood, pose), who.arms(pose, thing));

/**
 * For each eye the white comes first, then the lower half of a disc hanging from y = 381, then the
 * lid. The lid's stroke is 13 thick and passes through about y = 376 in the middle, so it hides
 * the flat upper edge of the half disc.
 */
const rolled = each(
  [304, 464],
  (x) =>
    oval(x, 414, 45, 42, '#fffaf2') +
    shape(`M${x - 27} 381A27 27 0 0 0 ${x + 27} 381Z`, '#4b2a20') +
    line(`M${x - 46} 392Q${x} 360 ${x + 46} 392`, '#3a1c18', 13),
);
/**
 * The eyes go on after the head because they must cover those of the bored face.
 */
export const rollingEyes = (who: Person): Picture => layered(who.head('bored'), onHead(rolled));

const shins = (count: number, from: number, colour: string): Picture => {
  // Each hair uses two numbers and each row has two hairs, hence four per row: 22 rows take 88
  // numbers for 44 hairs.
  const chances = scattered(count * 4, 9);
  const hairs = each(count * 2, (i) => {
    const [across = 0, bend = 0] = chances.slice(i * 2);
    // Even hairs grow around x = 148 and odd ones around 112, one leg each. A chance of 0.5 leaves
    // a hair in the middle of its leg, while 0 moves it 11 to the left.
    const x = (i % 2 ? 112 : 148) + (across - 0.5) * 22;
    // Both hairs of a pair share a row, and the rows stop just short of 348: from 300 with 22
    // rows, the last begins at 300 + 48 * 21 / 22, about 345.8.
    const y = from + ((348 - from) * Math.floor(i / 2)) / count;
    return `M${x} ${y}q${(across - 0.5) * 9} 3 ${(across - 0.5) * 14 + bend * 3} 9`;
  });
  return layered(line(hairs, colour, 2.2));
};

/** How his body stands while she is in it, and what it wears. */
const graceful: Pose = { left: 'away', right: 'hip' };
/**
 * The slippers stay out of `shirt`, so they can be put on separately from the shirt and shorts.
 */
const dressedHim = husband.with({ clothes: 'tShirt', colour: '#86c43c', bottom: ['beach', '#3f6fb0'], shoes: ['slippers', '#5f7fc0'] });
const shirt = (pose: PoseName | Pose): Picture => layered(dressedHim.piece('clothes', pose), dressedHim.piece('bottom', pose));
/**
 * Everything here that takes a pose takes `graceful`, the hand's place included, so a new pose
 * must be set there and not in a single entry.
 */
export const his = {
  body: layered(husband.body(graceful), chestHair),
  arms: husband.arms(graceful),
  vest: comfortable(husband, graceful),
  shirt: shirt(graceful),
  slippers: dressedHim.piece('shoes') as Picture,
  legHair: shins(22, 300, '#3a2620'),
  /** In the hand that hangs down. */
  hand: husband.handAt(graceful, 'left'),
};

/** In all that he was given. */
export const dressed = (mood: Mood, pose: PoseName): Picture =>
  layered(husband.body(pose), chestHair, husband.arms(pose), shirt(pose), his.slippers, husband.head(mood, pose));

/** How her body stands while he is in it, and what it wears. */
const sturdy: Pose = { left: 'away', right: 'away' };
/**
 * Differs from `sturdy` in the left arm alone, so whatever lies in the right hand stays in place
 * when the arms are exchanged.
 */
const waving: Pose = { left: 'wave', right: 'away' };
export const dressedHer = wife.with({ clothes: 'sundress', colour: '#3f9df0', second: '#ffffff', shoes: ['pumps', '#e8505b'] });
/**
 * The places are in the coordinates of the head. Each spot gets a small light dot up and to the
 * left: one at 262, 470 has its light at 259, 466.
 */
const pimples = (...places: readonly (readonly [number, number])[]): Picture =>
  layered(onHead(each(places, ([x, y]) => dot(x, y, 20, '#e8404a') + dot(x - 3, y - 4, 8, '#fff3c4'))));
/**
 * The outline is drawn around 0, 0, from 12 above to 13 below, and the third number of each place
 * is its scale.
 */
const drops = (...places: readonly (readonly [number, number, number])[]): Picture =>
  layered(
    each(places, ([x, y, size]) =>
      moved(x, y, shape('M0 -12Q9 2 7 7Q4 13 -1 13Q-8 12 -7 4Q-6 -2 0 -12Z', '#6cc5ff', 'stroke="#ffffff" stroke-width="1.5"'), `scale(${size})`),
    ),
  );
/**
 * `hand` belongs to `sturdy` and `raisedHand` to `waving`, so a thing in the raised hand fits only
 * while `waving` is shown instead of `arms`. The first set of spots goes with thing 13 and the
 * second with thing 7, so their order matters.
 */
export const hers = {
  body: wife.body(sturdy),
  arms: wife.arms(sturdy),
  waving: wife.arms(waving),
  slip: comfortable(wife, sturdy),
  dress: dressedHer.piece('clothes', sturdy) as Picture,
  heels: dressedHer.piece('shoes') as Picture,
  legHair: shins(13, 312, '#6b4a3c'),
  wetHair: drops(
    [74, 82, 1.1],
    [100, 52, 0.9],
    [156, 50, 1.1],
    [188, 88, 1],
    [60, 150, 1.2],
    [202, 156, 1.1],
    [56, 214, 1],
    [206, 220, 1.2],
    [128, 36, 0.8],
  ),
  pimples: [pimples([262, 470], [300, 510], [250, 430], [330, 340]), pimples([506, 470], [470, 516], [520, 430], [440, 336], [384, 566])],
  hand: wife.handAt(sturdy, 'right'),
  raisedHand: wife.handAt(waving, 'left'),
} as const;

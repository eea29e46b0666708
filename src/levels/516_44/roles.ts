/*
 * Builds the figures of the level: the hunter, the flower and the frog on the wall. Each figure is
 * a tree with a set of looks, one picture for every mood a look can show, and over them hidden
 * extras such as beard, teeth, lips or hair. The controller switches looks and extras by name, so
 * the names are part of the contract. Looks derive from a few base people, and `layered` stacks
 * their parts in the order given. Since the trees are built while the module loads, whatever they
 * use must be defined above them.
 */
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered, ON_SOLES, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { angerMark, sparkleMark } from '../../art/marks';
import { picture } from '../../art/nodes';
import { darker, lighter } from '../../art/palette';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { extraOf } from '../../art/people/wear';
import { forever } from '../../art/things/moving';
import { at, type NodeDef, node, type Picture, type Place } from '../../engine';
import { inMoods, looks } from '../toolkit/families/rivals/template';
import { choice } from '../toolkit/scene';
import { falseTeeth, gown, suit } from './things';

// --- he ---------------------------------------------------------------------------------------------------------------

const hunter = person({ hair: 'sideCombed', clothes: 'vest', colour: '#ffffff', second: '#3f74c8' });
/**
 * The outfit is spread last, so its clothes and both colours replace those of the vest.
 */
export const suited = hunter.with({ hair: 'slick', ...suit });
const MUD = '#8a6440';
/** His skin is still green from her sap when the mud has been washed off. */
const PICKLED = '#93d15f';
/**
 * Has the pickled skin already, so washing takes off mud, rags and nest without changing the
 * colour underneath.
 */
const muddy = hunter.with({
  skin: PICKLED,
  hair: 'spiky',
  hairColour: '#4b3524',
  hat: 'nest',
  hatColour: '#6f4f2c',
  clothes: 'rags',
  colour: '#6b5136',
  second: '#55763a',
});
const pickled = hunter.with({ skin: PICKLED, clothes: 'bathrobe', colour: '#ffffff', second: '#5fb0e8' });

/** What a year without soap leaves. */
const dirt =
  onHead(
    shape('M212 350Q206 470 240 540Q300 590 330 560Q300 540 290 500Q250 470 262 440Q230 400 246 350Z', MUD) +
      shape('M556 330Q572 470 520 556Q470 600 440 572Q492 540 490 490Q540 470 520 420Q500 360 530 320Z', MUD) +
      shape('M330 240Q400 220 450 250Q470 300 440 310Q424 340 410 306Q380 300 360 314Q330 300 330 240Z', MUD) +
      dot(300, 300, 14, MUD),
  ) +
  inset(icon('mushroom', 36), 152, 192) +
  inset(icon('mushroom', 24), 78, 202) +
  inset(icon('herb', 30), 134, 258);

/**
 * Worked out once and shared by every mood, so the foam stays put when his face changes. Each
 * bubble sits 15 lower than the one before, and the radii go round 6, 9, 12.
 */
const foamBits = each(scattered(14, 8), (chance, i) => dot(84 + chance * 92, 60 + i * 15, 6 + (i % 3) * 3, '#ffffff', 'opacity=".9"'));

/**
 * Mood and pose for each state that the level can ask for. The controller's names, such as `shy`
 * or `dizzy`, must be keys here and also be handed to the look he is wearing at the time: only
 * `vest` has them all.
 */
const his = {
  calm: ['calm', 'standing'],
  happy: ['delighted', 'handsOnHips'],
  refusing: ['suspicious', 'crossedArms'],
  sorry: ['crying', 'standing'],
  throwing: ['angry', 'pointingRight'],
  shocked: ['shocked', 'shrugging'],
  shy: ['shy', 'handOnHeart'],
  dizzy: ['dizzy', 'standing'],
  furious: ['furious', 'pointingRight'],
} as const;
/**
 * Looks that need fewer states pick from these; her looks borrow some of them too.
 */
const { calm, happy, refusing, sorry, throwing, furious } = his;
/**
 * The mouth is a separate picture on top of the face, so it gets the same dirt again, or it would
 * lie above the mud.
 */
export const dirtyMouth = (): Picture => layered(muddy.mouth(), dirt);
export const dirty = (mood: Mood, pose: PoseName): Picture => layered(muddy.whole(mood, pose), dirt);

/** Teeth of a man who opens bottles with them. */
const oldTeeth = (): Picture =>
  drawing(
    170,
    112,
    shape('M6 10Q85 26 164 10Q170 104 85 108Q0 104 6 10Z', '#6f1a24') +
      oval(85, 92, 40, 12, '#e2645f') +
      box(52, 17, 34, 46, 7, '#ffe27a', 'transform="rotate(6 69 40)"') +
      box(112, 15, 25, 30, 6, '#d9a94a', 'transform="rotate(-8 124 30)"') +
      box(92, 74, 22, 26, 5, '#ffe9a0') +
      box(28, 66, 18, 22, 5, '#8a6a4a'),
  ).sized(57);

/** As long as a general's in old stories. */
const beard = (): Picture =>
  drawing(
    160,
    226,
    shape(
      'M12 4Q8 40 28 66Q34 90 38 120Q32 150 48 178Q58 208 80 222Q102 208 112 178Q128 150 122 120Q126 90 132 66Q152 40 148 4Q134 2 128 8Q126 50 112 58Q80 66 48 58Q34 50 32 8Q26 2 12 4Z',
      '#35231d',
    ) + line('M50 74Q52 130 66 190M68 76Q64 140 78 206M92 76Q98 140 84 200M110 74Q108 130 96 188', '#5c4034', 4),
  ).sized(146);

const lipstick = '#f0143c';
/** His mouth painted: with the new teeth, and with the old ones. */
const paintedLips = (): Picture =>
  drawing(
    200,
    130,
    shape('M10 34Q50 0 86 12Q100 20 114 12Q150 0 190 34Q186 126 100 126Q14 126 10 34Z', lipstick) +
      shape('M30 40Q100 50 170 40Q160 96 100 98Q40 96 30 40Z', '#ffffff') +
      oval(52, 24, 15, 6, lighter(lipstick, 0.5), 'transform="rotate(-16 52 24)"'),
  ).sized(68);
/**
 * Takes in the real old teeth, so the two pictures cannot drift apart. The teeth fill 170 of 210,
 * which at size 71 comes to about 57, their size without paint.
 */
const paintedOldTeeth = (): Picture =>
  drawing(
    210,
    150,
    shape('M6 30Q50 -6 92 10Q105 18 118 10Q160 -6 204 30Q206 146 105 148Q4 146 6 30Z', lipstick) + inset(oldTeeth(), 20, 22, 170),
  ).sized(71);

/** Where a mouth is. */
const MOUTH = at(0, 191);

/**
 * Later children lie over earlier ones: the mouth over the looks, the teeth over the beard, the
 * paint over the teeth. The green face has a mouth of its own under `green`, because the plain one
 * has the wrong skin. The glint ends on two zeros in its scale, which gives a pause between
 * twinkles.
 */
export const role1Node = node(
  'role1Node',
  {},
  looks({
    mud: inMoods({ calm, happy, refusing, sorry }, dirty),
    green: inMoods({ calm, happy, refusing, sorry }, (mood, pose) => layered(pickled.whole(mood, pose), foamBits)),
    vest: inMoods(his, (...shown) => hunter.whole(...shown)),
    suit: inMoods({ calm, happy, sorry, throwing, furious }, (...shown) => suited.whole(...shown)),
  }),
  picture('speaks', hunter.mouth(), { ...ON_SOLES, active: false }),
  node('green', {}, picture('speaks', pickled.mouth(), { ...ON_SOLES, active: false })),
  picture('lsh', beard(), at(0, 231, { anchorY: 1, active: false })),
  picture('mouth', oldTeeth(), { ...MOUTH, active: false }),
  choice('yany', MOUTH, -1, picture('0', paintedLips()), picture('1', paintedOldTeeth())),
  picture('glint', sparkleMark(46), at(26, 198, { active: false }), forever(1.4, { scale: [0, 1.2, 0, 0], angle: [0, 60, 90, 90] })),
  picture('mojing2', layered(onHead(extraOf('sunglasses').over)), { ...ON_SOLES, active: false }),
  picture('sq2', angerMark(64), at(66, 318, { active: false }), forever(0.5, { scale: [1, 1.25, 1] })),
);

// --- she --------------------------------------------------------------------------------------------------------------

const PETALS = '#ff5f9e';
const blossom = person({ kind: 'flower', skin: PETALS, woman: true, eyeColour: '#7a1f8f' });
/**
 * Only her body is taken from this one; the head on it is still the blossom's.
 */
const sapling = person({ woman: true, skin: '#8fd06a', clothes: 'underwear', colour: '#3f9a4f', second: '#3f9a4f' });
/**
 * Bald on purpose: her hair is a pair of separate nodes that can fade in later, whichever of her
 * human looks is on.
 */
const bald = person({ woman: true, hair: 'bald', clothes: 'underwear', colour: '#3f9a4f', second: '#3f9a4f', eyeColour: '#7a1f8f' });
export const grand = bald.with(gown);
/**
 * Never shown as a person, only cut up for the hair behind and the hair in front.
 */
const wig = person({ hair: 'parted', rearHair: 'veryLong', hairColour: '#c92f74' });

/**
 * Hangs straight down from its stalk at 0, 0 and turns about that point, so a positive turn swings
 * the tip to the left. The curve reaches only half as far out as its control point: a leaf of 84
 * is about 14 wide on either side.
 */
const leaf = (x: number, y: number, length: number, turn: number, fill: string): string =>
  moved(
    x,
    y,
    shape(`M0 0Q${length * 0.34} ${length * 0.4} 0 ${length}Q${-length * 0.34} ${length * 0.4} 0 0Z`, fill) +
      line(`M0 6V${length - 8}`, darker(fill, 0.16), 2.4),
    `rotate(${turn})`,
  );
/**
 * The skirt fans out because the turn runs against the position: the leaf for -40 starts at x 98
 * and turns by 28, which sends its tip outwards to the left.
 */
const leafDress =
  each([-40, -24, -8, 8, 24, 40], (turn, i) => leaf(130 + turn * 0.8, 262, 68, -turn * 0.7, i % 2 ? '#4fae4a' : '#6cc45a')) +
  shape('M93 240Q112 228 130 240Q148 228 167 240Q160 260 164 276Q130 286 96 276Q100 260 93 240Z', '#3f9a4f') +
  line('M130 242V276M112 238Q110 258 114 274M148 238Q150 258 146 274', '#62bd5c', 3);

/**
 * Goes on after the head, as what is left of the flower when the face is human.
 */
const sprout = onHead(
  line('M384 150Q380 110 386 80', '#4fae4a', 13) +
    oval(350, 72, 42, 20, '#6cc45a', 'transform="rotate(24 350 72)"') +
    oval(422, 66, 42, 20, '#4fae4a', 'transform="rotate(-24 422 66)"'),
);

export const petal = (): Picture => drawing(50, 66, oval(25, 33, 20, 31, PETALS) + line('M25 18V50', darker(PETALS, 0.14), 3));

/** The leaves do what arms would. */
const pot = (up: boolean): string =>
  line('M130 300Q120 250 130 196', '#4fae4a', 20) +
  line('M128 262l-13 -7M126 236l13 -6', '#3f8a3f', 6) +
  leaf(124, 270, 84, up ? 140 : 82, '#6cc45a') +
  leaf(134, 270, 84, up ? -140 : -82, '#4fae4a') +
  flowerPot;
/**
 * `pot` above reads this only when it is called, and the first call comes from `role2Node`, so it
 * has to stay above that.
 */
const flowerPot =
  shape('M82 304H178L168 372H92Z', '#f3f8fc') +
  line('M92 338q9 -12 18 0t18 0t18 0t18 0', '#3f7fd0', 5) +
  line('M94 356H166', '#3f7fd0', 4) +
  box(74, 290, 112, 22, 8, '#dfeaf4') +
  box(84, 297, 92, 5, 2.5, '#3f7fd0');
/**
 * The shift brings the pot from its place in the figure into this small drawing: its rim begins at
 * x 74, y 290 and lands at 4, 6.
 */
export const emptyPot = (): Picture => drawing(120, 92, moved(-70, -284, flowerPot) + line('M58 8Q50 -4 40 2M64 8Q70 -6 82 0', '#8a5a3a', 5));

/**
 * A third entry is something to hold and reaches the arms through `inLeaves`. She points left,
 * towards him.
 */
const hers = {
  calm: ['calm', 'standing'],
  happy: ['happy', 'handsOnHips'],
  refusing: ['suspicious', 'crossedArms'],
  sorry: ['crying', 'standing'],
  hungry: ['kissing', 'holding', icon('meat-on-bone', 120)],
  throwing: ['angry', 'pointingLeft'],
  dazzled: ['hurt', 'crossedArms'],
  furious: ['angry', 'pointingLeft'],
} as const;
/**
 * A pot has just two poses: the leaves hang for `standing` and go up for any other, so `happy` and
 * `refusing` both raise them.
 */
export const potted = (mood: Mood, pose: PoseName): Picture => layered(pot(pose !== 'standing'), blossom.head(mood));
/**
 * Gives back a painter for `inMoods`. Body and head may come from different people, which is how
 * the pill changes only her body and the cream her face. The arms come last, so that they and what
 * they hold lie in front of the dress.
 */
const inLeaves =
  (who: Person, head: Person, top = '') =>
  (mood: Mood, pose: PoseName, thing?: Picture): Picture =>
    layered(who.body(pose), leafDress, head.head(mood), top, who.arms(pose, thing));

/** From ear to ear, and eighty teeth in it. */
export function maw(): Picture {
  // One path serves as filling, clip and outline, so the three always agree.
  const rim = 'M16 22Q170 76 324 22Q336 142 170 148Q4 142 16 22Z';
  const teeth = each(11, (i) => {
    const x = 30 + i * 28;
    // How far along the mouth the tooth is, from 0 at x 16 to 1 at x 324.
    const t = (x - 16) / 308;
    // Follows the curve of the upper lip, two units above it. The middle tooth has x 170 and t
    // 0.5, which gives 47 where the lip is at 49.
    const top = 20 + 108 * t * (1 - t);
    // Half an ellipse stands in for the lower lip: 148 in the middle, about 106 at the first
    // tooth. The floor of 0 keeps the root from becoming NaN if a tooth were ever set more than
    // 158 from the middle; now the farthest is 140 away.
    const low = 70 + 78 * Math.sqrt(Math.max(0, 1 - ((x - 170) / 158) ** 2));
    // The roots start beyond the lips, 6 above and 8 below, and the clip cuts them off, so no gap
    // shows along the gums.
    return shape(`M${x - 15} ${top - 6}H${x + 15}L${x} ${top + 36}ZM${x - 13} ${low + 8}H${x + 13}L${x} ${low - 28}Z`, '#ffffff');
  });
  // The outline is drawn last and outside the clip, to cover the cut edge at its full width.
  return drawing(
    340,
    160,
    `<clipPath id="maw"><path d="${rim}"/></clipPath>${shape(rim, '#5e1030')}<g clip-path="url(#maw)">${oval(170, 132, 70, 30, '#ff7f9f')}${teeth}</g>${line(rim, '#c81f5c', 13)}`,
  ).sized(112);
}

/**
 * The hair is split around the looks, one part before them and one after, so that her body stands
 * between the two. Unlike his extras, the great mouth is visible from the start, and `hers` finds
 * no other mouth until it is gone. `calm`, `happy`, `refusing` and `sorry` are his pairs unless
 * `hers` is named; `furious` is taken from `hers`, because his would point away from him. The
 * mouth rests until 0.6 of its round and then snaps twice.
 */
export const role2Node = node(
  'role2Node',
  {},
  picture('hair_behind', wig.behind('hair', 'standing') as Picture, { ...ON_SOLES, active: false }),
  looks({
    pot: inMoods({ calm, happy, refusing, sorry }, potted),
    flower: inMoods({ calm, happy, refusing, sorry }, inLeaves(sapling, blossom)),
    bald: inMoods(hers, inLeaves(bald, bald, sprout)),
    gown: inMoods({ calm, happy, sorry, furious: hers.furious }, (...shown) => layered(grand.whole(...shown), sprout)),
  }),
  picture('speaks', bald.mouth(), { ...ON_SOLES, active: false }),
  picture('hair', wig.piece('hair', 'standing') as Picture, { ...ON_SOLES, active: false }),
  picture('mouth', maw(), at(0, 190), forever(2.6, { scaleY: [1, 1, 0.5, 1, 0.5, 1] }, { times: [0, 0.6, 0.68, 0.76, 0.84, 0.92] })),
  picture('sq2', angerMark(64), at(-66, 318, { active: false }), forever(0.5, { scale: [1, 1.25, 1] })),
);

// --- the third one ----------------------------------------------------------------------------------------------------

const GREEN = '#6fcf6a';
/**
 * The trunks have the colour of the skin, so the frog looks bare until something lands on it.
 */
const frog = person({ kind: 'frog', skin: GREEN, age: 'child', clothes: 'trunks', colour: GREEN, second: GREEN });

/** The frog on the wall. What the two throw away lands on it, and it wears it. */
export const frogOnWall = (name: string, place: Place): NodeDef =>
  node(
    name,
    place,
    picture('body', frog.body(), ON_SOLES),
    picture('8', layered(frog.with(suit).body(), frog.with(suit).arms()), { ...ON_SOLES, active: false }),
    picture('9', layered(frog.with(gown).body(), frog.with(gown).arms()), { ...ON_SOLES, active: false }),
    picture('head', frog.head('calm'), ON_SOLES),
    picture('5', falseTeeth(66), at(0, 146, { active: false })),
    picture('7', layered(moved(0, 3, onHead(extraOf('sunglasses').over))), { ...ON_SOLES, active: false }),
  );

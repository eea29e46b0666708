/*
 * Builds the figures of the cast once, when the module loads, each by one call of `person` with a
 * look: hair, clothes, colours, and at times a hat, a beard or extras. The results are shared
 * constants, so an edit to one shows wherever it is imported. A look names just what matters for
 * that figure, and the rest is left to `person`. `doll` takes such a figure, derives versions by
 * `with`, and gets the layers from `behind` and `piece`. The calls run from top to bottom, so
 * `ageing` has to stay above the figures that use it.
 */
import { person } from './people';

// Ready-made people. Whoever needs another takes the nearest and says what is different: `policeman.with({ woman: true })`.

const ageing = '#c9c9d2';

/**
 * The empty look is allowed: no field is required. What a look omits is settled in `person`, so a
 * change of its fallbacks also reaches figures further down, such as the doctor, who names no
 * colours.
 */
export const man = person({});
export const youngMan = person({ hair: 'undercut', clothes: 'hoodie', colour: '#ffb938', second: '#46557a' });
export const uncle = person({ hair: 'balding', belly: true, clothes: 'vest', colour: '#ffffff', second: '#4d7fc4', beard: 'chinMoustache' });
export const boss = person({ hair: 'slick', belly: true, clothes: 'suit', colour: '#3a4668', second: '#e8505b', extras: ['glasses'] });
export const clerk = person({ hair: 'sideCombed', clothes: 'shirt', colour: '#ffffff', second: '#3a4668', extras: ['glasses'] });
export const tough = person({ hair: 'crop', clothes: 'vest', colour: '#2b2633', second: '#5a6072', skin: '#e2a97c', extras: ['scar'] });

/**
 * `hair` and `rearHair` are chosen apart, so one front serves many heads: 'parted' comes with
 * 'longWavy' here, with 'neckHigh' on the nurse and with 'veryLong' on the ghost.
 */
export const woman = person({ woman: true, hair: 'parted', rearHair: 'longWavy', clothes: 'dress', colour: '#ff6f91', second: '#ffd36e' });
export const youngWoman = person({
  woman: true,
  hair: 'swept',
  rearHair: 'longStraight',
  hairColour: '#6b3f28',
  clothes: 'sundress',
  colour: '#57b8f0',
  second: '#ffffff',
});
/**
 * A bun goes without a `rearHair`; the teacher and the queen do the same.
 */
export const lady = person({ woman: true, hair: 'bun', clothes: 'gown', colour: '#8e4fd0', second: '#ffd23e', extras: ['earrings'] });
export const secretary = person({
  woman: true,
  hair: 'swept',
  rearHair: 'shoulderHigh',
  clothes: 'costume',
  colour: '#4d6aa8',
  second: '#2b2633',
  extras: ['squareGlasses'],
});
export const aunt = person({
  woman: true,
  hair: 'curls',
  hairColour: '#5c3526',
  clothes: 'blouse',
  colour: '#c64f9a',
  second: '#3a4668',
  belly: true,
});

export const boy = person({ age: 'child', hair: 'bowl', clothes: 'school', colour: '#3f7fd0' });
export const girl = person({
  age: 'child',
  woman: true,
  hair: 'fringe',
  rearHair: 'pigtails',
  clothes: 'sailor',
  colour: '#3f5fb0',
  second: '#ff5f6f',
});
export const baby = person({ age: 'baby', hair: 'tuft', clothes: 'romper', colour: '#ffd36e', second: '#ff9f6f' });

/**
 * Old age is no value of `age` here, which these looks use for 'child' and 'baby' alone. It is put
 * together from the `ageing` hair colour and the 'wrinkles', so both are needed when another
 * figure is to look old.
 */
export const grandfather = person({
  hair: 'balding',
  hairColour: ageing,
  beard: 'longBeard',
  clothes: 'robe',
  colour: '#7a8fb0',
  second: '#e9e2d2',
  extras: ['wrinkles'],
});
/**
 * `extras` is a list, so wrinkles and glasses go together, while `hat` and `beard` take one value
 * each.
 */
export const grandmother = person({
  woman: true,
  hair: 'curls',
  hairColour: ageing,
  clothes: 'jumper',
  colour: '#a86fb8',
  second: '#6b5a7a',
  extras: ['wrinkles', 'glasses'],
});

/**
 * The hat has a colour of its own, a little darker than the uniform. A version that changes
 * `colour` alone therefore keeps the blue hat, and needs a `hatColour` too if the two are to
 * match.
 */
export const policeman = person({ hair: 'crop', clothes: 'police', colour: '#3f62b5', second: '#ffd23e', hat: 'police', hatColour: '#34509a' });
export const guard = person({
  hair: 'crop',
  clothes: 'guard',
  colour: '#5f7188',
  second: '#ffffff',
  hat: 'guard',
  hatColour: '#4c5c72',
  skin: '#eeb98f',
});
export const nurse = person({
  woman: true,
  hair: 'parted',
  rearHair: 'neckHigh',
  clothes: 'nurse',
  colour: '#ff9fb8',
  second: '#ffffff',
  hat: 'nurse',
  hatColour: '#ffffff',
});
export const doctor = person({ clothes: 'doctor', hair: 'slick', extras: ['glasses'] });
export const teacher = person({ woman: true, hair: 'bun', clothes: 'costume', colour: '#3f9a78', second: '#4a3028', extras: ['squareGlasses'] });
export const chef = person({
  hair: 'crop',
  clothes: 'chef',
  colour: '#e8505b',
  hat: 'chef',
  hatColour: '#ffffff',
  beard: 'moustacheTwirl',
  belly: true,
});
/**
 * `clothes` names the cut and the colours come separately, so a cut can be used again: the clown
 * wears 'worker' as well, in yellow and light blue.
 */
export const worker = person({
  hair: 'crop',
  clothes: 'worker',
  colour: '#4f7fc4',
  second: '#ffd36e',
  hat: 'helmet',
  hatColour: '#ffc83d',
  skin: '#e8b083',
});
/**
 * Helmet and tracksuit match because '#ffc21f' is written twice; change both together.
 */
export const courier = person({ hair: 'undercut', clothes: 'tracksuit', colour: '#ffc21f', second: '#3a3340', hat: 'helmet', hatColour: '#ffc21f' });

export const bride = person({
  woman: true,
  hair: 'parted',
  rearHair: 'shoulderHigh',
  clothes: 'wedding',
  colour: '#ffffff',
  second: '#ff9fb8',
  hat: 'veil',
  hatColour: '#ffffff',
});
export const groom = person({ hair: 'slick', clothes: 'tuxedo', colour: '#2f3350', second: '#e8505b' });

/**
 * King and queen match by equal values, not by a shared constant: hair '#7a4a2b', `colour`
 * '#c8373f' and `second` '#ffd23e' stand in both looks. A new colour for one has to be copied to
 * the other.
 */
export const king = person({
  hair: 'parted',
  beard: 'fullBeard',
  hairColour: '#7a4a2b',
  clothes: 'royal',
  colour: '#c8373f',
  second: '#ffd23e',
  hat: 'crown',
  hatColour: '#ffc83d',
  belly: true,
});
export const queen = person({
  woman: true,
  hair: 'bun',
  hairColour: '#7a4a2b',
  clothes: 'gown',
  colour: '#c8373f',
  second: '#ffd23e',
  hat: 'tiara',
  hatColour: '#ffd23e',
});
export const princess = person({
  woman: true,
  hair: 'parted',
  rearHair: 'longWavy',
  hairColour: '#e0a63f',
  clothes: 'gown',
  colour: '#ff8fc0',
  second: '#ffffff',
  hat: 'tiara',
  hatColour: '#ffd23e',
});
export const monk = person({ hair: 'bald', clothes: 'monk', colour: '#d8543a', second: '#ffc44f' });
export const scholar = person({ hair: 'topKnot', clothes: 'robe', colour: '#e9f1f5', second: '#4f8fb8' });
/**
 * The undead wears the same 'royal' clothes and 'mandarin' hat, so a change to either drawing
 * shows on both.
 */
export const official = person({
  hair: 'slick',
  clothes: 'royal',
  colour: '#2f6f9a',
  second: '#ffd23e',
  hat: 'mandarin',
  hatColour: '#2b2633',
  beard: 'chinMoustache',
});

/**
 * The mask is one of the `extras` and not a hat, which leaves the hat free for the beanie.
 */
export const thief = person({
  hair: 'crop',
  clothes: 'jumper',
  colour: '#3a3f52',
  second: '#2b2633',
  hat: 'beanie',
  hatColour: '#4a4f66',
  extras: ['eyeMask'],
});
export const beggar = person({ hair: 'spiky', beard: 'fullBeard', clothes: 'rags', colour: '#9a8468', second: '#6f8f7a', skin: '#dba67c' });
/**
 * The bandage takes the place of the hat, so a version with another `hat` loses it.
 */
export const patient = person({ hair: 'sideCombed', clothes: 'patient', colour: '#7fa8e0', hat: 'bandage', hatColour: '#ffffff' });
export const hero = person({ hair: 'slick', clothes: 'superhero', colour: '#3f7fd0', second: '#e8403f' });
export const witch = person({
  woman: true,
  hair: 'parted',
  rearHair: 'longStraight',
  hairColour: '#8f5fc0',
  clothes: 'robe',
  colour: '#4a3a6b',
  second: '#9a6fd0',
  hat: 'witch',
  hatColour: '#3f3060',
});
export const clown = person({
  hair: 'afro',
  hairColour: '#ff6f3c',
  clothes: 'worker',
  colour: '#ffd23e',
  second: '#57b8f0',
  extras: ['redCheeks', 'redNose'],
  skin: '#fff1e4',
});

/**
 * The ghost is an ordinary figure without a `kind`: the pale `skin`, the very long hair and the
 * dark rings do the work. Versions that change the skin or the extras can undo the effect.
 */
export const ghost = person({
  woman: true,
  hair: 'parted',
  rearHair: 'veryLong',
  hairColour: '#1f1b26',
  skin: '#dce8ee',
  clothes: 'robe',
  colour: '#f4f7fb',
  second: '#c9d3e2',
  extras: ['darkRings'],
});
/** Hops, and stands still as long as the slip is on. */
export const undead = person({
  hair: 'slick',
  skin: '#b9d6c0',
  clothes: 'royal',
  colour: '#2f4a6b',
  second: '#d8a53a',
  hat: 'mandarin',
  hatColour: '#24212c',
  extras: ['darkRings', 'talisman'],
});
/**
 * Hair and clothes are those of the beggar; the green skin, the colours and the extras make the
 * difference.
 */
export const zombie = person({
  hair: 'spiky',
  skin: '#a5cf8c',
  clothes: 'rags',
  colour: '#6f7f94',
  second: '#a05a5a',
  extras: ['darkRings', 'scar'],
});
/** In red and gold, as brides were in old stories. */
export const redBride = person({
  woman: true,
  hair: 'parted',
  clothes: 'robe',
  colour: '#d8353a',
  second: '#ffc83d',
  hat: 'phoenix',
  hatColour: '#ffc83d',
});

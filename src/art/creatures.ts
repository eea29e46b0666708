/*
 * Builds the creatures of the cast with the same `person` call as the humans, once at load. Some
 * get their shape from `kind`, and then name no hair; the others are human figures whose skin,
 * hat, clothes or extras set them apart. All are shared constants.
 */
import { person } from './people';

// Those of the cast who are not quite human. Animals take clothes, moods and poses like everybody else.

export const bear = person({ kind: 'bear', skin: '#b9793f', clothes: 'hoodie', colour: '#e8505b' });
export const panda = person({ kind: 'panda', skin: '#ffffff', clothes: 'vest', colour: '#5fbf6f', second: '#3a4050' });
/**
 * `woman` can be combined with a `kind`, as here.
 */
export const rabbit = person({ kind: 'rabbit', skin: '#f7f3f0', woman: true, clothes: 'dress', colour: '#ff9fb8', second: '#ffffff' });
export const cat = person({ kind: 'cat', skin: '#f5a94f', clothes: 'jumper', colour: '#5fb8c8' });
export const fox = person({ kind: 'fox', skin: '#f08a3c', clothes: 'jacket', colour: '#4f7a6b' });
export const dog = person({ kind: 'dog', skin: '#e8b878', clothes: 'tShirt', colour: '#ffd23e' });
export const frog = person({ kind: 'frog', skin: '#7fcf5a', clothes: 'suit', colour: '#3f6f9a', second: '#ffd23e' });

export const kappa = person({ kind: 'kappa', skin: '#8fce7a', clothes: 'trunks', colour: '#c98a4f' });
export const goblin = person({ kind: 'goblin', skin: '#8fbf5a', clothes: 'rags', colour: '#9a7a54', second: '#6f5a44' });
export const alien = person({ kind: 'alien', skin: '#a9e07a', clothes: 'superhero', colour: '#8e9fd8', second: '#5a4fb0' });
export const robot = person({ kind: 'robot', skin: '#a9b8cc', clothes: 'armour', colour: '#8fa3bc', second: '#4f9dde' });
/**
 * There is no `kind` here: the snake lies in the clothes 'serpent', so a version in other clothes
 * loses it.
 */
export const snakeLady = person({
  woman: true,
  hair: 'parted',
  rearHair: 'veryLong',
  clothes: 'serpent',
  colour: '#5fbf8a',
  second: '#f4f9f5',
  hat: 'flower',
  hatColour: '#ff8fb0',
});
/**
 * The ears are a hat, and their colour repeats the `hairColour`. Change both together, and expect
 * a version with another `hat` to lose the ears.
 */
export const foxLady = person({
  woman: true,
  hair: 'swept',
  rearHair: 'longStraight',
  hairColour: '#e88a3c',
  clothes: 'robe',
  colour: '#fff4e8',
  second: '#e8603c',
  hat: 'catEars',
  hatColour: '#e88a3c',
});
export const flowerSpirit = person({ kind: 'flower', skin: '#ff8fb0', clothes: 'tShirt', colour: '#5fbf6f', second: '#3f9a4f' });

/** Comes at midnight, and knocks. */
export const reaper = person({
  skin: '#dfe6ea',
  hair: 'bald',
  clothes: 'robe',
  colour: '#332d40',
  second: '#5a5070',
  hat: 'hood',
  hatColour: '#332d40',
  extras: ['darkRings'],
});
/**
 * The counterpart of `whiteEnvoy`: hair, clothes, hat and extras are the same, and just the four
 * colours differ. A change of shape belongs in both, or they no longer look like a pair.
 */
export const blackEnvoy = person({
  skin: '#c9d3d8',
  hair: 'slick',
  clothes: 'robe',
  colour: '#35303f',
  second: '#8b8498',
  hat: 'tall',
  hatColour: '#2b2633',
  extras: ['darkRings', 'longTongue'],
});
/**
 * Pure white is kept for the hat; the robe is a shade darker, '#f7f7fa'.
 */
export const whiteEnvoy = person({
  skin: '#eef2f4',
  hair: 'slick',
  clothes: 'robe',
  colour: '#f7f7fa',
  second: '#b4bccb',
  hat: 'tall',
  hatColour: '#ffffff',
  extras: ['darkRings', 'longTongue'],
});

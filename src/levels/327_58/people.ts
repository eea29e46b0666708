/*
 * Defines the two people, the outfits their bodies pass through, and the figure node built from
 * these for either half of the level. Persons are derived with with(), gathered in the tables
 * states and moments, and turned by role() into one choice of looks with a puff of smog over it.
 * The left side is the boss's body and the right side the housekeeper's. The keys of the tables
 * become both node names and the types State and Moment, so renaming a key changes all of these
 * together.
 */
import { dot, drawing, each, line, oval, shape } from '../../art/drawing';
import { ON_SOLES } from '../../art/figure';
import { icon } from '../../art/icon';
import { dizzyMark, sleepMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { forever, once } from '../../art/things/moving';
import { tinted } from '../../art/treatments';
import { hairAlone } from '../../art/worn';
import { at, type NodeDef, node, type Picture } from '../../engine';
import { choice, lookOf } from '../toolkit/scene';
import { puff } from './rooms';

/**
 * The four grains alternate in height: i % 2 puts them at y 66, 71, 66 and 71, inside the
 * milk-coloured oval.
 */
export const porridge = (): Picture =>
  drawing(
    128,
    128,
    line('M44 10Q34 20 44 30T44 48M64 4Q54 16 64 28T64 46M84 10Q74 20 84 30T84 48', '#ffffff', 6) +
      shape('M12 66H116Q114 106 84 114H44Q14 106 12 66Z', '#4f8fd6') +
      oval(64, 66, 52, 15, '#cfe0f4') +
      oval(64, 67, 45, 11, '#fffaf0') +
      each([40, 56, 74, 88], (x, i) => oval(x, 66 + (i % 2) * 5, 5, 2.5, '#eadfc4')) +
      dot(66, 64, 4, '#e8453c'),
  );

/**
 * NAVY belongs to the boss and SUNNY to the housekeeper. The changed outfits below trade the two
 * as colour and second, so a body shows by its colours who is in charge of it.
 */
const NAVY = '#34487f';
const SUNNY = '#ffc83d';
const HAIR = '#7a3f2a';

export const boss = person({
  hair: 'tuft',
  hairColour: '#2f2a38',
  belly: true,
  clothes: 'suit',
  colour: NAVY,
  second: '#e8505b',
  extras: ['squareGlasses'],
  beard: 'moustacheTwirl',
});
export const housekeeper = person({
  woman: true,
  hair: 'parted',
  rearHair: 'longWavy',
  hairColour: HAIR,
  clothes: 'apron',
  colour: SUNNY,
  second: '#e8708f',
  extras: ['redCheeks'],
});

// Whose body it is, and how it changes in the hands of the other one.
const bossInApron = boss.with({ clothes: 'apron', colour: SUNNY, second: NAVY });
/**
 * Start of a chain: cropped leads to smooth, slim and tidy, each built on the one before, so an
 * edit here carries through to the later ones. rearHair must be cleared as well, or the long waves
 * would still hang behind the short crop.
 */
const cropped = housekeeper.with({ hair: 'crop', rearHair: null });
const smooth = cropped.with({ makeUp: 'light', extras: ['earrings'] });
const slim = smooth.with({ clothes: 'costume', colour: SUNNY, second: NAVY });
const tidy = slim.with({ clothes: 'cleaner', colour: SUNNY, hat: 'headscarf', hatColour: '#e8708f' });

type Shown = readonly [who: Person, pose?: PoseName, thing?: Picture];
/**
 * Looks that last between gifts. An entry may stop after the person, as important does; pose and
 * thing are then undefined when role() unpacks it.
 */
const states = {
  left: { resting: [bossInApron, 'holding', icon('broom', 150)], important: [boss] },
  right: { resting: [housekeeper], cropped: [cropped], smooth: [smooth], slim: [slim], tidy: [tidy] },
} as const;
/**
 * A union over both sides: resting exists left and right, but important only left and cropped only
 * right. The type does not tie a name to its side, so the caller has to.
 */
export type State = keyof typeof states.left | keyof typeof states.right;

/** A slice of cucumber. */
const slice = (): Picture =>
  drawing(
    40,
    40,
    dot(20, 20, 19, '#4f9a3f') +
      dot(20, 20, 15, '#d3f0a8') +
      each([0, 72, 144, 216, 288], (turn) => `<ellipse cx="20" cy="12" rx="2" ry="4" fill="#8fc060" transform="rotate(${turn} 20 20)"/>`),
  );
/**
 * Starts and ends at x 0, so the cycle repeats without a jump.
 */
const trembling = () => forever(0.16, { x: [0, 5, 0, -5, 0] });

/**
 * The middle tuple goes to lookOf as a whole. Whatever follows has the type of picture's fourth
 * parameter, which lets an entry append both motions and extra pictures.
 */
type Look = readonly [who: Person, shown: readonly [head: Mood, pose?: PoseName, thing?: Picture], ...more: Parameters<typeof picture>[3][]];
/**
 * Short scenes, mostly answers to a gift. The satisfies clause checks every entry against Look
 * while as const keeps the literal keys for Moment. In wired the three contracts take 0.8, 1.0 and
 * 1.2 per cycle, so they flutter out of step.
 */
const moments = {
  left: {
    startled: [bossInApron, ['shocked', 'holding']],
    feasting: [boss.with({ extras: ['squareGlasses', 'redCheeks'] }), ['happy', 'holding', icon('lobster', 120)]],
    wired: [
      boss,
      ['dizzy', 'carrying', icon('hot-beverage', 90)],
      picture('stars', dizzyMark(150), at(0, 118), forever(0.9, { angle: [-9, 9, -9] })),
      ...[-84, 0, 84].map((x, i) =>
        picture(`contract${i}`, icon('page-with-curl', 74), at(x, -150), forever(0.8 + i * 0.2, { y: [0, 24, 0], angle: [-10, 10, -10] })),
      ),
    ],
    ruined: [boss, ['crying', 'gasping']],
  },
  right: {
    startled: [housekeeper, ['delighted', 'gasping']],
    scissors: [
      cropped,
      ['smug', 'carrying', icon('scissors', 84)],
      picture('fallen', hairAlone({ hair: 'bald', rearHair: 'longWavy', hairColour: HAIR }, 120), at(66, -168, { angle: 96 })),
    ],
    masked: [
      cropped.with({ hat: 'towelWrap', hatColour: '#ffffff', extras: [], makeUp: 'light', skin: '#e3f5ea' }),
      ['calm', 'crossedArms'],
      picture('left', slice(), at(-27, 42)),
      picture('right', slice(), at(27, 42)),
      picture('sleep', sleepMark(60), at(84, 130)),
    ],
    itching: [smooth.with({ skin: '#ff9c86', extras: ['freckles'] }), ['hurt', 'hidingFace'], trembling()],
    sipping: [slim, ['happy', 'holding', porridge().sized(100)]],
    sweeping: [
      tidy,
      ['delighted', 'holding', icon('broom', 150)],
      forever(0.6, { angle: [-5, 5, -5] }),
      picture('steps', field(150, 40, '#2f3f70', 20), at(0, -212), text('words', '20000步', 27, { color: 0x7dffa8 })),
    ],
    presiding: [slim.with({ clothes: 'suit', colour: NAVY, second: SUNNY, extras: ['squareGlasses'] }), ['happy', 'pointingUp'], trembling()],
    ruined: [slim.with({ hat: 'nest', hatColour: HAIR }), ['crying', 'gasping']],
  },
} as const satisfies Record<string, Record<string, Look>>;
export type Moment = keyof typeof moments.left | keyof typeof moments.right;

/** How large they are. Figures stand on their own 0, 0, so that breathing does not lift them. */
export const SIZE = 1.3;
/**
 * Builds one side's figure. The choice holds the lasting looks first and the passing ones after
 * them: 4 + 4 children on the left, 10 + 8 on the right. Names must stay distinct across both
 * tables of a side, because they end up as siblings.
 */
export function role(side: 'left' | 'right'): NodeDef {
  // Each state yields two neighbours, for example resting and then resting furious. The furious
  // one crosses its arms and therefore carries no thing, so the broom is gone while the anger
  // lasts.
  const lasting = Object.entries<Shown>(states[side]).flatMap(([name, [who, pose, thing]]) => [
    picture(name, who.whole('calm', pose, thing)),
    lookOf(`${name} furious`, who, ['furious', 'crossedArms']),
  ]);
  const passing = Object.entries<Look>(moments[side]).map(([name, [who, shown, ...more]]) => lookOf(name, who, shown, {}, ...more));
  // Full opacity holds over the first two keyframes and falls to 0 at the third, while the cloud
  // keeps growing. It comes after the looks, so it is painted over them and can cover a change of
  // outfit.
  const smog = picture(
    'smog',
    puff(),
    at(0, 130, { active: false }),
    once(0.8, { scale: [0.4, 1.2, 1.5], opacity: [255, 255, 0] }, { name: 'smog' }),
  );
  // The rect node draws nothing and carries just a size. It is in the figure's own units: under
  // the scale of 1.3 that the level gives the figure, 130 by 320 becomes 169 by 416.
  return node('role', {}, choice('looks', ON_SOLES, 0, ...lasting, ...passing), smog, node('rect', at(0, 158, { width: 130, height: 320 })));
}

/** What is left of somebody while the soul is out. */
export const hollow = (who: Person): Picture => tinted(who.whole('sleeping'), '#8a93ab', 0.4);
/**
 * The halo takes the place of any hat the person wore.
 */
export const soul = (who: Person): Picture => tinted(who.with({ hat: 'halo', hatColour: '#ffd23e' }).bust('shocked', 170), '#d8f2ff', 0.22);

/*
 * Describes the people of the level and turns them into nodes and pictures. The figures grow out
 * of a few base persons through with, so a change to a base shows in whatever is derived from it.
 * Two lists hold the sisters' looks in the order in which the controller steps through them, and
 * looks turns such a list into nested choices: outside the look, inside the mood. The rest are
 * single pictures for the opening and the ending, and the mouths that go with them.
 */
import { ON_SOLES } from '../../art/figure';
import { icon } from '../../art/icon';
import { picture } from '../../art/nodes';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { shadow } from '../../art/shapes';
import { moneySack } from '../../art/things/treasure';
import { at, component, type NodeDef, node, type Picture, type Place } from '../../engine';
import { Alive } from '../../script/common/signs';
import { choice, openMouth } from '../toolkit/scene';

/** How large they are. */
export const SIZE = 1.25;

const younger = person({
  woman: true,
  hair: 'swept',
  rearHair: 'longWavy',
  hairColour: '#a8492e',
  clothes: 'dress',
  colour: '#ff4f9a',
  second: '#ffe27a',
  extras: ['earrings'],
});
/**
 * Starts out with a belly, which fit and engaged switch off and the last look switches on again.
 */
const elder = person({
  woman: true,
  hair: 'parted',
  rearHair: 'shoulderHigh',
  hairColour: '#3a2a38',
  clothes: 'pyjamas',
  colour: '#a9b79a',
  second: '#7f8f74',
  belly: true,
});
export const fiance = person({ hair: 'slick', hairColour: '#4a2f24', clothes: 'suit', colour: '#4f6fd0', second: '#ffd23e' });

/**
 * Spread into whole as it stands, so the order of the three parts is that of whole's arguments.
 */
type Shown = readonly [mood: Mood, pose: PoseName, thing?: Picture];
interface Look {
  readonly who: Person;
  readonly resting: Shown;
  /**
   * Where this is missing, the resting picture is used again. That suits the fourth look of
   * uphill: she speaks while running off and simply keeps walking.
   */
  readonly reacting?: Shown;
  /** How much wider she has become. */
  readonly wide?: number;
}

const partying = younger.with({
  clothes: 'cocktail',
  colour: '#b04fe8',
  hat: 'fascinator',
  hatColour: '#ffd23e',
  makeUp: 'evening',
  extras: ['darkRings'],
});
/**
 * Keeps the dress and the dark rings of the party. The nest has the colour #a8492e of her own
 * hair, so it looks like hair and not like a hat.
 */
const wrecked = partying.with({ hat: 'nest', hatColour: '#a8492e', makeUp: 'smeared' });
/** Hers go downhill, thing by thing. */
const downhill: readonly Look[] = [
  { who: younger, resting: ['smug', 'handsOnHips'] },
  { who: younger.with({ makeUp: 'village' }), resting: ['smug', 'handsOnHips'], reacting: ['kissing', 'modelling'] },
  {
    who: younger.with({ makeUp: 'village', clothes: 'pyjamas', colour: '#ff8fc0', extras: ['darkRings'] }),
    resting: ['bored', 'holding', icon('popcorn', 80)],
    reacting: ['delighted', 'holding', icon('popcorn', 80)],
  },
  { who: partying, resting: ['happy', 'handsOnHips'], reacting: ['happy', 'dancing1'] },
  { who: wrecked, resting: ['dizzy', 'standing'], reacting: ['scared', 'shrugging'] },
  { who: wrecked, resting: ['sad', 'standing'], reacting: ['shocked', 'holding', icon('love-letter', 84)] },
  {
    who: wrecked.with({ belly: true }),
    resting: ['crying', 'standing'],
    reacting: ['crying', 'holding', icon('meat-on-bone', 130)],
    wide: 1.4,
  },
];

/**
 * Shared by two looks in a row, first with the belly and then on fit, so the run changes her
 * build, hair and pose but not her clothes. The const assertion keeps tracksuit a literal type
 * instead of a plain string.
 */
const sporty = { clothes: 'tracksuit', colour: '#3fc08a', second: '#ffffff' } as const;
/**
 * The elder sister after her run; the looks from index 4 onwards are built on this one.
 */
const fit = elder.with({ belly: false, rearHair: 'ponytail' });
/**
 * Still in use at the handcart: there the apron replaces clothes and colour, while the glasses
 * stay.
 */
const manager = fit.with({ clothes: 'costume', colour: '#3f8f78', second: '#2b2633', extras: ['squareGlasses'] });
/**
 * Serves the phone look, the last look with the meat, and the driver in the ending.
 */
const star = fit.with({ clothes: 'qipao', colour: '#2fa88a', second: '#ffd23e', extras: ['earrings'], makeUp: 'light' });
/** And hers uphill, up to the last. */
const uphill: readonly Look[] = [
  { who: elder.with({ extras: ['freckles', 'darkRings'] }), resting: ['sad', 'standing'], wide: 1.14 },
  { who: elder.with({ extras: ['darkRings'] }), resting: ['calm', 'standing'], reacting: ['shocked', 'shrugging'], wide: 1.14 },
  { who: elder, resting: ['calm', 'standing'], reacting: ['sleeping', 'holding', icon('open-book', 90)], wide: 1.14 },
  { who: elder.with(sporty), resting: ['happy', 'walking1'], wide: 1.14 },
  {
    who: fit.with(sporty),
    resting: ['happy', 'handsOnHips'],
    reacting: ['happy', 'cheering'],
  },
  { who: manager, resting: ['calm', 'standing'], reacting: ['smug', 'carrying', icon('briefcase', 84)] },
  {
    who: manager.with({ clothes: 'apron', colour: '#ff8a3c' }),
    resting: ['happy', 'standing'],
    reacting: ['delighted', 'holding', moneySack(80)],
  },
  { who: star, resting: ['happy', 'handsOnHips'], reacting: ['winking', 'waving'] },
  { who: star.with({ belly: true }), resting: ['crying', 'standing'], reacting: ['crying', 'holding', icon('meat-on-bone', 130)], wide: 1.5 },
];

/**
 * The position in the list becomes the position in the outer choice, which nextLook and fadeOver
 * count through. Inside, the three pictures must keep the order resting, refusing, reacting. The
 * width lies on the inner choice, so it stretches the three alike. The refusal has one mood and
 * pose throughout but is drawn with the person of that look, so she refuses in her current
 * clothes.
 */
const looks = (all: readonly Look[], refusal: Shown): NodeDef =>
  choice(
    'looks',
    ON_SOLES,
    0,
    ...all.map(({ who, resting, reacting = resting, wide = 1 }, i) =>
      choice(
        `${i}`,
        { scaleX: wide },
        0,
        picture('resting', who.whole(...resting), {}, component(Alive)),
        picture('refusing', who.whole(...refusal)),
        picture('reacting', who.whole(...reacting)),
      ),
    ),
  );

/** Moves while somebody speaks. */
const mouth = (who: Person, place: Place = ON_SOLES): NodeDef => openMouth(who, place);

/**
 * One mouth, made from the first look, serves the whole list. It is placed like the looks but next
 * to them, so the controller copies the width of the visible look to it. The names looks and mouth
 * are the ones by which the controller finds them.
 */
const role = (name: string, all: readonly Look[], refusal: Shown): NodeDef =>
  node(
    name,
    {},
    picture('shadow', shadow(170)),
    looks(all, refusal),
    mouth((all[0] as Look).who),
    node('rect', at(0, 158, { width: 128, height: 320 })),
  );

/**
 * Seven looks for six changes: blusher, remote control, dress, drink, letter, and finally the meat
 * or its smell.
 */
export const role1Node = role('role1Node', downhill, ['furious', 'crossedArms']);
/**
 * Nine looks for seven things, since the running shoes use up two: look 3 as she leaves and look 4
 * as she returns.
 */
export const role2Node = role('role2Node', uphill, ['scared', 'crossedArms']);

const merry = fiance.with({ hat: 'bandage', hatColour: '#ffd23e', extras: ['redCheeks'] });
/**
 * His looks are plain pictures without moods beneath them, unlike those of the sisters. goOut
 * shows number 1 and readLetter number 2, so their order matters.
 */
export const man = node(
  'man',
  {},
  picture('shadow', shadow(170)),
  choice(
    'looks',
    ON_SOLES,
    0,
    picture('charming', fiance.whole('happy', 'offering', icon('red-heart', 56))),
    picture('singing', merry.whole('dizzy', { right: 'front' }, icon('microphone', 76))),
    picture('anger', merry.whole('furious', 'pointingRight')),
  ),
  mouth(fiance),
);

// --- before, and after ---------------------------------------------------------------------------------------------

export const engaged = (): Picture =>
  elder.with({ belly: false, clothes: 'dress', colour: '#8fd0b0', second: '#ffffff' }).whole('delighted', 'gasping');
export const proposing = (): Picture => fiance.whole('happy', 'holding', icon('ring', 80));
export const hungry = (): Picture => younger.with({ clothes: 'hoodie', colour: '#ff8fc0' }).whole('furious', 'holding', icon('takeout-box', 90));
export const successful = (): Picture => star.with({ coat: ['stole', '#fff3e0'], extras: ['sunglasses', 'earrings'] }).whole('smug', 'waving');
/**
 * The younger sister as in her last look, but lying down; she shares the ending with the scolding
 * man.
 */
export const exhausted = (): Picture => wrecked.with({ belly: true }).whole('crying', 'lying');
export const scolding = (): Picture => merry.whole('angry', 'pointingRight');

/**
 * These four mouths are hung into the picture of their speaker, which is already in its place, so
 * they take no offset of their own, where the default would be ON_SOLES.
 */
export const suitorSpeaks = mouth(fiance, {});
export const enviousSpeaks = mouth(younger, {});
export const starSpeaks = mouth(star, {});
export const scolderSpeaks = mouth(merry, {});

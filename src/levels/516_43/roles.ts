/*
 * Draws the man and the woman in every state they pass through, and the water dispenser that
 * catches what they throw. A base person is varied into one person for each stage, and tables of
 * mood and pose turn these into the pictures of a look. The role nodes hold the looks, a matching
 * set of speaking mouths and the parts that gifts add, hidden at first. The controller reaches all
 * of these by name, so look names, mouth names and part names have to agree with its strings.
 * Within a role node, later children cover earlier ones.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered, ON_SOLES, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { angerMark } from '../../art/marks';
import { picture } from '../../art/nodes';
import { darker, lighter } from '../../art/palette';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { faceOf, speaking } from '../../art/people/face';
import { waterDispenser } from '../../art/things/kitchen';
import { forever } from '../../art/things/moving';
import { clothesAlone } from '../../art/worn';
import { at, type NodeDef, node, type Picture, type Place } from '../../engine';
import { inMoods, looks } from '../toolkit/families/rivals/template';
import { gown, suit } from './things';

/** Where a mouth is. */
const MOUTH = at(0, 191);
/**
 * Has no picture: it marks the area on which a gift is dropped. It is 320 high about 158, so it
 * reaches from -2, just under the soles, to 318 above them.
 */
const body = () => node('rect', at(0, 158, { width: 132, height: 320 }));
/**
 * Hidden until needed. He gets 66 and she gets -66, which puts the mark on the side facing the
 * other.
 */
const anger = (x: number) => picture('sq2', angerMark(64), at(x, 318, { active: false }), forever(0.5, { scale: [1, 1.25, 1] }));

/** What moves while somebody speaks, for each look. */
const mouths = (all: Readonly<Record<string, Person>>): NodeDef =>
  node('mouths', ON_SOLES, ...Object.entries(all).map(([look, who]) => picture(look, who.mouth(), { active: false })));

// --- he ---------------------------------------------------------------------------------------------------------------

const SHIRT = { clothes: 'shirt', colour: '#f1f5ff', second: '#c99a5a' } as const;
/**
 * The base for his human looks. The variants below are made from him with `with`, and he goes on
 * serving as himself for the mouths.
 */
const clerk = person({ hair: 'balding', ...SHIRT });
const groomed = clerk.with(suit);
const beast = person({ kind: 'ox', skin: '#9a7058', belly: true, ...SHIRT });

/**
 * Drawn by itself, centred on 130, because it has to go between body and head: over the shirt,
 * under the chin.
 */
const tie = shape('M124 214H136L134 224L140 262L130 274L120 262L126 224Z', '#e8403f');
/** An ox's ring, by which his company leads him. */
const noseRing = onHead(`<circle cx="384" cy="492" r="34" fill="none" stroke="#ffc83d" stroke-width="13"/>`);
/**
 * Put together by hand instead of with `whole`, so that the tie and the ring find their places
 * between the layers. The arms come last and pass in front of everything.
 */
export const ox = (mood: Mood, pose: PoseName): Picture => layered(beast.body(pose), tie, beast.head(mood), noseRing, beast.arms(pose));

/**
 * The speaking mouth lies over the finished ox and would hide the ring, so the ring is painted
 * once more on top.
 */
export const oxSpeaks = (): Picture => layered(beast.mouth(), noseRing);

/**
 * Stretches about the middle of the figure: x becomes 1.4x - 52, so 130 stays at 130 while 100
 * moves to 88 and 160 to 172. If the factor changes, the shift must change to 130 times one minus
 * the factor.
 */
const wide = (part: Picture): string => moved(-52, 0, inset(part, 0, 0), 'scale(1.4 1)');
const full = clerk.with({ belly: true });
/**
 * Body and arms are widened, tie and head are not. The face therefore keeps its proportions, and
 * the plain clerk's mouth still fits it.
 */
const fat = (mood: Mood, pose: PoseName): Picture => layered(wide(full.body(pose)), tie, full.head(mood), wide(full.arms(pose)));

const inVest = clerk.with({ clothes: 'vest', colour: '#ffffff', second: '#ff9fb8' });
/** Hearts above, and below them what no belt holds any more. */
const lostTrousers =
  each([102, 118, 142, 158], (x, i) => dot(x, i % 2 ? 312 : 303, 4.5, '#e8403f')) +
  each([-1, 1], (side) =>
    moved(
      130,
      0,
      line('M18 350Q40 350 64 362', SHIRT.second, 25) +
        line('M26 344Q44 346 58 352M24 358Q40 358 52 364', darker(SHIRT.second, 0.18), 3) +
        oval(70, 365, 8, 12, darker(SHIRT.second, 0.4), 'transform="rotate(-62 70 365)"'),
      `scale(${side} 1)`,
    ),
  ) +
  line('M92 342Q130 362 168 342', '#6b4326', 9) +
  box(121, 346, 18, 14, 3, '#ffd23e');
/**
 * The trousers and hearts are painted over the whole figure. The third argument is something to
 * hold, which the banana in the table of moods needs.
 */
const slim = (mood: Mood, pose: PoseName, thing?: Picture): Picture => layered(inVest.whole(mood, pose, thing), lostTrousers);

/**
 * Each mood names a face, a pose and, for the monkey, a thing in the hand. These names are the
 * ones the controller asks for, as `struck` when the kiss arrives or `thinking` with the cobra.
 */
const his = {
  calm: ['calm', 'standing'],
  happy: ['delighted', 'handsOnHips'],
  refusing: ['suspicious', 'crossedArms'],
  sorry: ['crying', 'standing'],
  shocked: ['shocked', 'cheering'],
  struck: ['dizzy', 'handOnHeart'],
  thinking: ['smug', 'thinking'],
  monkey: ['shocked', 'holding', icon('banana', 84)],
  throwing: ['angry', 'pointingRight'],
  furious: ['furious', 'pointingRight'],
} as const;
/**
 * The entries that other looks share. The slim look takes the whole table, because the belt,
 * lipstick, cobra and ginger ask for moods that the fat look lacks.
 */
const { calm, happy, refusing, sorry, throwing, furious } = his;

/**
 * Painted on a large sheet and then brought down to 82. The dark line between the two curves comes
 * after them, so it stays visible where they meet.
 */
const sausages = (): Picture =>
  drawing(
    210,
    130,
    line('M28 44Q66 12 104 36Q144 12 182 44', '#e8506a', 42) +
      line('M34 82Q104 126 176 82', '#e8506a', 44) +
      line('M22 62Q104 76 188 62', '#8a1f3a', 6) +
      line('M52 30Q66 22 80 26M70 96Q104 108 136 98', '#ffb3c0', 8),
  ).sized(82);

/** Two coils to look through. It has hung its tail over one ear, and looks out from behind the other. */
const snakeGlasses = onHead(
  `<g fill="#e8fbff" fill-opacity=".35" stroke="#4f9a4a" stroke-width="24"><circle cx="300" cy="410" r="68"/><circle cx="468" cy="410" r="68"/></g>` +
    line('M366 396Q384 376 402 396M232 400L176 380Q140 372 150 420', '#4f9a4a', 22) +
    line('M536 400L596 372', '#4f9a4a', 24) +
    oval(626, 352, 44, 34, '#5fb356', 'transform="rotate(-24 626 352)"') +
    dot(634, 338, 10, '#ffffff') +
    dot(637, 337, 5, '#2b2230') +
    line('M666 338L704 322M704 322l14 -14M704 322l18 4', '#e8403f', 7) +
    line('M262 356l10 14M338 356l-10 14M430 356l10 14M506 356l-10 14', '#7cc96c', 9),
);

/**
 * Shared by the fur, the outer ears and the tufts, so that they read as one piece.
 */
const FUR = '#7a4f30';
/**
 * The path holds two outlines, and the even-odd rule turns the inner one into a hole through which
 * his own face shows. Without the rule the fur could cover the face. The ears at 170 and 598 are
 * both 214 from the middle at 384.
 */
const monkeyHair = onHead(
  shape(
    'M384 96C540 96 624 230 610 400C600 556 500 640 384 640C268 640 168 556 158 400C144 230 228 96 384 96ZM384 300Q330 240 268 290Q210 350 240 440Q230 580 384 584Q538 580 528 440Q558 350 500 290Q438 240 384 300Z',
    FUR,
    'fill-rule="evenodd"',
  ) +
    dot(170, 400, 56, FUR) +
    dot(598, 400, 56, FUR) +
    dot(170, 400, 32, '#f8cfac') +
    dot(598, 400, 32, '#f8cfac') +
    line('M330 120l-10 -46M384 112V58M438 120l12 -46', FUR, 16),
);

/**
 * Hair, fur, sausages and glasses are siblings of the looks and not parts of them, so they stay on
 * when the suit replaces the slim look. Their order matters: the fur covers the hair, and the
 * glasses sit over both. The ox has no mouth here, since he speaks as an ox only in the opening,
 * which brings its own.
 */
export const role1Node = node(
  'role1Node',
  {},
  looks({
    ox: inMoods({ calm, happy, refusing, sorry }, ox),
    fat: inMoods({ calm, happy: ['delighted', 'cheering'], refusing, sorry }, fat),
    slim: inMoods(his, slim),
    suit: inMoods({ calm, happy, sorry, throwing, furious, running: ['delighted', 'dancing1'] }, (...shown) => groomed.whole(...shown)),
  }),
  mouths({ fat: clerk, slim: clerk, suit: clerk }),
  picture('hair', person({ hair: 'afro', hairColour: '#2b2230' }).piece('hair', 'standing') as Picture, { ...ON_SOLES, active: false }),
  picture('lsh', layered(monkeyHair), { ...ON_SOLES, active: false }),
  picture('xcz', sausages(), { ...MOUTH, active: false }),
  picture('mojing2', layered(snakeGlasses), { ...ON_SOLES, active: false }),
  anger(66),
  body(),
);

// --- she --------------------------------------------------------------------------------------------------------------

const COSTUME = { clothes: 'costume', colour: '#b04f95', second: '#2b2633' } as const;
/**
 * The base for her human looks, and also the body under the horse's head.
 */
const colleague = person({ woman: true, hair: 'balding', hairColour: '#4a2f3a', hat: 'bow', hatColour: '#ffd23e', extras: ['earrings'], ...COSTUME });
/**
 * Her first human look, after the potion. The earrings are named again beside the dark rings, so
 * that they are not lost.
 */
const grey = colleague.with({ skin: '#b4c0c6', extras: ['darkRings', 'earrings'] });
/**
 * Differs in the skin alone, so the bite changes nothing about her clothes.
 */
const purple = colleague.with({ skin: '#b795ea' });
/**
 * The bow is taken off before the gown is spread in, so a hat that the gown brought along would
 * win. The purple gown below follows the same recipe.
 */
const grand = colleague.with({ hat: null, ...gown });

/**
 * Used for the head, the ears and, as skin, the arms, which would otherwise keep the human colour.
 */
const COAT = '#c98a54';
/**
 * Derived from the coat, so both change together. The speaking mouth uses it too, and has to match
 * the muzzle exactly to cover it unseen.
 */
const MUZZLE = lighter(COAT, 0.45);
/**
 * Given both to the still face and to the speaking one, so that the two agree. The lips are left
 * out.
 */
const features = { brows: '#5a3426', iris: '#4b2a20', lashes: true, lips: null, eyesUp: 0 } as const;
/**
 * Painted from back to front: rear mane, ears, skull, blaze, muzzle, nostrils, face and at last
 * the forelock, which falls over the brow. One ear is drawn and mirrored about the middle at 384,
 * so its points from 60 to 170 land at 444 to 554 and at 214 to 324.
 */
const horseHead = (mood: Mood): string =>
  onHead(
    shape('M240 130Q130 240 150 420Q170 500 230 520Q200 360 280 200ZM528 130Q638 240 618 420Q598 500 538 520Q568 360 488 200Z', '#5a3426') +
      each([-1, 1], (side) =>
        moved(
          384,
          0,
          shape('M60 180Q64 50 124 20Q170 90 150 220Z', COAT) + shape('M84 170Q90 90 122 60Q142 110 132 190Z', '#f0b99a'),
          `scale(${side} 1)`,
        ),
      ) +
      shape('M384 130C510 130 570 230 566 360C560 480 524 600 384 612C244 600 208 480 202 360C198 230 258 130 384 130Z', COAT) +
      shape('M356 180H412L424 450H344Z', '#fff3e0') +
      oval(384, 528, 136, 82, MUZZLE) +
      oval(336, 474, 12, 9, '#7a4a34') +
      oval(432, 474, 12, 9, '#7a4a34') +
      faceOf(mood, features) +
      shape('M384 60Q470 70 452 230Q414 200 392 286Q352 210 318 240Q296 100 384 60Z', '#5a3426'),
  );

/**
 * Four files, 14 apart from 44 to 86, each second one pushed 10 to the right for an untidy pile.
 * The horse paints them first, and the top of the hump at 94 overlaps the lowest, so they seem to
 * rest on it.
 */
const files = each(['#ffd23e', '#5fb8f0', '#ff7f6b', '#8fd06a'], (colour, i) => box(84 + (i % 2) * 10, 44 + i * 14, 84, 15, 4, colour));
/** Whoever carries the whole department grows a back like that. */
export const horse = (mood: Mood, pose: PoseName): Picture =>
  layered(
    files + oval(130, 172, 84, 78, darker(COSTUME.colour, 0.12)),
    colleague.body(pose),
    moved(0, 58, horseHead(mood)),
    colleague.with({ skin: COAT }).arms(pose),
  );

/**
 * The patch in the muzzle's colour hides the still mouth before the speaking one is painted. The
 * shift of 58 must equal the one in `horse`, or the patch would miss the muzzle.
 */
export const horseSpeaks = (): Picture => layered(moved(0, 58, onHead(box(302, 486, 164, 94, 46, MUZZLE), speaking(features))));

/**
 * Her counterpart to his table, with the pointing turned left, towards him. `kissing` is drawn for
 * the rosy look alone, and `throwing` for the rosy and the purple one.
 */
const hers = {
  calm: ['calm', 'standing'],
  happy: ['happy', 'handsOnHips'],
  refusing: ['suspicious', 'crossedArms'],
  sorry: ['crying', 'standing'],
  shocked: ['shocked', 'shrugging'],
  kissing: ['kissing', 'offering'],
  throwing: ['angry', 'pointingLeft'],
  furious: ['angry', 'pointingLeft'],
} as const;
/**
 * Turns a person into the function of mood and pose that `inMoods` is given for the horse. It
 * passes on no third argument, so her looks hold nothing.
 */
const shownAs = (who: Person) => (mood: Mood, pose: PoseName) => who.whole(mood, pose);
/**
 * The four moods shared by the looks she can have late in the level. Purple belongs to them, as
 * she may never get the gown, and adds the moods for the bite and for throwing the suit away.
 */
const last = { calm: hers.calm, happy: hers.happy, sorry: hers.sorry, furious: hers.furious };

/** Braided, with a ribbon: a lady's. */
const ladysBeard = (): Picture =>
  drawing(
    150,
    200,
    shape('M14 2Q8 40 30 68Q50 92 62 96H88Q100 92 120 68Q142 40 136 2Q124 0 120 10Q118 48 102 56Q75 64 48 56Q32 48 30 10Q26 0 14 2Z', '#4a2f3a') +
      each([104, 124, 144], (y, i) => oval(75, y, 18 - i * 2, 13, i % 2 ? '#5f4150' : '#4a2f3a')) +
      shape('M75 164L46 150V178ZM75 164L104 150V178Z', '#ff6b8f') +
      dot(75, 164, 8, '#d8406a'),
  ).sized(140);

/**
 * The teeth are painted over the red shape, which leaves the red as a rim all round.
 */
const painted = (): Picture =>
  drawing(
    200,
    124,
    shape('M10 34Q50 0 86 14Q100 22 114 14Q150 0 190 34Q184 120 100 120Q16 120 10 34Z', '#d8123c') +
      shape('M34 42Q100 52 166 42Q156 88 100 90Q44 88 34 42Z', '#ffffff') +
      oval(54, 24, 15, 6, '#ff9fb0', 'transform="rotate(-16 54 24)"'),
  ).sized(62);

/**
 * Never shown as a person. Only the hair is taken from it, in two halves, one for behind her and
 * one for in front.
 */
const mane = person({ hair: 'swept', rearHair: 'veryLong', hairColour: '#a8492e' });

/**
 * The pigtails and the rear of the mane stand before the looks in the list, so they hang behind
 * her, while the front of the mane comes after the looks and falls over her brow. The beard is
 * anchored at its top edge, so it hangs down from 231. As with him, the added parts outlast a
 * change of look, and the horse has no mouth of her own here.
 */
export const role2Node = node(
  'role2Node',
  {},
  picture('tou', colleague.with({ rearHair: 'pigtails' }).behind('hair', 'standing') as Picture, { ...ON_SOLES, active: false }),
  picture('hair_behind', mane.behind('hair', 'standing') as Picture, { ...ON_SOLES, active: false }),
  looks({
    horse: inMoods({ calm: hers.calm, happy: hers.happy, refusing: hers.refusing, sorry: hers.sorry }, horse),
    grey: inMoods({ calm: hers.calm, happy: hers.happy, refusing: hers.refusing, sorry: hers.sorry }, shownAs(grey)),
    rosy: inMoods(hers, shownAs(colleague)),
    purple: inMoods({ ...last, shocked: hers.shocked, throwing: hers.throwing }, shownAs(purple)),
    gown: inMoods(last, shownAs(grand)),
    purpleGown: inMoods(last, shownAs(purple.with({ hat: null, ...gown }))),
  }),
  mouths({ grey, rosy: colleague, purple, gown: grand, purpleGown: purple }),
  picture('hair', mane.piece('hair', 'standing') as Picture, { ...ON_SOLES, active: false }),
  picture('hz', ladysBeard(), at(0, 231, { anchorY: 1, active: false })),
  picture('lips', painted(), { ...MOUTH, active: false }),
  anger(-66),
  body(),
);

// --- the third one ----------------------------------------------------------------------------------------------------

/** A water dispenser. What the two throw away lands on it, and it wears it. */
export const dispenser = (name: string, place: Place): NodeDef =>
  node(
    name,
    place,
    picture(
      'body',
      waterDispenser(),
      at(0, 165),
      picture(
        'eyes',
        drawing(60, 24, dot(14, 12, 10, '#fff') + dot(46, 12, 10, '#fff') + dot(16, 13, 5, '#2b2230') + dot(44, 13, 5, '#2b2230')),
        at(0, 108),
      ),
    ),
    picture('8', clothesAlone(suit, 236), at(0, 116, { active: false })),
    picture('9', clothesAlone({ ...gown, woman: true }, 236), at(0, 116, { active: false })),
  );

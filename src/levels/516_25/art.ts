/*
 * Draws the pictures of a police line-up: the women, the detective, the victim, the evidence, the
 * room and both endings. The women come from one description of a person, split into body, head
 * and arms, so that twelve figures can share a single set of drawings and change layer by layer.
 * What has to lie exactly on something else, such as a mouth on a face or chalk round a body, is
 * scaled by the same factor as its counterpart. Smaller things are pieced together from shapes,
 * where the later ones cover the earlier.
 */
import { boss } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { darker, lighter } from '../../art/palette';
import { FIGURE, type Mood, type PoseName, person } from '../../art/people';
import { GROUND, PLACE, scenery } from '../../art/places';
import { street } from '../../art/places/outdoors';
import { prisonBars } from '../../art/things/doors';
import { banknote } from '../../art/things/treasure';
import { silhouette } from '../../art/treatments';
import type { Picture } from '../../engine';

/**
 * Fills the chalk outline and the grooves of the muddy prints as well as the floor in lineUp, so
 * that both seem to let the ground show through.
 */
const FLOOR = '#cbd3de';

/**
 * Sizes the women and also enters SOLES, which lifts them until their soles meet the origin of
 * their node. A factor written straight into small would leave them floating or sunk.
 */
const SCALE = 0.56;
/** How far the soles of a suspect are below her middle. */
export const SOLES = SCALE * (372 - FIGURE.height / 2);

/**
 * The template lays outfit, face and hands over each other at one offset, so each layer has to go
 * through the same scaling, or heads and arms would slip off the body.
 */
const small = (shown: Picture): Picture => shown.sized(FIGURE.width * SCALE);

/** All twelve, the culprit too. */
const suspect = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'longStraight',
  clothes: 'blouse',
  colour: '#ff8fb6',
  second: '#5b4a86',
  shoes: ['pumps', '#e0484a'],
});
/** With her hair behind her ears. */
const combed = suspect.with({ hair: 'slick' });

export const outfit = (): Picture => small(suspect.body());

export const face = (mood: Mood): Picture => small(suspect.head(mood));
/**
 * Uses the combed hair and passes no extras, so that the ears are seen to be empty.
 */
export const bareEars = (): Picture => small(combed.head('shy'));
export const bothEarrings = (): Picture => small(combed.with({ extras: ['earrings'] }).head('happy'));

/**
 * The card stays blank because the template writes the number on it. Its dark frame is 5 wide on
 * each side: 84 - 10 leaves 74, and 58 - 10 leaves 48.
 */
export const holding = (): Picture =>
  small(suspect.arms('holding', drawing(84, 58, box(0, 0, 84, 58, 8, '#3b4a66') + box(5, 5, 74, 48, 5, '#ffffff'))));
export const crossed = (): Picture => small(suspect.arms('crossedArms'));
/**
 * The same pose as with the card, but empty, so that the template can lay a dumbbell over it and
 * turn that on its own.
 */
export const hands = (): Picture => small(suspect.arms('holding'));
export const hanging = (): Picture => small(suspect.arms());

/** From the floor to the top of the head, with a plate for what it reads. */
export const heightRule = (): Picture =>
  drawing(
    100,
    204,
    box(4, 8, 13, 194, 3, '#ffd23e') +
      line(
        each(16, (i) => `M5 ${20 + i * 11.5}h${i % 2 ? 4 : 8}`),
        '#8a5a12',
        2,
      ) +
      box(2, 4, 64, 8, 4, '#e8505b') +
      box(19, 122, 62, 36, 8, '#e8505b') +
      box(22, 125, 56, 30, 6, '#ffffff'),
  );
/** What some stand on to look taller. */
export const stool = (): Picture =>
  drawing(92, 34, line('M20 12L14 30M72 12L78 30', '#8a5a34', 8) + box(2, 2, 88, 13, 5, '#c98a4f') + line('M12 7H80', '#e0a870', 3));

/** Prints on whoever touched the victim. They shine in the torch's light. */
export const handprints = (): Picture => {
  // Drawn around 0, 0, so that the turn goes about a point within the palm and x and y only say
  // where the hand lands.
  const hand = (x: number, y: number, turn: number) => {
    // Thickens the hand evenly on all sides. With 5 more, the palm's radii grow from 10 and 11 to
    // 15 and 16, while the fingers are strokes and need twice that, from 5 to 15.
    const shapes = (colour: string, more: number) =>
      oval(0, 6, 10 + more, 11 + more, colour) + line('M-8 0L-12 -13M-3 -3L-4 -19M3 -3L4 -19M8 0L12 -13M9 9L18 3', colour, 5 + 2 * more);
    // The wide, faint copy comes first, so that it shows only as a glow around the bright one.
    return moved(x, y, `<g opacity=".35">${shapes('#4ff7ff', 5)}</g>${shapes('#c9ffff', 0)}`, `rotate(${turn})`);
  };
  return drawing(120, 124, hand(34, 40, -16) + hand(84, 92, 14));
};

/** A shoe's sole, from below. */
const SOLE = 'M30 4Q52 4 53 32Q53 48 47 58Q44 66 48 76Q50 98 31 98Q12 98 14 76Q18 66 14 58Q7 48 8 32Q10 4 30 4Z';
/**
 * Fits the coordinates of SOLE, so the two have to be changed together.
 */
const tread = 'M17 22H44M15 34H46M17 46H44M20 78H42M21 88H41';
/**
 * What is passed in comes last and therefore covers the tread.
 */
const sole = (shapes: string): Picture =>
  drawing(62, 104, shape(SOLE, '#ffffff', 'stroke="#d8456f" stroke-width="6" stroke-linejoin="round"') + line(tread, '#f3a9c0', 5) + shapes);
export const cleanSole = (): Picture => sole(shape('M50 6Q52 16 61 18Q52 20 50 30Q48 20 39 18Q48 16 50 6Z', '#ffd23e'));
export const muddySole = (): Picture =>
  sole(
    shape('M12 24Q16 6 32 9Q50 10 50 30Q52 46 42 52Q40 62 33 56Q26 66 20 53Q8 46 12 24ZM18 76Q30 66 44 76Q48 94 32 94Q16 94 18 76Z', '#7a4f2c') +
      dot(52, 66, 5, '#7a4f2c') +
      dot(8, 66, 4, '#7a4f2c') +
      line('M20 24H40M19 36H42M24 84H38', '#a5703c', 4),
  );

/** Blacklight from the detective to the wall. */
export const beam = (): Picture =>
  drawing(
    720,
    640,
    `<defs><linearGradient id="uv" x1="0" y1="1" x2=".3" y2="0"><stop stop-color="#8f6bff" stop-opacity=".95"/><stop offset="1" stop-color="#6f4fff" stop-opacity=".35"/></linearGradient></defs>` +
      shape('M120 640L0 300V40Q360 -20 720 40V380Z', 'url(#uv)'),
  );

const detective = person({
  woman: true,
  hair: 'parted',
  rearHair: 'neckHigh',
  clothes: 'coat',
  colour: '#d3a95f',
  second: '#3a4668',
  hat: 'fedora',
  hatColour: '#4d5f86',
});
export const officer = (mood: Mood, pose: PoseName): Picture => detective.whole(mood, pose).sized(FIGURE.width * 0.66);

/**
 * Needs the same width as officer, because the template puts both at the same point. With another
 * size the mouth would miss the face.
 */
export const officersMouth = (): Picture => detective.mouth().sized(FIGURE.width * 0.66);

const victim = boss.with({ extras: ['glasses', 'bump'] });
/**
 * Both the man and his chalk outline are made from this pose, so a change of pose here keeps them
 * matched.
 */
const lying = (who = victim): Picture => who.whole('dizzy', 'lying');
/** Where he lies, in chalk. */
export const outline = (): Picture => {
  // Names the extras again without the glasses, so these do not shape the outline.
  const body = lying(victim.with({ extras: ['bump'] }));
  const white = silhouette(body, '#ffffff');
  const within = inset(silhouette(body, FLOOR), 14, 14);
  // Eight white copies are shifted by 11 in steps of 45 degrees, the first to 25, 14 and the third
  // to 14, 25. The floor-coloured copy on top hides their middle and leaves a rim about 11 wide.
  // The margin of 14 keeps that rim inside the drawing.
  const around = each(8, (i) => inset(white, 14 + 11 * Math.cos((i * Math.PI) / 4), 14 + 11 * Math.sin((i * Math.PI) / 4)));
  // The width is 380 plus a margin of 14 on either side. It is scaled by 0.62 just as knockedOut
  // is, so that body and chalk coincide when both are centred on one point.
  return drawing(408, 288, around + within).sized(408 * 0.62);
};
export const knockedOut = (): Picture => lying().sized(380 * 0.62);
export const awake = (): Picture => victim.whole('furious', 'pointingUp').sized(FIGURE.width * 0.62);
export const notice = (): Picture =>
  drawing(120, 74, box(3, 5, 114, 68, 4, '#c8ced9') + box(0, 0, 114, 68, 4, '#ffffff') + line('M12 56H100', '#e8505b', 4));

/** Left behind by somebody who ran through the mud. */
export const footprints = (): Picture => {
  const print = shape(SOLE, '#7a4f2c') + line(tread, FLOOR, 5);
  // A print turned by nearly a quarter reaches to the left of its origin, by about 104 * 0.62 =
  // 64. That is why 70 and 146 are close to the right ends of the two prints.
  return drawing(150, 84, moved(70, 2, print, 'rotate(80) scale(.62)') + moved(146, 40, print, 'rotate(86) scale(.62)'));
};

/** Against which one stands to be measured. The wall ends where their feet are. */
export const lineUp = (wallEnds: number): Picture => {
  const { width, height } = PLACE;
  // wallEnds counts upwards from the middle of the place, whereas a drawing counts downwards from
  // its top. With the template's 224, the ledge of 30 below the wall ends at 194, which is where
  // the back row stands.
  const ground = height / 2 - wallEnds;
  const wall = '#a9bdd6';
  const chances = scattered(20, 5);
  // Five ticks of 12.4 make one band of 62, so the long ticks fall on the edges of the stripes.
  // The floor lines start at 66, just below the ledge and its front, which take 30 + 34. They fan
  // out from x = 360: the one for 40 begins at 104 and ends at -184.
  return drawing(
    width,
    height,
    box(0, 0, width, ground, 0, wall) +
      each(8, (i) => box(0, ground - 62 * (2 * i + 2), width, 62, 0, lighter(wall, 0.22))) +
      line(
        each(50, (i) => `M0 ${ground - i * 12.4}h${i % 5 ? 10 : 22}M${width} ${ground - i * 12.4}h${i % 5 ? -10 : -22}`),
        '#5d7394',
        3,
      ) +
      each([150, 360, 570], (x) => shape(`M${x - 60} 250H${x + 60}L${x + 190} ${ground}H${x - 190}Z`, '#ffffff', 'opacity=".13"')) +
      box(0, ground, width, 30, 0, '#8093ae') +
      box(0, ground + 30, width, 34, 0, '#5f728f') +
      box(0, ground + 64, width, height, 0, FLOOR) +
      line(
        each([140, 270, 420, 600], (y) => `M0 ${ground + y}H${width}`) +
          each([-220, 40, 240, 360, 480, 680, 940], (x) => `M${360 + (x - 360) * 0.8} ${ground + 66}L${360 + (x - 360) * 1.7} ${height}`),
        '#b6c0ce',
        4,
      ) +
      each(chances.slice(0, 10), (way, i) => oval(30 + way * 660, ground + 150 + i * 48, 8, 3, '#b6c0ce')),
  );
};

/**
 * The pulled-out end is painted first, so that the case hides where it begins. A darker disc 2
 * lower gives the case its edge.
 */
export const tape = (): Picture =>
  drawing(
    100,
    100,
    shape('M46 78H98V92H46Z', '#ffd23e') +
      line('M58 80v6M68 80v8M78 80v6M88 80v8', '#8a5a12', 3) +
      dot(46, 50, 42, darker('#ffd23e', 0.2)) +
      dot(46, 48, 42, '#ffd23e') +
      dot(46, 48, 26, '#e8505b') +
      dot(46, 48, 9, '#ffffff') +
      line('M46 10v8M12 32l7 4M80 32l-7 4M14 66l7 -4M78 66l-7 -4', '#8a5a12', 4),
  );
export const wallet = (): Picture =>
  drawing(
    100,
    90,
    inset(banknote(64), 14, 8) +
      inset(banknote(64), 24, 0) +
      box(4, 22, 92, 64, 12, darker('#a8683a', 0.25)) +
      box(4, 20, 92, 60, 12, '#a8683a') +
      line('M14 30H86M14 70H86', '#d99a5f', 3, 'stroke-dasharray="7 6"') +
      box(68, 40, 30, 20, 9, '#8f5429') +
      dot(79, 50, 5, '#ffd23e'),
  );
/**
 * Drawn lying level and then turned as one about 50, 50, so the coordinates are those of the level
 * key.
 */
export const cuffKey = (): Picture =>
  drawing(
    100,
    100,
    `<g transform="rotate(-38 50 50)">${line('M36 50H96M80 50V68M92 50V64', '#d9a53a', 11)}<circle cx="22" cy="50" r="19" fill="none" stroke="#d9a53a" stroke-width="11"/></g>`,
  );

/**
 * Gives bare markup instead of a finished drawing, so that glint can shrink and turn the same
 * jewel that earring shows upright. x and y are the centre of the gold stud. The hook starts 26
 * above it and the drop ends 46 below.
 */
const pearl = (x: number, y: number): string =>
  line(`M${x} ${y - 26}q14 0 12 12`, '#d9a53a', 5) +
  dot(x, y, 13, '#ffd23e') +
  oval(x, y + 28, 15, 18, '#ff5f9a') +
  oval(x - 5, y + 22, 4, 6, '#ffffff', 'opacity=".8"');
export const earring = (): Picture => drawing(60, 84, pearl(28, 34));
/** As it lies there, and glitters. */
export const glint = (): Picture =>
  drawing(
    60,
    60,
    shape('M44 2Q46 12 56 14Q46 16 44 26Q42 16 32 14Q42 12 44 2Z', '#ffffff') +
      moved(6, 14, `<g transform="rotate(70 20 20) scale(.5)">${pearl(34, 40)}</g>`),
  );

/** For the file, and for her friends. */
export const mugshot = (): Picture => {
  const culprit = suspect.whole('winking', { left: 'front', right: 'wave' });
  // The clip cuts her and the bars to the photo of 288 by 270, whose five stripes are 54 high.
  // From 288 to 372 the card stays white for the words that the template adds.
  return drawing(
    330,
    380,
    box(6, 10, 324, 370, 10, '#7d8ba3') +
      box(0, 0, 324, 372, 10, '#ffffff') +
      `<defs><clipPath id="film"><rect x="18" y="18" width="288" height="270"/></clipPath></defs><g clip-path="url(#film)">${box(18, 18, 288, 270, 0, '#a9bdd6')}${each([0, 2, 4], (i) => box(18, 18 + i * 54, 288, 54, 0, '#c3d2e5'))}${inset(culprit, 18, 18, 288)}${inset(prisonBars(300, 300), 12, 4).replace('<svg', '<svg opacity=".92"')}</g>`,
  );
};

export const policeCar = (): Picture => {
  const blue = '#2f5fc0';
  const wheel = (x: number) => dot(x, 216, 42, '#241f2b') + dot(x, 216, 20, '#b4bccb') + dot(x, 216, 7, '#5a6276');
  // She is painted after the windows and before the body, which hides the lower edge of her bust.
  // Her clip follows the sides of the rear window but reaches up to -60, so that the window's top
  // at 44 does not cut off her head.
  return drawing(
    560,
    262,
    box(226, 2, 38, 26, 8, '#ff4a3c') +
      box(268, 2, 38, 26, 8, '#4f9dff') +
      shape('M118 124Q150 28 200 26H350Q402 30 438 124Z', '#ffffff') +
      shape('M144 118Q166 46 204 44H268V118Z', '#bfe6fa') +
      shape('M284 44H344Q382 50 408 118H284Z', '#bfe6fa') +
      `<defs><clipPath id="pane"><path d="M284 -60H344Q392 50 408 118H284Z"/></clipPath></defs><g clip-path="url(#pane)">${inset(suspect.bust('delighted'), 282, 18, 120)}</g>` +
      box(10, 112, 540, 104, 34, '#ffffff') +
      box(10, 150, 540, 36, 0, blue) +
      box(524, 128, 26, 24, 8, '#fff3b0') +
      box(10, 128, 16, 24, 6, '#ff6b57') +
      line('M276 120V206M288 136H312', '#9fb0c8', 4) +
      wheel(130) +
      wheel(430),
  );
};
/**
 * The raised hand is where the template hangs the handcuffs, so a new pose means moving those too.
 */
export const chainedOfficer = (): Picture => detective.whole('crying', { left: 'raised' });
/** Without lanes: parts of them would show between the buttons. */
export const getawayRoad = (): Picture => scenery(inset(street('night'), 0, 0) + box(0, GROUND + 490, PLACE.width, 40, 0, '#4c5371'));

/*
 * Draws the pictures of the court level: judge, guards, two suspects with what they hide, tools,
 * scroll and cell. Shapes are strings of vector markup that are joined with + and wrapped by
 * `drawing` or `layered`; what comes later in a string lies on top. Each suspect exists as a
 * disguised person and an exposed one derived from it, and faces, finds and the figures in the
 * cell are all taken from these. Several lists rely on their order, because the level controller
 * picks from such lists by number.
 */
import { official } from '../../art/cast';
import { both, box, dot, drawing, each, inset, line, mirrored, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { GROUND, hung, PLACE, room } from '../../art/places';
import { yamen } from '../../art/places/old';
import { window } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * The roller takes this height, so it covers the edge of the old picture from top to bottom.
 */
const { height } = PLACE;

// --- the court ---

const red = '#c8353a';
const gold = '#ffc83d';
const ink = '#2b2430';

export const court = (): Picture => yamen(false);

/** Over the judge's head. */
export const board = (): Picture =>
  drawing(
    360,
    96,
    box(0, 0, 360, 96, 12, gold) + box(8, 8, 344, 80, 8, '#1f4f6b') + box(16, 16, 328, 64, 6, 'none', `stroke="${gold}" stroke-width="3"`),
  );

const chief = official.with({ colour: red, second: gold, beard: 'chinMoustache', belly: true });
/**
 * The keys are the ones the level controller asks for: calm between clues, amazed while a find is
 * discussed, furious at the verdict. Each is a whole figure, so one sprite changes face and
 * gesture together.
 */
export const judge = {
  calm: chief.whole('suspicious', 'holding'),
  amazed: chief.whole('shocked', 'pointingUp'),
  furious: chief.whole('furious', 'pointingRight'),
};

/** With brush, seal and the block of wood that calls for silence. */
export const desk = (): Picture =>
  drawing(
    460,
    216,
    shape('M24 40H436L452 208Q230 222 8 208Z', red) +
      each([70, 130, 190, 270, 330, 390], (x) => line(`M${x} 84L${x + (x - 230) * 0.05} 204`, shaded(red, 0.16), 6)) +
      shape('M140 78H320L330 196Q230 206 130 196Z', lighter(red, 0.14)) +
      line('M182 172q12 -16 24 0t24 0t24 0t24 0M194 152q12 -14 24 0t24 0t24 0', gold, 7) +
      dot(230, 112, 21, gold) +
      box(6, 26, 448, 32, 10, '#8a3a2c') +
      box(6, 26, 448, 10, 5, '#a9503c') +
      line('M20 70H440', gold, 7) +
      box(298, 8, 46, 20, 4, '#4a2a20') +
      shape('M372 0H412L406 28H378Z', '#b9743f') +
      line('M380 2L376 -14M392 2V-18M404 2L409 -14', gold, 6),
  );

/**
 * Drawn in the coordinates of a figure 260 wide, centred on x = 130, so it needs no offset when it
 * is laid over a guard's head.
 */
const hat =
  shape('M70 98Q64 26 130 24Q196 26 190 98Q130 74 70 98Z', ink) +
  shape('M66 98Q130 70 194 98L196 114Q130 86 64 114Z', red) +
  line('M130 26Q140 2 164 4', red, 9) +
  dot(130, 84, 8, gold);

/** Their sticks are half red, half black, and taller than they are. */
const guardWith = (who: Person, mood: Mood, lifted: number, flipped: boolean): Picture => {
  // Body, head and arms must share this pose, or the hand would miss the stick at x = 199.
  const pose = { left: 'down', right: 'away' } as const;
  // Drawing heights count downwards, so subtracting lifts the stick. At rest the black part runs
  // from 34 to 214 and the red one from 196 to 372; the overlap of 18 leaves no gap between them.
  const stick = box(199, 34 - lifted, 14, 180, 6, ink) + box(199, 196 - lifted, 14, 176, 6, red);
  // The arms come last so that the hand closes over the stick. They rise by a third of the lift:
  // at 26 the stick goes up 26 and the arms not quite 9.
  const shapes = inset(who.body(pose), 0, 0) + inset(who.head(mood, pose), 0, 0) + hat + stick + inset(who.arms(pose), 0, -lifted / 3);
  return layered(flipped ? mirrored(260, shapes) : shapes);
};
const constable = person({ hair: 'crop', clothes: 'robe', colour: '#35506b', second: red, skin: '#f0be94' });
/**
 * Both poses are drawn from this one table, so a guard keeps his place and looks in either. Those
 * at odd positions, the second and the fourth, are mirrored.
 */
const guards: readonly (readonly [who: Person, mood: Mood])[] = [
  [constable, 'sleeping'],
  [constable.with({ beard: 'moustacheTwirl', skin: '#dba67c' }), 'suspicious'],
  [constable.with({ beard: 'fullBeard' }), 'angry'],
  [constable.with({ skin: '#f8cfac', extras: ['freckles'] }), 'bored'],
];
export const guardsAtRest = (): Picture[] => guards.map(([who, mood], i) => guardWith(who, mood, 0, i % 2 === 1));
/**
 * The moods of the table are ignored here: while knocking, all four call out.
 */
export const guardsKnocking = (): Picture[] => guards.map(([who], i) => guardWith(who, 'talking', 26, i % 2 === 1));

// --- Cuihua, who says that she is a weak girl ---

const pink = '#f58ab0';
const petal = '#ffd3e2';
/**
 * Her disguise, and the base of `shaved`. Body, arms and faces are separate pictures, so that
 * other parts can be laid between them and a face can change alone.
 */
const girl = person({
  woman: true,
  hair: 'updo',
  rearHair: 'longStraight',
  clothes: 'robe',
  colour: pink,
  second: '#fffaf2',
  makeUp: 'village',
});
/**
 * What water brings to light: the make-up runs and a beard appears. The clothes stay, since
 * nothing else is overridden.
 */
const shaved = girl.with({ makeUp: 'smeared', beard: 'longBeard', hairColour: '#35231d' });
/** One sleeve hangs free, for whoever wants to look into it. */
const herPose = { left: 'aside', right: 'heart' } as const;
/**
 * Five moods for 0 to 4 clues found, in the order in which things get worse for her. The
 * controller uses the number of finds as an index, so after the second clue she is "shocked".
 */
const herMoods = ['crying', 'shy', 'shocked', 'scared', 'furious'] as const;
export const herBody = (): Picture => girl.body(herPose);
export const herArms = (): Picture => girl.arms(herPose);
export const herFaces = (): Picture[] => herMoods.map((mood) => girl.head(mood));
/**
 * Same moods in the same order as `herFaces`, so an index means the same expression with or
 * without the beard.
 */
export const herBeard = (): Picture[] => herMoods.map((mood) => shaved.head(mood));

/**
 * Uses the coordinates of the 260 wide figure: the hem runs from 54 to 206, centred on 130, and so
 * fits her body without an offset.
 */
export const skirt = (): Picture =>
  layered(
    shape('M92 280Q130 290 168 280L206 362Q130 382 54 362Z', pink) +
      line('M108 296L88 358M130 298V366M152 296L172 358', shaded(pink, 0.13), 5) +
      line('M58 356Q130 375 202 356', petal, 9) +
      line('M90 281Q130 292 170 281', '#fffaf2', 12) +
      line('M130 288Q116 310 120 326M130 288Q146 306 142 322', '#fffaf2', 6),
  );

/** It hangs down to the knee, and bulges. */
export const hangingSleeve = (): Picture =>
  drawing(
    96,
    104,
    shape('M12 8Q44 0 88 6L92 34Q84 96 44 100Q-4 96 4 44Z', lighter(pink, 0.14)) +
      line('M8 72Q18 96 46 96Q76 92 88 56', petal, 9) +
      line('M30 20Q24 46 34 66M54 18Q60 40 54 60', shaded(pink, 0.06), 5),
  );
export const roastChicken = (): Picture =>
  drawing(
    96,
    84,
    shape('M20 34Q34 8 62 14Q90 22 86 50Q80 78 48 76Q14 70 20 34Z', '#d9822f') +
      shape('M28 34Q40 16 60 20Q52 32 30 44Z', '#f2b05f') +
      line('M30 62Q12 64 8 76M70 66Q84 68 90 80', '#c06a1f', 13) +
      dot(6, 78, 6, '#fff3dc') +
      dot(91, 80, 5, '#fff3dc') +
      line('M50 44Q66 40 72 54', '#b05f1a', 5),
  );

/** Small enough to be believed. */
export const slippers = (): Picture =>
  drawing(
    150,
    44,
    each([57, 93], (x, i) => shape(`M${x - 15} 34Q${x - 14} 8 ${x} 8Q${x + 14} 8 ${x + 15} 34Z`, '#e0353f') + dot(x + (i ? 2 : -2), 22, 5, gold)),
  );
/**
 * One foot is drawn and `both` makes the pair. It stays left of 108, the middle of the 216 wide
 * picture, so the two do not run into each other. The toes shrink and climb along the row: the
 * fourth has radius 10 - 3 * 0.6 = 8.2 and sits at 54 - 3 = 51.
 */
export const bigFeet = (): Picture => {
  const skin = '#eebf98';
  const foot =
    shape('M4 58Q0 24 40 20Q78 10 84 2L102 14Q106 52 92 60Z', skin) +
    each([10, 24, 37, 49], (x, i) => dot(x, 54 - i, 10 - i * 0.6, lighter(skin, 0.15))) +
    dot(10, 50, 4, '#fff') +
    line('M56 22l-3 -9M66 20l0 -10M76 16l3 -9M60 32l-4 -6M72 28l2 -8', '#4a342c', 3);
  return drawing(216, 66, both(216, foot));
};

/** What a prisoner wears, through a hole in the skirt. */
export const prisonCloth = (): Picture =>
  drawing(
    100,
    66,
    shape('M2 14L18 4L30 12L46 2L60 12L78 2L98 16L90 32L98 50L80 62L62 54L48 64L32 54L16 62L4 48L12 32Z', darker(pink, 0.35)) +
      shape('M14 18L30 18L48 12L64 18L84 16L84 50L64 48L48 54L30 48L16 50Z', '#f4efe2') +
      `<circle cx="49" cy="33" r="19" fill="#fffdf6" stroke="${ink}" stroke-width="3"/>` +
      line('M39 23H59V44H39ZM49 27Q49 36 43 40M49 32Q51 37 55 40', ink, 3),
  );

// --- Old Wang, who says that he is old ---

const rag = '#9a8360';
/**
 * His disguise: white hair, wrinkles and a stoop that is drawn apart from him, as `hump`.
 */
const old = person({
  hair: 'slick',
  hairColour: '#f4f4f8',
  beard: 'longBeard',
  clothes: 'rags',
  colour: rag,
  second: '#6a7f78',
  skin: '#eebd92',
  extras: ['wrinkles'],
});
/**
 * The same man with dark hair; the empty `extras` takes the wrinkles away. Beard, rags and skin
 * are kept, so he is still recognised.
 */
const young = old.with({ hairColour: '#2a201e', extras: [] });
/**
 * Indexed like her moods, but the controller first takes off the four clues of the first suspect:
 * the sixth find overall gives 6 - 4 = 2, which is "shy".
 */
const hisMoods = ['sleeping', 'shocked', 'shy', 'scared', 'crying'] as const;
/**
 * Body, arms and hat are drawn in this one pose, so they fit when stacked.
 */
const hisPose = 'standing' satisfies PoseName;
export const hisBody = (): Picture => old.body(hisPose);
export const hisArms = (): Picture => old.arms(hisPose);
export const hisFaces = (): Picture[] => hisMoods.map((mood) => old.head(mood));
export const hisHair = (): Picture[] => hisMoods.map((mood) => young.head(mood));
/**
 * The hat is cut out of a dressed figure so that it can be moved by itself and still sits right on
 * his head. The cast holds because `with` has just put a hat on him.
 */
export const strawHat = (): Picture => old.with({ hat: 'straw', hatColour: '#d9ae5a' }).piece('hat', hisPose) as Picture;

/**
 * Shaded from `rag`, the colour of his clothes, so that it passes for a part of them. The patch
 * turns about its own middle: 84 + 38 / 2 = 103 and 58 + 34 / 2 = 75.
 */
export const hump = (): Picture =>
  drawing(
    150,
    150,
    shape('M14 140Q-4 40 60 14Q132 -2 142 74Q146 124 120 146Z', darker(rag, 0.12)) +
      shape('M30 120Q18 50 66 30Q110 20 124 70Q86 44 58 66Q34 86 30 120Z', lighter(rag, 0.1)) +
      box(84, 58, 38, 34, 4, '#6a7f78', 'transform="rotate(14 103 75)"') +
      line('M82 56l6 -6M96 52l4 -8M122 62l8 -2M118 92l8 4', '#fff3dc', 4),
  );

/**
 * One ingot, 48 wide, with x at its left end. It returns bare markup and not a picture, so that
 * several can be placed inside one drawing.
 */
const silver = (x: number, y: number): string =>
  shape(
    `M${x} ${y + 10}Q${x + 4} ${y - 2} ${x + 10} ${y + 8}Q${x + 24} ${y - 10} ${x + 38} ${y + 8}Q${x + 44} ${y - 2} ${x + 48} ${y + 10}Q${x + 42} ${y + 30} ${x + 24} ${y + 30}Q${x + 6} ${y + 30} ${x} ${y + 10}Z`,
    '#c3cfdf',
  ) +
  oval(x + 24, y + 9, 14, 8, '#f2f7fc') +
  line(`M${x + 8} ${y + 18}Q${x + 24} ${y + 26} ${x + 40} ${y + 18}`, '#94a3b8', 3);
/**
 * The upper ingot comes first and the two lower ones cover its foot. These reach from 14 to 62 and
 * from 58 to 106, so they overlap by 4 and look like a pile.
 */
export const silverHoard = (): Picture =>
  drawing(
    120,
    104,
    shape('M4 40L22 20L34 26L52 4L66 18L92 8L98 28L118 44L104 66L112 88L84 86L66 100L44 88L18 94L20 70Z', '#4f3f2e') +
      silver(36, 26) +
      silver(14, 50) +
      silver(58, 50),
  );

/**
 * The same curve is drawn twice: a broad dark stroke, then a narrow light one that is dashed to
 * suggest links. The square hole is centred on the disc at (55, 74).
 */
export const chain = (): Picture =>
  drawing(
    110,
    104,
    line('M8 6Q20 62 55 64Q90 62 102 6', '#d99a1c', 13) +
      line('M8 6Q20 62 55 64Q90 62 102 6', '#ffdf70', 7, 'stroke-dasharray="1 11"') +
      dot(55, 74, 28, '#d99a1c') +
      dot(55, 74, 23, gold) +
      box(46, 65, 18, 18, 2, '#8f5f14'),
  );

/**
 * The tubes overlap by 4 (the first ends at 36, the second starts at 32), and the two light rings
 * are drawn later to cover the joints.
 */
export const spyglass = (): Picture =>
  drawing(
    120,
    44,
    box(2, 12, 34, 20, 4, '#a86f1c') +
      box(32, 8, 38, 28, 4, '#e0a52a') +
      box(66, 2, 48, 40, 6, '#c98a2a') +
      box(64, 2, 9, 40, 3, '#ffe08a') +
      box(31, 8, 6, 28, 2, '#ffe08a') +
      oval(114, 22, 6, 19, '#bfe9ff'),
  );

// --- tools ---

export const bucket = (): Picture =>
  drawing(
    130,
    130,
    line('M12 36Q65 -26 118 36', '#6b7488', 6) +
      shape('M8 36H122L106 120Q65 134 24 120Z', '#b9743f') +
      line('M36 50L44 120M65 52V126M94 50L86 120', '#8f5429', 5) +
      line('M14 62Q65 78 116 62M22 104Q65 120 108 104', '#7a8296', 8) +
      oval(65, 36, 57, 14, '#8f5429') +
      oval(65, 37, 48, 10, '#7fd0f5') +
      line('M40 36Q52 32 62 37', '#e4f6ff', 4),
  );
export const splash = (): Picture =>
  drawing(
    130,
    120,
    shape('M14 60Q2 20 34 30Q42 -4 64 18Q90 -8 94 28Q132 20 114 58Q134 88 100 86Q92 124 64 98Q40 124 32 88Q-4 88 14 60Z', '#8fd8fa') +
      shape('M34 60Q30 40 48 44Q56 26 68 38Q84 30 86 48Q102 52 92 64Q98 80 80 78Q68 94 58 80Q38 84 34 60Z', '#d9f3ff') +
      dot(12, 100, 8, '#8fd8fa') +
      dot(120, 104, 9, '#8fd8fa') +
      dot(122, 10, 6, '#8fd8fa'),
  );

/** One half, with its pivot in the middle; the other is its mirror image. */
export const blade = (): Picture =>
  drawing(
    90,
    180,
    shape('M38 92Q30 40 46 4Q58 50 54 92Z', '#c9d3e2') +
      line('M45 14Q42 56 47 88', '#ffffff', 4) +
      line('M46 92Q60 112 66 120', '#3f4658', 13) +
      `<ellipse cx="62" cy="144" rx="18" ry="26" fill="none" stroke="#3f4658" stroke-width="11"/>`,
  );

// --- the complaint ---

const paper = '#fdf0cf';
/**
 * A bar 26 high with a gold knob near each end. The lower one of the open scroll starts at 674 and
 * so ends exactly at the drawing's height of 700.
 */
const rod = (y: number, wide: number) =>
  box(0, y, wide, 26, 13, '#8f5429') + box(6, y + 4, wide - 12, 8, 4, '#b9743f') + dot(10, y + 13, 13, gold) + dot(wide - 10, y + 13, 13, gold);
export const rolled = (): Picture =>
  drawing(
    150,
    56,
    oval(75, 50, 70, 6, '#4a1c1c', 'opacity=".35"') +
      box(6, 8, 138, 38, 12, paper) +
      box(6, 28, 138, 18, 9, shaded(paper, 0.12)) +
      box(0, 14, 14, 26, 6, '#8f5429') +
      box(136, 14, 14, 26, 6, '#8f5429') +
      box(66, 6, 18, 42, 3, red),
  );
/**
 * Holds paper, border and rods but no writing. The rods come last because they have to cover the
 * upper and lower edge of the paper.
 */
export const unrolled = (): Picture =>
  drawing(
    600,
    700,
    box(22, 12, 556, 676, 4, paper) +
      box(40, 32, 520, 636, 4, 'none', 'stroke="#e0b878" stroke-width="4"') +
      box(70, 452, 460, 5, 2, '#e0b878') +
      rod(0, 600) +
      rod(674, 600),
  );
/** Around which the old scene is rolled up. */
export const roller = (): Picture =>
  drawing(34, height, box(0, 0, 34, height, 0, '#8f5429') + box(6, 0, 8, height, 0, '#c98f52') + box(26, 0, 8, height, 0, '#6b3a1c'));

// --- the cell ---

const wall = '#5f6f8f';
export const cell = (): Picture => {
  // Thirty stalks take three numbers each, which makes 90; more stalks need more numbers here.
  const straw = scattered(90, 9);
  const heap = each(30, (i) => {
    // Stalk i takes the numbers from i * 3 on, for its place across, its depth and its slant. The
    // defaults satisfy the type checker, which cannot know that the slice is full.
    const [a = 0, b = 0, c = 0] = straw.slice(i * 3, i * 3 + 3);
    const x = 60 + a * 600;
    const y = GROUND + 130 + b * 150;
    // The third number sets length and slant together: 0.5 gives a level stalk 50 long, 0 one that
    // is 30 long and rises by 12.
    return line(`M${Math.round(x)} ${Math.round(y)}l${Math.round(30 + c * 40)} ${Math.round(c * 24 - 12)}`, i % 2 ? '#e8c462' : '#c99a34', 7);
  });
  return room({
    wall,
    floor: '#6f6a74',
    paper: 'bricks',
    ground: 'tiles',
    skirting: '#4a5876',
    at: [
      hung(window('night', { frame: '#3a4660' }), 0, 300, 0.8),
      line('M320 488V620M360 488V620M400 488V620', '#2f3950', 10),
      line('M90 560V600M104 560V600M118 560V600M132 560V600M84 588L138 570M180 560V600M194 560V600M208 560V600', '#c3cde2', 5),
    ],
    near: [heap],
  });
};
/**
 * The cords end at 20, behind the board that starts at 12, so their ends do not show.
 */
export const sign = (): Picture =>
  drawing(250, 70, line('M40 0V20M210 0V20', '#3a2a20', 5) + box(0, 12, 250, 58, 8, '#8f5429') + box(7, 19, 236, 44, 5, '#b9743f'));

/**
 * Bars, crossbars and the post at the seam are lightened or darkened from this colour, so a change
 * here recolours the door half as a whole, apart from its rivets.
 */
const iron = '#3f4a63';
/** Half of the cell's door; the seam is 174 from its node. */
export const doorHalf = (): Picture =>
  drawing(
    390,
    1700,
    each([20, 92, 164, 236, 308], (x) => box(x, 0, 16, 1700, 3, iron) + box(x + 3, 0, 4, 1700, 2, lighter(iron, 0.35))) +
      box(374, 0, 16, 1700, 0, darker(iron, 0.2)) +
      each([430, 1040, 1240], (y) => box(0, y, 390, 30, 4, darker(iron, 0.1)) + each([28, 100, 172, 244, 316], (x) => dot(x, y + 15, 6, '#aab6cc'))),
  );
/**
 * The shackle is drawn first: its ends reach down to 74 and disappear behind the body, which
 * starts at 66.
 */
export const padlock = (): Picture =>
  drawing(
    130,
    150,
    line('M35 74V46Q35 14 65 14Q95 14 95 46V74', '#8b93a7', 17) +
      box(8, 66, 114, 80, 14, '#d99a1c') +
      box(16, 74, 98, 64, 9, gold) +
      dot(65, 98, 12, '#6b3a1c') +
      shape('M59 102H71L76 126H54Z', '#6b3a1c'),
  );

/**
 * Shared by both prisoners. Without `as const` the clothes would widen to a plain string and no
 * longer name a known garment.
 */
const convict = { clothes: 'prisoner', colour: '#f4efe2', second: ink } as const;
/**
 * Based on the exposed versions, so beard and dark hair stay to be seen in the cell.
 */
const herAsConvict = shaved.with(convict);
const himAsConvict = young.with(convict);
/**
 * In the order of the clue numbers, which start at 1: four for her, then four for him. Water
 * uncovers 1 and 8, the beard and the dark hair; scissors uncover 3 and 7, the prison cloth and
 * the silver. The sleeve gives 2 and the shoes 4. Moving an entry would put the wrong picture to a
 * clue.
 */
export const finds = (): readonly Picture[] => [
  shaved.bust('shocked', 100),
  roastChicken(),
  prisonCloth(),
  bigFeet(),
  chain(),
  spyglass(),
  silverHoard(),
  young.bust('shocked', 100),
];

/**
 * Mood and pose are left to the caller, so one costume serves for several pictures.
 */
export const inCell = {
  her: (mood: Mood, pose: PoseName): Picture => herAsConvict.whole(mood, pose, icon('poultry-leg', 70)),
  him: (mood: Mood, pose: PoseName): Picture => himAsConvict.whole(mood, pose),
};

/*
 * Draws the people, things and backdrops of a level about a girl who carries her exam mark home.
 * People are derived from three cast members by overriding a few traits, so a change to pupil, mum
 * or neighbour reaches every picture made from them. Most figures are finished once when the
 * module loads, while things and backdrops are mostly functions that draw anew on each call.
 * Drawings are strings of shapes joined back to front, so the order of the parts decides what
 * covers what.
 */
import { aunt, boy, girl } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { FIGURE, type Mood, type Person, type Pose } from '../../art/people';
import { GROUND, HORIZON, PLACE, room, scenery, stood } from '../../art/places';
import { schoolbag } from '../../art/things/school';
import { coveredTable } from '../../art/things/tables';
import { tinted } from '../../art/treatments';
import type { Picture } from '../../engine';

const { width, height } = PLACE;

/**
 * Digits as pen strokes, about 18 wide and 30 high; exam sets them 25 apart. They cover the marks
 * 250, 749 and 750, and any other digit would come out blank, so a new mark may need a new stroke.
 * The arcs of 0 and 9 end a tenth beside their start, because an SVG arc with equal ends is not
 * drawn at all.
 */
const strokes: Record<string, string> = {
  0: 'M10 0A9 15 0 1 0 10.1 0Z',
  2: 'M2 8Q2 0 10 0T18 8Q18 14 2 30H18',
  4: 'M13 30V0L1 21H18',
  5: 'M17 0H4L3 13Q18 8 18 20T9 30Q3 30 1 26',
  7: 'M1 0H18L7 30',
  9: 'M17 9A8 9 0 1 0 17 9.1V14Q16 26 6 30',
};

/** An exam paper with the mark that everybody asks for. */
const exam = (mark: string, size: number): Picture =>
  drawing(
    100,
    92,
    box(2, 2, 96, 88, 7, '#c9b9a8') +
      box(2, 0, 94, 86, 7, '#fffdf6') +
      each([...mark], (digit, i) => moved(16 + i * 25, 12, line(strokes[digit] ?? '', '#e8352c', 6))) +
      line('M16 50Q50 56 84 49', '#e8352c', 4) +
      line('M16 64H84M16 75H66', '#c9d6e6', 4),
  ).sized(size);

/** Somebody who holds a paper for all to read, with a finger at each edge. */
const showing = (person: Person, mood: Mood, mark: string, pose: Pose = {}): Picture => {
  // Must be the pose that both arms are given below, since the paper is placed by this hand.
  const { x, y } = person.handAt('carrying');
  // Hands are measured from the centre of the figure with y upwards, drawings from the top left
  // with y downwards, hence plus x and minus y. The paper is 92 wide and about 85 high, so 42 puts
  // its middle level with the hands, and middle - 46 is its left edge. The fingers start 48 from
  // the middle and run 12 inwards, just over each edge.
  const [middle, top] = [FIGURE.width / 2 + x, FIGURE.height / 2 - y - 42];
  return layered(
    person.whole(mood, { ...pose, left: 'carry', right: 'carry' }),
    inset(exam(mark, 92), middle - 46, top),
    each([-1, 1], (side) => line(`M${middle + side * 48} ${top + 46}h${side * -12}`, person.look.skin ?? '#f8cfac', 10)),
  );
};

/**
 * Their number limits the pile: a fifth book would add height to the drawing but no cover.
 */
const covers = ['#e8505b', '#3f9ae0', '#ffb020', '#5fbf6f'] as const;

/**
 * Each book is 19 high and starts 20 below the one before, and every second one is shifted by 6,
 * which makes the width 86 + 6 = 92. A pile of 2 is thus 40 high.
 */
const pile = (count: number): Picture =>
  drawing(
    92,
    count * 20,
    each(covers.slice(0, count), (colour, i) => moved((i % 2) * 6, i * 20, box(0, 0, 86, 19, 5, colour) + box(8, 5, 78, 9, 2, '#fffdf6'))),
  );

/**
 * Symmetrical about the spine at 48. The red cover goes first, so that it shows as a rim around
 * the pages.
 */
export const book = (): Picture =>
  drawing(
    96,
    84,
    shape('M4 10Q28 0 48 12Q68 0 92 10V78Q68 68 48 80Q28 68 4 78Z', '#c8373f') +
      shape('M10 8Q30 0 48 12V72Q30 62 10 68ZM86 8Q66 0 48 12V72Q66 62 86 68Z', '#fffdf6') +
      line('M48 12V72', '#d8cbb6', 4) +
      line('M18 22Q30 18 40 23M18 36Q30 32 40 37M18 50Q30 46 40 51M56 23Q66 18 78 22M56 37Q66 32 78 36M56 51Q66 46 78 50', '#8fb8e0', 4),
  );

/**
 * Heads, hair and mouth below are taken from this version, so they match the figures in poses.
 */
const pupil = girl.with({ colour: '#4fae7f', second: '#ff7fa8' });
/**
 * Changes the clothes and their colours alone, so face and hair stay those of pupil.
 */
const scholar = pupil.with({ clothes: 'robe', colour: '#3a3f5c', second: '#ffc83d' });
/** From 250 points to 750: the fuller her arms, the better her mood. */
export const poses: readonly Picture[] = [
  showing(pupil, 'sad', '250'),
  pupil.whole('calm', 'holding', book().sized(84)),
  pupil.whole('talking', 'holding', pile(2)),
  pupil.whole('happy', 'holding', pile(4)),
  scholar.whole('delighted', 'holding', pile(4)),
];
export const learned = pupil.with({ extras: ['glasses'] }).head('delighted');
/** With her pigtails, which otherwise hang behind the body. */
export const hypnotised = tinted(layered(pupil.behind('hair', 'standing'), pupil.head('shocked')), '#5fb8ff', 0.4);

/** Tied around the head of whoever means to pass. */
const headband: Picture = layered(
  line('M79 138Q130 116 181 138', '#d9d3e0', 17) + line('M79 136Q130 114 181 136', '#ffffff', 13) + dot(130, 126, 7, '#e8352c'),
);
/**
 * As many entries as there are poses and mothers. The last hat is cut from scholar, who also wears
 * the robe in the last pose; null means a bare head.
 */
export const hats: readonly (Picture | null)[] = [
  null,
  null,
  headband,
  headband,
  scholar.with({ hat: 'graduate', hatColour: '#2f3450' }).piece('hat', 'standing'),
];

/** Pork as mothers braise it, in squares that shine. */
export const pork = (size = 110): Picture =>
  drawing(
    150,
    100,
    each(
      [
        [40, 44],
        [74, 48],
        [106, 44],
        [56, 24],
        [90, 24],
        [73, 4],
      ],
      ([x, y]) => moved(x, y, box(-17, 0, 34, 30, 7, '#8f3420') + box(-14, 2, 28, 9, 4, '#f2b08a') + line('M-9 17H2', '#d87a50', 4)),
    ) +
      shape('M4 58H146Q140 98 96 98H54Q10 98 4 58Z', '#ffffff') +
      shape('M10 72H140L136 80H14Z', '#4f9dde') +
      dot(62, 26, 3, '#5fbf4c') +
      dot(92, 46, 3, '#5fbf4c'),
  ).sized(size);

/**
 * The rollers carry over to cook, who differs from her in clothes and colours, so one mouth suits
 * both.
 */
const mum = aunt.with({ hair: 'rollers', colour: '#d8438a' });
const cook = mum.with({ clothes: 'apron', colour: '#ff9f45', second: '#fff3d8' });
/** What she waits with. */
export const mothers: readonly Picture[] = [
  mum.whole('furious', { left: 'up', right: 'hip' }, schoolbag().sized(84)),
  mum.whole('angry', 'crossedArms'),
  mum.whole('suspicious', 'thinking'),
  cook.whole('happy', { left: 'up', right: 'hip' }, icon('cooking', 76)),
  cook.whole('delighted', 'holding', pork()),
];
export const motherAtDoor = mum.whole('furious', { left: 'out', right: 'hip' });
export const motherAtTable = cook.whole('delighted', 'offering', icon('chopsticks', 70));

/** Laid over whoever speaks. */
export const [pupilSpeaks, mumSpeaks] = [pupil.mouth(), mum.mouth()] as const;

/** Other people's child. */
const neighbour = boy.with({ clothes: 'suit', colour: '#4a5a8f', second: '#e8352c', extras: ['glasses'] });
/**
 * Without as const the stance would widen to string and no longer fit a pose.
 */
const seated = { stance: 'sitting' } as const;
/**
 * One point short of the 750 that the winner holds. showing sets both arms itself, so of the pose
 * passed in just the stance has an effect.
 */
export const rival = showing(neighbour, 'smug', '749', seated);
/**
 * Made with the same stance as the rival, so that these heads match his seated body.
 */
export const rivalFaces = [neighbour.head('happy', seated), neighbour.head('shocked', seated)] as const;

export const culprit = showing(pupil, 'scared', '250');
/**
 * Here the paper is held up in one hand as an ordinary prop, so it needs none of the placing that
 * showing does.
 */
export const winner = scholar.with({ hat: 'graduate', hatColour: '#2f3450' }).whole('happy', { left: 'up', right: 'hip' }, exam('750', 104));

export const phone = (): Picture =>
  drawing(
    70,
    104,
    box(0, 0, 70, 104, 13, '#241f33') +
      box(6, 9, 58, 84, 6, '#8a4fe0') +
      inset(icon('video-game'), 12, 14, 46) +
      shape('M26 62L50 75L26 88Z', '#ffe05c') +
      dot(35, 98, 2.5, '#8b93a7'),
  );

/** Hangs from the tree for all to see. */
export const scoreSheet = (): Picture =>
  drawing(
    240,
    116,
    line('M50 26V2M190 26V2', '#8a5a50', 5) +
      box(2, 20, 236, 94, 10, '#d8b9a0') +
      box(2, 18, 236, 90, 10, '#fffdf6') +
      line('M20 34H92', '#c9d6e6', 4) +
      dot(50, 24, 7, '#e8505b') +
      dot(190, 24, 7, '#e8505b'),
  );

/** A doorway on the way home; its sign says who lies in wait there. */
export const shopDoor = (colour: string): Picture =>
  drawing(
    250,
    386,
    box(18, 84, 214, 300, 0, lighter(colour, 0.5), 'opacity=".4"') +
      each([2, 226], (x) => box(x, 70, 22, 314, 6, shaded(colour, 0.3)) + box(x + 5, 70, 7, 306, 3, lighter(colour, 0.25))) +
      each(6, (i) => shape(`M${i * 42 - 1} 84h42v18a21 21 0 0 1 -42 0Z`, i % 2 ? '#ffffff' : colour)) +
      box(0, 0, 250, 90, 14, shaded(colour, 0.3)) +
      box(5, 4, 240, 80, 11, colour),
  );

/**
 * Some drawings index this directly with the position in a list of four, others use a remainder of
 * 4. With fewer colours some blossoms would get undefined as their colour, which the casts to
 * string hide from the type checker.
 */
const blossom = ['#ffc4d8', '#ffb0ca', '#ffd9e6', '#ff9fbe'] as const;

/** Cherry trees meet over the way; whatever falls comes out of their flowers. */
export const crown = (): Picture => {
  // Used as shares of a range, for example at(i) * 720 for a place somewhere across the width.
  const chances = scattered(160, 9);
  // Offsets such as 50, 70 and 90 give each property of a shape its own number. The highest index
  // is 45 + 90 = 135; the remainder keeps larger ones within the list.
  const at = (i: number) => chances[i % 160] ?? 0;
  // Three full rows of 12 and a fourth of 10, from the bottom up. Cloud 30 falls into row 2 and
  // column 6, so x is 392, its edge 355 + 32 * 0.2 = 361.4 and its height 161.4 before the
  // scatter.
  const clouds = each(46, (i) => {
    const x = (i % 12) * 66 - 4;
    const row = Math.floor(i / 12);
    // Deeper at the sides, where the trunks are.
    const edge = 355 + Math.abs(x - 360) * 0.2;
    // y grows downwards, so each row is lifted by 100. Adding the row to the index shifts the
    // colours, though with 12 to a row the columns would otherwise repeat them.
    return dot(x + at(i) * 30, edge - row * 100 + at(i + 50) * 34, 58 + at(i + 90) * 20, blossom[(i + row) % 4] as string);
  });
  // Five petals, each drawn 7 above the centre and turned about it in steps of 72 degrees.
  const flowers = each(60, (i) => {
    const [x, y] = [at(i) * 720, 40 + at(i + 70) * 350];
    return (
      each([0, 72, 144, 216, 288], (a) => `<circle cx="${x}" cy="${y - 7}" r="5.5" fill="#fff4f8" transform="rotate(${a} ${x} ${y})"/>`) +
      dot(x, y, 3.5, '#ff7fa0')
    );
  });
  // The plain box lies at the back and fills the gaps between the clouds. The lowest clouds stay
  // above 640, so none is cut off at the bottom.
  return drawing(width, 640, box(0, 0, width, 290, 0, '#ffb8d0') + clouds + flowers);
};

/**
 * As high as the crown, and wider at the foot, where the roots spread.
 */
export const trunk = (): Picture =>
  drawing(
    150,
    640,
    shape('M52 0H112Q104 300 108 480Q112 590 146 632Q76 646 6 632Q46 590 50 480Q56 300 52 0Z', '#8a5a50') +
      line('M70 60Q66 220 72 330M94 140Q90 300 96 440M66 400Q64 500 50 580', '#6f443f', 6) +
      line('M60 210H84M72 380H100M62 500H88', '#b98a7a', 6),
  );

/**
 * The dots take their colours by position, so there may be no more of them than blossom has
 * entries.
 */
export const branch = (): Picture =>
  drawing(
    260,
    70,
    line('M0 50Q110 22 244 34M120 34L150 10M190 32L216 52', '#8a5a50', 15) +
      each(
        [
          [150, 12],
          [240, 30],
          [214, 54],
          [92, 26],
        ],
        ([x, y], i) => dot(x, y, 15, blossom[i] as string),
      ),
  );

/**
 * Walls come first, so that the roof covers their upper edge; the chimney is drawn over the roof.
 * Each window is 38 wide, with its bar 19 from the side.
 */
const cottage = (): Picture =>
  drawing(
    240,
    210,
    box(26, 84, 188, 122, 4, '#fff3dc') +
      shape('M120 4L238 92H2Z', '#e8708f') +
      line('M24 86L120 16L216 86', '#ffa3b8', 7) +
      box(160, 14, 24, 50, 3, '#b9566f') +
      box(98, 130, 46, 76, 4, '#a8603c') +
      dot(134, 170, 4, '#ffd36e') +
      each([44, 158], (x) => box(x, 116, 38, 40, 4, '#8fcdf2') + line(`M${x + 19} 116v40M${x} 136h38`, '#ffffff', 4)),
  );

/** The way home, with home at its end. */
export const lane = (): Picture => {
  // Petals use entries 0 to 55 for x and 56 to 111 for y, so more petals need a longer list.
  const chances = scattered(120, 3);
  const petals = each(56, (i) => oval((chances[i] ?? 0) * width, GROUND + 20 + (chances[i + 56] ?? 0) * 600, 9, 5, blossom[i % 4] as string));
  // The grass starts at GROUND and hides the lower ends of sky, hills and tree trunks. The path is
  // 76 wide there and 680 at the bottom, both centred on 360, where the cottage stands. The petals
  // come last, so they lie on grass and path alike.
  return scenery(
    box(0, 0, width, GROUND + 20, 0, '#e9f8f0') +
      shape(`M0 ${GROUND - 90}Q150 ${GROUND - 190} 320 ${GROUND - 100}T720 ${GROUND - 130}V${GROUND + 40}H0Z`, '#cdebc0') +
      each(
        [60, 150, 560, 650],
        (x, i) =>
          line(`M${x} ${GROUND}V${GROUND - 90}`, '#a87a70', 12) +
          dot(x, GROUND - 120, 44, blossom[i] as string) +
          dot(x - 30, GROUND - 96, 28, blossom[3 - i] as string) +
          dot(x + 32, GROUND - 98, 30, blossom[i] as string),
      ) +
      shape(`M0 ${GROUND}H${width}V${height}H0Z`, '#b5e08f') +
      shape(`M322 ${GROUND}H398L700 ${height}H20Z`, '#f7e6cf') +
      line(`M322 ${GROUND}L20 ${height}M398 ${GROUND}L700 ${height}`, '#e3c9a8', 8) +
      stood(cottage(), 0, 0.95, HORIZON - 6) +
      petals,
  );
};

/** Where one had better not come with 250 points. */
export const doorstep = (): Picture =>
  scenery(
    box(0, 0, width, GROUND + 10, 0, '#fff0d6') +
      box(0, GROUND - 130, width, 140, 0, '#f5d3b8') +
      shape('M-10 380H730V440Q360 400 -10 440Z', '#e8708f') +
      each(9, (i) => line(`M${i * 90} 386V426`, '#c9506f', 7)) +
      box(352, 500, 232, GROUND - 486, 8, '#8f4a3a') +
      box(368, 516, 200, GROUND - 506, 4, '#5a3a48') +
      shape(`M568 516L640 546V${GROUND + 24}L568 ${GROUND + 8}Z`, '#c9764a') +
      dot(626, 790, 7, '#ffd36e') +
      box(300, 540, 40, 250, 4, '#ffe08a') +
      inset(icon('hundred-points'), 302, 560, 36) +
      inset(icon('hundred-points'), 302, 640, 36) +
      inset(icon('hundred-points'), 302, 720, 36) +
      box(60, 570, 180, 170, 10, '#ffffff') +
      box(72, 582, 156, 146, 4, '#8fcdf2') +
      line('M150 582V728M72 655H228', '#ffffff', 10) +
      shape(`M0 ${GROUND}H${width}V${height}H0Z`, '#b5e08f') +
      shape(`M340 ${GROUND}H600L690 ${height}H40Z`, '#f7e6cf') +
      box(330, GROUND - 4, 276, 30, 6, '#d8b9a0') +
      box(44, GROUND - 40, 212, 42, 6, '#b9743f') +
      each(
        [70, 110, 150, 190, 230],
        (x, i) =>
          line(`M${x} ${GROUND - 40}v-30`, '#5fbf4c', 6) + dot(x, GROUND - 78, 15, blossom[i % 4] as string) + dot(x, GROUND - 78, 5, '#ffd23e'),
      ),
  );

/** At table at last, and the boy next door looks in. */
export const dinner = (): Picture => {
  // The nested svg clips the boy to the glass, 200 by 192, so that his portrait cannot spill over
  // the frame. The sill follows him and juts out 12 on either side.
  const pane = (x: number, y: number) =>
    box(x, y, 224, 216, 14, '#ffffff') +
    box(x + 12, y + 12, 200, 192, 6, '#8fcdf2') +
    `<svg x="${x + 12}" y="${y + 12}" width="200" height="192" viewBox="0 0 200 192">${inset(neighbour.bust('crying'), 10, 20, 180)}</svg>` +
    line(`M${x + 112} ${y + 12}V${y + 40}`, '#ffffff', 9) +
    box(x - 12, y + 208, 248, 18, 8, '#f2d8c0');
  // The four full marks are 76 apart, from 348 to 630, and so stay within the strip that ends at
  // 660.
  return room({
    wall: '#ffe3ea',
    floor: '#cfe8b0',
    paper: 'dots',
    at: [pane(40, 500), box(330, 520, 330, 70, 10, '#ffe08a') + each(4, (i) => inset(icon('hundred-points'), 348 + i * 76, 528, 54))],
  });
};
export const feast = (): Picture => {
  // Built first because the drawing takes its height from it: 80 above for the dishes and 10
  // below.
  const table = coveredTable('#ff8fa8', 560);
  // The dishes follow the table and so stand on it. All is centred on 300: the pork runs from 205
  // to 395, and the bowls start at 90 and end at 510.
  return drawing(
    600,
    table.height + 90,
    inset(table, 20, 80) + inset(pork(190), 205, 0) + inset(icon('cooked-rice'), 90, 34, 80) + inset(icon('cooked-rice'), 430, 34, 80),
  );
};

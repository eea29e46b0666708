/*
 * Builds the scene that the controller plays in and hands it the nodes it works with. The helpers
 * item, look and somebody turn a number, a place and some looks into a thing that takes a book;
 * four of these start closed. The same constants go into nodes, which puts them on the stage, and
 * into props, under the names of the controller's fields. The controller reaches deeper parts by
 * name, such as 'idle', 'busy', 'lid' and 'rope', so a name changed here must change there too.
 * Both endings are built from the start and wait hidden.
 */
import { icon } from '../../art/icon';
import { dizzyMark, tearsMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { FIGURE, type Mood, type Person, type PoseName } from '../../art/people';
import { bubble } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import { homework } from '../../art/things/school';
import { calendar } from '../../art/things/wall';
import { at, component, type NodeDef, named, node, type Picture, type Place, type Props } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import * as art from './art';
import { lines } from './lines';
import { BOOK, lv509_15_LevelCtrl, ROPE } from './lv509_15_LevelCtrl';

const unseen = { active: false } as const;
/**
 * The controller's open() sets interactable to true once the cover is off or the courier has come.
 * Until then refuse() answers a book dropped here with a hint.
 */
const notFoundYet = { interactable: false } as const;

type Box = Place & { readonly width: number; readonly height: number };
const size = (x: number, y: number, width: number, height: number): Box => ({ ...at(x, y), width, height });

/** Something that takes a book: its place, and where drops count. */
const item = (number: number, place: Place, rect: Box, how: Props<TokenItem>, ...looks: NodeDef[]): NodeDef =>
  node(`${number}`, place, named('lv509_15_item', component(TokenItem, how)), ...looks, node('rect', rect));

/** Figures stand on their own 0, 0. */
const FEET = { anchorY: 8 / FIGURE.height } as const;
const FAR = 0.62;
const NEAR = 0.76;
/**
 * The centre lies at half the height, so the box rises from the feet. With NEAR it is 129.2 wide
 * and 243.2 high, centred at y 121.6.
 */
const body = (scale: number): Box => size(0, 160 * scale, 170 * scale, 320 * scale);

type Look = readonly [mood: Mood, pose: PoseName, thing?: Picture];
/**
 * place is spread after FEET and so can override the anchor. The mouth gets the same anchor as the
 * body, to stay on the face. Each look carries its own mouth, because the controller's mouthOf
 * searches the look that is active.
 */
const look = (name: string, who: Person, [mood, pose, thing]: Look, place: Place, ...more: Parameters<typeof node>[2][]): NodeDef =>
  picture(name, who.whole(mood, pose, thing), { ...FEET, ...place }, openMouth(who, FEET), ...more);

const exercise = art.exercise();
/**
 * A function, so that each user gets a motion of its own. The angles begin and end at 0, which
 * lets the loop repeat without a jump.
 */
const scribbling = () => forever(0.5, { angle: [0, 3, 0, -3, 0] });

/** Somebody who is busy with something else until given a book. */
const somebody = (
  number: number,
  who: Person,
  place: Place,
  scale: number,
  idle: Look,
  busy: Look,
  how: Props<TokenItem> = {},
  ...more: Parameters<typeof node>[2][]
): NodeDef => item(number, place, body(scale), how, look('idle', who, idle, { scale }), look('busy', who, busy, { scale, ...unseen }, ...more));

// --- the family ------------------------------------------------------------------------------------------------------------------

const mother = somebody(
  1,
  art.mother,
  at(-268, -195),
  NEAR,
  ['suspicious', 'handsOnHips'],
  ['dizzy', 'holding', exercise],
  {},
  picture('stars', dizzyMark(140), at(0, 330), forever(1.2, { angle: [-8, 8, -8] })),
);
/**
 * somebody passes its last arguments to the busy look alone, so he rocks only after taking a book.
 */
const father = somebody(2, art.father, at(-128, -205), NEAR, ['smug', 'crossedArms'], ['crying', 'holding', exercise], {}, scribbling());
const boy = somebody(3, art.boy, at(16, -195), NEAR, ['scared', 'gasping'], ['hurt', 'holding', exercise], {}, scribbling());
/**
 * The two lists run in step: y is 14 at both tilts, 10 and -10, and 0 whenever she is upright,
 * which makes a hop to each side.
 */
const dancing = forever(0.8, { angle: [0, 10, 0, -10, 0], y: [0, 14, 0, 14, 0] });
const grandmother = somebody(4, art.grandmother, at(54, 92), FAR, ['happy', 'dancing1'], ['delighted', 'dancing2', exercise], {}, dancing);
/**
 * He has no TokenItem, so a book dropped on him counts as a miss. The controller's refuse() then
 * compares the areas itself and switches 'look' to 'refusing', until calmDown() puts 'idle' back.
 */
const grandfather = node(
  'grandfather',
  at(172, 74),
  choice(
    'look',
    {},
    0,
    picture('idle', art.resting(), { anchorY: 0, scale: 0.58 }),
    picture('refusing', art.refusing(), { anchorY: 0, scale: 0.58 }),
  ),
  node('rect', size(0, 100, 110, 190)),
);

const cat = item(
  6,
  at(132, -262),
  size(0, 50, 110, 110),
  {},
  picture('idle', art.catSleeping(), { anchorY: 0 }),
  picture('busy', art.catWriting(), { anchorY: 0, ...unseen }, scribbling()),
);
/**
 * It has no busy look. The controller knows it by its id, 4, and rocks the whole node instead of
 * calling setToWork(), which would need one.
 */
const printer = item(5, at(272, -178), size(0, 60, 150, 140), {}, picture('idle', art.printer(), { anchorY: 0, scale: 0.94 }));

// --- who has to be found ------------------------------------------------------------------------------------------------------------

/** So that one wonders what is there. */
const stirring = (ways: Parameters<typeof forever>[1]) => forever(2.8, ways);

/** How far the plant lifts by itself, and where its rope ends. */
const SWAY = 22;
/**
 * The rope is fixed at RING + ROPE = 338 and hangs 196 down to 142, where the pot is held. When
 * the pot rises by 22, the rope shrinks to 174 and ends at 164, again 22 higher, so the two stay
 * joined. The controller's hoist() uses the same sum.
 */
const RING = 142;
/**
 * Here 'busy' is the book on the soil. The controller's bury() shows it, flattens it to nothing
 * and lowers the pot over it; then the crop appears. The crop is a child of the pot and so moves
 * with it.
 */
const pot = item(
  7,
  at(-300, 106),
  size(0, 70, 110, 170),
  notFoundYet,
  picture('soil', art.soil()),
  node(
    'rope',
    { y: RING + ROPE },
    picture('line', art.rope(ROPE), { anchorY: 1 }, stirring({ scaleY: [1, 1, 1, 1 - SWAY / ROPE, 1, 1 - SWAY / ROPE, 1] })),
  ),
  picture('pulley', art.pulley(), { y: RING + ROPE }),
  picture('busy', homework(60), at(0, 0, { anchorY: 0, active: false })),
  picture(
    'pot',
    art.hangingPot(),
    { anchorY: 0, scale: 0.84 },
    node('TouchNode', { y: 90, width: 130, height: 200 }),
    stirring({ y: [0, 0, 0, SWAY, 0, SWAY, 0] }),
    picture('crop', art.crop(), at(0, 84, { anchorY: 0, active: false })),
  ),
);
/**
 * Both looks start hidden under the lid. liftTile() shows 'idle' as the lid slides off, and a book
 * then swaps it for 'busy'.
 */
const tile = item(
  8,
  at(-262, -350),
  size(0, 0, 160, 120),
  notFoundYet,
  picture('idle', art.neighbourBelow(), unseen),
  picture('busy', art.neighbourWriting(), unseen, scribbling()),
  picture('lid', art.lid(), {}, stirring({ angle: [0, 0, 0, 5, 0, 3, 0] })),
);
const thief = somebody(9, art.thief, at(-66, 92), FAR, ['shy', 'cheering'], ['delighted', 'carrying', exercise], notFoundYet, scribbling());
/**
 * The order of the pictures counts: 0 is shown at first, and drawCurtain() asks for 1. The thief
 * behind is visible from the start, so only the closed curtain conceals him.
 */
const curtain = choice(
  'curtain',
  size(-68, 268, 130, 350),
  0,
  picture('closed', art.curtainClosed(), {}, stirring({ scaleX: [1, 1, 1.06, 1, 1.04, 1] })),
  picture('open', art.curtainOpen()),
);

/**
 * Not made with somebody, whose idle look would be visible at once. Here even 'idle' is hidden,
 * and the controller's order() fades it in after the bell has rung.
 */
const courier = item(
  10,
  at(294, 92),
  body(FAR),
  notFoundYet,
  look('idle', art.courier, ['happy', 'holding', icon('takeout-box', 96)], { scale: FAR, ...unseen }),
  look('busy', art.courier, ['shocked', 'carrying', exercise], { scale: FAR, ...unseen }, scribbling()),
);
const phone = picture(
  'phone',
  icon('mobile-phone', 88),
  at(222, -392, { angle: -14 }),
  stirring({ angle: [0, 0, 0, 0, 0, 12, -12, 12, 0] }),
  node('TouchNode', { width: 110, height: 110 }),
);
const phoneScreen = picture(
  'phoneScreen',
  art.phoneScreen(),
  at(206, -250, unseen),
  text('app', '饿得快', 34, at(0, 152, { color: 0xffffff })),
  text('paid', '已下单', 34, at(0, -136, { color: 0xffffff })),
  picture('rider', icon('motor-scooter', 74), at(0, -66), forever(1.5, { x: [70, -70] })),
);
const doorbell = picture('doorbell', icon('bell', 92), at(294, 400, unseen));

/**
 * It shares the boy's x, 16, to appear over him. refuse() shows it and cheerUp() hides it a second
 * later.
 */
const despair = picture('despair', tearsMark(130), at(16, 40, unseen));

// --- the homework ----------------------------------------------------------------------------------------------------------------------

const book = art.book();
/**
 * book0 lies at the bottom and book9 on top, at y 225. The x term shifts each book by -5 to 5
 * without a random number: book 1 gets 7 - 5 = 2, book 2 gets 14 % 11 - 5 = -2. When books are
 * taken, settle() moves only y, with the same BOOK, so the untidy look remains.
 */
const target = node(
  'target',
  at(16, -455),
  Array.from({ length: 10 }, (_, i) =>
    picture(
      `book${i}`,
      book,
      at(((i * 7) % 11) - 5, i * BOOK),
      text('title', '暑假作业', 20, at(-26, -5, { color: 0xffffff })),
      node('TouchNode', size(0, 8, 180, 58)),
    ),
  ),
);

// --- the first day of school -------------------------------------------------------------------------------------------------------------

const classroom = art.classroomWall();
const spoken = (words: string, place: Place, width: number): NodeDef =>
  picture('words', bubble(width, 100), place, text('text', words, 34, at(0, 12)));
/**
 * Only the 'carrying' pose gets the exercise book; with another pose, such as the teacher's, the
 * hands stay empty.
 */
const pupil = (who: Person, mood: Mood, place: Place, pose: PoseName = 'carrying'): NodeDef =>
  picture('pupil', who.whole(mood, pose, pose === 'carrying' ? exercise : undefined), { ...FEET, ...place });
/**
 * Shared by both endings, which start hidden: handIn() fades in the one for a win, and onLost()
 * switches on the other.
 */
const atSchool = (name: string, ...there: NodeDef[]): NodeDef =>
  node(name, unseen, picture('classroom', classroom), text('date', '九月一日 交作业', 46, at(0, 318, { color: 0xffffff })), there);

const firstDay = atSchool(
  'firstDay',
  pupil(art.teacher, 'shocked', at(-226, -140, { scale: 0.9 }), 'gasping'),
  pupil(art.thief, 'delighted', at(-40, -140, { scale: 0.8 })),
  pupil(art.grandmother, 'happy', at(110, -140, { scale: 0.8 })),
  pupil(art.courier, 'happy', at(262, -140, { scale: 0.8 })),
  pupil(art.mother, 'smug', at(-252, -450)),
  pupil(art.father, 'crying', at(-84, -450)),
  pupil(art.boy, 'delighted', at(84, -450)),
  picture('cat', art.catWriting(), at(258, -378, { scale: 1.2 })),
  spoken('你们都是三年级的？', at(-170, 210), 350),
);
const detention = atSchool(
  'detention',
  pupil(art.teacher, 'furious', at(-232, -140, { scale: 0.9 }), 'pointingRight'),
  pupil(art.boy, 'crying', at(-30, -460, { scale: 1.1 }), 'standing'),
  // It has not come back from the beach yet.
  picture('tower', art.tower(), at(246, -60, { scale: 1.06 }), picture('glasses', icon('sunglasses', 130), at(0, 110))),
  picture('drink', icon('tropical-drink', 110), at(250, -360)),
  spoken('作业呢？', at(-240, 210), 196),
  spoken('我还在放暑假！', at(204, 226), 290),
);

/**
 * bubbles, the voices in speakers and props.speakers run parallel, in the order of the numbers in
 * lines.ts; a new speaker needs an entry in all three. The guide starts near the top book, at -455
 * + 225 = -230, and ends on the mother, who can take a book from the start.
 */
export default template('509_lv_15', lv509_15_LevelCtrl, {
  lines,
  sounds: [clip('lv509_15_bell', fx.doorbell()), clip('lv509_15_curtain', fx.curtain()), clip('lv509_15_tile', fx.slide())],
  bubbles: [
    at(16, 14, { width: 410 }),
    at(-268, 58, { width: 380 }),
    at(-128, 30, { width: 350 }),
    at(-66, 300, { width: 350 }),
    at(54, 300, { width: 350 }),
    at(172, 286, { width: 300 }),
  ],
  speakers: ['child', 'woman', 'man', 'man', 'old', 'old'],
  guide: { from: { x: 0, y: -220 }, to: { x: -268, y: -90 }, hint: '谁好说话，作业给谁', hintAt: { x: 16, y: -504 } },
  nodes: [
    picture('room', art.summerRoom()),
    picture('balcony', art.balcony(), at(-244, 286)),
    picture('doorway', art.doorway(), at(294, art.FLOOR - 6, { anchorY: 0, scale: 0.9 }), component(Alive)),
    picture('calendar', calendar(), at(112, 386, { scale: 0.84 }), component(Alive), text('day', '31', 46, at(0, -14, { color: 0xe8403f }))),
    pot,
    thief,
    curtain,
    grandmother,
    grandfather,
    courier,
    doorbell,
    father,
    mother,
    boy,
    picture('stand', art.stand(), at(272, -214)),
    printer,
    cat,
    tile,
    phone,
    target,
    despair,
    phoneScreen,
    firstDay,
    detention,
  ],
  props: {
    target,
    breatheItems: [mother, father, boy, grandfather, cat],
    speakers: [boy, mother, father, thief, grandmother, grandfather],
    grandfather,
    pot,
    tile,
    curtain,
    thief,
    phone,
    phoneScreen,
    doorbell,
    courier,
    despair,
    firstDay,
    detention,
  },
});

export { help } from './help';

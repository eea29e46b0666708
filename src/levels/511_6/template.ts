/*
 * Builds the node tree for lv511_6_levelCtrl and hands it over under the names of that class's
 * fields. The controller finds things by child name and by position, so names such as "soso" or
 * "neutral/mouth" and the order of outfits, dishes, places, shows and cards have to agree with it.
 * What belongs to a later moment starts inactive, and the controller switches it on. The four
 * rounds choose in turn a dish, a place, an outfit and a show, out of three each.
 */
import { icon } from '../../art/icon';
import { angerMark, sleepMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import type { Mood, PoseName } from '../../art/people';
import { blanket } from '../../art/things/beds';
import { beating, breathing, forever } from '../../art/things/moving';
import { at, component, node, type Picture, Sprite } from '../../engine';
import { button } from '../../script/layer/kit';
import { clip } from '../../sound/clip';
import { calm, dance, spooky } from '../../sound/music/tunes';
import { template } from '../toolkit/frame';
import { answers, choice, openMouth } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv511_6_levelCtrl } from './lv511_6_levelCtrl';

const hidden = { active: false } as const;

/**
 * One for each outfit, by index. Outfit 0 comes first, and card n of the third round leads to
 * outfit n + 1, so card 2, the gown, gets 'modelling' at index 3.
 */
const poses: readonly PoseName[] = ['handsOnHips', 'handsOnHips', 'shrugging', 'modelling'];
const people = choice(
  'people',
  at(-165, 62, { scale: 1.3 }),
  0,
  ...art.outfits.map((she, i) => {
    // The name is what peopleFace() asks for, the mood how it is drawn: 'soso' looks 'bored'. The
    // man needs the same four names, since one word switches both.
    const face = (name: string, mood: Mood) => picture(name, she.head(mood));
    const pose = poses[i] as PoseName;
    // The two marks are separate: "sq" comes and goes with the angry face, while "anger" is lit
    // only by scold().
    return node(
      `outfit${i}`,
      {},
      picture('body', art.dressed(i, pose)),
      choice('face', {}, 0, face('neutral', 'calm'), face('soso', 'bored'), face('pleased', 'delighted'), face('angry', 'furious')),
      openMouth(she),
      picture('arms', she.arms(pose)),
      picture('sq', angerMark(70), at(82, 140, hidden), beating()),
      picture('anger', icon('face-with-steam-from-nose', 80), at(-84, 146, hidden), beating()),
    );
  }),
);

/** He follows her face. */
const man = choice(
  'man',
  at(205, 44, { scale: 1.2 }),
  0,
  picture('neutral', art.boyfriend.whole('calm'), {}, breathing(), openMouth(art.boyfriend)),
  picture('soso', art.boyfriend.whole('shy', 'shrugging'), {}, breathing()),
  picture('pleased', art.boyfriend.whole('happy', 'handOnHeart'), {}, breathing()),
  picture('angry', art.boyfriend.whole('scared', 'gasping'), {}, forever(0.2, { x: [-3, 3, -3] })),
  picture(
    'burnt',
    art.burnt.whole('dizzy', 'shrugging'),
    {},
    breathing(),
    picture('smoke', icon('dashing-away', 70), at(0, 200, { angle: 90 }), forever(1, { y: [0, 30], opacity: [255, 0] })),
  ),
);

/**
 * Dish n belongs to card n of the first round, as Selectask() looks it up by index.
 */
const foods = node(
  'foods',
  at(30, -62),
  picture(
    'dish0',
    art.tofu().sized(96),
    hidden,
    picture('stink', icon('dashing-away', 60), at(50, 50), forever(0.8, { y: [0, 16], opacity: [255, 0] })),
  ),
  picture('dish1', icon('cut-of-meat', 96), hidden, picture('candle', icon('candle', 54), at(62, 24))),
  picture('dish2', icon('steaming-bowl', 96), hidden),
);
/**
 * Only the children are hidden. The parent stays active, so fading in one place is enough to show
 * it.
 */
const scenes = node(
  'scenes',
  {},
  art.places().map((place, i) => picture(`place${i}`, place, hidden)),
);
/**
 * Show n plays along with the music lv511_6_bg followed by n, so a new order here needs the same
 * order in sounds.
 */
const musics = node(
  'musics',
  at(34, 92),
  art.shows().map((show, i) => picture(`show${i}`, show, hidden, forever(0.8, { angle: [-4, 4, -4] }))),
);

/**
 * Index 0 is the back and 1 the face, as turn(0) and turn(1) in the controller read them.
 */
const cardback = [art.cardBack().sized(172), art.cardFace().sized(172)] as const;
/** What is on the cards, round after round. */
const cardwares = [
  art.tofu(),
  icon('cut-of-meat', 100),
  icon('steaming-bowl', 100),
  icon('sunrise', 100),
  icon('desktop-computer', 100),
  icon('office-building', 100),
  art.raincoatAlone(),
  icon('panda', 100),
  art.gownAlone(),
  icon('violin', 100),
  icon('woman-dancing', 100),
  icon('trumpet', 100),
];
/**
 * Centres at x -212, 0 and 212 leave gaps of 40 between cards 172 wide. The first ware stays
 * hidden until turn() puts in the right one: card 1 with gamestep 2 takes cardwares[7], the panda.
 */
const cards = node(
  'cards',
  at(0, -300, hidden),
  [0, 1, 2].map((i) =>
    node(
      `card${i}`,
      at((i - 1) * 212, 0, { width: 172, height: 201 }),
      picture('frame', art.frameOf().sized(191), hidden),
      node('side', {}, component(Sprite, { picture: cardback[0] })),
      picture('ware', cardwares[0] as Picture, at(0, 24, hidden)),
      text('name', '', 40, at(0, -58, { color: 0xd8503c }), { maxWidth: 144 }),
    ),
  ),
);
/**
 * Hidden until a card is tapped; it shares its place, y -456, with the guide's hint.
 */
const selectbtn = button('selectbtn', '确认', at(0, -456, { ...hidden, scale: 0.66 }), { kind: 'time', width: 280 }, beating());
/**
 * The order counts: the controller takes index 1, '饿', for hungry.
 */
const btns = node('btns', hidden, answers(['不饿', '饿'], -330));
/**
 * Height and width swell in opposite directions, 1.08 against 0.95, so the flames lick upwards
 * instead of growing as a whole.
 */
const fire = picture('fire', icon('fire', 480), at(-165, 60, hidden), forever(0.3, { scaleY: [1, 1.08, 1], scaleX: [1, 0.95, 1] }));

/** What she dreamt, and what she really had between her teeth. */
const home = node(
  'home',
  hidden,
  picture('room', art.ownRoom()),
  picture('bed', art.inBed(), at(-92, -190)),
  choice(
    'she',
    at(-136, -140),
    0,
    picture('asleep', art.lying('sleeping'), {}, picture('zzz', sleepMark(90), at(-90, 150), forever(1.6, { opacity: [0, 255, 0], y: [0, 20] }))),
    picture('awake', art.lying('furious'), {}, picture('anger', angerMark(90), at(-130, 140), beating())),
  ),
  picture('blanket', blanket('#ff8270', 294, 143), at(-3, -162)),
  picture('pillow', art.bittenPillow().sized(160), at(-88, -116, { angle: -8 }), forever(0.6, { angle: [-4, 4, -4] })),
  picture(
    'manhand',
    art.boyfriend.whole('calm', 'pointingLeft'),
    at(262, -130, { scale: 1.2 }),
    forever(0.5, { x: [0, -12, 0] }),
    openMouth(art.boyfriend),
  ),
  [-120, -20, 70].map((x, i) =>
    picture('feather', art.feather(), at(x, 60 + i * 20), forever(2 + i * 0.5, { y: [60, -220], angle: [0, 160], opacity: [255, 255, 0] })),
  ),
);

/**
 * wake() fades out people, man, foods and musics but leaves town, table and board, so home comes
 * after these in nodes and its room covers them. Bubble 0 is hers and 1 his, like the ids of the
 * lines.
 */
export default template('511_lv_6', lv511_6_levelCtrl, {
  lines,
  bubbles: [at(-140, 292, { width: 450 }), at(180, 262, { width: 340 })],
  guide: { from: { x: -212, y: -320 }, to: { x: 212, y: -320 }, hint: '先点牌，看她脸色', hintAt: { x: 0, y: -456 } },
  sounds: [clip('lv511_6_bg0', calm()), clip('lv511_6_bg1', dance()), clip('lv511_6_bg2', spooky())],
  later: [scenes, musics, home],
  nodes: [
    picture('town', art.town()),
    scenes,
    outlined('board', '恋爱三周年', 40, at(0, 432, { color: 0xfff0c0 })),
    fire,
    musics,
    people,
    man,
    picture('table', art.table(), at(30, -138)),
    foods,
    home,
    cards,
    selectbtn,
    btns,
  ],
  props: { people, foods, scenes, musics, cards, cardback, cardwares, selectbtn, btns, fire, home, man },
});

export { help } from './help';

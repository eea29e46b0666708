/*
 * Builds the level's tree of nodes from the drawings and passes it, with sounds and settings, to
 * `template` and the controller. The scrolled scene holds the landing, the hall and the ending
 * side by side, of which only the hall starts active. The peephole, the rows of finds, the spoken
 * line, the buttons and the night lie outside the scroll view, so they stay put when the scene is
 * panned. Names and order matter: clue numbers, visitor indexes and the texts in `lines` have to
 * agree.
 */
import { icon } from '../../art/icon';
import { block, labelOf, outlined, picture, text } from '../../art/nodes';
import { foundRing, shadow } from '../../art/shapes';
import { beating, breathing } from '../../art/things/moving';
import { at, component, type NodeDef, node, type Picture, type Place, ScrollView, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Blocker, button } from '../../script/layer/kit';
import { babble } from '../../sound/babble';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { spooky } from '../../sound/music/tunes';
import { AUDIOS } from '../toolkit/306/306_Config';
import { iconBar } from '../toolkit/finding';
import { template } from '../toolkit/frame';
import { answers, choice, foundCounter } from '../toolkit/scene';
import { LevelCtrl_306_13 } from './306_13_LevelCtrl';
import * as art from './art';
import { caught, clues, type Face, type Said, spoken } from './lines';

/** The clue's own picture, or a place on somebody that shows it already. */
const clue = (name: string, place: Place, shown: Picture | null = null, ...more: NodeDef[]): NodeDef => {
  // A size given in `place` wins. Otherwise the picture's size counts, but never below 44, so a
  // badge 32 wide still gets a target 44 wide.
  const { width = Math.max(44, shown?.width ?? 0), height = Math.max(44, shown?.height ?? 0) } = place;
  // The ring grows with the target: 80 by 80 gives 105.6. Its fill starts at 0, so nothing of it
  // shows until the range is raised.
  const ring = component(Sprite, { picture: foundRing((width + height) * 0.66, '#ff3c5f'), fill: 'radial', fillRange: 0 });
  // With no picture of its own the clue is just a target and a ring. The mark comes last, so it is
  // drawn over the thing it circles.
  return node(name, { ...place, width, height }, shown && picture('thing', shown), ...more, node('mark', {}, ring));
};

/**
 * Node names are the clue numbers, and the scripted run finds them by path, such as
 * `crime_scene/1`.
 */
const outside = [
  clue('1', at(-60, -84, { angle: 100 }), art.knife().sized(80)),
  clue('2', at(-216, -182), art.footprints().sized(76)),
  clue('3', at(222, -180), art.gloves().sized(80)),
  clue('4', at(-104, 34), art.rope().sized(74)),
  clue('5', at(236, 22, { angle: 24 }), art.phone().sized(44)),
];
const back = art.back();
/**
 * Starts on the second picture, the back; the furious face is the first.
 */
const prisoner = choice(
  'prisoner',
  at(46, -176, { width: back.width, height: back.height, anchorY: 0 }),
  1,
  picture('face', art.turned(), at(0, 237, { scale: 1.25 })),
  picture('back', back, { anchorY: 0 }),
);
/**
 * Kept in a constant because it is used twice: as part of the landing and among the `curious`
 * things that get a remark but are no clues.
 */
const victim = picture('victim', art.victim(), at(10, -176));
/** Its middle is what the peephole shows. */
const crimeScene = node('crime_scene', at(0, 90, { active: false }), picture('landing', art.crimeScene()), prisoner, victim, outside);

const SIZE = 1.12;
/**
 * The figure's feet are at the node's origin, so clue heights are measured from the floor and
 * scaled with the visitor: 200 becomes 224. In `danger` the offsets 220 and -220 cancel out, which
 * puts the unmasked figure exactly over the disguised one while the node's own origin is up on the
 * body.
 */
const visitor = (who: 0 | 1, found: readonly NodeDef[]): NodeDef =>
  node(
    who ? 'second' : 'first',
    // She has a foot in the door already.
    at(60, who ? -150 : -122, { active: false, scale: SIZE }),
    picture('figure', art.visitors[who], { anchorY: 0 }),
    found,
    node('danger', at(0, 220, { active: false }), picture('face', art.unmasked[who], at(0, -220, { anchorY: 0 }))),
  );
const onPlumber = [
  clue('6', at(0, 200), art.mask().sized(82)),
  clue('7', at(-24, 132, { angle: 5 }), art.badge().sized(32)),
  clue('8', at(0, 16), art.shoes().sized(72)),
  clue('9', at(-56, 84, { angle: -20 }), art.wrench().sized(70)),
  clue('10', at(24, 270, { angle: -20 }), art.plaster().sized(32)),
];
/**
 * Numbers 11 and 12 have no picture, since the wig and the stubble are already on the figure;
 * their sizes must therefore be given. The price tag hangs on the first as an extra child.
 */
const onLady = [
  clue('11', at(16, 292, { width: 150, height: 66 }), null, picture('tag', art.priceTag().sized(40), at(46, -14))),
  clue('12', at(0, 190, { width: 90, height: 50 })),
  clue('13', at(36, 194), art.scratches().sized(32)),
  clue('14', at(98, 98), art.handbag().sized(62)),
  clue('15', at(-50, 84, { angle: 200 }), art.torch().sized(54)),
];
const shades = picture('shades', art.sunglasses().sized(112), at(0, 236));
/**
 * The sunglasses go before the lady's clues, so the clues are drawn over them.
 */
const visitors = [visitor(0, onPlumber), visitor(1, [shades, ...onLady])];

/**
 * Placed on the same spot as the opening in `art.hall`. The knocking words are there from the
 * start but fully transparent.
 */
const door = picture(
  'door',
  art.door(),
  at(60, -112, { anchorY: 0 }),
  picture('cat_eye', art.catEye(), at(0, 350)),
  outlined('effect', '咚！咚！咚！', 56, at(0, 250, { opacity: 0, color: 0xffe08a })),
);
/**
 * Eight in the evening, then nine and ten by day. Window and clock change together because each
 * hour is one node.
 */
const hours = choice(
  'hours',
  at(-240, 0),
  0,
  ...[art.hour(true, 8), art.hour(false, 9), art.hour(false, 10)].map(([view, clock], i) =>
    node(`hour${i}`, {}, picture('window', view, at(0, 240, { scale: 0.86 })), picture('clock', clock, at(0, 396))),
  ),
);
/**
 * Held apart from its node so the controller can be given the sprite along with the pictures in
 * `moods`.
 */
const witness = component(Sprite, { picture: art.witness.listening });
/**
 * Order is depth: visitors come after the hall and before the door, so the closed door hides
 * whichever of them is active.
 */
const inside = node(
  'inside',
  {},
  picture('hall', art.hall()),
  hours,
  visitors,
  door,
  picture('shadow', shadow(150), at(-228, -244)),
  node('witness', at(-228, -246, { anchorY: 0 }), witness, breathing()),
);

const end = node(
  'end',
  { active: false },
  picture('landing', art.ending()),
  picture('officer', art.officer(), at(276, -262, { anchorY: 0 }), breathing()),
  picture('thief', art.arrested(), at(178, -272, { anchorY: 0 }), breathing()),
  picture('onlooker', art.onlooker(), at(-272, -290, { anchorY: 0 }), breathing()),
  outlined('caption', '吃瓜群众', 40, at(-262, 110)),
  outlined('evidence', '证物', 40, at(-30, -252)),
);

const scene = node('scene', { width: 720, height: 1700 }, crimeScene, inside, end);
const scroll = node('scroll', { width: 720, height: 1700 }, scene);
const scrollView = component(ScrollView, { content: scroll, horizontal: true, vertical: true, elastic: false });
const view = node('view', { width: 720, height: 1700 }, scrollView, component(ShowTapOnRect), scroll);

/**
 * A sibling of the view, not a child of the scene: the landing slides past behind a hole that
 * stays where it is.
 */
const lens = picture('lens', art.lens(), { active: false });

/**
 * Paired with `clues` by index, so the order must be that of the clue numbers. Wig and stubble get
 * a picture here that the scene does not need, and number 14 shows the hammer by itself, not the
 * bag.
 */
const finds = [
  art.knife(),
  art.footprints(),
  art.gloves(),
  art.rope(),
  art.phone(),
  art.mask(),
  art.badge(),
  art.shoes(),
  art.wrench(),
  art.plaster(),
  art.wig(),
  art.stubble(),
  art.scratches(),
  art.hammer(),
  art.torch(),
].map((shown, i) => [shown, (clues[i] as (typeof clues)[number])[0]] as const);
/**
 * Five finds to a row: stage 1 takes indexes 5 to 9, which are clues 6 to 10.
 */
const iconBars = [0, 1, 2].map((stage) => iconBar(`icons_${stage}`, at(0, -424), finds.slice(5 * stage, 5 * stage + 5), 96));
const { plate, count } = foundCounter(icon('magnifying-glass-tilted-left'), 5);

const words = text('lbl', '', 38, at(50, 4), { maxWidth: 500 });
/**
 * Has no picture yet; `faces` supplies one for each speaker or mood.
 */
const face = component(Sprite);
const monologue = picture('monologue', art.speechPlate(), at(0, -306, { active: false }), node('face', at(-268, 6), face), words);
/**
 * Draws a bust only for moods that occur in `spoken`, and each once. The visitors are filtered out
 * because they are not moods of the witness and have faces of their own. A mood without a line has
 * no entry, hence `Partial`.
 */
const faces = {
  ...Object.fromEntries(
    [...new Set(spoken.map(({ face }) => face))].filter((face) => face !== 'plumber' && face !== 'lady').map((mood) => [mood, art.myFace(mood)]),
  ),
  plumber: art.visitorFaces[0],
  lady: art.visitorFaces[1],
} as Partial<Record<Face, Picture>>;

/**
 * Covers the full 720 by 1700 and blocks what lies beneath. The scripted run taps it before each
 * search.
 */
const anywhere = node(
  'anywhere',
  { width: 720, height: 1700, active: false },
  component(Blocker),
  outlined('hint', '点一下，凑近看', 40, at(60, -186)),
  picture('finger', icon('backhand-index-pointing-up', 80), at(60, -70), beating()),
);
/**
 * The index in the name is the number of the question. Scaled by 2/3, a button 450 wide takes 300,
 * so the pair at -167 and 167 leaves a gap of 34.
 */
const optionNode = [
  node('answers0', { active: false }, answers(['在 家', '不 在 家'], -312)),
  node(
    'answers1',
    { active: false },
    button('answer0', '拒绝', at(-167, -312, { scale: 2 / 3 }), { width: 450, size: 48 }),
    button('answer1', '同意', at(167, -312, { scale: 2 / 3 }), { kind: 'time', width: 450, size: 48 }),
  ),
];
const alarmBtn = button(
  'alarmBtn',
  '立即举报',
  at(0, -300, { scale: 2 / 3, active: false }),
  { width: 460, size: 60 },
  picture('siren', icon('police-car-light', 80), at(0, 100), beating()),
);
const hushed = node(
  'hushed',
  { active: false },
  picture('witness', art.hushed().sized(470), at(0, -484, { anchorY: 0 })),
  outlined('price', '封口瓜', 64, at(226, -234, { angle: -8, color: 0xffe08a })),
);
/**
 * The black is far larger than the view, so no edge shows on a wider screen. The caption and the
 * hushed witness come after it and are drawn on top.
 */
const night = node('night', { width: 720, height: 1700, active: false }, block('black', 0x171019, 4000, 4000), outlined('lbl', '', 70, {}), hushed);

/** A falsetto for the lady. */
const voiceOf = ({ face }: Said) => (face === 'lady' ? 5 : face === 'plumber' ? 1 : 3);
/**
 * Each spoken line gets its own babble under the name stored in `voice`. Its length grows with the
 * text: eight characters make 1.28.
 */
const sounds = [
  AUDIOS.findSpot,
  AUDIOS.jumpScare,
  AUDIOS.doorOpenLock,
  AUDIOS.doorCloseLock,
  clip('lv306_13_knock', fx.knock()),
  clip('lv306_13_bgm', spooky()),
  ...spoken.map((said) => babble(said.voice, 0.16 * said.text.length, voiceOf(said), said.text)),
];

/**
 * Nodes are listed from back to front, so the night covers everything else. `clues` joins the
 * three groups in order, which puts clue n at index n - 1.
 */
export default template('306_lv_13', LevelCtrl_306_13, {
  music: 'lv306_13_bgm',
  lines: { caught },
  voice: 'lv306_13_caught',
  sounds,
  bubbles: [at(60, 256)],
  speakers: ['man'],
  guide: { from: { x: 160, y: 70 }, to: { x: -160, y: 70 }, hint: '拖动画面，四处找线索', hintAt: { x: 0, y: -110 } },
  nodes: [view, lens, iconBars, plate, monologue, optionNode, alarmBtn, anywhere, night],
  props: {
    scrollView,
    scroll,
    scene,
    crimeScene,
    lens,
    prisoner,
    inside,
    door,
    visitors,
    end,
    clues: [...outside, ...onPlumber, ...onLady],
    curious: { back: prisoner, victim, shades },
    hours,
    witness,
    moods: art.witness,
    iconBars,
    counter: plate,
    count: labelOf(count),
    anywhere,
    optionNode,
    alarmBtn,
    monologue,
    words: labelOf(words),
    face,
    faces,
    night,
  },
});

export { help } from './help';

/*
 * Assembles the level from its sounds and its tree of nodes, and hands the main nodes to the
 * controller as props. The board shows one sheet for each part, and the same table of sheets goes
 * to the controller for leafing. Node names form the paths by which other code finds things, such
 * as canvas/hair/next or scene/resolve, so renaming one breaks its users. The book, the button,
 * the guide, the endings and the waiting roles start inactive.
 */
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { pointer, tapping } from '../../art/pointer';
import { bubble, cross, tick } from '../../art/shapes';
import { confettiRain, forever, once } from '../../art/things/moving';
import { at, type Clip, component, type NodeDef, node, type Picture } from '../../engine';
import { button, iconButton } from '../../script/layer/kit';
import { babble } from '../../sound/babble';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import * as art from './art';
import { LevelCtrl_327_42 } from './LevelCtrl_327_42';
import { introduction, verdicts, witnesses } from './lines';
import { head, found as inPerson, layers, type Part, parts, sheet, sheetsOf } from './portraits';
import { roles } from './roles';

/**
 * Indexed by page in leafing order, not by person.
 */
const pictures = { hair: sheetsOf('hair'), eye: sheetsOf('eye'), mouth: sheetsOf('mouth'), cloth: sheetsOf('cloth') };

/** Flops onto the sheet. */
const pop = () => once(0.25, { scale: [0.92, 1.05, 1] }, { name: 'pop' });
/**
 * Starts on page 0 of each part, which mixes the colleague's hair, the sister's eyes, the bride's
 * mouth and the trainee's clothes, so it matches nobody. The head has no pop because it is not
 * exchanged.
 */
const portrait = node(
  'role',
  {},
  ...layers.map((layer) => (layer === 'head' ? picture('head', sheet(head())) : picture(layer, pictures[layer][0] as Picture, {}, pop()))),
);

/**
 * The guide lies outside the canvas and repeats the 122, so it has to move along with the board.
 */
const BOARD = at(122, 24);
/** Of its buttons, from its middle. */
const SIDE = 188;
/**
 * The count starts at 1/4 to agree with the first sheet on the portrait and the four sheets of
 * each part.
 */
const picker = (part: Part, caption: string, y: number): NodeDef =>
  node(
    part,
    at(0, y),
    iconButton('pre', icon('left-arrow', 40), at(-SIDE, 0), 'white', 72),
    iconButton('next', icon('right-arrow', 40), at(SIDE, 0), 'white', 72),
    outlined('caption', caption, 24, at(-SIDE, -44)),
    outlined('count', '1/4', 24, at(SIDE, -44)),
  );
/**
 * The rows lie at 152, 52, -48 and -148. Captions are matched to parts by index, so both lists
 * need the same order.
 */
const canvas = node(
  'canvas',
  BOARD,
  picture('easel', art.easel(), at(0, -38)),
  portrait,
  ...parts.map((part, i) => picker(part, ['头发', '眼睛', '嘴巴', '衣服'][i] as string, 152 - i * 100)),
);

/**
 * One line for each of a witness's four clues, starting as a bare number. With anchorX at 0 the
 * text grows to the right from a fixed left edge.
 */
const tips = node(
  'tips',
  {},
  ...[0, 1, 2, 3].map((i) => text(`tip${i}`, `${i + 1}. `, 30, at(-146, 80 - i * 48, { anchorX: 0 }), { maxWidth: 330 })),
);
const book = picture('book', art.notebook(), at(-148, -362, { active: false }), tips);

const resolve = button('resolve', '交画像', at(206, -352, { active: false, scale: 0.72 }), { kind: 'time', width: 330, size: 64 });
const guide = pointer('guide', at(122 + SIDE, 160, { active: false }), 90, tapping());
/**
 * Its role is an empty place at the same x as the dialogue bubble. The portrait on the canvas is
 * also called role, so a path must name the parent.
 */
const scene = node('scene', {}, node('role', at(-222, 14)), resolve, guide);

/**
 * Frames hang 126 apart, from -189 to 189, tilted alternately. Each has an empty portrait node and
 * both marks, switched off.
 */
const gallery = node(
  'gallery',
  {},
  ...witnesses.map(({ missing }, i) =>
    picture(
      `frame${i}`,
      art.frame(),
      at(-189 + i * 126, 376, { angle: i % 2 ? 2 : -2 }),
      node('portrait', { scale: 0.28 }),
      // Also keeps the mark of the outcome off the last one.
      outlined('missing', missing, 24, at(-18, -48)),
      node('mark', at(36, -46), picture('right', tick(56), { active: false }), picture('wrong', cross(52), { active: false })),
    ),
  ),
);

/** The missing people, whom their pictures have brought back. */
const crowd = witnesses.map((_, i) =>
  picture(`one${i}`, inPerson(i), at(-66 + i * 116, -40, { scale: 0.72 }), forever(0.8 + i * 0.1, { y: [0, 24, 0] }, { easing: 'sineInOut' })),
);
/**
 * Holds three alternative endings that overlap, so only one may be on at a time. In late, the four
 * people share a single spot, and again just one of them can be shown.
 */
const found = node(
  'found',
  { active: false },
  node(
    'missing',
    {},
    picture('banner', art.banner(), at(146, 112, { scale: 0.88 }), text('words', '还我原画！', 68, at(0, 82, { color: 0xd8303a }))),
    ...crowd,
    confettiRain(),
  ),
  node(
    'wrong',
    {},
    picture('alien', art.alien(), at(110, 6), forever(0.3, { angle: [-2, 2, -2] })),
    picture('says', bubble(250, 96), at(124, 226), text('words', '画的是我吗？', 34, at(0, 13))),
  ),
  // Whoever is drawn too slowly comes home alone.
  node(
    'late',
    {},
    node('who', {}, ...witnesses.map((_, i) => picture(`one${i}`, inPerson(i), at(110, -30, { scale: 1.1 }), forever(0.8, { angle: [-2, 2, -2] })))),
    picture('says', bubble(330, 130), at(124, 232), text('words', '别画了，\n我自己回来了！', 34, at(0, 13))),
  ),
);

/** Seconds for each letter: who has so much to say speaks fast. */
const PACE = 0.15;
const CHIEF = 3;
/**
 * Length follows the text, punctuation included: the 14 characters of the first introduction line
 * last 2.1 seconds. The bubble gets the same PACE as its stayTime.
 */
const voices = (speaker: number, said: readonly DialogLine[]): Clip[] =>
  said.map(({ str, audio = '' }) => babble(audio, PACE * str.length, speaker, str, speaker === 2 ? 'woman' : 'man'));

const temp = node('temp', { active: false }, ...roles);

/**
 * Speech is registered here under the audio names from the lines, so a new kind of line for a
 * witness must also be added to this list.
 */
export default template('327_lv_42', LevelCtrl_327_42, {
  sounds: [
    ...voices(CHIEF, [...introduction, ...Object.values(verdicts)]),
    ...witnesses.flatMap(({ voice, opening, clues, right, wrong }) => voices(voice, [...opening, ...clues.map(([told]) => told), right, wrong])),
    clip('300_ef_release', fx.click()),
    clip('300_ef_findS_2', fx.found()),
    clip('300_ef_wrongS', fx.wrong()),
  ],
  nodes: [
    component(DialogSys),
    picture('studio', art.studio()),
    gallery,
    canvas,
    book,
    scene,
    found,
    temp,
    dialogBubble(0, at(-222, 144, { width: 246 }), { hideTime: 0.3, stayTime: PACE }),
  ],
  props: { scene, canvas, book, temp, gallery, found, pictures },
});

export { help } from './help';

/*
 * Lays out the level's scene: the queue at the arch, the guard, three answer buttons, and the two
 * end screens. The definitions are built as constants because the same objects are used again, as
 * children, as targets of a clip, and in props, through which the controller reaches them. Nodes
 * further down the list lie over earlier ones.
 */
import { ON_SOLES } from '../../art/figure';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { push } from '../../art/panels';
import { confettiRain, forever, once } from '../../art/things/moving';
import { at, Clips, component, node } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import { LevelCtrl_630_10 } from './630_10_LevelCtrl';
import * as art from './art';
import { FEET, impostors } from './impostors';
import { lines, NOTICE } from './lines';

const SIZE = 1.2;
const FRONT = 28;
const hidden = { active: false } as const;

/** The first stands alone under the arch; the others wait close behind each other. */
const place = (i: number) => (i ? at(98 + i * 55, -FEET + i * 17 - 8) : at(0, -FEET));
/**
 * With FEET at -217 the first stands at 0, 217, the second at 153, 226 and the last at 593, 362,
 * before chars scales them by 1.2.
 */
const travellers = impostors().map((one, i) => ({ ...one, place: { ...place(i), width: 170, height: 330 } }));
/**
 * Reversed so that the first in the queue is drawn over those behind. Look a traveller up by name,
 * since child indexes run backwards. The copy matters because reverse() works in place.
 */
const chars = node('chars', at(FRONT, art.FLOOR, { scale: SIZE }), [...travellers].reverse());

/**
 * Anchored at its left edge, so it grows away from the guard. The spraying clip only scales it; it
 * must be activated separately.
 */
const mist = picture('mist', art.mist(), at(150, -16, { ...hidden, anchorX: 0 }));
const hazmatGuy = node(
  'hazmatGuy',
  ON_SOLES,
  component(Clips, {
    clips: [
      {
        name: 'spraying',
        length: 1,
        tracks: [
          { key: 'x', values: [0, -8, 0, -8, 0, -8, 0, -8, 0] },
          { node: mist, key: 'scale', values: [0.3, 1, 1.15, 1, 1.15, 1, 1.15], times: [0, 0.15, 0.3, 0.45, 0.6, 0.75, 0.9] },
        ],
      },
    ],
  }),
  choice(
    'mood',
    at(35, 0),
    0,
    picture('watchful', art.guardIn('suspicious')),
    picture('alert', art.guardIn('angry')),
    picture('friendly', art.guardIn('happy', { left: 'hip', right: 'wave' })),
    picture('proud', art.guardIn('delighted', { left: 'hip', right: 'up' })),
    picture('shocked', art.guardIn('shocked', { left: 'face', right: 'face' })),
  ),
  mist,
);

/**
 * Centres 234 apart and widths of 226 leave gaps of 8. The label must stay the first child, as
 * play.ts reads it there.
 */
const SelectionBox = node(
  'SelectionBox',
  at(0, art.CONSOLE - 92),
  once(0.25, { scale: [0.85, 1] }, { easing: 'backOut', playOnLoad: true }),
  (['time', 'hint', 'main'] as const).map((kind, i) =>
    picture(`${i + 1}`, push(kind, 226, 104), at((i - 1) * 234, 0), outlined('check', '', 36, at(0, 6))),
  ),
);

const alarm = picture('alarm', art.alarm(), at(0, 261, hidden), forever(0.4, { opacity: [255, 255, 90] }));
const note = text('note', NOTICE, 28, at(0, 365, { color: 0xdfe8f0 }));

/**
 * Repeats the board and both texts at the same positions, so it covers the originals once shown.
 */
const finale = node(
  'finale',
  hidden,
  picture('heap', art.heap(), at(0, art.CONSOLE - 50, { scale: 1.2 })),
  picture('board', art.board(), at(0, 392)),
  text('train', '昆虫专列    全体退票', 32, at(0, 405, { color: 0xff7a5a })),
  text('note', '十位旅客，十只虫子', 28, at(0, 365, { color: 0xdfe8f0 })),
  confettiRain(),
);

const failureScreen = node(
  'failureScreen',
  { opacity: 0 },
  picture('news', art.news()),
  text('headline', '突发：G1024次列车遭啃食', 40, at(0, -457, { color: 0xffffff })),
  picture('live', push('main', 130, 60), at(-250, 360), outlined('word', '直播', 30, at(0, 4)), forever(1, { opacity: [255, 255, 120] })),
);

/**
 * The bubbles follow the speaker numbers in lines.ts: traveller, guard, news.
 */
export default template('630_lv_10', LevelCtrl_630_10, {
  lines,
  voiceFrom: 0,
  music: false,
  bubbles: [at(FRONT, 128, { width: 360 }), at(-250, 96, { width: 330 }), at(0, -146, { width: 420 })],
  sounds: [clip('lv630_10_sprayeffect', fx.spray(1)), clip('lv630_10_deathsound', fx.scream(0.8)), clip('lv630_10_alarm', fx.beeps(0.5))],
  nodes: [
    picture('hall', art.hall()),
    picture('board', art.board(), at(0, 392)),
    text('train', 'G1024    正在检票', 32, at(0, 405, { color: 0xffcf2e })),
    note,
    picture('arch', art.arch(), at(FRONT, art.FLOOR + 290), alarm),
    chars,
    node('post', at(-264, art.FLOOR, { scale: SIZE }), hazmatGuy),
    picture('panel', art.panel(), at(0, art.CONSOLE, { anchorY: 1 })),
    finale,
    SelectionBox,
    failureScreen,
  ],
  later: [...travellers.flatMap(({ children }) => children.slice(1)), finale, failureScreen],
  props: { chars, SelectionBox, hazmatGuy, failureScreen, finale, alarm, note: labelOf(note) },
});

export { help } from './help';

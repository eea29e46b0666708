/*
 * Builds the scene in which the machine carries both away: the workshop, the inventor and his son,
 * and the one clip, four seconds long, that moves them. The clip swaps their looks when the button
 * is pressed, lets them tumble through the vortex and ends in the explosion. travel() in the
 * controller plays it and then shows their changed selves by child index. It does so again in the
 * good ending, so the clip has to leave the scene fit for a second run.
 */
import { ON_SOLES } from '../../art/figure';
import { icon } from '../../art/icon';
import { exclamationMark, sparkleMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { bubble } from '../../art/shapes';
import { beating } from '../../art/things/moving';
import { at, Clips, component, type DefOf, type NodeDef, node, type Track } from '../../engine';
import { bang, blown, DISPLAY, FEET, inventor, rejuvenated, SIZE, son, timeMachine, vortex } from './art';
import { workshop } from './places';

const MACHINE = at(52, -174);
const HIDDEN = { ...ON_SOLES, active: false };

const sly = picture('sly', inventor.whole('smug', 'handsOnHips'), ON_SOLES);
const pressing = picture('pressing', inventor.whole('delighted', 'pointingRight'), HIDDEN);
const chatting = picture('chatting', son.whole('calm', 'holding', icon('mobile-phone', 60)), ON_SOLES);
const alarm = picture('mark', exclamationMark(70), at(0, 222));
const warning = picture('warning', son.whole('shocked', 'pointingLeft'), HIDDEN, alarm);

const LARGE = { scale: SIZE };
/**
 * Child 0 is how he sets out and child 1 how the journey leaves him; the controller picks by
 * index, so their order matters. The tumbling acts on this outer node and so turns whichever is
 * shown.
 */
const role1 = node(
  'role1',
  at(-215, FEET),
  node('old', LARGE, sly, pressing),
  node('young', { ...LARGE, active: false }, picture('figure', rejuvenated(), ON_SOLES), picture('sparkle', sparkleMark(70), at(86, 300), beating())),
);
const role2 = node(
  'role2',
  at(244, FEET),
  node('before', LARGE, chatting, warning),
  node('after', { ...LARGE, active: false }, picture('figure', blown(), ON_SOLES)),
);

const now = text('now', '今天', 28, { color: 0x7dffa8 });
const then = text('then', '1985', 28, { color: 0x7dffa8, active: false });
const machine = picture(
  'machine',
  timeMachine(),
  MACHINE,
  node('display', DISPLAY, now, then),
  picture('warning', field(186, 46, '#ffe27a', 8), at(-40, 132, { angle: -5 }), text('words', '时光机，别按！', 27)),
);

/**
 * 1980 across when scaled. The clip keeps it active from its first moment, and only the opacity of
 * 0 hides it until FALL.
 */
const tunnel = picture('bj2', vortex(900), at(0, 0, { scale: 2.2, active: false }));
/**
 * Has to stay last among the scene's children, so that it covers the others as it grows to 1800
 * across.
 */
const boom = picture('boom', bang(), { active: false }, outlined('words', '轰！', 150));

/** Fractions of the clip: the button, the way through time, its end. */
const [PRESS, FALL, BOOM] = [0.25, 0.42, 0.9];
/**
 * A time given twice makes a hard cut: at 0.25, one second in at normal speed, `from` goes off as
 * `to` comes on. The last pair undoes this at the very end, so that the clip can start again from
 * the first look.
 */
const swaps = (from: NodeDef, to: NodeDef): DefOf<Track>[] => [
  { key: 'active', node: from, times: [0, PRESS, PRESS, 1, 1], values: [1, 1, 0, 0, 1] },
  { key: 'active', node: to, times: [0, PRESS, PRESS, 1, 1], values: [0, 0, 1, 1, 0] },
];
const tumbles = (who: NodeDef, turn: number): DefOf<Track>[] => [
  { key: 'angle', node: who, times: [FALL, 0.6, 0.75, 1], values: [0, turn, -turn, 0] },
  { key: 'y', node: who, times: [FALL, 0.6, 0.75, 1], values: [0, 120, 40, 0] },
];

/** What happens the second time. */
export const again = picture(
  'again',
  bubble(380, 160, 0.36),
  at(-162, 256, { active: false }),
  text('words', '全送对了，回家！\n哎呀，手又一滑……', 36, at(0, 13)),
);

/** Today, at home. Somebody presses the one button that must not be pressed. */
export const startScene = node(
  'startScene',
  {},
  component(Clips, {
    clips: [
      {
        name: 'press',
        length: 4,
        tracks: [
          ...swaps(sly, pressing),
          ...swaps(chatting, warning),
          ...swaps(now, then),
          {
            key: 'x',
            node: machine,
            times: Array.from({ length: 31 }, (_, i) => PRESS + i * 0.025),
            values: Array.from({ length: 31 }, (_, i) => [0, 7, 0, -7][i % 4] as number),
          },
          { key: 'active', node: tunnel, values: [1] },
          { key: 'opacity', node: tunnel, times: [FALL, 0.55], values: [0, 255] },
          { key: 'angle', node: tunnel, values: [0, -540] },
          ...tumbles(role1, 24),
          ...tumbles(role2, -24),
          { key: 'active', node: boom, times: [0, BOOM, BOOM], values: [0, 0, 1] },
          { key: 'scale', node: boom, times: [BOOM, 1], values: [0.1, 1.8] },
          // Both would leave the scene with those who tumble.
          { key: 'opacity', node: again, times: [FALL, 0.55], values: [255, 0] },
          { key: 'opacity', node: alarm, times: [FALL, 0.46], values: [255, 0] },
        ],
      },
    ],
  }),
  picture('workshop', workshop()),
  tunnel,
  machine,
  role1,
  role2,
  again,
  boom,
);

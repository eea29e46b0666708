/*
 * Lays out a classroom scene with a sleeping teacher, a queue of children and ten lost things to
 * give away. Pictures for later moments, such as the flash, the pipe and the bell, are built at
 * once but start inactive, so showing them needs no new nodes. The finished parts go to the
 * template twice: in nodes, whose order decides what covers what, and in props, as the references
 * handed to the controller.
 */
import { icon } from '../../art/icon';
import { burstMark, sparkleMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { card, field } from '../../art/panels';
import { bubble } from '../../art/shapes';
import { pillow } from '../../art/things/beds';
import { confettiRain, forever } from '../../art/things/moving';
import { chair } from '../../art/things/seats';
import { at, component, node, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { queue } from '../toolkit/families/queues/template';
import { template } from '../toolkit/frame';
import { openMouth, shelf } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv511_7_levelCtrl } from './lv511_7_levelCtrl';

const SIZE = 0.56;
/**
 * Spread into a place or passed alone, it keeps a node in the tree but out of sight until
 * something sets it active.
 */
const hidden = { active: false } as const;

/**
 * The order matters: play.ts drags item0 to item9, ten ids for these ten entries.
 */
const lost = shelf(
  [
    [icon('cloud'), '云朵'],
    [pillow('#8fc0ff'), '枕头'],
    [art.gourd(), '葫芦'],
    [art.trashcan(), '垃圾桶'],
    [art.pipe(), '水管'],
    [art.saucer(128), '飞碟'],
    [art.foldedCape(), '红披风'],
    [icon('razor'), '剃刀'],
    [icon('mobile-phone'), '手机'],
    [art.pocketWatch(26), '怀表'],
  ],
  -352,
  { size: 48, columns: 5, gap: 1 },
);
const things = node('things', at(172, 0), lost.cards, lost.items);

const players = queue(art.queued(), SIZE);
/**
 * The gourd and the bin carry a mouth that is hidden on its own, so showing the suit does not yet
 * show it speaking.
 */
const costumes = node(
  'costumes',
  {},
  picture('gourd', art.gourdSuit(), hidden, picture('mouth', art.suitSpeaks(141), hidden)),
  picture('trashcan', art.binSuit(), hidden, picture('mouth', art.suitSpeaks(252), hidden)),
  picture('cape', art.cape(), hidden),
  picture('bald', art.shaven(), hidden),
  picture('mouth', art.speaks(), hidden),
  picture('phone', icon('mobile-phone', 70), at(62, 4, { ...hidden, angle: -14 })),
);

const face = (name: string, mood: Parameters<typeof art.teacher.head>[0], active = false) => picture(name, art.teacher.head(mood), { active });
/**
 * Body, faces and open mouth share the place 0, 114 and the scale 0.6. Move one without the others
 * and the head leaves the neck. Of the five faces only the dozing one starts active.
 */
const teacher = node(
  'teacher',
  at(-70, art.WALL),
  picture('chair', chair('#c98a4f'), at(0, 66, { scale: 0.8 })),
  picture('body', art.teacher.whole('sleeping', 'sitting'), at(0, 114, { scale: 0.6 })),
  node(
    'face',
    at(0, 114, { scale: 0.6 }),
    face('dozes', 'sleeping', true),
    face('stares', 'suspicious'),
    face('dazzled', 'hurt'),
    face('phones', 'scared'),
    face('dizzy', 'dizzy'),
  ),
  openMouth(art.teacher, at(0, 114, { scale: 0.6 })),
);

const cloud = node('cloud', at(-5, -100, hidden), picture('cloud', icon('cloud', 190), at(65, -34)));
const flash = picture('flash', burstMark(300, '#fff3a0'), at(160, 90, hidden));
/**
 * The head has a Sprite but no picture yet, and it comes before the pipe's end so that this covers
 * it.
 */
const pipe = node(
  'pipe',
  hidden,
  picture('entrance', art.pipe(100), at(65, -120)),
  node('exit', at(300, 60), node('head', at(0, -60, hidden), component(Sprite)), picture('pipe', art.pipe(40), at(0, -66, { scale: 0.8 }))),
);
/** Its pictures hang below it, or it would end behind the task. */
const ufo = node(
  'ufo',
  at(-60, 350, hidden),
  picture('beam', art.beam(), at(0, -110, { anchorY: 1, ...hidden })),
  picture('saucer', art.saucer(150), at(0, -90)),
);
const glare = picture('glare', sparkleMark(120), at(62, 2, hidden));
const sign = picture('sign', card(150, 64, '#fff3b0'), at(-180, 150, hidden), text('words', '校长来电', 30));
/**
 * Anchored at its top edge, so any turn swings it like a pendulum from 110.
 */
const clock = picture('clock', art.pocketWatch(), at(0, 110, { anchorY: 1, ...hidden }));

/**
 * The periods run 1, 1.2, 1.4 and then repeat, so neighbours do not bob in step.
 */
const seats = art.seated().map((shown, i) => picture(`seat${i}`, shown, at(art.seatX(i), 322, hidden), forever(1 + (i % 3) * 0.2, { y: [0, 4, 0] })));
/**
 * Children count from the bell: the farewell at 170, 166 lands at 0, 396 on the stage, and the
 * confetti at 170, -230 lands at 0, 0.
 */
const bell = node(
  'bell',
  at(-170, 230, hidden),
  picture('bell', icon('bell', 90), {}, forever(0.3, { angle: [-18, 18, -18] })),
  outlined('words', '下课！', 46, at(106, 0)),
  // Over the blackboard, whose lesson is over.
  picture('bye', bubble(270, 92), at(170, 166), text('text', '老师再见！', 36, at(0, 10))),
  node('confetti', at(170, -230), confettiRain()),
);
const hush = picture('hush', bubble(120, 80), at(-100, -96, hidden), text('text', '嘘！', 32, at(0, 10)));

/**
 * Bubbles and speakers go together by position: the first place is above the teacher, who speaks
 * as a woman, and the other four belong to children.
 */
export default template('511_lv_7', lv511_7_levelCtrl, {
  lines,
  bubbles: [at(-70, 170), at(-100, -134), at(-30, -106), at(100, 4, { width: 230 }), at(160, 174)],
  speakers: ['woman', 'child', 'child', 'child', 'child'],
  music: false,
  guide: { from: { x: 40, y: -352 }, to: { x: -100, y: -220 }, hint: '随便挑一样，拖给排头的同学', hintAt: { x: -60, y: -72 } },
  nodes: [
    node('scene', { width: 720, height: 1700 }, component(ShowTapOnRect), picture('corridor', art.corridor())),
    text('blackboard', '第一节：准时', 38, at(0, 394, { color: 0xf4fff0 })),
    seats,
    picture('sill', art.sill(), at(0, 272)),
    picture('class', field(130, 40, '#ffffff', 8), at(162, 236), text('words', '三年二班', 26)),
    teacher,
    flash,
    costumes,
    players,
    pipe,
    cloud,
    ufo,
    glare,
    sign,
    clock,
    picture('label', field(190, 38, '#ffffff', 8), at(172, -278), text('words', '失物招领处', 26)),
    things,
    hush,
    bell,
  ],
  props: {
    players,
    costumes,
    items: [...lost.items],
    teacher,
    cloud,
    flash,
    pipe,
    ufo,
    glare,
    sign,
    clock,
    seats,
    shaven: art.shavenSeated(),
    bell,
    hush,
  },
});

export { help } from './help';

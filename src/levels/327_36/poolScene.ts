/*
 * Builds the pool as a tree of nodes and lends its small makers, such as gift() and painted(), to
 * other rooms. Parts that the task works with are constants, because the same object goes both
 * into the properties of Task_327_36 and into the tree. The order in the tree is the order of
 * drawing, so later nodes lie on top.
 */
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { pointer as finger, tapping } from '../../art/pointer';
import { forever } from '../../art/things/moving';
import { ruleNote } from '../../art/things/sundries';
import { at, component, type NodeDef, node, type Picture, type Place } from '../../engine';
import { Blocker, shade } from '../../script/layer/kit';
import { DragCom } from '../toolkit/dialogue/DragCom';
import { answers, choice } from '../toolkit/scene';
import { actor, keeperOf, swimmer } from './actors';
import * as art from './art';
import * as places from './places';
import { Task_327_36 } from './Task_327_36';

/** Taps on something until it is understood. */
export const pointer = (place: Place): NodeDef => finger('guide', { active: false, ...place }, 100, tapping());

/** Something to be given to somebody. */
export const gift = (name: string, shown: Picture, place: Place, ...contents: Parameters<typeof picture>[3][]): NodeDef =>
  picture(name, shown, place, component(DragCom), ...contents);

/** Painted on the floor, for all who can read. */
export const painted = (words: string): NodeDef => text('painted', words, 46, at(0, -446, { color: 0x7cc9d2 }));

/** What the scanner is like, in the hand and at work. */
export const scan = (place: Place): NodeDef => gift('scan', art.scanner(), place, outlined('caption', '扫描仪', 24, at(0, -66)));
export const beam = (): NodeDef => picture('beam', art.scanning(), { active: false }, forever(0.4, { opacity: [255, 150, 255] }));

const keeper = keeperOf();
/**
 * The task asks for "scared" and "amazed" by name, so these keys have to stay.
 */
const senior = actor(
  'senior',
  at(286, 288, { scale: 0.56 }),
  art.senior,
  { calm: art.senior.whole('smug', 'sitting'), scared: art.senior.whole('scared', 'sitting'), amazed: art.senior.whole('shocked', 'sitting') },
  // There is no room above him.
  at(-140, 60),
);

const rule = picture('rule', ruleNote(110), at(48, 280, { angle: 3 }));
const guide = pointer(at(48, 262));
/**
 * Starts with "before", the picture at 0. readClock() switches this and the near clock to "after"
 * by name, so both need the same two names.
 */
const time = choice(
  'time',
  at(-126, 276, { width: 180, height: 180 }),
  0,
  picture('before', art.ringClock(false).sized(180), {}, forever(1, { angle: [-3, 3, -3] })),
  picture('after', art.ringClock(true).sized(180)),
);
/**
 * readClock() looks up "bg" and "clock" in here: a tap on the first closes the view, the second
 * grows and shrinks.
 */
const time_pop = node(
  'time_pop',
  { active: false },
  { ...shade(170), name: 'bg' },
  choice(
    'clock',
    {},
    0,
    picture('before', art.ringClock(false).sized(440), {}, outlined('words', '还没到点……', 52, at(0, -270))),
    picture('after', art.ringClock(true).sized(440), {}, outlined('words', '十二点，开饭！', 52, at(0, -270, { color: 0xffe14a }))),
  ),
);

const seal_1 = swimmer('seal_1', at(-134, 22), art.black);
const seal_2 = swimmer('seal_2', at(52, 4), art.white);
/**
 * Unseen but active, so that it still has an area for the scanner to hit; reveal() then fades it
 * in. Its own foam lies 104 lower, at -144, exactly on the "trace" that shows from the start.
 */
const seal_3 = swimmer('seal_3', at(244, -40, { opacity: 0 }), art.clear);
const board = (words: string, x: number): NodeDef =>
  picture('board', art.nameBoard(), at(x, -206), text('name', words, 28, at(0, 3), { maxWidth: 122 }));

const fish = gift('fish', icon('fish', 112), at(-130, -340));
const carrot = gift('carrot', icon('carrot', 112), at(-10, -340));
const scanner = scan(at(112, -312));
const shrimp = gift('shrimp', icon('shrimp', 66), at(256, -322));
/**
 * At the same x as basin and shrimp, and later in the tree than both, so it covers the shrimp
 * until openBasin() destroys it.
 */
const lid = picture('lid', art.lid(), at(256, -312, { scale: 1.05 }));
/**
 * The order counts: decide() takes answer 0 as the broken rule.
 */
const btns = node('btns', { active: false }, answers(['问馆长', '继续工作'], -446));
const light = beam();

/**
 * Speakers are found by number, so senior comes first as BOSS and keeper second as KEEPER. The
 * near clock is last, to cover everything else.
 */
export const pool = node(
  'pool',
  {},
  component(Task_327_36, {
    speakers: [senior, keeper],
    guide,
    btns,
    rule,
    time,
    time_pop,
    seal_1,
    seal_2,
    seal_3,
    fish,
    carrot,
    scan: scanner,
    beam: light,
    lid,
    shrimp,
  }),
  picture('place', places.pool(), {}, component(Blocker)),
  outlined('name', '海 豹 池', 42, at(-150, 408), { outlineColor: 0x0b6f80 }),
  picture('chair', art.highChair(), at(286, 194, { scale: 0.62 })),
  senior,
  time,
  rule,
  seal_1,
  seal_2,
  picture('trace', art.foam(), at(244, -144, { scale: 0.92 }), forever(1.4, { scaleX: [1, 1.12, 1] })),
  seal_3,
  // It seems to dance all by itself.
  picture('ball', art.beachBall(), at(244, 88, { scale: 0.8 }), forever(1.4, { y: [0, 22, 0], angle: [-20, 20, -20] }, { easing: 'sineInOut' })),
  painted('海 豹 优 先'),
  board('小黑', -134),
  board('小白', 52),
  board('小透明', 244),
  keeper,
  picture('basin', art.basin(), at(256, -352), outlined('caption', '水盆', 26, at(0, -14))),
  fish,
  carrot,
  scanner,
  shrimp,
  lid,
  light,
  btns,
  guide,
  time_pop,
);

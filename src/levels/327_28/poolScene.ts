/*
 * Lays out the pool as a tree of node definitions for the DolphinPool component to drive. The
 * parts are built once as constants, and the same objects go both to the component as its props
 * and into the tree as children, so a part needs to be added in both places. Much of it starts
 * inactive: the guests, the things to drag, the guide, the answers and the newspaper.
 */
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { pointer as finger, tapping } from '../../art/pointer';
import { bucket } from '../../art/things/boxes';
import { forever } from '../../art/things/moving';
import { ruleNote } from '../../art/things/sundries';
import { at, component, type NodeDef, node, type Place } from '../../engine';
import { shade } from '../../script/layer/kit';
import { answers, choice } from '../toolkit/scene';
import { actor } from './actor';
import * as art from './art';
import { DolphinPool } from './DolphinPool';
import * as places from './places';

/** Where the trainee stands, in all scenes. */
export const TRAINEE = { place: at(-256, -226), size: 0.82 } as const;

/** Taps on something until it is understood. */
export const pointer = (place: Place): NodeDef => finger('guide', { active: false, ...place }, 100, tapping());

const trainee = actor('trainee', TRAINEE.place, TRAINEE.size, art.trainee, [art.traineesMouth]);
const role = actor('role', at(0, -76), 1.3, art.welcome, art.seniorsMouths);

/**
 * The place is spread last, so it can override the size and the inactive start. Hungry comes
 * before happy for all three guests, and whoever switches the face relies on that order.
 */
const guest = (name: string, hungry: Parameters<typeof picture>[1], happy: typeof hungry, place: Place): NodeDef =>
  node(
    name,
    { width: 300, height: 290, active: false, ...place },
    choice('face', {}, 0, picture('hungry', hungry), picture('happy', happy)),
    forever(2.2, { y: [0, -10, 0], angle: [-1.5, 1.5, -1.5] }, { easing: 'sineInOut' }),
  );
/**
 * Shares its position with the pink dolphin, so the two would cover each other if both were
 * active. The body colour is repeated in the bucket this one eats from, #4f9dde here and #ff8fb8
 * for the pink pair.
 */
const dolphin_normal = guest('dolphin_normal', art.dolphin('#4f9dde', 'hungry'), art.dolphin('#4f9dde', 'happy'), at(10, 40));
const dolphin_pink = guest('dolphin_pink', art.dolphin('#ff8fb8', 'hungry'), art.dolphin('#ff8fb8', 'happy'), at(10, 40));
const black_water = guest('black_water', art.blackWater(false), art.blackWater(true), at(60, 0));
const ef_echo = node('ef_echo', at(60, -152, { active: false }), outlined('words', '嗝——谢谢款待！', 50));

const item_rule = picture('item_rule', ruleNote(96), at(282, -186));
const bucket_normal = picture('bucket_normal', places.food(bucket(true, '#4f9dde'), 'blue'), at(-104, -306));
const bucket_pink = picture('bucket_pink', places.food(bucket(true, '#ff8fb8'), 'pink'), at(40, -306));
const meat = picture('meat', icon('cut-of-meat', 130), at(176, -326));
const item_news = picture('item_news', places.clipping(), at(6, 268, { angle: 4 }), forever(3, { angle: [-3, 3, -3] }, { easing: 'sineInOut' }));
/**
 * The inactive flag sits on the group, so switching on this one node brings in the whole set.
 */
const things = node(
  'things',
  { active: false },
  item_news,
  picture('sign', places.warningSign(), at(282, -214)),
  item_rule,
  bucket_normal,
  bucket_pink,
  meat,
);
const guide = pointer(at(282, -196));

const sky = choice('sky', at(196, 262), 0, picture('night', places.porthole(false)), picture('day', places.porthole(true)));

/**
 * At a scale of 0.36 the 480 by 320 face measures about 173 by 115. The tip at -196 lies 36 below
 * the lower edge, which is at -160, before scaling.
 */
const clock = node(
  'clock',
  at(-152, 268, { scale: 0.36, width: 480, height: 320 }),
  node('bg', { active: false }, shade(170), outlined('tip', '点一下，拨到饭点', 40, at(0, -196))),
  picture('content', places.wallClock(), {}, text('time', '22:14', 132, at(0, 0, { color: 0x5ff0ff }))),
);

const news = node(
  'news',
  { active: false },
  { ...shade(170), name: 'bg' },
  picture(
    'content',
    places.newspaper(),
    {},
    text('title', '海 洋 早 报', 58, at(0, 326)),
    text('headline', '海洋馆又少一名实习生', 44, at(0, 220), { maxWidth: 490 }),
    text('statement', '馆方：没少，\n都在肚子里。\n\n呸，都在心里。', 31, at(12, 158, { anchorX: 0, anchorY: 1 }), {
      align: 'left',
      lineHeight: 1.35,
    }),
    text('second', '房价又涨，鲨鱼落泪', 44, at(0, -156), { maxWidth: 490 }),
    text('interview', '“三十年房贷，\n牙都咬碎三排。”\n急收金条，\n送货到水边。', 31, at(-244, -192, { anchorX: 0, anchorY: 1 }), {
      align: 'left',
      lineHeight: 1.3,
    }),
  ),
);

/**
 * The position in this list gives the node its name: the first answer is the answer0 that the
 * losing play taps.
 */
const btns = node('btns', { active: false }, answers(['找领导帮忙', '不喂了'], -446));

/**
 * DolphinPool has to stay the first component, because the level template takes components[0] of
 * each scene as its task.
 */
export const pool = node(
  'pool',
  {},
  component(DolphinPool, {
    speakers: [trainee, role],
    things,
    item_rule,
    guide,
    item_news,
    news,
    clock,
    sky,
    bucket_normal,
    bucket_pink,
    meat,
    dolphin_normal,
    dolphin_pink,
    black_water,
    ef_echo,
    btns,
  }),
  picture('poolside', places.poolside()),
  outlined('name', '海豚池 · 已闭馆', 40, at(30, 400, { color: 0x7ff3ff }), { outlineColor: 0x0b4f9a }),
  sky,
  dolphin_normal,
  dolphin_pink,
  black_water,
  role,
  trainee,
  things,
  guide,
  ef_echo,
  btns,
  clock,
  news,
);

/*
 * Lays out the training ground, with its whirlpool and three seals, as one node that starts
 * inactive. The parts are made as constants first, since most are needed twice: as props for
 * Task_1_327_36, which works with them, and as children, which puts them in the tree. The order of
 * the children is the drawing order, from the ground up to the pointer. Gifts, scanner, beam and
 * pointer come from helpers in poolScene, so a change there shows here as well.
 */
import { icon } from '../../art/icon';
import { outlined, picture } from '../../art/nodes';
import { forever } from '../../art/things/moving';
import { ruleNote } from '../../art/things/sundries';
import { banknotes, copperCoin } from '../../art/things/treasure';
import { at, Clips, component, node } from '../../engine';
import { Blocker } from '../../script/layer/kit';
import { answers } from '../toolkit/scene';
import { actor, keeperOf, swimmer } from './actors';
import * as art from './art';
import * as places from './places';
import { beam, gift, painted, pointer, scan } from './poolScene';
import { Task_1_327_36 } from './Task_1_327_36';

const female = actor('female', at(20, 130, { active: false }), art.curator, { angry: art.curator.whole('furious', 'pointingLeft') });

const keeper = keeperOf();

const buoy = picture('buoy', art.buoy(), at(150, -84), picture('rule', ruleNote(84), at(0, -8)));
/**
 * Sits 26 below the middle of the buoy that carries the rule, so the two have to be moved
 * together.
 */
const guide = pointer(at(150, -110));

/**
 * The empty money node marks a spot 60 above the seal's middle. It is not the banknotes gift of
 * the same name below.
 */
const seal_1 = swimmer('seal_1', at(-178, 30), art.black, node('money', at(0, 60)));
const seal_2 = swimmer('seal_2', at(252, 22), art.white);
const inside = picture('inside', art.colleague(), at(0, -14, { opacity: 0 }));
/**
 * The swing belongs to the zipped picture alone; inside is its sibling, so it keeps still and can
 * be faded in from opacity 0 by itself.
 */
const seal_3 = node(
  'seal_3',
  at(24, 30, { active: false, width: 180, height: 210 }),
  picture('zipped', art.zipped().sized(200), {}, forever(2, { angle: [-3, 3, -3] })),
  inside,
);
const seal_event = node(
  'seal_event',
  at(24, -62, { width: 270, height: 150 }),
  picture('whirl', art.whirlpool(), { scale: 0.94 }, forever(1.6, { scaleX: [1, 1.05, 1], scaleY: [1, 0.95, 1] })),
  picture('blood', art.blood(), { scale: 0.94, active: false }),
  picture('bubble', art.wish(), at(0, 78), forever(1.4, { y: [0, 14, 0] }, { easing: 'sineInOut' })),
);

const money = gift('money', banknotes(130), at(-130, -340));
const guitar = gift('guitar', icon('guitar', 124), at(-4, -338));
const coin = gift('coin', copperCoin(96), at(114, -340));
const scanner = scan(at(246, -312));
const btns = node('btns', { active: false }, answers(['马上离开', '凑近看看'], -446));
const light = beam();
/**
 * The coin ends a full turn on and wholly faded, so the jump back to the start of the loop is not
 * seen.
 */
const spring = picture(
  'spring',
  copperCoin(44),
  { active: false },
  component(Clips, {
    clips: [
      {
        name: 'spring',
        length: 1.2,
        loop: true,
        tracks: [
          { key: 'x', values: [0, 40, 66] },
          { key: 'y', values: [0, 90, -150], easing: 'sineInOut' },
          { key: 'angle', values: [0, 360] },
          { key: 'opacity', values: [255, 255, 0] },
        ],
      },
    ],
  }),
);

/**
 * The task must stay the first component, because template.ts takes components[0] of each scene as
 * its task.
 */
export const training = node(
  'training',
  { active: false },
  component(Task_1_327_36, {
    speakers: [female, keeper],
    guide,
    btns,
    buoy,
    money,
    guitar,
    coin,
    scan: scanner,
    beam: light,
    female,
    seal_1,
    seal_2,
    seal_3,
    seal_event,
    spring,
  }),
  picture('place', places.ground(), {}, component(Blocker)),
  outlined('name', '训 练 场', 42, at(0, 408), { outlineColor: 0x0b4f5e }),
  painted('请 勿 拍 打 老 板'),
  seal_event,
  seal_1,
  seal_2,
  seal_3,
  buoy,
  female,
  keeper,
  money,
  guitar,
  coin,
  scanner,
  spring,
  light,
  btns,
  guide,
);

/*
 * Builds the sharks' hall as a tree of nodes and gives SharkHall the ones it works with. Rings,
 * frames and lines belong together by their position in a list, so the order of spots, the order
 * of the bar and hall.finds in lines.ts have to change together. Covers and answers work by
 * position too: the second child of a cover is what it hides, and the place of an answer is its
 * number.
 */
import { icon } from '../../art/icon';
import { outlined, picture } from '../../art/nodes';
import { foundRing } from '../../art/shapes';
import { bucket as pail } from '../../art/things/boxes';
import { forever } from '../../art/things/moving';
import { ruleNote } from '../../art/things/sundries';
import { at, component, type NodeDef, node, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { iconBar } from '../toolkit/finding';
import { answers, choice } from '../toolkit/scene';
import { actor } from './actor';
import * as art from './art';
import * as places from './places';
import { pointer, TRAINEE } from './poolScene';
import { SharkHall } from './SharkHall';

const trainee = actor('trainee', TRAINEE.place, TRAINEE.size, art.trainee, [art.traineesMouth]);

/**
 * The first child shows the covered state and the second the tail. uncover switches to number 1,
 * so these two may not change places.
 */
const overalls = choice(
  'overalls',
  at(-58, -146, { width: 130, height: 130 }),
  0,
  picture('bulge', places.bulge(), at(14, 8), forever(0.9, { scaleX: [1, 1.09, 0.96, 1.05, 1] })),
  picture('tail', art.tail(), at(-22, 4, { anchorX: 0.5 }), forever(1.1, { angle: [-6, 8, -6] }, { easing: 'sineInOut' })),
);
/**
 * In the open state the fin is listed before the pail, so that the pail covers its foot.
 */
const bucket = choice(
  'bucket',
  at(182, -232, { width: 140, height: 150 }),
  0,
  node('covered', {}, picture('pail', pail(false, '#8fb0d8')), picture('lid', places.cloth(), at(0, 32), forever(1.3, { y: [0, 5, 0] }))),
  node('open', {}, picture('fin', art.fin(), at(4, 78)), picture('pail', pail(false, '#8fb0d8'))),
);
/**
 * Overalls and bucket are contents of the senior, so their places are measured from him and they
 * move when he does.
 */
const role = actor('role', at(70, -70), 1.4, art.senior, art.seniorsMouths, overalls, bucket);

/**
 * The ring starts with a fill of 0 and so cannot be seen, yet it is there to be touched; marking
 * the find draws it round. A hidden one is inactive as well, until its cover is opened.
 */
const ring = (i: number, x: number, y: number, size: number, hidden = false): NodeDef =>
  node(`spot_${i}`, at(x, y, { active: !hidden }), component(Sprite, { picture: foundRing(size, '#ffe14a'), fill: 'radial', fillRange: 0 }));
/**
 * These places are measured from the scene, not from the senior, so moving him means moving the
 * first two rings as well. The bucket stands at 70 + 182 = 252 across, and its ring at 254.
 */
const spots = [ring(0, -16, -226, 170, true), ring(1, 254, -268, 160, true), ring(2, 270, -60, 150), ring(3, -216, 230, 220), ring(4, 262, 196, 184)];

/**
 * One frame for each ring, in the same order, because the find with number i flies to child i.
 */
const bottom_bar = iconBar(
  'bottom_bar',
  at(0, -424, { active: false }),
  [
    [art.tail(), '尾巴'],
    [art.fin(), '鱼鳍'],
    [places.prongs(), '叉子'],
    [places.scaredFish(), '鱼群'],
    [places.slime(), '绿液体'],
  ],
  92,
);
const item_rule = picture('item_rule', ruleNote(100), at(-268, 50));
const guide = pointer(at(-268, 34));
/**
 * Waits out of sight at the spot from which it is thrown.
 */
const herring = picture('herring', icon('fish', 90), at(-190, -200, { active: false }));
/**
 * The right answer is the second one here, but the first one in select_2; SharkHall passes those
 * numbers to ask.
 */
const select_1 = node('select_1', { active: false }, answers(['快跑', '正常喂食'], -446));
const select_2 = node('select_2', { active: false }, answers(['坐游艇回家', '坐前辈的车'], -446));

/**
 * The rings come after the senior, so that they lie in front of the tail and the fin they
 * surround.
 */
export const hall = node(
  'hall',
  {},
  component(SharkHall, { speakers: [trainee, role], item_rule, guide, bottom_bar, spots, overalls, bucket, herring, select_1, select_2 }),
  picture('hall', places.sharkHall()),
  picture('fish', places.scaredFish(), at(-216, 230), component(Alive), forever(0.25, { x: [-2, 2, -2] })),
  picture('slime', places.slime(), at(284, 200), component(Alive)),
  picture('trident', places.trident(), at(276, -170, { angle: -4 }), component(Alive)),
  outlined('name', '鲨鱼馆', 40, at(30, 420, { color: 0x7ff3ff }), { outlineColor: 0x0b4f9a }),
  item_rule,
  role,
  trainee,
  guide,
  herring,
  spots,
  bottom_bar,
  select_1,
  select_2,
);

/*
 * Puts together the level of ten doors: the shared door, hiding place and leg builders supply the
 * common parts, and this level adds its looks, its two people and two endings. The builders return
 * both nodes to draw and props for the controller, and both must be passed on. The kitchen with
 * the mother is there from the start, behind the doors. Each ending is a hidden group that the
 * controller shows in place of the shelf and the player.
 */
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { breathing, forever } from '../../art/things/moving';
import { potion } from '../../art/things/sundries';
import { at, Clips, component, node } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { doorSounds, hidingPlace, longLeg, tenDoors } from '../toolkit/families/doors/template';
import { template } from '../toolkit/frame';
import { openMouth, shelf } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv511_10_levelCtrl } from './lv511_10_levelCtrl';

const SIZE = 0.58;
/**
 * Comes to about 108. It is tied to SIZE so that the lift shrinks with the figure.
 */
const STANDS = 186 * SIZE;

const { items, cards } = shelf(
  [
    [icon('key'), '钥匙'],
    [icon('hammer'), '锤子'],
    [icon('broom'), '扫把'],
    [icon('scissors'), '剪刀'],
    [potion('#ffb04f'), '化冰水'],
    [icon('fire'), '打火机'],
    [icon('identification-card'), '门卡'],
    [icon('bubbles'), '泡泡'],
  ],
  -330,
  { size: 52, columns: 4, gap: 4 },
);
/**
 * Cards and items share a parent, so the controller can put the whole shelf away by one flag.
 */
const things = node('things', at(-190, 0), cards, items);

/**
 * Signs are keyed by door number from 0, in the order of `art.doors()`.
 */
const doors = tenDoors({
  looks: art.doors(),
  signs: { 1: '此路不通', 5: '易燃快递', 6: '请刷卡', 8: '脚踢开关' },
  lock: art.padlock(),
  crack: art.crack(),
  key: icon('key', 84),
  taunt: '自己想办法！',
});
const hiding = hidingPlace(art.cupboard(), art.drape(), icon('diya-lamp', 90));

const { leg, legrect } = longLeg(art.trousers(), art.shoe(), at(12, 46));
const pupilSpeaks = openMouth(art.pupil);
const self = picture('self', art.pupil.whole('scared', 'holding', icon('backpack', 80)), at(0, STANDS, { scale: SIZE }), pupilSpeaks);
/**
 * Both clips act on `self`, not on `player`: the controller's tween moves `player` without a
 * clash, and the leg does not sway along. The move clip lasts 0.5, as long as that tween of one
 * step.
 */
const player = node(
  'player',
  at(200, -400),
  component(Clips, {
    playOnLoad: true,
    clips: [
      { name: 'lv511_10_idle', length: 1, loop: true, tracks: [{ key: 'scaleY', node: self, values: [1, 0.98, 1] }] },
      { name: 'lv511_10_move', length: 0.5, loop: true, tracks: [{ key: 'angle', node: self, values: [0, 6, 0, -6, 0] }] },
    ],
  }),
  self,
  leg,
  legrect,
);

const motherSpeaks = openMouth(art.mother);
/**
 * Two pictures in one place, of which the controller picks `waits` by name once all is open. Her
 * mouth belongs to that one, since she speaks her line there.
 */
const mother = node(
  'mother',
  at(-20, -56),
  picture('cooks', art.mother.whole('happy', 'holding', icon('cooking', 90)), { y: 115, scale: 0.62 }),
  picture('waits', art.mother.whole('furious', 'handsOnHips'), { y: 115, scale: 0.62, active: false }, motherSpeaks),
);

/**
 * Stays outside `things` and `player`, which are switched off when an ending appears.
 */
const chores = node(
  'chores',
  { active: false },
  picture('mother', art.mother.whole('smug', 'handsOnHips'), at(-240, -330, { scale: 0.85 }), breathing()),
  picture('pupil', art.pupil.whole('crying', 'offering', icon('sponge', 70)), at(10, -316, { scale: 0.85 }), forever(0.5, { angle: [-3, 3, -3] })),
  picture('washing', art.washing(), at(70, -390, { scale: 0.8 })),
);
const tooLate = node(
  'tooLate',
  { active: false },
  picture('pupil', art.pupil.whole('crying', 'holding', icon('backpack', 80)), at(-170, -330, { scale: 0.85 }), breathing()),
  picture('guest', art.guest(), at(150, -380), forever(0.6, { y: [0, 8, 0] })),
  picture('says', field(300, 56, '#ffffff', 20), at(150, -226), text('words', '你的那份，我吃了', 32)),
);

/**
 * `bubbles`, `speakers` and `mouths` go by the same index: 0 the boy, 1 his mother. Mother and
 * supper are listed before the doors, so the doors cover them. The bomb from the hiding place
 * joins the shelf's items at the end.
 */
export default template('511_lv_10', lv511_10_levelCtrl, {
  lines,
  music: false,
  bubbles: [at(200, -186, { width: 330 }), at(-20, 176, { width: 340 })],
  speakers: ['child', 'woman'],
  mouths: [pupilSpeaks, motherSpeaks],
  guide: { from: { x: -304, y: -326 }, to: { x: -20, y: 80 }, hint: '一样一样地试', hintAt: { x: 180, y: -30 } },
  sounds: doorSounds('lv511_10_key'),
  nodes: [
    node('scene', { width: 720, height: 1700 }, component(ShowTapOnRect), picture('stairwell', art.stairwell())),
    mother,
    picture('supper', art.supper(), at(-20, -4)),
    doors.nodes,
    hiding.nodes,
    things,
    player,
    chores,
    tooLate,
  ],
  props: {
    ...doors.props,
    ...hiding.props,
    items: [...items, hiding.bomb],
    cardsp: icon('identification-card', 64),
    leg,
    legrect,
    player,
    mother,
    things,
    chores,
    tooLate,
  },
});

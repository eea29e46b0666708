import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { bubble } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import { potion } from '../../art/things/sundries';
import { at, Clips, component, node, type Picture, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { doorSounds, doorStack, longLeg } from '../toolkit/families/tenDoors';
import { template } from '../toolkit/frame';
import { group, shelf } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv511_10_levelCtrl } from './lv511_10_levelCtrl';

const hidden = { active: false } as const;
const SIZE = 0.58;
const STANDS = 186 * SIZE;
const DOORS = at(-20, 100);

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
const things = group('things', at(-190, 0), cards, items);

const doors = doorStack(art.doors(), { 1: '此路不通', 5: '易燃快递', 6: '请刷卡', 8: '脚踢开关' }, art.padlock(), art.crack(), DOORS);
const tool = (name: string, shown: Picture, x: number, y: number, angle = 0) => picture(name, shown, at(x, y, { angle, ...hidden }));
const doorrect = node('doorrect', { ...DOORS, width: 170, height: 240 });
const key = tool('key', icon('key', 84), 90, 76);
const hammer = tool('hammer', icon('hammer', 150), 70, 130, -45);
const broom = tool('broom', icon('broom', 170), -90, 100);
const fire = picture('fire', icon('fire', 260), at(-20, 60, hidden), forever(0.3, { scaleY: [1, 1.08, 1], scaleX: [1, 0.96, 1] }));
const taunt = picture('taunt', bubble(220, 92), at(-60, 300, hidden), text('words', '又拿错了吧！', 32, at(0, 10)));

const { leg, legrect } = longLeg(art.trousers(), art.shoe(), at(12, 46));
const self = picture('self', art.pupil.whole('scared', 'holding', icon('backpack', 80)), at(0, STANDS, { scale: SIZE }));
const player = group(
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

const cook = (name: string, active: boolean, ...how: Parameters<typeof art.mother.whole>) =>
  picture(name, art.mother.whole(...how), { y: 115, scale: 0.62, active });
const mother = group(
  'mother',
  at(-20, -56),
  cook('cooks', true, 'happy', 'holding', icon('cooking', 90)),
  cook('waits', false, 'furious', 'handsOnHips'),
);

const curtain = node(
  'curtain',
  at(-272, 62, { width: 150, height: 250 }),
  component(Sprite, { picture: art.drape(), fill: 'vertical', fillStart: 1, fillRange: -1 }),
);
const lamp = picture('lamp', icon('diya-lamp', 90), at(-272, 50), node('TouchNode', { width: 120, height: 140 }));
const bomb = picture('bomb', icon('bomb', 78), at(-272, 42, hidden));

export default template('511_lv_10', lv511_10_levelCtrl, {
  lines,
  music: false,
  bubbles: [at(200, -186, { width: 330 }), at(-20, 176, { width: 340 })],
  guide: { from: { x: -304, y: -326 }, to: { x: -20, y: 80 }, hint: '一样一样地试', hintAt: { x: 180, y: -30 } },
  sounds: doorSounds('lv511_10_key'),
  nodes: [
    node('scene', { width: 720, height: 1700 }, component(ShowTapOnRect), picture('stairwell', art.stairwell())),
    mother,
    picture('supper', art.supper(), at(-20, -4)),
    doors,
    doorrect,
    picture('cupboard', art.cupboard(), at(-272, 62)),
    bomb,
    lamp,
    curtain,
    key,
    hammer,
    broom,
    fire,
    taunt,
    things,
    player,
  ],
  props: {
    doors,
    items: [...items, bomb],
    cardsp: icon('admission-tickets', 64),
    key,
    hammer,
    broom,
    fire,
    leg,
    legrect,
    doorrect,
    curtain,
    lamp,
    taunt,
    player,
    mother,
  },
});

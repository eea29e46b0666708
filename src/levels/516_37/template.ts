import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { bubble } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import { potion } from '../../art/things/sundries';
import { at, component, node, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { doorSounds, doorStack, longLeg } from '../toolkit/families/tenDoors';
import { template } from '../toolkit/frame';
import { choice, group, shelf } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_37_levelCtrl } from './lv516_37_levelCtrl';

const hidden = { active: false } as const;
const SIZE = 0.64;
const STANDS = 186 * SIZE;
const DOORS = at(-20, 100);

const { items, cards } = shelf(
  [
    [icon('old-key'), '钥匙'],
    [icon('hammer'), '锤子'],
    [icon('broom'), '扫把'],
    [icon('kitchen-knife'), '菜刀'],
    [potion('#7fdc6a'), '药水'],
    [icon('candle'), '蜡烛'],
    [icon('identification-card'), '门卡'],
    [icon('bubbles'), '泡泡'],
  ],
  -330,
  { size: 52, columns: 4, gap: 4 },
);
const things = group('things', at(-186, 0), cards, items);

const doors = doorStack(art.doors(), { 1: '此门是墙', 5: '小心火烛', 6: '请刷卡', 8: '求您踹我', 9: '真没人' }, art.padlock(), art.crack(), DOORS);
const tool = (name: string, shown: Parameters<typeof picture>[1], x: number, y: number, angle = 0) =>
  picture(name, shown, at(x, y, { angle, ...hidden }));

const butler = (name: string, ...how: Parameters<typeof art.butler.head>) => picture(name, art.butler.head(...how));
const { leg, legrect } = longLeg(art.trousers(), art.shoe(), at(15, 58));
const player = group(
  'player',
  at(206, -392),
  picture('body', art.butler.body(), at(0, STANDS, { scale: SIZE })),
  choice('face', at(0, STANDS, { scale: SIZE }), 0, butler('calm', 'calm'), butler('grumpy', 'angry'), butler('proud', 'smug')),
  picture('arms', art.butler.arms('handOnHeart'), at(0, STANDS, { scale: SIZE })),
  leg,
  legrect,
);

const role2 = group(
  'role2',
  at(460, -126),
  picture('stands', art.master.whole('smug', 'handsOnHips'), at(0, STANDS, { scale: SIZE, ...hidden })),
  picture('walks', art.master.whole('happy', 'walking1'), at(0, STANDS, { scale: SIZE })),
);
const lady = choice(
  'lady',
  at(-30, 40),
  0,
  group(
    'cosy',
    {},
    picture('seat', art.seat(), at(0, -10, { scale: 0.84 })),
    picture('she', art.lady.whole('happy', 'holding', icon('popcorn', 80)), at(0, 20, { scale: 0.6 })),
  ),
  group(
    'caught',
    {},
    picture('seat', art.seat(), at(0, -10, { scale: 0.84 })),
    picture('she', art.lady.whole('shocked', 'gasping'), at(0, 20, { scale: 0.6 })),
  ),
);

const curtain = node(
  'curtain',
  at(-272, 62, { width: 150, height: 250 }),
  component(Sprite, { picture: art.drape(), fill: 'vertical', fillStart: 1, fillRange: -1 }),
);
const lamp = picture('lamp', icon('light-bulb', 84), at(-272, 46), node('TouchNode', { width: 120, height: 140 }));
const bomb = picture('bomb', icon('bomb', 78), at(-272, 42, hidden));

const doorrect = node('doorrect', { ...DOORS, width: 170, height: 240 });
const key = tool('key', icon('old-key', 84), 90, 76);
const hammer = tool('hammer', icon('hammer', 150), 70, 130, -45);
const broom = tool('broom', icon('broom', 170), -90, 100);
const fire = picture('fire', icon('fire', 260), at(-20, 60, hidden), forever(0.3, { scaleY: [1, 1.08, 1], scaleX: [1, 0.96, 1] }));
const taunt = picture('taunt', bubble(200, 92), at(-60, 300, hidden), text('words', '嘻嘻，不对！', 32, at(0, 10)));

export default template('516_lv_37', lv516_37_levelCtrl, {
  lines,
  music: false,
  bubbles: [at(300, 60, { width: 320 }), at(206, -164, { width: 320 }), at(106, 156, { width: 380 })],
  guide: { from: { x: -304, y: -326 }, to: { x: -20, y: 80 }, hint: '一样一样地试', hintAt: { x: 190, y: 250 } },
  sounds: doorSounds('lv516_37_key'),
  nodes: [
    node('scene', { width: 720, height: 1700 }, component(ShowTapOnRect), picture('hall', art.hall())),
    lady,
    doors,
    doorrect,
    picture('niche', art.niche(), at(-272, 62)),
    bomb,
    lamp,
    curtain,
    key,
    hammer,
    broom,
    fire,
    taunt,
    things,
    role2,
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
    role2,
    lady,
  },
});

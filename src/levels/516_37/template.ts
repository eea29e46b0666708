/*
 * Builds the node tree of the ten-door level and hands it to the controller through template().
 * Shared builders make the shelf, the doors, the hiding place and the long leg; the props at the
 * end pass their nodes on. The controller then finds faces and poses by the child names given
 * here, such as 'grumpy' or 'caught', or by index, so renaming or reordering those children breaks
 * it.
 */
import { icon } from '../../art/icon';
import { picture } from '../../art/nodes';
import { potion } from '../../art/things/sundries';
import { floorLamp } from '../../art/things/wall';
import { at, component, type NodeDef, node } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { doorSounds, hidingPlace, longLeg, tenDoors } from '../toolkit/families/doors/template';
import { template } from '../toolkit/frame';
import { choice, openMouth, shelf } from '../toolkit/scene';
import * as art from './art';
import { lines, taunts } from './lines';
import { lv516_37_levelCtrl } from './lv516_37_levelCtrl';

const hidden = { active: false } as const;
const SIZE = 0.64;
/**
 * The 186 is at full size and shrinks with SIZE: 186 × 0.64 = 119.04. Body, face, mouth and arms
 * share this offset, which keeps the layers aligned.
 */
const STANDS = 186 * SIZE;

/**
 * openers picks from these by position, counting from 0: 3 is the hammer for door 1, 6 the knife
 * for door 3. Moving an entry here means renumbering openers.
 */
const { items, cards } = shelf(
  [
    [icon('old-key'), '钥匙'],
    [icon('bubbles'), '泡泡'],
    [icon('identification-card'), '门卡'],
    [icon('hammer'), '锤子'],
    [icon('candle'), '蜡烛'],
    [icon('broom'), '扫把'],
    [icon('kitchen-knife'), '菜刀'],
    [potion('#7fdc6a'), '融雪剂'],
  ],
  -258,
  { columns: 4, gap: 4 },
);
/** In the order of the doors. */
const openers = [0, 3, 5, 6, 7, 4, 2, 1].map((i) => items[i] as NodeDef);
const things = node('things', at(-126, 0), cards, items);

/**
 * Signs count doors from 0, as gamestep and the taunts do, so 9 is the last door.
 */
const doors = tenDoors({
  looks: art.doors(),
  signs: { 1: '此门是墙', 5: '小心火烛', 6: '请刷卡', 8: '求您踹我', 9: '真没人' },
  lock: art.padlock(),
  crack: art.crack(),
  key: icon('old-key', 84),
  taunt: taunts[0],
});
const hiding = hidingPlace(art.niche(), art.drape(), floorLamp().fitted(120));

const butler = (name: string, ...how: Parameters<typeof art.butler.head>) => picture(name, art.butler.head(...how));
const { leg, legrect } = longLeg(art.trousers(), art.shoe(), at(12, 58));
const butlerSpeaks = openMouth(art.butler, at(0, STANDS, { scale: SIZE }));
const player = node(
  'player',
  at(206, -392),
  leg,
  picture('body', art.onOneLeg(), at(0, STANDS, { scale: SIZE })),
  choice('face', at(0, STANDS, { scale: SIZE }), 0, butler('calm', 'calm'), butler('grumpy', 'angry'), butler('proud', 'smug')),
  butlerSpeaks,
  picture('arms', art.butler.arms('handOnHeart'), at(0, STANDS, { scale: SIZE })),
  legrect,
);

const masterSpeaks = openMouth(art.master);
/**
 * The controller switches poses by index, 0 for 'stands' and 1 for 'walks'. The mouth hangs under
 * 'stands', so he has to be back in that pose before he speaks.
 */
const role2 = node(
  'role2',
  at(296, -126),
  picture('stands', art.master.whole('smug', 'handsOnHips'), at(0, STANDS, { scale: SIZE }), masterSpeaks),
  picture('walks', art.master.whole('happy', 'walking1'), at(0, STANDS, { scale: SIZE, ...hidden })),
);
const lady = choice(
  'lady',
  at(-30, 40),
  0,
  node(
    'cosy',
    {},
    picture('seat', art.seat(), at(0, -10, { scale: 0.84 })),
    picture('she', art.lady.whole('happy', 'holding', icon('popcorn', 80)), at(0, 20, { scale: 0.6 })),
  ),
  node(
    'caught',
    {},
    picture('seat', art.seat(), at(0, -10, { scale: 0.84 })),
    picture('she', art.lady.whole('shocked', 'gasping'), at(0, 20, { scale: 0.6 })),
  ),
);

/**
 * Bubbles, speakers and mouths run parallel, indexed by the speaker numbers in lines.ts. The
 * master has two entries because he ends up elsewhere: his bubble is at x 296 first and at 106
 * after his walk.
 */
export default template('516_lv_37', lv516_37_levelCtrl, {
  lines,
  music: false,
  bubbles: [at(296, 112, { width: 320 }), at(206, -164, { width: 320 }), at(106, 156, { width: 380 })],
  speakers: ['man', 'man', 'man'],
  mouths: [masterSpeaks, butlerSpeaks, masterSpeaks],
  guide: { from: { x: -294, y: -240 }, to: { x: -20, y: 80 }, hint: '一样一样地试', hintAt: { x: 190, y: 212 } },
  sounds: doorSounds('lv516_37_key'),
  nodes: [
    node('scene', { width: 720, height: 1700 }, component(ShowTapOnRect), picture('hall', art.hall())),
    lady,
    doors.nodes,
    hiding.nodes,
    things,
    role2,
    player,
  ],
  props: {
    ...doors.props,
    ...hiding.props,
    items: [...openers, hiding.bomb],
    cardsp: icon('identification-card', 64),
    leg,
    legrect,
    player,
    role2,
    lady,
  },
});

export { help } from './help';

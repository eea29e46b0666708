/*
 * Builds the scene for the bottle level and passes its nodes to the controller by name. The boy
 * and his parents are choices whose child order is fixed by the controller: it picks poses and
 * tubs by level, and the poor or rich parent by 0 or 1. The endings hold only a background and its
 * extras, since the same figures stay in use in front of them.
 */
import { ON_SOLES } from '../../art/figure';
import { gloomMark, sweatMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { STANDS } from '../../art/people';
import { foundRing, nameTag, shadow } from '../../art/shapes';
import { beating, breathing, confettiRain, forever } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import { alley, bottle, bowlAt, chute, crying, darkAlley, gate, meals, palace, parents, poses, rival, sonSpeaks, tubs, worried } from './art';
import { lines } from './lines';
import { lv516_58_LevelCtrl } from './lv516_58_LevelCtrl';

/**
 * Height above his soles at which each of the tubs is held.
 */
const TUB = 318;

/**
 * Poses and tubs share the level as their index. The worried and the crying head are laid over the
 * pose at head height, so one of each serves all four poses.
 */
const role = node(
  'role',
  at(0, -462, { width: 230, height: 370, anchorY: 0 }),
  picture('shadow', shadow(150)),
  choice('role', ON_SOLES, 0, ...poses.map((pose, i) => picture(`pose${i}`, pose))),
  picture('ouch', worried, at(0, STANDS, { active: false }), picture('drops', sweatMark(54), at(92, 60), beating())),
  picture('head_fail', crying, at(0, STANDS, { active: false }), picture('gloom', gloomMark(90), at(-104, 70), beating())),
  picture('mouth', sonSpeaks, at(0, STANDS, { active: false })),
  choice('prop', at(0, TUB), 0, ...tubs.map((tub, i) => picture(`tub${i}`, tub))),
  // As wide as the tub: he never stands under two lanes at once.
  node('rect', { width: 150, height: 350, anchorY: 0 }),
);

/**
 * The hopeful faces have to come first inside 'poor', because the controller counts them from 0;
 * the mouth goes after them. A meal is a child of its face and so appears and vanishes with it:
 * the egg from 40 bottles, the meat from 120.
 */
const parent = (name: 'bb' | 'mm', x: number, meals: readonly NodeDef[]): NodeDef => {
  const { poor, hopes, rich, speaks } = parents[name];
  // The clip's name is the one gameEnd asks for, and it hangs on the rich picture, the only one
  // that dances.
  const dance = component(Clips, {
    clips: [
      {
        name: `ani_${name}_idle3`,
        length: 0.8,
        loop: true,
        tracks: [
          { key: 'angle', values: [0, 9, 0, -9, 0] },
          { key: 'y', values: [0, 26, 0, 26, 0] },
        ],
      },
    ],
  });
  // A function, so that the poor and the rich picture each get a mouth of their own.
  const mouth = () => picture('mouth', speaks, { active: false });
  return choice(
    `role_${name}`,
    at(x, -118, { scale: 0.78 }),
    0,
    picture('poor', poor, ON_SOLES, ...hopes.map((face, i) => picture(`hope${i}`, face, { active: false }, meals[i])), mouth()),
    picture('rich', rich, ON_SOLES, dance, mouth()),
  );
};
const role_bb = parent(
  'bb',
  -272,
  meals.map((meal) => picture('meal', meal, at(bowlAt.x, bowlAt.y + 30))),
);
const role_mm = parent('mm', 272, []);

const words = () => outlined('lbl', '', 56, at(0, 152));
const plate = node(
  'plate',
  { active: false },
  picture('item1', gate('#4f9dde'), at(-170, 85), words()),
  picture('item2', gate('#f59a3c'), at(170, 85), words()),
);

const count = text('count', '0/360', 46, at(18, -2));
/**
 * The count comes before the bottle because the controller writes into child 0.
 */
const weightcountui = picture('weightcountui', chute(), at(0, 408), count, picture('bottle', bottle().sized(22), at(-104, -2)));

const gatesLeft = picture('gatesLeft', nameTag(180, 46), at(0, 316), text('left', '还剩5道门', 30, at(0, 1)));

/**
 * The node's name matches the prename of the falling bottle.
 */
const temp = node('temp', { active: false }, node('pinzi', {}, picture('bottle', bottle().sized(46), {}, forever(1.4, { angle: [-14, 14, -14] }))));

const dropNode = node('dropNode', at(0, 450));

/**
 * The won scene is child 0, which gameEnd selects. The lost scene starts active, so a loss needs
 * only 'end' itself switched on.
 */
const end = node(
  'end',
  { active: false },
  node('won', { active: false }, picture('palace', palace()), ...confettiRain()),
  node('lost', {}, picture('alley', darkAlley()), picture('rival', rival(), at(0, 112), breathing())),
);

/**
 * Bubbles and speakers are in the order son, mother, father, as the lines number them. 'end' is
 * listed before the parents and the boy, so they stand in front of the palace or the dark alley.
 */
export default template('516_lv_58', lv516_58_LevelCtrl, {
  lines,
  bubbles: [at(0, -88, { width: 320 }), at(262, 188, { width: 230 }), at(-250, 196, { width: 240 })],
  speakers: ['child', 'woman', 'man'],
  guide: { from: { x: 0, y: -300 }, to: { x: 165, y: -300 }, hint: '按住他左右拖，过门涨得快', hintAt: { x: 0, y: -30 } },
  sounds: [clip('lv516_58_err', fx.drop())],
  later: [end],
  nodes: [
    picture('alley', alley()),
    picture('doomed', foundRing(62, '#d8352c'), at(-204, 300), text('word', '拆', 40, { color: 0xd8352c })),
    end,
    role_bb,
    role_mm,
    node('gates', at(0, 300), plate),
    role,
    dropNode,
    gatesLeft,
    weightcountui,
    temp,
  ],
  props: { role, dropNode, role_bb, role_mm, plate, temp, end, weightcountui, gatesLeft },
});

export { help } from './help';

/*
 * Builds the stage as a tree of nodes and hands it to template, with the parts the controller
 * needs. Girls and guard work alike: their looks are siblings on one spot, and a clip switches the
 * active flags of those looks while it moves their parent. Clips hold references to these nodes,
 * so looks are made before their clips, and what Ani_316_15 or props receives must be the same
 * object that stands in nodes. Later siblings are drawn in front, so the order of nodes is the
 * depth of the scene.
 */
import { icon } from '../../art/icon';
import { musicMark } from '../../art/marks';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { card, counterPlate } from '../../art/panels';
import type { Person } from '../../art/people';
import { confettiRain, forever } from '../../art/things/moving';
import { fireExtinguisher } from '../../art/things/sundries';
import { at, type ClipMotion, Clips, type ComponentDef, component, type DefOf, type NodeDef, node, type Picture, type Place } from '../../engine';
import { Alive } from '../../script/common/signs';
import { SpotCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 } from '../toolkit/316/config/316_AudioConfig';
import { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { Ani_316_15 } from './316_15_Ani';
import { LevelCtrl_316_15 } from './316_15_LevelCtrl';
import * as art from './art';
import { GIRL, GUARD, lines, MANAGER } from './lines';

/** How wide everybody is drawn, and where they stand. */
const WIDTH = 222;
/**
 * With anchorY 0 the y of a figure is its lower edge, so looks of different heights keep to one
 * floor.
 */
const FEET = -168;

/**
 * For nodes that start switched off; a look is turned on later by the active track of a clip.
 */
const hidden = { active: false } as const;
/**
 * The place is spread after anchorY, so a caller gets the floor by default and can still override
 * it.
 */
const upright = (name: string, shown: Picture, place: Place = {}, ...more: ComponentDef<Alive>[]): NodeDef =>
  picture(name, shown.sized(WIDTH), { anchorY: 0, ...place }, ...more);

type Motion = DefOf<ClipMotion>;
type Way = readonly number[];

/** A clip that shows some of an actor's looks, or leaves them as they are, and moves all of them. */
const pose = (name: string, actor: NodeDef, shown: readonly NodeDef[] | null, y: Way = [0], angle: Way = [0], length = 0.5): Motion => ({
  name,
  length,
  loop: true,
  tracks: [
    { key: 'y', node: actor, values: y },
    { key: 'angle', node: actor, values: angle },
    ...(shown ? actor.children.map((look) => ({ key: 'active' as const, node: look, values: [shown.includes(look) ? 1 : 0] })) : []),
  ],
});

/**
 * Two rises in one loop, ending on the value it began with so that the loop does not jump.
 */
const hop: Way = [0, 9, 0, 9, 0];
/**
 * Has five values like hop, so the lean is 3 one way at the first rise and 3 the other way at the
 * second.
 */
const sway: Way = [0, 3, 0, -3, 0];

/**
 * The index varies the crowd: odd ones have their hands on their hips, and every third is bored,
 * so girl 3 is both and girl 4 stands calm.
 */
function girl(who: Person, i: number): NodeDef {
  const stance = i % 2 ? 'handsOnHips' : 'standing';
  const waiting = upright('waiting', who.whole(i % 3 ? 'calm' : 'bored', stance), {}, component(Alive));
  // Shares the stance with the waiting look, so a swap between the two changes the face and not
  // the posture.
  const herself = upright('herself', who.whole('delighted', stance), hidden);
  const pass = upright('vip', art.vip(), hidden);
  const spray = upright('extinguisher', art.extinguisher(), hidden);
  const box = upright('courierBox', art.courierBox(), hidden);
  const crown = upright('crown', art.crown(), hidden);
  const gun = upright('gun', art.gun(), hidden);
  // Has her head inside, so 4_dinosaur shows it alone, while the other things are laid over
  // herself.
  const dinosaur = upright('dinosaur', art.dinosaur(who.head('smug')), hidden);
  // Herself comes before the things she holds or wears, which puts them in front of her.
  const looks = node('looks', {}, waiting, herself, spray, pass, box, crown, gun, dinosaur);
  // Each clip writes y and angle even where they stay 0, so the lift of 34 and the tilt of 14 from
  // 2_spray do not linger under the next one. A clip with null keeps the present look:
  // 3_deliverior_walk relies on 3_deliverior having put up the box.
  const clips = [
    pose('idle', looks, null),
    pose('walk', looks, null, hop, sway),
    pose('pleased', looks, [herself]),
    pose('1_vip', looks, [herself, pass]),
    pose('2_spray', looks, [herself, spray], [34, 42, 34], [14, 10, 14], 0.2),
    pose('3_deliverior', looks, [herself, box]),
    pose('3_deliverior_walk', looks, null, hop, sway, 0.35),
    pose('4_dinosaur', looks, [dinosaur], [0, 14, 0, 14, 0], [0, 6, 0, -6, 0], 1),
    pose('6_crowing', looks, [herself, crown], [0, 4, 0], [0], 1.2),
    pose('7_gun', looks, [herself, gun]),
  ];
  // The clips sit on the outer node but move looks, so a hop does not disturb the girl's own place
  // in the queue.
  return node(`girl${i}`, {}, component(Clips, { clips }), looks);
}
const females = art.girls.map(girl);
/**
 * The markers are siblings of the girls, so both use the same coordinates; the guard at -150
 * stands between wait and end. play.ts takes a falling number of children as the sign that
 * somebody went in.
 */
const queueNode = node(
  'queueNode',
  at(0, FEET),
  node('start', at(96, 0)),
  node('wait', at(-24, 0)),
  node('end', at(-284, 0)),
  // Whoever comes first stands in front.
  females.toReversed(),
);

/**
 * A key names both the node of a look and the clip that shows it.
 */
const guardLooks = {
  idle: art.guard.whole('suspicious', 'crossedArms'),
  said: art.guard.whole('angry', 'pointingUp'),
  '1_vip': art.guard.whole('delighted', 'saluting'),
  '2_spray': art.guard.whole('shocked', 'gasping'),
  '4_dinosaur': art.guard.whole('scared', 'crossedArms'),
  '5_plovak': art.bareGuard.whole('delighted', 'phoning'),
  '6_crowing': art.bareGuard.whole('shy', 'handOnHeart'),
  '7_gun': art.bareGuard.whole('scared', 'cheering'),
  '8_spliteWu': art.bareGuard.whole('delighted', 'shrugging'),
  '9_upgrade': art.guard.whole('happy', 'cheering'),
  '10_wine': art.bareGuard.whole('happy', 'holding', icon('beverage-box', 80)),
  alone: art.bareGuard.whole('crying', 'standing'),
};
const guard = node(
  'looks',
  {},
  Object.entries(guardLooks).map(([name, shown]) => upright(name, shown, { active: name === 'idle' }, component(Alive))),
);
/**
 * Height and angle for the looks that move.
 */
const moves: Partial<Record<string, readonly [Way, Way]>> = {
  '4_dinosaur': [
    [0, 5, 0, 5, 0],
    [0, 2, 0, -2, 0],
  ],
  '5_plovak': [hop, sway],
  '7_gun': [[0], [0, 2, 0, -2, 0]],
  '8_spliteWu': [[0], [0, 8, 0, -8, 0]],
  '9_upgrade': [hop, [0]],
  '10_wine': [[0], [0, 7, 0, -7, 0]],
};
/**
 * Turns the twelve looks into twelve clips, each switching its own look on and the other eleven
 * off.
 */
const securityNode = node(
  'securityNode',
  at(-150, FEET),
  component(Clips, {
    clips: guard.children.map((look) => {
      // A look without an entry stands still: 5_plovak gets hop and sway, alone gets 0 for both.
      const [y, angle] = moves[look.name] ?? [[0], [0]];
      return pose(look.name, guard, [look], y, angle, 0.8);
    }),
  }),
  guard,
);

/**
 * The node beside adds -112, so he stands at -242, in line with his bubble.
 */
const man = upright('man', art.manager.whole('happy', 'pointingRight'), at(-130, 0, hidden));

/** The first is number 1. */
const things: readonly (readonly [Picture, string])[] = [
  [icon('identification-card'), '贵宾卡'],
  [fireExtinguisher(80), '灭火器'],
  [icon('takeout-box'), '外卖箱'],
  [art.dinoToy(), '恐龙服'],
  [icon('mobile-phone'), '手机'],
  [icon('crown'), '皇冠'],
  [icon('water-pistol'), '水枪'],
  [art.perfume(), '香水'],
  [art.businessCard(), '经理名片'],
  [icon('beverage-box'), '果汁'],
];
/**
 * Two rows of five around x 0: the first lands at (-268, -282), the eighth at (0, -420).
 */
const places = things.map((_, i) => ({ x: ((i % 5) - 2) * 134, y: i < 5 ? -282 : -420 }));
/**
 * Separate from its item, so card and caption stay when the item is dragged away.
 */
const cards = things.map(([, caption], i) =>
  picture(`card${i + 1}`, card(122, 128, '#fff3fa', '#ff7fc4'), places[i], text('caption', caption, 23, at(0, -29), { maxWidth: 104 })),
);
/**
 * Numbered from 1 to match the item keys in lines and the names in play.ts, so the order of things
 * matters.
 */
const items = things.map(([shown], i) => {
  const { x, y } = places[i] as { x: number; y: number };
  return picture(`item_${i + 1}`, shown.fitted(74), at(x, y + 22), component(SpotCom_316));
});

const tip = text('words', '', 32, { color: 0xffffff });
const tipNode = picture('tipNode', counterPlate(300, 58), at(0, -196, hidden), tip);
/**
 * Each dancer stands 31 further right and 7 lower than the last; the notes take 1.4, 1.7 and 2
 * seconds, so they drift out of step.
 */
const party = node(
  'party',
  hidden,
  // Some of them have found their way to the dance floor.
  [8, 2, 6].map((i, k) =>
    picture(
      `dancer${k}`,
      (art.girls[i] as Person).whole('delighted', k % 2 ? 'dancing2' : 'dancing1').sized(104),
      at(-306 + k * 31, FEET + 36 - k * 7, { anchorY: 0 }),
      forever(0.5, { y: [0, 12 + k * 3, 0] }),
    ),
  ),
  picture('beams', art.beams(), at(60, 510), forever(1, { opacity: [120, 255, 120] })),
  [-300, -250, -210].map((x, i) =>
    picture(`note${i}`, musicMark(60, '#ffe066'), at(x, 20), forever(1.4 + i * 0.3, { y: [0, 190], opacity: [255, 0] })),
  ),
  confettiRain(),
);
/**
 * Kept in a constant because both nodes and props need it.
 */
const girlBubble = dialogBubble(GIRL, at(96, 156, { width: 430 }));
const ani = component(Ani_316_15, { queueNode, securityNode, man, females });

export default template('316_lv_15', LevelCtrl_316_15, {
  sounds: [...Object.values(AudioConfig_316), ...voicesOf(Object.values(lines), ['man', 'woman', 'man'])],
  guide: { from: { x: -268, y: -270 }, to: { x: 100, y: -20 }, hint: '有的给姑娘，有的给保安', hintAt: { x: 150, y: -190 } },
  later: [party],
  nodes: [
    component(DialogSys_316),
    ani,
    picture('club', art.clubFront()),
    outlined('sign', '蹦蹦舞厅', 76, at(76, 326), { outlineColor: 0xe83f9a, outline: 12 }),
    party,
    picture('rope', art.velvetRope(), at(290, FEET + 92)),
    queueNode,
    node('beside', at(-112, FEET - 30), man),
    securityNode,
    cards,
    items,
    tipNode,
    dialogBubble(GUARD, at(-150, 156, { width: 430 })),
    girlBubble,
    dialogBubble(MANAGER, at(-242, 156, { width: 300 })),
  ],
  props: { input: null, ani, girlBubble, tipNode, tip: labelOf(tip), party },
});

export { help } from './help';

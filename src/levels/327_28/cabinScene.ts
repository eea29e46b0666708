/*
 * Builds the yacht's cabin as a tree of nodes and hands the movable ones to Cabin by name. Each of
 * those nodes is made once and used twice, as a field of the component and as a child in the tree,
 * so both mean the same object. The order of the children decides what covers what: sea and
 * visitor lie behind the saloon wall and show through its window, while curtain and shadow come in
 * front.
 */
import { icon } from '../../art/icon';
import { outlined, picture } from '../../art/nodes';
import { rays } from '../../art/panels';
import { safe } from '../../art/things/cupboards';
import { confettiRain, forever, once } from '../../art/things/moving';
import { stool } from '../../art/things/seats';
import { ruleNote } from '../../art/things/sundries';
import { goldBars } from '../../art/things/treasure';
import { silhouette } from '../../art/treatments';
import { at, component, node } from '../../engine';
import { Alive } from '../../script/common/signs';
import { answers, choice } from '../toolkit/scene';
import { actor } from './actor';
import * as art from './art';
import { Cabin } from './Cabin';
import * as places from './places';
import { TRAINEE } from './poolScene';

const { VIEW } = places;

/**
 * Same place and size as in the pool scene, but with the faces that wear the owner's hat.
 */
const trainee = actor('trainee', TRAINEE.place, TRAINEE.size, art.yachtsman, [art.traineesMouth]);
const role = actor('role', at(10, 110), 1.1, art.shark, art.sharksMouths);

/**
 * Anchored by its left edge at 0 - 250 - 20 = -270. Being 40 wider than the window, it covers 20
 * more on either side.
 */
const curtain = picture('curtain', places.curtain(), at(VIEW.x - VIEW.width / 2 - 20, VIEW.y, { anchorX: 0 }));
/**
 * Made from the same bust as the visitor, so the outline on the curtain fits him. It sways 16 to
 * each side.
 */
const shadow = picture(
  'shadow',
  silhouette(art.bust(), '#0b1548').sized(286),
  at(10, 178, { opacity: 120 }),
  forever(2.4, { x: [-16, 16, -16] }, { easing: 'sineInOut' }),
);

const item_rule = picture('item_rule', ruleNote(76), at(6, 10, { active: false }), forever(0.8, { scale: [1, 1.12, 1] }));
/**
 * The rule is a child of the teddy, so its place is measured from the teddy and it moves along
 * with it.
 */
const teddy = node(
  'teddy',
  at(20, -178, { width: 170, height: 190 }),
  component(Alive),
  choice('belly', {}, 0, picture('sewn', places.bear(false)), picture('cut', places.bear(true))),
  item_rule,
);
/**
 * Three snips, each narrowing the blades to 0.6, while the scissors travel 60 downwards.
 */
const scissors = picture(
  'scissors',
  icon('scissors', 110),
  at(130, -342),
  once(1, { scaleX: [1, 0.6, 1, 0.6, 1, 0.6, 1], y: [30, -30] }, { name: 'cut' }),
);

/**
 * The open safe is 246 wide against 170. Half the difference is 38, and moving it that far to the
 * right keeps the left edge where it was.
 */
const door = choice(
  'door',
  at(206, -226, { width: 170, height: 170 }),
  0,
  picture('closed', safe(false).sized(170)),
  picture('open', safe(true).sized(246), at(38, 0)),
);
const gold = picture('gold', goldBars(96), at(200, -232, { active: false }), forever(1.2, { scale: [1, 1.06, 1] }));
/**
 * Refusing comes first, which is also the order of cabin.answers in lines.ts.
 */
const btns = node('btns', { active: false }, answers(['不帮', '帮'], -446));
const party = node('party', { active: false }, confettiRain(), outlined('words', '无贷一身轻', 64, at(0, -400, { color: 0xffe14a })));

/**
 * The waves stand between visitor and wall, so he seems to be in the water. Their middle is at 208
 * - 168 + 45 = 85 and they are 110 high, so they reach down to 30, below the window's edge at 40,
 * and leave no gap.
 */
export const cabin = node(
  'cabin',
  {},
  component(Cabin, { speakers: [trainee, role], curtain, shadow, btns, teddy, scissors, door, gold, party }),
  picture('sea', places.sea(), VIEW),
  picture('glow', rays(460, '#7fe3f7'), at(VIEW.x, VIEW.y, { opacity: 90 })),
  role,
  picture('waves', places.waves(), at(VIEW.x, VIEW.y - VIEW.height / 2 + 45)),
  picture('saloon', places.saloon()),
  outlined('name', '我的小游艇', 38, at(0, 424, { color: 0xffe14a }), { outlineColor: 0x5a2f16 }),
  curtain,
  shadow,
  picture('stool', stool('#3f6fd0'), at(20, -310)),
  teddy,
  door,
  gold,
  trainee,
  scissors,
  btns,
  party,
);

/*
 * Builds the scene as a tree of node definitions and hands it to `template` together with the
 * controller. Arrays are in role order and names count from 1: `role_3`, `icon_3` and `winner3`
 * belong to the third entry. The controller looks up pages, roles, medals and verdicts by these
 * names, so a renamed node is no longer found. Definitions held in constants, such as `input` or
 * `tip`, stand both in the tree and in `props`, which is how the controller gets hold of them.
 */
import { icon } from '../../art/icon';
import { block, labelOf, outlined, picture, text } from '../../art/nodes';
import { card, field } from '../../art/panels';
import { pointer } from '../../art/pointer';
import { tick } from '../../art/shapes';
import { carton } from '../../art/things/boxes';
import { powderPuff } from '../../art/things/household';
import { breathing, confettiRain, forever } from '../../art/things/moving';
import { hatAlone } from '../../art/worn';
import { at, component, Layout, Mask, type NodeDef, node, PageView, type Picture, type Place, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Blocker } from '../../script/layer/kit';
import { IconScaleCom_316, StateCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 } from '../toolkit/316/config/316_AudioConfig';
import { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { DragBackType, DragIconSys_316 } from '../toolkit/316/sys/316_DragIconSys';
import { StateNodeSys_316 } from '../toolkit/316/sys/316_StateNodeSys';
import { Guide_316 } from '../toolkit/316/utils/316_Guide';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import { Ani_316_3 } from './316_3_Ani';
import { LevelCtrl_316_3, type Verdict } from './316_3_LevelCtrl';
import * as art from './art';
import { lines } from './lines';

const hidden = { active: false } as const;

/** How wide a contestant is drawn, and where the feet are. */
const WIDTH = 252;
const FEET = { x: -44, y: -206 } as const;

/**
 * Anchored at the lower edge, so a `y` of 0 puts the feet on the role's origin however tall the
 * picture is. `place` is spread last and may override that.
 */
const upright = (name: string, shown: Picture, place: Place = {}, ...more: NodeDef[]): NodeDef =>
  picture(name, shown.sized(WIDTH), { anchorY: 0, ...place }, ...more);

/**
 * A changed look. Its props move in units of their own, twice as fine as the scene's, around an origin that is given from
 * the figure's feet.
 */
const FINE = 0.5;
/**
 * `look` undoes the shift and the scale of its parent. With x = -10 and y = -20 it lies at (20,
 * 40) with scale 2; halved and shifted back, that is (0, 0) at full size. The props stay outside
 * `look` and keep the fine units.
 */
const changed = (x: number, y: number, shown: readonly NodeDef[], ...props: NodeDef[]): NodeDef =>
  node('state_2', { x, y, scale: FINE, active: false }, node('look', { x: -x / FINE, y: -y / FINE, scale: 1 / FINE }, shown), props);
/** On the canvas of the figure, but to be moved with the props. */
const worn = (name: string, shown: Picture, x: number, y: number, place: Place = hidden): NodeDef =>
  picture(name, shown.sized(WIDTH / FINE), { x: -x / FINE, y: -y / FINE, anchorY: 0, ...place });

const before = (shown: Picture): NodeDef => picture('state_1', shown.sized(WIDTH), { anchorY: 0 }, breathing());
const dd = (): NodeDef => picture('dd', tick(120), at(96, 250, hidden));
/**
 * The period depends on the size: about 0.99 for 84 and 0.97 for 66.
 */
const medal = (size: number, place: Place): NodeDef =>
  picture('medal', icon('1st-place-medal', size), place, forever(0.9 + size / 900, { angle: [-8, 8, -8] }));

const sponge = picture('sponge', art.sponge().sized(120), hidden);
const dust = (): NodeDef => {
  // The three clouds differ in place and in period, 0.7, 0.9 and 1.1, so they don't swell and fade
  // together.
  const cloud = (i: number): NodeDef =>
    picture(
      `cloud${i}`,
      art.powder().sized(150),
      at([-120, 110, -20][i] as number, [420, 470, 560][i] as number),
      forever(0.7 + i * 0.2, { scale: [0.6, 1.2], opacity: [230, 0] }),
    );
  // These two numbers must be the ones given to `changed` for this role, or the plaster figure
  // lies beside the wrapped one. The same holds for `flesh`, `paint` and `blush`.
  const whole = worn('dust', art.bust.dust(), -10, -20);
  // The clouds become children of the plaster figure and show just while it does.
  return { ...whole, children: [node('dust_effect', hidden, [0, 1, 2].map(cloud))] };
};

/**
 * One entry for each role, from `state_1` on. `paint` gets an empty place instead of `hidden`,
 * because the mask around it is hidden already; both being off would take two steps to show it.
 */
const roles: readonly (readonly NodeDef[])[] = [
  [before(art.santa.before()), changed(0, 0, [upright('bearded', art.santa.after())], worn('hat', art.santa.hat(), 0, 0))],
  [
    before(art.melon.before()),
    changed(
      -22,
      122,
      [upright('sitting', art.melon.after())],
      worn('flesh', art.melon.flesh(), -22, 122),
      picture('scoop', icon('spoon', 170), { ...hidden, anchorX: 0.2, anchorY: 0.2 }),
    ),
    upright('state_3', art.melon.done(), hidden),
  ],
  [before(art.bust.before()), changed(-10, -20, [upright('wrapped', art.bust.after())], dust(), sponge)],
  [
    before(art.machine.before()),
    changed(
      0,
      -54,
      [],
      node('msk', hidden, component(Mask), worn('paint', art.machine.paint(), 0, -54, {})),
      picture('brush', art.paintRoller(), { ...hidden, anchorY: 0.9 }),
    ),
    upright('box', art.machine.done(), hidden),
  ],
  [
    before(art.baby.before()),
    changed(-4, -36, [upright('swollen', art.baby.after())], worn('blush', art.baby.blush(), -4, -36), picture('puff', powderPuff(130), hidden)),
    picture('hand', art.feedingHand(), hidden),
  ],
];

/**
 * In the order of `roles`, since pages and winners find the wish by index.
 */
const wishes: readonly (readonly [Picture, string])[] = [
  [art.santa.done(), '圣诞老人'],
  [art.melon.done(), '西瓜战士'],
  [art.bust.done(), '石膏像'],
  [art.machine.done(), '机器人'],
  [art.baby.done(), '年画娃娃'],
];

/** The hand that feeds has its way in the role's own space, which for that role begins above the head. */
const CROWN = 300;
const pages = roles.map((looks, i) => {
  const [wish, caption] = wishes[i] as (typeof wishes)[number];
  const up = i === 4 ? CROWN : 0;
  // Makes up for the raised origin. The fifth role sits at -206 + 300 = 94 and its looks go down
  // by 300, so the feet are at -206 again, as on the other pages. The hand is left out and moves
  // from the raised origin. Each moved look is a copy; with `up` at 0 the looks pass through
  // unchanged.
  const lifted = [...looks, dd(), medal(84, at(0, 78, hidden))].map((look) =>
    up && look.name !== 'hand' ? { ...look, place: { ...look.place, y: (look.place.y ?? 0) - up } } : look,
  );
  // The first page has no way back and the last none onward: the condition leaves `false` in place
  // of the node, and the controller allows for a missing arrow.
  return node(
    `page_${i + 1}`,
    { width: 720, height: 500 },
    picture('easel', art.easel(), at(236, -74), picture('wish', wish.sized(100), at(0, 30)), text('name', caption, 30, at(0, -68))),
    i > 0 && picture('back', art.further(), at(-322, -40, { scaleX: -1 })),
    i < 4 && picture('on', art.further(), at(322, -40)),
    node(`role_${i + 1}`, at(FEET.x, FEET.y + up), component(StateCom_316), lifted),
  );
});
const content = node('content', {}, pages);
const pageView = component(PageView, { content });
const map = node('map', { width: 720, height: 500 }, pageView, component(ShowTapOnRect), content);

// --- the jury ---------------------------------------------------------------------------------------------------------

const marks: Readonly<Record<Verdict, readonly [string, string, string] | null>> = {
  waiting: null,
  curious: ['？', '？', '嘎'],
  halfway: ['还差', '一件', '嘎'],
  refusing: ['0分', '0分', '嘎'],
  amazed: ['10', '10', '嘎'],
  lost: ['谁？', '谁？', '嘎'],
};
const faces = { waiting: 'bored', curious: 'shocked', halfway: 'happy', refusing: 'suspicious', amazed: 'delighted', lost: 'dizzy' } as const;
const seats = [-206, 0, 206] as const;
/**
 * One group for each verdict, named after it, so that the controller can show it by that name.
 * `waiting` has no marks and therefore no paddles. A new verdict needs an entry in both `marks`
 * and `faces`.
 */
const jury = choice(
  'jury',
  at(0, 300),
  0,
  ...(Object.keys(marks) as Verdict[]).map((verdict) => {
    const mood = faces[verdict];
    const who = [art.juror.mayor(mood), art.juror.aunt(mood), art.goose()];
    // Delight makes them hop 14 high in a quick beat; otherwise they rise by 3, slowly, as if
    // breathing.
    const hop = verdict === 'amazed' ? [0, 14, 0] : [0, 3, 0];
    return node(
      verdict,
      {},
      who.map((shown, i) =>
        picture(
          `juror${i}`,
          shown,
          at(seats[i] as number, i === 2 ? -2 : 0),
          forever(verdict === 'amazed' ? 0.5 + i * 0.1 : 2 + i * 0.4, { y: hop }),
        ),
      ),
      marks[verdict]?.map((mark, i) =>
        picture(
          `paddle${i}`,
          art.paddle(),
          at((seats[i] as number) + 84, 6),
          forever(0.8 + i * 0.1, { angle: [-7, 7, -7] }),
          text('mark', mark, 34, at(0, 14), { maxWidth: 50 }),
        ),
      ),
    );
  }),
);

// --- the props --------------------------------------------------------------------------------------------------------

/** By number: the first five change their roles, the others complete them. */
const props: readonly (readonly [Picture, string])[] = [
  [art.beard(), '白胡子'],
  [icon('watermelon'), '西瓜'],
  [art.sheet(), '床单'],
  [art.brush(), '刷子'],
  [art.buns(), '包子'],
  [hatAlone('santa', '#e8403f'), '帽子'],
  [icon('spoon'), '勺子'],
  [art.sponge(), '海绵'],
  [carton(), '纸箱'],
  [powderPuff(), '粉扑'],
];
/**
 * Props 1 to 5 go to roles 1 to 5 in state 0, and 6 to 10 to the same roles in state 1. The
 * seventh, the spoon, has i = 6: target 6 % 5 + 1 = 2, the melon man, once he has had his melon.
 */
const dragConfig = props.map((_, i) => ({ id: i + 1, targetId: (i % 5) + 1, targetState: i < 5 ? 0 : 1 }));

const SIZE = 100;
const SMALL = 0.56;
const prop = (id: number): NodeDef => {
  const [shown, caption] = props[id - 1] as (typeof props)[number];
  const scaleImg = shown.fitted(SIZE);
  // The picture is fitted to 100 and shown on the card at 0.56 of that, so one 100 wide appears 56
  // wide. The component receives the large picture and the same factor, and the two must agree
  // with what is drawn here.
  const sprite = component(Sprite, { picture: shown.sized(scaleImg.width * SMALL) });
  const title = text('title', caption, 24, at(0, -19), { maxWidth: 104 });
  return picture(
    `icon_${id}`,
    card(118, 110, '#fffdf0', id > 5 ? '#ff9a5a' : '#ffc83d'),
    {},
    component(IconScaleCom_316, { icon: sprite, title: labelOf(title), scaleImg, lastSize: SMALL }),
    node('icon', at(0, 20), sprite),
    title,
  );
};
/**
 * The list sets the order on the bar, which is not the order of the numbers, so a prop doesn't
 * stand under its role's number.
 */
const bar = (name: string, y: number, ids: readonly number[]): NodeDef => node(name, at(0, y), component(Layout, { gapX: 7 }), ids.map(prop));

/**
 * Lies over the lower bar at the same height and lets the cards show through. The controller fades
 * it out and switches it off after the first successful drag.
 */
const block_input = picture(
  'block_input',
  field(712, 118, '#7a4a1c', 30),
  at(0, -436, { opacity: 190 }),
  component(Blocker),
  // On no card: all of them are locked.
  [-332, 332].map((x, i) => picture(`lock${i}`, icon('locked', 44), at(x, 0))),
);
/**
 * The cover comes after the bar, so it is in front and takes the touches.
 */
const ui_bottom = node('ui_bottom', {}, bar('lower', -436, [10, 9, 6, 8, 7]), block_input);

/**
 * Starts at prop 1, second on the upper bar: cards of 118 with gaps of 7 put it 125 left of the
 * middle one. Reordering that bar means moving this too.
 */
const guide = pointer('guide', at(-128, -316), 90, component(Guide_316, { endPos: { x: -44, y: -40 } }));

const stateSys = component(StateNodeSys_316);
const input = component(DragIconSys_316, { dragConfig, dragBackType: DragBackType.Glide, dragBackSpeed: 1200 });
/**
 * Invisible, but it still stops touches while active. It is far larger than the screen, so no edge
 * is left open.
 */
const white = block('white', 0xffffff, 4000, 4000, { opacity: 0 }, component(Blocker));
const ani = component(Ani_316_3, { stateSys, white });

/**
 * Child i must be role i + 1, because the controller leaves out the last contestant by index. Each
 * is hidden by itself as well, so that one can appear after another.
 */
const winners = node(
  'winners',
  hidden,
  wishes.map(([wish], i) => picture(`winner${i + 1}`, wish.sized(196), { ...hidden, anchorY: 0 }, medal(66, at(0, 62)))),
);
const party = node(
  'party',
  hidden,
  picture(
    'verdict',
    card(600, 150, '#fffdf0', '#ffc83d'),
    at(0, -366),
    forever(1.2, { scale: [1, 1.03, 1] }),
    text('first', '五人并列第一', 52, at(0, 26, { color: 0xd8353a })),
    text('reason', '评委：反正认不出谁是谁', 32, at(0, -34)),
  ),
  confettiRain(),
);
const each = outlined('each', '一人两件', 30, at(-318, 0, { color: 0xffe36e }));
/**
 * `each` hangs on the tip and disappears with it at the end. The text given here is what the
 * controller keeps as the task and puts back when a page is turned to an unfinished role.
 */
const tip: NodeDef = { ...outlined('tip', '先拖上方道具 变化后再拖下方道具', 30, at(76, -250)), children: [each] };

/**
 * Later nodes lie in front. The desk hides the jurors' lower halves, the winners stand behind the
 * contestant on the map, and `white` covers all that can be touched, with the speech bubble alone
 * above it.
 */
export default template('316_lv_3', LevelCtrl_316_3, {
  sounds: [...Object.values(AudioConfig_316), ...voicesOf(Object.values(lines), ['man'])],
  later: [winners, party],
  nodes: [
    component(DialogSys_316),
    stateSys,
    input,
    ani,
    picture('stage', art.stage()),
    picture('contest', field(330, 68, '#d8353a', 18), at(0, 492), text('name', '全村变装大赛', 42, at(0, 1, { color: 0xffe9a8 }))),
    jury,
    picture('desk', art.juryDesk(), at(0, 186)),
    winners,
    map,
    party,
    tip,
    bar('upper', -322, [4, 1, 5, 2, 3]),
    ui_bottom,
    guide,
    white,
    dialogBubble(0, at(FEET.x, 148, { width: 460 })),
  ],
  props: {
    input,
    stateSys,
    ani,
    map: pageView,
    white,
    guide,
    mask: block_input,
    jury,
    tip: labelOf(tip),
    leafOn: '这位好了！翻页找还没变完的',
    winners,
    party,
  },
});

export { help } from './help';

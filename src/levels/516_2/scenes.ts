/*
 * Builds the node trees of the three scenes from the pictures in art.ts. Each scene function first
 * makes its parts as definitions, then hands them to the scene's own component and also places
 * them in the tree, so that the component's fields point at nodes which exist. Later children are
 * drawn over earlier ones, so the order at the end of each function is the depth of the scene.
 * Things that appear during the story start inactive or with an opacity of 0.
 */
import { icon } from '../../art/icon';
import { musicMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { FIGURE } from '../../art/people';
import { pointer, tapping } from '../../art/pointer';
import { foundRing } from '../../art/shapes';
import { breathing, forever } from '../../art/things/moving';
import { ruleNote } from '../../art/things/sundries';
import { banknote, goldBars } from '../../art/things/treasure';
import { at, component, type NodeDef, node, type Picture, type Place, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { closeButton, shade } from '../../script/layer/kit';
import { iconBar } from '../toolkit/finding';
import { answers, shelf } from '../toolkit/scene';
import * as art from './art';
import { Farm } from './Farm';
import { Stall } from './Stall';
import { Street } from './Street';

/**
 * The order of the keys counts, since the first mood is the one shown at the start.
 */
type Moods = Readonly<Record<string, Picture>>;

/** Somebody with a picture for each mood, and a mouth for those in which they speak. */
const somebody = (name: string, place: Place, size: number, moods: Moods, speaks: Moods = {}): NodeDef => {
  const width = FIGURE.width * size;
  const faces = Object.entries(moods).map(([mood, shown], i) => {
    // Found by the name of the mood, so one table of mouths can serve a person in several scenes:
    // entries for moods that are not in this scene are simply not used.
    const mouth = speaks[mood];
    const face = at(0, 0, { active: i === 0 });
    // The mouth is a child of its face and has the same width, so it stays in place on the face
    // and breathes with it.
    return picture(mood, shown.sized(width), face, breathing(), ...(mouth ? [picture('mouth', mouth.sized(width), { active: false })] : []));
  });
  // The node has no picture of its own, so its box is set by hand: a size of 1.15 makes it 161 by
  // 368.
  return node(name, { width: 140 * size, height: 320 * size, ...place }, faces);
};

// --- the farm --------------------------------------------------------------------------------------------------------

const litUp = (fill: Picture) => node('lit', { active: false }, component(Sprite, { picture: fill }));

function farmScene(): NodeDef {
  const role = somebody('role', at(-168, 10), 1.15, art.host, art.farmerSpeaks);
  const rule = picture('rule', ruleNote(110), at(-36, -30, { active: false }));
  const guide = pointer('guide', at(-36, -46, { active: false }), 100, tapping());
  // The same drawing as the open paper, only 84 wide.
  const news = picture('news', art.paper().sized(84), at(-290, -40, { angle: -8 }));
  const newspanel = node(
    'newspanel',
    { active: false },
    shade(),
    picture(
      'paper',
      art.paper(),
      {},
      text('title', '乡 村 晚 报', 54, at(0, 282)),
      text('headline', '钵钵鸡摊火了，锅也是', 42, at(0, 160), { maxWidth: 450 }),
      text(
        'story',
        '食客只进不出，老板称：\n“他们都学会了打鸣。”\n\n电力局：那房子再不交钱，\n我们也不敢去收了。',
        31,
        at(-222, -88, { anchorX: 0, anchorY: 1 }),
        {
          align: 'left',
          lineHeight: 1.3,
        },
      ),
      closeButton('close', at(0, -385)),
    ),
  );
  const room = node('room', at(168, 150, { width: 300, height: 300 }), component(Alive), picture('dark', art.house(false)), litUp(art.house(true)));
  const lamps = node('lamps', at(-150, 272), picture('dark', art.lamps(false)), litUp(art.lamps(true)));
  // One index ties a net to its chick: net 0 and chook0 both take the first colour. Reordering the
  // list is harmless, but giving either of them a list of its own would undo the match.
  const colours = ['#ff7f8f', '#ffd23e', '#5fb8f0'] as const;
  const oddities = ['teeth', 'eyes', 'legs'] as const;
  // The periods are 0.7, 0.83 and 0.96 seconds, so the chicks do not hop in step.
  const chooks = colours.map((colour, i) =>
    picture(
      `chook${i}`,
      art.chick(colour, oddities[i] as (typeof oddities)[number]),
      at([-216, 10, 226][i] as number, [-190, -206, -180][i] as number),
      component(Alive),
      forever(0.7 + i * 0.13, { y: [0, 14, 0], angle: [-4, 4, -4] }),
    ),
  );
  // The order is relied on below, where the first three items are taken as the nets and items[3]
  // as the banknote. The test play uses the same numbers.
  const { items, cards } = shelf(
    [
      [art.net(colours[0]), '红网'],
      [art.net(colours[1]), '黄网'],
      [art.net(colours[2]), '蓝网'],
      [banknote(), '钞票'],
    ],
    -384,
    { size: 92, gap: 24 },
  );
  const tools = node('tools', {}, cards, items);
  const btns = node('btns', { active: false }, answers(['留下吃', '打包带走'], -400));
  // The newspaper panel stands last, so that its shade covers the whole scene, tools included.
  return node(
    'farm',
    {},
    component(Farm, {
      role,
      rule,
      guide,
      news,
      newspanel,
      room,
      lamps,
      banknote: items[3] as NodeDef,
      nets: items.slice(0, 3),
      tools,
      chooks,
      btns,
    }),
    picture('ground', art.farm()),
    lamps,
    room,
    news,
    role,
    chooks,
    rule,
    guide,
    tools,
    btns,
    newspanel,
  );
}

// --- the stall -------------------------------------------------------------------------------------------------------

function stallScene(): NodeDef {
  const role = somebody('role', at(-130, 130), 1.15, art.cook, art.farmerSpeaks);
  const role2 = somebody('role2', at(250, -190), 0.86, { calm: art.driver.calm }, art.friendSpeaks);
  const guest = somebody('guest', at(-272, -200), 0.82, art.guest);
  // The cook stands between the canopy and the counter, so he is under the one and behind the
  // other. The scale of 0.84 applies to everything in here.
  const bobojitanzi = node(
    'bobojitanzi',
    at(0, 0, { scale: 0.84 }),
    picture('canopy', art.canopy(), at(0, 110)),
    role,
    picture('counter', art.counter(), at(0, -75)),
    picture('lamp', icon('light-bulb', 60), at(40, 262, { angle: 180 }), forever(3, { opacity: [255, 255, 120, 255, 255] })),
    picture('bowl', art.bowl().sized(280), at(120, 128)),
    picture('eye', art.eyeball(), at(96, 130), forever(2, { x: [0, 16, 0], scaleY: [1, 1, 0.1, 1, 1] })),
    picture('skewer', art.restless().sized(62), at(200, 182), forever(0.5, { angle: [-7, 9, -7] })),
    picture('tongue', art.tongue(), at(-162, -52), forever(1.4, { scaleX: [1, 1.08, 1] })),
    picture('prices', art.priceList(), at(44, -70)),
    picture('bone', art.bone(), at(176, -190)),
  );
  // The ring starts with a fill of 0 and so cannot be seen until the fill grows. Its picture is
  // made for the mean of both sides: 300 for the tongue's 170 by 430.
  const ring = (n: number, x: number, y: number, width: number, height = width): NodeDef =>
    node(
      `item${n}`,
      at(x, y, { width, height }),
      component(Sprite, { picture: foundRing((width + height) / 2, '#ff4a3c'), fill: 'radial', fillRange: 0 }),
    );
  // The rings are not inside bobojitanzi, so its scale does not touch them. Ring 3 at 44 -70 and
  // ring 4 at 176 -190 repeat the places that the price list and the bone have in there, which
  // agree once that node is at a scale of 1. If one of those things moves, its ring has to follow.
  const findItems = node(
    'findItems',
    { active: false },
    ring(0, -168, -42, 170, 430),
    ring(1, 96, 128, 110),
    ring(2, 206, 204, 130),
    ring(3, 44, -70, 170),
    ring(4, 176, -190, 150),
  );
  const findpage = node(
    'findpage',
    { active: false, width: 6000, height: 6000 },
    shade(),
    picture(
      'list',
      art.bigPriceList(),
      {},
      text('title', '今日价目', 56, at(0, 208)),
      text('prices', '素菜　一块\n荤菜　两块\n米饭　不要钱\n客人　喂米就行', 46, at(0, 120, { anchorY: 1 }), { lineHeight: 1.6 }),
      closeButton('close', at(0, -385)),
    ),
  );
  // In the same order as the rings, so that a find and its icon share a number. The tongue and the
  // skewer are too long for a frame and show just a part.
  const icons_bar = iconBar(
    'icons_bar',
    at(0, -404, { active: false }),
    [
      [art.tongueTip(), '舌头'],
      [art.eyeball(), '眼睛'],
      [art.skewerTip(), '活签子'],
      [art.priceList(), '价目表'],
      [art.bone(), '鸡蛋'],
    ],
    96,
  );
  const rule = picture('rule', ruleNote(110), at(250, -200, { opacity: 0 }));
  // The answer that comes first stands on the right.
  const btns = node('btns', { active: false }, answers(['我吃素', '来点新鲜的'], -404).reverse());
  const btns2 = node('btns2', { active: false }, answers(['住一晚', '赶末班车'], -404));
  return node(
    'stall',
    {},
    component(Stall, { role, rule, role2, guest, bobojitanzi, findItems, findpage, icons_bar, btns, btns2 }),
    picture('ground', art.night()),
    bobojitanzi,
    guest,
    role2,
    rule,
    findItems,
    icons_bar,
    btns,
    btns2,
    findpage,
  );
}

// --- the street ------------------------------------------------------------------------------------------------------

function streetScene(): NodeDef {
  // Not in the cart, so he neither shakes with it nor takes it along when Street sends him off to
  // x 600.
  const role = somebody('role', at(238, -96), 1.15, art.pursuer, art.farmerSpeaks);
  const role2 = somebody('role2', at(-262, -14), 0.8, { driving: art.driver.driving, dancing: art.driver.dancing });
  const guest = somebody('guest', at(-120, 6), 0.8, { scared: art.guest.scared, hungry: art.guest.hungry });
  // Street fetches the lid as child 1, so the pot has to stay first.
  const guo = node(
    'guo',
    at(34, -34, { width: 170, height: 150 }),
    picture('pot', art.pot().sized(164)),
    picture('lid', art.lid().sized(172), at(0, 56), forever(0.3, { y: [0, 5, 0] })),
  );
  // Right above the pot, and out of sight until its lid is lifted.
  const gold = picture('gold', goldBars(110), at(34, 26, { active: false }));
  const radio = picture('radio', icon('radio', 92), at(-70, -140), forever(0.3, { y: [0, 4, 0] }));
  // They hang over the driver, who has the same x of -262. Periods of 1, 1.2 and 1.4 seconds keep
  // the notes from rising together.
  const notes = node(
    'notes',
    at(-262, 170, { active: false }),
    [-40, 10, 50].map((x, i) => picture(`note${i}`, musicMark(54), at(x, 0), forever(1 + i * 0.2, { y: [0, 60], opacity: [255, 0] }))),
  );
  // Starts with an opacity of 0, because Street fades it in after the first line.
  const rule = picture('rule', ruleNote(110), at(60, 230, { opacity: 0 }), forever(1.6, { angle: [-10, 10, -10] }));
  const btns = node('btns', { active: false }, answers(['多少钱？', '办会员卡'], -404));
  const regret = outlined('regret', '说好的钵钵鸡呢？', 52, at(-70, 210, { active: false }));
  const wheel = (x: number) => picture('wheel', art.wheel(), at(x, -252), forever(0.5, { angle: [0, 360] }));
  // The shops slide by one TILE in 1440 / 600 = 2.4 seconds and start again. At that moment the
  // second tile, which began at -1440, is exactly where the first one was, so the jump cannot be
  // seen. The moving street makes the cart seem to drive, though it only shakes.
  return node(
    'street',
    {},
    component(Street, { role, rule, role2, guest, guo, gold, radio, notes, btns, regret }),
    picture('sky', art.dusk()),
    node(
      'map1',
      at(0, 40),
      forever(art.TILE / 600, { x: [0, art.TILE] }),
      [0, -art.TILE].map((x, i) => picture(`tile${i}`, art.shops(), at(x, 0))),
    ),
    node(
      'cart',
      {},
      forever(0.4, { y: [0, 4, 0] }),
      role2,
      guest,
      guo,
      picture('tricycle', art.tricycle(), at(-120, -150)),
      wheel(-262),
      wheel(30),
      radio,
      gold,
    ),
    role,
    notes,
    rule,
    btns,
    regret,
  );
}

/**
 * In the order of play: the level control shows the child of mapscenes_parent that has the same
 * index as the plot it tells.
 */
export const scenes = [farmScene(), stallScene(), streetScene()];

/*
 * Lays out a scene in which things from a shelf and from the ground are dragged onto a man or a
 * woman. What changes during play is built here beforehand: his looks and the seasons as choices
 * that start at entry 0, other poses as nodes that start inactive. The template hands these nodes
 * to `Level_77_64` through `props`, along with lists of pictures and names. Positions and list
 * orders tie the parts together, so moving one can concern another.
 */
import { icon } from '../../art/icon';
import { burstMark, rageMark, sparkleMark, sweatMark } from '../../art/marks';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { counterPlate, rays } from '../../art/panels';
import { finger, shadow } from '../../art/shapes';
import { tree } from '../../art/things/city';
import { beating, forever } from '../../art/things/moving';
import { megaphone } from '../../art/things/sundries';
import { at, component, type NodeDef, node, Sprite } from '../../engine';
import { Common_angleForever } from '../../script/common/Common_angleForever';
import { Common_moveForever } from '../../script/common/Common_moveForever';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, openMouth, shelf } from '../toolkit/scene';
import * as art from './art';
import { Level_77_64 } from './Level_77_64';
import { lines } from './lines';

/**
 * The tools' drawings are kept because they are used twice: on the shelf or the ground, and again
 * in a hand, sized for it.
 */
const hammer = icon('hammer');
const saw = icon('carpentry-saw');
const wrench = icon('wrench');
const rock = icon('rock');
const bucket = icon('bucket');
const flag = art.cheerFlag();

// --- him ---------------------------------------------------------------------------------------------------------------------

const HIM = { x: -130, y: -17, scale: 1.2 };
/**
 * `years`, `seasonNames` and `st_sprite` all follow this list, so an entry put in the middle
 * shifts all three. `seasons` counts along `art.treeColours` instead and does not follow by
 * itself.
 */
const looks = art.years();
/**
 * The first look has no sweat. After it the drops change sides: x is 62 for odd entries such as 1,
 * and -62 for even ones such as 2.
 */
const years = choice(
  'years',
  at(HIM.x, HIM.y, { scale: HIM.scale }),
  0,
  ...looks.map(({ body, rest, mouth }, i) =>
    node(
      `year${i}`,
      {},
      picture('body', body),
      picture('st', rest),
      picture('mouth', mouth, { active: false }),
      i > 0 ? picture('sweat', sweatMark(36), at(i % 2 ? 62 : -62, 96), beating()) : [],
    ),
  ),
);

const ROD = at(-148, -128);
const bangSprites = art.rods();
/**
 * Kept apart from its node because `props` passes it on beside `bangSprites`, the pictures it can
 * show.
 */
const rod = component(Sprite, { picture: bangSprites[0] as (typeof bangSprites)[number] });
/**
 * Inside `bang` the arm needs his place minus `ROD`: -130 + 148 = 18 and -17 + 128 = 111. So it
 * fits his body at rest, yet turns around the rod's place together with `bang`. If `ROD` moves,
 * both offsets have to change.
 */
const youshouz = picture('youshouz', art.rightArm(), at(HIM.x + 148, HIM.y + 128, { scale: HIM.scale }));
const bang = node('bang', ROD, node('rod', { angle: 18 }, rod), youshouz);

/** The left arm turns around its shoulder. */
const SHOULDER = at(38 * HIM.scale, -38 * HIM.scale);
/**
 * Takes the shoulder's offset, 38 * 1.2 = 45.6, back out again. `zuoshou` stands at x -130 + 45.6
 * = -84.4, and its arm at -84.4 - 45.6 = -130, right on his body, while the node still turns at
 * the shoulder.
 */
const onShoulder = at(-(SHOULDER.x as number), -(SHOULDER.y as number), { scale: HIM.scale });
const torvi = picture('torvi', art.oversleeve(), { ...onShoulder, active: false });
const zuoshou = node('zuoshou', at(HIM.x + (SHOULDER.x as number), HIM.y + (SHOULDER.y as number)), picture('arm', art.leftArm(), onShoulder), torvi);
const hmyous = picture('hmyous', art.shoulder(), at(HIM.x, HIM.y, { scale: HIM.scale }));
/**
 * The anchor is the point a thing swings around: hammer, saw and wrench use this one, rock and
 * bucket the next.
 */
const GRIP = { anchorX: 0.78, anchorY: 0.22 };
const IN_PALM = { anchorX: 0.6, anchorY: 0.2 };
/**
 * The things come before the arm, so the arm is drawn over them. Each starts hidden, so showing
 * one takes activating it as well as `yous`. Numbers 0 to 4 follow the array; the medicine, with
 * its own place and tilt, is 5.
 */
const yous = node(
  'yous',
  at(HIM.x, HIM.y, { scale: HIM.scale, active: false }),
  node(
    'things',
    at(-97, 16),
    [hammer, saw, wrench, rock, bucket].map((thing, i) =>
      // By the handle, if there is one.
      picture(`thing${i}`, thing.sized(92), { active: false, ...(i < 3 ? GRIP : IN_PALM) }, forever(0.4, { angle: [12, -20, 12] })),
    ),
    picture('thing5', art.medicine().sized(80), at(42, -3, { active: false }), forever(0.5, { angle: [-112, -128, -112] })),
  ),
  picture('arm', art.liftedArm()),
);
/** What the medicine does to him. */
const power = node(
  'power',
  at(HIM.x, HIM.y + 40, { active: false }),
  picture('rays', rays(620, '#ffc83d'), {}, forever(5, { angle: [0, 360] })),
  [-104, 104].map((x, i) => picture(`flame${i}`, rageMark(84), at(x, 128), beating())),
);
/** Ends above the stone: if they overlapped, a mere tap on the stone would give it to him. */
const man = node('man', at(-160, -21, { width: 290, height: 362 }));

// --- her ---------------------------------------------------------------------------------------------------------------------

const outfit = (name: string, body: ReturnType<typeof art.girl.plain>, active: boolean) =>
  picture(name, body, { active }, picture('yaojiaojiao', art.bag(), {}, component(Common_angleForever, { time: 0.4, startangle: -2, endangle: 2 })));
/**
 * Each outfit carries its own bag, so the bag stays in view whichever of the two is active.
 */
const yongyi1 = outfit('yongyi1', art.girl.dressed(), false);
const yongyi2 = outfit('yongyi2', art.girl.plain(), true);
const haixiu = picture('haixiu', art.girl.shy(), { active: false });
const chashou = picture('chashou', art.girl.folded());
const zhaoshou = node(
  'zhaoshou',
  { active: false },
  node(
    'things',
    at(-97, 18),
    // Both turned towards him.
    picture('thing0', megaphone(116), { active: false, scaleX: -1, anchorX: 0.4, anchorY: 0.2 }, forever(0.4, { angle: [-8, 8, -8] })),
    picture('thing1', flag.sized(120), { active: false, scaleX: -1, anchorX: 0.22, anchorY: 0.15 }, forever(0.4, { angle: [-16, 16, -16] })),
  ),
  picture('arms', art.girl.waving()),
);
/**
 * Brings its own face and arms, with the shirt between them so that the arms lie over it.
 */
const ending = node(
  'ending',
  { active: false },
  picture('glad', art.girl.happy()),
  picture('shirt', art.shirt(), at(-138, 42, { scale: 1.2 }), forever(0.5, { angle: [-8, 8, -8] })),
  picture('arms', art.girl.waving()),
);
/**
 * `rect` is where things are dropped on her. The scale applies to it too: 150 by 330 becomes 172.5
 * by 379.5 on the stage.
 */
const woman = node(
  'woman',
  at(206, -53, { scale: 1.15 }),
  yongyi1,
  yongyi2,
  picture('face', art.girl.calm()),
  haixiu,
  openMouth(art.girl),
  chashou,
  zhaoshou,
  ending,
  node('rect', at(0, -20, { width: 150, height: 330 })),
);

// --- around them ---------------------------------------------------------------------------------------------------------------

const seasons = choice(
  'seasons',
  {},
  0,
  ...art.treeColours.map((colour, i) =>
    node(
      `season${i}`,
      {},
      picture('tree', tree(colour), at(296, -146, { anchorY: 0, scale: 1.3 })),
      [0, 1, 2, 3, 4, 5].map((k) =>
        picture(
          `falls${k}`,
          art.falling(i),
          at(-200 + k * 100, 330 + ((k * 67) % 90)),
          forever(4 + ((k * 7) % 5) * 0.6, { y: [0, -620], x: [0, 40, -20, 30], angle: [0, 360], opacity: [0, 255, 255, 0] }),
        ),
      ),
    ),
  ),
);

/** Now and then something glints that can be used. */
const glint = (x: number, y: number) => picture('glint', sparkleMark(34), at(x, y), forever(2.4, { scale: [0, 0, 0, 1, 0], angle: [0, 0, 0, 90] }));
/**
 * The glint is a child, so it goes along when the stone is dragged.
 */
const stone = picture('stone', rock.sized(84), at(-40, -300), glint(22, 22));
const pail = picture('pail', bucket.sized(80), at(320, -306), glint(24, 24));
const shenbao = picture('shenbao', art.medicine(), at(112, -205, { active: false }));
/**
 * Nothing but the glint shows this place to tap. It spans x 130 to 214 and y -220 to -136, which
 * lies within `woman/rect`, so it is listed after `woman` to be on top.
 */
const clickbtn = node('clickbtn', at(172, -178, { width: 84, height: 84 }), glint(16, 16));

const { items, cards } = shelf(
  [
    [hammer, '锤子'],
    [saw, '锯子'],
    [wrench, '扳手'],
    [megaphone(100), '喇叭'],
    [flag, '彩旗'],
    [art.dress(), '裙子'],
    [art.sleeveCovers(), '袖套'],
  ],
  -416,
  { size: 72, columns: 7, gap: 5 },
);
/**
 * The numbers are places in `tools`, not on the shelf: 4, 6 and 7 belong to the stone, the
 * medicine and the pail. The flag is thus `t5`, though the play script drags it as `item4`.
 */
const [t0, t1, t2, t3, t5, t8, t9] = items as [NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef];

const weight = outlined('lable', '剩余重量：2000斤', 36);
const season = text('lable', looks[0]?.season ?? '', 44, { color: 0xfbe9d4 });
/**
 * Hint and finger share a node, so both can be hidden at once. The finger travels from the shelf's
 * height to a point inside the area of `man`.
 */
const guide = node(
  'guide',
  {},
  outlined('hint', '拖给他干活，拖给她加油', 36, at(20, 342)),
  picture('finger', finger(92), at(-300, -450), component(Common_moveForever, { time: 1.3, startx: -290, starty: -450, endx: -130, endy: -150 })),
);

/**
 * `nodes` runs from back to front. `sounds` keeps the order of `tools`, with names counting from
 * 1: the stone, at index 4, goes with the thud of `77_64_tool_5`. `bubbles` and `speakers` pair up
 * by index as well.
 */
export default template('77_lv_64', Level_77_64, {
  bundle: '77_64',
  bar: false,
  lines,
  music: false,
  sounds: [
    fx.hammer(1.2),
    fx.saw(1.4),
    fx.squeak(0.6),
    fx.trumpet(0.8),
    fx.thud(),
    fx.applause(2),
    fx.gulp(),
    fx.splash(),
    fx.magic(1),
    fx.cloth(),
  ].map((sound, i) => clip(`77_64_tool_${i + 1}`, sound)),
  bubbles: [at(-120, 168, { width: 310 }), at(206, 150, { width: 300 })],
  speakers: ['man', 'woman'],
  nodes: [
    component(ShowTapOnRect),
    picture('valley', art.valley()),
    seasons,
    picture('whetstone', art.whetstone(), at(-258, -236, { scale: 0.8 })),
    picture('shadow0', shadow(230), at(HIM.x, -236)),
    picture('shadow1', shadow(170), at(206, -262)),
    power,
    years,
    bang,
    picture('sparks', burstMark(64), at(-296, -190), forever(0.3, { opacity: [255, 0, 255], scale: [0.7, 1.1] })),
    hmyous,
    zuoshou,
    yous,
    man,
    woman,
    clickbtn,
    stone,
    pail,
    shenbao,
    picture('plate', counterPlate(380, 62), at(0, 406), weight),
    picture('seal', art.seal(), at(-300, 330), season),
    cards,
    items,
    guide,
  ],
  props: {
    man,
    woman,
    tools: [t0, t1, t2, t3, stone, t5, shenbao, pail, t8, t9],
    ding_lable: labelOf(weight),
    seal: labelOf(season),
    guide,
    clickbtn,
    shenbao,
    bang,
    rod,
    bang_sprite: bangSprites,
    youshouz,
    hmyous,
    yous,
    zuoshou,
    torvi,
    power,
    years,
    seasons,
    seasonNames: looks.map((look) => look.season),
    st_sprite: looks,
    yongyi1,
    yongyi2,
    chashou,
    zhaoshou,
    haixiu,
    ending,
  },
});

export { help } from './help';

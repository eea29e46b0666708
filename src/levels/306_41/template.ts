/*
 * Builds the whole scene of the level while the module loads and hands it to the level controller.
 * The scrolling street holds the things to be found, while the man, the girl, the icon bar and the
 * popup stand still in front of it. Creating a spot also enters its component in a shared list, so
 * the street has to be built before the template is exported. Several lists are tied together only
 * by the number of a find: pictures, titles, spoken lines and the man's poses follow the same
 * order.
 */
import { icon } from '../../art/icon';
import { heartMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { foundRing, shadow } from '../../art/shapes';
import { beating, breathing, forever } from '../../art/things/moving';
import { at, type ComponentDef, component, Mask, type NodeDef, node, type Picture, type Place, ScrollView, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Alive } from '../../script/common/signs';
import { shade } from '../../script/layer/kit';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { AUDIOS } from '../toolkit/306/306_Config';
import { Spot_306 } from '../toolkit/306/common_com/Spot_306';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { LevelCtrl_306_41 } from './306_41_LevelCtrl';
import * as art from './art';
import { asides, bearable, items, shining, start, titles } from './lines';
import { weepie } from './weepie';

/**
 * Filled by the function below as the nodes are built, so it is in order of creation and not of
 * number: 6 comes first, with the running sign, then 1, 2, 3, 4, 7, 9, 8, 10 and 5. Look a spot up
 * by its id, not by its index.
 */
const spots: ComponentDef<Spot_306>[] = [];

/** Something that can be found; the ring is drawn when it is. */
const spot = (id: number, { width = 130, height = 130, ...place }: Place, thing: NodeDef): NodeDef => {
  const com = component(Spot_306, { id });
  spots.push(com);
  // The ring goes by the longer side so that it encloses the whole thing: a spot of 130 by 160
  // gets 160 + 30 = 190. With a fill range of 0 nothing of it shows yet.
  const ring = component(Sprite, { picture: foundRing(Math.max(width, height) + 30, '#ff3c6f'), fill: 'radial', fillRange: 0 });
  // The walkthrough in play.ts finds spots by this name, and the mark comes after the thing so
  // that the ring lies over it.
  return node(`spot_${id}`, { ...place, width, height }, com, thing, node('mark', {}, ring));
};
const thing = (shown: Picture, place: Place = {}): NodeDef => picture('thing', shown, place);

const neon = (name: string, words: string, size: number, place: Place, color: number): NodeDef =>
  outlined(name, words, size, { color: 0xfff6ea, ...place }, { outline: 5, outlineColor: color, maxWidth: 250 });

/** It runs to the right: what is to be read first comes in first. */
const led = node(
  'led',
  { width: 560, height: 84 },
  outlined('after', '情侣免单', 44, at(-150, 0, { color: 0xffb04a }), { outline: 0 }),
  spot(6, { width: 120, height: 84 }, thing(art.brokenHeart())),
  outlined('before', '单身半价', 44, at(150, 0, { color: 0xffb04a }), { outline: 0 }),
);
/** So low that the host's hint button never covers it. */
const sign = picture('sign', art.ledFrame(), at(-24, 292), node('window', { width: 624, height: 84 }, component(Mask), led));

/**
 * These inner pictures are what the controller receives; their places, shadows and hearts belong
 * to wrapper nodes in the street. There are three x positions there, so a fourth couple would need
 * one more.
 */
const couples = art.couples().map((two) => picture('two', two, { anchorY: 0 }, breathing()));

/**
 * Three tiles of 720 make the 2160. Later children lie over earlier ones: the invitation over the
 * letter box, the bus over its fumes.
 */
const street = node(
  'street',
  { width: 2160, height: 1700 },
  picture('left', art.left(), at(-720, 0)),
  picture('middle', art.middle(), at(0, 0)),
  picture('right', art.right(), at(720, 0)),
  neon('florist', '花前月下', 44, at(-925, 276), 0xd8407f),
  neon('phones', '永不失联', 44, at(-488, 276), 0x2f8fc0),
  neon('tea', '热恋奶茶', 48, at(-186, 402), 0xd8601f),
  neon('jeweller', '一生一戒', 46, at(118, 402), 0xb88a1f),
  sign,

  couples.map((couple, i) =>
    node(
      `couple${i}`,
      at([-330, 232, 476][i] as number, -120, { scale: 0.46 }),
      picture('shadow', shadow(280), at(0, 6)),
      couple,
      picture('heart', heartMark(90), at(0, 410), beating()),
    ),
  ),

  spot(1, at(-684, -150, { height: 160 }), thing(art.rose())),
  spot(2, at(-560, -262), thing(art.wallet())),
  picture('bench', art.bench(), at(-440, -190)),
  spot(3, at(-440, -90), thing(art.phone(), at(0, -6, { scale: 0.8 }))),
  spot(4, at(236, -272, { width: 190, height: 110 }), thing(art.milkTea())),
  spot(7, at(60, -210), thing(art.returned(), { scale: 0.9 })),
  picture('letterBox', art.letterBox(), at(330, -90), component(Alive)),
  spot(9, at(330, 20, { width: 110 }), thing(art.invitation(), at(0, 10, { angle: 12, scale: 0.8 }))),
  picture('bin', art.litterBin(), at(690, -230), component(Alive)),
  spot(8, at(690, -140, { width: 150 }), thing(art.umbrella(), { scale: 0.85 })),
  spot(10, at(790, -318), thing(art.iceCream())),
  picture('fumes', art.fumes(), at(900, -176), forever(1.2, { scale: [0.6, 1.1], opacity: [220, 0] })),
  spot(5, at(920, -80, { width: 150, height: 170 }), thing(art.bus(), { anchorY: 0.5 })),
);
/**
 * Only the street is scrolled. With a view of 720 it can travel 720 to either side of its middle,
 * and without elasticity it stops at its ends.
 */
const scrollView = component(ScrollView, { content: street, horizontal: true, vertical: false, elastic: false });
const contents = node('contents', { width: 720, height: 1700 }, scrollView, component(ShowTapOnRect), street);

/**
 * Kept apart from its node so that the controller can exchange the picture; the poses in the list
 * of griefs share this canvas size.
 */
const himself = component(Sprite, { picture: art.bigGuy('crying', 'hidingFace') });
/**
 * The picture hangs by its inner edge, and a scale of -1 turns the left one over, so both jets
 * start 30 from the middle and spray outwards.
 */
const fountain = (side: 1 | -1): NodeDef =>
  picture(
    side < 0 ? 'leftEye' : 'rightEye',
    art.fountain(),
    at(side * 30, 330, { anchorX: 0, anchorY: 0.5, scaleX: side }),
    forever(0.5, { opacity: [255, 150, 255] }),
  );
const tears = node('tears', {}, fountain(-1), fountain(1));
/**
 * Needs the same anchor and scale as the picture of the man, or it slips off his face. The scale
 * of 1.1 sits on these two and not on their parent, so the tears are placed in unscaled units.
 */
const mouth = picture('mouth', art.bigMouth(), { anchorY: 0, scale: 1.1, active: false });
const male = node('male', at(-236, -392), node('himself', { anchorY: 0, scale: 1.1 }, himself), mouth, tears);
const puddle = picture('puddle', art.puddle(), at(-190, -384, { scale: 0.4 }));

const girls = art.girl();
const girl = component(Sprite, { picture: girls[0] as Picture });
/**
 * Unlike his, her mouth hangs inside her own node and takes its scale of 0.58 and its breathing
 * from there.
 */
const girlsMouth = picture('mouth', art.girlsMouth(), { anchorY: 0, active: false });

/** Without the arms, which reach over half the street. */
const bystanders = [node('girlsPlace', at(-78, -310, { width: 90, height: 180 })), node('hisPlace', at(-236, -190, { width: 190, height: 400 }))];

const rainbow = component(Sprite, { picture: art.rainbow(), fill: 'horizontal' });

/**
 * Entry i belongs to spot i + 1: the rose is 1, the bus 5, the ice cream 10.
 */
const griefs = [
  art.bigGuy('crying', 'handOnHeart', art.rose().sized(80)),
  art.bigGuy('crying', 'shrugging', art.wallet().sized(70)),
  art.bigGuy('crying', 'phoning', art.phone().sized(44)),
  art.bigGuy('crying', 'holding', icon('bubble-tea', 76)),
  art.bigGuy('crying', 'waving'),
  art.bigGuy('crying', 'handOnHeart', icon('broken-heart', 70)),
  art.bigGuy('crying', 'offering', icon('ring', 56)),
  art.bigGuy('crying', 'pointingUp', art.umbrella().sized(110)),
  art.bigGuy('furious', 'holding', art.invitation().sized(64)),
  art.bigGuy('crying', 'cheering'),
];

/**
 * Same order as the titles and lines, not the order along the street: the returned ring has index
 * 6, so it is spot 7 and goes into field 7.
 */
const finds = [
  art.rose(),
  art.wallet(),
  art.phone(),
  art.milkTea(),
  art.bus(),
  art.brokenHeart(),
  art.returned(),
  art.umbrella(),
  art.invitation(),
  art.iceCream(),
];
/**
 * Ten fields of 66 stand 70 apart, and 4.5 is the middle of the indexes 0 to 9, so they run from
 * -315 to 315. Another find would need both numbers changed.
 */
const iconBar = node(
  'iconBar',
  at(0, -434),
  finds.map((find, i) =>
    picture(
      `${i + 1}`,
      field(66, 66, '#fff6ea', 14),
      at((i - 4.5) * 70, 0),
      picture('sprite', find.fitted(54), { active: false }),
      text('title', titles[i] as string, 21, at(0, -34, { active: false }), { maxWidth: 66, outline: 6, outlineColor: 0xfff6ea }),
    ),
  ),
);

/**
 * For the four texts on the cream panel; the heading and the closing line lie on the red of the
 * card and have light colours.
 */
const brown = { color: 0x8f1f2c };
const popup = node(
  'popup',
  { width: 720, height: 1700 },
  shade(),
  picture(
    'card',
    art.weddingCard(),
    at(0, 30),
    outlined('heading', '喜帖', 76, at(0, 246, { color: 0xffd23e })),
    text('guest', '诚邀：前任先生', 44, at(0, 150, brown)),
    text('couple', '小美 嫁 隔壁班长', 50, at(0, 74, brown)),
    text('seat', '您的座位：儿童桌', 42, at(0, -20, brown)),
    text('gift', '礼金请带双份\n请勿当场痛哭', 36, at(0, -120, brown)),
    text('close', '点一下关上', 30, at(0, -270, { color: 0xffe9b0 })),
  ),
);

/**
 * Nodes are listed from back to front, with the popup last to cover everything. The sound numbers
 * leave no gap: 1 is the greeting, 2 the crying, 3 to 12 the finds, 13 the music, 14 to 16 the
 * couples and 17 to 19 the asides. An eleventh find would therefore take the number of the music.
 * The mouths are in the order of the speakers' ids, the girl 0 and the man 1.
 */
export default template('306_lv_41', LevelCtrl_306_41, {
  music: 'lv306_41_13',
  sounds: [
    AUDIOS.findSpot,
    AUDIOS.busRun,
    clip('lv306_41_2', fx.cry()),
    clip('lv306_41_13', weepie()),
    ...voicesOf([start, ...items, ...bearable, ...asides, shining], ['child']),
  ],
  guide: { from: { x: 220, y: 30 }, to: { x: -160, y: 30 }, hint: '左右拖动，逛逛这条街', hintAt: { x: 40, y: 130 } },
  nodes: [
    component(DialogSys),
    contents,
    node('rainbow', at(10, 90, { active: false, opacity: 225 }), rainbow),
    puddle,
    picture('shadow', shadow(200), at(-236, -384)),
    male,
    node('girl', at(-78, -394, { anchorY: 0, scale: 0.58 }), girl, breathing(), girlsMouth),
    bystanders,
    picture('tray', art.tray(), at(0, -446)),
    iconBar,
    dialogBubble(0, { x: -70, y: -164, width: 330, left: -134 }),
    dialogBubble(1, at(-210, 76, { width: 330 })),
    popup,
  ],
  mouths: [girlsMouth, mouth],
  props: {
    scrollView,
    spots,
    iconBar,
    couples,
    led,
    sign,
    popup,
    male,
    himself,
    griefs,
    comforted: art.bigGuy('delighted', 'carrying', icon('bubble-tea', 96)),
    tears,
    puddle,
    rainbow,
    girl,
    girls,
    bystanders,
  },
});

export { help } from './help';

/*
 * Builds the dressing scene before the mirror and the street scene that ends it. The girl is a
 * stack of layers in which the garments of both styles are already in place, and putting one on
 * can switch other layers off or on. The offers, the hours passing in the background and the final
 * scenes are prepared the same way, as named nodes handed to the controller. Many names are paths
 * or prefixes that the controller relies on, so renaming a node means changing both.
 */
import { icon } from '../../art/icon';
import { exclamationMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import type { Part, Person } from '../../art/people';
import { shadow } from '../../art/shapes';
import { breathing, confettiRain, once } from '../../art/things/moving';
import { clockFace, cobweb, type Sky, window } from '../../art/things/wall';
import { alone } from '../../art/worn';
import { at, component, type NodeDef, node, type Picture } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import {
  armOf,
  facesOf,
  garment,
  offers,
  pieceOn,
  rearHairOn,
  sideButtons,
  slipsOn,
  topOf,
  victim,
  voicesIn,
} from '../toolkit/families/dressUp/template';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import * as art from './art';
import { talk } from './lines';
import { lv327_5_LevelCtrl } from './lv327_5_LevelCtrl';

const { she, sweet, cool } = art;

// --- she ------------------------------------------------------------------------------------------------------------

const tops = { sweet: topOf(sweet.top, art.frills), outfitA: topOf(cool.top) };
/**
 * The cool looks go by the name outfitA from here on, as they do in the praise and in the
 * controller.
 */
const styles = { sweet, outfitA: cool };
type Style = keyof typeof styles;
/**
 * She in the jacket, needed for arms with sleeves, both resting and pointing.
 */
const biker = she.with(cool.top);

/** One piece of both styles, to be worn. */
const ofBothStyles = (name: keyof typeof sweet, part: Part, how: Parameters<typeof slipsOn>[0] = {}) =>
  (['sweet', 'outfitA'] as const).map((style) => garment(`${style}_${name}`, pieceOn(she, part, styles[style][name]), slipsOn(how)));

/**
 * Hides or shows the single arms and leaves the group itself active, because the controller
 * switches the children one side at a time. The new place replaces any that an arm came with.
 */
const arms = (name: string, shown: boolean, ...each: NodeDef[]) =>
  node(
    name,
    {},
    each.map((arm) => ({ ...arm, place: { active: shown } })),
  );
/**
 * Moves out and back twice: for -6 the x runs 0, -6, 0, -6, 0. It runs once per play, and the
 * controller starts it when it shows the arm.
 */
const points = (way: number) => once(0.6, { x: [0, way, 0, way, 0] }, { easing: 'sineInOut', name: 'point' });
/**
 * The names are the side plus _s, which is how the controller looks up the arm for a side.
 */
const pointing = (who: Person) => [
  picture('left_s', armOf(who, 'left', 'out'), {}, points(-6)),
  picture('right_s', armOf(who, 'right', 'out'), {}, points(6)),
];

/**
 * The rollers. Kept in a constant because both wigs have to switch off this very node.
 */
const ownHair = picture('ownHair', pieceOn(she, 'hair'));
const nightdress = picture('nightdress', pieceOn(she, 'clothes', art.nightdress));
/**
 * The back part of a hairstyle is a garment of its own, since it must lie behind the body while
 * the front lies over the face.
 */
const rearHair = (style: Style) => garment(style, rearHairOn(she, styles[style].head));
const behind = { sweet: rearHair('sweet'), outfitA: rearHair('outfitA') };
/**
 * Putting on a hairstyle takes off the rollers and brings in the matching back hair, so the two
 * halves do not get mixed between styles.
 */
const wig = (style: Style) => garment(`${style}_head`, pieceOn(she, 'hair', styles[style].head), slipsOn({ off: [ownHair], on: [behind[style]] }));

/**
 * Ordered from back to front: back hair, body, legwear, nightdress, arms, tops, skirts, face,
 * hair, headpieces. Skirts come after the tops and so cover their hems. The jacket carries its own
 * resting sleeves as children of outfitA/top, so they come and go with it; the controller hides
 * one of them, and the bare arm on that side, while she points.
 */
const girlFriend = node(
  'girlFriend',
  at(0, 10, { scale: 1.15 }),
  node('behind', {}, behind.sweet, behind.outfitA),
  picture('body', she.body()),
  ofBothStyles('socks', 'socks'),
  ofBothStyles('foot', 'shoes'),
  nightdress,
  node(
    'hand',
    {},
    arms('normal', true, picture('left', armOf(she, 'left', 'away')), picture('right', armOf(she, 'right', 'away'))),
    arms('select', false, ...pointing(she)),
    arms('outfitA', false, ...pointing(biker)),
  ),
  garment('sweet_top', tops.sweet.worn, slipsOn()),
  node(
    'outfitA',
    {},
    garment('top', tops.outfitA.worn, slipsOn(), picture('left', armOf(biker, 'left', 'away')), picture('right', armOf(biker, 'right', 'away'))),
  ),
  ofBothStyles('dress', 'bottom', { off: [nightdress] }),
  facesOf(she, 'calm', 'happy', 'delighted', 'shocked', 'suspicious', 'sad'),
  openMouth(she),
  ownHair,
  wig('sweet'),
  wig('outfitA'),
  ofBothStyles('dec', 'hat'),
);

// --- what she can choose from ---------------------------------------------------------------------------------------

const item = (style: Style, name: keyof typeof sweet, caption: string, part: Part) =>
  [`${style}_${name}`, alone(part, { woman: true, ...styles[style][name] }, 150), caption] as const;
/**
 * Tops are made by topOf, which gives the worn and the loose picture together, so the offer takes
 * the loose one from there instead of calling alone.
 */
const topItem = (style: Style, caption: string) => [`${style}_top`, tops[style].alone, caption] as const;

/**
 * The first of each pair is the left offer. Sweet lies left, right, left, right, right, left,
 * which is the winning run in the play script, so swapping a pair means changing that string too.
 * The part of each name before the underscore is the style the controller reads.
 */
const itemBox = offers(at(0, 96), 247, {
  item_top: [topItem('sweet', '爱心上衣'), topItem('outfitA', '机车皮衣')],
  item_dress: [item('outfitA', 'dress', '摇滚皮裙', 'bottom'), item('sweet', 'dress', '棉花糖裙', 'bottom')],
  item_foot: [item('sweet', 'foot', '小公主鞋', 'shoes'), item('outfitA', 'foot', '暴走板鞋', 'shoes')],
  item_socks: [item('outfitA', 'socks', '黑色长袜', 'socks'), item('sweet', 'socks', '粉色条纹袜', 'socks')],
  item_head: [item('outfitA', 'head', '高冷马尾', 'hair'), item('sweet', 'head', '甜甜双马尾', 'hair')],
  item_dec: [item('sweet', 'dec', '蝴蝶结', 'hat'), item('outfitA', 'dec', '酷酷贝雷帽', 'hat')],
});

/**
 * The same 247 as for the offers keeps each button in line with its item.
 */
const btn = sideButtons(at(0, -56), 247);

// --- he, and how time goes by ---------------------------------------------------------------------------------------

const bench = at(-30, -318, { scale: 0.86 });
/**
 * The waking picture and the exclamation mark are children of the sleeper, so they share his
 * place, scale and breathing. Both start hidden.
 */
const player = picture(
  'player',
  art.asleep(),
  bench,
  breathing(),
  picture('awake', art.awake(), { active: false }),
  picture('start', exclamationMark(70), at(-222, 24, { active: false })),
);

/**
 * The remainder fits the hour to a clock face: 14 becomes 2 and 23 becomes 11.
 */
const hour = (time: number, outside: Sky, ...more: readonly NodeDef[]) =>
  node(
    `hour${time}`,
    {},
    picture('window', window(outside).sized(150), at(-250, 322)),
    picture('clock', clockFace(time % 12, 0, '#2f7482', 96), at(134, 398)),
    more,
  );
/** The neighbours' cats find him more comfortable every hour. */
const cats = (count: number) =>
  [icon('cat', 92), icon('black-cat', 92), icon('cat', 92)]
    .slice(0, count)
    .map((cat, i) => picture(`cat${i}`, cat, at(-14 + i * 74, -250 - i * 4), breathing()));
/**
 * Six hours, as many as there are choices. The cats add up from one to three and then stay, and
 * the last hour brings a cobweb as well.
 */
const meanwhile = choice(
  'meanwhile',
  {},
  0,
  hour(9, 'day'),
  hour(11, 'day'),
  hour(14, 'day', ...cats(1)),
  hour(17, 'dusk', ...cats(2)),
  hour(20, 'night', ...cats(3)),
  hour(23, 'night', ...cats(3), picture('cobweb', cobweb(120), at(168, -318))),
);

// --- outside --------------------------------------------------------------------------------------------------------

const cat = (x: number, shown: Picture, score: string): NodeDef =>
  node(`cat${x}`, at(x, 256), picture('face', shown, {}, breathing()), picture('board', card(86, 70), at(0, 88), text('score', score, 42, at(0, 4))));
/**
 * The node takes the name of the style. Just the score in the middle differs between the two, a
 * word in place of a number.
 */
const proud = (style: Style, word: string) =>
  node(
    style,
    {},
    cat(-250, icon('smiling-cat-with-heart-eyes', 96), '10'),
    cat(-50, icon('grinning-cat-with-smiling-eyes', 96), word),
    cat(150, icon('kissing-cat', 96), '10'),
    picture('he', art.waited.whole('delighted', 'pointingUp'), at(165, -130, { scale: 1.1 }), breathing()),
    confettiRain(),
  );
/**
 * Three endings side by side: one for each style, named like the keys of the praise, and one for
 * an outfit that fails.
 */
const others = node(
  'others',
  {},
  proud('sweet', '甜'),
  proud('outfitA', '酷'),
  node(
    'lost',
    {},
    cat(-250, icon('weary-cat', 96), '0'),
    cat(-50, icon('cat-with-tears-of-joy', 96), '0'),
    cat(150, icon('pouting-cat', 96), '-1'),
    picture('he', art.waited.whole('dizzy', 'shrugging'), at(165, -130, { scale: 1.1 }), breathing()),
  ),
);
/**
 * Covers the hall, being last in the node list. The empty gf node marks a spot above the shadow at
 * the same x, and the bubble has his number again, as he speaks here too.
 */
const endScene = node(
  'endScene',
  {},
  picture('street', art.nightStreet()),
  outlined('closed', '今日打烊', 42, at(-150, 172, { color: 0xffd9a0 })),
  picture('shadow', shadow(190), at(-150, -318)),
  node('gf', at(-150, -110)),
  others,
  dialogBubble(0, at(150, 62, { width: 340 })),
);

/**
 * One place for both mirror and cracks; since their drawings are equally large, each crack falls
 * where it was drawn on the glass.
 */
const glass = at(0, 64);
/**
 * Listed after the mirror and before the girl, so the cracks lie on the glass but behind her.
 */
const victims = node(
  'victims',
  {},
  art.cracks().map((crack) => victim(crack, glass)),
);

/**
 * The bench comes before the player so that he lies on top of it. The end scene is also named
 * under later, and the props are the same node constants that stand in the list.
 */
export default template('327_lv_5', lv327_5_LevelCtrl, {
  sounds: [...voicesIn(talk), clip('clash', fx.glass())],
  nodes: [
    component(DialogSys, { sharedTime: false }),
    picture('hall', art.hall()),
    picture('mirror', art.mirror(), glass),
    victims,
    picture('shadow', shadow(190), at(0, -196)),
    girlFriend,
    itemBox,
    btn,
    picture('bench', art.shoeBench(), at(0, -412)),
    player,
    meanwhile,
    dialogBubble(0, at(-180, -250, { width: 270 })),
    dialogBubble(1, at(0, 206, { width: 320 })),
    endScene,
  ],
  later: [endScene],
  props: { itemBox, girlFriend, player, btn, endScene, meanwhile, victims },
});

export { help } from './help';

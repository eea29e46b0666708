/*
 * Builds the node tree of a dress-up scene and the clips for her gestures. Her garments come in
 * two styles, flora and normal, as nodes named part_style that share their names with the offers.
 * Beside her stands a picnic that shrinks dish by dish, and over everything lies an end scene with
 * one print for each style. Nodes are made once as constants and then used by reference in clips,
 * tree and props, so the same object has to appear in each of these places.
 */
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import type { Arm } from '../../art/people/body';
import { shadow } from '../../art/shapes';
import { confettiRain, forever } from '../../art/things/moving';
import { alone } from '../../art/worn';
import { at, Clips, component, type NodeDef, node, type Picture } from '../../engine';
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
  type Side,
  sideButtons,
  slipsOn,
  victim,
  voicesIn,
} from '../toolkit/families/dressUp/template';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import * as art from './art';
import { talk } from './lines';
import { lv327_7_LevelCtrl } from './lv327_7_LevelCtrl';

const { she, flora, normal, tops } = art;

// --- she ------------------------------------------------------------------------------------------------------------

const arm = (side: Side, way: Arm, active: boolean): NodeDef =>
  picture(
    side,
    armOf(she, side, way),
    { active },
    garment('flora', armOf(she.with(flora.top), side, way)),
    garment('normal', armOf(she.with(normal.top), side, way)),
  );
const resting = { left: arm('left', 'away', true), right: arm('right', 'away', true) };
/**
 * Starts inactive while the resting pair starts active, which is the same state the 'idle' clip
 * sets.
 */
const pointing = { left: arm('left', 'out', false), right: arm('right', 'out', false) };
/**
 * For 'left', the left resting arm gets 0 and the left pointing arm 1, while the right side gets 1
 * and 0. 'idle' equals neither side, so both arms rest. Each clip sets all four arms, so one
 * gesture can follow another without passing through 'idle'.
 */
const gesture = (name: Side | 'idle') => ({
  name,
  length: 0.4,
  tracks: (['left', 'right'] as const).flatMap(
    (side) =>
      [
        { node: resting[side], key: 'active', values: [side === name ? 0 : 1] },
        { node: pointing[side], key: 'active', values: [side === name ? 1 : 0] },
      ] as const,
  ),
});

/**
 * A constant of its own because both wigs name it in slipsOn as what goes off; it must be the same
 * node that stands in the tree below.
 */
const ownHair = picture('ownHair', pieceOn(she, 'hair'));
/**
 * The part of a wig that hangs behind her. It is a separate node from the front part because the
 * body has to come between the two.
 */
const behind = {
  flora: garment('rearHair_flora', rearHairOn(she, flora.head)),
  normal: garment('rearHair_normal', rearHairOn(she, normal.head)),
};
/**
 * Children run from back to front: rear hair first, then body, clothes, arms, face, and last the
 * wigs and hats. The flora boots come before the normal trousers, so the trousers would cover
 * them; the controller switches a garment off for just that pair. The resting arms sit in 'hand'
 * and the pointing ones in 'hand_c', a name the controller looks up.
 */
const girlFriend = node(
  'girlFriend',
  {},
  component(Clips, { clips: [gesture('idle'), gesture('left'), gesture('right')] }),
  behind.flora,
  behind.normal,
  picture('body', she.body()),
  garment('bottom_flora', pieceOn(she, 'socks', flora.bottom)),
  picture('plain', art.plainClothes()),
  garment('foot_flora', pieceOn(she, 'shoes', flora.foot)),
  garment('bottom_normal', pieceOn(she, 'bottom', normal.bottom)),
  garment('foot_normal', pieceOn(she, 'shoes', normal.foot)),
  garment('top_flora', tops.flora.worn),
  garment('top_normal', tops.normal.worn),
  node('hand', {}, resting.left, resting.right),
  node('hand_c', {}, pointing.left, pointing.right),
  facesOf(she, 'calm', 'happy', 'shocked', 'suspicious', 'sad'),
  openMouth(she),
  ownHair,
  garment('head_flora', pieceOn(she, 'hair', flora.head), slipsOn({ off: [ownHair], on: [behind.flora] })),
  garment('head_normal', pieceOn(she, 'hair', normal.head), slipsOn({ off: [ownHair], on: [behind.normal] })),
  garment('hat_flora', art.wreath()),
  garment('hat_normal', pieceOn(she, 'hat', normal.hat)),
);

// --- what she can choose from ---------------------------------------------------------------------------------------

const itemBox = offers(at(0, 96), 247, {
  item_head: [
    ['head_normal', alone('hair', normal.head), '麻花辫'],
    ['head_flora', alone('hair', flora.head), '紫藤长发'],
  ],
  item_top: [
    ['top_flora', tops.flora.alone, '花仙子裙'],
    ['top_normal', tops.normal.alone, '登山外套'],
  ],
  item_bottom: [
    ['bottom_flora', alone('socks', flora.bottom), '花茎丝袜'],
    ['bottom_normal', alone('bottom', normal.bottom), '登山长裤'],
  ],
  item_hat: [
    ['hat_normal', alone('hat', normal.hat), '登山帽'],
    ['hat_flora', art.wreathAlone(), '花环'],
  ],
  item_foot: [
    ['foot_normal', alone('shoes', normal.foot), '登山鞋'],
    ['foot_flora', alone('shoes', flora.foot), '仙女长靴'],
  ],
});
/**
 * Takes the same 247 as the offers and sits 152 units below them, so move or widen the two
 * together.
 */
const btn = sideButtons(at(0, -56), 247);

// --- he, and what becomes of the picnic -----------------------------------------------------------------------------

const player = picture(
  'player',
  art.he(),
  {},
  node('shot', { active: false }, picture('he', art.shooting()), picture('flash', art.flash(), at(0, 40), forever(0.25, { scale: [0.6, 1, 0.8] }))),
);

/**
 * The order matters: the index is the place on the cloth and also the turn in which a dish is
 * carried off.
 */
const food = [icon('watermelon', 74), icon('sandwich', 70), icon('shortcake', 70), icon('grapes', 74)];
/**
 * Dishes stand 62 apart, the odd ones 44 higher: dish 0 at (-270, -352), dish 1 at (-208, -308),
 * dish 3 at (-84, -308).
 */
const dish = (i: number) => picture(`dish${i}`, food[i] as Picture, at(-270 + i * 62, -352 + (i % 2) * 44));
/** A dish that is carried off. */
const carried = (i: number) =>
  node(
    `carried${i}`,
    at(-130, -452),
    forever(5, { x: [0, -330] }),
    [-24, 0, 24].map((x) => picture('ant', icon('ant', 32), at(x, -16), forever(0.3, { angle: [-8, 8, -8] }))),
    picture('booty', (food[i] as Picture).sized(58), at(0, 22), forever(0.6, { angle: [-6, 6, -6] })),
  );
/**
 * The stage after2 keeps dishes 2 and 3 on the cloth and shows dish 1 being carried away; after4
 * has an empty cloth and the last dish on its way. The test gone > 0 keeps after0 from asking for
 * dish -1. In 'lost' all four dishes are back, and it has to remain the last child because the
 * controller finds it by counting from the end.
 */
const meanwhile = choice(
  'meanwhile',
  {},
  0,
  ...[0, 1, 2, 3, 4].map((gone) =>
    node(
      `after${gone}`,
      {},
      food.map((_, i) => i >= gone && dish(i)),
      gone > 0 && carried(gone - 1),
    ),
  ),
  node(
    'lost',
    {},
    food.map((_, i) => dish(i)),
    [-250, -200, -150, -100].map((x) => picture('ant', icon('ant', 40), at(x, -436), forever(0.3, { angle: [-14, 14, -14] }))),
    outlined('words', '蚂蚁：没胃口了', 34, at(-180, -250)),
    picture('burst', icon('collision', 96), at(196, -350)),
  ),
);

// --- the picture ----------------------------------------------------------------------------------------------------

const print = (name: string, shown: Picture, words: string): NodeDef =>
  node(
    name,
    {},
    picture('cloth', art.clothBelow()),
    node('photo', at(-18, 112, { angle: 3 }), picture('print', shown), text('words', words, 44, at(0, -276))),
    picture('selfie', art.selfie().sized(152), at(236, -402, { angle: -7 })),
    [-300, -250, -200].map((x) => picture('ant', icon('ant', 40), at(x, -420), forever(0.4, { angle: [-10, 10, -10] }))),
    confettiRain(),
    dialogBubble(0, at(200, -316, { width: 330 })),
  );
/**
 * The names 'flora' and 'normal' are looked up by the controller, which shows the print whose name
 * equals the style on her head.
 */
const endScene = node('endScene', {}, print('flora', art.floraPhoto(), '花仙子和她的孩子们'), print('normal', art.guidePhoto(), '夕阳红一日游'));

/**
 * Four flowers on one line, the odd ones 12 higher: y is -182, -170, -182, -170. They are kept as
 * a list because each is paired with a wilted one below.
 */
const tulips = [-318, -262, -206, -150].map((x, i) =>
  picture(`tulip${i}`, icon('tulip', 72), at(x, -182 + (i % 2) * 12), forever(1.6, { angle: [-4, 4, -4] })),
);
/**
 * Each wilted flower copies the place of its tulip and is handed that tulip itself, so changing
 * the x values above moves both.
 */
const victims = node(
  'victims',
  {},
  tulips.map((tulip) => victim(icon('wilted-flower', 72), { ...tulip.place }, tulip)),
);

/**
 * The nodes run from back to front, which is why endScene closes the list. The scales 1.15 and
 * 0.84 sit on the wrappers 'she' and 'he', not on girlFriend and player: the controller tweens
 * scaleY of those two between 1 and 1.01, which would overwrite a scale set on them directly. The
 * names in props are the ones the controller reads from this.
 */
export default template('327_lv_7', lv327_7_LevelCtrl, {
  sounds: [...voicesIn(talk), clip('327_7_succ', fx.camera()), clip('clash', fx.sigh())],
  nodes: [
    component(DialogSys, { sharedTime: false }),
    picture('meadow', art.meadow()),
    tulips,
    victims,
    picture('shadow', shadow(190), at(0, -196)),
    node('she', at(0, 10, { scale: 1.15 }), girlFriend),
    itemBox,
    btn,
    picture('cloth', art.cloth(), at(-184, -350)),
    picture('hisShadow', shadow(150), at(196, -474)),
    node('he', at(196, -322, { scale: 0.84 }), player),
    meanwhile,
    dialogBubble(0, at(205, -176, { width: 300 })),
    dialogBubble(1, at(0, 206, { width: 320 })),
    endScene,
  ],
  later: [endScene],
  props: { itemBox, girlFriend, player, btn, endScene, meanwhile, victims },
});

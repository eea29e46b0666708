/*
 * Puts together the bank level and passes the nodes its controller works on to LevelCtrl_327_39 as
 * props. The guard and the vault are groups of pictures named after the controller's Feeling and
 * Vault types, which is how it finds the one to show. Visitors and leader are kept as models under
 * roles and cloned into roleLayer when they are needed. The two popups get a page per visitor from
 * files, and the controller opens them by visitor number.
 */
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { push } from '../../art/panels';
import { person } from '../../art/people';
import { pointer, tapping } from '../../art/pointer';
import { carton } from '../../art/things/boxes';
import { confettiRain, once } from '../../art/things/moving';
import { at, component, type NodeDef, node, type Picture } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragCom } from '../toolkit/dialogue/DragCom';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import { cardFrame, computer as computerOf, counter, emptyVault, fullVault, hall, idCard, screenFrame, sweets as sweetsOf, vaultDoor } from './art';
import { type Feeling, LevelCtrl_327_39, type Vault } from './LevelCtrl_327_39';
import { files, lostClientLine, openingLines, robbedLine, successLine } from './lines';
import { clients, roles as models } from './visitors';

const watchman = person({
  hair: 'crop',
  clothes: 'guard',
  colour: '#3f5f9a',
  second: '#ffffff',
  hat: 'guard',
  hatColour: '#2f4a80',
  skin: '#f0bd94',
});
/**
 * The type asks for a picture for each Feeling, but the controller looks it up by the node's name,
 * so key and name must agree. Calm stays first, as the group below starts at index 0.
 */
const feelings: Readonly<Record<Feeling, NodeDef>> = {
  calm: picture('calm', watchman.whole('calm', 'saluting')),
  startled: picture('startled', watchman.whole('shocked', 'gasping')),
  proud: picture('proud', watchman.whole('happy', 'cheering'), {}, picture('medal', icon('sports-medal', 62), at(0, -62))),
  // With all that was in his drawer.
  sorry: picture('sorry', watchman.whole('crying', 'carrying', carton(true).sized(96))),
};
const guard = choice('guard', at(-262, 6, { scale: 0.92 }), 0, ...Object.values(feelings));

const note = (words: string): NodeDef => outlined('note', words, 38, at(0, -6, { angle: 8 }));
/**
 * Shut has to come first: the vault starts with it, and onLost changes the vault just while shut
 * is still active.
 */
const states: Readonly<Record<Vault, NodeDef>> = {
  shut: picture('shut', vaultDoor()),
  full: picture('full', fullVault(), {}, ...confettiRain()),
  robbed: picture('robbed', emptyVault(), {}, note('谢谢惠顾')),
  closed: picture('closed', emptyVault(), {}, note('已销户')),
};
const vault = choice('vault', at(214, 62, { scale: 0.9 }), 0, ...Object.values(states));

/**
 * Filled at run time. It lies between the guard and the counter, so people walk in front of him
 * and behind the counter. The controller takes the last child for the present visitor, so nothing
 * else should be added here.
 */
const roleLayer = node('roleLayer', {});
/**
 * The inactive parent keeps the models out of sight; their clones go under roleLayer, which is
 * active.
 */
const roles = node('roles', { active: false }, ...models);

const computer = picture('computer', computerOf(), at(-244, -270, { scale: 1.1 }));
const sweets = picture('sweets', sweetsOf(), at(130, -305), component(Alive));
/**
 * Hidden until the first visitor has walked in; after that it gives way to identity whenever the
 * card is opened.
 */
const card = picture('card', idCard(), at(0, -300, { active: false }));
/**
 * Used for the long-haired visitor alone: the controller keeps DragSys inactive until then and
 * destroys the scissors after the cut.
 */
const scissors = picture('scissors', icon('scissors', 96), at(252, -296, { angle: 20 }), component(DragCom));

/** A page for each visitor. */
const pages = (name: string, x: number, frame: Picture, title: string, side: 0 | 1): NodeDef =>
  node(
    name,
    at(x, 354, { active: false, width: 338, height: 196 }),
    ...files.map((file, i) =>
      picture(
        `page${i}`,
        frame,
        {},
        text('title', title, 24, at(-100, 74, { color: 0xffffff })),
        picture('photo', (clients[i] ?? clients[0]!).bust(side ? 'happy' : 'calm', 122), at(-98, -20)),
        ...file[side].map((words, k) => text(`line${k}`, words, k ? 25 : 32, at(58, 32 - k * 44), { maxWidth: 184 })),
      ),
    ),
  );
/**
 * Side 0 takes the record half of each file and the calm photo. The three lines land at y 32, -12
 * and -56, the first one larger. Pages must stay in visitor order, since they are picked by index.
 */
const record = pages('record', -178, screenFrame(), '客户档案', 0);
/**
 * At 338 wide, the popups centred on -178 and 178 span -347 to -9 and 9 to 347, so both can be
 * read side by side.
 */
const identity = pages('identity', 178, cardFrame(), '客户卡', 1);

const answer = (name: string, x: number, kind: 'main' | 'time', words: string) =>
  picture(name, push(kind, 336, 108), at(x, 0), outlined('words', words, 46, at(0, 6)));
/**
 * The order carries meaning: the controller has TAKE as 0 and RELEASE as 1 and compares them with
 * the choice made among these children. Their names matter too, as play.ts taps them by path.
 */
const btns = node(
  'btns',
  at(0, -436, { active: false }),
  once(0.25, { scale: [0.5, 1] }, { easing: 'backOut' }),
  answer('take', -170, 'main', '抓 走'),
  answer('release', 170, 'time', '放 行'),
);

/**
 * Shown for the first visitor alone, until his trigger has been tapped.
 */
const guide = pointer('guide', at(26, -40, { active: false }), 100, tapping());
const dragLayer = node('dragLayer', {});

/**
 * The wronged line is left out of the voices because it has no audio. In the node list the counter
 * comes after roleLayer to hide the visitors' lower parts, and it hangs 700 down from its top edge
 * at -226.
 */
export default template('327_lv_39', LevelCtrl_327_39, {
  sounds: [
    ...voicesOf([...openingLines, successLine, robbedLine, lostClientLine], ['man']),
    clip('300_ef_release', fx.click()),
    clip('300_ef_findS_2', fx.found()),
    clip('300_ef_button', fx.tap()),
  ],
  nodes: [
    component(DialogSys),
    component(DragSys, { dragLayer }),
    picture('hall', hall()),
    text('rate', '今日利率\n看心情', 34, at(-178, 352, { color: 0xffe27a })),
    vault,
    guard,
    roleLayer,
    picture('counter', counter(), at(0, -226, { anchorY: 1 }), text('name', '发财银行', 44, at(0, -212, { color: 0xffd97a }))),
    picture('bell', icon('bellhop-bell', 62), at(-133, -319), component(Alive)),
    sweets,
    computer,
    card,
    scissors,
    record,
    identity,
    btns,
    guide,
    dragLayer,
    roles,
    dialogBubble(0, at(0, 248, { width: 340 }), { hideTime: 0.3 }),
  ],
  props: { roles, roleLayer, computer, sweets, card, scissors, record, identity, btns, guide, guard, vault },
});

export { help } from './help';

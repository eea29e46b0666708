/*
 * Builds the node tree of a level about two brides who are dressed by swiping, and passes the
 * controller the nodes it works on. One function makes both brides from the same outfit lists, so
 * an index means the same garment on either of them. The closing scene comes last in the tree and
 * starts inactive; it keeps an empty node for a bride beside each groom.
 */
import { man } from '../../art/cast';
import { doll } from '../../art/doll';
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { nameTag, shadow } from '../../art/shapes';
import { breathing, confettiRain } from '../../art/things/moving';
import { at, type NodeDef, node, type Picture } from '../../engine';
import { speechBubble } from '../toolkit/bubbles';
import { swipeScene } from '../toolkit/families/swiping/SwipeCtrl';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { brides, grooms, hall, host, inHand, outfits, platform, trays, westernHost } from './art';
import { lines } from './lines';
import { lv516_54_LevelCtrl } from './lv516_54_LevelCtrl';

/**
 * One factor for the doll, its open mouth and the place of its hand; scaled separately they would
 * come apart.
 */
const SIZE = 1.28;
/** A mood in both kinds of make-up, and without any. */
const faces = (mood: 'happy' | 'angry' | 'crying') => [...outfits.makeup.map((look) => ({ ...look, mood })), { mood }] as const;

/**
 * Joy and face hold their heads in the order of the make-up list, with the bare face last, so the
 * index of a make-up also finds the matching mood. The second bride cries where the first one is
 * angry.
 */
const bride = (k: 0 | 1, name: string, caption: string, colour: string, x: number): NodeDef => {
  // The hand is measured on the unscaled figure, hence the multiplication by SIZE below. The extra
  // 20 lifts fan and bouquet a little above it.
  const hand = brides[k].handAt('modelling', 'right');
  return node(
    name,
    at(x, 0),
    picture('shadow', shadow(190), at(0, -236)),
    ...doll(
      brides[k],
      {
        sock: ['socks', ...outfits.sock],
        shoe: ['shoes', ...outfits.shoe],
        clothing: ['clothes', ...outfits.clothing],
        adorn1: ['necklace', ...outfits.adorn1],
        makeup: ['head', ...outfits.makeup],
        joy: ['head', ...faces('happy')],
        face: ['head', ...faces(k ? 'crying' : 'angry')],
        hair: ['hair', ...outfits.hair],
        adorn2: ['hat', ...outfits.adorn2],
      },
      { scale: SIZE },
    ),
    openMouth(brides[k], { scale: SIZE }),
    choice('adorn3', at(hand.x * SIZE, hand.y * SIZE + 20), -1, picture('fan', inHand[0]), picture('bouquet', inHand[1])),
    picture('tag', nameTag(170, 46, colour), at(0, -268), text('caption', caption, 30, at(0, 1, { color: 0xffffff }))),
  );
};
/**
 * Caption and tag colour belong to the bride and not to the side, so they go with her when she
 * moves.
 */
const role = bride(0, 'role', '中式新娘', '#d8353a', -250);
const role2 = bride(1, 'role2', '西式新娘', '#4f8fd0', 250);

const [skin_1, skin_2] = [trays(0), trays(1)];
const { TouchNode, dropNode, instruction } = swipeScene({
  item1: picture('item1', skin_1[0] as Picture, at(-205, 0)),
  item2: picture('item2', skin_2[0] as Picture, at(205, 0)),
  instruction: '左右滑动选择结婚的服装',
});

const master = choice(
  'host',
  at(0, 180),
  0,
  picture('calm', host('talking', 'shrugging'), {}, openMouth(westernHost)),
  picture('pleased', host('delighted', 'cheering'), {}, openMouth(westernHost)),
  picture('appalled', host('shocked', 'gasping')),
);
/** Between the two. */
const advice = outlined('advice', '滑一下，\n两位新娘就换位', 36, at(0, -350, { active: false }));
const remark = speechBubble('remark', at(0, 352, { width: 400 }));

const groomAt = (k: 0 | 1, x: number): NodeDef =>
  choice(
    'role2',
    at(x, -150, { scale: 1.05 }),
    1,
    picture('puzzled', grooms[k].whole('shocked', 'shrugging'), {}, breathing(), openMouth(grooms[k])),
    picture('proud', grooms[k].whole('happy', 'handOnHeart'), {}, breathing(), openMouth(grooms[k])),
  );
/**
 * The negative factor puts the groom towards the middle and the bride's empty node outside. For x
 * = -180 he stands at -180 + 104.4 = -75.6 and she at -180 - 63 = -243; the other side mirrors
 * this.
 */
const side = (name: string, k: 0 | 1, x: number): NodeDef =>
  node(name, at(x, 0), groomAt(k, -x * 0.58), node('role', at(x * 0.35, -150, { scale: 0.82 })));

const guest = man.with({ hair: 'bowl', clothes: 'shirt', colour: '#7fbf8f', second: '#46557a' });
const GUEST = at(0, -350, { scale: 0.76 });
const end = node(
  'end',
  { active: false },
  picture('hall', hall(false)),
  side('left', 1, -180),
  side('right', 0, 180),
  choice(
    'guest',
    {},
    1,
    picture('filming', guest.whole('happy', 'holding'), GUEST, breathing(), picture('camera', icon('camera-with-flash', 110), at(0, -42))),
    node(
      'broke',
      {},
      ...confettiRain(),
      picture(
        'broke',
        guest.whole('crying', 'carrying'),
        GUEST,
        breathing(),
        ...[-62, 62].map((x) => picture('gift', icon('red-envelope', 84), at(x, -48))),
      ),
    ),
  ),
);

/**
 * The first two bubbles follow the brides: 250 times the scale 0.85 of rolesNode gives 212.5. The
 * instruction is copied with only its y replaced, so the rest of its placement stays as swipeScene
 * made it.
 */
export default template('516_lv_54', lv516_54_LevelCtrl, {
  lines,
  bubbles: [at(-212, 10), at(212, 10), at(-230, 60), at(90, 60, { width: 350 })],
  speakers: { 1: 'woman' },
  guide: { from: { x: -220, y: -190 }, to: { x: 220, y: -190 } },
  later: [end],
  nodes: [
    picture('hall', hall()),
    picture('platform', platform(), at(0, -55)),
    master,
    remark,
    node('rolesNode', at(0, -180, { scale: 0.85 }), role, role2),
    dropNode,
    advice,
    TouchNode,
    { ...instruction, place: { ...instruction.place, y: -484 } },
    end,
  ],
  props: {
    role,
    role2,
    TouchNode,
    dropNode,
    end,
    host: master,
    remark,
    advice,
    skin_1,
    skin_2,
  },
});

export { help } from './help';

/*
 * Builds the scene of lv_616 as a tree of nodes and passes it to template together with
 * lv616_levelCtrl. The figures are made of pictures that share one anchor, FEET, so that a mouth,
 * a head or hair lies in place on its body. Several states of a figure stand in the tree together,
 * with those not wanted at the start hidden. The nodes that go out under props are the same
 * objects as those in nodes, whose order also decides what is drawn over what.
 */
import { icon } from '../../art/icon';
import { heartMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import type { Person } from '../../art/people';
import { nameTag } from '../../art/shapes';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { at, type NodeDef, node, type Picture } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import * as art from './art';
import { lines, offers } from './lines';
import { lv616_levelCtrl } from './lv616_levelCtrl';

const hidden = { active: false };
/** Where he stands, and how large. */
const HIM = { x: -160, y: -290, scale: 1.4 };
/** Figures stand on their place. */
const FEET = { anchorY: 0.021 };

// --- the hut ----------------------------------------------------------------------------------------------------------

const DOOR = at(167, -124, { scale: 0.86, anchorY: 0 });
const map = picture('map', art.bank());

const soaked = picture('soaked', art.soaked(), at(-250, 20, { scale: 0.72, ...hidden }), forever(1.6, { y: [0, -8, 0], angle: [-3, 3, -3] }));

const mouth = (who: Person): NodeDef => openMouth(who, FEET);
/** In the doorway, on her way to him with a broom, and in love. */
const women = node(
  'women',
  at(167, -118),
  once(0.4, { x: [0, -70, -40], angle: [0, 12, 0] }),
  picture('waits', art.wife.whole('suspicious', 'handsOnHips'), { ...FEET, scale: 0.62 }, mouth(art.wife)),
  picture(
    'cross',
    art.wife.whole('furious', 'pointingLeft'),
    at(-20, -150, { ...FEET, ...hidden, scale: 1.15 }),
    picture('broom', icon('broom', 150), at(-112, 176, { angle: 240 })),
  ),
  picture(
    'happy',
    art.wife.whole('delighted', 'handOnHeart'),
    at(-12, -172, { ...FEET, ...hidden, scale: 1.25 }),
    mouth(art.wife),
    picture('heart0', heartMark(70), at(-110, 330), beating()),
    picture('heart1', heartMark(50), at(120, 300), beating()),
    ...confettiRain(),
  ),
);
/**
 * The leaf takes its place from DOOR, as does the picture inside, so it covers the opening
 * exactly; pane and note are its children and go along when it moves. The rect is a sibling of the
 * leaf, so its area stays put.
 */
const men = node(
  'men',
  {},
  node('frame', {}),
  picture(
    'leaf',
    art.leaf(),
    DOOR,
    picture('pane', art.pane(), at(0, 221)),
    picture('note', nameTag(140, 52), { ...at(0, 210), ...hidden }, text('words', '不帅勿扰', 28)),
  ),
  node('rect', at(167, 18, { width: 130, height: 280 })),
);

// --- him --------------------------------------------------------------------------------------------------------------

/** One of his looks, with all that can happen to its head. */
const look = (name: string, who: Person, bodies: Readonly<Record<string, Picture>>, low = 0): NodeDef => {
  // Lips, slices, comb and seedling are drawn without knowing who wears them, so low brings them
  // down to a shorter person: the boy passes 46 and gets y -46. What is made from who needs no
  // such shift.
  const over = { ...FEET, y: -low, ...hidden };
  // The order of the children is the order of drawing: body, head, what is put on the face, hair,
  // then comb and seedling on top of the hair. Either head brings its own mouth.
  return node(
    name,
    hidden,
    choice('bodies', {}, 0, ...Object.entries(bodies).map(([body, shown]) => picture(body, shown, FEET))),
    choice(
      'heads',
      {},
      0,
      picture('rentou2', art.plainHead(who), FEET, mouth(who)),
      picture('step_huazhuang', art.powdered(who).head('smug'), FEET, mouth(art.powdered(who))),
    ),
    picture('step_lvse', art.greenFace(who), { ...FEET, ...hidden }),
    picture('step_kohong', art.lips(), over),
    picture('step_huanggua', art.slices(), over),
    choice(
      'hair',
      {},
      0,
      picture('usual', art.hairOf(who), FEET),
      picture('step_chuifengji', art.hairOf(who, 'afro'), FEET),
      picture('step_zhongzi', art.garden(), { ...FEET, y: -low }),
    ),
    picture('step_shuzi', art.stuckComb(), over),
    picture('step_zhongziya', art.seedling(), over),
  );
};
const plainLook = (name: string, who: Person, shown: Picture, place = {}): NodeDef => picture(name, shown, { ...FEET, ...place }, mouth(who));

/**
 * Showing step brings up look0, the one child that is not hidden itself; the five others wait for
 * their turn.
 */
const step = node(
  'step',
  hidden,
  plainLook('look0', art.kappa, art.kappa.whole('sad')),
  plainLook('look1', art.young, art.young.whole(), hidden),
  look('look2', art.boy, art.boys, 46),
  look('look3', art.uncle, art.uncles),
  look('look4', art.young, art.strongs),
  look('look5', art.young, art.shapeless),
);
const dandy = plainLook('dandy', art.dandy, art.dandy.whole('smug', 'handsOnHips'));
/**
 * His states hang under this one node, so a single flight carries off whichever is showing: up by
 * 440, down again to 260, shrunk to 0.4 after two turns. The rect is measured before scaling: 200
 * by 320 becomes 280 by 448 at HIM.scale 1.4.
 */
const hetong = node(
  'hetong',
  at(HIM.x, HIM.y, { scale: HIM.scale }),
  once(0.5, { x: [0, -40, -90], y: [0, 440, 260], scale: [1, 0.7, 0.4], angle: [0, 400, 720], opacity: [255, 255, 255, 0] }),
  dandy,
  picture('shocked', art.kappa.whole('shocked', 'gasping'), { ...FEET, ...hidden }),
  step,
  node('rect', { y: 160, width: 200, height: 320 }),
);

/**
 * This place and the next are not children of hetong, so their offsets are scaled by hand: 110 *
 * 1.4 above -290 gives -136, and 242 * 1.4 gives 48.8.
 */
const hidepos = node('hidepos', at(HIM.x, HIM.y + 110 * HIM.scale));
const huazhuangpos = node('huazhuangpos', at(HIM.x, HIM.y + 242 * HIM.scale), node('hairpos', at(56 * HIM.scale, 66 * HIM.scale)));
const smoke = picture(
  'smoke',
  art.puff(),
  at(HIM.x, HIM.y + 150 * HIM.scale, { ...hidden, scale: HIM.scale }),
  once(0.5, { scale: [0.4, 1.1, 1.3], opacity: [255, 230, 0] }),
);

// --- what is on offer -------------------------------------------------------------------------------------------------

const panels = offers.map((captions, i) =>
  node(
    `panel${i}`,
    hidden,
    ...captions.map((caption, k) =>
      picture(
        `${i * 3 + k + 1}`,
        card(204, 172),
        at((k - 1) * 224, -120),
        picture('ware', art.wares[i * 3 + k] as Picture, at(0, 26)),
        text('caption', caption, 30, at(0, -48), { maxWidth: 180 }),
      ),
    ),
  ),
);
/**
 * Cards are numbered through the panels, i * 3 + k + 1, one ahead of their place in wares: the
 * last card of panel1 is 6 and shows wares[5]. Both sums count on three captions in each offer.
 */
const chooseItem = node('chooseItem', at(0, -700, hidden), ...panels);
const showtarget = picture('showtarget', art.wares[0] as Picture, hidden);

const thing = (name: string, shown: Picture, x: number, y: number): NodeDef =>
  picture(name, shown, at(x, y), node('TouchNode', { width: 110, height: 110 }));
const jingzi = thing('jingzi', icon('mirror', 120), 130, -390);
/**
 * Lies within the bounds of the plant, which comes later in nodes and is drawn over it, so the
 * plant has to go first.
 */
const yaoshi = thing('yaoshi', icon('old-key', 56), 297, -222);
const huapeng = thing('huapeng', icon('potted-plant', 144), 296, -180);

export default template('lv_616', lv616_levelCtrl, {
  music: false,
  voiceFrom: 0,
  lines,
  bubbles: [at(-160, 242, { width: 330 }), at(110, 160, { width: 330 })],
  speakers: ['man', 'woman'],
  guide: { from: { x: 140, y: -420 }, to: { x: -110, y: -150 }, hint: '让他照照镜子', hintAt: { x: 0, y: -480 } },
  later: [soaked, ...panels.slice(1)],
  sounds: [
    clip('lv616_16', fx.door()),
    clip('lv616_right', fx.magic(0.8)),
    clip('lv616_err', fx.squeak()),
    clip('lv616_splash', fx.splash()),
    clip('lv616_chew', fx.chew()),
  ],
  nodes: [
    map,
    soaked,
    picture('hut', art.hut(), at(150, -130, { scale: 0.86, anchorY: 0 })),
    picture('inside', art.inside(), DOOR),
    women,
    men,
    hetong,
    yaoshi,
    huapeng,
    jingzi,
    hidepos,
    huazhuangpos,
    smoke,
    chooseItem,
    showtarget,
  ],
  props: {
    soaked,
    chooseItem,
    jingzi,
    yaoshi,
    huapeng,
    hetong,
    men,
    showtarget,
    step,
    women,
    hidepos,
    huazhuangpos,
    bretheItem: [dandy, step],
    smoke,
  },
});

export { help } from './help';

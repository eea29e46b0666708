/*
 * Sets up the scene and hands it to LevelCtrl_316_9. Ten needy things, each with an old and a rich
 * look, stand in a panorama wider than the screen, with the pile of ingots in front. The landscape
 * and the table exist twice, in ink and in colours, and the coloured copies start hidden until the
 * controller fades them in. Nodes the controller works with are kept in constants, so that the
 * same object goes into the tree and into props.
 */
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { outlined, picture } from '../../art/nodes';
import { shadow } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import { ingot, ingots } from '../../art/things/treasure';
import { at, component, type NodeDef, node, type Picture, type Place, Sprite } from '../../engine';
import { AudioConfig_316, bgm_316 } from '../toolkit/316/config/316_AudioConfig';
import { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { moneyRain, needy, panorama, spentCounter, standing } from '../toolkit/families/piles/template';
import { template } from '../toolkit/frame';
import { LevelCtrl_316_9 } from './316_9_LevelCtrl';
import * as art from './art';
import { lines } from './lines';

/**
 * Grows from half size and nothing to full and back. First and last values agree, so the loop has
 * no jump.
 */
const sparkles = (x: number, y: number): NodeDef =>
  picture('sparkles', sparkleMark(54), at(x, y), forever(1.6, { scale: [0.5, 1, 0.5], opacity: [0, 255, 0] }));

/**
 * The number ties things together: item_1 in lines speaks of it, and play.ts drags to the rect
 * below the node of that name.
 */
const house = needy(
  1,
  at(-340, 70),
  [270, 260],
  standing('old', art.oldHut()),
  standing('rich', art.villa(), outlined('sign', '黄金屋', 27, at(0, 132))),
);
const tree = needy(2, at(236, 80), [200, 290], standing('old', art.bareTree()), standing('rich', art.moneyTree(), sparkles(56, 240)));
/**
 * The name sits on the plate that steed draws. Its centre is at 129, 102 on a sheet of 190, which
 * is 34 right of the middle and 88 above the foot.
 */
const donkey = needy(
  3,
  at(-424, -130),
  [150, 150],
  standing('old', art.inked(icon('donkey', 150))),
  standing('rich', art.steed(), outlined('plate', '骏马', 26, at(34, 88))),
);
const boat = needy(4, at(425, -60), [200, 120], standing('old', art.sampan()), standing('rich', art.yacht(), sparkles(70, 110)));
const lamp = needy(5, at(240, -178), [90, 110], standing('old', art.oilLampInInk()), standing('rich', art.mirrorBall()));
/**
 * The rich chair trembles by 2 to either side. It is made with picture, so anchorY 0 is given here
 * to let it stand on its foot.
 */
const chair = needy(
  6,
  at(-226, -140),
  [120, 160],
  standing('old', art.bambooChair()),
  picture('rich', art.massageChair(), { anchorY: 0 }, forever(0.16, { x: [-2, 2, -2] })),
);
const bowl = needy(7, at(346, -178), [100, 90], standing('old', art.emptyBowl()), standing('rich', art.goldenBowl()));
const shoes = needy(8, at(-262, -372), [120, 110], standing('old', art.sandals()), standing('rich', art.trainers(), sparkles(50, 90)));
const kitten = needy(9, at(-434, -360), [120, 130], standing('old', art.inked(icon('cat', 104))), standing('rich', art.luckyCat().sized(170)));

/**
 * Kept apart because the node shows it and props.faces needs the very same Sprite to change its
 * picture.
 */
const face = component(Sprite, { picture: art.sadFace() });
/**
 * The face lies over the body and the arms with the book over both. The rich figure brings a face
 * of its own.
 */
const scholar = needy(
  10,
  at(-52, -330, { scale: 0.74 }),
  [130, 330],
  standing('old', art.poorBody(), node('face', { anchorY: 0 }, face), standing('arms', art.poorArms())),
  standing('rich', art.rich()),
);

/** One lies on another, so that the pile never seems to shrink. */
const ingotsNode = node(
  'ingotsNode',
  at(92, -416),
  Array.from({ length: 10 }, (_, i) => picture(`ingot${i}`, ingot(82), at(0, 40), node('TouchNode', at(0, -34, { width: 176, height: 136 })))),
);

/**
 * Drawn once and used for both the washed and the coloured landscape.
 */
const [left, right] = art.landscape();
/**
 * The halves are 530 wide and centred at -265 and 265, so they meet at 0. Without a third argument
 * the pictures keep their colours.
 */
const landscape = (name: string, place: Place, ink: (shown: Picture) => Picture = (shown) => shown): NodeDef =>
  node(name, place, picture('left', ink(left), at(-art.WIDTH / 4, 0)), picture('right', ink(right), at(art.WIDTH / 4, 0)));
/**
 * Inactive as well as transparent: the controller has to activate it before the opacity can show.
 */
const colours = landscape('colours', { active: false, opacity: 0 });

const [inkTable, brownTable] = art.tables();
/**
 * A child of the inked table with the same anchor, so the two coincide wherever the table is put.
 */
const tableColours = picture('colours', brownTable, { active: false, opacity: 0, anchorY: 0.92 });
const table = picture('table', inkTable, at(292, -178, { anchorY: 0.92 }), tableColours);
/**
 * The order is the order of drawing: both landscapes first, the shadow before the scholar, the
 * pile before the loose ingots, and the bubble over everything.
 */
const { scrollView, contents } = panorama(
  art.WIDTH,
  landscape('ink', {}, art.washed),
  colours,
  house,
  tree,
  boat,
  donkey,
  chair,
  table,
  lamp,
  bowl,
  kitten,
  shoes,
  picture('shadow', shadow(130), at(-52, -328)),
  scholar,
  picture('pile', ingots(184), at(92, -420)),
  ingotsNode,
  dialogBubble(0, at(-30, -62, { width: 300 })),
);

const { count, countPlate } = spentCounter(ingot(44));
const party = moneyRain(ingot(100));

const music = bgm_316(4);

/**
 * The guide leads from the pile to the chair, which is in view before any swiping. The entries of
 * faces and moods belong together by position.
 */
export default template('316_lv_9', LevelCtrl_316_9, {
  music: music.name,
  sounds: [music, ...Object.values(AudioConfig_316), ...voicesOf(Object.values(lines), ['man'])],
  guide: { from: { x: 92, y: -380 }, to: { x: -226, y: -80 }, hint: '把元宝拖过去，\n左右滑滑', hintAt: { x: -134, y: -446 } },
  later: [colours, party],
  nodes: [component(DialogSys_316), count, contents, countPlate, party],
  props: {
    input: null,
    scrollView,
    pile: ingotsNode,
    count,
    words: lines,
    faces: [face],
    moods: [art.poorFaces()],
    colours: [colours, tableColours],
    table,
    party,
  },
});

export { help } from './help';

/*
 * Builds the home of a couple with ten banknotes to spend, and hands its nodes to the controller.
 * The places to spend on are named `1` to `10` and hold an old and a rich look; the same numbers
 * key the spoken lines and the drop targets in play. The pieces are constants because `panorama`
 * sets them in drawing order, while the props pass some of the very same objects to the
 * controller.
 */
import { outlined, picture, text } from '../../art/nodes';
import { HORIZON } from '../../art/places';
import { pointer } from '../../art/pointer';
import { bubble, shadow } from '../../art/shapes';
import { banknote, flyingMoney } from '../../art/things/treasure';
import { at, component, node, Polygon, Sprite } from '../../engine';
import { AudioConfig_316 } from '../toolkit/316/config/316_AudioConfig';
import { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { Guide_316 } from '../toolkit/316/utils/316_Guide';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { moneyRain, needy, panorama, spentCounter, standing } from '../toolkit/families/piles/template';
import { template } from '../toolkit/frame';
import { TokenItem } from '../toolkit/tokens';
import { LevelCtrl_316_11 } from './316_11_LevelCtrl';
import * as art from './art';
import { lines } from './lines';

const wall = node(
  '1',
  at(0, HORIZON),
  component(TokenItem, { effectType: 'fill' }),
  standing('old', art.poorWall()),
  standing('rich', art.richWall()),
  node('rect', { y: 290, width: art.WIDTH, height: 520 }),
);

/** The whole floor but the place of the pile: what falls there only goes back. */
const aroundPile = (
  [
    [-480, 0],
    [480, 0],
    [480, -420],
    [110, -420],
    [110, -290],
    [-110, -290],
    [-110, -420],
    [-480, -420],
  ] as const
).map(([x, y]) => ({ x, y }));
/**
 * Both pictures hang from the horizon by their upper edge. The polygon is measured from there too:
 * it reaches down to -420, with a notch 220 wide and 130 high at the bottom for the pile.
 */
const floor = node(
  '7',
  at(0, HORIZON),
  component(TokenItem, { effectType: 'fill' }),
  picture('old', art.poorFloor(), { anchorY: 1 }),
  picture('rich', art.richFloor(), { anchorY: 1 }),
  node('rect', {}, component(Polygon, { points: aroundPile })),
);

const television = needy(2, at(350, -112), [180, 150], standing('old', art.snowyTelevision().sized(180)), standing('rich', art.cinema().sized(250)));
const sofa = needy(3, at(-346, -150), [240, 130], standing('old', art.tornSofa().sized(250)), standing('rich', art.newSofa().sized(260)));
const fan = needy(4, at(190, -130), [100, 160], standing('old', art.oldFan().sized(110)), standing('rich', art.butler().sized(170)));
const phone = needy(5, at(376, -276), [80, 100], standing('old', art.oldPhone()), standing('rich', art.newPhone().sized(84)));
const noodles = needy(6, at(268, -276), [90, 100], standing('old', art.noodles()), standing('rich', art.feast().sized(150)));
const bicycle = needy(8, at(-350, -376), [190, 140], standing('old', art.oldBicycle()), standing('rich', art.sportsCar()));

/**
 * Kept apart from its node because the same component goes into the old body and into `faces`,
 * where the controller gets hold of it.
 */
const wifeFace = component(Sprite, { picture: art.wife.head('sad') });
const husbandFace = component(Sprite, { picture: art.husband.head('bored') });
/**
 * The arms come after the face, so they lie over it. The rich look is one picture without a face
 * node of its own.
 */
const wife = needy(
  9,
  at(-92, -336, { scale: 0.74 }),
  [120, 320],
  standing('old', art.patchedBody(art.wife), node('face', { anchorY: 0 }, wifeFace), standing('arms', art.wife.arms('holding'))),
  standing('rich', art.chairwoman()),
);
const husband = needy(
  10,
  at(84, -336, { scale: 0.74 }),
  [120, 320],
  standing('old', art.patchedBody(art.husband), node('face', { anchorY: 0 }, husbandFace), standing('arms', art.husband.arms('holding'))),
  standing('rich', art.magnate()),
);

/**
 * Each note lies 6 higher than the one before and is shifted and turned a little by its index:
 * note 0 is at (-8, -28) turned by -9, note 4 at (0, -4) turned by 9.
 */
const moneyPile = node(
  'moneyPile',
  at(0, -440),
  Array.from({ length: 10 }, (_, i) =>
    picture(
      `note${i}`,
      banknote(132),
      at((i % 3) * 8 - 8, i * 6 - 28, { angle: ((i * 5) % 7) * 3 - 9 }),
      node('TouchNode', { width: 160, height: 90 }),
    ),
  ),
);

const guideNode = node(
  'guideNode',
  { active: false },
  outlined('hint', '把钱花掉，\n左右滑滑', 34, at(196, -440)),
  pointer('finger', at(0, -416), 110, component(Guide_316, { endPos: { x: -330, y: -90 }, moveSpeed: 420 })),
);

/**
 * Stands in the panorama between wall and floor and moves with it, while the verdict is a top node
 * of its own.
 */
const landlord = picture('landlord', art.landlord(), at(0, 186, { active: false }));
const verdict = node(
  'verdict',
  at(0, 186, { active: false }),
  picture('words', bubble(226, 124, 0.12), at(150, 104), text('said', '装修不错，\n房租翻倍！', 32, at(0, 13, { color: 0x4a2b14 }))),
);

/**
 * Later nodes cover earlier ones: the table must come before the phone and noodles that lie on it,
 * and each shadow before its person.
 */
const { contents } = panorama(
  art.WIDTH,
  wall,
  landlord,
  floor,
  sofa,
  television,
  fan,
  picture('table', art.lowTable(), at(334, -276, { anchorY: 0.92 })),
  phone,
  noodles,
  bicycle,
  picture('shadow1', shadow(130), at(-92, -334)),
  wife,
  picture('shadow2', shadow(130), at(84, -334)),
  husband,
  moneyPile,
  guideNode,
  dialogBubble(0, at(-84, -56, { width: 300 })),
  dialogBubble(1, at(84, -56, { width: 300 })),
);

const { count, countPlate } = spentCounter(flyingMoney(56));

const party = moneyRain(banknote(100));

/**
 * `faces`, `moods` and `couple` all put the wife first, as the speaker numbers in the lines do, so
 * reorder them only together.
 */
export default template('316_lv_11', LevelCtrl_316_11, {
  sounds: [...Object.values(AudioConfig_316), ...voicesOf(Object.values(lines))],
  later: [landlord, verdict, party],
  nodes: [component(DialogSys_316), count, contents, countPlate, party, verdict],
  props: {
    input: null,
    pile: moneyPile,
    words: lines,
    faces: [wifeFace, husbandFace],
    moods: [art.facesOf(art.wife), art.facesOf(art.husband)],
    count,
    guideNode,
    couple: [wife, husband],
    landlord,
    verdict,
    party,
  },
});

export { help } from './help';

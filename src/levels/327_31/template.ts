/*
 * Builds the stage of the guard's hut and hands the controller the nodes it works with. The two
 * visitors are stacks of layers with numbered spots among them, and those numbers tie together the
 * spots, the lines, the files and the record icons. What is seen outside the window is placed by
 * VIEW, while the hut, the desk and the popups come later in the list and so lie in front.
 */
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { block, outlined, picture, text } from '../../art/nodes';
import { rays } from '../../art/panels';
import { flames } from '../../art/things/fire';
import { breathing, forever } from '../../art/things/moving';
import { at, Clips, component, node } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { filePopup, residentFile } from '../toolkit/families/guards/FilePopup';
import {
  closeUp,
  decisions,
  faces,
  fright,
  guardian,
  guides,
  intruders,
  layer,
  on,
  postSounds,
  records,
  SIZE,
  spot,
} from '../toolkit/families/guards/template';
import { template } from '../toolkit/frame';
import { hidden } from '../toolkit/scene';
import * as art from './art';
import { visitors } from './lines';
import { lv327_31_LevelCtrl } from './lv327_31_LevelCtrl';

/**
 * The window opening, with its centre and size. Night, snow, dawn, shutter and fire are all placed
 * by it, so they move along if the opening changes.
 */
const { VIEW } = art;

/**
 * Positions are in the drawing's own coordinates, where y grows downwards: eyes at 132, teeth at
 * 170, neck at 205, badge at 262. A number may occur twice, so either eye counts as find 2 and
 * either hand as find 5. The gauze comes after spot 4 because it has to lie on top of it until it
 * is uncovered.
 */
const cuihua = node(
  'cuihua',
  { active: false },
  layer('body', art.cuihuasBody()),
  faces(art.cuihuasFaces()),
  layer('arms', art.cuihuasArms()),
  spot(4, 130, 205, 64, 34),
  layer('cuihua-bozishajin', art.gauze(), [130, 231]),
  spot(1, 112, 262, 44, 56),
  spot(2, 103, 132, 40),
  spot(2, 157, 132, 40),
  spot(3, 130, 170, 56, 34),
  spot(5, 22, 160, 82, 88),
  spot(5, 238, 160, 82, 88),
);

/**
 * Order matters among the spots. The wide spot 2 on the face reaches from x 63 to 197, so the eye,
 * the glasses and the ears are listed after it; otherwise a tap on them would count as green skin.
 * The tail comes first to stay behind the body, and its anchor near one corner makes it wag from
 * the root.
 */
const tiezhu = node(
  'tiezhu',
  { active: false },
  picture(
    'tail',
    art.tail().sized(86 * SIZE),
    { ...on(96, 290), anchorX: 0.94, anchorY: 0.1 },
    forever(1.1, { angle: [-5, 9, -5] }, { easing: 'sineInOut' }),
  ),
  layer('body', art.tiezhusBody()),
  faces(art.tiezhusFaces()),
  layer('arms', art.tiezhusArms()),
  layer('tiezhu-duyan', art.singleEye(), [130, 147]),
  layer('tiezhu-jingp', art.lens(), [130, 147]),
  layer('tiezhu-guishou1', art.mitten(), [228, 170]),
  hidden(layer('tiezhu-guishou2', art.ghostHand(), [228, 166])),
  spot(2, 130, 146, 134, 152),
  spot(2, 84, 256, 40, 60),
  spot(2, 200, 226, 48),
  spot(1, 130, 147, 66, 54),
  layer('tiezhu-jingk', art.glassesFrame(), [130, 147]),
  spot(3, 46, 126, 54, 66),
  spot(3, 214, 126, 54, 66),
  spot(4, 54, 232, 56, 88),
  spot(5, 228, 168, 66, 76),
);

/**
 * The visitors stand in the same order as in the lines, and the clip names are the ones the
 * controller builds from roleIndex + 1.
 */
const roles = node(
  'roles',
  {},
  cuihua,
  tiezhu,
  intruders([
    { clip: 'fail_1', shown: art.headless().sized(860), y: 40, words: '大爷，帮我扶下头！' },
    { clip: 'fail_2', shown: art.scrubber().sized(690), y: -150, words: '来，给你搓个澡！' },
  ]),
);

/**
 * Draws nothing; it only marks a place for the controller, slightly left of the middle of the
 * window.
 */
const aisle = node('aisle', at(VIEW.x - 8, 0));

/**
 * Stays hidden until the controller turns it on after the second visitor is gone. It lies over the
 * night and the snow but behind the hut, so dawn shows through the window.
 */
const morning = node(
  'morning',
  at(VIEW.x, VIEW.y, { active: false }),
  block('dawn', 0xffc98a, VIEW.width, VIEW.height),
  picture('sun', rays(520, '#fff6c4'), at(0, 60), forever(12, { angle: [0, 360] })),
  picture('cuihua', art.waitress().sized(330), at(-90, -80), breathing()),
  picture('tiezhu', art.realTiezhu().sized(330), at(100, -80), breathing()),
  outlined('words', '大爷，吃饺子！', 40, at(0, 200)),
);

/**
 * Waits one window height above the opening. The wrap width of 50 leaves room for a single
 * character of size 44, so the words run downwards.
 */
const shutter = picture(
  'shutter',
  art.shutter(),
  at(VIEW.x, VIEW.y + VIEW.height),
  text('words', '恕不接待', 44, at(0, 16, { color: 0xc4202c }), { wrapWidth: 50 }),
);
/**
 * The periods are 0.4, 0.47, 0.54 and 0.61 seconds, which keeps the four flames from flickering in
 * step.
 */
const fire = node(
  'fire',
  at(VIEW.x, -120, { active: false }),
  [-150, -50, 50, 150].map((x, i) => picture(`flame${i}`, flames().sized(150), at(x, 0), forever(0.4 + i * 0.07, { scaleY: [1, 1.25, 0.9, 1] }))),
);
const cry = outlined('cry', '嗷——！', 70, at(VIEW.x, 300, { active: false, angle: 8 }));
/**
 * Times are fractions of the 3.6 seconds, and positions are offsets from where the shutter rests.
 * It drops by 0.06 (about 0.2 seconds), bounces by 14, is shaken sideways between 0.16 and 0.4,
 * and is up again at 0.67. Fire and cry switch off at 0.5, before it starts to rise at 0.57. Two
 * keys at the same time make a hard switch instead of a blend.
 */
const window = node(
  'window',
  {},
  component(Clips, {
    clips: [
      {
        name: 'close',
        length: 3.6,
        tracks: [
          {
            node: shutter,
            key: 'y',
            values: [0, -VIEW.height, -VIEW.height + 14, -VIEW.height, -VIEW.height, 0, 0],
            times: [0, 0.06, 0.08, 0.1, 0.57, 0.67, 1],
          },
          { node: shutter, key: 'x', values: [0, 0, 7, -7, 6, -6, 5, 0, 0], times: [0, 0.16, 0.2, 0.24, 0.28, 0.32, 0.36, 0.4, 1] },
          { node: fire, key: 'active', values: [0, 0, 1, 1, 0], times: [0, 0.1, 0.1, 0.5, 0.5] },
          { node: cry, key: 'active', values: [0, 0, 1, 1, 0], times: [0, 0.14, 0.14, 0.5, 0.5] },
        ],
      },
    ],
  }),
  shutter,
  fire,
  cry,
);

/**
 * Shared by the pile of folders and the guide, so that the guide keeps pointing at the pile.
 */
const filesAt = { x: 268, y: -252 };
/**
 * Both folders lie in one place and the later one is on top, hence the reverse order: the first
 * visitor's folder is the one seen.
 */
const file = node(
  'file',
  filesAt,
  ['铁柱', '翠花'].map((name) => picture(name, icon('file-folder', 120), {}, text('name', name, 28, at(0, -12)))),
);

/**
 * The pages follow the order of the visitors. The features are what the finds contradict: small
 * even teeth against find 3, an unscarred neck against find 4. The second file says nothing of a
 * tail, and its note that he never wears gloves speaks against the mitten.
 */
const { popup: files, opens: filePopupCom } = filePopup('filePopup', [
  residentFile({
    photo: art.realCuihua(),
    about: ['姓名：翠花', '职业：饺子馆服务员', '备注：嗓门大，胆子小，见着耗子能上房'],
    features: ['一双黑亮的杏仁眼', '牙齿小小的，齐齐的', '脖子又细又白，没伤没疤', '指甲剪得短，好包饺子'],
  }),
  residentFile({
    photo: art.realTiezhu(),
    about: ['姓名：铁柱', '职业：澡堂搓澡师傅', '备注：从不戴手套，说那样搓不干净'],
    features: ['浓眉毛，两只大眼睛', '皮肤晒得黑里透红', '耳朵又圆又厚，有福气', '一双大手，肉乎乎的'],
  }),
]);
/**
 * Contradicts the file on purpose of play: the file says dumpling house waitress, the badge names
 * an office of the underworld.
 */
const badge = picture(
  'badge',
  art.card(),
  {},
  text('firm', '地府·勾魂科', 50, at(0, 192, { color: 0xffe2a0 })),
  text('name', '翠花（实习）', 44, at(0, -96)),
  text('number', '工号：4444', 34, at(-20, -152)),
  text('hours', '上班：半夜到鸡叫', 34, at(-20, -200)),
  text('result', '本月业绩：0', 34, at(-20, -248)),
  text('stamp', '保真', 40, at(146, -26, { color: 0xd8353a, angle: 14 })),
);
/**
 * A popup of its own with a single page, which the controller opens before the badge counts as
 * found.
 */
const { popup: card, opens: cardPopup } = filePopup('cardPopup', [badge]);

/**
 * Flat pictures of the visitors to cut the icons from, using the first face. The gauze is not
 * among the layers, so the close-up of the neck is not covered by it.
 */
const [cuihuaWhole, tiezhuWhole] = [
  layered(art.cuihuasBody(), art.cuihuasFaces()[0], art.cuihuasArms()),
  layered(art.tiezhusBody(), art.tiezhusFaces()[0], art.tiezhusArms()),
];
/**
 * Each row is in find order, so the third icon belongs to find 3. Eye, tail and ghost hand use
 * their own drawings, because they are separate layers and missing from the flat picture.
 */
const bottomIcon = records(
  -404,
  [
    [closeUp(cuihuaWhole, 112, 262, 50), '工牌'],
    [closeUp(cuihuaWhole, 103, 132, 42), '红眼睛'],
    [closeUp(cuihuaWhole, 130, 168, 46), '尖牙'],
    [closeUp(cuihuaWhole, 130, 206, 46), '缝线'],
    [closeUp(cuihuaWhole, 230, 172, 56), '长指甲'],
  ],
  [
    [art.singleEye(), '独眼'],
    [closeUp(tiezhuWhole, 78, 250, 40), '绿皮肤'],
    [closeUp(tiezhuWhole, 46, 128, 66), '尖耳朵'],
    [art.tail(), '尾巴'],
    [art.ghostHand(), '鬼手'],
  ],
);
const btns = decisions(-404);
/** The badge does not look like a dumpling house's. */
const guideNodes = guides(filesAt, { x: 72, y: -128 });

const guard = guardian(art.guard, { x: -236, y: -60 });

const over = fright(art.cuihuasFright(), art.tiezhusFright());

/**
 * The names in props have to match the controller's fields, such as cardPopup and morning. For the
 * voices, index 0 gives the woman and index 1 the man, so swapping the visitors would swap their
 * voices.
 */
export default template('327_lv_31', lv327_31_LevelCtrl, {
  sounds: [
    ...postSounds,
    ...visitors.flatMap(({ greeting, finds }, i) => voicesOf([greeting, ...finds.flat()], [i ? 'man' : 'woman'])),
    clip('327_30_ef_incineration', fx.fire(2)),
  ],
  nodes: [
    component(DialogSys, { overtakenEnd: true }),
    picture('night', art.night(), VIEW),
    picture('snow', art.snow(), at(VIEW.x, VIEW.y + VIEW.height / 2), forever(9, { y: [0, -VIEW.height] })),
    morning,
    aisle,
    window,
    picture('hut', art.hut()),
    picture('lamplight', art.lamplight().sized(760), at(-235, 240)),
    picture('lamp', art.lamp(), at(-235, 392), forever(3, { angle: [-3, 3, -3] }, { easing: 'sineInOut' })),
    guard,
    picture('desk', art.desk(), at(0, -540)),
    picture('notebook', art.notebook(), at(60, -272, { angle: 4 }), component(Alive)),
    picture('mug', art.mug(), at(-306, -216), component(Alive)),
    picture('cat', icon('cat', 110), at(-196, -206), breathing(), component(Alive)),
    file,
    bottomIcon,
    btns,
    guideNodes,
    roles,
    node('bubbles', {}, dialogBubble(0, at(60, 312, { width: 380 })), dialogBubble(1, at(-236, 112, { width: 236 }))),
    files,
    card,
    over,
  ],
  props: {
    roles,
    aisle,
    window,
    file,
    filePopup: filePopupCom,
    cardPopup,
    over,
    btns,
    guideNodes,
    bottomIcon,
    guard,
    morning,
  },
});

export { help } from './help';

/*
 * Builds the scene of the level: three visitors with their spots and covers, the gate with its
 * lightning, the residents' files, the records of the finds and the sounds. The visitors stand in
 * one order throughout, so an index means the same one in the roles, the files, the records and
 * the frights. Nodes are listed from back to front. The props at the end hand the level class the
 * nodes it switches and animates, and it finds the parts of a visitor by their names.
 */
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { block, outlined, picture, text } from '../../art/nodes';
import { breathing, forever } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node } from '../../engine';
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
  postSounds,
  records,
  spot,
} from '../toolkit/families/guards/template';
import { template } from '../toolkit/frame';
import { hidden } from '../toolkit/scene';
import * as art from './art';
import { visitors } from './lines';
import { lv327_30_LevelCtrl } from './lv327_30_LevelCtrl';

const { VIEW } = art;

/**
 * The tail comes first and so lies behind the body. Spot 3 stands before the mask, which lies on
 * it until it is taken off. Two spots with one number are the two halves of one find, here both
 * eyes and both ears.
 */
const xiaomei = node(
  'xiaomei',
  { active: false },
  layer('tail', art.brush(), [60, 236], forever(1.2, { angle: [-5, 6, -5] }, { easing: 'sineInOut' })),
  layer('body', art.xiaomeisBody()),
  faces(art.xiaomeisFaces()),
  layer('arms', art.xiaomeisArms()),
  spot(3, 130, 178, 116, 50),
  layer('xiaomei-kouzhang', art.mask(), [130, 177]),
  spot(1, 103, 145, 40),
  spot(1, 157, 145, 40),
  spot(2, 98, 42, 50, 54),
  spot(2, 162, 42, 50, 54),
  spot(4, 230, 170, 62),
  spot(5, 40, 226, 62, 120),
);

/**
 * The level class looks these parts up by name. Taking away 'tiechui-1', the parcel, shows
 * 'tiechui-2', the hammer, in the same place. When he is sent away, 'shou1' and the hammer give
 * way to 'shou2-1' and 'angry', and 0.2 later 'shou2-2' is swapped for 'shou2-3'. These two must
 * stay children of 'shou2-1', since they are asked for by that path.
 */
const dazhuang = node(
  'dazhuang',
  { active: false },
  layer('body', art.dazhuangsBody()),
  faces(art.dazhuangsFaces()),
  hidden(layer('angry', art.dazhuangAngry())),
  layer('shou1', art.resting()),
  hidden(layer('tiechui-2', art.hammer(), [52, 294])),
  spot(5, 52, 290, 72, 140),
  layer('tiechui-1', art.parcel(), [52, 294]),
  spot(1, 102, 113, 48, 36),
  layer('dazhuang-gaoyaotie', art.plaster(), [102, 113]),
  spot(2, 103, 160, 48, 34),
  spot(2, 157, 160, 48, 34),
  spot(3, 176, 172, 40, 40),
  spot(4, 108, 278, 56, 50),
  spot(4, 107, 332, 36, 36),
  hidden(node('shou2-1', {}, layer('shou2-2', art.swinging()), hidden(layer('shou2-3', art.struck())))),
);

/**
 * The skirt lies over spot 4, where the feet should be, and is simply hidden when uncovered.
 * Either hand serves for spot 5.
 */
const apiao = node(
  'apiao',
  { active: false },
  layer('body', art.apiaosBody()),
  faces(art.apiaosFaces()),
  layer('arms', art.apiaosArms()),
  spot(4, 130, 338, 100, 66),
  layer('apiao-yifu', art.skirt(), [130, 326]),
  spot(1, 130, 84, 164, 84),
  spot(2, 103, 147, 40),
  spot(2, 157, 147, 40),
  spot(3, 130, 214, 40, 66),
  spot(5, 30, 170, 60),
  spot(5, 230, 170, 60),
);

/**
 * The failure clip is named after the visitor's index plus one: the third, index 2, plays
 * 'fail_3'. There is no 'fail_2', because the second lives here and breaks the window instead.
 */
const roles = node(
  'roles',
  {},
  xiaomei,
  dazhuang,
  apiao,
  intruders([
    { clip: 'fail_1', shown: art.glutton().sized(690), y: -150, words: '管家，你蘸什么酱？' },
    { clip: 'fail_3', shown: art.floating().sized(690), y: -60, words: '今晚我睡你床底～' },
  ]),
);
const aisle = node('aisle', at(VIEW.x, 40));

/**
 * Hidden until the last visitor is gone. It comes after the storm and the lightning and before the
 * gate, so it covers the weather yet stays behind the wings.
 */
const calm = node('calm', at(VIEW.x, 60, { active: false }), picture('sky', art.clearSky()), picture('moon', icon('full-moon', 130), at(110, 210)));
/** They come in through the gate as soon as it opens. */
const ladies = node(
  'ladies',
  at(VIEW.x, -248, { active: false }),
  component(Clips, {
    playOnLoad: true,
    clips: [
      {
        name: 'enter',
        length: 1.3,
        tracks: [
          { key: 'opacity', values: [0, 0, 255, 255], times: [0, 0.25, 0.35, 1] },
          { key: 'y', values: [200, 200, 0], times: [0, 0.35, 1], easing: 'sineInOut' },
          { key: 'scale', values: [0.8, 0.8, 1], times: [0, 0.35, 1] },
        ],
      },
    ],
  }),
  picture('xiaomei', art.realXiaomei().sized(350), at(-96, 0), breathing()),
  picture('apiao', art.realApiao().sized(350), at(96, 0), breathing()),
);

/** Folded back at first. */
const FOLDED = 0.08;
/**
 * Each wing hangs by its outer edge, as anchorX 0 puts the origin there. The left one (side -1)
 * has scaleX 0.08 and reaches to the right; the right one has -0.08, which mirrors it and makes it
 * reach to the left.
 */
const wings: readonly NodeDef[] = [-1, 1].map((side) =>
  picture(`wing${side}`, art.wing(), at(VIEW.x + (side * VIEW.width) / 2, 40, { anchorX: 0, scaleX: -side * FOLDED })),
);
const bolt = picture('bolt', art.bolt().sized(260), at(VIEW.x, 110, { active: false }));
/**
 * Big enough to cover the screen. The clips of the window drive it, but it stands near the end of
 * the scene's nodes so that it also whitens the visitors.
 */
const flash = block('flash', 0xfff6c4, 4000, 4000, { opacity: 0 });
const cry = outlined('cry', '焦了——！', 70, at(VIEW.x, 300, { active: false, angle: 8 }));
/**
 * Not a child of the window either: it lies above the roles, as the glass is in front of them. The
 * 'break' clip switches it on and has no key that switches it off.
 */
const cracks = picture('cracks', art.cracks(), at(0, 0, { active: false }));
/**
 * The values multiply a wing's own scaleX, so one track serves both: 0.08 times 12.5 is 1, fully
 * shut, and the mirrored wing gets -1. Times are fractions of the clip: of 3.5 seconds, the wings
 * are shut from 0.28 to about 2 and open again at 2.45.
 */
const swing = { key: 'scaleX', values: [1, 1 / FOLDED, 1 / FOLDED, 1, 1], times: [0, 0.08, 0.57, 0.7, 1] } as const;
/**
 * In 'close' the bolt, the flashes and the cry fall between the shutting and the opening of the
 * wings: the first strike comes at 0.14, after they meet at 0.08, and the cry ends at 0.55, before
 * they part at 0.57. The level class waits for 'break' to end before it goes on to the scare.
 */
const window = node(
  'window',
  {},
  component(Clips, {
    clips: [
      {
        name: 'close',
        length: 3.5,
        tracks: [
          ...wings.map((node) => ({ node, ...swing })),
          { node: bolt, key: 'active', values: [0, 0, 1, 0, 1, 0], times: [0, 0.14, 0.14, 0.24, 0.28, 0.42] },
          { node: flash, key: 'opacity', values: [0, 0, 230, 0, 200, 0, 0], times: [0, 0.13, 0.15, 0.22, 0.29, 0.36, 1] },
          { node: cry, key: 'active', values: [0, 0, 1, 1, 0], times: [0, 0.2, 0.2, 0.55, 0.55] },
        ],
      },
      {
        name: 'break',
        length: 0.8,
        tracks: [
          { node: cracks, key: 'active', values: [1] },
          { node: cracks, key: 'scale', values: [0.6, 1, 1], times: [0, 0.15, 1] },
          { node: flash, key: 'opacity', values: [160, 0] },
        ],
      },
    ],
  }),
  wings,
  bolt,
  cry,
);

/**
 * Shared by the folders, the guide and, for its x, the letter box, so that they move together.
 */
const filesAt = { x: -302, y: -258 };
/**
 * Listed from the last visitor to the first, because later pictures lie on top: the folder of 小美,
 * who comes first, is uppermost.
 */
const file = node(
  'file',
  filesAt,
  ['阿飘', '大壮', '小美'].map((name) => picture(name, icon('file-folder', 108), {}, text('name', name, 28, at(0, -12)))),
);
/**
 * Two things come back: the popup goes among the nodes, its opener into the props. The pages
 * follow the order of the visitors. What they say of the face and the habits is what the finds are
 * held against; the second page also tells of the glass he breaks when wronged.
 */
const { popup: files, opens: filePopupCom } = filePopup('filePopup', [
  residentFile({
    photo: art.realXiaomei(),
    about: ['姓名：小美', '职业：美食主播', '备注：饭量很小，一颗葡萄分三口'],
    features: ['眼睛又黑又亮', '耳朵小小的，贴着脸', '樱桃小嘴', '指甲修得短短的'],
  }),
  residentFile({
    photo: art.realDazhuang(),
    about: ['姓名：大壮', '职业：装修队长，专管砸墙', '备注：下班像逃难，受了冤枉爱砸玻璃'],
    features: ['寸头，络腮胡', '肚子圆，肩膀宽', '黄衬衫配蓝背带裤', '眼睛又圆又大'],
  }),
  residentFile({
    photo: art.realApiao(),
    about: ['姓名：阿飘', '职业：广场舞领队', '备注：爱吐槽，从不吐舌头'],
    features: ['头发蓬松干爽', '眼珠黑溜溜的', '一双大脚，踩点很准', '指甲粉嫩嫩的'],
  }),
]);

/**
 * Body, first face and arms in one picture, for the close-ups to be cut from. Covers are left out,
 * so the records show what was beneath them.
 */
const wholes = [
  layered(art.xiaomeisBody(), art.xiaomeisFaces()[0], art.xiaomeisArms()),
  layered(art.dazhuangsBody(), art.dazhuangsFaces()[0]),
  layered(art.apiaosBody(), art.apiaosFaces()[0], art.apiaosArms()),
] as const;
/**
 * One list for each visitor, its five entries in the order of the finds. A close-up takes the
 * middle and the size of the cut in the figure's own measures, near those of the spot: the red eye
 * is at 103, 145 in both. The tail and the hammer are not part of the whole figures and are drawn
 * by themselves.
 */
const bottomIcon = records(
  -414,
  [
    [closeUp(wholes[0], 103, 145, 42), '红眼睛'],
    [closeUp(wholes[0], 98, 44, 60), '尖耳朵'],
    [closeUp(wholes[0], 130, 178, 96), '大嘴'],
    [closeUp(wholes[0], 230, 170, 58), '长指甲'],
    [art.brush(), '尾巴'],
  ],
  [
    [closeUp(wholes[1], 102, 113, 48), '淤青'],
    [closeUp(wholes[1], 103, 156, 48), '黑眼圈'],
    [closeUp(wholes[1], 174, 170, 46), '脸上的灰'],
    [closeUp(wholes[1], 108, 278, 56), '破衣服'],
    [art.hammer(), '铁锤'],
  ],
  [
    [closeUp(wholes[2], 186, 96, 66), '湿头发'],
    [closeUp(wholes[2], 103, 147, 44), '白眼珠'],
    [closeUp(wholes[2], 130, 212, 62), '长舌头'],
    [closeUp(wholes[2], 130, 334, 80), '没有脚'],
    [closeUp(wholes[2], 230, 170, 58), '黑指甲'],
  ],
);
const btns = decisions(-414);
const guideNodes = guides(filesAt, { x: VIEW.x, y: -196 });
const guard = guardian(art.butler, { x: 262, y: -86 });
/**
 * The butler has two bubbles here: number 1 for his remarks and number 2, which does not hide, for
 * the welcome.
 */
const butlersMouth = at(250, 124, { width: 236 });
/**
 * Falls 1700 in 1.6 seconds, from 850 to -850, and starts again at the top. The jump goes unseen
 * only if the drawing looks the same 1700 further down.
 */
const rain = picture('rain', art.rain(), at(0, 850), forever(1.6, { y: [0, -1700] }));
const over = fright(art.xiaomeisFright(), art.dazhuangsFright(), art.apiaosFright());

/**
 * The order of the nodes is the order of painting: the pillars hide the ends of the wings, the
 * flash covers the roles, and the bubbles, the files and the fright lie above the flash. The names
 * in the props have to match the fields of the level class, such as `calm`, `ladies` and `rain`.
 */
export default template('327_lv_30', lv327_30_LevelCtrl, {
  sounds: [
    ...postSounds,
    ...visitors.flatMap(({ greeting, finds }, i) => voicesOf([greeting, ...finds.flat()], [i === 1 ? 'man' : 'woman'])),
    clip('300_ef_glassBreak', fx.glass()),
    clip('327_30_ef_incineration', fx.thunder(2)),
  ],
  nodes: [
    component(DialogSys, { overtakenEnd: true }),
    picture('storm', art.storm()),
    picture(
      'lightning',
      art.bolt(),
      at(-190, 250),
      forever(5, { opacity: [0, 0, 255, 0, 200, 0, 0] }, { times: [0, 0.6, 0.61, 0.64, 0.65, 0.7, 1] }),
    ),
    calm,
    aisle,
    window,
    picture('pillars', art.pillars()),
    picture('letterBox', art.letterBox().sized(140), at(filesAt.x, -246), component(Alive)),
    guard,
    ladies,
    rain,
    file,
    bottomIcon,
    btns,
    guideNodes,
    roles,
    cracks,
    flash,
    node(
      'bubbles',
      {},
      dialogBubble(0, at(VIEW.x, 330, { width: 400 })),
      dialogBubble(1, butlersMouth),
      // What he says last stays.
      dialogBubble(2, butlersMouth, { autoHide: false }),
    ),
    files,
    over,
  ],
  props: { roles, aisle, window, file, filePopup: filePopupCom, over, btns, guideNodes, bottomIcon, guard, calm, ladies, rain },
});

export { help } from './help';

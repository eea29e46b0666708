/*
 * Assembles the level: layers the pictures into visitors, adds tap spots, clips, files and sounds,
 * and hands the tree to the controller. The controller reaches some nodes through props and others
 * by name, such as 'mouth' and 'daoshui', so both kinds of name must match it. Clip tracks point
 * at node objects, which is why animated parts are constants used both in a track and as a child.
 * Position tracks are offsets from where a node stands, and their times are fractions of the
 * clip's length.
 */
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { block, outlined, picture, text } from '../../art/nodes';
import { breathing, confettiRain, forever, once } from '../../art/things/moving';
import { at, Clips, type ComponentDef, component, type DefOf, type NodeDef, node, type Track } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { filePopup, residentFile } from '../toolkit/families/guards/FilePopup';
import { closeUp, decisions, faces, guardian, guides, layer, postSounds, records, spot } from '../toolkit/families/guards/template';
import { template } from '../toolkit/frame';
import { hidden } from '../toolkit/scene';
import * as art from './art';
import { reproach, visitors } from './lines';
import { lv619_LevelCtrl } from './lv619_LevelCtrl';

const { VIEW } = art;

/** Comes up to the guard, once let in by mistake. */
const visit = (words: NodeDef, ...tracks: readonly DefOf<Track>[]): ComponentDef<Clips> =>
  component(Clips, {
    clips: [
      {
        name: 'visit',
        length: 2.6,
        tracks: [
          { key: 'x', values: [0, -690, -690], times: [0, 0.35, 1], easing: 'sineOut' },
          { key: 'y', values: [0, -200, -200], times: [0, 0.35, 1] },
          { node: words, key: 'active', values: [0, 0, 1], times: [0, 0.35, 0.35] },
          ...tracks,
        ],
      },
    ],
  });
/**
 * Starts hidden; the visit clip turns it on at 0.35 of 2.6 seconds, when the visitor has come to a
 * halt.
 */
const said = (words: string): NodeDef => outlined('words', words, 42, at(0, 340, { active: false }));

const drink = layer('drink', art.drink(), [230, 152]);
/**
 * In the visit it jumps onto the guard: the visitor stops at -110 + 720 - 690 = -80, and 316
 * further is 236, the guard's x.
 */
const octopus = layer('octopus', art.octopus());
const introduction = said('它说，它喜欢你！');
/**
 * The upright beaker is invisible until the last hundredth, so only one is seen at a time. After
 * the clip the controller removes the tipped one and fades in the face beneath.
 */
const pour = component(Clips, {
  clips: [
    {
      name: 'pour',
      length: 1,
      tracks: [
        { node: drink, key: 'opacity', values: [0, 0, 255], times: [0, 0.99, 1] },
        { key: 'angle', values: [-12, 4, 0, 4, 0] },
      ],
    },
  ],
});
/**
 * The melted face lies over the faces and mouth but under the arms. The first number of a spot is
 * its find, in the order of the visitor's lines.
 */
const suit = node(
  'suit',
  { active: false },
  visit(
    introduction,
    { node: octopus, key: 'x', values: [0, 0, 316, 316], times: [0, 0.5, 0.7, 1], easing: 'sineInOut' },
    { node: octopus, key: 'y', values: [0, 0, 240, 128, 128], times: [0, 0.5, 0.6, 0.7, 1] },
  ),
  layer('body', art.suitsBody()),
  faces(art.suitsFaces()),
  hidden(layer('mouth', art.suitSpeaks())),
  hidden(layer('liusuanlian', art.melted())),
  layer('arms', art.suitsArms()),
  drink,
  octopus,
  hidden(layer('daoshui', art.pouring(), [164, 66], pour)),
  spot(1, 230, 154, 56, 78),
  spot(2, 130, 66, 120, 60),
  spot(3, 130, 274, 44, 44),
  spot(4, 130, 226, 68, 44),
  spot(5, 64, 260, 76, 66),
  introduction,
);

const request = said('来，看着我的眼睛……');
/**
 * Spots may share a number: either eye counts as find 3, and the hair and both sides as find 1.
 * The glasses come after the eye spots and so lie above them, and have to be taken off first.
 */
const yoga = node(
  'yoga',
  { active: false },
  visit(request),
  layer('body', art.yogasBody()),
  faces(art.yogasFaces()),
  hidden(layer('mouth', art.yogaSpeaks())),
  layer('arms', art.yogasArms()),
  spot(3, 103, 147, 42),
  spot(3, 157, 147, 42),
  layer('mojing', art.sunglasses(), [130, 147]),
  spot(1, 130, 54, 176, 132),
  spot(1, 60, 176, 56, 170),
  spot(1, 200, 176, 56, 170),
  spot(2, 220, 216, 60, 66),
  spot(4, 112, 270, 60, 50),
  spot(5, 130, 169, 50, 36),
  request,
);

const waving = layer('arms', art.pupilsArms());
/**
 * Hidden until the clip, which shows it and hides the waving arms; otherwise they would stick out
 * from behind.
 */
const rage = hidden(layer('rage', art.pupilAngry()));
/**
 * Her clip belongs to being turned away, so she has no visit. The controller plays a visitor's
 * clip without naming it, and each visitor has just one.
 */
const schoolgirl = node(
  'schoolgirl',
  { active: false },
  component(Clips, {
    clips: [
      {
        name: 'rage',
        length: 1.2,
        tracks: [
          { node: rage, key: 'active', values: [1] },
          { node: waving, key: 'active', values: [0] },
          { key: 'x', values: [0, 10, -10, 10, -10, 10, 0] },
          { key: 'y', values: [0, 0, 60, 0], times: [0, 0.7, 0.85, 1] },
        ],
      },
    ],
  }),
  layer('body', art.pupilsBody()),
  faces(art.pupilsFaces()),
  hidden(layer('mouth', art.pupilSpeaks())),
  waving,
  rage,
  spot(1, 157, 147, 54, 46),
  spot(2, 112, 270, 52, 46),
  spot(2, 152, 244, 38),
  spot(3, 74, 88, 50, 58),
  spot(4, 92, 168, 42, 38),
  spot(5, 130, 112, 90, 36),
);
/**
 * Stands late in the node list, in front of wall and desk. roleLeave moves a visitor here, who
 * then appears inside the guardhouse.
 */
const roles = node('roles', at(VIEW.x, 0), suit, yoga, schoolgirl);
/**
 * At the same x, but before the booth in the list, so whatever stands here is seen through the
 * opening.
 */
const aisle = node('aisle', at(VIEW.x, 0));

const onDuty = text('onDuty', '值班中', 60, at(0, 30, { color: 0x8fe07a }));
const nobody = text('nobody', '查无此人', 60, at(0, 30, { color: 0xff5a4c, active: false }));
/**
 * The two texts are children and travel with the shutter; the closing clip swaps one for the
 * other.
 */
const tiechuanghu = picture('tiechuanghu', art.shutter(), at(VIEW.x, VIEW.y), onDuty, nobody);
/**
 * Periods of 0.24, 0.29 and 0.34 seconds keep the three from flashing in step.
 */
const sparks = node(
  'sparks',
  at(VIEW.x, 0, { active: false }),
  [-150, 0, 150].map((x, i) =>
    picture(`spark${i}`, icon('high-voltage', 150), at(x, i % 2 ? -90 : 0), forever(0.24 + i * 0.05, { scale: [0.7, 1.2, 0.7] })),
  ),
);
const farewell = node(
  'farewell',
  at(VIEW.x + 120, 300, { active: false }),
  picture('star', sparkleMark(90), {}, forever(0.6, { scale: [0.4, 1.2, 0.4], angle: [0, 90] })),
  outlined('words', '我还会回来的……', 30, at(-110, -60)),
);
/**
 * The opening has raised the shutter from y 100 to 680, so an offset of -580 shuts it again. It is
 * down after 0.08 × 3.4 = 0.27 seconds, shakes amid sparks, and is up again at about 2 seconds,
 * when the farewell appears.
 */
const window = node(
  'window',
  {},
  component(Clips, {
    clips: [
      {
        name: 'guanmen',
        length: 3.4,
        tracks: [
          { node: onDuty, key: 'active', values: [0] },
          { node: nobody, key: 'active', values: [1] },
          { node: tiechuanghu, key: 'y', values: [0, -VIEW.height, -VIEW.height, 0, 0], times: [0, 0.08, 0.48, 0.58, 1] },
          { node: tiechuanghu, key: 'x', values: [0, 0, 8, -8, 8, -8, 8, 0, 0], times: [0, 0.12, 0.16, 0.2, 0.24, 0.28, 0.32, 0.36, 1] },
          { node: sparks, key: 'active', values: [0, 0, 1, 1, 0], times: [0, 0.1, 0.1, 0.42, 0.42] },
          { node: farewell, key: 'active', values: [0, 0, 1, 1, 0], times: [0, 0.6, 0.6, 0.99, 1] },
        ],
      },
    ],
  }),
  tiechuanghu,
  sparks,
  farewell,
);
/**
 * Fills the same opening as the shutter, and stays off until the resident has been wronged.
 */
const brokenGlass = picture('brokenGlass', art.brokenGlass(), at(VIEW.x, VIEW.y, { active: false }));

const filesAt = { x: -268, y: -252 };
/**
 * All three lie on one spot, so the last is on top: the names run against the order of the
 * visitors.
 */
const file = node(
  'file',
  filesAt,
  ['小雨', '丽丽', '王总'].map((name) => picture(name, icon('file-folder', 120), {}, text('name', name, 28, at(0, -12)))),
);
/**
 * In the order of the visitors. The features describe the real residents as drawn in the photos,
 * and are what the player compares.
 */
const { popup: files, opens: filePopupCom } = filePopup('filePopup', [
  residentFile({
    photo: art.realManager(),
    about: ['姓名：王总', '描述：银行经理，公文包很乖，从不咬人'],
    features: ['手里总拿一瓶白开水', '一头黑发，梳得油亮', '西装扣子一颗不少', '脖子上只系领带'],
  }),
  residentFile({
    photo: art.realTeacher(),
    about: ['姓名：丽丽', '描述：瑜伽老师，爱干净，衣服一天换三套'],
    features: ['黑长直，又滑又顺', '双臂匀称，伸得笔直', '圆圆的黑眼珠', '鼻子小巧'],
  }),
  residentFile({
    photo: art.realPupil(),
    about: ['姓名：小雨', '描述：高二学生，毛手毛脚，天天出状况'],
    features: ['扎两条马尾辫', '脸上有小雀斑', '嘴角边一颗痣', '书包上挂只小黄鸭'],
  }),
]);

/**
 * Flat versions of the visitors to cut icons from. The octopus is included as the hair to be
 * shown, while the sunglasses are left out so that the eyes can be seen.
 */
const wholes = [
  layered(art.suitsBody(), art.suitsFaces()[0], art.suitsArms(), art.octopus()),
  layered(art.yogasBody(), art.yogasFaces()[0], art.yogasArms()),
  layered(art.pupilsBody(), art.pupilsFaces()[0]),
] as const;
/**
 * One list for each visitor, with icons in the order of the finds. The close-ups are centred on or
 * near the spots, so they must follow when a detail moves.
 */
const bottomIcon = records(
  -404,
  [
    [art.drink(), '饮料'],
    [closeUp(wholes[0], 130, 70, 116), '头发'],
    [closeUp(wholes[0], 130, 270, 44), '西装'],
    [closeUp(wholes[0], 130, 228, 58), '链子'],
    [closeUp(wholes[0], 64, 260, 74), '包'],
  ],
  [
    [closeUp(wholes[1], 196, 150, 74), '脏辫'],
    [closeUp(wholes[1], 216, 216, 66), '手臂'],
    [closeUp(wholes[1], 103, 147, 44), '眼睛'],
    [closeUp(wholes[1], 112, 270, 58), '污渍'],
    [closeUp(wholes[1], 130, 168, 50), '鼻子'],
  ],
  [
    [closeUp(wholes[2], 157, 147, 56), '眼罩'],
    [closeUp(wholes[2], 112, 270, 52), '补丁'],
    [closeUp(wholes[2], 76, 90, 60), '发夹'],
    [closeUp(wholes[2], 92, 166, 44), '创可贴'],
    [closeUp(wholes[2], 130, 110, 80), '刘海'],
  ],
);
const btns = decisions(-404);
const guideNodes = guides(filesAt, { x: VIEW.x, y: -186 }, '确认是否与特征符合');

const guard = guardian((mood, pose) => art.guard.whole(mood, pose), { x: 236, y: -60 });
/**
 * Stands exactly where the guard does; on a failure the controller shows one of the two, this one
 * for the yoga teacher's double.
 */
const stone = picture('stone', art.petrified().sized(300), at(236, -60, { active: false }));
const welcome = node(
  'welcome',
  { active: false },
  confettiRain(),
  picture('duckling', icon('baby-chick', 96), at(236, 128), breathing()),
  outlined('words', '新同事，负责嘎', 42, at(176, -452)),
);

const gaze = [-110, 110].map((x, i) => picture(`eye${i}`, icon('eye', 150), at(x, 60), forever(1, { scaleY: [1, 1, 0.1, 1] })));
/**
 * Fades to dark within 0.2 × 1.5 = 0.3 seconds and holds for the rest, so the words can be read
 * before the level counts as failed.
 */
const over = node(
  'over',
  {},
  once(1.5, { opacity: [0, 255, 255] }, { name: 'heiping', times: [0, 0.2, 1] }),
  block('black', 0x141020, 6000, 6000),
  gaze,
  outlined('words', '小区多了一位怪邻居', 50, at(0, -110)),
);

/**
 * Nodes are listed from back to front: the view, the aisle, the glass and shutter, then the booth
 * with its hole, the guard and the desk. Only the first visitor, index 0, gets a man's voice. The
 * controller declares its nodes without checking them, so one missing from props fails only when
 * it is used.
 */
export default template('lv_619', lv619_LevelCtrl, {
  sounds: [
    ...postSounds,
    ...visitors.flatMap(({ greeting, finds }, i) => voicesOf([greeting, ...finds.flat()], { 1: i ? 'woman' : 'man' })),
    ...voicesOf([reproach], { 1: 'woman' }),
    clip('lv619_tiemen', fx.ironDoor(1)),
    clip('300_ef_glassBreak', fx.glass()),
    clip('327_30_ef_incineration', fx.sparks(1.5)),
  ],
  nodes: [
    component(DialogSys, { overtakenEnd: true }),
    picture('estate', art.estate(), VIEW),
    aisle,
    brokenGlass,
    window,
    picture('booth', art.booth()),
    guard,
    stone,
    picture('desk', art.desk(), at(0, -540)),
    picture('tea', icon('bubble-tea', 90), at(320, -200), component(Alive)),
    picture('cactus', icon('cactus', 90), at(-330, -170), component(Alive)),
    file,
    bottomIcon,
    btns,
    guideNodes,
    welcome,
    roles,
    node('bubbles', {}, dialogBubble(1, at(VIEW.x, 338, { width: 400 })), dialogBubble(2, at(236, 112, { width: 236 }))),
    files,
    over,
  ],
  props: { roles, aisle, window, tiechuanghu, brokenGlass, file, filePopup: filePopupCom, over, btns, guideNodes, bottomIcon, guard, stone, welcome },
});

export { help } from './help';

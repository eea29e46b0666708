/*
 * Builds the scene of the drill level: twelve recruits in three rows, two slackers outside them,
 * the sergeant, six command buttons and ten icons for the finds. Each recruit carries the poses
 * for the commands as children, and some have one more child that is out of line and can be
 * spotted. Components that the level controller needs are kept in constants, so that the same
 * object goes into the node tree and into the props. The order of the nodes is also the order of
 * drawing, from back to front.
 */
import { block, labelOf, outlined, picture, text } from '../../art/nodes';
import { field, push, rays } from '../../art/panels';
import type { Person } from '../../art/people';
import { pointer } from '../../art/pointer';
import { shadow, tick } from '../../art/shapes';
import { breathing, forever } from '../../art/things/moving';
import { at, Button, Clips, type ComponentDef, component, type NodeDef, node, type Picture, type Place, Sprite } from '../../engine';
import { Blocker } from '../../script/layer/kit';
import { IconScaleCom_316, SpotCom_316, StateCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 } from '../toolkit/316/config/316_AudioConfig';
import { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { AniType, Icon2Scale_316 } from '../toolkit/316/sys/316_Icon2Scale';
import { SpotSys_316 } from '../toolkit/316/sys/316_SpotSys';
import { StateNodeSys_316 } from '../toolkit/316/sys/316_StateNodeSys';
import { Guide_316 } from '../toolkit/316/utils/316_Guide';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { openMouth } from '../toolkit/scene';
import { LevelCtrl_316_10 } from './316_10_LevelCtrl';
import * as art from './art';
import { lines } from './lines';

/** How wide a recruit is drawn. */
const WIDTH = 120;

/**
 * Sizes by the scale of a figure 260 wide rather than by a fixed width, so a wider picture keeps
 * its proportion to the others: 260 becomes 120, and 390 would become 180. The feet are the anchor
 * unless place says otherwise.
 */
const standing = (name: string, shown: Picture, place: Place = {}, ...more: ComponentDef<Clips>[]): NodeDef =>
  picture(name, shown.sized((shown.width * WIDTH) / 260), { anchorY: 0, ...place }, ...more);

/** Two pictures that take turns. */
function moving(name: string, seconds: number, ...frames: readonly [Picture, Picture]): NodeDef {
  const [one, other] = [standing('1', frames[0]), standing('2', frames[1], { active: false })];
  // An easing that stays at 0 holds each value until the next key, so active flips instead of
  // passing through fractions. The two value lists are opposite at each key, which keeps just one
  // frame in view.
  const steps = { key: 'active', easing: () => 0 } as const;
  const tracks = [
    { ...steps, node: one, values: [1, 0, 1] },
    { ...steps, node: other, values: [0, 1, 0] },
  ];
  // The name goes to the outer node, so a moving recruit is found under it in the same way as a
  // still one.
  return node(
    name,
    { width: WIDTH, height: 170, anchorY: 0 },
    component(Clips, { playOnLoad: true, clips: [{ name, length: seconds, loop: true, tracks }] }),
    one,
    other,
  );
}

/**
 * In step, the arm before the chest is opposite the forward foot. Out of step, both are on the
 * same side, and the happy face gives a second hint.
 */
const marching = (name: string, who: Person, inStep: boolean): NodeDef =>
  moving(
    name,
    0.8,
    art.posed(who, inStep ? 'calm' : 'happy', art.step('left', inStep ? 'right' : 'left')),
    art.posed(who, inStep ? 'calm' : 'happy', art.step('right', inStep ? 'left' : 'right')),
  );
const dancing = (name: string, who: Person): NodeDef => moving(name, 0.6, art.dancing(who, true), art.dancing(who, false));

/** Who falls out of line, and how, by the place of the recruit. */
const odd: Readonly<Record<number, (who: Person) => NodeDef>> = {
  // The keys are places counted from 0, while the number in a name is that of the find: front_6
  // belongs to the sixth entry of finds and to icon_6. Places, names and finds have to be changed
  // together.
  1: (who) => standing('front_6', art.posed(who, 'smug'), { angle: -26 }),
  2: (who) => dancing('dance_8', who),
  4: (who) => standing('sleep_5', art.sleeping(who)),
  // This one isn't mirrored, whereas the turned pose of the ranks has a scaleX of -1, so he faces
  // the other way.
  6: (who) => standing('right_4', art.turned(who)),
  7: () => standing('henshin_7', art.transforming()),
  8: (who) => standing('up_9', art.posed(who, 'talking', { right: 'raised' })),
  9: (who) => marching('error_3', who, false),
  10: (who) => standing('down_10', art.lying(who)),
};
/**
 * Returns a new definition with one more component and leaves the given one as it was.
 */
const spot = (def: NodeDef): NodeDef => ({ ...def, components: [...def.components, component(SpotCom_316)] });

/** A recruit in the poses of all commands, and in that of the end. */
function recruit(i: number): NodeDef {
  const who = art.recruit(i);
  // Four columns 126 apart and three rows: place 6 is in column 2 of row 1, at (160, -98). A
  // thirteenth recruit would find no height in the list.
  const place = at(-92 + (i % 4) * 126, [48, -98, -246][Math.floor(i / 4)] as number, { width: 100, height: 140, anchorY: 0 });
  return node(
    'recruit',
    place,
    component(StateCom_316),
    standing('stand', art.posed(who, 'calm'), {}, breathing()),
    // Their left is the player's right.
    standing('turned', art.turned(who), { scaleX: -1 }),
    standing('squat', art.squatting(who)),
    standing('ease', art.atEase(who)),
    standing('salute', art.posed(who, 'calm', { left: 'salute' })),
    marching('walk', who, true),
    dancing('dance', who),
    odd[i] && spot(odd[i](who)),
  );
}

/**
 * Later rows stand lower and are drawn later, so those in front cover those behind. Places 0, 3, 5
 * and 11 have no entry in odd.
 */
const recruits = Array.from({ length: 12 }, (_, i) => recruit(i));

/** Outside the ranks, until somebody notices. */
const slacker = (id: number, place: Place, shown: Picture, who: Person): NodeDef =>
  spot(
    node(
      `other_${id}`,
      { width: 100, height: 160, anchorY: 0, ...place },
      standing('odd', shown),
      standing('caught', art.caught(who), { active: false }),
    ),
  );

/**
 * The same two people serve for the slackers and for their icons, so that a find looks like the
 * one who was tapped.
 */
const thirsty = art.recruit(0);
const girl = art.recruit(2);
const teacher = component(Sprite, { picture: art.sergeant.head('angry') });
const mouth = openMouth(art.sergeant, { anchorY: 0 });
/**
 * The arms turn about this point. The anchor is worked out from it on a figure of 260 by 380, here
 * about 0.646 and 0.4, and the node is placed on the same point, so the arms still meet the body
 * at angle 0.
 */
const shoulder = { x: 38, y: 152 };
const sergeant = node(
  'teacher',
  at(-276, -112, { scale: 0.62 }),
  picture('shadow', shadow(170), at(0, 6)),
  picture('body', art.sergeant.body(), { anchorY: 0 }),
  node('head', { anchorY: 0 }, teacher),
  mouth,
  picture(
    'hand',
    art.sergeant.arms(),
    at(shoulder.x, shoulder.y, { anchorX: 0.5 + shoulder.x / 260, anchorY: shoulder.y / 380 }),
    forever(1, { angle: [-5, 5, -5] }),
  ),
);

/**
 * The order is that of the commands, and the index becomes the name of the button, from 0 to 5.
 */
const captions = ['站 姿', '向左转', '蹲 姿', '稍 息', '抬 手', '齐步走'];
/**
 * The three faces are equal in size, so exchanging one for another doesn't shift the caption. The
 * first is the one shown at the start.
 */
const faces = [push('white', 168, 104), push('main', 168, 104), push('time', 168, 104)];
const commands = captions.map((caption, i) => {
  const button = component(Button);
  // Subtracting 2.5 centres the six: they run from -290 to 290. At two thirds a button is 112
  // wide, which leaves a gap of 4.
  const def = picture(
    `${i}`,
    faces[0] as Picture,
    at((i - 2.5) * 116, -330, { scale: 2 / 3 }),
    button,
    outlined('caption', caption, 42, at(0, 8)),
    picture('gg', art.ticked(), at(70, 40, { active: false })),
  );
  return { button, def };
});
/**
 * Listed after the buttons in the template, so that it lies over their whole row.
 */
const msk = block('msk', 0x2f5a2a, 720, 76, at(0, -330, { opacity: 70 }), component(Blocker));

/** Everybody as they were caught. */
const finds: readonly (readonly [Picture, string])[] = [
  [art.thirsty(thirsty), '偷喝水'],
  [art.vain(girl), '自拍'],
  [art.posed(art.recruit(9), 'happy', art.step('left', 'left')), '顺拐'],
  [art.turned(art.recruit(6)), '转反'],
  [art.sleeping(art.recruit(4)), '睡着'],
  [art.posed(art.recruit(1), 'smug'), '歪了'],
  [art.transforming(), '变身'],
  [art.dancing(art.recruit(2), true), '跳舞'],
  [art.posed(art.recruit(8), 'talking', { right: 'raised' }), '举手'],
  [art.lying(art.recruit(10)), '趴下'],
];
/** In two rows, each with room for a name beside the face. */
const icons = finds.map(([shown, caption], i) => {
  const scaleImg = art.closeUp(shown);
  const small = scaleImg.fitted(54);
  const icon = component(Sprite, { picture: small });
  const title = text('title', caption, 26, at(68, 1, { active: false }), { maxWidth: 78 });
  // The origin is under the face, 31 from the left edge, and not in the middle of the field. The
  // -38 makes up for that: the first field has its origin at -322 and its middle at -284. The
  // title ends at 68 + 39 = 107, exactly at the right edge.
  return picture(
    `icon_${i + 1}`,
    field(138, 60, '#fffdf6', 14),
    at(((i % 5) - 2) * 142 - 38, i < 5 ? -402 : -466, { anchorX: 31 / 138 }),
    component(IconScaleCom_316, { icon, title: labelOf(title), scaleImg, lastSize: small.width / scaleImg.width }),
    node('icon', { active: false }, icon),
    title,
  );
});

const finger = (name: string, place: Place): NodeDef => pointer(name, { active: false, ...place }, 90, component(Guide_316));
const guideOdd = finger('guideOdd', at(74, 130));
/**
 * Points at the second button, whose x is (1 - 2.5) * 116 = -174. It has to move along if the
 * spacing of the buttons changes.
 */
const guideNext = finger('guideNext', at(-174, -340));
const dd = picture('dd', tick(220), at(74, 0, { active: false }));

const input = component(SpotSys_316);
const stateSys = component(StateNodeSys_316);
const scene = node('scene', at(74, -20));
const icon2Scale = component(Icon2Scale_316, { scene, aniType: AniType.Light, lightImg: rays(330), moveShowSpeed: 900, moveBackSpeed: 900 });

/**
 * The hedge comes after the first slacker in order to hide him, and the sergeant comes after the
 * hedge.
 */
export default template('316_lv_10', LevelCtrl_316_10, {
  sounds: [...Object.values(AudioConfig_316), ...voicesOf(Object.values(lines), ['man'])],
  nodes: [
    component(DialogSys_316),
    input,
    stateSys,
    icon2Scale,
    picture('ground', art.drillGround()),
    slacker(2, at(214, 236, { scale: 0.62 }), art.vain(girl), girl),
    recruits,
    slacker(1, at(-296, -268), art.thirsty(thirsty), thirsty),
    picture('hedge', art.hedge(), at(-268, -262)),
    sergeant,
    scene,
    dd,
    commands.map(({ def }) => def),
    msk,
    icons,
    guideOdd,
    guideNext,
    dialogBubble(0, at(-262, 132, { width: 226 })),
  ],
  mouths: [mouth],
  props: {
    input,
    stateSys,
    icon2Scale,
    recruits,
    btns: commands.map(({ button }) => button),
    msk,
    faces,
    guideOdd,
    guideNext,
    dd,
    teacher,
    moods: (['suspicious', 'angry', 'angry', 'shocked', 'furious', 'furious', 'dizzy', 'hurt', 'sick', 'crying'] as const).map(art.sergeant.head),
  },
});

export { help } from './help';

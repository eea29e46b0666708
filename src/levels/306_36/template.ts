/*
 * Builds the courtroom level as a tree of nodes and exports it with its controller. Nodes and
 * components are constants because the same object is often used twice: placed in the tree, and
 * handed to a component or to the controller through the props. Siblings are drawn in the order
 * they are listed, so that order decides what hides what. The suspects, their complaints and their
 * rows of icons come in pairs that share one place and take turns. Spot ids 1 to 8 tie each clue
 * to its icon and title, four to a suspect.
 */
import { outlined, picture, text } from '../../art/nodes';
import { bubble, finger, foundRing, shadow } from '../../art/shapes';
import { breathing } from '../../art/things/moving';
import { at, type ComponentDef, component, Mask, type NodeDef, node, type Picture, type Place, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { IconCom_306_21 } from '../toolkit/306/306_21_IconCom';
import { Guide_306_33 } from '../toolkit/306/306_33_Guide';
import { AUDIOS } from '../toolkit/306/306_Config';
import { IconSys_306 } from '../toolkit/306/306_IconSys';
import { Spot_306 } from '../toolkit/306/common_com/Spot_306';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { iconBar as frames } from '../toolkit/finding';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import { Ani_306_36 } from './306_36_Ani';
import { LevelCtrl_306_36 } from './306_36_LevelCtrl';
import { Pleading_306_36 } from './306_36_Pleading';
import { Screen_306_36 } from './306_36_Screen';
import { SpotSys_306_36 } from './306_36_SpotSys';
import * as art from './art';
import { chant } from './chant';
import { complaints, pleas, remarks, titles, verdict } from './lines';

const FEET = -362;
/** How much larger the suspects are than people are drawn. */
const SIZE = 1.2;

/** A point of somebody's picture, which counts from its upper left corner, on a node that stands on the ground. */
const on = (x: number, y: number, more: Place = {}): Place => at(x - 130, 380 - y, more);
/** A layer of a figure. */
const layer = (name: string, shown: Picture): NodeDef => picture(name, shown, { anchorY: 0 });

// --- the suspects ---

/** A clue, with what can be seen of it; its ring is drawn when it is found. */
const spot = (id: number, { width = 70, height = 70, ...place }: Place, isFindAble: boolean, ...shown: NodeDef[]): NodeDef =>
  node(
    `spot_${id}`,
    { ...place, width, height },
    component(Spot_306, { id, isFindAble }),
    ...shown,
    node(
      'mark',
      { scaleY: (height + 20) / (width + 20) },
      component(Sprite, { picture: foundRing(width + 20, '#ff2f4f'), fill: 'radial', fillRange: 0 }),
    ),
  );

/**
 * Index 0 is the look the level opens with. The props hand each sprite over together with its
 * whole set.
 */
const herFaces = art.herFaces();
const herBeard = art.herBeard();
const herFace = component(Sprite, { picture: herFaces[0] as Picture });
const herWashedFace = component(Sprite, { picture: herBeard[0] as Picture });
/**
 * The chicken hangs on the sleeve and moves with it. It ends up at (-86, 40) on her node, and spot
 * 2, which has no picture of its own, lies over it at (-86, 44).
 */
const sleeve = picture('sleeve', art.hangingSleeve(), on(50, 296), picture('chicken', art.roastChicken(), at(-6, -44, { scale: 0.85 })));
const shoes = picture('shoes', art.slippers(), on(130, 364), picture('feet', art.bigFeet(), at(0, -2)));
/**
 * x 130 is the figure's middle and y 380 its ground, so this is (0, 220) on her node. The washed
 * face is drawn as a whole figure, and wholeAt moves it by (0, -220) to bring it back to her feet.
 */
const FACE = on(130, 160, { width: 114, height: 124 });
/** A picture of the whole figure within a spot that lies somewhere on it. */
const wholeAt = (name: string, { x = 0, y = 0 }: Place, sprite: ComponentDef<Sprite>): NodeDef => node(name, at(-x, -y, { anchorY: 0 }), sprite);
/** Where a finger meets them, below what lies on the judge's table. */
const belly = (): NodeDef => node('belly', on(130, 230, { width: 130, height: 220 }));

/**
 * The shoes come before the skirt so that its hem falls over them, and the spots come after what
 * they cover.
 */
const she = node(
  '1',
  { scale: SIZE },
  picture('shadow', shadow(210), at(0, 10)),
  belly(),
  layer('body', art.herBody()),
  shoes,
  layer('skirt', art.skirt()),
  node('face', { anchorY: 0 }, herFace),
  layer('arms', art.herArms()),
  spot(1, FACE, false, wholeAt('washed', FACE, herWashedFace)),
  sleeve,
  spot(3, on(132, 318, { width: 90, height: 56 }), false, picture('cloth', art.prisonCloth())),
  spot(2, on(44, 336, { width: 84, height: 76 }), false),
  spot(4, on(130, 368, { width: 190, height: 44 }), false),
);

const hisFaces = art.hisFaces();
const hisHair = art.hisHair();
const hisFace = component(Sprite, { picture: hisFaces[0] as Picture });
const hisWashedFace = component(Sprite, { picture: hisHair[0] as Picture });
const HAT = on(130, 66, { width: 190, height: 80 });
/**
 * The straw is drawn as a whole figure too: the hat sits at (0, 314), so the picture goes to (0,
 * -314) within it. Place leaves x and y optional, hence the zeros.
 */
const hat = node('hat', HAT, picture('straw', art.strawHat(), at(-(HAT.x ?? 0), -(HAT.y ?? 0), { anchorY: 0 })));
const HAIR = on(130, 76, { width: 120, height: 70 });
/**
 * The hat must stay last: its centre is only 10 units above that of spot 8, so it covers the hair
 * until it is taken off. Spots 5 and 6 hang in plain view and can be found at once; 7 and 8 must
 * first be laid bare.
 */
const he = node(
  '2',
  { scale: SIZE },
  picture('shadow', shadow(210), at(0, 10)),
  belly(),
  picture('hump', art.hump(), on(186, 232)),
  layer('body', art.hisBody()),
  node('face', { anchorY: 0 }, hisFace),
  layer('arms', art.hisArms()),
  spot(8, HAIR, false, wholeAt('washed', HAIR, hisWashedFace)),
  spot(5, on(130, 256, { width: 80, height: 76 }), true, picture('chain', art.chain(), at(0, 0, { scale: 0.8 }))),
  spot(6, on(84, 310, { width: 76, height: 60 }), true, picture('spyglass', art.spyglass(), at(0, 0, { angle: 56, scale: 0.7 }))),
  spot(7, on(206, 214, { width: 80, height: 76 }), false, picture('silver', art.silverHoard(), { scale: 0.8 })),
  hat,
);
const role = node('role', at(0, FEET), she, he);

// --- the court ---

const judge = component(Sprite, { picture: art.judge.calm });
const preview = node(
  'preview',
  at(-122, 90, { width: 180, height: 90 }),
  picture('scroll', art.rolled(), {}),
  ...['翠花', '老王'].map((who, i) => outlined(`${i + 1}`, `${who}的状纸`, 24, at(0, -36))),
);
const call = node(
  'call',
  {},
  outlined('left', '威——', 60, at(-230, 196, { angle: 10 }), { outline: 7 }),
  outlined('right', '武——', 60, at(230, 196, { angle: -10 }), { outline: 7 }),
);
/**
 * The judge comes before the desk, which hides his lower part.
 */
const table = node(
  'table',
  {},
  picture('board', art.board(), at(0, 422, { scale: 0.9 }), outlined('words', '明镜高悬', 54, at(0, 2, { color: 0xffd23e }))),
  node('judge', at(0, -42, { anchorY: 0 }), judge, breathing()),
  picture('desk', art.desk(), at(0, -18)),
  preview,
  call,
);

/**
 * The first pair stands further back: higher up, drawn first and at 168 instead of 208. Both poses
 * must list the guards in this order, and there are posts for four.
 */
const posts = [at(-236, -104), at(236, -104), at(-302, -196), at(302, -196)];
const pose = (name: string, guards: readonly Picture[]): NodeDef =>
  node(name, {}, ...guards.map((guard, i) => picture(`guard${i}`, guard.sized(i < 2 ? 168 : 208), { ...posts[i], anchorY: 0 })));
const yaYi = choice('yaYi', {}, 0, pose('1', art.guardsAtRest()), pose('2', art.guardsKnocking()));

/**
 * As a child of the bucket, the splash follows it and tips with it. It stays off until water is
 * poured.
 */
const bucket = picture('bucket', art.bucket(), at(-276, -12), picture('effect', art.splash(), at(-220, -20, { angle: -43, active: false })));
/**
 * One picture serves for both blades. The mirroring sits on the inner node, so that "right" itself
 * can be turned by plain angles. The group has no picture of its own, so its size is given by
 * hand.
 */
const scissors = node(
  'scissors',
  at(276, -12, { width: 110, height: 140 }),
  picture('left', art.blade().sized(74), at(0, 0, { angle: 2 })),
  node('right', { angle: -2 }, picture('blade', art.blade().sized(74), { scaleX: -1 })),
);
/**
 * The names are siblings of the tools, not children, so they stay behind when a tool is dragged
 * away.
 */
const bucketName = outlined('pour', '泼水', 30, at(-276, -94));
const scissorsName = outlined('snip', '剪开', 30, at(276, -94));
/** The bucket tips where its animation says, which is over the suspect's head. */
const tools = node('tools', at(0, -296), bucketName, scissorsName, bucket, scissors);

const finds = art.finds();
/**
 * Icons count from 1 and the arrays from 0: with from = 4, the first icon shows finds[4] and
 * titles[4], the gold chain, and gets id 5, the same as the chain's spot.
 */
const icons = (name: string, from: number): NodeDef => {
  const row = frames(
    name,
    {},
    finds.slice(from, from + 4).map((shown, i) => [shown, titles[from + i] as string] as const),
    100,
  );
  // Copies the row and its icons, so that each keeps the components it came with and gains the one
  // that knows its id.
  return {
    ...row,
    children: row.children.map((icon, i) => ({ ...icon, components: [...icon.components, component(IconCom_306_21, { id: from + i + 1 })] })),
  };
};
const iconBar = node('iconBar', at(0, -436), icons('icons_0', 0), icons('icons_1', 4));

// --- the cell ---

/** What the prison has to say, for each suspect. */
const notice = choice(
  'notice',
  at(-46, 130),
  0,
  ...['招室友', '已满员'].map((words, i) => picture(`${i + 1}`, art.sign(), { scale: 0.84 }, outlined('words', words, 40, at(0, -6)))),
);
/**
 * Only "bars" is mirrored. A negative scale on "right" would also turn round the writing on the
 * notice, which hangs there to move with that half of the door.
 */
const door = node(
  'door',
  { active: false },
  picture('left', art.doorHalf(), at(-550.5, 0, { anchorX: 216 / 390 })),
  node('right', at(541.5, 0), picture('bars', art.doorHalf(), { anchorX: 216 / 390, scaleX: -1 }), notice),
  picture('board', art.sign(), at(0, 436), outlined('words', '包吃包住', 40, at(0, -6))),
  picture('lock', art.padlock(), at(4.5, -67)),
);
const inmate = (shown: Picture, x: number): NodeDef =>
  node('inmate', at(x, 0), picture('shadow', shadow(200), at(0, 10)), picture('figure', shown, { anchorY: 0, scale: 1.1 }));
/**
 * She stands at -105 in both groups, so she keeps her place when he joins her.
 */
const lockRole = node(
  'lockRole',
  at(0, -330, { active: false }),
  node('1', {}, inmate(art.inCell.her('sad', 'holding'), -105)),
  node('2', {}, inmate(art.inCell.her('happy', 'holding'), -105), inmate(art.inCell.him('crying', 'hidingFace'), 114)),
);
/** What she says to the one who comes after her. */
const gossip = picture('gossip', bubble(310, 100, 0.72), at(-180, 160, { active: false }), text('words', '哟，你的妆也花了？', 30, at(0, 12)));

const cell = picture('2', art.cell(), { active: false });
const bg = node('bg', {}, picture('1', art.court()), cell);

/**
 * The tools come after the suspects so that they pass in front of them when dragged. The door
 * comes after the inmates so that its bars are before them, and the gossip after the door so that
 * it stays readable.
 */
const scene = node('scene', { width: 720, height: 1700 }, component(ShowTapOnRect), bg, table, yaYi, role, lockRole, door, gossip, tools, iconBar);
/**
 * Anchored at its left edge, it spans -360 to 360. A change of width moves only the right edge.
 */
const renderCover = node('cover', at(-360, 0, { width: 720, height: 1700, anchorX: 0, active: false }), component(Mask));
const rod = picture('rod', art.roller(), { active: false });
const screen = component(Screen_306_36, { scene, renderCover, rod });

// --- the complaints ---

const brown = { color: 0x5a2f1c };
/**
 * The claims stand at 184, 116, 48 and -20, above the note at -196. There are numerals for four: a
 * fifth claim would be headed "undefined".
 */
const page = ({ who, claims, note }: (typeof complaints)[number], i: number): NodeDef =>
  node(
    `${i + 1}`,
    {},
    text('who', who, 46, at(0, 268, brown)),
    claims.map((claim, k) => text(`claim${k}`, `${'一二三四'[k]}、${claim}`, 42, at(0, 184 - k * 68, brown))),
    text('note', note, 34, at(0, -196, { color: 0xc8202c })),
    text('close', '点一下收起', 30, at(0, -304, { color: 0x9a7a50 })),
  );
/**
 * As large as the scene, so a tap need not hit the paper to put it away.
 */
const content = node('content', at(0, 20, { width: 720, height: 1700, active: false }), picture('paper', art.unrolled()), complaints.map(page));
const pleading = component(Pleading_306_36, { preview, content });

const guideFinger = picture('finger', finger(100), at(0, 0));
const guideNode1 = node(
  'guideNode1',
  at(-104, 14),
  component(Guide_306_33, { guideNode: guideFinger }),
  guideFinger,
  outlined('words', '先看状纸', 38, at(-46, -78)),
);

const ani = component(Ani_306_36, { role, lockRole, yaYi, door });

/**
 * The effects take numbers 1, 2, 3 and 14 of the same series as the spoken lines, so a new line
 * must avoid them. The judge's wonder has no audio and is left out of the voices. The complaint is
 * the last node, so that it opens above the bubbles and the guide. In faces, the outer order is
 * that of the suspects, and the inner one is the plain face, then the washed one.
 */
export default template('306_lv_36', LevelCtrl_306_36, {
  sounds: [
    AUDIOS.findSpot,
    AUDIOS.openBook,
    AUDIOS.closeBook,
    clip('lv306_36_1', fx.scissors(0.3)),
    clip('lv306_36_2', chant()),
    clip('lv306_36_3', fx.ironDoor(1.6)),
    clip('lv306_36_14', fx.cloth()),
    clip('lv306_water', fx.splash()),
    ...voicesOf([...remarks, ...pleas, verdict], ['man']),
  ],
  later: [he, cell, lockRole, door],
  nodes: [
    component(DialogSys),
    component(IconSys_306, { iconList: iconBar }),
    component(SpotSys_306_36),
    ani,
    screen,
    scene,
    renderCover,
    rod,
    dialogBubble(0, at(80, 272, { width: 340 })),
    // Beside the judge, from the suspect's head.
    dialogBubble(1, { x: 64, y: 16, width: 282, left: 14 }),
    guideNode1,
    node('pleading', {}, pleading, content),
  ],
  props: {
    ani,
    bg,
    door,
    role,
    lockRole,
    gossip,
    notice,
    bucket,
    bucketName,
    scissors,
    scissorsName,
    table,
    yaYi,
    shoes,
    sleeve,
    hat,
    iconBar,
    pleading,
    screen,
    guideNode1,
    call,
    judge,
    judgeLooks: art.judge,
    faces: [
      [
        { sprite: herFace, looks: herFaces },
        { sprite: herWashedFace, looks: herBeard },
      ],
      [
        { sprite: hisFace, looks: hisFaces },
        { sprite: hisWashedFace, looks: hisHair },
      ],
    ],
  },
});

export { help } from './help';

/*
 * Builds the scene of level 652 as a tree of nodes and hands it to the controller, together with
 * the nodes listed as its props. The stage holds eight pairs of offers that come along a path
 * towards the girl, with the question, her fate and the hints around her. Sky, town, mountainside
 * and snow are listed before it, and three endings wait inactive after it. Names and child order
 * matter as much as the props, because the play-through finds a pair by its path and tells left
 * from right by the first child.
 */
import { scattered } from '../../art/drawing';
import { gloomMark, sparkleMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import { pointer } from '../../art/pointer';
import { shadow } from '../../art/shapes';
import { breathing, confettiRain, forever } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node, type Picture } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import * as art from './art';
import { lines, tip } from './lines';
import { lv652_levelCtrl } from './lv652_levelCtrl';

const { shown } = art;

/**
 * The key becomes the name of the card, by which the play-through tells the two offers of a pair
 * apart. It may come again in another pair: part4 and part5 both have a 'study', each with its own
 * picture.
 */
type Offer = readonly [key: string, shown: Picture, caption: string];

/** Where the cards come to rest, and from where they come along the path, as small as that. */
const NEAR = { x: 172, y: -432 } as const;
const FAR = { x: 112, y: -90, scale: 0.58 } as const;

/** A card above the place where she has to stand for it. */
const holder = (side: -1 | 1, [key, thing, caption]: Offer): NodeDef =>
  node(
    side < 0 ? 'left' : 'right',
    at(side * NEAR.x, NEAR.y),
    picture(
      key,
      art.board(),
      at(0, 556),
      picture('thing', thing.sized(thing.width < thing.height ? 100 : 136), at(0, 30)),
      text('caption', caption, 42, at(0, -72), { maxWidth: 180 }),
    ),
    picture('light', art.light(), at(0, 205)),
  );

/**
 * So that the cards are drawn sharp enough for their full size, they are there from the start, unseen, and keep moving while
 * they are far away.
 */
const part = (name: string, left: Offer, right: Offer): NodeDef => {
  // The left holder has to come first. The mirroring below goes by the index, and the play-through
  // reads child 0 of a part as the left side and child 0 of that as its card.
  const holders = [holder(-1, left), holder(1, right)];
  // Takes the values of the right card and makes tracks for both: index 0, the left one, gets x
  // with its sign turned. An x of -60 puts the right card at 172 - 60 = 112 and the left one at
  // -172 + 60 = -112.
  const tracks = (x: readonly number[], y: readonly number[], scale: readonly number[]) =>
    holders.flatMap((node, i) => [
      { node, key: 'x' as const, values: x.map((way) => (i ? way : -way)) },
      { node, key: 'y' as const, values: y },
      { node, key: 'scale' as const, values: scale },
    ]);
  // The tracks count from where a holder rests, so the far place becomes a difference: 112 - 172 =
  // -60 across and -90 + 432 = 342 up. The scale is used as it is.
  const [x, y, { scale }] = [FAR.x - NEAR.x, FAR.y - NEAR.y, FAR];
  // Far away, the cards swell from 0.58 to 0.638 and back. The play-through takes a scale above
  // 0.7 as the sign that they are coming, so the swelling has to stay below that.
  const clips = [
    { name: 'far', length: 1.2, loop: true, tracks: tracks([x], [y], [scale, scale * 1.1, scale]) },
    { name: 'near', length: 3.2, tracks: tracks([x, 0], [y, 0], [scale, 1]) },
  ];
  // One component on the part moves both holders, which keeps them in step, and so each track has
  // to name its node.
  return node(name, { opacity: 0 }, component(Clips, { clips }), holders);
};

/**
 * The play-through counts its choices from part1 on, so a pair that changes places here has to
 * change places there, too.
 */
const parts = [
  part('part1', ['nainai', shown.nainai, '问奶奶'], ['ys', shown.ys, '看医生']),
  part('part2', ['jacket', shown.jacket, '花棉袄'], ['skirt', shown.skirt, '纱裙子']),
  part('part3', ['dangao', shown.dangao, '小蛋糕'], ['mantou', shown.mantou, '大馒头']),
  part('part4', ['study', shown.school, '去上学'], ['hoe', shown.hoe, '去锄地']),
  part('part5', ['study', shown.books, '学习资料'], ['newPhone', shown.newPhone, '新手机']),
  part('part6', ['daluosi', shown.daluosi, '拧螺丝'], ['cbd', shown.cbd, '写字楼']),
  part('part7', ['money', shown.money, '寄钱回家'], ['phone', shown.phone, '装没信号']),
  part('part8', ['xiaoshuai', shown.xiaoshuai, '小帅'], ['dazhuang', shown.dazhuang, '大壮']),
];

/**
 * Clothes and head are separate choices, so that one can change while the other stays. The dust is
 * a child of its body and shows only along with it.
 */
const playerNode = node(
  'playerNode',
  at(0, -262, { width: 180, height: 350 }),
  picture('shadow', shadow(130), at(0, -180)),
  choice(
    'body',
    {},
    0,
    picture('dirtyClothes', art.dirtyClothes),
    picture('jacket', art.jacket),
    picture('skirt', art.skirt),
    picture('workClothes', art.workClothes),
    picture('tiaoqilai', art.tiaoqilai, {}, picture('dust', art.dust(), at(0, -204), forever(0.5, { scale: [1, 1.15, 1] }))),
  ),
  choice(
    'head',
    {},
    0,
    picture('dirtyHead', art.dirtyHead, {}, picture('heiyanquan', art.heiyanquan), picture('zangluan', art.zangluan)),
    picture('goodHead', art.goodHead),
    picture('heiyanquan2', art.heiyanquan),
  ),
);

const clueNode = picture('clueNode', card(600, 92), at(0, 396, { active: false }), text('question', '', 38, at(0, 5), { maxWidth: 560 }));

const fate = node(
  'fate',
  at(0, -50, { opacity: 0 }),
  choice('mark', at(0, 66), 0, picture('good', sparkleMark(84)), picture('bad', gloomMark(90))),
  outlined('words', '', 38, {}, { maxWidth: 340 }),
);

const hint = outlined('hint', '', 36, at(0, -30, { active: false }));
/**
 * The finger swings 170 to either side, about as far as the cards rest from the middle (172), so
 * it points below both in turn.
 */
const guideNode = node(
  'guideNode',
  { active: false },
  pointer(
    'shouzhi',
    at(0, -300),
    110,
    component(Clips, {
      clips: [{ name: 'slide', length: 2.4, loop: true, tracks: [{ key: 'x', values: [0, -170, 0, 170, 0], easing: 'sineInOut' }] }],
    }),
  ),
);

const stageNode = node('stageNode', {}, parts, playerNode, clueNode, fate, outlined('tip', tip, 32, at(0, -474)), hint, guideNode);

/**
 * With the anchor at its foot, the town keeps standing at -50 whatever its scale.
 */
const town = picture('town', art.nearTown(), at(0, -50, { anchorY: 0, scale: 0.4 }));

/** It has been snowing for a while when it is first seen. */
const snow = node(
  'snow',
  { active: false },
  picture('veil', art.winter()),
  scattered(40, 3).map((chance, i) => {
    // Each flake starts at another height of the same fall of 1500: flake1 has 617 behind it,
    // flake2 1234, and flake3 351, because 1851 wraps around.
    const [way, fallen] = [1500, (i * 617) % 1500];
    // The share of the loop in which the rest of the fall is done. For flake1 it is 1 - 617 /
    // 1500, about 0.59.
    const landed = 1 - fallen / way;
    // The time is given twice so that the flake jumps from the bottom to the top at once. Flake1
    // falls 883 in 0.59 of the loop and 617 in the other 0.41, which is the same speed, and it
    // ends where it began, so the loop has no seam.
    return picture(
      `flake${i}`,
      art.snowflake(),
      at(-350 + i * 18, 750, { scale: 0.5 + chance * 0.8 }),
      forever(4 + chance * 3, { y: [-fallen, -way, 0, -fallen] }, { times: [0, landed, landed, 1] }),
    );
  }),
);

const gameSuccessNode = node(
  'gameSuccessNode',
  { active: false },
  picture('office', art.office()),
  picture('father', art.father, at(-262, -150), breathing()),
  picture('mother', art.mother, at(-150, -176), breathing()),
  picture('girl', art.boss, at(118, -90), forever(0.8, { y: [0, 16, 0] })),
  picture('desk', art.bossDesk, at(120, -330, { scale: 1.3 })),
  picture('high', art.fileMountain(26), at(232, -96, { scale: 0.8 })),
  picture('low', art.fileMountain(15), at(6, -150, { scale: 0.7 })),
  ...confettiRain(),
);

const gameFail1Node = node(
  'gameFail1Node',
  { active: false },
  picture('bends', art.bends()),
  text('sign', '第十八弯', 30, at(262, 52), { maxWidth: 116 }),
  picture('ox', art.ox, at(200, -330), forever(1.6, { angle: [-3, 3, -3] })),
  picture('girl', art.returned, at(-40, -262)),
);

const gameFail2Node = node(
  'gameFail2Node',
  { active: false },
  picture('kitchen', art.kitchen()),
  picture('husband', art.husband, at(-230, -180)),
  picture('daduziu', art.daduziu, at(60, -220)),
  art.guests.map((guest, i) =>
    picture(`guest${i}`, guest, at(-120 + i * 350, -380), forever(0.4 + i * 0.1, { y: [0, 12, 0] }), outlined('hungry', '饿', 40, at(0, 84))),
  ),
);

/**
 * The endings are the same objects in the nodes, in 'later' and in the props, so they have to be
 * built once and shared.
 */
export default template('lv652', lv652_levelCtrl, {
  lines,
  music: false,
  bubbles: [at(30, -100, { width: 330 }), at(126, 70, { width: 330 }), at(70, -62, { width: 330 }), at(-30, -104, { width: 330 })],
  speakers: { 1: 'woman', 3: 'woman' },
  sounds: [clip('652_5', fx.found()), clip('652_err', fx.wrong())],
  nodes: [
    picture('sky', art.sky()),
    town,
    picture('mountainside', art.mountainside()),
    snow,
    stageNode,
    gameSuccessNode,
    gameFail1Node,
    gameFail2Node,
  ],
  later: [gameSuccessNode, gameFail1Node, gameFail2Node],
  props: { playerNode, clueNode, hint, parts, fate, town, snow, stageNode, gameSuccessNode, gameFail1Node, gameFail2Node, guideNode },
});

export { help } from './help';

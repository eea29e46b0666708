/*
 * Builds the whole scene of the dance level as a tree of nodes and hands it to `template` together
 * with the sounds and the controller. Parts that change during a run are made once as constants,
 * placed in `nodes` and passed again in `props`, so the controller works on the very nodes that
 * are on show. The order in `nodes` matters, since later entries lie over earlier ones: notes pass
 * under the floor strip and the buttons, and the result covers everything.
 */
import { heartMark, sweatMark } from '../../art/marks';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { panel, plate, push } from '../../art/panels';
import { PLACE } from '../../art/places';
import { pointer } from '../../art/pointer';
import { confettiRain, forever, once } from '../../art/things/moving';
import { at, Button, Clips, component, type NodeDef, node, type Picture, Sprite } from '../../engine';
import { button, shade } from '../../script/layer/kit';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { Generate_327_4, Standing } from './327_4_Generate';
import { LevelCtrl_327_4 } from './327_4_LevelCtrl';
import { Trigger_327_4 } from './327_4_Trigger';
import * as art from './art';
import { dancer, fan, fans, girlSpine, star } from './dancer';
import { musicList } from './noteChart';
import { song } from './song';

/** Where notes are to be met, in the middle of all lanes. */
const LINE = -284;
/**
 * Height of the row of buttons, 128 below the line. The strip in `front` hangs down from here, so
 * it is as high as what remains below: in a place 1200 high, 600 - 412 = 188.
 */
const BUTTONS = -412;

// --- notes --------------------------------------------------------------------------------------------------------------

const looks = art.lanesAt.map((x, lane) => picture(`bq${lane + 1}`, art.note(lane), at(x, 0)));
/**
 * Each look gets its own pair of tracks, so that one clip does for every lane.
 */
const burst = looks.flatMap((node) => [
  { node, key: 'scale' as const, values: [1, 1.5, 1.7] },
  { node, key: 'opacity' as const, values: [255, 200, 0] },
]);
/**
 * The looks carry the x of their lanes themselves, so a note can stay at x 0 whatever its lane is.
 */
const triggerPrefab = node(
  'note',
  {},
  component(Trigger_327_4),
  component(Clips, { clips: [{ name: 'burst', length: 0.25, tracks: burst }] }),
  looks,
);
const generatePos = node('generatePos', at(0, LINE + 400));
/**
 * Its origin lies on the line, so y 0 among its children means exactly there. `play.ts` finds the
 * notes by searching below this node.
 */
const generator = node('generator', at(0, LINE), component(Generate_327_4, { triggerPrefab, generatePos }));

/** What has been missed falls behind the buttons, and does not come out below them. */
const front = picture('front', art.floor(PLACE.height / 2 + BUTTONS), at(0, BUTTONS, { anchorY: 1 }));
/**
 * Named by lane, `0` for the leftmost: `play.ts` looks the buttons up by these names.
 */
const bottomBtns = art.lanesAt.map((x, lane) => picture(`${lane}`, art.laneButton(lane), at(x, BUTTONS), component(Button)));

// --- what the player is told ----------------------------------------------------------------------------------------------

/** Jumps up and fades. */
const flash = () =>
  component(Clips, {
    clips: [
      {
        name: 'flash',
        length: 1.2,
        tracks: [
          { key: 'scale', values: [0.6, 1.25, 1, 1], times: [0, 0.1, 0.2, 1] },
          { key: 'opacity', values: [255, 255, 0], times: [0, 0.7, 1] },
        ],
      },
    ],
  });
const combo = outlined('count', '', 64, at(0, 0, { color: 0xffe27a }));
/**
 * The clip sits on the badge, so number and caption jump and fade as one.
 */
const comboBadge = node('combo', at(-232, 310, { active: false, angle: 8 }), flash(), combo, outlined('name', '连击', 30, at(0, -48)));
const pefect = node('pefect', at(232, 300, { active: false, angle: -8 }), flash(), outlined('words', '完美！', 50, { color: 0x7ff2ff }));

/**
 * Both words lie on the same spot, so only one of them may be active when this shows.
 */
const slip = node(
  'slip',
  at(232, 214, { active: false, angle: -8 }),
  flash(),
  outlined('wrong', '按错了', 40, { color: 0xff8a7a }),
  outlined('missed', '漏了！', 40, { color: 0xff8a7a }),
);

/**
 * Made apart from the bar, because the controller needs this very component to change how far it
 * is filled.
 */
const hp = component(Sprite, { picture: art.health(), fill: 'horizontal' });
const healthBar = picture(
  'health',
  art.healthTrack(),
  at(0, 456),
  node('hp', { color: 0x94e444 }, hp),
  picture('heart', heartMark(56), at(-186, 0)),
  outlined('val', '100', 28, at(0, 0)),
  picture('warn', sweatMark(54), at(196, 4, { active: false })),
);

const guideNode = pointer('guide', at(-196, -440), 100, forever(0.9, { y: [-20, 0, -20], scale: [1.1, 0.95, 1.1] }));

// --- the end ----------------------------------------------------------------------------------------------------------------

const result = (name: string, caption: string, x: number, y: number, { value = 'val', apart = 120 } = {}): NodeDef[] => [
  text(`${name}Name`, caption, 27, at(x + 2 - apart / 2, y)),
  text(value, '', 36, at(x + 2 + apart / 2, y, { color: 0xe0457f })),
];
/**
 * The node around each pair keeps the names apart, as every row calls its value `val`. Without
 * `apart` the default of 120 applies: `accuracy` at -128 has its caption at -186 and its value at
 * -66.
 */
const row = (name: string, caption: string, x: number, y: number, apart?: number): NodeDef => node(name, {}, result(name, caption, x, y, { apart }));
/**
 * The two scores share one parent, hence their different value names. The three rows at the bottom
 * stand closer together and use 80 instead of 120.
 */
const content = node(
  'content',
  at(0, -136),
  node('score', {}, result('best', '最高分数', -128, 56, { value: 'maxVal' }), result('own', '我的分数', 128, 56, { value: 'curVal' })),
  row('accuracy', '准确率', -128, 0),
  row('perfect', '完美', 128, 0),
  row('combo', '连击', -172, -56, 80),
  row('missed', '错过', 0, -56, 80),
  row('wrong', '按错', 172, -56, 80),
);

/** The lights are on. */
const unveiled = (name: string, title: NodeDef, shown: Picture, words: string, ...more: NodeDef[]): NodeDef =>
  node(
    name,
    at(0, 140),
    title,
    more,
    picture('star', shown, at(0, 14, { scale: 0.84 }), forever(0.9, { y: [0, 10, 0] })),
    text('words', words, 32, at(0, -158)),
  );
/**
 * Both outcomes are built in, with `content` and the buttons shared. Only `record` is switched off
 * here, so whichever of `succ` and `fail` does not apply has to be hidden before the panel shows.
 * `play.ts` takes this node becoming active as the end of the run and taps `x` in it.
 */
const resultNode = picture(
  'result',
  panel(580, 760),
  at(0, 0, { active: false }),
  once(0.3, { scale: [0.5, 1.06, 1] }, { name: 'comes', playOnLoad: true }),
  unveiled(
    'succ',
    picture('plate', plate(330, 84), at(0, 232), outlined('title', '跳完了！', 42, at(0, 6))),
    star.whole('delighted', 'dancing2'),
    '灯一亮，舞王是隔壁奶奶！',
    ...[-170, 170].map((x, i) => picture('fan', fan(i), at(x, -40, { scale: 0.5 }), forever(0.46, { y: [0, 16, 0] }))),
    ...confettiRain(),
  ),
  unveiled(
    'fail',
    picture('plate', push('plain', 330, 84), at(0, 232), outlined('title', '跳砸了', 42, at(0, 6))),
    star.whole('hurt', 'handsOnHips'),
    '体力归零，奶奶闪了腰！',
  ),
  content,
  node('record', at(-196, 236, { active: false, angle: 14 }), outlined('words', '新纪录！', 38, { color: 0xffe27a })),
  node('by', at(196, 236, { angle: -14 }), outlined('words', '一个没漏', 38, { color: 0xffe27a })),
  button('fanhui', '再跳一次', at(-130, -296, { scale: 0.62 })),
  button('x', '过关', at(130, -296, { scale: 0.62 }), { kind: 'time' }),
);
/**
 * Stands just before the result in `nodes`, so it darkens the stage but not the panel.
 */
const popNode = node('pop', { active: false }, shade(150));

/**
 * The song's clip takes its name from `musicList`, which keeps clip and chart together. The model
 * of a note sits under the inactive `models`, part of the tree but out of sight.
 */
export default template('327_lv_4', LevelCtrl_327_4, {
  bar: false,
  sounds: [
    clip(musicList[0].name, song()),
    clip('327_4_spot', fx.pop()),
    clip('327_4_error', fx.wrong()),
    clip('327_4_success', fx.fanfare()),
    clip('327_4_fail', fx.sadTrombone()),
  ],
  nodes: [
    picture('floor', art.floor()),
    picture('line', art.judgeLine(), at(0, LINE)),
    node('models', { active: false }, triggerPrefab),
    generatePos,
    generator,
    node('standing', { paused: false }, component(Standing, { generator })),
    picture('wall', art.lightWall(), at(0, 646)),
    dancer,
    fans,
    picture('ticker', art.ticker(), at(0, 118), text('tip', '到达黄线时点击对应颜色按钮', 31, at(0, 0, { color: 0xffe27a }))),
    comboBadge,
    pefect,
    slip,
    healthBar,
    front,
    bottomBtns,
    guideNode,
    popNode,
    resultNode,
  ],
  later: [resultNode],
  props: { generator, comboLabel: labelOf(combo), pefect, slip, girlSpine, fans, bottomBtns, hp, resultNode, popNode, guideNode },
});

export { help } from './help';

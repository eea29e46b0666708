import { icon } from '../../art/icon';
import { angerMark, stinkMark, sweatMark, tearsMark } from '../../art/marks';
import { picture } from '../../art/nodes';
import { track, trackFill } from '../../art/panels';
import { publicToilet } from '../../art/places/town';
import { shadow } from '../../art/shapes';
import { cubicle } from '../../art/things/doors';
import { lives } from '../../art/things/lives';
import { beating, breathing, forever } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node, ProgressBar, Sprite } from '../../engine';
import { clip } from '../../sound/clip';
import { fart } from '../../sound/effects';
import { speechBubble } from '../toolkit/bubbles';
import { template } from '../toolkit/frame';
import { choice, group } from '../toolkit/scene';
import { cloud, doors, halfDoor, her, leg, puddle, runningTrack, soaked } from './art';
import { lines } from './lines';
import { lv516_46_LevelCtrl } from './lv516_46_LevelCtrl';

const SIZE = { scale: 1.1 };

const hop = (stance: 'stepLeft' | 'stepRight'): NodeDef => picture(stance, her.whole('scared', { stance, left: 'front', right: 'front' }));
const [left, right] = [hop('stepLeft'), hop('stepRight')];
/** From one foot to the other. */
const hopping = component(Clips, {
  playOnLoad: true,
  clips: [
    {
      name: 'hop',
      length: 0.36,
      loop: true,
      tracks: [
        { key: 'active', values: [1, 0], node: left },
        { key: 'active', values: [0, 1], node: right },
      ],
    },
  ],
});

const stain = component(Clips, {
  clips: [{ name: 'sob', length: 2.6, tracks: [{ key: 'x', values: Array.from({ length: 27 }, (_, i) => (i % 2) * 5) }] }],
});
const gas = component(Clips, {
  clips: [
    {
      name: 'blow',
      length: 1.1,
      tracks: [
        { key: 'scale', values: [0.2, 1.1, 1.3, 1.5] },
        { key: 'opacity', values: [255, 255, 220, 0] },
      ],
    },
  ],
});
const role = group(
  'role',
  at(0, -175, { scale: 1.15 }),
  group(
    'role',
    {},
    picture('zorbit', shadow(190), at(14, -200)),
    picture('urine', puddle(), at(0, -176, { active: false })),
    picture('fart', cloud(), at(0, -110, { active: false }), gas),
    choice(
      'boby',
      SIZE,
      0,
      group('hopping', {}, hopping, left, right),
      picture(
        'sitting',
        soaked.whole('crying', 'sitting'),
        {},
        stain,
        picture('stink', stinkMark(90), at(-110, -60, { scale: 0 })),
        picture('tears', tearsMark(90), at(0, 200, { scale: 0 })),
      ),
    ),
    picture(
      'face',
      her.with({ extras: ['redCheeks'] }).head('hurt'),
      { ...SIZE, active: false },
      picture('sweat', sweatMark(60), at(84, 140), beating()),
    ),
  ),
  speechBubble('dialog', at(0, 196, { width: 240 })),
);

const running = (name: string, x: number, from: number): NodeDef =>
  picture(name, leg(), at(x, -196, { anchorY: 1 }), forever(0.3, { y: from ? [0, 22, 0] : [22, 0, 22] }));
const option = (name: string, x: number): NodeDef => picture(name, doors.skirt, at(x, 0), running('left', -60, 0), running('right', 60, 1));
const dropNode = group('dropNode', { opacity: 0 }, option('item1', -200), option('item2', 200));

const fill = component(Sprite, { picture: trackFill(148, 18), fill: 'horizontal' });
const bar = component(ProgressBar, { bar: fill });
const progress = picture('progress', track(160, 30), at(256, 430), bar, node('fill', {}, fill));
const Hps = lives(at(-310, 430));

const end = group(
  'end',
  { active: false },
  picture('toilet', publicToilet(false)),
  ...[-300, 300].map((x) => picture('cubicle', cubicle('woman'), at(x, 40, { scale: 1.4 }))),
  picture('inside', cubicle(null, true), at(0, 60, { scale: 2 })),
  picture('her', her.whole('angry', 'sitting'), at(0, -20, { scale: 1.3 }), breathing(), picture('anger', angerMark(70), at(84, 150), beating())),
  picture('paper', icon('roll-of-paper', 80), at(130, 60)),
  picture('door', halfDoor(), at(0, -140)),
);

const TouchNode = node('TouchNode', { width: 720, height: 1700 });

export default template('516_lv_46', lv516_46_LevelCtrl, {
  lines,
  bubbles: [at(0, 0), at(0, 230)],
  guide: { from: { x: -130, y: -300 }, to: { x: 130, y: -300 }, hint: '左右滑动帮她找对厕所', hintAt: { x: 0, y: -440 } },
  sounds: [clip('lv516_46_fp', fart(1.1))],
  nodes: [picture('track', runningTrack()), dropNode, role, TouchNode, Hps, progress, end],
  props: {
    role,
    TouchNode,
    dropNode,
    end,
    Hps,
    ProgressBar: bar,
    skin_spleft: [doors.skirt, doors.heels, doors.mars, doors.razor, doors.blueSkirt, doors.topHat, doors.tie, doors.hen, doors.prince, doors.xy],
    skin_spright: [
      doors.trousers,
      doors.laces,
      doors.venus,
      doors.lipstick,
      doors.pinkTrousers,
      doors.sunHat,
      doors.dress,
      doors.cock,
      doors.princess,
      doors.xx,
    ],
  },
});

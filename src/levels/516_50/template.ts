import { icon } from '../../art/icon';
import { angerMark } from '../../art/marks';
import { outlined, picture } from '../../art/nodes';
import { field, track, trackFill } from '../../art/panels';
import { classroom } from '../../art/places/town';
import { cell } from '../../art/things/cells';
import { remoteControl, robotVacuum } from '../../art/things/household';
import { lectern } from '../../art/things/school';
import { airConditioner } from '../../art/things/wall';
import { at, Clips, component, type NodeDef, node, ProgressBar, Sprite } from '../../engine';
import { button } from '../../script/layer/kit';
import { template } from '../toolkit/frame';
import { choice, group, shelf } from '../toolkit/scene';
import { boss, foam, goldenSocks, goldTeeth, goldWatch, holeySocks, magnate, meal, oldShoes, pauper, rubbish, talking, teacher } from './art';
import { lines } from './lines';
import { lv516_50_LevelCtrl } from './lv516_50_LevelCtrl';

const MOUTH = at(0, 12);
const FEET = at(0, -172);

/** A suspect: each part shows one of its variants. */
const suspect = group(
  'role',
  {},
  group(
    'role',
    {},
    choice(
      'boby',
      {},
      0,
      picture('poor', pauper.body()),
      picture('palms', pauper.body(), {}, picture('arms', pauper.arms('shrugging'))),
      picture('rich', magnate.body(), {}, picture('arms', magnate.arms('shrugging'))),
    ),
    choice('feature', {}, 0, picture('shoes', oldShoes(), FEET), picture('holes', holeySocks(), FEET), picture('gold', goldenSocks(), FEET)),
    choice(
      'head',
      {},
      0,
      picture('calm', pauper.head(), {}, picture('mouth', talking(), { ...MOUTH, active: false })),
      picture('foam', pauper.head('happy'), {}, picture('foam', foam(), MOUTH)),
      picture('gold', pauper.head('happy'), {}, picture('teeth', goldTeeth(), MOUTH)),
      picture('scorn', pauper.head('smug')),
    ),
    choice(
      'hand',
      {},
      0,
      picture('down', pauper.arms()),
      picture('brush', pauper.arms('thinking', icon('toothbrush', 64))),
      picture('watch', goldWatch(), { ...pauper.handAt('shrugging', 'right') }),
    ),
  ),
  choice(
    'prop',
    {},
    -1,
    picture('sweeper', robotVacuum(), at(0, -165)),
    picture('rubbish', rubbish(), at(0, -95)),
    picture('meal', meal(), at(0, -95)),
  ),
  node('recthnad', at(0, -98, { width: 200, height: 72 })),
  node('rectshoe', at(0, -168, { width: 160, height: 66 })),
);
const temp = group('temp', { active: false }, suspect, picture('role2', cell(magnate.bust('crying'))), picture('role3', cell(pauper.bust('crying'))));

const left = group('left', at(-190, 0, { scale: 1.15 }));
const right = group('right', at(190, 0, { scale: 1.15 }));
const { items, cards } = shelf(
  [
    [remoteControl(), '遥控器'],
    [icon('mobile-phone'), '付款码'],
    [robotVacuum(), '扫地机器人'],
    [rubbish(), '垃圾'],
    [icon('toothbrush'), '牙杯'],
    [icon('alarm-clock'), '闹钟'],
  ],
  -404,
);

const breeze = picture(
  'breeze',
  icon('wind-face', 80),
  at(-70, -70, { active: false }),
  component(Clips, {
    clips: [
      {
        name: 'blow',
        length: 2.4,
        tracks: [
          { key: 'x', values: [0, -40, 0, -40, 0] },
          { key: 'opacity', values: [0, 255, 255, 255, 200] },
        ],
      },
    ],
  }),
);
const airconditioner = picture('airconditioner', airConditioner(), at(238, 352), breeze);

const fill = component(Sprite, { picture: trackFill(208, 20), fill: 'horizontal' });
const bar = component(ProgressBar, { bar: fill });
const progress = picture('progress', track(220, 32), at(-236, 392), bar, node('fill', {}, fill), outlined('lbl', '0/8', 26));
const prison = group('prison', at(0, 444));

const chief = group(
  'role',
  {},
  picture('figure', boss.whole('calm', 'handsOnHips').sized(300), {}, picture('anger', angerMark(90), at(96, 170, { active: false }))),
);
const end = group('end', at(0, 10, { active: false }), chief);

const answer = (name: string, x: number): NodeDef => button(name, '就是他', at(x, -278), { kind: 'main', width: 300, size: 54 });
const btns = group(
  'btns',
  { active: false },
  ...[answer('left', -190), answer('right', 190)].map((b) => ({ ...b, place: { ...b.place, scale: 0.66 } })),
);

export default template('516_lv_50', lv516_50_LevelCtrl, {
  lines,
  voice: '516_50_',
  bubbles: [at(-190, 206), at(190, 206), at(0, 236, { width: 460 }), at(0, 196, { width: 380 })],
  guide: { from: items[1]?.place as { x: number; y: number }, to: at(-185, -40) as { x: number; y: number }, hint: '把东西拖给他们试一试' },
  nodes: [
    picture('classroom', classroom()),
    picture('shadow', field(600, 74, '#5a3a1c', 37), at(0, 444, { opacity: 70 })),
    airconditioner,
    picture('teacher', teacher.whole('happy').sized(170), at(0, 50)),
    picture('lectern', lectern(), at(0, -60, { scale: 0.75 })),
    left,
    right,
    cards,
    items,
    progress,
    prison,
    btns,
    end,
    temp,
  ],
  props: { left, right, end, btns, itemlist: items, temp, prison, ProgressBar: bar, airconditioner },
});

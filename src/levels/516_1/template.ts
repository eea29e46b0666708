import { icon } from '../../art/icon';
import { sleepMark, tearsMark } from '../../art/marks';
import { outlined, picture } from '../../art/nodes';
import type { Person, PoseName } from '../../art/people';
import { forever } from '../../art/things/moving';
import { foldingScreen } from '../../art/things/old';
import { table } from '../../art/things/tables';
import { at, component, type NodeDef, named, node, type Picture, type Place } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, group } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import * as art from './art';
import { lines } from './lines';
import { lv516_1_LevelCtrl } from './lv516_1_LevelCtrl';

const { FRONT, VERANDA, YARD } = art;
const SIZE = 0.5;
const STANDS = 186 * SIZE;

const rocking = () => forever(1, { angle: [-4, 4, -4] });

/** Somebody without a baby, and with one. */
function helper(
  who: Person,
  [mood, pose, thing]: readonly [Parameters<Person['whole']>[0], PoseName, Picture?],
  glad: Parameters<Person['whole']>[0],
) {
  const place = at(0, STANDS, { scale: SIZE });
  return [
    picture('alone', who.whole(mood, pose, thing), place),
    group('busy', place, picture('with', who.whole(glad, 'holding', art.content()), {}, rocking())),
  ];
}
const thing = (alone: Picture, busy: Picture, y: number) => [
  picture('alone', alone, at(0, y)),
  group('busy', at(0, y + 18), picture('with', busy, {}, rocking())),
];

const item = (number: number, place: Place, looks: readonly NodeDef[], how = {}, [width, height] = [128, 170]): NodeDef =>
  node(
    `${number}`,
    place,
    named('lv516_1_item', component(TokenItem, { effectType: 'jellyCurve', ...how })),
    ...looks,
    node('rect', { y: height / 2, width, height }),
  );

const closed = { interactable: false };
const dog = icon('dog', 116);
const horse = icon('carousel-horse', 130);

const places: readonly Place[] = [
  at(142, YARD),
  at(143, VERANDA),
  at(-112, YARD),
  at(-284, FRONT),
  at(16, YARD),
  at(-140, FRONT),
  at(-143, VERANDA),
  at(-262, YARD, { active: false }),
  at(-284, VERANDA),
  at(0, VERANDA + 20, { active: false }),
  at(286, YARD),
  at(284, VERANDA),
];
const looks: readonly (readonly [readonly NodeDef[], object?])[] = [
  [helper(art.father, ['smug', 'phoning', icon('mobile-phone', 50)], 'dizzy')],
  [helper(art.grandpa, ['sleeping', 'sitting'], 'talking')],
  [helper(art.grandma, ['happy', 'holding', icon('pot-of-food', 100)], 'delighted')],
  [thing(dog, art.riding(dog, 40, 0), 56)],
  [helper(art.machine, ['calm', 'standing'], 'delighted')],
  [thing(horse, art.riding(horse, 30, 14), 62)],
  [thing(art.television(false), art.television(true), 86)],
  [helper(art.coward, ['scared', 'gasping'], 'crying'), closed],
  [helper(art.neighbour, ['happy', 'holding', icon('sake', 80)], 'shocked'), closed],
  [helper(art.sister, ['sleeping', 'standing'], 'dizzy'), closed],
  [helper(art.drunk, ['dizzy', 'holding', icon('beer-mug', 80)], 'kissing')],
  [helper(art.stranger, ['scared', 'gasping'], 'shocked'), closed],
];
const items = looks.map(([pictures, how], i) => item(i + 1, places[i] as Place, pictures, how));
const itemOf = (id: number): NodeDef => items[id] as NodeDef;

const onFloor = { anchorY: 0 } as const;
const door = picture('door', art.gate(), at(-284 - 58, VERANDA, { anchorX: 0, anchorY: 0 }));
const quilt = picture(
  'quilt',
  art.quilt(),
  at(0, VERANDA + 54),
  picture('zzz', sleepMark(44), at(46, 44), forever(1.6, { opacity: [0, 255, 0], y: [0, 16] })),
);
const screen = node(
  'screen',
  at(-262, YARD, { ...onFloor, width: 150, height: 150 }),
  picture('closed', foldingScreen('#dff0cf').sized(164), onFloor, picture('feet', icon('running-shoe', 34), at(50, 8))),
  picture('open', foldingScreen('#dff0cf').sized(46, 150), at(-76, 0, { ...onFloor, active: false })),
);
const closet = art.chest(false);
const scale = 190 / closet.height;
const wardrobe = node(
  'wardrobe',
  at(284, VERANDA, { ...onFloor, width: 120, height: 190 }),
  picture('closed', closet.sized(closet.width * scale), onFloor, forever(2.4, { x: [0, 0, 0, 3, -3, 0] })),
  group('open', { active: false }),
);
const jar = picture('jar', art.jar(), at(214, FRONT + 20));

const mother = choice(
  'mother',
  at(60, FRONT + STANDS + 6, { scale: SIZE + 0.06 }),
  0,
  picture('tired', art.mother.whole('sick', 'holding', icon('baby-bottle', 90))),
  picture('upset', art.mother.whole('crying', 'gasping')),
  picture(
    'free',
    art.mother
      .with({ clothes: 'sundress', colour: '#ff8f6b', hat: 'straw', hatColour: '#ffe0a0', extras: ['sunglasses'] })
      .whole('delighted', 'cheering'),
    {},
    forever(0.6, { y: [0, 18, 0] }),
  ),
  picture('fainted', art.mother.whole('dizzy', 'shrugging'), { angle: -82, y: -60 }),
);

const tears = group(
  'tears',
  { active: false },
  [0, 1, 2, 4, 7, 8, 9].map((id) =>
    picture(`tears${id}`, tearsMark(64), at(places[id]?.x ?? 0, (places[id]?.y ?? 0) + 176), forever(0.7, { scale: [1, 1.15, 1] })),
  ),
);
const howl = group(
  'howl',
  at(-160, -352, { active: false }),
  outlined('wah', '哇——！！！', 64, { color: 0xff5a4a }, {}),
  forever(0.3, { angle: [-3, 3, -3], scale: [1, 1.06, 1] }),
);

const target = group(
  'target',
  at(-110, -428),
  Array.from({ length: 10 }, (_, i) => picture(`baby${i}`, art.screaming(), at(-200 + i * 51, i % 2 ? 8 : -8))),
);

export default template('516_lv_1', lv516_1_LevelCtrl, {
  lines,
  bubbles: places.map(({ x = 0, y = 0 }, i) => at(x, y + ([3, 5].includes(i) ? 126 : 168), { width: 236 })),
  guide: { from: { x: 150, y: -440 }, to: { x: 142, y: YARD + 60 }, hint: '把宝宝拖给帮手', hintAt: { x: -170, y: -352 } },
  sounds: [clip('lv516_1_door', fx.door()), clip('lv516_1_gz', fx.cloth()), clip('lv516_1_bz', fx.slide())],
  nodes: [
    picture('yard', art.courtyard()),
    picture('outside', art.outside(), at(-284, VERANDA, onFloor)),
    itemOf(8),
    door,
    itemOf(6),
    picture('bed', art.bedstead(), at(0, VERANDA, onFloor)),
    itemOf(9),
    quilt,
    itemOf(1),
    picture('closet', art.chest(true).sized(closet.width * scale), at(284, VERANDA, onFloor)),
    itemOf(11),
    wardrobe,
    itemOf(7),
    screen,
    [2, 4, 0, 10].map(itemOf),
    picture('table', table('#a5603f', 150), at(300, YARD - 34, { ...onFloor, scale: 0.6 }), picture('bottle', icon('sake', 90), at(-20, 150))),
    [3, 5].map(itemOf),
    jar,
    mother,
    target,
    howl,
    tears,
  ],
  props: {
    target,
    breatheItems: [0, 2, 4, 10].map(itemOf),
    speciaItems: [door, jar, quilt, screen, wardrobe],
    mother,
    tears,
    howl,
  },
});

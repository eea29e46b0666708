/*
 * Lays out the scene and hands its nodes to the controller. One model of a suspect holds the
 * possible bodies, features, props, hands and heads as named variants, and the controller shows
 * those that a test asks for. The names are therefore a contract: looks in the controller, paths
 * such as left/role and the props at the end must match them. The order of siblings matters too,
 * both for what covers what and for lookups by index.
 */
import { icon } from '../../art/icon';
import { angerMark, sparkleMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { type Mood, STANDS } from '../../art/people';
import { cell } from '../../art/things/cells';
import { beating, forever, once } from '../../art/things/moving';
import { progressBar } from '../../art/things/progress';
import { at, Clips, type ComponentDef, component, type NodeDef, node, placeOf } from '../../engine';
import { Alive } from '../../script/common/signs';
import { button } from '../../script/layer/kit';
import { advice } from '../toolkit/families/suspects/template';
import { template } from '../toolkit/frame';
import { choice, figure, openMouth, shelf } from '../toolkit/scene';
import {
  antennae,
  asleep,
  basin,
  bigNote,
  blankSheet,
  chief,
  contract,
  desk,
  eyeMask,
  legHair,
  mugshot,
  note,
  offering,
  peeking,
  poster,
  puff,
  rolledTrousers,
  rungs,
  station,
  stream,
  strongArm,
  suspect,
  tentacle,
  unmasked,
  wigOff,
} from './art';
import { lines } from './lines';
import { lv516_48_LevelCtrl } from './lv516_48_LevelCtrl';

/** Breathing must not lift a suspect off the floor, so all parts hang on the soles. */
const SOLES = -STANDS;
/**
 * Moves the pivot and not the picture: the holder sits at SOLES and each variant is shifted back
 * by the same amount. A prop at y -70 gets -70 - SOLES inside a holder at SOLES, which adds up to
 * -70 again. Scaling the holder then leaves the soles where they are.
 */
const part = (name: string, ...variants: readonly NodeDef[]): NodeDef =>
  choice(name, at(0, SOLES), -1, ...variants.map((variant) => ({ ...variant, place: { ...variant.place, y: (variant.place.y ?? 0) - SOLES } })));

/**
 * Extra children or components are hung on the pen itself, so the drops swing along with it when
 * it shakes.
 */
const pen = (...more: (NodeDef | ComponentDef<Clips>)[]): NodeDef => picture('pen', icon('fountain-pen', 52), at(44, -56), ...more);
/**
 * Two bursts of swings; the two zeros in the middle are the rest between them.
 */
const shakes = once(3, { angle: [0, 24, -24, 24, -24, 0, 0, 24, -24, 24, -24, 0] }, { playOnLoad: true });

/**
 * Later parts cover earlier ones: the hands lie over the sheet they hold, and another head hides
 * the one in the body. The armless body goes with a hand variant, which supplies the arms. The
 * three touch areas lie one above the other without overlapping: legs reach up to -106, arms run
 * from -104 to -20, hair starts at 67.
 */
const model = figure(
  'role',
  {},
  part(
    'boby',
    picture('whole', suspect.whole()),
    picture('armless', suspect.body(), {}, picture('face', suspect.head())),
    picture('rolled', rolledTrousers()),
    picture('wigOff', wigOff()),
    picture('strongArm', strongArm()),
    picture('tentacle', tentacle()),
  ),
  part('feature', picture('legHair', legHair()), picture('asleep', asleep()), picture('peeking', peeking()), picture('antennae', antennae())),
  part('prop', picture('contract', contract(), at(0, -70)), picture('blank', blankSheet(), at(0, -70)), picture('meal', offering(), at(0, -122))),
  part(
    'hand',
    picture('writing', suspect.arms('carrying'), {}, pen()),
    picture('shaking', suspect.arms('carrying'), {}, pen(shakes, picture('drops', icon('sweat-droplets', 40), at(10, 30)))),
  ),
  part('head', picture('alien', unmasked.head('shocked')), picture('shocked', suspect.head('shocked')), picture('smug', suspect.head('smug'))),
  part('mouth', picture('own', suspect.mouth()), picture('alien', unmasked.mouth())),
  node('rect1', at(0, 112, { width: 140, height: 90 })),
  node('rect2', at(0, -146, { width: 150, height: 80 })),
  node('rect3', at(0, -62, { width: 170, height: 84 })),
);

/**
 * Empty here; the man is found in it as left/role. The x of -180 recurs in the rings on the floor,
 * the speech bubble and the cloud, and has to be changed in all of them.
 */
const left = node('left', at(-180, 48, { scale: 1.2 }));
const right = node('right', at(180, 48, { scale: 1.2 }));

/**
 * The order is that of tests 0 to 4, since the controller takes the position of an item as its
 * test number.
 */
const { items, cards } = shelf(
  [
    [contract(), '合同'],
    [note(), '纸条'],
    [icon('fountain-pen'), '笔'],
    [eyeMask(), '眼罩'],
    [icon('alarm-clock'), '闹钟'],
  ],
  -404,
  { size: 94 },
);

/**
 * Placed 30 to the right of the middle of the basin, where the spout opens. Hidden until the tap
 * is touched.
 */
const water = picture('water', stream(), at(30, 12, { active: false }));
/**
 * The stream has to stay the first child, as the controller reaches it by index. The looping clip
 * only varies its width, which makes it look as if it were running.
 */
const tap = picture(
  'tap',
  basin(),
  at(0, -20),
  water,
  component(Clips, { clips: [{ name: 'run', length: 0.4, loop: true, tracks: [{ key: 'scaleX', values: [1, 1.2, 0.9, 1], node: water }] }] }),
);

const wanted = picture('wanted', poster(), at(0, 170), component(Alive), text('title', '通缉', 26, at(0, 56)));
/**
 * Hangs at the same place as the wanted poster and comes after it among the nodes, so it covers
 * the smaller poster. The words must equal those of readsNote, because the wrong reading differs
 * by a single character.
 */
const paper = picture(
  'paper',
  bigNote(),
  at(0, 170, { active: false }),
  text('please', '请大声念', 24, at(0, 32)),
  text('words', '绝绝子啊', 40, at(0, -20)),
);

const next = advice('再点点他们浑身上下，还有墙边');

/**
 * Grows past its size and settles, and ends fully opaque, so the head can change behind it. The
 * opacity track starts from 0 and thereby also undoes the fade with which the controller removed
 * the cloud last time.
 */
const smog = picture(
  'smog',
  puff(),
  { active: false },
  component(Clips, {
    clips: [
      {
        name: 'puff',
        length: 0.6,
        tracks: [
          { key: 'scale', values: [0.2, 1.15, 1], easing: 'sineOut' },
          { key: 'opacity', values: [0, 255, 255] },
        ],
      },
    ],
  }),
);

const CELL = 67;
/**
 * Centres nine cells on the screen: index 4 lands at x 0, index 0 at -268 and index 8 at 268.
 */
const cellAt = (i: number) => at(CELL * (i - 4), 413);
/**
 * One mood for each test. The length of this list sets the number of cells and of prisoners.
 */
const moods: readonly Mood[] = ['shocked', 'sad', 'angry', 'crying', 'bored', 'dizzy', 'hurt', 'shy', 'suspicious'];
const cells = moods.map((_, i) => picture(`cell${i}`, cell(), cellAt(i)));
/**
 * Lies over the empty cells at the same places. The controller fades in one slot for each alien
 * caught, by index.
 */
const prison = node('prison', {}, ...moods.map((mood, i) => picture(`slot${i}`, cell(mugshot(mood)), cellAt(i))));

/**
 * The 9 has to agree with the number of tests.
 */
const { progress, bar } = progressBar(at(0, 365), { width: 596, of: 9 });

/** While he shouts, two of those who got away dance around him. */
const rioter = (name: string, x: number, beat: readonly number[]): NodeDef =>
  picture(name, unmasked.whole('delighted', x < 0 ? 'dancing1' : 'dancing2').sized(190), at(x, -44), forever(0.5, { y: beat }));
/**
 * Has to stay the first child of role2. The two dancers have opposite beats, so one is up while
 * the other is down.
 */
const angry = picture(
  'angry',
  chief.head('furious'),
  { active: false },
  picture('mark', angerMark(80), at(92, 140), beating()),
  rioter('rioter1', -205, [0, 34, 0]),
  rioter('rioter2', 205, [34, 0, 34]),
);
const proud = picture(
  'proud',
  chief.head('happy'),
  { active: false },
  picture('sparkle1', sparkleMark(80), at(-120, 120), beating()),
  picture('sparkle2', sparkleMark(64), at(124, 60), beating()),
);
/**
 * The mouth is the last child and so lies over whichever head is shown, angry or proud.
 */
const end = node(
  'end',
  at(0, 0, { active: false, scale: 1.2 }),
  picture('role2', chief.whole('calm', 'handsOnHips'), {}, angry, proud, openMouth(chief)),
);

/**
 * Scaled by two thirds, a width of 340 becomes about 227, which leaves room between two buttons
 * that are 360 apart.
 */
const answer = (name: string, x: number): NodeDef =>
  button(name, '他是外星人', at(x, -240, { scale: 2 / 3 }), { kind: 'main', width: 340, size: 52 });
const btns = node('btns', { active: false }, answer('left', -180), answer('right', 180));

/**
 * The model is kept here switched off and reaches the controller through the props.
 */
const temp = node('temp', { active: false }, model);

/**
 * The nodes are listed from back to front: the desk hides what hangs below its edge, and the end
 * scene lies over the game. The keys of props are the names under which the controller finds its
 * nodes; the tap is appended to the items and so becomes number 5. The bubbles are in the order of
 * the speaker numbers in lines: left, right, boss.
 */
export default template('516_lv_48', lv516_48_LevelCtrl, {
  lines,
  pace: 0.25,
  bubbles: [at(-180, 214, { width: 320 }), at(180, 214, { width: 320 }), at(0, 206, { width: 460 })],
  speakers: ['man', 'man', 'man'],
  guide: {
    from: placeOf(items[0] as NodeDef),
    to: { x: -180, y: -40 },
    hint: '把东西拖给他们试一试',
    hintAt: { x: 0, y: -250 },
  },
  nodes: [
    picture('station', station()),
    ...rungs.flatMap((y, i) => [-330, 330].map((x) => text(`rung${x}`, `${120 + 20 * i}`, 22, at(x, y + 16, { color: 0x7f98b3 })))),
    picture('board', field(624, 104, '#3e475a', 20), at(0, 398)),
    ...cells,
    prison,
    progress,
    tap,
    wanted,
    paper,
    left,
    right,
    smog,
    picture('desk', desk(), at(0, -318, { anchorY: 1 })),
    cards,
    items,
    next,
    btns,
    end,
    temp,
  ],
  props: { left, right, end, btns, paper, itemlist: [...items, tap], temp, smog, advice: next, prison, ProgressBar: bar },
});

export { help } from './help';

/*
 * Builds the whole node tree of a plant level: a keeper and a queue of plants at a gate, onlookers
 * on a wall, three request buttons, and the hidden scenes for a good and a bad end. `manor` merges
 * what one level brings with the parts shared here and passes it all to `template`. The helpers
 * only describe nodes and clips; the ones that matter later go out a second time as props, so that
 * the controller can show them and play their clips. A track names its target by the very object
 * that is placed in the tree, so those nodes are built first and used once.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../../../art/drawing';
import { layered } from '../../../../art/figure';
import { icon } from '../../../../art/icon';
import { angerMark, sleepMark, sparkleMark } from '../../../../art/marks';
import { outlined, picture, text } from '../../../../art/nodes';
import { lighter, shaded } from '../../../../art/palette';
import { push } from '../../../../art/panels';
import { type Mood, type Person, type Pose, STANDS } from '../../../../art/people';
import { faceOf } from '../../../../art/people/face';
import { beating, confettiRain, forever, once } from '../../../../art/things/moving';
import { at, type Clip, Clips, component, Layout, type NodeDef, node, type Picture, Sprite } from '../../../../engine';
import { clip } from '../../../../sound/clip';
import * as fx from '../../../../sound/effects';
import { foundWord } from '../../../../sound/shared';
import { type DialogLine, voicesOf } from '../../dialogue/DialogLine';
import { DialogSys } from '../../dialogue/DialogSys';
import { dialogBubble } from '../../dialogue/dialogBubble';
import { type LevelTemplate, template } from '../../frame';
import { choice, openMouth } from '../../scene';
import { evilEye, PLANT } from './art';
import { checkLine, feelings, introLine, type PlantCtrl, type Requests, rejectLine, villainLine } from './PlantCtrl';

// The manor's gate, with everybody but the plants.

/** On what keeper and queue stand, and how much larger than in their own units. */
const FLOOR = -318;
/**
 * Heights measured inside a figure are multiplied by this before they are added to `FLOOR`. The
 * plants, 164 units up, thus start at -318 + 164 * 1.3 = -104.8.
 */
const SIZE = 1.3;
/** Where the first of the queue stands, and how far apart they are. */
const FRONT = 76;
/**
 * Counted from centre to centre, so the width of a plant has to be taken off to get the gap
 * between two of them.
 */
const APART = 244;
/** The upper edge of the wall behind them. */
export const WALL = 206;

// --- the keeper -------------------------------------------------------------------------------------------------------

export interface Keeper {
  /**
   * Drawn whole for most poses, but from separate body, head and arms for the kick.
   */
  readonly who: Person;
  /** In his hand while he has nothing to kick. */
  readonly thing: Picture;
  /**
   * Colours only the leg that `kicking` draws. The other poses take their clothes from `who`, so
   * the two have to match.
   */
  readonly trousers: string;
  /**
   * Likewise for the boot on the raised foot alone.
   */
  readonly boots: string;
  /** What his lamp does. */
  readonly light?: NodeDef;
}

/** One leg stands, the other does its duty. */
const kicking = ({ who, trousers, boots }: Keeper): Picture => {
  // Body and arms are drawn by separate calls and must get the same pose, or the sleeves would not
  // meet the hands.
  const pose: Pose = { left: 'up', right: 'hip' };
  // The clip path keeps everything above y 298, but below that only what is left of x 132. This
  // cuts off one lower leg, and the line that starts at 140, 294 puts the raised one in its place.
  return layered(
    `<clipPath id="leg"><path d="M0 0H260V298H132V380H0Z"/></clipPath><g clip-path="url(#leg)">${inset(who.body(pose), 0, 0)}</g>`,
    line('M140 294L186 288L222 264', trousers, 27),
    moved(228, 258, shape('M-18 14Q-20 -12 0 -12Q26 -12 28 14Z', boots), 'rotate(-58)'),
    who.head('furious'),
    who.arms(pose),
  );
};

/**
 * All poses are children of one node, and each clip switches on the pose that bears its own name
 * and switches off the other three. A new pose therefore needs an entry in `motions` under the
 * same name, or nothing will ever show it.
 */
function keeper(look: Keeper): NodeDef {
  const { who, thing, light } = look;
  const poses = {
    idle: picture('idle', who.whole('suspicious', { left: 'hip', right: 'front' }, thing), {}, light),
    kick: picture('kick', kicking(look)),
    glad: picture('glad', who.whole('happy', { left: 'out', right: 'heart' }), {}, picture('sparkle', sparkleMark(54), at(92, 112), beating())),
    asleep: picture('asleep', who.whole('sleeping', { left: 'down', right: 'down' }), {}, picture('z', sleepMark(80), at(94, 130), beating())),
  };
  // The kick ends leaning at -9 and 40 to the side. Nothing resets that but the next clip, which
  // is why every clip has tracks for both angle and x, even if they only hold 0.
  const motions = { idle: [0], kick: [0, 12, 14, -12, -9], glad: [0, -3, 0], asleep: [0, 6, 3] };
  const clips = Object.entries(motions).map(([name, angle]) => ({
    name,
    length: 0.5,
    tracks: [
      { key: 'angle', values: angle, easing: 'sineInOut' } as const,
      { key: 'x', values: name === 'kick' ? [0, -14, -14, 46, 40] : [0] } as const,
      ...Object.values(poses).map((pose) => ({ node: pose, key: 'active', values: [pose.name === name ? 1 : 0] }) as const),
    ],
  }));
  // The angry head is not among the poses: no clip touches it, so it has to be switched on and off
  // separately and lies over whichever pose is shown.
  return node(
    'player',
    at(-222, FLOOR + STANDS * SIZE, { scale: SIZE }),
    component(Clips, { clips, playOnLoad: true }),
    ...Object.values(poses),
    picture('angry', who.head('furious'), { active: false }, picture('mark', angerMark(70), at(84, 132), beating())),
    openMouth(who),
  );
}

// --- those who live in the manor --------------------------------------------------------------------------------------

const star = (x: number, y: number): string =>
  shape(
    `M${x - 30} ${y}Q${x - 12} ${y - 4} ${x - 4} ${y - 14}L${x + 2} ${y - 22}L${x + 8} ${y - 12}Q${x + 16} ${y - 4} ${x + 32} ${y}Q${x + 14} ${y + 4} ${x + 14} ${y + 14}Q${x + 4} ${y + 6} ${x} ${y + 14}Q${x - 6} ${y + 5} ${x - 16} ${y + 12}Q${x - 14} ${y + 3} ${x - 30} ${y}Z`,
    '#4f9a45',
  );
/**
 * Each of the three vegetables is centred on its x, so faces and hands can be placed by the seat
 * alone.
 */
const tomato = (x: number): string =>
  dot(x, 66, 44, '#f2483f') + oval(x - 22, 42, 9, 6, '#ffffff', `opacity=".6" transform="rotate(-35 ${x - 22} 42)"`) + star(x, 26);
const aubergine = (x: number): string =>
  shape(`M${x - 34} 120Q${x - 50} 44 ${x} 22Q${x + 50} 44 ${x + 34} 120Z`, '#7a4fb0') +
  line(`M${x - 26} 52Q${x - 32} 76 ${x - 29} 96`, '#b08fe0', 6) +
  star(x, 24) +
  line(`M${x} 14V4`, '#4f9a45', 9);
const radish = (x: number): string =>
  line(`M${x} 30Q${x - 26} 16 ${x - 24} 0M${x} 30V0M${x} 30Q${x + 26} 16 ${x + 24} 0`, '#5fae4a', 11) +
  shape(`M${x - 40} 64Q${x - 38} 24 ${x} 24Q${x + 38} 24 ${x + 40} 64V120H${x - 40}Z`, '#ff7fa8') +
  shape(`M${x - 40} 88H${x + 40}V120H${x - 40}Z`, '#fff0f4');

/**
 * Evenly 110 apart around 168, the middle of the 336 wide drawing. The index counts as well: it
 * picks the height of the face, and the lashes for the last one.
 */
const SEATS = [58, 168, 278] as const;
/**
 * The face is shrunk to .24 so that its point 384, 450 lands on the seat. For the first one, 58 -
 * 92.16 + 384 * .24 gives x 58 again, and y comes to 68.
 */
const folk = (mood: Mood): string =>
  tomato(SEATS[0]) +
  aubergine(SEATS[1]) +
  radish(SEATS[2]) +
  each(
    SEATS,
    (x, i) =>
      `<g transform="translate(${x - 384 * 0.24} ${[68, 74, 70][i]} ) scale(.24) translate(0 -450)">${faceOf(mood, { brows: '#4a2b14', iris: '#4b2a20', lashes: i === 2, lips: null, eyesUp: 0 })}</g>`,
  );

/**
 * With `up` the arms are raised and the hands are at y 46; otherwise there are no arms, just hands
 * resting at y 114.
 */
const onWall = (mood: Mood, up = false): Picture =>
  drawing(
    336,
    124,
    folk(mood) +
      each(SEATS, (x) =>
        up
          ? line(`M${x - 42} 96L${x - 50} 50M${x + 42} 96L${x + 50} 50`, '#5fae4a', 8) + dot(x - 50, 46, 9, '#ffffff') + dot(x + 50, 46, 9, '#ffffff')
          : oval(x - 32, 114, 13, 9, '#ffffff') + oval(x + 32, 114, 13, 9, '#ffffff'),
      ),
  );

/** The onlookers. The wall hides the lower half of them. */
const residents = (): NodeDef => {
  // These three records are read by the names in `feelings`, so a new feeling needs an entry in
  // each. The first name there is the one shown at the start.
  const moods = { calm: onWall('calm'), scared: onWall('shocked'), glad: onWall('delighted', true) };
  const motions = { calm: { y: [0, 2, 0] }, scared: { x: [-3, 3, -3] }, glad: { y: [0, 16, 0] } };
  const lengths = { calm: 1.6, scared: 0.16, glad: 0.4 };
  return node(
    'residents',
    at(176, WALL + 50),
    choice('mood', {}, 0, ...feelings.map((name) => picture(name, moods[name], {}, forever(lengths[name], motions[name])))),
  );
};

// --- what happens at the gate -----------------------------------------------------------------------------------------

const cloud = (): Picture =>
  drawing(
    320,
    300,
    each(
      [
        [160, 150, 92],
        [80, 110, 58],
        [240, 106, 60],
        [70, 200, 54],
        [250, 204, 56],
        [160, 60, 52],
        [160, 246, 50],
      ],
      ([x, y, r]) => dot(x + 4, y + 6, r + 4, '#c9b8e0') + dot(x, y, r, '#f4eeff'),
    ) + line('M120 150q20 -34 52 -14q24 22 -4 42q-26 8 -30 -14', '#c9b8e0', 8),
  );

/** The mutants in the end: good for the roses. */
const compost = (): Picture => {
  // Side and colour go by the index: the fourth eye, i = 3, gets 1 and, as 3 % 3 is 0, the first
  // colour again.
  const eyes = each(
    [
      [84, 52, 13],
      [116, 40, 15],
      [152, 50, 12],
      [180, 38, 15],
      [104, 74, 11],
      [206, 60, 13],
    ],
    ([x, y, r], i) => evilEye(x, y, r, i % 2 ? 1 : -1, ['#ffe23e', '#b8f05a', '#ff9f7a'][i % 3]),
  );
  // The dark opening comes first, then the eyes, then the front of the sack, which would hide any
  // eye that reached below its edge.
  return drawing(
    280,
    300,
    shape('M48 70Q140 20 232 70L220 100H60Z', '#35203a') +
      eyes +
      shape('M44 84Q140 112 236 84Q268 200 246 282Q140 306 34 282Q12 200 44 84Z', '#d9a468') +
      shape('M236 84Q268 200 246 282Q220 290 196 292Q226 190 208 92Z', shaded('#d9a468', 0.14)) +
      line('M46 88Q140 116 234 88', '#8f5429', 10) +
      line('M66 120Q56 190 64 250', lighter('#d9a468', 0.35), 7) +
      box(72, 146, 136, 84, 14, '#fff8e8'),
  );
};

/**
 * The sack waits out of sight for 0.27 of the 0.9 seconds, lands at 0.63 and bounces once by 40.
 * The label sits at -38 because the white box is centred at y 188, which is 38 below the middle of
 * a drawing 300 high.
 */
const finale = (): NodeDef =>
  node(
    'finale',
    { active: false },
    ...confettiRain(),
    picture(
      'compost',
      compost(),
      at(130, FLOOR + 140 * SIZE, { scale: SIZE }),
      once(0.9, { y: [900, 900, 0, 40, 0] }, { times: [0, 0.3, 0.7, 0.85, 1], name: 'lands', playOnLoad: true }),
      text('label', '有机肥', 42, at(0, -38)),
    ),
  );

/** What can be asked for, and a finger that points to one after another. */
function inspection(): { readonly option: NodeDef; readonly guide: NodeDef } {
  // The number in the name is the index of the option within a plant's requests; `inspecting` taps
  // by it. The words are empty until a plant's requests are filled in, and may take up 204 of the
  // button's 226.
  const buttons = (['time', 'hint', 'main'] as const).map((kind, i) =>
    picture(`request${i}`, push(kind, 226, 104), at((i - 1) * 234, 0), outlined('words', '', 34, at(0, 6), { maxWidth: 204 })),
  );
  // The easing overshoots a little before it settles at full size.
  const pops = once(0.25, { scale: [0.85, 1] }, { easing: 'backOut' });
  // The finger starts over the left button, and its steps of 234 repeat the spacing of the
  // buttons, so both have to change together. It rests about 0.8 seconds at each, roughly one bob
  // of the hand.
  return {
    option: node('option', at(0, -424), pops, ...buttons),
    guide: node(
      'guide',
      at(-234, -326),
      forever(2.7, { x: [0, 0, 234, 234, 468, 468] }, { times: [0, 0.3, 0.34, 0.63, 0.67, 1] }),
      picture('hand', icon('backhand-index-pointing-down', 84), {}, forever(0.9, { y: [0, 12, 0] }, { easing: 'sineInOut' })),
    ),
  };
}

// --- what happens behind the wall -------------------------------------------------------------------------------------

const table = (): Picture =>
  drawing(
    420,
    170,
    shape('M20 44H400L376 168H44Z', '#ffffff') +
      shape(
        'M20 44H400L396 66Q372 90 348 66Q324 90 300 66Q276 90 252 66Q228 90 204 66Q180 90 156 66Q132 90 108 66Q84 90 60 66Q40 84 24 64Z',
        '#ff9fb8',
      ) +
      box(10, 34, 400, 18, 9, '#ffe9ef') +
      inset(icon('teapot', 66), 176, -22) +
      inset(icon('teacup-without-handle', 42), 70, 0) +
      inset(icon('shortcake', 48), 300, -6),
  );

/** Where the table stands. */
const TABLE = -150;

/** Grown from what was let in. */
const vineHand = (): Picture => {
  const vine = '#5a3f7a';
  // The light stripe is the same path again, thinner and 8 to the left.
  const tendril = (d: string) => line(d, vine, 40) + line(d, lighter(vine, 0.2), 9, 'transform="translate(-8 0)"');
  return drawing(
    420,
    1100,
    line('M210 0Q170 200 214 380T210 760', vine, 84) +
      line('M186 0Q146 200 190 380T186 740', lighter(vine, 0.2), 12) +
      each(9, (i) => shape(`M${i % 2 ? 240 : 176} ${60 + i * 76}l${i % 2 ? 44 : -44} -14l${i % 2 ? -40 : 40} 34Z`, '#e8e0b8')) +
      oval(210, 800, 112, 80, vine) +
      tendril('M120 800Q30 860 64 980Q74 1020 110 1034') +
      tendril('M170 850Q130 940 160 1060') +
      tendril('M250 850Q290 940 262 1060') +
      tendril('M300 800Q390 860 356 980Q346 1020 310 1034') +
      shape('M98 1020l30 40l8 -50ZM146 1050l20 46l16 -50ZM276 1050l-20 46l-16 -50ZM322 1020l-30 40l-8 -50Z', '#fff8e4'),
  );
};

/**
 * Returns the claw apart from `fail`, as it is shown later and on top, though its clip also moves
 * the party inside `fail`.
 */
function feast(inside: Picture) {
  const happy = picture('happy', onWall('delighted'));
  const afraid = picture('afraid', onWall('shocked', true), { active: false }, forever(0.16, { x: [-3, 3, -3] }));
  const party = node('party', at(TABLE, -38, { scale: 1.15 }), happy, afraid);
  // Has no picture yet. It is handed out as a prop so that one can be put in while the level runs.
  const villain = component(Sprite);
  const guest = node('villain', at(214, -34, { scale: 1.6 }), villain);
  // The guest stays 500 to the right until 0.56 seconds and arrives at 1.04; the mood changes at
  // 0.96, just before. The time .6 is given twice to make the switch a jump, and the two tracks
  // mirror each other so that only one picture shows.
  const comesIn = component(Clips, {
    clips: [
      {
        name: 'comesIn',
        length: 1.6,
        tracks: [
          { node: guest, key: 'x', values: [500, 500, 0, 0], times: [0, 0.35, 0.65, 1], easing: 'sineOut' },
          { node: guest, key: 'angle', values: [0, 8, -8, 8, 0], times: [0, 0.35, 0.5, 0.65, 0.8] },
          { node: happy, key: 'active', values: [1, 1, 0], times: [0, 0.6, 0.6] },
          { node: afraid, key: 'active', values: [0, 0, 1], times: [0, 0.6, 0.6] },
        ],
      },
    ],
  });
  // The hand is down by 0.375 seconds and holds until 0.75. From then on both tracks cover 1100 in
  // the same time with the same easing, so the party seems to be carried off; changing one alone
  // would tear them apart.
  const grabs = component(Clips, {
    clips: [
      {
        name: 'grabs',
        length: 1.5,
        tracks: [
          { key: 'y', values: [1100, 0, 0, 1100], times: [0, 0.25, 0.5, 1], easing: 'sineInOut' },
          { node: party, key: 'y', values: [0, 0, 1100], times: [0, 0.5, 1], easing: 'sineInOut' },
        ],
      },
    ],
  });
  // The table comes after the party and so covers its lower part, while the guest stands before
  // both.
  return {
    villain,
    fail: node('fail', { active: false }, comesIn, picture('inside', inside), party, picture('table', table(), at(TABLE, -180)), guest),
    claw: picture('claw', vineHand(), at(TABLE, 400, { active: false }), grabs),
  };
}

// --- all of it --------------------------------------------------------------------------------------------------------

export interface Manor {
  /** In the order of the queue. */
  readonly cast: readonly NodeDef[];
  /**
   * One list of options for each plant, in which the position is the number of the button.
   */
  readonly requests: Requests;
  readonly passLine: DialogLine;
  readonly keeper: Keeper;
  /** Before the wall, and behind it. */
  readonly outside: Picture;
  readonly inside: Picture;
  /** Lies where the requests come, and gives way to them. */
  readonly front?: readonly NodeDef[];
  readonly sounds?: readonly Clip[];
}

export function manor(name: string, controller: new () => PlantCtrl, { cast, requests, passLine, sounds = [], ...look }: Manor): LevelTemplate {
  const player = keeper(look.keeper);
  const onlookers = residents();
  // The left edge of the queue, half a plant before `FRONT`, so that the first one is centred
  // there.
  const origin = at(FRONT - PLANT.width / 2, FLOOR + 164 * SIZE);
  // A gap lies between edges: with the width of a plant added, neighbours end up 244 apart.
  const layout = component(Layout, { gapX: APART - PLANT.width });
  // Reversed because later children are drawn over earlier ones, which puts the first of the queue
  // on top. Copies are made, so the level's own `cast` keeps its order and scale.
  const plants = node('plants', origin, ...[...cast].reverse().map((one) => ({ ...one, place: { ...one.place, scale: SIZE } })));
  // Invisible before the clip and again at its end, so it never needs to be switched off.
  const smoke = picture(
    'smoke',
    cloud(),
    at(FRONT, FLOOR + 150 * SIZE, { opacity: 0, scale: SIZE }),
    component(Clips, {
      clips: [
        {
          name: 'puff',
          length: 0.7,
          tracks: [
            { key: 'scale', values: [0.3, 1.1, 1.3], easing: 'sineOut' },
            { key: 'opacity', values: [255, 255, 0] },
          ],
        },
      ],
    }),
  );
  const { option, guide } = inspection();
  // Made even if a level brings nothing for it, so the prop always exists.
  const front = node('front', {}, ...(look.front ?? []));
  const { fail, villain, claw } = feast(look.inside);
  const end = finale();
  // Everything that can be said in the level, collected for its voices. A new kind of line must be
  // added here too, or `sounds` will lack its clip.
  const lines = [
    introLine,
    checkLine,
    rejectLine,
    villainLine,
    passLine,
    ...Object.values(requests).flatMap((all) => all.map(({ line: said }) => said)),
  ];
  // The order of the nodes is the order of drawing: the bad end covers the gate, the claw covers
  // that, and the speech bubbles stay readable above everything.
  return template(name, controller, {
    sounds: [...voicesOf(lines, ['man']), foundWord, clip('327_54_hit', fx.kick()), clip('327_54_fail', fx.suspense()), ...sounds],
    nodes: [
      component(DialogSys),
      picture('outside', look.outside),
      front,
      onlookers,
      player,
      node('layout', { ...origin, anchorX: 0 }, layout),
      plants,
      smoke,
      end,
      option,
      guide,
      fail,
      claw,
      dialogBubble(0, at(-200, FLOOR + 352 * SIZE), { hideTime: 0.3 }),
      dialogBubble(2, at(214, 264), { hideTime: 0.3 }),
    ],
    props: { plants, layout, player, residents: onlookers, option, front, smoke, guide, fail, villain, claw, finale: end },
  });
}

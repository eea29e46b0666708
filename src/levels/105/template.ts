/*
 * Builds the two levels in which three brides are dressed from one tray of nine things. The data
 * of a level goes through level105, which makes a page for each bride and then a tray item for
 * each of her things. An item's component holds references to nodes inside that page, so it points
 * at the very pictures that lie on the figure. The pages share one tray and one drop area, and
 * just the first page starts active. The endings and the guide are built outside level105 and
 * handed in.
 */
import { icon } from '../../art/icon';
import { angerMark, sweatMark, tearsMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { person } from '../../art/people';
import { bubble, finger, shadow } from '../../art/shapes';
import { beating, forever, once } from '../../art/things/moving';
import { at, type Clip, component, Layout, type NodeDef, node } from '../../engine';
import { Common_moveForever } from '../../script/common/Common_moveForever';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { wedding } from '../../sound/music/tunes';
import { type LevelTemplate, template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { ancientBrides } from './ancient';
import { namePlate, slip, spotlight, titleBoard } from './art';
import type { Bride, Thing } from './brides';
import { Level_105_1, Level_105_1_IconMove } from './Level_105_1';
import { ancientWords, modernWords, type Words } from './lines';
import { modernBrides, smeared } from './modern';
import { procession } from './tunes';

const SCALE = 1.4;
/**
 * The bar is 150 high, so around this centre it reaches from -487 to -337. The drop area, 520 high
 * around -70, ends just above it at -330.
 */
const TRAY = -412;

/** Everything on her that comes and goes, and how it lies on the tray. */
function dressing({ bun, who, under, faces, mark, things, wide = 1 }: Bride, weeps: boolean) {
  const beneath = picture('under', under);
  // Each thing starts hidden. The array keeps the order of things, so layers[k] belongs to
  // things[k]; the filter below and the tray items both rely on that.
  const layers = things.map(({ worn }, i) => picture(`worn${i}`, worn, { active: false }));
  // Where the figure calls this decides what covers what: body things come before the head, hair
  // things after the hair, and 'top' last. A thing with a place that is not asked for there would
  // be in layers but not in the figure.
  const on = (where: Thing['on']) => layers.filter((_, i) => things[i]?.on === where);
  const { last } = faces;
  // If she lacks the piece, the under picture stands in, so the node still exists under its name.
  // Shoes are simply left out instead.
  const face = (name: 'calm' | 'glad' | 'cross') => picture(name, who.piece('head', 'modelling', faces[name]) ?? under);
  const shoes = who.piece('shoes');
  // The factor wide touches the width alone: with 1.1 she is scaled 1.54 by 1.4 and keeps her
  // height.
  const figure = node(
    'figure',
    at(0, -67, { scaleX: SCALE * wide, scaleY: SCALE }),
    bun ? picture('bun', bun) : [],
    who.look.rearHair ? picture('rearHair', who.behind('hair') ?? under) : [],
    picture('body', who.piece('body') ?? under),
    shoes ? picture('shoes', shoes) : [],
    beneath,
    on('body'),
    choice(
      'mood',
      {},
      0,
      face('calm'),
      face('glad'),
      face('cross'),
      picture('last', who.piece('head', 'modelling', last) ?? under, {}, weeps ? picture('smeared', smeared()) : []),
    ),
    mark ? picture('mark', mark) : [],
    openMouth(who),
    picture('hair', who.piece('hair') ?? under),
    on('hair'),
    on('hand'),
    on('top'),
  );
  return { figure, beneath, layers };
}

/**
 * Hands back the layers and the under picture beside the page, because the tray items must refer
 * to these same nodes.
 */
function bridal(bride: Bride, i: number, weeps: boolean) {
  const { figure, beneath, layers } = dressing(bride, weeps);
  const [fill, edge] = bride.plate;
  const page = node(
    `bride${i}`,
    { active: i === 0 },
    picture('room', bride.room),
    bride.scenery ?? [],
    picture('nametitle', namePlate(fill, edge), at(-292, 225), outlined('lable', '', 36, at(0, -8), { lineHeight: 1.15 })),
    node('ren', {}, picture('shadow', shadow(300), at(0, -322)), figure),
  );
  return { page, beneath, layers };
}

/** Mixed, or their places would tell whose they are. */
const order = [0, 7, 3, 1, 6, 2, 5, 8, 4];
/**
 * Nine cells of 76 and eight gaps of 2 make 700: the strip runs from -350 to 350 and leaves 8 free
 * at either end of the 716 bar.
 */
const CELL = { width: 76, height: 138 };
/** Four letters stand in two lines. */
const broken = (caption: string): string => (caption.length === 4 ? `${caption.slice(0, 2)}\n${caption.slice(2)}` : caption);

/**
 * What differs between the two levels. The id does more than count: it forms the key for voice and
 * music, and id 1 turns on the smeared last face.
 */
interface Brides {
  readonly id: 0 | 1;
  readonly name: string;
  readonly brides: readonly Bride[];
  readonly words: readonly Words[];
  readonly tray: readonly [bar: string, card: string, edge: string];
  readonly guide?: NodeDef;
  readonly latecomer: NodeDef;
  readonly sounds: readonly Clip[];
}

function level105({ id, name, brides, words, tray: [bar, paper, edge], guide, latecomer, sounds }: Brides): LevelTemplate {
  const pages = brides.map((bride, i) => bridal(bride, i, id === 1));
  // Flattened bride by bride, so an index in items equals the number in the node's name only while
  // each bride has exactly three things. A fourth thing of the first bride would be called item3,
  // like the first thing of the second.
  const items = brides.flatMap(({ things }, owner) =>
    things.map(({ caption, shown }, k) => {
      const { page, beneath, layers } = pages[owner] as (typeof pages)[number];
      // A bride's first thing gets her page as checkNode and the under picture as closeNode. Her
      // other things get the layer of that first one as checkNode and close nothing. Item 7, for
      // example, is owner 2 with k 1, so it refers to that bride's layers[0] and shows layers[1].
      const move = component(Level_105_1_IconMove, {
        owner,
        checkNode: [k === 0 ? page : (layers[0] as NodeDef)],
        showNode: layers[k] as NodeDef,
        closeNode: k === 0 ? beneath : null,
      });
      // The touch area is a child of the raised sprite, so its y of -27 cancels the sprite's 27
      // and it covers the whole cell, caption included.
      return node(
        `item${owner * 3 + k}`,
        CELL,
        move,
        picture('sprite', shown.fitted(68), at(0, 27, { z: 1 }), node('TouchNode', { ...CELL, y: -27 })),
        picture('card', slip(CELL.width, CELL.height, paper, edge)),
        text('caption', broken(caption), 21, at(0, -34, { z: 1 }), { lineHeight: 1.1 }),
      );
    }),
  );
  const strip = node(
    'strip',
    at(-350, TRAY, { anchorX: 0, height: CELL.height }),
    component(Layout, { gapX: 2 }),
    order.map((i) => items[i]),
  );
  // The bar has to stay the first child, since the props below fetch it as tray.children[0].
  const tray = node('tray', {}, picture('di', field(716, 150, bar), at(0, TRAY)), strip);
  const title = picture('title', titleBoard(), at(0, 406), text('lable', '', 36, at(0, 3)));
  const people = node(
    'people',
    {},
    pages.map(({ page }) => page),
  );
  const rect = node('rect', at(0, -70, { width: 340, height: 520 }));
  const ending = node('ending', { active: false }, node('others', {}), latecomer);
  // For id 0 this is lv105_1, so the music is named lv105_1_bg, and the sounds handed in must
  // bring a clip of exactly that name. The three shared effects keep their lv105_1 names in both
  // levels.
  const key = `lv105_${id + 1}`;
  return template(name, Level_105_1, {
    bundle: '105',
    bar: false,
    lines: words.flatMap(({ start, end, no }) => [start, end, ...no]),
    voice: `${key}_`,
    music: `${key}_bg`,
    sounds: [clip('lv105_1_1', fx.whoosh(0.9)), clip('lv105_1_2', fx.cloth()), clip('lv105_1_3', fx.wrong()), ...sounds],
    bubbles: brides.map(() => at(86, 176, { width: 330 })),
    speakers: { 1: 'woman' },
    nodes: [people, rect, component(ShowTapOnRect), title, tray, ending, guide],
    later: [...pages.slice(1).map(({ page }) => page), ending],
    props: {
      id,
      people,
      items,
      tray,
      rect,
      di: tray.children[0] as NodeDef,
      title,
      titlename: brides.map(({ era }) => era),
      peoplenameList: brides.map(({ name }) => name),
      words,
      guide: guide ?? null,
      ending,
    },
  });
}

/** What somebody says who has only this one thing to say. */
const remark = (words: string, x: number, y: number, width: number, tail: number): NodeDef =>
  picture('remark', bubble(width, 90, tail), at(x, y), text('words', words, 32, at(0, 12)));

/**
 * The slide ends at 0, so places given inside the moving node are where things come to rest.
 */
const rushesIn = (from: number) => once(0.6, { x: [from, 0] }, { easing: 'quadOut', playOnLoad: true });

/** For marks over heads: they show once the heads have come in. */
const appears = () => once(0.5, { opacity: [0, 0, 0, 0, 255] }, { playOnLoad: true });

const groom = person({ hair: 'topKnot', hairColour: '#2b2026', clothes: 'robe', colour: '#d8302c', second: '#ffc83d' });
/**
 * The anger marks stand outside the moving node, so they fade in at their places while he slides
 * in from the left.
 */
const lateGroom = node(
  'groom',
  {},
  node('marks', {}, appears(), picture('anger0', angerMark(72), at(-164, 150), beating()), picture('anger1', angerMark(72), at(310, 150), beating())),
  node(
    'arrives',
    {},
    rushesIn(-700),
    picture('shadow', shadow(360, 40), at(0, -486)),
    picture('horse', icon('horse', 150), at(262, -400), forever(0.5, { angle: [-5, 5, -5] })),
    picture('he', groom.whole('dizzy', 'lying'), at(-20, -418, { scale: 1.08 })),
    picture('sweat', sweatMark(56), at(-176, -350), beating()),
    remark('路、路上堵马了……', -130, -270, 290, 0.4),
  ),
);

const artist = person({
  woman: true,
  hair: 'bun',
  hairColour: '#5a3a8f',
  clothes: 'apron',
  colour: '#3a3340',
  second: '#ff9fc4',
  extras: ['squareGlasses'],
});
const makeUpArtist = node(
  'artist',
  {},
  node(
    'marks',
    {},
    appears(),
    [-236, 0, 236].map((x, i) => picture(`tears${i}`, tearsMark(70), at(x + 84, i === 1 ? 150 : 120), beating())),
  ),
  node(
    'arrives',
    {},
    rushesIn(-600),
    picture('shadow', shadow(170), at(-130, -486)),
    // From behind her, its tail reaches her cheek.
    remark('别哭！妆又白画了！', 76, -256, 372, 0.1),
    picture('she', artist.whole('furious', { left: 'up', right: 'aside' }, icon('paintbrush', 70)), at(-130, -488, { anchorY: 0, scale: 0.9 })),
    picture('tissues', icon('roll-of-paper', 120), at(150, -420)),
  ),
);

/**
 * The finger travels from the left end of the tray, where order puts the first bride's first
 * thing, up to the figure. The light is centred on the drop area at -70.
 */
const guide = node(
  'guide',
  { active: false },
  picture(
    'finger',
    finger(96),
    at(-270, -440, { z: 1 }),
    component(Common_moveForever, { time: 1.3, startx: -270, starty: -450, endx: 20, endy: -130 }),
  ),
  picture('light', spotlight(340, 500), at(0, -70)),
  outlined('hint', '先穿礼服，再戴首饰', 40, at(0, -316)),
);

export default [
  level105({
    id: 0,
    name: '105_lv_1',
    brides: ancientBrides,
    words: ancientWords,
    tray: ['#a8543c', '#fff4dc', '#e0b070'],
    guide,
    latecomer: lateGroom,
    sounds: [clip('lv105_1_bg', procession()), clip('lv105_1_late', fx.gallop(1.2))],
  }),
  level105({
    id: 1,
    name: '105_lv_2',
    brides: modernBrides,
    words: modernWords,
    tray: ['#8f7fb8', '#d9cdec', '#b8a8dc'],
    latecomer: makeUpArtist,
    sounds: [clip('lv105_2_bg', wedding()), clip('lv105_2_late', fx.cry())],
  }),
];

export { help } from './help';

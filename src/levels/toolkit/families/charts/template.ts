import { box, drawing, each, inset, scattered, shape } from '../../../../art/drawing';
import { picture, text } from '../../../../art/nodes';
import { forever, once } from '../../../../art/things/moving';
import { at, component, Layout, Mask, type NodeDef, node, type Picture, type Place, type Point, ScrollView, Sprite } from '../../../../engine';
import { Alive } from '../../../../script/common/signs';
import type { Speaker } from '../../../../sound/babble';
import { clip } from '../../../../sound/clip';
import * as fx from '../../../../sound/effects';
import type { Sound } from '../../../../sound/recipe';
import { type LevelTemplate, template } from '../../frame';
import { line } from '../../lines';
import { type ChartCtrl, Level_106_Icon } from './ChartCtrl';

/** Where the chart lies in the scene, and where the tray does. */
export const CHART = { y: 82, width: 710, height: 750 } as const;
export const TRAY = { y: -396, height: 184 } as const;

/** Somebody who is missing in the chart. */
export interface Relation<Name extends string> {
  readonly who: Name;
  /** Whose relative this is, and which: "爸爸" and "哥哥". The line between them says the latter. */
  readonly of: Name;
  readonly as: string;
  /** Column and row. */
  readonly at: readonly [column: number, row: number];
  /** What is said when this one is found. */
  readonly says?: string;
  /** The line leaves at the side and comes in at the side, where it would meet another one between the rows. */
  readonly aside?: boolean;
  /** What comes into the picture with this one. */
  readonly brings?: readonly NodeDef[];
}

export interface ChartLook {
  /** All that lies behind the chart and the tray. */
  readonly scene: Picture;
  /** A line between two people, along a path. */
  readonly link: (path: string) => string;
  /** What carries the words on the lines, and the names; with the colour of the letters. */
  readonly chip: (width: number, height: number) => Picture;
  readonly chipText: number;
  readonly plate: (width: number, height: number) => Picture;
  readonly plateText: number;
  /** A slot that waits, and the letters in it. */
  readonly empty: Picture;
  readonly emptyText: number;
  /** Room beside the letters; a round slot needs more. */
  readonly emptyAir?: number;
  /** A portrait as it lies in the tray; `hung` is how it looks in the chart, if that is another way. */
  readonly framed: (portrait: Picture) => Picture;
  readonly hung?: (portrait: Picture) => Picture;
}

export interface Chart<Name extends string> {
  readonly bundle?: string;
  readonly look: ChartLook;
  readonly portraits: Readonly<Record<Name, Picture>>;
  readonly grid: { readonly columns: number; readonly rows: number; readonly slot: number; readonly rowHeight?: number };
  /** Who hangs there from the beginning, and the opening line. */
  readonly first: { readonly who: Name; readonly at: readonly [column: number, row: number]; readonly says?: string };
  readonly relations: readonly Relation<Name>[];
  /** The portraits in the order in which they lie in the tray. */
  readonly tray: readonly Name[];
  /** The clips of the lines, without their numbers, and who speaks them. */
  readonly voice?: string;
  readonly speakers?: Readonly<Partial<Record<Name, Speaker>>>;
  /** What is said of a portrait in the wrong place. */
  readonly wrong: string;
  readonly music: { readonly name: string; readonly tune: Sound };
  readonly sounds?: LevelTemplate['sounds'];
  /** What stands on the paper, in front of the lines. */
  readonly ornaments?: readonly NodeDef[];
  /** In front of the chart: what a long one scrolls behind. */
  readonly edges?: readonly NodeDef[];
  /** What the finished chart brings. */
  readonly finale: readonly (NodeDef | readonly NodeDef[])[];
  readonly controller: new () => ChartCtrl;
}

/** A frame of one colour around a portrait, with a thin edge inside. */
export const framedIn =
  (colour: string, edge: string) =>
  (portrait: Picture): Picture =>
    drawing(
      166,
      186,
      box(0, 0, 166, 186, 16, colour) +
        inset(portrait, 8, 8) +
        box(7, 7, 152, 172, 9, 'none', `stroke="${colour}" stroke-width="8"`) +
        box(11, 11, 144, 164, 7, 'none', `stroke="${edge}" stroke-width="3"`),
    );

/** Height of the slots for their width. */
const TALL = 186 / 166;
const ITEM = 112;

/** Builds the slots, the lines and the tray of a chart from the table of who is whose. */
export function chart<Name extends string>(name: string, is: Chart<Name>): LevelTemplate {
  const { look, portraits, grid, first, relations, tray } = is;
  const width = grid.slot;
  const height = width * TALL;
  const pitch = { x: CHART.width / grid.columns, y: grid.rowHeight ?? CHART.height / grid.rows };
  const pointOf = ([column, row]: readonly [number, number]): Point => ({
    x: (column - (grid.columns - 1) / 2) * pitch.x,
    y: ((grid.rows - 1) / 2 - row) * pitch.y,
  });
  const places = new Map<Name, Point>([first, ...relations].map(({ who, at: cell }) => [who, pointOf(cell)]));
  const placeOf = (who: Name) => places.get(who) as Point;
  const hung = look.hung ?? look.framed;
  const air = look.emptyAir ?? 14;
  // Letters as large as the gaps between the slots allow.
  const letter = Math.min(25, Math.round(Math.min(pitch.x - width, pitch.y - height) - 12));
  const overhang = Math.min(10, (pitch.y - height - letter - 8) / 2 - 1);

  const plate = (words: string, active: boolean) =>
    picture(
      'biaoqian',
      look.plate(width - 4, 34),
      at(0, -height / 2 + 17 - overhang, { active }),
      text('name', words, 27, at(0, 1, { color: look.plateText }), { maxWidth: width - 16 }),
    );

  const slots = new Map(
    relations.map(({ who, of, as }) => [
      who,
      node(
        `slot ${who}`,
        { ...placeOf(who), active: of === first.who },
        picture(
          'empty',
          look.empty.sized(width),
          {},
          forever(1.6, { scale: [1, 1.035, 1] }),
          component(Alive),
          text('of', `${of}的`, Math.round(width / 4.2), at(0, width * 0.18, { color: look.emptyText }), { maxWidth: width - air }),
          text('as', as, Math.round(width / 3.5), at(0, width * -0.14, { color: look.emptyText }), { maxWidth: width - air }),
        ),
        node('icon', { width, height }, component(Sprite)),
        plate('', false),
        node('rect', { width, height }),
      ),
    ]),
  );

  const links = new Map(
    relations.map((relation) => [
      relation.who,
      link(relation, placeOf(relation.of), placeOf(relation.who), { width, height, pitch, look, letter, active: relation.of === first.who }),
    ]),
  );

  const brought = new Map(
    relations.map(({ who, brings = [] }) => [who, brings.map((thing) => ({ ...thing, place: { ...thing.place, active: false } }))]),
  );

  const items = tray.map((who) => {
    const branch = relations.filter((relation) => relation.who === who || relation.of === who).map((relation) => relation.who);
    // One picture for tray and chart, as large as the larger of the two.
    const framed = look.framed(portraits[who]).sized(Math.max(ITEM, width));
    return node(
      `item ${who}`,
      { width: ITEM, height: ITEM * TALL + 40 },
      component(Level_106_Icon, {
        icon_name: who,
        rect: slots.get(who) as NodeDef,
        ShowNode: [
          ...branch.flatMap((one) => [...(links.get(one) as readonly NodeDef[]), slots.get(one) as NodeDef]),
          ...(brought.get(who) as readonly NodeDef[]),
        ],
        shown: look.hung?.(portraits[who]) ?? framed,
      }),
      picture('portrait', framed, at(0, 20, { width: ITEM, height: ITEM * TALL })),
      picture(
        'biaoqian',
        look.plate(ITEM, 40),
        at(0, -ITEM * 0.5 * TALL - 2),
        text('name', who, 30, at(0, 1, { color: look.plateText }), { maxWidth: ITEM - 12 }),
      ),
      node('rect', at(0, 20, { width, height })),
      // The foot of the portrait and the name are left to whoever wants to move the tray.
      node('TouchNode', at(0, 30, { width: ITEM, height: ITEM * TALL - 20 })),
    );
  });

  const start = node(
    `slot ${first.who}`,
    { ...placeOf(first.who) },
    picture('icon', hung(portraits[first.who]).sized(width)),
    plate(first.who, true),
  );
  const lines = [...links.values()];
  const pieces = [
    ...lines.map(([line]) => line),
    ...(is.ornaments ?? []),
    ...[...brought.values()].flat(),
    ...lines.map(([, label]) => label),
    start,
    ...slots.values(),
  ];
  const rect = node('rect', { width: CHART.width, height: CHART.height });
  const scrolls = grid.rows * pitch.y > CHART.height;
  const high = grid.rows * pitch.y + 64;
  // A long chart shows its beginning first.
  const lift = scrolls ? (CHART.height - high) / 2 : 0;
  const sheet = node('content', { width: 720, height: high, y: lift }, pieces);
  const view = component(ScrollView, { content: sheet });
  const map = node('map', at(0, CHART.y), scrolls ? node('sc', { width: 720, height: CHART.height }, view, component(Mask), sheet) : pieces, rect);

  const content = node('content', { x: -360, anchorX: 0 }, component(Layout, { gapX: 16, padding: 14 }), items);
  const scrollView = component(ScrollView, { content, horizontal: true, vertical: false });
  const finale = node('finale', { active: false }, is.finale.flat());

  const speeches = new Map<Name, string | undefined>([first, ...relations].map(({ who, says }) => [who, says]));
  const speakers = first.says ? [first.who, ...tray] : [];
  const voices = speakers.flatMap((who, i) => {
    const speaker = is.speakers?.[who];
    return speaker ? [[i, speaker] as const] : [];
  });
  const remark = picture(
    'remark',
    look.plate(440, 50),
    at(0, TRAY.y + 118, { active: false }),
    text('words', '', 30, at(0, 1, { color: look.plateText })),
  );
  const guideTo = placeOf(tray[0] as Name);
  return template(name, is.controller, {
    ...(is.bundle && { bundle: is.bundle }),
    bar: false,
    lines: speakers.map((who, i) => line(i, speeches.get(who) ?? '', 4)),
    ...(is.voice && { voice: is.voice }),
    speakers: Object.fromEntries(voices),
    music: is.music.name,
    sounds: [clip('ef_012_putItem', fx.paper(0.25)), clip('ef_012_fxc_err', fx.wrong()), clip(is.music.name, is.music.tune), ...(is.sounds ?? [])],
    bubbles: speakers.map((who, i) => {
      const opened = relations.filter(({ of }) => of === who).map((relation) => placeOf(relation.who));
      // The opening finger comes from below.
      return bubblePlace(placeOf(who), opened, { width, height }, i > 0);
    }),
    guide: {
      from: { x: -360 + 14 + ITEM / 2, y: TRAY.y },
      to: { x: guideTo.x, y: CHART.y + lift + guideTo.y - 20 },
      hint: scrolls ? '拖头像到图上，图能上下滑' : '拖头像到图上，滑名字找人',
      hintAt: { x: 0, y: TRAY.y + 113 },
    },
    nodes: [
      picture('scene', look.scene),
      map,
      ...(is.edges ?? []),
      // It hears fingers a little below the names too.
      node(
        'tray',
        at(0, TRAY.y, { width: 720, height: TRAY.height + 70, anchorY: (TRAY.height / 2 + 70) / (TRAY.height + 70) }),
        scrollView,
        content,
      ),
      remark,
      finale,
    ],
    later: [...items.slice(6), finale],
    props: { tray: scrollView, content, rect, finale, remark, wrongWords: is.wrong, ...(scrolls && { long: view }) },
  });
}

/** The size of a bubble with two lines, and how far from the middle its body may reach. */
const BUBBLE = { width: 300, height: 135, edge: 352 } as const;

/** What the host lays over the chart of a short phone: the hint button, and a gift. */
const OVER = [
  { x: 293, y: 398 - CHART.y, width: 90, height: 90 },
  { x: -300, y: 440 - CHART.y, width: 80, height: 80 },
] as const;

/**
 * Above somebody or below, and a little to either side: wherever the bubble hides least of the slots that open with it, and
 * is hidden least.
 */
function bubblePlace(
  { x, y }: Point,
  opened: readonly Point[],
  { width, height }: { readonly width: number; readonly height: number },
  mayHang: boolean,
): Place {
  const room = CHART.height / 2 - height;
  const sides = y > room ? [-1] : y < -room || !mayHang ? [1] : [1, -1];
  const others = [...opened.map((slot) => ({ ...slot, width, height })), ...OVER];
  const places = sides.flatMap((side) =>
    [0, -0.35, 0.35].map((aside) => ({ side, x: x + aside * width, y: y + side * (height / 2) - (side > 0 ? 18 : 6) })),
  );
  const farthest = BUBBLE.edge - BUBBLE.width / 2;
  const hidden = places.map((tail) => {
    const middle = Math.max(-farthest, Math.min(farthest, tail.x));
    const reach = (way: number, size: number) => Math.max(0, size - Math.abs(way));
    return others.reduce((sum, other) => {
      const wide = reach(other.x - middle, (other.width + BUBBLE.width) / 2);
      return sum + wide * reach(other.y - tail.y - (tail.side * BUBBLE.height) / 2, (other.height + BUBBLE.height) / 2);
    }, 0);
  });
  const best = places[hidden.indexOf(Math.min(...hidden))] as (typeof places)[number];
  return at(best.x, CHART.y + best.y, best.side < 0 ? { scaleY: -1 } : {});
}

/** Room around the path of a line, which is drawn with some width. */
const AIR = 14;

interface Ground {
  readonly width: number;
  readonly height: number;
  readonly pitch: Point;
  readonly look: ChartLook;
  readonly letter: number;
  readonly active: boolean;
}

/**
 * The line to a slot: straight, or around a corner on each side of the gap before the slot. Its label stands in that gap, and
 * in front of all lines.
 */
function link<Name extends string>(
  { who, as, aside }: Relation<Name>,
  from: Point,
  to: Point,
  ground: Ground,
): readonly [line: NodeDef, label: NodeDef] {
  const { width, height, pitch, look, letter, active } = ground;
  const upright = from.y === to.y || aside === true;
  const side = upright ? Math.sign(to.x - from.x) : Math.sign(to.y - from.y);
  const gap = upright ? to.x - (side * pitch.x) / 2 : to.y - (side * pitch.y) / 2;
  const way: Point[] = upright
    ? [
        { x: from.x + (side * width) / 2, y: from.y },
        { x: gap, y: from.y },
        { x: gap, y: to.y },
        { x: to.x - (side * width) / 2, y: to.y },
      ]
    : [
        { x: from.x, y: from.y + (side * height) / 2 },
        { x: from.x, y: gap },
        { x: to.x, y: gap },
        { x: to.x, y: to.y - (side * height) / 2 },
      ];
  const xs = way.map(({ x }) => x);
  const ys = way.map(({ y }) => y);
  const [left, right, low, high] = [Math.min(...xs) - AIR, Math.max(...xs) + AIR, Math.min(...ys) - AIR, Math.max(...ys) + AIR];
  const path = each(way, ({ x, y }, i) => `${i ? 'L' : 'M'}${x - left} ${high - y}`);
  const long = as.length * letter + 14;
  const [wide, tall] = upright ? [letter + 8, long] : [long, letter + 8];
  return [
    picture(`line ${who}`, drawing(right - left, high - low, look.link(path)), at((left + right) / 2, (low + high) / 2, { active })),
    picture(
      `label ${who}`,
      look.chip(wide, tall),
      upright ? at(gap, (from.y + to.y) / 2, { active }) : at(to.x, gap, { active }),
      text('as', upright ? [...as].join('\n') : as, letter, at(0, 1, { color: look.chipText }), { lineHeight: 1.02 }),
    ),
  ];
}

/** A slip of paper, silk or wood with an edge, for whatever words it has to carry. */
export const slip =
  (fill: string, edge: string, radius = 9) =>
  (width: number, height: number): Picture =>
    drawing(width, height, box(1.5, 1.5, width - 3, height - 3, radius, fill, `stroke="${edge}" stroke-width="3"`));

/** A slot that waits for its portrait. */
export const emptyIn = (fill: string, edge: string): Picture =>
  drawing(166, 186, box(4, 4, 158, 178, 16, fill, `stroke="${edge}" stroke-width="6" stroke-dasharray="18 12"`));

/** Things that fall over the whole scene, as often as it takes. */
export const rainOf = (things: readonly Picture[], seed = 7): NodeDef[] =>
  scattered(16, seed).map((chance, i) =>
    picture(
      `fallen${i}`,
      things[i % things.length] as Picture,
      at(-340 + i * 45, 520 + chance * 420),
      forever(2.8 + chance * 2, { y: [0, -1500], x: [0, 36, -24, 18, 0], angle: [0, 360] }),
    ),
  );

/** Somebody who is in no chart comes up where the tray was, and has the last word, after the seconds in which others speak. */
export const lastWord = (who: Picture, words: string, after = 0): NodeDef =>
  node(
    'lastWord',
    at(0, TRAY.y),
    once(
      after + 0.6,
      { y: [-600, -600, -260, 0] },
      { times: [0, after / (after + 0.6), after / (after + 0.6), 1], easing: 'backOut', name: 'comes', playOnLoad: true },
    ),
    picture('who', who, at(-232, -TRAY.height / 2, { anchorY: 0 })),
    picture(
      'speech',
      drawing(
        470,
        126,
        shape(
          'M58 4H436Q466 4 466 34V92Q466 122 436 122H58Q28 122 28 92V80L4 66L28 52V34Q28 4 58 4Z',
          '#ffffff',
          'stroke="#4a2b14" stroke-width="5" stroke-linejoin="round"',
        ),
      ),
      at(108, 4),
      text('words', words, 32, at(12, 0), { maxWidth: 410 }),
    ),
  );

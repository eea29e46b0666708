import { dot, drawing, each, line, oval } from '../../../../art/drawing';
import { layered, onHead } from '../../../../art/figure';
import { block, labelOf, outlined, picture } from '../../../../art/nodes';
import { rays } from '../../../../art/panels';
import { PLACE } from '../../../../art/places';
import { pointer, tapping } from '../../../../art/pointer';
import { forever, once } from '../../../../art/things/moving';
import { at, type ComponentDef, component, Mask, type NodeDef, node, type Picture, type Place, type Point, ScrollView } from '../../../../engine';
import { ShowTapOnRect } from '../../../../script/common/ShowTapOnRect';
import { Blocker } from '../../../../script/layer/kit';
import { speechBubble } from '../../bubbles';
import { iconBar } from '../../finding';
import { answers, choice } from '../../scene';
import { type Feeling, Talk } from './KnockCtrl';

// What the levels with knocks at the door are put together with.

/** Of the view through the peephole. */
export const HOLE = { x: 0, y: 106, radius: 300 } as const;
/** The peephole in the shut door. */
const EYE: Point = { x: 5, y: 175 };
const SHELF = -334;

/** The door seen so closely that its peephole is as large as the scene. */
const closely = (surface: string, metal: string): Picture => {
  const { width, height } = PLACE;
  const [x, y, r] = [width / 2 + HOLE.x, height / 2 - HOLE.y, HOLE.radius];
  const ring = (radius: number, thick: number, colour: string) => dot(x, y, radius, 'none', `stroke="${colour}" stroke-width="${thick}"`);
  return drawing(
    width,
    height,
    `<clipPath id="door"><path clip-rule="evenodd" d="M0 0H${width}V${height}H0ZM${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z"/></clipPath>` +
      `<defs><radialGradient id="lens"><stop offset=".72" stop-opacity="0"/><stop offset="1" stop-opacity=".6"/></radialGradient></defs>` +
      `<g clip-path="url(#door)">${surface}</g>` +
      dot(x, y, r, 'url(#lens)') +
      ring(r + 4, 26, '#16101a') +
      ring(r + 14, 16, metal) +
      ring(r + 8, 4, '#ffffff55') +
      `<path d="M${x - 214} ${y - 150}A262 262 0 0 1 ${x - 96} ${y - 244}" fill="none" stroke="#fff" stroke-width="20" stroke-linecap="round" opacity=".28"/>`,
  );
};

function talk(name: string, place: Place & Point): readonly [NodeDef, ComponentDef<Talk>] {
  const bubble = speechBubble(name, { ...place, opacity: 0 });
  const com = component(Talk, { words: labelOf(bubble.children[0] as NodeDef), home: { x: place.x, y: place.y } });
  return [{ ...bubble, components: [...bubble.components, com] }, com];
}

/** The finds within a node, by their numbers. */
const within = (def: NodeDef): NodeDef[] => [...(def.name.startsWith('spot_') ? [def] : []), ...def.children.flatMap(within)];
const numberOf = ({ name }: NodeDef): number => Number(name.split('_')[1]);

/** What leaps at the player when the door has opened. */
export const leap = (name: string, colour: string, words: string, ...contents: readonly (NodeDef | readonly NodeDef[])[]): NodeDef =>
  node(
    name,
    {},
    block('colour', 0x14060c, 6000, 6000),
    picture('rays', rays(1700, colour)),
    node('who', {}, once(0.7, { scale: [0.15, 1.12, 0.97, 1.04, 1] }, { times: [0, 0.25, 0.45, 0.7, 1], playOnLoad: true }), contents.flat()),
    outlined('words', words, 54, at(0, -432), { maxWidth: 680 }),
  );

/** Lies over the eyes, now and then. */
export const eyelids = (skin: string): Picture => {
  const lids = each([304, 464], (x) => oval(x, 412, 52, 48, skin) + line(`M${x - 40} 418Q${x} 446 ${x + 40} 418`, '#3a1c18', 12));
  return layered(onHead(lids));
};
export const blinking = () => forever(3.2, { opacity: [0, 0, 255, 0] }, { times: [0, 0.94, 0.97, 1] });
/** Slower than those who are at home. */
export const lurking = () => forever(2, { scale: [1, 1.02, 1] });

export interface House {
  readonly hall: Picture;
  /** By the middle of its lower edge. */
  readonly door: readonly [shown: Picture, place: Point];
  /** What shows in its place once it stands open. */
  readonly open: Picture;
  /** What the knocking sounds like. */
  readonly knocks: string;
  /** The door's surface, and the metal of the peephole. */
  readonly surface: readonly [shapes: string, metal: string];
  /** What lies before the door, larger than the peephole. */
  readonly outside: Picture;
  /** What moves there, behind the visitors and before them. */
  readonly beyond?: readonly NodeDef[];
  readonly weather?: readonly NodeDef[];
  /** With "spot_1" and so on, through all visitors. */
  readonly visitors: readonly NodeDef[];
  readonly finds: readonly Parameters<typeof iconBar>[2][];
  readonly shelf: Picture;
  readonly hero: Readonly<Record<Feeling, Picture>>;
  /** One for each visitor, and the last. */
  readonly frights: readonly NodeDef[];
  /** Where the visitors' mouths are. */
  readonly mouth: Point;
}

/** The scene of such a level, and what its controller has to know. `more` lies over the hall and below the bubbles. */
export function doorstep(house: House, ...more: readonly NodeDef[]) {
  const { hall, door, open, knocks, surface, outside, beyond = [], weather = [], visitors, finds, shelf, hero, frights, mouth } = house;
  const foot = { ...door[1], anchorY: 0 };
  const bang = (x: number, y: number, angle: number) => outlined('bang', knocks, 56, at(x, y, { angle }));
  const doorNode = node(
    'doorNode',
    {},
    picture('hall', hall),
    picture('door', door[0], foot),
    picture('open', open, { ...foot, active: false }),
    node('knock', at(EYE.x, EYE.y, { active: false }), bang(-150, 70, 14), bang(10, 130, 0), bang(160, 60, -14)),
    pointer('finger', at(EYE.x, EYE.y, { active: false }), 100, tapping()),
  );

  const scene = node('scene', { width: outside.width, height: outside.height }, picture('outside', outside), ...beyond, ...visitors, ...weather);
  const view = component(ScrollView, { content: scene, horizontal: true });
  const catEyeNode = node(
    'catEyeNode',
    { active: false },
    node(
      'view',
      at(HOLE.x, HOLE.y, { width: 2 * HOLE.radius, height: 2 * HOLE.radius }),
      component(Mask, { shape: 'ellipse' }),
      view,
      component(ShowTapOnRect),
      scene,
    ),
    picture('frame', closely(...surface)),
  );

  const rows = finds.map((row, i) => iconBar(`icons_${i}`, {}, row, 92));
  const iconBarNode = choice('iconBarNode', at(0, SHELF - 62, { active: false }), -1, ...rows);
  const people = Object.entries(hero).map(([name, shown]) => picture(name, shown, { anchorY: 0 }));
  const heroNode = choice('hero', at(-262, -400), 0, ...people);
  const [heroBubble, heroTalk] = talk('type_1', { x: -222, y: -136, width: 320 });
  const [visitorBubble, visitorTalk] = talk('type_2', { ...mouth, width: 400 });
  const optionNode = node('optionNode', at(88, -264, { scale: 0.8, active: false, opacity: 0 }), answers(['不 开 门', '开 门'], 0));
  const jumpscared = choice('jumpscared', { active: false }, -1, ...frights);
  const words = outlined('caption', '', 60);
  const blackNode = block('blackNode', 0x0c080e, 6000, 6000, { active: false, opacity: 0 }, component(Blocker), words);

  return {
    nodes: [
      doorNode,
      catEyeNode,
      ...more,
      heroNode,
      picture('shelf', shelf, at(0, SHELF, { anchorY: 1 })),
      iconBarNode,
      optionNode,
      visitorBubble,
      heroBubble,
      jumpscared,
      blackNode,
    ],
    props: {
      doorNode,
      catEyeNode,
      view,
      visitors,
      clues: visitors.flatMap(within).sort((a, b) => numberOf(a) - numberOf(b)),
      icons: rows.flatMap(({ children }) => children),
      iconBarNode,
      hero: heroNode,
      heroTalk,
      visitorTalk,
      optionNode,
      jumpscared,
      blackNode,
      caption: labelOf(words),
    },
  };
}

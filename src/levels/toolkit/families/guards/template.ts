import { drawing, inset, line } from '../../../../art/drawing';
import { block, outlined, picture, text } from '../../../../art/nodes';
import { rays } from '../../../../art/panels';
import { FIGURE, type Mood, type PoseName } from '../../../../art/people';
import { pointer, tapping } from '../../../../art/pointer';
import { nameTag } from '../../../../art/shapes';
import { once } from '../../../../art/things/moving';
import { at, type Clip, Clips, type ComponentDef, component, type NodeDef, node, type Picture, type Point, Sprite } from '../../../../engine';
import { button } from '../../../../script/layer/kit';
import { clip } from '../../../../sound/clip';
import * as fx from '../../../../sound/effects';
import { iconBar } from '../../finding';
import { choice, hidden } from '../../scene';
import type { Feeling } from './GuardCtrl';

// What the guards' levels are drawn and put together with.

/** How much larger than a figure's own units a visitor shows. */
export const SIZE = 1.8;

/** A place of a figure as a place in the visitor's node. */
export const on = (x: number, y: number): Point => ({ x: (x - FIGURE.width / 2) * SIZE, y: (FIGURE.height / 2 - y) * SIZE });

/** A layer of the visitor, or a piece with its middle at a place of the figure. */
export const layer = (
  name: string,
  shown: Picture,
  [x, y]: readonly [number, number] = [FIGURE.width / 2, FIGURE.height / 2],
  ...contents: Parameters<typeof node>[2][]
): NodeDef => picture(name, shown.sized(shown.width * SIZE), on(x, y), ...contents);

/** What shows while a visitor talks big, and what after a find. */
export const faces = ([bold, caught]: readonly [Picture, Picture]): NodeDef => choice('face', {}, 0, layer('bold', bold), layer('caught', caught));
/** Moves while a visitor speaks. */
export const speaks = (mouth: Picture): NodeDef => hidden(layer('mouth', mouth));

/** Drawn in one stroke, from the right and counter-clockwise. */
function ring(width: number, height: number): Picture {
  const [x, y] = [width / 2, height / 2];
  const [a, b] = [x - 7, y - 7];
  const way = `M${x + a} ${y}A${a} ${b} 0 1 0 ${x + a * Math.cos(0.1)} ${y + b * Math.sin(0.1)}`;
  return drawing(width, height, line(way, '#ffffff', 13) + line(way, '#f0202c', 8));
}

/** Where something is odd, in a figure's units: the ring around it is drawn when it is found. */
export const spot = (number: number, x: number, y: number, width: number, height = width): NodeDef =>
  node(`spot_${number}`, on(x, y), component(Sprite, { picture: ring(width * SIZE, height * SIZE), fill: 'radial', fillRange: 0 }));

/** What has been found, cut out of the visitor's picture. */
export const closeUp = (visitor: Picture, x: number, y: number, size: number): Picture =>
  drawing(
    size,
    size,
    `<clipPath id="round"><rect width="${size}" height="${size}" rx="${size / 4}"/></clipPath><g clip-path="url(#round)">${inset(visitor, size / 2 - x, size / 2 - y)}</g>`,
  ).sized(100);

type Finds = Parameters<typeof iconBar>[2];

export const records = (y: number, ...visitors: readonly Finds[]): NodeDef =>
  choice('bottomIcon', at(0, y), 0, ...visitors.map((finds, i) => iconBar(`stage${i + 1}`, {}, finds)));

/** The guard in all his moods, beside the window. */
export function guardian(look: (mood: Mood, pose: PoseName) => Picture, place: Point): NodeDef {
  const moods: Record<Feeling, Picture> = {
    calm: look('calm', 'standing'),
    startled: look('shocked', 'gasping'),
    stern: look('furious', place.x > 0 ? 'pointingLeft' : 'pointingRight'),
    glad: look('happy', 'waving'),
    beaten: look('scared', 'hidingFace'),
  };
  return choice('guard', place, 0, ...Object.entries(moods).map(([name, shown]) => picture(name, shown.sized(300))));
}

/** The two answers, which pop up. */
export const decisions = (y: number): NodeDef => {
  const pop = () => once(0.4, { scale: [0.3, 1] }, { easing: 'backOut', name: 'pop', playOnLoad: true });
  return node(
    'btns',
    at(0, y),
    button('pass', '放他通行', at(-166, 0, { scale: 0.75 }), { kind: 'time', width: 410 }, pop()),
    button('expel', '进行驱逐', at(166, 0, { scale: 0.75 }), { kind: 'main', width: 410 }, pop()),
  );
};

const pulsing = (x: number, y: number): NodeDef => pointer('finger', at(x, y), 100, tapping());

/** Readable on whatever lies on the desk. */
const advice = (words: string, y: number): NodeDef => picture('plate', nameTag(430, 58), at(0, y), text('words', words, 31));

/** A finger at the file, and one at the visitor. */
export const guides = (file: Point, visitor: Point, compare = '确认与特征是否符合'): readonly [NodeDef, NodeDef] => [
  node('toFile', {}, pulsing(file.x, file.y), advice('点击文件确认业主信息', file.y - 130)),
  node('toVisitor', {}, pulsing(visitor.x, visitor.y + 66), advice(compare, visitor.y - 64), advice('哪儿可疑，就点哪儿', visitor.y - 130)),
];

/** What a level of guards sounds like. */
export const postSounds: readonly Clip[] = [
  clip('300_ef_findSpot', fx.found()),
  clip('300_ef_jumpScare', fx.scare()),
  clip('300_ef_paper', fx.slide(0.3)),
  clip('300_ef_paper_spread', fx.whoosh(0.3)),
];

export interface Intruder {
  readonly clip: string;
  readonly shown: Picture;
  readonly y: number;
  readonly words: string;
}

/** Those who make themselves at home once they have been let in: a clip for each, and what it moves. */
export function intruders(all: readonly Intruder[]): readonly (ComponentDef<Clips> | NodeDef)[] {
  const dark = block('dark', 0x0c1230, 4000, 4000, { opacity: 0 });
  const guests = all.map(({ clip: name, shown, y, words }) =>
    node(name, at(560, 0, { active: false }), picture('figure', shown, at(0, y)), outlined('words', words, 42, at(20, 392))),
  );
  const clips = guests.map((guest) => ({
    name: guest.name,
    length: 2.4,
    tracks: [
      { node: dark, key: 'opacity', values: [0, 90, 40, 150, 150], times: [0, 0.08, 0.12, 0.2, 1] },
      { node: guest, key: 'active', values: [0, 0, 1], times: [0, 0.1, 0.1] },
      { node: guest, key: 'x', values: [0, 0, -530, -530], times: [0, 0.1, 0.4, 1], easing: 'sineOut' },
      { node: guest, key: 'angle', values: [0, 0, 4, -4, 3, 0], times: [0, 0.4, 0.5, 0.7, 0.85, 1] },
    ] as const,
  }));
  return [component(Clips, { clips }), dark, ...guests];
}

/** A face that leaps at the player: one for each visitor. */
export const fright = (...all: readonly Picture[]): NodeDef =>
  node(
    'over',
    {},
    once(1.3, { scale: [0.2, 1, 1.06, 1, 1.06, 1] }, { times: [0, 0.18, 0.35, 0.5, 0.65, 1], name: 'scare' }),
    block('red', 0x5a0f1c, 6000, 6000),
    picture('rays', rays(1700, '#ff3c3c')),
    choice('faces', {}, 0, ...all.map((shown, i) => picture(`face${i}`, shown.sized(700)))),
  );

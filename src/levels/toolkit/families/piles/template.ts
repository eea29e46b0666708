import { drawing, inset } from '../../../../art/drawing';
import { icon } from '../../../../art/icon';
import { labelOf, outlined, picture, text } from '../../../../art/nodes';
import { counterPlate } from '../../../../art/panels';
import { confettiRain } from '../../../../art/things/moving';
import { at, component, type NodeDef, node, Particles, type Picture, type Place, ScrollView } from '../../../../engine';
import { ShowTapOnRect } from '../../../../script/common/ShowTapOnRect';
import { Alive } from '../../../../script/common/signs';
import { FloatCount_316 } from '../../316/sys/316_FloatCount';
import { TokenItem } from '../../tokens';

// What the scenes of a `PileCtrl` are made of.

/** A picture that stands on its place, so that it stays on the ground while it changes its height. */
export const standing = (name: string, shown: Picture, ...more: Parameters<typeof node>[2][]): NodeDef =>
  picture(name, shown, { anchorY: 0 }, ...more);

const alive = (def: NodeDef): NodeDef => ({ ...def, components: [...def.components, component(Alive)] });

/** Something that stands on its place: where drops count for it, how it is, and what money makes of it. */
export const needy = (number: number, place: Place, [width, height]: readonly [number, number], old: NodeDef, rich: NodeDef): NodeDef =>
  node(`${number}`, place, component(TokenItem, { effectType: 'jellyCurve' }), alive(old), rich, node('rect', { y: height / 2, width, height }));

/** A scene that is wider than the screen, in the view that pans over it. */
export function panorama(width: number, ...things: Parameters<typeof node>[2][]) {
  const scene = node('scene', { width, height: 1700 }, ...things);
  const scrollView = component(ScrollView, { content: scene, horizontal: true, vertical: false, elastic: false });
  return { scrollView, contents: node('contents', { width: 720, height: 1700 }, scrollView, component(ShowTapOnRect), scene) };
}

/** How many things have got their money, below the title. */
export function spentCounter(money: Picture) {
  const counter = text('count', '(0/10)', 32, at(22, 0, { color: 0xffffff }));
  const float = outlined('float', '+1', 46, { color: 0xffd23e, active: false });
  return {
    count: component(FloatCount_316, { count: labelOf(counter), tmpNode: float, createPos: { x: 22, y: -30 }, stayTime: 0.9, moveSpeed: 70 }),
    countPlate: picture('countPlate', counterPlate(180, 50), at(0, 430), picture('money', money, at(-60, 2)), counter, float),
  };
}

/** For the ending: it rains money. */
export function moneyRain(money: Picture): NodeDef {
  // Particles are square.
  const falling = drawing(100, 100, inset(money, 0, 50 - (50 * money.height) / money.width, 100));
  const rain = component(Particles, {
    pictures: [falling, icon('sparkles')],
    count: 90,
    interval: 0.04,
    lifetime: 3,
    speed: 620,
    spread: 180,
    gravity: -1200,
    size: 74,
  });
  return node('party', { active: false }, node('rain', { y: 620 }, rain), confettiRain());
}

import { drawing, inset } from '../../../art/drawing';
import { icon } from '../../../art/icon';
import { picture } from '../../../art/nodes';
import { confettiRain } from '../../../art/things/moving';
import { component, type NodeDef, node, Particles, type Picture, type Place, ScrollView } from '../../../engine';
import { ShowTapOnRect } from '../../../script/common/ShowTapOnRect';
import { group } from '../scene';
import { TokenItem } from '../tokens';

// What the scenes of a `PileCtrl` are made of.

/** A picture that stands on its place, so that it stays on the ground while it changes its height. */
export const standing = (name: string, shown: Picture, ...more: Parameters<typeof node>[2][]): NodeDef =>
  picture(name, shown, { anchorY: 0 }, ...more);

/** Something that stands on its place: where drops count for it, how it is, and what money makes of it. */
export const needy = (number: number, place: Place, [width, height]: readonly [number, number], old: NodeDef, rich: NodeDef): NodeDef =>
  node(`${number}`, place, component(TokenItem, { effectType: 'jellyCurve' }), old, rich, node('rect', { y: height / 2, width, height }));

/** A scene that is wider than the screen, in the view that pans over it. */
export function panorama(width: number, ...things: Parameters<typeof group>[2][]) {
  const scene = group('scene', { width, height: 1700 }, ...things);
  const scrollView = component(ScrollView, { content: scene, horizontal: true, vertical: false, elastic: false });
  return { scrollView, contents: node('contents', { width: 720, height: 1700 }, scrollView, component(ShowTapOnRect), scene) };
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
  return group('party', { active: false }, node('rain', { y: 620 }, rain), confettiRain());
}

import type { Component, ComponentDef, NodeDef, Place } from '../engine';
import { icon } from './icon';
import { picture } from './nodes';
import { forever } from './things/moving';

/** A finger that shows where to touch: its tip is at the given place. What moves it comes last. */
export const pointer = (name: string, place: Place, size = 100, ...motion: readonly ComponentDef<Component>[]): NodeDef =>
  picture(name, icon('backhand-index-pointing-up', size), { anchorX: 0.35, anchorY: 0.95, ...place }, ...motion);

export const tapping = () => forever(0.6, { scale: [1, 1.2, 1] });

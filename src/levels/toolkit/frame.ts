import { block, outlined, picture } from '../../art/nodes';
import { pointer } from '../../art/pointer';
import { cross, tick } from '../../art/shapes';
import { at, type Clip, component, type NodeDef, node, type Point, type Props, type Template } from '../../engine';
import { PlayFrame } from '../../scenes/playFrame';
import { LevelCtrl_CommonResult } from '../../script/common/LevelCtrl_CommonResult';
import { Blocker } from '../../script/layer/kit';
import type { Speakers } from '../../sound/babble';
import { accepted, early, refused } from '../../sound/shared';
import { type BarOptions, timeBar } from './bars/bar';
import { type BubblePlace, speechBubble } from './bubbles';
import type { LevelCtrl } from './LevelCtrl';
import type { Line } from './lines';
import { voices } from './voices';

/** How much larger than its own units a level shows on the stage. */
const LEVEL_SCALE = 1.5;

/** No finger reaches the scene before it has begun. */
class Cover extends Blocker {
  protected override start(): void {
    this.node.active = false;
  }
}

/** A level's scene together with what is heard in it. */
export interface LevelTemplate extends Template {
  readonly sounds: readonly Clip[];
}

export interface LevelScene<C extends LevelCtrl> {
  /** The bundle, where it does not follow from the template's name. */
  readonly bundle?: string;
  /** The time-and-hint bar; `false` leaves time and hints to the host. */
  readonly bar?: BarOptions | false;
  /** What is said, by names that the rules use; or a list, where the number of a line is computed. */
  readonly lines?: Readonly<Record<string, Line>> | readonly Line[];
  /** The names of the lines' clips without their numbers, and the number of the first, 1. */
  readonly voice?: string;
  readonly voiceFrom?: number;
  /** Seconds that a character of a line stays, 0.2, and what each line stays longer. */
  readonly pace?: number;
  readonly linger?: number;
  /** A tune from `sounds` that plays in the level; `false` if the game's own goes on through it. */
  readonly music?: string | false;
  /** Where the tails of the speech bubbles end, bubble 0 first. */
  readonly bubbles?: readonly BubblePlace[];
  /** Who speaks in them, bubble 0 first. Otherwise bubbles of even number are women, and the others men. */
  readonly speakers?: Speakers;
  /** Whose mouth moves with them, bubble 0 first, where it is always the same one. */
  readonly mouths?: readonly (NodeDef | null)[];
  /** The way of the opening finger, and what it says. */
  readonly guide?: { readonly from: Point; readonly to: Point; readonly hint?: string; readonly hintAt?: Point };
  readonly sounds?: readonly Clip[];
  /** The scene, the hindmost first. */
  readonly nodes: Parameters<typeof node>[2][];
  /** Large parts of it that show only after a while, in their order: the level opens before they are drawn. */
  readonly later?: readonly NodeDef[];
  readonly props: Props<C, LevelCtrl>;
}

/** "516_lv_50" stands in the bundle "516_50", "lv650" in "650". */
const bundleOf = (template: string): string => template.replace(/(^|_)lv_?/, '$1');

/** Leaves out what is undefined, so that the level's class keeps its own values. */
const given = <T extends object>(values: T) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined)) as { [K in keyof T]?: Exclude<T[K], undefined> };

/** Builds the frame that every level stands in around its scene. */
export function template<C extends LevelCtrl>(name: string, controller: new () => C, scene: LevelScene<C>): LevelTemplate {
  const { bundle = bundleOf(name), bar, bubbles = [], guide, sounds = [], nodes, props } = scene;
  const lines = Object.values(scene.lines ?? {});
  const { voice = `lv${bundle}_`, voiceFrom, pace, linger, music, later, speakers, mouths } = scene;
  const voicing = { voice, ...given({ voiceFrom, pace, linger }) };
  const dialogs = node(
    'dialogs',
    {},
    bubbles.map((place, i) => speechBubble(`bubble${i}`, place)),
  );
  const gudie = openingFinger(guide);
  // Not paused with the level: a thing that flies back to its place gets there even if the level ends meanwhile.
  const Movetarget = node('Movetarget', { active: false, paused: false });
  const draglayer = node('draglayer', {}, Movetarget);
  const black1 = block('black1', 0x1d1420, 4000, 4000, { active: false });
  const timeCover = node('timeCover', { width: 4000, height: 4000 }, component(Cover));
  const frame = { dialogs, gudie, Movetarget, draglayer, black1, timeCover, leveltextdata: lines, ...voicing, ...given({ music, mouths }) };
  const root = node(
    name,
    {},
    component(PlayFrame, { scale: LEVEL_SCALE }),
    { type: controller, props: { ...props, ...frame } },
    component(LevelCtrl_CommonResult),
    ...nodes,
    draglayer,
    gudie,
    black1,
    dialogs,
    timeCover,
    bar !== false && timeBar(bundle, bar),
    node('ui', { paused: false }, picture('dd', tick(260), { opacity: 0, scale: 0.5 }), picture('xx', cross(260), { opacity: 0, scale: 0.5 })),
  );
  return { name, root, scale: LEVEL_SCALE, ...given({ later }), sounds: [accepted, refused, early, ...sounds, ...voices(lines, voicing, speakers)] };
}

function openingFinger(guide: LevelScene<LevelCtrl>['guide']): NodeDef {
  const { from = at(0, 0), to = at(0, 0), hint = '', hintAt = at(0, -330) } = guide ?? {};
  return node(
    'gudie',
    { active: false },
    node('endNode', { x: to.x as number, y: to.y as number }),
    outlined('gudiehint', hint, 36, { x: hintAt.x as number, y: hintAt.y as number }),
    pointer('gudiefinger', { x: from.x as number, y: from.y as number }, 110),
  );
}

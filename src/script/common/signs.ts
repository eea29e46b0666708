import { Component, clock, distance, hold, input, type Node, type Touch, tween } from '../../engine';
import { AudioManager } from '../manager/AudioManager';

// How things answer fingers that achieve nothing: a player must be able to tell "never" from "not yet", and both from a touch
// that nobody heard.

/** Stage units that a finger strays in a tap. */
export const TAP = 12;

export const isTap = ({ startLocation, location }: Touch): boolean => distance(startLocation, location) < TAP;

const dip = (t: number): number => Math.sin(Math.PI * t);
const shake = (t: number): number => Math.sin(4 * Math.PI * t) * (1 - t);

/** By thing: when its present motion ends. */
const stirring = new WeakMap<Node, number>();

/** Whether a thing is not quite in its place for the moment. */
export const stirs = (thing: Node): boolean => (stirring.get(thing) ?? -1) >= clock.time;

interface Motion {
  readonly seconds: number;
  readonly way: { readonly y?: number; readonly angle?: number };
  readonly easing: (t: number) => number;
}

/** Adds a motion that ends where it began, with its sound; one at a time. */
function stir(thing: Node, { seconds, way, easing }: Motion, sound = ''): void {
  if (stirs(thing)) return;
  stirring.set(thing, clock.time + seconds);
  if (sound) void AudioManager.playEffect(sound);
  tween(thing).by(seconds, way, { easing }).start();
}

/** "Never": it shakes its head. */
export const never = (thing: Node): void => stir(thing, { seconds: 0.4, way: { angle: 14 }, easing: shake }, 'lv_106_err');

/** "Not yet": it nods, and one may try again. */
export const notYet = (thing: Node): void => stir(thing, { seconds: 0.3, way: { y: -10 }, easing: dip }, 'notYet');

/** "Yes, me": it can be taken, or is no mere backdrop. */
export const hop = (thing: Node, sound = ''): void => stir(thing, { seconds: 0.3, way: { y: 12 }, easing: dip }, sound);

/** On a thing that can be taken: once that has left its place, it may still decide the level. */
export class InHand extends Component {
  finger: number | null = null;

  override get isBusy(): boolean {
    return this.finger !== null && input.isAway(TAP);
  }
}

/** Gives a sign of life when it is touched: for what looks as if it opened or could be taken, and has no part in the solution. */
export class Alive extends Component {
  protected override onLoad(): void {
    const nothing = () => {};
    const early = () => hop(this.node, AudioManager.audioName.BUTTON);
    // No finger ever gets it, and a view that it lies in may scroll meanwhile.
    hold(this.node, { grab: () => false, move: nothing, drop: nothing, lose: nothing, early });
  }
}

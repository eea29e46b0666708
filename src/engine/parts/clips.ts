import { clock } from '../clock';
import { Component } from '../component';
import { type Easing, easingOf } from '../easing';
import type { Node } from '../node';

/** What a track moves: offsets for the place and the angle, factors for the scales, plain values for the rest. */
export type TrackKey = 'x' | 'y' | 'angle' | 'scale' | 'scaleX' | 'scaleY' | 'opacity' | 'active';

/** Values at even distances over the clip's length, or at the given fractions of it. */
export interface Track {
  readonly key: TrackKey;
  readonly values: readonly number[];
  readonly times?: readonly number[];
  readonly easing?: Easing;
  /** The node it moves; the player's own if none is named. */
  readonly node?: Node;
}

export interface ClipMotion {
  readonly name: string;
  /** In seconds at normal speed. */
  readonly length: number;
  readonly loop?: boolean;
  readonly tracks?: readonly Track[];
}

/** Emitted on the node with the clip's name, once at the real end; never for a loop, a stopped or a replaced clip. */
export const CLIP_FINISHED = 'clip-finished';

/** What is left of clips in a number of a node: for places and angles what they have added, for scales the value before them. */
interface Trace {
  readonly node: Node;
  readonly key: 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY';
  value: number;
}

const timeOf = ({ values, times }: Track, i: number): number => times?.[i] ?? (values.length > 1 ? i / (values.length - 1) : 0);

function valueAt(track: Track, fraction: number): number {
  const { values, easing } = track;
  let next = 0;
  while (next < values.length && timeOf(track, next) <= fraction) next++;
  const from = values[Math.max(0, next - 1)] as number;
  const to = values[Math.min(next, values.length - 1)] as number;
  if (next === 0 || next === values.length || from === to) return next === 0 ? to : from;
  const begin = timeOf(track, next - 1);
  return from + (to - from) * easingOf(easing)((fraction - begin) / (timeOf(track, next) - begin));
}

interface Playing {
  readonly clip: ClipMotion;
  readonly loop: boolean;
  /** The step of the call: like a tween or a timer, a clip gets its first time in the next one. */
  readonly begun: number;
  elapsed: number;
}

/** Shared by the two players: one motion at a time, given time by the clock. */
abstract class MotionPlayer extends Component {
  speed = 1;
  /** Plain data, so that `clone()` copies it along with the place where a clip has put the node. */
  private readonly traces: Trace[] = [];
  protected playing: Playing | null = null;
  private paused = false;

  /** What runs right now, or an empty text. */
  get current(): string {
    return this.playing?.clip.name ?? '';
  }

  override get isBusy(): boolean {
    return this.playing !== null && !this.paused && !this.playing.loop;
  }

  pause(): void {
    this.paused = true;
  }

  resume(): void {
    this.paused = false;
  }

  stop(): void {
    this.playing = null;
  }

  /** Begins one of the clips. One that does not exist is logged and counts as finished at once. */
  protected begin(clips: readonly ClipMotion[], name: string, loop?: boolean): void {
    const clip = clips.find((c) => c.name === name);
    if (!clip) {
      missingClips.push(`"${name}" on "${this.node.name}"`);
      console.warn(`no clip "${name}" on "${this.node.name}"`);
      this.playing = null;
      clock.after(0, () => this.onOver(name, false));
      return;
    }
    this.paused = false;
    // A clip that is cut short takes back what it has added. One that has ended has set `playing` to null, and its changes stay.
    for (const track of this.playing?.clip.tracks ?? []) this.offset(track, 0);
    this.playing = { clip, loop: loop ?? clip.loop ?? false, begun: clock.step, elapsed: 0 };
    this.pose(clip, 0);
  }

  protected override update(dt: number): void {
    const { playing } = this;
    if (!playing || this.paused || playing.begun === clock.step) return;
    const { clip, loop } = playing;
    playing.elapsed += dt * this.speed;
    // Rounding errors must not make a clip a step longer.
    const over = playing.elapsed >= clip.length - 1e-6;
    this.pose(clip, over ? 1 : playing.elapsed / clip.length);
    if (!over) return;
    if (loop) playing.elapsed -= clip.length;
    else this.playing = null;
    this.onOver(clip.name, loop);
  }

  /** Called when a pass has ended: the only one, unless it loops. */
  protected abstract onOver(name: string, loop: boolean): void;

  /** Moves the nodes to where they are at that fraction of the clip. The game may move them meanwhile: places and angles are only added to. */
  private pose({ tracks = [] }: ClipMotion, fraction: number): void {
    for (const track of tracks) {
      const { key, node = this.node } = track;
      const value = valueAt(track, fraction);
      if (key === 'active') node.active = value >= 0.5;
      else if (key === 'opacity') node.opacity = value;
      else if (!this.offset(track, value)) {
        if (key !== 'scaleY') node.scaleX = this.traceOf(node, 'scaleX', node.scaleX).value * value;
        if (key !== 'scaleX') node.scaleY = this.traceOf(node, 'scaleY', node.scaleY).value * value;
      }
    }
  }

  /** Adds to a place or an angle, in place of what has been added before; false for other tracks. */
  private offset({ key, node = this.node }: Track, value: number): boolean {
    if (key !== 'x' && key !== 'y' && key !== 'angle') return false;
    const trace = this.traceOf(node, key, 0);
    node[key] += value - trace.value;
    trace.value = value;
    return true;
  }

  private traceOf(node: Node, key: Trace['key'], first: number): Trace {
    for (const trace of this.traces) if (trace.node === node && trace.key === key) return trace;
    const trace = { node, key, value: first };
    this.traces.push(trace);
    return trace;
  }
}

/** Plays named clips on its node. */
export class Clips extends MotionPlayer {
  clips: readonly ClipMotion[] = [];
  /** The clip that plays when none is named; the first one unless set. */
  defaultClip = '';
  playOnLoad = false;

  addClip(clip: ClipMotion): void {
    this.clips = [...this.clips.filter((c) => c.name !== clip.name), clip];
  }

  play(name = this.defaultClip || (this.clips[0]?.name ?? '')): void {
    this.begin(this.clips, name);
  }

  protected override onEnable(): void {
    if (this.playOnLoad) this.play();
  }

  protected onOver(name: string, loop: boolean): void {
    if (!loop) this.node.emit(CLIP_FINISHED, name);
  }
}

/** Clips that were asked for and do not exist. The tests of the levels read them. */
export const missingClips: string[] = [];

/** A figure with named motions that loop or play once, and with skins: nodes of which one set shows. */
export class Skeleton extends MotionPlayer {
  motions: readonly ClipMotion[] = [];
  /** The motion that loops from the beginning. */
  defaultMotion = '';
  skins: Readonly<Record<string, readonly Node[]>> = {};
  private onComplete: ((name: string) => void) | null = null;
  private _skin = '';

  get skin(): string {
    return this._skin;
  }
  set skin(name: string) {
    this._skin = name;
    if (this.skins[name]) for (const [skin, nodes] of Object.entries(this.skins)) for (const node of nodes) node.active = skin === name;
  }

  setAnimation(name: string, loop = false): void {
    this.begin(this.motions, name, loop);
  }

  /** Called at the end of every pass, of loops too. */
  setCompleteListener(listener: ((name: string) => void) | null): void {
    this.onComplete = listener;
  }

  protected override onEnable(): void {
    if (this._skin) this.skin = this._skin;
    if (this.defaultMotion && !this.playing) this.setAnimation(this.defaultMotion, true);
  }

  protected onOver(name: string): void {
    this.onComplete?.(name);
  }
}

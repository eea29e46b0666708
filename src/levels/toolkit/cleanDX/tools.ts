import { type Clips, Component, type Node, type Particles } from '../../../engine';
import { DX } from './events';

// How tools look at work. They hear their step, and hold no rules.

const playClip = (anim: Clips, index: number): void => anim.play(anim.clips[index]?.name ?? `${index}`);

/** Plays the work clip when it is put on a spot, and tells its step when the work is done. */
export class Tool_MoveTool_cleanDX extends Component {
  /** The first clip is the work, the second one rest. */
  anim!: Clips;
  /** Seconds into the work at which it counts as done; its end if it is not set. A clip that loops is done in its first round. */
  cue: number | null = null;

  protected override onEnable(): void {
    this.node.on(DX.PLAYANI, this.playAni, this);
    this.node.on(DX.STOPANI, this.stopAni, this);
  }

  protected override onDisable(): void {
    this.node.off(DX.PLAYANI, this.playAni, this);
    this.node.off(DX.STOPANI, this.stopAni, this);
  }

  playAni(): void {
    playClip(this.anim, 0);
    this.rearm(this.ani_comp, this.cue ?? this.anim.clips[0]?.length);
  }

  stopAni(): void {
    this.unschedule(this.ani_comp);
    playClip(this.anim, 1);
  }

  ani_comp(): void {
    this.node.dispatch(DX.TOOL_COMPONE);
  }
}

/** Two jaws that open and close together. */
export class Tool_Vice extends Component {
  left!: Node;
  right!: Node;
  private _angle = 0;

  get angle(): number {
    return this._angle;
  }
  set angle(angle: number) {
    this._angle = angle;
    this.left.angle = -angle;
    this.right.angle = angle;
  }
}

/** Plays its first clip while the tool moves, and its second one when it rests. */
export class Tool_ef_Animation extends Component {
  anim!: Clips;
  private isPlaying = false;

  protected override onEnable(): void {
    this.node.on(DX.TOOL_MOVING, this.onMoving, this);
    this.node.on(DX.TOOL_MOVE_END, this.onEnd, this);
  }

  private onMoving(): void {
    if (this.isPlaying) return;
    this.isPlaying = true;
    playClip(this.anim, 0);
  }

  private onEnd(): void {
    this.isPlaying = false;
    playClip(this.anim, 1);
  }
}

/** Shows something with the first movement, and hides it at rest if it is told to. */
export class Tool_ef_Obj extends Component {
  node_obj!: Node;
  isNotHide = true;

  protected override onEnable(): void {
    this.node.on(DX.TOOL_MOVING, this.onMoving, this);
    this.node.on(DX.TOOL_MOVE_END, this.onEnd, this);
  }

  protected override start(): void {
    this.node_obj.opacity = 0;
  }

  private onMoving(): void {
    this.node_obj.opacity = 255;
  }

  private onEnd(): void {
    this.node_obj.opacity = this.isNotHide ? 255 : 0;
  }
}

/** Something that appears, or goes, as the cleaning gets on. */
export class Tool_ef_Opacity extends Component {
  node_opacity!: Node;
  isShow = true;

  protected override onEnable(): void {
    this.node.on(DX.TOOL_WORKING, this.onWorking, this);
  }

  protected override start(): void {
    this.onWorking(0);
  }

  private onWorking(ratio: number): void {
    this.node_opacity.opacity = 255 * (this.isShow ? ratio : 1 - ratio);
  }
}

/** Lets foam fly as soon as a drag has cleaned something. */
export class Tool_ef_root_Particle extends Component {
  ps!: Particles;
  /** The share that has to be cleaned for that. */
  playingInteval = 0.01;
  private isPlaying = false;
  private currProgres = 0;

  protected override onEnable(): void {
    this.node.on(DX.TOOL_WORKING, this.onWorking, this);
    this.node.on(DX.TOOL_MOVE_END, this.onEnd, this);
  }

  private onWorking(ratio: number): void {
    if (this.isPlaying || ratio - this.currProgres < this.playingInteval) return;
    this.currProgres = ratio;
    this.isPlaying = true;
    this.ps.play();
  }

  private onEnd(): void {
    this.isPlaying = false;
    this.ps.stop();
  }
}

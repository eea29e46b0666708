import { Clips, type Node, type Point, TOUCH_START, tween } from '../../../engine';
import { AudioManager } from '../../../script/manager/AudioManager';
import { LevelCtrl } from '../LevelCtrl';

/** People in a queue. Any thing gets whoever is first past a watchman, by a stunt of its own. */
export abstract class QueueCtrl extends LevelCtrl {
  /** The queue, the first one first: see `queue`. */
  players!: Node;
  /** What they turn into, wear or hold, by its name; each once. */
  costumes!: Node;

  protected abstract readonly stuinitpos: Point;
  /** From each place to the one behind it. */
  protected abstract readonly behind: Point;
  /** Those who are in. */
  protected step = 0;

  protected override onLoad(): void | Promise<void> {
    this.players.children.forEach((one, i) => {
      one.position = { x: this.stuinitpos.x + i * this.behind.x, y: this.stuinitpos.y + i * this.behind.y };
    });
    this.node.on(TOUCH_START, () => void AudioManager.playEffect(AudioManager.audioName.BUTTON), this);
    return super.onLoad();
  }

  protected get first(): Node {
    return this.players.child(0);
  }

  protected async walk(one: Node, { x, y }: Point, seconds = 1): Promise<void> {
    const clips = one.getComponent(Clips);
    clips?.play('walk');
    await tween(one).to(seconds, { x, y }).run();
    clips?.play('idle');
  }

  /** Somebody puts a costume on, or is nothing but that from now on. */
  protected wear(one: Node, name: string, how: 'over' | 'behind' | 'instead' = 'over'): void {
    const self = one.get('self');
    const costume = this.costumes.get(name);
    if (how === 'instead') for (const part of self.children) part.active = false;
    costume.moveTo(self);
    if (how === 'behind') costume.index = 0;
    costume.active = true;
  }

  /** One more is in: the others move up. */
  protected admit(one: Node): void {
    one.destroy();
    for (const next of this.players.children) void this.walk(next, { x: next.x - this.behind.x, y: next.y - this.behind.y }, 0.5);
    this.step++;
    this.scheduleOnce(() => {
      this.isCanCtrl = true;
    }, 0.5);
    if (this.step === 10) void this.allIn();
  }

  protected abstract allIn(): unknown;
}

import { Clips, type Node, overlaps, type Point, TOUCH_START, tween } from '../../../../engine';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { areaOf } from '../../drag';
import { LevelCtrl } from '../../LevelCtrl';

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
  /** Where the first one stands, or is about to. */
  private front!: Node;
  /** Who is on the way in. */
  protected guest: Node | null = null;
  /** Lets the next one follow, if he already has a thing. */
  private follow: (() => void) | null = null;

  protected override onLoad(): void | Promise<void> {
    this.players.children.forEach((one, i) => {
      one.position = { x: this.stuinitpos.x + i * this.behind.x, y: this.stuinitpos.y + i * this.behind.y };
    });
    const scene = this.players.parent as Node;
    const first = this.players.child(0).get('rect');
    this.front = first.clone();
    scene.addChild(this.front);
    this.front.position = scene.pointOf(first);
    this.node.on(TOUCH_START, () => void AudioManager.playEffect(AudioManager.audioName.BUTTON), this);
    return super.onLoad();
  }

  /** Those who wait. The first of them takes the next thing. */
  protected get waiting(): readonly Node[] {
    return this.players.children.filter((one) => one !== this.guest);
  }

  /** Where the next thing can be dropped. */
  protected get takers(): readonly Node[] {
    const [first] = this.waiting;
    return first ? [first, this.front] : [];
  }

  /** Whether what is in the hand was meant for somebody further back, or on the way in. */
  protected jumpsQueue(hand: Node): boolean {
    const held = areaOf(hand.child(0));
    return this.players.children.some((one) => one !== this.waiting[0] && overlaps(held, areaOf(one)));
  }

  /** Gives the first one a thing for a stunt. While somebody else is on the way in, he stands there with it. */
  protected equip(thing: Node, stunt: (one: Node) => unknown): void {
    const one = this.waiting[0] as Node;
    const go = () => {
      this.guest = one;
      this.isCanCtrl = true;
      void stunt(one);
    };
    if (!this.guest) {
      go();
      return;
    }
    this.isCanCtrl = false;
    const held = thing.clone();
    Object.assign(held, { active: true, position: { x: 24, y: -20 }, scale: 0.8 });
    one.addChild(held);
    this.follow = () => {
      held.destroy();
      go();
    };
  }

  /** While a stunt is shown, the player cuts it short by reaching for the next thing. */
  protected override get listens(): boolean {
    return !this.guest && super.listens;
  }

  /** Stays as it is for so many seconds, unless the player reaches for the next thing. */
  protected dwell(seconds: number): Promise<void> {
    return this.unlessHurried(this.wait(seconds));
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
      this.guest = null;
      const { follow } = this;
      this.follow = null;
      follow?.();
    }, 0.5);
    if (this.step === 10) void this.allIn();
  }

  protected abstract allIn(): unknown;
}

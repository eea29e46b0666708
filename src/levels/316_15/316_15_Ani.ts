import { Clips, Component, distance, type EasingName, type Node, type Point, stopTweens, tween } from '../../engine';

const WALK = 'walk';
const BREATH = 'breath';

export const play = (actor: Node, clip: string): void => actor.getComponent(Clips)?.play(clip);

/** Moves everybody before the door: the queue, the guard and the manager. */
export class Ani_316_15 extends Component {
  static readonly EventType = {
    /** One girl is inside, and the next one can be helped. */
    FEMALE_ENTER: 'femaleEnter',
    ALL_FEMALE_ENTER: 'allFemaleEnter',
  } as const;

  /** Its first places are the head of the queue, the place before the guard, and the one behind the door. */
  queueNode!: Node;
  securityNode!: Node;
  man!: Node;
  females!: readonly Node[];

  /** Units a second, and from one to the next. */
  private readonly femaleSpeed = 200;
  private readonly queueInterval = 100;
  private femaleQueue: Node[] = [];
  private startPos!: Point;
  private waitPos!: Point;
  private endPos!: Point;

  protected override onLoad(): void {
    this.startPos = this.queueNode.get('start').position;
    this.waitPos = this.queueNode.get('wait').position;
    this.endPos = this.queueNode.get('end').position;
    this.initQueue();
    this.breath(this.man);
    this.breath(this.securityNode);
  }

  get firstFemale(): Node | undefined {
    return this.femaleQueue[0];
  }

  /** Everybody who is still outside. */
  queue(): readonly Node[] {
    return this.femaleQueue;
  }

  private initQueue(): void {
    this.femaleQueue = [...this.females];
    this.femaleQueue.forEach((female, i) => {
      female.position = this.slot(i);
      play(female, 'idle');
      this.breath(female);
    });
  }

  private breath(node: Node): void {
    tween(node).to(1, { scaleY: 1.01 }).to(1, { scaleY: 1 }).forever().tagged(BREATH).start();
  }

  /** So far from a place, away from the door. */
  away({ x, y }: Point, way: number): Point {
    const length = distance(this.waitPos, this.startPos);
    return { x: x + ((this.startPos.x - this.waitPos.x) * way) / length, y: y + ((this.startPos.y - this.waitPos.y) * way) / length };
  }

  private slot(i: number): Point {
    return this.away(this.startPos, i * this.queueInterval);
  }

  private walk(node: Node, to: Point, seconds: number, easing: EasingName = 'linear'): Promise<void> {
    stopTweens(node, WALK);
    return tween(node).to(seconds, { x: to.x, y: to.y }, { easing }).tagged(WALK).run();
  }

  private async updateQueuePos(): Promise<void> {
    await Promise.all(
      this.femaleQueue.map(async (female, i) => {
        play(female, 'walk');
        await this.walk(female, this.slot(i), this.queueInterval / this.femaleSpeed);
        play(female, 'idle');
      }),
    );
  }

  async walkToWaitPos(): Promise<void> {
    const female = this.firstFemale as Node;
    play(female, 'walk');
    await this.walk(female, this.waitPos, distance(this.startPos, this.waitPos) / this.femaleSpeed);
    play(female, 'idle');
  }

  /** Moves the first girl inside, in whatever pose she is. */
  async moveToEndPos(easing: EasingName = 'smooth', seconds = distance(this.waitPos, this.endPos) / this.femaleSpeed): Promise<void> {
    const female = this.firstFemale as Node;
    tween(female)
      .wait(0.8 * seconds)
      .to(0.2 * seconds, { opacity: 0 })
      .start();
    await this.walk(female, this.endPos, seconds, easing);
  }

  async walkToEndPos(): Promise<void> {
    play(this.firstFemale as Node, 'walk');
    await this.moveToEndPos();
  }

  /** Takes the first girl, who is inside now, out of the queue. */
  popFemale(): void {
    this.femaleQueue.shift()?.destroy();
    if (!this.firstFemale) {
      this.node.emit(Ani_316_15.EventType.ALL_FEMALE_ENTER);
      return;
    }
    this.node.emit(Ani_316_15.EventType.FEMALE_ENTER);
    void this.updateQueuePos();
  }

  /** The guard runs away from the door. Settles with the place that he has to return to. */
  async guardLeaves(): Promise<Point> {
    const post = this.securityNode.position;
    await this.walk(this.securityNode, this.away(post, 10 * this.queueInterval), 3);
    return post;
  }

  async guardReturns(post: Point): Promise<void> {
    this.securityNode.scaleX = -1;
    await this.walk(this.securityNode, post, 2);
    this.securityNode.scaleX = 1;
  }

  async manAppear(): Promise<void> {
    Object.assign(this.man, { active: true, opacity: 0 });
    await tween(this.man).to(0.2, { opacity: 255, x: -130, y: 30 }).run();
  }

  async manDisappear(): Promise<void> {
    await tween(this.man).to(0.2, { opacity: 0, x: -130, y: 50 }).run();
  }
}

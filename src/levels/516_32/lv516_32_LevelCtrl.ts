import { Clips, type Node, TOUCH_START, tween } from '../../engine';
import { PairCtrl } from '../toolkit/families/pairs/PairCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefadeanim, playanim, showSplash } from '../toolkit/motion';
import { LEFT, RIGHT, type Side } from '../toolkit/sides';
import { throwAway } from '../toolkit/sorting';
import { lines } from './lines';

/** Things come out of the machine smaller than they are. */
const SCALE = 0.6;
/** How much faster the journey plays once the player has touched the scene. */
const RUSH = 12;
/** What is left of the son after the first thing in the wrong time. */
const FADED = 170;

/** Father is stuck in 1985, on the left, and his son in the present. The time machine hands out what belongs to one of them. */
export class lv516_32_LevelCtrl extends PairCtrl {
  /** The journey in the time machine. */
  startScene!: Node;
  /** Tells the player that this is the ending, although the journey plays again. */
  again!: Node;
  /** Who gets mother if father fails. */
  rival!: Node;
  /** What the son's world makes of bell-bottoms in the end. */
  news!: Node;
  /** Where the machine takes both if nobody stops it in time. */
  jungle!: Node;

  /** Whose each thing is, and what he does with it. The next one waits until he has done so. */
  private readonly things: readonly (readonly [owner: Side, use: () => unknown])[] = [
    [RIGHT, () => this.ride(RIGHT, lines.ridesScooter)],
    [LEFT, () => this.ride(LEFT, lines.ridesBicycle)],
    [LEFT, () => this.hold(LEFT, 1, lines.hearsRadio)],
    [RIGHT, () => this.hold(RIGHT, 1, lines.watchesPhone)],
    // With a girl on the bicycle.
    [LEFT, () => this.ride(LEFT, lines.playsAccordion, true)],
    [RIGHT, () => this.hold(RIGHT, 2, lines.drinksTea)],
    [RIGHT, () => this.hold(RIGHT, 3, lines.revises)],
    [LEFT, () => this.hold(LEFT, 2, lines.isPaged)],
    [RIGHT, () => this.putOnJacket()],
    [LEFT, () => this.putOnFlares()],
  ];

  protected override async start(): Promise<void> {
    for (const figure of [this.startScene.get('role1'), this.startScene.get('role2'), ...this.people]) breaction(figure);
    await this.travel();
    await this.playDialog(lines.regainsHair);
    this.showDialog(lines.isMixedUp);
    void this.additem();
  }

  /** Father presses the button. A touch shortens the journey. */
  private async travel(): Promise<void> {
    const [father, son, tunnel, boom] = ['role1', 'role2', 'bj2', 'boom'].map((name) => this.startScene.get(name)) as [Node, Node, Node, Node];
    const clips = this.startScene.getComponent(Clips) as Clips;
    clips.speed = 1;
    const touch = new Promise<void>((resolve) => {
      this.node.once(TOUCH_START, () => {
        clips.speed = RUSH;
        resolve();
      });
    });
    this.startScene.active = true;
    this.shownode(father, 0);
    this.shownode(son, 0);
    await Promise.race([this.wait(1), touch]);
    this.playsound('lv516_32_machine', true);
    await playanim(this.startScene);
    this.playsound('lv516_32_boom', true);
    await showSplash(this);
    tunnel.active = false;
    boom.active = false;
    this.shownode(father, 1);
    this.shownode(son, 1);
    await Promise.race([this.wait(2), touch]);
    await showSplash(this);
    this.startScene.active = false;
  }

  private additem(): Promise<void> {
    return this.offer({ scale: SCALE, take: (side) => this.onItemEvent(side) });
  }

  private async onItemEvent(side: Side): Promise<void> {
    const [owner, use] = this.things[this.gamestep] as (typeof this.things)[number];
    this.shownode(this.names, -1);
    if (side === owner) {
      this.playsound(`lv516_32_item${this.gamestep}`, true);
      // He may still be angry about the thing before.
      void playanim(this.people[side], 'calm');
      await use();
    } else this.roleanger(side);
    this.gamestep++;
    void (this.gamestep < this.things.length ? this.additem() : this.gameEnds());
  }

  /** He throws it away and is not waited for. The son begins to fade out of a past that is no longer his. */
  private roleanger(side: Side): void {
    const scene = this.sceneOf(side);
    this.isgamefaill = true;
    this.showDialog(side === LEFT ? lines.refusesFuture : lines.refusesPast);
    void throwAway(scene.get('item'), this.offered, { scale: SCALE });
    void playanim(this.people[side], 'anger');
    tween(this.role2Node).to(1, { opacity: FADED }).start();
  }

  /** Shows him with a thing in his hands while he speaks of it. */
  private async hold(side: Side, look: number, line: Line): Promise<void> {
    const hands = this.people[side].get('hand');
    this.shownode(hands, look);
    await this.playDialog(line);
    this.shownode(hands, 0);
  }

  private async ride(side: Side, line: Line, withGirl = false): Promise<void> {
    const rider = this.people[side];
    const vehicle = side === LEFT ? this.leftScene.get('danche1') : this.rightScene.get('qidianlv');
    rider.active = false;
    this.showDialog(line);
    this.shownode(vehicle, withGirl ? 1 : 0);
    if (!withGirl) await jellyCurveanim(vehicle);
    await playanim(vehicle);
    vehicle.active = false;
    await jellyCurveanim(rider);
  }

  private async putOnJacket(): Promise<void> {
    await Nodefadeanim(this.role2Node.get('jack'), true, { x: 0, y: 50 });
    this.shownode(this.role2Node.get('hand'), -1);
    await this.playDialog(lines.avoidsSun);
  }

  /** The endings want to see the son's face. */
  private unwrap(look: number): void {
    this.role2Node.get('jack').active = false;
    this.shownode(this.role2Node.get('hand'), look);
  }

  /** He talks on while the ending begins. */
  private putOnFlares(): void {
    const look = this.shownode(this.role1Node.get('hand'), 3) as Node;
    void Nodefadeanim(look.child(0), true, { x: 0, y: 50 });
    this.showDialog(lines.sweepsStreet);
  }

  private async gameEnds(): Promise<void> {
    await this.wait(this.Dialogday);
    if (this.isgamefaill) {
      await this.vanish();
      this.onGameFail();
      return;
    }
    this.again.active = true;
    await this.travel();
    this.news.active = true;
    this.unwrap(1);
    await this.playDialog(lines.slipsAgain);
    await this.playDialog(lines.ordersFlares);
    this.onGameSucc();
  }

  /** In the past that father has made, mother takes somebody else. */
  private async vanish(): Promise<void> {
    this.unwrap(4);
    this.showDialog(lines.vanishes);
    tween(this.role2Node).to(this.Dialogday, { opacity: 50 }).start();
    await this.wait(this.Dialogday);
    this.role1Node.get('grief').active = true;
    void playanim(this.rival);
    await this.playDialog(lines.losesWife);
  }

  /** Nobody is left to travel once the son has vanished. */
  protected override onLost(): void {
    if (this.rival.active) return;
    void Nodefadeanim(this.jungle);
  }

  protected override mouthOf(bubble: number): Node {
    return this.people[bubble as Side].get('mouth');
  }
}

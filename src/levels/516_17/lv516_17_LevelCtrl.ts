import { contains, type Node, Skeleton, TOUCH_END, write } from '../../engine';
import { notYet } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { bringBubble } from '../toolkit/bubbles';
import { areaOf, drag, errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, jellyCurveanim, Nodefadeanim, NodeMoveanim, showOnly } from '../toolkit/motion';
import { TokenItem, tokenItems, tokens } from '../toolkit/tokens';

/** Half the width and height of the ring of dancers. It is flat, so that their bubbles stay below the rooms. */
const RING = { x: 260, y: 46 } as const;
/** How high above a dancer his bubble is. */
export const OVERHEAD = 186;
/** How far it may reach to either side. */
const EDGE = 352;
/** Between two dancers, in radians. */
const GAP = 0.6;
const IN_FRONT = 1000;

/** Ten loudspeakers for ten who sit at home. Whoever gets one leaves his room for the dance floor, and all dance faster. */
export class lv516_17_LevelCtrl extends LevelCtrl {
  /** The stack of loudspeakers. */
  target!: Node;
  /** The remote control. */
  control!: Node;
  hammer!: Node;
  TV!: Node;
  /** The programme on the television. */
  show!: Node;
  /** Behind the door. */
  gg!: Node;
  door!: Node;
  /** Behind the wall. */
  workman!: Node;
  wall!: Node;
  /** The dancers, by the numbers of those at home; each has a figure and a bubble. */
  roles!: Node[];
  /** What lights up in the rooms that are left, by the same numbers. */
  lights!: Node[];
  /** What lights up with the first loudspeaker. */
  disco!: Node;
  neighbour!: Node;
  powercut!: Node;

  protected override readonly wakesFinger = false;
  private Items: readonly TokenItem[] = [];
  /** Loudspeakers that play. */
  private plan = 0;
  /** How far the ring has turned. */
  private turned = 0;

  protected override start(): void {
    const miss = (hand: Node) => this.refuse(hand);
    this.Items = tokenItems(this);
    tokens(this, this.target, { items: this.Items, take: (item) => this.onItemEvent(item), miss: (hand) => this.keepBack(hand), grow: 0.9 });
    drag(this, this.control, { onto: this.TV, take: () => this.switchOn(), miss, takenSound: null, asGrabbed: true });
    drag(this, this.hammer, { onto: this.wall, take: () => this.breakWall(), miss, takenSound: null, asGrabbed: true });
    this.door.once(TOUCH_END, () => {
      this.door.active = false;
      this.unlock(this.gg);
    });
    for (const { node } of this.Items) breaction(node);
    this.gudiemove();
  }

  protected override update(dt: number): void {
    if (this.powercut.active) return;
    this.turned += dt * (0.25 + 0.025 * this.plan);
    this.roles.forEach((role, i) => {
      const angle = GAP * i - this.turned;
      role.position = { x: RING.x * Math.cos(angle), y: RING.y * Math.sin(angle) };
      const bubble = role.get('dialogs');
      role.z = bubble.active ? IN_FRONT : -role.y;
      const [left, right] = [bubble.anchorX * bubble.width, (1 - bubble.anchorX) * bubble.width];
      bubble.x = Math.max(left - EDGE, Math.min(EDGE - right, role.x)) - role.x;
    });
  }

  private unlock(home: Node): void {
    const item = home.getComponent(TokenItem);
    if (item) item.interactable = true;
  }

  private switchOn(): void {
    this.unlock(this.TV);
    void Nodefadeanim(this.show);
  }

  private breakWall(): void {
    this.playsound('lv516_17_wall', true);
    this.unlock(this.workman);
    void Nodefadeanim(this.wall, false, { x: 0, y: 50, keepPos: true });
  }

  private async onItemEvent({ node, id }: TokenItem): Promise<void> {
    const role = this.roles[id] as Node;
    node.active = false;
    (this.lights[id] as Node).active = true;
    await jellyCurveanim(role.get('figure'));
    void this.speak(role, id);
    this.turnUp();
  }

  /** Dancers speak from bubbles of their own, as several may have something to say. */
  private async speak(role: Node, id: number): Promise<void> {
    const bubble = role.get('dialogs');
    bringBubble(bubble, { x: role.x, y: OVERHEAD });
    // The bubble is a child of the dancer, so its x is relative to his.
    bubble.x = 0;
    const { Text } = this.leveltextdata[id] as { Text: string };
    write(bubble.child(0), Text);
    bubble.active = true;
    this.playsound(`${this.voice}${id + 1}`);
    await this.wait(this.pace * Text.length);
    bubble.active = false;
  }

  private turnUp(): void {
    this.plan++;
    if (this.plan === 1) {
      void AudioManager.playMusic('lv516_17_bgm');
      this.disco.active = true;
    }
    this.setTempo(1 + 0.05 * this.plan);
    AudioManager.setMusicVolume(0.3 + 0.1 * this.plan);
    if (this.plan === this.roles.length) void this.welcomeNeighbour();
  }

  private setTempo(speed: number): void {
    for (const role of this.roles) (role.get('figure').getComponent(Skeleton) as Skeleton).speed = speed;
  }

  private async welcomeNeighbour(): Promise<void> {
    // The last dancer has his say first.
    await this.wait(1);
    void NodeMoveanim(this.neighbour, { x: 0, y: 0 }, 0.5, 'backOut');
    await this.wait(2);
    this.onGameSucc();
  }

  /** A loudspeaker for a room that is still shut comes too early: what keeps it out nods. */
  private keepBack(hand: Node): unknown {
    const covers = new Map([
      [this.gg, this.door],
      [this.workman, this.wall],
      [this.TV, this.control],
    ]);
    const home = this.Items.find(({ interactable, node }) => !interactable && node.active && contains(areaOf(node), hand.toStage()))?.node;
    const cover = home && covers.get(home);
    return cover ? notYet(cover) : this.refuse(hand);
  }

  private async refuse(hand: Node): Promise<void> {
    this.coverEars(true);
    this.rearm(this.calmDown, 1.5);
    await errAnim(this, hand, { cuts: true });
  }

  private calmDown(): void {
    this.coverEars(false);
  }

  /** A wrong try makes the loudspeaker howl: all who are still at home suffer. */
  private coverEars(hurt: boolean): void {
    for (const { node } of this.Items) {
      const look = node.find('look');
      if (look) showOnly(look, hurt ? 'hurt' : 'busy');
    }
  }

  protected override onLost(): void {
    for (const light of [this.disco, ...this.lights]) light.active = false;
    this.setTempo(0);
    AudioManager.stopMusic();
    this.powercut.active = true;
  }
}

import { Component, type Node, Skeleton, TOUCH_END, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag, errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, jellyCurveanim } from '../toolkit/motion';
import { type TokenItem, tokenItems, tokens } from '../toolkit/tokens';

/** How each of them dances, from grandfather to the worker. */
export const animnamelist = ['yeye', 'nainai', 'meimei', 'didi', 'mao', 'baba', 'jiejie', 'gege', 'zhuchiren', 'gongren'] as const;

const RADIUS = 260;
/** Whoever passes on the left comes in front of all others. */
const FRONT = 100;
const SPEAKER = 1000;

/** The neighbour downstairs, by what he has to put up with. */
const [ASLEEP, AWAKE, KNOCKING, JOINING] = [0, 1, 2, 3];

/** A place in the round. It circles from the first moment, whether its dancer has come or not. */
export class lv516_17_role extends Component {
  /** Whoever dances here. */
  figure!: Node;
  dialogs!: Node;
  id = 0;
  radian = 0;
  /** Radians in a second. */
  rotate = 0.25;
  ischanzIndex = false;

  protected override update(dt: number): void {
    this.radian -= dt * this.rotate;
    const x = Math.floor(RADIUS * Math.cos(this.radian));
    const y = Math.floor(RADIUS * Math.sin(this.radian));
    this.node.position = { x, y };
    if (this.ischanzIndex) this.node.z = SPEAKER;
    else this.node.z = x < 0 && y >= -75 && y <= 167 ? FRONT + this.id : this.id;
  }

  dance(): Skeleton {
    return this.figure.getComponent(Skeleton) as Skeleton;
  }
}

/** Ten loudspeakers make a sleepy house dance, and each makes the dance faster. */
export class lv516_17_LevelCtrl extends LevelCtrl {
  /** The stack of loudspeakers. */
  target!: Node;
  control!: Node;
  hammer!: Node;
  /** Brother's door, the television and the wall hide those who cannot hear the music yet. */
  door!: Node;
  TV!: Node;
  wall!: Node;
  gg!: Node;
  workman!: Node;
  roles!: lv516_17_role[];
  /** Party light for each room. */
  lights!: Node[];
  ball!: Node;
  neighbour!: Node;
  /** What he thinks of noise that nobody dances to. */
  hush!: Node;
  /** How he ends it when the time is up. */
  powercut!: Node;

  /** Loudspeakers that found their dancers. */
  private plan = 0;

  protected override start(): void {
    const items = tokenItems(this);
    const miss = (hand: Node) => this.refuse(hand);
    const open = (thing: Node) => {
      for (const item of items) if (item.node === thing) item.interactable = true;
    };
    tokens(this, this.target, { items, grow: 0.9, take: (item) => this.onItemEvent(item), miss });
    for (const { node } of items) breaction(node);
    drag(this, this.hammer, {
      onto: this.wall,
      takenSound: null,
      miss,
      take: () => {
        tween(this.wall).by(0.5, { opacity: -255, y: 50 }).start();
        open(this.workman);
      },
    });
    drag(this, this.control, {
      onto: this.TV,
      takenSound: null,
      miss,
      take: () => {
        const host = this.TV.child(0);
        Object.assign(host, { active: true, opacity: 0 });
        tween(host).to(0.5, { opacity: 255 }).start();
        open(this.TV);
      },
    });
    this.door.once(TOUCH_END, () => {
      this.door.active = false;
      open(this.gg);
    });
    for (const [id, role] of this.roles.entries()) {
      role.id = id;
      role.radian = 0.6 * id;
      role.figure.active = false;
    }
    this.gudiemove();
  }

  private async onItemEvent(item: TokenItem): Promise<void> {
    const role = this.roles[item.id] as lv516_17_role;
    item.node.active = false;
    (this.lights[item.id] as Node).active = true;
    role.dance().setAnimation(animnamelist[item.id] as string, true);
    await jellyCurveanim(role.figure);
    void this.speak(role);
    this.CheckSuccess();
  }

  private async speak(role: lv516_17_role): Promise<void> {
    role.ischanzIndex = true;
    await this.playDialog(role.id);
    role.ischanzIndex = false;
    role.dialogs.active = false;
  }

  /** Everybody has one, and several may be open. */
  protected override bubbleOf(id: number): Node {
    const { dialogs } = this.roles[id] as lv516_17_role;
    dialogs.active = true;
    return dialogs;
  }

  private CheckSuccess(): void {
    this.plan++;
    if (this.plan === 1) {
      this.shownode(this.ball, 1);
      void AudioManager.playMusic('lv516_17_bgm');
    }
    for (const role of this.roles) {
      role.rotate = 0.25 + 0.025 * this.plan;
      role.dance().speed = 1 + 0.05 * this.plan;
    }
    AudioManager.setMusicVolume(0.3 + 0.1 * this.plan);
    this.shownode(this.neighbour, this.plan >= 10 ? JOINING : this.plan >= 6 ? KNOCKING : this.plan >= 3 ? AWAKE : ASLEEP);
    if (this.plan >= 10) this.scheduleOnce(this.onGameSucc, 3);
  }

  private async refuse(hand: Node): Promise<void> {
    this.hush.active = true;
    this.scheduleOnce(this.calmDown, 1.5);
    await errAnim(this, hand, { cuts: true });
  }

  private calmDown(): void {
    this.hush.active = false;
  }

  protected override onLost(): void {
    for (const role of this.roles) {
      role.rotate = 0;
      role.dance().pause();
    }
    for (const light of this.lights) light.active = false;
    this.calmDown();
    this.shownode(this.ball, 0);
    for (const thing of [this.gudie, this.neighbour]) thing.active = false;
    this.powercut.active = true;
  }

  protected override onDisable(): void {
    super.onDisable();
    AudioManager.setMusicVolume(1);
  }
}

import { type Node, type Point, tween } from '../../engine';
import { drag, errAnim } from '../toolkit/drag';
import { QueueCtrl } from '../toolkit/families/QueueCtrl';
import { Nodefadeanim, playanim, showOnly } from '../toolkit/motion';
import { guard } from './lines';

/** Before the gate, and in it. */
const NEAR = { x: 50, y: -150 };
const GATE = { x: 0, y: -76 };

const [HORSE, CANNON, WINGS, REMOTE] = [8, 9, 10, 11];
const [OPENING, ENDING, FIVE_YEARS, SNOWMEN, CANNOT_FLY, NO_SIGNAL] = [10, 11, 12, 13, 14, 15];

/** Ten children without tickets, a guard with principles, and a great deal of luggage that is not theirs. */
export class lv511_12_levelCtrl extends QueueCtrl {
  /** In the order of the stunts. */
  items!: Node[];
  Sevurity!: Node;
  boat!: Node;
  balloon!: Node;
  gun!: Node;
  shot!: Node;
  splash!: Node;
  /** Who sits on the horse needs wings, who sits in the cannon a signal: that goes to "rider/rect" and "gunner/rect". */
  rider!: Node;
  gunner!: Node;
  /** The heads of those who are in, behind the fence. */
  crowd!: Node[];
  /** What they have to say in the end. */
  thanks!: Node;
  /** The child that talks, or has last talked. */
  private talker: Node | null = null;

  protected readonly stuinitpos: Point = { x: 230, y: -240 };
  protected readonly behind: Point = { x: 80, y: -50 };

  protected override async start(): Promise<void> {
    const stunts: ((one: Node) => unknown)[] = [
      this.sail,
      this.payUp,
      this.callAway,
      this.sprint,
      this.swell,
      this.growUp,
      this.ostrich,
      this.squirt,
    ];
    stunts[HORSE] = (one) => this.mount(one, this.rider, CANNOT_FLY);
    stunts[CANNON] = (one) => {
      this.wear(one, 'helmet');
      this.mount(one, this.gunner, NO_SIGNAL);
    };
    stunts[WINGS] = this.takeOff;
    stunts[REMOTE] = this.fire;
    this.items.forEach((thing, id) => {
      const target = () => ({ [WINGS]: this.rider.get('rect'), [REMOTE]: this.gunner.get('rect') })[id] ?? this.first;
      drag(this, thing, {
        onto: () => [target()],
        grow: 1,
        asGrabbed: true,
        click: null,
        takenSound: null,
        take: () => {
          this.isCanCtrl = false;
          void stunts[id]?.call(this, this.first);
        },
        miss: (hand) => this.refuse(hand),
        // It comes back without a word, unless there is nobody to take it.
        get home() {
          return target().activeInTree;
        },
      });
    });
    this.isCanCtrl = false;
    await this.playDialog(OPENING);
    this.gudiemove();
    this.isCanCtrl = true;
  }

  private async refuse(hand: Node): Promise<void> {
    this.look('scoffs');
    await errAnim(this, hand, { cuts: true });
    this.look('watches');
  }

  private look(how: string): void {
    showOnly(this.Sevurity, how);
  }

  private letIn(one: Node): void {
    this.look('watches');
    (this.crowd[this.step] as Node).active = true;
    this.admit(one);
  }

  private async throughGate(one: Node, seconds = 0.5): Promise<void> {
    await this.walk(one, NEAR, seconds);
    await tween(one)
      .to(0.5, { ...GATE, opacity: 0 })
      .run();
  }

  private async sail(one: Node): Promise<void> {
    const { boat } = this;
    boat.position = { x: 176, y: -250 };
    one.position = { x: 202, y: -135 };
    one.moveTo(boat, { keepPlace: true });
    one.index = 0;
    boat.active = true;
    this.playsound('lv512_12_pht');
    await tween(boat).to(0.5, { x: 60, y: -122 }).run();
    await tween(boat).to(0.5, { opacity: 0 }).run();
    this.look('ducks');
    await this.playDialog(0);
    this.letIn(one);
  }

  private async payUp(one: Node): Promise<void> {
    await this.walk(one, NEAR);
    this.showDialog(1);
    await this.wait(3);
    await tween(one)
      .to(0.5, { ...GATE, opacity: 0 })
      .run();
    this.letIn(one);
  }

  private async callAway(one: Node): Promise<void> {
    const { Sevurity } = this;
    this.wear(one, 'radio');
    this.talker = one;
    await this.playDialog(SNOWMEN);
    await this.playDialog(2);
    this.look('hurries');
    await tween(Sevurity).to(1, { x: 500, y: -90 }).run();
    await this.throughGate(one, 1);
    this.letIn(one);
    Object.assign(Sevurity, { position: { x: -120, y: -100 }, opacity: 0 });
    tween(Sevurity).by(0.5, { opacity: 255, y: -50 }).start();
  }

  private async sprint(one: Node): Promise<void> {
    this.wear(one, 'dust', 'behind');
    this.playsound('lv511_12_jp');
    await this.throughGate(one);
    this.look('ducks');
    await this.playDialog(3);
    this.letIn(one);
  }

  private async swell(one: Node): Promise<void> {
    const { balloon } = this;
    this.seat(one, balloon);
    this.look('looksUp');
    await this.playDialog(4);
    await tween(balloon).to(1, { x: 216, y: 387 }).to(1, { x: -200 }).to(0.5, { opacity: 0 }).run();
    this.letIn(one);
  }

  private async growUp(one: Node): Promise<void> {
    this.wear(one, 'beefcake', 'instead');
    this.talker = one;
    Object.assign(one, { position: { x: 180, y: -130 }, scale: 0.7 });
    await tween(one).to(0.5, { scale: 1 }).wait(1).run();
    await this.walk(one, { x: 50, y: -25 });
    this.look('looksUp');
    void this.playDialog(FIVE_YEARS).then(() => this.showDialog(5));
    await this.wait(5);
    await tween(one).to(0.5, { x: -30, y: 40, opacity: 0 }).run();
    this.letIn(one);
  }

  private async ostrich(one: Node): Promise<void> {
    this.wear(one, 'ostrich');
    this.playsound('lv511_12_tn');
    await this.throughGate(one);
    this.look('ducks');
    await this.playDialog(6);
    this.letIn(one);
  }

  private async squirt(one: Node): Promise<void> {
    const { gun, shot, splash } = this;
    gun.active = true;
    shot.active = true;
    this.playsound('lv511_12_sq');
    await tween(shot).to(0.5, { x: -52, y: -133 }).run();
    shot.active = false;
    this.look('ducks');
    await Nodefadeanim(splash);
    gun.active = false;
    await this.throughGate(one, 1);
    void Nodefadeanim(splash, false);
    await this.playDialog(7);
    this.letIn(one);
  }

  /** His place in the queue is kept, but empty. */
  private seat(one: Node, carrier: Node): Node {
    const twin = one.clone();
    one.active = false;
    twin.position = { x: 0, y: 0 };
    carrier.get('seat').addChild(twin);
    carrier.active = true;
    return twin;
  }

  /** Sits where something is still missing; until it comes, nobody is at the front. */
  private mount(one: Node, carrier: Node, line: number): void {
    this.talker = this.seat(one, carrier);
    this.isCanCtrl = true;
    this.showDialog(line);
  }

  private async takeOff(one: Node): Promise<void> {
    const { rider } = this;
    for (const wing of ['wing1', 'wing2']) rider.get(wing).active = true;
    this.look('looksUp');
    this.showDialog(8);
    this.playsound('lv512_12_fly', true);
    await tween(rider).to(1, { x: 190, y: 180 }).to(0.5, { x: -39, y: 230, opacity: 0 }).run();
    this.letIn(one);
  }

  private async fire(one: Node): Promise<void> {
    const { gunner } = this;
    for (const part of ['fire', 'smoke']) gunner.get(part).active = true;
    const shot = playanim(gunner);
    await this.wait(0.5);
    this.playsound('lv512_12_dp', true);
    this.look('ducks');
    await shot;
    await this.playDialog(9);
    await Nodefadeanim(gunner, false);
    this.letIn(one);
  }

  protected async allIn(): Promise<void> {
    this.look('looksUp');
    await this.playDialog(ENDING);
    this.thanks.active = true;
    this.onGameSucc();
  }

  protected override mouthOf(bubble: number): Node | null {
    const shown = (bubble === guard ? this.Sevurity : this.talker?.get('self'))?.children.find(({ active }) => active);
    const own = shown?.find('mouth') ?? null;
    if (own || bubble === guard) return own;
    const mouth = this.costumes.get('mouth').clone();
    this.talker?.get('self').addChild(mouth);
    return mouth;
  }
}

import { type Node, type Point, Sprite, tween } from '../../engine';
import { drag, moveItem } from '../toolkit/drag';
import { QueueCtrl } from '../toolkit/families/QueueCtrl';
import { breaction, flyAlong, Nodefadeanim, showOnly } from '../toolkit/motion';
import { teacher } from './lines';

/** Before the door, half way, and in the doorway. */
const NEAR = { x: -30, y: -200 };
const MIDDLE = { x: 60, y: -80 };
const DOOR = { x: 160, y: 80 };

const [OPENING, WHOSE_PILLOW, HEADMASTER, SO_SLEEPY] = [10, 11, 12, 13];

/** Ten pupils are late, and any thing gets the first of them past a teacher who is half asleep. */
export class lv511_7_levelCtrl extends QueueCtrl {
  /** In the order of the stunts. */
  items!: Node[];
  teacher!: Node;
  cloud!: Node;
  flash!: Node;
  /** Where the pipe is entered, and where it ends. */
  pipe!: Node;
  ufo!: Node;
  glare!: Node;
  sign!: Node;
  clock!: Node;
  /** Behind the window: those who are in. */
  seats!: Node[];
  bell!: Node;
  /** What the first one says when something falls to the floor. */
  hush!: Node;
  /** Who is on the way in, or was last. */
  private guest: Node | null = null;

  protected readonly stuinitpos: Point = { x: -100, y: -230 };
  protected readonly behind: Point = { x: -80, y: -50 };

  protected override async start(): Promise<void> {
    const stunts = [
      this.cloudRide,
      this.blink,
      this.gourd,
      this.trashcan,
      this.dive,
      this.abduction,
      this.flight,
      this.dazzle,
      this.call,
      this.hypnosis,
    ];
    this.items.forEach((thing, id) => {
      drag(this, thing, {
        ...moveItem(this),
        onto: () => [this.first],
        miss: () => this.clatter(),
        take: () => void this.getIn(stunts[id] as (one: Node) => Promise<void>),
      });
    });
    this.isCanCtrl = false;
    breaction(this.teacher, 0.98);
    await this.playDialog(OPENING);
    this.gudiemove();
    this.isCanCtrl = true;
  }

  private async getIn(stunt: (one: Node) => Promise<void>): Promise<void> {
    this.isCanCtrl = false;
    const one = this.first;
    this.guest = one;
    this.dozeOff();
    await stunt.call(this, one);
    this.look('dozes');
    (this.seats[this.step] as Node).active = true;
    this.admit(one);
  }

  /** Something has fallen to the floor: the teacher opens an eye. */
  private clatter(): void {
    this.look('stares');
    this.hush.active = true;
    this.unschedule(this.dozeOff);
    this.scheduleOnce(this.dozeOff, 1);
  }

  private dozeOff(): void {
    this.look('dozes');
    this.hush.active = false;
  }

  private look(face: string): void {
    showOnly(this.teacher.get('face'), face);
  }

  /** Somebody who was away shows in the doorway, 20 lower than he begins. */
  private async arrive(one: Node): Promise<void> {
    Object.assign(one, { position: { x: DOOR.x, y: 100 }, opacity: 0 });
    await tween(one).to(0.5, { y: DOOR.y, opacity: 255 }).run();
  }

  /** Has his say for three seconds, and is in. */
  private async boast(one: Node, line: number): Promise<void> {
    this.showDialog(line);
    await this.wait(3);
    await this.vanish(one, 1);
  }

  private vanish(one: Node, seconds = 0.5): Promise<void> {
    return tween(one).to(seconds, { opacity: 0 }).run();
  }

  private async cloudRide(one: Node): Promise<void> {
    const { cloud } = this;
    await this.walk(one, NEAR);
    await Nodefadeanim(cloud);
    await tween(one).by(0.3, { opacity: -255, y: 50 }).run();
    one.position = { x: MIDDLE.x, y: -30 };
    await tween(one).to(0.5, { y: MIDDLE.y, opacity: 255 }).run();
    one.moveTo(cloud, { keepPlace: true });
    one.index = 0;
    await this.playDialog(0);
    this.look('stares');
    await tween(cloud).by(0.2, { y: 100 }).run();
    await tween(cloud).by(0.5, { y: 200, opacity: -255 }).run();
    cloud.active = false;
  }

  private async blink(one: Node): Promise<void> {
    const { flash } = this;
    await this.walk(one, NEAR);
    Object.assign(flash, { active: true, scale: 0 });
    tween(flash).to(0.5, { scale: 1 }).to(0.5, { opacity: 0 }).start();
    await this.arrive(one);
    await this.boast(one, 1);
    this.look('stares');
    await this.playDialog(WHOSE_PILLOW);
  }

  private async gourd(one: Node): Promise<void> {
    this.wear(one, 'gourd', 'instead');
    await this.walk(one, NEAR);
    await this.walk(one, DOOR, 2);
    await this.boast(one, 2);
  }

  private async trashcan(one: Node): Promise<void> {
    this.wear(one, 'trashcan', 'instead');
    await this.walk(one, MIDDLE, 2);
    this.look('stares');
    this.showDialog(3);
    await this.wait(3);
    await this.walk(one, DOOR);
    await this.vanish(one);
  }

  private async dive(one: Node): Promise<void> {
    const { pipe } = this;
    pipe.active = true;
    await this.playDialog(4);
    await flyAlong(
      one,
      [
        { x: 100, y: 360 },
        { x: 65, y: -33 },
      ],
      1,
    );
    one.active = false;
    const [gulp, popUp] = [pipe.get('entrance'), pipe.get('exit/head')];
    await tween(gulp).to(0.25, { scaleX: 1.2 }).to(0.25, { scaleX: 1 }).run();
    const looks = (shown: Node) => shown.getComponent(Sprite) as Sprite;
    looks(popUp).picture = looks(this.seats[this.step] as Node).picture;
    popUp.active = true;
    await tween(popUp).to(0.5, { y: 0 }, { easing: 'backOut' }).run();
    await tween(popUp).to(0.5, { y: 20, opacity: 0 }).wait(0.5).run();
    pipe.active = false;
  }

  private async abduction(one: Node): Promise<void> {
    const { ufo } = this;
    const beam = ufo.get('beam');
    const shine = () => {
      Object.assign(beam, { active: true, scaleY: 0 });
      return tween(beam).to(0.5, { scaleY: 1 }).run();
    };
    ufo.active = true;
    await this.walk(one, NEAR);
    await shine();
    await tween(one).by(0.5, { opacity: -255, y: 50 }).run();
    beam.active = false;
    await tween(ufo).to(1, { x: 140, y: 600 }).run();
    await shine();
    await this.arrive(one);
    ufo.active = false;
    await this.boast(one, 5);
  }

  private async flight(one: Node): Promise<void> {
    this.wear(one, 'cape', 'behind');
    one.angle = -50;
    await flyAlong(
      one,
      [
        { x: 30, y: 500 },
        { x: DOOR.x, y: 40 },
      ],
      1,
    );
    one.angle = 0;
    await this.arrive(one);
    await this.boast(one, 6);
  }

  private async dazzle(one: Node): Promise<void> {
    const { glare } = this;
    this.wear(one, 'bald', 'instead');
    await this.walk(one, MIDDLE, 2);
    Object.assign(glare, { active: true, scale: 0 });
    await tween(glare).to(1, { scale: 2 }).run();
    this.look('dazzled');
    await tween(glare).to(2, { scale: 0 }).run();
    await this.walk(one, DOOR);
    await this.boast(one, 7);
  }

  private async call(one: Node): Promise<void> {
    await this.walk(one, NEAR);
    this.wear(one, 'phone');
    void this.ring();
    await this.wait(5);
    await this.walk(one, DOOR, 2);
    await this.vanish(one);
  }

  private async ring(): Promise<void> {
    await this.playDialog(8);
    Object.assign(this.sign, { active: true, scale: 0 });
    await tween(this.sign).to(0.2, { scale: 1 }).to(0.2, { scale: 0 }).to(0.2, { scale: 1 }).to(0.2, { scale: 0 }).run();
    this.look('phones');
    this.showDialog(HEADMASTER);
  }

  private async hypnosis(one: Node): Promise<void> {
    const { clock } = this;
    await this.walk(one, MIDDLE, 2);
    clock.active = true;
    await tween(clock).to(0.2, { angle: 20 }).to(0.4, { angle: -20 }).to(0.4, { angle: 20 }).to(0.2, { angle: 0 }).run();
    this.look('dizzy');
    void this.playDialog(9).then(() => this.showDialog(SO_SLEEPY));
    await this.wait(2.8);
    clock.active = false;
    await this.walk(one, DOOR);
    await this.vanish(one);
  }

  protected allIn(): void {
    this.look('stares');
    this.bell.active = true;
    this.onGameSucc();
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === teacher) return this.teacher.get('mouth');
    const self = this.guest?.get('self');
    const own = self?.children.find(({ active }) => active)?.find('mouth');
    if (own) return own;
    const mouth = this.costumes.get('mouth').clone();
    self?.addChild(mouth);
    return mouth;
  }
}

/*
 * Ties draggable things to ten stunts and runs one stunt for each pupil. A thing that is taken
 * goes through equip() to getIn(), which lets the teacher doze, plays the stunt of the same index,
 * shows the pupil's seat and calls admit(); a miss goes to clatter(). The pupil comes in as an
 * argument, so a stunt must work for whoever is first. Each stunt has to end with the pupil out of
 * sight. The teacher's face is shared by the stunts, clatter() and the dozeOff() timer.
 */
import { type Node, type Picture, type Point, Sprite, tween } from '../../engine';
import { drag, errAnim, moveItem } from '../toolkit/drag';
import { QueueCtrl } from '../toolkit/families/queues/QueueCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, flyAlong, Nodefadeanim, showOnly } from '../toolkit/motion';
import { lines, teacher } from './lines';

/** Before the door, half way, and in the doorway. */
const NEAR = { x: -30, y: -200 };
const MIDDLE = { x: 60, y: -80 };
const DOOR = { x: 160, y: 80 };

const looks = (shown: Node): Sprite => shown.getComponent(Sprite) as Sprite;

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
  /** Who sits there without his hair. */
  shaven!: Picture;
  bell!: Node;
  /** What the first one says when something falls to the floor. */
  hush!: Node;

  protected readonly stuinitpos: Point = { x: -100, y: -230 };
  protected readonly behind: Point = { x: -80, y: -50 };

  protected override async start(): Promise<void> {
    // Index for index with items: stunts[3] is the trashcan, so items[3] has to be the bin.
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
        hit: 'boxes',
        onto: () => this.takers,
        miss: (hand) => this.clatter(hand),
        take: () => this.equip(thing, (one) => this.getIn(one, stunts[id] as (one: Node) => Promise<void>)),
      });
    });
    breaction(this.teacher, 0.98);
    await this.perform(() => this.playDialog(lines.guards));
    this.gudiemove();
  }

  private async getIn(one: Node, stunt: (one: Node) => Promise<void>): Promise<void> {
    // Cancels the timer of an earlier miss or stunt, which could otherwise wipe out a face that
    // this stunt sets.
    this.dozeOff();
    // The methods lie in the array without their object, so "this" has to be given here.
    await stunt.call(this, one);
    // The face a stunt ends on stays for one more second, such as the stare after blink().
    this.scheduleOnce(this.dozeOff, 1);
    // Done before admit(), while step still names this pupil's seat.
    (this.seats[this.step] as Node).active = true;
    this.admit(one);
  }

  /** Something has fallen to the floor: the teacher opens an eye. */
  private async clatter(hand: Node): Promise<void> {
    // Face and words come before the await, so the teacher reacts while the thing is still on its
    // way back.
    this.look('stares');
    if (this.jumpsQueue(hand)) this.showDialog(lines.keepsPlace);
    else this.hush.active = true;
    this.rearm(this.dozeOff, 1);
    await errAnim(this, hand);
  }

  /**
   * Serves both as a timer callback and as a direct call. It is scheduled as this.dozeOff, not
   * wrapped in an arrow function, so that unschedule() can find it.
   */
  private dozeOff(): void {
    this.unschedule(this.dozeOff);
    this.look('dozes');
    this.hush.active = false;
  }

  private look(face: string): void {
    showOnly(this.teacher.get('face'), face);
  }

  /** Somebody who was away appears in the doorway, sinking by 20. */
  private async arrive(one: Node): Promise<void> {
    // Place and opacity are set outright, so it doesn't matter how the pupil went away. The angle
    // is left alone: flight() has to straighten it first.
    Object.assign(one, { position: { x: DOOR.x, y: 100 }, opacity: 0 });
    await tween(one).to(0.5, { y: DOOR.y, opacity: 255 }).run();
  }

  /** Has his say, and is in. */
  private async boast(one: Node, words: Line): Promise<void> {
    // Nothing waits for the line itself; the dwell keeps the pupil in the doorway while it is
    // read.
    this.showDialog(words);
    await this.dwell(3);
    await this.vanish(one);
  }

  private vanish(one: Node): Promise<void> {
    return tween(one).to(0.5, { opacity: 0 }).run();
  }

  private async cloudRide(one: Node): Promise<void> {
    const { cloud } = this;
    await this.walk(one, NEAR);
    await Nodefadeanim(cloud);
    // A relative step: it counts on full opacity at the start, since 255 - 255 gives 0.
    await tween(one).by(0.3, { opacity: -255, y: 50 }).run();
    one.position = { x: MIDDLE.x, y: -30 };
    await tween(one).to(0.5, { y: MIDDLE.y, opacity: 255 }).run();
    // As a child of the cloud the pupil is carried off with it, and keepPlace prevents a jump on
    // the screen. Index 0 puts him behind the cloud's other parts.
    one.moveTo(cloud, { keepPlace: true });
    one.index = 0;
    await this.playDialog(lines.hasCloudLeave);
    this.look('stares');
    await tween(cloud).by(0.2, { y: 100 }).run();
    await tween(cloud).by(0.5, { y: 200, opacity: -255 }).run();
    cloud.active = false;
  }

  private async blink(one: Node): Promise<void> {
    const { flash } = this;
    await this.walk(one, NEAR);
    Object.assign(flash, { active: true, scale: 0 });
    // Not awaited: the flash takes a second in all, and the pupil fades in at the door during its
    // first half.
    tween(flash).to(0.5, { scale: 1 }).to(0.5, { opacity: 0 }).start();
    await this.arrive(one);
    await this.boast(one, lines.blinked);
    this.look('stares');
    this.showDialog(lines.missesOwner);
  }

  private async gourd(one: Node): Promise<void> {
    this.wear(one, 'gourd', 'instead');
    await this.walk(one, NEAR);
    await this.walk(one, DOOR, 2);
    await this.boast(one, lines.claimsRights);
  }

  private async trashcan(one: Node): Promise<void> {
    this.wear(one, 'trashcan', 'instead');
    // No boast() here, because the pupil speaks half way and still has to walk to the door before
    // fading.
    await this.walk(one, MIDDLE, 2);
    this.look('stares');
    this.showDialog(lines.sortsWaste);
    await this.dwell(3);
    await this.walk(one, DOOR);
    await this.vanish(one);
  }

  private async dive(one: Node): Promise<void> {
    const { pipe } = this;
    pipe.active = true;
    await this.playDialog(lines.pipesIn);
    // The last point has to be the pipe's entrance, as the pupil is switched off there.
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
    // The seat is still hidden but already has its picture, so the head that pops up is the right
    // pupil's.
    looks(popUp).picture = looks(this.seats[this.step] as Node).picture;
    popUp.active = true;
    await tween(popUp).to(0.5, { y: 0 }, { easing: 'backOut' }).run();
    await tween(popUp).to(0.5, { y: 20, opacity: 0 }).wait(0.5).run();
    pipe.active = false;
  }

  private async abduction(one: Node): Promise<void> {
    const { ufo } = this;
    const beam = ufo.get('beam');
    // Used twice, so it resets scaleY to 0 each time. The second beam needs no switching off,
    // being a child of the saucer.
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
    await this.boast(one, lines.skipsLessons);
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
    // The flight ends at y 40, tilted; arrive() starts over from y 100, unseen, so the pupil must
    // be upright by then.
    one.angle = 0;
    await this.arrive(one);
    await this.boast(one, lines.savedEarth);
  }

  private async dazzle(one: Node): Promise<void> {
    const { glare } = this;
    this.wear(one, 'bald', 'instead');
    // Changed while the seat is still hidden, so the pupil is as bald inside as on the way in.
    looks(this.seats[this.step] as Node).picture = this.shaven;
    await this.walk(one, MIDDLE, 2);
    Object.assign(glare, { active: true, scale: 0 });
    await tween(glare).to(1, { scale: 2 }).run();
    this.look('dazzled');
    await tween(glare).to(2, { scale: 0 }).run();
    await this.walk(one, DOOR);
    await this.boast(one, lines.shines);
  }

  private async call(one: Node): Promise<void> {
    await this.walk(one, NEAR);
    this.wear(one, 'phone');
    await this.ring();
    // ring() returns while the teacher's answer is still showing, and this pause leaves time for
    // it.
    await this.dwell(2);
    await this.walk(one, DOOR, 2);
    await this.vanish(one);
  }

  private async ring(): Promise<void> {
    await this.playDialog(lines.rings);
    Object.assign(this.sign, { active: true, scale: 0 });
    // Two flashes in 0.8 seconds, ending at scale 0, so the sign needs no switching off.
    await tween(this.sign).to(0.2, { scale: 1 }).to(0.2, { scale: 0 }).to(0.2, { scale: 1 }).to(0.2, { scale: 0 }).run();
    this.look('phones');
    this.showDialog(lines.pretends);
  }

  private async hypnosis(one: Node): Promise<void> {
    const { clock } = this;
    await this.walk(one, MIDDLE, 2);
    clock.active = true;
    // 20 degrees in 0.2 seconds and 40 in 0.4 keep the swing at an even pace, and it ends upright.
    await tween(clock).to(0.2, { angle: 20 }).to(0.4, { angle: -20 }).to(0.4, { angle: 20 }).to(0.2, { angle: 0 }).run();
    this.look('dizzy');
    await this.playDialog(lines.hypnotises);
    this.showDialog(lines.givesUp);
    await this.dwell(0.8);
    clock.active = false;
    await this.walk(one, DOOR);
    await this.vanish(one);
  }

  protected async allIn(): Promise<void> {
    // The last getIn() has set the timer for one second, as long as the wait below; without this
    // the teacher could doze off again under the bell.
    this.unschedule(this.dozeOff);
    this.look('stares');
    this.bell.active = true;
    await this.wait(1);
    this.onGameSucc();
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === teacher) return this.teacher.get('mouth');
    const self = (this.guest ?? this.waiting[0])?.get('self');
    // A visible look that brings its own mouth comes first. Otherwise a clone is hung on the
    // pupil, so the original stays with the costumes.
    const own = self?.children.find(({ active }) => active)?.find('mouth');
    if (own) return own;
    const mouth = this.costumes.get('mouth').clone();
    self?.addChild(mouth);
    return mouth;
  }
}

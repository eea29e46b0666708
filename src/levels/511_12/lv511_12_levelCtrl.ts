/*
 * Runs a queue scene in which a prop dropped on the child at the front plays that prop's stunt and
 * gets the child past the guard. A drop is checked against takersOf; a hit runs the entry of the
 * stunts table with the same index, a miss goes to refuse. Stunts finish in letIn, which shows a
 * head in the crowd and admits the child. The horse and the cannon are the exception: mount parks
 * the child and sets plea, and until wings or remote answer it no other prop finds a taker.
 */
import { type Node, overlaps, type Point, TOUCH_END, tween } from '../../engine';
import { areaOf, drag, errAnim } from '../toolkit/drag';
import { QueueCtrl } from '../toolkit/families/queues/QueueCtrl';
import type { Line } from '../toolkit/lines';
import { Nodefadeanim, playanim, showOnly } from '../toolkit/motion';
import { guard, lines } from './lines';

/** Before the gate, and in it. */
const NEAR = { x: 50, y: -150 };
const GATE = { x: 0, y: -76 };

/**
 * Indexes into items as well as into the stunts table, so they hold only while the shelf in the
 * template keeps its order: items[8] is the horse, items[11] the remote control.
 */
const [HORSE, CANNON, WINGS, REMOTE] = [8, 9, 10, 11];

/** Ten children without tickets, a guard with principles, and a great deal of luggage that is not theirs. */
export class lv511_12_levelCtrl extends QueueCtrl {
  /** In the order of the stunts. */
  items!: Node[];
  /**
   * Holds one child for each pose. look chooses which of them shows, and mouthOf relies on the
   * visible one to find the guard's mouth.
   */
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
  /** What a child asks for that already sits on the horse or in the cannon, but can't start yet. */
  private plea: Line | null = null;

  protected readonly stuinitpos: Point = { x: 230, y: -240 };
  protected readonly behind: Point = { x: 80, y: -50 };

  protected override async start(): Promise<void> {
    // Position is meaning here: entry 0 answers items[0], the boat, and entry 7 the water pistol.
    // The methods are stored unbound, which is why they are later run with call(this, one).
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
    stunts[HORSE] = (one) => this.mount(one, this.rider, lines.needsWings);
    // The helmet has to go on before mount, because seat clones the child and nothing added to the
    // original afterwards would appear on the clone.
    stunts[CANNON] = (one) => {
      this.wear(one, 'helmet');
      this.mount(one, this.gunner, lines.needsSignal);
    };
    stunts[WINGS] = this.takeOff;
    stunts[REMOTE] = this.fire;
    this.items.forEach((thing, id) => {
      drag(this, thing, {
        // A function instead of a fixed list, since the answer changes with plea while the level
        // is played.
        onto: () => this.takersOf(id),
        grow: 1,
        asGrabbed: true,
        silent: true,
        // With a plea standing, the child already sits on its carrier, so the stunt runs on the
        // guest directly and equip is skipped. The plea is cleared before the stunt begins;
        // clearing it afterwards would wipe the one mount has just set.
        take: () => {
          const stunt = (one: Node) => {
            this.plea = null;
            this.calmDown();
            return stunts[id]?.call(this, one);
          };
          if (this.plea) stunt(this.guest as Node);
          else this.equip(thing, stunt);
        },
        miss: (hand) => this.refuse(hand, id),
        home: true,
      });
    });
    for (const carrier of [this.rider, this.gunner]) {
      // A tap on the carrier repeats the request, but only while one is open and nothing else is
      // going on. The gunner answers with a different line from the one first spoken.
      carrier.get('rect').on(TOUCH_END, () => {
        if (this.plea && this.isFree) this.showDialog(carrier === this.gunner ? lines.needsButton : this.plea);
      });
    }
    await this.perform(() => this.playDialog(lines.threatens));
    this.gudiemove();
  }

  /**
   * Wings go only to the horse and the remote only to the cannon. Everything else goes to the
   * front of the queue, or to nobody while a plea is open: running shoes (3) dropped then get an
   * empty list.
   */
  private takersOf(id: number): readonly Node[] {
    if (id === WINGS) return [this.rider.get('rect')];
    if (id === REMOTE) return [this.gunner.get('rect')];
    return this.plea ? [] : this.takers;
  }

  private async refuse(hand: Node, id: number): Promise<void> {
    const objection = this.objectionTo(hand, id);
    if (objection) {
      // During a plea the talker is already the child on the carrier, set by mount, and must stay
      // so for the bubble to find its mouth.
      if (!this.plea) this.talker = this.waiting[0] as Node;
      this.showDialog(objection);
    }
    this.look('scoffs');
    await errAnim(this, hand);
    this.look('watches');
  }

  /** What the one at the front has against it. */
  private objectionTo(hand: Node, id: number): Line | null {
    // The order of these checks decides the answer. An open plea outranks everything, then comes
    // jumping the queue, and only then the wings or remote held against a child or against the
    // horse or cannon still on the shelf.
    if (this.plea) return this.plea;
    if (this.jumpsQueue(hand)) return lines.keepsPlace;
    const held = areaOf(hand.child(0));
    const isOn = (one: Node) => one.active && overlaps(held, areaOf(one));
    if (this.takers.some(isOn)) return id === WINGS ? lines.lacksHorse : lines.lacksCannon;
    if (id === WINGS && isOn(this.items[HORSE] as Node)) return lines.wantsHorse;
    if (id === REMOTE && isOn(this.items[CANNON] as Node)) return lines.wantsCannon;
    return null;
  }

  /**
   * Cancels its own pending call first. Otherwise a reset scheduled by letIn could fire in the
   * middle of the next stunt and overwrite the pose that stunt has set.
   */
  private calmDown(): void {
    this.unschedule(this.calmDown);
    this.look('watches');
  }

  private look(how: string): void {
    showOnly(this.Sevurity, how);
  }

  /** The guard may still be talking when the next child tries. */
  private letIn(one: Node): void {
    if (this.speaks) this.scheduleOnce(this.calmDown, this.Dialogday);
    else this.calmDown();
    (this.crowd[this.step] as Node).active = true;
    this.admit(one);
  }

  /**
   * The given seconds cover only the walk up to the gate; fading into it takes another half
   * second, so the default comes to about one second.
   */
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
    // From here on the child belongs to the boat, so the tweens that move and fade the boat take
    // it along.
    one.moveTo(boat, { keepPlace: true });
    one.index = 0;
    boat.active = true;
    this.playsound('lv512_12_pht');
    await tween(boat).to(0.5, { x: 60, y: -122 }).run();
    await tween(boat).to(0.5, { opacity: 0 }).run();
    this.look('ducks');
    this.showDialog(lines.notesNumber);
    this.letIn(one);
  }

  /**
   * Takes the same way as throughGate, but in two parts, so that the guard's answer and a pause of
   * 3 fit in between.
   */
  private async payUp(one: Node): Promise<void> {
    await this.walk(one, NEAR);
    this.showDialog(lines.letsIn);
    await this.dwell(3);
    await tween(one)
      .to(0.5, { ...GATE, opacity: 0 })
      .run();
    this.letIn(one);
  }

  private async callAway(one: Node): Promise<void> {
    const { Sevurity } = this;
    this.wear(one, 'radio');
    // Set before the first line is spoken, because mouthOf looks for the mouth on the talker.
    this.talker = one;
    await this.playDialog(lines.reportsFight);
    await this.playDialog(lines.hurries);
    this.look('hurries');
    await tween(Sevurity).to(1, { x: 500, y: -90 }).run();
    await this.throughGate(one, 1);
    this.letIn(one);
    // Puts the guard back unseen and 50 too high; the relative tween then lowers him from -100 to
    // -150, his place in the template, while he fades in.
    Object.assign(Sevurity, { position: { x: -120, y: -100 }, opacity: 0 });
    tween(Sevurity).by(0.5, { opacity: 255, y: -50 }).start();
  }

  private async sprint(one: Node): Promise<void> {
    this.wear(one, 'dust', 'behind');
    this.playsound('lv511_12_jp');
    await this.throughGate(one);
    this.look('ducks');
    this.showDialog(lines.feelsWind);
    this.letIn(one);
  }

  private async swell(one: Node): Promise<void> {
    const { balloon } = this;
    // The clone flies with the balloon, while letIn further down still gets the original, which is
    // the one that belongs to the queue.
    this.seat(one, balloon);
    this.look('looksUp');
    await this.playDialog(lines.seesBalloon);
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
    await this.playDialog(lines.claimsFive);
    this.showDialog(lines.bows);
    await this.dwell(2.6);
    await tween(one).to(0.5, { x: -30, y: 40, opacity: 0 }).run();
    this.letIn(one);
  }

  private async ostrich(one: Node): Promise<void> {
    this.wear(one, 'ostrich');
    this.playsound('lv511_12_tn');
    await this.throughGate(one);
    this.look('ducks');
    this.showDialog(lines.wondersAtOstrich);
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
    // Not awaited, so the puddle dries while the guard is already complaining and the child is
    // admitted.
    void Nodefadeanim(splash, false);
    this.showDialog(lines.isWet);
    this.letIn(one);
  }

  /** His place in the queue is kept, but empty. */
  private seat(one: Node, carrier: Node): Node {
    // Cloned while the original is still visible. The clone is then set to the origin of the seat,
    // so the carrier alone decides where it appears.
    const twin = one.clone();
    one.active = false;
    twin.position = { x: 0, y: 0 };
    carrier.get('seat').addChild(twin);
    carrier.active = true;
    return twin;
  }

  /** Sits where something is still missing; until it comes, nobody is at the front. */
  private mount(one: Node, carrier: Node, plea: Line): void {
    // The clone becomes the talker, as the original is hidden by now and a mouth on it would not
    // be seen.
    this.talker = this.seat(one, carrier);
    this.plea = plea;
    this.showDialog(plea);
  }

  private async takeOff(one: Node): Promise<void> {
    const { rider } = this;
    for (const wing of ['wing1', 'wing2']) rider.get(wing).active = true;
    this.look('looksUp');
    this.showDialog(lines.losesHorse);
    this.playsound('lv512_12_fly', true);
    await tween(rider).to(1, { x: 190, y: 180 }).to(0.5, { x: -39, y: 230, opacity: 0 }).run();
    this.letIn(one);
  }

  private async fire(one: Node): Promise<void> {
    const { gunner } = this;
    for (const part of ['fire', 'smoke']) gunner.get(part).active = true;
    // Started without waiting, so that the bang and the guard's fright come half a second into the
    // flight. The clip is awaited further down, before he speaks.
    const shot = playanim(gunner);
    await this.wait(0.5);
    this.playsound('lv512_12_dp', true);
    this.look('ducks');
    await shot;
    this.showDialog(lines.wantsTickets);
    await Nodefadeanim(gunner, false);
    this.letIn(one);
  }

  protected async allIn(): Promise<void> {
    // The last child's stunt may have left a line on screen; counting heads waits for it instead
    // of cutting it off.
    if (this.speaks) await this.wait(this.Dialogday);
    this.look('looksUp');
    await this.playDialog(lines.countsHeads);
    this.thanks.active = true;
    await this.wait(1);
    this.onGameSucc();
  }

  protected override mouthOf(bubble: number): Node | null {
    const shown = (bubble === guard ? this.Sevurity : this.talker?.get('self'))?.children.find(({ active }) => active);
    const own = shown?.find('mouth') ?? null;
    if (own || bubble === guard) return own;
    // Looks without a mouth of their own borrow a copy from the costumes. The strongman brings his
    // own and has returned above.
    const mouth = this.costumes.get('mouth').clone();
    this.talker?.get('self').addChild(mouth);
    return mouth;
  }
}

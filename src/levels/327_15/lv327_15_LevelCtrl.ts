import { Clips, clock, contains, distance, type Node, overlaps, TOUCH_START, type Touch, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { bringBubble } from '../toolkit/bubbles';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { IN_HAND } from '../toolkit/dialogue/DragCom';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { areaOf } from '../toolkit/drag';
import { playanim, showOnly, swing, type Turns } from '../toolkit/motion';
import { openingLine, passengerLines, refusals, sleepsOn, tryTheTrain } from './lines';
import type { PeopleLayout } from './PeopleLayout';

const refusal: Turns = [10, 0, -10, 0].map((angle) => [0.1, angle]);

const PASSENGERS = 10;
/** Seconds from one time that the train comes by to the next. */
export const ROUND = 1.5;
/** Units of the queue: the train's door, and how far somebody walks in a second. */
const DOOR = { x: 572, y: 303 } as const;
const WALK = 900;
/** Where somebody dances, in front of the train. */
const STAGE = 233;

/** How far a bubble reaches to the left of whoever speaks. */
const BESIDE = 34;

/** What stops the train once it comes by, until its passenger is on board. */
type Task = () => Promise<void>;

/** Ten passengers and a train that never stops, unless it is given a reason. */
export class lv327_15_LevelCtrl extends DialogCtrl {
  train!: Node;
  peopleLayer!: PeopleLayout;
  mushroom!: Node;
  iceWand!: Node;
  /** In the third passenger's trunk; the other two belong to it. */
  dragonBall1!: Node;
  dragonBall2!: Node;
  dragonBall3!: Node;
  audioNode!: Node;
  remoteControl!: Node;
  display!: Node;
  scarf!: Node;
  umbrella!: Node;
  chees!: Node;
  underpants!: Node;
  trafficLight!: Node;
  hourglass!: Node;
  stationMaster!: Node;
  /** Those on board, at their windows. */
  riders!: Node;
  /** All speak from one bubble; it goes to whoever has the word. */
  bubble!: Node;
  /** The station's notice, once nobody is left on the platform. */
  notice!: Node;

  private dragSys!: DragSys;
  /** Whom each prop helps, where it has to go, and what comes of it. */
  private rules!: ReturnType<typeof this.makeRules>;
  /** One for the open trunk, and one for each ball that was put into it. */
  private _dragonBallCount = 0;
  private _completeCount = 0;
  private readonly _taskQueue: Task[] = [];

  protected override onLoad(): void {
    super.onLoad();
    this.dragSys = this.node.getComponent(DragSys) as DragSys;
    this.rules = this.makeRules();
    this.schedule(this._onTrainLoop, ROUND);
    this.schedule(this.announce, 2 + clock.randomInt(0, 9));
  }

  /** Somebody still waits for the train to come by. */
  override get isBusy(): boolean {
    return this._taskQueue.length > 0;
  }

  protected override start(): void {
    for (const passenger of this.peopleLayer.node.children) {
      const luggage = luggageOf(passenger);
      if (luggage && luggage.children.length > 1) luggage.once(TOUCH_START, () => this.open(luggage));
    }
    this.node.on(DragSys.EventType.DRAG_NODE_START, this._onDragStart, this);
    this.node.on(DragSys.EventType.DRAG_NODE_END, this._onDragEnd, this);
    for (const prop of this.rules.keys()) this.dragSys.registerDragNode(prop);
    this.gudiemove();
    void this.say(this._getPeople(1), openingLine);
  }

  /** Now and then the station has something to say that nobody understands. */
  private announce(): void {
    void AudioManager.playEffect('327_15_bgm2');
    this.schedule(this.announce, 2 + clock.randomInt(0, 9));
  }

  private _getPeople(number: number): Node {
    return this.peopleLayer.node.get(`people_${number}`);
  }

  private open(luggage: Node): void {
    showOnly(luggage, 'open');
    if (luggage === this._getPeople(3).find('trunk')) this._dragonBallCount++;
  }

  // --- the props --------------------------------------------------------------------------------------------------------

  private makeRules(): ReadonlyMap<Node, readonly [passenger: number, target: Node, task: Task]> {
    return new Map([
      [this.mushroom, [1, this._getPeople(1), () => this._asyncMushroomSuccess()]],
      [this.iceWand, [2, this.train, () => this._asyncPeaHatSuccess()]],
      [this.dragonBall2, [3, this.dragonBall1, () => this._asyncDragonBallSuccess()]],
      [this.dragonBall3, [3, this.dragonBall1, () => this._asyncDragonBallSuccess()]],
      [this.audioNode, [4, this._getPeople(4), () => this._asyncAudioSuccess()]],
      [this.remoteControl, [5, this.display, () => this._asyncRemoteControlSuccess()]],
      [this.scarf, [6, this.train, () => this._asyncScarfSuccess()]],
      [this.umbrella, [7, this.train, () => this._asyncUmbrellaSuccess()]],
      [this.chees, [8, this.train, () => this._asyncCheesSuccess()]],
      [this.underpants, [9, this.trafficLight, () => this._asyncUnderpantsSuccess()]],
      [this.hourglass, [10, this.train, () => this._asyncHourglassSuccess()]],
    ]);
  }

  /** A thing may look different in the hand. */
  private _onDragStart(_prop: Node, image: Node): void {
    showOnly(image, 'drag');
    tween(image).set({ scale: 1 }).to(0.1, { scale: IN_HAND }).start();
  }

  private async _onDragEnd(prop: Node, image: Node, { location }: Touch): Promise<void> {
    const [passenger, target, task] = this.rules.get(prop) as readonly [number, Node, Task];
    // With the finger still over its old place, a thing was just put back, unless it lies on its target.
    const isHome = prop.holds(location);
    const counts = target.activeInTree && (isHome ? isOver(image, target) : overlaps(areaOf(target), image.stageBox()));
    if (isHome && !counts) return;
    const dropped = this.dragSys.dropped(prop, image);
    if (!counts) {
      void AudioManager.playEffect('lv_106_err');
      this.refuse(prop, dropped);
      await swing(dropped, refusal);
      dropped.destroy();
      prop.active = true;
      return;
    }
    const isBall = target === this.dragonBall1;
    if (isBall) this._dragonBallCount++;
    const isReady = !isBall || this._dragonBallCount === 3;
    await tween(dropped).to(0.5, { scale: 0 }, { easing: 'backIn' }).run();
    dropped.destroy();
    if (isBall) target.get(prop.name).active = true;
    if (prop === this.underpants) showAll(this.trafficLight);
    if (!isReady) return;
    this._getPeople(passenger).get('ticket').active = true;
    this._taskQueue.push(task);
  }

  /** Whoever is offered something tells where it might help; for the train, the first in the queue does. */
  private refuse({ name }: Node, dropped: Node): void {
    const { byPassenger, forTrain } = refusals[name] ?? tryTheTrain;
    const waiting = this.peopleLayer.node.children.filter(({ active }) => active);
    const first = waiting[0];
    // Luggage stands in front of whoever is ahead of its owner.
    const owner = waiting.find((one) => {
      const luggage = luggageOf(one);
      return luggage && isOver(dropped, luggage);
    });
    const asked = owner ?? waiting.find((one) => isOver(dropped, one));
    const grazed = asked ?? waiting.find((one) => overlaps(areaOf(one), dropped.stageBox()));
    if (isOver(dropped, this.stationMaster)) void this.say(this.stationMaster, sleepsOn);
    else if (first && !asked && isOver(dropped, this.train)) void this.say(first, forTrain);
    else if (grazed) void this.say(grazed, byPassenger);
  }

  // --- the train --------------------------------------------------------------------------------------------------------

  /** It has come by once more, and stops for one passenger: who was served last gets in first. */
  private async _onTrainLoop(): Promise<void> {
    const task = this._taskQueue.pop();
    if (!task) return;
    this.unschedule(this._onTrainLoop);
    this._completeCount++;
    await task();
    this.train.getComponent(Clips)?.play();
    this.schedule(this._onTrainLoop, ROUND);
    if (this._completeCount === PASSENGERS) this.onGameSucc();
  }

  private stop(clip = 'normal_stop'): Promise<void> {
    void AudioManager.playEffect('327_15_00_2');
    return playanim(this.train, clip);
  }

  /** The train stops in the passenger's own way, who has a word to say about it and gets in. */
  private async stopFor(passenger: number, clip?: string): Promise<void> {
    await Promise.all([this.stop(clip), this.comment(passenger)]);
    await this._defaultSuccess(passenger);
  }

  private comment(passenger: number): Promise<void> {
    const head = this._getPeople(passenger);
    head.get('ticket').active = false;
    return this.say(head, passengerLines[passenger] as DialogLine);
  }

  private say(head: Node, line: DialogLine): Promise<void> {
    const mouth = (this.bubble.parent as Node).pointOf(head, { x: 0, y: head.height });
    // The bubble must not cover what has stopped the train, on the left.
    bringBubble(this.bubble, mouth, undefined, mouth.x - BESIDE);
    return this.playDialogs(line);
  }

  private async _asyncMushroomSuccess(): Promise<void> {
    const eater = this._getPeople(1);
    const spores = eater.get('hand').children;
    showAll(eater.get('hand'));
    await this.wait(2);
    for (let i = 0; i < 3; i++) this.node.after(0.1 * i, () => AudioManager.playEffect('327_15_000'));
    await playanim(eater, 'grow_mushroom');
    for (const [i, spore] of spores.entries()) spore.after((i + 1) / spores.length, () => playanim(spore));
    await this.stopFor(1, 'poisoned_stop');
  }

  private async _asyncPeaHatSuccess(): Promise<void> {
    this.train.get('ice').active = true;
    void AudioManager.playEffect('327_15_001');
    await this.stopFor(2);
  }

  private async _asyncDragonBallSuccess(): Promise<void> {
    for (const part of ['dragon', 'dragon_tail']) this.train.get(part).active = true;
    await this.comment(3);
    void AudioManager.playEffect('327_15_002');
    await this.stop();
    await this._defaultSuccess(3);
  }

  private async _asyncAudioSuccess(): Promise<void> {
    const dancer = this._getPeople(4);
    const [bag, ej] = [dancer.get('bag'), dancer.get('ej')];
    dancer.z = -1;
    dancer.getComponent(Clips)?.play('walk');
    await tween(dancer).to(0.5, { y: STAGE }).run();
    bag.active = ej.active = false;
    const music = await AudioManager.playEffect('327_ef_kms');
    await playanim(dancer, 'dance_kms');
    AudioManager.stopEffect(music);
    bag.active = ej.active = true;
    await this.stopFor(4);
  }

  private async _asyncRemoteControlSuccess(): Promise<void> {
    showAll(this.display);
    await this.stopFor(5);
  }

  private _asyncScarfSuccess(): Promise<void> {
    return this.stopFor(6, 'bind_stop');
  }

  private _asyncUmbrellaSuccess(): Promise<void> {
    return this.stopFor(7, 'umbrella_stop');
  }

  private async _asyncCheesSuccess(): Promise<void> {
    void AudioManager.playEffect('327_15_007_1');
    await this.stopFor(8, 'chees_stop');
  }

  private async _asyncUnderpantsSuccess(): Promise<void> {
    await this.stopFor(9);
    for (const child of this.trafficLight.children) child.active = false;
  }

  private async _asyncHourglassSuccess(): Promise<void> {
    const owner = this._getPeople(10);
    await playanim(owner, 'used_hourglass');
    await Promise.all([this.stop('hourglass_stop'), this.comment(10)]);
    owner.get('hourglass').active = false;
    await this._defaultSuccess(10);
  }

  /** The passenger gets in, and the train is off. */
  private async _defaultSuccess(number: number): Promise<void> {
    const passenger = this._getPeople(number);
    passenger.z = -1;
    await playanim(this.train, 'open_door');
    await this._asyncPeopleEnterTrain(passenger);
    this.riders.child(number - 1).active = true;
    this._updatePeopleLayout();
    await playanim(this.train, 'close_door');
    if (this._completeCount === PASSENGERS) this.wakeStation();
    await playanim(this.train, 'run');
  }

  /** Nobody is left on the platform. */
  private wakeStation(): void {
    this.notice.active = true;
    showOnly(this.stationMaster, 'awake');
  }

  private async _asyncPeopleEnterTrain(passenger: Node): Promise<void> {
    passenger.getComponent(Clips)?.play('walk');
    const seconds = distance(passenger.position, DOOR) / WALK;
    await tween(passenger)
      .to(seconds, { ...DOOR, scale: 0.58 })
      .run();
    await tween(passenger).to(0.5, { opacity: 0 }).run();
    passenger.active = false;
  }

  private _updatePeopleLayout(): void {
    for (const [passenger, place] of this.peopleLayer.getMapPos()) {
      const clips = passenger.getComponent(Clips);
      clips?.play('walk');
      tween(passenger)
        .to(0.5, { ...place })
        .call(() => clips?.play('idle'))
        .start();
    }
  }
}

const luggageOf = (passenger: Node): Node | null => passenger.getChildByName('trunk') ?? passenger.getChildByName('bag');

const isOver = (dropped: Node, thing: Node): boolean => contains(areaOf(thing), dropped.toStage());

function showAll(group: Node): void {
  for (const child of group.children) child.active = true;
}

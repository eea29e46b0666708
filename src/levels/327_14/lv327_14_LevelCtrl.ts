/*
 * Runs a level in which nine props each open the door now in front, and the tenth door opens when
 * the woman's arm is pulled to the girl behind it. Everything hangs on one counter, which picks
 * the current door, the prop it accepts, its refusal and the water level. A drop ends in a
 * refusal, in the frog becoming the crown, or in an opening that runs as a chain of awaited
 * animations. Several openings may overlap, so the counter moves at once and the last door waits
 * for the others.
 */
import { type Node, overlaps, stopTweens, tween, write } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import { IN_HAND } from '../toolkit/dialogue/DragCom';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { playanim, showOnly, swing, type Turns } from '../toolkit/motion';
import { stretch } from '../toolkit/taps';
import { dialogMap, doorDialog, endDialog, girlDialog, notMeDialog, startDialog } from './lines';

/**
 * Eight turns of 0.1 seconds, 0.8 in all, ending at 0 so that the prop is upright again.
 */
const refusal: Turns = [5, 0, -5, 0, 5, 0, -5, 0].map((angle) => [0.1, angle]);

/** Heights of the two waves, of the woman and of the gauge: with all doors shut, and with all of them open. */
const flood = [0, 50, -141, 125] as const;
const ebb = [-125, -50, -20, 0] as const;

/** Ten doors hold the water back, and each opens to something else. The last one asks for a hand. */
export class lv327_14_LevelCtrl extends DialogCtrl {
  /** The front door is its last child. */
  doorLayer!: Node;
  femaleNode!: Node;
  /** Two waves, what never runs off, and the gauge. */
  waterNodes!: Node[];
  hammerNode!: Node;
  keyNode!: Node;
  shellNode!: Node;
  workerNode!: Node;
  wandNode!: Node;
  bombNode!: Node;
  signNode!: Node;
  potatoNode!: Node;
  /**
   * Opens nothing itself and so is missing from the props. Dropped on the woman, it gives way to
   * the crown, which opens the ninth door.
   */
  frogNode!: Node;
  crownNode!: Node;
  endNode!: Node;
  /** The task above the doors. It hides while somebody speaks at the last two. */
  task!: Node;
  /** Shows that an arm can be pulled. */
  tug!: Node;

  private dragSys!: DragSys;
  /** What opens the doors, the front one first. */
  private props: readonly Node[] = [];
  /**
   * Also the index of the next prop and of the current door's reply. It goes up as soon as the
   * right prop is dropped, before the door has moved.
   */
  private opened = 0;

  protected override onLoad(): void {
    super.onLoad();
    this.dragSys = this.node.getComponent(DragSys) as DragSys;
    const { hammerNode, keyNode, shellNode, workerNode, wandNode, bombNode, signNode, potatoNode, crownNode } = this;
    // This order must match the doors from front to back and the replies in doorDialog.
    this.props = [hammerNode, keyNode, shellNode, workerNode, wandNode, bombNode, signNode, potatoNode, crownNode];
    this.playFemaleStruggle();
  }

  protected override async start(): Promise<void> {
    // Registered before the opening line, so a player may act while she speaks. The guide is then
    // skipped if a door has been opened already.
    for (const item of [...this.props, this.frogNode]) this.dragSys.registerDragNode(item);
    this.node.on(DragSys.EventType.DRAG_NODE_START, (_item: Node, image: Node) => tween(image).set({ scale: 1 }).to(0.1, { scale: IN_HAND }).start());
    this.node.on(DragSys.EventType.DRAG_NODE_END, this.onDragEnd, this);
    void this.updateWaterLevel(0);
    await this.playDialogs(startDialog);
    if (this.opened === 0) this.gudiemove();
  }

  /**
   * Opened doors are only switched off and keep their index; detaching them would make this skip
   * doors. With ten doors, 0 opened gives child 9 and 9 opened gives child 0.
   */
  private get door(): Node {
    return this.doorLayer.child(this.doorLayer.children.length - 1 - this.opened);
  }

  private async onDragEnd(item: Node, image: Node): Promise<void> {
    const dropped = this.dragSys.dropped(item, image);
    const isOn = (place: Node) => overlaps(place.stageBox(), dropped.stageBox());
    if (item === this.frogNode && isOn(this.femaleNode)) return this.frogToCrown(dropped);
    const isAtDoor = isOn(this.door);
    if (isAtDoor && item === this.props[this.opened]) return this.openDoor(item, dropped);
    // The door answers first if the prop touches both. At the last door doorDialog has no entry,
    // so only the sound and the jolt remain.
    const reply = isAtDoor ? doorDialog[this.opened] : isOn(this.femaleNode) ? notMeDialog : null;
    if (reply) void this.playDialogs(reply);
    void AudioManager.playEffect(isAtDoor ? '327_14_shut' : 'lv_106_err');
    if (isAtDoor) jolt(this.door);
    await swing(dropped, refusal);
    dropped.destroy();
    item.active = true;
  }

  private async openDoor(item: Node, dropped: Node): Promise<void> {
    // Has to be read before the counter goes up, since the getter would then return the next door.
    const { door } = this;
    // Found by node name. The hammer and the bomb have no entry, hence the optional access below.
    const line = dialogMap[item.name];
    this.opened++;
    this.task.active = this.opened < this.props.length;
    if (item === this.hammerNode) await this.hammerAni(dropped, door);
    else if (item === this.bombNode) {
      void AudioManager.playEffect('327_14_006_1');
      dropped.destroy();
      await playanim(door, 'chew_close');
    } else {
      if (line?.when === 'before') await this.playDialogs(line);
      await tween(dropped).to(0.5, { scale: 0 }, { easing: 'backIn' }).run();
      if (item === this.workerNode) void this.work();
      if (line?.when === 'meanwhile') void this.playDialogs(line);
      await playanim(door);
    }
    dropped.destroy();
    await this.removeDoor(door);
    // Uses the current count, not this door's own number: if another door was opened meanwhile,
    // the water goes straight to the later level and never rises again.
    await this.updateWaterLevel(this.opened);
    if (item === this.shellNode) this.feel('sad');
    if (line?.when === 'afterwards') await this.playDialogs(line);
    if (item === this.crownNode) {
      // A player who knows the order gets here while other doors are still opening.
      while (this.doorLayer.children.filter(({ active }) => active).length > 1) await this.wait(0.1);
      this.feel('dizzy');
      await this.playDialogs(girlDialog[0]);
      // The new task is written while the sign is still hidden, and the arm is offered only after
      // the girl has asked.
      write(this.task.get('words'), '题不会，可手够长');
      this.task.active = true;
      this.offerArm();
    }
  }

  private async hammerAni(hammer: Node, door: Node): Promise<void> {
    await tween(hammer).to(1, { x: 25, y: 305 }, { easing: 'quadOut' }).run();
    // Each blow takes one second, including a pause of 0.4, so the jolt of 0.2 is over before the
    // next one.
    for (let i = 0; i < 3; i++) {
      await tween(hammer).to(0.3, { angle: 80 }, { easing: 'quadOut' }).wait(0.2).to(0.1, { angle: 0 }, { easing: 'backOut' }).run();
      void AudioManager.playEffect('327_14_001');
      jolt(door);
      await this.wait(0.4);
    }
  }

  private async work(): Promise<void> {
    for (let i = 0; i < 6; i++) {
      await this.wait(0.4);
      void AudioManager.playEffect('327_14_004_2');
    }
  }

  private async removeDoor(door: Node): Promise<void> {
    await tween(door).by(0.5, { opacity: -255, y: 100 }).run();
    door.active = false;
  }

  /** The water sinks by a tenth for each door, and the woman finds her feet. */
  private async updateWaterLevel(count: number): Promise<void> {
    // The third water node is skipped and stays where it is.
    const [front, back, , gauge] = this.waterNodes as [Node, Node, Node, Node];
    // For example, with 4 doors open the front wave is at -50, the back one at 10, the woman at
    // -92.6 and the gauge at 75.
    const [frontY, backY, womanY, height] = flood.map((from, i) => from + ((ebb[i] as number) - from) * 0.1 * count) as [
      number,
      number,
      number,
      number,
    ];
    tween(front).to(1, { y: frontY }).start();
    tween(back).to(1, { y: backY }).start();
    tween(this.femaleNode).to(1, { y: womanY }).start();
    // All four tweens last one second, so waiting for this one covers the others.
    await tween(gauge).to(1, { height }).run();
  }

  private async frogToCrown(frog: Node): Promise<void> {
    void AudioManager.playEffect('327_14_009_1');
    await tween(frog).to(0.5, { opacity: 0 }, { easing: 'quadIn' }).run();
    frog.destroy();
    // Already registered for dragging in start(), so it can be used as soon as it is active. It
    // fades in at its own place, not where the frog was dropped.
    this.crownNode.active = true;
    await tween(this.crownNode).set({ opacity: 0 }).to(0.5, { opacity: 255 }, { easing: 'quadOut' }).run();
  }

  private feel(mood: string): void {
    showOnly(this.femaleNode.get('head'), mood);
  }

  // --- the last door ----------------------------------------------------------------------------------------------------

  private playFemaleStruggle(): void {
    for (const [name, angle] of [
      ['left', 10],
      ['right', -10],
    ] as const)
      tween(this.femaleNode.get(name)).to(0.1, { angle }).to(0.1, { angle: 0 }).to(0.1, { angle: -angle }).to(0.1, { angle: 0 }).forever().start();
  }

  private stopFemaleStruggle(): void {
    for (const name of ['left', 'right']) {
      const arm = this.femaleNode.get(name);
      stopTweens(arm);
      // The tween may have been stopped in mid-swing, so the arm is straightened by hand.
      arm.angle = 0;
    }
  }

  private offerArm(): void {
    const hand = this.femaleNode.get('left');
    this.tug.active = true;
    stretch(hand, hand.child(0), {
      goal: this.doorLayer.child(0).get('screen/girl'),
      along: 'right',
      counts: () => !this.decided,
      // The struggle turns the same arm the player pulls, so it rests while the arm is held and
      // resumes when it is let go.
      held: (isHeld) => {
        this.tug.active = !isHeld;
        if (isHeld) this.stopFemaleStruggle();
        else this.playFemaleStruggle();
      },
      done: () => {
        this.tug.active = false;
        this.stopFemaleStruggle();
        void this.tickle();
        return true;
      },
    });
  }

  private async tickle(): Promise<void> {
    // Taken directly, because the last door has no prop and the counter does not move for it.
    const door = this.doorLayer.child(0);
    this.task.active = false;
    this.feel('smug');
    void AudioManager.playEffect('327_14_010_2');
    await playanim(door);
    await this.playDialogs(girlDialog[1]);
    await this.removeDoor(door);
    await this.updateWaterLevel(this.opened);
    await this.gameSucc();
  }

  private async gameSucc(): Promise<void> {
    this.femaleNode.active = false;
    await playanim(this.endNode);
    await this.playDialogs(endDialog);
    await playanim(this.endNode, 'endKiss');
    this.onGameSucc();
  }
}

function jolt(door: Node): void {
  // Both moves are relative and cancel out, so the door returns to its place wherever the layout
  // put it, even when two jolts overlap.
  tween(door).by(0.1, { x: 10, y: 5 }, { easing: 'backIn' }).by(0.1, { x: -10, y: -5 }, { easing: 'backOut' }).start();
}

/*
 * Brings an old lady over a road, once for each way the player finds. A thing dropped on its
 * target, or the lady dropped on the swing, leads to onItemEvent, which plays one scripted
 * crossing and then counts it in onCompOne; that either wakes the next old lady or starts the
 * closing scene. Her copies are children of one node, and moving the last one to another layer
 * makes the one before it the waiting one. A crossing therefore takes her out once and goes on
 * with that same node. The speech bubble is shared and hung on whoever speaks.
 */
import { Clips, contains, hold, type Label, type Node, type Point, Sprite, stopTweens, TOUCH_END, type Touch, tween } from '../../engine';
import { isTap } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag, errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, Nodefadeanim, talk } from '../toolkit/motion';
import * as art from './art';
import { DragItem_222_1 } from './DragItem_222_1';
import { arrivals, calls, lines, refusals } from './lines';
import type { Traffic } from './Traffic';

type Mood = Parameters<typeof art.face>[0];

/** In the units of the layers in which she moves. */
const nearKerb: Point = { x: -120.454, y: -8.497 };
const farKerb: Point = { x: 143.124, y: -168.017 };
const exit: Point = { x: 400.393, y: -313.224 };
const atHerMouth: Point = { x: -16.883, y: 102.629 };

export const HORN = '222_horn';

const WAYS = 8;
const SWING = 3;

/** Her face while nothing happens, a step further every so many seconds. */
const impatience: readonly Mood[] = ['bored', 'suspicious', 'angry', 'furious'];
const PATIENCE = 6;
/** His, after each of her crossings. */
const hunger: readonly Mood[] = ['calm', 'calm', 'suspicious', 'angry', 'sad', 'angry', 'furious', 'crying'];

/** An old lady, a road full of cars, and eight ways over it. She comes back each time, for she has forgotten something. */
export class LC_222_1 extends LevelCtrl {
  /**
   * The number in a sound's name is the event id of the way that plays it, from 1 for the copter
   * to 8 for the doll's clothing.
   */
  static readonly sef_001_take_copter = '001_take-copter';
  static readonly sef_002_rocket = '002_rocket';
  static readonly sef_003_swing = '003_swing';
  static readonly sef_004_spade = '004_spade';
  static readonly sef_005_camera = '005_camera';
  static readonly sef_006_UAV = '006_UAV';
  static readonly sef_007_sunlight = '007_sunlight';
  static readonly sef_008_walk = '008_walk';

  traffic!: Traffic;

  /** The old lady, once for each way; the last child is the one that waits. */
  oldGrannyNode!: Node;
  /** Behind the cars, and before them. */
  node_1!: Node;
  node_2!: Node;
  diaNode!: Node;
  lbl_comp!: Label;
  oldGrannyTouchNode!: Node;
  swing_targetNode!: Node;
  /** What she could do without any help. */
  footbridge!: Node;
  lights!: Node;

  take_copter!: Node;
  rocketPre!: Node;
  /** The swing at rest, and with her on it. */
  qiuqianzuo1!: Node;
  swing!: Node;
  /** What others think of her landing. */
  scores!: Node;
  spade!: Node;
  hole_1!: Node;
  hole_2!: Node;
  /** Runs under the road from one to the other. */
  molehill!: Node;
  /** Hides what of her is below the ground. */
  mask_004!: Node;
  camera_trafficLight!: Node;
  UAV_working!: Node;
  cloud!: Node;
  sunlight!: Sprite;

  /** What there is to borrow: pale while she is on her way. */
  shelf!: Node;
  /** Her husband at his window, and what rises from his pan. */
  husband!: Sprite;
  shout!: Node;
  smoke!: Node;
  /** On the screen: how often she has got over, and by what. */
  count!: Label;
  stamps!: readonly Sprite[];
  /** The closing scene, and in it the bridge over which she has always come back. */
  ending!: Node;
  bridge!: Node;

  protected override readonly oneFinger = true;
  /**
   * Crossings done so far. It is also the index of the next stamp and, once raised, of the next
   * call and the husband's next face.
   */
  private compCount = 0;
  private tempOldGranny: Node | null = null;
  private tempOldGrannyStartPos = nearKerb;
  private isSwing = false;
  private waited = 0;

  protected override onLoad(): void {
    super.onLoad();
    // Wires up whatever below this node carries a DragItem_222_1. A new thing needs an id, a
    // target polygon and a caption there, a line at refusals[eventId], and an entry in
    // onItemEvent's table.
    for (const { node, eventId, targetNodePolygonCollider, caption } of this.node.getComponentsInChildren(DragItem_222_1)) {
      drag(this, node, {
        onto: targetNodePolygonCollider.node,
        hit: 'anchor',
        home: true,
        asGrabbed: true,
        takenSound: null,
        picked: () => this.stare(eventId === 2 ? 'scared' : 'delighted'),
        miss: (hand) => {
          this.showDialog(refusals[eventId] as Line);
          return errAnim(this, hand);
        },
        take: () => {
          caption.opacity = 100;
          this.onItemEvent(eventId);
        },
      });
    }
    this.remark(this.lights, lines.tiredOfWaiting);
    this.remark(this.footbridge, lines.savesBridge);
  }

  /** What she thinks of something when it is tapped. */
  private remark(thing: Node, line: Line): void {
    thing.on(TOUCH_END, () => this.whenFree(thing, () => this.showDialog(line)));
  }

  protected override start(): void {
    this.initSwingEvent();
    this.showDialog(lines.wantsOnions);
    this.gudiemove();
  }

  protected override update(dt: number): void {
    this.grumble(dt);
  }

  // --- she waits -------------------------------------------------------------------------------------------------------

  private get waiting(): Node | undefined {
    // Read afresh on every use: once she is moved to another layer this is the next old lady, or
    // undefined when none is left. Code that still needs the former one must keep its own
    // reference.
    return this.oldGrannyNode.children.at(-1);
  }

  private grumble(dt: number): void {
    if (!this.isFree || !this.waiting) return;
    // Her face changes only as waited passes a multiple of 6: suspicious at 6, angry at 12,
    // furious with a remark at 18. At 24 the index is 4, there is no mood for it, and she stays
    // furious. After stare the count starts at -1.5, which is step -1, so passing 0 brings back
    // the bored face 1.5 seconds later.
    const before = Math.floor(this.waited / PATIENCE);
    this.waited += dt;
    const step = Math.floor(this.waited / PATIENCE);
    const mood = impatience[step];
    if (!mood || step === before) return;
    // Hands the present count back in, as the default of -1.5 would start her patience over and
    // she would not get past suspicious.
    this.stare(mood, this.waited);
    if (mood === 'furious') this.showDialog(lines.tiredOfWaiting);
  }

  /** Gives her a face for a moment, after which she begins to wait anew. */
  private stare(mood: Mood, waited = -1.5): void {
    this.waited = waited;
    if (this.waiting) look(this.waiting, mood);
  }

  protected override mouthOf(bubble: number): Node | null {
    return [this.waiting?.get('figure/mouth'), this.shout, this.ending.get('mouth')][bubble] ?? null;
  }

  private initSwingEvent(): void {
    hold(this.oldGrannyTouchNode, {
      grab: () => this.onGrab(),
      move: (touch) => this.onCarry(touch),
      drop: (touch) => this.onLetGo(touch),
      lose: () => this.onPutBack(),
    });
  }

  private onGrab(): boolean {
    const granny = this.waiting;
    if (!this.isFree || !granny) return false;
    this.isTouching = true;
    // Must come before moveTo: stare changes the face of whoever is waiting, and after the move
    // that is the next old lady.
    this.stare('shocked');
    this.tempOldGranny = granny;
    this.tempOldGrannyStartPos = granny.position;
    granny.moveTo(this.node_2, { keepPlace: true });
    setAloft(granny);
    return true;
  }

  private onCarry({ delta }: Touch): void {
    const granny = this.tempOldGranny as Node;
    const { x, y } = this.node_2.stageScale();
    // Finger travel is in stage units, her position in those of node_2. At a layer scale of 0.5 a
    // finger that moves 10 has to move her 20, or she would lag behind it.
    granny.position = { x: granny.x + delta.x / x, y: granny.y + delta.y / y };
  }

  private onLetGo(touch: Touch): void {
    // Taken before onPutBack changes her position; the footbridge test below needs the spot where
    // she was let go.
    const place = (this.tempOldGranny as Node).toStage();
    if (!this.isSwing && contains(this.swing_targetNode.stageBox(), place)) {
      // onPutBack is skipped on this path, so the flag is cleared here, and tempOldGranny stays
      // set because onSwing reads it.
      this.isTouching = false;
      this.onItemEvent(SWING);
      return;
    }
    this.onPutBack();
    const isSafe = contains(this.footbridge.stageBox(), place);
    if (isTap(touch)) this.showDialog(this.isSwing ? lines.fearsCars : lines.wantsToSwing);
    else if (isSafe) this.showDialog(lines.savesBridge);
    else {
      this.playsound(HORN, true);
      this.showDialog(lines.fearsCars);
    }
  }

  private onPutBack(): void {
    const granny = this.tempOldGranny as Node;
    this.isTouching = false;
    this.tempOldGranny = null;
    // Coming back as the last child makes her the waiting one again. Her place is set after the
    // move, for it is in the units of that parent.
    granny.moveTo(this.oldGrannyNode);
    granny.position = this.tempOldGrannyStartPos;
    setAloft(granny, false);
  }

  // --- eight ways over the road ----------------------------------------------------------------------------------------

  onItemEvent(eventId: number): void {
    this.closeDialog();
    this.shelf.opacity = 120;
    // Entry 0 belongs to id 1, so id 4 gives onSpade. The methods are taken off the object here,
    // so call(this) has to give them their this back; an id without an entry plays nothing.
    const way = [this.onTake_Copter, this.onRocket, this.onSwing, this.onSpade, this.onCamera, this.onUAV, this.onSunlight, this.onDollClothing][
      eventId - 1
    ];
    if (way) void this.perform(() => way.call(this)).then(() => this.onCompOne(eventId));
  }

  private onCompOne(way: number): void {
    // Read before the increment: the first crossing fills stamps[0] while the label says 1/8.
    // Stamps follow the order of play, not the ids.
    const stamp = this.stamps[this.compCount++];
    this.count.text = `过街 ${this.compCount}/${WAYS}`;
    if (stamp) {
      stamp.picture = art.stamp(way);
      void jellyCurveanim(stamp.node);
    }
    if (this.compCount >= WAYS) void this.onSucc();
    else this.comeBack();
  }

  /** She is back on the near side, for the next way. */
  private comeBack(): void {
    const granny = this.waiting;
    if (!granny) return;
    granny.active = true;
    this.shelf.opacity = 255;
    void jellyCurveanim(granny.get('figure'));
    this.stare('shocked');
    // compCount is 1 to 7 here. The first return gives hunger[1], still calm, and lets one puff of
    // smoke show; the seventh gives crying and up to seven puffs.
    this.husband.picture = art.hungry(hunger[this.compCount]);
    this.smoke.children.forEach((puff, i) => {
      puff.active = i < this.compCount;
    });
    this.showDialog(calls[this.compCount] as Line);
  }

  /** She sets out. */
  private begin(layer: Node, from = nearKerb, granny = this.waiting as Node): Node {
    // Parent first, then place, since from is in the layer's units. After this, waiting means
    // somebody else, so the crossings go on with the returned node.
    granny.moveTo(layer);
    granny.position = from;
    return granny;
  }

  private hang(thing: Node, granny: Node, { x, y }: Point): void {
    thing.moveTo(granny);
    thing.active = true;
    thing.position = { x, y };
  }

  private speak(granny: Node, { Text, clip }: Line): void {
    if (clip) void AudioManager.playEffect(clip);
    this.lbl_comp.text = Text;
    this.hang(this.diaNode, granny, atHerMouth);
    // The bubble may still be fading from hushBubble; without this the running tween would pull
    // the new line's opacity back towards 0.
    stopTweens(this.diaNode);
    this.diaNode.opacity = 255;
    talk(granny.get('figure/mouth'), true);
  }

  /** The bubble pales where it is, however far she walks. */
  private hushBubble(granny: Node): void {
    this.diaNode.moveTo(this.node_2, { keepPlace: true });
    tween(this.diaNode).to(1, { opacity: 0 }).start();
    talk(granny.get('figure/mouth'), false);
  }

  /** She walks off the scene, or is gone sooner if somebody waits for her. */
  private async leave(granny: Node): Promise<void> {
    this.hushBubble(granny);
    play(granny, 'oldGranny_walk');
    await this.unlessHurried(move(granny, exit, 2));
    granny.active = false;
  }

  private async turnGreen(): Promise<void> {
    await this.wait(1);
    this.traffic.onGreenLight();
  }

  private async onTake_Copter(): Promise<void> {
    const granny = this.begin(this.node_1);
    this.hang(this.take_copter, granny, { x: 0, y: 80 });
    void Nodefadeanim(this.take_copter);
    await this.wait(1);
    look(granny, 'delighted');
    await this.flyOver(granny, LC_222_1.sef_001_take_copter);
    look(granny, 'dizzy');
    this.speak(granny, arrivals[0]);
    await Nodefadeanim(this.take_copter, false, { seconds: 0.8 });
    await this.leave(granny);
  }

  private async flyOver(granny: Node, sound: string): Promise<void> {
    // Loops until stopAllEffects below. Callers speak only after this method is done, because her
    // clip is an effect too and would be cut off.
    void AudioManager.playEffect(sound, true);
    setAloft(granny);
    await move(granny, { x: -62.444, y: 103.877 }, 0.5);
    // At the top of the rise she changes from the layer behind the cars to the one before them, so
    // she passes in front of the traffic.
    granny.moveTo(this.node_2);
    await move(granny, { x: 193.305, y: -1.365 }, 1);
    await move(granny, farKerb, 0.8);
    setAloft(granny, false);
    AudioManager.stopAllEffects();
  }

  private async onRocket(): Promise<void> {
    const { rocketPre: rocket } = this;
    const granny = this.begin(this.node_1);
    look(granny, 'scared');
    this.hang(rocket, granny, { x: -33.458, y: 0 });
    rocket.index = 0;
    rocket.angle = -5;
    await Nodefadeanim(rocket);
    play(rocket, 'rocket_working');
    await this.wait(0.5);
    setAloft(granny);
    granny.angle = -30;
    granny.moveTo(this.node_2);
    void AudioManager.playEffect(LC_222_1.sef_002_rocket);
    await move(granny, { x: 144.774, y: 173.924 }, 0.8);
    granny.angle = 180;
    await move(granny, { x: 163.124, y: -188.017 }, 0.8);
    AudioManager.stopAllEffects();
    setAloft(granny, false);
    play(granny, 'oldGranny_dust');
    granny.angle = 0;
    play(rocket, 'rocket_idle');
    rocket.opacity = 0;
    look(granny, 'dizzy', art.sootyFace);
    this.speak(granny, arrivals[1]);
    await this.wait(1);
    await this.leave(granny);
  }

  private async onSwing(): Promise<void> {
    const { swing } = this;
    // onGrab has already moved her to node_2 and taken away her shadow, and waiting is somebody
    // else by now, so begin is not used here.
    const granny = this.tempOldGranny as Node;
    this.tempOldGranny = null;
    this.isSwing = true;
    granny.opacity = 0;
    granny.position = { x: -246.72, y: 150.895 };
    this.qiuqianzuo1.opacity = 0;
    swing.opacity = 255;
    const turns = [
      [0.5, -20],
      [0.3, 20],
      [0.3, -20],
      [0.3, 20],
      [0.2, -20],
      [0.1, 20],
    ] as const;
    // One turn after the other, ever quicker: 0.5 + 3 × 0.3 + 0.2 + 0.1 = 1.7 seconds. The last
    // one ends at 20, where she is thrown off.
    for (const [seconds, angle] of turns) await tween(swing).to(seconds, { angle }).run();
    void AudioManager.playEffect(LC_222_1.sef_003_swing);
    granny.opacity = 255;
    look(granny, 'shocked');
    play(granny, 'oldGranny_rotate');
    swing.opacity = 0;
    await move(granny, { x: 67.181, y: 192.824 }, 0.5);
    await move(granny, { x: 175.302, y: -148.574 }, 0.8);
    AudioManager.stopAllEffects();
    setAloft(granny, false);
    play(granny, 'oldGranny_idle');
    look(granny, 'smug');
    this.speak(granny, arrivals[2]);
    this.scores.active = true;
    void jellyCurveanim(this.scores);
    await this.wait(1);
    await this.leave(granny);
    this.scores.active = false;
  }

  private async onSpade(): Promise<void> {
    const { mask_004: mask, spade, hole_1, hole_2, molehill } = this;
    mask.moveTo(this.node_1);
    const granny = this.begin(mask, { x: -127.535, y: -0.6 });
    look(granny, 'smug');
    this.hang(spade, granny, { x: -11.442, y: -25.822 });
    Object.assign(spade, { angle: -15, scale: 0.8 });
    await this.wait(0.5);
    void AudioManager.playEffect(LC_222_1.sef_004_spade, true);
    // A stroke tips the spade from -15 to -30 and back in 0.6 seconds and opens the hole by
    // another third, so the digging takes 1.8 seconds.
    for (const depth of [0.33, 0.66, 1]) {
      await tween(spade).by(0.4, { angle: -15, y: -5 }).run();
      hole_1.scale = depth;
      await tween(spade).by(0.2, { angle: 15, y: 5 }).run();
    }
    AudioManager.stopAllEffects();
    await move(granny, { x: -113.776, y: -10.921 }, 0.2);
    hideBelow(mask, granny);
    await tween(granny).by(1, { y: -140 }).run();

    void AudioManager.playEffect(LC_222_1.sef_004_spade, true);
    molehill.active = true;
    void move(molehill, hole_2.position, 1.5);
    await this.wait(1.5);
    molehill.active = false;
    mask.moveTo(this.node_2);
    await tween(hole_2).to(0.5, { scale: 1 }).run();
    AudioManager.stopAllEffects();
    granny.position = { x: 158, y: -145 };
    // The mask is set where she will stand, and only then is she lowered. The other way round the
    // ground line would lie 140 too low and she would show below the hole.
    hideBelow(mask, granny);
    granny.y -= 140;
    await this.wait(0.5);
    await tween(granny).by(1, { y: 140 }).run();
    // Without a size the mask hides nothing. Her next step goes from y -145 down to -173.419,
    // under the ground line, and her feet would be cut off.
    mask.setSize(0, 0);
    await move(granny, { x: 207.157, y: -173.419 }, 0.4);
    this.speak(granny, arrivals[3]);
    void Nodefadeanim(spade, false);
    await this.wait(1);
    await this.leave(granny);
    for (const hole of [hole_1, hole_2]) tween(hole).to(0.5, { opacity: 0 }).start();
  }

  private async onCamera(): Promise<void> {
    this.camera_trafficLight.opacity = 255;
    void jellyCurveanim(this.camera_trafficLight);
    this.traffic.onRedLight();
    const granny = this.begin(this.node_2);
    void AudioManager.playEffect(LC_222_1.sef_005_camera);
    play(granny, 'oldGranny_idle');
    // Gives the cars that are already past their line time to drive on before she steps out.
    await this.wait(1.5);
    await this.walkOver(granny, arrivals[4]);
    await this.leave(granny);
    // Comes after she has left, because a green light sets the waiting cars moving again.
    await this.turnGreen();
  }

  private async walkOver(granny: Node, line: Line): Promise<void> {
    look(granny, 'happy');
    play(granny, 'oldGranny_walk');
    await move(granny, farKerb, 3);
    this.speak(granny, line);
    play(granny, 'oldGranny_idle');
    await this.wait(1);
  }

  private async onUAV(): Promise<void> {
    const { UAV_working: drone } = this;
    const granny = this.begin(this.node_1);
    this.hang(drone, granny, { x: -1.686, y: 70.751 });
    tween(drone).wait(0.5).to(0.5, { opacity: 255 }).start();
    await this.wait(1);
    look(granny, 'shocked');
    await this.flyOver(granny, LC_222_1.sef_006_UAV);
    look(granny, 'delighted');
    this.speak(granny, arrivals[5]);
    await tween(drone).to(1, { opacity: 0 }).run();
    await this.leave(granny);
  }

  private async onSunlight(): Promise<void> {
    const { cloud, sunlight } = this;
    cloud.opacity = 255;
    void AudioManager.playEffect(LC_222_1.sef_007_sunlight);
    await tween(sunlight).to(1.5, { fillRange: -1 }).run();
    this.traffic.onRedLight();
    const granny = this.begin(this.node_1);
    play(granny, 'oldGranny_idle');
    await this.wait(1.5);
    granny.moveTo(this.node_2);
    await this.walkOver(granny, arrivals[6]);
    await this.leave(granny);
    tween(sunlight.node).to(0.5, { opacity: 0 }).start();
    tween(cloud).by(1, { x: -200 }).start();
    await this.turnGreen();
  }

  private async onDollClothing(): Promise<void> {
    const granny = this.begin(this.node_1);
    play(granny, 'oldGranny_dollClothing_idle');
    await this.wait(1);
    this.traffic.onRedLight();
    this.traffic.frighten(true);
    // Entry 8 is said in the doll's clothing before she starts, entry 7 on the far side, so the
    // two indexes run against the order of play.
    this.speak(granny, arrivals[8]);
    await this.wait(1.5);
    void AudioManager.playEffect(LC_222_1.sef_008_walk, true);
    granny.moveTo(this.node_2);
    play(granny, 'oldGranny_dollClothing_walk');
    this.hushBubble(granny);
    await move(granny, farKerb, 3);
    AudioManager.stopAllEffects();
    play(granny, 'oldGranny_idle');
    look(granny, 'hurt');
    this.traffic.frighten(false);
    this.speak(granny, arrivals[7]);
    await this.wait(1);
    await this.leave(granny);
    await this.turnGreen();
  }

  // --- the end ---------------------------------------------------------------------------------------------------------

  private async onSucc(): Promise<void> {
    await this.tellHim();
    this.onGameSucc();
  }

  /** She tells her husband how she has come back each time. */
  private async tellHim(): Promise<void> {
    const { ending, bridge } = this;
    ending.active = true;
    await tween(ending).by(0.6, { x: -560 }, { easing: 'backOut' }).run();
    await this.playDialog(lines.wonders);
    this.husband.picture = art.hungry('shocked');
    bridge.active = true;
    void jellyCurveanim(bridge);
    this.showDialog(lines.tookBridge);
    // showDialog is not awaited, so this pause keeps the line on the stage before onSucc goes on
    // to onGameSucc.
    await this.wait(1.6);
  }
}

const move = (node: Node, { x, y }: Point, seconds: number): Promise<void> => tween(node).to(seconds, { x, y }).run();

const play = (node: Node, clip: string): void => node.getComponent(Clips)?.play(clip);

/** In the air she casts no shadow. */
function setAloft(granny: Node, aloft = true): void {
  granny.get('shadow').active = !aloft;
}

function look(granny: Node, mood: Mood, how = art.face): void {
  const face = granny.get('figure/face').getComponent(Sprite);
  if (face) face.picture = how(mood);
}

/** From now on nothing of the mask's content shows below where she stands. */
function hideBelow(mask: Node, { x, y, width, height }: Node): void {
  // The mask hides what lies inside its box, and the anchor shifts that box to below her. With x
  // 0, y -10, width 80 and height 200 the box is 100 by 250, anchorX is 0.5 and anchorY 360 / 250
  // = 1.44. Seen from the mask's own place it then reaches from -360 up to -110, half her height
  // below her position, and she vanishes as she sinks into it.
  const [wide, high] = [width + 20, height + 50];
  mask.setSize(wide, high);
  mask.anchorX = -(x - wide / 2) / wide;
  mask.anchorY = -(y - 1.5 * height - 50) / high;
}

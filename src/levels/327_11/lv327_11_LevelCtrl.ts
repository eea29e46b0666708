import { type Node, Sprite, type Touch, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { bringBubble } from '../toolkit/bubbles';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { jellyCurveanim, playanim, swing, type Turns } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { closed, remarks, taken, type Washer } from './lines';

const refusal: Turns = [5, -5, 0, 5, -5, 0].map((angle) => [0.1, angle]);

/** Above it the bubble would cover the title. */
const BUBBLE_TOP = 350;
/** A bubble above HIGH must not reach to the hint button on the right. */
const HIGH = 300;
const HINT_BUTTON = 245;

/** A family with thirteen dirty garments and hardly a washing machine: everybody and everything has to wash one. */
export class lv327_11_LevelCtrl extends DialogCtrl {
  dirtyClothes!: Node;
  door!: Node;
  windowNode!: Node;
  bathroomDoor!: Node;
  hammer!: Node;
  cat!: Node;
  wall!: Node;
  manInWall!: Node;
  deliveryMan!: Node;
  outside!: Node;
  toilet!: Node;
  manInShower!: Node;
  airConditioner!: Node;
  fishTank!: Node;
  washingMachine!: Node;
  child!: Node;
  female!: Node;
  male!: Node;
  kettle!: Node;
  mopBucket!: Node;
  /** The garments as they come back to the line, in the order of the dirty ones. */
  cleanClothes!: Node;
  /** All speak from one bubble; it goes to whoever has washed. */
  bubble!: Node;
  /** What the scene becomes once all is clean: the cat hangs on the line too. */
  party!: Node;
  hungCat!: Node;

  private dragSys!: DragSys;
  private _washedCount = 0;
  /** Who has not been given anything yet; where two overlap, the first gets it. */
  private triggerDirtyNodes: readonly Node[] = [];
  /** What each of them washes: its place on the line. */
  private readonly given = new Map<Node, number>();

  protected override onLoad(): void {
    super.onLoad();
    this.triggerDirtyNodes = (Object.keys(remarks) as Washer[]).map((name) => this[name]);
    this.dragSys = this.node.getComponent(DragSys) as DragSys;
    for (const item of [...this.dirtyClothes.children, this.hammer, this.cat]) this.dragSys.registerDragNode(item);
    for (const opener of [this.door, this.windowNode, this.bathroomDoor]) clickdragitemEvent(this, opener, () => onClickOpen(opener, '327_11_open'));
    this.node.on(DragSys.EventType.DRAG_NODE_START, (_item: Node, image: Node) => tween(image).set({ scale: 1 }).to(0.1, { scale: 0.9 }).start());
    this.node.on(DragSys.EventType.DRAG_NODE_END, this.onDragDirtyClothes, this);
  }

  protected override start(): void {
    this.gudiemove();
  }

  private async onDragDirtyClothes(item: Node, image: Node, { location }: Touch): Promise<void> {
    // With the finger still over its old place, a thing was just put back, unless it touches somebody.
    const isHome = item.holds(location);
    const dropped = this.dragSys.dropped(item, image);
    const isTaken = this.takes(item, dropped);
    if (!isTaken && !isHome) {
      void AudioManager.playEffect('lv_106_err');
      if (item === this.cat) void AudioManager.playEffect('327_11_cat');
      if (this.dirtyClothes.children.includes(item)) this.explain(dropped);
      await swing(dropped, refusal);
    }
    item.active = !isTaken;
    dropped.destroy();
  }

  /** Whether something happens with what was dropped there. */
  private takes(item: Node, dropped: Node): boolean {
    const isOn = (place: Node) => place.activeInTree && place.holds(dropped.toStage());
    if (item === this.hammer) {
      if (!isOn(this.wall)) return false;
      onClickOpen(this.wall, '327_11_smash');
    } else if (item === this.cat) {
      if (!isOn(this.mopBucket) || this.triggerDirtyNodes.includes(this.mopBucket)) return false;
      void AudioManager.playEffect('327_11_cat');
      void this.mop();
    } else {
      const place = this.triggerDirtyNodes.find(isOn);
      if (!place) return false;
      this.triggerDirtyNodes = this.triggerDirtyNodes.filter((other) => other !== place);
      this.given.set(place, item.index);
      (place.get('laundry').getComponent(Sprite) as Sprite).picture = (item.getComponent(Sprite) as Sprite).picture;
      // A bucket washes nothing as long as nobody mops.
      if (place === this.mopBucket) void playanim(place, 'putClothes');
      else void this.onTriggerWashClothe(place);
    }
    return true;
  }

  /** Says why nothing happened: somebody has washed already, or is still behind something closed. */
  private explain(garment: Node): void {
    if (this.speaks) return;
    const isAt = (place: Node) => place.activeInTree && place.holds(garment.toStage());
    const washer = [...this.given.keys()].find(isAt);
    const opener = (Object.keys(closed) as (keyof typeof closed)[]).find((name) => isAt(this[name]));
    if (washer) void this.speak(washer, taken);
    else if (opener) void this.speak(this[opener], closed[opener]);
  }

  /** The cat is the mop, and will never be the same again. */
  private async mop(): Promise<void> {
    await this.onTriggerWashClothe(this.mopBucket, () => {
      this.dragSys.unregisterDragNode(this.cat);
      this.shownode(this.cat.get('looks'), 1);
      this.cat.active = true;
    });
  }

  private async onTriggerWashClothe(place: Node, washed?: () => void): Promise<void> {
    void AudioManager.playEffect('327_11_wash');
    await playanim(place, 'wash');
    washed?.();
    void AudioManager.playEffect('lv316_successS');
    this._washedCount++;
    void jellyCurveanim(this.cleanClothes.child(this.given.get(place) as number));
    const isLast = this._washedCount === this.cleanClothes.children.length;
    if (isLast) this.celebrate();
    await this.speak(place);
    void playanim(place, 'idle');
    if (!isLast) return;
    await this.wait(1);
    this.onGameSucc();
  }

  /** Everybody hops, while what is left of the washing hangs up to dry. */
  private celebrate(): void {
    this.party.active = true;
    this.cat.active = false;
    (Object.keys(remarks) as Washer[]).forEach((name, i) => {
      this.node.after(i * 0.08, () => void jellyCurveanim(this[name]));
    });
  }

  private speak(place: Node, words: DialogLine = remarks[place.name as Washer]): Promise<void> {
    const speaker = place !== this.mopBucket ? place : this.party.active ? this.hungCat : this.cat;
    const { x, y } = (this.bubble.parent as Node).pointOf(speaker, { x: 0, y: speaker.height * (1 - speaker.anchorY) - 10 });
    bringBubble(this.bubble, { x, y: Math.min(BUBBLE_TOP, y) }, y > HIGH ? HINT_BUTTON : undefined);
    return this.playDialogs(words);
  }
}

/** Whoever is behind it shows. */
function onClickOpen(opener: Node, sound: string): void {
  void AudioManager.playEffect(sound);
  for (const child of opener.children) child.active = true;
  void playanim(opener, 'open');
}

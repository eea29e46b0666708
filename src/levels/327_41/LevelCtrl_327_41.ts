import { contains, gameEvents, type Node, type ScrollView, TOUCH_END, type Touch, tween, write } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { bringBubble } from '../toolkit/bubbles';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { jellyCurveanim, Nodefadeanim, swing, type Turns } from '../toolkit/motion';
import { slimLines } from './lines';

/** So many can be reached from the start; the others hide. */
const IN_VIEW = 7;

/** Units from the middle of the screen in which a bubble's tail may end. */
const SEEN = 320;

const no: Turns = [-5, 5, -5, 5, 0].map((angle) => [0.1, angle]);

/** A household of ten that has eaten too well, in a room to pan through, and one dumbbell. */
export class LevelCtrl_327_41 extends DialogCtrl {
  scrollView!: ScrollView;
  guide!: Node;
  dumbbell!: Node;
  /** Ten of them in the order of their lines, each "fat" at first and then "thin", with the "loss" between. */
  figures!: readonly Node[];
  /** For each of them a bubble, in a layer that is over his head until he speaks. */
  bubbles!: Node;
  /** Hides the beggar. */
  icoBox!: Node;
  /** Hides the grandfather. */
  toilet!: Node;
  /** Hides the neighbour. */
  plat!: Node;
  /** All ten of them, thin. */
  photo!: Node;
  /** Makes everybody fat again when time runs out. */
  takeaway!: Node;

  private dragSys!: DragSys;
  private readonly open: Node[] = [];
  private readonly slimmed = new Set<Node>();

  protected override onLoad(): void | Promise<void> {
    this.dragSys = this.node.getComponent(DragSys) as DragSys;
    return super.onLoad();
  }

  protected override start(): void {
    this.open.push(...this.figures.slice(0, IN_VIEW));
    const [oldman, beggar, neighbor] = this.figures.slice(IN_VIEW) as [Node, Node, Node];
    this.icoBox.once(TOUCH_END, () => this.openDoor(this.icoBox, '300_ef_open_cabinet', beggar));
    this.toilet.once(TOUCH_END, () => this.openDoor(this.toilet, '300_ef_door_open_lock', oldman));
    this.plat.once(TOUCH_END, () => void this.pushAside(neighbor));

    const pans = (may: boolean) => () => {
      this.scrollView.enabled = may;
    };
    this.node.on(DragSys.EventType.DRAG_NODE_START, () => void AudioManager.playEffect('300_ef_release'));
    this.node.on(DragSys.EventType.DRAG_NODE_START, pans(false));
    this.node.on(DragSys.EventType.DRAG_NODE_END, pans(true));
    this.node.on(DragSys.EventType.DRAG_NODE_CANCEL, pans(true));
    this.dumbbell.on(DragSys.EventType.DRAG_NODE_END, this.onDrop, this);
  }

  /** The finger points into the room, so it moves with it. */
  protected override update(): void {
    this.guide.x = this.scrollView.content.x;
  }

  private openDoor(place: Node, sound: string, inside: Node): void {
    void AudioManager.playEffect(sound);
    place.get('close').active = false;
    place.get('open').active = true;
    this.open.push(inside);
  }

  private async pushAside(neighbor: Node): Promise<void> {
    void AudioManager.playEffect('300_ef_open_cabinet');
    this.plat.get('fingers').active = false;
    await tween(this.plat).by(0.5, { x: -100, y: 100 }, { easing: 'quadOut' }).run();
    neighbor.active = true;
    this.open.push(neighbor);
  }

  private async onDrop(dumbbell: Node, image: Node, touch: Touch): Promise<void> {
    const places = [touch.location, image.toStage()];
    const figure = this.open.find((each) => !this.slimmed.has(each) && places.some((place) => contains(each.stageBox(), place)));
    if (figure) return this.slim(figure);
    const refused = this.dragSys.dropped(dumbbell, image);
    void AudioManager.playEffect('lv_106_err');
    await swing(refused, no);
    refused.destroy();
    dumbbell.active = true;
  }

  private async slim(figure: Node): Promise<void> {
    this.guide.active = false;
    void AudioManager.playEffect('300_ef_findS_2');
    this.slimmed.add(figure);
    const remaining = this.figures.length - this.slimmed.size;
    write(this.dumbbell.get('lbl'), `x${remaining}`);
    this.dumbbell.active = remaining > 0;
    void turn(figure, 'thin');
    void Nodefadeanim(figure.get('loss'), false, { x: 0, y: -130, keepPos: true, seconds: 1.5 });
    const number = this.figures.indexOf(figure);
    this.keepInSight(this.bubbles.child(number));
    // An older bubble could cover somebody who is still fat.
    gameEvents.emit(DialogSys.EventType.HIDE_ALL_DIALOG);
    await this.playDialogs(slimLines[number]!);
    if (remaining === 0) await this.finish();
  }

  /** Moves a bubble that would be over its figure, which may stand at the edge, onto the screen. */
  private keepInSight(layer: Node): void {
    const { x } = this.scrollView.content;
    const onScreen = Math.max(-SEEN, Math.min(SEEN, layer.x + x));
    layer.x = -x;
    const bubble = layer.child(0);
    bringBubble(bubble, { x: onScreen, y: 0 }, undefined, onScreen - bubble.anchorX * bubble.width);
  }

  private async finish(): Promise<void> {
    void AudioManager.playEffect('327_41_photo');
    this.photo.active = true;
    await tween(this.photo).set({ scale: 0.3, angle: -20 }).to(0.4, { scale: 1, angle: -3 }, { easing: 'backOut' }).run();
    await this.wait(1.5);
    this.onGameSucc();
  }

  protected override onLost(): void {
    this.guide.active = false;
    this.dumbbell.active = false;
    // The dumbbell may just have been refused: its copy still shakes there.
    if (this.dragSys.dragLayer) this.dragSys.dragLayer.active = false;
    this.takeaway.active = true;
    for (const figure of this.slimmed) void turn(figure, 'fat');
  }
}

function turn(figure: Node, shape: 'fat' | 'thin'): Promise<void> {
  figure.get(shape === 'fat' ? 'thin' : 'fat').active = false;
  return jellyCurveanim(figure.get(shape));
}

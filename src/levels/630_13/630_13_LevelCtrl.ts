import { Clips, distance, type Node, type Picture, Sprite, stopTweens, TOUCH_START, type Touch, tween } from '../../engine';
import { never } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { IN_HAND } from '../toolkit/dialogue/DragCom';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { breaction, Nodefillanim, playanim } from '../toolkit/motion';
import { closingLine, openingLine, type StudentKey, seatedLines, takenLine } from './lines';

/** Where each student belongs: the name of a desk and of its zone. */
export const seatTable: Readonly<Record<StudentKey, string>> = {
  jingxiaqu: '1',
  toumingqu: '2',
  bisuqu: '3',
  xiuxiqu: '4',
  xuesuqu: '5',
  koushuiqu: '6',
  meicunzai: '7',
  fengjingqu: '8',
  jaioliuqu: '9',
  xuebaqu: '10',
};

/** So far from the middle the class's bubble still fits into the scene. */
const BUBBLE_EDGE = 236;

/** Ten students at the wrong desks. Whoever is dragged to a desk changes places with the one who sits there. */
export class LevelCtrl_630_13 extends DialogCtrl {
  /** How the hot one looks in the right place. */
  cooled!: Picture;
  /** Models of the students, named by their keys. The first sits down at the first desk, and so on. */
  chars!: Node;
  /** "1" to "10": each has a "position" for one student, and a "table" that lights up under the right one. */
  desks!: Node;
  /** Zones of the same names: a drop there reaches that desk. */
  positions!: Node;
  teacher!: Node;
  /** Comes over her when the class runs out of time. */
  rage!: Node;
  /** The door when it is closed. */
  door!: Node;
  guide!: Node;
  /** The class shares one bubble; it goes to whoever speaks. */
  classBubble!: Node;

  private _dragSys!: DragSys;
  /** Zones of the desks at which the right student sits. */
  private readonly _matchedPos: Node[] = [];

  protected override onLoad(): void {
    super.onLoad();
    this.guide.active = false;
    this._dragSys = this.node.getComponent(DragSys) as DragSys;
    breaction(this.teacher);
    this._initChars();
  }

  private _initChars(): void {
    this.chars.children.forEach((model, i) => {
      const student = model.clone();
      this.desks.child(i).get('position').addChild(student);
      breaction(student);
      this._initialiseCharsEvent(student);
    });
  }

  private _initialiseCharsEvent(student: Node): void {
    this._dragSys.registerDragNode(student);
    student.on(DragSys.EventType.DRAG_NODE_START, this._onDragRoleStart, this);
    student.on(DragSys.EventType.DRAG_NODE_END, this._onDragRoleEnd, this);
  }

  protected override async start(): Promise<void> {
    this._dragSys.active = false;
    await this.playDialogs(openingLine);
    this.guide.active = true;
    this._dragSys.active = true;
  }

  private _onDragRoleStart(student: Node, image: Node, touch: Touch): void {
    // On a mirrored seat a student looks the other way, and so does the image.
    image.scaleX = student.scaleX * (student.parent as Node).scaleX * IN_HAND;
    image.position = (image.parent as Node).fromStage(touch.location);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private async _onDragRoleEnd(student: Node, image: Node): Promise<void> {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    const zone = this.zoneUnder(image);
    if (!zone || this._matchedPos.includes(zone)) {
      never(student);
      if (zone) await this.speak(this.sitterAt(zone), takenLine);
      return;
    }
    this.guide.active = false;
    const other = this.sitterAt(zone);
    const seat = other.parent as Node;
    const from = student.parent as Node;
    from.addChild(other);
    seat.addChild(student);
    const moved = [...new Set([student, other])];
    const seated = moved.filter((each) => seatTable[each.name as StudentKey] === deskOf(each).name);
    for (const each of moved) {
      if (seated.includes(each)) this.settle(each);
      else wonder(each);
    }
    const done = this._matchedPos.length === this.desks.children.length;
    for (const each of seated) await this.speak(each, seatedLines[each.name as StudentKey]);
    if (done) await this.finish();
  }

  private sitterAt({ name }: Node): Node {
    return this.desks.get(name).get('position').child(0);
  }

  /** The nearest of the zones that a student was dropped on. */
  private zoneUnder(image: Node): Node | undefined {
    const at = image.toStage();
    return this.positions.children.filter((zone) => zone.holds(at)).sort((a, b) => distance(a.toStage(), at) - distance(b.toStage(), at))[0];
  }

  /** The right student sits at a desk, for good. */
  private settle(student: Node): void {
    const desk = deskOf(student);
    this._dragSys.unregisterDragNode(student);
    student.on(TOUCH_START, () => never(student), this);
    this._matchedPos.push(this.positions.get(desk.name));
    void Nodefillanim(desk.get('table/complete'));
    const sprite = student.getComponent(Sprite);
    if (sprite && student.name === 'bisuqu') sprite.picture = this.cooled;
    // Some cannot sit still even there.
    student.getComponent(Clips)?.play();
  }

  private speak(student: Node, line: DialogLine): Promise<void> {
    const { x, y } = (this.classBubble.parent as Node).pointOf(student, { x: 0, y: 0.4 * student.height });
    this.classBubble.position = { x: Math.min(BUBBLE_EDGE, Math.max(-BUBBLE_EDGE, x)), y };
    return this.playDialogs(line);
  }

  protected override onLost(): void {
    this.guide.active = false;
    this.rage.active = true;
  }

  private async finish(): Promise<void> {
    void playanim(this.teacher);
    await this.wait(1);
    await this.playDialogs(closingLine);
    tween(this.teacher).to(1, { opacity: 0 }).start();
    tween(this.door).to(1, { opacity: 255 }).start();
    await this.wait(1);
    this.onGameSucc();
  }
}

const deskOf = (student: Node): Node => student.parent?.parent as Node;

/** This is not their seat. */
function wonder(student: Node): void {
  const doubt = student.get('doubt');
  stopTweens(doubt);
  tween(doubt).set({ opacity: 255, scale: 0 }).to(0.2, { scale: 1.2 }).to(0.1, { scale: 1 }).wait(0.7).to(0.3, { opacity: 0 }).start();
}

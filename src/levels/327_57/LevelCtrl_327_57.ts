import { type Node, overlaps, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { areaOf } from '../toolkit/drag';
import { _jellyCurve, jellyCurveanim, Nodefadeanim, playanim, showOnly, swing, type Turns } from '../toolkit/motion';
import { touched } from '../toolkit/taps';
import { closingLines, type ItemId, itemLines, notMeLine, openingLine, shoesLine } from './lines';

const REFUSED: Turns = [10, -10, 5, -5, 0].map((angle) => [0.1, angle]);

/** A maid who may cook nothing but greens serves what she likes: eight odd dishes, and no shoes. */
export class LevelCtrl_327_57 extends DialogCtrl {
  // What can be dragged; the nodes are named like this too.
  iceCream!: Node;
  lemon!: Node;
  bitterMelon!: Node;
  salt!: Node;
  stinkyTofu!: Node;
  sugar!: Node;
  chili!: Node;
  dietPill!: Node;
  shoes!: Node;

  /** The open fridge, transparent until it is tapped. */
  fridgeDoor!: Node;
  /** Hides the sugar. */
  cabinetDoor!: Node;
  /** What the things are called, under their names. */
  captions!: Node;
  /** Its children are the plates. */
  table!: Node;
  /** A dish for each food, named like it. */
  foods!: Node;
  /** What comes down again of the dinner. */
  mess!: Node;
  /** The girlfriend, the maid and the young master. */
  nana!: Node;
  wangMa!: Node;
  luShao!: Node;

  private dragSys!: DragSys;
  /** The plates that are served. */
  private readonly cplFoods = new Set<Node>();

  protected override onLoad(): void {
    super.onLoad();
    this.dragSys = this.node.getComponent(DragSys) as DragSys;
    this.node.on(DragSys.EventType.DRAG_NODE_START, this.onDragStart, this);
  }

  protected override start(): void {
    void this.playDialogs(openingLine);
    for (const item of [this.lemon, this.bitterMelon, this.salt, this.stinkyTofu, this.dietPill, this.chili, this.shoes]) this.registerDragEnd(item);
    void touched(this.fridgeDoor).then(() => {
      void AudioManager.playEffect('300_ef_open_cabinet');
      this.fridgeDoor.opacity = 255;
      this.iceCream.active = true;
      this.captions.get('iceCream').active = true;
      this.registerDragEnd(this.iceCream);
    });
    void touched(this.cabinetDoor).then(() => {
      void AudioManager.playEffect('300_ef_open_cabinet');
      this.cabinetDoor.opacity = 0;
      this.registerDragEnd(this.sugar);
    });
  }

  private registerDragEnd(item: Node): void {
    this.dragSys.registerDragNode(item);
    item.on(DragSys.EventType.DRAG_NODE_END, this.onDragEnd, this);
  }

  private onDragStart(item: Node): void {
    void AudioManager.playEffect('300_ef_release');
    if (item === this.shoes) void this.playDialogs(shoesLine);
  }

  private async onDragEnd(item: Node, image: Node): Promise<void> {
    const box = image.stageBox();
    const plate = this.table.children.find((each) => !this.cplFoods.has(each) && overlaps(box, areaOf(each)));
    if (plate) {
      // A pair of shoes stays to be seen.
      if (item === this.shoes) void jellyCurveanim(this.dragSys.dropped(item, image));
      item.active = false;
      void Nodefadeanim(this.captions.get(item.name), false);
      await this.completeItem(item.name as ItemId, plate);
      return;
    }
    void AudioManager.playEffect('300_ef_error');
    if (overlaps(box, areaOf(this.nana))) void this.playDialogs(notMeLine);
    const refused = this.dragSys.dropped(item, image);
    await swing(refused, REFUSED);
    refused.destroy();
    item.active = true;
  }

  private async completeItem(id: ItemId, plate: Node): Promise<void> {
    if (id === 'shoes') return this.fail();
    void AudioManager.playEffect('300_ef_findS_2');
    this.cplFoods.add(plate);
    const done = this.cplFoods.size === this.table.children.length;
    this.dishUp(this.foods.get(id), plate);
    const [tastes, sly] = [this.nana.get('tastes'), this.wangMa.get('sly')];
    showOnly(tastes, id);
    sly.active = true;
    await this.playDialogs(itemLines[id]);
    // Shoes have come to the table meanwhile.
    if (!this.dragSys.active) return;
    showOnly(tastes);
    sly.active = false;
    if (done) await this.success();
  }

  private dishUp(dish: Node, plate: Node): void {
    for (const child of plate.children) child.active = false;
    plate.addChild(dish);
    dish.position = { x: 0, y: 0 };
    dish.active = true;
    tween(dish).set({ scale: 1 }).to(0.5, { scale: 1.2 }, { easing: _jellyCurve }).start();
  }

  private async success(): Promise<void> {
    this.nana.get('angry').active = true;
    await this.playDialogs(closingLines.nana);
    await playanim(this.luShao, 'stand');
    await this.playDialogs(closingLines.luShao);
    void playanim(this.luShao, 'kick');
    await this.wait(0.1);
    await tween(this.table).by(0.5, { x: -80, y: 800, opacity: -255 }).run();
    this.mess.active = true;
    this.wangMa.get('laugh').active = true;
    await this.playDialogs(closingLines.wangMa);
    this.onGameSucc();
  }

  private async fail(): Promise<void> {
    // Nothing that is served now can save her.
    this.dragSys.active = false;
    showOnly(this.nana.get('tastes'), 'dietPill');
    void AudioManager.playEffect('300_ef_error');
    await playanim(this.luShao, 'stand');
    await this.playDialogs(itemLines.shoes);
    this.wangMa.get('cry').active = true;
    this.onGameFail();
  }

  /** Whoever waits too long for dinner gets angry, too. */
  protected override onLost(): void {
    this.nana.get('angry').active = true;
    this.wangMa.get('cry').active = true;
  }
}

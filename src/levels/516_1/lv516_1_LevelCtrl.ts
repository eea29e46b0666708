import { type Node, TOUCH_END, tween } from '../../engine';
import { errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, Nodefadeanim } from '../toolkit/motion';
import { become, type TokenItem, tokenItems, tokens } from '../toolkit/tokens';

/** Those who cannot be asked before something is tapped. */
const [UNCLE, NEIGHBOUR, SISTER] = [7, 8, 9];
/** Who should not get a baby. */
const [DRUNK, STRANGER] = [10, 11];

const [TIRED, UPSET, FREE, FAINTED] = [0, 1, 2, 3];

/** Ten babies scream, and the whole family has to take one each. */
export class lv516_1_LevelCtrl extends LevelCtrl {
  /** The babies. */
  target!: Node;
  breatheItems!: Node[];
  /** Door, water jar, quilt, folding screen and wardrobe. */
  speciaItems!: Node[];
  mother!: Node;
  /** What the helpers shed in the end. */
  tears!: Node;
  howl!: Node;

  private Items: readonly TokenItem[] = [];
  /** Babies that are looked after. */
  private plan = 0;

  protected override start(): void {
    this.Items = tokenItems(this);
    tokens(this, this.target, {
      items: this.Items,
      grow: 0.9,
      takenSound: null,
      take: (item) => this.onItemEvent(item),
      miss: (hand) => this.refuse(hand),
    });
    for (const figure of this.breatheItems) breaction(figure, 1.01);
    // Nobody has ever looked for anything in the water jar.
    const opened = [this.openDoor, null, this.liftQuilt, this.foldScreen, this.openWardrobe];
    this.speciaItems.forEach((thing, i) => {
      thing.once(TOUCH_END, () => void opened[i]?.call(this, thing));
    });
    tween(this.target).to(0.5, { angle: 1 }).to(1, { angle: -1 }).forever().start();
    this.gudiemove();
  }

  private unlock(id: number): void {
    const item = this.Items[id];
    if (item) item.interactable = true;
  }

  private async appear(id: number): Promise<void> {
    const item = this.Items[id];
    if (item) await Nodefadeanim(item.node, true, { x: 0, y: 10 });
    this.unlock(id);
  }

  private async openDoor(door: Node): Promise<void> {
    this.playsound('lv516_1_door');
    await tween(door).to(0.5, { scaleX: 0 }).run();
    this.unlock(NEIGHBOUR);
  }

  private async liftQuilt(quilt: Node): Promise<void> {
    this.playsound('lv516_1_gz');
    await Nodefadeanim(quilt, false, { x: 0, y: 50 }, true);
    await this.appear(SISTER);
  }

  private async foldScreen(screen: Node): Promise<void> {
    this.playsound('lv516_1_bz');
    this.shownode(screen, 1);
    await this.appear(UNCLE);
  }

  private openWardrobe(wardrobe: Node): void {
    this.playsound('lv516_1_gz');
    this.shownode(wardrobe, 1);
    this.unlock(STRANGER);
  }

  private onItemEvent(item: TokenItem): void {
    void become(item);
    if (item.id === DRUNK || item.id === STRANGER) void this.regret(item);
    else {
      this.showDialog(item.id);
      this.CheckSuccess();
    }
  }

  private async regret({ id, node }: TokenItem): Promise<void> {
    this.isCanCtrl = false;
    this.feel(UPSET);
    await this.playDialog(id);
    if (id === STRANGER) await tween(node).by(0.5, { x: -50, opacity: -255 }).run();
    this.onGameFail();
  }

  private CheckSuccess(): void {
    this.plan++;
    if (this.plan < 10) return;
    this.feel(FREE);
    this.tears.active = true;
    this.scheduleOnce(this.onGameSucc, 3);
  }

  private async refuse(hand: Node): Promise<void> {
    if (this.plan < 10) this.feel(UPSET);
    this.howl.active = true;
    this.scheduleOnce(this.calmDown, 1.5);
    await errAnim(this, hand, { cuts: true });
  }

  private calmDown(): void {
    this.howl.active = false;
    if (this.isCanCtrl && this.plan < 10) this.feel(TIRED);
  }

  private feel(mood: number): void {
    this.shownode(this.mother, mood);
  }

  protected override onLost(): void {
    this.unschedule(this.calmDown);
    this.tears.active = false;
    this.gudie.active = false;
    this.howl.active = true;
    this.feel(FAINTED);
  }
}

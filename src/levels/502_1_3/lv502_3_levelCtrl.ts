import { type Label, Node, type Picture, Sprite, TOUCH_CANCEL, TOUCH_END, tween } from '../../engine';
import { hop } from '../../script/common/signs';
import { AssetManager } from '../../script/manager/AssetManager';
import { AudioManager } from '../../script/manager/AudioManager';
import { bringBubble, Words } from '../toolkit/bubbles';
import { partOf } from '../toolkit/drag';
import { flyToSlot } from '../toolkit/finding';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { jellyCurveanim } from '../toolkit/motion';
import { lines } from './lines';

/** The duck that reads the news, and introduces itself. */
const ANCHOR = 4;
/** How far from the middle a duck has left the scene. */
const GONE = 404;
const [WAITING, PLEASED, CAUGHT] = [0, 1, 2];

/** Ten ducks hide in the attic, and the cat has laid the table for them. */
export class lv502_3_levelCtrl extends LevelCtrl {
  /** The ducks. */
  findPoint!: Node[];
  /** Which of them are still out of reach. */
  isclick!: boolean[];
  /** What has to be moved for the last three ducks: the curtain, the lid, the wardrobe. */
  interactions!: Node[];
  /** The seats at the table, one for each duck. */
  iconsNode!: Node;
  markLayer!: Node;
  markSpriteFrame!: Picture;
  num!: Label;
  /** Tells how to see the rest of the attic. */
  yd!: Node;
  /** The cat's moods, and what is for dinner: before and after it has met its guests. */
  host!: Node;
  menu!: Node;
  /** No ducks, but they like to be tapped. */
  toys!: Node[];
  /** Of those, what could be taken for a duck. */
  chick!: Node;
  postcard!: Node;
  private findcount = 0;
  private readonly marks = new Map<Node, Node>();

  protected override onLoad(): void {
    super.onLoad();
    this.yd.active = false;
    this.findPoint.forEach((duck, i) => {
      const find = () => {
        if (this.isclick[i]) return;
        duck.off(TOUCH_END, find);
        void this.findIcon(duck, i);
      };
      duck.on(TOUCH_END, find);
    });
    for (const toy of this.toys) toy.on(TOUCH_END, () => void jellyCurveanim(toy));
    this.chick.on(TOUCH_END, () => this.showDialog(lines.noChicken));
    this.postcard.on(TOUCH_END, () => this.showDialog(lines.noPortrait));
    this.addevent();
    this.node.opacity = 0;
    void AssetManager.loadSoundEffect_fileDir('AudioClip/lv_502/3', () => {
      if (!this.node.destroyed) this.welcome();
    });
  }

  /** Ducks may still be on their way as they are found, and the attic moves while one of them speaks. */
  protected override update(): void {
    for (const [mark, duck] of this.marks) mark.position = this.markLayer.pointOf(duck);
    this.followAnchor();
  }

  /** The anchor's bubble moves with it, and closes once it is out of sight. */
  private followAnchor(): void {
    const bubble = this.dialogs.child(lines.onAir.id);
    if (!bubble.active) return;
    const { x } = this.dialogs.pointOf(this.findPoint[ANCHOR] as Node);
    if (Math.abs(x) > GONE) {
      this.closeDialog();
      return;
    }
    const words = bubble.getComponentInChildren(Words) as Words;
    const drawn = words.tail;
    bringBubble(bubble, { x, y: bubble.y });
    // The bubble is drawn anew for each place of its tail: rounding keeps these few.
    words.tail = Math.round(words.tail * 12) / 12;
    if (words.tail !== drawn) words.text = lines.onAir.Text;
  }

  private welcome(): void {
    this.node.opacity = 255;
    this.showDialog(lines.invites);
    Object.assign(this.yd, { active: true, opacity: 0 });
    this.scheduleOnce(() => {
      this.yd.opacity = 255;
    }, 3);
    for (const end of [TOUCH_END, TOUCH_CANCEL])
      this.node.on(end, () => {
        this.yd.active = false;
      });
  }

  private addevent(): void {
    const [curtain, lid, wardrobe] = this.interactions as [Node, Node, Node];
    const [, rising, slipping] = this.findPoint.slice(-3) as [Node, Node, Node];
    this.uncover(curtain, 7, 'lv502_3_1', async () => {
      await tween(curtain).by(0.5, { x: -100 }).to(0.5, { opacity: 0 }).run();
      curtain.active = false;
    });
    this.uncover(lid, 8, 'lv502_3_2', async () => {
      await tween(lid).by(0.5, { y: 100, opacity: -255 }).run();
      lid.active = false;
      rising.active = true;
      tween(rising).by(0.5, { y: 46 }).start();
    });
    this.uncover(wardrobe, 9, 'lv502_3_3', () => {
      wardrobe.child(0).active = true;
      Object.assign(slipping, { active: true, opacity: 0 });
      tween(slipping).by(0.5, { x: -43, opacity: 255 }).start();
    });
  }

  /** A tap opens the thing. A drag moves the attic, and only makes the thing hop. */
  private uncover(thing: Node, duck: number, sound: string, open: () => unknown): void {
    const area = partOf(thing, 'TouchNode');
    const stir = () => hop(thing, AudioManager.audioName.BUTTON);
    const uncover = () => {
      area.off(TOUCH_END, uncover);
      area.off(TOUCH_CANCEL, stir);
      this.isclick[duck] = false;
      void AudioManager.playEffect1(sound);
      void open();
    };
    area.on(TOUCH_END, uncover);
    area.on(TOUCH_CANCEL, stir);
  }

  private async findIcon(duck: Node, id: number): Promise<void> {
    this.doMark(duck);
    this.findcount++;
    this.num.text = `${this.findcount}/${this.findPoint.length}`;
    if (id === ANCHOR) this.showDialog(lines.onAir);
    else void AudioManager.playEffect1('lv502_3_5');
    this.shownode(this.host, PLEASED);
    await flyToSlot(this.iconsNode.child(id), duck, { easing: 'cubicInOut' });
    if (this.findcount < this.findPoint.length) this.shownode(this.host, WAITING);
    else await this.dinner();
  }

  private doMark(duck: Node): void {
    const mark = new Node('mark');
    const ring = mark.addComponent(new Sprite());
    ring.picture = this.markSpriteFrame;
    ring.fill = 'radial';
    ring.fillRange = 0;
    this.markLayer.addChild(mark);
    this.marks.set(mark, duck);
    mark.width = mark.height = Math.min(duck.width, duck.height);
    tween(ring).to(0.6, { fillRange: 1 }, { easing: 'quadIn' }).start();
  }

  /** Ten guests look at the cat, and the cat looks at the menu. */
  private async dinner(): Promise<void> {
    this.shownode(this.host, CAUGHT);
    this.shownode(this.menu, 1);
    for (const seat of this.iconsNode.children) void jellyCurveanim(seat);
    await this.wait(1);
    this.onGameSucc();
  }
}

import { type Clips, type Label, type Node, TOUCH_CANCEL, TOUCH_END, TOUCH_START, type Touch, tween } from '../../engine';
import { CLOSEGUIDE, LevelCtrl } from '../toolkit/LevelCtrl';
import { jellyCurveanim, Nodefadeanim } from '../toolkit/motion';

/** Twelve things in the room that cannot be. A touch marks the one beneath it. */
export class lv650_LevelCtrl extends LevelCtrl {
  /** The marks, each over its oddity and invisible until it is found. */
  itemList!: Node[];
  /** The things beneath them, in the same order. */
  oddities!: Node[];
  guide!: Node;
  showResult!: Label;
  /** Sleeps through it all: "peek" answers a wrong touch, "wake" ends the dream. */
  sleeper!: Clips;
  /** Rises when time is up, and what floats on it. */
  flood!: Node;
  floating!: Node[];
  private gameStep = 0;

  protected override onLoad(): void {
    super.onLoad();
    this.guide.active = true;
  }

  protected override start(): void {
    this.node.once(TOUCH_START, () => {
      this.guide.active = false;
    });
    this.node.on(TOUCH_START, (touch: Touch) => {
      if (touch.target === this.node && this.gameStep < 12 && !this.decided) this.sleeper.play('peek');
    });
    for (const item of this.itemList) this.listen(item);
  }

  /** The first touch counts, also one that slides off. */
  private listen(item: Node): void {
    const find = () => {
      item.off(TOUCH_END, find);
      item.off(TOUCH_CANCEL, find);
      void this.gameStepSucc(item);
    };
    item.once(TOUCH_START, () => this.playsound('lv650_click'));
    item.once(TOUCH_END, find);
    item.once(TOUCH_CANCEL, find);
  }

  private async gameStepSucc(item: Node): Promise<void> {
    void Nodefadeanim(item);
    void jellyCurveanim(this.oddities[this.itemList.indexOf(item)] as Node);
    this.gameStep++;
    this.showResult.text = `${this.gameStep}/12`;
    if (this.gameStep !== 12) return;
    this.sleeper.play('wake');
    this.node.emit(CLOSEGUIDE);
    await this.wait(1);
    this.onGameSucc();
  }

  /** The sea goes on leaking, and he goes on sleeping. */
  protected override onLost(): void {
    this.guide.active = false;
    this.flood.active = true;
    tween(this.flood).by(0.8, { y: 760 }, { easing: 'sineOut' }).start();
    for (const thing of this.floating) tween(thing).wait(0.3).by(0.5, { y: 60 }, { easing: 'sineOut' }).start();
  }
}

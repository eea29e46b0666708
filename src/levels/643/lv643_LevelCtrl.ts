/*
 * Runs a search game: the player taps bears in a scrolling room until all are found. Some bears
 * get their listener only when a cover is tapped, while others lie in a node that the cover
 * switches on. Every find ends in `brarClick`, which circles the bear, raises the count and, at
 * the last one, starts the ending. Listeners fire once, and the count relies on that, since
 * nothing else stops a bear from being counted twice.
 */
import { type ClipMotion, Clips, type Label, type Node, type ScrollView, Sprite, TOUCH_END, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl, SWITCHGUIDEHINT } from '../toolkit/LevelCtrl';
import { showOnly } from '../toolkit/motion';

/** Twelve little bears in a room that is wider than the screen. */
export class lv643_LevelCtrl extends LevelCtrl {
  /** Holds the room. */
  scrollView!: ScrollView;
  /** How the bears move. */
  bearClip: ClipMotion = { name: 'bearClip', length: 1 };
  /** Circles "redQuan1" to "redQuan12". */
  quanNode!: Node;
  guideNode!: Node;
  countLabel!: Label;
  /** Bears "dz1" to "dz12". */
  dzNodes!: Node[];
  /** Those of them who only answer once their hiding place is open. */
  curtainBear!: Node;
  pillowBear!: Node;
  pottingBear!: Node;
  curtain!: Node;
  potting!: Node;
  drawerCover!: Node;
  drawerNode!: Node;
  guiziMenNode!: Node;
  pillow!: Node;
  guide!: Node;
  /** The girl: asleep, as "found" with all her bears, or as "alone" without them. */
  sleeper!: Node;
  /**
   * Compared with the length of `dzNodes`, so the goal follows the number of bears in the list.
   */
  private selectCount = 0;

  protected override onLoad(): void {
    super.onLoad();
    tween(this.guide.get('shouzhi')).to(0.3, { scale: 1.2 }).to(0.3, { scale: 1 }).forever().start();
    // The counter stays hidden until the first bear is found.
    this.counter.active = false;
    for (const bear of this.dzNodes) {
      const clips = bear.addComponent(new Clips());
      clips.addClip({ ...this.bearClip, loop: true });
      clips.play(this.bearClip.name);
    }
    // These three must not answer while covered, so each is passed to `listen` by its own cover.
    // The bears of the drawer and the wardrobe are listened to from the start.
    const hidden = [this.curtainBear, this.pillowBear, this.pottingBear];
    for (const bear of this.dzNodes) if (!hidden.includes(bear)) this.listen(bear);
    this.addGearClick();
  }

  private get counter(): Node {
    return this.countLabel.node.parent as Node;
  }

  private listen(bear: Node): void {
    bear.once(TOUCH_END, () => this.brarClick(bear), this);
  }

  private addGearClick(): void {
    // Ties a cover to its sound and to what it reveals; being heard once, it can neither repeat
    // its animation nor add a second listener to a bear.
    const cover = (node: Node, clip: string, open: () => void) => {
      node.once(TOUCH_END, () => {
        void AudioManager.playEffect(clip);
        open();
      });
    };
    cover(this.curtain, 'lv643_guizi', () => {
      const cloth = this.curtain.getComponent(Sprite);
      if (cloth) tween(cloth).to(1, { fillStart: 1 }).start();
      this.listen(this.curtainBear);
    });
    cover(this.potting, 'lv643_2_cl', () => {
      // It rises for a full second but has faded out after half of it.
      tween(this.potting)
        .parallel(
          (t) => t.by(1, { y: 110 }),
          (t) => t.to(0.5, { opacity: 0 }),
        )
        .start();
      this.listen(this.pottingBear);
    });
    cover(this.pillow, 'lv643_3_1', () => {
      const aside = this.pillow.get('right');
      tween(this.pillow.get('here')).to(0.5, { opacity: 0 }).start();
      aside.active = true;
      // Must be 0 before the tween, because `by` adds its 255 to the present value.
      aside.opacity = 0;
      tween(aside).by(0.5, { x: 50, y: -30, opacity: 255 }).start();
      this.listen(this.pillowBear);
    });
    // The bear in the drawer already has its listener and only needs its parent switched on.
    cover(this.drawerCover, 'lv643_guizi', () => {
      this.drawerNode.active = true;
    });
    cover(this.guiziMenNode, 'lv643_guizi', () => {
      this.guiziMenNode.get('open').active = true;
      this.guiziMenNode.get('close').active = false;
    });
  }

  private brarClick(bear: Node): void {
    this.node.emit(CLOSEGUIDE);
    this.node.emit(SWITCHGUIDEHINT, true);
    this.guide.active = false;
    this.guideNode.active = false;
    this.counter.active = true;
    void AudioManager.playEffect('lv643_right');
    // Circles are matched by number: "dz4" leads to "redQuan4", so the names on both sides must
    // stay in step.
    const circle = this.quanNode.get(bear.name.replace('dz', 'redQuan'));
    circle.active = true;
    circle.getComponent(Clips)?.play();
    this.selectCount++;
    this.countLabel.text = `${this.selectCount}/${this.dzNodes.length}`;
    if (this.selectCount === this.dzNodes.length) this.gameOver();
  }

  private gameOver(): void {
    this.node.emit(CLOSESETTIME);
    this.toBed();
    // Leaves time for the bears' 0.6 second move to the bed before the win is reported.
    this.scheduleOnce(this.onGameSucc, 1.5);
  }

  /** All who were found dance around the girl's bed. */
  private toBed(): void {
    this.wake('found');
    // The circles are separate nodes and would otherwise stay behind when the bears move.
    this.quanNode.active = false;
    this.dzNodes.forEach((bear, i) => {
      // Bears from the drawer or the wardrobe have other parents; under `content` all seats are
      // measured from one origin.
      this.scrollView.content.addChild(bear);
      // Spreads them evenly over an ellipse around -360, 0. With twelve bears, number 3 gets a
      // quarter turn and sits at -360, 250.
      const turn = (i / this.dzNodes.length) * 2 * Math.PI;
      const seat = { x: -360 + 300 * Math.cos(turn), y: 250 * Math.sin(turn) };
      tween(bear).to(0.6, seat, { easing: 'backOut' }).start();
    });
  }

  /**
   * Also scrolls back to the start, as the last bear may have been found at the far end of the
   * room.
   */
  private wake(mood: string): void {
    showOnly(this.sleeper, mood);
    this.scrollView.scrollTo({ x: 0 }, 0.3);
  }

  protected override onLost(): void {
    this.guide.active = false;
    this.guideNode.active = false;
    this.wake('alone');
  }
}

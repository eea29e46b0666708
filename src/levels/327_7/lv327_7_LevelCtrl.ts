/*
 * Fits the shared dress-up controller to one scene: it supplies the lines, the entrance of the
 * offers, her gestures and two exceptions in how garments appear. The choices are read from
 * selectRecord, and in end the sign of mismatch decides between failing and showing the finished
 * picture.
 */
import { type Node, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { DressUpCtrl } from '../toolkit/families/dressUp/DressUpCtrl';
import type { Side } from '../toolkit/families/dressUp/template';
import { playanim, showOnly } from '../toolkit/motion';
import { talk } from './lines';

/**
 * An index into selectRecord, in the order of the offers in the template: head 0, top 1, bottom 2,
 * hat 3, foot 4.
 */
const TROUSERS = 2;

/** She wants to be photographed, and the ants want the picnic. */
export class lv327_7_LevelCtrl extends DressUpCtrl {
  protected readonly talk = talk;

  protected override onLoad(): void | Promise<void> {
    for (const one of [this.girlFriend, this.player]) tween(one).to(1, { scaleY: 1.01 }).to(1, { scaleY: 1 }).forever().start();
    return super.onLoad();
  }

  protected styleOf(item: string): string {
    // 'top_flora' gives 'flora'. Item names must keep the form part_style, since the cast only
    // quiets the compiler.
    return item.split('_')[1] as string;
  }

  protected override present(): void {
    this.itemBox.opacity = 0;
    tween(this.itemBox).to(0.5, { opacity: 255 }, { easing: 'smoother' }).start();
  }

  protected showSelectAnim(side: Side): void {
    void playanim(this.girlFriend, side);
  }

  protected closeSelectAnim(): void {
    void playanim(this.girlFriend, 'idle');
  }

  protected override sleeves(style: string): void {
    super.sleeves(style);
    // The pointing arms are separate pictures with sleeves of their own, so the style has to be
    // switched on here too, or the sleeve would be missing while she points.
    for (const arm of this.girlFriend.get('hand_c').children) arm.get(style).active = true;
  }

  /** No boots go over those trousers. */
  protected override async dropIn(garment: Node): Promise<void> {
    const { selectRecord } = this;
    // With 'normal' at 2 and 'flora' at 4 the garment is switched off and the usual drop is
    // skipped; other pairs take the base way.
    if (selectRecord[TROUSERS] === 'normal' && selectRecord[4] === 'flora') garment.active = false;
    else await super.dropIn(garment);
  }

  /** Only what has turned out well becomes a picture. */
  protected override async end(): Promise<void> {
    const { endScene, mismatch } = this;
    // Zero counts as a clash too; only a negative value leads on to the picture.
    if (mismatch >= 0) {
      this.feel('sad');
      // The last child is the one named 'lost', so it must stay last in the template.
      this.shownode(this.meanwhile, this.meanwhile.children.length - 1);
      await this.playDialogs(this.verdict);
      this.onGameFail();
      return;
    }
    // The prints are named after the styles, so the style chosen for the head picks one. This
    // happens before the scene becomes active, so the other print is never seen.
    showOnly(endScene, this.selectRecord[0]);
    endScene.active = true;
    // The fade is awaited, so the sound starts only once the picture is fully there.
    await tween(endScene).set({ opacity: 0 }).to(0.5, { opacity: 255 }).run();
    void AudioManager.playEffect('327_7_succ');
    await this.wait(0.5);
    await this.playDialogs(this.verdict);
    await this.wait(1);
    this.onGameSucc();
  }
}

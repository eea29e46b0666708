/*
 * Fits the shared dress-up controller to this level by supplying its talk, the way to read a style
 * from an item name, and the arm movement for a choice.
 */
import { DressUpCtrl } from '../toolkit/families/dressUp/DressUpCtrl';
import type { Side } from '../toolkit/families/dressUp/template';
import { playanim } from '../toolkit/motion';
import { talk } from './lines';

/** She only wants to look. Five choices later his account is empty. */
export class lv327_6_LevelCtrl extends DressUpCtrl {
  protected readonly talk = talk;

  /**
   * top_berry gives berry and dec_02 gives 02. A name without an underscore would give undefined,
   * which the cast hides.
   */
  protected styleOf(item: string): string {
    return item.split('_')[1] as string;
  }

  protected showSelectAnim(side: Side): void {
    // The side doubles as the name of the clip on the hand node. The returned promise is
    // deliberately not awaited, so pointing does not hold up the choice.
    void playanim(this.girlFriend.get('hand'), side);
  }

  protected closeSelectAnim(): void {
    void playanim(this.girlFriend.get('hand'), 'idle');
  }
}

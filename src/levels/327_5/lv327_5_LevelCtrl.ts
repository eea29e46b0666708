import { Clips } from '../../engine';
import { DressUpCtrl } from '../toolkit/families/dressUp/DressUpCtrl';
import type { Side } from '../toolkit/families/dressUp/template';
import { talk } from './lines';

/** Six choices before a mirror, while her boyfriend sleeps and the day goes by. */
export class lv327_5_LevelCtrl extends DressUpCtrl {
  protected readonly talk = talk;

  protected styleOf(item: string): string {
    return item.split('_')[0] as string;
  }

  /** Of the two tops, only that of `outfitA` has sleeves. */
  protected showSelectAnim(side: Side): void {
    const { girlFriend } = this;
    const hand = girlFriend.get('hand');
    const top = girlFriend.get('outfitA/top');
    for (const resting of [top, hand.get('normal')]) resting.get(side).active = false;
    const arm = hand.get(top.active ? 'outfitA' : 'select').get(`${side}_s`);
    arm.active = true;
    arm.getComponent(Clips)?.play();
  }

  protected closeSelectAnim(): void {
    const { girlFriend } = this;
    const show = (path: string, isShown: boolean) => {
      for (const arm of girlFriend.get(path).children) arm.active = isShown;
    };
    show('outfitA/top', true);
    show('hand/normal', true);
    show('hand/select', false);
    show('hand/outfitA', false);
  }
}

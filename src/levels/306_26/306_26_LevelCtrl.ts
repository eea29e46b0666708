import { OutfitCtrl } from '../toolkit/families/outfits/OutfitCtrl';
import { refusals, remarks } from './lines';

/** Three guests who must not outshine the bride. */
export class LevelCtrl_306_26 extends OutfitCtrl {
  protected readonly remarks = remarks;
  protected readonly refusals = refusals;
}

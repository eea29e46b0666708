import { OutfitCtrl } from '../toolkit/families/outfits/OutfitCtrl';
import { refusals, remarks } from './lines';

/** Three animals with three plans, and a fashion show behind the curtain. */
export class LevelCtrl_306_25 extends OutfitCtrl {
  protected readonly remarks = remarks;
  protected readonly refusals = refusals;
}

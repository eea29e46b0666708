/*
 * Sets the placing sound and the result delay for a chart level.
 */
import { ChartCtrl } from '../toolkit/families/charts/ChartCtrl';

export class Level_651_3_4 extends ChartCtrl {
  protected override readonly placingSound = 'lv_651_3_f';
  protected override readonly resultDelay = 2;
}

import { ChartCtrl } from '../toolkit/families/ChartCtrl';

/** Charts whose people speak as they are found. */
export class Level_106 extends ChartCtrl {}

/** Charts that go by without words. */
export class Level_106_4 extends Level_106 {
  protected override readonly resultDelay = 2;
}

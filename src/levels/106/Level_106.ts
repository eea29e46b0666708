import { bringBubble, Words } from '../toolkit/bubbles';
import { ChartCtrl } from '../toolkit/families/charts/ChartCtrl';

/** Charts whose people speak as they are found. */
export class Level_106 extends ChartCtrl {}

/** The eldest hangs at the top, with her children right below: she speaks to the side, where nobody is. */
export class Level_106_2 extends Level_106 {
  protected override onLoad(): void {
    super.onLoad();
    const bubble = this.dialogs.child(0);
    bubble.scaleY = 1;
    Object.assign(bubble.child(0), { scaleY: 1, anchorY: 0 });
    const words = bubble.getComponentInChildren(Words) as Words;
    // As wide as her words, or it would run into the gift at the edge of a short phone.
    words.wrapWidth = 180;
    words.text = '';
    bringBubble(bubble, { x: -60, y: 354 }, -34);
  }
}

/** Charts that go by without words. */
export class Level_106_4 extends Level_106 {
  protected override readonly resultDelay = 2;
}

import { Component, TOUCH_END } from '../../engine';
import { never } from '../../script/common/signs';

/** Something yellow that is no banana: it shakes its head at whoever taps it. */
export class Decoy extends Component {
  protected override onLoad(): void {
    this.node.on(TOUCH_END, () => never(this.node));
  }
}

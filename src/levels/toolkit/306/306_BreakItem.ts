import { Component, TOUCH_START } from '../../../engine';

/** Something that the hammer knocks away. Until then no tap gets through to what lies behind it. */
export class BreakItem_306 extends Component {
  isBreak = false;

  protected override onLoad(): void {
    this.node.on(TOUCH_START, () => {}, this);
  }

  beBreak(): void {
    this.isBreak = true;
    this.node.active = false;
  }
}

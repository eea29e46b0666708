import { Component } from '../../../engine';

/** Something that the hammer knocks away, and what lies behind it. */
export class BreakItem_306 extends Component {
  isBreak = false;

  beBreak(): void {
    this.isBreak = true;
    this.node.active = false;
  }
}

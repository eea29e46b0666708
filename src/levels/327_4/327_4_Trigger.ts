import { Component } from '../../engine';
import { showChild } from '../toolkit/motion';

export enum TriggerState {
  /** Not yet near the line. */
  NONE,
  /** Near enough to be hit. */
  CAN,
  /** On the line. */
  PERFECT,
  /** Another lane was pressed. */
  FAIL,
  /** Hit. */
  DONE,
  /** Gone by. */
  MISS,
}

/** A note on its way to the line. */
export class Trigger_327_4 extends Component {
  state = TriggerState.NONE;
  /** When it reaches the line, by the chart's clock, with two decimals. */
  timing = '';
  /** The display stumbled as it passed the line: to miss it is no failure. */
  isExcused = false;

  /** The lane, by the one child that shows. */
  get keyType(): number {
    return this.node.children.findIndex(({ active }) => active);
  }
  set keyType(lane: number) {
    showChild(this.node, lane);
  }
}

import { Component } from '../../../../engine';

/** Something to be found by a tap. */
export class Spot_306 extends Component {
  id = 0;
  isFind = false;
  /** Off while it cannot be found yet. */
  isFindAble = true;
}

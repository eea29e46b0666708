import { Component } from '../../engine';

/** Something that a coin can change, once. Its child "rect" is where coins count. */
export class lv620_itemId extends Component {
  id = -1;
  /** Whether it still takes a coin. */
  Intersect = true;
}

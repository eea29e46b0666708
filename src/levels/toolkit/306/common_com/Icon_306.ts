import { Component } from '../../../../engine';

/** Something in an icon bar: its child "sprite" is the picture that moves, "title" its name. */
export class Icon_306 extends Component {
  id = 0;
  isFind = false;
}

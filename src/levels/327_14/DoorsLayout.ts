import { Component } from '../../engine';

/** Puts doors one behind the other: the last child stands in front, and each one further back is higher up and smaller. */
export class DoorsLayout extends Component {
  minDoorScale = 0.84;

  protected override onLoad(): void {
    this.updateLayout();
  }

  updateLayout(): void {
    const { children, height } = this.node;
    const half = Math.floor(height / 2);
    [...children].reverse().forEach((door, i) => {
      const part = i / children.length;
      door.scale = 1 + (this.minDoorScale - 1) * part;
      door.x = 0;
      door.y = -half + 2 * half * part - door.height * door.anchorY;
    });
  }
}

import { Align, Component, stage } from '../../engine';

/** Makes its node's `Align` keep to the edges of the canvas. */
export class Widget_Canvas extends Component {
  protected override onLoad(): void {
    const align = this.node.getComponent(Align);
    if (!align) throw new Error(`"${this.node.name}" has no Align`);
    align.target = stage.get('Canvas');
    align.updateNow();
  }
}

import { Align, Component, stage } from '../../engine';

/** Stretches its node over the whole canvas. */
export class Adaptive extends Component {
  protected override onLoad(): void {
    const edges = { left: 0, right: 0, top: 0, bottom: 0 };
    // `always`: in a scene that is just opening, the canvas takes its size after this.
    this.node.addComponent(Object.assign(new Align(), edges, { target: stage.get('Canvas'), mode: 'always' }));
  }
}

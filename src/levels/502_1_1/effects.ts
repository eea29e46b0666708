import { Component } from '../../engine';
import { effects, grow, runLoops } from '../../script/common/nodeEffect';

const calmer = { ...effects, Scale: [grow(1.1, 1)] };

/** Runs an effect for ever. "Scale" grows less than elsewhere. */
export class lv502_1_nodeEffect extends Component {
  effectType: keyof typeof calmer = 'None';

  protected override start(): void {
    runLoops(this.node, calmer[this.effectType]);
  }
}

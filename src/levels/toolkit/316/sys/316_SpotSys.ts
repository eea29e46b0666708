import { type Node, TOUCH_END } from '../../../../engine';
import { SpotCom_316 } from '../com/316_SpotCom';
import { type Attrs, EcsMag_316 } from '../utils/316_EcsMag';
import { TapSys_316 } from './316_TapSys';

/** For things that are found by a tap. */
export class SpotSys_316 extends TapSys_316<SpotCom_316> {
  static readonly EventType = {
    /** Its id, the entity and the touch. */
    TAP_SPOT: 'TAP_SPOT',
    /** Its id and the entity. */
    FIND_SPOT: 'FIND_SPOT',
  } as const;

  protected readonly com = SpotCom_316;

  /** Makes all entities on a node and below it answer at once, of whatever kind they are. */
  registerTapSpot(node: Node): void {
    for (const spot of node.getComponentsInChildren(SpotCom_316)) spot.node.on(TOUCH_END, this.onTap, this);
  }

  findSpot(id: number): void {
    if (!this.interactable) return;
    for (const spot of this.getSpotAttr(id)) {
      if (spot.isFind) continue;
      spot.isFind = true;
      this.emit(SpotSys_316.EventType.FIND_SPOT, id, spot);
    }
  }

  getSpotAttr(id: number): SpotCom_316[] {
    return EcsMag_316.getAttrById(id, SpotCom_316);
  }

  setSpotAttr(id: number, attrs: Attrs<SpotCom_316>): void {
    EcsMag_316.setAttrById(id, SpotCom_316, attrs);
  }
}

import { type Node, TOUCH_END, type Touch } from '../../../../engine';
import { notYet } from '../../../../script/common/signs';
import { SpotCom_316 } from '../com/316_SpotCom';
import { EcsMag_316 } from '../utils/316_EcsMag';
import { BaseSys_316 } from './316_BaseSys';

/** Tells of taps on entities that have not been found yet; the level decides whether that finds them. */
export abstract class TapSys_316<C extends SpotCom_316> extends BaseSys_316 {
  /** The kind of entity that it listens to. */
  protected abstract readonly com: new () => C;
  private readonly _registeredTapSpots = new WeakSet<Node>();

  protected override update(): void {
    for (const spot of EcsMag_316.getComs(this.com)) {
      if (this._registeredTapSpots.has(spot.node)) continue;
      this._registeredTapSpots.add(spot.node);
      this.registered(spot);
      spot.node.on(TOUCH_END, this.onTap, this);
    }
  }

  protected registered(_spot: C): void {}

  protected onTap(touch: Touch): void {
    const spot = touch.currentTarget.getComponent(SpotCom_316);
    if (!spot?.enabled || spot.isFind) return;
    if (this.interactable) this.emit('TAP_SPOT', spot.id, spot, touch);
    else notYet(spot.node);
  }
}

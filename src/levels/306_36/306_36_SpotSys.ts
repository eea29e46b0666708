import { Component, type Node, TOUCH_END } from '../../engine';
import { Spot_306 } from '../toolkit/306/common_com/Spot_306';

/** The clues on the suspects. One shows once it can be found, and a tap finds it. */
export class SpotSys_306_36 extends Component {
  static readonly EventType = {
    /** With the spot's number, at every tap. */
    CLICK_SPOT: 'clicked_spot',
    /** With the spot's node, once. */
    FIND_SPOT: 'Finded_spot',
    ALL_SPOT_FIND: 'all_spot_finded',
  } as const;

  private readonly spots = new Map<number, Spot_306>();

  protected override onLoad(): void {
    for (const spot of this.node.getComponentsInChildren(Spot_306)) {
      this.spots.set(spot.id, spot);
      spot.node.active = spot.isFindAble;
      spot.node.on(TOUCH_END, () => this.click(spot.id), this);
    }
  }

  unlockSpot(id: number): void {
    const spot = this.spots.get(id);
    if (!spot) return;
    spot.isFindAble = true;
    spot.node.active = true;
  }

  getSpotNode(id: number): Node | undefined {
    return this.spots.get(id)?.node;
  }

  private click(id: number): void {
    this.node.emit(SpotSys_306_36.EventType.CLICK_SPOT, id);
    this.find(id);
  }

  private find(id: number): void {
    const spot = this.spots.get(id);
    if (!spot?.isFindAble || spot.isFind) return;
    spot.isFind = true;
    this.node.emit(SpotSys_306_36.EventType.FIND_SPOT, spot.node);
    if ([...this.spots.values()].every(({ isFind }) => isFind)) this.node.emit(SpotSys_306_36.EventType.ALL_SPOT_FIND);
  }
}

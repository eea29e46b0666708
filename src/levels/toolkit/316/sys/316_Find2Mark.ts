import { tween } from '../../../../engine';
import { MarkCom_316 } from '../com/316_SpotCom';
import { type Attrs, EcsMag_316 } from '../utils/316_EcsMag';
import { TapSys_316 } from './316_TapSys';

/** For things around which a mark is drawn when they are found. */
export class Find2Mark_316 extends TapSys_316<MarkCom_316> {
  static readonly EventType = {
    /** Its id and the entity. */
    TAP_SPOT: 'TAP_SPOT',
    /** The entity. */
    FIND_SPOT: 'FIND_SPOT',
    FIND_ALL_SPOTS: 'FIND_ALL_SPOTS',
    /** The id, when one mark is drawn. */
    MARK_SPOT: 'MARK_SPOT',
    /** The id, when all marks of it are drawn. */
    MARK_SPOTS_BY_ID: 'FIND_SPOTS_BY_ID',
  } as const;

  protected readonly com = MarkCom_316;

  protected override registered({ mark }: MarkCom_316): void {
    if (mark) mark.node.active = false;
  }

  findSpot(id: number): void {
    const hidden = this.interactable ? this.getAttrById(id).filter(({ isFind }) => !isFind) : [];
    for (const spot of hidden) {
      spot.isFind = true;
      this.emit(Find2Mark_316.EventType.FIND_SPOT, spot);
    }
    if (hidden.length > 0) this.isFindAllSpots();
  }

  /** If so, it emits `FIND_ALL_SPOTS`. */
  isFindAllSpots(): boolean {
    const all = EcsMag_316.getComs(MarkCom_316).every(({ isFind }) => isFind);
    if (all) this.emit(Find2Mark_316.EventType.FIND_ALL_SPOTS);
    return all;
  }

  async markSpotsById(id: number): Promise<void> {
    if (!this.interactable) return;
    await Promise.all(this.getAttrById(id).map((spot) => this.markSpot(spot)));
    this.emit(Find2Mark_316.EventType.MARK_SPOTS_BY_ID, id);
  }

  /** Draws the mark; settles when it is closed. */
  async markSpot({ id, mark }: MarkCom_316): Promise<void> {
    if (!this.interactable || !mark) return;
    Object.assign(mark, { enabled: true, fill: 'radial', fillCenter: { x: 0.5, y: 0.5 }, fillStart: 0, fillRange: 0 });
    mark.node.active = true;
    await tween(mark).to(0.5, { fillRange: 1 }).run();
    this.emit(Find2Mark_316.EventType.MARK_SPOT, id);
  }

  getAttrById(id: number): MarkCom_316[] {
    return EcsMag_316.getAttrById(id, MarkCom_316);
  }

  setAttrById(id: number, attrs: Attrs<MarkCom_316>): boolean {
    return EcsMag_316.setAttrById(id, MarkCom_316, attrs);
  }
}

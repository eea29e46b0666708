import { clock } from '../../../../engine';
import { StateCom_316 } from '../com/316_SpotCom';
import { type Attrs, EcsMag_316 } from '../utils/316_EcsMag';
import { BaseSys_316 } from './316_BaseSys';

/** Which entities are visited in one pass. */
export enum UpdateType {
  All,
  /** A few by chance, none twice before all have been visited. */
  Random,
  /** A few at a time, by their ids. */
  InOrder,
}

/** Tells of every change of an entity's state, one step later at the earliest; the level then changes its looks. */
export class StateNodeSys_316 extends BaseSys_316 {
  static readonly EventType = {
    /** The id: seen for the first time, or in a new state. */
    ENTER_STATE: 'enter_state',
    /** The id, the time since its last visit, and the share of visits that it gets. */
    UPDATE_STATE: 'update_state',
    /** The id and the state that it has left. */
    EXIT_STATE: 'leave_state',
  } as const;

  updateType = UpdateType.All;
  /** Entities in one pass, unless all are visited. */
  updateCount = 1;
  /** Every how many steps there is a pass; 0 is every one. */
  intervalFrame = 0;

  private _curFrame = 0;
  /** The states as they were told last. */
  private readonly stateMap = new WeakMap<StateCom_316, number>();

  setAttrById(id: number, attrs: Attrs<StateCom_316>): boolean {
    return EcsMag_316.setAttrById(id, StateCom_316, attrs);
  }

  getAttrById(id: number): StateCom_316[] {
    return EcsMag_316.getAttrById(id, StateCom_316);
  }

  private get stateNodes(): StateCom_316[] {
    return EcsMag_316.getComs(StateCom_316).filter(({ enabled }) => enabled);
  }

  protected override update(dt: number): void {
    const { stateNodes, intervalFrame, updateType, updateCount } = this;
    if (!this.interactable || stateNodes.length === 0) return;
    if (intervalFrame > 0 && ++this._curFrame < intervalFrame) return;
    this._curFrame = 0;
    const part = updateType === UpdateType.All ? 1 : updateCount / stateNodes.length;
    const share = Math.min(1, part / (intervalFrame > 0 ? intervalFrame + 1 : 1));
    for (const entity of this.nextOf(stateNodes)) this.visit(entity, dt / share, share);
  }

  /** `isFind` says that an entity has had its visit. */
  private nextOf(all: readonly StateCom_316[]): readonly StateCom_316[] {
    if (this.updateType === UpdateType.All) return all;
    const left = all.filter(({ isFind }) => !isFind);
    if (left.length === 0) for (const entity of all) entity.isFind = false;
    if (this.updateType === UpdateType.InOrder) return left.sort((a, b) => a.id - b.id).slice(0, this.updateCount);
    const chosen = Array.from({ length: Math.min(this.updateCount, left.length) }, () => left.splice(clock.randomInt(0, left.length - 1), 1)[0]);
    return all.filter((entity) => chosen.includes(entity));
  }

  private visit(entity: StateCom_316, time: number, share: number): void {
    const { ENTER_STATE, UPDATE_STATE, EXIT_STATE } = StateNodeSys_316.EventType;
    const { id, state } = entity;
    const before = this.stateMap.get(entity);
    entity.isFind = true;
    if (before !== state) {
      if (before !== undefined) this.emit(EXIT_STATE, id, before);
      this.stateMap.set(entity, state);
      this.emit(ENTER_STATE, id);
    }
    this.emit(UPDATE_STATE, id, time, share);
  }

  /** Everything leaves its state, and is new after that. */
  protected override onDisable(): void {
    if (!this.interactable) return;
    for (const entity of this.stateNodes) {
      const before = this.stateMap.get(entity);
      if (before === undefined) continue;
      this.emit(StateNodeSys_316.EventType.EXIT_STATE, entity.id, before);
      this.stateMap.delete(entity);
    }
  }
}

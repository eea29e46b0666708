import { Component, type Node, type Picture, type Sprite } from '../../engine';
import { SpriteFrameManager } from '../manager/SpriteFrameManager';

const LOCKED = 2;

/** A cell of a list: a picture on a ground that tells the cell's state. */
export class Item_corridor extends Component {
  /** Grounds by state. */
  sfArr_bj!: readonly Picture[];
  sp_bj!: Sprite;
  sp_show!: Sprite;
  node_lock!: Node;

  /** Takes the picture's name and the state; 2 is locked. */
  init(name: string, state: number): void {
    this.sp_show.picture = null;
    SpriteFrameManager.getSpriteFrame(name, (picture) => {
      if (!this.destroyed) this.sp_show.picture = picture;
    });
    this.sp_bj.picture = this.sfArr_bj[state] ?? null;
    this.node_lock.active = state === LOCKED;
  }
}

import { Component, type Node, tween } from '../../engine';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { ListenerType } from '../Struct/ListenerType';

/** Sounds on the level's root when it is lost, by its own doing or by time. */
export const LOST = 'LOST';

type Outcome = typeof ListenerType.SUCCESS_LAYER | typeof ListenerType.FAIL_LAYER;

/** Through this a level reports its outcome, once: the mark shows, and the host hears of it. */
export class LevelCtrl_CommonResult extends Component {
  /** The tick and the cross: children of the root's child "ui", active but invisible until they are needed. */
  private dd!: Node;
  private xx!: Node;
  private m_isGameOver = false;

  /** Whether the outcome has been reported. */
  get decided(): boolean {
    return this.m_isGameOver;
  }

  protected override onLoad(): void {
    this.dd = this.node.get('ui/dd');
    this.xx = this.node.get('ui/xx');
  }

  /** The level is solved; the mark grows after `delay` seconds and stands for `hold`. */
  onGameSucc(delay = 0.2, hold = 0.75): void {
    this.report(this.dd, 'crrect', ListenerType.SUCCESS_LAYER, delay, hold);
  }

  onGameFail(): void {
    if (this.m_isGameOver) return;
    this.report(this.xx, 'wrong', ListenerType.FAIL_LAYER, 0, 0.75);
    this.node.emit(LOST);
  }

  private report(mark: Node, sound: string, event: Outcome, delay: number, hold: number): void {
    if (this.m_isGameOver) return;
    this.m_isGameOver = true;
    // The level's bar stops counting and helping.
    this.node.emit('CLOSESETTIME');
    void AudioManager.playEffect(sound);
    tween(mark)
      .wait(delay)
      .to(0.3, { opacity: 255, scale: 1.5 })
      .wait(hold)
      .set({ scale: 0 })
      .call(() => bus.trigger(event))
      .start();
  }
}

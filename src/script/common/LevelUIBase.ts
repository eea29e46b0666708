import { Component, type Node, tween } from '../../engine';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { ListenerType } from '../Struct/ListenerType';

/** For a controller that reports its outcome by itself and names its own marks. Every report counts; the host takes one. */
export abstract class LevelUIBase extends Component {
  /** The tick and the cross. */
  dd!: Node;
  xx!: Node;

  GameWin(): void {
    this.dd.position = { x: 0, y: 0 };
    this.report(this.dd, AudioManager.audioName.CRRECT, ListenerType.SUCCESS_LAYER);
  }

  GameFail(): void {
    this.report(this.xx, AudioManager.audioName.WRONG, ListenerType.FAIL_LAYER);
  }

  private report(mark: Node, sound: string, event: typeof ListenerType.SUCCESS_LAYER | typeof ListenerType.FAIL_LAYER): void {
    void AudioManager.playEffect(sound);
    tween(mark)
      .to(1, { opacity: 255, scale: 1 })
      .wait(0.5)
      .set({ scale: 0 })
      .call(() => bus.trigger(event))
      .start();
  }
}

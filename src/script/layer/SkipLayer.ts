/*
 * Sells a way past the current level for one key. A tap with enough keys takes the key, stores
 * that, tells the other screens over the bus and asks for the next game.
 */
import type { Node } from '../../engine';
import { GameData } from '../config/GameData';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { ListenerType } from '../Struct/ListenerType';
import { showTextTips } from '../Utils/Utils';
import { BaseLayer } from './BaseLayer';

/** Skipping a level for a key. No screen offers it. */
export class SkipLayer extends BaseLayer {
  btn_close!: Node;
  btn_skip!: Node;

  protected override onLoad(): void {
    this.setAnimationState('scaleTo');
    this.onTap(this.btn_close, this.aniOut);
    this.onTap(this.btn_skip, this.onClickSkip);
  }

  private aniOut(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.animationOut();
  }

  private onClickSkip(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // Without a key the popup stays open and nothing is charged.
    if (GameData.localData.key < 1) {
      showTextTips('钥匙不足');
      return;
    }
    GameData.addKey(-1);
    GameData.storage();
    bus.trigger(ListenerType.GOLD, -1);
    bus.trigger(ListenerType.UPDATE_LEVEL_DATA);
    // Removed at once, without the closing animation, before the next game is requested.
    this.node.destroy();
    bus.trigger(ListenerType.NEXT_GAME);
  }
}

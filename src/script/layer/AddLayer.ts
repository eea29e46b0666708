import { type Node, TOUCH_END } from '../../engine';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { energyForVideo, goldForVideo, pay, refreshGold } from '../manager/pay';
import { VideoManager } from '../manager/VideoManager';
import { BaseLayer } from './BaseLayer';

/** Sells a currency for a video, as often as the player likes. */
abstract class AddLayer extends BaseLayer {
  btn_video!: Node;
  btn_close!: Node;

  protected abstract reward(): void;

  protected override start(): void {
    this.btn_close.on(TOUCH_END, this.onClickClose, this);
    this.btn_video.on(TOUCH_END, this.onClickVideo, this);
  }

  private onClickClose(): void {
    if (!this.isOpen) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.animationOut();
  }

  private onClickVideo(): void {
    if (!this.isOpen) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    VideoManager.showVideo(() => this.reward());
  }
}

export class AddEnergyLayer extends AddLayer {
  protected reward(): void {
    pay(energyForVideo);
    FloatManager.ins.showFloatIcon_energy(energyForVideo.energy ?? 0);
  }
}

export class AddGoldLayer extends AddLayer {
  protected reward(): void {
    pay(goldForVideo);
    refreshGold();
  }
}

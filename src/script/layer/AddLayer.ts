import { icon } from '../../art/icon';
import { outlined, picture } from '../../art/nodes';
import { rays } from '../../art/panels';
import { at, component, type Node, type Picture, TOUCH_END } from '../../engine';
import { UIAni_Breathe } from '../common/UIAni_Breathe';
import { UIAni_Rotate } from '../common/UIAni_Rotate';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { energyForVideo, goldForVideo, pay, refreshGold } from '../manager/pay';
import { VideoManager } from '../manager/VideoManager';
import { BaseLayer } from './BaseLayer';
import { body, button, closeButton, popup } from './kit';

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

/** Both sell one thing: its picture on turning rays, the amount, and the video button. */
function shop(name: string, title: string, amount: string, shown: Picture, runs: new () => AddLayer) {
  const video = button('btn_video', '免费领取', at(0, -270), { kind: 'main', width: 480, video: true }, component(UIAni_Breathe));
  const close = closeButton('btn_close', at(350, 370));
  const panel = body(
    title,
    800,
    820,
    picture('rays', rays(620), at(0, 90), component(UIAni_Rotate)),
    picture('thing', shown, at(0, 110)),
    outlined('amount', amount, 92, at(0, -90)),
    video,
    close,
  );
  return popup(name, component(runs, { animationNode: panel, btn_video: video, btn_close: close }), panel);
}

export const addEnergyLayer = shop('addEnergyLayer', '补充体力', '+15', icon('high-voltage', 280), AddEnergyLayer);
export const addGoldLayer = shop('addGoldLayer', '补充', '+500', icon('coin', 280), AddGoldLayer);

/*
 * Builds the two popups that give energy or gold for watching a video. A shared layer binds the
 * buttons and starts the video, while each subclass decides what is paid and how the player sees
 * it. The builder lays out the panel and hands its nodes to the layer, which needs them by the
 * time it starts.
 */
import { hero, king } from '../../art/cast';
import { icon } from '../../art/icon';
import { outlined, picture } from '../../art/nodes';
import { rays } from '../../art/panels';
import { forever } from '../../art/things/moving';
import { at, component, type Node, type Picture } from '../../engine';
import { UIAni_Breathe } from '../common/UIAni_Breathe';
import { UIAni_Rotate } from '../common/UIAni_Rotate';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { energyForVideo, goldForVideo, pay, refreshGold } from '../manager/pay';
import { VideoManager } from '../manager/VideoManager';
import { BaseLayer } from './BaseLayer';
import { body, button, closeButton, popup } from './kit';
import { floorOf, littleStage, player } from './show';

/** Sells a currency for a video, as often as the player likes. */
abstract class AddLayer extends BaseLayer {
  btn_video!: Node;
  btn_close!: Node;

  /**
   * Called once a video has earned its payment; a subclass pays and shows the result.
   */
  protected abstract reward(): void;

  protected override start(): void {
    this.onTap(this.btn_close, this.onClickClose);
    this.onTap(this.btn_video, this.onClickVideo);
  }

  private onClickClose(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // Destroys the popup after its exit; taps are ignored from here on.
    this.animationOut();
  }

  private onClickVideo(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // The arrow function keeps "this", so the subclass's own reward runs. Nothing here closes the
    // popup, so another video can follow.
    VideoManager.showVideo(this, { pay: () => this.reward() });
  }
}

export class AddEnergyLayer extends AddLayer {
  protected reward(): void {
    pay(energyForVideo);
    // The energy field is optional, hence the fallback to 0.
    FloatManager.ins.showFloatIcon_energy(energyForVideo.energy ?? 0);
  }
}

export class AddGoldLayer extends AddLayer {
  protected reward(): void {
    pay(goldForVideo);
    // Paying comes first, so that the refresh can show the new amount.
    refreshGold();
  }
}

/** Both sell one thing: its picture on turning rays, somebody who has plenty of it, the amount, and the video button. */
function shop(name: string, title: string, amount: string, shown: Picture, owner: Picture, runs: new () => AddLayer) {
  const video = button('btn_video', '免费领取', at(0, -300), { kind: 'main', width: 480, video: true }, component(UIAni_Breathe));
  const close = closeButton('btn_close', at(372, 410));
  const panel = body(
    title,
    800,
    900,
    littleStage(
      712,
      460,
      at(0, 160),
      picture('rays', rays(620), at(110, 0), component(UIAni_Rotate)),
      player(owner, -140, floorOf(460), 'hopping', 1.4, 240),
      picture('thing', shown, at(130, 24), forever(1.8, { y: [0, 16, 0] }, { easing: 'smooth' })),
    ),
    outlined('amount', amount, 104, at(0, -134), { outline: 12 }),
    video,
    close,
  );
  // Just the panel moves in and out, as the layer's animationNode.
  return popup(name, component(runs, { animationNode: panel, btn_video: video, btn_close: close }), panel);
}

/**
 * The amount is plain text: keep "+15" in step with energyForVideo, and "+500" below with
 * goldForVideo.
 */
export const addEnergyLayer = shop(
  'addEnergyLayer',
  '补充体力',
  '+15',
  icon('high-voltage', 230),
  hero.whole('delighted', 'cheering'),
  AddEnergyLayer,
);
export const addGoldLayer = shop('addGoldLayer', '补充', '+500', icon('coin', 220), king.whole('happy', 'cheering'), AddGoldLayer);

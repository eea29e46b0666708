import { audio, clock, type Node, type Picture, Sprite, TOUCH_END } from '../../engine';
import { GameData } from '../config/GameData';
import { AudioManager } from '../manager/AudioManager';
import { BaseLayer } from './BaseLayer';

/** Switches for music and effects. */
export class Setting extends BaseLayer {
  btn_music!: Node;
  btn_effect!: Node;
  btn_close!: Node;
  /** A switch that is on, and one that is off. */
  sprite!: Picture[];

  protected override onLoad(): void {
    this.setAnimationState('moveTo');
    this.btn_music.on(TOUCH_END, this.onClickMusic, this);
    this.btn_effect.on(TOUCH_END, this.onClickEffect, this);
    this.btn_close.on(TOUCH_END, this.onClickClose, this);
  }

  protected override onEnable(): void {
    super.onEnable();
    this.refresh();
  }

  private refresh(): void {
    const show = (button: Node, on: boolean) => {
      const sprite = button.getComponent(Sprite);
      if (sprite) sprite.picture = this.sprite[on ? 0 : 1] ?? null;
    };
    show(this.btn_music, AudioManager.musicSwitch);
    show(this.btn_effect, AudioManager.effectSwitch);
  }

  private onClickMusic(): void {
    const on = !AudioManager.musicSwitch;
    AudioManager.musicSwitch = on;
    GameData.localData.musicSwitch = on;
    GameData.storage();
    audio.stopAllEffects();
    if (on) clock.after(0, () => void AudioManager.playMusic(AudioManager.audioName.BACKGROUND));
    else AudioManager.stopMusic();
    this.refresh();
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private onClickEffect(): void {
    const on = !AudioManager.effectSwitch;
    AudioManager.effectSwitch = on;
    GameData.localData.effectSwitch = on;
    GameData.storage();
    this.refresh();
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private onClickClose(): void {
    if (!this.isOpen) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.animationOut();
  }
}

/*
 * Lets the player switch music and effects on and off. Each switch lives in two places,
 * AudioManager for the running game and GameData.localData for storage, and a tap changes both
 * before refresh redraws the buttons. refresh reads AudioManager alone, so it also corrects the
 * pictures whenever the popup is enabled. The constants below the class draw the two switch
 * pictures and build the panel.
 */
import { frog, panda } from '../../art/creatures';
import { drawing } from '../../art/drawing';
import { icon } from '../../art/icon';
import { text } from '../../art/nodes';
import { at, Button, clock, component, type Node, node, type Picture, Sprite } from '../../engine';
import { GameData } from '../config/GameData';
import { AudioManager } from '../manager/AudioManager';
import { BaseLayer } from './BaseLayer';
import { body, closeButton, popup } from './kit';
import { floorOf, littleStage, player } from './show';

/** Switches for music and effects. */
export class Setting extends BaseLayer {
  btn_music!: Node;
  btn_effect!: Node;
  btn_close!: Node;
  /** A switch that is on, and one that is off. */
  sprite!: Picture[];

  protected override onLoad(): void {
    this.setAnimationState('moveTo');
    this.onTap(this.btn_music, this.onClickMusic);
    this.onTap(this.btn_effect, this.onClickEffect);
    this.onTap(this.btn_close, this.onClickClose);
  }

  protected override onEnable(): void {
    super.onEnable();
    // Both buttons are built with the picture for on, so without this call a switch that is off
    // would look on when the popup opens.
    this.refresh();
  }

  private refresh(): void {
    const show = (button: Node, on: boolean) => {
      const sprite = button.getComponent(Sprite);
      // Index 0 is on and index 1 is off, the order in which the sprite array is filled at the
      // end.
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
    AudioManager.stopAllEffects();
    // The music is started by a timer instead of within this tap handler; switching off takes
    // effect at once.
    if (on) clock.after(0, () => void AudioManager.playMusic(AudioManager.audioName.BACKGROUND));
    else AudioManager.stopMusic();
    this.refresh();
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private onClickEffect(): void {
    const on = !AudioManager.effectSwitch;
    // Changed before the button sound is requested below, so playEffect already runs under the new
    // setting.
    AudioManager.effectSwitch = on;
    GameData.localData.effectSwitch = on;
    GameData.storage();
    this.refresh();
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private onClickClose(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.animationOut();
  }
}

/**
 * The knob sits 48 from the left edge when off and 48 from the right when on: 190 - 48 = 142.
 */
const switchPicture = (on: boolean) =>
  drawing(
    190,
    96,
    `<rect width="190" height="96" rx="48" fill="${on ? '#7ed06a' : '#c9b79e'}"/><circle cx="${on ? 142 : 48}" cy="48" r="39" fill="#fff"/><circle cx="${on ? 142 : 48}" cy="48" r="24" fill="${on ? '#d8f5cf' : '#eee4d6'}"/>`,
  );
/**
 * Drawn once and shared: the buttons start with the first picture, and the layer swaps between the
 * two.
 */
const [on, off] = [switchPicture(true), switchPicture(false)];
const music = node('btn_music', at(200, -100), component(Button), component(Sprite, { picture: on }));
const effect = node('btn_effect', at(200, -250), component(Button), component(Sprite, { picture: on }));
const close = closeButton('btn_close', at(382, 372));
const panel = body(
  '设置',
  820,
  820,
  littleStage(
    732,
    370,
    at(0, 165),
    player(panda.whole('happy', 'dancing1'), -130, floorOf(370), 'rocking', 0.6, 206),
    player(frog.whole('talking', 'dancing2'), 130, floorOf(370), 'hopping', 0.9, 206),
  ),
  node('rowMusic', at(-250, -100), component(Sprite, { picture: icon('musical-notes', 92) })),
  text('音乐', '音乐', 60, at(-110, -100)),
  node('rowEffect', at(-250, -250), component(Sprite, { picture: icon('speaker-high-volume', 92) })),
  text('音效', '音效', 60, at(-110, -250)),
  music,
  effect,
  close,
);

export default popup(
  'settingLayer',
  component(Setting, { animationNode: panel, btn_music: music, btn_effect: effect, btn_close: close, sprite: [on, off] }),
  panel,
);

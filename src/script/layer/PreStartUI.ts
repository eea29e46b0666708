/*
 * Runs the title screen and answers bus events that open popups on request from other screens.
 * onLoad wires the buttons and registers the listeners; start then hides the other screens, asks
 * for the first red packet if it is due and hands over to levelHost().comeBack(). A tap on start
 * sets the level type and swaps the title for the next screen, while the popup handlers wait for
 * their events.
 */
import { Component, clock, type Node, store, TOUCH_END, type Touch } from '../../engine';
import { GameData } from '../config/GameData';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { PrefabManager } from '../manager/PrefabManager';
import { ListenerType } from '../Struct/ListenerType';
import { levelHost } from './levelHost';
import { OpenBoxLayer } from './OpenBoxLayer';
import { openPopup } from './openPopup';
import { hideScreen, showScreen } from './screens';
import { showEffect } from './TapLayer';

/** The title screen. It also opens the popups that belong to no level. */
export class PreStartUI extends Component {
  btn_setting!: Node;
  btn_sign!: Node;
  btn_start!: Node;

  protected override onLoad(): void {
    this.btn_start.on(TOUCH_END, this.onClickStart, this);
    this.btn_setting.on(TOUCH_END, this.onClickSetting, this);
    this.btn_sign.active = !GameData.isclassifymode;
    if (!GameData.isclassifymode) this.btn_sign.on(TOUCH_END, this.onClickSign, this);
    // The listeners have to be in place before start runs, because welcome triggers REDPACKETLAYER
    // on this same bus.
    bus.register(ListenerType.LEVELUI, this, this.showLevelUI);
    bus.register(ListenerType.OPEN_ADDENERGYLAYER, this, this.showAddEnergyLayer);
    bus.register(ListenerType.OPEN_ADDGOLDYLAYER, this, this.showAdGOLDLayer);
    bus.register(ListenerType.limitopenBoxLayer, this, this.showOpenBoxLayer);
    bus.register(ListenerType.REDPACKETLAYER, this, this.showredpacketLayer);
    AudioManager.stopAllEffects();
    clock.after(0, () => void AudioManager.playMusic(AudioManager.audioName.BACKGROUND));
  }

  protected override start(): void {
    hideScreen('main');
    hideScreen('game');
    hideScreen('level');
    this.welcome();
    levelHost().comeBack();
  }

  /** The very first start brings a red packet. */
  private welcome(): void {
    if (store.get('firstenter')) return;
    // Stored before the event goes out, so later starts return above even when showredpacketLayer
    // decided to open nothing.
    store.set('firstenter', '1');
    bus.trigger(ListenerType.REDPACKETLAYER);
  }

  private onClickStart(touch: Touch): void {
    // TapLayer looks for this mark when the touch reaches the canvas, and draws its rings there.
    touch.marks.add(showEffect);
    GameData.leveltype = 0;
    showScreen(GameData.isclassifymode ? 'main' : 'level');
    hideScreen('PreStartUI');
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private onClickSetting(): void {
    openPopup(PrefabManager.prefabName.SETTING_LAYER, this.node);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private onClickSign(): void {
    openPopup(PrefabManager.prefabName.SEVEN_LAYER, this.node);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  /** Whoever asks for the list hides the level first. */
  private showLevelUI(): void {
    showScreen('level');
  }

  private showAddEnergyLayer(): void {
    openPopup(PrefabManager.prefabName.ADDENERGY_LAYER);
  }

  private showAdGOLDLayer(): void {
    openPopup(PrefabManager.prefabName.ADDGOLD_LAYER);
  }

  /** Under the canvas, since the title is hidden when the mode screen asks for it. Its boxes cost nothing. */
  private showOpenBoxLayer(): void {
    // openPopup may yield nothing, so savedKeys is touched only when there is a layer to carry it.
    const boxes = openPopup(PrefabManager.prefabName.OPENBOX_LAYER)?.getComponent(OpenBoxLayer);
    if (boxes) boxes.savedKeys = 0;
  }

  private showredpacketLayer(): void {
    // This switch holds back both requests for the packet: the one from welcome and the one
    // ResultLayer sends after the first completion.
    if (GameData.isopenredpacket) openPopup(PrefabManager.prefabName.REDPACKETLAYER);
  }
}

/*
 * Wires the buttons of the mode screen to a popup, a bus event and the way back to the title. Taps
 * are hooked up on load, the counters are refreshed through the scheduler after an enabling, and
 * start puts away the game and level screens and sets the red dot from the date kept in
 * GameData.localData.
 */
import { Component, clock, type Node, TOUCH_END } from '../../engine';
import { GameData } from '../config/GameData';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { PrefabManager } from '../manager/PrefabManager';
import { refreshCounters } from '../manager/pay';
import { ListenerType } from '../Struct/ListenerType';
import { openPopup } from './openPopup';
import { hideScreen, showScreen } from './screens';

/** The screen with the modes; it stands between the title and the list only in classify mode. */
export class Main extends Component {
  btn_sign!: Node;
  /** Opens the box of coupons; its first child is a red dot. */
  btn_fragment!: Node;
  btn_back!: Node;

  protected override onLoad(): void {
    this.btn_sign.active = GameData.isclassifymode;
    // The mode is read here on load; outside classify mode the button is hidden and gets no
    // listener.
    if (GameData.isclassifymode) this.btn_sign.on(TOUCH_END, this.onClickSign, this);
    this.btn_fragment.on(TOUCH_END, this.onClickFragment, this);
    this.btn_back.on(TOUCH_END, this.onClickBack, this);
    void AudioManager.playMusic(AudioManager.audioName.BACKGROUND);
  }

  protected override onEnable(): void {
    this.scheduleOnce(refreshCounters);
  }

  protected override start(): void {
    hideScreen('game');
    hideScreen('level');
    const today = clock.date();
    const { year, month, day } = GameData.localData;
    // Year, month and day must all match. The month is compared with getMonth(), so it has to be
    // stored counting from 0: January is 0.
    const signedIn = today.getFullYear() === year && today.getMonth() === month && today.getDate() === day;
    this.btn_fragment.child(0).active = !signedIn;
  }

  private onClickSign(): void {
    openPopup(PrefabManager.prefabName.SEVEN_LAYER, this.node);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private onClickFragment(): void {
    bus.trigger(ListenerType.limitopenBoxLayer);
    // The dot goes with the tap itself, without looking at the stored date again.
    this.btn_fragment.child(0).active = false;
  }

  private onClickBack(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    hideScreen('main');
    showScreen('PreStartUI');
  }
}

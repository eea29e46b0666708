/*
 * Keeps the currency pills up to date, each in its own way. Gold arrives as the argument of a bus
 * event, energy is polled once a second, and free hints and coupons are read from GameData on load
 * and again at every REFRESH_ENERGYBAR event. The base class finds the child nodes and drops the
 * bus registrations, so a subclass must call its onLoad before it shows an amount.
 */
import { Component, Label, type Node, TOUCH_END } from '../../engine';
import { GameData } from '../config/GameData';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { bus } from '../manager/ListenerManager';
import { PrefabManager } from '../manager/PrefabManager';
import { ListenerType } from '../Struct/ListenerType';
import { openPopup } from './openPopup';

/** A currency on the screen: its children "jia" and "lbl_count" are the + button and the amount. */
abstract class Counter extends Component {
  protected btn_add!: Node;
  protected lbl_count!: Label;

  protected override onLoad(): void {
    this.btn_add = this.node.get('jia');
    this.lbl_count = this.node.get('lbl_count').getComponent(Label) as Label;
  }

  /**
   * Subclasses register with themselves as the caller, so this one call ends whatever they listen
   * to.
   */
  protected override onDestroy(): void {
    bus.removeByCaller(this);
  }

  protected show(amount: number): void {
    this.lbl_count.text = String(amount);
  }
}

/** Shows the gold it is told of, and offers its coin as the place where gold flies. */
export class GoldBar extends Counter {
  protected override onLoad(): void {
    super.onLoad();
    bus.register(ListenerType.REFRESH_GOLDBAR, this, this.refreshUI);
  }

  protected override onEnable(): void {
    this.btn_add.on(TOUCH_END, this.onBtn_add, this);
    FloatManager.ins.tempGoldNode = this.node.get('jinbi');
  }

  /**
   * Takes back what onEnable offered, so that no gold is sent towards a coin that is not on the
   * screen.
   */
  protected override onDisable(): void {
    this.btn_add.off(TOUCH_END, this.onBtn_add, this);
    FloatManager.ins.tempGoldNode = null;
  }

  /**
   * The amount comes with the event. Until the first one the pill keeps the "0" of its template.
   */
  refreshUI(gold: number): void {
    this.show(gold);
  }

  private onBtn_add(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    bus.trigger(ListenerType.OPEN_ADDGOLDYLAYER);
  }
}

/** Shows the energy and the time to the next point. Looking is what lets energy recover. */
export class EnergyBar extends Counter {
  private lbl_recovery!: Label;

  protected override onLoad(): void {
    super.onLoad();
    this.lbl_recovery = this.node.get('lbl_recovery').getComponent(Label) as Label;
  }

  protected override onEnable(): void {
    this.btn_add.on(TOUCH_END, this.onBtn_add, this);
  }

  protected override start(): void {
    // With the tiny delay the first refresh does not wait for a whole second.
    this.schedule(this.refreshUI, 1, { delay: 0.001 });
  }

  protected override onDisable(): void {
    this.btn_add.off(TOUCH_END, this.onBtn_add, this);
  }

  refreshUI(): void {
    // Asked before the amount is read, so that a point recovered by this very look is already
    // counted in the next line.
    this.lbl_recovery.text = GameData.getEnergyRecoveryTime();
    this.show(GameData.localData.energy);
  }

  private onBtn_add(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    openPopup(PrefabManager.prefabName.ADDENERGY_LAYER);
  }
}

/** Free hints. */
export class fieehitBar extends Counter {
  protected override onLoad(): void {
    super.onLoad();
    bus.register(ListenerType.REFRESH_ENERGYBAR, this, this.refreshUI);
    this.refreshUI();
  }

  refreshUI(): void {
    this.show(GameData.hintfreecount);
  }
}

/** Coupons. */
export class ticketBar extends Counter {
  protected override onLoad(): void {
    super.onLoad();
    bus.register(ListenerType.REFRESH_ENERGYBAR, this, this.refreshUI);
    this.refreshUI();
  }

  refreshUI(): void {
    this.show(GameData.localData.fragment);
  }
}

/*
 * Shows one cell of the level list and answers taps on it. After init has set the index and the
 * picture's address, the cell reads its state from GameData under the mode selected at that
 * moment, so index and mode together name the level. A tap on a closed cell asks over the bus for
 * unlocking; on an open one it starts the game, or opens the energy popup if energy is short. The
 * template at the end puts the same definitions into the tree and into the component's fields.
 */
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { card, field } from '../../art/panels';
import {
  at,
  Button,
  Component,
  component,
  makeTemplate,
  type Node,
  node,
  PAGE_TURNING,
  PageView,
  type Picture,
  Sprite,
  stage,
  stopTweens,
  TOUCH_END,
  tween,
  write,
} from '../../engine';
import { GameData } from '../config/GameData';
import { LevelConfig } from '../config/LevelConfig';
import type { LevelRecord } from '../config/record';
import { AssetManager } from '../manager/AssetManager';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { PrefabManager } from '../manager/PrefabManager';
import { SpriteFrameManager } from '../manager/SpriteFrameManager';
import { ListenerType } from '../Struct/ListenerType';
import { BaseLayer } from './BaseLayer';
import { levelHost } from './levelHost';
import { openPopup } from './openPopup';
import { hideScreen, showScreen } from './screens';

/** A level in the list. */
export class levelItem extends Component {
  icon!: Sprite;
  /** Mark of a level that has been solved. */
  guo!: Node;
  /** Frame, lock and shade of a closed level. */
  kuang!: Node;
  lock!: Node;
  shadow!: Node;
  new!: Node;
  /** Counted from 0. */
  index = 0;
  private iconUrl = '';

  /**
   * Needs an index that exists in the current mode's list: the cast checks nothing, and init reads
   * a field of the result straight away.
   */
  get record(): LevelRecord {
    return LevelConfig[GameData.leveltype]?.[this.index] as LevelRecord;
  }

  /** Open by itself, since it has been solved, or for a day with its whole mode. */
  get unlock(): boolean {
    const progress = GameData.levelData[GameData.leveltype]?.[this.index];
    // One temporary entry opens every level of its mode. Its age is not looked at here; it counts
    // as long as it is in the list.
    return Boolean(progress?.unlock || progress?.pass) || GameData.tempUnlockData.some((entry) => entry.leveltype === GameData.leveltype);
  }

  protected override onLoad(): void {
    this.node.on(TOUCH_END, this.onClick, this);
    let pages = this.node.parent;
    // Climbs to the nearest ancestor with a PageView. A cell without one asks again for its
    // picture only when it is enabled.
    while (pages && !pages.getComponent(PageView)) pages = pages.parent;
    pages?.on(PAGE_TURNING, this.askAgain, this);
  }

  protected override onEnable(): void {
    this.changeState();
    this.askAgain();
  }

  /** The picture may not have come the last time. */
  private askAgain(): void {
    // Before init there is no address to ask for, and a picture that has arrived is not fetched
    // twice.
    if (this.iconUrl && !this.icon.picture) this.showIcon();
  }

  init(index: number, iconUrl: string): void {
    this.index = index;
    this.changeState();
    write(this.node.get('id'), this.record.iconTitle || ' ');
    this.iconUrl = iconUrl;
    this.showIcon();
  }

  private showIcon(): void {
    SpriteFrameManager.getSpriteFrame(this.iconUrl, (picture: Picture) => {
      // The picture may arrive after the list has been torn down.
      if (!this.destroyed) this.icon.picture = picture;
    });
  }

  changeState(): void {
    this.guo.active = Boolean(GameData.levelData[GameData.leveltype]?.[this.index]?.pass);
    const closed = !this.unlock;
    this.kuang.active = closed;
    this.shadow.active = closed;
    // This node stays off in either state; the lock that the player sees on a closed cell is a
    // child of the shadow.
    this.lock.active = false;
    this.newTagAni(GameData.hasNew.includes(GameData.leveltype) && this.index < 3);
  }

  private onClick(): void {
    // The list may be on its way out.
    if (!stage.get('Canvas/level').getComponent(BaseLayer)?.isOpen) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    if (!this.unlock) {
      // Begins loading while the player is still deciding about the unlocking.
      void AssetManager.preLoadRes(this.record);
      bus.trigger(ListenerType.UnlokLevel, this);
      return;
    }
    // Only compares; nothing is deducted at this point.
    if (GameData.localData.energy >= this.record.energy) {
      this.enterGame();
      return;
    }
    openPopup(PrefabManager.prefabName.ADDENERGY_LAYER);
  }

  private enterGame(): void {
    // The host counts levels from 1, the list from 0: the cell with index 4 starts level 5.
    levelHost().setCurLevel(this.index + 1);
    showScreen('game');
    hideScreen('main');
    hideScreen('level');
  }

  /** The tag pops in and rocks with a fading shadow of itself, and the cell pulses in its turn. */
  private newTagAni(show: boolean): void {
    const tag = this.new;
    tag.active = show;
    if (!show) return;
    tag.scale = 0;
    // changeState runs at init and at each enabling, so loops from an earlier run may still be
    // going and would pull at the same scale.
    stopTweens(this.node);
    stopTweens(tag);
    // Every cell has a round of 4 seconds, which keeps the wave in step. Index 0 waits 0.5, pulses
    // for 0.5 and waits 3; index 2 waits 1.5, pulses for 0.5 and waits 2.
    tween(this.node)
      .wait(0.5 * this.index + 0.5)
      .to(0.3, { scale: 1.1 })
      .to(0.2, { scale: 1 })
      .wait(3 - 0.5 * this.index)
      .forever()
      .start();
    const rock = () => {
      // Cloned the first time and found by its name later, so that repeated calls do not pile up
      // shadows.
      const shade = tag.getChildByName('fadeShadow') ?? tag.clone();
      shade.name = 'fadeShadow';
      if (!shade.parent) tag.addChild(shade);
      shade.position = { x: 0, y: 0 };
      stopTweens(shade);
      tween(shade).to(0.5, { opacity: 0, scale: 1.5 }).wait(1).set({ opacity: 255, scale: 1 }).forever().start();
      tween(tag).to(0.5, { angle: 5 }).to(0.5, { angle: -5 }).forever().start();
    };
    // Rocking starts only after the pop, at the angle of -5 from which its first swing sets out.
    tween(tag).to(0.5, { scale: 1, angle: -5 }, { easing: 'backOut' }).call(rock).start();
  }
}

const shown = component(Sprite);
const passed = picture('guo', icon('check-mark-button', 92), at(186, 150));
const frame = picture('kuang', card(460, 400, '#b3a18a', '#7b6549'), { z: -1 });
const lock = picture('lock', icon('locked', 110), at(0, 40));
const shadow = picture('shadow', field(460, 388, '#2a1c14', 34), at(0, 5, { opacity: 120 }), picture('closed', icon('locked', 110), at(0, 36)));
const tag = picture('new', field(120, 62, '#ff5a3c', 31), at(-170, 176), text('words', '新', 40, { color: 0xffffff }));

export default makeTemplate(
  'levelItem',
  node(
    'levelItem',
    { width: 460, height: 400 },
    component(levelItem, { icon: shown, guo: passed, kuang: frame, lock, shadow, new: tag }),
    component(Button, { pressedScale: 0.96 }),
    picture('card', card(460, 400)),
    frame,
    node('icon', at(0, 40, { width: 400, height: 262 }), shown),
    text('id', ' ', 46, at(0, -140), { maxWidth: 400 }),
    shadow,
    lock,
    passed,
    tag,
  ),
);

/*
 * Offers to open a closed level and carries out the player's choice. The opener passes the level
 * to init, which fills in its title and picture. Video and gold both end in openLevel, which sets
 * the unlock flag, stores it and announces it on the bus; the offer for all levels goes through
 * showVideoForMode and keeps its own count. The constants below the class lay out the panel.
 */
import { guard } from '../../art/cast';
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { card, field } from '../../art/panels';
import { forever } from '../../art/things/moving';
import { at, type ComponentDef, component, type Label, type Node, node, Sprite, store, write } from '../../engine';
import { UIAni_Breathe } from '../common/UIAni_Breathe';
import { GameData } from '../config/GameData';
import { FloatManager } from '../manager/FloatManager';
import { bus } from '../manager/ListenerManager';
import { refreshGold } from '../manager/pay';
import { SpriteFrameManager } from '../manager/SpriteFrameManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { BaseLayer } from './BaseLayer';
import { body, button, closeButton, popup } from './kit';
import type { levelItem } from './levelItem';
import { floorOf, littleStage, player } from './show';
import { curModeWatchVideoCount, showVideoForMode } from './tempUnlock';

/** What a level costs in gold. */
const PRICE = 100;

/** Three ways into a closed level: a video or gold for this one, three videos for all of them for a day. */
export class TempUnlockLayer extends BaseLayer {
  unlockVideoBtn!: Node;
  unlockgoldBtn!: Node;
  watchVideoBtn!: Node;
  numLabel!: Node;
  closeBtn!: Node;
  icon!: Sprite;
  lbl_levelTitle!: Label;
  private level: levelItem | null = null;

  protected override onLoad(): void {
    this.showCount();
    this.onTap(this.watchVideoBtn, this.watchVideoBtnOnClick);
    this.onTap(this.closeBtn, this.closeBtnOnClick);
    this.onTap(this.unlockVideoBtn, this.unlockVideoOnClick);
    this.onTap(this.unlockgoldBtn, this.unlockgoleOnClick);
  }

  init(level: levelItem): void {
    this.level = level;
    this.lbl_levelTitle.text = level.record.iconTitle || ' ';
    SpriteFrameManager.getSpriteFrame(level.record.iconUrl, (picture) => {
      // The picture may come after the popup is closed, and a destroyed layer must not be written
      // to.
      if (!this.destroyed) this.icon.picture = picture;
    });
  }

  private showCount(): void {
    write(this.numLabel, `开始欣赏(${curModeWatchVideoCount()}/3)`);
  }

  private unlockVideoOnClick(): void {
    // Kept from the moment of the tap, so the video opens the level it was watched for even if
    // init is given another one meanwhile.
    const { level } = this;
    VideoManager.showVideo(this, {
      pay: () => this.openLevel(level),
      goOn: () => this.animationOut(),
    });
  }

  private unlockgoleOnClick(): void {
    // Exactly 100 gold is enough and leaves 0; with less, nothing is taken and the popup stays
    // open.
    if (GameData.localData.gold < PRICE) {
      FloatManager.ins.showFloatTips('金币不足');
      return;
    }
    GameData.addGold(-PRICE);
    GameData.storage();
    this.openLevel(this.level);
    this.animationOut();
    refreshGold();
  }

  private openLevel(level: levelItem | null): void {
    FloatManager.ins.showFloatTips('解锁成功');
    // level.index points into the progress of the current level type. Without a level or a record
    // there, no flag is set.
    const progress = level && GameData.levelData[GameData.leveltype]?.[level.index];
    if (progress) progress.unlock = true;
    // ResultLayer stores the same data under this key, so both must write the whole levelData in
    // the same form.
    store.set('levelDate', JSON.stringify(GameData.levelData));
    bus.trigger(ListenerType.UPDATE_LEVEL_DATA);
  }

  private watchVideoBtnOnClick(): void {
    showVideoForMode(this, (open) => {
      this.showCount();
      // Until the callback reports that all levels are open, only the count moves on and the popup
      // stays for the next video.
      if (!open) return;
      this.watchVideoBtn.active = false;
      const list = this.node.parent as Node;
      // Turning the parent off and on makes its components go through enabling again, which lets
      // them redraw with all levels open. The popup hangs under the same parent, so it closes
      // after that.
      list.active = false;
      list.active = true;
      this.animationOut();
    });
  }

  private closeBtnOnClick(): void {
    this.animationOut();
  }
}

/**
 * Used twice, in the tree and as the layer's icon field, so that the field points at this very
 * sprite.
 */
const shown = component(Sprite);
const title = text('title', ' ', 46, at(0, -134), { maxWidth: 390 });
const byVideo = button('unlockVideoBtn', '视频解锁', at(-205, -20), { kind: 'main', width: 380, video: true }, component(UIAni_Breathe));
const byGold = button(
  'unlockgoldBtn',
  '金币解锁',
  at(205, -20),
  { kind: 'hint', width: 380 },
  node('price', at(0, -92), picture('coin', icon('coin', 54), at(-50, 0)), text('gold', '100', 44, at(28, 0))),
);
/**
 * Serves as the caption of the button below, whose own text is empty. The 0 is a placeholder that
 * showCount overwrites on load.
 */
const count = outlined('numLabel', '开始欣赏(0/3)', 46, at(0, 8));
const all = button('watchVideoBtn', '', at(0, -404), { kind: 'time', width: 620, video: true }, count);
const close = closeButton('closeBtn', at(420, 575));
const panel = body(
  '解锁关卡',
  900,
  1220,
  littleStage(
    812,
    470,
    at(0, 316),
    player(guard.whole('suspicious', 'crossedArms'), 250, floorOf(470), 'breathing', 1.1, 236),
    picture('card', card(440, 390), at(-110, -22, { angle: -2 }), node('icon', at(0, 40, { width: 380, height: 249 }), shown), title),
    picture('lock', icon('locked', 120), at(78, -150), forever(1.8, { angle: [0, 8, 0, -8, 0] }, { easing: 'smooth' })),
  ),
  byVideo,
  byGold,
  picture('strip', field(812, 290, '#fdeccb', 36), at(0, -376)),
  text('all', '全部关卡畅玩24小时', 46, at(0, -290)),
  all,
  close,
);

/**
 * The opening animation is given here as a property, where the other popups set theirs in onLoad.
 * The title's label is taken as the first component of its text node, so that order matters.
 */
export default popup(
  'tempUnlockLayer',
  component(TempUnlockLayer, {
    animationNode: panel,
    animationState: 'scaleTo',
    unlockVideoBtn: byVideo,
    unlockgoldBtn: byGold,
    watchVideoBtn: all,
    numLabel: count,
    closeBtn: close,
    icon: shown,
    lbl_levelTitle: title.components[0] as ComponentDef<Label>,
  }),
  panel,
);

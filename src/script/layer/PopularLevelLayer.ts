/*
 * Offers one bonus level at a time and starts it for a video or a coupon. An enabling picks the
 * next built level from PopularLevelConfig, and its position is kept in GameGlobal until one of
 * the two ways in hands it to the level host. Turning the offer down, or having none to show,
 * destroys the popup and triggers NEXT_GAME instead of RESTART_GAME.
 */
import { clown } from '../../art/cast';
import { labelOf, picture, text } from '../../art/nodes';
import { card, rays } from '../../art/panels';
import { at, component, type Label, type Node, node, Sprite } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';
import { UIAni_Rotate } from '../common/UIAni_Rotate';
import { GameData } from '../config/GameData';
import { isBuilt, PopularLevelConfig } from '../config/LevelConfig';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { bus } from '../manager/ListenerManager';
import { SpriteFrameManager } from '../manager/SpriteFrameManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { BaseLayer } from './BaseLayer';
import { ticketCounter } from './counterNodes';
import { body, button, popup } from './kit';
import { levelHost } from './levelHost';
import { floorOf, littleStage, player } from './show';

/** Offers a bonus level, for a coupon or a video. The offers go round, one step each time. */
export class PopularLevelLayer extends BaseLayer {
  /** Position of the next offer. */
  static index = 0;

  btn_close!: Node;
  btn_enter!: Node;
  btn_video!: Node;
  lbl_levelTitle!: Label;
  icon!: Sprite;

  protected override onLoad(): void {
    this.onTap(this.btn_close, this.onClickBtn_close);
    this.onTap(this.btn_video, this.onClickBtn_video);
    this.onTap(this.btn_enter, this.onClickBtn_enter);
  }

  protected override onEnable(): void {
    // The search moves the shared index on, so another enabling shows another offer if there is
    // more than one. Without an offer the leaving is put off through the scheduler, and the rest
    // of this method still runs.
    if (!this.onRefreshUI()) {
      // This build has no bonus level to offer.
      this.scheduleOnce(() => this.leave());
    }
    this.animationIn();
  }

  /** Shows the next bonus level that there is; false if there is none. */
  private onRefreshUI(): boolean {
    const count = PopularLevelConfig.length;
    // Tries each position at most once, so the search ends even when no level is built. With an
    // empty list the loop is skipped, and the remainder by zero is never reached.
    for (let tries = 0; tries < count; tries++) {
      const at = PopularLevelLayer.index;
      // Moves on before the offer is checked, so levels that are not built are passed over for
      // good in this round. With three entries, position 2 is followed by 0.
      PopularLevelLayer.index = (at + 1) % count;
      const offer = PopularLevelConfig[at];
      if (!offer || !isBuilt(offer)) continue;
      // PopularLevelLayer.index already points past this offer, so enter needs the position kept
      // here.
      GameGlobal.currPopularLevelIndex = at;
      this.lbl_levelTitle.text = offer.iconTitle;
      SpriteFrameManager.getSpriteFrame(offer.iconUrl, (picture) => {
        // The picture comes through a callback, and the popup may have been closed by then.
        if (!this.destroyed) this.icon.picture = picture;
      });
      return true;
    }
    return false;
  }

  private leave(): void {
    this.node.destroy();
    bus.trigger(ListenerType.NEXT_GAME);
  }

  private onClickBtn_close(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.leave();
  }

  private onClickBtn_video(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // The level starts from goOn, and no coupon is asked for.
    VideoManager.showVideo(this, { goOn: () => this.enter(0) });
  }

  private onClickBtn_enter(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // The tap is refused with a tip while there is no coupon, and the popup stays open, so the
    // video can still be chosen.
    if (GameData.localData.fragment <= 0) {
      FloatManager.ins.showFloatTips('福利券不足！');
      return;
    }
    this.enter(1);
  }

  /**
   * Takes the number of coupons the entry costs: 0 after a video, 1 otherwise. The host has to
   * know the bonus level before RESTART_GAME is triggered, or the restart would begin without it.
   */
  private enter(coupons: number): void {
    this.node.destroy();
    levelHost().setBonusLevel(GameGlobal.currPopularLevelIndex, coupons);
    bus.trigger(ListenerType.RESTART_GAME);
  }
}

/**
 * Kept in a constant because the same sprite goes into the card and into the layer's icon field;
 * onRefreshUI then changes the picture that is on show.
 */
const shown = component(Sprite);
/**
 * The blank is replaced by the offer's title in onRefreshUI.
 */
const title = text('lbl_levelTitle', ' ', 48, at(0, -116), { maxWidth: 350 });
const byVideo = button('btn_video', '立即体验', at(0, -136), { kind: 'main', width: 520, video: true });
const byCoupon = button('btn_enter', '立即进入', at(0, -296), { kind: 'hint', width: 520 }, text('note', '( 福利券解锁 )', 34, at(0, -92)));
const close = button('btn_close', '放 弃', at(0, -516), { kind: 'plain', width: 340, size: 44 });
const panel = body(
  '福利关卡',
  880,
  1340,
  text('line', '福利关卡，剧情更精彩', 48, at(0, -22)),
  ticketCounter(at(0, 545)),
  littleStage(
    792,
    460,
    at(0, 262),
    picture('rays', rays(760), at(90, 0), component(UIAni_Rotate)),
    player(clown.whole('delighted', 'pointingRight'), -228, floorOf(460), 'hopping', 1.6, 220),
    picture('card', card(400, 350), at(86, -30, { angle: 3 }), node('icon', at(0, 36, { width: 340, height: 223 }), shown), title),
  ),
  byVideo,
  byCoupon,
  close,
);

export default popup(
  'popularLevelLayer',
  component(PopularLevelLayer, {
    animationNode: panel,
    animationState: 'scaleTo',
    btn_close: close,
    btn_enter: byCoupon,
    btn_video: byVideo,
    lbl_levelTitle: labelOf(title),
    icon: shown,
  }),
  panel,
);

/*
 * Shows how many of three keys the player holds and offers the ways on: open the box, get the
 * missing keys for a video, or continue without it. The key count in GameData decides which
 * buttons appear, and it is read again after a video. Each way out destroys this popup before it
 * triggers the next screen. Leaving without opening leads through the exported function, which
 * picks the bonus offer or the level list.
 */
import { grandmother, thief } from '../../art/cast';
import { chestClosed } from '../../art/chest';
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { rays, track, trackFill } from '../../art/panels';
import { forever } from '../../art/things/moving';
import { at, component, type Node, node, Sprite } from '../../engine';
import { UIAni_Rotate } from '../common/UIAni_Rotate';
import { GameData } from '../config/GameData';
import { PopularLevelConfig } from '../config/LevelConfig';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { BaseLayer } from './BaseLayer';
import { body, button, popup } from './kit';
import { hideScreen } from './screens';
import { floorOf, keySlot, littleStage, player } from './show';

/** Keys that open the box. */
const KEYS = 3;

/** From a reward popup on to the bonus offer, or to the list where there is none. */
export function goOn(): void {
  // With no popular levels configured there is nothing to offer, so the game screen gives way to
  // the list.
  if (PopularLevelConfig.length > 0) {
    bus.trigger(ListenerType.SHOW_POPULARLEVELLAYER);
    return;
  }
  hideScreen('game');
  bus.trigger(ListenerType.LEVELUI);
}

/** Shows the player's keys after each collected reward; three of them open the box. */
export class BoxLayer extends BaseLayer {
  btn_video!: Node;
  btn_continue!: Node;
  btn_open!: Node;
  sp_proBar!: Sprite;
  /** The slots; the first child of each is its key. */
  keyArr!: Node[];
  /**
   * Stays hidden until a video has been asked for and its goOn has run.
   */
  btn_back!: Node;

  protected override onLoad(): void {
    // Set in onLoad because onEnable starts the entrance, which reads this state.
    this.setAnimationState('scaleTo');
  }

  protected override start(): void {
    this.init();
    this.onTap(this.btn_open, this.onClickOpen);
    this.onTap(this.btn_video, this.onClickVideo);
    this.onTap(this.btn_continue, this.onClickContinue);
    this.onTap(this.btn_back, this.onClickContinue);
  }

  private init(): void {
    // With 2 keys the first two slots show theirs, the bar stands at 2/3, and video and continue
    // are offered. With 3 or more just the open button is.
    const keys = GameData.localData.key;
    const full = keys >= KEYS;
    this.keyArr.forEach((slot, i) => {
      // Opacity hides a missing key while its slot stays visible.
      slot.child(0).opacity = keys > i ? 255 : 0;
    });
    this.btn_continue.active = !full;
    this.btn_video.active = !full;
    this.btn_open.active = full;
    // Capped at 1, since the player may hold more than three keys.
    this.sp_proBar.fillRange = Math.min(1, keys / KEYS);
  }

  private onClickOpen(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // Goes at once, without the exit animation. The keys are not spent here.
    this.node.destroy();
    bus.trigger(ListenerType.OPENBOXLAYER);
  }

  private onClickVideo(): void {
    VideoManager.showVideo(this, {
      pay: () => {
        // Counted when the payment arrives, not at the tap: a player with 1 key gets 2, one who
        // already has 3 gets none.
        const missing = KEYS - GameData.localData.key;
        if (missing <= 0) return;
        GameData.addKey(missing);
        // Saved right away, so that the paid keys are kept.
        GameData.storage();
      },
      goOn: () => {
        // Reads the count again; once it has reached three, the open button replaces the other
        // two.
        this.init();
        this.btn_back.active = true;
      },
    });
  }

  private onClickContinue(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.destroy();
    goOn();
  }
}

/**
 * Centres the slots at x = -190, 0 and 190. The key must remain each slot's first child, because
 * init fades child 0.
 */
const keys = [1, 2, 3].map((n) => picture(`key_${n}`, keySlot(150), at((n - 2) * 190, -28), picture('key', icon('key', 118))));
/**
 * Used twice below, in the track and as sp_proBar, so that init moves the bar that is on screen.
 */
const fill = component(Sprite, { picture: trackFill(528), fill: 'horizontal' });
/**
 * Open stands alone in place of the video and continue pair, as init never shows both.
 */
const open = button('btn_open', '打开宝箱', at(0, -326), { kind: 'main', width: 520 });
const video = button('btn_video', '立即解锁', at(205, -400), { kind: 'main', width: 370, video: true });
const on = button('btn_continue', '继续', at(-205, -400), { kind: 'plain', width: 370 });
const back = button('btn_back', '留着下次开', at(0, -468, { active: false }), { kind: 'plain', width: 400, size: 42 });
const panel = body(
  '神秘宝箱',
  880,
  1180,
  littleStage(
    792,
    440,
    at(0, 312),
    picture('rays', rays(560), at(0, -40), component(UIAni_Rotate)),
    player(thief.whole('suspicious', 'walking1'), -225, floorOf(440) + 10, 'breathing', 1, 200),
    player(grandmother.whole('shocked', 'gasping'), 225, floorOf(440) + 10, 'breathing', 1.3, 200),
    picture(
      'chest',
      chestClosed(270),
      at(0, floorOf(440) - 20, { anchorY: 0.1 }),
      forever(1.8, { angle: [0, 0, 3, -3, 3, -3, 0] }, { times: [0, 0.6, 0.68, 0.76, 0.84, 0.92, 1] }),
    ),
  ),
  keys,
  picture('track', track(540), at(0, -150), node('fill', {}, fill)),
  text('line', '集齐3把钥匙就能打开', 42, at(0, -220)),
  open,
  video,
  on,
  back,
);

/**
 * The panel alone scales in, since it is the animationNode; the slots go to keyArr from left to
 * right, the order in which init fills them.
 */
export default popup(
  'boxLayer',
  component(BoxLayer, {
    animationNode: panel,
    btn_video: video,
    btn_continue: on,
    btn_open: open,
    sp_proBar: fill,
    keyArr: keys,
    btn_back: back,
  }),
  panel,
);

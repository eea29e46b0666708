/*
 * Builds the popup that asks whether to leave a level, and handles its three answers. The button
 * nodes are made once below and handed over twice: to the panel, which shows them, and to
 * MenuLayer, which listens to them. Going on and skipping end with the closing animation, while
 * leaving destroys the popup directly.
 */
import { grandfather } from '../../art/cast';
import { cat } from '../../art/creatures';
import { icon } from '../../art/icon';
import { sleepMark } from '../../art/marks';
import { picture } from '../../art/nodes';
import { forever } from '../../art/things/moving';
import { at, component, type Node } from '../../engine';
import { UIAni_Breathe } from '../common/UIAni_Breathe';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { ListenerType } from '../Struct/ListenerType';
import { BaseLayer } from './BaseLayer';
import { body, button, popup } from './kit';
import { levelHost } from './levelHost';
import { hideScreen } from './screens';
import { floorOf, littleStage, player } from './show';

/** Leaving a level: go on, go to the list, or have it solved for a video. */
export class MenuLayer extends BaseLayer {
  btn_exit!: Node;
  btn_clsoe!: Node;
  btn_skip!: Node;

  protected override onLoad(): void {
    this.setAnimationState('moveTo');
    this.onTap(this.btn_exit, this.onClickExit);
    this.onTap(this.btn_clsoe, this.aniOut);
    this.onTap(this.btn_skip, this.onClickskip);
  }

  private aniOut(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.animationOut();
  }

  /**
   * The popup is told to close before the level host is asked for the skip, so it is on its way
   * out whatever comes of the video.
   */
  private onClickskip(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.animationOut();
    levelHost().skipForVideo();
  }

  private onClickExit(): void {
    // showSolved() decides where leaving leads. When it returns false, the game screen is hidden
    // and LEVELUI is triggered; when it returns true, both are left out and the game screen stays
    // up. The popup goes in either case.
    if (!levelHost().showSolved()) {
      hideScreen('game');
      bus.trigger(ListenerType.LEVELUI);
    }
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.destroy();
  }
}

const go = button('btn_clsoe', '继续游戏', at(0, -20), { kind: 'main', width: 520 }, component(UIAni_Breathe));
const skip = button('btn_skip', '跳过本关', at(0, -176), { kind: 'hint', width: 520, video: true });
const leave = button('btn_exit', '退出关卡', at(0, -332), { kind: 'plain', width: 520 });
/**
 * The stage is 380 high and both players take their floor from floorOf(380), so the two numbers
 * have to change together.
 */
const panel = body(
  '要走了吗？',
  820,
  1000,
  littleStage(
    732,
    380,
    at(0, 258),
    player(grandfather.whole('happy', 'holding', icon('bubble-tea', 104)), -95, floorOf(380), 'breathing', 1.2, 216),
    player(cat.whole('sleeping', 'sitting'), 110, floorOf(380), 'breathing', 1.5, 176),
    picture('dream', sleepMark(86), at(196, 84), forever(2.4, { y: [0, 14, 0] }, { easing: 'smooth' })),
  ),
  go,
  skip,
  leave,
);

export default popup(
  'exitLayer',
  component(MenuLayer, { animationNode: panel, animationState: 'scaleTo', btn_exit: leave, btn_clsoe: go, btn_skip: skip }),
  panel,
);

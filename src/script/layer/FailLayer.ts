/*
 * Shows the popup of a lost level, with a crying figure on a small stage above a column of
 * buttons. The template at the end hands its nodes to the component, which listens for taps and
 * starts the figure's motions. Each working button destroys the popup and passes the decision on
 * over the bus, where Game answers by reloading the level, leaving it or moving to the next one.
 * Skipping takes a detour through a video first.
 */
import { boy } from '../../art/cast';
import { icon } from '../../art/icon';
import { gloomMark, tearsMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { forever } from '../../art/things/moving';
import { at, Component, component, type Node, Skeleton, TOUCH_END } from '../../engine';
import { UI_anim } from '../common/UI_anim';
import { UIAni_Breathe } from '../common/UIAni_Breathe';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { body, button, popup } from './kit';
import { levelHost } from './levelHost';
import { floorOf, littleStage } from './show';

/** The level is lost: once more, back to the list, or on to the next level for a video. */
export class FailLayer extends Component {
  btn_reset!: Node;
  btn_back!: Node;
  /** Hidden until the game can ask friends for help. */
  btn_share!: Node;
  btn_Skip!: Node;
  /** The figure that mourns. */
  anim_sp_Node!: Node;

  protected override onLoad(): void {
    this.btn_reset.on(TOUCH_END, this.onClickReset, this);
    this.btn_back.on(TOUCH_END, this.onClickBack, this);
    this.btn_share.on(TOUCH_END, this.onClickshare, this);
    this.btn_Skip.on(TOUCH_END, this.onClickskip, this);
  }

  /**
   * Plays the entrance "dh-kt" once, then loops "dh-xh". The listener goes in first, so that the
   * end of the entrance finds it in place.
   */
  protected override onEnable(): void {
    const figure = this.anim_sp_Node.getComponent(Skeleton);
    figure?.setCompleteListener(() => {
      // Without this check, a completion reported during the loop would start the loop over.
      if (figure.current !== 'dh-xh') figure.setAnimation('dh-xh', true);
    });
    figure?.setAnimation('dh-kt');
  }

  private onClickReset(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // Game reloads on the next turn, so this popup can still be destroyed here before the level
    // goes.
    bus.trigger(ListenerType.RESTART_GAME);
    this.node.destroy();
  }

  private onClickBack(): void {
    // Game switches its node off on this event and with that destroys the popups it has opened;
    // the destroy below may therefore come second.
    bus.trigger(ListenerType.BACK_TO_MAIN);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.destroy();
  }

  private onClickshare(): void {}

  private onClickskip(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.destroy();
    // The video is asked for on behalf of the level's visit, since this popup is already
    // destroyed. Moving on opens no result popup; after the last level, where numberAfter gives 0,
    // Game goes to the level list instead.
    VideoManager.showVideo(levelHost().visit, { goOn: () => bus.trigger(ListenerType.NEXT_GAME) });
  }
}

/**
 * Must be worked out from the same height that littleStage gets below, 470, or the figure and the
 * squashed tomato leave the ground.
 */
const floor = floorOf(470);
const tears = picture('tears', tearsMark(84), at(96, 200));
/**
 * Kept invisible through the entrance. In the 1.6 s loop it starts flying at 0.4, which is 0.64 s,
 * and ends its sweep at 0.72, about 1.15 s; just then the figure begins to tip to -9.
 */
const tomato = picture('tomato', icon('tomato', 74), at(330, 40));
/** He cries, and somebody in the audience throws a tomato at him. */
const mourner = picture(
  'anim_sp_Node',
  boy.whole('crying', 'standing').sized(236),
  at(0, floor, { anchorY: 0.02 }),
  component(Skeleton, {
    motions: [
      {
        name: 'dh-kt',
        length: 0.6,
        tracks: [
          { key: 'scale', values: [0, 1.15, 1], easing: 'quadOut' },
          { key: 'opacity', values: [0, 0], node: tomato },
        ],
      },
      {
        name: 'dh-xh',
        length: 1.6,
        tracks: [
          { key: 'angle', values: [0, 4, 0, -4, 0, 0, -9, 0], times: [0, 0.12, 0.25, 0.37, 0.5, 0.72, 0.8, 1], easing: 'smooth' },
          { key: 'y', values: [0, 34], node: tears },
          { key: 'opacity', values: [255, 0], node: tears },
          { key: 'x', values: [0, 0, -270, -250], times: [0, 0.4, 0.72, 1], node: tomato },
          { key: 'y', values: [0, 0, 130, 150, -60], times: [0, 0.4, 0.6, 0.72, 1], node: tomato },
          { key: 'angle', values: [0, 0, 400, 460], times: [0, 0.4, 0.72, 1], node: tomato },
          { key: 'opacity', values: [0, 0, 255, 255, 0], times: [0, 0.38, 0.42, 0.85, 1], node: tomato },
        ],
      },
    ],
  }),
  tears,
  tomato,
);
const again = button('btn_reset', '再来一次', at(0, -112), { kind: 'main', width: 520 }, component(UIAni_Breathe));
const skip = button('btn_Skip', '跳过本关', at(0, -268), { kind: 'hint', width: 520, video: true });
const home = button('btn_back', '返回首页', at(0, -424), { kind: 'plain', width: 520 });
/**
 * Stands exactly where the button home does, so showing both would need a new place for one of
 * them; the column goes down in steps of 156.
 */
const share = button('btn_share', '求助好友', at(0, -424, { active: false }), { kind: 'time', width: 520 });

export default popup(
  'failLayer',
  component(FailLayer, { btn_reset: again, btn_back: home, btn_share: share, btn_Skip: skip, anim_sp_Node: mourner }),
  component(UI_anim),
  body(
    '挑战失败',
    860,
    1190,
    littleStage(
      772,
      470,
      at(0, 306),
      picture('cloud', gloomMark(170), at(0, 122), forever(3, { x: [0, 16, 0, -16, 0] }, { easing: 'smooth' })),
      picture('squashed', icon('tomato', 62), at(-170, floor + 14, { scaleY: 0.6 })),
      mourner,
    ),
    text('line', '失败乃成功之母', 52, at(0, 14)),
    again,
    skip,
    home,
    share,
  ),
);

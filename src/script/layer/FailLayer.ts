import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { at, Component, component, type Node, Skeleton, TOUCH_END } from '../../engine';
import { UI_anim } from '../common/UI_anim';
import { UIAni_Breathe } from '../common/UIAni_Breathe';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { forThisLevel } from './host';
import { body, button, popup } from './kit';

/** The level is lost: once more, back to the list, or on to the next level for a video. */
export class FailLayer extends Component {
  btn_reset!: Node;
  btn_back!: Node;
  btn_Skip!: Node;
  /** The figure that mourns. */
  anim_sp_Node!: Node;

  protected override onLoad(): void {
    this.btn_reset.on(TOUCH_END, this.onClickReset, this);
    this.btn_back.on(TOUCH_END, this.onClickBack, this);
    this.btn_Skip.on(TOUCH_END, this.onClickskip, this);
  }

  protected override onEnable(): void {
    const figure = this.anim_sp_Node.getComponent(Skeleton);
    figure?.setCompleteListener(() => {
      if (figure.current !== 'dh-xh') figure.setAnimation('dh-xh', true);
    });
    figure?.setAnimation('dh-kt');
  }

  private onClickReset(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    bus.trigger(ListenerType.RESTART_GAME);
    this.node.destroy();
  }

  private onClickBack(): void {
    bus.trigger(ListenerType.BACK_TO_MAIN);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.destroy();
  }

  private onClickskip(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.destroy();
    VideoManager.showVideo(forThisLevel(() => bus.trigger(ListenerType.NEXT_GAME)));
  }
}

const tears = picture('tears', icon('sweat-droplets', 110), at(150, 110));
const mourner = picture(
  'anim_sp_Node',
  icon('loudly-crying-face', 300),
  at(0, 190),
  component(Skeleton, {
    motions: [
      { name: 'dh-kt', length: 0.6, tracks: [{ key: 'scale', values: [0, 1.15, 1], easing: 'quadOut' }] },
      {
        name: 'dh-xh',
        length: 1.6,
        tracks: [
          { key: 'angle', values: [0, 7, 0, -7, 0], easing: 'smooth' },
          { key: 'y', values: [0, -40], node: tears },
          { key: 'opacity', values: [255, 0], node: tears },
        ],
      },
    ],
  }),
  tears,
);
const again = button('btn_reset', '再来一次', at(0, -120), { kind: 'main', width: 520 }, component(UIAni_Breathe));
const skip = button('btn_Skip', '跳过本关', at(0, -280), { kind: 'hint', width: 520, video: true });
const home = button('btn_back', '返回首页', at(0, -440), { kind: 'plain', width: 520 });

export default popup(
  'failLayer',
  component(FailLayer, { btn_reset: again, btn_back: home, btn_Skip: skip, anim_sp_Node: mourner }),
  component(UI_anim),
  body('挑战失败', 860, 1120, mourner, text('line', '失败乃成功之母', 52, at(0, -10)), again, skip, home),
);

/*
 * Builds the popup for a level that has run out of time and wires its two buttons. The template at
 * the end hands the button nodes to the component, which attaches their handlers on load. Both
 * ways out announce the choice on the bus and then destroy the popup; the level itself is never
 * touched from here.
 */
import { rabbit } from '../../art/creatures';
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { forever } from '../../art/things/moving';
import { at, Component, component, type Node, node, RichLabel, TOUCH_END } from '../../engine';
import { onTap } from '../common/onTap';
import { UIAni_Breathe } from '../common/UIAni_Breathe';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { body, button, popup } from './kit';
import { floorOf, littleStage, player } from './show';

/** The host's time is up: more of it for a video, or the level from its beginning. */
export class timeoverLayer extends Component {
  btn_reset!: Node;
  btn_back!: Node;

  protected override onLoad(): void {
    onTap(this.btn_reset, this, this.onClickReset);
    this.btn_back.on(TOUCH_END, this.onClickBack, this);
  }

  private onClickReset(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // The popup closes only in `goOn`, so until that runs it stays up and both choices remain.
    VideoManager.showVideo(this, {
      goOn: () => {
        bus.trigger(ListenerType.RESET_Time);
        this.node.destroy();
      },
    });
  }

  private onClickBack(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // The button reads "close", yet it restarts the level.
    bus.trigger(ListenerType.RESTART_GAME);
    this.node.destroy();
  }
}

const more = button('btn_reset', '恢复时间', at(0, -190), { kind: 'time', width: 520, video: true }, component(UIAni_Breathe));
const close = button('btn_back', '关闭', at(0, -346), { kind: 'plain', width: 520 });
/**
 * The 180 seconds are only wording: `RESET_Time` is sent without an amount, so a change of the
 * time granted must be repeated here.
 */
const offer = node(
  'offer',
  at(0, 12, { color: 0x4a2b14 }),
  component(RichLabel, { fontSize: 50, text: '恢复 <color=#ff5a3c>180秒</color> 继续挑战' }),
);

/**
 * `more` and `close` appear twice, as fields and in the body, so the handlers sit on the very
 * nodes shown. With a stage height of 390 the floor is -195 + 46 = -149, which puts the clock at
 * -57.
 */
export default popup(
  'timeoverLayer',
  component(timeoverLayer, { btn_reset: more, btn_back: close }),
  body(
    '时间到啦',
    820,
    1020,
    littleStage(
      732,
      390,
      at(0, 262),
      player(rabbit.whole('shocked', 'gasping'), -110, floorOf(390), 'trembling', 1, 220),
      picture('clock', icon('alarm-clock', 190), at(120, floorOf(390) + 92), forever(0.36, { angle: [0, 9, 0, -9, 0] })),
    ),
    offer,
    text('price', '观看1次视频即可', 42, at(0, -62)),
    more,
    close,
  ),
);

import { GameGlobal } from '../../script/adapter/GameGlobal';
import { LevelCtrl_CommonResult } from '../../script/common/LevelCtrl_CommonResult';
import { AudioManager } from '../../script/manager/AudioManager';
import { bus } from '../../script/manager/ListenerManager';
import { VideoManager } from '../../script/manager/VideoManager';
import { ListenerType } from '../../script/Struct/ListenerType';
import { Countdown } from '../toolkit/bars/Countdown';

/**
 * The first and smallest bar, on a node "timesys" that the host does not look for: so the host's own bar stands beside
 * it. It hears nothing from its level, and each hint costs a video.
 */
export class lv516_7_timesys extends Countdown {
  protected timeIsUp(): void {
    const result = this.node.parent?.getComponent(LevelCtrl_CommonResult);
    if (result) result.onGameFail();
    else console.log('需要绑定关卡节点');
  }

  protected showhint(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.closeguide();
    const answer = GameGlobal.currLevelData?.answer;
    if (!answer) return;
    VideoManager.showVideo(this, { goOn: () => bus.trigger(ListenerType.OPENTITLELAYER, 0, answer) });
  }
}

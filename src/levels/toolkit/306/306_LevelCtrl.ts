/*
 * Runs one level from entry to result. On start it gathers the break items, watch points and
 * enabled icons below its node, then listens for the end of each enabled point's icon animation.
 * That event leads to the title check, and a pass goes to the result component on the same node.
 * Other components reach the current level through the static getters, whose lists stay empty
 * until `start` has run.
 */
import { Component, clock } from '../../../engine';
import { LevelCtrl_CommonResult } from '../../../script/common/LevelCtrl_CommonResult';
import { AudioManager } from '../../../script/manager/AudioManager';
import { BreakItem_306 } from './306_BreakItem';
import { Point_After_Watch_306, Point_Show_Icon_306, TitledIcon_306 } from './306_Point';

/** Wins a level as soon as every icon of its bar shows its title. Stands on the root, beside the result component. */
export class LevelCtrl_306 extends Component {
  private static current: LevelCtrl_306 | null = null;

  /** Of the level that was entered last. */
  static get instance(): LevelCtrl_306 | null {
    return LevelCtrl_306.current;
  }
  static get breakItemList(): readonly BreakItem_306[] {
    return LevelCtrl_306.current?._breakItemList ?? [];
  }
  static get MskPointList(): readonly Point_After_Watch_306[] {
    return LevelCtrl_306.current?._mskPointList ?? [];
  }

  private _breakItemList: readonly BreakItem_306[] = [];
  private _mskPointList: readonly Point_After_Watch_306[] = [];
  private _iconList: readonly TitledIcon_306[] = [];

  protected override onEnable(): void {
    LevelCtrl_306.current = this;
  }

  protected override start(): void {
    this.switchBGM();
    const { node } = this;
    this._breakItemList = node.getComponentsInChildren(BreakItem_306);
    this._mskPointList = node.getComponentsInChildren(Point_After_Watch_306);
    // Disabled icons do not count towards the win. With no enabled icon at all, `every` is true on
    // the empty list, so the first check would win.
    this._iconList = node.getComponentsInChildren(TitledIcon_306).filter(({ enabled }) => enabled);
    for (const icon of this._iconList) icon.isShowTitle = false;
    // A point sets `isShowTitle` before it emits this event, so the check after the last find
    // already counts that icon.
    for (const point of node.getComponentsInChildren(Point_Show_Icon_306))
      if (point.enabled) point.node.on(Point_Show_Icon_306.EventType.IconAnimEnd, this.CheckPass, this);
  }

  protected override onDestroy(): void {
    // If another level has registered itself in the meantime, its entry must survive the end of
    // this one.
    if (LevelCtrl_306.current === this) LevelCtrl_306.current = null;
    AudioManager.stopMusic();
    AudioManager.stopAllEffects();
    clock.after(0, () => void AudioManager.playMusic(AudioManager.audioName.BACKGROUND));
  }

  switchBGM(): void {
    AudioManager.stopMusic();
    void AudioManager.playMusic(AudioManager.audioName.BACKGROUND);
  }

  onTapEffect(): void {
    void AudioManager.playEffect('lv306_1_3');
  }

  CheckPass(): boolean {
    const all = this._iconList.every(({ isShowTitle }) => isShowTitle);
    if (all) this.GameSuccess();
    return all;
  }

  GameSuccess(): void {
    this.node.getComponent(LevelCtrl_CommonResult)?.onGameSucc();
  }

  GameFail(): void {
    this.node.getComponent(LevelCtrl_CommonResult)?.onGameFail();
  }
}

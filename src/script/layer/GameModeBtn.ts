import { Component, Label, TOUCH_END } from '../../engine';
import { GameData } from '../config/GameData';
import { LevelModeName } from '../config/LevelConfig';
import { AudioManager } from '../manager/AudioManager';
import { hideScreen, showScreen } from './screens';

/** Opens the level list on one mode. */
export class GameModeBtn extends Component {
  /** Index of the mode in the catalogue. */
  gameModeId = 0;

  get modeName(): string {
    return LevelModeName[this.gameModeId] ?? '';
  }

  /** Set in a template, after the mode, it writes the mode's name into the child "modename", whose label then has no text of its own. */
  get createrect(): boolean {
    return false;
  }
  set createrect(on: boolean) {
    const label = this.node.find('modename')?.getComponent(Label);
    if (on && label) label.text = this.modeName;
  }

  protected override onEnable(): void {
    this.node.on(TOUCH_END, this.onClick, this);
  }

  private onClick(): void {
    GameData.leveltype = this.gameModeId;
    hideScreen('main');
    showScreen('level');
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }
}

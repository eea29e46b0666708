import { Component, type Node, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { CLOSEGUIDE } from '../toolkit/LevelCtrl';
import { showOnly } from '../toolkit/motion';
import { choose, touched } from '../toolkit/taps';
import type { lv516_2_LevelCtrl } from './lv516_2_LevelCtrl';

/** One of the scenes, with what happens in it. */
export abstract class Plot extends Component {
  /** A farmer with many trades. */
  role!: Node;
  /** The note with this scene's page. */
  rule!: Node;

  protected level!: lv516_2_LevelCtrl;

  /** Settles when the scene is passed. */
  tell(level: lv516_2_LevelCtrl): Promise<void> {
    this.level = level;
    return this.story();
  }

  protected abstract story(): Promise<void>;

  /** The player has to find the note, and to read it. */
  protected async findRule(page: number): Promise<void> {
    const { level, rule } = this;
    level.showtitle('找到规则纸条');
    await touched(rule);
    await level.showrule(page);
    rule.active = false;
  }

  /** Settles with the number of the answer. */
  protected async ask(answers: Node): Promise<number> {
    answers.active = true;
    const answer = await choose(answers.children);
    answers.active = false;
    this.level.playsound(AudioManager.audioName.BUTTON, true);
    this.level.node.emit(CLOSEGUIDE);
    return answer;
  }

  protected feel(somebody: Node, mood: string): void {
    showOnly(somebody, mood);
  }
}

export const popUp = (node: Node): Promise<void> => {
  Object.assign(node, { active: true, scale: 0 });
  return tween(node).to(0.5, { scale: 1 }).run();
};

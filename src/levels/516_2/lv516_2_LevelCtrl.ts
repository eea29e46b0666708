import { type Label, type Node, TOUCH_CANCEL, TOUCH_END, tween, write } from '../../engine';
import { GameGlobal } from '../../script/adapter/GameGlobal';
import { AudioManager } from '../../script/manager/AudioManager';
import { ADDHINTLIST, CLOSEGUIDE, LevelCtrl, UPDATEHINT } from '../toolkit/LevelCtrl';
import { hintSteps } from '../toolkit/lines';
import { mouthIn, showSplash } from '../toolkit/motion';
import type { RuleBook } from '../toolkit/RuleBook';
import { lines, type Said } from './lines';
import type { Plot } from './Plot';

/** Who speaks from which bubble: the farmer in all his trades, the friend, and the guest. */
const speakers = ['role', 'role2', 'role', 'guest', 'role'] as const;

/** Dinner for one, in three scenes. Whoever breaks a rule becomes a chicken. */
export class lv516_2_LevelCtrl extends LevelCtrl {
  mapscenes_parent!: Node;
  plots!: readonly Plot[];
  rules!: RuleBook;
  titleLabel!: Node;
  /** A bowl with a guest, a stamp, and a bell. */
  Endpanel!: Node;
  /** What is on the menu. */
  dish!: Label;
  private plot!: Plot;

  protected override start(): void {
    this.node.emit(ADDHINTLIST, hintSteps(GameGlobal.currLevelData?.answer ?? ''));
    this.node.on(TOUCH_CANCEL, () => this.playsound(AudioManager.audioName.BUTTON, true));
    this.rules.button.on(TOUCH_END, this.hidePrompts, this);
    void this.tell();
  }

  private async tell(): Promise<void> {
    for (const [i, plot] of this.plots.entries()) {
      if (i > 0) {
        await showSplash(this);
        this.node.emit(UPDATEHINT);
      }
      this.plot = plot;
      this.shownode(this.mapscenes_parent, i);
      await plot.tell(this);
    }
    this.onGameSucc();
  }

  say(line: Said): Promise<void> {
    return this.playDialog(lines[line]);
  }

  showtitle(words: string): void {
    this.titleLabel.active = words !== '';
    write(this.titleLabel, words);
  }

  /** Settles when the new page has been read. */
  showrule(page: number): Promise<void> {
    this.hidePrompts();
    return this.rules.open(page);
  }

  private hidePrompts(): void {
    this.node.emit(CLOSEGUIDE);
    this.showtitle('');
  }

  /** Serves the player as a dish, and loses. It never settles, so that the scene which called it doesn't go on. */
  async GameOver(dish: string): Promise<never> {
    this.endStory();
    this.plot.role.active = false;
    this.serve(dish);
    const [, stamp, bell] = this.Endpanel.children as [Node, Node, Node];
    this.playsound('lv511_5_kb');
    await tween(stamp).set({ scale: 0 }).to(0.25, { scale: 1 }).run();
    await this.wait(1);
    bell.active = true;
    await this.wait(1);
    this.onGameFail();
    return new Promise(() => {});
  }

  protected override mouthOf(bubble: number): Node | null {
    const speaker = this.plot.node.getChildByName(speakers[bubble] ?? '');
    return mouthIn(speaker);
  }

  private serve(dish: string): void {
    this.dish.text = dish;
    this.Endpanel.active = true;
  }

  protected override onLost(): void {
    if (!this.Endpanel.active) this.serve('磨磨蹭蹭的客人');
  }
}

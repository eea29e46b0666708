import { type Node, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { GuardCtrl } from '../toolkit/families/guards/GuardCtrl';
import { Nodefadeanim, playanim, talk } from '../toolkit/motion';
import { asInFile, reproach, unread, visitors } from './lines';

const MANAGER = 0;
const TEACHER = 1;
const DRINK = 1;

/** The gate of a housing estate: two who only look like residents, and one who really is, whatever she looks like. */
export class lv619_LevelCtrl extends GuardCtrl {
  protected readonly visitors = visitors;
  protected readonly unread = unread;
  protected readonly asInFile = asInFile;
  protected override readonly expelledAfter = 1.5;
  /** Before the window when the level begins. */
  tiechuanghu!: Node;
  brokenGlass!: Node;
  /** What is left of a guard who looked into certain eyes. */
  stone!: Node;
  /** Shows when the resident is let in. */
  welcome!: Node;
  /** Seconds that the latest remark takes to read. */
  private keeptime = 0;
  private speeches = 0;

  protected override async opening(): Promise<void> {
    this.only('lv619_tiemen');
    await tween(this.tiechuanghu).by(1, { y: this.tiechuanghu.height }).run();
  }

  protected override async roleEnter(): Promise<void> {
    await tween(this.roleNode)
      .to(2, { x: this.visitor.resident ? -20 : 0 }, { easing: 'sineOut' })
      .run();
    this.roleBreath(this.roleNode);
  }

  protected override async playTogether(...lines: readonly DialogLine[]): Promise<void> {
    this.keeptime = 0.2 * (lines.at(-1)?.str.length ?? 0) + 0.2;
    const mouth = this.roleNode.get('mouth');
    const speech = ++this.speeches;
    talk(mouth, true);
    await super.playTogether(...lines);
    if (speech === this.speeches) talk(mouth, false);
  }

  protected override async findDiff(): Promise<void> {
    await super.findDiff();
    await this.unlessHurried(this.wait(this.keeptime));
  }

  protected override async beforeFind(number: number): Promise<void> {
    if (this.roleIndex === MANAGER && number === DRINK) void this.pour();
  }

  /** The drink runs over his face, and what is left is his own. */
  private async pour(): Promise<void> {
    const { roleNode } = this;
    await playanim(roleNode.get('daoshui'));
    roleNode.get('daoshui').active = false;
    await Nodefadeanim(roleNode.get('liusuanlian'), true, { seconds: 1 });
  }

  /** Here both talk while the find is still on its way. */
  protected override async find(number: number, spot: Node, group: readonly Node[]): Promise<void> {
    AudioManager.stopAllEffects();
    const marked = this.mark(number, spot, group);
    void this.playTogether(...this.linesOf(number)).then(() => this.reacts(false));
    await marked;
  }

  protected override async press(button: Node): Promise<void> {
    await super.press(button);
    const { scale } = button;
    await tween(button)
      .to(0.2, { scale: scale * 1.2 })
      .to(0.2, { scale })
      .run();
  }

  /** Whoever is let in comes into the guardhouse. */
  protected override async roleLeave(): Promise<void> {
    this.welcome.active = this.visitor.resident ?? false;
    await tween(this.roleNode).to(1, { x: 720 }).run();
    this.roles.addChild(this.roleNode);
  }

  protected override async fail(): Promise<void> {
    if (this.visitor.resident) return this.wrong();
    await this.roleLeave();
    this.feel('startled');
    await playanim(this.roleNode);
    this.guard.active = this.roleIndex !== TEACHER;
    this.stone.active = !this.guard.active;
    this.only('300_ef_jumpScare');
    await this.wait(0.6);
    await playanim(this.over);
    this.onGameFail();
    this.roleNode.destroy();
  }

  /** Whoever was turned away lives here, and breaks the window. */
  private async wrong(): Promise<void> {
    this.feel('startled');
    void this.playTogether(reproach);
    await this.wait(2);
    await playanim(this.roleNode);
    this.only('300_ef_glassBreak');
    this.brokenGlass.active = true;
    this.feel('beaten');
    await this.wait(2);
    this.onGameFail();
  }

  /** Plays a sound, and stops all others. */
  private only(sound: string): void {
    AudioManager.stopAllEffects();
    void AudioManager.playEffect(sound);
  }
}

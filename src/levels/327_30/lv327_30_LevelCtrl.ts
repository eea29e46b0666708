import { type Node, TOUCH_END } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { GuardCtrl } from '../toolkit/families/guards/GuardCtrl';
import { playanim } from '../toolkit/motion';
import { asInFile, reproach, unread, visitors, welcome } from './lines';

/** A thunderstorm at the gate of a villa. The one who looks like a burglar is the one who lives here. */
export class lv327_30_LevelCtrl extends GuardCtrl {
  protected readonly visitors = visitors;
  protected readonly unread = unread;
  protected readonly asInFile = asInFile;
  protected override readonly findsAt = TOUCH_END;
  /** The storm is over, and the ladies come home. */
  calm!: Node;
  ladies!: Node;
  rain!: Node;

  protected override async uncover(cover: Node): Promise<void> {
    if (cover.name === 'xiaomei-kouzhang' || cover.name === 'dazhuang-gaoyaotie') return super.uncover(cover);
    cover.active = false;
    if (cover.name === 'tiechui-1') this.roleNode.get('tiechui-2').active = true;
  }

  /** The file lies there for as long as its visitor is at the gate. */
  protected override putFileAway(): void {}

  protected override roleLeave(): Promise<void> {
    this.fileIcon.active = false;
    return super.roleLeave();
  }

  protected override gone(expelled: Node): void {
    super.gone(expelled);
    this.fileIcon.active = false;
    if (this.roleIndex < this.visitors.length - 1) return;
    this.calm.active = true;
    this.ladies.active = true;
    this.rain.active = false;
    this.feel('glad');
    void this.playDialogs(welcome);
  }

  protected override async fail(): Promise<void> {
    if (this.visitor.resident) await this.smash();
    else {
      await this.roleLeave();
      this.feel('beaten');
      await playanim(this.roles, `fail_${this.roleIndex + 1}`);
    }
    await this.scare();
  }

  /** The one who lives here was sent away, and breaks the window. */
  private async smash(): Promise<void> {
    const show = (shown: boolean, ...parts: readonly string[]) => {
      for (const part of parts) this.roleNode.get(part).active = shown;
    };
    show(false, 'shou1', 'tiechui-2');
    show(true, 'shou2-1', 'angry');
    void this.playTogether(reproach);
    await this.wait(0.2);
    show(false, 'shou2-1/shou2-2');
    show(true, 'shou2-1/shou2-3');
    this.feel('beaten');
    void AudioManager.playEffect('300_ef_glassBreak');
    await playanim(this.window, 'break');
    await this.wait(1);
  }
}

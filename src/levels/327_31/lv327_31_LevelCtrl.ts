/*
 * Adapts the shared guard routine to two visitors who are uncovered in different ways. The
 * overrides branch on roleIndex, where 0 is the first visitor, and leave the common steps to the
 * base class. A cover is dealt with in uncover, a spot in beforeFind and find, and the end of a
 * visit in gone or fail.
 */
import { type Node, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import type { FilePopup } from '../toolkit/families/guards/FilePopup';
import { GuardCtrl } from '../toolkit/families/guards/GuardCtrl';
import { playanim } from '../toolkit/motion';
import { asInFile, beneath, unread, visitors } from './lines';

const CUIHUA = 0;
const BADGE = 1;
const HAND = 5;

/** A winter night in a guard's hut: neither of the two visitors is who knocks in the daytime. */
export class lv327_31_LevelCtrl extends GuardCtrl {
  protected readonly visitors = visitors;
  protected readonly unread = unread;
  protected readonly asInFile = asInFile;
  cardPopup!: FilePopup;
  /** Day breaks, and with it come the two who really live here. */
  morning!: Node;

  /**
   * The second visitor's cover bypasses the base class, because his glasses are seen through
   * rather than taken off. The closing remark is not awaited, and is dropped if somebody is
   * already speaking.
   */
  protected override async uncover(cover: Node): Promise<void> {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    await (this.roleIndex === CUIHUA ? super.uncover(cover) : this.shineThrough());
    if (!this.speaks) void this.playDialogs(beneath);
  }

  /**
   * Flashes the lens twice. The eye is away during the first flash and back for the second, which
   * ends at opacity 128, so the eye stays visible behind a half-clear lens.
   */
  private async shineThrough(): Promise<void> {
    const eye = this.roleNode.get('tiezhu-duyan');
    const lens = this.roleNode.get('tiezhu-jingp');
    eye.active = false;
    await tween(lens).to(0.1, { opacity: 128 }).to(0.1, { opacity: 255 }).run();
    eye.active = true;
    await tween(lens).to(0.1, { opacity: 128 }).to(0.1, { opacity: 255 }).to(0.1, { opacity: 128 }).run();
  }

  /**
   * The find waits for this: the badge is first shown large, or the mitten gives way to the ghost
   * hand for 0.2 seconds.
   */
  protected override async beforeFind(number: number): Promise<void> {
    if (this.roleIndex === CUIHUA) {
      if (number === BADGE) await this.cardPopup.show();
    } else if (number === HAND) {
      this.roleNode.get('tiezhu-guishou1').active = false;
      this.roleNode.get('tiezhu-guishou2').active = true;
      await this.wait(0.2);
    }
  }

  /**
   * Hushes first, because the remark started by uncover is not awaited and may still be running.
   */
  protected override find(number: number, spot: Node, group: readonly Node[]): Promise<void> {
    this.hush();
    return super.find(number, spot, group);
  }

  protected override gone(expelled: Node): void {
    super.gone(expelled);
    if (this.roleIndex === CUIHUA) return;
    this.morning.active = true;
    this.feel('glad');
  }

  /**
   * Clips count from 1, so roleIndex 0 plays fail_1. The second visitor's clip is followed by one
   * more second before the scare.
   */
  protected override async fail(): Promise<void> {
    await this.roleLeave();
    this.feel('beaten');
    await playanim(this.roles, `fail_${this.roleIndex + 1}`);
    if (this.roleIndex !== CUIHUA) await this.wait(1);
    await this.scare();
  }
}

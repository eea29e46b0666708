import { clock, type Node, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag } from '../toolkit/drag';
import { Nodefadeanim } from '../toolkit/motion';
import { touched } from '../toolkit/taps';
import { Plot, popUp } from './Plot';

/** Seconds after paying from which the player's answer no longer loses the game. */
const SETTLED = 1.15;

/** The bill comes running after the guests. */
export class Street extends Plot {
  /** He drives, and would like some music. */
  role2!: Node;
  guest!: Node;
  /** A pot: its second child is the lid. */
  guo!: Node;
  gold!: Node;
  radio!: Node;
  notes!: Node;
  btns!: Node;
  /** What the guest asks himself once he has paid: where is the dish that he came for? */
  regret!: Node;
  private paidAt = Infinity;

  protected override async story(): Promise<void> {
    const { btns, gold, level, role, rule } = this;
    this.takesRadio();
    await level.say('bill');
    void Nodefadeanim(rule);
    await this.findRule(2);
    void this.answer();
    await touched(this.guo);
    void this.liftLid();
    await new Promise<void>((take) => drag(level, gold, { onto: role, asGrabbed: true, home: true, takenSound: null, take: () => take() }));
    this.paidAt = clock.time;
    btns.active = false;
    this.feel(role, 'paid');
    await level.say('paid');
    this.feel(this.guest, 'hungry');
    this.regret.active = true;
    await tween(role).to(1, { x: 600 }).run();
  }

  private async liftLid(): Promise<void> {
    const lid = this.guo.child(1);
    void popUp(this.gold);
    await tween(lid).by(0.5, { y: 50, opacity: -255 }).run();
    lid.active = false;
  }

  /** Either answer loses, unless the bill was paid in time. */
  private async answer(): Promise<void> {
    const { level } = this;
    const answer = await this.ask(this.btns);
    await level.say(answer === 0 ? 'price' : 'member');
    if (clock.time - this.paidAt < SETTLED) await level.GameOver(answer === 0 ? '爱问价的客人' : '终身会员');
  }

  private takesRadio(): void {
    const { level, notes, radio, role2 } = this;
    drag(level, radio, {
      onto: role2,
      asGrabbed: true,
      home: true,
      takenSound: null,
      take: () => {
        void AudioManager.playMusic('lv516_2_bgm');
        this.feel(role2, 'dancing');
        notes.active = true;
      },
    });
  }
}

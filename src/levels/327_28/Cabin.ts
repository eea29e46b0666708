import { type Node, TOUCH_END, TOUCH_MOVE, type Touch, tween } from '../../engine';
import { hop, isTap } from '../../script/common/signs';
import { drag } from '../toolkit/drag';
import { feel, pressed } from '../toolkit/families/shifts/Task';
import { jellyCurveanim, playanim } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { cabin } from './lines';
import { NightTask } from './NightTask';

/** How far fingers have to move before the curtain opens. */
const PULL_LENGTH = 50;

/** Home at last, with somebody at the window who wants a favour. */
export class Cabin extends NightTask {
  /** Hangs before him, drawn to one side by its width. */
  curtain!: Node;
  /** What he looks like behind it. */
  shadow!: Node;
  btns!: Node;
  teddy!: Node;
  scissors!: Node;
  /** A safe, closed and open. */
  door!: Node;
  gold!: Node;
  /** Shows once the senior has paid his debts. */
  party!: Node;

  protected override async doTask(): Promise<void> {
    const { level } = this;
    void this.openCurtain();
    void this.readLastPage();
    void this.openSafe();
    void level.say(cabin.start);
    await this.payment();
    this.btns.active = false;
    this.party.active = true;
    feel(this.role, 'free');
    feel(this.trainee, 'cool');
    void jellyCurveanim(this.role, 1);
    await level.say(cabin.end);
  }

  /** Settles when fingers have pulled enough at the curtain, in whatever directions. It gives way to them bit by bit. */
  private pull(): Promise<void> {
    const { curtain } = this;
    const { width } = curtain;
    let way = 0;
    curtain.on(TOUCH_END, (touch) => isTap(touch) && hop(curtain), this);
    return new Promise((resolve) => {
      const onMove = ({ delta }: Touch) => {
        way += Math.hypot(delta.x, delta.y);
        curtain.width = width - Math.min(way, PULL_LENGTH);
        if (way <= PULL_LENGTH) return;
        curtain.off(TOUCH_MOVE, onMove);
        resolve();
      };
      curtain.on(TOUCH_MOVE, onMove);
    });
  }

  private async openCurtain(): Promise<void> {
    const { btns, curtain, level } = this;
    await this.pull();
    this.shadow.active = false;
    level.playsound('300_ef_curtain', true);
    await tween(curtain).to(1, { width: 100 }).run();
    if (level.isSettled) return;
    feel(this.trainee, 'scared');
    await level.say(cabin.plea);
    if (level.isSettled) return;
    btns.active = true;
    const answer = await choose(btns.children);
    if (!level.settles()) return;
    btns.active = false;
    await this.breakRule(answer === 0 ? 'debtor' : 'friend', cabin.answers[answer]);
  }

  /** Somebody has sewn it into the doll. */
  private async readLastPage(): Promise<void> {
    const { level, scissors, teddy } = this;
    await new Promise<void>((take) => drag(level, scissors, { onto: teddy, hit: 'anchor', takenSound: '300_ef_findSpot', take: () => take() }));
    Object.assign(scissors, { opacity: 255, position: teddy.position });
    await playanim(scissors);
    scissors.active = false;
    level.shownode(teddy.get('belly'), 1);
    const page = teddy.get('item_rule');
    page.active = true;
    await pressed(page);
    page.active = false;
    await level.rules.open(2);
    level.rules.button.active = true;
    // The last rule asks to close the teddy again.
    level.playsound('300_ef_cloth', true);
    level.shownode(teddy.get('belly'), 0);
    void jellyCurveanim(teddy);
  }

  private async openSafe(): Promise<void> {
    await pressed(this.door);
    this.level.playsound('300_ef_open_cabinet', true);
    this.level.shownode(this.door, 1);
    this.gold.active = true;
  }

  /** Settles when he has the gold. It decides the night, also over a question that nobody has answered. */
  private payment(): Promise<void> {
    const { curtain, gold, level, role, shadow } = this;
    return new Promise((paid) => {
      drag(level, gold, {
        onto: () => [shadow.active ? curtain : role],
        hit: 'anchor',
        accepts: (target) => {
          if (target === role) return level.isCanCtrl;
          void level.say(cabin.closed);
          return false;
        },
        takenSound: '300_ef_findSpot',
        take: () => {
          level.settles();
          paid();
        },
      });
    });
  }
}
